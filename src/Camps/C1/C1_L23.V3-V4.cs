/*
 * Two turns of the camp are built here: V3 has a letter traced for each word, and V4 hides the
 * words in a rainy street for a spoken quiz. V3 takes the tracing scene, restyles the nodes it
 * finds there and hands over six pairs of pictures, each set up by Beside around the x of Right.
 * V4 passes scenery, spots and questions to a CardQuizPart. There, the second string of a question
 * repeats the name of a spot, so renaming "van" in one list means renaming it in the other.
 */
using static Kestova.Camps.AnswersInPictures;

namespace Kestova.Camps;

// It rains outside: a finger writes on the van's window, and in the light of a lamp one sees who is wet.
public sealed partial class C1_L23
{
    /// <summary>
    /// The fox is taught by its last letter, so "fox" gives "X", while "van" gives "V" and "yo-yo"
    /// gives "Y". The invariant upper case keeps the result the same under each system language. An
    /// empty Text would throw at the range [..1].
    /// </summary>
    static string LetterOf(Word word) => word.Text == "fox" ? "X" : word.Text[..1].ToUpperInvariant();

    /// <summary>
    /// In is called twice with different arguments: first with the mood, which colours the scene,
    /// and at the end with the picture pairs. The restyling in between works on nodes that Tracing
    /// has already made, so it can't come before that call.
    /// </summary>
    public Node V3()
    {
        // The with expression copies the word, so Words itself keeps its own sentences. For "van"
        // the pair is "V" and "V is for van."; for "fox" the sentence speaks of the X inside the
        // word. That test for "fox" repeats the one in LetterOf, and the two have to change
        // together.
        var scene = Tracing([.. Words.Select(w => (
            LetterOf(w),
            w with { Sentence = w.Text == "fox" ? "X is in fox and in box." : $"{LetterOf(w)} is for {w.Text}." }))]).In(Mood.Rain);
        // The pane is steamed up.
        var pane = scene["paper"].Get<Shape>()!;
        (pane.Color, pane.Bottom, pane.Radius, pane.Border, pane.BorderColor) = ("#DCEBFA", "#A9C8E6", 130, 30, "#7F5FC8");
        // The pen and the guide belong to the TracePart and not to the pane, hence the second
        // lookup. If the part, its pen or its guide were null, this would throw while the scene is
        // being built.
        var part = scene.Get<TracePart>()!;
        (part.pen!.penColour, part.guide!.Tint) = ("#6B4BB8", "#8FB3D9");
        // Its pages show the words.
        scene["reward"].Opacity = 0;
        // Each pair shows the trouble first and then the happy end: the wet fox with drops, then
        // the fox cheering under the umbrella. No pair names its word, so their order has to
        // follow Words: umbrella, van, water, fox, yo-yo, zebra.
        return scene.In(
            (Beside(Wet(Place.Garden), Friend("fox", Right, Pose.Stand, 1, Feet).Feels(Feeling.Sad), Drops(Right, 200, 260)),
                Beside(Wet(Place.Garden), Pic(Umbrella, Right + 30, 150, 600), Friend("fox", Right, Pose.Cheer, 1, Feet), Friend("🐌", Right + 20, Pose.Cheer, .45f, 370))),
            (Beside(Wet(Place.Street), Friend("🐸", Right, Pose.Stand, .9f, Feet)),
                Beside(Wet(Place.Street), Van(Right, 600).At(Right, -180), Friend("🐸", Right + 60, Pose.Cheer, .7f, -75), Friend("🐌", Right - 130, Pose.Cheer, .5f, -75))),
            (Beside(new(Place.Kitchen), Pic("🥀", Right, -180, 470)),
                Beside(new(Place.Kitchen), Pic("🌻", Right - 120, -130, 520), SnailPours(Right + 150, Feet, .9f))),
            (Beside(new(Place.LivingRoom), Pic("📦", Right, -230, 480)),
                Beside(new(Place.LivingRoom), Friend("fox", Right, Pose.Cheer, 1.1f, -240), Pic("📦", Right, -250, 480), Friend("🐌", Right + 210, Pose.Cheer, .4f, Feet))),
            (Beside(new(Place.Playground), Friend("jun", Right, Pose.Think, 1, Feet)),
                Beside(new(Place.Playground), Cord(Color.White, 10, new(Right, 600), new(Right, 60)),
                    AsOne(Pic(YoYo, Right, 20, 520).Floating(), Friend("🐌", Right - 20, Pose.Cheer, .5f, 220)).Bobs(0, -110, .3f, .5f).Bobs(0, -110, 1.3f, .5f))),
            (Beside(new(Place.Hills), Pic("scenery/bush", Right, -250, 600).Floating()),
                Beside(new(Place.Hills), Friend(zebra, Right, Pose.Cheer, 1.2f, Feet), Friend("🐌", Right + 20, Pose.Cheer, .4f, 165).Floating())));
    }

