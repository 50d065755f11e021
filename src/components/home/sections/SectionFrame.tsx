/*
 * Holds the outer parts that home sections share. SectionFrame draws hero banners by itself, wraps
 * other content in a view that reports its position and height, and drops sections without
 * content. Header is the title row that sections place inside such a frame, with tags beside the
 * title and an arrow to the full list.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { HOME_SECTION_HEADER_HEIGHT, PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { HeroBannerSection } from "@/components/home/hero/HeroBannerSection";
import type { AnyHomeSection } from "@/features/home/records";

type Props = {
  section: AnyHomeSection;
  filterName: string;
  featureName: string;
  isVisible: boolean;
  onSectionLayout?: (sectionId: string, top: number, height: number) => void;
  /** Without children the section is skipped. */
  children: ReactNode;
};

/** Reports the layout of a home section. Hero banners are the same in all homes. */
export function SectionFrame({
  section,
  filterName,
  featureName,
  isVisible,
  onSectionLayout,
  children,
}: Props) {
  // This test must come before the one for children: a hero banner is drawn from the section's own
  // items and ignores children, so it appears even when the caller passes null. It also gets
  // onSectionLayout directly, as it skips the measuring view below.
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
  // Tests the element that was passed, not what it will render. A component that later returns
  // null still counts as a child and gets a measured frame.
  if (!children) return null;
  // layout.y is relative to the direct parent, so the reported tops can be compared only among
  // frames that share one parent.
  return (
    <View onLayout={({ nativeEvent: { layout } }) => onSectionLayout?.(section._id, layout.y, layout.height)}>
      {children}
    </View>
  );
}

type HeaderTagItemProps = { name: string; onPressTag?: (name: string) => void };

/**
 * The slop widens the touch area above and below but not sideways, where the neighbouring tag is
 * just 4 away.
 */
const HeaderTagItem = ({ name, onPressTag }: HeaderTagItemProps) => (
  <Pressable role="link" pressedEffect hitSlop={{ top: 8, bottom: 8 }} onPress={() => onPressTag?.(name)}>
    <Typo size="lg" weight="semibold" fontColor="brand" numberOfLines={1}>
      {name}
    </Typo>
  </Pressable>
);

type HeaderProps = {
  title?: string;
  tags?: string[];
  hasMore?: boolean;
  /** Horizontal padding. */
  inset?: number;
  onPressTag?: (name: string) => void;
  onPressMore?: () => void;
};

/**
 * The start block takes the width that the arrow leaves over. Title and tags may both shrink
 * inside it, and tags that still don't fit are cut off instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  row: {
    height: HOME_SECTION_HEADER_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
  },
  start: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  title: { flexShrink: 1 },
  tags: { flexShrink: 1, flexDirection: "row", gap: 4, overflow: "hidden" },
});

/** Title and tags of a home section, with a link to the full list. */
export function Header({
  title,
  tags,
  hasMore = true,
  inset = PADDING_HORIZONTAL,
  onPressTag,
  onPressMore,
}: HeaderProps) {
  // The arrow needs both hasMore and onPressMore. As hasMore is true by default, leaving out the
  // handler is enough to hide it. Tag keys are made from title and name, so a name may occur once
  // per header.
  return (
    <View style={[styles.row, { paddingHorizontal: inset }]}>
      <View style={styles.start}>
        <Typo size="lg" weight="semibold" numberOfLines={1} role="heading" style={styles.title}>
          {title}
        </Typo>
        {tags && (
          <View style={styles.tags}>
            {tags.map((name) => (
              <HeaderTagItem key={`${title}-${name}`} name={name} onPressTag={onPressTag} />
            ))}
          </View>
        )}
      </View>
      {hasMore && onPressMore && (
        <ThemedIcon.Pressable
          role="link"
          aria-label={`${title} 더 보기`}
          hitSlop={10}
          onPress={onPressMore}
          width={20}
          height={20}
          color="lineGray2"
        >
          <ChevronRight />
        </ThemedIcon.Pressable>
      )}
    </View>
  );
}
