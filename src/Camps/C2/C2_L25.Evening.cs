using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox's new car and where it takes them, and the soup after it.
public sealed partial class C2_L25
{
    static Node Weather()
    {
        static Node Hills(Mood mood, params Node[] with) => View(new(Place.Hills, mood), 1.2f, 0, 60, with);
        var (fox, panda, bear) = (Friend("fox", -300, Pose.Lie, 1.4f, -330), Friend("panda", -300, Pose.Shoulders, 1.4f, -420).Feels(Feeling.Sad), Friend("bear", -260, Pose.Shoulders, 1.4f, -430).Feels(Feeling.Worried));
        var tree = Pic("scenery/linden", -60, 60, 900).Turned(-14);
        return TestYesNo(
                ("Is it sunny?", true, "Yes, it's sunny.", Hills(Mood.Day,
                    Pic("🌞", 200, 250, 420),
                    fox,
                    LeadsTo(Pic("🕶️", -545, 20, 230).Comes(.1f)))),
                ("Is it snowy?", false, "No, it's rainy.", Hills(Mood.Rain,
                    panda,
                    Pic("puddle", 200, -300, 520),
                    LeadsTo(new Instead { of = panda }, Friend("panda", -300, Pose.Hold, 1.4f, -420, "☂️").Feels(Feeling.Happy), Friend("🦆", 230, Pose.Cheer, 1.1f, -330)))),
                ("Is it windy?", true, "Yes, it's windy.", Hills(Mood.Day,
                    tree,
                    Friend("mouse", -620, Pose.Head, 1.4f, -420).Feels(Feeling.Surprised),
                    Pic("🍃", 330, 260, 260).Moves(560, 380, .1f, 2),
                    LeadsTo(Pic("👒", -560, 330, 300).Moves(900, 480, .1f, 1.2f)))),
                ("It's snowy. Is it hot?", false, "No, it's cold.", View(new(Place.Snow, Mood.Snow), 1.2f, 0, 60,
                    bear,
                    Pic("⛄", 280, -60, 640),
                    LeadsTo(new Instead { of = bear }, Friend("bear", -260, Pose.Cheer, 1.4f, -430).Wears(Clothes.Scarf | Clothes.Coat | Clothes.Gloves).Feels(Feeling.Happy)))),
                ("Is it sunny?", false, "No, it's cloudy.", Hills(Mood.Day,
                    Pic("🌞", -60, 290, 300),
                    Pic("scenery/cloud", -60, 250, 860),
                    Pic("scenery/cloud", 460, 330, 700),
                    Friend("pip", -640, Pose.PointUp, 1.4f, -430),
                    LeadsTo(Pic("🌞", 330, 40, 330).Comes(.2f)))))
            .Opens(("pip", "Let's go out! What's the weather like?", Page(Place.LivingRoom,
                Pic("scenery/window", 330, 110, 760),
                Friend("pip", -330, Pose.Explain, 1.5f, -480))));
    }

    // Card k answers question k. Each shape flies to where it is missing.
    static Node Shapes()
    {
        (string Name, string Line, float X, float Y, float Size)[] shapes =
        [
            ("circle", "A wheel is round. Tap the circle.", -610, -200, 290),
            ("triangle", "The roof is a triangle. Find it.", -300, 300, 430),
            ("square", "The window is a square. Find it.", -440, 90, 210),
            ("rectangle", "The door is a rectangle. Where is it?", -170, 40, 330),
            ("heart", "I like you! Tap the heart.", -720, -20, 190),
            ("star", "", 0, 0, 0),
        ];
        static Node Missing(string name, float x, float y, float size) => ShapeOf(name, x, y, size, "#FFFFFFA0");
        return new TestOneTapPart().LooksFor(Place.Playground,
                [
                    Box(-300, 110, 620, 270, 50, "#9ED8F5", "#5FB4E4"),
                    Box(-330, -60, 1060, 250, 90, "#FF9F4A", "#EE7B2C"),
                    Friend("fox", 290, Pose.Wave, 1.1f),
                    ShapeOf("circle", -40, -200, 290, "#4A5578"),
                    .. shapes[..5].Select(s => Missing(s.Name, s.X, s.Y, s.Size)),
                ],
                [.. shapes.Select((s, i) => (s, At: i * 5 % 6)).Select(c => (c.s, X: 610 + c.At % 2 * 230, Y: 270 - c.At / 2 * 255))
                    .Select(c => Spot(c.s.Name, c.X, c.Y, 240, 240, ShapeOf(c.s.Name, c.X, c.Y, 250), c.s.Size == 0 ? null
                        : ShapeOf(c.s.Name, c.X, c.Y, 250).Moves(c.s.X, c.s.Y, .1f, .5f).Grows(c.s.Size / 250, .1f, .5f).Sounds("fx:bounce", .6f)))],
                [.. shapes[..5].Select(s => (s.Line, s.Name))])
            .AskedBy("fox", "fox", "fox", "fox", "fox happy")
            .Opens(("fox proud", "I'm building a new car! I need some shapes.", Page(Place.Playground,
                Friend("fox", -330, Pose.Hold, 1.4f, -430, "🔨"),
                Pic("🔧", 330, -160, 430),
                Pic("🔩", 640, -250, 260))));
    }

