/*
 * Holds what the animal letters lesson is made of: its title, places, words and phrases, a table
 * of letters, and the painted blocks and biscuits that its scenes ask for by name. The module
 * initializer registers those sprites when the module loads, before a scene can use them. Block
 * and Standing then turn a letter into a node, and V8 and the picture at its end build on them. V8
 * is a quiz of ten pages, followed by tea with the letters T, E and A.
 */
namespace Kestova.Camps;

/// <summary>Zarir calls letters from his tree, and the animals come.</summary>
public sealed partial class C2_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Animal letters", "🐻");

    public override Place[] Places => [Place.Forest, Place.River, Place.Jungle, Place.Party, Place.Forest, Place.Forest, Place.Forest, Place.Zoo];

    public override string[] Hosts => ["zarir", "pip"];

    const string Whale = "🐳";

    public override Word[] Words =>
    [
        new("ant", "ant stands"),
        new("bear", Doing("bear", Pose.Eyes)),
        new("elephant", "elephant stands"),
        new("goat", "goat eats"),
        new("tiger", Doing("🐯", Pose.Shout)),
        new("whale", Whale),
    ];

    public override Phrase[] Phrases => ["B is for bear.", ("What letter is it?", "❓"), ("It's a G.", "blackboard G"), "It's a tiger!"];

    /// <summary>
    /// The names are those in Words. C and Z have blocks but no animal, so a loop over blocks can't
    /// count on finding its letter here.
    /// </summary>
    static readonly (string Letter, string Name, Sprite Picture, string Clue)[] animals =
    [
        ("A", "ant", "🐜", "So small!"),
        ("B", "bear", "🐻", "All brown!"),
        ("E", "elephant", "🐘", "What a long nose!"),
        ("G", "goat", "🐐", "Two long horns!"),
        ("T", "tiger", "🐯", "Orange and black!"),
        ("W", "whale", Whale, "Splash! It can swim!"),
    ];

    // The goat makes a C of a G, and it stays green.
    static readonly (string Letter, Color Paint)[] blocks =
        [("A", "#FF5A6E"), ("B", "#FF9A3D"), ("C", "#46C768"), ("E", "#FFC93C"), ("G", "#46C768"), ("T", "#3D9BFF"), ("W", "#A06BE0"), ("Z", "#A06BE0")];

    /// <summary>
    /// Has to stay static, non-generic and without parameters, as the runtime calls it itself.
    /// Block looks sprites up by the same "block X" name, so a letter has to be in blocks before a
    /// scene can use it.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheLetters()
    {
        foreach (var (letter, paint) in blocks) Sprite.Paint($"block {letter}", 768, canvas =>
        {
            using var font = new SKFont(SKTypeface.FromFile(Assets.Module("@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf")), letter == "W" ? 780 : 960);
            using var strokes = font.GetTextPath(letter);
            using var form = strokes.Simplify();
            // Centres the letter on 355, not on 384, the middle of the canvas, since the wooden
            // side reaches 60 to the right and 48 down. Taking off the middle of the bounds
            // removes the shape's own offset first.
            canvas.Translate(355 - form.Bounds.MidX, 355 - form.Bounds.MidY);
            // As thick as a toy of wood.
            using var side = new SKPaint { IsAntialias = true, Color = paint.Darker(.32f) };
            const int deep = 30;
            // Starts at the back, 60 right and 48 down, and comes forward in 30 steps of 2 and
            // 1.6. That ends where it began, so the front face is painted last, over the sides.
            canvas.Translate(deep * 2, deep * 1.6f);
            for (var i = 0; i < deep; i++)
            {
                canvas.DrawPath(form, side);
                canvas.Translate(-2, -1.6f);
            }
            Clay.Fill(canvas, form, paint.Lighter(.16f), paint.Darker(.04f), isWood: false);
        });
        foreach (var (name, dough) in new (string, Color)[] { ("biscuit", "#E9B574"), ("iced biscuit", "#FFC4D2") }) Sprite.Paint(name, 256, canvas =>
        {
            using var outline = new SKPathBuilder();
            // Fourteen circles of radius 26 on a ring of 92 reach 118 from the middle, so from 10
            // to 246 on a canvas of 256. Neighbours are about 41 apart and overlap; the circle of
            // 100 fills the inside, and Simplify joins them all into one scalloped outline.
            for (var i = 0; i < 14; i++) outline.AddCircle(128 + 92 * MathF.Cos(i * MathF.Tau / 14), 128 + 92 * MathF.Sin(i * MathF.Tau / 14), 26);
            outline.AddCircle(128, 128, 100);
            using var form = outline.Detach().Simplify();
            Clay.Fill(canvas, form, dough.Lighter(.2f), dough.Darker(.06f), isWood: false);
        });
    }

    static Node Block(string letter, float x, float y, float size) => Pic($"block {letter}", x, y, size).Floating();

    /// <summary>
    /// The foot is where the letter stands, not the picture's edge: the centre goes .4 of the size
    /// above it, which leaves the picture's lower edge .1 below. At foot -360 and size 800 that is
    /// -40 and -440.
    /// </summary>
    static Node Standing(string letter, float x, float foot, float size) => Block(letter, x, foot + size * .4f, size);

    // Zarir calls once more, and everybody brings a letter along.
    public Node V8()
    {
        // Whoever is meant grows only when found.
        static Node Who(string name, string who, float x, float size, params IReadOnlyList<IPiece?> then) =>
            Spot(name, x, NearFeet + 250, 400, 520, who == Whale ? InAPuddle(x, Math.Min(size, 1.05f)) : Friend(who, x, Pose.Stand, Math.Min(size, 1.05f), NearFeet), then.Count > 0 ? then : [Friend(who, x, Pose.Cheer, size, NearFeet)]);
        // The order makes the depth: the far oval, then the whale, 45 lower than other friends,
        // then a flatter oval in front of it.
        static Node InAPuddle(float x, float size) => AsOne(
            Oval(x, NearFeet + 30, 460 * size, 110, "#8AD4F8", "#4A9FE0"),
            Friend(Whale, x, Pose.Stand, size, NearFeet - 45),
            Oval(x, NearFeet + 12, 400 * size, 70, "#8AD4F8D0", "#4A9FE0E0"));
        static Node Guest(string who, float x, Pose pose, float size, float y = NearFeet) => Friend(who, x, pose, size, y);
        // One node, used twice: the page shows it, and the Instead in the elephant's answer names
        // it as the thing that the larger bus replaces. A second Pic in either place would break
        // that link.
        var bus = Pic("🚌", -580, -190, 480);
        // The name in each question has to be that of a Spot on its own page. The goat's page
        // writes out its type because Or is called on it, which a bare new(...) doesn't allow.
        // TeaTime is the picture for the end.
        return WithCounter(AskOnPages(Place.Zoo, "zarir",
            new("He's brown, and his letter is B.", "bear", Close(Place.Zoo, Who("ant", "🐜", -500, .9f),
                Who("bear", "bear", 30, 1.25f, Friend("bear", 30, Pose.Hold, 1.35f, NearFeet, "block B").Bobs(0, 50, .3f)), Who("tiger", "🐯", 590, 1.05f))),
            new("It's black, and it has six legs.", "ant", Close(Place.Garden, Mood.Day, 200, Who("goat", "🐐", -480, 1),
                // She is stronger than she looks.
                Spot("ant", 60, NearFeet + 200, 460, 420, Figure("🐜", 60, NearFeet + 200, 400), Guest("🐘", 60, Pose.Cheer, .9f, -80), Guest("🐜", 60, Pose.Cheer, 1.15f)), Who("bear", "bear", 620, 1.05f))),
            new QuestionPage("G! Who likes to eat letters?", "goat", Close(Place.Hills, Mood.Day, -200, Standing("G", -360, -370, 640),
                Who("goat", "🐐", 130, 1.3f, Guest("🐐", 60, Pose.Eat, 1.4f)), Who("tiger", "🐯", 620, 1.05f))).Or(Who("ant", "🐜", 0, 1)),
            new("Big ears, big feet, a long nose!", "elephant", Close(Place.Kitchen, Who("goat", "🐐", -500, 1),
                Who("elephant", "🐘", 60, 1.5f, Guest("🐘", 60, Pose.Cheer, 1.6f).Bobs(0, 60, .2f).Bobs(0, 60, .9f),
                    Pic("🍎", -290, -330, 170).Bobs(0, 130, .2f).Bobs(0, 130, .9f), Pic("🧁", 440, -320, 190).Bobs(0, 110, .3f).Bobs(0, 110, 1)), Who("ant", "🐜", 680, .85f))),
            new("Splash! It's big and blue. Who is it?", "whale", Close(Place.Street, Mood.Day, 200, Who("bear", "bear", -500, 1.05f),
                Who("whale", Whale, 80, 1.4f, Guest(Whale, 80, Pose.Cheer, 1.5f), Pic("💦", -210, 120, 300).Comes(.1f), Pic("💦", 390, 120, 300).Mirrored().Comes(.2f)), Who("goat", "🐐", 690, .95f))),
            new("T is for …?", "tiger", Close(Place.Forest, Mood.Evening, Who("whale", Whale, -490, 1),
                Who("tiger", "🐯", 60, 1.2f, Block("T", 60, -140, 560), Guest("🐯", 60, Pose.Sit, .95f, 10)), Who("elephant", "🐘", 640, 1.05f))),
            new("W! Who lives in the sea?", "whale", Close(Place.Farm, Mood.Evening, Who("tiger", "🐯", -500, 1.05f),
                Who("whale", Whale, 60, 1.4f, Block("W", 60, 320, 350), Guest(Whale, 60, Pose.Cheer, 1.3f)), Who("ant", "🐜", 640, .9f))),
            new("A is for …?", "ant", Close(Place.Meadow, Mood.Evening, -100, Who("elephant", "🐘", -480, 1.1f),
                Who("ant", "🐜", 90, 1.2f, Block("A", 90, -190, 480), Guest("🐜", 90, Pose.Cheer, 1, 60)), Who("goat", "🐐", 660, 1))),
            new("E! Who wants to go by bus?", "elephant", Close(Place.Street, Mood.Night, bus, Who("goat", "🐐", 390, 1),
                Spot("elephant", -20, NearFeet + 250, 400, 520, Guest("🐘", -20, Pose.Stand, 1.05f),
                    new Instead { of = bus }, Guest("🐘", 30, Pose.Push, 1.6f).AtIt(), Pic("🚌", -420, -130, 640).Wobbles(5, .2f).Wobbles(5, 1)), Who("bear", "bear", 770, 1))),
            new("It's orange and black. Roar!", "tiger", Close(Place.Jungle, Mood.Night, Who("goat", "🐐", -500, 1),
                Who("tiger", "🐯", 60, 1.25f, Guest("🐯", 60, Pose.Shout, 1.4f), Guest("zarir", 470, Pose.Fall, 1)), Who("whale", Whale, 720, .9f)))), TeaTime())
            .Ends("zarir", "T, E, A! Tea for all my friends! No, Goat!");
    }

    // Some letters make a word, while they last.
    static Node TeaTime() => View(Place.Party, Mood.Evening, 1.4f, 0, 40,
        new Confetti(),
        Table(0, -410, 1300, 270),
        Standing("T", -330, -150, 600), Standing("E", 20, -150, 600), Standing("A", 390, -150, 600).Trembles(1.6f).Trembles(2.6f),
        Friend("🐜", 20, Pose.Cheer, .5f, 290),
        Friend("zarir", -740, Pose.Hold, 1.1f, -400, "🫖"),
        Friend("🐐", 1250, Pose.Run, 1.5f, -400).Moves(700, -400, .4f, .7f).Does(Pose.Eat, 1.2f));
}
