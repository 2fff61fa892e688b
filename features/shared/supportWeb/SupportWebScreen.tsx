/*
 * Opens the support address, as the language service adapts it, in a web page view under the
 * service centre title.
 */
import { SUPPORT_URL } from '#/core/configuration';
import { languageService } from '#/core/language';
import { strings } from '#/core/texts/strings';
import { WebPageView } from '#/ui/web/WebPageView';

/**
 * The scene takes no parameters: Record<string, never> allows no entry.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    supportWeb: Record<string, never>;
  }
}

/** The maker's help pages. */
export function SupportWebScreen() {
  return <WebPageView uri={languageService.pageAddress(SUPPORT_URL)} title={strings.serviceCenter} />;
}
