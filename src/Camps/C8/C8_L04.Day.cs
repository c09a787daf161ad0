/*
 * Turns the day at the zoo into two scenes. V4 pairs sixteen pictures with sentences and then sets
 * riddles about eight of them. V7 tells six hours of the day, asks about them with photo cards,
 * and passes on through nextquiz to the quiz made by Again, which shows a clock and asks what was
 * done then. V7 and Again share the day table and find things in it by position or by its Name and
 * Did strings, so its order and spelling tie pages, clips, cards, buttons and answers together.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What was seen, eaten and drunk at the zoo, and the whole day by the clock.
public sealed partial class C8_L04
{
    /// <summary>
    /// Each entry holds a name, a sentence, a page and a second page or null. The eight entries
    /// with a second page are exactly the eight that the riddles below ask for, and those pages fit
    /// the riddles: "like waiters" goes with the penguins in bow ties. A new riddle therefore needs
    /// an entry of the same name, with a second page. The entries also match the numbers 0 to 15
    /// that C8_L04_V4 passes to its base, so look at both when adding one.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L04_V4(), Place.Zoo,
        ("What did we see, eat and drink? Look!", Page(Place.Zoo, Friend("jun", -500, Pose.PointUp, 1.2f), Friend("mei", 0, Pose.Explain, 1.2f), Friend("bear", 520, Pose.Cheer, 1.1f))),
        [
            ("lion", "We saw a lion. He was asleep.",
                Page(Place.Zoo, Friend("🐾🦁", 0, Pose.Sleep, 1.4f), Pic("💤", 420, 180, 240)),
                View(new(Place.Zoo), 1.3f, 0, 60, Friend("🐾🦁", 160, Pose.Sleep, 1.6f, -400), Friend("mei", -640, Pose.Hush, 1.05f))),
            ("elephant", "We saw an elephant in the shower.",
                Page(Place.Zoo, Pic("elephant sprays", 60, -40, 820), Shower(), Pic("🧼", -640, -270, 260)),
                Page(Place.Zoo, Pic("elephant sprays", 60, -40, 760), Shower(), Friend("mei", -660, Pose.Laugh, 1))),
            ("giraffe", "The giraffe saw us first.", Page(Place.Zoo, Pic("🦒", 300, 30, 860), Friend("mei", -460, Pose.Wave, .9f)), null),
            ("monkey", "The monkey took my hat!",
                Page(Place.Jungle, Friend("🐒", 300, Pose.Laugh, 1.1f, wears: "👒"), Friend("mei", -380, Pose.Head, 1.15f).Feels(Feeling.Surprised)),
                Page(Place.Jungle, Friend("🐒", 0, Pose.Dance, 1.25f, wears: "👒"))),
            ("penguin", "We saw lots of penguins in a row.",
                Page(Place.Zoo, SideBySide(6, 300).Select(x => Pic("🐧", x, -150, 390))),
                Page(Place.Restaurant, SideBySide(3, 520).Select((x, i) => AsOne(Pic("🐧", x, -110, 470), Pic("bow-tie", x, -150, 130), Pic("🍽️", x + 170, 30, 200)).Bobs(0, 40, i * .2f)))),
            ("crocodile", "I saw the crocodile's teeth. All of them!", Page(Place.River, Friend("🐊", 200, Pose.Laugh, 1.5f), Friend("jun", -640, Pose.Shoulders, .85f).Feels(Feeling.Scared)), null),
            ("parrot", "The parrot said good morning at three o'clock.",
                Page(Place.Jungle, Friend("🦜", -200, Pose.Wave, 1.3f), Pic("clock 3:00", 460, 130, 420)),
                Page(Place.Jungle, Friend("🦜", -300, Pose.Laugh, 1.3f), Says("Hello, Mei!", 330, 200, 680).Loud())),
            ("zebra", "We saw a zebra in pyjamas. Or was it his skin?", Page(Place.Zoo, Friend("🦓", -200, Pose.Stand, 1.3f), Pic("pyjamas", 480, -60, 480)), null),
            ("noodles", "I ate noodles with a monkey.", Page(Place.Park, Friend("jun", -300, Pose.Eat, 1.15f, holds: "🍜"), Friend("🐒", 360, Pose.Eat, 1.1f, holds: "🍜")), null),
            ("sandwich", "Bear ate a sandwich as big as a pillow.", Page(Place.Park, Friend("bear", 0, Pose.Hold, 1.25f).Feels(Feeling.Yummy), Pic("🥪", 0, -130, 430).Floating()), null),
            ("ice cream", "Pip ate ice cream with her whole face.",
                Page(Place.Park, Friend("pip", 0, Pose.Eat, 1.35f, holds: "🍦")),
                View(new(Place.Park), 1.4f, 0, 60, Friend("pip", 0, Pose.Cheer, 1.6f, -520).OnFace(Pic("🍦", 0, 0, 0), -.55f, .7f).Meant())),
            ("banana", "Nobody ate the banana. Or did they?",
                Page(Place.Zoo, Pic("🍌", -260, -190, 330), Friend("🐒", 360, Pose.Shrug, 1.1f)),
                Page(Place.Jungle, Friend("🐒", 260, Pose.Laugh, 1.1f), Pic("banana-skin", -300, -230, 330).Moves(-300, -230, 0, 1))),
            ("water", "The elephant drank all our water.", Page(Place.Zoo, Pic("🐘", 260, -40, 760), Pic("🪣", -380, -210, 300)), null),
            ("milk", "Mouse drank milk.", Page(Place.Park, Friend("mouse", 0, Pose.Drink, 1.5f, holds: "🥛")), null),
            ("juice", "Rabbit drank apple juice.", Page(Place.Park, Friend("rabbit", -160, Pose.Drink, 1.2f, holds: "🧃"), Pic("🍎", 400, -190, 360)), null),
            ("tea", "Owl drank tea on the bus. Splash!",
                Page(Place.Bus, Friend("owl", 0, Pose.Drink, 1.3f, holds: "☕")),
                Page(Place.Bus, Friend("owl", 0, Pose.Shrug, 1.3f).Feels(Feeling.Surprised).Bobs(0, 90, .1f, .2f), Pic("🍵", 330, 60, 230).Turns(140, .1f, .4f), Pic("💦", 60, -60, 330).Comes(.3f))),
        ],
        ("It was in the shower, and it was still thirsty.", "elephant", "It's grey and heavy."),
        ("We wanted to say hello, but it snored.", "lion", "It's a very big cat."),
        ("Only her beak was still yellow. What did Pip eat?", "ice cream", "It was cold and white."),
        ("They were all in black and white, like waiters.", "penguin", "They can swim."),
        ("There was only yellow skin on the path. What was it?", "banana", "Monkeys love it."),
        ("The bus went over a stone, and her dress was hot. / What did she drink?", "tea", "It was in a cup."),
        ("Hey, that hat is mine! Who took it?", "monkey", "It likes to climb."),
        ("It can say my name, but it isn't my friend yet.", "parrot", "It has feathers."));

    /// <summary>
    /// The nine drops are spread evenly from x = -30 to 234, under the oval centred on 100. Their
    /// heights only look random: % binds before the minus, so i = 1, 2, 3 gives 290 - 37, 290 - 74
    /// and 290 - 21, that is 253, 216 and 269. All nine lie between 211 and 290, the same on every
    /// run. Each call builds new nodes, so the two elephant pages don't share one shower.
    /// </summary>
    static Node Shower() => AsOne(
        Scenic.Box(560, 60, 30, 900, 10, "#B9C4D8", "#8796B5"), Scenic.Box(330, 490, 490, 30, 10, "#B9C4D8", "#8796B5"), Scenic.Oval(100, 455, 330, 90, "#DCE5F2", "#8796B5"),
        AsOne(Enumerable.Range(0, 9).Select(i => Scenic.Box(-30 + i * 33, 290 - i * 37 % 90, 12, 130, 6, "#8CCBF4C0"))).Bobs(0, -60, .1f, .3f));

    /// <summary>
    /// The order of the rows is the order of the day. Hours are on a twelve-hour clock, so 2 and 4
    /// come after 12 and sorting by Hour would spoil the story. Name identifies a card and is what
    /// the problems in V7 answer with; Did names a button and its "schedule" page, and is the
    /// answer in Again. Page and Later are functions because V7 draws the same page three times, as
    /// intro, card photo and live picture, and each call gives it fresh nodes.
    /// </summary>
    static readonly (int Hour, int Minute, string Name, string Line, string Did, Func<Node> Page, Func<Node> Later)[] day =
    [
        (8, 0, "bus", "At eight o'clock we went to the zoo.", "went by bus", () => Page(Place.Hills, SchoolBus(0, "owl", "jun", "bear", "panda", "rabbit", "mei")),
            () => Page(Place.Bus, Friend("owl", -560, Pose.Shout, 1.15f), Friend("bear", 0, Pose.Sing, 1.1f), Friend("pip", 520, Pose.Dance, 1.25f))),
        (9, 0, "lions", "At nine we saw the lions.", "saw lions", () => Page(Place.Zoo, Friend("🐾🦁", -260, Pose.Stand, 1.25f), Friend("🐾🦁", 380, Pose.Lie, 1.1f)),
            () => View(new(Place.Zoo), 1.5f, 0, 60, Friend("🐾🦁", 240, Pose.Laugh, 1.7f, -500), Friend("jun", -620, Pose.Ears, 1, -420).Feels(Feeling.Scared))),
        (10, 30, "camera", "At half past ten Panda took photos.", "took photos", () => Page(Place.Zoo, Friend("panda", -300, Pose.TakeAPhoto, 1.2f).FacingRight(), Penguin(380, -110, 470)),
            () => Page(Place.Zoo, Panel("photo", 0, 20, 1300, 740, Color.White, Photo(View(new(Place.Zoo), 1.4f, 0, 60, Penguin(-160, -60, 640), Pic("👍🏻", 420, -60, 860).Floating()), 0, 0, 1220)))),
        (12, 0, "blanket", "We had a picnic at noon.", "had a picnic", () => Page(Place.Meadow, Pic("picnic", 0, -240, 820), Friend("mei", -480, Pose.SitOnTheGround, 1.1f), Friend("bear", 500, Pose.Eat, 1.05f)),
            () => View(new(Place.Meadow), 1.4f, 200, 60, Scenic.Oval(0, -350, 1000, 190, "#F06A6E", "#C23A43"), Penguin(0, -90, 620), Pic("🧺", 420, -230, 380).Turned(80), Friend("bear", -640, Pose.Shrug, 1.1f, -420).Feels(Feeling.Surprised))),
        (2, 0, "juice", "At two everybody drank juice.", "drank juice", () => Page(Place.Park, Friend("rabbit", -480, Pose.Drink, 1.15f, holds: "🧃"), Friend("jun", 0, Pose.Drink, 1.1f, holds: "🧃"), Friend("pip", 460, Pose.Drink, 1.2f, holds: "🧃")),
            () => Page(Place.Park, [Friend("rabbit", -60, Pose.Lie, 1.25f).Round(1).Feels(Feeling.Content), .. SideBySide(4, 190).Select((x, i) => Pic("🧃", 480 + x * .8f, -290 + i % 2 * 40, 230).Turned(i % 2 * 90))])),
        (4, 0, "house", "At four we came home.", "came home", () => Page(new Backdrop(Place.Street, Mood.Evening), Pic("🏠", 380, 0, 820), Friend("pip", -360, Pose.Run, 1.2f).FacingRight()),
            () => Page(new Backdrop(Place.LivingRoom, Mood.Evening), Friend("mum", -330, Pose.Cheer, 1.15f), Friend("pip", 130, Pose.Cheer, 1.3f), Penguin(560, -150, 400))),
    ];

    /// <summary>
    /// The picture is found by name, so the format matters: minutes have two digits and the hour
    /// has no leading zero, as in "clock 8:00" and "clock 10:30".
    /// </summary>
    static Node Time(int hour, int minute, float x, float y, float size) => Pic($"clock {hour}:{minute:00}", x, y, size).Floating();

    public Node V7()
    {
        // A card is 16 by 9, so high is 331.875. The sum runs from left to right in float; 9 / 16
        // in brackets would be integer division and give 0. With its white border of 20 a card
        // measures 610 by 351.875, which still fits the 622 by 372 given to InRows.
        const float wide = 590, high = wide * 9 / 16;
        // These pages are built once and kept, because the same nodes are used in two places: each
        // card's ComesAlive points to its page, and the "again" node below holds them all. Zip
        // gives no index, so the card looks up its row with Array.IndexOf, which works because no
        // two rows are equal.
        Node[] again = [.. day.Select(d => Later(d.Page()))];
        var part = new C8_L04_V7
        {
            contentList = [.. day.Select(d => d.Line)],
            clipList = Spoken(day.Select(d => d.Line)),
            cards = [.. day.Select(d => new Card { _identifier = d.Name })],
            cardTransList = [.. day.Zip(InRows(6, 3, 622, 372, 0, 95), (d, at) => Group(d.Name, at.X, at.Y, wide, high,
                new Shape { Color = Color.Clear },
                RightMark(wide, high).With(new ComesAlive { Does = again[Array.IndexOf(day, d)], Stays = false }),
                Group("face", 0, 0, wide, high, Box(0, 0, wide + 20, high + 20, 40, Color.White), Photo(d.Page(), 0, 0, wide), Time(d.Hour, d.Minute, 185, 55, 215)),
                WrongSign(220)))],
            problems =
            [
                Ask("What did they see before the picnic?", "lions").Reply("The clocks can help you."),
                Ask("What did they drink in the afternoon?", "juice"),
                Ask("How did they get there?", "bus"),
                Ask("\"Say cheese!\" What did Panda need?", "camera"),
            ],
        };
        // The cards get one parent so that Again can name them all as the thing its quiz takes the
        // place of.
        var plan = Group("plan", 0, 0, 0, 0, part.cardTransList);
        // The quiz is stored for the part and also placed in the scene below; both must be the
        // same node.
        part.nextquiz = Later(Again(plan));
        // The name "intro" must match the string that C8_L04_V7 passes to its base class.
        return On(Place.Classroom, Scene(part,
            plan,
            new Node("again") { With = { again } }.Fill(),
            new Node("intro")
            {
                With = { day.Select((d, i) =>
                {
                    var page = d.Page().With(Time(d.Hour, d.Minute, 760, 340, 300));
                    // Only the first hour is left unwrapped, so that the telling has a page to
                    // open on while the other five wait their turn.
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
            ("It's eight o'clock. What did they do?", "went by bus", "They went by bus.", "Think: how does a trip begin?"),
            ("And at nine? Roar!", "saw lions", "They saw lions.", "Who says roar?"),
            ("Half past ten. Click!", "took photos", "They took photos.", "Panda has a camera."),
            ("Twelve o'clock, and everybody was hungry.", "had a picnic", "They had a picnic.", "They sat on a blanket."),
            ("Two o'clock. It was hot!", "drank juice", "They drank juice.", "They were thirsty."),
            ("Four o'clock. \"Hello, Mum!\"", "came home", "They came home.", "Where is Mum?"),
        ];
        // Places the buttons out of time order, so that the answers can't be read off in a row.
        // Cell i shows day[order[i]], in two columns and three rows: i = 0 puts "had a picnic" at
        // (-215, 235), and i = 5 puts "saw lions" at (215, -235). Each row number must appear
        // exactly once, or some question has no button for its answer. There are six buttons and
        // five colours in use, so the last button repeats the first colour.
        int[] order = [3, 0, 5, 2, 4, 1];
        // The questions must follow the rows of day, since the clock pages below are made in that
        // order and carry no name to match by.
        var part = new C8_L04_V7_quiz { problems = [.. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong))] };
        // Did is used for both the button and its page in "schedule", because C8_L04_V7_quiz looks
        // the page up by the clicked button's name, shows it on a right click and hides it once
        // the question is answered. Lacks checks that each answer has such a page, but not that it
        // has a button.
        return Scene(part,
            new Instead { of = plan },
            Later(Group("QuizPanel", 0, 0, World.Width, World.Height, day.Select(d => Later(Page(Place.Zoo,
                Scenic.Box(-470, -160, 34, 420, 10, "#C98E5C", "#8E5430"), Time(d.Hour, d.Minute, -470, 170, 560),
                Friend("owl", -800, Pose.Point, .8f).FacingRight(), Friend("fox", -170, Pose.Think, .76f)))))),
            Later(Group("ButtonPanel", 460, 60, 0, 0, order.Select((d, i) => Panel(day[d].Did, i % 2 * 430 - 215, (1 - i / 2) * 235, 410, 210, Pastels[i % 5],
                RightMark(410, 210),
                Text(day[d].Did, 62, 0, 0, 380, 200, weight: 800),
                WrongSign(150)).Calls(part.OnButtonClick)))),
            new Node("schedule") { With = { day.Select(d => Named(d.Did, Later(d.Later()))) } }.Fill());
    }
}
