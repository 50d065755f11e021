/*
 * Wraps `UserSpeech` in the padding of an intro message and turns missing content into empty text.
 */
import { StyleSheet, View } from "react-native";
import { UserSpeech } from "@/components/character/speech/UserSpeech";
import type { IntroMessage } from "./IntroMessage";

type Props = { message: IntroMessage; hideImage?: boolean };

/**
 * `UserSpeech` allows for the horizontal 20 when it limits the width of its bubbles.
 */
const styles = StyleSheet.create({ message: { paddingHorizontal: 20, paddingVertical: 8 } });

/** A line that the opening puts into the reader's mouth. */
export const IntroUserBubble = ({ message, hideImage }: Props) => (
  <View style={styles.message}>
    <UserSpeech content={message.content ?? ""} hideImage={hideImage} freeWidth={72} />
  </View>
);
