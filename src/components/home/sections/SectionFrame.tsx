import type { ReactNode } from "react";
import { View } from "react-native";
import { HeroBannerSection } from "@/components/home/hero/HeroBannerSection";
import type { AnyHomeSection } from "@/features/home/records";

type Props = {
  section: AnyHomeSection;
  filterName: string;
  featureName: string;
  isVisible: boolean;
  onSectionLayout?: (sectionId: string, top: number, height: number) => void;
  /** What each home draws in its own way. Without it the section is left out. */
  children: ReactNode;
};

/** One section of a home page, which tells its place. Large banners are the same on all homes. */
export function SectionFrame({
  section,
  filterName,
  featureName,
  isVisible,
  onSectionLayout,
  children,
}: Props) {
  if (section.layout === "HeroBanner") {
    return (
      <HeroBannerSection
        sectionId={section._id}
        filterName={filterName}
        items={section.items ?? []}
        isVisible={isVisible}
        featureName={featureName}
        recoId={section.recoId}
        modelName={section.modelName}
        onSectionLayout={onSectionLayout}
      />
    );
  }
  if (!children) return null;
  return (
    <View onLayout={({ nativeEvent: { layout } }) => onSectionLayout?.(section._id, layout.y, layout.height)}>
      {children}
    </View>
  );
}
