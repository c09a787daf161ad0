using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The test of camp 7: one long day, from the alarm clock to the last firework.</summary>
public sealed class C7_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 7 test", "🏆");

    public override Place[] Places => [Place.Bedroom];

    public override string[] Hosts => ["owl", "zarir"];

    const string
        Clothes = "coat and scarf",
        Fan = "🪭",
        Needle = "🪡",
        Thread = "🧵",
        Wool = "🧶",
        Dog = "jun walks the dog",
        Shaves = "dad with foam",
        Leave = "fox at the door",
        NewYear = "Chinese New Year", Moon = "the Moon Festival", Pancakes = "Pancake Day";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Clothes, 512, () => Group("", 0, 0, 520, 520, Pic("🧥", 0, 0, 500), Pic("🧣", 0, 110, 250)));
        Sprite.Paint(Dog, 512, () => Group("", 0, 0, 560, 560, Friend("jun", -110, Pose.Run, .95f, -270).FacingRight(), Pic("🐕", 160, -150, 240)));
        Sprite.Paint(Shaves, 512, () => Group("", 0, 0, 560, 560,
            Friend("dad", 0, Pose.Stand, 1.2f, -560),
            Pill("foam", 0, -10, 250, 120, Color.White),
            Pill("foam", -90, 30, 110, 110, Color.White),
            Pill("foam", 90, 30, 110, 110, Color.White),
            Pic("🪒", 190, -30, 200)));
        Sprite.Paint(Leave,
            512,
            () => Group("", 0, 0, 640, 640, Friend("fox", 60, Pose.OpenADoor, .95f, -290, wears: "🎩").Dressed("#8A5A3C", shoes: "#3B4A66")));
    }

    public Node V0() => Test(
        TestTap(Place.Bedroom, Staging.Lanterns, "Good morning! My clocks are all awake. And you?",
            [.. new[] { "7:15", "7:40", "8:10", "11:50", "4:45", "9:20" }.Select(time => (time, (Sprite)$"clock {time}"))],
            ("It's a quarter past seven. Pip wakes up.", "7:15"),
            ("Fox is in a hurry. It's twenty to eight.", "7:40"),
            ("It's ten past eight, and school begins.", "8:10"),
            ("Bear has his spoon ready. It's ten to twelve.", "11:50"),
            ("Zarir has his chess club at a quarter to five.", "4:45")),
        Spelling(),
        WhoNeedsIt(),
        Clubs(),
        TestTap(Place.Bathroom, Staging.WashingLine, "Always, sometimes or never? Listen and tap!",
            [
                ("brush teeth", Doing("mei", Pose.BrushTeeth)),
                ("walk the dog", Dog),
                ("eat soap", Doing("bear", Pose.Eat, "🧼")),
                ("water the plants", Doing("grandma", Pose.Water)),
                ("shave", Shaves),
            ],
            ("We always do this before bed.", "brush teeth"),
            ("We never do this! Ugh!", "eat soap"),
            ("Jun sometimes does this, when it isn't raining.", "walk the dog"),
            ("The roses drink once a week.", "water the plants")),
        Morning(),
        Festivals(),
        Day());

    // A thing's letters, and two that don't belong there.
    static Node Spelling()
    {
        (string Word, string Letters, string Line, string Then, Sprite[] Pictures)[] asked =
        [
            ("drum", "adimru", "You hit it with two sticks. Spell it!", "Very good. Now find the drum.", ["🎺", "🥁", "🪕", "🪇"]),
            ("rope", "aeopru", "It's long, and you can make a knot in it.", "Where is the rope? Tap it.", ["🔦", "🧭", "🪢", "🎒"]),
            ("net", "aenot", "It's full of holes, and fish don't like it.", "And which picture is it?", ["net", "🎣", Wool, Needle]),
        ];
        Sprite[] right = ["🥁", "🪢", "net"];
        var word = Text("", 150, 195, 300, 900, 190, Color.White, weight: 800);
        var part = new C7_L25_V1
        {
            _Letters = [.. asked.Select(a => a.Word)],
            _Answers = [.. asked.Select(a => a.Word)],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = Spoken(asked.Select(a => a.Then)),
            _result = word.Get<Label>(),
            isRelated = true,
        };
        const float letter = 150, picture = 250;
        part._relatedParent = Group("questions", 195, 0, 0, 0, asked.Select((a, q) => Later(Group($"question {q + 1}", 0, 0, 0, 0,
        [
            .. a.Letters.Select((c, i) => Panel(
                $"{c}", SideBySide(a.Letters.Length, letter + 26).ElementAt(i), 95, letter, letter, "#FFE08A",
                Text($"{c}", 96, 0, 0, letter, letter, weight: 800),
                WrongSign(110)).Calls(part.OnLetterClick)),
            .. a.Pictures.Select((p, i) =>
            {
                var card = CardNode(p.Name == right[q].Name ? a.Word : $"picture {i + 1}",
                    picture, picture,
                    SideBySide(4, picture + 36).ElementAt(i),
                    -165);
                card["face"].ShowFace(p, "");
                return card.Calls(part.OnCardClick);
            }),
        ]))));
        return On(Place.SchoolYard, WithIntro(
            Asked(part,
                [.. asked.Select(a => a.Line)],
                Friend("zarir", -730, Pose.Point),
                Blackboard("", 195, 300, 1000, 200),
                word, part._relatedParent),
            "I mix the letters, and you sort them!"));
    }

    static readonly Item.ItemType[] types = Enum.GetValues<Item.ItemType>()[1..];

    static Item Thing(string name, Sprite picture, float size, int type) =>
        DragCard(name, size, size, picture).Add(new TestDragItem { itemType = types[type] });

    static Node WhoNeedsIt()
    {
        (string Line, Node Page, (string Name, Sprite Picture)[] Things, int Right)[] asked =
        [
            ("Thank you! My toes are waking up.",
                Page(new Backdrop(Place.Snow, Mood.Snow), Friend("jun", -100, Pose.Shoulders, 1.4f).Feels(Feeling.Worried)),
                [("fan", Fan), ("warm clothes", Clothes), ("money", "💰")], 1),
            ("Oh, that's where my sausage is!",
                Page(new Backdrop(Place.CampSite, Mood.Night), Flat("tent", 0, 0, 2000, 1100, "#141B3A", 0), Eye(-190), Eye(20)),
                [("torch", "🔦"), ("rope", "🪢"), ("sausage", "sausage")], 0),
            ("In and out … it holds!",
                Page(Place.LivingRoom,
                    Friend("mei", -160, Pose.Hold, 1.4f, holds: "👕").Feels(Feeling.Sad),
                    Pill("button", 330, -250, 110, 110, "#3D9BFF"),
                    Pill("hole", 312, -250, 18, 18, Color.Ink),
                    Pill("hole", 348, -250, 18, 18, Color.Ink)),
                [("net", "net"), ("wool", Wool), ("needle and thread", Needle)], 2),
        ];
        const float x = 70, y = 60, width = 1120, size = 220;
        Item[][] things = [.. asked.Select((a, q) => a.Things.Select((t, i) => Thing(t.Name, t.Picture, size, q * 3 + i)).ToArray())];
        var part = new C7_L25_V5
        {
            cards = [.. things.SelectMany(t => t)],
            answerTypeList = [.. asked.Select((a, q) => types[q * 3 + a.Right])],
            contentList2 = [.. asked.Select(a => a.Line)],
            clipList2 = [Spoken(asked[0].Line, "jun"), Spoken(asked[1].Line, "bear"), Spoken(asked[2].Line, "mei")],
            isRelated = true,
        };
        part.itemTranforms = [.. things.SelectMany(row => row.Select((item, i) => Home(item.Node, 796, 290 - i * 250)))];
        part._relatedParent = Group("questions", 0, 0, 0, 0, asked.Select((a, q) => Later(Group($"question {q + 1}", 0, 0, 0, 0,
        [
            Panel("frame", x, y, width + 28, width * .5625f + 28, Color.White, Photo(a.Page, 0, 0, width)),
            Group("gap",
                x, y, width, width * .5625f, new Shape { Color = Color.Clear },
                Group("place", 360, 0,
                    size, size, new Shape { Color = "#FFFFFFB0", Radius = 50 },
                    new Slot { acceptedItemType = types[q * 3 + a.Right] })),
            .. part.itemTranforms.Skip(q * 3).Take(3),
        ]))));
        return On(Place.River, WithIntro(Asked(part, [], Host(), part._relatedParent), "Look at them. What do they need? Bring it!"));

        static Node Eye(float x) => Pill("eye", x, 60, 130, 160, Color.White, Pill("pupil", 12, -14, 60, 76, Color.Ink));
    }

    static Node Clubs()
    {
        (string Day, Sprite Club)[] week =
        [
            ("Monday", "♟️"),
            ("Tuesday", "🎨"),
            ("Wednesday", "🏊🏻"),
            ("Thursday", "⚽"),
            ("Friday", "🎵"),
            ("Saturday", "🚲"),
        ];
        (string Line, int One, int Other, string Reply)[] asked =
        [
            ("Chess is on Monday, and swimming is on Wednesday.", 0, 2, "Good. No swimming ring at the chess club!"),
            ("He has art on Tuesdays and football on Thursdays.", 1, 3, "Now the giraffe has no ball in its face."),
            ("Music is on Friday. At the weekend he rides his bike.", 4, 5, "And on Sunday he sleeps."),
        ];
        int[] mixed = [3, 0, 5, 2, 4, 1];
        const float page = 264, card = 200;
        var part = new C7_L25_V6
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            trueMaxCount = 2,
            problems =
                [.. asked.SelectMany(a => new[] { a.One, a.Other }).Select(day => new Question { _answer = $"{(char)('a' + day)},{(char)('u' + day)}" })],
            dragItems = [.. week.Select((w, i) => new Card { _identifier = $"{(char)('a' + i)}", _sprite = w.Club })],
            dragItemList = [.. week.Select((w, i) => DragCard($"{(char)('a' + i)}", card, card, w.Club))],
            slotItems = [.. week.Select((_, i) => new Card { _identifier = $"{(char)('u' + i)}" })],
            slotItemList =
            [
                .. week.Select((w, i) => Panel(w.Day, SideBySide(6, page + 26).ElementAt(i), 150, page, 330, Color.White,
                    Flat("top", 0, 125, page, 80, i == 5 ? Color.Orange : Color.Red, 30),
                    Text(w.Day, 46, 0, 125, page - 16, 76, Color.White, weight: 800),
                    Later("right", Pic(w.Club, 0, -36, 200, new Springy())))),
            ],
            contentList2 = [.. asked.Select(a => a.Reply)],
            clipList2 = Spoken(asked.Select(a => a.Reply)),
        };
        return On(Place.Hills, WithIntro(
            Asked(part, [.. asked.Select(a => a.Line)],
            [
                Friend("fox", -820, Pose.Head, .52f),
                .. part.slotItemList,
                .. part.dragItemList.Select((c, i) => Home(c, SideBySide(6, 240).ElementAt(mixed[i]), -205)),
            ]),
            "Fox mixes up his week again!"));
    }

    static Node Morning()
    {
        (string Name, Sprite Picture)[] steps = [("get up", Doing("fox", Pose.WakeUp)), ("get dressed", "👕"), ("leave the house", Leave)];
        int[] mixed = [1, 2, 0];
        const float size = 300;
        const string then = "Perfect! No bath in my coat today.";
        Item[] things = [.. steps.Select((s, i) => Thing(s.Name, s.Picture, size - 40, i))];
        var part = new C7_L25_L10
        {
            cards = things,
            answerTypeList = [.. things.Select(t => t.itemType)],
            itemTranforms = [.. things.Select((t, i) => Home(t.Node, 195 + SideBySide(3, 330).ElementAt(mixed[i]), -190))],
            contentList2 = [then],
            clipList2 = [Spoken(then, "fox")],
        };
        return On(Place.Bedroom, WithIntro(
            Asked(part, [],
            [
                Friend("fox", -700, Pose.Think),
                .. things.Select((t, i) => Gap($"{i + 1}", size, size, y: 170).At(195 + SideBySide(3, 380).ElementAt(i), 170)
                    .With(Text($"{i + 1}", 150, 0, 0, size, size, Color.SoftInk.Fade(.4f), weight: 800), new Slot { acceptedItemType = t.itemType })),
                .. part.itemTranforms,
            ]),
            "What comes first? Put them in the right order for me!"));
    }

    // Photos side by side, and what belongs to them below.
    static T Albums<T>(T part,
        IReadOnlyList<(string Name, Node Page, Sprite Thing)> photos,
        IReadOnlyList<Sprite> things,
        IReadOnlyList<(string Line, string Reply)> steps) where T : TestInSteps
    {
        const float width = 560, card = 200;
        int Number(Sprite thing) => things.ToList().FindIndex(t => t.Name == thing.Name);
        (part.dragMode, part.trueMaxCount, part.answerMaxCount) = (ITemDragDropMode.SlotItemShow, 1, photos.Count);
        part.problems = [.. photos.Select((p, i) => new Question { _answer = $"{(char)('a' + Number(p.Thing))},{(char)('x' + i)}" })];
        part.dragItems = [.. things.Select((t, i) => new Card { _identifier = $"{(char)('a' + i)}", _sprite = t })];
        part.dragItemList = [.. things.Select((t, i) => DragCard($"{(char)('a' + i)}", card, card, t))];
        part.slotItems = [.. photos.Select((_, i) => new Card { _identifier = $"{(char)('x' + i)}" })];
        part.slotItemList =
        [
            .. photos.Select((p, i) => Panel(p.Name, SideBySide(photos.Count, width + 50).ElementAt(i), 170, width, 350, Color.White,
                Photo(p.Page, 0, 0, width - 28),
                Later("right", Panel("found", 0, -120, 190, 190, Color.White, new Springy(), Pic(p.Thing, 0, 0, 160))))),
        ];
        (part.contentList2, part.clipList2) = ([.. steps.Select(s => s.Reply)], Spoken(steps.Select(s => s.Reply)));
        return part;
    }

    static Node[] Below(TestInSteps part) => [.. part.dragItemList.Select((c, i) => Home(c,
        SideBySide(part.dragItemList.Length, 260).ElementAt(i),
        -215))];

    static Node Festivals()
    {
        (string, string)[] steps =
        [
            ("The whole family is here. Grandma gives this to the children.", "With both hands: thank you, Grandma!"),
            ("The moon is full, and we share something round.", "Half for you, half for the cloud."),
            ("Run and turn it over!", "Careful, Bear has no hat."),
        ];
        var part = Albums(new C7_L25_V11(),
            [
                (NewYear,
                    Page(
                        new Backdrop(Place.Street, Mood.Night),
                        Pic("dragon-dance", 0, -60, 1100),
                        Pic("🎆", -560, 280, 360),
                        Pic("🏮", 620, 280, 260)),
                    "🧧"),
                (Moon,
                    Page(
                        new Backdrop(Place.Garden, Mood.Night),
                        Big("🌕", 0, 160, 560),
                        Friend("mei", -520, Pose.PointUp, 1.1f),
                        Friend("jun", 520, Pose.PointUp, 1.1f)),
                    "🥮"),
                (Pancakes,
                    Page(Place.Street, Friend("fox", -420, Pose.Run, 1.25f), Pic("frying-pan", -120, -60, 330), Friend("bear", 480, Pose.Run, 1.2f)),
                    "pancake"),
            ],
            ["pancake", "🧧", "🥮"], steps);
        // Whoever has the present feast stands before the photos.
        part.transforms = [.. new[] { "grandma", "panda", "bear" }.Select((who, i) => Later(Friend(who, -790, Pose.Cheer, .5f)))];
        return On(Place.Street,
            Asked(part, [.. steps.Select(s => s.Item1)], [.. part.slotItemList, .. part.transforms, .. Below(part)])).In(Mood.Evening);
    }

    static Node Day()
    {
        (string, string)[] steps =
        [
            ("Mei plays the violin. She starts at ten past four.", "The neighbours open their windows."),
            ("The film starts at seven forty-five.", "And Fox reads it right this time."),
            ("Fireworks, and then to bed! It's a quarter to ten.", "Good night, Mei. What a camp!"),
        ];
        var part = Albums(new C7_L25_V12 { isRelated = true },
            [
                ("violin", Page(Place.LivingRoom, Friend("mei", 0, Pose.PlayTheViolin, 1.4f)), "clock 4:10"),
                ("film", Page(Place.Theatre, Panel("screen", 0, 60, 1100, 660, "#FFE58A", Pic("🦊", 0, 70, 480), Pic("🍿", 40, -170, 290))), "clock 7:45"),
                ("fireworks",
                    Page(new Backdrop(Place.Hills, Mood.Night), Pic("🎆", -380, 160, 620), Pic("🎇", 420, 190, 560), Friend("mei", 0, Pose.Cheer, 1)),
                    "clock 9:45"),
            ],
            ["clock 7:45", "clock 2:20", "clock 9:45", "clock 4:10", "clock 10:15"], steps);
        part._relatedParent = Group("lights", 0, 0, 0, 0, part.slotItemList.Select(photo =>
            Later(Group("light",
                photo.Position.X, photo.Position.Y, 0, 0,
                Flat("light", 0, 0, photo.Width + 36, photo.Height + 36, Color.Yellow, 60)))));
        return On(Place.Hills, Asked(part, [.. steps.Select(s => s.Item1)], [part._relatedParent, .. part.slotItemList, .. Below(part)])).In(Mood.Evening);
    }
}
