/*
 * Describes the lesson with its cover, words and phrases, and builds two of its scenes: in V6
 * people are looked for behind twelve windows, and in V7 a white Teddy and other pale things are
 * painted. Both methods fill a part object with nodes whose clicks go back to that part, with a
 * name such as man-0 in V6 and with an index in V7. Two pictures for the phrases are drawn from
 * nodes and registered when the module loads. V7 depends on order: lines, views, zooms and items
 * count in the same way.
 */
namespace Kestova.Camps;

/// <summary>Six to ten, men and women, and a feather.</summary>
public sealed partial class C1_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Tickle, tickle, achoo!", "🪶");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Bedroom,
        Place.Sea,
        Place.Garden,
        Place.Mountains,
        Place.Street,
        Place.LivingRoom,
        Place.Party,
    ];

    /// <summary>
    /// Has eight entries, as many as Places.
    /// </summary>
    public override string[] Hosts => ["pip", "fox", "pip", "fox", "pip", "fox", "pip", "pip"];

    /// <summary>
    /// Ten is shared with Digit, and Woman with a quiz page where it is both the name of a spot and
    /// the answer, so the words and the quiz show the same pictures.
    /// </summary>
    const string Ten = "🔟", Woman = "👩🏻";

    public override Word[] Words =>
    [
        new("six", "6️⃣"),
        new("seven", "7️⃣"),
        new("eight", "8️⃣"),
        new("nine", "9️⃣"),
        new("ten", Ten),
        new("man", "👨🏻"),
        new("woman", Woman),
        new("hand", "✋"),
    ];

    /// <summary>
    /// "eight women" and "ten fingers" are not emoji but the names under which
    /// PaintWhatPhrasesCount registers its pictures, so they must match letter for letter.
    /// </summary>
    public override Phrase[] Phrases => [("Tickle his foot!", "🦶"), ("Eight women.", "eight women"), ("Ten fingers on my hands.", "ten fingers")];

    /// <summary>
    /// The runtime calls a module initializer by itself before other code of the module runs, so
    /// both names are known before a phrase needs them. Such a method has to be static, without
    /// parameters, and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintWhatPhrasesCount()
    {
        Sprite.Paint("ten fingers", 512, () => Group("", 0, 0, 500, 500, Hand(0, 5, false).Sized(.46f).At(-126, 20), Hand(0, 5, true).Sized(.46f).At(126, 20)));
        // Two rows of four, 125 apart, from x = -187.5 to 187.5. The upper row is drawn first, so
        // the lower one stands before it.
        Sprite.Paint("eight women", 512, () => Group("", 0, 0, 500, 500, Enumerable.Range(0, 8).Select(i => Friend("👩" + skins[i % 5], (i % 4 - 1.5f) * 125, Pose.Wave, .4f, i < 4 ? 10 : -240))));
    }

    public Node V6()
    {
        // Five numbers are enough, since the largest group, the men, has five.
        var part = new C1_L04_V6 { clipNumberList = Spoken(Counting.Numbers[..5]), clipGood = Spoken("Good!") };
        // The lines follow the order of kinds, and their counts are those in home: five men, one
        // woman, two boys and three girls, who make twelve with the guest. A change in home needs
        // a change here.
        Tell(part, "Who is at home? Find five men.", "Find one woman.", "Find two boys.", "Find three girls.");
        // Behind twelve windows, six at a time.
        string[] home =
        [
            "man",
            "girl",
            "man",
            "boy",
            "girl",
            "man",
            "woman",
            "man",
            "guest",
            "boy",
            "girl",
            "man",
        ], kinds = ["man", "woman", "boy", "girl"];
        (string Head, float Size, float Feet)[] looks = [("🧔", .56f, -255), ("👩", .52f, -250), ("👦", .45f, -210), ("👧", .45f, -210)];
        // Filled while the windows are built, with one list for each of kinds. The guest has no
        // list, so he has to be dealt with before found[who] is read.
        var found = kinds.ToDictionary(k => k, _ => new List<Node>());
        part.windows = [.. home.Select((who, i) =>
        {
            // The mask trims what sticks out, such as the curtains. With lines counted from 0, the
            // guest is a boy while men and the woman are asked for (0 and 1), a man for the boys
            // (2) and a woman for the girls (3), and so does not fit the question.
            var window = Group("window",
                0, 0, 250, 236, new Shape { Color = "#C3D3F5", Bottom = "#9DB0E2", Radius = 28, Touchable = false },
                new Mask { Radius = 28 });
            // Somebody else is at home there each time, and nobody asks for them.
            if (who == "guest")
                window.Add(Group("guest", 0, 0, 250, 236, new Shape { Color = Color.White.Fade(0), Radius = 28 },
                    AsOne(new WithLines { To = 1 }, Friend("👦" + skins[3], 0, Pose.Stand, .45f, -210)),
                    AsOne(new WithLines { From = 2, To = 2 }, Friend(men[0], 0, Pose.Stand, .56f, -255)),
                    AsOne(new WithLines { From = 3 }, Friend("👩" + skins[0], 0, Pose.Stand, .52f, -250)),
                    Curtain(-1, i),
                    Curtain(1, i)).Calls(part.ClickGuest));
            else
            {
                // Its count is read before the newcomer is added and is therefore his index: the
                // first man is man-0, as the name of the node and as what ClickItem gets.
                var people = found[who];
                // Found by position, so looks must keep the order of kinds.
                var (head, size, feet) = looks[Array.IndexOf(kinds, who)];
                // Whoever is found switches on the light.
                people.Add(window.Add(Group($"{who}-{people.Count}", 0, 0, 250, 236,
                    new Shape { Color = Color.White.Fade(0), Radius = 28 },
                    Later("room", AsOne(Box(0, 0, 250, 236, 28, "#FFF0BE", "#FFCF7D"), Near("hanging lamp lights", i % 2 * 130 - 65, 84, 120), Near("pot plant", 65 - i % 2 * 130, -40, 130))),
                    who == "man" ? Friend(men[people.Count], 0, Pose.Stand, size, feet) : Friend(head + skins[people.Count], 0, Pose.Stand, size, feet),
                    Curtain(-1, i),
                    Curtain(1, i)).Calls(part.ClickItem, $"{who}-{people.Count}")));
            }
            return Group("wall", 0, 0, 0, 0,
                Flat("frame", 0, 0, 276, 262, Color.White, 36),
                window,
                Flat("sill", 0, -132, 300, 22, Color.White, 10));
        })];
        // The lists below are copied from found, which is full only after part.windows has been
        // built.
        var house = Panel("house", 240, 60, 1330, 820, "#C8566A", part.windows);
        (part.manObjList, part.womanObjList, part.boyObjList, part.girlObjList) = ([.. found["man"]],
            [.. found["woman"]],
            [.. found["boy"]],
            [.. found["girl"]]);
        // Snow lies on the roof, and before the house.
        var roof = Cut("M -730 100 Q -790 100 -770 40 L -690 -90 H 780 V 70 Q 720 120 660 70 Q 560 40 500 80 Q 440 130 380 70 H -200 Q -260 120 -330 70 H -560 Q -640 150 -730 100 Z", 0, "#FFFFFF", "#C9DAF6").At(240, 535);
        var drift = Cut("M -1000 200 V 20 Q -600 -60 -100 10 T 1000 -20 V 200 Z", 0, "#FFFFFF", "#B9CCF0").At(0, -400);
        // One gift for each of kinds, in the same order. Their positions are made for a Teddy of
        // size 430 at 0, 0, so another size for him means moving them too.
        part.gifts = [.. Gifts().Select(Later)];
        return Scene(part, new Backdrop(Place.Street, Mood.Evening | Mood.Snow), house, roof,
            Group("outside", -690, -130, 0, 0, [Asleep(0, 0, 430), .. part.gifts]).Sized(1.3f), drift);
    }

    // Teddy sleeps in the snow. The men bring a hat, the woman a scarf, the boys sunglasses, and the girls a bird.
    static Node[] Gifts() =>
    [
        Pic("woolly-hat", 0, 235, 250),
        AsOne(Box(0, 12, 230, 52, 26, "#F2554F", "#C23447"), Box(70, -50, 52, 130, 20, "#F2554F", "#C23447")),
        Pic("🕶️", 0, 118, 170),
        Pic("🐦", 0, 375, 170),
    ];

    static Node Curtain(int side, int colour)
    {
        // With its middle at 114 and a width of 56 it reaches 142, past the window's edge at 125,
        // where the mask cuts it off.
        var curtain = Flat(side < 0 ? "left curtain" : "right curtain", side * 114, 0, 56, 250, Balloons.Colours[colour * 5 % 6].Lighter(.35f), 18);
        // A tap on the curtain has to reach the person behind it.
        curtain.Touchable = false;
        return curtain;
    }

    // Out in the snow he has become white. Friends paint him where he sleeps, and he sleeps everywhere.
    public Node V7()
    {
        // The pictures of Teddy and the touch areas on him both use this size, so they stay
        // aligned if it changes.
        const float size = 900;
        (string Line, float Width, Place Place, Mood Hour, float Zoom, Vector2 At, Node Helper)[] pages =
        [
            ("Teddy is white! Paint his foot orange.", 210, Place.Snow, Mood.Evening, 1, new(110, 45), Friend("fox", 790, Pose.Point, 1.1f, -430)),
            ("Paint his hand blue.", 200, Place.Beach, Mood.Day, 1.08f, new(60, 10), Friend("mouse", 820, Pose.Hush, 1, -470)),
            ("Paint his ear green.", 170, Place.Forest, Mood.Day, 1.35f, new(60, -190), Friend("pip", 790, Pose.PointUp, 1.2f, -480)),
            ("Paint his nose red.", 150, Place.Circus, Mood.Day, 1.4f, new(-20, -185), Friend("fox", 790, Pose.Laugh, 1.2f, -520)),
            ("Paint his leg yellow.", 210, Place.Park, Mood.Evening, 1.05f, new(40, 30), Friend("pip", 770, Pose.Clap, 1.1f, -450)),
            ("Paint his arm purple.", 190, Place.Party, Mood.Day, 1.15f, new(140, -30), Friend("mouse", 830, Pose.Clap, 1, -470)),
            ("And paint his tummy orange.", 330, Place.Bedroom, Mood.Night, 1, new(110, 45), Friend("fox", 790, Pose.Hush, 1.1f, -430)),
        ];
        // Others have been in the snow, too, and then there are his balloons.
        (string Line, Node Pale, Node Painted)[] white =
        [
            .. new (string, Sprite)[] { ("Look, a white frog! Paint it blue.", Dyed("🐸", "#3F8CF0")), ("Paint the banana green.", Dyed("🍌", "#4CC96A")), ("Paint the whale red.", Dyed("🐳", "#E5303F")), ("Paint the apple yellow.", Dyed("🍎", "#FFCB2E")) }
                .Select(t => (t.Item1, ColouringPart.Pale(t.Item2, 300), Pic(t.Item2, 0, 0, 300))),
            .. new (string, int, Color)[] { ("Paint number eight purple.", 8, Color.Purple), ("Paint number six orange.", 6, Color.Orange), ("Paint number seven yellow.", 7, Color.Yellow), ("Paint number nine blue.", 9, Color.Blue) }
                .Select(t => (t.Item1, Named("pale", AsOne(Balloons.Full("#B4BAD6", 0, 0, 300, $"{t.Item2}"))), AsOne(Balloons.Full(t.Item3, 0, 0, 300, $"{t.Item2}")))),
        ];
        // Pots and Brush get the six colours in the same order. A pot passes on nothing but its
        // index, so a colour has to move in both.
        var part = new C1_L04_V7_new { colorsTrans = Pots("red", "blue", "orange", "yellow", "green", "purple"), brushTrans = Brush("red", "blue", "orange", "yellow", "green", "purple"), wrongSignTrans = WrongSign(170) };
        // Seven lines for Teddy's parts and then eight for the things, so line i asks for item i.
        Tell(part, [.. pages.Select(p => p.Line), .. white.Select(w => w.Line)]);
        // Each shows all of him with what has been painted so far.
        var last = Pic(Snowy(0), 0, 0, size).Floating();
        var sleeper = Group("sleeper", 0, 0, 0, 0, Oval(0, -.46f * size, .86f * size, 76, "#1B2A2050"), last, Big("💤", 330, 360, 190));
        // The steps depend on each other, since each reads last and then replaces it. Step i waits
        // for picture i and brings picture i + 1: for the ear, i = 2, Snowy(2) gives way to
        // Snowy(3).
        part.itemsTrans = [.. pages.Select((page, i) =>
        {
            // The part comes from paintwork, while line and width come from pages, so both need
            // the same order. The class name is written out because a local array further down is
            // called places as well.
            var (name, x, y) = C1_L04.places.First(place => place.Name == paintwork[i].Part);
            // The picture so far is saved here, because last is replaced before ComesAlive is
            // made.
            var (before, painted) = (last, Pic(Snowy(i + 1), 0, 0, size).Floating().Wobbles(4, .1f).Bobs(0, 40, .1f));
            // It tickles.
            painted.Add(Smile().Sized(size / Teddys).Leaves(4));
            last = sleeper.Add(Later(painted));
            // The position is a fraction of Teddy's size, measured from his middle. The oval is
            // clear and serves as touch area. The empty "pale" node stands where a thing has its
            // pale picture, for here the whole Teddy is that picture.
            return Group($"{name} {i}", x * size, y * size, page.Width, page.Width, new Shape { Color = Color.Clear, Oval = true }, new Node("pale"),
                Later("right", AsOne(new ComesAlive { Waits = before, Does = painted })), WrongSign(120)).Calls(part.ClickItem, i);
        })];
        // Added after all the pictures, so that the touch areas lie on top of them.
        foreach (var item in part.itemsTrans) sleeper.Add(item);
        var parts = part.itemsTrans;
        // These are columns, 275 apart. The four garden things and the carrot take 3, 0, 4, 1 and
        // 2, the four balloons and number ten take 1, 4, 0, 3 and 2, so each group fills the
        // columns 0 to 4 without a clash.
        int[] places = [3, 0, 4, 1, 1, 4, 0, 3, 2, 2];
        // Nobody asks for the carrot and for number ten: there is always something else that is white.
        (Node Pale, Node Painted)[] all = [.. white.Select(w => (w.Pale, w.Painted)), (ColouringPart.Pale("🥕", 300), AsOne()), (AsOne(Balloons.Full("#B4BAD6", 0, 0, 300, "10")), AsOne())];
        // The index goes on after the parts, so the frog is 7. Each touch area is as wide as a
        // column, and neighbours meet without overlapping.
        Node[] things = [.. all.Select((thing, i) => Group($"thing {i + parts.Length}", -370 + places[i] * 275, SleepsAnywhere.SetOf(i) == 0 ? -190 : 250 - places[i] % 2 * 60, 275, 350,
            new Shape { Color = Color.Clear }, thing.Pale, Later("right", thing.Painted), WrongSign(200)).Calls(part.ClickItem, i + parts.Length))];
        // Now 0 to 6 are the parts, 7 to 14 the things that are asked for, and 15 and 16 the
        // carrot and number ten, which have no line. The variable parts still holds the first
        // seven alone.
        part.itemsTrans = [.. parts, .. things];
        // Two columns and three rows: pot 3, the yellow one, is at x = -815 + 180 = -635 and y =
        // 270 - 225 = 45. The planks use the same step of 225 and lie 90 below each row.
        foreach (var (i, pot) in part.colorsTrans.Index()) pot.Calls(part.ClickColor, i).Position = new(-815 + i % 2 * 180, 270 - i / 2 * 225);
        // Fifteen views, one for each line. Zooms and At are put together from pages and white in
        // the same way, so the three lists stay equally long.
        Node[] views = [.. pages.Select(p => AsOne(Landscape(new(p.Place, p.Hour), 1.3f, 0, 60), p.Helper)), .. white.Select((_, i) => AsOne(Landscape(i < 4 ? new(Place.Garden) : new(Place.Hills, Mood.Night), 1.3f, 0, 60)))];
        // The order is the depth: landscapes, Teddy, things, then the shelf with its pots, and the
        // brush above everything.
        return On(Place.Garden, Scene(part,
        [
            new SleepsAnywhere { Sleeper = sleeper, Views = views, Parts = parts, Things = things,
                Zooms = [.. pages.Select(p => p.Zoom), .. white.Select(_ => .62f)], At = [.. pages.Select(p => p.At), .. white.Select((_, i) => new Vector2(318, i < 4 ? 190 : -150))] },
            AsOne(views), sleeper, AsOne(things),
            Box(-725, 35, 400, 690, 30, "#FBE6C8", "#E3BC8C"),
            .. new[] { 0, 1, 2 }.Select(row => Plank(-725, 180 - row * 225, 400, 34)),
            .. part.colorsTrans, part.wrongSignTrans, part.brushTrans,
        ]));
    }

    /// <summary>
    /// Here x is also the angle, so splashes side by side are turned differently.
    /// </summary>
    internal static Node Splash(float x, float y, float size, Color colour) => Pic(WhiteSplash, x, y, size, new PopUp()).Turned(x).Lit(colour);
}
