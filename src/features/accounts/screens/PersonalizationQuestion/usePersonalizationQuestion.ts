import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { type Answer, findAnswer } from '../../rules/answers';
import { selectCustomerProfile } from '../../store/customer/selectors';
import { getOwnDefinedParameters } from '../../store/ownDefinedParameters/operations';
import { selectOpenQuestions } from '../../store/ownDefinedParameters/selectors';
import { saveAnswer } from './saveAnswer';

export function usePersonalizationQuestion() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const navigation = useNavigation();
  const { goBack: leaveBackwards, navigate, popToTop } = useAppNavigation();
  const returnHome = useReturnHome();
  const { filtered = false } = useRouteParams('PersonalizationQuestion');
  const allQuestions = useAppSelector((state) => state.ownDefinedParameters.ownDefinedParameters);
  const isLoading = useAppSelector((state) => state.ownDefinedParameters.isOwnDefinedParametersLoading !== false);
  const hasFailed = useAppSelector((state) => state.ownDefinedParameters.ownDefinedParametersError !== null);
  const openQuestions = useAppSelector(selectOpenQuestions);
  const savedAnswers = useAppSelector((state) => state.customer.ownDefinedParameterValues);
  const isReadingAnswers = useAppSelector((state) => state.customer.isOwnDefinedParameterValuesLoading);
  const customerId = useAppSelector(selectCustomerProfile)?.id;
  const [typedAnswers, setTypedAnswers] = useState<Record<number, Answer>>({});
  const [isSaving, setIsSaving] = useState(false);
  const [position, setPosition] = useState<{ place: number; questionId?: number }>({ place: 0 });
  const latestPosition = useRef(position);

  const questions = filtered ? openQuestions : allQuestions;
  // An answer that arrives late takes its question out of the open ones, from before the one that is shown now.
  const heldPlace = questions.findIndex(({ id }) => id === position.questionId);
  const step = heldPlace < 0 ? position.place : heldPlace;
  const question = questions[step];
  const isLastStep = step >= questions.length - 1;
  const answer = question ? (typedAnswers[question.id] ?? findAnswer(question.id, savedAnswers)?.value ?? '') : '';

  const moveTo = (place: number, questionId = questions[place]?.id) => {
    latestPosition.current = { place, questionId };
    setPosition(latestPosition.current);
  };
  const leave = filtered ? popToTop : returnHome;
  const goBack = () => (step > 0 ? moveTo(step - 1) : leaveBackwards());
  useHardwareBack(goBack);

  const next = useOneAtATime(async () => {
    if (!question || !customerId) return;
    setIsSaving(true);
    const { error, answers } = await dispatch(saveAnswer(customerId, question.id, answer));
    setIsSaving(false);
    const hasMovedMeanwhile = latestPosition.current !== position || !navigation.isFocused();
    // The answers may only now be known, and with them which of the questions are open.
    const following = allQuestions
      .slice(allQuestions.indexOf(question) + 1)
      .find(({ id }) => !filtered || !findAnswer(id, answers));
    if (error) showToast(t(`errors:${error}`), 'error');
    else if (hasMovedMeanwhile) return;
    else if (following) moveTo(step, following.id);
    else if (allQuestions.every(({ id }) => findAnswer(id, answers))) navigate('OnboardingCompleted', { filtered });
    else leave();
  });

  return {
    isLoading: isLoading && !question,
    hasFailed,
    reload: () => void dispatch(getOwnDefinedParameters()),
    question,
    answer,
    /** How far the member has come, from 0 to 1. */
    progress: question ? (step + 1) / questions.length : 0,
    isSkippable: !question?.required,
    isBusy: isSaving || Boolean(isReadingAnswers),
    setAnswer: (given: Answer) => {
      if (question) setTypedAnswers({ ...typedAnswers, [question.id]: given });
    },
    next,
    skip: () => (isLastStep ? leave() : moveTo(step + 1)),
    goBack,
  };
}
