import { serviceCentersPage, thirdApp } from "#/common/text/names";
import { translatedNames } from "#/common/text/translatedNames";

import type { ModuleLanguage } from "./en";

const own = translatedNames.zh;

export const zh: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: own.chinaEdition },
  termsAndConditions: {
    company: {
      default: `${own.chineseCompany}（“${own.maker}”或“我们”）`,
      IN: `${own.chineseCompany}（“${own.maker}”或“我们”）`,
    },
    title: "工具数据收集许可",
    content:
      "工具互连功能需要您工具的信息，这些信息由您提供给%{companyName}和我们的关联公司以及我们的服务提供商。我们不会用它来识别您的身份。没有这些信息，我们无法为您提供工具互连功能。\n我们收集以下信息：\n\n设备信息：工具的型号、序列号、裸机号和生产日期，硬件和软件版本，以及您手机的标识符。\n\n设备设置：工具的设置方式，例如速度等级、LED辅助灯光、反扭保护和各项提醒。\n\n设备状态和使用记录：工具运行的时长、频率和负载，电池、马达和电路板（PCBA）的温度，工具的警告和维护情况，以及在您允许的情况下，手机最后一次发现工具的位置。\n\n点击同意，即表示您同意我们处理这些信息，用于提供和改进工具互连功能及我们的产品，并为此目的向我们的关联公司和服务提供商披露这些信息。\n\n免责声明（重要提示）\n\n• 工具互连中的所有数据仅供参考，可能不完整、不准确或已过时。\n\n• 这些数据不能代替工具的操作和安全说明，也不能代替定期检查和维护。\n\n• 在法律允许的范围内，对于因依赖这些数据而造成的损失，我们不承担责任。\n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: `${own.maker}电动工具有限保修`,
    content: `${own.maker}电动工具的所有者或使用者有责任按照${own.maker}建议的周期进行维护。工具的控制面板和${own.maker}的应用（${thirdApp}、Kelvra、Tradeloom）会显示何时需要维护。\n\n\n如需维护，请联系${own.maker}授权的售后服务网点（${serviceCentersPage}）。\n\n\n${own.maker}保修不包括：\n\n– 因维护延迟、缺失或不当而造成的损坏。\n\n– 正常使用中磨损的零件以及维护本身。\n\n\n请保留所有维护记录。您申请保修时，${own.maker}可能会要求出示。\n\n\n完成计划维护后，维护提醒灯会熄灭：\n\n– 授权的售后服务网点会为您重置提醒。\n\n– 如果之后提醒灯仍然亮着，您可以在本应用中重置提醒。\n\n– 重置提醒不能代替维护。\n\n– 工具会记录每次重置。\n\n– 重置后，距离下次维护的时间重新开始计算。`,
  },
  common: { off: "关闭", on: "开启", reset: "重置" },
  error: {
    scan: { title: "扫描错误", message: "发生错误，请确认蓝牙适配器已打开。" },
    notAvailable: "不可用",
  },
  addTools: {
    title: "添加工具",
    isBLEOff: "蓝牙已关闭。请打开蓝牙以查找您的工具。",
    turnOnBLE: "打开蓝牙",
  },
  landing: {
    title: "工具互连",
    noTools: "没有可连接工具",
    connectTools: "获取工具",
    menu: { connect: "连接", disconnect: "断开连接", remove: "删除" },
    lastSeen: "上次连接时间：",
    serialNumber: "序列号：",
    toolsNotAvailable: "无法连接的工具",
    nfc: { button: "扫描以添加/读取工具", swipe: "下拉刷新" },
    connectionMode: { ble: "BLE 工具", nfc: "NFC 工具" },
  },
  toolDetail: {
    usageData: "使用数据",
    toolInfo: "工具信息",
    maintenance: "维护",
    tapToAuthorizeApp: "点击授权应用",
    connection: "连接",
    toolFlightMode: "飞行模式",
    toolFlightModeHint:
      "在飞行模式下，工具关闭时不会发出蓝牙信号。您一打开工具，手机就会重新找到它。",
    toolFlightModeWarning: "注意！\n\n为遵守安全规定，请在携带工具乘坐飞机之前打开飞行模式。",
    alerts: {
      title: "警告",
      noAlerts: "安然无事",
      delete: "删除",
      alertDelete: "删除警告",
      alertsEdit: "编辑警告",
      alertDeleteTitle: "删除警告消息",
      alertsDeleteTitle: "删除警告消息",
      alertDeleteMessage: "警告消息已删除。",
      alertsDeleteMessage: "警告消息已删除。",
      deleteText: "您确定要删除此警告消息吗？",
      deleteTextLeft: "您确定要删除所选的 ",
      deleteTextRight: { one: "个警告信息？", other: "个警告信息？" },
      selectAll: "全选",
    },
    informationDetail: {
      comingSoon: "敬请期待",
      usageInfoDetail: {
        motorRuntime: "马达总运行时间",
        kickback: "反扭",
        switches: "开关次数",
        rivets: "铆钉总数",
        dropped: "跌落",
        restart: "重启保护",
        clutches: "离合次数",
        cutoffDistribution: {
          title: "保护分布",
          batteryOverTemperature: "电池过热",
          MOSFETOverTemperature: "电路板过热",
          batteryEnergyProtection: "电池保护",
          MCUOverTemperature: "处理器过热",
          underVoltage: "电压过低",
          overCurrentActivated: "过电流",
          overVoltageActivated: "过电压",
          IGBTOverTemperatureActivated: "电路板过热",
          motorOverTemperatureActivated: "马达过热",
          hallProtectionActivated: "霍尔传感器保护",
          motorStallProtectionActivated: "马达堵转保护",
          motorSensorActivated: "马达传感器保护",
          batteryOverheat: "电池过热",
          batteryOverpower: "电池过载",
          processorOverheat: "处理器过热",
          underVoltageActivated: "电压过低",
        },
        loadDistribution: {
          title: "负载分布",
          noLoad: "空载",
          lightLoad: "轻载",
          normalLoad: "正常",
          heavyLoad: "重载",
          overLoad: "过载",
        },
        workingDirection: {
          title: "工作方向分布",
          upwards: "向上",
          horizontal: "水平",
          downwards: "向下",
        },
        usageDistribution: {
          title: "使用分布",
          chiselling: "凿击",
          drilling: "钻孔",
          switching: "开关次数",
          runtime: "运行时间",
        },
        tighteningStatusDistribution: {
          title: "拧紧评估分布",
          underPower: "功率不足",
          earlyShutoff: "提前关闭",
          noLoad: "空载",
          softJointCompletions: "软连接完成",
          hardJointCompletions: "硬连接完成",
          repeatTightening: "重复拧紧",
          succeedApplication: "拧紧成功",
        },
        tighteningModeDistribution: {
          title: "拧紧扭矩等级分布",
          level1: "等级 1",
          level2: "等级 2",
          level3: "等级 3",
          level4: "等级 4",
          level5: "等级 5",
          level6: "等级 6",
          level7: "等级 7",
          level8: "等级 8",
          level9: "等级 9",
          level10: "等级 10",
          level11: "等级 11",
          level12: "等级 12",
          levelH: "等级 H",
        },
      },
      toolInfoDetail: {
        factoryName: "工具名称：",
        serialNumber: "序列号：",
        manufacturingDate: "生产日期：",
        baretoolNumber: "裸机号：",
        bleModule: {
          sectionName: "蓝牙模块",
          name: "模块名称：",
          firmwareVersion: "固件版本：",
          currentStatus: "当前状态：",
          firmwareUpToDate: "固件已是最新",
        },
        nfcModule: {
          sectionName: "NFC 模块",
          name: "模块名称：",
          hardwareVersion: "硬件版本：",
          softwareVersion: "软件版本：",
          protocolVersion: "协议版本：",
        },
      },
      maintenanceInfoDetail: {
        date: "日期",
        maintenance: "维护",
        motorRuntime: "马达运行时间",
        maintenanceHistory: "登录后查看维护记录",
        lastServiceRecorded: "最近一次维护记录：",
        totalMaintenanceDone: "维护总次数",
        toolMaintainedDescription: `请让${own.maker}专业人员检查和维护您的工具，使其保持最佳状态。`,
      },
    },
    journal: {
      title: "日志",
      locationSection: { title: "最后已知位置", location: "位置:", updateTime: "最后更新时间:" },
      reportSection: {
        title: "使用报告",
        duration: "时间段",
        type: "文件类型",
        hour: "小时",
        export: "导出",
        generate: "生成报告",
        shareTitle: "工具使用报告",
        fromSelection: "报告开始",
        toSelection: "报告结束",
        close: "关闭",
        okEvents: "正常事件",
      },
    },
    toolHighAltitudeMode: {
      title: "高海拔模式",
      content:
        "在海拔2,000至3,000米处工作时，请打开高海拔模式。\n\n\n工具会适应较稀薄的空气，保持性能。",
    },
    workLight: {
      title: "操作辅助灯光",
      workLightFunction: "操作辅助灯光",
      afterGlowDescription: "灯亮时间是指松开扳机后LED操作辅助灯光继续亮着的时间。",
      brightnessDescription: "亮度是指LED操作辅助灯光的明亮程度。",
    },
    hcu: {
      title: "控制面板",
      afterGlowDescription: "灯亮时间是指松开扳机后工具控制面板继续亮着的时间。",
      brightnessDescription: "亮度是指工具控制面板的明亮程度。",
    },
    commonAfterGlow: { label: "界面灯亮时间", range: "范围 %{range} 秒", durationUnit: "秒" },
    commonBrightness: {
      line: " / ",
      brightness: "亮度",
      adjustment: { lower: "暗", mid: "中", higher: "亮" },
      range: "请选择适合您工作的亮度",
    },
    favoriteMode: {
      title: "个人喜好模式调整",
      description: "请选择适合您工况的速度。",
      adjustment: { lower: "低", mid: "中", higher: "高" },
      kickback: {
        title: "反扭控制",
        content: "调整反扭控制的灵敏度。",
        earlier: "更早",
        regular: "常规",
        description:
          "工具卡住时，反扭控制会关闭工具。设为“更早”，工具在“Favorite”模式下会更快反应。",
      },
      highAltitudeMode: {
        title: "高海拔模式",
        description:
          "高海拔模式使工具适合在海拔2,000至3,000米处工作。打开时，速度等级和软启动采用出厂预设。",
      },
      speedLevel: {
        title: "速度等级",
        content: "调整工具“Favorite”模式下的最高速度。",
        adjustment: { lower: "低", mid: "中", higher: "高" },
      },
      softStart: {
        title: "软启动",
        content: "调整工具在“Favorite”模式下达到全速所需的时间。",
        adjustment: { short: "短", mid: "中", long: "长" },
      },
      epc: {
        title: "锤钻（EPC）",
        speedLevel: {
          title: "EPC 速度等级",
          content: "调整锤钻的最高速度。",
          forwardMode: "前进模式",
          reverseMode: "回退模式",
        },
        softStart: { title: "EPC 软启动", content: "调整工具达到全速所需的时间。" },
        description: "在工具控制面板上选择“Favorite”时，这些设置生效。",
        applySetting: "应用设置",
      },
      asc: {
        title: "凿击（ASC）",
        speedLevel: { title: "ASC 速度等级", content: "调整凿击的最高速度。" },
        softStart: { title: "ASC 软启动", content: "缓慢启动，使凿子停留在您放置的位置。" },
      },
    },
    jawsCheckingReminder: {
      title: "夹爪检查提醒",
      description:
        "工具会计算铆钉数量，达到您设定的数量时提醒您检查夹爪。完成铆接周期的1/3和2/3时，工具还会提醒您清洁夹爪。",
      rivets: "铆钉",
      reminderFunction: "提醒",
      setting: "提醒时间",
      remaining: "剩余铆钉",
      prompt: "检查夹爪后，请重置提醒。",
      reset: {
        button: "重置",
        title: "重置夹爪检查提醒",
        content: "您检查过夹爪了吗？铆接周期将重新从零开始计算。",
      },
      resetMessage: "夹爪检查提醒已重置！",
    },
    maintenanceReminder: {
      title: "维护提醒",
      reminderFunction: "提醒",
      remainingTimes: "距离下次维护的剩余时间",
      prompt: `请将您的工具送到${own.maker}授权服务中心进行维护和保养。`,
      reset: {
        button: "重置",
        title: "重置维护提醒",
        content: "您的工具维护过了吗？距离下次维护的时间将重新开始计算。",
      },
      tooEarly: "马达运行满%{hours}小时后，才能开关和重置提醒。",
      staysOn: "马达运行满%{hours}小时后，才能关闭提醒。",
      firstReset: "首次维护即将到期时，才能重置提醒。",
      description: "工具会测量马达的运行时间，并在需要维护时提醒您。维护完成后，请重置提醒。",
    },
    electronicAngleDetection: {
      title: "电子角度检测（EAD）",
      durationUnit: "°",
      detail: { title: "电子角度检测", label: "钻孔/拧螺丝角度", range: "范围 %{range}°" },
      description:
        "电子角度检测（EAD）帮助您按照设定的角度钻孔和拧螺丝。工具达到此角度时，控制面板会显示。",
    },
    restReminder: {
      title: "休息提醒",
      description:
        "工具运行达到您设定的时间后，会提醒您让它休息10分钟。您可以在工具或应用中重置提醒。",
      unit: "分钟",
      cellUnit: "分钟 / 10 分钟",
      selectUnit: "分钟（操作）- 10 分钟（休息）",
      reminderFunction: "提醒",
      setting: "提醒时间",
      prompt: "工具休息后，请重置提醒",
    },
    rpmAdjustment: {
      title: "RPM 调整",
      speedLevelsCount: "速度等级数量",
      speedLevelsRPM: "编辑 RPM",
      prompt: "速度级别（最小 %{rpmMinValue}  - 最大 %{rpmMaxValue}）",
      description:
        "根据EN / IEC 60745-2-3，额定转速为11000 RPM。空载转速约为9800 RPM，使用18V 8.0Ah Pro电池在20-25 °C下测得，取决于电池、电量和温度。使用将来的电池时，转速也将低于额定的11000 RPM。",
      countAdjustmentConfirmation: {
        title: "RPM 设置将丢失",
        content: "更改速度等级数量时，您自定义的速度将被出厂预设取代。要继续吗？",
      },
      rpmAdjustmentConfirmation: {
        title: "请在工具上确认",
        content: "请在接下来的10秒内按下工具控制面板上的按钮，确认更改设置。",
      },
    },
    dustExtraction: {
      title: "吸尘",
      description:
        "这些设置适用于吸尘附件DXA 18V-24 Pro。“预启动”使其先于工具启动，“延时运行”使其按您设定的时间继续运行，吸走剩余的灰尘。",
      preRun: "预启动",
      afterRuntime: "延时运行",
      durationUnit: "秒",
    },
    dailyELVReminder: {
      title: "每日 ELV 提醒",
      tips: {
        title: "什么是每日 ELV？",
        content:
          "长时间使用振动工具可能导致手臂振动综合征（HAVS），损害手和手臂的神经、血管和关节。\n\n暴露限值（ELV）是一个人每天不得超过的振动量，适用于您当天使用的所有工具。",
      },
      remainingTimes: "每日 ELV 剩余时间",
      prompt: "请每天开始新的 ELV 循环，换人使用工具时也请重新开始。",
      dailyCheck: {
        button: "每日签到",
        title: "开始今天的 ELV 循环",
        content: "ELV 时间将重新从零开始计算。请每天只签到一次。",
      },
      restart: {
        button: "重新启动 ELV 循环",
        title: "重新启动 ELV 循环",
        content: "已达到每日 ELV 限值。仅在换人使用工具时才重新启动 ELV 循环。",
      },
      description: "工具会测量振动对您的作用时间，达到每日暴露限值（ELV）时提醒您。",
    },
    additionalInfoIndicator: {
      title: "更多信息指示灯",
      content: "工具上的此指示灯亮起时，请连接工具，在应用中查看更多信息。",
    },
    factoryReset: {
      title: "恢复出厂设置",
      description: "您也可以不使用应用重置工具：按住控制面板上的按钮5秒钟。",
      prompt: "重置所有自定义的工具设置",
      button: "重置",
      modalContent: "您自定义的所有工具设置都将丢失。确定要恢复出厂设置吗？",
      resetMessage: "您自定义的工具设置已恢复出厂设置。",
    },
    torqueLevelAdjustment: {
      title: "扭矩调节锁",
      torqueAdjustmentLock: "扭矩调节锁",
      description: "锁定时，无法在工具上更改扭矩等级。\n请选择工具要保持的等级，然后应用设置。",
      lock: "已锁定",
      soft: "软",
      hard: "硬",
      torqueLevel: "扭矩等级",
      jointType: "连接类型",
      jointTypeDescription: "硬连接会立即拧紧，软连接会先有形变。",
      range: "范围：等级 1 – H。",
    },
    powerGuard: {
      title: "电源保护",
      description: "当电池电量不足以达到设定扭矩时，电源保护会停止工具。",
    },
    buzzerSound: {
      title: "蜂鸣器",
      description: "打开蜂鸣器后，您不仅能看到工具的信号，还能听到。",
    },
    kickbackControl: {
      title: "反扭控制",
      description: "工具卡住时，反扭控制会关闭工具，保护您免受伤害。",
    },
    favoriteTorqueLevels: {
      title: "常用扭矩等级",
      torqueLevel: "扭矩等级 %{level}",
      description: "请打开您要使用的扭矩等级。在工具上切换等级时，会跳过其他所有等级。",
    },
  },
  modal: {
    ok: "好",
    cancel: "取消",
    agree: "同意",
    disagree: "不同意",
    donotAllow: "不允许",
    doNotShowAgain: "不再显示",
    save: "保存",
    disconnect: "工具已断开连接",
    caution: "注意",
    photoSelection: { takePhoto: "拍照", fromAlbum: "从相册选择", useDefault: "使用默认工具图片" },
    bleWakeup: {
      title: "识别工具",
      content:
        "充电工具：装入电池、短按扳机开关或按控制面板按钮激活工具。\n\n有线工具：插入电源插头并打开工具电源，激活工具。",
    },
    repairedTool: { title: "请选择您的工具：" },
    bleAdapter: { title: "请打开手机的蓝牙功能", subTitle: "以便与您的电动工具建立蓝牙无线连接。" },
    connection: {
      error: "连接失败，请稍后再试。",
      disconnected: "工具已断开连接，其他用户现在可以连接。",
      exceedMaximumConnections: "抱歉！最多只能同时连接5件工具。",
      connectedByOthersMessage: "此工具已被他人连接，无法再连接。请稍后再试。",
    },
    autoDisconnect: {
      content:
        "手机与工具失去连接。请短暂打开工具。请确认您在蓝牙范围内，并且工具已装好电池或插好电源线。",
    },
    loading: {
      default: "加载中",
      connecting: "连接中",
      reading: "读取数据中",
      writing: "写入数据中",
      resetting: "重置中",
    },
    disconnectMessage: "工具已断开连接！",
    removeToolConfirmation: {
      title: "删除工具",
      subTitle: "确定要从应用中删除此工具吗？",
      removeButton: "删除",
      removedMessage: "工具已删除。",
    },
    permissionManager: {
      title: "权限管理",
      rationale:
        "%{appName}应用程序想使用蓝牙连接到您的电动工具。当使用低能耗蓝牙时，安卓系统需要访问此设备的位置。请确认以便使用此功能。",
      denied:
        "%{appName}应用程序想使用蓝牙连接到您的电动工具。当使用低能耗蓝牙时，安卓系统需要我们询问您以访问此设备的位置。请确认以便使用此功能。",
      rationale_ble: "%{appName}应用程序想使用蓝牙连接到您的电动工具。请确认以便使用此功能。",
      denied_ble: "%{appName}应用程序想使用蓝牙连接到您的电动工具。请确认以便使用此功能。",
      location:
        "为了向您提供更好的服务，我们希望获得访问工具位置信息的权限，以便根据您当前的位置提供个性化服务。请确认以便使用此功能。",
    },
    locationPermission: {
      title: "位置服务",
      content: `您的手机可能需要打开位置服务才能找到${own.maker}的互连工具。如果您确定范围内有互连工具，但列表中没有显示，请尝试打开此服务。这是安卓操作系统的要求。`,
    },
    locationService: {
      title: "位置服务已关闭",
      content: "请打开位置服务，以便我们根据您当前的位置提供个性化服务。",
    },
    appAuthorization: {
      authorizeTitle: "授权应用",
      confirmationFor1stTime: "工具添加成功。",
      confirmation: "如需调整工具的设置，需要先授权应用。现在要授权吗？",
      content1: "请在接下来的",
      content2: "秒内按任何的工具控制面板按钮来授权应用程序访问工具。",
      success: "应用授权成功！",
      timeout: "授权超时",
      timeoutMessage: "控制面板上没有确认授权，工具未授权应用。请重试。",
    },
    coinCellLow: {
      title: "纽扣电池电量低",
      content: `工具内置蓝牙模块的纽扣电池电量不足，请考虑更换，以便继续连接本应用。如需帮助，请联系离您最近的${own.maker}服务中心。`,
      checkBoxText: "一个月后提醒我",
    },
    cutoffDistribution: {
      title: "工具保护分布提示",
      content:
        "工具自动断电保护的总览。这些保护使您的工具免受过度或极端使用造成的损坏和故障，有助于您提高技能，更好地了解工具。",
    },
    loadDistribution: {
      title: "负载分布提示",
      content:
        "工具负载分布的总览，可用于判断工具的使用是理想还是过度，让您了解是否使用了合适的工具和技巧。",
    },
    workingDirection: {
      title: "工作方向提示",
      content:
        "工具工作方向分布的总览，可用于判断头顶作业的比例是否过高，以及工具是否需要休息或润滑。",
    },
    usageDistribution: {
      title: "操作模式分布提示",
      content: "工具操作模式的总览，可用于区分工作方式。",
    },
    transferError: { title: "无法传输", content: "请重新传输您的设置。" },
    hiddenInformation: {
      title: "工具信息",
      uuid: "UUID：",
      hardware: "硬件版本：",
      software: "软件版本：",
      bootLoader: "Boot Loader Version:",
      extendedMcuSoftware: "扩展单片机软件：",
      module: "App Module Version:",
      sdk: "SDK Version:",
      mobile: "Mobile Id:",
    },
    jawsRemind: {
      title: "夹爪检查到期！",
      content: `您预设的夹爪检查提醒已到期！请检查夹爪，必要时更换磨损的夹爪。为获得最佳性能，建议仅使用${own.maker}原装夹爪。`,
      jawsReplaced: "夹爪已更换",
      remindMeLater: "稍后提醒我",
    },
    restReminder: {
      title: "工具休息提醒到期！",
      content:
        "请按照制造商建议的休息时间让工具休息，或在应用的“休息提醒”面板中按“重置”按钮重置提醒。",
    },
    maintenanceAlmostDue: { title: "维护周期几乎到期！", content: "请将您的工具送去维护。" },
    maintenanceRequired: { title: "需要维护！", content: "请将您的工具送去维护。" },
    accessDeniedMessage: "请联系管理员获取访问权限。",
    dailyELVReminder: {
      title: "已达到每日 ELV 限值！",
      content: "您今天使用此工具的时间已达到允许的上限。请停止使用，或请他人完成今天剩余的工作。",
    },
    highAltitudeMode: {
      title: "打开高海拔模式",
      content:
        "打开高海拔模式后，您自定义的速度等级和软启动将自动失效，严格采用高海拔模式的出厂预设。",
    },
    loginRequired: { title: "请先登录", content: "请登录您的账号以使用此功能。" },
    nfc: {
      readyToTap: {
        title: "准备扫描",
        content: "请将您的手机靠近工具的 NFC 标签。",
        iOS: "准备扫描\n请将您的手机靠近工具的 NFC 标签。",
      },
      startToTap: {
        title: "进行中…",
        content: "请握住手机，不要将手机移离工具。",
        iOS: "进行中…\n请握住手机，不要将手机移离工具。",
      },
      requestFailed: {
        title: "NFC 读写失败！",
        content: `NFC 操作失败！请重试。\n请确认手机的 NFC 功能已打开。\n如果错误仍然存在，请联系最近的${own.maker}服务中心。`,
      },
      standby: { title: "激活待机模式", content: "短按并松开主扳机，使工具进入待机模式。" },
      status: {
        notSupport: {
          title: "没有 NFC 功能！",
          content: "此手机没有 NFC 功能。请换用有 NFC 功能的手机继续。",
        },
        notEnabled: { title: "请打开 NFC 功能！", content: "请打开手机的 NFC 功能以继续。" },
        areaPrompt: {
          title: "手机的 NFC 区域",
          content:
            "上图显示手机上可能的 NFC 感应区域。如需了解准确的感应区域，请查看手机的规格说明。",
        },
      },
    },
    tighteningModeDistribution: {
      title: "拧紧扭矩等级分布",
      content: "按达到的十个等级排列的所有已完成拧紧作业的总览，便于监控并确保作业按预期正确完成。",
    },
    tighteningStatusDistribution: {
      title: "拧紧评估分布",
      content: "按具体结果分类的所有已完成拧紧作业的总览，便于监控并确保作业按预期正确完成。",
    },
  },
  messageBanner: {
    adjustmentSaved: "设置成功！",
    bleAdapter: "请打开蓝牙功能以检测您的工具。",
    contactToolAdmin: "请联系您的工具管理员以使用此功能。",
    locationAvailability: "请打开位置服务，以便我们根据您当前的位置提供个性化服务。",
    restReminder: { resetPrompt: "请重置休息提醒", resetSuccess: "休息提醒已重置！" },
    maintenanceReminder: {
      resetPrompt: "请重置维护提醒",
      resetSuccess: "提醒已重置！",
      networkTimeout: "请检查网络连接或稍后再试",
    },
    maintenanceHistory: "请登录以查看维护记录。",
    dailyELVReminder: { resetSuccess: "每日 ELV 提醒已重置！" },
    nfc: {
      readSuccess: "数据传输成功！",
      error: {
        default: "数据传输失败！",
        differentTool: "抱歉，扫描的工具不正确！请使用正确的工具重试。",
        toolPoweredOff:
          "工具不在待机模式。请确认已装入可用的电池，短按并松开主扳机，然后重新扫描。",
        unsupportedTool: "目前不支持此工具。请更新应用后重试。",
        unsupportedHardware: "不支持扫描到的标签。",
      },
      refreshPrompt: "刷新以查看最新信息。",
    },
    pictureFailed: "图片添加失败！",
    journal: {
      loadFailed: "日志加载失败！",
      loadInsufficientData: "日志加载失败，数据不足！",
      exportFailed: "报告导出失败！",
      exportInsufficientData: "数据不足，无法生成报告，请选择更长的时间段。",
    },
  },
  help: {
    title: "帮助中心",
    subject: "功能说明",
    offlineText: "您处于离线状态\n联网后观看此视频",
    sectionTitles: {
      connectedToolsScreen: "互连工具界面",
      batteryStatus: "电池状态",
      toolBLEConnectivityStatus: "工具蓝牙状态",
      toolOrSmartDeviceConnected: "已连接的工具或智能设备",
      addConnectedToolOrSmartDevice: "添加互连工具或智能设备",
      appAuthorization: "应用授权",
      compatibleTools: "兼容工具",
      alertsAndNotifications: "警告和通知",
      coinCellBatteryLow: "纽扣电池电量低",
    },
    contents: {
      connectedToolsScreen:
        "此界面列出您的工具，显示哪些已连接、哪些在附近、哪些无法连接。点击工具可查看数据和调整设置。",
      batteryStatus:
        "电池符号显示工具的剩余电量。电量低时变为黄色，电量耗尽时变为红色。有线工具则显示插头。",
      toolBLEConnectivityStatus: {
        head: "工具旁边的符号显示您的手机能否连接到它：",
        connected: "工具已与您的手机连接。",
        connect: {
          content: "工具可以连接。以下情况也会显示此符号：",
          sleep: "• 工具超过5分钟未使用，已进入休眠。",
          withoutBattery: "• 工具的电池已取出。",
        },
        connectedByOther: "工具已与另一部手机连接。",
        notAvailable: "工具无法连接，因为超出范围或没有发出信号。",
      },
      toolOrSmartDeviceConnected: "此符号表示与您手机连接的工具或智能设备。",
      addConnectedToolOrSmartDevice:
        "“获取工具”显示您附近的工具和智能设备。打开蓝牙和工具，然后在列表中点击工具进行添加。",
      appAuthorization:
        "• 您授权应用后，工具才允许应用调整其设置。\n\n• 应用提示时，请在10秒内按工具控制面板上的任意按钮进行授权。",
      alertsAndNotifications:
        "需要您注意时，工具会通知您，例如电池耗尽或需要维护。点击警告，了解如何处理。",
      coinCellBatteryLow: `工具内置蓝牙模块的纽扣电池电量不足。请更换电池，使工具能继续与本应用连接。如需帮助，请联系离您最近的${own.maker}服务中心。`,
      compatibleTools: {
        upComing: "（即将推出）",
        dalmet: { name: "RTH 18V-24 C Pro", description: "充电式电锤" },
        quorlen: { name: "RVT 18V Pro", description: "充电式铆钉枪" },
        halvek4_CMB: { name: "CMB 18V-150 C Pro", description: "充电式冲击钻" },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "充电式电钻" },
        selvane: { name: "DMH 11-16 Pro", description: "电镐" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "充电式电锤" },
        numbra4_CMB: { name: "CMB 18V-90 C Pro", description: "充电式冲击钻" },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "充电式电钻" },
        numbra4_DRV_FC: { name: "DRV 18V-90 FC Pro", description: "充电式电钻" },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "充电式角磨机" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "充电式角磨机" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro", description: "充电式角磨机" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro", description: "充电式角磨机" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "充电式角磨机" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "充电式角磨机" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "充电式角磨机" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "充电式角磨机" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "充电式电锤" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "充电式电锤" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "充电式电锤" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "充电式电锤" },
        fennic_RTH_18V34_CF: { name: "RTH 18V-34 CF Pro", description: "充电式电锤" },
        fennic_RTH_18V36_C: { name: "RTH 18V-36 C Pro", description: "充电式电锤" },
        talura: { name: "RTH 6-42 C Pro", description: "电锤" },
        wistel_QTC_18V30_P: { name: "QTC 18V-30 P Pro", description: "充电式螺丝刀（无匙夹头）" },
        wistel_QTC_18V30_PHX: {
          name: "QTC 18V-30 P-HX Pro",
          description: "充电式螺丝刀（六角夹头）",
        },
        zandorPlus: { name: "QTA 18V-200 T Pro", description: "充电式冲击扳手" },
        ombrel_QTB: { name: "QTB 18V-125 T Pro", description: "充电式冲击起子机" },
        ombrel_QTA: { name: "QTA 18V-125 T Pro", description: "充电式冲击扳手" },
        lurit: { name: "QTA 18V-650 T Pro", description: "充电式冲击扳手" },
        noctarin: { name: "QTC 18V-50 E Pro", description: "充电式冲击起子机" },
      },
    },
  },
  spoken: {
    back: "返回",
    close: "关闭",
    logIn: "登录",
    refresh: "刷新",
    options: "选项",
    changePicture: "更换图片",
    changeName: "修改名称",
    previousMonth: "上个月",
    nextMonth: "下个月",
    connected: "已连接",
    connectedByOther: "已与另一部手机连接",
    inRange: "在范围内",
    notAvailable: "无法连接",
    corded: "有线",
    newAlerts: "新警告",
  },
  alerts: {
    socWarning: { title: "电量不足！", content: "工具电池剩余电量不足20%。" },
    tempWarning: {
      title: "电池偏热警告！",
      content:
        "电池温度达到临界值！为确保继续工作，请更换电池组或短暂充电，使电池降温。工具显示屏变绿后即可继续工作。否则工具可能会关闭。",
    },
    powerPCBATempWarning: {
      title: "电路板偏热警告！",
      content:
        "电路板温度达到临界值！为防止损坏，工具功率将降低。如需继续工作，请让工具短暂空载运行，直到显示屏变绿，表示恢复全部性能。否则工具可能会关闭。",
    },
    socError: { title: "电量耗尽！", content: "电池需要充电或更换新电池。" },
    tempError: {
      title: "电池过热！",
      content: "为防止电池组损坏，工具已关闭。请更换电池组或短暂充电，以便全功率继续工作。",
    },
    powerPCBATempError: {
      title: "电路板过热！",
      content:
        "为防止内部电路板损坏，工具已关闭。重新打开工具后，显示屏周围的绿圈表示可以安全地继续工作。",
      contentNfc: "为防止内部电路板损坏，工具已关闭。请将工具放在一边，让它冷却。",
    },
    spindleCleaningDueWarning: {
      title: "夹爪需要清洁！",
      content: "建议清洁夹爪！清洁完成后，请重置提醒。",
    },
    spindleReplacementDueWarning: {
      title: "夹爪检查提醒！",
      content: `夹爪预计已严重磨损！建议更换一套新夹爪。安装完成后，请重置提醒。为获得最佳性能，建议仅使用${own.maker}原装夹爪。`,
    },
    spindleStateDueWarning: {
      title: "夹爪偏离于正常位置！",
      content: `由于意外情况，夹爪不在初始/工作位置。请按住释放开关，直到夹爪回到初始/工作位置。如果问题仍然存在，建议将工具送到最近的${own.maker}服务中心检修。`,
    },
    spindleStateError: {
      title: "夹爪卡死！",
      content: `由于意外情况，夹爪已卡死！建议拆下夹爪套筒，清除卡住的钉芯。重新安装夹爪套筒后，请按住释放开关，直到夹爪回到初始/工作位置，使工具恢复工作。如果问题仍然存在，建议将工具送到最近的${own.maker}服务中心检修。`,
    },
    kickbackError: {
      title: "反扭保护已激活！",
      content: "您的工具刚刚保护您免受可能的伤害。工具传感器检测到卡住情况，并关闭了工具。",
    },
    motorTempWarning: {
      title: "马达偏热警报!",
      content:
        "马达温度达到临界值！为防止损坏，工具功率将降低。如需继续工作，请让工具短暂空载运行，直到显示屏变绿，表示恢复全部性能。否则工具可能会关闭。",
    },
    motorTempError: {
      title: "马达过热！",
      content:
        "为防止马达损坏，工具已关闭。请将工具放在一边，让它冷却。重新打开工具后，显示屏周围的绿圈表示可以安全地继续工作。",
    },
    restartProtectionError: {
      title: "重启保护已激活！",
      content: "您的工具刚刚保护您免受可能的伤害。重新装入电池或插入电源线之前，请务必关闭工具。",
    },
    dropControlDetectionError: {
      title: "跌落控制已激活！",
      content: "您的工具刚刚保护您免受可能的伤害。工具传感器检测到跌落，并关闭了工具。",
    },
    runtimePreWarning: { title: "维护周期几乎到期！", content: "请将您的工具送去维护。" },
    runtimeWarning: { title: "需要维护！", content: "请将您的工具送去维护。" },
    cycleDurationError: {
      title: "工具休息提醒到期！",
      content:
        "请按照制造商建议的休息时间让工具休息，或在应用的“休息提醒”面板中按“重置”按钮重置提醒。",
    },
    electronicsAlertsError: {
      title: "电路板故障！",
      content: `如果关闭再打开工具后错误仍然存在，请联系${own.maker}服务中心检修。`,
    },
    elvDurationError: {
      title: "每日ELV提醒！",
      content: "您已达到此工具的每日使用上限。今天请不要再使用，或请他人接手工作。",
    },
    filterCleanWarning: {
      title: "过滤网清洁提醒！",
      content: "请清洁可拆卸的防尘过滤网，清洁后重新安装。",
    },
  },
};
