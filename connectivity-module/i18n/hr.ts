import { companies, serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const hr: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${companies.CN} ("Tavik" ili "WE")`,
      IN: `${companies.CN} ("Tavik" ili "WE")`,
    },
    title: "Dopuštenje za prikupljanje podataka o alatu",
    content:
      "Značajka Povezani alati treba podatke o vašim alatima, koje dajete društvu %{companyName}, našim povezanim društvima i našim pružateljima usluga. Te podatke ne koristimo za utvrđivanje vašeg identiteta. Bez njih vam ne možemo ponuditi Povezane alate.\nPrikupljamo sljedeće podatke:\n\nPodaci o uređaju: model, serijski broj, baretool broj i datum proizvodnje vašeg alata, verzije njegova hardvera i softvera te identifikator vašeg telefona.\n\nPostavke uređaja: kako je vaš alat podešen, na primjer razine brzine, LED radno svjetlo, zaštita od povratnog udara i podsjetnici.\n\nStatus uređaja i zapisnik upotrebe: koliko dugo, koliko često i pod kojim opterećenjem vaš alat radi, temperature njegove baterije, motora i elektronike (PCBA), njegova upozorenja i održavanje te, ako to dopustite, mjesto na kojem ga je vaš telefon zadnji put pronašao.\n\nPrihvaćanjem dajete suglasnost da te podatke obrađujemo radi pružanja i poboljšanja Povezanih alata i naših proizvoda te da ih u tu svrhu otkrivamo našim povezanim društvima i pružateljima usluga.\n\nODRICANJE OD ODGOVORNOSTI (VAŽNA NAPOMENA)\n\n• Svi podaci u Povezanim alatima služe samo kao informacija. Mogu biti nepotpuni, netočni ili zastarjeli.\n\n• Podaci ne zamjenjuju upute za rad i sigurnost vašeg alata ni njegov redoviti pregled i održavanje.\n\n• U mjeri u kojoj to zakon dopušta, ne odgovaramo za štetu nastalu zbog oslanjanja na te podatke.\n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "OGRANIČENO JAMSTVO ZA TAVIK ELEKTRIČNE ALATE",
    content: `Vlasnik ili korisnik Tavik električnog alata odgovoran je za njegovo održavanje prema rasporedu koji preporučuje Tavik. Kada je održavanje potrebno, pokazuju ploča korisničkog sučelja alata i Tavik aplikacije (${thirdApp}, Kelvra, Tradeloom).\nZa održavanje se obratite ovlaštenom Tavik postprodajnom servisu (${serviceCentersPage}).\nTavik jamstvo ne pokriva:\n• Štetu nastalu zbog zakašnjelog, neobavljenog ili nepravilnog održavanja.\n• Dijelove koji se troše pri uobičajenoj upotrebi ni samo održavanje.\nČuvajte dokaze o svakom održavanju. Tavik ih može zatražiti kada podnesete zahtjev iz jamstva.\n\nSvjetlo podsjetnika za održavanje gasi se nakon obavljenog planiranog održavanja:\n• Ovlašteni postprodajni servis poništava podsjetnik za vas.\n• Ako svjetlo i nakon toga svijetli, podsjetnik možete poništiti u ovoj aplikaciji.\n• Poništavanje podsjetnika ne zamjenjuje održavanje.\n• Alat bilježi svako poništavanje.\n• Nakon poništavanja vrijeme do sljedećeg održavanja počinje teći ispočetka.`,
  },
  common: { off: "Isključeno", on: "Uključeno", reset: "Poništi" },
  error: {
    scan: {
      title: "Pogreška skeniranja",
      message: "Došlo je do pogreške, provjerite je li Bluetooth® uključen.",
    },
    notAvailable: "N/a",
  },
  addTools: {
    title: "Dodajte alate",
    isBLEOff: "Bluetooth® je isključen. Uključite ga kako biste pronašli svoje alate.",
    turnOnBLE: "Uključi Bluetooth®",
  },
  landing: {
    title: "Povezivost",
    noTools: "Još nema povezanih alata",
    connectTools: "Dodajte alate",
    menu: { connect: "Poveži", disconnect: "Odspoji", remove: "Ukloni" },
    lastSeen: "zadnje viđeno:",
    serialNumber: "Serijski broj:",
    toolsNotAvailable: "Alati nisu dostupni",
  },
  toolDetail: {
    usageData: "Podaci o upotrebi",
    toolInfo: "Podaci o alatu",
    maintenance: "Održavanje",
    tapToAuthorizeApp: "Dodirnite za odobrenje aplikacije",
    connection: "Veza",
    toolFlightMode: "Način rada u zrakoplovu",
    toolFlightModeHint:
      "U načinu rada u zrakoplovu isključeni alat ne šalje Bluetooth® signal. Telefon ga ponovno pronalazi čim ga uključite.",
    toolFlightModeWarning:
      "Oprez!\n\nTijekom zračnog prijevoza (let avionom) uključite ovu značajku kako biste zadovoljili sigurnosna pravila.",
    alerts: {
      title: "Upozorenja",
      noAlerts: "Najbolje je upozorenje ono kojeg nema.",
      delete: "Izbriši",
      alertDelete: "Izbriši upozorenje",
      alertsEdit: "Uredi upozorenja",
      alertDeleteTitle: "Izbriši poruku upozorenja",
      alertsDeleteTitle: "Izbriši poruke upozorenja",
      alertDeleteMessage: "Poruka upozorenja je izbrisana.",
      alertsDeleteMessage: "Poruke upozorenja su izbrisane.",
      deleteText: "Jeste li sigurni da želite izbrisati ovu poruku upozorenja?",
      deleteTextLeft: "Jeste li sigurni da želite izbrisati ",
      deleteTextRight: { one: "Poruku upozorenja? ", other: "Poruke upozorenja? " },
      selectAll: "Odaberi sve",
    },
    informationDetail: {
      comingSoon: "Uskoro",
      usageInfoDetail: {
        motorRuntime: "Ukupno vrijeme rada motora",
        kickback: "Kickback",
        switches: "Uključivanja",
        rivets: "Ukupno zakovica",
        dropped: "Padovi",
        restart: "Ponovno\npokreni zaštitu",
        cutoffDistribution: {
          title: "Raspodjela zaštitnih isključivanja",
          batteryOverTemperature: "Baterija pregrijana",
          MOSFETOverTemperature: "Elektronika (MOSFET) pregrijana",
          batteryEnergyProtection: "Zaštita baterije",
          MCUOverTemperature: "Procesor pregrijan",
          underVoltage: "Nizak napon",
          overCurrentActivated: "Prevelika struja",
          overVoltageActivated: "Previsok napon",
          IGBTOverTemperatureActivated: "Elektronika (IGBT) pregrijana",
          motorOverTemperatureActivated: "Motor pregrijan",
          hallProtectionActivated: "Zaštita Hallova senzora",
          motorStallProtectionActivated: "Zaštita od blokade motora",
          motorSensorActivated: "Zaštita senzora motora",
        },
        loadDistribution: {
          title: "Raspodjela opterećenja",
          noLoad: "Nema\nopterećenja",
          lightLoad: "Lagano\nopterećenje",
          normalLoad: "Normalno\nopterećenje",
          heavyLoad: "Veliko\nopterećenje",
          overLoad: "Preopterećenje",
        },
        workingDirection: {
          title: "Raspodjela smjera rada",
          upwards: "Prema gore",
          horizontal: "Vodoravno",
          downwards: "Prema dolje",
        },
        usageDistribution: {
          title: "Raspodjela upotrebe",
          chiselling: "Dlijetanje",
          drilling: "Bušenje",
          switching: "Uključivanja",
          runtime: "vrijeme rada",
        },
      },
      toolInfoDetail: {
        factoryName: "Naziv alata:",
        serialNumber: "Serijski broj:",
        manufacturingDate: "Datum proizvodnje:",
        baretoolNumber: "Baretool broj:",
        bleModule: {
          sectionName: "Bluetooth® modul",
          name: "Naziv modula:",
          firmwareVersion: "Verzija firmwarea:",
          currentStatus: "Trenutačni status:",
          firmwareUpToDate: "Firmware ažuriran",
        },
      },
      maintenanceInfoDetail: {
        date: "Datum",
        maintenance: "Održavanje",
        motorRuntime: "Vrijeme rada motora",
        maintenanceHistory: "Prijavite se za prikaz povijesti održavanja",
        lastServiceRecorded: "Zadnji zabilježeni servis:",
        totalMaintenanceDone: "Ukupno obavljenih održavanja",
        toolMaintainedDescription:
          "Neka vaš alat provjeri i servisira Tavik professional tehničar kako bi nastavio optimalno funkcionirati",
      },
    },
    toolHighAltitudeMode: {
      title: "Način rada na velikoj visini",
      content:
        "Uključite način rada na velikoj visini kada radite na 2.000 do 3.000 metara nadmorske visine.\n\n\nAlat se tada prilagođava rjeđem zraku kako bi zadržao učinkovitost.",
    },
    workLight: {
      title: "Radno svjetlo",
      workLightFunction: "Radno svjetlo",
      afterGlowDescription:
        "Naknadno svjetlo određuje koliko dugo LED radno svjetlo svijetli nakon što otpustite prekidač.",
      brightnessDescription: "Svjetlina određuje koliko jako svijetli LED radno svjetlo.",
    },
    hcu: {
      title: "Korisničko sučelje",
      afterGlowDescription:
        "Naknadno svjetlo određuje koliko dugo korisničko sučelje alata svijetli nakon što otpustite prekidač.",
      brightnessDescription: "Svjetlina određuje koliko jako svijetli korisničko sučelje alata.",
    },
    commonAfterGlow: {
      label: "Naknadno svjetlo",
      range: "Raspon %{range} sekunde",
      durationUnit: "Sec.",
    },
    commonBrightness: {
      line: " / ",
      brightness: "Svjetlina",
      adjustment: { lower: "Niska", mid: "Srednja", higher: "Visoka" },
      range: "Odaberite svjetlinu koja odgovara vašem poslu",
    },
    favoriteMode: {
      title: "Podešavanje omiljenog načina rada",
      description:
        "Odaberite jednu od tri tvornički postavljene brzine svojeg alata:\n\n• Min. (500 o / min)\nZa mekane ili krhke materijale kao što su gips i pločice.\n• Mid (700 o / min)\nZa ciglu i druge zidove.\n• Max.(900 o / min)\nZa beton i druge tvrde materijale.",
      adjustment: { lower: "Min.", mid: "Mid", higher: "Max." },
      kickback: {
        title: "Kontrola povratnog udara",
        content: "Podesite osjetljivost kontrole povratnog udara.",
        earlier: "Ranije",
        regular: "Uobičajeno",
        description:
          'Kontrola povratnog udara isključuje alat kada se zaglavi. Postavite je na "Ranije" kako bi u načinu rada "Favorite" reagirala prije.',
      },
      highAltitudeMode: {
        title: "Način rada na velikoj visini",
        description:
          "Način rada na velikoj visini prilagođava alat radu na 2.000 do 3.000 metara nadmorske visine. Dok je uključen, za razinu brzine i meki start vrijede tvorničke postavke.",
      },
      speedLevel: {
        title: "Razina brzine",
        content: 'Podesite najveću brzinu u načinu rada "Favorite".',
        adjustment: { lower: "Nisku", mid: "Srednju", higher: "Visoku" },
      },
      softStart: {
        title: "Meki start",
        content: 'Podesite koliko alatu treba da postigne punu brzinu u načinu rada "Favorite".',
        adjustment: { short: "Kratak", mid: "Srednji", long: "dugo" },
      },
      epc: {
        title: "Udarno bušenje (EPC)",
        speedLevel: {
          title: "EPC razina brzine",
          content: "Podesite najveću brzinu za udarno bušenje.",
          forwardMode: "Naprijed",
          reverseMode: "Natrag",
        },
        softStart: {
          title: "EPC meki start",
          content: "Podesite koliko alatu treba da postigne punu brzinu.",
        },
        description:
          'Ove postavke vrijede kada je na korisničkom sučelju alata odabrano "Favorite".',
        applySetting: "Primijeni postavke",
      },
      asc: {
        title: "Dlijetanje (ASC)",
        speedLevel: {
          title: "ASC razina brzine",
          content: "Podesite najveću brzinu za dlijetanje.",
        },
        softStart: {
          title: "ASC meki start",
          content: "Počnite polako kako bi dlijeto ostalo na mjestu na koje ste ga postavili.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Podsjetnik za provjeru čeljusti",
      description:
        "Alat broji zakovice i podsjeća vas da provjerite čeljusti za stezanje kada se dosegne broj koji ste postavili. Podsjeća vas i da ih očistite nakon 1/3 i 2/3 ciklusa zakivanja.",
      rivets: "zakovica",
      reminderFunction: "Podsjetnik",
      setting: "Podsjeti me nakon",
      remaining: "Preostale zakovice",
      prompt: "Nakon provjere čeljusti poništite podsjetnik.",
      reset: {
        button: "Poništi",
        title: "Poništi podsjetnik za provjeru čeljusti",
        content:
          "Jeste li provjerili čeljusti za stezanje? Ciklusi zakivanja ponovno će se brojiti od nule.",
      },
      resetMessage: "Podsjetnik za provjeru čeljusti je poništen!",
    },
    maintenanceReminder: {
      title: "Podsjetnik za održavanje",
      reminderFunction: "Podsjetnik",
      remainingTimes: "Preostalo vrijeme do sljedećeg održavanja",
      prompt: "Molimo pošaljite alat ovlaštenom Tavik Servisnom Centru na održavanje i servis.",
      reset: {
        button: "Poništi",
        title: "Poništi podsjetnik za održavanje",
        content:
          "Je li vaš alat održavan? Vrijeme do sljedećeg održavanja počet će teći ispočetka.",
      },
      tooEarly: "Podsjetnik se može uključiti i poništiti nakon što motor odradi %{hours} sati.",
      staysOn: "Podsjetnik se može isključiti nakon što motor odradi %{hours} sati.",
      firstReset: "Podsjetnik se može poništiti kada se približi prvo održavanje.",
      description:
        "Alat mjeri koliko je dugo motor radio i podsjeća vas kada je potrebno održavanje. Nakon obavljenog održavanja poništite podsjetnik.",
    },
    electronicAngleDetection: {
      title: "Elektroničko otkrivanje kuta (EAD)",
      durationUnit: "°",
      detail: {
        title: "Elektroničko otkrivanje kuta",
        label: "Kut bušenja / uvrtanja",
        range: "Raspon %{range}°",
      },
      description:
        "Elektroničko otkrivanje kuta (EAD) pomaže vam da bušite i uvrćete vijke pod kutom koji ste postavili. Korisničko sučelje alata pokazuje kada alat držite pod tim kutom.",
    },
    restReminder: {
      title: "Podsjetnik na odmor",
      description:
        "Alat vas podsjeća da ga pustite da odmori 10 minuta nakon što je radio onoliko koliko ste postavili. Podsjetnik možete poništiti na alatu ili u aplikaciji.",
      unit: "minuta/e",
      cellUnit: "min / 10 min",
      selectUnit: "minuta (rada) - 10 minuta (odmora)",
      reminderFunction: "Podsjetnik",
      setting: "Podsjeti me nakon",
      prompt: "Poništite podsjetnik kada se alat odmori",
    },
    rpmAdjustment: {
      title: "Podešavanje broja okretaja",
      speedLevelsCount: "Broj razina brzine",
      speedLevelsRPM: "Uredi broj okretaja",
      prompt: "Razina brzine (Min. %{rpmMinValue} - Max. %{rpmMaxValue})",
      description:
        "Nazivna brzina je 11000 o/min prema normi EN / IEC 60745-2-3. Brzina bez opterećenja je oko 9800 o/min, izmjerena s baterijom 18V 8.0Ah Pro pri 20-25 °C. Ovisi o bateriji, njezinoj napunjenosti i temperaturi. I s budućim baterijama brzina će ostati ispod nazivnih 11000 o/min.",
      countAdjustmentConfirmation: {
        title: "Postavke broja okretaja bit će izgubljene",
        content:
          "Kada promijenite broj razina brzine, vaše prilagođene brzine zamijenit će tvorničke postavke. Želite li nastaviti?",
      },
      rpmAdjustmentConfirmation: {
        title: "Potvrdite na alatu",
        content:
          "Pritisnite gumb na korisničkom sučelju alata unutar sljedećih 10 sekundi za potvrdu promjene postavki.",
      },
    },
    dustExtraction: {
      title: "Usisavanje prašine",
      description:
        "Ove postavke vrijede za nastavak za usisavanje prašine DXA 18V-24 Pro. Uz Pre-Run se uključuje prije alata. Uz naknadni rad nastavlja raditi onoliko koliko ste postavili kako bi pokupio preostalu prašinu.",
      preRun: "Pre-Run",
      afterRuntime: "Naknadni rad",
      durationUnit: "Sec.",
    },
    dailyELVReminder: {
      title: "Dnevni ELV podsjetnik",
      tips: {
        title: "O čemu je Daily ELV?",
        content:
          "Dugotrajan rad s alatima koji vibriraju može uzrokovati sindrom vibracija šake i ruke (HAVS), koji oštećuje živce, krvne žile i zglobove šaka i ruku.\n\nGranična vrijednost izloženosti (ELV) količina je vibracija koju osoba ne smije prijeći ni u jednom danu. Vrijedi zajedno za sve alate koje taj dan koristite.",
      },
      remainingTimes: "Preostalo dnevno ELV vrijeme",
      prompt: "Započnite novi ELV ciklus svaki dan i svaki put kada alat preuzme druga osoba.",
      dailyCheck: {
        button: "Dnevna prijava",
        title: "Započnite današnji ELV ciklus",
        content: "ELV vrijeme ponovno će se brojiti od nule. Prijavite se samo jednom dnevno.",
      },
      restart: {
        button: "Ponovno pokreni ELV ciklus",
        title: "Ponovno pokretanje ELV ciklusa",
        content:
          "Dosegnuto je dnevno ELV ograničenje. ELV ciklus ponovno pokrenite samo ako alat preuzima druga osoba.",
      },
      description:
        "Alat mjeri koliko dugo njegove vibracije djeluju na vas i podsjeća vas kada se dosegne dnevna granična vrijednost izloženosti (GEV).",
    },
    additionalInfoIndicator: {
      title: "Pokazivač dodatnih informacija",
      content:
        "Kada ovaj pokazivač na alatu svijetli, povežite alat kako biste u aplikaciji vidjeli više informacija.",
    },
    factoryReset: {
      title: "Vraćanje na tvorničke postavke",
      description:
        "Alat možete vratiti na tvorničke postavke i bez aplikacije: držite pritisnut gumb na korisničkom sučelju 5 sekundi.",
      prompt: "Poništi sve prilagođene postavke alata",
      button: "Poništi",
      modalContent:
        "Sve vaše prilagođene postavke alata bit će izgubljene. Jeste li sigurni da ih želite vratiti na tvorničke?",
      resetMessage: "Vaše prilagođene postavke alata vraćene su na tvorničke.",
    },
  },
  modal: {
    ok: "u redu",
    cancel: "Otkaži",
    agree: "Prihvaćam",
    disagree: "Ne prihvaćam",
    donotAllow: "Ne dopuštam",
    doNotShowAgain: "Ne prikazuj ponovno",
    save: "Spremi",
    disconnect: "Alat odspojen",
    caution: "Oprez",
    photoSelection: {
      takePhoto: "Snimi fotografiju",
      fromAlbum: "Odaberi iz albuma",
      useDefault: "Koristi zadanu sliku alata",
    },
    bleWakeup: {
      title: "Alat",
      content:
        "Baterijski alat: aktivirajte alat umetanjem baterije, kratkim pritiskom na prekidač ili pritiskom gumba na korisničkom sučelju.\n\nŽičani alat: aktivirajte alat umetanjem utikača i UKLJUČITE ga.",
    },
    repairedTool: { title: "Odaberite svoj alat:" },
    bleAdapter: {
      title: "Uključite Bluetooth® na telefonu",
      subTitle: "Za bežično Bluetooth® povezivanje s vašim električnim alatima.",
    },
    connection: {
      error: "Povezivanje nije uspjelo, pokušajte ponovno kasnije.",
      disconnected: "Alat je odspojen, sada ga mogu povezati drugi korisnici.",
      exceedMaximumConnections: "Oprosti! Samo 5 alata (maksimalno) može se istovremeno povezati.",
      connectedByOthersMessage:
        "Ovaj je alat već povezao netko drugi pa daljnje povezivanje nije moguće. Pokušajte ponovno kasnije.",
    },
    autoDisconnect: {
      content:
        "Telefon je izgubio vezu s alatom. Nakratko uključite alat. Provjerite jeste li u dometu Bluetooth® veze te je li baterija umetnuta u alat ili je kabel priključen.",
    },
    loading: {
      default: "Učitavanje",
      connecting: "Povezivanje",
      reading: "Čitanje podataka",
      writing: "Zapisivanje podataka",
      resetting: "Poništavanje",
    },
    disconnectMessage: "Alat odspojen",
    removeToolConfirmation: {
      title: "Ukloni alat",
      subTitle: "Jeste li sigurni da želite ukloniti ovaj alat iz aplikacije?",
      removeButton: "Ukloni",
      removedMessage: "Alat je uklonjen.",
    },
    permissionManager: {
      title: "Upravljanje dopuštenjima",
      rationale:
        "Aplikacija %{appName} želi koristiti Bluetooth® za povezivanje s vašim električnim alatima, a kada koristite Low Energy Bluetooth®, Android sustav zahtijeva pristup lokaciji ovog uređaja. Molimo potvrdite kako biste koristili ovu aplikaciju.",
      denied:
        "Aplikacija %{appName} želi koristiti Bluetooth® za povezivanje s vašim električnim alatima, a kada upotrebljavate Low Energy Bluetooth®, Android zahtijeva da tražimo pristup lokaciji ovog uređaja. Molimo potvrdite kako biste koristili ovu aplikaciju.",
      rationale_ble:
        "Aplikacija %{appName} želi koristiti Bluetooth® za povezivanje s vašim električnim alatima. Potvrdite kako biste koristili ovu aplikaciju.",
      denied_ble:
        "Aplikacija %{appName} želi koristiti Bluetooth® za povezivanje s vašim električnim alatima. Potvrdite kako biste koristili ovu aplikaciju.",
      location:
        "Kako bismo vam pružili bolju uslugu, molimo dopuštenje za pristup podacima o lokaciji vašeg alata. Tako usluge možemo prilagoditi vašoj trenutačnoj lokaciji. Molimo potvrdite kako biste koristili ovu aplikaciju.",
    },
    locationPermission: {
      title: "Usluga lokacije",
      content:
        "Pametni telefon možda mora imati uključenu uslugu lokacije kako bi pronašao Tavik povezane alate. Ako ste sigurni da su alati u dometu, a ne vidite ih na popisu, uključite tu uslugu. To zahtijeva operacijski sustav Android.",
    },
    locationService: {
      title: "Usluga lokacije je isključena",
      content:
        "Uključite uslugu lokacije kako bismo usluge mogli prilagoditi vašoj trenutačnoj lokaciji.",
    },
    appAuthorization: {
      authorizeTitle: "Odobri aplikaciju",
      confirmationFor1stTime: "Alat je uspješno dodan. ",
      confirmation:
        "Za podešavanje postavki alata potrebno je odobrenje aplikacije. Želite li je sada odobriti?",
      content1: "Pritisnite bilo koji od gumba korisničkog sučelja alata u okviru sljedećih",
      content2: "nekoliko sekundi za odobrenje alata.",
      success: "Aplikacija je uspješno odobrena!",
      timeout: "Isteklo je vrijeme za odobrenje",
      timeoutMessage:
        "Odobrenje nije potvrđeno na ploči korisničkog sučelja pa alat nije odobrio aplikaciju. Pokušajte ponovno.",
    },
    coinCellLow: {
      title: "Gumbasta baterija je skoro prazna",
      content:
        "Gumbasta baterija ugrađenog Bluetooth® modula alata skoro je prazna. Zamijenite je kako biste se i dalje mogli povezivati s ovom aplikacijom. Ako trebate dodatnu pomoć, obratite se najbližem Tavik servisnom centru.",
      checkBoxText: "Podsjeti me za mjesec dana",
    },
    cutoffDistribution: {
      title: "O raspodjeli zaštitnih isključivanja",
      content:
        "Pregled svih automatskih isključivanja koja su zaštitila vaš alat od oštećenja / kvara zbog pretjerane upotrebe. Pomaže vam da usavršite način rada i bolje upoznate svoj alat.",
    },
    loadDistribution: {
      title: "O raspodjeli opterećenja",
      content:
        "Pregled raspodjele opterećenja alata pokazuje koristi li se alat ispravno ili pretjerano. Tako znate jeste li odabrali pravi alat i pravi način rada.",
    },
    workingDirection: {
      title: "O smjeru rada",
      content:
        "Pregled raspodjele smjera rada alata pokazuje je li udio rada iznad glave vrlo velik te treba li alat odmoriti ili podmazati.",
    },
    usageDistribution: {
      title: "O raspodjeli načina rada",
      content: "Pregled načina rada alata, koji pomaže razlikovati obrasce rada.",
    },
    transferError: { title: "Prijenos nije moguć", content: "Ponovno prenesite svoje postavke." },
    hiddenInformation: {
      title: "Podaci o alatu",
      uuid: "UUID:",
      hardware: "Verzija hardvera:",
      software: "Verzija softvera:",
      bootLoader: "Verzija boot loadera:",
      module: "Verzija modula APP:",
      sdk: "SDK verzija:",
      mobile: "ID mobitela:",
    },
    jawsRemind: {
      title: "Potrebna je provjera čeljusti!",
      content:
        "Došlo je vrijeme za provjeru čeljusti koje ste postavili! Provjerite čeljusti i po potrebi zamijenite istrošene. Za najbolju učinkovitost alata preporučujemo samo originalne Tavik čeljusti.",
      jawsReplaced: "Čeljusti su zamijenjene",
      remindMeLater: "Podsjeti me kasnije",
    },
    restReminder: {
      title: "Podsjetnik na odmor alata!",
      content:
        'Pustite alat da se ohladi i odmori onoliko koliko preporučuje proizvođač ili poništite podsjetnik u aplikaciji gumbom "Poništi" u izborniku podsjetnika na odmor.',
    },
    maintenanceAlmostDue: {
      title: "Uskoro je potrebno održavanje!",
      content: "Molimo pošaljite alat na održavanje.",
    },
    maintenanceRequired: {
      title: "Potrebno je održavanje!",
      content: "Molimo pošaljite alat na održavanje.",
    },
    accessDeniedMessage: "Za pristup se obratite administratoru.",
    dailyELVReminder: {
      title: "Dosegnuto je dnevno ograničenje GEV ciklusa!",
      content:
        "Danas ste dosegnuli najdulje dopušteno vrijeme upotrebe ovog alata. Prestanite ga koristiti ili zamolite drugu osobu da do kraja dana nastavi posao.",
    },
    highAltitudeMode: {
      title: "Uključivanje načina rada na velikoj visini",
      content:
        "Uključivanjem načina rada na velikoj visini automatski se zamjenjuju sve vaše postavke razine brzine i mekog starta te vrijede isključivo tvornički parametri tog načina rada.",
    },
  },
  messageBanner: {
    adjustmentSaved: "Postavka je spremljena!",
    bleAdapter: "Uključite Bluetooth® kako biste pronašli svoje alate.",
    locationAvailability:
      "Uključite uslugu lokacije kako bismo usluge mogli prilagoditi vašoj trenutačnoj lokaciji.",
    restReminder: {
      resetPrompt: "Poništite podsjetnik na odmor",
      resetSuccess: "Podsjetnik na odmor je poništen!",
    },
    maintenanceReminder: {
      resetPrompt: "Poništite podsjetnik za održavanje",
      resetSuccess: "Podsjetnik je poništen!",
      networkTimeout: "Provjerite internetsku vezu ili pokušajte ponovno kasnije",
    },
    maintenanceHistory: "Prijavite se za prikaz povijesti održavanja.",
    dailyELVReminder: { resetSuccess: "Dnevni podsjetnik za GVE je poništen!" },
    pictureFailed: "Sliku nije bilo moguće dodati!",
  },
  help: {
    title: "Centar za pomoć",
    subject: "Upute za funkcije",
    offlineText: "Niste na mreži\nPovežite se s internetom za gledanje ovog videa",
    sectionTitles: {
      connectedToolsScreen: "Zaslon povezanih alata",
      batteryStatus: "Status baterije",
      toolBLEConnectivityStatus: "Bluetooth® status alata",
      toolOrSmartDeviceConnected: "Povezani alat ili pametni uređaj",
      addConnectedToolOrSmartDevice: "Dodavanje povezanog alata ili pametnog uređaja",
      appAuthorization: "Odobrenje aplikacije",
      compatibleTools: "Kompatibilni alati",
      alertsAndNotifications: "Upozorenja i obavijesti",
      coinCellBatteryLow: "Gumbasta baterija je skoro prazna",
    },
    contents: {
      connectedToolsScreen:
        "Ovaj zaslon prikazuje vaše alate. Pokazuje koji su povezani, koji su u blizini, a koji nisu dostupni. Dodirnite alat za prikaz podataka i podešavanje postavki.",
      batteryStatus:
        "Simbol baterije pokazuje koliko je alat još napunjen. Požuti kada je baterija slaba, a pocrveni kada je prazna. Žičani alati umjesto njega imaju utikač.",
      toolBLEConnectivityStatus: {
        head: "Simbol pokraj alata pokazuje može li ga vaš telefon dosegnuti:",
        connected: "Alat je povezan s vašim telefonom.",
        connect: {
          content: "Alat je spreman za povezivanje. Ovaj simbol vidite i u sljedećim slučajevima:",
          sleep: "• Alat u mirovanju nakon što se nije koristio više od 5 minuta.",
          withoutBattery: "• Baterija alata je uklonjena.",
        },
        connectedByOther: "Alat je povezan s drugim telefonom.",
        notAvailable: "Alat nije dostupan jer je izvan dometa ili ne šalje signal.",
      },
      toolOrSmartDeviceConnected:
        "Ovaj simbol označava alat ili pametni uređaj koji je povezan s vašim telefonom.",
      addConnectedToolOrSmartDevice:
        '"Dodajte alate" prikazuje alate i pametne uređaje u vašoj blizini. Uključite Bluetooth®, uključite alat i dodirnite ga na popisu kako biste ga dodali.',
      appAuthorization:
        "• Alat dopušta aplikaciji da podešava njegove postavke tek nakon što je odobrite.\n\n• Kada aplikacija to zatraži, u roku od 10 sekundi pritisnite bilo koji gumb na korisničkom sučelju alata.",
      alertsAndNotifications:
        "Alat vam javlja kada nešto treba vašu pozornost, na primjer prazna baterija ili potrebno održavanje. Dodirnite upozorenje kako biste pročitali što učiniti.",
      coinCellBatteryLow:
        "Gumbasta baterija ugrađenog Bluetooth® modula alata skoro je prazna. Zamijenite je kako bi alat ostao povezan s ovom aplikacijom. Ako trebate pomoć, obratite se najbližem Tavik servisnom centru.",
      compatibleTools: {
        upComing: "(Uskoro)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Baterijski bušaći čekić" },
        quorlen: { name: "RVT 18V Pro", description: "Baterijski alat za zakovice" },
        halvek4_CMB: {
          name: "CMB 18V-150 C Pro",
          description: "Baterijska udarna bušilica-odvijač",
        },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "Baterijska bušilica-odvijač" },
        selvane: { name: "DMH 11-16 Pro", description: "Čekić za rušenje" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Baterijski bušaći čekić" },
        numbra4_CMB: {
          name: "CMB 18V-90 C Pro",
          description: "Baterijska udarna bušilica-odvijač",
        },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "Baterijska bušilica-odvijač" },
        numbra4_DRV_FC: { name: "DRV 18V-90 FC Pro", description: "Baterijska bušilica-odvijač" },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "Baterijska kutna brusilica" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Baterijska kutna brusilica" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro", description: "Baterijska kutna brusilica" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro", description: "Baterijska kutna brusilica" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "Baterijska kutna brusilica" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Baterijska kutna brusilica" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Baterijska kutna brusilica" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Baterijska kutna brusilica" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Baterijski bušaći čekić" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Baterijski bušaći čekić" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Baterijski bušaći čekić" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Baterijski bušaći čekić" },
        fennic_RTH_18V34_CF: { name: "RTH 18V-34 CF Pro", description: "Baterijski bušaći čekić" },
        fennic_RTH_18V36_C: { name: "RTH 18V-36 C Pro", description: "Baterijski bušaći čekić" },
        talura: { name: "RTH 6-42 C Pro", description: "Bušaći čekić" },
      },
    },
  },
  spoken: {
    back: "Natrag",
    close: "Zatvori",
    logIn: "Prijava",
    refresh: "Osvježi",
    options: "Mogućnosti",
    changePicture: "Promijeni sliku",
    changeName: "Promijeni naziv",
    previousMonth: "Prethodni mjesec",
    nextMonth: "Sljedeći mjesec",
    connected: "Povezan",
    connectedByOther: "Povezan s drugim telefonom",
    inRange: "U dometu",
    notAvailable: "Nije dostupan",
    corded: "Žičani",
    newAlerts: "Nova upozorenja",
  },
  alerts: {
    socWarning: {
      title: "Baterija gotovo prazna!",
      content: "Baterija alata ima manje od 20% kapaciteta.",
    },
    tempWarning: {
      title: "Upozorenje baterije!",
      content:
        "Temperatura baterije je na kritičnoj granici! Kako biste mogli nastaviti raditi, zamijenite bateriju ili je nakratko napunite. To će pomoći da se baterija ohladi. Kada pokazivač na alatu postane zelen, možete nastaviti raditi. U protivnom se alat može isključiti.",
    },
    powerPCBATempWarning: {
      title: "Upozorenje elektronike!",
      content:
        "Temperatura elektronike je na kritičnoj granici! Snaga alata smanjuje se kako bi se spriječila šteta. Za nastavak rada pustite alat da nakratko radi bez opterećenja dok pokazivač na alatu ne postane zelen. To znači da je ponovno dostupna puna snaga. U protivnom se alat može isključiti.",
    },
    socError: {
      title: "Baterija prazna!",
      content: "Bateriju treba napuniti ili zamijeniti novom baterijom.",
    },
    tempError: {
      title: "Baterija pregrijana!",
      content:
        "Alat se isključio kako bi se spriječilo oštećenje baterije. Zamijenite bateriju ili je nakratko napunite kako biste nastavili raditi punom snagom.",
    },
    powerPCBATempError: {
      title: "Elektronika je pregrijana!",
      content:
        "Alat se isključio kako bi se spriječilo oštećenje unutarnje elektronike. Kada ga ponovno uključite, zeleni prsten oko zaslona alata pokazuje da možete sigurno nastaviti raditi.",
      contentNfc:
        "Alat se isključio kako bi se spriječilo oštećenje unutarnje elektronike. Odložite alat i pustite ga da se ohladi.",
    },
    spindleCleaningDueWarning: {
      title: "Očistite čeljusti za stezanje!",
      content: "Preporučuje se čišćenje čeljusti za stezanje! Nakon čišćenja poništite podsjetnik.",
    },
    spindleReplacementDueWarning: {
      title: "Provjerite čeljusti za stezanje!",
      content:
        "Čeljusti za stezanje vjerojatno su kritično istrošene! Preporučujemo da ih zamijenite novim kompletom. Nakon ugradnje poništite podsjetnik. Za najbolju učinkovitost alata koristite samo originalne Tavik čeljusti za stezanje.",
    },
    spindleStateDueWarning: {
      title: "Čeljusti za stezanje nisu u radnom položaju!",
      content:
        "Čeljusti za stezanje zbog nepredviđene okolnosti nisu u početnom/radnom položaju. Pritišćite prekidač za otpuštanje dok se čeljusti ne vrate u početni/radni položaj. Ako se problem nastavi, pošaljite alat u najbliži Tavik Service Center na provjeru.",
    },
    spindleStateError: {
      title: "Stezne čeljusti zaglavljene!",
      content:
        "Čeljusti za stezanje zaglavile su se zbog nepredviđene okolnosti! Skinite čahuru čeljusti i uklonite zaglavljeni trn zakovice. Nakon što vratite čahuru, pritišćite prekidač za otpuštanje dok se čeljusti ne vrate u početni/radni položaj. Ako se problem nastavi, pošaljite alat u najbliži Tavik Service Center na provjeru.",
    },
    kickbackError: {
      title: "Kontrola povratnog udara aktivirana!",
      content:
        "Vaš vas je alat upravo zaštitio od moguće ozljede. Senzor alata otkrio je zaglavljivanje i isključio alat.",
    },
    motorTempWarning: {
      title: "Upozorenje motora!",
      content:
        "Temperatura motora je na kritičnoj granici! Snaga alata smanjuje se kako bi se spriječila šteta. Za nastavak rada pustite alat da nakratko radi bez opterećenja dok pokazivač na alatu ne postane zelen. To znači da je ponovno dostupna puna snaga. U protivnom se alat može isključiti.",
    },
    motorTempError: {
      title: "Motor pregrijan!",
      content:
        "Alat se isključio kako bi se spriječilo oštećenje motora. Odložite alat i pustite ga da se ohladi. Kada ga ponovno uključite, zeleni prsten oko zaslona alata pokazuje da možete sigurno nastaviti raditi.",
    },
    restartProtectionError: {
      title: "Zaštita od ponovnog pokretanja je aktivirana!",
      content:
        "Vaš vas je alat upravo zaštitio od moguće ozljede. Isključite alat prije nego što ponovno umetnete bateriju ili priključite kabel napajanja.",
    },
    dropControlDetectionError: {
      title: "Zaštita od pada aktivirana!",
      content:
        "Vaš vas je alat upravo zaštitio od moguće ozljede. Senzor alata otkrio je pad i isključio alat.",
    },
    runtimePreWarning: {
      title: "Uskoro je potrebno održavanje!",
      content: "Molimo pošaljite alat na održavanje.",
    },
    runtimeWarning: {
      title: "Potrebno je održavanje!",
      content: "Molimo pošaljite alat na održavanje.",
    },
    cycleDurationError: {
      title: "Podsjetnik na odmor alata!",
      content:
        'Pustite alat da se ohladi i odmori onoliko koliko preporučuje proizvođač ili poništite podsjetnik u aplikaciji gumbom "Poništi" u izborniku podsjetnika na odmor.',
    },
    electronicsAlertsError: {
      title: "Upozorenje elektronike!",
      content:
        "Molimo kontaktirajte Tavik Servisni Centar, ukoliko se pogreška pojavljuje i nakon isključivanja i ponovnog uključivanja alata.",
    },
    elvDurationError: {
      title: "Dnevni ELV podsjetnik!",
      content:
        "Dosegnuli ste dnevno ograničenje upotrebe ovog alata. Do kraja dana nemojte ga koristiti ili zamolite drugu osobu da preuzme posao.",
    },
    filterCleanWarning: {
      title: "Podsjetnik za čišćenje filtra!",
      content: "Očistite odvojivi filtar za prašinu i nakon čišćenja ga ponovno postavite.",
    },
  },
};
