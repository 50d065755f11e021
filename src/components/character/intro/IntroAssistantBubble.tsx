import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { type CharacterChatPiece, chunkCharacterChatMessage } from "@/lib/chunkCharacterChatMessage";
import { CharacterAssistantBubble } from "./CharacterAssistantBubble";
import type { IntroMessage } from "./IntroMessage";

type Speaker = { characterName: string; characterImage?: string; hideImage?: boolean };

const AVATAR = 36;

const styles = StyleSheet.create({
  message: { gap: 16, paddingHorizontal: 20, paddingVertical: 8 },
  pictures: { gap: 16 },
  spoken: { flexDirection: "row", gap: 8 },
  texts: { flex: 1, gap: 8 },
  bubbles: { alignItems: "flex-start", gap: 16, paddingRight: 16 },
});

function Pictures({ pieces }: { pieces: CharacterChatPiece[] }) {
  const { width } = useWindowFrame();
  return (
    <View style={styles.pictures}>
      {pieces.map(({ content }) => (
        <CommonImage key={content} uri={content} width={width - 40} borderRadius={20} />
      ))}
    </View>
  );
}

const Spoken = ({
  pieces,
  characterName,
  characterImage,
  hideImage,
}: Speaker & { pieces: CharacterChatPiece[] }) => (
  <View style={styles.spoken}>
    {characterImage ? (
      <CommonImage
        uri={characterImage}
        width={AVATAR}
        useFixedAspectRatio
        defaultAspectRatio={1}
        resizeMode="cover"
        borderRadius={AVATAR / 2}
        borderWidth={1}
      />
    ) : null}
    <View style={styles.texts}>
      <Typo size="sm" leading="none" weight="medium" fontColor="lineGray1">
        {characterName}
      </Typo>
      <View style={styles.bubbles}>
        {pieces.map(({ content }, index) => (
          <CharacterAssistantBubble key={index} contents={content} hideImage={hideImage} />
        ))}
      </View>
    </View>
  </View>
);

/** One opening message of a character: bubbles under its name, pictures on their own. */
export const IntroAssistantBubble = ({ message, ...speaker }: Speaker & { message: IntroMessage }) => (
  <View style={styles.message}>
    {chunkCharacterChatMessage(message.content ?? "").map((pieces, index) =>
      pieces[0]?.type === "image" ? (
        <Pictures key={`image-${index}`} pieces={pieces} />
      ) : (
        <Spoken key={`string-${index}`} pieces={pieces} {...speaker} />
      ),
    )}
  </View>
);
