/*
 * Builds a ten-question page at a station where four engines carry clocks on their fronts and the
 * one that leaves at the spoken time has to be tapped. A table gives each train its sentence,
 * times, light, waiting friend, reply and follow-up picture. Faces, button texts, backdrops,
 * questions and pictures are all made from it in the same order, so place q is one question
 * everywhere. The engines keep their names and colours while the faces on them differ by question.
 * The scene then gets its pictures, a counter and a last page with Bear awake for lunch.
 */
namespace Kestova.Camps;

// Ten friends want to catch a train. Whoever is helped gets on in a way of his own.
public sealed partial class C7_L04
{
    /// <summary>
    /// A new row in the table is enough for a new question, provided that it has three wrong times
    /// and that the right one isn't among them. In the pictures, what comes later lies in front:
    /// the water at the beach comes last and so hides the wheels. Guests in Wagon count from the
    /// middle of its window and are cut off at its edge, so with a width of 1160 they have 1030 to
    /// be seen in.
    /// </summary>
    public Node V8()
    {
        // The larger the train, the higher its middle, so that its wheels stay at the same height:
        // size 860 adds 361 to y, size 620 adds 260. Only the beach passes a y of its own.
        static Node Train(float x, float size = 760, float y = -430) => Pic("🚂", x, y + size * .42f, size);
        // The waiting friends are all drawn around this x. The shift of 1380 further down is twice
        // 690 and takes them to the same place on the right, so the two numbers have to change
        // together.
        const float left = -690;
        (string Line, string Right, string[] Wrong, Mood Hour, Node Waits, string Reply, Node Then)[] trains =
        [
            ("The train to the sea leaves at ten past three.", "3:10", ["2:15", "2:50", "3:50"], Mood.Day,
                AsOne(Friend("mouse", left, Pose.Wave, 1.6f), Pic("🛟", left, Ground + 200, 370)), "Splash! Mouse is in the sea.",
                Close(Place.Beach, Train(-560, 700, -330), Friend("mouse", 330, Pose.Cheer, 1.8f, -460), Pic("🛟", 330, -230, 420), Flat("water", 0, -470, 1960, 300, "#58BFFF", 0))),
            ("My train leaves at twenty to five.", "4:40", ["5:40", "5:20", "4:20"], Mood.Evening,
                AsOne(Friend("panda", left - 50, Pose.Wave, 1.05f), Pic("🧳", left + 170, -260, 230)), "I only need bamboo.",
                Close(Place.Station, Mood.Evening,
                    [Friend("panda", -500, Pose.Cheer, 1.4f, -420), Pic("open-suitcase", 380, -130, 680),
                        .. SideBySide(5, 135).Select((x, i) => Pic("bamboo", 380 + x, 160 + i % 2 * 50, 420).Turned(-x * .08f).Comes(i * .1f))])),
            ("Lunch on the train! It's ten to twelve.", "11:50", ["10:00", "12:10", "12:50"], Mood.Day,
                Hungry(left - 125, .95f, Ground), "Who is asleep, and who is eating?",
                Close(Place.Bus,
                    [Friend("bear", -360, Pose.Stand, 1.6f, -700).Feels(Feeling.Asleep), TableEdge(-290, "#F2726F"),
                        .. Enumerable.Range(0, 5).Select(i => Pic("🥪", 190 + i % 2 * 24, -230 + i * 115, 290)),
                        Friend("mouse", 620, Pose.Eat, 1.3f, -300, "🥪").Meant()])),
            ("Owl's train leaves at twenty past nine.", "9:20", ["8:40", "4:45", "9:40"], Mood.Night,
                Friend("owl", left, Pose.Read, 1.2f), "Owl! Your train! Close the book!",
                Close(Place.Station, Mood.Night, Train(-300, 860).Moves(-760, -70, .1f, 1.8f), Pic("💨", 0, -230, 300), Friend("owl", 480, Pose.Read, 1.35f, -420))),
            ("Teddy's train leaves at ten to eight.", "7:50", ["8:10", "8:50", "10:40"], Mood.Night,
                Friend("teddy", left, Pose.Stand, 2), "Good night! This train has beds.",
                Close(Place.Hills, Mood.Night, Pic("🌕", -520, 250, 260), Train(-700, 620), Wagon(240, 1160, TeddyInBed().At(0, -70).Sized(.72f)), Pic("💤", 60, 370, 220))),
            ("The school trip leaves at twenty to eleven.", "10:40", ["11:20", "11:40", "8:50"], Mood.Day,
                AsOne(Friend("mei", left - 130, Pose.Hold, .95f), Friend("jun", left + 130, Pose.Hold, .95f)), "The elephant has waited for them.",
                Close(Place.Zoo, Friend("🐘", 330, Pose.Cheer, 2, -440), Friend("mei", -640, Pose.Cheer, 1.25f, -420), Friend("jun", -250, Pose.Jump, 1.2f, -420))),
            ("Run, Fox! Your train leaves at ten past six.", "6:10", ["5:50", "2:30", "7:10"], Mood.Evening,
                Friend("fox", left, Pose.Run, 1.2f).FacingRight(), "Too late. But Fox is faster than a train!",
                Close(Place.Hills, Mood.Evening, Friend("fox", 300, Pose.Run, 1.35f, -420).Walks(-560, .1f), Train(560, 860), Pic("💨", -130, -230, 330).Comes(.8f))),
            ("Snail's train leaves at ten to one.", "12:50", ["1:10", "1:50", "12:10"], Mood.Day,
                Friend("snail", left, size: 1.5f).FacingRight(), "Wheee! Snail is fast today.",
                Close(Place.Desert, Train(-60, 820), Friend("snail", 110, Pose.Cheer, 1.1f, 115).Floating().Meant(), Pic("💨", 660, 130, 400).Comes(.2f), Pic("💨", 760, -230, 330).Comes(.5f))),
            ("Rabbit's train to the concert leaves at twenty past two.", "2:20", ["4:10", "2:40", "1:40"], Mood.Evening,
                Friend("rabbit", left, Pose.PointUp, 1.1f), "La, la, la! Her ears are dancing, too.",
                Close(Place.Theatre, Mood.Evening, Pic("soft light", 0, 60, 1500), Friend("rabbit", 0, Pose.Sing, 1.45f, -420), Pic("🎶", -560, 200, 380).Comes(.2f), Pic("🎶", 560, 200, 380).Comes(.5f))),
            ("The school bus is full. Take the train at twenty to four!", "3:40", ["4:10", "4:40", "8:15"], Mood.Rain,
                AsOne(Friend("pip", left - 130, Pose.Hold, 1), Friend("jun", left + 130, Pose.Hold, .95f)), "Bye-bye, bus! We're dry in here.",
                Close(Place.Hills, Mood.Rain, Train(-700, 620), Wagon(240, 1160, Friend("pip", -220, Pose.Wave, 1.1f, -380), Friend("jun", 220, Pose.Cheer, 1, -380)))),
        ];
        // Whoever has got on is seen through its large window.
        static Node Wagon(float x, float width, params IEnumerable<IPiece?> guests) => AsOne(Box(x, 0, width, 660, 60, "#5C7FD6", "#3B57A8"),
            Group("window", x, 40, width - 130, 470, new Mask { Radius = 40 }, Flat("glass", 0, 0, width - 130, 470, "#FFF1D6", 0), AsOne(guests)),
            AsOne(new[] { -.32f, .32f }.Select(side => Oval(x + side * width, -340, 180, 180, "#5D6A8F", "#3B4A66"))));
        // Drawn around 0, 0 for a clock 440 wide, which is why it's scaled by size / 440 where
        // it's used. The face covers the middle up to 220, while the chimney above and the lamps
        // below, at -275, look out from behind it.
        static Node Engine(Color paint) => AsOne(Box(0, 225, 120, 110, 16, "#4B5578", "#2E3552"), Box(0, 275, 180, 44, 20, paint.Lighter(.2f), paint),
            AsOne(new[] { -150f, 150 }.Select(x => Box(x, -390, 70, 150, 30, "#5D6A8F", "#3B4A66"))), Box(0, -130, 330, 260, 40, "#4B5578", "#2E3552"),
            Cut("M -150 320 L 150 320 L 205 430 L -205 430 Z", 16, paint.Lighter(.2f), paint), Box(0, -275, 430, 100, 30, paint.Lighter(.2f), paint),
            AsOne(new[] { -140f, 140 }.Select(x => Oval(x, -275, 84, 84, "#FFF1B8", "#FFD05A"))));
        // The names of the engines' groups, which the questions use as answers. A place in this
        // list is also the place in each row of times and in paints.
        string[] platforms = ["one", "two", "three", "four"];
        // The right train stands elsewhere each time.
        static int Platform(int question) => FewAtOnce.PlaceFor(question, 4);
        // The right time is pushed in between the wrong ones, which keep their order. With place 1
        // the second train gets 5:40, 4:40, 5:20, 4:20. The place has to be from 0 to 3: at 0 the
        // first slice is empty, at 3 the last one is, and beyond that the slice throws.
        string[][] times = [.. trains.Select((t, q) => (string[])[.. t.Wrong[..Platform(q)], t.Right, .. t.Wrong[Platform(q)..]])];
        // Friends wait on the left for even places and on the right for odd ones, where 1380 turns
        // -690 into 690. Beside gets the X that goes with that side, -270 or -780, and the engines
        // themselves are all built at 0. Only the first friend is there at once. The button texts
        // use the same times as the faces.
        var part = new C7_L04_V8
        {
            quizItemsList = [.. trains.Select((t, i) => AsOne(new Beside { X = i % 2 == 0 ? -270 : -780 }, t.Waits).At(i % 2 * 1380, 0)).Select((waits, i) => i == 0 ? waits : Later(waits))],
            btnInfos = [.. times.Select(four => new BtnInfo { btnContents = [.. four.Select(Told)], btnClips = Spoken(four.Select(Told)) })],
        };
        // Group, mark and face share this size, and the engine is scaled to it: 345 / 440 is about
        // .78.
        const float size = 345;
        // One colour for each name in platforms. It paints the engine and the rim of its clock
        // alike, so a fifth engine would need a fifth colour.
        Color[] paints = ["#E5565C", "#2FA39A", "#8C6BD1", "#F2A93B"];
        // Each train has its clock in front, and one sees from afar when it leaves.
        Node[] clocks = [.. platforms.Select((name, i) => Group(name, 0, -20, size, size,
            new Shape { Color = Color.Clear },
            Engine(paints[i]).Sized(size / 440),
            RightMark(size, size),
            Group("face", 0, 0, 0, 0, [new TurnsWithQuestions(), .. times.Select(four => Later(Face(four[i], size, paints[i])))]),
            WrongSign(size * .5f)))];
        // The backdrop follows the light in each row, so it changes along with the question. The
        // answer is the engine's name and not the time: for the row 5:40, 4:40, 5:20, 4:20 it's
        // "two".
        var scene = LookFirst.ThenTap(part, Place.Station, [],
            [WithEachQuestion(trains.Select(t => Landscape(new(Place.Station, t.Hour), 1.2f, 0, 40)))],
            clocks,
            [.. trains.Select((t, q) => Ask(t.Line, platforms[Array.IndexOf(times[q], t.Right)]).Reply(t.Reply))]);
        // The pictures find their questions by order alone, as the sentences do, so both have to
        // come from the unchanged table.
        scene.Add(HappensNow(clocks, trains.Select(t => t.Then)));
        // At last he is awake at lunchtime.
        return WithCounter(scene, part,
            Close(Place.Restaurant, Mood.Evening, Dial(11, 50, -560, 220, 440), Friend("mouse", 790, Pose.Cheer, 1.2f, -480),
                Friend("bear", 130, Pose.Hold, 1.6f, -560, "🥄").FacingRight().Feels(Feeling.Happy), TableEdge(-290, "#FFFFFF"), Pic(Pot, -330, -180, 460)))
            .Ends("bear", "Ten to twelve, and I'm awake! Lunch!");
    }
}
