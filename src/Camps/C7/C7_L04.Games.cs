/*
 * Builds the pictures and questions of a lesson about clock phrases such as "ten past" and "twenty
 * to", and about moments of the day such as lunchtime. V2 and V6 set two half-stage pictures side
 * by side and ask which one fits, V3 asks for a missing word, and V7 is a wall of clocks where a
 * question may want several. The static builders draw the pieces they share. What joins picture
 * and question is text: a Spot's name is the same string that the question gives as its answer, so
 * the two must change together. V7 leaves the counting of finds to the script C7_L04_V7.
 */
namespace Kestova.Camps;

// Large clocks, and somebody who waits below each of them.
public sealed partial class C7_L04
{
    /// <summary>Half of the stage, where somebody does what belongs to that time. The clock hangs there on its board.</summary>
    static Node At(string name, int hour, int minute, float x, Place place, params IEnumerable<IPiece?> there) => Spot(name, x, 0, 944, 860,
        Half(x, new(place), [Scenic.Box(-170, 170, 540, 540, 60, "#FFF6E4", "#E8D2AE"), Clock(hour, minute, -170, 170, 480), .. there]), []);

    /// <summary>
    /// Places in `with` count from the middle of the half, not of the stage, so the same picture
    /// serves on the left or on the right. The backdrop comes before the pieces that stand in it.
    /// The group is 1100 high while the Spots around it are 860, so the picture reaches 120 past
    /// the Spot above and below.
    /// </summary>
    static Node Half(float x, Backdrop place, params IEnumerable<IPiece?> with) => Group("half", x, 0, 944, 1100, [new Mask(), Landscape(place, 1.2f, 0, 40), .. with]);

    /// <summary>
    /// Middles of the left and the right half. With a width of 944 the halves run from -954 to -10
    /// and from 10 to 954, which leaves a gap of 20 between them. V6 writes the same two numbers
    /// out, so a change here is needed there too.
    /// </summary>
    const float one = -482, other = 482;

    // Mouse sits on the number to which the long hand points.
    static Node Told(Place place, string words, int hour, int minute, Node who)
    {
        // A minute is 6 degrees, or pi/30, counted clockwise from the twelve. That is why the
        // sine, which SinCos returns first, is the x and the cosine is the y. Ten minutes give 60
        // degrees and (.87, .5), up on the right; forty give 240 degrees and (-.87, -.5), down on
        // the left.
        var (x, y) = MathF.SinCos(minute * MathF.PI / 30);
        // The 290 keeps Mouse just inside the clock's rim, which is 320 from its middle. For ten
        // past, Mouse lands at about (511, 185). The clock's left edge is at -60, so `who` needs a
        // place well to the left of that, and the callers use -480.
        return Page(place, who, Clock(hour, minute, 260, 90, 640), Friend("mouse", 260 + x * 290, Pose.Wave, .55f, 40 + y * 290).Floating().Meant(), Sign(words, 260, -300, 84));
    }

