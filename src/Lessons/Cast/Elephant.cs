using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>
/// Elephant has a picture for all that she does: "elephant sits", "elephant sprays". She acts as the friends do, clean or full of mud: <c>Friend("🐘", 300, Pose.Wave)</c>, <c>Friend("muddy elephant", 300)</c>.
/// </summary>
static class Elephant
{
    // Her pictures have room for a raised trunk, and this is where her feet stand in them.
    const float Size = 510, Feet = .908f;

    static readonly HashSet<string> muddy = ["stands", "worries", "sits", "laughs", "jumps", "looks back"];

    static string Deed(Pose pose, Feeling feels, bool walks) => pose switch
    {
        Pose.Stand or Pose.Walk when walks => "walks",
        Pose.Sit or Pose.SitOnTheGround or Pose.Kneel or Pose.Eat or Pose.Read => feels is Feeling.Laughs ? "laughs" : "sits",
        Pose.Laugh or Pose.Clap or Pose.Fall => "laughs",
        Pose.Wave => "waves",
        Pose.Cheer or Pose.Jump or Pose.Dance or Pose.Run => "jumps",
        Pose.Point or Pose.Push or Pose.Pull or Pose.Hold or Pose.Carry => "points",
        Pose.Water or Pose.Wash or Pose.PointUp or Pose.Shout or Pose.Sing => "sprays",
        Pose.Drink or Pose.Pick or Pose.Dig => "drinks",
        Pose.Think or Pose.Listen => "looks back",
        Pose.Hug or Pose.HugBack => "hugs",
        Pose.Sleep or Pose.SleepInBed or Pose.Lie => "sleeps",
        _ => feels switch
        {
            Feeling.Asleep or Feeling.Tired => "sleeps",
            Feeling.Laughs => "laughs",
            Feeling.Happy or Feeling.Proud or Feeling.Friendly or Feeling.Yummy or Feeling.Content => "smiles",
            Feeling.Sad or Feeling.Worried or Feeling.Scared or Feeling.Cries or Feeling.Angry or Feeling.Sick or Feeling.Surprised => "worries",
            _ => "stands",
        },
    };

    // The tip of her trunk, which holds things, counted from her feet as shares of her picture.
    static Vector2 Tip(string deed) => deed switch
    {
        "points" => new(-.41f, .46f),
        "sprays" => new(-.34f, .83f),
        "sits" or "waves" or "laughs" => new(-.05f, .3f),
        _ => new(-.4f, .22f),
    };

    /// <summary>Paints her with her feet at 0, 0, if it is she.</summary>
    public static bool Paint(SKCanvas canvas, string who, Pose pose, Feeling feels, bool walks, Sprite? holds)
    {
        if (who is not ("🐘" or "muddy elephant")) return false;
        var deed = Deed(pose, feels, walks);
        Sprite picture = who == "🐘" ? $"elephant {deed}" : $"muddy elephant {(muddy.Contains(deed) ? deed : "stands")}";
        picture.Paint(canvas, SKRect.Create(-Size / 2, -Size * Feet, Size, Size));
        const float thing = 110;
        var tip = Tip(deed) * Size;
        holds?.Paint(canvas, SKRect.Create(tip.X - thing / 2, -tip.Y - thing / 2, thing, thing));
        return true;
    }
}
