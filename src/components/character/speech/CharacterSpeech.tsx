/*
 * Places a character's avatar and name beside the bubbles passed in as children.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { CommonImage } from "@/components/common/images/CommonImage";

/**
 * Also sets the corner radius, 36 / 2 = 18, which rounds the square image to a circle.
 */
const AVATAR = 36;

/**
 * `flex: 1` limits the texts to the space beside the avatar, so long bubbles wrap instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8 },
  texts: { flex: 1, gap: 8 },
  bubbles: { alignItems: "flex-start", gap: 16, paddingRight: 16 },
});

type Props = {
  characterName: string;
  /**
   * If it is empty or missing, the avatar is left out and the texts start at the row's edge.
   */
  characterImage?: string;
  /**
   * Without a handler the avatar gets no accessibility label either.
   */
  onPressImage?: () => void;
  /** One bubble under the other. */
  children: ReactNode;
};

/** Who speaks, beside what they say. */
export const CharacterSpeech = ({ characterName, characterImage, onPressImage, children }: Props) => (
  <View style={styles.row}>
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
    <View style={styles.texts}>
      <Typo size="sm" leading="none" weight="medium" fontColor="lineGray1">
        {characterName}
      </Typo>
      <View style={styles.bubbles}>{children}</View>
    </View>
  </View>
);