    /// <summary>
    /// In each question the wrong clock is as far from the same hour as the right one, but on its
    /// other side: 3:10 stands against 2:50, and 4:40 against 5:20. So only "past" or "to" decides.
    /// A time with "to" takes the hour before the one that is spoken: twenty to five is Clock(4,
    /// 40). The right picture is left, right, left, right in turn. The pages in After repeat the
    /// four right times in the order of the questions, so a changed time must be changed in its
    /// question, its Then page and its After page.
    /// </summary>
    public Node V2() => AskOnPages(Place.Classroom, "panda",
            new QuestionPage("The lesson ends at three. Fox needs ten more minutes.", "ten past", Page(Place.Paper,
                At("ten past", 3, 10, one, Place.Classroom, Friend("fox", 290, Pose.Write, .95f)), At("ten to", 2, 50, other, Place.Classroom, Friend("fox", 300, Pose.Run, .95f))),
                "Ten past three. Now he's running home!")
                .Then(Page(Place.Street, Clock(3, 10, -480, 10, 700).Moves(-390, 10, .1f, 1.4f).Turns(-12, .1f, 1.4f), Pic("💨", 30, -200, 260).Floating(), Friend("fox", 250, Pose.Run, 1.35f).FacingRight().Walks(480, .1f), Pic("📄", 200, 330, 230).Floating().Turns(200, .1f, 1.4f))),
            new QuestionPage("It's twenty minutes before five o'clock.", "twenty to", Page(Place.Paper,
                At("twenty past", 5, 20, one, Place.SchoolYard, Friend("jun", 290, Pose.SitOnTheGround, 1)), At("twenty to", 4, 40, other, Place.SchoolYard, Friend("jun", 290, Pose.Run, .95f))),
                "Twenty to five. Wait for me, bus!")
                .Then(Page(Place.Street, Clock(4, 40, 90, 240, 360), Pic("🚌", -420, -30, 800).Moves(-500, -30, .1f, 1.2f), Friend("jun", 900, Pose.Run, 1.2f).Walks(560, .1f).Feels(Feeling.Worried))),
            new QuestionPage("Nine o'clock and twenty minutes: find it.", "twenty past", Page(Place.Paper,
                At("twenty past", 9, 20, one, Place.Farm, Friend("🐓", 250, Pose.Cheer, .95f)), At("twenty to", 8, 40, other, Place.Farm, Friend("🐓", 250, Pose.Sleep, .95f))),
                "Cock-a-doodle-doo! He's a bit late.")
                .Then(Page(Place.Farm, Clock(9, 20, -330, -110, 620).Wobbles(5, .1f), Friend("🐓", -330, Pose.Cheer, .8f, 170).Floating().Meant(), Friend("bear", 430, Pose.Ears, 1.25f).Feels(Feeling.Tired).Wears(Clothes.Pyjamas), Pic("🎵", 20, 330, 210).Floating().Comes(.2f))),
            new QuestionPage("Bear must wait ten more minutes for noon.", "ten to", Page(Place.Paper,
                At("ten past", 12, 10, one, Place.Restaurant, Friend("bear", 290, Pose.Eat, .95f, holds: "🍚")), At("ten to", 11, 50, other, Place.Restaurant, Friend("bear", 290, Pose.Hold, .95f, holds: "🥄").Feels(Feeling.Hungry))),
                "Bear, don't eat the spoon!")
                .Then(View(Place.Restaurant, 1.5f, Mood.Day, Friend("bear", -280, Pose.Eat, 1.6f, -560, "🥄").Feels(Feeling.Effort), Clock(11, 50, 480, 120, 560), Pic("💥", -90, 60, 260).Floating().Comes(.3f))))
            .After(
                ([("", "The long hand is on the two. It's ten past three.")], Told(Place.Classroom, "ten past", 3, 10, Friend("fox", -480, Pose.Write, 1.2f))),
                ([("", "The long hand is on the eight. It's twenty to five.")], Told(Place.SchoolYard, "twenty to", 4, 40, Friend("jun", -480, Pose.Run, 1.2f).FacingRight())),
                ([("", "The long hand is on the four. It's twenty past nine.")], Told(Place.Meadow, "twenty past", 9, 20, Friend("mei", -480, Pose.Jump, 1.2f))),
                ([("", "The long hand is on the ten. It's ten to twelve.")], Told(Place.Restaurant, "ten to", 11, 50, Friend("bear", -480, Pose.Hold, 1.15f, holds: "🥄").Feels(Feeling.Hungry))));

