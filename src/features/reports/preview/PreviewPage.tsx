import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Animated } from 'react-native';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { computeZodiacSignFromBirthDate } from '@/features/user-profile/public/zodiac-sign';
import type { AppWebViewHandle } from '@/platform/web-view';
import { useLocaleStore } from '@/store/locale.store';
import { NoReport, ReportPage } from '../pages/ReportPage';
import { createReportPreviewV2Url } from '../pages/report-urls';

interface PreviewPageProps {
  reportType: string;
  title: string;
  scrollY: Animated.Value;
  onLeave: () => void;
}

/** The preview for the selected profile's sign. The page is told of another profile, and isn't loaded again. */
export function PreviewPage(props: PreviewPageProps) {
  const locale = useLocaleStore((state) => state.locale);
  return <OpenedPage key={`${locale} ${props.reportType}`} {...props} />;
}

function OpenedPage({ reportType, onLeave, ...page }: PreviewPageProps) {
  const locale = useLocaleStore((state) => state.locale);
  const profile = useUserProfileStore((state) =>
    state.profiles.find(({ id }) => id === state.selectedProfileId),
  );
  const zodiac = computeZodiacSignFromBirthDate(profile?.birthTime.slice(0, 10) ?? '') ?? null;
  const [opened] = useState(() => ({
    zodiac,
    url: createReportPreviewV2Url({ locale, reportType, zodiac }),
  }));
  const view = useRef<AppWebViewHandle>(null);
  const tellZodiac = () =>
    view.current?.postMessage(JSON.stringify({ type: 'report-preview-v2:zodiac-changed', zodiac }));

  const isFocused = useIsFocused();
  const profileKey = `${profile?.id ?? ''}:${profile?.birthTime ?? ''}`;
  const toldKey = useRef(profileKey);
  const onOtherProfile = useEffectEvent(tellZodiac);
  useEffect(() => {
    if (!isFocused || profileKey === toldKey.current) return;
    toldKey.current = profileKey;
    onOtherProfile();
  }, [isFocused, profileKey]);

  if (!opened.url) return <NoReport analytics="reports.preview.leave" onLeave={onLeave} />;
  return (
    <ReportPage
      {...page}
      ref={view}
      url={opened.url}
      retryAnalytics="reports.preview.retry"
      // A page that was still loading, or had failed, has heard nothing.
      onLoaded={() => zodiac !== opened.zodiac && tellZodiac()}
    />
  );
}
