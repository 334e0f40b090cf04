import { View } from 'react-native';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { CoverPage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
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

/** One class: what it is, and the one place where it is booked and given back. */
export function GroupActivityDetails() {
  const { goBack } = useAppNavigation();
  const screen = useClassDetails();
  const actions = useClassActions(screen);
  const { details, businessUnitId } = screen;
  return (
    <>
      {details && actions.work !== 'ADDING_TO_CART' ? (
        <Content {...screen} {...details} actions={actions} />
      ) : (
        <Waiting {...screen} isAdding={details !== null} />
      )}
      <MBackButton onPress={goBack} />
      <ClassDialogs actions={actions} businessUnitId={businessUnitId} />
    </>
  );
}

function Waiting({ isLoading, isAdding, error, reload }: ClassDetails & { isAdding: boolean }) {
  const { t } = useTranslation();
  const text = t(
    isAdding ? 'groupActivityDetailsPage:fetchingCartDataForGroupActivity' : 'common:fetchingClassDetails',
  );
  const failure =
    error === 'ID_NOT_FOUND' ? (
      <MListEmptyCard placeholderTitle={t('groupActivityDetailsPage:notFound')} iconName="frown" iconSize={80} />
    ) : (
      <FailedCard onTryAgain={reload} />
    );
  return <PageFrame>{isLoading || isAdding ? <LoadingCard text={text} /> : failure}</PageFrame>;
}

type ContentProps = ClassDetails & NonNullable<ClassDetails['details']> & { actions: ClassActions };

function Content({ groupActivity, product, actions, ...screen }: ContentProps) {
  const { businessUnitId, booking, validValueCards, isRefreshing, refresh } = screen;
  const showAvailableSlots = Boolean(useSetting('showAvailableSlots', businessUnitId));
  const showInstructor = Boolean(useSetting('showGroupActivityEmployeeResourceNames', businessUnitId));
  const showRoomName = Boolean(useSetting('showGroupActivityRoomResourceNames', businessUnitId));
  const instructors = useInstructors(groupActivity);
  const productId = groupActivity.groupActivityProduct?.id;
  /** As on the card of the schedule, which asks for the prices of this member. */
  const listedPrice = useAppSelector((state) => state.groupActivities.groupActivityProductsList?.[productId]?.price);
  // What is asked during a booking may be answered as if there were none.
  const refreshUnlessBusy = () => actions.work === null && refresh();
  return (
    <CoverPage
      footer={<Buttons {...screen} actions={actions} />}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refreshUnlessBusy} />}
    >
      <MGroupActivityDetail
        groupActivity={groupActivity}
        product={product}
        ownPrice={screen.customerId ? listedPrice : undefined}
        booking={booking}
        instructors={instructors}
        onPressInfoButton={actions.openInformation}
        showAvailableSlots={showAvailableSlots}
        showInstructor={showInstructor}
        showRoomName={showRoomName}
        validValueCards={validValueCards}
      />
    </CoverPage>
  );
}

/** While nobody knows how the class stands, it can only be asked again. */
function Buttons({ error, isLoading, reload, actions }: Omit<ContentProps, 'groupActivity' | 'product'>) {
  const { t } = useTranslation();
  if (error && !isLoading) {
    return <MButton buttonType="contained_enabled" title={t('common:tryAgain')} onPress={reload} />;
  }
  return actions.buttons.map(({ name, buttonLabel, message, ...button }) => (
    <View key={button.buttonAction}>
      <MGroupActivityActionButton
        {...button}
        buttonLabel={buttonLabel && t(buttonLabel)}
        message={message && t(message)}
        onPressActionButton={actions.press}
        testID={name && getTestID(name)}
      />
    </View>
  ));
}
