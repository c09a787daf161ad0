using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The king looks for his hat: h, i, j and k.</summary>
public sealed class C2_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The king's hat", "🎩");

    public override Place[] Places =>
    [
        Place.Castle,
        Place.Castle,
        Place.Castle,
        Place.Hills,
        Place.Castle,
        Place.Classroom,
        Place.Castle,
        Place.Garden,
    ];

    public override string[] Hosts => ["pip", "mouse", "fox"];

    static Node King(float x, Pose pose = Pose.Stand, float size = 1.1f, Sprite? holds = null, Sprite? wears = null)
    {
        var king = Friend("🤴🏻", x, pose, size, holds: holds, wears: wears);
        king.Get<Actor>()!.Voice = "dad";
        return king;
    }

    static readonly Color jam = "#E0243F";

    // Its door is open from the given moment on, and somebody looks out.
    static Node House(float x, string who, float opens, float size = 1)
    {
        var house = Group("little house", x, Ground, 0, 0,
            Flat("wall", 0, 200, 520, 400, "#FFE3B8", 26),
            Cut("M -350 0 L 0 -270 L 350 0 Z", 24, "#F0635A", "#C9443E").To(0, 390),
            Flat("inside", 0, 160, 250, 330, "#5B3A2E", 24),
            Friend(who, 0, Pose.Wave, who == "fox" ? .5f : .72f, 2).Feels(Feeling.Laughs),
            Group("door", 0, 160, 250, 330,
                new Shape { Color = "#C98E5C", Bottom = "#A9704A", Radius = 24, Touchable = false },
                Pill("knob", 84, 0, 30, 30, Color.Yellow)).Leaves(opens).Sounds("fx:pop", opens));
        house.Scale = new(size);
        return house;
    }

    static Node[] Drips(float x, float y, float at) =>
        [.. Enumerable.Range(0, 5).Select(i => Oval(x + i * 29 % 60 - 30, y, 30, 40, jam).Comes(at + i * .45f).Moves(x + i * 29 % 60 - 30, -330, at + i * .45f, .5f))];

    public Node V1() => Story(
        ([("dad", "I'm the king. Do you have my hat?"), ("pip", "No, I don't. Where is it?")],
            Page(Place.Castle,
                King(-1150).Walks(-330).Does(Pose.Head, 2.2f).Feels(Feeling.Worried, 2.2f),
                Friend("pip", 420, Pose.Think).Does(Pose.Eyes, 3.4f))),
        ([("pip", "Is it in the little house?"), ("fox laughs", "No! It's only me in here!")],
            Page(Place.Garden,
                House(330, "fox", 2.4f, 1.25f),
                Friend("pip", -230, Pose.Point, 1.05f).Does(Pose.Jump, 2.5f),
                King(-640, Pose.Think))),
        ([("dad", "Is it in the jam?"), ("pip laughs", "Oh! Now your hand is red!")],
            Page(Place.Kitchen,
            [
                Table(160, Ground, 640, 210),
                Big("jam", 160, 50, 340),
                King(-240, Pose.Point).Moves(-200, Ground, .4f, .4f).Leaves(2),
                King(-330, Pose.Wave).Dressed(hands: jam).Feels(Feeling.Surprised).Appears(2),
                .. Drips(-130, 0, 2.3f),
                Friend("pip", 690, Pose.Laugh),
            ])),
        ([("fox", "I have a key! What is it for?"), ("dad", "It's for my big box. Open it!")],
            Page(Place.Castle,
                Pic("🎩", 0, -200, 260).Moves(0, 270, 3.6f, .4f).Turns(360, 3.6f, .8f).Moves(0, 130, 4, .3f),
                Friend("fox", 1150, Pose.Hold, holds: "🔑").Walks(380).Does(Pose.Kneel, 2.8f).Does(Pose.Cheer, 3.8f),
                Big("🧰", 0, -190, 330).Wobbles(6, 3).Sounds("fx:pop", 3.6f),
                King(-430, Pose.Point).Does(Pose.Cheer, 3.8f))),
        ([("pip happy", "h, h, hat! Here is your hat!"), ("mouse", "Shh! A little insect sleeps in it.")],
            Page(Place.Castle,
                Big("🎩", 0, -80, 480).Turns(180, .1f, .4f),
                Big("🐞", 0, 150, 190).Comes(1.6f),
                Big("💤", 150, 300, 150).Comes(2),
                Friend("pip", -400, Pose.Cheer).Does(Pose.Mouth, 3),
                Friend("mouse", 480, Pose.Mouth, 1.3f),
                King(-740, Pose.Clap, 1).Does(Pose.Eyes, 3))),
        ([("dad", "Good night, little insect. I can wait."), ("pip", "You are a good king!")],
            Page(new Backdrop(Place.Castle, Mood.Night),
                Big("🎩", 0, -140, 360).Turns(180, 0, .1f),
                Big("🐞", 0, 40, 150),
                Big("💤", 120, 180, 130),
                King(-460, Pose.Mouth, 1.15f).Does(Pose.Bow, 2.6f),
                Friend("pip", 460, Pose.Mouth, 1.1f).Does(Pose.Clap, 3))));

    static readonly (string Name, Sprite Picture, string Line, string Question)[] things =
    [
        ("hat", "🎩", "h, h, hat. The king has a hat.", "What does the king put on his head?"),
        ("house", "🏠", "h, h, house. The mouse has a house.", "Where does the mouse live?"),
        ("insect", "🐞", "i, i, insect. It's a little insect.", "It's small, and it can fly. What is it?"),
        ("jam", "jam", "j, j, jam. I like red jam.", "It's red and sweet. What is it?"),
        ("key", "🔑", "k, k, key. I have a key.", "The door is closed! What do we need?"),
        ("king", "🤴🏻", "k, k, king. He is our king.", "Who lives in the castle?"),
    ];

    public Node V2()
    {
        var part = new C2_L04_V2 { introSectionCount = things.Length - 1, rightAudio = "fx:right" };
        int[] asked = [3, 0, 4, 2, 5, 1];
        part.answerList = [.. asked.Select(i => things[i].Name)];
        Tell(part, [.. things.Select(t => t.Line), .. asked.Select(i => things[i].Question)]);
        var stall = StageFor([.. things.Select(t => (t.Name, t.Picture))], Staging.Market);
        foreach (var (card, thing) in stall.Cards.Zip(things)) Named(thing.Name, card).Calls(part.buttonCallBack);
        return Scene(part,
        [
            .. things.Select(t => Page(Place.Castle,
            [
                .. Shows(t.Name),
                Panel("letter", -480, 270, 250, 250, Color.White, new Springy(), Text(t.Name[..1], 190, 0, 5, 240, 240, Color.Purple, weight: 800)),
            ])),
            Later(Page(
                new Backdrop(Place.Castle, Mood.Evening),
                stall.Scenery,
                Friend("mouse", -740, Pose.Point, 1.4f),
                Group("things", 0, 0, 0, 0, stall.Cards))),
        ]);
    }

    // Mouse does what she tells.
    static Node[] Shows(string thing) => thing switch
    {
        "hat" =>
        [
            Friend("mouse", 200, Pose.PointUp, 1.3f).Feels(Feeling.Happy),
            Pic("🎩", 200, 400, 560).Moves(200, -90, 1.4f, .5f).Sounds("fx:pop", 1.9f).Wobbles(8, 2.2f).Moves(420, -90, 2.8f, .7f).Moves(60, -90, 3.5f, .9f),
        ],
        "house" => [House(260, "mouse", 1.3f, 1.2f)],
        "insect" => [Friend("mouse", -90, Pose.Kneel, 1.7f), Big("🐞", 400, -130, 430).Wobbles(8, 1).Wobbles(8, 1.8f).Wobbles(8, 2.6f)],
        "jam" =>
        [
            Friend("mouse", -60, Pose.Eat, 1.7f, holds: "🍞").Dressed(hands: jam).Feels(Feeling.Yummy),
            Big("jam", 430, -110, 450),
            .. Drips(120, -60, .6f),
        ],
        "key" =>
        [
            Flat("arch", 430, -50, 560, 620, "#B9B3CC", 90),
            Flat("gate", 430, -70, 450, 560, "#8A5A3C", 50),
            .. SideBySide(3, 112).Select(x => Flat("gap", 430 + x, -70, 8, 540, "#6B432B", 4)),
            Flat("lock", 280, -80, 110, 150, Color.Yellow, 40),
            Friend("mouse", -190, Pose.PointUp, 1.6f),
            Big("🔑", 130, -80, 330).Turns(90, 1, .5f).Turns(0, 1.7f, .5f).Turns(90, 2.4f, .5f).Sounds("fx:pop", 1.4f),
        ],
        _ => [Friend("mouse", -260, Pose.Bow, 1.6f), King(590, Pose.Stand, 1.2f).Does(Pose.Bow, 2)],
    };

    // Behind the doors of the castle. Whoever opens three wrong ones has to look for the next thing.
    public Node V3()
    {
        var part = new C2_L04_V3 { wrongMaxCount = 2 };
        part.items = [.. things.Select(t => new TapItem
        {
            _identifier = t.Name,
            sprites = [t.Picture],
            right_answer = t.Name == "insect" ? "It's an insect!" : $"It's the {t.Name}!",
            right_clip = Spoken(t.Name == "insect" ? "It's an insect!" : $"It's the {t.Name}!"),
        })];
        var frames = StageFor([.. things.Select(t => (t.Name, t.Picture))], Staging.Gallery);
        part.itemObjs = [.. frames.Cards.Zip(things, (frame, t) => Named(t.Name, frame))];
        part.problems =
        [
            Ask("Find something with j.", "jam"),
            Ask("Six little legs! Who is it?", "insect"),
            Ask("I want to open the door.", "key"),
            Ask("He has a big castle.", "king"),
            Ask("It's black, and it's for your head.", "hat"),
            Ask("It has a door and a roof.", "house"),
        ];
        return On(Place.Museum, Scene(part, [frames.Scenery, Host(), .. part.itemObjs]));
    }

    /// <summary>A picture of a comic. Its line is spoken when its words come.</summary>
    static Node Strip(int column, Backdrop place, string who, string line, params Node[] figures)
    {
        var drawing = Group("drawing", 0, 0, 0, 0, figures);
        drawing.Zoom = 1.12f;
        return Later(Group("picture", -620 + column * 620, 45, 600, 780,
            new Mask { Radius = 50 },
            new PopUp(),
            new Node("view") { With = { place } }.Fill(),
            drawing,
            new Node("edge") { With = { new Shape { Color = Color.Clear, Radius = 50, Border = 14, BorderColor = Color.White, Touchable = false } } }.Fill()).Sounds(Spoken(line, who), 1));
    }

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint() => Sprite.Paint("comic page", 1024, () => Group("", 0, 0,
        // Painted pictures are drawn a little smaller than they are, for the sake of their shadows.
        World.Width * .92f, World.Width * .92f,
        SideBySide(3, 620).Select(x => Group("frame", x, 45, 600, 780,
            new Shape { Color = "#FFFBF1", Radius = 50, Border = 12, BorderColor = "#EBD9B2" },
            Pic("top-hat #EFE2C4", 0, 0, 330)))));

    public Node V4()
    {
        (string Who, string Line, Backdrop Place, Node[] Figures)[] comic =
        [
            ("mouse", "The king has a new hat.", new(Place.Castle), [Pic("🤴🏻", 0, -90, 400), Pic("🎩", 0, 185, 230)]),
            ("mouse", "Here comes the wind!",
                new(Place.Hills),
                [Pic("blowing-cloud", -70, 120, 360).Wobbles(6, .6f), Figure("🎩", 100, 60, 230).Moves(170, 230, .8f, 1.5f).Turns(70, .8f, 1.5f)]),
            ("mouse", "It falls on a house.", new(Place.Street), [Pic("🏠", 0, -110, 430), Figure("🎩", 60, 330, 200).Moves(20, 140, .4f, .8f)]),
            ("mouse", "It falls into the jam!",
                new(Place.Kitchen),
                [Pic("jam", 0, -90, 400), Figure("🎩", 0, 330, 220).Moves(0, 120, .4f, .7f).Sounds("fx:splash", 1)]),
            ("snail", "I like jam! Yum, yum!",
                new(Place.Garden),
                [
                    Pic("spill #E0243F", 60, -215, 400),
                    Pic("🎩", 80, -40, 360),
                    Oval(-30, -160, 30, 70, jam), Oval(90, -180, 34, 90, jam), Oval(190, -160, 30, 70, jam),
                    Figure("🐞", -330, -220, 190).Moves(-120, -190, .5f, 1.4f),
                ]),
            ("mouse", "And now it sleeps in the hat.",
                new(Place.Garden, Mood.Night),
                [Pic("🎩", 0, -100, 380), Pic("🐞", 0, 110, 150), Big("💤", 130, 230, 130).Comes(1)]),
        ];
        var part = new C2_L04_V4 { contentList = [.. comic.Select(c => c.Line)] };
        return On(Place.Paper,
            Scene(part,
                comic.Chunk(3).Select(page => Group("page", 0, 0,
                    World.Width, World.Width,
                    [new Picture("comic page") { Touchable = false }, .. page.Select((c, i) => Strip(i, c.Place, c.Who, c.Line, c.Figures))]))));
    }

    public Node V5() => new C3_L04_V5().Stage("gallop", new(Place.Castle), "pip",
        [
            King(-620, Pose.Cheer, .54f),
            Friend("pip", -200, Pose.Cheer, .74f),
            Friend("fox", 200, Pose.Cheer, .64f),
            Friend("mouse", 600, Pose.Cheer, .9f),
        ],
        0,
        ["Come and sing with me, my king!", "One more time, now sing along!"],
        ("🎩", "h, h, hat."), ("🐞", "i, i, insect."), ("jam", "j, j, jam."), ("🔑", "k, k, key."));

    public Node V6() => new C2_L04_V6().Papers(Place.Classroom, Friend("fox", -740, Pose.Point), tries: false,
        ("h", "hat", "🎩", "Down. Up, over and down."), ("i", "insect", "🐞", "Down. And a dot!"), ("j", "jam", "jam", "Down and round. And a dot!"), ("k", "key", "🔑", "Down. In and out."));

    public Node V7()
    {
        var part = new C2_L04_V7();
        Tell(part,
            ("dad", "Come in, my friends! This is my house."),
            ("pip", "I have some jam for you!"),
            ("mouse", "Look, a ball! Can we play?"),
            ("dad", "Yes, we can! Catch it, Fox!"),
            ("fox worried", "Oh no! It's in your hat!"),
            ("dad laughs", "Ha ha! The insect can play, too!"));
        return Scene(part,
            Page(Place.Castle,
                King(-480, Pose.OpenADoor).Does(Pose.Wave, 1.2f),
                Friend("pip", 1150, Pose.Run).Walks(100).Does(Pose.Clap, 2.4f),
                Friend("fox", 1450, Pose.Run).Walks(440).Does(Pose.Wave, 2.4f),
                Friend("mouse", 1700, Pose.Run).Walks(760).Does(Pose.Jump, 2.4f)),
            Page(Place.Castle,
                King(-300, Pose.Knees).Dressed(hands: jam).Feels(Feeling.Yummy),
                Friend("pip", 380, holds: "jam", size: 1.2f).Walks(150, 1)),
            // The ball is the page's second child.
            Page(Place.Castle,
                Friend("mouse", -520, Pose.Jump, 1.5f).Walks(-300, 1.6f),
                Later(Figure("⚽", 1100, -260, 190).Moves(0, -260, .1f, 1.2f).Turns(500, .1f, 1.2f)),
                King(560, Pose.Eyes).Feels(Feeling.Surprised)),
            Page(Place.Castle,
                King(-560, Pose.Kick, wears: "👑").AtIt(),
                Figure("⚽", -380, -200, 170).Moves(160, 330, .7f, .6f).Moves(700, 420, 1.3f, .6f).Turns(-360, .7f),
                Friend("fox", 440, Pose.PointUp, 1.1f).Does(Pose.Jump, 1).Does(Pose.Fall, 2)),
            Page(Place.Castle,
                Figure("⚽", 400, 400, 190).Moves(0, 280, .2f, .5f).Moves(0, 0, .7f, .3f).Sounds("fx:bounce", .9f).Leaves(1.1f),
                Big("🎩", 0, -130, 420).Turns(180, 0, .05f).Bobs(0, -24, 1, .12f),
                Friend("fox", 520, Pose.Head, 1.1f),
                King(-520, Pose.Eyes)),
            Page(Place.Castle,
                Big("🎩", -190, -200, 260).Turned(90),
                Pic("⚽", -60, -260, 170).Moves(190, -270, .5f, .6f).Turns(-200, .5f, .6f).Moves(640, -270, 2, .7f).Turns(-500, 2, .7f),
                Booted(60).Moves(130, -220, 1, .7f).Wobbles(-20, 1.9f),
                King(-500, Pose.Laugh),
                Friend("mouse", 745, Pose.Jump, 1.15f),
                Friend("fox", 400, Pose.Laugh, .95f)));
    }

    // An insect in six little boots.
    static Node Booted(float x) => Group("insect in boots", x, -220, 230, 230,
        [Pic("🐞", 0, 30, 210), .. SideBySide(6, 40).Select(at => Pic("👢", at, -90, 66))]);

    public Node V8() => ClosingCards(Staging.Picnic, Grows.Sandcastle, [.. things.Select(t => (t.Name, t.Picture))],
        ("k, k … He says: Come in, my friends!", "king"),
        ("j, j … Put it on your bread.", "jam"),
        ("k, k … It opens the big box.", "key"),
        ("h, h … The wind takes it!", "hat"),
        ("i, i … It's red with black dots.", "insect"),
        ("Fox looks out of its door.", "house"),
        ("It's tall and black. Put it on!", "hat"),
        ("Wash your hands! They are red and sweet.", "jam"),
        ("Sh! Somebody with six legs is asleep.", "insect"),
        ("I have a key. Can you see it?", "key"));
}
