/*
 * Builds the closing spelling quiz, where each word found letter by letter brings a picture to
 * life. V9 keeps its data in lists matched by position: words, riddles, painted and alive. It
 * first makes the letter game, then rebuilds each panel so that a riddle picture lies behind its
 * letters, and last adds the full-size pages and the closing page. While the child plays, the
 * letter count in part.increase picks the riddle view, and C9_L15_V9 speaks the reply before the
 * next question.
 */
namespace Kestova.Camps;

// The riddles of the closing quiz: what has been spelled is painted, and comes alive.
public sealed partial class C9_L15
{
    /// <summary>
    /// A new word needs an entry at the same place in words, riddles, painted and alive, and its
    /// index in behind. Zip stops at the shorter list without an error, so a forgotten entry shows
    /// only as a missing picture.
    /// </summary>
    public Node V9()
    {
        (string Word, Sprite Picture, string Line, string Reply, string Voice)[] words =
        [
            ("lake", PictureOf("lake"), "Ducks land on it.", "Quack! The lake is colder than my bath!", "🦆"),
            ("path", PictureOf("path"), "It's narrower than a road.", "The car is too wide for the path.", "fox"),
            ("hill", "place Hills", "It's lower than a mountain.", "I'm on the hill, and the mountain is still higher.", "bear"),
            ("goat", Goat, "It ate the picture.", "Is there more for a hungry goat?", Goat),
            ("meadow", PictureOf("meadow"), "Flowers and bees share it.", "The whole meadow is my kitchen!", "mouse"),
            ("valley", PictureOf("valley"), "There are hills on both sides of it.", "Moo! Who's awake in the valley?", "🐄"),
            ("front", Front, "The near things are at the …", "I'm at the front, and the boat isn't.", "panda"),
            ("back", Back, "The far things are at the …", "There's a camel at the back!", "mouse"),
            ("snow", "🏔️", "The mountain wears it like a hat.", "Brr! Snow is a cold hat.", "bear"),
            ("water", PictureOf("waterfall"), "It falls down all day, with a roar.", "This waterfall washes behind my ears!", "panda"),
        ];
        // CorrectAnswer reads replies and voices by questionNum, so both are made from words in
        // the order in which the questions are asked.
        var part = new C9_L15_V9 { replies = [.. words.Select(w => w.Reply)], voices = [.. words.Select(w => Spoken(w.Reply, w.Voice))] };
        // The answer is the word's letters with commas between them: "lake" becomes "l,a,k,e".
        var scene = By(part, () => TapTheLetter([.. words.Select(w => new Word(w.Word, w.Picture, "", ""))], wholeWord: true))
            .Asks(words.Select(w => (w.Line, string.Join(',', w.Word.ToCharArray()))));
        // Eight letters lie before what is meant, and with each that is right somebody comes further.
        (Node Page, Func<int, Node> Found)[] riddles =
        [
            (Above(Place.Hills, Water(0, 70, 2500, 330)), Goes("🦆", 4, t => new(330 - 410 * t, 290 - 180 * t, 300 + 200 * t))),
            (Above(Place.Forest, Green(0, -150, 2900, 820), Road(-560, 215, -540), Pic("🚗", -560, 80, 420), Way(330, -160, 1700, 760)), Goes("🐌", 4, t => new(480 - 130 * t, 200 - 110 * t, 140 + 230 * t))),
            (Above(Place.Mountains, Peak(-560, 160, 840), Green(330, -60, 1250, 640)), Goes("🐑", 4, t => new(30 + 300 * t, 255 + 90 * MathF.Sin(1.57f * t), 230))),
            (Above(Place.Museum, Flat("leg", -300, -20, 34, 460, "#A9704A", 10).Turned(-8), Flat("leg", -20, -20, 34, 460, "#A9704A", 10).Turned(8), Pic(Goat, 360, 190, 640)), i => Pic(Bites(i), -160, 190, 560)),
            (Above(Place.Meadow, AsOne(Blossoms().Take(39)).At(0, 170)), Goes("🐝", 6, t => new(-640 + 1280 * t, 270 - 60 * MathF.Cos(18.8f * t), 360))),
            (Above(Place.Meadow, Valley().At(0, 160)), found => AsOne(Enumerable.Range(0, found).Select(i => Pic("🏠", (i % 2 * 2 - 1) * (180 + i / 2 * 150), 230 - i / 2 * 80, 170 + i / 2 * 70)))),
            (Above(Place.Beach, Sailing(-560, 265, 150)), Goes("🦀", 5, t => new(740 - 130 * t, 50, 500 + 130 * t))),
            (Above(Place.Desert, Dune(330, -130), Friend("mouse", -660, Pose.UseATelescope, 1.1f, -90).FacingRight()), Goes("🐪", 4, t => new(620 - 290 * t, 170 - 10 * t, 260 - 140 * t))),
            (Above(Place.Snow, Snowy(0, 190, 800)), i => i == 4 ? Pic("⛄", 620, 130, 480) : Oval(-700 + i * 330, -20 + i * 35, 110 + i * 70, 110 + i * 70, "#FFFFFF", "#BFDDF2")),
            (Above(Place.Mountains, Cascade(160, 190, 600)), Goes(Doing("panda", Pose.Walk), 5, t => new(-760 + 560 * t, 120, 480))),
        ];
        var panels = scene.Children.Where(piece => piece.Name == "panel").ToArray();
        foreach (var (panel, (riddle, found)) in panels.Zip(riddles))
        {
            const float large = .68f, up = -150;
            panel.Scale = new(large);
            // The last word is long, so its end is given.
            var end = panel == panels[^1] ? "fall" : "";
            // Half the width of the given letters, at 170 a slot: "fall" gives 4 * 85 = 340, the
            // other words 0. It moves the middle of the row from 205 to 545.
            var aside = end.Length * 85f;
            // The five slots of "water" lie round 205, so the given end starts three slots on: 205
            // + 3 * 170 = 715, then 885, 1055 and 1225.
            foreach (var (i, letter) in end.Index()) panel.Add(AsOne(Pill("given", 205 + (i + 3) * 170, 0, 156, 204, Color.White), Text($"{letter}", 136, 205 + (i + 3) * 170, 0, 170, 221, weight: 800)));
            // Brings the middle of the row to x 0 after scaling: -205 * .68 = -139.4, and -545 *
            // .68 = -370.6 for the last word.
            panel.Position = new((-205 - aside) * large, up);
            panel["back"].Hide();
            // This counts by position, so it must run before the riddle is inserted at 0 below,
            // which moves each child up by one.
            panel[1].Hide();
            var asked = panel.Children.Count(IsLetter);
            // One view for each count from none to all: four letters need five views.
            // GoesWithLetters shows the one whose index is the number found.
            riddle.Add(AsOne([new GoesWithLetters { part = part }, .. Enumerable.Range(0, asked + 1).Select(found)]));
            // Undoes the panel's scale and place, so the riddle is drawn in the scene's own
            // measures: 150 / .68 * .68 - 150 = 0. Index 0 puts it before the letters, which stay
            // in front.
            panel.Add(Group("riddle", 205 + aside, -up / large, 0, 0, riddle, Flat("strip", 0, up, ((asked + end.Length) * 170 + 50) * large, 166, "#FFF6E2", 50), Plank(0, -312, 1560, 150)).Sized(1 / large), 0);
        }
        // Eight columns fit the eight keys chosen below, and -312 is the height of the plank in
        // each riddle.
        var keys = scene["letters"];
        (keys.Position, keys.Scale, keys.Get<Grid>()!.Columns) = (new(0, -312), new(1.2f), 8);
        string[] letters = [.. part.cards.Select(c => c._identifier)];
        // The word's own letters sort first and others fill up to eight, in a fixed mix that
        // depends on word length. A word with more than eight different keys would lose some. The
        // last Order keeps the keys in their usual sequence, and the row runs evenly from -665 to
        // 665.
        scene.Add(new AFewAtATime
        {
            things = [.. keys.Children],
            now = [.. words.Select(w => string.Join(',', letters.Index().OrderByDescending(l => w.Word.Contains(l.Item)).ThenBy(l => (l.Index * 7 + w.Word.Length) % letters.Length).Take(8).Select(l => l.Index).Order()))],
            from = -665,
            step = 190,
        });
        scene.Children.First(piece => piece.Get<Actor>() is not null).Hide();
        // Indexes into painted, from far to near: the mountain (8) goes down first and the goat
        // (3) last, so near things cover far ones.
        int[] behind = [8, 9, 7, 2, 1, 0, 5, 4, 6, 3];
        Node[][] painted = [Lake(), Trail(), Hill(), [Pic(Goat, 250, -120, 330)], [.. Flowers(7)], [Pic("🏠", -215, -110, 190)], [Pic("🌲", -400, -60, 380)], [Pic("🌲", 90, 10, 110)], Mountain(), Falls()];
        // And what it means is there for a moment, as large as life, when the stars have flown.
        Node[] alive =
        [
            Wide(new(Place.Hills), Water(0, -170, 2900, 560), Pic("🧊", -620, -130, 260), Pic("🧊", 560, -60, 210), Pic("🧊", 700, -230, 300),
                AsOne(Pic("🦆", 0, 0, 700).Floating().Lit("#A8CCFF"), Pic("🧊", -130, 360, 210)).At(-20, -60).Trembles()),
            Wide(new(Place.Forest), Green(0, -330, 2900, 1000), Way(230, -200, 1500, 660), Pic("🌼", -380, -270, 170).Turned(70), Pic("🌷", 360, -270, 170).Turned(-70), Pic("🚗", -20, -60, 680).Trembles(), Friend("fox", -900, Pose.Walk, 1.1f, -400).FacingRight().Moves(-690, -400, 0, 1.8f)),
            View(Place.Mountains, 1.1f, 0, 20, Peak(-430, 110, 1050), Green(430, -360, 1050, 640), Friend("bear", 430, Pose.Cheer, .7f, -70)),
            View(Place.Museum, 1.3f, 0, 40, Friend(Goat, 0, Pose.Hold, 1.6f, -430, Eaten), Pic(Eaten, -560, -260, 400), Pic(Eaten, 600, -260, 400)),
            View(Place.Meadow, 1, 0, 0, AsOne(Blossoms()), Pic("boiling-pot", 260, -170, 520), Friend("🐝", -260, Pose.Cheer, 1.5f, -60)),
            View(Place.Meadow, 1.1f, 0, 20, Valley(Pic("🏠", -190, 20, 230), Pic("🏠", 250, 0, 260), Pic("🏠", -530, -90, 640)), Friend("🐄", 540, Pose.Cheer, .85f, -410)),
            View(Place.Beach, 1.2f, 0, 20, Sailing(560, -5, 150), Pic("🦀", -230, -30, 900)),
            View(Place.Desert, 1.2f, 0, 20, Friend("mouse", -620, Pose.UseATelescope, 1.3f, -420).FacingRight(),
                // What it sees.
                Oval(210, 10, 820, 820, "#C98E5C", "#8C5A2B"), Group("seen", 210, 10, 760, 760, new Mask { Radius = 380 }, Landscape(Place.Desert, 1.6f, 0, 100), Dune(0, -410), Pic("🐪", 0, 10, 600), Pic("🕶️", -126, 165, 194))),
            View(Place.Snow, 1.1f, 0, 20, Snowy(200, 60, 1050), Friend("bear", -620, Pose.Shoulders, 1.2f, -410).Trembles(), Pic("snowdrift", -640, 262, 300)),
            View(Place.Mountains, 1.2f, 0, 20, Cascade(0, 40, 980), Friend("panda", 0, Pose.Head, 1.3f, -430)),
        ];
        alive = [.. alive.Select(page => Later(AsOne(page.Appears(.9f))))];
        // The page gets the panel and its letters to wait for. The given end isn't named as an
        // answer, so it isn't among them.
        var spelled = panels.Zip(alive, (word, page) => new WithAll { shown = [word, .. word.Children.Where(IsLetter)], then = page });
        scene.Add(new Node("alive") { Touchable = false, With = { spelled, alive } }.Fill());
        return WithCounter(scene, part,
            Page(Place.Museum,
                Canvas(0, [.. Sky(), .. behind.SelectMany(i => painted[i]).Select(thing => thing.Copy())], Medal(190).Comes(.6f)),
                Friend("pip", -735, Pose.Cheer, 1.1f, -430),
                Friend("fox", 700, Pose.Clap, 1, -430))).Ends("pip", "My picture is back! Goat, please don't eat it.");

        static bool IsLetter(Node piece) => piece.Name.StartsWith("answer", StringComparison.Ordinal);

        // Where it is, and how large, when so much of the word is found.
        static Func<int, Node> Goes(Sprite who, int letters, Func<float, Vector3> way) => found =>
        {
            // Each view starts where the one before it ended. For the duck with 2 of 4 letters, t
            // goes from .25 to .5: x from 227.5 to 125 and size from 350 to 400. With none found
            // both ends are way(0), so it stays where it is.
            var (from, to) = (way(Math.Max(0, found - 1f) / letters), way((float)found / letters));
            return Pic(who, from.X, from.Y, from.Z).Floating().Moves(to.X, to.Y, 0, .5f).Grows(to.Z / from.Z, 0, .5f);
        };

        // Straight and grey, from so high to so low.
        static Node Road(float x, float far, float near)
        {
            var (high, low) = (-far, -near);
            // Path y grows downwards, so the heights were negated above. The far edge is .4 of the
            // near one, and the invariant culture keeps a point in the decimals.
            string Band(float wide) => FormattableString.Invariant($"M {-wide * .4f} {high} L {wide * .4f} {high} L {wide} {low} L {-wide} {low} Z");
            return AsOne([Cut(Band(290), 0, "#E9EBF0"), Cut(Band(265), 0, "#9AA3B5", "#6F788C"), Cut(Band(12), 0, Color.White)]).At(x, 0);
        }

        static Node Dune(float x, float y) => Oval(x, y, 2700, 500, "#F6D9A6", "#DDB178");

        static Node Above(Place place, params IEnumerable<IPiece?> there) => Page(place, [place == Place.Museum ? Landscape(new(place), 2, 0, 540) : Landscape(new(place), 1.7f, 0, 330), .. there]);
    }
}
