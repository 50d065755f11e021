/*
 * Turns one section description into its component. draw picks the content by layout and type, and
 * SectionFrame around it measures the result or skips the section when draw gives null.
 */
import { StyleSheet, View } from "react-native";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ARPGBanner } from "@/components/home/notices/ARPGBanner";
import { HeadLineAnnouncement } from "@/components/home/notices/HeadLineAnnouncement";
import { WelcomeMissionPlace } from "@/components/home/notices/WelcomeMissionPlace";
import { CarouselSection } from "./CarouselSection";
import { HorizontalQueryListSection } from "./HorizontalQueryListSection";
import { SectionFrame } from "./SectionFrame";
import type { SectionProps } from "./SectionProps";

const styles = StyleSheet.create({
  banners: { alignItems: "center", paddingTop: 12, paddingHorizontal: PADDING_HORIZONTAL },
});

/**
 * Called as a plain function, not used as a component. Its null thus reaches SectionFrame as
 * missing children; an element would count as content and get an empty frame.
 */
function draw({ section, ...props }: SectionProps) {
  // The ranking is also a Carousel, so it has to be matched before the general Carousel line,
  // which would otherwise take it.
  if (section.layout === "Carousel" && section.type === "CharacterRanking") {
    return <HorizontalQueryListSection section={section} {...props} />;
  }
  if (section.layout === "Carousel") return <CarouselSection section={section} {...props} />;
  if (section.layout === "InfoBar" && section.type === "HeadLineAnnouncement") {
    return <HeadLineAnnouncement items={section.items} filterName={props.filterName} />;
  }
  // Everything but the welcome mission banner ends here, including layouts and types this function
  // doesn't list.
  if (section.layout !== "LandingBanner" || section.type !== "WelcomeMission") return null;
  return (
    <View style={styles.banners}>
      <ARPGBanner isVisible={props.isVisible} />
      <WelcomeMissionPlace />
    </View>
  );
}

/** One section of a page, as the server describes it. One of another kind is left out. */
export const StoryHomeBFFSectionRenderer = (props: SectionProps) => (
  <SectionFrame {...props} featureName="character">
    {draw(props)}
  </SectionFrame>
);
