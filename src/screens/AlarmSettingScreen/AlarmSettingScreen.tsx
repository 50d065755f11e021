import { VStack } from "@/components/common/design/stacks/VStack";
import { Divider } from "@/components/home/Divider";
import {
  AlarmCategoryNavigationItem,
  BasicAlarmToggleItem,
} from "@/components/notifications/AlarmSettingItems";
import { AlarmSettingsLayout } from "@/components/notifications/AlarmSettingsLayout";
import { useConsentSwitches } from "./useConsentSwitches";

/** What the reader wants to be told by push. */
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
