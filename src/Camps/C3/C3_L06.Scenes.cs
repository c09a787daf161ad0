using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Elephant is full of mud, from trunk to tail.</summary>
public sealed class C3_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wash the elephant!", "🐘");

    public override Place[] Places => [Place.River, Place.Jungle, Place.Zoo, Place.Meadow, Place.River, Place.River, Place.Bathroom, Place.Bathroom];

    public override string[] Hosts => ["pip", "pip", "pip", "bear", "rabbit", "mouse", "panda", "mei"];

    const string mud = "mud", splash = "splash of mud", drips = "mud that drips", dab = "dab of mud";

    // Where there is something to wash, as shares of the elephant's size, and the mud that fits there.
    static readonly (string Name, float X, float Y, Sprite Mud, float Size, float Turn)[] places =
    [
        ("trunk", -.377f, -.225f, dab, .2f, 0),
        ("head", -.25f, .17f, splash, .17f, 20),
        ("ear", -.02f, .11f, drips, .21f, 0),
        ("back", .24f, .12f, drips, .27f, 0),
        ("leg", -.125f, -.3f, dab, .24f, -14),
        ("tail", .58f, -.175f, dab, .17f, -18),
    ];

    static Node MudOn(string place, float size)
    {
        var on = places.First(p => p.Name == place);
        return Pic(on.Mud, on.X * size, on.Y * size, on.Size * size).Turned(on.Turn);
    }

    /// <summary>The elephant, with mud on some of these places. It has a tail, too.</summary>
    static Node Elephant(float x, float y, float size, params string[] muddy) => Group("elephant", x, y, size * 1.15f, size,
        new Shape { Color = Color.Clear },
        new Hop(),
        Tail(size), Pic("🐘", 0, 0, size), Ear(size), Eye(0, 0, size), Group("spots", 0, 0, 0, 0,
            muddy.Select(place => MudOn(place, size))));

    /// <summary>What he feels is seen in his eye; the place is the elephant's.</summary>
    static Node Eye(float x, float y, float size, Feeling feels = Feeling.None)
    {
        Node[] open =
        [
            Scenic.Oval(0, 0, 66, 80, Color.White, "#E6EDF6"),
            Scenic.Oval(-9, -2, 38, 50, Color.Ink),
            Scenic.Oval(-3, 10, 14, 16, Color.White),
        ];
        var eye = Group("eye", x - .296f * size, y + .05f * size, 0, 0, feels switch
        {
            Feeling.Happy =>
            [
                Scenic.Oval(0, 0, 72, 86, "#AAA4B3"),
                Scenic.Stroke("M -34 14 Q 0 -38 34 14", 14, Color.Ink),
                Scenic.Oval(44, -56, 76, 44, "#FF9DB0"),
            ],
            Feeling.Worried => [.. open, Scenic.Stroke("M -40 -66 Q 0 -62 40 -40", 14, "#5F5969")],
            _ => open,
        });
        // It is drawn for an elephant of this size.
        eye.Zoom = size / 720;
        return eye;
    }

    static Node Tail(float size)
    {
        var tail = Group("behind", 0, 0, 0, 0,
            Scenic.Stroke("M 250 -90 L 320 -90 C 400 -90 372 30 412 104", 30, "#BDB6C8", "#A39CB1"),
            Scenic.Oval(418, -126, 62, 88, "#8A84A0", "#6B6682").Turned(-18));
        tail.Zoom = size / 720;
        return tail;
    }

    /// <summary>As grey as he is, and pink inside.</summary>
    static Node Ear(float size)
    {
        var ear = Group("soft ear", 0, 0, 0, 0,
            Scenic.Cut("M -124 -202 L -70 -202 C 20 -190 72 -100 72 -20 Q 70 4 40 2 L -124 -24 Z", 18, "#CFC9DAB0", "#B5AEC4C0"),
            Scenic.Cut("M -96 -170 C -10 -166 38 -100 42 -30 Q -30 -26 -96 -50 Z", 18, "#FFC4D3", "#EFA9BE"));
        ear.Zoom = size / 720;
        return ear;
    }

    /// <summary>His trunk reaches up so far, with or without something in it.</summary>
    static Node Reaching(float x, float y, float size, float height, Sprite? holds = null)
    {
        var elephant = Group("elephant", x, y, 506, 440,
            Tail(440),
            Pic("elephant without trunk", 0, 0, 440),
            Ear(440),
            Eye(0, 0, 440, Feeling.Happy),
            Scenic.Cut(Trunk(height), 3, "#CFCBD8", "#A098AE"),
            Scenic.Stroke($"M -291 {-height:0} L -291 0 C -289 50 -270 96 -246 118", 14, "#F4F2F870"),
            Scenic.Stroke($"M -254 {28 - height:0} Q -266 {36 - height:0} -278 {32 - height:0}", 5, "#7F7891"),
            Scenic.Stroke($"M -254 {60 - height:0} Q -266 {68 - height:0} -278 {64 - height:0}", 5, "#7F7891"),
            Scenic.Stroke("M -253 12 Q -264 22 -277 20", 5, "#7F7891"),
            Scenic.Stroke("M -238 56 Q -246 70 -260 74", 5, "#7F7891"),
            Scenic.Stroke("M -112 46 Q -132 70 -160 60", 22, Color.White, "#E4DDF0"),
            holds is null ? null : Pic(holds, -262, height + 46, 120));
        elephant.Zoom = size / 440;
        return elephant;
    }

    static string Trunk(float height) => $"""
        M -190 38 C -190 74 -222 82 -236 50 C -248 20 -250 -20 -250 {-height:0} C -250 {-height - 34:0} -304 {-height - 34:0} -304 {-height:0}
        C -304 0 -300 60 -270 110 C -235 162 -116 160 -111 38 Z
        """;

    static readonly string[] everywhere = [.. places.Select(p => p.Name)];

    /// <summary>He has the longest tail of all.</summary>
    static Node Monkey(float x,
        Pose pose = Pose.Stand, float size = 1, Sprite? holds = null) => Friend("🐵", x, pose, size, holds: holds).FacingRight();

    // His tail goes on and on, like a question mark.
    static Node LongTailed(float x, Pose pose, float size, float y = Ground, Sprite? holds = null) => Group("monkey", 0, 0, 0, 0,
        Scenic.Stroke("M 57 -123 Q 195 -105 182 -233 C 171 -346 96 -408 167 -495 C 228 -557 298 -495 254 -425", 25, "#7A5040").At(x, y).Sized(size * 1.2f),
        Friend("🐵", x, pose, size, y, holds));

    public Node V1() => Story(
        ([("elephant", "Mud! I like mud! Splash!"), ("pip", "Oh, Elephant! You are full of mud!")],
            Page(Place.River,
                Pic(mud, 300, -225, 640),
                Elephant(300, 45, 740).Leaves(1.6f),
                Elephant(300, 45, 740, everywhere).Appears(1.6f).Sounds("fx:splash", 1.6f),
                Friend("pip", -1150).Walks(-560).Does(Pose.Think, 3))),
        ([("pip", "Where is the sponge?"), ("monkey", "Here it is! I can help you.")],
            Page(Place.River,
                Elephant(390, 45, 720, everywhere),
                Friend("pip", -700, Pose.Think),
                Monkey(-1250, Pose.PointUp, .8f, "🧽").Walks(-300, 1.2f).Does(Pose.PointUp, 3.6f))),
        ([("monkey", "I can wash your trunk and your ears.")],
            Page(Place.River,
                Elephant(330, 45, 740, "back", "leg", "tail"),
                Group("", 330, 45, 0, 0, MudOn("trunk", 740)).Leaves(.9f),
                Group("", 330, 45, 0, 0, MudOn("ear", 740)).Leaves(2.2f),
                // For the ears he needs a stone to stand on.
                Monkey(-520, Pose.Point, .95f).Walks(-255).Leaves(1.3f),
                Pic("🪨", 570, -290, 270).Appears(1.2f),
                Friend("🐵", 570, Pose.Point, .75f, -180).Appears(1.3f),
                Figure("🧽", -60, -60, 170).Moves(50, -103, .4f, .5f).Moves(360, 140, 1.2f, .4f).Moves(310, 110, 1.7f, .4f).Moves(350, 150, 2.1f, .4f),
                Big("🫧", 60, -10, 170).Comes(.7f).Leaves(2.3f),
                Big("🫧", 230, 330, 150).Comes(2.1f))),
        ([("pip", "And I can wash your tail!")],
            Page(Place.River,
                Elephant(-280, 45, 740, "tail").Leaves(2.4f),
                Elephant(-280, 45, 740).Appears(2.4f),
                Friend("pip", 1150, Pose.Point).Walks(440),
                Figure("🧽", 900, -60, 160).Moves(190, -60, 0, 1.2f)
                    .Moves(120, -110, 1.3f, .3f).Moves(180, -50, 1.6f, .3f).Moves(125, -105, 1.9f, .3f).Moves(190, -60, 2.2f, .3f),
                Big("🫧", 170, 60, 170).Comes(1.8f))),
        ([("elephant", "Thank you, my friends! Now I'm clean.")],
            Page(Place.River,
                Elephant(310, 45, 740),
                Eye(310, 45, 740, Feeling.Happy),
                Friend("pip", -660, Pose.Cheer),
                Monkey(-290, Pose.Clap, .8f),
                Big("✨", 0, 350, 170).Comes(.6f),
                Big("✨", 660, 330, 190).Comes(1.1f))),
        ([("elephant", "And now … splash!"), ("pip", "Oh no! Now we are wet!")],
            Page(Place.River,
                Elephant(440, 45, 720).Leaves(.9f),
                Reaching(440, 45, 720, 130).Appears(.9f),
                Friend("pip", -700, Pose.Cheer).Does(Pose.Eyes, 2.2f),
                Monkey(-350, Pose.Dance, .8f).Does(Pose.Eyes, 2.2f),
                // As much as an elephant can blow.
                Big("💦", -60, 400, 260).Comes(.9f).Moves(-560, 60, 1.4f, .6f).Grows(2.4f, 1.1f).Sounds("fx:splash", 1.4f).Leaves(2.7f),
                Big("💦", 0, 360, 260).Comes(1).Moves(-330, 250, 1.5f, .6f).Grows(2.2f, 1.2f).Leaves(2.7f),
                Big("💦", 20, 430, 220).Comes(1.1f).Moves(-700, 260, 1.6f, .6f).Grows(2, 1.3f).Leaves(2.7f),
                Scenic.Oval(-520, -360, 760, 90, "#8FD0FFC0").Comes(2),
                Big("💧", -830, 130, 110).Comes(2.8f),
                Big("💧", -500, 170, 90).Comes(2.9f),
                Big("💧", -180, -10, 90).Comes(3))))
        .Speaks("elephant", with: "bear").Speaks("monkey", with: "rabbit");

    public Node V2() => LookCloser(Place.Jungle,
        [
            Pic("🌺", -812, 235, 150),
            Reaching(-440, -10, 600, 120),
            Group("", -440, -10, 0, 0, new[] { "ear", "back", "leg" }.Select(place => MudOn(place, 600))),
            Pic("🐸", 90, -270, 100),
            Pic(mud, 90, -318, 270),
            LongTailed(590, Pose.Wave, .95f, holds: "🧽"),
        ],
        ("pip", "Look! Elephant has a long trunk.", -640, 60, 1.42f),
        ("pip", "And he has a little tail.", -170, -60, 1.9f),
        ("pip", "Monkey has a very long tail!", 700, -30, 1.65f),
        ("pip", "What is that? It's brown mud.", 90, -318, 3.4f),
        ("pip", "And here is the sponge. Let's wash him!", 430, 110, 2.4f));

    public Node V3()
    {
        const float size = 720, x = 170, y = 45;
        static string Praise(string part) => part switch
        {
            "head" => "Mmm! Now my head is clean.",
            "tail" => "Hee, hee! That tickles!",
            _ => $"Thank you! Now my {part} is clean.",
        };
        // Where he is clean, something nice comes to stay.
        static Node Gift(string part) => AsOne(new PopUp(), part switch
        {
            "trunk" => Pic("🌺", -75, -40, 130),
            "head" => Pic("👒", 0, 125, 220),
            "ear" => Pic("🦋", 25, 0, 130),
            "back" => Pic("🐦", 0, 130, 140),
            "leg" => Pic("🐢", 150, -45, 140),
            _ => Pic("🎀", 0, 15, 120),
        });
        string[] asked = ["ear", "trunk", "back", "leg", "head", "tail"];
        var part = new C3_L06_V3
        {
            cards = [.. places.Select(p => new Card
            {
                _identifier = p.Name,
                _rightdescription = Praise(p.Name),
                _rightaudio = Spoken(Praise(p.Name), "bear"),
            })],
            cardTransList = [.. places.Select(p => Group(p.Name,
                x + p.X * size, y + p.Y * size, 180, 180, new Shape { Color = Color.Clear, Radius = 90 },
                Named("mud", Pic(p.Mud, 0, 0, p.Size * size).Turned(p.Turn)),
                Group("place", 0, 0, 0, 0),
                Later("right", AsOne()),
                WrongSign(100),
                Later("gift", Gift(p.Name))))],
            problems = [.. asked.Select(name => Ask($"Please wash my {name}.", name, $"No, not there! Wash my {name}, please."))],
            normal = Group("normal", 0, 0, 0, 0, Friend("pip", -740, Pose.Hold, holds: "🧽")),
            right = Later(Group("glad", 0, 0, 0, 0, Friend("pip", -740, Pose.Cheer).Feels(Feeling.Laughs), Eye(x, y, size, Feeling.Happy))),
            wrong = Later(Group("worried", 0, 0, 0, 0, Friend("pip", -740, Pose.Think).Feels(Feeling.Worried), Eye(x, y, size, Feeling.Worried))),
        };
        foreach (var question in part.problems) (question._questionAudio, question._wrongAudio) = (
            Spoken(question._questionText!, "bear"),
            Spoken(question._wrongDescription!, "bear"));
        var sponge = Pic("🧽", 0, 0, 170);
        part.scratch = Later(Group("sponge", 0, 0, 170, 170, Pic("🫧", -70, 60, 130), Pic("🫧", 75, 70, 110), sponge, new Animator
        {
            Enabled = false,
            Motions = [new()
            {
                Name = "rub",
                Length = .3f,
                Loop = true,
                Tracks = [Track.Of(sponge.Name, Moves.X, (0, -35), (.15f, 35), (.3f, -35))],
            }],
        }));
        return On(Place.Zoo,
            Scene(part,
            [
                Elephant(x, y, size),
                part.normal,
                part.right,
                part.wrong,
                .. part.cardTransList,
                part.scratch,
            ]));
    }

    // Elephant is the shower. Who is found gets clean, and shows what was asked for; only Pig and Hippo like mud too much.
    public Node V4()
    {
        static Node Muddy(string name, Sprite picture, float x, float y, float size, Func<Node, Node> shows, params Node[] more)
        {
            // One splash on the body leaves the face and the tail to be seen.
            var (right, up) = name switch
            {
                "monkey" => (-.02f, -.1f),
                "snail" => (-.2f, -.2f),
                "butterfly" => (.2f, .14f),
                "cat" or "pig" or "hippo" => (.14f, .02f),
                _ => (0, 0),
            };
            Node Splash() => Pic(drips, x + right * size, y + up * size, size * .36f);
            return Spot(name, x, y, size, size,
                Group("muddy", 0, 0, 0, 0,
                    y < 0 ? Scenic.Oval(x, y - size * .42f, size * .8f, size * .13f, "#1F3A5F30") : null,
                    Pic(picture, x, y, size),
                    Splash()),
                [
                shows(Pic(picture, x, y, size)),
                Splash().Leaves(.7f),
                Pic("💦", -350, 130, 130).Moves(x, y + size * .2f, 0, .5f).Grows(1.7f, 0, .5f).Sounds("fx:splash", .4f).Leaves(1.3f),
                Pic("✨", x, y + size * .3f, size * .6f).Comes(1.3f).Leaves(2.2f),
                .. more,
            ]);
        }
        static Node BackIntoTheMud(string name, Sprite picture, float x, float y, float size, float to) => Muddy(name,
            picture, x, y, size,
            who => who.Moves(to, y + 190, 2.2f, .35f).Moves(to, -235, 2.55f, .3f).Sounds("fx:splash", 2.8f),
            Pic(drips, to + size * .1f, -225, size * .4f).Appears(2.85f));

        var shower = Reaching(0, 0, 500, 120);
        shower.Scale *= new Vector2(-1, 1);
        // His own tail is short.
        shower["behind"].Scale *= .72f;
        var part = new C3_L06_V4 { rightClip = "fx:right" };
        return WithTutorial(part.LooksFor(Place.Meadow,
            [
                Pic(mud, 760, -300, 400),
                Scenic.Stroke("M 770 -40 Q 620 -100 400 -84", 30, "#8A5A5C", "#6E4447"),
                Pic("🌴", 800, 50, 720),
                shower.At(-640, -80),
            ],
            [
                Muddy("bee", "🐝", -130, 230, 200, who => who.Moves(-30, 330, 1.3f, .5f).Moves(80, 230, 1.8f, .5f).Moves(-130, 230, 2.3f, .6f)),
                Muddy("butterfly", "🦋", 210, 220, 210, who => who.Moves(290, 310, 1.3f, .6f).Moves(150, 290, 1.9f, .6f).Moves(210, 210, 2.5f, .6f)),
                Muddy("monkey", "🐒", 560, 230, 310, who => who.Turns(25, 1.3f, .3f).Turns(-25, 1.6f, .5f).Turns(0, 2.1f, .3f)),
                // She rides on the shower.
                Muddy("cat", "🐈", -690, 172, 230, who => who.Moves(-690, 240, 1.3f, .2f).Moves(-690, 172, 1.5f, .2f)),
                Muddy("snail", "🐌", -270, -255, 160, who => who.Moves(-245, -240, 1.3f, 4)),
                Muddy("turtle", "🐢", -20, -250, 180, who => who.Moves(35, -245, 1.3f, 4)),
                BackIntoTheMud("hippo", "🦛", 570, -50, 350, 800),
                BackIntoTheMud("pig", "🐖", 225, -110, 300, 640),
            ],
            ("My trunk is a shower! Find two with wings.", "bee,butterfly"),
            ("Wash the mud off two slow animals.", "snail,turtle"),
            ("Oh no! Who goes back into the mud?", "hippo,pig")), "Find two with a long tail.", "monkey,cat");
    }

    public Node V5() => Dialogue(
        ("🐵 happy points at -640", "Elephant, can you see your trunk?", "elephant-with-tail at 400 size 1.7"),
        ("elephant-with-tail", "Yes, I can. It's long!", "elephant-with-tail becomes elephant-with-banana, 🐵 surprised"),
        ("🐵 yummy eats 🍌", "Can you see your tail?", "elephant-with-tail becomes elephant-with-tail"),
        ("elephant-with-tail right", "No, I can't. Where is it?", "🐵 laughs"),
        ("🐵 laughs points", "It's behind you! Turn around.", "elephant-with-tail left"),
        ("elephant-with-tail right turns -14", "I can't see it! It turns around, too!", "💫 at 400 330 size .5, 🐵 laughs"),
        ("🐵 points", "Ha, ha! Look into the water.",
            "💫 goes, elephant-with-tail left turns 0 at 330 -150, elephant in the water at 330 -255 size 2.9"),
        ("elephant-with-tail", "There it is! Hello, tail!", "golden ring at 700 -245 size .5, 🐵 laughs claps"))
        .In(Mood.Evening)
        .Speaks("🐵", with: "rabbit").Speaks("elephant-with-tail", with: "bear");

    // Everybody plays hide-and-seek: tails hang out of the trees, eyes look out of the mud, and an elephant hides behind a palm.
    public Node V6()
    {
        static Node InTheMud(float x, Sprite who) => Spot("mud",
            x, -315, 240, 130,
            AsOne(Pic(who, x, -255, 130), Pic(mud, x, -315, 260)),
            Pic(who, x, -255, 150).Moves(x, -60, 0, .3f).Moves(x, -270, .3f, .3f).Grows(1.2f, 0, .3f),
            Pic("💦", x, -230, 170).Comes(0).Sounds("fx:splash", 0).Leaves(1));
        static Node Foams(float x, float y, float up) => Spot("sponge",
            x, y, 170, 160,
            Pic("🧽", x, y, 160),
            Pic("🧽", x, y, 160).Moves(x, y + up, 0, .4f),
            Pic("🫧", x + 20, y + up + 60, 190).Comes(.3f).Moves(x + 30, y + up + 260, .5f, 1.2f).Leaves(1.7f));
        // Only a tail is seen below the leaves. Then somebody hangs there, head down, and swings.
        static Node Hangs(float x, float y) => Spot("monkey",
            x, y - 110, 200, 200,
            Group("tail", x, y, 0, 0, Scenic.Stroke("M 0 -60 C 10 60 -50 90 -20 140 C 10 180 60 150 40 110", 28, "#8A5A44", "#6E4434")),
            Group("swing", x, y + 20, 0, 0, Friend("🐵", 0, Pose.Cheer, .6f, 0).Turned(180))
                .Turns(16, .1f, .4f).Turns(-16, .5f, .7f).Turns(10, 1.2f, .6f).Turns(0, 1.8f, .4f));
        static Node Sprays(float x, float y, float size, Feeling hides = Feeling.None) => Spot("elephant",
            x - size * .27f, y, size * .56f, size * .65f,
            AsOne(Elephant(x, y, size), Eye(x, y, size, hides)),
            Reaching(x, y, size, 90), Pic("💦", x - size * .6f, y + size * .55f, size * .4f).Comes(.2f).Sounds("fx:splash", .2f).Leaves(1.8f));
        // The river is before his feet.
        static Node Wades(float x) => AsOne(Scenic.Box(x, -258, 490, 46, 23, "#5FBDEB", "#53B4E6"), Scenic.Oval(x, -238, 440, 12, "#FFFFFF66"));

        (string Name, string Line)[] asked =
        [
            ("sponge", "We want to wash. Find all the sponges."),
            ("elephant", "Which animals have a trunk? Find them all."),
            ("monkey", "Look, long brown tails! Find all the monkeys."),
            ("mud", "Somebody is in the mud! Find them all."),
        ];
        Node[] elephants = [Sprays(-215, -64, 460), Sprays(320, -64, 460, Feeling.Happy)];
        Node[] sponges = [Foams(60, -295, 60), Foams(-868, -285, 80)];
        Node[] monkeys = [Hangs(-600, 40), Hangs(800, 82)];
        Node[] puddles = [InTheMud(-420, "🐸"), InTheMud(330, "🐢")];
        Node[] things = [.. elephants, .. sponges, .. monkeys, .. puddles];
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Name))],
        };
        return On(Place.River, Scene(part,
        [
            .. elephants,
            Wades(-215),
            Wades(320),
            .. sponges,
            .. monkeys,
            Pic("🌴", 600, 48, 800),
            Pic("🌳", -740, 170, 560),
            Scenic.Box(-740, -150, 84, 350, 14, "#6A3F48", "#8A5560"),
            .. puddles,
        ]));
    }

    // With every line there is one more in the bath.
    public Node V7()
    {
        (string Word, Sprite Picture, string Line)[] told =
        [
            ("trunk", "long trunk", "Elephant's trunk is a shower!"),
            ("tail", "long tail", "Monkey jumps in. What a long tail!"),
            ("sponge", "🧽", "I can wash your ears with a sponge."),
            ("mud", mud, "Duck is full of mud! Come in, Duck."),
            ("splash", "big splash", "Splash! Oh no, the floor is wet!"),
        ];
        const string clean = "Look! We are all clean!";
        var bath = Later("bath", Page(Place.Bathroom, Bath(5)));
        var scene = By(new C3_L06_V7 { bath = bath, endStr = clean, endClip = Spoken(clean) }, () => Shadows(
            [.. told.Select(t => new Word(t.Word, t.Picture, t.Line, ""))], quick: true, riddles:
            [
                "Elephant drinks with it. Find its shadow!",
                "Monkey hangs from trees by it. Find its shadow!",
                "It washes ears. Where is its shadow?",
                "Duck was full of it. Where is its shadow?",
                "Drip, drop! The floor is wet. What was it?",
            ])
            .Calm()
            .ToldOn([.. told.Select((t, i) => Page(Place.Bathroom, Bath(i), Sign(t.Word, 0, 385, 80)))])
            .WithoutCards(Curtain));
        scene.Add(bath);
        return scene;

        static Node Bath(int newest)
        {
            Node[] bathers =
            [
                Reaching(-30, 118, 500, 90),
                LongTailed(235, Pose.Cheer, .8f, -190),
                Pic("🧽", 60, 120, 150).Moves(0, 140, .3f, .5f).Moves(60, 100, .9f, .5f).Moves(10, 130, 1.5f, .5f),
                AsOne(Pic("rubber-duck", 455, 20, 210), newest == 3 ? Pic(drips, 455, 20, 100).Leaves(3) : null),
            ];
            // Only the sponge doesn't jump in.
            Node Newest(Node bather, int i) => i != newest || i == 2 ? bather
                : Group("newest", 0, 0, 0, 0, bather).At(0, 420).Moves(0, 0, .1f, .5f).Sounds("fx:splash", .6f);
            return Group("bath", 0, 0, 0, 0,
            [
                newest < 4 ? null : Scenic.Oval(40, -350, 1800, 150, "#8FD0FFC0"),
                Friend("panda", 760, newest < 4 ? Pose.Clap : Pose.Cheer, .85f).Feels(newest == 4 ? Feeling.Surprised : Feeling.Happy),
                .. bathers.Take(newest + 1).Select(Newest),
                Scenic.Box(60, -230, 900, 250, 100, "#FFFFFF", "#D5E4F2"),
                Scenic.Box(60, -115, 970, 50, 25, "#FFFFFF", "#E7EFF8"),
                Pic("🫧", -330, -80, 170), Pic("🫧", 340, -80, 150),
                Friend("mei", newest == 2 ? -560 : -680, newest < 4 ? Pose.Point : newest == 4 ? Pose.Eyes : Pose.Cheer, .9f).FacingRight(),
                .. newest < 4 ? [] : new[]
                {
                    Pic("💦", -410, 300, 260).Comes(.2f),
                    Pic("💦", 400, 290, 230).Comes(.4f),
                    Pic("💧", -760, 220, 90).Comes(.6f),
                    Pic("💧", 780, 260, 90).Comes(.7f),
                },
            ]);
        }
    }

    /// <summary>A shower curtain: who is behind it? Before it everything swims in the bath.</summary>
    static IEnumerable<Node> Curtain =>
    [
        Scenic.Box(0, -250, 1840, 420, 120, "#8ED8FF", "#3F9FE8").Edged(30, Color.White),
        .. SideBySide(6, 335).Select((x, i) => Pic("🫧", x, -45, i % 2 == 0 ? 130 : 170)),
        Scenic.Box(0, 452, 1960, 18, 9, "#C4D2E0", "#93A7BC"),
        .. SideBySide(12, 148).Select((x, i) => Scenic.Box(x,
            232, 152, 430, 40, i % 2 == 0 ? "#FFFFFF" : "#BFE4FF", i % 2 == 0 ? "#E6F4FE" : "#9BD0F5")),
        .. SideBySide(12, 148).Select(x => Scenic.Oval(x, 450, 34, 40, "#FFB65C", "#E8893A")),
    ];

    public Node V8()
    {
        var scene = ClosingCards(Staging.Bubbles, Grows.Ship,
        [("trunk", "long trunk"), ("sponge", "🧽"), ("mud", mud), ("tail", "long tail"), ("splash", "big splash"), ("banana", "🍌")],
        ("Elephant drinks with it.", "trunk"),
        ("It's soft, and it's full of water. Squeeze it!", "sponge"),
        ("It's brown and wet. Elephant jumps into it.", "mud"),
        ("Monkey can hang from a tree by it!", "tail"),
        ("Jump into the bath! Now the floor is wet.", "splash"),
        ("It's yellow, and Monkey eats it.", "banana"),
        ("It's Elephant's long, long nose.", "trunk"),
        ("It's behind Monkey, and it's very long.", "tail"),
        ("It has many little holes. Rub, rub!", "sponge"),
        ("Pig lies in it all day. Oink, oink!", "mud"))
        // The bath is a sea already.
        .Lying(AsOne(
            Scenic.Box(300, 45, 1260, 710, 90, "#8ED8FF", "#3F9FE8").Edged(26, Color.White),
            Pic("🫧", -290, 380, 190), Pic("🫧", 880, -290, 210), Pic("🫧", -300, -270, 150),
            Pic("🪟", -590, 290, 240)))
        .WhenFound(
            ("trunk", Pic("💦", -10, -120, 150).Bobs(0, 26, at: .1f)),
            ("sponge", Pic("🫧", 60, 60, 170).Bobs(0, 26, at: .1f)),
            ("mud", Pic("🐖", 0, 70, 190).Bobs(0, 26, at: .1f)),
            ("tail", Pic("🍌", -75, 75, 100).Bobs(0, 26, at: .1f)),
            ("splash", Pic("💦", 75, 75, 110).Bobs(0, 26, at: .1f)),
            ("banana", Pic("🐹", 55, -40, 130).Bobs(0, 26, at: .1f)))
        .Ends("mei", "The bath is a sea. Goodbye, little ship!")
        .Farewell(([("bear", "I can help the ship. Splash!"), ("mei", "Thank you, Elephant! Goodbye!")],
            Page(Place.Beach,
                Grown(Grows.Ship, "mei", -330, -190, .95f).Moves(-600, -170, 1.4f, 3.5f),
                Reaching(440, 45, 720, 130),
                Big("💦", 70, 400, 200).Comes(.5f).Moves(-130, 200, .9f, .5f).Grows(1.6f, .9f).Sounds("fx:splash", .9f).Leaves(2.2f))));
        // Mei stands beside the sail, and the ship is before her.
        var ship = scene.Below<Growing>()!;
        ship.Node.ToFront();
        (ship.Node.Zoom, ship.Node.Position) = (1.12f, ship.Node.Position + new Vector2(62, 0));
        foreach (var mei in ship.Hosts) mei.Position = mei.Position with { X = -862 };
        foreach (var bubble in scene.Get<CardQuizPart>()!.cardTransList) (bubble.Zoom, bubble.Position) = (.96f, bubble.Position + new Vector2(45, 0));
        return scene;
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (name, outline) in new[]
        {
            (splash, """
                M 90 240 C 50 170 130 110 190 142 C 210 80 330 80 340 146 C 420 120 476 190 428 246
                C 470 310 410 380 350 346 C 330 410 230 400 196 352 C 120 380 50 310 90 240 Z
                """),
            (dab, """
                M 164 150 C 150 90 230 60 262 96 C 310 70 370 110 350 176 C 344 216 334 220 334 260 V 388
                C 334 424 284 424 284 388 V 330 C 280 304 248 304 244 330 V 346 C 244 376 198 376 198 346 V 262 C 196 220 168 200 164 150 Z
                """),
            (drips, """
                M 56 196 C 40 130 130 106 172 134 C 200 84 300 84 322 128 C 372 96 466 130 456 196 C 458 240 418 248 416 274 V 322 C 416 354 374 354 374 322 V 296
                C 370 272 336 272 332 296 V 410 C 332 444 282 444 282 410 V 304 C 276 276 242 276 236 304 V 344 C 236 378 190 378 190 344 V 286 C 176 246 70 262 56 196 Z
                """),
        })
        {
            Sprite.Paint(name, 512, canvas =>
            {
                Drawn.Fill(canvas, outline, "#94663F", "#6C4529");
                Drawn.Line(canvas, "M 200 164 Q 222 136 256 140", "#B98D66", 17);
            });
        }
        Sprite.Paint("elephant-with-tail", 512, () => Group("", 0, 0, 600, 600, Elephant(40, -98, 440)));
        // His trunk hangs down in the picture: there it is cut off, and another one reaches up.
        Sprite.Paint("elephant without trunk", 512, canvas =>
        {
            canvas.ClipRect(new(0, 302, 126, 440), SKClipOperation.Difference);
            ((Sprite)"🐘").Paint(canvas, new(0, 0, 512, 512));
        });
        Sprite.Paint("elephant-with-banana", 512, () => Group("", 0, 0, 600, 600,
            Reaching(40, -98, 440, 20, "🍌")));
        // The same elephant upside down, and the water's edge above him.
        Sprite.Paint("elephant in the water", 512, () =>
        {
            var mirrored = Elephant(0, 4, 330);
            mirrored.Scale = new(1, -.54f);
            return Group("", 0, 0, 500, 500, Scenic.Oval(0, -16, 490, 206, "#C4D6EA", "#7FA6C9"), mirrored, Scenic.Oval(0, -16, 490, 206, "#86AED048"),
                Scenic.Stroke("M -150 20 q 20 -10 40 0 t 40 0 M 20 60 q 20 -10 40 0 t 40 0 M -60 84 q 16 -8 32 0 t 32 0 M 70 -10 q 16 -8 32 0 t 32 0", 5, "#FFFFFFB0"));
        });
        // Somebody has just jumped in.
        Sprite.Paint("big splash", 512, () => Group("", 0, 0, 500, 500,
        [
            .. new (float Edge, Color Top, Color Bottom)[] { (38, Color.White, Color.White), (8, "#5CBDF5", "#2173C9") }.Select(look => Scenic.Cut("""
                M -170 170 C -190 60 -230 0 -214 -60 C -170 -40 -130 20 -110 60 C -110 -40 -90 -120 -60 -170 C -30 -110 -20 -40 -10 40
                C 10 -60 40 -150 90 -200 C 110 -120 100 -40 90 50 C 130 -10 180 -60 216 -70 C 222 10 190 80 170 170 C 90 215 -90 215 -170 170 Z
                """, look.Edge, look.Top, look.Bottom)),
            Pic("rubber-duck", 5, 120, 190),
            .. new Vector2[] { new(-165, 150), new(185, 165), new(-215, 60) }.Select(at => Scenic.Oval(at.X, at.Y, 40, 50, "#5CBDF5", "#2173C9")),
        ]));
        Sprite.Paint("golden ring", 256, () => Group("", 0, 0, 500, 500, Scenic.Oval(0, 0, 460, 380, Color.Clear).Edged(36, "#FFC93C")));
        // Only what the word means has its colours, and a golden edge.
        Sprite.Paint("long trunk", 512, () =>
        {
            const string trunk = "M 0 -30 C 0 70 -30 160 30 190 C 90 215 140 185 138 130";
            return Group("", 0, 0, 500, 500,
            [
                .. new[] { -160, 160 }.SelectMany(x => new[]
                {
                    Scenic.Oval(x, 75, 180, 260, "#C3BCD8", "#A79FC4"),
                    Scenic.Oval(x, 65, 110, 180, "#FFC4D3", "#F5A9BF"),
                }),
                Scenic.Oval(0, 90, 240, 250, "#D3CDE6", "#AFA7CB"),
                Scenic.Oval(-66, 120, 34, 42, Color.Ink),
                Scenic.Oval(66, 120, 34, 42, Color.Ink),
                Scenic.Stroke(trunk, 108, Color.Yellow),
                Scenic.Stroke(trunk, 80, "#A79FC4", "#8178A8"),
            ]);
        });
        Sprite.Paint("long tail", 512, () =>
        {
            const string tail = "M -68 122 Q 60 150 60 20 C 40 -140 180 -230 205 -110";
            var monkey = Friend("🐵", -120, Pose.Stand, .6f);
            monkey.Position = monkey.Position with { Y = monkey.Position.Y + 130 };
            return Group("", 0, 0, 500, 500, Scenic.Stroke(tail, 66, Color.Yellow), Scenic.Stroke(tail, 42, "#8A5A44", "#6E4434"), monkey);
        });
    }
}
