import RefreshCw from "lucide-react-native/icons/refresh-cw";
import { Fragment, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Panel } from "@/components/devTools/Panel";
import { MyContentListItem } from "@/components/myContent/listItem/MyContentListItem";
import { getContentItemTavioOriginalStatus } from "@/features/myContent/originals/originalRules";
import { getShouldShowTavioOriginalStats } from "@/features/myContent/originals/TAVIO_ORIGINAL_STATS_STYLES";
import { ContentOriginalInfo } from "./components/ContentOriginalInfo";
import { ReferenceTables } from "./components/ReferenceTables";
import { MOCK_GROUPS } from "./mockWorks";
import { useMockHandlers } from "./useMockHandlers";

const GUIDE = [
  "• 각 아이템의 더보기(⋯) 버튼을 눌러 액션시트 확인",
  "• 타비오 오리지널 Stats 영역 클릭하여 동작 확인",
  "• 카드 클릭, 차단 정보 등 인터랙션 테스트",
];

const styles = StyleSheet.create({ content: { padding: 20, gap: 24 } });

/** Lists sample works in every state. */
export default function TavioOriginalTestScreen() {
  const [refreshCount, setRefreshCount] = useState(0);
  const { showToast, ...handlers } = useMockHandlers();
  function refresh() {
    setRefreshCount(refreshCount + 1);
    showToast("새로고침 완료");
  }
  return (
    <ScreenLayout>
      <TopNavigation
        back
        title="타비오 오리지널 테스트"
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
        <Panel title="테스트 가이드">
          {GUIDE.map((line) => (
            <Typo key={line} size="sm">
              {line}
            </Typo>
          ))}
        </Panel>
        {MOCK_GROUPS.map(({ id, title, description, works }, group) => (
          <VStack key={id} gap={12}>
            <HStack gap={8} alignItems="center">
              <Badge size="number" type="brand" label={group + 1} />
              <Typo weight="bold">{title}</Typo>
            </HStack>
            <Typo size="sm" fontColor="mutedForeground">
              {description}
            </Typo>
            <VStack gap={12} borderRadius={12} borderWidth={1} borderColor="border" p={12}>
              {works.map((content, index) => {
                const status = getContentItemTavioOriginalStatus(content.visibility, content.original);
                return (
                  <Fragment key={content._id}>
                    {index > 0 && <Divider />}
                    <ContentOriginalInfo content={content} />
                    <MyContentListItem
                      {...handlers}
                      content={content}
                      index={index}
                      adultAlertBlocked={false}
                      tavioOriginalStatus={status}
                      shouldShowTavioOriginalStats={getShouldShowTavioOriginalStats(status)}
                    />
                  </Fragment>
                );
              })}
            </VStack>
          </VStack>
        ))}
        <ReferenceTables />
      </ScrollView>
    </ScreenLayout>
  );
}
