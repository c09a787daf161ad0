using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody plays, and Snail comes past: she is still running the first race.
public sealed partial class C12_L17
{
    // With her number, somewhere on her way.
    static Node Snail(float x, float y = -330, float size = 260) => Pic("🐌", x, y, size).Moves(x - 40, y, .1f, 4);

    public Node V2()
    {
        (string Who, string Line, Node Page)[] six =
        [
            ("panda", "I do archery. You need a bow, and good eyes.",
                View(Place.Park, 1.4f, Mood.Day, Friend("panda", -420, Pose.Hold, 1.35f, -400, "🏹"), Pic("🎯", 420, 0, 660).Floating(), Pic(Arrow, -100, 20, 300).Floating().Turned(-45).Moves(290, 0, .3f, .4f))),
            ("rabbit", "I skate. Please don't ask me to stop.",
                View(Place.Snow, 1.5f, Mood.Day, Friend("rabbit", -500, Pose.Skate, 1.35f, -400).Moves(460, -400, .2f, 2.6f))),
            ("jun", "I play soccer. In Britain it's called football.",
                View(Place.Park, 1.3f, Mood.Day, Pic("🥅", 560, -90, 760), Friend("jun", -360, Pose.Kick, 1.3f, -400), Pic("⚽", 40, -270, 220).Moves(560, -60, .3f, .7f))),
            ("mei", "I'm an athlete. I run a hundred metres and then I sit down.",
                View(Place.Park, 1.6f, Mood.Day, Pic("bench", 430, -170, 620), Friend("mei", -560, Pose.Run, 1.25f, -400).Moves(-60, -400, .1f, 1.4f))),
            ("owl", "I'm the judge. I look strict and eat biscuits.",
                View(Place.Park, 1.8f, Mood.Day, Friend("owl", -160, Pose.Eat, 1.5f, -430, "🍪"), Pic("whistle", 430, -60, 430).Floating())),
            ("🐌 happy", "I take part. That's my sport.",
                View(Place.Park, 1.5f, Mood.Evening, Snail(60, -60, 860), Friend("rabbit", 760, Pose.Cheer, .95f, -400))),
        ];
        (string Word, Sprite? Picture)[] things = [("bow", "🏹"), ("skates", "⛸️"), ("ball", "⚽"), ("flag", "🚩"), ("shoes", "👟"), ("nothing", null)];
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("Rabbit has lost one, and now she hops. What are they?", "skates", Page(Place.Snow, Friend("rabbit", -160, Pose.Jump, 1.3f).Wears(Clothes.Barefoot), Pic("⛸️", 330, -250, 300), Snail(700, -270))),
            ("Panda's arrow is ready, but it can't fly alone.", "bow", Page(Place.Garden, Friend("panda", -260, Pose.Shrug, 1.3f), Pic(Arrow, 330, -60, 560).Turned(40), Snail(760, -270))),
            ("It's in the pond again. What does Jun need?", "ball", Page(Place.Park, Friend("jun", -480, Pose.Head, 1.25f), Oval(330, -300, 860, 220, "#7CCBF5", "#4FA3E0"), Pic("⚽", 330, -210, 330).Floating(), Pic("🐸", 330, 40, 300).Floating())),
            ("Mei's toes are cold, and the race starts in a minute.", "shoes", Page(Place.Snow, Friend("mei", -200, Pose.Toes, 1.3f).Wears(Clothes.Barefoot), Friend("fox", 360, Pose.Run, 1.1f), Snail(800, -270, 220))),
            ("The race is over! What does Owl wave?", "flag", Page(Place.Playground, Friend("owl", -260, Pose.Cheer, 1.35f), Friend("rabbit", 430, Pose.Run, 1.15f))),
            ("What does Snail need, if she wants to take part?", "nothing", Page(Place.Garden, Snail(0, -60, 760))),
        ];
        Color[] colours = [Color.Red, Color.Orange, Color.Green, Color.Blue, "#9B6BD6", "#E87FA6"];
        var book = new SentenceBook(-50);
        Node[] buttons = [.. things.Zip(InRows(6, 3, 600, 140, 0, -205)).Select((b, i) => AnswerButton(b.First.Word, b.Second.X, b.Second.Y, 560, 124, colours[i], b.First.Picture))];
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
            Later(Group("panel", 0, 0, 0, 0, [Group("seen", 0, 0, 0, 0, [new TurnsWithQuestions(), .. asked.Select((a, i) => i == 0 ? book.Picture(a.Seen) : Later(book.Picture(a.Seen)))]), book.Paper(), .. buttons])),
        ]));
    }

    public Node V4()
    {
        static QuestionPage Clue(string line, string word, string others, string told, Node page, params IReadOnlyList<IPiece?> happens) => ToRead(word, others, told, page, happens) with { Line = line };
        Node panda = Friend("panda", -620, Pose.Think, 1.15f, -400), jun = Friend("jun", -560, Pose.Stand, 1.15f, -400), mei = AsOne(Friend("mei", -200, Pose.Stand, 1.05f, -290).Feels(Feeling.Surprised).Looks(4, -8), Stroke("M 0 0 C 70 90 140 40 190 20 S 290 -10 330 30", 11, "#FFFFFF", "#C9D4EC").At(-90, -255)), bear = Friend("bear", -200, Pose.Beg, 1.35f, -400), ready = Pic("🐌", -60, -110, 660),
            parade = AsOne(Friend("rabbit", -380, Pose.Hold, 1, -400, "🚩"), Friend("bear", -60, Pose.Hold, 1, -400, "🚩"), Flat("foot", 280, -280, 60, 240, "#D9A23B", 10), Cut("M -130 0 H 130 Q 100 90 0 90 Q -100 90 -130 0 Z", 16, "#F2C14E", "#B97F2B").At(280, -150), Pic("🔥", 280, 10, 300).Floating());
        return AskOnPages(Place.Theatre, "bear",
            Clue("It's thin, and it flies to the middle of the circle.", "arrow", "athlete, medal", "Arrow!",
                View(Place.Garden, 1.5f, Mood.Day, Pic("🎯", 60, 20, 620).Floating(), panda), new Instead { of = panda }, Friend("panda", -620, Pose.Cheer, 1.15f, -400), Pic(Arrow, -560, 40, 330).Floating().Turned(-45).Moves(-85, 20, .1f, .3f)),
            Clue("Gold, silver or chocolate: Bear bites into his.", "medal", "arrow, soccer", "Medal!",
                View(Place.Playground, 1.5f, Mood.Day, bear), new Instead { of = bear }, Friend("bear", -200, Pose.Eat, 1.35f, -400, "🥇"), Snail(260, -290)),
            Clue("Everybody in white socks, eleven against eleven!", "soccer", "archery, take part", "Soccer!",
                View(Place.Park, 1.3f, Mood.Day, Pic("🥅", 130, -90, 660), jun), new Instead { of = jun }, Friend("jun", -560, Pose.Kick, 1.15f, -400), Pic("⚽", -220, -280, 200).Moves(130, -60, .1f, .5f), Pic("🐸", 130, -230, 300).Comes(.5f)),
            Clue("\"Me, too!\" says Snail, and puts on her number.", "take part", "Olympics, medal", "Take part!",
                View(Place.Garden, 1.6f, Mood.Evening, Friend("fox", -680, Pose.Laugh, 1, -400), ready), Panel("number", 20, -60, 170, 120, Color.White, Text("1", 100, 0, 0, 160, weight: 800)).Comes(.2f)),
            Clue("The flame is burning, and two hundred flags are coming in.", "Olympics", "soccer, athlete", "Olympics!",
                View(Place.Hills, 1.3f, Mood.Day, Friend("owl", -740, Pose.Cheer, .95f, -400), parade), new Instead { of = parade }, Pic(Olympics, -60, -20, 800).Comes(.1f)),
            Clue("She's trained for four years, and now her shoelace is undone.", "athlete", "arrow, Olympics", "Athlete!",
                View(Place.Playground, 1.5f, Mood.Day, mei), new Instead { of = mei }, Pic(Athlete, -150, -80, 860).Floating(), Snail(330, -300, 230)));
    }

    public Node V7()
    {
        const string right = "That's what they said!", wrong = "No! Think of the race again.";
        static Node Sand(params IEnumerable<IPiece?> with) => View(Place.Beach, 1.3f, Mood.Day, with);
        static Node Sacked(string who, float x, float size, Pose does = Pose.Cheer) => AsOne(Friend(who, x, does, size, -300), Pic("sack", x, -220, 480 * size));
        (string Line, int Answer, Node Seen)[] asked =
        [
            ("Who does Jun think will win?", 0, Page(Place.Park, Friend("jun", -300, Pose.Think, 1.35f), Pic("💭", 330, 160, 560).Floating(), Pic("❓", 330, 190, 220).Floating())),
            ("Who has an athlete's legs, but long ears in the wind?", 0, Page(Place.Park, Stroke("M 0 0 Q -90 -260 -230 -330", 100, "#F4F0FA", "#D6CDE8").At(60, -60), Stroke("M 0 0 Q -20 -280 -130 -390", 100, "#F4F0FA", "#D6CDE8").At(150, -60), Pic("sack", 100, -160, 600), Snail(660, -270))),
            ("Whose name did Mouse whisper?", 1, Page(Place.Park, Friend("mouse", -260, Pose.Whisper, 1.7f), Friend("pip", 330, Pose.Listen, 1.3f))),
            ("Who's lying where he should be jumping?", 1, Page(Place.Park, Pic("sack", 0, -110, 760), Pic("💤", 400, 260, 260).Floating(), Snail(700, -270))),
            ("Who'll be surprised when the whistle blows?", 1, Page(Place.Park, Friend("owl", -360, Pose.Shout, 1.3f), Pic("whistle", 60, 60, 330).Floating(), Pic("sack", 560, -170, 480), Pic("💤", 760, 160, 190).Floating())),
            ("Has Rabbit won?", 2, Page(Place.Park, Flat("ribbon", 0, -10, 1700, 50, Color.Red, 10), Sacked("rabbit", 0, 1.2f))),
            ("Did Fox get nothing?", 3, Page(Place.Park, Friend("fox", 0, Pose.Stand, .95f, -190).Feels(Feeling.Asleep), Pic("sack", 0, -180, 500), Pic("🥇", 0, -20, 190).Floating(), Pic("💤", 330, 260, 200).Floating())),
            ("Will they take part again?", 4, Page(Place.Park, Sacked("rabbit", -560, 1), Sacked("fox", 0, 1, Pose.Shrug), Snail(560, -200, 430))),
        ];
        var part = new C12_L17_V7 { commonAnswer = true, problems = [.. asked.Select(a => AskAndReply(a.Line, $"{a.Answer}", right, wrong))] };
        var book = new SentenceBook(-140);
        Node Button(int number, string word, float x, Color color, Sprite picture)
        {
            var button = AnswerButton(word, x, -255, 540, 150, color, picture).Calls(part.OnButtonClick);
            button.Name = $"{number}";
            return button;
        }

        return On(Place.Beach, Scene(part,
        [
            .. part.Tells(
                ("pip happy", "Who do you think will win the sack race?", Sand(Friend("pip", -360, Pose.Hold, 1.35f, -400, "🎤"), Friend("jun", 160, Pose.Think, 1.2f, -400), Pic("sack", 660, -190, 430))),
                ("jun", "Rabbit, because she jumps all day.", Sand(Friend("jun", -500, Pose.Point, 1.2f, -400).FacingRight(), Sacked("rabbit", 260, 1.2f).Bobs(0, 150, .1f).Bobs(0, 150, .9f))),
                ("pip", "And what do you think?", Sand(Friend("pip", -260, Pose.Hold, 1.35f, -400, "🎤").FacingRight(), Friend("mouse", 320, Pose.Think, 1.6f, -400))),
                ("mouse shy", "Fox. He's already in the sack, asleep.", Sand(Friend("mouse", -460, Pose.Whisper, 1.5f, -400), Friend("fox", 330, Pose.Stand, 1, -190).Feels(Feeling.Asleep), Pic("sack", 330, -160, 620), Pic("💤", 660, 330, 190).Floating()))),
            Later("QuizPanel", Group("", 0, 0, 0, 0, asked.Select(a => Later(AsOne(book.Picture(a.Seen), book.Paper()))))),
            Later("ButtonPanel", new Node { With =
            {
                Button(0, "Rabbit", -330, "#9B6BD6", "🐰"),
                Button(1, "Fox", 330, Color.Orange, "🦊"),
                Later(Group("others", 0, 0, 0, 0, Button(2, "yes", -600, Color.Green, "👍"), Button(3, "no", 0, Color.Red, "👎"), Button(4, "perhaps", 600, Color.Blue, "🤷"))),
            } }.Fill()),
        ]));
    }

    public Node V9()
    {
        static Node Medal(string picture, float x, float y, float size = 170) => Pic(picture, x, y, size).Floating();
        var quiz = new CCC().Closes(Place.Park,
            View(Place.Garden, 1.4f, Mood.Evening, Flat("ribbon", 0, 60, 1960, 50, Color.Red, 10), Pic("🐌", 0, -110, 760), Medal("🥇", -170, -60, 230), Friend("owl", -700, Pose.Clap, 1.1f, -400), Pic("🎒", 560, -240, 330)),
            ("The Olympics take [place] every four years.", ["time", "part"], Page(Place.Hills, Pic(Olympics, 0, -20, 860), Friend("owl", -700, Pose.Cheer, 1))),
            ("Who do you think [will] win?", ["was", "has"], Page(Place.Playground, Friend("fox", -320, Pose.Run, 1.25f), Friend("rabbit", 320, Pose.Run, 1.3f))),
            ("She has [won] three medals, one of each colour.", ["win", "winning"], Page(Place.Playground, Friend("mei", 0, Pose.Cheer, 1.4f), Medal("🥈", -90, -70), Medal("🥇", 0, -110), Medal("🥉", 90, -70))),
            ("Everybody may take [part], even with a shell.", ["place", "off"], Page(Place.Garden, Pic("🐌", -340, -90, 620), Pic("🐢", 400, -120, 560))),
            ("In [archery] you need a bow and a quiet hand.", ["soccer", "skating"], Page(Place.Forest, Friend("panda", -300, Pose.Hold, 1.35f, holds: "🏹"), Pic("🎯", 430, 0, 560).Floating())),
            ("The [arrow] flew past the target and into the soup.", ["medal", "athlete"], Page(Place.Kitchen, Friend("grandpa", -460, Pose.Head, 1.2f), Pic("soup", 260, -140, 660), Pic(Arrow, 330, 190, 500).Turned(150).Floating())),
            ("We [skate] on the lake when the ice is thick.", ["kick", "dive"], Page(Place.Snow, Friend("rabbit", -320, Pose.Skate, 1.25f), Friend("mouse", 360, Pose.Skate, 1.5f))),
            ("An [athlete] needs sleep, breakfast and good shoes.", ["arrow", "ice cream"], Page(Place.Street, Pic(Athlete, 0, 0, 900).Floating())),
            ("In America football is called [soccer].", ["sock", "supper"], Page(Place.Playground, Friend("jun", -360, Pose.Kick, 1.3f), Pic("⚽", 130, -160, 330), Pic("🐸", 560, -180, 330))),
            ("She bit into her gold [medal] and smiled.", ["model", "middle"], Page(Place.Theatre, Friend("mei", 0, Pose.Eat, 1.4f, holds: "🥇"))));
        // With each answer Snail comes nearer to the finish, along the edge of the paper.
        quiz.Add(Group("finish", 850, -215, 0, 0, Pic("🏁", 0, 20, 150).Floating()).With(0));
        for (var i = 0; i <= 10; i++) quiz.Add(Group("runner", -880 + i * 168, -215, 0, 0, Pic("🐌", 0, 0, 150).Mirrored().Floating()).With(i));
        return quiz.Ends("owl", "Snail has packed her bag: \"See you in four years!\"");
    }
}
