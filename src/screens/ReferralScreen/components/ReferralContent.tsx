/*
 * Puts the banner and the tab view into one scroll view, so that they move as a single page. Since
 * the tab view needs a set height inside a scroll view, each tab reports its own through
 * TabHeightContext, and the active tab's height sizes the container. Changing tabs updates React
 * state for the layout and a shared value for the scroll-to-top button, which also follows the
 * scroll offset. Users who aren't eligible get the first tab alone, without a tab bar.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";
import { createTabConfig } from "@/components/common/design/createTabConfig";
import { TabView } from "@/components/common/design/TabView";
import { layout } from "@/components/common/layouts/layout";
import { logReferral } from "../logReferral";
import { ActiveTabContext, type ReferralTabKey, TabHeightContext } from "../tabContexts";
import { CodeInputTab } from "./CodeInputTab";
import { InviteBanner } from "./InviteBanner";
import { MyCodeTab } from "./MyCodeTab";
import { ScrollToTopButton } from "./ScrollToTopButton";

type Props = { isEligible: boolean; initialKey: ReferralTabKey };

/**
 * Used for the bar's style and in the height sum below; if the two differed, the end of a tab
 * would be cut off or leave a gap.
 */
const TAB_BAR_HEIGHT = 48;
const { routes, scenes } = createTabConfig(
  [
    { key: "myCode", title: "내 초대 코드" },
    { key: "codeInput", title: "추천인 입력" },
  ],
  { myCode: MyCodeTab, codeInput: CodeInputTab },
);
/**
 * Relies on myCode being the first route.
 */
const ownRoutes = routes.slice(0, 1);
/**
 * Must keep the order of the routes above, as it translates between tab keys and the indexes
 * TabView works with.
 */
const KEYS: ReferralTabKey[] = ["myCode", "codeInput"];

const styles = StyleSheet.create({ bar: { height: TAB_BAR_HEIGHT } });

/** The banner and the tabs scroll together. */
export function ReferralContent({ isEligible, initialKey }: Props) {
  // Holds the first value for the life of the component, so a later change of initialKey moves
  // neither the starting index nor the fallback height.
  const [firstKey] = useState(initialKey);
  const [activeKey, setActiveKey] = useState(firstKey);
  const [heights, setHeights] = useState<Partial<Record<ReferralTabKey, number>>>({});
  const [containerHeight, setContainerHeight] = useState(0);
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useSharedValue(0);
  // A number in a shared value, 1 or 0, so that animation code can read it without a render.
  const isOnMyCodeTab = useSharedValue(firstKey === "myCode" ? 1 : 0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  // Returning the same object for an unchanged height lets React skip the update, so repeated
  // layout events don't cause needless renders.
  const reportHeight = (key: ReferralTabKey, height: number) =>
    setHeights((known) => (known[key] === height ? known : { ...known, [key]: height }));
  // A tab not yet measured borrows the first tab's height, which keeps the page from collapsing
  // during a switch.
  const bodyHeight = heights[activeKey] ?? heights[firstKey] ?? 0;
  // A body of 900 with the tab bar makes 948. A body of 500 without the bar in a container of 700
  // is raised to 700, so a short tab still fills the view.
  const height = Math.max(bodyHeight + (isEligible ? TAB_BAR_HEIGHT : 0), containerHeight);

  function changeTab(index: number) {
    // An index outside KEYS falls back to myCode.
    setActiveKey(KEYS[index] ?? "myCode");
    isOnMyCodeTab.set(index === 0 ? 1 : 0);
    logReferral("view_referral_page", { tab_type: index === 1 ? "code_input_tab" : "inv_code_tab" });
  }

  return (
    <View style={layout.flex} onLayout={({ nativeEvent }) => setContainerHeight(nativeEvent.layout.height)}>
      <Animated.ScrollView
        ref={scroller}
        onScroll={handleScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <InviteBanner />
        <ActiveTabContext value={activeKey}>
          <TabHeightContext value={reportHeight}>
            <View style={{ height }}>
              <TabView
                routes={isEligible ? routes : ownRoutes}
                scenes={scenes}
                initialIndex={KEYS.indexOf(firstKey)}
                onIndexChange={changeTab}
                tabBarVisible={isEligible}
                tabBarProps={{ containerStyle: styles.bar }}
              />
            </View>
          </TabHeightContext>
        </ActiveTabContext>
      </Animated.ScrollView>
      <ScrollToTopButton
        scrollY={scrollY}
        isOnMyCodeTab={isOnMyCodeTab}
        onPress={() => scroller.current?.scrollTo({ y: 0, animated: true })}
      />
    </View>
  );
}
