/*
 * Renders the state of one nudge type as a card: a status badge, its cooldown, last display and
 * dismissals, and a reset button. getStatus turns the flags in info into the badge's label and
 * color, and the time formatters feed the rows. The card changes nothing itself; the button calls
 * onReset.
 */
import { Badge } from "@/components/common/design/Badge";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { getAlarmNudgeDebugInfo } from "@/features/notifications/nudges/getAlarmNudgeDebugInfo";
import { formatDate, formatRelativeTime } from "./formatTimes";
import { NUDGE_LABELS } from "./previews";
import { Row } from "./Row";

/**
 * Follows the function's return type, so the card needs no separate definition of an entry.
 */
type Info = ReturnType<typeof getAlarmNudgeDebugInfo>;
type Props = { info: Info["types"][number]; maxDismissCount: number; onReset: () => void };

/**
 * A permanent block wins over canShow, so a blocked type is not shown as cooling down. Literal
 * color names are needed to index colors.
 */
function getStatus({ isPermanentlyBlocked, canShow }: Props["info"]) {
  if (isPermanentlyBlocked) return { label: "영구 차단", color: "destructive" } as const;
  return canShow
    ? ({ label: "노출 가능", color: "green" } as const)
    : ({ label: "쿨다운 중", color: "yellow" } as const);
}

export function TypeCard({ info, maxDismissCount, onReset }: Props) {
  const { type, cooldownDays, lastShownAt, dismissCount, isPermanentlyBlocked } = info;
  const { colors } = useColors();
  const { label, color } = getStatus(info);
  // A null cooldown reads 없음, while 0 would read 0일. The count turns red by the block flag, not by
  // comparing it with maxDismissCount.
  return (
    <VStack gap={8} p={12} borderRadius={8} borderWidth={1} borderColor="border">
      <HStack justifyContent="space-between" alignItems="center">
        <VStack>
          <Typo size="sm" weight="bold">
            {NUDGE_LABELS[type]}
          </Typo>
          <Typo size="xs" fontColor="lineGray2">
            {type}
          </Typo>
        </VStack>
        <Badge label={label} size="large" bgColor={colors[color]} textColor={colors.whiteAllMode} />
      </HStack>
      <Row label="쿨다운 일수" value={cooldownDays === null ? "없음" : `${cooldownDays}일`} />
      <Row label="마지막 노출" value={formatDate(lastShownAt)} note={formatRelativeTime(lastShownAt)} />
      <Row
        label="거절 횟수"
        value={`${dismissCount} / ${maxDismissCount}`}
        color={isPermanentlyBlocked ? "destructive" : undefined}
      />
      <Button fullWidth size="small" variant="secondary" label="이 타입 초기화" onPress={onReset} />
    </VStack>
  );
}
