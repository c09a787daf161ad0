using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever throws a pancake, it lands on Bear's head, and his hat gets taller and taller.
public sealed partial class C7_L16
{
    static Node Bear(float x, Pose pose, int pancakes, float size = .85f, bool isHit = false)
    {
        var top = Ground + size * 605;
        return AsOne(
        [
            Friend("bear", x, pose, size).Feels(isHit ? Feeling.Surprised : Feeling.Friendly),
            .. Enumerable.Range(0, pancakes).Select(i => Pic(Pancake, x + (i % 2 * 2 - 1) * 5, top + i * 27, 250 * size).Floating()),
            isHit ? Pic(Pancake, x + 700, 620, 250 * size).Floating().Moves(x, top + pancakes * 27, .1f, .8f).Turns(-360, .1f, .8f) : null,
        ]);
    }

    // Jun holds the jug, and the milk runs into the bowl, or beside it.
    static Node Pours(float x, float size = .9f, bool isBeside = false) => AsOne(
        Friend("jun", x + 130, Pose.Point, size),
        Box(x - 118 * size, Ground + 165 * size, 26 * size, 250 * size, 12, "#FFFFFF", "#DCEBFA"),
        Pic(Jug, x - 50 * size, Ground + 310 * size, 230 * size).Floating().Turned(-38),
        isBeside ? Oval(x - 150, Ground, 420 * size, 90 * size, "#FFFFFF", "#DCEBFA") : Pic(Bowl, x - 120 * size, Ground + 90 * size, 230 * size));

    /// <summary>Mei stirs, and the eggs and the flour are beside her bowl.</summary>
    static Node Mixes(float x, Feeling feels = Feeling.Happy) => AsOne(
        Friend("mei", x, Pose.Stand, .95f).Feels(feels), Board(x, 460), Pic("🥚", x - 185, -195, 80), Pic("🥚", x - 130, -200, 80), Pic(Flour, x + 160, -165, 150), Stirred(x, -120, 270));

    static Node Board(float x, float width = 380) => Table(x, Ground, width, 110);

    static Node Look(string what, float x) => what switch
    {
        "flour" => Pic(Flour, x, -85, 320),
        "pan" => Pic(Pan, x, -95, 340),
        "mix" => Mixes(x),
        "pour" => Pours(x),
        "turn over" => Pic(TurnOver, x, -65, 370),
        "egg" => Pic("🥚", x, -140, 200),
        "milk" => Pic("🥛", x, -115, 250),
        _ => Pic("🍋", x, -145, 210),
    };

    // What is needed acts, and somebody's pancake goes astray.
    static Node Needed(string what, float x, params IEnumerable<IPiece?> found) => what is "mix" or "pour"
        ? Spot(what, x, -130, 420, 480, Look(what, x), found)
        : Spot(what, x, -130, 420, 480, AsOne(Board(x), Look(what, x)), found.Any() ? [Board(x), .. found] : []);

    static IEnumerable<Node> Flouring(float x) => [Pic(Flour, x, -85, 320).Turns(-50, .1f, .4f), Pic("💨", x - 60, 130, 430).Floating().Comes(.3f).Grows(1.5f, .3f, .7f)];

    static IEnumerable<Node> Turning(float x) => [Pic(Pan, x, -95, 340), Flies(x - 30, -70, 210, .1f, 300)];

