/*
 * Combines the profile, the visit statistics and the club's questions from the Redux store into
 * the state and handlers of one page. Each focus of the page requests the profile and the member's
 * answers, the questions follow the language, and the statistics follow the profile. The
 * operations write to the store and the selectors here read the results, so no return value of a
 * dispatch is used. The only local state is whether the guest dialog is open.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { updateGuestUserAction } from '@/foundation/store/app/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useCurrentLanguage, useTranslation } from '@/foundation/util/translator';
import { getCompletionShare, getInvitationKey } from '../../rules/profileCompletion';
import type { StatisticsFilter } from '../../store/customer/actions';
import {
  fetchCustomerProfile,
  fetchCustomerWorkouts,
  getOwnDefinedParameterValues,
} from '../../store/customer/operations';
import { selectCustomerProfile } from '../../store/customer/selectors';
import { getOwnDefinedParameters } from '../../store/ownDefinedParameters/operations';
import { selectUnansweredQuestions } from '../../store/ownDefinedParameters/selectors';

/** Loads the member's profile, visit statistics and answers to the club's questions. Guests get a dialog instead, which
 * invites them to join or log in. */
export function useProfile() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const language = useCurrentLanguage();
  const { navigate } = useAppNavigation();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const profile = useAppSelector(selectCustomerProfile);
  const customerState = useAppSelector((state) => state.customer);
  const questionsState = useAppSelector((state) => state.ownDefinedParameters);
  const unansweredQuestions = useAppSelector(selectUnansweredQuestions);
  const showsStatistics = Boolean(useSetting('showTrainingStatistics'));
  const [isGuestDialogOpen, setIsGuestDialogOpen] = useState(false);

  // Runs on each focus, not only on the first render, so that data changed on a page opened from
  // here is fetched again on the return. It also runs if the customer id changes while the page
  // has the focus.
  useFocusEffect(
    useCallback(() => {
      // Without a customer id there is nothing to request. The setter returns undefined, so the
      // effect gets no cleanup function.
      if (!customerId) return setIsGuestDialogOpen(true);
      void dispatch(fetchCustomerProfile(customerId));
      void dispatch(getOwnDefinedParameterValues(customerId));
    }, [dispatch, customerId]),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the server returns the questions in the current language
  useEffect(() => {
    void dispatch(getOwnDefinedParameters());
  }, [dispatch, language]);

  // `profile` is a dependency on purpose: a new profile object gives this callback a new identity,
  // which triggers the effect below. The operation needs the profile for the join date, where the
  // statistics by year begin.
  const loadStatistics = useCallback(
    (filter?: StatisticsFilter) => {
      if (customerId && profile) void dispatch(fetchCustomerWorkouts(customerId, profile, filter));
    },
    [dispatch, customerId, profile],
  );
  // Does nothing while the profile is missing and runs again when it arrives. Each later profile
  // object loads the statistics again, with `filter` undefined.
  useEffect(() => loadStatistics(), [loadStatistics]);

  const questionCount = questionsState.ownDefinedParameters.length;
  const answerCount = customerState.ownDefinedParameterValues.length;
  const areCountsLoading =
    questionsState.isOwnDefinedParametersLoading || customerState.isOwnDefinedParameterValuesLoading;
  // The banner waits for both lists. With 5 questions loaded and the answers still on their way,
  // the counts would be 5 and 0, and the banner could invite a member who has already answered
  // everything.
  const invitationKey = areCountsLoading ? null : getInvitationKey(questionCount, answerCount);

  // Creates a handler that closes the dialog before it runs `action`. The flag is local state,
  // which navigation doesn't reset while the page stays mounted. The next focus without a customer
  // id opens the dialog again.
  const closeDialogAnd = (action: () => void) => () => {
    setIsGuestDialogOpen(false);
    action();
  };

  // The strict comparisons of the loading flags with false treat any other value as still loading,
  // for the profile as well as for the statistics.
  return {
    isLoaded: customerState.isFetchingProfile === false && profile !== null,
    hasFailed: Boolean(customerState.errorOnCustomerProfile) && !profile,
    // Requests only the profile. The statistics follow by themselves through the effect above once
    // the new profile is in the store.
    reload: () => {
      if (customerId) void dispatch(fetchCustomerProfile(customerId));
    },
    isGuestDialogOpen,
    profile: profile ?? undefined,
    completionShare: getCompletionShare(questionCount, answerCount),
    showsPicture: Boolean(useSetting('showCustomerImage')),
    invitation: invitationKey && t(invitationKey, { count: unansweredQuestions.length }),
    showsStatistics,
    statistics: customerState.statisticsData,
    statisticsFilter: customerState.statisticsFilter,
    hasStatisticsError: customerState.errorOnCustomerWorkouts !== null,
    isLoadingStatistics: customerState.isFetchingCustomerWorkouts !== false,
    loadStatistics,
    openSettings: () => navigate('Settings'),
    answerQuestions: () => navigate('PersonalizationQuestion', { filtered: true }),
    openSubscriptions: () => navigate('MySubscriptions'),
    openValueCards: () => navigate('MyValueCards'),
    joinUs: closeDialogAnd(() => navigate('Subscription')),
    logIn: closeDialogAnd(() => dispatch(updateGuestUserAction(false))), // opens the login page
    createAccount: closeDialogAnd(() => navigate('CreateAccount')),
    returnToExplore: closeDialogAnd(() => navigate('ExploreStack', { screen: 'Explore' })),
  };
}
