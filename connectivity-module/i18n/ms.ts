import { companies, serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const ms: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${companies.CN} ("Tavik" atau "kami")`,
      IN: `${companies.CN} ("Tavik" atau "kami")`,
    },
    title: "Kebenaran Pengumpulan Data Peralatan",
    content:
      "Ciri Connected Tools memerlukan maklumat tentang alat anda, yang anda berikan kepada %{companyName} dan ahli-ahli gabungan kami serta penyedia perkhidmatan kami. Kami tidak menggunakannya untuk mengenal pasti anda. Tanpa maklumat itu, kami tidak dapat menawarkan Connected Tools.\nKami mengumpulkan maklumat berikut:\n\nMaklumat peranti: model, nombor siri, nombor bare tool dan tarikh pembuatan alat anda, versi perkakasan dan perisiannya, serta pengecam telefon anda.\n\nTetapan peranti: cara alat anda ditetapkan, contohnya tahap kelajuan, lampu kerja LED, perlindungan kickback dan pengingat.\n\nStatus peranti dan log penggunaan: berapa lama, berapa kerap dan dengan beban apa alat anda beroperasi, suhu bateri, motor dan elektroniknya (PCBA), makluman dan penyelenggaraannya, serta, jika anda benarkan, tempat telefon anda kali terakhir menemuinya.\n\nDengan bersetuju, anda membenarkan kami memproses maklumat ini untuk menyediakan dan menambah baik Connected Tools serta produk kami, dan mendedahkannya kepada ahli gabungan dan penyedia perkhidmatan kami untuk tujuan ini.\n\nPENAFIAN (NOTA PENTING)\n\n• Semua data dalam Connected Tools adalah untuk rujukan sahaja. Data mungkin tidak lengkap, tidak tepat atau sudah lapuk.\n\n• Data ini tidak menggantikan arahan operasi dan keselamatan alat anda, atau pemeriksaan dan penyelenggaraan berkala.\n\n• Setakat yang dibenarkan undang-undang, kami tidak bertanggungjawab atas kerosakan akibat bergantung pada data ini. \n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "WARANTI TERHAD UNTUK ALAT KUASA TAVIK",
    content: `Pemilik atau pengguna alat kuasa Tavik bertanggungjawab memastikan alat diselenggara mengikut jadual yang disyorkan oleh Tavik. Panel antarmuka pengguna alat dan aplikasi Tavik (${thirdApp}, Kelvra, Tradeloom) menunjukkan bila penyelenggaraan perlu dibuat.\n\n\nUntuk penyelenggaraan, sila hubungi perkhidmatan selepas jualan sah Tavik (${serviceCentersPage}).\n\n\nWaranti Tavik tidak meliputi:\n\n• Kerosakan akibat penyelenggaraan yang lewat, tidak dibuat atau tidak betul.\n\n• Bahagian yang haus dalam penggunaan biasa, dan penyelenggaraan itu sendiri.\n\n\nSila simpan rekod semua penyelenggaraan. Tavik mungkin memintanya apabila anda membuat tuntutan waranti.\n\n\nLampu pengingat penyelenggaraan padam sebaik sahaja penyelenggaraan berjadual selesai:\n\n• Perkhidmatan selepas jualan sah menetapkan semula pengingat untuk anda.\n\n• Jika lampu masih menyala selepas itu, anda boleh menetapkan semula pengingat dalam aplikasi ini.\n\n• Menetapkan semula pengingat tidak menggantikan penyelenggaraan.\n\n• Alat merekodkan setiap penetapan semula.\n\n• Selepas penetapan semula, masa hingga penyelenggaraan seterusnya bermula semula.`,
  },
  common: { off: "Mati", on: "Pada", reset: "Tetap Semula" },
  error: {
    scan: {
      title: "Kesilapan imbasan",
      message: "Ralat telah berlaku, sila pastikan penyesuai Bluetooth® dihidupkan.",
    },
    notAvailable: "Tidak berkenaan",
  },
  addTools: {
    title: "Tambah perkakasan",
    isBLEOff: "Bluetooth® dimatikan. Sila hidupkan untuk mencari alat anda.",
    turnOnBLE: "Hidupkan Bluetooth®",
  },
  landing: {
    title: "Sambungan alat",
    noTools: "Tiada alat yang bersambung lagi",
    connectTools: "Dapatkan Alat",
    menu: { connect: "Sambungkan", disconnect: "Putuskan sambungan", remove: "Keluarkan" },
    lastSeen: "kali terakhir dilihat:",
    serialNumber: "S/N:",
    toolsNotAvailable: "Alat tidak tersedia",
    nfc: {
      button: "Imbas untuk menambah/membaca alat",
      swipe: "Leret ke bawah untuk memuat semula",
    },
    connectionMode: { ble: "Alat Kuasa dengen BLE", nfc: "Alat Kuasa dengen NFC" },
  },
  toolDetail: {
    usageData: "Data Penggunaan",
    toolInfo: "Maklumat Alat",
    maintenance: "Penyelenggaraan",
    tapToAuthorizeApp: "Klik untuk membernarkan applikasi",
    connection: "Sambungan",
    toolFlightMode: "Mod penerbangan alat",
    toolFlightModeHint:
      "Dalam mod penerbangan, alat tidak menghantar isyarat Bluetooth® semasa dimatikan. Telefon anda menemuinya semula sebaik sahaja anda menghidupkannya.",
    toolFlightModeWarning:
      "PERHATIAN!\n\nSila hidupkan mod penerbangan sebelum alat dibawa dengan kapal terbang, untuk mematuhi peraturan keselamatan.",
    alerts: {
      title: "Makluman",
      noAlerts: "Tiada makluman adalah makluman terbaik",
      delete: "Padam",
      alertDelete: "Padam makluman",
      alertsEdit: "Edit makluman",
      alertDeleteTitle: "Padam mesej makluman",
      alertsDeleteTitle: "Padam mesej makluman",
      alertDeleteMessage: "Mesej makluman telah dipadam",
      alertsDeleteMessage: "Mesej makluman telah dipadam",
      deleteText: "Adakah anda pasti ingin memadam mesej makluman ini?",
      deleteTextLeft: "Adakah anda pasti ingin memadam ",
      deleteTextRight: { one: "Mesej makluman?", other: "Mesej makluman?" },
      selectAll: "Pilih semua",
    },
    informationDetail: {
      comingSoon: "Akan datang",
      usageInfoDetail: {
        motorRuntime: "Jumlah Masa Kendalian Motor",
        kickback: "Kickback.",
        switches: "Suis",
        rivets: "Jumlah rivets.",
        dropped: "Jatuh",
        restart: "Mulakan\nsemula\nPerlindungan",
        clutches: "Klac",
        cutoffDistribution: {
          title: "Taburan Perlindungan",
          batteryOverTemperature: "Bateri Terlalu Panas",
          MOSFETOverTemperature: "Elektronik Terlalu Panas",
          batteryEnergyProtection: "Perlindungan Bateri",
          MCUOverTemperature: "Pemproses Terlalu Panas",
          underVoltage: "Voltan Rendah",
          overCurrentActivated: "Arus Berlebihan",
          overVoltageActivated: "Voltan Berlebihan",
          IGBTOverTemperatureActivated: "Elektronik Terlalu Panas",
          motorOverTemperatureActivated: "Motor Terlalu Panas",
          hallProtectionActivated: "Perlindungan Penderia Hall",
          motorStallProtectionActivated: "Perlindungan Motor Tersekat",
          motorSensorActivated: "Perlindungan Penderia Motor",
          batteryOverheat: "Bateri Terlalu Panas",
          batteryOverpower: "Bateri Terlebih Beban",
          processorOverheat: "Pemproses Terlalu Panas",
          underVoltageActivated: "Voltan Rendah",
        },
        loadDistribution: {
          title: "Taburan Beban",
          noLoad: "Tiada\nbeban",
          lightLoad: "Beban\nringan",
          normalLoad: "Beban\nbiasa",
          heavyLoad: "Beban\nberat",
          overLoad: "Beban\nlebih",
        },
        workingDirection: {
          title: "Taburan Arah Kerja",
          upwards: "Ke atas",
          horizontal: "Mendatar",
          downwards: "Ke bawah",
        },
        usageDistribution: {
          title: "Taburan Penggunaan",
          chiselling: "Memahat",
          drilling: "Menggerudi",
          switching: "Suis",
          runtime: "Masa Kendalian",
        },
        tighteningStatusDistribution: {
          title: "Taburan Penilaian Pengetatan",
          underPower: "Kuasa Tidak Mencukupi",
          earlyShutoff: "Henti Awal",
          noLoad: "Tiada Beban",
          softJointCompletions: "Sambungan Lembut Selesai",
          hardJointCompletions: "Sambungan Keras Selesai",
          repeatTightening: "Pengetatan Berulang",
          succeedApplication: "Pengetatan Berjaya",
        },
        tighteningModeDistribution: {
          title: "Taburan Tahap Tork Pengetatan",
          level1: "Tahap 1",
          level2: "Tahap 2",
          level3: "Tahap 3",
          level4: "Tahap 4",
          level5: "Tahap 5",
          level6: "Tahap 6",
          level7: "Tahap 7",
          level8: "Tahap 8",
          level9: "Tahap 9",
          level10: "Tahap 10",
          level11: "Tahap 11",
          level12: "Tahap 12",
          levelH: "Tahap H",
        },
      },
      toolInfoDetail: {
        factoryName: "Nama Alat:",
        serialNumber: "Nombor Siri:",
        manufacturingDate: "Tarikh Pembuatan:",
        baretoolNumber: "Nombor Baretool:",
        bleModule: {
          sectionName: "Modul Bluetooth®",
          name: "Nama Modul:",
          firmwareVersion: "Versi Firmware:",
          currentStatus: "Status Semasa:",
          firmwareUpToDate: "Kemaskini Firmware",
        },
        nfcModule: {
          sectionName: "Modul NFC",
          name: "Nama Modul:",
          hardwareVersion: "Versi Perkakasan:",
          softwareVersion: "Versi Perisian:",
          protocolVersion: "Versi Protokol:",
        },
      },
      maintenanceInfoDetail: {
        date: "Tarikh",
        maintenance: "Penyelenggaraan",
        motorRuntime: "Masa Kendalian Motor",
        maintenanceHistory: "Log masuk untuk melihat sejarah penyelenggaraan",
        lastServiceRecorded: "Servis terakhir direkodkan:",
        totalMaintenanceDone: "Jumlah Penyelenggaraan",
        toolMaintainedDescription:
          "Pastikan alat anda diperiksa dan diservis oleh pakar Tavik supaya sentiasa berfungsi dengan baik.",
      },
    },
    journal: {
      title: "Jurnal",
      locationSection: {
        title: "Lokasi Terakhir Diketahui",
        location: "Lokasi:",
        updateTime: "Kemas Kini Terakhir:",
      },
      reportSection: {
        title: "Laporan Penggunaan",
        duration: "Tempoh",
        type: "Jenis Fail",
        hour: "Jam",
        export: "Eksport",
        generate: "Jana Laporan",
        shareTitle: "Laporan Penggunaan Alat",
        fromSelection: "Laporan Bermula",
        toSelection: "Laporan Berakhir",
        close: "Tutup",
        okEvents: "Aplikasi Ok",
      },
    },
    toolHighAltitudeMode: {
      title: "Mod Altitud Tinggi",
      content:
        "Hidupkan Mod Altitud Tinggi apabila anda bekerja pada ketinggian 2,000 hingga 3,000 meter dari aras laut.\n\n\nAlat kemudian menyesuaikan diri dengan udara yang lebih nipis untuk mengekalkan prestasinya.",
    },
    workLight: {
      title: "Lampu kerja",
      workLightFunction: "Lampu Kerja",
      afterGlowDescription:
        "Ini ialah tempoh lampu kerja LED terus menyala selepas anda melepaskan picu.",
      brightnessDescription: "Kecerahan ialah sejauh mana terangnya lampu kerja LED.",
    },
    hcu: {
      title: "Antarmuka pengguna",
      afterGlowDescription:
        "Ini ialah tempoh antarmuka pengguna alat terus menyala selepas anda melepaskan picu.",
      brightnessDescription: "Kecerahan ialah sejauh mana terangnya antarmuka pengguna alat.",
    },
    commonAfterGlow: { label: "Afterglow.", range: "Julat %{range} saat", durationUnit: "saat" },
    commonBrightness: {
      line: " / ",
      brightness: "Kecerahan",
      adjustment: { lower: "Rendah", mid: "Pertengahan", higher: "Tinggi" },
      range: "Pilih kecerahan yang sesuai dengan kerja anda",
    },
    favoriteMode: {
      title: "Pelarasan Mod Kegemaran",
      description:
        "Pilih salah satu daripada tiga pratetap kilang untuk kelajuan alat anda:\n\n• Min. (500 rpm)\nUntuk bahan lembut atau rapuh seperti plaster dan jubin.\n• Sederhana (700 rpm)\nUntuk bata dan batu lain.\n• Maks. (900 rpm)\nUntuk konkrit dan bahan keras lain.",
      adjustment: { lower: "Min.", mid: "Sederhana", higher: "Maks." },
      kickback: {
        title: "Kawalan Kickback",
        content: "Laraskan kepekaan Kawalan Kickback.",
        earlier: "Lebih awal",
        regular: "Biasa",
        description:
          'Kawalan Kickback mematikan alat apabila alat tersekat. Tetapkan kepada "Lebih awal" supaya bertindak lebih cepat dalam mod "Favorite" alat.',
      },
      highAltitudeMode: {
        title: "Mod Altitud Tinggi",
        description:
          "Mod Altitud Tinggi menyesuaikan alat untuk bekerja pada ketinggian 2,000 hingga 3,000 meter dari aras laut. Semasa mod ini dihidupkan, Tahap Kelajuan dan Permulaan Lembut mengikut pratetap kilang.",
      },
      speedLevel: {
        title: "Tahap Kelajuan",
        content: 'Laraskan kelajuan maksimum dalam mod "Favorite" alat.',
        adjustment: { lower: "Rendah", mid: "Sederhana", higher: "Tinggi" },
      },
      softStart: {
        title: "Permulaan Lembut",
        content:
          'Laraskan masa yang diambil alat untuk mencapai kelajuan penuh dalam mod "Favorite".',
        adjustment: { short: "Pendek", mid: "Sederhana", long: "Panjang" },
      },
      epc: {
        title: "Gerudi Tukul (EPC)",
        speedLevel: {
          title: "Tahap Kelajuan EPC",
          content: "Laraskan kelajuan maksimum untuk gerudi tukul.",
          forwardMode: "Ke hadapan",
          reverseMode: "Songsang",
        },
        softStart: {
          title: "Permulaan Lembut EPC",
          content: "Laraskan masa yang diambil alat untuk mencapai kelajuan penuh.",
        },
        description:
          'Tetapan ini digunakan apabila "Favorite" dipilih pada antarmuka pengguna alat.',
        applySetting: "Gunakan Tetapan",
      },
      asc: {
        title: "Memahat (ASC)",
        speedLevel: {
          title: "Tahap Kelajuan ASC",
          content: "Laraskan kelajuan maksimum untuk memahat.",
        },
        softStart: {
          title: "Permulaan Lembut ASC",
          content: "Mulakan perlahan-lahan, supaya pahat kekal di tempat anda meletakkannya.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Pengingat Pemeriksaan Rahang",
      description:
        "Alat mengira rivet dan mengingatkan anda untuk memeriksa rahang pengepit apabila bilangan yang anda tetapkan dicapai. Alat juga mengingatkan anda membersihkannya selepas 1/3 dan 2/3 kitaran rivet.",
      rivets: "Rivet",
      reminderFunction: "Pengingat",
      setting: "Ingatkan saya selepas",
      remaining: "Baki Rivet",
      prompt: "Selepas memeriksa rahang, sila reset pengingat.",
      reset: {
        button: "Reset",
        title: "Tetapkan Semula Pengingat Pemeriksaan Rahang",
        content:
          "Adakah anda telah memeriksa rahang pengepit? Kitaran rivet akan dikira semula dari sifar.",
      },
      resetMessage: "Pengingat Pemeriksaan Rahang telah ditetapkan semula!",
    },
    maintenanceReminder: {
      title: "Peringatan Penyelenggaraan",
      reminderFunction: "Pengingat",
      remainingTimes: "Baki Masa Penyelenggaraan Seterusnya",
      prompt:
        "Sila hantar alat anda ke Pusat Servis Tavik yang sah untuk penyelenggaraan dan servis.",
      reset: {
        button: "Tetapkan semula",
        title: "Tetapkan Semula Peringatan Penyelenggaraan",
        content:
          "Adakah alat anda telah diselenggara? Masa hingga penyelenggaraan seterusnya akan bermula semula.",
      },
      tooEarly:
        "Pengingat boleh dihidupkan dan ditetapkan semula selepas motor beroperasi selama %{hours} jam.",
      staysOn: "Pengingat boleh dimatikan selepas motor beroperasi selama %{hours} jam.",
      firstReset:
        "Pengingat boleh ditetapkan semula apabila masa penyelenggaraan pertama hampir tiba.",
      description:
        "Alat mengukur tempoh motornya beroperasi dan mengingatkan anda apabila penyelenggaraan perlu dibuat. Selepas penyelenggaraan selesai, sila tetapkan semula pengingat.",
    },
    electronicAngleDetection: {
      title: "Pengesanan Sudut Elektronik (EAD)",
      durationUnit: "°",
      detail: {
        title: "Pengesanan Sudut Elektronik",
        label: "Sudut menggerudi / memasang skru",
        range: "Kadar lingkungan %{range}°",
      },
      description:
        "Pengesanan Sudut Elektronik (EAD) membantu anda menggerudi dan memasang skru pada sudut yang anda tetapkan. Antarmuka pengguna alat menunjukkan apabila anda memegang alat pada sudut ini.",
    },
    restReminder: {
      title: "Peringatan Istirahat",
      description:
        "Alat mengingatkan anda supaya merehatkannya selama 10 minit selepas beroperasi selama masa yang anda tetapkan. Anda boleh menetapkan semula pengingat pada alat atau dalam aplikasi.",
      unit: "minit",
      cellUnit: "minit / 10 minit",
      selectUnit: "minit (Operasi) - 10 minit (Rehat)",
      reminderFunction: "Pengingat",
      setting: "Ingatkan saya selepas",
      prompt: "Tetapkan semula pengingat selepas alat berehat",
    },
    rpmAdjustment: {
      title: "Pelarasan RPM",
      speedLevelsCount: "Tahap Kelajuan",
      speedLevelsRPM: "Edit RPM",
      prompt: "Tahap Kelajuan (Min. %{rpmMinValue} - Maks. %{rpmMaxValue})",
      description:
        "Kelajuan terkadar ialah 11000 RPM mengikut EN / IEC 60745-2-3. Kelajuan tanpa beban kira-kira 9800 RPM, diukur dengan bateri 18V 8.0Ah Pro pada 20-25 °C. Kelajuan bergantung pada bateri, casnya dan suhu. Dengan bateri masa depan juga, kelajuan akan kekal di bawah 11000 RPM.",
      countAdjustmentConfirmation: {
        title: "Tetapan RPM Akan Hilang",
        content:
          "Apabila anda menukar bilangan tahap kelajuan, kelajuan yang anda tetapkan digantikan dengan pratetap kilang. Adakah anda mahu meneruskan?",
      },
      rpmAdjustmentConfirmation: {
        title: "Sahkan pada Alat Anda",
        content:
          "Sila tekan butang pada antarmuka pengguna alat dalam 10 saat seterusnya untuk mengesahkan perubahan tetapan.",
      },
    },
    dustExtraction: {
      title: "Pengekstrakan Habuk",
      description:
        "Tetapan ini adalah untuk aksesori pengekstrakan habuk DXA 18V-24 Pro. Dengan Pra-Operasi, aksesori bermula sebelum alat. Dengan Pasca-Operasi, aksesori terus berjalan selama masa yang anda tetapkan, untuk menyedut baki habuk.",
      preRun: "Pra-Operasi",
      afterRuntime: "Pasca-Operasi",
      durationUnit: "saat",
    },
    dailyELVReminder: {
      title: "Pengingat ELV Harian",
      tips: {
        title: "Apakah yang dimaksudkan dengan Daily ELV?",
        content:
          "Bekerja lama dengan alat yang bergetar boleh menyebabkan Hand Arm Vibration Syndrome (HAVS), yang merosakkan saraf, saluran darah dan sendi tangan serta lengan.\n\nNilai Had Pendedahan (ELV) ialah jumlah getaran yang tidak boleh dilebihi oleh seseorang pada mana-mana hari. Nilai ini dikira untuk semua alat yang anda gunakan pada hari itu.",
      },
      remainingTimes: "Baki Masa ELV Harian",
      prompt:
        "Mulakan kitaran ELV baharu setiap hari, dan setiap kali orang lain mengambil alih alat.",
      dailyCheck: {
        button: "Daftar Masuk Harian",
        title: "Mulakan Kitaran ELV Hari Ini",
        content: "Masa ELV akan dikira semula dari sifar. Sila daftar masuk sekali sehari sahaja.",
      },
      restart: {
        button: "Mulakan Semula Kitaran ELV",
        title: "Mulakan Semula Kitaran ELV",
        content:
          "Had ELV harian telah dicapai. Mulakan semula kitaran ELV hanya jika orang lain mengambil alih alat.",
      },
      description:
        "Alat mengukur tempoh getarannya bertindak ke atas anda dan mengingatkan anda apabila Nilai Had Pendedahan (ELV) harian dicapai.",
    },
    additionalInfoIndicator: {
      title: "Penunjuk Maklumat Tambahan",
      content:
        "Apabila penunjuk ini menyala pada alat anda, sila sambungkan alat untuk melihat maklumat lanjut dalam aplikasi.",
    },
    factoryReset: {
      title: "Tetapkan semula ke tetapan kilang.",
      description:
        "Anda juga boleh menetapkan semula alat tanpa aplikasi: tekan dan tahan butang pada antarmuka penggunanya selama 5 saat.",
      prompt: "Tetapkan semula ke tetapan kilang.",
      button: "Reset",
      modalContent:
        "Semua tetapan alat anda akan hilang. Adakah anda pasti mahu menetapkannya semula ke tetapan kilang?",
      resetMessage: "Tetapan alat anda telah ditetapkan semula ke tetapan kilang.",
    },
    torqueLevelAdjustment: {
      title: "Kunci Pelarasan Tork",
      torqueAdjustmentLock: "Kunci Pelarasan Tork",
      description:
        "Semasa kunci dihidupkan, tahap tork tidak boleh diubah pada alat itu sendiri.\nPilih tahap yang perlu dikekalkan oleh alat, kemudian gunakan tetapan.",
      lock: "Dikunci",
      soft: "Lembut",
      hard: "Keras",
      torqueLevel: "Tahap Tork",
      jointType: "Jenis Sambungan",
      jointTypeDescription:
        "Sambungan keras terus ketat, sambungan lembut termampat dahulu sebelum ketat.",
      range: "Julat dari Tahap 1 – H.",
    },
    powerGuard: {
      title: "Pengawal Kuasa",
      description:
        "Pengawal Kuasa menghentikan alat apabila bateri tidak lagi cukup kuat untuk mencapai tork yang ditetapkan.",
    },
    buzzerSound: {
      title: "Buzzer",
      description:
        "Apabila buzzer dihidupkan, anda boleh mendengar isyarat alat selain melihatnya.",
    },
    kickbackControl: {
      title: "Kawalan Kickback",
      description:
        "Kawalan Kickback mematikan alat apabila alat tersekat, untuk melindungi anda daripada kecederaan.",
    },
    favoriteTorqueLevels: {
      title: "Tahap Tork Kegemaran",
      torqueLevel: "Tahap Tork %{level}",
      description:
        "Hidupkan tahap tork yang anda gunakan. Apabila anda menukar tahap pada alat, semua tahap lain dilangkau.",
    },
  },
  modal: {
    ok: "ok",
    cancel: "Batal",
    agree: "Setuju",
    disagree: "Tidak setuju",
    donotAllow: "Jangan Benarkan",
    doNotShowAgain: "Jangan tunjukkan lagi",
    save: "Simpan",
    disconnect: "Sambungan tool diputuskan",
    caution: "Awas",
    photoSelection: {
      takePhoto: "Ambil Foto",
      fromAlbum: "Pilih Daripada Album",
      useDefault: "Gunakan Gambar Alat Lalai",
    },
    bleWakeup: {
      title: "Kenal Pasti Alat",
      content:
        "Alat Tanpa Kord: Aktifkan alat dengan memasukkan bateri, menarik suis picu sebentar atau menekan butang antarmuka pengguna.\n\nAlat Berkord: Aktifkan alat dengan memasukkan palam kuasa dan menghidupkan alat.",
    },
    repairedTool: { title: "Sila pilih alat anda:" },
    bleAdapter: {
      title: "Sila aktifkan fungsi Bluetooth® telefon anda",
      subTitle: "Untuk membolehkan sambungan tanpa wayar Bluetooth® dengan alat kuasa anda.",
    },
    connection: {
      error: "Sambungan gagal, sila cuba lagi kemudian.",
      disconnected:
        "Sambungan alat telah diputuskan, pengguna lain boleh menyambungkannya sekarang.",
      exceedMaximumConnections:
        "Maaf! Hanya 5 alat (maksimum) boleh disambungkan pada masa yang sama.",
      connectedByOthersMessage:
        "Alat ini telah disambungkan oleh orang lain, sambungan lain tidak dibenarkan. Sila cuba lagi kemudian.",
    },
    autoDisconnect: {
      content:
        "Telefon hilang sambungan dengan alat. Hidupkan alat sebentar. Pastikan anda berada dalam julat Bluetooth® dan bateri dipasang pada alat atau kord kuasa dipalamkan.",
    },
    loading: {
      default: "Memuatkan",
      connecting: "Menyambung",
      reading: "Membaca data",
      writing: "Menulis data",
      resetting: "Reset semula",
    },
    disconnectMessage: "Sambungan Alat Diputuskan!",
    removeToolConfirmation: {
      title: "Keluarkan Alat",
      subTitle: "Adakah anda pasti mahu mengeluarkan alat ini daripada Aplikasi anda?",
      removeButton: "Keluarkan",
      removedMessage: "Alat Telah Dikeluarkan.",
    },
    permissionManager: {
      title: "Pengurus Kebenaran",
      rationale:
        "%{appName} App ingin menggunakan Bluetooth® untuk menyambung ke alatan kuasa anda dan apabila menggunakan Bluetooth® Tenaga Rendah, sistem Android memerlukan akses kepada lokasi peranti ini. Sila sahkan untuk menggunakan aplikasi ini.",
      denied:
        "%{appName} App ingin menggunakan Bluetooth® untuk menyambung ke alatan kuasa anda dan apabila menggunakan Bluetooth® Tenaga Rendah, sistem Android memerlukan akses kepada lokasi peranti ini. Sila sahkan untuk menggunakan aplikasi ini.",
      rationale_ble:
        "%{appName} App ingin menggunakan Bluetooth untuk menyambung ke alat kuasa anda. Sila sahkan untuk menggunakan aplikasi ini.",
      denied_ble:
        "%{appName} App ingin menggunakan Bluetooth untuk menyambung ke alat kuasa anda. Sila sahkan untuk menggunakan aplikasi ini.",
      location:
        "Untuk memberikan perkhidmatan yang lebih baik, kami memohon kebenaran anda untuk mengakses maklumat lokasi alat anda, supaya perkhidmatan kami sesuai dengan lokasi semasa anda. Sila sahkan untuk menggunakan aplikasi ini.",
    },
    locationPermission: {
      title: "Servis lokasi",
      content:
        "Telefon pintar anda mungkin memerlukan perkhidmatan lokasi untuk mencari alat bersambung Tavik. Jika anda pasti terdapat alat dalam julat tetapi tidak melihatnya dalam senarai, cuba aktifkan perkhidmatan ini. Ini adalah keperluan sistem pengendalian Android.",
    },
    locationService: {
      title: "Service Lokasi ditamatkan",
      content:
        "Sila aktifkan Service Lokasi, supaya perkhidmatan kami sesuai dengan lokasi semasa anda.",
    },
    appAuthorization: {
      authorizeTitle: "Benarkan Aplikasi",
      confirmationFor1stTime: "Alat telah berjaya ditambah. ",
      confirmation:
        "Untuk melaraskan tetapan alat, aplikasi perlu dibenarkan. Adakah anda mahu memberikan kebenaran sekarang?",
      content1: "Sila tekan mana-mana butang antarmuka pengguna alat seterusnya",
      content2: "saat untuk membenarkan akses alat.",
      success: "Kebenaran App berjaya",
      timeout: "Masa Kebenaran Tamat",
      timeoutMessage:
        "Kebenaran tidak disahkan pada panel antarmuka pengguna, maka aplikasi tidak dibenarkan oleh alat. Sila cuba lagi.",
    },
    coinCellLow: {
      title: "Bateri Sel Syiling Lemah",
      content:
        "Bateri sel syiling modul BLUETOOTH® terbina dalam alat semakin lemah, sila pertimbangkan untuk menggantikannya supaya terus dapat bersambung dengan aplikasi ini. Sila hubungi pusat servis Tavik terdekat jika anda memerlukan bantuan.",
      checkBoxText: "Ingatkan saya sebulan lagi",
    },
    cutoffDistribution: {
      title: "Tips Pengagihan Perlindungan Alat",
      content:
        "Gambaran keseluruhan semua pemutusan automatik yang melindungi alat anda daripada kerosakan akibat penggunaan berlebihan. Ini membantu anda meningkatkan kemahiran dan lebih memahami alat anda.",
    },
    loadDistribution: {
      title: "Tips Pengagihan Beban",
      content:
        "Gambaran keseluruhan taburan beban alat, untuk mengetahui sama ada alat digunakan secara ideal atau berlebihan, supaya anda tahu sama ada alat dan cara yang betul digunakan.",
    },
    workingDirection: {
      title: "Petua Arah Kerja",
      content:
        "Gambaran keseluruhan taburan arah kerja alat, untuk mengetahui sama ada kerja atas kepala terlalu banyak dan alat perlu direhatkan atau digris.",
    },
    usageDistribution: {
      title: "Petua Taburan Mod Operasi",
      content: "Gambaran keseluruhan mod operasi alat, untuk membezakan corak kerja.",
    },
    transferError: {
      title: "Pemindahan Tidak Dapat Dilakukan",
      content: "Sila pindahkan tetapan anda sekali lagi.",
    },
    hiddenInformation: {
      title: "Maklumat Alat",
      uuid: "UUID:",
      hardware: "Versi Perkakasan:",
      software: "Versi Perisian:",
      bootLoader: "Versi Boot Loader",
      extendedMcuSoftware: "Perisian Mcu Lanjutan:",
      module: "Versi App Module",
      sdk: "Versi SDK",
      mobile: "Mobile Id:",
    },
    jawsRemind: {
      title: "Pemeriksaan Rahang Perlu Dibuat!",
      content:
        "Pengingat pemeriksaan rahang yang anda tetapkan telah tiba! Sila periksa rahang dan gantikan rahang yang haus jika perlu. Anda disyorkan menggunakan rahang tulen Tavik sahaja untuk prestasi maksimum.",
      jawsReplaced: "Rahang telah diganti",
      remindMeLater: "Ingatkan saya kemudian",
    },
    restReminder: {
      title: "Pengingatan Istirahat Alat Due!",
      content:
        'Sila rehatkan alat anda mengikut masa rehat yang disyorkan pengeluar atau tetapkan semula pengingat melalui aplikasi dengan menekan butang "Tetap Semula" pada panel Peringatan Istirahat.',
    },
    maintenanceAlmostDue: {
      title: "Penyelenggaraan hampir tiba masanya!",
      content: "Sila hantar alat anda untuk penyelenggaraan.",
    },
    maintenanceRequired: {
      title: "Penyelenggaraan diperlukan!",
      content: "Sila hantar alat anda untuk penyelenggaraan.",
    },
    accessDeniedMessage: "Sila hubungi pentadbir untuk mendapatkan akses.",
    dailyELVReminder: {
      title: "Had Kitaran ELV Harian Dicapai!",
      content:
        "Anda telah mencapai masa penggunaan maksimum yang dibenarkan untuk alat ini hari ini. Sila berhenti menggunakannya atau minta orang lain meneruskan kerja untuk hari ini.",
    },
    highAltitudeMode: {
      title: "Mengaktifkan Mod Altitud Tinggi",
      content:
        "Mengaktifkan Mod Altitud Tinggi akan menggantikan pelarasan Tahap Kelajuan dan Permulaan Lembut anda dengan pratetap kilang untuk mod ini.",
    },
    loginRequired: {
      title: "Sila Log Masuk dahulu",
      content: "Sila log masuk ke akaun anda untuk mengakses fungsi ini.",
    },
    nfc: {
      readyToTap: {
        title: "Sedia untuk Mengimbas",
        content: "Sila alihkan telefon anda dekat dengan teg NFC alat.",
        iOS: "Sedia untuk Mengimbas\nSila alihkan telefon anda dekat dengan tag NFC alat.",
      },
      startToTap: {
        title: "Memproses…",
        content: "Sila pegang dan jangan alihkan telefon anda dari alat.",
        iOS: "Memproses…\nSila pegang dan jangan alihkan telefon anda daripada alat.",
      },
      requestFailed: {
        title: "Baca/Tulis NFC Gagal!",
        content:
          "Operasi NFC gagal! Sila cuba lagi.\nSila pastikan fungsi NFC telefon anda diaktifkan.\nJika ralat berterusan, sila hubungi Pusat Servis Tavik terdekat.",
      },
      standby: {
        title: "Pengaktifan Mod Siap Sedia",
        content:
          "Letakkan alat dalam mod siap sedia dengan menekan dan melepaskan picu utama sebentar.",
      },
      status: {
        notSupport: {
          title: "Tiada Fungsi NFC!",
          content:
            "Telefon ini tidak mempunyai fungsi NFC. Sila gunakan telefon lain yang mempunyai NFC untuk meneruskan.",
        },
        notEnabled: {
          title: "Aktifkan Fungsi NFC!",
          content: "Sila aktifkan fungsi NFC telefon anda untuk meneruskan.",
        },
        areaPrompt: {
          title: "Kawasan NFC pada telefon anda",
          content:
            "Ilustrasi di atas menunjukkan kemungkinan kawasan pengesanan NFC pada telefon anda. Untuk kawasan yang lebih tepat, sila semak spesifikasi telefon anda.",
        },
      },
    },
    tighteningModeDistribution: {
      title: "Taburan Tahap Tork Pengetatan",
      content:
        "Gambaran keseluruhan semua pengetatan yang selesai, disusun mengikut sepuluh tahap yang dicapai. Ini membolehkan anda memastikan kerja dilakukan dengan betul.",
    },
    tighteningStatusDistribution: {
      title: "Taburan Penilaian Pengetatan",
      content:
        "Gambaran keseluruhan semua pengetatan yang selesai, dikategorikan mengikut hasilnya. Ini membolehkan anda memastikan kerja dilakukan dengan betul.",
    },
  },
  messageBanner: {
    adjustmentSaved: "Pelarasan disimpan!",
    bleAdapter: "Sila aktifkan fungsi Bluetooth® untuk mengesan alat anda.",
    contactToolAdmin: "Sila hubungi pentadbir alat anda untuk menggunakan fungsi ini.",
    locationAvailability:
      "Sila aktifkan Service Lokasi, supaya perkhidmatan kami sesuai dengan lokasi semasa anda.",
    restReminder: {
      resetPrompt: "Sila tetapkan semula peringatan istirahat",
      resetSuccess: "Peringatan Istirahat telah ditetapkan semula!",
    },
    maintenanceReminder: {
      resetPrompt: "Sila tetapkan semula pengingat penyelenggaraan",
      resetSuccess: "Pengingat telah ditetapkan semula!",
      networkTimeout: "Sila semak sambungan internet anda atau cuba lagi kemudian",
    },
    maintenanceHistory: "Sila log masuk untuk melihat sejarah penyelenggaraan.",
    dailyELVReminder: { resetSuccess: "Pengingat ELV Harian telah ditetapkan semula!" },
    nfc: {
      readSuccess: "Pemindahan data berjaya!",
      error: {
        default: "Pemindahan data gagal!",
        differentTool: "Maaf, alat yang diimbas salah! Sila cuba lagi dengan alat yang betul.",
        toolPoweredOff:
          "Alat tidak dalam mod siap sedia, sila pastikan bateri yang berfungsi dipasang, tekan dan lepaskan picu utama sebentar, kemudian cuba imbas semula.",
        unsupportedTool: "Alat ini belum disokong. Sila kemas kini aplikasi dan cuba lagi.",
        unsupportedHardware: "Tag yang diimbas tidak disokong.",
      },
      refreshPrompt: "Muat semula untuk melihat maklumat terkini.",
    },
    pictureFailed: "Gambar gagal ditambah!",
    journal: {
      loadFailed: "Jurnal gagal dimuatkan!",
      loadInsufficientData: "Jurnal gagal dimuatkan, data tidak mencukupi!",
      exportFailed: "Eksport laporan gagal!",
      exportInsufficientData:
        "Data tidak mencukupi untuk menjana laporan, sila pilih julat yang lebih luas.",
    },
  },
  help: {
    title: "Pusat bantuan",
    subject: "Arahan Fungsi",
    offlineText: "Anda berada di luar talian\nSambung ke internet untuk menonton video ini",
    sectionTitles: {
      connectedToolsScreen: "Skrin Alat Bersambung",
      batteryStatus: "Status Bateri",
      toolBLEConnectivityStatus: "Status Bluetooth® Alat",
      toolOrSmartDeviceConnected: "Alat atau Peranti Pintar Bersambung",
      addConnectedToolOrSmartDevice: "Tambah Alat Bersambung atau Peranti Pintar",
      appAuthorization: "Kebenaran App.",
      compatibleTools: "Alat yang Serasi",
      alertsAndNotifications: "Makluman dan Pemberitahuan",
      coinCellBatteryLow: "Bateri Sel Syiling Lemah",
    },
    contents: {
      connectedToolsScreen:
        "Skrin ini menyenaraikan alat anda: yang mana bersambung, yang mana berdekatan dan yang mana tidak tersedia. Ketik alat untuk melihat datanya dan melaraskan tetapannya.",
      batteryStatus:
        "Simbol bateri menunjukkan baki cas alat. Simbol menjadi kuning apabila bateri lemah dan merah apabila kosong. Alat berkord menunjukkan palam.",
      toolBLEConnectivityStatus: {
        head: "Simbol di sebelah alat menunjukkan sama ada telefon anda boleh mencapainya:",
        connected: "Alat bersambung dengan telefon anda.",
        connect: {
          content:
            "Alat sedia untuk disambungkan. Anda juga melihat simbol ini dalam keadaan berikut:",
          sleep: "• Alat dalam mod tidur, kerana tidak digunakan selama lebih daripada 5 minit.",
          withoutBattery: "• Bateri telah dikeluarkan daripada alat.",
        },
        connectedByOther: "Alat bersambung dengan telefon lain.",
        notAvailable: "Alat tidak tersedia, kerana di luar julat atau tidak menghantar isyarat.",
      },
      toolOrSmartDeviceConnected:
        "Simbol ini menandakan alat atau peranti pintar yang bersambung dengan telefon anda.",
      addConnectedToolOrSmartDevice:
        "Dapatkan Alat menunjukkan alat dan peranti pintar berdekatan anda. Hidupkan Bluetooth®, hidupkan alat, dan ketik alat dalam senarai untuk menambahnya.",
      appAuthorization:
        "• Alat hanya membenarkan aplikasi melaraskan tetapannya selepas anda membenarkan aplikasi.\n\n• Untuk berbuat demikian, tekan mana-mana butang pada antarmuka pengguna alat dalam 10 saat apabila aplikasi memintanya.",
      alertsAndNotifications:
        "Alat memberitahu anda apabila sesuatu memerlukan perhatian anda, contohnya bateri kosong atau penyelenggaraan perlu dibuat. Ketik makluman untuk membaca tindakan yang perlu diambil.",
      coinCellBatteryLow:
        "Bateri sel syiling modul BLUETOOTH® terbina dalam alat semakin lemah. Sila gantikannya supaya alat terus bersambung dengan aplikasi ini. Jika anda memerlukan bantuan, sila hubungi pusat servis Tavik terdekat.",
      compatibleTools: {
        upComing: "(Akan Datang)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Rotary Hammer Tanpa Kord" },
        quorlen: { name: "RVT 18V Pro", description: "Cordless Rivet Gun" },
        halvek4_CMB: { name: "CMB 18V-150 C Pro", description: "Gerudi Kombi Tanpa Kord" },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "Gerudi Pemutar Skru Tanpa Kord" },
        selvane: { name: "DMH 11-16 Pro", description: "Tukul Perobohan" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Rotary Hammer Tanpa Kord" },
        numbra4_CMB: { name: "CMB 18V-90 C Pro", description: "Gerudi Kombi Tanpa Kord" },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "Gerudi Pemutar Skru Tanpa Kord" },
        numbra4_DRV_FC: {
          name: "DRV 18V-90 FC Pro",
          description: "Gerudi Pemutar Skru Tanpa Kord",
        },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "Pengisar Sudut Tanpa Kord" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Pengisar Sudut Tanpa Kord" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro", description: "Pengisar Sudut Tanpa Kord" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro", description: "Pengisar Sudut Tanpa Kord" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "Pengisar Sudut Tanpa Kord" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Pengisar Sudut Tanpa Kord" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Pengisar Sudut Tanpa Kord" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Pengisar Sudut Tanpa Kord" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Rotary Hammer Tanpa Kord" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Rotary Hammer Tanpa Kord" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Rotary Hammer Tanpa Kord" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Rotary Hammer Tanpa Kord" },
        fennic_RTH_18V34_CF: { name: "RTH 18V-34 CF Pro", description: "Rotary Hammer Tanpa Kord" },
        fennic_RTH_18V36_C: { name: "RTH 18V-36 C Pro", description: "Rotary Hammer Tanpa Kord" },
        talura: { name: "RTH 6-42 C Pro", description: "Tukul Berputar" },
        wistel_QTC_18V30_P: {
          name: "QTC 18V-30 P Pro",
          description: "Pemutar Skru Tanpa Kord (Cuk Tanpa Kunci)",
        },
        wistel_QTC_18V30_PHX: {
          name: "QTC 18V-30 P-HX Pro",
          description: "Pemutar Skru Tanpa Kord (Cuk Heksagon)",
        },
        zandorPlus: { name: "QTA 18V-200 T Pro", description: "Sepana Impak Tanpa Kord" },
        ombrel_QTB: { name: "QTB 18V-125 T Pro", description: "Pemutar Impak Tanpa Kord" },
        ombrel_QTA: { name: "QTA 18V-125 T Pro", description: "Sepana Impak Tanpa Kord" },
        lurit: { name: "QTA 18V-650 T Pro", description: "Sepana Impak Tanpa Kord" },
        noctarin: { name: "QTC 18V-50 E Pro", description: "Pemutar Impak Tanpa Kord" },
      },
    },
  },
  spoken: {
    back: "Kembali",
    close: "Tutup",
    logIn: "Log masuk",
    refresh: "Muat semula",
    options: "Pilihan",
    changePicture: "Tukar gambar",
    changeName: "Tukar nama",
    previousMonth: "Bulan sebelumnya",
    nextMonth: "Bulan seterusnya",
    connected: "Bersambung",
    connectedByOther: "Bersambung dengan telefon lain",
    inRange: "Dalam julat",
    notAvailable: "Tidak tersedia",
    corded: "Berkord",
    newAlerts: "Makluman baharu",
  },
  alerts: {
    socWarning: {
      title: "Bateri hampir habis!",
      content: "Bateri alat mempunyai kurang daripada 20% baki kapasiti.",
    },
    tempWarning: {
      title: "Amaran bateri!",
      content:
        "Suhu bateri pada had kritikal! Untuk memastikan anda boleh terus bekerja, tukar bateri atau cas bateri semasa sebentar. Ini membantu menyejukkan bateri. Apabila paparan alat menjadi hijau, anda boleh terus bekerja. Jika tidak, alat mungkin terpadam.",
    },
    powerPCBATempWarning: {
      title: "Amaran elektronik!",
      content:
        "Suhu elektronik pada had kritikal! Kuasa alat akan dikurangkan untuk mengelakkan kerosakan. Untuk terus bekerja, jalankan alat tanpa beban sebentar sehingga paparan alat menjadi hijau. Ini menunjukkan prestasi penuh telah kembali. Jika tidak, alat mungkin terpadam.",
    },
    socError: {
      title: "Bateri kosong!",
      content: "Bateri perlu dicas atau diganti dengan bateri baharu.",
    },
    tempError: {
      title: "Bateri terlalu panas!",
      content:
        "Alat terpadam untuk mengelakkan kerosakan bateri. Tukar bateri atau cas bateri semasa sebentar untuk terus bekerja dengan kuasa penuh.",
    },
    powerPCBATempError: {
      title: "Elektronik terlalu panas!",
      content:
        "Alat terpadam untuk mengelakkan kerosakan elektronik dalaman. Sebaik sahaja alat dihidupkan semula, gelang hijau di sekeliling paparan menunjukkan anda selamat untuk kembali bekerja.",
      contentNfc:
        "Alat terpadam untuk mengelakkan kerosakan elektronik dalaman. Letakkan alat di tepi dan biarkan sejuk.",
    },
    spindleCleaningDueWarning: {
      title: "Keperluan untuk pembersihan Rahang pengepit!",
      content:
        "Pembersihan rahang pengepit disyorkan! Sila tetapkan semula pengingat selepas selesai.",
    },
    spindleReplacementDueWarning: {
      title: "Keperluan untuk pemeriksaan Rahang pengepit!",
      content:
        "Rahang pengepit dijangka mengalami kehausan kritikal! Anda disyorkan menggantikannya dengan set baharu. Sila tetapkan semula pengingat selepas pemasangan selesai. Anda disyorkan menggunakan rahang pengepit tulen Tavik sahaja untuk prestasi maksimum.",
    },
    spindleStateDueWarning: {
      title: "Rahang pengepit bukan di kedudukan asal/kerja!",
      content:
        "Rahang pengepit tidak berada pada kedudukan asal/kerja kerana keadaan yang tidak dijangka. Sila tekan Suis Pelepas sehingga rahang pengepit kembali ke kedudukan asal/kerja. Jika masalah berterusan, hantar alat ke pusat servis Tavik terdekat untuk pemeriksaan.",
    },
    spindleStateError: {
      title: "Rahang pengepit tersekat!",
      content:
        "Rahang pengepit tersekat kerana keadaan yang tidak dijangka! Anda disyorkan menanggalkan sarung rahang pengepit dan mengeluarkan mandrel yang tersekat. Selepas memasang semula sarung, sila tekan suis pelepas sehingga rahang pengepit kembali ke kedudukan asal/kerja. Jika masalah berterusan, hantar alat ke pusat servis Tavik terdekat untuk pemeriksaan.",
    },
    kickbackError: {
      title: "Kawalan Kickback diaktifkan!",
      content:
        "Alat anda baru sahaja melindungi anda daripada kemungkinan kecederaan. Penderia alat mengesan alat tersekat dan mematikannya.",
    },
    motorTempWarning: {
      title: "Amaran Motor!",
      content:
        "Suhu motor pada had kritikal! Kuasa alat akan dikurangkan untuk mengelakkan kerosakan. Untuk terus bekerja, jalankan alat tanpa beban sebentar sehingga paparan alat menjadi hijau. Ini menunjukkan prestasi penuh telah kembali. Jika tidak, alat mungkin terpadam.",
    },
    motorTempError: {
      title: "Motor Terlalu Panas!",
      content:
        "Alat terpadam untuk mengelakkan kerosakan motor. Letakkan alat di tepi dan biarkan sejuk. Sebaik sahaja alat dihidupkan semula, gelang hijau di sekeliling paparan menunjukkan anda selamat untuk kembali bekerja.",
    },
    restartProtectionError: {
      title: "Mulakan Semula Perlindungan Diaktifkan!",
      content:
        "Alat anda baru sahaja melindungi anda daripada kemungkinan kecederaan. Pastikan alat dimatikan sebelum memasukkan semula bateri atau memalamkan kord kuasa.",
    },
    dropControlDetectionError: {
      title: "Kawalan Jatuh Diaktifkan!",
      content:
        "Alat anda baru sahaja melindungi anda daripada kemungkinan kecederaan. Penderia alat mengesan alat jatuh dan mematikannya.",
    },
    runtimePreWarning: {
      title: "Penyelenggaraan hampir tiba masanya!",
      content: "Sila hantar alat anda untuk penyelenggaraan.",
    },
    runtimeWarning: {
      title: "Penyelenggaraan diperlukan!",
      content: "Sila hantar alat anda untuk penyelenggaraan.",
    },
    cycleDurationError: {
      title: "Pengingatan Istirahat Alat Due!",
      content:
        'Sila rehatkan alat anda mengikut masa rehat yang disyorkan pengeluar atau tetapkan semula pengingat melalui aplikasi dengan menekan butang "Tetap Semula" pada panel Peringatan Istirahat.',
    },
    electronicsAlertsError: {
      title: "Amaran Elektronik!",
      content:
        "Sila hubungi Pusat Servis Tavik jika ralat masih berlaku walaupun alat telah dimatikan dan dihidupkan semula.",
    },
    elvDurationError: {
      title: "Peringatan ELV Harian!",
      content:
        "Anda telah mencapai had penggunaan harian alat ini. Sila jangan gunakannya lagi hari ini, atau minta orang lain mengambil alih tugas.",
    },
    filterCleanWarning: {
      title: "Peringatan Pembersihan Penapis!",
      content:
        "Sila bersihkan penapis habuk yang boleh ditanggalkan, kemudian pasang semula selepas bersih.",
    },
  },
};
