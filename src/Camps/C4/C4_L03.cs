namespace Kestova.Camps;

/// <summary>Bear has a sore foot, and a toy ambulance looks for him everywhere.</summary>
public sealed partial class C4_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where is the ambulance?", "🚑");

    public override Place[] Places =>
    [
        Place.Party,
        Place.Meadow,
        Place.Paper,
        Place.Playground,
        Place.Hills,
        Place.Meadow,
        Place.Paper,
        Place.Farm,
    ];

    public override string[] Hosts => ["mei", "fox", "pip", "jun", "panda", "mouse", "owl", "fox"];

    internal const string CatIn = "cat in", CatOn = "cat on", CatOver = "cat over", Ambulance = "🚑", TheHill = "hill";

    public override Word[] Words =>
    [
        new("in", CatIn),
        new("on", CatOn),
        new("over", CatOver),
        new("ambulance", Ambulance),
        new("hill", TheHill),
    ];

    public override Phrase[] Phrases => ["Where is the ambulance?", ("It's under the bridge.", "🌉")];

    public override Phrase[] Tale => ["Bear has a sore foot.", "The toy ambulance looks for him on the hill, under the bridge and in the basket."];

    // Pieces of the landscape in the light of the hour.
    static Node Lit(Color light, params Node[] pieces)
    {
        var all = AsOne(pieces);
        pieces.Light(light);
        return all;
    }

    // Grass grows before the feet of whoever stands in it.
    static Node Grass(float x, float y, float width, Mood hour = Mood.Day) =>
        Lit(hour switch { Mood.Evening => "#FFD9B8", Mood.Night => "#8296E8", _ => Color.White }, Pic("tufts", x, y, width));

    // A hill whose foot is there.
    static Node Hill(float x, float foot, float width, string name = "hill") => Pic(name, x, foot + width * .477f, width);

    // Whoever is in a basket has its far side behind them.
    static Node Basket(string colour, float x, float y, float size, params Node[] who) =>
        AsOne([Pic($"{colour} basket inside", x, y, size).Floating(), .. who, Pic($"{colour} basket", x, y, size)]);

    static Node Closed(float x, float y, float size) => AsOne(Pic("yellow basket", x, y, size), Pic("yellow basket lid", x, y, size).Floating());

    // Who sits in a basket of that size lays both paws on its rim.
    static Node Sitter(string does, float x, float y, float size) => Pic($"{does} in a basket", x + size * .05f, y + size * .37f, size * 1.2f).Floating();

    // A face and two paws look out from under a basket.
    static Node Under(float x, float y, float size) => AsOne(Pic("cat lies", x, y, size), Tipped(x, y, size));

    static Node Tipped(float x, float y, float size) => Pic("green basket turned", x + size * .15f, y + size * .2f, size * .92f).Turned(-22);

    static Node Hatted(float x, float y, float size) =>
        AsOne(Pic("cat laughs", x, y, size), Pic("green basket turned", x + size * .02f, y + size * .45f, size * .8f).Turned(-6));

    // She hangs on the string of a balloon, with her hind legs in the air.
    static Node Flying(float x, float y, float size)
    {
        Vector2 paws = new(-.235f, .09f), knot = new(-.2f, .4f);
        return Group("flying", x, y, size, size,
            Pic("🎈", size * -.1f, size * .615f, size * .5f),
            Pic("cat jumps", 0, 0, size).Turned(-38),
            Cord("#3E8DF0", size * .018f, new[] { knot, new(-.23f, .25f), paws, new(-.25f, -.1f) }.Select(at => at * size)));
    }

    // Both paws hold the string of a balloon.
    static Node WithBalloon(float x, float y, float size)
    {
        Vector2 paws = new(-.03f, -.19f), knot = new(.2f, .35f);
        return Group("with balloon", x, y, size, size,
            Pic("🎈", size * .3f, size * .565f, size * .5f),
            Pic("cat holds", 0, 0, size),
            Cord("#3E8DF0", size * .018f, new[] { knot, new(.17f, .08f), paws, new(-.07f, -.34f) }.Select(at => at * size)));
    }

    // Here is room for somebody.
    static Node Ring(float x, float y, float size) => Group("frame", x, y, size, size,
        new Shape { Color = Color.White.Fade(.24f), Radius = size / 2, Border = 6, BorderColor = Color.White.Fade(.8f), Touchable = false },
        new LightsUp());

    // The ring is seen only while nothing lies there. Whoever comes meets somebody.
    static Node Free(string name, float x, float y, params (string Card, Node Meets)[] welcome)
    {
        var frame = Ring(0, 0, 190);
        var meets = Group("meets", 0, 0, 0, 0, welcome.Select(w => Later(Group(w.Card, 0, 0, 0, 0, new PopUp(), w.Meets))));
        return Group(name,
            x, y, 190, 190, new Shape { Color = Color.Clear }, new Occupied { Empty = frame }, new Welcome { Meets = meets }, frame, meets,
            Unframed(190));
    }

    static Node Unframed(float size)
    {
        var mark = RightMark(size, size);
        mark.Get<Shape>()!.Border = 0;
        return mark;
    }

    // They are dragged without a card around them.
    static void Things(CardDragPart part, IReadOnlyList<(string Name, Sprite Picture)> things, float size)
    {
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.dragItemList = [.. things.Select(t => Taker(t.Name, t.Picture, size, Unframed(size), WrongSign(size * .6f)))];
    }

    // A balloon so large that one sees only its lower half, and the ropes of a basket of that size.
    static Node Hanging(string colour, float basket, float y, float up)
    {
        var (rim, size) = (y + basket * .16f, basket * 1.6f);
        return AsOne(
        [
            .. new[] { -1, 1 }.Select(side => Cord("#8A5A3C", 7, new(side * basket * .42f, rim), new(side * size * .1f, y + up + 10))),
            Pic($"{colour} balloon", 0, y + up + size * .48f, size),
        ]);
    }

    static readonly Color[] wool = ["#5CCB72", "#FF9F43", "#58A8FF", "#B58CF5", "#FF7FB0"];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("cat on", () => [Closed(0, -120, 400), Friend("black cat", 0, Pose.Sit, 1, -55)]);
        Sprite.Paint("cat in", () => [Basket("red", 0, -110, 500, Sitter("white cat holds", 0, -110, 500))]);
        Sprite.Paint("cat under", () => [Under(-40, -100, 520)]);
        Sprite.Paint("cat over", () => [Basket("blue", 0, -170, 330), Flying(-40, 65, 320)]);
        foreach (var (i, color) in wool.Index()) Sprite.Paint($"wool {i}", 256, canvas =>
        {
            Drawn.Fill(canvas, "M 128 8 A 120 120 0 0 1 128 248 A 120 120 0 0 1 128 8 Z", color.Lighter(.2f), color.Darker(.12f));
            Drawn.Line(canvas, "M 40 90 Q 120 20 214 80 M 22 130 Q 120 50 232 122 M 26 168 Q 120 90 228 166 M 90 236 Q 60 150 110 40 M 150 238 Q 130 160 170 60",
                color.Darker(.2f), 9);
        });
    }
}
