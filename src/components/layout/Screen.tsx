import { useState, type ReactNode, type Ref } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  type ScrollView,
  type ScrollViewProps,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { createStyles } from '@/components/base';
import { ScreenHeader, type ScreenHeaderProps } from '@/components/header/ScreenHeader';
import { NARROW, narrowColumn } from '@/components/styles/narrowColumn';
import { COLORS, grw } from '@/data/constants';

import { Leaving, type LeavingProps } from './Leaving';
import { PageScroll } from './PageScroll';
import { BarRefresh, type Refreshing } from './RefreshButton';
import { useBottomInset } from './useSafeArea';

export type ScreenProps = Omit<ScreenHeaderProps, keyof LeavingProps | 'refresh'> &
  LeavingProps & {
    /** Replaces the default header; `null` for none. */
    header?: ReactNode;
    /** One narrow column on tablets too, for forms and text. */
    isNarrow?: boolean;
    /** False when a list or page inside scrolls itself; that one must leave room for `useBottomInset()`. */
    isScrolling?: boolean;
    /** Props of the scroll view: `ref`, `onScroll`, `refreshControl` … */
    scroll?: ScrollViewProps & { ref?: Ref<ScrollView> };
    /** Style of the content. */
    style?: StyleProp<ViewStyle>;
    /** Stays in view below the content. */
    footer?: ReactNode;
    /** Rendered over everything: dialogs, sheets, loading overlays. */
    overlay?: ReactNode;
    children?: ReactNode;
  };

/** The frame of every page. `onLeave` and `onBack` apply to every way of going back. */
export function Screen({
  header,
  isNarrow,
  isScrolling = true,
  scroll,
  style,
  footer,
  overlay,
  children,
  ...props
}: ScreenProps) {
  const styles = useStyles();
  const bottom = useBottomInset();
  const hasFooter = !!footer;
  const [refresh, setRefresh] = useState<Refreshing>();
  const hasBar = header === undefined;
  return (
    // iOS moves a scrolled form by itself.
    <KeyboardAvoidingView
      role="main"
      behavior="padding"
      enabled={Platform.OS === 'android'}
      style={styles.page}
    >
      <Leaving {...props} hasBar={hasBar} />
      {hasBar ? <ScreenHeader {...props} refresh={refresh} /> : header}
      <BarRefresh value={hasBar ? setRefresh : undefined}>
        {isScrolling ? (
          <PageScroll
            automaticallyAdjustKeyboardInsets
            {...scroll}
            style={[styles.content, scroll?.style]}
            contentContainerStyle={[
              styles.scrolled,
              isNarrow && styles.column,
              style,
              { paddingBottom: grw(24) + (hasFooter ? 0 : bottom) },
            ]}
          >
            {children}
          </PageScroll>
        ) : (
          <View style={[styles.content, isNarrow && styles.column, style]}>{children}</View>
        )}
      </BarRefresh>
      {hasFooter && (
        <View style={[styles.footer, { paddingBottom: Math.max(bottom, grw(10)) }]}>
          <View style={[styles.column, styles.actions]}>{footer}</View>
        </View>
      )}
      {overlay}
    </KeyboardAvoidingView>
  );
}

const useStyles = createStyles(() => ({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { flex: 1 },
  scrolled: { flexGrow: 1 },
  column: narrowColumn,
  // Lines up with the content of a narrow column, inside its padding.
  actions: { maxWidth: NARROW - 2 * grw(16) },
  footer: {
    paddingTop: grw(10),
    paddingHorizontal: grw(16),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
    backgroundColor: COLORS.WHITE,
  },
}));
