import type {
  ChatShortcutCommands,
  ShortcutChip,
  ShortcutCommand,
  ShortcutInputMethod,
  TextRange,
} from "./records";
import {
  detectSpaceTerminatedShortcutToken,
  findUniqueExactMatch,
  getChipRange,
  getShortcutTokenRangeAtCursor,
  isChipInText,
  isWholeChip,
  locateShortcutChip,
  shouldAppendTrailingSpace,
  shouldPrependLeadingSpace,
} from "./shortcutText";

/** What an edit put in, and the caret behind it. The caret tells equal neighbours apart: a space beside a space. */
function findInsertion(previousText: string, text: string, caret: number) {
  if (text.length <= previousText.length) return undefined;
  const countTail = () => {
    const most = previousText.length;
    let count = 0;
    while (count < most && previousText.at(-1 - count) === text.at(-1 - count)) count += 1;
    return count;
  };
  const isCaretBehind = previousText.endsWith(text.slice(caret));
  const tail = isCaretBehind ? text.length - caret : countTail();
  const most = previousText.length - tail;
  let head = 0;
  while (head < most && previousText[head] === text[head]) head += 1;
  const cursor = text.length - tail;
  return { inserted: text.slice(head, cursor), cursor };
}

/** A chat's input and the panel above it. */
export type PanelInput = {
  text: string;
  selection: TextRange;
  chip: ShortcutChip | null;
  isPanelVisible: boolean;
  /** Shortcuts are off for now. */
  isDisabled: boolean;
  commands?: ChatShortcutCommands;
};

/** What is remembered from one change to the next. */
export type PanelMemory = {
  text: string;
  selection: TextRange;
  chip: ShortcutChip | null;
  isDisabled: boolean;
  /** The panel is open for a "/" that is being typed: its query follows the text. */
  isTyping: boolean;
  /** What a picked shortcut replaces. */
  target: TextRange | null;
};

/** What is to be done; what is absent stays as it is. */
export type PanelEffects = {
  chip?: ShortcutChip | null;
  panel?: ShortcutInputMethod | "closed";
  query?: string;
  /** A message has one shortcut only. */
  isRefused?: boolean;
  /** Puts a text into the draft and the caret behind it. */
  insertion?: { range: TextRange; text: string };
  focuses?: boolean;
};

export type PanelStep = { memory: PanelMemory; effects: PanelEffects };

const CLOSED = { isTyping: false, target: null };

function trackChip({ text, chip }: PanelInput, memory: PanelMemory): ShortcutChip | null {
  if (!chip || text === memory.text) return chip;
  // A chip that came together with a text has its place in that text.
  if (chip !== memory.chip) return isChipInText(chip, text) ? chip : null;
  return locateShortcutChip(chip, text, memory.text);
}

function findTypedShortcut({ text, commands }: PanelInput, previousText: string, cursor: number) {
  const token = detectSpaceTerminatedShortcutToken(previousText, text, cursor);
  if (!token) return undefined;
  const { total = [], hub = [] } = commands ?? {};
  const match = findUniqueExactMatch(total, token.name) ?? findUniqueExactMatch(hub, token.name);
  return match && { match, start: token.tokenStart };
}

