using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>With a scarf over their eyes the friends guess what is in Grandma's kitchen, and the soup really is mud.</summary>
public sealed partial class C11_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My five senses", "👃");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Museum,
        Place.Party,
        Place.LivingRoom,
        Place.Forest,
        Place.Garden,
        Place.Market,
        Place.Hills,
        Place.Park,
    ];

    public override string[] Hosts => ["grandma", "owl", "owl", "grandma", "panda", "mouse", "zarir", "bear", "grandma"];

    public override Word[] Words =>
    [
        new("sense", Sense),
        new("smell", Smell),
        new("touch", Touch),
        new("bitter", "☕"),
        new("smooth", "🥚"),
        new("rough", Rough),
        new("sticky", "🍯"),
        new("blindfold", "eye-mask"),
    ];

    public override Phrase[] Phrases => [("How does it taste?", "😋"), "It tastes bitter.", ("It feels smooth and smells sweet.", "🌹")];

    public override Phrase[] Tale => ["With a blindfold on, the friends guess what is in Grandma's kitchen.", "\"Mud!\" says Fox.", "It's the soup."];

    const string
        Scarf = "scarf over the eyes",
        Tongue = "mouth with its tongue out",
        MudSoup = "soup of mud",
        Sense = "sense",
        Smell = "smell",
        Touch = "touch",
        Rough = "rough";

    [ModuleInitializer]
    internal static void Paint()
    {
        // A soft cloth round the head, with its knot at the side.
        Sprite.Paint(Scarf, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 446 250 Q 500 290 496 400 L 440 380 Q 452 310 420 276 Z M 430 262 Q 452 330 420 430 L 378 396 Q 408 330 400 274 Z", "#E0506A", "#A92C48");
            Drawn.Fill(canvas, "M 26 176 Q 256 240 486 176 Q 500 250 484 322 Q 256 386 28 322 Q 12 250 26 176 Z", "#FF8FA1", "#EE6A82");
            Drawn.Line(canvas, "M 40 222 Q 256 284 472 222 M 38 272 Q 256 334 474 272", "#B8324E70", 9);
            Drawn.Line(canvas, "M 70 200 Q 180 232 290 232", "#FFC4CF90", 12);
            Drawn.Fill(canvas, "M 440 210 Q 494 210 494 252 Q 494 296 440 292 Q 410 250 440 210 Z", "#F2647A", "#B8324E");
        });
        // 👅 hangs from nothing: here is the mouth that it belongs to.
        Sprite.Paint(Tongue, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 20 200 Q 130 90 256 130 Q 382 90 492 200 Q 400 340 256 340 Q 112 340 20 200 Z", "#F2647A", "#C93A55");
            Drawn.Fill(canvas, "M 70 202 Q 256 160 442 202 Q 380 290 256 296 Q 132 290 70 202 Z", "#6B1E33", "#4A1022");
            Drawn.Fill(canvas, "M 110 196 Q 256 170 402 196 Q 380 226 256 226 Q 132 226 110 196 Z", "#FFFFFF", "#E8EDF6");
            Drawn.Fill(canvas, "M 160 262 Q 256 210 352 262 Q 366 470 256 480 Q 146 470 160 262 Z", "#FF9DAE", "#F0667F");
            Drawn.Line(canvas, "M 256 270 V 410", "#D94B68", 10);
        });
        Sprite.Paint(MudSoup, () =>
        [
            Pic("plain-bowl", 0, -30, 560),
            Pill("mud", 0, 70, 440, 130, "#6B4229"),
            Pill("gleam", -60, 88, 240, 40, "#87583A"),
            Pill("potato", 90, 82, 110, 62, "#B98552"),
            Pill("potato", -110, 62, 84, 48, "#A57446"),
        ]);
        Sprite.Paint(Sense, () =>
        [
            Pic("👁️", 0, 195, 210),
            Pic("👂🏻", 200, 55, 200),
            Pic("✋🏻", 130, -170, 210),
            Pic(Tongue, -130, -170, 200),
            Pic("👃🏻", -200, 55, 200),
        ]);
        Sprite.Paint(Smell, () => [Friend("fox", -170, Pose.Bow, .95f, -300).FacingRight(), Pic("🌹", 210, -110, 340)]);
        Sprite.Paint(Touch, () => [Friend("mouse", -150, Pose.Point, 1.2f, -300).FacingRight(), Friend("🐌", 150, Pose.Cheer, .75f, -300)]);
        Sprite.Paint(Rough, () => [Friend("grandpa", 170, Pose.Stand, .85f, -300).Feels(Feeling.Laughs), Friend("panda", -170, Pose.Point, .8f, -300).FacingRight()]);
    }

    // Whoever guesses sees nothing.
    static Node Guesser(string who, float x, Pose pose, float size, float y = Ground, Sprite? holds = null) =>
        Friend(who, x, pose, size, y, holds).Behind(Pic(Scarf, 0, 0, 100), -.03f, .98f);

    public Node V1() => Story(
        ([("grandma happy", "Put on the blindfold, and guess what's in my kitchen!")],
            Page(Place.Kitchen,
                Guesser("fox", 640, Pose.Cheer, 1, -260),
                Guesser("panda", 240, Pose.Stand, 1.05f, -310),
                Friend("grandma", -420, Pose.Hold, 1.4f, -430, holds: Scarf))),
        ([("pip surprised", "It feels smooth. An egg! … It says hello.")],
            Page(Place.Kitchen,
                Guesser("pip", -330, Pose.Point, 1.9f, -520),
                Pic("🥚", 330, -120, 560).Leaves(1.2f),
                Pic("🐣", 330, -110, 640).Comes(1.2f))),
        ([("panda", "Mine is rough. It's a stone!")],
            Page(Place.Kitchen, Friend("grandpa", -330, Pose.Kneel, 1.9f, -520).Feels(Feeling.Surprised), Guesser("panda", 300, Pose.Point, 1.75f, -520))),
        ([("grandpa laughs", "That's my chin. I must shave.")],
            Page(Place.Kitchen,
                Friend("panda", 620, Pose.Laugh, 1.1f),
                Friend("grandpa", -220, Pose.Hold, 2, -700, "🪒"))),
        ([("rabbit happy", "It smells sweet. It's a rose!")],
            Page(Place.Kitchen,
                Friend("mum", 700, Pose.Laugh, 1.05f),
                Guesser("rabbit", -330, Pose.Nose, 1.4f, -430),
                Oval(180, -290, 560, 130, "#FFFFFF", "#C9D8EE"), Pic("rose-soap", 180, -160, 400), Pic("🫧", 20, 130, 260).Floating(), Pic("🫧", 330, 190, 200).Floating())),
        ([("bear happy", "It's sticky. It's good. It's empty.")],
            Page(Place.Kitchen,
                Friend("🐝", 640, Pose.Fly, .7f, 60),
                Guesser("bear", -160, Pose.Eat, 1.75f, -560, holds: "🍯"),
                Pic("🍯", 420, -270, 330).Turned(-95),
                Pic("🍯", 780, -250, 330).Turned(-80))),
        ([("dad", "How does it taste?"), ("owl yucky", "Brrr, it tastes bitter! Coffee!")],
            Page(Place.Kitchen,
                Friend("dad", 620, Pose.Shoulders, 1.1f).Feels(Feeling.Surprised),
                Friend("owl", -220, Pose.Drink, 1.95f, -640, holds: "☕"))),
        ([("grandma", "And now you, Fox. Open your mouth!")],
            Page(Place.Kitchen, Guesser("fox", 420, Pose.Cheer, 1.25f), Friend("grandma", -320, Pose.Hold, 1.7f, -560, holds: MudSoup))),
        ([("fox", "Mud! Warm, brown mud!")],
            Page(Place.Kitchen,
                Friend("grandma", -640, Pose.Stand, 1.05f).Feels(Feeling.Surprised),
                Guesser("fox", 360, Pose.Eat, 1.8f, -560, holds: "🥄"),
                Pic(MudSoup, -150, -210, 560))),
        ([("grandma angry", "That, my dear, is my soup.")],
            Page(Place.Kitchen,
                Friend("panda", 820, Pose.Mouth, .85f, -240).Feels(Feeling.Scared),
                Friend("rabbit", 620, Pose.Mouth, .95f, -280).Feels(Feeling.Scared),
                Guesser("fox", 300, Pose.Stand, 1.15f),
                Friend("grandma", -340, Pose.Shoulders, 2.1f, -760))),
        ([("fox worried", "It's … the best mud in the world?")],
            Page(Place.Kitchen,
                Friend("grandma", -640, Pose.Shoulders, 1.1f).Feels(Feeling.Angry),
                Guesser("fox", 160, Pose.Shoulders, 1.5f, -470),
                Pic("💦", 560, 240, 260))),
        ([("grandma surprised", "Oh! It is mud!")],
            Page(Place.Kitchen,
                Friend("fox", 200, Pose.Cheer, 1, -270),
                Friend("grandpa", 560, Pose.Hold, 1.15f, holds: "spade").Dressed(trousers: "#7A5038", shoes: "#5E3B27", hands: "#7A5038").Feels(Feeling.Shy),
                Pill("dirt", 470, -330, 90, 40, "#7A5038"),
                Pill("dirt", 330, -345, 60, 28, "#7A5038"),
                Friend("grandma", -400, Pose.Eat, 1.8f, -560, holds: "🥄"))));

    public Node V2()
    {
        (string Name, Sprite Picture)[] senses = [("eye", "👁️"), ("ear", "👂🏻"), ("nose", "👃🏻"), ("tongue", Tongue), ("hand", "✋🏻")];
        (string Who, string Line, Node[] Seen)[] told =
        [
            ("owl", "With this sense I can see you even at night.", At(Place.Forest, Mood.Night, Pic("🌙", -420, 390, 230), Friend("owl", 60, Pose.Stand, 1.05f, Behind))),
            ("rabbit happy", "With mine I can hear a carrot grow.",
                At(Place.Garden, Mood.Day, Pic("🥕", 330, -160, 420).Moves(330, 110, .6f, 2.2f), Friend("rabbit", -200, Pose.Listen, 1, Behind))),
            ("fox hungry", "My nose finds lunch two streets away.",
                At(Place.Street, Mood.Day, Friend("fox", -230, Pose.Nose, 1.05f, Behind).FacingRight(), Pic("🍕", 560, 40, 330), Pic("smoke", 230, 130, 300).Turned(-60))),
            ("bear yummy", "My tongue says sweet, sour, salty or bitter.",
                At(Place.Kitchen, Mood.Day,
                [
                    Friend("bear", -260, Pose.Eat, 1, Behind, "🍭"),
                    .. new[] { "🍋", "🧂", "☕" }.Select((taste, i) => Pic(taste, 150 + i * 250, 40, 230).Comes(.8f + i * .7f)),
                ])),
            ("mouse scared", "I touch things in the dark. Soft … warm … cat!",
                At(Place.LivingRoom, Mood.Night, Friend("🐈", 330, Pose.Sleep, 1.4f, Behind), Friend("mouse", -200, Pose.Point, 1.4f, Behind).FacingRight())),
        ];
        (string Line, string Answer, Node[] Seen)[] asked =
        [
            ("Who tells us that there's pizza, before we see it?", "nose",
                At(Place.Room, Mood.Evening, Pic("🚪", 330, 180, 640), Pic("smoke", 90, 260, 320).Turned(-80), Friend("fox", -260, Pose.Think, 1.05f, Behind).FacingRight())),
            ("The lemon is yellow. But who says \"sour\"?", "tongue",
                At(Place.Market, Mood.Day, Friend("panda", -160, Pose.Eat, 1.05f, Behind, "🍋").Feels(Feeling.Sour), Pic("🍋", 400, 60, 380))),
            ("It's dark. How does Mouse find the door?", "hand",
                At(Place.Bedroom, Mood.Night, Pic("🚪", 400, 180, 640), Friend("mouse", -360, Pose.Point, 1.4f, Behind).FacingRight().Walks(-60, 1))),
            ("The phone rings in another room.", "ear",
                At(Place.LivingRoom, Mood.Day, Friend("jun", -260, Pose.Read, 1, Behind),
                    Pic("☎️", 400, 60, 400).Turns(10, .3f, .2f).Turns(-10, .6f, .2f).Turns(10, .9f, .2f).Turns(0, 1.2f, .2f))),
            ("Which sense needs light?", "eye", At(Place.CampSite, Mood.Night, Friend("pip", -200, Pose.Think, 1.2f, Behind), Pic("🔦", 330, 60, 380))),
        ];
        var part = new C11_L14_V2 { introSectionCount = told.Length - 1, answerList = [.. asked.Select(a => a.Answer)], rightAudio = "fx:right" };
        Tell(part, [.. told.Select(t => (t.Who, t.Line)), .. asked.Select(a => ("owl", a.Line))]);
        // They lie on the museum's counter, and behind it somebody shows what each is for.
        part.m_TabList = [.. senses.Zip(SideBySide(5, 375), (sense, x) => Group(sense.Name,
            x, -262, 210, 205,
            new Shape { Color = Color.Clear },
            RightMark(210, 205),
            Oval(0, 0, 200, 200, "#FFFDF5", "#F3E3C0").Edged(8, "#F2C14E"),
            Pic(sense.Picture, 0, 0, 160).Floating(),
            WrongSign(110)).Calls(part.buttonCallBack))];
        part.pos = Group("near", 0, 0, 0, 0);
        var room = new Node("room")
        {
            With =
            {
                new Mask(),
                Shots.ByLine(0, [.. told.Select(t => t.Seen), .. asked.Select(a => a.Seen)]),
                Box(0, -360, 1920, 380, 0, "#C98E5C", "#8A5A3C"), Box(0, -152, 1920, 36, 10, "#E8B98A", "#C98E5C"),
                Group("tabs", 0, 0, 0, 0, part.m_TabList),
            },
        }.Fill();
        // It is small at first, and as large as the stage when one has come near.
        room.Zoom = 1 / (1 + C11_L14_V2.Near);
        return On(Place.Museum, Scene(part, room, part.pos)).In(Mood.Evening);

        static Node[] At(Place place, Mood hour, params IEnumerable<Node> seen) => [Landscape(new(place, hour), 1, 0, 110), Group("there", 0, -26, 0, 0, seen).Sized(1.06f)];
    }

    // Where feet are that a counter hides.
    const float Behind = -130;

    // Waits with one of its senses for what belongs to it, and then shows what that is like. The sense hangs above, and then the word.
    static Node Taster(string sense, Sprite organ, int thing, float x, float y, string word, Node waits, params IEnumerable<Node> feels)
    {
        const float sign = 335;
        var before = AsOne(waits, Oval(0, sign - 15, 170, 170, "#FFFDF5", "#F3E3C0").Edged(8, "#F2C14E"), Pic(organ, 0, sign - 15, 130).Floating());
        return Group(sense, x, y, 320, 520,
            new Slot { acceptedItemType = (Item.ItemType)(thing + 1) },
            before,
            Later("text", Group("", 0, 0, 320, 520, [new PopUp(), new ComesAlive { Waits = before }, .. feels, Plank(0, sign, 300, 96), Text(word, 58, 0, sign, 290, weight: 800)])));
    }

    // A thing to drag that lies there itself.
    static Node Thing<T>(string name, Sprite picture, int number, float x, float y, float size) where T : Item, new() => Group(name, x, y, size, size,
        new Shape { Color = Color.Clear },
        new T { itemType = (Item.ItemType)(number + 1) },
        Pic(picture, 0, 0, size),
        WrongSign(size * .6f));

    public Node V3()
    {
        const float feet = -400, grass = -255;
        var first = new C11_L14_V3_Next { RightText = "Five things, five senses!", rightAudio = Spoken("Five things, five senses!") };
        var second = new C11_L14_V3
        {
            RightText = "Thank you. Please take the sock away!",
            rightAudio = Spoken("Thank you. Please take the sock away!"),
        };
        return InStages(
            Stage(first, Place.Party, "owl",
                ["Which sense knows it best?", "Good! And the next one?", "You know your senses.", "Two more things!", "And the last one?"],
                [
                    Taster("eye", "👁️", 2, -740, 30, "colourful", Friend("owl", 0, Pose.Eyes, 1.05f, feet), Pic("🌈", 0, 150, 460), Friend("owl", 0, Pose.Cheer, 1.05f, feet)),
                    Taster("ear", "👂🏻", 1, -370, 0, "loud", Friend("rabbit", 0, Pose.Listen, 1.05f, feet),
                        Friend("rabbit", 0, Pose.Ears, 1.05f, feet).Feels(Feeling.Scared), Pic("🔔", 130, 230, 190).Wobbles(20, .1f).Wobbles(20, .9f)),
                    Taster("nose", "👃🏻", 3, 0, 40, "sweet", Friend("fox", 0, Pose.Nose, 1.05f, feet),
                        Friend("fox", 0, Pose.Hold, 1.05f, feet, "🌹").Feels(Feeling.Happy)),
                    Taster("tongue", Tongue, 0, 370, 0, "sour", Friend("bear", 0, Pose.Mouth, 1.05f, feet),
                        Friend("bear", 0, Pose.Eat, 1.05f, feet, "🍋").Feels(Feeling.Sour)),
                    Taster("hand", "✋🏻", 4, 740, 30, "cold", Friend("mouse", 0, Pose.Wave, 1.4f, feet),
                        Friend("mouse", 0, Pose.Hold, 1.45f, feet, "🧊").Feels(Feeling.Scared), Pic("❄️", -120, 200, 110), Pic("❄️", 120, 250, 130)),
                ],
                [Box(0, -285, 1960, 210, 0, "#FFF8E4", "#F6E2BC"), Stands.Stall("#3D9BE0").At(0, -510)],
                ("lemon", "🍋"), ("bell", "🔔"), ("rainbow", "🌈"), ("rose", "🌹"), ("ice", "🧊")),
            Stage(second, Place.Garden, "fox",
                ["I've found some more!", "Right! Here you are.", "Be careful, that's alive!", "Don't drop it!", "Only one is left."],
                [
                    Taster("eye", "👁️", 2, -740, 30, "bright", Friend("pip", 0, Pose.Eyes, .92f, grass),
                        Pic("⭐", 0, 130, 460), Friend("pip", 0, Pose.Cheer, .92f, grass)),
                    Taster("ear", "👂🏻", 1, -370, 0, "terrible", Friend("panda", 0, Pose.Listen, .92f, grass),
                        Friend("panda", 0, Pose.Ears, .92f, grass).Feels(Feeling.Angry), Pic("💤", 130, 230, 170)),
                    Taster("nose", "👃🏻", 3, 0, 40, "awful", Friend("fox", 0, Pose.Nose, .92f, grass),
                        Friend("fox", 0, Pose.Nose, .92f, grass).Feels(Feeling.Angry), Pic("🧦", 140, -40, 230)),
                    Taster("tongue", Tongue, 0, 370, 0, "bitter", Friend("owl", 0, Pose.Mouth, .92f, grass),
                        Friend("owl", 0, Pose.Drink, .92f, grass, "☕").Feels(Feeling.Yucky)),
                    Taster("hand", "✋🏻", 4, 740, 30, "sticky", Friend("mouse", 0, Pose.Wave, 1.25f, grass),
                        Friend("mouse", 0, Pose.Hold, 1.25f, grass, "🍯").Feels(Feeling.Surprised), Pic("🐝", -120, 210, 140)),
                ],
                [],
                ("coffee", "☕"), ("snoring bear", Doing("bear", Pose.SleepInBed)), ("star", "⭐"), ("old sock", "🧦"), ("honey", "🍯")));

        static Node Stage(IntroDragPart part, Place place, string who, string[] lines, Node[] tasters, Node[] before, params (string Name, Sprite Picture)[] things)
        {
            part.voice = who;
            part.problems = [.. lines.Select(line => who.Asks(line, ""))];
            return On(place, Scene(part, Group("excercise", 0, 0, World.Width, World.Height,
            [
                .. tasters,
                .. before,
                .. things.Zip(SideBySide(5, 370)).Select((t, i) => Thing<C11_L14_V3_Item>(t.First.Name, t.First.Picture, i, t.Second, -285, 280)),
            ])));
        }
    }

    public Node V4()
    {
        Node Fox(Pose pose, Feeling feeling, Sprite? holds = null) => Guesser("fox", 0, pose, 1.2f, -330, holds).Feels(feeling);
        (string Name, Sprite Picture, float X, float Y, string Line, string Hint, Node[] Then)[] things =
        [
            ("stone", "🪨", -560, -250, "It feels rough, and it's heavy.", "Rough is like Grandpa's chin.",
                [Fox(Pose.Hold, Feeling.Effort, "🪨"), Pic("💦", 250, 220, 170)]),
            ("egg", "🥚", 320, -250, "It feels smooth, and it breaks.", "Careful: one fall, and it's an omelette!",
                [Fox(Pose.Shoulders, Feeling.Surprised), Pic("🍳", 0, 330, 300)]),
            ("honey", "🍯", 830, -250, "Your fingers stay together! What's so sticky?", "Bees make it.",
                [Fox(Pose.Hold, Feeling.Yummy, "🍯"), Pic("🐝", -260, 260, 150).Moves(260, 200, .2f, 1.4f), Pic("🐝", 300, 60, 130).Moves(-280, 60, .2f, 1.6f)]),
            ("coffee", "☕", -830, -250, "It tastes bitter, but Dad loves it.", "He drinks it in the morning.",
                [Fox(Pose.Drink, Feeling.Yucky, "☕")]),
            ("feather", "🪶", 580, -240, "It's so light that you can hardly feel it.", "Pip has lost it.",
                [Fox(Pose.Laugh, Feeling.Laughs), Pic("🪶", 230, 60, 230).Wobbles(24, .1f).Wobbles(24, .9f)]),
            ("soap", "rose-soap", -300, -250, "It smells sweet, but please don't eat it!", "You find it in the bathroom.",
                [Fox(Pose.Mouth, Feeling.Surprised), Pic("🫧", 160, 100, 230).Moves(330, 400, .1f, 1.8f), Pic("🫧", -120, 100, 190).Moves(-330, 400, .5f, 1.8f)]),
        ];
        var part = new C11_L14_V4
        {
            isDefaultWrongAudio = false,
            answerTypeList = [.. things.Select((_, i) => (Item.ItemType)(i + 1))],
            problems = [.. things.Select(t => Ask(t.Line, t.Name, t.Hint))],
        };
        // Whatever Fox gets into his hands, he forgets the last thing.
        var now = AsOne(Fox(Pose.Hold, Feeling.Happy));
        List<Node> hands = [now];
        foreach (var (i, thing) in things.Index())
        {
            var next = Later("text", AsOne([new ComesAlive { Waits = now }, .. thing.Then]));
            hands.Add(Group(thing.Name, 0, 0, 520, 700, new Slot { acceptedItemType = (Item.ItemType)(i + 1) }, next));
            now = next;
        }
        return On(Place.LivingRoom, Scene(part, Group("excercise", 0, 0, World.Width, World.Height,
        [
            Friend("grandma", -600, Pose.PointUp, 1.15f, -400),
            Friend("pip", 640, Pose.Laugh, 1.15f, -400),
            .. hands,
            TableEdge(-160),
            .. things.Select((t, i) => Thing<C11_L14_V4_Item>(t.Name, t.Picture, i, t.X, t.Y, 250)),
        ]))).In(Mood.Evening);
    }

    // All five of them, one after the other.
    static Node Five(float x, float y, float size, bool found = false) => AsOne(new Sprite[] { "👁️", "👂🏻", "👃🏻", Tongue, "✋🏻" }.Zip(SideBySide(5, size * 1.1f), (organ, at) => (organ, at)).Select((sense, i) =>
    {
        var disc = Group("disc", x + sense.at, y - MathF.Abs(i - 2) * size * .2f, 0, 0, Oval(0, 0, size, size, "#FFFDF5", "#F3E3C0").Edged(size * .04f, "#F2C14E"), Pic(sense.organ, 0, 0, size * .78f).Floating());
        return found ? disc.Grows(1.25f, .1f + i * .2f, .2f).Grows(1, .35f + i * .2f, .2f) : disc;
    }));

    public Node V8() => SpellThem(
        (Taught("rough", "Rough! Ouch, says the hand.", "Grandpa's chin feels like this."), "ae"),
        (Taught("smell", "Smell! And what's for dinner?", "What does your nose do?"), "ai"),
        (Taught("touch", "Touch! Tickle, tickle.", "What do your fingers do?"), "ek")).AndThere(
        View(Place.Kitchen, 1.9f, Mood.Day, Friend("grandpa", 160, Pose.Hold, 1.7f, -520, "🪒").Feels(Feeling.Laughs), Friend("mouse", -480, Pose.Point, 1.7f, -400).Feels(Feeling.Surprised)),
        View(Place.Garden, 1.6f, Mood.Day, Friend("fox", -330, Pose.Nose, 1.5f, -420).FacingRight(), Pic("🌹", 160, 0, 560).Floating(), Friend("🐝", 230, Pose.Cheer, .6f, 260).Comes(.3f)),
        View(Place.Meadow, 1.6f, Mood.Day, Friend("mouse", -330, Pose.Point, 1.7f, -400).FacingRight(), Friend("🐌", 240, Pose.Cheer, 1.2f, -390).Wobbles(5, .2f).Wobbles(5, .8f))).Coloured("#F2C27E", "#7A4A2B");
}
