// Certificates and terms: what a member reads about the warranty of a tool.
import { brand, wordmark } from "../brand.mjs";
import { box, disc, star } from "../paper.mjs";
import { tools } from "../tools/index.mjs";
import { at, fade, fill, shadow, stroke, text } from "./stock.mjs";

const seal = (x, y, r) =>
  at(
    fill("M-14 14L-20 42L-2 32L2 32L20 42L14 14Z", brand.red) +
      fill(star(0, 0, 25, 16, 0.88), "#E0A500") +
      fade(disc(0, 0, 19), ["#FFE27A", "#F2B200"]) +
      stroke("M-8 1L-2 7L9 -6", "#fff", 4.5),
    x,
    y,
    r / 25,
  );

const sheet = (width, height) =>
  shadow(fill(box(0, 0, width, height, 3), "#fff"), 3, 0.3) +
  stroke(box(5, 5, width - 10, height - 10, 1), brand.lightBlue, 0.8) +
  fill(wordmark(12, 12, 0.5), brand.blue);

/** Lines of a text of that size, as many as it takes. */
function paragraph(words, x, y, size, width) {
  const room = width / (size * 0.53);
  const lines = [""];
  for (const word of words.split(" ")) {
    if (lines.at(-1).length + word.length > room) lines.push("");
    lines.push(`${lines.pop()} ${word}`.trim());
  }
  const drawn = lines.map((line, row) =>
    text(line, x, y + row * size * 1.5, size, "#2E3033", { weight: "regular" }),
  );
  return { drawing: drawn.join(""), height: lines.length * size * 1.5 };
}

const indonesianTerms = [
  [
    "1. Masa garansi",
    "Garansi standar berlaku 24 bulan sejak tanggal pembelian. Alat yang didaftarkan di aplikasi ini mendapat tambahan 12 bulan.",
  ],
  [
    "2. Yang ditanggung",
    "Kerusakan karena cacat bahan atau pengerjaan kami perbaiki tanpa biaya suku cadang dan ongkos kerja.",
  ],
  [
    "3. Yang tidak ditanggung",
    "Bagian yang aus karena pemakaian, seperti sikat karbon, mata bor dan cakram. Kerusakan karena terjatuh, terkena air, beban berlebih atau perbaikan oleh pihak lain.",
  ],
  [
    "4. Cara mengajukan klaim",
    "Bawalah alat dan nota pembelian ke pusat servis resmi terdekat. Nomor seri pada alat harus dapat dibaca dan sama dengan yang terdaftar.",
  ],
  [
    "5. Alat pengganti",
    "Jika alat tidak dapat diperbaiki, Anda menerima alat yang sama atau yang setara. Masa garansinya melanjutkan masa garansi alat lama.",
  ],
];

function terms(title, subtitle, sections) {
  let y = 128;
  const body = sections.map(([heading, words]) => {
    const { drawing, height } = paragraph(words, 26, y + 22, 12.5, 323);
    const section = text(heading, 26, y, 14, brand.blue) + drawing;
    y += height + 42;
    return section;
  });
  return (
    fill(box(0, 0, 375, 620), "#fff") +
    fill(box(0, 0, 375, 92), brand.deepBlue) +
    fill(wordmark(26, 16, 0.7), "#fff") +
    text(title, 26, 58, 19, "#fff", { weight: "black" }) +
    text(subtitle, 26, 77, 12, "#fff", { weight: "regular" }) +
    fill(box(0, 92, 375, 3), brand.red) +
    body.join("")
  );
}

export const papers = {
  certificate: [
    200,
    100,
    3,
    at(sheet(128, 84), 36, 6) +
      at(tools["numbra4/cmb18v90c"], 36, 27, 0.14) +
      stroke("M104 24H150M104 32H150M104 40H134", brand.lightGrey, 2.6) +
      seal(146, 66, 14),
  ],
  full_service: [
    200,
    100,
    3,
    fade(disc(100, 50, 46), ["#ffffff", "#cfe4f1"]) +
      at(shadow(tools["rth18V40C/rth18v40c"], 8, 0.3), 38, 20, 0.17) +
      at(
        shadow(
          fade("M0 -34L30 -23V0C30 18 18 31 0 38C-18 31 -30 18 -30 0V-23Z", [
            "#0a86c9",
            brand.blue,
          ]),
          4,
          0.35,
        ) + stroke("M-13 1L-3 11L14 -10", "#fff", 7),
        138,
        66,
        0.6,
      ),
  ],
  ID_TC: [
    375,
    620,
    3,
    terms(
      "Syarat dan Ketentuan Garansi",
      "Untuk perkakas listrik Tavik yang dibeli di Indonesia",
      indonesianTerms,
    ),
  ],
};
