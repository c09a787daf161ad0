namespace Kestova.Camps;

/// <summary>Pictures that are asked about. A right answer brings what stands in their child "then".</summary>
static class Snapshots
{
    /// <summary>A frame with a picture for each question; all but the first wait for theirs.</summary>
    public static Node Framed(string name, float x, float y, IReadOnlyList<Node> pictures, Color? frame = null) =>
        Group(name, x, y, pictures[0].Width + 28, pictures[0].Height + 28,
        [new Shape { Color = frame ?? Color.White, Radius = 44, Shadow = 12 }, .. pictures.Select((picture, i) => Waits(i, picture))]);

    /// <summary>Of several pictures only the first is there from the beginning.</summary>
    public static Node Waits(int i, Node picture) => i == 0 ? picture : Later(picture);

    /// <summary>A place for a written word, anywhere on something. The right word stays there, and more may come with it.</summary>
    public static Node Spot(string name, string word, float x, float y, float width, float height, Vector2 sign, IEnumerable<Node> with, params IEnumerable<Node> then) =>
        Group(name, x, y, width, height,
    [
        new Shape { Color = Color.Clear }, .. with,
        Group("gap", sign.X, sign.Y, 250, 96,
            new Shape { Color = Color.White.Fade(.8f), Radius = 30, Border = 7, BorderColor = Color.SoftInk.Fade(.45f), Touchable = false }),
        Later("right",
            Group("", 0, 0, width, height,
                [.. then, Panel("sign", sign.X, sign.Y, 262, 108, Color.Yellow, new PopUp(), Text(word, 62, 0, 0, 240, weight: 800))])),
    ]);
}
