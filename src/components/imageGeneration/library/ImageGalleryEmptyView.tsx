/*
 * Fills an empty library tab with a picture, a text that depends on the tab, and a button that
 * calls `onPressCreate`.
 */
import ImagePlus from "lucide-react-native/icons/image-plus";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

/**
 * Derived from the keys of `TEXTS`, so a type without texts fails to compile.
 */
type Props = { type: keyof typeof TEXTS; onPressCreate: () => void };

/**
 * The line breaks in the descriptions are part of the layout, as the text is centred. `as const`
 * keeps the entries read-only.
 */
const TEXTS = {
  library: {
    title: "저장된 이미지가 없어요",
    description: "새로운 이미지를 만들어\n보관함을 채워보세요.",
  },
  like: {
    title: "좋아요를 누른 이미지가 없어요",
    description: "마음에 드는 이미지를 생성하고\n좋아요를 눌러보세요.",
  },
} as const;

/**
 * `flex: 1` lets the view take the free height, while the fixed top padding places the picture
 * instead of centring it vertically.
 */
export const ImageGalleryEmptyView = ({ type, onPressCreate }: Props) => (
  <VStack flex={1} alignItems="center" gap={20} pt={90}>
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <VStack gap={8} alignItems="center">
      <Typo size="lg" weight="semibold" textAlign="center">
        {TEXTS[type].title}
      </Typo>
      <Typo weight="medium" fontColor="lineGray1" textAlign="center">
        {TEXTS[type].description}
      </Typo>
    </VStack>
    <Button size="large" ph={20} leftIcon={ImagePlus} label="이미지 생성하기" onPress={onPressCreate} />
  </VStack>
);
