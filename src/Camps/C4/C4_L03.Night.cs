/*
 * Builds a night scene of six words, in which a row of lanterns stands for the cards of a quiz.
 * The pages array in V6 holds for each word a small picture for the shared evening view, a page
 * shown while the word is asked, and a page that opens when it is found. ReadTheCard makes the
 * scene and its CardQuizPart from them; after that the cards are hung up as lanterns, tied to
 * their pages, and the part gets its questions. The ties are Instead nodes, through which one
 * thing gives way while another is shown, so the nodes they name must exist first.
 */
using static Kestova.Camps.Listening;

namespace Kestova.Camps;

// A night among lanterns, told from page to page.
public sealed partial class C4_L03
{
    static readonly Color moonlight = "#A9B2E6";

    static Node AtNight(Place place, float zoom, float x, float y, params IEnumerable<IPiece?> there) => View(new(place, Mood.Night), zoom, x, y, there);

    // The lawn far below.
    static Node FromAbove(params IEnumerable<IPiece?> there) => new Node("page") { With = { Lit("#8F9EE0", Scenic.Stretched("scenery/lawn from above", 0, 0, 1960, 1120)), there } }.Fill();

    /// <summary>
    /// The tint lies over the whole piece, so it suits what has no light of its own. The moons and
    /// lantern lights on these pages go through Pic directly and keep their colours.
    /// </summary>
    static Node Moonlit(string piece, float x, float y, float size) => Lit(moonlight, Pic(piece, x, y, size).Floating());

