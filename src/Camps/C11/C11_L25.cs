using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 11: Pip builds a robot from rubbish for the science fair. It can say one word: why?</summary>
public sealed partial class C11_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 11 test", "🏆");

    public override string[] Hosts => ["owl", "pip"];

    const string Fruit = "C11_L07/cocoa fruit";

    public Node V0() => Test(
            Tools(),
            WhyBecause(),
            WhatComesFirst(),
            WhatIf(),
            GoodAdvice(),
            WhichBin(),
            InsideYou(),
            IsItTrue(),
            Electricity(),
            Weather())
        .Ends(
            ("owl proud", "First prize goes to Pip, and to the robot that asks why!", Page(Place.Museum,
                Friend("owl", -740, Pose.Clap, .8f, -400),
                // There is room for two on the first place.
                Box(170, -320, 1240, 200, 30, "#FFFFFF", "#C9D2EA"), Text("1", 170, 170, -318, 200, color: "#F5A623", weight: 800),
                Friend("pip", -110, Pose.Cheer, 1.25f, -222).Floating(),
                Friend("robot", 430, Pose.Hold, 1.2f, -222, "🏆").Floating())),
            ("robot happy", "Why are you all asleep? Why is it dark? Why …?", Page(new Backdrop(Place.Bedroom, Mood.Night),
                Friend("pip", -330, Pose.SleepInBed, 1.2f, -400),
                Friend("owl", 130, Pose.Stand, 1.1f, -430).Feels(Feeling.Asleep),
                Friend("robot", 640, Pose.Shrug, 1.2f, -430))));

    /// <summary>After the answer it happens, and fills the stage.</summary>
    static Node Alive(Backdrop place, params IEnumerable<IPiece?> happens) => Later("then", Page(place, happens));

    // What one sees and does with each tool fills the stage.
    static Node Tools()
    {
        (string Line, string Answer, string Then, Backdrop Where, Node Needs, string[] Tools, Node Seen)[] asked =
        [
            ("Pip's feather looks like a forest in it.", "microscope", "And in the forest lives a mite.",
                new(Place.Laboratory, Mood.Evening), Friend("pip", -720, Pose.Hold, 1.6f, -450, "🪶"), ["light bulb", "microscope", "ramp"],
                View(new(Place.Laboratory, Mood.Evening), 1.3f, 200, 60, Feather(), Friend("pip", -640, Pose.Eyes, 1.35f, -430))),
            ("We need it because the stars are far away.", "telescope", "Good evening, Saturn!",
                new(Place.Hills, Mood.Night), AsOne(Friend("pip", 690, Pose.PointUp, 1.6f, -450), Pic("⭐", 330, 400, 130).Floating(), Pic("⭐", 0, 430, 80).Floating(), Pic("⭐", -330, 390, 100).Floating()), ["telescope", "pulley", "stopwatch"],
                View(new(Place.Hills, Mood.Night), 1.4f, 200, -60,
                    Pic("Saturn", 380, 130, 860).Floating().Shining().Wobbles(8, .2f),
                    Friend("pip", -560, Pose.UseATelescope, 1.6f, -450))),
            ("Pull down here, and the piano goes up there.", "pulley", "Owl can play again.",
                new(Place.Street), Friend("owl", -670, Pose.PlayThePiano, 1.3f, -430), ["microscope", "light bulb", "pulley"],
                Page(Place.Street,
                    // Bear goes down, and the piano goes up.
                    AsOne(new[] { -330f, 250 }.Select(x => AsOne(Oval(x, 400, 160, 160, "#F2545B", "#B8323C"), Oval(x, 400, 50, 50, "#FFE2A0")))), Plank(-40, 400, 900, 44),
                    Cord("#E9C48A", 20, new(-410, 120), new(-410, 400), new(-386, 456), new(-330, 480), new(250, 480), new(306, 456), new(330, 400), new(330, 190)),
                    Group("bear", -410, -300, 0, 0, Plank(0, 540, 660, 34), Friend("bear", 0, Pose.WakeUp, 1.1f, 0).Feels(Feeling.Effort).Floating()).Moves(-410, -420, .1f, 1),
                    Group("piano", 330, -360, 0, 0,
                        Cord("#E9C48A", 14, new(-370, 0), new(-370, 520), new(370, 520), new(370, 0)), Plank(0, 520, 800, 36),
                        Friend("owl", 0, Pose.PlayThePiano, .95f, 0).Floating(),
                        Plank(0, -16, 800, 40)).Moves(330, -260, .1f, 1))),
            ("Snail can't get onto the lorry. What makes it easier?", "ramp", "Now Snail gives lessons on it.",
                new(Place.Farm, Mood.Evening), AsOne(Pic("🚚", 690, -50, 640), Friend("snail", 560, Pose.Stand, 1.05f, -450).Feels(Feeling.Sad)), ["ramp", "telescope", "stopwatch"],
                Page(new Backdrop(Place.Farm, Mood.Evening),
                    Pic("🚚", 480, -90, 700).Mirrored(),
                    Plank(-260, -200, 900, 44).Turned(18),
                    Pic("🐌", -560, -170, 330).Floating().Turned(18).Moves(-260, -60, .1f, 2))),
            ("What tells us who was faster, Rabbit or Fox?", "stopwatch", "Rabbit, by one ear.",
                new(Place.Playground), AsOne(Friend("rabbit", -500, Pose.Run, 1.05f, -280).FacingRight(), Friend("fox", -770, Pose.Run, 1.2f, -430).FacingRight()), ["pulley", "stopwatch", "light bulb"],
                View(new(Place.Playground, Mood.Evening), 1.3f, 0, 60,
                    Plank(360, 20, 34, 880), Pic("🏁", 560, 270, 420).Floating(),
                    Friend("fox", -430, Pose.Run, 1.45f, -430).FacingRight(),
                    // Her ears are over the line.
                    Friend("rabbit", 190, Pose.Run, 1.45f, -430).FacingRight())),
        ];
        string[] then = [.. asked.Select(a => a.Then)];
        var part = new C11_L25_V1 { contentList2 = then, clipList2 = Spoken(then) };
        // Each tool is asked for where somebody needs it.
        var group = part.LooksOn([.. asked.Select((a, has) =>
        {
            // They stand now on this side, now on that: on the workbench at first, and then wherever somebody has left them, in the grass or in the street.
            var middle = has % 2 == 0 ? 300 : -300;
            return (a.Line, a.Answer, View(a.Where, 1.25f + has * .12f, 0, 50,
            [
                has == 0 ? Robot(has).Sized(.82f).At(middle, -425) : null,
                has == 0 ? Table(middle, -430, 1290, 280) : null,
                a.Needs,
                .. a.Tools.Select((tool, i) => has == 0 ? Tool(tool, middle + i * 410 - 410, 50, 470) : Tool(tool, middle + i * 420 - 420, i == 1 ? -110 : -180, i == 1 ? 520 : 500)),
                has > 0 ? Robot(has).Sized(.85f).At(middle + 210, -445) : null,
                Later("answer", a.Seen),
            ]));
        })]);
        part.tapDelay = part.correctDelay = .8f;

        static Node Tool(string name, float x, float y, float size)
        {
            Sprite picture = name switch { "microscope" => "🔬", "telescope" => "🔭", "light bulb" => "💡", "stopwatch" => "⏱️", _ => name };
            return Playing(name, x, y, 420, 480, Pic(picture, x, y, size), Pic(picture, x, y, size).Bobs(0, 60, .1f));
        }

        // There is only a head at first, and each tool brings more.
        static Node Robot(int has) => AsOne(
            has > 1 ? AsOne(Pic("🥄", -78, 110, 120).Floating(), Pic("🥄", 78, 110, 120).Floating().Mirrored()) : null,
            has > 0 ? Pic("🥫", 0, 80, 160) : null,
            has > 2 ? Pic("❤️", 0, 80, 70).Floating() : null,
            Pic("🤖", 0, has > 0 ? 215 : 80, 170).Floating(),
            has > 3 ? Pic("🎀", 0, 145, 90).Floating() : null);

        return group.Opens(
            ("pip worried", "The science fair is tomorrow, and I've only got rubbish!", Page(Place.Garden,
                Friend("pip", -430, Pose.Head, 1.4f, -430),
                Pic("rubbish", 330, -130, 660))),
            ("owl happy", "That's great! Let's build a robot. Which tool is it?", Page(Place.Laboratory,
                Table(360, -430, 1080, 270),
                Friend("owl", -470, Pose.Hold, 1.5f, -450, "🔧"),
                Pic("🥫", 60, 0, 360),
                Pic("⚙️", 390, 0, 370),
                Pic("flat-cardboard", 710, 0, 380))));
    }

    // Under the microscope it is a forest, and somebody lives there.
    static Node Feather()
    {
        static Node Tree(float x, float y, float size) => Pic("🪶", x, y, size).Floating().Turned(42);
        return AsOne(
            Oval(250, 10, 980, 980, "#8C93AE", "#4E5676"),
            Group("glass", 250, 10, 900, 900,
                new Mask { Radius = 450 },
                Box(0, 0, 940, 940, 0, "#F4FBFF", "#BFE0F7"),
                Tree(-300, 60, 620), Tree(40, 130, 620), Tree(330, 60, 620),
                Friend(Dyed("🕷️", "#F28A4E"), 30, Pose.Wave, 1.75f, -390).Floating().Comes(.3f),
                Tree(-370, -190, 700), Tree(400, -190, 700)));
    }

    // The robot asks, and somebody knows.
    static Node WhyBecause()
    {
        (string Line, Node About, (string Text, Sprite Picture)[] Why, (string Text, Sprite Picture)[] Because, string Then, Node Scene)[] asked =
        [
            ("A cat lies on Grandma's knees and sings.", Page(new Backdrop(Place.LivingRoom, Mood.Evening),
                    Pic("armchair", -600, -50, 860),
                    Friend("grandma", -600, Pose.Sit, 1.25f, -370),
                    Pic("cat sleeps", -590, -50, 660).Floating(),
                    Friend("robot", -160, Pose.Listen, .8f, -430)),
                [("Why do cats purr?", "😸"), ("Why do fish swim?", "🐟")], [("Because they feel safe.", Doing("grandma", Pose.Hug, with: "🐱")), ("Because it's raining.", "🌧️")], "Come here, little cat!",
                // It isn't so little.
                Alive(new(Place.LivingRoom, Mood.Night),
                    Friend("grandma", -560, Pose.Wave, 1.2f).Feels(Feeling.Surprised, 1),
                    Friend("robot", -130, Pose.Ask, .9f),
                    Pic("🐅", 1400, -20, 720).Moves(480, -20, .2f, .9f),
                    Pic("❤️", 180, 330, 190).Comes(1.3f))),
            ("The wolf finds a ball of spikes.", Page(Place.Forest,
                    Friend("🐺", -700, Pose.Nose, 1.4f, -430),
                    Friend("robot", -150, Pose.Ask, .75f, -400),
                    Pic("hedgehog-ball", -400, -240, 420)),
                [("Why do bears sleep?", Doing("bear", Pose.SleepInBed)), ("Why do hedgehogs roll up?", "hedgehog-ball")], [("Because honey is sweet.", "🍯"), ("Because an enemy is near.", "🐺")], "The wolf goes home.",
                Later("then", View(new(Place.Forest, Mood.Evening), 1.4f, -200, 60,
                    // He takes some of the spikes with him.
                    AsOne([Friend("🐺", 0, Pose.Walk, .85f, -290).Feels(Feeling.Cries), .. new[] { 92, 44, -4 }.Select(y => Cord("#8A5A3C", 9, new(-18, 42), new(-84, y)))]).At(-430, 0).Moves(-620, 0, .1f, 2),
                    Friend("robot", 300, Pose.Hold, 1.65f, -450, "hedgehog-ball")))),
            ("Fox has touched ten doors, and now he's hungry.", Page(Place.Kitchen,
                    Friend("fox", -640, Pose.Hold, 1.4f, -430, "🍕"),
                    Pic("🦠", -250, 170, 290).Floating(),
                    Friend("robot", -170, Pose.Ask, .75f, -420)),
                [("Why do we open doors?", "🚪"), ("Why do we wash our hands?", "washbasin")], [("Because there are germs on them.", "🦠"), ("Because the door is open.", "scenery/open door")], "Goodbye, little suitcase!",
                Alive(new(Place.Bathroom, Mood.Evening),
                    Friend("fox", -560, Pose.Wave, 1.2f),
                    Friend("robot", -130, Pose.Wave, .9f),
                    Group("germ", 250, -60, 0, 0, Pic("🦠", 0, 0, 380), Pic("🧳", 260, -90, 230)).Moves(1500, 300, 1.3f, 2.4f),
                    Pic("🫧", 60, 260, 260).Moves(260, 700, .4f, 1.6f))),
            ("Fox wanted to turn off everything.", Page(new Backdrop(Place.Kitchen, Mood.Night),
                    Pic("fridge", -730, -70, 640),
                    Oval(-440, -385, 900, 120, "#FFA3CB", "#FF7FB4"),
                    Friend("fox", -460, Pose.Hold, 1.25f, -400, "🔌").Feels(Feeling.Shy),
                    Friend("robot", -150, Pose.Ask, .7f, -400)),
                [("Why must the fridge stay on?", "fridge"), ("Why must Fox stay at home?", "🏠")], [("Because Fox is a fox.", "🦊"), ("Because the ice cream will melt.", Dyed("🍦", "#FF8FC0"))], "No more pink rivers.",
                Alive(new(Place.Kitchen, Mood.Evening),
                    Friend("fox", -330, Pose.Hold, 1.2f, holds: Dyed("🍦", "#FF8FC0")).Feels(Feeling.Yummy, .8f),
                    Friend("robot", 330, Pose.Stand, 1),
                    // His stands on its head, on his.
                    Pic(Dyed("🍦", "#FF8FC0"), 330, 760, 260).Turns(180, 0, .1f).Moves(330, 290, .2f, .6f))),
            ("It's spring, and the meadow hums.", Page(Place.Meadow,
                    Pic("🌷", -740, -160, 560),
                    Pic("🌷", -430, -230, 420),
                    Pic("🐝", -480, 170, 460).Floating(),
                    Friend("robot", -200, Pose.Ask, .75f, -420)),
                [("Why do bears like honey?", Doing("bear", Pose.Eat, "🍯")), ("Why do bees fly to flowers?", "🐝")], [("Because they need nectar.", "🌺"), ("Because they can't read.", "📖")], "One drop, and on they go.",
                Alive(new(Place.Meadow),
                    Friend("robot", 0, Pose.Stand, 1.05f, wears: "🌼").Feels(Feeling.Surprised, .8f).Feels(Feeling.Laughs, 1.6f),
                    Pic("🐝", -1200, 300, 270).Floating().Moves(40, 360, .1f, .8f), Pic("🐝", -300, 330, 220).Floating().Moves(620, 300, .6f, 2), Pic("💧", 150, 250, 110).Floating().Comes(.9f))),
        ];
        const float middle = 455, width = 920;
        // Which of the two is right, question by question.
        int[] why = [0, 1, 1, 0, 1], because = [0, 1, 0, 1, 0];
        var part = new C11_L25_V10
        {
            m_Answer = [.. asked.Select((_, q) => $"{4 * q + why[q]},{4 * q + 2 + because[q]}")],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = [Spoken(asked[0].Then, "grandma"), .. Spoken(asked.Skip(1).Select(a => a.Then), "pip")],
            _firstInput = [.. asked.Select((a, q) => Waiting(395, a.Why[why[q]].Text))],
            _secondInput = [.. asked.Select((a, q) => Waiting(-285, a.Because[because[q]].Text))],
            _firstCards = [.. asked.Select(a => Choice(a.Why, "#FFF3D6"))],
            _secondCards = [.. asked.Select(a => Later(Choice(a.Because, "#E4F4FF")))],
        };
        part.CardList = [.. part._firstCards.Zip(part._secondCards).SelectMany(q => q.First.Children.Concat(q.Second.Children))];
        foreach (var (i, card) in part.CardList.Index()) card.Calls(part.OnCardClick, i);
        return On(Place.Meadow, Asked(part, [.. asked.Select(a => a.Line)],
            Own(part, asked.Select((a, q) => Group("question", 0, 0, World.Width, World.Height, a.About, part._firstInput[q], part._secondInput[q], part._firstCards[q], part._secondCards[q], a.Scene)))))
            .Opens(
                ("pip happy", "It's ready! Say something, robot!", Page(Place.Laboratory,
                    Friend("pip", -430, Pose.Cheer, 1.4f, -430),
                    Friend("robot", 330, Pose.Wave, 1.4f, -430))),
                ("robot happy", "Why? Why? Why?", View(new(Place.Meadow, Mood.Evening), 1.4f, 0, 60,
                    Friend("robot", -400, Pose.Ask, 1.5f, -450),
                    Friend("pip", 620, Pose.Ears, 1.25f, -430),
                    AsOne(SideBySide(3, 230).Select((x, i) => Pic("❓", x + 130, 250 - i % 2 * 120, 240).Floating().Comes(.2f + i * .4f))))));

        static Node Choice((string Text, Sprite Picture)[] cards, Color colour) => Group("choice", 0, 0, 0, 0, cards.Select((card, i) =>
            Panel(card.Text, middle - 232 + i * 464, 55, 444, 540, colour, Pic(card.Picture, 0, 90, 310), Text(card.Text, 54, 0, -160, 376, 180, weight: 800), WrongSign(120))));

        static Node Waiting(float y, string text) => Group("place", middle, y, width, 110,
            // Nothing is there until it's found.
            Later("rect", AsOne()),
            Later("right", Panel("", 0, 0, width, 110, Color.White, new PopUp(), Text(text, 54, 0, 0, width - 40, weight: 800))));
    }

    /// <summary>Cards in a row, and places above them; what the question is about may stand above both.</summary>
    static Node Ordered(PlacesInOrder part, Place place, string host, float up, float down, Vector2 size,
        params IReadOnlyList<(string Line, string Then, (string Name, Func<Node> Face)[] Cards, Node? About, Node Scene)> asked)
    {
        var count = asked[0].Cards.Length;
        // Whoever does it stands beside four cards.
        float[] at = count == 4 ? [.. SideBySide(4, 365).Select(x => x + 215)] : [.. SideBySide(count, 1880f / count)];
        float[] laid = count == 4 ? [.. SideBySide(4, 460)] : at;
        // The first one never lies first.
        int[] mixed = count == 4 ? [2, 0, 3, 1] : [3, 1, 4, 0, 2];
        part.m_Answer = [.. asked.Select(a => string.Join(',', a.Cards.Select(c => c.Name)))];
        part.contentList2 = [.. asked.Select(a => a.Then)];
        part.clipList2 = Spoken(part.contentList2, host);
        Node[][] places = [.. asked.Select(a => a.Cards.Zip(laid).Select((c, i) => Group($"place {i + 1}",
            c.Second, up, size.X, size.Y,
            count == 4 ? Plate() : Wagon(i),
            Text($"{i + 1}", Math.Min(110, size.Y * .7f), 0, count == 4 ? 30 : 0, size.X, color: Color.SoftInk.Fade(.6f), weight: 800),
            Later("right", count == 4 ? Group("", 0, 0, size.X, size.Y, new PopUp(), Plate(), c.First.Face()) : AsOne(new PopUp(), Box(0, 4, size.X - 12, size.Y - 8, 26, "#FFFDF4", "#FFE9C4"), c.First.Face()))).Sized(count == 4 ? 1.2f : 1)).ToArray())];
        Node[] At(int i) => i < count ? [.. places.Select(p => p[i])] : [];
        (part._Input1, part._Input2, part._Input3, part._Input4, part._Input5) = (At(0), At(1), At(2), At(3), At(4));
        Node[][] cards = [.. asked.Select(a => mixed.Zip(at, (i, x) => Panel(a.Cards[i].Name, x, down, size.X, size.Y, "#FFF3D6",
            RightMark(size.X, size.Y), a.Cards[i].Face(), WrongSign(130)).Calls(part.OnCardClick)).ToArray())];
        part.CardList = [.. cards.SelectMany(c => c)];
        return On(place, Asked(part, [.. asked.Select(a => a.Line)],
            Own(part, asked.Select((a, q) => Group("question", 0, 0, World.Width, World.Height, [a.About, .. places[q], .. cards[q], a.Scene])))));

        // Five words are a train that drives through all the pictures.
        Node Wagon(int i) => AsOne(
            new[] { -110, 110 }.Select(x => AsOne(Oval(x, -54, 62, 62, "#4A5578", "#2F3755"), Oval(x, -54, 28, 28, "#FFD36B")))
                .Append(Box(0, 0, size.X, size.Y, 30, Strong[i % Strong.Length].Lighter(.6f), Strong[i % Strong.Length].Lighter(.35f))).Append(i < 4 ? Box(size.X / 2 + 10, -20, 34, 16, 6, "#4A5578") : null));

        static Node Plate() => AsOne(Oval(0, 30, 345, 220, "#FFFFFF", "#D5DEEC"), Oval(0, 36, 250, 146, "#EEF3FA", "#FFFFFF"));
    }

    static Node WhatComesFirst()
    {
        // The cards hang on a line, and four plates wait on the table.
        static Node AtTable(Backdrop place, string who, Pose pose) => AsOne(
            Landscape(place, 1.3f, 0, 60),
            Cord("#8A5A3C", 10, new(-1000, 340), new(1000, 340)),
            Friend(who, -735, pose, 1.35f, -410),
            Cloth(place.Place switch { Place.Kitchen => "#FFB3A8", Place.Bathroom => "#A9DDF7", Place.Snow => "#C4D2FB", Place.Laboratory => "#CDBBF5", _ => "#C2E6A0" }));
        // Checked, and another one in each place.
        static Node Cloth(Color colour) => AsOne(
            Box(0, -320, 2100, 560, 0, colour),
            AsOne(SideBySide(12, 170).Select(x => Box(x, -320, 85, 560, 0, "#FFFFFF66"))),
            AsOne(new[] { -130, -300, -470 }.Select(y => Box(0, y, 2100, 85, 0, "#FFFFFF66"))),
            Box(0, -46, 2100, 26, 0, colour.Darker(.12f)));
        static (string, Func<Node>)[] Row(params (string Name, Sprite Picture)[] cards) =>
            [.. cards.Select(c => (c.Name, (Func<Node>)(() => AsOne(Pic(c.Picture, 0, 32, 200), Text(c.Name, 50, 0, -108, 296, weight: 800)))))];
        return Ordered(new C11_L25_V11_4(), Place.Kitchen, "panda", -195, 175, new(345, 296),
                ("From the tree to the chocolate!", "And now one piece for you.",
                    Row(("fruit", Fruit), ("dry beans", "🫘"), ("mill", "hand-mill"), ("chocolate bar", "🍫")), AtTable(new(Place.Kitchen, Mood.Evening), "panda", Pose.Think),
                    // Mouse takes the rest.
                    Alive(new(Place.Kitchen),
                        Friend("fox", -420, Pose.Hold, 1.2f, holds: "🟫").Feels(Feeling.Surprised, .9f),
                        Group("thief", 200, 0, 0, 0, Friend("mouse", 0, Pose.Carry, 1.1f, holds: "🍫").FacingRight()).Moves(1500, 0, 1.4f, 2.5f))),
                ("Turn on the tap! How do hands get clean?", "Dinner is ready!", Row(("tap", "tap"), ("soap", "rose-soap"), ("rinse", "washbasin"), ("towel", "towel")), AtTable(new(Place.Bathroom), "panda", Pose.Explain),
                    Alive(new(Place.Kitchen),
                        Friend("panda", -560, Pose.Hold, 1.2f, holds: "🍝"),
                        Friend("bear", 700, Pose.Run, 1.1f).Walks(20).Does(Pose.Cheer, 1.4f),
                        Friend("rabbit", 1050, Pose.Run).Walks(360).Does(Pose.Cheer, 1.5f),
                        Friend("mouse", 1380, Pose.Run).Walks(680).Does(Pose.Cheer, 1.6f))),
                ("The sun shines on the snowman. Where does he go?", "Did you miss me?", Row(("snowman", "⛄"), ("puddle", "puddle"), ("cloud", "🌧️"), ("snowflake", "❄️")), AtTable(new(Place.Snow), "rabbit", Pose.Think),
                    Alive(new(Place.Snow, Mood.Evening | Mood.Snow),
                        Friend("rabbit", -450, Pose.Stand, 1.2f).Feels(Feeling.Surprised, .7f).Does(Pose.Cheer, 1.3f),
                        Pic("⛄", 250, 900, 640).Moves(250, -90, .2f, .7f))),
                ("An empty bottle, three spoons of baking soda, then vinegar, and … boom!", "Three spoonfuls, Fox!",
                    Row(("bottle", "bottle"), ("baking soda", "baking-soda"), ("vinegar", "vinegar"), ("foam", "foaming-glass")), AtTable(new(Place.Laboratory, Mood.Night), "fox", Pose.Count),
                    Alive(new(Place.Laboratory, Mood.Night),
                        Friend("fox", -330, Pose.Stand, 1.2f).Feels(Feeling.Surprised, .5f),
                        Pic("foaming-glass", 330, -70, 480).Grows(1.4f, .2f, 1),
                        Pic("☁️", 330, 200, 380).Comes(.4f).Moves(-330, 330, .6f, .7f))),
                ("First there's only a flower. How is honey made?", "Bear has his spoon ready.", Row(("flower", "🌼"), ("bee", "🐝"), ("beehive", "beehive"), ("jar", "🍯")), AtTable(new(Place.Garden), "bear", Pose.Beg),
                    Alive(new(Place.Garden, Mood.Evening),
                        Friend("bear", -480, Pose.Cheer, 1.2f).Feels(Feeling.Hungry),
                        Pic("🍯", 560, -190, 330),
                        // His spoon is as tall as he is.
                        Pic("🥄", 160, 900, 760).Moves(160, 0, .2f, .7f))))
            .Opens(("robot happy", "What comes first? And then? And then? And then?", Page(Place.Kitchen,
                Friend("robot", 330, Pose.Count, 1.4f, -430),
                Friend("panda", -400, Pose.Head, 1.15f, -430, wears: "cook's cap"))));
    }

    static Node WhatIf()
    {
        // A name can't have a comma.
        static (string, Func<Node>)[] Words(string sentence) =>
            [.. sentence.Split(' ').Select(word => (word.Trim(',', '.'), (Func<Node>)(() => Text(word, 66, 0, 0, 340, weight: 800))))];
        return Ordered(new C11_L25_V11_5(), Place.Meadow, "rabbit", -338, -205, new(355, 106),
                ("The sun shines on the lake.", "And the duck can swim again.", Words("If ice melts, it's water."), Above(new(Place.Park, Mood.Snow),
                        Oval(80, 0, 1150, 210, "#F4FCFF", "#9AD4F0"), Stroke("M -330 20 L -210 -20 L -150 30 L -40 -10 M -210 -20 L -190 -60 M 190 40 L 290 0 L 380 30 L 470 -10 M 290 0 L 320 -50", 9, "#5FAED6").At(60, 0),
                        Friend("duck", 60, Pose.Stand, .78f, 0).Floating().Feels(Feeling.Sad),
                        Friend("robot", -500, Pose.Ask, .66f, 0),
                        Pic("☀️", 530, 260, 240).Floating()),
                    // The same lake, and it's open.
                    Later("then", View(new(Place.Park, Mood.Snow), 1.5f, 0, 130,
                        Oval(120, -210, 1560, 470, "#8FD8F7", "#3E9BD6"), Oval(-330, -90, 330, 90, "#FFFFFF", "#CFEAF8"), Oval(640, -130, 380, 100, "#FFFFFF", "#CFEAF8"), Oval(560, -340, 300, 84, "#FFFFFF", "#CFEAF8"),
                        Pic("🦆", 1250, -50, 620).Floating().Moves(160, -50, .1f, 1.1f),
                        Friend("robot", -740, Pose.Clap, 1.05f, -380),
                        Pic("☀️", 640, 300, 320).Floating()))),
                ("Mouse runs with a basket. Careful!", "Omelette, anybody?", Words("Eggs break if they fall."), Above(new(Place.Farm),
                        Friend("robot", -500, Pose.Ask, .66f, 0),
                        Friend("mouse", 60, Pose.Carry, 1, 0, "🧺").FacingRight(),
                        Pic("🥚", 300, 300, 110).Floating(),
                        Pic("🥚", 430, 220, 110).Floating()),
                    Alive(new(Place.Farm),
                        Friend("mouse", -480, Pose.Run, 1.1f).Does(Pose.Fall, .3f),
                        Friend("fox", 380, Pose.Stand, 1.2f).Feels(Feeling.Surprised, 1),
                        Pic("🥚", -380, 0, 190).Moves(380, 330, .4f, .6f).Leaves(1),
                        Pic("🍳", 380, 300, 330).Comes(1))),
                ("The mountain is high, and his coat is warm.", "Here's a towel.", Words("If Bear climbs, he sweats."), Above(new(Place.Mountains),
                        Friend("robot", -500, Pose.Ask, .66f, 0),
                        // He is on the way up, and the top is still far.
                        Cut("M -420 60 Q 60 -20 330 -190 Q 520 -330 700 -400 L 700 60 Z", 20, "#C9DC8E", "#7DAE62"), Pic("🌲", 330, 290, 240).Floating(), Pic("🌲", 500, 390, 260).Floating(), Pic("🪨", 430, 130, 120).Floating(),
                        Friend("bear", 100, Pose.Walk, .58f, 50).PutsOn("🧥", "🧣").Feels(Feeling.Tired).Floating()),
                    Alive(new(Place.Mountains, Mood.Evening),
                        Friend("bear", 0, Pose.Stand, 1.05f).Feels(Feeling.Tired),
                        Pic("💦", 240, 170, 210).Leaves(1),
                        // It lands on his head.
                        Pic("towel", -1200, 400, 330).Moves(0, -95, .3f, .7f))),
                ("Boom! The sky is dark.", "The frogs make room.", Words("If it thunders, go inside."), Above(new(Place.Hills, Mood.Night | Mood.Rain),
                        Friend("robot", -500, Pose.Ask, .66f, 0),
                        Friend("fox", 0, Pose.Ears, .64f, 0).Feels(Feeling.Scared),
                        Pic("⛈️", 440, 220, 360).Floating()),
                    Alive(new(Place.Cave),
                        Friend("fox", 0, Pose.Stand, 1.2f).Feels(Feeling.Shy).Comes(.8f),
                        Pic("🐸", -170, -190, 400).Moves(-520, -190, .3f, .5f),
                        Pic("🐸", 170, -190, 400).Moves(520, -190, .3f, .5f))),
                ("Achoo! Where is everybody's hat?", "Bear holds on to his.", Words("If Mouse sneezes, hats fly."), Above(new(Place.Meadow),
                        Friend("robot", -500, Pose.Ask, .66f, 0),
                        Friend("mouse", -60, Pose.Sneeze, 1, 0),
                        Pic("👒", 250, 300, 200).Floating().Turned(25),
                        Pic("🎩", 500, 200, 190).Floating().Turned(-20)),
                    Alive(new(Place.Meadow),
                        Friend("mouse", -620, Pose.Stand, 1.1f).Feels(Feeling.Sneezes),
                        Friend("fox", -130, Pose.Head, 1.1f),
                        Friend("rabbit", 260, Pose.Head, 1.1f),
                        Friend("bear", 680, Pose.Head, 1.1f, wears: "🎩"),
                        Pic("👒", -130, 260, 260).Moves(900, 760, .6f, 1.1f),
                        Pic("🧢", 260, 260, 240).Moves(1300, 600, .8f, 1))))
            .Opens(("robot surprised", "And what happens if I press this button?", Page(Place.Meadow,
                Friend("robot", -330, Pose.Point, 1.4f, -430),
                Oval(360, -170, 460, 260, "#8C93AE", "#6C7390"),
                Oval(360, -90, 330, 200, "#FF6B6B", "#D93F3F"))));

        // Whoever stands there is above the sentence and the words to choose from.
        static Node Above(Backdrop place, params IEnumerable<IPiece?> who) => AsOne(Landscape(place, 1.5f, 0, 190), AsOne(who).Sized(1.42f).At(0, -150));
    }
}
