/*
 * Gives the lesson its cover, words and phrases, and builds the games V2 to V5 and the song V6.
 * The games share a pattern: make the things to choose from, make one picture for each question,
 * put both into a part, and hand that to LookFirst or AskOnPages with the questions. GivesWayTo
 * swaps a question's picture for its happy end, and Reorder moves the choices about between
 * questions. Lists are matched by position, so pictures, orders and questions must keep the same
 * sequence. V5 also changes its part after ThenDrag has filled it.
 */
using static Kestova.Camps.Habits;

namespace Kestova.Camps;

/// <summary>Dad never combs his hair, so a bird moves in. Mum paints her nose, each drinks the other's cup, and in the end three chicks hatch.</summary>
public sealed partial class C7_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Mum's morning, Dad's morning", "☕");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Kitchen,
        Place.Bathroom,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Bathroom,
        Place.Bathroom,
        Place.Kitchen,
    ];

    /// <summary>
    /// Eight names, as many as there are Places. The fourth and the sixth are also written out in
    /// V4 and V6, so change them in both spots.
    /// </summary>
    public override string[] Hosts => ["pip", "pip", "mei", "jun", "mei", "mei", "pip", "pip"];

    /// <summary>
    /// The picture. The word "lipstick" is something else: it is the name by which an answer is
    /// found.
    /// </summary>
    const string Lipstick = "💄";

    /// <summary>
    /// V4 leans on this list in three ways: Explained has one picture for each word in this order,
    /// the number of words tells which page is the last, and the first texts are also the names of
    /// its answers. A changed text must be changed there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("have a shower", "🚿", "When you have a shower, you stand under warm rain."),
        new("shave", Shave, "First the foam, then the razor."),
        new("lipstick", Lipstick, "It's small, it's red, and it's for your mouth."),
        new("always", Always, "Seven days, seven ticks."),
        new("never", Never, "Not on Monday, not on Sunday, not on any day!"),
    ];

    public override Phrase[] Phrases => ["Mum always drinks tea.", "Dad never drinks tea."];

    public override Phrase[] Tale => ["Pip stays the night with Mei and her brother Jun.", "In the morning Mum and Dad are so sleepy that they take each other's cup!"];

    /// <summary>
    /// Names that PaintBreakfast paints under and that the games ask for. They must stay different
    /// from each other, or one picture would take the other's place.
    /// </summary>
    const string Slice = "slice for dad", JamSlice = "slice with red jam", Moustache = "jam moustache", Juice = "fresh orange juice";

    /// <summary>
    /// Runs by itself when the module loads. It uses none of the nest pictures, so it doesn't
    /// matter which of the two painters goes first.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintBreakfast()
    {
        // One outline for filling and for the crust, so the two can't drift apart.
        const string bread = "M 90 220 Q 10 90 150 70 H 362 Q 502 90 422 220 V 430 Q 422 460 390 460 H 122 Q 90 460 90 430 Z";
        // Both slices come from the same strokes, and only the second gets jam, painted last so
        // that it lies on the bread. In V5 the slice in Dad's hand therefore has the shape of the
        // one that lay on the plate.
        foreach (var name in new[] { Slice, JamSlice })
            Sprite.Paint(name, 512, canvas =>
            {
                Drawn.Fill(canvas, bread, "#FFE9BF", "#F6D08F");
                Drawn.Line(canvas, bread, "#B9743A", 26);
                if (name == JamSlice) Drawn.Fill(canvas, "M 130 210 Q 80 120 170 112 H 350 Q 430 120 382 210 V 350 Q 360 420 330 380 Q 290 350 260 400 Q 220 440 190 390 Q 130 410 130 350 Z", "#FF4F6E", "#C9183F");
            });
        // Made of nodes instead of strokes on a canvas. The slice of orange comes first, then the
        // glass, then the juice, so the slice is partly hidden behind them.
        Sprite.Paint(Juice, () =>
        [
            Oval(150, 190, 250, 250, "#FF8A1F"), Oval(150, 190, 214, 214, "#FFF0C9"), .. Enumerable.Range(0, 4).Select(i => Box(150, 190, 12, 200, 0, "#FFF0C9").Turned(i * 45)),
            Cut("M -190 -230 L 190 -230 L 150 290 L -150 290 Z", 30, "#CDEBFFB0"), Cut("M -160 -100 L 160 -100 L 134 260 L -134 260 Z", 26, "#FFB02E", "#FF8412"),
        ]);
        // The right half is the left one mirrored at 256: 330 answers to 182, and 500 to 12. Move
        // a point on one side and its partner must move too.
        Sprite.Paint(Moustache, 512, canvas =>
            Drawn.Fill(canvas, "M 256 200 Q 330 140 410 200 Q 450 240 500 220 Q 480 330 380 320 Q 300 320 256 270 Q 212 320 132 320 Q 32 330 12 220 Q 62 240 102 200 Q 182 140 256 200 Z", "#FF4F6E", "#C9183F"));
    }

    /// <summary>Whoever asks gives way to what comes of the right answer, and so do the things to choose from.</summary>
    static Node GivesWayTo(Node before, IEnumerable<Node> answers, Node after) => Group("who", 0, 0, World.Width, World.Height,
        before,
        Later("right", AsOne(new Follows { before = before }, new GivesWay { answers = [.. answers] }, Group("then", 0, 0, World.Width, World.Height, after))));

    /// <summary>With each question they lie in another order: "201" has the third one first.</summary>
    /// <param name="pages">So much is looked at before the first question.</param>
    static void Reorder(Node[] things, int pages, params IReadOnlyList<string> orders)
    {
        // All places are noted before anything moves, because each thing will be sent to places
        // that first belonged to others.
        Vector2?[] places = [.. things.Select(thing => thing.Position)];
        // A thing stays at home for the pages and then goes where its digit stands. With "1302"
        // thing 0 is third and gets places[2]. Each order needs every digit once: a missing one
        // gives index -1 and throws. As one digit stands for one thing, ten things are the limit.
        foreach (var (i, thing) in things.Index())
            thing.Add(new MovesWithQuestions { At = [.. Enumerable.Repeat(places[i], pages), .. orders.Select(order => places[order.IndexOf($"{i}")])] });
    }

    /// <summary>
    /// Wakes four sleepers with four cups. The quiz items and the questions at the end are in the
    /// same order: Mum, Dad, Jun, Pip.
    /// </summary>
    public Node V2()
    {
        // Two cups on each side leave the middle free for the sleeper. The names are what the
        // questions give as answers, and the digits below count this list: tea 0, milk 1, juice 2,
        // coffee 3.
        Node[] cups = [.. new[] { ("tea", Tea), ("milk", "🥛"), ("juice", Juice), ("coffee", Coffee) }.Select((cup, i) => Findable(cup.Item1, cup.Item2, new[] { -740, -430, 430, 740 }[i], -160, 310))];
        // The right cup stands in each place once: tea at 430, coffee at -740, juice at 740, milk
        // at -430.
        Reorder(cups, 0, "1302", "3021", "0132", "2103");
        // All four questions let the same cups give way, so it has to use the array from above and
        // not build new ones.
        Node Wakes(Node who, Node after) => GivesWayTo(AtBreakfast([who]), cups, after);
        // The flag goes with GivesWayTo, which puts the happy end into a child called "right" that
        // is kept back with Later.
        var part = new C7_L01_V2
        {
            hasRightAfterRightAnswerInQuizItem = true,
            quizItemsList =
            [
                Wakes(Mum(0, 1.4f), View(Place.Hills, Mood.Evening, 1.3f, 0, 60, Pic("🌞", -560, 200, 480), Friend("mum", 230, Pose.Hold, 1.5f, -680, Tea).Feels(Feeling.Happy), Near("wildflowers", -700, -360, 760))),
                Wakes(Dad(0, 1.3f),
                    View(Place.Kitchen, 1.4f, 0, 0,
                        Nested(Friend("dad", 130, Pose.Jump, 1.1f, -430, Coffee).Feels(Feeling.Surprised).Bobs(0, 130, .2f, .3f).Bobs(0, 130, .9f, .3f).Bobs(0, 130, 1.6f, .3f), Twigs),
                        Friend("🐦", -560, Pose.Fly, 1.1f, 100))),
                Wakes(Friend("jun", 0, Pose.Stand, 1.7f, -530).Feels(Feeling.Asleep), View(Place.Garden, 1.5f, 0, 60, Friend("jun", -60, Pose.Cheer, 1.9f, -800).WithMoustache("#FF9A2E"), Near("cherry bough", 700, 430, 900))),
                Wakes(Friend("pip", 0, Pose.Stand, 1.8f, -530).Feels(Feeling.Tired), View(Place.Bedroom, Mood.Night, 1.4f, 0, 60, Friend("pip", -130, Pose.SleepInBed, 2, -420), Table(730, -430, 340, 240), Pic("🥛", 730, -60, 270).Floating()).Bare()),
            ],
        };
        // Nothing is looked at first here, so the other three sleepers have to be put away before
        // the game starts.
        part.quizItemsList.ShowOnly(0);
        // Ask takes the line, the name of the right cup and what is said to a wrong one. Reply
        // holds what is said when the right one is found.
        return LookFirst.ThenTap(part.Opens("Everybody is sleepy. Help me to wake them up!"),
            Place.Kitchen, [], [], cups,
            Ask("Mum always drinks tea. Where is it?", "tea", "That isn't tea. Smell it!").Reply("Good morning, Mum! Good morning, sun!"),
            Ask("Dad never drinks tea. His cup is black inside.", "coffee", "No, that isn't black inside.").Reply("Oh! Now he's wide awake!"),
            Ask("Jun always drinks something orange.", "juice", "No, that isn't orange!").Reply("He has an orange moustache!"),
            Ask("I never drink tea, coffee or juice. What do I drink?", "milk", "No, never!").Reply("Warm milk. Good night!"));
    }

    /// <summary>
    /// Built anew at each reading, like the two scenes below. V3 needs them twice, on a page to
    /// look at and again as a happy end, and one node can't stand in both.
    /// </summary>
    static Node Bathes => View(Place.Garden, 1.3f, 0, 60,
        Friend("pip", 60, Pose.Cheer, 1.5f, -200), Pic("bird bath", 60, -200, 900), Friend("🐦", -460, Pose.Ears, 1, -400), Pic("💦", 430, 200, 300).Comes(.3f), Pic("💦", -330, 230, 260).Mirrored().Comes(.6f));

    static Node RunsFromTheSoap => View(Place.Street, Mood.Evening, 1.2f, 0, 60,
        Friend("jun", -200, Pose.Run, 1.5f, -430).Feels(Feeling.Scared), Friend("mei", 660, Pose.Run, 1.1f, -400), Pic("🧼", 360, 60, 330).Moves(260, 60, .3f), Pic("🫧", 560, 300, 260));

    /// <summary>
    /// The moon goes in as an extra, so it is drawn after the rain and the bubbles.
    /// </summary>
    static Node AtNight => Shower("mum", Mood.Night, Pose.Shoulders, Feeling.Tired, Pic("🌙", -600, 330, 230));

    /// <summary>
    /// Asks who does what. Four pages first let each of the family tell a habit, and then five
    /// questions come in another order. Only Dad's shaving isn't told beforehand.
    /// </summary>
    public Node V3()
    {
        // Two by two on the left, with the door on the right: Mum at -660, 200, Dad beside her at
        // -290, then Jun and Pip at -170 below.
        Node[] family = [.. new[] { "mum", "dad", "jun", "pip" }.Select((who, i) => Portrait(who, -660 + i % 2 * 370, i < 2 ? 200 : -170))];
        // The 4 is the number of pages given to ThenTap. During those the portraits keep still,
        // and the five orders follow for the five questions. In "2013" Dad, 1, is third and hangs
        // at -660, -170. With another number of pages the orders would come too early or too late.
        Reorder(family, 4, "2013", "2301", "1320", "0312", "3021");
        // What is seen behind the door tells when or how, but not who.
        Sprite[] signs = ["🎶", "🧼", "🌙", "🌳", "🌞"];
        (string Line, string Who, string Reply, Node Then)[] asked =
        [
            ("Listen! Who always sings in the shower?", "dad", "He only knows one song.", Shower("dad", pose: Pose.Sing, feels: Feeling.Sings)),
            ("The soap is dry. Who never washes his ears?", "jun", "Run, Jun! The soap is coming!", RunsFromTheSoap),
            ("Who always has a shower at night?", "mum", "Good night, Mum. Sleep well!", AtNight),
            ("Nobody is in the shower. Who washes in the garden?", "pip", "Splash! Now the bird bath is empty.", Bathes),
            ("Who always shaves, even on Sundays?", "dad", "Look! Even the bird has a beard.",
                InTheMirror(Friend("dad", 230, Pose.Hold, 1.5f, -780, "🪒").OnFace(Pic(Foam, 0, 0, 0), .2f, .86f), Friend("🐦", -500, Pose.Stand, 1.5f, -430).OnFace(Pic(Foam, 0, 0, 0), .4f, .6f))),
        ];
        // Signs and questions are joined by position, and Zip silently drops what has no partner.
        // A new question needs a sign, an order in Reorder and its row in the table.
        var part = new C7_L01_V3 { quizItemsList = [.. asked.Zip(signs, (a, sign) => GivesWayTo(Hall(430, [Pic("🚿", 50, 190, 350), Pic(sign, 0, -170, 330)]), family, a.Then))] };
        // The questions carry names as answers, and Portrait uses the same names. Dad is the
        // answer twice, so a name is not used up when it has been found.
        return LookFirst.ThenTap(part, Place.LivingRoom,
            [
                ("dad sings", "I always sing in the shower.", Shower("dad", pose: Pose.Sing, feels: Feeling.Sings)),
                ("mum tired", "I always have a shower at night.", AtNight),
                ("jun", "Wash my ears? Never! I have no time.", RunsFromTheSoap),
                ("pip happy", "I never have a shower. I have a bird bath.", Bathes),
            ],
            [],
            family,
            [.. asked.Select(a => Ask(a.Line, a.Who, "No, somebody else. Listen again!").Reply(a.Reply))]);

        // Builds the picture twice, with a plain face and with a laughing one, and lets Playing
        // have both under the person's name.
        static Node Portrait(string who, float x, float y)
        {
            // The wall's mask cuts off all that reaches out of the frame, so only head and
            // shoulders are left. Mum and Dad stand deeper, at -350 instead of -290, to bring
            // their faces to the height of the children's.
            Node Framed(Feeling feels) => Group("portrait", x, y, 330, 340,
                Box(0, 0, 330, 340, 34, "#FFD98A", "#C98A4E"),
                Group("wall", 0, 0, 270, 280, new Mask { Radius = 20 }, Box(0, 0, 270, 280, 0, "#CDE9FF", "#8FC3F0"), Friend(who, 0, Pose.Stand, who == "pip" ? .75f : .68f, who is "mum" or "dad" ? -350 : -290).Feels(feels)));
            // Both faces get the same place and size as the card, so nothing jumps when one
            // follows the other.
            return Playing(who, x, y, 330, 340, Framed(Feeling.None), Framed(Feeling.Laughs));
        }
    }

    /// <summary>
    /// Three pages ask for things and two for calendars. The answer of each page must be the name
    /// of one of its spots, letter for letter: "have a shower" is the word, the answer and the name
    /// of the spot.
    /// </summary>
    public Node V4()
    {
        // Things lie on stools, and weeks hang on the wall.
        static Node Thing(string name, Sprite picture, float x) => Spot(name, x, 0, 400, 560, AsOne(Pic("scenery/stool", x, -300, 360).Floating(), Pic(name == "lipstick" ? picture : Lies(picture), x, 10, 390)), []);
        // The cords come before the sheet and end at 200, just behind its upper edge at 230, so
        // the calendar seems to hang from them.
        static Node Week(string name, Sprite sheet, float x) => Spot(name, x, 40, 410, 420, AsOne(Cord("#C98E5C", 10, new(x - 100, 600), new(x - 100, 200)), Cord("#C98E5C", 10, new(x + 100, 600), new(x + 100, 200)), Pic(sheet, x, 20, 420).Floating()), []);
        const string hint = "Careful! Here comes the last one.";
        // Five words to look at and five questions make ten pages. Counted from 0 the last is 2 *
        // 5 - 1 = 9, and there the hint is spoken. The sum holds only as long as there are as many
        // questions as words.
        var part = new C7_L01_V4
        {
            intermediateIdxForFinalContent = 2 * Words.Length - 1,
            intermediateFinalContent = hint,
            intermediateFinalClip = Spoken(hint, "mei"),
        };
        // Then gives the picture for the right answer. LooksFirst joins each word to its page from
        // Explained and hangs up a sign with the word. For the shower the sign hangs at 60 instead
        // of 360, as the shower head is up there on the right.
        return AskOnPages(part, Place.Bathroom, "jun",
            new QuestionPage("The elephant is very dirty. She must …", "have a shower", Close(Place.River, Mood.Evening,
                Friend("🐘", -620, Pose.Stand, 1.6f, -430).Feels(Feeling.Sad),
                AsOne(new (float X, float Y, float Size)[] { (-700, -130, 110), (-590, -220, 130), (-760, -250, 90), (-770, -360, 80), (-560, -370, 80), (-450, 50, 60) }.Select(mud => Oval(mud.X, mud.Y, mud.Size, mud.Size * .75f, "#8A5F3F", "#6B4630"))), Thing("have a shower", "🚿", -90), Thing("shave", "🪒", 330), Thing("lipstick", Lipstick, 750)),
                "Now she's clean, and we are all wet!")
                .Then(Close(Place.River, Mood.Evening, Friend("🐘", -330, Pose.Cheer, 2.2f, -430), Friend("jun", 430, Pose.Eyes, 1.4f, -560), Pic("💦", 160, 260, 420).Comes(.3f), Pic("🫧", -800, 260, 330))),
            new QuestionPage("Dad has a beard like a hedgehog. He must …", "shave", Close(Place.Forest, Mood.Day,
                Friend("dad", -560, Pose.Stand, 1.5f, -800).OnFace(Pic(Stubble, 0, 0, 0), .17f, .68f), Thing("have a shower", "🚿", -90), Thing("shave", "🪒", 330), Thing("lipstick", Lipstick, 750)),
                "It was a hedgehog!")
                .Then(Close(Place.Forest, Mood.Day, Friend("dad", -430, Pose.Shrug, 1.4f, -760).Feels(Feeling.Surprised), Friend("🦔", 400, Pose.Wave, 2.2f, -430), Near("ferns", 850, -380, 640))),
            new QuestionPage("Pip wants a red mouth, too. What does she take?", "lipstick", Close(Place.LivingRoom, Mood.Evening,
                Friend("pip", -560, Pose.Think, 1.6f, -600), Thing("lipstick", Lipstick, -90), Thing("have a shower", "🚿", 330), Thing("shave", "🪒", 750)),
                "Kisses for everybody!")
                .Then(Close(Place.LivingRoom, Mood.Evening, Friend("pip", -430, Pose.Cheer, 1.6f, -560).Painted(.18f),
                    Friend("bear", 400, Pose.Shoulders, 1.6f, -760).OnFace(AsOne(Pic("💋", -140, 40, 170), Pic("💋", 130, -20, 160), Pic("💋", 20, 190, 150)), 0, 0))),
            new QuestionPage("I eat an egg every day. Which calendar is mine?", "always", Close(Place.Kitchen, Mood.Evening,
                Friend("jun", -620, Pose.Eat, 1.5f, -560, "🥚"), Week("always", Always, -130), Week("never", Never, 310), Week("sometimes", Sometimes, 750)).Bare(),
                "The hen is always busy.")
                .Then(Close(Place.Farm, Mood.Evening, AsOne(InRows(7, 4, 250, 230, 330, -170).Select((at, i) => Pic("🥚", at.X, at.Y, 230).Comes(.1f + i * .12f))), Friend("🐔", -480, Pose.Cheer, 2, -420).Feels(Feeling.Tired))),
            new QuestionPage("Do fish wear shoes?", "never", Page(Place.UnderSea,
                Pic("🐠", -650, 60, 520), Pic("👟", -650, -290, 300), Week("always", Always, -130), Week("sometimes", Sometimes, 310), Week("never", Never, 750)),
                "Fish never do. But the octopus needs eight!")
                .Then(Page(Place.UnderSea, Friend("🐙", -60, Pose.Cheer, 1.8f, -260), AsOne(SideBySide(8, 225).Select((x, i) => Pic("👟", x, -265, 240).Comes(.1f + i * .15f))), Pic("🐠", 700, 230, 330))))
            .LooksFirst([.. Words.Zip(Explained(), (word, page) => (new[] { ("", word.Sentence) }, page.With(Sign(word.Text, 560, word.Text == "have a shower" ? 60 : 360, 100))))]);
    }

    /// <summary>
    /// One page for each of Words, in the same order, because V4 joins them by position. A page too
    /// few would make the last word vanish without an error.
    /// </summary>
    static Node[] Explained() =>
    [
        Shower("jun", feels: Feeling.Laughs),
        InTheMirror(Friend("dad", -130, Pose.Hold, 1.5f, -780, "🪒").OnFace(Pic(Foam, 0, 0, 0), .2f, .86f)),
        Close(Place.Bedroom, Mood.Evening, Friend("mum", -330, Pose.Stand, 1.5f, -760).Feels(Feeling.Content).Painted(), Pic("scenery/stool", 430, -300, 460).Floating(), Big(Lipstick, 430, 70, 500)).Bare(),
        Close(Place.Kitchen, Mood.Day, Big(Always, 300, -90, 620), Friend("jun", -460, Pose.Eat, 1.6f, -640, "🥚")).Bare(),
        Page(Place.UnderSea, Big(Never, 260, -90, 620), Pic("🐠", -480, 60, 600), Pic("👟", -480, -290, 330)),
    ];

    // Who waits for it eats it.
    public Node V5()
    {
        // The height of the table's edge. Dishes, food, bird and sitters are all placed from it,
        // so the whole scene moves with this number. As a constant it can be used in the static
        // functions below.
        const float table = -90;
        // The plate is always there, and something else on the left.
        string[] dishes = ["plate", "pan", "cup", "bowl"];
        // Pan, cup and bowl share one place, since only one of them is out at a time.
        static float X(string dish) => dish == "plate" ? 600 : -600;
        // Turns small measures into scene measures: heights grow by 1.7 and sizes by 1.8. The tea
        // bag at 70 with size 120 is drawn at -90 + 130 + 119 = 159 with size 216.
        Node In(string dish, Sprite what, float up = 20, float size = 190) => Pic(what, X(dish), table + 130 + up * 1.7f, size * 1.8f);
        // A heap of them, higher than the rim.
        static Node Flakes() => AsOne(Enumerable.Range(0, 34).Select(i => (Row: i < 12 ? 0 : i < 22 ? 1 : i < 30 ? 2 : 3, At: i < 12 ? i - 5.5f : i < 22 ? i - 16.5f : i < 30 ? i - 25.5f : i - 31.5f))
            .Select((flake, i) => Oval(-600 + flake.At * 30, table + 205 + flake.Row * 30 + i % 3 * 9, 56, 38, i % 2 == 0 ? "#FFC65C" : "#F5A93A", "#DE8A24").Turned(i * 47 % 80 - 40)));
        (string Who, string Line, string Answer, string First, string Then, int Dish, string Food, Node[] AfterOne, Node[] AfterTwo, Sprite? Eats)[] orders =
        [
            ("mum",
                "Mum would like an egg. First the pan, then the plate!", "egg,pan,egg,plate", "Sss! It's hot.",
                "One egg with a yellow eye.", 1, "5,0,4",
                [],
                [Lying(In("plate", "fried egg", -60, 190))],
                null),
            ("mum",
                "Make Mum's tea. First the tea bag, then the hot water.", "tea bag,cup,teapot,cup", "It's sleeping in the cup.",
                "Now it's swimming!", 2, "2,4,1",
                [In("cup", "tea bag", 70, 120)],
                [],
                Tea),
            ("jun",
                "Jun wants cornflakes first and then milk.", "cornflakes,bowl,milk,bowl", "Crunch! That's a mountain.",
                "Stop! It always runs over.", 3, "4,0,3",
                [Flakes()],
                [Flakes(), In("bowl", Dyed("💦", "#FFFFFF"), 110, 150), In("bowl", Dyed("💧", "#FFFFFF"), -60, 80)],
                "🥣"),
            ("dad",
                "Dad is in a hurry. First the bread, then the jam.", "bread,plate,jam,plate", "A big slice.",
                "And a red moustache for Dad!", 1, "5,0,6",
                [Lying(In("plate", Slice, -60, 200))],
                [],
                JamSlice),
        ];
        // The egg goes to two places.
        var part = new C7_L01_V5
        {
            needShowDraggedItem = true,
            quizItemsList = [.. orders.Select((o, q) =>
            {
                // Jun is a child and would look too small behind the table at the grown-ups' size.
                var size = o.Who == "jun" ? 1.45f : 1.3f;
                // Seen until the second step is done, and then "waits" is switched off.
                var waits = Behind(Friend(o.Who, 0, Pose.Clap, size, table).Feels(Feeling.Hungry));
                // Where nothing is given to eat, the sitter only claps: Mum's fried egg stays on
                // the plate, so she must not hold another.
                var eats = Behind(Friend(o.Who, 0, o.Eats is null ? Pose.Clap : Pose.Eat, size, table, o.Eats).Feels(Feeling.Yummy));
                // Added to the node itself, so what OnFace returns isn't needed. It has to come
                // before the node is packed into "two".
                if (o.Who == "dad") eats.OnFace(Pic(Moustache, 0, 0, 0), .84f, .32f);
                // Motions are named question-step. For the first order "0-0" shows "one", and
                // "0-1" hides it again, shows "two" and sends the waiting figure away. So whatever
                // should stay after the second step must be listed in AfterTwo again, as Jun's
                // flakes are.
                return Group("order", 0, 0, 0, 0, new Animator
                    {
                        First = "-",
                        Motions = [Turn($"{q}-0", ("one", 1)), Turn($"{q}-1", ("one", 0), ("two", 1), ("waits", 0))],
                    },
                    Named("waits", AsOne(waits)),
                    Later(Group("one", 0, 0, 0, 0, o.AfterOne)),
                    Later(Group("two", 0, 0, 0, 0, [eats, .. o.AfterTwo])));
            })],
        };
        // Name, place and picture of a goal all come from the dish's name, and a name without a
        // case of its own becomes the bowl. The plate's picture sits lower than the others.
        Node Dish(string name) => LookFirst.Goal(name, X(name), table + 120, 440, 400,
            Pic(name switch { "pan" => "frying-pan", "plate" => "🍽️", "cup" => YellowCup, _ => "plain-bowl" }, 0, name == "plate" ? -50 : 15, 440), AsOne());
        // The lists here set the numbers used in the orders: food counts from egg 0 to jam 6, and
        // dishes from plate 0 to bowl 3. Put a new one at the end, or the old numbers point to the
        // wrong things. First goes into Reply and Then into Ask, not the other way round.
        var scene = LookFirst.ThenDrag(part, Place.Kitchen, [],
            [("egg", "🥚"), ("tea bag", "tea bag"), ("teapot", "🫖"), ("cornflakes", "cornflakes"), ("milk", "🥛"), ("bread", "🍞"), ("jam", "jam")],
            [WithEachQuestion(new[] { Mood.Evening, Mood.Evening, Mood.Day, Mood.Day }.Select(hour => Landscape(new(Place.Kitchen, hour), 1.4f, 380, 60))),
             Box(0, -500, 2000, 120, 0, ((Color)"#F4A968").Darker(.1f)), TableEdge(table, "#F4A968"), Friend("🐦", 865, Pose.Stand, .5f, table - 25).Floating()],
            [.. dishes.Select(Dish)],
            [.. orders.Select(o => Ask(o.Line, o.Answer, o.Then).Reply(o.First))]);
        // The homes from which the food is dragged, in the same order as the items, so food[0] is
        // where the egg lives. They can be taken only after ThenDrag has made the items.
        Node[] food = [.. part.dragItemsList.Select(item => item.Parent!)];
        // Neither the homes nor the items show a card, only the food itself. Each of them must
        // have a Shape, or this throws.
        foreach (var piece in food.Concat(part.dragItemsList)) (piece.Get<Shape>()!.Color, piece.Get<Shape>()!.Shadow) = (Color.Clear, 0);
        // Enlarges the home, and with it the food inside.
        foreach (var home in food) home.Zoom = 1.6f;
        // A fried egg is taken from the pan.
        part.quizItemsList[0]["one"].Add(AsOne(new Fried { egg = part.dragItemsList[0], home = food[0], pan = new(X("pan") - 50, table + 190), becomes = "fried egg" }));
        // Mum drinks from the cup that was filled.
        part.quizItemsList[1]["two"].Add(AsOne(new GivesWay { answers = [part.slotItemsList[2]!] }));
        // Each order lays out three foods, at -330, 0 and 330. "5,0,6" puts out bread, egg and
        // jam, of which Dad needs the first and the last. What an order needs must be among its
        // three numbers, or it can't be finished.
        part.quizPanel!.Add(new AFewAtATime { things = food, now = [.. orders.Select(o => o.Food)], from = -330, step = 330 });
        // Two dishes at a time, at -600 and 600, the same places that X gives. The first order has
        // "1,0": the pan on the left and the plate on the right. The plate is number 0 and comes
        // last to stay on the right.
        part.quizPanel.Add(new AFewAtATime { things = part.slotItemsList!, now = [.. orders.Select(o => $"{o.Dish},0")], from = -600, step = 1200 });
        // What comes into the dishes lies before them.
        foreach (var order in part.quizItemsList) part.quizPanel!.Add(order, part.slotItemsList[^1]!.Index + 1);
        return scene;

        // The table hides their legs.
        static Node Behind(Node who) => who.InAHole(500 - 580 * 500 / who.Height).Meant();

        // Halves the height, so that a picture drawn from the front seems to lie flat on the
        // plate. It changes the node it gets and hands the same one back.
        static Node Lying(Node slice)
        {
            slice.Scale = new(1, .5f);
            return slice;
        }

        // Makes one track for each child, with a single value at time 0, so they all switch at
        // once and nothing fades. A child that isn't named keeps its state.
        static Motion Turn(string name, params (string Child, int Shown)[] changes) =>
            new() { Name = name, Length = .1f, Tracks = [.. changes.Select(c => Track.Of(c.Child, Moves.Shown, (0, c.Shown)))] };
    }

    /// <summary>
    /// Each line of the song has its picture. Dad's nest is empty while he doesn't comb his hair,
    /// and in the last line Nested is called without Twigs, so the bird appears just as it is sung
    /// about.
    /// </summary>
    public Node V6() => Song("mei", "rag",
        ("Dad always has a shower,", Shower("dad", pose: Pose.Sing, feels: Feeling.Sings)),
        ("He sings for half an hour!",
            View(Place.Street, Mood.Evening, 1.2f, 0, 60,
                Pic("clock 7:30", 520, 250, 380),
                Pic("🎶", -130, 330, 260).Moves(60, 420, .3f, 2), Pic("🎵", -560, 330, 200).Moves(-430, 420, .6f, 2),
                Friend("🐈", 520, Pose.Ears, 1.5f, -420), Friend("pip", -620, Pose.Ears, 1.5f, -560), Friend("jun", -60, Pose.Ears, 1.3f, -480))),
        ("Mum always drinks her tea",
            View(Place.Hills, Mood.Evening, 1.3f, 0, 60, Friend("mum", 130, Pose.Drink, 1.6f, -800, Tea), Near("wildflowers", -700, -330, 760), Near("cherry bough", 700, 430, 900))),
        ("And keeps a drop for me!",
            View(Place.Kitchen, 1.5f, 0, 60, Friend("mei", -330, Pose.Drink, 1.8f, -760, Tea), Friend("mum", 430, Pose.Laugh, 1.35f, -620))),
        ("Dad never combs his hair,",
            InTheMirror(Nested(Friend("dad", 230, Pose.Shrug, 1.45f, -860), Twigs), Friend("mei", -500, Pose.Hold, 1.4f, -530, "🪮"))),
        ("A little bird lives there!",
            View(Place.Garden, Mood.Night, 1.4f, 0, 60, Pic("🌙", -560, 300, 260), Nested(Friend("dad", 60, Pose.Hush, 1.4f, -920).Feels(Feeling.Happy), size: .95f), Near("wildflowers", 720, -330, 760))));
}
