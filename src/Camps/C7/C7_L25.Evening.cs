using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The dragon has eaten soap, and the fireworks come nearer.
public sealed partial class C7_L25
{
    // Above each picture a week has as many ticks as it is done. The right one fills the stage.
    static Node HowOften()
    {
        static Node Week(int days) => AsOne(Box(0, 400, 1360, 190, 60, Color.White), AsOne(SideBySide(7, 185).Select((x, i) =>
            (i * 3 + 2) % 7 < days ? Pic("✅", x, 400, 165).Floating() : Oval(x, 400, 140, 140, "#E4E9F2", "#CDD5E3"))));
        (string Name, Func<Node> Page, int Days)[] habits =
        [
            ("brush teeth", () => Page(Place.Bathroom, Friend("mei", 0, Pose.BrushTeeth, 1.35f, -500), LeadsTo(Pic("✨", 330, 60, 330).Comes(.1f), Friend(Dragon, 560, Pose.Wave, 1, -480))), 7),
            ("walk the dog", () => Page(Place.Park, Friend("jun", -230, Pose.Run, 1.3f, -500).FacingRight(), Friend("🐕", 330, Pose.Stand, 1.1f, -480), LeadsTo(Pic("🦴", 330, 130, 260).Comes(.1f))), 4),
            ("eat soap", () => Page(Place.Bathroom, Friend(Dragon, 60, Pose.Eat, 1.2f, -330).Floating(), Pic("🧼", -430, -230, 380).Floating(), LeadsTo(Pic("🫧", -560, 60, 460).Comes(.1f), Pic("🫧", 560, 0, 400).Comes(.4f))), 0),
            ("water the plants", () => Page(Place.Garden, Friend("grandma", -200, Pose.Water, 1.15f, -500), Pic("🌹", 400, -250, 430), LeadsTo(Pic("🌹", 640, -300, 360).Comes(.1f), Pic("🌹", 230, -330, 300).Comes(.4f))), 1),
        ];
        Node Choice(int which, float x, bool isRight)
        {
            var (name, page, days) = habits[which];
            const float width = 890, height = 640;
            Node Seen() => page().With(Week(days));
            return Spot(name, x, 50, width, height, Framed(Seen(), x, 50, width, height), Framed(isRight ? page() : Seen(), isRight ? 0 : x, isRight ? 0 : 50, isRight ? World.Width + 60 : width, isRight ? World.Height + 60 : height, leadsOn: isRight));
        }
        (string Line, int Right, int Other)[] asked =
        [
            ("We always do this before bed.", 0, 3), ("We never do this! Ugh!", 2, 1), ("Jun sometimes does this, when it isn't raining.", 1, 0), ("The roses drink once a week.", 3, 2),
        ];
        return new TestOneTapPart2().LooksOn([.. asked.Select((a, i) =>
                (a.Line, habits[a.Right].Name, Page(Place.Bathroom, Choice(a.Other, i % 2 == 0 ? 472 : -472, false), Choice(a.Right, i % 2 == 0 ? -472 : 472, true))))])
            .Opens(("mei happy", "Let's wash your nose, dragon! Always, sometimes or never?", Page(Place.Bathroom,
                Friend("mei", -430, Pose.Hold, 1.4f, -430, "🧽"),
                Friend(Dragon, 330, Pose.Sit, 1.5f, -430),
                Pic("🧼", 760, -330, 260).Floating())));
    }

