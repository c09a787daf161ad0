namespace Kestova.Camps;

/// <summary>Goes one stride with each word of a sentence, and would arrive with the last one.</summary>
public sealed class Strides : Component
{
    public Vector2 way;
    public float size = 1;

    (Vector2 Place, Vector2 Scale) first;

    protected override void OnCreated() => first = (Node.Position, Node.Scale);

    void Go(float share)
    {
        Node.MoveTo(first.Place + way * share, .6f);
        if (size != 1) Node.ScaleTo(first.Scale * (1 + (size - 1) * share), .6f);
    }

    /// <summary>So many words of the sentence that this picture tells are found, and this was the last of them.</summary>
    public static void Go(Node? picture, int words, int of, string word = "")
    {
        foreach (var strides in picture?.AllBelow<Strides>() ?? []) strides.Go((float)words / of);
        if (words < of) picture?.Hears(word, words);
    }
}

static class Striding
{
    /// <summary>Is there when the sentence is whole, and so many times as large.</summary>
    public static Node StridesTo(this Node who, float x, float y, float size = 1)
    {
        who.Add(new Strides { way = new Vector2(x, y) - who.Position, size = size });
        return who;
    }
}
