import { toDetail } from "#/foundation/member/trades";
import { useTrades } from "#/foundation/member/useTrades";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { CHANGE_ACCOUNT_TYPE } from "#/foundation/settings/constants";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";

import { industryOf, type ProfileField } from "./profileFields";
import { industryRows, type useProfileSaving } from "./profileSaving";

/** What a press on a row opens: a dialog, or a page of its own. */
export function useFieldPages(member: ConsumerInfo, saving: ReturnType<typeof useProfileSaving>) {
  const navigation = useAppNavigation();
  const trades = useTrades();
  const { openId, emailBnding } = member;

  const openAccountPage = (type: number | "logout") =>
    navigation.navigate("ciam", { type, openId });
  const chooseIndustry = () =>
    trades.open((array) =>
      navigation.navigate("levelSelect", {
        array,
        tradeDetail: industryOf(member),
        // Without a meaning here: the callback knows its row.
        id: 0,
        pName: "tradeId",
        popPage: "profile",
        title: I18n.t("profile.industry"),
        callback: (choice) => {
          const industry = toDetail(choice);
          if (industry) saving.saveRows(industryRows(industry));
        },
      }),
    );
  const openField = (field: ProfileField) => {
    switch (field) {
      case "cellphone":
        return openAccountPage(CHANGE_ACCOUNT_TYPE.MOBILE);
      case "email":
        return openAccountPage(
          emailBnding ? CHANGE_ACCOUNT_TYPE.CHANGE_EMAIL : CHANGE_ACCOUNT_TYPE.BIND_EMAIL,
        );
      case "tradeId":
        return chooseIndustry();
      case "shippingAddress":
        return navigation.navigate("address");
      case "name":
      case "firmName":
      case "gstNumber":
      case "gender":
      case "birthday":
      case "teamSize":
      case "toolsTotal":
        return saving.edit(field);
      case "consumerTypeDes":
        return undefined;
    }
  };

  return { openField, openAccountPage, /** For the overlay. */ isWaiting: trades.isPressed };
}
