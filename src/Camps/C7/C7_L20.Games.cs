/*
 * Builds four activities around the words before, after, wake up, fall asleep and have a bath:
 * pictures to tap, sentences with a gap, a round on the farm and a talk between Rabbit and Panda.
 * In the tapping games a Spot carries a word as its name, and the question gives the same word as
 * its answer, so the two must be spelled alike. Many pictures are functions of done, false while
 * the question is open and true for how it ends. Choice calls its function with both values at
 * once and hands both looks to Spot.
 */
using static Kestova.Camps.Habits;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Two pictures side by side tell what comes first.
public sealed partial class C7_L20
{
    // A place in a frame, half as wide as the stage.
    static Node Seen(bool left, Backdrop place, params IEnumerable<IPiece?> there) => Group("frame", left ? -475 : 475, 30, 900, 760,
        Box(0, 0, 900, 760, 44, "#FFD56A", "#D99A2B"),
        Group("seen", 0, 0, 856, 716, [new Mask { Radius = 28 }, Landscape(place, .8f, 0, 60), .. there]));

    /// <summary>One of the two pictures, to be found.</summary>
    static Node Choice(string name, bool left, Place place, Func<bool, IEnumerable<IPiece?>> look) =>
        Spot(name, left ? -475 : 475, 30, 900, 760, Seen(left, new(place), look(false)), Seen(left, new(place), look(true)));

    /// <summary>
    /// Clothes, shoes and hands all turn brown here, while the clean pictures use the plain fox. A
    /// change to his look elsewhere doesn't reach these colours.
    /// </summary>
    static Node Muddy(float x, Pose pose, float size, float y = Ground) => Friend("fox", x, pose, size, y).Dressed("#6B4632", "#6B4632", shoes: "#4B3220", hands: "#4B3220").OnFace(Pic("mud on a nose", 0, 0, 0), .34f, .36f);

    // What is told about the words, page by page.
    static Node Two(Backdrop before, IEnumerable<IPiece?> first, Backdrop after, IEnumerable<IPiece?> then, bool isFirst) => View(new(Place.Bathroom), 1.3f, 0, 0,
        Seen(true, before, first), Seen(false, after, then), Pic("➡️", 0, 30, 170).Floating(), Pic("⭐", isFirst ? -820 : 820, 360, 200).Floating().Wobbles(12, .3f));

