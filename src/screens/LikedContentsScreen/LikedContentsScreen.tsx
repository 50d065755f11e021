/*
 * Shows the liked stories and, unless the filter is for adults only, the liked characters in a
 * second tab. The route parameters choose the filter and the tab to open first. Each tab's
 * component runs its own list query, logs one view event when it mounts, and shows the same
 * placeholder when its list is empty.
 */
import { useEffect } from "react";
import { CharacterGridCardList, useCharacterList } from "@/components/character/CharacterGridCardList";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Tabs } from "@/components/common/tabs/Tabs";
import { EmptyBlock } from "@/components/home/spacers";
import { useStoryList, VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { usePressCharacterInfo } from "@/features/cards/characterCards";
import { usePressCharacterInfo as usePressStoryInfo } from "@/features/cards/storyCards";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { toSafetyFilter } from "@/features/home/curations";
import { Analytics } from "@/services/analytics/Analytics";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const useInfiniteLikedCharacters = () => useCharacterList(homeInfiniteQueries.getLikedCharacters({}));

/**
 * A missing filter is passed on as it is, so `toSafetyFilter` decides which title applies then.
 */
const getLikedTitle = (filter?: string) =>
  toSafetyFilter(filter).isAdultOnly ? "언세이프티 좋아요 목록" : "좋아요 목록";

const EmptyLikedSection = () => (
  <VStack flex={1} minHeight={240} gap={20} alignItems="center" justifyContent="center">
    <Image uri={EMPTY_CASE_IMAGE_URL.LIKE} width={80} height={80} />
    <VStack gap={8} alignItems="center">
      <Typo size="xl" leading="none" weight="semibold" fontColor="primary" textAlign="center">
        좋아요 목록이 비어있어요
      </Typo>
      <Typo size="base" leading="none" weight="medium" fontColor="lineGray1" textAlign="center">
        {"작품에 좋아요를 눌러\n선호하는 작품을 이곳에서 모아보세요"}
      </Typo>
    </VStack>
  </VStack>
);

function LikedCharacters() {
  // The 24 of top padding is added only when there are cards; otherwise the style is `false`,
  // which React Native ignores, and the placeholder keeps its position.
  const list = useInfiniteLikedCharacters();
  const { onPressCard, onPressCreator } = usePressCharacterInfo();
  // The empty dependency list ties the event to mounting, so loading more cards doesn't log it
  // again.
  useEffect(() => {
    Analytics.logEvent("view_single_character_liked_page", {
      feature_name: "character",
      service_detail: "my_page",
    });
  }, []);
  return (
    <CharacterGridCardList
      {...list}
      title={getLikedTitle()}
      setType="liked"
      contentContainerStyle={list.characters.length > 0 && { paddingTop: 24 }}
      ListEmptyComponent={<EmptyLikedSection />}
      onPressCard={onPressCard}
      onPressCreator={onPressCreator}
    />
  );
}

function useInfiniteLikedStories({ filter }: { filter?: string }) {
  // `useStoryList` returns its items as `characters`. They are called `stories` from here on and
  // get the old name back when handed to `VerticalCardList`.
  const { characters: stories, ...list } = useStoryList(
    homeInfiniteQueries.getLikedStories(toSafetyFilter(filter)),
  );
  return { stories, ...list };
}

/**
 * Used for the press handlers and the list. The view event below writes the same two values out
 * under snake_case names, so a change here must be repeated there.
 */
const EVENT_PROPERTIES = { featureName: "character", serviceDetail: "my_page" };

function LikedStories({ filter }: { filter?: string }) {
  const { stories, ...list } = useInfiniteLikedStories({ filter });
  const { onPressCard, onPressCreator } = usePressStoryInfo(EVENT_PROPERTIES);
  useEffect(() => {
    Analytics.logEvent("view_character_liked_page", {
      feature_name: "character",
      service_detail: "my_page",
    });
  }, []);
  return (
    <VerticalCardList
      {...list}
      {...EVENT_PROPERTIES}
      characters={stories}
      title={getLikedTitle(filter)}
      setType="liked"
      ListHeaderComponent={stories.length > 0 ? <EmptyBlock height={24} /> : undefined}
      ListEmptyComponent={<EmptyLikedSection />}
      onPressCard={onPressCard}
      onPressCreator={onPressCreator}
    />
  );
}

/**
 * Needs nothing from the route and can be built once, whereas the story tab is made inside the
 * screen because its render function captures `filter`.
 */
const characters = { key: "character", title: "캐릭터", renderComponent: () => <LikedCharacters /> };

export default function LikedContentsScreen() {
  // The fallback object allows the screen to open without parameters; both values are then
  // undefined.
  const { filter, initialTabKey } = useRootRoute<"LikedContentsScreen">().params ?? {};
  const stories = {
    key: "story",
    title: "스토리",
    renderComponent: () => <LikedStories filter={filter} />,
  };
  // The order decides the starting index: "character" gives 1 when both tabs exist. With stories
  // alone, or for an unknown key, `findIndex` gives -1, which `Math.max` raises to 0, the first
  // tab.
  const tabs = toSafetyFilter(filter).isAdultOnly ? [stories] : [stories, characters];
  return (
    <ScreenLayout>
      <TopNavigation back title={getLikedTitle(filter)} />
      <Tabs
        lazy
        animationEnabled={false}
        showTabSeparator
        tabSize="sm"
        tabLeading="none"
        tabWeight="semibold"
        tabs={tabs}
        initialIndex={Math.max(
          0,
          tabs.findIndex(({ key }) => key === initialTabKey),
        )}
      />
    </ScreenLayout>
  );
}
