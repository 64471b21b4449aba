/*
 * Lists the insurance terms in the shared terms dialog, as bold headings with indented points
 * below them. The texts are constants in Arabic, so title, side and reading direction are fixed to
 * Arabic too, whatever language the app is in.
 */
import { Fragment } from 'react';

import { tables } from '@/data/strings';

import { Term, TermsModal, type TermsModalProps } from './TermsModal';

/**
 * The ids are shown to the reader: point 2 of term 2 appears as "2.2". `subID` therefore starts
 * again at 1 in each term and needs to be unique only within it. A term with an empty `subTerms`,
 * like the last, is a heading alone.
 */
const TERMS: { id: number; termTitle: string; subTerms: { subID: number; termPoint: string }[] }[] = [
  {
    id: 1,
    termTitle: 'الحوادث ضد مجهول',
    subTerms: [
      {
        subID: 1,
        termPoint: 'يجب إحضار تقرير شرطة بالحادث، ويغطى الضرر بالكامل مع تحمل مقداره 250 ديناراً.',
      },
    ],
  },
  {
    id: 2,
    termTitle: 'شروط إضافية',
    subTerms: [
      { subID: 1, termPoint: 'ألا يزيد عمر المركبة المؤمنة عن 10 سنوات.' },
      { subID: 2, termPoint: 'إذا كان عمر السائق أقل من 21 سنة يكون التحمل 250 ديناراً.' },
    ],
  },
  {
    id: 3,
    termTitle: 'إصلاح الوكالة',
    subTerms: [
      {
        subID: 1,
        termPoint:
          'لمركبات الصالون والدفع الرباعي فقط التي لا يزيد عمرها عن ثلاث سنوات، مع رفع التحمل إلى 150 ديناراً.',
      },
    ],
  },
  {
    id: 4,
    termTitle: 'التحملات (فتح ملف الحادث)',
    subTerms: [
      { subID: 1, termPoint: 'خارج الوكالة 50 ديناراً عن كل حادث.' },
      { subID: 2, termPoint: 'داخل الوكالة 150 ديناراً عن كل حادث.' },
    ],
  },
  {
    id: 5,
    termTitle: 'تشترط التعرفة عدم وجود حوادث سابقة على المركبة أو على المؤمن له.',
    subTerms: [],
  },
];

/** The terms of the car insurance, which exist in Arabic only. */
export function InsuranceTermsModal(props: TermsModalProps) {
  // `title` comes after the spread, so a caller cannot replace it. The dialog's close button still
  // follows the app's language.
  return (
    <TermsModal {...props} title={tables.arabic.TERMS_AND_CONDITION}>
      {TERMS.map(({ id, termTitle, subTerms }) => (
        <Fragment key={id}>
          <Term number={`${id}`} isArabic isBold>
            {termTitle}
          </Term>
          {subTerms.map(({ subID, termPoint }) => (
            <Term key={subID} number={`${id}.${subID}`} isArabic isSub>
              {termPoint}
            </Term>
          ))}
        </Fragment>
      ))}
    </TermsModal>
  );
}
