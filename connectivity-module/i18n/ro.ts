import type { ModuleLanguage } from "./en";

export const ro: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  maintenanceReminderDisclaimerTexts: { title: "GARANȚIE LIMITAȚĂ PENTRU SCULE ELECTRICE TAVIK" },
  common: { off: "Off", on: "Pornit", reset: "Resetează" },
  error: { notAvailable: "N/A" },
  landing: { lastSeen: "văzut ultima dată:", serialNumber: "S/N:" },
  toolDetail: {
    alerts: {
      alertsDeleteTitle: "Șterge mesajele de alertă",
      deleteTextLeft: "Ești sigur că vrei să ștergi ",
      deleteTextRight: { one: "Mesaj de alertă?", other: "Mesaje de alertă?" },
    },
    informationDetail: {
      usageInfoDetail: {
        kickback: "Kickback",
        restart: "Protecție\nla repornire",
        loadDistribution: {
          noLoad: "Fără\nsarcină",
          lightLoad: "Sarcină\nușoară",
          normalLoad: "Sarcină\nnormală",
          heavyLoad: "Sarcină\ngrea",
          overLoad: "Suprasarcină",
        },
        workingDirection: { upwards: "În sus", horizontal: "Orizontal", downwards: "În jos" },
      },
      toolInfoDetail: { bleModule: { firmwareUpToDate: "Firmware actualizat" } },
      maintenanceInfoDetail: {
        toolMaintainedDescription:
          "Efectuați verificarea și întreținerea uneltei la un service autorizat Tavik pentru a menține performanțele și parametrii de funcționare ridicați",
      },
    },
    commonAfterGlow: { range: "Variază cu %{range} secunde", durationUnit: "Sec." },
    commonBrightness: {
      line: " / ",
      adjustment: { lower: "Scăzută", mid: "Medie", higher: "Ridicată" },
    },
    favoriteMode: {
      adjustment: { lower: "Minim", mid: "Mediu", higher: "Maxim" },
      kickback: { title: "Zozadedi Roduver (protecție la recul)" },
      epc: { softStart: { title: "EPC Soft Start" } },
      asc: { softStart: { title: "ASC Soft Start" } },
    },
    jawsCheckingReminder: { rivets: "Nituri" },
    maintenanceReminder: {
      prompt:
        "Vă rugăm să trimiteți unealta pentru verificare și întreținere la un centru autorizat de service Tavik Service Center",
    },
    electronicAngleDetection: { durationUnit: "°", detail: { range: "Variază cu %{range}°" } },
    restReminder: {
      unit: "minute",
      cellUnit: "min / 10 min",
      selectUnit: "minute (Funcționare) - 10 minute (Repaus)",
    },
    rpmAdjustment: { prompt: "Treaptă viteză (Min. %{rpmMinValue} - Max. %{rpmMaxValue})" },
    dustExtraction: { preRun: "Pre-Run", afterRuntime: "După Runtime", durationUnit: "Sec." },
    dailyELVReminder: { dailyCheck: { button: "Check-in zilnic" } },
  },
  modal: {
    ok: "OK",
    connection: {
      exceedMaximumConnections:
        "Scuze! Doar 5 instrumente (maxim) pot fi conectate în același timp.",
    },
    appAuthorization: { content2: "secunde pentru a autorizara accesul sculelor." },
    hiddenInformation: { uuid: "UUID:", bootLoader: "Versiune Boot Loader:" },
    maintenanceAlmostDue: {
      title: "Întreţinerea e aproape gata!",
      content: "Vă rugăm să trimiteţi scula pentru întreţinere.",
    },
    maintenanceRequired: {
      title: "Întreţinere necesară!",
      content: "Vă rugăm să trimiteţi scula pentru întreţinere.",
    },
  },
  help: {
    contents: {
      compatibleTools: {
        dalmet: { name: "RTH 18V-24 C Pro" },
        quorlen: { name: "RVT 18V Pro" },
        halvek4_CMB: { name: "CMB 18V-150 C Pro" },
        halvek4_DRV: { name: "DRV 18V-150 C Pro" },
        selvane: { name: "DMH 11-16 Pro" },
        dalmetOneChuck: { name: "RTH 187-LI Pro" },
        numbra4_CMB: { name: "CMB 18V-90 C Pro" },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro" },
        numbra4_DRV_FC: { name: "DRV 18V-90 FC Pro" },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro" },
        ANX187_LI: { name: "ANX 187-LI Pro" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro" },
        fennic_RTH_18V34_CF: { name: "RTH 18V-34 CF Pro" },
        fennic_RTH_18V36_C: { name: "RTH 18V-36 C Pro" },
        talura: { name: "RTH 6-42 C Pro" },
      },
    },
  },
  alerts: {
    socWarning: {
      title: "Acumulator aproape descărcat complet!",
      content: "Acumulatorul sculei are mai puțin de 20% capacitate rămasă.",
    },
    tempWarning: { title: "Avertisment acumulator!" },
    powerPCBATempWarning: { title: "Avertisment componente electronice!" },
    socError: {
      title: "Acumulator descărcat!",
      content: "Acumulatorul trebuie încărcat sau înlocuit cu un acumulator nou.",
    },
    tempError: { title: "Acumulator supraîncălzit." },
    powerPCBATempError: {
      title: "Supraîncălzire circuite electronice!",
      contentNfc:
        "Scula electrică s-a oprit pentru a preveni deteriorarea componentelor electronice. Puneți unealta într-o parte și lăsați-o să se răcească.",
    },
    spindleCleaningDueWarning: { title: "Curățarea fălcilor de prindere scadentă!" },
    spindleReplacementDueWarning: { title: "Verificarea fălcilor de prindere scadentă!" },
    spindleStateDueWarning: { title: "Fălcile de prindere nu sunt în poziție corectă!" },
    spindleStateError: { title: "Fălci de prindere blocate!" },
    kickbackError: { title: "Zozadedi roduver activat!" },
    motorTempWarning: { title: "Avertisment motor!" },
    motorTempError: { title: "Motor supraîncălzit!" },
    restartProtectionError: { title: "Protecția la repornire activată!" },
    dropControlDetectionError: { title: "Protecția la cădere activată!" },
    runtimePreWarning: {
      title: "Întreținerea trebuie efectuată în curând!",
      content: "Vă rugăm să trimiteți unealta pentru verificare și întreținere.",
    },
    runtimeWarning: { title: "Întreţinere necesară!" },
    cycleDurationError: { title: "Avertizare repaos unealta!" },
    electronicsAlertsError: {
      title: "Avertizări sisteme electronice!",
      content:
        "În cazul în care eroarea persistă chiar dacă ați oprit și repornit unealta, vă rugăm să vă adresaţi Centrului de Service Tavik pentru depanare.",
    },
    elvDurationError: { title: "Notificare zilnică ELV!" },
    filterCleanWarning: { title: "Atenționare curățare filtru!" },
  },
};
