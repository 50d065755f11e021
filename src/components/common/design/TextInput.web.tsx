/*
 * Adapts the platform text input to the browser. `Field` takes out the props that need special
 * handling and gives them to hooks that work on the DOM element through one shared ref; the rest
 * pass through. The exported component changes the key with `multiline`, so switching between one
 * line and several mounts a new `Field`. The hooks and listeners then start afresh on the new
 * element, because the ref object they depend on doesn't change by itself.
 */
import { type ComponentProps, use, useEffect, useImperativeHandle } from "react";
import {
  TextInput as PlatformTextInput,
  StyleSheet,
  type TextInputSubmitEditingEvent,
  type TextStyle,
} from "react-native";
import { useComposedEnterSubmit, useContentSize } from "./textInput/fieldHooks";
import { FieldsLocked, type TextInputProps } from "./textInput/TextInputProps";
import { useFieldText } from "./textInput/useFieldText";

export type { TextInputProps } from "./textInput/TextInputProps";

/**
 * Lets CSS properties that `TextStyle` doesn't know pass the type check. It changes nothing at run
 * time.
 */
const web = (style: object) => style as TextStyle;

/**
 * `fieldSizing: "content"` lets the browser size a multi-line field by its text.
 */
const styles = StyleSheet.create({
  // The surrounding box shows the focus.
  field: web({ minWidth: 0, outlineStyle: "none" }),
  growing: web({ fieldSizing: "content" }),
  still: { overflow: "hidden" },
});

function Field({
  ref,
  value,
  selection,
  onChange,
  onChangeText,
  onSelectionChange,
  onContentSizeChange,
  onPress,
  contextMenuHidden,
  scrollEnabled,
  selectionColor,
  textAlign,
  style,
  ...props
}: TextInputProps) {
  // A surrounding `FieldsLocked` can make the field read-only, whatever its own `readOnly` says.
  const isLocked = use(FieldsLocked);
  // Read from `props` and not taken out, so the platform input still receives them.
  const { maxLength, multiline, numberOfLines = 1 } = props;
  // `value` and `selection` go to the hook and are not handed to the platform input by the `props`
  // spread. The returned ref is the one that the hooks below share.
  const { ref: field, ...handlers } = useFieldText({
    value,
    selection,
    maxLength,
    multiline,
    onChange,
    onChangeText,
    onSelectionChange,
  });
  // Gives the caller the DOM element itself, typed as the native input.
  useImperativeHandle(ref, () => field.current as unknown as PlatformTextInput, [field]);
  useContentSize(field, { multiline, style, onContentSizeChange });
  // Multi-line fields submit nothing here. Otherwise the handler gets an event that holds only the
  // text, and then the field loses focus unless `blurOnSubmit` is explicitly false.
  useComposedEnterSubmit(field, (text) => {
    if (multiline || !props.onSubmitEditing) return;
    props.onSubmitEditing({ nativeEvent: { text } } as TextInputSubmitEditingEvent);
    if (props.blurOnSubmit !== false) field.current?.blur();
  });

  // Attaches native listeners while `contextMenuHidden` is set, and removes them when it is
  // cleared or the field unmounts.
  useEffect(() => {
    const element = field.current;
    if (!contextMenuHidden || !element) return;
    // Phones can't paste into a field without a context menu.
    const refuse = (event: Event) => event.preventDefault();
    element.addEventListener("contextmenu", refuse);
    element.addEventListener("paste", refuse);
    // Removal needs the very same function, which is why `refuse` is a constant of this effect
    // run.
    return () => {
      element.removeEventListener("contextmenu", refuse);
      element.removeEventListener("paste", refuse);
    };
  }, [contextMenuHidden, field]);

  // Typed as a plain object, so props missing from the native types can be spread. `dataSet`
  // becomes the `data-field` attribute that the selection rule below matches. React uses the
  // rule's `href` to keep one copy however many fields are mounted.
  const browserProps: object = { onClick: onPress, dataSet: { field: "" } };
  return (
    <>
      <style href="text-input" precedence="low">
        {"[data-field]::selection { background: color-mix(in srgb, var(--selection) 35%, transparent) }"}
      </style>
      <PlatformTextInput
        {...props}
        readOnly={isLocked || props.readOnly}
        {...browserProps}
        {...(handlers as Pick<ComponentProps<typeof PlatformTextInput>, "onChange" | "onSelectionChange">)}
        ref={field as never}
        numberOfLines={numberOfLines}
        style={[
          styles.field,
          multiline && styles.growing,
          scrollEnabled === false && styles.still,
          textAlign && { textAlign },
          selectionColor && web({ caretColor: selectionColor, "--selection": selectionColor }),
          style,
        ]}
      />
    </>
  );
}

/** Renders an `<input>` or a `<textarea>`. */
export const TextInput = (props: TextInputProps) => (
  <Field key={props.multiline ? "lines" : "line"} {...props} />
);
