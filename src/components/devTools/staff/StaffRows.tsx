/*
 * Renders a switch per visible logger and, for staff, a list of debug actions. State and handlers
 * of the switches come from the logger hooks, the two resets from `useTestActions`, and the other
 * actions navigate or copy the user's id. For users who aren't staff, a switch vanishes as soon as
 * it is turned off.
 */
import { Switch } from "@/components/common/design/Switch";
import { VStack } from "@/components/common/design/stacks/VStack";
import { MyPageListItem } from "@/components/common/lists/MyPageListItem";
import { useCopyClipboard } from "@/components/common/popups/useCopyClipboard";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useApiLogger, useEventLogger } from "./useLoggers";
import { useTestActions } from "./useTestActions";

/** Staff tools on the MY tab. Other users only see a logger while it is enabled, to disable it. */
export function StaffRows() {
  const { navigate } = useRootNavigation();
  // The staff flag is taken out, so that the rest has the same shape as the API logger and both
  // can be listed together.
  const { isZorliEmail, ...eventLogger } = useEventLogger();
  const apiLogger = useApiLogger();
  const copy = useCopyClipboard();
  const { onPressSeriesReset, onPressOnboardingReset } = useTestActions();
  const userId = useCurrentUserStore(({ currentUser }) => currentUser?.id);

  const loggers = { "이벤트 로거": eventLogger, "API 로거": apiLogger };
  const shown = Object.entries(loggers).filter(([, { isEnabled }]) => isZorliEmail || isEnabled);
  // The titles serve as labels and React keys, so they must be unique, and their order here is the
  // order on screen. Without a user, the copy action gets an empty string.
  const actions = {
    "알림 넛지 디버그": () => navigate("AlarmNudgeDebugScreen"),
    "노출 추적 테스트": () => navigate("InViewTestScreen"),
    "오리지널 상태 테스트": () => navigate("TavioOriginalTestScreen"),
    "컴포넌트 카탈로그": () => navigate("StorybookScreen"),
    "계정 ID 복사": () => void copy(userId ?? ""),
    "시리즈 초기화": onPressSeriesReset,
    "온보딩 초기화": onPressOnboardingReset,
  };

  // Staff have both loggers in the list, so this only ends the render for others. It has to stay
  // below the hooks, which must run in each render.
  if (shown.length === 0) return null;
  return (
    <VStack ph={20} pv={12} gap={4}>
      {shown.map(([title, { isEnabled, onPressToggle }]) => (
        <Switch
          key={title}
          label={title}
          value={isEnabled}
          onValueChange={onPressToggle}
          style={{ height: 40 }}
        />
      ))}
      {isZorliEmail &&
        Object.entries(actions).map(([title, onPress]) => (
          <MyPageListItem key={title} title={title} onPress={onPress} />
        ))}
    </VStack>
  );
}
