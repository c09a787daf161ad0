using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// It rains outside: a finger writes on the van's window, and from the warm room one sees who is wet.
public sealed partial class C1_L23
{
    static string LetterOf(Word word) => word.Text == "fox" ? "X" : word.Text[..1].ToUpperInvariant();

    public Node V3()
    {
        var scene = Tracing([.. Words.Select(w => (
            LetterOf(w),
            w with { Picture = $"snail on the {w.Text}"!, Sentence = w.Text == "fox" ? "X is in fox and in box." : $"{LetterOf(w)} is for {w.Text}." }))]).In(Mood.Rain);
        // The pane is steamed up.
        var pane = scene["paper"].Get<Shape>()!;
        (pane.Color, pane.Bottom, pane.Radius, pane.Border, pane.BorderColor) = ("#DCEBFA", "#A9C8E6", 130, 30, "#7F5FC8");
        var part = scene.Get<TracePart>()!;
        (part.pen!.penColour, part.guide!.Tint) = ("#6B4BB8", "#8FB3D9");
        return scene.Lying(AsOne(
            Box(665, 90, 600, 900, 0, "#D5E8F8", "#9FC2E2"),
            Drops(600, 330, 150), Drops(760, -150, 130),
            Box(-285, 0, 1430, 1200, 0, "#F7B267", "#E58F4A"),
            Box(665, 90, 900, 1190, 330, Color.Clear).Edged(200, "#F2A65E"),
            Box(665, -430, 1040, 250, 0, "#EA9850", "#E58F4A"),
            Box(665, 520, 1040, 70, 0, "#F7B267"),
            Box(665, 90, 550, 840, 150, Color.Clear).Edged(30, "#7F5FC8"),
            Furniture("bus seat", -760, -400, 1.5f)));
    }

    // Whatever comes past the window, the snail is there already.
    [ModuleInitializer]
    internal static void PaintTheSnail()
    {
        (string Name, Sprite Picture, float X, float Y)[] seats = [("umbrella", "☂️", 0, 190), ("van", "🚐", 30, 150), ("water", "🫗", 120, -150), ("fox", Doing("fox", Pose.Stand), -10, 205), ("yo-yo", "🪀", -30, 165), ("zebra", zebra, 60, 130)];
        foreach (var (name, picture, x, y) in seats) Sprite.Paint($"snail on the {name}", () => [Pic(picture, 0, -60, 520), Pic("🐌", x * 1.3f, y * 1.25f, 170)]);
    }

    const float WindowX = 90;

    // In the end everybody out there stands under it.
    public Node V4() => new CardQuizPart().LooksFor(Place.LivingRoom,
        [
            Flat("wall", 0, 170, 1960, 760, "#F6DCC2", 0),
            Group("window", WindowX, 130, 1240, 640, new Mask { Radius = 40 }, Landscape(new(Place.Street, Mood.Rain), .8f, 0, 60)),
            Box(WindowX, 130, 1290, 690, 60, Color.Clear).Edged(36, "#FFFDF5"),
            Near("curtain", -700, 100, 900),
            Pic("scenery/curtain", 900, 100, 900).Mirrored().Floating(),
            Box(WindowX, -205, 1380, 56, 20, "#FFFFFF", "#E3DDF0"),
            Flat("floor", 0, -395, 1960, 330, "#D9A878", 0),
        ],
        [
            Spot("van", 480, 260, 400, 260, Pic("🚐", 480, 250, 400),
                Pic("🚐", 480, 250, 400).Bobs(-160, 0, .1f, .5f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f),
                Pic("🌊", 280, 110, 200).Comes(.3f).Leaves(1.2f)),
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
                Pic("☂️", -130, 210, 1020).Comes(.1f).Sounds("fx:whoosh", .1f),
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
