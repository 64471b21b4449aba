/*
 * Lists the car's features as wrapped pills, each with an icon and a name in the user's language.
 * The icon is a picture from the server if the feature has one, otherwise a check mark. A car
 * without features gets a red notice in place of the list.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings, useLocalName } from '@/components/base';
import { CheckMarkIcon } from '@/components/icons';
import { API, COLORS, grw } from '@/data/constants';
import type { CarFeature, Flag } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';
import { Picture } from '@/platform/picture';

type CarOptionsListProps = { options?: CarFeature[] | null; isAi?: Flag };

/**
 * An AI ad prefers the AI icon and falls back to the ordinary one when that is empty; other ads
 * skip the AI icon even if it is there. With neither, the result is undefined, which leads to the
 * check mark.
 */
const optionIcon = (option: CarFeature, isAi?: Flag) =>
  (isFlagSet(isAi) && option.AIFeatureIcon) || option.FeatureIcon || undefined;

/** What the car is fitted with. */
export function CarOptionsList({ options, isAi }: CarOptionsListProps) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Covers null, undefined and an empty list alike.
  if (!options?.length)
    return (
      <AppText size={13} color={COLORS.RED} style={styles.none}>
        {strings.NO_FEATURE_PROVIDED}
      </AppText>
    );
  return (
    <Row wrap gap={8} style={styles.options}>
      {options.map((option, index) => {
        const icon = optionIcon(option, isAi);
        // The position serves as key, so two features with the same name do not clash.
        return (
          <Row key={index} gap={6} style={styles.option}>
            <View style={styles.icon}>
              {icon ? (
                <Picture
                  address={API.API_URL + icon}
                  fit="contain"
                  priority="low"
                  onLoad={ignore}
                  onError={ignore}
                />
              ) : (
                <CheckMarkIcon color={COLORS.PRIMARY_DARK} />
              )}
            </View>
            <AppText size={12}>{localName(option.FeatureArabicName, option.FeatureName)}</AppText>
          </Row>
        );
      })}
    </Row>
  );
}

const ignore = () => {};

const useStyles = createStyles(() => ({
  none: { paddingHorizontal: grw(16) },
  options: { paddingHorizontal: grw(16) },
  option: {
    minHeight: grw(36),
    paddingHorizontal: grw(10),
    borderRadius: grw(18),
    borderWidth: 1,
    borderColor: COLORS.LINE,
  },
  icon: { width: grw(26), height: grw(26), alignItems: 'center', justifyContent: 'center' },
}));
