/*
 * Asks for the months in three ways: by a sentence to read, by a wish that only one month can
 * fulfil, and by a riddle whose answer hangs on a line. A right month changes the scene, from a
 * picture without it to its own landscape with the friends in it. The month's name leads there
 * through Where, which turns an unknown name into snow, so a misspelt month can show the wrong
 * landscape. V6 and V8 share Begins for this change, while V7 has its own Weather, as its ground
 * lies higher.
 */
namespace Kestova.Camps;

// Bear's calendar hangs over his bed. Each month that is read or chosen takes him along.
public sealed partial class C5_L13
{
    public Node V6()
    {
        // The month isn't passed separately: SentenceScenes.Found takes it from the line, where it
        // stands in square brackets, and Begins draws its landscape. Until then the leaf with the
        // question mark hangs over the bed and gives nothing away. Mind the order: ToRead wants
        // the wrong answers before the reply, Wakes has them after it.
        static QuestionPage Wakes(string line, string reply, string others, Node waits, params IEnumerable<IPiece?> happens) =>
            ToRead(line, others, reply, View(Place.Bedroom, Mood.Night, 1.4f, 0, 50,
                waits, Pic(Months.Picture("some month"), 20, 290, 480)), Begins(SentenceScenes.Found(line), happens));
        static Node Asleep() => Bear(-200, Pose.SleepInBed, 1.3f);
        // Three pages wait with this Bear and three with the sleeping one. Only one node can wait,
        // so in August AsOne joins him with the drops of sweat.
        static Node Up(Feeling feels) => Bear(-500, Pose.Stand, 1.1f).FacingRight().Feels(feels);
        // All six months are asked for once, and none is among its own wrong answers. The scene
        // that follows acts out the line or the reply: in December each fir has a white oval at
        // 265 over its own x, which is the hat from the reply.
        return AskOnPages(Place.Bedroom, "bear",
            Wakes("Bear is dreaming of a watermelon. It's [July]!", "July is sweet and red.", "October, May", Asleep(), Bear(-200, Pose.Eat, 1.2f, -430, "🍉").Feels(Feeling.Yummy), Pic("🍉", 330, -230, 400)),
            Wakes("Somebody has painted the leaves red! It's [October].", "October paints the trees.", "November, December", Up(Feeling.Surprised), Pic("autumn tree", 200, 100, 960), Bear(-480, Pose.Paint, 1.3f).FacingRight().Feels(Feeling.Proud)),
            Wakes("Bear is too hot to sleep. It's [August].", "August is too hot for pyjamas.", "April, September", AsOne(Up(Feeling.Tired), Pic("💦", -790, 230, 200)), Sea, Friend("bear", -200, Pose.Swim, 1.4f, -350).Feels(Feeling.Laughs), Pic("nightcap", 240, -240, 250)),
            Wakes("Bear is dreaming of a snowman. It's [December].", "December gives every tree a white hat.", "September, July", Asleep(),
                AsOne(new[] { -700f, -250, 200 }.Select(x => AsOne(Near("fir snow", x, -20, 760), Oval(x, 265, 190, 110, "#FFFFFF", "#E6EFFA")))), Bear(-480, Pose.Shoulders, 1.1f).Trembles()),
            Wakes("School begins, and Bear wants to go, too. It's [September].", "In September I meet my friends again.", "October, August", Up(Feeling.Happy), Together("bear", Pose.Hug, "rabbit", -200, 1.35f, -430)),
            Wakes("Bear can smell mushrooms. It's [November].", "In November I need a big basket.", "December, July", Asleep(), Pic("brown-mushroom", 230, -160, 560), Bear(-330, Pose.Hold, 1.2f, holds: "🧺").FacingRight().Feels(Feeling.Happy)));
    }

