/*
 * Spells six three-letter words on a cake: two are shown as examples, four are built from letter
 * cards. V5 puts the examples first in problems and their number in introCount, so that order must
 * hold. Frame draws the cake for a word with a given number of letters in place, taking the hour
 * from HourOf and the figure from OnTheCake. Both panels are made of such frames, prepared in
 * advance.
 */
namespace Kestova.Camps;

// The birthday cake has room for three letters. With each of them somebody on it wakes up a little more, and "sun" brings the morning.
public sealed partial class C3_L24
{
    public Node V5()
    {
        (string Word, string Line)[] shown = [("cat", "c, a, t. Cat!"), ("red", "r, e, d. Red!")];
        (string Word, string Line)[] asked =
        [
            ("fox", "Now you! Build the word fox."),
            ("van", "Build the word van."),
            ("sun", "Build the word sun."),
            ("pig", "And the last word: pig!"),
        ];
        var part = new C3_L24_V5 { introCount = shown.Length };
        part.problems = [.. shown.Concat(asked).Select(w => Ask(w.Line, string.Join(',', w.Word.ToCharArray())))];
        foreach (var question in part.problems[..shown.Length]) question._extraQuestion = "0.6";

        // The number of letters in place goes from 0 to 3. Frame("fox", 2) shows f and o at x -235
        // and 0, and a pale empty field at 235. The (i - 1) * 235 is centred only for words of
        // three letters.
        static Node Frame(string word, int letters) => View(new(Place.Garden, HourOf(word, letters)), 1.35f, 100, 130,
        [
            .. OnTheCake(word, letters),
            Oval(0, -362, 980, 110, "#FFFFFF", "#C9D5EA"),
            Box(0, -215, 780, 300, 70, "#FFDDA8", "#EBA561"),
            AsOne(SideBySide(7, 116).Select((x, i) => Oval(x, -120 - i % 2 * 24, 124, 110, "#FFEAF3", "#FFBFD8"))),
            Box(0, -82, 820, 110, 55, "#FFF6FB", "#FFCFE1"),
            .. word.Select((letter, i) => AsOne(
                Oval((i - 1) * 235, -250, 200, 176, i < letters ? "#FFFFFF" : "#FFFFFF66", i < letters ? "#FFE3EE" : "#FFFFFF44"),
                i < letters ? Text($"{letter}", 140, (i - 1) * 235, -242, 200, 190, weight: 800) : null)),
        ]);
        part.introItems = [.. shown.Select(w => Group(w.Word, 0, 0, World.Width, World.Height,
            Enumerable.Range(0, w.Word.Length + 1).Select(i => i == 0 ? Frame(w.Word, i) : Later(Frame(w.Word, i)))))];
        foreach (var word in part.introItems[1..]) word.Hide();
        part.introPanel = new Node("shown") { With = { part.introItems } }.Fill();
        // Twelve frames, four words with 0, 1 and 2 letters in place, and a last one for the
        // finished pig. The other finished words have no turn of their own: each lies over the
        // next word's empty frame and leaves. The 3 there is the word length.
        part.quizPanel = Later(new Node("asked")
        {
            With =
            {
                // What is finished is still seen for a moment before the next word begins.
                asked.SelectMany((w, n) => Enumerable.Range(0, w.Word.Length).Select(i => i > 0 || n == 0
                    ? Frame(w.Word, i)
                    : Group(w.Word, 0, 0, World.Width, World.Height, Frame(w.Word, 0), Frame(asked[n - 1].Word, 3).Leaves(1.5f)))),
                Frame(asked[^1].Word, 3),
            },
        }.Fill());

        // They hang on balloons beside the cake.
        Vector2[] places = [new(-790, 190), new(-570, 60), new(-790, -130), new(570, 60), new(790, 190), new(790, -130)];
        Color[] colours = ["#FF8FA3", "#FFD35C", "#7CCBF5", "#9BDD84", "#C9A0F2"];
        char[] letters = [.. shown.Concat(asked).SelectMany(w => w.Word).Distinct().Order()];
        part.letterList = [.. letters.Select(l => new Card { _identifier = $"{l}" })];
        // Runs over the same sorted letters as letterList, so an index means the same letter in
        // both. There are 16 letters but 6 places, so places repeat: a, i and t start at the
        // first. A letter of two words, like the a in cat and van, has one card.
        part.letterTransList = [.. letters.Select((l, i) =>
        {
            var card = CardNode($"{l}", 190, 214, places[i % places.Length].X, places[i % places.Length].Y);
            card["face"]["text"].Get<Label>()!.FontSize = 116;
            var balloon = card.Get<Shape>()!;
            (balloon.Color, balloon.Bottom, balloon.Radius) = (colours[i % 5], colours[i % 5].Darker(.14f), 95);
            card.Add(Cord(Color.White, 6, new(0, -107), new(8, -150), new(-6, -200)));
            card.Add(Oval(-48, 62, 30, 40, "#FFFFFFA8"));
            return card;
        })];
        return On(Place.Garden, Scene(part, [part.introPanel, part.quizPanel, FewAtOnce.Of(part.letterTransList, atOnce: places.Length), .. part.letterTransList]));
    }

    /// <summary>
    /// The first matching arm wins, so ("sun", 3) must stand before ("sun", &gt; 0): sun gives
    /// Night at 0 letters, Evening at 1 and 2, Day at 3. Pig comes after it and stays in daylight.
    /// </summary>
    static Mood HourOf(string word, int letters) => (word, letters) switch
    {
        ("pig", _) or ("sun", 3) => Mood.Day,
        ("sun", > 0) => Mood.Evening,
        _ => Mood.Night,
    };

    /// <summary>
    /// The letter count indexes arrays of four, so outside 0 to 3 it throws. The last arm draws the
    /// pig for any word not named above it, so a new word needs an arm of its own.
    /// </summary>
    static IEnumerable<Node> OnTheCake(string word, int letters)
    {
        const float top = -50;
        Pose wakes = new[] { Pose.Sleep, Pose.Lie, Pose.Sit, Pose.Cheer }[letters];
        Sprite[] red = ["🎈", "🍎", "🍓", "red bird"];
        // The van comes nearer: from x 360, y 45, size 230 with no letter to x 0, y 210, size 650
        // with three.
        return word switch
        {
            "cat" => [Friend("🐈", 0, wakes, 1.4f, top).Floating()],
            "red" => red.Take(letters + 1).Select((thing, i) => Pic(thing, i * 200 - 300, 65, 220)),
            // He was in the box all the time.
            "fox" =>
            [
                Friend("fox", 0, letters < 3 ? Pose.Stand : Pose.Cheer, .8f, new[] { -230, -130, -50, 30 }[letters]).Floating(),
                Box(0, 30, 460, 190, 18, "#F4586C", "#C93A58"), Box(0, 30, 60, 190, 0, "#FFD76A", "#F2A52E"), Box(0, 120, 500, 50, 14, "#FF7C8C", "#E0506A"),
            ],
            "van" => [Pic("🚐", 360 - letters * 120, top + 95 + letters * 55, 230 + letters * 140)],
            "sun" => [Pic("🌞", 0, letters * 85, 500)],
            _ => [Friend("🐖", 0, wakes, .9f + letters * .1f, top).Floating()],
        };
    }
}
