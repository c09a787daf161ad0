namespace Kestova.Lessons;

/// <summary>With each line another place of the picture is seen from close by: its middle, and how large it gets. Afterwards one sees all of it.</summary>
public sealed class ViewsOfLines : Component
{
    public Vector3[] Views = [];

    int seen = -1;

    protected override void OnFrame()
    {
        if (Node.Above<IntroPart>()!.sectionNo is var now && now == seen) return;
        var seconds = seen < 0 ? 0 : .6f;
        seen = now;
        var view = seen < Views.Length ? Views[seen] : new(0, 0, 1);
        // It is seen above the subtitle, and the picture still fills the window.
        var farthest = new Vector2(960, 540) * (view.Z - 1);
        Node.ScaleTo(view.Z, seconds).Ease(Ease.InOut);
        Node.MoveLocalTo(Vector2.Clamp(new Vector2(0, 60) - new Vector2(view.X, view.Y) * view.Z, -farthest, farthest), seconds).Ease(Ease.InOut);
    }
}
