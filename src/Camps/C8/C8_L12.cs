using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Grandma's first telephone has no games and no camera. But when Pip's own one is empty, it finds nine pizzas.</summary>
public sealed class C8_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ring, ring!", "☎️");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Museum,
        Place.Room,
        Place.Hills,
        Place.Street,
        Place.Street,
        Place.Laboratory,
        Place.Market,
    ];

    public override string[] Hosts => ["pip", "grandma", "grandma", "robot", "pip", "grandma", "fox", "grandpa"];

    public override Word[] Words =>
    [
        new("invention", "💡"),
        new("long ago", LongAgo),
        new("steam train", "🚂"),
        new("camera", OldCamera),
        new("computer", "💻"),
        new("satellite", "🛰️"),
    ];

    public override Phrase[] Phrases => ["Did people have phones long ago?", "No, they wrote letters."];

    public override Phrase[] Tale => ["Grandma showed Pip her first telephone.", "Pip looked at it from all sides.", "\"Where are the games?\""];

    const string LongAgo = "long ago", SunLamp = "sun lamp", Dial = "old dial", Record = "record", OldCamera = "camera as big as a dog",
        OldTelevision = "wooden television", Talk = "two who talk", AtNight = "eyes at night";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(LongAgo, () =>
        [
            Flat("paper", 0, 0, 590, 520, "#E8CFA0", 40),
            Pic("🏠", -140, 90, 250),
            Pic("🏡", 130, 100, 240),
            Pic("🐎", -70, -120, 300),
            Pic("🕯️", 180, -120, 230),
            Flat("brown", 0, 0, 590, 520, "#8A5A2B50", 40),
        ]);
        Sprite.Paint(SunLamp, () =>
        [
            Pic("☀️", 190, 190, 200),
            Flat("pole", -60, -140, 34, 300, "#8CA0C4", 10),
            Pill("light", -60, 50, 170, 170, "#FFE98A"),
            Flat("roof", -60, 150, 330, 50, "#24406B", 12).Turned(-12),
            Flat("cell", -60, 156, 270, 16, "#5B8DEF", 6).Turned(-12),
        ]);
        Sprite.Paint(Dial, () =>
        [
            Pill("plate", 0, 0, 560, 560, "#E5484D"),
            Pill("ring", 0, 0, 220, 220, "#FFF3D6"),
            Pic("☎️", 0, 0, 140),
            .. Enumerable.Range(0, 10).Select(i =>
            {
                var angle = MathF.Tau * (i + 1.5f) / 12;
                return Pill("hole", 195 * MathF.Cos(angle), 195 * MathF.Sin(angle), 92, 92, Color.White, Text($"{i}", 56, 0, 0, 90, weight: 800));
            }),
        ]);
        Sprite.Paint(Record, () =>
        [
            Pill("record", 0, 0, 570, 570, "#2B2F45"),
            Pill("groove", 0, 0, 460, 460, "#3B405C"),
            Pill("groove", 0, 0, 350, 350, "#2B2F45"),
            Pill("label", 0, 0, 220, 220, "#FF8A3D"),
            Pill("hole", 0, 0, 36, 36, Color.White),
        ]);
        Sprite.Paint(OldCamera, () =>
        [
            Cord("#A9704A", 26, new(-40, -60), new(-170, -290)),
            Cord("#A9704A", 26, new(0, -60), new(0, -290)),
            Cord("#A9704A", 26, new(40, -60), new(170, -290)),
            Flat("cloth", 110, 60, 330, 330, "#2B2F45", 90),
            Flat("box", -70, 60, 290, 270, "#C98E5C", 24),
            Pill("lens", -110, 60, 180, 180, "#FFC93C"),
            Pill("glass", -110, 60, 120, 120, "#24406B"),
        ]);
        Sprite.Paint(OldTelevision, () =>
        [
            Cord("#8CA0C4", 14, new(0, 190), new(-130, 290)),
            Cord("#8CA0C4", 14, new(0, 190), new(130, 290)),
            Flat("box", 0, -20, 560, 430, "#A9704A", 40),
            Flat("screen", -70, -20, 360, 330, "#D5DAE3", 70),
            Pic("🐼", -70, -20, 230),
            Pill("knob", 200, 70, 76, 76, "#FFE0B0"),
            Pill("knob", 200, -50, 76, 76, "#FFE0B0"),
        ]);
        Sprite.Paint(Talk, () =>
        [
            Pic("👧🏻", -148, -110, 310),
            Pic("👵🏻", 148, -110, 310),
            Pill("bubble", 0, 180, 360, 190, "#3D9BFF"),
            Pill("dot", -90, 180, 54, 54, Color.White),
            Pill("dot", 0, 180, 54, 54, Color.White),
            Pill("dot", 90, 180, 54, 54, Color.White),
        ]);
        Sprite.Paint(AtNight, () =>
        [
            Flat("night", 0, 0, 560, 560, "#24305E", 90),
            Pic("🌙", 130, 140, 190),
            Pic("👀", 0, -80, 360),
        ]);
    }

    // The cord of the old telephone, and where it goes.
    static Node Wire(params Vector2[] points) => Cord("#E5484D", 14, points);

    public Node V1() => Story(
        ([("pip", "Grandma, what's this? A hairdryer?")],
            Page(Place.LivingRoom,
                Friend("pip", -280, Pose.Head, 1.4f),
                Pic("📞", -210, 330, 230).Turns(-20, .6f, .4f).Turns(20, 1.2f, .4f).Turns(0, 1.8f, .4f),
                Pic("💦", -430, 250, 150),
                Friend("grandma", 380, Pose.Stand, 1.15f).Feels(Feeling.Surprised))),
        ([("grandma proud", "It's my first telephone. What an invention!")],
            Page(Place.LivingRoom,
                Friend("grandma", 200, Pose.Hold, 1.2f, holds: "☎️").Feels(Feeling.Proud),
                Friend("pip", -380, Pose.Think, 1.3f))),
        ([("pip", "Where are the games? Is it a computer?")],
            Page(Place.LivingRoom,
                Friend("pip", -260, Pose.Kneel, 1.35f).Looks(8, 4),
                Pic("☎️", 190, -170, 480).Turns(-24, .8f, .5f).Turns(0, 2.2f, .4f),
                Friend("grandma", 700, Pose.Listen, 1.1f))),
        ([("grandma laughs", "There are ten holes. That's all.")],
            Page(Place.LivingRoom,
                Pic(Dial, 240, 70, 680).Turns(-120, .6f, 1).Turns(0, 1.8f, 1),
                Friend("grandma", -460, Pose.Laugh, 1.2f))),
        ([("pip happy", "Then it's a camera. Smile, Fox!")],
            Page(Place.LivingRoom,
                Friend("pip", -360, Pose.Eyes, 1.4f).OnFace(Pic("☎️", 0, 0, 0), 0, .8f),
                Friend("fox", 340, Pose.Wave, 1.2f).Feels(Feeling.Happy).Feels(Feeling.Tired, 3))),
        ([("pip", "Did people have phones long ago?"), ("grandma", "No, they wrote letters!")],
            Page(Place.Park,
                Wire(new(-960, -150), new(-700, -210), new(-430, -180), new(-160, -230), new(360, -120), new(560, -90)),
                Pic("lamp", -860, -180, 250),
                Pic("curtains", -640, -160, 270),
                Pic("armchair", -390, -170, 330),
                Friend("grandpa", -390, Pose.Sleep, .72f, -170),
                Friend("grandma", 60, Pose.Run, 1.1f).FacingRight(),
                Friend("pip", 560, Pose.Carry, 1.3f, holds: "☎️").FacingRight().Walks(640, .3f))),
        ([("grandpa", "Good morning. Did I sleep for long?")],
            Page(Place.Park,
                Pic("armchair", 0, -90, 640),
                Friend("grandpa", 0, Pose.Sit, 1.1f, -335).Feels(Feeling.Tired),
                Pic("lamp", 430, -150, 360),
                Pic("🦋", -430, 210, 170).Moves(-60, 330, .3f, 2.5f))),
        ([("pip sad", "We're so hungry, and my own phone is dead.")],
            Page(Place.Park,
                Friend("pip", -80, Pose.Hold, 1.4f, holds: "🪫").Feels(Feeling.Sad),
                Friend("fox", -560, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Hungry),
                Friend("bear", 440, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Hungry))),
        ([("grandma", "Ring, ring … One moment.")],
            Page(Place.Park,
                Pic("🏡", -760, 40, 260),
                Wire(new(-760, -60), new(-560, -270), new(-330, -190), new(-90, -290), new(120, -200), new(240, -60)),
                Friend("grandma", 240, Pose.Phone, 1.2f, holds: "☎️"),
                Friend("pip", 730, Pose.Listen, 1.25f))),
        ([("grandma", "Hello! Nine pizzas to the park, please.")],
            Page(Place.Park,
                Friend("grandma", -420, Pose.Phone, 1.15f, holds: "☎️").Feels(Feeling.Surprised, 2.3f),
                Friend("👨🏽‍🍳", 900, Pose.Stand, .9f, -190).Moves(400, -190, 1.9f, .7f),
                Pic("🛵", 900, -170, 480).Moves(400, -170, 1.9f, .7f),
                Pic("🍕", 1110, 60, 180).Moves(610, 60, 1.9f, .7f),
                Pic("🍕", 1110, 140, 180).Moves(610, 140, 1.9f, .7f),
                Pic("bush", 800, -170, 560))),
        ([("pip happy", "No battery, no games, and it makes pizza!")],
            Page(Place.Park,
            [
                Friend("pip", 0, Pose.Hold, 1.5f, holds: "☎️").Feels(Feeling.Happy),
                Friend("bear", -620, Pose.Eat, 1.05f, holds: "🍕"),
                Friend("fox", 620, Pose.Eat, 1.1f, holds: "🍕"),
                .. SideBySide(4, 210).Select(x => Pic("🍕", x, -320, 150)),
            ])));

    public Node V2()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("candle", "🕯️", "Long ago people had candles."),
            ("violin", "🎻", "For music they sang and played."),
            ("bell", "🔔", "A man with a bell told people the news."),
            ("horse", "🐎", "They travelled by horse, and it was slow."),
            ("lamp", "lamp", "I had a lamp next to my bed."),
            ("radio", "📻", "My music came from a big radio."),
            ("newspaper", "📰", "Dad read the newspaper, and we waited."),
            ("steam train", PictureOf("steam train"), "We took the steam train to the sea."),
            ("sun lamp", SunLamp, "Today the sun fills our garden lamps."),
            ("headphones", "🎧", "The music is in your ears."),
            ("computer", PictureOf("computer"), "A satellite sends the news to your computer."),
            ("plane", "✈️", "You have breakfast here and dinner in Africa."),
        ];
        (string Name, Sprite Picture)[] times = [("long ago", PictureOf("long ago")), ("Grandma", "👵🏻"), ("today", "📱")];
        Sprite[] topics = ["💡", "🎵", "🗞️", "🧭"];
        const float width = 278, height = 205, left = -185, top = 200;
        var part = new C8_L12_V2
        {
            contentList = [.. things.Select(t => t.Line)],
            clipList = Spoken(things.Select(t => t.Line)),
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = [.. things.Select((t, i) => Group(t.Name, left + i % 4 * width, top - i / 4 * height, width - 16, height - 16,
                new Shape { Color = Color.Clear },
                RightMark(width - 16, height - 16),
                Group("face", 0, 0, 0, 0, Pic(t.Picture, 0, 4, height * .88f)),
                WrongSign(130)))],
            problems =
            [
                Ask("It was as big as a cupboard, and it sang.", "radio").Reply("Think of the three times!"),
                Ask("I had a black nose after the trip.", "steam train"),
                Ask("It needs hay.", "horse"),
                Ask("Don't sleep next to it. It's a small fire!", "candle"),
                Ask("At noon it drinks, in the evening it shines.", "sun lamp"),
            ],
        };
        // Each time has a room of its own: by candlelight, with wallpaper, and in today's bright colours.
        var grid = Group("intro", 0, 0, 0, 0,
            Group("rooms", 0, 0, 0, 0, new Color[] { "#D9B88A", "#FFD9C2", "#CDEBFF" }.Select((wall, i) => Group("room", left + 1.5f * width, top - i * height, 0, 0,
                Flat("wall", 0, 0, 4 * width - 10, height - 8, wall, 20),
                Flat("floor", 0, 18 - height / 2, 4 * width - 10, 26, "#A9704A", 10)))),
            Group("items", 0, 0, 0, 0, part.cardTransList),
            Group("labels", 0, 0, 0, 0,
                Group("row", 0, 0, 0, 0, times.Select((t, i) => Label(t.Picture, -430, top - i * height, 190, height - 16, "#FFE9A8", t.Name))),
                Group("col", 0, 0, 0, 0, topics.Select((t, i) => Label(t, left + i * width, 362, width - 16, 96, "#DDF1FF")))));
        part.nextquiz = Later(ThreeTimes(grid, times));
        return On(Place.Museum, Scene(part, Group("host", -90, 0, 0, 0, Host()), grid, part.nextquiz));

        static Node Label(Sprite picture, float x, float y, float width, float height, Color colour, string? name = null) => Panel("label",
            x, y, width, height, colour,
            RightMark(width, height),
            Pic(picture, 0, name is null ? 0 : 20, name is null ? 84 : 120),
            name is null ? null : Text(name, 36, 0, -66, width - 14, weight: 800));
    }

    // The table is gone: when was that?
    static Node ThreeTimes(Node table, (string Name, Sprite Picture)[] times)
    {
        (string Line, string Answer, Sprite[] Seen, string Right, string Wrong)[] asked =
        [
            ("The news came with a bell. When was that?", "long ago", ["🔔", "👑"], "Ding, dong! The king has a cold!", "Today there's no bell."),
            ("We went to the sea in a steam train.", "Grandma", ["🚂", "🏖️"], "Yes, and I wanted to drive it.", "Who told you about it?"),
            ("People read books by candlelight.", "long ago", ["📖", "🕯️"], "Yes, and they went to bed early.", "There were no lamps."),
            ("The music is only in my ears.", "today", ["🎧", "🎶"], "What? Oh, yes!", "You have headphones, too."),
            ("We all sat round one radio.", "Grandma", ["📻", "🐈"], "Right, even the cat.", "It wasn't so very long ago."),
        ];
        var part = new C8_L12_V2_quiz
        {
            problems =
            [
                .. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong)),
            ],
        };
        return Scene(part,
            Group("nobody talks first", 0, 0, 0, 0),
            new Instead { of = table },
            Later(Group("QuizPanel", 190, 275, 0, 0, asked.Select(a => Later(Panel("seen", 0, 0, 620, 290, "#FFF6E0",
                RightMark(620, 290),
                Big(a.Seen[0], -140, 0, 240),
                Big(a.Seen[1], 140, 0, 220)))))),
            Later(Group("ButtonPanel", 190, -115, 0, 0, times.Zip(SideBySide(3, 440), (t, x) => Panel(t.Name, x, 0, 410, 390, Color.White,
                RightMark(410, 390),
                Pic(t.Picture, 0, 40, 270),
                Text(t.Name, 60, 0, -145, 390, weight: 800),
                WrongSign(200)).Calls(part.OnButtonClick)))));
    }

    public Node V3()
    {
        (string Name, Sprite Picture, string Line, string Door, string Reply)[] things =
        [
            ("feather", "feather-pen", "A feather for writing!", "long ago", "A goose gave it to me."),
            ("record", Record, "A record as big as a pizza.", "Grandma's time", "I go round and round, and I sing."),
            ("watch", "⌚", "A watch that counts your steps.", "today", "Nine thousand! Sit down, please."),
            ("camera", PictureOf("camera"), "A camera as big as a dog, with a black cloth.", "long ago", "Sit still for five minutes, please!"),
            ("television", OldTelevision, "A television with a wooden box.", "Grandma's time", "I'm only black and white. Sorry!"),
            ("robot", "vacuum-cleaner", "A robot for the floor.", "today", "I ate a sock."),
        ];
        (string Name, Sprite Sign, Color Colour)[] doors =
        [
            ("long ago", PictureOf("long ago"), "#A9704A"),
            ("Grandma's time", "👵🏻", "#E5705A"),
            ("today", "📱", "#3D9BFF"),
        ];
        var part = new C8_L12_V3_quiz { problems = [.. things.Select(t => Ask(t.Line, $"{t.Name},{t.Door}").Reply(t.Reply))] };
        var cards = CardsToDrag(part, [.. things.Select(t => (t.Name, t.Picture))], 190, i => new(190 + (i - 2.5f) * 222, -250));
        PlacesFor(part, [.. doors.Zip(SideBySide(3, 440), (d, x) => Group(d.Name, 190 + x, 130, 350, 530,
        [
            new Shape { Color = Color.White, Radius = 24 },
            Flat("door", 0, -8, 300, 500, d.Colour, 16),
            Pic(d.Sign, 0, 90, 210),
            Text(d.Name, 44, 0, -70, 290, color: Color.White, weight: 800),
            Pill("knob", 110, -150, 36, 36, Color.Yellow),
            Later("right", AsOne()),
            // The door is open, and it stands in the light.
            .. things.Where(t => t.Door == d.Name).Select(t => Later(t.Name,
                AsOne(new PopUp(), Flat("light", 0, -8, 300, 500, "#FFF3C4", 16), Pic(t.Picture, 0, -20, 270)))),
        ]))]);
        return On(Place.Room, Scene(part, Host(), Group("doors", 0, 0, 0, 0, part.slotItemList), cards));
    }

    // What flies and drives is outside, and the rest stands in the robot's open workshop.
    public Node V4()
    {
        Vector2[] shelves = [.. InRows(12, 4, 172, 222, 570, 42)];
        var next = 0;
        return AskedPlaces.Of(new C8_L12_V4(), Place.Hills, "Who needs inventions? Here are twenty.",
            [
                Host(),
                Flat("rails", -190, -20, 780, 16, "#6B5B73", 6),
                Flat("road", -190, -275, 800, 130, "#8C97AB", 40),
                Flat("workshop", 570, 30, 740, 710, "#5B6CB8", 30),
                Flat("wall", 570, 30, 700, 670, "#E6ECFF", 16),
                .. SideBySide(3, 222).Select(y => Flat("shelf", 570, y - 48, 700, 22, "#C98E5C", 8)),
            ],
            [
                ("Paper comes from China.", Shelved("paper", "📄", "🐉")),
                ("The first kites flew in China, too.", Playing("kite", "🪁", -110, 270, 210, kite => kite.Moves(-60, 360, .1f, .7f).Moves(-140, 250, .9f, .7f))),
                ("A compass always knows where north is.", Shelved("compass", "🧭", "⬆️")),
                ("Long ago toothbrushes had pig's hair.", Shelved("toothbrush", "🪥", "🐖")),
                ("The wheel is five thousand years old.", Playing("wheel", "🛞", -500, -230, 170, wheel => wheel.Moves(-60, -230, .1f, 1.4f).Turns(-400, .1f, 1.4f))),
                ("A candle is a clock, too. It gets shorter!", Shelved("candle", "🕯️", "⏳")),
                ("The first clocks had no hands.", Shelved("clock", "🕰️", "🔔")),
                ("Glasses are seven hundred years old.", Shelved("glasses", "👓", "👀")),
                ("A steam train drinks water and eats coal.", Playing("steam train", PictureOf("steam train"), -420, 70, 230, train => train.Moves(-40, 70, .2f, 1.8f), Pic("💧", -420, 260, 110).Comes(.1f))),
                ("In front of an old camera you sat still for minutes.", Shelved("camera", "📷", OldCamera)),
                ("The first word on the telephone was a name.", Shelved("telephone", "☎️", "💬")),
                ("A lamp makes day at night.", Shelved("lamp", "lamp", "🌙")),
                ("The first bikes had no pedals.", Playing("bike", "🚲", -300, -225, 200, bike => bike.Moves(-170, -225, .1f, 1), Friend("jun", -300, Pose.Run, .5f, -280).FacingRight().Walks(-170, .1f))),
                ("The first cars were as slow as a bike.", Playing("car", "🚗", 50, -225, 220, car => car.Moves(90, -225, .1f, 2), Pic("🐌", -170, -290, 110).Moves(-30, -290, .1f, 2))),
                ("The first plane flew for twelve seconds.", Playing("plane", "✈️", 120, 330, 200, plane => plane.Moves(20, 420, .1f, .7f).Moves(110, 100, .8f, .9f))),
                ("A radio catches music from the air.", Shelved("radio", "📻", "🎶")),
                ("The first television pictures were very small.", Shelved("television", "📺", "🐜")),
                ("The first computer filled a whole room.", Shelved("computer", PictureOf("computer"), "🏠")),
                ("The first satellite said: beep, beep!", Playing("satellite", PictureOf("satellite"), -400, 330, 210, satellite => satellite.Trembles(), Pic("📶", -250, 380, 110).Comes(.2f))),
                ("And this invention is me!", Playing("robot", 60, 0, 180, 250, Friend("robot", 60, Pose.Stand, .5f, -130), Friend("robot", 60, Pose.Dance, .6f, -130))),
            ],
            ("You sat on it, and you ran at the same time!", "bike", "It has two wheels."),
            ("Which invention sees the weather from up there?", "satellite", "It flies round the earth."),
            ("Don't laugh, don't move! Now it's only a click.", "camera", "It makes pictures."),
            ("It was as big as a classroom, and it did sums.", "computer", "It has a keyboard now."),
            ("You needed only your ears: one o'clock was one bell.", "clock", "Tick-tock!"),
            ("Lost? It's small, and it points north.", "compass", "It has a needle."),
            ("You write on it, you fold it, and it flies.", "paper", "It's white and thin."),
            ("Before you had them, the flower was a yellow cloud.", "glasses", "They sit on your nose."));

        // Neighbours on the shelves aren't told one after the other.
        Node Shelved(string name, Sprite picture, Sprite with)
        {
            var at = shelves[next++ * 5 % shelves.Length];
            return Playing(name, picture, at.X, at.Y + 30, 155, thing => thing.Grows(1.3f, 0, .3f), Pic(with, at.X + 55, at.Y + 95, 110).Comes(.3f));
        }
    }

    public Node V5()
    {
        (string Who, string Number, string Line, string Reply, string Wrong, string Other, Place Home, Sprite Beside)[] calls =
        [
            ("grandma", "5528", "Grandma's number is five, five, two, eight.", "Hello, Pip! Did you eat your soup?",
                "This is the zoo. Wrong number!", "zarir", Place.LivingRoom, "🍲"),
            ("bear", "3091", "Call Bear: three, oh, nine, one.", "Bear here. Is there any cake?",
                "Sorry, I'm a lion.", "dad", Place.Kitchen, "🍯"),
            ("owl", "74416", "Owl has seven, double four, one, six.", "It's noon, and I was asleep!",
                "Hello? You woke up my baby!", "mum", Place.Forest, "🌳"),
            ("zarir", "20202", "Zarir's is easy: two, oh, two, oh, two.", "Hello, hello, hello! I'm in a tunnel.",
                "That's my sister's number.", "grandpa", Place.Cave, "🔦"),
            ("👩🏻‍🚒", "66350", "Fox cooked! Quick: double six, three, five, oh.", "We're on the way. What is it this time?",
                "No fire here, only pizza.", "dad", Place.Street, "🚒"),
        ];
        var phone = Phone(600);
        var part = new C8_L12_V5
        {
            tmpPhone = phone["display"].Get<Label>(),
            _tapAudio = "fx:tap",
            problems =
            [
                .. calls.Select(c => new C8_L12_V5_Problem
                {
                    _questionText = c.Line,
                    _questionAudio = Spoken(c.Line),
                    _rightText = c.Reply,
                    _rightAudio = Spoken(c.Reply, c.Who),
                    _wrongText = c.Wrong,
                    _wrongAudio = Spoken(c.Wrong, c.Other),
                    _answer = c.Number,
                }),
            ],
        };
        foreach (var key in phone.Children.Where(n => n.Name.StartsWith("key ", StringComparison.Ordinal))) key.Calls(part.OnButtonTapped);
        return On(Place.Street, Scene(part,
        [
            .. calls.Select(c => Later(Called(c.Who, c.Home, c.Beside))),
            Flat("box", -700, 20, 430, 780, "#E5484D", 30),
            Flat("glass", -700, -20, 350, 640, "#DDF1FF", 20),
            Flat("sign", -700, 352, 370, 76, Color.White, 16),
            Text("TELEPHONE", 54, -700, 352, 350, color: Color.Red, weight: 800),
            Friend("pip", -700, Pose.Phone, 1.15f, holds: "☎️").FacingRight(),
            phone,
        ]));

        // Who is called hears nothing yet; then the telephone is at the ear.
        static Node Called(string who, Place home, Sprite beside)
        {
            var waits = Friend(who, -70, Pose.Stand, .88f, -300);
            return Group("called", -110, 90, 0, 0,
                Flat("frame", 0, 0, 660, 660, Color.White, 60),
                Group("home", 0, 0, 610, 610,
                    new Mask { Radius = 44 },
                    new Node("place") { Size = new(1084, 610), With = { new Backdrop(home) } },
                    Pic(beside, 190, -170, 210),
                    waits),
                Later("mouth",
                    Group("", 0, 0, 610, 610, new Instead { of = waits }, new Mask { Radius = 44 },
                        Friend(who, -70, Pose.Phone, .88f, -300).FacingRight())));
        }
    }

    public Node V6() => Song("grandma,pip",
        ("Long ago, through wind and snow,",
            Page(Place.Snow,
                Pic("🐎", 420, -110, 520),
                Pic("🧣", 270, -20, 170),
                Pic("wooden-cart", -130, -160, 520),
                Friend("grandma", -130, Pose.Sing, 1, -150))),
        ("a letter came, and it was slow.",
            Page(Place.Snow,
                Pic("🐎", -360, -110, 520),
                Pic("✉️", -330, 190, 200),
                Friend("snail", 200, Pose.Run, 1.8f).FacingRight().Walks(620, .3f))),
        ("Ring, ring, ring! What's that thing?",
            Page(Place.LivingRoom,
                Friend("grandma", -400, Pose.Ears, 1.2f).Feels(Feeling.Surprised),
                Pic("☎️", 260, -130, 520).Turns(-9, .5f, .2f).Turns(9, .8f, .2f).Turns(-9, 1.1f, .2f).Turns(0, 1.4f, .2f))),
        ("Grandma's phone began to sing!",
            Page(Place.LivingRoom,
                Friend("grandma", -480, Pose.Dance, 1.2f),
                Pic("☎️", 0, -130, 460).Moves(0, 60, .5f, .4f).Moves(0, -130, .9f, .4f).Moves(0, 60, 1.5f, .4f).Moves(0, -130, 1.9f, .4f),
                Friend("pip", 480, Pose.Dance, 1.3f))),
        ("A satellite flies round and round.",
            Page(Place.Space, Planet("Earth", 0, -60, 520), Pic("🛰️", -620, 170, 300).Moves(0, 390, .3f, 1.6f).Moves(620, 170, 1.9f, 1.6f))),
        ("Hello! Hello! What a lovely sound!",
            Page(Place.Hills,
                Pic("🛰️", 0, 330, 220),
                Friend("grandma", -600, Pose.Wave, 1.1f),
                Friend("pip", -180, Pose.Wave, 1.25f),
                Friend("fox", 220, Pose.Wave, 1.1f),
                Friend("bear", 620, Pose.Wave, 1.05f))));

    public Node V7() => Dialogue(
        ("fox proud point", "This is my new invention! It washes your face and makes toast.", "funny-machine, bear surprised"),
        ("bear think", "Did people have this long ago?", "funny-machine at 580 345 size .75"),
        ("fox cheer", "No, they had water.", "bear effort shoulders, 💦 at 330 250 size .6"),
        ("bear happy", "It's nearly right!", "💦 goes, toast at 560 110 size .4, 🧽 at 400 40 size .4"),
        ("fox effort holds 🪛", "One moment …", "toast goes, 🧽 goes, bear scared ears, 🐈 at 0 -230, 🪮 at 150 -110 size .4, 🧈 at 760 190 size .4"),
        ("bear yummy", "Don't change anything.", "fox laughs, 🪮 goes"));

    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("lamp", "lamp"),
            ("horse", "🐎"),
            ("headphones", "🎧"),
            ("bell", "🔔"),
            ("telephone", "☎️"),
            ("computer", PictureOf("computer")),
            ("candle", "🕯️"),
            ("mobile", "📱"),
            ("violin", "🎻"),
            ("plane", "✈️"),
        ];
        (string Name, Sprite Picture)[] uses =
        [
            ("we talk", Talk),
            ("we travel", "🧳"),
            ("we see at night", AtNight),
            ("we listen to music", "🎶"),
            ("we get the news", "📰"),
        ];
        (string Line, string Thing, string Use)[] asked =
        [
            ("Nobody had a car. What took them to town?", "horse", "we travel"),
            ("The cord was two metres long, and so was the talk.", "telephone", "we talk"),
            ("Blow, and it's dark again.", "candle", "we see at night"),
            ("Ding, ding! A man had something to say.", "bell", "we get the news"),
            ("Grandpa played it, and the dog sang.", "violin", "we listen to music"),
            ("Now it's above the clouds in ten minutes.", "plane", "we travel"),
            ("It's in your pocket, and Grandma's face is in it.", "mobile", "we talk"),
            ("Click! The monster is only a coat.", "lamp", "we see at night"),
            ("It has a keyboard, and it knows today's weather.", "computer", "we get the news"),
            ("You dance on the bus, and nobody knows why.", "headphones", "we listen to music"),
        ];
        var part = new C8_L12_V8 { problems = [.. asked.Select(a => Ask(a.Line, $"{a.Thing},{a.Use}"))] };
        var cards = CardsToDrag(part, things, 158, i => new(190 + (i % 5 - 2) * 262, -52 - i / 5 * 196));
        PlacesFor(part, [.. uses.Zip(SideBySide(5, 262), (u, x) => Group(u.Name, 190 + x, 235, 246, 330,
        [
            new Shape { Color = "#FFF6E0", Radius = 40, Shadow = 10 },
            Pic(u.Picture, 0, 106, 108),
            Text(u.Name, 36, 0, 6, 232, 110, weight: 800),
            Flat("first", -58, -98, 108, 108, Color.Ink.Fade(.08f), 26),
            Flat("second", 58, -98, 108, 108, Color.Ink.Fade(.08f), 26),
            RightMark(246, 330),
            .. asked.Where(a => a.Use == u.Name).Select((a, i) => Later(a.Thing,
                Pic(Array.Find(things, t => t.Name == a.Thing).Picture, -58 + i * 116, -98, 100))),
        ]))]);
        return WithCounter(On(Place.Market, Scene(part,
            Flat("stall", 190, -148, 1380, 400, "#FFE9C2", 30),
            Flat("shelf", 190, -140, 1360, 30, "#C98E5C", 10),
            Flat("shelf", 190, -336, 1360, 30, "#C98E5C", 10),
            Host(),
            Group("uses", 0, 0, 0, 0, part.slotItemList),
            cards)), part, Grows.Rocket);
    }
}
