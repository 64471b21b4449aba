/*
 * Draws two options as a radio group and, below them, a hint that suits the chosen one. The parent
 * owns the role: a press only reports an id through `onChange`, and the look changes once the new
 * `role` comes back.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { COLORS, grw, ROLE_IDS } from '@/data/constants';

type Props = { role: number; onChange: (role: number) => void };

export function RoleSwitch({ role, onChange }: Props) {
  const s = useStyles();
  const strings = useStrings();
  const options = [
    { id: ROLE_IDS.INDIVIDUAL, text: strings.INDIVIDUAL_OR_SHOWROOM },
    { id: ROLE_IDS.DEALERSHIP, text: strings.DEALERSHIP },
  ];
  // Any role other than `INDIVIDUAL` counts as a dealership, the same rule as in `isByPhone`, so
  // the switch and the fields below it agree.
  const isIndividual = role === ROLE_IDS.INDIVIDUAL;
  return (
    <>
      <Row gap={8} wrap align="stretch" accessibilityRole="radiogroup" style={s.options}>
        {options.map(({ id, text }) => {
          // Compares two yes-or-no answers instead of the ids. For a role that is neither of the
          // two, `id === role` would leave both options empty; here the dealership gives false ===
          // false and is chosen.
          const isChosen = (id === ROLE_IDS.INDIVIDUAL) === isIndividual;
          return (
            <Pressable
              key={id}
              accessibilityRole="radio"
              aria-checked={isChosen}
              accessibilityLabel={text}
              onPress={() => onChange(id)}
              style={({ pressed }) => [s.option, isChosen && s.chosen, pressed && { opacity: 0.7 }]}
            >
              <View style={[s.ring, isChosen && s.chosenRing]}>{isChosen && <View style={s.dot} />}</View>
              <AppText
                size={13}
                weight="bold"
                color={isChosen ? COLORS.PRIMARY_DARK : COLORS.GRAY}
                style={s.text}
              >
                {text}
              </AppText>
            </Pressable>
          );
        })}
      </Row>
      <AppText size={13} color={COLORS.GRAY} style={s.hint}>
        {isIndividual ? strings.USE_YOUR_NUMBER : strings.USE_EMAIL_OR_MOBILE}
      </AppText>
    </>
  );
}

/**
 * The chosen styles change colours only, so nothing moves on a press. The dot of 10 sits in a ring
 * of 20 with borders of 1.5, which leaves 3.5 free on each side.
 */
const useStyles = createStyles((d) => ({
  options: { marginTop: 16 },
  option: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: grw(12),
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: COLORS.LINE,
    flexGrow: 1,
  },
  chosen: { borderColor: COLORS.PRIMARY, backgroundColor: COLORS.PRIMARY_LIGHT },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1.5,
    borderColor: COLORS.GRAY,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosenRing: { borderColor: COLORS.PRIMARY },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: COLORS.PRIMARY },
  text: { flexShrink: 1 },
  hint: { marginTop: 16, marginBottom: 2 },
}));
