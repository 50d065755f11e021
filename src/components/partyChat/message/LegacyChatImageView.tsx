/*
 * Draws a markdown image with a container padding of 56 whenever the caller's value is undefined.
 */
import { type MarkdownImageProps, MarkdownImageView } from "@/components/common/markdown/images";

type Props = MarkdownImageProps & { containerPadding?: number };

/** A picture inside a party's message. */
export const LegacyChatImageView = ({ containerPadding = 56, ...props }: Props) => (
  <MarkdownImageView {...props} containerPadding={containerPadding} />
);
