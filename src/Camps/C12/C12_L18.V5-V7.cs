/*
 * Builds the node trees for V5 to V7, which follow Fox after his dive, and holds the two
 * components that help to fill in V7's wet words. Pool, High, Up and Bridge make whole backdrops,
 * and Bathes, Dives, Plops and Flies put figures into them. V5 tells a story, V6 asks questions
 * answered by touching a figure, and V7 turns diary sentences into lines with an input field.
 * There WetLetters keeps the wanted word on the field's node, and LettersToTap reads it to decide
 * whether a tapped letter fits.
 */
using System.Text.RegularExpressions;

namespace Kestova.Camps;

// Fox is afraid of the high board once, and then it can't get rid of him.
public sealed partial class C12_L18
{
    /// <summary>
    /// Shared, so that the pool's water and the rim round a wet word have the same blue. They can't
    /// be const, since the strings are converted to Color.
    /// </summary>
    static readonly Color faded = "#5F93BD", water = "#5BB8F0", iron = "#8CA0C4", blue = "#3D9BFF";

    /// <summary>
    /// Heights that tie figures to backdrops. Pool hangs its edge, tiles and water on Surface; the
    /// water is 440 high with its middle 210 below, so it ends 10 above Surface. Tower's board is
    /// 50 thick with its middle 25 below OnBoard, which makes OnBoard its upper side.
    /// </summary>
    const float Surface = -150, OnBoard = 20;

    /// <summary>The pool fills the lower half. Who is in it stands behind its water.</summary>
    static Node Pool(Mood hour, IReadOnlyList<IPiece?> inIt, params IEnumerable<IPiece?> before) => View(Place.Park, hour, 1.3f, 0, 190,
    [
        Flat("edge", 0, Surface + 34, 1960, 76, hour == Mood.Night ? "#8C97C8" : "#EAF6FF", 0),
        .. inIt,
        AsOne(SideBySide(22, 90).Select(x => Box(x, Surface + 10, 80, 26, 6, "#7CC8F7", "#3D9BE0"))),
        Flat("water", 0, Surface - 210, 1960, 440, hour == Mood.Night ? "#3F7FC0" : water, 0),
        .. before,
    ]);

    /// <summary>In a striped bathing suit as Grandpa had one, with goggles above the eyes.</summary>
    static Node Bathes(string who, float x, Pose pose, float size, float y, Sprite? holds = null) => Friend(who, x, pose, size, y, holds).Wears(Clothes.Pyjamas | Clothes.TShirt).Behind(Pic(Goggles, 0, 0, 0), -.36f, .56f);

    /// <summary>Head first, and all of it in the air: x and y are the tummy.</summary>
    static Node Dives(string who, float x, float y, float size, float at = .1f)
    {
        // A figure is placed by its feet, and its tummy is about 300 * size away from them. Turned
        // by -130 degrees, that distance becomes 230 across and 193 down, so the feet are found by
        // going back the same way. Mouse at (-360, 85) with size 1.4 has her feet at (-682,
        // 355.2). Another angle needs other numbers; Flies uses the same pair for -50.
        var feet = new Vector2(x - 230 * size, y + 193 * size);
        // The dive starts 160 to the left of its end and 190 above it, so it slants the way the
        // head points.
        return Bathes(who, feet.X - 160, Pose.Head, size, feet.Y + 190).Turned(-130).Feels(Feeling.Happy).Floating().Moves(feet.X, feet.Y, at, .5f);
    }

    /// <summary>Drops into the water on its bottom.</summary>
    static Node Plops(string who, float x, float y, float size, float at = .1f) => Bathes(who, x, Pose.SitOnTheGround, size, y + 320).Feels(Feeling.Happy).Floating().Moves(x, y, at, .5f);

    /// <summary>Flies over the water like a kite, the head before.</summary>
    static Node Flies(string who, float x, float y, float size) => Bathes(who, x - 230 * size, Pose.Fly, size, y - 193 * size).Turned(-50).Floating();

    /// <summary>
    /// The two drops come at the given time, while the swell is there from the start. A dive lasts
    /// .5, and callers start the splash .4 after it, just before the figure arrives: .1 goes with
    /// .5, .3 with .7, and .4 with .8.
    /// </summary>
    static Node Splash(float x, float y, float size, float at = .5f) => AsOne(
        Pic("💦", x - size * .52f, y + size * .14f, size * .34f).Mirrored().Comes(at), Pic("💦", x + size * .52f, y + size * .14f, size * .34f).Comes(at), Near("swell", x, y, size * 1.1f));

    /// <summary>Its board, on which feet stand at <see cref="OnBoard"/>.</summary>
    static Node Tower() => AsOne(Flat("pole", -840, -20, 70, 1000, iron, 10), Flat("pole", -640, -20, 70, 1000, iron, 10),
        AsOne(Enumerable.Range(0, 7).Select(i => Flat("step", -740, -360 + i * 74, 170, 22, "#C9D3E6", 8))), Flat("board", -560, OnBoard - 25, 800, 50, blue, 14));

