using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever hears the owl jumps into Bear's sleeping bag, until there are ten in it.
public sealed partial class C7_L11
{
    /// <summary>A burning log, and the sparks that jump out of it.</summary>
    static Node Glowing(float x, float y, float size) => AsOne(
    [
        Pic("🪵", x, y, size).Floating(), Pic("🔥", x, y + size * .42f, size * .72f).Floating(),
        .. new[] { (-150, 180, 30), (-90, 290, 22), (-30, 170, 36), (20, 340, 24), (60, 240, 30), (130, 190, 26), (170, 310, 20), (-180, 330, 16), (95, 380, 16) }
            .Select(dot => Oval(x + dot.Item1 * size / 400, y + dot.Item2 * size / 400, dot.Item3 * size / 400, dot.Item3 * size / 400, "#FFE27A", "#FF7A2B")),
    ]);

    static readonly Sprite[] guests = ["🐻", "🦊", "🐼", "🐭", "🐰", "🐤", "🦝", "🐸", "🐱", "🐶"];

    // They pile up: four, three, two, and one on top.
    static Vector2 Head(int guest) => guest switch
    {
        < 4 => new(-880 + guest * 116, -160),
        < 7 => new(-822 + (guest - 4) * 116, -52),
        < 9 => new(-764 + (guest - 7) * 116, 56),
        _ => new(-706, 164),
    };

    static Node Bag(int all, bool jumps = false) => AsOne(
    [
        .. Enumerable.Range(0, all).Reverse().Select(i => jumps && i == all - 1
            ? Pic(guests[i], -330, 240, 140).Floating().Moves((Head(i).X - 330) / 2, 380, .2f, .3f).Moves(Head(i).X, Head(i).Y, .5f, .3f)
            : Pic(guests[i], Head(i).X, Head(i).Y, 140).Floating()),
        Box(-706, -285, 500, 130, 56, "#5B9BF5", "#2F62BD"),
        .. SideBySide(5, 90).Select(at => Box(-706 + at, -300, 10, 80, 5, "#3D7BE0", "#2A57A8")),
        Box(-706, -232, 480, 46, 23, "#FFC56B", "#F09A35"),
    ]);

    static Node Look(string what, float x) => what switch
    {
        "campfire" => Campfire(x, 430),
        "sausage" => Pic(Sausage, x, -130, 450),
        "marshmallow" => AsOne(Log(x, 360), Pic(Marshmallow, x, -120, 300).Floating()),
        "noise" => AsOne(InTheDark("bush", x, -150, 430).Wobbles(4, .2f), Group("waves", x, -60, 0, 0, Wave(170), Wave(230))),
        "spark" => Glowing(x, -250, 330),
        "shooting star" => Pic(Star, x, 190, 330).Floating(),
        "torch" => Pic("🔦", x, -180, 330),
        "tent" => Pic("⛺", x, -110, 470),
        "rope" => Pic("🪢", x, -180, 330),
        _ => AsOne(Pic("🪵", x - 90, -240, 270), Pic("🪵", x + 100, -240, 270), Pic("🪵", x, -110, 270).Floating()),
    };

    static IEnumerable<Node> Plays(string what, float x) => what switch
    {
        "campfire" => [Campfire(x, 430).Grows(1.15f, 0, .4f), Friend("mouse", x - 230, Pose.Dance, .5f), Friend("mouse", x + 230, Pose.Dance, .5f)],
        "sausage" => [Friend("fox", x - 70, Pose.Shoulders, .95f).Feels(Feeling.Surprised), Friend("🐕", x + 170, Pose.Laugh, .75f), Pic("sausage", x + 130, -40, 170).Floating()],
        "marshmallow" => [Friend("owl", x, Pose.Eat, .95f, holds: Marshmallow).Feels(Feeling.Yummy), Log(x + 240, 260)],
        "noise" => [InTheDark("bush", x + 60, -150, 430), Friend("🦔", x - 60, Pose.Sleep, .8f), Pic("💤", x + 60, 130, 210).Floating()],
        "spark" => [Glowing(x, -250, 330), .. new[] { -90, 0, 100 }.Select((at, i) => Oval(x + at, -60, 34, 34, "#FFE27A", "#FF7A2B").Moves(x + at * 2, 420, .1f * i, 1))],
        "shooting star" => [Pic(Star, x, 190, 330).Floating().Moves(x - 260, 430, 0, .01f).Moves(x + 30, 330, .1f, .8f), Friend("panda", x, Pose.PointUp, .6f)],
        "torch" => [Pill("light", x + 60, -60, 560, 560, "#FFF0A850"), Friend("jun", x, Pose.Hold, .95f, holds: "🔦")],
        "tent" => [Pic("⛺", x, -110, 470).Wobbles(4, .1f), Pic("💤", x + 130, 230, 230).Floating()],
        "rope" => [Pic("⛺", x, -130, 430), Pic("🪢", x - 190, -250, 190), Friend("mei", x + 160, Pose.Pull, .6f)],
        _ => [Look(what, x), Pic("🔥", x, 90, 330).Floating().Comes(.1f).Wobbles(5, .3f)],
    };

