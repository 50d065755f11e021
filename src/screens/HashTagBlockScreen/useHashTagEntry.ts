/*
 * Keeps a list of unique, trimmed hashtags next to the text being typed, and explains a refused
 * tag in a toast.
 */
import { useState } from "react";
import { useToast } from "@/components/common/popups/useToast";

const MOST = 10;

/** The hashtags that have been entered, and the one that is being written. */
export function useHashTagEntry() {
  const [content, setContent] = useState<string[]>([]);
  const [text, setText] = useState("");
  const toast = useToast();
  return {
    content,
    text,
    setText,
    // Only a successful entry clears the text, so a duplicate or surplus tag can still be edited.
    enter() {
      const tag = text.trim();
      if (content.includes(tag)) return toast({ title: "이미 등록된 해시태그입니다" });
      if (content.length >= MOST) return toast({ title: "등록은 한 번에 10개까지 가능해요" });
      if (!tag) return;
      setContent([...content, tag]);
      setText("");
    },
    remove: (tag: string) => setContent(content.filter((each) => each !== tag)),
  };
}
