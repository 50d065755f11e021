import ChevronRight from "lucide-react-native/icons/chevron-right";
import { Badge } from "@/components/common/design/Badge";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = { version: number; hasUpdate: boolean; onPress: () => void };

/** A work's version, and whether a newer one waits. */
export const UpdateInfoMenuRow = ({ version, hasUpdate, onPress }: Props) => (
  <Pressable role="button" pressedEffect onPress={onPress} ph={20} pv={16}>
    <HStack alignItems="center" justifyContent="space-between">
      <HStack alignItems="center" gap={6}>
        <Typo weight="medium">{`V${version}`}</Typo>
        {hasUpdate ? <Badge size="number" type="brand" label="N" /> : null}
      </HStack>
      <ThemedIcon color="lineGray3" width={16}>
        <ChevronRight />
      </ThemedIcon>
    </HStack>
  </Pressable>
);
