import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { CHAT_PROFILE_EXAMPLE_IMAGE_URL } from "@/services/links/images";

const SIZE = { width: 334, height: 353 };
const MARGIN = 20;

export function ChatProfileEmptyList({ onPressCreate }: { onPressCreate: () => void }) {
  const frame = useWindowFrame();
  const scale = Math.min(1, (frame.width - 2 * MARGIN) / SIZE.width);
  return (
    <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={24} p={MARGIN}>
      <Image
        uri={CHAT_PROFILE_EXAMPLE_IMAGE_URL}
        width={SIZE.width * scale}
        height={SIZE.height * scale}
        borderRadius={12}
      />
      <Typo size="lg" weight="semibold" textAlign="center">
        {"작품 내에 반영될\n나의 프로필을 만들어 보세요"}
      </Typo>
      <Button label="대화 프로필 만들기" onPress={onPressCreate} />
    </VStack>
  );
}
