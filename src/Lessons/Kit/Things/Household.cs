using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Furniture that holds things.
public static partial class Kit
{
    /// <summary>
    /// The rooms' own furniture for scenes: "sofa", "shelf", "bed", "bath", "basin", "stove", "counter", "pot plant", "balloons" … Its back is at a wall that meets the floor at y. What is white in it takes a colour.
    /// </summary>
    public static Node Furniture(string name, float x, float y = -200, float size = 1, Color? color = null)
    {
        // Its picture reaches that far below the wall's foot.
        const float front = 80;
        var picture = Pic($"scenery/{name}", x, y - front * size, 0);
        (picture.Name, picture.Pivot, picture.Size) = (name, new(.5f, 0), picture.Get<Picture>()!.Sprite!.Size * size);
        picture.Get<Picture>()!.Color = color ?? Color.White;
        return picture.Floating();
    }

    /// <summary>A long bath full of foam, that wide, and whoever is in it.</summary>
    public static Node Bath(float x, float y, float size, params IEnumerable<IPiece?> bathers) =>
        AsOne([Pic("scenery/long bath", x, y, size), .. bathers, Near("long bath front", x, y, size)]);

    /// <summary>A fridge that stands on y, with its food on three shelves. Its child "door" opens with <see cref="Open"/>; each food is called by its picture.</summary>
    public static Node Fridge(float x, float y, params IReadOnlyList<Sprite> food) => Closet("fridge", x, y, food);

    /// <summary>A cupboard with things on its boards, behind a door that can be opened. It stands on y; each thing is called by its picture.</summary>
    public static Node Cupboard(float x, float y, params IReadOnlyList<Sprite> things) => Closet("cupboard", x, y, things);

    static Node Closet(string name, float x, float y, IReadOnlyList<Sprite> things)
    {
        const float width = 380, height = 700;
        var inside = Group("inside", 0, 0, width - 44, height - 44);
        foreach (var (i, thing) in things.Index())
            inside.Add(Pic(thing, (i % 3 - (Math.Min(3, things.Count - i / 3 * 3) - 1) / 2f) * 106, 150 - i / 3 * 210, 104));
        return new(name)
        {
            Position = new(x, y),
            Size = new(width, height),
            Pivot = new(.5f, 0),
            With =
            {
                Furniture($"open {name}", 0, 36 - height / 2), inside,
                new Node("door") { Position = new(width / 2, 0), Size = new(width, height), Pivot = new(1, .5f), With = { new Picture($"scenery/{name} door") } },
            },
        };
    }

    /// <summary>A window with its sill, in the colour of its frame. What is behind it counts from its middle: <c>Window(0, 90, 760, 560, Landscape(new(Place.Street, Mood.Night), .8f), Friend("owl", 0, Pose.Wave, 1, -400))</c>. Without a landscape it is a lit room.</summary>
    public static Node Window(float x, float y, float width, float height, Color frame, params IEnumerable<IPiece?> behind)
    {
        var rim = Math.Min(70, Math.Min(width, height) * .16f);
        return AsOne(
            Scenic.Box(x, y, width + rim, height + rim, rim * .4f, frame, frame.Darker(.1f)),
            Group("window", x, y, width, height, [new Mask { Radius = rim * .25f }, new Shape { Color = "#FFE9B8", Bottom = "#FFC46B", Touchable = false }, .. behind]),
            Scenic.Box(x, y - height / 2 - rim * .65f, width + rim * 1.5f, rim * .65f, rim * .23f, frame, frame.Darker(.14f)));
    }

    public static Node Window(float x, float y, float width, float height, params IEnumerable<IPiece?> behind) => Window(x, y, width, height, Color.White, behind);

    /// <summary>A bed that is seen from its foot. Whoever is in it looks out over the blanket: <c>Bed(300, Feet, 1.1f, Color.Blue, Friend("fox", 0, size: 1.1f))</c>.</summary>
    /// <param name="hangs">So far the blanket has turned, if nobody has made the bed.</param>
    public static Node Bed(float x, float foot, float size, Color blanket, Node? who = null, float hangs = 0) => AsOne(
        Scenic.Box(x, foot + 430 * size, 680 * size, 620 * size, 90 * size, "#C98A55", "#8F5A36"),
        Pic("pillow", x, foot + 430 * size, 600 * size),
        who?.At(x, foot).Floating(),
        Duvet(x, foot + 110 * size, 740 * size, 300 * size, blanket).Turned(hangs));

    /// <summary>A blanket full of stars over who lies or sits in a bed. Its light hem is where the face is.</summary>
    public static Node Duvet(float x, float y, float width, float height, Color color, Side face = Side.Above) =>
        Group("blanket", x, y, width, height, new Still { Margin = 8 }, new Duvet { Color = color, Face = face });

    /// <summary>Opens or closes a fridge or a cupboard.</summary>
    public static Tween Open(this Node furniture, bool open = true) => furniture["door"].TurnTo(new Vector3(0, open ? 108 : 0, 0), .5f);

    /// <summary>A fridge or a cupboard that is open already.</summary>
    public static Node Opened(this Node furniture)
    {
        furniture["door"].Rotation = new(0, 108, 0);
        return furniture;
    }

