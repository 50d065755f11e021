/*
 * Turns a record of titles and contents into headed sections in entry order.
 */
import { Fragment, type ReactNode } from "react";
import { Divider } from "./Divider";
import { SectionTitle } from "./SectionTitle";

/**
 * Titles are unique by being keys. Integer-like titles would sort first, and an unset lineOpacity
 * leaves Divider's default in place.
 */
type Props = { sections: Record<string, ReactNode>; isDark: boolean; lineOpacity?: number };

/** Titled sections with a line between each two. */
export const Sections = ({ sections, isDark, lineOpacity }: Props) =>
  Object.entries(sections).map(([title, content], index) => (
    <Fragment key={title}>
      {index > 0 && <Divider isDark={isDark} opacity={lineOpacity} />}
      <SectionTitle title={title} isDark={isDark} />
      {content}
    </Fragment>
  ));
