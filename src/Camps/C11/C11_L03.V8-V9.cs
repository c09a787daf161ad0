/*
 * Builds two games about the cloud: V8, where the words of a sentence go into gaps, and V9, a quiz
 * on picture pages. V8 turns a table of sentences into scenes through its local Sentence function,
 * and one outer script object holds the counter and the retry buttons for them. V9 writes its
 * pages out in place and hands them to AskOnPages, then adds the closing picture. Both draw with
 * the class's own helpers, such as Cloud, Flash and Hailstones, and with picture names that Paint
 * registers, so a renamed picture must be changed in both places.
 */
namespace Kestova.Camps;

// With each sentence the sea gets calmer, and in the last photo there is room for everybody.
public sealed partial class C11_L03
{
    /// <summary>
    /// Each row of the table holds the sentence to build, the mood of the sea behind it, the
    /// picture shown beside the gaps, and the picture that goes in as "whole". The moods run from
    /// night with rain to day, so the order of the rows tells the story and can't be changed
    /// freely.
    /// </summary>
    public Node V8()
    {
        (string Sentence, Mood Sea, Node Seen, Node Then)[] sentences =
        [
            ("If you see lightning, go inside.", Mood.Night | Mood.Rain, View(Place.Garden, Mood.Rain, 1.2f, Pic("🏠", 330, -50, 900), Friend("fox", -260, Pose.Run, 1.2f, Feet).FacingRight(), Cloud(-580, 260, 480, "storms")),
                View(Place.LivingRoom, Mood.Night, 1.3f, Friend("fox", -430, Pose.Cheer, 1.35f, Feet), Outdoors(360, 120, Cloud(0, 0, 460, "storms")), Flash())),
            ("You shouldn't play under a tree.", Mood.Rain, View(Place.Park, Mood.Rain, 1.4f, Near("oak", 60, 100, 1100), Friend("bear", 60, Pose.Kick, 1.2f, Feet), Cloud(-600, 220, 480, "storms")),
                View(Place.Park, Mood.Rain, 1.4f, Near("oak", -420, 100, 1100), Cloud(-420, 360, 430, "storms"), Pic("💥", -420, 60, 420).Comes(.3f),
                    Friend("bear", 250, Pose.Run, 1.35f, Feet).FacingRight().Feels(Feeling.Scared).Moves(480, Feet, .3f, 1.2f), Flash())),
            ("What's the weather going to be like?", Mood.Rain, View(Place.LivingRoom, Mood.Day, 1.4f, Pic(Forecast, 330, 10, 920), Friend("owl", -480, Pose.Ask, 1.35f, Feet)),
                View(Place.LivingRoom, Mood.Day, 1.7f, Pic(Forecast, 300, 10, 1000), Cloud(300, -50, 620).Comes(.1f), Friend("owl", -560, Pose.Wave, 1.35f, Feet))),
            ("If it rains, take your umbrella.", Mood.Evening, View(Place.Street, Mood.Rain, 1.5f, Friend("rabbit", -260, Pose.Shelter, 1.35f, Feet), Cloud(460, 80, 680, "rains")),
                View(Place.Street, Mood.Rain, 1.2f, Friend("rabbit", -440, Pose.Shelter, 1.35f, Feet), Water(320, -390, 760), Friend("fox", 320, Pose.Shoulders, 1.35f, Feet).Feels(Feeling.Sad), Drops(320, 0, 250), Cloud(320, 400, 380, "rains"))),
            ("The hail is as big as eggs!", Mood.Day, View(Place.Playground, Mood.Rain, 1.5f, Friend("fox", -330, Pose.Hold, 1.4f, Feet, "🥚").Feels(Feeling.Surprised), Cloud(430, 250, 560, "hails"), AsOne(SideBySide(4, 210).Select((x, i) => Oval(430 + x, -330 + i % 2 * 130, 130, 165, Color.White, "#C9DCF2")))),
                View(Place.Playground, Mood.Rain, 1.3f, Friend("🐔", 330, Pose.Sit, 1.5f, -330),
                    AsOne(SideBySide(4, 200).Select(x => Oval(330 + x, -330, 150, 190, Color.White, "#C9DCF2"))), Friend("fox", -420, Pose.Head, 1.4f, Feet, wears: "bike-helmet"),
                    Hailstones(-420, 290))),
        ];
        // ProblemCount comes from the table, so a new row is counted without another edit. The two
        // positions are empty groups; the first, at x -1400, lies beyond the left edge of a stage
        // about 1960 wide.
        var part = new C11_L03_V8
        {
            ProblemCount = sentences.Length,
            countStartPos = Group("from", -1400, 40, 0, 0),
            counterTargetPos = Group("to", -640, 40, 0, 0),
        };
        // The ship needs wrongMaxCount + 1 looks because zero hits is a look too: a limit of 3
        // would give looks 0 to 3. They are made in the order of hits, and the unhurt one is the
        // one not wrapped in Later. Both buttons call OnRetryClick, which can tell them apart by
        // the number alone: 1 for once more, 0 for the whole lesson. The two counter positions
        // must stand in the scene as well as in the script object.
        return On(Place.Sea, Scene(part,
        [
            .. sentences.Select(s => Later(Sentence(s.Sentence.Split(' '), s.Sentence, s.Sea, s.Seen).With(Later("whole", s.Then)))),
            Later(Named("Ship", Group("", 0, 0, 520, 520,
                Group("images", 0, 0, 520, 520,
                    Enumerable.Range(0, part.wrongMaxCount + 1).Select(hits => hits == 0 ? Look(hits) : Later(Look(hits)))),
                Later(Group("buttons", 0, 0, 0, 0,
                    TextButton("again", "Once more", -170, -200, 320, 100, Color.Green).Calls(part.OnRetryClick, 1),
                    TextButton("lesson", "Whole lesson", 170, -200, 320, 100, Color.Blue).Calls(part.OnRetryClick, 0)))))),
            part.countStartPos,
            part.counterTargetPos,
        ]));

        // The number is part of the picture's name, so a picture must exist for each count from 0
        // to wrongMaxCount.
        static Node Look(int hits) => Pic($"sinking ship {hits} ☂️", 0, 0, 600);

        // The words come from a split at spaces, so punctuation stays on its word: "lightning,"
        // with its comma is one card and one answer. A double space in a sentence would make an
        // empty word with a gap of its own.
        static Node Sentence(string[] words, string sentence, Mood sea, Node seen)
        {
            const float middle = 210;
            // The longest words need the most room.
            var letters = Math.Min(58, 1180f / (words.Sum(w => Math.Max(3, w.Length)) + words.Length) / .6f);
            // A letter is reckoned as .6 of its size, and words under three letters count as three
            // so that their gaps stay wide enough. "If you see lightning, go inside." counts 29
            // letters plus 6 words, so 1180 / 35 / .6 gives a size of 56.2, and "If" gets 3 * 56.2
            // * .6 + 26 = 127. The hail sentence would come to 63.4 and is held at 58.
            float Wide(string word) => Math.Max(3, word.Length) * letters * .6f + 26;
            // This is the left edge of the row: half of all widths and the spaces of 10 between
            // them, taken from the middle.
            var x = middle - (words.Sum(Wide) + 10 * (words.Length - 1)) / 2;
            // The lambda moves x along as it runs, so the words must be taken once and in order.
            // ToArray sees to that: gaps is used twice below, and a lazy query would run again
            // from the far end of the row and make other nodes.
            var gaps = words.Select((word, i) =>
            {
                // x is the left edge while a group is placed by its centre, hence the half width.
                // The first gap's question mark is the one not wrapped in Later.
                var gap = Group($"gap {i + 1}", x + Wide(word) / 2, -210, Wide(word), 104,
                    new Shape { Color = Color.White.Fade(.85f), Radius = 30, Border = 6, BorderColor = "#8FBFD8" },
                    Later(Text(word, letters, 0, 0, Wide(word) + 20, 100, weight: 800)),
                    i == 0 ? Question() : Later(Question()));
                // This 10 must equal the 10 in the start of x, or the row is no longer centred.
                x += Wide(word) + 10;
                return gap;
            }).ToArray();
            // Halving upwards gives two rows: 7 words make 4 columns, 6 make 3.
            var columns = (words.Length + 1) / 2;
            // The 20 is the space between cards, given back in the step below. With 4 columns a
            // card is 300 wide; with 3 it would be 406, so 330 holds it.
            var widest = Math.Min(330, 1280f / columns - 20);
            // Problems, cards, gaps and card nodes all follow the order of the words, so index i
            // means the same word in each. The hail sentence has "as" twice, which gives two
            // problems and two cards with equal text. Each problem speaks the whole sentence, not
            // its word.
            var part = new C11_L03_V8_SUB
            {
                problems = [.. words.Select(word => new Question { _answer = word, _questionAudio = Spoken(sentence) })],
                cards = [.. words.Select(word => new Card { _identifier = word })],
                cardAnswerList = gaps,
                cardTransList = [.. InRows(words.Length, columns, widest + 20, 118, middle, -385).Select((at, i) =>
                    Group($"word {i + 1}", at.X, at.Y, widest, 106,
                    Named("mask", Box(0, 0, widest, 106, 36, Color.White, "#FFF3DC").Shaded(8)),
                    Text("", 60, 0, 0, widest - 20, 100, weight: 800),
                    WrongSign(100)))],
            };
            // What With returns is dropped here, so this step counts on With changing the card
            // itself.
            foreach (var card in part.cardTransList) card.With(new Shape { Color = Color.Clear });
            // Later nodes lie over earlier ones: sea, white frame, photo, then gaps and cards.
            // HasFlag is needed for the dark water because the first mood is night and rain
            // together, which an equality test would miss.
            return Scene(part,
            [
                Landscape(new(Place.Sea, sea)),
                Flat("water", 0, -250, 1980, 660, sea.HasFlag(Mood.Night) ? "#2B5C9E" : "#4FB2F2", 0),
                Box(middle, 192, 1170, 664, 40, Color.White, "#E6EEF7"),
                Photo(seen, middle, 192, 1140),
                .. gaps,
                .. part.cardTransList,
            ]);
        }

        static Node Question() => Named("?", Text("?", 70, 0, 0, 80, 100, Color.Orange, weight: 800));
    }

