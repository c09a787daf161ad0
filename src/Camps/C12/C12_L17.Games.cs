/*
 * Builds the node trees for the games V2, V4, V7 and V9, with small helpers for figures that come
 * back on several pages. Each game keeps its texts, answers and pictures in ordered lists, and
 * list position ties a question to its picture. V2 and V7 hand these lists to the script classes
 * C12_L17_V2 and C12_L17_V7, which run the questions and find buttons by name or by place among
 * their siblings. V4 and V9 pass theirs to ready-made quiz builders instead. A changed order,
 * answer word or button name therefore has to be changed on both sides.
 */
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody plays, and Snail comes past: she is still running the first race.
public sealed partial class C12_L17
{
    // With her number, somewhere on her way.
    static Node Snail(float x, float y = -330, float size = 260) => Pic("🐌", x, y, size).Moves(x - 40, y, .1f, 4);

    /// <summary>
    /// The medal's place and size are fractions of the snail's size, so it stays on her at any
    /// scale. With 860 at -160, -60, as V9 has it, the medal comes to about -298, -284 and is about
    /// 232 large.
    /// </summary>
    static Node Champion(float x, float y, float size) => AsOne(Pic("🐌", x, y, size), Pic("🥇", x - size * .16f, y - size * .26f, size * .27f).Floating());

    /// <summary>All of Fox that looks out.</summary>
    static Node Tail => AsOne(Stroke("M 0 0 Q 190 10 210 -150", 100, "#F58A3C", "#DB6A22"), Oval(210, 160, 110, 130, Color.White));

    /// <summary>A round number, as it sticks on a shell.</summary>
    static Node Number(string number, float x, float y, float size = 190) => AsOne(
        Oval(0, 0, size, size * .94f, Color.White, "#DCE4F5"), Text(number, size * .68f, 0, 0, size, weight: 800)).At(x, y).Turned(-7);

    /// <summary>An arrow flies to the right, and its point arrives there.</summary>
    static Node Flies(float x, float y, float length, float to) => Pic(Arrow, x, y, length * .76f).Floating().Turned(-45).Moves(to - length * .28f, y, .3f, .4f);

    /// <summary>The ball flies as far as there.</summary>
    static Node Kicks(string who, float x, float size, float y, float toX, float toY, float ball = 230) => AsOne(
        Friend(who, x, Pose.Kick, size, y, "empty hands"), Pic("⚽", x + 180 * size, y + ball * .45f, ball).Moves(toX, toY, .3f, .5f));

