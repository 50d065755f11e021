/*
 * Shows the tab view with real pages in several configurations. Page components are generated at
 * module load from label tables, one set for the dark theme and one for the light. At render time
 * each configuration picks the set that fits `isDark`, joins it with its routes through
 * `createTabConfig` and adds its own view options. Routes and pages meet by key, so the keys in
 * the label tables and in the route lists have to agree.
 */
import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { CodeBlock, Sections, SubSectionTitle } from "@/components/common/design/examples/frame/parts";
import { createTabConfig } from "@/components/common/design/TabBar";
import { TabView } from "@/components/common/design/TabView";
import { Typo } from "@/components/common/design/Typo";

/**
 * Holds what does not depend on the theme. The background and text colours are merged in by each
 * generated page.
 */
const createTabSceneStyles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, padding: 16 },
  note: { opacity: 0.7, textAlign: "center" },
});

/**
 * Returns a new component, not an element, with the label and colours fixed in its closure. Each
 * call gives a different component type, which React treats as unrelated to earlier ones, so it
 * must not be called during render.
 */
const createTabScene = (label: string, backgroundColor: string, color: string) =>
  function TabScene() {
    return (
      <View style={[createTabSceneStyles.page, { backgroundColor }]}>
        <Typo size="xl" weight="bold" style={{ color }}>
          {label}
        </Typo>
        <Typo size="sm" weight="regular" style={[createTabSceneStyles.note, { color }]}>
          탭 콘텐츠 영역입니다. 스와이프하거나 탭을 눌러 이동할 수 있습니다.
        </Typo>
      </View>
    );
  };

/**
 * Shown to the reader as plain text; the scenes and hooks named in it are not executed.
 */
const code = `
import { type SceneProps, type TabRoute, TabView } from "@orvane/design-system";

// Scene 컴포넌트 정의
const FirstTab = ({ route }: SceneProps) => <Typo>첫 번째 탭</Typo>;
const SecondTab = ({ route }: SceneProps) => <Typo>두 번째 탭</Typo>;

// 기본 사용법
function MyScreen() {
  const routes: TabRoute[] = [
    { key: "first", title: "첫 번째" },
    { key: "second", title: "두 번째", essential: true },
  ];
  return <TabView routes={routes} scenes={{ first: FirstTab, second: SecondTab }} />;
}

// 스크롤 가능한 탭
<TabView routes={routes} scenes={scenes} tabBarProps={{ scrollEnabled: true }} />

// 컴팩트 모드
<TabView routes={routes} scenes={scenes} compact />

// 커스텀 타이포그래피
<TabView
  routes={routes}
  scenes={scenes}
  tabBarProps={{ typoStyle: { size: "sm", weight: "medium" } }}
/>

// 인디케이터 숨김
<TabView routes={routes} scenes={scenes} tabBarProps={{ showIndicator: false }} />
`;

/**
 * These three keys are the ones `name` gives its routes. Change them in both places together, or a
 * tab has no page under its key.
 */
const NUMBERED = { first: "첫 번째 탭", second: "두 번째 탭", third: "세 번째 탭" };
/**
 * Used twice, for the page components and for the routes of the scrollable sample, so those two
 * cannot drift apart.
 */
const FEED = {
  all: "전체",
  popular: "인기",
  new: "최신",
  following: "팔로잉",
  recommended: "추천",
  trending: "트렌딩",
};
/**
 * Both themes must keep the same shape, because `paint` is typed after `dark`. `pages` must not be
 * empty: the index is taken modulo its length.
 */
const SHADES = {
  dark: { text: "#FAFAFA", pages: ["#1A1A1A", "#1F1F1F", "#242424"] },
  light: { text: "#171717", pages: ["#F5F5F5", "#EFEFEF", "#E8E8E8"] },
};

/**
 * Builds one page component per label and theme, under the label's key. Shades repeat when there
 * are more labels than colours: in `FEED`, "following" has index 3, and 3 % 3 is 0, so it gets the
 * first shade again, #1A1A1A in dark. The result is indexed by plain strings, so the compiler does
 * not notice a misspelled route key.
 */
