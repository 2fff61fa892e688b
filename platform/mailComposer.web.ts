/** The mail program that the browser knows, without a tab of its own. */
export async function openMailComposer(mailtoAddress: string): Promise<void> {
  window.location.href = mailtoAddress;
}
