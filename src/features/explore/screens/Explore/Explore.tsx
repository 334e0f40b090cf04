import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MEmptyCartModal } from '@/ui-kit/dialogs/MEmptyCartModal/MEmptyCartModal';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { ExploreNotice } from '../../components/ExploreNotice/ExploreNotice';
import { LoadingClub } from '../../components/LoadingClub/LoadingClub';
import { MExplorePagePrompts } from '../../components/MExplorePagePrompts/MExplorePagePrompts';
import { CartButton, FacilitiesButton } from './ExploreButtons';
import { ExploreContent } from './ExploreContent';
import { useExplore } from './useExplore';

export function Explore() {
  const { t } = useTranslation();
  const styles = useStyles();
  const screen = useExplore();
  const notices = (
    <>
      <MExplorePagePrompts
        showBTEntrances={screen.showBTEntrances}
        availableCardReaders={screen.doorCount}
        setShowBTEntrances={screen.setShowBTEntrances}
        onPressBTEntranceMessage={screen.openEntrance}
        showRequiredActionsForMyPages={screen.areActionsRequired}
        messageForRequiredActionsForMyPages={screen.requiredActionsMessage}
        onPressRequiredActionBanner={screen.openRequiredActions}
      />
      {screen.daysOfReminder === null ? null : (
        <ExploreNotice
          message={t('explorePage:passwordExpirationNotice', { daysRemaining: screen.daysOfReminder })}
          link={t('explorePage:changeNow')}
          onPress={screen.changePassword}
        />
      )}
    </>
  );
  return (
    <View style={styles.page}>
      <MFocusAwareStatusBar />
      {screen.isLoading ? (
        <LoadingClub title={t('common:fetchingWebCategories')} />
      ) : (
        <>
          <ExploreContent
            hasFailed={screen.hasFailed}
            sections={screen.sections}
            notices={notices}
            onRefresh={screen.refresh}
          />
          {screen.canChooseFacilities ? (
            <FacilitiesButton count={screen.preferredFacilityCount} onPress={screen.chooseFacilities} />
          ) : null}
          <CartButton itemCount={screen.cartItemCount} onPress={screen.openCart} />
          <MEmptyCartModal isOpenModal={screen.isEmptyCartOpen} onCancel={screen.closeEmptyCart} />
        </>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
}));
