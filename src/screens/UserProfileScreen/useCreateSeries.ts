/*
 * Runs the steps between pressing "create series" and the story picker. The press is logged first,
 * whatever follows. An author known to have no stories gets an explanation and stops there; others
 * see the cover policy once and go on if they accept it.
 */
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { useStorySeriesThumbnailPolicyNoticeStore } from "@/features/series/editor";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Options = {
  nickname: string;
  /** The number of loaded series. */
  seriesCount: number;
  /** Undefined while loading. */
  myStoryCount?: number;
};

const logDialogButton = (btn_type: string, modal_type: string, service_detail: string) =>
  Analytics.logEvent("click_series_character_modal_btn", {
    btn_type,
    feature_name: "character",
    modal_type,
    service_detail,
  });

/**
 * Only the button itself is logged; closing the dialog in another way leaves no event.
 */
async function explainStoriesNeeded() {
  const answer = await showDialog({
    title: "시리즈를 만들 수 없어요",
    description: "스토리를 만들어야 시리즈를 발행할 수 있어요",
    primaryLabel: "확인",
  });
  if (answer === "primary") logDialogButton("confirm", "series_create_blocked", "home");
}

/**
 * Resolves to true only for the primary button. Cancelling is logged as "cancel", while a
 * dismissed dialog logs nothing; both resolve to false and stop the creation.
 */
async function confirmPolicy(): Promise<boolean> {
  const answer = await showDialog({
    title: "썸네일 정책을 확인해주세요",
    description: "시리즈 썸네일에는\n세이프티 작품의 콘텐츠 생성 정책이 적용됩니다",
    primaryLabel: "확인",
    secondaryLabel: "취소",
  });
  if (answer !== "dismissed")
    logDialogButton(answer === "primary" ? "confirm" : "cancel", "thumbnail_policy_notice", "series");
  return answer === "primary";
}

/** Opens the story picker for a new series, after a notice about covers. Authors without stories get an explanation. */
export function useCreateSeries({ nickname, seriesCount, myStoryCount }: Options) {
  const navigation = useRootNavigation();
  return async function createSeries() {
    Analytics.logEvent("click_series_character_create_btn", {
      character_user_nickname: nickname,
      feature_name: "character",
      series_count: seriesCount,
      service_detail: "home",
      tab_name: "series",
    });
    // Compared with 0 exactly, so that an undefined count, still loading, does not block an author
    // who may have stories.
    if (myStoryCount === 0) return explainStoriesNeeded();
    // Read from the store when pressed, so the handler sees the current value without subscribing
    // the component to it.
    const { isShown, setShown } = useStorySeriesThumbnailPolicyNoticeStore.getState();
    if (!isShown) {
      // Marked before the answer is known, so a notice that was cancelled counts as shown too, and
      // the next press can go straight to the picker.
      setShown();
      if (!(await confirmPolicy())) return;
    }
    navigation.navigate("StorySeriesStoryPickerScreen", { mode: "create-seed" });
  };
}
