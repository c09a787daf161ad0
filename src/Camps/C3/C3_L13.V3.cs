namespace Kestova.Camps;

// The letter is what a sleeping zebra says.
public sealed partial class C3_L13
{
    public Node V3()
    {
        var scene = WriteAlong(
            ("z", "This is the letter z.", "Across, down, and across again."),
            ("z", "z, z, zebra! Now you.", "Across, down, and across again."),
            ("z", "z, z, zoo!", "Write z again."),
            ("Z", "And this is the big Z.", "Across, down, and across again."));
        var part = scene.Get<IntroDrawingPart>()!;
        // The menu stays free.
        foreach (var paper in new[] { part._turial_write!, part._writePanel! }) (paper.Position, paper.Zoom) = (new(425, 90), .9f);
        // It writes itself into the sky, across all of it until the paper comes.
        var model = part._letter_guide!;
        model.Size = new(460, 460);
        (model.Get<Shape>()!.Color, model.Get<Shape>()!.Shadow) = (Color.Clear, 0);
        var letter = model.Below<LetterGuide>()!;
        (letter.Tint, letter.Ink) = ("#FFFFFF77", Color.Orange);
        scene.Below<ShowsHow>()!.pen = "✏️";
        return scene.Lying(new Node("pages")
        {
            With =
            {
                new TurnsWithPapers(),
                View(Place.Zoo, Mood.Night, 1.3f, 100, 0, AsOne(Friend("🦓", 0, Pose.Sleep, 1.1f)).At(-260, 0)),
                Later(View(Place.Meadow, 1.3f, -100, 0, Friend("🦓", -230, Pose.Cheer, .7f), Pic("🦋", -90, -120, 100).Bobs(-90, -60, .3f, .6f))),
                Later(View(Place.Zoo, 1.3f, -100, 0, Friend("🐘", -390, Pose.Wave, .7f), Friend("🐒", -110, Pose.Cheer, .45f, -160).Floating())),
                Later(View(Place.Zoo, Mood.Evening, 1.3f, -200, 0, Friend("🦓", -190, Pose.Stand, .75f), Friend("🦓", -430, Pose.Sleep, .4f))),
            },
        }.Fill());
    }
}

/// <summary>Each letter that is written has a picture of its own behind it.</summary>
public sealed class TurnsWithPapers : Component
{
    protected override void OnFrame()
    {
        var part = Node.Above<IntroDrawingPart>()!;
        Node.Children.ShowOnly(Math.Min(part._sectionNo, Node.Children.Count - 1));
        // Beside the paper there is less room for the model.
        var (model, isBeside) = (part._letter_guide!, part._turial_write!.Active || part._wpanelParent!.Children.Count > 0);
        var pace = model.Active ? .15f : 1;
        model.Scale = Vector2.Lerp(model.Scale, new(isBeside ? 1 : 1.9f), pace);
        model.Position = Vector2.Lerp(model.Position, isBeside ? new(-270, 235) : new(310, 60), pace);
    }
}
