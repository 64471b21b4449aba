/*
 * Draws a cover, a band with the picture, name and facts, and round buttons over the cover's
 * corner. Two conditions shape it: isOwn adds the pencils, and an own profile of an individual
 * loses the cover together with its corner buttons, sharing included. Presses on the pencils go to
 * the caller, which has to change the pictures itself. Sharing is done here, with the name,
 * baseURL and slug from the props.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { CompanyFacts } from '@/components/dealers/CompanyFacts';
import { VerifiedLabel } from '@/components/dealers/VerifiedLabel';
import { EditPencilIcon } from '@/components/icons';
import { HitArea } from '@/components/inputs/HitArea';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, getFrame, grw, hp, ROLE_IDS, wp } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { Flag } from '@/data/types';
import { sharePage } from '@/data/utils/share';
import { isFlagSet } from '@/data/utils/values';

export type ProfileHeaderProps = {
  /** The signed-in user's own profile: its pictures can be changed. */
  isOwn?: boolean;
  firstName?: string | null;
  lastName?: string | null;
  cityName?: string | null;
  totalAds?: number | null;
  /** Stored names of the cover and the picture. */
  cover?: string | null;
  picture?: string | null;
  isVerified?: Flag;
  /** The profile's page on the web site: the path of its kind, and its slug. */
  baseURL?: string;
  slug?: string | null;
  /**
   * An own profile draws its pencils whether or not a handler is given, so pass the handlers along
   * with isOwn. An individual's own profile has no use for onEditCover.
   */
  onEditPicture?: () => void;
  onEditCover?: () => void;
};

/** The top of a profile: cover, picture and name. */
export function ProfileHeader(props: ProfileHeaderProps) {
  const { isOwn = false, firstName, lastName, isVerified } = props;
  const styles = useStyles();
  const strings = useStrings();
  // The role of whoever is signed in, not of the profile on show, so it tells something about this
  // profile only together with isOwn.
  const role = useAppSelector((state) => state.login.loginUser?.RoleID);
  // Number() accepts a role kept as a number or as text. With nobody signed in it gives NaN, which
  // equals no role, and the cover stays.
  const isOwnIndividual = isOwn && Number(role) === ROLE_IDS.INDIVIDUAL;

  // The name is put in by a function because a replacement given as text has its dollar patterns
  // read: a name with "$&" would bring "{name}" back into the message.
  const share = () =>
    void sharePage(
      `${strings.CHECK_OUT_CARS.replace('{name}', () => firstName ?? '')} ${API.UI_URL}`,
      props.baseURL ?? '',
      props.slug ?? '',
    );
  return (
    <View>
      {!isOwnIndividual && (
        <CachedImage uri={props.cover} baseURL={API.BASE_STORAGE_URL} isCover style={styles.cover} />
      )}
      <Row gap={10} style={styles.band}>
        <View>
          <CachedImage uri={props.picture} baseURL={API.BASE_STORAGE_URL} isCover style={styles.picture} />
          {isOwn && (
            <Pressable
              onPress={props.onEditPicture}
              accessibilityRole="button"
              accessibilityLabel={`${strings.EDIT} ${strings.PHOTOS}`}
              testID="edit-picture"
              style={styles.editPicture}
            >
              <EditPencilIcon />
            </Pressable>
          )}
        </View>
        <View style={styles.texts}>
          <AppText size={16} weight="bold" numberOfLines={2} accessibilityRole="header">
            {[firstName, lastName].filter(Boolean).join(' ')}
          </AppText>
          <Row justify="space-between" gap={8}>
            <CompanyFacts totalAds={props.totalAds} cityName={props.cityName} isVerified={isVerified} />
            {isFlagSet(isVerified) && <VerifiedLabel />}
          </Row>
        </View>
      </Row>
      {!isOwnIndividual && (
        <Row gap={10} style={styles.corner}>
          {isOwn && (
            <Pressable
              onPress={props.onEditCover}
              accessibilityRole="button"
              accessibilityLabel={`${strings.EDIT} ${strings.COVER_IMAGES}`}
              testID="edit-cover"
              style={styles.button}
            >
              <HitArea beyond={4} />
              <EditPencilIcon width={grw(30)} height={grw(25)} />
            </Pressable>
          )}
          <View style={styles.button}>
            <IconButton icon="share" size={20} label={strings.SHARE} onPress={share} />
          </View>
        </Row>
      )}
    </View>
  );
}

/** Tablets keep the picture's proportions; a turned phone has room for a strip only. */
function coverSize() {
  // The strip has no maxWidth, so it keeps the full width from the cover's style.
  if (getFrame().isLow) return { height: grw(56) };
  // The smaller of wp(44) and hp(30), but never below grw(165). If these were 360, 300 and 200,
  // the height would be 300.
  const height = Math.max(grw(165), Math.min(wp(44), hp(30)));
  // The width may grow to 2.6 times the height, 780 for a height of 300. On a wider screen the
  // cover stops there and alignSelf keeps it in the middle.
  return { height, maxWidth: height * 2.6 };
}

/**
 * `d.end` serves as a computed key, so the picture's pencil and the corner buttons stick to the
 * end side of the layout and not to a fixed left or right. The corner is placed absolutely over
 * the cover and takes no room in the column.
 */
const useStyles = createStyles((d) => ({
  cover: { width: '100%', ...coverSize(), alignSelf: 'center', borderRadius: grw(12) },
  band: {
    minHeight: grw(60),
    paddingHorizontal: grw(14),
    paddingVertical: grw(5),
    backgroundColor: COLORS.BLUE_GRAY_LIGHT,
  },
  picture: { width: grw(50), height: grw(50), borderRadius: grw(6) },
  // The pencil sits on the picture's lower corner; its touch area reaches beyond.
  editPicture: {
    position: 'absolute',
    bottom: -grw(10),
    [d.end]: -grw(10),
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, minWidth: 0, gap: grw(2) },
  corner: { position: 'absolute', top: grw(15), [d.end]: grw(15) },
  button: {
    width: grw(36),
    height: grw(36),
    borderRadius: grw(18),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.WHITE,
  },
}));
