/*
 * Shows a collapsible preview of a chat's opening messages. The role of a message selects the
 * user's or the character's bubble component. The character's splits the content into groups
 * itself, while the user's leaves that to `UserSpeech`. Texts and pictures keep the order in which
 * the groups arrive.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { Collapsable } from "@/components/content/CollapsableView";
import { chunkCharacterChatMessage } from "@/lib/markdownText";
import { CharacterAssistantBubble, CharacterSpeech, MessagePictures, UserSpeech } from "./CharacterSpeech";

/** Messages with the role "user" are the user's, all others the character's. */
type IntroMessage = { role: string; content?: string };

type IntroUserBubbleProps = { message: IntroMessage; hideImage?: boolean };

/**
 * The horizontal 20 is counted in the bubble width of `UserSpeech` and the picture width of
 * `MessagePictures`, so a change here has to be made there too.
 */
const userBubbleStyles = StyleSheet.create({ message: { paddingHorizontal: 20, paddingVertical: 8 } });

export const IntroUserBubble = ({ message, hideImage }: IntroUserBubbleProps) => (
  <View style={userBubbleStyles.message}>
    <UserSpeech content={message.content ?? ""} hideImage={hideImage} spacing={72} />
  </View>
);

type IntroAssistantBubbleProps = {
  message: IntroMessage;
  characterName: string;
  characterImage?: string;
  hideImage?: boolean;
};

const assistantBubbleStyles = StyleSheet.create({
  message: { gap: 16, paddingHorizontal: 20, paddingVertical: 8 },
});

/**
 * `speaker` collects the name and image for `CharacterSpeech`, which is rendered once per text
 * group: for the groups text, picture, text the name appears twice. Pictures stand outside it,
 * because their width is meant for the whole message and not for the space beside the avatar.
 */
export const IntroAssistantBubble = ({ message, hideImage, ...speaker }: IntroAssistantBubbleProps) => (
  <View style={assistantBubbleStyles.message}>
    {chunkCharacterChatMessage(message.content ?? "").map((pieces, index) =>
      pieces[0]?.type === "image" ? (
        <MessagePictures key={`image-${index}`} pieces={pieces} />
      ) : (
        <CharacterSpeech key={`string-${index}`} {...speaker}>
          {pieces.map(({ content }, piece) => (
            <CharacterAssistantBubble key={piece} contents={content} hideImage={hideImage} />
          ))}
        </CharacterSpeech>
      ),
    )}
  </View>
);

type CharacterIntroMessagesProps = {
  messages: IntroMessage[];
  characterImage?: string;
  characterName: string;
};

/**
 * `hideImage` isn't passed to either component, so the preview includes pictures.
 */
const ContentView = ({ messages, ...speaker }: CharacterIntroMessagesProps) =>
  messages.map((message, index) =>
    message.role === "user" ? (
      <IntroUserBubble key={`user-${index}`} message={message} />
    ) : (
      <IntroAssistantBubble key={`assistant-${index}`} message={message} {...speaker} />
    ),
  );

/** Preview of the first messages of a chat. */
export const CharacterIntroMessages = (props: CharacterIntroMessagesProps) => (
  <Collapsable
    header={
      <Typo size="lg" leading="none" weight="semibold" role="heading" ph={20}>
        인트로 미리보기
      </Typo>
    }
    content={<ContentView {...props} />}
  />
);
