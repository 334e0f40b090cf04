import type { GroupActivity } from '../models/records';
import { path, periodQuery } from './address';
import { extractList } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { fillList } from './fillGaps';

class GroupActivityListApi extends MemberApiService {
  getGroupActivityList = (
    start: string,
    end: string,
    businessUnitId: number,
    webCategory?: number | null,
    noCache = false,
  ) =>
    fillList(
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
