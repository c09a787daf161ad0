/*
 * Builds two told stories about a seed, each from one list that pairs a spoken line with the page
 * drawn for it. V1 has three chapters of three pages, drawn by the small helpers after it; V2 has
 * eight pages and ends in four yes-or-no questions. Lines, clips and pages are all read from that
 * list, so its order ties them together. Pages that show life underground go through Below, with
 * Burrow for a room. Within a page, pieces are given from back to front.
 */
namespace Kestova.Camps;

// Grandpa lays the seed into the ground, and Mei watches what happens under the grass.
public sealed partial class C2_L23
{
    public Node V1()
    {
        (string Line, Node Page)[][] chapters =
        [
            [("Good morning, garden! It's spring.", InBlossom()), ("Hello, sun! You are so warm.", SunAndGrandpa()), ("And hello, little birds!", OnHisHead())],
            [("I have a little seed for you.", OnHisHand()), ("Down it goes, into the ground.", DownTheHole()), ("Sleep well, little seed!", ItsBedroom())],
            [("Drip, drop! Here comes the rain.", UnderTheUmbrella()), ("Do you like rain, little seed?", ItDrinks()), ("Yes! Look, two green leaves!", UnderHisNose())],
        ];
        // The two lists differ in length: contentList is flattened to nine lines, but clipList
        // gets three clips, because the lines of a chapter are joined with spaces and spoken in
        // one go.
        var part = new C2_L23_V1
        {
            contentList = [.. chapters.SelectMany(c => c.Select(said => said.Line))],
            clipList = Spoken(chapters.Select(c => string.Join(" ", c.Select(said => said.Line))), "grandpa"),
        };
        // Until it begins, only the first page is there.
        return On(Place.Garden, Scene(part, chapters.Select((chapter, c) =>
        {
            // c + i is 0 just for the first page of the first chapter. The first page of the
            // second chapter gives 1 and is put off twice, here by itself and in the next line
            // with its whole chapter.
            var pages = Group("chapter", 0, 0, World.Width, World.Height, chapter.Select((said, i) => c + i == 0 ? said.Page : Later(said.Page)));
            return c == 0 ? pages : Later(pages);
        })));
    }

    static Node InBlossom() => View(Place.Garden, Mood.Evening, 1.5f, 260, 40,
        Friend("grandpa", -330, Pose.Cheer, 1.35f, -480).Feels(Feeling.Happy),
        Near("cherry bough", 640, 360, 1100),
        Near("wildflowers", -760, -430, 700),
        Friend("🦋", 560, Pose.Fly, .5f, -130));

    static Node SunAndGrandpa() => View(Place.Garden, 1.4f, 0, -100,
        Pic(Sun, 300, 120, 1000).Bobs(0, 40, .3f, .6f),
        Friend("grandpa", -560, Pose.Wave, 1.1f, -470).FacingRight().Wears("👒", 0).Looks(8, 6));

    /// <summary>
    /// The first bird is no part of Grandpa: its 205 fits his size of 1.9 and his height of -950,
    /// so these change together. Its two Bobs are two hops, at .4 and at 1.1.
    /// </summary>
    static Node OnHisHead() => View(Place.Garden, 1.8f, -300, 0,
        Friend("grandpa", 0, Pose.Clap, 1.9f, -950).Feels(Feeling.Laughs),
        Friend("🐦", 10, Pose.Cheer, .7f, 205).Bobs(0, 40, .4f).Bobs(0, 40, 1.1f),
        Friend("red bird", -600, Pose.Fly, .8f, -60).FacingRight(),
        Friend("🐦", 620, Pose.Fly, .7f, 60));

    // A bird would like it, too.
    static Node OnHisHand() => View(Place.Garden, 1.7f, 200, 0,
        Friend("grandpa", -260, Pose.Hold, 1.5f, -500).FacingRight(),
        Seed(-260, -190, 120),
        Friend("🐦", 520, Pose.Stand, 1.15f, -330).Feels(Feeling.Hungry));

    /// <summary>
    /// The grass is at -30. The shaft, 260 high around -130, goes from 0 to -260 and so into the
    /// room, whose inner top is at -235 + 115 = -120. It comes before Burrow, so the room covers
    /// its lower end. Moves takes the place to reach, not a distance: the seed stops at -230, in
    /// the middle of the room.
    /// </summary>
    static Node DownTheHole() => Below(new(Place.Garden), -30,
        Friend("grandpa", -250, Pose.Point, .85f, -20).FacingRight().Looks(8, -9),
        Box(120, -130, 190, 260, 80, "#3E2718", "#33200F"),
        Burrow(120, -235, 560, 230),
        Seed(120, 330, 180, Face.Awake).Moves(120, -230, .1f, 1.1f).Sounds("fx:whoosh", .2f),
        Friend("🪱", 560, Pose.Eyes, .5f, -350));

