/*
 * Shows the company's text, or a placeholder when there is none, and edits it in a rich text
 * dialog. Closing the dialog keeps the changed text as a draft, both in state and in the page's
 * unsaved store, and a successful save drops it.
 */
import { useState } from 'react';

import { AppText, useStrings } from '@/components/base';
import { ExpandableHtmlText } from '@/components/html/ExpandableHtmlText';
import { RichTextEditorModal } from '@/components/html/RichTextEditorModal';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { saveProfile } from '@/data/api/services/ownProfile';
import { COLORS } from '@/data/constants';

import { useProfilePage } from '../../profileContext';

/** The company's description on its public page. */
export function AboutSection() {
  const strings = useStrings();
  const { profile, unsaved } = useProfilePage();
  const { AboutUs } = profile;
  // A restored draft doesn't open the editor by itself; it waits for the next press on the title.
  const [isEditing, setEditing] = useState(false);
  // Keeps the unsaved text until the editor is opened again.
  const [draft, setDraft] = useState(() => unsaved.get('about') as string | undefined);
  // Passing undefined clears the draft. An empty string is still a draft, because the editor falls
  // back to AboutUs through ??.
  function keep(html?: string) {
    unsaved.set('about', html);
    setDraft(html);
  }
  return (
    <>
      <EditableSectionTitle title={strings.ABOUT} onPress={() => setEditing(true)} />
      {AboutUs ? (
        <ExpandableHtmlText html={AboutUs} />
      ) : (
        <AppText color={COLORS.GRAY}>{strings.RECORD_NOT_FOUND}</AppText>
      )}
      {isEditing && (
        <RichTextEditorModal
          isVisible
          html={draft ?? AboutUs}
          onSave={(html) => void saveProfile({ AboutUs: html }).then((isSaved) => isSaved && keep(undefined))}
          onClose={(html) => {
            // Text equal to the stored one is no draft.
            keep(html === AboutUs ? undefined : html);
            setEditing(false);
          }}
        />
      )}
    </>
  );
}
