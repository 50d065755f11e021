import LifeBuoy from "lucide-react-native/icons/life-buoy";
import MessageCircleHeart from "lucide-react-native/icons/message-circle-heart";
import { ScrollView } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useGateAction } from "@/features/session/useGateAction";
import { COMPANY_LINKS } from "@/services/links/pages";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ServiceCard } from "./components/ServiceCard";

/** The ways to reach the service: help with a problem, and a place for opinions. */
export default function CustomerServiceScreen() {
  const navigation = useRootNavigation();
  const openUrl = useOpenUrl();
  const { gateAction } = useGateAction();
  return (
    <ScreenLayout>
      <TopNavigation back title="고객센터" />
      <ScrollView>
        <VStack ph={20} pv={24} gap={24}>
          <Typo size="xl" weight="semibold" accessibilityRole="header">
            무엇을 도와드릴까요?
          </Typo>
          <VStack gap={12}>
            <ServiceCard
              title="헬프 데스크"
              subtitle="문제를 겪고 있어요"
              icon={<LifeBuoy />}
              onPress={() => void openUrl({ url: COMPANY_LINKS.CUSTOMER_CENTER, withChannelTalk: true })}
            />
            <ServiceCard
              title="소리함"
              subtitle="전하고 싶은 의견이 있어요"
              icon={<MessageCircleHeart />}
              onPress={gateAction(() => navigation.navigate("UserVoiceScreen"))}
            />
          </VStack>
        </VStack>
      </ScrollView>
    </ScreenLayout>
  );
}