    // It dreams of what it will be.
    static Node ItsBedroom() => Below(new(Place.Garden, Mood.Night), 480,
        Burrow(0, -30, 1560, 830),
        Box(-190, -215, 620, 90, 40, "#B98257", "#8A5A3C"),
        Box(-190, -130, 560, 130, 60, "#FFFDF6", "#E4DCEC"),
        Seed(-190, 10, 330, Face.Asleep),
        Quilt(-190, -155, 2.3f),
        Thinks(Sunflower, 230, 210, 420).Comes(.3f),
        Friend("🪱", 580, Pose.Stand, .9f, -290),
        Pic("📖", 380, -190, 190));

    /// <summary>
    /// Drops gives a sequence, so the pieces stand in a list where it can be spread. The leftmost
    /// drop falls at 480 - 350 = 130, well to the right of Grandpa at -230.
    /// </summary>
    static Node UnderTheUmbrella() => View(Place.Garden, Mood.Rain, 1.5f, -200, 40,
    [
        Pic("☂️", -230, 200, 760),
        Friend("grandpa", -230, Pose.Hold, 1.25f, -560).Feels(Feeling.Happy),
        Friend("🐦", -560, Pose.Sit, .55f, -330),
        Friend("🐸", 480, Pose.Cheer, 1.1f, -380).Bobs(0, 120, .3f).Bobs(0, 120, 1.1f),
        .. Drops(480, 470, -330, .1f, 700),
    ]);

    /// <summary>
    /// The drops come after the room and before the seed, so they fall behind the seed. Its tip is
    /// about 62 * 470 / 130 = 224 above -130, near 94, so drops that end at 40 close to the middle
    /// vanish behind it.
    /// </summary>
    static Node ItDrinks() => Below(new(Place.Garden, Mood.Rain), 330,
    [
        Burrow(-60, -110, 1100, 640),
        .. Drops(-60, 340, 40, .1f, 260),
        Seed(-60, -130, 470, Face.Drinks).Bobs(0, 40, .4f).Bobs(0, 40, 1.2f),
        Friend("🪱", 650, Pose.Eyes, .8f, -330),
        Pic("☂️", 640, 40, 330),
    ]);

    static Node UnderHisNose() => View(Place.Garden, 1.9f, -260, 0,
        Friend("grandpa", -420, Pose.Kneel, 1.9f, -640).FacingRight().Feels(Feeling.Surprised).Looks(8, -4),
        Pic("🌱", 380, -110, 640).Floating().Grows(1.15f, .2f, .4f).Wobbles(8, .7f),
        Friend("🐞", 720, Pose.Cheer, .5f, -345));

