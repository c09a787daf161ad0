namespace Kestova.Camps;

// Ten friends want to catch a train. Whoever is helped gets on in a way of his own.
public sealed partial class C7_L04
{
    public Node V8()
    {
        static Node Who(string who, float x, Pose pose, Sprite? holds = null, float size = .66f) => Friend(who, x, pose, size, holds: holds);
        static Node Train(float to = 520) => Pic("🚂", 1250, -170, 400).Moves(to, -170, .1f, 1);
        (string Line, string Right, string[] Wrong, Sprite Head, Node Waits, Node Then)[] trains =
        [
            ("The train to the sea leaves at ten past three.", "3:10", ["2:15", "2:50", "3:50"], "🐭",
                AsOne(Who("mouse", -60, Pose.Stand, size: .85f), Pic("🛟", 200, -260, 170)),
                AsOne(Train(), Who("mouse", -60, Pose.Jump, size: .85f), Pic("🛟", -60, -230, 230).Floating())),
            ("Panda gets on at twenty to five.", "4:40", ["5:40", "5:20", "4:20"], "🐼",
                AsOne(Who("panda", -130, Pose.Wave), Pic("🧳", 130, -240, 230)),
                AsOne(Train(600), Who("panda", 60, Pose.Push), Pic("🧳", 270, -200, 330))),
            ("Lunch on the train! It's ten to twelve.", "11:50", ["10:00", "12:10", "12:50"], "🐻",
                AsOne(Who("bear", -60, Pose.Hold, "🥄")),
                AsOne(Train(600), Who("bear", -60, Pose.Eat, "🥪"), Pic("🥪", 200, -270, 160), Pic("🥪", 200, -180, 160).Comes(.3f), Pic("🥪", 200, -90, 160).Comes(.6f))),
            ("Nine o'clock and twenty minutes.", "9:20", ["4:45", "9:40", "8:40"], "🦉",
                Who("owl", 0, Pose.Read, size: .75f),
                AsOne(Train(620), Who("owl", -330, Pose.Run, size: .75f).FacingRight().Walks(200, .1f))),
            ("It's ten minutes before eight. Teddy goes to bed.", "7:50", ["8:10", "8:50", "10:40"], "🧸",
                AsOne(Friend("teddy", 0, Pose.Stand, .9f)),
                AsOne(Friend("teddy", 0, Pose.SleepInBed, .7f), Pic("💤", 300, 20, 150).Floating().Comes(.3f))),
            ("The school trip arrives at twenty to eleven.", "10:40", ["11:20", "11:40", "8:50"], "👧🏻",
                Who("owl", -60, Pose.Think, size: .75f),
                AsOne([Train(640), .. new[] { "mei", "jun", "pip", "rabbit" }.Select((one, i) => Who(one, 500, Pose.Run).Walks(-560 + i * 250, .1f + i * .1f))])),
            ("Fox is ten minutes late for the six o'clock train.", "6:10", ["5:50", "2:30", "7:10"], "🦊",
                Who("fox", -330, Pose.Run).FacingRight(),
                AsOne(Pic("🚂", 330, -170, 400).Moves(1300, -170, .1f, 1.2f), Who("fox", -330, Pose.Run).FacingRight().Walks(400, .1f), Pic("🎒", -480, -100, 170).Floating().Moves(160, -60, .1f, 1.2f))),
            ("It's nearly one. Ten minutes are left.", "12:50", ["1:10", "1:50", "12:10"], "🐌",
                Friend("snail", 0, size: .75f),
                AsOne(Train(620), Friend("snail", -60, size: .75f).FacingRight().Feels(Feeling.Worried), Pic("💨", -330, -250, 170).Floating().Comes(.2f))),
            ("Short hand after the two, long hand on the four.", "2:20", ["4:10", "2:40", "1:40"], "🐰",
                Who("rabbit", 0, Pose.PointUp, size: .72f),
                AsOne(Train(560), Who("rabbit", 540, Pose.Cheer, size: .5f).Moves(540, -20, .5f, .5f))),
            ("The school bus is full. Take the train at twenty to four!", "3:40", ["4:20", "4:40", "8:15"], "🐥",
                AsOne(Who("pip", -200, Pose.Wave, size: .75f), Who("jun", 130, Pose.Wave)),
                AsOne(Train(560), Who("pip", -200, Pose.Cheer, size: .75f), Who("jun", 130, Pose.Cheer), Pic("🎉", -480, 0, 230).Floating().Comes(.2f))),
        ];
        string[] platforms = ["one", "two", "three", "four"];
        // The right one never hangs twice in the same place.
        string[][] times = [.. trains.Select((t, q) => Among(t.Right, q, t.Wrong).ToArray())];
        var part = new C7_L04_V8
        {
            hasRightAfterRightAnswerInQuizItem = true,
            quizItemsList = [.. trains.Select((t, i) =>
            {
                var passenger = Group("passenger", 0, 0, 0, 0, t.Waits, Later("right", AsOne(new Follows { before = t.Waits }, t.Then)));
                return i == 0 ? passenger : Later(passenger);
            })],
            btnInfos = [.. times.Select(four => new BtnInfo { btnContents = [.. four.Select(Told)], btnClips = Spoken(four.Select(Told)) })],
        };
        const float size = 320;
        var scene = LookFirst.ThenTap(part, Place.Station, [],
            [Scenic.Box(0, 425, 1960, 26, 0, "#3B5A8C")],
            [.. platforms.Zip(SideBySide(4, 420), (name, x) => Group(name, x, 235, size, size,
                new Shape { Color = Color.Clear },
                Scenic.Box(0, 175, 18, 50, 0, "#3B5A8C"),
                RightMark(size, size),
                Group("face", 0, 0, 0, 0, [new TurnsWithQuestions(), .. times.Select(four => Later(Pic($"clock {four[Array.IndexOf(platforms, name)]}", 0, 0, size)))]),
                WrongSign(size * .5f)))],
            [.. trains.Select((t, q) => Ask(t.Line, platforms[Array.IndexOf(times[q], t.Right)]))]);
        // Who has got on looks down from the bridge.
        foreach (var (i, x) in SideBySide(10, 98).Index()) scene.Add(Named($"passenger {i}", Pic(trains[i].Head, x - 80, 480, 90).Floating()).With(answer: i + 1));
        return WithCounter(scene, part, Page(Place.Station,
                [Pic("🚂", -480, -60, 760), .. new[] { "bear", "panda", "fox", "mouse" }.Zip(SideBySide(4, 270), (who, x) => Friend(who, x + 420, Pose.Wave, .85f))]))
            .Ends("bear", "All aboard! When is lunchtime?");
    }
}
