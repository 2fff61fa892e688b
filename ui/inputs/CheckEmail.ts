/** Letters and digits in which single signs may stand, but not at either end. */
const words = '[a-z0-9]+(?:[-_.][a-z0-9]+)*';
const address = new RegExp(`^${words}@${words}\\.[a-z]{2,}$`, 'i');

export class CheckEmail {
  constructor(readonly email: string) {}

  check(): boolean {
    return address.test(this.email);
  }
}
