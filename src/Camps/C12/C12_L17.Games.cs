using static Kestova.Camps.AnswerOnBoard;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody plays, and Snail comes past: she is still running the first race.
public sealed partial class C12_L17
{
    // With her number, somewhere on her way.
    static Node Snail(float x, float y = -330, float size = 260) => Pic("🐌", x, y, size).Moves(x - 40, y, .1f, 4);

    static Node Champion(float x, float y, float size) => AsOne(Pic("🐌", x, y, size), Pic("🥇", x - size * .16f, y - size * .26f, size * .27f).Floating());

    /// <summary>A round number, as it sticks on a shell.</summary>
    static Node Number(string number, float x, float y, float size = 190) => AsOne(
        Oval(0, 0, size, size * .94f, Color.White, "#DCE4F5"), Text(number, size * .68f, 0, 0, size, weight: 800)).At(x, y).Turned(-7);

    /// <summary>An arrow flies to the right, and its point arrives there.</summary>
    static Node Flies(float x, float y, float length, float to) => Pic(Arrow, x, y, length * .76f).Floating().Turned(-45).Moves(to - length * .28f, y, .3f, .4f);

    /// <summary>Jun kicks the ball as far as there.</summary>
    static Node Kicks(float x, float size, float y, float toX, float toY, float ball = 230) => AsOne(
        Friend("jun", x, Pose.Kick, size, y, "empty hands"), Pic("⚽", x + 180 * size, y + ball * .45f, ball).Moves(toX, toY, .3f, .5f));

