/*
 * Renders one option of a select sheet, with its text and its check mark as separate parts. The
 * row works out from the sheet's context whether it is chosen or disabled and shares that through
 * a context of its own, which the indicator and the text read. A press goes through `onSelect` to
 * the sheet's `selectOption`, which reports the choice; the mark changes once the caller passes
 * the new selection back in.
 */
import Check from "lucide-react-native/icons/check";
import { createContext, type ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { getOptionProps } from "@/components/common/design/pressable/rowProps";
import type { SelectOption } from "@/components/common/design/select/useSelection";
import { Typo } from "@/components/common/design/Typo";
import { createContextHook } from "@/lib/createContextHook";
import { SELECT_SHEET_ITEM_CONFIG } from "./constants";
import { useSelectSheetContext } from "./SelectSheetRoot";

export type SelectSheetItemContextValue = {
  option: SelectOption;
  isSelected: boolean;
  isDisabled: boolean;
  onSelect: () => void;
};

/**
 * One value per row; null outside a row.
 */
const SelectSheetItemContext = createContext<SelectSheetItemContextValue | null>(null);

export const useSelectSheetItemContext = createContextHook(
  SelectSheetItemContext,
  "useSelectSheetItemContext must be used within a SelectSheet.Item component",
);

const { gap, minHeight, paddingHorizontal, paddingVertical, disabledOpacity, pressedOpacity } =
  SELECT_SHEET_ITEM_CONFIG;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap,
    minHeight,
    paddingHorizontal,
    paddingVertical,
  },
  content: { width: "100%", flexDirection: "row", alignItems: "center", gap: 8 },
});

type Props = Pick<SelectOption, "value" | "icon" | "disabled"> & {
  /** The field's text while selected. */
  label?: string;
  /** Called after `onChange`. */
  onPress?: () => void;
  children?: ReactNode;
};

/**
 * `label` and `icon` are not drawn in the row, they travel with the option to `onChange`. The row
 * shows its `children`, so an item without `label` reports an empty text.
 */
export function SelectSheetItem({ value, label = "", icon, disabled = false, onPress, children }: Props) {
  const select = useSelectSheetContext();
  // A disabled sheet disables its rows too, whatever each row says.
  const isDisabled = disabled || select.disabled;
  const isSelected = select.isSelected(value);
  // The reported option carries the combined `disabled` state, not the row's own prop.
  const option = { value, label, icon, disabled: isDisabled };
  function onSelect() {
    // The Pressable is disabled as well, but `onSelect` is also in the context, where a child of
    // the row can call it directly.
    if (isDisabled) return;
    // In text mode this also closes the sheet, so `onPress` runs after both the report and the
    // request to close.
    select.selectOption(option);
    onPress?.();
  }
  return (
    <SelectSheetItemContext value={{ option, isSelected, isDisabled, onSelect }}>
      <Pressable
        aria-disabled={isDisabled}
        {...getOptionProps(select.mode, isSelected)}
        disabled={isDisabled}
        onPress={onSelect}
        style={({ pressed }) => [
          styles.row,
          { opacity: isDisabled ? disabledOpacity : pressed ? pressedOpacity : 1 },
        ]}
      >
        <View style={styles.content}>{children}</View>
      </Pressable>
    </SelectSheetItemContext>
  );
}
SelectSheetItem.displayName = "SelectSheet.Item";

const { checkIconSize, checkIconColor } = SELECT_SHEET_ITEM_CONFIG;

/** Keeps its width in unselected rows, so that all texts align. */
export function SelectSheetItemIndicator({ children }: { children?: ReactNode }) {
  const { isSelected } = useSelectSheetItemContext();
  const { colors } = useColors();
  // An empty View as wide as the default check mark. Custom `children` of another width would
  // shift the text when the row is chosen.
  if (!isSelected) return <View style={{ width: checkIconSize }} />;
  return children ?? <Check width={checkIconSize} height={checkIconSize} color={colors[checkIconColor]} />;
}
SelectSheetItemIndicator.displayName = "SelectSheet.ItemIndicator";

const { fontSize, foreground, disabledForeground } = SELECT_SHEET_ITEM_CONFIG;

export function SelectSheetItemText({
  children,
  style,
}: {
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
}) {
  // Takes the combined state from the row, so the text is also greyed when the whole sheet is
  // disabled.
  const { isDisabled } = useSelectSheetItemContext();
  return (
    <Typo
      size={fontSize}
      weight="medium"
      leading="paragraph"
      numberOfLines={1}
      flex={1}
      fontColor={isDisabled ? disabledForeground : foreground}
      style={style}
    >
      {children}
    </Typo>
  );
}
SelectSheetItemText.displayName = "SelectSheet.ItemText";
