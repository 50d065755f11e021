import type { ReactNode } from "react";
import { Typo } from "@/components/common/design/Typo";
import type { ColorValue } from "@/components/common/design/utils/colors";
import { hasShortcutToken, parseShortcutTokens, replaceShortcutTokens } from "@/lib/shortcutTokens";

// Code points that never occur in text and have no meaning in markdown.
const OPEN = "\uFDD0";
const CLOSE = "\uFDD1";
const SHIFT = 0xe100;
const ASCII_END = 0x80;

const hide = (character: string) => String.fromCharCode(character.charCodeAt(0) + SHIFT);

/** Encodes shortcut tokens, so that their ids and names aren't parsed as markdown. */
export const escapeShortcutTokensForMarked = (text: string) =>
  text.includes(":")
    ? replaceShortcutTokens(text, (token) => {
        return OPEN + token.replace(/[\0-\x7f]/g, hide) + CLOSE;
      })
    : text;

const PROTECTED = new RegExp(`${OPEN}([^${CLOSE}]*)${CLOSE}`, "g");
const HIDDEN = new RegExp(
  `[${String.fromCharCode(SHIFT)}-${String.fromCharCode(SHIFT + ASCII_END - 1)}]`,
  "g",
);

const show = (character: string) => String.fromCharCode(character.charCodeAt(0) - SHIFT);

export const unescapeShortcutTokens = (text: string) =>
  text.includes(OPEN)
    ? text.replace(PROTECTED, (_whole, token: string) => token.replace(HIDDEN, show))
    : text;

/** Renders shortcut tokens as bold "/name". Other elements stay unchanged. */
export function renderShortcutTokensInline(content: ReactNode, fontColor: ColorValue = "blue"): ReactNode {
  if (typeof content !== "string") return content;
  const text = unescapeShortcutTokens(content);
  if (!hasShortcutToken(text)) return text;
  return parseShortcutTokens(text).map((part, index) =>
    part.type === "text" ? (
      part.value
    ) : (
      <Typo
        key={`shortcut-${part.id}-${index}`}
        size="md"
        weight="bold"
        leading="paragraph"
        fontColor={fontColor}
      >
        {`/${part.name}`}
      </Typo>
    ),
  );
}
