import type { Club } from '../core/club';

/** Notes what a real club would post or mail. */
export function sendLetter({ clock, letters }: Club, to: string, kind: string, subject: string) {
  letters.push({ time: clock.instant(), to, kind, subject });
}
