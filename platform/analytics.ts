/** The host build carries the usage-analytics service; the app names the events. */
import { postToHost } from './host';

export function setAnalyticsCollection(isOn: boolean): void {
  postToHost({ name: 'analytics.collect', isOn });
}

export async function logEvent(event: string, properties: Record<string, unknown> = {}): Promise<void> {
  postToHost({ name: 'analytics.event', event, properties });
}
