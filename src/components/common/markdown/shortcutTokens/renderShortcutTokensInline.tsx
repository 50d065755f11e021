import type { ReactNode } from "react";
import { Typo } from "@/components/common/design/Typo";
import type { ColorValue } from "@/components/common/design/utils/resolveColorValue";
import { hasShortcutToken, parseShortcutTokens } from "@/lib/shortcutTokens";
import { unescapeShortcutTokens } from "./unescapeShortcutTokens";

/** Shows each shortcut token of a text as a bold "/name"; what is no text comes back as it is. */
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