    static Node Morning()
    {
        (string Name, Sprite Picture)[] steps = [("get up", GetsUp), ("get dressed", GetsDressed), ("leave the house", Leaves)];
        int[] mixed = [1, 2, 0];
        const float size = 330, step = 470;
        const string then = "Perfect! No bath in my coat today.";
        Item[] things = [.. steps.Select((s, i) => Thing(s.Name, s.Picture, size, i))];
        var part = new C7_L25_L10
        {
            cards = things,
            answerTypeList = [.. things.Select(t => t.itemType)],
            itemTranforms = [.. things.Select((t, i) => Home(t.Node, SideBySide(3, step).ElementAt(mixed[i]), -185))],
            contentList2 = [then],
            clipList2 = [Spoken(then, "fox")],
            after = Later(Page(Place.Street,
                Friend("fox", -330, Pose.Wave, 1.2f, -430, wears: "🎩").PutsOn("🧥"),
                Friend(Dragon, 430, Pose.Laugh, 1.2f, -430).Feels(Feeling.Worried),
                Pic("🫧", 60, 200, 330).Comes(.3f), Pic("🫧", 760, 260, 300).Comes(.6f))),
        };
        return Asked(part, [],
            [
                Landscape(new(Place.Bedroom), 1.15f, 0, 40),
                .. things.Select((t, i) => Gap($"{i + 1}", size, size, y: 210).At(SideBySide(3, step).ElementAt(i), 210)
                    .With(Text($"{i + 1}", 170, 0, 0, size, size, Color.SoftInk.Fade(.4f), weight: 800), new Slot { acceptedItemType = t.itemType })),
                .. part.itemTranforms,
                part.after,
            ])
            .Opens(
                ("🐉 worried", "Hic! Where is my fire? I have only bubbles!", Page(Place.Bathroom,
                    Friend(Dragon, 0, Pose.Laugh, 1.6f, -430).Feels(Feeling.Worried),
                    Pic("🫧", -560, 130, 430).Comes(.2f),
                    Pic("🫧", 560, 200, 360).Comes(.6f),
                    Pic("🫧", -400, -260, 260).Comes(1))),
                ("fox tired", "Bubbles? Is it time for my bath? What comes first in the morning?", Page(Place.Bedroom,
                    [.. mixed.Select(i => Framed(Page(Place.Bedroom, Pic(steps[i].Picture, 0, 0, 1000)), mixed[i] * 620 - 620, 20, 590, 700)), Pic("🫧", -310, 330, 260), Pic("🫧", 330, -260, 230)])));
    }

    // Photos side by side, and what belongs to them below. A right thing brings its photo to life.
    static T Albums<T>(T part,
        IReadOnlyList<(string Name, Node Page, Sprite Thing)> photos,
        IReadOnlyList<Sprite> things,
        IReadOnlyList<(string Line, string Reply)> steps, float card = 350) where T : TestInSteps
    {
        const float width = 590, height = 400;
        int Number(Sprite thing) => things.ToList().FindIndex(t => t.Name == thing.Name);
        (part.dragMode, part.trueMaxCount, part.answerMaxCount) = (ITemDragDropMode.SlotItemShow, 1, photos.Count);
        part.problems = [.. photos.Select((p, i) => new Question { _answer = $"{(char)('a' + Number(p.Thing))},{(char)('x' + i)}" })];
        part.dragItems = [.. things.Select((t, i) => new Card { _identifier = $"{(char)('a' + i)}", _sprite = t })];
        part.dragItemList = [.. things.Select((t, i) => DragCard($"{(char)('a' + i)}", card, card, t))];
        part.slotItems = [.. photos.Select((_, i) => new Card { _identifier = $"{(char)('x' + i)}" })];
        part.slotItemList =
        [
            .. photos.Select((p, i) => Group(p.Name, SideBySide(photos.Count, width + 35).ElementAt(i), 200, width, height,
                new Shape { Color = Color.Clear },
                Framed(p.Page, 0, 0, width, height),
                Later("right", Framed(p.Page, 0, 0, width, height, leadsOn: true)))),
        ];
        (part.contentList2, part.clipList2) = ([.. steps.Select(s => s.Reply)], Spoken(steps.Select(s => s.Reply)));
        // The photo fills the stage.
        part.after = [.. photos.Select(p => Later(Framed(p.Page, 0, 0, World.Width + 60, World.Height + 60, leadsOn: true)))];
        return part;
    }

    static Node[] Below(TestInSteps part, float step = 390) => [.. part.dragItemList.Select((c, i) => Home(c,
        SideBySide(part.dragItemList.Length, step).ElementAt(i),
        -190))];

