/*
 * Renders the notification settings: two consent toggles on top and links to three categories
 * below. useConsentSwitches reads the stored consents, turns them into booleans and hands one
 * press handler to both toggles, which picks the flow by type. A consent is a value or null, and
 * null means off. Switching marketing on runs through switchPushesOn, while the other three
 * changes run through apply, which logs and then patches.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { Divider } from "@/components/home/spacers";
import {
  AlarmCategoryNavigationItem,
  BasicAlarmToggleItem,
} from "@/components/notifications/AlarmSettingItems";
import {
  AlarmSettingsLayout,
  logAlarmSettings,
  logPushToggle,
} from "@/components/notifications/AlarmSettingsLayout";
import { useSwitchPushesOn } from "@/components/notifications/useSwitchPushesOn";
import { useAlarmSettings, usePatchAlarmSettings } from "@/features/notifications/alarmSettings";
import { useMarketingConsentDialog } from "@/features/notifications/marketingConsent";
import type { AlarmConsent, AlarmSettingsChange } from "@/features/notifications/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";

/**
 * One consent change: isOn and type go to the log, change is the body of the patch.
 */
type Change = { isOn: boolean; change: AlarmSettingsChange; type: AlarmConsent };

/** Consent to marketing pushes by day and by night. */
function useConsentSwitches() {
  const { marketingPush, nightMarketingPush } = useAlarmSettings().alarmSettings.basic;
  // The strict comparison makes a profile that is absent or lacks the flag count as no reward.
  const withReward = useUserProfileStore(
    ({ userProfile }) => userProfile?.canReceiveMarketingPushReward === true,
  );
  const { mutateAsync: patchAlarmSettings, isPending } = usePatchAlarmSettings();
  const { switchPushesOn, isPending: isSwitchingOn } = useSwitchPushesOn({ withReward });
  const { handleShowMarketingConsentDialog } = useMarketingConsentDialog();
  const toast = useToast();

  // Logs before patching, so the press is recorded even when the patch fails. A rejection passes
  // on to the caller, whose steps after the await are then skipped.
  async function apply({ isOn, change, type }: Change) {
    logPushToggle(type, isOn);
    await patchAlarmSettings(change);
  }

  async function onPressMarketing() {
    // This branch does not pass through apply, so it has to log the toggle itself.
    if (marketingPush === null) {
      logPushToggle("marketingPush", true);
      await switchPushesOn();
      return;
    }
    await apply({ isOn: false, change: { basic: { marketingPush: null } }, type: "marketingPush" });
    // Reached only once the patch has resolved, so the dialog does not confirm a change that
    // failed.
    handleShowMarketingConsentDialog({ isOn: false });
  }

  // Switching on takes effect at once, switching off asks first.
  async function onPressNight() {
    const type = "nightMarketingPush";
    if (nightMarketingPush === null) {
      // The consent is stored as the moment it was given, taken from the device clock as a UTC
      // string.
      await apply({ isOn: true, change: { basic: { [type]: new Date().toISOString() } }, type });
      toast({ title: "설정이 변경되었어요" });
      return;
    }
    logAlarmSettings("expose_push_off_modal");
    // Not awaited: onPressNight ends while the dialog is still open, and the patch runs later from
    // the primary action.
    void Dialog.show({
      title: "알림을 끄시겠어요?",
      description: "유용한 정보나 이벤트 알림을\n받지 못할 수도 있어요",
      primaryActionLabel: "알림 끄기",
      onPressPrimaryAction() {
        logAlarmSettings("click_push_off_modal", { click_type: "off" });
        // The promise is returned to the dialog, because the catch in onPressConsent no longer
        // covers this patch.
        return apply({ isOn: false, change: { basic: { [type]: null } }, type });
      },
      secondaryActionLabel: "닫기",
    });
  }

  const isChanging = isPending || isSwitchingOn;
  return {
    hasMarketing: marketingPush !== null,
    hasNight: nightMarketingPush !== null,
    onPressConsent(type: AlarmConsent) {
      // Presses during a running change of either consent are dropped, not queued, since the next
      // value is worked out from the consents as last rendered.
      if (isChanging) return;
      // The error was shown by the mutation.
      (type === "marketingPush" ? onPressMarketing() : onPressNight()).catch(() => {});
    },
  };
}

export default function AlarmSettingScreen() {
  const { hasMarketing, hasNight, onPressConsent } = useConsentSwitches();
  return (
    <AlarmSettingsLayout title="알림 설정">
      <VStack ph={20}>
        <BasicAlarmToggleItem
          type="marketingPush"
          name="혜택 정보"
          description="무료 페빗와 할인, 이벤트 소식을 알려드려요"
          isEnabled={hasMarketing}
          onPressAlarm={onPressConsent}
        />
        <BasicAlarmToggleItem
          type="nightMarketingPush"
          name="야간 혜택 정보"
          description="밤 9시부터 아침 8시 사이에도 알려드려요"
          isEnabled={hasNight}
          onPressAlarm={onPressConsent}
        />
      </VStack>
      <Divider color="secondary" height={8} mt={12} mb={12} />
      <VStack ph={20}>
        <AlarmCategoryNavigationItem
          type="socialSettings"
          name="소셜"
          description="팔로우, 댓글, 좋아요, 선물"
        />
        <AlarmCategoryNavigationItem type="newsSettings" name="소식" description="공지사항, 랭킹, 출석체크" />
        <AlarmCategoryNavigationItem type="etcSettings" name="기타" description="캐릭터 메시지, 도전과제" />
      </VStack>
    </AlarmSettingsLayout>
  );
}
