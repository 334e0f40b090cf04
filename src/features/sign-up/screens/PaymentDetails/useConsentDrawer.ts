import { useRef, useState } from 'react';
import { DirectDebitConsentAction } from '@/foundation/config/enums';
import { useTranslation } from '@/foundation/util/translator';

type Option = { id: DirectDebitConsentAction; name: string };
type Choose = (action: DirectDebitConsentAction) => void;

/** Offers what can be done with a consent. What was chosen begins when the drawer is out of sight: no page opens over it. */
export function useConsentDrawer() {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [options, setOptions] = useState<Option[]>([]);
  const choose = useRef<Choose>(undefined);
  const chosen = useRef<DirectDebitConsentAction>(undefined);
  return {
    open: (actions: DirectDebitConsentAction[], onChoose: Choose) => {
      choose.current = onChoose;
      chosen.current = undefined;
      setOptions(
        actions.map((id) => ({
          id,
          name: t(
            id === DirectDebitConsentAction.AUTOGIRO_SIGN
              ? 'profilePage:signContract'
              : 'personalData:changeAccountDetails',
          ),
        })),
      );
      setIsOpen(true);
    },
    drawer: {
      drawerVisible: isOpen,
      setDrawerVisible: setIsOpen,
      options,
      onPressItem: ({ id }: Option) => {
        chosen.current = id;
        setIsOpen(false);
      },
      onModalHide: () => {
        if (chosen.current !== undefined) choose.current?.(chosen.current);
        chosen.current = undefined;
      },
    },
  };
}
