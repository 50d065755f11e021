/*
 * Lets a user choose one string value from a set of radio rows. `RadioGroup` holds or receives the
 * selection and shares it, together with its error, disabled and look settings, through a context.
 * `RadioItem` reads that context, compares its own value with the selected one and sends a press
 * back through `onSelect`, so it has to be rendered inside a group. `RadioToggle` is the bare mark
 * and takes its state from props, so it needs no group.
 */
import { Children, createContext, type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { createContextHook } from "@/lib/createContextHook";
import { useColors } from "./hooks/useColors";
import { Pressable } from "./Pressable";
import { getRowProps } from "./pressable/rowProps";
import { Typo } from "./Typo";
import type { ColorToken } from "./tokens/colors";
import { keepsColors, withOpacity } from "./utils/colors";
import { resolveSpacing, type SpacingToken } from "./utils/resolvers";

type RadioGroupValue = {
  selectedValue?: string;
  onSelect: (value: string) => void;
  disabled: boolean;
  hasError: boolean;
  itemVariant: "card" | "plain";
};

const RadioGroupContext = createContext<RadioGroupValue | null>(null);

const useRadioGroup = createContextHook(RadioGroupContext, "RadioItem must be used within a RadioGroup");

export type RadioGroupProps = {
  /** Makes the group controlled; null means no selection. */
  value?: string | null;
  defaultItem?: string;
  onChangeItem?: (value: string) => void;
  itemVariant?: RadioGroupValue["itemVariant"];
  variant?: "default" | "error";
  disabled?: boolean;
  /** Lays the items out in a row of equal widths. */
  row?: boolean;
  gap?: SpacingToken;
  children?: ReactNode;
};

/**
 * Stands in when `gap` resolves to null or undefined; a gap that resolves to 0 stays 0.
 */
const DEFAULT_GAP = 12;

const styles = StyleSheet.create({ row: { flexDirection: "row", flexWrap: "wrap" }, cell: { flex: 1 } });

export function RadioGroup({
  value,
  defaultItem,
  onChangeItem,
  itemVariant = "card",
  variant = "default",
  disabled = false,
  row = false,
  gap,
  children,
}: RadioGroupProps) {
  // `defaultItem` is read on mount alone: a later change of it doesn't move the selection.
  const [own, setOwn] = useState(defaultItem);

  const onSelect = (next: string) => {
    // Null counts as controlled too, so just undefined lets the group store the choice.
    // `onChangeItem` is told either way, even when the pressed item is already selected.
    if (value === undefined) setOwn(next);
    onChangeItem?.(next);
  };

  return (
    <RadioGroupContext
      value={{ selectedValue: value ?? own, onSelect, disabled, hasError: variant === "error", itemVariant }}
    >
      <View
        accessibilityRole="radiogroup"
        style={[row && styles.row, { gap: resolveSpacing(gap) ?? DEFAULT_GAP }]}
      >
        {row ? Children.map(children, (child) => <View style={styles.cell}>{child}</View>) : children}
      </View>
    </RadioGroupContext>
  );
}

export type RadioToggleProps = { checked: boolean; disabled?: boolean; focused?: boolean };

/**
 * The border takes 1 of the 16 on each side, which leaves 14 inside; the centred dot of 8 then has
 * 3 around it.
 */
const radioToggleStyles = StyleSheet.create({
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

/** The radio mark without press handling. */
export function RadioToggle({ checked, disabled = false, focused = false }: RadioToggleProps) {
  const { colors } = useColors();
  const isGlowing = focused && !disabled;
  const uncheckedBorder = isGlowing ? colors.ring : colors.border;
  // The glow matches the mark: brand colour when checked, ring colour when not.
  const glow = checked ? withOpacity(colors.brand, 0.4) : withOpacity(colors.ring, 0.5);
  return (
    <View
      style={[
        radioToggleStyles.circle,
        keepsColors,
        {
          backgroundColor: colors.bgInput30,
          borderColor: checked ? colors.brandStroke : uncheckedBorder,
          boxShadow: isGlowing ? `0px 0px 3px ${glow}` : undefined,
        },
      ]}
    >
      {checked && <View style={[radioToggleStyles.dot, { backgroundColor: colors.brand }]} />}
    </View>
  );
}

export type RadioItemData = { value: string; label: string; description?: string; disabled?: boolean };

export type RadioItemProps = { item: RadioItemData; rightElement?: ReactNode };

/** Larger areas would overlap the next row. */
const PLAIN_SLOP = { top: 6, bottom: 6, left: 12, right: 12 };

const radioItemStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start" },
  part: { flex: 1 },
  plain: { gap: 12 },
  cardGap: { gap: 8 },
  card: { padding: 16, borderWidth: 1, borderRadius: 12 },
  disabled: { opacity: 0.5 },
  text: { flex: 1, gap: 6 },
});

/**
 * An error outranks the selection: with both true the border is `destructive`, and the checked
 * item is told apart by its mark.
 */
function getBorder(hasError: boolean, isChecked: boolean): ColorToken {
  if (hasError) return "destructive";
  return isChecked ? "brandStroke" : "border";
}

export function RadioItem({ item, rightElement }: RadioItemProps) {
  const { colors } = useColors();
  // With the named fields taken out, `group` holds just `disabled`, which keeps it apart from the
  // item's own.
  const { selectedValue, onSelect, hasError, itemVariant, ...group } = useRadioGroup();
  // Set from press in to press out. It feeds the mark's `focused`, so the glow here means a held
  // press, not keyboard focus.
  const [isHeld, setIsHeld] = useState(false);
  const isChecked = selectedValue === item.value;
  const isDisabled = group.disabled || item.disabled === true;
  const card = {
    backgroundColor: colors.card,
    borderColor: colors[getBorder(hasError, isChecked)],
  };
  // The same handler goes to `getRowProps` and to the Pressable. There `disabled` and `onPress`
  // stand after the spread `row`, so they win over whatever it carries under those names.
  const press = () => onSelect(item.value);
  const { row, part } = getRowProps({
    hasButtons: Boolean(rightElement),
    role: "radio",
    label: item.label,
    isChecked,
    isDisabled,
    onPress: press,
  });
  // Used on both the outer row and the inner part, so the mark, the text and `rightElement` are
  // spaced alike: 8 in a card, 12 in a plain item.
  const gap = itemVariant === "card" ? radioItemStyles.cardGap : radioItemStyles.plain;
  return (
    <Pressable
      {...row}
      disabled={isDisabled}
      hitSlop={itemVariant === "card" ? undefined : PLAIN_SLOP}
      onPress={press}
      onPressIn={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      style={[
        radioItemStyles.row,
        gap,
        itemVariant === "card" && [radioItemStyles.card, card],
        isDisabled && radioItemStyles.disabled,
      ]}
    >
      <View {...part} style={[radioItemStyles.row, radioItemStyles.part, gap]}>
        <RadioToggle checked={isChecked} disabled={isDisabled} focused={isHeld} />
        <View style={radioItemStyles.text}>
          <Typo size="sm" weight="medium" leading="none" fontColor={hasError ? "destructive" : "foreground"}>
            {item.label}
          </Typo>
          {item.description ? (
            <Typo size="sm" fontColor="mutedForeground">
              {item.description}
            </Typo>
          ) : null}
        </View>
      </View>
      {rightElement}
    </Pressable>
  );
}

export default RadioGroup;
