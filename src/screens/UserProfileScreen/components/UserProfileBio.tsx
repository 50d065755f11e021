/*
 * Shows the introduction of a profile in a bordered card, cut to two lines while it overflows and
 * has not been opened. useLineOverflow supplies both the verdict and the props the text needs for
 * it, and a local flag remembers that the reader asked for more.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useLineOverflow } from "@/components/common/hooks/useLineOverflow";
import type { UserProfile } from "@/features/userProfile/records";

const LINES = 2;

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 8 },
  more: { position: "absolute", right: 12, bottom: 12 },
});

/** What somebody says of themselves: two lines, then all of it. */
export function UserProfileBio({ userProfile: { introduction } }: { userProfile: UserProfile }) {
  // The hooks stand before the early return for an empty introduction, since React needs them
  // called in the same order on each render.
  const { colors } = useColors();
  const [isExpanded, setExpanded] = useState(false);
  const { isOverflow, textProps } = useLineOverflow(LINES);
  if (!introduction) return null;
  // An overflowing text starts with the limit and the button; pressing sets isExpanded, which
  // removes both. Nothing sets it back to false.
  const isCut = isOverflow && !isExpanded;
  return (
    <VStack p={12} bgColor="card" style={[styles.box, { borderColor: colors.border }]}>
      <Typo
        size="sm"
        leading="paragraph"
        fontColor="lineGray1"
        numberOfLines={isCut ? LINES : undefined}
        {...textProps}
      >
        {introduction}
      </Typo>
      {isCut && (
        <Pressable
          accessibilityRole="button"
          hitSlop={12}
          style={styles.more}
          onPress={() => setExpanded(true)}
        >
          <VStack bgColor="card" pl={8}>
            <Typo size="sm" leading="paragraph" weight="semibold" fontColor="lineGray2">
              더보기
            </Typo>
          </VStack>
        </Pressable>
      )}
    </VStack>
  );
}
