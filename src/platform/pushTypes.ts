export type PushMessage = {
  id: string;
  /** Shown to the user; a message may also carry only data. */
  notification?: { title?: string | null; body?: string | null };
  data?: Record<string, unknown>;
};

export type PushService = {
  /** Messages that arrive while the app is in front. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  /** Taps on a notification. */
  onOpen(listener: (message: PushMessage) => void): () => void;
  /** The message whose notification started the app; the same one at every call. */
  openingMessage(): Promise<PushMessage | null>;
  show(message: PushMessage): Promise<void>;
  resetBadge(): Promise<void>;
};
