/*
 * Static contact details and two bilingual pick lists, for professions and bank documents, in one
 * object. Nothing is computed here. The two profile slugs are taken from PROFILE_SLUGS instead of
 * being typed again, so a changed slug carries over to these links by itself.
 */
import { PROFILE_SLUGS } from './slugs';

export const contacts = {
  TarvFaceBookUrl: 'https://www.facebook.com/tarv.example',
  TarvInstagramUrl: 'https://www.instagram.com/tarv.example',
  TarvTwitterUrl: 'https://www.twitter.com/tarv_example',
  CreditContact: '+96265000001',
  CustomerSupport: '+96265000000',
  WhatsAppCustomerSupport: '+962790000000',
  EmailCustomerSupport: 'support@tarv.example',
  BrevaneProfileSlug: PROFILE_SLUGS.serviceCentre,
  GradixProfileSlug: PROFILE_SLUGS.inspection,
  ProfessionTypes: [
    { ObjectTypeID: 50, TypeName: 'Doctor', TypeArabicName: 'طبيب' },
    { ObjectTypeID: 51, TypeName: 'Engineer', TypeArabicName: 'مهندس' },
    { ObjectTypeID: 52, TypeName: 'Lawyer', TypeArabicName: 'محامٍ' },
    { ObjectTypeID: 53, TypeName: 'Pharmacist', TypeArabicName: 'صيدلاني' },
    { ObjectTypeID: 54, TypeName: 'Other', TypeArabicName: 'أخرى' },
  ],
  BankDocumentTypes: [
    { ObjectTypeID: 1, TypeName: 'National ID', TypeArabicName: 'الهوية الشخصية' },
    { ObjectTypeID: 2, TypeName: 'Passport', TypeArabicName: 'جواز السفر' },
  ],
};
