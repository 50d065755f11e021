/*
 * Maps a short key to the Korean title and the component of one catalogue section. The components
 * are wrapped in lazy, so a section's module is requested when it is first rendered, not when this
 * map is loaded. Each imported module therefore needs a default export, and whatever renders a
 * Component should have a Suspense boundary above it.
 */
import { type ComponentType, type LazyExoticComponent, lazy } from "react";

/**
 * Component takes no props, so a section has to bring its own data and state. A key that is not
 * listed gives undefined at run time, which the caller has to handle.
 */
type Section = { title: string; Component: LazyExoticComponent<ComponentType> };

/** By the name that follows /catalogue/ in the page's address. */
export const sections: Record<string, Section> = {
  markdown: { title: "마크다운", Component: lazy(() => import("./sections/MarkdownSection")) },
  controls: { title: "기본", Component: lazy(() => import("./sections/ControlsSection")) },
  selectSheet: { title: "고르는 시트", Component: lazy(() => import("./sections/SelectSheetSection")) },
  sheets: { title: "시트", Component: lazy(() => import("./sections/SheetsSection")) },
  menus: { title: "메뉴", Component: lazy(() => import("./sections/MenusSection")) },
  text: { title: "글 쓰기", Component: lazy(() => import("./sections/TextEntrySection")) },
  home: { title: "홈", Component: lazy(() => import("./sections/HomeSection")) },
  visuals: { title: "그림과 탭", Component: lazy(() => import("./sections/VisualsSection")) },
  chat: { title: "채팅", Component: lazy(() => import("./sections/ChatSection")) },
  content: { title: "작품", Component: lazy(() => import("./sections/ContentSection")) },
  feeds: { title: "피드", Component: lazy(() => import("./sections/FeedSection")) },
  lists: { title: "목록", Component: lazy(() => import("./sections/ListsSection")) },
  device: { title: "기기", Component: lazy(() => import("./sections/DeviceSection")) },
  popups: { title: "팝업", Component: lazy(() => import("./sections/PopupsSection")) },
};
