import Plus from "lucide-react-native/icons/plus";
import { Chip } from "@/components/common/design/Chip";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { MY_CONTENT_LIST_EMPTY_IMAGE_SOURCE } from "@/features/myContent/images";

/** What an author sees before the first work. */
export const MyContentListEmptyComponent = ({ onPressCreate }: { onPressCreate: () => void }) => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={20} pv={40}>
    <Image uri={MY_CONTENT_LIST_EMPTY_IMAGE_SOURCE} width={75} height={68} />
    <VStack gap={4} alignItems="center">
      <Typo size="lg" weight="semibold" textAlign="center">
        나만의 작품을 만들어 보세요
      </Typo>
      <Typo size="sm" leading="paragraph" fontColor="lineGray2" textAlign="center">
        {"내가 만든 작품을\n자유롭게 플레이할 수 있어요"}
      </Typo>
    </VStack>
    <Chip
      label="작품 만들기"
      variant="primary"
      leftElement={<ThemedIcon icon={Plus} size={18} color="primaryForeground" />}
      onPress={onPressCreate}
    />
  </VStack>
);
