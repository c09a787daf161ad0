/*
 * Builds the clock lesson as two linked exercises fed by one table, day. V7 hangs six photo cards
 * out of order, each with the clock of its row, and asks four questions whose answers are card
 * names. Again builds the second exercise, where the clock is shown and a button says what was
 * done. The card group has to exist first, because Again needs that very node for its Instead; the
 * result becomes nextquiz and goes into the same Scene.
 */
namespace Kestova.Camps;

// What was seen, eaten and drunk at the zoo, and the whole day by the clock.
public sealed partial class C8_L04
{
    /// <summary>
    /// One row per stop, in the order of the day, on a twelve-hour clock, so 2 and 4 follow 12.
    /// Page and Later are functions because a row is drawn in several spots (card, intro, the scene
    /// of a card that comes alive), and each call builds its own nodes. Did must be spelled exactly
    /// like the answer in Again, since it names both the button and the schedule entry.
    /// </summary>
    static readonly (int Hour, int Minute, string Name, string Line, string Did, Func<Node> Page, Func<Node> Later)[] day =
    [
        (8, 0, "bus", "At eight o'clock we went to the zoo.", Went, () => Page(Place.Hills, SchoolBus(0, "owl", "jun", "bear", "panda", "rabbit", "mei")),
            () => Page(Place.Bus, Friend("owl", -560, Pose.Shout, 1.15f), Friend("bear", 0, Pose.Sing, 1.1f), Friend("pip", 520, Pose.Dance, 1.25f))),
        (9, 0, "lions", "At nine we saw the lions.", "saw lions", () => Page(Place.Zoo, Friend("🐾🦁", -260, Pose.Stand, 1.25f), Friend("🐾🦁", 380, Pose.Lie, 1.1f)),
            () => View(Place.Zoo, 1.5f, 0, 60, Friend("🐾🦁", 240, Pose.Laugh, 1.7f, -500), Friend("jun", -620, Pose.Ears, 1, -420).Feels(Feeling.Scared))),
        (10, 30, "camera", "At half past ten Panda took photos.", "took photos", () => Page(Place.Zoo, Friend("panda", -300, Pose.TakeAPhoto, 1.2f).FacingRight(), Penguin(380, -110, 470)),
            () => Page(Place.Zoo, Panel("photo", 0, 20, 1300, 740, Color.White, Photo(View(Place.Zoo, 1.4f, 0, 60, Penguin(-160, -60, 640), Pic("👍🏿", 420, -60, 860)), 0, 0, 1220)))),
        (12, 0, "blanket", "We had a picnic at noon.", "had a picnic", () => Page(Place.Meadow, Pic("picnic", 0, -240, 820), Friend("mei", -480, Pose.SitOnTheGround, 1.1f), Friend("bear", 500, Pose.Eat, 1.05f)),
            () => View(Place.Meadow, 1.4f, 200, 60, Oval(0, -350, 1000, 190, "#F06A6E", "#C23A43"), Penguin(0, -90, 620), Pic("🧺", 420, -230, 380).Turned(80), Friend("bear", -640, Pose.Shrug, 1.1f, -420).Feels(Feeling.Surprised))),
        (2, 0, "juice", "At two everybody drank juice.", "drank juice", () => Page(Place.Park, Friend("rabbit", -480, Pose.Drink, 1.15f, holds: "🧃"), Friend("jun", 0, Pose.Drink, 1.1f, holds: "🧃"), Friend("pip", 460, Pose.Drink, 1.2f, holds: "🧃")),
            () => Page(Place.Park, [Friend("rabbit", -60, Pose.Lie, 1.25f).Round(1).Feels(Feeling.Content), .. SideBySide(4, 190).Select((x, i) => Pic("🧃", 480 + x * .8f, -290 + i % 2 * 40, 230).Turned(i % 2 * 90))])),
        (4, 0, "house", "At four we came home.", "came home", () => Page(Place.Street, Mood.Evening, Pic("🏠", 260, -30, 760), Friend("pip", -480, Pose.Run, 1.2f).FacingRight()),
            () => Page(Place.LivingRoom, Mood.Evening, Friend("mum", -330, Pose.Cheer, 1.15f), Friend("pip", 130, Pose.Cheer, 1.3f), Penguin(560, -150, 400))),
    ];

    /// <summary>
    /// The minute is padded to two digits: 8 and 0 give "clock 8:00", the same form of sprite name
    /// that V3 and V4 write out by hand.
    /// </summary>
    static Node Time(int hour, int minute, float x, float y, float size) => Pic($"clock {hour}:{minute:00}", x, y, size);

