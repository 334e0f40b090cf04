import { secureStorage } from '@/platform/secureStorage';
import { plainStorage } from '@/platform/storage';
import { logProblem } from '../util/log';

/** One text under one key of a device store. Reading and writing fail towards the caller, removing never does. */
class StoredText {
  constructor(
    private readonly store: typeof plainStorage,
    private readonly storeName: string,
    private readonly key: string,
  ) {}

  setItem(text: string) {
    return this.store.setItem(this.key, text);
  }

  async getItem() {
    return (await this.store.getItem(this.key)) || null;
  }

  /** Answers whether the text is gone. */
  async removeItem() {
    try {
      await this.store.removeItem(this.key);
      return true;
    } catch (error) {
      logProblem(`Failed removing ${this.key} from ${this.storeName} storage`, error);
      return false;
    }
  }
}

export class EncryptedStore extends StoredText {
  constructor(key: string) {
    super(secureStorage, 'Encrypted', key);
  }
}

export class AsyncStore extends StoredText {
  constructor(key: string) {
    super(plainStorage, 'Async', key);
  }
}
