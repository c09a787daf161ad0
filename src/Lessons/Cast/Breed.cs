namespace Kestova.Lessons;

enum Coat { Plain, Stripes, Patches, Saddle, Band, Wool }

/// <summary>An animal on four legs: what it is coloured like, and how it is built.</summary>
/// <param name="Belly">Of its chest, too.</param>
sealed record Breed(Color Fur, Color Belly, Coat Coat = Coat.Plain)
{
    /// <summary>Of its stripes, patches and the like.</summary>
    public Color Marks { get; init; } = "#4F415E";

    /// <summary>Clear is that of the fur.</summary>
    public Color Legs { get; init; } = Color.Clear;

    public Color Paws { get; init; } = Color.Clear;
    public Color Tail { get; init; } = Color.Clear;

    /// <summary>A tuft, a puff, or the end of a brush.</summary>
    public Color Tip { get; init; } = Color.Clear;

    /// <summary>How thick the tail is: 0 is only a tip.</summary>
    public float Brush { get; init; } = 24;

    public bool HasHooves { get; init; }

    /// <summary>How many times as long, high and stout it is as a cat, and how large its head.</summary>
    public float Long { get; init; } = 1;

    public float High { get; init; } = 1;
    public float Stout { get; init; } = 1;
    public float Head { get; init; } = 1;

    /// <summary>Where a part of its body is that a cat has there.</summary>
    public Vector2 Place(Vector2 at) => at * new Vector2(Long, High);

    static readonly Color hoof = "#5B5168";

    static readonly Dictionary<string, (float Size, Breed Breed)> all = new()
    {
        ["🐱"] = (.6f, new("#FFB233", "#FFE7B8", Coat.Stripes) { Marks = "#F08F2A", Paws = "#FFEBC6" }),
        ["🐶"] = (.68f, new("#EDB98E", "#F9E0C8", Coat.Saddle) { Marks = "#8F6158", Paws = "#F9E0C8", Tail = "#8F6158", Tip = "#F9E0C8" }),
        ["🐮"] = (1, new("#F3F0F8", "#FFFFFF", Coat.Patches) { Marks = "#5A5766", Paws = hoof, HasHooves = true, Brush = 14, Tip = "#5A5766", Long = 1.22f, High = 1.14f, Stout = 1.16f, Head = .9f }),
        ["🐷"] = (.76f, new("#FF93BC", "#FFB3D0") { Paws = "#C9567F", HasHooves = true, Brush = 15, Long = 1.05f, High = .9f, Stout = 1.16f }),
        ["🦁"] = (.98f, new("#F7AE42", "#FFD890") { Tip = "#7C4459", Brush = 20, Long = 1.1f, High = 1.08f }),
        ["🐯"] = (.96f, new("#F67F35", "#F6EDFB", Coat.Stripes) { Paws = "#F6EDFB", Brush = 28, Tip = "#4F415E", Long = 1.12f, High = 1.04f, Stout = 1.06f }),
        ["🐰"] = (.5f, new("#EAE5F2", "#FFFFFF") { Brush = 0, Tip = "#FFFFFF", High = .84f }),
        ["🐭"] = (.34f, new("#CFC4E0", "#EDE6F6") { Paws = "#F5A9B8", Tail = "#F08FA0", Brush = 12, High = .8f, Long = .94f }),
        ["🐻"] = (1, new("#94604F", "#B37F66") { Brush = 0, Tip = "#94604F", Long = 1.06f, Stout = 1.2f }),
        ["🐻‍❄️"] = (1.05f, new("#F1EEF8", "#FFFFFF") { Brush = 0, Tip = "#F1EEF8", Long = 1.06f, Stout = 1.2f }),
        ["🐼"] = (.94f, new("#F0EBF6", "#FFFFFF", Coat.Band) { Marks = "#5D5088", Legs = "#5D5088", Brush = 0, Tip = "#F0EBF6", Stout = 1.2f }),
        ["🦊"] = (.62f, new("#F77E35", "#FFEBDD") { Legs = "#F77E35", Paws = "#5A3F4C", Brush = 52, Tip = "#FFF3EA" }),
        ["🐺"] = (.8f, new("#A19EAA", "#DAD6E2") { Brush = 48, Tip = "#77748A", High = 1.08f }),
        ["🦝"] = (.6f, new("#A5A3AF", "#C9C7D3") { Paws = "#5C5E70", Brush = 46, Tip = "#4B4D5E" }),
        ["🐹"] = (.4f, new("#F3AE7C", "#FFE3CB") { Paws = "#FFC9B0", Brush = 0, Tip = "#F3AE7C", High = .78f, Stout = 1.1f }),
        ["🐨"] = (.6f, new("#ADACB8", "#DCDAE4") { Brush = 0, Tip = "#ADACB8", Stout = 1.08f }),
        [Face.Horse] = (1.12f, new("#AD7257", "#C98F6F") { Paws = hoof, HasHooves = true, Tail = "#4F3B4C", Brush = 44, Long = 1.16f, High = 1.34f, Stout = 1.06f, Head = .94f }),
        [Face.Sheep] = (.78f, new("#F4F1FA", "#F4F1FA", Coat.Wool) { Legs = "#DDA677", Paws = hoof, HasHooves = true, Brush = 0, Tip = "#F4F1FA", Stout = 1.1f }),
    };

    // Emoji that show the whole animal.
    static readonly Dictionary<string, string> heads = new()
    {
        ["🐈"] = "🐱", ["🐕"] = "🐶", ["🐄"] = "🐮", ["🐖"] = "🐷", ["🐅"] = "🐯", ["🐇"] = "🐰", ["🐁"] = "🐭", ["🐎"] = Face.Horse, ["🐑"] = Face.Sheep,
    };

    // The same animals in other colours. Their heads are painted with the coats.
    static readonly Dictionary<string, (string Like, Func<Breed, Breed> Coloured)> coats = new()
    {
        ["black cat"] = ("🐱", b => b with { Fur = "#4A4658", Belly = "#5E596E", Marks = "#393547", Paws = "#5E596E" }),
        ["white dog"] = ("🐶", b => b with { Fur = "#F1EFF6", Belly = Color.White, Marks = "#D6D2E0", Paws = Color.White, Tail = "#F1EFF6", Tip = Color.White }),
        ["gray horse"] = (Face.Horse, b => b with { Fur = "#A9ACB9", Belly = "#C6C8D3", Tail = "#6A6C7C" }),
        ["brown cow"] = ("🐮", b => b with { Fur = "#A56A48", Belly = "#BC8361", Marks = "#6B4330", Tip = "#6B4330" }),
    };

    /// <summary>All who have a picture of their own.</summary>
    public static readonly IReadOnlySet<string> Whole = new HashSet<string>([.. heads.Keys, .. coats.Keys, "🐈‍⬛"]);

    /// <summary>Who "🐈" is, or "🐾🦁". Null for those who go on two legs.</summary>
    public static Role? Find(string who)
    {
        if (coats.TryGetValue(who == "🐈‍⬛" ? "black cat" : who, out var coat)) return Make("head of a " + (who == "🐈‍⬛" ? "black cat" : who), all[coat.Like].Size, coat.Coloured(all[coat.Like].Breed));
        var head = heads.GetValueOrDefault(who) ?? (who.StartsWith("🐾", StringComparison.Ordinal) ? who["🐾".Length..] : "");
        return all.TryGetValue(head, out var found) ? Make(head, found.Size, found.Breed) : null;

        Role Make(string head, float size, Breed breed) => new(who, head, breed.Fur, breed.Fur, breed.Fur, size) { Breed = breed };
    }
}
