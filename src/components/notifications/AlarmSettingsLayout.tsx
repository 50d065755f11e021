/*
 * Frames an alarm settings screen: a header, a banner while the device permission is missing, and
 * then a failure notice, a skeleton or the children, depending on how loading went.
 * `usePermissionBanner` supplies the permission state and the banner's handler, and it reports a
 * grant once the app is active again. The exported log functions put the shared event fields in
 * one place, so that screens using them report toggles in the same form.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { AppState, ScrollView } from "react-native";
import { Button } from "@/components/common/design/Button";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import { useAlarmSettings } from "@/features/notifications/alarmSettings";
import { useNotificationPermission } from "@/features/notifications/permission";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Analytics knows "tasteRecommendation" as "taste_setting"; other types pass through unchanged.
 */
const toAnalyticsPushType = (type: string) => (type === "tasteRecommendation" ? "taste_setting" : type);

/**
 * `properties` is spread last, so a caller that passes `feature_name` or `service_detail` replaces
 * the default.
 */
export const logAlarmSettings = (event: string, properties = {}) =>
  Analytics.logEvent(event, { feature_name: "alarm_center", service_detail: "set", ...properties });

/** `isOn`: the new state. */
export function logPushToggle(type: string, isOn: boolean) {
  // One object feeds both trackers, so the two reports of a press can't differ in state or type.
  const properties = { is_on: isOn, push_type: toAnalyticsPushType(type) };
  logAlarmSettings("click_push_toggle_btn", properties);
  AirbridgeController.trackEvent("click_push_toggle_btn", undefined, properties);
}

/** Shown while the system permission is missing. */
const PermissionBanner = ({ onPressAllow }: { onPressAllow: () => void }) => (
  <VStack gap={16} ph={20} pv={20} bgColor="accent">
    <VStack gap={8}>
      <Typo size="lg" weight="semibold">
        기기 알림을 켜주세요
      </Typo>
      <Typo size="base" leading="paragraph" weight="medium" fontColor="lineGray2">
        혜택, 팔로워 소식 등 중요한 알림을 받아 보세요
      </Typo>
    </VStack>
    <Button label="알림 켜기" variant="brand" fullWidth onPress={onPressAllow} />
  </VStack>
);

/** Checks the permission again when the user returns from the system's settings. */
function usePermissionBanner() {
  const { hasPermission, checkPermission, openSettings } = useNotificationPermission();
  // Holds the permission as it was before the app left the foreground, for comparison with the
  // result of the next check.
  const lastKnown = useRef(hasPermission);
  useEffect(() => {
    lastKnown.current = hasPermission;
  }, [hasPermission]);

  const checkAgain = useEffectEvent(async () => {
    // Read before the await: the check may update the permission, and the effect above would then
    // overwrite the ref. With false before and true after, "done_push_allow" is logged; with true
    // before, nothing is.
    const before = lastKnown.current;
    if ((await checkPermission()) === true && !before) logAlarmSettings("done_push_allow");
  });
  // As an effect event, `checkAgain` stays out of the dependencies, so there is one subscription
  // per mount and it is removed on unmount.
  useEffect(() => {
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") void checkAgain();
    });
    return () => subscription.remove();
  }, []);

  return {
    hasPermission,
    onPressAllow() {
      // Fixes the starting point for the comparison just before the user leaves for the settings.
      lastKnown.current = hasPermission;
      logAlarmSettings("click_push_allow");
      openSettings();
    },
  };
}

const ROWS = [0, 1, 2, 3, 4];

const Skeleton = () => (
  <VStack ph={20} gap={32} pv={20} aria-busy>
    {ROWS.map((row) => (
      <VStack key={row} gap={8}>
        <ShimmerSkeleton width={120} height={16} />
        <ShimmerSkeleton width={240} height={12} />
      </VStack>
    ))}
  </VStack>
);

/** Renders its children once the settings have loaded. */
export function AlarmSettingsLayout({ title, children }: { title: string; children: ReactNode }) {
  const navigation = useRootNavigation();
  const { hasPermission, onPressAllow } = usePermissionBanner();
  // While neither flag is set, the skeleton shows. The flags are tested separately, so if both are
  // set, the failure notice stands above the children.
  const { isKnown, hasFailed, retry } = useAlarmSettings();
  return (
    <ScreenLayout>
      <NavigationHeader variant="modal" title={title} onBackPress={navigation.goBack} />
      {hasPermission ? null : <PermissionBanner onPressAllow={onPressAllow} />}
      {hasFailed ? <ListFailure title="알림 설정을 불러오지 못했어요" onRetry={retry} /> : null}
      {isKnown || hasFailed ? null : <Skeleton />}
      {isKnown ? <ScrollView contentContainerStyle={{ paddingVertical: 12 }}>{children}</ScrollView> : null}
    </ScreenLayout>
  );
}
