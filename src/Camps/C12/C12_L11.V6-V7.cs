/*
 * Builds two exercises about what is likely. V6 lists six matches in one table and derives the
 * problems, the answer cards and the scene from it, so that all of them keep the same order. V7
 * makes five sentences with a missing word and fifteen story pages about a race, which the
 * sentences look back on. The two share no state, only the drawing helpers of the class and the
 * imported views, and each call makes new nodes.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// Who is likely to win, and who does.
public sealed partial class C12_L11
{
    /// <summary>
    /// Each match carries its sentence, the answer, a reply for right and wrong, a backdrop and
    /// exactly two players. In a Spot the first picture is the player before the click, and those
    /// after it show what comes of the match. That is why the giraffe with its ball, and the
    /// elephant with its flower, are joined by AsOne: both parts belong to the first picture.
    /// </summary>
    public Node V6()
    {
        // Which of the two is asked depends on the place of the match in the table, not on
        // anything written in its row: 0, 2 and 3 ask for the winner, 1, 4 and 5 for the loser.
        // The gifts follow the same split, flowers for a winner and a heart for a loser.
        const string winner = "In your opinion, who's the likely winner? Click!", loser = "In your opinion, who's the likely loser? Click!";
        static Node Ring(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, 1.15f, 0, 30, with);
        // Mei throws flowers to a winner, and a loser gets her heart.
        static Node Flies(Sprite what, float x, float y) => Pic(what, -700, -120, 210).Moves(x, y, .5f, .9f);
        // Kept in a variable because two players refer to this one node: it is the duck's own
        // picture, and the horse's Spot names it in Instead, so that the running duck gives way to
        // the surprised one when the horse splashes into the pond. A second, equal duck would not
        // do there.
        var duck = Friend("🦆", 210, Pose.Run, .85f, -370).AtIt().FacingRight();
        // Who is who's likely match? Both stand in the ring, and show what comes of it.
        (string Line, string Answer, string Right, string Wrong, Node Ring, Node[] Players)[] asked =
        [
            ("Panda and Mouse are having a noodle race.", "Panda", "In my opinion, it's Panda, too. He never breathes.", "Look at the two mouths!",
                Ring(Place.Circus, Mood.Day, Table(0, -340, 1500, 250)),
                [
                    Spot("Panda", -360, 30, 480, 620,
                        Friend("panda", -360, Pose.Eat, 1.35f, -400, holds: "🍜"),
                        Friend("panda", -360, Pose.Cheer, 1.35f, -400).Round(.8f), Pic("🍜", -80, 300, 200).Turns(360, .1f, .8f), Flies("💐", -120, 40)),
                    Spot("Mouse", 420, 0, 420, 560, Friend("mouse", 420, Pose.Eat, 1.25f, -370, holds: "🍜")),
                ]),
            ("A cat and a fish are trying to climb a tree.", "fish", "Yes, trees are too dry for him.", "Who has no paws?",
                Ring(Place.Garden, Mood.Day, Pic("scenery/oak", -120, 60, 1050)),
                [
                    Spot("cat", -50, -80, 420, 460, AsOne(Friend("🐈", 1, Pose.Climb, .9f, -150).Floating()).At(-50, -80).Turned(-60)),
                    Spot("fish", 480, -200, 420, 330,
                        Pic("🐟", 480, -200, 400).Wobbles(12, .2f),
                        Pic("🐟", 480, -200, 300).Moves(480, 130, .1f, .4f).Moves(480, -60, .6f, .3f),
                        Pic("🪣", 480, -210, 380).Comes(.1f),
                        Pic("💦", 480, 130, 260).Comes(.9f), Flies("💗", 230, 60)),
                ]),
            ("A giraffe is playing basketball against a penguin.", "giraffe", "She only has to look into the basket.", "Who's closer to the basket?",
                Ring(Place.SchoolYard, Mood.Evening, Plank(100, 20, 40, 760), Pic("🧺", 100, 350, 290)),
                [
                    Spot("penguin", 500, -160, 380, 420, Friend("🐧", 500, Pose.Cheer, .95f), Friend("🐧", 500, Pose.Jump, .95f)),
                    Spot("giraffe", -340, 30, 560, 800,
                        AsOne(Friend("🦒", -340, Pose.Stand, 1.35f, -380), Pic("🏀", 340, -290, 180)),
                        Friend("🦒", -340, Pose.Cheer, 1.35f, -380), Pic("🏀", -60, 440, 180).Moves(100, 400, .2f, .5f), Flies("💐", -100, -200)),
                ]),
            ("A horse and a duck are running to the pond.", "horse", "Splash! Now the duck gets wet, too.", "Count the long legs!",
                Ring(Place.Hills, Mood.Evening, Oval(700, -300, 760, 190, "#8FD9F7", "#4FB2F2")),
                [
                    Spot("duck", 210, -190, 330, 340, duck),
                    Spot("horse", -270, -60, 560, 560,
                        Friend("🐎", -270, Pose.Run, .95f, -350).AtIt().FacingRight(),
                        new Instead { of = duck }, Friend("🐎", -270, Pose.Stand, .9f, -350).Moves(560, -385, .1f, .7f).Does(Pose.Cheer, .9f),
                        Oval(600, -350, 560, 90, "#8FD9F7", "#4FB2F2").Comes(.7f),
                        Friend("🦆", 60, Pose.Cheer, .85f, -370).Feels(Feeling.Surprised, .8f),
                        Pic("💦", 260, -60, 260).Mirrored().Comes(.8f), Pic("💦", 60, 100, 230).Comes(1), Flies("💐", 420, 200)),
                ]),
            ("Owl and Bear want to stay awake all night.", "Bear", "He was asleep before you clicked.", "For one of them the night is the day.",
                Ring(Place.Meadow, Mood.Night, Pic("🌙", 80, 360, 230)),
                [
                    Spot("Owl", -320, -20, 460, 620, Friend("owl", -320, Pose.Read, 1.35f, -400)),
                    Spot("Bear", 430, -20, 520, 640,
                        Friend("bear", 430, Pose.Stand, 1.3f, -390).Feels(Feeling.Tired),
                        Asleep("bear", 430, 1.2f, -370), Pic("💤", 560, 180, 290).Comes(.4f), Flies("💗", 200, 60)),
                ]),
            ("An elephant and a mouse are playing hide and seek.", "elephant", "Somebody's ears stuck out from behind the flower.", "Who fits behind a flower?",
                Ring(Place.Jungle, Mood.Day),
                [
                    Spot("elephant", -260, 0, 760, 720,
                        AsOne(Friend("🐘", -260, Pose.Sit, 1.3f, -370), Pic("🌷", -240, -190, 420)),
                        Friend("🐘", -260, Pose.Cheer, 1.3f, -370), Pic("🌷", -240, -190, 420).Moves(-240, 300, .2f, .6f), Flies("💗", 130, 100)),
                    Spot("mouse", 540, -80, 360, 520, Friend("mouse", 540, Pose.Eyes, 1.2f, -370)),
                ]),
        ];
        // Cards and their nodes are flattened from the table in the same way, so index n means the
        // same player in both lists: match 1 owns entries 2 and 3, the cat and the fish. Both
        // cards of a match carry the same two replies. The identifier is the node's name, and the
        // answers are spelled like the names given to Spot, such as "Panda" but "fish". A new
        // match anywhere but at the end shifts the indexes that choose between winner and loser.
        var part = new C12_L11_V6
        {
            problems = [.. asked.Select((a, i) => "mei".Asks(a.Line, a.Answer).Reply(i is 0 or 2 or 3 ? winner : loser, "mei"))],
            cardTransList = [.. asked.SelectMany(a => a.Players)],
            cards = [.. asked.SelectMany(a => a.Players.Select(player => new Card
            {
                _identifier = player.Name,
                _rightdescription = a.Right,
                _rightaudio = Spoken(a.Right, "mei"),
                _wrongdescription = a.Wrong,
                _wrongaudio = Spoken(a.Wrong, "mei"),
            }))],
        };
        // The answers group holds the very nodes that the part has in cardTransList, one bundle
        // for each match, in the order of the rings. Mei stands at x -775 and the gifts set out
        // from (-700, -120), right beside her, so they seem to come from her; move her and that
        // starting point together.
        return On(Place.Circus, Scene(part,
            WithEachQuestion(asked.Select(a => a.Ring)),
            Friend("mei", -775, Pose.Hold, .9f, -410, "💐").FacingRight(),
            Group("answers", 0, 0, 0, 0, asked.Select(a => Later(AsOne(a.Players))))));
    }

    /// <summary>
    /// Every measure of the pole comes from the flag's size, so the two stay joined at any scale.
    /// For Goal(560, 60, 560) the pole is placed at x 319.2 and y -52, 22.4 wide and 588 high. It
    /// comes first in the list, so the flag lies over it.
    /// </summary>
    static Node Goal(float x, float y, float size) =>
        AsOne(Flat("pole", x - size * .43f, y - size * .2f, size * .04f, size * 1.05f, "#E9C48C", 6), Pic("🏁", x, y, size));

    /// <summary>
    /// The pages kept in variables below each serve one line of the story. In the last of them the
    /// times depend on each other: the cloud leaves at 2.6 and takes 1, the sun comes at 3, and Fox
    /// is surprised at 3.2, when it is already out.
    /// </summary>
    public Node V7()
    {
        var runs = View(Place.Mountains, Mood.Day, 1.5f, Pic("💨", -700, -120, 430), Friend("rabbit", -420, Pose.Run, 1.55f, -600).Moves(120, -600, .1f, 1.4f));
        var waits = View(Place.Mountains, Mood.Day, 1.8f, Friend("snail", -60, Pose.WakeUp, 2, -200), Friend("🐞", 620, Pose.Stand, .6f, -190));
        // In spite of the name Rabbit still eats here, and sleeps only on the next page. One x
        // gives each spare carrot both its place and its tilt: 0 would lie at -690 unturned, 130
        // at -560 turned by about 32. The spread of the carrots needs the list in brackets.
        var lies = View(Place.Mountains, Mood.Day, 1.2f,
        [
            Pic("scenery/oak", 480, 130, 1150),
            Friend("rabbit", -120, Pose.Eat, 1.35f, -400, "🥕").Feels(Feeling.Tired),
            .. SideBySide(3, 130).Select(x => Pic("🥕", x - 690, -250, 210).Turned(x / 4)),
        ]);
        // Fox comes after Rabbit in the list and is much larger, so he stands in front. The
        // sentence about Fox's opinion shows the same two poses again, so keep them alike.
        var shouts = View(Place.Mountains, Mood.Day, 1.4f, Friend("rabbit", 600, Pose.Bow, 1.1f, -320), Friend("fox", -260, Pose.Shout, 1.8f, -720));
        // The umbrella was for nothing.
        var likely = View(Place.Mountains, Mood.Day, 1.5f,
            Pic("☀️", 620, 330, 400).Comes(3),
            DarkCloud(330, 350, 1.8f).Moves(1500, 350, 2.6f, 1),
            Friend("fox", 330, Pose.Shelter, 1.15f, -400).Feels(Feeling.Surprised, 3.2f),
            Friend("owl", -430, Pose.Point, 1.3f, -400).FacingRight());
        // Made first because the same object goes to WithFewGaps and to the sheets; two separate
        // ones would not share their words.
        var part = new C12_L11_V7();
        // The word in brackets is the one to be written, and Thrown repeats it letter for letter.
        // ThrownLetter writes only letters that fit where the writing goes on, and a whole word
        // only fits an empty field: with nothing written, "winner" fills all six letters, but
        // after "wi" or the full word it merely pulses. In Led the list in brackets holds the
        // pieces of the open question, and those behind it show how it turned out. After is called
        // on the result of WithFewGaps and takes the story, where one page may carry several
        // lines, as Owl's about the rain does.
        return WithFewGaps(part, WrittenSheets.Of(part, new C_Btn_Sel_C12_L11_V7(), Place.Mountains, hints: true,
            ("", ["Before the race Rabbit was the likely [winner]."],
                Led(View(Place.Mountains, Mood.Day, 1.5f), [Friend("rabbit", -200, Pose.Cheer, 1.3f, -390), Thrown("winner", "🥕")], Friend("rabbit", -560, Pose.Run, 1.3f, -390).Moves(160, -390, .1f, 1),
                    Pic("💨", -500, -150, 400).Comes(.4f), Pic("🏆", 660, -60, 460)),
                ""),
            ("", ["Nobody believed in Snail, the likely [loser]."], Led(View(Place.Mountains, Mood.Day, 1.8f, Goal(560, 60, 560)), [Friend("snail", -420, Pose.Stand, 1.7f, -390), Thrown("loser", "🥕")], Friend("snail", -300, Pose.Cheer, 1.7f, -390).Moves(560, -390, .1f, 2)), ""),
            ("", ["The carrot made Rabbit [lie] down."],
                Led(View(Place.Mountains, Mood.Day, 1.2f, Pic("scenery/oak", 600, 130, 1100)), [Friend("rabbit", -100, Pose.Eat, 1.3f, -390, "🥕"), Thrown("lie", "🥕")], Asleep("rabbit", -100, 1.4f, -370),
                    Pic("💤", -460, 200, 330).Comes(.2f), Friend("snail", -800, Pose.Stand, .9f, -390).Moves(-600, -390, .1f, 3)),
                ""),
            ("", ["\"It's Rabbit!\" That was Fox's [opinion]."], Led(View(Place.Mountains, Mood.Day, 1.4f), [Friend("fox", -260, Pose.Think, 1.35f, -390), Thrown("opinion", "🥕")], Friend("fox", -420, Pose.Shout, 1.35f, -390), Friend("rabbit", 360, Pose.Bow, 1.2f, -390)), ""),
            ("", ["Dark clouds aren't a [sure] sign of rain."], Led(View(Place.Mountains, Mood.Evening, 1.5f, Friend("owl", -560, Pose.Point, 1.2f, -390).FacingRight()), [DarkCloud(230, 330, 1.5f), Friend("fox", 230, Pose.Shelter, 1.05f, -390), Thrown("sure", "🥕")],
                Pic("☀️", 660, 310, 400).Comes(.1f), Friend("fox", 260, Pose.Shrug, 1.1f, -390), Pic("🌂", 560, -250, 300)), "")))
            .After(
                ([("owl", "Rabbit and Snail are going to race today.")],
                    View(Place.Mountains, Mood.Day, 1,
                        Friend("owl", 640, Pose.Hold, .85f, -230, holds: "🚩"),
                        Friend("snail", 230, Pose.Stand, 1.2f, -370),
                        Friend("rabbit", -420, Pose.Stand, 1.3f, -400).Feels(Feeling.Proud))),
                ([("rabbit proud", "I run every day.")], runs),
                ([("snail friendly", "I run every year.")], waits),
                ([("owl", "Who is the likely winner?")],
                    View(Place.Mountains, Mood.Day, 1.3f,
                        Friend("bear", -560, Pose.Think, 1.35f, -330),
                        Friend("fox", -90, Pose.Think, 1.25f, -330),
                        Friend("mouse", 330, Pose.Think, 1.1f, -270),
                        Pic("scenery/fence", -60, -260, 1900),
                        Friend("owl", 700, Pose.Explain, 1.45f, -520))),
                ([("fox shouts", "In my opinion, it's Rabbit!")], shouts),
                ([("owl happy", "Ready, steady, go!")],
                    View(Place.Mountains, Mood.Day, 1,
                        Friend("rabbit", 60, Pose.Run, .9f, -330).Moves(620, -215, .8f, 1.2f).Grows(.3f, .8f, 1.2f),
                        Pic("💨", 60, -190, 400).Comes(.9f),
                        Friend("snail", -250, Pose.Stand, 1.35f, -390),
                        Friend("owl", -740, Pose.PointUp, 1.3f, -430))),
                ([("rabbit hungry", "I'm so fast that I have time for a carrot.")],
                    View(Place.Mountains, Mood.Day, 1.6f, Friend("snail", -760, Pose.Stand, .3f, -170), Friend("rabbit", 180, Pose.Eat, 1.8f, -720, holds: "🥕"))),
                ([("rabbit content", "And for one more.")], lies),
                ([("snail friendly", "Good morning, Rabbit.")],
                    View(Place.Mountains, Mood.Day, 1.5f,
                        Asleep("rabbit", 430, 1.3f, -330),
                        Friend("snail", -640, Pose.Wave, 1.9f, -450).Moves(-330, -450, .3f, 3))),
                ([("snail", "Good evening, Rabbit.")],
                    View(Place.Mountains, Mood.Evening, 1.1f,
                        Goal(770, -30, 260),
                        Friend("snail", 420, Pose.Stand, .45f, -190).Moves(520, -180, .3f, 3),
                        Asleep("rabbit", -330, 1.5f, -320),
                        Pic("💤", -560, 260, 300))),
                ([("snail surprised", "Is anybody here?")],
                    View(Place.Mountains, Mood.Night, 1,
                        Pic("🌕", -480, 300, 230),
                        Goal(230, 60, 620),
                        Friend("snail", 60, Pose.Head, 1.15f),
                        Friend("🦉", 740, Pose.Stand, .6f, -220))),
                ([("bear surprised", "The likely loser is the winner!")],
                    View(Place.Mountains, Mood.Night, 1.5f,
                        Friend("bear", -380, Pose.Head, 1.75f, -700, wears: "nightcap"),
                        Friend("snail", 600, Pose.Cheer, 1.5f, -380),
                        Pic("🏆", 170, -190, 330))),
                ([("owl", "It's likely to rain."), ("owl surprised", "\"Likely\" isn't the same as \"sure\".")], likely),
                ([("rabbit tired", "Is it my turn?")],
                    View(Place.Mountains, Mood.Day, 1.4f,
                        Pic("scenery/bush", 640, -160, 700),
                        Friend("rabbit", -60, Pose.WakeUp, 1.55f, -520),
                        Friend("🐦", -60, Pose.Stand, .4f, 330))),
                ([("snail friendly", "You can win tomorrow.")],
                    View(Place.Mountains, Mood.Day, 1.7f,
                        Friend("rabbit", 380, Pose.SitOnTheGround, 1.6f, -380),
                        Pic("🥕", 20, -150, 330),
                        Friend("snail", -420, Pose.Beckon, 1.7f, -380))));
    }
}
