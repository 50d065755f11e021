/*
 * Catalogue entries that show the status header with ordinary values, low health, a pending update
 * and no status. Shared arguments sit in the default export, and a story overrides just those that
 * make its case.
 */
import { View } from "react-native";
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { ARPGCharacterStatus } from "./ARPGCharacterStatus";

/**
 * Fills the ring to 75 per cent, the health bar to about 70.8 and the mana bar to 56.25.
 */
const NORMAL_STATUS = {
  currentLevel: 15,
  exp: 750,
  requiredExp: 1000,
  hp: 85,
  maxHp: 120,
  mp: 45,
  maxMp: 80,
  nextLevel: 16,
};
/**
 * Health of 15 out of 100 is below the 30 per cent limit, so the portrait gets its hurt tint.
 */
const LOW_HEALTH_STATUS = {
  currentLevel: 8,
  exp: 200,
  requiredExp: 500,
  hp: 15,
  maxHp: 100,
  mp: 60,
  maxMp: 80,
  nextLevel: 9,
};
/**
 * Full health shows a bar without a remainder and no tint.
 */
const HIGH_LEVEL_STATUS = {
  currentLevel: 25,
  exp: 1800,
  requiredExp: 2000,
  hp: 150,
  maxHp: 150,
  mp: 90,
  maxMp: 120,
  nextLevel: 26,
};

export default {
  title: "ARPG/ARPGGame/ARPGCharacterStatus",
  component: ARPGCharacterStatus,
  tags: ["autodocs"],
  decorators: [
    (Story) => (
      <View style={{ paddingVertical: 20 }}>
        <Story />
      </View>
    ),
  ],
  args: {
    characterImage: undefined,
    characterName: "테스트 캐릭터",
    characterStatus: NORMAL_STATUS,
    onPressStatus: () => {},
    updated: false,
  },
  argTypes: {
    characterImage: { control: "text", description: "캐릭터 이미지 URL" },
    characterName: { control: "text", description: "캐릭터 이름" },
    characterStatus: {
      control: "object",
      description: "캐릭터 상태 정보 (GetARPGCharacterStatusResponse)",
    },
    updated: { control: "boolean", description: "캐릭터 업데이트 표시 여부" },
  },
} satisfies Meta<typeof ARPGCharacterStatus>;

type Story = StoryObj<typeof ARPGCharacterStatus>;

export const Default: Story = { name: "기본 상태", args: { characterName: "모험가 아리아" } };
export const LowHealth: Story = {
  name: "체력 부족",
  args: { characterName: "부상당한 전사", characterStatus: LOW_HEALTH_STATUS },
};
export const Updated: Story = {
  name: "업데이트 상태",
  args: { characterName: "성장한 캐릭터", characterStatus: HIGH_LEVEL_STATUS, updated: true },
};
/**
 * Without a status the component falls back to zeros: empty bars and ring, the zero-health tint
 * and a level badge without a number.
 */
export const EmptyStatus: Story = {
  name: "상태 데이터 없음",
  args: { characterName: "데이터 없음", characterStatus: undefined },
};
