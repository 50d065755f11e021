/*
 * Shows a page of samples on which the markdown components can be tried out and compared. Chips
 * choose a key of `views`, whose function draws a sample and may use the font picked below. A
 * further chip starts a simulated stream instead, which feeds a growing text and its streaming
 * flag to the novel component. While `hasStreamed` is set, the stream takes precedence and the
 * chosen view is remembered but not drawn.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Chip } from "@/components/common/design/Chip";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";
import CharacterChatMarkdown from "@/components/common/markdown/CharacterChatMarkdown";
import FeedMarkdown from "@/components/common/markdown/FeedMarkdown";
import Markdown from "@/components/common/markdown/Markdown";
import { MarkdownForStoryChat } from "@/components/common/markdown/novel/MarkdownForStoryChat";
import { NovelUIMarkdown } from "@/components/common/markdown/novel/NovelUIMarkdown";
import { PrologueMarkdown } from "@/components/common/markdown/novel/PrologueMarkdown";
import { NOVEL_FONT_CONFIGS, type NovelFontId } from "@/components/common/markdown/novelFonts";
import { ENV } from "@/platform/env";
import { longAnswer, sampleStory } from "./sampleStory";

/** Shows the user's own text as markdown. */
function OwnText() {
  // Held here rather than in the input, which is unmounted while the result is shown, so the text
  // is still there on going back to edit.
  const [text, setText] = useState("");
  const [isShown, setIsShown] = useState(false);
  return (
    <>
      <Button label={isShown ? "고쳐 쓰기" : "읽어 보기"} onPress={() => setIsShown(!isShown)} />
      {isShown ? (
        <NovelUIMarkdown contents={text} />
      ) : (
        <TextArea.Container value={text} onChangeText={setText}>
          <TextArea.Input
            minHeight={120}
            scrollEnabled
            style={{ maxHeight: 120 }}
            placeholder="여기에 써보세요"
          />
        </TextArea.Container>
      )}
    </>
  );
}

const STEP_MS = 16;
const STEP_LENGTH = 8;

/** Simulates a streaming answer. */
function useStreamedText(text: string) {
  // Starts at the full length, so nothing streams until `start` sets it to 0.
  const [length, setLength] = useState(text.length);
  // Derived from the length, so the stream ends by itself: a text of 20 characters goes 0, 8, 16,
  // 24, and 24 is no longer less than 20.
  const isStreaming = length < text.length;
  useEffect(() => {
    if (!isStreaming) return;
    // The updater receives the current length, so the timer need not be set up anew after each
    // step.
    const timer = setInterval(() => setLength((current) => current + STEP_LENGTH), STEP_MS);
    // Runs once `isStreaming` turns false as well as on unmounting; otherwise the length would go
    // on growing.
    return () => clearInterval(timer);
  }, [isStreaming]);
  // `slice` stops at the end of the text, so the last step may overshoot. Calling `start` during a
  // stream rewinds it under the same timer.
  return { shown: text.slice(0, length), isStreaming, start: () => setLength(0) };
}

const links = `자세한 이야기는 [이곳](${ENV.WEBVIEW_URL}/stories/winter-duke)에서 읽을 수 있어요. [위험한 곳](javascript:alert(1))은 열리지 않아요.`;

/**
 * Functions rather than elements, so that only the chosen sample is created, with the current
 * font. The keys are also the chip labels, so a new entry brings its own chip.
 */
const views = {
  소설: (novelFontId: NovelFontId) => <NovelUIMarkdown contents={sampleStory} novelFontId={novelFontId} />,
  기본: (novelFontId: NovelFontId) => <Markdown contents={sampleStory} novelFontId={novelFontId} />,
  "스토리 챗": (novelFontId: NovelFontId) => (
    <MarkdownForStoryChat contents={sampleStory} novelFontId={novelFontId} />
  ),
  // Takes no font, so the font chips don't change this view.
  프롤로그: () => <PrologueMarkdown contents={sampleStory} />,
  피드: () => <FeedMarkdown contents={sampleStory} />,
  "캐릭터 챗": () => <CharacterChatMarkdown contents={sampleStory} />,
  // The same links plain and with previews, then bracketed numbers as short links.
  링크: () => (
    <VStack gap={16}>
      <Markdown contents={links} />
      <Markdown contents={links} shouldRenderOgPreview />
      <Markdown
        contents="출처 [[1]](https://tavio.example) [[2]](https://tavio.example)"
        shouldUseShortLink
      />
    </VStack>
  ),
  "내 글": () => <OwnText />,
};
const getVariant = (isChosen: boolean) => (isChosen ? "primary" : "outline");

const SectionTitle = ({ title }: { title: string }) => (
  <View role="heading">
    <Typo size="lg" leading="none" weight="semibold">
      {title}
    </Typo>
  </View>
);

type ViewName = keyof typeof views;

export default function MarkdownExamples() {
  const [view, setView] = useState<ViewName>("소설");
  const [font, setFont] = useState<NovelFontId>("maruburi");
  // Called whichever view is drawn, so a running stream carries on out of sight when another view
  // is picked.
  const { shown, isStreaming, start } = useStreamedText(longAnswer);
  // Stays true after the stream has ended, so the finished text remains until a view is chosen.
  const [hasStreamed, setHasStreamed] = useState(false);

  return (
    <VStack gap={12}>
      <SectionTitle title="보기" />
      <HStack gap={8} flexWrap="wrap">
        {(Object.keys(views) as ViewName[]).map((name) => (
          <Chip
            key={name}
            label={name}
            variant={getVariant(!hasStreamed && name === view)}
            onPress={() => {
              setHasStreamed(false);
              setView(name);
            }}
          />
        ))}
        <Chip
          label="이어 쓰기"
          variant={getVariant(hasStreamed)}
          onPress={() => {
            // React batches this with the update in `start`, so the streamed view first appears
            // with an empty text, not the full one.
            setHasStreamed(true);
            start();
          }}
        />
      </HStack>
      <SectionTitle title="글꼴" />
      <HStack gap={8} flexWrap="wrap">
        {(Object.keys(NOVEL_FONT_CONFIGS) as NovelFontId[]).map((id) => (
          <Chip
            key={id}
            label={NOVEL_FONT_CONFIGS[id].displayName}
            variant={getVariant(id === font)}
            onPress={() => setFont(id)}
          />
        ))}
      </HStack>
      {hasStreamed && <Typo size="xs" testID="streamed-length">{`${shown.length}자`}</Typo>}
      {/* Story text has its own horizontal padding. */}
      <View style={{ marginHorizontal: -20 }}>
        {hasStreamed ? (
          <NovelUIMarkdown contents={shown} isStreaming={isStreaming} novelFontId={font} />
        ) : (
          views[view](font)
        )}
      </View>
    </VStack>
  );
}
