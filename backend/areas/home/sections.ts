/*
 * Builds the sections of a story home page from the name of its genre. createPage has pickRows
 * choose the stories for the rows and wraps them with local helpers that share the world, the
 * viewer and the genre. Four genres have a layout of their own, and the rest get banners, a
 * popular row and a complete list. Rows contain their stories, while lists and rankings contain
 * only addresses or filters for a later request.
 */
import { uniqBy } from "es-toolkit/array";
import type { HomeSection, HomeSectionResource } from "@/features/home/records";
import { notices } from "../../seed/community/notices";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { canShowRecent } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import { presentStory } from "../content/present";
import { createBanners, showArt } from "./banners";
import { findMatches, findStories } from "./findStories";
import { createSorts } from "./orders";
import { pickRows } from "./pickRows";
import { getTaste } from "./preferences";

type Viewer = Account | undefined;

const LIST = "/home/stories";
/** Id of the notice on the first page. */
const HEADLINE_NOTICE_ID = "impersonation";
/**
 * Each name is also the tile's id and the name of its picture, so a new tile needs a picture under
 * /cdn/tags.
 */
const TAG_TILES = ["계약결혼", "힐링", "탐정", "첫사랑", "요리", "헌터", "천마", "편지"];

const listOf = (filters: Record<string, string>) => `${LIST}?${new URLSearchParams(filters)}`;

/**
 * "live" must stay first: the adult page cuts it off with slice(1) and takes the next one,
 * "daily", as its default.
 */
const PERIODS = [
  ["live", "실시간"],
  ["daily", "일간"],
  ["weekly", "주간"],
  ["monthly", "월간"],
] as const;

/**
 * The same object goes into each answer, so it must not be changed for a viewer. "all" has to be
 * sent as a target, because findStories falls back to the profile's target when there is none. The
 * Korean values need no translation there: only "female" and "male" are mapped.
 */
const ranking: HomeSectionResource = {
  resourcePath: "home/stories",
  property: {
    period: PERIODS.map(([key, name]) => ({
      key,
      name,
      isDefault: key === "daily",
      shouldSaveLocally: true,
      param: { period: key },
    })),
    target: [
      { key: "all", name: "전체", isDefault: true, shouldSaveLocally: true, param: { target: "all" } },
      { key: "female", name: "여성향", shouldSaveLocally: true, param: { target: "여성향" } },
      { key: "male", name: "남성향", shouldSaveLocally: true, param: { target: "남성향" } },
    ],
  },
};

