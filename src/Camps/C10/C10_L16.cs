using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>A villain steals all colours. Eight superheroes fail, and Mei says please.</summary>
public sealed class C10_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Superheroes to the rescue", "🦸");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Room,
        Place.SchoolYard,
        Place.Street,
        Place.LivingRoom,
        Place.Playground,
        Place.Sea,
        Place.Park,
        Place.Hills,
    ];

    public override string[] Hosts => ["bear", "jun", "jun", "mei", "bear", "mei", "bear", "mei", "pip"];

    public override Word[] Words =>
    [
        new("superhero", "🦸"),
        new("villain", Villain),
        new("superpower", "⚡"),
        new("invisible", "invisible"),
        new("danger", "🚨"),
        new("steal", Steal),
        new("promise", Promise),
    ];

    public override Phrase[] Phrases => ["What's your superpower?", "I can see through walls.", ("Don't worry, I'll help you!", "superhero")];

    public override Phrase[] Tale => ["A villain steals all the colours from the town.", "Eight heroes can't stop him, and then Mei simply asks him nicely."];

    const string Hero = "superhero",
    Villain = "villain",
    Power = "superpower",
    Invisible = "invisible",
    Danger = "danger",
    Steal = "steal",
    Promise = "promise",
    Cape = "hero's cape",
        Mask = "black mask", Rainbow = "🌈", Grey = "#8C94A6A0";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Cape, () =>
        [
            Shape("M20 4 Q50 14 80 4 Q84 50 98 92 Q82 86 70 96 Q58 86 46 96 Q34 86 22 96 Q14 88 2 92 Q16 50 20 4 Z", "#F0525A"),
            Shape("M20 4 Q50 14 80 4 L82 16 Q50 26 18 16 Z", "#CF3441"),
            Pill("clasp", -170, 245, 70, 70, Color.Yellow),
            Pill("clasp", 170, 245, 70, 70, Color.Yellow),
        ]);
        Sprite.Paint("dark cape", () => [Shape("M20 4 Q50 14 80 4 Q84 50 98 92 Q82 86 70 96 Q58 86 46 96 Q34 86 22 96 Q14 88 2 92 Q16 50 20 4 Z", "#3A4160")]);
        Sprite.Paint(Mask, () =>
        [
            Shape(
                "M2 36 Q26 26 50 38 Q74 26 98 36 Q98 72 70 70 Q58 68 50 58 Q42 68 30 70 Q2 72 2 36 Z", "#2C3352"),
            Pill("eye", -140, -10, 120, 74, Color.White),
            Pill("eye", 140, -10, 120, 74, Color.White),
        ]);
        Sprite.Paint(Villain, () => [Pic("dark cape", 10, -130, 420), Pic("🦝", 0, 70, 460), Pic(Mask, 0, 90, 370)]);
        Sprite.Paint(Power, () => [Pic(Doing("bear", Pose.PointUp), 50, -90, 560), Pic("🏠", -120, 190, 290), Pic("⚡", 200, 190, 230)]);
        Sprite.Paint(Invisible, () =>
        [
            Pic(Cape, 0, 30, 360),
            .. InRows(14, 14, 0, 0).Select((_, i) => Pill("dot",
                MathF.Sin(i * MathF.Tau / 14) * 150,
                160 + MathF.Cos(i * MathF.Tau / 14) * 125,
                24, 24, "#9AA7BF")),
            Pic("🥾", -90, -235, 130),
            Pic("🥾", 90, -235, 130),
        ]);
        Sprite.Paint(Steal, () =>
        [
            Pic("sack", 160, -60, 380),
            Pic(Rainbow, 160, 150, 220),
            Pic("🦝", -120, 60, 340),
            Pic(Mask, -120, 75, 270),
            Pic("👣", -120, -220, 170),
        ]);
        Sprite.Paint(Promise, () =>
        [
            Flat("arm", -250, -40, 250, 130, "#57A6FF", 40),
            Flat("arm", 250, -40, 250, 130, "#FF7A9E", 40),
            Pill("hand", -105, -40, 200, 190, "#FFD29A"),
            Pill("hand", 105, -40, 200, 190, "#F2B67C"),
            Flat("finger", -20, 80, 190, 62, "#FFD29A", 31).Turned(24),
            Flat("finger", 20, 80, 190, 62, "#F2B67C", 31).Turned(-24),
            Pic("💛", 0, 215, 130),
        ]);
        // Eight small pictures of what heroes can do.
        Sprite.Paint("sees through", () => [Pic("🧱", 0, 0, 590), Pill("hole", 0, 0, 330, 230, "#BFE5FA"), Pic("👁️", 0, 0, 270)]);
        Sprite.Paint("on the ceiling", () =>
        [
            Flat("ceiling", 0, 230, 590, 130, "#C98E5C", 20),
            Pic("👣", -120, 60, 230).Turned(-180),
            Pic("👣", 130, 60, 230).Turned(-180),
        ]);
    }

    static Node Shape(string path, Color color) => new Node("shape") { With = { new Form(path, color) { Touchable = false } } }.Fill();

    /// <summary>A friend in a cape, which hangs behind.</summary>
    static Node Super(string who, float x, Pose pose = Pose.Cheer, float size = 1.15f, float y = Ground)
    {
        var hero = Friend(who, x, pose, size, y);
        return Group($"super {who}", 0, 0, 0, 0, Pic(Cape, x, y + hero.Height * .27f, hero.Height * .62f), hero);
    }

    static Node Zarir(float x,
        Pose pose = Pose.Stand, float size = 1.2f,
        float y = Ground) => Friend("zarir", x, pose, size, y).Behind(Pic(Mask, 0, 0, 0), .04f, .95f);

    /// <summary>A street without colours. What still has some stands before it.</summary>
    static Node Pale(Node[] grey, params IEnumerable<Node> bright) => Page(Place.Street,
    [
        .. grey,
        Flat("grey", 0, 0, World.Width, World.Height, Grey, 0),
        .. bright,
    ]);

    public Node V1() => By(new C10_L16_V1(), () => Story(
        ("I'm Super Bear, and our town is in danger!",
            Pale([], Super("bear", -60, Pose.Shout, 1.3f), Pic("🚨", 560, 120, 300).Turns(12, .2f, .3f).Turns(-12, .5f, .3f).Turns(0, .8f, .3f))),
        ("A villain is stealing all our colours!",
            Pale([], Pic("sack", 230, -120, 430), Pic(Rainbow, 230, 150, 330), Zarir(-140, Pose.Pull, 1.25f).AtIt())),
        ("Even the tomatoes are grey. Grey pizza! Yuck!",
            Pale([Pic("🍕", 260, 0, 560), Pic("🍅", 700, -200, 230)], Friend("fox", -420, Pose.Head, 1.25f).Feels(Feeling.Yucky))),
        ("Super Mouse can see through walls. But the villain is on the roof!",
            Pale([Pic("🏠", 330, -60, 660)], Zarir(330, Pose.Dance, .62f, 200), Super("mouse", -360, Pose.Eyes, 1.7f))),
        ("Super Rabbit is fast. She ran past him. Twice.",
            Pale([],
                Zarir(120, Pose.Shoulders, 1.2f),
                Friend("rabbit", -1150, Pose.Run, 1.2f).Moves(1200, Ground, .2f, .9f).Moves(-1150, Ground, 1.6f, .9f).Moves(-480, Ground, 2.8f, .6f),
                Pic("💨", -200, -230, 260).Comes(.8f))),
        ("Super Fox is invisible. So nobody saw him fall into the pond.",
            Pale([],
                Pic("pond", 60, -190, 760),
                Pic("🥾", -20, -40, 170).Turned(-170),
                Pic("🥾", 150, -40, 170).Turned(-190),
                Pic("💦", 60, 150, 330).Comes(.5f))),
        ("And I'm strong! But I lifted the wrong house.",
            Pale([],
                Super("bear", -60, Pose.PointUp, 1.2f),
                Pic("🏠", -60, 330, 330),
                Pic("🛁", 440, -230, 420),
                Friend("grandpa", 440, Pose.Wave, .8f, -250).InAHole())),
        ("Eight superheroes, and nobody can stop him!",
            Pale([],
                Super("mouse", -750, Pose.Shoulders, 1),
                Super("rabbit", -480, Pose.Shoulders, .9f),
                Super("fox", -210, Pose.Shoulders, .85f),
                Super("bear", 60, Pose.Shoulders, .85f),
                Super("owl", 330, Pose.Shoulders, .85f),
                Super("pip", 570, Pose.Shoulders, .9f),
                Super("panda", 760, Pose.Sleep, .6f),
                Friend("snail", -600, size: .6f, y: -390))),
        ("Then Mei goes to him. She has no cape and no superpower.",
            Pale([], Friend("mei", -700, Pose.Stand, 1.25f).Walks(-200, .4f), Zarir(420, Pose.Stand, 1.2f), Pic("sack", 740, -200, 300))),
        ("She says: \"May we have our colours back, please?\"",
            Pale([],
                Friend("mei", -260, Pose.Hold, 1.3f, holds: "🌼"),
                Zarir(360, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                Pic("sack", 720, -200, 300))),
        ("The villain is surprised. \"Nobody has ever said please to me!\"",
            Page(Place.Street,
                Flat("grey", 0, 0, World.Width, World.Height, Grey, 0).Leaves(1.6f),
                Pic(Rainbow, 120, 240, 900).Comes(1.6f),
                Pic("sack", 620, -200, 330),
                Friend("mei", -420, Pose.Cheer, 1.15f),
                Zarir(240, Pose.Cry, 1.15f))),
        ("He only wanted to paint his grey house. So now we're all painting!",
            Page(Place.Street,
                Pic("🏠", 60, -20, 760),
                Pill("yellow", -90, -150, 190, 130, "#FFC93CD0").Comes(.6f),
                Pill("pink", 60, -30, 170, 120, "#FF7FB5D0").Comes(1.4f),
                Pill("green", 230, -240, 190, 120, "#57C568D0").Comes(2.2f),
                Friend("pip", 330, Pose.Climb, .85f),
                Friend("zarir", -420, Pose.Hold, 1.15f, holds: "🖌️"),
                Friend("mei", 700, Pose.Hold, 1.1f, holds: "🪣"),
                Super("bear", -760, Pose.Cheer, .95f)))));

    static readonly (string Name, Sprite Picture)[] words =
        [(Hero, "🦸"), (Villain, Villain), (Power, Power), (Invisible, Invisible), (Danger, "🚨"), (Steal, Steal), (Promise, Promise)];

    static Sprite Seen(string word) => words.First(w => w.Name == word).Picture;

    public Node V2() => TellAndAsk(
    [
        new(Hero, Seen(Hero), "A superhero comes when you shout for help.", "I wear a cape, and I land on one knee."),
        new(Villain, Seen(Villain), "The villain has a secret plan and a loud laugh.", "Who laughs and says: The colours are mine?"),
        new(Power, Seen(Power), "My superpower is jumping over houses.", "Flying is one. Being strong is one, too."),
        new(Invisible, Seen(Invisible), "When I'm invisible, only my boots can be seen.", "You look at me, and you see the wall behind me."),
        new(Danger, Seen(Danger), "Danger! The bridge is shaking!", "The red light goes round and round. What is there?"),
        new(Steal, Seen(Steal), "People who steal take things that aren't theirs.", "He didn't ask, and he didn't pay. What did he do?"),
        new(Promise, Seen(Promise), "I promise that I'll give it back.", "You hook your little fingers and mean it."),
    ], Telling.Photos).ToldOn(
        Page(Place.Street,
            Friend("mouse", -150, Pose.Shout, .8f),
            Super("bear", 0, Pose.PointUp, .85f, 0).At(170, 700).Moves(170, Ground, .2f, .8f)),
        Page(new Backdrop(Place.Street, Mood.Night),
            Pic("dark cape", 60, -130, 400),
            Zarir(60, Pose.Laugh, .95f),
            Big(Rainbow, 290, -210, 220)),
        Page(Place.Street,
            Big("🏠", 80, -180, 330),
            Super("rabbit", 0, Pose.Jump, .62f, 0).At(-180, Ground).Moves(0, 40, .2f, .6f).Moves(110, -40, .8f, .4f)),
        Page(Place.Park,
            Pic(Invisible, -330, -110, 460).Moves(70, -110, .1f, 1.7f)),
        Page(Place.Hills,
            Scenic.Oval(70, -330, 760, 150, "#7CCBFF", "#4BA6EA"),
            Pic("bridge", 70, -170, 560).Trembles(),
            Big("🚨", 250, 40, 190)),
        Page(Place.Garden,
            Friend("panda", 240, Pose.Lie, .8f),
            Zarir(-110, Pose.Carry, .85f),
            Pic("👣", 90, -320, 130).Comes(.6f)),
        Page(Place.Park,
            Pic(Promise, 60, -110, 480)));

    public Node V3() => Dialogue(
        ("jun jumps", "I'm Captain Jun! What's your superpower, Snail?", "🧱 at 120 -170 size 1.5"),
        ("snail proud", "I can see through walls."),
        ("jun surprised", "Really? What's behind this one?"),
        ("snail effort at 120 up 260", "Wait … wait …", "🌙 at -420 330, jun sitontheground"),
        ("snail happy", "A garden and a sleeping cat!", "🌙 goes, jun wakeup"),
        ("jun laughs", "You didn't look through it. You looked over it!"),
        ("snail content", "It's a slow superpower.", "jun shoulders"));

    // A night in town: everybody is out, and does it.
    public Node V4() => new CardQuizPart().Finds(Place.Street,
        [
            Host(),
            Scenic.Box(230, -215, 1700, 170, 20, "#7584BC", "#56659A"),
            Pic("🏠", -330, 60, 430),
            Pic("🏠", 780, 60, 430),
        ],
        [
            Spot(Hero, -330, 300, 230, 230, Pic("🦸", -330, 300, 220),
                Group("flies", -330, 300, 0, 0, Pic("🦸", 0, 0, 240)).Moves(300, 400, .1f, .8f)
                    .Moves(880, 250, .9f, .8f).Moves(-330, 300, 1.7f, .8f).Sounds("fx:whoosh", .1f)),
            Spot(Villain, 60, 10, 250, 330,
                AsOne(Pic("dark cape", 60, -10, 250), Zarir(60, Pose.Laugh, .58f, -140)),
                Pic("dark cape", 60, -10, 250),
                Zarir(60, Pose.Kneel, .58f, -140),
                Pic("🐈", 210, -80, 150).Moves(160, -80, .2f, .5f),
                Pic("❤️", 130, 170, 90).Comes(.7f)),
            Spot(Power, 430, 10, 260, 330, Pic(Power, 430, 0, 320),
                Friend("bear", 430, Pose.PointUp, .55f, -150),
                Pic("🏠", 430, 170, 190).Moves(430, 290, .1f, .4f).Moves(430, 200, .6f, .4f).Moves(430, 270, 1.1f, .4f),
                Pic("👋", 550, 330, 100).Comes(.5f)),
            Spot(Danger, 780, 320, 220, 220, Pic("🚨", 780, 315, 190),
                Scenic.Oval(780, 320, 420, 330, "#FF5C5C66"),
                Pic("🚨", 780, 315, 210).Wobbles(14, .1f, .25f),
                Super("rabbit", 570, Pose.Cheer, .55f)),
            Spot(Invisible, -390, -210, 270, 300, Pic(Invisible, -390, -205, 300),
                Pic(Invisible, -390, -205, 300).Moves(-230, -205, .2f, .8f).Turns(-20, 1, .2f),
                Pic("💥", -130, -150, 170).Appears(1).Leaves(2.2f),
                Flat("lamp", -110, -160, 24, 380, "#4A5578", 10),
                Pill("light", -110, 50, 90, 90, "#FFE27A")),
            Spot(Steal, 240, -230, 260, 260,
                Group("tiptoes", 240, -230, 0, 0, Pic("sack", 0, 20, 230), Pic("👣", 0, -110, 110)),
                Pic("☀️", 240, -120, 170).Moves(250, 400, .3f, 1.2f).Grows(1.4f, .3f, 1.2f),
                Pic("sack", 240, -210, 230),
                Friend("zarir", 400, Pose.Head, .55f, -340).Feels(Feeling.Shy)),
            Spot(Promise, 780, -190, 320, 270, Pic(Promise, 780, -200, 320),
                Pic(Promise, 780, -200, 320).Wobbles(8, .1f),
                Pic("💛", 690, 20, 100).Moves(690, 130, .2f, 1.4f),
                Pic("💛", 870, 20, 100).Moves(870, 150, .5f, 1.4f)),
        ],
        ("Help! Who comes flying?", Hero, "Don't worry, I'll help you!"),
        ("He laughs behind his mask, and his cape is dark.", Villain, "But he's nice to his cat."),
        ("The cape is walking alone! What is Fox?", Invisible, "Bonk! And he can't see the lamp."),
        ("The siren goes wee-oo, wee-oo!", Danger, "If there's danger, stay behind me!"),
        ("Bear holds a house with one hand. What has he got?", Power, "The people inside say hello."),
        ("Tiptoe, tiptoe, and the sack is full.", Steal, "Don't steal our yellow! The sun needs it."),
        ("Little finger in little finger.", Promise, "A promise is stronger than a rope."))
        .In(Mood.Night);

    public Node V5()
    {
        string[] openings = ["My phone never stops! Everybody needs us.", "I always say: Don't worry, I'll help you!"];
        var part = new C10_L16_V5 { openings = openings, openingClips = Spoken(openings, "bear") };
        return SentenceScenes.Told(part, Place.LivingRoom,
            ("My cat can't come down!", "My cat is in [danger]!",
                "I'll bring a ladder and some fish.",
                Page(Place.Street, Pic("🏠", 60, -120, 860), Pic("🐈", 60, 330, 280))),
            ("My socks are gone!", "Did somebody [steal] my socks?", "Look on your feet, Grandpa!",
                Page(Place.Garden,
                    Flat("line", 160, 150, 1200, 12, Color.White, 6),
                    Friend("grandpa", -560, Pose.Head, 1.05f).Feels(Feeling.Surprised),
                    Pic("📍", -60, 160, 110),
                    Pic("📍", 420, 160, 110))),
            ("A sandwich is flying!",
                "An [invisible] fox is eating it.",
                "Leave a bite for the baker!",
                Page(Place.Shop, Pic("🥪", 60, 80, 560), Pic("💨", -380, 40, 280), Pic("🥾", -30, -330, 190), Pic("🥾", 170, -330, 190))),
            ("The bus waits for me every day!", "Being slow is my [superpower].",
                "And the driver can read the newspaper.",
                Page(Place.Street, Pic("🚌", 360, -60, 780), Friend("snail", -560, size: 1.3f))),
            ("Somebody is cleaning our bus!", "Once he was a [villain]. Now he's a friend.", "He even cleans the wheels.",
                Page(Place.Street,
                    Pic("🚌", 260, -40, 820),
                    Friend("zarir", -420, Pose.Wash, 1.3f),
                    Pic("🫧", -60, 60, 300),
                    Pic("🪣", -700, -260, 260))),
            ("I'll never take a colour again.", "That's a [promise]!", "I'll write it on my paw.", Page(Place.Park, Pic(Promise, 0, 0, 960))));
    }

    public Node V6()
    {
        (string Who, string Yes, string No)[] heroes =
        [
            ("bear", "Easy! I'll lift it with one hand.", "Sorry, I'm only strong."),
            ("rabbit", "I'm already there!", "Sorry, I'm too fast for that."),
            ("fox", "Nobody will see me.", "You can't see me, and I can't do it."),
            ("owl", "Silence! I can hear it.", "I can hear you, but I can't do that."),
            ("pip", "Up, up and away!", "My wings can't help there."),
        ];
        // Who helps takes the trouble away.
        string[] order = ["bear", "rabbit", "pip", "owl", "fox"];
        Node[] trouble =
        [
            AsOne(Pic("🎩", 290, 210, 130), Pic("🚌", 290, 350, 330)),
            AsOne(Pic("🍕", 240, 320, 270), Pic("⏰", 440, 360, 170)),
            AsOne(Pic("☁️", 290, 360, 390), Pic("🪁", 310, 310, 220)),
            AsOne(Pic("🐱", 290, 350, 190), Pic("🍂", 290, 260, 330)),
            AsOne(Pic("🎂", 220, 300, 250), Pic("🎈", 420, 350, 210)),
        ];
        var part = new C10_L16_V6
        {
            cards = [.. heroes.Select(h => new Card
            {
                _identifier = h.Who,
                _rightdescription = h.Yes,
                _rightaudio = Spoken(h.Yes, h.Who),
                _wrongdescription = h.No,
                _wrongaudio = Spoken(h.No, h.Who),
            })],
            cardTransList = [.. heroes.Zip(SideBySide(5, 268), (h, x) => Playing(h.Who, 235 + x, -100, 262, 500,
                Super(h.Who, 235 + x, Pose.Stand, .8f),
                [new ComesAlive { Waits = trouble[Array.IndexOf(order, h.Who)] }, .. Helps(h.Who, 235 + x)]))],
            problems =
            [
                Ask("A bus is standing on Grandpa's hat.", "bear"),
                Ask("The pizza will be cold in ten seconds!", "rabbit"),
                Ask("A kite is stuck in the clouds.", "pip"),
                Ask("A kitten is crying somewhere under the leaves.", "owl"),
                Ask("It's a surprise party. Who can hide in an empty room?", "fox"),
            ],
        };
        return On(Place.Playground, Scene(part,
        [
            Friend("mei", -735, Pose.Shout, .92f),
            AskedCards.Seen(trouble),
            .. part.cardTransList,
        ])).Calm();

        static Node[] Helps(string who, float x) => who switch
        {
            "bear" => [Super("bear", x, Pose.PointUp, .8f), Pic("🚌", x, 250, 350).Moves(x, 330, .2f, .5f), Pic("🎩", x + 200, -290, 150)],
            "rabbit" =>
            [
                Super("rabbit", x, Pose.Run, .8f).Moves(1400, 0, .1f, .7f).Moves(-1500, 0, .8f, 0).Moves(0, 0, .9f, .8f),
                Pic("🍕", x, -30, 170).Comes(1.7f),
            ],
            "fox" => [Pic(Invisible, x, -130, 430), Pic("🎉", x, 160, 150).Comes(.5f)],
            "owl" => [Super("owl", x, Pose.Listen, .8f), Pic("🍂", x - 140, -270, 190), Pic("🐱", x - 140, -270, 140).Moves(x - 140, -160, .4f, .5f)],
            _ => [Super("pip", x, Pose.Fly, .8f).Moves(-250, 330, .1f, .8f).Moves(0, 0, 1.2f, .8f), Pic("🪁", x, 30, 190).Comes(1.9f)],
        };
    }

    public Node V7() => TapOnBoard(new C10_L16_V7(), Rainbow, 3, 4,
        ["h", "e", "r", "o", "c", "a", "p", "m", "s", "k", "t", "l"],
        (["c", "a", "p", "e"], Cape, "Cape! Red is back."),
        (["m", "a", "s", "k"], Mask, "Mask! Take it off, Zarir. Blue is back."),
        (["h", "e", "r", "o"], "🦸", "Hero! That's you. Green is back."),
        (["s", "t", "e", "a", "l"], Steal, "Steal! Never again. Yellow is back, too."));

    public Node V8()
    {
        (string Who, string Can, string AtHome, string Asked, string Power, Sprite Picture)[] heroes =
        [
            ("bear", "I can lift a house.", "He cleans under the sofa, and under the house.", "Number one holds up the bridge.", "strong", "💪"),
            ("rabbit", "I can run faster than the wind.",
                "She's back with the bread before you say \"bread\".", "Number two was here a moment ago.", "fast", "💨"),
            ("fox", "I can be invisible.", "Nobody finds him at bath time.", "Where's number three? I can't see him!", "invisible", Invisible),
            ("mouse",
                "I can see through walls and doors.", "She knows what's in every present.", "Number four, what's your superpower?", "sees",
                "sees through"),
            ("owl", "I can hear a butterfly.", "She hears the fridge door at night.", "Shh! Number five knows our secret now.", "hears", "👂"),
            ("snail", "I can walk on the ceiling.", "She dusts the lamps.", "Number six has breakfast upside down.", "ceiling", "on the ceiling"),
            ("pip", "I can fly without a plane.", "She picks the top apples.", "Number seven waves from a cloud.", "flies", "🪽"),
            ("panda", "I can sleep through a storm.", "His alarm clock gave up.", "The drums play, and number eight doesn't move.", "sleeps", "💤"),
        ];
        int[] order = [3, 0, 6, 2, 5, 1, 4, 7], laid = [6, 1, 4, 7, 0, 5, 2, 3];
        var part = new C10_L16_V8
        {
            problems =
            [
                Ask("Here are eight superheroes. What can they do?"),
                .. heroes.Select(h => h.Who.Asks(h.Can, "")),
                Ask("Once more! Look how they use it at home."),
                .. heroes.Select(h => Ask(h.AtHome)),
                .. order.Select(i => Ask(heroes[i].Asked, heroes[i].Power)),
                Ask("Eight heroes, eight superpowers! What's yours?"),
            ],
            cards = [.. laid.Select(i => new Card { _identifier = heroes[i].Power, _sprite = heroes[i].Picture })],
            cardTransList = [.. laid.Zip(SideBySide(8, 180), (i, x) => CardNode(heroes[i].Power, 164, 164, 215 + x, -270))],
        };
        return On(Place.Park, Scene(part,
        [
            .. heroes.Select((h, i) =>
            {
                var hero = h.Who == "snail" ? Friend("snail", 0, size: .75f, y: -170)
                    : Super(h.Who, 0, h.Who == "panda" ? Pose.Think : Pose.Stand, h.Who == "mouse" ? .8f : .62f, -170);
                return Group($"hero {i + 1}", 215 + (i - 3.5f) * 182, 60, 170, 400,
                    Group("InputField", 0, 0, 170, 400,
                        Later("img", AsOne([new Instead { of = hero }, Pill("", 0, -20, 230, 460, "#FFE27AC0"), .. Uses(h.Who)])),
                        Later("answer", Pill("", 0, 330, 140, 140, Color.White, new PopUp(), Pic(h.Picture, 0, 0, 106)))),
                    hero,
                    Pill("number", 0, 225, 66, 66, Color.Orange, Text($"{i + 1}", 46, 0, 0, 60, color: Color.White, weight: 800)));
            }),
            Host(),
            .. part.cardTransList,
        ]));

        // While somebody is told about, the child sees it.
        static Node[] Uses(string who) => who switch
        {
            "bear" => [Super("bear", 0, Pose.PointUp, .62f, -170), Pic("🏠", 0, 270, 210).Moves(0, 340, .3f, .5f).Moves(0, 280, .9f, .5f)],
            "rabbit" => [Pic("💨", 120, -110, 150), Super("rabbit", 0, Pose.Run, .62f, -170)],
            "fox" => [Pic(Invisible, 0, -20, 330)],
            "mouse" => [Super("mouse", 0, Pose.Eyes, .8f, -170), Pic("sees through", 0, 290, 190)],
            "owl" => [Super("owl", 0, Pose.Listen, .62f, -170), Pic("🦋", -60, 290, 120).Moves(80, 340, .2f, 1.5f)],
            "snail" => [Flat("ceiling", 0, 350, 260, 40, "#C98E5C", 10), Pic("🐌", 0, 245, 190).Turned(-180)],
            "pip" => [Super("pip", 0, Pose.Fly, .62f, -20)],
            _ => [Pic("⚡", -50, 320, 150), Friend("panda", 0, Pose.SitOnTheGround, .62f, -170).Feels(Feeling.Asleep), Pic("💤", 60, 230, 130)],
        };
    }

    // The picture on the wall is still grey. What is found gets its colours back.
    public Node V9()
    {
        static Node Grey(string name, float x, float y, float size, Sprite? picture = null)
        {
            var looks = picture ?? Seen(name);
            return Spot(name, x, y, size, size,
                Group("grey", x, y, size, size, new Picture(looks) { IsBlank = true, Touchable = false }),
                Pic(looks, x, y, size).Wobbles(9, .1f),
                Pic("✨", x, y, size).Leaves(1.1f));
        }

        var part = new CardQuizPart();
        return WithCounter(part.Finds(Place.Hills,
            [
                Scenic.Box(240, 30, 1460, 880, 40, "#7D89A3", "#65718C").Edged(16, "#B9C1CE"),
                Host(),
            ],
            [
                Grey("rainbow", 30, 270, 330, Rainbow),
                Grey("mask", -320, 290, 250, Mask),
                Grey("cape", 390, 260, 270, Cape),
                Grey(Danger, 780, 250, 240),
                Grey(Villain, -330, 20, 290),
                Grey(Power, 20, -20, 300),
                Grey(Invisible, 380, -40, 280),
                Grey(Promise, 750, -20, 340),
                Grey(Hero, 190, -235, 250),
                Grey(Steal, 590, -230, 260),
            ],
            ("It's round his eyes, and nobody knows who he is.", "mask", "Take it off, Zarir!"),
            ("All the colours together, after the rain!", "rainbow", "Now it's home again."),
            ("The ice is thin! What's that?", Danger, "Come back slowly!"),
            ("I take your bike and don't ask. What do I do?", Steal, "And now I'm bringing it back. Sorry!"),
            ("He can be bad today and good tomorrow.", Villain, "Somebody only had to ask him."),
            ("Don't worry, I'll help you! Who says that?", Hero, "And she's got time for tea, too."),
            ("I say it, and then I must do it.", Promise, "Little finger, big word."),
            ("It's red, and the wind loves it.", "cape", "Flap, flap!"),
            ("My chair is empty, but I'm sitting on it! What am I?", Invisible, "Boo!"),
            ("Mei's is the best one of all: she says please.", Power, "And you've got it, too.")), part, Grows.Tree);
    }
}
