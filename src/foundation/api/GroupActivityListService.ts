import type { GroupActivity } from '../models/records';
import { path, periodQuery } from './address';
import { extractList } from './BaseApiService';
import { MemberApiService } from './ClubApiService';

class GroupActivityListApi extends MemberApiService {
  getGroupActivityList = (
    start: string,
    end: string,
    businessUnitId: number,
    webCategory?: number | null,
    noCache = false,
  ) =>
    extractList(
      this.get<GroupActivity[]>(
        path`/businessunits/${businessUnitId}/groupactivities`,
        { webCategory, ...periodQuery(start, end) },
        { noCache },
      ),
    );
}

export const GroupActivityListService = new GroupActivityListApi();
