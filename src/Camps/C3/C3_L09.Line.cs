namespace Kestova.Camps;

public sealed partial class C3_L09
{
    // The line begins at the station, goes past the village and through the tunnel, and ends at the mountain. One travels along.
    public Node V2()
    {
        var scene = Tour("🚂", Words);
        var part = scene.Get<IntroWay>()!;
        (string Name, float X, float Y, float Size, float Stop)[] line =
        [
            ("ticket", -660, 20, 230, -665),
            ("seat", 0, 0, 0, -640),
            ("village", -260, 70, 460, -260),
            ("tunnel", 270, -85, 480, 290),
            ("mountain", 780, 40, 640, 770),
        ];
        // It sets off with a line, so that all of it is told where it belongs.
        const float trip = .9f;
        part.pause = .4f;
        foreach (var (i, stop) in line.Index())
        {
            var thing = scene[stop.Name];
            (thing.Position, thing.Scale) = (new(stop.X, stop.Y), new(stop.Size / thing.Width));
            var halt = scene.Add(Group("halt", stop.Stop, -213, 0, 0));
            part.rollPos[2 * i]._pos = part.rollPos[2 * i + 1]._pos = halt;
            part.rollPos[2 * i]._time = i == 0 ? 0 : trip;
            part.rollPos[2 * i + 1]._time = part.audioList[i]!.Length + part.pause - part.rollPos[2 * i]._time;
        }
        // Pip holds the ticket, the seat is in the carriage, and a hill stands where the tunnel is.
        foreach (var name in new[] { "ticket", "seat", "tunnel" }) scene[name].Hide();
        var shown = part.audioList[0]!.Length + part.pause;
        part.roll!.Destroy();
        foreach (var who in new[]
        {
            Near("fir", 180, 130, 240), Friend("🐐", 710, Pose.Stand, .2f, 70),
        }) scene.Add(who);
        part.roll = scene.Add(Group("train", line[0].Stop, -213, 0, 0,
        [
            Scenic.Box(0, -78, 80, 14, 5, "#4A5068"),
            Pic("🚂", 130, 0, 250).Floating().Mirrored(),
            Scenic.Box(-150, 20, 290, 220, 20, "#FFE9C4", "#E8B98A"),
            Seat(-150, 22, 250).Floating(),
            // She sits down when she has shown it.
            Friend("pip", -150, Pose.Cheer, .4f, -66).Feels(Feeling.Proud).Leaves(shown),
            Pic("🎫", -42, 84, 120).Floating().Wobbles(8, .3f).Wobbles(8, 1.2f).Leaves(shown),
            Friend("pip", -150, Pose.Sit, .4f, -66).Feels(Feeling.Happy).Comes(shown),
            .. new[] { -288, -12 }.Select(x => Scenic.Box(x, 20, 20, 220, 6, "#F4606A", "#C22F45")),
            Scenic.Box(-150, -74, 310, 44, 12, "#F4606A", "#C22F45"),
            Scenic.Box(-150, 138, 334, 34, 17, "#F4606A", "#C22F45"),
            .. new[] { -235, -65 }.Select(x => Scenic.Oval(x, -88, 54, 54, "#4A5068", "#2E3445")),
        ]));
        part.roll.Scale = new(.75f);
        // The hill hides the train. Through the arch one sees only her eyes.
        var dark = part.audioList.Take(3).Sum(line => line!.Length + part.pause) + trip;
        scene.Add(Group("hill", 270, -300, 0, 0,
        [
            .. new[] { -236, 236 }.Select(x => Scenic.Box(x, 118, 52, 250, 10, "#D9C3A5", "#A98F73")),
            Scenic.Cut("M -240 12 V -190 Q -230 -400 0 -410 Q 230 -400 240 -190 V 12 Z", 20, "#9BDC6E", "#5FAE48"),
            Scenic.Cut("M -150 8 V -150 Q -150 -300 0 -300 Q 150 -300 150 -150 V 8 Z", 0, "#262B52", "#10142E"),
            .. new[] { -160, 160 }.SelectMany(x => Enumerable.Range(0, 3).Select(i => Scenic.Box(x, 22 + i * 50, 54, 46, 10, "#E6D3B8", "#B79C7E"))),
            .. Enumerable.Range(0, 9).Select(i => Scenic.Box(160 * MathF.Cos((i + .5f) * MathF.PI / 9), 148 + 160 * MathF.Sin((i + .5f) * MathF.PI / 9), 54, 52, 10, "#E6D3B8", "#B79C7E").Turned((i + .5f) * 20)),
            Pic("👀", 0, 150, 150).Floating().Comes(dark).Leaves(dark + part.audioList[3]!.Length + part.pause - trip),
        ]));
        scene.Add(new TravelsAlong { Who = part.roll, Zoom = 1.7f, Door = line[1].Stop });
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
        // It comes from the hills, bends like the letter, and goes on behind the paper.
        static Node River(Color water, Color foot) => Scenic.Stroke("M 990 -30 C 560 0 560 90 780 150 C 1040 230 760 420 300 425 C -200 430 -600 420 -1050 440", 150, water, foot);
        var tracing = Tracing(
            ("r", new("river", "river", "r, r, river!", "")),
            ("r", new("road", "🛣️", "r, r, road!", "")),
            ("R", new("robot", "🤖", "r, r, robot!", ""))).In(
            (Bank(Mood.Day, River("#C99A63", "#A9704A"), Friend("🦆", 660, Pose.Sit, .8f, -320).Feels(Feeling.Sad)),
                Bank(Mood.Day, River("#58BFFF", "#3FA6EE"), Friend("🦆", 660, Pose.Cheer, 1.1f, -330), Pic("💦", 660, -270, 330).Floating().Comes(.3f))),
            (Road(Pic("🚗", 680, -150, 420), Pic("tufts", 660, -330, 900)),
                Road(Scenic.Box(0, -420, 1960, 170, 0, "#6A7088", "#4A5068"), AsOne(SideBySide(9, 230).Select(x => Scenic.Box(x, -385, 110, 14, 8, Color.White))), Pic("🚗", 1100, -200, 520).Moves(660, -200, 0, 1.2f))),
            (View(new(Place.Hills, Mood.Night), 1.3f, -160, 60, Friend("robot", 680, Pose.Sleep, .9f, -330)),
                View(new(Place.Hills, Mood.Night), 1.3f, -160, 60, Friend("robot", 680, Pose.Dance, 1.05f, -400))));
        // The word comes true in the landscape.
        tracing.Get<TracePart>()!.reward!.Opacity = 0;
        return tracing;
    }