    static Node Night(int i, params IEnumerable<IPiece?> with) => View(new(i % 2 == 0 ? Place.CampSite : Place.Forest, Mood.Night), 1.2f + i % 3 * .12f, i % 3 * 90 - 90, 40, with);

    // Two eyes in the dark come nearer and nearer.
    static QuestionPage Watched(int i, string line, string answer, string reply, params string[] three)
    {
        var (size, x) = (.62f + i * .08f, i % 2 == 0 ? 330f : -310);
        var y = 390 * size - 130;
        return new(line, answer, Night(i,
        [
            AsOne([InTheDark("🌳", 0, -110, 560), .. Eyes(0, 0)]).Sized(size).At(x, y),
            .. three.Zip(new float[] { -600, 10, 620 }, (what, at) => Spot(what, at, -100, 480, 520, Look(what, at), what == answer ? [.. Plays(what, at)] : [])),
        ]), reply);
    }

    public Node V4() => AskOnPages(Place.CampSite, "owl",
        Watched(0, "It's long and brown, and it hisses on Fox's stick.", "sausage", "Grandpa's dog dreams of this sausage.", "campfire", "sausage", "noise"),
        Watched(1, "Crack, hoo! It comes out of the dark bush. What do you hear?", "noise", "What a noise! The hedgehog is snoring.", "marshmallow", "spark", "noise"),
        Watched(2, "The wood is dry, and Dad has the matches. What does he make?", "campfire", "Two mice are dancing round the campfire.", "campfire", "marshmallow", "sausage"),
        Watched(3, "Tiny lights jump out of the fire. What are they?", "spark", "One spark flies up and becomes a star.", "noise", "spark", "marshmallow"),
        Watched(4, "Quick, make a wish! What do you see?", "shooting star", "My wish is a secret.", "shooting star", "campfire", "spark"),
        Watched(5, "It's white and sweet, and then it sticks to your nose.", "marshmallow", "A marshmallow! Thank you, that's for me.", "sausage", "noise", "marshmallow"));