    /// <summary>
    /// Lines, clips, cards and card nodes all keep the row order of day; the shuffled list moves
    /// just their places, so the bus hangs at place 4 and the lions at 2. It must hold each of 0 to
    /// 5 once: a repeat would stack two cards, and with a shorter list Zip would drop rows.
    /// </summary>
    public Node V7()
    {
        // Photos are 16:9, so 590 wide gives 331.875 high. The white box is 20 larger each way, a
        // rim of 10 all round.
        const float wide = 590, high = wide * 9 / 16;
        Node[] again = [.. day.Select(d => Later(d.Page()))];
        var part = new C8_L04_V7
        {
            contentList = [.. day.Select(d => d.Line)],
            clipList = Spoken(day.Select(d => d.Line)),
            cards = [.. day.Select(d => new Card { _identifier = d.Name })],
            // They don't hang there as the day went.
            cardTransList = [.. day.Zip(new[] { 4, 2, 3, 0, 5, 1 }.Select(place => InRows(6, 3, 622, 372, 0, 38).ElementAt(place)), (d, at) => Group(d.Name, at.X, at.Y, wide, high,
                new Shape { Color = Color.Clear },
                RightMark(wide, high).With(new ComesAlive { Does = again[Array.IndexOf(day, d)], Stays = false }),
                Group("face", 0, 0, wide, high, Box(0, 0, wide + 20, high + 20, 40, Color.White), Photo(d.Page(), 0, 0, wide), Time(d.Hour, d.Minute, 200, 75, 210)),
                WrongSign(220)))],
            problems =
            [
                Ask("What did we see at nine?", "lions").Reply("The clocks can help you."),
                Ask("What did we drink in the afternoon?", "juice"),
                Ask("How did we get there?", "bus"),
                Ask("\"Say cheese!\" What did Panda need?", "camera"),
            ],
        };
        // One object with two uses: it is shown in the Scene below and is also what the second
        // exercise replaces. A second Group with the same cards would not do.
        var plan = Group("plan", 0, 0, 0, 0, part.cardTransList);
        part.nextquiz = Later(Again(plan));
        return On(Place.Classroom, Scene(part,
            plan,
            new Node("again") { With = { again } }.Fill(),
            new Node("intro")
            {
                With = { day.Select((d, i) =>
                {
                    // A fresh page, so adding the clock here doesn't touch the card's copy. The
                    // first page is left unwrapped and the others go through Later.
                    var page = d.Page().With(Time(d.Hour, d.Minute, 670, 415, 240));
                    return i == 0 ? page : Later(page);
                }) },
            }.Fill(),
            part.nextquiz));
    }

    // Only the clock is left: what did they do then?
    static Node Again(Node plan)
    {
        (string Line, string Answer, string Right, string Wrong)[] asked =
        [
            ("It's eight o'clock. What did we do?", Went, "We went by bus.", "Think: how does a trip begin?"),
            ("And at nine? Roar!", "saw lions", "We saw lions.", "Who says roar?"),
            ("Half past ten. Click!", "took photos", "We took photos.", "Panda has a camera."),
            ("Twelve o'clock, and everybody was hungry.", "had a picnic", "We had a picnic.", "We sat on a blanket."),
            ("Two o'clock. It was hot!", "drank juice", "We drank juice.", "We were thirsty."),
            ("Four o'clock. \"Hello, Mum!\"", "came home", "We came home.", "Where is Mum?"),
        ];
        // Button i shows row order[i], in two columns and three rows: x is -215 or 215, y is 235,
        // 0 or -235. So "saw lions" is top left and "took photos", with i = 5, bottom right, where
        // i % 5 brings back the first pastel.
        int[] order = [1, 3, 4, 0, 5, 2];
        var part = new C8_L04_V7_quiz { problems = [.. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong))] };
        return Scene(part,
            new Instead { of = plan },
            Later(Group("QuizPanel", 0, 0, World.Width, World.Height, day.Select(d => Later(Page(Place.Zoo,
                Box(-470, -160, 34, 420, 10, "#C98E5C", "#8E5430"), Time(d.Hour, d.Minute, -470, 170, 560),
                Friend("owl", -800, Pose.Point, .8f).FacingRight(), Friend("fox", -170, Pose.Think, .76f)))))),
            Later(Group("ButtonPanel", 460, 60, 0, 0, order.Select((d, i) => Panel(day[d].Did, i % 2 * 430 - 215, (1 - i / 2) * 235, 410, 210, Pastels[i % 5],
                RightMark(410, 210),
                Text(day[d].Did, 62, 0, 0, 380, 200, weight: 800),
                WrongSign(150)).Calls(part.OnButtonClick)))),
            new Node("schedule") { With = { day.Select(d => Named(d.Did, Later(d.Later()))) } }.Fill());
    }
}