/** Sections of a page of the story home. */
export function createPage(world: World, viewer: Viewer, genre: string): HomeSection[] {
  // Takes one argument, so that map(present) can't pass an index on to presentStory.
  const present = (story: StoredStory) => presentStory(world, story, viewer);
  const find = (filters: Parameters<typeof findStories>[2]) => findStories(world, viewer, filters);

  // Gives an array of one section or none, so that callers can spread it and an empty row leaves
  // no title behind. The stories may be undefined, because pickRows returns most rows for "추천"
  // only.
  const carousel = (
    id: string,
    title: string,
    stories: StoredStory[] = [],
    more: Pick<HomeSection, "tags" | "getMore"> & { showIndex?: boolean } = {},
  ): HomeSection[] =>
    stories.length
      ? [
          {
            _id: `${genre}-${id}`,
            layout: "Carousel",
            type: "CharacterCarousel",
            title,
            items: (more.showIndex ? stories.map(showArt) : stories).map(present),
            setType: id,
            ...more,
          },
        ]
      : [];
  // Without a matching firstSort, the first option is the default. That is "추천순" if the filters
  // have a page, which moves the stories of the rows above to the end, and "인기순" otherwise.
  const grid = (title: string, filters: Record<string, string>, firstSort?: string): HomeSection => {
    const sortList = createSorts(LIST, filters);
    return {
      _id: `${genre}-list`,
      layout: "List",
      type: "CharacterCarousel",
      title,
      setType: "list",
      sortList,
      defaultSort: sortList.find(({ name }) => name === firstSort) ?? sortList[0],
    };
  };
  const heroBanner = (stories: StoredStory[]): HomeSection => ({
    _id: `${genre}-banner`,
    layout: "HeroBanner",
    type: "CharacterCarousel",
    items: createBanners(stories, genre),
    recoId: "editor",
  });

  // pickRows gives each story to one place only, so a story in the banners doesn't return in a
  // row.
  const { banners, popular, ...rows } = pickRows(world, viewer, genre);
  // The path is inserted as it is, so callers must encode names such as "전체 랭킹" themselves.
  const linkTo = (path: string) => ({ getMore: { appPath: `zorlicharacter://${path}` } });
  if (genre === "추천") {
    // If the notice is gone, the section stays but has no items.
    const headline = notices.find(({ id }) => id === HEADLINE_NOTICE_ID);
    const played = viewer ? world.chats.of(viewer.id) : [];
    // Stories that can't be shown and repeated chats must go before the cut at 10, or they would
    // take up places. uniqBy keeps the first of equal entries: chats with stories A, B, A leave
    // the first A and B.
    const shown = played.filter(({ story }) => canShowRecent(world, viewer, story));
    // Show only the latest chat of each story.
    const chats = uniqBy(shown, ({ story }) => story._id).slice(0, 10);
    // This order is only that of display. pickRows has already chosen the stories, so moving a row
    // here doesn't change what is in it.
    return [
      heroBanner(banners),
      {
        _id: "notice",
        layout: "InfoBar",
        type: "HeadLineAnnouncement",
        items: headline && [
          {
            _id: `notice-${headline.id}`,
            title: headline.title,
            url: { app: `zorlicharacter://event/notice-${headline.id}` },
          },
        ],
      },
      ...(chats.length
        ? [
            {
              _id: "recent-chats",
              layout: "Carousel" as const,
              type: "RecentChatCarousel" as const,
              items: chats.map(({ _id, story }) => ({ _id, story: present(story) })),
            },
          ]
        : []),
      { _id: "welcome", layout: "LandingBanner", type: "WelcomeMission" },
      ...carousel("today", "오늘의 인기", popular, {
        showIndex: true,
        ...linkTo(`home/${encodeURIComponent("전체 랭킹")}`),
      }),
      ...carousel("matching", "맞춤 추천", rows.matching, linkTo("recommendations")),
      ...carousel("newcomers", "떠오르는 신예 창작자들", rows.newcomers, linkTo("trending/non-creator")),
      {
        _id: "tags",
        layout: "Carousel",
        type: "TagCarousel",
        items: TAG_TILES.map((name) => ({
          _id: `tag-${name}`,
          name,
          imageUrl: `/cdn/tags/${encodeURIComponent(name)}.webp`,
        })),
      },
      ...carousel("following", "팔로우한 제작자의 새 스토리", rows.following, linkTo("following-creator")),
      ...carousel("official", "공식 크리에이터들의 신작", rows.official, linkTo("trending/creator")),
      ...carousel("originals", "타비오 오리지널", rows.originals, linkTo("original")),
      grid("모든 이야기", { page: genre }),
    ];
  }

  if (genre === "전체 랭킹")
    return [
      {
        _id: "ranking",
        layout: "FilterList",
        type: "CharacterRanking",
        title: "전체 랭킹",
        setType: "ranking",
        resource: ranking,
      },
    ];

  if (genre === "취향저격") {
    const tagNames = getTaste(world, viewer);
    // Counts all matches, not just one page of them. Like the route /home/taste it passes no
    // filters, so the number fits the list that the route returns.
    const matchedCount = findMatches(world, viewer, tagNames).length;
    return [
      {
        _id: "taste",
        layout: "List",
        type: "RecommendationCarousel",
        title: "취향저격",
        setType: "taste",
        resource: { resourcePath: "/home/taste", property: {} },
        metadata: { taste: { tagNames, matchedCount } },
      },
    ];
  }

  if (genre === "성인") {
    // Gives daily, weekly and monthly addresses, the first being
    // /home/stories?isAdult=true&period=daily.
    const filters = PERIODS.slice(1).map(([period, name]) => ({
      name,
      resourceUrl: listOf({ isAdult: "true", period }),
    }));
    // Only verified adults get these sections.
    if (find({ isAdult: "true" }).length === 0) return [];
    return [
      {
        _id: "adult-ranking",
        layout: "Carousel",
        type: "CharacterRanking",
        title: "성인 랭킹",
        setType: "adult-ranking",
        getMore: { appPath: "" },
        filters,
        defaultFilter: filters[0],
      },
      grid("성인 작품", { isAdult: "true" }, "최신순"),
    ];
  }

  // Genres without announced stories start with the popular row. The list gets the genre twice: as
  // a filter, and as the page whose rows its "unseen" order puts last.
  return [
    ...(banners.length ? [heroBanner(banners)] : []),
    ...carousel("popular", `지금 뜨는 ${genre}`, popular, { showIndex: true }),
    grid(`${genre} 전체`, { genre, page: genre }),
  ];
}
