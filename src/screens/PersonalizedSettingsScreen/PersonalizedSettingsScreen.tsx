/*
 * Collects the home settings and saves the preferred target and the tab order with one button.
 * Both are held as drafts until then: the target inside usePreferredTarget, the order as chosen
 * ids that are laid over the loaded genres. The button is enabled when either draft differs from
 * its saved state. The switch for adult works in the header stands apart and saves at once.
 * Opening the screen also reports a welcome mission step when that step is due.
 */
import { useEffect, useState } from "react";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { WelcomeMissionStatusSnackBar } from "@/components/welcomeMission/WelcomeMissionStatusSnackBar";
import {
  type HomeGenrePage,
  useGetHomeGenres,
  usePreferredTarget,
  usePutHomeGenres,
} from "@/features/home/preferences";
import {
  CONTENT_PREFERENCE_ENTRY_POINT,
  ContentPreferenceAnalytics,
} from "@/features/storyTaste/ContentPreferenceAnalytics";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import { useGetWelcomeMission, usePostWelcomeMission } from "@/features/welcomeMission/welcomeMission";
import { UNLEASH_TOGGLE_KEY, useFlag } from "@/services/flags/flags";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { HomeTabOrderDraggableList } from "./HomeTabOrderDraggableList";
import { PersonalizedSettingsHeader } from "./PersonalizedSettingsHeader";

const MISSION_STEP = 6;

/** Visiting this screen completes the last step of the welcome mission. */
function useReportSettingsVisit() {
  const { data } = useGetWelcomeMission();
  const { mutate } = usePostWelcomeMission();
  // False while the mission is loading, since undefined is not 6, and false again once the mission
  // is complete, so no report is sent in either state.
  const isAwaited = data?.currentStep === MISSION_STEP && data.status !== "COMPLETE";
  // Depends on the boolean and not on data, so a refetch that leaves it true does not send the
  // step again.
  useEffect(() => {
    if (isAwaited) mutate({ step: MISSION_STEP });
  }, [isAwaited, mutate]);
}

const entryPoint = CONTENT_PREFERENCE_ENTRY_POINT.PERSONAL_SETTING;

/** Sorts genres by the user's order. New genres come last. */
function sortByIds(genres: HomeGenrePage[], ids: string[]) {
  // With ids [b, a] and genres [a, b, c], the ranks are 1, 0 and 2, which gives b, a, c. The
  // length is one above the highest index, so unknown genres land behind the known ones.
  const getOrder = ({ _id }: HomeGenrePage) => (ids.includes(_id) ? ids.indexOf(_id) : ids.length);
  // Copies first, because sort changes its array and this one belongs to the query. The sort is
  // stable, so several new genres keep their loaded order among themselves.
  return [...genres].sort((a, b) => getOrder(a) - getOrder(b));
}

/** Settings of the home: genres, preferences and adult works. */
export default function PersonalizedSettingsScreen() {
  const navigation = useRootNavigation();
  const { name } = useRootRoute<"PersonalizedSettingsScreen">();
  const verification = useAdultVerificationStatus();
  const isContentPreferenceEnabled = useFlag(UNLEASH_TOGGLE_KEY.CONTENT_PREFERENCE);
  const preferred = usePreferredTarget(name);
  const { genres, hasFailed, retry } = useGetHomeGenres();
  const { mutate: putHomeGenres, isPending } = usePutHomeGenres();
  // Undefined until the first drag. Keeping ids instead of genres means that reloaded names show
  // up without losing the draft.
  const [chosenIds, setChosenIds] = useState<string[]>();
  const order = chosenIds ? sortByIds(genres, chosenIds) : genres;
  // Compares position by position, so dragging a tab away and back counts as unchanged. It turns
  // false again when the loaded genres take on the chosen order.
  const hasChangedOrder = order.some(({ _id }, index) => _id !== genres[index]?._id);

  useReportSettingsVisit();

  // Sends only the parts that changed, as two independent requests; one can fail while the other
  // succeeds.
  function save() {
    if (preferred.hasChangedTarget) preferred.updatePreferredTarget();
    // The complete order is sent, including genres that were not moved.
    if (hasChangedOrder) putHomeGenres({ pageIds: order.map(({ _id }) => _id) });
  }

  return (
    <ScreenLayout>
      <NavigationHeader variant="modal" title="개인 맞춤 설정" onBackPress={navigation.goBack} />
      <HomeTabOrderDraggableList
        genres={order}
        setGenres={(next) => setChosenIds(next.map(({ _id }) => _id))}
        ListHeaderComponent={
          <>
            <PersonalizedSettingsHeader
              verification={verification}
              isContentPreferenceEnabled={isContentPreferenceEnabled}
              selectedTarget={preferred.target}
              targetChipList={preferred.targetChipList}
              onPressTargetChip={preferred.onPressTargetChip}
              onPressContentPreference={() => {
                // The log and the opened screen receive the same entry point, so the press and the
                // visit can be matched.
                ContentPreferenceAnalytics.logEntryButtonClick(entryPoint);
                navigation.navigate("ContentPreferenceSettingScreen", { entryPoint });
              }}
            />
            {hasFailed ? <ListFailure title="상단 탭 순서를 불러오지 못했어요" onRetry={retry} /> : null}
          </>
        }
      />
      <WelcomeMissionStatusSnackBar visibleSteps={[6]} />
      <BottomButton
        size="large"
        label="저장"
        disabled={!preferred.hasChangedTarget && !hasChangedOrder}
        loading={isPending || preferred.isUpdatingTarget}
        onPress={save}
      />
    </ScreenLayout>
  );
}