    /// <summary>
    /// Each picture is a function of `done`, so one list describes the scene both before and after
    /// the answer, and a null entry leaves its piece out. What moves must be switched in every
    /// place: the ball leaves Jun's hand in the same step that puts it under the apple. At lunch
    /// the table grows from 420 to 1000 and its middle goes to -180, so it spans -680 to 320 and
    /// reaches both Owl at -420 and Mei at 60. The wrong words are answers to the other sentences.
    /// </summary>
    public Node V3() => MissingWords.Ask(new NamedHere(), Place.Playground,
        new("A ball, an apple, and no lesson for ten minutes. It's …", "break", "bedtime, finish", "It's break. And the ball likes apples, too!", new(Place.SchoolYard), done =>
        [
            Friend("jun", -520, done ? Pose.Shrug : Pose.Hold, 1.05f, holds: done ? null : "⚽"),
            Friend("mei", -60, done ? Pose.Laugh : Pose.Eat, 1.05f, holds: done ? null : "🍎"),
            done ? AsOne(Pic("⚽", 330, -150, 330), Pic("🍎", 330, 60, 170).Floating()) : null,
        ]),
        new("Wash your hands and sit down. The rice is ready. It's …", "lunchtime", "bedtime, break", "It's lunchtime! Owl has one spoon for each hand.", new(Place.Restaurant), done =>
        [
            Friend("owl", -420, done ? Pose.Eat : Pose.Wash, 1, done ? -260 : Ground, done ? "🍚" : null), Friend("mei", done ? 60 : 200, Pose.Eat, .95f, -260, "🍚"),
            Table(done ? -180 : 200, Ground, done ? 1000 : 420, 200, Color.White),
            done ? Pic("🥄", -560, 60, 170).Floating().Comes(.3f) : null,
        ]),
        new("Brush your teeth and find Teddy. It's …", "bedtime", "lunchtime, break", "It's bedtime. Teddy has washed behind his ears!", new(Place.Bathroom, Mood.Night), done =>
        [
            Friend("jun", -480, Pose.BrushTeeth, 1.1f).Wears(Clothes.Pyjamas),
            Pic("🧸", done ? 130 : 330, done ? -170 : -250, done ? 380 : 230),
            done ? AsOne(Pic("🫧", -20, 60, 230).Floating().Comes(.1f), Pic("🫧", 290, 90, 200).Floating().Comes(.4f)) : null,
        ]),
        new("The last bell is ringing. The lessons …", "finish", "lunchtime, break", "They finish! And who is first? The teacher!", new(Place.SchoolYard), done =>
        [
            Pic("🔔", -200, 300, 330).Floating().Wobbles(20, .2f).Wobbles(20, .9f),
            done ? Friend("owl", -700, Pose.Run, 1.1f).Walks(260, .1f) : null,
            Friend("jun", done ? -740 : -480, Pose.Run, .95f).FacingRight(), Friend("pip", done ? -420 : 60, Pose.Run, 1).FacingRight(),
        ]));

