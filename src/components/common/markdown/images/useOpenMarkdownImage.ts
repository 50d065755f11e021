import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** The press on a picture in a text: it opens in the viewer. */
export function useOpenMarkdownImage(imageUrl: string, screen?: { screen_name: string }) {
  const navigation = useRootNavigation();
  return () => {
    Analytics.logEvent("click_character_markdown_image", {
      feature_name: "",
      service_detail: "chat",
      ...screen,
    });
    navigation.navigate("ImageViewerScreen", { imageUrl });
  };
}
