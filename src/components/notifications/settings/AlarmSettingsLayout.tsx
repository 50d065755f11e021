/*
 * Puts the shared frame around the alarm settings screens: header, permission banner, and then
 * whatever the loading state allows. The banner depends on the device permission alone, so it can
 * stand above the skeleton, the failure notice or the switches. The children are mounted only once
 * `isKnown` is true.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import { useAlarmSettings } from "@/features/notifications/alarmSettings";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { PermissionBanner } from "./PermissionBanner";
import { usePermissionBanner } from "./usePermissionBanner";

/**
 * The values serve only as keys for five placeholder rows.
 */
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

/** Switches show only what is known: a guess could be pressed. */
export function AlarmSettingsLayout({ title, children }: { title: string; children: ReactNode }) {
  const navigation = useRootNavigation();
  const { hasPermission, onPressAllow } = usePermissionBanner();
  // Skeleton and failure notice exclude each other, but failure and children don't: with both
  // flags set, the settings stay usable below the retry.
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
