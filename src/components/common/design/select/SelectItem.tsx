/*
 * Renders one row of the menu and the parts placed inside it. The row joins its own props with the
 * select context, works out whether it is chosen, and passes that on through a second context,
 * which the icon, indicator and text read instead of taking props. A press goes through onSelect
 * to the select's selectOption and then to the row's own callback.
 */
import Check from "lucide-react-native/icons/check";
import { Children, cloneElement, createContext, type ReactElement, type ReactNode, useContext } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { getOptionProps } from "@/components/common/design/pressable/rowProps";
import { Typo } from "@/components/common/design/Typo";
import { createContextHook } from "@/lib/createContextHook";
import { SELECT_MENU_ITEM_CONFIG } from "./constants";
import { useSelectContext } from "./SelectRoot";
import type { SelectOption } from "./useSelection";

type SelectItemContextValue = {
  isDisabled: boolean;
  isSelected: boolean;
  onSelect: () => void;
  option: SelectOption;
};

const SelectItemContext = createContext<SelectItemContextValue | null>(null);

export const useSelectItemContext = createContextHook(
  SelectItemContext,
  "useSelectItemContext must be used within a Select.Item component",
);

/**
 * Gives null outside a row, for content that can appear in both places.
 */
export const useSelectItemContextSafe = () => useContext(SelectItemContext);

const { background, hoverBackground, gap, height, paddingHorizontal, paddingVertical } =
  SELECT_MENU_ITEM_CONFIG;
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 4,
    gap,
    minHeight: height,
    paddingHorizontal,
    paddingVertical,
  },
  content: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
});

type Props = SelectOption & { children?: ReactNode; onPress?: () => void };

export function SelectItem({ value, label, icon, disabled = false, children, onPress }: Props) {
  const { mode, isSelected, selectOption } = useSelectContext();
  const { colors } = useColors();
  // Built anew from the props, so that selectOption and the row's context get the option's data
  // without children or onPress.
  const option = { value, label, icon, disabled };
  // Compared by value alone; label and icon play no part in the call.
  const isChosen = isSelected(value);
  function onSelect() {
    // The Pressable is disabled too, but onSelect is also handed out through the context, and a
    // call from there would bypass the Pressable.
    if (disabled) return;
    // The selection is passed on first, so onPress runs after the select has been told of the
    // choice.
    selectOption(option);
    onPress?.();
  }
  return (
    <SelectItemContext value={{ isDisabled: disabled, isSelected: isChosen, onSelect, option }}>
      <Pressable
        aria-disabled={disabled}
        {...getOptionProps(mode, isChosen)}
        disabled={disabled}
        onPress={onSelect}
        style={({ pressed }) => [
          styles.row,
          { backgroundColor: colors[pressed && !disabled ? hoverBackground : background] },
        ]}
      >
        <View style={styles.content}>{children}</View>
      </Pressable>
    </SelectItemContext>
  );
}
SelectItem.displayName = "Select.Item";

/**
 * Renamed because the text further down takes colours with the same keys from the same config.
 */
const {
  iconSize,
  foreground: selectItemIconForeground,
  disabledForeground: selectItemIconDisabledForeground,
} = SELECT_MENU_ITEM_CONFIG;

type IconElement = ReactElement<{ width?: number; height?: number; color?: string }>;

/**
 * Accepts exactly one element: Children.only throws for none, for several or for plain text.
 */
export function SelectItemIcon({ children }: { children: IconElement }) {
  const { isDisabled } = useSelectItemContext();
  const { colors } = useColors();
  const color = colors[isDisabled ? selectItemIconDisabledForeground : selectItemIconForeground];
  // The cloned props replace any width, height or colour set on the icon itself, which keeps icons
  // uniform across rows and makes them follow the disabled state.
  return cloneElement(Children.only(children), { width: iconSize, height: iconSize, color });
}
SelectItemIcon.displayName = "Select.ItemIcon";

const { checkIconSize, checkIconColor } = SELECT_MENU_ITEM_CONFIG;
const selectItemIndicatorStyles = StyleSheet.create({ space: { width: checkIconSize } });

/** Keeps its width in unselected rows, so that all texts align. */
export function SelectItemIndicator({ children }: { children?: ReactNode }) {
  const { isSelected } = useSelectItemContext();
  const { colors } = useColors();
  // Without this spacer the texts of unselected rows would shift by the width of the check mark.
  if (!isSelected) return <View style={selectItemIndicatorStyles.space} />;
  // A custom mark replaces the check in the selected row only, and it isn't resized to
  // checkIconSize. To keep the texts aligned it should have that width.
  return children ?? <Check width={checkIconSize} height={checkIconSize} color={colors[checkIconColor]} />;
}
SelectItemIndicator.displayName = "Select.ItemIndicator";

const {
  fontSize,
  foreground: selectItemTextForeground,
  disabledForeground: selectItemTextDisabledForeground,
} = SELECT_MENU_ITEM_CONFIG;

/**
 * Limited to a single line, and takes the free width of the row, which pushes whatever follows it
 * to the far edge.
 */
export function SelectItemText({ children, style }: { children?: ReactNode; style?: StyleProp<TextStyle> }) {
  const { isDisabled } = useSelectItemContext();
  return (
    <Typo
      size={fontSize}
      numberOfLines={1}
      flex={1}
      fontColor={isDisabled ? selectItemTextDisabledForeground : selectItemTextForeground}
      style={style}
    >
      {children}
    </Typo>
  );
}
SelectItemText.displayName = "Select.ItemText";
