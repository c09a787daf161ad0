/*
 * Turns a name or an emoji into a Role, the record of head, clothes, colours and size by which a
 * figure is dressed. Role.Of asks its sources in a fixed order: friends by name, animals that
 * Formed finds, the suited table, and last the face and uniform of anybody else. A source that
 * knows the name answers at once, so an earlier one hides a later one. The tables are static and
 * built once, in the order in which they stand. A friend is handed out as the one shared Role,
 * while the others are made anew at each call.
 */
namespace Kestova.Lessons;

/// <summary>Who plays in the lessons: a head, clothes, a size and a way to be called. Each friend speaks with the voice of the same name.</summary>
public sealed record Role(string Name, Sprite Head, Color Shirt, Color Trousers, Color Skin, float Size = 1)
{
    /// <summary>
    /// Whoever is made without naming shoes wears these, as the fox, the bear and everybody from
    /// the suited table do.
    /// </summary>
    public Color Shoes { get; init; } = "#F2F6FB";

    /// <summary>Clear is none.</summary>
    public Color Tail { get; init; } = Color.Clear;

    public Color Tip { get; init; } = Color.Clear;
    public bool HasSkirt { get; init; }
    internal Print Print { get; init; } = Print.Plain;
    /// <summary>
    /// Of fills this in for those whom Uniform.Of knows. Portrait then takes the picture called by
    /// Name instead of Head, so Name has to be one that a Sprite can be made from.
    /// </summary>
    internal Uniform? Uniform { get; init; }

    /// <summary>By which one knows them on a small picture.</summary>
    public Sprite Portrait => Uniform is null ? Head : Name;

    /// <summary>A snail or a teddy is a picture as it is.</summary>
    public bool HasFace => Face.Of(Head) is not null;

    /// <summary>
    /// Must stand above Friends and suited: static fields get their values from top to bottom, and
    /// below them both colours would still be empty when the tables copy them.
    /// </summary>
    static readonly Color jeans = "#35507F", skin = "#F7C8A8";

    /// <summary>The friends whom children meet in every camp. Each wears the same clothes everywhere.</summary>
    public static readonly IReadOnlyDictionary<string, Role> Friends = new Role[]
    {
        new("pip", Face.Chick, "#FF7FA8", "#FFB02E", "#FFC93C", .82f) { HasSkirt = true, Shoes = "#FF8A3D", Print = Print.Dots },
        new("fox", "🦊", "#4FA3FF", jeans, "#F0833A") { Tail = "#F0833A", Tip = "#FFF3EA", Print = Print.Zigzag },
        new("bear", "🐻", "#FF6F6F", "#4A6696", "#A5694A", 1.1f) { Print = Print.Stripes },
        new("panda", "🐼", "#5CCB72", "#3F4A6B", "#45405F", 1.06f) { Print = Print.Leaves },
        new("rabbit", "🐰", "#B58CF5", "#FFC04D", "#EDEBF2", .9f) { HasSkirt = true, Print = Print.Flowers },
        new("mouse", "🐭", "#FFB8D2", "#8C7FD6", "#CFC6DE", .66f) { Tail = "#E9A7BB", HasSkirt = true, Print = Print.Hearts },
        new("owl", Face.Owl, "#2FB5A8", "#6B4632", "#9A6A4B", .88f) { HasSkirt = true, Shoes = "#FFB02E", Print = Print.Diamonds },
        new("snail", "🐌", Color.White, Color.White, Color.White, .55f),
        new("zarir", "🦝", "#7D55E0", "#1F3157", "#5C5E70", .95f) { Tail = "#8A8C9C", Tip = "#4B4D5E", Print = Print.Stars },
        new("mei", "👧🏻", "#FF8FB8", "#6C8CF0", skin, .9f) { HasSkirt = true, Shoes = "#FF5D7E", Print = Print.Hearts },
        new("jun", "👦🏻", "#FFB84A", "#4F7DE0", skin, .94f) { Shoes = "#57C568", Print = Print.Stripes },
        new("mum", "👩🏻", "#F2647A", "#7B5BB8", skin, 1.16f) { HasSkirt = true, Shoes = "#B3405A", Print = Print.Dots },
        new("dad", "👨🏻", "#3DAE8B", "#3B4A66", skin, 1.22f) { Shoes = "#6B4632", Print = Print.Checks },
        new("grandma", "👵🏻", "#9B7BE0", "#5D6FA8", skin, 1.08f) { HasSkirt = true, Shoes = "#7A4B5E", Print = Print.Flowers },
        new("grandpa", "👴🏻", "#8FA86B", "#6B5B4B", skin, 1.12f) { Shoes = "#5B4636", Print = Print.Diamonds },
        new("teddy", "🧸", Color.White, Color.White, Color.White, .5f),
        new("robot", "🤖", "#C9D3E6", "#8CA0C4", "#AAB8D2", .95f) { Shoes = "#F2647A", Print = Print.None },
    }.ToDictionary(f => f.Name);

