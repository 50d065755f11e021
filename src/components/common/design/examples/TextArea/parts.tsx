/*
 * Small pieces that the TextArea showcases place in headers and footers. Apart from
 * PlaceholderIcon, they read colours, text length or disabled state from the TextArea context
 * instead of taking them as props, so they must be rendered inside a TextArea.Container. Each
 * piece therefore follows whichever container surrounds it.
 */
import Gem from "lucide-react-native/icons/gem";
import Picture from "lucide-react-native/icons/image";
import X from "lucide-react-native/icons/x";
import { Pressable, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { useTextAreaContext } from "@/components/common/design/textArea/TextAreaContainer";

const styles = StyleSheet.create({
  tag: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingLeft: 8,
    paddingRight: 4,
    paddingVertical: 4,
    borderRadius: 6,
  },
  remove: { padding: 2 },
  disabled: { opacity: 0.5 },
});

/**
 * Stands in for a real icon with a faded square. It reads no context, so its colour is fixed
 * unless the caller passes one.
 */
export const PlaceholderIcon = ({ color = "#737373", size = 16 }: { color?: string; size?: number }) => (
  <View style={{ width: size, height: size, borderRadius: 2, backgroundColor: color, opacity: 0.3 }} />
);

/**
 * Accepts a string only, so callers must convert numbers first, as CounterLabel does.
 */
export function Label({ children }: { children: string }) {
  const { colors } = useTextAreaContext();
  return (
    <Typo size="xs" weight="medium" style={{ color: colors.mutedForeground }}>
      {children}
    </Typo>
  );
}

/**
 * With 12 characters and a limit of 280 this reads "12/280"; with no limit it reads "12". A limit
 * of 0 is falsy and also gives the bare count.
 */
export function CounterLabel() {
  const { textLength, maxLength } = useTextAreaContext();
  return <Label>{maxLength ? `${textLength}/${maxLength}` : String(textLength)}</Label>;
}

export function SubmitButton() {
  const { isDisabled } = useTextAreaContext();
  return <Button label="전송" size="small" variant="primary" disabled={isDisabled} />;
}

/**
 * The height is explicit because the line has no content to give it one; the default of 16 matches
 * PlaceholderIcon.
 */
export function VerticalDivider({ height = 16 }: { height?: number }) {
  const { colors } = useTextAreaContext();
  return <View style={{ width: 1, height, backgroundColor: colors.border }} />;
}

/**
 * Holds no count of its own: pressing the cross only calls onRemove, and the parent decides
 * whether the tag disappears.
 */
export function ItemTag({ count, onRemove }: { count: number; onRemove: () => void }) {
  const { colors } = useTextAreaContext();
  return (
    <View style={[styles.tag, { backgroundColor: colors.secondary }]}>
      <ThemedIcon icon={Gem} size={16} colorValue="#F59E0B" />
      <Typo size="sm" weight="medium" style={{ color: colors.foreground }}>
        {`${count} Items`}
      </Typo>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="빼기"
        hitSlop={8}
        onPress={onRemove}
        style={styles.remove}
      >
        <ThemedIcon icon={X} size={14} colorValue={colors.foreground} />
      </Pressable>
    </View>
  );
}

/**
 * Dims itself to half opacity when disabled. Otherwise the style expression is false, which React
 * Native ignores.
 */
export function ImageButton() {
  const { colors, isDisabled } = useTextAreaContext();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="사진"
      hitSlop={8}
      disabled={isDisabled}
      style={isDisabled && styles.disabled}
    >
      <ThemedIcon icon={Picture} size={24} colorValue={colors.mutedForeground} />
    </Pressable>
  );
}

/**
 * Needs text as well as an enabled area, so it stays disabled while the area is empty, unlike
 * SubmitButton, which looks at isDisabled alone.
 */
export function RegisterButton() {
  const { hasText, isDisabled } = useTextAreaContext();
  return <Button label="Register" size="small" variant="outline" disabled={isDisabled || !hasText} />;
}
