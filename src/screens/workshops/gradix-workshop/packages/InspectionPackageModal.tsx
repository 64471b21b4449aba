/*
 * Shows one package in a dialog: its picture, its description, the parts it looks at, a note if it
 * has one, and a button for booking. The texts come from the package in the language of the app,
 * and the words marked in them are set in bold. The dialog keeps no state, so closing and booking
 * are left to whoever renders it.
 */
import { View } from 'react-native';

import { AppText, createStyles, MarkedText, Row, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { COLORS, grw } from '@/data/constants';

import { PackagePicture } from './PackagePicture';
import type { InspectionPackage } from './packages';

/**
 * onBook doesn't close the dialog by itself; the caller has to do both, in the order it needs.
 */
type Props = { inspection: InspectionPackage; onClose: () => void; onBook: () => void };

/** What a package inspects. */
export function InspectionPackageModal({ inspection, onClose, onBook }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  // There is no fallback to the other language: a package with a note in one language only shows
  // none in the other.
  const note = isArabic ? inspection.noteAr : inspection.noteEn;
  return (
    <ModalFrame
      isVisible
      onClose={onClose}
      title={strings[inspection.detailHeading]}
      picture={<PackagePicture inspection={inspection} width={158} height={64} />}
    >
      <View style={styles.content}>
        <WithBold size={12} lineHeight={24}>
          {isArabic ? inspection.descriptionAr : inspection.descriptionEn}
        </WithBold>
        {inspection.parts && (
          <Row wrap align="flex-start">
            {inspection.parts.map(({ partNameAr, partNameEn }) => (
              <AppText key={partNameEn} size={12} style={styles.part}>
                {` - ${isArabic ? partNameAr : partNameEn}`}
              </AppText>
            ))}
          </Row>
        )}
        {note && (
          <View style={styles.note}>
            <WithBold size={12} lineHeight={18}>
              {note}
            </WithBold>
          </View>
        )}
        <AppButton kind="main" label={strings.BOOK_NOW} onPress={onBook} />
      </View>
    </ModalFrame>
  );
}

type WithBoldProps = { children: string; size: number; lineHeight: number };

/**
 * Takes a single string, since the marks for bold are part of the text itself.
 */
function WithBold({ children, size, lineHeight }: WithBoldProps) {
  // The text is centred in both languages, so its alignment says nothing about its direction.
  // Passing the direction on keeps full stops and Latin words in their right places within an
  // Arabic sentence.
  const { writingDirection } = useStyles().text;
  return (
    <MarkedText
      size={size}
      align="center"
      mark={{ weight: 'bold' }}
      style={{ lineHeight: grw(lineHeight), writingDirection }}
    >
      {children}
    </MarkedText>
  );
}

/**
 * Half the width for each part makes two columns in the wrapping row, so ten parts fill five
 * lines.
 */
const useStyles = createStyles((d) => ({
  content: { gap: grw(16), padding: grw(16), paddingTop: 0 },
  text: { writingDirection: d.writingDirection },
  part: { width: '50%', paddingVertical: grw(3) },
  note: { padding: grw(10), borderRadius: grw(8), backgroundColor: COLORS.LINEN },
}));
