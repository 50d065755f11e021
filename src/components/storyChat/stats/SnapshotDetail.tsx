import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { getStatColor, StatIcon } from "@/components/endings/StatIcon";
import type { ChatStat, ParameterSnapshot } from "@/features/storyChat/records";
import { divideSafely } from "./divideSafely";
import { Levels } from "./Levels";
import { ProgressBar } from "./ProgressBar";

type Props = { snapshot: ParameterSnapshot; parameter: ChatStat };

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 12, borderWidth: 1 },
  name: { flex: 1 },
  value: { maxWidth: 86 },
});

/** One stat: its place on the whole scale and, where it has some, its levels. */
export function SnapshotDetail({ snapshot, parameter }: Props) {
  const { colors } = useColors();
  const { min = 0, max = 0, levelNames = [], statName } = parameter;
  const { value, colorHexCode, iconUrl, name } = snapshot;
  const unit = parameter.unit || snapshot.unit;
  return (
    <VStack gap={12} style={[styles.card, { borderColor: colors.border }]}>
      <HStack alignItems="center" gap={8}>
        <StatIcon iconUrl={iconUrl} color={colorHexCode} />
        <Typo weight="semibold" style={styles.name}>
          {statName}
        </Typo>
        <Typo size="xs" weight="semibold" fontColor="lineGray2" style={styles.value}>
          {`${value} / ${max}${unit ? ` ${unit}` : ""}`}
        </Typo>
      </HStack>
      <ProgressBar
        progress={divideSafely(value - min, max - min)}
        width="100%"
        color={getStatColor(colorHexCode)}
      />
      {levelNames.length > 1 && <Levels names={levelNames} current={Math.max(0, levelNames.indexOf(name))} />}
    </VStack>
  );
}
