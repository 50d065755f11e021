/*
 * Shows parts of the home page inside the catalogue, one at a time, chosen by a row of buttons.
 * The full view runs two queries side by side: the story list fills the cards, and the sections of
 * the page are drawn in the list's header by Row, which picks a component from the section's type.
 * One set of press handlers is made in Grid and shared by the cards and the rows. The other
 * choices show skeletons, an empty ranking and the adult content block.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { BlockAdultContentView } from "@/components/home/BlockAdultContentView";
import { Header } from "@/components/home/sections/Header";
import { HorizontalListSection } from "@/components/home/sections/HorizontalListSection";
import { RecentChatListSection } from "@/components/home/sections/RecentChatListSection";
import { TaggedWorksSection } from "@/components/home/sections/TaggedWorksSection";
import { HomeBFFSectionsSkeleton } from "@/components/home/skeletons/HomeBFFSectionsSkeleton";
import { HomeVerticalListSkeleton } from "@/components/home/skeletons/HomeVerticalListSkeleton";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { useGetStoryImageSize } from "@/components/story/useGetStoryImageSize";
import { useStoryGridLayout } from "@/components/story/useStoryGridLayout";
import { useStoryList } from "@/components/story/useStoryList";
import { homeInfiniteQueries } from "@/features/content/homeInfiniteQueries";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import type { Story } from "@/features/content/records";
import type { ContentTag, RecentStoryChat, HomeSection as Section } from "@/features/home/records";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";

/**
 * Built once at module level, so every render hands the same options object to the list hook.
 */
const LIST = homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl: "/home/stories" });
const PAGE = homeQueryKeys.getHomePage("page-0", "story");

type Press = ReturnType<typeof usePressCharacterInfo>;

/**
 * The casts on items in each branch rest on the section's type alone; nothing checks the entries
 * at run time.
 */
function Row({ section, press }: { section: Section; press: Press }) {
  const { type, title = "", items } = section;
  if (type === "RecentChatCarousel") {
    return (
      <RecentChatListSection
        variant="card"
        defaultTitle="최근 플레이한 스토리"
        chatList={items as RecentStoryChat[]}
        trackingEnable
        onPressChatRoom={press.onPressChatRoom}
        onItemImpression={press.onRecentChatImpression}
      />
    );
  }
  if (type === "TagCarousel") {
    return <TaggedWorksSection tags={items as ContentTag[]} onPressTag={press.onPressTag} />;
  }
  // Only a CharacterCarousel with the "Carousel" layout gets past this line; the same type with
  // another layout draws nothing, as does an unknown type. Below, getMore serves only as a flag:
  // when it is set, the row gets a press handler that does nothing.
  if (type !== "CharacterCarousel" || section.layout !== "Carousel") return null;
  return (
    <HorizontalListSection
      title={title}
      tags={section.tags}
      data={items as Story[]}
      setType={section.setType}
      showRanking={section.showIndex}
      isVisible
      onPressCard={press.onPressCard}
      onPressCreator={press.onPressCreator}
      onPressTag={press.onPressHeaderTag}
      onPressMore={section.getMore && (() => {})}
    />
  );
}

/**
 * The rows sit in the list's header so that they scroll together with the cards. Until the page
 * query has data, page is undefined and the header holds no rows, while the cards load on their
 * own.
 */
function Grid() {
  const { width } = useWindowFrame();
  const list = useStoryList(LIST);
  const { data: page } = useQuery(PAGE);
  const press = usePressCharacterInfo();
  return (
    <VerticalCardList
      title="모든 이야기"
      {...list}
      onPressCard={press.onPressCard}
      onPressCreator={press.onPressCreator}
      ListHeaderComponent={
        <View style={{ width, alignSelf: "center", paddingBottom: 24 }}>
          {page?.sections.map((section) => (
            <Row key={section._id} section={section} press={press} />
          ))}
        </View>
      }
    />
  );
}

/**
 * The hooks are called inside the JSX props but still run on each render in the same order, so
 * neither skeleton may be made conditional here.
 */
const Skeletons = () => (
  <ScrollView>
    <HomeBFFSectionsSkeleton name="추천" {...useGetStoryImageSize({ horizontalScroll: true })} />
    <HomeVerticalListSkeleton {...useStoryGridLayout()} />
  </ScrollView>
);

const EmptyRanking = () => (
  <VerticalCardList showRanking characters={[]} ListHeaderComponent={<Header title="전체 랭킹" />} />
);

/**
 * Each key is both a button's label and the value kept in state, so a new entry here also adds its
 * button.
 */
const VIEWS = { 전체: Grid, 자리: Skeletons, "빈 랭킹": EmptyRanking, 성인: BlockAdultContentView };

export default function HomeSection() {
  // Keeps the name rather than the component, because a state setter that is given a function
  // calls it as an updater.
  const [name, setName] = useState<keyof typeof VIEWS>("전체");
  // Another component type in the same place makes React unmount the old view, so its local state
  // is lost on a switch.
  const Example = VIEWS[name];
  return (
    <View style={{ height: 640, marginHorizontal: -20 }}>
      <HStack gap={8} ph={16}>
        {(Object.keys(VIEWS) as (keyof typeof VIEWS)[]).map((each) => (
          <Button key={each} size="small" variant="outline" label={each} onPress={() => setName(each)} />
        ))}
      </HStack>
      <Example />
    </View>
  );
}
