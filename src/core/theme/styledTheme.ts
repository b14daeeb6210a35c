/*
 * Holds the colour tokens of both display modes and builds the two themes from them. `light` sets
 * the names and `dark` has to follow them, so a component can use a token without asking for the
 * mode. Both themes are built once, as the module loads, and their identity matters: `makeStyles`
 * keeps a sheet per theme object, and `UseStatusBarTheme` colours the bars again when the object
 * changes. A copy with equal colours would count as another theme.
 */
import { platformName } from '@/platform/platformName';

export type ThemeMode = 'light' | 'dark';

/**
 * `bg` also colours the system's bars, through `UseStatusBarTheme`.
 */
const light = {
  colorLogo: '#000000',
  bg: '#ffffff',
  bgLight: '#ffffff',
  bgLightSecond: '#ffffff',
  colorPrimary: '#000000',
  colorSecondary: '#000000',
  colorThird: '#000000',
  borderColorLight: '#e6e6e6',
  borderColorLightSecond: '#f0f0f0',
  tabBarBg: '#ffffff',
  tabBarItem: '#5F6E86',
  tabBarItemActive: '#0089FF',
  cldrDefaultColor: '#2d4150',
  cldrDisabledColor: '#d9e1e8',
  cldrDisabledLightColor: '#b0b8c0',
  actionPrimary: '#0057ba',
  actionPrimaryLight: '#1470d9',
  accent: '#0057ba', // the brand blue where it is no ground: links, icons, spinners
  danger: '#e00735', // the red of texts and icons: errors, what removes
  inputColor: '#000000',
  inputBorder: '#a8adc9',
  inputBorderDisabled: '#dbdde9',
  inputPlaceholder: '#63698e',
  inputUnits: '#a8adc9',
  formDividerLineColor: '#dbdde9',
  formDividerColor: '#7f818e',
  formDividerDescriptionColor: '#9193a0',
  formBtnBgPrimary: '#0057ba',
  formBtnTextPrimary: '#fff',
  formBtnTextPending: '#63698e',
  formBtnBgPending: '#edf1f5',
  skeletonBg: '#e4e4e4',
  skeletonBgHighlight: '#fff',
};

/**
 * Takes the names from `light`: a token that `dark` lacks, or has alone, fails the type check.
 */
type ColorTokens = Record<keyof typeof light, string>;

const dark: ColorTokens = {
  colorLogo: '#ffffff',
  bg: '#17171b',
  bgLight: '#21242d',
  bgLightSecond: '#42485a',
  colorPrimary: '#ffffff',
  colorSecondary: '#a9aebb',
  colorThird: '#8a909e',
  borderColorLight: '#3b404f',
  borderColorLightSecond: '#2a2d36',
  tabBarBg: '#17171b',
  tabBarItem: '#a9aebb',
  tabBarItemActive: '#0089FF',
  cldrDefaultColor: '#d9e1e8',
  cldrDisabledColor: '#2d4150',
  cldrDisabledLightColor: '#546572',
  actionPrimary: '#0057ba',
  actionPrimaryLight: '#94c6ff',
  accent: '#94c6ff',
  danger: '#ff9aa9',
  inputColor: '#ffffff',
  inputBorder: '#6d6f80',
  inputBorderDisabled: '#34343b',
  inputPlaceholder: '#9093a8',
  inputUnits: '#6d6f80',
  formDividerLineColor: '#3b404f',
  formDividerColor: '#7f818e',
  formDividerDescriptionColor: '#9193a0',
  formBtnBgPrimary: '#0057ba',
  formBtnTextPrimary: '#fff',
  formBtnTextPending: '#a9aebb',
  formBtnBgPending: '#101010',
  skeletonBg: '#373c4a',
  skeletonBgHighlight: '#282c37',
};

/**
 * `mode` is for what no token covers, such as the shadow in `raisedCard`.
 */
export type StyledTheme = ColorTokens & { os: 'android' | 'ios'; mode: ThemeMode };

export const styledLight: StyledTheme = { os: platformName, mode: 'light', ...light };
export const styledDark: StyledTheme = { os: platformName, mode: 'dark', ...dark };
