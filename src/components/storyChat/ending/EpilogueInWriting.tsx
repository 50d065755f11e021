import { useEffect, useEffectEvent, useState } from "react";
import { ActivityIndicator } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MarkdownForEpilogue } from "@/components/endings/EpilogueMarkdown";
import { useNovelFontSettingStore } from "@/features/settings/storyAppearance";
import { EpisodeChatEpilogueStreamingStatus, useEpilogueStore } from "@/features/storyChat/endings";

type EpilogueTextProps = { title?: string; content: string; isStreaming?: boolean };

export function EpilogueText({ title, content, isStreaming }: EpilogueTextProps) {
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

const { ERROR } = EpisodeChatEpilogueStreamingStatus;
/** After so long without a word it has been written, or never will be. */
const PATIENCE_MS = 10_000;

type Props = {
  /** Reads the answer anew: its epilogue may have been written while the line was down. */
  onWait: () => void;
  onRegenerate: () => void;
};

/** The epilogue, word by word. When it stops, there is a way to have it written again. */
export function EpilogueInWriting({ onWait, onRegenerate }: Props) {
  const { colors } = useColors();
  const { status, title, content } = useEpilogueStore();
  const [silentSince, setSilentSince] = useState<string>();
  const moment = `${status} ${content.length}`;
  const isStuck = status === ERROR || silentSince === moment;
  const wait = useEffectEvent(() => {
    setSilentSince(moment);
    onWait();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each word begins the wait anew
  useEffect(() => {
    const timer = setTimeout(() => wait(), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [moment]);

  if (isStuck) {
    return (
      <VStack alignItems="center" gap={12} pv={16} ph={16} role="alert">
        <Typo size="sm" fontColor="mutedForeground" textAlign="center">
          에필로그를 쓰지 못했어요
        </Typo>
        <Button size="default" label="에필로그 재생성" onPress={onRegenerate} />
      </VStack>
    );
  }
  if (content) return <EpilogueText title={title} content={content} isStreaming />;
  return (
    <VStack alignItems="center" gap={12} pv={16} role="status">
      <ActivityIndicator color={colors.lineGray2} />
      <Typo size="sm" fontColor="lineGray2">
        엔딩 에필로그 생성중..
      </Typo>
    </VStack>
  );
}
