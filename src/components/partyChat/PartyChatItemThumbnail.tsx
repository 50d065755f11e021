import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import type { Story } from "@/features/content/records";

type Props = Partial<Pick<Story, "profileImage" | "portraitImage">> & {
  isOriginal: boolean;
  width: number;
  height: number;
  borderRadius: number;
  tavioOriginalPositionOffset?: number;
};

const styles = StyleSheet.create({ cover: { borderWidth: 1, overflow: "hidden" } });

/** The cover of a party's story. */
export const PartyChatItemThumbnail = ({
  profileImage,
  portraitImage,
  isOriginal,
  tavioOriginalPositionOffset = 0,
  ...shape
}: Props) => (
  <View style={[styles.cover, shape, { borderColor: useColors().colors.border }]}>
    <PortraitThumbnail profileImage={profileImage} portraitImage={portraitImage} {...shape} />
    {isOriginal && (
      <TavioOriginalBadge
        imageWidth={shape.width}
        borderRadius={shape.borderRadius}
        positionOffset={tavioOriginalPositionOffset}
      />
    )}
  </View>
);
