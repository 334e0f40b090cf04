import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { updateGuestUserAction } from '@/foundation/store/app/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useCurrentLanguage, useTranslation } from '@/foundation/util/translator';
import { getCompletionShare, getInvitation } from '../../rules/profileCompletion';
import type { StatisticsFilter } from '../../store/customer/actions';
import {
  fetchCustomerProfile,
  fetchCustomerWorkouts,
  getOwnDefinedParameterValues,
} from '../../store/customer/operations';
import { selectCustomerProfile } from '../../store/customer/selectors';
import { getOwnDefinedParameters } from '../../store/ownDefinedParameters/operations';
import { selectOpenQuestions } from '../../store/ownDefinedParameters/selectors';

export function useProfile() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const language = useCurrentLanguage();
  const { navigate } = useAppNavigation();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const profile = useAppSelector(selectCustomerProfile);
  const customer = useAppSelector((state) => state.customer);
  const questions = useAppSelector((state) => state.ownDefinedParameters);
  const openQuestions = useAppSelector(selectOpenQuestions);
  const showsStatistics = Boolean(useSetting('showTrainingStatistics'));
  const [isGuestAsked, setIsGuestAsked] = useState(false);

  useFocusEffect(
    useCallback(() => {
      if (!customerId) return setIsGuestAsked(true);
      void dispatch(fetchCustomerProfile(customerId));
      void dispatch(getOwnDefinedParameterValues(customerId));
    }, [dispatch, customerId]),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the server words the questions in the language in force
  useEffect(() => {
    void dispatch(getOwnDefinedParameters());
  }, [dispatch, language]);

  const loadStatistics = useCallback(
    (filter?: StatisticsFilter) => {
      if (customerId && profile) void dispatch(fetchCustomerWorkouts(customerId, profile, filter));
    },
    [dispatch, customerId, profile],
  );
  useEffect(() => loadStatistics(), [loadStatistics]);

  const questionCount = questions.ownDefinedParameters.length;
  const answerCount = customer.ownDefinedParameterValues.length;
  const isCounting = questions.isOwnDefinedParametersLoading || customer.isOwnDefinedParameterValuesLoading;
  const invitation = isCounting ? null : getInvitation(questionCount, answerCount);

  const leaveDialog = (goOn: () => void) => () => {
    setIsGuestAsked(false);
    goOn();
  };

  return {
    isLoaded: customer.isFetchingProfile === false && profile !== null,
    hasFailed: Boolean(customer.errorOnCustomerProfile) && !profile,
    reload: () => {
      if (customerId) void dispatch(fetchCustomerProfile(customerId));
    },
    isGuestAsked,
    profile: profile ?? undefined,
    completionShare: getCompletionShare(questionCount, answerCount),
    showsPicture: Boolean(useSetting('showCustomerImage')),
    invitation: invitation && t(invitation, { count: openQuestions.length }),
    showsStatistics,
    statistics: customer.statisticsData,
    statisticsFilter: customer.statisticsFilter,
    hasNoStatistics: customer.errorOnCustomerWorkouts !== null,
    isLoadingStatistics: customer.isFetchingCustomerWorkouts !== false,
    loadStatistics,
    openSettings: () => navigate('Settings'),
    answerQuestions: () => navigate('PersonalizationQuestion', { filtered: true }),
    openSubscriptions: () => navigate('MySubscriptions'),
    openValueCards: () => navigate('MyValueCards'),
    joinUs: leaveDialog(() => navigate('Subscription')),
    logIn: leaveDialog(() => dispatch(updateGuestUserAction(false))),
    createAccount: leaveDialog(() => navigate('CreateAccount')),
    returnToExplore: leaveDialog(() => navigate('ExploreStack', { screen: 'Explore' })),
  };
}
