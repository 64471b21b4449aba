/*
 * Shows the buy-back terms in one language: the numbered terms with their sub-terms, then a line
 * with the support's telephone number and e-mail address, then the closing note. The wording comes
 * from buyBackTerms, while the number and address come from CONTACT_TARV. Both are links, wrapped
 * in Unicode isolate marks so that the Arabic text around them does not reorder their characters.
 */
import { Fragment } from 'react';

import { AppText } from '@/components/base';
import { Term, TermsModal, textSide, type TermsModalProps } from '@/components/terms/TermsModal';
import { COLORS, CONTACT_TARV } from '@/data/constants';
import { tables } from '@/data/strings';
import { callNumber, writeEmail } from '@/data/utils/share';

import { BUY_BACK_CLOSING, BUY_BACK_CONTACT, BUY_BACK_TERMS } from './buyBackTerms';

type BuyBackTermsModalProps = TermsModalProps & { isArabic: boolean };

export function BuyBackTermsModal({ isArabic, ...modal }: BuyBackTermsModalProps) {
  // The key into the string tables and into the contact and closing texts, so title and body share
  // a language.
  const language = isArabic ? 'arabic' : 'english';
  // The dash sits on the other side in Arabic: sub-term 2 of term 4 is '4.2-' in English and
  // '-4.2' in Arabic.
  const numbered = (number: string) => (isArabic ? `-${number}` : `${number}-`);
  const [call, write, end] = BUY_BACK_CONTACT[language];
  const { CUSTOMER_SUPPORT: phone, EMAIL_CUSTOMER_SUPPORT: email } = CONTACT_TARV;
  return (
    <TermsModal {...modal} title={tables[language].BUY_BACK_TERMS}>
      {BUY_BACK_TERMS.map(({ id, term, termEn, subTerms }) => (
        <Fragment key={id}>
          <Term number={numbered(`${id}`)} isArabic={isArabic}>
            {isArabic ? term : termEn}
          </Term>
          {subTerms.map(({ subID, termPoint, termPointEn }) => (
            <Term key={subID} number={numbered(`${id}.${subID}`)} isArabic={isArabic} isSub>
              {isArabic ? termPoint : termPointEn}
            </Term>
          ))}
        </Fragment>
      ))}
      <AppText size={14} style={textSide(isArabic)}>
        {call} <Link text={phone} onPress={() => callNumber(phone)} /> {write}{' '}
        <Link text={email} onPress={() => writeEmail(email)} /> {end}
      </AppText>
      <AppText size={14} style={textSide(isArabic)}>
        {BUY_BACK_CLOSING[language]}
      </AppText>
    </TermsModal>
  );
}

/** Stays left to right inside an Arabic sentence. */
const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <AppText
    size={14}
    color={COLORS.RED}
    onPress={onPress}
    accessibilityRole="link"
    style={{ textDecorationLine: 'underline' }}
  >
    {`\u2066${text}\u2069`}
  </AppText>
);
