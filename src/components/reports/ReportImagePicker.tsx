import Plus from "lucide-react-native/icons/plus";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ReportImage } from "./ReportImage";
import { RequiredMark } from "./RequiredMark";
import { MOST_IMAGES } from "./useUploadImages";

type Props = {
  isRequired?: boolean;
  imageUrls: string[];
  onPressAddImage: () => void;
  onPressDeleteImage: (index: number) => void;
};

const styles = StyleSheet.create({
  add: {
    width: 52,
    height: 52,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
});

/** The photos of a form, in one row. */
export function ReportImagePicker({
  isRequired = false,
  imageUrls,
  onPressAddImage,
  onPressDeleteImage,
}: Props) {
  const { colors } = useColors();
  return (
    <VStack gap={16}>
      <HStack justifyContent="space-between" alignItems="center">
        <Typo size="sm" weight="medium">
          이미지 첨부
          {isRequired && <RequiredMark />}
        </Typo>
        <Typo size="xs" weight="medium" fontColor="lineGray2">
          이미지 당 5MB / 최대 5장
        </Typo>
      </HStack>
      <HStack gap={12}>
        {imageUrls.map((imageUrl, index) => (
          <ReportImage
            key={`${index} ${imageUrl}`}
            imageUrl={imageUrl}
            index={index}
            onPressDelete={onPressDeleteImage}
          />
        ))}
        {imageUrls.length < MOST_IMAGES && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="이미지 추가"
            pressedEffect
            onPress={onPressAddImage}
            style={[styles.add, { backgroundColor: colors.card, borderColor: colors.input }]}
          >
            <ThemedIcon width={20} color="lineGray2">
              <Plus />
            </ThemedIcon>
          </Pressable>
        )}
      </HStack>
    </VStack>
  );
}
