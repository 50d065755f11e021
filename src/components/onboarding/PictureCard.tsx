import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Image } from "@/components/common/images/Image";
import { CircleMark, type CircleMarkProps } from "@/components/common/visuals/CircleMark";

type Props = {
  label: string;
  imageUrl?: string;
  isSelected: boolean;
  /** One of several, or any number of them. */
  role: "radio" | "checkbox";
  markSize: CircleMarkProps["size"];
  width: number;
  height: number;
  onPress: () => void;
};

const styles = StyleSheet.create({ mark: { position: "absolute", top: 12, right: 12 } });

/** A picture to be chosen; its name is part of it. */
export const PictureCard = ({ label, imageUrl, isSelected, role, markSize, onPress, ...size }: Props) => (
  <Pressable role={role} aria-label={label} aria-checked={isSelected} pressedEffect onPress={onPress}>
    <Image
      {...size}
      uri={imageUrl}
      borderRadius={12}
      borderWidth={1}
      borderColor={isSelected ? "brandStroke" : "border"}
    />
    <View style={styles.mark}>
      <CircleMark checked={isSelected} size={markSize} />
    </View>
  </Pressable>
);
