import SlidersHorizontal from "lucide-react-native/icons/sliders-horizontal";
import { Button } from "@/components/common/design/Button";
import { IconButton } from "@/components/common/design/IconButton";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { nameWithPrice } from "@/lib/nameWithPrice";
import { isValidPrompt } from "./promptLimit";

type Props = {
  value: string;
  pebbitCost: number;
  canGenerate: boolean;
  onPressOptionButton: () => void;
  onPressGenerateButton: () => void;
};

export const GenerationControlSection = ({
  value,
  pebbitCost,
  canGenerate,
  onPressOptionButton,
  onPressGenerateButton,
}: Props) => (
  <HStack alignItems="center" justifyContent="space-between" gap={12} pv={8} ph={16}>
    <IconButton
      variant="outline"
      size="large"
      icon={SlidersHorizontal}
      accessibilityLabel="이미지 생성 옵션"
      onPress={onPressOptionButton}
    />
    <Button
      flex={1}
      variant="brand"
      size="large"
      label="이미지 생성"
      accessibilityLabel={nameWithPrice("이미지 생성", pebbitCost)}
      loading={!canGenerate}
      disabled={!isValidPrompt(value)}
      onPress={onPressGenerateButton}
      RightElement={
        <HStack alignItems="center" gap={8}>
          <ThemedIcon width={16}>
            <PebbitIcon />
          </ThemedIcon>
          <Typo leading="none" weight="medium" fontColor="whiteAllMode">
            {pebbitCost}
          </Typo>
        </HStack>
      }
    />
  </HStack>
);
