/*
 * Builds a counting quiz of 28 questions, one to nineteen and then the tens from twenty to a
 * hundred. The tables night and leaps hold the spoken line, the place and the picture for each
 * number, and V5 turns them into cards, questions, landscapes and one page for each card. All
 * these lists share one index: 0 to 18 belongs to night, and 19 to 27 to leaps with 19 taken off.
 * The part swaps the two flocks at question 19, so night has to keep nineteen entries unless that
 * number is changed everywhere.
 */
namespace Kestova.Camps;

// Nobody can sleep so: each sheep that Zarir counts thinks of something new, and his bed travels round the world.
public sealed partial class C4_L07
{
    /// <summary>
    /// Takes the height of the ground and works out the middle of the picture, so sheep of
    /// different sizes stand on one line. Size 860 on the ground at -340 gives a middle of about
    /// -33, size 520 about -154.
    /// </summary>
    static Node Stands(int number, string does, float x, float size, float foot = -340) => Sheep(number, does, x, foot + .357f * size, size);

    /// <summary>
    /// Here size is a factor round 1, while in Stands it is a length such as 860. The bed is made
    /// at 0, 0 and moved as a whole afterwards.
    /// </summary>
    static Node Bed(Feeling feels, float x, float size, float foot = -330) => InBed(feels, 0, 0, size).At(x, foot);

