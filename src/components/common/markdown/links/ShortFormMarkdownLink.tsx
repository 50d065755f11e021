/*
 * Draws links whose text is a number as small round chips and hands other strings to the normal
 * link. A list is split so that each child is decided on its own, by recursion where an element
 * holds a plain string.
 */
import { isValidElement } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { extractNumber } from "./extractNumber";
import { type MarkdownLinkProps, NormalMarkdownLink } from "./NormalMarkdownLink";

/**
 * Brackets don't count, but the whole remaining text must be a number: "[12]" is read as 12 and
 * passes, while "[1a]" gives NaN and stays a link.
 */
const isNumeric = (text: string) => !Number.isNaN(Number(extractNumber(text)));

/** A number becomes a round chip; any other text stays a link. */
export function ShortFormMarkdownLink({ children, press, fontFamily }: MarkdownLinkProps) {
  if (Array.isArray(children)) {
    return children.map((child, index) => {
      const text = isValidElement<TypoProps>(child) ? child.props.children : undefined;
      // An element's string is unwrapped and judged afresh. Any other child goes on in a list of
      // one, because NormalMarkdownLink restyles elements only within a list and would return a
      // bare one unchanged.
      const MarkdownLink = typeof text === "string" ? ShortFormMarkdownLink : NormalMarkdownLink;
      return (
        <MarkdownLink key={index} press={press} fontFamily={fontFamily}>
          {typeof text === "string" ? text : [child]}
        </MarkdownLink>
      );
    });
  }
  if (typeof children !== "string") return children;
  if (!isNumeric(children)) {
    return (
      <NormalMarkdownLink press={press} fontFamily={fontFamily}>
        {children}
      </NormalMarkdownLink>
    );
  }
  return (
    <HStack
      width={18}
      height={18}
      borderRadius={25}
      bgColor="primaryForeground"
      alignItems="center"
      justifyContent="center"
    >
      <Typo {...press} size="xs" leading="none" weight="semibold" fontColor="blue" fontFamily={fontFamily}>
        {extractNumber(children)}
      </Typo>
    </HStack>
  );
}