    /// <summary>
    /// On the underground pages Mei's height follows the surface: 10 for a top of 0, and 70 for a
    /// top of 60. Whoever moves a surface has to move her, too.
    /// </summary>
    public Node V2()
    {
        (string Line, Node Page)[] told =
        [
            ("Look, a little seed!", View(Place.Park, 1.7f, 0, 0,
                Friend("mei", 0, Pose.Hold, 1.6f, -560).Looks(0, -8),
                Seed(0, -230, 120),
                Near("wildflowers", 760, -430, 700))),
            ("Shh! It's asleep.", Below(new(Place.Park, Mood.Night), 0,
                Pic("🌕", 620, 330, 230),
                Friend("mei", -330, Pose.Hush, .85f, 10).FacingRight().Looks(8, -8),
                Burrow(120, -220, 620, 330),
                Seed(120, -200, 220, Face.Asleep),
                Quilt(120, -295, 1.3f),
                Pic("💤", 340, -130, 130))),
            ("Now it's raining.", Below(new(Place.Park, Mood.Rain), 0,
            [
                Pic("☂️", -330, 340, 420),
                Friend("mei", -330, Pose.Hold, .75f, 10).Wears(Clothes.Boots),
                Burrow(150, -210, 620, 360),
                .. Drops(150, 420, -60, 0, 330),
                Seed(150, -215, 260, Face.Drinks).Bobs(0, 20, .5f),
            ])),
            ("Now it's sunny.", Below(new(Place.Park), 0,
                Pic(Sun, 330, 270, 460),
                Friend("mei", -330, Pose.Wave, .85f, 10).FacingRight().Wears("👒", 0),
                Burrow(150, -210, 620, 360),
                Pic("soft light", 150, -160, 700),
                Seed(150, -215, 260, Face.Awake).Bobs(0, 30, .3f))),
            // Who lives there helps.
            ("Grow, seed, grow!", Below(new(Place.Park), 60,
                Friend("mei", -420, Pose.Cheer, .72f, 70),
                Burrow(80, -200, 720, 400),
                Stalk(80, -130, 210),
                Root(80, -260, 1),
                Seed(80, -190, 250, Face.Awake).Bobs(0, 40, .3f),
                Friend("🪱", 330, Pose.Push, .55f, -330))),
            ("It has two leaves!", View(Place.Park, 2, -300, 0,
                Friend("mei", -420, Pose.Eyes, 1.5f, -640).FacingRight(),
                Pic("🌱", 260, -30, 960).Floating().Wobbles(5, .3f),
                Friend("🐞", 480, Pose.Cheer, .5f, 250))),
            ("It's very tall!", View(Place.Park, 1.7f, 0, -360,
                Near("cloud", -520, 60, 620),
                Stalk(120, -600, 640, -330, -120, 90, 300),
                Near("small cloud", 420, 250, 460),
                Friend("🐦", -180, Pose.Fly, .7f, 160).FacingRight().Feels(Feeling.Surprised).Floating(),
                Friend("mei", -400, Pose.PointUp, 1.1f, -680).FacingRight().Looks(6, 9))),
            ("It's a sunflower!", View(Place.Park, Mood.Evening, 1.5f, 200, 20,
                Friend("mei", -430, Pose.Cheer, 1.2f, -460).FacingRight().Looks(8, 6),
                Pic(Sunflower, 330, 20, 1060).Floating().Wobbles(4, .3f, .4f))),
        ];
        // Both lists have eight entries, yet there is one clip: all lines are spoken as the first
        // entry, and the other seven are null. The cast gives the lambda a type, as null alone has
        // none.
        var part = new C2_L23_V2
        {
            isTutorial = true,
            contentList = [.. told.Select(t => t.Line)],
            clipList = [Spoken(string.Join(" ", told.Select(t => t.Line)), "mei"), .. told.Skip(1).Select(_ => (Clip?)null)],
        };
        // Questions and the pages after them go together by position. The bool says whether the
        // sentence is true, and the last string backs it up or puts it right. On the rainy page
        // the second series of drops starts at 1.9, soon after the last drop of the first set out
        // at .1 + 7 * .2 = 1.5, so the shower goes on.
        return Kit.OnPages(YesOrNo(part, [Named("Main", Group("", 0, 0, World.Width, World.Height, told.Select(t => Later(t.Page))))],
                (Sunflower, "The seed is small.", true, "It's a little seed."),
                (Sunflower, "The seed likes rain.", true, "It loves rain and sun."),
                (Sunflower, "It has blue leaves.", false, "It has green leaves."),
                (Sunflower, "It's a tree.", false, "It's a big sunflower.")),
            View(Place.Park, 1.5f, 0, 40,
                Friend("🐘", -420, Pose.Sit, 1.7f, -420).FacingRight(),
                Pic("soft light", 250, -260, 420),
                Seed(250, -270, 110),
                Later("then", AsOne(Pic("🔍", 270, -230, 480).Floating(), Seed(230, -190, 230, Face.Awake)))),
            Below(new(Place.Park, Mood.Rain), 240,
            [
                Burrow(-200, -120, 900, 560),
                .. Drops(-200, 400, 20, .1f, 500),
                .. Drops(-200, 400, 20, 1.9f, 500),
                Seed(-200, -130, 420, Face.Awake).Bobs(0, 60, .3f).Bobs(0, 60, 1).Bobs(0, 60, 1.7f),
            ]).With(Later("then", AsOne(Pic("rubber-duck", -470, -230, 260).Bobs(0, 40, .2f), Pic("🫧", 80, 30, 280).Comes(.1f)))),
            View(Place.Park, 2, 200, 0,
                Pic("🌱", -230, -30, 900).Floating(),
                Friend("🐞", -560, Pose.Sit, .5f, -340),
                Later("then", AsOne(Friend("🐛", -60, Pose.Cheer, .7f, 130), Pic("💚", -480, 330, 190).Comes(.2f)))),
            View(Place.Park, Mood.Evening, 1.5f, 0, 20,
                Pic(Sunflower, -100, 30, 980).Floating(),
                Friend("mei", -620, Pose.Cheer, 1, -430).FacingRight().Looks(8, 8),
                Later("then", AsOne(Pic("👒", -100, 400, 420).Comes(.1f), Pic("🐝", 250, 200, 190).Bobs(-60, 60, .2f)))));
    }
}
