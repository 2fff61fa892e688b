/*
 * Checks the selection before and after one press, mainly how TOTAL and the three manager roles
 * move together while EMPLOYEE stays independent.
 */
import type { ReadRole } from '#/api/clients/posts';
import { toggledRole } from './toggledRole';

/**
 * Splitting '' gives one empty text, which the filter drops, so "" stands for an empty selection.
 */
const roles = (text: string) => text.split(' ').filter(Boolean) as ReadRole[];
const offered = roles('TOTAL ALL MIDDLE READ_ONLY EMPLOYEE');

// Order counts as well: a newly completed set has TOTAL at its end.
test.each([
  ['', 'TOTAL', 'TOTAL ALL MIDDLE READ_ONLY'],
  ['MIDDLE EMPLOYEE', 'TOTAL', 'EMPLOYEE TOTAL ALL MIDDLE READ_ONLY'],
  ['TOTAL ALL EMPLOYEE', 'TOTAL', 'EMPLOYEE'],
  ['ALL', 'MIDDLE', 'ALL MIDDLE'],
  ['ALL MIDDLE', 'READ_ONLY', 'ALL MIDDLE READ_ONLY TOTAL'],
  ['TOTAL ALL MIDDLE', 'READ_ONLY', 'TOTAL ALL MIDDLE READ_ONLY'],
  ['ALL MIDDLE READ_ONLY TOTAL', 'MIDDLE', 'ALL READ_ONLY'],
  ['ALL MIDDLE READ_ONLY', 'EMPLOYEE', 'ALL MIDDLE READ_ONLY EMPLOYEE'],
  ['TOTAL EMPLOYEE', 'EMPLOYEE', 'TOTAL'],
])('with "%s" chosen, a press on %s leaves "%s"', (before, pressed, after) => {
  expect(toggledRole(roles(before), pressed as ReadRole, offered)).toEqual(roles(after));
});
