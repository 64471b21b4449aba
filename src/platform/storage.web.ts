/** Browsers can refuse a page their storage: there the entries live as long as the page. */
const memory = new Map<string, string>();

function shelf(): Storage | undefined {
  try {
    return window.localStorage ?? undefined;
  } catch {
    return undefined;
  }
}

/** A full storage refuses what is new and keeps what it has. */
export const storage = {
  async getItem(name: string): Promise<string | null> {
    const local = shelf();
    return local ? local.getItem(name) : (memory.get(name) ?? null);
  },
  async setItem(name: string, text: string): Promise<void> {
    const local = shelf();
    if (local) local.setItem(name, text);
    else memory.set(name, text);
  },
  async removeItem(name: string): Promise<void> {
    const local = shelf();
    if (local) local.removeItem(name);
    else memory.delete(name);
  },
};
