/*
 * Renders two labels for a work: a fixed badge for adult works, and a fan fiction badge that
 * expands when its text doesn't fit. In the second, the line measurement drives everything: until
 * overflow is reported, the badge is a plain, disabled label as wide as its text. Once it is, the
 * badge takes the full width, is cut to one line, gains a chevron and toggles the panel.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { useLineOverflow } from "@/components/common/hooks/useLineOverflow";
import { AdultIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

export const AdultBadge = () => (
  <Badge
    type="outline"
    label="언세이프티"
    leftElement={
      <ThemedIcon color="brand" width={12}>
        <AdultIcon />
      </ThemedIcon>
    }
  />
);

type Props = { genre: string; originContentTitle: string };

const styles = StyleSheet.create({
  // The opened panel overlaps the following blocks.
  box: { maxWidth: "100%", zIndex: 1 },
  whole: { width: "100%" },
  badge: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    borderWidth: 1,
  },
  text: { flexShrink: 1 },
  panel: {
    position: "absolute",
    top: 36,
    left: 0,
    right: 0,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    boxShadow: "2px 4px 2px rgba(0, 0, 0, 0.1)",
  },
});

/** Genre and original work of fan fiction. A long title opens in a panel. */
export function FanficBadge({ genre, originContentTitle }: Props) {
  const { colors } = useColors();
  // The text has no line limit until this reports an overflow, so the first layout shows its
  // natural length. Keep textProps on that Typo, as they are the hook's only link to it.
  const { isOverflow, textProps } = useLineOverflow(1);
  // Stays true if the text later fits, but the panel also requires isOverflow, so it can't remain
  // open without its toggle.
  const [isOpen, setIsOpen] = useState(false);
  // Collapses line breaks and runs of spaces to fit a single line: genre "A" with title " B\n  C "
  // gives "A : B C". The panel shows the title untouched.
  const text = `${genre} : ${originContentTitle.trim().replace(/\s+/g, " ")}`;
  return (
    <View style={[styles.box, isOverflow && styles.whole]}>
      <Pressable
        disabled={!isOverflow}
        {...(isOverflow && { accessibilityRole: "button", "aria-expanded": isOpen })}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.badge, { borderColor: colors.border }]}
      >
        <Typo
          {...textProps}
          size="sm"
          weight="medium"
          leading="none"
          fontColor="lineGray1"
          numberOfLines={isOverflow ? 1 : undefined}
          style={styles.text}
        >
          {text}
        </Typo>
        {isOverflow && (
          <ThemedIcon color="lineGray2" width={18}>
            {isOpen ? <ChevronUp /> : <ChevronDown />}
          </ThemedIcon>
        )}
      </Pressable>
      {isOverflow && isOpen && (
        <View style={[styles.panel, { backgroundColor: colors.popover, borderColor: colors.lineGray3 }]}>
          <Typo size="sm" weight="semibold" leading="paragraph">
            {originContentTitle}
          </Typo>
        </View>
      )}
    </View>
  );
}
