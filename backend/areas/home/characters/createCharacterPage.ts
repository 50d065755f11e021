/*
 * Builds the sections of one character home page as plain data. The ranking of new characters is a
 * single section whose content the client loads through a resource; other pages have a list with
 * sort options, and may have rows above it. pickCharacterRows chooses the characters of these
 * rows, carousel wraps each row as a section, and presentCharacter shapes the characters for the
 * viewer.
 */
import type { CharacterHomeSection, HeroBanner, HomeSectionResource } from "@/features/home/records";
import { characterBanners } from "../../../seed/home";
import type { World } from "../../../world";
import type { Account } from "../../accounts/accounts";
import { canShowRecent } from "../../content/access";
import type { StoredCharacter } from "../../content/createCharacters";
import { presentCharacter } from "../../content/present";
import { createSorts } from "../orders";
import { pickCharacterRows } from "./findCharacters";
import { FIRST, RANKING, WHOLE_RANKING } from "./genres";

const LIST = "/home/characters";
/**
 * A string, because findCharacters compares isNew with "true" and not with a boolean.
 */
const NEW_ONLY = { isNew: "true" };

/**
 * Each option carries the query parameters it stands for. The period options include NEW_ONLY,
 * which keeps older characters out whichever period is chosen.
 */
const ranking: HomeSectionResource = {
  resourcePath: LIST.slice(1),
  property: {
    period: [
      { key: "daily", name: "일간", isDefault: true, param: { ...NEW_ONLY, period: "daily" } },
      { key: "weekly", name: "주간", param: { ...NEW_ONLY, period: "weekly" } },
      { key: "monthly", name: "월간", param: { ...NEW_ONLY, period: "monthly" } },
    ].map((option) => ({ ...option, shouldSaveLocally: true })),
    target: [
      { key: "all", name: "전체", isDefault: true, param: { target: "all" } },
      { key: "female", name: "여성향", param: { target: "female" } },
      { key: "male", name: "남성향", param: { target: "male" } },
    ].map((option) => ({ ...option, shouldSaveLocally: true })),
  },
};

/** The periods as sort options. */
const periods = ["daily 일간", "weekly 주간", "monthly 월간"].map((each) => {
  // "daily 일간" gives the name 일간 and the URL /home/characters?period=daily. Without isNew the
  // ranking covers characters of any age.
  const [period, name = ""] = each.split(" ");
  return { name, resourceUrl: `${LIST}?period=${period}`, shouldSaveLocally: true };
});
/**
 * Pages without an entry get a title made from their name, such as "로맨스 전체".
 */
const titles: Record<string, string> = { [FIRST]: "모든 캐릭터", [WHOLE_RANKING]: WHOLE_RANKING };

/**
 * The banner picture is found by file name: "a/square.webp" becomes "a/banner.webp". A character
 * without a picture gets an empty address, and one without a seed text uses its simple
 * description.
 */
const introduce = ({
  _id,
  name,
  simpleDescription,
  profileImage,
  tags = [],
}: StoredCharacter): HeroBanner => ({
  _id: `banner-${_id}`,
  type: "SingleCharacterRecommend",
  title: name,
  description: characterBanners.find(([id]) => id === _id)?.[1] ?? simpleDescription,
  imageUrl: profileImage?.origin?.replace("/square.", "/banner.") ?? "",
  tags: tags.map((tag) => `#${tag}`),
  appLink: `zorlicharacter://single-character/${_id}`,
  contentSourceId: _id,
});

/** Sections of a page of the character home. */
export function createCharacterPage(
  world: World,
  viewer: Account | undefined,
  page: string,
): CharacterHomeSection[] {
  if (page === RANKING) {
    return [
      {
        _id: "character-ranking",
        layout: "FilterList",
        type: "CharacterRanking",
        title: RANKING,
        setType: "ranking",
        resource: ranking,
      },
    ];
  }
  const rows = pickCharacterRows(world, viewer, page);
  // Returns a list of one section or none, so callers can spread it and a row without characters
  // leaves no empty heading.
  const carousel = (
    id: string,
    title: string,
    characters: StoredCharacter[] = [],
    more: { tags?: string[]; getMore?: { appPath: string }; showIndex?: boolean } = {},
  ): CharacterHomeSection[] =>
    characters.length
      ? [
          {
            _id: `${page}-${id}`,
            layout: "Carousel",
            type: "CharacterCarousel",
            title,
            items: characters.map((character) => presentCharacter(world, character, viewer)),
            setType: id,
            ...more,
          },
        ]
      : [];
  const linkTo = (path: string) => ({ getMore: { appPath: `zorlicharacter://${path}` } });
  // The first sort option is also the default below, so the order of these options decides what
  // the list shows at first. For the whole ranking that is the daily period.
  const sortList = page === WHOLE_RANKING ? periods : createSorts(LIST, { page });
  const grid: CharacterHomeSection = {
    _id: `${page}-list`,
    layout: "List",
    type: "CharacterCarousel",
    title: titles[page] ?? `${page} 전체`,
    setType: "list",
    sortList,
    defaultSort: sortList[0],
  };
  if (page === WHOLE_RANKING) return [grid];
  if (page !== FIRST) {
    // A genre with too few characters has an empty rising row, which leaves only the list.
    return [...carousel("rising", `지금 뜨는 ${page}`, rows.rising, { showIndex: true }), grid];
  }

  // Guests have no chats. The _id kept below is that of the chat, so two chats with one character
  // remain distinct items.
  const chats = viewer ? world.characterChats.of(viewer.id) : [];
  const recent = chats
    .filter(({ character }) => canShowRecent(world, viewer, character))
    .map(({ _id, character }) => ({ _id, character: presentCharacter(world, character, viewer) }));
  // The sections stand in display order, which differs from the order of picking: the consoling
  // row is above the official one but gets its characters after it. Recent chats take no part in
  // the picking, so their characters can appear again in a row.
  return [
    {
      _id: `${page}-banner`,
      layout: "HeroBanner",
      type: "CharacterCarousel",
      items: rows.banners?.map(introduce),
      recoId: "editor",
    },
    ...(recent.length
      ? [
          {
            _id: "recent-character-chats",
            layout: "Carousel" as const,
            type: "RecentChatCarousel" as const,
            items: recent,
          },
        ]
      : []),
    ...carousel("today", "오늘 가장 많이 말 건 캐릭터", rows.popular, {
      showIndex: true,
      ...linkTo(`home/${encodeURIComponent(WHOLE_RANKING)}`),
    }),
    ...carousel(
      "following",
      "팔로우한 제작자의 새 캐릭터",
      rows.following,
      linkTo("following-creator-characters"),
    ),
    ...carousel("consoling", "말없이 곁에 있어 주는", rows.consoling, { tags: ["위로"] }),
    ...carousel(
      "official",
      "공식 크리에이터들의 뜨거운 신작",
      rows.official,
      linkTo("character-trending/creator"),
    ),
    ...carousel("newcomers", "떠오르는 신예 창작자들", rows.rising, linkTo("character-trending/non-creator")),
    grid,
  ];
}
