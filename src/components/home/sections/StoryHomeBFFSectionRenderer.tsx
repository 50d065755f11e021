import { StyleSheet, View } from "react-native";
import { HeroBannerSection } from "@/components/home/hero/HeroBannerSection";
import { PADDING_HORIZONTAL } from "@/components/home/layout";
import { ARPGBanner } from "@/components/home/notices/ARPGBanner";
import { HeadLineAnnouncement } from "@/components/home/notices/HeadLineAnnouncement";
import { WelcomeMissionPlace } from "@/components/home/notices/WelcomeMissionPlace";
import { CarouselSection } from "./CarouselSection";
import { HorizontalQueryListSection } from "./HorizontalQueryListSection";
import type { SectionProps } from "./SectionProps";

const styles = StyleSheet.create({
  banners: { alignItems: "center", paddingTop: 12, paddingHorizontal: PADDING_HORIZONTAL },
});

function draw({ section, ...props }: SectionProps) {
  if (section.layout === "Carousel") return <CarouselSection section={section} {...props} />;
  if (section.layout === "InfoBar") {
    return <HeadLineAnnouncement items={section.items} filterName={props.filterName} />;
  }
  if (section.layout !== "LandingBanner") return null;
  return (
    <View style={styles.banners}>
      <ARPGBanner isVisible={props.isVisible} />
      <WelcomeMissionPlace />
    </View>
  );
}

/** One section of a page, as the server describes it. One of another kind is left out. */
export function StoryHomeBFFSectionRenderer(props: SectionProps) {
  const { section, filterName, isVisible, onSectionLayout } = props;
  if (section.layout === "HeroBanner") {
    return (
      <HeroBannerSection
        sectionId={section._id}
        filterName={filterName}
        items={section.items ?? []}
        isVisible={isVisible}
        featureName="character"
        recoId={section.recoId}
        modelName={section.modelName}
        onSectionLayout={onSectionLayout}
      />
    );
  }
  if (section.type === "CharacterRanking" && section.layout === "Carousel") {
    return <HorizontalQueryListSection {...props} />;
  }
  const content = draw(props);
  if (!content) return null;
  return (
    <View
      onLayout={({ nativeEvent }) =>
        onSectionLayout?.(section._id, nativeEvent.layout.y, nativeEvent.layout.height)
      }
    >
      {content}
    </View>
  );
}
