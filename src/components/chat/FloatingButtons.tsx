/*
 * Stacks up to three round buttons at the right edge of a chat: an ending hint, a jump to the
 * oldest message and a jump to the newest. Scroll position and list sizes arrive as shared values,
 * getVisibleButtons turns them into two booleans, and those drive the opacities and offsets that
 * AnimatedPlace applies, so scrolling moves the buttons without a React render. The same opacities
 * feed the impression hooks, whose ids go out again with the clicks. A hidden scroll button stays
 * mounted; only isReadyToStream and isInputExpanded take the whole column away.
 */
import ArrowDown from "lucide-react-native/icons/arrow-down";
import ArrowUpToLine from "lucide-react-native/icons/arrow-up-to-line";
import Lightbulb from "lucide-react-native/icons/lightbulb";
import { type ReactElement, type ReactNode, useEffect } from "react";
import { Platform, StyleSheet, View } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useImpressionByOpacity } from "@/components/common/impressions/useImpressionByOpacity";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { Analytics } from "@/services/analytics/Analytics";

type FloatingButtonProps = {
  label: string;
  icon: ReactElement;
  iconSize?: number;
  onPress: () => void;
  /** Badge over the icon. */
  children?: ReactNode;
};

const buttonStyles = StyleSheet.create({ button: { padding: 8, borderRadius: 18, borderWidth: 1 } });

export function FloatingButton({ label, icon, iconSize = 20, onPress, children }: FloatingButtonProps) {
  const { colors } = useColors();
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      pressedEffect
      shadow="shadow-sm"
      onPress={onPress}
      style={[buttonStyles.button, { backgroundColor: colors.popover, borderColor: colors.border }]}
    >
      <ThemedIcon width={iconSize}>{icon}</ThemedIcon>
      {children}
    </Pressable>
  );
}

export const THRESHOLD = { MIN_DISTANCE_FROM_BOTTOM: 60, TO_RECENT_MESSAGE: 1800 };
const GAP = 12;
const ANIMATION_DURATION = 150;
const TRANSLATE_Y_DURATION = 300;
const BUTTON_HEIGHT = 34;
/**
 * Slide offsets are multiples of this 34 + 12 = 46. GAP is also the column's own gap, so a change
 * there moves both together.
 */
const STEP = BUTTON_HEIGHT + GAP;
const FIRST_LAYOUT_MS = 300;

type ScrollPosition = {
  /** From the newest end if the list is newest-first, else from the oldest. */
  scrollY: SharedValue<number>;
  contentHeight: SharedValue<number>;
  /** 0 before the first layout. */
  layoutHeight: SharedValue<number>;
  sortOrder: ChatMessageListSortOrder;
  /**
   * True hides both scroll buttons but leaves the hint, which then sits two steps lower.
   */
  hasInput: boolean;
};

/** Which scroll buttons to show at a scroll position. */
export function getVisibleButtons(
  scrollY: number,
  /** Distance to the other end. */
  rest: number,
  isNewestFirst: boolean,
) {
  "worklet";
  // Within 60 of the newest message neither button shows, whichever way the list is sorted. The
  // far distance then decides each button by how much lies between the reader and the end it leads
  // to.
  const { MIN_DISTANCE_FROM_BOTTOM: minDistance, TO_RECENT_MESSAGE: farDistance } = THRESHOLD;
  // The two distances swap roles with the sort order. Take 5000 of content, a height of 800 and
  // scrollY 100, so rest is 4100. Newest first, the reader is near the newest message: top is true
  // (100 >= 60, 4100 >= 1800) and bottom false (100 is not above 1800). Oldest first, the same
  // numbers give top false and bottom true.
  return isNewestFirst
    ? {
        top: scrollY >= minDistance && rest >= farDistance,
        bottom: scrollY > minDistance && scrollY > farDistance,
      }
    : { top: rest > minDistance && scrollY >= farDistance, bottom: rest > minDistance && rest > farDistance };
}