    public Node V4()
    {
        const float a = -440, b = 20, c = 470;
        // All of it is near.
        static Node Kitchen(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Restaurant), zoom, x, 40, with.OfType<Node>().Select(one =>
        {
            (one.Scale, one.Position) = (one.Scale * 1.32f, one.Position * 1.32f + new Vector2(0, 60));
            return one;
        }));
        return AskOnPages(Place.Restaurant, "bear",
            new("It hangs on the wall, and it gets very hot.", "pan", Kitchen(1.2f, 0,
                Box(0, 235, 1900, 30, 14, "#8FA3BC", "#6F839C"),
                Spot("spoon", a, 50, 300, 380, Pic("🥄", a, 50, 360).Floating()), Spot("pan", b, 40, 400, 400, Pic(Pan, b, 40, 400).Floating(), Board(b, 460), Pic(Pan, b, -60, 440), Pic("🍳", b - 40, 500, 230).Floating().Moves(b - 40, -20, .1f, .6f), Friend("bear", b - 440, Pose.Cheer, .85f).Feels(Feeling.Hungry)), Spot("fork", c, 50, 300, 380, Pic("🍴", c, 50, 360).Floating())),
                "One egg for the pan, please!"),
            new("The jug tips to one side. What do you do?", "pour", Kitchen(1.4f, 200,
                Needed("turn over", a), Needed("pour", b, Friend("bear", b - 300, Pose.Knees, .8f).Feels(Feeling.Sad), Pours(b, isBeside: true)), Needed("flour", c)),
                "Slowly! My shoe had enough milk."),
            new("Smoke! One side of the pancake is black! What must Bear do?", "turn over", Kitchen(1.3f, -200,
                Friend("bear", a, Pose.Hold, .85f, holds: Pan).Feels(Feeling.Worried), Pic("smoke", a + 170, 60, 260).Floating(), Needed("pour", b), Needed("turn over", c, [.. Turning(c), Friend("🐈", c - 190, Pose.Jump, .6f, -240).Meant()])),
                "Hop! And the cat wants it, too."),
            new("Take a spoon and go round and round.", "mix", Kitchen(1.5f, 0,
                Needed("pan", a), Needed("flour", b), Needed("mix", c, Mixes(c, Feeling.Tired), Pic("💦", c - 130, 200, 220).Floating().Comes(.4f))),
                "Round and round, till my arm is tired."),
            new("It looks like snow, but it's dry and warm.", "flour", Kitchen(1.2f, 0,
                Needed("flour", a, [.. Flouring(a), Pic("⛄", a + 230, -130, 430).Comes(1)]), Needed("pan", b), Needed("turn over", c)),
                "Achoo! Who is this snowman?"));
    }

    public Node V7()
    {
        static Node Kitchen(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Kitchen), zoom, x, 40, with);
        // One that has taken all the flour hangs over the edge of its pan.
        static Node Giant(float x, float y, float width) => AsOne(Pic(Pan, x + width * .2f, y - 20, width * .8f).Turned(42), Pic(Pancake, x, y + 10, width * .82f));
        return TalkInPictures(
            Kitchen(1.2f, 0, Table(0, Ground, 1500, 300), Friend("dad", -560, Pose.Laugh, .9f), Friend("mum", 560, Pose.Laugh, .9f), Pic("🥞", 0, 60, 330), Friend("pip", 0, Pose.Cheer, .5f, -330)),
            ("mum surprised", "What is that smell?", Kitchen(1.6f, 200, Friend("mum", -230, Pose.Nose, 1.3f, -420), Pic("smoke", 460, 130, 620).Floating().Moves(230, 160, 0, 3))),
            ("dad happy", "Pancakes! I never need a book.", Kitchen(1.2f, 0, Friend("dad", 200, Pose.Stand, 1.15f).Feels(Feeling.Proud), Table(200, Ground, 640, 150), Pic("🥚", -20, -150, 100), Pic(Flour, 430, -95, 220), Stirred(200, -54, 340), Pic("📕", -620, -20, 240).Floating().Turned(12), Pic("🗑️", -620, -210, 330))),
            ("mum", "How much flour is in them?", Kitchen(1.3f, -100, Friend("mum", -480, Pose.Think, 1.1f), AsOne(SideBySide(3, 260).Select((x, i) => Pic(Flour, 360 + x, -210, 280).Turned(i == 1 ? 0 : 80))), Pic(Flour, 360, 30, 260).Floating())),
            ("dad proud", "All of it.", Kitchen(1.5f, 0, Friend("dad", 0, Pose.Cheer, 1.05f, -200).Meant(), Giant(0, -230, 1300))),
            ("mum worried", "Turn it over, Dad!", Kitchen(1.4f, 200, Friend("mum", 620, Pose.Shout, 1.05f), Giant(-230, -230, 1000), Pic("smoke", -420, 130, 330).Floating(), Pic("smoke", 0, 200, 260).Floating())),
            ("dad effort", "I can't. It's heavy.", Kitchen(1.2f, -100, Friend("dad", 330, Pose.Pull, 1.1f, holds: Pancake), Giant(-400, -230, 1000), Friend("pip", 720, Pose.Cheer, .8f))),
            ("pip happy", "Look, the cat likes it!", Kitchen(1.7f, 0, Giant(0, -230, 1300), Friend("🐈", 0, Pose.Sleep, 1.4f, -220), Friend("pip", 730, Pose.Point, .8f, -330))),
            ("dad shy", "Good evening. Six pancakes, please. Yes, the thin ones.", Kitchen(1.5f, 0, Friend("dad", -200, Pose.Phone, 1.25f, -420), Friend("mum", 530, Pose.Laugh, 1.05f))));
    }

    public Node V8()
    {
        const float a = -200, b = 270, c = 740, bear = -680;
        string[] lines =
        [
            "It comes from a hen, and we need two.", "One side of the toast is brown. What must Bear do?", "It looks like snow, and it makes you sneeze.", "It's yellow and makes your mouth small.",
            "Runners carry it on Pancake Day.", "An egg, a bowl and a spoon: what do you do?", "It's white, and the cow gives it to us.", "Hold the jug with two hands. Slowly!",
            "Crack it, but not on your trousers!", "It gets hot on the cooker and says sss.",
        ];
        (string Answer, Backdrop Place, string[] Three, Func<float, IEnumerable<Node>> Acts)[] asked =
        [
            ("egg", new(Place.Farm), ["egg", "flour", "pan"], x => [Friend("🐔", x, Pose.Cheer, .95f), Pic("🥚", x + 160, -270, 170)]),
            ("turn over", new(Place.Kitchen), ["mix", "lemon", "turn over"], Turning),
            ("flour", new(Place.Shop), ["milk", "flour", "egg"], Flouring),
            ("lemon", new(Place.Garden), ["lemon", "pan", "flour"], x => [Friend("fox", x, Pose.Eat, .85f, holds: "🍋").Feels(Feeling.Sour)]),
            ("pan", new(Place.Street), ["egg", "milk", "pan"], x => [Friend("rabbit", x, Pose.Run, .9f, holds: Pan).Moves(x + 130, Ground, 0, 3)]),
            ("mix", new(Place.Room), ["flour", "mix", "lemon"], x => [Mixes(x), Pic("💦", x - 130, 200, 220).Floating().Comes(.4f)]),
            ("milk", new(Place.Meadow), ["milk", "egg", "lemon"], x => [Friend("🐄", x, Pose.Cheer, .95f), Pic("🥛", x + 170, -280, 160)]),
            ("pour", new(Place.Restaurant), ["pan", "flour", "pour"], x => [Pours(x, isBeside: true)]),
            ("egg", new(Place.Kitchen, Mood.Evening), ["turn over", "egg", "milk"], x => [Pic("🐣", x, -115, 260).Wobbles(9, .1f)]),
            ("pan", new(Place.Street, Mood.Evening), ["pan", "lemon", "mix"], x => [Pic(Pan, x, -95, 340).Wobbles(7, .1f), Pic("🍳", x - 30, 560, 190).Floating().Moves(x - 30, -70, .1f, .6f)]),
        ];
        float[] places = [a, b, c];
        var quiz = AskOnPages(Place.Meadow, "bear", [.. asked.Select((one, i) =>
        {
            var waits = Bear(bear, Pose.Hold, i);
            return new QuestionPage(lines[i], one.Answer, View(one.Place, 1.2f, i % 2 * 100, 20,
            [
                waits,
                .. one.Three.Zip(places, (what, x) => Needed(what, x, what == one.Answer ? [new Instead { of = waits }, .. one.Acts(x), Bear(bear, Pose.Shoulders, i, isHit: true)] : [])),
            ]));
        })]);
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, Page(Place.Street,
            Bear(0, Pose.Shoulders, 10), Friend("fox", -480, Pose.Beg, 1).Feels(Feeling.Hungry), Friend("rabbit", 460, Pose.Beg, 1).Feels(Feeling.Hungry), Friend("pip", 790, Pose.Beg, .9f).Feels(Feeling.Hungry)))
            .Ends("bear", "Please don't eat my hat!");
    }
}