    /// <summary>
    /// Each helper makes one word's picture for the side it is told, so two of them can be paired
    /// freely on a page. A pair needs one true and one false, or both frames land on the same spot.
    /// </summary>
    public Node V2()
    {
        // The fox stands to the left of the tub, on his way in.
        Node Dirty(bool left) => Choice("before", left, Place.Bathroom, done => [Pic("🛁", 170, -130, 520), Muddy(-200, done ? Pose.Jump : Pose.Cheer, .9f, -330)]);
        // Here he stands to the right of it, on his way out, so the two frames read from left to
        // right. The sparkles about double in size at the end.
        Node Clean(bool left) => Choice("after", left, Place.Bathroom, done => [Pic("🛁", -190, -130, 520), Friend("fox", 190, done ? Pose.Dance : Pose.Cheer, .95f, -330), Pic("✨", 330, 200, done ? 260 : 130).Floating(), Pic("✨", -100, 240, done ? 230 : 100).Floating()]);
        Node Wakes(bool left) => Choice("wake up", left, Place.Bedroom, done => [done ? Friend("mouse", 0, Pose.Jump, 1, -320) : Friend("mouse", 0, Pose.WakeUp, 1, -320), Pic("☀️", -280, 240, done ? 260 : 180).Floating()]);
        // Panda sleeps in both looks; only the sign above him changes, from the Z's to a sheep
        // that crosses from -200 to 330.
        Node Sleeps(bool left) => Choice("fall asleep", left, Place.LivingRoom, done => [Friend("panda", 0, Pose.Read, .9f, -320).Feels(Feeling.Asleep), done ? Pic("🐑", -200, 240, 200).Floating().Moves(330, 240, .1f, 1.5f) : Pic("💤", 240, 240, 150).Floating()]);
        // The ducks come only at the end, four of them at heights 260, 200, 260, 200, each .1
        // later than the one before. Until then the spread adds nothing.
        Node Baths(bool left) => Choice("have a bath", left, Place.Bathroom, done => [InTheBath("bear", 0, -250, .75f), .. done ? SideBySide(4, 200).Select((x, i) => Pic("rubber-duck", x, 260 - i % 2 * 60, 130).Floating().Comes(.1f + i * .1f)) : []]);
        // The first two questions show the same pair of pictures, so only the text decides between
        // before and after. The pages in After go through the five words in the same order. In Two
        // the star marks the left picture for before and the right one for after. The bear's last
        // page must keep its nine ducks, six in one row and three in the other, as the sentence
        // counts them.
        return AskOnPages(Place.LivingRoom, "owl",
            new("Fox has mud on his nose. The bath comes later. Which word is it?", "before", Page(Place.LivingRoom, Dirty(true), Clean(false)), "Before the bath. And he loves his mud!"),
            new("The bath is over, and Fox shines.", "after", Page(Place.LivingRoom, Dirty(true), Clean(false)), "After the bath he dances."),
            new("Good morning! Open your eyes. What do you do?", "wake up", Page(Place.LivingRoom, Sleeps(true), Wakes(false)), "Mouse wakes up, and out of bed she jumps!"),
            new("The book gets heavy, and your eyes get small.", "fall asleep", Page(Place.LivingRoom, Baths(true), Sleeps(false)), "Panda falls asleep. One sheep, two sheep …"),
            new("Warm water up to your chin, and a duck on your knee!", "have a bath", Page(Place.LivingRoom, Baths(true), Wakes(false)), "Bear has a bath. Where do all the ducks come from?"))
            .After(
                ([("", "Fox is dirty before the bath.")], Two(new(Place.Hills), [Muddy(0, Pose.Cheer, .85f, -320)], new(Place.Bathroom), [InTheBath("fox", 0, -250, .75f)], isFirst: true)),
                ([("", "He is clean after the bath.")], Two(new(Place.Bathroom), [InTheBath("fox", 0, -250, .75f)], new(Place.Garden), [Friend("fox", 0, Pose.Dance, .85f, -320), Pic("✨", 280, 200, 170).Floating(), Pic("✨", -280, 130, 150).Floating()], isFirst: false)),
                ([("", "Mouse wakes up when the sun tickles her nose.")], View(new(Place.Bedroom), 1.5f, 0, 60, Friend("mouse", -60, Pose.WakeUp, 1.8f, -420), Pic("☀️", 600, 330, 400).Floating())),
                ([("", "Panda falls asleep on page two.")], View(new(Place.LivingRoom, Mood.Night), 1.5f, 100, 60, Friend("panda", -60, Pose.Read, 1.4f, -440).Feels(Feeling.Asleep), Pic("💤", 360, 300, 260).Floating())),
                ([("", "Bear has a bath with nine ducks.")], View(new(Place.Bathroom), 1.4f, 0, 60, InTheBath("bear", 0, -290, 1.15f), AsOne(new[] { -330f, -250, -170, 170, 250, 330 }.Select(x => Pic("rubber-duck", x, 30, 130).Floating())), AsOne(new[] { -90f, 0, 90 }.Select(x => Pic("rubber-duck", x, -20, 130).Floating())))));
    }

