/*
 * Lays out the page on which a club's code is typed and sent. `useInstallationSelection` owns the
 * code and decides whether it may be sent; the page feeds changes back through `setCode` and calls
 * `proceed` on a press. Keyboard visibility, the fade and the focus on the title come from
 * separate hooks, so the component declares no state of its own.
 */
import { Animated, ImageBackground, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MCodeInput } from '@/ui-kit/fields/MCodeInput/MCodeInput';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MTooltipIcon } from '@/ui-kit/text/MTooltipIcon/MTooltipIcon';
import { a11yHeader, useA11yFocusOnMount } from '@/ui-kit/util/a11y';
import { useFadeAnimation } from '@/ui-kit/util/useFadeAnimation';
import { useKeyboardListener } from '@/ui-kit/util/useKeyboardListener';
import { INSTALLATION_CODE_LENGTH } from '../../config/constants';
import { useTranslation } from '../../util/translator';
import { useInstallationSelection } from './useInstallationSelection';

const FADE_MS = 500;

/** The first page of the generic app, where the user enters the code of their club. */
export function InstallationSelection() {
  const { t } = useTranslation();
  const title = useA11yFocusOnMount();
  const isKeyboardShown = useKeyboardListener();
  // Applies to the layer inside the background image, so the image itself doesn't fade with the
  // form.
  const opacity = useFadeAnimation(FADE_MS, 0, 1, FADE_MS);
  const { code, setCode, canProceed, proceed } = useInstallationSelection();
  // The heading is drawn as two texts but labelled as one: the surrounding view carries the joined
  // label, and the lines aren't accessibility elements themselves. Each line is also its own React
  // key, so the two translations must differ.
  const [firstLine, secondLine] = [t('installationSelectionPage:letsGet'), t('installationSelectionPage:started')];
  // A press beside the controls closes the keyboard. The `Pressable` around the form has
  // `accessible={false}`, because it would otherwise be a single accessibility element and keep
  // screen readers from the fields inside it.
  return (
    <ImageBackground source={require('@/assets/images/installation-bg.png')} style={styles.page}>
      <MFocusAwareStatusBar />
      <Animated.View style={[styles.page, { opacity }]}>
        <Pressable style={styles.page} accessible={false} onPress={Keyboard.dismiss}>
          <SafeAreaView style={styles.page}>
            <PageScrollView contentContainerStyle={styles.content}>
              <View ref={title} testID="installation page" {...a11yHeader({ label: `${firstLine} ${secondLine}` })}>
                {[firstLine, secondLine].map((line) => (
                  <LightText
                    key={line}
                    type="secondary2XlExtraBold"
                    numberOfLines={1}
                    accessible={false}
                    title={line}
                  />
                ))}
              </View>
              <View style={styles.prompt}>
                <LightText
                  type="secondaryMdBold"
                  numberOfLines={2}
                  style={styles.promptText}
                  title={t('installationSelectionPage:enterProviderCode')}
                />
                <MTooltipIcon
                  icon="info"
                  iconSize={20}
                  tooltipText={t('installationSelectionPage:pleaseAskProvider')}
                  tooltipWidth={240}
                  tooltipHeight={100}
                  tooltipNumberOfLines={3}
                  toggleOnPress={!isKeyboardShown}
                  accessibilityHint={t('accessibility:pleaseAskProvider')}
                />
              </View>
              <MCodeInput
                code={code}
                onChangeCode={setCode}
                codeLength={INSTALLATION_CODE_LENGTH}
                accessibilityLabel={t('installationSelectionPage:enterProviderCode')}
                accessibilityHint={t('accessibility:providerCodeInputHint')}
              />
              <MButton
                buttonType={canProceed ? 'contained_enabled' : 'contained_disabled'}
                theme="VYR"
                title={t('installationSelectionPage:proceed')}
                disabled={!canProceed}
                onPress={proceed}
              />
            </PageScrollView>
          </SafeAreaView>
        </Pressable>
      </Animated.View>
    </ImageBackground>
  );
}

/**
 * `page` is repeated on nested layers, because each must fill its parent to give the next one its
 * height. `content` uses `flexGrow` instead, so that a short form is centred while a taller one
 * can still scroll. `promptText` shrinks, so that a long prompt wraps rather than pushing the
 * tooltip icon out of the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: 24, justifyContent: 'center', padding: 24 },
  prompt: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  promptText: { flexShrink: 1 },
});
