/*
 * Shows an epilogue from the shared store while it is being written, in one of three views: a
 * spinner before the first text, the text so far, or a failure message with a regenerate button. A
 * timer restarts whenever the status or the text length changes. If it runs out, the view turns to
 * failure and the parent is asked to refetch, and later progress brings the text back.
 */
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
/** Without new text for this long, the epilogue counts as failed. */
const STALL_TIMEOUT_MS = 10_000;

type Props = {
  /** Refetches the answer: the epilogue may have been finished while the connection was lost. */
  onStall: () => void;
  onRegenerate: () => void;
};

/** Shows the epilogue as it streams, and a retry button if it fails. */
export function StreamingEpilogue({ onStall, onRegenerate }: Props) {
  const { colors } = useColors();
  const { status, title, content } = useEpilogueStore();
  const [stalledProgress, setStalledProgress] = useState<string>();
  // Status and length together make a cheap fingerprint of the stream, compared by value as a
  // string.
  const progress = `${status} ${content.length}`;
  // Being stuck is derived, not stored as a flag, so it ends by itself. If the stream stalls at
  // 120 characters and then grows to 135, the remembered string no longer matches and the text
  // returns.
  const isStuck = status === ERROR || stalledProgress === progress;
  // As an effect event this sees the latest progress and callback without being a dependency, so a
  // new onStall function doesn't restart the timer.
  const handleStall = useEffectEvent(() => {
    setStalledProgress(progress);
    onStall();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new text restarts the timeout
  useEffect(() => {
    const timer = setTimeout(() => handleStall(), STALL_TIMEOUT_MS);
    // Clearing on each change and on unmount means that just the newest timer can fire.
    return () => clearTimeout(timer);
  }, [progress]);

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
  // The failure check comes first, so partial text is hidden while stuck.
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
