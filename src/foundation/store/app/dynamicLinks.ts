import type { OpenedLink } from '@/platform/links.types';
import { vyrAppDataManager } from '../../api/storedRecords';
import { PostDynamicLinkAction } from '../../config/enums';
import type { AppData } from '../../models/AppData';
import { getErrorMessage } from '../../util/errors';
import { logProblem } from '../../util/log';
import type { AppThunk } from '../types';
import * as actions from './actions';
import { enterInstallation, fetchLinkedInstallation, keepInstallation } from './operations';

type LinkOutcome = 'same' | 'other' | 'first' | 'unknownCode' | 'nothing';
type HandledLink = { outcome: LinkOutcome; linked?: AppData; selected?: AppData; providerCode?: string };

/** What follows a link that opened the app, and one that came while it was running. */
const postActions: Record<LinkOutcome, [opening: PostDynamicLinkAction, running: PostDynamicLinkAction]> = {
  same: [PostDynamicLinkAction.HANDLE_SAME_INSTALLATION_AFTER_APP_INIT, PostDynamicLinkAction.HANDLE_SAME_INSTALLATION],
  other: [
    PostDynamicLinkAction.HANDLE_CHANGE_INSTALLATION_AFTER_APP_INIT,
    PostDynamicLinkAction.HANDLE_CHANGE_INSTALLATION,
  ],
  first: [PostDynamicLinkAction.HANDLE_NORMAL_APP_INIT, PostDynamicLinkAction.NONE],
  unknownCode: [
    PostDynamicLinkAction.HANDLE_WRONG_PROVIDER_CODE_AFTER_APP_INIT,
    PostDynamicLinkAction.HANDLE_WRONG_PROVIDER_CODE,
  ],
  nothing: [PostDynamicLinkAction.HANDLE_NORMAL_APP_INIT, PostDynamicLinkAction.NONE],
};

const getProviderCode = (link: OpenedLink | null) => {
  const [, query = ''] = link?.url?.split('?') ?? [];
  const values = new URLSearchParams(query.split('#')[0]);
  return values.get('providerCode') || values.get('facility') || null;
};

const compare = (selected: AppData | null, linked: AppData): LinkOutcome => {
  if (!selected?.api3Url || !selected.appId) return 'first';
  return selected.api3Url === linked.api3Url && selected.appId === linked.appId ? 'same' : 'other';
};

/** Never fails: a link that cannot be looked up counts as no link. */
const processDynamicLink = async (link: OpenedLink | null): Promise<HandledLink> => {
  const providerCode = getProviderCode(link);
  if (!providerCode) return { outcome: 'nothing' };
  try {
    const linked = await fetchLinkedInstallation(providerCode);
    const selected = await vyrAppDataManager.getAppData();
    return { outcome: compare(selected, linked), linked, selected: selected ?? undefined, providerCode };
  } catch (error) {
    const isUnknown = getErrorMessage(error).code === 'CUSTOM_INCORRECT_PROVIDER_CODE';
    return { outcome: isUnknown ? 'unknownCode' : 'nothing', providerCode };
  }
};

export const handleDynamicLink =
  (link: OpenedLink | null, isRunning = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(actions.HANDLE_DYNAMIC_LINK());
    const { outcome, linked, selected, providerCode } = await processDynamicLink(link);
    try {
      if (outcome === 'first' && linked && providerCode) {
        await keepInstallation(linked, providerCode);
        if (isRunning) dispatch(enterInstallation(linked, providerCode));
      }
      dispatch(
        actions.HANDLE_DYNAMIC_LINK_SUCCESS({
          postAction: postActions[outcome][isRunning ? 1 : 0],
          alreadySelectedInstallationAppData: selected,
          newInstallationAppData: linked,
          providerCode,
        }),
      );
    } catch (error) {
      logProblem('The linked installation could not be stored:', error);
      dispatch(actions.HANDLE_DYNAMIC_LINK_FAILED(isRunning));
    }
  };
