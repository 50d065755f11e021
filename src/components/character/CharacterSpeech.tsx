import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import Markdown from "@/components/common/markdown/characterChat/Markdown";
import { type CharacterChatPiece, chunkCharacterChatMessage } from "@/lib/markdownText";

type CharacterAssistantBubbleProps = {
  contents: string;
  hideImage?: boolean;
  isStreaming?: boolean;
  minWidth?: number;
  /** Below the text. */
  children?: ReactNode;
};

const CharacterAssistantBubbleStyles = StyleSheet.create({
  bubble: {
    // In browsers a word without an end would widen it.
    maxWidth: "100%",
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 20,
    borderTopStartRadius: 0,
  },
});

/** What a character says. */
export function CharacterAssistantBubble({
  contents,
  hideImage,
  isStreaming,
  minWidth,
  children,
}: CharacterAssistantBubbleProps) {
  const { colors } = useColors();
  return (
    <View style={[CharacterAssistantBubbleStyles.bubble, { minWidth, backgroundColor: colors.accent }]}>
      <Markdown contents={contents} hideImage={hideImage} isStreaming={isStreaming} />
      {children}
    </View>
  );
}

const AVATAR = 36;

const CharacterSpeechStyles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8 },
  texts: { flex: 1, gap: 8 },
  bubbles: { alignItems: "flex-start", gap: 16, paddingRight: 16 },
});

type CharacterSpeechProps = {
  characterName: string;
  characterImage?: string;
  onPressImage?: () => void;
  /** One bubble under the other. */
  children: ReactNode;
};

/** Who speaks, beside what they say. */
export const CharacterSpeech = ({
  characterName,
  characterImage,
  onPressImage,
  children,
}: CharacterSpeechProps) => (
  <View style={CharacterSpeechStyles.row}>
    {characterImage ? (
      <CommonImage
        uri={characterImage}
        width={AVATAR}
        useFixedAspectRatio
        defaultAspectRatio={1}
        resizeMode="cover"
        borderRadius={AVATAR / 2}
        borderWidth={1}
        onPress={onPressImage}
        accessibilityLabel={onPressImage && `${characterName} 정보`}
      />
    ) : null}
    <View style={CharacterSpeechStyles.texts}>
      <Typo size="sm" leading="none" weight="medium" fontColor="lineGray1">
        {characterName}
      </Typo>
      <View style={CharacterSpeechStyles.bubbles}>{children}</View>
    </View>
  </View>
);

const MessagePicturesStyles = StyleSheet.create({ pictures: { gap: 16 } });

/** The pictures of a message, one under the other. */
export function MessagePictures({ pieces }: { pieces: CharacterChatPiece[] }) {
  const { width } = useWindowFrame();
  return (
    <View style={MessagePicturesStyles.pictures}>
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
  /** Before a bubble, from the window's edge on. */
  freeWidth: number;
};

const UserSpeechStyles = StyleSheet.create({
  bubbles: { width: "100%", alignItems: "flex-end", gap: 16 },
  bubble: {
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 20,
    borderBottomEndRadius: 0,
  },
});

/** What the reader says: a bubble for each paragraph, pictures between them. */
export function UserSpeech({ content, hideImage, freeWidth }: UserSpeechProps) {
  const { colors } = useColors();
  const { width } = useWindowFrame();
  const bubble = [
    UserSpeechStyles.bubble,
    { maxWidth: width - 20 - freeWidth, backgroundColor: colors.lineGray2 },
  ];
  return (
    <View style={UserSpeechStyles.bubbles}>
      {chunkCharacterChatMessage(content).map((pieces, group) => {
        if (pieces[0]?.type === "image")
          return hideImage ? null : <MessagePictures key={group} pieces={pieces} />;
        return pieces.map((piece, index) => (
          <View key={`${group}-${index}`} style={bubble}>
            <Markdown contents={piece.content} isUserMessage hideImage={hideImage} />
          </View>
        ));
      })}
    </View>
  );
}
