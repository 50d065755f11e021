import { SettingRow } from "@/components/storyChat/settings/SettingRow";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** The ways to the series that somebody follows, and to a new one of their own. */
export function SeriesRows() {
  const navigation = useRootNavigation();
  return (
    <>
      <SettingRow label="구독함" onPress={() => navigation.navigate("MySubscribedStorySeriesScreen")} />
      <SettingRow
        label="시리즈 만들기"
        onPress={() => navigation.navigate("StorySeriesStoryPickerScreen", { mode: "create-seed" })}
      />
    </>
  );
}
