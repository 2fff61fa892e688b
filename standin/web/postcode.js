/* Plays the public postcode search: the same few calls, and a handful of addresses. */
(() => {
  // The `map` below reads each tuple by position, so its eight values must stay in the order of
  // the parameter list.
  const places = [
    [
      '06236',
      '서울 강남구 테헤란로 152',
      '서울 강남구 역삼동 737',
      '서울',
      '강남구',
      '역삼동',
      '강남파이낸스센터',
      'N',
    ],
    ['04524', '서울 중구 세종대로 110', '서울 중구 태평로1가 31', '서울', '중구', '태평로1가', '서울특별시청', 'N'],
    ['05551', '서울 송파구 올림픽로 435', '서울 송파구 신천동 17-6', '서울', '송파구', '신천동', '파크리오', 'Y'],
    ['48058', '부산 해운대구 센텀중앙로 97', '부산 해운대구 재송동 1209', '부산', '해운대구', '재송동', '', 'N'],
    [
      '17389',
      '경기 이천시 부발읍 경충대로 2091',
      '경기 이천시 부발읍 아미리 산 136-1',
      '경기',
      '이천시',
      '아미리',
      '',
      'N',
    ],
    [
      '13529',
      '경기 성남시 분당구 판교역로 166',
      '경기 성남시 분당구 백현동 532',
      '경기',
      '성남시 분당구',
      '백현동',
      '',
      'N',
    ],
  ].map(([zonecode, roadAddress, jibunAddress, sido, sigungu, bname, buildingName, apartment]) => {
    const names = { zonecode, roadAddress, jibunAddress, sido, sigungu, bname, buildingName, apartment };
    // `userSelectedType` stays 'R' and `address` repeats the road address, because a result has
    // one button for both of its addresses.
    return { ...names, address: roadAddress, userSelectedType: 'R' };
  });

  class Postcode {
    constructor(options) {
      this.options = options;
    }

    embed(place) {
      const box = document.createElement('div');
      box.style.cssText = 'font:14px/20px sans-serif;color:#171e26';
      const field = Object.assign(document.createElement('input'), {
        type: 'search',
        placeholder: '예) 테헤란로 152, 역삼동',
        ariaLabel: '주소 검색',
      });
      field.style.cssText =
        'box-sizing:border-box;width:100%;height:48px;padding:0 14px;border:2px solid #3d7edb;font:inherit';
      const list = document.createElement('ul');
      list.style.cssText = 'list-style:none;margin:0;padding:0';
      const search = () => {
        // An empty field gives one empty word, which every place contains, so the whole list
        // shows. A trailing space adds such a word too and filters nothing out.
        const words = field.value.split(/\s+/);
        // All words must occur in the joined values, in any order and across fields: "강남구 737"
        // finds only the place with postcode 06236.
        const found = places.filter((known) => words.every((word) => Object.values(known).join(' ').includes(word)));
        list.replaceChildren(...found.map((known) => this.row(known)));
      };
      field.addEventListener('input', search);
      box.append(field, list);
      // Replaces whatever the element held, so embedding twice in the same place leaves one search
      // box.
      place.replaceChildren(box);
      // Fills the list before anything has been typed.
      search();
    }

    row(known) {
      const row = document.createElement('li');
      const button = document.createElement('button');
      button.style.cssText =
        'width:100%;padding:12px 14px;border:0;border-bottom:1px solid #e7e9ef;background:#fff;font:inherit;text-align:left';
      button.append(`${known.zonecode}  ${known.roadAddress}`, document.createElement('br'), known.jibunAddress);
      // The arrow function keeps `this` on the instance, and `oncomplete` is looked up at the
      // click. It receives the very object that `places` holds, not a copy.
      button.addEventListener('click', () => this.options.oncomplete(known));
      row.append(button);
      return row;
    }
  }

  // Offers the class directly and also behind `load`, which calls back at once, before it returns,
  // as there is nothing to fetch.
  window.daum = { Postcode, postcode: { load: (start) => start() } };
})();
