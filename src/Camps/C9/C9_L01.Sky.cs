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
        static Node Kitchen(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Kitchen, Mood.Rain), zoom, x, 40, with);
        return TalkInPictures(
            Kitchen(1.2f, 0, Friend("fox", -430, Pose.Eat, 1.1f, holds: "🥐"), Friend("mouse", 330, Pose.Eat, 1.1f, holds: "🥦")),
            ("fox", "Broccoli looks like a tree for mice.", View(new(Place.Meadow), 1.5f, 0, 40, Pic("🥦", 0, 30, 800), Friend("mouse", -560, Pose.Wave, .8f), Friend("mouse", 560, Pose.Read, .8f))),
            ("fox happy", "A banana looks like a smile.", Kitchen(1.6f, 100, Friend("fox", -330, Pose.Laugh, 1.3f), Pic("🍌", 400, 0, 560).Floating().Turned(-45), Oval(290, 250, 70, 100, Color.Ink), Oval(510, 250, 70, 100, Color.Ink))),
            ("fox", "A mushroom looks like a small umbrella.", View(new(Place.Garden, Mood.Rain), 1.4f, 0, 40, Pic("🍄", -330, -60, 560), Friend("mouse", 330, Pose.PointUp, .95f), Pic("☂️", 212, 210, 430).Floating())),
            ("fox", "Grapes look like a bunch of balloons.", Sky(1.2f, 0, Pic("🍇", -430, 60, 560).Floating(), Pic("🎈", 330, 230, 260).Floating(), Pic("🎈", 480, 300, 260).Floating(), Pic("🎈", 630, 230, 260).Floating(), Friend("mouse", 480, Pose.Cheer, .8f, -280).Meant().Moves(480, -180, .3f, 2))),
            ("fox", "A carrot is pointed. It's a snowman's nose!", View(new(Place.Snow), 1.3f, 0, 40, Pic("⛄", 130, -20, 760), Friend("fox", -500, Pose.Hold, 1.2f, holds: "🥕"))),
            ("fox laughs", "Blueberries look like Mouse's footballs.", View(new(Place.Playground), 1.4f, 0, 40, Friend("mouse", -330, Pose.Kick, 1.3f, holds: "🫐").FacingRight(), Pic("🥅", 560, -110, 520))),
            ("fox", "And this looks like the moon.", View(new(Place.Hills, Mood.Night), 1.3f, 0, 40, Pic("🥐", 60, 160, 560).Floating().Turned(70), Friend("fox", -560, Pose.PointUp, 1).FacingRight())));
    }

    public Node V4() => NameThem(
    [
        Taught("fluffy", "My slippers are fluffy, like this sheep."),
        Taught("pointed", "Ouch! It's very pointed."),
        Taught("huge", "A huge whale, and a very small boat."),
        Taught("strange", "Three eyes and one shoe? That's strange!"),
        Taught("look like", "Do I look like this cloud?"),
    ], tells: true, housed: false).OnceNamed(
        AsOne(Landscape(new(Place.Hills), 1.3f, 0, 130), Plank(0, 20, 1920, 40)),
        AsOne(Pic("🐑", 0, 0, 260), Friend("mouse", 20, Pose.Sleep, .36f, 50), Pic("💤", 120, 150, 90).Comes(.5f)),
        AsOne(Pic("🎈", 80, 110, 170).Leaves(.6f), Pic("💥", 80, 130, 190).Comes(.6f).Leaves(1.6f), Pic("✏️", -60, -20, 210).Turned(180).Moves(-10, 20, .2f, .4f)),
        AsOne(Pic("🐋", 20, 10, 290), Pic("⛵", -130, -70, 80)),
        AsOne(Pic(Strange, 0, 20, 280).Bobs(0, 50, .2f).Bobs(0, 50, 1)),
        AsOne(Pic(LikeARabbit, -80, 60, 210), Friend("rabbit", 90, Pose.Cheer, .42f, -112)));

    // What the cloud looks like stands on the meadow, too.
    static Node Real(string what, float x) => what switch
    {
        "duck" => Friend("🦆", x, Pose.Stand, .8f, -330),
        "rabbit" => Friend("🐇", x, Pose.Stand, .8f, -330),
        "ice cream" => Pic("🍦", x, -180, 320),
        "snowman" => Pic("⛄", x, -180, 330),
        _ => Pic("🏰", x, -180, 340),
    };

    static QuestionPage Seen(float zoom, Sprite cloud, string line, string answer, string reply, params string[] three)
    {
        var above = Pic(cloud, 60, 220, 500).Floating();
        return new(line, answer, Sky(zoom, 0,
        [
            above,
            .. three.Zip(new float[] { -560, 60, 680 }, (what, x) => Spot(what, x, -190, 420, 330, Real(what, x), what == answer ? [new Instead { of = above }, Pic(cloud, 60, 220, 500).Floating().Moves(x, 220, .1f, .8f), Real(what, x).Bobs(0, 60, .9f)] : [])),
        ]), reply);
    }

    public Node V5() => AskOnPages(Place.Garden, "mum",
        Seen(1.2f, Like("🦆"), "The rain is over. What a huge cloud! Who's swimming there?", "duck", "Yes, it looks like a duck. Quack!", "castle", "duck", "snowman"),
        Seen(1.3f, Like("🏰"), "Maybe a cloud king lives here.", "castle", "Right! I can see the gate, too.", "ice cream", "rabbit", "castle"),
        Seen(1.2f, Like("🍦"), "Fox wants to eat this one.", "ice cream", "Sorry, Fox. You can't eat the sky!", "ice cream", "castle", "duck"),
        Seen(1.4f, Like("⛄"), "Strange! This cloud is wearing a hat.", "snowman", "A snowman in June!", "rabbit", "snowman", "ice cream"),
        Seen(1.2f, LikeARabbit, "Oh, here's our first cloud again.", "rabbit", "Hello again, bunny!", "duck", "castle", "rabbit"));

    static Sprite CloudOf(string word) => word switch
    {
        "cloud" => "☁️",
        "rain" => "🌧️",
        "umbrella" => Like("☂️"),
        "huge" => Like("🐋"),
        "fluffy" => Like("🐑"),
        "pointed" => Like("🗼"),
        "strange" => Strange,
        "look like" => Like("👯"),
        "shadow" => Like("👤", isDark: true),
        _ => Like("⭐"),
    };

    static Node Flock(int sheep) => AsOne(Enumerable.Range(0, sheep).Select(i => Pic("🐑", At(i).X, At(i).Y, 190)));

    static Vector2 At(int sheep) => new(-610 + sheep * 145, -270 + sheep % 2 * 40);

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
        // One more of Pip's sheep jumps out of each cloud that is found.
        var quiz = AskOnPages(Place.Hills, "pip", [.. asked.Select((a, i) => new QuestionPage(a.Line, a.Answer, Sky(1.2f + i % 3 * .1f, i % 2 * 120,
        [
            Friend("pip", -800, Pose.PointUp, .8f).FacingRight(),
            Flock(i),
            .. a.Three.Zip(new float[] { -500, 60, 620 }, (word, x) => Spot(word, x, 170, 500, 480,
                AsOne(Pic(CloudOf(word), x, 210, 400).Floating(), Text(word, 84, x, -30, 540, color: Color.White, weight: 800)),
                word != a.Answer ? [] : [AsOne(Pic(CloudOf(word), x, 210, 400).Floating().Bobs(0, 40, .1f), Text(word, 84, x, -30, 540, color: Color.White, weight: 800)), Pic("🐑", x, 190, 190).Floating().Moves((x + At(i).X) / 2, 330, .2f, .4f).Moves(At(i).X, At(i).Y, .6f, .4f)])),
        ])))]);
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, View(new(Place.Hills, Mood.Night), 1.2f, 0, 40,
        [
            .. Enumerable.Range(0, 10).Select(i => Pic("🐑", -160 + i % 5 * 230, -60 - i / 5 * 190, 250).Floating().Bobs(0, 90, .2f + i * .25f)),
            Friend("pip", -620, Pose.Sleep, 1),
            Pic("💤", -480, 210, 170).Floating(),
        ])).Ends("mei", "Ten sheep! And Pip is asleep.");
    }
}
