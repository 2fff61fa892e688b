/** What a screen reader says of pictures and wheels that show no name, where the app has no text of its own for it. */
import { languageService } from '#/core/language';
import { namesForReaders as names } from '#/core/texts/namesForReaders';
import type { LanguageCode } from '#/core/texts/strings';

export function spokenName(name: keyof typeof names): string {
  return names[name][languageService.defaultLan as LanguageCode] ?? names[name].en;
}