    /// <summary>
    /// Each entry gives the sentence with its gap, the word that fills it, two wrong words, what is
    /// said at the end, the place and the picture. The wrong words must not fit the gap as well:
    /// "before" may stand against "after" only because the sentence says that the race is over.
    /// With done the picture moves on: Pip goes from his bed at -400 to running at -260, and the
    /// clock from 260 to 330.
    /// </summary>
    public Node V3() => MissingWords.Ask(new NamedHere(), Place.Bedroom,
        new("Rrring! Open one eye, then the other. It's time to …", "wake up", "fall asleep, have a bath", "Wake up! Oh, the alarm clock is running away.", new(Place.Bedroom), done =>
        [
            done ? Friend("pip", -260, Pose.Run, 1.1f).FacingRight() : Friend("pip", -400, Pose.SleepInBed, 1.05f), Pic("⏰", done ? 330 : 260, done ? -100 : -210, 320).Wobbles(12, .2f).Wobbles(12, .8f),
        ]),
        new("One sheep, two sheep, three … Soon Mei can …", "fall asleep", "wake up, have a bath", "She falls asleep. And so do the sheep!", new(Place.Bedroom, Mood.Night), done =>
        [
            Friend("mei", -430, Pose.SleepInBed, 1.05f).Feels(done ? Feeling.Asleep : Feeling.Tired), Friend("🐑", 130, done ? Pose.Sleep : Pose.Jump, .8f), Friend("🐑", 400, done ? Pose.Sleep : Pose.Sit, .7f),
        ]),
        new("Warm water, a duck and a lot of foam. Let's …", "have a bath", "fall asleep, before", "We have a bath. Who else is in the foam?", new(Place.Bathroom), done =>
        [
            InTheBath("rabbit", -220, -260, 1), done ? Friend("🦭", 280, Pose.Cheer, .9f).Comes(.1f) : Pic("rubber-duck", 330, -240, 230),
        ]),
        new("The runners are still waiting. It's one minute … the race.", "before", "after, wake up", "It's before the race. Snail, come back!", new(Place.Hills), done =>
        [
            Friend("fox", -700, done ? Pose.Shrug : Pose.Bow, .9f).FacingRight(), Friend("panda", -340, done ? Pose.Laugh : Pose.Bow, .9f).FacingRight(),
            Friend("snail", done ? 230 : 0, size: .9f).FacingRight(), done ? Pic("💨", -60, -250, 200).Floating() : AsOne(Cut("M 0 0 L 60 0 L -30 150 L -110 150 Z", 6, Color.White).At(330, -280), Box(440, -130, 22, 440, 8, "#8A5A3C"), Pic("🏁", 330, 40, 260).Floating()),
        ]),
        new("The race is over, and Snail has a medal. It's … the race.", "after", "before, fall asleep", "After the race everybody is asleep, only Snail isn't.", new(Place.Hills, Mood.Evening), done =>
        [
            Friend("snail", -260, size: 1.4f).Feels(Feeling.Proud), Pic("🥇", -330, -130, 200).Floating(), done ? Friend("fox", 260, Pose.Sleep, .9f) : Friend("fox", 260, Pose.SitOnTheGround, .9f).Feels(Feeling.Tired),
        ]));

