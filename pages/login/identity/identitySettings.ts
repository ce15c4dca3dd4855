/** Help for members in Brazil whose phone number is in use already. A deployment replaces it. */
export const brazilianConsumerCentre = {
  phone: "0800 000 0112",
  helpForm: "https://www.tavik.example/br/contact",
};

/** Pages of China's website registry, which identity pages show in a frame; their failures do not matter. */
export const registryPages = [
  "https://registry.example.cn/",
  "https://registry.example.cn/integrated/index",
];
