/*
 * Builds the scenes V3 to V9 from tables whose rows hold what is said and the pictures for it. V3,
 * V4, V6 and V7 split their table into parallel lists on a part component and into picture nodes,
 * so a row's position ties words, voice, answer and picture together. V5, V8 and V9 pass their
 * rows to Song, AskOnPages and SentenceGrids.OnPages. The small helpers draw scenery and figures
 * that several scenes share, and the two components at the end read the state of C9_L03_V3 on each
 * frame.
 */
namespace Kestova.Camps;

// Whoever has been found out shows what he can do, in his own home.
public sealed partial class C9_L03
{
    /// <summary>The sea before those who swim in it.</summary>
    static Node Water(float y) => Flat("wave", 0, (y - 560) / 2, 2200, y + 560, "#4FB9F0");

    /// <summary>
    /// The water comes last and so covers the lower part of whoever is in the picture. Water
    /// reaches from a fixed bottom at -560 up to y: for -230 its middle is (-230 - 560) / 2 = -395
    /// and its height 330, which puts the upper edge at -395 + 165 = -230.
    /// </summary>
    static Node AtSea(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Sea, zoom, x, 40, [.. with, Water(-230)]);

    /// <summary>
    /// Pose.Fly serves for swimming here. Just x is free, so two pictures that give the same x show
    /// the diver in the same spot.
    /// </summary>
    static Node Diver(float x) => Friend("fox", x, Pose.Fly, .8f, -200).Behind(Pic("🤿", 0, 0, 0), .02f, .8f);

    /// <summary>
    /// The outline is drawn in the units of the 100 by 100 group, and Fill lays it over the whole
    /// of it. Touchable is off so that the cap takes no taps meant for its wearer. In V3 the cap is
    /// put on with the same two offsets in all four moments, so it keeps its seat while the poses
    /// change.
    /// </summary>
    static Node Cap() => Group("cap", 0, 0, 100, 100,
        new Node("rubber") { With = { new Form("M4 74 Q4 8 22 2 Q36 4 42 20 Q50 17 58 20 Q64 4 78 2 Q96 8 96 74 Q50 60 4 74 Z", "#3D9BFF") { Bottom = "#2467B8", Touchable = false } } }.Fill());

    /// <summary>A branch from one side to the other, from which one can hang.</summary>
    static Node Bough(float y = 440) => AsOne(
    [
        Stroke("M -1010 -30 Q -620 34 -240 4 T 460 10 T 1010 -26", 64, "#A9744C", "#6E4429").At(0, y),
        .. new[] { -900f, -560, 640, 900 }.Select((x, i) => Near("bough", x, y + 40, 420 + i % 2 * 90)),
    ]);

    /// <summary>
    /// Height and level are fixed, and AsOne gives the rock a parent of its own at the origin. That
    /// is what a caller moves: Rock(0, 1500).At(0, 110) lifts the finished rock by 110, from -390
    /// to -280.
    /// </summary>
    static Node Rock(float x, float w = 900) => AsOne(Stretched("🪨", x, -390, w, 440));

    /// <summary>A nest of straw on the ground, with somebody in it.</summary>
    static Node Nest(float x, float y, float w, params Node[] sits) => AsOne([Oval(x, y + w * .1f, w * .9f, w * .22f, "#9A6A34", "#7A5026"), .. sits,
        AsOne([
            // Single straws stick out of its rim.
            .. Enumerable.Range(0, 10).Select(i => Stroke(i < 5 ? "M 0 0 L -90 -34" : "M 0 0 L 90 -34", 10, "#E9BF70", "#C4924A").Sized(w / 460).Turned((i % 5 - 2) * 13).At(x + (i < 5 ? -.43f : .43f) * w, y + (i % 5 - 1) * w * .03f)),
            Cut("M -230 -46 Q 0 30 230 -46 Q 215 92 0 96 Q -215 92 -230 -46 Z", 24, "#EBC377", "#B07A3A").Sized(w / 460).At(x, y),
            .. Enumerable.Range(0, 21).Select(i => Stroke($"M -46 {i % 3 * 8 - 8} Q 0 {i % 2 * 22 - 4} 46 {i * 5 % 4 * 7 - 12}", 8,
                i % 2 == 0 ? "#FFE6AE" : "#C99850").Sized(w / 460).At(x + (i % 7 - 3) * w * .12f, y - i / 7 * w * .055f + Math.Abs(i % 7 - 3) * w * .018f))])]);

