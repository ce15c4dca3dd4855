export const walletHelp = {
  title: "Cash amount note",
  title1: "1. Available balance",
  note1: "The cash user can withdraw.",
  title2: "2. Processing",
  note2:
    "The cash withdrawal which is under processing or is awaiting confirmation from your bank/wallet. ",
  title3: "3. Withdrawn",
  note3: "The cash which has been transferred to your UPI / wallet.",
  title4: "4. Total earning",
  note4: "Total cash earned till now. Total earning = Available balance +Processing +Withdrawn",
};
