using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>Where shadows fall that a test shows: as large as a tent, or a wall.</summary>
public static class ShadowPlay
{
    /// <summary>Each shadow falls on a new one of these.</summary>
    public static Node On(this Node test, Func<Node> cloth)
    {
        foreach (var shadow in test.Children.Select(section => section.Child("shadow")).OfType<Node>())
        {
            shadow.Get<Shape>()!.Color = Color.Clear;
            shadow.Get<Shape>()!.Shadow = 0;
            shadow.Children[0].Scale = new(1.25f);
            shadow.Add(cloth()).Index = 0;
        }
        return test;
    }

    /// <summary>A white sheet on a line.</summary>
    internal static IEnumerable<Node> Sheet =>
    [
        Cord("#B98A5E", 9, new(-1000, 452), new(-500, 436), new(0, 430), new(500, 436), new(1000, 452)),
        Cut("M -880 208 Q 0 186 880 208 L 868 -196 Q 650 -214 434 -196 Q 217 -178 0 -196 Q -217 -214 -434 -196 Q -650 -178 -868 -196 Z", 10, "#FFFEF8", "#EDE6D6").At(0, 235),
        .. new[] { -860f, -290, 290, 860 }.Select(x => Box(x, 441 + Math.Abs(x) / 100, 20, 62, 8, "#FFB65C", "#E8893A")),
    ];

    /// <summary>
    /// The shadows of <see cref="Kit.Shadows"/> fall on something of yours instead of a sheet, and whatever finds its shadow stands there itself.
    /// </summary>
    public static Node WithoutCards(this Node shadows, params IEnumerable<Node> wall)
    {
        var exercise = shadows["excercise"];
        foreach (var shadow in ShadowsOf(exercise))
        {
            Clear(shadow);
            shadow.Children[0].Scale = new(1.3f);
        }
        foreach (var home in exercise["homes"].Children)
        {
            Clear(home);
            Clear(home.Children[0]["back"]);
            home.Children[0]["face"]["Image"].Scale = new(1.16f);
        }
        exercise.Child("wall")?.Destroy();
        exercise.Add(Make.Group("wall", 0, 0, 0, 0, wall), 0);
        return shadows.ShadowsIn(Color.Black.Fade(.68f));

        static void Clear(Node card)
        {
            var shape = card.Get<Shape>()!;
            (shape.Color, shape.Border, shape.Shadow) = (Color.Clear, 0, 0);
        }
    }

    /// <summary>The shadows in a colour that goes with what they fall on.</summary>
    public static Node ShadowsIn(this Node shadows, Color color)
    {
        foreach (var shadow in ShadowsOf(shadows["excercise"])) shadow.Children[0].Lit(color);
        return shadows;
    }

    static IEnumerable<Node> ShadowsOf(Node exercise) => [.. exercise["shadows"].Children, .. exercise.Child("besides")?.Children ?? []];

    /// <summary>
    /// There are no shadows but a scene of yours, and each thing comes to the place in it that its line tells. Until then they wait side by side on a shelf.
    /// </summary>
    public static Node InAScene(this Node shadows, string opening, (float X, float Y, float Scale) shelf, IReadOnlyList<(float X, float Y, float Size)> places, params IEnumerable<Node> scenery)
    {
        var (part, exercise) = (shadows.WithoutCards(scenery).Get<IntroDragPart>()!, shadows["excercise"]);
        exercise["guests"].Destroy();
        exercise.Remove(exercise.Get<InThrees>()!);
        // What nobody asks for only lies on the shelf.
        exercise.Child("besides")?.Destroy();
        var first = part.answerTypeList.Length;
        (part.contentList[first], part.clipList[first]) = (opening, Kit.Spoken(opening));
        (exercise["homes"].Position, exercise["homes"].Scale) = (new(shelf.X, shelf.Y), new(shelf.Scale));
        // They don't lie in the order in which they are asked for.
        foreach (var home in exercise["homes"].Children.Where((_, i) => i % 2 == 0).ToArray()) home.ToFront();
        var all = exercise["shadows"];
        all.Remove(all.Get<Row>()!);
        all.Position = Vector2.Zero;
        foreach (var (place, (x, y, size)) in all.Children.Zip(places))
        {
            place.Children[0].Destroy();
            (place.Position, place.Size) = (new(x, y), new(size));
        }
        return shadows;
    }

    /// <summary>Whoever gets a thing uses it: when it has come to its place, this is seen there instead.</summary>
    public static Node ThenUsed(this Node shadows, params IReadOnlyList<Node> users)
    {
        foreach (var (place, user) in shadows["excercise"]["shadows"].Children.Zip(users)) place.Add(Kit.Later("inside", user).Meant());
        shadows["excercise"].Child("guests")?.Destroy();
        var part = shadows.Get<IntroDragPart>()!;
        part.cards = [.. part.cards.Select(card =>
        {
            var thing = card.Node;
            thing.Remove(card);
            return thing.Add(new PackedItem { itemType = card.itemType });
        })];
        return shadows;
    }
}
