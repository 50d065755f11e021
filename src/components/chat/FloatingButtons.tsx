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
  /** Drawn over the icon. */
  children?: ReactNode;
};

const FloatingButtonStyles = StyleSheet.create({ button: { padding: 8, borderRadius: 18, borderWidth: 1 } });

/** A round button over a chat. */
export function FloatingButton({ label, icon, iconSize = 20, onPress, children }: FloatingButtonProps) {
  const { colors } = useColors();
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      pressedEffect
      shadow="shadow-sm"
      onPress={onPress}
      style={[FloatingButtonStyles.button, { backgroundColor: colors.popover, borderColor: colors.border }]}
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
const STEP = BUTTON_HEIGHT + GAP;
const SETTLE_MS = 300;

type ScrollPosition = {
  /** From the list's start: the newest message when that comes first. */
  scrollY: SharedValue<number>;
  contentHeight: SharedValue<number>;
  /** 0 until the list is laid out. */
  layoutHeight: SharedValue<number>;
  sortOrder: ChatMessageListSortOrder;
  hasInput: boolean;
};

/** Whether each of the two scroll buttons is of use where the reader stands. */
export function getVisibleButtons(
  scrollY: number,
  /** To the list's other end. */
  rest: number,
  isNewestFirst: boolean,
) {
  "worklet";
  const { MIN_DISTANCE_FROM_BOTTOM: least, TO_RECENT_MESSAGE: far } = THRESHOLD;
  return isNewestFirst
    ? { top: scrollY >= least && rest >= far, bottom: scrollY > least && scrollY > far }
    : { top: rest > least && scrollY >= far, bottom: rest > least && rest > far };
}

/** How visible the buttons are, and how far they have slid down into the places of hidden ones. */
function useScrollButtons({ scrollY, contentHeight, layoutHeight, sortOrder, hasInput }: ScrollPosition) {
  const isSettled = useSharedValue(false);
  useEffect(() => {
    const timer = setTimeout(() => isSettled.set(true), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isSettled]);

  const isNewestFirst = sortOrder === ChatMessageListSortOrder.DESC;
  const visible = useDerivedValue(() => {
    const height = layoutHeight.get();
    if (hasInput || !isSettled.get() || height === 0) return { top: false, bottom: false };
    const rest = contentHeight.get() - scrollY.get() - height;
    return getVisibleButtons(scrollY.get(), rest, isNewestFirst);
  });
  // Values of their own, so that an animation starts once for each change.
  const isTopShown = useDerivedValue(() => visible.get().top);
  const isBottomShown = useDerivedValue(() => visible.get().bottom);
  const fade = { duration: ANIMATION_DURATION };
  const slide = { duration: TRANSLATE_Y_DURATION };
  const topOpacity = useDerivedValue<number>(() => withTiming(isTopShown.get() ? 1 : 0, fade));
  const bottomOpacity = useDerivedValue<number>(() => withTiming(isBottomShown.get() ? 1 : 0, fade));
  const hidden = useDerivedValue(
    () => 2 - Number(topOpacity.get() > 0.5) - Number(bottomOpacity.get() > 0.5),
  );

  return {
    topOpacity,
    bottomOpacity,
    columnOffset: useDerivedValue(() => withTiming(isBottomShown.get() ? 0 : STEP, slide)),
    hintOffset: useDerivedValue(() => withTiming(hidden.get() * STEP, slide)),
  };
}

type FloatingButtonComponentProps = ScrollPosition & {
  /** The room can take a message; nothing is drawn before. */
  isReadyToStream: boolean;
  isInputExpanded?: boolean;
  bottomInset?: number;
  onScrollToTop: () => void;
  onScrollToBottom: () => void;
  characterId: string;
  chatId: string;
  hint?: { exists: boolean; hasNew: boolean; onPress: () => void };
};

const FloatingButtonComponentStyles = StyleSheet.create({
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

/** Phones leave what is transparent out by themselves. */
const HAS_TAB_ORDER = Platform.OS === "web";

type PlaceProps = {
  offset: SharedValue<number>;
  opacity?: SharedValue<number>;
  children: ReactNode;
};

/** Each button slides by itself, and one that isn't seen takes no tap meant for the list, and no focus. */
function Place({ offset, opacity, children }: PlaceProps) {
  const style = useAnimatedStyle(() => {
    const visible = opacity ? opacity.get() : 1;
    return {
      opacity: visible,
      pointerEvents: visible > 0 ? ("auto" as const) : ("none" as const),
      transform: [{ translateY: offset.get() }],
      ...(HAS_TAB_ORDER && { visibility: visible > 0 ? "visible" : "hidden" }),
    };
  });
  return <Animated.View style={style}>{children}</Animated.View>;
}

/** Over a chat's corner: the ways to its first and to its newest message, and a hint. */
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

  if (!isReadyToStream || isInputExpanded) return null;
  return (
    <View style={[FloatingButtonComponentStyles.column, { bottom: bottomInset }]}>
      {hint?.exists && (
        <Place offset={hintOffset}>
          <FloatingButton label="엔딩 힌트" icon={<Lightbulb />} iconSize={18} onPress={hint.onPress}>
            {hint.hasNew && <View style={FloatingButtonComponentStyles.dot} />}
          </FloatingButton>
        </Place>
      )}
      <Place offset={columnOffset} opacity={topOpacity}>
        <FloatingButton
          label="맨 처음으로"
          icon={<ArrowUpToLine />}
          onPress={() => {
            log("click_back_to_top_btn", topImpression.current);
            onScrollToTop();
          }}
        />
      </Place>
      <Place offset={columnOffset} opacity={bottomOpacity}>
        <FloatingButton
          label="최근 메시지로"
          icon={<ArrowDown />}
          onPress={() => {
            log("click_top_to_back_btn", bottomImpression.current);
            onScrollToBottom();
          }}
        />
      </Place>
    </View>
  );
}
