import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

/** While the device shows no pushes, the switches below it change nothing. */
export const PermissionBanner = ({ onPressAllow }: { onPressAllow: () => void }) => (
  <VStack gap={16} ph={20} pv={20} bgColor="accent">
    <VStack gap={8}>
      <Typo size="lg" weight="semibold">
        기기 알림을 켜주세요
      </Typo>
      <Typo size="base" leading="paragraph" weight="medium" fontColor="lineGray2">
        혜택, 팔로워 소식 등 중요한 알림을 받아 보세요
      </Typo>
    </VStack>
    <Button label="알림 켜기" variant="brand" fullWidth onPress={onPressAllow} />
  </VStack>
);
