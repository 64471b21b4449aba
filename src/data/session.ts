import type { PushPayload } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';

/** A company's own finance application, kept while it fills in one for a client. */
type FinanceFormData = Record<string, any>;

/** In-memory values shared between places that have no common screen. */
export class AppSession {
  private static instance?: AppSession;

  financeFormData: FinanceFormData | null = null;
  /** A push message to open after the splash. */
  notification: PushPayload | null = null;

  private constructor() {}

  static getInstance() {
    return (AppSession.instance ??= new AppSession());
  }

  setFinanceFormData(data: FinanceFormData | null) {
    this.financeFormData = data;
  }

  resetFinanceData() {
    this.financeFormData = null;
  }
}

onUserLeft(() => {
  const session = AppSession.getInstance();
  session.resetFinanceData();
  session.notification = null;
});
