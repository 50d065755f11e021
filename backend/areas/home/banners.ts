import type { HeroBanner } from "@/features/home/records";
import type { StoredStory } from "../content/catalogue";
import { showArt } from "./showArt";

const PROMISES = [
  "오늘 밤, 첫 장을 넘길 시간",
  "한 번 들어가면 새벽 세 시",
  "결말은 당신이 씁니다",
  "독자들이 가장 오래 머문 세계",
];

const EVENTS: HeroBanner[] = [
  {
    _id: "banner-new-year",
    type: "Event",
    title: "새해 첫 이야기, 페빗 두 배",
    description: "1월 7일까지 매일 출석하고\n두 배로 받아 가세요",
    imageUrl: "/cdn/home/banner-new-year.webp",
    tags: ["#출석", "#새해"],
    appLink: "zorlicharacter://attendance",
  },
  {
    _id: "banner-update",
    type: "Update",
    title: "이야기가 갈라지는 순간",
    description: "마음에 드는 장면에서 새 채팅방을 열어 보세요",
    imageUrl: "/cdn/home/banner-branches.webp",
    tags: ["#분기", "#업데이트"],
    appLink: "zorlicharacter://home",
  },
];

const recommend = (story: StoredStory, index: number): HeroBanner => ({
  _id: `banner-${story._id}`,
  type: "CharacterRecommend",
  title: story.name,
  description: PROMISES[index % PROMISES.length] ?? "",
  imageUrl: story.profileImage.origin ?? "",
  ...(index % 2 === 0 && { portraitImageUrl: showArt(story).portraitImage?.origin }),
  tags: story.tags.slice(0, 3).map((tag) => `#${tag}`),
  appLink: `zorlicharacter://info/${story._id}`,
  contentSourceId: story._id,
});

/** The picks of a page, with what the service itself has to say in between. */
export function createBanners(stories: StoredStory[], { withEvents }: { withEvents: boolean }): HeroBanner[] {
  const picks = stories.slice(0, 4).map(recommend);
  return withEvents ? [...picks.slice(0, 2), ...EVENTS, ...picks.slice(2)] : picks;
}
