/*
 * Renders the logger switches and, for staff, a list of debug screens and reset actions.
 * Visibility comes from the current user's email and the two logger stores; with nothing to show,
 * the component renders null. The switches flip the stores directly and keep the loggers mutually
 * exclusive. The resets ask for confirmation, call the server, and only after success refresh the
 * local state that depends on it.
 */
import { useQueryClient } from "@tanstack/react-query";
import { Switch } from "@/components/common/design/Switch";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useCopyClipboard } from "@/components/common/hooks/useNativeShare";
import { MyPageListItem } from "@/components/common/lists/MyPageListItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { refreshHomeData } from "@/features/content/refreshHomeData";
import { resetOnboardingStore } from "@/features/onboarding/useOnboardingStore";
import { storySeriesQueryKeys } from "@/features/series/queries";
import { isStaffEmail } from "@/lib/isStaffEmail";
import { systemAlert } from "@/platform/systemUi";
import { useEventLoggerStore } from "@/services/analytics/useEventLoggerStore";
import { ApiInstance } from "@/services/http/ApiInstance";
import { useApiLoggerStore } from "@/services/http/apiLogger";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { unionLogger } from "@/services/unionLogger";

const postStorySeriesReset = () => ApiInstance.Tavio.post("/story-series/reset");

const resetOnboarding = () => ApiInstance.Tavio.post("/onboarding/reset");

/** Actions that reset data on the server. */
function useTestActions() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();

  // A failed request stops here with a toast, so the cached series stay as they were when the
  // server has not reset them.
  async function handleSeriesReset() {
    try {
      await postStorySeriesReset();
    } catch (error) {
      handleErrorWithToast(error);
      return;
    }
    // TanStack Query matches keys by prefix, so this marks as stale all cached queries whose key
    // begins with storySeriesQueryKeys._def. Neither refresh is awaited, so the handler finishes
    // before the new data arrives.
    void queryClient.invalidateQueries({ queryKey: storySeriesQueryKeys._def });
    void refreshHomeData(queryClient);
  }

  // Unlike the series reset, a failure is only logged and the user sees no toast.
  async function handleOnboardingReset() {
    try {
      await resetOnboarding();
    } catch (error) {
      unionLogger.warn("[staff] onboarding not reset", { error });
      return;
    }
    // Local onboarding state is cleared only once the server has reset its own; in the other order
    // a failed request would leave the two out of step. The query is invalidated last, so its
    // refetch sees the new server state.
    resetOnboardingStore();
    await queryClient.invalidateQueries(etcQueryKeys.getHasOnboarding);
  }

  return {
    onPressSeriesReset: () =>
      void Dialog.show({
        title: "시리즈 초기화",
        description: "초기화 하면 모든 시리즈가 삭제되고, 오리지널 스토리들 기준으로 새로 생성됩니다",
        primaryActionLabel: "초기화",
        secondaryActionLabel: "취소",
        onPressPrimaryAction: handleSeriesReset,
      }),
    onPressOnboardingReset() {
      // The user is read at the moment of the press. Without a signed-in user there is nothing to
      // reset, so not even the confirmation appears.
      if (!useCurrentUserStore.getState().currentUser) return;
      systemAlert("온보딩 초기화", "온보딩을 초기화하시겠습니까?", () => void handleOnboardingReset());
    },
  };
}

/**
 * The part of a logger store that toggle needs; both stores fit it, so either can be passed as own
 * or other.
 */
type LoggersSwitch = { isEnabled: boolean; setIsEnabled: (isEnabled: boolean) => void };

/** Enables one logger at a time. */
const toggle = (own: LoggersSwitch, other: LoggersSwitch) => {
  // Both checks read own.isEnabled as it was before the press, so own must be a snapshot that the
  // setter does not mutate. With own off and other on, own goes on and other goes off; with own
  // on, it goes off and other is left alone.
  own.setIsEnabled(!own.isEnabled);
  if (!own.isEnabled) other.setIsEnabled(false);
};

function useEventLogger() {
  return {
    isEnabled: useEventLoggerStore((state) => state.isEnabled),
    isZorliEmail: useCurrentUserStore(({ currentUser }) => isStaffEmail(currentUser?.email)),
    // The selectors above re-render the switch on changes, while getState fetches fresh snapshots
    // for each press, so a toggle never acts on values from an older render.
    onPressToggle: () => toggle(useEventLoggerStore.getState(), useApiLoggerStore.getState()),
  };
}

function useApiLogger() {
  return {
    isEnabled: useApiLoggerStore((state) => state.isEnabled),
    // Same toggle with the stores swapped: here the API logger is own, and the event logger is
    // turned off when it comes on.
    onPressToggle: () => toggle(useApiLoggerStore.getState(), useEventLoggerStore.getState()),
  };
}

/** Staff tools on the MY tab. Other users only see a logger while it is enabled, to disable it. */
export function StaffRows() {
  const { navigate } = useRootNavigation();
  const { isZorliEmail, ...eventLogger } = useEventLogger();
  const apiLogger = useApiLogger();
  const copy = useCopyClipboard();
  const { onPressSeriesReset, onPressOnboardingReset } = useTestActions();
  const userId = useCurrentUserStore(({ currentUser }) => currentUser?.id);

  // The titles serve as both label and React key, so they must be unique, here and in actions
  // below. Their order is the order on screen.
  const loggers = { "이벤트 로거": eventLogger, "API 로거": apiLogger };
  // Staff get both switches. For another user with only the API logger enabled, this leaves that
  // single switch, and turning it off removes the row.
  const shown = Object.entries(loggers).filter(([, { isEnabled }]) => isZorliEmail || isEnabled);
  const actions = {
    "알림 넛지 디버그": () => navigate("AlarmNudgeDebugScreen"),
    "노출 추적 테스트": () => navigate("InViewTestScreen"),
    "오리지널 상태 테스트": () => navigate("TavioOriginalTestScreen"),
    "컴포넌트 카탈로그": () => navigate("StorybookScreen"),
    "계정 ID 복사": () => void copy(userId ?? ""),
    "시리즈 초기화": onPressSeriesReset,
    "온보딩 초기화": onPressOnboardingReset,
  };

  // Reached only by users who are not staff and have both loggers off, since staff always have two
  // entries. The staff actions therefore need no check of their own here.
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