    // From so high even a village is a toy, and those in front are a little larger.
    static Node Far(Color light, params IEnumerable<(string Piece, float X, float Y, float Size)> pieces) =>
        AsOne(pieces.OrderByDescending(at => at.Y).Select(at => Near(at.Piece, at.X, at.Y, at.Size).Lit(light)));

    /// <summary>From up there fields are patches, the ladder has no end, and the pool is a teacup.</summary>
    static Node High(params IEnumerable<IPiece?> with)
    {
        // All that hangs down runs together there, the smaller the deeper it is.
        Vector2 pool = new(610, 250);
        // Draws a point of the upper edge toward the pool, by dividing its distance by deep. With
        // deep = 1 it stays where it is; x = 190 with deep = 9 comes to about (563, 176). Values
        // below 1 would push it away from the pool.
        Vector2 Down(float x, float deep) => pool + (new Vector2(x, -420) - pool) / deep;
        // Pieces are listed from back to front, and with comes last so that figures stand on the
        // board. The twenty rungs are reversed to put the near ones over the far ones. Their depth
        // grows faster and faster, from 1 to about 8.7, just short of the rails' end at 9, and
        // their thickness shrinks from 38 to about 4.
        return new Node("page")
        {
            With =
        {
            Stretched(Fields, 0, 0, 1980, 1130),
            Far("#E4F2FF", ("village", 60, 360, 170), ("village", 840, -110, 170), ("oak", 330, 330, 60), ("linden", 380, 350, 54), ("cherry", 800, 340, 60), ("oak", 850, 320, 66), ("cherry", 330, 120, 64), ("linden", 270, 100, 66), ("oak", -20, 180, 70), ("linden", 910, 60, 66)),
            Stroke("M 0 0 C 60 -16 60 56 0 42", 15, "#FFFFFF", "#DCE6F2").At(pool.X + 104, pool.Y + 14), Oval(pool.X, pool.Y, 240, 106, "#FFFFFF", "#DCE6F2"), Oval(pool.X, pool.Y + 6, 206, 80, "#4FB4F2", "#2F8FDD"),
            Near("long cloud", 870, 150, 260).Moves(800, 150, .1f, 6), Near("cloud", 400, 190, 170).Moves(440, 190, .1f, 6),
            Cut(Path(Down(170, 1), Down(225, 1), Down(225, 9), Down(170, 9)), 3, "#A9B9DA", "#6F83AE"), Cut(Path(Down(485, 1), Down(540, 1), Down(540, 9), Down(485, 9)), 3, "#A9B9DA", "#6F83AE"),
            AsOne(Enumerable.Range(0, 20).Reverse().Select(i => 1 + i * .16f + i * i * .013f).Select(deep => Cord("#F4F7FD", 38 / deep, Down(190, deep), Down(520, deep)))),
            Near("cloud", 800, -170, 480).Moves(740, -170, .1f, 6), Near("long cloud", -690, 250, 620).Moves(-620, 250, .1f, 6), Near("cloud", 260, -60, 300).Moves(210, -60, .1f, 6),
            Cut("M -1000 290 H 470 Q 530 290 550 330 L 580 400 Q 590 440 530 440 H -1000 Z", 6, "#6DB8FF", blue), Cut("M -1000 436 H 540 Q 590 436 584 410 V 440 Q 584 480 530 480 H -1000 Z", 4, "#2B78D6"),
            Flat("rail", -900, -110, 40, 420, iron, 12), Flat("rail", -780, 90, 280, 36, iron, 12),
            with,
        }
        }.Fill();

        // Path data counts y downward, so y changes its sign: (170, -420) becomes "170 420". The
        // invariant format keeps the decimal point in countries that write a comma, which would
        // break the path.
        static string Path(params IEnumerable<Vector2> corners) => "M " + string.Join(" L ", corners.Select(at => FormattableString.Invariant($"{at.X} {-at.Y}"))) + " Z";
    }

    /// <summary>The board is as high as the clouds. Feet stand on it at <see cref="OnTop"/>.</summary>
    static Node Up(Mood hour, params IEnumerable<IPiece?> with)
    {
        // This tints the land alone; the sky below picks its own two colours. Moods other than
        // Night and Evening look like day in both places, so a new mood has to be added to each.
        Color light = hour == Mood.Night ? "#6478C0" : hour == Mood.Evening ? "#FFD9C4" : Color.White;
        return new Node("page")
        {
            With =
        {
            Box(0, 0, 1960, 1120, 0, hour == Mood.Night ? "#18204F" : "#7CC8F7", hour == Mood.Night ? "#4A5BA8" : hour == Mood.Evening ? "#FFC9B0" : "#E2F5FF"),
            Pic("☁️", 760, -150, 420), Pic("☁️", -760, 330, 330), hour == Mood.Night ? AsOne(new[] { (-300f, 440f), (100, 380), (860, 430), (330, 130) }.Select(at => Pic("⭐", at.Item1, at.Item2, 80))) : null,
            Stretched("scenery/countryside", 0, -390, 1980, 420).Lit(light),
            Far(light, ("village", -250, -350, 240), ("oak", 60, -420, 120), ("cherry", 830, -330, 110), ("linden", 700, -310, 100), ("oak", 880, -450, 150), ("linden", -560, -440, 130), ("pond", 430, -395, 640)),
            Flat("pole", -840, -360, 70, 460, iron, 10), Flat("rail", -900, 20, 36, 300, iron, 12), Flat("board", -480, OnTop - 28, 1060, 56, blue, 14),
            with,
        }
        }.Fill();
    }

