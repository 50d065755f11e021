/*
 * Shows a creator's name either as a badge or as plain text, each with an optional at sign before
 * it and a certification mark after it. Both forms share the same press settings, worked out once
 * before the form is chosen. A long name gives way within the row so that the marks keep their
 * place.
 */
import AtSign from "lucide-react-native/icons/at-sign";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import type { TypoSize } from "@/components/common/design/tokens/typography";
import { CertifiedCreatorIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * The size and the text settings belong to different forms: textSize and textColor have no effect
 * on a badge, and size has none on plain text.
 */
type Props = {
  type?: "text" | "badge";
  name: string;
  isCertified?: boolean;
  /** Without it the text isn't pressable. */
  onPress?: () => void;
  showAddressIcon?: boolean;
  /** Size of the "badge" type. */
  size?: "medium" | "small";
  /** Text size of the "text" type. */
  textSize?: TypoSize;
  textColor?: ColorToken;
  style?: StyleProp<ViewStyle>;
};

/**
 * The limit of 100% stops the row from outgrowing its parent, and the shrinking style makes the
 * name, not the icons, give up the width.
 */
const styles = StyleSheet.create({
  text: { flexDirection: "row", alignItems: "center", gap: 4, maxWidth: "100%" },
  badge: { maxWidth: "100%" },
  shrinking: { flexShrink: 1 },
});

/**
 * Adds touch area above and below only, so it doesn't reach over neighbours on the same line.
 */
const HIT_SLOP = { top: 5, bottom: 5 };

const CertifiedIcon = ({ size }: { size: number }) => (
  <ThemedIcon color="brand" width={size}>
    <CertifiedCreatorIcon />
  </ThemedIcon>
);

/** Name of a work's creator on one line. */
export function CreatorInfo({
  type = "badge",
  name,
  isCertified = false,
  onPress,
  showAddressIcon = true,
  size = "medium",
  textSize = "sm",
  textColor = "lineGray1",
  style,
}: Props) {
  // Without a handler the element is disabled and gets no link role, so a screen reader doesn't
  // announce a link that leads nowhere.
  const press = { onPress, disabled: !onPress, ...(onPress && { accessibilityRole: "link" as const }) };

  if (type !== "text") {
    return (
      <Pressable {...press} style={[styles.badge, style]}>
        <Badge
          type="secondary"
          size={size}
          label={name}
          iconColor="lineGray2"
          leftIcon={showAddressIcon ? AtSign : undefined}
          rightElement={isCertified ? <CertifiedIcon size={size === "small" ? 14 : 16} /> : undefined}
          style={styles.shrinking}
        />
      </Pressable>
    );
  }
  // Keeps the at sign and the certification mark equally large: 14 beside "xs" text, 16 beside any
  // other size.
  const iconSize = textSize === "xs" ? 14 : 16;
  return (
    <Pressable {...press} hitSlop={onPress && HIT_SLOP} style={[styles.text, style]}>
      {showAddressIcon && (
        <ThemedIcon color="lineGray2" width={iconSize}>
          <AtSign />
        </ThemedIcon>
      )}
      <Typo
        size={textSize}
        leading="none"
        weight="medium"
        fontColor={textColor}
        numberOfLines={1}
        style={styles.shrinking}
      >
        {name}
      </Typo>
      {isCertified && <CertifiedIcon size={iconSize} />}
    </Pressable>
  );
}
