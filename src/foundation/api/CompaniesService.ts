/*
 * Fetches the list of companies from the current club's server, without sending the member's
 * token.
 */
import type { Company } from '../models/records';
import { extractList } from './BaseApiService';
import { MemberApiService } from './ClubApiService';

class CompaniesApi extends MemberApiService {
  getCompanies = () => extractList(this.get<Company[]>('/companies'));
}

export const CompaniesService = new CompaniesApi();
