import { logEvent } from '#/platform/analytics';

/** The screens name what the user does; none of it leaves the app through `track`. */
export class EventTracker {
  static track(_event?: string, _properties?: Record<string, unknown>): void {}

  static async logAnalyticsEvent(event: string, properties: Record<string, unknown> = {}): Promise<void> {
    try {
      await logEvent(event, properties);
    } catch {
      // A usage event that gets lost is no failure for the user.
    }
  }
}
