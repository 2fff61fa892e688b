/*
 * Shows the support address in a web view, after languageService has turned it into the page
 * address to load.
 */
import { SUPPORT_URL } from '#/core/configuration';
import { languageService } from '#/core/language';
import { strings } from '#/core/texts/strings';
import { Screen } from '#/ui/layout/Screen';
import { WebPageView } from '#/ui/web/WebPageView';

/**
 * The scene is opened without properties; Record<string, never> makes the type checker refuse any.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    supportWeb: Record<string, never>;
  }
}

/** The maker's help pages. */
export function SupportWebScreen() {
  return (
    <Screen>
      <WebPageView uri={languageService.pageAddress(SUPPORT_URL)} title={strings.serviceCenter} />
    </Screen>
  );
}
