/*
 * Shows the terms in the reader's language inside a TermsModal, loading their text on demand. A
 * single state value drives it: undefined while loading, 'failed' after an error, otherwise the
 * terms themselves. An effect loads whenever the value is undefined, so a retry has only to reset
 * it. Loaded terms are flattened by linesOf into labelled lines, each drawn as a Term.
 */
import { Fragment, useEffect, useState } from 'react';

import { AppText, useIsArabic, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Term, TermsModal, type TermsModalProps } from '@/components/terms/TermsModal';
import { COLORS, CONTACT_TARV, grw } from '@/data/constants';
import { callNumber } from '@/data/utils/share';

import { linesOf, type Terms } from './terms/sections';

/** The clause that ends with the telephone number. */
const CALL_US = '3.2';

/**
 * Both paths are written out in full because a bundler has to know the target of an import()
 * beforehand. Just the chosen language is loaded, at the time of the call.
 */
const load = (isArabic: boolean) => (isArabic ? import('./terms/arabic') : import('./terms/english'));

/** The terms under which the marketplace sells a car for its owner. */
export function ProTermsModal(props: TermsModalProps) {
  const isArabic = useIsArabic();
  const strings = useStrings();
  const [terms, setTerms] = useState<Terms | 'failed'>();

  // Starts on mount without looking at the props. Having the terms among the dependencies is what
  // makes the retry work: resetting them to undefined runs the effect again and starts a new load.
  useEffect(() => {
    // Covers 'failed' as well, as a non-empty string is truthy. Without this, a failure would
    // start the next attempt by itself instead of waiting for the retry button.
    if (terms) return;
    // The second callback turns a rejected import into the 'failed' state, so the rejection does
    // not go unhandled and the loading indicator gives way to the notice.
    load(isArabic).then(
      (loaded) => setTerms(loaded.terms),
      () => setTerms('failed'),
    );
  }, [terms, isArabic]);

  // Also narrows the type: where this is true, TypeScript knows that the value is neither
  // undefined nor 'failed', so the title and the lines can be read without a cast.
  const isThere = terms && terms !== 'failed';
  // The telephone number is added below the line labelled 3.2, whose text stops just before it.
  // The match goes by label, so a clause inserted ahead of it in section 3 requires a new CALL_US,
  // and both languages must number that clause alike. Left-to-right writing keeps the number
  // readable within Arabic text. The index can serve as key because the lines of loaded terms do
  // not move.
  return (
    <TermsModal {...props} title={isThere ? terms.title : strings.TERMS_AND_CONDITION}>
      {terms === undefined && <LoadingIndicator />}
      {terms === 'failed' && <FailedNotice onRetry={() => setTerms(undefined)} />}
      {isThere &&
        linesOf(terms).map(({ label, text, kind }, index) => (
          <Fragment key={index}>
            <Term
              number={label}
              isArabic={isArabic}
              isBold={kind === 'title'}
              isSub={kind === 'clause' || kind === 'paragraph'}
              isPart={kind === 'part'}
            >
              {text}
            </Term>
            {label === CALL_US && (
              <AppText
                size={14}
                weight="bold"
                color={COLORS.PRIMARY_DARK}
                accessibilityRole="link"
                onPress={() => callNumber(CONTACT_TARV.CUSTOMER_SUPPORT)}
                style={{
                  textDecorationLine: 'underline',
                  paddingHorizontal: grw(44),
                  writingDirection: 'ltr',
                }}
              >
                {CONTACT_TARV.CUSTOMER_SUPPORT}
              </AppText>
            )}
          </Fragment>
        ))}
    </TermsModal>
  );
}
