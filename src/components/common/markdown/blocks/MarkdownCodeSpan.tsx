/*
 * Draws a short piece of code within a line, unescaped and on a background that depends on the
 * dark mode.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { unescapeShortcutTokens } from "@/components/common/markdown/shortcutTokens/unescapeShortcutTokens";

type Props = { text: string; allowFontScaling?: boolean; fontFamily?: string };

/**
 * Spaces within the text, two at each end, widen the background around the code.
 */
export function MarkdownCodeSpan({ text, allowFontScaling = false, fontFamily }: Props) {
  const { isDark } = useColors();
  return (
    <Typo
      size="sm"
      leading="none"
      weight="medium"
      fontColor="brandStroke"
      fontFamily={fontFamily}
      allowFontScaling={allowFontScaling}
      style={{ backgroundColor: isDark ? "#1F1F1F" : "#ECECE9" }}
    >
      {`  ${unescapeShortcutTokens(text)}  `}
    </Typo>
  );
}
