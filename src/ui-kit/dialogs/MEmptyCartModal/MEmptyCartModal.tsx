import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type Props = { isOpenModal?: boolean; onCancel?: () => void };

/** Says that the cart is empty. It opens on the Explore page, so its "Explore" button only closes it. */
export function MEmptyCartModal({ isOpenModal = false, onCancel }: Props) {
  const { t } = useTranslation();
  const title = t('subscription:yourCart').toUpperCase();
  return (
    <DialogFrame
      accessibilityLabel={title}
      isOpen={isOpenModal}
      onRequestClose={onCancel}
      panelStyle={{ gap: 20, paddingHorizontal: 20 }}
    >
      <DialogTitle title={title} />
      <DialogText title={t('common:noItemsInCart')} />
      <MButton buttonType="large_contained" title={t('common:explore').toUpperCase()} onPress={onCancel} />
    </DialogFrame>
  );
}
