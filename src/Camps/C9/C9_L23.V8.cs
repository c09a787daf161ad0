/*
 * Builds a matching game in which each found pair is rewarded with a scene of its own. V8 keeps
 * the words, sentences and scene of a pair together in one tuple, spreads the words over two
 * columns and tells the part the number of each partner. When the right partner is tapped, its
 * "active" node shows, and ShowsPair on it opens the scene of the same name. Hiding that button
 * after both sentences closes the scene, and the left column opens for the next choice.
 */
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// One is big, the other is the biggest: as soon as the sentence is whole, it wins its record.
public sealed partial class C9_L23
{
    /// <summary>
    /// Each scene gets its name from Right where "seen" is put together, so word and scene can't
    /// drift apart. "seen" comes last in the scene, and so lies over words and party while the pair
    /// is told.
    /// </summary>
    public Node V8()
    {
        // Who is the best, the worst, the biggest … fills the stage while the pair is told.
        (string Left, string Right, string One, string Other, Node Page)[] pairs =
        [
            ("good", "the best", "My cake is good.", "Grandma's is the best of all.",
                AboveWords(new(Place.Kitchen), Friend("jun", -430, Pose.Eat, .9f, holds: "🧁").Feels(Feeling.Yummy), Friend("grandma", 640, Pose.Cheer, .9f), Table(120, Ground, 600, 170), Pic("🎂", 120, -10, 440)).Bare()),
            ("bad", "the worst", "This shoe smells bad.", "That one is the worst of all.",
                AboveWords(new(Place.Bedroom), Pic("👟", -640, -220, 310), Pic("👞", -300, -220, 300), Pic("old-boot", 60, -180, 420).Wobbles(5, .1f),
                    Pic("🪰", 20, 150, 150).Comes(.2f).Wobbles(30, .5f), Pic("🪰", 190, 210, 150).Comes(.4f),
                    Friend("fox", 600, Pose.SitOnTheGround, .95f).Feels(Feeling.Sick))),
            ("big", "the biggest", "Bear's hat is big.", "Mouse's hat is the biggest of all.",
                AboveWords(new(Place.Street), Friend("fox", -720, Pose.Stand, .8f, wears: "🧢"), Friend("bear", -250, Pose.Stand, .85f, wears: "🎩").Feels(Feeling.Surprised), Friend("mouse", 330, Pose.Cheer, .9f),
                    Pic("🎩", 330, 200, 560).Moves(330, 330, .1f, .3f).Moves(330, 200, .5f, .2f), Pic("🐦", 330, 470, 170).Comes(.8f))),
            ("small", "the smallest", "My spoon is small.", "The ant's is the smallest of all.",
                AboveWords(new(Place.Kitchen), Friend("jun", -480, Pose.Hold, 1, holds: "🥄").Feels(Feeling.Surprised), AntsMeal(true)).Bare()),
            ("fast", "the fastest", "The red car is fast.", "The blue one is the fastest of all.",
                AboveWords(new(Place.Hills), Pic("🚕", 790, -180, 330), Pic("🚗", 430, -170, 440).Moves(380, -170, .2f, 2), Pic("🚙", 760, -170, 480).Moves(-560, -170, .1f, .6f),
                    AsOne(SideBySide(4, 150).Select((x, i) => Pic("💨", -70 + x, -230, 190 + i * 20).Comes(.2f + i * .08f))))),
            ("slow", "the slowest", "This bus is slow.", "That one is the slowest of all.",
                AboveWords(new(Place.Street), Pic("🚌", -560, -110, 560).Moves(-640, -110, .3f, 2.6f), Pic("💨", -230, -190, 200).Comes(.5f), Pic("🚌", 330, -110, 560),
                    Pic("🕸️", 480, 60, 230), Pic("🐌", -20, -260, 230).Moves(-260, -260, .1f, 2.4f), Pic("💤", 330, 300, 200).Comes(.4f))),
            ("tall", "the tallest", "This tree is tall.", "That one is the tallest of all.",
                AboveWords(new(Place.Park, Mood.Night), Pic("scenery/fir", -400, -60, 560), Pic("scenery/fir", -80, 0, 700), Pic("scenery/fir", 380, 130, 1000), Pic("🌙", 700, 400, 230).Moves(380, 330, .3f, .5f).Wobbles(20, .9f).Wobbles(20, 1.5f))),
            ("strong", "the strongest", "Dad's tea is strong.", "Grandma's is the strongest of all.",
                AboveWords(new(Place.LivingRoom), Friend("dad", -480, Pose.Hold, .85f, holds: "🍵").Feels(Feeling.Surprised), Friend("grandma", 600, Pose.Cheer, .85f), Table(150, Ground, 520, 150), Pic("🥄", 150, 700, 300).Moves(150, 170, .1f, .4f).Wobbles(12, .6f), Pic("🍵", 150, -50, 360))),
            ("old", "the oldest", "Dad's joke is old.", "Grandpa's is the oldest of all.",
                AboveWords(new(Place.Garden), Friend("dad", -430, Pose.Laugh, .85f), Friend("grandpa", 60, Pose.Cheer, .85f), Friend("🦕", 1300, Pose.Cheer, .95f).Moves(600, Ground, .1f, .7f))),
            ("young", "the youngest", "This chick is young.", "The egg is the youngest of all.",
                AboveWords(new(Place.Farm), Pic("🐔", -700, -130, 480), Pic("🐥", -230, -190, 360), AsOne(Pic("🥚", 330, -170, 440), Stroke("M 250 150 L 290 115 L 325 165 L 365 120", 10, "#8A6B4A")).Wobbles(7, .3f), Pic("💛", 560, 130, 170).Comes(.5f))),
        ];
        // Both lists need each index from 0 to 9 once. Left row 4 is pair 5, "slow"; 5 stands at
        // place 7 on the right, so the answer is 17, and the part finds the button as RbtnText[17
        // - 10]. An index missing on the right would give 10 - 1 = 9, the number of a left word,
        // which no tap on the right can match.
        int[] left = [3, 7, 0, 8, 5, 1, 9, 2, 6, 4], right = [6, 2, 9, 4, 0, 7, 3, 5, 1, 8];
        // data holds the left column first, because the part takes numbers below 10 as taps on the
        // left. answer and dis_data go by the row on the left. txt joins both sentences, while
        // each has a clip of its own, and the part plays the two in turn.
        var part = new C9_L23_V8
        {
            // Its rows want more room than the stage has.
            s_parent = Group("board", 0, -40, 1500, 1417),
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
        // Pair by pair the words give way to a party.
        return On(Place.Party, Scene(part,
            Friend("zarir", -790, Pose.Clap, .8f),
            Friend("mouse", -340, Pose.Dance, 1.1f),
            Pic("🎂", 0, -190, 400),
            Friend(Sloth, 0, size: .75f, y: -20),
            Pic("🏅", -10, 50, 110),
            Friend("fox", 340, Pose.Dance, .9f),
            Friend("bear", 790, Pose.Cheer, .8f),
            part.s_parent,
            part.Lm_btn,
            part.Rm_btn,
            Named("seen", AsOne(pairs.Select(p => Later(Named(p.Right, p.Page)))).Fill())));

        // One model serves ten rows: Made copies it, writes the word into both "text" nodes and
        // gives C_Btn_Sel its number. What lies over the button is not touchable, so that it
        // doesn't catch the taps; a closed column is locked through the button itself, and "mask"
        // only makes that visible.
        static Node Word(Color colour, Color chosen)
        {
            // Kept in a variable, because the same sign is a child of the word and also what
            // C_Btn_Sel points to.
            var wrong = WrongSign(70);
            // 78 is the height of a row, .055 of the board's 1417. Rows begin .06 apart, about 85
            // units, so a gap of 7 stays between them.
            return Group("word", 0, 0, 600, 78,
                new Shape { Color = colour, Radius = 34 },
                new Button(),
                new C_Btn_Sel { x_Obj = wrong },
                Label("text", Color.Ink),
                Later("active",
                    new Node { With = { new Shape { Color = chosen, Radius = 34, Touchable = false }, Label("text", Color.White), new ShowsPair() } }.Fill()),
                Later("mask", new Node { With = { new Shape { Color = Color.White.Fade(.45f), Radius = 34, Touchable = false } } }.Fill()),
                wrong);
        }

        // Starts empty and is filled by Made, which finds the dark label right under the word and
        // the white one under "active", both by the name "text".
        static Node Label(string name, Color ink) => Named(name,
            new Node { With = { new Label("", 54) { Color = ink, Weight = 800, Touchable = false } } }.Fill(2));
    }

    // Through the glass one sees the ant, and what she eats with.
    static Node AntsMeal(bool eats) => AsOne(Pic("🔍", 380, 40, 860).Floating(), Pic("🐜", 270, 120, 300).Wobbles(eats ? 12 : 0, .2f), Pic("🥄", 440, 150, 170), eats ? Pic("🍲", 430, -10, 150).Comes(.2f) : null);
}