    // Their car has lost a wheel, and who lives in the grass says hello.
    static Node Catching()
    {
        var part = new C2_L25_V9 { _mouse = Later(Pic("bug-net #8A5A3C", 0, 0, 260)) };
        (string Name, Node Waits, Node Caught, float X, float Y, float Size)[] animals =
        [
            ("butterfly", Friend("🦋", -330, Pose.Stand, 1.1f, 120), Friend("🦋", -330, Pose.Cheer, 1.1f, 120).Moves(-640, 90, .3f, .8f), -330, 260, 330),
            ("caterpillar", Friend("🐛", 560, Pose.Stand, 1, -340), Friend("🐛", 560, Pose.Cheer, 1, -340).Bobs(0, 120, .2f), 560, -230, 330),
            ("bee", Friend("🐝", 130, Pose.Stand, 1, 130), Friend("🐝", 130, Pose.Cheer, 1, 130).Moves(330, 330, .2f, .5f).Moves(-60, 300, .8f, .6f), 130, 260, 300),
            ("spider", Friend("🕷️", 800, Pose.Stand, 1, 60), Friend("🕷️", 800, Pose.Cheer, 1, 60).Moves(800, 240, .2f, .4f).Moves(800, -120, .7f, .5f), 800, 180, 300),
            ("snail", Friend("🐌", 130, Pose.Stand, 1, -340), Friend("🐌", 130, Pose.Cheer, 1, -340).Moves(60, -340, .2f, 1.5f), 130, -230, 330),
            ("bird", Friend("🐦", -300, Pose.Stand, .8f, -330), AsOne(), -300, -220, 280),
        ];
        var group = part.LooksFor(Place.Garden,
                [Landscape(new(Place.Garden), 1.2f, 0, 70), Cord("#FFFFFF", 5, new(800, 600), new(800, 180)), Friend("pip", -730, Pose.Cheer, 1.25f, -400)],
                [.. animals.Select(a => Spot(a.Name, a.X, a.Y, a.Size, a.Size * .85f, a.Waits, a.Caught))],
                [.. animals[..5].Select(a => ($"Catch the {a.Name}!", a.Name))])
            .Opens(
                ("fox surprised", "Oh no, my wheel! Stop!", Page(Place.Garden,
                    Friend("fox", 60, Pose.Drive, 1.5f, -420),
                    ShapeOf("circle", -460, -260, 250).Moves(-1200, -260, .2f, 1.6f).Turns(720, .2f, 1.6f))),
                ("pip happy", "Look, little friends! Here is a net.", Page(Place.Garden,
                    Friend("pip", -260, Pose.Hold, 1.5f, -470, "bug-net #8A5A3C"),
                    Friend("🐌", 470, Pose.Wave, 1.5f, -380))));
        group.Add(part._mouse);
        return group;
    }

