import { useState } from "react";

import { hasAnswered } from "#/foundation/api/http";
import { memberApi } from "#/foundation/api/member";
import { useReply } from "#/foundation/api/useReply";
import { companyOf } from "#/foundation/member/taxNumber";
import type { TradeDetail } from "#/foundation/member/trades";
import { showHint } from "#/foundation/overlays/showHint";
import { traitsOf } from "#/foundation/settings/countries";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";

import { markIfComplete, saveMember, storedMember, tellUnsaved } from "../memberSaving";
import { mayBeEmpty, mistakeIn, type EditedField } from "./profileFields";

type Occupations = readonly { id: number; name: string }[];

/** The member's occupation as the list names it; "Others" for one that is not in it. */
function occupationOf(member: ConsumerInfo, occupations: Occupations): string | null | undefined {
  const { jobDescriptionId, jobDescriptionName, consumerTypeDes } = member;
  if (occupations.length === 0) return jobDescriptionName;
  const known = occupations.find(({ id }) => String(id) === String(jobDescriptionId));
  if (known) return known.name;
  if (!jobDescriptionId) return "";
  return consumerTypeDes === "Private User" ? jobDescriptionName : "Others";
}

/** The record to send when rows of the profile have new values. */
export function withRows(
  member: ConsumerInfo,
  rows: Partial<ConsumerInfo>,
  occupations: Occupations,
): ConsumerInfo {
  const record = {
    ...member,
    ...rows,
    isPrivate: member.consumerTypeDes === "Private User",
  };
  return markIfComplete(
    occupationOf(record, occupations) === "Others" ? { ...record, isOther: true } : record,
  );
}

/** How the record holds a chosen industry. */
export const industryRows = ({ isOther, id, description }: TradeDetail): Partial<ConsumerInfo> =>
  isOther ? { tradeId: null, tradeOthers: description } : { tradeId: id, tradeOthers: null };

/** A tax number that the check refuses is wrong. Without an answer nobody knows. */
function noCompany(failure: unknown): string {
  if (!hasAnswered(failure)) throw failure;
  return "";
}

/** Saves what the profile changes, one thing at a time, and knows which row is being edited. */
export function useProfileSaving(member: ConsumerInfo) {
  const { id, country, consumerTypeId, states } = member;
  const [edited, setEdited] = useState<EditedField>();
  const [isWrongNumber, setIsWrongNumber] = useState(false);
  const close = () => {
    setEdited(undefined);
    setIsWrongNumber(false);
  };

  const occupations = useReply({
    about: consumerTypeId && states ? { consumerTypeId, states } : undefined,
    ask: async (about) =>
      (await memberApi.getOccpuation(about.consumerTypeId, about.states)).data.data ?? [],
    // Without the list, the occupation stays as the record has it.
    isSilent: true,
  });

  const { send: save } = useReply({
    /** Resolves with whether the dialog can close. What wasn't stored stays in it, to be corrected or sent again. */
    ask: (work: () => Promise<boolean>) => work(),
    onReply: (isServed) => {
      if (isServed) close();
    },
    onFailure: tellUnsaved,
    holdsEverything: true,
  });

  const saveRows = (rows: Partial<ConsumerInfo>) =>
    save(async () => {
      const { gstNumber } = rows;
      const all = { ...rows };
      if (gstNumber !== undefined && traitsOf(country).findsCompanyByTaxNumber) {
        // The mistake was about the last number. This one is still to be checked.
        setIsWrongNumber(false);
        all.firmName = gstNumber && (await companyOf(gstNumber).catch(noCompany));
        if (gstNumber && !all.firmName) {
          setIsWrongNumber(true);
          return false;
        }
      }
      const change = (stored: ConsumerInfo) => withRows(stored, all, occupations.reply ?? []);
      const stored = storedMember(id);
      const mistake = stored && mistakeIn(change(stored));
      if (mistake) {
        showHint(mistake);
        return false;
      }
      await saveMember(id, { change });
      return true;
    });

  return {
    /** Something that a save needs is still loading. */
    isPreparing: occupations.isWaiting,
    edited,
    edit: setEdited,
    close,
    isWrongNumber,
    saveRows,
    saveText: (field: EditedField, typed: string) => {
      const text = typed.trim();
      if (text || mayBeEmpty(field, member)) saveRows({ [field]: text });
      else showHint(I18n.t("profile.requiredTips"));
    },
    /** For changes that come from no dialog, so that none closes. */
    saveOther: (work: () => Promise<void>) => save(() => work().then(() => false)),
  };
}
