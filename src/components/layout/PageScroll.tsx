import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { revealIn } from '@/platform/reveal';

import { keyboardScroll } from './keyboardScroll';

/** Scrolls a page or a dialog; a form inside can bring a field into sight. */
export function PageScroll({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const own = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => own.current as ScrollView);
  useEffect(() => revealIn(own.current), []);
  return <ScrollView {...keyboardScroll} {...props} ref={own} />;
}
