/*
 * Shows tab components with pages, with icons and badges, and as a bare selector. Small builders
 * turn names into tab records whose page comes from a render function, and the examples differ
 * mainly in the records and props they receive. The app tabs and the standalone bar write to one
 * index, which only the bar reads back.
 */
import Sparkles from "lucide-react-native/icons/sparkles";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { createTabConfig } from "@/components/common/design/createTabConfig";
import { TabBarStandalone } from "@/components/common/design/TabBarStandalone";
import { Tabs } from "@/components/common/design/Tabs";
import { TabsItem } from "@/components/common/design/TabsItem";
import { TabView } from "@/components/common/design/TabView";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Tabs as AppTabs } from "@/components/common/tabs/Tabs";
import { Example } from "../Example";

const styles = StyleSheet.create({
  pager: { height: 200 },
  wide: { width: 900, height: 48, justifyContent: "center" },
});

const GENRES = ["로맨스", "판타지", "무협", "일상", "스릴러", "역사"];

/**
 * Nests a horizontal scroller in a vertical one. The shelf's content is 900 wide, so it overflows
 * in narrower pagers and gives sideways drags inside a page something to move.
 */
function Page({ name }: { name: string }) {
  return (
    <ScrollView>
      <Typo p={12}>{name} 이야기</Typo>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} testID={`${name}-shelf`}>
        <View style={styles.wide}>
          <Typo ph={12}>옆으로 넘기는 책장</Typo>
        </View>
      </ScrollView>
      {GENRES.map((genre) => (
        <Typo key={genre} p={12}>
          {name} 속의 {genre}
        </Typo>
      ))}
    </ScrollView>
  );
}

/**
 * Uses the name as both key and title, so names in one list must be distinct. The page element is
 * created only when the render function is called.
 */
const toTab = (name: string) => ({ key: name, title: name, renderComponent: () => <Page name={name} /> });
const TABS = GENRES.slice(0, 4).map(toTab);
/**
 * Gives the first three tabs one special case each: an icon at index 0, a badge of 0 at index 1
 * and an error at index 2. The badge is the number 0 and not undefined, so a truthiness test would
 * treat it as missing.
 */
const ICON_TABS = GENRES.map((name, index) => ({
  ...toTab(name),
  leftIcon: index === 0 && (
    <ThemedIcon width={16}>
      <Sparkles />
    </ThemedIcon>
  ),
  badge: index === 1 ? 0 : undefined,
  error: index === 2,
}));

const config = createTabConfig(
  [
    { key: "all", title: "전체" },
    { key: "new", title: "신작", essential: true },
  ],
  { all: () => <Page name="전체" />, new: () => <Page name="신작" /> },
);

export function TabExamples() {
  // Each press of the button lowers it by one and wraps at the end: 4, 3, 2, 1, then 4 again, so
  // at least one tab remains.
  const [count, setCount] = useState(TABS.length);
  const [index, setIndex] = useState(0);
  // Holds the last value the selector reported. It starts at "a", the first item's value, because
  // no report has arrived yet.
  const [chosen, setChosen] = useState("a");
  // Marks the second tab as updated while at least two remain. The spread copies each record, so
  // the list shared at module level is not changed.
  const tabs = TABS.slice(0, count).map((tab, place) => ({ ...tab, hasUpdate: place === 1 }));
  return (
    <>
      <Example title="Tabs (app)" column>
        <View style={styles.pager}>
          <AppTabs tabs={tabs} showTabSeparator onIndexChange={setIndex} />
        </View>
        <Button
          label="탭 줄이기"
          size="small"
          variant="outline"
          onPress={() => setCount(count > 1 ? count - 1 : TABS.length)}
        />
      </Example>
      <Example title="TabBarStandalone" column>
        <TabBarStandalone tabs={config.routes} currentIndex={index} onIndexChange={setIndex} />
      </Example>
      <Example title="TabView" column>
        <View style={styles.pager}>
          <TabView {...config} compact />
        </View>
      </Example>
      <Example title="Tabs, pill" column>
        <View style={styles.pager}>
          <Tabs tabs={ICON_TABS} variant="pill" lazy />
        </View>
      </Example>
      <Example title="Tabs, selector" column>
        <Tabs onValueChange={setChosen}>
          <TabsItem value="a" label="단축어" essentialIcon />
          <TabsItem value="b" label="내 정보" error />
          <TabsItem value="c" label="메모" />
        </Tabs>
        <Typo size="sm">{chosen}</Typo>
      </Example>
    </>
  );
}
