/** Everything the played back ends know: the same people and workplaces seen from every side. */
export interface User {
  user_id: number;
  username: string;
  first_name: string;
  last_name: string;
  email: string;
  phone: string;
  phone1: string;
  profile_img: string;
}

export interface World {
  users: User[];
}

export function createWorld(): World {
  return {
    users: [
      {
        user_id: 1001,
        username: 'owner',
        first_name: '민준',
        last_name: '김',
        email: 'owner@kelvo.example',
        phone: '821012345678',
        phone1: '82',
        profile_img: '',
      },
    ],
  };
}
