/*
 * Tries the tilde rule first and falls back to the inherited strikethrough rule when lexTilde
 * returns nothing.
 */
import type { Tokens } from "marked";
import { lexTilde, StoryTokenizer } from "@/components/common/markdown/core/StoryTokenizer";

/** Knows the rule of the tilde only. */
export class CustomTokenizer extends StoryTokenizer {
  override del(src: string, maskedSrc: string, prevChar?: string): Tokens.Del | undefined {
    return (lexTilde(src) as never) ?? super.del(src, maskedSrc, prevChar);
  }
}
