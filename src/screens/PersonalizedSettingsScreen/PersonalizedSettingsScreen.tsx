import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { type HomeGenrePage, useGetHomeGenres } from "@/features/home/preferences/useGetHomeGenres";
import { usePreferredTarget } from "@/features/home/preferences/usePreferredTarget";
import { usePutHomeGenres } from "@/features/home/preferences/usePutHomeGenres";
import {
  CONTENT_PREFERENCE_ENTRY_POINT,
  ContentPreferenceAnalytics,
} from "@/features/storyTaste/ContentPreferenceAnalytics";
import { useAdultVerificationStatus } from "@/features/verification/useAdultVerificationStatus";
import { UNLEASH_TOGGLE_KEY } from "@/services/flags/UNLEASH_TOGGLE_KEY";
import { useFlag } from "@/services/flags/useFlag";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { HomeTabOrderDraggableList } from "./components/HomeTabOrderDraggableList";
import { PersonalizedSettingsHeader } from "./components/PersonalizedSettingsHeader";

const entryPoint = CONTENT_PREFERENCE_ENTRY_POINT.PERSONAL_SETTING;

/** What the home shows, and in which order. */
export default function PersonalizedSettingsScreen() {
  const navigation = useRootNavigation();
  const { name } = useRootRoute<"PersonalizedSettingsScreen">();
  const { isAdultVerified, adultVerifiedDate } = useAdultVerificationStatus();
  const isContentPreferenceEnabled = useFlag(UNLEASH_TOGGLE_KEY.CONTENT_PREFERENCE);
  const preferred = usePreferredTarget(name);
  const { genres, hasFailed, retry } = useGetHomeGenres();
  const { mutate: putHomeGenres, isPending } = usePutHomeGenres();
  // An order belongs to the list it was made from: another one from the server takes its place.
  const [edited, setEdited] = useState<{ from: HomeGenrePage[]; order: HomeGenrePage[] }>();
  const order = edited?.from === genres ? edited.order : genres;
  const hasChangedOrder = order.some(({ _id }, index) => _id !== genres[index]?._id);

  function save() {
    if (preferred.hasChangedTarget) preferred.updatePreferredTarget();
    if (hasChangedOrder) putHomeGenres({ pageIds: order.map(({ _id }) => _id) });
  }

  return (
    <ScreenLayout>
      <NavigationHeader variant="modal" title="개인 맞춤 설정" onBackPress={navigation.goBack} />
      <HomeTabOrderDraggableList
        genres={order}
        setGenres={(next) => setEdited({ from: genres, order: next })}
        ListHeaderComponent={
          <>
            <PersonalizedSettingsHeader
              adultVerifiedDate={adultVerifiedDate}
              isAdultVerified={isAdultVerified}
              isContentPreferenceEnabled={isContentPreferenceEnabled}
              selectedTarget={preferred.target}
              targetChipList={preferred.targetChipList}
              onPressTargetChip={preferred.onPressTargetChip}
              onPressContentPreference={() => {
                ContentPreferenceAnalytics.logEntryButtonClick(entryPoint);
                navigation.navigate("ContentPreferenceSettingScreen", { entryPoint });
              }}
            />
            {hasFailed ? <ListFailure title="탭을 불러오지 못했어요" onRetry={retry} /> : null}
          </>
        }
      />
      <VStack ph={16} pv={12}>
        <Button
          fullWidth
          size="large"
          label="저장"
          disabled={!preferred.hasChangedTarget && !hasChangedOrder}
          loading={isPending || preferred.isUpdatingTarget}
          onPress={save}
        />
      </VStack>
    </ScreenLayout>
  );
}
