export { MClearingNumberInput } from './MClearingNumberInput/MClearingNumberInput';
export { MCodeInputBox } from './MCodeInputBox/MCodeInputBox';
export { MEmailField } from './MEmailField/MEmailField';
export { MPersonalEmailField } from './MPersonalEmailField/MPersonalEmailField';
export { MSsnNumberInput } from './MSsnNumberInput/MSsnNumberInput';
export { MStepper } from './MStepper/MStepper';
export { MTextInput } from './MTextInput/MTextInput';
