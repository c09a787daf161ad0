using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Everybody has a plan for Saturday except Bear. Then it rains, and Bear has the best place for all their plans.</summary>
public sealed class C10_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What are you going to do?", "🗓️");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Station,
        Place.Meadow,
        Place.LivingRoom,
        Place.Street,
        Place.Park,
        Place.Shop,
        Place.Library,
        Place.Hills,
    ];

    public override string[] Hosts => ["bear", "pip", "pip", "bear", "fox", "pip", "snail", "mouse", "rabbit"];

    public override Word[] Words =>
    [
        new("plan", Plan),
        new("tomorrow", Tomorrow),
        new("next week", NextWeek),
        new("cousin", Cousin),
        new("barbecue", "barbecue"),
        new("sleepover", Sleepover),
        new("go hiking", Hiking),
    ];

    public override Phrase[] Phrases => ["What are you going to do on Saturday?", "I'm going to visit my cousin.", "We aren't going to stay at home."];

    public override Phrase[] Tale => ["Everybody has a different plan for Saturday, and then it rains.", "They do it all in Bear's living room, even the barbecue."];

    const string Leo = "🧒🏻", Cousin = "cousin";
    const string Plan = "a-plan", Tomorrow = "tomorrow", NextWeek = "next-week", Sleepover = "sleepover", Hiking = "hiking";

    [ModuleInitializer]
    internal static void Paint()
    {
        static Node Day(float x, float y, float width, Color color, params IEnumerable<IPiece> with) => Group(
            "day", x, y, width, width,
            [new Shape { Color = color, Radius = width * .2f }, .. with]);

        Sprite.Paint("red-cap", () =>
        [
            Flat("dome", 0, 0, 430, 330, Color.Red, 165),
            Flat("stripe", 0, 0, 60, 320, "#FF9C9C", 30),
            Pill("button", 0, 165, 60, 40, "#FF9C9C"),
            Pill("brim", 0, -135, 560, 90, "#C2303B"),
        ]);
        Sprite.Paint(Plan, () =>
        [
            Flat("paper", 0, 0, 470, 590, "#FFFDF5", 30).With(new Shape { Color = Color.Clear, Radius = 30, Border = 14, BorderColor = "#E5B46A" }),
            .. Enumerable.Range(0, 3).SelectMany(i => new[]
            {
                Pic("✅", -140, 170 - i * 170, 130),
                Flat("line", 70, 170 - i * 170, 230, 36, "#9FB2CC", 18),
            }),
        ]);
        Sprite.Paint(Tomorrow, () =>
        [
            Flat("top", 0, 230, 590, 130, Color.Red, 40),
            Flat("paper", 0, -60, 590, 460, "#FFFDF5", 40),
            Day(-145, -50, 240, "#DCE4F0",
                Flat("cross", 0, 0, 230, 26, "#8C9AB3", 12).Turned(-45),
                Flat("cross", 0, 0, 230, 26, "#8C9AB3", 12).Turned(45)),
            Day(145, -50, 240,
                Color.Yellow, new Shape { Color = Color.Clear, Radius = 60, Border = 20, BorderColor = Color.Red },
                Pic("☀️", 0, 0, 150)),
        ]);
        Sprite.Paint(NextWeek, () =>
        [
            Flat("top", 0, 230, 590, 130, Color.Blue, 40),
            Flat("paper", 0, -60, 590, 460, "#FFFDF5", 40),
            Flat("week", 0, -120, 560, 130, "#FFE27A", 26),
            .. InRows(21, 7, 76, 125, 0, -120).Select((at, i) => Day(at.X, at.Y, 58, i < 7 ? "#C9D3E3" : i < 14 ? Color.Orange : "#E6ECF5")),
        ]);
        Sprite.Paint(Sleepover, () =>
        [
            Flat("night", 0, 0, 600, 600, "#2C3A7A", 90),
            Pic("🌙", 180, 190, 150),
            .. new (Sprite Who, Color Bag)[] { ("🐼", Color.Green), ("🐭", Color.Red), ("🐻", Color.Blue) }.SelectMany((s, i) => new[]
            {
                Flat("bag", (i - 1) * 190, -130, 175, 270, s.Bag, 70),
                Pic(s.Who, (i - 1) * 190, 40, 180),
            }),
        ]);
        Sprite.Paint(Hiking, () =>
        [
            Pic("⛰️", 40, 30, 560),
            Pic(Doing("jun", Pose.Run), -70, -90, 400),
            Pic("🎒", 40, -90, 150),
        ]);
        Sprite.Paint(Cousin, () => [Pic(Doing(Leo, Pose.Wave), 0, -30, 560), Pic("red-cap", 0, 225, 200)]);
    }

    static Node Cousins(float x, Pose pose = Pose.Wave, float size = 1.1f, float y = Ground) => Friend(Leo, x, pose, size, y, wears: "red-cap");

    static Node Bag(string who, float x, Color colour, float size = 1) => Group("in bed", x, 0, 0, 0,
        Friend(who, 0, Pose.Stand, size, -385).Feels(Feeling.Content),
        Flat("bag", 0, -300, 270 * size, 300 * size, colour, 110 * size));

    public Node V1() => By(new C10_L02_V1(), () => Story(
        ([("bear happy", "Hello, friends! What are you going to do on Saturday?")],
            Page(Place.Park,
                Friend("bear", -560, Pose.Wave, 1.15f),
                Friend("mei", -100, Pose.Stand, 1),
                Friend("jun", 200, Pose.Stand, 1),
                Friend("panda", 490, Pose.Stand, 1),
                Friend("fox", 790, Pose.Stand, 1))),
        ([("mei happy", "I'm going to visit my cousin Leo!")],
            Page(Place.Park,
                Friend("mei", -380, Pose.Jump, 1.3f),
                Panel("photo", 330, 70, 560, 600, Color.White, Photo(Page(Place.Beach, Cousins(0, Pose.Wave, 1.6f, -480)), 0, 20, 510)).Turned(-5))),
        ([("jun", "We aren't going to stay at home. We're going to go hiking!")],
            Page(Place.Park,
                Pic("🎒", -470, -60, 560).Moves(330, -60, .2f, 2.6f),
                Friend("jun", -640, Pose.Run, 1.15f).Moves(130, Ground, .2f, 2.6f))),
        ([("panda content", "I'm going to have a sleepover.")],
            Page(Place.Park, Friend("panda", -60, Pose.Carry, 1.4f, holds: "pillow"), Pic("🧸", 480, -220, 250))),
        ([("fox hungry", "I'm going to have a barbecue with fifty sausages!")],
            Page(Place.Park,
            [
                Pic("barbecue", -330, -130, 440),
                Friend("fox", 120, Pose.Cheer, 1.3f),
                .. InRows(12, 3, 150, 100, 640, -80).Select((at, i) => Pic("sausage", at.X, at.Y, 160).Comes(.3f + i * .12f)),
            ])),
        ([("pip", "And what's your plan, Bear?")],
            Page(Place.Park,
                Friend("pip", -360, Pose.Point, 1.3f),
                Friend("bear", 360, Pose.Stand, 1.2f).Feels(Feeling.Surprised))),
        ([("bear shy", "Me? I haven't got a plan.")],
            Page(Place.Park, Friend("bear", 60, Pose.Stand, 1.5f, -400).Looks(0, 8), Pic("🍃", -620, 200, 170).Moves(620, -260, .3f, 4))),
        ([("fox sad", "Oh no! All our plans are wet!")],
            Page(new Backdrop(Place.Street, Mood.Rain),
                Friend("fox", -560, Pose.Head, 1.1f),
                Friend("mei", -230, Pose.Head, 1),
                Friend("jun", 60, Pose.Head, 1),
                Friend("panda", 360, Pose.Head, 1),
                Pic(Plan, 720, -90, 330),
                // Drop by drop it runs off the paper.
                new AnimateObjectListC10_L02 { anim_interval = .3f, isOneplay = true }.Turns(
                    Pic("💧", 630, -280, 90),
                    Pic("💧", 780, -320, 90),
                    Pic("💧", 700, -350, 90)))),
        ([("bear", "Then come in, all of you!")],
            Page(new Backdrop(Place.Street, Mood.Rain),
                Friend("bear", -120, Pose.OpenADoor, 1.4f),
                Friend("panda", 800, Pose.Run, 1).Moves(330, Ground, .3f, 1),
                Friend("mei", 1150, Pose.Run, 1).Moves(620, Ground, .3f, 1.2f))),
        ([("jun happy", "Who's going to go hiking up the sofa with me?")],
            Page(Place.LivingRoom,
            [
                .. InRows(9, 5, 210, 130, 250, -260).Select((at, i) => Pic("cushion", at.X, at.Y, 260)),
                Pic("cushion", 150, -50, 260),
                Pic("cushion", 350, -50, 260),
                Cousins(250, Pose.Wave, .8f, 10),
                Friend("jun", -620, Pose.Run, 1).Moves(-140, -250, .3f, 1.6f),
            ])),
        ([("fox proud", "My barbecue has a torch and no fire!")],
            Page(new Backdrop(Place.LivingRoom, Mood.Evening),
                Pic("barbecue", 60, -130, 460),
                // A torch flickers, too, when its battery is old.
                new DelayObjectListC10_L02 { anim_interval = [.9f, .15f, .4f, .1f, 1], isOneplay = true }.Turns(
                    SideBySide(5, 1).Select((_, i) => Pill("glow", 60, 30, 420, 220, i % 2 == 0 ? "#FF503C55" : "#FF503C11"))),
                Pic("🔦", 60, -250, 170).Turned(45),
                Pic("sausage", 0, 70, 170),
                Pic("sausage", 120, 70, 170),
                Friend("fox", 480, Pose.Point, 1.2f),
                Friend("bear", -480, Pose.Clap, 1.2f))),
        ([("bear happy", "Now I've got a plan: the same again next week!")],
            Page(new Backdrop(Place.LivingRoom, Mood.Night),
                Bag("mei", -640, Color.Red, .95f),
                Bag("panda", -320, Color.Green, .95f),
                Bag("bear", 10, Color.Blue, 1),
                Bag("fox", 350, Color.Purple, .95f),
                Bag("jun", 670, Color.Orange, .95f)))));

    public Node V2() => By(new C10_L02_V2(), () => Film(
        ([("mei happy", "A new week, and the sun is back!"), (Leo, "I'm going to stay for three days.")],
            Page(Place.Station,
                Pic("🚆", 760, -60, 620).Moves(1500, -60, 2.2f, 3),
                Friend("mei", -800, Pose.Run, 1.2f).Moves(-260, Ground, .1f, 1.2f).Does(Pose.Cheer, 1.4f),
                Cousins(190, Pose.Wave, 1.15f))),
        ([("jun proud", "This hill isn't a sofa."), ("snail tired", "I'm going to go hiking to that stone. Slowly.")],
            Page(Place.Hills,
                Friend("jun", -520, Pose.PointUp, 1.2f),
                Pic("🎒", -380, -120, 230),
                Friend("snail", 120, size: 1.5f).Moves(210, Ground, 1, 5),
                Pic("🪨", 610, -240, 280))),
        ([("fox happy", "This barbecue is real."), ("dad content", "So I'm going to watch the fire.")],
            Page(Place.Garden,
                Pic("barbecue", -60, -120, 480),
                Pic("🔥", -60, 90, 190).Grows(1.15f, .4f, .6f).Grows(1, 1.1f, .6f).Grows(1.15f, 1.8f, .6f),
                Friend("fox", -500, Pose.Point, 1.2f),
                Friend("dad", 460, Pose.Drink, 1.15f))),
        ([("panda", "Our sleepover is in a tent."), ("owl happy", "And I'm going to tell stories all night!")],
            Page(new Backdrop(Place.CampSite, Mood.Night),
                Pic("⛺", -330, -70, 720),
                Friend("panda", -330, Pose.SitOnTheGround, 1).Feels(Feeling.Tired),
                Friend("owl", 430, Pose.Read, 1.3f))),
        ([("pip", "I visited everybody."), ("pip tired", "Tomorrow I'm going to do nothing!")],
            Page(Place.Park,
                Pic("hammock", 60, -130, 820),
                Friend("pip", 60, Pose.Lie, 1.1f, -150)))));

    /// <summary>What the friend who asks thinks of.</summary>
    static Node Thought(params IReadOnlyList<Sprite> things) => Group("thought", -735, 235, 360, 220,
    [
        new Shape { Color = Color.White, Radius = 100, Shadow = 10 },
        new PopUp(),
        .. things.Select((t, i) => Pic(t, (i - (things.Count - 1) / 2f) * 108, 0, things.Count == 1 ? 180 : 112)),
    ]);

    public Node V3()
    {
        var part = new C10_L02_V3
        {
            obj =
            [
                Thought("🥾", "🗺️", "🍎"),
                Later(Thought("pillow", "🔦", "🧸")),
                Later(Thought("🌭", "👃🏻")),
                Later(Thought("👧🏻", "👩🏻", "❔")),
                Later(Thought("calendar June 12")),
                Later(Thought("👋", "7️⃣", "🌙")),
                Later(Thought("✏️", "📄")),
            ],
        };
        // A board with papers, a hill and a camp.
        return part.Finds(Place.Meadow,
            [
                Friend("pip", -735, Pose.Think, 1),
                .. part.obj,
                Scenic.Oval(620, -250, 1250, 860, "#A9DB7C", "#7FC458"),
                Flat("post", -440, -110, 34, 470, "#A9704A", 10),
                Flat("post", 40, -110, 34, 470, "#A9704A", 10),
                Scenic.Box(-200, 180, 640, 290, 26, "#D9A06B", "#B97C48"),
                Scenic.Box(-200, 180, 590, 242, 14, "#FFF1D6", "#FFE3B3"),
            ],
            [
                Spot("plan", -390, 180, 180, 220, Pic(Plan, -390, 180, 190),
                    Pic(Plan, -390, 180, 190),
                    Pic(Plan, -390, 180, 190).Moves(-390, 0, .2f, .4f),
                    Pic(Plan, -390, 0, 190).Comes(.7f).Moves(-390, -180, .7f, .4f)),
                Spot("tomorrow", -200, 180, 180, 200, Pic(Tomorrow, -200, 180, 185),
                    Pic(Tomorrow, -200, 180, 185),
                    Pic("🌙", -200, 400, 120).Moves(60, 420, .3f, .9f).Leaves(1.2f),
                    Pic("☀️", -200, 400, 150).Comes(1.2f)),
                Spot("next week", -10, 180, 180, 200, Pic(NextWeek, -10, 180, 185),
                    Friend("rabbit", -10, Pose.Wave, .36f, 215),
                    Pic(NextWeek, -10, 180, 185)),
                Spot("go hiking", 330, 150, 220, 280, Friend("jun", 330, Pose.Walk, .5f, 40, holds: "🎒"),
                    Friend("jun", 330, Pose.Walk, .5f, 40, holds: "🎒").AtIt().Moves(620, 165, .1f, 2.2f).Does(Pose.Cheer, 2.4f),
                    Pic("🚩", 730, 250, 170)),
                Spot("cousin", 110, -200, 200, 330, Cousins(110, Pose.Stand, .74f, -345),
                    Cousins(110, Pose.Wave, .74f, -345),
                    Friend("mei", 700, Pose.Run, .8f, -345).Moves(-90, -345, .1f, 1.1f).Does(Pose.Cheer, 1.1f)),
                Spot("barbecue", 420, -190, 260, 300, Pic("barbecue", 420, -200, 290),
                    Friend("fox", 420, Pose.Cheer, .72f, -300),
                    Pic("barbecue", 420, -200, 290),
                    Pic("🌭", 420, -60, 130).Bobs(0, 100, .2f)),
                Spot("sleepover", 770, -170, 340, 370,
                    AsOne(Pic("⛺", 770, -70, 440), Bag("panda", 690, Color.Green, .5f), Bag("mouse", 850, Color.Red, .66f)),
                    Pic("⛺", 770, -70, 440),
                    Friend("panda", 680, Pose.Dance, .55f, -345),
                    Friend("mouse", 860, Pose.Dance, .8f, -345)),
            ],
            ("Boots, a map and an apple. What's Jun going to do?", "go hiking", "He's going to walk all day."),
            ("A pillow, a torch and a teddy. What is it going to be?", "sleepover", "And nobody is going to sleep."),
            ("I can smell sausages in the garden. What is it?", "barbecue", "Fox can smell it, too."),
            ("His mum is Mei's aunt. Who is he?", "cousin", "His name is Leo."),
            ("Today is Friday. When is Saturday?", "tomorrow", "Only one more night!"),
            ("See you in seven days! When is that?", "next week", "Seven nights, and we're back."),
            ("First you write it, then you do it. What is it?", "plan", "Bear has a very long one now."));
    }

    public Node V4()
    {
        (string Name, Sprite Picture, Sprite When, string Plan, string Where, string Said)[] plans =
        [
            ("pancakes", "pancake", "🌅", "On Saturday I'm going to make pancakes.", "They go into the morning.", "One for you, nine for me."),
            ("football", "⚽", "🕚", "After that we're going to play football.", "Put the ball next to the pancakes.", "I'm going to be the goal."),
            ("barbecue", PictureOf("barbecue"), "☀️", "In the afternoon there's a barbecue.", "It goes under the sun.", "Bring your own sausage!"),
            ("sleepover", "sleeping-bag", "🌙", "At night we're going to have a sleepover.", "Look for the moon.", "Please don't wake the owl."),
            ("hiking", "🥾", "🌅", "On Sunday we're going to go hiking.", "Sunday morning, please!", "Up the hill and down again."),
            ("picnic", "🧺", "🕛", "We're going to eat at the top.", "Lunch is at twelve.", "The basket was the heavy part."),
            ("Leo", Cousin, "🕓", "Then Leo is coming to tea.", "He's coming at four o'clock.", "Mei's cousin loves cake, too."),
            ("bath", "🛁", "🌆", "I'm going to sit in the bath.", "That's for the evening.", "Monday can come. I'm clean!"),
        ];
        Vector2[] places = [.. InRows(8, 4, 270, 235, 330, 160)];
        Node[] board =
        [
            Panel("board", 215, 160, 1430, 500, "#FFF6E0"),
            Flat("Saturday", -345, 277, 270, 190, "#FFB84A", 34).With(Text("Saturday", 50, 0, 0, 260, color: Color.White, weight: 800)),
            Flat("Sunday", -345, 42, 270, 190, "#FF8F8F", 34).With(Text("Sunday", 50, 0, 0, 260, color: Color.White, weight: 800)),
        ];
        var empty = Page(Place.LivingRoom,
        [
            .. board.Select(b => b.Copy()),
            .. places.Select(at => Flat("day", at.X, at.Y, 240, 200, "#F1DDB8", 34)),
            Friend("bear", -750, Pose.Shoulders, .75f).Feels(Feeling.Sad),
        ]);
        return LookFirst.ThenBring(new introDrag9Answerpart(), Place.LivingRoom,
            [
                ("bear sad", "My weekend is empty!", empty),
                ("bear", "Listen, and drag my plans onto the board.", WithBear(Pose.Point)),
                ("bear happy", "Are you ready? Here's the first one!", WithBear(Pose.Cheer)),
            ],
            [.. plans.Select(p => (p.Name, (Sprite?)p.Picture))],
            new Lacking([.. board, Friend("bear", -770, Pose.Stand, .7f)])
            {
                Asks = ("bear", $"{plans[0].Plan} {plans[0].Where}"),
                Answers = [.. plans.Select((p, i) => new Lack(p.Name, Day(p.Name, p.Picture, p.When, places[i]),
                [
                    ("bear", p.Said),
                    .. i < plans.Length - 1 ? new[] { ("bear", plans[i + 1].Plan), ("bear", plans[i + 1].Where) } : [],
                ]))],
            });

        Node WithBear(Pose pose)
        {
            var page = empty.Copy();
            page["bear"].Get<Actor>()!.Pose = pose;
            return page;
        }

        static Node Day(string name, Sprite plan, Sprite when, Vector2 at) => LookFirst.Goal(name, at.X, at.Y, 240, 200,
            Group("day", 0, 0, 240, 200, Flat("day", 0, 0, 240, 200, "#F1DDB8", 34), Pic(when, -78, 58, 74)),
            Big(plan, 20, -14, 158));
    }

    public Node V5() => By(new C10_L02_V5(), () => Dialogue(
        ("fox phones", "Rabbit, what are you going to do tomorrow?", "rabbit phones"),
        ("rabbit phones", "I'm going to bake a carrot cake.", "fox phones hungry, 🍰 at 0 120"),
        ("fox phones happy", "Lovely! Then I'm going to visit you.", "rabbit phones worried, 🍰"),
        ("rabbit phones laughs", "It isn't for tomorrow. It's for next week.", "fox phones surprised, 🍰 goes, next-week at 0 60"),
        ("fox phones sad", "Next week? That's seven days without cake!", "rabbit phones"),
        ("rabbit openadoor surprised", "Fox, why can I hear you twice?", "next-week goes, fox at 120 phones, rabbit at 560"),
        ("fox shy 🍴", "My plan was to wait here.", "rabbit laughs")));

    public Node V6()
    {
        var part = new C10_L02_V6 { m_rightAnswer = "There's one more picture. Bear is holding something!" };
        part.m_rightAudio = Spoken(part.m_rightAnswer);
        return SentenceScenes.Gaps(part, Place.Park, SentenceBook.Subtitled,
        [
            ("Fox turns the sausages at the [barbecue].",
                Page(Place.Garden, Pic("barbecue", -200, -90, 620), Pic("sausage", -200, 170, 250), Friend("fox", 380, Pose.Point, 1.4f))),
            ("Leo is Mei's [cousin].",
                Page(Place.Beach, Cousins(280, Pose.Wave, 1.4f), Friend("mei", -260, Pose.Cheer, 1.4f))),
            ("Bring your pillow to the [sleepover]!",
                Page(
                    new Backdrop(Place.Bedroom, Mood.Night),
                    Friend("panda", -420, Pose.Carry, 1.35f, holds: "pillow"),
                    Friend("mouse", 260, Pose.Cheer, 1.4f))),
            ("Put on your boots. We're going [hiking].",
                Page(Place.Mountains, Friend("jun", -330, Pose.Run, 1.4f), Pic("🎒", -500, -60, 260), Friend("bear", 380, Pose.Run, 1.35f))),
            ("Today is Monday. [Tomorrow] is Tuesday.",
                Page(Place.Classroom, Friend("owl", -420, Pose.Point, 1.4f), Pic(Tomorrow, 330, 30, 640))),
            ("No, not this week. Come [next week]!",
                Page(Place.Street, Friend("rabbit", -420, Pose.Phone, 1.4f), Pic(NextWeek, 330, 30, 640))),
            ("What are you [going] to do on Sunday?",
                Page(Place.Park, Friend("pip", -420, Pose.Think, 1.4f), Friend("panda", 380, Pose.Think, 1.35f))),
            ("The sun is out. We aren't going to [stay] at home.",
                Page(Place.Meadow, Friend("jun", -300, Pose.Jump, 1.1f), Friend("mei", 260, Pose.Run, 1.25f), Pic("☀️", 700, 330, 330))),
            ("At last Bear has a [plan].",
                Page(Place.LivingRoom, Friend("bear", -330, Pose.Cheer, 1.4f), Pic(Plan, 400, 20, 760))),
        ]);
    }

    public Node V7()
    {
        (string Needs, Node Before, Node After)[] friends =
        [
            ("boots", Friend("jun", -775, Pose.Toes, .9f),
                AsOne(Friend("jun", -775, Pose.Walk, .9f).Wears(Clothes.Boots).AtIt(), Pic("⛰️", -540, 170, 170).Comes(.3f))),
            ("train ticket", Friend("mei", -775, Pose.Wave, 1), Friend("mei", -775, Pose.Hold, 1, holds: "🎫").Feels(Feeling.Happy)),
            ("pillow",
                Friend("panda", -775, Pose.Stand, 1).Feels(Feeling.Tired),
                Friend("panda", -775, Pose.Carry, 1, holds: "pillow").Feels(Feeling.Content)),
            ("sausages", Friend("dad", -775, Pose.Think, 1), Friend("dad", -775, Pose.Eat, 1, holds: "sausage")),
            ("umbrella", AsOne(Friend("pip", -775, Pose.Head, 1.1f).Feels(Feeling.Worried), Pic("🌧️", -775, 330, 230)),
                AsOne(Pic("🌧️", -775, 400, 230), Friend("pip", -775, Pose.PointUp, 1.1f).Feels(Feeling.Happy), Pic("☂️", -790, 215, 330))),
            ("swimsuit", Friend("rabbit", -775, Pose.Jump, 1),
                AsOne(Friend("rabbit", -775, Pose.Swim, 1, -260), Pic("💦", -600, -60, 170).Comes(.2f))),
        ];
        var part = new C10_L02_V7();
        var scene = On(Place.Shop, Scene(part,
        [
            .. part.Lays(Staging.Market,
                [("boots", "🥾"), ("pillow", "pillow"), ("umbrella", "☂️"), ("train ticket", "🎫"), ("sausages", "sausage"), ("swimsuit", "🩱")],
                ("Jun is going to walk up a mountain.", "boots", "Now his toes are happy, too.", "He can't walk on that!"),
                ("Mei is going to visit her cousin by train.", "train ticket", "Platform two, please!", "The driver doesn't want that."),
                ("Panda is going to sleep at Mouse's house.", "pillow", "Mouse's pillow is too small for him.", "He can't put his head on it."),
                ("Dad is going to light the barbecue.", "sausages", "Fifty, please. Fox is coming.", "Please don't cook that!"),
                ("It's going to rain all day.", "umbrella", "Now the rain can come.", "You'll get wet with that."),
                ("Rabbit is going to jump into the lake.", "swimsuit", "Splash!", "Nobody swims in that.")),
            Seen(friends.Select(f => AsOne(f.Before, Later(f.After)))),
            Friend("snail", -400, size: .75f, y: -360),
        ]));
        part.Helps(friends);
        return scene;
    }

    public Node V8()
    {
        // Whoever it was does it once more.
        static Node Did(string who, float x, params IEnumerable<IPiece?> again) => Playing(who, x, -120, 245, 460,
            Friend(who, x, Pose.Stand, .78f), again);
        return new C10_L02_V8().Finds(Place.LivingRoom, [Host()],
            [
                Did("bear", -420, Friend("bear", -420, Pose.Cheer, .78f), Pic(Plan, -420, 270, 230)),
                Did("owl", -160, Pic("⛺", -160, 60, 430), Friend("owl", -160, Pose.Read, .8f)),
                Did("mei", 100,
                    Friend("mei", 100, Pose.Hold, .82f, holds: Cousin),
                    Panel("photo", 100, 260, 230, 230, Color.White, Cousins(0, Pose.Wave, .36f, -100))),
                Did("jun", 360,
                    Pic("cushion", 290, -290, 230),
                    Pic("cushion", 440, -290, 230),
                    Pic("cushion", 360, -190, 230),
                    Friend("jun", 360, Pose.Cheer, .78f, -130)),
                Did("panda", 610, Friend("panda", 610, Pose.Carry, .78f, holds: "pillow").Feels(Feeling.Tired), Pic("💤", 690, 200, 150)),
                Did("fox", 860, Friend("fox", 840, Pose.Point, .78f), Pic("barbecue", 660, -240, 230), Pic("🔦", 660, -330, 120).Turned(45)),
            ],
            ("Who had no plan for Saturday?", "bear", "And then he had the best one.", "This friend had a plan."),
            ("Who showed us a photo of a boy?", "mei", "That was her cousin Leo.", "No photo here! Try again."),
            ("Who climbed up the cushions?", "jun", "The sofa was his mountain.", "This friend stayed on the floor."),
            ("Who cooked with a torch?", "fox", "The sausages were cold but red.", "Look for somebody hungry."),
            ("Who carried a pillow through the park?", "panda", "He's always a little sleepy.", "No pillow here!"),
            ("Who told stories in the tent?", "owl", "She never sleeps at night.", "This one was asleep."))
            .Calm();
    }

    public Node V9()
    {
        var part = new C10_L02_V9();
        return WithCounter(SentenceScenes.Builds(part, Place.Hills,
            ("What / are you / going to do / tomorrow?",
                Page(Place.Street, Friend("pip", -380, Pose.Think, 1.4f), Friend("rabbit", 380, Pose.Phone, 1.4f))),
            ("I'm / going to / visit / my cousin.", Page(Place.Station, Friend("mei", -420, Pose.Run, 1.4f), Cousins(380, Pose.Wave, 1.4f))),
            ("We / aren't / going to stay / at home.", Page(Place.Meadow, Friend("mei", -330, Pose.Run, 1.25f), Friend("jun", 330, Pose.Jump, 1.1f))),
            ("Jun / is going to / go hiking / with Leo.", Page(Place.Mountains, Friend("jun", -330, Pose.Run, 1.4f), Cousins(330, Pose.Run, 1.4f))),
            ("Have / you / got / a plan?", Page(Place.LivingRoom, Friend("pip", -420, Pose.Point, 1.4f), Friend("bear", 380, Pose.Shoulders, 1.35f))),
            ("Fox / wants / a barbecue / in the garden.", Page(Place.Garden, Pic("barbecue", -300, -90, 620), Friend("fox", 380, Pose.Cheer, 1.4f))),
            ("The sleepover / is / at / Panda's house.",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Bag("panda", -300, Color.Green, 1.35f), Bag("mouse", 330, Color.Red, 1.35f))),
            ("Are / they / going to / play outside?",
                Page(new Backdrop(Place.Park, Mood.Rain), Friend("fox", -330, Pose.Kick, 1.4f), Friend("bear", 380, Pose.Catch, 1.4f))),
            ("She / isn't / going to / fly home.", Page(Place.Station, Friend("owl", -300, Pose.Sit, 1.4f), Pic("🚆", 420, -60, 760))),
            ("See / you / all / next week!",
                Page(Place.Hills,
                    Friend("rabbit", -420, Pose.Wave, 1.35f),
                    Friend("bear", 60, Pose.Wave, 1.4f),
                    Friend("pip", 500, Pose.Wave, 1.35f)))), part, Grows.House);
    }
}
