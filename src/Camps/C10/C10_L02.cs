using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Everybody has a plan for Saturday except Bear. Then it rains, and Bear has the best place for all their plans.</summary>
public sealed partial class C10_L02 : Lesson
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

    public override Phrase[] Phrases => ["What are you going to do on Saturday?", "I'm going to visit my cousin.", ("We aren't going to stay at home.", "🏠")];

    public override Phrase[] Tale => ["Everybody has a different plan for Saturday, and then it rains.", "They do it all in Bear's living room, even the barbecue."];

    const string Leo = "🧒🏻", Cousin = "cousin", Pillow = "striped pillow";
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
        Sprite.Paint(Pillow, () =>
        [
            Scenic.Box(0, 0, 590, 420, 110, "#FFF2A8", "#F5C04A"),
            Pic("🌙", 0, 10, 260),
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

    /// <summary>Somebody in a sleeping bag, seen from above.</summary>
    static Node Bag(string who, float x, Color colour, float size = 1) => Group("in bed", x, 0, 0, 0,
        Flat("pillow", 0, 60 * size, 330 * size, 300 * size, "#FFFDF5", 70 * size),
        Friend(who, 0, Pose.Stand, size, (who is "mouse" or "pip" ? -285 : -385) * size).Feels(Feeling.Asleep).Floating(),
        Duvet(0, -310 * size, 320 * size, 420 * size, colour));

    /// <summary>The floor of a room at night, from above.</summary>
    static Node Rug() => AsOne(
        Scenic.Box(0, 0, 3900, 1300, 0, "#6E5A86", "#54446E"),
        AsOne(SideBySide(13, 300).Select(x => Flat("gap", x, 0, 8, 1300, "#4A3B62", 0))),
        Scenic.Oval(0, -20, 1800, 900, "#F0C987", "#D9A56E"),
        Scenic.Oval(0, -20, 1700, 820, "#4C5C9E", "#3A4784"));

    public Node V1() => By(new C10_L02_V1(), () => Story(
        ([("bear happy", "Hello, friends! What are you going to do on Saturday?")],
            View(new(Place.Park), 1.15f, 0, 50,
                Friend("bear", -560, Pose.Wave, 1.15f),
                Friend("mei", -100, Pose.Stand, 1),
                Friend("jun", 200, Pose.Stand, 1),
                Friend("panda", 490, Pose.Stand, 1),
                Friend("fox", 790, Pose.Stand, 1))),
        ([("mei happy", "I'm going to visit my cousin Leo!")],
            View(new(Place.Park), 1.7f, 350, 60,
                Friend("mei", -480, Pose.Jump, 1.2f),
                Panel("photo", 370, 70, 860, 520, Color.White, Photo(Page(Place.Beach, Cousins(0, Pose.Wave, 1.75f, -620)), 0, 0, 810)).Turned(-5))),
        ([("jun", "We aren't going to stay at home. We're going to go hiking!")],
            View(new(Place.Park), 1.4f, -350, 60,
                Pic("🎒", -470, -60, 560).Moves(330, -60, .2f, 2.6f),
                Friend("jun", -640, Pose.Run, 1.15f).Moves(130, Ground, .2f, 2.6f))),
        ([("panda content", "I'm going to have a sleepover.")],
            View(new(Place.Park), 1.9f, 560, 60, Friend("panda", -60, Pose.Cheer, 1).Wears(Clothes.Pyjamas | Clothes.Slippers), Pic("pillow", -60, 385, 420).Floating(), Pic("🧸", 460, -150, 400))),
        ([("fox hungry", "I'm going to have a barbecue with fifty sausages!")],
            Page(Place.Garden,
            [
                Pic("barbecue", -480, -130, 440),
                Friend("fox", -60, Pose.Cheer, 1.2f),
                Table(560, Ground, 720, 170),
                // A heap as high as Fox.
                .. Enumerable.Range(0, 6).SelectMany(row => SideBySide(7 - row, 92).Select((x, i) => Pic("sausage", 560 + x, -125 + row * 62, 165).Floating().Comes(.2f + row * .2f + i * .03f))),
            ])),
        ([("pip", "And what's your plan, Bear?")],
            View(new(Place.Park), 1.5f, 250, 60,
                Friend("pip", -360, Pose.Point, 1.3f),
                Friend("bear", 360, Pose.Stand, 1.2f).Feels(Feeling.Surprised))),
        ([("bear shy", "Me? I haven't got a plan.")],
            View(new(Place.Park, Mood.Evening), 1.8f, 0, 60, Friend("bear", 60, Pose.Stand, 1.5f, -400).Looks(0, 8), Pic("🍃", -620, 200, 170).Moves(620, -260, .3f, 4))),
        ([("fox sad", "Oh no! All our plans are wet!")],
            Page(new Backdrop(Place.Street, Mood.Rain),
                Friend("fox", -640, Pose.Hold, 1.15f, holds: Plan).Feels(Feeling.Sad),
                Friend("mei", -210, Pose.Hold, 1.15f, holds: Plan).Feels(Feeling.Sad),
                Friend("jun", 220, Pose.Hold, 1.15f, holds: Plan).Feels(Feeling.Sad),
                Friend("panda", 650, Pose.Hold, 1.15f, holds: Plan).Feels(Feeling.Sad),
                AsOne(new[] { -640f, -210, 220, 650 }.SelectMany((x, who) => new[] { -44f, 0, 40 }.Select((ink, i) => Scenic.Box(x + ink, -215 - (who + i) % 3 * 14, 15, 110 + (who + i) % 3 * 28, 7, i == 1 ? "#7CCB8B" : "#6E8FC2")))),
                // Drop by drop it runs off the paper.
                new AnimateObjectListC10_L02 { anim_interval = .3f, isOneplay = true }.Turns(
                    Pic("💧", -640, -320, 90),
                    Pic("💧", 220, -330, 90),
                    Pic("💧", -210, -330, 90)))),
        ([("bear", "Then come in, all of you!")],
            Page(new Backdrop(Place.Street, Mood.Rain),
                Friend("bear", -120, Pose.OpenADoor, 1.4f),
                Friend("panda", 800, Pose.Run, 1).Moves(330, Ground, .3f, 1),
                Friend("mei", 1150, Pose.Run, 1).Moves(620, Ground, .3f, 1.2f))),
        ([("jun happy", "Who's going to go hiking up the sofa with me?")],
            Page(Place.LivingRoom,
            [
                Furniture("sofa", 250, -260, 2),
                .. new[] { (0, -70, 12), (230, -60, -8), (470, -80, 20), (130, 60, -14), (350, 60, 9) }.Select(c => Pic("cushion", c.Item1, c.Item2, 300).Turned(45 + c.Item3).Floating()),
                Cousins(240, Pose.Wave, .66f, 110),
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
            [
                // One bed for them all.
                Scenic.Box(0, 90, 1700, 420, 60, "#D9A06B", "#A9704A"),
                .. new[] { ("mei", -600f), ("panda", -300), ("bear", 0), ("fox", 300), ("jun", 600) }.SelectMany(f => new[]
                {
                    Scenic.Box(f.Item2, 60, 300, 260, 70, "#FFFDF5", "#E9E0D0"),
                    Friend(f.Item1, f.Item2, Pose.Stand, 1, -385).Feels(Feeling.Asleep).Floating(),
                }),
                Duvet(0, -310, 1640, 420, Color.Blue),
                .. SideBySide(5, 300).Select(x => Scenic.Oval(x, -250, 230, 280, "#FFFFFF30", "#FFFFFF08")),
                Pic("🧸", 770, -40, 230).Floating(),
            ]))));

    public Node V2() => By(new C10_L02_V2(), () => Film(
        ([("mei happy", "A new week, and the sun is back!"), (Leo, "I'm going to stay for three days.")],
            Page(Place.Station,
                Pic("☀️", -720, 200, 250).Floating(),
                Pic("🚆", 760, -60, 620).Moves(1500, -60, 2.2f, 3),
                Friend("mei", -800, Pose.Run, 1.2f).Moves(-260, Ground, .1f, 1.2f).Does(Pose.Cheer, 1.4f),
                Cousins(190, Pose.Wave, 1.15f))),
        ([("jun proud", "This hill isn't a sofa."), ("snail tired", "I'm going to go hiking to that stone. Slowly.")],
            Page(Place.Hills,
                Friend("jun", -520, Pose.PointUp, 1.2f),
                Pic("🎒", -380, -120, 230),
                Scenic.Oval(700, -470, 1500, 1000, "#8CCB6B", "#5FA552"),
                Friend("snail", 150, size: 1.2f, y: -150).Meant().Moves(230, -100, 1, 5),
                Pic("🪨", 660, 110, 260).Floating())),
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
                Pic("hammock", 60, -80, 1100),
                Friend("pip", 60, Pose.SitOnTheGround, 1.1f, -170).Meant()))));

    // Only the last picture but one shows from where Fox phones.
    public Node V5() => By(new C10_L02_V5(), () => TalkInPictures(
        Page(Place.Kitchen, Friend("rabbit", -330, Pose.Laugh, 1.2f), Friend("fox", 330, Pose.Eat, 1.15f, holds: "🥕")),
        ("fox", "Rabbit, what are you going to do tomorrow?",
            Page(Place.Street, Friend("fox", 0, Pose.Phone, 1.35f))),
        ("rabbit", "I'm going to bake a carrot cake.",
            Page(Place.Kitchen, Friend("rabbit", -330, Pose.Phone, 1.25f), Table(420, Ground, 700, 220), Pic("🥕", 260, -40, 210).Floating(), Pic("🥕", 420, -40, 210).Floating(), Pic("🥚", 590, -60, 130).Floating())),
        ("fox happy", "Lovely! Then I'm going to visit you.",
            View(new(Place.Street), 1.5f, 0, 60, Friend("fox", -260, Pose.Phone, 1.5f, -450), Pill("thought", 420, 190, 560, 430, Color.White), Pill("puff", 130, 20, 80, 60, Color.White), Pic("🍰", 420, 190, 300).Floating())),
        ("rabbit laughs", "It isn't for tomorrow. It's for next week.",
            Page(Place.Kitchen, Friend("rabbit", -330, Pose.Point, 1.25f), Pic(NextWeek, 380, 90, 520).Floating())),
        ("fox sad", "Next week? That's seven days without cake!",
            Page(new Backdrop(Place.Street, Mood.Evening), Friend("fox", 0, Pose.Phone, 1.35f).Feels(Feeling.Sad))),
        ("rabbit surprised", "Fox, why can I hear you twice?",
            Page(Place.Kitchen, Friend("rabbit", -380, Pose.Phone, 1.2f), Scenic.Stretched("scenery/open door", 420, -20, 620, 700), Friend("fox", 400, Pose.Phone, 1.05f))),
        ("fox shy", "My plan was to wait here.",
            Page(Place.Kitchen, Friend("rabbit", -480, Pose.Laugh, 1.15f), Scenic.Stretched("scenery/open door", 480, -20, 620, 700), Friend("fox", 200, Pose.Hold, 1.2f, holds: "🍴").Feels(Feeling.Shy)))));

    public Node V9()
    {
        var part = new C10_L02_V9();
        return WithCounter(GrowingScenes.Builds(part, Place.Hills,
            [
            ("What / are you / going to do / tomorrow?",
                Page(Place.Street, Friend("pip", -380, Pose.Think, 1.4f), Friend("rabbit", 380, Pose.Phone, 1.15f), Pic("❓", -380, 330, 200).Floating(), Pic(Tomorrow, 0, 190, 330).Floating())),
            ("I'm / going to / visit / my cousin.", Page(Place.Station, Friend("mei", -420, Pose.Run, 1.15f), Pic("🧳", -40, -270, 300), Pic("🎁", 640, -270, 260), Cousins(320, Pose.Wave, 1.1f))),
            ("We / aren't / going to stay / at home.", Page(Place.Meadow, Friend("mei", -330, Pose.Run, 1.15f), Friend("jun", 330, Pose.Jump, 1.1f), Pic("🏐", 20, -300, 230), Pic("🤿", -660, -290, 260))),
            ("Jun / is going to / go hiking / with Leo.", Page(Place.Mountains, Friend("jun", -400, Pose.Run, 1.15f), Pic("🥾", -20, -290, 270), Pic("🎒", -680, -260, 300), Cousins(360, Pose.Run, 1.1f))),
            ("Have / you / got / a plan?", Page(Place.LivingRoom, Friend("pip", -420, Pose.Point, 1.4f), Friend("bear", 380, Pose.Shoulders, 1.15f), Pic("❓", -20, 250, 230).Floating(), Pic("📝", -20, -240, 330))),
            ("Fox / wants / a barbecue / in the garden.", Page(Place.Garden, Friend("fox", 380, Pose.Cheer, 1.15f), Pic("❤️", 130, 330, 200).Floating(), Pic("barbecue", -300, -90, 620))),
            ("The sleepover / is / at / Panda's house.",
                Page(new Backdrop(Place.Bedroom, Mood.Night), AsOne(Panel("picture", 0, 260, 300, 300, Color.White, Pic("🐼", 0, 0, 250)), Friend("panda", -400, Pose.SleepInBed, 1.05f)), Friend("mouse", 360, Pose.SleepInBed, 1.25f), Pic("🧸", -20, -290, 230), Pic("🔦", 700, -300, 200))),
            ("Are / they / going to / play outside?",
                Page(new Backdrop(Place.Park, Mood.Rain), Friend("fox", -330, Pose.Kick, 1.15f), Friend("bear", 380, Pose.Catch, 1.15f), Pic("☂️", 40, -230, 300), Pic("puddle", 20, -350, 420))),
            ("She / isn't / going to / fly home.", Page(Place.Bus, Pic("🪑", -300, -170, 420), Friend("owl", -300, Pose.Sit, 1.15f), Friend("🐦", 380, Pose.Fly, 0.8f, 60))),
            ("See / you / all / next week!",
                Page(Place.Hills,
                    Friend("rabbit", -420, Pose.Wave, 1.15f),
                    Friend("bear", 60, Pose.Wave, 1.15f),
                    Friend("pip", 500, Pose.Wave, 1.35f))),
            ],
            Page(Place.Kitchen, Friend("rabbit", -330, Pose.Cook, 1.15f), Friend("fox", 420, Pose.Beg, 1.1f).Feels(Feeling.Hungry)),
            Page(Place.Station, Together("mei", Pose.Hug, Leo, 0, 1.3f), Pic("💛", 0, 360, 190).Comes(.3f)),
            Page(Place.Beach, Flat("water", 0, -380, 2600, 380, "#4FB1EC", 0), Friend("mei", -360, Pose.Swim, 1.15f, -250), Friend("jun", 360, Pose.Dive, 1.15f, -160).Wears(Clothes.Bathing), Pic("💦", 620, -180, 300)),
            Page(Place.Mountains, Friend("jun", -330, Pose.PointUp, 1.15f), Cousins(330, Pose.SitOnTheGround, 1.1f), Pic("🚩", 0, -60, 400)),
            Page(Place.LivingRoom, Furniture("sofa", 0, -260, 2), Friend("bear", 0, Pose.Sit, 1.15f, -330).Feels(Feeling.Proud), Friend("pip", -560, Pose.Laugh, 1.3f)),
            Page(Place.Garden, Pic("barbecue", -300, -90, 620), Pic("🔥", -300, 190, 230), Friend("fox", 380, Pose.Eat, 1.15f, holds: "sausage").Round(.8f)),
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("panda", -380, Pose.Throw, 1.15f), Pic("pillow", 60, 90, 330), Friend("mouse", 430, Pose.Fall, 1.6f).Feels(Feeling.Laughs)),
            Page(new Backdrop(Place.Street, Mood.Rain), Friend("fox", -330, Pose.Jump, 1.15f).Feels(Feeling.Laughs), Friend("bear", 380, Pose.Jump, 1.15f), Pic("💦", 30, -250, 330)),
            Page(Place.Station, Pic("🚆", 0, 0, 960), Friend("🐦", 640, Pose.Fly, 1), Friend("owl", -640, Pose.Wave, 1.15f)),
            Page(new Backdrop(Place.Garden, Mood.Evening), Friend("rabbit", -620, Pose.Wave, 1.15f), Friend("bear", -120, Pose.Wave, 1.1f), Friend("pip", 330, Pose.Wave, 1.35f), Friend("snail", 740, size: .9f).Moves(800, Ground, .2f, 3))), part, Grows.House);
    }
}
