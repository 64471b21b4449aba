/*
 * Holds the English text of the terms as plain data, with no logic of its own. ProTermsModal loads
 * it on demand when the app is not in Arabic, and linesOf turns the nested sections into the lines
 * that are shown. The Arabic file has to keep the same structure, which a test compares line by
 * line. The contact details in the last section are filled in from the settings, so a changed
 * number needs no edit here.
 */
import { CONTACT_TARV } from '@/data/constants/settings';

import type { Terms } from './sections';

/**
 * Position gives the numbers, and the text relies on them: it refers to section 4 for the cash
 * offer, 6 for the contract and 7 for the warranties. A section added or moved ahead of these
 * means correcting the references by hand, in both languages. The second clause of section 3 ends
 * with a colon because ProTermsModal puts the telephone number below it. A clause is a string, or
 * an object with a text and parts when it has a list of its own; an intro holds paragraphs that
 * come before any clauses.
 */
export const terms: Terms = {
  title: 'Terms and conditions of Tarv Pro',
  sections: [
    {
      title: 'The service and our role',
      clauses: [
        'Tarv Pro is a service in which Tarv (“we”) offers your car for sale on your behalf. We prepare the advertisement, answer buyers, arrange viewings and accompany both sides until the sale is complete.',
        'We act as an intermediary between you and the buyer. We do not own the car and are not a party to its sale, unless we buy it ourselves under section 4.',
        'Sending a request binds neither of us to a sale. The service begins once the car has been inspected and we have both signed the contract described in section 6.',
        'You remain the owner of the car until its title passes to the buyer. We do not sell it for less than the price that you have approved in writing.',
      ],
    },
    {
      title: 'On-site inspection',
      intro: [
        'Before we advertise your car, we inspect it at an appointment agreed with you, at an inspection branch or, where we offer it, at a place of your choice. Please bring the car, its registration card, your identity document and all of its keys.',
      ],
    },
    {
      title: 'Cancellation, rescheduling and refunds',
      clauses: [
        {
          text: 'You may cancel or move your inspection appointment as follows:',
          parts: [
            'Up to 24 hours before the appointment, you may cancel or move it free of charge, and we refund in full any fee that you have paid for it.',
            'Later than that, you may still move the appointment once free of charge.',
            'If you do not come and have not told us beforehand, the fee for that appointment is not refunded, unless something beyond your control prevented you.',
            'If we have to cancel, you choose between a new appointment and a full refund.',
          ],
        },
        'We pay refunds within 14 days, in the way in which you paid. To cancel, to reschedule or to ask for a refund, call us on:',
      ],
    },
    {
      title: 'The cash offer',
      clauses: [
        'After the inspection we may offer to buy your car for cash. You are free to accept or decline, and declining does not affect the rest of the service.',
        'A cash offer is made in writing, says how long it is valid, and is based on the car as it was inspected. If the car’s condition or mileage changes noticeably before it is handed over, we may adjust or withdraw the offer, and you may decline an adjusted one.',
      ],
    },
    {
      title: 'Details of the vehicle',
      intro: [
        'You confirm that the details, photos and documents that you give us about the car are correct and complete to the best of your knowledge, and that you will tell us promptly if any of them changes. We may correct the advertisement where the inspection shows something different, and will inform you when we do.',
      ],
    },
    {
      title: 'The sale contract with you',
      intro: [
        'After the inspection we agree with you in a written contract on the lowest price that you accept, our fee, the length of the service and the way in which you are paid. No fee is due that is not stated in that contract.',
        'If the contract and these terms differ, the contract prevails. You receive a signed copy of it, and may ask us to explain any part of it before you sign.',
      ],
    },
    {
      title: 'Your warranties',
      intro: ['By asking us to sell your car, you confirm that:'],
      clauses: [
        'You are the registered owner of the car, or hold a valid power of attorney to sell it.',
        'You are of legal age and free to enter into this agreement.',
        'The car is free of mortgages, liens, seizures and claims of others, or you have told us of them in writing.',
        'Customs duties, taxes, registration fees and traffic fines up to the day of handover are paid, or will be paid out of the price.',
        'The car’s chassis and engine numbers are original and match its registration card.',
        'The mileage shown has not been altered to your knowledge.',
        'You have told us of all serious accidents, floods, fires and structural repairs that you know of.',
        'You have told us of all faults known to you that affect the car’s safety or its value.',
        'While we offer the car, you will not sell it, pledge it or hand it over to anyone else without telling us first.',
      ],
    },
    {
      title: 'Inspection of the vehicle',
      clauses: [
        'The inspection records the car’s visible and measurable condition on the day on which it takes place. It does not take the car apart and does not guarantee its future condition.',
        'You allow our inspectors to drive the car for a short test. It is insured by us against damage that they cause during the test.',
        'You receive a copy of the inspection report, and we may show the report to interested buyers.',
        'If the car is not suitable for the service after its inspection, we tell you why, and neither of us owes the other anything further.',
      ],
    },
    {
      title: 'Delivery and title',
      clauses: [
        'The car is handed over to the buyer only after the price has been paid in full or its payment has been secured.',
        'You attend the transfer of title at the licensing department in person, or appoint someone by a power of attorney.',
        'We pay you the price, less the fee agreed in the contract, no later than two working days after the transfer of title.',
        'The risk of loss of or damage to the car passes to the buyer at handover. Until then it stays with you, except for damage that we cause while the car is in our care.',
        {
          text: 'At handover you deliver with the car:',
          parts: [
            'its valid registration card;',
            'all keys and remote controls that you have;',
            'its service book and warranty papers, where they exist;',
            'the accessories and spare parts named in the advertisement.',
          ],
        },
      ],
    },
    {
      title: 'Release and indemnity',
      intro: ['Each of us answers for what lies in our own hands:'],
      clauses: [
        'You release us from claims that arise from details or documents that you knew to be wrong or incomplete.',
        'You compensate us for reasonable and proven costs that we incur because a warranty in section 7 is untrue.',
        'We are not liable for a buyer who withdraws, or for a change in market prices, provided that we have acted with due care.',
        'Nothing in these terms limits liability for intent, fraud or gross negligence, or any right that the law does not allow you to waive.',
      ],
    },
    {
      title: 'Force majeure',
      clauses: [
        'Neither of us is liable for a delay or failure caused by events beyond reasonable control, such as natural disasters, epidemics, unrest, official orders or the closure of government departments.',
        'Whoever is affected tells the other as soon as possible. If the event lasts longer than 30 days, either of us may end the service at no cost.',
      ],
    },
    {
      title: 'Law and jurisdiction',
      clauses: [
        'These terms are governed by the laws of the Hashemite Kingdom of Jordan.',
        'We first try to settle any dispute amicably within 30 days. After that, the courts of Amman have jurisdiction.',
      ],
    },
    {
      title: 'About us and how to contact us',
      letters: ['(a)', '(b)', '(c)', '(d)'],
      clauses: [
        'Tarv operates this app and provides the Tarv Pro service in Jordan.',
        'We use the details that you send with your request to provide the service, and share them only with those who need them for it, such as inspectors and serious buyers.',
        'We may update these terms. The version that you agreed to when sending your request continues to apply to that request.',
        'These terms are available in Arabic and English. If the two differ, the Arabic text prevails.',
        {
          text: 'You can contact us:',
          parts: [
            `by telephone: ${CONTACT_TARV.CUSTOMER_SUPPORT};`,
            `by WhatsApp: ${CONTACT_TARV.WHATSAPP_CUSTOMER_SUPPORT};`,
            `by e-mail: ${CONTACT_TARV.EMAIL_CUSTOMER_SUPPORT};`,
            'through “Contact us” in the app’s menu.',
          ],
        },
      ],
    },
  ],
};
