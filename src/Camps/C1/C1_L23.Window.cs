/*
 * Letters are traced on a steamed-up pane in V3, and in V4 the wet street is searched from inside
 * a living room. V3 restyles the tracing scene and gives it six pairs of pictures, which Beside
 * sets around the x of Right. V4 stacks wall, masked street, frame, curtains, sill and floor, then
 * lays the spots over them and asks for these by name. The umbrella comes at x -130, midway
 * between the fox at -390 and the zebra at 130, so it covers them both.
 */
using static Kestova.Camps.Scattered;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// It rains outside: a finger writes on the van's window, and from the warm room one sees who is wet.
public sealed partial class C1_L23
{
    /// <summary>
    /// Gives the letter to trace: "zebra" becomes "Z" and "water" becomes "W", but "fox" becomes
    /// "X", which stands at its end. Only the exact text "fox" is matched, so "Fox" would give "F".
    /// The text must not be empty, or the range throws.
    /// </summary>
    static string LetterOf(Word word) => word.Text == "fox" ? "X" : word.Text[..1].ToUpperInvariant();

    /// <summary>
    /// The nodes named "paper" and "reward" and the TracePart all come from Tracing, so the scene
    /// has to exist before they are changed. The pictures are handed over last.
    /// </summary>
    public Node V3()
    {
        // Each word is copied with a new sentence, and Words is left as it was. "zebra" gets "Z is
        // for zebra."; the fox needs a sentence of its own, because "X is for fox." would not fit
        // the sound at the start of the word.
        var scene = Tracing([.. Words.Select(w => (
            LetterOf(w),
            w with { Sentence = w.Text == "fox" ? "X is in fox and in box." : $"{LetterOf(w)} is for {w.Text}." }))]).In(Mood.Rain);
        // The pane is steamed up.
        var pane = scene["paper"].Get<Shape>()!;
        (pane.Color, pane.Bottom, pane.Radius, pane.Border, pane.BorderColor) = ("#DCEBFA", "#A9C8E6", 130, 30, "#7F5FC8");
        // Pen and guide are dyed to go with the violet frame and the blue pane set above. Both
        // have to be there already, since a null in either would throw here.
        var part = scene.Get<TracePart>()!;
        (part.pen!.penColour, part.guide!.Tint) = ("#6B4BB8", "#8FB3D9");
        // Its pages show the words.
        scene["reward"].Opacity = 0;
        // In each pair the first picture poses the problem and the second solves it: a faded
        // flower, then a sunflower with the snail beside it. The pairs carry no names, so they
        // have to stay in the order of Words. Figures listed before a thing are behind it, which
        // is how the fox comes to stand in the box.
        return scene.In(
            (Beside(Wet(Place.Garden), Friend("fox", Right, Pose.Stand, 1, Floor).Feels(Feeling.Sad), Drops(Right, 200, 260)),
                Beside(Wet(Place.Garden), Pic("☂️", Right + 30, 150, 600).Floating(), Friend("fox", Right, Pose.Cheer, 1, Floor), Friend("🐌", Right + 20, Pose.Cheer, .45f, 370).Floating())),
            (Beside(Wet(Place.Street), Friend("🐸", Right, Pose.Stand, .9f, Floor)),
                Beside(Wet(Place.Street), Van(Right, 600).At(Right, -180), Friend("🐸", Right + 60, Pose.Cheer, .7f, -75).Floating(), Friend("🐌", Right - 130, Pose.Cheer, .5f, -75).Floating())),
            (Beside(new(Place.Kitchen), Pic("🥀", Right, -180, 470)),
                Beside(new(Place.Kitchen), Pic("🌻", Right - 60, -80, 660), Pic("🫗", Right + 90, 290, 380).Mirrored().Floating(), Friend("🐌", Right + 170, Pose.Cheer, .5f, Floor))),
            (Beside(new(Place.LivingRoom), Pic("📦", Right, -230, 480)),
                Beside(new(Place.LivingRoom), Friend("fox", Right, Pose.Cheer, 1.1f, -240).Floating(), Pic("📦", Right, -250, 480), Friend("🐌", Right + 210, Pose.Cheer, .4f, Floor))),
            (Beside(new(Place.Playground), Friend("jun", Right, Pose.Think, 1, Floor)),
                Beside(new(Place.Playground), Cord(Color.White, 10, new(Right, 600), new(Right, 60)),
                    AsOne(Pic("🪀", Right, 20, 520).Floating(), Friend("🐌", Right - 20, Pose.Cheer, .5f, 220).Floating()).Bobs(0, -110, .3f, .5f).Bobs(0, -110, 1.3f, .5f))),
            (Beside(new(Place.Hills), Pic("scenery/bush", Right, -250, 600).Floating()),
                Beside(new(Place.Hills), Friend(zebra, Right, Pose.Cheer, 1.2f, Floor), Friend("🐌", Right + 20, Pose.Cheer, .4f, 165).Floating())));
    }

