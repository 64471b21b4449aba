/** Addresses that are for another app, never for a web view. */
export const APP_SCHEMES = ['tel', 'mailto', 'sms', 'geo', 'maps', 'comgooglemaps', 'whatsapp', 'itms-apps'];

const schemeOf = (url: string) => /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1].toLowerCase() ?? '';

export const isForOtherApp = (url: string) => APP_SCHEMES.includes(schemeOf(url));

/** Content may hold any address: scripts, files and other apps' commands are refused. */
export function checkScheme(url: string) {
  if (!['http', 'https', ...APP_SCHEMES].includes(schemeOf(url)))
    throw new Error('This kind of address is not opened');
}
