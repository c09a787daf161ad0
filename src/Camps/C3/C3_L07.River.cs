/*
 * Builds two exercises at the river: one where the child hears about an animal and taps it, and
 * one where a name is read from a card. V4 lets HearAndTap make the scene, then puts its own
 * animals in the panel and ties them to the same part. V5 gives ReadTheCard a changed copy of each
 * word, with the picture that goes with it.
 */
namespace Kestova.Camps;

public sealed partial class C3_L07
{
    // Each is where it belongs, and does what is told about it.
    public Node V4()
    {
        // Retold goes by position: its fourth entry is for Words[3], the crocodile.
        var scene = HearAndTap(Words[..5].Retold("", "", "", "Where is the crocodile? In the river!", ""), Place.River);
        var (part, all) = (scene.Get<IntroTapPart>()!, scene["Panel"]);
        // ToArray makes a copy to walk through, because Destroy changes the list of children.
        foreach (var old in all.Children.ToArray()) old.Destroy();
        Node[] animals =
        [
            Playing("lion", -560, -110, 380, 420,
                Pic("lion sits", -560, -90, 560),
                Pic("lion waves", -560, -90, 560).Sounds(Spoken("Roar!", "dad"), 2).Wobbles(3, 2)),
            Playing("giraffe", -205, 330, 250, 300,
                Pic("giraffe stands", -130, 130, 820),
                Pic("giraffe stands talking", -130, 130, 820).Moves(-130, 210, .3f, .8f)),
            Playing("hippo", 260, -130, 420, 300,
                Pic("hippo stands", 260, -130, 520),
                Pic("hippo jumps", 260, -130, 520).Bobs(0, 130, .5f).Bobs(0, 130, 1.3f),
                Pic("splash", 260, -190, 620).Comes(.9f).Sounds("fx:splash", .9f).Leaves(2)),
            Playing("crocodile", 690, -200, 480, 260,
                Pic("crocodile stands", 690, -170, 620),
                Pic("crocodile stands talking", 690, -170, 620).Bobs(0, 50, .4f).Bobs(0, 50, 1)),
            Playing("parrot", 600, 270, 260, 300,
                Pic("parrot stands", 600, 270, 360).Floating(),
                Pic("parrot flies", 600, 270, 360).Floating().Moves(400, 330, .2f, .7f).Moves(600, 270, 1, .7f).Sounds(Spoken("Hello!", "mouse"), 1.8f)),
        ];
        // The old children took their calls with them, so each new one must report its tap to the
        // part.
        foreach (var animal in animals) all.Add(animal.Calls(part.buttonCallBack));
        animals[0].Mark(true);
        // The trees are lower than she is, and the water hides all but their heads.
        foreach (var (i, tree) in new[] { Pic("🌳", -330, -10, 330), Pic("🌳", 60, 0, 310), Near("bush", -130, -190, 640) }.Index()) all.Add(tree, 2 + i);
        // This comes last because index 0 moves everybody up by one: done earlier, the trees from
        // index 2 on would lie behind the giraffe.
        all.Add(Near("bough", 690, 130, 800), 0);
        // Right after the panel, so it is drawn over the animals and trees; its top edge is at
        // -450 + 210 = -240.
        scene.Add(Water(-450, 420), all.Index + 1);
        return scene;
    }

    // Whose name is read comes to the evening's concert.
    public Node V5() => ReadTheCard(
        [
            (Words[4] with { Sentence = "The parrot sings for everybody." }, Pic("parrot sings", -330, 40, 430)),
            (Words[3] with { Sentence = "Snap! The crocodile shuts its mouth." }, Pic("crocodile snaps", 350, -235, 560)),
            (Words[2] with { Sentence = "Splash! The hippo jumps in." }, Pic("hippo splashes", -10, -120, 560)),
            (Words[1] with { Sentence = "The giraffe eats green leaves." }, Pic("giraffe eats leaves", 800, -20, 620)),
            (Words[0] with { Sentence = "The lion wants his lunch." }, Pic("lion holds a plate", 600, -170, 470)),
        ],
        Pond(170, -300, 1150, 240),
        Near("bough", -330, -170, 620)).In(Mood.Evening);
}
