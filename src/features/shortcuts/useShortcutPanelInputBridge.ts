/*
 * Carries state between a message input and the shortcut panel. After each render, and on a press
 * or a pick, a function from `panelInput` gets the last memory and the current input, and returns
 * the next memory with the effects to apply. `run` is the one place that applies them. The memory
 * lives in a ref, so updating it causes no render of its own.
 */
import { type RefObject, useLayoutEffect, useRef } from "react";
import type { TextInput } from "react-native";
import { showToast } from "@/components/common/design/toast/showToast";
import {
  followInput,
  type PanelInput,
  type PanelMemory,
  type PanelStep,
  pickShortcut,
  pressTrigger,
} from "./panelInput";
import { useChatShortcutCommands } from "./queries";
import type {
  ShortcutChip,
  ShortcutCommand,
  ShortcutInputMethod,
  ShortcutSource,
  TextRange,
} from "./records";

type Options = {
  input: string;
  setInput: (text: string | ((latest: string) => string)) => void;
  selection: TextRange;
  setSelection: (selection: TextRange) => void;
  chip: ShortcutChip | null;
  setChip: (chip: ShortcutChip | null) => void;
  inputRef: RefObject<TextInput | null>;
  source: ShortcutSource;
  visible: boolean;
  open: (inputMethod: ShortcutInputMethod) => void;
  close: () => void;
  setQuery: (query: string) => void;
  disabled: boolean;
};

/** Connects the input with its shortcut panel: typing "/" searches, selecting inserts a chip. */
export function useShortcutPanelInputBridge({
  input: text,
  setInput,
  selection,
  setSelection,
  chip,
  setChip,
  inputRef,
  source,
  visible: isPanelVisible,
  open,
  close,
  setQuery,
  disabled: isDisabled,
}: Options) {
  const { data: commands } = useChatShortcutCommands(source);
  // `commands` is undefined until the chat's list has loaded.
  const input: PanelInput = { text, selection, chip, isPanelVisible, isDisabled, commands };
  const memory = useRef<PanelMemory>({
    text,
    selection,
    chip,
    isDisabled,
    isTyping: false,
    target: null,
  });

  function run({ memory: next, effects }: PanelStep) {
    // Stored before the setters run, so that the render they cause is compared with this step and
    // not with the one before.
    memory.current = next;
    const { insertion, panel, query } = effects;
    if (insertion) {
      const { range, text: inserted } = insertion;
      // Works on the latest text, not on the text of this render. For "hi /ab" with the range 3 to
      // 6, inserting "/abc " gives "hi /abc " and puts the caret at 3 + 5 = 8.
      const splice = (latest: string) => latest.slice(0, range.start) + inserted + latest.slice(range.end);
      const caret = range.start + inserted.length;
      const own = { text: splice(text), selection: { start: caret, end: caret } };
      // Don't handle this insertion as typing.
      memory.current = { ...next, ...own, chip: effects.chip === undefined ? next.chip : effects.chip };
      setInput(splice);
      setSelection(own.selection);
    }
    // Null removes the chip, while undefined leaves it alone.
    if (effects.chip !== undefined) setChip(effects.chip);
    if (query !== undefined) setQuery(query);
    // Any value other than "closed" is the input method to open the panel with; undefined leaves
    // the panel as it is.
    if (panel === "closed") close();
    else if (panel) open(panel);
    if (effects.isRefused) showToast({ title: "단축어는 메시지당 1개만 사용할 수 있어요" });
    if (effects.focuses) inputRef.current?.focus();
  }

  // A layout effect, because the chip would flicker otherwise.
  useLayoutEffect(() => run(followInput(memory.current, input)));

  return {
    onPressTriggerButton: () => run(pressTrigger(memory.current, input)),
    onSelectShortcut: (item: ShortcutCommand) => run(pickShortcut(memory.current, input, item)),
  };
}

export const EPISODE_CHAT_SHORTCUT_PANEL_HEIGHT = 280;
export const PARTY_CHAT_SHORTCUT_PANEL_HEIGHT = 260;
