/*
 * Shows one car of the garage with its picture, name and VIN, above three buttons for services,
 * editing and deleting. The card changes nothing itself: each button calls the handler its parent
 * passed in. Action gives the three buttons a common shape, so they differ in kind, icon, color
 * and text.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { Icon, type IconName } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw } from '@/data/constants';
import type { GarageCar } from '@/data/types';

type Props = {
  item: GarageCar;
  /**
   * Called by the button labelled as services.
   */
  onSearchPress: () => void;
  onEditPress: () => void;
  /**
   * Called straight from the press, so any question to the user before deleting is up to the
   * parent.
   */
  onDeletePress: () => void;
};

export function GarageCarCard({ item, onSearchPress, onEditPress, onDeletePress }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Joined with the year below, skipping whatever is empty: 2020 without a make gives "2020", with
  // no trailing space.
  const make = localName(item.MakeArabicName, item.MakeName);
  // The VIN is wrapped in U+2066 and U+2069, which isolate it as left-to-right text. Without them,
  // a right-to-left line could reorder the label, the colon and the number. A car without a VIN
  // gets no such line.
  return (
    <View style={styles.card} testID="garage-car">
      <Row gap={12} style={styles.car}>
        <CachedImage uri={item.ImgURL} baseURL={API.GRADIX_BASE_URL} fastImageStyle={styles.picture} />
        <View style={styles.texts}>
          <AppText size={15} weight="extraBold">
            {[item.Year, make].filter(Boolean).join(' ')}
          </AppText>
          <AppText size={13}>{localName(item.ModelArabicCode, item.ModelCode)}</AppText>
          {!!item.ReportVin && (
            <AppText size={11} color={COLORS.GRAY}>
              {`${strings.VIN}: \u2066${item.ReportVin}\u2069`}
            </AppText>
          )}
        </View>
      </Row>
      <Row gap={8} style={styles.actions}>
        <Action
          kind="secondary"
          icon="grid"
          color={COLORS.WHITE}
          placeHolder={strings.SERVICES}
          onPress={onSearchPress}
        />
        <Action kind="quiet" icon="edit" placeHolder={strings.EDIT} onPress={onEditPress} />
        <Action
          kind="danger"
          icon="trash"
          color={COLORS.TARV_RED}
          placeHolder={strings.DELETE}
          onPress={onDeletePress}
        />
      </Row>
    </View>
  );
}

/**
 * Picks the types from AppButtonProps, so these three stay in step with the shared button.
 */
type ActionProps = Pick<AppButtonProps, 'kind' | 'placeHolder' | 'onPress'> & {
  icon: IconName;
  color?: string;
};

/**
 * The caller's props are spread first, so the icon and the styles set after them cannot be
 * replaced from outside. Without a color the icon is black, as on the edit button; the filled and
 * the danger button pass their own.
 */
function Action({ icon, color = COLORS.BLACK, ...button }: ActionProps) {
  const styles = useStyles();
  return (
    <AppButton
      {...button}
      vectorIcon={<Icon name={icon} size={16} color={color} />}
      vectorIconStyle={styles.icon}
      style={styles.action}
    />
  );
}

/**
 * flex on action splits the row into three equal widths whatever the length of the texts. Its
 * height of 44 is not scaled by grw, unlike the sizes around it, so it is the same on every
 * screen.
 */
const useStyles = createStyles(() => ({
  card: { borderWidth: 1, borderColor: COLORS.LIGHT_GRAY, borderRadius: grw(12) },
  car: { padding: grw(12) },
  picture: { width: grw(84), height: grw(64), borderRadius: grw(8) },
  texts: { flex: 1, gap: grw(2) },
  actions: { padding: grw(12), borderTopWidth: 1, borderColor: COLORS.LIGHT_GRAY },
  action: { flex: 1, height: 44 },
  icon: { marginHorizontal: grw(4) },
}));
