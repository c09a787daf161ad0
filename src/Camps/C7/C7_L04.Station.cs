/*
 * Builds a ten-question page about reading clocks: a sentence speaks of a time, and one of four
 * hanging clocks has to be tapped for it. One table holds, for each train, the sentence, the right
 * time, three wrong ones, who waits and what happens afterwards. The clock faces, button texts,
 * waiting friends, questions and follow-up pictures are all made from that table in its own order,
 * so place q means the same question in each of them. The four clock groups keep their names
 * throughout, and only the faces inside them differ by question. The finished scene is then
 * wrapped with a counter and a last page.
 */
namespace Kestova.Camps;

// Ten friends want to catch a train. Whoever is helped gets on in a way of his own.
public sealed partial class C7_L04
{
    /// <summary>
    /// The order of steps matters: times has to exist before the button texts, the faces and the
    /// answers, because they all read it. In Wagon the guest belongs to the window's group, so his
    /// x counts from the middle of the window: Snail at 0 in the wagon at 90 is seen at 90. He
    /// comes after the glass there, or the glass would cover him.
    /// </summary>
    public Node V8()
    {
        // The picture's middle rises with its size, which keeps a small train on the same ground
        // as a big one: size 760 puts it 281 above Ground, size 600 puts it 222 above.
        static Node Train(float x, float size = 760) => Pic("🚂", x, Ground + size * .37f, size);
        // Whoever has got on looks out of the wagon behind it.
        static Node Wagon(float x, Node guest) => AsOne(Scenic.Box(x, -90, 640, 420, 40, "#F2726F", "#C9403F"), Scenic.Box(x, -20, 500, 230, 30, "#FFF6E4", "#E8D2AE"),
            Group("window", x, -20, 460, 190, new Mask { Radius = 20 }, Flat("glass", 0, 0, 460, 190, "#BFE6FF", 0), guest), Scenic.Oval(x - 200, -310, 130, 130, "#5D6A8F", "#3B4A66"), Scenic.Oval(x + 200, -310, 130, 130, "#5D6A8F", "#3B4A66"));
        // One of its sides is open, and a bed stands in it.
        static Node SleepingCar(float x) => AsOne(Scenic.Box(x, -60, 1020, 560, 50, "#5C7FD6", "#3B57A8"), Scenic.Box(x, -40, 900, 430, 30, "#FFF1D6", "#F2D3A0"), Pic("🛏️", x - 20, -105, 640).Floating(), Pic("🧸", x - 140, 15, 230).Floating(),
            Scenic.Oval(x - 330, -330, 150, 150, "#5D6A8F", "#3B4A66"), Scenic.Oval(x + 330, -330, 150, 150, "#5D6A8F", "#3B4A66"));

        // A large clock tells the time, and the station's own isn't seen.
        static Node Platform(string time, float x, params IEnumerable<Node> with) => View(new(Place.Station), 1.45f, 0, 90, [Scenic.Box(x, 430, 16, 160, 0, "#3B5A8C"), Pic($"clock {time}", x, 200, 400).Floating(), .. with]);
        // The waiting friends keep clear of the clocks, whose left column begins at 110. What
        // belongs to a friend is placed from this value too: Panda stands at -610 and her suitcase
        // at -230.
        const float left = -480;
        (string Line, string Right, string[] Wrong, Node Waits, Node Then)[] trains =
        [
            ("The train to the sea leaves at ten past three.", "3:10", ["2:15", "2:50", "3:50"],
                AsOne(Friend("mouse", left, Pose.Stand, 1.5f), Pic("🛟", left + 270, -230, 250)),
                Page(Place.Beach, Train(-420), Friend("mouse", 420, Pose.Jump, 1.5f), Pic("🛟", 420, -150, 430).Floating())),
            ("Panda gets on at twenty to five.", "4:40", ["5:40", "5:20", "4:20"],
                AsOne(Friend("panda", left - 130, Pose.Wave, 1.15f), Pic("🧳", left + 250, -200, 310)),
                Platform("4:40", -170, Train(-630, 600), Friend("panda", 620, Pose.Push, 1.1f).AtIt().Feels(Feeling.Effort), Pic("🧳", 210, -120, 500).Wobbles(4, .2f))),
            ("Lunch on the train! It's ten to twelve.", "11:50", ["10:00", "12:10", "12:50"],
                Friend("bear", left, Pose.Hold, 1.2f, holds: "🥄").Feels(Feeling.Hungry),
                Platform("11:50", -190, [Train(-630, 600), Friend("bear", 190, Pose.Eat, 1.15f, holds: "🥪"), .. Enumerable.Range(0, 6).Select(i => Pic("🥪", 620 + i % 2 * 24, -260 + i * 105, 260).Comes(i * .12f))])),
            ("Nine o'clock and twenty minutes.", "9:20", ["4:45", "9:40", "8:40"],
                Friend("owl", left, Pose.Read, 1.2f),
                Platform("9:20", 0, Train(-200).Moves(-620, -64, .1f, 1.6f), Friend("owl", 560, Pose.Run, 1.15f).Walks(400, .1f), Pic("📖", 760, 160, 230).Floating().Turns(200, .1f, 1.2f).Moves(700, -290, .1f, 1.2f))),
            ("It's ten minutes before eight. Teddy goes to bed.", "7:50", ["8:10", "8:50", "10:40"],
                Friend("teddy", left, Pose.Stand, 1.4f),
                View(new(Place.Station, Mood.Night), 1.45f, 0, 90, Train(-640, 600), SleepingCar(180), Pic("💤", 130, 130, 180).Floating().Comes(.3f), Scenic.Box(700, 480, 16, 160, 0, "#3B5A8C"), Pic("clock 7:50", 700, 290, 330).Floating())),
            ("The school trip arrives at twenty to eleven.", "10:40", ["11:20", "11:40", "8:50"],
                Friend("owl", left, Pose.Think, 1.2f),
                Platform("10:40", -230, [Train(-660, 540), .. new[] { "mei", "jun", "pip", "rabbit" }.Select((one, i) => Friend(one, 600 - i * 260, Pose.Run, .85f).FacingRight().Walks(740 - i * 260, .1f))])),
            ("Fox is ten minutes late for the six o'clock train.", "6:10", ["5:50", "2:30", "7:10"],
                Friend("fox", left, Pose.Run, 1.2f).FacingRight(),
                Platform("6:10", 0, Train(-330).Moves(-860, -64, .1f, 1.4f), Pic("💨", -20, -190, 300).Floating(), Friend("fox", 700, Pose.Run, 1.2f).Walks(440, .1f).Feels(Feeling.Worried), Pic("🎒", 760, 60, 230).Floating().Turns(30, .1f, .5f))),
            ("It's nearly one. Ten minutes are left.", "12:50", ["1:10", "1:50", "12:10"],
                Friend("snail", left, size: 1.5f).FacingRight(),
                Platform("12:50", 600, Train(-560, 600), Wagon(90, Friend("snail", 0, Pose.Cheer, .6f, -95)), Pic("💨", 620, -230, 300).Floating().Comes(.2f))),
            ("Short hand after the two, long hand on the four.", "2:20", ["4:10", "2:40", "1:40"],
                Friend("rabbit", left, Pose.PointUp, 1.1f),
                Platform("2:20", 600, Train(-560, 600), Wagon(90, Friend("rabbit", 0, Pose.Sing, .62f, -240)), Pic("🎶", 90, 260, 260).Floating().Comes(.2f))),
            ("The school bus is full. Take the train at twenty to four!", "3:40", ["4:20", "4:40", "8:15"],
                AsOne(Friend("pip", left - 190, Pose.Wave, 1.05f), Friend("jun", left + 190, Pose.Wave, 1)),
                Page(Place.Street, Pic("clock 3:40", 560, 270, 330).Floating(), Train(-600, 600), Wagon(50, AsOne(Friend("pip", -110, Pose.Cheer, 1, -370), Friend("jun", 110, Pose.Wave, .85f, -330))), Pic("🚌", 760, -130, 560))),
        ];
        // These are the names of the clock groups and also the answers that the questions look
        // for. A place in this list is the same place in each row of times, so a row needs exactly
        // four times: one right and three wrong.
        string[] platforms = ["one", "two", "three", "four"];
        // The right one never hangs twice in the same place.
        string[][] times = [.. trains.Select((t, q) => Among(t.Right, q, t.Wrong).ToArray())];
        // Both lists run in the order of trains. The first friend is there from the start, and the
        // others are wrapped in Later until their question. The button texts come from the same
        // times as the faces, so the two can't differ.
        var part = new C7_L04_V8
        {
            quizItemsList = [.. trains.Select((t, i) => i == 0 ? t.Waits : Later(t.Waits))],
            btnInfos = [.. times.Select(four => new BtnInfo { btnContents = [.. four.Select(Told)], btnClips = Spoken(four.Select(Told)) })],
        };
        // One size serves the group, the mark and the face, and half of it the wrong sign. Columns
        // are 410 apart and rows 390, which leaves gaps of 30 and 10, so a larger size needs wider
        // steps. The remainder of i picks the column and i < 2 the upper row: "three" has i = 2
        // and hangs at 300, -178.
        const float size = 380;
        // Two clocks hang above two others.
        Node[] clocks = [.. platforms.Select((name, i) => Group(name, 300 + i % 2 * 410, i < 2 ? 212 : -178, size, size,
            new Shape { Color = Color.Clear },
            Scenic.Box(0, 196, 18, 30, 0, "#3B5A8C"),
            RightMark(size, size),
            Group("face", 0, 0, 0, 0, [new TurnsWithQuestions(), .. times.Select(four => Later(Pic($"clock {four[i]}", 0, 0, size)))]),
            WrongSign(size * .5f)))];
        // The answer isn't a time but the name of the platform where the right time hangs. If
        // "4:40" is third in its row, the second question expects "three". The right time must
        // therefore be in the row, since a failed search gives -1 and the lookup throws, and it
        // must not be among the wrong ones as well.
        var scene = LookFirst.ThenTap(part, Place.Station, [],
            [Scenic.Box(0, 425, 1960, 26, 0, "#3B5A8C")],
            clocks,
            [.. trains.Select((t, q) => Ask(t.Line, platforms[Array.IndexOf(times[q], t.Right)]))]);
        // The pictures are matched to questions by order alone, so they have to come from trains
        // unsorted and unfiltered.
        scene.Add(HappensNow(clocks, trains.Select(t => t.Then)));
        // The four friends are moved 420 to the right, away from the engine at -480. Zip stops at
        // the shorter list, so a fifth name also needs a 5 in SideBySide.
        return WithCounter(scene, part, Page(Place.Station,
                [Pic("🚂", -480, -60, 760), .. new[] { "bear", "panda", "fox", "mouse" }.Zip(SideBySide(4, 270), (who, x) => Friend(who, x + 420, Pose.Wave, .85f))]))
            .Ends("bear", "All aboard! When is lunchtime?");
    }
}
