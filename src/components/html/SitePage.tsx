import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { createStyles, useDirection, useFrame, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { COLORS, grw } from '@/data/constants';
import { handleDynamicLink } from '@/data/links';
import WebPage, { type WebPageHandle } from '@/platform/WebPage';

import { FOLDED, readHeight, TALL } from './pageHeight';

export type SitePageProps = {
  /** The page's address. */
  showMapUrl: string;
  /** The surrounding screen scrolls instead of the page. */
  stopWebViewScrolling?: boolean;
  /** Folds a tall page behind "Read more...". */
  isSellerNote?: boolean;
};

/** The page's height is asked for this often while its content still grows. */
const POLLS = 20;
const EVERY = 60;

/** A page of the web site inside a screen, as high as the page. */
export function SitePage({ showMapUrl, stopWebViewScrolling = false, isSellerNote = false }: SitePageProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const frame = useFrame();
  const page = useRef<WebPageHandle>(null);
  const [isLoading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [height, setHeight] = useState(isSellerNote ? 50 : frame.height);
  const [fold, setFold] = useState<'short' | 'folded' | 'open'>('short');
  const [polls, setPolls] = useState(0);

  useEffect(() => {
    if (isSellerNote || isLoading || polls >= POLLS) return;
    const timer = setTimeout(() => {
      page.current?.measure();
      setPolls(polls + 1);
    }, EVERY);
    return () => clearTimeout(timer);
  }, [isLoading, polls, isSellerNote]);

  const loaded = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(loaded.current), []);

  function readMessage(message: string) {
    const measured = readHeight(message);
    if (measured === undefined) return;
    setHeight(measured);
    if (isSellerNote && measured > TALL) setFold((now) => (now === 'short' ? 'folded' : now));
  }

  return (
    <View style={styles.part}>
      <View
        testID="page"
        style={[
          styles.page,
          { flexBasis: fold === 'folded' ? FOLDED : height, flexGrow: isSellerNote ? 0 : 1 },
        ]}
      >
        <WebPage
          ref={page}
          source={{ uri: showMapUrl }}
          title={strings.DETAILS}
          isScrollable={!stopWebViewScrolling}
          onLoadStart={() => {
            setLoading(true);
            setFailed(false);
          }}
          onLoadEnd={() => {
            loaded.current = setTimeout(() => {
              page.current?.measure();
              setLoading(false);
            }, EVERY);
          }}
          onError={() => setFailed(true)}
          onMessage={readMessage}
          onLinkPress={(address) => void handleDynamicLink(address)}
          style={styles.fill}
        />
        {isLoading && !hasFailed && <LoadingIndicator color={COLORS.PRIMARY} style={styles.over} />}
        {hasFailed && (
          <View style={[styles.over, styles.failed]}>
            <FailedNotice onRetry={() => page.current?.reload()} />
          </View>
        )}
      </View>
      {fold !== 'short' && (
        <AppButton
          label={fold === 'open' ? strings.READ_LESS : strings.READ_MORE}
          onPress={() => setFold(fold === 'open' ? 'folded' : 'open')}
          textColor={COLORS.PRIMARY}
          style={styles.toggle}
          alignStyle={{ borderWidth: 0, alignSelf: isArabic ? 'flex-end' : 'flex-start' }}
        />
      )}
    </View>
  );
}

const useStyles = createStyles(() => ({
  part: { flexGrow: 1, flexShrink: 1 },
  page: { flexShrink: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  over: { position: 'absolute', inset: 0 },
  failed: { backgroundColor: COLORS.WHITE, justifyContent: 'center' },
  toggle: { minHeight: 44, marginHorizontal: grw(10) },
}));
