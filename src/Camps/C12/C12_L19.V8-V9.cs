/*
 * Plays the end of the journey in two scenes. In V8 a wet letter is put together from pairs of
 * cards: the part holds the questions and the same card nodes that the scene shows, and each
 * solved pair brings out one line. V9 asks for ten missing words on the way through sea, desert
 * and savanna and closes with an evening picture. Both draw the snail with her letter through
 * Postwoman, as V5 does, so a change there is seen in all three.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// Snail takes the letter to Kenya after all.
public sealed partial class C12_L19
{
    const string NoWishes = "letter without wishes";

    /// <summary>Snail, with a letter on her shell.</summary>
    static Node Postwoman(float x, float y, float size, Sprite? letter = null)
    {
        var snail = Friend("snail", x, size: size, y: y);
        // The letter sits 165 times her size above the ground; half the height is taken off
        // because its place is counted from her middle. It lies towards the nearer side of the
        // stage and leans that way. In V9 she stands at -420, -330 with size 2.1, so the letter is
        // near -479, 16, and the loose letter that flies to Amina starts from -480, 20.
        snail.Add(Pic(letter ?? "💌", (x < 0 ? -28 : 28) * size, 165 * size - snail.Height / 2, 84 * size).Turned(x < 0 ? -8 : 8));
        return snail;
    }

    /// <summary>
    /// The lines stand in the order of the problems below, because ultiTwoTapPart takes the line to
    /// show by questionNum.
    /// </summary>
    public Node V8()
    {
        // Each pair writes a line of the letter.
        (string First, string Second, string Line)[] pairs =
        [
            ("Dear", "Amina", "Dear Amina,"),
            ("for", "five years", "I've lived here for five years,"),
            ("since", "last summer", "and I've known you since last summer."),
            ("Best wishes", "Pip", "Best wishes, Pip"),
            ("Kenya", "Africa", "Kenya, Africa"),
        ];
        // The first three words come back before the last question, as wrong choices, so they must
        // belong to pairs that are solved by then. "five years", "Dear" and "since" do. "Africa"
        // is the fourth and is still needed, so it must not move further to the front.
        string[] words = ["five years", "Dear", "since", "Africa", "Pip", "for", "Kenya", "Best wishes", "Amina", "last summer"];
        // Five cards hang on each cord, 272 apart and 264 wide. "Best wishes" is number 7, so it
        // is in column 2 of the lower row, at -285 + 2 * 272 = 259 and 130.
        Node[] cards = [.. words.Select((word, i) => Wet(word, -285 + i % 5 * 272, i < 5 ? 330 : 130))];
        // Both card lists are made from words in the same order, so a node and its Card share a
        // number. The answers name two cards with a comma between them, and each has to be spelled
        // as in words.
        var part = new ultiTwoTapPart
        {
            rightClip = "fx:right",
            cards = [.. words.Select(word => new Card { _identifier = word })],
            cardTransList = cards,
            problems =
            [
                Ask("The letter begins with a word and a name.", "Dear,Amina"),
                Ask("How long? Find the little word and the number of years!", "for,five years"),
                Ask("From when? Find the other little word and the season!", "since,last summer"),
                Ask("It ends with two words and a name.", "Best wishes,Pip"),
                Ask("Where does it go? Find the country and its continent!", "Kenya,Africa"),
            ],
        };
        // The part looks up "letter" by name and takes its child by number, so the lines must be
        // its direct children and stay in order. They begin hidden. The first four are 80 apart,
        // like the rules on the paper, and the fifth goes beside the stamp as the address. The
        // ship has to be there too, since a mistake sends a wave against it.
        return On(Place.Sea, Scene(part,
            [
                Flat("water", 0, -260, 1920, 620, "#4FB2F2", 0),
                Cord("#F3E2BE", 8, new(-640, 420), new(200, 372), new(980, 410)),
                Cord("#F3E2BE", 8, new(-640, 240), new(200, 162), new(980, 200)),
                Plank(180, -345, 1500, 60),
                Box(400, -170, 1040, 340, 24, "#FFFDF2", "#F6E8C6"),
                AsOne(SideBySide(4, 80).Select(y => Box(400, -182 + y, 900, 6, 3, "#E3D3AE"))),
                Group("letter", 400, -170, 0, 0, pairs.Select((pair, i) => Later(i < 4 ? Text(pair.Line, 52, 0, 122 - i * 80, 960, align: Align.Left, weight: 800)
                    : AsOne(Pic(Zebra, 400, 90, 170).Turned(6), Text(pair.Line, 52, 260, -118, 440, color: Color.Red, weight: 800))))),
                Postwoman(-380, -350, 1.15f),
                .. cards,
            ]).WithShip("✉️", -710, 110, 600))
            .After(([("snail worried", "A wave has opened my postbag. Help me!")],
                Page(Place.ShipDeck,
                    Postwoman(-300, -420, 2.3f).Feels(Feeling.Worried),
                    Pic("🌊", 900, 40, 1100).Moves(620, -20, .2f, 1),
                    Pic("💌", 240, 160, 230).Moves(420, 300, .5f, 1.5f),
                    Pic("✉️", 60, 300, 190).Moves(160, 400, .8f, 1.5f))));

        static Node Wet(string word, float x, float y)
        {
            var card = WordCard(word, 264, 170, x, y);
            // The smaller type is for the longest words, "Best wishes" and "last summer", on a
            // card 264 wide. The label has to be at "face" and then "text", or this fails.
            card["face"]["text"].Get<Label>()!.FontSize = 37;
            return card;
        }
    }

    /// <summary>
    /// The height follows from the zoom, 112 at 1.2 and 142 at 1.7, so a page chooses only the zoom
    /// and the place.
    /// </summary>
    static Node Savanna(float zoom, float x) => Kenya.Land(zoom, x, 60 * zoom + 40);

    /// <summary>
    /// A sentence holds its answer in brackets, and the wrong words follow with commas. Stop gets
    /// the figures before the answer and then those after it, and what shall remain, like the hut,
    /// is given in both. The order is the story: Snail carries the letter until the eighth page,
    /// and there she appears without it.
    /// </summary>
    public Node V9()
    {
        // This is the common ground of the figures; a page that needs them lower or higher adds to
        // it, as feet - 40 = -310.
        const float feet = -270;
        (string Sentence, string Others, Node Page)[] asked =
        [
            ("<by=snail>The ship has left. I already [miss] Pip!", "cry, wait, sleep",
                Stop(new(Place.ShipDeck), 1.2f,
                    [Postwoman(-260, feet, 2.2f).Feels(Feeling.Sad)],
                    Postwoman(-260, feet, 2.2f).Feels(Feeling.Content), Pic(Doing("pip", Pose.Wave), 400, 90, 520).Comes(.1f), Pic("❤️", 660, 300, 170).Comes(.5f))),
            ("<by=snail>I've been on this whale [since] Monday.", "for, in, to",
                Stop(AsOne(Landscape(Place.Sea, 1.3f, 0, 118), Flat("water", 0, -230, 1920, 640, "#4FB2F2", 0)),
                    [Pic("🐳", 60, -60, 760), Postwoman(60, 130, .95f)],
                    Box(60, 270, 70, 230, 30, "#E4F7FF", "#8FD3FA").Comes(.1f), Pic("💦", -90, 330, 180).Comes(.2f), Pic("💦", 210, 330, 180).Mirrored().Comes(.2f),
                    Pic("🐳", 60, -60, 760), Postwoman(60, 130, .75f).Feels(Feeling.Surprised).Moves(60, 330, .1f, .5f))),
            ("<by=snail>Look! I've never been [abroad] before!", "since, wishes, for",
                Stop(new(Place.Beach), 1.2f,
                    [Postwoman(-330, feet, 2), Friend("🦀", 430, Pose.Stand, 1.3f, feet)],
                    Postwoman(-330, feet, 2).Feels(Feeling.Proud), Friend("🦀", 430, Pose.Cheer, 1.3f, feet), Pic(Zebra, 400, 300, 260).Moves(-530, -60, .1f, .5f).Grows(.75f, .1f, .5f).Turns(-8, .1f, .5f))),
            ("<by=snail>We've been in the sand [for] three weeks.", "since, at, until",
                Stop(new(Place.Desert), 1.2f,
                    [Friend("🐪", 0, Pose.Walk, 1.5f, feet), Postwoman(120, 185, .7f).Feels(Feeling.Tired)],
                    Oval(420, -200, 900, 200, "#8FD9F7", "#4FB2F2"), Friend("🐪", -260, Pose.Cheer, 1.5f, feet), Postwoman(480, -210, 1.1f).Feels(Feeling.Happy), Pic("💦", 640, 60, 260).Comes(.3f))),
            ("<by=snail>Excuse me, how [long] have you been asleep?", "old, tall, far",
                Stop(Savanna(1.2f, 0),
                    [Friend("🐾🦁", 260, Pose.Sleep, 1.5f, feet + 70), Pic("💤", 560, 330, 200), Postwoman(-480, feet, 1.3f)],
                    Friend("🐾🦁", 200, Pose.Cheer, 1.4f, feet), Postwoman(-480, feet, 1.3f).Feels(Feeling.Scared).Trembles())),
            ("These two have [known] each other for seventy years.", "been, gone, lived",
                Stop(Savanna(1.5f, 300),
                    [Friend("🐘", -420, Pose.Stand, 1.5f, feet), Friend("🐘", 420, Pose.Stand, 1.5f, feet), Postwoman(0, feet, .8f)],
                    Friend("🐘", -420, Pose.Cheer, 1.5f, feet), Friend("🐘", 420, Pose.Cheer, 1.5f, feet), Pic("❤️", 0, 330, 220).Comes(.1f), Postwoman(0, feet, .8f).Feels(Feeling.Laughs))),
            ("Amina has [lived] in this house all her life.", "known, gone, missed",
                Stop(Savanna(1.2f, -100),
                    [Hut(230, 120, 860), Postwoman(-520, feet, 1.5f)],
                    Hut(230, 120, 860), Postwoman(-520, feet, 1.5f).Feels(Feeling.Happy), Amina.Friend(230, Pose.Cheer, 1.05f, feet - 40).Comes(.1f))),
            ("<by=snail>I've got a letter from your pen [friend]!", "letter, stamp, wishes",
                Stop(Savanna(1.7f, -200),
                    [Postwoman(-420, feet - 60, 2.1f), Amina.Friend(360, Pose.Ask, 1.3f, feet - 40)],
                    Friend("snail", -420, size: 2.1f, y: feet - 60).Feels(Feeling.Proud), Amina.Friend(360, Pose.Cheer, 1.3f, feet - 40), Pic("💌", -480, 20, 180).Moves(360, 10, .1f, .7f).Grows(1.3f, .1f, .7f))),
            ("\"[Dear] Amina, how are you?\"", "Goodbye, From, Yours",
                Stop(Savanna(1.4f, 100),
                    [Friend(Grandmother, -640, Pose.Ask, 1.2f, feet - 40), Amina.Friend(500, Pose.Point, .95f, feet - 40), Pic(NoDear, -70, 130, 680)],
                    Friend(Grandmother, -640, Pose.Clap, 1.2f, feet - 40), Amina.Friend(500, Pose.Cheer, .95f, feet - 40), Pic(Dear, -70, 130, 680))),
            ("<by=👧🏿>Oh, goat! Only the best [wishes] are left!", "biscuits, pens, stamps",
                Stop(Savanna(1.6f, 100),
                    [Pic("🐐", 250, 110, 800), Amina.Friend(-560, Pose.Head, 1.4f, feet - 60), Pic(Eaten, -60, 10, 420)],
                    Pic("🐐", 250, 110, 800).Wobbles(4, .2f), Amina.Friend(-560, Pose.Laugh, 1.4f, feet - 60), Pic(Eaten, -60, 10, 420).Grows(1.5f, .1f, .5f))),
        ];
        // Snail has a different letter here, the answer for the way back, because she has given
        // the first one to Amina.
        var end = Kenya.InTheEvening(1.15f, 0, 20,
            Hut(-700, 60, 560),
            Friend(Grandmother, -560, Pose.Wave, 1),
            Amina.Friend(-250, Pose.Wave, 1),
            Pic("🐐", 30, -230, 300),
            Friend("🦒", 700, Pose.Stand, 1, -230),
            Postwoman(470, -420, 2, "✉️"));
        var part = new GapFieldPart();
        // GapsAmong and the counter get the same part, so the counter belongs to the questions
        // that are being played.
        return WithCounter(part.GapsAmong(Place.Beach, asked), part, end).Ends("snail", "Write soon! I'll bring your letter!").WithAmina();
    }
}
