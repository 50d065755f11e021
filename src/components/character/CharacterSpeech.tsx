/*
 * Lays out chat messages as speech bubbles and pictures, the character's at the start of the row
 * and the user's at its end. `CharacterSpeech` just frames the bubbles it gets as children,
 * whereas `UserSpeech` takes raw content, splits it with `chunkCharacterChatMessage` and renders
 * the groups itself. The first piece of a group decides whether the whole group is shown as
 * pictures or as text. Picture and user bubble widths come from the window frame, so they rely on
 * the side padding of the surrounding message.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import Markdown from "@/components/common/markdown/CharacterChatMarkdown";
import { type CharacterChatPiece, chunkCharacterChatMessage } from "@/lib/markdownText";

type CharacterAssistantBubbleProps = {
  contents: string;
  hideImage?: boolean;
  isStreaming?: boolean;
  /**
   * Left undefined, it sets no lower limit, and inside `CharacterSpeech` the bubble shrinks to its
   * content.
   */
  minWidth?: number;
  children?: ReactNode;
};

const assistantBubbleStyles = StyleSheet.create({
  bubble: {
    // Breaks long words on the web.
    maxWidth: "100%",
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 20,
    borderTopStartRadius: 0,
  },
});

export function CharacterAssistantBubble({
  contents,
  hideImage,
  isStreaming,
  minWidth,
  children,
}: CharacterAssistantBubbleProps) {
  const { colors } = useColors();
  return (
    <View style={[assistantBubbleStyles.bubble, { minWidth, backgroundColor: colors.accent }]}>
      <Markdown contents={contents} hideImage={hideImage} isStreaming={isStreaming} />
      {children}
    </View>
  );
}

/**
 * Half of it, 18, is the corner radius, which makes the square avatar a circle.
 */
const AVATAR_SIZE = 36;

/**
 * `flex: 1` gives the texts the width left beside the avatar, and `flex-start` keeps short bubbles
 * from stretching across it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8 },
  texts: { flex: 1, gap: 8 },
  bubbles: { alignItems: "flex-start", gap: 16, paddingRight: 16 },
});

type CharacterSpeechProps = {
  characterName: string;
  /**
   * Without an image the avatar is left out and the texts take the whole row.
   */
  characterImage?: string;
  /**
   * Also decides about the avatar's accessibility label, which is undefined without a handler.
   */
  onPressImage?: () => void;
  children: ReactNode;
};

/** A character's avatar and name beside their speech bubbles. */
export const CharacterSpeech = ({
  characterName,
  characterImage,
  onPressImage,
  children,
}: CharacterSpeechProps) => (
  <View style={styles.row}>
    {characterImage ? (
      <CommonImage
        uri={characterImage}
        width={AVATAR_SIZE}
        useFixedAspectRatio
        defaultAspectRatio={1}
        resizeMode="cover"
        borderRadius={AVATAR_SIZE / 2}
        borderWidth={1}
        onPress={onPressImage}
        accessibilityLabel={onPressImage && `${characterName} 정보`}
      />
    ) : null}
    <View style={styles.texts}>
      <Typo size="sm" leading="none" weight="medium" fontColor="lineGray1">
        {characterName}
      </Typo>
      <View style={styles.bubbles}>{children}</View>
    </View>
  </View>
);

const picturesStyles = StyleSheet.create({ images: { gap: 16 } });

export function MessagePictures({ pieces }: { pieces: CharacterChatPiece[] }) {
  // The 40 subtracted below matches a padding of 20 on both sides, as the intro messages have: a
  // window of 390 gives pictures of 350.
  const { width } = useWindowFrame();
  return (
    <View style={picturesStyles.images}>
      {pieces.map(({ content }, index) => (
        <CommonImage
          key={index}
          uri={content}
          width={width - 40}
          defaultAspectRatio={1}
          borderRadius={20}
          borderWidth={1}
          noAnimation
        />
      ))}
    </View>
  );
}

type UserSpeechProps = {
  content: string;
  hideImage?: boolean;
  /** Free space between the bubble and the edge of the window. */
  spacing: number;
};

const userSpeechStyles = StyleSheet.create({
  bubbles: { width: "100%", alignItems: "flex-end", gap: 16 },
  bubble: {
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 20,
    borderBottomEndRadius: 0,
  },
});

/** Speech bubbles of the user, one for each paragraph or image. */
export function UserSpeech({ content, hideImage, spacing }: UserSpeechProps) {
  const { colors } = useColors();
  const { width } = useWindowFrame();
  // In a window of 390 with a spacing of 72, a bubble is at most 390 - 20 - 72 = 298 wide. The 20
  // stands for the message's padding at the end, so 72 stay free on the other side.
  const bubble = [
    userSpeechStyles.bubble,
    { maxWidth: width - 20 - spacing, backgroundColor: colors.lineGray2 },
  ];
  return (
    <View style={userSpeechStyles.bubbles}>
      {chunkCharacterChatMessage(content).map((pieces, group) => {
        // With `hideImage` a group of pictures leaves nothing behind, not even an empty bubble.
        if (pieces[0]?.type === "image")
          return hideImage ? null : <MessagePictures key={group} pieces={pieces} />;
        // The key joins group and piece, because the piece index starts at 0 again in each group.
        return pieces.map((piece, index) => (
          <View key={`${group}-${index}`} style={bubble}>
            <Markdown contents={piece.content} isUserMessage hideImage={hideImage} />
          </View>
        ));
      })}
    </View>
  );
}