    static Node Numbers()
    {
        (string Name, int Number, Sprite Fish)[] numbers =
        [
            ("twelve", 12, "🐟"), ("twenty", 20, "🐠"), ("fifteen", 15, "🐡"), ("eleven", 11, "🐬"), ("eighteen", 18, "🐳"), ("thirteen", 13, "🐠"), ("sixteen", 16, "🐟"), ("seventeen", 17, "🐡"),
        ];
        return new TestOneTapPart().LooksFor(Place.UnderSea, [Landscape(new(Place.UnderSea), 1.2f, 0, 60)],
                [.. numbers.Select((n, i) =>
                {
                    var (x, y) = (-690 + i * 3 % 8 % 4 * 460, i * 3 % 8 < 4 ? 215 : -150);
                    Node Swims() => Group("fish", x, y, 0, 0, Pic(n.Fish, 0, 0, 400), Oval(0, -10, 210, 150, "#FFFFFFE8"), Text($"{n.Number}", 130, 0, -4, 220, 140, weight: 800));
                    return Spot(n.Name, x, y, 390, 330, Swims(), Swims().Wobbles(12, .1f).Bobs(0, 90, .1f, .4f), Pic("🫧", x + 150, y + 60, 150).Moves(x + 170, 800, .2f, 1.6f));
                })],
                [.. numbers[..5].Select(n => ($"Where is fish number {n.Name}?", n.Name))])
            .Opens(
                ("bear scared", "Fox! Not into the water!", Page(Place.Beach,
                    Friend("fox", 0, Pose.Drive, 1.4f, -300).Moves(-560, -330, .1f, 1.6f),
                    Friend("bear", 640, Pose.Eyes, 1.2f))),
                ("fox happy", "Eleven, twelve, thirteen … So many fish!", Page(Place.UnderSea,
                    Friend("fox", 0, Pose.Drive, 1.4f, -330).Behind(Pic("🤿", 0, 0, 0), 0, .8f),
                    Pic("🐠", -620, 200, 330),
                    Pic("🐡", 620, 160, 330))));
    }

    // Another guest comes for each thing in the soup.
    static Node Soup()
    {
        var part = new C2_L25_V11 { isRelated = true };
        (string Name, Sprite Picture)[] food = [("potato", "🥔"), ("onion", "🧅"), ("corn", "🌽"), ("carrot", "🥕"), ("herb", "🌿")];
        string[] guests = ["bear", "mouse", "rabbit", "panda", "zarir", "grandpa"];
        part._relatedParent = Group("guests", 0, 0, 0, 0, guests.Select((guest, i) => Later(Friend(guest, 700, i == 5 ? Pose.Cheer : Pose.Wave, 1.25f, -290).Feels(Feeling.Hungry))));
        part.m_Result = Group("in the pot", 0, 0, 0, 0, food.Zip(SideBySide(5, 105), (f, x) => Later(Pic(f.Picture, x, 215, 210).Turned(x / 8).Bobs(0, 90, .1f))));
        return part.Brings(Place.Kitchen,
                [
                    Landscape(new(Place.Kitchen), 1.25f, 0, 110),
                    Friend("pip", -700, Pose.Point, 1.25f, -290),
                    part._relatedParent,
                    Pic("scenery/small stove", 0, -190, 560),
                    Pic("scenery/open pot", 0, 130, 640),
                    part.m_Result,
                    Pic("scenery/open pot front", 0, 130, 640),
                ],
                [.. food.Select(f => ToThe("in the pot", f, (0, 150, 700, 560)))])
            .Opens(("fox tired", "I'm wet, and I'm hungry. Let's make soup!", Page(Place.Kitchen,
                Friend("fox", -200, Pose.Stand, 1.5f, -480).OnFace(Pic("🐠", 0, 0, 0), -.42f, .5f),
                Pic("💧", -520, -60, 130),
                Pic("💧", 130, 60, 130),
                Pic("puddle", -200, -440, 620),
                Pic("🍲", 560, -170, 360))));
    }

