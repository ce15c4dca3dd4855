import { useEffect, useEffectEvent, useState } from "react";

import { type ConsumerType, memberApi } from "../../../foundation/api/member";
import { dynamicToastInfo } from "../../../foundation/feedback/toast";
import { I18n } from "../../../foundation/text/I18n";

const pauseMs = 2000;

/** The user types of a country. Without them there is no form, so it asks until it has them. */
export function useUserTypes(country: string, onArrival: (types: ConsumerType[]) => void) {
  const [types, setTypes] = useState<ConsumerType[]>();
  const arrive = useEffectEvent(onArrival);

  useEffect(() => {
    let pause: ReturnType<typeof setTimeout>;
    let isOver = false;
    const ask = async (isFirst: boolean) => {
      try {
        const { data } = await memberApi.getConsumerTypeListByCountry(country);
        if (isOver) return;
        arrive(data);
        setTypes(data);
      } catch {
        if (isOver) return;
        if (isFirst) dynamicToastInfo(I18n.t("userRegistration.userTypesFetchFailMsg"), 2);
        pause = setTimeout(() => void ask(false), pauseMs);
      }
    };
    void ask(true);
    return () => {
      isOver = true;
      clearTimeout(pause);
    };
  }, [country]);

  return types;
}
