/*
 * Lays out a banner and one or two tabs in a single scroll view, with a button floating over it
 * that leads back to the top. The tabs don't scroll by themselves: they report their measured
 * heights through a context, and the tab area is given the height of the active one. The active
 * key is shared through a second context, so a tab can tell whether it has focus. The scroll
 * offset and the current tab also live in shared values, which drive the button's fade without a
 * React render.
 */
import ArrowUpToLine from "lucide-react-native/icons/arrow-up-to-line";
import { useEffect, useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { IconButton } from "@/components/common/design/IconButton";
import { createTabConfig } from "@/components/common/design/TabBar";
import { TabView } from "@/components/common/design/TabView";
import { Image } from "@/components/common/images/Image";
import { useImpressionByOpacity } from "@/components/common/impressions/useImpressionByOpacity";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { STORY_INFO_TABLET_MIN_WIDTH } from "@/components/common/layouts/measures";
import { logReferral } from "@/features/referral/referral";
import { REFERRAL_IMAGE_URL } from "@/services/links/images";
import { CodeInputTab } from "./CodeInputTab";
import { MyCodeTab } from "./MyCodeTab";
import { ActiveTabContext, type ReferralTabKey, TabHeightContext } from "./tabParts";

/**
 * Full size of the banner picture. In narrow windows only the ratio of the two numbers counts.
 */
const BANNER_WIDTH = 375;
const BANNER_HEIGHT = 160;
const BANNER_LABEL = "친구랑 같이 오면 둘 다 페빗!";

const bannerStyles = StyleSheet.create({
  box: {
    height: BANNER_HEIGHT,
    marginHorizontal: 16,
    borderRadius: 12,
    backgroundColor: "#EC394E",
    alignItems: "center",
    overflow: "hidden",
  },
});

function InviteBanner() {
  const { width } = useWindowFrame();
  if (width < STORY_INFO_TABLET_MIN_WIDTH) {
    // Keeps the ratio of 375 to 160 across the full width: 390 gives 390 * 160 / 375 = 166.4.
    const height = (width * BANNER_HEIGHT) / BANNER_WIDTH;
    return (
      <Image
        uri={REFERRAL_IMAGE_URL.BANNER}
        width={width}
        height={height}
        accessibilityLabel={BANNER_LABEL}
      />
    );
  }
  // In wide windows the picture stays at full size in the middle, and the box's own colour fills
  // the space on both sides.
  return (
    <View style={bannerStyles.box}>
      <Image
        uri={REFERRAL_IMAGE_URL.BANNER}
        width={BANNER_WIDTH}
        height={BANNER_HEIGHT}
        accessibilityLabel={BANNER_LABEL}
      />
    </View>
  );
}

type ScrollToTopButtonProps = {
  scrollY: SharedValue<number>;
  /**
   * A flag kept as a number: 1 on the user's own code tab, 0 on the other.
   */
  isOnMyCodeTab: SharedValue<number>;
  onPress: () => void;
};

const SCROLL_TO_TOP_THRESHOLD = 800;
/**
 * For this long after mounting the button stays hidden, however far the page is scrolled.
 */
const SETTLING_MS = 300;
const FADE = { duration: 150 };
const BUTTON_MARGIN = 20;
const IS_WEB = Platform.OS === "web";

const buttonStyles = StyleSheet.create({ container: { position: "absolute", right: BUTTON_MARGIN } });

function ScrollToTopButton({ scrollY, isOnMyCodeTab, onPress }: ScrollToTopButtonProps) {
  const { bottom } = useSafeAreaInsets();
  const isSettled = useSharedValue(0);
  const opacity = useSharedValue(0);
  // The cleanup stops the timer when the button unmounts before it has fired.
  useEffect(() => {
    const timer = setTimeout(() => isSettled.set(1), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [isSettled]);
  // Before settling, the opacity is set to 0 with no animation. Afterwards it moves toward 1 or 0
  // over 150 ms. The comparison is strict, so an offset of exactly 800 still hides the button and
  // 801 shows it.
  useAnimatedReaction(
    () => isSettled.get() === 1 && isOnMyCodeTab.get() === 1 && scrollY.get() > SCROLL_TO_TOP_THRESHOLD,
    (isSeen) => opacity.set(isSettled.get() ? withTiming(isSeen ? 1 : 0, FADE) : 0),
  );
  // The tab type can be fixed because the button appears on the own code tab alone.
  const log = (name: "imp_scroll_to_top_btn" | "click_scroll_to_top_btn", id?: string) =>
    logReferral(name, { imp_id: id, tab_type: "inv_code_tab" });
  const impression = useImpressionByOpacity(opacity, (id) => log("imp_scroll_to_top_btn", id));
  // Touches follow the opacity: at 0 they pass through to the content underneath, while a button
  // halfway through its fade can still be pressed.
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    pointerEvents: opacity.get() > 0 ? ("auto" as const) : ("none" as const),
    // On web, removes the hidden button from the tab order.
    ...(IS_WEB && { visibility: opacity.get() > 0 ? "visible" : "hidden" }),
  }));

  return (
    <Animated.View style={[buttonStyles.container, { bottom: bottom + BUTTON_MARGIN }, style]}>
      <IconButton
        icon={ArrowUpToLine}
        variant="outline"
        size="medium"
        accessibilityLabel="맨 위로"
        onPress={() => {
          // Logged first, so the impression id is read before the scroll that will make the button
          // fade out.
          log("click_scroll_to_top_btn", impression.current);
          onPress();
        }}
      />
    </Animated.View>
  );
}

