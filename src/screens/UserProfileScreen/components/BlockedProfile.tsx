/*
 * Shows a blocked user's page in place of their content: the caller's children, an unblock button
 * and a notice. Pressing the button hands the profile's zorliUid and nickname to the shared
 * clearBlock function.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { layout } from "@/components/common/layouts/layout";
import { useClearBlock } from "@/features/blocks/useClearBlock";
import type { UserProfile } from "@/features/userProfile/records";
import { EmptyTab } from "./EmptyTab";

/**
 * The children are drawn above the button and share its padding and gap.
 */
type Props = { userProfile: UserProfile; children: ReactNode };

/** The page of somebody whom the viewer has blocked: who it is, and the way to let them back. */
export function BlockedProfile({ userProfile: { zorliUid, nickname }, children }: Props) {
  const clearBlock = useClearBlock();
  // The notice sits outside the padded view because EmptyTab brings its own horizontal padding.
  // Scrolling keeps everything reachable when its minimum height exceeds the space left.
  return (
    <ScrollView style={layout.flex}>
      <View ph={16} pv={8} gap={16}>
        {children}
        <Button
          fullWidth
          variant="secondary"
          label="차단 해제"
          onPress={() => clearBlock("profile", { blockId: zorliUid, name: nickname })}
        />
      </View>
      <EmptyTab imageSize={80} gap={20}>
        <Typo weight="medium" leading="paragraph" textAlign="center">
          {"차단한 제작자예요\n차단을 해제하면 작품과 피드를 볼 수 있어요"}
        </Typo>
      </EmptyTab>
    </ScrollView>
  );
}