    // A word glows on each lantern. When it is found, its own page opens, and on the last one everybody is at home.
    public Node V6()
    {
        (Word Word, Node AtHome, Node Asked, Node Found)[] pages =
        [
            (new("under", "cat under", "Nobody can see me here!", ""),
                Pic("mouse lies", 20, -235, 200),
                AtNight(Place.Forest, 1.3f, -100, 60,
                    Moonlit("old tree", 480, 260, 1150),
                    Friend("🐁", 130, Pose.Run, 1.7f, -300).FacingRight(),
                    Grass(380, -300, 1200, Mood.Night),
                    Friend("black cat", -560, Pose.Bow, 1.9f, -400).FacingRight(),
                    Moonlit("flowers before us", -840, -380, 620)),
                AtNight(Place.Forest, 1.5f, 100, 160,
                    Moonlit("scenery/crown", 560, 470, 900),
                    Moonlit("old tree", 280, 250, 1250),
                    Moonlit("scenery/bough", -560, 440, 900),
                    // She looks for the mouse everywhere but below.
                    Friend("black cat", -10, Pose.Lie, 1.5f, 150),
                    Scenic.Cord("#FFE9A8", 5, new(-240, 130), new(-240, 60)),
                    Pic("lantern light", -150, -120, 900).Floating(),
                    Pic("🏮", -240, 10, 130),
                    Pic("mouse lies", 0, -70, 620).Floating(),
                    Grass(300, -340, 1300, Mood.Night),
                    Grass(-260, -335, 900, Mood.Night),
                    Pic("🍄", 640, -250, 170),
                    Moonlit("flowers before us", -800, -390, 560))),
            (Called("hill", "What a nice green hill! Who wants to go up?"),
                Lit("#FFDCC8", Pic("hill", 0, -70, 2300)),
                AtNight(Place.Meadow, 1.5f, 0, 160,
                    Pic("🌕", 480, 130, 260),
                    // They climb each other.
                    Friend("black cat", 0, Pose.Stand, 1.1f, -345),
                    Friend("🐈", 90, Pose.Stand, .75f, -95),
                    Friend("white cat", 170, Pose.Wave, .5f, 75),
                    Grass(0, -340, 1000, Mood.Night),
                    Friend("🐁", -620, Pose.Hold, 2.2f, -400, "📷").FacingRight(),
                    Moonlit("flowers before us", -840, -400, 560),
                    Moonlit("flowers before us", 760, -400, 560)),
                AtNight(Place.Hills, 1.2f, 0, -60,
                    Pic("🌕", 240, 330, 380),
                    Moonlit("hill", 250, 130, 1750),
                    Friend("black cat", 290, Pose.Walk, .7f, -20).FacingRight(),
                    Friend("white cat", -560, Pose.Wave, 1.7f, -430))),
            (Called("on", "Meow! I can see everybody from here."),
                Friend("black cat", 60, Pose.Sit, .55f, 80),
                AtNight(Place.Hills, 1.2f, 0, -60,
                    Pic("🌕", -330, 170, 260),
                    Moonlit("hill", -330, -90, 1000),
                    Friend("black cat", 520, Pose.Stand, 2.2f, -520)),
                AtNight(Place.Hills, 1.5f, 0, -250,
                    Pic("🌕", -100, 130, 800),
                    Moonlit("hill", -150, -10, 2600),
                    Pic("cat waves", 690, -320, 190).Floating(),
                    Pic("white cat waves", 850, -340, 170).Floating(),
                    Friend("black cat", -100, Pose.Sit, 1.7f, -200),
                    Grass(-100, -208, 460, Mood.Night))),
            (Called("over", "Hold on to the balloon, little cat!"),
                Flying(520, 70, 260),
                AtNight(Place.Garden, 1.3f, 0, 120,
                    Moonlit("scenery/oak", 520, 0, 800),
                    AsOne(new Vector2[] { new(350, 150), new(470, 60), new(590, 170), new(690, 80) }.Select(Lantern)),
                    WithBalloon(-330, -130, 500),
                    Grass(-330, -345, 620, Mood.Night)),
                // The tree is small below her.
                AtNight(Place.Hills, 1.4f, 0, -210,
                    Pic("🌕", -560, 230, 260),
                    Lit(moonlight, Pic("scenery/small cloud", 700, 60, 460).Floating(), Pic("scenery/cloud", -760, -10, 560).Floating()),
                    Pic("black cat waves", -100, -300, 140).Floating(),
                    Pic("white cat waves", 150, -300, 140).Floating(),
                    Moonlit("scenery/oak", 20, -195, 350),
                    Group("lanterns", 20, -120, 0, 0, new Vector2[] { new(-120, 20), new(-40, -60), new(60, 30), new(140, -40) }.Select(Lantern)).Sized(.62f),
                    Flying(30, 195, 400))),
            (Called("in", "Shh! The third cat is asleep."),
                Basket("red", 640, -250, 300, Pic("white cat sleeps", 640, -120, 260).Floating()),
                AtNight(Place.Garden, 1.7f, -300, 200,
                    Basket("red", 420, -190, 900),
                    Friend("white cat", -370, Pose.Hold, 1.6f, -360, "🧸"),
                    Grass(-370, -350, 760, Mood.Night)),
                FromAbove(
                    Moonlit("scenery/crown", -860, -330, 620),
                    Moonlit("scenery/crown", 880, 400, 520),
                    Pic("nest", 0, 30, 1250).Floating(),
                    Pic("white cat sleeps", -20, 90, 800).Floating(),
                    Pic("mouse sleeps", -220, 170, 260).Floating(),
                    Pic("scenery/blanket", 180, -60, 520).Turned(12).Floating())),
            (Called("ambulance", "Wee-oo, wee-oo! Get in, cats!"),
                Pic("🚑", 0, -36, 500),
                AtNight(Place.Street, 1.3f, 0, 80,
                    Pic("scenery/bench", 0, -220, 900),
                    Friend("black cat", -150, Pose.Sleep, 1.2f, -180),
                    Friend("🐈", 240, Pose.Sleep, 1.2f, -180).FacingRight(),
                    Friend("white cat", 60, Pose.Sleep, .9f, 10),
                    Friend("🐁", -600, Pose.Hold, 2.4f, -360, "📱")),
                AtNight(Place.Street, 1.3f, 0, 40,
                    AsOne(new[] { "black cat", "cat", "white cat" }.Select((cat, i) => Pic($"{cat} waves in a basket", -40 + i * 142, 316, 400).Floating())),
                    Pic("🚑", -60, 10, 860),
                    Group("driver", -255, 85, 150, 120, new Mask { Radius = 40 }, Pic("mouse waves", 10, -30, 300)))),
        ];
        // The question pages go in by their order in the array: under, hill, on, over, in,
        // ambulance. The problems further down are listed in the same order, so a word that moves
        // in one list has to move in the other.
        var asked = WithEachQuestion(pages.Select(p => p.Asked)).Fill();
        // The ambulance comes last. When its picture appears in the shared view, the question
        // pages give way and everybody who came home can be seen. That is why asked is built
        // before this line.
        pages[^1].AtHome.Add(new Instead { of = asked });
        // Lowered puts a node behind its neighbours whatever its place in the list, as with the
        // table in V1, so the small pictures don't cover what is added around them.
        foreach (var (_, atHome, _, _) in pages) atHome.Lowered = true;
        // The found pages are wrapped in Later, so they wait unseen until a lantern calls them.
        // The asked node goes in as it is, because the first question needs its page at once.
        var scene = ReadTheCard([.. pages.Select(p => (p.Word, p.AtHome))], [asked, .. pages.Select(p => Later(p.Found))]).In(Mood.Evening);
        scene["ropes"].Destroy();
        scene["mouse"].Destroy();
        var part = scene.Get<CardQuizPart>()!;
        var lanterns = part.cardTransList;
        // Hang adds a light to the scene each time it runs, so the results are put into an array
        // at once. Going through the bare query a second time would hang more lights. The array
        // also keeps lights[i] beside lanterns[i], on which the loop below relies.
        Node[] lights = [.. lanterns.Select(Hang)];
        // A lantern finds its page by the text of its word and not by its number, so the cards may
        // stand in another order than the pages. A card without a page of the same text makes
        // First throw.
        foreach (var (i, lantern) in lanterns.Index())
        {
            // No other one hangs before its page.
            var page = pages.First(p => p.Word.Text == part.cards[i]._identifier).Found;
            // Its own lantern and light are left out, so they stay in front of the open page. With
            // six lanterns and six lights, a page gets ten of these Instead nodes.
            foreach (var other in lanterns.Concat(lights).Where(n => n != lantern && n != lights[i])) page.Add(new Instead { of = other });
            // The page hangs on the lantern's "right" node, the part that shows a right answer.
            // With Stays false it doesn't remain for good, and the lanterns are free for the next
            // question.
            lantern["right"].Add(AsOne(new ComesAlive { Does = page, Stays = false }));
        }
        // In a problem {0} marks the gap, the next argument is the word that fills it, and the one
        // after it names the card to be found. The first problem alone is marked as written.
        part.problems =
        [
            Heard("A mouse wants to hide {0} the tree. Find the word!", "under", "under", isWritten: true),
            Heard("Here is a field. But these cats want to climb a {0}.", "hill", "hill"),
            Heard("The first cat wants to stand {0} the hill.", "on", "on"),
            Heard("The second cat wants to fly {0} the tree.", "over", "over"),
            Heard("The third cat wants to sleep {0} the basket.", "in", "in"),
            Heard("Who brings them all home? The {0}!", "ambulance", "ambulance"),
        ];
        return scene;

        // The light comes before the paper lantern, so it lies behind it, and at 330 against 74 it
        // shines far beyond its edge.
        static Node Lantern(Vector2 at) => AsOne(Pic("lantern light", at.X, at.Y, 330).Floating(), Pic("🏮", at.X, at.Y, 74));

        // The with expression makes a copy, so the new sentence is for this scene and the entry in
        // Words keeps its own. First throws if the word isn't in the list.
        Word Called(string word, string line) => Words.First(w => w.Text == word) with { Sentence = line };

        // Its cord and its light are behind the paper.
        Node Hang(Node lantern, int i)
        {
            // Counts from the middle of six lanterns, so aside runs from -2.5 to 2.5. The first
            // hangs at x -495 and the last at 825. The square makes the row sag: about 332 high in
            // the middle and 386 at both ends, with a tilt of up to 3.75. Another number of
            // lanterns needs another middle.
            var aside = i - 2.5f;
            (lantern.Position, lantern.Angle, lantern.Zoom) = (new(165 + aside * 264, 330 + aside * aside * 9), aside * 1.5f, .71f);
            var face = lantern["face"];
            // As tall as lanterns are.
            lantern.Size = face.Size = face["text"].Size = lantern.Size with { Y = 176 };
            var paper = face.Get<Shape>()!;
            (paper.Color, paper.Bottom, paper.Radius) = ("#FFF3AE", "#FFC46B", 56);
            var (x, y) = (lantern.Position.X, lantern.Position.Y);
            var light = scene.Add(AsOne(
                Scenic.Cord("#FFE9A8", 5, new(x, 560), new(x, y + 30)),
                Scenic.Stretched("lantern light", x, y, 460, 280),
                Scenic.Box(x, y, 100, 104, 14, "#C9603A")));
            // Add puts the light after the lanterns, which would draw it over the paper. Taking
            // the index of the first lantern moves it behind them, and that index is read anew for
            // each light because earlier lights have shifted it.
            light.Index = lanterns[0].Index;
            return light;
        }
    }
}
