/*
 * Builds the shadow exercise at sunset and the one where animals are named from a small bit of
 * them. In V6 the words, the riddles and the views in ToldOn are three lists matched by position,
 * giraffe to monkey, and V7 matches its five pictures to Words[..5] in the same way. Larger works
 * on the finished tree of V6, so it comes after the builder has made the shadows and homes. The
 * banana skins look scattered but lie the same every time: for i = 5, x is -640 + 1355 % 1280 =
 * -565.
 */
namespace Kestova.Camps;

public sealed partial class C3_L07
{
    // Whoever has found its shadow stands on the hill, before the setting sun.
    public Node V6() => Shadows(
    [
        new("giraffe", "giraffe stands", "The giraffe can look over the trees.", ""),
        new("hippo", "hippo stands", "The hippo is in the water all day.", ""),
        new("parrot", "parrot stands", "The parrot says good night.", ""),
        Taught("lion", "The lion lies in the warm sun."),
        new("monkey", "monkey sits", "Monkey has one more banana.", ""),
    ], riddles: ["Her neck is very long. Which shadow is it?", "It's big and round, and it loves water.", "It can fly and speak.", "He is the king. Roar!", "She loves bananas."]).In(Mood.Evening).WithoutCards(
        Scenic.Box(0, 270, 1920, 560, 0, "#C77BC4", "#FFC27A"),
        Pic("large sun", 0, 130, 780).Floating(),
        Flat("lawn", 0, -247, 1920, 645, "#5E8B4A", 0)).Larger(1.4f).ToldOn(
        View(new(Place.Jungle), 1.6f, 0, -330,
            Pic("☁️", -560, 260, 460).Floating(),
            Pic("giraffe stands talking", 60, -200, 1500),
            Pic("red bird flies", 560, 330, 260).Floating(),
            AsOne(new[] { -800, -480, 480, 800, -160, 170 }.Select((x, i) => Near("crown", x, -410 + i % 2 * 60, 560)))),
        View(new(Place.Jungle, Mood.Evening), 1.4f, 0, 60,
            Pic("☀️", 600, 330, 260).Floating().Moves(600, -100, .5f, 2).Leaves(2.3f),
            Pic("🌕", -560, 0, 260).Floating().Appears(1.5f).Moves(-560, 330, 1.5f, 1.5f),
            Pic("scenery/long bath", 0, -180, 1300),
            Pic("hippo laughs", 0, 60, 950).Floating(),
            Pic("rubber-duck", 400, -30, 230).Floating(),
            Pic("scenery/long bath front", 0, -180, 1300),
            Pic("🫧", -380, 130, 260).Floating().Moves(-420, 400, .5f, 3)),
        View(new(Place.Jungle, Mood.Night), 1.7f, 300, -260,
            Pic("🌕", 430, 130, 700),
            Near("bough", 0, -330, 1900),
            Friend("🦜", 60, Pose.Wave, 1.3f, -260, wears: "nightcap").Does(Pose.Sleep, 2),
            Pic("💤", 330, 380, 190).Floating().Comes(2.2f)),
        View(new(Place.Beach), 1.4f, 0, 100,
            Pic("☀️", 640, 330, 380).Floating().Grows(1.15f, .5f, 2),
            Pic("lion lies", 60, 60, 1250),
            Pic("🕶️", -190, -235, 410).Floating(),
            Pic("🍹", -640, -230, 260)),
        View(new(Place.Jungle), 1.5f, -260, 20,
            AsOne(Enumerable.Range(0, 24).Select(i => Pic("banana-skin", -640 + i * 271 % 1280, -330 + i * 7 % 5 * 30, 230))),
            Pic("monkey holds", 0, 60, 1000),
            Pic("🍌", -20, -60, 330).Floating(),
            AsOne(Enumerable.Range(0, 9).Select(i => Pic("banana-skin", -560 + i * 140, -370 + i * 3 % 4 * 22, 230)))));

    // Through the leaves one sees only a bit of everybody. Who has a name comes out.
    public Node V7() => NameThem([new(Place.Jungle, Mood.Rain)], [.. Words[..5].Select(w => w with { Picture = $"bit of the {w.Text}" })],
        Pic("lion waves", 0, 40, 350),
        Pic("giraffe stands talking", 0, 60, 430),
        Pic("hippo laughs", 0, 40, 350),
        Pic("crocodile laughs", 0, 40, 350),
        Pic("parrot laughs", 0, 40, 350));
}

/// <summary>
/// Visible in this source file only; being an extension method, it fits into the chain of calls in
/// V6.
/// </summary>
file static class Shadows
{
    /// <summary>Formed animals have much room around them in their pictures.</summary>
    public static Node Larger(this Node shadows, float by)
    {
        // The name must be spelled just as the builder gives it to the node, or the lookup won't
        // find it.
        var exercise = shadows["excercise"];
        // It multiplies the scale that is already there, so calling it twice with 1.4 would give
        // 1.96.
        foreach (var shadow in exercise["shadows"].Children) shadow.Children[0].Scale *= by;
        // The same factor as for the shadows, so that an animal still fits its own shadow. Only
        // the image inside the face grows; the home around it keeps its size and place.
        foreach (var home in exercise["homes"].Children) home.Children[0]["face"]["Image"].Scale *= by;
        return shadows;
    }
}
