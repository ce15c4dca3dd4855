export const app = { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" };
