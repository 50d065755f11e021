import { useLayoutEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";
import type { EditedMessage } from "@/features/chat/drafts/ChatInputDraft";
import { editDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import type { ShortcutChip } from "@/features/shortcuts/records";
import { uuid } from "@/lib/uuid";

export type InputSelection = { start: number; end: number };
export type InputContent = { text: string; chip: ShortcutChip | null };

type Caret = { chip: ShortcutChip | null; selection: InputSelection };

const at = (position: number): InputSelection => ({ start: position, end: position });
const store = useChatInputDraftStore.getState;
const read = (key: string) => store().drafts[key]?.draft ?? "";

/**
 * A room's input: its text is saved at each letter, its chip and cursor live as long as the room is open. While a
 * message is edited the input holds that one's new text, and the room's draft waits untouched.
 */
export function useRoomInput(draftKey: string, editedId?: string) {
  const key = editedId === undefined ? draftKey : editDraftKey(editedId);
  const input = useChatInputDraftStore(({ drafts }) => drafts[key]?.draft ?? "");
  const inputRef = useRef<TextInput>(null);
  // Left behind by a search that was never finished: it must not be the first thing that a tap sends.
  useLayoutEffect(() => {
    if (read(draftKey).trim() === "/") store().setDraft(draftKey, "");
  }, [draftKey]);
  // A text that waited is written on at its end.
  const [carets, setCarets] = useState<Record<string, Caret>>(() => ({
    [key]: { chip: null, selection: at(input.length) },
  }));
  const { chip, selection } = carets[key] ?? { chip: null, selection: at(input.length) };

  const place = (slot: string, change: (old: Caret) => Partial<Caret>) =>
    setCarets((old) => {
      const caret = old[slot] ?? { chip: null, selection: at(read(slot).length) };
      return { ...old, [slot]: { ...caret, ...change(caret) } };
    });
  const fillSlot = (slot: string, content: InputContent) => {
    store().setDraft(slot, content.text);
    place(slot, () => ({ chip: content.chip, selection: at(content.text.length) }));
  };

  return {
    input,
    inputRef,
    chip,
    selection,
    /** The latest text, also before the next drawing. */
    readText: () => read(key),
    setInput: (text: string | ((old: string) => string)) =>
      store().setDraft(key, typeof text === "function" ? text(read(key)) : text),
    setChip: (next: ShortcutChip | null) => place(key, () => ({ chip: next })),
    setSelection: (next: InputSelection) => place(key, () => ({ selection: next })),
    /** Puts a whole text into the room's draft. */
    fill: (content: InputContent) => fillSlot(draftKey, content),
    /** Puts a text behind what the room's draft holds. */
    append(text: string) {
      const whole = [read(draftKey), text].filter(Boolean).join("\n");
      store().setDraft(draftKey, whole);
      place(draftKey, () => ({ selection: at(whole.length) }));
    },
    /** The text of a message that is edited from the next drawing on. */
    fillEdit(edited: EditedMessage, content: InputContent) {
      store().startEdit(edited, content.text);
      fillSlot(editDraftKey(edited._id), content);
    },
    /** Empties the input for a message that goes out now, and gives that message's own id. */
    startSending(text: string): string {
      const { draft, draftId, pending: unsettled = "" } = store().drafts[draftKey] ?? {};
      const messageId = (text === draft && draftId) || uuid();
      // One that isn't known to have arrived makes room for this one.
      store().cachePending(draftKey, text, messageId);
      fillSlot(draftKey, { text: unsettled, chip: null });
      return messageId;
    },
    /** Puts the text back that was sent, before whatever was typed since. */
    giveBack(oldChip: ShortcutChip | null) {
      const newer = read(draftKey);
      store().restorePending(draftKey);
      const whole = read(draftKey);
      const added = whole.length - newer.length;
      if (!added) return;
      place(draftKey, ({ chip: newChip }) => ({
        chip: oldChip ?? (newChip && { ...newChip, start: newChip.start + added }),
        selection: at(whole.length),
      }));
    },
  };
}

export type RoomInput = ReturnType<typeof useRoomInput>;