    /// <summary>
    /// The x around which V3 arranges its figures. The fox under the umbrella stands at 670 itself,
    /// the umbrella at 700 and the frog's snail at 540.
    /// </summary>
    const float Right = 670;

    /// <summary>
    /// All twelve pictures get the same cut of landscape from here, so it doesn't jump between the
    /// two halves of a pair. It has to stay first, or it would cover the things.
    /// </summary>
    static Node Beside(Backdrop where, params IEnumerable<Node> things) => AsOne([Landscape(where, 1.3f, 280, 40), .. things]);

    /// <summary>
    /// Middle of the window; the masked street, its frame and the sill are placed by it. The street
    /// is 640 high around y 130, so it ends at -190, and the figures at -175 stand just above that
    /// edge. The spots have x values of their own and the curtains, too, so they don't follow when
    /// this number changes.
    /// </summary>
    const float WindowX = 90;

    // In the end everybody out there stands under it.
    public Node V4() => new CardQuizPart().LooksFor(Place.LivingRoom,
        [
            Flat("wall", 0, 170, 1960, 760, "#F6DCC2", 0),
            Group("window", WindowX, 130, 1240, 640, new Mask { Radius = 40 }, Landscape(new(Place.Street, Mood.Rain), 1, 0, 230)),
            Box(WindowX, 130, 1290, 690, 60, Color.Clear).Edged(36, "#FFFDF5"),
            Near("curtain", -700, 100, 900),
            Pic("scenery/curtain", 900, 100, 900).Mirrored().Floating(),
            Box(WindowX, -205, 1380, 56, 20, "#FFFFFF", "#E3DDF0"),
            Flat("floor", 0, -395, 1960, 330, "#D9A878", 0),
        ],
        [
            Spot("van", 480, 175, 400, 230, Pic("🚐", 480, 165, 400),
                Pic("🚐", 480, 165, 400).Bobs(-160, 0, .1f, .5f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f),
                Pic("🌊", 280, 60, 200).Comes(.3f).Leaves(1.2f)),
            Spot("fox", -390, 10, 260, 360, Friend("fox", -390, Pose.Stand, .8f, -175).Feels(Feeling.Sad),
                Friend("fox", -390, Pose.Ears, .8f, -175).Feels(Feeling.Laughs).Turns(-9, .1f, .12f).Turns(9, .25f, .2f).Turns(-9, .5f, .2f).Turns(9, .75f, .2f).Turns(0, 1, .2f),
                Drops(-230, 80, 170, .2f).Leaves(1.5f),
                Drops(-560, 80, 170, .4f).Leaves(1.5f)),
            Spot("zebra", 130, 10, 320, 360, Friend(zebra, 130, Pose.Stand, .75f, -175),
                Friend(zebra, 130, Pose.Cheer, .75f, -175).Bobs(0, 80, .1f).Bobs(0, 80, .8f), Drops(130, -130, 260, .7f).Leaves(1.6f)),
            Spot("water", 500, -70, 380, 240, AsOne(Pic("🥀", 400, -80, 190).Floating(), Pic("🫗", 580, -40, 230).Mirrored().Floating()),
                Pic("🥀", 400, -80, 190).Floating().Leaves(.8f),
                Pic("🫗", 600, -20, 230).Mirrored().Floating().Wobbles(8, .1f),
                Pic("🌻", 410, -60, 250).Floating().Comes(.8f).Sounds("fx:pop", .8f)),
            Spot("yo-yo", -130, -90, 210, 190, Pic("🪀", -130, -85, 200).Floating(),
                Pic("🪀", -130, -85, 200).Floating().Bobs(0, 330, .1f, .35f).Bobs(0, 330, .8f, .35f).Bobs(0, 330, 1.5f, .35f)),
            Spot("umbrella", -800, -160, 250, 420, Pic("🌂", -800, -150, 380),
                Pic("☂️", -130, 270, 1060).Comes(.1f).Sounds("fx:whoosh", .1f),
                Friend("pip", -190, Pose.Cheer, .7f, -175).Feels(Feeling.Laughs).Comes(.6f),
                Friend("🐌", -30, Pose.Cheer, .45f, -175).Comes(.9f)),
        ],
        ("Beep, beep! Who is in the street?", "van"),
        ("The flower is thirsty! What can it drink?", "water"),
        ("Who has a wet, orange tail?", "fox"),
        ("What goes up and down?", "yo-yo"),
        ("Who is black and white?", "zebra"),
        ("It's raining! What do we need?", "umbrella")).Bare();
}
