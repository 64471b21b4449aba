/*
 * Shows a web page inside a screen and stretches its box to the height that the page reports.
 * `measure` asks for the height and the answer arrives later through `onMessage`. Asking repeats
 * on a timer, pauses during a load and stops after a fixed number of rounds. The load handlers
 * also decide whether the indicator or the retry notice covers the page.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { createStyles, useFrame, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { COLORS } from '@/data/constants';
import { openAppLink } from '@/data/links';
import WebPage, { type WebPageHandle } from '@/platform/WebPage';

import { readHeight } from './pageHeight';

type SitePageProps = {
  /** The page's address. */
  url: string;
};

/** The page's height is asked for this often while its content still grows. */
const POLLS = 20;
/**
 * In milliseconds, so 20 polls take about 1.2 seconds in all. The same wait is used after a load
 * ends.
 */
const EVERY = 60;

/** A page of the web site inside a screen, as high as the page. */
export function SitePage({ url }: SitePageProps) {
  const styles = useStyles();
  const strings = useStrings();
  const frame = useFrame();
  const page = useRef<WebPageHandle>(null);
  const [isLoading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  // Starts with the frame's height, so the page has room before its first answer.
  const [height, setHeight] = useState(frame.height);
  const [polls, setPolls] = useState(0);

  useEffect(() => {
    // Each poll raises the count, which runs the effect again and sets the next timer. When a load
    // starts, the cleanup drops the waiting timer, and the count goes on from where it was.
    if (isLoading || polls >= POLLS) return;
    const timer = setTimeout(() => {
      page.current?.measure();
      setPolls(polls + 1);
    }, EVERY);
    return () => clearTimeout(timer);
  }, [isLoading, polls]);

  const loaded = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The timer set at the end of a load lives outside the polling effect, so it needs its own
  // cleanup when the screen goes away.
  useEffect(() => () => clearTimeout(loaded.current), []);

  function readMessage(message: string) {
    const measured = readHeight(message);
    // Messages without a usable height are ignored and the last height stays. The check is for
    // undefined because 0 is a number that may be reported.
    if (measured !== undefined) setHeight(measured);
  }

  return (
    <View style={styles.part}>
      <View testID="page" style={[styles.page, { flexBasis: height }]}>
        <WebPage
          ref={page}
          source={{ uri: url }}
          title={strings.DETAILS}
          onLoadStart={() => {
            setLoading(true);
            // A retry only reloads; the old failure is cleared here, once the new load begins.
            setFailed(false);
          }}
          onLoadEnd={() => {
            // Gives the page a moment to lay itself out before it is measured. Only then does
            // loading end, which lets the polling go on.
            loaded.current = setTimeout(() => {
              page.current?.measure();
              setLoading(false);
            }, EVERY);
          }}
          onError={() => setFailed(true)}
          onMessage={readMessage}
          onLinkPress={(address) => void openAppLink(address)}
          style={styles.fill}
        />
        {isLoading && !hasFailed && <LoadingIndicator color={COLORS.PRIMARY} style={styles.over} />}
        {hasFailed && (
          <View style={[styles.over, styles.failed]}>
            <FailedNotice onRetry={() => page.current?.reload()} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The height is set as a flex basis, so the box can still grow when the screen has more room than
 * the page needs.
 */
const useStyles = createStyles(() => ({
  part: { flexGrow: 1, flexShrink: 1 },
  page: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  over: { position: 'absolute', inset: 0 },
  failed: { backgroundColor: COLORS.WHITE, justifyContent: 'center' },
}));