    /// <summary>
    /// The upper side of Up's board, which is 56 thick and has its middle 28 lower. Figures on it
    /// take this as their y.
    /// </summary>
    const float OnTop = -130;

    /// <summary>
    /// The nodes passed in come back as obj of the data, and V2 and V5 build their scenes from
    /// there.
    /// </summary>
    static Data[] Told(params IReadOnlyList<(string Who, string[] Lines, Node Page)> pages) => ToldScenes.Sections(pages);

    // So deep hangs the rope bridge there. It ends at the rocks.
    static float OnBridge(float x) => -95 - 65 * Math.Max(0, 1 - x * x / (640 * 640));

    // A steep wall of large stones, with grass on top.
    static Node Rock() => AsOne(
    [
        Box(-380, -380, 2200, 740, 0, "#8D8796", "#5E5A6E"),
        .. Enumerable.Range(0, 12).Select(i => Pic("🪨", 620 - i % 4 * 330 - i / 4 % 2 * 120, -600 + i / 4 * 215, 470 + i * 5 % 3 * 30).Floating().Turned(i * 47 % 4 * 8 - 12)),
        Box(-290, -6, 2220, 50, 24, "#8FD07A", "#5FA653"), .. SideBySide(4, 400).Select(x => Near("grass", x + 150, 18, 420)), Near("bush", 180, 40, 200),
    ]);

    // A rope bridge between two rocks, as near as its hero needs it.
    static Node Bridge(float x, params IEnumerable<IPiece?> with) => View(Place.Mountains, 1.3f, 0, 260, Group("bridge", x * .75f, 20, 0, 0,
    [
        // Far below there is only mist.
        Box(0, -390, 1700, 590, 0, "#7E9DB8", "#DCE9F3"), Stretched("scenery/far mountains", 0, -330, 1700, 430).Lit("#C9DDF2"),
        Near("long cloud", -330, -400, 520).Moves(-230, -400, .1f, 5), Near("long cloud", 260, -450, 620).Moves(130, -450, .1f, 5), Near("cloud", 20, -330, 260).Moves(90, -330, .1f, 5),
        Rock().At(-1430, -90), Rock().Mirrored().At(1430, -90),
        .. new[] { -640f, 640 }.Select(at => Box(at, 0, 34, 230, 10, "#A9704A", "#7A4E2E")),
        Stroke("M -640 0 Q 0 150 640 0", 12, "#D9B98A", "#B08E5E").At(0, 90),
        .. SideBySide(9, 140).Select(at => Cord("#D9B98A", 7, new(at, OnBridge(at) - 10), new(at, 90 - 75 * (1 - at * at / (640 * 640))))),
        .. SideBySide(12, 108).Select(at => Box(at, OnBridge(at) - 14, 100, 32, 8, "#C9935E", "#9A6B45").Turned(at * .018f)),
        .. with,
    ]).Sized(1.06f));

    /// <summary>
    /// Figures stand in the bridge's own coordinates, and Bridge's first number slides everything
    /// by three quarters of it: 860 moves it 645 to the right and brings the owl at -900 into view.
    /// On the planks y comes from OnBridge, which gives -160 in the middle, about -123 at -480, and
    /// -95 from 640 outward.
    /// </summary>
    public Node V5()
    {
        var part = new C12_L18_V5
        {
            data = Told(
                ("owl", ["Who'll carry this across?"], Bridge(860, Friend("owl", -900, Pose.Hold, .9f, -85, "✉️").FacingRight(), Friend("fox", -480, Pose.Think, .9f, OnBridge(-480)))),
                ("fox proud", ["I dived from the high board. I'm not afraid of a bridge!"], Bridge(560, Friend("fox", -620, Pose.Run, .95f, -95).FacingRight().Moves(-330, OnBridge(-330), .3f, 1.5f), Friend("owl", -880, Pose.Wave, .8f, -75))),
                ("fox worried", ["It's … moving."], Bridge(0, Friend("fox", 0, Pose.Knees, .95f, OnBridge(0)).Feels(Feeling.Scared).Trembles(), Pic("✉️", 270, OnBridge(270) + 52, 170).Wobbles(8, .2f))),
                ("pip", ["How did you feel on the board?"], Bridge(420, Friend("pip", -720, Pose.Ask, 1, -85).FacingRight(), Friend("fox", 0, Pose.Knees, .95f, OnBridge(0)).Feels(Feeling.Worried))),
                ("fox content", ["I was so nervous that I trembled. And then I did it!"],
                    Bridge(300, Friend("fox", -420, Pose.Cheer, .95f, OnBridge(-420)), Pill("cloud", 190, 150, 620, 470, "#FFFFFFE0"), Pill("small", -190, 40, 60, 60, "#FFFFFFE0"), Pic(Brave, 190, 150, 470))),
                ("fox effort", ["One, two, three …"], Bridge(-300, Friend("fox", 0, Pose.Run, .95f, OnBridge(0)).FacingRight().Moves(560, -95, .2f, 2.4f))),
                ("fox laughs", ["\"Dear Fox, I knew you could do it. Now please come back!\""],
                    Bridge(0, Friend("owl", -735, Pose.Beckon, 1.05f, -85).FacingRight(), Friend("fox", 720, Pose.Hold, 1.1f, -85, "💌")))),
        };
        // V2 needs a separate node for its places, but here each page is a full view with its own
        // mountains, so the pages alone are enough.
        return Scene(part, part.data.Select(d => d.obj));
    }

