using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Everybody in the band wants the only drum. When they all have it, the neighbours come, and they bring pans.</summary>
public sealed partial class C7_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who plays the drum?", "🥁");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Theatre,
        Place.Park,
        Place.Street,
        Place.Street,
        Place.Museum,
        Place.Room,
        Place.Party,
    ];

    public override string[] Hosts => ["zarir", "mei", "owl", "bear", "rabbit", "panda", "pip", "mouse"];

    public override Word[] Words =>
    [
        new("banjo", Banjo, "It looks like a frying pan with strings.", "It's round, and you hold it like a guitar. Plink, plonk!"),
        new("maracas", Maracas, "Shake them! There are seeds inside.", "Chick-a-chick! They always come in twos."),
        new("accordion", Accordion, "It breathes in, and it breathes out.", "It's heavy, and it has keys and a lot of air."),
        new("practise", Practise, "Today three wrong notes, tomorrow two.", "Mei wants to play without mistakes. What must she do?"),
        new("neighbours", Neighbours, "There's only a wall between us.", "Who knocks when Bear drums at midnight?"),
    ];

    public override Phrase[] Phrases => ["Do you play the banjo?", "She practises the violin every day."];

    public override Phrase[] Tale => ["The friends start a band, but all of them want the drum.", "So they play it together, and a window breaks."];

    const string Banjo = "🪕", Maracas = "🪇", Accordion = "🪗", Practise = "Mei practises", Neighbours = "the neighbours";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Practise, 512, () => Group("", 0, 0, 620, 620,
            Pic("music-stand", -190, -70, 430),
            Friend("mei", 110, Pose.PlayTheViolin, 1.15f, -300)));
        Sprite.Paint(Neighbours, 512, () => Group("", 0, 0, 620, 620,
            Flat("wall", 0, 0, 610, 560, "#F0A878", 50),
            Flat("roof", 0, 265, 620, 70, "#C8553D", 30),
            Window("grandma", -150, 0, 250, 400),
            Window("grandpa", 150, 0, 250, 400)));
    }

    // Somebody leans out.
    static Node Window(string who, float x, float y, float width, float height, Pose pose = Pose.Wave) =>
        Window(Friend(who, 0, pose, height / 430, -height * .78f), x, y, width, height);

    static Node Window(Node inside, float x, float y, float width, float height) => Group("window", x, y, width, height,
        Flat("frame", 0, 0, width + 24, height + 24, Color.White, 30),
        Group("inside", 0, 0, width, height,
            new Mask { Radius = 20 },
            Flat("room", 0, 0, width, height, "#FFE58A", 20),
            inside),
        Flat("sill", 0, -height / 2 - 12, width + 50, 34, "#C8553D", 12));

    static Node Drum(float x, float size) => Pic("🥁", x, Ground + size * .38f, size);

    static Node WithAccordion(float x, float size = 1.05f) => Friend("panda", x, Pose.Carry, size, holds: Accordion);

    static Node WithSticks(string who, float x, float size = 1, float y = Ground) => Friend(who, x, Pose.Cheer, size, y, "🥢");

    public Node V1() => Story(
        ([("zarir", "We are a band! Who's playing what?")],
            Page(Place.LivingRoom,
                Friend("zarir", -800, Pose.Shout, .85f),
                Friend("fox", -280, Pose.Pull, 1).AtIt().FacingRight(),
                Friend("bear", 360, Pose.Pull, 1).AtIt(),
                Friend("panda", 820, Pose.Ears, .75f),
                Drum(40, 400),
                Friend("mouse", 40, Pose.Jump, .6f, 0).Meant())),
        ([("fox", "I want the drum!"), ("bear", "No, I want the drum!")],
            Page(Place.LivingRoom,
                Friend("fox", -470, Pose.Point, 1.1f).FacingRight().Does(Pose.Pull, 1.6f),
                Friend("bear", 470, Pose.Stand, 1.1f).Does(Pose.Point, 1.6f).Feels(Feeling.Angry, 1.6f),
                Drum(0, 480))),
        ([("zarir", "Do you play the banjo, Fox?"), ("fox", "Yes. But a drum is louder!")],
            Page(Place.LivingRoom,
                Friend("zarir", -480, Pose.Hold, 1.05f, holds: Banjo).Does(Pose.Clap, 2.2f),
                Friend("fox", 330, Pose.Stand, 1.15f).Does(Pose.PlayTheGuitar, 2.2f).Gets(Banjo, 2.2f),
                Drum(760, 260))),
        ([("panda", "Help! The accordion is biting me!")],
            Page(Place.LivingRoom,
                WithAccordion(0, 1.3f).Feels(Feeling.Scared).Turns(8, .4f, .3f).Turns(-8, 1, .3f).Turns(0, 1.6f, .3f),
                Says("Honk!", 440, 210, 400).Comes(.8f),
                Friend("pip", 720, Pose.Ears),
                Friend("rabbit", -640, Pose.Ears))),
        ([("mouse", "The maracas are bigger than me. Can I have the drum?")],
            Page(Place.LivingRoom,
                Pic(Maracas, 160, 0, 760).Wobbles(6, 1).Wobbles(6, 2.2f),
                Friend("mouse", -330, Pose.Push, .75f).AtIt().FacingRight().Feels(Feeling.Effort),
                Friend("zarir", 760, Pose.Stand).Feels(Feeling.Surprised))),
        ([("mei", "I practise every day.")],
            Page(Place.LivingRoom,
                Pic("music-stand", -260, -110, 430),
                Friend("mei", 30, Pose.PlayTheViolin, 1.25f),
                Pic("🎵", -120, 250, 120).Moves(-560, 330, .2f, 3),
                Pic("🎶", 200, 290, 130).Moves(640, 340, .5f, 3),
                Friend("fox", -720, Pose.Listen).FacingRight(),
                Friend("bear", 600, Pose.Listen))),
        ([("rabbit", "She practises the violin every day. We never practise."), ("fox", "You don't practise a drum. You hit it!")],
            Page(Place.LivingRoom,
                Together("rabbit", Pose.Whisper, "fox", -200, 1.15f).Leaves(3.9f),
                Friend("rabbit", -330, Pose.Ears, 1.15f).Appears(3.9f),
                Friend("fox", 60, Pose.Jump, 1.15f).Appears(3.9f),
                Drum(560, 420))),
        ([("zarir", "All right! Let's all play the drum. One, two, three!")],
            Page(Place.LivingRoom,
                Friend("zarir", -790, Pose.Shout, 1.1f),
                WithSticks("bear", -500),
                WithSticks("panda", -220),
                WithSticks("fox", 330),
                WithSticks("rabbit", 610),
                Drum(50, 460),
                WithSticks("mouse", 50, 1.1f, 0))),
        ([("bear", "Oh! Was that us?")],
            Page(Place.LivingRoom,
            [
                Flat("frame", -430, 190, 430, 460, Color.White, 30),
                Flat("sky", -430, 190, 380, 410, "#9BD8FF", 16),
                Pic("💥", -430, 190, 460).Comes(.2f),
                .. new[] { (-640, -200), (-500, -260), (-330, -230), (-210, -150) }.Select((at, i) =>
                    Flat("glass", -430 + i * 30, 150, 60, 80, "#D8F2FF", 8)
                        .Comes(.2f)
                        .Moves(at.Item1, at.Item2, .2f, .7f)
                        .Turns(120 + i * 70, .2f, .7f)),
                Pic("🪴", 500, 260, 220).Turns(20, .3f, .3f).Moves(560, -250, .6f, .7f).Turns(100, .6f, .7f),
                Flat("shelf", 480, 150, 400, 30, "#B97B4B", 8),
                Friend("bear", 160, Pose.Stand, 1.2f, holds: "🥢").Feels(Feeling.Shy),
            ])),
        ([("grandma", "Who's making this noise?")],
            Page(Place.LivingRoom,
                Box(-600, 40, 640, 800, 20, "#B97B4B", "#8A5A3C"), Box(-600, 20, 560, 740, 8, "#8FD6FF", "#DDF5FF"), Pic("🌳", -760, -60, 330), Box(-600, -290, 560, 120, 6, "#8ADB70", "#57B55A"),
                Friend("grandma", -480, Pose.Shout, .95f).Feels(Feeling.Angry),
                Friend("grandpa", -720, Pose.Stand, .95f),
                Friend("fox", 420, Pose.Stand, 1.1f, -230).InAHole().Feels(Feeling.Scared).Moves(420, -330, 1.4f, .5f),
                Drum(420, 520),
                Friend("bear", 790, Pose.Point).Feels(Feeling.Shy))),
        ([("grandpa", "We are the neighbours. Do you need a pan and two spoons?")],
            Page(Place.Street,
                Friend("grandpa", -560, Pose.Hold, 1.05f, holds: "frying-pan"),
                Friend("grandma", -230, Pose.Hold, 1.05f, holds: "🥄"),
                Friend("👮🏻", 90, holds: "🎺"),
                Friend("👩🏻‍🍳", 390, holds: "🍲"),
                Friend("🧔🏻‍♂️", 690, holds: "🔔"))),
        ([("zarir", "The whole street is a band!"), ("mouse", "Achoo!")],
            Page(Place.Street,
                new Confetti(),
                Friend("zarir", -620, Pose.PlayTheGuitar, holds: Banjo),
                Friend("grandpa", -330, holds: "frying-pan"),
                WithAccordion(0),
                Friend("bear", 330, Pose.Drum),
                Friend("mouse", 700, Pose.Dance, 1.6f, holds: Maracas).Does(Pose.Sneeze, 2.2f),
                Pic("💥", 560, 320, 330).Comes(3))));

    public Node V2() => NameThem(Words, tells: true, housed: false).OnceNamed(Podiums(5),
        Up("fox", Pose.PlayTheGuitar, holds: Banjo),
        Up("mouse", Pose.Dance, size: .7f, holds: Maracas),
        Up("panda", Pose.Carry, holds: Accordion).Wobbles(8, .2f).Wobbles(8, .9f),
        AsOne(Pic("music-stand", -90, -10, 200), Up("mei", Pose.PlayTheViolin, 50)),
        AsOne(Up("grandma", Pose.Dance, -75, .46f), Up("grandpa", Pose.Clap, 80, .46f)));

    // Two play on the stage, and their instruments are tapped in the same order.
    public Node V3()
    {
        (string Name, Sprite Picture)[] instruments =
        [
            ("drum", "🥁"),
            ("guitar", "🎸"),
            ("violin", "🎻"),
            ("piano", "🎹"),
            ("trumpet", "🎺"),
            ("banjo", PictureOf("banjo")),
            ("maracas", PictureOf("maracas")),
            ("accordion", PictureOf("accordion")),
        ];
        (string Line, string Answer, string Offers, string Reply, string Wrong, (string Who, string Line)[] Before, Node[] Stage)[] pages =
        [
            ("Who plays first, and who plays next?", "", "", "", "", [("owl", "Good evening! Open your ears.")],
                [OnStage("owl", 0, Pose.Bow), Pic("music-stand", 330, 10, 330), Pic("🎶", -420, 260, 190)]),
            ("Tap the two. The loud one comes first!", "drum,violin", "trumpet,violin,maracas,drum", "What a nice pair.", "Boom came first.",
                [("bear", "Me first! Boom, boom!"), ("mei", "And now a little song.")],
                [OnStage("bear", -290, Pose.Drum), OnStage("mei", 290).Does(Pose.PlayTheViolin, 2.4f)]),
            ("Six strings, then black and white keys.", "guitar,piano", "piano,drum,guitar,accordion", "The moon is listening, too.", "Fox is always first.",
                [("fox", "Listen to me!"), ("owl", "And then to me.")],
                [OnStage("fox", -290, Pose.PlayTheGuitar), OnStage("owl", 290).Does(Pose.PlayThePiano, 1.8f), Pic("🌙", 0, 360, 160)]),
            ("What do Mouse and Panda have?", "maracas,accordion", "violin,accordion,trumpet,maracas", "Shake, shake, honk!", "You can shake the first one.",
                [("mouse", "First I shake them."), ("panda", "Then I pull and push.")],
                [OnStage("mouse", -290, Pose.Dance, 1.4f, Maracas), OnStage("panda", 290, Pose.Carry, 1, Accordion)]),
            ("Now I'm speaking backwards!", "", "", "", "", [("zarir", "That's too easy.")],
                [Headstand()]),
            ("Careful! Which two, and in which order?", "trumpet,banjo", "banjo,piano,trumpet,drum", "You can't trick these ears.", "\"Last\" means: not now!",
                [("zarir", "The banjo is last. The trumpet begins.")],
                [Headstand()]),
            ("What plays before, and what after?", "violin,drum", "drum,maracas,violin,accordion", "Shh … and boom!", "The drum must wait.",
                [("rabbit", "Before the drum we hear the violin.")],
                [OnStage("rabbit", 0, Pose.Point, 1.1f), Pic("music-stand", -330, 10, 330)]),
        ];
        int Of(string name) => Array.FindIndex(instruments, i => i.Name == name);
        var part = new C7_L07_V3 { needRepeatQuizQuestion = true, wrongSign = WrongSign(140) };
        part.problems = [.. pages.Select(p =>
        {
            var question = Ask(p.Line, p.Answer == "" ? "" : string.Join(',', p.Answer.Split(',').Select(Of)), p.Wrong == "" ? null : p.Wrong);
            return p.Reply == "" ? question : question.Reply(p.Reply);
        })];
        part.problems[4] = "zarir".Asks(pages[4].Line, "");
        part.introContents = [.. pages.SelectMany((p, i) => p.Before.Select(said => new IntroContents
        {
            idx = i,
            content = said.Line,
            clip = Spoken(said.Line, said.Who),
        }))];
        part.itemsList = [.. pages.Select((p, i) => i == 0 ? Group("page", 0, 0, 0, 0, p.Stage) : Later(Group("page", 0, 0, 0, 0, p.Stage)))];
        part.btnsList = [.. instruments.Select(instrument => Panel(instrument.Name, 0, -262, 330, 200, Color.White,
            RightMark(330, 200),
            Pic(instrument.Picture, 0, 0, 190),
            WrongSign(140))).Select((card, i) => card.Calls(part.ClickItem, i))];
        // Four of them lie there at a time.
        part.offers = [.. pages.Select(p => p.Offers.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(Of).ToArray())];
        part.btnPanel = Later(Group("instruments", 0, 0, 0, 0, part.btnsList));
        return On(Place.Park, Scene(part,
        [
            Flat("stage", 0, -215, 1180, 260, "#B9774A", 24),
            Flat("edge", 0, -90, 1220, 44, "#E0A26E", 16),
            .. SideBySide(10, 118).Select((x, i) => Pill("lamp", x, -128, 30, 30, i % 2 == 0 ? "#FFE58A" : "#FF8FB8")),
            .. part.itemsList,
            part.btnPanel,
            part.wrongSign,
        ])).In(Mood.Evening);

        static Node Headstand()
        {
            var zarir = OnStage("zarir", 0, Pose.Cheer).At(0, 400);
            zarir.Angle = 180;
            return zarir;
        }

        static Node OnStage(string who, float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null) =>
            Friend(who, x, pose, size * .82f, -95, holds);
    }

    // The neighbours' house: behind each window somebody waits with an instrument, and plays it when the child has found it.
    public Node V4()
    {
        static Node Home(string name, float x, float y, float width, Node waits, Node plays) => Spot(name, x, y, width + 30, 320,
            Window(waits, x, y, width, 290),
            Window(plays, x, y, width, 290),
            Pic("🎶", x - 40, y + 40, 110).Moves(x - 110, y + 210, 0, 1.4f).Grows(1.5f, 0, 1.4f).Leaves(1.6f),
            Pic("🎵", x + 60, y + 40, 90).Moves(x + 130, y + 200, .4f, 1.4f).Grows(1.5f, .4f, 1.4f).Leaves(2));
        static Node In(string who, Pose pose, Sprite? holds = null, float x = 0, float size = .7f) => Friend(who, x, pose, size, -280, holds);
        return new CardQuizPart().LooksFor(Place.Street,
            [
                Box(230, 20, 1380, 800, 30, "#F4B98C", "#E08F62"),
                Box(230, 415, 1450, 60, 20, "#C8553D", "#9E3F2C"),
                Host(),
            ],
            [
                Home("banjo", -190, 200, 300, In("fox", Pose.Hold, Banjo), In("fox", Pose.PlayTheGuitar, Banjo)),
                Home("practise", 230, 200, 400,
                    AsOne(Pic("music-stand", -120, -50, 220), In("mei", Pose.Stand, x: 40), Pic("🎻", 140, -70, 120)),
                    AsOne(Pic("music-stand", -120, -50, 220), In("mei", Pose.PlayTheViolin, x: 50))),
                Home("accordion", 650, 200, 300,
                    In("panda", Pose.Carry, Accordion),
                    In("panda", Pose.Carry, Accordion).Wobbles(8, 0).Wobbles(8, .6f).Wobbles(8, 1.2f)),
                Home("maracas", -90, -170, 400,
                    AsOne(Pic(Maracas, -90, -60, 190), In("mouse", Pose.Stand, x: 90, size: 1)),
                    In("mouse", Pose.Dance, Maracas, size: 1.1f)),
                Home("neighbours", 500, -170, 620,
                    AsOne(In("grandma", Pose.Stand, x: -150), In("grandpa", Pose.Stand, x: 150)),
                    AsOne(In("grandma", Pose.Dance, x: -150), In("grandpa", Pose.Hold, "frying-pan", 150))),
            ],
            [.. Words.Select(w => (w.Question, w.Text))])
            .Answering("bear",
                ("banjo", "Yes! Fox has a banjo with five strings."),
                ("maracas", "Two maracas, two hands, and off we dance!"),
                ("accordion", "Panda wears it like a schoolbag, but in front."),
                ("practise", "Again, please, from the beginning!"),
                ("neighbours", "They live next door and hear every song."));
    }

    // The band goes through the street on a cart.
    static Node OnTheCart(params IEnumerable<Node> with) => Page(Place.Street,
    [
        .. with,
        Flat("cart", 0, Ground + 60, 1500, 80, "#C98E5C", 20),
        .. SideBySide(4, 420).Select(x => Pic("🛞", x, Ground + 20, 150)),
    ]);

    static Node Riding(string who, float x, Pose pose = Pose.Dance, float size = 1, Sprite? holds = null) =>
        Friend(who, x, pose, size, Ground + 90, holds);

    public Node V5() => Song("fox,rabbit", "parade",
        ("Do you play the banjo? Yes, I do!",
            OnTheCart(Riding("rabbit", -480, Pose.Point), Riding("fox", 0, Pose.PlayTheGuitar, 1.15f, Banjo), Riding("bear", 480, Pose.Drum))),
        ("I play it for the neighbours, I play it for you!",
            OnTheCart(
                Box(0, 150, 2200, 900, 0, "#F4B98C", "#E08F62"), AsOne(Enumerable.Range(0, 8).Select(i => Box(0, 520 - i * 100, 2200, 8, 4, "#D9865A"))),
                Window("grandma", -620, 230, 230, 300),
                Window("👮🏻", -210, 230, 230, 300),
                Window("👩🏻‍🍳", 210, 230, 230, 300),
                Window("grandpa", 620, 230, 230, 300),
                Riding("fox", 0, Pose.PlayTheGuitar, .6f, Banjo))),
        ("Do you play the trumpet? Toot, toot, toot!",
            OnTheCart(
                Riding("fox", -480, Pose.Ears),
                Riding("rabbit", 0, Pose.Drink, 1.2f, "🎺"),
                Pic("🐦", -90, 150, 150).Comes(1.6f).Moves(-420, 330, 1.6f, 1.6f),
                Riding("panda", 480, Pose.Carry, 1, Accordion))),
        ("I play it in the kitchen, I play it in my boot!",
            Page(Place.Kitchen,
                Friend("rabbit", -60, Pose.Drink, .9f, -90, "🎺").Meant(),
                Pic("👢", 20, -150, 620),
                Friend("mum", 620, Pose.Head).Feels(Feeling.Surprised))),
        ("She practises the violin every day,",
            Page(Place.Street,
                Pic("music-stand", -260, -120, 400),
                Friend("mei", 30, Pose.PlayTheViolin, 1.3f),
                Friend("mouse", 560, Pose.Listen, 1.5f))),
        ("And all the cats from our street come and stay!",
            Page(new Backdrop(Place.Street, Mood.Evening),
            [
                Friend("mei", 0, Pose.PlayTheViolin, 1.1f, Ground + 60),
                .. new[] { -680, -420, 420, 680 }.Select(x => Pic("🐈‍⬛", x, Ground + 250, 200)),
                .. new[] { -800, -550, -290, 290, 550, 800 }.Select(x => Pic("🐈", x, Ground + 90, 250)),
            ])));
}
