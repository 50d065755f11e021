/*
 * Plays typing, picks and button presses against a simulated input and compares the outcome with
 * marked texts, in which signs show the caret, the selection and the chip. One helper turns such a
 * text into state and another turns state back into it. The simulation keeps the input and the
 * panel's memory between steps: a step hands both to the tested function and applies the returned
 * effects before the next step starts. The last two tables call the chip helpers directly, without
 * the simulation.
 */
import {
  followInput,
  type PanelEffects,
  type PanelInput,
  type PanelMemory,
  type PanelStep,
  pickShortcut,
  pressTrigger,
} from "./panelInput";
import type { ShortcutChip, ShortcutCommand, TextRange } from "./records";
import { getShortcutSelectionOnBackspace, locateShortcutChip } from "./shortcutText";

/**
 * The name serves as the id unless a test needs several commands of one name.
 */
const createCommand = (name: string, _id = name): ShortcutCommand => ({
  _id,
  name,
  description: "",
  isPinned: false,
  sourceType: "PERSONAL",
});

/** "|" marks the caret or both ends of a selection, "[…]" the chip. */
function read(marked: string) {
  // Each earlier bar shifts the index by one, which `turn` takes off again. In "가 |[/회상]| 나" the
  // bars stand at 2 and 6 once the brackets are gone, so the selection is 2 to 5.
  const carets = [...marked.replace(/[[\]]/g, "").matchAll(/\|/g)].map(({ index }, turn) => index - turn);
  const start = carets[0] ?? 0;
  const text = marked.replace(/[[\]|]/g, "");
  const chipStart = marked.replaceAll("|", "").indexOf("[");
  const name = marked.replaceAll("|", "").match(/\[\/(.+)\]/)?.[1];
  const chip: ShortcutChip | null = name ? { _id: name, name, start: chipStart } : null;
  return { text, selection: { start, end: carets[1] ?? start }, chip };
}

function mark({ text, selection, chip }: { text: string; selection: TextRange; chip: ShortcutChip | null }) {
  const signs: [at: number, sign: string][] = [[selection.end, "|"]];
  if (selection.start !== selection.end) signs.push([selection.start, "|"]);
  if (chip) signs.push([chip.start + 1 + chip.name.length, "]"], [chip.start, "["]);
  // Signs go in from the back, so the offsets of those still to come stay valid. At equal offsets
  // the later one ends up in front: "]" goes in after "|", which leaves the caret outside the
  // chip, as in "[/요약]|".
  return signs
    .sort((a, b) => b[0] - a[0] || "[|]".indexOf(a[1]) - "[|]".indexOf(b[1]))
    .reduce((all, [at, sign]) => all.slice(0, at) + sign + all.slice(at), text);
}

