/*
 * Builds a spelling quiz of ten words in which right letters add small figures to a scene and a
 * finished word has a large living page. V9 lets TapTheLetter make the panels and keys, then
 * reworks each panel: a riddle scene becomes its first child, and its answer letters bring in the
 * figures. The lists words, riddles, painted and alive run in parallel, so an entry moved in one
 * must move in the others. The painted pieces meet on one canvas on the closing page.
 */
namespace Kestova.Camps;

// The riddles of the closing quiz: what has been spelled is painted, and comes alive.
public sealed partial class C9_L15
{
    /// <summary>
    /// Take goat, entry 3 in each list: its letters 0 to 3 put pale ovals at (-400, 200), (-250,
    /// 200), (-400, 70) and (-250, 70), like bites out of the framed picture.
    /// </summary>
    public Node V9()
    {
        (string Word, Sprite Picture, string Line)[] words =
        [
            ("lake", PictureOf("lake"), "Ducks land on it."),
            ("path", PictureOf("path"), "It's smaller than a road."),
            ("hill", "place Hills", "It's lower than a mountain."),
            ("goat", Goat, "It ate the picture."),
            ("meadow", PictureOf("meadow"), "Flowers and bees share it."),
            ("valley", PictureOf("valley"), "It lies between two mountains."),
            ("front", Front, "The near things are at the …"),
            ("back", Back, "The far things are at the …"),
            ("snow", "🏔️", "The mountain wears it like a hat."),
            ("water", PictureOf("waterfall"), "It falls down all day, with a roar."),
        ];
        // The answer is the word cut by commas: "hill" becomes h,i,l,l, so a double letter is
        // asked for twice.
        var scene = TapTheLetter([.. words.Select(w => new Word(w.Word, w.Picture, "", ""))], wholeWord: true)
            .Asks(words.Select(w => (w.Line, string.Join(',', w.Word.ToCharArray()))));
        // What is meant fills the stage above the letters, and eight of them are enough. Something more comes with each that is right.
        (Node Page, Func<int, Node> Comes)[] riddles =
        [
            (Above(Place.Hills, Water(0, 60, 1500, 300), Friend("🦆", -420, Pose.Fly, .5f, 230).Floating()), i => Pic("🦆", i * 230 - 345, 110, 190)),
            (Above(Place.Forest, Way(0, 20, 1700, 420)), i => Pic("🐌", i * 210 - 480, 50 + i % 2 * 60, 170)),
            (Above(Place.Mountains, Pic("🏔️", -560, 270, 760), Green(330, -20, 1150, 460)), i => Pic("🐑", i * 190 + 45, 130 + i % 3 * 40, 170)),
            (Above(Place.Museum, Pic(Goat, 230, 190, 560), Pic("🖼️", -330, 130, 400)), i => Scenic.Oval(i % 2 * 150 - 400, 200 - i / 2 * 130, 150, 130, "#FFF6E2", "#F3E3C2")),
            (Above(Place.Meadow, AsOne(Blossoms().Take(39)).At(0, 170)), i => Pic("🐝", i * 200 - 500, 300 + i % 2 * 60, 160)),
            (Above(Place.Mountains, Pic("🏔️", -620, 230, 900), Pic("🏔️", 620, 230, 900), Green(0, -430, 4200, 1160)), i => Pic("🏡", i % 3 * 230 - 230 + i / 3 * 60, 150 - i / 3 * 130, 170 + i / 3 * 50)),
            (Above(Place.Hills, Pic("🌲", 560, 170, 130), Pic("🌲", -740, -20, 1130)), i => Pic("🐦", i % 2 * 190 - 830, 330 - i * 130, 130)),
            (Above(Place.Hills, Friend("mouse", -760, Pose.UseATelescope, 1.1f, -430).FacingRight()), i => Pic("🌲", i * 130 + 230, 170, 130)),
            (Above(Place.Snow, Pic("🏔️", 0, 290, 740)), i => Pic("⛄", i % 2 * 200 + (i < 2 ? -680 : 480), 60, 230)),
            (Above(Place.Jungle, Pic("waterfall", 0, 290, 640)), i => Pic("💦", i % 2 * 200 + (i < 2 ? -600 : 400), 60 + i / 4 * 190, 190)),
        ];
        var panels = scene.Children.Where(piece => piece.Name == "panel").ToArray();
        // Zip pairs by position and stops at the shorter list, so a word without a riddle would
        // keep its plain panel and raise no error.
        foreach (var (panel, (riddle, comes)) in panels.Zip(riddles))
        {
            const float large = .72f;
            panel.Scale = new(large);
            // The riddle group below undoes this shift and scale: -147.6 + .72 * 205 = 0, -130 +
            // .72 * (130 / .72) = 0, and .72 / .72 = 1. Riddles are therefore written in stage
            // measures, as long as 205 and 130 match in both places.
            panel.Position = new(-205 * large, -130);
            panel["back"].Hide();
            // Found by its place, so this must run before the riddle is inserted at 0 and moves
            // the children along.
            panel[1].Hide();
            foreach (var (i, letter) in panel.Children.Where(piece => piece.Name.StartsWith("answer", StringComparison.Ordinal)).Index())
                letter.Add(new Follows { then = riddle.Add(Later(AsOne(new PopUp(), comes(i).Floating()))) });
            panel.Add(Group("riddle", 205, 130 / large, 0, 0, riddle).Sized(1 / large), 0);
        }
        var keys = scene["letters"];
        (keys.Position, keys.Scale, keys.Get<Grid>()!.Columns) = (new(0, -285), new(1.2f), 8);
        var letters = scene.Get<QuizPart>() is CardQuizPart part ? part.cards.Select(c => c._identifier).ToArray() : [];
        // Each string in now holds eight indices into the keys, so letters must be in the keys'
        // order. The word's own letters sort first, then fillers in a scattered but repeatable
        // order. "meadow" has six different letters and leaves room for two fillers; a word with
        // more than eight would lose one it needs. The last Order() mixes fillers and right
        // letters again. Eight places reach from -665 to -665 + 7 * 190 = 665.
        scene.Add(new AFewAtATime
        {
            things = [.. keys.Children],
            now = [.. words.Select(w => string.Join(',', letters.Index().OrderByDescending(l => w.Word.Contains(l.Item)).ThenBy(l => (l.Index * 7 + w.Word.Length) % letters.Length).Take(8).Select(l => l.Index).Order()))],
            from = -665,
            step = 190,
        });
        scene.Children.First(piece => piece.Get<Actor>() is not null).Hide();
        // Indices into painted from back to front: mountain and waterfall first, the goat last.
        // Each of 0 to 9 must stand here once, or a piece is missing or doubled.
        int[] behind = [8, 9, 7, 2, 1, 0, 5, 4, 6, 3];
        Node[][] painted = [Lake(), Trail(), Hill(), [Pic(Goat, 250, -120, 330)], [.. Flowers(7)], [Pic("🏡", -330, -90, 200)], [Pic("🌲", -400, -60, 420)], [Pic("🌲", 90, 10, 110)], Mountain(), Falls()];
        // And what it means is there for a moment, as large as life.
        Node[] alive =
        [
            Wide(new(Place.Hills), Water(0, -160, 2100, 620), Friend("🦆", 360, Pose.Fly, .9f, 20).Floating(), Pic("💦", -500, -130, 300).Floating(), Pic("💦", -60, -130, 300).Mirrored().Floating(), Pic("🦆", -280, -100, 480).Floating()),
            Wide(new(Place.Forest), Green(0, -430, 2900, 800), Way(0, -280, 2300, 560), Friend("fox", -430, Pose.Walk, 1, -330).Floating().FacingRight()),
            View(new(Place.Mountains), 1.1f, 0, 20, Green(200, -360, 1150, 640), Friend("bear", 200, Pose.Cheer, 1, -60).Floating()),
            View(new(Place.Museum), 1.3f, 0, 40, Pic(Goat, 250, -20, 900), Pic(Eaten, -330, -130, 480).Floating().Wobbles(9, .1f)),
            View(new(Place.Meadow), 1.4f, 0, 40, Pic("🌻", -560, -130, 640), Pic("🌷", 60, -180, 520), Pic("🌻", 620, -130, 640), Friend("🐝", 60, Pose.Cheer, 1.1f, 130).Floating()),
            View(new(Place.Mountains), 1.1f, 0, 20, Pic("🏔️", -620, 90, 1000), Pic("🏔️", 620, 90, 1000), Pic("🏡", 0, -190, 460), Pic("blowing-cloud", 90, 130, 230)),
            View(new(Place.Hills), 1.2f, 0, 20, Pic("🌲", -300, 40, 1150), Friend("pip", 420, Pose.PointUp, 1.2f, -420)),
            View(new(Place.Hills), 1.2f, 0, 20, FarTree().At(230, 0), Friend("pip", -420, Pose.UseATelescope, 1.3f, -420).FacingRight()),
            View(new(Place.Snow), 1.1f, 0, 20, Capped(100, -40, 1000)),
            View(new(Place.Jungle), 1.2f, 0, 20, Pic("waterfall", 0, 40, 1100), Friend("panda", 0, Pose.Head, 1.3f, -430)),
        ];
        var spelled = panels.Zip(alive, (word, page) => new WithAll { shown = [word, .. word.Children.Where(letter => letter.Name.StartsWith("answer", StringComparison.Ordinal))], then = page });
        scene.Add(new Node("alive") { Touchable = false, With = { spelled, alive.Select(Later) } }.Fill());
        return WithCounter(scene, scene.Get<QuizPart>()!,
            Page(Place.Museum,
                Canvas(0, [.. Sky(), .. behind.SelectMany(i => painted[i]).Select(thing => thing.Copy())], Pic("🥇", 270, 190, 170).Comes(.6f)),
                Friend("pip", -800, Pose.Cheer, 1.1f, -430),
                Friend("fox", 800, Pose.Clap, 1.1f, -430))).Ends("pip", "My picture is back! Goat, please don't eat it.");

        static Node Above(Place place, params IEnumerable<IPiece?> there) => Page(place, [place == Place.Museum ? Landscape(new(place), 2, 0, 540) : Landscape(new(place), 1.7f, 0, 330), .. there]);
    }
}
