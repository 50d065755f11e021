/*
 * Shows the profile picture with one button to draw a random one and one to upload one's own. Both
 * report through the same onChange and the picture comes back in as url, so the parent owns the
 * value and must store it for the change to show.
 */
import Dices from "lucide-react-native/icons/dices";
import ImagePlus from "lucide-react-native/icons/image-plus";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Image } from "@/components/common/images/Image";
import { useProfileImageUpload } from "@/components/profile/useProfileImageUpload";
import { useRandomPicture } from "../useRandomPicture";

/**
 * Width and height are equal and the radius is half of them, 56, so the picture is a circle. The
 * wrapper repeats the radius to keep its background colour inside that circle.
 */
const SIDE = 112;

/** The profile's picture: one's own, or whichever comes. */
export function PictureField({ url, onChange }: { url: string; onChange: (url: string) => void }) {
  const chooseImage = useProfileImageUpload({ onChange });
  const { drawPicture, isDrawing } = useRandomPicture(onChange);
  return (
    <VStack alignItems="center" gap={16}>
      <VStack borderRadius={SIDE / 2} bgColor="accent">
        <Image
          uri={url}
          width={SIDE}
          height={SIDE}
          borderRadius={SIDE / 2}
          borderWidth={1}
          accessibilityLabel="프로필 이미지"
        />
      </VStack>
      <HStack gap={8}>
        <Button
          size="default"
          variant="secondary"
          label="랜덤으로 바꾸기"
          leftIcon={Dices}
          loading={isDrawing}
          onPress={drawPicture}
        />
        <Button
          size="default"
          variant="secondary"
          label="사진 고르기"
          leftIcon={ImagePlus}
          onPress={chooseImage}
        />
      </HStack>
    </VStack>
  );
}
