/*
 * Renders a markdown link as pressable text, optionally with numbers as chips and a preview card
 * below. `LinkUI` builds one `open` function; `getLinkProps` wraps it into text props, which the
 * normal or short form puts on the link's children, and the card uses it directly. Opening goes
 * through `openLink`, which reports success to `onLink` and shows a dialog otherwise.
 */
import { cloneElement, isValidElement, type ReactNode } from "react";
import { type GestureResponderEvent, Platform } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { Dialog } from "@/components/common/popups/Dialog";
import { canOpenUrl, openExternal } from "@/services/links/openExternal";
import { LinkPreviewCard, useOpenGraphicMetadata } from "./LinkPreviewCard";

/**
 * Drops square brackets, so "[1]" becomes "1".
 */
const extractNumber = (text: string) => text.replace(/[[\]]/g, "");

const LINK_TYPOGRAPHY = {
  fontColor: "blue",
  leading: "paragraph",
  size: "md",
  weight: "regular",
  textDecorationLine: "underline",
} as const satisfies Partial<TypoProps>;

/** Applies the link's text props to all nested elements. */
function recursiveFlattenLinkElement(
  children: ReactNode[],
  press: Partial<TypoProps>,
  fontFamily?: string,
): ReactNode[] {
  // Goes down into nested arrays only. Elements inside another element are not touched themselves.
  return children.map((child, index) => {
    if (Array.isArray(child)) return recursiveFlattenLinkElement(child, press, fontFamily);
    // Strings and other values that aren't elements can't be cloned and pass through unchanged.
    if (!isValidElement<TypoProps>(child)) return child;
    // Later props win: the link's style replaces the child's own, and `press` can override that
    // style. The children of the element are kept.
    return cloneElement(child, { ...LINK_TYPOGRAPHY, ...press, fontFamily, key: index });
  });
}

type MarkdownLinkProps = {
  children?: ReactNode;
  /** Text props that make a text a link. */
  press: Partial<TypoProps>;
  fontFamily?: string;
};

function NormalMarkdownLink({ children, press, fontFamily }: MarkdownLinkProps) {
  // Parsed content comes as an array of elements, which get the link props themselves; only a
  // plain string needs a new `Typo`.
  if (Array.isArray(children)) return recursiveFlattenLinkElement(children, press, fontFamily);
  if (typeof children !== "string") return children;
  return (
    <Typo {...LINK_TYPOGRAPHY} {...press} fontFamily={fontFamily}>
      {children}
    </Typo>
  );
}

/**
 * "[12]" gives 12 and counts as a number; "[12a]" gives NaN and doesn't.
 */
const isNumeric = (text: string) => !Number.isNaN(Number(extractNumber(text)));

/** Shows a number as a round chip. */
function ShortFormMarkdownLink({ children, press, fontFamily }: MarkdownLinkProps) {
  if (Array.isArray(children)) {
    return children.map((child, index) => {
      // Looks one level into each element for a plain string, which may turn out to be a number.
      const text = isValidElement<TypoProps>(child) ? child.props.children : undefined;
      // A string is lifted out of its element and passes through this component again. Anything
      // else is wrapped in an array below, because the normal form adds link props to the elements
      // of an array but returns a single element as it is.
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
  // For "[1]" the chip shows "1". The press props sit on the text, not on the circle around it.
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

export type LinkPress = { link: string; open: () => void };

/** On the web the text becomes an `<a>`, for the keyboard and for copying. */
function getLinkProps({ link, open }: LinkPress): Partial<TypoProps> {
  const onPress = (event: GestureResponderEvent) => {
    // Keeps the browser from following the `href` too, so that only `open` handles the press.
    event.preventDefault();
    open();
  };
  const props = { role: "link", selectable: true, onPress } as const;
  // Only addresses that `canOpenUrl` accepts become an `href`; others still go to `open` when
  // pressed. Spreading a nested object avoids the check for unknown properties, which an `href`
  // written directly could fail.
  return Platform.OS === "web" && canOpenUrl(link) ? { ...props, ...{ href: link } } : props;
}

type Props = {
  link: string;
  children?: ReactNode;
  /** Shows numbers as round chips. */
  shouldUseShortLink?: boolean;
  /** Adds a preview card below the link. */
  shouldRenderOgPreview?: boolean;
  /** Called after the link has opened. */
  onLink?: (address: string) => void;
  fontFamily?: string;
};

async function openLink(link: string, onLink?: (address: string) => void) {
  // An empty address does nothing, not even show the dialog.
  if (!link) return;
  // Waits for the outcome, so `onLink` isn't called for a link that failed to open.
  if (await openExternal(link)) return onLink?.(link);
  Dialog.show({
    title: "링크 오류",
    description: "타비오 앱에서 열 수 없는 링크예요.\n올바른 링크인지 확인해주세요.",
    primaryActionLabel: "확인",
  });
}

/**
 * A component of its own, so that the query runs only where a preview is wanted.
 */
function LinkPreview({ link, open, fontFamily }: { link: string; open: () => void; fontFamily?: string }) {
  const { data } = useOpenGraphicMetadata(link);
  // Draws nothing while loading, after a failure, or for a page without any metadata.
  if (!data || Object.keys(data).length === 0) return null;
  return <LinkPreviewCard page={data} onPress={open} fontFamily={fontFamily} />;
}

export default function LinkUI({
  link,
  children,
  shouldUseShortLink = false,
  shouldRenderOgPreview = false,
  onLink,
  fontFamily,
}: Props) {
  // Shared by the text and the card, so both report to `onLink` and show the same dialog.
  const open = () => void openLink(link, onLink);
  const MarkdownLink = shouldUseShortLink ? ShortFormMarkdownLink : NormalMarkdownLink;
  const text = (
    <MarkdownLink press={getLinkProps({ link, open })} fontFamily={fontFamily}>
      {children}
    </MarkdownLink>
  );
  // Returned without a container, so the link can stay within the line of text around it.
  if (!shouldRenderOgPreview) return text;
  return (
    <VStack width="100%" pv={8}>
      <Typo>{text}</Typo>
      <LinkPreview link={link} open={open} fontFamily={fontFamily} />
    </VStack>
  );
}
