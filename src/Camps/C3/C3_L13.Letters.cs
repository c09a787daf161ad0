/*
 * Builds the scene in which z and Z are written, with four pictures lying behind it. V3 lets
 * WriteAlong make the scene, restyles the guide letter found inside it, and hands the pictures to
 * scene.Lying. TurnsWithPapers sits on their node and picks the visible one on every frame from
 * the drawing part's _sectionNo, so that node has to hang below the IntroDrawingPart.
 */
namespace Kestova.Camps;

// The letter is what a sleeping zebra says.
public sealed partial class C3_L13
{
    public Node V3()
    {
        // The four lines and the four views further down share one order, so a line added here
        // needs its view at the same place.
        var scene = WriteAlong(
            ("z", "This is the letter z.", "Across, down, and across again."),
            ("z", "z, z, zebra! Now you.", "Across, down, and across again."),
            ("z", "z, z, zoo!", "Write z again."),
            ("Z", "And this is the big Z.", "Across, down, and across again."));
        // It writes itself into the sky.
        var model = scene.Get<IntroDrawingPart>()!._letter_guide!;
        (model.Position, model.Size) = (new(-270, 235), new(460, 460));
        (model.Get<Shape>()!.Color, model.Get<Shape>()!.Shadow) = (Color.Clear, 0);
        var letter = model.Below<LetterGuide>()!;
        (letter.Tint, letter.Ink) = ("#FFFFFF77", Color.Orange);
        scene.Below<ShowsHow>()!.pen = "✏️";
        return scene.Lying(new Node("pages")
        {
            With =
            {
                new TurnsWithPapers(),
                View(new(Place.Zoo, Mood.Night), 1.3f, 100, 0, AsOne(Friend("🦓", 0, Pose.Sleep, 1.1f)).At(-260, 0)),
                Later(View(new(Place.Meadow), 1.3f, -100, 0, Friend("🦓", -230, Pose.Cheer, .7f), Pic("🦋", -90, -120, 100).Floating().Bobs(-90, -60, .3f, .6f))),
                Later(View(new(Place.Zoo), 1.3f, -100, 0, Friend("🐘", -390, Pose.Wave, .7f), Friend("🐒", -110, Pose.Cheer, .45f, -160).Floating())),
                Later(View(new(Place.Zoo, Mood.Evening), 1.3f, -200, 0, Friend("🦓", -190, Pose.Stand, .75f), Friend("🦓", -430, Pose.Sleep, .4f))),
            },
        }.Fill());
    }
}

/// <summary>Each letter that is written has a picture of its own behind it.</summary>
public sealed class TurnsWithPapers : Component
{
    /// <summary>
    /// Sections 0 to 3 show their own page, and a section 4 would stay on page 3 instead of running
    /// past the end.
    /// </summary>
    protected override void OnFrame() => Node.Children.ShowOnly(Math.Min(Node.Above<IntroDrawingPart>()!._sectionNo, Node.Children.Count - 1));
}
