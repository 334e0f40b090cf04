/*
 * Fills the profile page with sample statistics and an avatar card in guest mode, and lays a login
 * dialog on top. Nothing is loaded or stored here; the dialog's buttons call the handlers from the
 * props.
 */
import { ScrollView } from 'react-native';
import { dummyGraphData } from '@/foundation/config/constants';
import { MGuestLoginModal } from '@/ui-kit/dialogs/MGuestLoginModal/MGuestLoginModal';
import { MAvatarCard } from '@/ui-kit/pages/MAvatarCard/MAvatarCard';
import { MProfileStatistics } from '../../components/MProfileStatistics/MProfileStatistics';

type Props = {
  completionShare: number;
  joinUs: () => void;
  logIn: () => void;
  createAccount: () => void;
  /**
   * Runs when the dialog is cancelled. The dialog is open for as long as this component is
   * mounted, so the handler has to leave the page rather than just hide it.
   */
  returnToExplore: () => void;
};

/**
 * The sample chart stays on weeks, so choosing another period has no effect.
 */
const doNothing = () => undefined;

/** Shows guests an example of a member's profile, behind a dialog that invites them to join or log in. */
export function GuestProfile({ completionShare, joinUs, logIn, createAccount, returnToExplore }: Props) {
  return (
    <>
      <ScrollView>
        <MAvatarCard isGuestMode percentage={completionShare} />
        <MProfileStatistics
          chartData={dummyGraphData}
          chartXAxis="columnLabel"
          chartYAxis="count"
          currentPeriodCounts={0}
          totalCounts={0}
          isFetchingChartData={false}
          currentFilter="weeks"
          selectStatisticsFilter={doNothing}
        />
      </ScrollView>
      <MGuestLoginModal
        isOpenModal
        title="accessProfile"
        description="joinUsOrLogin"
        onPressJoinUs={joinUs}
        onPressLogin={logIn}
        onPressCreateUser={createAccount}
        onPressCancel={returnToExplore}
      />
    </>
  );
}
