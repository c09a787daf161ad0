namespace Kestova.Camps;

/// <summary>Small tricks of the friends in this camp.</summary>
static class Tricks
{
    /// <summary>Comes again with the next picture, and is only seen in the last one.</summary>
    public static Node OnlyLast(this Node who)
    {
        who.Add(new InLast());
        return who;
    }

    /// <summary>Closes one of Fox's eyes for a moment.</summary>
    public static Node Winks(this Node fox, bool left, float at)
    {
        var lid = Group("lid", 0, 0, 0, 0).Comes(at).Leaves(at + .8f);
        fox.OnFace(lid, .09f, .13f);
        var wide = lid.Width;
        lid.Position += new Vector2((left ? -1 : 1) * 1.17f * wide, 0);
        lid.Add(Pill("fur", 0, 0, wide, wide * 1.1f, "#FB9440"));
        lid.Add(new Node("lashes")
        {
            With =
            {
                new Line
                {
                    Points = [.. Enumerable.Range(0, 9).Select(i => new Vector2((i - 4) * .11f * wide, -.14f * wide * MathF.Sin(i * MathF.PI / 8)))],
                    Thickness = wide * .13f,
                    Color = "#4A2C35",
                    Touchable = false,
                },
            },
        });
        return fox;
    }
}

/// <summary>Hides its node as soon as the picture behind its own shows.</summary>
public sealed class InLast : Component
{
    protected override void OnFrame()
    {
        var picture = Node.Parent!;
        Node.Opacity = picture.Parent!.Children.ElementAtOrDefault(picture.Index + 1) is { Shown: true } ? 0 : 1;
    }
}
