const prefix = 'tidewell:';

/** The cache's own store. It lies in the web view, which the phone may empty when it runs short of space. */
export const cacheStore = {
  async get(key: string): Promise<string | null> {
    return localStorage.getItem(prefix + key);
  },

  async set(key: string, value: string): Promise<boolean> {
    localStorage.setItem(prefix + key, value);
    return true;
  },

  async remove(key: string): Promise<boolean> {
    localStorage.removeItem(prefix + key);
    return true;
  },

  async keys(): Promise<string[]> {
    const keys = Object.keys(localStorage).filter((key) => key.startsWith(prefix));
    return keys.map((key) => key.slice(prefix.length));
  },

  async clear(): Promise<boolean> {
    for (const key of await this.keys()) localStorage.removeItem(prefix + key);
    return true;
  },
};
