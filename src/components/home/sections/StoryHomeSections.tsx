/*
 * Builds the sections that stand above the grid on a home page. useHomeSections gets the section
 * list, lets useSectionsAbove choose and prepare those above the grid, and returns finished
 * elements with the values the page needs for its list. Each element goes through the renderer,
 * where renderSection picks the content by layout and type, and CarouselSection decides further
 * among the carousels. SectionFrame wraps the outcome, reports its layout and skips a section
 * without content. One set of press handlers serves all the sections.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { CommonImage } from "@/components/common/images/CommonImage";
import {
  HOME_IMAGE_ASPECT_RATIO,
  HOME_IMAGE_WIDTH,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";
import { HeadLineAnnouncement } from "@/components/home/notices/HeadLineAnnouncement";
import { ARPGBanner, WelcomeMissionPlace } from "@/components/home/notices/LandingBanners";
import { EmptyBlock } from "@/components/home/spacers";
import { useSectionsAbove } from "@/components/home/tabs/useSectionsAbove";
import { usePressCharacterInfo } from "@/features/cards/storyCards";
import { isCharacterCardSection } from "@/features/home/homePage";
import type { ContentTag, HomeSection } from "@/features/home/records";
import { openExternal } from "@/services/links/openExternal";
import { HorizontalListSection } from "./HorizontalListSection";
import { HorizontalQueryListSection } from "./HorizontalQueryListSection";
import { RecentChatListSection } from "./RecentChatListSection";
import { Header, SectionFrame } from "./SectionFrame";

/**
 * The contract between the hook below and the section components. HorizontalQueryListSection uses
 * this type too, so a change here reaches that file.
 */
export type SectionProps = {
  filterName: string;
  /** Index of the genre chip. */
  filterIndex: number;
  section: HomeSection;
  isVisible: boolean;
  /** Position among the page's card sections. */
  setRank?: number;
  onSectionLayout?: (sectionId: string, top: number, height: number) => void;
  handlers: ReturnType<typeof usePressCharacterInfo>;
};

type TaggedWorksSectionProps = { tags?: ContentTag[]; onPressTag?: (tag: ContentTag) => void };

const taggedWorksStyles = StyleSheet.create({
  section: { marginTop: 24, gap: 8 },
  content: { paddingLeft: PADDING_HORIZONTAL, paddingRight: PADDING_HORIZONTAL },
});

/**
 * One stable component for the gaps; defined inside the section it would be remounted on each
 * render.
 */
const Separator = () => <EmptyBlock width={SEPARATOR_WIDTH} />;

/** Tiles that open the works with a tag. */
function TaggedWorksSection({ tags, onPressTag }: TaggedWorksSectionProps) {
  // Checked before the header is drawn, so that a missing or empty tag list leaves no title
  // standing alone.
  if (!Array.isArray(tags) || tags.length === 0) return null;
  // The index is part of the key, so a tag that is listed twice still gets two different keys.
  return (
    <View style={taggedWorksStyles.section}>
      <Header title="태그별 작품 모아보기" />
      <FlatList
        horizontal
        contentContainerStyle={taggedWorksStyles.content}
        data={tags}
        keyExtractor={({ _id }, index) => `tag-${_id}-${index}`}
        renderItem={({ item }) => (
          <CommonImage
            uri={item.imageUrl}
            width={HOME_IMAGE_WIDTH}
            useFixedAspectRatio
            defaultAspectRatio={HOME_IMAGE_ASPECT_RATIO}
            borderRadius={12}
            noAnimation
            accessibilityLabel={`#${item.name}`}
            onPress={() => onPressTag?.(item)}
          />
        )}
        ItemSeparatorComponent={Separator}
        showsHorizontalScrollIndicator={false}
      />
    </View>
  );
}

/**
 * Extract narrows the section to the Carousel layout, so the switch on type below knows which
 * items each case holds.
 */
type CarouselSectionProps = Pick<SectionProps, "isVisible" | "setRank" | "filterName" | "handlers"> & {
  section: Extract<HomeSection, { layout: "Carousel" }>;
};

/**
 * Takes just the props it needs. The renderer spreads more, such as onSectionLayout, but those are
 * dropped here because SectionFrame handles the measuring.
 */
