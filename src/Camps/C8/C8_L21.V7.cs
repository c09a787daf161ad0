/*
 * Builds a puzzle of diary pages, in which word cards go back into the gaps of a sentence and the
 * whole sentence then turns into a picture. V7 keeps the pages as data: a bracketed line, a spoken
 * reply, and a picture before and after. Puzzle makes an open book of one line and ties its last
 * gap to the matching node in happened. All pages share one candle, which has a shorter look for
 * each further mistake, and a cover offers another try when it is out.
 */
namespace Kestova.Camps;

// The wind has blown the words out of Mouse's diary. A page that is whole again becomes what it tells.
public sealed partial class C8_L21
{
    /// <summary>
    /// Brackets in a Line mark the words to put back: page one yields was, reading, when, went and
    /// out. An opening bracket needs its closing one, and a line needs at least one pair, since
    /// Puzzle takes the longest word and the last gap. Gaps are named after their words, so a word
    /// bracketed twice in one line would give two gaps the same name.
    /// </summary>
    public Node V7()
    {
        (string Line, string Reply, Node Tells, Node Happened)[] pages =
        [
            ("I [was] [reading] [when] the lights [went] [out].", "There! That's page one.",
                View(Place.LivingRoom, Mood.Evening, 1.5f, 100, 60,
                    Pic("soft light", 380, 130, 1200), Table(400, -420, 460, 250), Pic("lamp", 400, 60, 500), Friend("mouse", -230, Pose.Read, 2, -440)),
                View(Place.LivingRoom, Mood.Evening, 1.5f, 100, 60,
                    Table(480, -420, 460, 250), Pic("lamp", 480, 60, 500),
                    Flat("dark", 0, 0, 1960, 1120, "#0B0F24D8", 0).Appears(.4f),
                    Friend("mouse", -230, Pose.Read, 1.95f, -385).Feels(Feeling.Surprised), Eyes(780, 250, 90).Comes(.9f), Eyes(-800, 120, 70).Comes(1.1f))),
            ("Then [suddenly] there was a [monster], and Rabbit [screamed].", "It was Bear. It's always Bear.",
                Wall(250, Monster(300, 1.15f), Friend("rabbit", -400, Pose.Shout, 1.4f, -420).FacingRight()),
                Wall(250, Monster(200, 1.5f), Friend("rabbit", -480, Pose.Shout, 1.3f, -390).FacingRight(), Friend("bear", 620, Pose.Cheer, 1.15f, -390, wears: Bowl).Feels(Feeling.Shy).Comes(.8f))),
            ("We [were] [eating] cake [when] the sun [came] [up].", "What a night! And my candle is still burning.",
                View(Place.Hills, Mood.Night, 1.3f, 0, 60, Eaters()),
                View(Place.Hills, Mood.Evening, 1.3f, 0, 60,
                    [Pic("soft light", 0, 160, 1500), Pic("🌞", 0, -250, 560).Moves(0, 200, .2f, 1), .. Eaters()])),
        ];
        string[] opening = ["The wind blew the words out of my diary.", "Put them back, one after the other!"];
        // Sets both the part's limit and the number of candle looks, so they agree. The wax loses
        // 48 a time from 290, which leaves 50 at five; seven would make the height negative, so a
        // higher limit needs a smaller step.
        const int mistakes = 5;
        var part = new C8_L21_V7
        {
            tutorialTexts = opening,
            tutorialClips = Spoken(opening),
            // The page is read aloud when it is whole.
            rightClips = Spoken(pages.Select(p => $"{SentenceScenes.Whole(p.Line)} {p.Reply}")),
            wrongClip = Spoken("That one belongs somewhere else."),
            freePassPoint = mistakes,
            ship = Group("candle", -860, -490, 0, 0, Enumerable.Range(0, mistakes + 1).Select(hits =>
            {
                var look = Candle(290 - hits * 48, burns: hits < mistakes);
                return hits == 0 ? look : Later(look);
            })),
        };
        // The scraps start over the book and set off .15 apart. Their words are written out here,
        // not taken from pages, so a changed line has to be followed by hand.
        var blown = View(Place.LivingRoom, Mood.Night, 1.4f, 300, 40,
        [
            Candlelight(-300, 0, 1300),
            Friend("mouse", -520, Pose.Head, 2.1f, -480).Feels(Feeling.Surprised),
            TableEdge(-330, "#A06A46"),
            Pic("📖", 330, -170, 640).Floating(),
            Pic("blowing-cloud", -60, 330, 360),
            .. new[] { ("reading", 330f, 330f), ("suddenly", 690, 320), ("monster", 750, 160), ("eating", 420, 150) }
                .Select((w, i) => Scrap(w.Item1, 330, -100).Turned(i % 2 * 16 - 8).Moves(w.Item2, w.Item3, .1f + .15f * i, 1)),
        ]);
        // Kept as an array, because the same nodes are used twice: Puzzle links to happened[i],
        // and the scene holds them. A lazy query would build new ones each time, and the link
        // would lead to a node outside the scene.
        Node[] happened = [.. pages.Select(p => Later(Group("then", 0, 0, World.Width, World.Height, p.Happened, Panel("line", 0, -465, 1800, 116, "#FFFDF5", Text(SentenceScenes.Whole(p.Line), 64, 0, 0, 1740, weight: 800, color: Color.Green.Darker(.3f))))))];
        return On(Place.LivingRoom, Scene(part,
        [
            .. pages.Select((p, i) => Later(Puzzle($"page {i + 1}", p.Line, p.Tells, happened[i]).With(new Instead { of = blown }))),
            blown,
            part.ship,
            .. happened,
            Later(Cover("gameover", Color.Ink.Fade(.35f),
                Panel("sign", 0, 40, 1100, 620, Color.White, new PopUp(),
                    Candle(60, burns: false).At(0, 60),
                    Text("The candle is out. Light a new one!", 66, 0, -50, 1000, 180, weight: 800)),
                TextButton("tryagain", "Again!", 0, -195, 340, 130, Color.Green, part.Repeat))),
        ])).In(Mood.Night);

        static IEnumerable<Node> Eaters() => new[] { "rabbit", "mouse", "bear" }.Select((who, i) => Friend(who, i * 480 - 480, Pose.Eat, who == "mouse" ? 1.4f : 1.1f, -385, "🍰"));

        // The origin is the foot of the wax, so its middle lies at height / 2, and wick and flame
        // ride on its top however short it gets.
        static Node Candle(float height, bool burns) => AsOne(
            Pill("saucer", 0, 0, 150, 36, "#C98E5C"),
            Flat("wax", 0, height / 2, 76, height, "#FFF6DC", 20),
            Flat("wick", 0, height + 12, 8, 34, Color.Ink, 4),
            burns ? Pic("🔥", 0, height + 70, 120) : Pic("💨", 20, height + 70, 100));

        static Node Scrap(string word, float x, float y) => Panel("scrap", x, y, 350, 120, "#FFFDF5", Text(word, 72, 0, 0, 330, weight: 800));

        // An open book: what the page tells is painted on its left side, and written on its right one.
        static Node Puzzle(string name, string line, Node tells, Node happened)
        {
            const float letters = 74, width = 300, right = 490, middle = 130;
            string[] words = [.. line.Split('[').Skip(1).Select(rest => rest[..rest.IndexOf(']')])];
            // All gaps take the width of the longest word plus 40, so their size does not tell
            // which word belongs where.
            var sentence = Gapped(line, letters, words.Max(w => new Label(w, letters) { Weight = 800 }.Measure().X) + 40, 820).At(right, middle);
            // Collected before the loop renames them, since they are found by the name "gap". Zip
            // then pairs them with the words in the order of the line.
            Node[] gaps = [.. sentence.Children.Where(c => c.Name == "gap")];
            foreach (var (gap, word) in gaps.Zip(words))
                Named(word, gap).Add(Later("right", Group("", 0, 0, gap.Width, gap.Height, new PopUp(), Text(word, letters, 0, 0, gap.Width, weight: 800, color: Color.Green.Darker(.3f)))));
            gaps[^1]["right"].Add(new ComesAlive { Does = happened, Stays = false });
            // Cards lie in alphabetical order, not in that of the sentence: out, reading, was,
            // went, when. Tilt and height come from the letters, so they are the same each time:
            // "was" has three letters and turns by 4, "went" has four and turns by -4. The slot
            // group has the sentence's own centre, so the gaps keep their positions.
            return Group(name, 0, 0, 0, 0,
                Candlelight(-300, 40, 1500), TableEdge(-250, "#A06A46"),
                Flat("cover", 15, 125, 1860, 820, "#7A4FB0", 50),
                Panel("left page", -440, 130, 910, 770, "#FFFDF5"), Panel("right page", right - 20, 130, 910, 770, "#FFFDF5"),
                // Mouse reads it to whoever has to put it together.
                Photo(tells, -425, 110, 760, 640).Sounds(Spoken(SentenceScenes.Whole(line), "mouse"), .5f),
                sentence,
                Group("slot", right, middle, 0, 0, gaps),
                Group("drag", 80, -415, 0, 0, words.Order(StringComparer.OrdinalIgnoreCase).Zip(SideBySide(words.Length, width + 36), (word, x) =>
                    // The wind has left them lying anyhow.
                    DragCard(word, width, 120, longest: 9).Turned(word.Length % 2 * 8 - 4).At(x, word[0] % 3 * 14 - 14))));
        }
    }
}
