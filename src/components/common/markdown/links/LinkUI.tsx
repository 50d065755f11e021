import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { Dialog } from "@/components/common/popups/Dialog";
import { openExternal } from "@/services/links/openExternal";
import { LinkPreviewCard } from "./LinkPreviewCard";
import { getLinkProps } from "./linkProps";
import { NormalMarkdownLink } from "./NormalMarkdownLink";
import { ShortFormMarkdownLink } from "./ShortFormMarkdownLink";
import { useOpenGraphicMetadata } from "./useOpenGraphicMetadata";

type Props = {
  link: string;
  children?: ReactNode;
  /** Numbers as round chips. */
  shouldUseShortLink?: boolean;
  /** A card of the linked page below the link. */
  shouldRenderOgPreview?: boolean;
  /** Called once the address has been handed over. */
  onLink?: (address: string) => void;
  fontFamily?: string;
  /** Of the heading that holds the link. */
  size?: TypoProps["size"];
};

async function openLink(link: string, onLink?: (address: string) => void) {
  if (!link) return;
  if (await openExternal(link)) return onLink?.(link);
  Dialog.show({
    title: "링크 오류",
    description: "타비오 앱에서 열 수 없는 링크예요.\n올바른 링크인지 확인해주세요.",
    primaryActionLabel: "확인",
  });
}

function LinkPreview({ link, open, fontFamily }: { link: string; open: () => void; fontFamily?: string }) {
  const { data } = useOpenGraphicMetadata(link);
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
  size = "md",
}: Props) {
  const open = () => void openLink(link, onLink);
  const MarkdownLink = shouldUseShortLink ? ShortFormMarkdownLink : NormalMarkdownLink;
  const text = (
    <MarkdownLink press={{ ...getLinkProps({ link, open }), size }} fontFamily={fontFamily}>
      {children}
    </MarkdownLink>
  );
  if (!shouldRenderOgPreview) return text;
  return (
    <VStack width="100%" pv={8}>
      <Typo>{text}</Typo>
      <LinkPreview link={link} open={open} fontFamily={fontFamily} />
    </VStack>
  );
}
