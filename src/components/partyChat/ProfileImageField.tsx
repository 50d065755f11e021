/*
 * Shows a round profile picture and, when a chat model is given, surrounds it with that model's
 * gradient and puts the model's icon in the top right corner.
 */
import { StyleSheet, View } from "react-native";
import { Image } from "@/components/common/images/Image";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { useGetChatModelStyle } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";

type Props = {
  imageUrl?: string;
  /** The party's chat mode, whose colours stand round the picture. */
  chatModelId?: string;
};

const PICTURE = 72;
/**
 * Leaves (76 - 72) / 2 = 2 of gradient visible on each side of the picture.
 */
const RING = 76;
const WHITE = "#FFFFFF";

const styles = StyleSheet.create({
  ring: { width: RING, height: RING },
  gradient: { width: RING, height: RING, borderRadius: RING / 2, padding: (RING - PICTURE) / 2 },
  mark: { position: "absolute", top: 1, right: 1 },
});

/** The face of a member, or of a party's story. */
export function ProfileImageField({ imageUrl, chatModelId }: Props) {
  // Called before the early return, since React needs the same hooks on each render.
  const style = useGetChatModelStyle({ chatModelId, serviceType: ModelServiceType.PARTY_CHAT });
  const picture = (
    <Image
      uri={imageUrl}
      width={PICTURE}
      height={PICTURE}
      borderRadius={PICTURE / 2}
      borderWidth={1}
      borderColor={chatModelId ? "whiteAllMode" : "lineGray3"}
    />
  );
  // The plain picture takes 72, not the 76 of the ringed one.
  if (!chatModelId) return picture;
  // A missing style falls back to white at both ends. endColor stays undefined here, so the
  // gradient view gets a background only if the model supplies that colour.
  const { startColor = WHITE, endColor } = style?.styleProperties.gradientStyle ?? {};
  return (
    <View style={styles.ring}>
      <LinearGradient
        colors={[startColor, endColor ?? WHITE]}
        style={[styles.gradient, endColor !== undefined && { backgroundColor: endColor }]}
      >
        {picture}
      </LinearGradient>
      <View style={styles.mark}>
        <Image uri={style?.assets.icon.round} width={20} height={20} />
      </View>
    </View>
  );
}