    // One to nineteen, and what he hears.
    static readonly (string Line, Func<Backdrop> Where, Func<Node> Does)[] night =
    [
        ("Let's count the sheep! One!", () => new(Place.Bedroom, Mood.Evening), () => AsOne(
            Bed(Feeling.Surprised, 480, 1),
            Stands(1, "laughs", -330, 860).Bobs(0, 30, .1f, .3f).Bobs(0, 30, .8f, .3f),
            Pic("🥁", 60, -230, 330).Trembles(.2f))),
        ("Two! Toot, toot!", () => new(Place.Bedroom, Mood.Evening), () => AsOne(
            Bed(Feeling.Surprised, -430, 1.3f, -480),
            Stands(2, "gasps", 500, 860),
            Pic("🎺", 230, 40, 420).Trembles(.2f),
            Pic("🎶", 60, 330, 200))),
        ("Three! Now they are a band!", () => new(Place.Bedroom, Mood.Evening), () => AsOne(
            Bed(Feeling.Angry, 280, .85f, -280),
            Stands(1, "laughs", -690, 520), Pic("🥁", -510, -270, 220).Trembles(.2f),
            Stands(2, "gasps", 730, 520), Pic("🎺", 570, -90, 250).Trembles(.4f),
            Stands(3, "waves", -290, 800, -370), Pic("🎸", -20, -130, 400).Wobbles(8, .2f))),
        ("Four! Splash!", () => new(Place.Bathroom) { Without = Furnishing.Bath }, () => AsOne(
            Bed(Feeling.Worried, 560, .95f),
            Stands(4, "laughs", -330, 860, -300).Bobs(0, 60, .2f),
            Pic("rubber-duck", -700, -150, 220),
            Pic("scenery/long bath front", -330, -300, 1060),
            Pic("💦", 190, 160, 300).Comes(.3f))),
        ("Five! Oh, a big bubble!", () => new(Place.Bathroom) { Without = Furnishing.Bath }, () => AsOne(
            Stands(5, "gasps", -500, 800),
            AsOne(Bed(Feeling.Surprised, 0, .75f, -270), Group("bubble", 0, 0, 830, 830, new Shape { Color = "#A9E9FF55", Bottom = "#FFB9F266", Oval = true, Border = 14, BorderColor = "#FFFFFFD0" }), Gleam(new(830, 830), .86f, 34)).At(400, 30).Bobs(0, 60, .1f, 1))),
        ("Six! So much water!", () => new(Place.Bathroom), () => AsOne(
            Bed(Feeling.Worried, 430, 1, -430).Turned(8).Wobbles(8, .2f),
            Pic("🛟", -380, -210, 700),
            Stands(6, "waves", -380, 760, -270),
            Flat("water", 0, -430, 1960, 340, "#4FB2F2C0", 0))),
        ("Seven! Hello, fish!", () => new(Place.UnderSea), () => AsOne(
            Bed(Feeling.Surprised, -480, 1),
            Stands(7, "waves", 330, 860), Pic("🤿", 330, 150, 420),
            Pic("🐠", -60, 400, 230).Moves(-60, 300, .3f),
            Pic("🐡", 860, -150, 230).Moves(770, -100, .3f))),
        ("Eight! Eight long arms!", () => new(Place.UnderSea), () => AsOne(
            Pic("🐙", 200, 30, 1000).Wobbles(4, .2f),
            Stands(8, "gasps", -330, 760),
            Bed(Feeling.Surprised, 610, .7f, -330))),
        ("Nine! Out of the water!", () => new(Place.Beach, Mood.Evening), () => AsOne(
            Stands(9, "waves", -480, 840),
            Bed(Feeling.Surprised, 330, 1.05f, -400),
            Pic("🐙", 330, 330, 430).Wobbles(6, .2f),
            Pic("💦", 790, 130, 260).Comes(.3f))),
        ("Ten! Brrr!", () => new(Place.Snow, Mood.Evening), () => AsOne(
            Bed(Feeling.Worried, -430, 1.05f),
            Pic("⛄", 800, -120, 420),
            Stands(10, "gasps", 330, 820).Trembles(.1f), Pic("woolly-hat", 330, 330, 380))),
        ("Eleven! She has two skis.", () => new(Place.Mountains, Mood.Snow), () => AsOne(
            Bed(Feeling.Surprised, 530, .9f),
            Stroke("M -330 0 H 250 Q 310 0 330 -60", 28, "#E8404F").At(-260, -300), Stands(11, "waves", -330, 800, -320),
            Stroke("M -330 0 H 250 Q 310 0 330 -60", 28, "#FF6B5E").At(-330, -345))),
        ("Twelve! Ding, dong!", () => new(Place.Castle, Mood.Night), () => AsOne(
            Box(130, 60, 680, 1300, 30, "#8F96C9", "#5F6699"),
            Clock(12, 0, 130, 190, 540),
            Stands(12, "gasps", 560, 760),
            Bed(Feeling.Surprised, -480, 1.05f))),
        ("Thirteen! Oh, a black cat!", () => new(Place.Forest, Mood.Night), () => AsOne(
            Bed(Feeling.Surprised, 600, .85f),
            Stands(13, "gasps", 60, 640),
            Pic("black cat", -540, -60, 760).Comes(.1f))),
        ("Fourteen! She's eating Zarir's pillow.", () => new(Place.Farm, Mood.Night), () => AsOne(
            Bed(Feeling.Angry, -480, 1.05f),
            Stands(14, "holds", 330, 900), Pic("pillow", 330, -75, 330).Trembles(.2f))),
        ("Fifteen! They're eating biscuits.", () => new(Place.Kitchen, Mood.Night), () => AsOne(
            Bed(Feeling.Happy, 470, 1),
            Stands(15, "holds", -330, 860), Pic("🍪", -330, -50, 190), Pic("🍪", 470, -40, 150))),
        ("Sixteen! Happy birthday!", () => new(Place.Party), () => AsOne(
            Bed(Feeling.Surprised, -560, .85f),
            Pic("🎂", 640, -130, 560),
            Stands(16, "laughs", 130, 800), Pic("paper-crown", 130, 320, 300))),
        ("Seventeen! Achoo!", () => new(Place.Hills, Mood.Night), () => AsOne(
            Stands(17, "gasps", 480, 900),
            Pic("💨", 50, 60, 420),
            Bed(Feeling.Surprised, -470, .85f, -190).Turned(-12).Floating())),
        ("Eighteen! Hold on!", () => new(Place.Night), () => AsOne(
            Bed(Feeling.Surprised, 380, .9f, -250).Turned(10).Wobbles(6, .2f),
            Sheep(18, "jumps right", -330, -60, 760).Wobbles(8, .2f))),
        // The moon is in the way.
        ("Nineteen! Bump!", () => new(Place.Night), () => AsOne(
            Pic("🌝", 60, 240, 660),
            Bed(Feeling.Surprised, 560, .85f, -330).Turned(20).Wobbles(10, .2f),
            Pic("💥", 330, 130, 330).Comes(.1f),
            Sheep(19, "gasps", -430, -60, 800).Turned(-14).Wobbles(12, .3f))),
    ];

