import { useState } from 'react';
import { View } from 'react-native';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { isOnItsWay, type LoadState } from '@/core/loading/useLoaded';
import { useTheme } from '@/core/theme/useTheme';
import { HtmlPage } from './HtmlPage';

type Props = {
  /** What the page comes with. */
  of: LoadState;
  /** The whole document, "" while there is none. */
  html: string;
  onLink: (address: string) => void;
};

/**
 * Dark on white becomes light on the dark mode's background, in any page: the service knows no dark
 * ones. Pictures and films are turned back.
 */
const DARK_STYLE = `<style>
  html { background: #fff; filter: invert(0.91) hue-rotate(180deg); }
  img, video, iframe { filter: invert(1) contrast(1.22) hue-rotate(180deg); }
</style>`;

/** A page of the service that the store holds. */
export function LoadedPage({ of: { status, reload }, html, onLink }: Props) {
  const { mode, bg } = useTheme();
  const [attempt, setAttempt] = useState(1);

  const retry = async () => {
    await reload();
    setAttempt(attempt + 1);
  };

  const body = () => {
    if (html) {
      const page = mode === 'dark' ? html + DARK_STYLE : html;
      return <HtmlPage key={attempt} html={page} onLink={onLink} onRetry={retry} />;
    }
    if (isOnItsWay(status)) return <Loading />;
    // What was loaded may have no such page any more.
    return <WebviewError handleAction={retry} />;
  };
  return <View style={{ flex: 1, backgroundColor: bg }}>{body()}</View>;
}
