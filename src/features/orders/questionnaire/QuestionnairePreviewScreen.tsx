/*
 * Loads the address of a web page together with a status and shows the page, a note on what is
 * missing, or both. The profile has the first say: while it asks for a questionnaire, the loaded
 * answer isn't used. A retry inside the page loads the address anew and then replaces the page.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { WebPage } from '@/components/webPages/WebPage';
import { useLoaded } from '@/core/loading/useLoaded';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getPlanService } from '@/features/account/selectors';
import { getOrderQuestionnairePreviewAPI } from '../requests';
import { useReturn } from '../useReturn';
import { QuestionnaireStatus } from './QuestionnaireStatus';

/** The answers that the present plan was made by, or what is missing for some. */
export default function QuestionnairePreview() {
  const styles = useStyles();
  const isRequired = Boolean(useAppSelector(getPlanService).shouldQuestionnaire);
  const access = useLoaded(getOrderQuestionnairePreviewAPI);
  // After a failed load this doesn't start another one.
  useReturn(() => {
    if (access.status !== 'error') void access.reload();
  });
  // Serves only as a part of the page's key: with the same address, going from 0 to 1 still makes
  // React mount a new `WebPage`. It is raised after the reload, so the new page starts with the
  // fresh address.
  const [tries, setTries] = useState(0);
  const tryAgain = async () => {
    await access.reload();
    setTries(tries + 1); // the address may be the same as before
  };

  return (
    <View style={styles.screen}>
      <Loaded of={access}>
        {({ webview_uri: url, status }) => {
          if (isRequired) return <QuestionnaireStatus status="required" />;
          // Any status but "ok" adds the note: under the page if there is an address, else alone
          // on the whole screen.
          const isEmpty = status !== 'ok';
          return (
            <>
              {url !== '' && (
                <View style={styles.page}>
                  <WebPage key={`${url} ${tries}`} address={url} onRetry={tryAgain} />
                </View>
              )}
              {isEmpty && url !== '' && (
                <ScrollView style={styles.below}>
                  <QuestionnaireStatus status="empty" />
                </ScrollView>
              )}
              {isEmpty && url === '' && <QuestionnaireStatus status="empty" />}
            </>
          );
        }}
      </Loaded>
    </View>
  );
}

/**
 * `flexGrow: 0` keeps the scrolling note as high as its content, and at most half of the screen,
 * so the page gets the rest: at least 400 of 800.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  page: { flex: 1, backgroundColor: '#fff' },
  below: { flexGrow: 0, maxHeight: '50%' },
}));
