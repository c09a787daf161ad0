using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 7: a little dragon sleeps in Mei's bed. It makes the fireworks tonight, but it eats soap, and then it has only bubbles.</summary>
public sealed partial class C7_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 7 test", "🏆");

    public override Place[] Places => [Place.Bedroom];

    public override string[] Hosts => ["owl", "zarir"];

    const string
        Dragon = "🐉",
        Warm = "coat and scarf",
        Needle = "🪡",
        LeftHalf = "left half of a mooncake",
        RightHalf = "right half of a mooncake",
        GetsUp = "fox gets up",
        GetsDressed = "fox gets dressed",
        Leaves = "fox leaves the house";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("plain clock", 512, time => time.Split(':') is [_, _] ? Group("", 0, 0, 512, 512, Dial(time, 0, 0, 500)) : null);
        Sprite.Paint(Warm, 512, () => Group("", 0, 0, 520, 520, Pic("🧥", 0, 0, 500), Pic("🧣", 0, 110, 250)));
        Sprite.Paint(LeftHalf, 512, canvas => Drawn.Part(canvas, "🥮", "M 0 0 H 250 V 512 H 0 Z"));
        Sprite.Paint(RightHalf, 512, canvas => Drawn.Part(canvas, "🥮", "M 262 0 H 512 V 512 H 262 Z"));
        // His head is still in his jumper, and then he leaves in it.
        Sprite.Paint(GetsUp, 512, () => Group("", 0, 0, 640, 640, Pic("scenery/wooden bed", 60, -110, 560), Friend("fox", -60, Pose.WakeUp, .9f, -250).Wears(Clothes.Pyjamas)));
        Sprite.Paint(GetsDressed, 512, () => Group("", 0, 0, 640, 640, Friend("fox", 0, Pose.Cheer, .95f, -300).Wears(Clothes.Pyjamas), Pic(Dyed("jumper", Color.Red), 0, -50, 400).Floating()));
        Sprite.Paint(Leaves, 512, () => Group("", 0, 0, 640, 640, Dressed(60, Pose.OpenADoor, .95f, -290)));
    }

    static Node Dressed(float x, Pose pose, float size, float y)
    {
        var fox = Friend("fox", x, pose, size, y, wears: "🎩");
        fox.Get<Actor>()!.Shirt = Color.Red;
        return fox;
    }

    public Node V0() => Test(
            Clocks,
            Spelling,
            WhoNeedsIt,
            Clubs,
            HowOften,
            Morning,
            Festivals,
            Evening)
        .Ends(
            ("🐉 happy", "Hic! Look, my fire is back!", Page(new Backdrop(Place.Hills, Mood.Night),
                Firework(-560, 130, 560, "#FFD23F", .2f),
                Firework(640, 200, 480, "#FF7FB0", .6f),
                Firework(-230, 300, 300, "#7FE3F0", 1),
                Friend(Dragon, 100, Pose.Laugh, 1.5f, -430))),
            ("🐉 tired", "Good night, Mei. I'll never eat soap again. Hic!", Page(new Backdrop(Place.Bedroom, Mood.Night),
            [
                .. SideBySide(2, 800).Select(x => Pic("pillow", x, 0, 860).Floating()),
                Friend("mei", -400, Pose.Stand, 1.35f, -500).Feels(Feeling.Asleep).Wears(Clothes.Pyjamas),
                Friend(Dragon, 400, Pose.Sleep, 1.4f, -150).Floating(),
                Duvet(0, -370, 1780, 400, Color.Blue),
                Pic("💤", -80, 330, 230).Floating().Comes(.2f),
                Pic("🫧", 760, 330, 260).Comes(.6f),
            ]).Bare()));

    /// <summary>A clock whose hands leave its numbers free; the short one is thick.</summary>
    static Node Dial(string time, float x, float y, float size)
    {
        int[] at = [.. time.Split(':').Select(int.Parse)];
        var clock = Clock(at[0], at[1], x, y, size);
        (clock["hour"].Scale, clock["minute"].Scale) = (new(1.6f, .9f), new(1.2f, .87f));
        return clock;
    }

    /// <summary>What an answer leads to, instead of all that is there.</summary>
    static Node Whole(params IEnumerable<IPiece?> there) => Group("whole", 0, 0, World.Width, World.Height, there);

    /// <summary>An alarm clock on its shelf, a station clock, a grandfather clock, or one on the wall, with its dial.</summary>
    static Node ClockOf(Place place, string time) => AsOne(
    [
        .. place switch
        {
            Place.Bedroom => new[] { -1, 1 }.SelectMany(side => new[] { Flat("foot", side * 140, -250, 46, 130, "#C23B3B", 18).Turned(side * -30), Oval(side * 140, 225, 190, 130, "#FFD23F", "#E8A32B").Turned(side * -32) }).Append(Oval(0, 0, 530, 530, Color.Red, "#C23B3B")).Append(Box(0, -320, 560, 40, 12, "#C98E5C", "#A9704A")),
            Place.Street => [Flat("post", 0, -430, 56, 360, "#5B6B84", 10), Box(0, -610, 200, 60, 20, "#7587A3", "#5B6B84"), Oval(0, 0, 530, 530, "#7587A3", "#4A5870")],
            Place.LivingRoom => [Box(0, -190, 560, 960, 60, "#C98E5C", "#A9704A"), Box(0, -420, 250, 330, 30, "#6E4630"), Flat("rod", 0, -370, 14, 220, "#FFD23F", 6), Oval(0, -500, 100, 100, "#FFD98A", "#F2B33B")],
            Place.Kitchen => [Oval(0, 0, 530, 530, "#FFE08A", "#F2B33B")],
            _ => new[] { Box(0, 0, 520, 520, 70, "#C98E5C", "#A9704A") },
        },
        Dial(time, 0, 0, 420),
    ]);

    // The dragon holds up three clocks at a time, and the right one shows what is done then.
    static Node Clocks()
    {
        (string Time, string Line, string[] Others, Place Place, Node Does)[] times =
        [
            ("7:15", "It's a quarter past seven. Pip is waking up.", ["9:20", "7:55"], Place.Bedroom,
                Page(Place.Bedroom, Pic("scenery/wooden bed", -180, -160, 1150), Friend("pip", -420, Pose.WakeUp, 1.7f, -460))),
            ("7:55", "Fox is in a hurry. It's five to eight.", ["8:10", "4:45"], Place.Street,
                Page(Place.Street, Friend("fox", -600, Pose.Run, 1.4f, -450).FacingRight().Moves(-130, -450, 0, 1.6f), Friend(Dragon, -800, Pose.Fly, .7f, 60).Moves(-560, 60, 0, 1.6f))),
            ("8:10", "It's ten past eight, and school is starting.", ["11:50", "7:15"], Place.SchoolYard,
                Page(Place.Classroom, Friend("owl", -560, Pose.Explain, 1.5f, -450), Friend(Dragon, 60, Pose.Sit, 1.1f, -450))),
            ("11:50", "Bear has his spoon ready. It's ten to twelve.", ["4:45", "8:10"], Place.Kitchen,
                Page(Place.Kitchen, Friend("bear", -400, Pose.Hold, 1.25f, -450, "🥄").Feels(Feeling.Hungry), Friend(Dragon, 330, Pose.Sit, .9f, -430))),
            ("4:45", "Zarir has his chess club at a quarter to five.", ["7:55", "9:20"], Place.LivingRoom,
                Page(Place.LivingRoom, Friend("zarir", -480, Pose.Think, 1.4f, -450), Pic("♟️", 60, -130, 560))),
        ];
        return new TestOneTapPart2().LooksOn([.. times.Select((t, question) =>
            {
                // The right one lies above the others, since it fills the stage.
                var clocks = Among(t.Time, question, t.Others).Zip(SideBySide(3, 610), (time, x) => Spot(time, x, 20, 580, 580, Dial(time, x, 20, 560),
                    time == t.Time ? Whole(t.Does, ClockOf(t.Place, t.Time).Sized(.94f).At(575, 170)) : Dial(time, x, 20, 560)));
                return (t.Line, t.Time, Page(t.Place, clocks.OrderBy(clock => clock.Name == t.Time)));
            })])
            .Opens(
                ("mei surprised", "Good morning! Oh! Who is sleeping in my bed?", Page(Place.Bedroom,
                    Pic("scenery/wooden bed", 330, -190, 1150),
                    Friend(Dragon, 330, Pose.Sleep, 1.2f, -262).Floating(),
                    Friend("mei", -560, Pose.Head, 1.4f, -430))),
                ("🐉 happy", "Hello! I'm a dragon. I make the fireworks tonight!", Page(Place.Bedroom,
                    Friend(Dragon, 260, Pose.Laugh, 1.7f, -430),
                    Friend("mei", -560, Pose.Clap, 1.4f, -430))),
                ("mei happy", "Great! Come with me. What time is it?", Page(Place.Bedroom,
                    Friend("mei", -330, Pose.Beckon, 1.4f, -430),
                    Dial("7:15", 420, 20, 720).Wobbles(5, .2f).Wobbles(5, 1))));
    }

    // First the word on the board, then its letters, and below them the things.
    static Node Spelling()
    {
        const float middle = 240, letter = 160, things = -165;
        (string Word, string Letters, string Line, string Then, Sprite[] Pictures, Node Does)[] asked =
        [
            ("drum", "adimru", "You hit it with two sticks. Spell it!", "Very good. Now find the drum.", ["🎺", "🥁", "🪕", "🪇"],
                Page(Place.SchoolYard, Friend("zarir", -300, Pose.Drum, 1.4f, -430), Friend(Dragon, 430, Pose.Dance, 1.3f, -430), Pic("🎵", 60, 300, 230).Floating().Comes(.2f))),
            ("rope", "aeopru", "It's long, and you can make a knot in it.", "Where is the rope? Tap it.", ["🔦", "🧭", "🪢", "🎒"],
                Page(Place.SchoolYard, Friend(Dragon, -430, Pose.Stand, 1.3f, -430).Feels(Feeling.Surprised), Friend("pip", 330, Pose.Pull, 1.4f, -430).AtIt(), Rope(new(-400, -245), new(105, -182)), Pic("🪢", -430, -240, 260).Floating())),
            ("net", "aenot", "It's full of holes, and fish don't like it.", "And which picture is it?", ["net", "🪣", "🧶", Needle],
                Page(Place.River, Friend("mei", -560, Pose.Hold, 1.4f, -430, "net").Feels(Feeling.Surprised), Friend("🐠", 60, Pose.Cheer, 1, 60).Floating().Bobs(40, 50, .2f, .8f), Friend(Dragon, 620, Pose.Wave, 1.2f, -430))),
        ];
        Sprite[] right = ["🥁", "🪢", "net"];
        var word = Text("", 150, middle, 345, 900, 170, Color.White, weight: 800);
        var part = new C7_L25_V1
        {
            _Letters = [.. asked.Select(a => a.Word)],
            _Answers = [.. asked.Select(a => a.Word)],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = Spoken(asked.Select(a => a.Then)),
            _result = word.Get<Label>(),
            isRelated = true,
            tapDelay = 2,
            correctDelay = 2.1f,
        };
        part._relatedParent = Group("questions", 0, 0, 0, 0, asked.Select((a, q) => Later(Group($"question {q + 1}", 0, 0, 0, 0,
        [
            .. a.Letters.Select((c, i) => Panel(
                $"{c}", middle + SideBySide(a.Letters.Length, letter + 38).ElementAt(i), 165, letter, letter, "#FFE08A",
                Text($"{c}", 120, 0, 0, letter, letter, weight: 800),
                WrongSign(110)).Calls(part.OnLetterClick)),
            .. a.Pictures.Select((p, i) =>
            {
                var x = middle + SideBySide(4, 335).ElementAt(i);
                return Playing(p.Name == right[q].Name ? a.Word : $"picture {i + 1}", x, things, 330, 330, Pic(p, x, things, 390).Floating().Wobbles(6, .6f + i * .5f), p.Name == right[q].Name ? Whole(a.Does) : Pic(p, x, things, 360)).Calls(part.OnCardClick);
            }).OrderBy(picture => picture.Name == a.Word),
        ]))));
        return Asked(part,
                [.. asked.Select(a => a.Line)],
                // Behind his table he is as large as the board.
                Landscape(new(Place.Library), 1.5f, 0, 60),
                Friend("zarir", -690, Pose.Explain, 1.45f, -540).FacingRight(),
                Blackboard("", middle, 250, 1300, 370),
                Box(0, -425, 1980, 330, 26, "#E8B27A", "#C4864C"),
                word, part._relatedParent)
            .Opens(("zarir happy", "Help the dragon! I mix the letters, and you sort them.", Page(Place.SchoolYard,
                Friend("zarir", -430, Pose.Explain, 1.4f, -430),
                Friend(Dragon, 330, Pose.Sit, 1.4f, -430))));
    }

    static Node Rope(Vector2 from, Vector2 to) => AsOne(
    [
        Cord("#1D57C4", 36, from, to),
        .. Enumerable.Range(0, 24).Select(i => Vector2.Lerp(from, to, i / 23f)).Select(at => Pill("strand", at.X, at.Y, 38, 15, "#5FA0FF").Turned(60)),
    ]);

    static readonly Item.ItemType[] types = Enum.GetValues<Item.ItemType>()[1..];

    /// <summary>A thing to drag as it is, without a card.</summary>
    static Node Loose(string name, Sprite picture, float size) => Group(name, 0, 0, size, size, new Shape { Color = Color.Clear }, Pic(picture, 0, 0, size).Floating(), WrongSign(size * .6f));

    /// <summary>Where it lies.</summary>
    static Node Lies(Node thing, float x, float y) => Group($"home of {thing.Name}", x, y, thing.Width, thing.Height, thing);

    // Somebody needs something, which lies there among other things. With the right one the picture goes on.
    static Node WhoNeedsIt()
    {
        const float size = 330;
        (string Line, string Who, Node Page, Node Then, (string Name, Sprite Picture)[] Things, int Right)[] asked =
        [
            ("Thank you! Now only the snowman is cold.", "jun",
                Page(new Backdrop(Place.Snow, Mood.Snow), Friend("jun", -560, Pose.Shoulders, 1.5f, -450).Feels(Feeling.Worried).Trembles(), Says("I'm so cold!", 60, 230, 620)),
                Page(new Backdrop(Place.Snow, Mood.Snow), Friend("jun", -300, Pose.Cheer, 1.5f, -450).PutsOn("🧥", "🧣"), Pic("⛄", 480, -130, 640)),
                [("fan", "🪭"), ("warm clothes", Warm), ("money", "💰")], 1),
            ("Oh, that's where my sausage is!", "bear",
                Page(Place.CampSite, [.. Tent(), Friend("bear", -560, Pose.Head, 1.5f, -450).Feels(Feeling.Scared), Flat("dark", 0, 0, 2000, 1100, "#0E1238A8", 0), Says("It's so dark!", 60, 230, 620)]),
                Page(Place.CampSite, [.. Tent(), Friend("bear", -460, Pose.Hold, 1.35f, -450, "🔦").Feels(Feeling.Surprised), Friend(Dragon, 380, Pose.Hold, 1.4f, -430, "sausage")]),
                [("torch", "🔦"), ("rope", "🪢"), ("umbrella", "☂️")], 0),
            ("In and out … it holds!", "mei",
                Page(Place.LivingRoom, [.. Shirt(), Friend("mei", -620, Pose.Head, 1.4f, -450).Feels(Feeling.Sad), Stroke($"M {Point(530, -150)} Q {Point(600, -90)} {Point(560, -10)}", 9, "#2A74C9"), Button(565, 20), Says("My button!", -50, 230, 480)]),
                Page(Place.LivingRoom, [.. Shirt(), Friend("mei", -560, Pose.Cheer, 1.4f, -450), Button(530, 150), Pic(Needle, 700, 260, 300).Floating().Wobbles(12, .2f).Wobbles(12, 1)]),
                [("net", "net"), ("spoon", "🥄"), ("needle and thread", Needle)], 2),
        ];
        Item[][] things = [.. asked.Select((a, q) => a.Things.Select((t, i) => Loose(t.Name, t.Picture, size).Add(new TestDragItem { itemType = types[q * 3 + i] })).ToArray())];
        var part = new C7_L25_V5
        {
            cards = [.. things.SelectMany(t => t)],
            answerTypeList = [.. asked.Select((a, q) => types[q * 3 + a.Right])],
            contentList2 = [.. asked.Select(a => a.Line)],
            clipList2 = [.. asked.Select(a => Spoken(a.Line, a.Who))],
            itemTranforms = [.. things.SelectMany(row => row.Select((item, i) => Lies(item.Node, i * 360 + 30, -290)))],
        };
        return Asked(part, [], Own(part, asked.Select((a, q) =>
            {
                Node Takes(string name, float x, float y, float width, float height) => Group(name, x, y, width, height, new Shape { Color = Color.Clear }, new Slot { acceptedItemType = types[q * 3 + a.Right] });
                // To whoever needs it, or to what is above the things.
                var waits = Whole([a.Page, Takes("place", -560, 60, 620, 900), Takes("above", 350, 190, 1180, 560), .. part.itemTranforms.Skip(q * 3).Take(3)]);
                return Whole(waits, LeadsTo(Whole(new Instead { of = waits }, a.Then)));
            })))
            .Opens(("🐉 surprised", "Listen! Somebody needs help. What do they need? Bring it!", Page(Place.River,
                Friend(Dragon, -330, Pose.Fly, 1.2f, -230),
                Friend("mei", 480, Pose.Listen, 1.4f, -430))));

        static IEnumerable<Node> Tent() =>
        [
            Box(0, 0, 2000, 1100, 0, "#F6B85E", "#D98B35"),
            .. new[] { -760f, 760 }.Select(x => Stroke($"M {Point(x, 560)} L {Point(x * .5f, -560)}", 14, "#C97A2B")),
            Cut("M -330 0 L 0 -820 L 330 0 Z", 30, "#3B4F9A", "#1B2550").At(0, -430), Pic("🌙", 0, 60, 170).Floating(), Pic("⭐", -90, -120, 70).Floating(),
        ];

        // It hangs on a line.
        static IEnumerable<Node> Shirt() => [Cord("#8A5A3C", 10, new(-980, 335), new(980, 335)), Pic("👕", 530, 180, 640).Floating(), .. SideBySide(2, 260).Select(x => Flat("peg", x + 530, 325, 26, 80, "#E8B27A", 8))];

        static Node Button(float x, float y) => AsOne(
            Oval(x, y, 130, 130, "#3D9BFF", "#2A74C9"),
            Oval(x - 20, y, 20, 20, Color.Ink),
            Oval(x + 20, y, 20, 20, Color.Ink));
    }

    // On each day Fox does what was put there.
    static Node Clubs()
    {
        (string Day, Sprite Club, Sprite Does)[] week =
        [
            ("Monday", "♟️", Doing("fox", Pose.Think)),
            ("Tuesday", "🎨", Doing("fox", Pose.Paint)),
            ("Wednesday", "🛟", Doing("fox", Pose.Swim)),
            ("Thursday", "⚽", Doing("fox", Pose.Kick)),
            ("Friday", "🎸", Doing("fox", Pose.PlayTheGuitar)),
            ("Saturday", "🚲", Doing("fox", Pose.RideABike)),
            ("Sunday", "", Doing("fox", Pose.SleepInBed)),
        ];
        (string Line, int One, string Next, int Other, string Reply)[] asked =
        [
            ("Chess is on Monday.", 0, "Swimming is on Wednesday.", 2, "No swimming ring at the chess club!"),
            ("Art is on Tuesday.", 1, "Football is on Thursday.", 3, "On art day, the dragon holds the ball."),
            ("Music is on Friday.", 4, "On Saturday he rides his bike.", 5, "And on Sunday he sleeps."),
        ];
        const float page = 555, size = 270, first = -590, step = 590;
        Node Leaf(int i) => Panel(week[i].Day, 0, 110, page, 400, i > 4 ? "#FFF1D6" : Color.White,
            Flat("top", 0, 135, page, 130, i > 4 ? Color.Orange : Color.Red, 30),
            Text(week[i].Day, 104, 0, 135, page - 10, 120, Color.White, weight: 800),
            i == 6 ? Pic(week[i].Does, 0, -60, 280) : Later("right", AsOne(Pic(week[i].Does, -20, -60, 290, new Springy()), Pic(week[i].Club, 190, -120, 130))));
        var part = new C7_L25_V6
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            trueMaxCount = 2,
            problems = [.. asked.SelectMany(a => new[] { a.One, a.Other }).Select(day => new Question { _answer = $"{(char)('a' + day)},{(char)('u' + day)}" })],
            dragItems = [.. week[..6].Select((w, i) => new Card { _identifier = $"{(char)('a' + i)}", _sprite = w.Club })],
            dragItemList = [.. week[..6].Select((w, i) => Loose($"{(char)('a' + i)}", w.Club, size))],
            slotItems = [.. week[..6].Select((_, i) => new Card { _identifier = $"{(char)('u' + i)}" })],
            slotItemList = [.. week[..6].Select((_, i) => Leaf(i))],
            contentList2 = [.. asked.Select(a => a.Reply)],
            clipList2 = Spoken(asked.Select(a => a.Reply)),
            nextList = [.. asked.Select(a => a.Next)],
            nextClips = Spoken(asked.Select(a => a.Next)),
            after =
            [
                Later(Page(Place.Library,
                    Friend("fox", -560, Pose.Think, 1.35f, -430).FacingRight(),
                    Table(-60, -430, 560, 260), Pic("♟️", -130, -50, 240), Pic("♟️", 60, -50, 240),
                    Pic("scenery/open door", 700, -30, 830), Friend(Dragon, 520, Pose.Hold, 1.2f, -430, "🛟"))),
                Later(Page(Place.Classroom,
                    Panel("painting", 80, 60, 540, 760, "#FFF7DC", Pic("🦒", 20, 0, 560)),
                    Friend("fox", -580, Pose.Hold, 1.3f, -430, "🖌️").Feels(Feeling.Proud),
                    Friend(Dragon, 640, Pose.Hold, 1.35f, -430, "⚽"))),
                Later(Page(Place.Bedroom,
                    Pic("🚲", 560, -180, 620),
                    Friend("fox", -260, Pose.SleepInBed, 1.5f, -430))),
            ],
        };
        Node[] days = [.. part.slotItemList, Leaf(6)], clubs = [.. part.dragItemList.Select(c => Lies(c, 0, -242))];
        return Asked(part, [.. asked.Select(a => a.Line)],
            [
                // The calendar is as wide as Fox's room, and somebody looks over it.
                Landscape(new(Place.Bedroom), 1.3f, 0, 60),
                Friend(Dragon, 560, Pose.Stand, 1, 60).Floating().Meant(),
                Box(0, 110, 3 * step + 20, 450, 40, "#F2C48A", "#D9964F"),
                // Three days at a time, and three clubs.
                AsOne(new AFewAtATime { things = days, now = ["0,1,2", "1,2,3", "4,5,6"], from = first, step = step }),
                AsOne(new AFewAtATime { things = clubs, now = ["3,0,2", "1,4,3", "5,0,4"], from = first, step = step }),
                .. days,
                .. clubs,
                .. part.after,
            ])
            .Opens(("fox worried", "A swimming ring, a bike, a ball … Which club is it today?", Page(Place.Street,
                Friend("fox", -330, Pose.Head, 1.4f, -430),
                Pic("🛟", 110, -290, 300),
                Pic("⚽", 380, -310, 240),
                Pic("🚲", 720, -230, 440),
                Friend(Dragon, 430, Pose.Fly, .9f, 30).Floating())));
    }
}
