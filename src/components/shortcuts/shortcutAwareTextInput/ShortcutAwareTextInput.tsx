/*
 * Shows a text field in which a shortcut can be highlighted, by stacking two layers with the same
 * style. The lower one is the real input with transparent letters; the upper one is plain text
 * that draws the letters and the chip. The upper layer is in normal flow, so its height sizes the
 * box and the input stretches to fill it. Text, focus and the fallback selection come from the
 * surrounding text area's context, and edits go back there before the caller's own handlers run.
 */
import { type Ref, useEffectEvent, useLayoutEffect, useRef } from "react";
import {
  type LayoutChangeEvent,
  Platform,
  type TextInput as PlatformTextInput,
  ScrollView,
  StyleSheet,
  Text,
  type TextInputChangeEvent,
  type TextInputContentSizeChangeEvent,
  type TextStyle,
  View,
} from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useTypographyStyle } from "@/components/common/design/hooks/useTypographyStyle";
import { useTextAreaContext } from "@/components/common/design/TextArea";
import { TextInput, type TextInputProps } from "@/components/common/design/TextInput";
import { useTextAreaCaret } from "@/components/common/design/textArea/TextAreaContainer";
import { useCaretRequest } from "@/components/common/design/textInput/useCaretRequest";
import type { ColorToken, ColorTokens } from "@/components/common/design/tokens/colors";
import type { ShortcutChip, TextRange } from "@/features/shortcuts/records";
import { getChipRange, isChipInText, isWholeChip } from "@/features/shortcuts/shortcutText";
import { revealCaret } from "./revealCaret";

/** A selected chip has its own background, so the field's selection is hidden. */
function getSelectionColor({ blue, brand }: ColorTokens, isChipSelected: boolean) {
  // Without a selected chip the caret and selection have the usual brand colour.
  if (!isChipSelected) return brand;
  // iOS gets the same blue as the chip's letters. Elsewhere an alpha of 0.001 makes the highlight
  // invisible in practice.
  return Platform.OS === "ios" ? blue : "rgba(0, 0, 0, 0.001)";
}

type ChipTextProps = {
  ref?: Ref<Text>;
  text: string;
  chip: ShortcutChip | null;
  isChipSelected: boolean;
  allowFontScaling?: boolean;
  /** Same as the field's, so that both texts align. */
  style: TextStyle;
};

const chipStyles = StyleSheet.create({
  text: { pointerEvents: "none", includeFontPadding: false },
  chip: { borderRadius: 4 },
  selected: { backgroundColor: "rgba(26, 136, 255, 0.18)" },
});

// A bold font would be wider than the transparent text below.
const embolden = (color: string): TextStyle => ({
  color,
  textShadowColor: color,
  textShadowOffset: { width: 0.6, height: 0 },
  textShadowRadius: 0.1,
});

/** The visible text above the field's transparent one. It also sets the field's height. */
function ChipText({ ref, text, chip, isChipSelected, allowFontScaling, style }: ChipTextProps) {
  const { colors } = useColors();
  // A chip that no longer fits the text gives the empty range 0 to 0, so the whole text is drawn
  // plain by the last slice. With "/go now" and a range of 0 to 3, the three slices are "", "/go"
  // and " now".
  const { start, end } = chip && isChipInText(chip, text) ? getChipRange(chip) : { start: 0, end: 0 };
  return (
    <Text
      ref={ref}
      aria-hidden
      allowFontScaling={allowFontScaling}
      textBreakStrategy="simple"
      lineBreakStrategyIOS="hangul-word"
      style={[style, chipStyles.text]}
    >
      {text.slice(0, start)}
      {end > start && (
        <Text
          testID="shortcut-chip"
          style={[chipStyles.chip, embolden(colors.blue), isChipSelected && chipStyles.selected]}
        >
          {text.slice(start, end)}
        </Text>
      )}
      {text.slice(end)}
      {/* An empty last line would have no height. */}
      {(text === "" || text.endsWith("\n")) && " "}
    </Text>
  );
}

type Props = Omit<TextInputProps, "selection" | "style"> & {
  ref?: Ref<PlatformTextInput>;
  chip?: ShortcutChip | null;
  selection?: TextRange;
  /** Used when `selection` is missing. */
  actionSelection?: TextRange;
  minHeight?: number;
  fontColor?: ColorToken;
};

/**
 * Used for both layers and again when the content size is worked out, so the three stay in step.
 */
const PADDING = 12;
/**
 * On the web this becomes the `data-scroller` attribute by which `revealCaret` finds the scroll
 * container. React Native's own types don't know `dataSet`, hence the loose type.
 */
const scrollerProps: object = { dataSet: { scroller: "" } };

