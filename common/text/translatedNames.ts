/**
 * How the texts of one language write a name, an address or a number that differs from English or that English lacks.
 * Other scripts spell names by their sound; a language without an entry uses the Latin one.
 */
export const translatedNames = {
  zh: {
    maker: "塔维克",
    chinaEdition: "翠德隆",
    chineseCompany: "塔维克电动工具（中国）有限公司",
    hungary: "匈牙利",
  },
  zh_hant: {
    maker: "塔維克",
    chinaEdition: "翠德隆",
    chineseCompany: "塔維克電動工具（中國）有限公司",
    sampleCompany: "台灣塔維克電動工具股份有限公司",
    hungary: "匈牙利",
  },
  th: {
    maker: "ทาวิก",
    sampleCompany: "Tavik Power Tools (Thailand) Ltd.",
    sampleAddress: "อาคารตัวอย่าง ตึก 2 ชั้น 8 บ้านเลขที่ 13/6",
    samplePostcode: "10120",
    hungary: "ฮังการี",
  },
  vi: {
    sampleAddress: "8A Đường số 13, Quận 7, TP. Hồ Chí Minh",
    samplePostcode: "72900",
    hotline: "1800 0104",
    secondHotline: "028 0000 0105",
    hungary: "Hungary",
  },
  id: { hungary: "Hungaria" },
  ms: { hungary: "Hungary" },
  ar: { maker: "تافيك" },
  te: {
    maker: "టావిక్",
    tradeloom: "ట్రేడ్‌లూమ్",
    ambril: "ఆంబ్రిల్",
    quillonId: "క్విలన్ ఐడీ",
    indianCompany: "టావిక్ పవర్ టూల్స్ ఇండియా ప్రైవేట్ లిమిటెడ్",
    hungary: "హంగేరీ",
  },
  hindi: {
    maker: "टाविक",
    tradeloom: "ट्रेडलूम",
    kelvra: "केल्वरा",
    thirdApp: "टाविक कंपैनियन",
    ambril: "एम्ब्रिल",
    quillonId: "क्विलन आईडी",
    chineseCompany: "टाविक पावर टूल्स (चीन) कंपनी लिमिटेड",
    indianCompany: "टाविक पावर टूल्स इंडिया प्राइवेट लिमिटेड",
    hungary: "हंगरी",
  },
  sr: {
    chineseCompany: "Tavik Električni Alati (Kina) Co., Ltd.",
    serviceCentersPage: "www.tavik.example/sr/servisni-centri",
  },
};
