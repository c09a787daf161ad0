/*
 * Holds the lesson's cover, places, hosts, words and phrases, and builds part six, where the time
 * that ends a sentence is dragged to its beginning. V6 first makes an introduction with one page
 * for each sentence, then a quiz that asks the same four sentences in another order. Both draw
 * their pictures with OnSunday, which shows one moment of the bear's day either before or at its
 * time. The quiz counts sentences from 1 and the arrays count from 0, so V6 changes between the
 * two with k - 1.
 */
namespace Kestova.Camps;

/// <summary>The big clock strikes, and Pip is still in her pyjamas.</summary>
public sealed partial class C5_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The clock strikes eight", "🕗");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Garden,
        Place.Paper,
        Place.Bedroom,
        Place.Theatre,
        Place.Kitchen,
        Place.Street,
        Place.Hills,
    ];

    /// <summary>
    /// One host for each entry of Places, in the same order. Part six builds its scene in the sixth
    /// place, the kitchen, and part eight in the eighth, the hills, so a part that moves has to
    /// move in both lists.
    /// </summary>
    public override string[] Hosts => ["owl", "fox", "pip", "mei", "owl", "fox", "fox", "owl"];

    public override Word[] Words =>
    [
        new("o'clock", "clock 7:00"),
        new("time", "⏰"),
        new("come home", Home),
        new("every day", "🔁"),
    ];

    public override Phrase[] Phrases => ["When do you get up?", ("I get up at seven o'clock.", "clock 7:00")];

    public override Phrase[] Tale => ["The big clock strikes eight, and Pip is still in her pyjamas.", "Fox runs to school with her breakfast."];

    /// <summary>
    /// The word for hour h is at h - 1, so seven is hours[6]. There is no word for hour 0.
    /// </summary>
    static readonly string[] hours = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve"];

    // Somebody runs, with a bag on the back.
    static Node ToSchool(string who, float x, float size, float y) => Group($"{who} runs", x, y, 0, 0,
        Pic("🎒", -130 * size, 270 * size, 260 * size),
        Friend(who, 0, Pose.Run, size, 0).FacingRight());

    // On Sunday there is time for everything, and most of it is food.
    public Node V6()
    {
        (string Begins, string Time, int Hour)[] sentences =
        [
            ("Bear gets up", "at nine o'clock", 9),
            ("He has breakfast", "at ten o'clock", 10),
            ("He has breakfast again", "at eleven o'clock", 11),
            ("He has lunch", "at twelve o'clock", 12),
        ];
        // The numbers are sentences counted from 1. The same array orders the quiz pictures and
        // serves as the list of right answers, so question n always fits answer n: the first
        // question is sentence 3, the second breakfast, and wants card 3.
        int[] order = [3, 1, 4, 2];
        var part = new C5_L01_V6 { correctAnswerList = order, preserveQuizTextAutoSizing = true, cardsComeBack = true };
        // Six lines: the question, four times of day and the task. The first five belong to the
        // five pages of the introduction, and the last leads into the quiz, so a new sentence
        // needs both a line and a page.
        Tell(part, ["What does Bear do on Sunday?", .. sentences.Select(s => s.Time), "Read the sentence. Drag the right time to it!"]);
        // The page begins the sentence, and the voice ends it.
        part.introPanel = Group("look", 0, 0, World.Width, World.Height,
        [
            View(Place.Bedroom, 1.3f, 200, 40,
                Friend("bear", 180, Pose.SleepInBed, 1.35f, -420),
                Friend("mouse", -620, Pose.Hush, 1.25f, -430)).Bare(Furnishing.Bed),
            .. sentences.Select((s, i) => Later(View(new(i == 0 ? Place.Bedroom : Place.Kitchen), 1.25f + i * .12f, 200 - i * 130, 40,
                [.. OnSunday(i, isTime: true), Says($"{s.Begins} …", -250, 330, 760), Clocks.Big(s.Hour, 540, 70, 600)]))),
        ]);
        // Everything is ready, and he waits until his time has come.
        part.quizItemsList = [.. order.Select((k, n) =>
        {
            // Kept in a variable because Instead has to point at this very node, the one that
            // stands in the view. A second call of OnSunday would build another node, and the
            // waiting bear on the page would not be the one replaced.
            var waits = AsOne(OnSunday(k - 1, isTime: false));
            return View(new(k == 1 ? Place.Bedroom : Place.Kitchen), 1.2f + n * .12f, n % 2 * 300 - 150, 0,
                waits,
                Later("right", AsOne([new Instead { of = waits }, .. OnSunday(k - 1, isTime: true)])),
                Clocks.Big(sentences[k - 1].Hour, 130, -130, 400),
                Group("paper", -20, 335, 700, 330, new Shape { Color = Color.White, Radius = 60, Shadow = 10, Touchable = false }),
                Text(sentences[k - 1].Begins, sentences[k - 1].Begins.Length > 18 ? 58 : 76, -20, 412, 660, 130, weight: 800));
        })];
        part.quizItemsList.ShowOnly(0);
        // Both texts lie on the same spot, the prompt and the dropped answer. They are fetched by
        // the names "text" and "answer" just below, so a new name here has to be changed there as
        // well.
        var gap = Group("gap", -20, 265, 630, 140,
            new Shape { Color = "#EAF4FF", Radius = 50, Border = 8, BorderColor = Color.Blue },
            new InventorySlot(),
            Text("DRAG ANSWER HERE", 54, 0, 0, 600, 130, Color.Blue.Lighter(.35f), weight: 800),
            Named("answer", Text("", 66, 0, 0, 600, 130, weight: 800)));
        (part.placeholderText, part.answerText) = (gap["text"].Get<Label>(), gap["answer"].Get<Label>());
        // The card's itemIdx is counted from 1 like the numbers in order. With k - 1 here, the
        // right card would no longer match correctAnswerList.
        Node Card(int k, Vector2 at) => Group($"card {k}",
            at.X, at.Y, 500, 160, new Shape { Radius = 44, Shadow = 10 }, new DraggableItem { itemIdx = k },
            Text(sentences[k - 1].Time, 58, 0, 0, 490, 150, weight: 800));
        part.quizPanel = Later(Group("sentences", 0, 0, World.Width, World.Height,
            Group("beginnings", 0, 0, 0, 0, part.quizItemsList),
            Later(Group("cards", 0, 0,
                World.Width, World.Height,
                Group("times", 0, 0, 0, 0, new[] { 2, 4, 1, 3 }.Select((k, i) => Card(k, new(680, 330 - i * 190)))),
                gap))));
        return On(Place.Kitchen, Scene(part, part.introPanel, part.quizPanel, new DragDropPart { needStayFirstPosAfterRightDrop = true }));
    }

    // One breakfast more, and one plate more.
    static IEnumerable<Node> OnSunday(int n, bool isTime)
    {
        // Here n counts from 0. Getting up has no food, and it has to leave early: further down, n
        // * 2 - 1 would be -1, and Enumerable.Range throws on a negative count.
        if (n == 0) return [isTime ? Friend("bear", -660, Pose.WakeUp, .95f, -440).Wears(Clothes.Pyjamas) : Friend("bear", -530, Pose.SleepInBed, .85f, -430)];
        Sprite food = n switch { 1 => "🥞", 2 => "🍯", _ => "🍜" };
        // Before its time the food stands on the table, and at its time the bear holds it, so it
        // is never in both places. The empty plates number n * 2 - 1, which gives 1, 3 and 5 for n
        // from 1 to 3. Each lies 26 higher than the last, and every second one is pushed 8 aside.
        return
        [
            isTime ? Friend("bear", -600, Pose.Eat, .95f, -370, food).Feels(Feeling.Yummy) : Friend("bear", -600, Pose.Stand, .95f, -370).Feels(Feeling.Hungry),
            Table(-510, -450, 760, 230, "#FF9F7A"),
            .. isTime ? Array.Empty<Node>() : [Pic(food, -560, -120, 250)],
            .. Enumerable.Range(0, n * 2 - 1).Select(i => Oval(-270 + i % 2 * 8, -205 + i * 26, 230, 56, Color.White, "#CFD8E8")),
        ];
    }
}