    // Everybody does what they do best.
    static Node Pets()
    {
        (string Name, string Question, float X, float Y, Node Waits, Node Does)[] pets =
        [
            ("rabbit", "Who hops, hop, hop, hop?", -290, -210, Friend("🐇", -290, Pose.Stand, 1.1f, -350), Friend("🐇", -290, Pose.Jump, 1.1f, -350).Bobs(0, 130, .1f).Bobs(0, 130, .8f)),
            ("fish", "Who swims all day?", 90, 200, Pic("goldfish-bowl", 90, 200, 330), Pic("goldfish-bowl", 90, 200, 330).Wobbles(9, .1f)),
            ("snail", "Who is slow and has a house?", 500, 180, Friend("🐌", 500, Pose.Stand, 1, 80), Friend("🐌", 500, Pose.Cheer, 1, 80).Moves(440, 80, .1f, 1.6f)),
            ("bird", "Who flies up to the roof?", -310, 200, Friend("🐦", -310, Pose.Stand, .9f, 80), Friend("🐦", -310, Pose.Cheer, .9f, 80).Moves(-200, 330, .1f, .7f)),
            ("dog", "Who runs and says woof?", 210, -190, Friend("🐕", 210, Pose.Stand, 1.3f, -350), Friend("🐕", 210, Pose.Run, 1.3f, -350).Moves(60, -350, .1f, .5f).Moves(300, -350, .7f, .5f)),
            ("cat", "", 720, -190, Friend("🐈", 720, Pose.Sleep, 1.2f, -350), AsOne()),
        ];
        return new C2_L25_V12().LooksFor(Place.LivingRoom,
                [Landscape(new(Place.LivingRoom), 1.2f, 0, 70), Plank(110, 55, 1180, 50), Friend("👩🏻‍⚕️", -730, Pose.Explain, 1.3f, -400)],
                [.. pets.Select(p => Spot(p.Name, p.X, p.Y, 330, 320, p.Waits, p.Does))],
                [.. pets[..5].Select(p => (p.Question, p.Name))])
            .Opens(("mum happy", "The vet is here! She knows all our pets.", Page(Place.LivingRoom,
                Friend("👩🏻‍⚕️", -230, Pose.Hold, 1.5f, -470, "🩺"),
                Friend("🐕", 400, Pose.Wave, 1.6f, -380))));
    }

    static Node Spelling()
    {
        var part = new C2_L25_V13 { isRelated = true, tapDelay = 1.8f, correctDelay = 1.8f };
        const string letters = "abdehknpstuy";
        (string Word, Node Page)[] words =
        [
            ("bed", Page(Place.Bedroom, Pic("🛏️", 0, -60, 1000), LeadsTo(Friend("bear", 60, Pose.Jump, 1.1f, 20).Bobs(0, 160, .2f)))),
            ("hat", Page(Place.Theatre, Pic("🎩", 0, -40, 860), LeadsTo(Friend("🐇", 0, Pose.Cheer, 1.3f, 230).Comes(.2f)))),
            ("sun", Page(Place.Hills, Pic("☀️", 0, 60, 900), LeadsTo(Pic("🕶️", 0, 110, 560).Comes(.2f)))),
            ("pet", Page(Place.Garden, Friend("🐕", 0, Pose.Sit, 2.6f, -480), LeadsTo(Pic("❤️", 560, 260, 430).Comes(.2f)))),
            ("key", Page(Place.Street, Pic("🔑", -330, 0, 820), Pic("scenery/cottage door", 520, 0, 900), LeadsTo(Friend("pip", 520, Pose.Cheer, 1.4f, -420).Comes(.2f)))),
        ];
        part.m_Answer = [.. words.Select(w => string.Join(',', w.Word.Select(letter => letters.IndexOf(letter))))];
        part.CardList = [.. letters.Select((letter, i) => Panel($"{letter}", -575 + i % 6 * 230, i < 6 ? -70 : -262, 200, 180, Color.White, Text($"{letter}", 130, 0, 10, 190, 170, weight: 800), WrongSign(120)).Calls(part.OnCardClick, i))];
        Node[] places = [.. Enumerable.Range(0, 3).Select(i => Group("place", 180 + i * 250, 225, 230, 270, new Shape { Color = Color.White.Fade(.7f), Radius = 50, Border = 10, BorderColor = Color.Orange }, Text("", 180, 0, 10, 220, 260, weight: 800)))];
        part.m_Result = [.. places.Select(p => p["text"].Get<Label>()!)];
        return Asked(part, [.. words.Select(w => $"Spell the word {Marked(w.Word)}.")],
            [
                new Backdrop(Place.Party),
                part._relatedParent = Group("pictures", 0, 0, 0, 0, words.Select(w => Later(Pictured(w.Page, -470, 225, 690)))),
                .. places,
                .. part.CardList,
            ])
            .Opens(("fox happy", "And now a game! Tap three letters.", Page(Place.Party,
                Friend("fox", 0, Pose.Catch, 1.5f, -470))));
    }
}
