/*
 * Maps the type of a hero banner to the colour and Korean label of its badge.
 */
import type { ColorToken } from "@/components/common/design/tokens/colors";
import type { HeroBannerType } from "@/features/home/records";

/**
 * The Record type makes a banner type without an entry fail to compile, so extend both together.
 */
export const HERO_BANNER_TAG_INFO: Record<HeroBannerType, { color: ColorToken; label: string }> = {
  CharacterRecommend: { color: "brand", label: "스토리 추천" },
  SingleCharacterRecommend: { color: "brand", label: "캐릭터 추천" },
  Tavio: { color: "blackAllMode", label: "타비오" },
  Event: { color: "pink", label: "이벤트" },
  Notice: { color: "blue", label: "공지" },
  Collaboration: { color: "violet", label: "콜라보" },
  Update: { color: "green", label: "업데이트" },
};
