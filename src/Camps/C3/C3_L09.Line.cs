namespace Kestova.Camps;

public sealed partial class C3_L09
{
    // The line begins at the station, goes through the tunnel, and ends on the mountain. One travels along.
    public Node V2()
    {
        var scene = Tour("🚂", words);
        var part = scene.Get<IntroWay>()!;
        (string Name, float X, float Y, float Size, Vector2 Stop)[] line =
        [
            ("ticket", -660, 20, 250, new(-560, -185)),
            ("seat", -420, -70, 330, new(-300, -185)),
            ("village", -60, 20, 460, new(0, -185)),
            ("tunnel", 380, -70, 460, new(370, -185)),
            ("mountain", 780, 60, 760, new(790, 355)),
        ];
        foreach (var (i, stop) in line.Index())
        {
            var thing = scene[stop.Name];
            (thing.Position, thing.Scale) = (new(stop.X, stop.Y), new(stop.Size / thing.Width));
            var halt = scene.Add(Group("halt", stop.Stop.X, stop.Stop.Y, 0, 0));
            part.rollPos[2 * i]._pos = part.rollPos[2 * i + 1]._pos = halt;
        }
        var train = part.roll!;
        (train.Pivot, train.Size, train.Scale, train.Position) = (new(.5f), new(250, 250), new(-1, 1), line[0].Stop);
        // It is seen in the tunnel's mouth, and in front of everything else.
        train.Index = scene["tunnel"].Index;
        scene["tunnel"].ToFront();
        foreach (var who in new[]
        {
            Friend("fox", -840, Pose.Point, .45f, -190),
            Friend("pip", -420, Pose.Sit, .42f, -170).Feels(Feeling.Happy),
            Friend("🐄", 170, Pose.Stand, .36f, -250),
            Friend("grandma", -190, Pose.Wave, .4f, -240),
            Pic("🦇", 330, 200, 110).Floating().Moves(520, 250, 0, 6),
            Friend("🐐", 660, Pose.Stand, .3f, 60),
        }) scene.Add(who);
        scene.Add(new TravelsAlong { Who = train, Zoom = 1.8f });
        return scene.Lying(Group("line", 0, 0, 0, 0,
        [
            Scenic.Box(-620, -215, 680, 90, 14, "#D8D3E4", "#B9B3CB"),
            Scenic.Box(0, -292, 1960, 26, 8, "#8A93A6"),
            .. SideBySide(18, 110).Select(x => Scenic.Box(x, -312, 34, 22, 5, "#A9704A")),
        ]));
    }

    // With each letter its thing comes to somebody who needs it.
    public Node V3()
    {
        static Node Bank(Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Hills, hour), 1.3f, -160, 60, with);
        static Node Road(params IEnumerable<IPiece?> with) => Bank(Mood.Evening, with);
        return Tracing(
            ("r", new("river", "river", "r, r, river!", "")),
            ("r", new("road", "🛣️", "r, r, road!", "")),
            ("R", new("robot", "🤖", "r, r, robot!", ""))).In(
            (Bank(Mood.Day, Scenic.Oval(640, -300, 800, 190, "#C99A63", "#A9704A"), Friend("🦆", 660, Pose.Sit, .8f, -320).Feels(Feeling.Sad)),
                Bank(Mood.Day, Scenic.Oval(640, -300, 800, 190, "#58BFFF", "#3FA6EE"), Friend("🦆", 660, Pose.Cheer, .6f, -320))),
            (Road(Pic("🚗", 680, -150, 420), Pic("tufts", 660, -330, 900)),
                Road(Scenic.Box(600, -320, 900, 170, 0, "#6A7088", "#4A5068"), Pic("🚗", 900, -190, 360).Moves(480, -190, 0, 2))),
            (View(new(Place.Hills, Mood.Night), 1.3f, -160, 60, Friend("robot", 680, Pose.Sleep, .9f, -330)),
                View(new(Place.Hills, Mood.Night), 1.3f, -160, 60, Friend("robot", 690, Pose.Dance, .55f, -400))));
    }

    // The letters are in the train's windows, and what they spell goes past.
    public Node V7()
    {
        var scene = SpellAndTurn(
        [
            new("red", "🟥", "Our train is red!", "Spell the word red."),
            new("run", Doing("fox", Pose.Run), "Run! The train is here!", "Spell the word run."),
            new("car", "🚗", "The car is fast, too!", "Spell the word car."),
        ]);
        scene["board"].Destroy();
        Node[] passing = [.. new Sprite[] { "🚂", Doing("fox", Pose.Run), "🚗" }.Select(p => GoesPast.Waiting(Pic(p, 0, -300, 330)))];
        scene.Get<CharacterPart>()!.cardImage!.Node.Add(new GoesPast { Who = passing });
        foreach (var piece in passing) scene.Add(piece);
        var (x, y) = (scene["letters"].Position.X, scene["letters"].Position.Y);
        return scene.Lying(AsOne(
        [
            Scenic.Box(0, -300, 1960, 22, 8, "#8A93A6"),
            .. SideBySide(6, 240).Select(at => Scenic.Oval(x + at, -240, 120, 120, "#4A5068", "#2E3445")),
            Scenic.Box(x - 420, 260, 26, 400, 8, "#8A93A6"),
            Scenic.Box(x + 420, 260, 26, 400, 8, "#8A93A6"),
            Scenic.Box(x, y - 10, 1480, 320, 60, "#F4606A", "#C22F45"),
            Scenic.Box(x, y - 125, 1480, 30, 0, "#FFE7B8", "#F2BE74"),
            Scenic.Box(x, y + 150, 1500, 40, 20, "#B3423A"),
        ]));
    }
}
