import type { RootState } from '@/foundation/store/types';

export const selectOrderForCart = (state: RootState) => state.orders.cartDetails;