/** Opacity and offsets: visible buttons slide into the place of hidden ones. */
function useScrollButtons({ scrollY, contentHeight, layoutHeight, sortOrder, hasInput }: ScrollPosition) {
  // Holds both scroll buttons back for the first 300 ms after mount, even if the scroll position
  // already calls for them. As a shared value it reruns the derived value below without a render.
  const isSettled = useSharedValue(false);
  useEffect(() => {
    const timer = setTimeout(() => isSettled.set(true), FIRST_LAYOUT_MS);
    return () => clearTimeout(timer);
  }, [isSettled]);

  const isNewestFirst = sortOrder === ChatMessageListSortOrder.DESC;
  const visible = useDerivedValue(() => {
    const height = layoutHeight.get();
    // Before the first layout the height is 0, and rest would count the full content height as
    // still to be scrolled.
    if (hasInput || !isSettled.get() || height === 0) return { top: false, bottom: false };
    const rest = contentHeight.get() - scrollY.get() - height;
    return getVisibleButtons(scrollY.get(), rest, isNewestFirst);
  });
  // Derived booleans, so that each change starts one animation.
  const isTopShown = useDerivedValue(() => visible.get().top);
  const isBottomShown = useDerivedValue(() => visible.get().bottom);
  const fade = { duration: ANIMATION_DURATION };
  const slide = { duration: TRANSLATE_Y_DURATION };
  const topOpacity = useDerivedValue<number>(() => withTiming(isTopShown.get() ? 1 : 0, fade));
  const bottomOpacity = useDerivedValue<number>(() => withTiming(isBottomShown.get() ? 1 : 0, fade));
  // A button counts as gone once its opacity is 0.5 or less, so the hint starts to slide midway
  // through the fade. Opacity changes on every frame of a fade, but this count changes only at
  // that crossing. One button gone moves the hint by 46, two by 92.
  const hidden = useDerivedValue(
    () => 2 - Number(topOpacity.get() > 0.5) - Number(bottomOpacity.get() > 0.5),
  );

  // Both scroll buttons share columnOffset: when the bottom one hides, the top one drops 46 into
  // its place. When only the top one hides, columnOffset stays 0 and the hint alone drops 46.
  return {
    topOpacity,
    bottomOpacity,
    columnOffset: useDerivedValue(() => withTiming(isBottomShown.get() ? 0 : STEP, slide)),
    hintOffset: useDerivedValue(() => withTiming(hidden.get() * STEP, slide)),
  };
}

type FloatingButtonComponentProps = ScrollPosition & {
  /** False hides the buttons. */
  isReadyToStream: boolean;
  isInputExpanded?: boolean;
  bottomInset?: number;
  onScrollToTop: () => void;
  onScrollToBottom: () => void;
  characterId: string;
  chatId: string;
  hint?: { exists: boolean; hasNew: boolean; onPress: () => void };
};

const columnStyles = StyleSheet.create({
  column: { position: "absolute", right: 20, alignItems: "center", gap: GAP, pointerEvents: "box-none" },
  dot: {
    position: "absolute",
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: "#FF4432",
  },
});

/** Browsers keep transparent elements in the tab order. */
const isWeb = Platform.OS === "web";

type AnimatedPlaceProps = {
  offset: SharedValue<number>;
  opacity?: SharedValue<number>;
  children: ReactNode;
};

/** Slides and fades a button; a hidden one takes neither taps nor focus. */
function AnimatedPlace({ offset, opacity, children }: AnimatedPlaceProps) {
  const style = useAnimatedStyle(() => {
    // Without an opacity, as for the hint, the place is fully visible. Any value above 0 still
    // takes taps, so a button stays pressable until its fade out has ended.
    const visible = opacity ? opacity.get() : 1;
    return {
      opacity: visible,
      pointerEvents: visible > 0 ? ("auto" as const) : ("none" as const),
      transform: [{ translateY: offset.get() }],
      ...(isWeb && { visibility: visible > 0 ? "visible" : "hidden" }),
    };
  });
  return <Animated.View style={style}>{children}</Animated.View>;
}

/** Buttons to the oldest and the newest message and to the ending hint. */
export function FloatingButtonComponent({
  isReadyToStream,
  isInputExpanded = false,
  bottomInset = 12,
  onScrollToTop,
  onScrollToBottom,
  characterId,
  chatId,
  hint,
  ...position
}: FloatingButtonComponentProps) {
  const { topOpacity, bottomOpacity, columnOffset, hintOffset } = useScrollButtons(position);
  const log = (name: string, impressionId: string | undefined) =>
    Analytics.logEvent(name, {
      character_id: characterId,
      chat_id: chatId,
      imp_id: impressionId,
      is_for_funnel: false,
      service_detail: "chat",
    });
  const topImpression = useImpressionByOpacity(topOpacity, (id) => log("imp_back_to_top_btn", id));
  const bottomImpression = useImpressionByOpacity(bottomOpacity, (id) => log("imp_top_to_back_btn", id));

  // This return has to stay below the hooks, which must run in the same order on each render. The
  // settle timer therefore also runs while the column is absent.
  if (!isReadyToStream || isInputExpanded) return null;
  return (
    <View style={[columnStyles.column, { bottom: bottomInset }]}>
      {hint?.exists && (
        <AnimatedPlace offset={hintOffset}>
          <FloatingButton label="엔딩 힌트" icon={<Lightbulb />} iconSize={18} onPress={hint.onPress}>
            {hint.hasNew && <View style={columnStyles.dot} />}
          </FloatingButton>
        </AnimatedPlace>
      )}
      <AnimatedPlace offset={columnOffset} opacity={topOpacity}>
        <FloatingButton
          label="맨 처음으로"
          icon={<ArrowUpToLine />}
          onPress={() => {
            // The id is read at press time, so the click is logged with the impression the hook
            // holds at that moment.
            log("click_back_to_top_btn", topImpression.current);
            onScrollToTop();
          }}
        />
      </AnimatedPlace>
      <AnimatedPlace offset={columnOffset} opacity={bottomOpacity}>
        <FloatingButton
          label="최근 메시지로"
          icon={<ArrowDown />}
          onPress={() => {
            log("click_top_to_back_btn", bottomImpression.current);
            onScrollToBottom();
          }}
        />
      </AnimatedPlace>
    </View>
  );
}
