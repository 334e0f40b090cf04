/*
 * Runs a sign-up of two steps, first the facility and then the personal data. Both steps get the
 * index and its setter, so a step can move the flow on by itself, while `stepBack` handles the way
 * back. The applicant's data in the store is cleared when the flow opens, when it closes and when
 * the user returns from the second step.
 */
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { clearSelectedBusinessUnit, forgetApplicant } from '@/features/accounts/store/subscription/actions';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { StepFrame } from '../../components/StepFrame/StepFrame';
import { cancelSignUpOperations } from '../../store/joining/queueSignUpOperation';
import { useReturnToStart } from '../../useReturnToStart';
import { PersonalData } from '../PersonalData/PersonalData';
import { PrimaryFacility } from '../PrimaryFacility/PrimaryFacility';

/** Creates an account for somebody who doesn't want a membership yet. */
export function CreateAccountFlow() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const [activeTabIndex, setActiveTabIndex] = useState(0);
  const step = { activeTabIndex, setActiveTabIndex };
  const isFirst = activeTabIndex === 0;
  const hasAccount = useAppSelector((state) => state.auth.customerId !== null);
  const returnToStart = useReturnToStart();

  // Has to keep its identity between renders. The effect below depends on it, so a new function on
  // each render would wipe the applicant while the form is being filled in.
  const resetApplicant = useCallback(() => {
    cancelSignUpOperations();
    dispatch(forgetApplicant());
  }, [dispatch]);
  // Clears at both ends: on opening, for data left by an earlier sign-up, and on closing, so that
  // nothing stays for the next one.
  useEffect(() => {
    resetApplicant();
    return resetApplicant;
  }, [resetApplicant]);

  // Going back to the first step after the account was created leaves the sign-up. Otherwise the next person who signs
  // up on this phone would get that account.
  useLayoutEffect(() => {
    // A layout effect runs before the screen is painted, so the first step doesn't flash up on the
    // way out. The condition also holds if the flow is opened while a customer ID is already set.
    if (isFirst && hasAccount) returnToStart();
  }, [isFirst, hasAccount, returnToStart]);

  const stepBack = useCallback(() => {
    if (isFirst) {
      goBack();
      dispatch(clearSelectedBusinessUnit());
    } else {
      // There are only two steps, so back from the second means index 0. The applicant is
      // forgotten but the chosen facility is kept; it is cleared only on leaving from the first
      // step.
      setActiveTabIndex(0);
      resetApplicant();
    }
  }, [dispatch, resetApplicant, goBack, isFirst]);

  return isFirst ? (
    <StepFrame
      title={t('subscription:primaryFacility')}
      caption={t('subscription:selectYourFacility')}
      progress={0.5}
      onPressBack={stepBack}
    >
      <PrimaryFacility {...step} />
    </StepFrame>
  ) : (
    <StepFrame
      title={t('personalData:createUser')}
      caption={t('subscription:enterPersonalData')}
      progress={1}
      onPressBack={stepBack}
    >
      <PersonalData {...step} createUser />
    </StepFrame>
  );
}
