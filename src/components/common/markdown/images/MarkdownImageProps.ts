/*
 * The props shared by the markdown image components; only `uri` is required.
 */
import type { CommonImageProps } from "@/components/common/images/CommonImage";

export type MarkdownImageProps = Pick<CommonImageProps, "uri"> &
  Partial<Pick<CommonImageProps, "metadata">> & { alt?: string };
