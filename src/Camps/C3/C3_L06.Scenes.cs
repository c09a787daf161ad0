using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Elephant is full of mud, from trunk to tail.</summary>
public sealed class C3_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wash the elephant!", "🐘");

    public override Place[] Places => [Place.River, Place.River, Place.Jungle, Place.Zoo, Place.River, Place.River, Place.Bathroom, Place.Bathroom];

    public override string[] Hosts => ["pip", "pip", "pip", "bear", "rabbit", "mouse", "panda", "mei"];

    const string mud = "spill #7A4E2E";

    // Where there is something to wash, as shares of the elephant's size.
    static readonly (string Name, float X, float Y)[] places =
    [
        ("trunk", -.36f, -.2f),
        ("head", -.27f, .19f),
        ("ear", -.02f, .13f),
        ("back", .24f, .19f),
        ("leg", -.12f, -.34f),
        ("tail", .52f, -.06f),
    ];

    /// <summary>The elephant, with mud on some of these places. It has a tail, too.</summary>
    static Node Elephant(float x, float y, float size, params string[] muddy) => Group("elephant", x, y, size * 1.15f, size,
        new Shape { Color = Color.Clear },
        new Hop(),
        Tail(size), Pic("🐘", 0, 0, size), Eye(0, 0, size), Group("spots", 0, 0, 0, 0,
            places.Where(p => muddy.Contains(p.Name)).Select(p => Pic(mud, p.X * size, p.Y * size, size * .2f))));

    /// <summary>What he feels is seen in his eye; the place is the elephant's.</summary>
    static Node Eye(float x, float y, float size, Feeling feels = Feeling.None)
    {
        Node[] open = [Scenic.Oval(0, 0, 66, 80, Color.White, "#E6EDF6"), Scenic.Oval(-9, -2, 38, 50, Color.Ink), Scenic.Oval(-3, 10, 14, 16, Color.White)];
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
        var tail = Pill("tail",
            size * .455f, size * .03f, size * .045f, size * .26f, "#9A9AAB",
            Pill("end", 0, -size * .13f, size * .08f, size * .09f, "#6E6E80"));
        tail.Angle = 24;
        return tail;
    }

    static readonly string[] everywhere = [.. places.Select(p => p.Name)];

    static Node Monkey(float x, float y, float size) => Figure("🐒", x, y, size);

    public Node V1() => Story(
        ([("elephant", "Mud! I like mud! Splash!"), ("pip", "Oh, Elephant! You are full of mud!")],
            Page(Place.River,
                Pic(mud, 230, -280, 560),
                Elephant(230, -40, 560).Leaves(1.6f),
                Elephant(230, -40, 560, everywhere).Appears(1.6f).Sounds("fx:splash", 1.6f),
                Friend("pip", -1150).Walks(-560).Does(Pose.Think, 3))),
        ([("pip", "Where is the sponge?"), ("monkey", "Here it is! I can help you.")],
            Page(Place.River,
                Elephant(330, -40, 520, everywhere),
                Friend("pip", -700, Pose.Think),
                Monkey(-1200, -190, 310).Moves(-280, -190, 1.4f, 1.4f),
                Big("🧽", -210, 60, 170).Comes(3))),
        ([("monkey", "I can wash your trunk and your ears.")],
            Page(Place.River,
                Elephant(250, -20, 640, "back", "leg", "tail"),
                Monkey(-330, -190, 310),
                Figure("🧽", -60, -140, 150).Moves(60, -170, .4f, .5f).Moves(200, 70, 1.2f, .6f).Moves(270, 110, 2, .5f),
                Big("🫧", 40, 170, 170).Comes(1),
                Big("🫧", 330, 330, 130).Comes(2))),
        ([("pip", "And I can wash your tail!")],
            Page(Place.River,
                Elephant(-230, -20, 640, "tail").Leaves(2.4f),
                Elephant(-230, -20, 640).Appears(2.4f),
                Friend("pip", 1150, holds: "🧽").Walks(330),
                Big("🫧", 160, 130, 170).Comes(2.2f))),
        ([("elephant", "Thank you, my friends! Now I'm clean.")],
            Page(Place.River,
                Elephant(200, -20, 640),
                Eye(200, -20, 640, Feeling.Happy),
                Friend("pip", -560, Pose.Cheer),
                Monkey(-250, -220, 270),
                Big("✨", 60, 330, 170).Comes(.6f),
                Big("✨", 500, 260, 190).Comes(1.1f))),
        ([("elephant", "And now … splash!"), ("pip", "Oh no! Now we are wet!")],
            Page(Place.River,
                Elephant(330, -20, 620),
                Friend("pip", -640, Pose.Cheer),
                Monkey(-330, -220, 270),
                Big("💦", 0, -60, 260).Comes(1.6f).Moves(-480, 60, 1.7f, .7f).Grows(2, 1.7f).Sounds("fx:splash", 1.7f).Leaves(2.8f),
                Big("💧", -790, 130, 110).Comes(2.8f),
                Big("💧", -480, 170, 90).Comes(2.9f),
                Big("💧", -200, -50, 90).Comes(3))))
        .Speaks("elephant", with: "bear").Speaks("monkey", with: "rabbit");

    public Node V2() => LookCloser(Place.River,
        [Elephant(-330, 0, 640), Monkey(420, -90, 470), Figure("🧽", 780, -260, 170), Pic(mud, 60, -300, 330)],
        ("pip", "Look! Elephant has a long trunk.", -560, -130, 2.1f),
        ("pip", "And he has a little tail.", 0, 20, 2.3f),
        ("pip", "Monkey has a very long tail!", 560, 30, 2),
        ("pip", "What is that? It's brown mud.", 60, -300, 2.4f),
        ("pip", "And here is the sponge. Let's wash him!", 780, -260, 2.4f));

    public Node V3()
    {
        const float size = 720, x = 170, y = 45;
        static string Praise(string part) => part switch
        {
            "head" => "Mmm! Now my head is clean.",
            "tail" => "Hee, hee! That tickles!",
            _ => $"Thank you! Now my {part} is clean.",
        };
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
                x + p.X * size, y + p.Y * size, 160, 160, new Shape { Color = Color.Clear, Radius = 80 },
                Named("mud", Pic(mud, 0, 0, 155)),
                Group("place", 0, 0, 0, 0),
                Later("right", Group("", 0, 0, 0, 0)),
                WrongSign(100)))],
            problems = [.. asked.Select(name => Ask($"Please wash my {name}.", name, $"No, not there! Wash my {name}, please."))],
            normal = Group("normal", 0, 0, 0, 0, Friend("pip", -740, Pose.Point)),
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
        return On(Place.River,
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

    public Node V4() => WithTutorial(StagedIn(Staging.Bus, () => FindSeveral(new C3_L06_V4(),
        [("monkey", "🐒"), ("bee", "🐝"), ("elephant", "🐘"), ("fish", "🐟"),
            ("pig", "🐖"), ("mouse", "🐁"), ("octopus", "🐙"), ("butterfly", "🦋")],
        ("Who has wings?", "bee,butterfly"),
        ("Who likes mud?", "elephant,pig"),
        ("Who lives in the sea?", "fish,octopus"),
        ("Who likes bananas, and who likes cheese?", "monkey,mouse"),
        ("A long trunk, and two big hands! Who are they?", "elephant,monkey"))), "Who has a long tail?", "monkey,mouse");

    public Node V5() => Dialogue(
        ("🐵 happy sits points at -640", "Elephant, can you see your trunk?", "🪨 at -640 -330 size .9, elephant-with-tail at 400 size 1.7"),
        ("elephant-with-tail", "Yes, I can. It's long!", "elephant-with-tail becomes elephant-with-banana, 🐵 surprised"),
        ("🐵 yummy eats 🍌", "Can you see your tail?", "elephant-with-tail becomes elephant-with-tail"),
        ("elephant-with-tail right", "No, I can't. Where is it?", "🐵 laughs"),
        ("🐵 laughs points", "It's behind you! Turn around.", "elephant-with-tail left"),
        ("elephant-with-tail right turns -14", "I can't see it! It turns around, too!", "💫 at 400 330 size .5, 🐵 laughs"),
        ("🐵 points stands", "Ha, ha! Look into the water.", "💫 goes, elephant-with-tail left turns 0, elephant in the water at -60 -230 size 1.5"),
        ("elephant-with-tail turns -8", "There it is! Hello, tail!", "💦 at 0 40 size .9, 🐵 surprised"))
        .Speaks("🐵", with: "rabbit").Speaks("elephant-with-tail", with: "bear");

    // Sponges swim, monkeys sit in the trees, elephants stand in the river, and mud lies on the bank.
    public Node V6()
    {
        static Node Washed(float x, float y) => Spot("mud",
            x, y, 250, 190,
            Pic(mud, x, y, 240),
            Group("washed", 0, 0, 0, 0, Pic("💦", x, y, 170).Comes(0).Leaves(1.2f), Pic("✨", x, y, 120).Comes(1.2f).Leaves(2.2f)));
        static Node Foams(float x, float y) => Spot("sponge",
            x, y, 190, 190,
            Pic("🧽", x, y, 170),
            Group("foams", 0, 0, 0, 0, Pic("🧽", x, y, 170), Pic("🫧", x + 20, y + 60, 170).Comes(.1f).Moves(x + 30, y + 190, .3f, 2)));
        static Node Swings(float x, float y) => Spot("monkey",
            x, y, 220, 220,
            Pic("🐒", x, y, 215),
            Pic("🐒", x, y, 215).Turns(25, 0, .3f).Turns(-25, .3f, .5f).Turns(0, .8f, .3f));
        static Node Sprays(float x, float y, float size) =>
            Spot("elephant",
                x, y, size, size,
                Elephant(x, y, size),
                Group("sprays", 0, 0, 0, 0, Elephant(x, y, size), Pic("💦", x - size * .55f, y + size * .3f, size * .45f).Comes(.1f)));

        (string Name, string Line)[] asked =
        [
            ("sponge", "We want to wash. Find all the sponges."),
            ("elephant", "Who has a trunk? Find them all."),
            ("monkey", "Find all the monkeys."),
            ("mud", "Oh no! Find all the mud."),
        ];
        Node[] things =
        [
            Swings(-690, 130), Swings(-40, 190), Swings(650, 110),
            Sprays(-370, -40, 300), Sprays(270, -50, 330), Sprays(560, -110, 230),
            Foams(-620, -135), Foams(-90, -120), Foams(820, -150),
            Washed(-430, -310), Washed(60, -320), Washed(540, -310),
        ];
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Name))],
        };
        return On(Place.River, Scene(part, [Pic("🌳", -690, 60, 520), Pic("🌳", -40, 130, 480), Pic("🌳", 690, 50, 520), .. things]));
    }

    public Node V7()
    {
        var scene = Shadows(
        [
            new("elephant", "🐘", "Elephant is in the bath.", ""),
            new("monkey", "🐒", "Monkey jumps in, too.", ""),
            new("sponge", "🧽", "Hold still! I can wash your ears.", ""),
            new("duck", "🦆", "Quack! Is there room for Duck?", ""),
            new("splash", "💦", "Oh no! Now the floor is wet!", ""),
        ], quick: true);
        // With every line there is one more in the bath.
        for (var i = 0; i < 5; i++)
        {
            scene[i]["thing"].Hide();
            scene[i].Add(Bath(i), 0);
        }
        return scene;

        static Node Bath(int newest)
        {
            Node?[] bathers =
            [
                Pic("🐘", -60, 10, 430),
                Pic("🐒", 190, 0, 270),
                Pic("🧽", -130, 90, 120).Moves(-20, 100, .3f, .5f).Moves(-130, 60, .9f, .5f).Moves(-20, 100, 1.5f, .5f),
                Pic("🦆", -290, 10, 240),
            ];
            Node Newest(Node bather, int i) => i == newest ? Group("newest", 0, 0, 0, 0, bather).At(0, 420).Moves(0, 0, .1f, .5f) : bather;
            return Group("bath", 0, 0, 0, 0,
            [
                .. bathers.Take(newest + 1).Select((b, i) => Newest(b!, i)),
                Scenic.Box(30, -215, 680, 230, 90, "#FFFFFF", "#D5E4F2"),
                Scenic.Box(30, -115, 730, 46, 23, "#FFFFFF", "#E7EFF8"),
                Pic("🫧", -250, -90, 130), Pic("🫧", 290, -80, 150),
                newest < 4 ? null : Group("wet", 0, 0, 0, 0,
                    Scenic.Oval(30, -330, 1100, 90, "#8FD0FFB0"),
                    Pic("💦", -430, -60, 230).Comes(.2f),
                    Pic("💦", 480, -60, 230).Comes(.4f)),
            ]);
        }
    }

    public Node V8() => ClosingCards(Staging.Bubbles, Grows.Ship,
        [("elephant", "🐘"), ("sponge", "🧽"), ("mud", mud), ("monkey", "🐒"),
            ("ear", "👂"), ("water", "💦"), ("squirrel", "🐿️"), ("banana", "🍌")],
        ("Whose nose can pick up a banana?", "elephant"),
        ("It's yellow and soft, and it loves water.", "sponge"),
        ("It's brown and wet. Elephant jumps into it.", "mud"),
        ("Who can hang by her tail?", "monkey"),
        ("Splash! It comes out of the trunk.", "water"),
        ("You can hear with it. Wash it, too!", "ear"),
        ("Who sleeps under her own soft tail?", "squirrel"),
        ("It's yellow, and Monkey eats it.", "banana"),
        ("Who is big and grey, and wants a shower?", "elephant"),
        ("My ears are dirty! Where is the sponge?", "sponge"))
        .Ends("mei", "The bath is a sea. Goodbye, little ship!");

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint("elephant-with-tail", 512, () => Group("", 0, 0, 600, 600, Elephant(40, -98, 440)));
        // His trunk hangs down in the picture: there it is cut off, and another one reaches up.
        Sprite.Paint("elephant without trunk", 512, canvas =>
        {
            canvas.ClipRect(new(0, 302, 126, 440), SKClipOperation.Difference);
            ((Sprite)"🐘").Paint(canvas, new(0, 0, 512, 512));
        });
        Sprite.Paint("elephant-with-banana", 512, () => Group("", 0, 0, 600, 600,
            Group("elephant", 40, -98, 506, 440,
                Tail(440),
                Pic("elephant without trunk", 0, 0, 440),
                Eye(0, 0, 440, Feeling.Happy),
                Scenic.Stroke("M -152 36 C -160 130 -270 120 -276 -20", 56, "#A9A3B3", "#8F889C"),
                Pic("🍌", -262, 66, 120))));
        Sprite.Paint("elephant in the water", 512, () =>
        {
            var mirrored = Elephant(0, 0, 330);
            mirrored.Scale = new(1, -1);
            return Group("", 0, 0, 500, 500, Scenic.Oval(0, 0, 490, 330, "#9BDCFF", "#4BA6EA"), mirrored, Scenic.Oval(0, 0, 490, 330, "#7CCBFF66"));
        });
    }
}