    public Node V2()
    {
        (string Who, string Line, Node Page)[] six =
        [
            ("panda", "I do archery. You need a bow, and good eyes.",
                View(Place.Forest, 1.3f, Mood.Day, Archer(-500, 1.35f, -400), Aim(420, 60, 660))),
            ("rabbit", "I skate. Please don't ask me to stop.",
                View(Place.Snow, 1.5f, Mood.Day, Friend("rabbit", -500, Pose.Skate, 1.35f, -400).Moves(460, -400, .2f, 2.6f))),
            ("jun", "I play soccer. In Britain it's called football.",
                View(Place.Park, 1.3f, Mood.Day, Pic("🥅", 560, -90, 760), Kicks(-460, 1.3f, -400, 560, -60))),
            ("mei", "I'm an athlete. I run a hundred metres and then I sit down.",
                Track(Mood.Day, Pic("bench", 60, -200, 760), Friend("mei", 60, Pose.Sit, 1.35f, -400).Feels(Feeling.Tired), Pic("💨", 420, 90, 230).Floating().Mirrored().Comes(.3f))),
            ("owl", "I'm the judge. I look strict and eat biscuits.",
                View(Place.SchoolYard, 1.6f, Mood.Day, Friend("owl", -160, Pose.Eat, 1.5f, -430, "🍪"), Pic("whistle", 430, -60, 430).Floating())),
            ("🐌 happy", "I take part. That's my sport.",
                Track(Mood.Evening, Snail(60, -60, 860), Friend("rabbit", 760, Pose.Cheer, .95f, -400))),
        ];
        (string Word, Sprite? Picture)[] things = [("bow", "🏹"), ("skates", "⛸️"), ("ball", "⚽"), ("flag", "🚩"), ("shoes", "👟"), ("nothing", null)];
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("Rabbit wants to dance on the ice. What does she need?", "skates", Page(Place.Snow, Oval(0, -330, 1500, 240, "#D8F5FF", "#8FD3F5"), Friend("rabbit", -160, Pose.Dance, 1.3f).Wears(Clothes.Barefoot), Snail(600, -230, 360))),
            ("Panda's arrow is ready, but it can't fly alone.", "bow", Page(Place.Garden, Friend("panda", -260, Pose.Shrug, 1.3f), Pic(Arrow, 330, -60, 560).Turned(40), Snail(760, -270))),
            ("It's in the pond again. What does Jun need?", "ball", Page(Place.Park, Friend("jun", -480, Pose.Head, 1.25f), Oval(330, -300, 860, 220, "#7CCBF5", "#4FA3E0"), Pic("⚽", 330, -210, 330).Floating(), Pic("🐸", 330, 40, 300).Floating())),
            ("Mei's toes are cold, and the race starts in a minute.", "shoes",
                Page(Place.Snow, Friend("mei", -160, Pose.SitOnTheGround, 1.7f).Wears(Clothes.Barefoot).Feels(Feeling.Sad).Trembles(), Pic("❄️", 240, 130, 230).Floating(),
                    Friend("fox", 520, Pose.Run, 1.1f), Snail(800, -270, 220))),
            ("The race is over! What does Owl wave?", "flag", Page(Place.Playground, Friend("owl", -260, Pose.Cheer, 1.35f), Friend("rabbit", 430, Pose.Run, 1.15f))),
            ("Snail has her number. What else does she need?", "nothing", Page(Place.Garden, Pic("🐌", 0, -60, 760), Number("1", 120, 20))),
        ];
        Color[] colours = [Color.Red, Color.Orange, Color.Green, Color.Blue, "#9B6BD6", "#E87FA6"];
        var book = new SentenceBook(-50);
        Node[] buttons = [.. things.Zip(InRows(6, 3, 600, 140, 0, -205)).Select((b, i) => AnswerButton(b.First.Word, b.Second.X, b.Second.Y, 560, 124, colours[i], b.First.Picture))];
        Node[] played =
        [
            View(Place.Snow, 1.5f, Mood.Day, Friend("rabbit", -260, Pose.Skate, 1.4f, -400).Moves(60, -400, .1f, 2), Snail(620, -230, 360)),
            View(Place.Garden, 1.4f, Mood.Evening, Pic("🌳", 430, 110, 1060), Pic("🍎", 330, 240, 190).Floating(), Pic("🍎", 620, 200, 190).Floating(),
                HasShot(-480, 1.35f, -400), Flies(-200, 120, 400, 430), Pic("🍎", 480, 120, 230).Floating().Moves(480, -300, .7f, .4f), Snail(180, -300, 270)),
            // The frog brings it back.
            View(Place.Park, 1.6f, Mood.Evening, Oval(330, -300, 1300, 420, "#7CCBF5", "#4FA3E0"), AsOne(Pic("⚽", 0, -200, 400), Pic("🐸", 0, 110, 330)).At(560, 0).Moves(230, 0, .2f, 1.8f), Friend("jun", -600, Pose.Cheer, 1.3f, -400)),
            View(Place.Snow, 1.8f, Mood.Evening, Pic("💨", -680, -160, 360).Floating(), Friend("mei", -260, Pose.Run, 1.4f, -400).Moves(200, -400, .1f, 1.8f)),
            View(Place.Playground, 1.5f, Mood.Day, Friend("owl", 420, Pose.Hold, 1.4f, -400, "🚩"), Friend("rabbit", -420, Pose.Cheer, 1.3f, -400), new Confetti()),
            View(Place.Garden, 1.3f, Mood.Evening, Friend("fox", -660, Pose.Clap, 1.1f, -400), Friend("bear", 680, Pose.Cheer, 1.1f, -400), AsOne(Pic("🐌", 0, -60, 800), Number("1", 127, 20, 210)).Moves(-60, 0, .2f, 2), new Confetti()),
        ];
        foreach (var (a, page) in asked.Zip(played)) buttons.First(button => button.Name == a.Answer)["right"].Add(new ComesAlive { Does = page, Stays = page == played[^1] });
        var part = new C12_L17_V2
        {
            sectionText = [.. six.Select(s => s.Line)],
            sectionClip = [.. six.Select(s => Spoken(s.Line, s.Who))],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            itemObjs = buttons,
            items = [.. buttons.Select(b => new TapItem { _identifier = b.Name })],
        };
        return On(Place.Park, Scene(part,
        [
            .. six.Select((s, i) => i == 0 ? s.Page : Later(s.Page)),
            Later(Group("panel", 0, 0, 0, 0,
                [Group("seen", 0, 0, 0, 0, [new TurnsWithQuestions(), .. asked.Select((a, i) => i == 0 ? book.Picture(a.Seen) : Later(book.Picture(a.Seen)))]), book.Paper(),
                    .. buttons, WithEachQuestion(played.Select(page => AsOne(Later(page))))])),
        ]));
    }

    public Node V4()
    {
        Node panda = Friend("panda", -620, Pose.Think, 1.15f, -400),
            teams = AsOne(Friend("jun", -740, Pose.Jump, .95f, -400), Friend("rabbit", -480, Pose.Stand, .95f, -400), Friend("bear", 10, Pose.Stand, .95f, -400), Friend("panda", 255, Pose.Jump, .9f, -400), Pic("⚽", -220, 40, 260).Floating().Bobs(0, 130, .3f)),
            mei = AsOne(Friend("mei", -200, Pose.Stand, 1.05f, -290).Feels(Feeling.Surprised).Looks(4, -8),
                Stroke("M 0 0 C 70 90 140 40 190 20 S 290 -10 330 30", 11, "#FFFFFF", "#C9D4EC").At(-90, -255)),
            bear = AsOne(Friend("bear", 0, Pose.Hold, 1.35f, -400, "🥇").Feels(Feeling.Hungry)).At(-200, 0), ready = Pic("🐌", -60, -110, 660),
            parade = AsOne([.. new Color[] { "#F25C6E", "#3E9BE8", "#F5B83D", "#57B85C" }.Select((c, i) => Herd(Dyed("🚩", c), 5, -730 + i * 330, -330 + i % 2 * 50, 460, 330)), Friend("rabbit", -480, Pose.Cheer, 1.1f, -400), Flame(170, -60, .8f)]);
        return AskOnPages(Place.Theatre, "bear",
            Riddle("It's thin, and it flies to the middle of the circle.", "arrow", "athlete, medal", "Arrow!",
                View(Place.Garden, 1.5f, Mood.Day, Aim(60, 20, 620), panda), new Instead { of = panda }, Friend("panda", -620, Pose.Cheer, 1.15f, -400), Pic(Arrow, -560, 40, 330).Floating().Turned(-45).Moves(-85, 20, .1f, .3f)),
            Riddle("It's gold, and Bear wants to bite into it.", "medal", "arrow, soccer", "Medal!",
                View(Place.Playground, 1.5f, Mood.Day, bear), new Instead { of = bear }, Friend("bear", -200, Pose.Eat, 1.35f, -400, "🥇"), Snail(260, -290)),
            Riddle("Two teams, two goals, and nobody may use their hands!", "soccer", "archery, take part", "Soccer!",
                View(Place.Park, 1.3f, Mood.Day, Pic("🥅", -660, 40, 560), Pic("🥅", 230, 40, 560), teams), new Instead { of = teams },
                Pic("🐸", 230, -90, 320).Comes(.1f), Kicks(-560, 1.25f, -400, 230, 100)),
            Riddle("\"Me, too!\" says Snail, and puts on her number.", "take part", "Olympics, medal", "Take part!",
                View(Place.Garden, 1.6f, Mood.Evening, Friend("fox", -680, Pose.Laugh, 1, -400), ready), Number("1", 40, -50).Comes(.2f)),
            Riddle("The flame is burning, and two hundred flags are coming in.", "Olympics", "soccer, athlete", "Olympics!",
                View(Place.Hills, 1.3f, Mood.Evening, parade), Stadium(1, Mood.Day, World("panda", "rabbit").At(-220, 0))),
            Riddle("She's trained for four years, and now her shoelace is undone.", "athlete", "arrow, Olympics", "Athlete!",
                View(Place.Playground, 1.5f, Mood.Day, mei), new Instead { of = mei }, Pic(Athlete, -150, -80, 860).Floating(), Snail(330, -300, 230)));
    }

    public Node V7()
    {
        const string wrong = "No! Look at the race again.";
        static Node Yard(params IEnumerable<IPiece?> with) => View(Place.Farm, 1.3f, Mood.Day, with);
        // From the farm the race leads down to the sea, and Fox sleeps until the stars are out.
        static Node Late(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Beach, 1.3f, hour, with);
        static Node Sacked(string who, float x, float size, Pose does = Pose.Cheer) => InSack(x, 280 * size - 400, size, Friend(who, 0, does, 1.15f, -210));
        static Node Snores(float x, float size = 1) => AsOne(InSack(x, 280 * size - 400, size, Friend("fox", 0, Pose.Stand, 1.15f, -210).Feels(Feeling.Asleep)), Pic("💤", x + 290, 270, 200).Floating().Wobbles(6, .3f));
        (string Line, int Answer, string Right, Node Seen)[] asked =
        [
            ("Who does Jun think will win?", 0, "Rabbit! She jumps all day.",
                Yard(Friend("jun", -620, Pose.Think, 1.25f, -400), Pic("💭", 60, 100, 720).Floating(), Until(Pic("❓", 60, 150, 300).Floating(), Friend("rabbit", 60, Pose.Jump, .62f, 0)))),
            ("Whose name did Mouse whisper?", 1, "Fox! Can you hear him snoring?",
                Yard(Until(AsOne(Friend("mouse", -460, Pose.Whisper, 1.7f, -400), Friend("pip", 120, Pose.Listen, 1.35f, -400)), Friend("mouse", -640, Pose.Ears, 1.5f, -400), Snores(60, 1.1f)))),
            ("Ready, steady, go! Who jumps first?", 0, "Hop, hop, hop! And Fox? He's dreaming.",
                Track(Mood.Day, Until(AsOne(Sacked("rabbit", -600, 1, Pose.Stand), Snores(0, .9f)), Snores(-620, .8f), Pic("💨", -230, -120, 300).Floating(), Sacked("rabbit", 130, 1).Moves(0, 50, .1f, .5f)))),
            ("Whose sack is rolling to the finish?", 1, "It's Fox, and he's still asleep!",
                View(Place.Mountains, 1.2f, Mood.Day, Flat("post", 270, -110, 30, 620, Color.White, 8), Pic("🏁", 270, 250, 240).Floating(), Until(
                    AsOne(Stroke("M 0 0 Q 190 10 210 -150", 100, "#F58A3C", "#DB6A22").At(-170, -160), Oval(40, 0, 110, 130, Color.White), InSack(-300, -150, 1).Turned(-80)),
                    Snores(-330).Moves(60, 0, .1f, 1.2f).Wobbles(9, .2f)))),
            ("And who jumped too far?", 0, "Splash! Rabbit didn't stop at the finish.",
                View(Place.Sea, 1.3f, Mood.Day, Until(
                    AsOne(Friend("rabbit", -80, Pose.Stand, 1.5f, -960).Meant(), Pic("💦", 240, 0, 230).Floating()),
                    Friend("rabbit", -80, Pose.Cheer, 1.5f, -560).Feels(Feeling.Laughs), Pic("💦", -480, 130, 360).Floating().Comes(.1f), Pic("💦", 240, 180, 270).Floating().Comes(.3f)), Flat("water", 0, -440, 2000, 420, "#4FB4EA", 0))),
            ("Has Fox won?", 2, "",
                Late(Mood.Evening, Flat("ribbon", -60, -60, 1900, 50, Color.Red, 10), Until(Snores(-120, 1.1f), Snores(-120, 1.1f), Pic("🥇", -120, -60, 260).Floating().Comes(.1f), AsOne(new Confetti())))),
            ("Does he know it?", 3, "",
                Late(Mood.Night, Snores(-10, 1.1f), Pic("🥇", -10, -60, 260).Floating(), Until(Friend("owl", -640, Pose.Clap, 1.25f, -400), Friend("owl", -640, Pose.PlayTheTrumpet, 1.25f, -400, "🎺"), Pic("🎶", -240, 330, 260).Floating().Comes(.2f)))),
            ("Will they take part again?", 4, "",
                Yard(Until(AsOne(Friend("rabbit", -560, Pose.Shrug, 1.25f, -400), Friend("fox", 120, Pose.Shrug, 1.2f, -400)),
                    Friend("rabbit", -760, Pose.Laugh, 1.1f, -400), InSack(0, -90, 1.1f, Pic("🐌", 20, 130, 600).Floating()).Bobs(0, 120, .3f)))),
        ];
        var part = new C12_L17_V7 { commonAnswer = true, problems = [.. asked.Select(a => AskAndReply(a.Line, $"{a.Answer}", a.Right, wrong))] };
        var pictures = Later("QuizPanel", new Node { With = { asked.Select(a => Later(a.Seen)) } }.Fill());
        Node Button(int number, string word, float y, Color color, Sprite picture, float height = 160)
        {
            var button = AnswerButton(word, 670, y, 530, height, color, picture).Calls(part.OnButtonClick);
            button.Name = $"{number}";
            button["right"].Add(new TellsOn { pictures = pictures });
            return button;
        }

        return On(Place.Beach, Scene(part,
        [
            .. part.Tells(
                ("pip happy", "Who do you think will win the sack race?", Yard(Friend("pip", -360, Pose.Hold, 1.35f, -400, "🎤"), Friend("jun", 160, Pose.Think, 1.2f, -400), InSack(620, -230, .6f))),
                ("jun", "Rabbit, because she jumps all day.", Yard(Friend("jun", -500, Pose.Point, 1.2f, -400).FacingRight(), Sacked("rabbit", 260, 1.1f).Bobs(0, 60, .1f).Bobs(0, 60, .9f))),
                ("pip", "And what do you think?", Yard(Friend("pip", -260, Pose.Hold, 1.35f, -400, "🎤").FacingRight(), Friend("mouse", 320, Pose.Think, 1.6f, -400))),
                ("mouse shy", "Fox. He's already in the sack, asleep.", Yard(Friend("mouse", -460, Pose.Whisper, 1.5f, -400), Snores(330)))),
            pictures,
            Later("ButtonPanel", new Node { With =
            {
                Button(0, "Rabbit", 140, "#9B6BD6", "🐰", 190),
                Button(1, "Fox", -110, Color.Orange, "🦊", 190),
                Later(Group("others", 0, 0, 0, 0, Button(2, "yes", 240, Color.Green, "👍"), Button(3, "no", 10, Color.Red, "👎"), Button(4, "perhaps", -220, Color.Blue, "🤷"))),
            } }.Fill()),
        ]));
    }

    public Node V9()
    {
        static Node Medals(float x, float y) => AsOne(Pic("🥈", x - 120, y + 60, 230).Floating(), Pic("🥇", x, y, 250).Floating(), Pic("🥉", x + 120, y + 60, 230).Floating());
        static Node Shelled() => AsOne(Pic("🐌", -420, -80, 660), Number("1", -315, -10), Pic("🐢", 280, -120, 600), Number("2", 330, -60));
        var quiz = new CCC().Closes(Place.Park,
            // She leaves for the next ones tonight.
            Track(Mood.Evening, Friend("owl", 620, Pose.Wave, 1.3f, -400), Champion(-160, -60, 860), Pic("🎒", 40, 330, 330).Floating().Turned(-8)),
            ("The Olympics take [place] every four years.", ["time", "part"],
                Page(Place.Hills, Until(Stadium(1, Mood.Day, Flame(-200, 40, 1.1f)), Stadium(1.2f, Mood.Evening, World("panda", "rabbit").Sized(1.1f).At(-200, 115))))),
            ("Who do you think [will] win?", ["was", "has"],
                Track(Mood.Day, Until(AsOne(Friend("fox", -560, Pose.Run, 1.35f), Friend("rabbit", 120, Pose.Run, 1.4f)),
                    Friend("fox", -640, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Surprised), Friend("rabbit", 410, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Surprised), Snail(-80, -110, 600)))),
            ("She has [won] three medals, one of each colour.", ["win", "winning"],
                Track(Mood.Evening, Until(AsOne(Friend("mei", -160, Pose.Stand, 1.5f).Feels(Feeling.Proud), Medals(-160, -110)),
                    AsOne(Friend("mei", -160, Pose.Cheer, 1.5f), Medals(-160, -110)).Bobs(0, 60, .1f).Bobs(0, 60, .8f), Pic("🎵", 200, 260, 230).Floating().Comes(.2f), Pic("🎶", -560, 260, 260).Floating().Comes(.5f)))),
            ("Everybody may take [part], even with a shell.", ["place", "off"],
                Page(Place.Garden, Until(Shelled(), Shelled().Moves(-90, 0, .1f, 2), Pic("💨", 690, -190, 260).Floating().Comes(.1f)))),
            ("In [archery] you need a bow and a quiet hand.", ["soccer", "skating"],
                Page(Place.Forest, Pic("🎈", 60, 110, 430).Floating(), Until(AsOne(Archer(-560, 1.35f), Pic("🎈", 340, 0, 430).Floating()),
                    HasShot(-560, 1.35f), Flies(-260, 40, 420, 330), Pic("💥", 340, 40, 430).Floating().Comes(.5f), AsOne(new Confetti())))),
            ("The [arrow] flew past the target and into the soup.", ["medal", "athlete"],
                Page(Place.Kitchen, AsOne(Until(AsOne(Friend("grandpa", -500, Pose.Head, 1.3f).Feels(Feeling.Surprised), Pic(Arrow, 150, 130, 460).Floating().Turned(-170)),
                    // It's as good as a spoon.
                    Friend("grandpa", -500, Pose.Eat, 1.3f, holds: Arrow).Feels(Feeling.Yummy)), Pic("soup", 180, -130, 700)))),
            ("We [skate] on the lake when the ice is thick.", ["kick", "dive"],
                Page(Place.Snow, Oval(-100, -360, 1700, 190, "#CBEBFF", "#9AD2F2"),
                    Until(AsOne(Friend("rabbit", -540, Pose.Skate, 1.3f), Friend("mouse", 150, Pose.Skate, 1.6f)),
                        Friend("rabbit", -640, Pose.SitOnTheGround, 1.3f), Friend("mouse", 320, Pose.SitOnTheGround, 1.6f), Pic("🐧", -600, -190, 480).Moves(-150, -190, .1f, .8f)))),
            ("An [athlete] needs sleep, breakfast and good shoes.", ["arrow", "ice cream"],
                Page(Place.Bedroom, Until(AsOne(Friend("mei", -260, Pose.Eat, 1.4f, holds: "🥣").Wears(Clothes.Pyjamas), Pic("👟", 330, -230, 420)), Pic(Athlete, -60, 0, 940).Floating()))),
            ("In America football is called [soccer].", ["sock", "supper"],
                Page(Place.Park, Pic("🥅", 330, -70, 640), Pic("🐸", 330, -170, 340), Until(AsOne(Friend("jun", -500, Pose.Stand, 1.4f), Pic("⚽", -120, -220, 330)), Kicks(-500, 1.4f, Ground, 330, 90, 330)))),
            ("She bit into her gold [medal] and smiled.", ["model", "middle"],
                Page(Place.Theatre, Until(Friend("mei", -160, Pose.Eat, 1.5f, holds: "🥇"), Friend("mei", -260, Pose.Laugh, 1.5f), Pic("🍫", 300, -20, 480).Floating().Comes(.2f)))));
        return quiz.Ends("owl", "Snail has packed her bag: \"See you in four years!\"");
    }
}
