/*
 * Shows the hint of an ending in a sheet: a blurred card under a lock, with title, text and rarity
 * where the hint has them. Opening it marks the hint as seen. Both buttons leave through `close`,
 * which reports the action and then hides the sheet; the lower one also tells the parent to stop
 * showing the hint.
 */
import Lock from "lucide-react-native/icons/lock";
import X from "lucide-react-native/icons/x";
import { useEffect, useEffectEvent } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useSheetBackground } from "@/components/common/sheets/useSheetBackground";
import { useCheckHint } from "@/features/storyChat/hints";
import type { EndingHint } from "@/features/storyChat/records";

/**
 * "close" comes from the button in the header, "no_more_show" from the one at the bottom.
 */
export type HintAction = "no_more_show" | "close";

type Props = {
  chatId: string;
  hint: EndingHint;
  onAction?: (action: HintAction) => void;
  onDismissHint: () => void;
};

/**
 * Shared by the frame and the blurred picture, so that the picture fills the frame exactly.
 */
const CARD = { width: 167, height: 244 };

/**
 * `picture` takes the blurred image and the rarity out of the layout and pins them to the top left
 * corner, which leaves the lock as the only child to be centered. The order of rendering decides
 * what covers what: blurred image, lock, rarity. `overflow` clips them all to the rounded corners.
 */
const styles = StyleSheet.create({
  header: { height: 56, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  card: { ...CARD, borderRadius: 12, overflow: "hidden", alignItems: "center", justifyContent: "center" },
  picture: { position: "absolute", top: 0, left: 0 },
  lock: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  content: { width: "100%", padding: 16, borderRadius: 8 },
});

/** Shows the hint of an ending with its locked card. */
export function EndingHintBottomSheet({ chatId, hint, onAction, onDismissHint }: Props) {
  const { colors } = useColors();
  const { hide } = useCustomScreenTrueSheet();
  // Given the same color name as the stack below, so that the sheet and its content match.
  useSheetBackground("popover");
  const { mutate: check } = useCheckHint({ chatId });
  const { _id, title, content, blurredEndingImageUrl, rarityImageUrl } = hint;

  // An effect event sees the current `_id` and `check` without being a dependency, so the effect
  // can keep its empty list and run on mount only. A hint without an id is not marked, and one
  // swapped in while the sheet stays mounted isn't either.
  const markSeen = useEffectEvent(() => _id && check(_id));
  useEffect(() => {
    markSeen();
  }, []);

  // The action is reported before hiding starts. The result of `hide` is returned, and both
  // callers discard it with `void`.
  const close = (action: HintAction) => {
    onAction?.(action);
    return hide();
  };

  return (
    <VStack bgColor="popover" ph={20} pb={Platform.OS === "android" ? 10 : 0} gap={16} alignItems="center">
      <View style={[styles.header, { width: "100%" }]}>
        <Typo size="lg" weight="semibold" role="heading">
          엔딩 힌트
        </Typo>
        <ThemedIcon.Pressable
          role="button"
          accessibilityLabel="닫기"
          hitSlop={8}
          width={24}
          onPress={() => void close("close")}
        >
          <X />
        </ThemedIcon.Pressable>
      </View>
      {title ? (
        <Typo size="sm" fontColor="lineGray1" textAlign="center">
          {title}
        </Typo>
      ) : null}
      <View style={styles.card}>
        <View style={styles.picture}>
          <Image uri={blurredEndingImageUrl} {...CARD} />
        </View>
        <View style={styles.lock}>
          <ThemedIcon color="whiteAllMode" width={20}>
            <Lock />
          </ThemedIcon>
        </View>
        {rarityImageUrl ? (
          <View style={styles.picture}>
            <Image uri={rarityImageUrl} width={71} height={46} />
          </View>
        ) : null}
      </View>
      {content ? (
        <View style={[styles.content, { backgroundColor: colors.accent }]}>
          <Typo size="md" leading="paragraph" textAlign="center">
            {content}
          </Typo>
        </View>
      ) : null}
      <Button
        label="이 힌트 다시 보지 않기"
        size="large"
        width="100%"
        onPress={() => {
          // `onDismissHint` runs without waiting for the sheet to finish hiding. The header button
          // doesn't call it, so closing there leaves the hint's further display to the parent.
          void close("no_more_show");
          onDismissHint();
        }}
      />
    </VStack>
  );
}
