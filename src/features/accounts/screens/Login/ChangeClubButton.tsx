/*
 * Shows a round button in the top right corner that opens a confirmation dialog. Whether the
 * dialog is open is local state, so the store stays unchanged until the member agrees to switch.
 * Only then is `clearAppDataStatus` dispatched. The other ways out just close the dialog.
 */
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clearAppDataStatus } from '@/foundation/store/app/actions';
import { useAppDispatch } from '@/foundation/store/hooks';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { a11yButton, a11yInaccessibleWithChildren, getTestID } from '@/ui-kit/util/a11y';

/** Lets the member select another club, in the app that serves more than one. */
export function ChangeClubButton() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { gray } = useThemeColors();
  // The button is positioned absolutely, so it has to add the inset itself to stay below the
  // status bar. With an inset of 47, it sits at 57.
  const { top } = useSafeAreaInsets();
  const styles = useStyles();
  const [isDialogOpen, setIsDialogOpen] = useState(false);
  const closeDialog = () => setIsDialogOpen(false);
  // Passed to the dialog as `onCancel`, because the confirm button carries the text for "not now".
  // The roles look reversed, but exchanging the two handlers without the texts would switch the
  // club when the member declines.
  const changeClub = () => {
    dispatch(clearAppDataStatus());
    setIsDialogOpen(false);
  };
  return (
    <>
      <TouchableOpacity
        {...a11yButton({
          label: t('accessibility:changeProviderButtonLabel'),
          hint: t('accessibility:changeProviderButtonHint'),
        })}
        onPress={() => setIsDialogOpen(true)}
        style={[styles.button, { top: top + 10 }]}
        testID={getTestID('switch_provider')}
      >
        <View {...a11yInaccessibleWithChildren()}>
          <Icon name="repeat" size={25} color={gray[100]} />
        </View>
      </TouchableOpacity>
      <MConfirmationModal
        isOpenModal={isDialogOpen}
        providerLogo
        title={t('loginPage:installationChangeModalTitle').toUpperCase()}
        description={t('loginPage:installationChangeModalBody').replaceAll('\n ', '\n')}
        descriptionTextType="secondaryMdRegular"
        descriptionTextAlign="left"
        maxHeight
        confirmText={t('common:notNow').toUpperCase()}
        onConfirm={closeDialog}
        cancelText={t('common:switchProvider')}
        onCancel={changeClub}
        onRequestClose={closeDialog}
      />
    </>
  );
}

/**
 * The radius is half of the width and height, which makes the button a circle. Change all three
 * together.
 */
const useStyles = makeStyles((colors) => ({
  button: {
    alignItems: 'center',
    backgroundColor: colors.primary[100],
    borderRadius: 25,
    height: 50,
    justifyContent: 'center',
    position: 'absolute',
    right: 16,
    width: 50,
  },
}));
