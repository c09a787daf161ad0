/*
 * Builds a spelling game of four words on a beach and arranges the finished scene afterwards.
 * SaveTheShip makes the nodes, and V5 reaches them by names such as "Ship" and "Main", so it can
 * place them only once By has returned. ComesToTheBoat then runs in every frame on "Main" and
 * turns the spelling part's progress into a hop towards the ship.
 */
namespace Kestova.Camps;

// The train's freight gets names.
public sealed partial class C1_L24
{
    // With each letter somebody comes nearer to the boat.
    public Node V5()
    {
        var scene = By(new C1_L24_V5(), () => SaveTheShip([
            new("cat", "cat sits", "", "Spell the word [cat]."),
            new("dog", "dog sits", "", "Spell the word [dog]."),
            new("pig", "pig sits", "", "Spell the word [pig]."),
            new("egg", "🥚", "", "Spell the word [egg]."),
        ])).Lying(AsOne(
            Landscape(Place.Beach, 1.7f, -400, 370),
            // Morning, rain, sunset and night: an hour for each word, and somebody else on the sand.
            WithEachQuestion(new[]
            {
                (Mood.Day, AsOne(Friend("🦀", -560, Pose.Cheer, .6f, -340), Pic("🐚", -800, -350, 170))),
                (Mood.Rain, AsOne(Friend("🦆", -540, Pose.Wave, .5f, -370), Pic("🌂", -800, -310, 190))),
                (Mood.Evening, Friend("🐢", -600, Pose.Wave, .6f, -370)),
                (Mood.Night, AsOne(Friend("🦔", -730, Pose.Wave, .5f, -370), Pic("campfire", -450, -280, 220))),
            }.Select(hour => AsOne(Landscape(new(Place.Beach, hour.Item1), 1.7f, -400, 370), hour.Item2))),
            // They come over a jetty.
            AsOne(new[] { 480f, 900 }.Select(x => Box(x, -70, 40, 170, 8, "#A8734A", "#7A4E30"))),
            Plank(430, 4, 1120, 44),
            Pic("🪣", 800, -250, 240)));
        scene["Ship"].Scale = new(1.5f);
        (scene["from"].Position, scene["to"].Position) = (new(-1300, 190), new(-600, 190));
        (scene["AnsButtons"].Position, scene["ProButtons"].Position) = (new(120, -112), new(120, -313));
        scene["AnsButtons"].Scale = scene["ProButtons"].Scale = new(1.2f);
        scene["Main"].Scale = new(1.45f);
        // Who is spelled sails with the mouse.
        foreach (var (picture, at) in scene["Main"].Children.Zip([new Vector2(15, -48), new(92, -58), new(165, -58)]))
        {
            // Zip ends with its three places, so children of Main after the third get no
            // passenger.
            var sails = scene["Ship"].Add(Later(Pic(picture.Get<Picture>()!.Sprite!, at.X, at.Y, 115)));
            picture.Add(new Instead { of = sails });
        }
        scene["Main"].Add(new ComesToTheBoat { hatches = scene["Main"].Add(Later(Pic("🐣", 0, -20, 330))) });
        return scene;
    }
}

/// <summary>Comes over the sand with every letter of its name.</summary>
public sealed class ComesToTheBoat : Component
{
    const float Far = 620, Step = 300, Foot = 245;

    public Node? hatches;

    protected override void OnFrame()
    {
        var part = Node.Above<ShipSpellPart>()!;
        var isLast = part.questionNum == part.problems.Length;
        if (isLast) Node.Children.ShowOnly(hatches!.Index);
        // With curIdx 0 the goal is 620, with 1 it is 320. When questionNum equals the number of
        // problems, it is 20 whatever curIdx says.
        var to = Far - Step * (isLast ? 2 : part.curIdx);
        // A goal further right, as when curIdx falls back, is taken at once. A goal to the left is
        // neared by a tenth of the way each frame.
        var x = to > Node.Position.X ? to : Node.Position.X + (to - Node.Position.X) * .1f;
        // The hop fades over the last 40: with 20 left it has half its height. x is never below
        // the goal here, so the factor stays between 0 and 1.
        Node.Position = new(x, Foot + 30 * MathF.Abs(MathF.Sin(x / 40)) * Math.Min(1, (x - to) / 40));
    }
}