    // From the first break to bedtime. Two moments of the day fill half of the stage each, and the right one goes on.
    public Node V6()
    {
        // Everything follows from `size`, so that Jun stays on the seat. The picture's middle is
        // half its size above -340, which keeps its foot at -340. At 800 Jun has scale 1 and
        // stands at -228; at 640 he has scale .8 and stands at about -250.
        static Node Swings(float x, Pose pose, float size = 640) => AsOne(Pic("swing", x, size / 2 - 340, size), Friend("jun", x, pose, size / 800, size * .14f - 340).Floating());
        // Draws the half for an answer's name. The last arm is meant for "twenty to", but it takes
        // any other text as well, so a misspelt name shows the clock at 2:40 and raises no error.
        // The times 6:10 and 2:40 are also those at which the turning clocks in the rows below
        // stop, and must stay equal to them.
        static Node Moment(string what, float x) => what switch
        {
            "break" => Half(x, new(Place.Playground), Swings(0, Pose.Sit, 800)),
            "lunchtime" => Half(x, new(Place.Restaurant), Friend("bear", 0, Pose.Eat, 1.3f, -270, "🍚"), Table(0, Ground, 800, 200, Color.White), Pic("🥣", 240, -40, 200)),
            "bedtime" => Half(x, new(Place.Bedroom, Mood.Night), Friend("jun", -60, Pose.SleepInBed, 1), Pic("🧸", 340, -220, 270)).Bare(Furnishing.Bed),
            "finish" => Half(x, new(Place.SchoolYard), Pic("🔔", 300, 290, 230).Floating().Wobbles(18, .2f), Friend("mei", -60, Pose.Run, 1.3f)),
            "ten past" => Half(x, new(Place.Library), Clock(6, 10, 40, 150, 560), Friend("mouse", 310, Pose.Wave, .62f, 270).Floating().Meant(), Friend("fox", -340, Pose.PointUp, .62f, -400)),
            _ => Half(x, new(Place.Classroom), Clock(2, 40, -20, 150, 560), Friend("mouse", -310, Pose.Wave, .62f, -60).Floating().Meant(), Friend("fox", 350, Pose.Think, .62f, -400)),
        };
        (string Told, string Asked, string Answer, string Other, Node Page, string Reply, Node Next)[] all =
        [
            ("The bell rings, and the swings are full.", "No lesson now! Go and play in the playground.", "break", "bedtime", Page(Place.Playground,
                Pic("🔔", -640, 250, 210).Turns(25, .2f, .2f).Turns(-25, .5f, .3f).Turns(25, .9f, .3f).Turns(0, 1.3f, .2f),
                Swings(0, Pose.Sit),
                Friend("mei", -480, Pose.Run, 1.05f).FacingRight(),
                Friend("fox", 560, Pose.Jump, 1.05f)),
                "Higher, higher! Hello, Fox.", Page(Place.Playground,
                Swings(-330, Pose.Cheer, 780), Friend("fox", 330, Pose.Fly, 1, -330).Floating().Moves(330, -90, .1f, .8f).Meant(), Pic("☁️", 360, -170, 460).Floating())),
            ("It's in the middle of the day.", "Rice, soup and spoons are ready. What is it?", "lunchtime", "finish", Page(Place.Restaurant,
                Clock(11, 50, -640, 150, 460),
                Friend("bear", -60, Pose.Eat, 1, -300, "🍚"),
                Friend("mei", 300, Pose.Eat, 1, -300, "🍚"),
                Friend("owl", 640, Pose.Eat, 1, -300, "🍚"),
                Table(300, Ground, 1100, 170, Color.White)),
                "Lunchtime! Mouse is full already.", View(Place.Restaurant, 1.5f, Mood.Day,
                Scenic.Box(0, -440, 2000, 330, 40, "#FFFFFF", "#DCCFEA"), Friend("mouse", -230, Pose.SitOnTheGround, 1.45f, -320).Feels(Feeling.Yummy), Pic("plain-bowl", 330, -140, 560).Floating(), Pic("🥄", 700, -200, 260).Floating())),
            ("The moon is up, and Teddy waits.", "Put on your pyjamas! What is it?", "bedtime", "lunchtime", Page(new Backdrop(Place.Bedroom, Mood.Night),
                Pic("🛏️", -100, -110, 720),
                Pic("🧸", -200, 60, 270).Floating().Wobbles(8, .8f),
                Friend("jun", 600, Pose.BrushTeeth, 1.05f).Wears(Clothes.Pyjamas)),
                "Bedtime! And where can Teddy sleep?", View(Place.Bedroom, 1.4f, Mood.Night,
                Friend("jun", -160, Pose.SleepInBed, 1.4f), Pic("🧸", 640, -170, 420).Wobbles(8, .3f), Pic("❓", 640, 160, 190).Floating().Comes(.4f))),
            ("School finishes at twenty to five today.", "Close your books and go home. What do the lessons do?", "finish", "break", Page(Place.SchoolYard,
                Clock(4, 40, 40, 250, 420),
                Friend("jun", -500, Pose.Run, 1.05f).Walks(-640, .6f),
                Friend("mei", 0, Pose.Run, 1.05f).Walks(-260, .6f),
                Friend("pip", 800, Pose.Run, 1.15f).Walks(460, .6f)),
                "They finish. Hooray, out we go!", Page(Place.Street,
                AsOne(new[] { "jun", "owl", "mei" }.Select((who, i) => Friend(who, -560 + i * 560, Pose.Jump, .95f))), Pic("🎒", -280, 330, 250).Floating().Turns(60, .1f, 1), Pic("📖", 290, 330, 230).Floating().Turns(-60, .1f, 1))),
            ("Ten little minutes after the hour.", "The long hand is on the two. What do you say?", "ten past", "twenty to", Page(Place.Library, Turned(6, 0, 10, .4f, 1.6f, 200, 60, 620), Friend("mouse", -560, Pose.PointUp, 1.7f)),
                "Ten past six! Cuckoo.", Page(Place.Library, Clock(6, 10, -300, 30, 760), Pic("🐦", -60, 60, 420).Floating().Moves(460, 60, .1f, .7f))),
            ("Twenty minutes before the next hour.", "It's nearly three. Twenty minutes are left.", "twenty to", "ten past", Page(Place.Classroom, Turned(2, 20, 20, .4f, 1.6f, 200, 60, 620), Friend("fox", -560, Pose.Think, 1.15f)),
                "Twenty to three. Mouse is having a break.", Page(Place.Classroom, Clock(2, 40, 330, 30, 760), Friend("mouse", -430, Pose.Eat, 1.4f, holds: "🧀"))),
        ];
        // A row is used twice. Its question shows the Moment of the answer beside the Moment of
        // the other phrase, and `what` names both Spot and picture, so the answer finds its half.
        // The row's own Page isn't shown with the question: it goes to After with the Told
        // sentence, while Next follows the reply. Both `Answer` and `Other` must be names that
        // Moment knows.
        return AskOnPages(Place.Playground, "bear", [.. all.Select((a, i) => new QuestionPage(a.Asked, a.Answer, Page(Place.Paper,
            Among(a.Answer, i, a.Other).Zip(new[] { -482f, 482 }, (what, x) => Spot(what, x, 0, 944, 860, Moment(what, x)))), a.Reply).Then(a.Next))])
            .After([.. all.Select(a => (new[] { ("", a.Told) }, a.Page))]);
    }

