import { checkScheme } from './urlSchemes';

/** Opens pages in a tab of their own, without access to this one; calls and mails go to the system. */
export const openUrl = async (url: string): Promise<void> => {
  checkScheme(url);
  if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener,noreferrer');
  else window.location.assign(url);
};
