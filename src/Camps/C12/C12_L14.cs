/*
 * Describes one lesson about agreeing and disagreeing: the overridden properties give its cover,
 * places, hosts, words, phrases and tale, and Paint makes its own pictures. The two halves meet in
 * the string constants. Paint registers a drawing under a constant, and Words names the same
 * constant to show it, so a drawing has to be registered before its word is pictured.
 */
namespace Kestova.Camps;

/// <summary>Cats or dogs? Two teams argue until it is evening. Then Mouse opens a box, and there is Hugo.</summary>
public sealed partial class C12_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I see it differently", "💬");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Kitchen,
        Place.Party,
        Place.SchoolYard,
        Place.Classroom,
        Place.Snow,
        Place.Theatre,
        Place.Park,
        Place.Theatre,
    ];

    public override string[] Hosts => ["owl", "fox", "mei", "rabbit", "mouse", "pip", "jun", "bear", "mouse"];

    /// <summary>
    /// The second argument is a picture's key, and it leads to a drawing only if Paint registers
    /// that same constant. It does so for all seven.
    /// </summary>
    public override Word[] Words =>
    [
        new("agree", Agree),
        new("disagree", Disagree),
        new("argue", Argue),
        new("prefer", Prefer),
        new("fair", Fair),
        new("against", Against),
        new("change your mind", Change),
    ];

    public override Phrase[] Phrases => [("I think that cats are better than dogs.", "🐈"), ("I don't agree, because dogs can help people.", "🐕"), ("You're right about that.", "👍")];

    public override Phrase[] Tale => ["Cats or dogs?", "The class argues for an hour and changes its mind twice.", "Then a hamster wins."];

    const string Hugo = "Hugo the hamster";

    /// <summary>
    /// Constants have their values at compile time, so Paint doesn't depend on any static field
    /// being set first. The first seven belong to Words; the five after Change are painted too, but
    /// teach no word.
    /// </summary>
    const string Agree = "two friends and one thumb",
        Disagree = "rabbit disagrees",
        Argue = "two pull at one scarf",
        Prefer = "mouse takes the small cup",
        Fair = "two equal halves",
        Against = "bear says stop",
        Change = "panda changes his mind",
        Full = "Hugo with full cheeks",
        Homework = "eaten homework",
        TwoPieces = "both pieces",
        CutCake = "cake in two parts",
        Knife = "cake knife";

    /// <summary>
    /// The runtime calls this once, ahead of the assembly's other code. For that it must stay
    /// static, void and without parameters.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Agree, () =>
        [
            Friend("pip", -150, Pose.Cheer, .9f, -270).Feels(Feeling.Happy),
            Friend("mei", 150, Pose.Cheer, .85f, -270).Feels(Feeling.Happy),
            Pic("👍", 0, -130, 300),
        ]);
        Sprite.Paint(Disagree, () => [Friend("rabbit", -60, Pose.Stand, 1.05f, -290).Feels(Feeling.Friendly), Pic("👎", 180, 30, 230)]);
        Sprite.Paint(Argue, () => [Quarrel("fox", "rabbit", "🧣", 0, .72f).At(0, 150)]);
        Sprite.Paint(Prefer, () =>
        [
            Friend("mouse", -130, Pose.Hold, 1.15f, -280, holds: "🥤").Feels(Feeling.Happy),
            Pic("🥤", 170, -60, 400),
        ]);
        Sprite.Paint(Fair, () =>
        [
            Oval(0, -150, 590, 140, Color.White, "#DCE5F0"),
            Pic("🍰", -140, 0, 270),
            Pic("🍰", 140, 0, 270),
            Text("=", 190, 0, 200, 200, color: Color.Green, weight: 800),
        ]);
        Sprite.Paint(Against, () => [Friend("bear", -70, Pose.Stand, 1, -290).Feels(Feeling.Angry), Pic("✋", 170, 20, 300)]);
        Sprite.Paint(Change, () =>
        [
            Friend("panda", -110, Pose.Think, .95f, -290),
            Pic("🐶", 190, 170, 210), Pic("❌", 190, 170, 170),
            Pic("🐹", 190, -110, 260),
        ]);
        Sprite.Paint(Homework, 512, canvas => Drawn.Bitten(canvas, "📄", (120, 130, 60), (190, 60, 60), (400, 190, 70), (400, 300, 50), (180, 450, 60)));
        Sprite.Paint(TwoPieces, () => [Pic("🍰", -150, 0, 330), Pic("🍰", 150, 0, 330)]);
        // The path is a strip over the full height of 512, 32 wide at the top (306 to 338) and 16
        // at the bottom (314 to 330).
        Sprite.Paint(CutCake, 512, canvas => Drawn.Torn(canvas, "🎂", "M 306 0 H 338 L 330 512 H 314 Z"));
        Sprite.Paint(Knife, () => [Scenic.Cut("M -60 -40 L 200 -250 Q 260 -170 150 -90 L 0 30 Z", 14, "#E9EEF7", "#AEB9CC"), Scenic.Box(-110, -60, 260, 70, 35, "#8A62C8", "#5E3F96").Turned(40)]);
        // They fill their pictures.
        Sprite.Paint(Hugo, () => [Pic("hamster sits", 0, 110, 930)]);
        // Same place and size as Hugo, so one picture can take the other's place without a jump.
        Sprite.Paint(Full, () => [Pic("full hamster sits", 0, 110, 930)]);
    }
}
