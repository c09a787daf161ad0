/*
 * Defines the lesson on K, L, M, N and O: its words, phrases, places and hosts, the small drawing
 * helpers its scenes share, and the soup scene V7. V7 takes a ready tap-and-drop scene and
 * rebuilds it: it reorders the problems, turns the cards into tins on a shelf, and swaps the box
 * for a pot. What is in the pot then follows the number of answers, and Fox's pose follows the
 * question.
 */
namespace Kestova.Camps;

/// <summary>K, L, M, N, O: the wind takes Pip's kite, and it lands on the nose of a sleeping cow.</summary>
public sealed partial class C1_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("K, L, M, N, O", "🪁");

    /// <summary>
    /// Places and Hosts run side by side, eight entries each. The seventh pair, the kitchen and
    /// Fox, fits V7, and the eighth, the hills and Pip, fits V8, so insert or move entries in both.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.Sea,
        Place.Beach,
        Place.Farm,
        Place.Farm,
        Place.Farm,
        Place.Kitchen,
        Place.Hills,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "pip", "fox", "fox", "pip"];

    /// <summary>
    /// Words and scenes draw from these, but V8 also writes "glass of milk" out where somebody
    /// holds one, so a new milk picture has to be changed there as well.
    /// </summary>
    const string Kite = "🪁", Light = "💡", Milk = "glass of milk", Orange = "🍊";

    /// <summary>
    /// The first letters run K, L, M, N, O. V7 looks its problems up by these texts, so a renamed
    /// word has to be renamed in its recipe too.
    /// </summary>
    public override Word[] Words =>
    [
        new("kite", Kite, "<by=pip>There is my kite!", "It has a tail, and it flies. K, k!"),
        new("light", Light, "Click! Now we can see.", "It's so dark! L, l, l!"),
        new("milk", Milk, "Slurp! Thank you, Cow!", "Cow gives it to us. M, m!"),
        new("nose", ShowsHerNose, "<by=bear>Moo! That's my nose!", "It's wet, and it sniffs. N, n!"),
        new("orange", Orange, "<by=pip>Fox, don't eat it now!", "It's round. O, o, o!"),
    ];

    const string ShowsHerNose = "Cow shows her nose";

    /// <summary>
    /// A module initializer runs before other code of the module is used, so the picture has its
    /// name by the time Words asks for it. The pieces have to stay within 250 of the middle: the
    /// puff at -185, 120 wide, reaches -245.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintHerNose() => Sprite.Paint(ShowsHerNose, 768, () => Group("", 0, 0, 500, 500,
        Pic("🐮", 20, 20, 440),
        Pic("💧", -30, -90, 70),
        Pic("💨", -185, -95, 120)));

    public override Phrase[] Phrases => [("Is this an M?", "blackboard M"), ("Yes, it is.", "👍"), "K is for kite.", ("I see an N.", "blackboard N")];

    /// <summary>
    /// "kite" gives "K", whatever the culture of the device. An empty text would throw at the
    /// range.
    /// </summary>
    static string Letter(Word word) => word.Text[..1].ToUpperInvariant();

    /// <summary>
    /// The order of arguments differs from Friend's, where y comes last. Both are floats, so a
    /// mix-up still compiles.
    /// </summary>
    static Node Cow(float x, float y, float size, Pose pose = Pose.Stand) => Friend("🐮", x, pose, size, y);

    /// <summary>Whatever the wind brings lands there.</summary>
    static Node OnHerNose(Node cow, Sprite thing, float size = .5f) => cow.Behind(Pic(thing, 0, 0, 0), .14f, size);

    /// <summary>
    /// The fences are 800 wide and 790 apart, so neighbours overlap by 10 and no gap shows.
    /// </summary>
    static Node Rail(float y) => AsOne(SideBySide(3, 790).Select(x => Near("fence", x, y, 800)));

    // Fox cooks, and each word makes another soup of it.
    public Node V7()
    {
        // Middle and rim of the pot. Soups, pot and drop points are all placed from these two.
        const float x = -250, rim = -60;
        var scene = TapAndSee([.. Words.Select(w => w with { Question = $"{FindTheWord(w.Text)}." }), new("egg", "🥚")], Then.FallsIn);
        var part = scene.Get<CardOneTapDrop>()!;
        // As the soups follow. Nobody asks for the egg, so the last word isn't the only one left.
        string[] recipe = ["light", "orange", "milk", "kite", "nose"];
        // First throws if a recipe word has no problem. The order must match the soups below:
        // "light" comes first, so soup 1 holds the light.
        part.problems = [.. recipe.Select(word => part.problems.First(q => q._answer == word))];
        foreach (var (i, card) in part.cardTransList.Index())
        {
            // Two columns, three rows: card 3 lands at 760, 70. The planks lie 92 below the rows,
            // so move both together.
            card.Position = new(375 + i % 2 * 385, 290 - i / 2 * 220);
            card.Zoom = .9f;
            card["face"]["balloon"].Destroy();
            // Index 0 puts the tin behind the word, which stays readable on its label.
            card["face"].Add(Tin(Strong[i % Strong.Length]), 0);
            (card["face"]["text"].Size, card["face"]["text"].Get<Label>()!.FontSize) = (new(-20, 60), 84);
        }
        (part._dropStart!.Position, part._dropEnd!.Position) = (new(x, 330), new(x, rim));
        // The box loses its own picture and keeps only a node named "anim", as the pot is drawn in
        // the scene.
        part.box!.DestroyChildren();
        part.box.Position = new(x, rim);
        part.box.Add(Named("anim", Lens.Of(1.5f, 60)));
        scene["fox"].Destroy();
        // Added at index 0, behind cards and falling things. The pot's front follows the soups, so
        // whatever floats in them dips behind it.
        scene.Add(AsOne(
        [
            .. SideBySide(3, 220).Select(y => Plank(565, 70 + y - 92, 800, 30)),
            Friend("🐁", 800, Pose.Sit, .7f, -480),
            WithEachQuestion(
                Cook(Pose.Cook, Feeling.Happy),
                Cook(Pose.Stand, Feeling.Surprised),
                Cook(Pose.Clap, Feeling.Yummy),
                Cook(Pose.Stand, Feeling.Content),
                Cook(Pose.Ears, Feeling.Laughs)),
            Soup(x, rim, "#8FD468", 0),
            Soup(x, rim, "#FFE05C", 1, Pic("soft light", x, rim + 80, 900), Pic(Light, x - 190, rim + 90, 280).Turned(-14)),
            Soup(x, rim, "#FF9F3D", 2, Pic(Orange, x + 10, rim + 40, 230)),
            Soup(x, rim, "#FFF3DE", 3, Friend("🐈", x + 230, Pose.Laugh, .9f, rim - 90)),
            Soup(x, rim, "#FFF3DE", 4, Pic(Kite, x - 110, rim + 250, 360).Wobbles(9, .3f)),
            Soup(x, rim, "#FFF3DE", 5, Cow(x - 30, rim - 310, 1.25f).Feels(Feeling.Yummy), Pic(Orange, x - 40, rim + 410, 150)),
            Cut("M -400 0 Q 0 110 400 0 Q 400 330 260 440 H -260 Q -400 330 -400 0 Z", 0, "#E8576A", "#9E2F4C").At(x, rim),
            Stroke("M -400 0 Q 0 110 400 0", 34, "#FF9DA8", "#D8475E").At(x, rim),
        ]), 0);
        return scene;

        static Node Cook(Pose pose, Feeling feels) => Friend("fox", -700, pose, 1.25f, -440).FacingRight().Feels(feels);
    }

    /// <summary>
    /// The number is how many answers have been given: 0 is the plain soup before the first, 5
    /// comes after the last. Extra pieces use scene coordinates, not the soup's, so callers add x
    /// and rim themselves.
    /// </summary>
    static Node Soup(float x, float y, Color colour, int Words, params IEnumerable<IPiece?> with) =>
        AsOne([new WithAnswer { Answer = Words }, Oval(x, y, 800, 120, colour.Lighter(.2f), colour), .. with]);

    static Node Tin(Color colour) => AsOne(
        Box(0, 10, 372, 180, 26, colour.Lighter(.15f), colour.Darker(.12f)),
        Box(0, 98, 384, 24, 12, "#F4F4F8", "#B9BFD0"),
        Box(0, 0, 340, 112, 18, "#FFFBEF"));
}
