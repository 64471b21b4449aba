/*
 * Lists the packages that can be booked, the premium one as a wide banner and the selective ones
 * as tiles side by side. A press on either remembers the package, and while one is remembered its
 * dialog is shown over the tab. Booking from the dialog first forgets the package, which closes
 * the dialog, and reports the package's number a moment later. The list's scroll behaviour comes
 * from the folding page around it.
 */
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import type { FoldingList } from '@/components/layout/FoldingPage';
import { COLORS, grw } from '@/data/constants';

import { InspectionPackageModal } from './InspectionPackageModal';
import { PackagePicture } from './PackagePicture';
import { premium, selectivePackages, type InspectionPackage } from './packages';

/** Lets the dialog over the tab close first. */
const CLOSING = 200;

/**
 * onBook gets the package's number from INSPECTION_PACKAGE, not its place in the list, and is
 * called after the dialog was told to close.
 */
type Props = { list: FoldingList; onBook: (packageID: number) => void };

/** What can be inspected. */
export function InspectionPackagesTab({ list: { endRoom, ...folding }, onBook }: Props) {
  // endRoom is taken out of the list's props because it isn't meant for the ScrollView: it is
  // added to the bottom padding, so that the last tiles can be scrolled clear of the end. The rest
  // is spread on the ScrollView as it is.
  const styles = useStyles();
  const strings = useStrings();
  // One state answers both questions: which package the dialog shows, and whether it is open.
  // Undefined means closed.
  const [selected, select] = useState<InspectionPackage>();
  return (
    <ScrollView
      {...folding}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: grw(16) + endRoom }]}
    >
      <AppText size={12} align="center" color={COLORS.GRAY} style={styles.intro}>
        {strings.TYPES_DESC}
      </AppText>
      <AppText size={14} weight="bold" align="center" accessibilityRole="header">
        {`${strings.TYPES_TITLE}:`}
      </AppText>
      <PremiumBanner onPress={() => select(premium)} />
      <AppText size={12} weight="bold" align="center" accessibilityRole="header">
        {strings.SELECTIVE_INSPECTION_PACKAGES}
      </AppText>
      <Row gap={8} align="stretch">
        {selectivePackages.map((entry) => (
          <Pressable
            key={entry.PackageID}
            onPress={() => select(entry)}
            accessibilityRole="button"
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
          >
            <PackagePicture inspection={entry} width={88} height={44} />
            <AppText size={12} weight="bold" align="center">
              {strings[entry.title]}
            </AppText>
          </Pressable>
        ))}
      </Row>
      {selected && (
        <InspectionPackageModal
          inspection={selected}
          onClose={() => select(undefined)}
          onBook={() => {
            // Must come before onBook, or the dialog would still be open when the booking starts.
            // The callback below can still read selected, because it holds the value of the render
            // in which the button was pressed.
            select(undefined);
            // CLOSING is in milliseconds, so the booking starts a fifth of a second after the
            // press.
            setTimeout(() => onBook(selected.PackageID), CLOSING);
          }}
        />
      )}
    </ScrollView>
  );
}

/**
 * Reads icon and title straight from premium, so it can't show another package; the caller only
 * decides what a press does.
 */
function PremiumBanner({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      <View style={styles.sign}>
        <Icon name={premium.icon} size={34} color={COLORS.WHITE} />
      </View>
      <View style={styles.bannerTexts}>
        <AppText size={18} weight="extraBold" color={COLORS.WHITE}>
          {strings[premium.title]}
        </AppText>
        <AppText size={12} color={COLORS.WHITE}>
          {strings.PREMIUM_INSPECTION_POINTS}
        </AppText>
      </View>
      <Icon name="forward" size={20} color={COLORS.WHITE} />
    </Pressable>
  );
}

/**
 * Each tile has flex 1 and thus an equal share of the width, while the row stretches them to one
 * height even if a title needs two lines. The banner takes its direction from d.row instead of a
 * fixed 'row', so its sign, texts and arrow keep their order relative to the layout.
 */
const useStyles = createStyles((d) => ({
  content: { padding: grw(16), gap: grw(16) },
  intro: { lineHeight: grw(22) },
  banner: {
    minHeight: grw(112),
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(14),
    padding: grw(16),
    borderRadius: grw(12),
    backgroundColor: COLORS.PRIMARY_DARK,
  },
  sign: { padding: grw(12), borderRadius: grw(32), backgroundColor: COLORS.PRIMARY },
  bannerTexts: { flex: 1, gap: grw(4) },
  tile: {
    flex: 1,
    gap: grw(8),
    paddingVertical: grw(12),
    paddingHorizontal: grw(4),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  pressed: { opacity: 0.7 },
}));
