import { BackHeader } from "./navigationHeader/BackHeader";
import { ModalHeader } from "./navigationHeader/ModalHeader";
import type { HeaderProps } from "./navigationHeader/props";
import { TitleHeader } from "./navigationHeader/TitleHeader";

export type NavigationHeaderProps = HeaderProps & { variant?: "title" | "back" | "modal" };

const HEADERS = { title: TitleHeader, back: BackHeader, modal: ModalHeader };

/** A screen's top bar. The screen keeps it clear of the status bar. */
export function NavigationHeader({ variant = "title", ...props }: NavigationHeaderProps) {
  const Header = HEADERS[variant] ?? TitleHeader;
  return <Header {...props} />;
}
