import { View } from 'react-native';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { EdgeToEdgePage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { getTestID } from '@/ui-kit/util/a11y';
import { MGroupActivityActionButton } from '../../components/MGroupActivityActionButton/MGroupActivityActionButton';
import { MGroupActivityDetail } from '../../components/MGroupActivityDetail/MGroupActivityDetail';
import { useInstructors } from '../../useInstructors';
import { ClassDialogs } from './ClassDialogs';
import { type ClassActions, useClassActions } from './useClassActions';
import { type ClassDetails, useClassDetails } from './useClassDetails';

/** Shows a class, and lets the member book or cancel it. */
export function GroupActivityDetails() {
  const { goBack } = useAppNavigation();
  const classDetails = useClassDetails();
  const actions = useClassActions(classDetails);
  const { details, businessUnitId } = classDetails;
  const isAddingToCart = details !== null && actions.pendingAction === 'ADDING_TO_CART';
  return (
    <>
      {details && !isAddingToCart ? (
        <ClassContent {...classDetails} {...details} actions={actions} />
      ) : (
        <LoadingOrError {...classDetails} isAddingToCart={isAddingToCart} />
      )}
      <MBackButton onPress={goBack} />
      <ClassDialogs actions={actions} businessUnitId={businessUnitId} />
    </>
  );
}

/** Shown instead of the class while it is loading or being added to the cart, and if it failed to load. */
function LoadingOrError({ isLoading, isAddingToCart, error, reload }: ClassDetails & { isAddingToCart: boolean }) {
  const { t } = useTranslation();
  const text = t(
    isAddingToCart ? 'groupActivityDetailsPage:fetchingCartDataForGroupActivity' : 'common:fetchingClassDetails',
  );
  const errorCard =
    error === 'ID_NOT_FOUND' ? (
      <MListEmptyCard placeholderTitle={t('groupActivityDetailsPage:notFound')} iconName="frown" iconSize={80} />
    ) : (
      <LoadErrorCard onTryAgain={reload} />
    );
  return <PageFrame>{isLoading || isAddingToCart ? <LoadingCard text={text} /> : errorCard}</PageFrame>;
}

type ClassContentProps = ClassDetails & NonNullable<ClassDetails['details']> & { actions: ClassActions };

/** The details of the class, above the buttons to book or cancel it. */
function ClassContent({ groupActivity, product, actions, ...classDetails }: ClassContentProps) {
  const { businessUnitId, booking, validValueCards, isRefreshing, refresh } = classDetails;
  const showAvailableSlots = Boolean(useSetting('showAvailableSlots', businessUnitId));
  const showInstructor = Boolean(useSetting('showGroupActivityEmployeeResourceNames', businessUnitId));
  const showRoomName = Boolean(useSetting('showGroupActivityRoomResourceNames', businessUnitId));
  const instructors = useInstructors(groupActivity);
  const productId = groupActivity.groupActivityProduct?.id;
  /** The price that the schedule shows. For a member, it is their own price, while `product` has the general one. */
  const schedulePrice = useAppSelector((state) => state.groupActivities.groupActivityProductsList?.[productId]?.price);
  // Does nothing during a booking or cancellation, because the response could still show the class as it was before.
  const refreshUnlessBusy = () => actions.pendingAction === null && refresh();
  return (
    <EdgeToEdgePage
      footer={<ClassButtons {...classDetails} actions={actions} />}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refreshUnlessBusy} />}
    >
      <MGroupActivityDetail
        groupActivity={groupActivity}
        product={product}
        memberPrice={classDetails.customerId ? schedulePrice : undefined}
        booking={booking}
        instructors={instructors}
        onPressInfoButton={actions.openInformation}
        showAvailableSlots={showAvailableSlots}
        showInstructor={showInstructor}
        showRoomName={showRoomName}
        validValueCards={validValueCards}
      />
    </EdgeToEdgePage>
  );
}

/** Shows the buttons of a class. After a failed reload, they could be wrong, so the only button is "Try again". */
function ClassButtons({ error, isLoading, reload, actions }: Omit<ClassContentProps, 'groupActivity' | 'product'>) {
  const { t } = useTranslation();
  if (error && !isLoading) {
    return <MButton buttonType="contained_enabled" title={t('common:tryAgain')} onPress={reload} />;
  }
  return actions.buttons.map(({ testId, buttonLabel, message, ...button }) => (
    <View key={button.buttonAction}>
      <MGroupActivityActionButton
        {...button}
        buttonLabel={buttonLabel && t(buttonLabel)}
        message={message && t(message)}
        onPressActionButton={actions.handlePress}
        testID={testId && getTestID(testId)}
      />
    </View>
  ));
}