function createScenes(labels: Record<string, string>) {
  const paint = ({ text, pages }: typeof SHADES.dark) =>
    Object.fromEntries(
      Object.entries(labels).map(([key, label], index) => [
        key,
        createTabScene(label, pages[index % pages.length] as string, text),
      ]),
    );
  return { dark: paint(SHADES.dark), light: paint(SHADES.light) };
}

// Created once: new components would remount the pages.
const numbered = createScenes(NUMBERED);
/**
 * Also kept at module level, for the same reason as `numbered`.
 */
const feed = createScenes(FEED);

type Props = ComponentProps<typeof TabView>;
/**
 * `scenes` is a pair of dark and light sets, not the single set that a tab view receives; the
 * choice between them is made at render time. The other options are limited to `compact` and
 * `tabBarProps`.
 */
type Example = { subTitle: string; routes: Props["routes"]; scenes?: typeof numbered } & Partial<
  Pick<Props, "compact" | "tabBarProps">
>;

/**
 * Makes three routes with fixed keys and free titles, so samples with different tab titles can
 * share the pages in `numbered`.
 */
const name = (first: string, second: string, third: string) => [
  { key: "first", title: first },
  { key: "second", title: second },
  { key: "third", title: third },
];

/**
 * Entries without `scenes` fall back to `numbered`, which works because their routes come from
 * `name`. An entry with other keys, such as the scrollable one, has to bring its own set. The
 * essential mark is computed from the key: "second" in one sample, "popular" and "recommended" in
 * the other.
 */
const VIEWS: Record<string, Example> = {
  "Basic TabView": { subTitle: "기본 TabBar 스타일", routes: name("첫 번째", "두 번째", "세 번째") },
  "Essential Icon": {
    subTitle: "필수 표시(*) 아이콘이 있는 탭",
    routes: name("일반 탭", "필수 탭", "선택 탭").map((route) => ({
      ...route,
      essential: route.key === "second",
    })),
  },
  "Compact Tabs": {
    subTitle: "컴팩트 모드 (auto width)",
    routes: name("탭 1", "탭 2", "탭 3"),
    compact: true,
  },
  "Scrollable Tabs": {
    subTitle: "스크롤 가능한 다중 탭",
    routes: Object.entries(FEED).map(([key, title]) => ({
      key,
      title,
      essential: key === "popular" || key === "recommended",
    })),
    scenes: feed,
    tabBarProps: { scrollEnabled: true },
  },
  "Custom Typography": {
    subTitle: "커스텀 타이포그래피 스타일",
    routes: name("작은 탭", "작은 탭 2", "작은 탭 3"),
    tabBarProps: { typoStyle: { fontColor: "brand", size: "sm", weight: "medium" } },
  },
  "No Indicator": {
    subTitle: "인디케이터 숨김",
    routes: name("탭 A", "탭 B", "탭 C"),
    tabBarProps: { showIndicator: false },
  },
};

/**
 * The pages use `flex: 1` and have no height of their own, so the box gives them a fixed space to
 * fill.
 */
const styles = StyleSheet.create({
  box: { height: 250, borderWidth: 1, borderColor: "#E5E5E5", borderRadius: 12, overflow: "hidden" },
});

function TabViewExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  // Changing the theme swaps the whole set of page components, so the pages are mounted afresh
  // then, while other renders reuse them. `view` is spread after the generated config and wins if
  // both set the same prop.
  const views = Object.entries(VIEWS).map(([title, { subTitle, routes, scenes = numbered, ...view }]) => [
    title,
    <View key={title}>
      <SubSectionTitle title={subTitle} isDark={isDark} />
      <View style={styles.box}>
        <TabView {...createTabConfig(routes, scenes[isDark ? "dark" : "light"])} {...view} />
      </View>
    </View>,
  ]);
  return (
    <ExampleScroll {...props}>
      <Sections
        isDark={isDark}
        sections={{
          ...Object.fromEntries(views),
          "Code Example": <CodeBlock isSmall code={code} isDark={isDark} />,
        }}
      />
    </ExampleScroll>
  );
}

export const TabViewExampleScreen = createExampleScreen(TabViewExampleContent);
