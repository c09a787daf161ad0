/*
 * Sets up a game of matching ten adjectives on the left with their superlatives on the right. V8
 * derives it all from one list of pairs: the order of the words, the partner of each, and the
 * sentences to be heard. C9_L23_V8 then copies the two word models into the board, compares taps
 * by number and hides each found pair, so that the picture behind comes out bit by bit. The pages
 * in "seen" are tied to the words by name alone.
 */
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// One is big, the other is the biggest: as soon as the sentence is whole, it wins its record.
public sealed partial class C9_L23
{
    /// <summary>
    /// Each name under "seen" has to match a Right word letter by letter. ShowsPair looks there for
    /// the name of the chosen word: "the best" finds its page, while "good" finds none and changes
    /// nothing. A misspelt name would just as quietly show nothing.
    /// </summary>
    public Node V8()
    {
        (string Left, string Right, string One, string Other)[] pairs =
        [
            ("good", "the best", "This cake is good.", "That one was the best!"),
            ("bad", "the worst", "This shoe smells bad.", "That one is the worst!"),
            ("big", "the biggest", "Bear's hat is big.", "Mouse wears the biggest!"),
            ("small", "the smallest", "My spoon is small.", "The ant has the smallest."),
            ("fast", "the fastest", "The red car is fast.", "The fastest has no petrol."),
            ("slow", "the slowest", "This bus is slow.", "The slowest has a snail at the wheel."),
            ("tall", "the tallest", "This tree is tall.", "The tallest tickles the moon."),
            ("strong", "the strongest", "Dad's tea is strong.", "In the strongest the spoon stands up."),
            ("old", "the oldest", "This joke is old.", "The oldest made the dinosaurs laugh."),
            ("young", "the youngest", "This chick is young.", "The youngest is still an egg."),
        ];
        // The rows of both columns, as indexes into pairs; each list must hold 0 to 9 once. Left
        // row 0 is pair 3, "small"; 3 stands at place 6 on the right, so its answer is 10 + 6 =
        // 16, and data[16] is "the smallest". No row has both words of a pair.
        int[] left = [3, 7, 0, 8, 5, 1, 9, 2, 6, 4], right = [6, 2, 9, 4, 0, 7, 3, 5, 1, 8];
        // dis_data follows the left column, since the part reads it with the row that was chosen
        // there.
        var part = new C9_L23_V8
        {
            // Its rows want more room than the stage has.
            s_parent = Group("board", 190, 5, 1750, 1240),
            data = [.. left.Select(i => pairs[i].Left), .. right.Select(i => pairs[i].Right)],
            answer = [.. left.Select(i => 10 + Array.IndexOf(right, i))],
            dis_data = [.. left.Select(i => new C9_L23_V8_data
            {
                txt = $"{pairs[i].One} {pairs[i].Other}",
                sound = [Spoken(pairs[i].One), Spoken(pairs[i].Other)],
            })],
            Lm_btn = Later(Word("#DDF1FF", Color.Blue)),
            Rm_btn = Later(Word("#FFF1C9", Color.Orange)),
        };
        // Who is the best, the worst, the biggest … stands there while the pair is told.
        Node[] seen =
        [
            Host(),
            Named("the best", AsOne(Pic("🎂", -745, -150, 370), Pic("⭐", -745, 150, 190).Comes(.3f))),
            Named("the worst", AsOne(Pic("old-boot", -745, -170, 360), Pic("🪰", -745, 110, 130).Wobbles(30, .2f).Wobbles(30, 1))),
            Named("the biggest", AsOne(Friend("mouse", -745, Pose.Stand, 1.3f), Pic("🎩", -745, 160, 430).Moves(-745, 110, .2f, .4f))),
            Named("the smallest", AsOne(Pic("🐜", -790, -200, 270), Pic("🥄", -640, -230, 90))),
            Named("the fastest", AsOne(Pic("⛽", -850, -180, 260), Pic("🏎️", -700, -240, 290).Wobbles(4, .2f).Wobbles(4, 1))),
            Named("the slowest", AsOne(Pic("🚌", -745, -130, 400), Pic("🐌", -800, 110, 200))),
            Named("the tallest", AsOne(Pic("🌲", -745, -110, 480).Grows(1.25f, .2f, 1.5f), Pic("🌙", -690, 270, 150).Wobbles(14, 1.7f))),
            Named("the strongest", AsOne(Pic("🥄", -725, 20, 240), Pic("🍵", -745, -170, 360))),
            Named("the oldest", AsOne(Pic("🦕", -745, -110, 420).Wobbles(7, .2f).Wobbles(7, .9f), Pic("😂", -620, 170, 130).Comes(.5f))),
            Named("the youngest", AsOne(Pic("🐤", -820, -210, 220), Pic("🥚", -650, -220, 200).Wobbles(12, .3f).Wobbles(12, 1.2f))),
        ];
        // Pair by pair the words give way to a picture.
        var picture = Page(Place.Party,
            Friend("zarir", -760, Pose.Clap, 1),
            Friend("mouse", -420, Pose.Dance, 1.5f),
            Pic("🎂", 0, -190, 400),
            Friend(Sloth, 0, size: .75f, y: -20),
            Pic("🏅", -10, 50, 110),
            Friend("fox", 400, Pose.Dance, 1),
            Friend("bear", 740, Pose.Cheer, 1));
        // The panel comes before the board, so that the words lie over it. The columns take .1 to
        // .9 of the board's 1750, which is 1400 units and enough to hide a photo of 1380.
        return On(Place.Classroom, Scene(part,
            Named("seen", AsOne(seen.Select((s, i) => i == 0 ? s : Later(s)))),
            Panel("picture", 190, 22, 1410, 800, Color.White, Photo(picture, 0, 0, 1380)),
            part.s_parent,
            part.Lm_btn,
            part.Rm_btn));

        // Made writes the word into "text" and into the "text" within "active"; Lacks complains if
        // either is missing.
        static Node Word(Color colour, Color chosen)
        {
            var wrong = WrongSign(60);
            // A row is .055 of the board's 1240, about 68, and the next one begins after .06,
            // about 74. The cover adds 10 to the height and 36 to the width, which closes this gap
            // and the one of 35 between the columns.
            return Group("word", 0, 0, 600, 68,
                // Together they cover the picture.
                new Node("cover") { Size = new(36, 10), AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, With = { new Shape { Color = colour, Touchable = false } } },
                new Shape { Color = colour, Radius = 26 },
                new Button(),
                new C_Btn_Sel { x_Obj = wrong },
                Label("text", Color.Ink),
                Later("active",
                    new Node { With = { new Shape { Color = chosen, Radius = 26, Touchable = false }, Label("text", Color.White), new ShowsPair() } }.Fill()),
                Later("mask", new Node { With = { new Shape { Color = Color.White.Fade(.45f), Radius = 26, Touchable = false } } }.Fill()),
                wrong);
        }

        static Node Label(string name, Color ink) => Named(name,
            new Node { With = { new Label("", 44) { Color = ink, Weight = 800, Touchable = false } } }.Fill(2));
    }

    // Through the glass one sees the ant, and what she eats with.
    static Node AntsMeal(bool eats) => AsOne(Pic("🔍", 380, 40, 860).Floating(), Pic("🐜", 270, 120, 300).Floating().Wobbles(eats ? 12 : 0, .2f), Pic("🥄", 420, 130, 90).Floating(), eats ? Pic("🍲", 420, 20, 110).Floating().Comes(.2f) : null);
}
