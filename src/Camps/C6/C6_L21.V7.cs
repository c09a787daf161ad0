using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Post;

namespace Kestova.Camps;

// Words are written onto what they mean: on a stamp, an envelope, a birthday card, a sign at the station, and four parcels.
public sealed partial class C6_L21
{
    // Feet stand above the letters that lie ready.
    const float AboveLetters = -235;

    static Node Above(Backdrop where, float x, params IEnumerable<IPiece?> with) => View(where, 1.7f, x, 170, with);

    /// <summary>Each right letter brings the next piece, whichever letter it is, and the last one brings the joke.</summary>
    static Node Growing(Node first, params IEnumerable<Node> pieces) => Group("", 0, 0, World.Width, World.Height,
        first,
        Group("pieces", 0, 0, World.Width, World.Height, pieces.Select(piece => Later(Group("", 0, 0, World.Width, World.Height, piece)))));

    // The parcels on the left lean more with every mistake.
    public Node V7()
    {
        (string Word, string Line, Node Page, float X, float Y, float Size)[] words =
        [
            ("stamp", "It has a flower, and it sticks.", GrowingStamp(), 0, -95, .9f),
            ("send", "Off it goes! What do we do with a letter?", GrowingJourney(), -70, -25, .95f),
            ("card", "It comes in an envelope on your birthday!", GrowingCard(), -110, -105, .95f),
            ("aunt", "She lives in London and has a red hat.", GrowingAunt(), -290, -90, .9f),
            ("post", "Letters, parcels, all in one word.", GrowingPile(), -60, -130, 1.25f),
        ];
        var part = new C6_L21_V7();
        var scene = Spelled.On(part, "leaning parcels", "Boom! What a mess! Try again!", [.. words.Select(w => (w.Word, w.Line, w.Page))]);
        foreach (var (word, written) in scene["slot"].Children.Zip(words))
        {
            (word.Position, word.Scale) = (new(written.X, written.Y), new(written.Size));
            foreach (var letter in word.Children) letter["right"].Add(new BringsNextPiece { pieces = written.Page["pieces"] });
        }
        (scene["slot"].Position, scene["slot"].Scale) = (default, new(1));
        (scene["card"].Position, scene["card"].Scale) = (new(-60, -308), new(.86f));
        (part.shipImg!.Node.Position, part.shipImg.Node.Size) = (new(-790, 75), new(620, 620));
        return scene;
    }

    // A flower grows on the stamp, and the stamp sticks to Fox.
    static Node GrowingStamp()
    {
        static Node Grows(string what, float size) => Pic(what, 0, 150, size);
        Node seed = Pic(Silhouette("🌷", "#E9F6FF"), 0, 150, 330), sprout = Grows("🌱", 300), fox = Friend("fox", 740, Pose.Point, 1.25f, AboveLetters);
        return Growing(Above(new(Place.Shop), 200, fox, Pic("wide stamp", 0, 95, 1000), seed),
            AsOne(Gone(seed), sprout),
            AsOne(Gone(sprout), Grows("🌷", 360)),
            Pic("☀️", -270, 240, 200),
            Pic("🐝", 500, 430, 200).Moves(170, 250, .1f, .6f),
            AsOne(Gone(fox), Friend("fox", 690, Pose.Shrug, 1.6f, AboveLetters).Feels(Feeling.Surprised).OnFace(Pic(Post.Stamp, 0, 0, 0), .24f, .36f)));
    }