    /// <summary>An open shelf to put things on. Its boards are the children "board 1" (the lowest), "board 2" …; what is placed in one at y = 0 stands on it.</summary>
    public static Node Shelf(int boards, float x, float y, float width = 520, float step = 190)
    {
        var height = boards * step + 30;
        var shelf = new Node("shelf") { Position = new(x, y), Size = new(width, height), Pivot = new(.5f, 0), With = { new Shape { Color = "#C98E5C", Bottom = "#B97B4B", Radius = 36, Shadow = 12 }, new Surface { Material = Material.Timber } } };
        for (var i = 1; i <= boards; i++)
            shelf.Add(new Node($"board {i}")
            {
                Position = new(0, 30 + (i - 1) * step - height / 2),
                Size = new(width - 60, step - 30),
                Pivot = new(.5f, 0),
                With = { new Shape { Color = "#9A6844", Bottom = "#A9744D", Radius = 18 }, new Surface { Material = Material.Timber } },
            });
        return shelf;
    }

    /// <summary>
    /// A long table from side to side, on which things stand at y. It is painted on the scene itself, behind everything: <c>Scene(part, [new Backdrop(…), .. LongTable(-900, 900, 110), .. things])</c>.
    /// </summary>
    public static Line[] LongTable(float left, float right, float y)
    {
        return [Board(left + 60, Ground + 15, left + 60, y - 22), Board(right - 60, Ground + 15, right - 60, y - 22), Board(left, y - 22, right, y - 22)];

        static Line Board(float x, float y, float toX, float toY) => new() { Points = [new(x, y), new(toX, toY)], Thickness = 44, Color = "#B97B4B", Touchable = false };
    }

    /// <summary>A blanket on which things lie about, painted on the scene itself like the long table.</summary>
    public static Line[] Blanket(float left, float bottom, float right, float top)
    {
        static List<Vector2> Corners(float left, float bottom, float right, float top) => [new(left, bottom), new(right, bottom), new(right, top), new(left, top)];
        var (wide, high) = ((right - left) / 13, (top - bottom) / 7);
        Line Check(float left, float bottom, float right, float top) => new() { Points = Corners(left, bottom, right, top), Solid = true, Color = "#FF9F9F38", Touchable = false };
        return
        [
            new() { Points = Corners(left, bottom, right, top), Closed = true, Thickness = 70, Color = "#FF9F9F", Touchable = false },
            new() { Points = Corners(left, bottom, right, top), Solid = true, Color = "#FFF3DC", Touchable = false },
            .. Enumerable.Range(0, 6).Select(i => Check(left + (i * 2 + 1) * wide, bottom, left + (i * 2 + 2) * wide, top)),
            .. Enumerable.Range(0, 3).Select(i => Check(left, bottom + (i * 2 + 1) * high, right, bottom + (i * 2 + 2) * high)),
        ];
    }

    /// <summary>A table so near that only its top is seen: things stand on it from here down, and friends behind it.</summary>
    public static Node TableEdge(float y = -250, Color? cloth = null) => AsOne(
        Scenic.Box(0, y - 200, 2000, 400, 0, cloth ?? "#FFD9A0", (cloth ?? "#F2BC7E").Darker(.1f)), Scenic.Box(0, y, 2000, 36, 0, "#FFF1D6"));

    /// <summary>The same with a wide top for all that lies there: of wood, or under a cloth with a white edge.</summary>
    public static Node NearTable(float y = -210, Color? cloth = null) => cloth is { } color
        ? AsOne(Scenic.Box(0, y - 300, 2000, 600, 0, color, color.Darker(.14f)), AsOne(SideBySide(14, 150).Select(x => Scenic.Oval(x, y - 14, 160, 80, "#FFFFFF", "#EFEAF6"))))
        : AsOne(Scenic.Plank(0, y - 260, 1960, 300), Scenic.Plank(0, y - 65, 1990, 130, "#F9D9AE"));

    /// <summary>A table on which things stand at y = 0 of its child "top".</summary>
    public static Node Table(float x, float y, float width = 700, float height = 260, Color? cloth = null)
    {
        var color = cloth ?? "#C98E5C";
        return new("table")
        {
            Position = new(x, y),
            Size = new(width, height),
            Pivot = new(.5f, 0),
            With =
            {
                Kit.Flat("leg", width * -.4f, -20, 40, height - 40, "#A9704A", 14), Kit.Flat("leg", width * .4f, -20, 40, height - 40, "#A9704A", 14),
                Scenic.Cut(FormattableString.Invariant($"M {-width / 2 + 8} 0 L {width / 2 - 8} 0 L {width / 2 - 62} -58 L {62 - width / 2} -58 Z"), 16, color.Lighter(.34f), color.Lighter(.18f)).At(0, height / 2 - 14),
                new Node("board") { Position = new(0, height / 2 - 24), Size = new(width, 48), With = { new Shape { Color = color.Lighter(.1f), Bottom = color.Darker(.1f), Radius = 24 }, new Surface { Material = Material.Clay } } },
                new Node("top") { Position = new(0, height / 2 - 6), Size = new(width, 0) },
            },
        };
    }
}
