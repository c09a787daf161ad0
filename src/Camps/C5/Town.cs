namespace Kestova.Camps;

/// <summary>A town from above. It turns and moves under a car that always looks up, so that the driver's left is the child's left.</summary>
public sealed class Town : Component
{
    const float Block = 760, Road = 190, Stop = 200, Bend = .8f, Drives = 2;

    static readonly Vector2 car = new(0, -40);

    (Vector2 Place, float Heading) at;

    // It waits before the first crossing.
    protected override void OnShown() => Look(new(0, -Stop), 0);

    /// <summary>To the next crossing: 90 is left, -90 right, 180 back, and 0 straight ahead.</summary>
    public void Drive(float turn) => Run(Go(turn));

    Steps Go(float turn)
    {
        var (place, heading) = at;
        if (turn != 0)
        {
            for (var t = 0f; t < 1; t += (float)World.Tick / Bend)
            {
                Look(place + Arc(heading, turn, t), heading + turn * t);
                yield return Wait.Frame;
            }
            (place, heading) = (place + Arc(heading, turn, 1), heading + turn);
        }
        var (way, seconds) = turn == 0 ? (Block, Drives) : (Block - 2 * Stop, Drives - Bend);
        for (var t = 0f; t < 1; t += (float)World.Tick / seconds)
        {
            // It comes rolling out of a bend, and always brakes softly.
            Look(place + Ahead(heading) * way * (turn == 0 ? t * t * (3 - 2 * t) : t * (2 - t)), heading);
            yield return Wait.Frame;
        }
        Look(place + Ahead(heading) * way, heading);
    }

    // A quarter of a circle through the crossing. Who turns back does it on the spot.
    static Vector2 Arc(float heading, float turn, float t)
    {
        var (sin, cos) = MathF.SinCos(t * MathF.PI / 2);
        return Math.Abs(turn) > 90 ? Vector2.Zero : Stop * (Ahead(heading) * sin + Ahead(heading + turn) * (1 - cos));
    }

    static Vector2 Ahead(float heading)
    {
        var (sin, cos) = MathF.SinCos(heading * MathF.PI / 180);
        return new(-sin, cos);
    }

    void Look(Vector2 place, float heading)
    {
        at = (place, heading);
        Node.Angle = -heading;
        Node.Position = car - Vector2.Transform(place, Matrix3x2.CreateRotation(-heading * MathF.PI / 180));
        // Houses and trees stay upright.
        foreach (var thing in Node["things"].Children) thing.Angle = heading;
    }

    static readonly Sprite[] common = ["🌳", "🏡", "🌲", "🌳", "🏢", "🌲", "🌳", "🏡", "🌳", "🌲", "🏘️"];

    /// <summary>Streets, houses and trees. Some things stand at a crossing, counted from the first one to the right and up, in one of its corners; or on the street itself, with the corner 0, 0.</summary>
    public static Node Seen(Town town, params IReadOnlyList<(Sprite Picture, int Right, int Up, int CornerX, int CornerY)> places)
    {
        const int near = 3;
        const float length = (2 * near + 2) * Block;
        var things = Group("things", 0, 0, 0, 0);
        for (var (i, x) = (0, -near); x <= near; x++)
            for (var y = -near + 1; y <= near + 1; y++)
                foreach (var (cornerX, cornerY) in new[] { (1, 1), (-1, 1), (1, -1), (-1, -1) })
                {
                    i += 3;
                    if (!places.Any(p => (p.Right, p.Up, p.CornerX, p.CornerY) == (x, y, cornerX, cornerY))) Put(common[i % common.Length], x, y, cornerX, cornerY, 190);
                }
        foreach (var place in places) Put(place.Picture, place.Right, place.Up, place.CornerX, place.CornerY, 260);
        return Group("town", 0, 0, 0, 0,
        [
            town,
            .. Enumerable.Range(-near, 2 * near + 1).SelectMany(i => new[] { Street(new(i * Block, Block), 90), Street(new(0, (i + 1) * Block), 0) }),
            things,
        ]);

        void Put(Sprite picture, int right, int up, int cornerX, int cornerY, float size) =>
            things.Add(Pic(picture, right * Block + cornerX * (Block / 4 + 40), up * Block + (cornerY == 0 && cornerX == 0 ? Block * .26f : cornerY * (Block / 4 + 40)), size));

        static Node Street(Vector2 middle, float angle)
        {
            var street = Group("street", middle.X, middle.Y, length, Road, new Shape { Color = "#8D97AB", Touchable = false },
                new Node("line") { With = { new Form(string.Concat(Enumerable.Range(0, 64).Select(i => $"M {i * 50 + 10} 50 h 24 ")), Color.White) { Bottom = Color.White, Edge = 5, Open = true, Touchable = false } } }.Fill());
            street.Angle = angle;
            return street;
        }
    }

    /// <summary>Fox's toy car from above, with him and Pip in it.</summary>
    public static Node Car(Animator drives) => Group("car", car.X, car.Y, 150, 230,
        Group("body", 0, 0, 150, 230,
        [
            .. new[] { (-72, 66), (72, 66), (-72, -66), (72, -66) }.Select(at => Flat("wheel", at.Item1, at.Item2, 30, 56, Color.Ink, 12)),
            Flat("metal", 0, 0, 146, 230, "#E5484D", 46), Flat("bonnet", 0, 66, 112, 76, "#F2736F", 30), Flat("lamp", -44, 106, 30, 16, Color.Yellow, 8), Flat("lamp", 44, 106, 30, 16, Color.Yellow, 8),
            Flat("seats", 0, -32, 116, 110, "#7A2436", 26), Flat("glass", 0, 24, 116, 16, "#BFE6FF", 8),
            Pic(Role.Of("fox").Head, -31, -24, 76), Pic(Role.Of("pip").Head, 33, -34, 64),
        ]), drives);
}
