/*
 * Renders an epilogue as an optional centred heading above its Markdown body. The body's font id
 * is read from the settings store here, so callers pass just the text and whether it is still
 * streaming.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MarkdownForEpilogue } from "@/components/endings/EpilogueMarkdown";
import { useNovelFontSettingStore } from "@/features/settings/storyAppearance";

type Props = { title?: string; content: string; isStreaming?: boolean };

export function EpilogueText({ title, content, isStreaming }: Props) {
  // The selector picks a single field, so changes to other settings don't re-render the text.
  const novelFontId = useNovelFontSettingStore(({ novelFontFamily }) => novelFontFamily);
  return (
    <VStack gap={16}>
      {title ? (
        <Typo size="lg" weight="bold" textAlign="center" ph={16} role="heading">
          {title}
        </Typo>
      ) : null}
      <MarkdownForEpilogue
        contents={content}
        isStreaming={isStreaming}
        novelFontId={novelFontId}
        containerPadding={32}
      />
    </VStack>
  );
}
