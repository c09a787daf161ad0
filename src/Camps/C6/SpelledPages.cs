namespace Kestova.Camps;

/// <summary>Letters build the word of each page, which goes on when the word is there.</summary>
public abstract class SpelledPages : WordShipPart
{
    public Node? pages;

    protected override void TellQuestion()
    {
        base.TellQuestion();
        pages?.Children.ShowOnly(wordnum - 1);
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        yield return Run(base.ClickedRight(dragt, dropt));
        if (pages is null || dropt.Parent!.Children.Any(place => place["right"] is { Active: false })) yield break;
        foreach (var then in pages[wordnum - 1].AllBelow<Consequence>().ToArray()) then.Node.Show();
    }
}

static class Spelled
{
    /// <param name="leans">What leans a little more with every mistake, and falls with the last one: a picture called so for each.</param>
    public static Node On(SpelledPages part, string leans, string lost, params IReadOnlyList<(string Word, string Line, Node Page)> asked)
    {
        var scene = By(part, () => BuildWords("📚", lost, [.. asked.Select(a => (a.Word, (Sprite)"📖", a.Line))]));
        scene["picture"].Destroy();
        part.topImg = null;
        part.ship_sprite = [.. Enumerable.Range(0, part.wrongMaxCount).Select(mistakes => (Sprite)$"{leans} {mistakes}")];
        part.shipImg!.Sprite = part.ship_sprite[0];
        scene["gameover"]["sign"].Children[0].Get<Picture>()!.Sprite = $"{leans} {part.wrongMaxCount}";
        (part.shipImg.Node.Position, part.shipImg.Node.Size) = (new(-740, 170), new(470, 470));
        foreach (var (name, y) in new[] { ("slot", -135f), ("card", -284) }) (scene[name].Position, scene[name].Scale) = (new(60, y), new(.86f));
        part.pages = Group("pages", 0, 0, World.Width, World.Height, asked.Select((a, i) => i == 0 ? a.Page : Later(a.Page)));
        return scene.Lying(part.pages);
    }
}
