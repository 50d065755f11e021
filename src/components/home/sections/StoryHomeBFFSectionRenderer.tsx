import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { HeroBannerSection } from "@/components/home/hero/HeroBannerSection";
import { PADDING_HORIZONTAL } from "@/components/home/layout";
import { ARPGBanner } from "@/components/home/notices/ARPGBanner";
import { HeadLineAnnouncement } from "@/components/home/notices/HeadLineAnnouncement";
import type { Story } from "@/features/content/records";
import type {
  ContentTag,
  HeadLineNotice,
  HeroBanner,
  HomeSection,
  RecentStoryChat,
} from "@/features/home/records";
import type { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";
import { openExternal } from "@/services/links/openExternal";
import { HorizontalListSection } from "./HorizontalListSection";
import { HorizontalQueryListSection } from "./HorizontalQueryListSection";
import { RecentChatListSection } from "./RecentChatListSection";
import { TaggedWorksSection } from "./TaggedWorksSection";

export type SectionProps = {
  filterName: string;
  /** The genre's place among the chips. */
  filterIndex: number;
  section: HomeSection;
  isVisible: boolean;
  /** The section's number among the page's card sections. */
  setRank?: number;
  onSectionLayout?: (sectionId: string, top: number, height: number) => void;
  handlers: ReturnType<typeof usePressCharacterInfo>;
};

const styles = StyleSheet.create({
  banners: { alignItems: "center", paddingTop: 12, paddingHorizontal: PADDING_HORIZONTAL },
});

/** By layout and type; a section of another kind is left out. */
const SECTIONS: Record<string, (props: SectionProps) => ReactNode> = {
  "LandingBanner WelcomeMission": ({ isVisible }) => (
    <View style={styles.banners}>
      <ARPGBanner isVisible={isVisible} />
    </View>
  ),
  "InfoBar HeadLineAnnouncement": ({ section, filterName }) => (
    <HeadLineAnnouncement items={section.items as HeadLineNotice[]} filterName={filterName} />
  ),
  "Carousel CharacterCarousel": ({ section, isVisible, setRank, filterName, handlers }) => (
    <HorizontalListSection
      title={section.title ?? ""}
      data={section.items as Story[]}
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
  ),
  "Carousel TagCarousel": ({ section, handlers }) => (
    <TaggedWorksSection tags={section.items as ContentTag[]} onPressTag={handlers.onPressTag} />
  ),
  "Carousel RecentChatCarousel": ({ section, isVisible, handlers }) => (
    <RecentChatListSection
      variant="card"
      title={section.title}
      defaultTitle="최근 플레이한 스토리"
      chatList={section.items as RecentStoryChat[]}
      trackingEnable={isVisible}
      onPressChatRoom={handlers.onPressChatRoom}
      onItemImpression={handlers.onRecentChatImpression}
    />
  ),
};

/** One section of a page, as the server describes it. */
export function StoryHomeBFFSectionRenderer(props: SectionProps) {
  const { section, filterName, isVisible, onSectionLayout } = props;
  const { _id, layout, type, recoId, modelName } = section;
  if (layout === "HeroBanner") {
    return (
      <HeroBannerSection
        sectionId={_id}
        filterName={filterName}
        items={(section.items ?? []) as HeroBanner[]}
        isVisible={isVisible}
        featureName="character"
        recoId={recoId}
        modelName={modelName}
        onSectionLayout={onSectionLayout}
      />
    );
  }
  if (layout === "Carousel" && type === "CharacterRanking") return <HorizontalQueryListSection {...props} />;
  const draw = SECTIONS[`${layout} ${type}`];
  if (!draw) return null;
  return (
    <View
      onLayout={({ nativeEvent }) => onSectionLayout?.(_id, nativeEvent.layout.y, nativeEvent.layout.height)}
    >
      {draw(props)}
    </View>
  );
}