    // The letters are in the train's windows, and what they spell fills the picture.
    public Node V7()
    {
        var scene = SpellAndTurn(
        [
            new("red", "🟥", "Our train is red!", "Spell the word red."),
            new("run", Doing("fox", Pose.Run), "Run! The train is here!", "Spell the word run."),
            new("car", "🚗", "The car is fast, too!", "Spell the word car."),
        ]);
        scene["board"].Destroy();
        // The word is on the train's board.
        var sign = scene["card"].Get<Shape>()!;
        (sign.Color, sign.Bottom, sign.Border, sign.BorderColor) = ("#2C3A70", "#1F2A55", 18, "#98A3BC");
        scene["card"]["word"].Get<Label>()!.Color = "#FFD95E";
        ShowsNext.On(scene,
            Outside([Friend("fox", -380, Pose.Wave, 1.6f, -620).Feels(Feeling.Happy), Friend("pip", 60, Pose.Cheer, 1.5f, -520), Friend("mouse", 470, Pose.Wave, 1.5f, -420)], Pic("tufts", 0, -420, 1900)),
            // He has no time to dress.
            View(new(Place.Station), 1.3f, 0, 60,
                Pic("🚂", 1400, 0, 800).Floating().Moves(520, 0, 0, 1.2f).Sounds("fx:roll", .1f),
                Friend("mouse", -60, Pose.Run, .9f, -400).FacingRight(),
                Friend("fox", -560, Pose.Run, 1.25f, -400, wears: "nightcap").FacingRight().Wears(Clothes.Pyjamas).Feels(Feeling.Surprised)),
            View(new(Place.Hills, Mood.Evening), 1.3f, 200, 60,
                Scenic.Box(0, -178, 1960, 22, 8, "#8A93A6"),
                Pic("🚂", 330, 60, 620).Floating().Mirrored().Moves(520, 60, 0, 2),
                Friend("snail", -400, Pose.Cheer, .8f, -50).Floating().FacingRight().Moves(160, -50, 0, 2),
                Pic("🚗", -430, -160, 640).Mirrored().Moves(130, -160, 0, 2), Pic("💨", -760, -230, 300).Mirrored().Floating()));
        const float y = -90;
        (scene["letters"].Position, scene["letters"].Scale) = (new(0, y), new(1.3f));
        scene["card"].Position = new(0, 290);
        // Mouse helps from the roof.
        var mouse = scene.AllBelow<Actor>().First().Node;
        (mouse.Position, mouse.Scale) = (new(-640, 108), new(.58f));
        mouse.Floating();
        // Each letter paints a part of it red. Then it stops where Fox oversleeps, and in the evening a car waits on it.
        static Node Carriage(Color light, Color dark) => Scenic.Box(0, y, 1860, 350, 60, light, dark);
        static Node Red() => Carriage("#F4606A", "#C22F45");
        var painted = Red();
        painted.Add(new PaintedByLetters { Word = scene["card"]["word"].Get<Label>()! });
        return scene.Lying(AsOne(
        [
            WithEachQuestion(AsOne(), Landscape(new(Place.Station), 1.2f, 0, 60), Landscape(new(Place.Hills, Mood.Evening), 1.3f, 200, 60)),
            Scenic.Box(0, -300, 1960, 22, 8, "#8A93A6"),
            .. SideBySide(6, 300).Select(x => Scenic.Oval(x, -250, 120, 120, "#4A5068", "#2E3445")),
            WithEachQuestion(AsOne(Carriage("#E3E7EF", "#B4BCCB"), painted), Red(), Red()),
            Scenic.Box(0, y - 145, 1860, 30, 0, "#FFE7B8", "#F2BE74"),
            Scenic.Box(0, y + 180, 1880, 40, 20, "#7C87A3"),
            WithEachQuestion(AsOne(), Friend("fox", 700, Pose.Sleep, .5f, 120, wears: "nightcap").Floating(), Pic("🚗", 700, 225, 330).Floating()),
        ]));
    }
}