/** After each change of the draft or its caret: keeps the chip in its place, and the panel with what is typed. */
export function followInput(memory: PanelMemory, input: PanelInput): PanelStep {
  const { text, selection, isPanelVisible, isDisabled } = input;
  const isSame =
    text === memory.text &&
    selection.start === memory.selection.start &&
    selection.end === memory.selection.end &&
    isDisabled === memory.isDisabled;
  if (isSame) return { memory: { ...memory, chip: input.chip }, effects: {} };

  const chip = trackChip(input, memory);
  const next: PanelMemory = { ...memory, text, selection, chip, isDisabled };
  const effects: PanelEffects = chip === input.chip ? {} : { chip };
  const close = (change: PanelEffects = {}): PanelStep => ({
    memory: { ...next, ...CLOSED },
    effects: { ...effects, ...(isPanelVisible && { panel: "closed" }), query: "", ...change },
  });
  // An emptied draft has been sent or given up.
  if (isDisabled || !text) return isPanelVisible ? close() : { memory: { ...next, ...CLOSED }, effects };

  const edit = findInsertion(memory.text, text, selection.end);
  if (edit?.inserted === " ") {
    const typed = findTypedShortcut(input, memory.text, edit.cursor);
    if (typed && typed.start !== chip?.start) {
      if (chip) return close({ isRefused: true });
      const { _id, name, isPinned, sourceType } = typed.match;
      const added = {
        _id,
        name,
        isPinned,
        sourceType,
        inputMethod: "slash_key",
        start: typed.start,
      } as const;
      return { ...close({ chip: added }), memory: { ...next, ...CLOSED, chip: added } };
    }
  }

  const caret = edit ? { start: edit.cursor, end: edit.cursor } : selection;
  const target = getShortcutTokenRangeAtCursor(text, caret);
  const isSearching = target.start < target.end && target.start !== chip?.start;
  if (isSearching) {
    const isTyped = edit?.inserted.includes("/") ?? false;
    // A panel opened by its button for another purpose lets the text alone.
    if (isPanelVisible && !memory.isTyping && !isTyped) return { memory: next, effects };
    const query = text.slice(target.start + 1, target.end);
    return {
      memory: { ...next, isTyping: true, target },
      effects: { ...effects, ...(!isPanelVisible && { panel: "slash_key" }), query },
    };
  }
  return isPanelVisible && memory.isTyping ? close() : { memory: next, effects };
}

/** A shortcut chosen in the panel goes into the draft as "/name"; beside another one it is refused. */
export function pickShortcut(memory: PanelMemory, input: PanelInput, item: ShortcutCommand): PanelStep {
  const { text, selection, chip } = input;
  const { _id, name, isPinned, sourceType } = item;
  const put = (range: { start: number; end: number }, before: string, behind: string): PanelStep => ({
    memory: { ...memory, isTyping: false, target: null },
    effects: {
      chip: { _id, name, isPinned, sourceType, inputMethod: "btn", start: range.start + before.length },
      insertion: { range, text: `${before}/${name}${behind}` },
      panel: "closed",
      query: "",
      focuses: true,
    },
  });

  if (chip) {
    const range = getChipRange(chip);
    const isAtChip =
      selection.start === selection.end && range.start <= selection.start && selection.start <= range.end;
    return isAtChip ? put(range, "", "") : { memory, effects: { isRefused: true } };
  }
  const range = memory.target ?? getShortcutTokenRangeAtCursor(text, selection);
  return put(
    range,
    shouldPrependLeadingSpace(text, range.start) ? " " : "",
    shouldAppendTrailingSpace(text, range.end) ? " " : "",
  );
}

/** The input's shortcut button opens the panel, with a "/" to search behind, and closes it. */
export function pressTrigger(memory: PanelMemory, input: PanelInput): PanelStep {
  const { text, selection, chip, isPanelVisible, isDisabled } = input;
  if (isDisabled) return { memory, effects: {} };
  if (isPanelVisible) return { memory: { ...memory, target: null }, effects: { panel: "closed" } };
  const effects = { panel: "btn", query: "" } as const;

  if (chip && isWholeChip(chip, selection)) {
    const range = getChipRange(chip);
    const target = { start: range.start, end: range.start + 1 };
    return {
      memory: { ...memory, isTyping: true, target },
      effects: { ...effects, chip: null, insertion: { range, text: "/" }, focuses: true },
    };
  }
  if (chip) return { memory: { ...memory, isTyping: false, target: null }, effects };

  const token = getShortcutTokenRangeAtCursor(text, selection);
  if (token.start < token.end) return { memory: { ...memory, isTyping: true, target: token }, effects };

  const slash = shouldPrependLeadingSpace(text, selection.start) ? " /" : "/";
  const end = selection.start + slash.length;
  return {
    memory: { ...memory, isTyping: true, target: { start: end - 1, end } },
    effects: { ...effects, insertion: { range: selection, text: slash } },
  };
}
