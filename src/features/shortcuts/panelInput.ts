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

/** The inserted text and the cursor after it. The cursor distinguishes equal characters, such as two spaces. */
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

/** The state of the input and its panel. */
export type PanelInput = {
  text: string;
  selection: TextRange;
  chip: ShortcutChip | null;
  isPanelVisible: boolean;
  /** Shortcuts are temporarily disabled. */
  isDisabled: boolean;
  commands?: ChatShortcutCommands;
};

/** The state before the change. */
export type PanelMemory = {
  text: string;
  selection: TextRange;
  chip: ShortcutChip | null;
  isDisabled: boolean;
  /** The panel was opened by typing "/": the text is its query. */
  isTyping: boolean;
  /** The range that a selected shortcut replaces. */
  target: TextRange | null;
};

/** Changes to apply. Undefined fields stay unchanged. */
export type PanelEffects = {
  chip?: ShortcutChip | null;
  panel?: ShortcutInputMethod | "closed";
  query?: string;
  /** The message already has a shortcut. */
  isRefused?: boolean;
  /** Inserts a text and moves the cursor after it. */
  insertion?: { range: TextRange; text: string };
  focuses?: boolean;
};

export type PanelStep = { memory: PanelMemory; effects: PanelEffects };

const CLOSED = { isTyping: false, target: null };

function trackChip({ text, chip }: PanelInput, memory: PanelMemory): ShortcutChip | null {
  if (!chip || text === memory.text) return chip;
  // A new chip's position refers to the new text.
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

/** After each change of the text or cursor: updates the chip's position and the panel's query. */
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
  // An empty draft was sent or deleted.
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
    // A panel that was opened by its button doesn't search for the text.
    if (isPanelVisible && !memory.isTyping && !isTyped) return { memory: next, effects };
    const query = text.slice(target.start + 1, target.end);
    return {
      memory: { ...next, isTyping: true, target },
      effects: { ...effects, ...(!isPanelVisible && { panel: "slash_key" }), query },
    };
  }
  return isPanelVisible && memory.isTyping ? close() : { memory: next, effects };
}

/** Inserts the selected shortcut as "/name", unless the message already has another one. */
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

/** The shortcut button: opens the panel and inserts a "/" to search, or closes the panel. */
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
