import get from "es-toolkit/compat/get";
import { useRef, useState } from "react";
import type { TextInput } from "react-native";
import type { ShortcutChip } from "@/features/shortcuts/records";
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import { useChatInputDraftStore } from "./drafts";

export type InputSelection = { start: number; end: number };
export type InputContent = { text: string; chip: ShortcutChip | null };
type Field = InputContent & { selection: InputSelection };

const store = useChatInputDraftStore.getState;

const fill = ({ text, chip }: InputContent): Field => ({
  text,
  chip,
  selection: { start: text.length, end: text.length },
});

/**
 * A room's input, with a persisted draft. While a message is edited, the input contains its text and the draft stays
 * unchanged.
 */
export function useRoomInput(draftKey: string, isEditing = false) {
  const draft = useChatInputDraftStore(({ drafts }) => drafts[draftKey]?.draft ?? "");
  const inputRef = useRef<TextInput>(null);
  const [fields, setFields] = useState(() => ({
    draft: fill({ text: draft, chip: null }),
    edit: fill({ text: "", chip: null }),
  }));
  const name = isEditing ? "edit" : "draft";
  const { chip, selection } = fields[name];
  const change = (field: keyof typeof fields, next: Partial<Field>) =>
    setFields((old) => ({ ...old, [field]: { ...old[field], ...next } }));

  const readDraft = () => store().drafts[draftKey]?.draft ?? "";
  const readText = () => (isEditing ? fields.edit.text : readDraft());
  const fillDraft = (content: InputContent) => {
    store().setDraft(draftKey, content.text);
    change("draft", fill(content));
  };

  return {
    input: isEditing ? fields.edit.text : draft,
    inputRef,
    chip,
    selection,
    readText,
    setInput(text: string | ((old: string) => string)) {
      const next = typeof text === "string" ? text : text(readText());
      if (isEditing) change("edit", { text: next });
      else store().setDraft(draftKey, next);
    },
    setChip: (next: ShortcutChip | null) => change(name, { chip: next }),
    setSelection: (next: InputSelection) => change(name, { selection: next }),
    /** Replaces the room's draft. */
    fill: fillDraft,
    /** Fills the input with a message to edit. */
    fillEdit: (content: InputContent) => change("edit", fill(content)),
    /** Clears the draft and stores `text` as pending. Returns a function that restores it. */
    startSending(text: string) {
      const sentChip = text === readDraft() ? fields.draft.chip : null;
      store().cachePending(draftKey, text);
      fillDraft({ text: "", chip: null });
      return () => {
        store().restorePending(draftKey);
        change("draft", fill({ text: readDraft(), chip: sentChip }));
      };
    },
  };
}

export type RoomInput = ReturnType<typeof useRoomInput>;

/** The feature flag's maximum length for one kind of message; Infinity without one. */
export function useMessageLengthLimit(key: string): number {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.CHATTING_MAX_LENGTH);
  const limit: unknown = enabled ? get(jsonParseSafely<object>(payload?.value), key) : undefined;
  return typeof limit === "number" ? limit : Number.POSITIVE_INFINITY;
}
