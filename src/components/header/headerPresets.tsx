import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { HeaderBtnFavorite } from './HeaderBtnFavorite';
import { customBackButton, platformHeader } from './platformHeader';

/** A back button without the previous screen's title; `backTitle` is what iOS keeps of it. */
const plainBack = (backTitle: string): NativeStackNavigationOptions => ({
  ...platformHeader(),
  headerBackButtonDisplayMode: 'minimal',
  headerBackTitle: backTitle,
});

export const defaultHeaderOptions = (): NativeStackNavigationOptions => plainBack(' ');

type ArticleHeader = {
  title: string;
  isFavorite: boolean;
  handleToggleFavorite: () => Promise<unknown>;
};

export const articleHeaderOptions = ({
  title,
  isFavorite,
  handleToggleFavorite,
}: ArticleHeader): NativeStackNavigationOptions => ({
  ...defaultHeaderOptions(),
  title,
  headerRight: () => <HeaderBtnFavorite active={isFavorite} handlePress={handleToggleFavorite} />,
});

export const dietHeaderOptions = ({ title }: { title: string }): NativeStackNavigationOptions => ({
  ...defaultHeaderOptions(),
  title,
  headerRight: () => null,
});

export const basicHeaderOptions = ({ title }: { title: string }): NativeStackNavigationOptions => ({
  ...plainBack(''),
  title,
});

type CustomBackHeader = { title?: string; handleBack: () => void };

/** For the first screen of a nested stack that opens like a modal: `handleBack` leaves that stack. */
export const customBackHeaderOptions = ({
  title = '',
  handleBack,
}: CustomBackHeader): NativeStackNavigationOptions => ({
  ...customBackButton(handleBack),
  title,
});
