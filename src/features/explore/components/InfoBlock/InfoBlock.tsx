import { View } from 'react-native';
import type { InfoType } from '@/foundation/store/messageInfo/reducer';
import { useTranslation } from '@/foundation/util/translator';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import { MInfoTitle } from '@/ui-kit/text/MInfoTitle/MInfoTitle';

const icons = ['clock', 'info', 'calendar', 'no-booking', 'sand-glass', 'x-circle'] as const;

/** One of a facility's texts, such as its opening hours, with an icon and a title. */
export function InfoBlock({ title, iconName, data }: Pick<InfoType, 'title' | 'iconName' | 'data'>) {
  const { t } = useTranslation();
  return (
    <View style={{ gap: 8 }}>
      <MInfoTitle iconName={icons.find((icon) => icon === iconName) ?? 'info'} title={t(`infoPage:${title}`)} />
      <MHtmlRenderComponent content={data} />
    </View>
  );
}
