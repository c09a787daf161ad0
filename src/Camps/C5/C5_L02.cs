using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Zarir has no clock. He comes with his football at midnight, and says good night at noon.</summary>
public sealed class C5_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Too early, Zarir!", "🌅");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Bedroom,
        Place.Hills,
        Place.Night,
        Place.SchoolYard,
        Place.Hills,
        Place.Street,
        Place.Meadow,
    ];

    public override string[] Hosts => ["pip", "owl", "mei", "owl"];

    public override Word[] Words =>
    [
        new("half past", "clock 7:30", "The long hand points down. It's half past seven.", "The long hand is on the six. What time is it?"),
        new("noon", Noon, "At noon the sun is over my head.", "The sun is high, and we're hungry. What time is it?"),
        new("midnight", Midnight, "At midnight only the moon is awake.", "The moon is shining, and Pip is asleep. What time is it?"),
        new("early", Early, "Panda is early. There is no bus yet.", "Panda waits and waits. Is he early or late?"),
        new("late", Late, "Panda is late. The bus is gone!", "Panda runs and runs. Is he early or late?"),
    ];

    public override Phrase[] Phrases => ["It's half past seven.", "That's too early!"];

    public override Phrase[] Tale => ["Zarir has no clock.", "He knocks at Pip's door with a football at midnight and says good night at noon."];

    const string Early = "panda waits for the bus", Late = "panda runs after the bus";
    const string Morning = "sun behind a hill", Noon = "sun over a tree", Evening = "sun between houses", Midnight = "moon over houses";

    [ModuleInitializer]
    internal static void Paint()
    {
        Views.Paint(Early, "#FFB07A", "#FFF0C4", () =>
        [
            Oval(150, -130, 300, 300, "#FFE06A", "#FFB84A"),
            Views.Ground("#8D97AB"),
            Pic("🚏", -175, -10, 400),
            Friend("panda", 90, Pose.Stand, .78f, -250).Feels(Feeling.Bored),
        ]);
        Views.Paint(Late, "#7CC8F8", "#E4F5FF", () =>
        [
            Views.Ground("#8D97AB"),
            Pic("🚌", -220, 20, 400),
            Friend("panda", 150, Pose.Run, .7f, -270).Feels(Feeling.Worried),
        ]);
        Views.Paint(Morning, "#FFB98A", "#FFF3CF", () =>
        [
            Oval(-70, 40, 330, 330, "#FFE06A", "#FFB84A"),
            Oval(0, -330, 900, 560, Views.Grass, "#4FAE55"),
            Pic("🐓", 130, -110, 280),
        ]);
        Views.Paint(Noon, "#5DB8F5", "#D9F1FF", () =>
        [
            Views.Ground(Views.Grass),
            Pic("🌳", 0, -80, 380),
            Pic("☀️", 0, 195, 210),
        ]);
        Views.Paint(Evening, "#7A4A8C", "#FFB56B", () =>
        [
            Oval(0, -40, 300, 300, "#FF6A45", "#E5342B"),
            Views.House(-225, 150, 230, "#4A3A63", "#FFD54A"),
            Views.House(225, 150, 170, "#4A3A63", "#FFD54A"),
            Views.Ground("#3A2D50"),
        ]);
        Views.Paint(Midnight, "#10163C", "#2E3A78", () =>
        [
            Pic("🌙", 0, 150, 230),
            Pic("⭐", -200, 190, 70),
            Pic("⭐", 195, 60, 60),
            Views.House(-170, 230, 200, "#5563A8", "#1B2350"),
            Views.House(150, 250, 150, "#5563A8", "#1B2350"),
            Views.Ground("#232C5E"),
        ]);
    }

    public Node V1() => Story(
        ([("zarir", "Knock, knock! Pip, let's play football!"), ("pip", "Zarir? It's midnight! I'm asleep.")],
            Page(
                new Backdrop(Place.Street, Mood.Night),
                Clock(12, 0, 0, 330, 250),
                Friend("zarir", -900, holds: "⚽").Walks(-40).Does(Pose.Knock, 1.9f),
                Friend("pip", 400, wears: "nightcap").Feels(Feeling.Tired).Comes(3),
                Pic("🚪", 330, -90, 500).Leaves(3))),
        ([("zarir", "When can I come?"), ("pip", "At half past three. Not at midnight!")],
            Page(
                new Backdrop(Place.Street, Mood.Night),
                Friend("zarir", -430, Pose.Think),
                Friend("pip", 480, Pose.Point, wears: "nightcap"),
                Clock(3, 30, 0, 230, 420).Comes(2.2f))),
        ([("zarir", "Good night, Pip!"), ("pip", "Good night? Zarir, it's noon!")],
            Page(Place.Street,
                Friend("zarir", -1100, holds: "🧸").Feels(Feeling.Tired).Walks(-380),
                Big("🌞", 0, 320, 300),
                Friend("pip", 480, Pose.PointUp))),
        ([("pip", "Do you have a clock?"), ("zarir", "No, I don't. What is a clock?")],
            Page(Place.Street, Friend("pip", -430, Pose.Point), Friend("zarir", 430, Pose.Think).Feels(Feeling.Surprised).Looks(-6, -6))),
        ([("pip", "Here you are. This is a clock."), ("zarir", "Thank you! Now I can't be late.")],
            Page(Place.Street, Friend("pip", -520, holds: "⏰").Walks(-170, .4f), Friend("zarir", 330, Pose.Cheer).Gets("⏰", 2.6f))),
        ([("fox", "It's half past three. Where is Zarir?"), ("pip", "Shh! He's asleep. He is too early for tomorrow!")],
            Page(Place.Playground,
                Friend("fox", -620, holds: "⚽"),
                Friend("pip", -200, Pose.Think),
                Friend("zarir", 430, Pose.Sleep),
                Pic("⏰", 800, -270, 200).Bobs(0, 20, 1).Bobs(0, 20, 2).Bobs(0, 20, 3).Sounds("tune@bell:C6 G5 C6 G5", 1))));

    public Node V2()
    {
        (string Time, int Hour, int Minute, string Does, string Who, Place Where, Pose Pose, Sprite? Thing)[] times =
        [
            ("half past six", 6, 30, "Rabbit gets up.", "rabbit", Place.Bedroom, Pose.WakeUp, null),
            ("half past seven", 7, 30, "Pip eats her breakfast.", "pip", Place.Kitchen, Pose.Eat, "🥣"),
            ("half past ten", 10, 30, "Bear is hungry again.", "bear", Place.Forest, Pose.Eat, "🍯"),
            ("half past two", 2, 30, "Mouse plays the drum.", "mouse", Place.Theatre, Pose.Drum, null),
        ];
        return Clocks.LookThenSet(new C5_L02_V2 { hasRightAfterRightAnswerInQuizItem = true }, Place.Bedroom,
            [
                Page(Place.Bedroom, Friend("owl", -560, Pose.Point), Clock(6, 0, 300, 70, 640)),
                .. times.Select(t => Page(t.Where,
                    Friend(t.Who, -480, t.Pose, 1.15f, holds: t.Thing),
                    Clock(t.Hour, t.Minute, 390, 70, 640).Slice(0, 30).Add(new Springy()).Node)),
            ],
            ["It's six o'clock. The long hand is on the twelve.", .. times.Select(t => $"It's {t.Time}. {t.Does}")],
            [.. times.Select(t => Clocks.InTime(new(t.Where), Friend(t.Who, -600, Pose.Think, 1.15f, -430), Friend(t.Who, -600, t.Pose, 1.15f, -430, t.Thing)))],
            [.. new[] { 0, 1, 2, 3 }.Select(i => Ask($"It's {times[i].Time}.",
                $"{times[i].Hour},{times[i].Minute}",
                $"Not quite. Set it to {times[i].Time}.").Reply($"Yes! It's {times[i].Time}. {times[i].Does}"))]);
    }

    public Node V3()
    {
        static Node Seen(Mood mood, Sprite view, Node who) => Page(new Backdrop(Place.Hills, mood), who, Big(view, 360, 60, 640));
        (string Name, Sprite Picture, string Line, Node Page)[] times =
        [
            ("in the morning", Morning, "In the morning the sun comes up.", Seen(Mood.Evening, Morning, Friend("mei", -430, Pose.WakeUp, 1.1f))),
            ("at noon",
                Noon, "At noon the sun is high, and we eat our lunch.",
                Seen(Mood.Day, Noon, Friend("fox", -430, Pose.Eat, 1.1f, holds: "🍜"))),
            ("in the evening", Evening, "In the evening the sun goes down.", Seen(Mood.Evening, Evening, Friend("mei", -430, Pose.Wave, 1.1f))),
            ("at midnight", Midnight, "At midnight it's dark. Only Owl is awake.", Seen(Mood.Night, Midnight, Friend("owl", -430, Pose.Read, 1.1f))),
        ];
        var part = new C5_L02_V3 { needRepeatQuizQuestion = true }.Then("Now it's your turn!");
        var scene = LookFirst.ThenTap(part, Place.Hills, Staging.Gallery,
            [.. times.Select(t => ("mei", t.Line, t.Page))],
            [.. times.Select(t => (t.Name, t.Picture))],
            Ask("Tap the picture: in the evening.", "in the evening").Reply("Yes! Good evening!"),
            Ask("Tap the picture: at midnight.", "at midnight").Reply("Shh! Everybody is asleep."),
            Ask("Tap the picture: at noon.", "at noon").Reply("Yes! It's time for lunch."),
            Ask("And now: in the morning.", "in the morning").Reply("Good morning!"),
            Ask("Zarir is here with his football, and it's dark. What time is it?", "at midnight").Reply("That's too early, Zarir!"));
        // Somebody visits the right picture.
        Sprite[] guests = [Doing("rabbit", Pose.WakeUp), Doing("fox", Pose.Eat, "🍜"), Doing("pip", Pose.Wave), Doing("zarir", Pose.Kick)];
        foreach (var (card, guest) in part.btnsList.Zip(guests)) card["right"].Add(Pic(guest, 0, card.Height / -2 - 100, 280));
        return scene;
    }

    public Node V4()
    {
        var talk = Dialogue(
            ("zarir climbs at 20", "Hello, Owl! Is it early or late?", "owl asleep at 560 -110, 🌙 at -260 330 size .6"),
            ("owl wakeup", "It's midnight. For Pip that's late.", "zarir at 40 -110"),
            ("zarir surprised", "And for you?"),
            ("owl eats porridge", "For me it's early. This is my breakfast.", "zarir hungry"),
            ("zarir hungry claps", "Breakfast at midnight? I like that!"),
            ("owl holds porridge", "Have some! And what do you eat at noon?", "zarir happy"),
            ("zarir eats porridge", "At noon I eat breakfast, too!", "🌙 at -1150 -100 size .6, 🌞 at -260 330 size .7, owl surprised"));
        // The sun comes up, and he is still eating.
        talk.Children[6].Fill().Add(new Backdrop(Place.Hills));
        talk["EndFrame"].Fill().Add(new Backdrop(Place.Hills));
        return talk.Behind(
            Pic("🌳", 430, 40, 1150),
            Flat("branch", 320, -125, 1000, 46, "#8A5A3C", 23),
            Box(-660, -30, 420, 400, 40, "#8A5A3C"),
            Box(-660, -30, 360, 340, 24, "#3B4784"),
            Pic(Doing("pip", Pose.SleepInBed), -660, -50, 330));
    }

    public Node V5() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Bedroom,
            Clock(7, 30, 70, -90, 470),
            // She slides down the long hand.
            Pic("🐭", 70, -40, 110).Moves(70, -235, .4f, 1)),
        Page(Place.Hills,
            Oval(65, Ground + 6, 150, 30, Color.Ink.Fade(.35f)),
            Friend("fox", 65, Pose.PointUp, .55f).Feels(Feeling.Happy),
            Big("🌞", 65, 400, 190).Moves(65, 62, .2f, 1.2f)),
        Page(new Backdrop(Place.Hills, Mood.Night),
            Friend("jun", 30, Pose.SleepInBed, .9f),
            Big("🌝", 255, 50, 190).Turns(-12, 1, .4f)),
        Page(new Backdrop(Place.Street, Mood.Evening),
            Pic("🚏", -120, -110, 480),
            Friend("panda", 190, Pose.Stand, .8f).Feels(Feeling.Bored)),
        Page(Place.Street,
            Pic("🚌", 120, -150, 430).Moves(-80, -150, .3f, 1.4f),
            Friend("panda", 650, Pose.Run, .72f).Feels(Feeling.Worried).Moves(265, Ground, .3f, 1.4f)));

    public Node V6()
    {
        var said = Words.Retold(
            "Half past seven! Hurry up, Pip.",
            "It's noon. Look at your tiny shadow!",
            "At midnight a bat says good morning.",
            "You are too early, Panda! Go back to bed.",
            "Run, Panda! You are late again.");
        Node[] come =
        [
            Friend("pip", -330, Pose.Run, .62f),
            Group("noon", -80, -200, 220, 300, Friend("fox", 0, Pose.Mouth, .48f, -145), Pic("🌞", 0, 232, 120)),
            Group("midnight", 165, -50, 240, 240, Pic("🌙", -50, 50, 140), Pic("🦇", 25, -30, 180)),
            Group("early", 470, -200, 280, 300, Pic("🚏", -95, -10, 270), Friend("panda", 45, Pose.Stand, .52f, -145).Feels(Feeling.Tired)),
            Group("late", 775, -200, 240, 300, Friend("panda", 0, Pose.Run, .52f, -145).Feels(Feeling.Worried)),
        ];
        return ReadTheCard([.. said.Zip(come)]);
    }

    public Node V7()
    {
        static Node Zarir(string says, Pose pose) => Group("zarir", 0, 0, 0, 0,
            Friend("zarir", -620, pose, 1.15f),
            says == "" ? null : Says(says, -250, 370, 420));
        var part = new C5_L02_V7
        {
            zarirNormal = Zarir("", Pose.Think), zarirRight = Later(Zarir("Oh, I see.", Pose.Cheer)), zarirNoWay = Later(Zarir("No!", Pose.Ears)),
            clipRight = Spoken("Oh, I see.", "zarir"),
            clipNoWay = Spoken("No way!", "zarir"),
            clipEarly = Spoken("That's too early!", "zarir"),
            clipLate = Spoken("That's too late!", "zarir"),
            problems = [.. new[]
            {
                ("breakfast at seven in the morning.", 7),
                ("school at nine in the morning.", 9),
                ("lunch at noon.", 12),
                ("football at three in the afternoon.", 15),
            }.Select(q => Ask($"Set the clock: {q.Item1}", $"{q.Item2}"))],
        };
        Node Number(string text, float x, float width) => Text(text, 170, x, 0, width, 220, "#7FE3F0", weight: 800);
        var (hour, minute, noon) = (Number("00", -215, 240), Number("00", 65, 240), Text("am", 90, 270, -20, 160, 130, "#FFE08A", weight: 800));
        (part.textHour, part.textMinute, part.textNoon) = (hour.Get<Label>(), minute.Get<Label>(), noon.Get<Label>());
        part.hands = Clock(0, 0, 150, -110, 400);
        part.timerButton = RoundButton("later", "next", 650, -110, 270, Color.Orange, part.ClickTimer);
        return On(Place.Street, Scene(part, part.zarirNormal, part.zarirRight, part.zarirNoWay, part.hands,
            Panel("digital clock", 400, 270, 820, 290,
                Color.White,
                Group("screen", 0, 0, 760, 230, new Shape { Color = Color.Ink, Radius = 36, Touchable = false }),
                hour, minute, noon,
                Text(":", 150, -75, 10, 60, 200, "#7FE3F0", weight: 800)),
            part.timerButton));
    }

    // Each window has its own time. Whatever the line tells happens there, and the light goes on.
    public Node V8()
    {
        const float wide = 445, high = 300;
        static Node Home(string time, int column, int row, Sprite shows, string who, Pose pose, Sprite? thing = null, params Node[] more)
        {
            var (x, y) = (-195 + column * wide, 140 - row * high);
            Node Lit(bool isOn, params IEnumerable<Node> inside) => Group("room", 0, 0, 0, 0,
            [
                Box(x, y, wide - 22, high - 22, 18, isOn ? "#FFF3C9" : "#4A5796", isOn ? "#FFD98A" : "#3A4580"),
                Pic(shows, x - 100, y + 25, 185),
                .. inside,
            ]);
            return Playing(time, x, y, wide - 20, high - 20,
                Lit(false, Pic("💤", x + 110, y + 40, 90)),
                Lit(true, [Friend(who, x + 100, pose, who is "mouse" ? .6f : .41f, y - 132, thing), .. more]));
        }

        Node[] places =
        [
            Home("7:30", 0, 0, "clock 7:30", "pip", Pose.Eat, "🥚"),
            Home("noon", 1, 0, Noon, "grandpa", Pose.Eat, "🍜"),
            Home("midnight", 2, 0, Midnight, "zarir", Pose.Knock),
            Home("10:30", 0, 1, "clock 10:30", "bear", Pose.Eat, "🍯"),
            Home("3:30", 1, 1, "clock 3:30", "jun", Pose.Kick),
            Home("8:00", 2, 1, "clock 8:00", "mei", Pose.Read),
            Playing("cockerel", -330, 395, 170, 190, Pic("🐓", -330, 395, 170),
                Pic("🐓", -330, 395, 170).Wobbles(14, .1f), Pic("🎶", -220, 450, 100).Comes(.2f)),
            Playing("owl", 250, 365, 150, 150, Pic("🦉", 250, 365, 135),
                Pic("🦉", 250, 365, 135).Turns(80, .3f, .5f), Pic("💤", 350, 420, 80).Comes(.9f)),
        ];
        var part = new C5_L02_V8 { wrongSign = WrongSign(150) };
        part.itemsList = [.. places.Select((place, i) => place.Calls(part.ClickItem, i))];
        part.problems = [.. new[]
        {
            ("Pip eats her egg at half past seven.", "7:30"),
            ("Lunch is ready, and the sun is high.", "noon"),
            ("He sings before breakfast. Who is up so early?", "cockerel"),
            ("School is over at half past three.", "3:30"),
            ("Zarir is knocking, and everybody is asleep. What time is it?", "midnight"),
            ("Who goes to bed when we get up?", "owl"),
            ("Bear wants honey at half past ten.", "10:30"),
            ("Ding, dong! School begins at eight o'clock.", "8:00"),
            ("Zarir says good night, but we're eating lunch. What time is it?", "noon"),
            ("Football begins at half past three, not at midnight!", "3:30"),
        }.Select(q => Ask(q.Item1, $"{Array.FindIndex(places, place => place.Name == q.Item2)}"))];
        return WithCounter(On(Place.Meadow, Scene(part,
        [
            Box(250, 0, 1390, 660, 20, "#C47A5A", "#9A5640"),
            Cut($"M {Point(-470, -320)} L {Point(-350, -440)} L {Point(850, -440)} L {Point(970, -320)} Z", 14, "#7A3F4C", "#5F2F3F"),
            Oval(250, 365, 160, 150, "#FFE08A", "#FFC45C"),
            Host(),
            .. places,
            part.wrongSign,
        ])).In(Mood.Night), part, Grows.Rocket)
            .Ends("zarir", "Midnight! The rocket is never too early.");
    }
}
