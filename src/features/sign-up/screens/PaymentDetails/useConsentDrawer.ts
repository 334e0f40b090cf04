/*
 * Passes a choice between consent actions through three steps: `open` stores the callback and
 * fills the options, a press records the choice and hides the drawer, and `onModalHide` hands the
 * choice to the callback. The choice and the callback are kept in refs, since changing them needs
 * no new render.
 */
import { useRef, useState } from 'react';
import { DirectDebitConsentAction } from '@/foundation/config/enums';
import { useTranslation } from '@/foundation/util/translator';

type Option = { id: DirectDebitConsentAction; name: string };
type OnSelect = (action: DirectDebitConsentAction) => void;

/**
 * Every action except AUTOGIRO_SIGN gets the label for changing account details.
 */
const getLabelKey = (action: DirectDebitConsentAction) =>
  action === DirectDebitConsentAction.AUTOGIRO_SIGN ? 'profilePage:signContract' : 'personalData:changeAccountDetails';

/** Offers the actions for a consent in a drawer. The selected action waits until the drawer has closed, because no page
 * can open in front of a drawer. */
export function useConsentDrawer() {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [options, setOptions] = useState<Option[]>([]);
  const onSelectRef = useRef<OnSelect>(undefined);
  const selectedAction = useRef<DirectDebitConsentAction>(undefined);
  return {
    open: (actions: DirectDebitConsentAction[], onSelect: OnSelect) => {
      onSelectRef.current = onSelect;
      selectedAction.current = undefined;
      setOptions(actions.map((action) => ({ id: action, name: t(getLabelKey(action)) })));
      setIsOpen(true);
    },
    drawer: {
      drawerVisible: isOpen,
      setDrawerVisible: setIsOpen,
      options,
      onPressItem: ({ id }: Option) => {
        selectedAction.current = id;
        setIsOpen(false);
      },
      onModalHide: () => {
        // Undefined means that the drawer was closed without a choice. The explicit comparison
        // also lets through an action whose value is 0.
        if (selectedAction.current !== undefined) onSelectRef.current?.(selectedAction.current);
        // Forgets the choice, so that hiding the drawer again can't run the same action twice.
        selectedAction.current = undefined;
      },
    },
  };
}
