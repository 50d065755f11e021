/*
 * Shows the home page's story list and its special states one at a time, chosen by a row of
 * buttons. The chosen name is the only state here; it picks a component from a lookup table, and
 * that component fetches or fakes its own data. The full view joins a story list with carousels
 * from a home page query, while the others show skeletons, an empty ranking, failures and the
 * adult content block.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { NextPageFailure } from "@/components/common/lists/NextPageFailure";
import { RefreshFailure } from "@/components/common/lists/RefreshFailure";
import { BlockAdultContentView } from "@/components/home/BlockAdultContentView";
import { CarouselSection } from "@/components/home/sections/CarouselSection";
import { Header } from "@/components/home/sections/Header";
import { HomeBFFSectionsSkeleton } from "@/components/home/skeletons/HomeBFFSectionsSkeleton";
import { HomeVerticalListSkeleton } from "@/components/home/skeletons/HomeVerticalListSkeleton";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { useGetStoryImageSize } from "@/components/story/useGetStoryImageSize";
import { useStoryGridLayout } from "@/components/story/useStoryGridLayout";
import { useStoryList } from "@/components/story/useStoryList";
import { homeInfiniteQueries } from "@/features/content/homeInfiniteQueries";
import { useGetHomePage } from "@/features/home/useGetHomePage";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";

/**
 * Built once at module level, so every render of Grid hands useStoryList the same query object.
 */
const LIST = homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl: "/home/stories" });

/**
 * Two sources meet here: useStoryList fills the cards, and useGetHomePage supplies the sections
 * above them. Sections whose layout isn't "Carousel" come out as false, which React renders as
 * nothing. One `press` object serves both the cards and the carousels. The props written after the
 * `list` spread win over fields of the same name in it, so keep the press handlers and the header
 * below the spread.
 */
function Grid() {
  const { width } = useWindowFrame();
  const list = useStoryList(LIST);
  const { sections } = useGetHomePage("page-0", "story");
  const press = usePressCharacterInfo();
  return (
    <VerticalCardList
      title="모든 이야기"
      {...list}
      onPressCard={press.onPressCard}
      onPressCreator={press.onPressCreator}
      ListHeaderComponent={
        <View style={{ width, alignSelf: "center", paddingBottom: 24 }}>
          {sections.map(
            (section) =>
              section.layout === "Carousel" && (
                <CarouselSection
                  key={section._id}
                  section={section}
                  filterName="추천"
                  isVisible
                  handlers={press}
                />
              ),
          )}
        </View>
      }
    />
  );
}

/**
 * The hooks are called inside the JSX spreads, but they still run on each render in the same
 * order. Don't put either skeleton behind a condition without first moving its hook call out.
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

const nothing = () => {};

/**
 * The retry callbacks do nothing, so the failure states stay on screen however often they are
 * pressed.
 */
const Failures = () => (
  <View style={{ flex: 1 }}>
    <VerticalCardList failure="all" retry={nothing} ListHeaderComponent={<Header title="전체 랭킹" />} />
    <NextPageFailure onRetry={nothing} />
    <RefreshFailure onRetry={nothing} />
  </View>
);

/**
 * The keys double as button labels, and their order here is the order of the buttons. A new entry
 * needs no other change, as the type of `name` is derived from this object. The components are
 * rendered without props.
 */
const VIEWS = {
  전체: Grid,
  자리: Skeletons,
  "빈 랭킹": EmptyRanking,
  실패: Failures,
  성인: BlockAdultContentView,
};

export default function HomeSection() {
  const [name, setName] = useState<keyof typeof VIEWS>("전체");
  // The capital letter matters: JSX would treat a lowercase name as a built-in element. Choosing
  // another name changes the component type, so React unmounts the old view and its local state is
  // lost.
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
