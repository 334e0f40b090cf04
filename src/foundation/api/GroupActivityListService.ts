/*
 * Fetches the group activities of one business unit within a period, without sending the member's
 * token.
 */
import type { GroupActivity } from '../models/records';
import { extractList } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { path, periodQuery } from './urls';
import { withListDefaults } from './withDefaults';

class GroupActivityListApi extends MemberApiService {
  /**
   * `webCategory` may be null or left out, and is passed on unchanged. The default business unit
   * takes its id from the argument.
   */
  getGroupActivityList = (
    start: string,
    end: string,
    businessUnitId: number,
    webCategory?: number | null,
    noCache = false,
  ) =>
    withListDefaults(
      extractList(
        this.get<GroupActivity[]>(
          path`/businessunits/${businessUnitId}/groupactivities`,
          { webCategory, ...periodQuery(start, end) },
          { noCache },
        ),
      ),
      { businessUnit: { id: businessUnitId } },
    );
}

export const GroupActivityListService = new GroupActivityListApi();
