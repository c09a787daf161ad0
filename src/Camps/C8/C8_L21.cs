using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The lights go out, and a monster is on the wall. It is Bear, with a bowl on his head, and then he sees it, too.</summary>
public sealed class C8_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The lights went out!", "🕯️");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Room,
        Place.Kitchen,
        Place.Street,
        Place.Night,
        Place.Bedroom,
        Place.Sea,
        Place.Garden,
    ];

    public override string[] Hosts => ["mei", "owl", "mouse", "jun", "zarir", "mei", "mouse", "bear"];

    public override Word[] Words =>
    [
        new("power cut", PowerCut),
        new("shadow", Shadow),
        new("monster", "monster"),
        new("suddenly", "❗"),
        new("screamed", Doing("zarir", Pose.Shout)),
    ];

    public override Phrase[] Phrases => ["What were you doing?", "I was reading when the lights went out."];

    public override Phrase[] Tale => ["Suddenly it was dark.", "Everybody saw a monster on the wall.", "It was the shadow of Bear, who was looking for cake."];

    const string Shadow = "mouse and her shadow", PowerCut = "power cut", Bowl = "upturned bowl", Cats = "two cats", Sock = "pink sock";

    static readonly Color dark = "#10152EE8", grey = "#232845C8";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Shadow, () =>
        [
            Flat("wall", 0, 0, 590, 590, "#FFE9A8", 60),
            Pill("ear", 10, 180, 170, 170, "#4A5170"),
            Pill("ear", 240, 180, 170, 170, "#4A5170"),
            Pill("head", 125, 50, 300, 290, "#4A5170"),
            Pill("body", 125, -170, 250, 250, "#4A5170"),
            Friend("mouse", -160, Pose.Hold, .95f, -285, "🔦").FacingRight(),
        ]);
        Sprite.Paint(PowerCut, () =>
        [
            Flat("night", 0, 0, 590, 590, "#1A2044", 60),
            Pic("🏠", -140, 110, 270),
            Pic("🏠", 140, 110, 270),
            Flat("dark", 0, 0, 590, 590, "#1A2044C0", 60),
            Pill("light", 0, -120, 330, 330, "#FFE58A"),
            Pic("🔌", 0, -120, 270),
        ]);
        Sprite.Paint(Bowl, 512, () =>
        {
            var bowl = Pic("plain-bowl", 0, -110, 520);
            bowl.Angle = 180;
            return Group("", 0, 0, 600, 600, Pic("🥄", 30, 150, 250), bowl);
        });
        Sprite.Paint(Sock, () =>
        [
            Flat("leg", -80, 90, 220, 380, "#FF8FB8", 50),
            Flat("foot", 20, -150, 420, 200, "#FF8FB8", 100),
            Flat("cuff", -80, 250, 250, 80, Color.White, 30),
        ]);
        Sprite.Paint(Cats, () => [Pic("🐈", -110, 70, 350), Pic("🐈‍⬛", 110, -80, 350)]);
    }

    static Node Eyes(float x, float y, float size) => Group("eyes", x, y, size * 2, size,
        new[] { -1, 1 }.Select(side => Pill("eye",
            side * size * .55f, 0, size, size * 1.15f, Color.White,
            Pill("pupil", 0, -size * .05f, size * .45f, size * .55f, Color.Ink))));

    // The room by the light of a candle or a torch.
    static Node Dark(float x, float y, float wide, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Night),
    [
        Flat("dark", 0, 0, 1960, 1120, "#10152E90", 0),
        Pill("light", x, y, wide * 1.25f, wide, "#FFE58A38"),
        Pill("light", x, y, wide * .95f, wide * .76f, "#FFE58A44"),
        .. with,
    ]);

    // Round ears, one horn, and a huge hand.
    static Node Monster(float x, float size = 1)
    {
        var monster = Group("monster", x, 120, 0, 0,
            Pill("ear", -170, 170, 170, 170, grey),
            Pill("ear", 170, 170, 170, 170, grey),
            Cut.Wedge("horn", 0, 310, 100, 230, grey),
            Pill("head", 0, 30, 440, 400, grey),
            Pill("body", 0, -330, 560, 470, grey),
            Group("hand", 430, 60, 0, 0,
            [
                Pill("palm", 0, -60, 190, 190, grey),
                .. SideBySide(4, 56).Select((at, i) => Pill("finger", at, 70 - Math.Abs(i - 1.5f) * 16, 46, 170, grey)),
            ]));
        monster.Scale = new(size);
        return monster;
    }

    public Node V1() => Story(
        ([("mei", "It was a quiet evening. I was reading.")],
            Page(new Backdrop(Place.LivingRoom, Mood.Evening),
                Pill("light", 420, 60, 560, 560, "#FFE58A44"),
                Pic("lamp", 420, 20, 520),
                Friend("mei", -60, Pose.Read, 1.25f))),
        ([("fox", "I was painting Panda. Don't move, Panda!")],
            Page(new Backdrop(Place.LivingRoom, Mood.Evening),
                Friend("fox", 240, Pose.Paint, 1.2f),
                Friend("panda", -560, Pose.Skate, 1.15f).Feels(Feeling.Effort))),
        ([("jun", "Suddenly the lights went out!")],
            Page(Place.LivingRoom,
            [
                Friend("jun", 0, Pose.Read, 1.2f),
                Flat("dark", 0, 0, 1960, 1120, "#0B0F24", 0).Appears(.7f),
                .. new[]
                {
                    (-640f, 60f, 70f),
                    (-330, -110, 58),
                    (-60, 120, 74),
                    (240, -60, 62),
                    (520, 170, 80),
                    (760, -90, 54),
                    (-800, -230, 44),
                    (420, -260, 40),
                    (40, -270, 46),
                }
                    .Select((e, i) => Eyes(e.Item1, e.Item2, e.Item3).Comes(1 + i * .12f)),
            ])),
        ([("mouse", "It's only a power cut.")],
            Dark(0, -80, 820,
                Friend("mouse", 0, Pose.Hold, 1.7f, holds: "🕯️"),
                Eyes(-700, 40, 60),
                Eyes(700, 120, 66))),
        ([("rabbit scared", "A monster!")],
            Dark(200, 60, 1050,
                Monster(260),
                Friend("rabbit", -560, Pose.Shout, 1.2f).FacingRight(),
                Pic("☕", -300, -290, 130).Moves(-200, 200, .4f, .4f).Turns(200, .4f, .7f))),
        ([("zarir scared", "Rabbit screamed, so I had to be brave. Mr Monster, do you like cake?")],
            Dark(200, 60, 1050,
                Monster(330),
                Friend("zarir", -420, Pose.Hold, 1.2f, holds: "🍰").FacingRight())),
        ([("bear", "Yes, please!")],
            Dark(240, 60, 1000,
            [
                Monster(420, 1.15f),
                .. new[] { "rabbit", "zarir", "fox", "pip" }.Select((who, i) => Friend(who, -760 + i * 180, Pose.Head, .8f).Feels(Feeling.Scared)),
                Pic("cushion", -490, 20, 700).Moves(-490, -190, .8f, .4f),
            ])),
        ([("owl", "Bear! What were you doing?")],
            Dark(330, -60, 900,
                Friend("bear", 360, Pose.Hold, 1.1f, holds: "🥄", wears: Bowl).Feels(Feeling.Surprised),
                Friend("owl", -380, Pose.Hold, 1.15f, holds: "🔦").FacingRight())),
        ([("bear shy", "I was looking for cake when the lights went out.")],
            Dark(0, -60, 1000, Friend("bear", 0, Pose.Hold, 1.15f, holds: "🍽️", wears: Bowl))),
        ([("bear scared", "Help! A monster!")],
            Dark(200, 60, 1050,
                Monster(330).Grows(1.12f, .4f, .4f),
                Friend("bear", -250, Pose.Shout, 1.05f, wears: Bowl).FacingRight().Does(Pose.Run, 1.2f).Walks(-660, 1.2f),
                Pic("cushion", -760, -250, 420))),
        ([("mum", "There's the light! Is everybody all right?")],
            Page(Place.LivingRoom,
                Pic("switch", 690, 150, 170),
                Friend("mum", 500, Pose.PointUp, 1.1f).FacingRight(),
                Friend("rabbit", -700, Pose.Knees, .95f),
                Friend("zarir", -420, Pose.Shoulders, .95f),
                Friend("bear", -60, Pose.Head, 1, wears: Bowl).Feels(Feeling.Shy))),
        ([("panda surprised", "Fox? Were you still painting?")],
            Page(Place.LivingRoom,
                Friend("panda", -260, Pose.Stand, 1.35f).Dressed("#FF7FB5", "#3DA0FF", shoes: "#57C568", otherShoe: "#FFC93C"),
                Pill("blot", -470, -330, 210, 50, "#FF7FB5"),
                Pill("blot", -80, -345, 160, 40, "#57C568"),
                Friend("fox", 380, Pose.Paint, 1.15f).Feels(Feeling.Shy))));

    public Node V2()
    {
        (string Who, Place Where, Pose Pose, string? Holds, string Doing, string Asked, string Reply)[] all =
        [
            ("mei", Place.Bedroom, Pose.Read, null, "reading", "Mei had a book on her knees.", "I was reading the last page!"),
            ("fox", Place.LivingRoom, Pose.Paint, null, "painting", "Fox had a brush behind each ear.", "I was painting. I still am!"),
            ("bear", Place.Kitchen, Pose.UseATelescope, null, "looking", "Bear's head was in a cupboard.", "I was looking for cake. No luck."),
            ("rabbit", Place.Bathroom, Pose.BrushTeeth, null, "brushing", "Rabbit had foam on her nose.", "I was brushing my two teeth."),
            ("jun", Place.Room, Pose.Carry, "🧱", "building", "Jun had ninety-nine blocks.", "I was building a tower. Crash!"),
            ("panda", Place.Party, Pose.Dance, null, "dancing", "Panda's feet were in the air.", "I was dancing on my hands."),
            ("mum", Place.LivingRoom, Pose.Phone, null, "phoning", "Mum was saying \"Hello? Hello?\"", "I was phoning Grandma."),
            ("dad", Place.Kitchen, Pose.Cook, null, "cooking", "Dad had a pancake in the air.", "I was cooking. Where did it land?"),
            ("grandpa", Place.Room, Pose.Listen, null, "listening", "Grandpa had one hand behind his ear.", "I was listening to the rain."),
            ("pip", Place.Theatre, Pose.Sing, null, "singing", "Pip's beak was wide open.", "I was singing the high bit."),
            ("mouse", Place.Kitchen, Pose.Eat, "🧀", "eating", "Mouse was in the cheese.", "I was eating. It was dark in there anyway."),
            ("zarir", Place.LivingRoom, Pose.Hold, "🃏", "playing", "Zarir's sleeves were full of kings.", "I was playing cards. Four kings!"),
            ("grandma", Place.Bedroom, Pose.Hold, "🧶", "knitting", "Grandma's needles went click, click.", "I was knitting. Now it has three arms."),
            ("snail", Place.Room, Pose.Stand, null, "climbing", "Snail was on the fifth stair.", "I was climbing to bed. I still was at ten."),
        ];
        const float width = 480, height = width * .5625f;
        var floors = new[] { all[..4], all[4..8], all[8..12], all[12..] };

        return LookFirst.ThenBring(new Collider_Drag6(), Place.Room,
            [
                ("owl", "The lights went out at eight. What were you all doing?",
                    Dark(-300, -60, 800,
                        Friend("owl", -300, Pose.Hold, 1.25f, holds: "🔦").FacingRight(),
                        Eyes(330, 120, 60),
                        Eyes(560, -60, 70),
                        Eyes(780, 150, 54))),
            ],
            [.. all.Select(a => (a.Doing, (Sprite?)null))],
            [
                .. floors.Select(floor => new Lacking(
                    Flat("night", 0, 0, 1960, 1120, "#1A2044", 0),
                    Cut.Wedge("roof", 190, floor.Length > 2 ? 500 : 360, 1200, 130, "#B3543F"),
                    Flat("house", 190, 140, 1070, floor.Length > 2 ? 620 : 330, "#8A5A3C", 20),
                    Friend("owl", -800, Pose.Hold, .78f, holds: "🔦").FacingRight())
                {
                    Asks = ("owl", floor[0].Asked),
                    Answers = [.. floor.Zip(InRows(floor.Length, 2, width + 30, height + 24, 190, 140), (a, at) => new Lack(a.Doing, Room(a, at),
                        [
                            (a.Who, a.Reply),
                            .. a == floor[^1] ? Array.Empty<(string, string)>() : [("owl", floor[Array.IndexOf(floor, a) + 1].Asked)],
                        ]))],
                    Others = floor.Length > 2 ? [] : ["reading", "dancing"],
                }),
            ]);

        // Who is in there can be seen, but not what they do.
        static Node Room((string Who, Place Where, Pose Pose, string? Holds, string Doing, string, string) a, Vector2 at)
        {
            var size = a.Who switch { "mouse" or "snail" => 2.6f, "pip" => 2f, "mum" or "dad" or "grandpa" or "grandma" => 1.5f, _ => 1.75f };
            var look = Group("dark room", 0, 0, width, height,
                Photo(Page(a.Where, Friend(a.Who, 0, Pose.Stand, size, -480)), 0, 0, width),
                Group("", 0, 0, width, height, new Shape { Color = "#10152EB8", Radius = 32 }));
            return LookFirst.Goal(a.Doing, at.X, at.Y, width, height, look,
                Photo(
                    Page(a.Where, a.Who == "snail" ? Pic("stairs", 0, -60, 900) : null, Friend(a.Who, 0, a.Pose, size, -480, a.Holds)),
                    0, 0, width));
        }
    }

    public Node V3()
    {
        (string Who, string Does, Sprite Thing, Pose Pose, string? Holds, string Asked, string Then, string Reply)[] five =
        [
            ("dad", "cooking", "frying-pan",
                Pose.Cook, null, "Who has a pancake on his hat?", "What was he doing?", "Dad was cooking when it went dark."),
            ("owl", "reading", "📖",
                Pose.Read, null, "Who sees best at night?", "But what was she doing?", "Owl was reading in the dark. She didn't notice!"),
            ("rabbit", "brushing her teeth", "🪥",
                Pose.BrushTeeth, null, "Whose mouth is white?", "What was she doing with that foam?",
                "Rabbit was brushing her teeth, and then her ears."),
            ("jun", "sleeping", "🛏️",
                Pose.SleepInBed, null, "Who asked \"What power cut?\" in the morning?", "What was he doing?",
                "Jun was sleeping, and he slept on."),
            ("pip", "drinking", "🥤",
                Pose.Drink, null, "Who has a wet yellow tummy?", "What was she doing with her cocoa?",
                "Pip was drinking. Then her mouth wasn't there."),
        ];
        const float width = 262, height = 300, middle = 200;
        int[] friends = [2, 4, 0, 1, 3], deeds = [3, 0, 4, 1, 2];
        var part = new C8_L21_V3 { problems = [.. five.SelectMany(f => new[] { Ask(f.Asked, f.Who), Ask(f.Then, f.Does) })] };
        part.cards =
        [
            .. five.Select(f => new Card { _identifier = f.Who }),
            .. five.Select(f => new Card { _identifier = f.Does, _audio = Spoken(f.Reply) }),
        ];
        part.cardTransList =
        [
            .. five.Select((f, i) => CardOf(f.Who, Clue(f.Who), friends[i], -190, Color.Clear)),
            .. five.Select((f, i) => CardOf(f.Does,
                AsOne(Pic(f.Thing, 0, 40, 160), Text(f.Does, 44, 0, -95, width - 20, 100, weight: 800)),
                deeds[i],
                260, "#FFF6DC")),
        ];
        // Everybody stands on the floor, and above them lies what they have used.
        var cards = Group("cards", 0, 0, 0, 0, [Flat("shelf", middle, 95, 1440, 34, "#C98E5C", 14), .. part.cardTransList]);
        return On(Place.Kitchen, Scene(part,
        [
            Pill("light", middle, 60, 1700, 900, "#FFE58A30"),
            Host(holds: "🕯️"),
            cards,
            // For a moment the light is back, and everybody can see it.
            Group("highlight", 0, 0, 0, 0,
                five.Select(f => Later(Page(Place.Kitchen, new Instead { of = cards },
                    Friend(f.Who, 0, f.Pose, f.Who == "dad" ? 1.05f : 1.2f, holds: f.Holds))))),
            Group("des", 190, 440, 0, 0,
                five.Select(f => Later(Panel("told", 0, 0, 1330, 120, Color.White, new PopUp(), Text(f.Reply, 54, 0, 0, 1290, weight: 800))))),
        ])).In(Mood.Night);

        Node CardOf(string name, Node look, int place, float y, Color color) => Group(name, middle + (place - 2) * (width + 18), y, width, height,
            new Shape { Color = color, Radius = 44 },
            RightMark(width, height), Group("face", 0, 0, width, height, look), WrongSign(150));

        // What each was doing has left something behind.
        static Node Clue(string who)
        {
            var friend = Friend(who, 0, who == "jun" ? Pose.WakeUp : Pose.Stand, who switch { "dad" => .44f, "pip" => .66f, _ => .58f }, -145);
            return who switch
            {
                "dad" => friend.OnFace(Pic("pancake", 0, 0, 0), -.6f, .62f),
                "rabbit" => friend.OnFace(Pic("🫧", 0, 0, 0), .28f, .42f),
                "pip" => AsOne(friend, Pic("💧", 0, -68, 76)),
                _ => friend,
            };
        }
    }

    static Node Lamp(bool shines) => Page(new Backdrop(Place.Street, Mood.Night),
        shines ? Cut.Wedge("cone", 0, -130, 1100, 800, "#FFE58A77", 280) : Flat("dark", 0, 0, 1960, 1120, "#10152EA0", 0),
        Flat("post", 0, -120, 44, 760, "#5B6E91", 20),
        Pill("lamp", 0, 320, 300, 220, shines ? "#FFE58A" : "#3B4564"),
        Flat("hat", 0, 440, 360, 60, "#5B6E91", 30));

    public Node V4() => SteppedTale.Then(new Intro_C8_L21_V4(), ChangingPhotos.Of(new C8_L21_V4_quiz(), Place.Night,
            ("lamp", Lamp(false), Lamp(true), "At ten somebody mended the line.", "Here I am again! Did you miss me?", "mum"),
            ("carrot",
                Page(new Backdrop(Place.Kitchen, Mood.Night), Pic("🥕", 0, 0, 800)),
                Page(
                    new Backdrop(Place.Kitchen, Mood.Night),
                    Pill("light", 0, 0, 1300, 1000, "#FFE58A55"),
                    Pic("🥕", 0, -60, 800),
                    Pic("🔥", 250, 330, 320)),
                "What did Dad find in the drawer?", "I can't burn, but I'm good for your eyes.", "rabbit"),
            ("sky",
                Page(Place.Space, Flat("sky", 0, 0, 1960, 1120, "#0B0F24", 0)),
                Page(Place.Space,
                [
                    Flat("sky", 0, 0, 1960, 1120, "#0B0F24", 0),
                    .. Enumerable.Range(0, 26).Select(i => Pic("⭐", i * 271 % 1800 - 900, i * 397 % 980 - 490, 90 + i % 3 * 50)),
                ]),
                "What can you see when all the lamps are off?", "We were here all the time.", "owl"),
            ("door",
                Page(Place.Room, Pic("🚪", 0, 20, 980)),
                Page(Place.Room,
                    Flat("night", -60, 20, 560, 900, "#24305E", 20),
                    Friend("👩🏻‍🦰", -60, Pose.Hold, 1.5f, -430, "soup"),
                    Pic("🚪", 560, 20, 900)),
                "Knock, knock! Who didn't want to be alone?", "Good evening! I'm number nine.", "grandma"),
            ("hand",
                Page(Place.Room, Pic("🤚🏻", 0, 0, 800)),
                Page(Place.Room, Flat("wall", 0, 0, 1960, 1120, "#FFE9A8", 0), ShadowOf("🐕", 900).At(200, 60), Pic("🤚🏻", -720, -300, 380)),
                "It has five fingers and can't bark. Or can it?", "Woof! Now fold your thumb.", "fox")),
        ("jun", "At eight the whole street was dark.",
            Page(
                new Backdrop(Place.Street, Mood.Night),
                Flat("dark", 0, 0, 1960, 1120, "#10152EC0", 0).Appears(1.2f),
                Friend("jun", -200, Pose.PointUp, 1.2f).Feels(Feeling.Surprised))),
        ("jun", "Dad was looking for candles. He found a carrot.",
            Dark(0, 0, 1000, Friend("dad", 0, Pose.Hold, 1.25f, holds: "🥕").Feels(Feeling.Surprised), Pic("match", -330, 40, 160))),
        ("jun", "Suddenly there were a hundred stars.",
            Page(new Backdrop(Place.Hills, Mood.Night),
            [
                .. Enumerable.Range(0, 24).Select(i => Pic("⭐", i * 271 % 1800 - 900, i * 97 % 430 + 60, 50 + i % 3 * 26).Comes(.3f + i * .08f)),
                Friend("jun", -160, Pose.PointUp, 1.1f),
                Friend("mei", 260, Pose.Cheer, 1.05f),
            ])),
        ("jun", "The neighbours came out with chairs.",
            Page(new Backdrop(Place.Street, Mood.Night),
                Friend("👩🏻‍🦰", -900, Pose.Carry, 1.05f, holds: "🪑").Walks(-520, .2f),
                Friend("👨🏻‍🦱", 1000, Pose.Hold, 1.05f, holds: "soup").Walks(520, .2f),
                Friend("dad", 0, Pose.Wave, 1),
                Pic("🕯️", 250, -280, 150))),
        ("jun", "We played shadows on the wall. My hand was a dog.",
            Page(Place.Room,
                Flat("wall", 0, 0, 1960, 1120, "#FFE9A8", 0),
                ShadowOf("🐕", 720).At(330, 90),
                Friend("jun", -480, Pose.Point, 1.2f).FacingRight())),
        ("jun", "When the light came back, everybody said \"Oh no!\"",
            Page(Place.LivingRoom,
                Pic("💡", 0, 350, 260).Comes(.4f),
                Friend("mei", -600, Pose.Head, 1).Feels(Feeling.Sad),
                Friend("jun", -200, Pose.Stand, 1).Feels(Feeling.Sad),
                Friend("dad", 240, Pose.Stand, .95f).Feels(Feeling.Sad),
                Friend("mum", 620, Pose.PointUp, .95f).FacingRight(),
                Pic("switch", 800, 130, 140))));

    public Node V5()
    {
        // What comes with the answer, around whoever is meant.
        (string Line, string Answer, string Right, string Wrong, Node Comes)[] asked =
        [
            ("It's black, it's flat, and it has your feet.", "shadow", "Say hello to your shadow!", "It's never in a book.", Pic("👣", 110, -130, 140)),
            ("It lives in my storybook and wears pink socks.", "monster", "He's a very shy monster.", "Light can't make it.",
                AsOne(Pic(Sock, -60, -150, 110), Pic(Sock, 60, -150, 110))),
            ("At noon it's short, and in the evening it's long.", "shadow", "Evening shadows have long legs.", "Look at the ground!",
                AsOne(Pill("shadow", 110, 100, 160, 540, "#4A5170"), Pic("🌇", -190, 250, 190))),
            ("It has three eyes, so it needs three glasses.", "monster", "The monster reads well now.", "Count the eyes!",
                AsOne(SideBySide(3, 88).Select((x, i) => Pic("👓", x, i == 1 ? 125 : 100, 110)))),
            ("Turn off the torch, and it's gone.", "shadow", "No light, no shadow.", "It needs a lamp.",
                AsOne(Flat("dark", 0, 50, 520, 520, "#10152E", 60), Eyes(-140, 30, 44))),
            ("It screamed, and I screamed. Now we're friends.", "monster", "We were both a bit scared.", "The other one can't speak.",
                AsOne(Friend("rabbit", -230, Pose.Hug, .62f, -225), Pic("❤️", -90, 230, 150).Comes(.4f))),
            ("My lamp, your lamp, every lamp in town!", "power cut", "Yes, it was a power cut.", "Look out of the window!",
                AsOne(SideBySide(3, 170).Select(x => Pic("🕯️", x, -130, 190)))),
            ("Only my lamp is off, and Mum is singing.", "bedtime", "Shh! Close your eyes.", "The street is still bright.",
                AsOne(Friend("mum", 230, Pose.Sing, .6f, -225), Pic("💤", -150, 250, 150))),
            ("The fridge is warm, and the lift is asleep.", "power cut", "We ate all the ice cream. We had to!", "Is the fridge tired? No!",
                AsOne(Pic("🍦", -190, -110, 230), Pic("🍨", 0, -120, 230), Pic("🍧", 190, -110, 230))),
            ("My teeth are clean. \"Only one more page!\"", "bedtime", "All right, two.", "I'm in my pyjamas.",
                AsOne(Pic("📖", -120, 230, 210), Pic("📖", 130, 230, 210).Comes(.7f))),
        ];
        (string Name, Sprite Picture)[] cards =
        [
            ("shadow", PictureOf("shadow")),
            ("monster", PictureOf("monster")),
            ("power cut", PictureOf("power cut")),
            ("bedtime", Doing("mei", Pose.SleepInBed)),
        ];
        var part = new C8_L21_V5
        {
            isRightAnswer = true,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            rightText = [.. asked.Select(a => a.Right)],
            rightText_audio = Spoken(asked.Select(a => a.Right)),
            wrongText = [.. asked.Select(a => a.Wrong)],
            wrongText_audio = Spoken(asked.Select(a => a.Wrong)),
            cards = [.. cards.Select(c => new Card { _identifier = c.Name })],
            cardTransList =
            [
                .. cards.Select((c, i) => Group(c.Name, 215 + (i % 2 * 2 - 1) * 330, 60, 560, 640,
                    new Shape { Color = Color.Clear },
                    RightMark(560, 640),
                    Group("face", 0, 0, 560, 640, Pic(c.Picture, 0, 50, 520), Pill("sign", 0, -265, 420, 110, "#FFF6DC", Text(c.Name, 76, 0, 0, 400, weight: 800))),
                    WrongSign(260))),
            ],
        };
        foreach (var card in part.cardTransList)
            part.Changes(card.Name, new() { Does = card.Add(Later(WithEachQuestion(asked.Select(a => a.Answer == card.Name ? a.Comes : AsOne())))), Stays = false });
        foreach (var later in part.cardTransList[2..]) later.Hide();
        return On(Place.Night, Scene(part,
        [
            Pill("beam", 215, 60, 1500, 960, "#FFE58A30"),
            Host(holds: "🔦").At(-690, Ground),
            .. part.cardTransList,
        ]));
    }

    public Node V6()
    {
        static Node Room(float x, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Bedroom, Mood.Night),
            [Flat("dark", 0, 0, 1960, 1120, "#10152E80", 0), Pill("light", x, -60, 820, 820, "#FFE58A55"), .. with]);
        return Song("mei,rabbit",
            ("What were you doing at eight last night?",
                Room(-300, Friend("mei", -300, Pose.Sing, 1.2f), Friend("jun", 480, Pose.Hold, 1.05f, holds: "🔦"))),
            ("I was reading a book, and there was no light!",
                Room(0, Friend("mei", 0, Pose.Read, 1.35f))),
            ("What were you doing at eight, my dear?",
                Room(260, Friend("rabbit", 260, Pose.Sing, 1.25f), Friend("jun", -500, Pose.Hold, 1.05f, holds: "🔦"))),
            ("I was washing my face, and I washed my ear!",
                Room(0, Friend("rabbit", 0, Pose.Wash, 1.35f), Pic("💦", 160, 260, 190))),
            ("Suddenly, suddenly, what's on the wall?",
                Room(200, Monster(320), Friend("mei", -600, Pose.Shoulders, 1), Friend("rabbit", -320, Pose.Ears, 1))),
            ("A monster so big, and a mouse so small!",
                Room(200, Monster(320, .9f), Friend("mouse", -260, Pose.Bow, 1.5f), Friend("mei", -700, Pose.Clap, .95f))));
    }

    public Node V7()
    {
        // With some words comes what they mean.
        Dictionary<string, Sprite> means = new()
        {
            ["reading"] = Doing("mei", Pose.Read),
            ["out"] = PowerCut,
            ["Suddenly"] = "💥",
            ["monster"] = "monster",
            ["screamed"] = Doing("rabbit", Pose.Shout),
            ["eating"] = Doing("bear", Pose.Eat, "🍰"),
            ["up"] = "🌅",
        };
        (string Line, string Reply)[] pages =
        [
            ("I [was] [reading] [when] the lights [went] [out].", "There! That's page one."),
            ("[Suddenly] there was a [monster], and Rabbit [screamed].", "It was Bear. It's always Bear."),
            ("We [were] [eating] cake [when] the sun [came] [up].", "What a night! The ship is safe."),
        ];
        string[] opening = ["The wind blew the words out of my diary.", "Put them back, one after the other!"];
        const int mistakes = 5;
        const string cargo = "🏮";
        var part = new C8_L21_V7
        {
            tutorialTexts = opening,
            tutorialClips = Spoken(opening),
            // The page is read aloud when it is whole.
            rightClips = Spoken(pages.Select(p => $"{p.Line.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal)} {p.Reply}")),
            wrongClip = Spoken("That one belongs somewhere else."),
            freePassPoint = mistakes,
            ship = Group("ship", -640, 60, 560, 560, Enumerable.Range(0, mistakes + 1).Select(hits =>
            {
                var look = Pic($"sinking ship {hits} {cargo}", 0, 0, 560);
                return hits == 0 ? look : Later(look);
            })),
        };
        return On(Place.Sea, Scene(part,
        [
            .. pages.Select((p, i) => Later(Puzzle($"page {i + 1}", p.Line))),
            part.ship,
            Friend("mouse", -640, Pose.Hold, .6f, -345, "📖"),
            LostShip(cargo, "Ducks can swim. Try again!", mistakes, part.Repeat),
        ])).In(Mood.Evening);

        Node Puzzle(string name, string line)
        {
            const float middle = 270, letters = 60, width = 300;
            string[] words = [.. line.Split('[').Skip(1).Select(rest => rest[..rest.IndexOf(']')])];
            var sentence = Gapped(line, letters, words.Max(w => new Label(w, letters) { Weight = 800 }.Measure().X) + 40, 1100).At(middle, 140);
            Node[] gaps = [.. sentence.Children.Where(c => c.Name == "gap")];
            foreach (var (gap, word) in gaps.Zip(words))
                Named(word, gap).Add(Later("right",
                    Group("", 0, 0,
                        gap.Width, gap.Height,
                        new PopUp(),
                        Text(word, letters, 0, 0, gap.Width, weight: 800, color: Color.Green.Darker(.3f)),
                        means.TryGetValue(word, out var picture) ? Pic(picture, 0, 235 - gap.Position.Y, 210) : null)));
            return Group(name, 0, 0, 0, 0,
                Panel("diary", middle, 220, 1200, 560, "#FFFDF5"),
                sentence,
                Group("slot", middle, 140, 0, 0, gaps),
                Group("drag", middle, -225, 0, 0, words.Order(StringComparer.OrdinalIgnoreCase).Zip(InRows(words.Length, 3, width + 40, 150), (word, at) =>
                {
                    var card = DragCard(word, width, 120, longest: 9);
                    card.Position = at;
                    return card;
                })));
        }
    }

    public Node V8()
    {
        (string Who, Sprite Seen, string Does, Sprite Deed, string Answer, string Reply)[] asked =
        [
            ("Mei", Doing("mei", Pose.Stand), "reading", "📖", "was", "Mei was reading under the blanket."),
            ("Bear and Panda", Doing("bear", Pose.ShakeHands, with: "panda"), "hiding", "☕", "were", "Bear and Panda were hiding behind a cup."),
            ("the clock", "cuckoo-clock", "singing", "🎵", "was", "The clock was singing cuckoo."),
            ("we", "👨‍👩‍👧‍👦", "laughing", "😂", "were", "We were laughing at our own noses."),
            ("Rabbit", Doing("rabbit", Pose.Stand), "screaming", "😱", "was", "Rabbit was screaming, but only for fun."),
            ("two cats", Cats, "dancing", "💃🏻", "were", "Two cats were dancing on the fridge."),
            ("the moon", "🌝", "looking in", "🪟", "was", "The moon was looking in at the window."),
            ("my socks", "🧦", "shining", "✨", "were", "My socks were shining. Nice, aren't they?"),
            ("Grandpa", Doing("grandpa", Pose.Stand), "snoring", "💤", "was", "Grandpa was snoring like a bus."),
            ("the stars", "🌟", "waiting", "⏳", "were", "The stars were waiting for this all evening."),
        ];
        const float middle = 215, size = 420, width = 300, height = 140;
        string[] words = ["was", "were"];
        var (who, does) = (new Picture { Touchable = false }, new Picture { Touchable = false });
        var (subject, verb) = (Text("", 62, 0, -150, 400, weight: 800), Text("", 62, 0, -150, 400, weight: 800));
        var part = new C8_L21_V8
        {
            problems = [.. asked.Select(a => Ask($"{char.ToUpperInvariant(a.Who[0])}{a.Who[1..]} … {a.Does}.", $"{a.Answer},gap"))],
            right_clip = Spoken(asked.Select(a => a.Reply)),
            question_sbuject = who,
            subject_sprite = [.. asked.Select(a => a.Seen)],
            question_verb = does,
            verb_sprite = [.. asked.Select(a => a.Deed)],
            questionSubject = subject.Get<Label>(),
            questionSubjectText = [.. asked.Select(a => a.Who)],
            questionVerb = verb.Get<Label>(),
            questionVerbText = [.. asked.Select(a => a.Does)],
            dragItems = [.. words.Select(w => new Card { _identifier = w })],
            dragItemList = [.. words.Select(w => DragCard(w, width, height).With(RightMark(width, height)))],
        };
        PlacesFor(part, Group("gap", middle, 130, width - 20, height,
        [
            new Shape { Color = "#FFE9A8", Radius = 40, Border = 8, BorderColor = Color.Yellow },
            Group("back", 0, 0, 0, 0),
            Group("face", 0, 0, 0, 0),
            .. words.Select(w => Later(w,
                Group("", 0, 0, width, height, new PopUp(), Text(w, 84, 0, 0, width - 30, weight: 800, color: Color.Green.Darker(.3f))))),
        ]));
        return WithCounter(On(Place.Garden, Scene(part,
        [
            Host(),
            Lantern(middle - 430, who, subject),
            Lantern(middle + 430, does, verb),
            part.slotItemList[0],
            .. part.dragItemList.Select((card, i) => Home(card, middle + (i * 2 - 1) * 190, -230)),
        ])).In(Mood.Night), part, Grows.Cake).Ends("bear", "Cake! I was looking for you!");

        static Node Lantern(float x, Picture picture, Node word) => Group("lantern", x, 130, size, 500,
            Pill("glow", 0, 0, size * 1.35f, 640, "#FFE58A30"),
            Flat("hook", 0, 262, 130, 34, "#C0453A", 14),
            Flat("paper", 0, 0, size, 500, "#FFE9A8", 150),
            Flat("foot", 0, -262, 130, 34, "#C0453A", 14),
            Group("picture", 0, 50, 270, 270, picture),
            word);
    }
}
