import { useToast } from "@/components/common/popups/useToast";

const WARNING = "입력하신 내용에 부적절한 요소가 포함되어 있습니다.";

/** Says that the server has refused a text for what it contains. */
export function useSensitiveInputCheck() {
  const toast = useToast();
  return { showSensitiveContentWarning: (message?: string) => toast({ title: message || WARNING }) };
}
