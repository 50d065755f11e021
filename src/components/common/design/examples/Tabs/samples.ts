/*
 * Describes the tab samples as plain data, grouped by the section title they appear under. Each
 * sample names its starting tab and options, then carries either `items` for a selector or
 * `routes` for tabs with pages; the screen that renders them tells the two apart by testing for
 * `routes`. New samples can thus be added here without touching the rendering code, as long as
 * they use the existing options.
 */
import type { TabsItemProps, TabsVariant, TabsWidth } from "@/components/common/design/TabsItem";

/**
 * `label` is the text on the tab, while `page` and `note` are the title and text of the card shown
 * for it. The picked fields keep the types they have on a tab item, so both forms of tabs accept
 * the same badges and marks.
 */
export type Route = { key: string; label: string; page: string; note?: string } & Pick<
  TabsItemProps,
  "badge" | "error" | "essentialIcon"
>;

/**
 * The union requires at least one of `items` and `routes`. Give a sample one of them: if both are
 * present, `routes` wins and the items are not drawn.
 */
export type Sample = {
  /**
   * Doubles as the React key, so it must differ from the other titles in its section.
   */
  title: string;
  /**
   * Has to equal the `value` of one of the items or the `key` of one of the routes. It is a plain
   * string, so the compiler does not check this.
   */
  start: string;
  /**
   * Left out, it reaches `Tabs` as undefined, and the same holds for `tabWidth`.
   */
  variant?: TabsVariant;
  tabWidth?: TabsWidth;
  /** Shows the selection below the tabs. */
  isNamed?: boolean;
  /**
   * Caption below the tabs, shown when `isNamed` is not set. It is separate from a route's `note`,
   * which appears inside that route's card.
   */
  note?: string;
  /** Width of the container. */
  width?: number;
  /**
   * Rounds the container's corners and hides what extends beyond them.
   */
  isClipped?: boolean;
  /**
   * Passed on for samples with `routes`; with `items` it has no effect, and neither has
   * `scrollEnabled`.
   */
  lazy?: boolean;
  scrollEnabled?: boolean;
} & ({ items: TabsItemProps[] } | { routes: Route[] });

/**
 * Shared by three samples. The one with fitted widths maps it to a new array and copies the
 * "character" item before giving it a longer label, so the other two keep "캐릭터".
 */
const HOME = [
  { value: "home", label: "홈" },
  { value: "story", label: "스토리" },
  { value: "character", label: "캐릭터" },
  { value: "party", label: "파티챗" },
];

/**
 * Sections and samples appear in the order written here. In "Long label", for instance, the
 * container is 260 wide, so the second label has to compete for space with the first. The paged
 * samples repeat the badge, mark and error cases of the selector ones, with `key` in place of
 * `value` and a `page` for each tab. Keep `start` in step when renaming a value or key.
 */
