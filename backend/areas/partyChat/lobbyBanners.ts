import type { HeroBanner } from "@/features/home/records";

/** What the lobby begins with. */
export const lobbyBanners: HeroBanner[] = [
  {
    _id: "banner-party-together",
    type: "Tavio",
    title: "한 이야기에 다섯 명까지",
    description: "각자 한마디씩 보태면\n이야기가 모두에게 대답해요",
    imageUrl: "/cdn/tavio/graphics/partychat/banner-together.webp",
    tags: ["#파티챗", "#초대링크"],
    appLink: "zorlicharacter://info/zombie-stew",
    contentSourceId: "zombie-stew",
  },
  {
    _id: "banner-party-helpline",
    type: "CharacterRecommend",
    title: "무림맹 고객센터입니다",
    description: "복수 접수는 한 명, 부채질은 네 명\n혼자 받기엔 전화가 너무 많아요",
    imageUrl: "/cdn/stories/murim-helpline/square.webp",
    portraitImageUrl: "/cdn/stories/murim-helpline/art.webp",
    tags: ["#무협", "#여럿이"],
    appLink: "zorlicharacter://info/murim-helpline",
    contentSourceId: "murim-helpline",
  },
  {
    _id: "banner-party-uncle",
    type: "CharacterRecommend",
    title: "가족 단톡방에 모르는 삼촌이 있다",
    description: "같이 읽는 사람이 다섯인데\n방금 여섯 명이 대답했다",
    imageUrl: "/cdn/stories/unknown-uncle/square.webp",
    portraitImageUrl: "/cdn/stories/unknown-uncle/art.webp",
    tags: ["#미스터리", "#단톡방"],
    appLink: "zorlicharacter://info/unknown-uncle",
    contentSourceId: "unknown-uncle",
  },
];
