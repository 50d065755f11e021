/*
 * Sets a story's cover beside the same head that CharacterDetail draws, and opens the cover large
 * when it is pressed. The one piece of state is whether the large view is open; all else comes
 * from the props, which are handed on unchanged.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { ImageOverlay } from "@/components/content/ImageOverlay";
import { CharacterCardThumbnail } from "@/components/story/cards/CharacterCardThumbnail";
import { getProfileImageUrl } from "@/services/links/imageUrls";
import { CharacterDetail, type StoryHeadProps } from "./CharacterDetail";

/**
 * Both the row and the detail are raised, because zIndex ranks a view among its siblings: what
 * opens out of the detail must also lie over what follows the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 20, margin: 20, zIndex: 1 },
  detail: { flex: 1, zIndex: 1 },
});

/** The head of a story's page on wide windows: the cover beside the words. */
export function TabletStoryHeader(props: StoryHeadProps) {
  const { character } = props;
  const { portraitImage, profileImage, original } = character;
  const [isLarge, setIsLarge] = useState(false);
  // The detail gets no padding of its own, as the row has a margin of 20 already. The large view
  // prefers the portrait image, and isPortrait tests that same image, so a story with just a
  // profile image is shown as not portrait.
  return (
    <View style={styles.row}>
      <Pressable role="button" aria-label="표지 크게 보기" onPress={() => setIsLarge(true)}>
        <CharacterCardThumbnail
          imageWidth={180}
          imageHeight={270}
          character={character}
          index={0}
          useGif
          showCharacterBadge={false}
          isOriginal={original?.isOriginal === true}
        />
      </Pressable>
      <View style={styles.detail}>
        <CharacterDetail {...props} horizontalPadding={0} />
      </View>
      <ImageOverlay
        visible={isLarge}
        imageUri={getProfileImageUrl({ profileImage: portraitImage ?? profileImage })}
        isPortrait={Boolean(portraitImage)}
        onClose={() => setIsLarge(false)}
      />
    </View>
  );
}
