using System.Runtime.CompilerServices;
using static Kestova.Camps.Houses;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 6: a parcel with eyes, and later with legs, comes along through the whole town. Nobody knows whose it is.</summary>
public sealed partial class C6_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 6 test", "🏆");

    public override Place[] Places => [Place.Street];

    public override string[] Hosts => ["mouse", "fox"];

    const string Parcel = "parcel with eyes", Stamps = "ten stamps", Cousin = "🐭";

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint(Parcel, 512, () => Group("", 0, 0, 500, 500,
    [
        Box(0, -20, 440, 400, 34, "#E9BE86", "#C98F55"),
        Box(0, 150, 440, 70, 30, "#F4D3A3", "#E0AE74"),
        Box(0, -20, 62, 400, 0, "#E5657E", "#C9425E"),
        Oval(0, 205, 120, 60, "#F08AA0", "#D9506C"),
        Oval(0, 20, 300, 150, "#3B2A2A", "#241717"),
        .. Eye(-66),
        .. Eye(66),
    ]));

    // With a door, and books in its windows.
    const string Library = "library with books";

    [ModuleInitializer]
    internal static void PaintLibrary() => Sprite.Paint(Library, 512, () => Group("", 0, 0, 500, 500,
        Box(0, -60, 440, 330, 14, "#F0D9B5", "#D9B98A"),
        Cut("M -250 -100 L 0 -235 L 250 -100 Z", 10, "#D9604F", "#B94638"),
        Pic("📖", 0, 145, 100),
        Box(0, -130, 110, 190, 12, "#8A5A3C", "#6B432B"),
        Box(-140, -60, 130, 170, 10, "#FFF6DC"),
        Box(140, -60, 130, 170, 10, "#FFF6DC"),
        Pic("📚", -140, -70, 130),
        Pic("📚", 140, -70, 130)));

    [ModuleInitializer]
    internal static void PaintStamps() => Sprite.Paint(Stamps, 512, () => Group("", 0, 0, 500, 500,
        Enumerable.Range(0, 10).Select(i => Pic("stamp 🌷", (i % 4 - 1.5f + (i > 7 ? 1 : 0)) * 122, (1 - i / 4) * 150, 150))));

    static Node[] Eye(float x) => [Oval(x, 20, 96, 112, Color.White), Oval(x + 10, 14, 44, 56, "#3B2F5C"), Oval(x + 18, 26, 15, 18, Color.White)];

    public Node V0() => Test(
            Buildings(),
            People(),
            Table(),
            Prices(),
            IsItTrue(),
            Way(),
            Signs(),
            Answers(),
            Station(),
            Calls(),
            Tools(),
            Opposites(),
            Pointing())
        .Ends(
            ("mouse surprised", "The parcel is opening! Who is in there?", Page(new Backdrop(Place.LivingRoom, Mood.Evening),
                Pic(Parcel, 330, -150, 620).Wobbles(9, .2f).Wobbles(9, .9f).Wobbles(9, 1.6f),
                Friend("mouse", -430, Pose.Head, 1.9f, -430))),
            ("🐭 happy", "Surprise! It's me, your cousin! The train is so expensive.", Page(new Backdrop(Place.LivingRoom, Mood.Evening),
                Box(500, -80, 470, 110, 10, "#8A5F38"),
                Friend(Cousin, 500, Pose.Cheer, 1.55f, -290, wears: "👒").Floating(),
                // She stands in it up to her waist.
                Box(500, -260, 500, 340, 24, "#E9BE86", "#C98F55"),
                Box(500, -260, 66, 340, 0, "#E5657E", "#C9425E"),
                Box(215, -130, 190, 50, 14, "#F4D3A3", "#E0AE74").Turned(28),
                Box(785, -130, 190, 50, 14, "#F4D3A3", "#E0AE74").Turned(-28),
                Pic("🎉", 60, 200, 260).Comes(.3f),
                Friend("mouse", -430, Pose.Cheer, 1.9f, -430))));

    // It can't stand still.
    static Node Hops(float x, float y, float size) => Pic(Parcel, x, y, size).Bobs(0, size * .12f, .3f).Bobs(0, size * .12f, 1.1f);

    static Node RunsOff(float x, float y, float size) => AsOne(
        Pic("👟", x - size * .22f, y - size * .5f, size * .46f).Floating(),
        Pic("👟", x + size * .22f, y - size * .5f, size * .46f).Floating(),
        Pic(Parcel, x, y, size).Floating());

    // Somebody or something comes out of each.
    static Node Buildings()
    {
        (string Name, Sprite Picture, Node[] ComesOut)[] houses =
        [
            ("post office", PostOffice, [Pic("✉️", 0, 0, 200).Floating().Moves(120, 200, .1f, .6f), Pic("✉️", 0, -40, 170).Floating().Moves(-150, 150, .4f, .6f)]),
            ("shop", Shop, []),
            ("library", Library, [Friend("owl", 0, Pose.Read, .62f, -190)]),
            ("bank", Bank, []),
            ("cinema", Cinema, [Friend("bear", 0, Pose.Eat, .58f, -190, "🍿").Feels(Feeling.Yummy)]),
            ("hospital", Hospital, [Pic("🚑", -200, -90, 260).Moves(10, -90, .1f, .8f)]),
            ("museum", "museum with a mammoth", [Pic("💦", -60, 60, 200).Floating().Comes(.2f)]),
        ];
        // Three of them stand in a street at a time.
        Node House(int i, float x, bool isRight)
        {
            Node Look() => Pic(houses[i].Picture, x, 35, 640).Floating();
            return Spot(houses[i].Name, x, 35, 590, 580, Look(), isRight ? [Look().Wobbles(3, .1f), Group("comes out", x + 110, -45, 0, 0, houses[i].ComesOut).Sized(1.25f)] : [Look()]);
        }
        (string Line, int Right, int[] Others, Backdrop Where)[] asked =
        [
            ("You can buy stamps here.", 0, [3, 4], new(Place.Street)),
            ("They have X-rays and a lot of beds.", 5, [1, 6], new(Place.Hills)),
            ("You can borrow books here.", 2, [0, 5], new(Place.Park)),
            ("There's a mammoth in the first room.", 6, [4, 2], new(Place.Meadow)),
            ("It's dark, and the film is starting.", 4, [3, 1], new(Place.Hills, Mood.Evening)),
        ];
        return new TestOneTapPart2().LooksOn([.. asked.Select((a, question) => (a.Line, houses[a.Right].Name, View(a.Where, 1.3f, question * 120 - 240, 40,
            [
                Oval(0, -350, 2900, 420, "#EBDDBE", "#D3BE94"),
                .. Among(a.Right, question, a.Others).Select((house, i) => House(house, (i - 1) * 620, house == a.Right)),
                Hops(-315, -320, 250), Friend("mouse", 315, Pose.PointUp, .82f, -440),
            ])))])
            .Opens(
                ("mouse surprised", "Good morning! There's a parcel at my door.", Page(Place.Street,
                    Pic("scenery/cottage", -430, 30, 900),
                    Hops(560, -190, 480),
                    Friend("mouse", 130, Pose.Head, 1.7f, -430))),
                ("mouse worried", "I can't read the name, and it has eyes! Whose parcel is it?", View(new(Place.Street), 1.4f, 0, 60,
                    Hops(260, -70, 820),
                    Friend("mouse", -560, Pose.Think, 2, -470))),
                ("fox happy", "Let's go into town and ask. Which building is it?", Page(Place.Street,
                    Friend("fox", -430, Pose.Carry, 1.4f, -430, Parcel),
                    Friend("mouse", 330, Pose.PointUp, 1.7f, -430))));
    }

    // Each stands at the door, and has something to do at once.
    static Node People()
    {
        const float floor = -400, size = .93f;
        (string Name, Func<float, float, float, Node> Waits, Func<float, float, float, Node[]> Helps)[] people =
        [
            ("vet", (x, y, size) => Helpers.Helper(Helpers.Heals, x, Pose.Hold, size, y),
                (x, y, size) => [Helpers.Helper(Helpers.Heals, x, Pose.Explain, size, y), Friend("🐈", x + 170, Pose.Cheer, .6f, y)]),
            ("mechanic", (x, y, size) => Helpers.Helper(Helpers.Repairs, x, Pose.Hold, size, y),
                (x, y, size) => [Helpers.Helper(Helpers.Repairs, x, Pose.Cheer, size, y), Pic("🚌", x + 60, y + 110, 260).Wobbles(6, .1f)]),
            ("waiter", (x, y, size) => Friend(Jobs.Waiter, x, Pose.Hold, size, y, "🍽️"),
                (x, y, size) => [Friend(Jobs.Waiter, x, Pose.Bow, size, y), Pic("🍝", x + 150, y + 150, 170).Floating().Comes(.2f)]),
            ("dentist", (x, y, size) => Friend("👩🏻‍⚕️", x, Pose.Hold, size, y, "🦷"),
                (x, y, size) => [Friend("👩🏻‍⚕️", x, Pose.Hold, size * 1.1f, y, "🪥"), Pic("✨", x + 130, y + 330, 130).Comes(.3f)]),
            ("lifeguard", (x, y, size) => Helpers.Helper(Helpers.Swims, x, Pose.Hold, size, y),
                (x, y, size) => [Helpers.Helper(Helpers.Swims, x - 50, Pose.Cheer, size, y), Friend("jun", x + 120, Pose.Wave, .5f, y, wears: "rubber-duck"), Pic("💦", x + 130, y + 330, 130).Comes(.4f)]),
            ("gardener", (x, y, size) => Helpers.Helper(Helpers.Plants, x, Pose.Hold, size * .88f, y), (_, _, _) => []),
        ];
        // What hangs above their doors is what they are known by.
        (Sprite Sign, Color Wall, Color Door)[] houses =
        [
            ("🐕", "#FFE3B8", "#E07A5F"), ("🔧", "#CDE7F7", "#4C86C6"), ("🍝", "#FBD3DC", "#A8506B"), ("🦷", "#D6F0DC", "#4F9D6E"), ("🛟", "#FFF0C2", "#E9A23B"), ("🌻", "#E3D9F6", "#7B65B5"),
        ];
        (string Line, int Right, int[] Others)[] asked =
        [
            ("He can help a sick cat.", 0, [2, 4]), ("My tooth hurts!", 3, [5, 1]), ("He fixes the number five bus.", 1, [0, 4]),
            ("The waves are high, and Jun is far out.", 4, [3, 2]), ("Can we order, please?", 2, [1, 5]),
        ];
        return new TestOneTapPart2().LooksOn([.. asked.Select((a, question) =>
        {
            var three = Among(a.Right, question, a.Others);
            return (a.Line, people[a.Right].Name, Page(Place.Street,
            [
                Box(0, -450, 2000, 260, 0, "#D9DEE8", "#B9C2D3"),
                .. three.Select((i, n) => (House: houses[i], X: (n - 1) * 640f)).Select(h => AsOne(
                    Box(h.X, 110, 642, 900, 0, h.House.Wall), Box(h.X + 30, -30, 370, 640, 30, h.House.Door, h.House.Door), Panel("sign", h.X - 238, 330, 150, 150, Color.White, Pic(h.House.Sign, 0, 0, 128)))),
                .. three.Select((i, n) => Spot(people[i].Name, (n - 1) * 640, -90, 560, 640, people[i].Waits((n - 1) * 640, floor, size).Floating(), i == a.Right ? people[i].Helps((n - 1) * 640, floor, size) : [people[i].Waits((n - 1) * 640, floor, size).Floating()])),
            ]));
        })])
            .Opens(("mouse worried", "Excuse me! Is this your parcel? No? Then who can help?", Page(Place.Park,
                Friend("mouse", -560, Pose.Beg, 1.7f, -430),
                Hops(-60, -210, 430),
                Helpers.Helper(Helpers.Swims, 560, Pose.Shrug, 1.1f, -430))));
    }

    // What is ordered comes onto the table, whatever end of it the card is dropped on.
    static Node Table()
    {
        const float top = 10;
        (string Name, Sprite Picture)[] dishes =
        [
            ("fried rice", "fried-rice"),
            ("soup", "soup"),
            ("honey", "🍯"),
            ("dumplings", "🥟"),
            ("tea", "tea"),
            ("lemonade", "🥤"),
            ("butter", "🧈"),
            ("dessert", "🍨"),
        ];
        (string Line, int One, int Other, string[] Guests)[] orders =
            [
                ("Fried rice and tea, please!", 0, 4, ["panda"]),
                ("Can I have soup and a lemonade?", 1, 5, ["fox"]),
                ("We need a jar of honey and some butter.", 2, 6, ["bear", "pip"]),
                ("Dumplings for me, and a dessert for him!", 3, 7, ["mei", "jun"]),
            ];
        var part = new C6_L25_V3 { dragMode = ITemDragDropMode.SlotItemShow, trueMaxCount = 2, isRelated = true, correctDelay = 1.8f };
        part.problems = [.. orders.SelectMany(o => new[] { o.One, o.Other }).Select(dish => new Question { _answer = $"{(char)('a' + dish)},t" })];
        part.dragItems = [.. dishes.Select((d, i) => new Card { _identifier = $"{(char)('a' + i)}", _sprite = d.Picture })];
        part.dragItemList = [.. dishes.Select((d, i) => DragCard($"{i}", 340, 340, d.Picture))];
        // They stand on a shelf of their own, without cards.
        foreach (var dish in part.dragItemList)
        {
            var back = dish["back"].Get<Shape>()!;
            (back.Color, back.Shadow) = (Color.Clear, 0);
            dish["face"]["Image"].Fill();
        }
        var table = Group("table", 0, 150, 1500, 460, new Shape { Color = Color.Clear });
        (part.slotItems, part.slotItemList) = ([new() { _identifier = "t" }], [table]);
        part._relatedParent = Group("orders",
            0, 0, 0, 0,
            orders.Select(o => Later(Group(o.Line,
                0, 0, 0, 0,
                [
                    .. dishes.Select((d, i) => Later(Pic(d.Picture, i == o.One ? -170 : 170, top + 120, 290, new Springy()).Floating())),
                    .. o.Guests.Select((who, i) => Friend(who, i == 0 ? -560 : 560, Pose.Beg, 1.05f, top - 190).Floating().Feels(Feeling.Hungry)),
                    // Where a seat is free, somebody sits down at once.
                    o.Guests.Length == 1 ? Hops(560, top + 120, 380).Floating() : null,
                ]))));
        // Two orders that follow one another never share a place.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, SideBySide(4, 440).ElementAt(i / 4 * 2 + i % 2), -228))];
        foreach (var home in homes) home.Get<Shape>()!.Enabled = false;
        return Asked(part,
                [.. orders.Select(o => o.Line)],
                [
                    new Backdrop(Place.Restaurant),
                    part._relatedParent,
                    Box(0, top - 75, 1640, 150, 30, "#FFFFFF", "#E4E9F5"),
                    Box(0, top - 12, 1700, 40, 20, "#F2647A", "#D9506C"),
                    table,
                    Box(0, -200, 1560, 300, 0, "#FFFFFF", "#E4E9F5"),
                    // They stand on the counter in front.
                    Plank(0, -430, 1960, 200),
                    .. homes,
                ])
            .Opens(("fox surprised", "Hey! The parcel is eating my dumplings! Waiter!", Page(Place.Restaurant,
                Friend("fox", -430, Pose.Head, 1.4f, -430),
                Kit.Table(330, -340, 1000, 240),
                Pic(Parcel, 520, 150, 460).Floating().Wobbles(4, .3f).Wobbles(4, 1),
                // Half of one still looks out of its mouth.
                Oval(520, 60, 190, 50, "#3B2A2A", "#241717"),
                Pic("🥟", 500, 58, 150).Floating(),
                Pic("🍽️", 100, -50, 330).Floating(),
                Pic("🥟", 100, -20, 190).Floating())));
    }

    // The right price flies to what it belongs to.
    static Node Prices()
    {
        (int Price, string Line, Sprite Thing, Node Happy)[] things =
        [
            (30, "The trainers are thirty dollars.", "👟", Friend("fox", -30, Pose.Run, 1.15f, -450)),
            (15, "The purse is fifteen.", "👛", Friend("mei", -30, Pose.Cheer, 1.15f, -450)),
            (50, "How much is the statue? It's fifty dollars!", "🗿", Friend("bear", -30, Pose.Head, 1.15f, -450)),
            (13, "Thirteen for the slippers.", "slippers", Friend("owl", -30, Pose.Dance, 1.15f, -450)),
            (40, "These sandals are forty dollars.", "sandals", Friend("pip", -30, Pose.Cheer, 1.15f, -450)),
            (14, "", "", AsOne()),
        ];
        var part = new TestOneTapPart2 { isRelated = true };
        var shelf = Group("shelf", 0, 0, 0, 0, things[..5].Select(t => Later(Page(Place.Shop, Landscape(new(Place.Shop), 1.3f, 0, 60), Kit.Table(-560, -440, 720, 300, "#FFD98A"), Pic(t.Thing, -560, t.Thing.Name == "👟" ? -10 : 80, 500).Floating(), LeadsTo(t.Happy)))));
        var group = part.LooksFor(Place.Market, [shelf, Box(540, 20, 640, 800, 40, "#FFF1D6", "#F6DDB0")],
            [.. things.Select((t, i) =>
            {
                var (x, y) = (390 + i * 5 % 6 % 2 * 300, 275 - i * 5 % 6 / 2 * 255);
                Node Tag() => Panel("sign", x, y, 270, 190, Color.White, Text($"${t.Price}", 130, 0, 0, 260, 180, weight: 800));
                return Playing($"${t.Price}", x, y, 280, 240, Tag(), Tag().Moves(-560, -230, .1f, .6f));
            })],
            [.. things[..5].Select(t => (t.Line, $"${t.Price}"))]);
        part._relatedParent = shelf;
        return group.Opens(("rabbit happy", "Welcome to my shop! How much is it? Listen to the numbers.", Page(Place.Market,
            Friend("rabbit", -430, Pose.Explain, 1.5f, -430),
            Hops(400, -170, 520),
            Panel("sign", 400, -330, 260, 150, Color.White, Text("$0", 120, 0, 0, 250, 140, weight: 800)).Turned(-8))));
    }

    static Node IsItTrue()
    {
        var (owl, mouse) = (Friend("owl", -330, Pose.SleepInBed, 1.2f, -430), Friend("mouse", -560, Pose.Point, 1.7f, -430).FacingRight());
        return TestYesNo(
            ("The shop is closed. Is that right?", true, "Look at the red sign. It's closed.", Page(Place.Street,
                Pic("shop-door-closed", -230, 0, 860).Floating(),
                LeadsTo(Friend("fox", 330, Pose.Shrug, 1, -430).Feels(Feeling.Sad)))),
            ("This basket is empty.", false, "No, it's full of apples.", Page(Place.Market,
                Pic("basket-of-apples", -230, -80, 820),
                LeadsTo(Pic("🍎", -230, 230, 230).Floating().Moves(330, -300, .1f, .8f), Hops(470, -330, 260)))),
            ("The hat is too small.", true, "Yes, it's much too small for Bear.", Page(Place.Shop,
                Friend("bear", -230, Pose.Shrug, 1.2f, -470),
                Pic("🎩", -230, 322, 130).Floating(),
                LeadsTo(Pic("🎩", -230, 322, 130).Floating().Moves(260, -400, .1f, .8f)))),
            ("It's very noisy here.", false, "No, it's quiet. Owl is asleep.", Page(new Backdrop(Place.Bedroom, Mood.Night),
                owl,
                LeadsTo(Pic("💤", 60, 290, 230).Comes(.1f), RunsOff(0, 0, 280).Moves(330, -300, 0, .1f), Pic("🤫", 330, -60, 150).Floating().Comes(.4f)))),
            ("It's cheap.", false, "Nine thousand dollars? It's expensive!", Page(Place.Museum,
                mouse,
                Pic("💎", 60, 60, 560).Floating(),
                Panel("sign", 60, -300, 460, 170, Color.White, Text("$9000", 130, 0, 0, 450, 160, weight: 800)),
                LeadsTo(new Instead { of = mouse }, Friend("mouse", -560, Pose.Fall, 1.7f, -430)))))
            .Opens(("🐭", "Squeak! Let me out!", Page(Place.Street, Hops(0, -90, 800))),
                ("mouse surprised", "It can talk! But is it true? Say yes or no.", Page(Place.Street,
                    Friend("mouse", -430, Pose.Head, 1.9f, -430),
                    Hops(400, -170, 520))));
    }
}
