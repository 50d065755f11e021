/*
 * Shows the stories that match the reader's keywords, under a banner with those keywords. The
 * section found in the page's data supplies both the keywords and the address of the list. Without
 * keywords the query stays disabled and the empty view appears; with them, the list handles
 * loading and failure, and the empty view returns only when a finished load brings no stories.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { Divider } from "@/components/home/spacers";
import { useHomeRefresh } from "@/components/home/tabs/useSectionsAbove";
import { Bone } from "@/components/story/CardSkeletons";
import { useStoryList, VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { usePressCharacterInfo } from "@/features/cards/storyCards";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { getResourceUrl } from "@/features/home/homePage";
import type { HomeSection, HomeTaste } from "@/features/home/records";
import { useGateAction } from "@/features/session/useGateAction";
import {
  CONTENT_PREFERENCE_ENTRY_POINT,
  ContentPreferenceAnalytics,
} from "@/features/storyTaste/ContentPreferenceAnalytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { TasteKeywordBanner } from "./TasteKeywordBanner";

/**
 * Two conditions must hold before anything is requested: the caller's enabled flag, which is true
 * if left out, and an address that is not empty. A missing section is passed on as an undefined
 * resource.
 */
function useStoryHomeTasteList({ enabled = true, section }: { enabled?: boolean; section?: HomeSection }) {
  const resourceUrl = getResourceUrl(section?.resource);
  return useStoryList({
    ...homeInfiniteQueries.getStoryTasteStoriesByResourceUrl({ resourceUrl }),
    enabled: enabled && resourceUrl !== "",
  });
}

/**
 * The growing content container centres a short message in the full height and still scrolls when
 * the text needs more room.
 */
const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  centre: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 24 },
  room: { paddingVertical: 40 },
});

type Props = { taste?: HomeTaste; hasTaste: boolean; onPressEditTaste: () => void };

const BUTTON_LABEL = "내 취향 설정";

/** Shown if no keywords are selected or no stories match them. */
function StoryHomeTasteEmptyView({ taste, hasTaste, onPressEditTaste }: Props) {
  // Spread into both empty cases, which differ only in their text and in the banner.
  const button = { buttonLabel: BUTTON_LABEL, onPressButton: onPressEditTaste };
  // Without keywords there is nothing for a banner to show, so the prompt stands alone.
  if (!hasTaste) {
    return (
      <ScrollView contentContainerStyle={[styles.centre, styles.room]}>
        <EmptyCase
          title={"취향을 설정하면\n맞춤 작품을 볼 수 있어요"}
          description="좋아하는 키워드를 모두 골라보세요"
          {...button}
        />
      </ScrollView>
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.grow}>
      <TasteKeywordBanner taste={taste} onPressEditTaste={onPressEditTaste} />
      <Divider color="secondary" height={8} />
      <View style={styles.centre}>
        <EmptyCase title="조건에 맞는 작품이 없어요" description="취향 범위를 조금 넓혀보세요" {...button} />
      </View>
    </ScrollView>
  );
}

/**
 * Only the length matters: one placeholder is drawn for each entry, and the numbers serve as keys.
 */
const KEYWORDS = [0, 1, 2, 3, 4, 5];

/**
 * Uses the same outer padding and gap as TasteKeywordBanner, so the content starts at the same
 * place when the real banner replaces it.
 */
const TasteKeywordBannerSkeleton = () => (
  <VStack ph={PADDING_HORIZONTAL} pv={20} gap={14}>
    <VStack gap={8}>
      <Bone width={250} height={16} radius={6} />
      <Bone width={132} height={16} radius={6} />
    </VStack>
    <HStack gap={8}>
      {KEYWORDS.map((keyword) => (
        <Bone key={keyword} width={40} height={16} radius={6} />
      ))}
    </HStack>
  </VStack>
);

/**
 * Takes the first section with a List layout and a resource. A List without a resource is passed
 * over, and the result is undefined if none qualifies.
 */
const findTasteSection = (sections: HomeSection[]) =>
  sections.find(({ layout, resource }) => layout === "List" && resource !== undefined);

/** Stories that match the user's selected keywords. */
export function StoryHomeTasteTabView({
  filterName,
  sections,
}: {
  filterName: string;
  sections: HomeSection[];
}) {
  const { width } = useWindowFrame();
  const navigation = useRootNavigation();
  // The redirect target carries filterName, so that it names this tab of the home and not just the
  // home screen.
  const { gateAction } = useGateAction({
    defaultRedirectUrl: {
      screen: "BottomTabNavigator",
      params: { screen: "HomeScreen", params: { name: filterName } },
    },
  });
  const { onPressCard, onPressCreator } = usePressCharacterInfo({ filterName });
  const section = findTasteSection(sections);
  const taste = section?.metadata?.taste;
  // An absent section, absent taste and empty tagNames all count as having no taste.
  const hasTaste = Boolean(taste?.tagNames?.length);
  const list = useStoryHomeTasteList({ section, enabled: hasTaste });
  // The entry point tells whether keywords were already set. The same value goes to the settings
  // screen and to the click log, so the two agree.
  const entryPoint = CONTENT_PREFERENCE_ENTRY_POINT[hasTaste ? "HOME_CHIP_SET" : "HOME_CHIP_UNSET"];

  const onPressEditTaste = gateAction(
    () => navigation.navigate("ContentPreferenceSettingScreen", { entryPoint }),
    { onAttempt: () => ContentPreferenceAnalytics.logEntryButtonClick(entryPoint) },
  );

  const refreshControl = useHomeRefresh();
  // Loading and failure are excluded because the list has no characters then either; without these
  // checks the page would claim that nothing matches.
  const isEmpty = !list.isLoading && !list.failure && list.characters.length === 0;
  // hasTaste is checked as well because a disabled query says nothing about matches.
  if (!hasTaste || isEmpty) {
    return <StoryHomeTasteEmptyView taste={taste} hasTaste={hasTaste} onPressEditTaste={onPressEditTaste} />;
  }
  // refreshControl comes after the spread list, so it wins over a prop of the same name. The
  // header swaps only its banner while loading; the divider stays.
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
