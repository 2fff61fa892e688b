import { READ_ROLE, type ReadRole } from '#/api/clients/posts';

const { TOTAL, ALL, MIDDLE, READ_ONLY, EMPLOYEE } = READ_ROLE;
const managerRoles: readonly ReadRole[] = [ALL, MIDDLE, READ_ONLY];

/** The selection after a press on a role. "All managers" follows the three kinds of manager, and they follow it. */
export function toggledRole(selection: readonly ReadRole[], role: ReadRole, offered: readonly ReadRole[]): ReadRole[] {
  const isSelected = selection.includes(role);
  if (role === TOTAL) {
    const staff = selection.filter((code) => code === EMPLOYEE);
    return isSelected ? staff : [...staff, ...offered.filter((code) => code !== EMPLOYEE)];
  }
  const isManager = managerRoles.includes(role);
  if (isSelected) return selection.filter((code) => code !== role && !(isManager && code === TOTAL));

  const widened = [...selection, role];
  const completesManagers = isManager && managerRoles.every((code) => widened.includes(code));
  return completesManagers && offered.includes(TOTAL) && !widened.includes(TOTAL) ? [...widened, TOTAL] : widened;
}
