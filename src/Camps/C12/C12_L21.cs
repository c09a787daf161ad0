/*
 * Describes a lesson about making a film and paints the pictures it needs. The overrides give its
 * cover, places, hosts, words, phrases and tale. Words names its pictures by the same string
 * constants under which Paint hands them to Sprite.Paint, so a constant is the only link between a
 * word and its drawing. Tiger, Stripe and Screen are building blocks for those drawings.
 */
namespace Kestova.Camps;

/// <summary>The cat is a dangerous tiger, but she sleeps in every scene. A new title saves the film, and she wins a prize for it.</summary>
public sealed partial class C12_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Lights, camera, action!", "🎬");

    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Theatre,
        Place.Street,
        Place.Bedroom,
        Place.Garden,
        Place.Jungle,
        Place.Street,
        Place.Party,
        Place.Theatre,
    ];

    /// <summary>
    /// Nine names, as many as Places has entries; look at both lists when one gets longer or
    /// shorter.
    /// </summary>
    public override string[] Hosts => ["owl", "fox", "rabbit", "bear", "owl", "jun", "pip", "panda", "mei"];

    /// <summary>
    /// These two are emoji and have no entry in Paint, unlike the names declared further down.
    /// </summary>
    const string FilmCamera = "🎥", TheScript = "📃";

    public override Word[] Words =>
    [
        new("director", Director),
        new("film camera", FilmCamera),
        new("scene", SceneOf),
        new("script", TheScript),
        new("role", Role),
        new("stunt", Stunt),
        new("ending", Ending),
        new("yet", Yet),
    ];

    /// <summary>
    /// The second string of the last entry is the word "director" as spelled in Words, not the
    /// sprite name held by the constant Director.
    /// </summary>
    public override Phrase[] Phrases => ["Have you seen this film yet?", "Not yet.", ("It's the best film I've ever seen.", "director")];

    public override Phrase[] Tale => ["The friends make a film about a dangerous tiger.", "The cat who plays it falls asleep in every scene."];

    const string Cat = "🐱";

    /// <summary>
    /// Each of these texts has its own Sprite.Paint call below, so a new name needs a drawing
    /// there, and no two may be alike.
    /// </summary>
    const string Director = "owl on a folding chair",
        SceneOf = "fox before painted trees",
        Role = "cat becomes a tiger",
        Stunt = "rabbit on a rope",
        Ending = "screen with an end",
        Yet = "cinema that is still closed",
        Cup = "cat in a golden cup", Biscuit = "biscuit with a cape", Duck = "princess and duck", FishBones = "bones of a fish", TigerStripes = "tiger stripes", Flour = "flour on a head";

    static Node Tiger(float x, Pose pose, float size = 1.2f, float y = Kit.Ground) =>
        Friend(Cat, x, pose, size, y).Dressed(shirt: "#FF9F3A", trousers: "#FF9F3A", front: TigerStripes);

    // They run round a belly.
    static Node Stripe(float x, int i) => Cut(x < 0 ? "M -80 -46 Q 10 -36 130 42 Q 0 34 -84 6 Z" : "M 80 -46 Q -10 -36 -130 42 Q 0 34 84 6 Z", 0, "#4A2E22").At(x, 190 - i * 100);

    // The screen of a cinema, with whatever is on.
    static Node Screen(float width, params IEnumerable<Node> shows) => Group("screen", 0, 0, width, width * .6f,
        [Box(0, 0, width, width * .6f, 24, "#2B3147"), Box(0, 0, width - 40, width * .6f - 40, 14, "#FFF9E8"), .. shows]);

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so no lesson has
    /// to ask for its pictures.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Four rows of two, at heights 190, 90, -10 and -110. The left stripes reach from -250 to
        // -40 and the right ones from 40 to 250, which leaves the middle of the belly free.
        Sprite.Paint(TigerStripes, () => [.. Enumerable.Range(0, 4).SelectMany(i => new[] { Stripe(-170, i), Stripe(170, i) })]);
        Sprite.Paint(Director, () => [Pic("directors-chair", -30, -70, 520), Friend("owl", -30, Pose.Sit, 1.05f, -210), Pic("📣", 200, 130, 220)]);
        Sprite.Paint(SceneOf, () =>
        [
            Pic("🌴", -190, 40, 440),
            Pic("🌴", 190, 40, 440),
            Friend("fox", 0, Pose.Cheer, .9f, -280),
            Pic("🎬", 190, -180, 200),
        ]);
        Sprite.Paint(Role, () => [Tiger(-40, Pose.Stand, 1.05f, -290), Pic("paper-crown", -40, 245, 210), Pic("🖌️", 200, -30, 230)]);
        Sprite.Paint(Stunt, () =>
        [
            Box(120, 170, 16, 280, 8, "#B97B4B"),
            Friend("rabbit", 60, Pose.Jump, .92f, -260),
            Pic("🎂", -170, -170, 260),
        ]);
        // A width of 590 leaves 550 for the bright part, just enough for a text 540 wide.
        Sprite.Paint(Ending, () => [Screen(590, Text("The End", 130, 0, 0, 540, weight: 800))]);
        Sprite.Paint(Yet, () => [Pic("cinema", 0, 20, 600), Panel("sign", 0, -150, 400, 190, "#FFF1C9", Text("Not yet", 100, 0, 0, 380, weight: 800)).Turned(-6)]);
        Sprite.Paint(Cup, () => [Pic("🏆", 0, -70, 460), Group("head", 0, 150, 330, 300, new Mask(), Friend(Cat, 0, Pose.Stand, .8f, -420).Feels(Feeling.Asleep)), Pic("💤", 200, 240, 120)]);
        Sprite.Paint(Biscuit, () => [Pic("cape", 0, -60, 560), Pic("🍪", 0, 40, 400)]);
        Sprite.Paint(Flour, () => [Cut("M -260 40 Q -230 -170 0 -190 Q 230 -170 260 40 Q 250 150 190 140 Q 150 60 110 90 Q 70 190 10 110 Q -40 60 -90 130 Q -150 200 -190 90 Q -250 120 -260 40 Z", 20, "#FFFFFF", "#E3E8F2")]);
        // The ribs stand 65 apart and shrink by 36 towards the tail: 190, 154, 118, 82. The spine
        // runs from -200 to 220, so head and tail, drawn later, cover its ends.
        Sprite.Paint(FishBones, () =>
        [
            Box(10, 0, 420, 26, 12, "#FFFFFF", "#C9D6EA"), AsOne(Enumerable.Range(0, 4).Select(i => Box(-70 + i * 65, 0, 22, 190 - i * 36, 10, "#FFFFFF", "#C9D6EA"))),
            Cut("M -290 0 Q -240 -110 -130 -80 Q -150 0 -130 80 Q -240 110 -290 0 Z", 10, "#FFFFFF", "#C9D6EA"), Oval(-205, 22, 34, 34, "#2B3147"), Cut("M 200 0 L 285 95 L 255 0 L 285 -95 Z", 10, "#FFFFFF", "#C9D6EA"),
        ]);
        Sprite.Paint(Duck, () => [Friend("👸🏻", -120, Pose.Bow, .95f, -290), Pic("🦆", 150, -170, 260), Pic("❤️", 60, 170, 140)]);
    }
}
