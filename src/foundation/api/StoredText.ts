import { secureStorage } from '@/platform/secureStorage';
import { plainStorage } from '@/platform/storage';
import { logProblem } from '../util/log';

/** A string that is stored on the phone under one key. If the storage fails, `getItem` and `setItem` throw. */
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

  /** Returns false if the string could not be removed. */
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

/** For everything that needn't be encrypted. */
export class AsyncStore extends StoredText {
  constructor(key: string) {
    super(plainStorage, 'Async', key);
  }
}
