/*
 * Shows the push switches of one notification group, picked by the route's `key`. The texts and
 * order of the rows come from a static map, their on/off state from the loaded settings, and the
 * two are joined by the alarm's type name. A press logs the new value, sends a patch holding that
 * single switch and confirms with a toast. Without notification permission the rows are disabled.
 */
import { useToast } from "@/components/common/popups/useToast";
import { CategoryAlarmToggleItem } from "@/components/notifications/AlarmSettingItems";
import { AlarmSettingsLayout, logPushToggle } from "@/components/notifications/AlarmSettingsLayout";
import { useAlarmSettings, usePatchAlarmSettings } from "@/features/notifications/alarmSettings";
import { useNotificationStore } from "@/features/notifications/permission";
import type { AlarmGroup, AlarmSettings } from "@/features/notifications/records";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** Requires an entry for each kind of alarm. The screen keeps their order. */
type Rows<Group extends AlarmGroup> = Record<
  keyof AlarmSettings["detail"][Group],
  { name: string; description: string }
>;

const TITLE_MAP: Record<AlarmGroup, string> = {
  etcSettings: "기타",
  newsSettings: "소식",
  socialSettings: "소셜",
};

/**
 * The mapped type ties each group to its own settings, so a new alarm in `AlarmSettings` fails to
 * compile until it has texts here.
 */
const DETAIL_ALARM_MAP: { [Group in AlarmGroup]: Rows<Group> } = {
  etcSettings: {
    contactCharacter: { name: "캐릭터 메시지", description: "캐릭터에게 먼저 메시지가 오면 알려드려요" },
    successAssignment: { name: "도전과제", description: "도전과제와 관련된 알림을 보내드려요" },
    rewardCreator: { name: "리워드", description: "크리에이터 리워드와 관련된 알림을 보내드려요" },
    feedBlock: { name: "피드 및 피드 댓글 차단", description: "피드 관련 차단 알림을 보내드려요" },
  },
  newsSettings: {
    exposureContent: { name: "배너/랭킹", description: "내 작품이 배너나 랭킹에 오르면 알려드려요" },
    announcement: { name: "공지사항", description: "공지 사항이 새롭게 업로드되면 알려드려요" },
    attendance: { name: "출석체크", description: "출석 체크를 잊지 않도록 알림을 보내드려요" },
    autoPurchase: { name: "자동 구매", description: "보너스 페빗 및 상태 알림을 보내드려요" },
    referralReward: { name: "친구 초대", description: "친구 초대 보상 현황 알림을 보내드려요" },
  },
  socialSettings: {
    newContent: { name: "신작", description: "팔로우한 제작자의 신작이 출시되면 알려드려요" },
    newFeed: { name: "피드", description: "팔로우한 제작자 피드에 글이 올라오면 알려드려요" },
    feedNewComment: { name: "피드 댓글", description: "내 피드 게시물에 댓글이 달리면 알려드려요" },
    newFollow: { name: "팔로우", description: "나를 팔로우한 사람이 생기면 알려드려요" },
    receiveLike: { name: "좋아요", description: "내 작품에 좋아요가 생기면 알려드려요" },
    newComment: { name: "댓글", description: "내 작품에 댓글이 달리면 알려드려요" },
    giftPebbit: { name: "선물", description: "누군가 내게 선물을 하면 알려드려요" },
    newReply: { name: "대댓글", description: "내 댓글에 대댓글이 달리면 알려드려요" },
    tasteRecommendation: { name: "내 취향", description: "내 취향에 맞는 새 작품 업로드 소식을 알려드려요" },
  },
};

/** The notification settings of one group. */
export default function DetailAlarmSettingScreen() {
  const key = useRootRoute<"DetailAlarmSettingScreen">().params.key as AlarmGroup;
  // Widened to string keys because `Object.entries` yields plain strings. A type that the settings
  // lack reads as undefined, and its row shows as off.
  const switches: Record<string, boolean> = useAlarmSettings().alarmSettings.detail[key];
  const hasPermission = useNotificationStore((state) => state.hasPermission);
  const { mutateAsync: patchAlarmSettings, isPending, variables } = usePatchAlarmSettings();
  const toast = useToast();

  // `isOn` is the state before the press, so its opposite is logged and sent: pressing `newFeed`
  // while it is on sends `{ detail: { socialSettings: { newFeed: false } } }`. `mutateAsync`
  // rejects on failure, which skips the toast; the catch is needed because the caller doesn't
  // await this function.
  async function onPressAlarm({ isOn, type }: { isOn: boolean; type: string }) {
    logPushToggle(type, !isOn);
    try {
      await patchAlarmSettings({ detail: { [key]: { [type]: !isOn } } });
      toast({ title: "설정이 변경되었어요" });
    } catch {
      // `usePatchAlarmSettings` has shown the error.
    }
  }

  // `variables` holds what the latest patch was called with, so just the row being changed ignores
  // presses. While `newFeed` is on its way, a second press on it does nothing, but `newFollow`
  // still responds. The fallback to `{}` covers a patch without this group, as `in` throws on
  // undefined.
  const isChanging = (type: string) =>
    isPending && type in ((variables.detail?.[key] as Record<string, boolean> | undefined) ?? {});
  return (
    <AlarmSettingsLayout title={TITLE_MAP[key]}>
      {Object.entries(DETAIL_ALARM_MAP[key]).map(([type, { name, description }]) => (
        <CategoryAlarmToggleItem
          key={type}
          type={type}
          name={name}
          description={description}
          isEnabled={switches[type] ?? false}
          disabled={!hasPermission}
          onPressAlarm={(pressed) => {
            if (!isChanging(type)) void onPressAlarm(pressed);
          }}
        />
      ))}
    </AlarmSettingsLayout>
  );
}
