namespace Kestova.Camps;

static class ThingsToBring
{
    /// <summary>What <see cref="LookFirst"/> wants to be brought lies on the ground itself, nearly as large as the friends, and not on small cards.</summary>
    public static Node Loose(this Node scene, float y = -232, float larger = 1.75f)
    {
        foreach (var row in scene.Children.Select(picture => picture.Child("cards")).OfType<Node>())
        {
            (row.Scale, row.Position) = (new(larger), new(220, y - larger * row[0].Position.Y));
            foreach (var home in row.Children)
            {
                home.Get<Surface>()!.Enabled = false;
                foreach (var frame in new[] { home, home[0]["back"] })
                {
                    var shape = frame.Get<Shape>()!;
                    (shape.Color, shape.Shadow) = (Color.Clear, 0);
                }
                home[0]["face"].Scale = new(1.35f);
            }
        }
        return scene;
    }
}