    /// <summary>
    /// The five questions ask for 1, 2, 3, 1 and 1 clocks, which uses each of the eight exactly
    /// once. This matters because the script disables a clock's button when it is found and goes on
    /// only after as many finds as the answer has parts. A clock wanted by two questions could not
    /// be tapped the second time, and that question would never end. The last question also counts
    /// on 3:10 being the only one left.
    /// </summary>
    public Node V7()
    {
        // One hint serves all five questions, since each phrase speaks of the minutes.
        const string wrong = "Look at the long hand.";
        (string Time, Sprite Bird)[] clocks =
        [
            ("8:10", "🐓"), ("6:20", "🦉"), ("4:40", "🐧"), ("1:50", "🦆"),
            ("9:50", "🦜"), ("3:10", "🐥"), ("7:40", "🦩"), ("11:50", "🐦"),
        ];
        // Clocks and places are paired in list order. Unlike in Half, the pieces here are placed
        // on the whole stage, so each one adds `at` itself. The house is drawn twice, once with
        // the clock's face and once with a dark hole for the bird, and both need the same time and
        // place, or the house would jump or change colour when it is found.
        return LookFirst.ThenTap(new C7_L04_V7(), Place.Museum, [], [AsOne(new FourLarge())],
            // They are little houses, and a bird comes out of each that is found.
            [.. clocks.Zip(InRows(8, 4, 466, 412, 0, 12), (clock, at) => Spot(clock.Time, at.X, at.Y, 400, 400, AsOne(House(clock.Time, at), Pic($"clock {clock.Time}", at.X, at.Y, 330)),
                House(clock.Time, at), Scenic.Oval(at.X, at.Y, 290, 290, "#7A4A2E", "#4A2B1B"), Pic("🎵", at.X + 150, at.Y + 150, 130).Floating().Comes(.5f), Pic(clock.Bird, at.X, at.Y + 20, 370).Floating().Comes(.1f).Wobbles(12, .4f)))],
            Ask("The museum opens at ten past eight.", "8:10", wrong).Reply("Good morning! Come in."),
            Ask("Two clocks say twenty to.", "4:40,7:40", wrong).Reply("Twenty to five and twenty to eight."),
            Ask("Three clocks are in a hurry. They say ten to.", "1:50,9:50,11:50", wrong).Reply("Ten more minutes, then they ring!"),
            Ask("Which one has the long hand on the four?", "6:20", wrong).Reply("Right! The four means twenty minutes."),
            Ask("The last clock says ten past.", "3:10", wrong).Reply("Now they are all awake. Cuckoo!"));

        // The point `at` is the middle of the clock's face, not of the house: the walls reach from
        // 189 below it to 173 above, and the roof's tip is 232 above.
        static Node House(string time, Vector2 at)
        {
            string[] colours = ["#F28B82", "#FBC15E", "#8FD18A", "#7DB8F0", "#C79BE8"];
            // The colour depends on the text alone, so both drawings of a house agree. The
            // characters count by their codes: "8:10" gives 56 + 4 + 49 = 109, and the remainder 4
            // picks the last colour. The length tells "1:50" (106, so 1) from "11:50" (107, so 2).
            // Two houses may share a colour, as 6:20 and 4:40 do.
            Color wall = colours[(time[0] + time.Length + time[^2]) % colours.Length];
            // The path's y runs downwards while the stage's runs upwards, hence the minus signs:
            // -at.Y - 135 is 135 above the middle. The eaves lie 38 below the top of the walls and
            // stick out 39 on each side, so no gap shows. Invariant formatting keeps the decimal
            // point, as a decimal comma would break the path.
            return AsOne(Scenic.Box(at.X, at.Y - 8, 372, 362, 40, wall.Lighter(.25f), wall), Scenic.Cut(FormattableString.Invariant($"M {at.X - 225} {-at.Y - 135} L {at.X} {-at.Y - 232} L {at.X + 225} {-at.Y - 135} Z"), 22, "#B9733F", "#8A4F2A"));
        }
    }
}
