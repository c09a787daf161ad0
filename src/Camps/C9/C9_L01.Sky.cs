using static Kestova.Camps.Clouds;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// White clouds in a deep blue sky, beside what they look like, and ten sheep for Pip.
public sealed partial class C9_L01
{
    /// <summary>Makes the sky so deep that clouds shine in it.</summary>
    static Node Blue() => Box(0, 240, 2600, 900, 0, "#0F5FD0A0", "#0F5FD000");

    static Node Sky(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Hills), zoom, x, 40, [Blue(), .. with]);

    public Node V2()
    {
        static Node Kitchen(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Kitchen, Mood.Rain), zoom, 0, 40, with);
        (string Thing, string Colour, string Line, Node Page)[] pages =
        [
            ("🥦", "green", "Look at the broccoli! It looks like a tree for mice.", View(new(Place.Meadow), 1.5f, 0, 40, Pic("🥦", 0, -50, 640), Friend("mouse", -520, Pose.Wave, .8f), Friend("mouse", 520, Pose.Read, .8f))),
            ("🍌", "yellow", "A banana looks like a smile.", Kitchen(1.6f, Friend("fox", -330, Pose.Laugh, 1.05f), Table(380, Ground, 900, 170), Oval(380, 90, 600, 560, Color.White, "#D5E3F5"), Oval(380, 90, 490, 455, "#F2F7FF"), AsOne(Cut("M -320 -130 C -230 100 230 100 320 -130 L 270 -160 C 180 -30 -180 -30 -270 -160 Z", 18, "#FFE066", "#EDBB2C"), Oval(-305, 140, 60, 40, "#7A5438").Turned(35), Oval(305, 140, 60, 40, "#7A5438").Turned(-35)).At(380, -20).Sized(.66f), Pic("🫐", 280, 190, 130).Floating(), Pic("🫐", 480, 190, 130).Floating())),
            ("🍄", "red", "A mushroom looks like a small umbrella.", View(new(Place.Garden, Mood.Rain), 1.4f, 0, 40, Pic("🍄", -380, -100, 480), Friend("mouse", 430, Pose.PointUp, .75f), Pic("☂️", 340, 90, 360).Floating())),
            ("🍇", "purple", "Grapes look like a bunch of balloons.", Sky(1.2f, 0, [Pic("🍇", -430, -30, 500).Floating(), .. new[] { (330, 250), (490, 270), (650, 250), (410, 130), (570, 130), (490, 10) }.Select(at => Pic(Dyed("🎈", "#8A4FC9"), at.Item1, at.Item2, 260).Floating()), Friend("mouse", 490, Pose.Cheer, .75f, -400).Meant().Moves(490, -330, .3f, 2)])),
            ("🥕", "orange", "A carrot is pointed. It's a snowman's nose!", View(new(Place.Snow), 1.3f, 0, 40, Pic("⛄", 130, -60, 600), Oval(142, 46, 96, 50, "#F4F7FD"), Friend("fox", -430, Pose.Point, 1).FacingRight(), Cut("M 0 -34 L 210 14 L 0 34 Z", 20, "#FF9F43", "#EE7A1E").At(-190, 80).Moves(135, 50, .3f, .8f))),
            ("🫐", "blue", "Blueberries look like Mouse's footballs.", View(new(Place.Playground), 1.4f, 0, 40, Friend("mouse", -330, Pose.Kick, 1.1f, holds: "🫐").FacingRight(), Pic("🥅", 500, -130, 460))),
            ("🥐", "brown", "And this looks like the moon.", View(new(Place.Hills, Mood.Night), 1.3f, 0, 40, Pic("🥐", -60, -30, 480).Floating().Turned(70), Pic("🌜", 500, 90, 520).Floating(), Friend("fox", -600, Pose.PointUp, .95f).FacingRight())),
        ];
        Color[] colours = [Color.Green, Color.Yellow, Color.Red, Color.Purple, Color.Orange, Color.Blue, "#B07A4A"];
        var part = new C9_L01_V2
        {
            txt = [.. pages.Select(p => p.Line)],
            sound = Spoken(pages.Select(p => p.Line)),
            obj = [.. pages.Zip(SideBySide(7, 218), (p, x) => Group(p.Thing, 160 + x, 400, 206, 206, new Shape { Color = Color.White, Radius = 44, Shadow = 8 }, new Hop()))],
        };
        foreach (var (i, thing) in part.obj.Index())
            thing.With(
                Later("color", Group("", 0, 0, 206, 206,
                    Flat("paint", 0, 0, 206, 206, colours[i].Lighter(.45f), 44),
                    Text(pages[i].Colour, 46, 0, -76, 196, color: colours[i].Darker(.45f), weight: 800))),
                Pic(pages[i].Thing, 0, 22, 130),
                new C9_L01_V2_S2 { idx = i });
        return On(Place.Kitchen, Scene(part,
            Group("acts", 0, 0, 0, 0,
            [
                .. pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)),
                Later(Kitchen(1.2f, Friend("fox", -430, Pose.Eat, 1, holds: "🥐"), Friend("mouse", 330, Pose.Eat, 1, holds: "🥦"))),
            ]),
            Group("things", 0, 0, 0, 0, part.obj)));
    }

    public Node V4()
    {
        var scene = AllNamed();
        var part = scene.Get<NamedHere>()!;
        // The sheep itself carries the sign.
        var (gap, word) = (part.slotItemList[0]["gap"], part.slotItemList[0]["right"]);
        (gap.Position, gap.Zoom, word.Position, word.Zoom) = (new(190, -193), .62f, new(190, -193 - 370 * .62f), .62f);
        // The whale is larger than the stage, and the boat is a dot.
        foreach (var (i, seen) in part.targetObjs[2].Children.Take(2).ToArray().Index())
            seen.Add(View(new(Place.Sea), 1.5f, 0, 230,
                Flat("sea", 0, -250, 1990, 700, "#3D9BFF", 0), Pic("🐋", -60, 30, 1500).Floating().Bobs(0, i * 60, .2f), i == 0 ? null : Pic("💦", -260, 440, 300).Floating().Comes(.3f),
                Flat("wave", 0, -450, 1990, 360, "#3D9BFF", 0), Pic("⛵", 480, -250, 110).Floating().Bobs(0, 40, .1f)));
        return scene;
    }

    static Node AllNamed() => NameThem([Place.Meadow, Place.Classroom, Place.Sea, Place.Hills, new(Place.Hills, Mood.Evening)],
    [
        Taught("fluffy", "My slippers are fluffy, like this sheep."),
        Taught("pointed", "Ouch! It's very pointed."),
        Taught("huge", "A huge whale, and a very small boat."),
        Taught("strange", "Three eyes and one shoe? That's strange!"),
        Taught("look like", "Do I look like this cloud?"),
    ],
        AsOne(Pic("🐑", 0, 0, 260), Friend("mouse", 20, Pose.Sleep, .36f, 50), Pic("💤", 120, 150, 90).Comes(.5f)),
        AsOne(Pic("✏️", -95, -50, 200).Turned(180).Moves(-65, -30, .2f, .3f), Friend("mouse", 70, Pose.Jump, .5f, -130).Feels(Feeling.Scared), Pic("💥", -5, 10, 80).Comes(.5f).Leaves(1.6f)),
        AsOne(Pic("🐋", 20, 10, 290), Pic("⛵", -130, -70, 80)),
        AsOne(Pic(Strange, 0, 20, 280).Bobs(0, 50, .2f).Bobs(0, 50, 1)),
        AsOne(Pic(LikeARabbit, -80, 60, 210), Friend("rabbit", 90, Pose.Cheer, .42f, -112)));

    public Node V5()
    {
        (string Name, Sprite Picture)[] buttons = [("castle", "🏰"), ("snowman", "⛄"), ("rabbit", "🐇"), ("duck", "🦆"), ("ice cream", "🍦")];
        (string Line, string Hint, string Answer, string Reply)[] asked =
        [
            ("The rain is over. What a huge cloud! Who's swimming there?", "It has a flat beak.", "duck", "Yes, it looks like a duck. Quack!"),
            ("Maybe a cloud king lives here.", "It has pointed towers.", "castle", "Right! I can see the gate, too."),
            ("Fox wants to eat this one.", "It stands in a cone.", "ice cream", "Sorry, Fox. You can't eat the sky!"),
            ("Strange! This cloud is wearing a hat.", "It has a carrot for a nose.", "snowman", "A snowman in June!"),
            ("Oh, here's our first cloud again.", "It has long ears.", "rabbit", "Hello again, bunny!"),
            ("And what does the last one look like?", "", "", "It looks like a beautiful blue day!"),
        ];
        // The last one is an old friend.
        Sprite[] clouds = [LikeADuck, Like("three towers"), LikeAnIceCream, Like("two balls and a hat"), LikeARabbit];
        Node[][] real =
        [
            // It falls out of the sky, and is much larger than one thought.
            [Pic("scenery/pond", 230, -330, 1100).Floating(), Pic("🦆", 230, 500, 760).Floating().Moves(230, -60, .1f, .5f), Pic("💦", -230, -130, 260).Floating().Comes(.6f), Pic("💦", 690, -130, 260).Floating().Mirrored().Comes(.6f), Pic("🎵", 620, 330, 220).Floating().Comes(.7f)],
            [Pic("🏰", 200, 600, 900).Floating().Moves(200, 20, .1f, .5f), Friend("🤴", 700, Pose.Wave, 1).Comes(.7f)],
            [Pic("🍦", 60, 600, 900).Floating().Moves(60, 10, .1f, .5f), Friend("fox", 560, Pose.Cry, 1.2f)],
            [Pic("⛄", 130, 600, 820).Floating().Moves(130, -30, .1f, .5f), Pic("☀️", 690, 330, 380).Floating(), Pic("puddle", 130, -400, 760).Floating().Comes(.8f)],
            [AsOne(Pic("🐇", 200, -60, 760).Floating().Bobs(0, 130, .8f).Bobs(0, 130, 1.5f)).At(0, 700).Moves(0, 0, .1f, .5f)],
        ];
        var part = new C9_L01_V5
        {
            problems =
            [
                .. asked.Select(a => new Question
                {
                    _questionText = a.Line,
                    _questionAudio = Spoken(a.Line),
                    _extraQuestion = a.Hint,
                    _answer = a.Answer == "" ? "" : $"{Array.FindIndex(buttons, b => b.Name == a.Answer)}",
                    _wrongDescription = a.Reply,
                    _wrongAudio = Spoken(a.Reply),
                }),
            ],
        };
        var main = Group("Main", 0, 0, World.Width, World.Height,
            Sky(1.3f, 0),
            Named("mother", Friend("mum", -710, Pose.PointUp, .9f)),
            // Without a cloud there is time to lie in the grass.
            Later("blue", AsOne(Friend("mei", -60, Pose.Lie, 1, -330).Feels(Feeling.Happy), Friend("fox", 560, Pose.Lie, 1, -360).Feels(Feeling.Happy), Friend("rabbit", 330, Pose.Jump, .9f, -200), Pic("☀️", 640, 330, 330).Floating())),
            Group("Clouds", 0, 0, 0, 0,
            [
                new TurnsWithQuestions(),
                .. clouds.Zip(real, (c, thing) => (c, thing)).Select((seen, i) => Later(Group("cloud", 0, 0, 0, 0,
                    new CloudComesTrue(),
                    Named("cloud", Pic(seen.c, 900, 190, 500).Floating().Moves(200, 190, 0, 1.6f)),
                    Later("true", AsOne(seen.thing))))),
                Later(Group("away", 0, 0, 0, 0,
                    clouds.Select((c, i) => Pic(c, -500 + i * 260, 250, 260).Floating().Moves(1200, 330, .4f + (4 - i) * .3f, 1.6f)))),
            ]));
        main.Zoom = 1.04f;
        // What the cloud looks like stands on the meadow, too.
        Node[] things = [.. buttons.Select((b, i) => Group(b.Name, 0, -205, 460, 420, new Shape { Color = Color.Clear }, Pic(b.Picture, 0, 0, 420), WrongSign(160)).Calls(part.OnButtonClick, i))];
        return Scene(part,
            main,
            Later("Panel", AsOne(
                Panel("paper", 40, 458, 820, 100, Color.White),
                Named("textUI", Text("", 56, 40, 458, 780, weight: 800)),
                Group("Buttons", 0, 0, 0, 0, things),
                AsOne(new AFewAtATime { things = things, now = ["0,3,4", "2,1,0", "4,0,3", "3,4,1", "1,2,0", "0,1,2"], from = -280, step = 490 }))));
    }

    const string Twins = "two clouds with one face";

    static Sprite CloudOf(string word) => word switch
    {
        "cloud" => "☁️",
        "rain" => "🌧️",
        "umbrella" => "☂️",
        "huge" => Like("🐋"),
        "fluffy" => Like("🐑"),
        "pointed" => Pointed,
        "strange" => Strange,
        "look like" => Twins,
        "shadow" => PipsShadow,
        _ => "⭐",
    };

    // What the word means, as large as the sky, and one more of Pip's sheep.
    static Node Does(string word)
    {
        static Node Ram(float x, float y, float size) => Pic("🐑", x, y, size).Floating().Bobs(0, 70, .2f).Bobs(0, 70, 1);
        static Node Face(float x, float y) => AsOne(Oval(x - 60, y, 40, 54, Color.Ink), Oval(x + 60, y, 40, 54, Color.Ink), Oval(x, y - 70, 80, 40, "#E5677B"));
        return word switch
        {
            "cloud" => Sky(1.2f, 0, Pic("☁️", 60, 0, 1000).Floating(), Ram(60, 250, 430)),
            "rain" => View(new(Place.Hills, Mood.Rain), 1.3f, 0, 40, Pic("🌧️", 60, 300, 640).Floating(), Pic("rubber-boots", 60, -190, 500), Pic("💦", 60, 60, 260).Floating().Bobs(0, 60, .2f), Ram(-560, -230, 400)),
            "umbrella" => View(new(Place.Hills, Mood.Rain), 1.3f, 0, 40, Ram(60, -230, 430), Pic("☂️", 60, 90, 980).Floating()),
            "huge" => View(new(Place.Hills), 1.3f, 0, 40, Friend("🐘", 160, Pose.Stand, 2.1f, -430), Ram(-600, -290, 250)),
            "fluffy" => View(new(Place.Meadow), 1.4f, 0, 40, Pic("🐑", 60, -110, 820), Pic("cat sleeps", 80, 240, 480).Floating(), Pic("💤", 430, 400, 200).Floating().Comes(.4f)),
            "pointed" => View(new(Place.Meadow), 1.4f, 0, 40, Pic("🌵", -130, -100, 640), Pic("🎈", 760, 330, 430).Floating().Moves(110, 130, .1f, .6f).Leaves(.7f), Pic("💥", 110, 130, 560).Floating().Comes(.7f), Ram(600, -230, 380)),
            "strange" => View(new(Place.Street), 1.3f, 0, 40, Box(90, -280, 110, 260, 50, "#D9A066", "#B97B4B"), Pic("🐕", 60, -60, 820), Pic("👔", -140, -110, 260).Floating(), Ram(660, -270, 330)),
            "look like" => View(new(Place.Playground), 1.4f, 0, 40, Friend("pip", -280, Pose.Cheer, 1.5f, -430), Friend("pip", 330, Pose.Cheer, 1.5f, -430)),
            "shadow" => View(new(Place.Hills, Mood.Evening), 1.3f, 0, 40, Flat("wall", 250, 60, 1200, 1100, "#F4D3A8", 0), ShadowOf(Doing("pip", Pose.Cheer), 980).At(280, 10), Friend("pip", -520, Pose.Cheer, 1.1f, -420)),
            _ => Sky(1.2f, 0, AsOne(Oval(-330, 30, 560, 560, "#F0555A", "#C2303C"), Face(-330, 60)).Bobs(0, 70, .1f).Bobs(0, 70, .9f), AsOne(ShapeOf("triangle", 360, 40, 620, "#4C9BEF"), Face(360, -40)).Bobs(0, 70, .5f).Bobs(0, 70, 1.3f)),
        };
    }

    static Node Flock(int sheep) => AsOne(Enumerable.Range(0, sheep).Select(i => Pic("🐑", At(i).X, At(i).Y, 190)));

    static Vector2 At(int sheep) => new(-610 + sheep * 145, -290);

    public Node V9()
    {
        (string Line, string Answer, string[] Three)[] asked =
        [
            ("It floats in the sky, and it's white or grey.", "cloud", ["umbrella", "cloud", "shape"]),
            ("It falls from above and fills your boots.", "rain", ["rain", "fluffy", "shadow"]),
            ("Hold it up, and you stay dry.", "umbrella", ["pointed", "huge", "umbrella"]),
            ("An elephant isn't just big. What is he?", "huge", ["fluffy", "huge", "rain"]),
            ("A kitten feels like this when you stroke it.", "fluffy", ["fluffy", "strange", "pointed"]),
            ("Careful! A needle is like this at one end.", "pointed", ["huge", "umbrella", "pointed"]),
            ("A dog with five legs and a tie? That's …", "strange", ["shape", "strange", "fluffy"]),
            ("Twins have the same face. They … each other.", "look like", ["look like", "rain", "huge"]),
            ("It's dark, and it follows you in the sun.", "shadow", ["pointed", "shape", "shadow"]),
            ("A circle is one, and a triangle is one, too.", "shape", ["shape", "look like", "rain"]),
        ];
        var quiz = AskOnPages(Place.Hills, "pip", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, Sky(1.1f + i % 3 * .03f, i % 2 * 40,
        [
            Friend("pip", -785, Pose.PointUp, .7f).FacingRight(),
            Flock(i),
            .. a.Three.Zip(new float[] { -500, 60, 620 }, (word, x) => Spot(word, x, 150, 540, 560,
                AsOne(Pic(CloudOf(word), x, 200, 490).Floating(), Sign(word, x, -80, 72)),
                [])),
        ])).Then(Does(a.Answer)))]);
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, View(new(Place.Hills, Mood.Night), 1.2f, 0, 40,
        [
            .. Enumerable.Range(0, 10).Select(i => Pic("🐑", -160 + i % 5 * 230, -60 - i / 5 * 190, 250).Floating().Bobs(0, 90, .2f + i * .25f)),
            Friend("pip", -620, Pose.Sleep, 1),
            Pic("💤", -480, 210, 170).Floating(),
        ])).Ends("mei", "Ten sheep! And Pip is asleep.");
    }
}
