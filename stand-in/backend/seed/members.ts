import type { Consumer, Member } from "../records";

/** The user types that every country offers. */
export const userTypes = [
  { id: 11, name: "Private", description: "Private User" },
  { id: 12, name: "Professional", description: "Professional User" },
  { id: 13, name: "Corporate", description: "Corporate User" },
] as const;

type UserType = (typeof userTypes)[number]["name"];

const open = (id: number) => `quillon-${id}`;

/** What the back end knows of a member right after the first sign-in. */
export function newConsumer(
  known: Pick<Consumer, "id" | "country" | "name" | "cellphone" | "email">,
): Consumer {
  return {
    openId: open(known.id),
    tags: "",
    emailBnding: known.email !== "",
    consumerTypeId: 0,
    consumerTypeDes: "",
    states: known.country,
    avatarUrl: "",
    smsSubscription: false,
    isProfile: "N",
    onlyLoginWithSocialLogin: false,
    listParticipated: [],
    ...known,
  };
}

function member(
  key: string,
  note: string,
  type: UserType,
  known: Pick<Consumer, "id" | "country" | "name" | "cellphone"> & Partial<Consumer>,
  more: Partial<Member> = {},
): Member {
  const userType = userTypes.find(({ name }) => name === type)!;
  return {
    key,
    note,
    phoneCountry: known.country,
    consumer: {
      ...newConsumer({ email: `${key}@mail.example`, ...known }),
      tags: "Initialized",
      isProfile: "Y",
      smsSubscription: true,
      consumerTypeId: userType.id,
      consumerTypeDes: userType.description,
      gender: "FEMALE",
      avatarUrl: `/pictures/members/${key}.png`,
      ...known,
    },
    ...more,
  };
}

/** Somebody whose first profile is still to be filled in. */
function newcomer(
  key: string,
  note: string,
  known: Pick<Consumer, "id" | "country" | "name" | "cellphone"> & Partial<Consumer>,
  more: Partial<Member> = {},
): Member {
  const consumer = newConsumer({ email: `${key}@mail.example`, ...known });
  return { key, note, phoneCountry: known.country, consumer: { ...consumer, ...known }, ...more };
}

/**
 * Everybody who can log in. What a new page needs gets a member of its own: the tests of other pages count what
 * these have.
 */