    // Animals and people who come once or twice, in the colours that suit them.
    static readonly Dictionary<string, (Color Shirt, Color Trousers, Color Skin, Color Tail)> suited = new()
    {
        ["🐶"] = ("#FF9F4A", jeans, "#C99468", "#C99468"), ["🐱"] = ("#5CC8C0", "#5D5FA8", "#FFB02E", "#FFB02E"), ["🐵"] = ("#FFD23F", "#4F8A5B", "#7A5040", "#7A5040"),
        ["🐯"] = ("#57C568", jeans, "#FF8A2B", "#FF8A2B"), ["🦁"] = ("#FFD76A", "#8A5A3C", "#F0A030", "#F0A030"), ["🐮"] = ("#8FD468", "#4A6696", "#F4F4F8", "#55566B"),
        ["🐷"] = ("#7FB8FF", "#E87FA8", "#FF9CC0", "#FF9CC0"), ["🐸"] = ("#FF9F4A", "#3F7BC0", "#3FC08A", Color.Clear), ["🐨"] = ("#F59AB5", "#5D6FA8", "#A3A3AD", Color.Clear),
        ["🐺"] = ("#E05D5D", "#3B3F55", "#8E8E98", "#8E8E98"), ["🐹"] = ("#58BFFF", "#A86BD6", "#F5B080", Color.Clear), ["👽"] = ("#6B5BD6", "#3F4A8B", "#6FD46B", Color.Clear),
        ["👶🏻"] = ("#A8E0FF", "#FFFFFF", skin, Color.Clear), ["🎅🏻"] = ("#E5484D", "#B8323A", "#FFFFFF", Color.Clear),
        [Face.Crocodile] = ("#FFC93C", "#4A6696", "#7CC95E", "#5DB35A"),
        [Face.Penguin] = ("#FF8A5C", "#FFB02E", "#4E3A9E", Color.Clear),
        [Face.Duck] = ("#FFD23F", "#4A6696", "#E4E1F0", Color.Clear),
        ["🐻‍❄️"] = ("#6FC3EE", "#4A6696", "#F1F3F8", Color.Clear),
        ["🧔🏻‍♂️"] = ("#4C9FB8", "#4A5A78", skin, Color.Clear), ["🤡"] = ("#FFC93C", "#5B8DEF", "#FFFFFF", Color.Clear),
    };

    /// <summary>A friend by name, or anybody by the head: "🦁", "👮🏻". Uniforms go on in the colour of their coats.</summary>
    public static Role Of(string who)
    {
        // Friends are keyed by name, not by head: "fox" ends here, while "🦊" goes on to the
        // sources below.
        if (Friends.TryGetValue(who, out var friend)) return friend;
        // The white clothes only fill the places of the record here. A pet gets the picture of it
        // standing; the others are shown by the very name that was asked for.
        if (Formed.Find(who) is { } animal) return new(who, animal.IsPet ? $"{animal.Name} stands" : who, Color.White, Color.White, Color.White, animal.Tall);
        // The print hangs on the last rune alone, so the same animal wears the same one each time.
        // "🐶" is 128054, which leaves 4 when divided by the 5 prints, and so gets Print.Leaves.
        if (suited.TryGetValue(who, out var suit)) return new(who, who == "🐸" ? Face.Frog : who, suit.Shirt, suit.Trousers, suit.Skin, who == "👶🏻" ? .7f : 1) { Tail = suit.Tail, Print = prints[who.EnumerateRunes().Last().Value % prints.Length] };
        // A uniform may bring a head of its own; without one the emoji itself is the head. The
        // face is looked for on this head, not on the emoji that was asked for.
        Sprite head = Uniform.Of(who)?.Head(who) ?? who;
        // Without a face there is nothing to dress or to take a skin colour from, so it stays a
        // picture, at .8 of the usual size.
        if (Face.Of(head) is not { } face) return new(who, who, Color.White, Color.White, Color.White, .8f);
        // Hands must match the face. If Person has no skin for this head, the colour is read from
        // the picture, 18 face units above the mouth and off to the side; dividing by face.Size
        // turns units into fractions of the picture.
        var hands = Person.Of(head.Name)?.Skin ?? head.ColorAt(face.Middle + face.Seen(45, -50).X / face.Size, face.Mouth - 18 / face.Size);
        // Both emoji take two chars in a string, hence the first two are compared. A bare name of
        // a single char would throw here.
        if (Uniform.Of(who) is { } uniform) return new(who, head, uniform.Sleeves, uniform.Trousers, hands, 1.12f) { Uniform = uniform, Shoes = "#3B4A66", Print = uniform.Print, HasSkirt = Face.Bare(who)[..2] is "👰" or "👸" };
        // The friends' relations wear what they wear, in other colours.
        var like = Friends.Values.FirstOrDefault(f => Face.Bare(f.Head.Name) == Face.Bare(who)) ?? Friends[who.StartsWith("👩", StringComparison.Ordinal) || who.Contains('♀') ? "mum" : who.StartsWith("👨", StringComparison.Ordinal) || who.Contains('♂') ? "dad" : "jun"];
        // Trousers, shoes, print, skirt and size stay those of the relation. An emoji that ends in
        // a skin tone gets its shirt by that tone: "👩🏻" ends in 127995, which 5 divides evenly, so
        // she is dressed like mum but in the first shirt.
        return like with { Name = who, Head = who, Skin = hands, Shirt = shirts[who.EnumerateRunes().Last().Value % shirts.Length] };
    }

    /// <summary>
    /// Of divides by the length and uses the rest as an index, so adding, removing or moving an
    /// entry changes what the suited ones wear.
    /// </summary>
    static readonly Print[] prints = [Print.Stripes, Print.Checks, Print.Dots, Print.Plain, Print.Leaves];

    /// <summary>
    /// Chosen by the remainder as the prints are; another length or order gives the relations other
    /// shirts.
    /// </summary>
    static readonly Color[] shirts = ["#58BFFF", "#FFB84A", "#9CE07B", "#FF8FB8", "#B58CF5"];
}
