import { useRef, useState } from "react";
import type { TextInput } from "react-native";
import { episodeChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import type { ShortcutChip } from "@/features/shortcuts/records";
import type { InputSelection } from "@/features/storyChat/contexts/EpisodeChatActionContext";

export type InputContent = { text: string; chip: ShortcutChip | null };

const at = (position: number): InputSelection => ({ start: position, end: position });

/** The room's input: its text is the saved draft, its chip and cursor live as long as the room is open. */
export function useRoomInput(chatId: string) {
  const key = episodeChatDraftKey(chatId);
  const input = useChatInputDraftStore(({ drafts }) => drafts[key]?.draft ?? "");
  const inputRef = useRef<TextInput>(null);
  const [chip, setChip] = useState<ShortcutChip | null>(null);
  // A text that waited is written on at its end.
  const [selection, setSelection] = useState(() => at(input.length));

  /** The latest text, also before the next drawing. */
  const readText = () => useChatInputDraftStore.getState().drafts[key]?.draft ?? "";
  const setInput = (text: string | ((old: string) => string)) =>
    useChatInputDraftStore.getState().setDraft(key, typeof text === "function" ? text(readText()) : text);

  const fill = (content: InputContent) => {
    setInput(content.text);
    setChip(content.chip);
    setSelection(at(content.text.length));
  };

  return {
    input,
    inputRef,
    chip,
    selection,
    setInput,
    setChip,
    setSelection,
    readText,
    fill,
    clear: () => fill({ text: "", chip: null }),
    /** Puts content back that could not be sent, before whatever was typed since. */
    giveBack({ text, chip: oldChip }: InputContent) {
      if (!text) return;
      const newer = readText();
      if (!newer || newer === text) {
        fill({ text, chip: oldChip });
        return;
      }
      const before = `${text}\n`;
      setInput(before + newer);
      setChip((chip) => oldChip ?? (chip && { ...chip, start: chip.start + before.length }));
      setSelection(at(before.length + newer.length));
    },
  };
}

export type RoomInput = ReturnType<typeof useRoomInput>;
