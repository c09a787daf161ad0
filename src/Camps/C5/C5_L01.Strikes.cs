/*
 * Builds the scene in which a clock strikes and the child taps the hour. V1 fills a C5_L01_V1 with
 * six told lines, five questions, twelve numbered windows and the clock's motions, then lays them
 * over each other in one scene. From then on the part leads: it plays the motions by name, and
 * their cues call its Ring; the windows call its ClickItem, and a right answer shows a mark, whose
 * WideOpen opens a larger window.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The big clock has legs, and goes wherever somebody should know what time it is.
public sealed partial class C5_L01
{
    /// <summary>
    /// Where the tower group stands. The motions move the clock within that group, so "Clock Left"
    /// with its -95 brings it to about -545 and makes room for the numbers.
    /// </summary>
    const float ClockX = -450, ClockY = 85, ClockSize = 570;

    /// <summary>
    /// Several lists go by position and must change together: the six lines of the day with the
    /// strikes in C5_L01_V1, and the five questions with the right clips and the backdrops. Wakes
    /// goes by the answers 3, 1, 5, 2 and 8.
    /// </summary>
    public Node V1()
    {
        var part = new C5_L01_V1 { clipRing = "tune@bell:G5" };
        // Picked by the number of the question, not by the hour, so the order is that of the
        // answers below.
        part.clipRightList = [.. new[] { 3, 1, 5, 2, 8 }.Select(hour => Spoken($"You are right. It's {hours[hour - 1]} o'clock."))];
        // Picked by the tapped hour less one, so this one needs all twelve, in order.
        part.clipWrongList = Spoken(hours.Select(hour => $"You are wrong. It's not {hour} o'clock. Listen again."));
        (string Who, string Line, Node Page)[] day =
        [
            ("owl", "This is our big clock. Listen!",
                View(new(Place.Street), 1.3f, -200, 60, Friend("owl", 420, Pose.Listen, 1.6f, -480))),
            ("owl", "One! It's one o'clock. It's dark.",
                View(new(Place.Street, Mood.Night), 1.3f, 100, 60,
                    Pic("🌙", 620, 330, 230),
                    Friend("owl", 380, Pose.Eyes, 1.5f, -470),
                    Friend("🐈", 760, Pose.Jump, 1.2f, -430).Feels(Feeling.Surprised))),
            ("owl", "One, two, three! It's three o'clock. Pip is asleep.",
                View(new(Place.Bedroom, Mood.Night), 1.2f, -100, 40, Friend("pip", 400, Pose.SleepInBed, 1.75f, -470)).Bare(Furnishing.Bed)),
            ("owl", "It's six o'clock. Good morning, Rabbit!",
                View(new(Place.Hills, Mood.Evening), 1.3f, 200, 60,
                    Friend("rabbit", 400, Pose.WakeUp, 1.6f, -480).Wears(Clothes.Pyjamas),
                    Friend("🐓", 780, Pose.Cheer, .9f, 60))),
            ("owl", "It's nine o'clock! Pip, you are late for school!",
                View(new(Place.SchoolYard), 1.3f, -200, 60, ToSchool("pip", -1300, 1.4f, -450).Moves(430, -450, .3f, 1.5f))),
            ("fox", "It's twelve o'clock. Where is my lunch?",
                View(new(Place.Restaurant), 1.3f, 100, 60,
                    Friend("fox", 400, Pose.Hold, 1.5f, -440, "🍽️").Feels(Feeling.Hungry),
                    Friend("mouse", 780, Pose.Eat, 1.1f, -420, "🍜"))),
        ];
        // The first six problems are told, and the questions come after them. A seventh line
        // without an entry in strikes would play no motion and wait no time.
        part.intersectionNo = day.Length;
        part.introItemsList = [.. day.Select(d => d.Page)];
        part.introItemsList.ShowOnly(0);
        // The answer is text that the part parses: "5" makes the bell strike five times and makes
        // window 5 the right one.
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
        // Each number is a window, and somebody looks out of the right one.
        Sprite[] neighbours = ["🐭", "🐱", "🐰", "🐶", "🐔", "head of a frog", "🐷", "🐻", "🐹", "🐼", "🦊", "🐵"];
        // Who has been woken opens it wide, and does what belongs to the hour.
        Node?[] wide = [.. hours.Select(hour => Wakes(hour) is { } room ? Later(Group("wide window", 298, 20, 880, 690, new Mask { Radius = 40 }, room, new Shape { Color = Color.Clear, Radius = 40, Border = 24, BorderColor = Color.White, Touchable = false })) : null)];
        part.itemsList = [.. hours.Select((hour, i) =>
        {
            // Added after the number and as large as its window, so it covers the number once it
            // is shown.
            var mark = RightMark(196, 196);
            mark.Add(Box(0, 0, 196, 196, 20, "#FFE08A", "#FFC45C"));
            mark.Add(Pic(neighbours[i], 0, 0, 260).Grows(.4f, 0, .02f).Grows(1.15f, .05f, .3f));
            // Four in a row: six has i = 5, so column 1 and row 1, at (187, 54). The steps leave
            // 26 between columns and 12 between rows.
            var (x, y) = (-35 + i % 4 * 222, 262 - i / 4 * 208);
            // The wide window is no child of the mark, as it has to lie over all the numbers; this
            // ties the two together. Hours without a room show only their mark.
            if (wide[i] is { } window) mark.Add(new WideOpen { window = window });
            return Panel($"{i + 1}",
                x, y, 196, 196, "#FFF8DC",
                Text($"{i + 1}", 125, 0, 0, 185, 185, weight: 800),
                mark).Calls(part.ClickItem, i + 1);
        })];
        // The wide windows come after the numbers, so that they cover them.
        part.quizPanel = Later(Group("numbers", 0, 0, 0, 0,
        [
            new PopUp(),
            Cut($"M {Point(-490, 0)} L {Point(-390, -120)} L {Point(390, -120)} L {Point(490, 0)} Z", 14, "#D9574C", "#B8433A").At(298, 375),
            Box(298, 20, 920, 730, 20, "#7FC8E8", "#4E9CCB"),
            Box(298, -282, 130, 130, 30, "#8A5A3C"),
            .. part.itemsList,
            .. wide,
        ]));
        part.wrongSign = WrongSign(150);
        // The names must be those that C5_L01_V1 plays, and the lengths fit its waits. Each strike
        // starts at the hour where the last one ended, but rings the full hour: "Clock 3" turns
        // the hour hand from -30 to -90 and the minute hand twice within 1.8 seconds, and rings at
        // 0, 0.67 and 1.33.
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
                new() { Name = "Clock Left", Length = .5f, Tracks = [Track.Of("clock", Moves.X, (0, 0), (.5f, -95))] },
            ],
        };
        // One backdrop for each problem: six empty ones, as the told lines bring their own pages,
        // then five for the questions. The clock comes after the pages to stand before them, and
        // the wrong sign last, to lie over the numbers.
        return On(Place.Street,
            Scene(part,
            [
                // While it strikes, hours go by.
                WithEachQuestion([.. day.Select(_ => AsOne()), .. new[] { Mood.Day, Mood.Night, Mood.Evening, Mood.Snow, Mood.Night }.Select(hour => Page(new Backdrop(Place.Street, hour)))]).Fill(),
                .. part.introItemsList,
                Group("tower", ClockX, ClockY, 0, 0, part.clockAnimator, Clocks.Big(12, 0, 0, ClockSize)),
                part.quizPanel,
                part.wrongSign,
            ]));

        // A new answer needs its room here, under the word for the hour; otherwise no wide window
        // opens for it.
        static Node? Wakes(string hour) => hour switch
        {
            "three" => Room(Place.Kitchen, Mood.Day, Friend("rabbit", 0, Pose.Eat, 1.05f, -340, "🍰").Feels(Feeling.Yummy)),
            "one" => Room(Place.Kitchen, Mood.Night, Friend("mouse", -60, Pose.Hold, 1.2f, -340, "🧀").Wears(Clothes.Pyjamas)),
            "five" => Room(Place.Farm, Mood.Evening, Friend("🐔", 0, Pose.Jump, 1.1f, -300)),
            "two" => Room(Place.LivingRoom, Mood.Day, Friend("🐈", 0, Pose.Hold, 1.1f, -330, "🐟")),
            "eight" => Room(Place.Bedroom, Mood.Night, Friend("bear", 0, Pose.Hold, 1.05f, -340, "🧸").Wears(Clothes.Pyjamas).Feels(Feeling.Tired)),
            _ => null,
        };

        static Node Room(Place place, Mood hour, Node who) => AsOne(Landscape(new(place, hour), .8f, 0, 40), who);

        // The hands go round, and every hour that they show is heard.
        Motion Strike(string name, int from, int to, float seconds) => new()
        {
            Name = name,
            Length = seconds,
            Tracks =
            [
                Track.Of("clock", Moves.X, (0, 0)),
                Track.Of("clock/hour", Moves.Turn, (0, from * -30), (seconds * .9f, to * -30)),
                Track.Of("clock/minute", Moves.Turn, (0, 0), (seconds * .9f, (to - from) * -360)),
            ],
            Cues = [.. Enumerable.Range(0, to).Select(i => new Cue { Time = seconds * i / Math.Max(to, 3), Call = [part.Ring] })],
        };
    }

    /// <summary>As long as this shows, a window is open that covers the others.</summary>
    public sealed class WideOpen : Component
    {
        public Node? window;

        protected override void OnShown() => window?.Show();

        /// <summary>
        /// The part hides the marks before it tells the next question, and that closes the window,
        /// too.
        /// </summary>
        protected override void OnHidden() => window?.Hide();
    }
}
