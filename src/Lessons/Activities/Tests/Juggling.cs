using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>The air above a friend who asks. What the child finds flies there and is juggled, until it all comes down after the last question.</summary>
public sealed class Juggling : Component
{
    const int Most = 5;
    const float Size = 132, High = 245, Apart = MathF.PI / 6;

    readonly List<Node> things = [];
    Node? seen;

    protected override void OnFrame()
    {
        if (Node.Parent?.Get<TestOnePickPart>() is not { } part || part.firstObj == seen) return;
        seen = part.firstObj;
        if (seen?.Child("face")?.Below<Picture>()?.Sprite is not { } picture) return;
        Catch(picture, seen.Middle);
        // The last throw is one too many, and there is a moment left to see it.
        if (part.sectionNo == part.QuestionCount - 1) Drop(.4f);
    }

    protected override void OnHidden()
    {
        foreach (var thing in things) thing.Destroy();
        things.Clear();
    }

    void Catch(Sprite picture, Vector2 from)
    {
        if (things.Count == Most)
        {
            things[^1].Destroy();
            things.RemoveAt(Most - 1);
        }
        var thing = Node.Add(Pic(picture, 0, 0, Size));
        thing.WorldPosition = from;
        things.Insert(0, thing);
        for (var i = 0; i < things.Count; i++)
        {
            var (x, y) = MathF.SinCos((i - (things.Count - 1) / 2f) * Apart);
            things[i].MoveTo(new Vector2(-x, y) * High, .35f);
        }
    }

    void Drop(float delay)
    {
        var floor = Kit.Ground + Size / 2 - Node.Position.Y;
        for (var i = 0; i < things.Count; i++)
        {
            things[i].MoveTo(new Vector2(((things.Count - 1) / 2f - i) * Size * .8f, floor), .4f).Ease(Ease.In).Delay(delay);
            things[i].TurnTo(new Vector3(0, 0, i % 2 == 0 ? 70 : -100), .4f).Delay(delay);
        }
    }
}
