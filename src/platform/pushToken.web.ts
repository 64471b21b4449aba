/** Push messages do not reach the browser build. */
export const getPushToken = async (): Promise<string | null> => null;
export const askToNotify = async () => {};
