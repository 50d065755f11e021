import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { NovelUIMarkdown } from "@/components/common/markdown/novel/NovelUIMarkdown";
import { useNovelFontSettingStore } from "@/features/settings/useNovelFontSettingStore";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";

/** The epilogue under an answer that reached an ending. */
export function ChatEnding() {
  const { message } = useEpisodeChatMessageState();
  const novelFontId = useNovelFontSettingStore(({ novelFontFamily }) => novelFontFamily);
  const epilogue = message.endingInfo?.epilogue;
  if (!epilogue?.content) return null;
  return (
    <VStack gap={12} mt={16}>
      {epilogue.title ? (
        <Typo size="lg" weight="bold" textAlign="center" ph={16}>
          {epilogue.title}
        </Typo>
      ) : null}
      <NovelUIMarkdown contents={epilogue.content} novelFontId={novelFontId} allowFontScaling />
    </VStack>
  );
}
