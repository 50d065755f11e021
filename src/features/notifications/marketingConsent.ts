import { useMutation, useQueryClient } from "@tanstack/react-query";
import dayjs from "dayjs";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { reloadMyProfile } from "@/features/userProfile/myProfile";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { ApiInstance } from "@/services/http/ApiInstance";
import { COMPANY_NAME } from "@/services/links/pages";
import { mergeAlarmSettings } from "./alarmSettings";
import type { AlarmSettings } from "./records";

const postMarketingPush = () => ApiInstance.TavioCash.post<void>("/marketing-push-rewards");

const { queryKey } = myQueryKeys.getAlarmSettings;

/** Consents to marketing pushes and claims the reward, which arrives by push some days later. */
export function usePostMarketingPush() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: postMarketingPush,
    async onSuccess() {
      await reloadMyProfile();
      const basic = { marketingPush: new Date().toISOString() };
      queryClient.setQueryData<AlarmSettings>(
        queryKey,
        (known) => known && mergeAlarmSettings(known, { basic }),
      );
    },
  });
}

type Receipt = { isOn: boolean; showMarketingRewardToast?: boolean };

/** Required by law whenever the consent to marketing messages changes. */
export function useMarketingConsentDialog() {
  const toast = useToast();
  return {
    handleShowMarketingConsentDialog({ isOn, showMarketingRewardToast = false }: Receipt) {
      void Dialog.show({
        title: `혜택 정보 수신 동의 ${isOn ? "안내" : "해제"}`,
        description: [
          `전송자 : ${COMPANY_NAME}`,
          `수신 일시 : ${dayjs().format("YYYY.MM.DD HH:mm")}`,
          `처리 내용 : 혜택 정보 수신 동의 ${isOn ? "완료" : "해제"}`,
        ].join("\n"),
        primaryActionLabel: "확인",
        onPressPrimaryAction() {
          if (!showMarketingRewardToast) return;
          toast({
            title: "3일 뒤 앱 푸시로 페빗 200개 드릴게요! 알림을 끄면 받을 수 없으니 주의해주세요.",
          });
        },
      });
    },
  };
}
