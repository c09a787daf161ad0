/*
 * Builds a spelling scene of five words, each with a picture page that gains a piece for every
 * letter found. V7 makes the scene and then puts a BringsNextPiece on each letter, while the page
 * methods hand their nodes to Growing, which holds the pieces back in a group named "pieces".
 * Finding a letter shows the first piece still hidden, so the order of the arguments is the order
 * of the story. A later piece removes earlier nodes with Gone, which has to be given the very node
 * that was placed before.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Post;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Words are built letter by letter, and so are their pictures.
public sealed partial class C6_L21
{
    // Feet stand above the letters.
    const float AboveLetters = -235;

    /// <summary>
    /// Holds 1.7 and 170 in one place, so changing them shifts the pages that use it together; only
    /// place, x and contents vary.
    /// </summary>
    static Node Above(Backdrop where, float x, params IEnumerable<IPiece?> with) => View(where, 1.7f, x, 170, with);

    /// <summary>Each right letter brings the next piece, whichever letter it is, and the last one brings the joke.</summary>
    static Node Growing(Node first, params IEnumerable<Node> pieces) => Group("", 0, 0, World.Width, World.Height,
        first,
        Group("pieces", 0, 0, World.Width, World.Height, pieces.Select(piece => Later(Group("", 0, 0, World.Width, World.Height, piece)))),
        Group("row", 0, -318, 1880, 150, new Shape { Color = Color.White, Bottom = "#E9EEF8", Radius = 26, Shadow = 10, Touchable = false }));

    // The parcels on the left lean more with every mistake.
    public Node V7()
    {
        // Spelled.On has to run before pages and shipImg are read below, because the ! there takes
        // them as set.
        var part = new C6_L21_V7();
        // Each page has as many pieces as its word has letters: five for "stamp", four for the
        // others. With fewer, the last letters would bring nothing; with more, the closing scene
        // would never come.
        var scene = Spelled.On(part, "leaning parcels", "Boom! What a mess! Try again!",
            ("stamp", "It has a flower, and it sticks.", GrowingStamp()),
            ("send", "Off it goes! What do we do with a letter?", GrowingJourney()),
            ("card", "It comes in an envelope on your birthday!", GrowingCard()),
            ("aunt", "She lives in London and has a red hat.", GrowingAunt()),
            ("post", "Letters, parcels, all in one word.", GrowingPile()));
        // Words and pages are paired by position, and Zip silently drops any left over. The
        // component doesn't know its letter: in "send", finding the d first still brings the
        // posting of the envelope.
        foreach (var (word, page) in scene["slot"].Children.Zip(part.pages!.Children))
            foreach (var letter in word.Children) letter["right"].Add(new BringsNextPiece { pieces = page["pieces"] });
        (scene["slot"].Position, scene["slot"].Scale) = (new(-575, -318), new(.74f));
        (scene["card"].Position, scene["card"].Scale) = (new(385, -318), new(.74f));
        (part.shipImg!.Node.Position, part.shipImg.Node.Size) = (new(-740, 75), new(620, 620));
        return scene;
    }

    // A flower grows on the stamp, and the stamp sticks to Fox.
    static Node GrowingStamp()
    {
        // One position and size for each state, so a new stamp exactly covers the one before.
        static Node Stamp(Sprite looks) => Pic(looks, -130, 120, 690).Floating();
        // The first letter swaps empty for the cloud, the second lays sprout over it, and the
        // third swaps sprout for the finished stamp.
        Node empty = AsOne(Stamp(Silhouette(Post.Stamp, "#FFFFFF")), Pic(Silhouette("🌷", "#DCE3EF"), -130, 120, 330).Floating()), sprout = Stamp("stamp 🌱");
        return Growing(Above(new(Place.Shop), 200, empty, Friend("fox", 520, Pose.Point, 1.45f, AboveLetters)),
            AsOne(Gone(empty), Stamp("stamp ☁️")),
            sprout,
            AsOne(Gone(sprout), Stamp(Post.Stamp)),
            Pic("🐝", 300, 430, 190).Floating().Moves(-30, 280, .1f, .6f),
            Above(new(Place.Shop), -200, Friend("fox", 60, Pose.Shrug, 2, -690).Feels(Feeling.Surprised).OnFace(Pic(Post.Stamp, 0, 0, 0), .24f, .34f), NearTable(AboveLetters, "#FFE08A"), Pic("🐝", 700, 330, 260).Floating().Moves(520, 200, .1f, .5f)));
    }

    // By box, bicycle and whale, from one morning to the next.
    static Node GrowingJourney()
    {
        // The postbox comes first, so what follows is drawn over it. The flying envelope's .1 and
        // .5 add up to the .6 at which it leaves.
        static Node InTheStreet(params IEnumerable<IPiece?> with) => Above(new(Place.Street), -200, [Pic(Postbox, 400, 30, 640).Floating(), .. with]);
        return Growing(InTheStreet(Pip(-230, Pose.Hold, 1.35f, AboveLetters, "✉️")),
            InTheStreet(Pip(-230, Pose.Cheer, 1.35f, AboveLetters), Pic("✉️", -60, 160, 300).Floating().Moves(390, 110, .1f, .5f).Leaves(.6f)),
            Above(new(Place.Hills, Mood.Evening), 200, ThePostman(100, Pose.RideABike, .72f).At(100, AboveLetters), Pic("✉️", 300, 10, 210).Floating().Turned(14)),
            Above(new(Place.Sea, Mood.Night), 0, Pic("✉️", 10, 262, 270).Floating(), Pic(Whale, 150, 0, 820).Floating(), Flat("wave", 0, -300, 1960, 330, "#2F6FB0", 0), Plank(-780, -205, 400, 50)),
            Above(new(Place.Street), 200, Pic("clock-tower", 720, 80, 660).Floating(), Pic(Hen, 190, 60, 680).Floating(), Letter(-330, -40, 540, Pic("💋", 130, -90, 150)), Pic("❤️", -130, 390, 200).Floating().Comes(.3f)));
    }

    // It comes out with a cake, and Bear loves cake.
    static Node GrowingCard()
    {
        static Node Envelope() => Pic("✉️", -110, -10, 660).Floating();
        // Closed and open need a node each, since they belong to different pieces. Blank is listed
        // before open and so lies behind it.
        Node closed = Envelope(), blank = Box(-110, 180, 420, 500, 24, "#FFF3F6"), cake = Pic("🎂", -110, 290, 260).Floating(), open = Envelope();
        return Growing(Above(new(Place.Party), 0, closed, Friend("bear", 500, Pose.Beg, 1.3f, AboveLetters, wears: "paper-hat"), Pic("🎈", 820, 250, 330).Floating()),
            AsOne(Gone(closed), blank, open),
            cake,
            AsOne(Gone(blank), Gone(open), Gone(cake), Pic("birthday card", -110, 120, 760).Floating()),
            Above(new(Place.Party), 200, Friend("bear", 250, Pose.Mouth, 1.75f, -640, wears: "paper-hat").Feels(Feeling.Yummy), NearTable(AboveLetters, "#FFB3C7"), Pic("bitten birthday card", -310, 60, 640).Floating()));
    }

    // She dresses for her guest.
    static Node GrowingAunt()
    {
        // The shared position and size make face, hat, glasses and bag fit as layers.
        static Node Wears(string what) => Pic($"aunt's {what}", 210, 70, 760).Floating();
        // It lies before her.
        static Node Hat() => Wears("hat").At(-130, -350);
        // Kept so that the first letter can remove it; a second hat starts from the same spot and
        // moves to 210, 70, where Wears puts things.
        var hat = Hat();
        return Growing(Above(new(Place.Street, Mood.Evening), 200, Pic("clock-tower", 760, 80, 660).Floating(), Wears("face"), hat),
            AsOne(Gone(hat), Hat().Moves(210, 70, 0, .5f)), Wears("glasses"), Wears("bag"),
            AsOne(Pip(-500, Pose.Run, 1.3f, AboveLetters).Moves(-170, AboveLetters, 0, .6f), Pic("❤️", 0, 430, 210).Floating().Comes(.6f)));
    }

    // In the end only a face looks out.
    static Node GrowingPile()
    {
        // Things start 500 higher and drop one after another: the third envelope goes from 310 to
        // -190, starting at .12.
        static Node Pile(params IEnumerable<(Sprite What, float X, float Y, float Size)> things) => AsOne(things.Select((t, i) => Pic(t.What, t.X, t.Y + 500, t.Size).Floating().Moves(t.X, t.Y, i * .06f, .4f)));
        return Growing(Above(new(Place.Garden), -200, ThePostman(640, Pose.Hold, .85f, "📦").At(640, AboveLetters), Friend("panda", 0, Pose.SitOnTheGround, 1.15f, AboveLetters)),
            Pile(("✉️", -300, -170, 230), ("✉️", 260, -170, 230), ("✉️", 0, -190, 230)),
            Pile(("📦", -330, -70, 330), ("📦", 330, -70, 330)),
            Pile(("🎁", -140, -90, 300), ("🎁", 140, -90, 300)),
            AsOne(Pile(("✉️", 0, 380, 250)), Friend("mouse", 340, Pose.Cheer, .7f, 22).Floating()));
    }
}