    /// <summary>
    /// Middle of the pictures in V3; what stands off it is given as an offset, so Right + 30 is
    /// 700. Changing it shifts the figures, but not the landscape, whose 280 is fixed in Beside.
    /// </summary>
    const float Right = 670;

    /// <summary>She carries a glass on her head, and bows to the flower on her left.</summary>
    static Node SnailPours(float x, float y, float size) => AsOne(
        Friend("🐌", x, Pose.Cheer, size, y),
        Pic("glass of water", x - 30 * size, y + 470 * size, 310 * size).Turns(60, .1f, .4f),
        Pic("💧", x - 260 * size, y + 420 * size, 130 * size).Comes(.5f));

    /// <summary>
    /// The landscape goes first because later children lie in front of earlier ones. Without any
    /// things the result is the bare landscape.
    /// </summary>
    static Node Beside(Backdrop where, params IEnumerable<Node> things) => AsOne([Landscape(where, 1.3f, 280, 40), .. things]);

    // In the end everybody in this street stands under it.
    public Node V4() => new CardQuizPart().LooksFor(Place.Street,
        [
            Landscape(new(Place.Street, Mood.Evening | Mood.Rain), 1.25f, -100, 60),
            Near("street lamp", -860, 60, 960),
            Glow(-860, 380, 700),
        ],
        [
            Spot("van", 330, 150, 700, 420, Van(330, 720, "🐸").At(330, 150),
                Van(330, 720, "🐸").At(330, 150).Bobs(-130, 0, .1f, .5f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f),
                Pic("🌊", -60, -30, 300).Comes(.3f).Leaves(1.2f)),
            Spot("fox", -640, -130, 330, 560, Friend("fox", -640, Pose.Stand, 1.05f, -420).Feels(Feeling.Sad),
                Friend("fox", -640, Pose.Ears, 1.05f, -420).Feels(Feeling.Laughs).Turns(-9, .1f, .12f).Turns(9, .25f, .2f).Turns(-9, .5f, .2f).Turns(9, .75f, .2f).Turns(0, 1, .2f),
                Drops(-470, 60, 200, .2f).Leaves(1.5f),
                Drops(-900, 60, 200, .4f).Leaves(1.5f)),
            Spot("zebra", -290, -170, 400, 460, Friend(zebra, -290, Pose.Stand, 1.05f, -420),
                Friend(zebra, -290, Pose.Cheer, 1.05f, -420).Bobs(0, 80, .1f).Bobs(0, 80, .8f), Drops(-490, -330, 200, .7f).Leaves(1.8f), Drops(-90, -330, 200, .8f).Leaves(1.8f)),
            // The snail has it with her.
            Spot("water", 330, -260, 330, 320, AsOne(Pic("🥀", 100, -300, 260), Friend("🐌", 350, Pose.Cheer, .62f, -420), Pic("glass of water", 350, -130, 190)),
                Pic("🥀", 100, -300, 260).Leaves(.8f),
                SnailPours(350, -420, .62f),
                Pic("🌻", 60, -240, 360).Comes(.8f).Sounds("fx:pop", .8f)),
            Spot("yo-yo", -270, 270, 280, 280, AsOne(Cord(Color.White, 8, new(-265, 700), new(-265, 340)), Pic(YoYo, -270, 270, 280)),
                AsOne(Cord(Color.White, 8, new(-265, 1000), new(-265, 340)), Pic(YoYo, -270, 270, 280)).Bobs(0, -170, .1f, .35f).Bobs(0, -170, .8f, .35f).Bobs(0, -170, 1.5f, .35f)),
            Spot("umbrella", 730, -210, 280, 420, Pic("🌂", 730, -210, 420),
                AsOne(
                    // It stands on the pavement like a sunshade.
                    Box(-104, -120, 76, 720, 0, "#4E3380", "#3E2A66"), Box(-122, -120, 14, 720, 0, "#7656B4", "#5F4496"),
                    Group("sunshade", -120, 595, 1600, 810, new Mask(), Pic(Umbrella, 0, -345, 1500))).Comes(.1f).Sounds("fx:whoosh", .1f)),
        ],
        ("Beep, beep! Where is the van?", "van"),
        ("The flower is thirsty! What can it drink?", "water"),
        ("Who has a wet, orange tail?", "fox"),
        ("What goes up and down?", "yo-yo"),
        ("Who is black and white?", "zebra"),
        ("It's raining! What do we need?", "umbrella"));
}
