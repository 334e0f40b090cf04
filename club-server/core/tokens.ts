import { randomUUID } from 'node:crypto';
import type { Tokens } from '@/foundation/models/records';
import { refuse } from './httpErrors';

/** `lifetime` in seconds; null hands out tokens that never end and do not say when. */
type TokenRules = { lifetime: number | null; oneTimeRefresh: boolean };

/** Counts real time, because the app's own timers do. */
export class TokenBook {
  private rules: TokenRules = { lifetime: 3600, oneTimeRefresh: true };
  private access = new Map<string, { member: number; end: number }>();
  private refresh = new Map<string, number>();

  change(rules: Partial<TokenRules>) {
    this.rules = { ...this.rules, ...rules };
    return this.rules;
  }

  handOut(member: number): Tokens {
    const { lifetime } = this.rules;
    const tokens = { username: String(member), access_token: randomUUID(), refresh_token: randomUUID() };
    this.access.set(tokens.access_token, { member, end: lifetime === null ? Infinity : Date.now() + lifetime * 1000 });
    this.refresh.set(tokens.refresh_token, member);
    return lifetime === null ? tokens : { ...tokens, expires_in: lifetime };
  }

  renew(refreshToken: string): Tokens {
    const member = this.refresh.get(refreshToken) ?? refuse(400);
    if (this.rules.oneTimeRefresh) this.refresh.delete(refreshToken);
    return this.handOut(member);
  }

  /** The member who holds the token, if it is still good. */
  holder(accessToken: string): number | undefined {
    const found = this.access.get(accessToken);
    return found && found.end > Date.now() ? found.member : undefined;
  }

  forget() {
    this.access.clear();
    this.refresh.clear();
  }
}
