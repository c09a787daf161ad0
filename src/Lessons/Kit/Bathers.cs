namespace Kestova.Lessons;

/// <summary>Nobody sits in a bath or stands under a shower in a jumper and shoes.</summary>
static class Bathers
{
    const string Back = "scenery/long bath", Front = "scenery/long bath front";

    public static void Undress(Node scene)
    {
        foreach (var picture in scene.AllBelow<Picture>().Where(p => p.Sprite?.Name is Front or "🛁" or "🚿").ToArray())
        {
            var tub = picture.Node;
            if (tub.Parent is not { } place) continue;
            var before = place.Children.Take(tub.Index).ToArray();
            // Who sits between both sides of a bath is in it; else whoever is behind its middle or under the water.
            var bathers = picture.Sprite!.Name switch
            {
                Front => before.Skip(1 + Array.FindLastIndex(before, n => n.Get<Picture>()?.Sprite?.Name == Back)),
                "🛁" => before.Where(n => MathF.Abs(n.Position.X - tub.Position.X) < tub.Width * .25f),
                _ => place.Children.Where(n => MathF.Abs(n.Position.X - tub.Position.X) < 150 && n.Position.Y < tub.Position.Y),
            };
            foreach (var actor in bathers.Select(n => n.Get<Actor>()).OfType<Actor>())
                if (actor is { Clothes: Clothes.None, Shirt: null }) actor.Clothes = Clothes.Bathing;
        }
    }
}
