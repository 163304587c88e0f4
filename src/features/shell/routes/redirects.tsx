import { Redirect } from 'expo-router';

export const LiveRoomCreateRedirect = () => <Redirect href="/tencent-business/anchor" />;
export const TencentAnchorRedirect = LiveRoomCreateRedirect;

export const TencentLiveRedirect = () => <Redirect href="/(tabs)/party?surface=party" />;
export const LegacyTencentRoomRedirect = TencentLiveRedirect;

export const KeyboardInputAuditScreen = () => <Redirect href="/" />;
export const LiveSummonPreviewScreen = KeyboardInputAuditScreen;
export const LuckyEggPreviewScreen = KeyboardInputAuditScreen;

// Pages for developers that this build doesn't have.
export const DeviceBuildInfoDebugScreen = () => <Redirect href="/(tabs)" />;
export const ReportGenerationDebugScreen = DeviceBuildInfoDebugScreen;
export const WechatLoginMvpDebugScreen = DeviceBuildInfoDebugScreen;