    /// <summary>
    /// Four questions with three figures each to choose from. A spot's name has to be spelled
    /// exactly like the page's answer, such as "Mei", and the right spot also carries the scene
    /// that is then shown.
    /// </summary>
    public Node V6()
    {
        // Without anything in found the spot is made without a result, which is how the wrong
        // figures are built. Neighbours stand at least 620 apart, so spots 440 wide don't overlap.
        // The pool page makes its spots directly, as its figures stand higher, at -130.
        static Node Stands(string name, string who, float x, Pose pose, params IReadOnlyList<IPiece?> found) =>
            found.Count == 0 ? Spot(name, x, -60, 440, 640, Friend(who, x, pose, 1.15f, -390)) : Spot(name, x, -60, 440, 640, Friend(who, x, pose, 1.15f, -390), found);
        static Node FeetUp() => AsOne(Pic("armchair", 0, -60, 720), Friend("mum", 0, Pose.Sit, .98f, -275).Feels(Feeling.Asleep), Pic("scenery/stool", 0, -345, 310));
        // Ladder and biscuit are made beforehand because the picture and Instead must name the
        // same nodes. The two fish look at each other, with Panda between them.
        Node fish = AsOne(Gapes(-330, 1), Gapes(400, -1)), kite = Pic("🪁", 500, 330, 260), ladder = Pic("🪜", 250, -90, 620).Turned(-14), biscuit = AsOne(Stretched("crumbs", 430, -370, 260, 80), Pic("🍪", 430, -320, 150));
        // looks is 1 for right and -1 for left, and carries the mouth to the proper side. For a
        // fish at 400 looking left with size .85, the mouth is at about (316, -272.5).
        static Node Gapes(float x, int looks, float size = .85f, float y = -400)
        {
            var fish = Friend("🐠", x, Pose.Head, size, y).Feels(Feeling.Surprised);
            return AsOne(looks > 0 ? fish.FacingRight() : fish, AsOne(Oval(0, 0, 84, 108, "#8C2347", "#5E1230"), Oval(0, -28, 54, 40, "#FF8FA3")).At(x + looks * 99 * size, y + 150 * size).Sized(size));
        }
        // Jun's ears are larger than whatever he hides behind.
        static Node Ear(int side) => AsOne(Oval(40 + side * 200, 110, 150, 210, "#FFD9BD", "#F2B08C"), Oval(40 + side * 208, 104, 84, 130, "#F2A98C", "#E58F78")).Wobbles(4, .2f);
        // The told scenes at the end are shown first and hold the clues: Mei's kite in the tree
        // leads to the ladder, and Panda's dive to the fish. Change a question and its scene
        // together. The first page spells out QuestionPage because Or is called on it, and a bare
        // new has no type there.
        return By(new C12_L18_V6_Quiz(), () => AskOnPages(Place.LivingRoom, "owl",
            new QuestionPage("Who needs a ladder and a biscuit?", "Mei", View(Place.Garden, Mood.Evening, 1.4f, 0, 60, Near("oak", 620, 60, 1000), kite, ladder, biscuit,
                Stands("Panda", "panda", -640, Pose.Stand), Stands("Mei", "mei", 120, Pose.Stand, new Instead { of = ladder }, new Instead { of = biscuit }, View(Place.Garden, Mood.Evening, 1.4f, 0, 60, Near("oak", 620, 60, 1000), Pic("🪁", 440, 300, 250),
                    Friend("jun", 720, Pose.Climb, .9f, -390), Friend("mei", 250, Pose.Cheer, 1.1f, -390),
                    Friend("bear", -540, Pose.SitOnTheGround, 1.4f, -390).Feels(Feeling.Yummy), Stretched("crumbs", -110, -345, 300, 100)))),
                "Jun's on the ladder, and Bear has eaten the biscuit.").Or(Doing("fox", Pose.Wave)),
            new("Who was so embarrassed that he hid behind a cushion?", "Jun", View(Place.LivingRoom, Mood.Evening, 1.5f,
                Stands("Mum", "mum", -620, Pose.Stand),
                Stands("Jun", "jun", 40, Pose.Stand, Friend("jun", 40, Pose.Stand, 1.15f, -390), Ear(-1), Ear(1), Pic("cushion", 40, 110, 520).Turned(45)),
                Stands("Panda", "panda", 660, Pose.Stand)),
                "We can still see your ears, Jun!"),
            new("Who counted all of us and then put her feet up?", "Mum", View(Place.LivingRoom, Mood.Evening, 1.3f, 0, 60,
                Stands("Mei", "mei", -660, Pose.Stand),
                Stands("Mum", "mum", 0, Pose.Stand, FeetUp(), Pic("💤", 310, 300, 240).Comes(.2f)),
                Stands("Jun", "jun", 680, Pose.Stand)),
                "Shh! She's asleep already."),
            new("Who made the fish open their mouths?", "Panda", Pool(Mood.Evening, [],
                Spot("Mei", -640, 40, 400, 480, Friend("mei", -640, Pose.Stand, .95f, -130)),
                Spot("Jun", 680, 40, 400, 480, Friend("jun", 680, Pose.Stand, .95f, -130)), fish,
                // Nobody down there has ever seen such a thing.
                Spot("Panda", 40, 40, 400, 480, Friend("panda", 40, Pose.Stand, .95f, -130), View(Place.UnderSea, 1.3f, 0, 60,
                    Friend("panda", -60, Pose.Head, 1.3f, -390).Wears(Clothes.Pyjamas | Clothes.TShirt).Feels(Feeling.Surprised), Pic("🫧", 260, 400, 200),
                    Gapes(560, -1, 1.6f, -380), Pic("🥽", 500, 30, 330),
                    Gapes(-660, 1, 1.2f, -330)))),
                "<by=panda>Hey! That fish is wearing my goggles!"))).After(new C12_L18_V6(),
            ([("owl friendly", "How did you feel today?")], View(Place.LivingRoom, Mood.Evening, 1.4f, Table(480, -390, 800, 240), Pic("tea", 310, -20, 290), Pic("tea", 650, -20, 290), Friend("owl", -340, Pose.Hold, 1.45f, -390, "🫖"))),
            ([("panda happy", "I dived, and the fish were amazed.")], View(Place.UnderSea, 1.5f, 0, 60, Dives("panda", -330, 120, 1.35f), Pic("🫧", 60, 360, 240), Friend("🐠", 500, Pose.Head, 1.7f, -390).Feels(Feeling.Surprised))),
            ([("owl", "And you, Mei?")], View(Place.LivingRoom, Mood.Evening, 1.8f, Friend("mei", -420, Pose.SitOnTheGround, 1.5f, -390), Pic("tea", -20, -290, 240), Friend("owl", 460, Pose.Hold, 1.3f, -390, "🫖"))),
            ([("mei sad", "Disappointed. My kite is in a tree.")], View(Place.Hills, 1.3f, 0, 60, Near("oak", 430, 60, 1060), Pic("🪁", 440, 250, 330).Wobbles(8, .3f), Friend("mei", -420, Pose.SitOnTheGround, 1.6f, -390))),
            ([("owl", "And Jun?")], View(Place.LivingRoom, Mood.Evening, 1.8f, Friend("owl", -380, Pose.Point, 1.45f, -390).FacingRight(), Friend("jun", 440, Pose.Stand, 1.2f, -390), Pic("cushion", 440, 110, 460))),
            ([("jun shy", "I was so nervous that I said \"good night\" at noon.")], View(Place.Classroom, 1.4f, 0, 60, Clock(12, 0, 60, 270, 330), Friend("jun", -440, Pose.Mouth, 1.5f, -390), Friend("owl", 560, Pose.Laugh, 1.3f, -390))),
            ([("owl laughs", "And you, Mum?")], View(Place.LivingRoom, Mood.Evening, 1.6f, Friend("owl", -420, Pose.Laugh, 1.45f, -390), Pic("armchair", 420, -60, 820), Friend("mum", 420, Pose.Sit, 1.1f, -320))),
            ([("mum content", "Relieved. You're all at home.")],
                View(Place.LivingRoom, Mood.Evening, 1.3f, 0, 60, Pic("armchair", 0, -60, 820), Friend("mum", 0, Pose.Sit, 1.1f, -320), Friend("jun", -600, Pose.Cheer, 1, -390), Friend("mei", 600, Pose.Cheer, 1, -390),
                    Pic("💗", 330, 350, 220).Comes(.2f))));
    }

