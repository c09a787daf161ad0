namespace Kestova.Camps;

/// <summary>The test of camp 1: a morning with Teddy, a day with all friends, and a song in the end.</summary>
public sealed class C1_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 1 test", "🏆");

    static Word Find(string text, Sprite picture, string question) => new(text, picture, "", question);

    public Node V0() => Test(
        Tickle(),
        On(Place.Garden, TestCards(
        [
            Find("apple", "🍎", "Which one is red?"),
            Find("banana", "🍌", "Which one is yellow?"),
            Find("frog", "🐸", "Which one is green?"),
            Find("carrot", "🥕", "Which one is orange?"),
            Find("grapes", "🍇", "Which one is purple?"),
        ], "Good morning! Now some colours.")),
        Body(),
        Numbers(),
        Family(),
        TestFind(
        [
            Find("robot", "🤖", "Where is the robot?"),
            Find("pencil", "✏️", "What do we write with?"),
            Find("kite", "🪁", "What can fly?"),
            Find("school bag", "🎒", "Where is the school bag?"),
            Find("scissors", "✂️", "Find the scissors."),
        ], Place.SchoolYard),
        TestFind(
        [
            Find("pig", "🐖", "Who is pink?"),
            Find("cow", "🐄", "Who says moo?"),
            Find("frog", Doing("🐸", Pose.Jump), "Who is green?"),
            Find("cat", "🐈", "Who says meow?"),
            Find("chick", "🐥", "Who is small and yellow?"),
        ], Place.Farm),
        OnAndOff(),
        On(Place.Kitchen,
            TestCards(
                [
                    Find("milk", "🥛", "It is white. You drink it."),
                    Find("cheese", "🧀", "It is yellow. You eat it."),
                    Find("cake", "🍰", "Who wants cake?"),
                    Find("egg", "🥚", "Where is the egg?"),
                ],
                "I'm hungry! Are you?")),
        On(Place.Bedroom, TestYesNo(
            ("🌙", "Is it morning?", false, "No, it's night."),
            (Doing("fox", Pose.Dance), "Is he happy?", true, "Yes, he is happy."),
            (Doing("bear", Pose.SleepInBed), "Is he tired?", true, "Yes, he is tired."),
            (Doing("jun", Pose.Cry), "Is he happy?", false, "No, he is sad."),
            ("🌅", "Do we say good night now?", false, "No, we say good morning."))),
        Pack(),
        Tidy(),
        Songs());

    static Node Marked(string name, float x, float y, float width, float height, params IEnumerable<Node> look) =>
        Group(name, x, y, width, height,
        [
            new Shape { Color = Color.Clear },
            RightMark(width, height),
            .. look,
            WrongSign(Math.Min(width, height) * .6f),
        ]);

    // Teddy sleeps. Where the feather tickles him he laughs.
    static Node Tickle()
    {
        var part = new C1_L25_V1 { _mouse = Later(C1_L04.Plume()) };
        part._mouse.Size = new(190, 190);
        string[] parts = ["foot", "tummy", "hand", "arm", "nose"];
        part.CardList = [.. parts.Select((name, i) => C1_L04.Spot(name).Calls(part.OnCardClick, i))];
        var laugh = Pic("💤", 510, 300, 220);
        part._animation = laugh.Add(new AnimateSpriteList
        {
            anim_interval = .35f,
            isAuto = false,
            isOneplay = true,
            charSprites = ["😆", "😂", "😆", "💤"],
        });
        return WithIntro(
            Asked(part, [.. parts.Select(name => $"Tickle his {name}.")],
            [
                new Backdrop(Place.Bedroom),
                C1_L04.Teddy("asleep"),
                laugh,
                .. part.CardList,
                part._mouse,
            ]),
            "Shh! Teddy is asleep. Here is the feather!");
    }

    // Mei touches whatever the child touches.
    static Node Body()
    {
        var part = new C1_L25_V3();
        (string Name, Sprite Picture, Pose Pose)[] body =
        [
            ("eyes", "👀", Pose.Eyes),
            ("ears", "👂", Pose.Ears),
            ("nose", "👃", Pose.Nose),
            ("mouth", "👄", Pose.Mouth),
            ("head", "👧🏻", Pose.Head),
        ];
        part.CardList = [.. body.Select((b, i) => Card(b.Name, b.Picture, -30 + i % 3 * 330, i < 3 ? 250 : -70).Calls(part.OnCardClick, i))];
        part._relatedParent = Group("poses", 0, 0,
            World.Width, World.Height,
            body.Select(b => b.Pose).Prepend(Pose.Wave).Select((pose, i) => i == 0 ? Friend("mei", -560, pose, 1.15f) : Later(Friend("mei", -560, pose, 1.15f))));
        return WithIntro(
            Asked(part, [.. body.Select(b => $"Touch the {b.Name}.")], [new Backdrop(Place.Playground), part._relatedParent, .. part.CardList]),
            "Play with Mei! You touch, and she touches, too.");
    }

    static Node Card(string name, Sprite picture, float x, float y, float size = 290)
    {
        var card = CardNode(name, size, size, x, y);
        card["face"].ShowFace(picture, name);
        return card;
    }

    static readonly string[] numbers = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"];

    static Node Numbers()
    {
        var part = new C1_L25_V4 { _mouse = Pin() };
        // Question and balloon i are about number i + 1. They don't hang in their order.
        Vector2 At(int i) => new(-720 + i * 3 % 10 % 5 * 360, i * 3 % 10 < 5 ? 270 : -90);
        part.CardList = [.. numbers.Select((_, i) => Group($"{i}",
            At(i).X,
            At(i).Y,
            220, 275,
            Balloons.Full(Balloons.Colours[i % 6], 0, 0, 205, $"{i + 1}"),
            Later("right", Group("", 0, 0, 300, 300, new Sparkling(), Pic("💥", 0, 0, 330)))).Calls(part.OnCardClick, i))];
        part._wrongParent = Group("wrong signs", 0, 0, 0, 0, numbers.Select((_, i) =>
        {
            var sign = WrongSign(150);
            sign.Position = At(i);
            return sign;
        }));
        return WithIntro(
            Asked(part, [.. numbers.Select(n => $"Pop the balloon with the number {n}.")],
            [
                new Backdrop(Place.Park),
                .. part.CardList,
                part._wrongParent,
                part._mouse,
            ]),
            "Look, balloons! Here is a pin.");
    }

    static Node Family()
    {
        var part = new TestOneTapPart();
        (string Who, string Name)[] family = [("grandma", "Grandma"), ("dad", "Dad"), ("mei", "Mei"), ("grandpa", "Grandpa"), ("mum", "Mum")];
        // They stand in another order than they are asked for.
        part.CardList = [.. family.Select((f, i) => Marked(f.Name,
            -740 + i * 2 % 5 * 370, -50, 330, 610,
            Friend(f.Who, 0, (Pose)(i % 2), .82f, Ground + 60)).Calls(part.OnCardClick, i))];
        return Asked(part, [.. family.Select(f => $"Where is {f.Name}?")], [new Backdrop(Place.LivingRoom), .. part.CardList]);
    }

    // It is night; what is touched goes on or off.
    static Node OnAndOff()
    {
        var part = new C1_L25_V8 { isRelated = true };
        (string Line, Sprite Thing, bool IsOn, Sprite? Sound)[] things =
        [
            ("Turn on the light.", "💡", false, null),
            ("Turn off the TV.", "📺", true, null),
            ("Turn on the radio.", "📻", false, "🎵"),
            ("Turn on the torch.", "🔦", false, null),
            ("Turn off the computer.", "💻", true, null),
        ];
        float X(int i) => -720 + i * 360;
        float Y(int i) => i % 2 == 0 ? 180 : -190;
        part._relatedParent = Group("things", 0, 0, 0, 0, things.Select((t, i) =>
        {
            Node[] looks = [C1_L08.TurnedOff(t.Thing, 250), C1_L08.TurnedOn(t.Thing, 250, t.Sound)];
            looks[t.IsOn ? 0 : 1].Hide();
            return Group(t.Thing.Name, X(i), Y(i), 250, 250, looks);
        }));
        part.m_Answer = [.. things.Select((t, i) => $"{i},{(t.IsOn ? 0 : 1)}")];
        part.CardList = [.. things.Select((t, i) => Marked($"touch {t.Thing.Name}", X(i), Y(i), 290, 290).Calls(part.OnCardClick, i))];
        return Asked(part, [.. things.Select(t => t.Line)],
        [
            new Backdrop(Place.LivingRoom, Mood.Night),
            .. LongTable(-930, 930, 70),
            part._relatedParent,
            .. part.CardList,
        ]);
    }

    // The bag gets fatter with each thing.
    static Node Pack()
    {
        var part = new C1_L25_V11 { isRelated = true };
        (string Name, Sprite Picture)[] things = [("pencil", "✏️"), ("book", "📕"), ("ruler", "📏"), ("apple", "🍎"), ("umbrella", "☂️")];
        part.cards = [.. things.Select((t, i) => DragCard(t.Name, 220, 220, t.Picture).Add(new C1_L25_V11_DragItem { itemType = (Item.ItemType)(i + 1) }))];
        part.answerTypeList = [.. part.cards.Select(c => c.itemType)];
        part._relatedParent = Group("bags", 0, 170, 0, 0,
            Enumerable.Range(0, things.Length + 1).Select(i => Later(Pic("🎒", 0, i * 8, 330 + i * 30, new Springy()))));
        var bag = Group("bag", 0, 170, 520, 460, new SlotPanel { acceptTypeList = part.answerTypeList });
        return Asked(part, [.. things.Select(t => $"Put the {t.Name} in the bag.")],
            [
                new Backdrop(Place.Bedroom),
                .. LongTable(-400, 400, 8),
                Friend("fox", -790, Pose.Point, .75f),
                Friend("pip", 790, Pose.Cheer, .8f),
                part._relatedParent,
                bag,
                .. part.cards.Select((card, i) => Home(card.Node, -500 + i * 3 % 5 * 250, -250)),
            ]);
    }

    static Node Tidy()
    {
        var part = new C1_L25_V12 { isRelated = true };
        TestDragItem Toy(string name, Sprite picture, int type) => DragCard(name, 230, 230, picture).Add(new TestDragItem { itemType = (Item.ItemType)type });
        // Types beyond the last question's are never asked for.
        part.DragObjList1 = [Toy("teddy", "🧸", 1), Toy("car", "🚗", 3), Toy("kite", "🪁", 9)];
        part.DragObjList2 = [Toy("ball", "⚽", 2), Toy("doll", "🪆", 4), Toy("puzzle", "🧩", 10)];
        part.cards = [.. part.DragObjList1, .. part.DragObjList2];
        part._ActiveDragList = ["1,1,1", "0,1,1", "0,1,0", "1,0,0", "0,0,1"];
        part.answerTypeList = [Item.ItemType.i1, Item.ItemType.i2, Item.ItemType.i3, Item.ItemType.i4];
        (string Name, Sprite Picture)[] places = [("bed", "🛏️"), ("basket", "🧺"), ("box", "📦"), ("bag", "🎒")];
        part._ActiveSlotList = ["1,0,0,0", "0,1,0,0", "0,0,1,0", "0,0,0,1"];
        Node[] takers = [.. places.Select((p, i) => Taker(p.Name, p.Picture, 350, Group("gap", 0, -20, 230, 230, new Slot())))];
        part.SlotObjList = [.. takers.Select(t => t["gap"].Get<Slot>()!)];
        foreach (var (taker, x) in takers.Zip(SideBySide(4, 440))) taker.Position = new(x, 215);
        foreach (var later in part.DragObjList2) later.Node.Hide();
        part._relatedParent = Group("toys", 0, -230, 0, 0,
            part.DragObjList1.Zip(part.DragObjList2).SelectMany((pair, i) => new[]
            {
                Home(pair.First.Node, -420 + i * 420),
                Home(pair.Second.Node, -420 + i * 420),
            }));
        return Asked(part, ["Put the teddy in the bed.", "Put the ball in the basket.", "Put the car in the box.", "Put the doll in the bag."],
            [new Backdrop(Place.Bedroom), .. LongTable(-930, 930, 55), .. takers, part._relatedParent]);
    }

    static Node Songs()
    {
        var part = new C1_L25_V13();
        (string Name, Sprite Picture, string Line, string Words, string Tune)[] songs =
        [
            ("morning", "🌅", "Where is the good morning song?", "Good morning, good morning! How are you?", "farewell"),
            ("wash", "🧼", "Find the washing song.", "This is the way we wash our hands.", "raindrops"),
            ("nod", "🙂", "Find the song about your head.", "Nod your head. Yes, yes!", "heartbeat"),
            ("letters", "🔤", "Where is the ABC song?", "A, B, C, D, E, F, G!", "schoolbell"),
        ];
        part._songList = [.. songs.Select(s => Melody.Named(s.Tune).Line("mei", 'a', s.Words))];
        part.CardList = [.. songs.Select((s, i) => Card(s.Name, s.Picture, -630 + i * 3 % 4 * 420, 170, 350).Calls(part.OnCardClick, i))];
        return WithIntro(
            Asked(part, [.. songs.Select(s => s.Line)],
            [
                new Backdrop(Place.Party),
                Friend("mei", -560, Pose.Cheer, .58f),
                Friend("pip", -190, Pose.Cheer, .58f),
                Friend("fox", 190, Pose.Cheer, .58f),
                Friend("panda", 560, Pose.Cheer, .58f),
                .. part.CardList,
            ]),
            "And now we sing!");
    }
}
