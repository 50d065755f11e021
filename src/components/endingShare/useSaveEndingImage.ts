/*
 * Captures a card as a base64 picture, builds a file name from story and title, and hands both to
 * the platform's saving code. A failure at any step ends in one error toast.
 */
import { useRef } from "react";
import { useToast } from "@/components/common/popups/useToast";
import type { EndingCardHandle } from "@/components/endingCard/EndingCardCanvasFrontFace";
import { cutBetweenCharacters, sanitizeFileName } from "@/lib/text";
import { savePicture } from "@/platform/cardPicture/savePicture";

/** Systems take no longer names. */
const LONGEST_NAME = 80;

type Options = { card: EndingCardHandle | null; storyName?: string; title?: string };

/** Saves the front of a card as a picture, one at a time. */
export function useSaveEndingImage() {
  const toast = useToast();
  // A ref changes at once, without waiting for a render, so a second call made right after the
  // first already sees it.
  const isSaving = useRef(false);
  return async function save({ card, storyName, title }: Options) {
    if (isSaving.current) return;
    isSaving.current = true;
    try {
      const base64 = await card?.captureAsImage();
      // Without a card or picture the call ends with no toast; `finally` still frees the lock.
      if (!base64) return;
      const name = `${sanitizeFileName(storyName)}_${sanitizeFileName(title)}`;
      // The name is cut before ".png" is added, so the extension can't be cut off.
      const end = await savePicture({ name: `${cutBetweenCharacters(name, LONGEST_NAME)}.png`, base64 });
      if (end === "downloaded") toast({ title: "이미지가 Downloads에 저장되었어요" });
    } catch {
      toast({ title: "이미지를 저장하지 못했어요" });
    } finally {
      isSaving.current = false;
    }
  };
}
