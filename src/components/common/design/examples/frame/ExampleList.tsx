/*
 * Lays out a list of example components on one scrolling page, under a single title and with
 * dividers between them. The theme comes in with the page props and goes to the scroll view, the
 * title and the examples alike.
 */
import { type ComponentType, Fragment } from "react";
import type { ExampleContentProps } from "./createExampleScreen";
import { Divider } from "./Divider";
import { ExampleScroll } from "./ExampleScroll";
import { SectionTitle } from "./SectionTitle";

/**
 * The examples are component types, not elements, and receive nothing but isDark. Three examples
 * give two dividers.
 */
type Props = ExampleContentProps & { title: string; examples: ComponentType<{ isDark: boolean }>[] };

/** A page whose examples each bring a heading and code of their own. */
export const ExampleList = ({ title, examples, ...page }: Props) => (
  <ExampleScroll {...page}>
    <SectionTitle title={title} isDark={page.isDark} />
    {examples.map((Example, index) => (
      <Fragment key={index}>
        {index > 0 && <Divider isDark={page.isDark} />}
        <Example isDark={page.isDark} />
      </Fragment>
    ))}
  </ExampleScroll>
);
