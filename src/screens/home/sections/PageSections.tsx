import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';

import { useFrame, useIsPainted } from '@/components/base';
import { grw } from '@/data/constants';
import { whenIdle } from '@/platform/idle';

import { sectionsNear, type Near } from './sectionsNear';

export type PageSection = {
  key: string;
  /** Estimated height, used until it is rendered. */
  height: number;
  content: ReactNode;
  /** An animated section: mounted only near the viewport. Its height must be exact. */
  rests?: boolean;
};

export type SectionsRef = { follow: (offset: number) => void };

/** Height of the search bar above the page plus the tab bar below it. */
const BARS = 122;

type Props = { sections: PageSection[]; ref: Ref<SectionsRef> };

/** The sections of a long page, rendered when they come near the viewport. */
export function PageSections({ sections, ref }: Props) {
  const height = useFrame().height - grw(BARS);
  const measured = useRef<Record<string, number>>({});
  const offset = useRef(0);
  const isPainted = useIsPainted();
  const [reach, setReach] = useState(0);
  const [near, setNear] = useState<Near>(() => sectionsNear(sections, {}, 0, height / 2, 0));
  const [drawn, setDrawn] = useState<string[]>([]);

  const isNear = (index: number) => index >= near.first && index <= near.last;
  const fresh = sections.filter(({ key }, index) => isNear(index) && !drawn.includes(key));
  if (fresh.length) setDrawn([...drawn, ...fresh.map(({ key }) => key)]);

  function update() {
    if (!isPainted) return;
    const next = sectionsNear(sections, measured.current, offset.current, height, reach);
    if (next.first !== near.first || next.last !== near.last) setNear(next);
  }

  useEffect(() => {
    let isOver = false;
    void whenIdle(600).then(() => !isOver && setReach(1));
    return () => {
      isOver = true;
    };
  }, []);
  useEffect(update);

  useImperativeHandle(ref, () => ({
    follow(to) {
      offset.current = to;
      update();
    },
  }));

  return sections.map(({ key, height, content, rests }, index) => {
    const isDrawn = rests ? isNear(index) : drawn.includes(key);
    return (
      <View
        key={key}
        style={isDrawn ? undefined : { height }}
        onLayout={({ nativeEvent }) => {
          if (measured.current[key] === nativeEvent.layout.height) return;
          measured.current[key] = nativeEvent.layout.height;
          update();
        }}
      >
        {isDrawn && content}
      </View>
    );
  });
}
