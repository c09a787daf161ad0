/*
 * Holds a lesson about dates, first to third place and invitations, told in scenes that V1 to V8
 * build as trees of nodes: a story, quizzes, a song, a talk and a spelling game. Paint registers
 * the lesson's own pictures when the module loads, and the scenes then ask for them by the names
 * in the constants. Those constants also decide things: the medal strings choose the snail in
 * Racer and the scene in Racing. The other helpers draw what several scenes share, such as
 * calendars, the book, the cake and the race. Nothing is changed after loading except the question
 * texts that V7 shortens in its own tree.
 */
namespace Kestova.Camps;

/// <summary>Pip doesn't know her birthday. Owl's book does: it's tomorrow, and the friends have one night.</summary>
public sealed partial class C7_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The third of May", "🎂");

    /// <summary>
    /// Eight entries, as many as Hosts has and as there are methods from V1 to V8. Where it shows,
    /// they follow the same order: V2 asks in the park, V3 in the theatre, V4 at the party and V8
    /// in the garden. Keep that order when one is moved.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Playground,
        Place.Park,
        Place.Theatre,
        Place.Party,
        Place.Meadow,
        Place.Kitchen,
        Place.Hills,
        Place.Garden,
    ];

    /// <summary>
    /// Read beside Places, index by index. Mei is in it twice on purpose of the order: the fifth
    /// entry belongs with V5, whose song she leads, and taking out the repeat would shift everybody
    /// after her.
    /// </summary>
    public override string[] Hosts => ["owl", "rabbit", "mei", "bear", "mei", "mouse", "panda", "pip"];

    /// <summary>
    /// Pairs each word with the name of its picture. The quizzes use the same words as answers,
    /// spelled exactly like this, while the medals in the constants are the pictures and not the
    /// words: "first" is an answer, First is what hangs on the snail.
    /// </summary>
    public override Word[] Words =>
    [
        new("date", Date),
        new("first", First),
        new("second", Second),
        new("third", Third),
        new("invitation", Invitation),
    ];

    /// <summary>
    /// An entry is either a bare sentence or a sentence with its picture; both forms turn into a
    /// Phrase here.
    /// </summary>
    public override Phrase[] Phrases => ["When is your birthday?", ("It's on the third of May.", "📅")];

    public override Phrase[] Tale => ["Pip doesn't know her birthday.", "Owl looks into her big book and reads: \"The third of May: one little egg goes crack.\""];

    /// <summary>
    /// Names under which pictures are found. Invitation, InJune, InMay, Hatching and Paper exist
    /// because Paint draws them under these very strings. First, Second and Third are also matched
    /// in switch expressions, which accept only constants, so they can't become readonly fields,
    /// and they have to stay different from each other or a snail's case could no longer be told
    /// apart.
    /// </summary>
    const string Date = "calendar May 3", First = "🥇", Second = "🥈", Third = "🥉", Invitation = "card with a cake", InJune = "card-for-the-first-of-June", InMay = "card-for-the-third-of-May", Hatching = "Pip hatches", Paper = "sheets of coloured paper";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so no scene can
    /// ask for one of these pictures before it has a drawing. For that it has to stay static,
    /// without parameters or a result, and reachable within the assembly. Nothing else here calls
    /// it.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Each drawing is handed over as a function and laid out in a square of 560 round the
        // middle. The envelope comes first and the blue card after it, so the card covers its
        // lower part and seems to stick out towards the viewer; the cake is last, on the card.
        Sprite.Paint(Invitation, 512, () => Group("", 0, 0, 560, 560,
            Pic("✉️", 0, 90, 520),
            Flat("card", 0, -80, 420, 330, "#3D9BFF", 30),
            Pic("🎂", 0, -80, 250)));
        // Two sheets are turned by 16 in opposite directions, and the straight one comes last, so
        // that both peep out from behind it. Bear holds the result in V1.
        Sprite.Paint(Paper, 512, () => Group("", 0, 0, 560, 560,
            Flat("card", -70, 20, 330, 430, "#58BFFF", 14).Turned(16), Flat("card", 70, 20, 330, 430, "#FFC93C", 14).Turned(-16), Flat("card", 0, -10, 330, 430, "#FF8FB8", 14)));
        // Pip is drawn before the shell, whose jagged upper edge then covers her lower half. It is
        // painted at 1024 where the others have 512; V7 shows it 780 wide, and Book puts it on its
        // page for the third of May.
        Sprite.Paint(Hatching, 1024, () => Group("", 0, 0, 560, 560, Friend("pip", 0, Pose.Cheer, .72f, -90).InAHole(),
            Cut("M -190 20 L -130 -30 L -70 24 L 0 -34 L 70 24 L 130 -30 L 190 20 C 196 170 110 250 0 250 C -110 250 -196 170 -190 20 Z", 14, "#FFFDF4", "#F4DDB0").At(0, -28)));
        // Two cards that differ only in their date. The loop gives each round its own card and
        // date, so each function keeps the date it was made with, even if it's called after the
        // loop has ended. The card for June is Bear's in V1, the one for May is the one Snail
        // reads in V3.
        foreach (var (card, date) in new[] { (InJune, "June 1"), (InMay, "May 3") }) Sprite.Paint(card, 512, () => Group("", 0, 0, 560, 560,
            Pic("✉️", 0, 130, 470),
            Flat("card", 0, -70, 540, 400, "#3D9BFF", 40), Flat("middle", 0, -70, 480, 340, "#FFFDF4", 26),
            Text(date, 122, 0, -140, 460, color: Color.Red, weight: 800), Pic("🎂", 0, 20, 160)));
    }

    // What is left of it between two cuts.
    static Node Cake(float x, float y, float size, float from = 0, float to = 1)
    {
        // How far the middle of the remaining part lies from the middle of the whole cake. From
        // and to are shares of the width, counted from the left, with from below to. V6 asks for
        // .39 to 1 at size 620: (.695 - .5) * 620 = 120.9.
        var middle = ((from + to) / 2 - .5f) * size;
        // The window is as wide as the part and moved to its middle, and the picture is moved back
        // by the same amount, so the cake itself stays where it was and only its cut edge changes.
        // In the example the window is 378.2 wide and reaches from 31.8 to 410, which is the right
        // edge of a whole cake at x = 100. Without the shift back, the cake would jump at each
        // cut.
        return Group("cake", x + middle, y, (to - from) * size, size, new Mask(), Pic("🎂", -middle, 0, size));
    }

    // What Owl has painted and written down, as large as a friend. She reads at night.
    static Node Book(Backdrop place, Sprite picture, string day, params IEnumerable<IPiece?> with) => Page(Place.Library, Mood.Night,
        Pic("soft light", 90, 90, 1900), Near("stool", -680, -310, 340), Friend("owl", -680, Pose.Sit, 1.1f, -330).Shining(), Table(90, -500, 1180, 290),
        AsOne(Box(90, 90, 1110, 640, 30, "#3D9BFF", "#2467B8"), Box(-175, 90, 530, 590, 24, "#FFFBF0"), Box(355, 90, 530, 590, 24, "#FFFBF0", "#F4E6C8"),
            Group("painted", -175, 90, 480, 540, new Mask { Radius = 20 }, Group("place", 0, 0, 960, 540, place), Pic(picture, 0, -10, 440)),
            Text(day, 330, 355, 150, 460, color: Color.Red, weight: 800), Text("May", 170, 355, -90, 460, weight: 800)).Shining(),
        AsOne(with));

    /// <summary>Hangs on a nail.</summary>
    static Node OnANail(string month, string day, float x, float y, float size) => AsOne(
        Stroke($"M {-size * .25f} 0 L 0 {-size * .26f} L {size * .25f} 0", 8, "#8A6A45").At(x, y + size * .6f),
        CalendarPage(month, day, x, y, size), Oval(x, y + size * .86f, 26, 26, "#C9D1DE", "#7D879B"));

    /// <summary>A nail in a post.</summary>
    static Node OnAPost(string month, string day, float x, float size) =>
        AsOne(Box(x, -60, 56, 660, 20, "#B9763B", "#8A5230"), OnANail(month, day, x, 30, size));

    /// <summary>
    /// Each step pairs the lines that are spoken with one picture, in the order of the tale. Dates
    /// are written twice, in the line and in the picture, and nothing checks that they agree: Fox
    /// says the second of October and holds "calendar October 2". The book tells the first and the
    /// third of May; the second is played in the kitchen between them, with its date on the wall.
    /// The bedroom calendar shows May 2 again, since the birthday has to be tomorrow for the
    /// night's work that follows.
    /// </summary>
    public Node V1() => Story(
        ([("bear", "Here's an invitation! My birthday is on the first of June.")],
            Page(Place.Playground,
                Friend("bear", -480, Pose.Hold, 1.2f, holds: InJune),
                Friend("fox", 120, Pose.Clap, 1.05f),
                Friend("mouse", 460, Pose.Jump, 1.4f),
                Friend("pip", 760, Pose.Clap, 1.1f))),
        ([("fox", "Mine is on the second of October!")],
            Page(Place.Playground,
                Friend("fox", -300, Pose.Hold, 1.35f, holds: "calendar October 2"),
                Friend("snail", 430, size: 1.5f).Looks(-8))),
        ([("snail", "And mine is on the third of January.")],
            View(Place.Playground, 1.5f, 200, 60,
                Friend("snail", 130, size: 2.6f, y: -430),
                // She has it on her shell.
                CalendarPage("January", "3", 250, -50, 300).Turned(6))),
        ([("mouse", "When is your birthday, Pip?"), ("pip", "I don't know.")],
            Page(Place.Playground, Mood.Evening,
                Friend("mouse", -480, Pose.Point, 1.6f),
                Pic("swing", 330, -20, 700),
                Friend("pip", 330, Pose.Sit, .9f, -260).Feels(Feeling.Sad))),
        ([("panda", "Take mine! I have a new one every year.")],
            View(Place.Playground, Mood.Evening, 1.4f, 200, 60,
                Friend("panda", -430, Pose.Point, 1.5f, -430).FacingRight(),
                Friend("pip", 480, Pose.Mouth, 1.5f, -430).Feels(Feeling.Surprised),
                CalendarPage("July", "8", -150, 30, 330).Moves(130, 30, .4f, .8f))),
        ([("owl", "Come in! I write everything down.")],
            Page(Place.LivingRoom, Mood.Evening,
                AsOne(Group("doorway", 330, 30, 760, 880, new Mask(), Group("garden", 0, 60, 1700, 960, new Backdrop(Place.Garden, Mood.Evening))),
                    Box(330, 30, 800, 920, 30, Color.Clear).Edged(44, "#B9713F"),
                    Friend("pip", 160, Pose.Stand, 1, -370).Feels(Feeling.Surprised).Looks(-8, 3),
                    Friend("panda", 500, Pose.Wave, 1, -370)).Sized(.8f).At(300, 0),
                // The book lies open, and she has her quill.
                Friend("owl", -520, Pose.Hold, 1.3f, -300, "feather-pen"), Table(-330, -430, 1060, 230), Pic("📖", -60, -60, 460).Floating()).Bare()),
        ([("owl", "The first of May. Rain, rain, rain.")],
            // It rains out of the book, too.
            Book(new(Place.Street, Mood.Rain), "🌧️", "1",
                Friend("pip", 770, Pose.Head, .95f).Feels(Feeling.Surprised).Shining(), Pic("🌧️", -100, 70, 330).Moves(770, 350, .5f, 1))),
        ([("owl", "The second of May. Bear falls into the soup."), ("bear", "That's true.")],
            // That has to be seen.
            Page(Place.Kitchen,
                Oval(60, 60, 960, 250, "#6CC4FF", "#2F7FD0"), Oval(60, 60, 880, 200, "#FFB04A", "#F08A2C"),
                Friend("bear", 60, Pose.Cheer, 1.35f, -390).Meant().Feels(Feeling.Surprised),
                Cut("M -440 0 Q -330 -22 -220 0 T 0 0 T 220 0 T 440 0 A 440 140 0 0 1 -440 0 Z", 0, "#FFB04A", "#F08A2C").At(60, 60),
                Cut("M -480 0 A 480 125 0 0 0 480 0 C 470 300 290 470 0 470 C -290 470 -470 300 -480 0 Z", 10, "#4FB0F5", "#2467B8").At(60, 60),
                Pic(Dyed("💦", "#FFA23C"), -420, 190, 330), Pic(Dyed("💦", "#FFA23C"), 540, 190, 330),
                Pic("🥕", -330, 370, 230).Turns(200, .1f, 1.4f), Pic("🥦", 620, -30, 210).Turns(-160, .1f, 1.4f),
                OnANail("May", "2", -740, 60, 290))),
        ([("owl", "The third of May … One little egg goes crack.")],
            Book(new(Place.Meadow), Hatching, "3", Friend("pip", 770, Pose.Mouth, .9f).Feels(Feeling.Surprised).Shining())),
        ([("pip", "That's me! I'm the little egg!"), ("owl", "Your birthday is on the third of May.")],
            View(Place.Library, Mood.Night, 1.3f, 0, 40,
                Friend("owl", -480, Pose.Clap, 1.5f, -430),
                Friend("pip", 330, Pose.Jump, 1.6f, -430),
                new Confetti())),
        ([("jun", "What's the date today?")],
            Page(Place.Bedroom, Mood.Night,
                Pic("soft light", 0, -20, 1500),
                OnANail("May", "2", 0, -20, 580),
                Friend("jun", -600, Pose.PointUp, 1.25f).FacingRight(),
                Friend("fox", 600, Pose.Head, 1.25f).Feels(Feeling.Surprised).Looks(-8, 0, at: 1.2f)).Bare()),
        ([("fox", "We have one night! Paint! Paper! Eggs!")],
            Page(Place.Garden, Mood.Night,
                // Each has one of them: paint for an egg larger than a bear, paper, and a basket of eggs.
                AsOne(Oval(60, -60, 560, 700, "#FFFDF4", "#F4DDB0"), Dots(110, (30, 150, "#FF8FB8"), (170, 30, "#58BFFF"), (30, -90, "#FFC93C"), (170, -220, "#7FC79A"))).Shining(),
                Friend("panda", -260, Pose.Hold, 1.1f, holds: "🖌️").FacingRight().Shining(),
                Friend("bear", 620, Pose.Hold, 1.15f, holds: Paper).Shining(),
                Friend("fox", -690, Pose.Shout, 1.1f).FacingRight().Shining(),
                AsOne([.. new[] { (-740, "#FF8FB8"), (-580, "#7FC79A"), (-660, "#FFE07A") }
                    .Select(egg => Oval(egg.Item1, -190, 106, 140, egg.Item2, ((Color)egg.Item2).Darker(.08f))), Pic("🧺", -660, -285, 290)]).Shining())),
        ([("bear", "Happy birthday, Pip!")],
            Page(Place.Garden,
                new Confetti(),
                Friend("fox", 60, Pose.Cheer, 1, -150).InAHole(),
                Friend("panda", 320, Pose.Cheer, 1, -120).InAHole(),
                Friend("bear", 580, Pose.Cheer, 1, -150).InAHole(),
                Shell(320, 900),
                Dots(86, (110, -270, "#FF8FB8"), (90, -150, "#58BFFF"), (330, -110, "#FFC93C"), (520, -170, "#FF8FB8"), (540, -290, "#7FC79A"), (250, -240, "#7FC79A")),
                Pic("🎂", -130, -220, 300),
                Friend("pip", -520, Pose.Jump, 1.3f).Feels(Feeling.Surprised))));

    // What eggs are painted with.
    static Node Dots(float size, params (float X, float Y, Color Color)[] dots) => AsOne(dots.Select(dot => Oval(dot.X, dot.Y, size, size, dot.Color, dot.Color.Darker(.06f))));

    // The lower half of a giant egg.
    static Node Shell(float x, float width) => Group("shell", x, Ground + 130, width, 400, new Form(
        "M 0 18 L 28 0 L 55 20 L 85 0 L 112 20 L 140 0 L 170 20 L 198 0 L 225 18 C 222 75 172 100 112 100 C 52 100 2 75 0 18 Z", "#FFFDF6")
    {
        Bottom = "#F0DFC4",
        Edge = 3,
    });

    // Whoever is in front is nearest to the flag.
    static Node InARow(Place place, string first, string second, string third) => View(place, 1.5f, 0, 90, Track(),
        Box(395, 60, 22, 740, 9, "#A9704A"), Pic("🏁", 285, 310, 270), Racer(first, 195, -120, 345), Racer(second, -47, -120, 345), Racer(third, -289, -120, 345));

    /// <summary>
    /// The three podiums are alike in place, height and size, so that only the snail and its medal
    /// tell them apart. The medal is both: Racer picks the snail by it and, as the last argument is
    /// true, draws it as well.
    /// </summary>
    static Node OnPodium(string medal) => View(Place.Park, Mood.Evening, 1.5f, 0, 90, Box(0, -330, 620, 200, 24, "#FFD166", "#E8A93A"), Racer(medal, 0, 60, 660, true));

    /// <summary>
    /// Four questions with three photos each, then a few slides in which Owl sums up the race. The
    /// slides reuse Racing, so the three snails look the same as in the photos.
    /// </summary>
    public Node V2()
    {
        // Everything but the date is fixed, so the calendar has to be read. The wrong ones are
        // close: July 9 has the right number, June 19 the right month.
        static Node Day(string month, string day) => View(Place.Hills, Mood.Evening, 1.4f, 0, 60, OnAPost(month, day, 0, 520));
        // Each photo is labelled with the place in which the snail that is asked for stands, not
        // with who wins. In the second question that is Third, the one with the bow: InARow(First,
        // Third, Second) puts her in the middle, hence "second". Whoever swaps two snails in a row
        // has to change the label, too. The fourth question does the same with Second. On Owl's
        // slide the calendar lies between the two calls of Finish, so it hangs behind the front
        // post and before the back one.
        return AskOnPages(Place.Park, "owl",
            TallPhotos.Ask(Place.Park, "She has the gold medal. Who is first?", "first", "She's first, and she's still running. Stop, Grandma!",
                // The ribbon comes along.
                View(Place.Street, Mood.Evening, 1.4f, 0, 60,
                    AsOne(Stroke("M -700 60 Q -560 -50 -430 40 T -160 0 L 130 -30", 46, "#FF6B80", "#D9405A"), Racer(First, 0, 0, 700, true)).At(-900, -90).Moves(-170, -90, .1f, 1.4f),
                    Friend("panda", 640, Pose.Refuse, 1.25f, -430, wears: "peaked-cap").Feels(Feeling.Surprised)),
                ("third", OnPodium(Third)), ("first", OnPodium(First)), ("second", OnPodium(Second))),
            TallPhotos.Ask(Place.Park, "The snail with the bow is third. Which photo is it?", "third", "She's third, and she gets the biggest cake!",
                View(Place.Party, Mood.Night, 1.3f, 0, 40, Pic("soft light", 400, 60, 1500), Pic("🎂", 400, -30, 900).Shining(), Racer(Third, -430, -130, 620, true), new Confetti()),
                ("second", InARow(Place.Hills, First, Third, Second)), ("first", InARow(Place.Hills, Third, Second, First)), ("third", InARow(Place.Hills, Second, First, Third))),
            TallPhotos.Ask(Place.Park, "The race is on the ninth of June. Which calendar is it?", "date", "That's the date of the race. Snail is leaving home in April!",
                View(Place.Meadow, Mood.Evening, 1.4f, 0, 60,
                    Near("cottage", 760, 100, 1300), OnAPost("April", "1", 170, 420),
                    AsOne(Pic("🧳", -215, 190, 220).Turned(18), Racer(Third, 0, 0, 620)).At(-60, -130).Moves(-430, -130, .2f, 2)),
                ("date", Day("June", "9")), ("July 9", Day("July", "9")), ("June 19", Day("June", "19"))),
            TallPhotos.Ask(Place.Park, "Only Grandma is in front of Little Snail. Which photo is it?", "second", "He's second in the race, but first at lunch!",
                View(Place.Garden, 1.6f, 300, 80, AsOne(Pic("🥬", 0, 350, 800)).At(430, -420).Grows(.55f, .5f, 1.6f), Racer(Second, -260, -90, 720, true)),
                ("first", InARow(Place.Garden, Second, First, Third)), ("third", InARow(Place.Garden, First, Third, Second)), ("second", InARow(Place.Garden, First, Second, Third))))
            .After(
                ([("owl", "The date of the race is the ninth of June.")], View(Place.Hills, Mood.Evening, 1.4f, 0, 60,
                    Track(), Finish(-130, behind: true), OnANail("June", "9", 90, -20, 400), Finish(-130, behind: false), Friend("owl", -420, Pose.Point, 1.4f, -400).FacingRight())),
                ([("owl", "Grandma Snail is first. She never stops, that's her trick.")], Racing(First)),
                ([("owl", "Little Snail is second. There's so much salad on the way!")], Racing(Second)),
                ([("owl", "Our Snail is third, and her friends are waving.")], Racing(Third)));
    }

    // Grandma has her glasses, the little one salad for the way, and ours has a bow.
    static Node Racer(string place, float x, float y, float size, bool hasWon = false)
    {
        // Sizes and places are shares of the snail's size, so one row serves a small racer and a
        // large one. For First at 700 the glasses sit at 168 and 227.5 and are 308 wide. Anything
        // that isn't First or Second becomes the snail with the bow, which is how Third gets
        // there; a wrong string would give her as well, without an error.
        var (look, wears, aside, up, large) = place switch
        {
            First => (Dyed("🐌", "#B79BE0"), "👓", .24f, .325f, .44f),
            Second => (Dyed("🐌", "#8FCF6B"), "🥬", -.15f, .42f, .34f),
            _ => ("🐌", "🎀", -.08f, .4f, .32f),
        };
        // The snail is put together round 0, 0 and moved to x and y at the end, so shadow, medal
        // and hat travel with it when a caller adds Moves or Wobbles. A null in the list stands
        // for no medal. The shadow has to come first, or it would lie on the snail.
        return AsOne(
            Oval(-.06f * size, -.41f * size, .86f * size, .13f * size, "#4A2A1A48"),
            Pic(look, 0, 0, size).Floating().Mirrored(),
            hasWon ? Pic(place, .2f * size, -.28f * size, .38f * size) : null,
            Pic(wears, aside * size, up * size, large * size)).At(x, y);
    }

    // Whoever comes in passes between its posts.
    static Node Finish(float x, bool behind) => behind
        ? AsOne(Plank(x, 120, 40, 720, "#FF6B80"))
        : AsOne(Plank(x + 420, 60, 52, 840, "#FF6B80"), Box(x + 210, 440, 500, 130, 24, Color.White, "#E9EEF7").Edged(12, "#FF6B80"),
            Text("FINISH", 92, x + 210, 440, 470, 110, Color.Red, weight: 800));

    /// <summary>
    /// One brown band with three pale lines, which get thicker towards the viewer: 8 at y = 80, 12
    /// at -50 and 16 at -205. The uneven gaps make the nearest lane the widest. The band ends at
    /// 85, just above the first line. Racers have to come after the track in a scene, or it would
    /// cover them.
    /// </summary>
    static Node Track() => AsOne([Box(0, -240, 2000, 650, 0, "#F2C48D", "#DDA468"), .. new[] { 80, -50, -205 }.Select((y, i) => Box(0, y, 2000, 8 + i * 4, 0, "#FFF6E0"))]);

    // Whoever is meant is on the nearest lane. The others are in front of her or behind, on theirs. Who has arrived has a medal.
    static Node Racing(string place) => View(new(place switch { First => Place.Park, Second => Place.Garden, _ => Place.Hills }, place == Third ? Mood.Evening : Mood.Day), 1.5f, 0, 90,
    [
        .. place switch
        {
            First => [.. new[] { "rabbit", "pip", "bear" }.Select((who, i) => Friend(who, -80 + i * 420, i % 2 == 0 ? Pose.Cheer : Pose.Clap, .82f, -20)),
                .. SideBySide(12, 170).Select((x, i) => Box(x, 110, 171, 80, 0, i % 2 == 0 ? "#58BFFF" : "#FFD768"))],
            Second => [.. SideBySide(6, 340).Select((x, i) => Pic("🥬", x, 230 + i % 2 * 50, 400)), Flat("earth", 0, 120, 2000, 100, "#9A6B48").Earthen()],
            _ => new[] { Friend("mouse", 800, Pose.Wave, 1.2f, 70), Friend("pip", 60, Pose.Wave, 1, 10), Near("white fence", -490, 130, 1000), Near("white fence", 490, 130, 1000) },
        },
        Track(),
        .. place switch
        {
            First => new[] { Finish(130, behind: true), Racer(Third, -470, 150, 370), Racer(Second, -210, 40, 400), Racer(First, 230, -130, 640, true), Finish(130, behind: false) },
            Second => [Racer(First, 400, 75, 500), Racer(Third, -400, 75, 500), Racer(Second, 0, -175, 440), Pic("🥬", 430, -290, 240)],
            _ => [Racer(First, 460, 150, 370), Racer(Second, 180, 40, 400), Racer(Third, -310, -120, 640)],
        },
    ]);

    // Snail is invited, and she has to be quick.
    public Node V3()
    {
        // The snail that most of the scenes here share, turned to the right, the way to the party.
        // Only place, pose and size vary, with running as the usual pose.
        static Node Snail(float x, Pose pose = Pose.Run, float size = 1.2f) => AsOne(Friend("snail", x, pose, size).FacingRight());
        // Each question gives the sentence, the missing word, the wrong words parted by commas,
        // the reply, the backdrop and a function for the picture. It is asked with false for the
        // scene before the answer and with true for the one after, on the same backdrop. The scene
        // before has to prove the word: Snail at -740 has Fox at -180 and Rabbit at 285 in front
        // of her, so she is third. Then Rabbit sleeps and Fox rests, and she moves up to second
        // and first.
        return MissingWords.Ask(new NamedHere(), Place.Theatre,
            new("\"Please come to my party!\" Pip has sent Snail an …", "invitation", "egg, ice cream", "Snail is so happy! But when is it?", new(Place.Garden), done =>
                done ? [Snail(-330, Pose.Laugh, 2.2f), Pic(Invitation, 220, -60, 660), Pic("🎈", -700, 130, 260).Comes(.1f), Pic("🎈", 520, 250, 230).Comes(.3f)]

                    : [LetterBox(380), Snail(-360, Pose.Cheer, 1.8f)]),
            new("A day and a month: the third of May. Snail is reading the …", "date", "time, name", "It's tomorrow! Run, Snail, run!", new(Place.Garden, Mood.Night), done => done
                ? [OnAPost("May", "2", 560, 380), Pic("💨", -760, -130, 290), AsOne(Pic(InMay, -480, 180, 260).Turned(10), Snail(-400, Pose.Run, 1.9f)).Moves(170, 0, .1f, 1.6f)]
                : [Pic("soft light", 130, 60, 1300), Pic(InMay, 140, -20, 620).Shining(), Friend("snail", -400, Pose.Stand, 1.7f).FacingRight().Shining()]),
            new("Rabbit and Fox are in front of Snail. Snail is …", "third", "first, second", "Rabbit is tired. Sleep well, Rabbit!", new(Place.Hills), done => done
                ? [Snail(-740, size: 1.4f), Friend("fox", -180, Pose.Run, 1.15f).FacingRight(), Friend("rabbit", 420, Pose.Sleep, 1.1f), Pic("💤", 500, 150, 230)]
                : [Snail(-740, size: 1.4f), Friend("fox", -180, Pose.Run, 1.15f).FacingRight(), Friend("rabbit", 285, Pose.Run, 1.1f).FacingRight()]),
            new("Now only Fox is in front of her. She is …", "second", "third, first", "Fox has stopped for an ice cream. And another one.", new(Place.Street, Mood.Evening), done => done
                ? [Snail(-640, size: 1.5f).Moves(230, 0, .1f, 1.6f), Friend("fox", 330, Pose.Eat, 1.25f, holds: "🍦").Feels(Feeling.Yummy)]
                : [Snail(-640, size: 1.5f), Friend("fox", 60, Pose.Run, 1.2f).FacingRight()]),
            new("Nobody is in front of her now. Snail is …", "first", "second, fourth", "First at the party! And where is the cake?", new(Place.Party, Mood.Evening), done => done
                ? [Friend("pip", -580, Pose.Laugh, 1.3f), Friend("snail", 20, Pose.Laugh, 2).Feels(Feeling.Yummy), Pic("🕯️", 420, -230, 260)]
                // The others are still on their way.
                : [Group("doorway", -560, 60, 420, 720, new Mask(), Group("garden", 0, 40, 1400, 790, new Backdrop(Place.Garden, Mood.Evening)), Friend("fox", -70, Pose.Run, .5f, -250).FacingRight()),
                    Box(-560, 60, 450, 740, 20, Color.Clear).Edged(30, "#B9713F"),
                    Pic("💨", -560, -250, 260), Friend("snail", -230, Pose.Run, 1.7f).FacingRight().Turned(9), Pic("🎂", 330, -60, 560)]));
    }

    // Everybody waits in the queue for Bear's cake, and eats there. Whoever is served sees which place it is.
    static QuestionPage Queue(int served, string line, string answer, string reply)
    {
        // Others are in front each time, and once the cake is on the right.
        string[] places = ["first", "second", "third"], friends = served switch { 0 => ["rabbit", "fox", "panda"], 1 => ["panda", "rabbit", "fox"], _ => ["rabbit", "panda", "fox"] };
        // Turns the whole scene round. With 1 the cake is on the left at -700 and the queue runs
        // to the right; with -1, for the second question, both are mirrored. All x values below
        // are multiplied by it, so they needn't be written twice.
        var side = served == 1 ? -1 : 1;
        // A tenth is gone after each question: the cake is whole for 0, then .9 and .8 of it are
        // left, cut from the right. It is kept in a variable because Eating has to name this very
        // node, not another cake that looks the same.
        Node cake = Cake(side * -700, 0, 430, 0, 1 - served * .1f);
        // The friends look towards the cake, so they are turned only when it is on the right. Each
        // spot is named by its place. Only the one whose place is the answer gets Served as its
        // last argument; an answer that isn't in places would leave every spot without it.
        return new(line, answer, View(Place.Party, Mood.Evening, 1.3f, 0, 40,
        [
            Table(side * -700, -430, 480, 250),
            cake,
            Box(side * 200, -320, 1240, 130, 30, "#E9505F", "#C93A4C"),
            .. places.Select((place, i) => Spot(place, At(i), -30, 380, 640, side > 0 ? Friend(friends[i], At(i), Pose.Walk, 1, -290) : Friend(friends[i], At(i), Pose.Walk, 1, -290).FacingRight(), place == answer ? [Served(i)] : [])),
        ]), reply);

        // Gives -200, 200 and 600 when the cake is on the left, and 200, -200 and -600 when it's
        // on the right. So index 0 is in both cases nearest to the cake, 500 away from it.
        float At(int place) => side * (place * 400 - 200);

        // Writes the place as a number on the red counter, whose middle is at -320, below the
        // friend who is served. The index starts at 0, hence the 1 that is added.
        Node Served(int i) => AsOne(Text($"{i + 1}", 100, At(i), -318, 200, color: Color.White, weight: 800), Eating(i));

        // The first two get a piece and are happy. The third gets a candle, while Bear runs off:
        // he is built at 640 and moved by -1210, which puts him at -570, beside the cake's table
        // at -700. That fits because third is asked only with the cake on the left; on the other
        // side he would be far from it. Instead names the cake node of this page.
        Node Eating(int i) => i < 2 ? Friend(friends[i], At(i), Pose.Eat, 1, -258, "🍰").FacingRight().Feels(Feeling.Yummy)
            // Somebody was quicker.
            : AsOne(new Instead { of = cake }, Friend(friends[i], At(i), Pose.Hold, 1, -258, "🕯️").Feels(Feeling.Surprised), AsOne(Friend("bear", 640, Pose.Run, 1, -400, "🎂")).At(-1210, 0));
    }

    /// <summary>
    /// The first number is how many have been served before, and it also chooses the queue, so the
    /// reply has to name the friend who stands there. For 0 the queue is Rabbit, Fox, Panda, and
    /// the second is Fox; for 1 Panda is first; for 2 Fox is third. The last two questions leave
    /// the queue and use Asked, with one held or standing thing for each word.
    /// </summary>
    public Node V4() => AskOnPages(Place.Party, "bear",
        Queue(0, "Who gets the second piece of cake?", "second", "The second piece is for Fox."),
        Queue(1, "And who gets the first piece?", "first", "The first piece is for Panda!"),
        Queue(2, "Who has to wait for the third piece?", "third", "Fox is back, and he's third. Is there any cake left?"),
        Asked(new(Place.Park, Mood.Evening), "It says: Come to my party! What is it?", "invitation", "Write the day and the place on the invitation.",
            Close(Place.LivingRoom, Mood.Night, Pic("soft light", 0, 60, 1700), Friend("bear", -400, Pose.Hold, 1.5f, -430, "feather-pen").Shining(),
                TableEdge(-230), Pic(Invitation, 300, 30, 700).Shining(), Pic("🕯️", -820, -80, 330)),
            Held("date", -610, "bear", "calendar October 2"), Held("invitation", 0, "owl", Invitation), Held("candle", 610, "mouse", "🕯️", 1.7f)),
        Asked(new(Place.LivingRoom), "It changes every night. Now it's the third of May.", "date", "That's the date of Pip's birthday!",
            Close(Place.Garden, Mood.Evening, Near("fairy lights", 0, 330, 1900), Friend("pip", 0, Pose.Hold, 1.7f, -430, Date, "paper-crown"),
                Pic("🎈", 620, 130, 330), Pic("🎈", -620, 60, 330)),
            OnTable("present", -610, "🎁"), Held("invitation", 0, "panda", Invitation), Held("date", 610, "jun", Date)));

    /// <summary>
    /// Each line of the song has its own picture, and the dates in both have to agree: April 1 and
    /// May 3, then August 2 as a sail. The tenth of winter is crossed out in red, since that
    /// calendar is meant to be wrong. In the ring, the line round the dancers comes first and the
    /// cake last, so the months stand over the line and the cake isn't hidden by them.
    /// </summary>
    public Node V5() => Song("mei", "balloons",
        ("When is your birthday? Tell me the day!",
            View(Place.Park, 1.4f, 0, 60,
                Friend("mei", -520, Pose.Point, 1.45f, -410).FacingRight(),
                Friend("fox", -20, Pose.Count, 1.2f, -400), Friend("panda", 400, Pose.Think, 1.2f, -380), Friend("mouse", 760, Pose.Shrug, 1.4f, -420))),
        ("It's on the first of April. It's on the third of May!",
            View(Place.Garden, 1.5f, 200, 60,
                Friend("jun", -400, Pose.Hold, 1.5f, -430, "calendar April 1"),
                Friend("pip", 400, Pose.Hold, 1.8f, -430, Date))),
        ("It's on the second of August, down by the sea!",
            Page(Place.Sea, Mood.Evening,
                // The date is a sail.
                Box(-520, 60, 26, 700, 12, "#A9704A"), CalendarPage("August", "2", -520, 130, 400), Near("rowing boat", -520, -210, 640),
                Friend("panda", 90, Pose.Cheer, 1.35f, -430).Wears(Clothes.Bathing),
                Pic("🛟", 560, -90, 420), Pic("🎂", 560, 40, 300),
                Flat("wave", 0, -370, 2000, 330, "#3D9BFFB8", 60))),
        ("It's on the tenth of winter! There's no such date, you see!",
            Page(Place.Snow, Mood.Night,
                Box(-560, -60, 56, 660, 20, "#B9763B", "#8A5230"), Pic("calendar Winter 10", -560, 30, 520), Stroke("M -210 -220 L 210 220 M 210 -220 L -210 220", 34, Color.Red).At(-560, 30),
                Friend("bear", 60, Pose.WakeUp, 1.15f, wears: "nightcap"),
                Friend("mei", 560, Pose.Laugh, 1.1f))),
        ("Twelve little months, and they dance in a ring,",
            View(Place.Meadow, 2.2f, 0, 640,
            [
                // Hand in hand round the cake.
                Oval(0, 15, 1700, 510, Color.Clear).Edged(16, Color.Ink),
                .. Enumerable.Range(0, 12).Select(Dancer), Pic("🎂", 0, 110, 500),
            ])),
        ("One has your birthday, so listen and sing!",
            View(Place.Party, Mood.Night, 1.4f, 0, 60, Pic("soft light", 60, 60, 1700),
                Friend("mei", -560, Pose.Sing, 1.45f, -430).Shining(), Friend("pip", 640, Pose.Clap, 1.55f, -430).Shining(), Pic("🎂", 60, -90, 680).Shining())));

    // A month with legs goes on to the places of the next two.
    static Node Dancer(int month) => Enumerable.Range(1, 2).Aggregate(AsOne(
            Box(-50, -140, 22, 70, 9, Color.Ink), Box(50, -140, 22, 70, 9, Color.Ink), Oval(-58, -172, 76, 40, "#FF6B80"), Oval(58, -172, 76, 40, "#FF6B80"), Box(0, 0, 226, 240, 34, "#FFFFFF", "#E9EEF7"), Box(0, 68, 226, 104, 34, "#FF6B80", "#EE4A62"),
            Text(months[month], 96, 0, 68, 220, color: Color.White, weight: 800),
            Oval(-62, -22, 28, 38, Color.Ink), Oval(-2, -22, 28, 38, Color.Ink), Stroke("M -62 0 Q -32 34 -2 0", 10, Color.Ink).At(0, -66), Pic(signs[month], 66, -64, 100)).Sized(.82f).At(InRing(month).X, InRing(month).Y),
        (dancer, step) => dancer.Moves(InRing(month + step).X, InRing(month + step).Y, step - .8f, .9f));

    /// <summary>
    /// Wraps round after the twelfth place. Dancer asks for the next two as well, so December,
    /// which is 11, asks for 12 and 13 and gets places 0 and 1. A negative month would still fail,
    /// as the remainder keeps its sign.
    /// </summary>
    static Vector2 InRing(int month) => ring[month % ring.Length];

    /// <summary>
    /// Where the twelve stand, clockwise from the upper right, so that each step leads to a
    /// neighbour. The two halves mirror each other. The top is left open between -390 and 390,
    /// which keeps the cake in view. These are written out and not worked out from an angle, so a
    /// new entry has to be fitted in by hand.
    /// </summary>
    static readonly Vector2[] ring = [new(390, 242), new(620, 190), new(862, 55), new(645, -155), new(435, -205), new(150, -236), new(-150, -236), new(-435, -205), new(-645, -155), new(-862, 55), new(-620, 190), new(-390, 242)];

    /// <summary>
    /// Read by the same index as months, from January to December, and without wrapping round: both
    /// lists need twelve entries, as the song draws months 0 to 11, and a shorter one would throw
    /// there.
    /// </summary>
    static readonly string[] signs = ["⛄", "🧣", "🌱", "☂️", "🌷", "🍓", "🏖️", "☀️", "🎒", "🎃", "🍂", "🎄"];

    /// <summary>
    /// The index is the month less one: 4 is "May".
    /// </summary>
    static readonly string[] months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

    /// <summary>
    /// A talk between Mouse and Zarir, who gives her everything to carry and forgets the day.
    /// Loaded puts the things before her in the list and rocks them together with her, so the pile
    /// stays in her hands.
    /// </summary>
    public Node V6()
    {
        // Whatever he asks for, she carries it.
        static Node Loaded(float x, float size, params IEnumerable<IPiece?> things) => AsOne([.. things, Friend("mouse", 0, Pose.WakeUp, size, -440).Feels(Feeling.Worried)]).At(x, 0).Wobbles(3, .3f).Wobbles(-3, 1.2f);
        // The first view opens the talk; after it each entry has who speaks, in some cases with a
        // mood, then the line and its picture. The joke rests on the dates: the party is on May 4
        // and the kitchen calendar shows May 5. The ten balloons are counted in whole numbers, i %
        // 5 for the column and i / 5 for the row: number 7 is in column 2 of the second row. In
        // the heavy scene that gives 798 and 300, with a cord from there to the knot at 560, 150.
        return TalkInPictures(
            View(Place.Party, Mood.Night, 1.4f, 0, 60, Pic("soft light", 60, 0, 1500),
                Friend("zarir", -440, Pose.Eat, 1.5f, -430, "🍰").Feels(Feeling.Yummy).Shining(), Friend("mouse", 600, Pose.Laugh, 1.7f, -430).Shining(), Cake(100, -130, 620, .39f).Shining()),
            ("mouse", "Zarir, is this for me?", View(Place.Street, 1.5f, 0, 60, Friend("mouse", -400, Pose.Hold, 1.8f, -430, Invitation), Friend("zarir", 420, Pose.Stand, 1.55f, -430).Feels(Feeling.Proud))),
            ("zarir", "Of course. My party is on the fourth of May.", View(Place.Street, 1.7f, 300, 60, Friend("zarir", -60, Pose.Hold, 1.6f, -460, "calendar May 4").Feels(Feeling.Proud).Meant())),
            ("mouse", "\"Please bring a cake, a present and ten balloons.\"", View(Place.Kitchen, Mood.Evening, 1.6f, -100,
                [Box(190, 60, 1400, 600, 30, "#FFFDF4", "#EFE3C8").Edged(16, "#3D9BFF"), Pic("🎂", -210, 60, 370), Pic("🎁", 130, 60, 330),
                    .. Enumerable.Range(0, 10).Select(i => Pic("🎈", 355 + i % 5 * 110, 140 - i / 5 * 159, 170)), Friend("mouse", -590, Pose.Hold, 1.6f, -430, "empty hands").Feels(Feeling.Surprised)])),
            ("zarir happy", "Yes?", View(Place.Kitchen, Mood.Evening, 1.8f, 100, 40, Loaded(-430, 1.3f, Pic("🎂", 0, 150, 270), Pic("🎁", 0, 335, 190)), Friend("zarir", 400, Pose.Clap, 1.65f, -460))),
            ("mouse worried", "\"And sandwiches, music and a table.\" Zarir, what are you bringing?", View(Place.Kitchen, Mood.Evening, 1.5f,
                // Ten balloons are tied to it, and still it's heavy.
                Friend("zarir", 720, Pose.Stand, .9f, -330).Feels(Feeling.Proud),
                Loaded(-200, 1.5f, [.. Enumerable.Range(0, 10).Select(i => new Vector2(650 + i % 5 * 92 - i / 5 * 36, 410 - i / 5 * 110))
                        .SelectMany(at => new[] { Cord("#7FB8EE", 5, at, new(560, 150)), Pic("🎈", at.X, at.Y, 140) }),
                    Table(0, -10, 1200, 180), Pic("🎂", -400, 300, 290), Pic("🎁", -120, 295, 260),
                    Pic("🥪", 130, 250, 200), Pic("🥪", 120, 360, 200), Pic("📻", 390, 275, 240)])).Bare(Furnishing.Shelf)),
            ("zarir proud", "I'm bringing the birthday!", View(Place.Party, 1.15f, 0, 40, new Confetti(), Pic("throne", 0, -80, 860).Floating(), Friend("zarir", 0, Pose.Sit, 1.3f, -370, wears: "paper-crown"))),
            ("mouse laughs", "All right. But what's the date today?", View(Place.Kitchen, Mood.Evening, 1.7f, -200, 40, Friend("mouse", -400, Pose.Laugh, 1.8f, -430), OnANail("May", "5", 470, 60, 440))),
            ("zarir surprised", "The fifth. Oh!", View(Place.Kitchen, Mood.Evening, 2.1f, -500, 40, Friend("zarir", -260, Pose.Head, 1.8f, -560), OnANail("May", "5", 560, 60, 480))),
            ("mouse happy", "Wonderful! Then you'll be first at your next party.", View(Place.Party, Mood.Evening, 1.15f, 100, 40,
                Friend("zarir", 330, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Surprised), Pic(First, 330, -185, 250),
                Friend("mouse", -380, Pose.Clap, 1.7f, -430))));
    }

    /// <summary>
    /// Spells "date" and "first", each with its own scene, and changes the question texts before it
    /// hands the game over.
    /// </summary>
    public Node V7()
    {
        // The words and the scenes are two lists that go together by their order: the egg belongs
        // to "date" and Grandma to "first", so swapping one list alone would show the wrong
        // picture. A scene has three parts: the page with the letters, the figure that moves while
        // the word is spelled, and the picture at the end. The letters given beside each word
        // don't occur in it: m and o aren't in "date", a and n aren't in "first".
        var spelling = SpellThem(
            (Taught("date", "Crack! The date is the third of May.", $"A day and a month together: {Marked("date")}"), "mo"),
            (Taught("first", "First! The gold medal is for Grandma Snail.", $"Nobody is in front of you: {Marked("first")}"), "an"))
            .AndThere(
                // The egg hops with each letter, and then it cracks.
                (WithLetters(new(Place.Garden, Mood.Night), Pic("soft light", -60, 100, 1500), Friend("panda", -660, Pose.Listen, 1.05f, BehindLetters).FacingRight().Shining(),
                    AsOne(Box(520, 40, 50, 520, 16, "#B9763B", "#8A5230"), OnANail("May", "3", 520, 130, 330))),
                    Spelled(-60, AsOne(Egg(2, 0).At(0, 350).Sized(.95f)).Bobs(0, 90, .1f).Turns(9, .1f, .2f).Turns(-9, .4f, .2f).Turns(0, .7f, .2f)),
                    View(Place.Garden, Mood.Evening, 1.4f, 0, 60, Friend("panda", -600, Pose.Cheer, 1.35f, -400), Pic(Hatching, 20, -40, 780).Bobs(0, 60, .2f), OnAPost("May", "3", 640, 420))),
                // The others are behind her, and she comes nearer.
                (WithLetters(new(Place.Hills), Friend("rabbit", 560, Pose.Clap, 1, -40), Near("white fence", -490, 80, 1000), Near("white fence", 490, 80, 1000), Box(0, -110, 2000, 260, 0, "#F2C48D", "#DDA468"), Box(0, 20, 2000, 9, 0, "#FFF6E0"), Racer(Third, -790, 50, 300), Racer(Second, -520, 30, 340),
                        Box(850, 60, 26, 560, 12, "#A9704A"), Pic("🏁", 770, 270, 260)),
                    Spelled(-130, Racer(First, 0, 230, 500).Moves(100, 230, .1f, .8f)),
                View(Place.Hills, Mood.Evening, 1.5f, 100, 40, Friend("rabbit", -600, Pose.SitOnTheGround, 1.3f, -400).Feels(Feeling.Tired),
                    Scenic.Box(60, -320, 640, 230, 24, "#FFD166", "#E8A93A"), Racer(First, 60, 70, 640, true).Wobbles(5, .2f), Friend("panda", 680, Pose.Clap, 1.2f, -400))));
        // The word is heard, and seen when it has all its letters.
        foreach (var question in spelling.AllBelow<SpellPart>().Select(part => part.problems[0])) question._questionText = question._questionText!.Split('<')[0] + "…";
        // The loop above has changed the questions inside this same tree, so it has to run before
        // the tree is returned. It takes the first problem of each SpellPart and keeps its text up
        // to the first "<", then adds "…": "One two <b>" would become "One two …". A text without
        // that sign stays whole and still gets the dots. A missing text or a part without problems
        // would throw.
        return spelling;
    }
}
