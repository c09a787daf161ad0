using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox can't sleep. What's that sound?</summary>
public sealed class C1_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's that sound?", "👂");

    public override Place[] Places =>
        [Place.Bedroom, Place.LivingRoom, Place.River, Place.Farm, Place.Kitchen, Place.Park, Place.Theatre, Place.Bedroom];

    public override string[] Hosts => ["pip", "fox"];

    public override Word[] Words =>
    [
        new("drum", Doing("bear", Pose.Drum), "Bear plays the drum.", "Boom, boom! Who is that?"),
        new("bird", "🐦", "A bird sings in the tree.", "Tweet, tweet! Where is the bird?"),
        new("talk", Doing("grandma", Pose.Phone), "Grandma talks and talks.", "Hello, hello! Who's talking?"),
        new("listen", Doing("mouse", Pose.Listen), "Mouse listens to Grandma.", "Shh! Who's listening to Grandma?"),
        new("bell", "🔔"),
        new("phone", "☎️"),
        new("clock", "⏰"),
        new("rain", "🌧️"),
    ];

    public override Phrase[] Phrases => ["Listen! What's that?", "It's a bell.", "I can hear the rain."];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("closed fridge", 512, () => Small(false));
        Sprite.Paint("open fridge", 512, () => Small(true));
        Sprite.Paint("rain cloud", 512, () => Group("", 0, 0, 500, 500,
            [.. new[] { (-130, 60), (-65, 135), (0, 70), (65, 145), (130, 65) }.Select(at => Drop(at.Item1, at.Item2)), Pic("scenery/cloud", 0, 70, 480)]));

        static Node Drop(int x, int y) =>
            Scenic.Cut($"M {x} {y - 32} C {x + 4} {y - 14} {x + 15} {y - 4} {x + 15} {y + 9} A 15 15 0 0 1 {x - 15} {y + 9} C {x - 15} {y - 4} {x - 4} {y - 14} {x} {y - 32} Z", 2, "#A9DEFF", "#58AEF2");

        static Node Small(bool open)
        {
            var fridge = Fridge(0, -245, "🥛", "🧀", "🍰", "🍎", "🥕", "🥚");
            fridge.Zoom = .7f;
            if (open) fridge.Opened();
            return Group("", 0, 0, 500, 500, fridge);
        }
    }

    static readonly Clip bell = "tune@bell:E6:0.45 C6:0.45 E6:0.45 C6:0.6",
    drum = "fx:drumroll",
    clock = "tune@xylophone:C6:0.5 G5:0.5 C6:0.5 G5:0.5",
        phone = "tune@bell:A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.5 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.4",
        bird = "tune@flute:E7:0.1 G7:0.1 E7:0.35 E7:0.1 G7:0.1 E7:0.1 G7:0.4",
        rain = "tune@marimba:A6:0.13 E6:0.09 G6:0.2 D6:0.11 B6:0.08 E6:0.17 A6:0.1 C6:0.15 G6:0.09 E6:0.2 B6:0.12 D6:0.1 A6:0.3";

    /// <summary>Swings as long as it is there.</summary>
    static Node Ringing(Sprite thing, float x, float y, float size, float angle = 14, float seconds = .5f) =>
        Ringing(Pic(thing, 0, 0, size), x, y, angle, seconds);

    static Node Ringing(Node thing, float x, float y, float angle, float seconds) => Group("ringing", x, y, thing.Width, thing.Height, thing,
        new Animator { Motions = [new()
        {
            Length = seconds,
            Loop = true,
            Tracks = [Track.Of(thing.Name, Moves.Turn, (0, -angle), (seconds / 2, angle), (seconds, -angle))],
        }] });

    static Node Bell(float x, float y, float size) => Ringing("🔔", x, y, size);

    /// <summary>What comes out of a mouth, to the right (1) or to the left (-1).</summary>
    static Node Waves(float x, float y, int side) => Group("waves", x, y, 0, 0,
        [.. new[] { 0, 1, 2 }.Select(i => Scenic.Stroke($"M {side * i * 30} {-22 - i * 16} Q {side * (i * 38 + 22)} 0 {side * i * 30} {22 + i * 16}", 11, "#FF8A3D"))]);

    /// <summary>What comes out of a thing that sounds, to both sides.</summary>
    static Node Loud(float x, float y, float width, float size = 1.3f) =>
        AsOne(new[] { -1, 1 }.Select(side => Waves(x + side * width / 2, y, side).Sized(size)));

    /// <summary>What somebody says, in a bubble: its tip points down to the left (-1) or to the right (1).</summary>
    static Node Saying(float x, float y, int side, params IEnumerable<Node> what) => Group("saying", x, y, 0, 0,
    [
        Scenic.Cut($"M {side * 40} 90 L {side * 215} 215 L {side * 165} 40 Z", 14, "#E6EDFF"),
        Scenic.Oval(0, 0, 480, 310, Color.White, "#DCE6FF"),
        .. what,
    ]);

    /// <summary>He lies there with open eyes.</summary>
    static Node Awake(Feeling feels)
    {
        var (bed, fox) = (C1_L09.Sleeper("fox", 0, Color.Blue), Friend("fox", 0, Pose.Stand, .88f, 15).Feels(feels).Turned(-90));
        fox.Name = "awake";
        // His head is where the sleeper's was, and his tail behind the side of the bed.
        fox.Position = new(190 - .73f * fox.Height, 45);
        bed.Add(fox, bed["fox"].Index);
        bed["fox"].Hide();
        return bed;
    }

    static Node Near(Node bed, float x, float y, float size)
    {
        (bed.Position, bed.Zoom) = (new(x, y), size);
        return bed;
    }

    public Node V1()
    {
        var part = new C1_L16_V1();
        Tell(part,
            ("pip", "It's night. But Fox can't sleep."),
            ("fox", "Ding, ding! What's that?"),
            ("pip", "It's a bell. Cow has a bell!"),
            ("fox", "Drip, drop! Listen, Pip!"),
            ("pip", "I can hear the rain. It's only rain!"),
            ("fox", "Boom, boom! Who is that?"),
            ("bear", "It's my drum! I can't sleep, Fox."),
            ("fox", "Grr! Is that a lion?"),
            ("pip", "It's your tummy! Eat some bread."),
            ("pip", "Now it's quiet. Good night, Fox!"));
        return Scene(part,
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("pip", -340, Pose.Mouth, 1.25f, -200), Near(Awake(Feeling.Scared), 140, -270, 1.6f)),
            // Seen from outside, and the bell is heard in the dark.
            Page(new Backdrop(Place.Garden, Mood.Night), AtTheWindow()),
            Page(new Backdrop(Place.Farm, Mood.Night),
                Friend("pip", -620, Pose.Stand, 1.1f, holds: "🔦").Feels(Feeling.Laughs, 1.8f),
                Group("cow", 330, 0, 0, 0, Friend("🐄", 0, Pose.Stand, 1.8f, -480), Loud(-95, -150, 230, .9f), Bell(-95, -140, 190)).Turns(2, .2f, .3f).Turns(-2, .5f, .3f).Turns(2, .8f, .3f).Turns(0, 1.1f, .3f).Sounds(bell, .3f),
                AtNight("fence", 200, -400, 1560, 290)),
            Page(new Backdrop(Place.Bedroom, Mood.Rain | Mood.Night), UnderTheBlanket()),
            Page(new Backdrop(Place.Street, Mood.Night | Mood.Rain),
                Friend("🐸", 520, Pose.Dance, 1.1f),
                Figure("☂️", -150, 230, 800),
                Friend("pip", -230, Pose.Hold, 1.6f, -470).Does(Pose.PointUp, .8f).Feels(Feeling.Happy)),
            // Only a shadow is seen of who it is.
            Page(new Backdrop(Place.LivingRoom, Mood.Night) { Without = Furnishing.Shelf },
                Pic("soft light", 330, 80, 1500),
                Group("shadow", 330, 90, 900, 900, new Picture(Doing("bear", Pose.Drum)) { Color = "#2A1C4EB0", Touchable = false }).Floating().Grows(1.08f, .2f, .2f).Grows(1, .5f, .2f).Grows(1.08f, .9f, .2f).Grows(1, 1.2f, .2f),
                Friend("pip", -690, Pose.Ears, 1.2f, -400).Feels(Feeling.Scared).Trembles(),
                Friend("fox", -330, Pose.Ears, 1.5f, -520).Feels(Feeling.Scared).Trembles().Sounds(drum, .1f)),
            Page(new Backdrop(Place.LivingRoom, Mood.Night),
                Friend("fox", -640, Pose.Stand, 1.1f, -250).Feels(Feeling.Surprised),
                Friend("pip", -360, Pose.Stand, 1, -250).Feels(Feeling.Surprised),
                Furniture("sofa", -500, -250, 1.3f),
                Friend("bear", 380, Pose.Drum, 1.3f, -480, wears: "nightcap").Dressed("#8FB8F2", "#8FB8F2").Feels(Feeling.Tired).Sounds(drum, 2.4f)),
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                // He thinks of a big one.
                Scenic.Oval(-130, 230, 50, 44, Color.White),
                Scenic.Oval(-50, 250, 80, 66, Color.White),
                Scenic.Oval(400, 130, 820, 680, Color.White, "#DCE6FF"),
                Pic("lion stands talking", 400, 105, 960).Turns(4, .3f, .15f).Turns(-4, .5f, .15f).Turns(4, .7f, .15f).Turns(0, .9f, .15f),
                Friend("fox", -420, Pose.Mouth, 1.3f, -560).Feels(Feeling.Scared).Trembles(),
                Friend("pip", -760, Pose.Mouth, 1.1f, -440).Feels(Feeling.Scared).Trembles(),
                Duvet(-560, -440, 1060, 460, Color.Blue)),
            // She brings the largest bread that there is.
            Page(new Backdrop(Place.Kitchen, Mood.Night) { Without = Furnishing.Counter },
                Friend("fox", 430, Pose.Stand, 1.4f, -420).Feels(Feeling.Hungry),
                Loud(430, -150, 330).Sounds(drum, .1f),
                Friend("pip", -640, Pose.Push, 1.1f, -400).AtIt().Moves(-540, -400, .3f, 1),
                Pic("🍞", -220, -130, 540).Moves(-120, -130, .3f, 1)),
            // He snores, and now nobody else can sleep.
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                Group("cow outside", -555, 218, 312, 288, new Mask { Radius = 12 }, Shaking(Pic("cow gasps", 30, 10, 560))),
                Flat("bar", -555, 218, 14, 290, "#A79CD6", 0),
                Flat("bar", -555, 218, 312, 14, "#A79CD6", 0),
                Friend("pip", -200, Pose.Wave, 1, -200).Does(Pose.Ears, 2.4f).Feels(Feeling.Tired, 2.4f),
                Near(C1_L09.Sleeper("fox", 0, Color.Blue), 330, -300, 1.5f),
                Pic("💤", 780, 220, 150).Comes(.4f).Grows(2.2f, .8f, 2)));

        static Node AtTheWindow() => AsOne(
        [
            .. SideBySide(11, 104).Select(y => Scenic.Plank(240, y, 1500, 108, "#C9A7E8")),
            Group("window", 240, 70, 980, 720,
                new Shape { Color = "#FFE9A0", Bottom = "#FFC56B", Radius = 40, Border = 30, BorderColor = Color.White, Shadow = 12 },
                Group("room", 0, 0, 920, 660, new Mask { Radius = 24 },
                    Friend("pip", 305, Pose.Think, 1.15f, -420),
                    Friend("fox", -215, Pose.Listen, 1.5f, -560).Feels(Feeling.Surprised).Sounds(bell, .8f))),
            Scenic.Plank(240, -300, 1080, 60, Color.White),
            .. new[] { -130, 240, 610 }.Select(x => Pic("scenery/roses", x, -330, 420)),
            Loud(-740, -60, 260, .8f),
            Bell(-740, -60, 230),
        ]);
        // It is a tent, and they have a torch.
        static Node UnderTheBlanket() => AsOne(
            Duvet(0, 0, 2100, 1300, "#3F66D8"),
            Pic("soft light", 0, -60, 1700),
            Friend("fox", -300, Pose.Stand, 1.7f, -640, holds: "🔦").Feels(Feeling.Scared),
            Friend("pip", 360, Pose.Think, 1.7f, -600).Does(Pose.Listen, .8f).Sounds(rain, .6f));
        static Node Shaking(Node cow)
        {
            for (var i = 0; i < 8; i++) cow.Turns(i % 2 == 0 ? 4 : -4, 1 + i * .25f, .12f);
            return cow.Turns(0, 3, .1f);
        }
    }

    public Node V2()
    {
        var part = new C1_L16_V2();
        Tell(part,
            ("fox", "Listen! What's that?"),
            ("pip", "I can hear the phone. Ring, ring!"),
            ("pip", "I can hear the clock. Tick, tock!"),
            ("fox", "Listen! What's that?"),
            ("fox", "I can hear a bird. Tweet, tweet!"),
            ("fox", "I can hear the rain. Drip, drop!"),
            ("pip", "Listen! Who is that?"),
            ("fox", "I talk, and Pip listens."),
            ("pip", "I talk, and Fox listens."),
            ("pip", "Listen and talk! That's what friends do."));
        part.clipTalks =
        [
            Spoken("Ding, ding! It's a bell!", "pip"),
            Spoken("Boom, boom! It's a drum!", "bear"),
            Spoken("It's Zarir! He talks and talks!", "fox"),
        ];
        static Node Listening(Place place, string who) => Page(place, Friend(who, 0, Pose.Listen, 1.9f, -620).Feels(Feeling.Surprised));
        part.normalPanel = new Node("normal")
        {
            With =
            {
                Listening(Place.LivingRoom, "fox"),
                // Seen from as near as the things themselves.
                Later(Page(Place.LivingRoom,
                    Friend("pip", 560, Pose.Point, 1.4f, -440).Feels(Feeling.Surprised),
                    Loud(-220, 60, 700, 1.6f),
                    Ringing("☎️", -220, -90, 660, 4, .12f).Sounds(phone, 1.8f))),
                Later(Page(Place.Bedroom,
                    Friend("pip", -560, Pose.Jump, 1.3f, -440).Feels(Feeling.Surprised),
                    Loud(270, 20, 720, 1.6f),
                    Ringing("⏰", 270, -20, 780, 3, 1).Sounds(clock, 1.8f))),
                Later(Listening(Place.Garden, "fox")),
                Later(Page(Place.Forest,
                    Friend("fox", 60, Pose.PointUp, 1.6f, -650).FacingRight(),
                    Loud(95, 350, 270),
                    Pic("🐦", 95, 325, 230).Bobs(0, 25, .6f).Bobs(0, 25, 1.2f).Sounds(bird, 1.6f),
                    Pic("scenery/roses", -720, -330, 620),
                    Pic("scenery/bush", 760, -330, 620))),
                Later(Page(new Backdrop(Place.River, Mood.Rain),
                [
                    Figure("☂️", -230, 280, 620),
                    Loud(-230, 250, 620),
                    .. new[] { -520, 60 }.Select(x => Pic("💧", x, 150, 90).Moves(x, 0, .3f, 1)),
                    Friend("fox", -300, Pose.Explain, 1, -200).FacingRight().Feels(Feeling.Surprised).Sounds(rain, 1.6f),
                    Pic("scenery/bridge", -300, -250, 1100),
                    Friend("🐸", 560, Pose.Cheer, 1.7f, -620),
                ])),
                Later(Listening(Place.Street, "pip")),
                Later(Page(Place.Hills,
                    Friend("fox", -430, Pose.Explain, 1.35f, -480).Feels(Feeling.Happy),
                    Waves(-230, 60, 1),
                    Saying(120, 300, -1, Pic("🐉", 0, 0, 260)),
                    Friend("pip", 480, Pose.Listen, 1.4f, -440).Turned(6))),
                Later(Page(new Backdrop(Place.CampSite, Mood.Evening) { Without = Furnishing.Tent },
                    Pic("scenery/orange tent", 420, 60, 1300),
                    Friend("pip", 440, Pose.Explain, 1.4f, -440).Feels(Feeling.Happy),
                    Waves(250, 10, -1),
                    Saying(-20, 300, 1, Pic("🍰", -90, 0, 190), Pic("🎂", 90, 0, 200)),
                    Friend("fox", -480, Pose.Listen, 1.35f, -480).Turned(-6))),
                // High up in a tree.
                Later(Page(new Backdrop(Place.Hills, Mood.Evening),
                    Scenic.Stretched("scenery/wood", 0, -260, 1960, 800),
                    Scenic.Stroke("M -1000 110 Q -300 30 200 80 T 1000 30", 70, "#8A5A3C", "#6B4330"),
                    Friend("fox", -230, Pose.Sit, 1.2f, -330).Feels(Feeling.Friendly).Floating(),
                    Friend("pip", 270, Pose.Sit, 1.1f, -300).Feels(Feeling.Happy).Floating(),
                    Saying(100, 390, 1, Pic("❤️", 0, 0, 190)).Sized(.8f),
                    Pic("scenery/crown", -900, 130, 800),
                    Pic("scenery/crown", 930, 60, 700))),
            },
        }.Fill();
        part.itemsList =
        [
            // From below.
            Later(Page(Place.LivingRoom,
                Ringing(Group("hanging", 0, 0, 0, 0, Flat("cord", 0, -100, 14, 380, "#D9604F", 7), Pic("🔔", 0, -600, 780)), 170, 700, 7, .7f)
                    .Sounds(bell, 0).Sounds(bell, 2.2f),
                Loud(170, 130, 680, 1.5f),
                Friend("fox", -480, Pose.Ears, 1.7f, -780).Feels(Feeling.Surprised))),
            Later(Page(Place.Garden,
                Friend("fox", -640, Pose.Dance, .6f, -190),
                Friend("bear", 200, Pose.Drum, 1.6f, -480).Feels(Feeling.Happy).Sounds(drum, 0),
                Pic("scenery/roses", 830, -390, 560))),
            Later(Page(Place.Street,
                Friend("pip", 560, Pose.Ears, .5f, -190).Feels(Feeling.Tired),
                Friend("fox", 760, Pose.Ears, .5f, -190).Feels(Feeling.Tired),
                Friend("zarir", -260, Pose.Shout, 1.6f, -560).FacingRight(),
                Waves(80, 130, 1).Sized(1.6f))),
        ];
        return Scene(part, [part.normalPanel, .. part.itemsList]);
    }

    // By the river, in the night. Whoever is found is seen from near, and lanterns fly up to the sky.
    public Node V3()
    {
        (string Who, Node Lanterns, Node Near)[] found =
        [
            ("drum", AsOne(Lantern(150, 235), Lantern(-160, 300)), Page(new Backdrop(Place.River, Mood.Night),
                Pic("soft light", 0, 60, 1500),
                Friend("bear", 0, Pose.Drum, 1.15f, -250).Feels(Feeling.Happy).Sounds(drum, .1f),
                Pic("scenery/bridge", 0, -360, 1500))),
            ("bird", AsOne(Lantern(-330, 330), Lantern(-120, 420)), Page(new Backdrop(Place.Hills, Mood.Night),
                Pic("🌕", 150, 90, 760),
                AtNight("wood", 0, -380, 1960, 560),
                Scenic.Stroke("M -1000 300 Q -500 90 -100 200 T 620 240", 60, "#6B4A3A", "#4A3230"),
                Pic("🐦", 130, -10, 520).Turns(-6, .2f, .3f).Turns(6, .6f, .3f).Sounds(bird, .1f),
                AtNight("crown", -860, 60, 1000, 900))),
            ("talk", AsOne(Lantern(35, 240), Lantern(170, 240)), Page(new Backdrop(Place.Island, Mood.Night),
                Flat("sea", 0, -500, 1960, 1000, "#3D86D0", 0),
                InABoat(60, -220, 1.6f,
                    Friend("🐸", 170, Pose.Sit, .55f, -100).Feels(Feeling.Asleep),
                    Friend("grandma", -70, Pose.Phone, .82f, -190)),
                Saying(-530, 230, 1, Pic("🐈", -100, 0, 200), Pic("🧶", 90, -10, 170)))),
            ("listen", AsOne(Lantern(-60, 330), Lantern(120, 380)), Page(new Backdrop(Place.River, Mood.Night),
                InABoat(-160, -80, .5f, Friend("grandma", 0, Pose.Phone, .95f, -190)),
                Waves(20, 30, 1).Sized(1.2f),
                Friend("mouse", 500, Pose.Listen, 1.8f, -620),
                AtNight("reeds", 200, -390, 420, 520),
                AtNight("reeds", 800, -330, 520, 640))),
        ];
        var search = SearchWithTorch(Words[..4], Place.River)
            .Placed(("drum", -630, 30, 430), ("bird", 810, 130, 230), ("talk", -70, 50, 440), ("listen", 520, -160, 340))
            .InTheLight([.. found.Select(f => (f.Who, AsOne(f.Lanterns, new ComesAlive { Does = f.Near })))])
            .Lying(AsOne(Pic("soft light", -180, 370, 900), Pic("🌕", -180, 370, 210)));
        Node[] before = [InABoat(-70, -150, .75f), AtNight("reeds", 410, -300, 190, 230), AtNight("reeds", 640, -300, 170, 210)];
        foreach (var piece in before.Concat(found.Select(f => Later(f.Near.Leaves(3.3f))))) search.Add(piece).Touchable = false;
        return search;
    }

    /// <summary>A piece of scenery that nobody has lit.</summary>
    static Node AtNight(string piece, float x, float y, float width, float height) =>
        Group(piece, x, y, width, height, new Picture($"scenery/{piece}") { Color = "#7F93D8", KeepAspect = false, Touchable = false });

    /// <summary>Who is aboard is seen from the waist up.</summary>
    static Node InABoat(float x, float y, float size, params IEnumerable<Node> aboard) => Group("boat", x, y, 0, 0,
    [
        .. aboard,
        Scenic.Cut("M -270 -60 C -250 50 -190 120 -110 120 H 110 C 190 120 250 50 270 -60 C 150 -20 -150 -20 -270 -60 Z", 6, "#D98E57", "#A8623A"),
        Pic("scenery/swell", 0, -120, 700),
    ]).Sized(size);

    static Node Lantern(float x, float y) => Group("lantern", x, -60, 0, 0, Pic("soft light", 0, 0, 260), Pic("🏮", 0, 0, 90)).Moves(x, y, 0, 1.8f);

    public Node V4()
    {
        var part = new C1_L16_V4
        {
            isTutorial = true,
            needRepeatGuessQuestion = true,
            guessText = "Listen! What's that?",
            guessclip = Spoken("Listen! What's that?"),
            guessTutorialClip = bell,
            loopAudio = new Speaker { Loop = true, Volume = .6f },
        };
        (string Name, Clip Sound, string Says)[] things =
        [
            ("a bell", bell, "ding, ding"),
            ("a drum", drum, "boom, boom"),
            ("a phone", phone, "ring, ring"),
            ("the rain", rain, "drip, drop"),
            ("a clock", clock, "tick, tock"),
            ("a cow", Spoken("Moo! Moo!", "bear"), "moo"),
        ];
        part.problems = [.. things.Select(t => new Question { _questionAudio = t.Sound })];
        part.cards = [.. things.Select(t =>
        {
            var (right, name, wrong) = ($"Yes! I can hear {t.Name}.", $"{char.ToUpperInvariant(t.Name[0])}{t.Name[1..]}!", $"No, {t.Name} says {t.Says}.");
            return new Card
            {
                _rightdescription = right,
                _rightaudio = Spoken(right),
                _description = name,
                _audio = Spoken(name),
                _wrongdescription = wrong,
                _wrongaudio = Spoken(wrong),
            };
        })];
        // What is found does something, and goes on with it.
        part.itemsList =
        [
            // Mouse is its tongue.
            Spot("bell", 0, 0, 230, 260,
                Pic("🔔", 0, 0, 230),
                Ringing(AsOne(Friend("mouse", 0, Pose.Cheer, .5f, -285).Feels(Feeling.Laughs), Pic("🔔", 0, 0, 230)), 0, 0, 12, .6f)),
            Spot("drum", 0, 0, 360, 480,
                AsOne(Island(-270, 560), Friend("bear", 0, Pose.SitOnTheGround, .9f, -250).Feels(Feeling.Asleep), Pic("🥁", 190, -190, 210)),
                AsOne(Island(-270, 560), Friend("bear", 0, Pose.Drum, .9f, -250).Feels(Feeling.Happy))),
            Spot("phone", 0, 0, 300, 300,
                AsOne(Island(-140, 440), Pic("☎️", 0, 0, 250)),
                AsOne(Island(-140, 440), Friend("🐙", 0, Pose.Hold, 1, -150, "☎️"))),
            Spot("rain", 0, 0, 500, 420,
                Pic("rain cloud", 0, 0, 560),
                Pic("rain cloud", 0, 0, 560).Bobs(0, 15, .4f).Bobs(0, 15, 1.2f),
                // An umbrella is a boat, too.
                Pic("☂️", 0, -330, 430).Turned(180),
                Friend("🐸", 0, Pose.Cheer, .75f, -470),
                Group("its rim", 0, -440, 430, 160, new Mask(), Pic("☂️", 0, 110, 430).Turned(180)),
                Pic("scenery/swell", 0, -490, 500)),
            Spot("clock", 0, 0, 260, 560,
                AsOne(Island(-270, 560), Pic("clock-tower", 0, 0, 600)),
                AsOne(Island(-270, 560), Pic("clock-tower", 0, 0, 600).Turns(7, .2f, .25f).Turns(-7, .45f, .5f).Turns(7, .95f, .5f).Turns(0, 1.45f, .25f), Pic("🐓", 0, 340, 190).Comes(.5f))),
            Spot("cow", 0, 0, 420, 420,
                AsOne(Island(-225, 620, "#8FD06A"), Friend("🐄", 0, Pose.Stand, 1, -210)),
                AsOne(Island(-225, 620, "#8FD06A"), Friend("🐄", 0, Pose.Cheer, 1, -210).Feels(Feeling.Laughs))),
        ];
        foreach (var (i, thing) in part.itemsList.Index())
        {
            thing.Calls(part.ClickCard, i);
            thing["waits"].Index = 0;
            thing["right"].Add(Loud(0, 0, thing.Width + 60));
        }
        // Pip goes by sea from sound to sound. What comes next is seen far away.
        Node[] voyage =
        [
            Sea(Place.Sea, Mood.Day, 40, For("drum", 700, 60, .4f), Boat(-200, -130, 1.7f)),
            Sea(Place.Jungle, Mood.Day, -80, For("phone", -180, -40, .35f), Boat(-560, -230, .8f, Pose.UseATelescope), For("drum", 400, -10, 1.35f)),
            Sea(Place.Mountains, Mood.Day, 60, For("rain", 600, 350, .4f), Boat(560, -170, .8f), For("phone", -300, -40, 1.8f)),
            Sea(Place.Sea, Mood.Rain, 100, For("clock", -700, 140, .3f), For("rain", 330, 230, 1), Boat(-330, -220, 1.3f)),
            Sea(Place.Castle, Mood.Evening, -150, For("cow", 840, -110, .3f), For("clock", 420, 20, 1), Boat(-420, -270, 1.2f)),
            Sea(Place.Island, Mood.Night, 120, For("clock", -740, 210, .25f), For("cow", 400, -70, 1.15f), Boat(-430, -190, 1.2f)),
        ];
        return Scene(part,
        [
            part.pages = InPages(voyage, part.itemsList),
            Group("sound", 0, 0, 0, 0, part.loopAudio),
            part.wrongSign = WrongSign(170),
            part.cursorObj = Later(Finger()),
        ]);

        static Node Sea(Place shore, Mood mood, float horizon, params IEnumerable<Node> pieces) => Page(new Backdrop(shore, mood),
            [Flat("sea", 0, horizon - 600, 1960, 1200, mood == Mood.Night ? "#3D86D0" : "#4FB2F2", 0), .. pieces]);
        static Node Boat(float x, float y, float size, Pose pose = Pose.Listen) => InABoat(x, y, size,
            Scenic.Stroke("M 150 60 V -330 Q 150 -370 200 -370 H 250", 22, "#B77B4B"),
            For("bell", 250, 235),
            Friend("pip", -50, pose, .95f, -130).FacingRight());
        static Node Island(float y, float width, string color = "#F8DFA8") =>
            AsOne(Scenic.Oval(0, y, width, width * .3f, color, "#D9A95F"), Pic("scenery/swell", 0, y - width * .14f, width * 1.15f));
    }

    /// <summary>The cast is on the first page, or waits.</summary>
    static Node InPages(Node[] pages, params IEnumerable<Node> cast)
    {
        var all = new Node("pages") { With = { pages, Later(AsOne(cast)) } }.Fill();
        all.TurnTo(0, cast);
        return all;
    }

    /// <summary>A place for one of the cast.</summary>
    static Node For(string who, float x, float y, float size = 1) => Group($"for {who}", x, y, 0, 0).Sized(size);

    // Until the last line nobody knows where Fox is, but his tail is seen before.
    public Node V5()
    {
        (string Who, string Line, Node Page)[] call =
        [
            ("fox", "Hello! Who is talking?", UnderTheTable(Grandma(520), Waves(170, 150, -1).Sized(1.3f), Friend("fox", -250, Pose.Phone, 1, -400))),
            ("grandma", "It's Grandma! Can you hear the rain?", Page(Place.Kitchen,
                Group("window", -400, -430, 1920, 1080, new Backdrop(Place.Kitchen, Mood.Rain)).Sized(1.8f),
                Friend("grandma", 420, Pose.Phone, 1.5f, -560))),
            ("fox", "Yes! And I can hear a bird.", UnderTheTable(
                Grandma(-560),
                Friend("fox", 130, Pose.Phone, 1.25f, -580).Feels(Feeling.Happy),
                Loud(620, -170, 300, 1),
                Pic("🐦", 620, -230, 330).Bobs(0, 25, .5f).Sounds(bird, .4f))),
            ("grandma", "Boom, boom! Is it a drum?", Page(new Backdrop(Place.Kitchen, Mood.Rain),
                Friend("grandma", 560, Pose.Phone, 1.3f, -400).Feels(Feeling.Surprised),
                Scenic.Stroke("M -560 320 C -700 350 -800 290 -770 180", 76, "#F28A3C", "#D96A24"),
                Scenic.Stroke("M -776 215 Q -780 195 -768 170", 78, "#FFF6EC"),
                Scenic.Box(-270, -220, 700, 440, 30, "#F0656F", "#C94C5E"),
                AsOne(Scenic.Awning(-270, -40, 760, 8, "#F0656F")),
                Pic("🍰", -270, 140, 280).Bobs(0, 40, .3f).Bobs(0, 40, .9f).Bobs(0, 40, 1.5f))),
            ("fox", "No, Grandma. It's my tummy!", UnderTheTable(Friend("fox", 0, Pose.Phone, 1.35f, -640).Feels(Feeling.Hungry).Sounds(drum, .2f))),
            ("grandma", "Oh! You're in my kitchen!", UnderTheTable(
                Friend("grandma", 400, Pose.Stand, 1.3f, 620).Feels(Feeling.Laughs).Turned(180),
                Friend("fox", -350, Pose.Eat, 1.1f, -430, "🍰").Feels(Feeling.Yummy))),
        ];
        // A question leads on to its answer.
        TalkModel[] talks = [.. call.Select(said => Turn((said.Who, said.Line)))];
        foreach (var (said, talk) in call.Zip(talks)) talk.keepPlaying = said.Line.EndsWith('?');
        return Scene(new TalkPart { talks = talks },
        [
            .. call.Select(said => said.Page),
            Later("EndFrame", Page(Place.Kitchen, Together("fox", Pose.Hug, "grandma", 0, 1.3f, -400))),
        ]);

        // The table hides her head.
        static Node Grandma(float x) => Friend("grandma", x, Pose.Stand, 1.7f, -270).Meant();
        static Node UnderTheTable(params IEnumerable<Node> pieces) => Page(new Backdrop(Place.Kitchen, Mood.Rain) { Without = Furnishing.Shelf },
        [
            .. pieces,
            .. new[] { -880, 880 }.Select(x => Scenic.Plank(x, -60, 90, 900, "#B77B4B")),
            Scenic.Box(0, 440, 1960, 300, 0, "#F0656F"),
            .. Scenic.Awning(0, 310, 2000, 15, "#F0656F"),
        ]);
    }

    // A snowy day from morning to night.
    public Node V6()
    {
        var part = new C1_L16_V6 { isTutorial = true };
        const float size = 230;
        (string Line, Sprite Picture, Clip Sound, Node Found)[] things =
        [
            ("Look! Ding, ding! Fox listens to the bell.", "🔔", bell, Page(Snowy(Place.Garden),
                Drift(450, -270, 800),
                Listens(-460, 1.6f, -560),
                Waves(160, 60, -1).Sized(1.3f),
                Ringing("🔔", 460, 70, 600, 8),
                Drift(460, 310, 310))),
            ("Pip talks. She says: I like milk!", "🥛", "fx:pop", Page(Snowy(Place.CampSite, Mood.Evening),
                Talks(-480, 1.4f, -480),
                Saying(60, 300, -1, Pic("🥛", -80, 0, 230), Pic("❤️", 100, 0, 150)),
                Pic("campfire", 60, -200, 360),
                Listens(560, 1.1f, -400))),
            ("Pip talks. She says: Cake, please!", "🍰", "fx:pop", Page(Snowy(Place.Hills),
                Talks(-640, 1.3f, -430),
                Saying(-230, 350, -1, Pic("🍰", 0, 0, 230)).Sized(.9f),
                Friend("fox", 50, Pose.Pull, .9f).FacingRight().Wears(Clothes.Scarf).AtIt().Feels(Feeling.Effort),
                Pic("🛷", 590, -250, 580),
                Pic("🍰", 540, 0, 520))),
            ("Beep, beep! Fox listens to the car.", "🚗", "tune@tuba:A3:0.2 A3:0.35", Page(Snowy(Place.Street, Mood.Evening),
                Waves(110, 40, -1).Sized(1.3f),
                Pic("🚗", 480, -40, 720).Bobs(0, 20, .1f).Bobs(0, 20, .5f),
                Drift(670, -330, 900),
                Drift(250, -390, 900),
                Drift(450, 155, 280),
                Listens(-500, 1.6f, -560))),
            ("Pip talks. She says: Where is my teddy?", "🧸", "fx:pop", Page(Snowy(Place.Snow, Mood.Evening),
                Talks(-500, 1.3f, -440),
                Saying(-70, 320, -1, Pic("🧸", -70, 0, 220), Pic("❓", 110, 0, 150)),
                Pic("⛄", 510, -130, 700),
                Pic("🧸", 520, 280, 270))),
            ("Quack, quack! Fox listens to the duck.", "🦆", Spoken("Quack! Quack!", "bear"), Page(Snowy(Place.River, Mood.Night),
                Scenic.Oval(500, -250, 820, 260, "#58B4F0"),
                Waves(250, 110, -1).Sized(1.4f),
                Friend("🦆", 500, Pose.Cheer, 1.3f, -330),
                Listens(-450, 1.5f, -530))),
            ("Pip talks. She says: This is my ball!", "⚽", "fx:pop", Page(Snowy(Place.Playground, Mood.Night),
                Friend("fox", 640, Pose.Push, 1.2f, -370).Wears(Clothes.Scarf).AtIt().Feels(Feeling.Effort),
                Pic("⚽", 100, -230, 740),
                Drift(100, -600, 1400),
                Talks(100, .85f, 70),
                Saying(-350, 330, 1, Pic("⚽", -80, 0, 210), Pic("❤️", 100, 0, 150)))),
            ("Hoo, hoo! Fox listens to the owl.", "🦉", Spoken("Hoo! Hoo!", "owl"), Page(Snowy(Place.Forest, Mood.Night),
                Waves(140, 120, -1).Sized(1.4f),
                Friend("owl", 480, Pose.Sing, 1.6f, -480),
                Listens(-450, 1.5f, -530))),
            // And she answers.
            ("Pip talks. She says: Good night, moon!", "🌝", "fx:pop", Page(Snowy(Place.Hills, Mood.Night),
                Pic("🌝", 430, 90, 760).Floating().Turns(-14, .2f, .4f).Turns(14, .7f, .5f).Turns(0, 1.3f, .4f),
                Pic("nightcap", 480, 440, 420).Floating(),
                Talks(-480, 1.4f, -480))),
            ("Tick, tock! Fox listens to the clock.", "⏰", clock, Page(Snowy(Place.LivingRoom, Mood.Night),
                Loud(400, 20, 700, 1.4f),
                Ringing("⏰", 400, -10, 740, 5, 1),
                Listens(-480, 1.5f, -530))),
            ("Pip talks. She says: My soup is hot!", "🍲", "fx:pop", Page(Snowy(Place.Kitchen, Mood.Night),
                Friend("fox", 690, Pose.Ears, 1.2f, -440).Feels(Feeling.Surprised),
                Pic("smoke", 190, 300, 420).Floating(),
                Pic("🍲", 190, -90, 640).Floating(),
                Talks(-480, 1.4f, -480))),
            ("Ring, ring! Fox listens to the phone.", "☎️", phone, Page(Snowy(Place.Bathroom, Mood.Night),
                Pic("scenery/long bath", 290, -230, 1250),
                Loud(290, 120, 520, 1.3f),
                Ringing("☎️", 290, 80, 520, 5, .12f),
                Pic("scenery/long bath front", 290, -230, 1250),
                Listens(-600, 1.4f, -500))),
            ("Purr, purr! Fox listens to the cat.", "🐈", Spoken("Purr! Purr!", "bear"), Page(Snowy(Place.Bedroom, Mood.Night),
                Friend("pip", -640, Pose.Hush, 1.15f, -430).Feels(Feeling.Tired),
                Near(C1_L09.Sleeper("fox", 0, Color.Blue), 180, -250, 1.5f),
                Pic("sleeping-cat", 30, 115, 400).Floating(),
                Pic("💤", 650, 330, 170).Comes(.4f).Grows(1.6f, .8f, 2))),
        ];
        // Pip tells it all, so that Fox can listen.
        part.problems = [.. things.Select(t => new Question { _questionText = t.Line, _questionAudio = Spoken(t.Line, "pip") })];
        part.itemsList = [.. things.Select((t, i) =>
        {
            var (mark, picture) = (Unframed(size, size), Pic(t.Picture, 0, 0, size));
            t.Found.Touchable = false;
            mark.Add(new ComesAlive { Waits = picture, Does = Later(t.Found.Sounds(t.Sound, .1f).Leaves(i < things.Length - 1 ? 2.4f : 60)) });
            return Thing(i, mark, picture);
        })];
        // Nobody speaks of it, but the last question wants something to choose from, too.
        part.itemsList = [.. part.itemsList, Thing(things.Length, Unframed(size, size), Pic("🧦", 0, 0, size))];
        part.tutorialTarget = part.itemsList[0];
        // One holds a hand behind his ear, the other one talks.
        part.listenHenry = Group("who listens", 0, 0, 350, 540,
            new Shape { Color = Color.Clear },
            Unframed(350, 540),
            Turned("rests", "fox", Pose.Listen, false),
            Later(Turned("turned left", "fox", Pose.Listen, false)),
            Later(Turned("turned right", "fox", Pose.Listen, true))).Calls(part.ClickHenry, 0);
        part.talkAnimator = new Animator { Motions =
        [
            Only("Talk Normal", "rests"),
            Only("Talk Left", "turned left"),
            Only("Talk Right", "turned right"),
        ] };
        part.talkHenry = Group("who talks", 0, 0, 350, 540,
            new Shape { Color = Color.Clear },
            Unframed(350, 540),
            Turned("rests", "pip", Pose.Explain, true),
            Later(Turned("turned left", "pip", Pose.Explain, false)),
            Later(Turned("turned right", "pip", Pose.Explain, true)),
            part.talkAnimator).Calls(part.ClickHenry, 1);
        // Who is meant is near, and so is the thing, to the side to which they turn.
        Node[] day =
        [
            Page(Snowy(Place.Garden), For("who listens", -230, -130, 1.5f), For("thing 0", 420, 60, 2)),
            Page(Snowy(Place.Park), For("who listens", 70, -70, .5f), For("who talks", -420, -110, 1.3f), For("thing 1", 400, -170, 1.2f), For("thing 2", 780, -170, .8f)),
            Page(Snowy(Place.Hills), For("who listens", 60, -70, .5f), For("who talks", -420, -110, 1.3f), For("thing 2", 380, -170, 1.4f), For("thing 3", 780, -160, .7f)),
            Page(Snowy(Place.Street, Mood.Evening), For("who talks", -770, -60, .6f), For("who listens", -260, -120, 1.5f), For("thing 3", 420, -170, 1.6f), For("thing 4", 800, -170, .8f)),
            Page(Snowy(Place.Snow, Mood.Evening), For("who listens", 740, -70, .6f), For("who talks", 260, -110, 1.4f), For("thing 4", -420, -170, 1.3f), For("thing 5", -790, -180, .7f)),
            Page(Snowy(Place.River, Mood.Night), For("who talks", -750, 0, .6f), For("who listens", -240, -120, 1.5f), For("thing 5", 400, -170, 1.3f), For("thing 6", 780, -200, .8f)),
            Page(Snowy(Place.Playground, Mood.Night), For("who listens", 730, -70, .6f), For("who talks", 260, -110, 1.4f), For("thing 6", -420, -160, 1.6f), For("thing 7", -790, 60, .8f)),
            Page(Snowy(Place.Forest, Mood.Night), For("who talks", -750, -60, .6f), For("who listens", -250, -120, 1.5f), For("thing 7", 400, -70, 1.7f), For("thing 8", 760, 330, .9f)),
            Page(Snowy(Place.Hills, Mood.Night), For("who listens", 740, -70, .6f), For("who talks", 260, -110, 1.4f), For("thing 8", -420, 230, 1.6f), For("thing 9", -780, -190, .8f)),
            Page(Snowy(Place.LivingRoom, Mood.Night), For("who talks", 750, -70, .6f), For("who listens", 240, -120, 1.5f), For("thing 9", -420, -150, 1.6f), For("thing 10", -790, -190, .8f)),
            Page(Snowy(Place.Kitchen, Mood.Night), For("who listens", 740, -70, .6f), For("who talks", 260, -110, 1.4f), For("thing 10", -420, -150, 1.6f), For("thing 11", -790, -190, .8f)),
            Page(Snowy(Place.Bathroom, Mood.Night), For("who talks", 750, -70, .6f), For("who listens", 240, -120, 1.5f), For("thing 11", -420, -150, 1.6f), For("thing 12", -790, -190, .8f)),
            Page(Snowy(Place.Bedroom, Mood.Night), For("who talks", -750, -70, .6f), For("who listens", -250, -120, 1.5f), For("thing 12", 400, -170, 1.7f), For("thing 13", 790, -200, .8f)),
        ];
        return Scene(part,
        [
            part.pages = InPages(day, [part.listenHenry, part.talkHenry, .. part.itemsList]),
            .. things.Select(t => t.Found),
            part.wrongSign = WrongSign(170),
            part.cursorObj = Later(Finger()),
        ]);

        static Node Talks(float x, float size, float y) => Friend("pip", x, Pose.PointUp, size, y).Wears(Clothes.Scarf).Feels(Feeling.Happy);
        // His mouth stays closed, also when the child was right.
        static Node Listens(float x, float size, float y) => Friend("fox", x, Pose.Listen, size, y).Wears(Clothes.Scarf).Feels(Feeling.Friendly);
        static Backdrop Snowy(Place place, Mood hour = Mood.Day) => new(place, hour | Mood.Snow);
        static Node Drift(float x, float y, float width) => Scenic.Stretched("round piece/lawn snow", x, y, width, width * .36f);
        Node Thing(int i, Node mark, Node picture) => Group($"thing {i}", 0, 0, size, size, new Shape { Color = Color.Clear }, mark, picture).Calls(part.ClickItem, i);
        // What was found flies off, and friends need no frame.
        static Node Unframed(float width, float height)
        {
            var mark = RightMark(width, height);
            mark.Get<Shape>()!.Border = 0;
            return mark;
        }
        static Motion Only(string name, string child) => new()
        {
            Name = name,
            Tracks = [.. new[] { "rests", "turned left", "turned right" }.Select(c => Track.Of(c, Moves.Shown, (0, c == child ? 1 : 0)))],
        };
        static Node Turned(string name, string who, Pose pose, bool isRight)
        {
            var (talks, side) = (who == "pip", isRight ? 1 : -1);
            var friend = Friend(who, 0, pose, talks ? 1.1f : .95f, -265).Wears(Clothes.Scarf).Feels(talks ? Feeling.Happy : Feeling.Friendly);
            friend.Get<Actor>()!.FacesRight = isRight;
            return Group(name, 0, 0, 350, 560, friend, talks ? Saying(side * 270, 270, -side, Waves(side * -60, 0, side).Sized(1.7f)).Sized(.55f) : null);
        }
    }

    // They sit in their boxes, as in an opera house, and whoever is called comes on the stage.
    public Node V7()
    {
        const string opening = "We want to make music. Who plays with us?", end = "One, two, three! What a band!";
        var part = new C1_L16_V7 { opening = opening, openingClip = Spoken(opening, "fox"), end = end, endClip = Spoken(end, "fox") };
        (string Line, Clip Sound, Sprite One, Sprite Other, Node[] Play)[] pairs =
        [
            ("Two bells, please! Ding, ding!", bell, "🔔", "🛎️",
            [
                Ringing("🔔", -330, 130, 620, 12),
                Pic("🛎️", 400, -210, 560),
                Friend("mouse", 400, Pose.Jump, .9f, 60),
            ]),
            ("Two drums, please! Boom, boom!", drum, "🥁", "🪘",
            [
                Friend("panda", 420, Pose.Clap, 1.5f, -420),
                Pic("🪘", 420, -260, 520),
                Friend("jun", -380, Pose.Drum, 1.6f, -480),
            ]),
            ("Two clocks, please! Tick, tock!", clock, "🕰️", "⏰",
            [
                Ringing(AsOne(Pic("🕰️", 0, 0, 640), Pic("🕶️", 0, 70, 330)), -350, -60, 10, .5f),
                Ringing(AsOne(Pic("⏰", 0, 0, 470), Pic("🎩", 0, 290, 300)), 400, -140, -10, .5f),
            ]),
            ("Two birds, please! Tweet, tweet!", bird, "🐦", "🦜",
            [
                Scenic.Plank(0, -190, 1300, 46, "#F2C14E"),
                .. new[] { -560, 560 }.Select(x => Scenic.Cord("#FFD98A", 12, new(x, -180), new(x, 560))),
                Pic("🐦", -260, 15, 440).Turns(-8, .2f, .2f).Turns(8, .5f, .2f),
                Pic("🦜", 260, 40, 500).Turns(8, .2f, .2f).Turns(-8, .5f, .2f),
                Pic("🎤", 0, -60, 260),
            ]),
            ("Two dogs, please! Woof, woof!", Spoken("Woof! Woof!", "bear"), "🐩", "🐕",
            [
                Pic("🌕", 60, 190, 560),
                Pic("🐩", 360, -130, 620).Turns(-8, .1f, .3f),
                Friend("🐕", -360, Pose.Cheer, 1.4f, -400),
            ]),
        ];
        part.problems = [.. pairs.Select(p => Ask(p.Line))];
        part.sounds = [.. pairs.Select(p => p.Sound)];
        Sprite[] things = [.. pairs.SelectMany(p => new[] { p.One, p.Other })];
        // Those who belong together don't sit together.
        Vector2[] boxes = [.. InRows(things.Length, 5, 350, 400, 0, 60)];
        part.itemsList = [.. things.Select((thing, i) => Group($"thing {i}", boxes[i * 3 % 10].X, boxes[i * 3 % 10].Y, 250, 250,
            new Shape { Color = Color.Clear },
            Later(Pic("soft light", 0, 0, 400)),
            Pic(thing, 0, 0, 240)).Calls(part.ClickItem, i))];
        Color[] lights = ["#5A3FA0", "#1F7F8C", "#C2497E", "#2F8F5B", "#27408F"];
        part.players = [.. pairs.SelectMany((pair, i) => new[]
        {
            Later(new Node("on the stage") { Touchable = false, With = { Stage(lights[i], pair.Play).Leaves(2.1f) } }.Fill()),
            Later(AsOne()),
        })];
        part.band = Later(Page(Place.Theatre,
        [
            Pic("soft light", 0, 60, 1700),
            Friend("jun", 440, Pose.Drum, 1, -230),
            Friend("pip", -480, Pose.Sing, 1.2f, -260),
            Friend("fox", -20, Pose.PlayTheGuitar, 1.35f, -400),
            // Seen from the last row.
            .. new[] { ("rabbit", -820), ("bear", 820) }.Select(who => Group("listens", who.Item2, -560, 520, 520, new Picture(Doing(who.Item1, Pose.Clap)) { Color = "#3A1230", Touchable = false })),
        ]));
        return Scene(part,
        [
            Group("wall", 0, 0, 1960, 1120, new Shape { Color = "#B63A52", Bottom = "#7E2140", Touchable = false }),
            .. boxes.Select(at => Box(at.X, at.Y)),
            .. part.itemsList,
            .. boxes.Select(at => at.Y).Distinct().Select(y => Scenic.Box(0, y - 140, 1960, 100, 0, "#9C2B48", "#7A1F3C")),
            .. boxes.Select(at => Rail(at.X, at.Y - 140)),
            .. part.players,
            part.band,
            part.wrongSign_1 = WrongSign(170),
            part.wrongSign_2 = WrongSign(170),
        ]);

        static Node Box(float x, float y) => Scenic.Cut("M -140 150 V -40 A 140 140 0 0 1 140 -40 V 150 Z", 14, "#5B1C3F", "#8E3452").At(x, y);
        static Node Rail(float x, float y) => AsOne(Scenic.Box(x, y, 320, 70, 26, "#E65C6E", "#B93450"), Scenic.Box(x, y + 38, 336, 20, 10, "#FFD56B", "#E0A33C"));
        static Node Stage(Color light, params IEnumerable<Node> players) => Page(Place.Theatre,
        [
            Group("cloth", 0, 172, 1960, 736, new Shape { Color = light, Bottom = light.Lighter(.35f), Touchable = false }),
            .. new[] { -1, 1 }.Select(side => Pic("scenery/velvet", side * 880, 130, 1120)),
            Pic("soft light", 0, 60, 1500),
            .. players,
        ]);
    }

    // Fox flees with his bed, but wherever he goes, it is loud. One after the other falls asleep.
    public Node V8()
    {
        var part = new C1_L16_V8();
        (string Line, string Right, Place Where, Node Bed, Node[] Sleeps)[] questions =
        [
            ("Ding, ding, ding! It's so loud!", "Good night, bell!", Place.Bedroom, For("bed", 0, 0, 1),
            [
                Scenic.Plank(0, -60, 1180, 640, "#C98A54"),
                Flat("pillow", 0, -60, 900, 420, "#FFC4D6", 130),
                Pic("🔔", 0, -40, 600),
                Pic("nightcap", 60, 270, 380),
                Duvet(0, -430, 1240, 520, Color.Blue),
            ]),
            ("Meow! It sings on the roof!", "Good night, cat!", Place.Street, For("bed", -60, -100, .7f),
            [
                Pic("🌕", 120, 150, 700),
                AtNight("cottage", 0, -560, 1500, 1700),
                Friend("🐈", 0, Pose.Sleep, 1.4f, 60),
            ]),
            ("Drip, drop! Take your umbrella!", "Now the rain is over.", Place.Garden, For("bed", 0, 0, 1),
            [
                Pic("🌙", 480, 190, 420),
                Pic("scenery/cloud", 60, 20, 1150),
                .. new[] { -60, 180 }.Select(x => Scenic.Stroke($"M {x - 45} 20 Q {x} 60 {x + 45} 20", 22, "#3D4F8F")),
                Scenic.Stroke("M 20 75 Q 60 112 100 75", 18, "#3D4F8F"),
                Pic("nightcap", 130, 270, 330),
            ]),
            ("Boom! Bear, go to bed!", "Good night, drum!", Place.CampSite, For("bed", 180, -60, .8f),
            [
                Friend("bear", -130, Pose.SitOnTheGround, 1.45f, -400, wears: "nightcap").Feels(Feeling.Asleep),
                Pic("🥁", 330, -210, 430),
                Pic("nightcap", 370, 10, 250),
            ]),
            ("Shh! Put your hand to your ear.", "Yes! Mouse is listening.", Place.Kitchen, For("bed", 0, 0, 1),
            [
                Flat("wall", 0, 0, 1960, 1120, "#BFE3EE", 0),
                Scenic.Cut("M -360 330 V -60 A 360 360 0 0 1 360 -60 V 330 Z", 20, "#4A2A3E", "#6E4050"),
                Friend("mouse", 0, Pose.Listen, 1.9f, -500),
                Scenic.Plank(0, -470, 1960, 250, "#B77B4B"),
            ]),
            ("Tick, tock! It isn't morning!", "Good night, clock!", Place.Station, For("bed", -160, -100, .7f),
            [
                Pic("scenery/bench", 0, -190, 1100),
                Pic("⏰", 0, 30, 420).Turned(12),
                Pic("nightcap", -20, 260, 270),
                Duvet(0, -150, 520, 190, Color.Blue),
            ]),
            ("Tweet! It sings in my tree.", "Sleep well, bird!", Place.Forest, For("bed", 0, 0, 1),
            [
                AtNight("crown", 0, 0, 2300, 1900),
                Friend("🐦", 0, Pose.Sleep, 1.9f, -150),
                Pic("🪺", 0, -230, 720),
            ]),
            ("Ring, ring! It's Grandma again!", "Bye-bye, Grandma!", Place.LivingRoom, For("bed", 120, -70, .8f),
            [
                Friend("grandma", -230, Pose.Wave, 1.15f, -460, wears: "nightcap").Feels(Feeling.Friendly),
                Table(440, -540, 620, 300),
                Pic("☎️", 440, -80, 400),
            ]),
            ("Moo! Who is still awake?", "Good night, Cow!", Place.Farm, For("bed", 0, 0, 1),
            [
                Friend("🐄", 0, Pose.Sleep, 1.9f, -360),
                Pic("💤", 420, 300, 240).Comes(.4f),
            ]),
            ("Blah, blah, blah! Pip, go to sleep!", "Pip talks and talks. Good night!", Place.Space, For("bed", -200, -60, .7f),
            [
                Pic("🌙", 0, 20, 940),
                // Also in her sleep.
                Friend("pip", 60, Pose.SitOnTheGround, 1.1f, -290, wears: "nightcap").Feels(Feeling.Happy).Feels(Feeling.Asleep, 2.4f),
                Saying(-400, 250, 1, Pic("🍰", -90, 0, 190), Pic("🐉", 90, 0, 200)),
            ]),
        ];
        part.problems = [.. questions.Select(q => Ask(q.Line))];
        part.cards = [.. questions.Select(q => new Card { _rightdescription = q.Right, _rightaudio = Spoken(q.Right) })];
        // Nobody asks for the last four: they are still loud when nearly all sleep.
        Node[] loud =
        [
            Ringing("🔔", -420, 190, 260),
            Friend("🐈", 420, Pose.Cheer, .85f, 75),
            Pic("rain cloud", 0, 300, 330),
            Friend("bear", 740, Pose.Drum, 1),
            Friend("mouse", -730, Pose.Listen, 1.2f),
            Ringing("⏰", -420, 190, 260),
            Pic("🐦", 420, 185, 240),
            Ringing("☎️", 0, 205, 240, 5, .12f),
            Friend("🐮", 740, Pose.Dance, 1),
            Friend("pip", -730, Pose.Shout, 1.1f),
            Ringing("🎺", -420, 190, 250),
            Pic("🦉", 420, 185, 240),
            Ringing("📻", 0, 205, 240, 5, .12f),
            Friend("🐶", 740, Pose.Sing, 1),
        ];
        (float X, float Y, float Width, float Height)[] places = [(-420, 190, 270, 270), (420, 190, 270, 270), (0, 270, 320, 260), (740, -90, 360, 500), (-730, -90, 330, 500)];
        Node[] sleeps = [.. questions.Select(q => Later(Page(new Backdrop(q.Where, HourOf(q.Where)) { Without = Furnishing.Bed }, q.Sleeps)))];
        part.itemsList = [.. loud.Select((who, i) =>
        {
            var (x, y, width, height) = places[i % C1_L16_V8.Awake];
            var spot = Spot($"noise {i}", x, y, width, height, who).Calls(part.ClickItem, i);
            if (i < sleeps.Length) spot["right"].Add(new ComesAlive { Does = sleeps[i], Stays = false });
            spot.Active = i < C1_L16_V8.Awake;
            return spot;
        })];
        // The more is quiet, the deeper he sleeps.
        part.sleeper = AsOne(new[] { Feeling.Scared, Feeling.Surprised, Feeling.Worried, Feeling.Tired, Feeling.Asleep }.Select(feels => Later(InBed(feels))));
        part.sleeper[0].Show();
        part.bed = Group("bed", 0, 0, 0, 0, [Bed(part.sleeper), .. part.itemsList]);
        part.descImg = new Node("places") { With = { questions.Select((q, i) => Later(Page(new Backdrop(q.Where, q.Where == Place.Garden ? Mood.Rain : HourOf(q.Where)) { Without = Furnishing.Bed }, q.Bed))) } }.Fill();
        part.descImg.TurnTo(0, part.bed);
        // Only Pip had to get up again.
        var end = Page(Place.Space,
            Pic("🌍", 560, 230, 420),
            Bed(InBed(Feeling.Asleep)).At(330, -190).Sized(.55f),
            Friend("pip", -380, Pose.Mouth, 1.5f, -560, wears: "nightcap"));
        return WithCounter(Scene(part, [part.descImg, .. sleeps, part.wrongSign = WrongSign(180)]), part, end)
            .Ends("pip", "Shh! Now they're all asleep.");

        // It grows dark on the way.
        static Mood HourOf(Place where) => where is Place.Forest or Place.LivingRoom or Place.Farm or Place.Space ? Mood.Night : Mood.Evening;
        static Node Bed(Node fox) => AsOne(
        [
            .. new[] { -420, 420 }.Select(x => Scenic.Plank(x, -160, 130, 470, "#C98A54")),
            Scenic.Plank(0, -110, 860, 420),
            Flat("pillow", 0, -90, 620, 300, "#FFE3A1", 100),
            fox,
            Duvet(0, -420, 960, 460, Color.Blue),
        ]);
        // Only the face looks out.
        static Node InBed(Feeling feels) => Friend("fox", 0, Pose.Stand, 1.15f, -620).Feels(feels);
    }
}
