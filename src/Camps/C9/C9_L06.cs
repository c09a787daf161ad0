using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The forest is under water, and Bear's bathtub saves everybody. Then Fox pulls the plug.</summary>
public sealed class C9_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who is in trouble?", "🛟");

    public override Place[] Places =>
    [
        Place.Forest,
        Place.SchoolYard,
        Place.Street,
        Place.River,
        Place.CampSite,
        Place.Meadow,
        Place.ShipDeck,
        Place.Farm,
        Place.River,
    ];

    public override string[] Hosts => ["owl", "panda", "fox", "owl", "zarir", "panda", "pip", "bear", "owl"];

    public override Word[] Words =>
    [
        new("trouble", Trouble),
        new("flood", Flood),
        new("stuck", Stuck),
        new("lifebelt", Lifebelt),
        new("rescue", Rescue),
        new("safe", Safe),
    ];

    public override Phrase[] Phrases => ["Who is in trouble?", "I am in trouble.", "He is stuck in a tree."];

    public override Phrase[] Tale => ["After a night of rain the forest is under water.", "The friends row a bathtub from tree to tree and bring everybody home."];

    const string Trouble = "Fox in a leaking boat", Flood = "house under water", Stuck = "Bear in a tyre", Lifebelt = "🛟";
    const string Rescue = "Rabbit on a rope", Safe = "Mouse in a towel";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Trouble, () =>
        [
            Friend("fox", 0, Pose.Shout, .85f, -190).Feels(Feeling.Scared),
            Flat("boat", 0, -170, 500, 170, "#C98E5C", 70),
            Oval(90, -170, 80, 70, "#3F9FE2"),
            Pic("💦", 120, -60, 150),
            Flat("water", 0, -265, 600, 80, "#5CC4F0", 20),
        ]);
        Sprite.Paint(Flood, () =>
        [
            Pic("🏠", 0, 60, 480),
            Flat("water", 0, -190, 600, 230, "#5CC4F0", 30),
            Pic("🐟", 130, -190, 130),
            Pic("👢", -160, -90, 110),
        ]);
        Sprite.Paint(Stuck, () =>
        [
            Friend("bear", 0, Pose.Cheer, .92f, -300).Feels(Feeling.Worried),
            Group("tyre", 0, -90, 380, 170, new Shape { Color = Color.Clear, Oval = true, Border = 56, BorderColor = "#3B4253" }),
        ]);
        Sprite.Paint(Rescue, () =>
        [
            Pic("🚁", 0, 170, 330),
            Flat("rope", 0, 0, 12, 170, "#A9704A", 4),
            Friend("rabbit", 0, Pose.Cheer, .62f, -300),
        ]);
        Sprite.Paint(Safe, () =>
        [
            Friend("mouse", 0, Pose.Drink, 1.35f, -300, "☕"),
            Flat("towel", 0, -180, 330, 200, "#FF9C9C", 60),
            Pic("🔥", 230, -210, 150),
        ]);
    }

    static readonly Sprite Slipper = Dyed("🥿", "#FF8A3D");

    static Node Water(float top) => Flat("water", 0, top - 500, 1960, 1000, Color.Blue.Fade(.55f), 0);

    static Node Flooded(float top, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Forest, Mood.Rain), [.. with, Water(top)]);

    // Bear's ship has a tap, a chain, and room for one more.
    static Node Tub(float x, float y, params IEnumerable<IPiece?> crew) => Group("tub", x, y, 0, 0,
        [.. crew, Flat("tub", 0, -70, 640, 240, "#F4F8FC", 90), Flat("edge", 0, 50, 690, 44, Color.White, 22), Pic("tap", 330, 120, 150)]);

    public Node V1() => Story(
        ([("owl", "Wake up, everybody! It's a flood!")],
            Flooded(-150,
                Friend("owl", 560, Pose.Shout, .95f, -30),
                Pic("branch", 560, -60, 420),
                Pic("🛏️", -900, -130, 380).Moves(-330, -130, .2f, 4),
                Pic("🛏️", -400, -170, 330).Moves(170, -170, .2f, 4))),
        ([("fox scared", "Help! My house is a boat, and it has no brakes!")],
            Flooded(-130, Group("house", -800, 0, 0, 0, Pic("🏠", 0, -130, 480), Friend("fox", 0, Pose.Cheer, .62f, 60)).Moves(430, 0, .2f, 4))),
        ([("bear", "Don't worry! I have a ship. It even has a tap.")],
            Flooded(-200, Friend("bear", 0, Pose.Carry, 1.15f, holds: "🛁").Feels(Feeling.Proud), Friend("pip", -560, Pose.Clap, 1.05f))),
        ([("zarir", "To the rescue! One, two! One, two!")],
            Flooded(-130, Tub(-500, -60,
                Friend("bear", 170, Pose.PointUp, .75f, -30),
                Friend("zarir", 0, Pose.Row, .8f, -60),
                Friend("pip", -210, Pose.Row, .75f, -60)).Moves(260, -60, .2f, 4))),
        ([("rabbit scared", "I'm in trouble! I'm stuck in this tree!")],
            Flooded(-150, Pic("🌳", 240, 60, 900), Friend("rabbit", 220, Pose.Shout, 1, -60), Flat("branch", 220, 400, 700, 40, "#8A5A3C", 20))),
        ([("pip", "Catch the lifebelt!")],
            Flooded(-130,
                Pic("🌳", 520, 60, 900),
                Friend("rabbit", 500, Pose.Cheer, .9f, -60),
                Tub(-430, -60, Friend("pip", 60, Pose.Throw, .9f, -30), Friend("bear", -200, Pose.Cheer, .75f, -30)),
                Pic(Lifebelt, -260, 200, 200).Moves(120, 420, .6f, .6f).Moves(500, 300, 1.2f, .5f))),
        ([("mouse", "Is there a rescue ship for me, too?")],
            Flooded(-170,
                Friend("mouse", -430, Pose.Wave, .95f, -215).Moves(-330, -215, .2f, 3),
                Pic(Slipper, -430, -130, 460).Moves(-330, -130, .2f, 3),
                Tub(400, -60, Friend("zarir", -120, Pose.Point, .8f, -30), Friend("rabbit", 150, Pose.Wave, .75f, -30)))),
        ([("bear worried", "Even the lifebelt is full! And who's sitting on my chain?")],
            Flooded(-150, Tub(0, -70,
                Friend("bear", -230, Pose.Think, .7f, -20),
                Friend("panda", -80, Pose.Wave, .66f, -20),
                Friend("rabbit", 70, Pose.Wave, .7f, -20),
                Friend("fox", 220, Pose.Sit, .7f, -20).Feels(Feeling.Shy),
                Friend("mouse", -230, Pose.Sit, .36f, 395)), Pic(Lifebelt, -620, -150, 260), Friend("pip", -620, Pose.Sit, .7f, -130))),
        ([("fox shy", "This little chain here? I only wanted some room.")],
            Flooded(-190,
                Friend("fox", -120, Pose.Hold, 1.25f, holds: "⛓️").Feels(Feeling.Shy),
                Oval(420, -300, 230, 70, Color.Ink).Comes(2),
                Pic("⚫", 420, -250, 120).Moves(420, 120, 1.8f, .4f).Moves(640, -260, 2.2f, .5f))),
        ([("owl surprised", "Hold on tight!")],
            Page(new Backdrop(Place.Forest),
                Oval(0, -240, 1500, 460, "#5CC4F0", "#3F9FE2"),
                Oval(0, -250, 980, 290, "#8FD9F7"),
                Oval(0, -260, 560, 160, "#3F9FE2"),
                Oval(0, -265, 240, 70, Color.Ink),
                Pic("🛁", -430, -180, 330).Moves(-130, -250, 0, 3.2f).Turns(-40, 0, 3.2f),
                Pic("🛏️", 470, -160, 290).Moves(150, -230, 0, 3.2f).Turns(50, 0, 3.2f),
                Pic("🏠", 60, 10, 260).Moves(20, -170, 0, 3.2f).Turns(30, 0, 3.2f),
                Friend("owl", -780, Pose.Cheer, .8f, -60))),
        ([("rabbit happy", "The ground! We're safe!")],
            Page(Place.Forest,
                Friend("bear", -620, Pose.Cheer, 1, -560),
                Friend("rabbit", -230, Pose.Cheer, 1.1f, -520),
                Friend("fox", 150, Pose.Cheer, 1, -540),
                Friend("pip", 480, Pose.Cheer, 1.1f, -500),
                Friend("zarir", 790, Pose.Cheer, 1, -540),
                Oval(0, -450, 2200, 520, "#9A6A42", "#7A5438"))),
        ([("bear laughs", "Well done, Fox. Now we all need a bath.")],
            Page(Place.Forest,
                Pic("🛁", 330, -130, 560),
                Friend("bear", -160, Pose.Laugh, 1.1f).Dressed("#8B5E4A", "#6B4636"),
                Friend("fox", -540, Pose.Stand, 1.05f).Dressed("#8B5E4A", "#6B4636").Feels(Feeling.Shy),
                Friend("rabbit", 760, Pose.Clap, 1).Dressed("#8B5E4A", "#6B4636"))));

    // A long ship takes everybody who has got a name.
    public Node V2() => NameThem(
    [
        Taught("trouble", "There's a hole in my boat. That's trouble!"),
        Taught("flood", "In a flood even boots can float."),
        Taught("stuck", "I was stuck after lunch, too."),
        Taught("lifebelt", "A lifebelt isn't a doughnut. I tried."),
        Taught("rescue", "Rescue me next, please!"),
        Taught("safe", "Now she's safe and warm."),
    ], tells: true, housed: false).OnceNamed(
        Group("ship", 0, 0, 0, 0,
        [
            Flat("hull", 0, -130, 1880, 480, "#D9743A", 110),
            Flat("stripe", 0, -50, 1880, 24, "#FFE9C4", 0),
            Flat("rail", 0, 118, 1900, 30, "#8A4632", 15),
            Flat("water", 0, -430, 1960, 280, "#5CC4F0", 0),
        ]),
        AsOne(Friend("fox", 0, Pose.Shout, .4f, -112).Feels(Feeling.Scared), Pic("💦", -80, -40, 110).Comes(.2f), Pic("💦", 85, -30, 130).Comes(.6f)),
        AsOne(Pic("🏠", 0, 20, 220).Bobs(0, 40, .2f, .5f), Pic("🌊", -60, -60, 130), Pic("🌊", 70, -60, 130), Pic("👢", 0, -30, 90).Bobs(0, 40, .4f)),
        AsOne(Friend("bear", 0, Pose.Pull, .38f, -112).Feels(Feeling.Effort), Pic("🚪", 90, -10, 200).Wobbles(5, .3f).Wobbles(5, 1)),
        AsOne(Friend("mouse", 0, Pose.Cheer, .5f, -112), Pic(Lifebelt, 0, 330, 190).Moves(0, -30, .1f, .6f)),
        AsOne(Pic("🚁", 0, 130, 190).Wobbles(6, .1f), Friend("rabbit", 0, Pose.Cheer, .34f, -112).Moves(0, -60, .3f, .9f)),
        AsOne(Pic("🔥", 95, -60, 110), Friend("mouse", -20, Pose.Drink, .5f, -112, "☕"), Pic("💕", 80, 120, 100).Comes(.5f)));

    public Node V3() => TellAndAsk(
    [
        Taught("trouble", "Fox's boat has a hole. He's in trouble!", "What are you in when everything goes wrong?"),
        Taught("flood", "After ten days of rain there was a flood.", "The fish are swimming through the kitchen. What is it?"),
        Taught("stuck", "Bear is stuck. He can't go forward or back.", "You can't get out of your pullover. What are you?"),
        Taught("lifebelt", "Throw the lifebelt into the water, and hold the rope.", "It's round, it floats, and you don't eat it."),
        Taught("rescue", "Firefighters rescue people and cats.", "What do helpers with a helicopter do?"),
        Taught("safe", "Mouse is warm, dry and safe.", "The storm is outside, and you're inside. You're …"),
    ], Telling.Photos).ToldOn(
        Page(Place.Sea,
            Friend("fox", 65, Pose.Shout, .72f, -190).Feels(Feeling.Scared),
            Flat("boat", 65, -215, 470, 150, "#C98E5C", 70),
            Oval(150, -205, 80, 70, Color.Blue),
            Pic("💦", 190, -90, 170).Comes(.4f),
            Water(-260)),
        Page(new Backdrop(Place.Street, Mood.Rain), Pic("🏠", 65, -60, 420), Water(-140), Pic("🐟", -420, -230, 150).Moves(220, -230, .1f, 1.7f), Pic("👢", -120, -150, 120)),
        Page(Place.Garden,
            Friend("bear", 65, Pose.Cheer, .72f).Feels(Feeling.Worried).Wobbles(5, .3f).Wobbles(5, 1),
            Group("tyre", 65, -170, 320, 140, new Shape { Color = Color.Clear, Oval = true, Border = 50, BorderColor = "#3B4253" })),
        Page(Place.Sea,
            Friend("mouse", 240, Pose.Cheer, .8f, -330),
            Water(-220),
            Friend("pip", -130, Pose.Throw, .7f),
            Pic(Lifebelt, -60, 0, 170).Moves(100, 110, .2f, .4f).Moves(240, -190, .6f, .5f)),
        Page(Place.Street,
            Pic("🌳", 190, -70, 470),
            Friend("dad", -130, Pose.Cheer, .62f, wears: "⛑️"),
            Pic("🐈", 190, 90, 150).Moves(-60, -110, .4f, .9f)),
        Page(new Backdrop(Place.LivingRoom, Mood.Rain),
            Pic("🔥", 270, -230, 210),
            Friend("mouse", 30, Pose.Drink, 1, holds: "☕").Feels(Feeling.Content),
            Flat("towel", 30, -215, 240, 130, "#FF9C9C", 50)));

    public Node V4()
    {
        // Those on the far bank stand above, the others on islands in the river.
        (string Who, bool IsInTrouble, Pose Pose, Sprite? Holds, float Y, float Size, Node[] Behind, Node[] Before)[] friends =
        [
            ("rabbit", true, Pose.Head, null, -60, .42f, [Pic("🌳", 0, 0, 360)], [Flat("branch", 0, -55, 230, 24, "#8A5A3C", 12)]),
            ("pip",
                false, Pose.Jump, null, -115, .5f,
                [
                    Flat("bridge", 0, -125, 320, 40, "#C98E5C", 16),
                    Flat("post", -130, -90, 22, 110, "#A9704A", 8),
                    Flat("post", 130, -90, 22, 110, "#A9704A", 8),
                ],
                []),
            ("panda", true, Pose.Think, null, -40, .36f, [Pic("🏠", 0, -85, 230)], [Oval(0, -165, 360, 90, "#5CC4F0")]),
            ("bear", false, Pose.Read, null, -150, .45f, [], []),
            ("mei", false, Pose.Hold, "🍦", -150, .5f, [Island()], []),
            ("mouse", true, Pose.Think, null, -125, .64f, [], [Flat("water", 0, -160, 330, 46, "#5CC4F0", 20), Pic(Slipper, 0, -60, 290)]),
            ("zarir", false, Pose.Fish, null, -150, .48f, [Island()], []),
            ("fox", true, Pose.Head, null, -155, .5f, [Island()], [Flat("glass", 0, -10, 240, 270, "#C8ECFF4C", 70), Flat("lid", 0, 135, 190, 36, "#8796B5", 14)]),
        ];
        static Node Island() => Oval(0, -155, 300, 70, "#A6DE8C", "#6DBF63");
        // Who is in trouble gets a lifebelt, for as long as he is looked at.
        static Node Look(string who,
            Pose pose, Sprite? holds, float y, float size, Feeling feeling, IEnumerable<Node> behind,
            IEnumerable<Node> before) => AsOne(
            [.. behind.Select(b => b.Copy()), Friend(who, 0, pose, size, y, holds).Feels(feeling), .. before.Select(b => b.Copy())]).Sized(1.28f);
        const string who = "Who is in trouble?";
        var part = new FiveTap_trouble
        {
            correctAudioList = [Spoken("Thank you!", "rabbit"), null, null, null, null, null, null, null, Spoken(who)],
            cards =
            [
                .. friends.Select(f => new Card
                {
                    _identifier = f.Who,
                    _rightaudio = Spoken(f.IsInTrouble ? "I am in trouble." : "I am not in trouble.", f.Who),
                }),
            ],
            cardTransList =
            [
                .. friends.Zip(InRows(8, 4, 465, 365, 10, 45), (f, at) => Group(f.Who, at.X, at.Y, 440, 360,
                    new Shape { Color = Color.Clear },
                    Later("highlight", AsOne(Oval(0, -195, 440, 110, "#FFE27AAA"))),
                    Named("init", Look(f.Who, f.Pose, f.Holds, f.Y, f.Size, Feeling.None, f.Behind, f.Before)),
                    Later("right", Look(f.Who, Pose.Cheer, null, f.Y, f.Size, Feeling.Scared, f.Behind, [.. f.Before, Pic(Lifebelt, 0, 300, 190).Moves(0, -70, 0, .4f)])),
                    Later("wrong", Look(f.Who, Pose.Laugh, null, f.Y, f.Size, Feeling.Happy, f.Behind, f.Before)))),
            ],
            problems = [Ask(who, "rabbit, panda, mouse, fox")],
        };
        return On(Place.River, Scene(part,
        [
            Flat("far bank", 0, 50, 1960, 200, "#8ED081", 0),
            Flat("river", 0, -170, 1960, 290, "#5CC4F0", 0),
            Flat("bank", 0, -460, 1960, 260, "#7CC96F", 0),
            .. part.cardTransList,
        ]));
    }

    public Node V5()
    {
        (string Name, Sprite Picture, string Helps, string Line)[] bag =
        [
            ("lifebelt", PictureOf("lifebelt"), "mouse", "It's round, and you throw it to a swimmer."),
            ("rope", "🪢", "bear", "You tie a knot in it."),
            ("ladder", "🪜", "rabbit", "He is stuck in a tree. Bring something with steps!"),
            ("torch", "🔦", "owl", "It's night. What shows you the way?"),
            ("plaster", "🩹", "fox", "Your finger is bleeding. What do you need?"),
            ("boots", "🥾", "pip", "Your feet are in the water, and they stay dry."),
            ("compass", "🧭", "panda", "It finds north for you."),
            ("tent", "⛺", "mei", "You're cold and sleepy. Crawl in!"),
        ];
        int[] pockets = [4, 0, 6, 2, 7, 3, 1, 5];
        const float width = 430, height = 355;
        var places = InRows(8, 4, 452, 375, 0, 40).ToArray();
        var part = new OneTap_v5
        {
            cards = [.. bag.Select(b => new Card { _identifier = b.Name })],
            cardTransList =
            [
                .. bag.Select((b, i) => Group(b.Name, places[pockets[i]].X, places[pockets[i]].Y, width, height,
                    new Shape { Color = "#E88A4A", Radius = 50, Shadow = 10 },
                    Named("init", Group("", 0, 0, width, height,
                        Flat("pocket", 0, -20, width - 40, height - 70, "#F7B27A", 40),
                        Flat("flap", 0, 70, width - 20, 130, "#D9743A", 50),
                        Oval(0, 15, 44, 44, "#FFD54A"))),
                    Later("right",
                        Group("", 0, 0, width, height,
                            Flat("inside", 0, 0, width - 36, height - 36, "#FFF6E4", 36),
                            Pic(b.Picture, -60, 10, 270),
                            Friend(b.Helps, 130, Pose.Cheer, .48f, -150).Comes(.8f))),
                    Later("wrong",
                        AsOne(
                            Flat("stroke", 0, 0, 30, 220, Color.Red, 15).Turned(45),
                            Flat("stroke", 0, 0, 30, 220, Color.Red, 15).Turned(-45))))),
            ],
            problems = [.. bag.Select(b => Ask(b.Line, b.Name))],
        };
        return On(Place.CampSite, Scene(part,
            Flat("bag", 0, 40, 1890, 790, "#C9602F", 110),
            Flat("handle", 0, 455, 420, 60, "#A84E24", 30),
            Group("pockets", 0, 0, 0, 0, part.cardTransList)));
    }

    public Node V6()
    {
        static Node Mud(params IEnumerable<IPiece?> with) => Page(Place.Meadow, [Oval(0, -470, 2200, 420, "#A3724A", "#7A5438"), .. with]);
        (string Name, Sprite Picture, float X, float Y, float Size, Sprite Right, Sprite Wrong, Node[] Tidied, string Yes, string No)[] things =
        [
            ("bed", "🛏️", 170, 250, 380, "✨", "💤",
                [Pic("🏠", -510, -310, 560), Pic("🛏️", -520, -420, 270)],
                "Thank you. Now get out, fish!", "I need that later, for a nap."),
            ("fish", "🐟", 740, -215, 280, "💦", "🫧",
                [Pic("🐟", -50, 170, 230).Floating().Bobs(0, 60, .2f)],
                "Yes, back to the river with you!", "He says no. He only says \"blub\"."),
            ("duck", "🦆", 420, -150, 300, "⏰", "🎶",
                [Pic("🦆", 0, 0, 300), Pic("⏰", 130, 90, 130)],
                "She can stay. She's a good alarm clock.", "Leave her, she's happy."),
            ("toothbrush", "🪥", -70, -250, 270, "🐸", "🦷",
                [Pic("🐸", -40, 0, 230), Pic("🪥", 70, 10, 200)],
                "Oh. It cleaned the frog.", "Not now. I brushed them this year!"),
        ];
        var quiz = new C9_L06_V6_quiz
        {
            cards =
            [
                .. things.Select(t => new Card
                {
                    _identifier = t.Name,
                    _rightdescription = t.Yes,
                    _rightaudio = Spoken(t.Yes),
                    _wrongdescription = t.No,
                    _wrongaudio = Spoken(t.No),
                }),
            ],
            cardTransList =
            [
                .. things.Select(t =>
                {
                    // What was tidied up stays so.
                    Node before = Pic(t.Picture, 0, 0, t.Size), then = Later(Group("tidied", 0, 0, 0, 0, t.Tidied));
                    return Group(t.Name, t.X, t.Y, t.Size, t.Size,
                        new Shape { Color = Color.Clear },
                        Group("Image", 0, 0, t.Size, t.Size, before, then),
                        Later("right", AsOne(new Follows { before = before, then = then }, Pic(t.Right, 0, 0, 300))),
                        Later("wrong", Pic(t.Wrong, 0, 0, 240)));
                }),
            ],
            problems =
            [
                Ask("Who is stuck in my blanket and wants his river?", "fish"),
                Ask("What belongs in a bedroom, not in a tree?", "bed"),
                Ask("Who loves the flood and sits in my soup bowl?", "duck"),
                Ask("What do I need after the soup?", "toothbrush"),
            ],
        };
        var told = Mud(
            Pic("🌳", 330, 80, 860),
            Pic("🛏️", 330, 260, 430),
            Pic("🐟", 330, 330, 170).Turns(20, .4f, .4f).Turns(-20, .9f, .4f).Turns(20, 1.4f, .4f),
            Friend("panda", -420, Pose.Sweep, 1.2f));
        var tidy = Mud([Pic("scenery/pond", 690, -90, 620), Pic("🌳", 170, 70, 900), Pic("plain-bowl", 420, -285, 340), Oval(740, -310, 330, 80, "#8FD9F7", "#5CB8E8"), Friend("panda", -800, Pose.Think, 1, -400), .. quiz.cardTransList]);
        var part = new C9_L06_V6
        {
            data =
            [
                Pages.Told<C9_L06_V6_Data>("panda",
                    "The flood is over, and everybody is safe. | But my bed is in the tree, and a fish is in my bed. | Can you help me to tidy up?",
                    told),
                new() { s_obj = Scene(quiz, tidy) },
            ],
            s_parent = Group("stage", 0, 0, World.Width, World.Height),
        };
        return On(Place.Meadow, Scene(part, told.Copy(), part.s_parent, Pages.Models(part.data.Select(d => d.s_obj))));
    }

    public Node V7()
    {
        (string Line, string Word, Sprite Picture)[] words =
        [
            ("You're warm and dry. You are …", "safe", Safe),
            ("The river is in the street. It's a …", "flood", Flood),
            ("The key won't turn. It's …", "stuck", "🔑"),
            ("Helpers come by boat. They … us.", "rescue", Rescue),
            ("It was my idea, and now I'm in …", "trouble", Trouble),
        ];
        var part = new C9_L06_V7 { problems = [.. words.Select(w => Ask(w.Line, w.Word))] };
        const float size = 205;
        Node Letters(string name, float y, Node first) => Group(name,
            0, y, 1600, size,
            new Row { Spacing = new(18, 0) },
            Group("place", 0, 0, size, size, first));
        return On(Place.ShipDeck, Scene(part,
            Flat("frame", 0, 275, 560, 420, Color.White, 40),
            Group("Main", 0, 275, 0, 0, words.Select((w, i) => i == 0 ? Big(w.Picture, 0, 0, 390) : Later(Big(w.Picture, 0, 0, 390)))),
            Letters("AnsButtons", -50, Group("box", 0, 0, size, size,
                new Shape { Color = "#FFF3C9", Radius = 40 },
                Later("mark",
                    Group("", 0, 0,
                        size + 12, size + 12,
                        new Shape { Color = Color.Clear, Radius = 44, Border = 12, BorderColor = Color.Yellow, Touchable = false })),
                Text("", 124, 0, 0, size, size, weight: 800))),
            Flat("water", 0, -265, 1700, 215, "#5CC4F0", 60),
            Letters("ProButtons", -262, Group("letter", 0, 0, size, size,
                new Shape { Color = Color.White, Radius = size / 2, Border = 22, BorderColor = "#FF6B5E", Shadow = 8 },
                new Button(),
                new C9_L06_V7_Btn(),
                Text("", 114, 0, 0, size, size, weight: 800),
                WrongSign(120)))));
    }

    public Node V8()
    {
        (string Who, Sprite Picture, string Needs, Sprite Thing)[] pairs =
        [
            ("the hungry monkey", "🐒", "banana", "🍌"),
            ("the cold dog", "🐶", "scarf", "🧣"),
            ("the wet cat", "🐈", "umbrella", "☂️"),
            ("the hot polar bear", "🐻‍❄️", "ice", "🧊"),
            ("the thirsty camel", "🐪", "water", "💧"),
            ("the tired koala", "🐨", "bed", "🛏️"),
            ("the sad rabbit", "🐇", "carrot", "🥕"),
            ("the busy bee", "🐝", "flower", "🌻"),
            ("the bored hamster", "🐹", "wheel", "🎡"),
        ];
        var part = new CardPartB_1();
        var scene = Memory([.. pairs.Select(p => new Word(p.Needs, p.Picture, p.Who, ""))], part: part);
        part.imageCardList =
        [
            .. pairs.Select(p => (p.Who, p.Picture)).Concat(pairs.Select(p => (p.Needs, p.Thing)))
                .Select(c => new Card { _identifier = c.Item1, _sprite = c.Item2, _audio = Spoken(c.Item1) }),
        ];
        return scene.After(([("bear", "The monkey is hungry. He needs the banana."), ("bear", "Who needs what? Find the pairs!")], Page(Place.Farm,
            Friend("🐒", -330, Pose.Cheer, 1.5f, -420),
            Pic("🍌", 430, -150, 400).Moves(20, -60, .8f, .8f),
            Friend("bear", 690, Pose.Point, 1.1f, -420))));
    }

    // Whoever is rescued climbs into Bear's bathtub.
    public Node V9()
    {
        (string Name, float X, float Y, string Line)[] asked =
        [
            ("trouble", 420, 200, "I painted Dad's car green. What am I in?"),
            ("flood", -180, -130, "The ducks like it, but the carpets don't."),
            ("stuck", 750, -130, "The ring won't come off my finger. What is it?"),
            ("lifebelt", 110, 200, "It keeps you up when you can't swim."),
            ("rescue", 420, -130, "A helicopter comes and pulls us up. What is this?"),
            ("safe", -200, 200, "In your mother's arms you are …"),
            ("rope", 110, -130, "Pull one end, and I pull the other."),
            ("boots", 750, 200, "Two brothers who love mud."),
        ];
        (string Who, float Size)[] crew = [("mouse", .6f), ("pip", .44f), ("rabbit", .36f), ("owl", .4f), ("zarir", .34f), ("panda", .32f), ("fox", .34f), ("bear", .34f)];
        // Eight right answers are worth as much as ten.
        int[] comes = [1, 2, 3, 5, 6, 7, 8, 10];
        Node Aboard(int i, float size) => Friend(crew[i].Who, (i % 4 - 1.5f) * 130 * size, Pose.Cheer, crew[i].Size * size, (i < 4 ? -60 : 50) * size);
        Node Float(string name, Sprite picture, Func<Node, Node> does, params Node[] with)
        {
            var (_, x, y, _) = asked.First(a => a.Name == name);
            return Spot(name, x, y, 270, 270, Pic(picture, x, y, 260), [does(Pic(picture, x, y, 260)), .. with.Select(w => w.At(w.Position.X + x, w.Position.Y + y))]);
        }
        var part = new C9_L06_V9();
        return WithCounter(part.LooksFor(Place.River,
            [
                Drowned(),
                .. InRows(12, 4, 480, 230, 60, 100).Select((at, i) => Flat("wave", at.X + i / 4 % 2 * 160, at.Y, 130, 10, "#FFFFFF88", 5)),
                Group("crew", -650, -200, 0, 0, Enumerable.Range(0, 8).Reverse().Select(i => Named(crew[i].Who, Aboard(i, 1)).With(answer: comes[i]))),
                Group("tub", -650, -210, 0, 0, Flat("tub", 0, -60, 520, 190, "#F4F8FC", 80), Flat("edge", 0, 36, 560, 40, Color.White, 20), Pic("tap", 250, 90, 120)),
            ],
            [
                Float("trouble", PictureOf("trouble"), him => him.Wobbles(14, .1f).Wobbles(14, .8f)),
                Float("flood", PictureOf("flood"), it => it.Bobs(0, 50, .1f, .5f).Bobs(0, 50, 1.2f, .5f)),
                Float("stuck", PictureOf("stuck"), him => him.Bobs(0, 70, .1f).Wobbles(12, .8f)),
                Float("lifebelt", PictureOf("lifebelt"), it => it.Turns(360, .1f, .9f)),
                Float("rescue", PictureOf("rescue"), them => them.Moves(asked[4].X, 700, .4f, 1.2f)),
                Float("safe", PictureOf("safe"), her => her.Grows(1.1f, .1f, .3f), Pic("💕", 90, 110, 110).Comes(.3f)),
                Float("rope", "🪢", it => it.Wobbles(16, .1f).Wobbles(16, .6f)),
                Float("boots", "🥾", them => them.Bobs(0, 90, .1f).Bobs(0, 90, .8f), Pic("💦", 0, -100, 160).Comes(.6f)),
            ],
            [.. asked.Select(a => (a.Line, a.Name))]), part,
            Page(Place.River,
                Drowned(),
                new Confetti(),
                Group("ship", -700, 0, 0, 0,
                [
                    .. Enumerable.Range(0, 8).Reverse().Select(i => Aboard(i, 1.8f)),
                    Flat("tub", 0, -130, 980, 330, "#F4F8FC", 130),
                    Flat("edge", 0, 36, 1040, 60, Color.White, 30),
                    Pic("tap", 470, 130, 210),
                ]).Moves(80, 0, .1f, 3.2f),
                Water(-230))).Ends("bear", "All aboard! Fox, hands off the chain!");

        // Only treetops look out.
        static Node Drowned() => AsOne(
        [
            .. SideBySide(8, 270).Select((x, i) => Pic(i % 2 == 0 ? "🌲" : "🌳", x, 270 + i % 3 * 25, 330)),
            Flat("flood", 0, -220, 1960, 940, "#6CC8F2", 0),
        ]);
    }
}
