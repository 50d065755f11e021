/*
 * Lays out a labelled text area with an optional description, adornments and an error message. The
 * text belongs to the parent: `value` goes down to the container and edits come back through
 * `onChangeText`. The container shares its state with the parts inside it, which is how
 * `TextFieldCounter` learns the length and the limit. The counter must therefore be rendered
 * within the container, for example as the `bottomAdornment`.
 */
import { type ComponentType, memo, type ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { InputState } from "./inputParts";
import { TextArea } from "./TextArea";
import { Typo } from "./Typo";
import { useTextAreaContext } from "./textArea/TextAreaContainer";
import type { TextAreaInputProps } from "./textArea/TextAreaInput";
import type { ColorToken } from "./tokens/colors";

/**
 * The default star ignores `unfocusedColor`. It is passed for custom icons given as
 * `renderEssentialIcon`.
 */
type EssentialIconProps = { isError: boolean; unfocusedColor: string };

const DefaultEssentialIcon = ({ isError }: EssentialIconProps) => (
  <Typo weight="medium" fontColor={isError ? "destructive" : "brand"}>
    *
  </Typo>
);

export type TextFieldProps = {
  label?: string;
  essential?: boolean;
  /**
   * A component, not a render function or an element. Define it outside render, since a new
   * component type on each render would remount the icon.
   */
  renderEssentialIcon?: ComponentType<EssentialIconProps>;
  description?: string;
  placeholder?: string;
  value?: string;
  onChangeText?: (text: string) => void;
  /**
   * Colours the label and decides whether `errorMessage` may appear.
   */
  state?: InputState;
  maxLength?: number;
  minHeight?: number;
  /**
   * Shown only while `state` is "error", so passing a message alone has no visible effect.
   */
  errorMessage?: string;
  /**
   * Lies over the input's right side, and the input then gets extra padding so that text doesn't
   * run under it.
   */
  rightAdornment?: ReactNode;
  bottomAdornment?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Spread after the field's own input props, so it can override the placeholder, the label for
   * screen readers and `minHeight`. A `style` in it replaces the padding kept for
   * `rightAdornment`.
   */
  textInputProps?: TextAreaInputProps;
};

const UNFOCUSED_COLOR = "#737373";
/**
 * Typed by `InputState`, so a new state fails to compile until it has a label colour.
 */
const LABEL_COLOR: Record<InputState, ColorToken> = {
  enabled: "foreground",
  error: "destructive",
  disabled: "mutedForeground",
};

/**
 * The padding of 80 and the adornment's inset of 12 belong together: where the input fills the
 * row, an adornment up to 80 - 12 = 68 wide stays clear of the text.
 */
const styles = StyleSheet.create({
  full: { width: "100%" },
  label: { flexDirection: "row", alignItems: "center", gap: 4, marginBottom: 4 },
  besideAdornment: { paddingRight: 80 },
  // On the web, "box-none" works in style sheets only.
  right: {
    position: "absolute",
    top: 12,
    right: 12,
    bottom: 12,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "box-none",
  },
});

/** A text field with a label. */
export const TextField = memo(function TextField({
  label,
  essential = false,
  renderEssentialIcon: EssentialIcon = DefaultEssentialIcon,
  description,
  placeholder = "Placeholder",
  value = "",
  onChangeText,
  state = "enabled",
  maxLength,
  minHeight = 60,
  errorMessage,
  rightAdornment,
  bottomAdornment,
  style,
  textInputProps,
}: TextFieldProps) {
  // Used for the icon and the message below. The container receives the full `state`.
  const isError = state === "error";
  return (
    <View style={[styles.full, style]}>
      <View style={styles.label}>
        <Typo weight="medium" fontColor={LABEL_COLOR[state]}>
          {label}
        </Typo>
        {essential && <EssentialIcon isError={isError} unfocusedColor={UNFOCUSED_COLOR} />}
      </View>
      {description ? (
        <Typo size="sm" fontColor="mutedForeground" mb={8}>
          {description}
        </Typo>
      ) : null}
      <TextArea.Container
        state={state}
        value={value}
        maxLength={maxLength}
        onChangeText={onChangeText}
        style={styles.full}
      >
        <View style={styles.full}>
          <TextArea.Input
            accessibilityLabel={label}
            placeholder={placeholder}
            minHeight={minHeight}
            style={rightAdornment ? styles.besideAdornment : undefined}
            {...textInputProps}
          />
          {rightAdornment && <View style={styles.right}>{rightAdornment}</View>}
        </View>
        {bottomAdornment && <TextArea.Footer justify="start">{bottomAdornment}</TextArea.Footer>}
      </TextArea.Container>
      {isError && errorMessage ? (
        <Typo accessibilityLiveRegion="polite" size="sm" fontColor="destructive" mt={4}>
          {errorMessage}
        </Typo>
      ) : null}
    </View>
  );
});

/** The text length and its limit, inside a text area. */
export function TextFieldCounter() {
  // Both values come from the surrounding container, so the counter needs no props.
  const { textLength, maxLength } = useTextAreaContext();
  // Without a limit nothing is shown. A limit of 0 does count as one and gives "0/0".
  if (maxLength === undefined || maxLength === null) return null;
  return (
    <Typo size="xs" weight="semibold" fontColor="mutedForeground">
      {`${textLength}/${maxLength}`}
    </Typo>
  );
}
