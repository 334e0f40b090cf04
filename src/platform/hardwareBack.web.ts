/*
 * Passes back button listeners straight to the simulated phone, in browsers and tests.
 */
import type { OnHardwareBack } from './hardwareBack.types';
import { simulatedPhone } from './simulatedPhone.web';

export const onHardwareBack: OnHardwareBack = simulatedPhone.onBack;
