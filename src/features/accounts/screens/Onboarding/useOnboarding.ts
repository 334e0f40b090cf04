/*
 * Supplies the welcome page with the member's name, picture and cover, and loads ahead what the
 * question page needs. The profile from the store drives both the display and the second request.
 */
import { useEffect } from 'react';
import { ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useAppAsset } from '@/ui-kit/pictures/MImage/useAppAsset';
import { getScreenWidth } from '@/ui-kit/util/screen';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getOwnDefinedParameterValues } from '../../store/customer/operations';
import { selectCustomerProfile } from '../../store/customer/selectors';
import { getOwnDefinedParameters } from '../../store/ownDefinedParameters/operations';

export function useOnboarding() {
  const dispatch = useAppDispatch();
  const { canGoBack, goBack, navigate } = useAppNavigation();
  const profile = useAppSelector(selectCustomerProfile);
  useHardwareBack(goBack);

  // The next page shows the club's questions and the member's answers, but doesn't load them itself.
  useEffect(() => {
    void dispatch(getOwnDefinedParameters());
    // The answers need the member's id, so they wait for the profile. When the profile object
    // changes, the effect runs again and repeats both requests.
    if (profile) void dispatch(getOwnDefinedParameterValues(profile.id));
  }, [dispatch, profile]);

  // Two of these values come from hooks, so no early return may be placed above.
  return {
    cover: useAppAsset('MAIN', ImageSelectionOptionsFactory.byWidth(getScreenWidth())),
    firstName: profile?.firstName ?? '',
    pictureUrl: profile?.profileImage?.imageUrl,
    canGoBack: canGoBack(),
    goBack,
    answerQuestions: () => navigate('PersonalizationQuestion'),
    postpone: useReturnHome(),
  };
}