    // Everybody is ready for a month that hasn't begun. Feet stand above the words.
    public Node V7()
    {
        // This is the landscape of Begins, but with 150 instead of 50 and with the fog raised by
        // 130. Outside November Fog gives null, which AsOne takes.
        static Node Weather(string month) => AsOne(Landscape(Where(month), 1.3f, 0, 150), Fog(month, 130));
        // The feet are at -215, where -430 is usual elsewhere. This height fits the raised ground
        // of Weather, so change both together.
        static Node Who(string who, Pose pose, Feeling feels, float x = -200) => Friend(who, x, pose, 1.1f, -215).FacingRight().Feels(feels);
        // An entry holds the place, the month, the wish, the reply, and the pictures before and
        // after. The month is written again for Weather, and the two must agree. No entry starts
        // in the place that Where gives for its month, so the change can be seen. What stays keeps
        // its position: Duck's green tree and the autumn tree both stand at 400, 130 with size
        // 760.
        return Wanted.OnPages(
            (new(Place.Forest, Mood.Rain), "July", "Panda wants his watermelon.", "Yum! It's July.", AsOne(Who("panda", Pose.Beg, Feeling.Hungry), Thinks("❓", 400, 200, 460)),
                AsOne(Weather("July"), Friend("panda", -60, Pose.Eat, 1.1f, -215, "🍉").Feels(Feeling.Yummy), Pic("🍉", -500, -30, 400), Pic("🍉", 400, -30, 400))),
            (new(Place.Garden), "October", "Duck wants to jump into the leaves.", "Hooray! It's October.", AsOne(Who("duck", Pose.Shrug, Feeling.Sad), Pic("🌳", 400, 130, 760)),
                AsOne(Weather("October"), Pic("autumn tree", 400, 130, 760), Friend("duck", -260, Pose.Jump, 1.1f, -130).Feels(Feeling.Laughs), Leaves(-260, -190, 900, 14, 170))),
            (new(Place.Hills), "December", "Pip has skis, but no snow. She wants the last month of the year!", "Whee! It's December.", AsOne(Who("pip", Pose.Shrug, Feeling.Sad), Pic("🎿", 330, 10, 430)),
                AsOne(Weather("December"), Friend("pip", -500, Pose.Ski, 1.2f, -215).FacingRight().Feels(Feeling.Laughs).Moves(330, -215, .1f, 1.4f))),
            (new(Place.Street, Mood.Rain), "August", "Fox wants hot sun and warm water.", "Splash! It's August.", AsOne(Who("fox", Pose.Shoulders, Feeling.Worried), Pic("🛟", 330, -20, 400)),
                AsOne(Weather("August"), Flat("water", 0, -300, 1960, 460, "#5CC4F0", 0), Pic("🌞", 600, 330, 330), Friend("fox", -200, Pose.Swim, 1.3f, -180).Feels(Feeling.Laughs))),
            (new(Place.Playground), "September", "School begins. Is Rabbit ready?", "Yes! It's September.", AsOne(Who("rabbit", Pose.Stand, Feeling.Shy), Pic("🎒", 330, 0, 430)),
                AsOne(Weather("September"), Who("rabbit", Pose.Write, Feeling.Proud, -300), Friend("owl", 430, Pose.Clap, 1.1f, -215).Feels(Feeling.Happy))),
            (new(Place.Beach), "November", "Where are the mushrooms?", "Mmm! It's November.", Bear(-60, Pose.Nose, .95f, -215),
                AsOne(Weather("November"), Friend("bear", -60, Pose.Cheer, 1, -215).Feels(Feeling.Yummy), AsOne(new[] { -740f, -430, 360, 700 }.Select((x, i) => Pic("brown-mushroom", x, -30 - i % 2 * 30, 360))))));
    }

