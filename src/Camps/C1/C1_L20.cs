using static Kestova.Lessons.ClayLetters;

namespace Kestova.Camps;

/// <summary>Fox goes shopping, and his list has only first letters: F, G, I, J. Horse has to guess.</summary>
public sealed partial class C1_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("F, G, H, I, J", "🐟");

    public override Place[] Places =>
    [
        Place.Shop,
        Place.Market,
        Place.Classroom,
        Place.Street,
        Place.Shop,
        Place.Beach,
        Place.Beach,
        Place.Market,
    ];

    public override string[] Hosts => ["fox", "fox", "pip", "fox", "fox", "pip", "fox", "fox"];

    const string Fish = "🐟", TheGrapes = "🍇", IceCream = "🍦", Juice = "🧃";

    /// <summary>
    /// The order F, G, H, I, J is relied on, since the washing scene finds a letter in "fghij" and
    /// takes the word at that position. As a property with a body it builds a new array on each
    /// read, so a change made to one array is lost at the next read.
    /// </summary>
    public override Word[] Words =>
    [
        new("fish", Fish),
        new("grapes", TheGrapes),
        new("horse", horse),
        new("ice cream", IceCream),
        new("juice", Juice),
    ];

    public override Phrase[] Phrases => [("What letter is it?", "❓"), ("It's a G.", "blackboard G"), "J is for juice.", "I like ice cream."];

    /// <summary>
    /// One string serves as the picture of the word and as the name of the character given to
    /// Friend, so changing it changes both.
    /// </summary>
    const string horse = "🐎";

    /// <summary>
    /// Looks at the first character only, so "ice cream" gives I; an empty text would throw. The
    /// invariant form keeps i from becoming a dotted capital on a Turkish system.
    /// </summary>
    static string LetterOf(Word word) => $"{char.ToUpperInvariant(word.Text[0])}";

    static string Is(Word word) => $"{LetterOf(word)} is for {word.Text}.";

    /// <summary>
    /// In the order of Words, blue for F to green for J. Ink, the ice tiles and V5 pick from it by
    /// index, so it needs one entry for a word.
    /// </summary>
    static readonly Color[] colours = [Color.Blue, Color.Purple, "#B9744A", Color.Orange, Color.Green];

    /// <summary>Water, or what has melted, lies on the ground.</summary>
    static Node Pool(float x, float y, float width, Color color) => AsOne(Oval(x, y, width, width * .2f, color, color.Darker(.18f)), Oval(x - width * .2f, y + width * .035f, width * .28f, width * .04f, "#FFFFFFA0"));

    static readonly Color water = "#8FD6F8", cream = "#FFEBC4";

    /// <summary>
    /// The five retellings and both lists of five views follow the order of Words; a view out of
    /// place would illustrate another word. Times within a view depend on each other. The horse
    /// walks in from .1 for .7, so he stands at .8 and his hat comes at .9. In his second view the
    /// shoes come at .2, .5, .8 and 1.1, and he bobs at 1.5, when he has them on.
    /// </summary>
    public Node V2() => TellAndAsk(Words.Retold(
        ("F, f, fish! Bear likes fish.", "It swims in the river."),
        ("G, g, grapes! Small and purple.", "They are round and purple."),
        ("H, h, horse! He's carrying my bag.", "He has four legs."),
        ("<by=rabbit>I like ice cream. Brr!", "Brr! It's so cold!"),
        ("J, j, juice! One for you.", "You drink it.")),
    [
        // It is as long as he is.
        View(Place.River, 1.4f, 0, 40,
            Friend("bear", -70, Pose.Cheer, .92f, -400).Feels(Feeling.Happy),
            Pool(230, -370, 560, water),
            Pic(Fish, 230, -180, 430).Turned(12).Turns(22, .2f, .3f).Turns(2, .5f, .3f).Turns(14, .8f, .3f)),
        View(Place.Garden, 1.8f, -400, 0,
            Friend("mouse", -130, Pose.Eat, .95f, -420, TheGrapes),
            Near("bough", 250, 200, 800),
            Pic(TheGrapes, 190, -40, 500)),
        // There is always room for one more.
        View(Place.Mountains, 1.3f, 0, 60,
            AsOne(
                Pic(horse, 0, -120, 640),
                Pic("🎒", 70, -35, 230),
                Pic("🎩", -165, 210, 190).Comes(.9f)).At(900, -20).Moves(50, -20, .1f, .7f)),
        View(Place.Snow, 1.5f, 0, 60,
            Pic(IceCream, 160, -130, 580),
            Friend("rabbit", -150, Pose.Hug, 1.05f, -420).Trembles(.3f)),
        View(Place.Beach, Mood.Evening, 1.4f, 0, 40,
            Pic(Juice, 230, -140, 580),
            Friend("pip", -120, Pose.Drink, 1.05f, -410, Juice))
    ],
    [
        // He rides it, and the grapes are her bed.
        View(Place.River, Mood.Day, 1.3f, Group("ride", 0, -120, 0, 0, Friend("bear", 20, Pose.Sit, .6f, 100).Feels(Feeling.Laughs), Pic(Fish, 0, -30, 760)).Bobs(0, 70, .3f).Bobs(0, 70, 1), Near("swell", 0, -370, 1200)),
        View(Place.Garden, Mood.Evening, 1.5f, Pic(TheGrapes, 0, -110, 720).Floating().Wobbles(4, .8f), Friend("mouse", -30, Pose.Sleep, 1, 110), Pic("💤", 230, 330, 160).Comes(.5f)),
        View(Place.Street, Mood.Day, 1.3f, AsOne([Pic(horse, 0, -40, 800), .. new[] { (-190f, -368f), (-88, -376), (62, -338), (155, -344) }.Select((hoof, i) => Pic("👟", hoof.Item1, hoof.Item2, 170).Comes(.2f + i * .3f))]).Bobs(0, 50, 1.5f)),
        View(Place.Snow, Mood.Snow, 1.4f, Pic(IceCream, 130, -80, 760).Floating().Wobbles(3, .2f, .1f).Wobbles(3, .7f, .1f),
            Pic("woolly-hat", 130, 800, 330).Moves(130, 270, 1, .5f), Friend("penguin", -230, Pose.Cheer, 1.1f, -400).Trembles()),
        View(Place.Beach, Mood.Night, 1.4f, Pic(Juice, 160, -90, 740).Floating().Moves(160, -270, .3f, 1.6f).Grows(.45f, .3f, 1.6f), Friend("pip", -200, Pose.Drink, 1.5f, -410, Juice).Feels(Feeling.Yummy)),
    ]);

    public Node V5()
    {
        // The visitors and clay letters have to be stored on the part before Scene is called,
        // because Sitting reads itemsList[i] and letters[i] while the arguments are being built.
        var part = new C1_L20_V5 { colours = colours };
        string[] after = ["<by=🦈>Yum! I like fish!", "<by=mouse>Oh! Now my dress is purple!", "Look! Pip is riding the horse!", "<by=bear>Brr! I like ice cream!", "<by=panda>Slurp! All the juice is for me!"];
        string[][] lines = [.. Words.Select(w => new[]
        {
            "What letter is it?",
            $"It's {(w.Text[0] is 'f' or 'h' or 'i' ? "an" : "a")} {LetterOf(w)}. Write it!",
        })];
        // The part is told both sentences as one line, while Paced gets them apart. Both come from
        // lines, so a change to the wording reaches the two together.
        Tell(part, [.. lines.Select(l => string.Join(" ", l))]);
        part.phrases = [.. lines.Select((l, i) => Paced(i, l))];
        // Who comes in takes a bite.
        part.itemsList =
        [
            Friend("🦈", 760, Pose.Laugh, 1.15f, -330),
            Friend("mouse", 710, Pose.Eat, 1.45f, -400, TheGrapes).Dressed("#7A45C0"),
            Friend("pip", 560, Pose.RideAHorse, 1.35f, -380),
            Friend("bear", 770, Pose.Eat, 1.1f, -400, IceCream, "woolly-hat").Trembles(),
            Friend("panda", 770, Pose.Drink, 1.1f, -400, Juice),
        ];
        part.letters = [.. new[] { "cheers", "waves/right", "runs/right", "stands/right", "cheers" }.Select((does, i) => Later(Clay($"{LetterOf(Words[i])}/{does}/glad", 60, -400, 520).Comes(.1f)))];
        var scene = Scene(part,
            Sitting(0, new(Place.UnderSea), Pic(Fish, 380, 230, 460), Friend("🦈", 660, Pose.Stand, .95f, -420)),
            Sitting(1, new(Place.Garden, Mood.Evening), Pic(TheGrapes, 400, 130, 520), Friend("mouse", 710, Pose.Beg, 1.45f, -400).Feels(Feeling.Hungry), Near("bough", 640, 400, 1100)),
            Sitting(2, new(Place.Farm), AsOne(), Friend("pip", 560, Pose.Think, 1.15f, -400), Furniture("fence", 640, -230, 1.2f)),
            Sitting(3, new(Place.Snow), Pic(IceCream, 420, -90, 560), Friend("bear", 770, Pose.Beg, 1.1f, -400).Feels(Feeling.Hungry)),
            Sitting(4, new(Place.Jungle, Mood.Night), Pic(Juice, 420, -130, 500), Friend("panda", 770, Pose.Beg, 1.1f, -400).Feels(Feeling.Hungry), Near("palm leaves", 720, 360, 900)));
        // One canvas serves the five sittings. It is added once they are in the scene, so it comes
        // after them, and it starts with the colour of F.
        part.mouseDraw = scene.Add(Canvas(colours[0], 16)).Get<MouseDraw>();
        return On(Place.Farm, scene);

        // In the sand, on a board, in the straw, on the ice, and on the moon.
        static Node WrittenIn(int i, Node letter)
        {
            (Color Top, Color Foot)[] grounds = [("#FFEBBB", "#E8C07C"), ("#E8C9A4", "#B98A62"), ("#FFE995", "#E6B64C"), ("#B5DBF8", "#7DB2E2"), ("#FFE995", "#F0B548")];
            // Only indexes 0 to 4 have a ground. The last, the moon, is a plain oval; the other
            // four share one uneven outline and differ in colour.
            var (top, foot) = grounds[i];
            return Group("ground", -545, 12, 740, 780,
                new Paper(),
                i == 4 ? Oval(0, 0, 800, 800, top, foot) : Cut("M -330 -300 C -360 -410 -120 -385 40 -380 C 260 -400 390 -380 370 -190 C 395 20 390 210 340 340 C 180 400 -120 390 -280 375 C -400 330 -380 60 -385 -60 Z", 26, top, foot),
                letter);
        }

        Node Sitting(int i, Backdrop place, Node thing, Node waits, params Node[] around)
        {
            // Instead points at the friend whose place the visitor takes. It must be the very node
            // that goes into the view below, not a second Friend that looks the same.
            var visitor = Later(part.itemsList[i]!.With(new Instead { of = waits }));
            var letter = ToWrite(LetterOf(Words[i]), after[i], thing, visitor);
            // Hooks the clay letter of this word to the end of the writing: the guide's Done gets
            // StepOut together with letters[i].
            letter.Get<LetterGuide>()!.Done.Add(part.StepOut, part.letters[i]);
            // Gathers the outer pieces so that the loop can mirror them together. For G and I, at
            // 1 and 3, the ground goes from x -545 to 545, and the letter goes with it as its
            // child. Only the position changes sign, so no picture is flipped.
            Node[] there = [.. around, thing, waits, WrittenIn(i, letter), visitor, part.letters[i]];
            // It is on one side, and then on the other.
            if (i % 2 == 1) foreach (var piece in there) piece.Position = piece.Position with { X = -piece.Position.X };
            return View(place, 1.15f, 60, 40, there);
        }
    }
}
