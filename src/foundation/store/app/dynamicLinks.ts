import type { OpenedLink } from '@/platform/links.types';
import { vyrAppDataManager } from '../../api/storedRecords';
import { PostDynamicLinkAction } from '../../config/enums';
import type { AppData } from '../../models/AppData';
import { getErrorMessage } from '../../util/errors';
import { logProblem } from '../../util/log';
import type { AppThunk } from '../types';
import * as actions from './actions';
import { activateInstallation, fetchInstallationByCode, storeInstallation } from './operations';

/** How the club whose code is in a link compares with the stored club. `firstClub`: no club is stored yet. `noClub`:
 * the link contains no code, or the club's data could not be loaded. */
type LinkOutcome = 'sameClub' | 'otherClub' | 'firstClub' | 'unknownCode' | 'noClub';
type HandledLink = { outcome: LinkOutcome; linkedAppData?: AppData; currentAppData?: AppData; providerCode?: string };

/** The next step for each outcome of a link that started the app. */
const postActionsAtStartup: Record<LinkOutcome, PostDynamicLinkAction> = {
  sameClub: PostDynamicLinkAction.HANDLE_SAME_INSTALLATION_AFTER_APP_INIT,
  otherClub: PostDynamicLinkAction.HANDLE_CHANGE_INSTALLATION_AFTER_APP_INIT,
  firstClub: PostDynamicLinkAction.HANDLE_NORMAL_APP_INIT,
  unknownCode: PostDynamicLinkAction.HANDLE_WRONG_PROVIDER_CODE_AFTER_APP_INIT,
  noClub: PostDynamicLinkAction.HANDLE_NORMAL_APP_INIT,
};

const postActionsWhileRunning: Record<LinkOutcome, PostDynamicLinkAction> = {
  sameClub: PostDynamicLinkAction.HANDLE_SAME_INSTALLATION,
  otherClub: PostDynamicLinkAction.HANDLE_CHANGE_INSTALLATION,
  firstClub: PostDynamicLinkAction.NONE,
  unknownCode: PostDynamicLinkAction.HANDLE_WRONG_PROVIDER_CODE,
  noClub: PostDynamicLinkAction.NONE,
};

/** Returns the club's code in a link. Some links call it "facility". */
const getProviderCode = (link: OpenedLink | null) => {
  const [, query = ''] = link?.url?.split('?') ?? [];
  const values = new URLSearchParams(query.split('#')[0]);
  return values.get('providerCode') || values.get('facility') || null;
};

const compareInstallations = (currentAppData: AppData | null, linkedAppData: AppData): LinkOutcome => {
  if (!currentAppData?.api3Url || !currentAppData.appId) return 'firstClub';
  return currentAppData.api3Url === linkedAppData.api3Url && currentAppData.appId === linkedAppData.appId
    ? 'sameClub'
    : 'otherClub';
};

/** Loads the data of the club whose code is in the link, and compares it with the stored club. Never throws: the
 * outcome is `unknownCode` for an unknown code, and `noClub` after any other failure. */
const processDynamicLink = async (link: OpenedLink | null): Promise<HandledLink> => {
  const providerCode = getProviderCode(link);
  if (!providerCode) return { outcome: 'noClub' };
  try {
    const linkedAppData = await fetchInstallationByCode(providerCode);
    const currentAppData = await vyrAppDataManager.getAppData();
    return {
      outcome: compareInstallations(currentAppData, linkedAppData),
      linkedAppData,
      currentAppData: currentAppData ?? undefined,
      providerCode,
    };
  } catch (error) {
    const isUnknown = getErrorMessage(error).code === 'CUSTOM_INCORRECT_PROVIDER_CODE';
    return { outcome: isUnknown ? 'unknownCode' : 'noClub', providerCode };
  }
};

/** Handles a link that can contain the code of a club, and puts the next step into `dynamicLinkAction`. If no club is
 * stored yet, the app uses the linked club without asking. */
export const handleDynamicLink =
  (link: OpenedLink | null, isAppRunning = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(actions.HANDLE_DYNAMIC_LINK());
    const { outcome, linkedAppData, currentAppData, providerCode } = await processDynamicLink(link);
    const postActions = isAppRunning ? postActionsWhileRunning : postActionsAtStartup;
    try {
      if (outcome === 'firstClub' && linkedAppData && providerCode) {
        await storeInstallation(linkedAppData, providerCode);
        // While the app is starting, the startup reads the stored club itself.
        if (isAppRunning) dispatch(activateInstallation(linkedAppData, providerCode));
      }
      dispatch(
        actions.HANDLE_DYNAMIC_LINK_SUCCESS({
          postAction: postActions[outcome],
          alreadySelectedInstallationAppData: currentAppData,
          newInstallationAppData: linkedAppData,
          providerCode,
        }),
      );
    } catch (error) {
      logProblem('The linked club could not be stored:', error);
      dispatch(actions.HANDLE_DYNAMIC_LINK_FAILED(isAppRunning));
    }
  };
