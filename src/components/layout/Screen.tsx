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
    /** In place of the usual bar; `null` for none. */
    header?: ReactNode;
    /** One column on tablets too, as wide as a form or a text reads well. */
    isNarrow?: boolean;
    /** False where a list or a page inside scrolls itself; that one ends above `useBottomInset()`. */
    isScrolling?: boolean;
    /** Of the scrolling area: `ref`, `onScroll`, `refreshControl` … */
    scroll?: ScrollViewProps & { ref?: Ref<ScrollView> };
    /** Of the content. */
    style?: StyleProp<ViewStyle>;
    /** Stays in view below the content. */
    footer?: ReactNode;
    /** Over everything: dialogs, sheets, waiting windows. */
    overlay?: ReactNode;
    children?: ReactNode;
  };

/** The frame of every page. `onLeave` and `onBack` hold for every way back. */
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
  // In line with what such a column holds between its sides.
  actions: { maxWidth: NARROW - 2 * grw(16) },
  footer: {
    paddingTop: grw(10),
    paddingHorizontal: grw(16),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
    backgroundColor: COLORS.WHITE,
  },
}));
