/*
 * Completes the staff table by adding the joining notices and the résumé viewer to the detail and
 * terms rows.
 */
import type { staffScenes } from '#/app/scenes/staffScenes';
import type { TourRows } from '../tourRow';
import { staffDetailTour } from './staffDetailTour';
import { staffTermsTour } from './staffTermsTour';

export const staffTour: TourRows<typeof staffScenes> = {
  ...staffDetailTour,
  ...staffTermsTour,
  notifyJoiningStaffWork: {
    workplace: 101,
    shows: '바리스타',
    variants: { abroad: { user: '1002', workplace: 401, shows: 'Baker' } },
  },
  notifyJoiningRetirement: { workplace: 101, shows: '바리스타' },
  notifyJoiningStaffOnGoing: { workplace: 101, shows: '표새롬' },
  pdf: {
    // Takes the first applicant of workplace 101 and builds the title from the name. The expected
    // text is that name, so the order of the applicants matters.
    properties: ({ world }) => {
      const { applicantResumeUrl, applicantName } = world.stores[101]!.applicants[0]!;
      return { uri: applicantResumeUrl, naviTitle: `이력서_${applicantName}` };
    },
    shows: '표새롬',
  },
};
