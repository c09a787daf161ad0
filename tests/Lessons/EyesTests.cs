/*
 * Checks Eyes, which finds flaws in what a stage shows, and Ears, which notices voices that
 * overlap or break off. Each table entry gets a new Stage and must lead to exactly one complaint
 * containing the given words, or to none. Look does this for pictures: it adds the nodes, runs a
 * second and returns the flaws as text. For voices the test starts two speakers, lets the entry
 * interfere, and gives Ears its frames itself.
 */
using Kestova.Lessons;
using static Kestova.Engine.Make;
namespace Kestova.Tests;

/// <summary>What a parent would wince at is seen, and what only looks like it isn't.</summary>
public class EyesTests
{
    /// <summary>
    /// Has no text or picture, so what is reported about it concerns the finger and not the
    /// reading.
    /// </summary>
    static Node Touch(string name, float x, float y, float size) => Group(name, x, y, size, size, new Shape(), new Button());

    [Fact]
    public void What_a_parent_would_wince_at_is_seen()
    {
        (string Sees, Node[] On)[] scenes =
        [
            ("\"a long sentence\" is cut by the edge of the stage", [Text("a long sentence", 80, 900, 0, 900)]),
            ("\"elephant\" is cut by \"card\"", [Text("elephant", 80, 0, 0, 500), Panel("card", 200, 0, 200, 200, Color.White)]),
            ("\"elephant\" is cut by \"🐘\"", [Text("elephant", 80, 0, 0, 500), Pic("🐘", 100, 0, 200)]),
            ("\"elephant\" is cut by its frame", [Group("window", 0, 0, 200, 200, new Mask(), Text("elephant", 80, 0, 0, 500))]),
            ("\"elephant\" sticks out of \"card\"", [Panel("card", 0, 0, 300, 100, Color.White, Text("elephant", 90, 0, 0, 500))]),
            ("\"elephant\" is too small to read: 20 high", [Text("elephant", 20, 0, 0, 500)]),
            ("\"elephant\" is too small to read: 20 high", [new Node("half") { Zoom = .5f, With = { Text("elephant", 40, 0, 0, 500) } }]),
            ("\"cat\" and \"dog\" lie over each other", [Text("cat", 80, 0, 0, 500), Text("dog", 80, 50, 20, 500)]),
            ("door: 40 is too small for a small finger", [Touch("door", 0, 0, 40)]),
            ("door: most of it is hidden by the edge of the stage", [Touch("door", 1010, 0, 200)]),
            ("door: most of it is hidden by \"card\"", [Touch("door", 0, 0, 200), Panel("card", 60, 0, 200, 200, Color.White)]),
            ("door: most of it is hidden by \"curtain\"", [Touch("door", 0, 0, 200), Group("curtain", 60, 0, 200, 200, new Shape { Touchable = false })]),
        ];
        // Single fails on two flaws as well as on none, so a scene must be wrong in one way only.
        // The door under the card, for example, reaches from -100 to 100 and the card from -40 to
        // 160, which hides 140 of its 200. Text of 40 at half zoom is reported as 20.
        foreach (var (sees, on) in scenes) Assert.Contains(sees, Assert.Single(Look(on)));
    }

    [Fact]
    public void What_only_looks_like_it_passes()
    {
        // Each scene comes close to a flaw. In the first, the sky hides the elephant completely,
        // so the giraffe in the same place doesn't lie over it. In the third, the dog is hidden
        // and the touch area is wholly off the stage.
        Node[][] scenes =
        [
            [Text("elephant", 80, 0, 0, 500), new Node("sky") { With = { new Backdrop(Place.Sea) } }.Fill(), Text("giraffe", 80, 0, 0, 500)],
            [Text("elephant", 80, 0, 0, 500), Cover("curtain", Color.Ink.Fade(.6f)), Panel("card", 100, 0, 300, 100, Color.White, Text("cat", 80, 0, 0, 250))],
            [TextButton("go", "A long answer", 0, 0, 300, 100, Color.Green), Later(Text("dog", 80, 0, 0, 500)), Touch("waits beside the stage", 1400, 0, 200)],
            [Text("one line", 80, 0, 0, 500), Text("and the next", 80, 0, -90, 500), Pic("🐘", 0, 95, 100)],
            [Panel("card", 0, 0, 300, 300, Color.White, Pic("🐘", 0, 0, 250), Pic("✅", 130, 130, 80), new Button())],
        ];
        foreach (var on in scenes) Assert.Empty(Look(on));
    }

    [Fact]
    public void Two_voices_at_once_and_swallowed_words_are_heard()
    {
        // In the table null means silence from Ears: for an effect beside a voice, the same
        // sentence from two speakers, a voice stopped after a touch, and one begun again at once.
        const string dog = "say:The dog is big.", cat = "say:The cat is small.";
        (string? Hears, Action<Speaker, Speaker> Then)[] moments =
        [
            ("\"The cat is small.\" is said while", (_, other) => other.PlayOnce(cat)),
            ("\"The dog is big.\" is cut off", (first, _) => first.Stop()),
            (null, (_, other) => other.PlayOnce("fx:right")),
            (null, (_, other) => other.PlayOnce(dog)),
            (null, (first, _) => { World.Current.PointerDown(new(9, 9)); World.Current.PointerUp(new(9, 9)); first.Stop(); }),
            (null, (first, _) => { first.Stop(); first.PlayOnce(dog); }),
        ];
        foreach (var (hears, then) in moments)
        {
            var stage = new Stage();
            var heard = new List<string>();
            var ears = new Ears(stage.World, heard.Add);
            stage.Run(9);
            var (first, other) = (stage.Add(new Speaker()), stage.Add(new Speaker()));
            first.PlayOnce(dog);
            // Half a second in, the sentence is still being said, so another voice overlaps it and
            // Stop cuts it off.
            stage.Run(.5f);
            then(first, other);
            // The condition is never true, so this runs the full 3 seconds and lets Ears listen at
            // each check.
            stage.Until(() => { ears.Frame(); return false; }, 3);
            if (hears is null) Assert.Empty(heard);
            else Assert.Contains(hears, Assert.Single(heard));
        }
    }

    static Node Later(Node node) => Kit.Later(node);

    /// <summary>
    /// The order matters: a later node lies over the earlier ones and can cut or hide them.
    /// </summary>
    static string[] Look(Node[] on)
    {
        var stage = new Stage();
        foreach (var node in on) stage.Add(node);
        stage.Run(1);
        return [.. Eyes.Look(stage.World).Select(flaw => flaw.ToString())];
    }
}
