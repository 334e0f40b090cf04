import type { Company } from '../models/records';
import { extractDataFromResponse } from './BaseApiService';
import { MemberApiService } from './ClubApiService';

class CompaniesApi extends MemberApiService {
  getCompanies = () => extractDataFromResponse(this.get<Company[]>('/companies'));
}

export const CompaniesService = new CompaniesApi();