    /// <summary>
    /// Asks eight questions whose answers are built from three words. Answer must therefore split
    /// at its blanks into three pieces that are spelled, with comma and full stop, like a button in
    /// Common, Select1 and Select2: "No, they aren't." gives "No,", "they" and "aren't.". Moments
    /// must hold four nodes, since they are taken by index further down.
    /// </summary>
    public Node V3()
    {
        // The callers give functions instead of nodes because two nests need their own duck and
        // eggs at their own x. For the nest at 400 the eggs lie at 185 and 615. The duck is passed
        // after them and so sits in front, and the whole is then raised by 90.
        static Node Ducks(Func<float, Node> duck, Func<float, Node> egg) => AsOne(new[] { -400f, 400 }.Select(x => Nest(x, -150, 560, egg(x - 215), egg(x + 215), duck(x)))).At(0, 90);
        // The two bats stay at the same places in the first three moments, so that what changes is
        // what is passed in with them. The additions come afterwards and lie in front.
        static Node Bats(params IEnumerable<IPiece?> with) => AsOne([Pic("🦇", -360, 120, 640), Pic("🦇", 400, 150, 480), .. with]);
        static Node Feather(float x, float y, float turn) => Pic("🪶", x, y, 210).Turned(turn);
        // The colour goes by turns, red for even and blue for odd, so neighbours make a pair: a
        // count of 8 gives four pairs, as the spiders' sentence says, and 6 gives the ant three.
        static IEnumerable<Node> Shoes(int count, float x, float y = -185) => SideBySide(count, 90).Select((at, i) => Pic(Dyed("👟", i % 2 == 0 ? "#FF5A6E" : "#4C9BE8"), x + at, y, 120));
        // Prepend puts the spider before its eight shoes in the list, so the shoes are drawn in
        // front of it. Both use the same x, which keeps them together.
        static Node Spiders(Pose pose) => AsOne(new[] { -400f, 400 }.SelectMany(x => Shoes(8, x).Prepend(Friend("🕷️", x, pose, 1.2f, -200))));
        // The sponge is in hand just for Pose.Hold; with another pose the holder gets null.
        // Bubbles and feathers are placed relative to x, so the whole bath can move from 0 to -240
        // and leave room for the cat at 560.
        static Node Bathes(float x, Pose pose) => AsOne(
            Bath(x, -60, 900, Friend("pip", x, pose, 1.35f, -150, pose is Pose.Hold ? "🧽" : null)), Pic("🫧", x + 330, 230, 230),
            Pic(Dyed("🪶", "#FFC93C"), x - 330, 230, 190).Turned(30), Pic(Dyed("🪶", "#FFC93C"), x - 230, 330, 190).Turned(-20));
        // Its place at 640 is also the x given to the six shoes in the third moment. The spiders,
        // made smaller by .7 and moved by -270, then stand at -550 and 10, clear of it.
        static Node Ant(Pose pose) => Friend("🐜", 640, pose, .85f, -200);
        // Four moments of each: what is told, what comes with the first right word and with the second, and what the whole answer does all over the stage.
        (string Told, string Question, string Answer, Node Seen, Node[] Moments)[] asked =
        [
            ("Bats sleep all day and fly all night.", "Are bats birds?", "No, they aren't.",
                View(Place.Forest, Mood.Night, 1.2f, 0, 40, Pic("🌕", 30, 260, 360), Bough(480)),
                [
                    Bats().Bobs(0, 50, .3f),
                    // They dress up as birds, and the cock looks closely.
                    Bats(Feather(-430, 270, 30), Feather(-360, 300, 0), Feather(-290, 270, -30), Feather(350, 260, 30), Feather(400, 280, 0), Feather(450, 260, -30), Pic("🐓", 40, -50, 370)),
                    Bats(Feather(-430, 270, 30).Moves(-640, -130, .1f, .8f), Feather(-360, 300, 0).Moves(-120, -160, .2f, .8f), Feather(400, 280, 0).Moves(640, -130, .1f, .9f), Pic("🦇", 30, 0, 340), Pic("🍼", -50, -90, 170)),
                    View(Place.Forest, Mood.Night, 1.7f, 200, 60, Pic("🌕", -20, 20, 900), Bough(490),
                        Pic("bat sleeps", -540, 60, 800).Turned(180), Pic("bat sleeps", 0, 230, 430).Turned(180).Wobbles(9, .1f), Pic("bat sleeps", 540, 90, 740).Turned(180), Pic("💤", 20, -60, 260)),
                ]),
            ("This whale needs fresh air.", "Is it a fish?", "No, it isn't.",
                AtSea(1.3f, 100),
                [
                    Pic("🐋", 0, -240, 820).Moves(0, -60, .4f, 1.2f),
                    AsOne(Pic("splash", 40, 240, 460), Pic("🐋", 0, -60, 820)),
                    AsOne(Pic("🐋", 130, -40, 820), Pic("🐋", -560, -80, 460), Pic("🍼", -770, -90, 210)),
                    AtSea(1.7f, -200, Pic("splash", 170, 270, 560), Friend("mouse", 170, Pose.Cheer, .85f, 170).Meant().Bobs(0, 50, .1f), Pic("🐋", 130, -60, 1050), Pic("🐋", -640, -60, 560).Bobs(0, 50, .2f)),
                ]),
            ("This crocodile has dry, hard skin.", "Is it a reptile?", "Yes, it is.",
                View(Place.River, 1.2f, -100, 40, Pic("☀️", 640, 330, 330), Rock(0, 1500).At(0, 110)),
                [
                    Friend("🐊", 0, Pose.Lie, 1.5f, -150),
                    AsOne(Friend("🐊", 0, Pose.Lie, 1.5f, -150), Pic("🥚", -470, -70, 190), Pic("🥚", 490, -70, 190)),
                    AsOne(Friend("🐊", 0, Pose.Laugh, 1.2f, -150), Pic("🐊", -440, -60, 270), Pic("🐊", 460, -60, 270)),
                    View(Place.River, 1.7f, 200, 60, Friend("🐊", 0, Pose.Cheer, 1.8f, -430), Pic("🪥", 370, 40, 600).Wobbles(14, .1f),
                        Pic("🐊", -600, -240, 400).Floating().Bobs(0, 60, .1f), Pic("🐊", 740, -250, 360).Floating().Bobs(0, 60, .3f), Pic("🫧", -460, 230, 330)),
                ]),
            ("The ducks are sitting on their eggs.", "Are they birds?", "Yes, they are.",
                View(Place.Farm, 1.4f, 0, 140),
                [
                    Ducks(x => Pic("🦆", x, 90, 460), x => Pic("🥚", x, -20, 170)),
                    AsOne(Ducks(x => Friend("🦆", x, Pose.Cheer, 1.05f, -130).Meant(), x => Pic("🥚", x, -20, 170)), Feather(0, 330, 20).Moves(0, -160, .1f, 1.5f)),
                    AsOne(Ducks(x => Friend("🦆", x, Pose.Sing, 1.05f, -130).Meant(), x => Pic("🥚", x, -10, 190).Wobbles(14, .1f)), Pic("🎶", 0, 260, 260)),
                    View(Place.Farm, 1.9f, -200, 120, Ducks(x => Friend("🦆", x, Pose.Laugh, 1.05f, -130).Meant(), x => Pic("🐣", x, 20, 230).Bobs(0, 60, .1f)).Sized(1.22f).At(0, -40)),
                ]),
            ("Pip is cleaning her feathers.", "Is she a mammal?", "No, she isn't.",
                View(Place.Bathroom, 1.3f, 0, 100).Bare(),
                [
                    Bathes(0, Pose.Hold),
                    // Who drinks milk is somebody else.
                    AsOne(Bathes(-240, Pose.Hold), Friend("🐈", 560, Pose.Hold, 1.05f, -205, "🍼")),
                    AsOne(Bathes(-240, Pose.Refuse), Friend("🐈", 560, Pose.Drink, 1.05f, -205, "🍼").Feels(Feeling.Yummy)),
                    View(Place.Bathroom, 1.6f, 200, 60, Friend("pip", 0, Pose.Cheer, 1.75f, -450),
                        AsOne(new[] { (-620f, 300f, 40f), (-430, -60, -20), (430, 320, -35), (640, 0, 25) }.Select(at => Feather(at.Item1, at.Item2 + 200, at.Item3).Moves(at.Item1 + 60, at.Item2 - 100, .1f, 2.5f)))).Bare(),
                ]),
            ("Bear drank milk when he was a baby.", "Is he a mammal?", "Yes, he is.",
                View(Place.Bedroom, 1.3f, 0, 100),
                [
                    // There he is, on the wall.
                    AsOne(Framed(View(Place.Park, 1.2f, 0, 40, Friend("bear", 0, Pose.Drink, 1.4f, -430, "🍼").Wears(Clothes.Bathing)), 330, 200, 640, 420), Friend("bear", -260, Pose.Point, 1.05f, -205).FacingRight()),
                    AsOne(Friend("bear", -260, Pose.Explain, 1.05f, -205), Thinks("🍼", 330, 230, 420)),
                    AsOne(Friend("bear", -260, Pose.Drink, 1.05f, -205, "🍼").Feels(Feeling.Yummy), Friend("teddy", 400, Pose.Clap, 1.05f, -205)),
                    // He hasn't forgotten how.
                    View(Place.Bedroom, Mood.Night, 1.6f, -200, 60, Friend("bear", -60, Pose.SleepInBed, 1.3f, -420), Pic("🍼", 520, -250, 330).Turned(60), Pic("💤", 330, 300, 280)),
                ]),
            ("These spiders need four pairs of shoes.", "Are they insects?", "No, they aren't.",
                View(Place.Room, 1.2f, 0, 100),
                [
                    Spiders(Pose.Stand),
                    // An ant comes to compare.
                    AsOne(Spiders(Pose.Stand).Sized(.7f).At(-270, -60), Ant(Pose.Cheer)),
                    AsOne(Spiders(Pose.Cheer).Sized(.7f).At(-270, -60), Ant(Pose.Stand).Feels(Feeling.Surprised), AsOne(Shoes(6, 640, -200)).Comes(.1f)),
                    View(Place.Party, 1.3f, 0, 40, [Friend("🕷️", -430, Pose.Dance, 1.6f, -400), Friend("🕷️", 430, Pose.Dance, 1.6f, -400), .. Shoes(8, -430, -380), .. Shoes(8, 430, -380), Pic("🎶", 0, 330, 260)]),
                ]),
            ("Fox is wearing a swimming cap.", "Is he a fish now?", "No, he isn't.",
                View(Place.Beach, 1.3f, 100, 40),
                [
                    Friend("fox", 0, Pose.Cheer, 1, -215).OnFace(Cap(), -.36f, .92f),
                    // He tries what fish do.
                    AsOne(Friend("fox", 0, Pose.Wave, 1.1f, -300).OnFace(Cap(), -.36f, .92f).Meant(), Water(-60), Friend("🐟", 560, Pose.Stand, 1, -130).Meant()),
                    AsOne(Friend("fox", 0, Pose.Mouth, 1.1f, -350).Feels(Feeling.Scared).OnFace(Cap(), -.36f, .92f).Meant(), Pic("🫧", 230, 200, 300), Water(-60), Friend("🐟", 560, Pose.Laugh, 1, -130).Meant()),
                    View(Place.Beach, 1.7f, 300, 100, Friend("fox", -230, Pose.Cheer, 1.3f, -440).OnFace(Cap(), -.36f, .92f).Meant(), Pic("🛟", -230, -310, 720), Friend("🐟", 520, Pose.Cheer, 1.4f, -170).Meant().Bobs(0, 90, .1f), Water(-250)),
                ]),
        ];
        // ToArray matters: pages is used twice, by the part and by the scene, and a lazy Select
        // would build a second set of nodes for the second use. The part would then switch
        // pictures that aren't on the stage.
        var pages = asked.Select((a, i) =>
        {
            var moments = a.Moments;
            // A later moment names in Instead the one it takes over from: "1" names moments[0],
            // "2" names moments[1]. The fourth names who as a whole, because it replaces the group
            // in which the first three live. The names "1", "2" and "then" tell the steps apart.
            var who = AsOne(new HopsWithWords(), moments[0], Later("1", AsOne(new Instead { of = moments[0] }, moments[1])), Later("2", AsOne(new Instead { of = moments[1] }, moments[2])));
            // The sea lies before the whale.
            return Later(AsOne(a.Seen, who, i == 1 ? Water(-230) : null, Later("then", AsOne(new Instead { of = who }, moments[3]))));
        }).ToArray();
        // Index, the copies and questionTransList all follow the order of asked. Taking both lists
        // from the same table keeps question and page together when a row is added or moved. The
        // one thing that doesn't follow is the test for i == 1 in the pages above, which gives the
        // whale its water and has to move with that row.
        var part = new C9_L03_V3
        {
            _twoStateList =
            [
                .. asked.Select((a, i) =>
                {
                    // The third word is read without a check, so an answer with fewer than three
                    // words would stop the building of the scene, and a fourth word would be
                    // dropped.
                    string[] lines = [a.Told, a.Question], words = a.Answer.Split(' ');
                    // The clip holds statement and question together, while Content holds the
                    // statement alone. Delay gives the statement's share of the letters: "This
                    // whale needs fresh air." has 27 and "Is it a fish?" has 13, so it is 27 / 40
                    // = .675. The cast to float comes before the division, which would otherwise
                    // give 0.
                    return new TwoStateCopy
                    {
                        Index = i,
                        Content = [a.Told],
                        Delay = [(float)a.Told.Length / lines.Sum(l => l.Length)],
                        ContentClip = Spoken(string.Join(' ', lines)),
                        QuestionDescription = a.Question,
                        CorrectAnswer1 = words[0],
                        CorrectAnswer2 = words[1],
                        CorrectAnswer3 = words[2],
                    };
                }),
            ],
            questionTransList = pages,
        };
        // At first a small picture says what each word is for: a boy, a girl, one animal or several; yes or no, for one or for several.
        Node Words(string name, params (string Word, Sprite[] Means)[] words) => Later(name, Group("", 0, -285, 0, 0, [new GivesWayToAnswer(), .. words.Zip(SideBySide(words.Length, 440), (word, x) =>
            Panel(word.Word, x, -8, 420, 136, Color.White, AsOne([new HelpsAtFirst(), .. word.Means.Select((one, i) => Pic(one, -138 + (i - (word.Means.Length - 1) / 2f) * 64, 0, word.Means.Length == 1 ? 96 : 62))]),
                Text(word.Word, 74, 58, 0, 260, 130, weight: 800), WrongSign(110)).Calls(part.OnButtonClick))]));
        // The three groups follow the order of the words in the answer. Words hangs
        // part.OnButtonClick on the buttons, so part has to exist before this. The pictures are
        // centred round -138: a single one sits there at size 96, two sit at -170 and -106 at size
        // 62, as for "they" and "are.".
        return On(Place.Park, Scene(part,
            Group("Questions", 0, 0, 0, 0, pages),
            Words("Common", ("Yes,", ["👍"]), ("No,", ["👎"])),
            Words("Select1", ("he", ["👦🏻"]), ("she", ["👧🏻"]), ("it", ["🐤"]), ("they", ["🐤", "🐤"])),
            Words("Select2", ("is.", ["✅"]), ("are.", ["✅", "✅"]), ("isn't.", ["❌"]), ("aren't.", ["❌", "❌"]))));
    }

