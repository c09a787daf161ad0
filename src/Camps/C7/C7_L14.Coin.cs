using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The lucky coin of New Year's Eve turns up everywhere, and always rolls to Pip.
public sealed partial class C7_L14
{
    const string Coin = "🪙";

    /// <summary>The red dragon, with two feet under each of its rings.</summary>
    static Node Long(float x, float y = Ground, float size = 1, int steps = 5)
    {
        Node Step(int i)
        {
            var (at, up) = (x + (150 + i * 185) * size, y + (i % 2 * 26 + 250) * size);
            return AsOne(
                AsOne(new[] { -40, 40 }.Select(foot => AsOne(Box(at + foot * size, y + 110 * size, 50 * size, 210 * size, 20, "#4F7FD8", "#3A62B5"), Oval(at + (foot - 14) * size, y + 12 * size, 92 * size, 46 * size, "#FFFFFF", "#D5DCEB")))),
                Pic("scenery/red ring of a cloth dragon", at, up, 300 * size).Floating());
        }
        return AsOne([.. Enumerable.Range(0, steps).Reverse().Select(Step), Pic("scenery/cloth dragon's head", x - 60 * size, y + 330 * size, 430 * size).Floating()]);
    }

    // Pip and her bowl, in which the coin goes clink.
    static Node Lucky(float x, int coins, Node? jumps = null) => AsOne(
    [
        Friend("pip", x, jumps is null ? Pose.Stand : Pose.Cheer, .85f),
        .. Enumerable.Range(0, coins).Select(i => Pic(Coin, x + 210 + (i % 3 - 1) * 56, Ground + 150 + i / 3 * 38, 96).Floating()),
        Pic("plain-bowl", x + 210, Ground + 85, 250),
        jumps,
    ]);

    // Everybody has put a little red table before the door.
    static Node Laid(float x) => Table(x, Ground, 400, 170, "#E5484D");

    static Node Look(string what, float x) => what switch
    {
        "fireworks" => AsOne(Box(x, -240, 16, 200, 7, "#E0B58C"), Box(x, -90, 110, 230, 30, "#FF4F6D", "#D12A4C"), Cut("M -70 0 L 0 110 L 70 0 Z", 6, "#FFC93C").At(x, 22)),
        "dragon dance" => Long(x - 190, size: .62f, steps: 3),
        "tangerine" => AsOne(Laid(x), Pic(Tangerine, x - 80, -90, 190).Floating(), Pic(Tangerine, x + 80, -90, 190).Floating(), Pic(Tangerine, x, 40, 190).Floating()),
        "family" => AsOne(Friend("dad", x - 100, Pose.Wave, .8f), Friend("mum", x + 120, Pose.Wave, .78f)),
        "dumplings" => AsOne(Laid(x), Pic("plain-bowl", x, -110, 330), Pic(Dumplings, x - 70, -30, 190).Floating(), Pic(Dumplings, x + 70, -30, 190).Floating(), Pic(Dumplings, x, 40, 190).Floating()),
        "lantern" => AsOne(Box(x, 330, 10, 420, 4, "#8A5A3C"), Pic(Lantern, x, 30, 400).Floating()),
        "firecracker" => AsOne(Laid(x), Pic(Firecracker, x, -50, 270).Floating()),
        "moon" => Pic("🌕", x, 200, 330).Floating(),
        "drum" => Pic("🥁", x, -180, 330),
        _ => AsOne(Laid(x), Pic(Envelope, x, -40, 280).Floating()),
    };

    static IEnumerable<Node> Plays(string what, float x) => what switch
    {
        "fireworks" => [Look(what, x).Moves(0, 300, 0, .5f).Leaves(.5f), Pic(Fireworks, x, 190, 620).Floating().Comes(.5f), Pic(Fireworks, x - 300, 330, 300).Floating().Comes(.9f)],
        "dragon dance" => [Look(what, x).Bobs(-60, 50, 0).Bobs(-60, 50, .7f)],
        "tangerine" => [Laid(x), Friend("mouse", x, Pose.Eat, 1, -180, Tangerine).Meant()],
        "family" => [Friend("dad", x - 130, Pose.Cheer, .8f), Friend("mum", x + 150, Pose.Cheer, .78f), Friend("mei", x + 10, Pose.Jump, .5f)],
        "dumplings" => [Look(what, x).Wobbles(5, .1f), Pic("smoke", x, 200, 230).Floating()],
        "lantern" => [Pill("light", x, 30, 640, 640, "#FFD97A50"), Look(what, x).Wobbles(6, .1f).Wobbles(6, .8f)],
        // Everybody is far away.
        "firecracker" => [Laid(x), Pic("💥", x, 0, 430).Floating().Comes(.1f), Friend("jun", x + (x > 300 ? -330 : 330), Pose.Ears, .75f)],
        _ => [Friend("grandpa", x + 110, Pose.Hold, .9f, holds: Envelope), Friend("jun", x - 130, Pose.Bow, .75f)],
    };

    static readonly float[] places = [-130, 310, 750];

    static QuestionPage Asked(int coins, Backdrop place, string line, string answer, string? reply, params string[] three)
    {
        const float pip = -800;
        var waits = Lucky(pip, coins);
        Node Clink(float x) => Pic(Coin, x, 0, 130).Floating().Moves((x + pip + 210) / 2, 330, .3f, .4f).Moves(pip + 210, -190, .7f, .4f).Turns(-720, .3f, .8f);
        return new(line, answer, View(place, 1.2f + coins % 3 * .12f, 0, 30,
        [
            waits,
            .. three.Zip(places, (what, x) => Spot(what, x, -110, 420, 460, Look(what, x), what == answer ? [new Instead { of = waits }, .. Plays(what, x), Lucky(pip, coins, Clink(x))] : [])),
        ]), reply);
    }

