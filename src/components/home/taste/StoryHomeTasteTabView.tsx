import { View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { Divider } from "@/components/home/Divider";
import { useHomeRefresh } from "@/components/home/tabs/useHomeRefresh";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import type { HomeSection } from "@/features/home/records";
import { useGateAction } from "@/features/session/useGateAction";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";
import {
  CONTENT_PREFERENCE_ENTRY_POINT,
  ContentPreferenceAnalytics,
} from "@/features/storyTaste/ContentPreferenceAnalytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { StoryHomeTasteEmptyView } from "./StoryHomeTasteEmptyView";
import { TasteKeywordBanner } from "./TasteKeywordBanner";
import { TasteKeywordBannerSkeleton } from "./TasteKeywordBannerSkeleton";
import { useStoryHomeTasteList } from "./useStoryHomeTasteList";

const findTasteSection = (sections: HomeSection[]) =>
  sections.find(({ layout, resource }) => layout === "List" && resource !== undefined);

/** Stories that match the keywords a reader has chosen. */
export function StoryHomeTasteTabView({
  filterName,
  sections,
}: {
  filterName: string;
  sections: HomeSection[];
}) {
  const { width } = useWindowFrame();
  const navigation = useRootNavigation();
  const { gateAction } = useGateAction({
    defaultRedirectUrl: {
      screen: "BottomTabNavigator",
      params: { screen: "HomeScreen", params: { name: filterName } },
    },
  });
  const { onPressCard, onPressCreator } = usePressCharacterInfo({ filterName });
  const section = findTasteSection(sections);
  const taste = section?.metadata?.taste;
  const hasTaste = Boolean(taste?.tagNames?.length);
  const list = useStoryHomeTasteList({ section, enabled: hasTaste });
  const entryPoint = CONTENT_PREFERENCE_ENTRY_POINT[hasTaste ? "HOME_CHIP_SET" : "HOME_CHIP_UNSET"];

  const onPressEditTaste = gateAction(
    () => navigation.navigate("ContentPreferenceSettingScreen", { entryPoint }),
    { onAttempt: () => ContentPreferenceAnalytics.logEntryButtonClick(entryPoint) },
  );

  const refreshControl = useHomeRefresh();
  const isEmpty = !list.isLoading && !list.failure && list.characters.length === 0;
  if (!hasTaste || isEmpty) {
    return <StoryHomeTasteEmptyView taste={taste} hasTaste={hasTaste} onPressEditTaste={onPressEditTaste} />;
  }
  return (
    <VerticalCardList
      {...list}
      refreshControl={refreshControl}
      ListHeaderComponent={
        <View style={{ width, alignSelf: "center", marginBottom: 20 }}>
          {list.isLoading ? (
            <TasteKeywordBannerSkeleton />
          ) : (
            <TasteKeywordBanner taste={taste} onPressEditTaste={onPressEditTaste} />
          )}
          <Divider color="secondary" height={8} />
        </View>
      }
      showMatchedTags
      filterName={filterName}
      title={section?.title ?? ""}
      setType={section?.setType ?? ""}
      setRank={1}
      recoId={section?.recoId}
      modelName={section?.modelName}
      featureName="character"
      serviceDetail="home"
      onPressCard={onPressCard}
      onPressCreator={onPressCreator}
    />
  );
}
