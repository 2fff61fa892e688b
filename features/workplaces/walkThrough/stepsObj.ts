/** What each step shows, as keys of pictures and texts, and the scene that carries it out. */
export const stepsObj = {
  step1: {
    scene: 'selectDevice',
    button: 'deviceSelect',
    card: {
      picture: 'dStep1',
      title: 'walkThroughDashCardTitleStep1',
      textTitle: 'walkThroughDashCardDescTitleStep1',
      text: 'walkThroughDashCardDescStepNew1',
    },
    page: { picture: 'step1Img', title: 'walkThroughTitleStep1', text: 'walkThroughDescStep1' },
  },
  step2: {
    scene: 'enrollStaffIntro',
    button: 'enrollStaff',
    card: {
      picture: 'dStep2',
      title: 'walkThroughDashCardTitleStep2',
      textTitle: 'walkThroughDashCardDescTitleStep2',
      text: 'walkThroughDashCardDescStep2',
    },
    page: { picture: 'step2Img', title: 'walkThroughTitleStep2', text: 'walkThroughDescStep2' },
  },
} as const;