function CarouselSection({ section, isVisible, setRank, filterName, handlers }: CarouselSectionProps) {
  switch (section.type) {
    // The more handler exists only if the section has getMore; otherwise undefined is passed and
    // the header hides its arrow. The optional chain inside the callback is there because the
    // outer check doesn't narrow the property within a later call.
    case "CharacterCarousel":
      return (
        <HorizontalListSection
          title={section.title ?? ""}
          data={section.items}
          tags={section.tags}
          setType={section.setType ?? ""}
          setRank={setRank}
          isVisible={isVisible}
          showRanking={section.showIndex}
          filterName={filterName}
          recoId={section.recoId}
          modelName={section.modelName}
          onPressCard={handlers.onPressCard}
          onPressCreator={handlers.onPressCreator}
          onPressTag={handlers.onPressHeaderTag}
          onPressMore={section.getMore && (() => void openExternal(section.getMore?.appPath ?? ""))}
        />
      );
    case "TagCarousel":
      return <TaggedWorksSection tags={section.items} onPressTag={handlers.onPressTag} />;
    // Asks for the card look, which makes chatList a list of story chats. Impressions are tracked
    // just while the section is visible.
    case "RecentChatCarousel":
      return (
        <RecentChatListSection
          variant="card"
          title={section.title}
          defaultTitle="최근 플레이한 스토리"
          chatList={section.items}
          trackingEnable={isVisible}
          onPressChatRoom={handlers.onPressChatRoom}
          onItemImpression={handlers.onRecentChatImpression}
        />
      );
    // The ranking type never gets this far, since renderSection handles it first. Other types draw
    // nothing, though their frame remains, as SectionFrame has already been given an element.
    default:
      return null;
  }
}

const landingStyles = StyleSheet.create({
  banners: { alignItems: "center", paddingTop: 12, paddingHorizontal: PADDING_HORIZONTAL },
});

/**
 * A plain function on purpose of its result: null must reach SectionFrame as null for the section
 * to be skipped, and a component element would hide it.
 */
function renderSection({ section, ...props }: SectionProps) {
  // Must stay above the general Carousel line. A CharacterRanking section matches both, and
  // CarouselSection has no case for it.
  if (section.layout === "Carousel" && section.type === "CharacterRanking") {
    return <HorizontalQueryListSection section={section} {...props} />;
  }
  if (section.layout === "Carousel") return <CarouselSection section={section} {...props} />;
  if (section.layout === "InfoBar" && section.type === "HeadLineAnnouncement") {
    return <HeadLineAnnouncement items={section.items} filterName={props.filterName} />;
  }
  // Leaves the welcome mission as the one banner drawn below; any other combination gives null and
  // so no frame.
  if (section.layout !== "LandingBanner" || section.type !== "WelcomeMission") return null;
  return (
    <View style={landingStyles.banners}>
      <ARPGBanner isVisible={props.isVisible} />
      <WelcomeMissionPlace />
    </View>
  );
}

/** Renders a section by its layout and type. Unknown ones are skipped. */
const StoryHomeBFFSectionRenderer = (props: SectionProps) => (
  <SectionFrame {...props} featureName="character">
    {renderSection(props)}
  </SectionFrame>
);

type Options = { sections: HomeSection[]; filterName: string; filterIndex: number };

/** Sections above the grid. */
export function useHomeSections({ sections, filterName, filterIndex }: Options) {
  const handlers = usePressCharacterInfo({ filterName });
  // The predicate tells the hook which sections are character card sections. gridRank is passed on
  // to the caller next to the elements.
  const { above, gridRank, listProps } = useSectionsAbove(sections, isCharacterCardSection);
  // hasSections counts the sections chosen, not those that draw something, so it can be true while
  // a section of unknown kind is skipped. The spread comes first, so the shared filter values and
  // handlers win over fields of the same name. Keys are the section ids, which must be unique on a
  // page.
  return {
    handlers,
    gridRank,
    hasSections: above.length > 0,
    listProps,
    SectionElements: above.map((props) => (
      <StoryHomeBFFSectionRenderer
        key={props.section._id}
        {...props}
        filterName={filterName}
        filterIndex={filterIndex}
        handlers={handlers}
      />
    )),
  };
}
