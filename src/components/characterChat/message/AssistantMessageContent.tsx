/*
 * Cuts an answer into groups of pieces and renders each group either as pictures or as bubbles
 * under the character's name. The text comes from the streaming store while the answer is being
 * written and from the stored message otherwise. Shortcuts, navigator and the streaming mark all
 * hang on the last group of text, even when pictures follow it.
 */
import { memo, type ReactNode } from "react";
import {
  CharacterAssistantBubble,
  CharacterSpeech,
  MessagePictures,
} from "@/components/character/CharacterSpeech";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { useStreamingText } from "@/features/chatEngine/answers/useStreamingAnswerStore";
import type { Character } from "@/features/content/records";
import { chunkCharacterChatMessage } from "@/lib/markdownText";

type Props = {
  message: CharacterChatMessage;
  character: Pick<Character, "name" | "profileImage">;
  hideImage: boolean;
  onPressProfileImage: () => void;
  /** At the foot of the last bubble. */
  shortcuts: ReactNode;
  /** Under it. */
  navigator: ReactNode;
};

/**
 * Applied to the last bubble only when it has shortcuts, so that an answer of a single word still
 * leaves room for them.
 */
const LEAST_WIDTH = 184;

/** Of an answer that is being written only the last bubble changes. */
const Bubble = memo(CharacterAssistantBubble);

/** An answer as a person writes it: several bubbles under one name, pictures between them. */
export function AssistantMessageContent({
  message,
  character: { name, profileImage },
  hideImage,
  onPressProfileImage,
  shortcuts,
  navigator,
}: Props) {
  const streamingText = useStreamingText(message.streamingId);
  // Only undefined means that nothing is streaming. A stream without any text yet still counts as
  // one, while the || below shows the stored content for it.
  const isStreaming = streamingText !== undefined;
  const groups = chunkCharacterChatMessage(streamingText || message.content);
  // For text, pictures, text, pictures this is 2, so the shortcuts do not end up under the closing
  // pictures. Without any text it is -1, which no group matches, and neither shortcuts nor
  // navigator are shown.
  const lastText = groups.findLastIndex(([piece]) => piece?.type === "string");

  // Groups and bubbles are keyed by their place, which suits text that grows at its end: the
  // earlier ones keep their keys and are not mounted anew.
  return groups.map((pieces, group) => {
    if (pieces[0]?.type === "image")
      return hideImage ? null : <MessagePictures key={group} pieces={pieces} />;
    return (
      <CharacterSpeech
        key={group}
        characterName={name}
        characterImage={profileImage?.gif || profileImage?.w200}
        onPressImage={onPressProfileImage}
      >
        {pieces.map(({ content }, index) => {
          // Bubbles other than the last get undefined for shortcuts and minWidth. New shortcuts
          // elements on each render therefore don't defeat the memo of the earlier bubbles.
          const isLast = group === lastText && index === pieces.length - 1;
          return (
            <Bubble
              key={index}
              contents={content}
              hideImage={hideImage}
              isStreaming={isStreaming && isLast}
              minWidth={isLast && shortcuts ? LEAST_WIDTH : undefined}
            >
              {isLast ? shortcuts : undefined}
            </Bubble>
          );
        })}
        {group === lastText ? navigator : null}
      </CharacterSpeech>
    );
  });
}
