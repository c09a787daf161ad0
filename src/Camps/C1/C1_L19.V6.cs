/*
 * Builds a quiz of seven yes-or-no questions about letters of which only a part is seen. V6 keeps
 * each question together with two pictures, one with the letter hidden and one with it found, and
 * spreads them over the part's questions and the group "pictures". Judging is left to the script,
 * which knows the answers only by number; after a right answer it finds the guest of that number
 * and changes "hidden" for "found". In the pictures what hides comes after who hides, since later
 * things are drawn in front.
 */
using static Kestova.Lessons.ClayLetters;

namespace Kestova.Camps;

// Five letters play hide and seek.
public sealed partial class C1_L19
{
    // Of each letter only a part is seen, until it jumps out.
    public Node V6()
    {
        // Yes and no must alternate as in the script's Answers, beginning with yes: an A is behind
        // the tree (0), but the legs in the bush are a D's and not a B's (1). Moving or adding a
        // question means changing Answers too. The two clips say the same words that CorrectAnswer
        // shows.
        var part = new C1_L19_V6 { clipRight = Spoken("You are right."), clipNo = Spoken("No, it isn't!") };
        (string Line, Node Hidden, Node Found)[] questions =
        [
            ("Who is behind the tree? Is it an A?",
                View(Place.Park, 1.3f, 0, 40,
                    Clay("A/waves/right", -520, -330, 680),
                    Near("oak", -130, 120, 1300),
                    Friend("🐿️", 330, Pose.Sit, .8f, -380)),
                View(Place.Park, 1.9f, 0, 100,
                    Clay("A/cheers/glad", -220, -400, 860),
                    Pic(Apple, -220, 420, 210),
                    Near("bough", 420, 400, 1100))),
            ("Two legs in the bush! Is it a B?",
                View(Place.Garden, 1.5f, 200, 0,
                    Upturned(Clay("D/hangs", -200, -250, 640)),
                    Near("roses", -200, -260, 1000),
                    Friend("🐞", 270, Pose.Wave, .5f, -90)),
                View(Place.Garden, 1.8f, 300, 60,
                    Clay("D/waves/glad", -330, -400, 860),
                    Pic("🌸", -440, 400, 150),
                    Friend("🐕", 260, Pose.Laugh, 1, -400))),
            ("It's behind Fox. Is it a C?",
                View(Place.Forest, 1.4f, 0, 0,
                    Clay("C/waves/right", -290, -240, 760),
                    Friend("fox", 20, Pose.Hush, 1.7f, -640).Looks(6, 0)),
                View(Place.Forest, 1.6f, -200, 0,
                    Friend("fox", 180, Pose.Mouth, 1.5f, -560).Feels(Feeling.Surprised).Looks(-8, 2),
                    Clay("C/cheers/glad", -420, -420, 840))),
            ("It's on the roof. Is it an E?",
                Page(new Backdrop(Place.Night),
                    Pic("🌕", 300, 330, 260),
                    Clay("A/sits/right", -230, -20, 500),
                    Near("cottage", -230, -390, 1250)),
                Page(new Backdrop(Place.Night),
                    Pic("🌕", -180, 120, 860),
                    Clay("A/carries/glad", -180, -200, 560),
                    Friend("🐈", -180, Pose.Wave, .75f, 275),
                    Near("cottage", -160, -640, 1250))),
            ("It's under the basket. Is it a D?",
                View(Place.Beach, 1.4f, 0, 0,
                    Clay("D/stands/right", -220, -400, 760),
                    Pic("🧺", -220, 200, 860).Turned(172)),
                View(Place.Beach, 1.7f, 200, 0,
                    Clay("D/cheers/glad", -220, -410, 820),
                    Pic("🧺", -220, 350, 420).Turned(188),
                    Friend("🦀", 330, Pose.Cheer, .8f, -390))),
            ("Shh! It's asleep. Is it a C?",
                InBed(Pic("clay letter/E/stands/asleep", -230, 40, 900), Pic("💤", 130, 400, 170)),
                InBed(Pic("clay letter/E/cheers", -230, 100, 900), Pic("⏰", 410, 40, 280).Wobbles(20, .1f).Wobbles(20, .6f))),
            ("It's in the flowers. Is it an E?",
                View(Place.Meadow, 1.4f, 0, 0,
                    Clay("E/stands/up", -220, -400, 760),
                    Pic("🦋", -80, 380, 140),
                    Near("flowers", -520, -230, 760),
                    Near("bluebells", 60, -260, 760)),
                View(Place.Meadow, 1.8f, 300, 0,
                    Clay("E/waves/glad", -220, -420, 900),
                    Pic("🦋", 60, 340, 210),
                    Near("wildflowers", 400, -330, 700))),
        ];
        part.problems = [.. questions.Select(q => Ask(q.Line))];
        // Yes must be 0 and No 1: the number of the button is also the answer in Answers, and the
        // script uses it to light the button and to place the wrong sign.
        part.itemsList =
        [
            Answer("Yes", "👍", Color.Green, 215).Calls(part.ClickYesNoBtn, 0),
            Answer("No", "👎", Color.Red, -25).Calls(part.ClickYesNoBtn, 1),
        ];
        // CorrectAnswer looks for "pictures", "hidden" and "found" by name and for the guest by
        // the question's number. Without a group called "pictures" nobody would jump out, and
        // nothing would report it. The wrong sign comes last, so it lies over the button on which
        // Wrong puts it.
        return On(Place.Garden, Scene(part,
            Group("pictures", 0, 0, World.Width, World.Height, questions.Select((q, i) => Later(Group($"guest {i}", 0, 0, World.Width, World.Height,
                Named("hidden", q.Hidden),
                Later("found", q.Found))))),
            Group("answers", 0, 0, 0, 0, part.itemsList),
            part.wrongSign = WrongSign(180)));

        // The buttons are 200 high and their middles 240 apart (215 and -25), which leaves 40
        // between them. RightMark is the child that Light switches.
        static Node Answer(string name, Sprite sign, Color colour, float y) => Group(name, 755, y, 340, 200,
            new Shape { Color = colour.Lighter(.15f), Bottom = colour, Radius = 80, Lip = 16, Shadow = 10 },
            RightMark(340, 200),
            Pic(sign, -90, 8, 120),
            Text(name, 84, 55, 8, 200, 150, Color.White, weight: 800));

        static Node Upturned(Node letter)
        {
            // Mirrors from top to bottom, so the legs point up. Unlike half a turn, this leaves
            // the D's round side where it was.
            letter.Scale = new(1, -1);
            return letter;
        }

        // From above, by the light of the moon.
        static Node InBed(params IEnumerable<Node> who) => Page(Place.Paper,
        [
            Grounds.Stretched("boards", 0, 0, 1960, 1300, "#7A72C4"),
            Oval(500, -260, 900, 620, "#E88FB4", "#B0629A"),
            Box(-230, -20, 900, 1240, 60, "#C98250", "#8F5530"),
            Box(-230, -50, 820, 1200, 50, "#A9C4FF", "#7F98E8"),
            Pic("pillow", -230, 260, 800),
            .. who,
            Duvet(-230, -370, 840, 560, Color.Blue),
            Pic("slippers", 470, -290, 260).Turned(20),
        ]);
    }
}
