/*
 * Supplies the frame of a series page: the top bar, the tab strip and the scroll view around the
 * content. The caller owns the active tab and the loaded data, and gets changes through callbacks.
 * The only state kept here is the scroll view's measurements, which decide when to ask for more
 * items. Scroll, layout and size events also go on to impression tracking.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis-vertical";
import Share2 from "lucide-react-native/icons/share-2";
import { type ReactNode, type RefObject, useRef } from "react";
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Tabs } from "@/components/common/design/Tabs";
import { TabsItem } from "@/components/common/design/TabsItem";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useImpressionTrackingContext } from "@/components/common/impressions/ImpressionTrackingProvider";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";

type DetailTopBarProps = { onPressShare: () => void; onPressMore: () => void };

export function DetailTopBar({ onPressShare, onPressMore }: DetailTopBarProps) {
  // Each label serves as the React key and as the accessible name of its button, so labels must
  // differ.
  const icons = [
    { label: "공유", Icon: Share2, onPress: onPressShare },
    { label: "더보기", Icon: Ellipsis, onPress: onPressMore },
  ];
  return (
    <TopNavigation
      title="시리즈"
      back
      RightElement={
        <HStack gap={16}>
          {icons.map(({ label, Icon, onPress }) => (
            <ThemedIcon.Pressable
              key={label}
              role="button"
              aria-label={label}
              color="lineGray1"
              width={24}
              hitSlop={hitSlop.small}
              onPress={onPress}
            >
              <Icon />
            </ThemedIcon.Pressable>
          ))}
        </HStack>
      }
    />
  );
}

/**
 * Source of both the type and the runtime check. A new value also needs a TabsItem and a scene
 * prop named after it, such as "fanfic" with fanficScene.
 */
const TABS = ["original", "fanfic", "worldview"] as const;

/** The series' stories, fan fiction and worldview. */
export type SeriesActiveTab = (typeof TABS)[number];

/**
 * The cast widens the tuple to plain strings, because includes on the literal type would not
 * accept an arbitrary string.
 */
const isSeriesActiveTab = (value: string): value is SeriesActiveTab =>
  (TABS as readonly string[]).includes(value);

type SeriesTabsProps = {
  showFanficSurface: boolean;
  activeTab: SeriesActiveTab;
  onChangeTab: (tab: SeriesActiveTab) => void;
  originalScene: ReactNode;
  fanficScene: ReactNode;
  worldviewScene: ReactNode;
};

const tabsStyles = StyleSheet.create({ bar: { borderBottomWidth: 1 } });

export function SeriesTabs({ showFanficSurface, activeTab, onChangeTab, ...scenes }: SeriesTabsProps) {
  const { colors } = useColors();
  // Without the fan fiction surface there is no tab strip, and the original scene is shown
  // whatever activeTab holds.
  if (!showFanficSurface) return scenes.originalScene;
  return (
    <>
      <View style={[tabsStyles.bar, { borderBottomColor: colors.border }]}>
        <Tabs
          initialValue={activeTab}
          onValueChange={(value) => {
            // Tabs reports a plain string, so the check narrows it to a known tab, and other
            // values are ignored.
            if (isSeriesActiveTab(value)) onChangeTab(value);
          }}
        >
          <TabsItem value="original" label="작품" />
          <TabsItem value="fanfic" label="2차 창작" />
          <TabsItem value="worldview" label="세계관" />
        </Tabs>
      </View>
      {scenes[`${activeTab}Scene`]}
    </>
  );
}

type SeriesScrollViewProps = {
  scrollRef: RefObject<ScrollView | null>;
  children?: ReactNode;
  onEndReached: () => void;
};

/** Loads the next page when less than this share of the viewport remains below. */
const END_THRESHOLD = 0.6;

/**
 * Lets short content grow to the height of the window, so that children can fill the space.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });

/** Scrolls the whole page and loads more near its end, also if the content doesn't fill the window. */
export function SeriesScrollView({ scrollRef, children, onEndReached }: SeriesScrollViewProps) {
  const { handleScroll, handleLayout, handleContentSizeChange } = useImpressionTrackingContext();
  // A ref and not state, because these numbers change with each scroll event and must not cause a
  // render.
  const position = useRef({ top: 0, visible: 0, total: 0 });

  // Merges one measurement and checks the distance to the end. With a viewport of 800 and content
  // of 2000, the limit is 480, so loading starts once top reaches 720. Nothing happens before the
  // first layout, while visible is 0. The callback runs on each event within the limit, so
  // onEndReached must cope with repeated calls.
  function updatePosition(change: Partial<typeof position.current>) {
    Object.assign(position.current, change);
    const { top, visible, total } = position.current;
    if (visible > 0 && total - top - visible <= END_THRESHOLD * visible) onEndReached();
  }
  return (
    <ScrollView
      ref={scrollRef}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      contentContainerStyle={styles.content}
      onScroll={(event) => {
        handleScroll(event);
        const { contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent = event.nativeEvent;
        updatePosition({
          top: contentOffset.y,
          visible: layoutMeasurement.height,
          total: contentSize.height,
        });
      }}
      onLayout={(event) => {
        // Layout and size changes run the check too, since a page shorter than the window may
        // never send a scroll event.
        handleLayout(event);
        updatePosition({ visible: event.nativeEvent.layout.height });
      }}
      onContentSizeChange={(width, height) => {
        // Content that grew but still ends near the viewport triggers the next load from here,
        // without any scrolling.
        handleContentSizeChange(width, height);
        updatePosition({ total: height });
      }}
    >
      {children}
    </ScrollView>
  );
}
