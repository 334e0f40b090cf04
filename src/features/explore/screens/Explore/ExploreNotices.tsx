import type { ComponentProps } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import { ExploreNotice } from '../../components/ExploreNotice/ExploreNotice';
import { MExplorePagePrompts } from '../../components/MExplorePagePrompts/MExplorePagePrompts';

export type Notices = ComponentProps<typeof MExplorePagePrompts> & {
  /** Until the password expires; null while there is nothing to say of it. */
  daysOfReminder: number | null;
  changePassword: () => void;
};

/** What the member should know before he looks at the offers. */
export function ExploreNotices({ daysOfReminder, changePassword, ...prompts }: Notices) {
  const { t } = useTranslation();
  return (
    <>
      <MExplorePagePrompts {...prompts} />
      {daysOfReminder === null ? null : (
        <ExploreNotice
          message={t('explorePage:passwordExpirationNotice', { daysRemaining: daysOfReminder })}
          link={t('explorePage:changeNow')}
          onPress={changePassword}
        />
      )}
    </>
  );
}
