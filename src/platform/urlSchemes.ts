const OPENED_SCHEMES = [
  'http',
  'https',
  'tel',
  'mailto',
  'sms',
  'geo',
  'maps',
  'comgooglemaps',
  'whatsapp',
  'itms-apps',
];

/** Content may hold any address: scripts, files and other apps' commands are refused. */
export function checkScheme(url: string) {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1].toLowerCase() ?? '';
  if (!OPENED_SCHEMES.includes(scheme)) throw new Error('This kind of address is not opened');
}