    public Node V4() => AskOnPages(Place.Park, "panda",
        Asked(0, new(Place.Park, Mood.Night), "It's small, round and orange, and you can peel it.", "tangerine", "A tangerine has little boats inside.", "red envelope", "tangerine", "firecracker"),
        Asked(1, new(Place.LivingRoom, Mood.Evening), "It's red, and Grandpa puts money in it.", "red envelope", "Thank you, Grandpa! Jun bows.", "tangerine", "dumplings", "red envelope"),
        Asked(2, new(Place.Street, Mood.Evening), "It has a beard, but it wears trainers.", "dragon dance", "Ten people are one dragon!", "drum", "dragon dance", "lantern"),
        Asked(3, new(Place.Hills, Mood.Night), "Whoosh! It flies up. What is red, green and gold up there?", "fireworks", "Ahh! Flowers in the sky.", "moon", "lantern", "fireworks"),
        Asked(4, new(Place.Garden, Mood.Night), "Hands over your ears! What goes bang on the ground?", "firecracker", "A firecracker is small, red and very rude.", "firecracker", "lantern", "dumplings"));

    public Node V6()
    {
        static Node Bedroom(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Bedroom, Mood.Night), zoom, x, 40, with).Bare(Furnishing.Bed);
        return TalkInPictures(
            Bedroom(1.4f, 0, Friend("grandma", 0, Pose.SleepInBed, 1.25f), Friend("jun", -600, Pose.Hold, .95f, holds: Envelope)),
            ("jun", "Grandma, can I open it now?", Bedroom(1.3f, 0, Friend("jun", -330, Pose.Hold, 1.2f, holds: Envelope), Friend("grandma", 430, Pose.Stand, 1.1f))),
            ("grandma", "Tomorrow, my dear.", Bedroom(1.7f, 200, Friend("grandma", 60, Pose.Refuse, 1.5f, -480))),
            ("jun", "Is it tomorrow now?", Bedroom(1.6f, -100, Friend("jun", -200, Pose.PointUp, 1.3f, -400), Clock(8, 55, 460, 120, 460))),
            ("grandma laughs", "No. It's five to nine.", Bedroom(1.3f, 100, Clock(8, 55, -430, 60, 620), Friend("grandma", 430, Pose.Laugh, 1.15f))),
            ("jun tired", "I can't sleep. Please tell me a story.", Bedroom(1.5f, 0, Friend("jun", 0, Pose.SleepInBed, 1.4f).Feels(Feeling.Surprised), Pic(Envelope, -560, -210, 230))),
            ("grandma", "A long, long time ago …", Bedroom(1.3f, -100, Friend("grandma", -430, Pose.Read, 1.15f), Friend("jun", 400, Pose.SleepInBed, 1).Feels(Feeling.Happy))),
            ("jun surprised", "Grandma? Grandma!", Bedroom(1.5f, 150, Friend("grandma", 300, Pose.Read, 1.25f).Feels(Feeling.Asleep), Pic("💤", 560, 330, 200).Floating(), Friend("jun", -430, Pose.Shrug, 1.05f))),
            ("jun", "Happy New Year, Grandma.", Bedroom(1.3f, 0, Friend("grandma", 230, Pose.SleepInBed, 1.2f), Friend("jun", -520, Pose.Hush, 1), Clock(12, 0, -560, 330, 260), Pic(Fireworks, 700, 330, 260).Floating())));
    }

    public Node V8()
    {
        (string Line, string Answer, Place Place, string[] Three)[] asked =
        [
            ("Pip finds a coin in one of them.", "dumplings", Place.Kitchen, ["lantern", "dumplings", "firecracker"]),
            ("Grandpa gives you this, and you bow.", "red envelope", Place.LivingRoom, ["red envelope", "tangerine", "fireworks"]),
            ("The sky blooms like a garden.", "fireworks", Place.Hills, ["tangerine", "red envelope", "fireworks"]),
            ("Mum, Dad and the children: who is coming home tonight?", "family", Place.Street, ["dragon dance", "family", "lantern"]),
            ("It hangs there and shows us the way.", "lantern", Place.Garden, ["lantern", "firecracker", "dumplings"]),
            ("Fox's tail sticks out at the end.", "dragon dance", Place.Street, ["tangerine", "lantern", "dragon dance"]),
            ("Take off its orange coat and eat it.", "tangerine", Place.Market, ["dumplings", "tangerine", "red envelope"]),
            ("It sleeps in red paper, and then it goes bang!", "firecracker", Place.Park, ["firecracker", "lantern", "dumplings"]),
            ("Fold them like small ears and boil them.", "dumplings", Place.Kitchen, ["family", "fireworks", "dumplings"]),
            ("The drums begin, and a long beast jumps.", "dragon dance", Place.SchoolYard, ["red envelope", "dragon dance", "tangerine"]),
        ];
        var quiz = AskOnPages(Place.LivingRoom, "pip", [.. asked.Select((a, i) => Asked(i, new(a.Place, i % 2 == 0 ? Mood.Evening : Mood.Night), a.Line, a.Answer, null, a.Three))]);
        return WithCounter(quiz, Page(new Backdrop(Place.Street, Mood.Night),
            Pic(Fireworks, -260, 330, 330).Floating(), Pic(Fireworks, 330, 360, 300).Floating(), Long(-60, steps: 4),
            Friend("fox", 820, Pose.Run, .8f), Lucky(-800, 10)))
            .Ends("pip", "That's luck for all of us. Happy New Year!");
    }
}
