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
        // A soft cloth that goes round the head; its knot is behind, and one sees its ends.
        Sprite.Paint(Scarf, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 446 262 Q 500 270 508 350 Q 486 340 470 352 Q 462 310 436 290 Z M 440 276 Q 470 320 462 402 Q 440 384 420 392 Q 426 330 418 292 Z", "#E0506A", "#A92C48");
            Drawn.Fill(canvas, "M 62 214 Q 90 176 256 186 Q 424 176 456 214 Q 470 252 452 292 Q 400 340 256 340 Q 112 340 64 292 Q 48 252 62 214 Z", "#FF9AAA", "#E8607A");
            Drawn.Fill(canvas, "M 62 214 Q 76 196 112 190 Q 84 250 118 322 Q 80 308 64 292 Q 48 252 62 214 Z M 456 214 Q 442 196 406 190 Q 434 250 400 322 Q 438 308 452 292 Q 470 252 456 214 Z", "#C93A5560", "#A92C4870");
            Drawn.Line(canvas, "M 70 232 Q 250 226 452 240 M 72 274 Q 250 300 450 262 M 130 312 Q 280 324 440 274", "#B8324E58", 8);
            Drawn.Line(canvas, "M 130 204 Q 220 198 320 202", "#FFD3DA90", 12);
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
        Friend(who, x, pose, size, y, holds).Behind(Pic(Scarf, 0, 0, 100), -.03f, 1.06f);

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
            ("owl", "With this sense I can see you even at night.", At(Place.Forest, Mood.Night, Glowing("🌕", 560, 280, 330), Friend("owl", 40, Pose.Stand, 1.7f, -420))),
            ("rabbit happy", "With mine I can hear a carrot grow.",
                At(Place.Garden, Mood.Day, Friend("rabbit", -240, Pose.Listen, 1.45f, -400), Pic("🥕", 430, -420, 560).Moves(430, -90, .4f, 2.4f).Floating(), Oval(430, -390, 560, 190, "#8A5F3C", "#5E3B27"))),
            ("fox hungry", "My nose finds lunch two streets away.",
                At(Place.Street, Mood.Day, Friend("fox", -330, Pose.Nose, 1.55f, -420).FacingRight(), Pic("smoke", 260, 110, 480).Turned(-60), Pic("🍕", 760, -200, 330))),
            ("bear yummy", "My tongue says sweet, sour, salty or bitter.",
                At(Place.Kitchen, Mood.Day,
                [
                    Friend("bear", -360, Pose.Eat, 1.6f, -560, "🍭"),
                    TableEdge(-210),
                    .. new[] { "🍋", "🧂", "☕" }.Select((taste, i) => Pic(taste, 130 + i * 300, -90, 290).Comes(.6f + i * .5f)),
                ])),
            ("mouse scared", "I touch things in the dark. Soft … warm … cat!",
                At(Place.LivingRoom, Mood.Night, Friend("🐈", 400, Pose.Sleep, 2.1f, -370), Friend("mouse", -330, Pose.Point, 1.7f, -400).FacingRight())),
        ];
        (string Line, string Answer, Node[] Seen)[] asked =
        [
            ("Who tells us that there's pizza, before we see it?", "nose",
                At(Place.Room, Mood.Evening, Pic("🚪", 560, -20, 860), Pic("smoke", 240, 130, 460).Turned(-80), Friend("fox", -300, Pose.Think, 1.5f, -400).FacingRight())),
            ("The lemon is yellow. But who says \"sour\"?", "tongue",
                At(Place.Market, Mood.Day, Friend("panda", -160, Pose.Eat, 1.75f, -560, "🍋").Feels(Feeling.Sour), Pic("🍋", 610, -180, 480))),
            ("It's dark. How does Mouse find the door?", "hand",
                At(Place.Bedroom, Mood.Night, Pic("🚪", 560, -20, 860), Friend("mouse", -420, Pose.Point, 1.7f, -400).FacingRight().Walks(120, 1))),
            ("The phone rings in another room.", "ear",
                At(Place.LivingRoom, Mood.Day, Friend("jun", -230, Pose.Read, 1.4f, -400),
                    Group("other room", 640, 0, 640, 1200, new Mask(), Landscape(new(Place.Kitchen, Mood.Evening), 1.3f, -200, 60), TableEdge(-160),
                        Pic("☎️", 0, 0, 400).Turns(10, .3f, .2f).Turns(-10, .6f, .2f).Turns(10, .9f, .2f).Turns(0, 1.2f, .2f)),
                    Box(310, 0, 50, 1200, 0, "#F6E7D2", "#D9BD98"))),
            ("Which sense needs light?", "eye", At(Place.CampSite, Mood.Night, Glow(420, 60, 1100), Friend("pip", -60, Pose.Hold, 1.75f, -480, "🔦").FacingRight(), Friend("🦉", 640, Pose.Stand, .9f, -380))),
        ];
        var part = new C11_L14_V2 { introSectionCount = told.Length - 1, answerList = [.. asked.Select(a => a.Answer)], rightAudio = "fx:right" };
        Tell(part, [.. told.Select(t => (t.Who, t.Line)), .. asked.Select(a => ("owl", a.Line))]);
        // They hang at the side, so that one sees who shows what each is for.
        part.m_TabList = [.. senses.Select((sense, i) => Group(sense.Name,
            -852, 320 - i * 146, 140, 140,
            new Shape { Color = Color.Clear },
            RightMark(140, 140),
            Oval(0, 0, 136, 136, "#FFFDF5", "#F3E3C0").Edged(6, "#F2C14E"),
            Pic(sense.Picture, 0, 0, 108).Floating(),
            WrongSign(80)).Calls(part.buttonCallBack))];
        part.pos = Group("near", 0, 0, 0, 0);
        var room = new Node("room")
        {
            With =
            {
                new Mask(),
                Shots.ByLine(0, [.. told.Select(t => t.Seen), .. asked.Select(a => a.Seen)]),
                Box(-852, 28, 172, 760, 70, "#D9A06B", "#9A6A45"),
                Group("tabs", 0, 0, 0, 0, part.m_TabList),
            },
        }.Fill();
        // It is small at first, and as large as the stage when one has come near.
        room.Zoom = 1 / (1 + C11_L14_V2.Near);
        return On(Place.Museum, Scene(part, room, part.pos)).In(Mood.Evening);

        static Node[] At(Place place, Mood hour, params IEnumerable<Node> seen) => [Landscape(new(place, hour), 1.3f, 0, 60), .. seen];
    }

    // Where Bear and Panda have them who show their hands, as shares of their height, and where the words stand that belong to them.
    static readonly (string Sense, float X, float Up, float Width, float Height, Vector2 Word)[] Senses =
    [
        ("eye", -.078f, .718f, .28f, .115f, new(-640, 330)),
        ("ear", .155f, .88f, .17f, .17f, new(560, 430)),
        ("nose", -.1f, .655f, .1f, .08f, new(-640, 190)),
        ("tongue", -.08f, .582f, .16f, .09f, new(-640, 50)),
        ("hand", .315f, .57f, .18f, .18f, new(700, 20)),
    ];

    // All five light up on him, and go with his head.
    static Node WithSenses(string who, float x, float y, float size, Func<Node, int, Node> lights)
    {
        var friend = Friend(who, x, Pose.Shrug, size, y).Feels(Feeling.Happy);
        var tall = friend.Height;
        Node[] rings = [.. Senses.Select((sense, i) => lights(Group(sense.Sense, sense.X * tall, (sense.Up - .5f) * tall, 0, 0,
            sense.Sense == "eye" ? [Ring(-.084f, sense.Height, sense.Height), Ring(.084f, sense.Height, sense.Height)] : [Ring(0, sense.Width, sense.Height)]), i))];
        friend.Add(Group("on the head", 0, 0, 0, 0, [new OnHead(), .. rings[..^1]]));
        friend.Add(rings[^1]);
        return friend;

        Node Ring(float x, float width, float height) => Oval(x * tall, 0, width * tall, height * tall, "#FFE89A28").Edged(11, "#FFC93C");
    }

    static Node Five(string who, float x, float size, bool found = false) => WithSenses(who, x, -410, size,
        (ring, i) => found ? ring.Grows(1.3f, .1f + i * .2f, .2f).Grows(1, .35f + i * .2f, .2f) : ring.Comes(.2f + i * .3f));

    // A thing comes to the ear or the nose itself, and fills the stage.
    static Node Tried(string word, Place place, Mood hour, params IEnumerable<Node> seen) => Later(Group(word, 0, 0, World.Width, World.Height,
        [Landscape(new(place, hour), 1.6f, 0, 90), .. seen, Group("word", 640, 330, 0, 0, new PopUp(), Plank(0, 0, 480, 130), Text(word, 84, 0, 0, 460, weight: 800))]));

    // A table with a dotted cloth, on which one looks down a little.
    static Node Laid(float y, Color cloth) => AsOne([TableEdge(y, cloth), .. new[] { 0, 1, 2, 3 }.SelectMany(row =>
        SideBySide(11, 170 + row * 22).Select(x => Oval(x + row % 2 * 90, y - 55 - row * 74 - row * row * 6, 44 + row * 10, 18 + row * 6, "#FFFFFF70")))]);

    // A thing to drag that lies there itself.
    static Node Thing<T>(string name, Sprite picture, int number, float x, float y, float size) where T : Item, new() => Group(name, x, y, size, size,
        new Shape { Color = Color.Clear },
        new T { itemType = (Item.ItemType)(number + 1) },
        Pic(picture, 0, 0, size),
        WrongSign(size * .6f));

    public Node V3()
    {
        var snoring = Doing("bear", Pose.SleepInBed);
        var first = new C11_L14_V3_Next { RightText = "Five things, five senses!", rightAudio = Spoken("Five things, five senses!") };
        var second = new C11_L14_V3
        {
            RightText = "Thank you. Please take the sock away!",
            rightAudio = Spoken("Thank you. Please take the sock away!"),
        };
        return InStages(
            Stage(first, Place.Party, "#FFB9C8", "owl", "bear",
                [("tongue", "sour"), ("ear", "loud"), ("eye", "colourful"), ("nose", "sweet"), ("hand", "cold")],
                ["Which sense knows it best?", "Good! And the next one?", "You know your senses.", "Two more things!", "And the last one?"],
                ("lemon", "🍋", Tried("sour", Place.Kitchen, Mood.Day, Tries("bear", -120, Pose.Eat, Feeling.Sour, "🍋"))),
                ("bell", "🔔", Tried("loud", Place.SchoolYard, Mood.Day, Tries("bear", -330, Pose.Ears, Feeling.Scared), Pic("🔔", 200, 20, 560).Floating().Wobbles(20, .1f).Wobbles(20, .9f))),
                ("rainbow", "🌈", Tried("colourful", Place.Hills, Mood.Day, Rainbow(-20, -220, 640), Tries("bear", -420, Pose.Cheer, Feeling.Happy))),
                ("rose", "🌹", Tried("sweet", Place.Garden, Mood.Evening, Tries("bear", -260, Pose.Nose, Feeling.Happy), Pic("🌹", 130, -60, 640).Floating())),
                ("ice", "🧊", Tried("cold", Place.Snow, Mood.Day, Tries("bear", -120, Pose.Hold, Feeling.Scared, "🧊").Trembles(), Pic("❄️", -620, 60, 260).Floating(), Pic("❄️", 440, -60, 330).Floating()))),
            Stage(second, Place.Garden, "#B5DDB0", "fox", "panda",
                [("tongue", "bitter"), ("ear", "noisy"), ("eye", "bright"), ("nose", "smelly"), ("hand", "sticky")],
                ["Drink the coffee, and touch the honey! And the others?", "Right! Here you are.", "Good! Which sense is next?", "Two more, please!", "Only one is left."],
                ("coffee", "☕", Tried("bitter", Place.Street, Mood.Day, Tries("panda", -120, Pose.Drink, Feeling.Yucky, "☕"))),
                ("snoring bear", snoring, Tried("noisy", Place.Bedroom, Mood.Night, Pic(snoring, 330, -150, 900), Tries("panda", -480, Pose.Ears, Feeling.Angry), Pic("💤", 60, 260, 300).Floating().Wobbles(9, .2f).Wobbles(9, 1))),
                ("star", "⭐", Tried("bright", Place.CampSite, Mood.Night, Glow(180, 60, 1200), Pic("⭐", 180, 20, 620).Floating(), Tries("panda", -420, Pose.Eyes, Feeling.Happy))),
                ("old sock", "🧦", Tried("smelly", Place.Bathroom, Mood.Day, Tries("panda", -330, Pose.Nose, Feeling.Yucky), Pic("🧦", 160, -70, 680).Wobbles(4, .2f).Wobbles(4, 1))),
                ("honey", "🍯", Tried("sticky", Place.Forest, Mood.Day, Tries("panda", -120, Pose.Hold, Feeling.Surprised, "🍯"), Pic("🐝", 360, 60, 260).Floating()))));

        static Node Tries(string who, float x, Pose pose, Feeling feeling, Sprite? with = null) => Friend(who, x, pose, 1.5f, -430, with).Feels(feeling);

        // Each thing lies on the table, and goes to the ear, the nose or wherever one knows it best.
        static Node Stage(IntroDragPart part, Place place, Color cloth, string voice, string who, (string Sense, string Word)[] knows, string[] lines, params (string Name, Sprite Picture, Node Tried)[] things)
        {
            part.voice = voice;
            part.problems = [.. lines.Select(line => voice.Asks(line, ""))];
            Node[] lie = [.. things.Zip(SideBySide(5, 370)).Select((t, i) => Thing<C11_L14_V3_Item>(t.First.Name, t.First.Picture, i, t.Second, -250, 250))],
                tried = [.. things.Select(thing => thing.Tried)];
            var friend = WithSenses(who, 0, -660, 1.8f, (ring, _) => ring);
            var places = knows.Select((known, i) =>
            {
                var sense = Senses.First(sense => sense.Sense == known.Sense);
                var at = new Vector2(sense.X, sense.Up) * friend.Height + friend.Position;
                return Group(known.Sense, at.X, at.Y, Math.Max(200, sense.Width * friend.Height), Math.Max(150, sense.Height * friend.Height), new Slot { acceptedItemType = (Item.ItemType)(i + 1) },
                    Later("text", Group("word", sense.Word.X - at.X, sense.Word.Y - at.Y, 0, 0, new PopUp(), Plank(0, 0, 320, 96), Text(known.Word, 62, 0, 0, 300, weight: 800))));
            });
            return On(place, Scene(part, Group("excercise", 0, 0, World.Width, World.Height,
                [new TriedAtOnce { things = lie, tried = tried }, friend, Laid(-180, cloth), .. places, .. lie, .. tried])));
        }
    }

    public Node V4()
    {
        Node Fox(Pose pose, Feeling feeling, Sprite? holds = null) => Guesser("fox", 0, pose, 1.2f, -330, holds).Feels(feeling);
        // Grandma and Pip see what he has got.
        static Node Beside(Pose grandma, Feeling hers, Pose pip, Feeling his, Sprite? cup = null) =>
            AsOne(Friend("grandma", -600, grandma, 1.15f, -400, cup).Feels(hers), Friend("pip", 640, pip, 1.15f, -400).Feels(his));
        (string Name, Sprite Picture, float X, float Y, string Line, string Hint, Node[] Then)[] things =
        [
            ("stone", "🪨", -560, -250, "It feels rough, and it's heavy.", "Rough is like Grandpa's chin.",
                [Beside(Pose.Push, Feeling.Effort, Pose.Ears, Feeling.Scared), Fox(Pose.Hold, Feeling.Effort, "🪨"), Pic("💦", 250, 220, 170)]),
            ("egg", "🥚", 320, -250, "It feels smooth, and it breaks.", "Careful: one fall, and it's an omelette!",
                [Beside(Pose.Head, Feeling.Surprised, Pose.Laugh, Feeling.Laughs), Fox(Pose.Shoulders, Feeling.Surprised), Pic("🍳", 0, 330, 300)]),
            ("honey", "🍯", 830, -250, "Your fingers stay together! What's so sticky?", "Bees make it.",
                [Beside(Pose.Laugh, Feeling.Laughs, Pose.Eyes, Feeling.Scared), Fox(Pose.Hold, Feeling.Yummy, "🍯"), Pic("🐝", -260, 260, 150).Moves(260, 200, .2f, 1.4f), Pic("🐝", 300, 60, 130).Moves(-280, 60, .2f, 1.6f)]),
            ("coffee", "☕", -830, -250, "It tastes bitter, but Dad loves it.", "He drinks it in the morning.",
                [Beside(Pose.Drink, Feeling.Happy, Pose.Mouth, Feeling.Yucky, "☕"), Fox(Pose.Drink, Feeling.Yucky, "☕")]),
            ("feather", "🪶", 580, -240, "It's so light that you can hardly feel it.", "Pip has lost it.",
                [Beside(Pose.Clap, Feeling.Laughs, Pose.Sneeze, Feeling.Surprised), Fox(Pose.Laugh, Feeling.Laughs), Pic("🪶", 230, 60, 230).Wobbles(24, .1f).Wobbles(24, .9f)]),
            ("soap", "rose-soap", -300, -250, "It smells sweet, but please don't eat it!", "You find it in the bathroom.",
                [Beside(Pose.Shoulders, Feeling.Angry, Pose.Cheer, Feeling.Happy), Fox(Pose.Mouth, Feeling.Surprised), Pic("🫧", 160, 100, 230).Moves(330, 400, .1f, 1.8f), Pic("🫧", -120, 100, 190).Moves(-330, 400, .5f, 1.8f)]),
        ];
        var part = new C11_L14_V4
        {
            isDefaultWrongAudio = false,
            answerTypeList = [.. things.Select((_, i) => (Item.ItemType)(i + 1))],
            problems = [.. things.Select(t => Ask(t.Line, t.Name, t.Hint))],
        };
        // Whatever Fox gets into his hands, he forgets the last thing.
        var now = AsOne(Beside(Pose.PointUp, Feeling.Happy, Pose.Hush, Feeling.Happy), Fox(Pose.Beg, Feeling.Happy));
        List<Node> hands = [now];
        foreach (var (i, thing) in things.Index())
        {
            var next = Later("text", AsOne([new ComesAlive { Waits = now }, .. thing.Then]));
            hands.Add(Group(thing.Name, 0, 0, 520, 700, new Slot { acceptedItemType = (Item.ItemType)(i + 1) }, next));
            now = next;
        }
        return On(Place.LivingRoom, Scene(part, Group("excercise", 0, 0, World.Width, World.Height,
        [
            .. hands,
            Laid(-160, "#F7C58F"),
            .. things.Select((t, i) => Thing<C11_L14_V4_Item>(t.Name, t.Picture, i, t.X, t.Y, 250)),
        ]))).In(Mood.Evening);
    }

    public Node V8() => SpellThem(
        (Taught("rough", "Rough! Ouch, says the hand.", "Grandpa's chin feels like this."), "ae"),
        (Taught("smell", "Smell! And what's for dinner?", "What does your nose do?"), "ai"),
        (Taught("touch", "Touch! Tickle, tickle.", "What do your fingers do?"), "ek")).AndThere(
        (WithLetters(Place.Kitchen, Friend("grandpa", 190, Pose.Stand, 1.75f, -560).Feels(Feeling.Laughs), Friend("panda", -420, Pose.Point, 1.5f, -660).FacingRight(), Laid(-170, "#A9D3EA")), Spelled(0),
            View(Place.Kitchen, 1.9f, Mood.Day, Friend("grandpa", 160, Pose.Hold, 1.7f, -520, "🪒").Feels(Feeling.Laughs), Friend("mouse", -480, Pose.Point, 1.7f, -400).Feels(Feeling.Surprised))),
        (WithLetters(Place.Garden, Friend("grandma", -680, Pose.Think, .88f, BehindLetters)), Spelled(60, Friend("fox", -170, Pose.Bow, 1, 0).FacingRight(), Pic("🌹", 270, 200, 420).Floating()),
            View(Place.Garden, 1.6f, Mood.Day, Friend("fox", -330, Pose.Nose, 1.5f, -420).FacingRight(), Pic("🌹", 160, 0, 560).Floating(), Friend("🐝", 230, Pose.Cheer, .6f, 260).Comes(.3f))),
        (WithLetters(Place.Meadow, Friend("owl", 700, Pose.Think, 1, BehindLetters)), Spelled(-200, Friend("mouse", -190, Pose.Point, 1.35f, 0).FacingRight(), Friend("🐌", 210, Pose.Cheer, .9f, 0)),
            View(Place.Meadow, 1.6f, Mood.Day, Friend("mouse", -330, Pose.Point, 1.7f, -400).FacingRight(), Friend("🐌", 240, Pose.Cheer, 1.2f, -390).Wobbles(5, .2f).Wobbles(5, .8f)))).Coloured("#F2C27E", "#7A4A2B");
}
