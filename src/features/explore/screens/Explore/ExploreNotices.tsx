import type { ComponentProps } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import { ExploreNotice } from '../../components/ExploreNotice/ExploreNotice';
import { MExplorePagePrompts } from '../../components/MExplorePagePrompts/MExplorePagePrompts';

export type ExploreNoticesProps = ComponentProps<typeof MExplorePagePrompts> & {
  /** Null if the member doesn't have to be reminded yet. */
  daysUntilPasswordExpires: number | null;
  openPasswordPage: () => void;
};

/** All notices above the offers: nearby doors, required actions, and a password that expires soon. */
export function ExploreNotices({ daysUntilPasswordExpires, openPasswordPage, ...prompts }: ExploreNoticesProps) {
  const { t } = useTranslation();
  return (
    <>
      <MExplorePagePrompts {...prompts} />
      {daysUntilPasswordExpires === null ? null : (
        <ExploreNotice
          message={t('explorePage:passwordExpirationNotice', { daysRemaining: daysUntilPasswordExpires })}
          link={t('explorePage:changeNow')}
          onPress={openPasswordPage}
        />
      )}
    </>
  );
}