    /// <summary>
    /// Eight diary pages, each with one word in square brackets that has to be written. The
    /// sentence with its brackets is the single source: the line, the letters, the answer and the
    /// voice are all derived from it. Others adds wrong letters to the word's own, and Seen gives
    /// way to Then once the word is right.
    /// </summary>
    public Node V7()
    {
        // Its middle lies 62 below its origin, so At(0, -385) puts it at -447, the height of the
        // written line.
        static Node DiaryPage() => AsOne(
            Box(0, -70, 1920, 220, 40, "#C98E5C", "#8A5A3C"), Box(0, -62, 1880, 220, 30, "#FFFDF3", "#F6EBD2"), Box(0, -38, 1820, 5, 2, "#A9CDEB"), Box(-850, -62, 5, 220, 2, "#F2A0AE"));
        // What is written, what else lies beside its letters, and what is seen before and then.
        (string Sentence, string Others, Node Seen, Node Then)[] pages =
        [
            ("I was so [nervous].", "", High(Bathes("fox", -330, Pose.Knees, 1.25f, -350).Feels(Feeling.Scared).FacingRight().Trembles()),
                High(Bathes("fox", -330, Pose.Hold, 1.25f, -350, "🧸").Feels(Feeling.Worried).FacingRight().Trembles())),
            // They make music.
            ("My knees [trembled].", "", Up(Mood.Day, Bathes("fox", -400, Pose.Knees, .95f, OnTop).Feels(Feeling.Scared).Trembles()),
                Up(Mood.Day, Bathes("fox", -400, Pose.Knees, .95f, OnTop).Feels(Feeling.Surprised).Trembles(), Pic("🎶", -60, 130, 230).Floating().Comes(.1f), Friend("🐦", 420, Pose.Dance, 1, -140).Floating().Meant())),
            ("Pip said: Don't [worry]!", "l", High(Bathes("fox", -480, Pose.Knees, 1.3f, -350).Feels(Feeling.Worried).FacingRight(), Bathes("pip", 60, Pose.Ask, 1.5f, -350)),
                High(Bathes("fox", -480, Pose.Cheer, 1.15f, -350).Feels(Feeling.Proud), Bathes("pip", 60, Pose.Cheer, 1.3f, -350))),
            ("You can [do] it!", "bnu", Up(Mood.Day, Bathes("fox", -400, Pose.Think, .95f, OnTop), Pic("👍", 420, 60, 420)),
                Up(Mood.Day, Bathes("fox", -400, Pose.Cheer, .95f, OnTop).Feels(Feeling.Proud), AsOne(new[] { 230, 470, 710 }.Select((x, i) => Pic("👍", x, 200 - i * 130, 260).Comes(i * .3f))))),
            ("We [dived] together.", "bw", Up(Mood.Day, Flies("fox", 60, 130, 1), Flies("pip", 620, 20, 1.05f)),
                Pool(Mood.Day, [], Dives("pip", -500, 150, .95f), Dives("fox", 60, 150, .85f, .3f), Splash(-365, -130, 500), Splash(195, -130, 500, .7f))),
            ("I was so [relieved]!", "", Pool(Mood.Day, [Bathes("fox", -200, Pose.Promise, 1.6f, -520).Feels(Feeling.Content)], Near("swell", -200, -160, 760), Pic("💨", 150, 60, 260).Moves(210, 60, .2f, .8f)),
                Pool(Mood.Day, [Bathes("fox", -200, Pose.Laugh, 1.3f, -500)], Near("swell", -200, -160, 660), Pic("🦆", -200, 345, 230).Bobs(0, 16, .2f))),
            ("Tomorrow I'll [dive].", "b", Up(Mood.Evening, Bathes("fox", -330, Pose.Head, .95f, OnTop), Pic("🌙", 460, 220, 330)),
                View(Place.Bedroom, Mood.Night, 1.4f, Bathes("fox", 0, Pose.SleepInBed, 1.3f, -350), Pic("💤", 300, 330, 220))),
            ("And then I'll dive [again]!", "e", Pool(Mood.Evening, [Bathes("fox", -200, Pose.Cheer, 1.4f, -480)], Near("swell", -200, -160, 700)),
                Pool(Mood.Evening, [], Dives("fox", -520, 110, .95f), Splash(-370, -160, 420), Plops("fox", 130, -170, 1.05f, .4f), Splash(130, -160, 520, .8f), Flies("fox", 660, 40, .85f))),
        ];
        // Made before the pages, since the button and the fields are wired to its methods.
        var part = new SubmitSample();
        var send = RoundButton("send", "check", 850, -445, 140, Color.Green).With(WrongSign(140).With(new TellsALetter()));
        // The check is attached before the loop below adds Dry to the same button. Keep that
        // order, as Dry can clear the text that the check has to read.
        send.Calls(part.OnButtonClick).Add(RightMark(140, 140));
        part.submitBtn = send;
        part.submitGroupList = [.. pages.Select(p =>
        {
            // The letters lie behind it.
            var (left, right) = (-880f, Letter(0, Keys(SentenceScenes.Found(p.Sentence), p.Others).Length) - 80);
            // The line must end before the leftmost letter, but the letters can't be made until
            // the line has given its fields. So their number is worked out from the sentence
            // first. "do" with "bnu" gives five letters, the first at 275; the line then ends at
            // 195 and may be 1075 wide.
            var line = WetLine(p.Sentence, right - left, out var fields);
            foreach (var field in fields)
            {
                field.Submitted.Add(part.OnEnter, send);
                // One button serves all pages, so a click reaches the words of every page. Dry
                // leaves the right ones as they are.
                send.Get<Button>()!.Clicked.Add(field.Node.Get<WetLetters>()!.Dry);
            }
            var letters = Letters(fields, p.Others);
            // Needs letters to exist already: when this picture appears, it takes their place.
            var then = Later("then", p.Then).With(new Instead { of = letters });
            // The nodes here are the very ones inside showTrans, so the part acts on what is seen.
            // The letters come last in the diary and so lie in front of the paper.
            return new SubmitGroup
            {
                showTrans = Later(new Node("diary") { With = { Group("seen", 0, 50, World.Width, World.Height, p.Seen, then), DiaryPage().At(0, -385), line.At((left + right) / 2, -447), letters } }.Fill().Sounds(Spoken(SentenceScenes.Whole(p.Sentence), "fox"), .4f)),
                waits = p.Seen,
                happens = then,
                inputTrans = [.. fields.Select(f => f.Node)],
                answer = SentenceScenes.Missing(p.Sentence),
                rightClip = Spoken(SentenceScenes.Whole(p.Sentence), "fox"),
            };
        })];
        // Who can't type yet taps the letters beside the picture.
        static char[] Keys(string word, string others) => [.. word.Concat(others).Distinct().Order()];
        // Counts from the right, so the last letter is at 715 however many there are, clear of the
        // button at 850. Of five letters the first is at 715 - 4 * 110 = 275.
        static float Letter(int i, int count) => 715 - (count - 1 - i) * 110;
        static Node Letters(IReadOnlyList<InputField> fields, string others)
        {
            // The first field alone supplies the letters, so a sentence needs at least one gap,
            // and a second gap would need its letters in others.
            var letters = Keys(fields[0].Node.Get<WetLetters>()!.Wanted, others);
            var writes = new LettersToTap { Fields = [.. fields] };
            // The node's name is the letter itself, and Write reads it from there, so it can't be
            // renamed freely.
            return AsOne(letters.Select((letter, i) =>
                Group($"{letter}", Letter(i, letters.Length), -445, 102, 130, new Shape { Color = "#2F8FDD", Radius = 40, Lip = 8 }, Text($"{letter}", 92, 0, 6, 100, color: Color.White, weight: 800)).Calls(writes.Write))).With(writes);
        }
        // A drop has fallen on a word. Its first letter still shines through, and all of it is heard.
        static Node WetLine(string sentence, float widest, out InputField[] fields)
        {
            const float letters = 104;
            var (x, written) = (0f, new List<InputField>());
            var line = new List<Node>();
            // Splits into gaps, spaces and plain runs. "Don't [worry]!" gives "Don't", a space,
            // "[worry]" and "!", so the mark follows the gap without a space. Brackets may hold
            // one word of letters, digits or underscores; with an apostrophe inside it would
            // become plain text.
            foreach (var piece in Regex.Matches(sentence, @"\[\w+\]| |[^\[ ]+").Select(m => m.Value))
            {
                var text = piece.Trim('[', ']');
                // A piece that Trim has changed was a gap, and gets 64 more for its rim. Measuring
                // uses the same size and weight as the text drawn below.
                var width = piece == " " ? letters * .3f : new Label(text, letters) { Weight = 800 }.Measure().X + (piece == text ? 0 : 64);
                // x is now the right end of the piece, so its middle is x - width / 2. A space has
                // no more to do than this step.
                x += width;
                if (piece == " ") continue;
                if (piece == text)
                {
                    line.Add(Text(text, letters, x - width / 2, 0, width + 8, weight: 800));
                    continue;
                }
                // The first letter is a mere hint and has to be written as well, for Wanted is the
                // whole word. "nervous" shows an n and takes up to seven letters.
                var field = new InputField { Hint = $"{text[0]}", FontSize = letters, Limit = text.Length };
                written.Add(field);
                var word = new Node("word") { With = { field, new ReadsAlong(), new WetLetters { Wanted = text } } }.Fill();
                word.Size = new(-36, 20);
                line.Add(Group("gap", x - width / 2, 0, width - 12, 146, new Shape { Color = "#CDEBFF", Radius = 50, Border = 6, BorderColor = water }, Pic("💧", width / 2 - 16, 72, 70), word));
            }
            fields = [.. written];
            // Long lines shrink, short ones aren't enlarged. A line of 1200 with 855 to spare gets
            // .7125.
            var size = Math.Min(1, widest / x);
            // The pieces run from 0 to x, so half the scaled length is taken off to centre them.
            // The outer node lets the caller use At without undoing that.
            return AsOne(AsOne(line).At(-x / 2 * size, 0).Sized(size));
        }
        return On(Place.Bedroom, Scene(part, [.. part.submitGroupList.Select(g => g.showTrans), send])).In(Mood.Night).After(new C12_L18_V7(),
            ([("fox content", "Dear diary, today I was a bird, and then a fish.")],
                View(Place.Bedroom, Mood.Night, 1.4f, Friend("fox", -360, Pose.Write, 1.35f, -390), Pill("cloud", 400, 110, 1040, 640, "#FFFFFFE6"), Pill("cloud", -90, -90, 110, 90, "#FFFFFFE6"),
                    Bathes("fox", 130, Pose.Fly, .62f, -20).Meant().Bobs(0, 40, .2f), Pic("🐦", 350, 300, 150), Bathes("fox", 610, Pose.Swim, .75f, -90).Meant(), Pic("🐟", 300, -80, 160))),
            ([("fox", "First I was so small, and the board was so high.")],
                View(Place.Bedroom, Mood.Night, 1.4f, Panel("drawing", 330, 30, 1080, 780, "#FFFBEA", Pic(Board, 80, 20, 720), Bathes("fox", -250, Pose.Stand, .36f, -300).Looks(8, -8).FacingRight()), Friend("fox", -640, Pose.Point, 1.2f, -390).FacingRight())),
            ([("pip friendly", "Don't worry, I can read it. But some words are wet.")],
                View(Place.Bedroom, Mood.Night, 1.4f, Friend("pip", -680, Pose.Point, 1.2f, -390).FacingRight(), Friend("fox", 780, Pose.Mouth, 1, -390).Feels(Feeling.Shy),
                    Box(60, 30, 1080, 760, 40, "#C98E5C", "#8A5A3C"), Box(60, 40, 1030, 710, 26, "#FFFDF3", "#F6EBD2"), AsOne(new[] { 180f, 20, -140 }.Select(y => Box(60, y, 960, 5, 2, "#A9CDEB"))), AsOne(SideBySide(7, 100).Select(y => Box(-470, y + 40, 84, 24, 12, "#E6ECF8", "#8C9AB8"))),
                    Wet(320, 85, 290), Wet(170, -75, 270), Wet(-270, -235, 190),
                    Text("Dear diary,", 92, -130, 245, 560, weight: 800), Text("today I was a", 92, -75, 85, 620, weight: 800), Text("and then a", 92, -145, -75, 520, weight: 800),
                    Text("bird", 92, 320, 85, 240, color: faded, weight: 800), Text("fish", 92, 170, -75, 240, color: faded, weight: 800), Pic("💧", 490, 330, 150).Moves(490, 170, .3f, .8f))));

        // Ink runs where a drop has fallen.
        static Node Wet(float x, float y, float size) => AsOne(Oval(x, y, size, size * .5f, "#A9DCFB", "#86C6F2"), Oval(x + size * .36f, y - size * .2f, size * .4f, size * .28f, "#A9DCFB", "#86C6F2"));
    }
}

