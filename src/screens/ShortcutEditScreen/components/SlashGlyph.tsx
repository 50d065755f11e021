import { useTextAreaContext } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";

/** What is typed before the name in a chat. */
export function SlashGlyph() {
  const { isFocused } = useTextAreaContext();
  return (
    <Typo aria-hidden size="sm" fontColor={isFocused ? "foreground" : "mutedForeground"}>
      /
    </Typo>
  );
}
