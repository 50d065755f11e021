import ChevronRight from "lucide-react-native/icons/chevron-right";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = { label: string; value?: string; onPress: () => void };

export const SettingRow = ({ label, value, onPress }: Props) => (
  <Pressable role="button" pressedEffect onPress={onPress} ph={20} pv={16}>
    <HStack alignItems="center" justifyContent="space-between">
      <Typo weight="medium">{label}</Typo>
      <HStack alignItems="center" gap={4}>
        {value ? (
          <Typo size="sm" fontColor="lineGray2">
            {value}
          </Typo>
        ) : null}
        <ThemedIcon color="lineGray3" width={16}>
          <ChevronRight />
        </ThemedIcon>
      </HStack>
    </HStack>
  </Pressable>
);