export const SAMPLES: Record<string, Sample[]> = {
  "Underline variant": [
    { title: "Basic (essentialIcon off)", start: "home", isNamed: true, items: HOME },
    {
      title: "With essentialIcon",
      start: "intro",
      items: [
        { value: "intro", label: "인트로", essentialIcon: true },
        { value: "setting", label: "설정", essentialIcon: true },
        { value: "plot", label: "플롯", essentialIcon: true },
      ],
    },
    {
      title: "Error state",
      start: "a",
      items: [
        { value: "a", label: "정상" },
        { value: "b", label: "에러", error: true },
        { value: "c", label: "에러 + essential", error: true, essentialIcon: true },
      ],
    },
  ],
  "Pill variant": [
    {
      title: "Pill basic",
      variant: "pill",
      start: "all",
      isNamed: true,
      items: [
        { value: "all", label: "전체" },
        { value: "new", label: "신규" },
        { value: "popular", label: "인기" },
      ],
    },
    {
      title: "Pill with badge",
      variant: "pill",
      start: "msg",
      items: [
        { value: "msg", label: "메시지", badge: 8 },
        { value: "noti", label: "알림", badge: 3 },
        { value: "event", label: "이벤트", badge: "New" },
      ],
    },
    {
      title: "Pill error",
      variant: "pill",
      start: "a",
      items: [
        { value: "a", label: "Normal" },
        { value: "b", label: "Error", error: true },
      ],
    },
  ],
  "Long label": [
    {
      title: "Long label (pill, ellipsis)",
      variant: "pill",
      start: "a",
      width: 260,
      items: [
        { value: "a", label: "짧음" },
        { value: "b", label: "조금 더 긴 라벨 텍스트가 들어가면 잘려야 함" },
      ],
    },
  ],
  "TabView mode": [
    {
      title: "TabView mode (legacy parity)",
      start: "overview",
      isNamed: true,
      lazy: true,
      routes: [
        {
          key: "overview",
          label: "개요",
          page: "Overview Scene",
          note: "TabPager 기반으로 scene 분리, lazy render, swipe 를 지원합니다.",
        },
        {
          key: "messages",
          label: "메시지",
          badge: 8,
          page: "Messages Scene",
          note: "선택 값은 `onValueChange`로 받고, 콘텐츠는 탭별 scene 으로 렌더링됩니다.",
        },
        {
          key: "settings",
          label: "설정",
          essentialIcon: true,
          page: "Settings Scene",
          note: "legacy Tabs 처럼 탭 헤더와 scene 전환을 한 컴포넌트에서 처리합니다.",
        },
      ],
    },
    {
      title: "TabView · badge per route",
      start: "msg",
      isNamed: true,
      routes: [
        { key: "msg", label: "메시지", badge: 8, page: "Messages" },
        { key: "noti", label: "알림", badge: 3, page: "Notifications" },
        { key: "event", label: "이벤트", badge: "New", page: "Events" },
      ],
    },
    {
      title: "TabView · essentialIcon per route",
      start: "intro",
      routes: [
        { key: "intro", label: "인트로", essentialIcon: true, page: "Intro" },
        { key: "setting", label: "설정", essentialIcon: true, page: "Setting" },
        { key: "plot", label: "플롯", essentialIcon: true, page: "Plot" },
      ],
    },
    {
      title: "TabView · error per route",
      start: "a",
      note: "error 선택 시 indicator 가 destructive 로 전환",
      routes: [
        { key: "a", label: "정상", page: "Normal" },
        { key: "b", label: "에러", error: true, page: "Error" },
        { key: "c", label: "추가", page: "Extra" },
      ],
    },
    {
      title: "TabView · variant=pill",
      variant: "pill",
      start: "all",
      isClipped: true,
      routes: [
        { key: "all", label: "전체", page: "All" },
        { key: "new", label: "신규", badge: 3, page: "New" },
        { key: "popular", label: "인기", page: "Popular" },
      ],
    },
  ],
  "tabWidth: fit": [
    {
      title: "Selector · tabWidth=fill (기본, n등분)",
      start: "home",
      note: "각 탭이 flex 1 로 전체 폭을 균등 분할",
      items: HOME,
    },
    {
      title: "Selector · tabWidth=fit (콘텐츠 너비)",
      start: "home",
      tabWidth: "fit",
      note: "각 탭이 라벨 폭만큼만 차지. 왼쪽부터 콘텐츠 크기로 배치됨",
      items: HOME.map((item) => (item.value === "character" ? { ...item, label: "캐릭터 긴 라벨" } : item)),
    },
    {
      title: "TabView · tabWidth=fit + scrollEnabled",
      start: "overview",
      tabWidth: "fit",
      scrollEnabled: true,
      note: "탭이 화면보다 많거나 긴 라벨이 섞인 경우 → 가로 스크롤",
      routes: [
        { key: "overview", label: "개요", page: "Overview" },
        { key: "messages", label: "아주 긴 메시지 라벨", page: "Messages" },
        { key: "settings", label: "설정", page: "Settings" },
        { key: "notifications", label: "알림 센터", page: "Notifications" },
        { key: "profile", label: "프로필 설정", page: "Profile" },
      ],
    },
  ],
};
