/*
 * Shows the given content above two buttons that enable pushes or put the matter off. Accepting
 * saves the marketing consent together with `types`, and closes the sheet only after the save has
 * succeeded; declining saves nothing and closes at once. While the save is pending, the accept
 * button shows its loading state and the other is disabled.
 */
import type { ReactNode } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { usePatchAlarmSettings } from "@/features/notifications/alarmSettings";
import { useNotificationPermission } from "@/features/notifications/permission";
import type { AlarmSettingsChange } from "@/features/notifications/records";
import { Analytics } from "@/services/analytics/Analytics";
import { LaterButton } from "./AlarmNudgeBottomSheet";

type Props = {
  children: ReactNode;
  /** Settings to enable. */
  types: AlarmSettingsChange["detail"];
  screenName: string;
  height?: number;
  callback?: () => void;
  laterButtonCallback?: () => void;
};

export function PushLandingBottomSheet({
  children,
  types,
  screenName,
  height = 400,
  callback,
  laterButtonCallback,
}: Props) {
  const { hide } = useCustomScreenTrueSheet();
  const { hasPermission, openSettings } = useNotificationPermission();
  const { mutateAsync: patchAlarmSettings, isPending } = usePatchAlarmSettings();
  const toast = useToast();

  async function accept() {
    // The settings are opened without waiting for an outcome, so the consent below is saved
    // whether or not the user grants the permission there.
    if (!hasPermission) openSettings();
    try {
      // The consent is stored as the time it was given; elsewhere, any value other than null
      // counts as consent.
      await patchAlarmSettings({ basic: { marketingPush: new Date().toISOString() }, detail: types });
    } catch {
      // A failed save leaves the sheet open for another try: no success toast, no `callback`.
      return;
    }
    toast({ title: "설정이 변경되었어요" });
    callback?.();
    void hide();
  }

  function decline() {
    Analytics.logEvent("click_character_notice_deny", {
      feature_name: "character",
      screen_name: screenName,
      service_detail: "chat",
    });
    toast({ title: "전체 > 알림설정에서\n언제든지 다시 설정할 수 있어요", position: "top" });
    laterButtonCallback?.();
    void hide();
  }

  return (
    <VStack minHeight={height} alignItems="center" justifyContent="space-between" gap={24} ph={20} pv={20}>
      {children}
      <VStack width="100%" gap={8}>
        <Button fullWidth size="large" label="알림 켜기" loading={isPending} onPress={() => void accept()} />
        <LaterButton label="나중에" disabled={isPending} onPress={decline} />
      </VStack>
    </VStack>
  );
}
