/*
 * Draws a strip of pills that work as one radio group: a first pill for all models, then one for
 * each model. The choice belongs to the caller, which passes it in and hears of each press through
 * onChoose. Whether a pill counts as chosen and what it is called is left to isSameModel and
 * modelName, so that a pill for a family of models agrees with the way the cars are filtered.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useLocalName, useStrings } from '@/components/base';
import { SideStrip } from '@/components/layout/SideStrip';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw } from '@/data/constants';
import type { DealerModel } from '@/data/types';

import { isSameModel, modelName } from './dealerCars';

type Props = {
  models: DealerModel[];
  /** Undefined means all models. */
  chosen?: DealerModel;
  /**
   * Called without a model by the first pill, which clears the choice.
   */
  onChoose: (model?: DealerModel) => void;
  /** Says the make too, when there are several. */
  hasMakes: boolean;
};

/** The models that a dealership deals in. */
export function ModelPills({ models, chosen, onChoose, hasMakes }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const localName = useLocalName();
  // Has to stay below the hooks: returning before them would change their number between renders
  // once models arrive. It also guarantees the models[0] that the next line reads.
  if (!models.length) return null;
  // Comparing with the first model is enough to find a second make: MakeIDs 1, 1, 2 differ at the
  // third, so each pill names its make; 1, 1, 1 leaves that line out.
  const isMixed = hasMakes && models.some((model) => model.MakeID !== models[0].MakeID);
  return (
    <SideStrip
      accessibilityRole="radiogroup"
      accessibilityLabel={strings.MODEL}
      style={styles.row}
      contentContainerStyle={styles.strip}
    >
      <Pressable
        onPress={() => onChoose()}
        accessibilityRole="radio"
        aria-checked={!chosen}
        style={[styles.pill, !chosen && styles.all]}
      >
        <AppText size={12} weight="bold" color={chosen ? COLORS.PRIMARY : COLORS.WHITE}>
          {strings.ALL}
        </AppText>
      </Pressable>
      {models.map((model, index) => {
        // The chosen model goes first because isSameModel looks at its first argument to decide
        // between comparing group names and comparing model IDs. Pills that share the chosen
        // family's name are therefore marked together.
        const isChosen = Boolean(chosen && isSameModel(chosen, model));
        const color = isChosen ? COLORS.RED : COLORS.PRIMARY;
        return (
          <Pressable
            key={model.DealerModelId ?? index}
            onPress={() => onChoose(model)}
            accessibilityRole="radio"
            aria-checked={isChosen}
            testID="model"
            style={[styles.pill, isChosen && styles.chosen]}
          >
            <Row gap={8}>
              <CachedImage
                uri={model.EncryptedName}
                baseURL={API.BASE_STORAGE_URL}
                priority="normal"
                style={styles.picture}
              />
              <View>
                {isMixed && (
                  <AppText size={12} color={color}>
                    {localName(model.MakeArabicName, model.MakeName)}
                  </AppText>
                )}
                <AppText size={12} weight="bold" color={color}>
                  {modelName(model, isArabic)}
                </AppText>
              </View>
            </Row>
          </Pressable>
        );
      })}
    </SideStrip>
  );
}

/**
 * The smallest width and height of a pill are plain numbers that don't pass through grw, unlike
 * the paddings. The styles all and chosen rely on coming after pill in the style array, where
 * later values win.
 */
const useStyles = createStyles(() => ({
  row: { flexGrow: 0 },
  strip: { gap: grw(8), paddingHorizontal: grw(16), paddingVertical: grw(8) },
  pill: {
    minWidth: 44,
    minHeight: 46,
    justifyContent: 'center',
    paddingHorizontal: grw(12),
    borderWidth: 1,
    borderColor: COLORS.PRIMARY,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
  },
  all: { backgroundColor: COLORS.PRIMARY },
  // Less padding makes up for the thicker border.
  chosen: { borderWidth: 2, borderColor: COLORS.RED, paddingHorizontal: grw(12) - 1 },
  picture: { width: grw(48), height: grw(32) },
}));