type ReferralContentProps = { isEligible: boolean; initialKey: ReferralTabKey };

const TAB_BAR_HEIGHT = 48;
const { routes, scenes } = createTabConfig(
  [
    { key: "myCode", title: "내 초대 코드" },
    { key: "codeInput", title: "추천인 입력" },
  ],
  { myCode: MyCodeTab, codeInput: CodeInputTab },
);
/**
 * Users who aren't eligible get the first tab alone, with the tab bar hidden.
 */
const ownRoutes = routes.slice(0, 1);
/**
 * Must list the keys in the same order as the routes above, because it turns tab indexes into keys
 * and the first key into an index.
 */
const TAB_KEYS: ReferralTabKey[] = ["myCode", "codeInput"];

const contentStyles = StyleSheet.create({ bar: { height: TAB_BAR_HEIGHT } });

/** The banner and the tabs share one scroll view, which needs each tab's height. */
export function ReferralContent({ isEligible, initialKey }: ReferralContentProps) {
  // Fixed at the first render. A later change of initialKey neither moves the tabs nor alters the
  // fallback height below.
  const [firstKey] = useState(initialKey);
  const [activeKey, setActiveKey] = useState(firstKey);
  // Fills up as the tabs are laid out, so a key can be missing.
  const [heights, setHeights] = useState<Partial<Record<ReferralTabKey, number>>>({});
  const [containerHeight, setContainerHeight] = useState(0);
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useSharedValue(0);
  const isOnMyCodeTab = useSharedValue(firstKey === "myCode" ? 1 : 0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  // Returning the same object for an unchanged height lets React skip the update. A new object
  // each time would let layout and render set each other off again and again.
  const reportHeight = (key: ReferralTabKey, height: number) =>
    setHeights((known) => (known[key] === height ? known : { ...known, [key]: height }));
  // A tab that was just opened may not be measured yet. Until it is, the area keeps the first
  // tab's height, or 0 before any report.
  const bodyHeight = heights[activeKey] ?? heights[firstKey] ?? 0;
  // The tab bar lies inside this area, so its 48 is added when shown. A body of 900 gives 948; in
  // a container 1000 high the area becomes 1000, so a short tab still fills the view below the
  // banner.
  const height = Math.max(bodyHeight + (isEligible ? TAB_BAR_HEIGHT : 0), containerHeight);

  // Keeps the rendered key and the shared flag in step, then logs the page view. The flag has to
  // change here too, or the button would go on following the tab that was left.
  function changeTab(index: number) {
    setActiveKey(TAB_KEYS[index] ?? "myCode");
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
                initialIndex={TAB_KEYS.indexOf(firstKey)}
                onIndexChange={changeTab}
                tabBarVisible={isEligible}
                tabBarProps={{ containerStyle: contentStyles.bar }}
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