    // Each ten has a way of its own over his bed, and a place for it.
    static readonly (string Line, Place Where, Mood Hour, Func<int, Node> Leap)[] leaps =
    [
        ("And now in tens. Twenty!", Place.Street, Mood.Evening, n => AsOne(Pic("🛹", 0, -120, 460).Turned(-45), Sheep(n, "waves", 0, 130, 580))),
        ("Thirty is riding a whale!", Place.Beach, Mood.Evening, n => AsOne(Sheep(n, "laughs", 0, 170, 540), Pic("🐋", 0, -160, 620))),
        ("Forty has two balloons!", Place.Circus, Mood.Evening, n => AsOne(Pic("🎈", 200, 240, 360), Pic("🎈", -230, 200, 330), Sheep(n, "waves", 0, 0, 640))),
        ("Fifty is on a carpet!", Place.Desert, Mood.Evening, n => AsOne(Stretched("carpet", 0, -120, 720, 230), Sheep(n, "sits", 0, 130, 580))),
        ("Sixty is coming down!", Place.Mountains, Mood.Night, n => AsOne(Pic("🪂", 0, 170, 640), Sheep(n, "gasps", 0, -110, 480))),
        ("Seventy is riding an elephant!", Place.Castle, Mood.Night, n => AsOne(Sheep(n, "waves", 0, 220, 460), Pic("🐘", 0, -140, 620))),
        ("Eighty is a witch!", Place.Forest, Mood.Night, n => AsOne(Pic("🧹", 0, -110, 560).Turned(-45), Sheep(n, "laughs", 0, 120, 560), Pic("witchs-hat", 0, 360, 240))),
        ("Ninety is jumping over the moon!", Place.Farm, Mood.Night, n => AsOne(Pic("🌕", 0, -170, 460), Sheep(n, "jumps", 0, 170, 720))),
        ("A hundred! Good night, Zarir.", Place.Space, Mood.Night, n => AsOne(Sheep(n, "laughs", -30, 230, 540), Pic("🚀", 0, -130, 640).Turned(-45))),
    ];

    /// <summary>
    /// The page for ten number i, with i from 0 to 8: the number is i * 10 + 20, so 0 is twenty and
    /// 8 is a hundred. The rider waits beside the bed, flies over it and is gone on the far side
    /// after 3.6 seconds.
    /// </summary>
    static Node OverHisBed(int i)
    {
        var (_, where, hour, leap) = leaps[i];
        // Changes sides from page to page. Every x below is multiplied by it, so the whole flight
        // is mirrored: with i = 3 the rider starts at 290, passes over the bed at -560 and leaves
        // towards -1500.
        var side = i % 2 == 0 ? -1 : 1;
        // Each leap is drawn round 0, 0, so that one At can place sheep and vehicle together.
        var rider = leap(i * 10 + 20).At(290 * side, 20).Floating();
        // The last one stays with him.
        if (i < leaps.Length - 1) rider.Moves(-560 * side, 330, 2.4f, .6f).Moves(-1500 * side, 100, 3, .6f);
        // The picture changes every two pages, from 2 for twenty and thirty to 5 for eighty and
        // ninety. A hundred would give 6, and Min keeps it at 5, the last picture used for him.
        return View(where, hour, 1.5f, 0, 100, Pic($"zarir in bed {Math.Min(5, i / 2 + 2)}", -560 * side, -150, 760), rider);
    }

