/*
 * Fetches a page's title, description and image through the backend and draws them as a card.
 * `useOpenGraphicMetadata` caches the answer by link, so components showing the same link share
 * it; its data is what the card takes as `page`.
 */
import { useQuery } from "@tanstack/react-query";
import { Image } from "expo-image";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { OpenGraph } from "@/lib/html";
import { ApiInstance } from "@/services/http/ApiInstance";
import { resolveImageUrl } from "@/services/links/imageUrls";

type Props = { page: OpenGraph; onPress: () => void; fontFamily?: string };

const IMAGE_SIZE = 100;

export function LinkPreviewCard({ page: { title, description, image, url }, onPress, fontFamily }: Props) {
  // Without an image this stays falsy, and the text takes the card's whole width.
  const imageUrl = image && resolveImageUrl(image);
  return (
    <HStack.Pressable
      role="link"
      aria-label={title ?? url}
      onPress={onPress}
      width="100%"
      mt={12}
      borderRadius={8}
      overflow="hidden"
      bgColor="accent"
    >
      {imageUrl && <Image source={imageUrl} style={{ width: IMAGE_SIZE, height: IMAGE_SIZE }} />}
      <VStack flex={1} height={IMAGE_SIZE} pl={12} pt={8} pr={12} gap={8}>
        {title && (
          <Typo weight="semibold" fontFamily={fontFamily} numberOfLines={2}>
            {title}
          </Typo>
        )}
        {description && (
          <Typo size="xs" weight="semibold" fontColor="lineGray1" fontFamily={fontFamily} numberOfLines={1}>
            {description}
          </Typo>
        )}
      </VStack>
    </HStack.Pressable>
  );
}

/**
 * The backend fetches the page: browsers can't because of CORS, and phones shouldn't load unknown addresses.
 */
async function fetchOgMetadata(address: string): Promise<OpenGraph | undefined> {
  // Other schemes, such as `mailto:`, have no page to describe and cause no request.
  if (!/^https?:\/\//i.test(address)) return undefined;
  try {
    return (
      (await ApiInstance.Tavio.get<OpenGraph>("/link-previews", { params: { url: address } })) ?? undefined
    );
  } catch {
    // A failure counts as having no preview: the query neither retries nor reports an error.
    return undefined;
  }
}

export function useOpenGraphicMetadata(link: string) {
  const query = useQuery({
    queryKey: ["@zorli/common/open-graphic", link],
    // A query function must not return undefined, so a missing preview is cached as null.
    queryFn: async () => (await fetchOgMetadata(link)) ?? null,
    // A failed request is repeated by the next component.
    staleTime: ({ state }) => (state.data ? Number.POSITIVE_INFINITY : 0),
  });
  // Turns null back into undefined. `data` has to follow the spread, or the query's own value
  // would replace it.
  return { ...query, data: query.data ?? undefined };
}
