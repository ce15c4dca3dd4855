import { companies, serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const cs: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${companies.CN} („Tavik“ nebo „my“)`,
      IN: `${companies.CN} („Tavik“ nebo „my“)`,
    },
    title: "Oprávnění sběru dat nářadí",
    content:
      "Funkce Connected Tools potřebuje informace o vašem nářadí, které poskytujete společnosti %{companyName}, našim přidruženým společnostem a našim poskytovatelům služeb. Nepoužíváme je k určení vaší totožnosti. Bez nich vám funkci Connected Tools nemůžeme nabídnout.\nShromažďujeme tyto informace:\n\nInformace o zařízení: model, výrobní číslo, číslo Baretool a datum výroby vašeho nářadí, verze jeho hardwaru a softwaru a identifikátor vašeho telefonu.\n\nNastavení zařízení: jak máte nářadí nastavené, například jeho úrovně rychlosti, pracovní světlo LED, ochranu proti zpětnému rázu a připomenutí.\n\nStav zařízení a záznam o používání: jak dlouho, jak často a při jakém zatížení nářadí běží, teploty jeho akumulátoru, motoru a elektroniky (PCBA), jeho upozornění a údržba a také místo, kde ho váš telefon naposledy našel, pokud to povolíte.\n\nUdělením souhlasu nám dovolujete tyto informace zpracovávat, abychom mohli poskytovat a zlepšovat funkci Connected Tools a naše výrobky, a předávat je za tímto účelem našim přidruženým společnostem a poskytovatelům služeb.\n\nPROHLÁŠENÍ (DŮLEŽITÉ UPOZORNĚNÍ)\n\n• Všechny údaje ve funkci Connected Tools jsou pouze informativní. Mohou být neúplné, nepřesné nebo zastaralé.\n\n• Údaje nenahrazují návod k obsluze a bezpečnostní pokyny k vašemu nářadí ani jeho pravidelnou kontrolu a údržbu.\n\n• V rozsahu, který připouští zákon, neodpovídáme za škody vzniklé tím, že se na tyto údaje spolehnete. \n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "OMEZENÁ ZÁRUKA NA ELEKTRICKÉ NÁŘADÍ TAVIK",
    content: `Vlastník nebo uživatel elektrického nářadí Tavik odpovídá za to, že se jeho údržba provádí podle plánu, který Tavik doporučuje. Kdy je údržba potřeba, ukazuje ovládací displej nářadí a aplikace společnosti Tavik (${thirdApp}, Kelvra, Tradeloom).\nS údržbou se prosím obraťte na autorizovaný poprodejní servis Tavik (${serviceCentersPage}).\nZáruka Tavik se nevztahuje na:\n• škody způsobené opožděnou, vynechanou nebo neodbornou údržbou,\n• díly, které se opotřebují běžným používáním, a samotnou údržbu.\nDoklady o veškeré údržbě si prosím uschovejte. Tavik si je může vyžádat, když budete uplatňovat záruku.\n\nKontrolka připomenutí údržby po provedení plánované údržby zhasne:\n• Připomenutí za vás resetuje autorizovaný poprodejní servis.\n• Pokud kontrolka svítí i potom, můžete připomenutí resetovat v této aplikaci.\n• Resetování připomenutí nenahrazuje údržbu.\n• Nářadí každé resetování zaznamená.\n• Po resetování se čas do příští údržby počítá znovu.`,
  },
  common: { off: "Vypnuto", on: "Zapnuto", reset: "Reset" },
  error: {
    scan: {
      title: "Chyba skenování",
      message: "Došlo k chybě. Zkontrolujte prosím, zda máte zapnuté Bluetooth®.",
    },
    notAvailable: "Chyba spojení/není k dispozici",
  },
  addTools: {
    title: "Přidat nářadí",
    isBLEOff: "Bluetooth® je vypnuté. Zapněte ho prosím, abyste našli své nářadí.",
    turnOnBLE: "Zapněte Bluetooth®",
  },
  landing: {
    title: "Konektivita",
    noTools: "Zatím žádné připojené nářadí.",
    connectTools: "Přidat nářadí",
    menu: { connect: "Připojit", disconnect: "Odpojit", remove: "Odstranit" },
    lastSeen: "naposledy viděn:",
    serialNumber: "výrobní číslo",
    toolsNotAvailable: "Nářadí není k dispozici",
  },
  toolDetail: {
    usageData: "Údaje o použití",
    toolInfo: "Údaje o nářadí",
    maintenance: "Údržba",
    tapToAuthorizeApp: "Klepnutím autorizujte aplikaci",
    connection: "Spojení",
    toolFlightMode: "Nářadí v letovém režimu",
    toolFlightModeHint:
      "V letovém režimu nevysílá vypnuté nářadí žádný signál Bluetooth®. Telefon ho znovu najde, jakmile ho zapnete.",
    toolFlightModeWarning:
      "Pozor!\n\nPřed leteckou přepravou nářadí prosím zapněte letový režim, abyste dodrželi bezpečnostní předpisy.",
    alerts: {
      title: "Upozornění",
      noAlerts: "Žádné upozornění je nejlepší upozornění.",
      delete: "Odstranit",
      alertDelete: "Odstranit upozornění",
      alertsEdit: "Upravit upozornění",
      alertDeleteTitle: "Odstranit upozornění",
      alertsDeleteTitle: "Odstranit upozornění",
      alertDeleteMessage: "Upozornění bylo odstraněno.",
      alertsDeleteMessage: "Upozornění byla odstraněna.",
      deleteText: "Opravdu chcete toto upozornění odstranit?",
      deleteTextLeft: "Jste si jistý, že chcete smazat ",
      deleteTextRight: { one: "upozornění?", other: "upozornění?" },
      selectAll: "Vybrat vše",
    },
    informationDetail: {
      comingSoon: "Připravujeme",
      usageInfoDetail: {
        motorRuntime: "Celková doba chodu motoru",
        kickback: "Zpětné rázy",
        switches: "Počet sepnutí",
        rivets: "Celkový počet\nnýtů",
        dropped: "Pády",
        restart: "Ochrana proti\nsamovolnému spuštění nářadí\npo výpadku proudu",
        cutoffDistribution: {
          title: "Zásahy ochrany",
          batteryOverTemperature: "Přehřátí akumulátoru",
          MOSFETOverTemperature: "Přehřátí elektroniky",
          batteryEnergyProtection: "Ochrana akumulátoru",
          MCUOverTemperature: "Přehřátí procesoru",
          underVoltage: "Nízké napětí",
          overCurrentActivated: "Nadproud",
          overVoltageActivated: "Přepětí",
          IGBTOverTemperatureActivated: "Přehřátí elektroniky",
          motorOverTemperatureActivated: "Přehřátí motoru",
          hallProtectionActivated: "Ochrana Hallova snímače",
          motorStallProtectionActivated: "Ochrana při zablokování motoru",
          motorSensorActivated: "Ochrana snímače motoru",
        },
        loadDistribution: {
          title: "Rozložení zatížení",
          noLoad: "Bez\nzatížení",
          lightLoad: "Lehké\nzatížení",
          normalLoad: "Normální\nzatížení",
          heavyLoad: "Těžké\nzatížení",
          overLoad: "Přetíženo",
        },
        workingDirection: {
          title: "Rozložení směru práce",
          upwards: "Nahoru",
          horizontal: "Vodorovně",
          downwards: "Dolů",
        },
        usageDistribution: {
          title: "Rozložení použití",
          chiselling: "Sekání",
          drilling: "Vrtání",
          switching: "Sepnutí",
          runtime: "Doba chodu",
        },
      },
      toolInfoDetail: {
        factoryName: "Název nářadí:",
        serialNumber: "Výrobní číslo:",
        manufacturingDate: "Datum výroby:",
        baretoolNumber: "Baretool číslo:",
        bleModule: {
          sectionName: "Modul Bluetooth®",
          name: "Název modulu:",
          firmwareVersion: "Verze firmwaru:",
          currentStatus: "Aktuální stav:",
          firmwareUpToDate: "Firmware je aktuální",
        },
      },
      maintenanceInfoDetail: {
        date: "Datum",
        maintenance: "Údržba",
        motorRuntime: "Doba chodu motoru",
        maintenanceHistory: "Historii údržby uvidíte po přihlášení",
        lastServiceRecorded: "Poslední zaznamenaný servis:",
        totalMaintenanceDone: "Počet provedených údržeb",
        toolMaintainedDescription:
          "Svěřte kontrolu a servis svého nářadí odborníkům Tavik, aby vám co nejlépe sloužilo.",
      },
    },
    toolHighAltitudeMode: {
      title: "Režim vysoké nadmořské výšky",
      content:
        "Režim vysoké nadmořské výšky zapněte, když pracujete ve výšce 2 000 až 3 000 metrů nad mořem.\n\n\nNářadí se pak přizpůsobí řidšímu vzduchu a udrží si svůj výkon.",
    },
    workLight: {
      title: "Pracovní světlo",
      workLightFunction: "Pracovní světlo",
      afterGlowDescription:
        "Dosvit je doba, po kterou pracovní světlo LED svítí po uvolnění spínače.",
      brightnessDescription: "Jas určuje, jak silně svítí pracovní světlo LED.",
    },
    hcu: {
      title: "Ovládací displej",
      afterGlowDescription:
        "Dosvit je doba, po kterou ovládací displej nářadí svítí po uvolnění spínače.",
      brightnessDescription: "Jas určuje, jak silně svítí ovládací displej nářadí.",
    },
    commonAfterGlow: { label: "Dosvit", range: "Rozmezí %{range} sekund", durationUnit: "Sek." },
    commonBrightness: {
      line: " / / ",
      brightness: "Jas",
      adjustment: { lower: "Nízký", mid: "Střední", higher: "Vysoký" },
      range: "Zvolte jas, který se hodí k vaší práci",
    },
    favoriteMode: {
      title: "Nastavení oblíbeného režimu",
      description:
        "Vyberte jedno ze tří továrních nastavení otáček nářadí:\n\n• Min. (500 ot/min)\nPro měkké nebo křehké materiály, jako je sádra a obklady.\n• Střed. (700 ot/min)\nPro cihly a jiné zdivo.\n• Max. (900 ot/min)\nPro beton a jiné tvrdé materiály.",
      adjustment: { lower: "Min.", mid: "Střed.", higher: "Max." },
      kickback: {
        title: "Kontrola zpětného rázu",
        content: "Upravte citlivost funkce Zozadedi Roduver.",
        earlier: "Dříve",
        regular: "Běžně",
        description:
          "Kontrola zpětného rázu vypne nářadí, když se zablokuje. Při nastavení „Dříve“ zareaguje v oblíbeném režimu nářadí rychleji.",
      },
      highAltitudeMode: {
        title: "Režim vysoké nadmořské výšky",
        description:
          "Režim vysoké nadmořské výšky přizpůsobí nářadí práci ve výšce 2 000 až 3 000 metrů nad mořem. Dokud je zapnutý, řídí se úroveň rychlosti a jemný začátek továrním nastavením.",
      },
      speedLevel: {
        title: "Úroveň rychlosti",
        content: "Upravte maximální otáčky v oblíbeném režimu nářadí.",
        adjustment: { lower: "Nízká", mid: "Střední", higher: "Vysoká" },
      },
      softStart: {
        title: "Jemný začátek",
        content: "Upravte, za jak dlouho nářadí v oblíbeném režimu dosáhne plných otáček.",
        adjustment: { short: "Krátký", mid: "Střední", long: "Dlouhý" },
      },
      epc: {
        title: "Vrtání s příklepem (EPC)",
        speedLevel: {
          title: "Úroveň rychlosti EPC",
          content: "Upravte maximální otáčky pro vrtání s příklepem.",
          forwardMode: "Vpravo",
          reverseMode: "Vlevo",
        },
        softStart: {
          title: "Soft Start EPC",
          content: "Upravte, za jak dlouho nářadí dosáhne plných otáček.",
        },
        description:
          "Tato nastavení platí, když je na ovládacím displeji nářadí zvoleno „Favorite“.",
        applySetting: "Použít nastavení",
      },
      asc: {
        title: "Sekání (ASC)",
        speedLevel: {
          title: "Úroveň rychlosti ASC",
          content: "Upravte maximální otáčky pro sekání.",
        },
        softStart: {
          title: "Jemný začátek ASC",
          content: "Začněte pomalu, aby sekáč zůstal tam, kam ho přiložíte.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Připomenutí kontroly čelistí",
      description:
        "Nářadí počítá nýty a po dosažení nastaveného počtu vám připomene kontrolu upínacích čelistí. Po 1/3 a 2/3 nýtovacích cyklů vám připomene také jejich čištění.",
      rivets: "nýtů",
      reminderFunction: "Připomenutí",
      setting: "Připomenout po",
      remaining: "Zbývající nýty",
      prompt: "Po kontrole čelistí prosím resetujte připomenutí.",
      reset: {
        button: "Resetovat",
        title: "Resetovat připomenutí kontroly čelistí",
        content:
          "Zkontrolovali jste upínací čelisti? Nýtovací cykly se začnou počítat znovu od nuly.",
      },
      resetMessage: "Připomenutí kontroly čelistí bylo resetováno!",
    },
    maintenanceReminder: {
      title: "Připomenutí údržby",
      reminderFunction: "Připomenutí",
      remainingTimes: "Čas zbývající do příští údržby",
      prompt:
        "Pošlete prosím nářadí na údržbu a servis do autorizovaného servisního střediska Tavik.",
      reset: {
        button: "Resetovat",
        title: "Resetovat připomenutí údržby",
        content: "Prošlo vaše nářadí údržbou? Čas do příští údržby se začne počítat znovu.",
      },
      tooEarly: "Připomenutí lze zapnout a resetovat, jakmile motor běžel %{hours} hodin.",
      staysOn: "Připomenutí lze vypnout, jakmile motor běžel %{hours} hodin.",
      firstReset: "Připomenutí lze resetovat, jakmile se blíží termín první údržby.",
      description:
        "Nářadí měří dobu chodu motoru a připomene vám, kdy je potřeba údržba. Po údržbě prosím připomenutí resetujte.",
    },
    electronicAngleDetection: {
      title: "Elektronická detekce úhlu (EAD)",
      durationUnit: "°",
      detail: {
        title: "Elektronická detekce úhlu",
        label: "Úhel vrtání / šroubování",
        range: "Rozmezí %{range}°",
      },
      description:
        "Elektronická detekce úhlu (EAD) vám pomáhá vrtat a šroubovat v úhlu, který si nastavíte. Ovládací displej nářadí ukáže, když nářadí v tomto úhlu držíte.",
    },
    restReminder: {
      title: "Připomenutí odpočinku",
      description:
        "Po nastavené době provozu vám nářadí připomene, abyste ho nechali 10 minut odpočinout. Připomenutí můžete resetovat na nářadí nebo v aplikaci.",
      unit: "minuty",
      cellUnit: "min/10min",
      selectUnit: "minut (provoz) - 10 minut (odpočinek)",
      reminderFunction: "Připomenutí",
      setting: "Připomenout po",
      prompt: "Až si nářadí odpočine, resetujte připomenutí",
    },
    rpmAdjustment: {
      title: "Nastavení otáček",
      speedLevelsCount: "Počet úrovní rychlosti",
      speedLevelsRPM: "Upravit otáčky",
      prompt: "Úroveň rychlosti (Min. %{rpmMinValue} - Max. %{rpmMaxValue})",
      description:
        "Jmenovité otáčky jsou 11 000 ot/min podle normy EN / IEC 60745-2-3. Otáčky naprázdno jsou přibližně 9 800 ot/min, měřeno s akumulátorem Pro 18 V 8,0 Ah při teplotě 20-25 °C. Závisí na akumulátoru, jeho nabití a teplotě. Ani s budoucími akumulátory otáčky nepřekročí jmenovitých 11 000 ot/min.",
      countAdjustmentConfirmation: {
        title: "Nastavení otáček se ztratí",
        content:
          "Když změníte počet úrovní rychlosti, nahradí vaše vlastní otáčky tovární nastavení. Chcete pokračovat?",
      },
      rpmAdjustmentConfirmation: {
        title: "Potvrďte na nářadí",
        content:
          "Změnu nastavení prosím potvrďte stisknutím tlačítka na ovládacím displeji nářadí během následujících 10 sekund.",
      },
    },
    dustExtraction: {
      title: "Odsávání prachu",
      description:
        "Tato nastavení platí pro odsávací nástavec DXA 18V-24 Pro. S předběhem se zapne dříve než nářadí. S doběhem běží dál po nastavenou dobu, aby zachytil zbývající prach.",
      preRun: "Předběh",
      afterRuntime: "Doběh",
      durationUnit: "Sek.",
    },
    dailyELVReminder: {
      title: "Denní připomenutí ELV",
      tips: {
        title: "O čem je Daily ELV?",
        content:
          "Dlouhodobá práce s vibrujícím nářadím může způsobit syndrom vibrací rukou a paží (HAVS), který poškozuje nervy, cévy a klouby rukou a paží.\n\nLimitní hodnota expozice (ELV) je množství vibrací, které člověk nesmí v žádném dni překročit. Počítá se za všechno nářadí, které v daný den používáte.",
      },
      remainingTimes: "Zbývající denní čas ELV",
      prompt: "Nový cyklus ELV začněte každý den a vždy, když nářadí převezme někdo jiný.",
      dailyCheck: {
        button: "Začít nový den",
        title: "Začít dnešní cyklus ELV",
        content:
          "Čas ELV se začne počítat znovu od nuly. Nový den prosím začínejte jen jednou denně.",
      },
      restart: {
        button: "Restartovat cyklus ELV",
        title: "Restartovat cyklus ELV",
        content:
          "Denní limit ELV byl dosažen. Cyklus ELV prosím restartujte jen tehdy, když nářadí převezme někdo jiný.",
      },
      description:
        "Nářadí měří, jak dlouho na vás působí jeho vibrace, a upozorní vás, když dosáhnete denní limitní hodnoty expozice (ELV).",
    },
    additionalInfoIndicator: {
      title: "Kontrolka dalších informací",
      content:
        "Když tato kontrolka na nářadí svítí, připojte prosím nářadí a v aplikaci uvidíte další informace.",
    },
    factoryReset: {
      title: "Obnovit výchozí tovární nastavení",
      description:
        "Nářadí můžete resetovat i bez aplikace: stiskněte tlačítko na jeho ovládacím displeji a podržte ho 5 sekund.",
      prompt: "Resetovat všechna vlastní nastavení nářadí",
      button: "Resetovat",
      modalContent:
        "Všechna vaše vlastní nastavení nářadí se ztratí. Opravdu chcete obnovit výchozí tovární nastavení?",
      resetMessage: "U vašeho nářadí bylo obnoveno výchozí tovární nastavení.",
    },
  },
  modal: {
    ok: "OK",
    cancel: "Zrušení",
    agree: "Souhlasím",
    disagree: "Nesouhlasím",
    donotAllow: "Nepovolit",
    doNotShowAgain: "Příště nezobrazovat",
    save: "Uložit",
    disconnect: "Nářadí odpojeno",
    caution: "Pozor",
    photoSelection: {
      takePhoto: "Vyfotit",
      fromAlbum: "Vybrat z alba",
      useDefault: "Použít výchozí obrázek nářadí",
    },
    bleWakeup: {
      title: "Vyhledání nářadí",
      content:
        "Akumulátorové nářadí: aktivujte ho vložením akumulátoru, krátkým stisknutím spínače nebo tlačítkem na ovládacím displeji.\n\nNářadí s kabelem: aktivujte ho připojením do zásuvky a zapnutím.",
    },
    repairedTool: { title: "Vyberte prosím své nářadí:" },
    bleAdapter: {
      title: "Zapněte prosím v telefonu Bluetooth®",
      subTitle: "Umožní vám bezdrátové spojení Bluetooth® s vaším elektrickým nářadím.",
    },
    connection: {
      error: "Spojení se nezdařilo, zkuste to prosím později.",
      disconnected: "Nářadí bylo odpojeno, nyní se k němu mohou připojit jiní uživatelé.",
      exceedMaximumConnections: "Je nám líto, současně lze připojit nejvýše 5 kusů nářadí.",
      connectedByOthersMessage:
        "K tomuto nářadí je připojen někdo jiný, další spojení není možné. Zkuste to prosím později.",
    },
    autoDisconnect: {
      content:
        "Telefon ztratil spojení s nářadím. Krátce nářadí zapněte. Ujistěte se, že jste v dosahu Bluetooth® a že je v nářadí vložený akumulátor nebo že je kabel zapojený v zásuvce.",
    },
    loading: {
      default: "Načítání",
      connecting: "Spojování",
      reading: "Čtení dat",
      writing: "Psaní dat",
      resetting: "Resetování",
    },
    disconnectMessage: "Nářadí odpojeno!",
    removeToolConfirmation: {
      title: "Odstranit nářadí",
      subTitle: "Opravdu chcete toto nářadí odstranit z aplikace?",
      removeButton: "Odstranit",
      removedMessage: "Nářadí bylo odstraněno.",
    },
    permissionManager: {
      title: "Správa oprávnění",
      rationale:
        "Aplikace %{appName} žádá o použití Bluetooth® pro připojení k vašemu elektrickému nářadí. Při použití technologie Bluetooth® Low Energy vyžaduje systém Android přístup k poloze tohoto zařízení. Potvrďte to prosím, abyste mohli aplikaci používat.",
      denied:
        "Aplikace %{appName} žádá o použití Bluetooth® pro připojení k vašemu elektrickému nářadí. Při použití technologie Bluetooth® Low Energy nám systém Android ukládá požádat vás o přístup k poloze tohoto zařízení. Potvrďte to prosím, abyste mohli aplikaci používat.",
      rationale_ble:
        "Aplikace %{appName} žádá o použití Bluetooth® pro připojení k vašemu elektrickému nářadí. Potvrďte to prosím, abyste mohli aplikaci používat.",
      denied_ble:
        "Aplikace %{appName} žádá o použití Bluetooth® pro připojení k vašemu elektrickému nářadí. Potvrďte to prosím, abyste mohli aplikaci používat.",
      location:
        "Abychom vám mohli nabídnout lepší služby, žádáme vás o přístup k informacím o poloze vašeho nářadí. Díky tomu přizpůsobíme své služby místu, kde právě jste. Potvrďte to prosím, abyste mohli aplikaci používat.",
    },
    locationPermission: {
      title: "Služba určování polohy",
      content:
        "Aby váš telefon našel nářadí Tavik s konektivitou, může být potřeba zapnout službu určování polohy. Pokud je takové nářadí určitě v dosahu, a přesto ho v seznamu nevidíte, zkuste ji zapnout. Vyžaduje to operační systém Android.",
    },
    locationService: {
      title: "Služba určování polohy je vypnutá",
      content:
        "Zapněte prosím službu určování polohy, abychom mohli přizpůsobit své služby místu, kde právě jste.",
    },
    appAuthorization: {
      authorizeTitle: "Autorizovat aplikaci",
      confirmationFor1stTime: "Nářadí bylo úspěšně přidáno. ",
      confirmation:
        "Aby bylo možné upravovat nastavení nářadí, je nutné aplikaci autorizovat. Chcete to udělat teď?",
      content1: "Stisknutím libovolného tlačítka ovládacího displeje nářadí během následujících",
      content2: "sekund, povolíte přístup k nářadí.",
      success: "Autorizace aplikace byla úspěšná!",
      timeout: "Čas na autorizaci vypršel",
      timeoutMessage:
        "Autorizace nebyla potvrzena na ovládacím displeji, nářadí proto aplikaci neautorizovalo. Zkuste to prosím znovu.",
    },
    coinCellLow: {
      title: "Slabá knoflíková baterie",
      content:
        "Knoflíková baterie vestavěného modulu Bluetooth® v nářadí je téměř vybitá. Vyměňte ji prosím, abyste se mohli k aplikaci připojovat i nadále. Pokud potřebujete poradit, obraťte se na nejbližší servisní středisko Tavik.",
      checkBoxText: "Připomenout za měsíc",
    },
    cutoffDistribution: {
      title: "Tipy k zásahům ochrany",
      content:
        "Přehled všech automatických vypnutí, která ochránila nářadí před poškozením nebo poruchou při nadměrném namáhání. Pomůže vám lépe poznat své nářadí a zdokonalit se v práci s ním.",
    },
    loadDistribution: {
      title: "Tipy k rozložení zatížení",
      content:
        "Přehled zatížení nářadí. Poznáte z něj, zda nářadí používáte optimálně, nebo ho přetěžujete, a zda jste zvolili správné nářadí a správný postup.",
    },
    workingDirection: {
      title: "Tipy ke směru práce",
      content:
        "Přehled směrů, ve kterých s nářadím pracujete. Poznáte z něj, zda příliš často pracujete nad hlavou a zda nářadí potřebuje odpočinek nebo promazání.",
    },
    usageDistribution: {
      title: "Tipy k rozložení provozních režimů",
      content: "Přehled provozních režimů nářadí, ze kterého poznáte, jak s ním pracujete.",
    },
    transferError: { title: "Přenos není možný", content: "Přeneste prosím své nastavení znovu." },
    hiddenInformation: {
      title: "Informace o nářadí",
      uuid: "UUID:",
      hardware: "Verze hardwaru:",
      software: "Verze softwaru:",
      bootLoader: "Verze zavaděče:",
      module: "Verze modulu aplikace:",
      sdk: "Verze SDK:",
      mobile: "ID telefonu:",
    },
    jawsRemind: {
      title: "Je čas zkontrolovat čelisti!",
      content:
        "Nastal čas na kontrolu čelistí, kterou jste si nastavili! Zkontrolujte prosím čelisti a opotřebované vyměňte. Nejlepšího výkonu nářadí dosáhnete jen s originálními čelistmi Tavik.",
      jawsReplaced: "Čelisti vyměněny",
      remindMeLater: "Připomenout později",
    },
    restReminder: {
      title: "Blíží se čas odpočinku nářadí!",
      content:
        "Nechte prosím nářadí odpočinout po dobu, kterou doporučuje výrobce, nebo připomenutí resetujte v aplikaci.",
    },
    maintenanceAlmostDue: {
      title: "Termín údržby se blíží!",
      content: "Pošli prosím nářadí na údržbu.",
    },
    maintenanceRequired: { title: "Je nutná údržba!", content: "Pošli prosím nářadí na údržbu." },
    accessDeniedMessage: "O přístup prosím požádejte správce.",
    dailyELVReminder: {
      title: "Denní limit cyklu ELV byl dosažen!",
      content:
        "Dosáhli jste maximální povolené doby používání tohoto nářadí pro dnešní den. Přestaňte ho prosím používat nebo o dokončení práce požádejte někoho jiného.",
    },
    highAltitudeMode: {
      title: "Zapnutí režimu vysoké nadmořské výšky",
      content:
        "Zapnutím režimu vysoké nadmořské výšky se automaticky zruší vaše vlastní nastavení úrovně rychlosti a jemného začátku. Nářadí se v tomto režimu řídí výhradně továrním nastavením.",
    },
  },
  messageBanner: {
    adjustmentSaved: "Úprava uložena!",
    bleAdapter: "Zapněte prosím Bluetooth®, aby bylo možné najít vaše nářadí.",
    locationAvailability:
      "Zapněte prosím službu určování polohy, abychom mohli přizpůsobit své služby místu, kde právě jste.",
    restReminder: {
      resetPrompt: "Resetujte prosím připomenutí odpočinku",
      resetSuccess: "Připomenutí odpočinku bylo resetováno!",
    },
    maintenanceReminder: {
      resetPrompt: "Resetujte prosím připomenutí údržby",
      resetSuccess: "Připomenutí bylo resetováno!",
      networkTimeout: "Zkontrolujte prosím připojení k internetu nebo to zkuste později",
    },
    maintenanceHistory: "Historii údržby uvidíte, když se přihlásíte.",
    dailyELVReminder: { resetSuccess: "Denní připomenutí ELV bylo resetováno!" },
    pictureFailed: "Obrázek se nepodařilo přidat!",
  },
  help: {
    title: "Centrum nápovědy",
    subject: "Popis funkcí",
    offlineText: "Jste offline\nPro přehrání videa se připojte k internetu",
    sectionTitles: {
      connectedToolsScreen: "Obrazovka připojeného nářadí",
      batteryStatus: "Stav akumulátoru",
      toolBLEConnectivityStatus: "Stav Bluetooth® nářadí",
      toolOrSmartDeviceConnected: "Připojené nářadí nebo smart zařízení",
      addConnectedToolOrSmartDevice: "Přidání nářadí nebo smart zařízení",
      appAuthorization: "Autorizace aplikace",
      compatibleTools: "Kompatibilní nářadí",
      alertsAndNotifications: "Upozornění a oznámení",
      coinCellBatteryLow: "Slabá knoflíková baterie",
    },
    contents: {
      connectedToolsScreen:
        "Na této obrazovce najdete seznam svého nářadí. Ukazuje, které je připojené, které je v blízkosti a které není k dispozici. Klepnutím na nářadí zobrazíte jeho údaje a můžete upravit jeho nastavení.",
      batteryStatus:
        "Symbol akumulátoru ukazuje, na kolik je nářadí nabité. Když je akumulátor téměř vybitý, zežloutne, a když je vybitý úplně, zčervená. Nářadí s kabelem má místo něj symbol zástrčky.",
      toolBLEConnectivityStatus: {
        head: "Symbol vedle nářadí ukazuje, zda se k němu váš telefon může připojit:",
        connected: "Nářadí je připojené k vašemu telefonu.",
        connect: {
          content:
            "Nářadí je připravené k připojení. Tento symbol uvidíte také v těchto případech:",
          sleep: "• Nářadí je v režimu spánku, protože nebylo používáno déle než 5 minut.",
          withoutBattery: "• Z nářadí byl vyjmut akumulátor.",
        },
        connectedByOther: "Nářadí je připojené k jinému telefonu.",
        notAvailable: "Nářadí není k dispozici, protože je mimo dosah nebo nevysílá signál.",
      },
      toolOrSmartDeviceConnected:
        "Tento symbol označuje nářadí nebo chytré zařízení, které je připojené k vašemu telefonu.",
      addConnectedToolOrSmartDevice:
        "Tlačítko „Přidat nářadí“ (Get Tools) zobrazí nářadí a chytrá zařízení ve vašem okolí. Zapněte Bluetooth®, zapněte nářadí a přidejte ho klepnutím v seznamu.",
      appAuthorization:
        "• Aplikace může upravovat nastavení nářadí až poté, co ji autorizujete.\n\n• Když vás k tomu aplikace vyzve, stiskněte do 10 sekund libovolné tlačítko na ovládacím displeji nářadí.",
      alertsAndNotifications:
        "Nářadí vám dá vědět, když potřebuje vaši pozornost, například když je vybitý akumulátor nebo nastal čas údržby. Klepnutím na upozornění zjistíte, co máte udělat.",
      coinCellBatteryLow:
        "Knoflíková baterie vestavěného modulu Bluetooth® v nářadí je téměř vybitá. Vyměňte ji prosím, aby nářadí zůstalo s touto aplikací ve spojení. Pokud potřebujete poradit, obraťte se na nejbližší servisní středisko Tavik.",
      compatibleTools: {
        upComing: "Připravujeme",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Akumulátorové vrtací kladivo" },
        quorlen: { name: "RVT 18V Pro", description: "Akumulátorová nýtovačka" },
        halvek4_CMB: {
          name: "CMB 18V-150 C Pro",
          description: "Akumulátorový příklepový vrtací šroubovák",
        },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "Akumulátorový vrtací šroubovák" },
        selvane: { name: "DMH 11-16 Pro", description: "Bourací kladivo" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Akumulátorové vrtací kladivo" },
        numbra4_CMB: {
          name: "CMB 18V-90 C Pro",
          description: "Akumulátorový příklepový vrtací šroubovák",
        },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "Akumulátorový vrtací šroubovák" },
        numbra4_DRV_FC: {
          name: "DRV 18V-90 FC Pro",
          description: "Akumulátorový vrtací šroubovák",
        },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "Akumulátorová úhlová bruska" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Akumulátorová úhlová bruska" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro", description: "Akumulátorová úhlová bruska" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro", description: "Akumulátorová úhlová bruska" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "Akumulátorová úhlová bruska" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Akumulátorová úhlová bruska" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Akumulátorová úhlová bruska" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Akumulátorová úhlová bruska" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Akumulátorové vrtací kladivo" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Akumulátorové vrtací kladivo" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Akumulátorové vrtací kladivo" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Akumulátorové vrtací kladivo" },
        fennic_RTH_18V34_CF: {
          name: "RTH 18V-34 CF Pro",
          description: "Akumulátorové vrtací kladivo",
        },
        fennic_RTH_18V36_C: {
          name: "RTH 18V-36 C Pro",
          description: "Akumulátorové vrtací kladivo",
        },
        talura: { name: "RTH 6-42 C Pro", description: "Vrtací kladivo" },
      },
    },
  },
  spoken: {
    back: "Zpět",
    close: "Zavřít",
    logIn: "Přihlásit se",
    refresh: "Obnovit",
    options: "Možnosti",
    changePicture: "Změnit fotku",
    changeName: "Změnit název",
    previousMonth: "Předchozí měsíc",
    nextMonth: "Další měsíc",
    connected: "Připojené",
    connectedByOther: "Připojené k jinému telefonu",
    inRange: "V dosahu",
    notAvailable: "Není k dispozici",
    corded: "S kabelem",
    newAlerts: "Nová upozornění",
  },
  alerts: {
    socWarning: {
      title: "Akumulátor je téměř vybitý!",
      content: "Zbývá méně než 20 % kapacity akumulátoru nářadí.",
    },
    tempWarning: {
      title: "Varování akumulátoru!",
      content:
        "Teplota akumulátoru dosáhla kritické hranice! Abyste mohli pracovat dál, vyměňte akumulátor nebo ho krátce nabijte. Tím se ochladí. Až se displej nářadí rozsvítí zeleně, můžete pokračovat v práci. Jinak se nářadí může vypnout.",
    },
    powerPCBATempWarning: {
      title: "Varování elektroniky!",
      content:
        "Teplota elektroniky dosáhla kritické hranice! Výkon nářadí se sníží, aby nedošlo k poškození. Abyste mohli pracovat dál, nechte nářadí krátce běžet naprázdno, dokud se jeho displej nerozsvítí zeleně. To znamená, že je opět k dispozici plný výkon. Jinak se nářadí může vypnout.",
    },
    socError: {
      title: "Akumulátor je vybitý!",
      content: "Akumulátor je potřeba nabít nebo vyměnit za nový.",
    },
    tempError: {
      title: "Akumulátor je přehřátý!",
      content:
        "Nářadí se vypnulo, aby nedošlo k poškození akumulátoru. Abyste mohli pokračovat s plným výkonem, vyměňte akumulátor nebo ho krátce nabijte.",
    },
    powerPCBATempError: {
      title: "Elektronika se přehřívá!",
      content:
        "Nářadí se vypnulo, aby nedošlo k poškození vnitřní elektroniky. Po opětovném zapnutí vám zelený kroužek kolem displeje nářadí ukáže, že můžete bezpečně pokračovat v práci.",
      contentNfc:
        "Nářadí vypněte, aby nedošlo k poškození vnitřní elektroniky. Položte nástroj na stranu a nechte jej vychladnout.",
    },
    spindleCleaningDueWarning: {
      title: "Vyčistěte upínací čelisti!",
      content: "Doporučujeme vyčistit upínací čelisti! Po vyčištění prosím resetujte připomenutí.",
    },
    spindleReplacementDueWarning: {
      title: "Zkontrolujte upínací čelisti!",
      content:
        "Očekává se kritické opotřebení upínacích čelistí! Doporučujeme vyměnit je za novou sadu. Po výměně prosím resetujte připomenutí. Nejlepšího výkonu nářadí dosáhnete jen s originálními upínacími čelistmi Tavik.",
    },
    spindleStateDueWarning: {
      title: "Upínací čelisti nejsou ve výchozí pracovní poloze!",
      content:
        "Upínací čelisti nejsou z nečekaného důvodu ve výchozí pracovní poloze. Stiskněte uvolňovací spínač a držte ho, dokud se do ní nevrátí. Pokud potíže trvají, doporučujeme poslat nářadí ke kontrole do nejbližšího servisního střediska Tavik.",
    },
    spindleStateError: {
      title: "Zaseknuté upínací čelisti!",
      content:
        "Upínací čelisti se z nečekaného důvodu zasekly! Doporučujeme sejmout pouzdro upínacích čelistí a odstranit zaseknutý trn. Po nasazení pouzdra stiskněte uvolňovací spínač a držte ho, dokud se čelisti nevrátí do výchozí pracovní polohy. Pak bude nářadí znovu připravené k práci. Pokud potíže trvají, doporučujeme poslat nářadí ke kontrole do nejbližšího servisního střediska Tavik.",
    },
    kickbackError: {
      title: "Aktivována kontrola zpětného rázu",
      content:
        "Vaše nářadí vás právě ochránilo před možným zraněním. Snímač zjistil zablokování a nářadí vypnul.",
    },
    motorTempWarning: {
      title: "Varování motoru!",
      content:
        "Teplota motoru dosáhla kritické hranice! Výkon nářadí se sníží, aby nedošlo k poškození. Abyste mohli pracovat dál, nechte nářadí krátce běžet naprázdno, dokud se jeho displej nerozsvítí zeleně. To znamená, že je opět k dispozici plný výkon. Jinak se nářadí může vypnout.",
    },
    motorTempError: {
      title: "Přehřátý motor!",
      content:
        "Nářadí se vypnulo, aby nedošlo k poškození motoru. Odložte ho a nechte vychladnout. Po opětovném zapnutí vám zelený kroužek kolem displeje nářadí ukáže, že můžete bezpečně pokračovat v práci.",
    },
    restartProtectionError: {
      title: "Aktivována ochrana proti nežádoucímu spuštění nářadí!",
      content:
        "Vaše nářadí vás právě ochránilo před možným zraněním. Než znovu vložíte akumulátor nebo zapojíte kabel do zásuvky, ujistěte se, že je nářadí vypnuté.",
    },
    dropControlDetectionError: {
      title: "Aktivována funkce ochrany při pádu nářadí!",
      content:
        "Vaše nářadí vás právě ochránilo před možným zraněním. Snímač zjistil pád a nářadí vypnul.",
    },
    runtimePreWarning: {
      title: "Termín údržby se blíží!",
      content: "Pošli prosím nářadí na údržbu.",
    },
    runtimeWarning: { title: "Je nutná údržba!", content: "Pošli prosím nářadí na údržbu." },
    cycleDurationError: {
      title: "Blíží se čas odpočinku nářadí!",
      content:
        "Nechte prosím nářadí odpočinout po dobu, kterou doporučuje výrobce, nebo připomenutí resetujte v aplikaci.",
    },
    electronicsAlertsError: {
      title: "Výstraha elektroniky!",
      content:
        "Pokud chyba trvá i po vypnutí a zapnutí nářadí, obraťte se prosím na servisní středisko Tavik.",
    },
    elvDurationError: {
      title: "Denní připomenutí ELV!",
      content:
        "Dosáhli jste denního limitu používání tohoto nářadí. Do konce dne ho prosím už nepoužívejte nebo práci předejte někomu jinému.",
    },
    filterCleanWarning: {
      title: "Připomínka čištění filtru!",
      content: "Vyčistěte prosím odnímatelný prachový filtr a po vyčištění ho nasaďte zpět.",
    },
  },
};
