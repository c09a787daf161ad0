namespace Kestova.Camps;

// The riddles of the closing quiz: what has been spelled is painted, and comes alive.
public sealed partial class C9_L15
{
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
            ("mountain", "🏔️", "It wears snow like a hat."),
            ("waterfall", PictureOf("waterfall"), "The water goes down with a roar."),
        ];
        var scene = TapTheLetter([.. words.Select(w => new Word(w.Word, w.Picture, "", ""))], wholeWord: true)
            .Asks(words.Select(w => (w.Line, string.Join(',', w.Word.ToCharArray()))));
        // What is meant fills the stage above the letters, and eight of them are enough.
        Node[] riddles =
        [
            Above(Place.Hills, Scenic.Oval(0, 60, 1500, 300, "#8AD8F5", "#4FA9DC"), Friend("🦆", -560, Pose.Fly, .8f, 260).Floating()),
            Above(Place.Forest, Way(0, 20, 1700, 420)),
            Above(Place.Mountains, Pic("🏔️", -560, 270, 760), Scenic.Oval(330, -20, 1150, 460, "#8FDB70", "#57A848")),
            Above(Place.Museum, Pic(Goat, 230, 190, 560), Pic("🖼️", -330, 130, 400)),
            Above(Place.Meadow, AsOne(Blossoms().Take(39)).At(0, 170), Friend("🐝", -500, Pose.Cheer, .8f, 170).Floating(), Friend("🐝", 330, Pose.Wave, .9f, 190).Floating()),
            Above(Place.Mountains, Pic("🏔️", -560, 230, 900), Pic("🏔️", 560, 230, 900), Pic("🏡", 0, 60, 330)),
            Above(Place.Hills, Pic("🌲", 500, 170, 170), Glow(-480, 190, 600), Pic("🌲", -480, 190, 660)),
            Above(Place.Hills, Pic("🌲", -480, 190, 660), Glow(500, 170, 300), Pic("🌲", 500, 170, 170)),
            Above(Place.Snow, Pic("🏔️", 0, 290, 740)),
            Above(Place.Jungle, Pic("waterfall", 0, 290, 640)),
        ];
        var panels = scene.Children.Where(piece => piece.Name == "panel").ToArray();
        foreach (var (i, (panel, riddle)) in panels.Zip(riddles).Index())
        {
            // Long words are written as large as the others.
            var large = words[i].Word.Length > 6 ? 1.05f : .72f;
            panel.Scale = new(large);
            panel.Position = new(-205 * large, -130);
            panel["back"].Hide();
            panel[1].Hide();
            panel.Add(Group("riddle", 205, 130 / large, 0, 0, riddle).Sized(1 / large), 0);
        }
        var keys = scene["letters"];
        (keys.Position, keys.Scale, keys.Get<Grid>()!.Columns) = (new(0, -285), new(1.2f), 8);
        var letters = scene.Get<QuizPart>() is CardQuizPart part ? part.cards.Select(c => c._identifier).ToArray() : [];
        scene.Add(new AFewAtATime
        {
            things = [.. keys.Children],
            now = [.. words.Select(w => string.Join(',', letters.Index().OrderByDescending(l => w.Word.Contains(l.Item)).ThenBy(l => (l.Index * 7 + w.Word.Length) % letters.Length).Take(8).Select(l => l.Index).Order()))],
            from = -665,
            step = 190,
        });
        scene.Children.First(piece => piece.Get<Actor>() is not null).Hide();
        int[] behind = [8, 9, 7, 2, 1, 0, 5, 4, 6, 3];
        Node[][] painted = [Lake(), Trail(), Hill(), [Pic(Goat, 250, -120, 330)], [.. Flowers(5)], [Pic("🏡", -330, -90, 200)], [Pic("🌲", -400, -60, 420)], [Pic("🌲", 90, 10, 110)], Mountain(), Falls()];
        // And what it means is there for a moment, as large as life.
        Node[] alive =
        [
            View(new(Place.River), 1.3f, 0, 40, Friend("🦆", -900, Pose.Fly, 1.3f, 100).Floating().Moves(-200, -250, 0, .8f), Friend("🦆", 380, Pose.Stand, 1.4f, -300)),
            View(new(Place.Forest), 1.3f, 0, 40, Way(0, -270, 1700, 560), Friend("fox", 0, Pose.Walk, 1.1f, -400)),
            View(new(Place.Mountains), 1.1f, 0, 20, Scenic.Oval(200, -360, 1150, 640, "#8FDB70", "#57A848"), Friend("bear", 200, Pose.Cheer, 1, -60).Floating()),
            View(new(Place.Museum), 1.3f, 0, 40, Pic(Goat, 250, -20, 900), Pic("🖼️", -330, -130, 480).Floating().Wobbles(9, .1f)),
            View(new(Place.Meadow), 1.4f, 0, 40, Pic("🌻", -560, -130, 640), Pic("🌷", 60, -180, 520), Pic("🌻", 620, -130, 640), Friend("🐝", 60, Pose.Cheer, 1.1f, 130).Floating()),
            View(new(Place.Mountains), 1.1f, 0, 20, Pic("🏔️", -620, 90, 1000), Pic("🏔️", 620, 90, 1000), Pic("🏡", 0, -190, 460), Pic("blowing-cloud", 90, 130, 230)),
            View(new(Place.Hills), 1.2f, 0, 20, Pic("🌲", -300, 40, 1150), Friend("pip", 420, Pose.PointUp, 1.2f, -420)),
            View(new(Place.Hills), 1.2f, 0, 20, Pic("🌲", 330, 90, 190).Floating(), Friend("pip", -420, Pose.UseATelescope, 1.3f, -420).FacingRight()),
            View(new(Place.Snow), 1.1f, 0, 20, Pic("🏔️", 100, 60, 1250), Pic("🎩", 120, 440, 330).Floating()),
            View(new(Place.Jungle), 1.2f, 0, 20, Pic("waterfall", 0, 40, 1100), Friend("panda", 0, Pose.Head, 1.3f, -430)),
        ];
        var spelled = panels.Zip(alive, (word, page) => new WithAll { shown = [word, .. word.Children.Where(letter => letter.Name.StartsWith("answer", StringComparison.Ordinal))], then = page });
        scene.Add(new Node("alive") { Touchable = false, With = { spelled, alive.Select(Later) } }.Fill());
        return WithCounter(scene, scene.Get<QuizPart>()!,
            Page(Place.Museum,
                Canvas(0, [.. Sky(), .. behind.SelectMany(i => painted[i]).Select(thing => thing.Copy())], Pic("🥇", 400, 220, 190).Comes(.6f)),
                Friend("pip", -800, Pose.Cheer, 1.1f, -430),
                Friend("fox", 800, Pose.Clap, 1.1f, -430))).Ends("pip", "My picture is back! Goat, please don't eat it.");

        static Node Above(Place place, params IEnumerable<IPiece?> there) => Page(place, [place == Place.Museum ? Landscape(new(place), 2, 0, 540) : Landscape(new(place), 1.7f, 0, 330), .. there]);

        static Node Glow(float x, float y, float size) => Pill("glow", x, y, size, size, "#FFE27ACC");
    }
}
