/** An industry with its branches. The one without branches stands for all others, and the member types its name. */
export interface Trade {
  description: string;
  child: readonly SubTrade[];
}

export interface SubTrade {
  id?: number | null;
  description: string;
}

/** The chosen industry, as forms hold it. */
export interface TradeDetail {
  isOther: boolean;
  /** Industry and branch, joined by "-", or what the member typed. */
  description: string;
  /** Of the branch. */
  id: number | null;
}

interface Choice<Item> {
  index: number;
  item: Item;
}

/** The selections so far on the way to a branch. */
export interface TradeChoice {
  firstLevel?: Choice<Partial<Trade> & { description: string }>;
  child?: Choice<SubTrade>;
  currentIsOther: boolean;
  otherInput: string;
}

export const nothingChosen: TradeChoice = { currentIsOther: false, otherInput: "" };

/** Finds an earlier choice again, except for names that contain a "-" themselves. */
export function choiceOf(
  trades: readonly Trade[],
  { isOther, description = "", id }: Partial<TradeDetail> = {},
): TradeChoice {
  if (isOther) {
    return {
      firstLevel: {
        index: trades.findIndex(({ child }) => child.length === 0),
        item: { description },
      },
      currentIsOther: true,
      otherInput: description,
    };
  }
  const [tradeName, name = ""] = description.split("-");
  const index = trades.findIndex((trade) => trade.description === tradeName);
  const trade = trades[index];
  if (!trade) return nothingChosen;
  return {
    ...nothingChosen,
    firstLevel: { index, item: trade },
    child: {
      index: trade.child.findIndex((branch) => branch.description === name),
      item: { description: name, id },
    },
  };
}

export const isComplete = (choice: TradeChoice): boolean =>
  choice.currentIsOther ? choice.otherInput !== "" : Boolean(choice.firstLevel && choice.child);

export function toDetail(choice: TradeChoice): TradeDetail | undefined {
  const { firstLevel, child, currentIsOther, otherInput } = choice;
  if (currentIsOther) return { isOther: true, description: otherInput, id: null };
  if (!firstLevel || !child) return undefined;
  return {
    isOther: false,
    description: `${firstLevel.item.description}-${child.item.description}`,
    id: child.item.id ?? null,
  };
}