    // The letter is always the same, and each time somebody else carries it.
    static Node GrowingJourney()
    {
        static Node Carried(Backdrop where, float x, Node by, params IEnumerable<IPiece?> with) => Above(where, x,
        [
            .. with, by,
            AsOne(Box(0, 0, 960, 350, 26, "#FFF6E0", "#FFE3B0"), AsOne(SideBySide(12, 76).Select((at, i) => Box(at, -152, 46, 18, 6, i % 2 == 0 ? "#F0525A" : "#4FA9F0"))), Pic(Post.Stamp, 400, 90, 170)).At(-20, 0).Turned(-2),
        ]);
        return Growing(Carried(new(Place.Street), -200, Pip(-60, Pose.Stand, 1.45f, AboveLetters), Pic(Postbox, 720, 50, 620).Floating()),
            Carried(new(Place.Hills, Mood.Evening), 200, ThePostman(-60, Pose.Run, .97f).At(-60, AboveLetters)),
            Carried(new(Place.Snow, Mood.Night), 0, Friend(Penguin, -60, Pose.Stand, 1.85f, AboveLetters)),
            Carried(new(Place.Jungle), -200, Friend("🐵", -60, Pose.Run, 1.4f, AboveLetters)),
            Carried(new(Place.Street), 200, Pic(Hen, -60, 235, 700), Pic("clock-tower", 720, 80, 660).Floating(), Pic("❤️", 330, 330, 200).Comes(.3f)));
    }

    // It has a cake on it, and Bear loves cake.
    static Node GrowingCard()
    {
        static Node Card(string looks) => Pic(looks, -110, 85, 880);
        Node blank = Card("birthday card"), cake = Pic("🎂", -110, 190, 330), bear = Friend("bear", 600, Pose.Beg, 1.3f, AboveLetters, wears: "paper-hat");
        var balloons = AsOne(Pic("🎈", -400, 200, 220), Pic("🎈", 180, 200, 220));
        return Growing(Above(new(Place.Party), 0, bear, blank),
            cake,
            balloons,
            AsOne(Gone(bear), Friend("bear", 570, Pose.Ask, 1.3f, AboveLetters, wears: "paper-hat").Feels(Feeling.Hungry)),
            AsOne(Gone(blank), Gone(cake), Gone(balloons), Card("bitten birthday card")));
    }

    // Pip waits for her at the station, and she dresses for her guest.
    static Node GrowingAunt()
    {
        static Node Wears(string what) => Pic($"aunt's {what}", 520, 70, 760).Floating();
        // It lies before her.
        static Node Hat() => Wears("hat").At(310, -350);
        Node hat = Hat(), pip = Pip(-290, Pose.Stand, 1.4f, AboveLetters);
        return Growing(Above(new(Place.Station, Mood.Evening), 200, pip, Plank(-290, -90, 720, 190), Wears("face"), hat),
            AsOne(Gone(hat), Hat().Moves(520, 70, 0, .5f)), Wears("glasses"), Wears("bag"),
            AsOne(Gone(pip), Pip(0, Pose.Run, 1.3f, AboveLetters).Moves(215, AboveLetters, 0, .5f), Pic("❤️", 370, 420, 210).Comes(.6f)));
    }

    // In the end only a face looks out.
    static Node GrowingPile()
    {
        static Node Pile(params IEnumerable<(Sprite What, float X, float Y, float Size)> things) => AsOne(things.Select((t, i) => Pic(t.What, t.X, t.Y + 500, t.Size).Moves(t.X, t.Y, i * .06f, .4f)));
        static Node Parcel(float x) => AsOne(Box(x, -95, 214, 280, 14, "#E0AC72", "#C88F55"), Box(x, 15, 60, 60, 4, "#FFF0CF"));
        return Growing(Above(new(Place.Garden), -200, ThePostman(690, Pose.Hold, .88f, "📦").At(690, AboveLetters), Friend("panda", -60, Pose.Stand, 1.3f, AboveLetters).Feels(Feeling.Surprised), AsOne(SideBySide(4, 220).Select(x => Parcel(x - 60)))),
            Pile(("🎁", -390, 150, 240)),
            Pile(("🎁", 270, 150, 240)),
            Pile(("✉️", -390, 330, 220)),
            AsOne(Pile(("📦", -60, 425, 180)), Friend("mouse", 270, Pose.Cheer, .55f, 250)));
    }
}