const styles = StyleSheet.create({
  scroller: { flexShrink: 1, flexGrow: 1 },
  content: { flexGrow: 1 },
  field: { position: "absolute", top: 0, left: 0, width: "100%", height: "100%", color: "transparent" },
  lines: { paddingVertical: PADDING, textAlignVertical: "top" },
  oneLine: { paddingVertical: 0, textAlignVertical: "center" },
});

/** Text input of `TextArea.Container` that highlights a shortcut. */
export function ShortcutAwareTextInput({
  chip = null,
  selection,
  actionSelection,
  minHeight = 60,
  multiline = true,
  scrollEnabled = false,
  fontColor = "foreground",
  allowFontScaling,
  onFocus,
  onBlur,
  onChange,
  onSelectionChange,
  onContentSizeChange,
  ...props
}: Props) {
  // What remains in `area` is read below for its `selection`.
  const { value, onTextChange, setFocused, isDisabled, maxLength, isDark, colors, ...area } =
    useTextAreaContext();
  const { onMove } = useTextAreaCaret();
  // The first selection that is set wins. A caret at the very start is still an object, so it
  // isn't skipped as a zero would be.
  const wanted = selection ?? actionSelection ?? area.selection;
  const caret = useCaretRequest({
    value,
    wanted,
    onMove(event) {
      // The text area learns of the move before the caller does.
      onMove(event.nativeEvent.selection);
      onSelectionChange?.(event);
    },
  });
  // Judged by the wanted selection, so the chip's background changes in the same render as the
  // request.
  const isChipSelected = chip !== null && isWholeChip(chip, wanted);
  // The line height is left out, so both layers use the natural one of the font. Setting it on one
  // layer alone would move the letters away from the caret.
  const { lineHeight: _natural, ...typography } = useTypographyStyle({ fontColor, isDark });
  const textStyle: TextStyle = {
    ...typography,
    paddingHorizontal: PADDING,
    ...(multiline ? styles.lines : styles.oneLine),
  };

  const text = useRef<Text>(null);

  // The layout effect depends on the text alone, so moving the caret doesn't scroll. The effect
  // event still reads the caret of the latest render, after the new text has been laid out and
  // before it is painted.
  const reveal = useEffectEvent(() => revealCaret(text.current, wanted.end));
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the text changes
  useLayoutEffect(() => reveal(), [value]);

  // `props` is spread first, so the settings that follow it win over the caller's. The text comes
  // after the input and thus lies above it, with pointer events off so that touches reach the
  // input.
  const field = (
    <View style={[styles.content, { minHeight }]}>
      <TextInput
        {...props}
        multiline={multiline}
        scrollEnabled={multiline ? false : undefined}
        textBreakStrategy="simple"
        allowFontScaling={allowFontScaling}
        editable={!isDisabled}
        value={value}
        selection={caret.selection}
        maxLength={maxLength}
        selectionColor={getSelectionColor(colors, isChipSelected)}
        placeholderTextColor={colors.mutedForeground}
        onChange={(event: TextInputChangeEvent) => {
          // `keepChange` sees the event before the caller's handler can react to it.
          caret.keepChange(event);
          onChange?.(event);
        }}
        onChangeText={(text) => {
          // The new text goes to the context first, so `followChange` runs when the update has
          // already been requested.
          onTextChange(text);
          caret.followChange();
        }}
        onSelectionChange={caret.onSelectionChange}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[textStyle, styles.field]}
      />
      <View
        style={{ pointerEvents: "none" }}
        onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) => {
          // The input fills its parent, so the visible text is measured in its place. A multiline
          // layout of 300 by 64 gives a content size of 276 by 40; a single line has no vertical
          // padding to take off.
          const contentSize = {
            width: layout.width - 2 * PADDING,
            height: layout.height - (multiline ? 2 * PADDING : 0),
          };
          // This is a hand-made event that carries the content size and nothing else, so a handler
          // can't rely on fields such as `target`.
          onContentSizeChange?.({ nativeEvent: { contentSize } } as TextInputContentSizeChangeEvent);
        }}
      >
        <ChipText
          ref={text}
          text={value}
          chip={chip}
          isChipSelected={isChipSelected}
          allowFontScaling={allowFontScaling}
          style={textStyle}
        />
      </View>
    </View>
  );
  // Without a scroller of its own the field simply grows with its text. With one, the caret is
  // also brought back into view when the scroller's size changes, for instance when the space
  // around it shrinks.
  if (!scrollEnabled) return field;
  return (
    <ScrollView
      {...scrollerProps}
      onLayout={() => revealCaret(text.current, wanted.end)}
      style={styles.scroller}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="always"
    >
      {field}
    </ScrollView>
  );
}
