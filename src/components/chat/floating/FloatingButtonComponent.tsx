/*
 * Draws the column of floating buttons over a chat and logs when its scroll buttons are seen and
 * pressed. useScrollButtons turns the scroll position into shared values for opacity and offset,
 * which Place applies to each button without rendering again. The opacities also drive the
 * impressions, whose ids go along with the clicks. The scrolling itself is left to the callbacks.
 */
import ArrowDown from "lucide-react-native/icons/arrow-down";
import ArrowUpToLine from "lucide-react-native/icons/arrow-up-to-line";
import Lightbulb from "lucide-react-native/icons/lightbulb";
import type { ReactNode } from "react";
import { Platform, StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useImpressionByOpacity } from "@/components/common/impressions/useImpressionByOpacity";
import { Analytics } from "@/services/analytics/Analytics";
import { FloatingButton } from "./FloatingButton";
import { GAP, type ScrollPosition, useScrollButtons } from "./useScrollButtons";

type Props = ScrollPosition & {
  /** The room can take a message; nothing is drawn before. */
  isReadyToStream: boolean;
  isInputExpanded?: boolean;
  bottomInset?: number;
  onScrollToTop: () => void;
  onScrollToBottom: () => void;
  characterId: string;
  chatId: string;
  /**
   * The button appears while exists is true, whatever the scroll position; hasNew only adds the
   * dot.
   */
  hint?: { exists: boolean; hasNew: boolean; onPress: () => void };
};

const styles = StyleSheet.create({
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
  // Without an opacity value, as for the hint, the button counts as fully visible. A fading button
  // takes taps until its opacity reaches 0. On the web it is then also hidden through visibility,
  // because an element that is merely transparent can still be reached with the tab key.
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
}: Props) {
  // A transparent button keeps its place in the column, so the others are moved over it. One step
  // is 34 + 12 = 46: with the bottom button hidden the top one slides down 46, and with both
  // hidden the hint slides down 92.
  const { topOpacity, bottomOpacity, columnOffset, hintOffset } = useScrollButtons(position);
  const log = (name: string, impressionId: string | undefined) =>
    Analytics.logEvent(name, {
      character_id: characterId,
      chat_id: chatId,
      imp_id: impressionId,
      is_for_funnel: false,
      service_detail: "chat",
    });
  // The ref returned here holds the impression's id, which the click handlers below read when
  // pressed, so that a click can be matched to its impression.
  const topImpression = useImpressionByOpacity(topOpacity, (id) => log("imp_back_to_top_btn", id));
  const bottomImpression = useImpressionByOpacity(bottomOpacity, (id) => log("imp_top_to_back_btn", id));

  // Comes after the hooks, which must run in each render even when nothing is drawn.
  if (!isReadyToStream || isInputExpanded) return null;
  return (
    <View style={[styles.column, { bottom: bottomInset }]}>
      {hint?.exists && (
        <Place offset={hintOffset}>
          <FloatingButton label="엔딩 힌트" icon={<Lightbulb />} iconSize={18} onPress={hint.onPress}>
            {hint.hasNew && <View style={styles.dot} />}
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
