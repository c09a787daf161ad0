using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everyone comes to Pip's party with a mask. Who is who?</summary>
public sealed class C2_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The dress-up box", "🎭");

    public override Place[] Places =>
    [
        Place.Party,
        Place.Bedroom,
        Place.Theatre,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Theatre,
        Place.Garden,
        Place.Party,
    ];

    public override string[] Hosts => ["pip", "rabbit", "mei", "zarir", "mouse", "owl", "panda", "fox"];

    const string Party = "party table", Mask = "party mask";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Party, () =>
        [
            Pic("🎈", -190, 150, 260),
            Pic("🎈", 190, 170, 260),
            Pic("🎂", 0, 10, 330),
            Box(0, -170, 560, 60, 26, "#FF8FB8", "#E0608F"),
            Box(-200, -240, 44, 110, 14, "#C98E5C"),
            Box(200, -240, 44, 110, 14, "#C98E5C"),
        ]);
        Sprite.Paint(Mask, 512, canvas =>
        {
            // Eyes look out of its two holes.
            const string outline = "M 30 210 Q 140 120 256 190 Q 372 120 482 210 Q 506 370 392 396 Q 300 404 256 326 Q 212 404 120 396 Q 6 370 30 210 Z";
            const string holes = "M 92 282 a 62 46 0 1 0 124 0 a 62 46 0 1 0 -124 0 Z M 296 282 a 62 46 0 1 0 124 0 a 62 46 0 1 0 -124 0 Z";
            Drawn.Line(canvas, "M 256 190 Q 210 90 150 40", "#FF7FA8", 54);
            Drawn.Line(canvas, "M 256 190 Q 300 90 362 40", "#3DB8FF", 54);
            Drawn.Line(canvas, "M 256 190 V 26", "#FFC93C", 54);
            Drawn.Fill(canvas, $"{outline} {holes}", "#B67BFF", "#7A3FD6");
            Drawn.Line(canvas, outline, "#FFD23F", 14);
            Drawn.Line(canvas, holes, "#FFD23F", 12);
        });
        Sprite.Paint(WithBowOn, 1024, canvas => InTheMirror(canvas, Doing("pip", Pose.Stand), "🎀"));
        Sprite.Paint(WithoutBow, 1024, canvas => InTheMirror(canvas, Doing("pip", Pose.Head)));
        Sprite.Paint(Again, 1024, canvas => InTheMirror(canvas, Doing("pip", Pose.Stand)));
    }

    const string WithBowOn = "mirror-with-bow", WithoutBow = "mirror-without-bow", Again = "mirror-again";

    /// <summary>Whoever stands before the mirror looks out of it.</summary>
    static void InTheMirror(SkiaSharp.SKCanvas canvas, Sprite friend, Sprite? hat = null)
    {
        canvas.Scale(2);
        Drawn.Put(canvas, "🪞", 0, 0, 512);
        canvas.ClipRoundRect(new(new(146, 62, 366, 450), 110, 194), antialias: true);
        canvas.Scale(-1, 1, 256, 0);
        Drawn.Put(canvas, friend, 86, 110, 340);
        if (hat is not null) Drawn.Put(canvas, hat, 206, 70, 100);
    }

    /// <summary>Somebody behind a mask. After so many seconds it falls off.</summary>
    static Node Masked(Node friend, Sprite mask, float falls = 0, float size = .56f)
    {
        var face = Pic(mask, 0, friend.Height * .235f, friend.Height * size);
        friend.Add(face);
        if (falls > 0) face
            .Moves(friend.Height * .5f, friend.Height * -.36f, falls, .7f)
            .Grows(.6f, falls, .7f)
            .Turns(-200, falls, .7f)
            .Sounds("fx:pop", falls);
        return friend;
    }

    /// <summary>Something on somebody, measured in their height from the middle: glasses, a tie, a bow.</summary>
    static Node Has(Node friend, Sprite thing, float y, float size, float at = 0, float slips = 0)
    {
        var worn = Pic(thing, 0, friend.Height * y, friend.Height * size);
        if (at > 0) worn.Comes(at);
        if (slips > 0) worn.Moves(0, friend.Height * (y - slips), at + .6f, .4f);
        friend.Add(worn);
        return friend;
    }

    static Node WithGlasses(Node owl, float at = 0) => Has(owl, "round glasses", .25f, .42f, at, at > 0 ? .09f : 0);

    static Node WithTie(Node bear, float at = 0) => Has(bear, "tie", -.17f, .44f, at);

    static Node WithBow(Node mouse, float at = 0) => Has(mouse, "🎀", .47f, .4f, at);

    public Node V1() => Story(
        ([("pip", "Welcome to my party! Everyone has a mask."), ("pip", "Who is who?")],
            Page(Place.Party,
                Masked(Friend("bear", 1250).Walks(-330), "🤖"),
                Masked(Friend("rabbit", 1450).Walks(130), "head of a frog"),
                Masked(Friend("fox", 1650).Walks(560), "🤡"),
                Friend("pip", -740, Pose.Wave).Does(Pose.Shoulders, 4))),
        ([("pip", "A robot? It's very big!"), ("bear", "It's me, Bear!")],
            Page(Place.LivingRoom,
                Friend("pip", -560, Pose.Think, 1.1f).Feels(Feeling.Surprised).Does(Pose.Clap, 3.2f),
                Masked(Friend("bear", 260, Pose.Wave, 1.2f), "🤖", 2.4f))),
        ([("pip", "A frog? It has two long ears!"), ("rabbit", "It's me, Rabbit!")],
            Page(Place.Bedroom,
                Friend("pip", -560, Pose.Point, 1.1f).Does(Pose.Clap, 3.4f),
                Masked(Friend("rabbit", 260, Pose.Wave, 1.35f), "head of a frog", 2.6f, .38f).Bobs(0, 90, .4f).Bobs(0, 90, 1.2f))),
        ([("fox", "Ha, ha, ha! I'm a clown!"), ("pip", "You have a long orange tail. It's Fox!")],
            Page(Place.Garden,
                Friend("pip", -560, Pose.Think, 1.1f).Does(Pose.Point, 2.4f).Feels(Feeling.Laughs, 2.8f),
                // He bows, and his tail sweeps the cake off its table.
                Group("table", 640, Ground, 0, 0, Table(0, 0, 300, 210)).Bobs(0, 24, 1.5f, .2f),
                Pic("🎂", 640, -40, 230).Moves(740, 190, 1.5f, .35f).Moves(820, -215, 1.85f, .35f).Turns(-180, 1.5f, .7f).Sounds("fx:splash", 2.1f),
                Masked(Friend("fox", 260, Pose.Cheer, 1.2f), "🤡").Turns(22, .8f, .5f).Turns(0, 2.2f, .4f))),
        ([("fox surprised", "Oh no, my tail! Yes, it's me!"), ("pip", "Let's dance!")],
            Page(Place.Garden,
                new Confetti(),
                Friend("bear", -760, Pose.Dance, .9f),
                Friend("pip", -380, Pose.Dance),
                Masked(Friend("fox", 60, Pose.Head, 1.15f).Does(Pose.Dance, 3), "🤡", .6f),
                Friend("rabbit", 640, Pose.Dance))));

    // It flies out of the box, and somebody wears it.
    static Node Unpacked(Sprite thing, string word, Node friend) => Page(Place.Bedroom,
        Pill("light", 330, 270, 460, 460, Color.White.Fade(.75f)).Comes(.5f).Leaves(1.4f),
        Pic(thing, 330, -60, 180).Moves(330, 270, .1f, .5f).Grows(2.2f, .1f, .5f).Sounds("fx:whoosh", .1f).Leaves(1.4f),
        Pic("open chest", 330, -90, 600),
        Text(word, 96, 330, -185, 420, 150, "#FFF3D6", weight: 800).Comes(1.5f),
        // Heads that dance slip out of their masks.
        friend.Does(Pose.Cheer, 1.6f));

    static Node Waits(string who, float size) => Friend(who, -520, Pose.Point, size);

    public Node V2() => Story(
        ("Look in the dress-up box! I have a mask.", Unpacked(Mask, "mask", Has(Waits("rabbit", 1.2f), Mask, .2f, .44f, 1.4f))),
        ("I have glasses for Owl.", Unpacked("round glasses", "glasses", WithGlasses(Waits("owl", 1.2f), 1.4f))),
        ("And a tie! Do you like the tie, Bear?", Unpacked("tie", "tie", WithTie(Waits("bear", 1.1f), 1.4f))),
        ("I have a red bow. It's for Mouse.", Unpacked("🎀", "bow", WithBow(Waits("mouse", 1.3f), 1.4f))),
        ("Ha, ha! Who is this? It's a clown!", Unpacked("🤡", "clown", Has(Waits("panda", 1.1f), "🤡", .235f, .56f, 1.4f))),
        ("We have everything. It's party time!",
            Page(Place.Bedroom,
                new Confetti(),
                WithTie(Friend("bear", -760, Pose.Dance, .95f)),
                Has(Friend("rabbit", -390, Pose.Cheer), Mask, .2f, .44f),
                Big(Party, 30, -130, 440),
                WithGlasses(Friend("owl", 430, Pose.Dance)),
                WithBow(Friend("mouse", 760, Pose.Dance, 1.1f)))));

    public Node V3() => Song("mei", "rag",
        ("A mask for you, a mask for me,",
            Page(Place.Theatre,
                Masked(Friend("fox", -420, Pose.Dance, 1.1f), "🤖"),
                Masked(Friend("panda", 420, Pose.Dance, 1.1f), "head of a frog"))),
        ("Who is who? One, two, three!",
            Page(Place.Theatre,
                Masked(Friend("fox", -420, Pose.Think, 1.1f), "🤖", 1.6f),
                Masked(Friend("panda", 420, Pose.Think, 1.1f), "head of a frog", 2.2f))),
        ("A tie, a bow, a big red nose,",
            Page(Place.Garden,
                WithTie(Friend("bear", -560, Pose.Dance, 1.05f)),
                WithBow(Friend("mouse", 0, Pose.Dance, 1.3f)),
                Friend("🤡", 560, Pose.Dance, 1.1f))),
        ("Dance, little clown, on your toes!",
            Page(Place.Garden,
                new Confetti(),
                Friend("mei", -600, Pose.Dance),
                Masked(Friend("mouse", 0, Pose.Dance, 1.5f), "🤡"),
                Friend("jun", 600, Pose.Dance))));

    public Node V4() => Dialogue(
        ("zarir proud", "Hello, Pip! Do you like my tie?", $"{WithBowOn} at 170 -80 size 1.7, tie at -585 -205 size .95, 🎀 at 585 165 size .5"),
        ("pip happy claps", "Yes, I do! But it's very long!", "zarir falls, tie at -560 -190 turns 50"),
        ("zarir happy sitontheground", "And I like your red bow!", "tie at -575 -230 turns 12"),
        ("pip surprised head", "What bow? I don't have a bow!", $"🎀 becomes 🦋 at 500 340 size .7, {WithBowOn} becomes {WithoutBow}, zarir surprised"),
        ("pip happy points", "And now, Zarir, take off your mask!", $"🎀 at 0 380, {WithBowOn} becomes {Again}, tie at -575 -205 turns 0, zarir stands surprised"),
        ("zarir laughs", "I can't, Pip! It's my face!", "🎀 at -500 270 size .5, pip shy"));

    // Somebody has hidden everything in the bedroom. In the end the light shows how silly it looks.
    public Node V5()
    {
        var scene = Hidden();
        // The moon is bright tonight.
        scene.Child("darkness")?.Hide();
        return scene;
    }

    // It looks out of the mask, to the left and to the right.
    static Node[] Eye(float x) =>
    [
        Pill("eye", x, -16, 62, 50, Color.White),
        Pill("pupil", x, -16, 30, 30, Color.Ink).Moves(x - 14, -16, .3f, .2f).Moves(x + 14, -16, .9f, .3f),
    ];

    static Node Hidden() => By(new LightAtTheEnd(), () => SearchWithTorch(
    [
        new("mask", Mask, "Here is the mask!", "Oh, it's dark! The mask is on the floor."),
        new("glasses", "round glasses", "Here are the glasses!", "Owl can't see! Teddy has the glasses."),
        new("tie", "tie", "Here is the tie!", "It's long, and it's on the light. Find the tie."),
        new("bow", "🎀", "Here is the bow!", "It's on the cat's head. Find the bow."),
        new("clown", "🤡", "Here is the clown!", "Ha, ha, ha! Who is in my bed? A clown!"),
        new("hat", "🎩", "Here is the hat!", "It's tall, and it's at the window. Find the hat."),
    ], Place.Bedroom))
        .InTheLight(
            ("mask", AsOne([.. Eye(-61), .. Eye(61)])),
            ("glasses", Pic("📖", 0, -190, 260).Comes(.2f)),
            ("tie", Pic("🐒", 0, -135, 170).Comes(.1f).Turns(20, .4f, .3f).Turns(-20, .8f, .4f).Turns(0, 1.3f, .3f)),
            ("bow", Pic("🦋", 0, 60, 190).Moves(330, 160, .2f, .8f)),
            ("clown", Pic("🎈", -150, 60, 260).Comes(.1f).Moves(-150, 240, .4f, .9f)),
            ("hat", AsOne(Pic("🐰", 0, 20, 190).Moves(0, 200, .1f, .4f), Pic("🎩", 0, 0, 308))))
        .Placed(
            ("mask", -660, -285, 210),
            ("glasses", -250, -120, 190),
            ("tie", 170, 150, 270),
            ("bow", 85, -140, 150),
            ("clown", 838, -55, 170),
            ("hat", -540, 110, 190))
        .Lying(Group("bedroom things", 0, 0, 0, 0,
            Pic("🧸", -250, -180, 380),
            Pic("soft light", 170, 200, 520),
            Box(170, 470, 12, 180, 6, "#5B4A78"),
            Furniture("hanging lamp", 170, 216, 1.9f, "#FFB86B"),
            Pic("sleeping-cat", 150, -235, 300)));

    // Owl wears what is spelled.
    public Node V6()
    {
        var quiz = new C2_L17_V6 { clothes = ["🎩", "🧢", "🎀"] };
        var scene = By(quiz, () => TapTheLetter([new("hat", "🎩", "", ""), new("cap", "🧢", "", ""), new("bow", "🎀", "", "")], wholeWord: true));
        // The first word can be copied; the others are only heard.
        foreach (var (question, word) in quiz.problems.Skip(1).Zip(["Cap", "Bow"]))
            (question._questionText, question._questionAudio) = ("Listen, and spell it!", Spoken($"{word}! Listen, and spell it! {word}."));
        foreach (var panel in scene.Children.Where(c => c.Name == "panel")) panel["back"].Add(new Surface { Material = Material.Cloth });
        quiz.owl = scene.Children.First(c => c.Get<Actor>() is not null);
        return scene;
    }

    // A friend comes in with it, all wrong, and the others laugh.
    static Node Shows(Node friend, Pose then = Pose.Dance) => Page(Place.Garden,
        Friend("mei", 480, Pose.Point).Does(Pose.Laugh, 1.2f),
        Friend("jun", 780, Pose.Think).Does(Pose.Laugh, 1.5f),
        friend.Moves(-180, Ground, 0, 1).Wobbles(10, 1.2f).Does(then, 1.9f));

    static Node Enters(string who, float size) => Friend(who, -860, Pose.Stand, size);

    public Node V7()
    {
        const string line = "Ha, ha! Let's dance!";
        var dancers = Later("dancers", AsOne(
            Has(Friend("panda", -670, Pose.Clap, .8f), Mask, .2f, .44f),
            Has(Friend("rabbit", -335, Pose.Dance, .8f), "tie", -.27f, .62f),
            Friend("bear", 0, Pose.Dance, .75f).Wears("🎀", 0),
            Friend("🤡", 335, Pose.Dance, .75f),
            Has(Friend("mouse", 670, Pose.Dance, 1), "🎩", .06f, .94f)));
        var scene = By(new C2_L17_V7 { dancers = dancers, danceStr = line, danceClip = Spoken(line, "panda") }, Parade);
        scene.Add(dancers);
        return scene;
    }

    static Node Parade() => Shadows(
    [
        new("mask", Mask, "I have a mask.", ""),
        new("tie", "tie", "Do you like my tie?", ""),
        new("bow", "🎀", "It's a red bow.", ""),
        new("clown", "🤡", "It's a clown!", ""),
        new("hat", "🎩", "I have a black hat.", ""),
    ],
    riddles:
    [
        "I can't see your face! Where is its shadow?",
        "It's very long! Where is its shadow?",
        "It's red, like a butterfly. Where is its shadow?",
        "Ha, ha! Who is funny? Where is his shadow?",
        "It's black and tall. Where is its shadow?",
    ]).ToldOn(
        // On his face, down to the feet, on his head, all over his head, and over all of her.
        Shows(Has(Enters("panda", 1.2f), Mask, .2f, .44f), Pose.Clap),
        Shows(Has(Enters("rabbit", 1.3f), "tie", -.27f, .62f)),
        Shows(Enters("bear", 1.15f).Wears("🎀", 0)),
        Page(Place.Garden,
            Friend("mei", 480, Pose.Clap),
            Friend("jun", 780, Pose.Clap),
            Friend("🤡", -860, Pose.Cheer, 1.15f).Moves(-180, Ground, 0, 1).Does(Pose.Fall, 1.3f).Does(Pose.Dance, 2.6f)),
        Shows(Has(Enters("mouse", 1.5f), "🎩", .06f, .94f))).ToldBy("panda", "rabbit", "bear", "mei", "mouse").WithoutCards(
        [
            // The garden's curtain hangs on a rope.
            Box(0, 405, World.Width, 10, 4, "#B5754A"),
            .. SideBySide(5, 335).Select((x, i) => Group("cloth", x, 235, 330, 350, new Shape { Touchable = false }, new Surface { Material = Material.Cloth, Kind = i })),
            .. SideBySide(6, 335).Select(x => Box(x, 405, 24, 60, 8, "#E0A36B", "#B5754A")),
        ]);

    public Node V8()
    {
        const string line = "Let's clean up! And then we have cake!";
        var scene = StagedIn(Staging.Balloons, () => FindSeveral(new C2_L17_V8 { startStr = line, startClip = Spoken(line) },
            [
                ("mask", Mask), ("hat", "🎩"), ("clown", "🤡"), ("tie", "tie"), ("party", Party),
                ("bow", "🎀"), ("cap", "🧢"), ("glasses", "round glasses"), ("fox", Doing("fox", Pose.Wave)), ("box", "📦"),
            ],
            ("Two holes for my eyes! What is it?", "mask"),
            ("Zarir has a long one. Careful, Pip!", "tie"),
            ("He has a big red nose. Ha, ha!", "clown"),
            ("Is it a butterfly? No, it can't fly!", "bow"),
            ("It's blue. The sun can't see me now!", "cap"),
            ("Now Owl can read. What are they?", "glasses"),
            ("It's tall and black. Is it the king's?", "hat"),
            ("Cake and balloons! Where is the party?", "party"),
            ("Look at the long orange tail! It's …", "fox"),
            ("Put everything in! Close it!", "box")));
        foreach (var balloon in scene.Get<CardQuizPart>()!.cardTransList)
        {
            // Scenery is drawn once; a string that goes can't stay in it.
            var cord = balloon.Parent!["scenery"][0];
            balloon.Parent.Add(cord, 1);
            balloon.Zoom = .88f;
            balloon["right"].Add(new FliesAway { Cord = cord });
        }
        return Closing(scene, Grows.Cake).Ends("pip", "Thank you for the party! Blow, Fox, blow!");
    }
}
