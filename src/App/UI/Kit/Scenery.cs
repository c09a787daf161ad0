using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A meadow below drifting clouds: behind every screen that has no background of its own.</summary>
public static class Scenery
{
    public static Node Build(params IEnumerable<IPiece?> with)
    {
        var land = new Node("land") { With = { new Backdrop(Place.Meadow) { IsCalm = true } } }.Fill();
        return Cover("Scenery", Color.Sky, land, Cloud(-660, 345, 180, 3.5f), Cloud(170, 495, 130, 2.5f), Cloud(720, 400, 210, 4.5f), Group("friends", 0, 0, 0, 0, with));
    }

    /// <summary>Puts it behind a scene's screens.</summary>
    public static Node Behind(Node scene, params IEnumerable<IPiece?> friends)
    {
        scene.Add(Build(friends), 0);
        return scene;
    }

    static Node Cloud(float x, float y, float size, float speed)
    {
        var cloud = Pic("☁️", x, y, size);
        cloud.Add(new Drift { From = x, Speed = speed });
        return cloud;
    }

    /// <summary>Floats to the right and comes back in from the left. Its place goes by the clock, so a new scene finds it where the last one left it.</summary>
    sealed class Drift : Component
    {
        const float Way = World.Width + 400;

        public float From, Speed;

        // All clouds move on together twice a second, by a pixel or so: a resting screen costs next to nothing.
        protected override void OnFrame()
        {
            var time = Math.Floor(World.Time * 2) / 2;
            Node.Position = Node.Position with { X = (float)((From + Way / 2 + time * Speed) % Way) - Way / 2 };
        }
    }
}
