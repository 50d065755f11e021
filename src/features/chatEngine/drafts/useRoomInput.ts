import { useLayoutEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";
import type { EditedMessage } from "@/features/chat/drafts/ChatInputDraft";
import { editDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import type { ShortcutChip } from "@/features/shortcuts/records";
import { isEmptyMessage } from "@/lib/isEmptyMessage";
import { uuid } from "@/lib/uuid";

export type InputSelection = { start: number; end: number };
export type InputContent = { text: string; chip: ShortcutChip | null };

const at = (position: number): InputSelection => ({ start: position, end: position });
const store = useChatInputDraftStore.getState;
const read = (key: string) => store().drafts[key]?.draft ?? "";

/**
 * A room's input: its text and its chip are saved at each letter, its cursor lives as long as the room is open. While
 * a message is edited the input holds that one's new text, and the room's draft waits untouched.
 */
export function useRoomInput(draftKey: string, editedId?: string) {
  const key = editedId === undefined ? draftKey : editDraftKey(editedId);
  const input = useChatInputDraftStore(({ drafts }) => drafts[key]?.draft ?? "");
  const chip = useChatInputDraftStore(({ drafts }) => drafts[key]?.chip ?? null);
  const inputRef = useRef<TextInput>(null);
  // Left behind by a search that was never finished, or by a situation that was never told.
  useLayoutEffect(() => {
    const left = read(draftKey);
    if (left && isEmptyMessage(left)) store().setDraft(draftKey, "");
  }, [draftKey]);
  // A text that waited is written on at its end.
  const [selections, setSelections] = useState<Record<string, InputSelection>>(() => ({
    [key]: at(input.length),
  }));

  const place = (slot: string, selection: InputSelection) =>
    setSelections((old) => ({ ...old, [slot]: selection }));
  const fillSlot = (slot: string, content: InputContent) => {
    store().setDraft(slot, content.text);
    store().setChip(slot, content.chip ?? undefined);
    place(slot, at(content.text.length));
  };

  return {
    input,
    inputRef,
    chip,
    selection: selections[key] ?? at(input.length),
    /** The latest text, also before the next drawing. */
    readText: () => read(key),
    readChip: () => store().drafts[key]?.chip ?? null,
    /** Takes what was typed, or a change by one of the input's buttons. */
    setInput(text: string | ((old: string) => string)) {
      store().setDraft(key, typeof text === "string" ? text : text(read(key)));
    },
    setChip: (next: ShortcutChip | null) => store().setChip(key, next ?? undefined),
    setSelection: (next: InputSelection) => place(key, next),
    /** Puts a whole text into the room's draft. */
    fill: (content: InputContent) => fillSlot(draftKey, content),
    /** Puts a text behind what the room's draft holds. */
    append(text: string) {
      const whole = [read(draftKey), text].filter(Boolean).join("\n");
      store().setDraft(draftKey, whole);
      place(draftKey, at(whole.length));
    },
    /** The text of a message that is edited from the next drawing on. */
    fillEdit(edited: EditedMessage, content: InputContent) {
      store().startEdit(edited, content.text);
      fillSlot(editDraftKey(edited._id), content);
    },
    /** Empties the input for a message that goes out now, and gives that message's own id. */
    startSending(text: string): string {
      const entry = store().drafts[draftKey];
      const isDraft = text === entry?.draft;
      const messageId = (isDraft && entry?.draftId) || uuid();
      // One that isn't known to have arrived makes room for this one.
      store().cachePending(draftKey, text, messageId, isDraft ? entry?.chip : undefined);
      fillSlot(draftKey, { text: entry?.pending ?? "", chip: entry?.pendingChip ?? null });
      return messageId;
    },
    /** Puts the text back that was sent, before whatever was typed since. */
    giveBack() {
      const newer = read(draftKey);
      store().restorePending(draftKey);
      const whole = read(draftKey);
      if (whole === newer) return;
      place(draftKey, at(whole.length));
    },
  };
}

export type RoomInput = ReturnType<typeof useRoomInput>;