/** An input with its panel, without a screen. */
function createInput(marked: string, commands: PanelInput["commands"] = { total: [], hub: [] }) {
  const { text, selection, chip } = read(marked);
  let input: PanelInput = { text, selection, chip, isPanelVisible: false, isDisabled: false, commands };
  let memory: PanelMemory = {
    text,
    selection,
    chip,
    isDisabled: false,
    isTyping: false,
    target: null,
  };
  let query = "";
  const refusals: PanelEffects[] = [];
  function run(step: PanelStep) {
    const { effects } = step;
    memory = step.memory;
    // Memory takes over the inserted text, caret and chip at once. Otherwise the next followInput
    // would take the insertion for something typed.
    if (effects.insertion) {
      const { range, text: put } = effects.insertion;
      const next = input.text.slice(0, range.start) + put + input.text.slice(range.end);
      const caret = { start: range.start + put.length, end: range.start + put.length };
      input = { ...input, text: next, selection: caret };
      memory = { ...memory, text: next, selection: caret, chip: effects.chip ?? null };
    }
    // Null removes the chip, while undefined leaves it alone.
    if (effects.chip !== undefined) input = { ...input, chip: effects.chip };
    if (effects.panel) input = { ...input, isPanelVisible: effects.panel !== "closed" };
    if (effects.isRefused) refusals.push(effects);
    query = effects.query ?? query;
  }
  const change = (next: Partial<PanelInput>) => {
    // The input changes first while memory still holds the state before, because followInput finds
    // the edit by comparing the two.
    input = { ...input, ...next };
    run(followInput(memory, input));
  };
  return {
    change,
    // A chip marked in `next` is ignored: the current one stays and has to be tracked into the new
    // text.
    set: (next: string) => change({ text: read(next).text, selection: read(next).selection }),
    // Makes one change per letter, since a space ends a shortcut's name only when it is inserted
    // alone.
    type(letters: string) {
      for (const letter of letters) {
        const { start, end } = input.selection;
        const caret = { start: start + 1, end: start + 1 };
        change({ text: input.text.slice(0, start) + letter + input.text.slice(end), selection: caret });
      }
    },
    press: () => run(pressTrigger(memory, input)),
    pick: (name: string) => run(pickShortcut(memory, input, createCommand(name))),
    // A bare " ?" at the end means an open panel with an empty query.
    get shown() {
      return `${mark(input)}${input.isPanelVisible ? ` ?${query}` : ""}`;
    },
    refusals,
    // A getter, because `input` is replaced at each change and a plain property would keep the
    // first chip.
    get chip() {
      return input.chip;
    },
  };
}

test("typing / searches until it is deleted", () => {
  const input = createInput("안녕 |");
  input.type("/");
  expect(input.shown).toBe("안녕 /| ?");
  input.type("요약");
  expect(input.shown).toBe("안녕 /요약| ?요약");
  input.set("안녕 |");
  expect(input.shown).toBe("안녕 |");
  input.type("3/4");
  expect(input.shown).toBe("안녕 3/4|");
  // Opens the search again, so that emptying the text has a panel to close.
  input.set("안녕 /요|");
  input.set("|");
  expect(input.shown).toBe("|");
});

// Two equal names in the chat's list settle nothing there, so the hub's single match is taken.
// "요약본" merely begins with the typed name, and the text stays plain.
test.each<[string, PanelInput["commands"], string, string]>([
  ["one of that name", { total: [createCommand("요약")], hub: [] }, "|", "[/요약] |"],
  ["before a space", { total: [createCommand("요약")], hub: [] }, "| 뒤", "[/요약] | 뒤"],
  [
    "two of the chat's, one of the hub's",
    { total: [createCommand("요약", "a"), createCommand("요약", "b")], hub: [createCommand("요약", "c")] },
    "|",
    "[/요약] |",
  ],
  ["none", { total: [createCommand("요약본")], hub: [] }, "|", "/요약 |"],
  ["lists not loaded", undefined, "|", "/요약 |"],
])("a space behind /name makes it the message's shortcut: %s", (_name, commands, before, after) => {
  const input = createInput(before, commands);
  input.type("/요약 ");
  expect(input.shown).toBe(after);
  if (input.chip) expect(input.chip.inputMethod).toBe("slash_key");
});

test("a second shortcut is rejected", () => {
  const input = createInput("[/회상] |", { total: [createCommand("요약")], hub: [] });
  input.type("/요약 ");
  expect(input.shown).toBe("[/회상] /요약 |");
  expect(input.refusals).toHaveLength(1);
  // The panel opens without a "/", as the message has a chip already, and the pick is then refused
  // because the caret is away from that chip.
  input.press();
  input.pick("요약");
  expect(input.shown).toBe("[/회상] /요약 | ?");
  expect(input.refusals).toHaveLength(2);
  // Offset 3 is the end of the chip's range 0 to 3, so this pick replaces the chip instead of
  // being refused.
  input.set("/회상| /요약 ");
  input.pick("편지지");
  expect(input.shown).toBe("[/편지지]| /요약 ");
});

