/** Only Android shows short messages itself. */
export const systemToast: ((text: string) => void) | undefined = undefined;
