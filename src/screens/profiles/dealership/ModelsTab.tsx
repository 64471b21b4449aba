/*
 * Lists the models in the loaded profile and lets the dealership add or delete one. The tab keeps
 * no copy of the list: the rows come straight from the page context, and a deletion ends by
 * calling its reload. Its only state says which dialog is open over the list.
 */
import { useState } from 'react';

import { AppText, useLocalName, useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { removeDealerModel } from '@/data/api/services/ownAds';
import { API, COLORS } from '@/data/constants';
import type { DealerModel } from '@/data/types';

import { ModelRow } from '../shared/ModelRow';
import { useProfilePage } from '../shared/profileContext';
import { ProfileList } from '../shared/ProfileList';
import { AddDealerModelModal } from './AddDealerModelModal';

/** The models that the dealership sells; its public page sorts its cars by them. */
export function ModelsTab() {
  const strings = useStrings();
  const localName = useLocalName();
  const { profile, reload } = useProfilePage();
  // Holds undefined for no dialog, 'add' for the form, or the model whose deletion is being
  // confirmed, so the two dialogs can't be open together and the confirmation has its model at
  // hand.
  const [dialog, setDialog] = useState<'add' | DealerModel>();
  const close = () => setDialog(undefined);
  const nameOf = (model: DealerModel) => localName(model.ModelArabicCode, model.ModelCode);
  return (
    <>
      <ProfileList
        items={profile.DealerModels}
        keyOf={(model) => model.DealerModelId ?? `${model.MakeID} ${model.ModelID}`}
        renderItem={(model) => (
          <ModelRow
            picture={{ uri: model.EncryptedName, baseURL: API.BASE_STORAGE_URL }}
            deleteLabel={`${strings.DELETE} ${nameOf(model)}`}
            onDelete={() => setDialog(model)}
          >
            <AppText size={14} weight="bold">
              {nameOf(model)}
            </AppText>
            <AppText size={12} color={COLORS.GRAY}>
              {localName(model.MakeArabicName, model.MakeName)}
            </AppText>
          </ModelRow>
        )}
        add={{ label: strings.ADD_NEW_MODEL, onPress: () => setDialog('add') }}
      />
      {dialog === 'add' && <AddDealerModelModal onClose={close} />}
      {typeof dialog === 'object' && (
        <ConfirmationDialog
          isVisible
          title={`${strings.DELETE}!`}
          question={strings.DELETE_CONFIRMATION}
          onConfirm={async () => {
            // A falsy answer leaves the confirmation open, so the user can try again or cancel.
            // Only a successful removal closes it and reloads the profile.
            if (!(await removeDealerModel(dialog.DealerModelId!))) return;
            close();
            reload();
          }}
          onClose={close}
        />
      )}
    </>
  );
}
