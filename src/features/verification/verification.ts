/*
 * Reads the person's verification record, derives from it what they may see or do, and leads them
 * through the two checks, "safety" for adults and "megatalk" for identity. Both hooks that report
 * a status read the same query, so they share one cached record. Each check ends in a callback
 * that invalidates this query on success, which updates mounted readers.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery, useQueryClient } from "@tanstack/react-query";
import dayjs from "dayjs";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { refreshHomeData } from "@/features/content/refreshHomeData";
import { getUser } from "@/features/session/session";
import { ApiInstance } from "@/services/http/ApiInstance";
import { rootNavigation, useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import type { UserInfo, UserVerification, VerificationResult } from "./records";

const getUserInfo = () => ApiInstance.Tavio.get<UserInfo>("/user/extend");

const getUserVerification = () => ApiInstance.Tavio.get<UserVerification>("/user/verify");

/**
 * The arrow keeps react-query's context from reaching `getUser` as an argument; the other two take
 * no parameters and can be passed directly.
 */
export const userQueryKeys = createQueryKeys("@user", {
  getUser: { queryKey: null, queryFn: () => getUser() },
  getUserInfo: { queryKey: null, queryFn: getUserInfo },
  getUserVerification: { queryKey: null, queryFn: getUserVerification },
});

/**
 * Undefined stands for a record that hasn't loaded or a person who isn't signed in; the rules
 * below then answer false.
 */
type Verification = UserVerification | undefined;

/**
 * A record without `passTypes` counts as not passed. With ["megatalk"] this is false, while the
 * identity rule below is true.
 */
export const getIsPassAdultVerified = (verification: Verification) =>
  verification?.passTypes?.includes("safety") ?? false;

/**
 * Independent of `adult` and of the issue date: an identity check doesn't lapse here after a year.
 */
export const getIsPassIdentityVerified = (verification: Verification) =>
  verification?.passTypes?.includes("megatalk") ?? false;

/** Valid for one calendar year. */
export const isAdultVerificationValid = (verification: Verification) =>
  verification?.issuedAt !== undefined && dayjs().isBefore(dayjs(verification.issuedAt).add(1, "year"));

/** All false until the verification has loaded. */
const getAdultStatus = (verification: Verification) => ({
  isKnown: verification !== undefined,
  isAdultUnverified: verification?.adult === "unverified",
  isAdultExpired: verification?.adult === "expired",
  isAdultVerified:
    verification?.adult === "verified" &&
    getIsPassAdultVerified(verification) &&
    isAdultVerificationValid(verification),
});

/**
 * `adultVerificationStatus` is the server's word alone, without the checks of pass type and date
 * behind `isAdultVerified`. It also says "unverified" while nothing is loaded; an undefined
 * `isPASSVerified` tells that case apart.
 */
export function useGetUserVerification() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, isError, refetch } = useQuery({ ...userQueryKeys.getUserVerification, enabled: isSignedIn });
  const verification = isSignedIn ? data : undefined;
  return {
    adultVerificationStatus: verification?.adult ?? "unverified",
    /** Undefined until loaded. */
    isPASSVerified: verification && getIsPassIdentityVerified(verification),
    hasFailed: isSignedIn && isError && verification === undefined,
    refetchStatus: refetch,
  };
}

const DIALOG_TEXTS = {
  expired: {
    title: "성인 인증을 재진행해 주세요",
    description: "인증 유효 기간이 1년을 초과하여\n재인증이 필요해요",
  },
  unverified: {
    title: "성인 인증이 되어 있지 않아\n장르별 성인작을 볼 수 없어요",
    description: "성인 인증은 만 19세 이상만 가능해요",
  },
};

/** Whether the user may see adult content, with the dialogs that lead to the verification. */
export function useAdultVerificationStatus() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const navigation = useRootNavigation();
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, isError, refetch } = useQuery({ ...userQueryKeys.getUserVerification, enabled: isSignedIn });
  // After signing out, the disabled query may still return the cached record, which must not count
  // for a guest.
  const verification = isSignedIn ? data : undefined;

  // Curried, so that each place that opens the verification decides where to go afterwards, while
  // invalidation and toasts stay the same.
  const createOnVerificationComplete =
    (after: () => void) =>
    ({ success, data: result, error }: VerificationResult) => {
      // Called whatever the result, so a failed verification leaves the verification screen, too.
      after();
      if (success) {
        // Not awaited: the toast appears while the record is still being fetched, and the flags
        // change a little later.
        queryClient.invalidateQueries({ queryKey: userQueryKeys.getUserVerification.queryKey });
        // The home now includes adult content.
        void refreshHomeData(queryClient);
        toast({ title: result?.message ?? "인증이 완료되었어요" });
      } else if (error) toast({ title: error.message ?? "인증에 실패했어요" });
    };

  // Both entries of DIALOG_TEXTS have the same shape, so the type of one serves for both.
  const showDialog = (texts: (typeof DIALOG_TEXTS)["expired"]) =>
    void Dialog.show({
      ...texts,
      primaryActionLabel: "성인 인증",
      // The callback travels as a navigation parameter and runs when the verification screen
      // reports its result.
      onPressPrimaryAction: () =>
        navigation.navigate("PassVerificationScreen", {
          type: "safety",
          onVerificationComplete: createOnVerificationComplete(() =>
            navigation.returnTo("PersonalizedSettingsScreen"),
          ),
        }),
      secondaryActionLabel: "다음에",
    });

  // `isKnown` comes after the spread to replace the one from `getAdultStatus`, which is false for
  // guests. Here a guest counts as known, so a screen that waits for it doesn't wait forever.
  return {
    ...getAdultStatus(verification),
    isKnown: !isSignedIn || verification !== undefined,
    hasFailed: isSignedIn && isError && verification === undefined,
    refetch,
    adultVerifiedDate: verification?.issuedAt && dayjs(verification.issuedAt).format("YYYY년 MM월 DD일"),
    createOnVerificationComplete,
    showAdultVerificationExpiredDialog: () => showDialog(DIALOG_TEXTS.expired),
    showAdultVerificationUnverifiedDialog: () => showDialog(DIALOG_TEXTS.unverified),
  };
}

/** Returns a function that opens the identity verification, then runs `afterVerification`. */
export function useRequestIdentityVerification() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const navigation = useRootNavigation();

  return (afterVerification?: () => unknown) =>
    navigation.navigate("PassVerificationScreen", {
      type: "megatalk",
      // Leaves the verification screen first, then reports, so the toast and `afterVerification`
      // come after the return to the previous screen.
      async onVerificationComplete({ success, data, error }: VerificationResult) {
        // Closes the verification screen.
        rootNavigation.goBack();
        // `afterVerification` must not run without a passed check, so a failure ends here,
        // silently if it brings no `error`.
        if (!success) {
          // An empty message falls back to the default text as well, which `??` wouldn't do.
          if (error) toast({ title: error.message || "인증에 실패했어요" });
          return;
        }
        // Awaited so that mounted readers have fetched the new record before `afterVerification`
        // runs. A failed fetch doesn't reject by default, so the steps below still follow.
        await queryClient.invalidateQueries({ queryKey: userQueryKeys.getUserVerification.queryKey });
        toast({ title: data?.message ?? "인증이 완료되었어요" });
        // The await brings a rejected promise into the catch as well as a direct throw; without
        // it, a rejection would escape.
        try {
          await afterVerification?.();
        } catch {
          // The callback shows its own errors. The verification has succeeded.
        }
      },
    });
}
