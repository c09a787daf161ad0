namespace Kestova.Camps;

/// <summary>For pictures that lack something: their cards lie below each other at the right edge, so nobody stands behind them.</summary>
static class CardsAside
{
    /// <param name="margin">So much wider than a card is their tray.</param>
    public static Node Aside(this Node scene, float x = 835, float top = 283, float step = 215, float size = 1, float margin = 0)
    {
        foreach (var picture in Pictures(scene))
        {
            var cards = picture["cards"];
            foreach (var (i, home) in cards.Children.Index()) (home.Position, home.Scale) = (new(x, top - i * step), new(size));
            // Things lie on a tray, and words have boards of their own.
            if (cards[0].Get<Shape>()!.Color.A > 0) continue;
            cards.Add(Box(x, top - (cards.Children.Count - 1) * step / 2, 238 * size + margin, cards.Children.Count * step + 24, 36, "#FFF6E2", "#F3DDB4").Edged(8, "#E0A868"), 0);
        }
        return scene;
    }

    /// <summary>What was made for the upper part of the stage fills it.</summary>
    public static Node Nearer(this Node scene, float zoom, Vector2 by)
    {
        foreach (var picture in Pictures(scene)) picture.FillsStage(zoom, by);
        return scene;
    }

    /// <summary>The same for a single page.</summary>
    public static Node FillsStage(this Node page, float zoom, Vector2 by)
    {
        // Water and floors reach from side to side as they are.
        foreach (var piece in page.Children.Where(piece => piece.Name != "cards" && piece.Get<Backdrop>() is null && piece.Width < World.Width))
        {
            (piece.Position, piece.Scale) = (piece.Position * zoom + by, piece.Scale * zoom);
            foreach (var act in piece.Get<Acts>()?.acts ?? []) act.To = act.To * zoom + by;
        }
        return page;
    }

    /// <summary>Pictures that are asked about have the stage to themselves, with three cards at their right edge and nobody else before them.</summary>
    public static Node Beside(this Node scene, IReadOnlyList<Node> cards, float zoom, Vector2 by)
    {
        Vector2[] places = [new(780, 256), new(780, -36), new(780, -328)];
        foreach (var few in scene.AllBelow<FewAtOnce>()) few.places = places;
        foreach (var (i, card) in cards.Index()) card.Position = places[i % 3];
        foreach (var host in scene.Children.Where(piece => piece.Get<Actor>() is not null).ToArray()) host.Destroy();
        foreach (var page in scene["pages"].Children.SelectMany(asked => asked.Children)) page.FillsStage(zoom, by);
        return scene;
    }

    static IEnumerable<Node> Pictures(Node scene) => scene.Children.Where(piece => piece.Name.StartsWith("picture ", StringComparison.Ordinal));
}