    /// <summary>
    /// Six friends tell about their sport, then six questions are answered with six word buttons.
    /// The lists asked and played run in step: played[i] is what happens after asked[i] is answered
    /// rightly. Each answer must be spelled exactly like a word in things, because the button is
    /// looked up by it.
    /// </summary>
    public Node V2()
    {
        (string Who, string Line, Node Page)[] six =
        [
            ("zarir", "I do archery. You need a bow, and good eyes.",
                View(Place.Hills, 1.3f, Mood.Day, Archer("zarir", -500, 1.4f, -400), Aim(420, 60, 660))),
            ("🐮", "I skate. Please don't ask me to stop.",
                View(Place.Snow, 1.5f, Mood.Day, Friend("🐮", -500, Pose.Skate, 1.35f, -400).Moves(330, -400, .2f, 2.6f), Pic("⛄", 700, -130, 560))),
            ("fox", "I play soccer. In Britain it's called football.",
                View(Place.Beach, 1.3f, Mood.Day, Pic("🥅", 560, -90, 760), Kicks("fox", -460, 1.35f, -400, 560, -60))),
            ("mei", "I'm an athlete. I run a hundred metres and then I sit down.",
                Track(Mood.Day, Pic("bench", 60, -200, 760), Friend("mei", 60, Pose.Sit, 1.35f, -400).Feels(Feeling.Tired), Pic("💨", 420, 90, 230).Floating().Mirrored().Comes(.3f))),
            ("owl", "I'm the judge. I look strict and eat biscuits.",
                View(Place.SchoolYard, 1.6f, Mood.Day, Friend("owl", -360, Pose.Eat, 1.6f, -430, "🍪"), Table(430, -410, 800, 270, "#E0566B"), Pic("whistle", 300, -10, 330), Pic("🍪", 640, -60, 220))),
            ("🐌 happy", "I take part. That's my sport.",
                Track(Mood.Evening, Snail(60, -60, 860), Friend("rabbit", 760, Pose.Cheer, .95f, -400))),
        ];
        (string Word, Sprite Picture)[] things = [("bow", "🏹"), ("skates", "⛸️"), ("ball", "⚽"), ("flag", "🚩"), ("shoes", "👟"), ("number", Start)];
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("Cow wants to dance on the ice. What does she need?", "skates", Page(Place.Snow, Oval(0, -330, 1500, 240, "#D8F5FF", "#8FD3F5"), Friend("🐮", -160, Pose.Dance, 1.3f).Wears(Clothes.Barefoot), Snail(600, -230, 360))),
            ("Zarir has an arrow. What else does he need?", "bow", Page(Place.Garden, Friend("zarir", -260, Pose.Shrug, 1.35f), Pic(Arrow, 330, -60, 560).Turned(40), Snail(760, -270))),
            ("It's in the pond again. What does Fox need?", "ball", Page(Place.Park, Friend("fox", -480, Pose.Head, 1.3f), Oval(330, -300, 860, 220, "#7CCBF5", "#4FA3E0"), Pic("⚽", 330, -210, 330).Floating(), Pic("🐸", 330, 40, 300).Floating())),
            ("Mei's toes are cold. What does she need?", "shoes",
                Page(Place.Snow, Friend("mei", -160, Pose.SitOnTheGround, 1.7f).Wears(Clothes.Barefoot).Feels(Feeling.Sad).Trembles(), Pic("❄️", 240, 130, 230).Floating(),
                    Friend("fox", 520, Pose.Run, 1.1f), Snail(800, -270, 220))),
            ("The race is over! What does Owl wave?", "flag", Page(Place.Playground, Friend("owl", -260, Pose.Cheer, 1.35f), Friend("rabbit", 430, Pose.Run, 1.15f))),
            ("Everybody has one on, but not Snail. What does she need?", "number", Page(Place.Garden, Pic("🐢", -560, -170, 500), Number("2", -510, -110), Pic("🐌", 20, -90, 640), Pic("🐞", 600, -190, 420), Number("3", 610, -130, 170))),
        ];
        // The colour is taken by the button's index, so there must be at least as many colours as
        // buttons. A seventh button without a seventh colour would throw an index error.
        Color[] colours = [Color.Red, Color.Orange, Color.Green, Color.Blue, "#9B6BD6", "#E87FA6"];
        // One book serves the whole game: it wraps the picture of each question and also gives the
        // paper that stands beside them in the panel.
        var book = new SentenceBook(-50);
        // Zip pairs each word with a place from InRows and stops at the shorter list, so a word
        // without a place would silently get no button. The result is stored in an array because
        // the very same nodes are needed again for the lookup by name, for the script and for the
        // tree.
        Node[] buttons = [.. things.Zip(InRows(6, 3, 600, 140, 0, -205)).Select((b, i) => AnswerButton(b.First.Word, b.Second.X, b.Second.Y, 560, 124, colours[i], b.First.Picture))];
        // These pages must keep the order of asked, not that of things. The first one shows Cow
        // skating, since the first question is answered with "skates", although that is the second
        // button.
        Node[] played =
        [
            View(Place.Snow, 1.5f, Mood.Day, Friend("🐮", -60, Pose.Skate, 1.4f, -400).Moves(-260, -400, .1f, 2), Pic("🐌", 430, -230, 360).Moves(330, -230, .1f, 2), Stroke("M 0 0 Q 130 50 270 10", 12, "#C98E5C").At(-80, -160)),
            View(Place.Garden, 1.4f, Mood.Evening, Pic("🌳", 430, 110, 1060), Pic("🍎", 330, 240, 190).Floating(), Pic("🍎", 620, 200, 190).Floating(),
                HasShot("zarir", -480, 1.4f, -400), Flies(-200, 120, 400, 430), Pic("🍎", 480, 120, 230).Floating().Moves(480, -300, .7f, .4f), Snail(180, -300, 270)),
            // The frog brings it back.
            View(Place.Park, 1.6f, Mood.Evening, Oval(330, -300, 1300, 420, "#7CCBF5", "#4FA3E0"), AsOne(Pic("⚽", 0, -200, 400), Pic("🐸", 0, 110, 330)).At(560, 0).Moves(230, 0, .2f, 1.8f), Friend("fox", -600, Pose.Cheer, 1.35f, -400)),
            View(Place.Snow, 1.8f, Mood.Evening, Friend("mei", -60, Pose.SitOnTheGround, 2, -430).Feels(Feeling.Happy), Pic("💛", 560, 200, 260).Floating().Comes(.3f)),
            View(Place.Playground, 1.5f, Mood.Day, Friend("owl", 420, Pose.Hold, 1.4f, -400, "🚩"), Friend("rabbit", -420, Pose.Cheer, 1.3f, -400), new Confetti()),
            View(Place.Garden, 1.3f, Mood.Evening, Pic("🐢", -690, -190, 460), Number("2", -645, -135, 170), AsOne(Pic("🐌", 0, -60, 800), Number("1", 127, 20, 210)).Moves(-60, 0, .2f, 2), Pic("🐞", 730, -200, 400), Number("3", 740, -140, 160), AsOne(new Confetti())),
        ];
        // Hangs each outcome on the "right" mark of its button, which C12_L17_V2 shows for 2.2
        // seconds before it adds points. For the first question, "skates" finds buttons[1], and
        // played[0] goes there. First throws if no button has the answer's name. Stays is true for
        // the last page alone, the one for "number".
        foreach (var (a, page) in asked.Zip(played)) buttons.First(button => button.Name == a.Answer)["right"].Add(new ComesAlive { Does = page, Stays = page == played[^1] });
        // sectionText and sectionClip both come from six and so stay in step with the pages shown
        // while the friends talk. In the same way items follows itemObjs: each identifier is the
        // button's name, and that is the word the problems give as their answer.
        var part = new C12_L17_V2
        {
            sectionText = [.. six.Select(s => s.Line)],
            sectionClip = [.. six.Select(s => Spoken(s.Line, s.Who))],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            itemObjs = buttons,
            items = [.. buttons.Select(b => new TapItem { _identifier = b.Name })],
        };
        // The first of the six pages is there from the start, and the other five and the whole
        // panel are wrapped in Later. Inside "seen" the same holds for the questions' pictures.
        // The played pages put into the tree here are the same nodes that the buttons' ComesAlive
        // points to, so they must not be built a second time.
        return On(Place.Park, Scene(part,
        [
            .. six.Select((s, i) => i == 0 ? s.Page : Later(s.Page)),
            Later(Group("panel", 0, 0, 0, 0,
                [Group("seen", 0, 0, 0, 0, [new TurnsWithQuestions(), .. asked.Select((a, i) => i == 0 ? book.Picture(a.Seen) : Later(book.Picture(a.Seen)))]), book.Paper(),
                    .. buttons, WithEachQuestion(played.Select(page => AsOne(Later(page))))])),
        ]));
    }

    /// <summary>
    /// Six clues, each with its own page to tap on. The second text of an entry is the answer, and
    /// it equals the name of one Spot on that page; the page also has one wrong thing to tap. The
    /// last text is said once the answer is found.
    /// </summary>
    public Node V4()
    {
        // These figures are kept in variables because each is needed twice: as a part of its page
        // and as the node that Instead names. A second call of Friend would make another node, and
        // Instead would then point to one that isn't on the page. The four herds of flags are
        // shifted against each other, from -60, -250 for the first to 60, -175 for the fourth, so
        // that they don't cover one another.
        Node tiger = Friend("🐯", -660, Pose.Think, 1.2f, -400), pip = Friend("pip", -560, Pose.Beg, 1.5f, -400),
            teams = AsOne(Friend("🐶", -480, Pose.Jump, 1.15f, -400), Friend("🐱", 480, Pose.Jump, 1.15f, -400)),
            start = AsOne(Pic("🐆", -700, -150, 560), Number("2", -680, -130, 110), Pic("🦘", -180, -90, 600), Number("3", -190, -60, 100)),
            flags = AsOne([.. new Color[] { "#F25C6E", "#3E9BE8", "#F5B83D", "#57B85C" }.Select((c, i) => Herd(Dyed("🚩", c), 12, -60 + i * 40, -250 + i * 25, 1900, 170)), Friend("owl", -700, Pose.Cheer, 1.2f, -400)]);
        // In a Spot the first node is what can be seen and tapped, and those after it are the
        // outcome. Wrong spots get an empty AsOne(), so nothing follows from them. Snail is
        // written out twice on her page, since one of her stands and the other one moves. The
        // athlete's page needs no Instead, because the pig who changes is himself the spot's first
        // node.
        return AskOnPages(Place.Theatre, "owl",
            new("It's thin, and it flies to the middle of the circle.", "arrow", View(Place.Garden, 1.5f, Mood.Day,
                tiger, Aim(560, 40, 620),
                Other("shoe", "👟", 60, -310, 260),
                Spot("arrow", -260, -60, 380, 420, Pic(Arrow, -260, -60, 420), new Instead { of = tiger }, Friend("🐯", -660, Pose.Cheer, 1.2f, -400), Flies(-500, 40, 440, 560))), "The arrow! It has hit the middle."),
            new("It's gold, it's round, and it's too heavy for Pip.", "medal", View(Place.Playground, 1.5f, Mood.Day,
                pip, Table(330, -410, 900, 270, "#E0566B"),
                Other("biscuit", "🍪", 620, 0, 300),
                Spot("medal", 160, 60, 420, 440, Pic("🥇", 160, 60, 440), new Instead { of = pip }, Friend("pip", -520, Pose.Lie, 1.4f, -400), Pic("🥇", -470, -150, 520))), "What a big medal! Where's Pip?"),
            new("Dog and Cat have two goals. What do they play?", "soccer", View(Place.Park, 1.3f, Mood.Day,
                Pic("🥅", -730, 40, 560), Pic("🥅", 730, 40, 560), teams,
                Other("tennis", "🎾", 190, -300, 220),
                Spot("soccer", -80, -240, 330, 330, Pic("⚽", -80, -240, 330), new Instead { of = teams },
                    Friend("🐱", 730, Pose.SitOnTheGround, 1.15f, -400).Feels(Feeling.Asleep), Kicks("🐶", -420, 1.3f, -400, 730, 170))), "Soccer! Goal! Wake up, Cat."),
            new("Cheetah and Kangaroo are ready. Who takes part, too?", "take part", Track(Mood.Evening,
                start,
                Pic("bench", 670, -190, 620),
                Spot("eats", 670, -60, 400, 560, Friend("bear", 670, Pose.Sit, 1.05f, -360).Feels(Feeling.Asleep), AsOne()),
                Spot("take part", 190, -200, 360, 380, AsOne(Pic("🐌", 190, -210, 400), Number("1", 250, -170, 110)), new Instead { of = start },
                    AsOne(Pic("🐌", 190, -210, 400), Number("1", 250, -170, 110)).Moves(-40, 0, .2f, 3), Pic("💨", -700, -180, 480), Pic("💨", -240, -180, 480))), "Snail takes part! Where are the others?"),
            new("The flame is burning, and two hundred flags are coming in.", "Olympics", View(Place.Hills, 1.3f, Mood.Evening,
                flags,
                Other("tent", "⛺", 570, -150, 480),
                Spot("Olympics", 0, -80, 440, 680, Flame(0, -110, .95f), new Instead { of = flags }, Stadium(1, Mood.Day, World("🦁", "🐨", "🐯", "🐵")))), "The Olympics! Everybody is here."),
            new("He's trained for four years, and now his lace is undone!", "athlete", Track(Mood.Day,
                Spot("sleeper", -520, -100, 480, 600, Friend("bear", -520, Pose.SitOnTheGround, 1.3f, -400).Feels(Feeling.Asleep), AsOne()),
                Spot("athlete", 330, -60, 560, 700, AsOne(Friend("🐷", 330, Pose.Stand, 1.35f, -400).Feels(Feeling.Surprised), Seven(330, -165, 150), Stroke("M 0 0 C 70 90 140 40 190 20 S 290 -10 330 30", 18, "#FFD23F", "#E0A21F").At(400, -365)),
                    AsOne(Runner("🐷", 330, 1.4f, -400), Stroke("M 0 0 C 70 90 140 40 190 20 S 290 -10 330 30", 18, "#FFD23F", "#E0A21F").At(480, -330)).Moves(160, 0, .1f, 1.5f))), "Run, athlete! Your lace is running, too."));
    }

    /// <summary>
    /// A story about a sack race, then eight questions. Answer is the number of a button: 0 and 1
    /// are the two friends, 2 to 4 are yes, no and perhaps. The first five questions use only 0 and
    /// 1, and the rest only 2 to 4, which must agree with Others = 5 in C12_L17_V7. Whoever adds a
    /// question about the friends has to raise that constant. The last three have an empty reply,
    /// because there the script only shows the mark.
    /// </summary>
    public Node V7()
    {
        // Goes with all eight problems as the reply to a wrong answer. From the sixth question on,
        // ClickedWrong doesn't go to the base class but shows the "wrong" mark for a second.
        const string wrong = "No! Look at the race again.";
        // The story and three of the questions are set here, so place, zoom and hour are fixed
        // once, and the pictures match when one follows the other.
        static Node Yard(params IEnumerable<IPiece?> with) => View(Place.Farm, 1.3f, Mood.Day, with);
        // From the farm the race leads down to the sea, and Fox sleeps until the stars are out.
        static Node Late(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Beach, 1.3f, hour, with);
        // Jun's thought is made of three of these, growing from 60 by 50 over 90 by 75 to 700 by
        // 560. They lead from his head to the large one, which holds first the question mark and
        // then Rabbit.
        static Node Bubble(float x, float y, float width, float height) => Oval(x, y, width, height, Color.White, "#EEF5FF").Edged(10, "#A9C6EC");
        // The height follows from the size, so that sacks of any size stand on the same ground at
        // -400: the middle is always 280 * size above it. Size 1 gives -120, and size 1.1 gives
        // -92. The friend's own 0, -210 counts from the sack, not from the page.
        static Node Sacked(string who, float x, float size, Pose does = Pose.Cheer) => InSack(x, 280 * size - 400, size, Friend(who, 0, does, 1.15f, -210));
        // Uses the same rule for the height as Sacked. Sack and 💤 are one node, so that moving or
        // wobbling it, as on the way to the finish, takes both along. The 💤 doesn't follow the
        // size: it is always 290 to the right of the sack and at height 270.
        static Node Snores(float x, float size = 1) => AsOne(InSack(x, 280 * size - 400, size, Friend("fox", 0, Pose.Stand, 1.15f, -210).Feels(Feeling.Asleep)), Pic("💤", x + 290, 270, 200).Floating().Wobbles(6, .3f));
        (string Line, int Answer, string Right, Node Seen)[] asked =
        [
            ("Who does Jun think will win?", 0, "Rabbit! She jumps all day.",
                Yard(Friend("jun", -680, Pose.Think, 1.25f, -400), Bubble(-470, 250, 60, 50), Bubble(-390, 290, 90, 75), Bubble(20, 190, 700, 560), Until(Pic("❓", 20, 190, 330).Floating(), Friend("rabbit", 20, Pose.Jump, .75f, 0)))),
            ("Whose name did Mouse whisper?", 1, "Fox! Can you hear him snoring?",
                Yard(Until(AsOne(Friend("mouse", -460, Pose.Whisper, 1.7f, -400), Friend("pip", 120, Pose.Listen, 1.35f, -400)), Friend("mouse", -640, Pose.Ears, 1.5f, -400), Snores(60, 1.1f)))),
            ("Ready, steady, go! Who jumps first?", 0, "Hop, hop, hop! And Fox? He's dreaming.",
                Track(Mood.Day, Until(AsOne(Sacked("rabbit", -600, 1, Pose.Stand), Snores(0, .9f)), Snores(-620, .8f), Pic("💨", -230, -120, 300).Floating(), Sacked("rabbit", 130, 1).Moves(0, 50, .1f, .5f)))),
            ("Whose sack is rolling to the finish?", 1, "It's Fox, and he's still asleep!",
                View(Place.Mountains, 1.2f, Mood.Day, Flat("post", 270, -110, 30, 620, Color.White, 8), Pic("🏁", 270, 250, 240).Floating(), Until(
                    AsOne(Tail.At(-170, -160), InSack(-300, -150, 1).Turned(-80)),
                    Snores(-330).Moves(60, 0, .1f, 1.2f).Wobbles(9, .2f)))),
            ("And who jumped too far?", 0, "Splash! Rabbit didn't stop at the finish.",
                View(Place.Sea, 1.3f, Mood.Day, Until(
                    AsOne(Friend("rabbit", -80, Pose.Stand, 1.5f, -960).Meant(), Pic("💦", 240, 0, 230).Floating()),
                    Friend("rabbit", -80, Pose.Cheer, 1.5f, -560).Feels(Feeling.Laughs), Pic("💦", -480, 130, 360).Floating().Comes(.1f), Pic("💦", 240, 180, 270).Floating().Comes(.3f)), Flat("water", 0, -440, 2000, 420, "#4FB4EA", 0))),
            ("Has Fox won?", 2, "",
                Late(Mood.Evening, Flat("ribbon", -60, -60, 1900, 50, Color.Red, 10), Until(Snores(-120, 1.1f), Snores(-120, 1.1f), Pic("🥇", -120, -60, 260).Floating().Comes(.1f), AsOne(new Confetti())))),
            ("Does he know it?", 3, "",
                Late(Mood.Night, Snores(-10, 1.1f), Pic("🥇", -10, -60, 260).Floating(), Until(Friend("owl", -640, Pose.Clap, 1.25f, -400), Friend("owl", -640, Pose.PlayTheTrumpet, 1.25f, -400, "🎺"), Pic("🎶", -240, 330, 260).Floating().Comes(.2f)))),
            ("What a big sack! Is Fox in it?", 4, "",
                Yard(Until(AsOne(Friend("rabbit", -600, Pose.Think, 1.25f, -400), Pic(ClosedSack, 60, -80, 660).Wobbles(5, .3f), Pic("❓", 60, 330, 210).Floating()),
                    Friend("rabbit", -760, Pose.Laugh, 1.1f, -400), InSack(0, -90, 1.1f, Pic("🐌", 20, 130, 600).Floating()).Bobs(0, 120, .3f)))),
        ];
        // The answer is handed over as text, "0" to "4", because it has to equal a button's Name.
        // The part must exist before the first call of Button, which ties each button to its
        // OnButtonClick.
        var part = new C12_L17_V7 { commonAnswer = true, problems = [.. asked.Select(a => AskAndReply(a.Line, $"{a.Answer}", a.Right, wrong))] };
        // Holds one picture for each question, in the order of asked, and each one is wrapped in
        // Later. It is kept in a variable because the buttons' TellsOn must point to the same node
        // that is put into the scene.
        var pictures = Later("QuizPanel", new Node { With = { asked.Select(a => Later(a.Seen)) } }.Fill());
        // Not static like the helpers above, since it uses part and pictures. Both must be set
        // before it is called.
        Node Button(int number, string word, float y, Color color, Sprite picture, float height = 160)
        {
            // V2 finds such buttons by their word, but here the name is replaced by the number. So
            // "Whose name did Mouse whisper?" with answer 1 belongs to the button that reads
            // "Fox".
            var button = AnswerButton(word, 670, y, 530, height, color, picture).Calls(part.OnButtonClick);
            button.Name = $"{number}";
            button["right"].Add(new TellsOn { pictures = pictures });
            return button;
        }

        // The order inside "ButtonPanel" is fixed: C12_L17_V7 takes child 0 and 1 as the friends
        // and child 2 as the group of the other three, and switches them at the sixth question. A
        // button put in between would be shown or hidden at the wrong time. The group starts in
        // Later, as the first questions don't need it.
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

    /// <summary>
    /// Ten sentences with a gap. The word in square brackets is the right one, and the two words
    /// after the sentence are the wrong ones. In each picture the first argument of Until is the
    /// scene before the answer, and the rest is what comes of it. Several things that belong to the
    /// scene before are therefore bound together with AsOne, or they would count as the outcome.
    /// </summary>
    public Node V9()
    {
        // Silver and bronze hang 120 to either side of the gold one and 60 higher. At -160, -110
        // that puts them at -280, -50 and -40, -50. Each call makes new medals, so Mei can have
        // them before and after the answer.
        static Node Medals(float x, float y) => AsOne(Pic("🥈", x - 120, y + 60, 230).Floating(), Pic("🥇", x, y, 250).Floating(), Pic("🥉", x + 120, y + 60, 230).Floating());
        // A method and not a variable, because it is needed twice on one page: each call builds
        // its own nodes, and only the second set is moved. The numbers have fixed places, so
        // whoever moves an animal must move its number as well.
        static Node Shelled() => AsOne(Pic("🐌", -420, -80, 660), Number("1", -315, -10), Pic("🐢", 280, -120, 600), Number("2", 330, -60));
        // The more skaters there are, the closer they stand: the value given to SideBySide is 500
        // for two and 450 for three. Everyone is then shifted 190 to the left. When the pig joins
        // in, the others thus get new places, too.
        static Node Skaters(params string[] who) => AsOne(who.Zip(SideBySide(who.Length, 600 - 50 * who.Length), (one, x) => Friend(one, x - 190, Pose.Skate, 1.05f)));
        // The first page given to Closes is the one for the end, although it stands before all the
        // sentences. A new sentence has to go after it.
        var quiz = new CCC().Closes(Place.Park,
            // She leaves for the next ones tonight.
            Track(Mood.Evening, Friend("owl", 620, Pose.Wave, 1.3f, -400), Champion(-160, -60, 860), Pic("🎒", 40, 330, 330).Floating().Turned(-8)),
            // Four years are long for a chick.
            ("The [Olympics] take place every four years.", ["arrow", "medal"],
                Stadium(1, Mood.Day, Flame(-520, 40, 1.1f), Until(Pic("🥚", 130, -190, 420).Wobbles(6, .2f), Friend("pip", 130, Pose.Cheer, 1.7f, -400)))),
            ("Who do you think will [win]?", ["medal", "arrow"],
                Track(Mood.Day, Until(AsOne(Friend("🐺", -480, Pose.Run, 1.3f), Friend("🦁", 120, Pose.Run, 1.3f)),
                    Friend("🐺", -560, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Surprised), Friend("🦁", 430, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Surprised), Snail(-60, -110, 600), Pic("🏆", -80, 300, 230).Floating().Comes(.3f)))),
            ("She has won [three] medals, one of each colour.", ["two", "six"],
                Page(Place.Restaurant, Until(AsOne(Friend("mei", -160, Pose.Stand, 1.5f).Feels(Feeling.Proud), Medals(-160, -110)),
                    AsOne(Friend("mei", -160, Pose.Cheer, 1.5f), Medals(-160, -110)).Bobs(0, 60, .1f).Bobs(0, 60, .8f), Pic("🎵", 200, 260, 230).Floating().Comes(.2f), Pic("🎶", -560, 260, 260).Floating().Comes(.5f)))),
            ("Everybody may [take part], even with a shell.", ["medal", "soccer"],
                Page(Place.Garden, Until(Shelled(), Shelled().Moves(-90, 0, .1f, 2), Pic("💨", 690, -190, 260).Floating().Comes(.1f)))),
            ("In [archery] you need a bow and a quiet hand.", ["soccer", "skating"],
                Page(Place.Forest, Until(AsOne(Archer("🐵", -560, 1.4f).Trembles(), Pic("🎈", 200, 60, 430).Floating()),
                    HasShot("🐵", -560, 1.4f), Flies(-260, 40, 420, 200), Pic("💥", 200, 60, 430).Floating().Comes(.5f), AsOne(new Confetti())))),
            ("The [arrow] flew past the target and into the soup.", ["medal", "athlete"],
                View(Place.Kitchen, 1.5f, Mood.Day, AsOne(Until(AsOne(Friend("grandpa", -500, Pose.Head, 1.3f).Feels(Feeling.Surprised), Pic("soup", 180, -130, 700), Group("stuck", 190, 150, 600, 420, new Mask(), Pic(Arrow, 0, -60, 480).Floating().Turned(215)), Pic("💦", 330, 20, 200).Floating()),
                    // It's as good as a spoon.
                    Friend("grandpa", -500, Pose.Eat, 1.3f, holds: Arrow).Feels(Feeling.Yummy), Pic("soup", 180, -130, 700))))),
            ("We [skate] on the lake when the ice is thick.", ["kick", "dive"],
                Page(Place.Snow, Oval(-100, -360, 1700, 190, "#CBEBFF", "#9AD2F2"), Until(Skaters("bear", "panda"), Skaters("bear", "panda", "🐷").Moves(60, 0, .1f, 1.6f)))),
            ("An [athlete] needs sleep, breakfast and good shoes.", ["arrow", "ice cream"],
                Page(Place.Bedroom, Until(AsOne(Friend("🐨", -260, Pose.Eat, 1.4f, holds: "🥣"), Pic("👟", 330, -270, 360)), Runner("🐨", -60, 1.5f)))),
            // Eight arms are good for a goalkeeper.
            ("In America football is called [soccer].", ["sock", "supper"],
                Page(Place.Beach, Pic("🥅", 330, -70, 640), Pic("🐙", 330, -150, 440), Until(AsOne(Friend("grandma", -500, Pose.Stand, 1.25f), Pic("⚽", -150, -220, 330)), Kicks("grandma", -500, 1.25f, Ground, 330, 90, 330)))),
            ("She bit into her gold [medal] and smiled.", ["model", "middle"],
                Page(Place.Theatre, Until(Friend("mei", -160, Pose.Hold, 1.5f, holds: BittenMedal).Feels(Feeling.Chews), Friend("mei", -160, Pose.Hold, 1.5f, holds: "🍫").Feels(Feeling.Laughs)))));
        // These words belong to the closing page above: the bag is the 🎒 beside the champion, and
        // Owl, who says them, is waving there. Change them together.
        return quiz.Ends("owl", "Snail has packed her bag: \"See you in four years!\"");
    }
}
