/*
 * Shows guests a card that leads to the login screen and names the welcome reward when there is
 * one. The quantity from the wallet hook only affects the text, so the card can be pressed
 * whatever its value.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { MyProfileAnalytics } from "../MyProfileAnalytics";
import { Card } from "./Card";

/**
 * The text style takes up the free width, so the chevron stays at the right edge for short and
 * long wording alike.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  text: { flex: 1 },
});

export function GuestCtaCard() {
  const navigation = useRootNavigation();
  // With 50 the text reads "가입하고 페빗 50개 받기"; with 0 it falls back to the wording without a number.
  const { quantity } = useGetRewardPebbitQuantity("welcomePebbit");
  // The event goes out before navigation, and both happen on one press of the row.
  function openLogin() {
    MyProfileAnalytics.logLoginClick();
    navigation.navigate("LoginScreen");
  }
  return (
    <VStack ph={20} pv={12}>
      <Card>
        <Pressable pressedEffect accessibilityRole="button" style={styles.row} onPress={openLogin}>
          <HStack
            width={48}
            height={32}
            borderRadius={16}
            bgColor="accent"
            alignItems="center"
            justifyContent="center"
          >
            <ThemedIcon width={24}>
              <PebbitIcon />
            </ThemedIcon>
          </HStack>
          <Typo weight="semibold" style={styles.text}>
            {quantity > 0 ? `가입하고 페빗 ${quantity}개 받기` : "가입하고 페빗 받기"}
          </Typo>
          <ThemedIcon width={24}>
            <ChevronRight />
          </ThemedIcon>
        </Pressable>
      </Card>
    </VStack>
  );
}
