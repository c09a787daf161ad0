/*
 * Builds a scene in which a big clock strikes through a day and then asks the child to count its
 * strokes and tap the hour. V1 fills the lists of one C5_L01_V1 part: six told pages first, then
 * five questions, in a single run of problems. Clips, problems and waiting pictures are matched by
 * position, so a question added to one list needs its partner at the same place in the others.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// The big clock has legs, and goes wherever somebody should know what time it is.
public sealed partial class C5_L01
{
    /// <summary>
    /// Larger is both the last scale of the motion Clock Left and a factor in the ring of keys.
    /// Sharing it keeps the keys on the face when the clock has grown.
    /// </summary>
    const float ClockX = -450, ClockY = 85, ClockSize = 570, Larger = 1.2f;

    public Node V1()
    {
        var part = new C5_L01_V1 { clipRing = "tune@bell:G5" };
        // These hours stand in the order of the five questions below, so both must be reordered
        // together. Index 0 of hours is one o'clock, so 3 reads hours[2].
        part.clipRightList = [.. new[] { 3, 1, 5, 2, 8 }.Select(hour => Spoken($"You are right. It's {hours[hour - 1]} o'clock."))];
        // This list runs by hour instead, with one o'clock at index 0, because a wrong tap can
        // land on other numbers than those asked.
        part.clipWrongList = Spoken(hours.Select(hour => $"You are wrong. It's not {hour} o'clock. Listen again."));
        (string Who, string Line, Node Page)[] day =
        [
            ("owl", "This is our big clock. Listen!",
                View(Place.Street, 1.3f, -200, 60, Friend("owl", 420, Pose.Listen, 1.6f, -480))),
            ("owl", "One! It's one o'clock. It's dark.",
                View(Place.Street, Mood.Night, 1.3f, 100, 60,
                    Pic("🌙", 620, 330, 230),
                    Friend("owl", 300, Pose.PointUp, 1.5f, -470),
                    Friend("🐈", 740, Pose.Jump, 1, -430).Feels(Feeling.Surprised))),
            ("owl", "One, two, three! It's three o'clock. Pip is asleep.",
                View(Place.Bedroom, Mood.Night, 1.2f, -100, 40, Friend("pip", 360, Pose.SleepInBed, 1.45f, -450)).Bare(Furnishing.Bed)),
            ("owl", "It's six o'clock. Good morning, Rabbit!",
                View(Place.Hills, Mood.Evening, 1.3f, 200, 60,
                    Friend("rabbit", 400, Pose.WakeUp, 1.6f, -480).Wears(Clothes.Pyjamas),
                    Friend("🐓", 780, Pose.Cheer, .9f, 60))),
            ("owl", "It's nine o'clock! Pip, you are late for school!",
                View(Place.SchoolYard, 1.3f, -200, 60, ToSchool("pip", -1300, 1.4f, -450).Moves(430, -450, .3f, 1.5f))),
            ("fox", "It's twelve o'clock. Where is my lunch?",
                View(Place.Restaurant, 1.3f, 100, 60,
                    Friend("fox", 400, Pose.Hold, 1.5f, -440, "🍽️").Feels(Feeling.Hungry),
                    Friend("mouse", 780, Pose.Eat, 1.1f, -420, "🍜"))),
        ];
        // The local day hides the static field of that name, so this is 6 and not 4. Problems 0 to
        // 5 are told, 6 to 10 are asked.
        part.intersectionNo = day.Length;
        part.introItemsList = [.. day.Select(d => d.Page)];
        part.introItemsList.ShowOnly(0);
        // A told line has an empty answer. A question has its hour as text, and "3" fits the 3
        // that the key hands to ClickItem.
        part.problems = [.. day.Select(d => d.Who.Asks(d.Line, "")),
            .. new[]
            {
                ("Oh no! The clock has no hands. Listen and count!", 3),
                ("Listen again!", 1),
                ("How many times does it strike?", 5),
                ("Listen and count!", 2),
                ("And now a long one!", 8),
            }
                .Select(q => Ask(q.Item1, $"{q.Item2}").Reply("What time is it? Tap the number."))];
        // Somebody waits for each of these hours.
        var waiting = WithEachQuestion(
        [
            .. day.Select(_ => AsOne()),
            Waits(new(Place.Kitchen), Friend("rabbit", 480, Pose.Hold, 1.45f, -440, "🍽️").Feels(Feeling.Hungry), Friend("rabbit", 480, Pose.Eat, 1.45f, -440, "🍰").Feels(Feeling.Yummy)),
            Waits(new(Place.Kitchen, Mood.Night), Friend("mouse", 480, Pose.Hush, 1.7f, -430).Wears(Clothes.Pyjamas), Friend("mouse", 480, Pose.Hold, 1.7f, -430, "🧀").Wears(Clothes.Pyjamas).Feels(Feeling.Happy)),
            Waits(new(Place.Farm, Mood.Evening), Friend("🐔", 480, Pose.Sit, 1.7f, -420), Friend("🐔", 400, Pose.Jump, 1.4f, -420), Friend("🐥", 780, Pose.Cheer, .9f, -420)),
            Waits(new(Place.LivingRoom, Mood.Snow), Friend("🐈", 480, Pose.Sleep, 1.9f, -400), Friend("🐈", 480, Pose.Hold, 1.9f, -400, "🐟")),
            Waits(new(Place.Bedroom, Mood.Night), Friend("bear", 480, Pose.Hold, 1.4f, -430, "🧸").Wears(Clothes.Pyjamas).Feels(Feeling.Tired), Friend("bear", 480, Pose.SleepInBed, 1, -440)),
        ]).Fill();
        // The clock's own numbers are tapped.
        part.itemsList = [.. hours.Select((_, i) =>
        {
            // The radius is 570 * 1.2 * .365, about 250. Sine gives x and cosine gives y, so the
            // ring starts at the top and runs clockwise: 3 lies at about (-200, 85), 12 at about
            // (-450, 335).
            const float round = ClockSize * Larger * .365f, key = 124;
            var (sin, cos) = MathF.SinCos((i + 1) * MathF.Tau / 12);
            var mark = RightMark(key, key);
            // The marks all point at the one waiting node, so it has to be built before the keys.
            mark.Add(new TellsOn { pictures = waiting });
            return Group($"{i + 1}", ClockX + sin * round, ClockY + cos * round, key, key,
                new Shape { Oval = true, Color = Color.White, Bottom = "#E4ECF8", Shadow = 6 }, Text($"{i + 1}", 74, 0, 0, key, key, weight: 800), mark).Calls(part.ClickItem, i + 1);
        })];
        part.quizPanel = Later(Group("numbers", 0, 0, 0, 0, [new PopUp(), .. part.itemsList]));
        part.wrongSign = WrongSign(150);
        // Each strike begins where the one before left the hour hand (0, 1, 3, 6, 9, 12); in
        // another order the hand would jump. The bell rings the whole new hour, not the hours
        // passed: Clock 6 turns the hour hand from -90 to -180 and rings six times, about .42
        // seconds apart. New State rings nothing.
        part.clockAnimator = new Animator
        {
            First = "New State",
            Motions =
            [
                Strike("New State", 0, 0, .1f),
                Strike("Clock 1", 0, 1, 1),
                Strike("Clock 3", 1, 3, 2),
                Strike("Clock 6", 3, 6, 2.5f),
                Strike("Clock 9", 6, 9, 2.5f),
                Strike("Clock 12", 9, 12, 2.5f),
                new() { Name = "Clock Left", Length = .5f, Tracks = [Track.Of("clock", Moves.Scale, (0, 1), (.5f, Larger))] },
            ],
        };
        return On(Place.Street,
            Scene(part,
            [
                waiting,
                .. part.introItemsList,
                Group("tower", ClockX, ClockY, 0, 0, part.clockAnimator, Clocks.Big(12, 0, 0, ClockSize)),
                part.quizPanel,
                part.wrongSign,
            ]));

        static Node Waits(Backdrop where, Node waits, params Node[] then) => View(where, 1.3f, 0, 50, Until(waits, then)).Bare(Furnishing.Bed);

        // The hands go round, and every hour that they show is heard.
        Motion Strike(string name, int from, int to, float seconds) => new()
        {
            Name = name,
            Length = seconds,
            Tracks =
            [
                Track.Of("clock", Moves.Scale, (0, 1)),
                Track.Of("clock/hour", Moves.Turn, (0, from * -30), (seconds * .9f, to * -30)),
                Track.Of("clock/minute", Moves.Turn, (0, 0), (seconds * .9f, (to - from) * -360)),
            ],
            Cues = [.. Enumerable.Range(0, to).Select(i => new Cue { Time = seconds * i / Math.Max(to, 3), Call = [part.Ring] })],
        };
    }
}
