import RefreshCw from "lucide-react-native/icons/refresh-cw";
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Panel } from "@/components/devTools/Panel";
import { getAlarmNudgeDebugInfo } from "@/features/notifications/nudges/getAlarmNudgeDebugInfo";
import { useAlarmNudgeStore } from "@/features/notifications/nudges/useAlarmNudgeStore";
import { formatDate, formatRelativeTime } from "./formatTimes";
import { previewNudge } from "./previewNudge";
import { PREVIEWS } from "./previews";
import { Row } from "./Row";
import { TypeCard } from "./TypeCard";

const styles = StyleSheet.create({ content: { padding: 20, gap: 16 } });
const button = { size: "small", variant: "secondary" } as const;

/** Shows the state and a preview of each nudge. */
export default function AlarmNudgeDebugScreen() {
  const { resetAll, resetLastShownAt, resetType } = useAlarmNudgeStore();
  // The nudges' state depends on the time, so it is read again with each refresh.
  const [refreshCount, setRefreshCount] = useState(0);
  const refresh = () => setRefreshCount((known) => known + 1);
  const info = getAlarmNudgeDebugInfo();
  const withRefresh = (reset: () => void) => () => {
    reset();
    refresh();
  };
  return (
    <ScreenLayout>
      <TopNavigation
        back
        title="알림 넛지 디버그"
        RightElement={
          <ThemedIcon.Pressable
            accessibilityRole="button"
            accessibilityLabel="새로고침"
            hitSlop={10}
            width={18}
            color="lineGray1"
            onPress={refresh}
          >
            <RefreshCw />
          </ThemedIcon.Pressable>
        }
      />
      <ScrollView key={refreshCount} contentContainerStyle={styles.content}>
        <Panel title="바텀시트 테스트">
          <Typo size="xs" fontColor="mutedForeground">
            쿨다운 체크 없이, 시간 기록 없이 바텀시트를 미리보기합니다
          </Typo>
          {PREVIEWS.map(({ label, ...request }) => (
            <Button key={label} {...button} fullWidth label={label} onPress={() => previewNudge(request)} />
          ))}
        </Panel>
        <Panel title="글로벌 설정">
          <Row label="글로벌 쿨다운" value={`${info.globalCooldownHours}시간`} />
          <Row label="영구 비노출 거절 횟수" value={`${info.maxDismissCount}회`} />
          <Row
            label="마지막 노출 시간"
            value={formatDate(info.globalLastShownAt)}
            note={formatRelativeTime(info.globalLastShownAt)}
          />
          <HStack gap={8}>
            <Button {...button} flex={1} label="전체 초기화" onPress={withRefresh(resetAll)} />
            <Button {...button} flex={1} label="노출시간 초기화" onPress={withRefresh(resetLastShownAt)} />
          </HStack>
        </Panel>
        <Panel title="타입별 상태">
          {info.types.map((each) => (
            <TypeCard
              key={each.type}
              info={each}
              maxDismissCount={info.maxDismissCount}
              onReset={withRefresh(() => resetType(each.type))}
            />
          ))}
        </Panel>
      </ScrollView>
    </ScreenLayout>
  );
}