    /// <summary>
    /// The first three questions have things standing in the barn, the last two have framed
    /// pictures from Choice. Barn is painted from back to front, and the hour given to it colours
    /// only the window, so it has to match the backdrop of its page.
    /// </summary>
    public Node V4()
    {
        // Boards, a window, a beam, and straw below.
        static Node Barn(Mood hour) => AsOne(
        [
            Box(0, 120, 2000, 1000, 0, "#B8744C", "#8E5335"), .. SideBySide(9, 230).Select(x => Box(x, 120, 8, 1000, 0, "#7A452B")),
            Group("window", 330, 330, 330, 260, new Mask { Radius = 20 }, Group("sky", 0, 0, 900, 520, new Backdrop(Place.Hills, hour))), Box(330, 330, 350, 280, 24, Color.Clear).Edged(22, "#6B3B24"),
            Box(0, 500, 2000, 60, 0, "#6B3B24"), Box(0, -410, 2000, 330, 0, "#F2D27A", "#D9AE4C"),
            .. SideBySide(7, 290).Select((x, i) => Oval(x, -250 - i % 2 * 14, 340, 70, "#F2D27A")),
        ]);
        // The look for the end is left empty here, unlike in Choice, because the page given to
        // Then shows what happens. The widths leave a gap between neighbours: the bed at -60 ends
        // at 250 and the clock at 600 begins at 350.
        static Node Bed(float x) => Spot("fall asleep", x, -60, 620, 500, Pic("🛏️", x, -80, 660), []);
        static Node Tub(float x) => Spot("have a bath", x, -60, 580, 500, Pic("🛁", x, -80, 600), []);
        static Node Bell(float x) => Spot("wake up", x, -60, 500, 520, Pic("⏰", x, -80, 530), []);
        // The farmyard from near by, without the barn. It takes the hour of the question, so that
        // the time of day doesn't jump.
        static Node Close(Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Farm, hour), 1.45f, 0, 60, with);
        // The type is written out for the first three, because Then can't be called on a bare
        // new(…). The last two need no Then, since their frames change by themselves. There
        // "before" is on the left and "after" on the right, and a null among the pieces stands for
        // something that comes only at the end, like the duck.
        return AskOnPages(Place.Farm, "panda",
            new QuestionPage("Count the sheep: one, two, thr…", "fall asleep", Page(new Backdrop(Place.Farm, Mood.Night), Barn(Mood.Night),
                Friend("panda", -700, Pose.Count, 1.05f).Feels(Feeling.Tired), Bed(-60), Bell(600)),
                "He falls asleep. The hens and the sheep do, too.")
                .Then(Close(Mood.Night, Friend("panda", -160, Pose.SleepInBed, 1.35f), Friend("🐑", 640, Pose.Sleep, 1.1f), Friend("🐔", -420, Pose.Sleep, .7f, 10).Floating().Meant())),
            new QuestionPage("You go in brown and come out pink.", "have a bath", Page(Place.Farm, Barn(Mood.Day),
                Friend("🐖", -680, Pose.Sit, 1.3f), AsOne(new[] { (-740f, -130f, 130f), (-610, -190, 170), (-700, -290, 200), (-770, 90, 80), (-610, 60, 90) }.Select(mud => Oval(mud.Item1, mud.Item2, mud.Item3, mud.Item3 * .7f, "#7A5236", "#5A3A24"))), Tub(-40), Bed(610)),
                "The pig has a bath. And who is in the mud now?")
                .Then(Close(Mood.Day, InTheBath("🐖", -260, -300, 1.3f, lift: 150), Pic("puddle", 560, -320, 620), Friend("🐥", 560, Pose.Shrug, 1.3f), Pic("mud on a nose", 560, -60, 190).Floating())),
            new QuestionPage("Cock-a-doodle-doo! What do we all do?", "wake up", Page(new Backdrop(Place.Farm, Mood.Evening), Barn(Mood.Evening),
                Friend("🐓", -680, Pose.Cheer, 1.1f), Bell(-40), Tub(600)),
                "We wake up! Oops, an egg.")
                .Then(Close(Mood.Evening, Friend("🐔", -430, Pose.Jump, 1.4f), Friend("🐔", 200, Pose.Jump, 1.3f), Pic("🥚", 620, 160, 360).Floating().Moves(620, -210, .2f, .6f))),
            new("First the rain, then the rainbow. When does it come?", "after", Page(Place.Farm,
                Choice("before", true, Place.Farm, done => [Pic("🌧️", 0, 130, 420).Floating(), Friend("🐑", 0, Pose.Stand, .7f, -320)]),
                Choice("after", false, Place.Farm, done => [Pic("🌈", 0, 60, 620).Floating(), Friend("🐑", 0, done ? Pose.Cheer : Pose.Stand, .7f, -320), done ? AsOne(Pic("puddle", -250, -310, 300), Pic("🦆", -250, -240, 200)) : null])),
                "After the rain. And the duck likes the puddles."),
            new("Put on your boots, then go out. When do you put them on?", "before", Page(Place.Farm,
                Choice("before", true, Place.Room, done => [Friend("jun", -150, done ? Pose.Cheer : Pose.Think, .95f, -330).Wears(Clothes.Barefoot), Pic("rubber-boots", 220, -210, 280), done ? Pic("🐁", 240, 0, 170).Floating().Comes(.1f) : null]),
                Choice("after", false, Place.Farm, done => [Oval(0, -300, 620, 150, "#BFEBFF", "#4FA8DE"), Friend("jun", 0, Pose.Jump, .95f, -290).Wears(Clothes.Boots), Pic("💦", 260, -160, 200).Floating()])),
                "Before you go out. Who lives in my boot?"));
    }

    /// <summary>
    /// The view shifts with the zoom, by 0 at 1, 60 at 1.5 and 84 at 1.7, so a caller chooses only
    /// how near it is.
    /// </summary>
    static Node AfterSchool(float zoom, params IEnumerable<IPiece?> there) => View(new(Place.SchoolYard), zoom, 0, (zoom - 1) * 120, there);

    /// <summary>
    /// The first picture stands before the talk, and then each line brings its own. Rabbit and
    /// Panda take turns, and Rabbit has the first and the last word. AfterSchool can show only the
    /// school yard, so the rest, the cake and the homework at the end are built with Page.
    /// </summary>
    public Node V6() => TalkInPictures(AfterSchool(1.2f, Friend("panda", -200, Pose.Eat, 1.2f, holds: "🍰"), Friend("rabbit", 400, Pose.Laugh, 1.1f)),
        ("rabbit happy", "What do you do after school, Panda?", AfterSchool(1, Friend("rabbit", -400, Pose.Jump, 1.15f), Friend("panda", 380, Pose.Hold, 1.1f, holds: "🎒"))),
        ("panda happy", "I have a snack.", AfterSchool(1.6f, Friend("panda", 0, Pose.Eat, 1.45f, -470, "🍪"), Pic("🍪", 460, -200, 200), Pic("🍌", -480, -200, 230))),
        ("rabbit", "And after that?", AfterSchool(1.3f, Friend("rabbit", -330, Pose.Ask, 1.25f, -380).FacingRight(), Friend("panda", 430, Pose.SitOnTheGround, 1.15f, -380).Round(.6f))),
        ("panda tired", "After that I have a rest. Eating is hard work.", Page(Place.LivingRoom, Pic("🛋️", 0, -70, 1050), Friend("panda", 0, Pose.Sleep, 1, -130).Floating().Meant(), Pic("💤", 430, 260, 190).Floating()).Bare()),
        ("rabbit worried", "And before dinner?", AfterSchool(1.5f, Friend("rabbit", 0, Pose.Shrug, 1.4f, -500))),
        ("panda", "Before dinner I look for the cake.", Page(Place.Kitchen, Friend("panda", 330, Pose.UseATelescope, 1.15f), Shelf(1, -420, 60, 460, 300), Pic("🍰", -420, 200, 230).Floating())),
        ("rabbit surprised", "Panda, when do you do your homework?", AfterSchool(1.4f, Friend("rabbit", -260, Pose.Hold, 1.3f, -440, "📝"), AsOne(Enumerable.Range(0, 7).Select(i => Pic("📄", 400 + i % 2 * 30, -320 + i * 70, 270).Floating())))),
        ("panda shy", "After … tomorrow.", AfterSchool(1.7f, Friend("panda", 60, Pose.Head, 1.5f, -500).Feels(Feeling.Shy))),
        ("rabbit happy", "Come! Homework first, snack after.", Page(Place.Room, Friend("panda", 260, Pose.Write, 1.1f), Friend("rabbit", -480, Pose.Hold, 1.15f, holds: "🍰"))));
}
