/*
 * Invites the user to choose a source image, with one button for uploading and one for the
 * library. It keeps no state and passes both presses to its parent. The formats and the 5MB in its
 * text are typed by hand, so they must change together with the limits in `useOriginImageUpload`.
 */
import ImageUp from "lucide-react-native/icons/image-up";
import Images from "lucide-react-native/icons/images";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { ENV } from "@/platform/env";

type Props = { onPressUpload: () => void; onPressLibrary: () => void };

/**
 * Put together once, when the module loads, so a later change of `ENV.IMAGE_URL` would not reach
 * it.
 */
const ILLUSTRATION_URL = `${ENV.IMAGE_URL}/tavio/image-generation/upload.webp`;

export const OriginImageUploadSection = ({ onPressUpload, onPressLibrary }: Props) => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={20}>
    <Image uri={ILLUSTRATION_URL} width={80} height={80} />
    <VStack gap={8} alignItems="center">
      <Typo size="lg" leading="none" weight="semibold" textAlign="center">
        업로드하거나 라이브러리에서 선택하세요
      </Typo>
      <Typo weight="medium" fontColor="lineGray2" textAlign="center">
        {"jpg, jpeg, png, webp, gif 형식을 지원하며,\n최대 5MB까지 첨부할 수 있어요."}
      </Typo>
    </VStack>
    <HStack gap={12}>
      <Button size="large" ph={20} leftIcon={ImageUp} label="이미지 업로드" onPress={onPressUpload} />
      <Button
        size="large"
        ph={20}
        variant="secondary"
        leftIcon={Images}
        label="라이브러리"
        onPress={onPressLibrary}
      />
    </HStack>
  </VStack>
);
