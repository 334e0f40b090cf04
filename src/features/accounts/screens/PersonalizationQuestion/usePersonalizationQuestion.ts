import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { type Answer, findAnswer } from '../../rules/answers';
import { selectCustomerProfile } from '../../store/customer/selectors';
import { getOwnDefinedParameters } from '../../store/ownDefinedParameters/operations';
import { selectUnansweredQuestions } from '../../store/ownDefinedParameters/selectors';
import { saveAnswer } from './saveAnswer';

/** Asks the club's questions, one at a time. The route parameter `filtered` skips the questions that the member has
 * already answered. */
export function usePersonalizationQuestion() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const navigation = useNavigation();
  const { goBack: leavePage, navigate, popToTop } = useAppNavigation();
  const returnHome = useReturnHome();
  const { filtered = false } = useRouteParams('PersonalizationQuestion');
  const allQuestions = useAppSelector((state) => state.ownDefinedParameters.ownDefinedParameters);
  const isLoading = useAppSelector((state) => state.ownDefinedParameters.isOwnDefinedParametersLoading !== false);
  const hasFailed = useAppSelector((state) => state.ownDefinedParameters.ownDefinedParametersError !== null);
  const unansweredQuestions = useAppSelector(selectUnansweredQuestions);
  const savedAnswers = useAppSelector((state) => state.customer.ownDefinedParameterValues);
  const isLoadingAnswers = useAppSelector((state) => state.customer.isOwnDefinedParameterValuesLoading);
  const customerId = useAppSelector(selectCustomerProfile)?.id;
  const [enteredAnswers, setEnteredAnswers] = useState<Record<number, Answer>>({});
  const [isSaving, setIsSaving] = useState(false);
  /** The current question. `index` is only used while the list of questions doesn't contain `questionId`. */
  const [position, setPosition] = useState<{ index: number; questionId?: number }>({ index: 0 });
  /** The same as `position`, but always up to date, so that a save can tell whether the member has moved on
   * meanwhile. */
  const latestPosition = useRef(position);

  const questions = filtered ? unansweredQuestions : allQuestions;
  // The question is found by its id, because its index can change: with `filtered`, the questions before it disappear
  // from the list once they have been answered.
  const questionIndex = questions.findIndex(({ id }) => id === position.questionId);
  const currentIndex = questionIndex < 0 ? position.index : questionIndex;
  const question = questions[currentIndex];
  const isLastQuestion = currentIndex >= questions.length - 1;
  const answer = question ? (enteredAnswers[question.id] ?? findAnswer(question.id, savedAnswers)?.value ?? '') : '';

  const showQuestion = (index: number, questionId = questions[index]?.id) => {
    latestPosition.current = { index, questionId };
    setPosition(latestPosition.current);
  };
  const finish = filtered ? popToTop : returnHome;
  const goBack = () => (currentIndex > 0 ? showQuestion(currentIndex - 1) : leavePage());
  useHardwareBack(goBack);

  const saveAndContinue = useIgnoreWhileRunning(async () => {
    if (!question || !customerId) return;
    setIsSaving(true);
    const { error, answers } = await dispatch(saveAnswer(customerId, question.id, answer));
    setIsSaving(false);
    const hasLeftQuestion = latestPosition.current !== position || !navigation.isFocused();
    // `questions` is outdated here, because the save has also loaded the member's other answers.
    const nextQuestion = allQuestions
      .slice(allQuestions.indexOf(question) + 1)
      .find(({ id }) => !filtered || !findAnswer(id, answers));
    if (error) showToast(t(`errors:${error}`), 'error');
    else if (hasLeftQuestion) return;
    else if (nextQuestion) showQuestion(currentIndex, nextQuestion.id);
    else if (allQuestions.every(({ id }) => findAnswer(id, answers))) navigate('OnboardingCompleted', { filtered });
    else finish();
  });

  return {
    isLoading: isLoading && !question,
    hasFailed,
    reload: () => void dispatch(getOwnDefinedParameters()),
    question,
    answer,
    /** From 0 to 1. */
    progress: question ? (currentIndex + 1) / questions.length : 0,
    isSkippable: !question?.required,
    isBusy: isSaving || Boolean(isLoadingAnswers),
    setAnswer: (newAnswer: Answer) => {
      if (question) setEnteredAnswers({ ...enteredAnswers, [question.id]: newAnswer });
    },
    saveAndContinue,
    skip: () => (isLastQuestion ? finish() : showQuestion(currentIndex + 1)),
    goBack,
  };
}