    static Node Festivals()
    {
        (string Line, string Reply)[] steps =
        [
            ("The whole family is here. Grandma gives this to the children.", "With both hands: thank you, Grandma!"),
            ("The moon is full, and we share something round.", "Half for you, half for the dragon."),
            ("Run and turn it over!", "Careful! Now it's on the dragon's nose."),
        ];
        var part = Albums(new C7_L25_V11(),
            [
                ("Chinese New Year",
                    Page(
                        new Backdrop(Place.Street, Mood.Night),
                        Pic("dragon-dance", 0, -130, 1150),
                        Pic("🏮", -500, 300, 300),
                        Pic("🏮", 500, 300, 300),
                        LeadsTo(Friend("mei", -400, Pose.Cheer, 1.1f, -500), Pic("🧧", -400, 230, 260).Comes(.1f), Friend(Dragon, 400, Pose.Wave, 1.1f, -500))),
                    "🧧"),
                ("the Moon Festival",
                    Page(
                        new Backdrop(Place.Garden, Mood.Night),
                        Pic("🌕", 0, 230, 560),
                        Friend("mei", -430, Pose.PointUp, 1.4f, -490),
                        Friend("jun", 430, Pose.PointUp, 1.4f, -490),
                        LeadsTo(Friend(Dragon, 0, Pose.Eat, 1.1f, -370).Floating(), Pic("🥮", -190, -210, 260).Comes(.1f))),
                    "🥮"),
                ("Pancake Day",
                    Page(Place.Street,
                        Friend("fox", -430, Pose.Run, 1.4f, -490),
                        Pic("frying-pan", 0, -130, 430).Floating(),
                        Friend("bear", 480, Pose.Run, 1.3f, -490),
                        LeadsTo(Friend(Dragon, 0, Pose.Wave, 1.1f, -400).Floating(), Pic("pancake", 0, 700, 380).Moves(-60, 130, .1f, .7f))),
                    "pancake"),
            ],
            ["pancake", "🧧", "🥮"], steps);
        // Whoever has the present feast asks for it.
        string[] who = ["grandma", "mei", "bear"];
        part.transforms = [.. who.Select(w => Later(Friend(w, -760, Pose.Beckon, .68f, -400)))];
        return Asked(part, [.. steps.Select(s => s.Line)], [Landscape(new(Place.Street, Mood.Evening), 1.2f, 0, 100), .. part.slotItemList, .. part.transforms, .. Below(part), Friend(Dragon, 760, Pose.Sit, .75f, -400), .. part.after])
            .AskedBy(who)
            .Opens(("grandma happy", "No fire? Eat something, little dragon! We have three festivals.", Page(new Backdrop(Place.Street, Mood.Evening),
                Friend("grandma", -430, Pose.Beckon, 1.2f, -430),
                Friend(Dragon, 330, Pose.Stand, 1.5f, -430).Feels(Feeling.Worried))));
    }

    // The right clock hangs in its picture.
    static Node Evening()
    {
        (string Line, string Reply)[] steps =
        [
            ("Mei plays the violin. She starts at ten past four.", "The neighbours open their windows."),
            ("The film starts at seven forty-five.", "The dragon eats all the popcorn."),
            ("Fireworks, and then to bed! It's twenty past nine.", "Hic! Three, two, one …"),
        ];
        var part = Albums(new C7_L25_V12 { isRelated = true },
            [
                ("violin", Page(Place.LivingRoom,
                    Friend("mei", -130, Pose.PlayTheViolin, 1.6f, -490),
                    LeadsTo(Clock(4, 10, 460, 215, 400, fromFar: true), Friend(Dragon, 460, Pose.Wave, 1, -490))), "far clock 4:10"),
                ("film", Page(Place.Theatre,
                    Panel("screen", 0, 130, 1150, 700, "#FFE58A", Pic("🦊", 0, 0, 560)),
                    LeadsTo(Clock(7, 45, 460, 215, 400, fromFar: true), Friend(Dragon, 0, Pose.Eat, 1.1f, -370).Floating(), Pic("🍿", -400, -230, 330).Floating())), "far clock 7:45"),
                ("fireworks", Page(new Backdrop(Place.Hills, Mood.Night),
                    Friend("mei", -400, Pose.PointUp, 1.4f, -490),
                    Friend(Dragon, 330, Pose.Stand, 1.3f, -490),
                    // It waits for the dragon's fire.
                    Pic("🧨", -60, -290, 330),
                    LeadsTo(Clock(9, 20, 460, 215, 400, fromFar: true), Pic("🫧", 60, 30, 330).Comes(.1f))), "far clock 9:20"),
            ],
            ["far clock 7:45", "far clock 9:20", "far clock 4:10"], steps, 380);
        part._relatedParent = Group("lights", 0, 0, 0, 0, part.slotItemList.Select(photo =>
            Later(Group("light",
                photo.Position.X, photo.Position.Y, 0, 0,
                Flat("light", 0, 0, photo.Width + 50, photo.Height + 50, Color.Yellow, 60)))));
        return Asked(part, [.. steps.Select(s => s.Line)], [Landscape(new(Place.Hills, Mood.Evening), 1.2f, 0, 100), part._relatedParent, .. part.slotItemList, .. Below(part, 625), .. part.after])
            .Opens(("🐉 worried", "Hic! Only bubbles! What time do the fireworks start?", Page(new Backdrop(Place.Hills, Mood.Evening),
                Friend(Dragon, 230, Pose.Laugh, 1.5f, -430),
                Pic("🫧", 640, 230, 360).Comes(.2f),
                Friend("mei", -500, Pose.Explain, 1.4f, -430))));
    }
}
