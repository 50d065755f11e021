import type { EndingSlots } from "@/components/comments/CommentProvider";
import { CommentEndingCard } from "./CommentEndingCard";
import { EndingPicker } from "./EndingPicker";

/** What the comments of stories show of endings. */
export const commentEndings: EndingSlots = { Card: CommentEndingCard, Picker: EndingPicker };
