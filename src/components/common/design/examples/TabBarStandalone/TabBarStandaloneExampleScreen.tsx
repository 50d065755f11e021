/*
 * Shows the tab bar used on its own, without pages attached, in one section per configuration. A
 * table maps each section title to a subtitle and the bar's props; the content component splits
 * the two, draws the subtitle and gives the rest to a wrapper that owns the selected index. Every
 * bar therefore keeps its own selection. A usage text closes the screen.
 */
import { type ComponentProps, useState } from "react";
import { View } from "react-native";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { CodeBlock, Sections, SubSectionTitle } from "@/components/common/design/examples/frame/parts";
import { TabBarStandalone } from "@/components/common/design/TabBarStandalone";

/**
 * Leaves out the two props that `LiveBar` supplies itself. Since the wrapper spreads its props
 * last, an index or handler in the table would override its state, and this type makes the
 * compiler reject one written there.
 */
type BarProps = Omit<ComponentProps<typeof TabBarStandalone>, "currentIndex" | "onIndexChange">;

/**
 * The key is the section title, and everything except `subTitle` is handed to the bar unchanged.
 * To show another configuration, add an entry here; no other code needs to change. Tab keys have
 * to be distinct within one entry but may repeat between entries, as "first" does, because each
 * bar is rendered separately.
 */
const BARS: Record<string, { subTitle: string } & BarProps> = {
  "Basic (2 Tabs)": {
    subTitle: "Standalone TabBar without TabView",
    tabs: [
      { key: "first", title: "First" },
      { key: "second", title: "Second" },
    ],
  },
  "Multi-tab (3 Tabs)": {
    subTitle: "3 tabs layout",
    tabs: [
      { key: "work", title: "Work" },
      { key: "feed", title: "Feed" },
      { key: "likes", title: "Likes" },
    ],
  },
  "Essential Icon": {
    subTitle: "Tab with essential (*) indicator",
    tabs: [
      { key: "normal", title: "Normal" },
      { key: "required", title: "Required", essential: true },
      { key: "optional", title: "Optional" },
    ],
  },
  Compact: {
    subTitle: "Auto width tabs",
    compact: true,
    tabs: [
      { key: "tab1", title: "Tab 1" },
      { key: "tab2", title: "Tab 2" },
      { key: "tab3", title: "Tab 3" },
    ],
  },
  "Custom Typography": {
    subTitle: "Custom typo style with brand color",
    typoStyle: { fontColor: "brand", size: "sm", weight: "medium" },
    tabs: [
      { key: "first", title: "Small Tab" },
      { key: "second", title: "Small Tab 2" },
    ],
  },
  "No Indicator": {
    subTitle: "Hidden indicator",
    showIndicator: false,
    tabs: [
      { key: "tabA", title: "Tab A" },
      { key: "tabB", title: "Tab B" },
    ],
  },
};

/**
 * Displayed as text and not compiled, so it has to be kept in step with the tab bar's props by
 * hand.
 */
const code = `
import { TabBarStandalone } from "@orvane/design-system";

const TABS = [
  { key: "work", title: "Work" },
  { key: "feed", title: "Feed" },
];

function MyScreen() {
  const [tabIndex, setTabIndex] = useState(0);
  return (
    <VirtualizedScrollView stickyHeaderIndices={[1]}>
      <ProfileSection />
      <View bg="background">
        <TabBarStandalone currentIndex={tabIndex} onIndexChange={setTabIndex} tabs={TABS} />
      </View>
      {tabIndex === 0 ? <WorkTab /> : <FeedTab />}
    </VirtualizedScrollView>
  );
}
`;

/**
 * Selection is by position, not by key: it starts at 0, the first entry of `tabs`, so a
 * configuration needs at least one tab. The border belongs to the sample, and `overflow: "hidden"`
 * cuts the bar off at the rounded corners.
 */
function LiveBar(props: BarProps) {
  const [index, setIndex] = useState(0);
  return (
    <View style={{ borderWidth: 1, borderColor: "#E5E5E5", borderRadius: 12, overflow: "hidden" }}>
      <TabBarStandalone currentIndex={index} onIndexChange={setIndex} {...props} />
    </View>
  );
}

function TabBarStandaloneExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  // Destructuring takes `subTitle` away before the rest is spread, so it is not passed to the tab
  // bar as a prop. Each result is a pair of title and element for `Object.fromEntries`.
  const bars = Object.entries(BARS).map(([title, { subTitle, ...bar }]) => [
    title,
    <View key={title}>
      <SubSectionTitle title={subTitle} isDark={isDark} />
      <LiveBar {...bar} />
    </View>,
  ]);
  return (
    <ExampleScroll {...props}>
      <Sections
        isDark={isDark}
        sections={{
          ...Object.fromEntries(bars),
          "Code Example": <CodeBlock isSmall code={code} isDark={isDark} />,
        }}
      />
    </ExampleScroll>
  );
}

export const TabBarStandaloneExampleScreen = createExampleScreen(TabBarStandaloneExampleContent);
