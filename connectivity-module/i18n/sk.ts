import { companies, serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const sk: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${companies.CN} („Tavik“ alebo „my“)`,
      IN: `${companies.CN} („Tavik“ alebo „my“)`,
    },
    title: "Oprávnenie na zber údajov náradia",
    content:
      "Na používanie funkcie Connected Tools je potrebné poskytnúť spoločnosti %{companyName} a našim pridruženým spoločnostiam a poskytovateľom služieb informácie o vašom náradí. Nepoužívame ich na zistenie vašej totožnosti. Bez nich vám funkciu Connected Tools nemôžeme ponúknuť.\nZhromažďujeme tieto informácie:\n\nInformácie o zariadení: model, výrobné číslo, číslo Baretool a dátum výroby vášho náradia, verzie jeho hardvéru a softvéru a identifikátor vášho telefónu.\n\nNastavenia zariadenia: ako máte náradie nastavené, napríklad jeho úrovne rýchlosti, pracovné svetlo LED, ochranu proti spätnému rázu a pripomenutia.\n\nStav zariadenia a záznam o používaní: ako dlho, ako často a pri akom zaťažení náradie beží, teploty jeho akumulátora, motora a elektroniky (PCBA), jeho upozornenia a údržba a tiež miesto, kde ho váš telefón naposledy našiel, ak to povolíte.\n\nUdelením súhlasu nám dovoľujete tieto informácie spracúvať, aby sme mohli poskytovať a zlepšovať funkciu Connected Tools a naše výrobky, a na tento účel ich odovzdávať našim pridruženým spoločnostiam a poskytovateľom služieb.\n\nVYJADRENIE (Dôležité upozornenie)\n\n• Všetky údaje vo funkcii Connected Tools sú len informatívne. Môžu byť neúplné, nepresné alebo neaktuálne.\n\n• Údaje nenahrádzajú návod na obsluhu a bezpečnostné pokyny k vášmu náradiu ani jeho pravidelnú kontrolu a údržbu.\n\n• V rozsahu, ktorý pripúšťa zákon, nezodpovedáme za škody spôsobené tým, že sa na tieto údaje spoľahnete. \n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "OBMEDZENÁ ZÁRUKA NA ELEKTRICKÉ NÁRADIE TAVIK",
    content: `Vlastník alebo používateľ elektrického náradia Tavik zodpovedá za to, že sa jeho údržba vykonáva podľa plánu, ktorý Tavik odporúča. Kedy je údržba potrebná, ukazuje ovládací displej náradia a aplikácie spoločnosti Tavik (${thirdApp}, Kelvra, Tradeloom).\nV prípade údržby sa, prosím, obráťte na autorizovaný popredajný servis Tavik (${serviceCentersPage}).\nZáruka Tavik sa nevzťahuje na:\n• škody spôsobené oneskorenou, vynechanou alebo neodbornou údržbou,\n• diely, ktoré sa opotrebúvajú bežným používaním, a samotnú údržbu.\nDoklady o každej údržbe si, prosím, uschovajte. Tavik si ich môže vyžiadať, keď budete uplatňovať záruku.\n\nKontrolka pripomenutia údržby zhasne po vykonaní plánovanej údržby:\n• Pripomenutie za vás resetuje autorizovaný popredajný servis.\n• Ak kontrolka svieti aj potom, môžete pripomenutie resetovať v tejto aplikácii.\n• Resetovanie pripomenutia nenahrádza údržbu.\n• Náradie každé resetovanie zaznamená.\n• Po resetovaní sa čas do ďalšej údržby počíta znova.`,
  },
  common: { off: "Vypnuté", on: "Zapnuté", reset: "Reset" },
  error: {
    scan: {
      title: "Chyba skenovania",
      message: "Vyskytla sa chyba. Skontrolujte, prosím, či máte zapnuté Bluetooth®.",
    },
    notAvailable: "N/A",
  },
  addTools: {
    title: "Pridať náradie",
    isBLEOff: "Bluetooth® je vypnuté. Zapnite ho, prosím, aby ste našli svoje náradie.",
    turnOnBLE: "Zapnúť Bluetooth®",
  },
  landing: {
    title: "Konektivita",
    noTools: "Zatiaľ žiadne pripojené náradie",
    connectTools: "Pridať náradie",
    menu: { connect: "Pripojiť", disconnect: "Odpojiť", remove: "Odstrániť" },
    lastSeen: "naposledy videný:",
    serialNumber: "V/Č:",
    toolsNotAvailable: "Náradie nie je dostupné",
  },
  toolDetail: {
    usageData: "Údaje o používaní",
    toolInfo: "Údaje o náradí",
    maintenance: "Údržba",
    tapToAuthorizeApp: "Ťuknutím autorizujte aplikáciu",
    connection: "Spojenie",
    toolFlightMode: "Letový režim náradia",
    toolFlightModeHint:
      "V letovom režime nevysiela vypnuté náradie žiadny signál Bluetooth®. Telefón ho znova nájde, hneď ako ho zapnete.",
    toolFlightModeWarning:
      "Pozor!\n\nPred leteckou prepravou náradia, prosím, zapnite letový režim, aby ste dodržali bezpečnostné predpisy.",
    alerts: {
      title: "Upozornenia",
      noAlerts: "Žiadne upozornenie je najlepšie upozornenie.",
      delete: "Vymazať\nupozornenie",
      alertDelete: "Vymazať upozornenie",
      alertsEdit: "Upraviť upozornenia",
      alertDeleteTitle: "Vymazať upozornenie",
      alertsDeleteTitle: "Vymazať upozornenia",
      alertDeleteMessage: "Upozornenie bolo vymazané.",
      alertsDeleteMessage: "Upozornenia boli vymazané.",
      deleteText: "Naozaj chcete vymazať toto upozornenie?",
      deleteTextLeft: "Naozaj chcete vymazať ",
      deleteTextRight: { one: "upozornenie?", other: "upozornenia?" },
      selectAll: "Vybrať\nvšetko",
    },
    informationDetail: {
      comingSoon: "Pripravujeme",
      usageInfoDetail: {
        motorRuntime: "Celkový čas chodu motora",
        kickback: "Spätné rázy",
        switches: "Počet zopnutí",
        rivets: "Celkový počet\nnitov",
        dropped: "Pády",
        restart: "Ochrana proti\nsamovoľnému spusteniu\nnáradia po\nvýpadku prúdu",
        cutoffDistribution: {
          title: "Zásahy ochrany",
          batteryOverTemperature: "Prehriatie akumulátora",
          MOSFETOverTemperature: "Prehriatie elektroniky",
          batteryEnergyProtection: "Ochrana akumulátora",
          MCUOverTemperature: "Prehriatie procesora",
          underVoltage: "Nízke napätie",
          overCurrentActivated: "Nadprúd",
          overVoltageActivated: "Prepätie",
          IGBTOverTemperatureActivated: "Prehriatie elektroniky",
          motorOverTemperatureActivated: "Prehriatie motora",
          hallProtectionActivated: "Ochrana Hallovho snímača",
          motorStallProtectionActivated: "Ochrana pri zablokovaní motora",
          motorSensorActivated: "Ochrana snímača motora",
        },
        loadDistribution: {
          title: "Rozloženie zaťaženia",
          noLoad: "Bez\nzaťaženia",
          lightLoad: "Ľahké\nzaťaženie",
          normalLoad: "Normálne\nzaťaženie",
          heavyLoad: "Ťažké\nzaťaženie",
          overLoad: "Preťažené",
        },
        workingDirection: {
          title: "Rozloženie smeru práce",
          upwards: "Smerom hore",
          horizontal: "Horizontálne",
          downwards: "Smerom dole",
        },
        usageDistribution: {
          title: "Rozloženie používania",
          chiselling: "Sekanie",
          drilling: "Vŕtanie",
          switching: "Zopnutia",
          runtime: "Čas chodu",
        },
      },
      toolInfoDetail: {
        factoryName: "Názov náradia:",
        serialNumber: "Výrobné číslo:",
        manufacturingDate: "Dátum výroby:",
        baretoolNumber: "Baretool číslo:",
        bleModule: {
          sectionName: "Modul Bluetooth®",
          name: "Názov modulu:",
          firmwareVersion: "Verzia firmvéru:",
          currentStatus: "Aktuálny stav:",
          firmwareUpToDate: "Firmware aktuálny",
        },
      },
      maintenanceInfoDetail: {
        date: "Dátum",
        maintenance: "Údržba",
        motorRuntime: "Čas chodu motora",
        maintenanceHistory: "Históriu údržby uvidíte po prihlásení",
        lastServiceRecorded: "Posledný zaznamenaný servis:",
        totalMaintenanceDone: "Počet vykonaných údržieb",
        toolMaintainedDescription:
          "Zverte kontrolu a servis svojho náradia odborníkom Tavik, aby vám čo najlepšie slúžilo.",
      },
    },
    toolHighAltitudeMode: {
      title: "Režim vysokej nadmorskej výšky",
      content:
        "Režim vysokej nadmorskej výšky zapnite, keď pracujete v nadmorskej výške od 2000 do 3000 metrov.\n\n\nNáradie sa potom prispôsobí redšiemu vzduchu a udrží si svoj výkon.",
    },
    workLight: {
      title: "Pracovné svetlo",
      workLightFunction: "Pracovné svetlo",
      afterGlowDescription:
        "Dosvit je čas, počas ktorého pracovné svetlo LED svieti po uvoľnení spínača.",
      brightnessDescription: "Jas určuje, ako silno svieti pracovné svetlo LED.",
    },
    hcu: {
      title: "Ovládací displej",
      afterGlowDescription:
        "Dosvit je čas, počas ktorého ovládací displej náradia svieti po uvoľnení spínača.",
      brightnessDescription: "Jas určuje, ako silno svieti ovládací displej náradia.",
    },
    commonAfterGlow: { label: "Dosvit", range: "Rozmedzí %{range} sekúnd", durationUnit: "Sek." },
    commonBrightness: {
      line: " / ",
      brightness: "Jas",
      adjustment: { lower: "Nízky", mid: "Stredný", higher: "Vysoký" },
      range: "Zvoľte jas, ktorý sa hodí na vašu prácu",
    },
    favoriteMode: {
      title: "Nastavenie obľúbeného režimu",
      description:
        "Vyberte jedno z troch továrenských nastavení otáčok náradia:\n\n• Min. (500 ot./min.)\nNa mäkké alebo krehké materiály, ako je sadra a obklady.\n• Stred.(700 ot./min.)\nNa tehly a iné murivo.\n• Max.(900 ot./min.)\nNa betón a iné tvrdé materiály.",
      adjustment: { lower: "Min.", mid: "Stred.", higher: "Max." },
      kickback: {
        title: "Kontrola spätného rázu",
        content: "Upravte citlivosť funkcie Zozadedi Roduver.",
        earlier: "Skôr",
        regular: "Bežne",
        description:
          "Kontrola spätného rázu vypne náradie, keď sa zablokuje. Pri nastavení „Skôr“ zareaguje v obľúbenom režime náradia rýchlejšie.",
      },
      highAltitudeMode: {
        title: "Režim vysokej nadmorskej výšky",
        description:
          "Režim vysokej nadmorskej výšky prispôsobí náradie práci vo výške od 2 000 do 3 000 metrov nad morom. Kým je zapnutý, úroveň rýchlosti a plynulý rozbeh sa riadia továrenským nastavením.",
      },
      speedLevel: {
        title: "Úroveň rýchlosti",
        content: "Upravte maximálne otáčky v obľúbenom režime náradia.",
        adjustment: { lower: "Nízka", mid: "Stredná", higher: "Vysoká" },
      },
      softStart: {
        title: "Plynulý rozbeh",
        content: "Upravte, za aký čas náradie v obľúbenom režime dosiahne plné otáčky.",
        adjustment: { short: "Krátky", mid: "Stredný", long: "Dlhý" },
      },
      epc: {
        title: "Vŕtanie s príklepom (EPC)",
        speedLevel: {
          title: "Úroveň rýchlosti EPC",
          content: "Upravte maximálne otáčky na vŕtanie s príklepom.",
          forwardMode: "Vpravo",
          reverseMode: "Vľavo",
        },
        softStart: {
          title: "EPC Soft Start",
          content: "Upravte, za aký čas náradie dosiahne plné otáčky.",
        },
        description:
          "Tieto nastavenia platia, keď je na ovládacom displeji náradia zvolené „Obľúbené“.",
        applySetting: "Použiť nastavenia",
      },
      asc: {
        title: "Sekanie (ASC)",
        speedLevel: {
          title: "Úroveň rýchlosti ASC",
          content: "Upravte maximálne otáčky na sekanie.",
        },
        softStart: {
          title: "ASC Soft Start",
          content: "Začnite pomaly, aby sekáč zostal tam, kam ho priložíte.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Pripomenutie kontroly čeľustí",
      description:
        "Náradie počíta nity a po dosiahnutí nastaveného počtu vám pripomenie kontrolu upínacích čeľustí. Po 1/3 a 2/3 nitovacích cyklov vám pripomenie aj ich čistenie.",
      rivets: "nitov",
      reminderFunction: "Pripomenutie",
      setting: "Pripomenúť po",
      remaining: "Zostávajúce nity",
      prompt: "Po kontrole čeľustí, prosím, resetujte pripomenutie.",
      reset: {
        button: "Resetovať",
        title: "Resetovať pripomenutie kontroly čeľustí",
        content:
          "Skontrolovali ste upínacie čeľuste? Nitovacie cykly sa začnú počítať znova od nuly.",
      },
      resetMessage: "Pripomenutie kontroly čeľustí bolo resetované!",
    },
    maintenanceReminder: {
      title: "Pripomenutie údržby",
      reminderFunction: "Pripomenutie",
      remainingTimes: "Čas zostávajúci do ďalšej údržby",
      prompt:
        "Pošlite, prosím, náradie na údržbu a servis do autorizovaného servisného centra Tavik.",
      reset: {
        button: "Resetovať",
        title: "Resetovať pripomenutie údržby",
        content: "Prešlo vaše náradie údržbou? Čas do ďalšej údržby sa začne počítať znova.",
      },
      tooEarly: "Pripomenutie sa dá zapnúť a resetovať, keď motor odpracuje %{hours} hodín.",
      staysOn: "Pripomenutie sa dá vypnúť, keď motor odpracuje %{hours} hodín.",
      firstReset: "Pripomenutie sa dá resetovať, keď sa blíži termín prvej údržby.",
      description:
        "Náradie meria čas chodu motora a pripomenie vám, kedy je potrebná údržba. Po údržbe, prosím, pripomenutie resetujte.",
    },
    electronicAngleDetection: {
      title: "Elektronická detekcia uhla (EAD)",
      durationUnit: "°",
      detail: {
        title: "Elektronická detekcia uhla",
        label: "Uhol vŕtania / skrutkovania",
        range: "Rozmedzí %{range}°",
      },
      description:
        "Elektronická detekcia uhla (EAD) vám pomáha vŕtať a skrutkovať v uhle, ktorý si nastavíte. Ovládací displej náradia ukáže, keď náradie držíte v tomto uhle.",
    },
    restReminder: {
      title: "Pripomenutie odpočinku",
      description:
        "Po nastavenom čase prevádzky vám náradie pripomenie, aby ste ho nechali 10 minút odpočinúť. Pripomenutie môžete resetovať na náradí alebo v aplikácii.",
      unit: "minúty",
      cellUnit: "min/10min",
      selectUnit: "minúty (používanie) - 10 minút (odpočinok)",
      reminderFunction: "Pripomenutie",
      setting: "Pripomenúť po",
      prompt: "Keď si náradie odpočinie, resetujte pripomenutie",
    },
    rpmAdjustment: {
      title: "Nastavenie otáčok",
      speedLevelsCount: "Počet úrovní rýchlosti",
      speedLevelsRPM: "Upraviť otáčky",
      prompt: "Úroveň rýchlosti (Min. %{rpmMinValue} - Max. %{rpmMaxValue})",
      description:
        "Menovité otáčky sú 11000 ot./min podľa normy EN / IEC 60745-2-3. Otáčky naprázdno sú cca. 9800 ot./min. Namerané boli s akumulátorom Pro 18 V 8,0 Ah pri teplote 20-25 ° C. Závisia od akumulátora, jeho nabitia a teploty. Ani s budúcimi akumulátormi otáčky neprekročia menovitých 11 000 ot./min.",
      countAdjustmentConfirmation: {
        title: "Nastavenia otáčok sa stratia",
        content:
          "Keď zmeníte počet úrovní rýchlosti, vaše vlastné otáčky nahradí továrenské nastavenie. Chcete pokračovať?",
      },
      rpmAdjustmentConfirmation: {
        title: "Potvrďte na náradí",
        content:
          "Zmenu nastavení, prosím, potvrďte stlačením tlačidla na ovládacom displeji náradia na 10 sekúnd.",
      },
    },
    dustExtraction: {
      title: "Odsávanie prachu",
      description:
        "Tieto nastavenia platia pre odsávací nadstavec DXA 18V-24 Pro. S predbehom sa zapne skôr ako náradie. S dobehom beží ďalej počas nastaveného času, aby zachytil zvyšný prach.",
      preRun: "Predbeh",
      afterRuntime: "Dobeh",
      durationUnit: "Sek.",
    },
    dailyELVReminder: {
      title: "Denné pripomenutie ELV",
      tips: {
        title: "Čo je denný limit ELV?",
        content:
          "Dlhodobá práca s vibrujúcim náradím môže spôsobiť syndróm Hand Arm Vibration Syndrome (HAVS), ktorý poškodzuje nervy, cievy a kĺby rúk a ramien.\n\nLimitná hodnota expozície (ELV) je množstvo vibrácií, ktoré človek nesmie v žiadny deň prekročiť. Počíta sa za všetko náradie, ktoré v daný deň používate.",
      },
      remainingTimes: "Zostávajúci denný čas ELV",
      prompt: "Nový cyklus ELV začnite každý deň a vždy, keď náradie prevezme niekto iný.",
      dailyCheck: {
        button: "Začať nový deň",
        title: "Začať dnešný cyklus ELV",
        content:
          "Čas ELV sa začne počítať znova od nuly. Nový deň, prosím, začínajte len raz denne.",
      },
      restart: {
        button: "Reštartovať cyklus ELV",
        title: "Reštartovať cyklus ELV",
        content:
          "Denný limit ELV bol dosiahnutý. Cyklus ELV, prosím, reštartujte len vtedy, keď náradie prevezme niekto iný.",
      },
      description:
        "Náradie meria, ako dlho na vás pôsobia jeho vibrácie, a upozorní vás, keď dosiahnete dennú limitnú hodnotu expozície (ELV).",
    },
    additionalInfoIndicator: {
      title: "Kontrolka ďalších informácií",
      content:
        "Keď táto kontrolka na náradí svieti, pripojte, prosím, náradie a v aplikácii uvidíte ďalšie informácie.",
    },
    factoryReset: {
      title: "Obnoviť továrenské nastavenia",
      description:
        "Náradie môžete resetovať aj bez aplikácie: stlačte tlačidlo na jeho ovládacom displeji a podržte ho 5 sekúnd.",
      prompt: "Resetovať všetky vlastné nastavenia náradia",
      button: "Resetovať",
      modalContent:
        "Všetky vaše vlastné nastavenia náradia sa stratia. Naozaj chcete obnoviť továrenské nastavenia?",
      resetMessage: "Na vašom náradí boli obnovené továrenské nastavenia.",
    },
  },
  modal: {
    ok: "OK",
    cancel: "Zrušiť",
    agree: "Súhlasím",
    disagree: "Nesúhlasím",
    donotAllow: "Nepovoliť",
    doNotShowAgain: "Nabudúce nezobrazovať",
    save: "Uložiť",
    disconnect: "Náradie odpojené",
    caution: "Pozor",
    photoSelection: {
      takePhoto: "Odfotiť",
      fromAlbum: "Vybrať z albumu",
      useDefault: "Použiť predvolený obrázok náradia",
    },
    bleWakeup: {
      title: "Vyhľadanie náradia",
      content:
        "Akumulátorové náradie: aktivujte ho vložením akumulátora, krátkym stlačením spínača alebo tlačidlom na ovládacom displeji.\n\nNáradie s káblom: aktivujte ho pripojením do zásuvky a zapnutím.",
    },
    repairedTool: { title: "Vyberte, prosím, svoje náradie:" },
    bleAdapter: {
      title: "Zapnite, prosím, v telefóne Bluetooth®",
      subTitle: "Umožní vám bezdrôtové spojenie Bluetooth® s vaším elektrickým náradím.",
    },
    connection: {
      error: "Spojenie zlyhalo, skúste to, prosím, neskôr.",
      disconnected: "Náradie bolo odpojené, teraz sa k nemu môžu pripojiť iní používatelia.",
      exceedMaximumConnections: "Ľutujeme, naraz možno pripojiť najviac 5 kusov náradia.",
      connectedByOthersMessage:
        "K tomuto náradiu je pripojený niekto iný, ďalšie spojenie nie je možné. Skúste to, prosím, neskôr.",
    },
    autoDisconnect: {
      content:
        "Telefón stratil spojenie s náradím. Krátko náradie zapnite. Uistite sa, že ste v dosahu Bluetooth® a že je v náradí vložený akumulátor alebo že je kábel zapojený v zásuvke.",
    },
    loading: {
      default: "Načítava sa",
      connecting: "Pripája sa",
      reading: "Čítajú sa údaje",
      writing: "Zapisujú sa údaje",
      resetting: "Resetuje sa",
    },
    disconnectMessage: "Náradie odpojené!",
    removeToolConfirmation: {
      title: "Odstrániť náradie",
      subTitle: "Naozaj chcete toto náradie odstrániť z aplikácie?",
      removeButton: "Odstrániť",
      removedMessage: "Náradie bolo odstránené.",
    },
    permissionManager: {
      title: "Správa povolení",
      rationale:
        "Aplikácia %{appName} žiada o použitie Bluetooth® na pripojenie k vášmu elektrickému náradiu. Pri použití Low Energy Bluetooth® vyžaduje systém Android prístup k polohe tohto zariadenia. Prosím potvrďte, aby ste mohli používať túto aplikáciu.",
      denied:
        "Aplikácia %{appName} žiada o použitie Bluetooth® na pripojenie k vášmu elektrickému náradiu. Pri použití Low Energy Bluetooth® nám systém Android ukladá požiadať vás o prístup k polohe tohto zariadenia. Prosím potvrďte, aby ste mohli používať túto aplikáciu.",
      rationale_ble:
        "Aplikácia %{appName} žiada o použitie Bluetooth® na pripojenie k vášmu elektrickému náradiu. Prosím potvrďte, aby ste mohli používať túto aplikáciu.",
      denied_ble:
        "Aplikácia %{appName} žiada o použitie Bluetooth® na pripojenie k vášmu elektrickému náradiu. Prosím potvrďte, aby ste mohli používať túto aplikáciu.",
      location:
        "Aby sme vám mohli ponúknuť lepšie služby, žiadame vás o prístup k informáciám o polohe vášho náradia. Vďaka tomu prispôsobíme svoje služby miestu, kde práve ste. Prosím potvrďte, aby ste mohli používať túto aplikáciu.",
    },
    locationPermission: {
      title: "Služba určovania polohy",
      content:
        "Aby váš telefón našiel náradie Tavik s konektivitou, môže byť potrebné zapnúť službu určovania polohy. Ak je takéto náradie určite v dosahu, a predsa ho v zozname nevidíte, skúste ju zapnúť. Vyžaduje to operačný systém Android.",
    },
    locationService: {
      title: "Služba určovania polohy je vypnutá",
      content:
        "Zapnite, prosím, službu určovania polohy, aby sme mohli prispôsobiť svoje služby miestu, kde práve ste.",
    },
    appAuthorization: {
      authorizeTitle: "Autorizovať aplikáciu",
      confirmationFor1stTime: "Náradie bolo úspešne pridané. ",
      confirmation:
        "Aby bolo možné upravovať nastavenia náradia, je potrebné aplikáciu autorizovať. Chcete to urobiť teraz?",
      content1: "Stlačením ľubovoľného tlačidla ovládacieho displeja náradie počas nasledujúcich",
      content2: "sekúnd, povolíte prístup k náradiu.",
      success: "Autorizácia aplikácie bola úspešná!",
      timeout: "Čas na autorizáciu vypršal",
      timeoutMessage:
        "Autorizácia nebola potvrdená na ovládacom displeji, náradie preto aplikáciu neautorizovalo. Skúste to, prosím, znova.",
    },
    coinCellLow: {
      title: "Slabá gombíková batéria",
      content:
        "Gombíková batéria vstavaného modulu Bluetooth® v náradí je takmer vybitá. Vymeňte ju, prosím, aby ste sa mohli k aplikácii pripájať aj naďalej. Ak potrebujete poradiť, obráťte sa na najbližšie servisné centrum Tavik.",
      checkBoxText: "Pripomenúť o mesiac",
    },
    cutoffDistribution: {
      title: "Tipy k zásahom ochrany",
      content:
        "Prehľad všetkých automatických vypnutí, ktoré ochránili náradie pred poškodením alebo poruchou pri nadmernom namáhaní. Pomôže vám lepšie spoznať svoje náradie a zdokonaliť sa v práci s ním.",
    },
    loadDistribution: {
      title: "Tipy k rozloženiu zaťaženia",
      content:
        "Prehľad zaťaženia náradia. Zistíte z neho, či náradie používate optimálne alebo ho preťažujete a či ste zvolili správne náradie a správny postup.",
    },
    workingDirection: {
      title: "Tipy k smeru práce",
      content:
        "Prehľad smerov, v ktorých s náradím pracujete. Zistíte z neho, či príliš často pracujete nad hlavou a či náradie potrebuje odpočinok alebo premazanie.",
    },
    usageDistribution: {
      title: "Tipy k rozloženiu prevádzkových režimov",
      content: "Prehľad prevádzkových režimov náradia, z ktorého zistíte, ako s ním pracujete.",
    },
    transferError: {
      title: "Prenos nie je možný",
      content: "Preneste, prosím, svoje nastavenie znova.",
    },
    hiddenInformation: {
      title: "Informácie o náradí",
      uuid: "UUID:",
      hardware: "Verzia hardvéru:",
      software: "Verzia softvéru:",
      bootLoader: "Verzia zavádzača:",
      module: "Verzia modulu aplikácie:",
      sdk: "Verzia SDK:",
      mobile: "ID telefónu:",
    },
    jawsRemind: {
      title: "Je čas skontrolovať čeľuste!",
      content:
        "Nastal čas na kontrolu čeľustí, ktorú ste si nastavili! Skontrolujte, prosím, čeľuste a opotrebované vymeňte. Najlepší výkon náradia dosiahnete len s originálnymi čeľusťami Tavik.",
      jawsReplaced: "Čeľuste vymenené",
      remindMeLater: "Pripomenúť neskôr",
    },
    restReminder: {
      title: "Blíži sa čas odpočinku náradia!",
      content:
        "Nechajte, prosím, náradie odpočinúť tak dlho, ako odporúča výrobca, alebo pripomenutie resetujte v aplikácii.",
    },
    maintenanceAlmostDue: {
      title: "Termín údržby sa blíži!",
      content: "Pošli prosím náradie na údržbu.",
    },
    maintenanceRequired: {
      title: "Je potrebná údržba!",
      content: "Pošli prosím náradie na údržbu.",
    },
    accessDeniedMessage: "O prístup, prosím, požiadajte správcu.",
    dailyELVReminder: {
      title: "Denný limit cyklu ELV bol dosiahnutý!",
      content:
        "Dosiahli ste maximálny povolený čas používania tohto náradia na dnešný deň. Prestaňte ho, prosím, používať alebo o dokončenie práce požiadajte niekoho iného.",
    },
    highAltitudeMode: {
      title: "Zapnutie režimu vysokej nadmorskej výšky",
      content:
        "Zapnutím režimu vysokej nadmorskej výšky sa automaticky zrušia vaše vlastné nastavenia úrovne rýchlosti a plynulého rozbehu. Náradie sa v tomto režime riadi výhradne továrenským nastavením.",
    },
  },
  messageBanner: {
    adjustmentSaved: "Úprava uložená!",
    bleAdapter: "Zapnite, prosím, Bluetooth®, aby bolo možné nájsť vaše náradie.",
    locationAvailability:
      "Zapnite, prosím, službu určovania polohy, aby sme mohli prispôsobiť svoje služby miestu, kde práve ste.",
    restReminder: {
      resetPrompt: "Resetujte, prosím, pripomenutie odpočinku",
      resetSuccess: "Pripomenutie odpočinku bolo resetované!",
    },
    maintenanceReminder: {
      resetPrompt: "Resetujte, prosím, pripomenutie údržby",
      resetSuccess: "Pripomenutie bolo resetované!",
      networkTimeout: "Skontrolujte, prosím, pripojenie na internet alebo to skúste neskôr",
    },
    maintenanceHistory: "Históriu údržby uvidíte, keď sa prihlásite.",
    dailyELVReminder: { resetSuccess: "Denné pripomenutie ELV bolo resetované!" },
    pictureFailed: "Obrázok sa nepodarilo pridať!",
  },
  help: {
    title: "Centrum pomoci",
    subject: "Popis funkcií",
    offlineText: "Ste offline\nAk chcete prehrať video, pripojte sa na internet",
    sectionTitles: {
      connectedToolsScreen: "Obrazovka pripojeného náradia",
      batteryStatus: "Stav akumulátora",
      toolBLEConnectivityStatus: "Stav Bluetooth® náradia",
      toolOrSmartDeviceConnected: "Pripojené náradie alebo inteligentné zariadenie",
      addConnectedToolOrSmartDevice: "Pridanie náradia alebo inteligentného zariadenia",
      appAuthorization: "Autorizácia aplikácie",
      compatibleTools: "Kompatibilné náradie",
      alertsAndNotifications: "Upozornenia a oznámenia",
      coinCellBatteryLow: "Slabá gombíková batéria",
    },
    contents: {
      connectedToolsScreen:
        "Na tejto obrazovke nájdete zoznam svojho náradia. Ukazuje, ktoré je pripojené, ktoré je v blízkosti a ktoré nie je dostupné. Ťuknutím na náradie zobrazíte jeho údaje a môžete upraviť jeho nastavenia.",
      batteryStatus:
        "Symbol akumulátora ukazuje, na koľko je náradie nabité. Keď je akumulátor takmer vybitý, symbol ožltne, a keď je vybitý úplne, očervenie. Náradie s káblom má namiesto neho symbol zástrčky.",
      toolBLEConnectivityStatus: {
        head: "Symbol vedľa náradia ukazuje, či sa k nemu váš telefón môže pripojiť:",
        connected: "Náradie je pripojené k vášmu telefónu.",
        connect: {
          content:
            "Náradie je pripravené na pripojenie. Tento symbol uvidíte aj v týchto prípadoch:",
          sleep: "• Náradie je v režime spánku, pretože sa nepoužívalo dlhšie ako 5 minút.",
          withoutBattery: "• Z náradia bol vybratý akumulátor.",
        },
        connectedByOther: "Náradie je pripojené k inému telefónu.",
        notAvailable: "Náradie nie je dostupné, pretože je mimo dosahu alebo nevysiela signál.",
      },
      toolOrSmartDeviceConnected:
        "Tento symbol označuje náradie alebo inteligentné zariadenie, ktoré je pripojené k vášmu telefónu.",
      addConnectedToolOrSmartDevice:
        "Tlačidlo „Pridať náradie“ (Get Tools) zobrazí náradie a inteligentné zariadenia vo vašom okolí. Zapnite Bluetooth®, zapnite náradie a pridajte ho ťuknutím v zozname.",
      appAuthorization:
        "• Aplikácia môže upravovať nastavenia náradia až potom, ako ju autorizujete.\n\n• Keď vás na to aplikácia vyzve, stlačte do 10 sekúnd ľubovoľné tlačidlo na ovládacom displeji náradia.",
      alertsAndNotifications:
        "Náradie vám dá vedieť, keď potrebuje vašu pozornosť, napríklad keď je vybitý akumulátor alebo nastal čas údržby. Ťuknutím na upozornenie zistíte, čo máte urobiť.",
      coinCellBatteryLow:
        "Gombíková batéria vstavaného modulu Bluetooth® v náradí je takmer vybitá. Vymeňte ju, prosím, aby náradie zostalo s touto aplikáciou v spojení. Ak potrebujete poradiť, obráťte sa na najbližšie servisné centrum Tavik.",
      compatibleTools: {
        upComing: "(Pripravujeme)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Akumulátorové vŕtacie kladivo" },
        quorlen: { name: "RVT 18V Pro", description: "Akumulátorová nitovačka" },
        halvek4_CMB: {
          name: "CMB 18V-150 C Pro",
          description: "Akumulátorový príklepový vŕtací skrutkovač",
        },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "Akumulátorový vŕtací skrutkovač" },
        selvane: { name: "DMH 11-16 Pro", description: "Búracie kladivo" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Akumulátorové vŕtacie kladivo" },
        numbra4_CMB: {
          name: "CMB 18V-90 C Pro",
          description: "Akumulátorový príklepový vŕtací skrutkovač",
        },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "Akumulátorový vŕtací skrutkovač" },
        numbra4_DRV_FC: {
          name: "DRV 18V-90 FC Pro",
          description: "Akumulátorový vŕtací skrutkovač",
        },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "Akumulátorová uhlová brúska" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Akumulátorová uhlová brúska" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro", description: "Akumulátorová uhlová brúska" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro", description: "Akumulátorová uhlová brúska" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "Akumulátorová uhlová brúska" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Akumulátorová uhlová brúska" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Akumulátorová uhlová brúska" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Akumulátorová uhlová brúska" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Akumulátorové vŕtacie kladivo" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Akumulátorové vŕtacie kladivo" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Akumulátorové vŕtacie kladivo" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Akumulátorové vŕtacie kladivo" },
        fennic_RTH_18V34_CF: {
          name: "RTH 18V-34 CF Pro",
          description: "Akumulátorové vŕtacie kladivo",
        },
        fennic_RTH_18V36_C: {
          name: "RTH 18V-36 C Pro",
          description: "Akumulátorové vŕtacie kladivo",
        },
        talura: { name: "RTH 6-42 C Pro", description: "Vŕtacie kladivo" },
      },
    },
  },
  spoken: {
    back: "Späť",
    close: "Zavrieť",
    logIn: "Prihlásiť sa",
    refresh: "Obnoviť",
    options: "Možnosti",
    changePicture: "Zmeniť fotku",
    changeName: "Zmeniť názov",
    previousMonth: "Predchádzajúci mesiac",
    nextMonth: "Nasledujúci mesiac",
    connected: "Pripojené",
    connectedByOther: "Pripojené k inému telefónu",
    inRange: "V dosahu",
    notAvailable: "Nie je dostupné",
    corded: "S káblom",
    newAlerts: "Nové upozornenia",
  },
  alerts: {
    socWarning: {
      title: "Akumulátor je takmer vybitý!",
      content: "Zostáva menej ako 20 % kapacity akumulátora náradia.",
    },
    tempWarning: {
      title: "Varovanie akumulátora!",
      content:
        "Teplota akumulátora dosiahla kritickú hranicu! Aby ste mohli pracovať ďalej, vymeňte akumulátor alebo ho krátko nabite. Tým sa ochladí. Keď sa displej náradia rozsvieti na zeleno, môžete pokračovať v práci. Inak sa náradie môže vypnúť.",
    },
    powerPCBATempWarning: {
      title: "Varovanie elektroniky!",
      content:
        "Teplota elektroniky dosiahla kritickú hranicu! Výkon náradia sa zníži, aby nedošlo k poškodeniu. Aby ste mohli pracovať ďalej, nechajte náradie krátko bežať naprázdno, kým sa jeho displej nerozsvieti na zeleno. To znamená, že je opäť k dispozícii plný výkon. Inak sa náradie môže vypnúť.",
    },
    socError: {
      title: "Akumulátor je vybitý!",
      content: "Akumulátor je potrebné nabiť alebo vymeniť za nový.",
    },
    tempError: {
      title: "Akumulátor je prehriaty!",
      content:
        "Náradie vypnite, aby sa nepoškodil akumulátor. Ak chcete pokračovať s plným výkonom, vymeňte akumulátor alebo ho krátko nabite.",
    },
    powerPCBATempError: {
      title: "Elektronika sa prehrieva!",
      content:
        "Náradie vypnite, aby sa nepoškodila vnútorná elektronika. Zelený okraj okolo displeja náradia vám po opätovnom zapnutí ukáže, že môžete bezpečne pokračovať v práci.",
      contentNfc:
        "Náradie vypnite, aby sa nepoškodila vnútorná elektronika. Odložte ho nabok a nechajte ho vychladnúť.",
    },
    spindleCleaningDueWarning: {
      title: "Vyčistite upínacie čeľuste!",
      content:
        "Odporúčame vyčistiť upínacie čeľuste! Po vyčistení, prosím, resetujte pripomenutie.",
    },
    spindleReplacementDueWarning: {
      title: "Skontrolujte upínacie čeľuste!",
      content:
        "Očakáva sa kritické opotrebovanie upínacích čeľustí! Odporúčame vymeniť ich za novú súpravu. Po výmene, prosím, resetujte pripomenutie. Najlepší výkon náradia dosiahnete len s originálnymi upínacími čeľusťami Tavik.",
    },
    spindleStateDueWarning: {
      title: "Upínacie čeľuste nie sú vo východiskovej pracovnej polohe!",
      content:
        "Upínacie čeľuste nie sú z nečakaného dôvodu vo východiskovej pracovnej polohe. Stlačte uvoľňovací spínač a držte ho, kým sa do nej nevrátia. Ak problém pretrváva, odporúčame poslať náradie na kontrolu do najbližšieho servisného centra Tavik.",
    },
    spindleStateError: {
      title: "Zaseknuté upínacie čeľuste!",
      content:
        "Upínacie čeľuste sa z nečakaného dôvodu zasekli! Odporúčame zložiť puzdro upínacích čeľustí a odstrániť zaseknutý tŕň. Po nasadení puzdra stlačte uvoľňovací spínač a držte ho, kým sa čeľuste nevrátia do východiskovej pracovnej polohy. Potom bude náradie znova pripravené na prácu. Ak problém pretrváva, odporúčame poslať náradie na kontrolu do najbližšieho servisného centra Tavik.",
    },
    kickbackError: {
      title: "Aktivovaná kontrola spätného rázu!",
      content:
        "Vaše náradie vás práve ochránilo pred možným zranením. Snímač zistil zablokovanie a náradie vypol.",
    },
    motorTempWarning: {
      title: "Varovanie motora!",
      content:
        "Teplota motora dosiahla kritickú hranicu! Výkon náradia sa zníži, aby nedošlo k poškodeniu. Aby ste mohli pracovať ďalej, nechajte náradie krátko bežať naprázdno, kým sa jeho displej nerozsvieti na zeleno. To znamená, že je opäť k dispozícii plný výkon. Inak sa náradie môže vypnúť.",
    },
    motorTempError: {
      title: "Prehriaty motor!",
      content:
        "Náradie vypnite, aby sa nepoškodil motor. Odložte ho nabok a nechajte ho vychladnúť. Zelený okraj okolo displeja náradia vám po opätovnom zapnutí ukáže, že môžete bezpečne pokračovať v práci.",
    },
    restartProtectionError: {
      title: "Aktivovaná ochrana proti nežiaducemu spusteniu náradia!",
      content:
        "Vaše náradie vás práve ochránilo pred možným zranením. Skôr než znova vložíte akumulátor alebo zapojíte kábel do zásuvky, uistite sa, že je náradie vypnuté.",
    },
    dropControlDetectionError: {
      title: "Aktivovaná funkcia ochrany pri páde náradia!",
      content:
        "Vaše náradie vás práve ochránilo pred možným zranením. Snímač zistil pád a náradie vypol.",
    },
    runtimePreWarning: {
      title: "Termín údržby sa blíži!",
      content: "Pošli prosím náradie na údržbu.",
    },
    runtimeWarning: { title: "Je potrebná údržba!", content: "Pošli prosím náradie na údržbu." },
    cycleDurationError: {
      title: "Blíži sa čas odpočinku náradia!",
      content:
        "Nechajte, prosím, náradie odpočinúť tak dlho, ako odporúča výrobca, alebo pripomenutie resetujte v aplikácii.",
    },
    electronicsAlertsError: {
      title: "Výstraha elektroniky!",
      content:
        "Ak chyba pretrváva aj po vypnutí a zapnutí náradia, kontaktujte, prosím, servisné centrum Tavik.",
    },
    elvDurationError: {
      title: "Denné pripomenutie ELV!",
      content:
        "Dosiahli ste denný limit používania tohto náradia. Do konca dňa ho, prosím, už nepoužívajte alebo prácu odovzdajte niekomu inému.",
    },
    filterCleanWarning: {
      title: "Pripomenutie čistenia filtra!",
      content: "Vyčistite, prosím, odnímateľný prachový filter a potom ho nasaďte späť.",
    },
  },
};
