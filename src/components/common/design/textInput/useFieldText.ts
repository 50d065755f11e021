/*
 * Lets the browser's field keep its own text and caret while a caller controls `value` and
 * `selection`. Typing passes through `reportChange`, which limits the edit, stores it in
 * `reported` and tells the caller; the next render runs the layout effect, which writes to the
 * field only where the caller's answer differs. Composition events set `isComposing`, which holds
 * such writes back until the syllable is done. Caret moves arrive from React's event or from the
 * document's selectionchange, and both end in `reportSelection`.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useReducer, useRef } from "react";
import type { TextInputChangeEvent, TextInputSelectionChangeEvent } from "react-native";
import { limitEdit, moveOffset } from "./edits";
import type { TextInputProps, TextSelection } from "./TextInputProps";

type Field = HTMLInputElement | HTMLTextAreaElement;
type Options = Pick<
  TextInputProps,
  "value" | "selection" | "maxLength" | "multiline" | "onChange" | "onChangeText" | "onSelectionChange"
>;

/** The last state reported to the caller. `isCut`: the field exceeds its limit until the composition ends. */
type ReportedState = TextSelection & { text: string; isCut: boolean };

/**
 * A missing `end` means a plain caret, so { start: 3 } equals { start: 3, end: 3 }.
 */
const isSame = (a?: TextInputProps["selection"], b?: TextInputProps["selection"]) =>
  a?.start === b?.start && (a?.end ?? a?.start) === (b?.end ?? b?.start);

/**
 * Browsers normalise line breaks in the same way, so an unconverted value would differ from
 * `field.value` on every render and be written again. "a\r\nb" becomes "a\nb" in a field of
 * several lines, else "ab".
 */
const toFieldText = (value: string, multiline?: boolean) =>
  multiline ? value.replace(/\r\n?/g, "\n") : value.replace(/[\r\n]/g, "");

/** Email fields don't support selections. */
function select(field: Field, { start, end }: TextSelection) {
  if (field.selectionStart !== null) field.setSelectionRange(start, end);
}

function write(field: Field, text: string, range: TextSelection): ReportedState {
  field.value = text;
  if (document.activeElement === field) select(field, range);
  return { text, start: range.start, end: range.end, isCut: false };
}

/**
 * The browser's field owns text and caret, since writing to it would break a Korean syllable under composition.
 * It is updated only when `value` or `selection` differ from what it last reported.
 */
export function useFieldText({
  value,
  selection,
  maxLength,
  multiline,
  onChange,
  onChangeText,
  onSelectionChange,
}: Options) {
  const ref = useRef<Field>(null);
  const isComposing = useRef(false);
  const reported = useRef<ReportedState>({ text: "", start: 0, end: 0, isCut: false });
  // The props seen by the last layout effect. `isAnswer` is true between a reported edit and the
  // next run, which then holds the caller's reply.
  const rendered = useRef<Pick<Options, "value" | "selection"> & { isAnswer: boolean }>({ isAnswer: false });
  // Forces a render. A caller that refuses an edit may change no state, and the layout effect
  // would not run to restore its value.
  const [, settle] = useReducer((count: number) => count + 1, 0);

  useLayoutEffect(() => {
    const field = ref.current;
    const last = rendered.current;
    rendered.current = { value, selection, isAnswer: false };
    if (!field) return;
    // A selection counts as an order only when the prop has changed, so passing the same one again
    // doesn't pull the caret back.
    const wanted = selection && !isSame(selection, last.selection) ? selection : undefined;
    const range = wanted && { start: wanted.start, end: wanted.end ?? wanted.start };
    // A caller that merely echoes the caret it was told asks for nothing.
    const isRequested = range !== undefined && !isSame(range, reported.current);

    const text = value === undefined ? field.value : toFieldText(value, multiline);
    if (text === field.value) {
      if (isRequested) {
        select(field, range);
        Object.assign(reported.current, range);
      }
      return;
    }
    // Applies the caller's reply after the composition: otherwise a field that is full could never begin a
    // syllable.
    if (isComposing.current && !isRequested && (last.isAnswer || value === last.value)) return;
    // Both offsets have to be read before `write`, since assigning `value` moves the caret. A
    // field without selection support gives null, which counts as the end of the text.
    const follow = (offset: number | null) => moveOffset(field.value, text, offset ?? field.value.length);
    const kept = { start: follow(field.selectionStart), end: follow(field.selectionEnd) };
    reported.current = write(field, text, range ?? kept);
  });

  useEffect(() => {
    const field = ref.current;
    const start = () => {
      isComposing.current = true;
    };
    const end = () => {
      // Has to be cleared before `settle`, or the layout effect would postpone the caller's reply
      // once more.
      isComposing.current = false;
      // The browser truncates the syllable itself, but misplaces the caret.
      if (field && reported.current.isCut)
        reported.current = write(field, reported.current.text, reported.current);
      settle();
    };
    field?.addEventListener("compositionstart", start);
    field?.addEventListener("compositionend", end);
    return () => {
      field?.removeEventListener("compositionstart", start);
      field?.removeEventListener("compositionend", end);
    };
  }, []);

  function reportChange(event: TextInputChangeEvent) {
    const field = ref.current;
    const before = reported.current;
    // The browser has cut the field down to the text already reported, so nothing is new.
    if (!field || (before.isCut && field.value === before.text)) return;
    const caret = field.selectionEnd ?? field.value.length;
    const edit = limitEdit({ previous: before.text, text: field.value, caret, maxLength });
    const isCut = edit.text !== field.value;
    reported.current = { text: edit.text, start: edit.caret, end: edit.caret, isCut };
    // Outside a composition the surplus is removed at once; during one, `end` does it.
    if (isCut && !isComposing.current) reported.current = write(field, edit.text, reported.current);
    if (edit.text === before.text) return;
    // Set before the callbacks, so that a render they cause already finds it.
    rendered.current.isAnswer = true;
    Object.assign(event.nativeEvent, {
      text: edit.text,
      selection: { start: edit.caret, end: edit.caret },
    });
    onChange?.(event);
    onChangeText?.(edit.text);
    settle();
  }

  function reportSelection(event: TextInputSelectionChangeEvent) {
    // The field's offsets still refer to its longer text, not to the reported one.
    if (reported.current.isCut) return;
    // Stored before the caller hears of it, so that its echo isn't taken for an order.
    Object.assign(reported.current, event.nativeEvent.selection);
    onSelectionChange?.(event);
  }

  // React skips a selection event that equals the last one, though the caret was moved meanwhile.
  const followCaret = useEffectEvent(() => {
    const field = ref.current;
    if (!field || document.activeElement !== field || field.selectionStart === null) return;
    const selection = { start: field.selectionStart, end: field.selectionEnd ?? field.selectionStart };
    if (isSame(selection, reported.current)) return;
    reportSelection({ nativeEvent: { selection } } as TextInputSelectionChangeEvent);
  });
  useEffect(() => {
    const follow = () => followCaret();
    document.addEventListener("selectionchange", follow);
    return () => document.removeEventListener("selectionchange", follow);
  }, []);

  return { ref, onChange: reportChange, onSelectionChange: reportSelection };
}
