import type { Club } from '../core/club';

/** Only records the email, so that tests can check it. */
export function sendEmail({ clock, sentEmails }: Club, to: string, kind: string, subject: string) {
  sentEmails.push({ time: clock.instant(), to, kind, subject });
}
