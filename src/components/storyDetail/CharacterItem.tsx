/*
 * Draws a small card for one character, with a square picture above a name and a short
 * description, and opens that character's own page when pressed. The press handler starts the
 * navigation first and then logs the click with the name of the screen that the card stands on.
 */
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import type { Character } from "@/features/content/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * Just the four fields that the card draws or sends, so a caller can pass a partial record.
 */
type Props = { character: Pick<Character, "_id" | "name" | "simpleDescription" | "profileImage"> };

/**
 * Sets the card and the slot alike. The image is drawn at 162 inside the 160 slot, and the fixed
 * slot keeps the layout at 160.
 */
const WIDTH = 160;

const styles = StyleSheet.create({
  card: { width: WIDTH, gap: 10 },
  slot: { width: WIDTH, height: WIDTH },
  texts: { gap: 8 },
});

/** A character who appears in a story. */
export function CharacterItem({ character }: Props) {
  const { _id, name, simpleDescription, profileImage } = character;
  const navigation = useRootNavigation();
  // Renamed because "name" is already the character's name in this scope.
  const { name: screenName } = useRootRoute();
  function press() {
    navigation.push("CharacterInfoScreen", { characterId: _id, funnelId: "undefined" });
    Analytics.logEvent("click_single_character_card", {
      character_id: _id,
      character_name: name,
      feature_name: "single_character",
      screen_name: screenName,
      service_detail: "chat",
    });
  }
  return (
    <Pressable accessibilityRole="link" onPress={press} style={styles.card}>
      <View style={styles.slot}>
        <Image
          uri={profileImage?.w600}
          width={WIDTH + 2}
          height={WIDTH + 2}
          borderWidth={1}
          borderRadius={12}
        />
      </View>
      <View style={styles.texts}>
        <Typo weight="semibold" numberOfLines={1}>
          {name}
        </Typo>
        <Typo size="sm" weight="medium" fontColor="lineGray2" numberOfLines={2}>
          {simpleDescription}
        </Typo>
      </View>
    </Pressable>
  );
}
