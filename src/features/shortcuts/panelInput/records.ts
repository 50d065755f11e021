import type {
  ChatShortcutCommands,
  ShortcutChip,
  ShortcutInputMethod,
  TextRange,
} from "@/features/shortcuts/records";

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
