import { withoutNulls } from '@/core/backend/exchange';
import { ErrorLogger, log } from '@/core/reporting/log';
import { storage } from '@/platform/storage';

export type Role = { role?: { permissons?: string[] } };

/** The signed-in account with its access token, as the account endpoint gives it. */
export type SessionUser = {
  token?: string;
  id?: string;
  email?: string;
  name?: string;
  language?: string;
  roles?: Role[];
  integratorId?: string;
  distributorId?: string;
  integrator?: { id?: string; title?: string; name?: string; email?: string; phoneNumber?: string };
  dmc?: { id?: string };
};

const key = 'user';

class Session {
  private user: SessionUser = {};
  /** A sign-out has taken the session out of the storage, and needs it in memory for its request. */
  private signingOut = false;
  private last: Promise<unknown> = Promise.resolve();

  getUser(): SessionUser {
    return structuredClone(this.user);
  }

  setUser(user: SessionUser) {
    return (this.user = user);
  }

  setUserToStorage(user: SessionUser) {
    return this.inTurn(() => {
      this.signingOut = false;
      return this.write(user);
    });
  }

  getUserFromStorage(): Promise<SessionUser | false> {
    return this.inTurn(async () => {
      try {
        this.user = withoutNulls(JSON.parse((await storage.get(key)) ?? '{}')) ?? {};
        return this.getUser();
      } catch (error) {
        ErrorLogger('get data', error);
        return false;
      }
    });
  }

  removeUserFromStorage() {
    return this.inTurn(async () => {
      if (Object.keys(this.user).length === 0) return true;
      try {
        await storage.remove(key);
        this.user = {};
        return true;
      } catch (error) {
        log('An Error Occurred when trying to remove data', error);
        return false;
      }
    });
  }

  /** After the session's end, the new token is dropped. During a sign-out it is only kept in memory. */
  updateToken(token: string) {
    return this.inTurn(async () => {
      if (!this.user.token) return false;
      const renewed = { ...this.user, token };
      if (!this.signingOut) return this.write(renewed);
      this.user = renewed;
      return true;
    });
  }

  /**
   * Keeps the session only in memory, for the request that signs it out. The phone may end the application before the
   * reply comes, and the next start must not open the account again.
   */
  takeFromStorage() {
    return this.inTurn(async () => {
      this.signingOut = true;
      await storage.remove(key).catch((error) => log('An Error Occurred when trying to remove data', error));
    });
  }

  private async write(user: SessionUser) {
    try {
      const text = JSON.stringify(user);
      await storage.set(key, text);
      this.user = JSON.parse(text);
      return true;
    } catch (error) {
      ErrorLogger('set data', error);
      return false;
    }
  }

  /** Runs storage operations one by one: a write that overtakes a removal would restore the ended session. */
  private inTurn<T>(operation: () => Promise<T>): Promise<T> {
    const result = this.last.then(operation);
    this.last = result;
    return result;
  }
}

/** The single owner of the signed-in user. It hands out copies only. */
export const SessionStore = new Session();
