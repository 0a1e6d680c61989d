/** What the registry must tell of a tag before its code is loaded; the notation is explained in the README. */
export interface RegistryRow {
  /** A shadow root unless given. */
  encapsulation?: 'none' | 'scoped' | 'slots';
  properties?: string;
  states?: string;
  methods?: string;
  listeners?: string;
}

export const registry: Record<string, RegistryRow> = {
  'tw-avatar-skeleton': {},
  'tw-badge': {
    properties:
      'badgeText:S textLineHeight:S isTextGrey:B badgeImage:S backgroundColor:S widthVersion:S isEllipsisActive:B',
  },
  'tw-badge-skeleton': {},
  'tw-bottom-navigation-bar': { properties: 'navigationItems:O*' },
  'tw-calendar-type': {
    properties:
      'dateDisable:O setDateSelected:S minDate:S maxDate:S isMondayFirst:B monthNames:O daysNames:O setCustomCurrentDay:N setCustomCurrentMonth:N setCustomCurrentYear:N',
    states:
      'currentDay daysInThisMonth daysInLastMonth daysInNextMonth currentMonth currentYear currentDate monthView',
    listeners: '9:resize:monthResize',
  },
  'tw-calendar-type-hour': {
    properties:
      'hourDisabled:O setDateSelected:S setTimeSelected:S minHour:S maxHour:S monthNames:O isDateHidden:B setCustomCurrentHour:N setCustomCurrentMinute:N',
    states:
      'currentDay daysInThisMonth daysInLastMonth daysInNextMonth currentMonth currentYear currentDate monthView indexHourSelected',
    listeners: '9:resize:monthResize',
  },
  'tw-divider': {
    properties: 'logoText:B fullWidth:B bigSize:B smallSize:B hrShow:B icon:S padding:B background:B text:S',
  },
  'tw-input': {
    encapsulation: 'scoped',
    properties:
      'autocomplete:S mask:S maskActive:B rightIconIonic:B inputMode:S hourDisabled:O dateDisable:O calendarActive:B calendarHourActive:B label:S disabled:B placeholder:S type:S ionIcon:B padding:B isBackground:B rightIcon:S leftIcon:S errorIcon:S validateIcon:S setHour:S ngModelVar:S instructionText:S sugestions:O sugestionsCatergories:O areResultscategorized:B maxDate:S minDate:S minHour:S maxHour:S maxlength:N monthNames:O isMondayFirst:B daysNames:O rightText:S leftText:S error:B* formHasError:B validationErrorMessage:S forceHideMessageError:B isDateHidden:B isTooltipPresent:B tooltipText:S iconTooltipOpened:S iconTooltipClosed:S onlyEmitEventOnTooltipClick:B leftDotColor:S enableBlurFlag:B validatorsErrors:O*',
    states: 'modelNgsubtr calendar openTopCalendar openHiddenCalendar maskIstance isTooltipOpen blurFlag',
    methods: 'isTouched isDirty isPristine focusInput',
    listeners: '10:click:checkExternalClick',
  },
  'tw-input-field-dropdown': {
    properties:
      'padding:B isBackground:B label:S opened:B placeholder:S value:S elementList:O isLensIcon:B disabled:B showErrorState:B validatorsErrors:O* isTooltipPresent:B tooltipText:S iconTooltipOpened:S iconTooltipClosed:S instructionText:S isSearchDropdown:B searchIconPresent:B ngModelVar:S onlyEmitEventOnTooltipClick:B safeAreaTop:N safeAreaBottom:N enableBlurFlag:B',
    states: 'isUpdateManual listDropdown openTopDropdown isOpenDown blurFlag dotColor',
    methods: 'isTouched isDirty isPristine updateListByValue',
    listeners: '10:click:checkExternalClick',
  },
  'tw-ionicon': { encapsulation: 'none', properties: 'name:S size:S color:S' },
  'tw-label-skeleton': {},
  'tw-link-with-icon': {
    properties:
      'firstTitle:S=title componentText:S icon:S background:B iconsize:B padding:B alignLink:S colorText:S colorIcon:S isIonicIcon:B',
  },
  'tw-loader': { properties: 'text:S gifIcon:S isActive:B modalTarget:O', methods: 'create dismiss' },
  'tw-modal': { properties: 'targetElement:O', states: 'showModal', methods: 'create dismiss' },
  'tw-notifications-box': {
    properties:
      'text:S subtitle:S link:S icon:S iconLeft:S icon1:S padding:B boxColor:S secondBoxColor:S textColor:S iconColor:S linkWithIconWhite:B titleBold:B',
    states: 'hideNotification',
  },
  'tw-primary-button': {
    properties:
      'text:S disabled:B padding:B big:B medium:B small:B outlineButton:B redButton:B whiteButton:B backgroundButton:B',
    states: 'isMouseHover',
  },
  'tw-progress-bar': {
    properties:
      'padding:B topLeftLabel:S topLeftLabelColor:S topRightLabel:S topRightLabelColor:S bottomLeftLabel:S bottomLeftLabelColor:S bottomRightLabel:S bottomRightLabelColor:S progressBar:N progressBarColor:S backgroundColor:S',
  },
  'tw-responsive': { properties: 'breakpoints:O platform:S', states: 'currentBreakpoint' },
  'tw-smart-menu': {
    properties: 'smartMenuIcons:O iconOpen:S iconClose:S isIconOpenAnAsset:B isIconCloseAnAsset:B',
    states: 'isMenuOpen',
  },
  'tw-sticky-box': {
    properties:
      'text:S icon:S padding:B green:B closeIcon:B timer:N timerOn:B top:S bottom:S hideNotification:B',
    methods: 'present',
  },
  'tw-swiper': {
    properties:
      'slidesNumber:N slidesPerView:A startingSlide:N enablePagination:B centeredSlides:B slidesOffsetBefore:N enableInfiniteLoop:B breakpoints:A resistanceRatio:N slideAdditionalStyle:S',
    methods: 'getSwiperController',
  },
  'tw-swiper-picker': {
    encapsulation: 'slots',
    properties: 'slidesNumber:N slidesPerView:A enableInfiniteLoop:B centeredSlides:B',
    methods: 'getSwiperController',
  },
  'tw-tooltip': {
    encapsulation: 'none',
    properties: 'iconOne:S iconTwo:S tooltip:B* tooltipText:S onlyEmitClickEvent:B',
  },
  'tw-vertical-flow': {
    properties:
      'claimTracking:O padding:B firstTitle:S=title componentText:S subtitle:S titleBlack:B iconLeftActive:B iconRightActive:B iconRight:S iconLeft:S linkText:S linkIcon:S overlineSubtitle:S cardActive:B badgetitle:S colorbadge:S iconBadge:S linkWithIconActive:B badgeActive:B backgroundBadgeWhite:B notificationText:S isNotificationPositive:B fixedListBackgroundColor:S lockFullWidth:B allowEscapeForText:B',
    states: 'iconAdjust componentSize compare claimTrackingSortedArray',
    listeners: '9:resize:onResize',
  },
};
