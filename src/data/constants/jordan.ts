import type { Country } from '@/data/types';

/** Bundled with the app, so that the phone input has it before any response. */
const JORDAN_FLAG =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAADAAAAAYCAIAAAAzn+mLAAAAtUlEQVR42s3UQQ3AIAwFUCxgAQu1gIVZmIVZwAJasIAFLGBh6+hl2YBwWVvyDyVcXmjBROvAWKNnZeswilgEUsR6glSwviBh1ggkxpqDBFgrIFbWOohS/FZzPn9bA5CDOxKsDqjsRw0RgwX/bfVAIdAZFvxNfIMK+JoSnWGBW2EQDRBSMPMx4mtZc7SMQaxDrfLZdz9GANjBHP7fKKKsgFgpc5AAZQQSo3xBwpQnSAWFoojScgFNELvjuIcq+AAAAABJRU5ErkJggg==';

export const JORDAN: Country = {
  CountryID: 1,
  CountryCode: '+962',
  CountryArabicName: 'الأردن',
  CountryName: 'Jordan',
  FlagUrl: JORDAN_FLAG,
  RegExp: '/^7[0-9]{8}$/',
};
