/*
 * Builds the word-baking scene V5: two words are spelled as examples, then four are built by the
 * player. Frame draws one state of a word, from its number of finished letters; HourOf picks the
 * light for it and Baked the picture behind the table. V5 makes all states beforehand and gives
 * them to the part, together with the questions and the letter cards. The order of the words
 * matters, because Baked keeps earlier pictures in the scenes of later words.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Owl bakes words all night long. With each letter its picture wakes up a little more, and "sun" brings the morning.
public sealed partial class C3_L24
{
    /// <summary>
    /// Questions, frames and cards all come from the two word lists, so a new word needs an entry
    /// there, a case in Baked and three letters.
    /// </summary>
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
        // The shown words come first, so introCount, here 2, is also the index of the first asked
        // question. The answer is the word split by commas: "fox" becomes "f,o,x".
        part.problems = [.. shown.Concat(asked).Select(w => Ask(w.Line, string.Join(',', w.Word.ToCharArray())))];
        foreach (var question in part.problems[..shown.Length]) question._extraQuestion = "0.6";

        // Plates stand at x -180, 40 and 260, and those with an index below letters carry a
        // biscuit with its letter. The plank comes after Baked so that it covers the feet of
        // whoever stands behind it. Baked's coordinates are scaled and shifted here, so they can't
        // be compared directly with those of the plates.
        static Node Frame(string word, int letters) => View(new(Place.Garden, HourOf(word, letters)), 1.35f, 100, 130,
        [
            AsOne(Baked(word, letters)).Sized(1.2f).At(-230, -85),
            Plank(0, -325, 2000, 620),
            .. word.Select((letter, i) => AsOne(
                Pic("plate", -180 + i * 220, -110, 205).Floating(),
                i < letters ? Oval(-180 + i * 220, -108, 124, 108, "#FBDDA9", "#E5A662") : null,
                i < letters ? Text($"{letter}", 100, -180 + i * 220, -102, 170, 170, weight: 800) : null)),
        ]);
        // Three letters need four frames, 0 to 3, of which the empty one starts visible.
        part.introItems = [.. shown.Select(w => Group(w.Word, 0, 0, World.Width, World.Height,
            Enumerable.Range(0, w.Word.Length + 1).Select(i => i == 0 ? Frame(w.Word, i) : Later(Frame(w.Word, i)))))];
        foreach (var word in part.introItems[1..]) word.Hide();
        part.introPanel = new Node("shown") { With = { part.introItems } }.Fill();
        // One flat list, unlike the intro: three frames for each of the four words and a last one
        // for the finished pig, 13 in all. Frame i of word n is child n * 3 + i. The first frame
        // of a later word also holds the finished word before it, which leaves again.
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

        const int atOnce = 6;
        // The six words give 16 different letters, sorted. letterList and letterTransList are both
        // made from this array, so card and node share an index.
        char[] letters = [.. shown.Concat(asked).SelectMany(w => w.Word).Distinct().Order()];
        part.letterList = [.. letters.Select(l => new Card { _identifier = $"{l}" })];
        part.letterTransList = [.. letters.Select((l, i) =>
        {
            // Six places from -480 to 560, centred on 40 like the plates. Letters whose indexes
            // differ by six get the same place, which is why FewAtOnce gets the cards too.
            var card = CardNode($"{l}", 186, 150, 40 + (i % atOnce - (atOnce - 1) / 2f) * 208, -288);
            card["face"]["text"].Get<Label>()!.FontSize = 108;
            var biscuit = card.Get<Shape>()!;
            (biscuit.Color, biscuit.Bottom, biscuit.Radius) = ("#FBDDA9", "#E5A662", 74);
            return card;
        })];
        return On(Place.Garden, Scene(part, [part.introPanel, part.quizPanel, FewAtOnce.Of(part.letterTransList, atOnce: atOnce), .. part.letterTransList]));
    }

    /// <summary>
    /// Only sun changes its light: night at 0 letters, evening at 1 and 2, day at 3. The arm with 3
    /// must stay above the one with &gt; 0, which would match it as well.
    /// </summary>
    static Mood HourOf(string word, int letters) => (word, letters) switch
    {
        ("pig", _) or ("sun", 3) => Mood.Day,
        ("sun", > 0) => Mood.Evening,
        _ => Mood.Night,
    };

    // Behind the table, whose edge is at 50. Whoever is finished stays.
    static IEnumerable<Node?> Baked(string word, int letters)
    {
        // Letters must be 0 to 3, since the arrays below have four entries. What is yielded later
        // lies in front.
        const float x = 210;
        Sprite[] red = ["🎈", "🍎", "🍓", "red bird"];
        Node Fox(float y, Pose pose) => Friend("fox", x, pose, .62f, y).Floating();
        // While its word is built the sun climbs from 40 to 310 by 90 a letter; for pig it is
        // small and stays high on the left.
        if (word is "sun" or "pig") yield return Pic("🌞", word == "pig" ? -250 : x, word == "pig" ? 400 : 40 + letters * 90, word == "pig" ? 210 : 400).Floating();
        if (word is "sun" or "pig") yield return Pic("🚐", 650, 150, 330).Floating();
        if (word is "van" or "sun" or "pig") yield return Friend("fox", word == "van" ? -330 : 540, Pose.Wave, .55f, 30).Floating();
        switch (word)
        {
            case "cat":
                yield return Friend("🐈", x, new[] { Pose.Sleep, Pose.Lie, Pose.Sit, Pose.Cheer }[letters], 1.15f, 50).Floating();
                break;
            case "red":
                // One thing more than there are letters, so a balloon is there from the start and
                // all four are there at the end.
                foreach (var (i, thing) in red.Take(letters + 1).Index()) yield return Pic(thing, -150 + i * 240, 230 + i % 2 * 60, 240).Floating();
                break;
            // He was in the box all the time.
            case "fox":
                // Fox rises from 30 to 115 behind the box, whose three pieces are yielded after
                // him and so hide his lower half.
                yield return Fox(new[] { 30, 70, 105, 115 }[letters], letters < 3 ? Pose.Stand : Pose.Cheer);
                yield return Box(x, 110, 380, 190, 18, "#F4586C", "#C93A58");
                yield return Box(x, 110, 56, 190, 0, "#FFD76A", "#F2A52E");
                yield return Box(x, 200, 420, 46, 14, "#FF7C8C", "#E0506A");
                break;
            case "van":
                // The van drives nearer: from x 700 and size 150 to x 220 and size 510.
                yield return Pic("🚐", 700 - letters * 160, 190 + letters * 12, 150 + letters * 120).Floating();
                break;
            case "pig":
                yield return Friend("🐖", 300 - letters * 30, new[] { Pose.Sleep, Pose.Lie, Pose.Sit, Pose.Cheer }[letters], .6f + letters * .07f, 50).Floating();
                break;
        }
    }
}