/// <summary>Lies on a field: once it's handed in, wrong letters make room for new ones, and nobody has to find the key that deletes.</summary>
public sealed class WetLetters : Component
{
    /// <summary>
    /// The full word, set by WetLine. Dry, Letters and Write all compare with it or read it.
    /// </summary>
    public string Wanted = "";

    public void Dry()
    {
        // A finished word stays, and capitals count as different letters. An empty field is
        // started over as well.
        if (Node.Get<InputField>() is { } field && field.Text != Wanted) field.StartOver();
    }
}

/// <summary>A letter that is tapped lands where it is lacking next.</summary>
public sealed class LettersToTap : Component
{
    /// <summary>
    /// In the order of the sentence, which is also the order in which the gaps are filled.
    /// </summary>
    public InputField[] Fields = [];

    public void Write(Node letter)
    {
        // Takes the first gap that isn't right yet. When all are right, the default tuple holds a
        // null field, and the tap does nothing.
        var (field, wanted) = Fields.Select(f => (Field: f, f.Node.Get<WetLetters>()!.Wanted)).FirstOrDefault(f => f.Field.Text != f.Wanted);
        if (field is null) return;
        // What was typed counts as long as the word begins with it; otherwise writing starts
        // afresh. For "trembled", "tr" is kept, but "tx" counts as nothing.
        var written = wanted.StartsWith(field.Text, StringComparison.Ordinal) ? field.Text : "";
        // After "tr" a tapped e gives "tre", while an m is shaken and leaves the text alone. After
        // "tx" a t replaces it all with "t", and until then the wrong text stays.
        if (wanted.StartsWith(written + letter.Name, StringComparison.Ordinal)) field.Text = written + letter.Name;
        else letter.Shake(7, .55f);
    }
}