// A space is added just where none stands: "안녕|" gets " /", while the pick over "나 다" adds none
// because one follows already. Behind "안녕 " the pick replaces the slash alone, so "하세요" stays.
test.each([
  ["at the start", "|", "/| ?", "[/요약] |"],
  ["behind a word", "안녕|", "안녕 /| ?", "안녕 [/요약] |"],
  ["behind a space", "안녕 |하세요", "안녕 /|하세요 ?", "안녕 [/요약] |하세요"],
  ["over selected words", "가 |나 다| 라", "가 /| 라 ?", "가 [/요약]| 라"],
  ["in a search", "가 /요|", "가 /요| ?", "가 [/요약] |"],
  ["on the selected shortcut", "가 |[/회상]| 나", "가 /| 나 ?", "가 [/요약]| 나"],
])("the button begins a search: %s", (_name, before, searching, after) => {
  const input = createInput(before);
  input.press();
  expect(input.shown).toBe(searching);
  input.pick("요약");
  expect(input.shown).toBe(after);
  expect(input.chip?.inputMethod).toBe("btn");
});

test("the button closes the panel without changing the text, and reopens it with the same search", () => {
  const input = createInput("안녕|");
  input.press();
  input.press();
  expect(input.shown).toBe("안녕 /|");
  // The "/" left in the text is found at the caret and used again, so no second one is inserted.
  input.press();
  input.pick("요약");
  expect(input.shown).toBe("안녕 [/요약] |");
});

test("the panel stays closed while shortcuts are disabled", () => {
  const input = createInput("|");
  input.type("/");
  input.change({ isDisabled: true });
  expect(input.shown).toBe("/|");
  input.press();
  input.type("/");
  expect(input.shown).toBe("//|");
});

test.each([
  ["words before it", "가 [/요약] 나", "가가 /요약 나", "가가 [/요약] 나"],
  ["words behind it", "가 [/요약] 나", "가 /요약 나나", "가 [/요약] 나나"],
  ["a / before it", "[/요약]", "//요약", "/[/요약]"],
  ["a letter in it", "[/요약]", "/요요약", null],
  ["gone", "가 [/요약] 나", "가  나", null],
])("the chip follows its name: %s", (_name, before, text, after) => {
  const { chip, text: previousText } = read(before);
  const next = chip && locateShortcutChip(chip, text, previousText);
  // Offset 99 lies behind each text here, so the caret's bar lands at the end and is taken off
  // again.
  expect(next && mark({ text, chip: next, selection: { start: 99, end: 99 } }).replace("|", "")).toBe(after);
});

// Korean input changes a syllable in place, so the length alone doesn't show a deletion: "약" to
// "야" loses a consonant and counts as one, "가" to "강" gains one and doesn't. With the whole chip
// selected, there is no part left to hold.
test.each([
  ["a backspace at its end", "가 [/요약]| 나", "가 /요 나", true],
  ["a deleted word", "가 [/요약]| 나", "가 / 나", true],
  ["an edited last syllable", "가 [/요약]| 나", "가 /요야 나", true],
  ["a consonant added to the last syllable", "[/한가]|", "/한강", false],
  ["a syllable typed behind it", "가 [/요약]| 나", "가 /요약을 나", false],
  ["the whole selected chip", "가 |[/요약]| 나", "가  나", false],
  ["typed over the whole", "가 |[/요약]| 나", "가 ㅎ 나", false],
  ["typed over a part", "가 [/요|약]| 나", "가 /요ㅎ 나", false],
  ["a selected part deleted", "가 [/요|약]| 나", "가 /요 나", true],
  ["a backspace elsewhere", "가 [/요약] 나|", "가 /요약 ", false],
])("deleting a part of the chip selects it whole: %s", (_name, before, nextValue, isHeld) => {
  const { chip, text: prevValue, selection: prevSelection } = read(before);
  const held = getShortcutSelectionOnBackspace({ chip, nextValue, prevSelection, prevValue });
  // The names here have two syllables, so with the "/" a chip is 3 units long: 2 to 5 in "가 /요약
  // 나".
  const start = prevValue.indexOf("/");
  expect(held).toEqual(isHeld ? { start, end: start + 3 } : null);
});
