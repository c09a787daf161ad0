using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Bear packs his sofa, his bath and his piano for one night in the forest. What makes his rucksack so heavy sneezes.</summary>
public sealed partial class C7_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's go camping!", "⛺");

    public override Place[] Places =>
    [
        Place.Room,
        Place.Forest,
        Place.Mountains,
        Place.Shop,
        Place.Forest,
        Place.Meadow,
        Place.CampSite,
        Place.Forest,
    ];

    public override string[] Hosts => ["bear", "owl", "fox", "panda", "bear", "mei", "mouse", "owl"];

    public override Word[] Words =>
    [
        new("torch", Torch, "A little sun for your pocket.", "Who put out the moon? I can't see my feet!"),
        new("rope", Rope, "Pull! One end for you, one for me.", "It's long, and you can make a knot in it."),
        new("compass", Compass, "It never gets lost.", "We are lost! Which way is north?"),
        new("rucksack", Rucksack, "It sits on your back all day.", "It has two straps and lots of pockets."),
        new("camp", Camp, "Three tents and a fire.", "Three tents, a fire and a song: what is it?"),
        new("sleeping bag", Bag, "Only your nose is cold.", "You can't take your bed. What do you take?"),
    ];

    public override Phrase[] Phrases => ["Do we need a torch?", ("Yes, we do. It's dark at night.", "🌙")];

    public override Phrase[] Tale => ["Bear packs for one night in the forest: a sofa, a bath and a piano.", "Owl helps him to choose again."];

    const string Torch = "🔦", Bag = "bear in his sleeping bag", Compass = "🧭", Rope = "🪢", Rucksack = "🎒", Camp = "three tents and a fire", Way = "map of the forest";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Bag, () => [Pic(Lies("sleeping-bag"), 0, 40, 500), Pic("🐻", 130, -90, 230)]);
        Sprite.Paint(Camp, () => [Pic("⛺", 0, 110, 330), Pic("⛺", -150, 10, 350), Pic("⛺", 150, 10, 350), Pic("campfire", 0, -130, 270)]);
        Sprite.Paint(Way, () =>
        [
            Flat("sheet", 0, 0, 540, 400, "#BFE3A0", 16), Flat("fold", 0, 0, 180, 400, "#A9D68B", 0),
            Scenic.Oval(-150, 80, 190, 120, "#8FD3F5", "#5AB4E6"), Scenic.Stroke("M -230 -150 C -60 -190 -120 -20 20 -30 C 130 -40 90 90 190 70", 16, "#B9763B"),
            Pic("🌲", 20, 110, 120), Pic("🌲", 90, 130, 120), Pic("🌲", 130, -110, 120), Pic("⛺", 200, 100, 130),
        ]);
        // What lies over whoever sleeps in it.
        Sprite.Paint("quilt", 512, canvas =>
        {
            canvas.ClipRect(new(0, 0, 305, 512));
            Lies("sleeping-bag").Paint(canvas, new(0, 0, 512, 512));
        });
    }

    // All that he wants to take.
    static Node Packed(float x, float size, params IReadOnlyList<Sprite> load) => Group("rucksack", x, Ground, 0, 0,
    [
        .. load.Select((thing, i) => Pic(thing, load.Count == 1 ? 0 : (i % 2 == 0 ? -.16f : .2f) * size, size * (load.Count == 1 ? .98f : 1.02f), size * .62f)),
        Pic(Rucksack, 0, size * .46f, size),
    ]);

    public Node V1() => Story(
        ([("bear", "One night in the forest! I'm ready.")],
            Page(Place.Room,
                Friend("bear", -380, Pose.Cheer, 1.15f),
                Pic("🛋️", 300, 60, 620).Turns(5, .4f, .5f).Turns(-5, 1.2f, .5f).Turns(0, 2, .5f),
                Pic(Rucksack, 300, -230, 230))),
        ([("owl", "Do we need a sofa, Bear?"), ("bear", "Yes! Where do you sit in a forest?")],
            Page(Place.Forest,
                Friend("owl", -650, Pose.Think, 1.15f).Does(Pose.Point, 4.6f).Feels(Feeling.Surprised),
                Flat("log", -330, Ground + 70, 330, 130, "#A9704A", 60),
                Pill("rings", -190, Ground + 70, 90, 126, "#E0B58C"),
                Pic("🛋️", 420, -70, 860),
                Friend("bear", 420, Pose.Sit, .95f, Ground + 60).Floating())),
        ([("bear", "But we need a bath."), ("owl", "There's a lake. It's bigger than your bath.")],
            Page(Place.River,
                Pic("🛁", 560, -190, 430),
                Friend("bear", 200, Pose.Pull, 1.1f).AtIt().FacingRight(),
                Friend("owl", -560, Pose.Point, 1.15f))),
        ([("bear", "And the piano …"), ("owl", "No! Choose again.")],
            Page(Place.Room,
                Friend("bear", 620, Pose.Push, 1.15f).AtIt().Moves(480, Ground, .2f, 2),
                Pic("🎹", 270, -150, 390).Moves(130, -150, .2f, 2),
                Friend("owl", -480, Pose.Shout, 1.2f).FacingRight())),
        ([("owl", "Do we need a torch?"), ("bear", "Yes, we do. It's dark at night.")],
            Page(Place.Room,
                Friend("owl", -480, Pose.Carry, 1.2f, holds: Torch),
                Friend("bear", 420, Pose.Stand, 1.15f).Does(Pose.PointUp, 1.8f),
                Packed(0, 330))),
        ([("bear", "And a sleeping bag! Good night!"), ("owl", "Not yet, Bear.")],
            Page(Place.Room,
                InBag("bear", 250, 1.2f),
                Pic("💤", 640, 230, 170).Comes(1.6f),
                Friend("owl", -620, Pose.Shoulders, 1.2f))),
        ([("bear", "This biscuit is very hard."), ("owl", "That's a compass. It shows us the way.")],
            Page(Place.Room,
                Friend("bear", -360, Pose.Eat, 1.2f, holds: Compass).Feels(Feeling.Surprised),
                Friend("owl", 430, Pose.Laugh, 1.2f),
                Pic("🍪", 30, 300, 200).Leaves(2.4f),
                Pic(Compass, 30, 300, 260).Comes(2.4f))),
        ([("owl", "A rope, a pan … Now close your rucksack.")],
            Page(Place.Room,
                Packed(250, 520, Rope, "frying-pan").Turns(6, .5f, .5f).Turns(-6, 1.3f, .5f).Turns(4, 2.1f, .5f),
                Friend("bear", -180, Pose.Push, 1.05f).AtIt().FacingRight(),
                Friend("owl", -690, Pose.Point, 1.1f))),
        ([("bear", "Why is my torch so heavy?")],
            Page(Place.Mountains,
                Friend("owl", -620, Pose.Run, 1),
                Friend("bear", -180, Pose.Pull, 1.1f).AtIt(),
                Packed(330, 560, "🦊"))),
        ([("owl", "Here's our camp. What a quiet place!")],
            Page(new Backdrop(Place.CampSite, Mood.Night),
                Friend("owl", -480, Pose.Cheer, 1.15f),
                Friend("bear", -60, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Tired),
                Packed(500, 460))),
        ([("fox", "Achoo!"), ("bear", "Owl! My torch is ill!")],
            Page(new Backdrop(Place.CampSite, Mood.Night),
                Packed(330, 560).Turns(12, .3f, .2f).Turns(-8, .6f, .2f).Turns(0, .9f, .2f),
                Pic("💨", 20, 40, 190).Comes(.4f),
                Friend("bear", -420, Pose.Head, 1.15f).Feels(Feeling.Scared))),
        ([("fox", "Surprise! We need a camp, too!")],
            Page(new Backdrop(Place.CampSite, Mood.Night),
                // All three are out of it, and the fire lights them up.
                Friend("bear", -770, Pose.SitOnTheGround, .95f).Feels(Feeling.Surprised).Shining(),
                Friend("owl", -490, Pose.Head, .9f).Feels(Feeling.Surprised).Shining(),
                Friend("panda", 40, Pose.Cheer, 1.05f).Moves(-170, Ground, .1f, .6f).Shining(),
                Friend("fox", 210, Pose.Cheer, 1.05f, -130).InAHole().Floating().Shining().Meant(),
                Pic(Rucksack, 210, -190, 440).Shining(),
                Friend("mouse", 380, Pose.Cheer, 1.2f).Moves(530, Ground, .1f, .6f).Shining(),
                Pic("campfire", 800, -270, 320))));

    // What is needed goes into the rucksack.
    public Node V2()
    {
        const int night = 4, rain = 6, way = 8;
        (string Name, Sprite Picture, int On, float X, float Y, float Size, string Right, string Wrong)[] things =
        [
            ("torch", Lies(Torch), night, 420, -230, 260, "Click! Hello, little moth.", ""),
            ("piano", "🎹", night, 420, 40, 400, "", "Only if it can walk!"),
            ("tent", "⛺", night, -20, 95, 520, "Our house for one night.", ""),
            ("sleeping bag", Lies("sleeping-bag"), night, 40, -190, 380, "Mmm, like a warm sausage.", ""),
            ("bath", "🛁", night, 760, -150, 400, "", "The lake is big enough."),
            ("sofa", "🛋️", rain, 40, -160, 480, "", "Bear! Put it down!"),
            ("umbrella", "☂️", rain, 400, -120, 400, "A roof with a handle.", ""),
            ("raincoat", "raincoat", rain, 770, -150, 400, "Now the rain runs past me.", ""),
            ("balloon", "🎈", way, -20, 60, 360, "", "It only knows the way up!"),
            ("compass", Compass, way, 760, -170, 360, "The needle always points north.", ""),
            ("map", Way, way, 360, -130, 420, "We are here. Or here. Or there!", ""),
        ];
        // Each thing looks out at its own place: those behind higher, those in front at the sides.
        (float X, float Y)[] pockets = [(-96, 46), (0, 0), (-52, 112), (58, 120), (0, 0), (0, 0), (4, 150), (106, 84), (0, 0), (104, 8), (0, -56)];
        Node[] packed = [.. things.Select((thing, i) => Later(Pic(thing.Picture, pockets[i].X, pockets[i].Y, 118, new Springy())))];
        var part = new C7_L10_V2();
        Node wet = Friend("mouse", -740, Pose.Shoulders, 1.05f).Feels(Feeling.Sad);
        var dry = Later(AsOne(new Instead { of = wet }, Friend("mouse", -740, Pose.Hold, 1.05f, holds: "☂️").Feels(Feeling.Happy)));
        Node tired = Friend("panda", -740, Pose.SitOnTheGround).Feels(Feeling.Tired), lost = Friend("fox", -740, Pose.Think, 1);
        var asleep = Later(AsOne(new Instead { of = tired }, Pic("sleeping-bag", -740, -110, 560).Turned(45), Pic("🐼", -740, 80, 260).Floating()));
        var reads = Later(AsOne(new Instead { of = lost }, Friend("fox", -740, Pose.Hold, 1, holds: Way).Feels(Feeling.Happy)));
        part.askedOn = [0, 0, .. things.Select(thing => thing.On)];
        part.btnsList =
        [
            AnswerButton("Yes", 200, -210, 380, 140, Color.Green, "👍").Calls(part.ClickItem, 0),
            AnswerButton("No", 670, -210, 380, 140, Color.Orange, "👎").Calls(part.ClickItem, 1),
            .. things.Select((thing, i) => Group(thing.Name, thing.X, thing.Y, thing.Size, thing.Size,
                new Picture(thing.Picture),
                Later(Group("right", 0, 0, thing.Size, thing.Size, new Sparkling(), new Follows { then = packed[i] },
                    AsOne(new Follows { then = thing.Name switch { "umbrella" => dry, "sleeping bag" => asleep, "map" => reads, _ => null } }))),
                WrongSign(170)).Calls(part.ClickItem, i + 2)),
        ];
        (part.rightAnswerContents, part.wrongAnswerContents) = (["", "", .. things.Select(t => t.Right)], ["", "", .. things.Select(t => t.Wrong)]);
        (part.rightAnswerClips, part.wrongAnswerClips) = ([.. part.rightAnswerContents.Select(Said)], [.. part.wrongAnswerContents.Select(Said)]);
        part.problems =
        [
            Ask("We're sleeping in the forest tonight. But Bear can't carry everything!"),
            Ask("Do we need the piano?", "1", "Then you can carry it!").Reply("No, we don't. The frogs sing for us."),
            Ask("Do we need a rope?", "0", "And where can we hang our wet socks?").Reply("Yes, we do. Wet socks must hang somewhere."),
            "panda".Asks("The sun is going down. I'm so tired!", ""),
            Ask("Find three things for the night.", Numbers("torch", "sleeping bag", "tent")).Reply("And what else for the night?"),
            "mouse".Asks("Plop! A drop! Plop, plop!", ""),
            Ask("Find two things for the rain.", Numbers("umbrella", "raincoat")).Reply("I'm still wet! What else?", "mouse"),
            "fox".Asks("I know the way! It's left. Or right. Or back?", ""),
            Ask("Find two things for the way.", Numbers("compass", "map")).Reply("Good. One more thing!"),
        ];
        part.itemsList =
        [
            Out(Mood.Day, Friend("owl", -640, Pose.Point, 1.05f), Friend("bear", 420, Pose.Carry, 1.1f, holds: "🛋️").Feels(Feeling.Effort)),
            Out(Mood.Day, Friend("owl", -760, Pose.Think), Friend("bear", -200, Pose.Pull).AtIt().Feels(Feeling.Effort), Pic("🎹", 440, 40, 480)),
            Out(Mood.Day, Friend("owl", -760, Pose.Think), Friend("bear", -480, Pose.Hold, holds: Rope), Scenic.Box(110, 80, 36, 460, 14, "#A9704A", "#7F4E30"), Scenic.Box(850, 80, 36, 460, 14, "#A9704A", "#7F4E30"), Scenic.Stroke("M 0 0 Q 370 90 740 0", 18, "#3D8BE8").At(110, 280), Pic("🧦", 340, 110, 270).Floating().Wobbles(6, .3f), Pic("🧦", 620, 110, 270).Floating().Wobbles(6, .6f)),
            Out(Mood.Evening, Friend("panda", -560, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Tired), Pic("🌞", 420, 300, 300).Moves(420, 40, .2f, 3)),
            Out(Mood.Night,
                tired, asleep),
            Out(Mood.Rain, Friend("mouse", -560, Pose.Head, 1.3f).Feels(Feeling.Worried), Pic("💧", -330, 260, 90), Pic("💧", -700, 330, 90)),
            Out(Mood.Rain, Pic("🌧️", -740, 280, 260), wet, dry),
            Out(Mood.Day, Friend("fox", -560, Pose.Point, 1.1f).Does(Pose.PointUp, 1.6f), Signpost(330, Ground, "right?", "left?", "back?")),
            Out(Mood.Day, lost, reads),
        ];
        foreach (var page in part.itemsList.Skip(1)) page.Hide();
        return On(Place.Forest, Scene(part,
        [
            .. part.itemsList,
            Group("rucksack", -385, -215, 0, 0, [Scenic.Oval(0, 70, 150, 64, "#8E1F52", "#5E1236"), .. packed.Take(9), Pic(Rucksack, 0, -16, 200), .. packed.Skip(9)]).Sized(1.6f),
            .. part.btnsList,
        ]));

        string Numbers(params string[] names) => string.Join(',', names.Select(name => 2 + Array.FindIndex(things, t => t.Name == name)));

        static Clip? Said(string line) => line == "" ? null : Spoken(line);

        static Node Out(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Forest, mood), with);
    }

    static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Forest, Mood.Night), with);

    public Node V5() => Song("bear", "stomp",
        ("Do we need a torch? Yes, we do!",
            Night(
                Group("light", 250, -60, 1060, 760, new Form("M0 47 L100 4 V96 L0 53 Z", "#FFF1B866") { Edge = 0, Touchable = false }),
                Friend("bear", -330, Pose.Hold, 1.25f, holds: Torch),
                Friend("owl", 430, Pose.Cheer, 1.2f))),
        ("It's dark at night, and the owls say hoo!",
            Night(
                Pic("🌳", -660, 20, 900), Pic("🌳", 660, 20, 900),
                Friend("🦉", -640, Pose.Cheer, .85f, -40).Floating().Meant(), Friend("🦉", 640, Pose.Cheer, .85f, -40).Floating().Meant(),
                Pic("🌙", 0, 330, 190),
                Friend("bear", 0, Pose.Listen, 1.1f))),
        ("Do we need a sofa? No, we don't!",
            Page(Place.Forest,
                Pic("🛋️", 120, -120, 620),
                Friend("owl", -420, Pose.Pull, 1.2f).AtIt().FacingRight(),
                Friend("bear", 590, Pose.Pull, 1).AtIt())),
        ("Bear says yes, but the sofa won't!",
            Page(Place.Forest,
                Pic("🛋️", 0, -60, 560).Turns(6, 0, .1f),
                Pic("🌳", -380, -10, 760),
                Pic("🌳", 380, -10, 760),
                Friend("bear", 760, Pose.Push, 1).AtIt())),
        ("Rope and compass, tent and tea,",
            Page(Place.Forest,
                Friend("bear", -680, Pose.Clap, 1.1f),
                Pic(Lies(Rope), -330, -130, 380).Bobs(0, 60, .2f),
                Pic(Compass, -10, -160, 330).Bobs(0, 60, .7f),
                Pic("⛺", 350, -110, 470).Bobs(0, 60, 1.2f),
                Friend("owl", 740, Pose.Hold, 1.1f, holds: "🍵"))),
        ("Camp is where my friends will be!",
            Page(new Backdrop(Place.CampSite, Mood.Night),
                Friend("fox", -660, Pose.Dance),
                Friend("owl", -350, Pose.Dance),
                Pic("campfire", 0, -170, 400),
                Friend("bear", 360, Pose.Dance),
                Friend("panda", 700, Pose.Dance))));

    public Node V6() => SpellThem(
        (Taught("rope", "One, two, three! Mei can skip with it.", $"It's long, and it's blue: {Marked("rope")}."), "ab"),
        (Taught("camp", "Put a tent in it.", $"We sleep there tonight: {Marked("camp")}."), "el"))
        .AndThere(
            Page(Place.Playground, AsOne(
                    Friend("mei", -60, Pose.Shrug, 1.2f).Feels(Feeling.Happy),
                    Scenic.Stroke("M -266 -360 C -480 24 -168 72 0 60 C 168 72 480 24 266 -360", 18, "#3D8BE8").At(-60, Ground)).Bobs(0, 90, .1f, .35f).Bobs(0, 90, .9f, .35f),
                Friend("🐸", 640, Pose.Jump, 1)),
            Page(new Backdrop(Place.Forest, Mood.Evening), Tents(0), Friend("bear", -760, Pose.Cheer, 1), Friend("owl", 780, Pose.Cheer, 1)));

    // Light falls on it from outside.
    static Node InTheTent(Node? shadow, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.CampSite, Mood.Night),
    [
        Flat("cloth", 0, 0, 2000, 1120, "#F2A65A", 0),
        Scenic.Oval(160, 90, 1300, 980, "#FFE3A0", "#FFCB72"),
        Scenic.Stroke("M 0 0 Q -560 240 -960 1000 M 0 0 Q 560 240 960 1000 M 0 0 Q -230 300 -330 1000 M 0 0 Q 230 300 330 1000", 12, "#DD8A3F").At(0, 540),
        Scenic.Oval(0, -500, 2300, 420, "#7C9BE0", "#4F6DB8"),
        Pic("🏮", 820, 350, 210).Turns(6, .2f, 1).Turns(-6, 1.4f, 1).Turns(0, 2.6f, 1),
        shadow,
        .. with,
    ]);

    static Node ShadowOf(Sprite who, float x, float y, float size) =>
        Group("shadow", x, y, size, size, new Picture(who) { Color = Color.Black, Touchable = false });

    // A spoon as long as a spade.
    static Node Giant(float size) => AsOne(ShadowOf(Doing("mouse", Pose.Wave), 200, -20, size), ShadowOf("🥄", 200 + size * .42f, 80, size * .8f));

    static Node Shivering()
    {
        var both = Together("fox", Pose.Hug, "bear", -640);
        foreach (var friend in both.Children) friend.Feels(Feeling.Scared);
        return both.Turns(3, .2f, .1f).Turns(-3, .4f, .1f).Turns(3, .6f, .1f).Turns(0, .8f, .1f);
    }

    public Node V7() => Story(
        ([("fox", "Bear! There's a monster outside!")],
            InTheTent(Giant(700), Friend("fox", -330, Pose.Point, 1.05f, Ground + 130).FacingRight().Feels(Feeling.Scared), InBag("bear", -520, .72f))),
        ([("bear", "It has a spoon! It wants to eat us!"), ("fox", "Do we need a stick?")],
            InTheTent(
                Giant(760),
                Friend("bear", -760, Pose.Head, 1.05f).Feels(Feeling.Scared),
                Friend("fox", -460, Pose.Hold, 1, holds: "stick").Feels(Feeling.Scared))),
        ([("bear", "No, we need Owl!")],
            Page(new Backdrop(Place.CampSite, Mood.Night),
                Friend("fox", -640, Pose.Shout, 1).FacingRight(), Friend("bear", -360, Pose.Shout, 1.1f).FacingRight(),
                InBag("owl", 440, 1.1f), Pic("💤", 780, 200, 170).Floating())),
        ([("mouse", "Do you need your marshmallows?")],
            InTheTent(Giant(760).Grows(1.5f, .3f, 2), Shivering())),
        ([("fox", "Mouse! It's only you!")],
            Page(new Backdrop(Place.CampSite, Mood.Night),
                Friend("fox", -480, Pose.Point, 1.1f).FacingRight().Feels(Feeling.Surprised),
                Friend("bear", -780, Pose.Stand, 1).Feels(Feeling.Surprised),
                Friend("mouse", 260, Pose.Hold, 1, holds: "marshmallow"),
                Pic(Torch, 560, -290, 190))),
        ([("mouse", "I'm small, but look at my shadow!")],
            Page(new Backdrop(Place.CampSite, Mood.Night),
                Scenic.Cut("M -620 400 Q -560 -440 0 -440 Q 560 -440 620 400 Z", 22, "#FFE3A0", "#FFB954").At(-220, 20),
                Scenic.Stroke("M -620 400 Q -560 -440 0 -440 Q 560 -440 620 400 M 0 -440 Q 420 -330 460 400 M 0 -440 Q -420 -330 -460 400", 20, "#D9792B").At(-220, 20),
                ShadowOf(Doing("mouse", Pose.Wave), -220, 30, 700),
                Friend("mouse", 460, Pose.Wave, 1.1f).Feels(Feeling.Proud),
                Pic(Torch, 720, -290, 190))));
}