    // Three sheep are there to be counted, and each shows what she can do as soon as it's her turn. Then he counts on in tens.
    public Node V5()
    {
        var part = new C4_L07_V5();
        int[] numbers = [.. Enumerable.Range(1, 19), .. Enumerable.Range(2, 9).Select(t => t * 10)];
        // Page i belongs to numbers[i], so the nights have to come before the leaps. Where and
        // Does are functions, and calling them here makes new nodes for this page; Where is called
        // once more for the landscapes at the end. UntilNextQuestion goes into the same group as
        // the page it is meant for.
        Node[] pages = [.. night.Select(n => View(n.Where(), 1.3f, 0, 90, n.Does())).Concat(leaps.Select((_, i) => OverHisBed(i))).Select(page => Later(AsOne(new UntilNextQuestion(), page)))];
        // The "right" mark of card i carries pages[i] in its ComesAlive, and that is the link from
        // a right answer to its scene. The three looks take turns by i % 3, so neighbours in the
        // list never look the same.
        Node[] cards = [.. numbers.Select((n, i) => Group($"{n}", 0, -130, 420, 560,
            new Shape { Color = Color.Clear },
            Later(Group("right", 0, 0, 420, 560, new Sparkling(), new ComesAlive { Does = pages[i] })),
            Sheep(n, i % 3 == 0 ? "sits" : i % 3 == 1 ? "laughs" : "waves", 0, 0, 600),
            WrongSign(220)))];
        // Three and thirteen wait side by side, and whoever is called is now the smallest of them, now the largest.
        static string WithTwoMore(int i, int all)
        {
            // Among nineteen the partner is ten further on or ten back, so three (i = 2) gets
            // thirteen (12). Ten (9) has no twentieth card to go with and takes one (0). Among the
            // nine tens it is four further on, going round at the end: twenty gets sixty.
            var alike = all > 10 ? i >= 10 ? i - 10 : i == 9 ? 0 : i + 10 : (i + 4) % all;
            // The third card is two ahead for an even i and two behind for an odd one, going round
            // at both ends. For three that is five, so 3, 13 and 5 wait together. Adding all - 2
            // instead of taking 2 away keeps the index from falling below zero.
            return string.Join(',', Among(i, i, [alike, (i + (i % 2 == 0 ? 2 : all - 2)) % all]));
        }
        // now has one entry for each question of the whole part, not of this flock. The tens
        // therefore get nineteen entries of "0" in front, and their own first entry stands at 19,
        // where twenty is asked. The indexes inside the entries count from 0 within the flock.
        static Node Flock(int before, Node[] sheep) => Group("sheep", 0, 0, 0, 0,
        [
            new AFewAtATime { things = sheep, from = -120, step = 410, now = [.. Enumerable.Repeat("0", before), .. sheep.Select((_, i) => WithTwoMore(i, sheep.Length))] },
            .. sheep,
        ]);
        (part.obj_1, part.obj_2) = (Flock(0, cards[..19]), Later(Flock(19, cards[19..])));
        // All 28 in one list, although they hang in two groups: card i, its identifier and
        // question i have to agree.
        part.cardTransList = cards;
        part.cards = [.. numbers.Select(n => new Card { _identifier = $"{n}" })];
        // Question 19 takes leaps[0], "And now in tens. Twenty!", and question 27 takes leaps[8],
        // the hundred.
        part.problems = [.. numbers.Select((n, i) => Ask(i < 19 ? night[i].Line : leaps[i - 19].Line, $"{n}"))];
        var zarir = Pic("zarir in bed 0", -620, -110, 760);
        // Has to sit on the node with the picture, since it changes the Sprite there. It takes
        // question * 6 / 28 in whole numbers: picture 0 until question 4, picture 1 from question
        // 5, picture 4 when the tens begin at 19, and picture 5 from 24 on.
        zarir.Add(new FallsAsleep { Looks = [.. Enumerable.Range(0, 6).Select(i => (Sprite)$"zarir in bed {i}")] });
        // One landscape for each question, again the nights before the leaps. For the first
        // nineteen it has the same 1.3, 0 and 90 as the page that follows, so the place looks the
        // same when the page opens.
        return On(Place.Hills, Scene(part,
        [
            WithEachQuestion(night.Select(n => n.Where()).Concat(leaps.Select(leap => new Backdrop(leap.Where, leap.Hour))).Select(where => Landscape(where, 1.3f, 0, 90))),
            zarir, part.obj_1, part.obj_2, .. pages,
        ]));
    }
}
