import Crown from "lucide-react-native/icons/crown";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = Pick<TypoProps, "size" | "leading" | "weight"> & {
  nickname: string;
  /** Marks the host. */
  isManager?: boolean;
};

const styles = { name: { flexShrink: 1 } } as const;

export const NicknameField = ({
  nickname,
  isManager = true,
  size = "base",
  leading = "none",
  weight = "semibold",
}: Props) => (
  <HStack alignItems="center" gap={2} style={styles.name}>
    {isManager && (
      <ThemedIcon color="brand" width={20}>
        <Crown aria-label="방장" />
      </ThemedIcon>
    )}
    <Typo size={size} leading={leading} weight={weight} numberOfLines={1} style={styles.name}>
      {nickname}
    </Typo>
  </HStack>
);