    /// <summary>
    /// Nine of the ten questions are made by Which; only the bed is found among things. September,
    /// October and December come up twice, each time in another place and with other words.
    /// </summary>
    public Node V8()
    {
        // They hang on a line, and Bear lies below.
        static Node Which(Place place, Mood mood, string right, string others, float bear, params IEnumerable<IPiece?> comes)
        {
            // Leaves of 430 hang 465 apart, which leaves a gap of 35. The line comes to 165 +
            // 189.2 = 354.2, by the same .44 as in Year.
            const float y = 165, size = 430, line = y + size * .44f;
            // Sorting by name keeps the place of the right month independent of how the question
            // is written. July with December, September and October gives December, July, October,
            // September, so July hangs second. The second sorting puts the right month at the end,
            // as false comes before true, but its place stays: its scene then follows the other
            // leaves and can cover them. Only this Spot gets the scene. There have to be three
            // others, since Zip drops a month that finds no place.
            return View(place, mood, 1.3f, 0, 40, [Scenic.Cord("#8A5A3C", 12, new(-1000, line), new(1000, line)), Bear(bear, Pose.Lie, .75f, -345).Feels(Feeling.Happy),
                .. others.Split(", ").Append(right).Order().Zip(SideBySide(4, 465)).OrderBy(a => a.First == right).Select(a =>
                    Spot(a.First, a.Second, y, size, size, Months.Leaf(a.First, a.Second, y, size), a.First == right ? [Begins(right, comes)] : []))]);
        }
        // The bed question uses these nodes twice, as things to choose from and as what Instead
        // refers to. Both uses need the same objects, so they are kept here.
        Node bath = Thing("bath", "🛁", -180, 400), chair = Thing("chair", "🪑", 770, 400);
        // In the first scene six seeds start from one point and make two moves. The first begins
        // at .2 + i * .15 and takes .3, so the second, at .5 + i * .15, follows without a break.
        // They land 64 apart from -780 to -460, on the plate around -620.
        var quiz = AskOnPages(Place.Bedroom, "bear",
            new QuestionPage("Let's eat watermelon and count the seeds! Which month is it?", "July", Which(Place.Kitchen, Mood.Day, "July", "December, September, October", -430,
                Bear(0, Pose.Eat, 1.3f, -430, "🍉").Feels(Feeling.Yummy), Oval(-620, -320, 560, 150, "#FFFFFF", "#CBD7E8"), Oval(-620, -312, 430, 96, "#EEF3FA"),
                AsOne(Enumerable.Range(0, 6).Select(i => Oval(-200, 60, 44, 60, "#3B2A24", "#1E1512").Moves(-500 - i * 30, 230, .2f + i * .15f, .3f).Moves(-780 + i * 64, -322 + i % 2 * 24, .5f + i * .15f, .3f))))),
            new QuestionPage("School begins again, and my bag is new.", "September", Which(Place.Street, Mood.Day, "September", "July, November, October", 330,
                Bear(-480, Pose.Cheer, 1.2f).Feels(Feeling.Laughs), Pic("🎒", 60, -140, 600), Friend("rabbit", 660, Pose.Laugh, 1.15f, -430))),
            new QuestionPage("It's the last month of the year, and every nose is cold.", "December", Which(Place.Hills, Mood.Evening, "December", "August, October, July", 0,
                Bear(-430, Pose.Nose, 1.2f).Trembles().Feels(Feeling.Worried), Pic("⛄", 380, -60, 760))),
            new QuestionPage("The trees are losing their red leaves. Which month is it?", "October", Which(Place.Forest, Mood.Evening, "October", "July, December, August", -330,
                Pic("bare tree", -430, 60, 960), Friend("bear", 420, Pose.Cheer, 1.2f, -500).Feels(Feeling.Laughs), Leaves(420, -390, 900, 18))),
            new QuestionPage("It comes after July, and the water is warm.", "August", Which(Place.Beach, Mood.Evening, "August", "October, November, December", 430,
                Sea, Friend("bear", -330, Pose.Swim, 1.4f, -350).Feels(Feeling.Laughs), Pic("🦆", 430, -190, 330).Floating())),
            new QuestionPage("Let's look for mushrooms! Which month is it?", "November", Which(Place.Park, Mood.Day, "November", "August, September, July", -60,
                Pic("brown-mushroom", 130, 0, 860), Friend("bear", 130, Pose.SitOnTheGround, .9f, -430, wears: "nightcap").Feels(Feeling.Asleep), Snores(420, -120))),
            new QuestionPage("I want to sleep till March. Where do I go?", "bed", View(Place.Bedroom, Mood.Evening, 1.4f, 0, 40, bath, chair,
                Spot("bed", 320, -200, 460, 430, Pic("🛏️", 320, -200, 480), AsOne(new Instead { of = bath }),
                    AsOne(new Instead { of = chair }), Friend("bear", 0, Pose.SleepInBed, 1.4f, -430), Snores(-160, 400))).Bare(Furnishing.Bed)).Or("🚪"),
            new QuestionPage("Let's make two snowmen! Which month is it?", "December", Which(Place.Farm, Mood.Day, "December", "July, October, September", 250,
                Friend("bear", 0, Pose.Cheer, 1.2f, -430, wears: "nightcap").Wears(Clothes.Scarf).Feels(Feeling.Laughs), Pic("⛄", -600, -130, 600), Pic("⛄", 600, -130, 600))),
            new QuestionPage("The summer is over. Good morning, teacher! Which month is it?", "September", Which(Place.Library, Mood.Day, "September", "August, December, July", -430,
                Friend("owl", -430, Pose.Point, 1.35f, -430).FacingRight(), Bear(360, Pose.Read, 1.1f).Feels(Feeling.Asleep), Snores(660, 190))),
            new QuestionPage("Jump into the leaves! Which month is it?", "October", Which(Place.Garden, Mood.Day, "October", "August, November, December", 360,
                Pic("autumn tree", -500, 80, 960), Bear(350, Pose.Jump, 1.2f, -330).Feels(Feeling.Laughs), Leaves(350, -390, 1000, 16))));
        // Only here does Bear get the sleep that each month has kept from him, so this view and
        // his last words belong after the questions.
        return WithCounter(quiz, View(Place.Bedroom, Mood.Night | Mood.Snow, 1.4f, 0, 50, Friend("bear", 0, Pose.SleepInBed, 1.6f, -430), Friend("mouse", -700, Pose.Hush, 1.1f, -430)).Bare(Furnishing.Bed))
            .Ends("bear", "Now I can sleep till March. Good night!");
    }
}
