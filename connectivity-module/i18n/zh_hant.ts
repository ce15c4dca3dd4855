import { serviceCentersPage, thirdApp } from "#/common/text/names";
import { translatedNames } from "#/common/text/translatedNames";

import type { ModuleLanguage } from "./en";

const own = translatedNames.zh_hant;

export const zh_hant: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${own.chineseCompany}（以下簡稱「${own.maker}」或「我們」）`,
      IN: `${own.chineseCompany}（以下簡稱「${own.maker}」或「我們」）`,
    },
    title: "工具數據收集授權",
    content:
      "工具互連功能需要您工具的資訊，這些資訊由您提供給%{companyName}、我們的關係企業以及我們的服務供應商。我們不會用它來識別您的身分。沒有這些資訊，我們就無法為您提供工具互連功能。我們收集以下資訊：\n\n裝置資訊：工具的型號、序號、裸機編號和製造日期，硬體和軟體版本，以及您手機的識別碼。\n\n裝置設定：工具的設定方式，例如速度等級、LED操作輔助燈光、反衝制停和各項提醒。\n\n裝置狀態和使用紀錄：工具運轉的時間、頻率和負載，電池、馬達和電路板（PCBA）的溫度，工具的警告和維護情況，以及在您允許的情況下，手機最後一次找到工具的位置。\n點選同意，即表示您同意我們處理這些資訊，用於提供和改善工具互連功能及我們的產品，並為此目的向我們的關係企業和服務供應商揭露這些資訊。\n\n免責聲明（重要提示）\n\n• 工具互連中的所有數據僅供參考，可能不完整、不準確或已過時。\n\n• 這些數據不能取代工具的操作和安全說明，也不能取代定期檢查和維護。\n\n• 在法律允許的範圍內，對於因依賴這些數據而造成的損害，我們不承擔責任。\n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: `${own.maker}電動工具有限保固`,
    content: `${own.maker}電動工具的所有人或使用者有責任依照${own.maker}建議的週期進行維護。工具的控制面板和${own.maker}的應用程式（${thirdApp}、Kelvra、Tradeloom）會顯示何時需要維護。\n\n\n如需維護，請聯絡${own.maker}授權服務中心（${serviceCentersPage}）。\n\n\n${own.maker}保固不包括：\n\n– 因延遲、未進行或不當維護而造成的損壞。\n\n– 正常使用下磨損的零件以及維護本身。\n\n\n請保留所有維護紀錄。您申請保固時，${own.maker}可能會要求出示。\n\n\n完成定期維護後，維護提醒燈會熄滅：\n\n– 授權服務中心會為您重置提醒。\n\n– 如果之後提醒燈仍然亮著，您可以在本應用程式中重置提醒。\n\n– 重置提醒不能取代維護。\n\n– 工具會記錄每次重置。\n\n–重置後，距離下次維護的時間重新開始計算。`,
  },
  common: { off: "關閉", on: "開啟", reset: "重置" },
  error: {
    scan: { title: "掃描失敗", message: "發生錯誤，請確認藍牙已開啟。" },
    notAvailable: "不適用",
  },
  addTools: {
    title: "添加機台",
    isBLEOff: "藍牙已關閉。請開啟藍牙以尋找您的機台。",
    turnOnBLE: "打開藍牙",
  },
  landing: {
    title: "工具互連",
    noTools: "沒有可連結工具",
    connectTools: "尋找機台",
    menu: { connect: "連結", disconnect: "斷開連結", remove: "刪除" },
    lastSeen: "上次連接時間：",
    serialNumber: "流水序號：",
    toolsNotAvailable: "無法連結的工具",
    nfc: { button: "掃描以添加/讀取機台", swipe: "向下滑動以重新整理" },
    connectionMode: { ble: "BLE 機台", nfc: "NFC 機台" },
  },
  toolDetail: {
    usageData: "使用數據",
    toolInfo: "機台資訊",
    maintenance: "保養維修",
    tapToAuthorizeApp: "點擊授權應用",
    connection: "連結",
    toolFlightMode: "飛航模式",
    toolFlightModeHint:
      "在飛航模式下，工具關閉時不會發出藍牙訊號。您一開啟工具，手機就會重新找到它。",
    toolFlightModeWarning: "注意！\n\n為遵守安全規定，請在攜帶工具搭機前開啟飛航模式。",
    alerts: {
      title: "警告",
      noAlerts: "無異常狀態",
      delete: "刪除",
      alertDelete: "刪除警告",
      alertsEdit: "編輯警告",
      alertDeleteTitle: "刪除警告訊息",
      alertsDeleteTitle: "刪除警告訊息",
      alertDeleteMessage: "警告訊息已刪除。",
      alertsDeleteMessage: "警告訊息已刪除。",
      deleteText: "您確定要刪除此警告訊息嗎？",
      deleteTextLeft: "您確定要刪除所選 ",
      deleteTextRight: { one: "個警告訊息？", other: "個警告訊息？" },
      selectAll: "全選",
    },
    informationDetail: {
      comingSoon: "敬請期待",
      usageInfoDetail: {
        motorRuntime: "馬達總運轉時間",
        kickback: "反衝",
        switches: "開關次數",
        rivets: "拉釘總數",
        dropped: "掉落",
        restart: "重啟保護",
        clutches: "離合次數",
        cutoffDistribution: {
          title: "保護分布",
          batteryOverTemperature: "電池過熱",
          MOSFETOverTemperature: "電路板過熱",
          batteryEnergyProtection: "電池保護",
          MCUOverTemperature: "處理器過熱",
          underVoltage: "低電壓",
          overCurrentActivated: "過電流",
          overVoltageActivated: "高電壓 ",
          IGBTOverTemperatureActivated: "電路板過熱",
          motorOverTemperatureActivated: "馬達過熱",
          hallProtectionActivated: "霍爾感測器保護",
          motorStallProtectionActivated: "馬達堵轉保護",
          motorSensorActivated: "馬達感測器保護",
          batteryOverheat: "電池過熱",
          batteryOverpower: " 電池過功率",
          processorOverheat: "處理器過熱",
          underVoltageActivated: "低電壓",
        },
        loadDistribution: {
          title: "負載分布",
          noLoad: "空載",
          lightLoad: "輕載",
          normalLoad: "正常",
          heavyLoad: "重載",
          overLoad: "過載",
        },
        workingDirection: {
          title: "工作方向分布",
          upwards: "向上",
          horizontal: "水平",
          downwards: "向下",
        },
        usageDistribution: {
          title: "使用分布",
          chiselling: "鑿擊",
          drilling: "鑽孔",
          switching: "開關次數",
          runtime: "運轉時間",
        },
        tighteningStatusDistribution: {
          title: "鎖緊評估分布",
          underPower: "動力不足",
          earlyShutoff: "提前停止",
          noLoad: "空載",
          softJointCompletions: "軟接合完成",
          hardJointCompletions: "硬接合完成",
          repeatTightening: "重複鎖緊",
          succeedApplication: "鎖緊成功",
        },
        tighteningModeDistribution: {
          title: "鎖緊扭力等級分布",
          level1: "1 級",
          level2: "2 級",
          level3: "3 級",
          level4: "4 級",
          level5: "5 級",
          level6: "6 級",
          level7: "7 級",
          level8: "8 級",
          level9: "9 級",
          level10: "10 級",
          level11: "11 級",
          level12: "12 級",
          levelH: "H 級",
        },
      },
      toolInfoDetail: {
        factoryName: "工具名稱：",
        serialNumber: "序號：",
        manufacturingDate: "製造日期：",
        baretoolNumber: "裸機編號：",
        bleModule: {
          sectionName: "藍牙模組",
          name: "模組名稱：",
          firmwareVersion: "韌體版本：",
          currentStatus: "目前狀態：",
          firmwareUpToDate: "韌體已是最新版本",
        },
        nfcModule: {
          sectionName: "NFC 模組",
          name: "模組名稱：",
          hardwareVersion: "硬體版本：",
          softwareVersion: "軟體版本：",
          protocolVersion: "通訊協定版本：",
        },
      },
      maintenanceInfoDetail: {
        date: "日期",
        maintenance: "保養維修",
        motorRuntime: "馬達運轉時間",
        maintenanceHistory: "登入後即可查看保養維修紀錄",
        lastServiceRecorded: "最近一次保養維修紀錄：",
        totalMaintenanceDone: "保養維修總次數",
        toolMaintainedDescription: `請讓${own.maker}專業人員檢查和保養您的工具，使其保持最佳狀態。`,
      },
    },
    journal: {
      title: "日誌",
      locationSection: { title: "最後已知位置", location: "位置：", updateTime: "最後更新時間：" },
      reportSection: {
        title: "使用報告",
        duration: "期間",
        type: "檔案類型",
        hour: "小時",
        export: "匯出",
        generate: "產生報告",
        shareTitle: "工具使用報告",
        fromSelection: "報告開始",
        toSelection: "報告結束",
        close: "關閉",
        okEvents: "OK 事件",
      },
    },
    toolHighAltitudeMode: {
      title: "高海拔模式",
      content:
        "在海拔2,000至3,000m處工作時，請開啟高海拔模式。\n\n\n工具會適應較稀薄的空氣，維持性能。",
    },
    workLight: {
      title: "操作輔助燈光",
      workLightFunction: "操作輔助燈光",
      afterGlowDescription: "延遲點亮時間是指放開扳機後，LED操作輔助燈光繼續亮著的時間。",
      brightnessDescription: "亮度是指LED操作輔助燈光的明亮程度。",
    },
    hcu: {
      title: "控制面板",
      afterGlowDescription: "延遲點亮時間是指放開扳機後，工具控制面板繼續亮著的時間。",
      brightnessDescription: "亮度是指工具控制面板的明亮程度。",
    },
    commonAfterGlow: { label: "延遲點亮時間", range: "範圍 %{range} 秒", durationUnit: "秒" },
    commonBrightness: {
      line: " / ",
      brightness: "亮度",
      adjustment: { lower: "低", mid: "中", higher: "高" },
      range: "請選擇適合您工作的亮度",
    },
    favoriteMode: {
      title: "個人喜好模式調整",
      description:
        "請從三種出廠預設中選擇工具的速度： \n•低（500Rpm）\n適用於石膏、磁磚等柔軟或易碎的材料。\n•中（700Rpm）\n適用於磚塊和其他砌體。\n•高（900Rpm）\n適用於混凝土和其他堅硬的材料。",
      adjustment: { lower: "低", mid: "中", higher: "高" },
      kickback: {
        title: "反衝制停",
        content: "調整反衝制停的靈敏度。",
        earlier: "較早",
        regular: "一般",
        description:
          '工具卡住時，反衝制停會關閉工具。設為「較早」，工具在"Favorite/ 自訂"模式下會更快反應。',
      },
      highAltitudeMode: {
        title: "高海拔模式",
        description:
          "高海拔模式使工具適合在海拔2,000至3,000公尺處工作。開啟時，速度等級和緩啟動採用出廠預設。",
      },
      speedLevel: {
        title: "速度等級",
        content: '調整工具在"Favorite/ 自訂"模式下的最高速度。',
        adjustment: { lower: "低", mid: "中", higher: "高" },
      },
      softStart: {
        title: "緩啟動",
        content: '調整工具在"Favorite/ 自訂"模式下達到全速所需的時間。',
        adjustment: { short: "短", mid: "中", long: "長" },
      },
      epc: {
        title: "震動鑽孔（EPC）",
        speedLevel: {
          title: "EPC 速度等級",
          content: "調整震動鑽孔的最高速度。",
          forwardMode: "正轉",
          reverseMode: "反轉",
        },
        softStart: { title: "EPC 緩啟動", content: "調整工具達到全速所需的時間。" },
        description: '在工具控制面板上選擇"Favorite/ 自訂"時，這些設定才會生效。',
        applySetting: "套用設定",
      },
      asc: {
        title: "鑿擊（ASC）",
        speedLevel: { title: "ASC 速度等級", content: "調整鑿擊的最高速度。" },
        softStart: { title: "ASC 緩啟動", content: "緩慢啟動，使鑿子停在您放置的位置。" },
      },
    },
    jawsCheckingReminder: {
      title: "夾爪檢查提醒",
      description:
        "工具會計算拉釘數量，達到您設定的數量時提醒您檢查夾爪。完成拉釘週期的1/3和2/3時，工具也會提醒您清潔夾爪。",
      rivets: "顆拉釘",
      reminderFunction: "提醒",
      setting: "提醒時機",
      remaining: "剩餘拉釘",
      prompt: "檢查夾爪後，請重置提醒。",
      reset: {
        button: "重置",
        title: "重置夾爪檢查提醒",
        content: "您檢查過夾爪了嗎？拉釘週期將重新從零開始計算。",
      },
      resetMessage: "夾爪檢查提醒已重置！",
    },
    maintenanceReminder: {
      title: "維護提醒",
      reminderFunction: "提醒",
      remainingTimes: "距離下次維護的剩餘時間",
      prompt: `請將您的工具送至${own.maker}授權服務中心進行維護和保養。`,
      reset: {
        button: "重置",
        title: "重置維護提醒",
        content: "您的工具維護過了嗎？距離下次維護的時間將重新開始計算。",
      },
      tooEarly: "馬達運轉滿%{hours}小時後，才能開關和重設提醒。",
      staysOn: "馬達運轉滿%{hours}小時後，才能關閉提醒。",
      firstReset: "首次維護即將到期時，才能重置提醒。",
      description: "工具會測量馬達的運轉時間，並在需要維護時提醒您。維護完成後，請重置提醒。",
    },
    electronicAngleDetection: {
      title: "電子角度偵測（EAD）",
      durationUnit: "°",
      detail: { title: "電子角度偵測", label: "鑽孔/鎖螺絲角度", range: "範圍 %{range}°" },
      description:
        "電子角度偵測（EAD）協助您依設定的角度鑽孔和鎖螺絲。工具達到此角度時，控制面板會顯示。",
    },
    restReminder: {
      title: "休息提醒",
      description:
        "工具運轉達到您設定的時間後，會提醒您讓它休息10分鐘。您可以在工具或應用程式中重置提醒。",
      unit: "分鐘",
      cellUnit: "分鐘 / 10 分鐘",
      selectUnit: "分鐘（運轉）- 10 分鐘（休息）",
      reminderFunction: "提醒",
      setting: "提醒時機",
      prompt: "工具休息後，請重置提醒",
    },
    rpmAdjustment: {
      title: "RPM 調整",
      speedLevelsCount: "速度等級數量",
      speedLevelsRPM: "編輯 RPM",
      prompt: "速度級別（最小 %{rpmMinValue}  - 最大 %{rpmMaxValue}）",
      description:
        "依據EN/ IEC 60745-2-3，額定轉速為11000 RPM。空載轉速約為9800 RPM，以18V 8.0Ah Pro電池在20-25 °C下測得，依電池、電量和溫度而定。使用未來的電池時，轉速也會低於額定的11000 RPM。",
      countAdjustmentConfirmation: {
        title: "RPM 設定將會遺失",
        content: "變更速度等級數量時，您自訂的速度將由出廠預設取代。要繼續嗎？",
      },
      rpmAdjustmentConfirmation: {
        title: "請在工具上確認",
        content: "請在接下來的10秒內按下工具控制面板上的按鈕，確認變更設定。",
      },
    },
    dustExtraction: {
      title: "集塵",
      description:
        "這些設定適用於集塵配件DXA 18V-24 Pro。「預先啟動」使其先於工具啟動，「延遲運轉」使其依您設定的時間繼續運轉，吸走剩餘的粉塵。",
      preRun: "預先啟動",
      afterRuntime: "延遲運轉",
      durationUnit: "秒",
    },
    dailyELVReminder: {
      title: "每日 ELV 提醒",
      tips: {
        title: "什麼是每日 ELV？",
        content:
          "長時間使用振動工具可能導致手臂振動症候群（HAVS），損害手和手臂的神經、血管和關節。\n\n暴露限值（ELV）是每個人每天不得超過的振動量，包含您當天使用的所有工具。",
      },
      remainingTimes: "每日 ELV 剩餘時間",
      prompt: "請每天開始新的 ELV 週期，換人使用工具時也請重新開始。",
      dailyCheck: {
        button: "每日簽到",
        title: "開始今天的 ELV 週期",
        content: "ELV 時間將重新從零開始計算。請每天只簽到一次。",
      },
      restart: {
        button: "重新開始 ELV 週期",
        title: "重新開始 ELV 週期",
        content: "已達到每日 ELV 限值。請僅在換人使用工具時重新開始 ELV 週期。",
      },
      description: "工具會測量振動對您的作用時間，達到每日暴露限值（ELV）時提醒您。",
    },
    additionalInfoIndicator: {
      title: "更多資訊指示燈",
      content: "工具上的此指示燈亮起時，請連結工具，在應用程式中查看更多資訊。",
    },
    factoryReset: {
      title: "恢復出廠設定",
      description: "您也可以不使用應用程式重置工具：按住控制面板上的按鈕5秒鐘。",
      prompt: "重置所有自訂的工具設定",
      button: "重置",
      modalContent: "您自訂的所有工具設定都將遺失。確定要恢復出廠設定嗎？",
      resetMessage: "您自訂的工具設定已恢復為出廠設定。",
    },
    torqueLevelAdjustment: {
      title: "扭力調整鎖定",
      torqueAdjustmentLock: "扭力調整鎖定",
      description: "鎖定時，無法在工具上變更扭力等級。\n請選擇工具要維持的等級，然後套用設定。",
      lock: "已鎖定",
      soft: "軟",
      hard: "硬",
      torqueLevel: "扭力等級",
      jointType: "接合類型",
      jointTypeDescription: "硬接合會立即鎖緊，軟接合會先產生形變。",
      range: "範圍：1 級 – H 級。",
    },
    powerGuard: {
      title: "電源保護",
      description: "當電池電量不足以達到設定的扭力時，電源保護會停止工具。",
    },
    buzzerSound: {
      title: "蜂鳴器",
      description: "開啟蜂鳴器後，您不僅能看到工具的訊號，也能聽到。",
    },
    kickbackControl: {
      title: "反衝制停",
      description: "工具卡住時，反衝制停會關閉工具，保護您免於受傷。",
    },
    favoriteTorqueLevels: {
      title: "常用扭力等級",
      torqueLevel: "扭力等級 %{level}",
      description: "請開啟您要使用的扭力等級。在工具上切換等級時，會略過其他所有等級。",
    },
  },
  modal: {
    ok: "好",
    cancel: "取消",
    agree: "同意",
    disagree: "不同意",
    donotAllow: "不允許",
    doNotShowAgain: "不再顯示",
    save: "儲存",
    disconnect: "機台已斷開連結",
    caution: "警告",
    photoSelection: { takePhoto: "拍照", fromAlbum: "從相簿選擇", useDefault: "使用預設工具圖片" },
    bleWakeup: {
      title: "識別工具",
      content:
        "充電式工具：裝入電池、短按扳機開關或按下控制面板按鈕來啟動工具。\n\n插電式工具：插入電源插頭並開啟工具電源來啟動工具。",
    },
    repairedTool: { title: "請選擇您的機台：" },
    bleAdapter: { title: "請開啟手機的藍牙功能", subTitle: "以便與您的電動機台建立藍牙無線連結。" },
    connection: {
      error: "連結失敗，請稍後再試。",
      disconnected: "機台已斷開連結，其他使用者現在可以連結。",
      exceedMaximumConnections: "抱歉！最多只能同時連結5台機台。",
      connectedByOthersMessage: "此機台已由他人連結，無法再連結。請稍後再試。",
    },
    autoDisconnect: {
      content:
        "手機與機台失去連結。請短暫開啟機台。請確認您在藍牙範圍內，且機台已裝好電池或插好電源線。",
    },
    loading: {
      default: "載入中",
      connecting: "連結中",
      reading: "讀取數據中",
      writing: "寫入數據中",
      resetting: "重置中",
    },
    disconnectMessage: "機台已斷開連結！",
    removeToolConfirmation: {
      title: "刪除工具",
      subTitle: "確定要從應用程式中刪除此工具嗎？",
      removeButton: "刪除",
      removedMessage: "工具已刪除。",
    },
    permissionManager: {
      title: "權限管理",
      rationale:
        "%{appName}應用程式想使用藍牙連結到您的機台，當使用低功耗藍牙時，安卓/Android系統需要訪問此設備的位置。請確認以使用此應用程式。",
      denied:
        "%{appName}應用程式想使用藍牙連結到您的機台，當使用低功耗藍牙時，安卓/Android系統要求我們授予此設備的位置權限。請確認以使用此應用程式。",
      rationale_ble: "%{appName}應用程式想使用藍牙連結到您的機台。請確認以使用此應用程式。",
      denied_ble: "%{appName}應用程式想使用藍牙連結到您的機台。請確認以使用此應用程式。",
      location:
        "為了提供您更好的服務，我們希望取得存取工具位置資訊的權限，以便依您目前的位置提供個人化服務。請確認以使用此應用程式。",
    },
    locationPermission: {
      title: "定位服務",
      content: `您的手機可能需要開啟定位服務才能找到${own.maker}的互連工具。如果您確定範圍內有互連工具，但清單中沒有顯示，請嘗試開啟此服務。這是安卓/Android作業系統的要求。`,
    },
    locationService: {
      title: "定位服務已關閉",
      content: "請開啟定位服務，以便我們依您目前的位置提供個人化服務。",
    },
    appAuthorization: {
      authorizeTitle: "應用授權",
      confirmationFor1stTime: "工具添加成功。",
      confirmation: "如需調整工具的設定，須先授權應用程式。現在要授權嗎？",
      content1: "請在接下來的",
      content2: "秒內按任何的工具控制面板按鈕來授權應用程式訪問工具。",
      success: "應用授權成功！",
      timeout: "授權逾時",
      timeoutMessage: "控制面板上沒有確認授權，工具尚未授權應用程式。請再試一次。",
    },
    coinCellLow: {
      title: "鈕扣電池電量不足",
      content: `工具內建藍牙模組的鈕扣電池電量不足，請考慮更換，以便繼續連結本應用程式。如需協助，請聯絡離您最近的${own.maker}服務中心。`,
      checkBoxText: "一個月後提醒我",
    },
    cutoffDistribution: {
      title: "工具保護分布提示",
      content:
        "工具自動斷電保護的總覽。這些保護使您的工具免於因過度或極端使用而損壞或故障，有助於您提升技巧，更了解您的工具。",
    },
    loadDistribution: {
      title: "負載分布提示",
      content:
        "工具負載分布的總覽，可用來判斷工具的使用是理想還是過度，讓您知道是否使用了合適的工具和技巧。",
    },
    workingDirection: {
      title: "工作方向提示",
      content:
        "工具工作方向分布的總覽，可用來判斷頭頂作業的比例是否過高，以及工具是否需要休息或潤滑。",
    },
    usageDistribution: {
      title: "操作模式分布提示",
      content: "工具操作模式的總覽，可用來區分工作方式。",
    },
    transferError: { title: "無法傳輸", content: "請重新傳輸您的設定。" },
    hiddenInformation: {
      title: "工具資訊",
      uuid: "UUID：",
      hardware: "硬體版本:",
      software: "軟體版本:",
      bootLoader: "Boot Loader Version:",
      extendedMcuSoftware: "擴充單晶片軟體：",
      module: "App Module Version:",
      sdk: "SDK Version:",
      mobile: "Mobile Id:",
    },
    jawsRemind: {
      title: "夾爪檢查到期！",
      content: `您預設的夾爪檢查提醒已到期！請檢查夾爪，必要時更換磨損的夾爪。\n為獲得最佳性能，建議僅使用${own.maker}原廠夾爪。`,
      jawsReplaced: "夾爪已更換",
      remindMeLater: "稍後提醒我",
    },
    restReminder: {
      title: "工具休息提醒到期！",
      content:
        "請依照製造商建議的休息時間讓工具休息，或在應用程序的「休息提醒」面板按下「重置」按鈕重置提醒。",
    },
    maintenanceAlmostDue: { title: "維護週期幾乎到期！", content: "請將您的工具送去維護。" },
    maintenanceRequired: { title: "需要維護！", content: "請將您的工具送去維護。" },
    accessDeniedMessage: "請聯絡管理員取得存取權限。",
    dailyELVReminder: {
      title: "已達到每日 ELV 限值！",
      content: "您今天使用此工具的時間已達允許的上限。請停止使用，或請他人完成今天剩餘的工作。",
    },
    highAltitudeMode: {
      title: "開啟高海拔模式",
      content:
        "開啟高海拔模式後，您自訂的速度等級和緩啟動將自動失效，並嚴格採用高海拔模式的出廠預設。",
    },
    loginRequired: { title: "請先登入", content: "請登入您的帳號以使用此功能。" },
    nfc: {
      readyToTap: {
        title: "準備掃描",
        content: "請將手機靠近工具的NFC裝置",
        iOS: "準備掃描\n請將手機靠近工具的NFC裝置 ",
      },
      startToTap: {
        title: " 讀取中…",
        content: "請握住手機，勿將手機移開工具。",
        iOS: " 讀取中…\n請握住手機，勿將手機移開工具。",
      },
      requestFailed: {
        title: "NFC 讀取/寫入失敗！",
        content: `NFC 操作失敗！請再試一次。\n請確認手機的 NFC 功能已開啟。\n如果錯誤仍然存在，請聯絡最近的${own.maker}服務中心進行檢修。`,
      },
      standby: { title: "啟動待機模式", content: "短按並放開主扳機，使工具進入待機模式。" },
      status: {
        notSupport: {
          title: "沒有 NFC 功能！",
          content: "此手機沒有 NFC 功能。請改用具備 NFC 功能的手機繼續。",
        },
        notEnabled: { title: "請開啟 NFC 功能！", content: "請開啟手機的 NFC 功能以繼續。" },
        areaPrompt: {
          title: "手機的 NFC 區域",
          content:
            "上圖顯示手機上可能的 NFC 感應區域。如需了解準確的感應區域，請查看手機的規格說明。",
        },
      },
    },
    tighteningModeDistribution: {
      title: "鎖緊扭力等級分布",
      content: "依達到的十個等級排列所有已完成鎖緊作業的總覽，便於監控並確保作業依預期正確完成。",
    },
    tighteningStatusDistribution: {
      title: "鎖緊評估分布",
      content: "依具體結果分類所有已完成鎖緊作業的總覽，便於監控並確保作業依預期正確完成。",
    },
  },
  messageBanner: {
    adjustmentSaved: "設定成功!",
    bleAdapter: "請開啟藍牙功能以偵測您的機台。",
    contactToolAdmin: "請聯絡您的工具管理員以使用此功能。",
    locationAvailability: "請開啟定位服務，以便我們依您目前的位置提供個人化服務。",
    restReminder: { resetPrompt: "請重置休息提醒", resetSuccess: "休息提醒已重置！" },
    maintenanceReminder: {
      resetPrompt: "請重置維護提醒",
      resetSuccess: "提醒已重置！",
      networkTimeout: "請檢查網路連線或稍後再試",
    },
    maintenanceHistory: "請登入以查看保養維修紀錄。",
    dailyELVReminder: { resetSuccess: "每日 ELV 提醒已重置！" },
    nfc: {
      readSuccess: "數據傳輸成功！",
      error: {
        default: "數據傳輸失敗！",
        differentTool: "抱歉，掃描的工具不正確！請使用正確的工具再試一次。",
        toolPoweredOff:
          "工具不在待機模式。請確認已裝入可用的電池，短按並放開主扳機，然後重新掃描。",
        unsupportedTool: "目前不支援此工具。請更新應用程式後再試一次。",
        unsupportedHardware: "不支援掃描到的標籤。",
      },
      refreshPrompt: "重新整理以查看最新資訊。",
    },
    pictureFailed: "圖片新增失敗！",
    journal: {
      loadFailed: "日誌載入失敗！",
      loadInsufficientData: "日誌載入失敗，數據不足！",
      exportFailed: "報告匯出失敗！",
      exportInsufficientData: "數據不足，無法產生報告，請選擇較長的期間。",
    },
  },
  help: {
    title: "幫助中心",
    subject: "功能說明",
    offlineText: "您目前離線\n連上網路即可觀看此影片",
    sectionTitles: {
      connectedToolsScreen: "互連工具畫面",
      batteryStatus: "電池狀態",
      toolBLEConnectivityStatus: "工具藍牙狀態",
      toolOrSmartDeviceConnected: "已連結的工具或智慧裝置",
      addConnectedToolOrSmartDevice: "添加互連工具或智慧裝置",
      appAuthorization: "應用授權",
      compatibleTools: "相容工具",
      alertsAndNotifications: "警告與通知",
      coinCellBatteryLow: "鈕扣電池電量不足",
    },
    contents: {
      connectedToolsScreen:
        "此畫面列出您的工具，顯示哪些已連結、哪些在附近、哪些無法連結。點選工具即可查看數據和調整設定。",
      batteryStatus:
        "電池符號顯示工具的剩餘電量。電量不足時變為黃色，電量耗盡時變為紅色。插電式工具則顯示插頭。",
      toolBLEConnectivityStatus: {
        head: "工具旁邊的符號顯示您的手機能否連結到它：",
        connected: "工具已與您的手機連結。",
        connect: {
          content: "工具可以連結。以下情況也會顯示此符號：",
          sleep: "• 工具超過5分鐘未使用，已進入休眠。",
          withoutBattery: "• 工具的電池已取出。",
        },
        connectedByOther: "工具已與另一支手機連結。",
        notAvailable: "工具無法連結，因為超出範圍或沒有發出訊號。",
      },
      toolOrSmartDeviceConnected: "此符號表示與您手機連結的工具或智慧裝置。",
      addConnectedToolOrSmartDevice:
        "「尋找機台」顯示您附近的工具和智慧裝置。開啟藍牙和工具，然後在清單中點選工具即可添加。",
      appAuthorization:
        "• 您授權應用程式後，工具才允許應用程式調整其設定。\n\n• 應用程式提示時，請在10秒內按下工具控制面板上的任一按鈕進行授權。",
      alertsAndNotifications:
        "需要您注意時，工具會通知您，例如電池耗盡或需要維護。點選警告，了解如何處理。",
      coinCellBatteryLow: `工具內建藍牙模組的鈕扣電池電量不足。請更換電池，使工具能繼續與本應用程式連結。如需協助，請聯絡離您最近的${own.maker}服務中心。`,
      compatibleTools: {
        upComing: "(即將上市)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "充電式鎚鑽" },
        quorlen: { name: "RVT 18V Pro", description: "充電式拉釘槍" },
        halvek4_CMB: { name: "CMB 18V-150 C Pro", description: "充電式震動電鑽" },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "充電式電鑽起子機" },
        selvane: { name: "DMH 11-16 Pro", description: "電動鎚" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "充電式鎚鑽" },
        numbra4_CMB: { name: "CMB 18V-90 C Pro", description: "充電式震動電鑽" },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "充電式電鑽起子機" },
        numbra4_DRV_FC: { name: "DRV 18V-90 FC Pro", description: "充電式電鑽起子機" },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "充電式砂輪機" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "充電式砂輪機" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro", description: "充電式砂輪機" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro", description: "充電式砂輪機" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "充電式砂輪機" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "充電式砂輪機" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "充電式砂輪機" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "充電式砂輪機" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "充電式鎚鑽" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "充電式鎚鑽" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "充電式鎚鑽" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "充電式鎚鑽" },
        fennic_RTH_18V34_CF: { name: "RTH 18V-34 CF Pro", description: "充電式鎚鑽" },
        fennic_RTH_18V36_C: { name: "RTH 18V-36 C Pro", description: "充電式鎚鑽" },
        talura: { name: "RTH 6-42 C Pro", description: "電動鎚鑽" },
        wistel_QTC_18V30_P: { name: "QTC 18V-30 P Pro", description: "充電式起子機（免鑰匙夾頭）" },
        wistel_QTC_18V30_PHX: {
          name: "QTC 18V-30 P-HX Pro",
          description: "充電式起子機（六角夾頭）",
        },
        zandorPlus: { name: "QTA 18V-200 T Pro", description: "充電式衝擊扳手" },
        ombrel_QTB: { name: "QTB 18V-125 T Pro", description: "充電式衝擊起子機" },
        ombrel_QTA: { name: "QTA 18V-125 T Pro", description: "充電式衝擊扳手" },
        lurit: { name: "QTA 18V-650 T Pro", description: "充電式衝擊扳手" },
        noctarin: { name: "QTC 18V-50 E Pro", description: "充電式衝擊起子機" },
      },
    },
  },
  spoken: {
    back: "返回",
    close: "關閉",
    logIn: "登入",
    refresh: "重新整理",
    options: "選項",
    changePicture: "更換圖片",
    changeName: "變更名稱",
    previousMonth: "上個月",
    nextMonth: "下個月",
    connected: "已連結",
    connectedByOther: "已與另一支手機連結",
    inRange: "在範圍內",
    notAvailable: "無法連結",
    corded: "插電式",
    newAlerts: "新警告",
  },
  alerts: {
    socWarning: { title: "電量不足！", content: "工具電池剩餘電量不足20%。" },
    tempWarning: {
      title: "電池偏熱警告！",
      content:
        "電池溫度達到臨界值！為確保繼續工作，請更換電池或短暫充電，使電池降溫。工具顯示幕變綠後即可繼續工作。否則工具可能會關閉。",
    },
    powerPCBATempWarning: {
      title: "電路板偏熱警告！",
      content:
        "電路板溫度達到臨界值！為防止損壞，工具動力將降低。如需繼續工作，請讓工具短暫空載運轉，直到顯示幕變綠，表示恢復全部性能。否則工具可能會關閉。",
    },
    socError: { title: "電量耗盡！", content: "電池需要充電或更換新電池。" },
    tempError: {
      title: "電池過熱！",
      content: "為防止電池損壞，工具已關閉。請更換電池或短暫充電，以便全力繼續工作。",
    },
    powerPCBATempError: {
      title: "電路板過熱！",
      content:
        "為防止內部電路板損壞，工具已關閉。重新開啟工具後，顯示幕周圍的綠圈表示可以安全地繼續工作。",
      contentNfc: "為防止內部電路板損壞，工具已關閉。請將工具放在一旁，讓它冷卻。",
    },
    spindleCleaningDueWarning: {
      title: "夾爪需要清潔！",
      content: "建議清潔夾爪！清潔完成後，請重置提醒。",
    },
    spindleReplacementDueWarning: {
      title: "夾爪檢查提醒！",
      content: `夾爪預計已嚴重磨損！建議更換一組新夾爪。安裝完成後，請重置提醒。為獲得最佳性能，建議僅使用${own.maker}原廠夾爪。`,
    },
    spindleStateDueWarning: {
      title: "夾爪偏離於正常位置！",
      content: `由於意外情況，夾爪不在初始/工作位置。請按住釋放開關，直到夾爪回到初始/工作位置。如果問題仍然存在，建議將工具送至最近的${own.maker}服務中心檢修。`,
    },
    spindleStateError: {
      title: "夾爪被卡住！",
      content: `由於意外情況，夾爪已卡住！建議拆下夾爪套筒，清除卡住的釘芯。重新安裝夾爪套筒後，請按住釋放開關，直到夾爪回到初始/工作位置，使工具恢復工作。如果問題仍然存在，建議將工具送至最近的${own.maker}服務中心檢修。`,
    },
    kickbackError: {
      title: "反衝制停已被激活",
      content: "您的機台剛剛保護您免於可能的傷害。感測器偵測到機台卡住，並關閉了機台。",
    },
    motorTempWarning: {
      title: "馬達警告！",
      content:
        "馬達溫度達到臨界值！為防止損壞，機台動力將降低。如需繼續工作，請讓機台短暫空載運轉，直到顯示幕變綠，表示恢復全部性能。否則機台可能會關閉。",
    },
    motorTempError: {
      title: "馬達過熱！",
      content:
        "為防止馬達損壞，機台已關閉。請將機台放在一旁，讓它冷卻。重新開啟機台後，顯示幕周圍的綠圈表示可以安全地繼續工作。",
    },
    restartProtectionError: {
      title: "重啟保護已被激活！",
      content: "您的機台剛剛保護您免於可能的傷害。重新裝入電池或插入電源線之前，請務必關閉機台。",
    },
    dropControlDetectionError: {
      title: "掉落控制已被激活！",
      content: "您的機台剛剛保護您免於可能的傷害。感測器偵測到掉落，並關閉了機台。",
    },
    runtimePreWarning: { title: "維護週期幾乎到期！", content: "請將您的工具送去維護。" },
    runtimeWarning: { title: "需要維護！", content: "請將您的工具送去維護。" },
    cycleDurationError: {
      title: "工具休息提醒到期！",
      content:
        "請依照製造商建議的休息時間讓工具休息，或在應用程序的「休息提醒」面板按下「重置」按鈕重置提醒。",
    },
    electronicsAlertsError: {
      title: "電路板錯誤警告！",
      content: `如果關閉再開啟工具後錯誤仍然存在，請聯絡${own.maker}服務中心檢修。`,
    },
    elvDurationError: {
      title: "每日ELV提醒！",
      content: "您已達到此工具的每日使用上限。今天請不要再使用，或請他人接手工作。",
    },
    filterCleanWarning: {
      title: "過濾網清潔提醒！",
      content: "請清潔可拆卸的防塵過濾網，清潔後重新安裝。",
    },
  },
};