    /// <summary>
    /// A page names its answer as text, and that text must equal the name of a Spot in its view.
    /// "shelter" and "puddle" are each the answer of two pages, so an answer doesn't identify a
    /// page. Or adds choices beyond those in the view.
    /// </summary>
    public Node V9()
    {
        // looks needs a name because the thunder page uses the very same node twice: in the view
        // and as the one that Instead refers to. A second call of Friend there would make another
        // owl.
        Node swims = Friend("fox", -560, Pose.Shoulders, 1.1f, Feet).Feels(Feeling.Worried), looks = Friend("owl", -580, Pose.Eyes, 1.15f, Feet).Feels(Feeling.Scared);
        var quiz = AskOnPages(Place.Hills, "fox",
            new QuestionPage("Will it be sunny tomorrow? What can tell me?", "weather forecast", View(Place.LivingRoom, Mood.Evening, 1.3f,
                Friend("fox", -640, Pose.Ask, 1.15f, Feet),
                Other("sunglasses", "🕶️", -200, -230, 340),
                Spot("weather forecast", 330, -40, 640, 640, Pic(Forecast, 330, -40, 680), Pic(Forecast, 330, -40, 680), Cloud(330, -70, 520).Comes(.2f)))).Or("☂️", Boots),
            new QuestionPage("It's a soft wind. It dries our shirts.", "breeze", View(Place.Garden, Mood.Day, 1.3f,
                Box(-60, -40, 30, 720, 12, "#B97B4B", "#8A5A3C"), Cord("#C98E5C", 10, new(-960, 300), new(-60, 300)), AsOne(new[] { -720, -440, -180 }.Select((x, i) => Pic("👕", x, 190, 280).Wobbles(10, .2f + i * .1f))),
                Spot("breeze", 330, -40, 520, 480, Pic(Breeze, 330, -40, 540).Mirrored(), Pic(Breeze, 230, 0, 640).Mirrored(), Pic("👕", 0, 190, 300).Moves(-800, -200, .2f, 1.2f).Turns(-300, .2f, 1.2f)),
                Other("puddle", Puddle, 760, -250, 330), Other("flash", Lightning, -330, -220, 330))).Or("🌈"),
            new QuestionPage("It's ice, but you can't skate on it. It falls on your head!", "hail", View(Place.Playground, Mood.Evening, 1.5f,
                Other("snowman", "⛄", -560, -130, 460),
                Spot("hail", 60, -100, 520, 520, Cloud(60, 0, 620, "hails"),
                    Friend("fox", 60, Pose.Head, 1.2f, Feet, wears: "bike-helmet"), Hailstones(60, 240)),
                Other("ice cream", "🍦", 680, -160, 430))).Or("🧊"),
            new QuestionPage("The cloud took a photo of Pip. What did she see?", "flash", View(Place.Hills, Mood.Night, 1.3f,
                Friend("pip", -600, Pose.Eyes, 1.2f, Feet),
                Other("moon", "🌙", -60, 170, 330),
                Spot("flash", 330, -60, 400, 560, Pic(Lightning, 330, -60, 540), Flash(), Cloud(330, 60, 640), Pic("📷", 330, -160, 300)),
                Other("torch", "🔦", 770, -210, 350))).Or("🕯️"),
            new QuestionPage("The frogs stayed dry in the rain. What did they stand under?", "shelter", View(Place.River, Mood.Rain, 1.4f,
                Other("hat", "🎩", -560, -220, 360),
                Spot("shelter", 60, -80, 640, 660, Pic("🍄", 60, -80, 680), Pic("🍄", 60, -80, 680),
                    AsOne(SideBySide(5, 150).Select((x, i) => Pic(i % 2 == 0 ? "frog waves" : "frog sits", 60 + x, -290, 340).Comes(.1f + i * .1f))),
                    Cloud(60, 360, 300).Comes(.8f)),
                Other("towel", "towel", 690, -230, 360))).Or("🧺"),
            new QuestionPage("You can jump into it, and a duck can swim on it.", "puddle", View(Place.Street, Mood.Day, 1.6f,
                Other("boots", Boots, -560, -230, 360),
                Spot("puddle", 60, -260, 740, 340, Pic(Puddle, 60, -250, 760), Water(60, -280, 800), Pic("🦆", -130, -160, 340), Friend("fox", 230, Pose.Jump, 1.05f, -320), Pic("💦", 500, -100, 300).Mirrored().Comes(.2f)),
                Other("umbrella", "☂️", 740, -230, 340))).Or("shelter"),
            new QuestionPage("I said I was faster than the rain. Now I'm soaked! Who am I?", "soaked", View(Place.Street, Mood.Rain, 1.3f,
                Spot("dry", -560, -80, 400, 640, Friend("panda", -560, Pose.Shelter, 1.15f, Feet), Friend("panda", -560, Pose.Shelter, 1.15f, Feet)),
                Spot("soaked", 60, -60, 560, 700, AsOne(Water(60, -390, 680), Friend("fox", 60, Pose.Shoulders, 1.3f, Feet).Feels(Feeling.Sad), Drops(60, 0, 240)),
                    Water(60, -390, 680), Friend("fox", 60, Pose.Run, 1.3f, Feet), Cloud(-260, 320, 380, "rains").Moves(60, 380, .1f, 1)))).Or(
                Spot("owl", 0, -60, 560, 700, AsOne(Water(0, -390, 680), Friend("owl", 0, Pose.Shoulders, 1.3f, Feet).Feels(Feeling.Sad), Drops(0, 0, 240)))),
            new QuestionPage("It's a bridge, but nobody can walk on it.", "rainbow", View(Place.River, Mood.Day, 1.1f,
                Other("plank", "scenery/stone bridge", -520, -230, 560),
                Spot("rainbow", 330, -130, 900, 560, Rainbow(330, -400, 450), Rainbow(330, -400, 450), Cloud(330, 130, 300).Comes(.1f), Friend("fox", 330, Pose.SitOnTheGround, .9f, Feet).Feels(Feeling.Surprised).Comes(.5f)))).Or("⛵", Puddle),
            new QuestionPage("You're on a hill and hear thunder. What do you look for?", "shelter", View(Place.Hills, Mood.Rain, 1.2f,
                looks, Cloud(-130, 300, 360, "storms"),
                Spot("shelter", 250, -90, 640, 600, Pic("mountain-hut", 250, -80, 680), new Instead { of = looks }, Pic("mountain-hut", 250, -80, 680), Friend("owl", -200, Pose.Wave, 1, Feet).Moves(120, Feet, .1f, .8f), Cloud(250, 330, 320).Comes(.6f)),
                Other("tree", "🌳", 760, -60, 560))).Or(Puddle, "🪁"),
            new QuestionPage("The rain has gone, but it left something behind in the street.", "puddle", View(Place.Street, Mood.Evening, 1.5f,
                Other("snowman", "⛄", 740, -230, 340),
                Spot("puddle", 80, -270, 780, 320, Pic(Puddle, 80, -260, 780), Water(80, -290, 820), Cloud(80, 130, 560), Cloud(80, -300, 300).Turned(180)),
                swims)).Or("🍂", "🧊"));
        // The cloud at x 60 stands between the fox at -430 and the bear at 480, which is what the
        // closing line speaks of, so move them together.
        return WithCounter(quiz, View(Place.Hills, Mood.Day, 1.3f,
            Rainbow(0, -420, 860),
            Friend("owl", -780, Pose.Wave, 1.05f, Feet), Friend("fox", -430, Pose.Cheer, 1.15f, Feet), Cloud(60, -130, 560), Friend("bear", 480, Pose.Wave, 1.15f, Feet), Friend("pip", 780, Pose.TakeAPhoto, .95f, Feet)))
            .Ends("pip", "Smile, everybody! Now the cloud is in the middle.");
    }
}
