import { useEffect, useEffectEvent, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { onHardwareBack, pressBack } from './hardwareBack';
import type { ModalWindowProps } from './ModalWindow';

const shown = new Set<Element>();
const listeners = new Set<() => void>();

/** The window that lies over all others: the last one in the page. */
const top = () =>
  [...shown].reduce<Element | undefined>(
    (last, next) =>
      last && last.compareDocumentPosition(next) & Node.DOCUMENT_POSITION_PRECEDING ? last : next,
    undefined,
  );

function useIsOnTop(host: Element, isHidden: boolean) {
  useLayoutEffect(() => {
    if (isHidden) return;
    const tell = () => listeners.forEach((listener) => listener());
    shown.add(host);
    tell();
    return () => {
      shown.delete(host);
      tell();
    };
  }, [host, isHidden]);
  return useSyncExternalStore(
    (changed) => {
      listeners.add(changed);
      return () => void listeners.delete(changed);
    },
    () => top() === host,
  );
}

/** The first element inside that takes the focus, or the last one; the ring is for those who use the keyboard. */
function focusIn(element: Element, isLast = false, focusVisible?: boolean): boolean {
  const children = [...element.children] as HTMLElement[];
  if (isLast) children.reverse();
  return children.some((child) => {
    // Elements outside of the tab order don't get the initial focus.
    if (child.tabIndex >= 0) child.focus({ focusVisible } as FocusOptions);
    return document.activeElement === child || focusIn(child, isLast, focusVisible);
  });
}

/** Traps the focus and restores it on close; the escape key closes. */
function useKeyboard(host: Element, isActive: boolean, close: () => void) {
  const onEscape = useEffectEvent(close);
  useEffect(() => {
    if (!isActive) return;
    const before = document.activeElement as HTMLElement | null;
    const [start, content] = host.children;
    const keepInside = () => {
      const { activeElement } = document;
      if (!content.contains(activeElement)) focusIn(content, activeElement === start);
    };
    const onKeyUp = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      event.stopPropagation();
      onEscape();
    };
    if (!content.contains(before)) focusIn(content, false, !!before?.matches(':focus-visible'));
    document.addEventListener('focusin', keepInside);
    document.addEventListener('keyup', onKeyUp);
    return () => {
      document.removeEventListener('focusin', keepInside);
      document.removeEventListener('keyup', onKeyUp);
      const { activeElement } = document;
      // Unless somebody types elsewhere already.
      const isFree = !activeElement || activeElement === document.body || host.contains(activeElement);
      if (isFree && before?.isConnected) before.focus();
    };
  }, [host, isActive]);
}

/**
 * Keeps the focus inside, closes with the escape key and with the browser's back. The browser's `Modal`
 * forgets its content while it is hidden.
 */
export function ModalWindow({ onBack, isBackPassing, isHidden = false, label, children }: ModalWindowProps) {
  // In the page at once: a window inside this one comes after it.
  const [host] = useState(() => document.body.appendChild(document.createElement('div')));
  useLayoutEffect(() => {
    document.body.append(...(host.isConnected ? [] : [host]));
    return () => host.remove();
  }, [host]);
  const isOnTop = useIsOnTop(host, isHidden);
  useKeyboard(host, isOnTop, () => (isBackPassing ? pressBack() : onBack()));

  const answer = useEffectEvent(() => {
    if (!isBackPassing) onBack();
    return !isBackPassing;
  });
  useEffect(() => (isHidden ? undefined : onHardwareBack(() => answer(), { overScreens: true })), [isHidden]);
  return createPortal(
    <>
      <View tabIndex={0} />
      <View
        role={isOnTop ? 'dialog' : undefined}
        aria-modal
        aria-label={label}
        style={[styles.window, isHidden && styles.hidden]}
      >
        {children}
      </View>
      <View tabIndex={0} />
    </>,
    host,
  );
}

const styles = StyleSheet.create({
  window: { position: 'fixed', top: 0, right: 0, bottom: 0, left: 0, zIndex: 9999 } as unknown as ViewStyle,
  hidden: { display: 'none' },
});