    public Node V5()
    {
        static Node Room(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Bedroom, Mood.Night), zoom, x, 40, with).Bare(Furnishing.Bed);
        static Node Closet(string how, float x, float size = 900) => Pic($"{how}-wardrobe", x, -355 + size / 2, size);
        return TalkInPictures(
            View(new(Place.LivingRoom, Mood.Night), 1.2f, 0, 40, Friend("grandma", -160, Pose.SleepInBed, 1.3f), Pic("💤", 260, 290, 230).Floating()),
            ("jun scared", "Mei! Listen! What's that noise?", Room(1.2f, 0, Friend("mei", -600, Pose.SleepInBed, 1), Friend("jun", -60, Pose.Listen, 1.1f).FacingRight(), Closet("shut", 580).Wobbles(3, .3f))),
            ("mei tired", "It's only the wind, Jun.", Room(1.6f, -200, Friend("mei", 0, Pose.SleepInBed, 1.6f).Feels(Feeling.Tired))),
            ("jun", "The wind doesn't say \"Rrrr-pff\".", Room(1.5f, 200, Friend("jun", -530, Pose.Point, 1.15f).FacingRight(), Closet("shut", 330, 980).Wobbles(5, .2f).Wobbles(5, 1.2f), Pic("💨", -130, 60, 230).Floating())),
            ("mei", "Then it's a train.", Room(1.5f, -100, Friend("mei", -500, Pose.Think, 1.2f), Oval(330, 130, 900, 620, Color.White, "#DDE5F3"), Oval(-110, -60, 100, 84, Color.White), Pic("🚂", 330, 130, 560).Floating())),
            ("jun laughs", "A train in our wardrobe?", Room(1.4f, 100, Friend("jun", -430, Pose.Laugh, 1.2f), Closet("shut", 400).Wobbles(4, .2f))),
            ("mei", "One … two … three!", Room(1.3f, 0, Friend("jun", -730, Pose.Eyes, 1), Friend("mei", -330, Pose.Point, 1.1f).FacingRight(), Closet("shut", 330, 980).Leaves(2), Closet("full", 330, 980).Comes(2))),
            ("grandpa", "Shh! We're playing hide and seek.", Room(1.8f, 200, Closet("talking", 0, 1300))),
            ("grandpa", "Is Grandma still looking for me?", Room(1.3f, 100, Closet("empty", 560), Friend("grandpa", 60, Pose.Whisper, 1.15f), Friend("mei", -400, Pose.Laugh, 1.05f), Friend("jun", -740, Pose.Laugh, 1))));
    }

    public Node V7()
    {
        static Node Told(string word, params IEnumerable<IPiece?> with) => Night(0, [.. with, Sign(word, 0, 385, 80)]);
        return Shadows(
        [
            Words[0] with { Sentence = "It dances, but it has no feet." },
            Words[1] with { Sentence = "Fox's favourite pencil." },
            Words[2] with { Sentence = "A pillow for a mouse." },
            Words[3] with { Sentence = "A star in a hurry." },
            new("owl", "🦉", "Who? Who? You know who!", ""),
        ]).In(Mood.Night).ToldOn(
            Told("campfire", Campfire(0, 560).Wobbles(4, .2f).Wobbles(4, 1.2f), Friend("fox", -560, Pose.Dance, 1), Friend("bear", 560, Pose.Dance, 1)),
            // A burnt one draws as well as a pencil.
            Told("sausage", Friend("fox", -360, Pose.Hold, 1.15f, holds: Sausage), Box(330, -30, 560, 560, 24, "#FFFDF4", "#EFE6D0"), Stroke("M 0 200 L 0 90 L 90 0 L 180 90 L 180 200 Z", 20, Color.Ink, Color.Ink).At(250, 60), Stroke("M 0 0 Q 60 -50 120 0 T 240 0", 18, Color.Ink, Color.Ink).At(210, -220), InTheDark("sausage", 90, -60, 260)),
            Told("marshmallow", Pic(Marshmallow, 0, -170, 700), Friend("mouse", 0, Pose.Lie, .9f, 60).Feels(Feeling.Asleep).Meant(), Pic("💤", 330, 260, 190).Floating()),
            Told("shooting star", Pic(Star, -700, 250, 400).Floating().Moves(560, 60, .3f, 1.4f), Friend("panda", -260, Pose.PointUp, 1)),
            Told("owl", Friend("owl", 0, Pose.Shrug, 1.2f)))
            .WithoutCards(SideBySide(5, 350).Select((x, i) => Tent(x, Strong[i % Strong.Length])));
    }

    // One that is lit from inside.
    static Node Tent(float x, Color color) => Cut("M -172 190 Q -160 -180 0 -186 Q 160 -180 172 190 Z", 10, color.Lighter(.35f), color).At(x, 225);

    public Node V8()
    {
        (string Line, string Answer, string[] Three)[] asked =
        [
            ("Owl flies through the night for this sweet thing.", "marshmallow", ["campfire", "marshmallow", "rope"]),
            ("Click! I can see the path again.", "torch", ["torch", "wood", "noise"]),
            ("Fox's is black on all sides.", "sausage", ["tent", "spark", "sausage"]),
            ("Crrrk! You can't see it. What is it?", "noise", ["marshmallow", "noise", "campfire"]),
            ("The fire is hungry. What does it eat?", "wood", ["wood", "rope", "torch"]),
            ("Make a wish, quick!", "shooting star", ["tent", "noise", "shooting star"]),
            ("It jumps out of the flames and goes out.", "spark", ["torch", "spark", "marshmallow"]),
            ("Four friends sleep in it, and the rain stays out.", "tent", ["tent", "campfire", "wood"]),
            ("Walk, don't run! What is near?", "campfire", ["rope", "marshmallow", "campfire"]),
            ("The wind pulls at our roof. Tie it down!", "rope", ["wood", "rope", "torch"]),
        ];
        var quiz = AskOnPages(Place.CampSite, "panda", [.. asked.Select((a, i) =>
        {
            var bag = Bag(i);
            return new QuestionPage(a.Line, a.Answer, Night(i,
            [
                bag,
                .. a.Three.Zip(new float[] { -210, 260, 720 }, (what, x) => Spot(what, x, -100, 440, 500, Look(what, x), what == a.Answer ? [new Instead { of = bag }, .. Plays(what, x), Bag(i + 1, jumps: true)] : [])),
            ]));
        })]);
        return WithCounter(quiz, Night(0, Bag(10).At(520, 0), Friend("owl", 430, Pose.Ask, 1.3f), Campfire(800, 260)))
            .Ends("owl", "Who … who … who has room for me?");
    }
}