export const seedMembers = (): Member[] => [
  member(
    "mei",
    "Electrician in Hangzhou, silver member",
    "Professional",
    {
      id: 101,
      country: "CN",
      name: "陈美",
      cellphone: "13800010101",
      firmName: "杭州明光电气有限公司",
    },
    { grade: { name: "Silver", level: 2 } },
  ),
  member("arjun", "Carpenter in Bengaluru, with a wallet", "Professional", {
    id: 102,
    country: "IN",
    name: "Arjun Rao",
    cellphone: "9845010102",
    gender: "MALE",
    firmName: "Rao Woodworks",
    gstNumber: "29ABCDE1234F1Z5",
    province: "Karnataka",
    city: "Bengaluru",
  }),
  member("bruna", "Does up her flat in Curitiba, e-mail not confirmed", "Private", {
    id: 103,
    country: "BR",
    name: "Bruna Alves",
    cellphone: "41998010103",
    emailBnding: false,
    province: "Paraná",
    city: "Curitiba",
    postalCode: "80010-000",
    shippingAddress: "Rua das Flores,,,,,120,,,,,Centro",
    cpf: "52998224725",
  }),
  member("amir", "Runs a building firm in Shah Alam", "Corporate", {
    id: 104,
    country: "MY",
    name: "Amir Hassan",
    cellphone: "0123010104",
    gender: "MALE",
    firmName: "Hassan Bina Sdn Bhd",
    gstNumber: "201901-K",
    teamSize: 14,
    toolsTotal: 60,
  }),
  member("lin", "Private member in Taipei", "Private", {
    id: 105,
    country: "TW",
    name: "林怡君",
    cellphone: "0912010105",
  }),
  member("grace", "Professional in Singapore", "Professional", {
    id: 106,
    country: "SG",
    name: "Grace Tan",
    cellphone: "81230106",
    firmName: "Tan Interiors Pte Ltd",
  }),
  member("wanjiru", "Welder in Nairobi, some areas closed", "Professional", {
    id: 107,
    country: "KE",
    name: "Wanjiru Kamau",
    cellphone: "0712010107",
    firmName: "Kamau Metal Works",
  }),
  member("thabo", "Private member in Johannesburg", "Private", {
    id: 108,
    country: "ZA",
    name: "Thabo Nkosi",
    cellphone: "0821010108",
    gender: "MALE",
  }),
  member(
    "ravi",
    "Everything waits for him: rewards, new terms, a survey, questions",
    "Professional",
    {
      id: 109,
      country: "IN",
      name: "Ravi Iyer",
      listParticipated: [
        {
          pointReward: 0,
          cashReward: 40,
          participatedDetails: [{ rewardType: "CASH_REWARD", reward: 40, rewardUint: "INR" }],
        },
      ],
      cellphone: "9845010109",
      gender: "MALE",
      firmName: "Iyer Interiors",
    },
    { mustAcceptTerms: true, mustAcceptPrivacy: true },
  ),
  // So that each type of member is there in China, India, Brazil and Malaysia.
  member("jianguo", "Private member in Shanghai", "Private", {
    id: 141,
    country: "CN",
    name: "李建国",
    cellphone: "13800010141",
    gender: "MALE",
    avatarUrl: "",
  }),
  member("lihua", "Buys for a steel builder in Guangzhou", "Corporate", {
    id: 142,
    country: "CN",
    name: "张丽华",
    cellphone: "13800010142",
    avatarUrl: "",
    firmName: "广州钢结构工程有限公司",
    gstNumber: "91330104MA2K2X7Q42",
    teamSize: 120,
  }),
  member("kavya", "Private member in Pune", "Private", {
    id: 143,
    country: "IN",
    name: "Kavya Joshi",
    cellphone: "9845010143",
    avatarUrl: "",
    smsSubscription: false,
  }),
  member("suresh", "Owns a contractor in Chennai", "Corporate", {
    id: 144,
    country: "IN",
    name: "Suresh Pillai",
    cellphone: "9845010144",
    gender: "MALE",
    avatarUrl: "",
    firmName: "Pillai Constructions",
    gstNumber: "33PQRSX5678K1Z2",
    teamSize: 25,
    toolsTotal: 80,
  }),
  member("rafael", "Installs kitchens in Campinas", "Professional", {
    id: 145,
    country: "BR",
    name: "Rafael Souza",
    cellphone: "019999010145",
    gender: "GENDER_NEUTRAL",
    avatarUrl: "",
    firmName: "Souza Cozinhas Ltda",
    gstNumber: "12345678000195",
    birthday: "1988-04-02T03:00:00.000Z",
  }),
  member("camila", "Runs a tool room in Salvador", "Corporate", {
    id: 146,
    country: "BR",
    name: "Camila Rocha",
    cellphone: "71998010146",
    avatarUrl: "",
    firmName: "Rocha Engenharia SA",
    gstNumber: "98765432000110",
    smsSubscription: false,
  }),
  member(
    "farah",
    "Joiner in Klang, her profile is complete and not marked so yet",
    "Professional",
    {
      id: 147,
      country: "MY",
      name: "Farah Idris",
      cellphone: "0123010147",
      avatarUrl: "",
      isProfile: "N",
      smsSubscription: false,
      birthday: "1990-01-04T16:00:00.000Z",
      trade: { type: "NORMAL", id: 31, trade: "Wood", subTrade: "Joiner" },
      tradeId: 31,
      firmName: "Idris Kayu Enterprise",
      gstNumber: "202203-M",
      shippingAddress: "No. 8A, Jalan 13/6",
      postalCode: "41000",
      province: "Selangor",
      provinceid: 100,
      city: "Klang",
      cityid: 10002,
    },
  ),
  member("daniel", "Has only a social account", "Private", {
    id: 148,
    country: "MY",
    name: "Daniel Wong",
    cellphone: "0123010148",
    gender: "MALE",
    avatarUrl: "",
    onlyLoginWithSocialLogin: true,
  }),
  member("aisyah", "Still logged in, though she has asked to delete her account", "Private", {
    id: 149,
    country: "MY",
    name: "Aisyah Osman",
    cellphone: "0123010149",
    avatarUrl: "",
    deleteReasonType: true,
  }),
  member("kayan", "Private member in Hong Kong", "Private", {
    id: 150,
    country: "HK",
    name: "何嘉欣",
    cellphone: "91230150",
    avatarUrl: "",
  }),
  // For everything that a member's list of tools shows.
  member("vikram", "Has a tool of every kind, one under repair", "Professional", {
    id: 151,
    country: "IN",
    name: "Vikram Shah",
    cellphone: "9845010151",
    gender: "MALE",
    avatarUrl: "",
    firmName: "Shah Workshop",
  }),
  member("sunita", "Lends tools and owns 300", "Corporate", {
    id: 152,
    country: "IN",
    name: "Sunita Patel",
    cellphone: "9845010152",
    avatarUrl: "",
    firmName: "Patel Tool Rental",
    teamSize: 8,
    toolsTotal: 300,
  }),
  member("budi", "Builds houses in Bandung", "Professional", {
    id: 153,
    country: "ID",
    name: "Budi Santoso",
    cellphone: "81230010153",
    gender: "MALE",
    avatarUrl: "",
    firmName: "Santoso Bangunan",
  }),
  // For everything that the wallets show.
  member("priya", "Earns and withdraws cash, three pages of it", "Professional", {
    id: 161,
    country: "IN",
    name: "Priya Nair",
    cellphone: "9845010161",
    avatarUrl: "",
    firmName: "Nair Interiors",
  }),
  member("anil", "Has never earned cash, nor a UPI address", "Private", {
    id: 162,
    country: "IN",
    name: "Anil Gupta",
    cellphone: "9845010162",
    gender: "MALE",
    avatarUrl: "",
  }),
  member("yating", "Has red packets in every state", "Professional", {
    id: 163,
    country: "CN",
    name: "刘雅婷",
    cellphone: "13800010163",
    avatarUrl: "",
    firmName: "苏州雅居装饰有限公司",
  }),
  member("zhiwei", "Has not earned anything yet", "Private", {
    id: 164,
    country: "CN",
    name: "周志伟",
    cellphone: "13800010164",
    gender: "MALE",
    avatarUrl: "",
  }),
  newcomer("nina", "First login: the profile is still empty", {
    id: 121,
    country: "MY",
    name: "Nina Lim",
    cellphone: "0123010121",
  }),
  newcomer("xiaoyu", "First login in China", {
    id: 122,
    country: "CN",
    name: "王小雨",
    cellphone: "13800010122",
  }),
  newcomer("hana", "Social account without a phone number", {
    id: 131,
    country: "MY",
    name: "Hana Yusof",
    cellphone: "",
    onlyLoginWithSocialLogin: true,
  }),
  member(
    "devi",
    "Has asked to delete the account",
    "Private",
    { id: 132, country: "IN", name: "Devi Menon", cellphone: "9845010132" },
    { deletionRequested: true },
  ),
  member(
    "paulo",
    "Phone number in use by another account in Brazil",
    "Private",
    { id: 133, country: "BR", name: "Paulo Reis", cellphone: "11998010133", gender: "MALE" },
    { loginRefusal: "CIAM0003_BR" },
  ),
  member(
    "jonas",
    "Account of a country that the app does not serve",
    "Private",
    {
      id: 134,
      country: "DE",
      name: "Jonas Weber",
      cellphone: "15110134",
      gender: "MALE",
    },
    { phoneCountry: "MY" },
  ),
  member(
    "claire",
    "Phone number of a country that the app does not serve",
    "Private",
    {
      id: 135,
      country: "MY",
      name: "Claire Martin",
      cellphone: "612010135",
    },
    { phoneCountry: "FR" },
  ),
  newcomer(
    "omar",
    "New member whose phone is barred",
    { id: 136, country: "MY", name: "Omar Said", cellphone: "0123010136" },
    { deviceRefusal: "A10009" },
  ),
  newcomer(
    "siti",
    "New member who uses too many phones",
    { id: 137, country: "MY", name: "Siti Rahman", cellphone: "0123010137" },
    { deviceRefusal: "A10010" },
  ),
];
