/*
 * Turns stories into the hero banners of a story home page. createBanners runs the stories through
 * recommend, which combines stored data with the page's own texts from the seed, and mixes in the
 * event banners on the first page. showArt swaps a cover for its untitled picture and also works
 * on other objects with a portraitImage.
 */
import type { Story } from "@/features/content/records";
import type { HeroBanner } from "@/features/home/records";
import { formatDay } from "../../core/time";
import { banners } from "../../seed/home";
import type { StoredStory } from "../content/catalogue";

/**
 * Only the first match is replaced: "a/portrait_w600.webp" becomes "a/art_w600.webp". An undefined
 * address stays undefined.
 */
const getArt = (address: string | undefined) => address?.replace("/portrait", "/art");

/** Uses the cover without its title, for places with text over it. */
export function showArt<Shown extends Pick<Story, "portraitImage">>(story: Shown): Shown {
  // Without a cover the same object comes back; otherwise the caller gets a shallow copy, so the
  // stored story keeps its titled cover.
  if (!story.portraitImage) return story;
  const { origin, w600, w200, gif, gif600 } = story.portraitImage;
  const portraitImage = {
    origin: getArt(origin),
    w600: getArt(w600),
    w200: getArt(w200),
    ...(gif && { gif: getArt(gif), gif600: getArt(gif600) }),
  };
  return { ...story, portraitImage };
}

/**
 * A function rather than a constant, so the day in the first banner is computed on each call and
 * not once at load.
 */
const getEventBanners = (): HeroBanner[] => [
  {
    _id: "banner-gift",
    type: "Event",
    title: "이번 주 선물, 페빗 200개",
    description: `${formatDay(6)}까지 받아 가세요\n이야기 열세 장면을 읽을 수 있어요`,
    imageUrl: "/cdn/home/banner-new-year.webp",
    tags: ["#선물", "#페빗"],
    appLink: "zorlicharacter://event/gift",
  },
  {
    _id: "banner-branches",
    type: "Update",
    title: "이야기가 갈라지는 순간",
    description: "그때 문을 열었다면 어땠을까요?\n마음에 걸리는 장면에서 다시 시작해요",
    imageUrl: "/cdn/home/banner-branches.webp",
    tags: ["#분기", "#업데이트"],
    appLink: "zorlicharacter://event/branches",
  },
  {
    _id: "banner-parties",
    type: "Tavio",
    title: "혼자 읽기 아까운 이야기",
    description: "다섯 명까지 한 방에 모여요\n지금 사람을 기다리는 파티가 있어요",
    imageUrl: "/cdn/tavio/graphics/partychat/banner-together.webp",
    tags: ["#파티챗", "#같이읽기"],
    appLink: "zorlicharacter://party-chat-lobby",
  },
  {
    _id: "banner-game",
    type: "Tavio",
    title: "화요일에 하늘이 무너졌다",
    description: "별이 되어 한 사람을 지켜보는 게임이에요\n나머지는 주사위 두 개가 정해요",
    imageUrl: "/cdn/tavio/arpg/square.webp",
    tags: ["#별무리연대기", "#게임"],
    appLink: "zorlicharacter://arpg",
  },
];

/**
 * Takes the page first so that the result fits map. The index decides the format: of four stories,
 * those at 0 and 2 can get a portrait image.
 */
const recommend =
  (page: string) =>
  (story: StoredStory, index: number): HeroBanner => ({
    _id: `banner-${story._id}`,
    type: "CharacterRecommend",
    title: story.name,
    description: banners[page]?.find(([id]) => id === story._id)?.[1] ?? story.simpleDescription,
    imageUrl: story.profileImage.origin ?? "",
    ...(index % 2 === 0 && { portraitImageUrl: showArt(story).portraitImage?.origin }),
    tags: story.tags.slice(0, 3).map((tag) => `#${tag}`),
    appLink: `zorlicharacter://info/${story._id}`,
    contentSourceId: story._id,
  });

/** Banners for stories; the first page also has event banners. */
export function createBanners(stories: StoredStory[], page: string): HeroBanner[] {
  const picks = stories.map(recommend(page));
  // With five picks the first page shows two stories, the event banners, then three stories. The
  // indexes were given before this, so the event banners don't shift which stories have portraits.
  return page === "추천" ? [...picks.slice(0, 2), ...getEventBanners(), ...picks.slice(2)] : picks;
}
