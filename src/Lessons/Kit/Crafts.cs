namespace Kestova.Lessons;

/// <summary>Cards that belong to their place: words are written on wood, cloth or paper, and pictures lie on cards.</summary>
static class Crafts
{
    /// <summary>Darker than elsewhere, since wood is darker than paper.</summary>
    static readonly Color letters = "#1B2B4B";

    public static Material Of(Place place, Mood mood = Mood.Day) => place switch
    {
        Place.Snow => Material.Snowy,
        _ when place is Place.Beach or Place.Island || place.IsUnderwater => Material.Driftwood,
        Place.Sea or Place.ShipDeck or Place.Party or Place.Circus or Place.Theatre or Place.Castle or Place.Airport => Material.Cloth,
        Place.Space => Material.Glass,
        Place.Meadow or Place.Hills or Place.Night or Place.Street or Place.Market or Place.SchoolYard or Place.Playground or Place.Park or Place.Zoo or Place.Garden or Place.Farm
            or Place.Forest or Place.Jungle or Place.Desert or Place.Mountains or Place.River or Place.Cave or Place.CampSite => mood.HasFlag(Mood.Snow) ? Material.Snowy : Material.Wood,
        _ => Material.Tag,
    };

    /// <summary>Gives every plain card on this stage the look of its place.</summary>
    public static void Dress(Node stage, Backdrop place)
    {
        var material = Of(place.Place, place.Mood);
        // Lessons begin with other trimmings.
        var first = Lesson.Number.Lesson + Lesson.Number.Part;
        Shape[] plain = [.. stage.AllBelow<Shape>().Where(IsPlain)];
        foreach (var (i, shape) in plain.Index())
        {
            var surface = shape.Node.Get<Surface>() ?? shape.Node.Add(new Surface());
            var card = CardOf(shape.Node);
            (surface.Material, surface.Kind, surface.HasPicture) = (material, first + i, IsPaper(shape.Node) || ShowsPicture(card) || card.Below<Label>() is null);
            foreach (var label in card.AllBelow<Label>().Where(l => l.Color == Color.Ink)) label.Color = letters;
        }
    }

    /// <summary>The card with this face has got another picture, or a word instead.</summary>
    public static void Fit(Node face)
    {
        if ((face.Get<Surface>() ?? face.Parent?.Get<Surface>() ?? face.Parent?.Child("back")?.Get<Surface>()) is { Material: not Material.Hollow } surface)
            surface.HasPicture = ShowsPicture(face);
    }

    static bool IsPlain(Shape shape)
    {
        var (node, color) = (shape.Node, shape.Color);
        if (shape is { Oval: true } or { Radius: <= 0 } or { Border: > 0 } || color.A < 255 || Math.Min(color.R, Math.Min(color.G, color.B)) < 185) return false;
        if (IsPaper(node)) return true;
        if (node is not { Width: > 100 and < 700, Height: > 60 and < 640 }) return false;
        var card = CardOf(node);
        return card.Child("wrong") is not null || card.Components.Any(c => c is Draggable or Button)
            || node.Name.Split(' ')[0] is "card" or "picture" or "photo" or "sign" or "label" or "name" or "tag" or "word" or "letter";
    }

    // Whole sentences are written on it.
    static bool IsPaper(Node node) => node.Name is "paper" or "sheet" or "list" or "poster" or "note" && node.Width > 300;

    // Some cards have their shape on a child.
    static Node CardOf(Node node) => node.Name is "back" or "face" && node.Parent is { } card && card.Child("back") is not null ? card : node.Name == Sheet ? CardOf(node.Parent!.Parent!) : node;

    /// <summary>What the cards on a board are made of.</summary>
    public const string Sheet = "sheet of a card";

    static bool ShowsPicture(Node node) =>
        node.Get<Picture>()?.Sprite is not null || node.Children.Any(c => c.Active && c.Name is not ("right" or "wrong") && ShowsPicture(c));
}