    /// <summary>
    /// Six animals walk past and the one in the riddle is to be tapped. The parade table, found,
    /// order and the list of things they carry are matched by index, so an animal added to one
    /// needs an entry in the other three, and the 6 in the start times has to change as well.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, string Line, string Reply)[] parade =
        [
            ("penguin", "🐧", "Which bird wears no shoes on the ice?", "It's me! My feet are never cold."),
            ("turtle", "🐢", "Which reptile carries its own house?", "Knock, knock! I'm always at home."),
            ("crocodile", "🐊", "Which reptile needs a very long toothbrush?", "And a lot of toothpaste!"),
            ("bat", "🦇", "Which mammal sleeps upside down?", "Good night! Or is it good morning?"),
            ("cat", "🐈", "Which mammal washes with its tongue?", "Soap is for dogs."),
            ("hen", "🐔", "Who lays an egg for your breakfast?", "Here you are. It's still warm."),
        ];
        // Shared by time1 and p_time below, so that a change here keeps the walkers evenly spread
        // over the walk.
        const float lasts = 48;
        // Kept in variables because they are used twice: as the PlayingObject of a greeting and as
        // figures in the Content group. Both have to be the same node.
        Node bat = Pic("🦇", 330, 120, 480).Bobs(0, 40, .4f), penguin = Pic("🐧", -170, -170, 480), pip = Friend("pip", -600, Pose.Drum, 1.15f, -400);
        // Delay gets one entry per line, its share of the letters in the whole clip. "Welcome to
        // our parade!" has 22 and "Everybody is different today." has 29, which makes about .43
        // and .57. A greeting with a single line gets 1.
        ContentGroup Says(Node who, string voice, params string[] lines) => new()
        {
            Content = lines,
            Delay = [.. lines.Select(l => (float)l.Length / lines.Sum(x => x.Length))],
            ContentClip = Spoken(string.Join(' ', lines), voice),
            PlayingObject = who,
        };
        // The lists are drawn from parade one after another and so agree by index: name, number,
        // reply and the reply spoken in the voice of the animal's own picture. The names in
        // answerList are also the names of the walkers, which is how a tap can be matched with an
        // answer.
        var part = new C9_L03_V4
        {
            isTutorial = true,
            _twoStateList =
            [
                Says(bat, "🦇", "Welcome to our parade!", "Everybody is different today."),
                Says(penguin, "🐧", "Left, right, left, right!"),
                Says(pip, "pip", "So many animals! Help me to find them."),
            ],
            answerList = [.. parade.Select(p => p.Name)],
            genderNumList = [.. parade.Select((_, i) => i)],
            rightString = [.. parade.Select(p => p.Reply)],
            rightAudio = [.. parade.Select(p => Spoken(p.Reply, p.Picture.Name))],
        };
        // The riddles go in parade order, the same as answerList; the order in which the animals
        // walk is a separate matter and is set below.
        Tell(part, [.. parade.Select(p => p.Line)]);
        // Whoever is found steps out of the row.
        Node[] found =
        [
            View(Place.Snow, 1.2f, 0, 20, Friend("🐧", -100, Pose.Dance, 1.6f, -410), Friend("fox", 560, Pose.Stand, 1.1f, -410).Feels(Feeling.Surprised), Pic("🧊", -600, -210, 380)),
            View(Place.Beach, 1.2f, 0, 20, Friend("pip", -560, Pose.Knock, 1.1f, -410), Friend("🐢", 230, Pose.Hush, 1.9f, -410)),
            View(Place.Bathroom, 1.5f, 0, 100, Friend("🐊", -60, Pose.Cheer, 1.7f, -420), Pic("🪥", 400, 130, 560).Wobbles(14, .2f), Pic("🫧", -480, 230, 330).Comes(.3f)),
            View(Place.Forest, Mood.Night, 1.2f, 0, 20, Pic("🌕", 480, 200, 330), Bough(), Pic("bat sleeps", 0, 90, 760).Turned(180), Pic("💤", 480, 190, 230).Comes(.3f)),
            View(Place.LivingRoom, 1.4f, 0, 40, Friend("🐈", 130, Pose.Wave, 2, -410), Pic("🧼", -560, -240, 300).Moves(-1300, -240, .3f, .8f)),
            View(Place.Kitchen, 1.3f, 0, 40, Friend("pip", -560, Pose.Shrug, 1.1f, -410).Feels(Feeling.Surprised), Nest(230, -290, 700, Pic("🐔", 230, 30, 640).Floating().Bobs(0, 60, .1f)), Pic("🥚", -180, -220, 300).Comes(.4f)),
        ];
        // The place in the row, by index in parade. With 48 for the walk, a step is 48 / 6 = 8, so
        // p_time is 0 for the bat, 8 for the penguin, 16 for the cat, 24 for the turtle, 32 for
        // the hen and 40 for the crocodile. The numbers must stay 0 to 5 without a repeat, or two
        // animals walk on top of each other. They also keep the row from giving away the order of
        // the riddles.
        int[] order = [1, 3, 5, 0, 2, 4];
        // They come out of the street and go into the club's tent; three of them are in view.
        return On(Place.Street, Scene(part,
            Group("Content", 0, 0, 0, 0, View(Place.Street, 1.4f, 0, 40), Pic("🎏", 60, 200, 300).Wobbles(9, .3f), bat, Friend("🐊", 640, Pose.Stand, 1.25f, -400), Pic("🐔", 230, -220, 380), penguin, pip),
            Later("Question", AsOne(
            [
                .. parade.Select((p, i) =>
                {
                    // An empty node that marks where the walk ends, made first because the Move
                    // component needs it as its target. It has the walker's height, -90, so the
                    // way is level from 2400 to -1000. The end lies behind the tent, which stands
                    // at -860 and comes later in the list, so it covers whoever arrives.
                    var end = Group("end", -1000, -90, 0, 0);
                    // The name must be the one in answerList. The "held" ring is clear inside and
                    // not touchable, so it can lie over the animal without taking its taps.
                    var walker = Tappable(p.Name, p.Picture, 2400, -90, 520, part.buttonCallBack,
                        Later(Group("held", 0, 0, 540, 540,
                            new Shape { Color = Color.Clear, Oval = true, Border = 14, BorderColor = Color.Yellow, Touchable = false })),
                        new C9_L03_V4_Move { target = end, time1 = lasts, p_time = order[i] * lasts / 6 },
                        new C9_L03_V4_MouseDown(),
                        Pic(new Sprite[] { "🎈", "🎺", "🎏", "🎈", "🎉", "🎺" }[i], 170, 200, 210).Wobbles(9, .3f));
                    // Walker and end share a parent at the origin, so their positions are measured
                    // from the same point.
                    return Group("way", 0, 0, 0, 0, end, walker);
                }),
                Pic("🎪", -860, 20, 900).Floating(),
                Named("ZapAndAbby", Friend("pip", -830, Pose.Listen, .9f)),
                Later("ZapAndAbby2", Friend("pip", -830, Pose.PointUp, .9f)),
            ])),
            Group("found", 0, 0, World.Width, World.Height, found.Select(Later))));
    }

    /// <summary>
    /// Gives the four lines of the song with a picture for each. The turns are timed one after
    /// another: the bat's start at .5, 1, 1.6 and 2.2 and last .4 or .5, so none begins before the
    /// last has ended, and the final one brings it back to 0. In the last picture the three clouds
    /// share the time 2.6, so that everyone blows together; a change to one should go to all three.
    /// </summary>
    public Node V5() => Song("owl",
        ("Is a bat a bird? No, it isn't, no!",
            View(Place.CampSite, Mood.Night, 1.5f, 400, 60,
                Friend("owl", -500, Pose.Sing, 1.3f, -430),
                Pic("🦇", 330, 60, 820).Turns(14, .5f, .4f).Turns(-14, 1, .5f).Turns(14, 1.6f, .5f).Turns(0, 2.2f, .4f))),
        ("It hangs by its feet with its head down low!",
            View(Place.Forest, Mood.Night, 1.5f, 200, 60,
                Pic("🌕", 330, 60, 760),
                Bough(490),
                Pic("🦇", 330, 60, 820).Turned(180),
                Friend("owl", -500, Pose.PointUp, 1.2f, -430))),
        ("Are whales fish? No, they aren't, no!",
            View(Place.Sea, Mood.Night, 1.2f, 0, 40,
                Pic("💦", 290, 260, 300).Comes(1),
                Pic("🐋", 250, -60, 720).Turns(10, .8f, .4f).Turns(-10, 1.3f, .5f).Turns(0, 2, .4f),
                Water(-230),
                Oval(-600, -330, 620, 170, "#F9E0A2", "#E8C070"),
                Friend("owl", -600, Pose.Sing, 1.05f, -310))),
        ("They breathe like you and me. Ready, steady, blow!",
            Page(Place.CampSite, Mood.Night,
                Friend("fox", -560, Pose.Sing, 1.1f),
                Pic("☁️", -300, 40, 130).Comes(2.6f),
                Friend("owl", 0, Pose.Sing, 1.1f),
                Pic("☁️", 210, 60, 130).Comes(2.6f),
                Friend("jun", 520, Pose.Sing, 1.1f),
                Pic("☁️", 760, 60, 130).Comes(2.6f))));

    // Each riddle is asked where its animal lives.
    public Node V7()
    {
        // Made before the table and filled after it, because Tapped needs its buttonCallBack while
        // the lists need the finished rows.
        var part = new C9_L03_V7();
        // Drawn at x 0, like the other helpers here, because Tapped puts the figure into a group
        // that already stands at its own x. An x given here as well would count twice.
        static Node Stands(string who, float size = 1.1f, Pose pose = Pose.Stand) => Friend(who, 0, pose, size, -330);
        // Takes a Sprite and a height instead of a pose, since these animals float in the water
        // and don't stand on the ground at -330.
        static Node Swims(Sprite who, float size, float y = -30) => Pic(who, 0, y, size);
        static Node Hole() => Oval(0, -290, 560, 190, "#6FCBF7", "#2F86CF");
        // Used for the three choices on the bee's page and again in what the bee does, so the
        // flower stays in place when the picture changes.
        static Node Sunflower(float x = 0) => Pic("🌻", x, -130, 480);
        (string Name, string Line, (string Who, string Line) Says, Node Place, (string Who, Node Looks)[] Three, Node[] Does, Node? Before)[] asked =
        [
            ("turtle", "It has a shell, and it hides its eggs in the sand.", ("🐢", "Shh! Don't tell anybody."),
                View(Place.Beach, Mood.Evening, 1.3f, 0, 60), [("seal", Pic("seal laughs", 0, -150, 480)), ("cat", Stands("🐈", 1.1f, Pose.Sit)), ("turtle", Stands("🐢", 1.2f))],
                [Friend("🐢", 80, Pose.Hush, 1.25f, -330), Pic("🥚", -150, -225, 170), Pic("🥚", -260, -235, 170), Oval(-205, -330, 400, 130, "#E9B070", "#C98A50")], null),
            ("whale", "It breathes through a hole in the top of its head.", ("🐋", "Pfff! That's better."),
                AtSea(1.3f, 100), [("duck", Swims("🦆", 500)), ("whale", Swims("🐋", 520)), ("shark", Swims("🦈", 520))],
                [Pic("splash", 40, 240, 400), Friend("mouse", 40, Pose.Cheer, .62f, 210).Meant().Bobs(0, 40, .1f), Swims("🐋", 620)], Water(-180)),
            ("penguin", "It uses its wings to swim.", ("🐧", "Splash! I'm flying under water."),
                View(Place.Zoo, 1.5f, 0, 80), [("penguin", Stands("🐧", 1.2f)), ("parrot", Stands("🦜", 1.2f)), ("owl", Stands("🦉", 1.2f))],
                [Hole(), Pic("splash", 0, -110, 440).Floating(), Pic("🐧", 0, 190, 430).Turns(-130, .1f, .5f).Bobs(0, 90, .2f)], null),
            ("bat", "It finds its way in the dark with its ears.", ("🦇", "I can hear you smile."),
                View(Place.Garden, Mood.Night, 1.3f, 0, 60), [("bat", Pic("🦇", 0, 60, 470)), ("butterfly", Pic("🦋", 0, 60, 430)), ("bird", Friend("🐦", 0, Pose.Fly, .85f, -140).Meant())],
                [Pic("🦇", 0, 90, 500).Moves(-130, 0, .1f, .5f).Moves(130, 130, .7f, .7f).Moves(0, 60, 1.5f, .5f), Pic("🎵", 160, -200, 190)], null),
            ("bee", "It has six legs, and it dances for its sisters.", ("🐝", "Left, left, right! There are the flowers."),
                View(Place.Meadow, 1.7f, 0, 100), [.. new[] { ("snail", "🐌"), ("spider", "🕷️"), ("bee", "🐝") }.Select(one => (one.Item1, AsOne(Sunflower(), Pic(one.Item2, 20, 200, 330))))],
                [Sunflower(), Pic("🐝", 20, 200, 330).Moves(110, 220, .1f, .4f).Moves(20, 260, .5f, .4f).Moves(-60, 210, .9f, .4f), Pic("🐝", -180, 0, 190).Bobs(0, 50, .3f), Pic("🐝", 210, 0, 190).Bobs(0, 50, .5f)], null),
        ];
        // Name has to be one of the three names in Three, as that is what the tapped group is
        // called. The replies and their voices below follow the same order.
        part.answerList = [.. asked.Select(a => a.Name)];
        (part.rightString, part.rightAudio) = ([.. asked.Select(a => a.Says.Line)], [.. asked.Select(a => Spoken(a.Says.Line, a.Says.Who))]);
        // Given after the answers but in the same row order, so riddle and answer belong together
        // by index.
        Tell(part, [.. asked.Select(a => a.Line)]);
        // Who was tapped lights up for a moment; who was meant then does what is told of him.
        Node Tapped(string who, float x, Node looks, Node[] does) =>
            Group(who, x, 0, 580, 760, new Shape { Color = Color.Clear }, looks, ClickedAnswers.Pressed(560, 740), does.Length == 0 ? AsOne() : Later("then", AsOne([new Instead { of = looks }, .. does]))).Calls(part.buttonCallBack);
        // The view given first belongs to the end of the scene; the riddles lie in the pages group
        // after it, where TurnsWithSteps stands beside them.
        return On(Place.Sea, Scene(part,
            // In the end they all go for a swim.
            AtSea(1.2f, 0, Friend("🐧", -80, Pose.Cheer, .8f, 110).Meant(), Pic("🐋", 0, -100, 900), Pic("🦇", -560, 270, 420).Bobs(0, 40, .3f)),
            Group("pages", 0, 0, 0, 0, [new TurnsWithSteps(), .. asked.Select((a, i) =>
            {
                // Zip sets the three animals at -620, 0 and 620. Just the one whose name is the
                // answer gets Does, so its nodes are hung in the tree once; the others get an
                // empty list, for which Tapped makes an empty node and no "then". Before comes
                // last and so lies in front: the whale's page has Water(-180) there, because the
                // sea in its Place is behind the animals.
                var page = AsOne([a.Place, .. a.Three.Zip(new float[] { -620, 0, 620 }, (one, x) => Tapped(one.Who, x, one.Looks, one.Who == a.Name ? a.Does : [])), a.Before]);
                // The first page is there from the start, and the others wait for their turn.
                return i == 0 ? page : Later(page);
            })])));
    }

    // The club has a train. Whoever is found gets on, and has company there.
    public Node V6()
    {
        (string Name, Color Colour)[] wagons =
        [
            ("bird", "#4FA9F0"),
            ("insect", "#F2707A"),
            ("mammal", "#F2A02E"),
            ("reptile", "#8E99AE"),
            ("fish", "#A58BEF"),
        ];
        // The hub follows the size, at .42 of it, so the same wheel serves the wagons at 80 and
        // the nearer ones in Ride at 150, where the hub is 63 across.
        static Node Wheel(float x, float y, float size) => AsOne(Oval(x, y, size, size, "#56627E", "#333D55"), Oval(x, y, size * .42f, size * .42f, "#FFE7A0", "#E8B04A"));
        // Nearer, and on its way.
        Node Ride(Backdrop place, string kind, params Node[] aboard) => View(place, 1.3f, 0, 60,
            Box(0, -395, 2000, 26, 0, "#8A93A8", "#626B80"),
            AsOne([.. aboard, Box(0, -180, 1500, 300, 50, wagons.First(w => w.Name == kind).Colour, wagons.First(w => w.Name == kind).Colour.Darker(.14f)),
                Text(kind, 190, 0, -170, 1300, 260, color: Color.White, weight: 800), Wheel(-520, -330, 150), Wheel(520, -330, 150)]).Bobs(0, 26, .1f).Bobs(0, 26, .8f));
        // In the pictures one sees what the hints say.
        (string Line, Sprite About, string Answer, string Hint, string Says, Node Waits, Node Rides)[] asked =
        [
            ("What is a dolphin?", "🐬", "mammal", "It breathes air, and its baby drinks milk.", "Wheee! I'm a mammal that can jump.",
                View(Place.Sea, 1.3f, 0, 40, Pic("🐬", -180, 190, 520), Pic("🐬", 400, 140, 330), Pic("🍼", 240, 190, 170), Water(0)),
                Ride(new(Place.Beach), "mammal", Friend("🐄", -470, Pose.Laugh, 1.1f, -180), Pic("🐬", 60, 190, 560).Bobs(0, 120, .1f), Pic("🐬", 500, 110, 360).Bobs(0, 90, .3f))),
            ("What is a snake?", "🐍", "reptile", "It lies in the sun to get warm.", "Yesss! I'm a reptile on holiday.",
                View(Place.Desert, 1.2f, 100, 40, Pic("☀️", 640, 300, 300), Rock(0, 1100).At(0, 240), Pic("🐍", 0, 175, 480)),
                Ride(new(Place.Desert, Mood.Evening), "reptile", Pic("🦎", -440, 70, 400), Pic("🐍", 200, 170, 640), Pic("🕶️", 55, 280, 200).Comes(.1f), Pic("🎶", 600, 250, 230))),
            ("What is a penguin?", "🐧", "bird", "Look closely: those are feathers.", "A bird that dances! Who needs the sky?",
                View(Place.Snow, 1.4f, 0, 40, Pic("🪶", 420, 420, 230).Moves(340, 130, .4f, 3), Pic("🧊", 0, -120, 380).Floating(), Pic("🐧", 0, 220, 460)),
                Ride(new(Place.Snow, Mood.Evening), "bird", Pic("🐦", -440, 90, 330).Bobs(0, 60, .2f), Friend("🐧", 160, Pose.Dance, .95f, -110).Meant(), Pic("🪶", 580, 330, 230).Moves(540, 100, .1f, 2))),
            ("What is a shark?", "🦈", "fish", "It breathes under water, all day long.", "I'm a fish. A very friendly fish!",
                View(Place.UnderSea, 1.2f, -100, 40, Pic("🫧", -420, 190, 260).Moves(-420, 440, .5f, 3), Pic("🦈", 60, 200, 620)),
                Ride(new(Place.UnderSea), "fish", Pic("🐠", -520, 90, 300).Wobbles(12, .1f), Pic("🦈", 170, 170, 800), Pic("🫧", -330, 300, 230).Moves(-330, 420, .1f, 1.4f))),
            ("What is an ant?", "🐜", "insect", "It has six legs. You can count them.", "An insect! I need six shoes.",
                View(Place.Meadow, 1.6f, 0, 40, Rock(0, 900).At(0, 240), Pic("🐜", 0, 210, 480)),
                Ride(new(Place.Meadow), "insect", Pic("🐞", -470, 80, 330), Pic("🐜", 60, 200, 520).Bobs(0, 30, .2f), AsOne(SideBySide(6, 160).Select((x, i) => Pic("👟", x + 170, 18, 150).Comes(.1f + i * .15f))))),
            ("And what are you?", "🐄", "mammal", "You have hair, and you drank milk once.", "Hello, mammals! Get on!",
                View(Place.Bathroom, 1.4f, 100, 40, Box(0, 190, 1000, 560, 60, "#FFD75E", "#E8A52E"),
                    Group("glass", 0, 190, 910, 470, new Mask { Radius = 30 }, Flat("shine", 0, 0, 910, 470, "#C8EBFB", 0), Friend("mei", -210, Pose.Wave, 1, -420), Friend("jun", 210, Pose.Stand, 1, -420))),
                Ride(new(Place.Hills, Mood.Evening), "mammal", Friend("🐄", -500, Pose.Laugh, 1.1f, -180), Friend("mei", -60, Pose.Cheer, 1.05f, -250).Meant(),
                    Friend("jun", 360, Pose.Cheer, 1.05f, -250).Meant(), Pic("🐬", 690, 110, 330).Bobs(0, 90, .3f))),
        ];
        // Answer must be the name of a wagon, because the wagons are the buttons. The replies are
        // spoken one by one, each in the voice of the animal asked about, while the hints go to
        // Spoken as a single sequence without a voice.
        var part = new C9_L03_V6
        {
            answerList = [.. asked.Select(a => a.Answer)],
            genderNumList = [.. asked.Select((_, i) => i)],
            rightString = [.. asked.Select(a => a.Says)],
            rightAudio = [.. asked.Select(a => Spoken(a.Says, a.About.Name))],
            wrongString = [.. asked.Select(a => a.Hint)],
            wrongAudio = Spoken(asked.Select(a => a.Hint)),
        };
        // Questions in the order of asked, as with answerList and the pictures in Content and
        // rides.
        Tell(part, [.. asked.Select(a => a.Line)]);
        // Made before the train because the buttons there point to it. One ride stands for each
        // question, and TurnsWithSteps sits beside them. Ride takes the wagon's colour by First,
        // which throws when its kind isn't found in wagons, so a misspelled kind shows at once.
        var rides = Group("rides", 0, 0, 0, 0, [new TurnsWithSteps(), .. asked.Select(a => AsOne(HappensWithWords.Then(a.Rides)))]);
        // The wagons are built at x 0 because AFewAtATime sets out those that are wanted. A wagon
        // can be right twice, as "mammal" is for the dolphin and for the child, and so its "then"
        // holds a TellsEachTime, which looks up the ride in view instead of being tied to one.
        Node[] train =
        [
            .. wagons.Select(w => Group(w.Name, 0, -200, 580, 360, new Shape { Color = Color.Clear },
                Box(0, -60, 580, 180, 40, w.Colour, w.Colour.Darker(.14f)),
                Text(w.Name, 112, 0, -50, 560, 160, color: Color.White, weight: 800),
                Wheel(-180, -146, 80), Wheel(180, -146, 80),
                ClickedAnswers.Pressed(580, 360),
                Later("then", AsOne(new TellsEachTime { pictures = rides }))).Calls(part.buttonCallBack)),
        ];
        // One entry per question, with places in wagons counted from 0: "3,4,2" is reptile, fish,
        // mammal. From -620 in steps of 620 they stand at -620, 0 and 620. The entry must contain
        // the right wagon, as 2 does here for the dolphin, or the question can't be answered;
        // moving a wagon in the table changes what these numbers mean.
        var few = new AFewAtATime { things = train, now = ["3,4,2", "3,0,4", "0,1,2", "0,4,1", "3,2,1", "4,2,3"], from = -620, step = 620 };
        // In the Question group the rail comes first, then the wagons on it, and rides last, so
        // that a ride covers the train. The first waiting picture stands in Content from the
        // beginning and the others are held back.
        return On(Place.Library, Scene(part,
            View(Place.Hills, Mood.Evening, 1.2f, 0, 40, Friend("owl", 0, Pose.Wave, 1.2f), Friend("🐄", -480, Pose.Cheer, 1), Friend("🐈", 430, Pose.Clap, .9f), Pic("🦇", 720, 160, 380).Bobs(0, 40, .3f)),
            Group("Content", 0, 0, 0, 0, [new TurnsWithSteps(), .. asked.Select((a, i) => i == 0 ? a.Waits : Later(a.Waits))]),
            Later("Question", AsOne([Box(0, -385, 2000, 14, 0, "#8A93A8", "#626B80"), AsOne(few), .. train, rides]))));
    }

    // Three shirts are blue, and one is yellow, or isn't even a shirt.
    static Node Washing(float x, Func<float, Node> third) => AsOne(
    [
        .. new[] { -265, 265 }.Select(side => Box(x + side, -120, 30, 480, 12, "#C98E5C", "#8A5A3C")), Stroke("M -265 0 L 265 0", 10, "#FFFFFF", "#D5DCEA").At(x, 90),
        .. SideBySide(4, 126).Select((at, i) => i == 2 ? third(x + at) : Pic(Blue, x + at, 34, 156)),
    ]);

    /// <summary>
    /// Names the picture for a choice in V8. "different" has no case of its own and comes to the
    /// last one, the washing line with a yellow shirt among blue ones; a misspelled name lands
    /// there too, without an error.
    /// </summary>
    static Node Kind(string what, float x) => what switch
    {
        "mammal" => AsOne(Friend("🐄", x - 60, Pose.Stand, .8f), Friend("🐄", x + 150, Pose.Stand, .42f)),
        "reptile" => AsOne(Stretched("🪨", x, -330, 520, 270), Pic("🐍", x, -60, 430).Floating()),
        "lay eggs" => Nest(x, -290, 420, Pic("🐔", x, -100, 360)),
        "breathe" => AsOne(Friend("jun", x - 50, Pose.SleepInBed, .88f), Pic("☁️", x - 110, -230, 70).Moves(x - 360, 230, .2f, 1.6f).Grows(2.6f, .2f, 1.6f)),
        _ => Washing(x, at => Pic(Yellow, at, 34, 156)),
    };

    /// <summary>
    /// Makes one page of V8 with three pictures to choose from. The answer must stand in three,
    /// spelled the same, or none of the spots gets what does holds. Draw does round x 0: it is
    /// moved to the place of the right spot here, whichever of the three that is.
    /// </summary>
    static QuestionPage Sorted(Backdrop where, string line, string answer, string reply, string[] three, params Node[] does)
    {
        // Kind is asked for x 0 and the result is moved as a whole, in the same way as does. Both
        // therefore share their measure, and a figure given the same numbers in both appears at
        // the same place.
        return new(line, answer, View(where, 1.3f, 0, 40, three.Zip(new float[] { -610, 10, 610 }, (what, x) =>
            Spot(what, x, -60, 560, 620, AsOne(Kind(what, 0)).At(x, 0), what == answer ? [AsOne(does).At(x, 0)] : []))), reply);
    }

    /// <summary>
    /// The five kinds are each the answer once. What happens begins from the picture in Kind: the
    /// cows stand at -60 and 150 and the stone at 0, -330 in both, so the figures seem to come
    /// alive and don't jump. Whoever moves something in Kind has to move it here too.
    /// </summary>
    public Node V8() => AskOnPages(Place.Farm, "bear",
        Sorted(new(Place.Farm), "Its babies drink milk. What is it?", "mammal", "A mammal! Milk for the calf, and milk for me!", ["reptile", "mammal", "lay eggs"],
            Friend("🐄", -60, Pose.Laugh, .8f), Friend("🐄", 150, Pose.Drink, .42f, holds: "🍼")),
        Sorted(new(Place.Garden), "Three are the same. What's the fourth one like?", "different", "It's different! And it isn't a T-shirt.", ["different", "mammal", "reptile"],
            Washing(0, at => AsOne(Pic(Yellow, at, 34, 156).Moves(at + 60, -290, 0, .6f), Pic("🦇", at, -20, 260).Turned(180).Wobbles(12, .5f)))),
        Sorted(new(Place.Meadow, Mood.Night), "You do it all day, even when you're asleep.", "breathe", "You breathe. In … and out. In … and out.", ["different", "lay eggs", "breathe"],
            Friend("jun", -50, Pose.SleepInBed, .88f), Pic("☁️", -230, 30, 190).Moves(-290, 260, .1f, 1).Grows(2, .1f, 1)),
        Sorted(new(Place.Farm, Mood.Evening), "Birds do it, but cats and dogs don't.", "lay eggs", "They lay eggs. Plop! Another one.", ["different", "mammal", "lay eggs"],
            Nest(0, -290, 420, Pic("🐔", 0, -10, 360).Bobs(0, 70, .1f), Pic("🥚", 0, -200, 160))),
        Sorted(new(Place.Hills), "Its blood is cold, and it loves warm stones. What is it?", "reptile", "A reptile! It has the sun for a blanket.", ["reptile", "mammal", "different"],
            Pic("☀️", 190, 280, 250), Stretched("🪨", 0, -330, 520, 270), Pic("🐍", 0, -60, 430).Wobbles(9, .2f), Pic("🕶️", -112, 26, 150)));

    /// <summary>
    /// Eight sentences, each with two pictures: the first while it is being built and the second
    /// for when it is done. They use the same place and zoom, so that it looks like one scene going
    /// on.
    /// </summary>
    public Node V9()
    {
        // The middle that the figures are measured from, a little left of the centre; changing it
        // moves them together. Hollow has a parameter of the same name, which hides this one
        // inside it.
        const float x = -100;
        // In the warm sand.
        static Node Hollow(float x) => Oval(x + 30, -345, 680, 100, "#C98F50", "#E9BD7E");
        // Where a walk in the first picture leads to the second, the ends should meet: the panda
        // strides to x - 130 = -230 and hugs the bat there. For the turtle, both pictures call
        // InRows with the same numbers, so a baby appears where its egg lay, and the fifth one, i
        // == 4, is somebody else. Hollow adds 30 to its x, so Hollow(x + 330) has its middle at
        // 260, just like the eggs at x + 360.
        return SentenceGrids.OnPages(new C9_L03_V9(), Place.Forest, Grows.House,
            ("Bats have soft fur.",
                View(Place.Forest, Mood.Evening, 1.3f, 0, 40, Pic("🦇", x + 200, 60, 600), Pic("🦇", x + 530, 330, 260), Friend("panda", x - 520, Pose.Walk, 1.2f).FacingRight().StridesTo(x - 130, Ground)),
                View(Place.Forest, Mood.Evening, 1.3f, 0, 40, Friend("panda", x - 130, Pose.Hug, 1.2f), Pic("🦇", x + 80, -60, 500).Wobbles(6, .1f), Pic("🦇", x + 530, 330, 260).Bobs(0, 50, .2f), Pic("💕", x, 330, 190))),
            ("Are all whales fish?",
                View(Place.UnderSea, 1.3f, 0, 40, Pic("🐋", x + 360, 60, 860).StridesTo(x + 130, 60), Diver(x - 480)),
                View(Place.UnderSea, 1.3f, 0, 40, Pic("🐋", x + 260, 60, 1300).Turns(8, .1f, .4f).Turns(-8, .6f, .5f).Turns(0, 1.2f, .4f), Diver(x - 480).Bobs(40, 30, .1f))),
            ("No, they aren't fish.",
                AtSea(1.2f, 0, Pic("🐋", x - 200, -130, 330).StridesTo(x - 80, -50, 2.3f), Pic("🐋", x + 460, -120, 260)),
                AtSea(1.2f, 0, Pic("🐋", x + 460, -120, 260).Bobs(0, 50, .2f), Pic("🐋", x - 80, -60, 760).Turns(10, .1f, .4f).Turns(-10, .6f, .5f).Turns(0, 1.2f, .4f))),
            ("Whales breathe air, too.",
                AtSea(1.4f, 100, Pic("🐋", x - 80, -430, 900).StridesTo(x - 80, 60), Pic("🐋", x + 490, -400, 250).StridesTo(x + 490, -120)),
                AtSea(1.4f, 100, Pic("💦", x - 40, 290, 330), Friend("mouse", x - 40, Pose.Cheer, .55f, 290).Meant().Bobs(0, 60, .1f), Pic("🐋", x - 80, -60, 800), Pic("💦", x + 490, 40, 150).Comes(.4f), Pic("🐋", x + 490, -120, 250))),
            ("All snakes are reptiles.",
                View(Place.Desert, 1.2f, 0, 40, Rock(x, 1000), Pic("🐍", x - 480, -300, 280), Pic("🐍", x - 330, -60, 560).Floating().StridesTo(x + 130, 0)),
                View(Place.Desert, 1.2f, 0, 40, Rock(x, 1000), Pic("🐍", x - 480, -300, 280).Wobbles(8, .3f), Pic("🐍", x, -20, 560).Wobbles(8, .1f), Friend("🐊", x + 560, Pose.Wave, .9f), Pic("🎶", x + 360, 290, 230))),
            ("Most reptiles lay eggs.",
                View(Place.Beach, 1.2f, 0, 40, Friend("🐢", x - 400, Pose.Stand, 1.3f).FacingRight().StridesTo(x - 130, Ground), Hollow(x + 330), AsOne(InRows(6, 6, 94, 0, x + 360, -300).Select(at => Pic("🥚", at.X, at.Y, 125)))),
                View(Place.Beach, 1.2f, 0, 40, Friend("🐢", x - 260, Pose.Cheer, 1.3f), Hollow(x + 330), AsOne(InRows(6, 6, 94, 0, x + 360, -300).Select((at, i) => Pic(i == 4 ? "🦖" : "🐢", at.X, at.Y, 125).Bobs(0, 40, i * .15f))))),
            ("That cow is a mammal.",
                View(Place.Farm, 1.2f, 0, 40, Friend("🐄", x - 300, Pose.Stand, .7f, -280).StridesTo(x - 60, Ground, 2.4f), Friend("🐄", x + 360, Pose.Stand, .7f)),
                View(Place.Farm, 1.2f, 0, 40, Friend("🐄", x - 100, Pose.Laugh, 1.3f), Friend("🐄", x + 360, Pose.Drink, .7f), Pic("🍼", x + 240, -110, 170))),
            ("Every friend is different.",
                Page(Place.Forest, Mood.Evening, Tree(x, "CLUB", isOpen: true), Friend("fox", x - 780, Pose.Walk, 1.1f).FacingRight().StridesTo(x - 260, Ground), Friend("pip", x + 620, Pose.Walk, 1).StridesTo(x + 230, Ground)),
                Page(Place.Forest, Mood.Evening, Tree(x, "CLUB", isOpen: true), Friend("fox", x - 400, Pose.Dance, 1), Friend("pip", x + 360, Pose.Dance, .9f), Pic("🦇", x, 60, 330).Bobs(0, 60, .1f), Pic("🎶", x + 260, 360, 230))));
    }
}

/// <summary>Small pictures beside a word, until two answers have been built.</summary>
public sealed class HelpsAtFirst : Component
{
    /// <summary>
    /// Works through the state of the part above it, so it can be used just inside the V3 scene;
    /// elsewhere Above finds no C9_L03_V3 and the line fails.
    /// </summary>
    protected override void OnFrame()
    {
        // Index 0 and 1 get help, and from 2 on the pictures fade out and the word moves from 58
        // to 0, the middle of its button. The 58 must agree with the x given to Text in Words, and
        // the word is found by the name "text" beside this node.
        var helps = Node.Above<C9_L03_V3>()!._currentIndex < 2;
        Node.Opacity = helps ? 1 : 0;
        Node.Parent!["text"].Position = new(helps ? 58 : 0, 0);
    }
}

/// <summary>Words that are gone as soon as the answer is whole.</summary>
public sealed class GivesWayToAnswer : Component
{
    /// <summary>
    /// Opacity is set anew on each frame instead of hiding the node, so the words come back by
    /// themselves as soon as pageNum falls below 3 for the next question.
    /// </summary>
    protected override void OnFrame() => Node.Opacity = Node.Above<C9_L03_V3>()!.pageNum < 3 ? 1 : 0;
}
