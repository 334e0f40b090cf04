import { createAction } from '@reduxjs/toolkit';
import { operation } from '@/foundation/store/operation';
import type { RequiredAction } from './requiredActions';

export const CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES = operation<RequiredAction[]>('CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES');
export const clearRequiredActionsForMyPages = createAction('CLEAR_REQUIRED_ACTIONS_FOR_MY_PAGES');
