/** Encrypted key-value storage of the device. Calls take effect in the order in which they are made. */
export type SecureStorage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
};
