/*
 * Catalogue stories for the version row with and without its badge, set in a box of fixed width
 * under a heading.
 */
import { View } from "react-native";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { Typo } from "@/components/common/design/Typo";
import { UpdateInfoMenuRow } from "./ContentUpdateInfoEntry";

export default {
  title: "SnapshotUpdate/UpdateInfoMenuRow",
  component: UpdateInfoMenuRow,
  decorators: [
    (Story) => (
      <View style={{ width: 320 }}>
        <Typo size="sm" fontColor="mutedForeground">
          업데이트 정보
        </Typo>
        <Story />
      </View>
    ),
  ],
} satisfies Meta<typeof UpdateInfoMenuRow>;

type Story = StoryObj<typeof UpdateInfoMenuRow>;

/**
 * Does nothing, as the stories show looks alone, but the row requires a handler.
 */
const onPress = () => {};

/**
 * The badge follows hasUpdate, not the version number, which is just printed as V1.
 */
export const WithBadge: Story = {
  name: "업데이트 있음 (N 뱃지)",
  args: { hasUpdate: true, version: 1, onPress },
};
export const WithoutBadge: Story = {
  name: "최신 상태 (뱃지 없음)",
  args: { hasUpdate: false, version: 2, onPress },
};
