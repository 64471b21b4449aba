import { View, type ViewProps } from 'react-native';

import { grw } from '@/data/constants';

import { useDirection } from './direction';

type RowProps = ViewProps & {
  /** Space between the children, in design pixels. */
  gap?: number;
  align?: 'flex-start' | 'center' | 'flex-end' | 'stretch' | 'baseline';
  justify?: 'flex-start' | 'center' | 'flex-end' | 'space-between' | 'space-around';
  wrap?: boolean;
};

/** Children beside each other, from the side where reading starts. */
export function Row({ gap = 0, align = 'center', justify, wrap, style, ...rest }: RowProps) {
  const { row } = useDirection();
  return (
    <View
      {...rest}
      style={[
        {
          flexDirection: row,
          alignItems: align,
          justifyContent: justify,
          flexWrap: wrap ? 'wrap' : 'nowrap',
          gap: grw(gap),
        },
        style,
      ]}
    />
  );
}
