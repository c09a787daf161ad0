/*
 * Builds a told lesson part in which wrong sentences from a homework book are corrected one by
 * one, and supplies two small components that hide and reveal the corrected picture. V2 turns a
 * table of units into pages and hands the same units, in the same order, to a C9_L03_V2 part,
 * which shows one page per unit while its lines are spoken. A page's corrected picture sits in a
 * node marked with Consequence. DrawnAgain hides the marked nodes whenever its page is shown, and
 * TellsEachTime shows those of the active pictures.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox's homework fills the stage, and as soon as Owl corrects it the animal itself is there.
public sealed partial class C9_L03
{
    /// <summary>
    /// Each row needs Drawn or Real. With Drawn empty, Real is the whole page, so it must not be
    /// null there. With Real null, the page gets neither the cross nor a "then" group. Lines[0] is
    /// also what is written in the book. Even rows put the book left and the fox right, odd rows
    /// the reverse: row 0 has them at -260 and 680, row 1 at 260 and -680.
    /// </summary>
    public Node V2()
    {
        (string Who, string[] Lines, Node[] Drawn, Node? Real)[] units =
        [
            ("owl", ["Fox writes: \"A whale is a fish.\"", "Then why does it come up to breathe?"],
                [Pic("🐋", 0, -40, 430), Pic("🐟", -310, 130, 130), Pic("🐟", 300, 60, 130)],
                AtSea(1.3f, 100, Pic("💦", 60, 290, 360).Floating().Comes(.4f), Pic("🐋", 0, -30, 860).Floating())),
            ("owl", ["\"A bat is a bird with a funny face.\"", "Birds have feathers, Fox. And that's his nice face."],
                [Pic("🦇", 0, 0, 430), Pic("🐦", -330, 90, 150), Pic("🐤", 330, 90, 150)],
                View(new(Place.Forest, Mood.Night), 1.3f, 0, 40, Friend("owl", -560, Pose.Point, 1.15f), Pic("🦇", 220, 60, 900).Floating().Bobs(0, 40, .3f))),
            ("owl", ["\"A snake is a long worm.\"", "It has bones and scales. It's a reptile!"],
                [Pic("🐍", -130, 0, 400), Pic("🪱", 250, -20, 260)],
                View(new(Place.Desert), 1.2f, 100, 40, Friend("owl", -620, Pose.Point, 1.1f), Rock(200, 1100), Pic("🐍", 200, 60, 660).Floating().Wobbles(5, .4f))),
            ("owl", ["\"Dolphins lay eggs in the sand.\"", "No, their babies drink milk."],
                [Pic("🐬", 0, 80, 380), Pic("🥚", -160, -130, 130), Pic("🥚", -290, -130, 130)],
                AtSea(1.4f, -100, Pic("🐬", -260, 60, 760).Floating(), Pic("🐬", 430, -30, 430).Floating().Bobs(0, 50, .2f), Pic("🍼", 250, 40, 230).Floating())),
            ("owl", ["\"A spider is an insect.\"", "Count the legs again. There are eight!"],
                [Pic("🕷️", -60, 0, 460), Pic("🐜", 330, -150, 170)],
                View(new(Place.Meadow), 1.6f, 0, 40, [Pic("🕷️", 0, -30, 900).Floating(), .. SideBySide(8, 170).Select((x, i) => AsOne(Oval(x + 110, 370, 150, 150, Color.Yellow, "#FFB02E"), Text($"{i + 1}", 110, x + 110, 370, 150, weight: 800)).Comes(.2f + i * .25f))])),
            ("owl", ["\"A penguin is a mammal in a suit.\"", "It lays eggs, and the suit is made of feathers."],
                [Pic("🐧", -40, 0, 440), Pic("👔", 310, 0, 230)],
                View(new(Place.Snow), 1.4f, 0, 40, Pic("🐧", -60, 20, 780).Floating(), Pic("🥚", 380, -250, 230), Pic("🪶", 480, 420, 260).Floating().Moves(420, 60, .4f, 2))),
            ("owl", ["\"All birds can fly.\"", "Read that to the penguin, slowly."],
                [Pic("🐧", 0, 60, 330).Turned(70), Pic("🐦", -310, 140, 170), Pic("🦅", 310, 150, 190)],
                View(new(Place.Snow, Mood.Evening), 1.2f, 0, 40, Friend("owl", -330, Pose.Read, 1.25f), Friend("🐧", 330, Pose.Laugh, 1.4f))),
            ("fox", ["Whales and bats are mammals, like me."],
                [Pic("🐋", -260, -30, 290), Pic("🦇", 20, -20, 250), Pic("🦊", 260, -50, 230), Tick(1.8f)], null),
            ("fox proud", ["Snakes, turtles and crocodiles are reptiles."],
                [Pic("🐍", -260, -30, 270), Pic("🐢", 20, -50, 270), Pic("🐊", 280, -50, 270), Tick(2)], null),
            ("fox happy", ["Birds lay eggs, and no two birds are the same."],
                [Pic("🐾🦚", -260, -20, 300), Pic("🪺", 10, -90, 250), Pic("🦩", 260, -20, 310), Tick(2)], null),
            ("owl", ["Everything is right now! But who's asleep in your bag?"], [],
                View(new(Place.Classroom), 1.2f, 0, 40, Friend("owl", -560, Pose.Point, 1.15f), Friend("fox", 640, Pose.Shrug, 1.1f), Friend("🦇", 40, Pose.Stand, .9f, -200).Feels(Feeling.Asleep).Floating().Meant().Moves(40, 30, .8f, .6f), Pic("🎒", 40, -130, 560), Pic("💤", 290, 360, 190).Floating().Comes(1.4f))),
        ];
        // His book is as large as he is, and what he draws climbs out of it.
        Node[] pages = [.. units.Select((u, i) => u.Drawn is [] ? Later(u.Real!) : Later(AsOne(
            Landscape(new(Place.Classroom), 1.3f, i % 2 == 0 ? 240 : -240, 60),
            Group("book", i % 2 == 0 ? -260 : 260, 0, 0, 0,
                Panel("homework", 0, 60, 1360, 860, "#FFFDF5", Enumerable.Range(0, 6).Select(line => Flat("line", 0, 250 - line * 118, 1280, 6, "#CFE2F5", 2))),
                Text(Written(u.Lines[0]), 68, 0, 390, 1240, 110, "#3166B8", weight: 700),
                Group("drawn", 0, -70, 0, 0, u.Drawn).Sized(1.62f).Bobs(0, 40, .5f),
                u.Real is null ? null : Pic("❌", 570, 250, 170).Floating().Comes(1.7f)),
            i % 2 == 0 ? Friend("fox", 680, Pose.Write, 1.2f, -420) : Friend("fox", -680, Pose.Write, 1.2f, -420).FacingRight(),
            u.Real is null ? null : Later(Group("then", 0, 0, 0, 0, new Consequence(), u.Real)))))];
        // Added to the page itself, so that it reacts to the page being shown and searches
        // everything below it. A page without a Consequence, such as the last, is left as it is.
        foreach (var page in pages) page.Add(new DrawnAgain());
        // The part counts the first seven units as claims, so a new claim has to go among them and
        // the constant Claims has to follow. Both lines of a claim are joined into one clip: two
        // lines against one clip differ in number, and that lets the second line bring up "wrong".
        // The fox's rows have one line and one clip, so nothing is brought up.
        var part = new C9_L03_V2
        {
            contentUnits =
            [
                .. units.Zip(pages, (u, page) => new ContentUnit
                {
                    sentenceList = u.Lines,
                    clipList = [Spoken(string.Join(' ', u.Lines), u.Who)],
                    showTrans = [page],
                }),
            ],
        };
        // The pages are direct children of this node, and the mark below gets the same node as its
        // pictures.
        var homework = Group("pages", 0, 0, 0, 0, pages);
        // The part finds the mark by the names "content" and "wrong", and its Lacks reports them
        // when they are missing.
        return On(Place.Classroom, Scene(part, homework, Group("content", 0, 0, 0, 0, Later("wrong", AsOne(new TellsOn { pictures = homework })))));
    }
}

/// <summary>Whoever leafs back sees the drawing first.</summary>
public sealed class DrawnAgain : Component
{
    protected override void OnShown()
    {
        // Hides the node that carries the marker, and so the whole corrected picture with it. The
        // array fixes the list before hiding changes the tree.
        foreach (var then in Node.AllBelow<Consequence>().ToArray()) then.Node.Hide();
    }
}

/// <summary>Lies on a button that can be right more than once: each time the picture that is seen goes on.</summary>
public sealed class TellsEachTime : Component
{
    /// <summary>
    /// The parent of the pictures, not a picture itself. It must be set before the first frame, as
    /// OnFrame uses it without a null check.
    /// </summary>
    public Node? pictures;

    protected override void OnFrame()
    {
        // Only direct children are tested for being active, but their consequences are found at
        // any depth. Hiding its own node afterwards ends the turn, so the node must be shown again
        // for the next picture.
        foreach (var then in pictures!.Children.Where(p => p.Active).SelectMany(p => p.AllBelow<Consequence>()).ToArray()) then.Node.Show();
        Node.Hide();
    }
}
