/*
 * Makes three exercises about the months January to June: V6 fills the gap in a sentence, V7
 * brings a month that somebody is waiting for, and V8 is a quiz of ten questions that ends with
 * Panda's party. In V6 and V8 the scene of the right month comes from Begins, which lays the
 * landscape from Where at the back, then what Grown adds, then the friends of that page. V7 builds
 * its scenes in the same order with Weather, but at other heights. Months are plain strings here,
 * and Where and Grown match them letter by letter.
 */
namespace Kestova.Camps;

// Whichever leaf of the calendar is right, its month fills the page.
public sealed partial class C5_L07
{
    /// <summary>All that is there when a month has begun.</summary>
    static Node Begins(string month, params IEnumerable<IPiece?> with) => AsOne([Landscape(Where(month), 1.3f, 0, 50), .. Grown(month), .. with]);

    public Node V6()
    {
        // Found(line) supplies the month for the scene, so a page doesn't name it a second time
        // beside its sentence. The month in the brackets has to be spelled as in Where, because
        // any other text quietly gets the river. Mei asks from the left in the pose given, and
        // wall is only the place where she asks; the scene behind the answer comes from Begins.
        static QuestionPage Read(Place wall, Pose asks, string line, string reply, string others, params IEnumerable<IPiece?> happens) =>
            Months.Read(line, others, reply, new(wall), Friend("mei", -700, asks, 1.1f, -430).FacingRight(), Begins(SentenceScenes.Found(line), happens));
        // Later pieces are drawn in front of earlier ones. In May, Mouse is named before the tulip
        // and so lies inside it; the other way round it would lie on top. The plants of March come
        // one by one: .2 + i * .3 gives .2, .5 and .8.
        return AskOnPages(Place.Classroom, "pip",
            Read(Place.Classroom, Pose.Point, "Happy New Year! The first month is [January].", "<by=owl>January is cold. Where are my gloves?", "June, May", Friend("owl", -200, Pose.Shoulders, 1.5f, -430).Wears(Clothes.Scarf).Trembles(), Pic("🧤", 330, -280, 260)),
            Read(Place.Party, Pose.Explain, "The first little plants are coming up! It's [March].", "In March the garden wakes up.", "May, February",
                Friend("rabbit", -430, Pose.Plant, 1.3f, -430).FacingRight(), AsOne(new[] { -60f, 200, 450 }.Select((x, i) => Pic("🌱", x, -250, 330).Comes(.2f + i * .3f)))),
            Read(Place.Classroom, Pose.Ask, "The dragon boats are racing! It's [June].", "Splash! In June the boats are fast.", "January, April",
                Boat(-300, -110, 1000, Friend("panda", -300, Pose.Cheer, 1, -290).Feels(Feeling.Shouts)).Moves(160, 0, .1f, 1.5f)),
            Read(Place.Party, Pose.PointUp, "Red lanterns everywhere! It's [February].", "February is a short month.", "March, January", Friend("mei", -400, Pose.Hold, 1.4f, -430, "🧧").Feels(Feeling.Happy), Pic("dragon-dance", 230, -200, 520).Wobbles(6, .2f)),
            Read(Place.Classroom, Pose.Beckon, "So many tulips! It's [May].", "In May Mouse sleeps in a tulip.", "March, April",
                Friend("mouse", 0, Pose.Stand, 1.2f, -130).Feels(Feeling.Asleep).Meant(), Pic("🌷", 0, -150, 760).Floating(), Pic("💤", 330, 400, 190)),
            Read(Place.Party, Pose.Count, "Sun, rain, sun, rain! It's [April].", "In April it rains, and then the sun shines.", "June, February", Friend("snail", -200, Pose.Cheer, 1.6f, -430), Pic("🌧️", -650, 250, 400), Pic("☀️", 330, 300, 330)));
    }

    // They are ready for a month that isn't there yet. Feet stand above the words.
    public Node V7()
    {
        // The landscape sits at 150 instead of the 50 in Begins, to go with friends who stand at
        // -215 instead of -430. The water of June has to follow it: it is made at -380, and -380 +
        // 60 = -320. In the other months 0 is added, so their pieces are put back where they were.
        static Node Weather(string month) => AsOne([Landscape(Where(month), 1.3f, 0, 150), .. Grown(month).Select(piece => piece.At(piece.Position.X, piece.Position.Y + (month == "June" ? 60 : 0)))]);
        // Keeps one size and one height for those who look to the right. Whoever needs another,
        // such as Mouse at 50 in the tulip, is made with Friend directly.
        static Node Who(string who, Pose pose, Feeling feels, float x) => Friend(who, x, pose, 1.1f, -215).FacingRight().Feels(feels);
        // An entry holds the place of waiting, the month, the wish, the words for when the month
        // has come, and the pictures before and after. Nothing ties the last picture to the month,
        // so Weather must be given the same name again. February does without Weather, because its
        // envelope is handed over in the living room. In June the sand follows the boat in the
        // list and covers the foot of its hull.
        return Wanted.OnPages(
            (new(Place.Hills), "January", "It's a new year. Owl wants snow!", "Whee! Happy New Year!", AsOne(Friend("owl", -200, Pose.Shrug, 1.15f, -215).Wears(Clothes.Scarf).Feels(Feeling.Sad), Pic("🎿", 330, 10, 430)),
                AsOne(Weather("January"), Friend("owl", -500, Pose.Ski, 1.1f, -215).FacingRight().Feels(Feeling.Laughs).Moves(330, -215, .1f, 1.5f))),
            (new(Place.Garden, Mood.Snow), "March", "Rabbit wants to plant something.", "Grow, little plants, grow!", AsOne(Who("rabbit", Pose.Shoulders, Feeling.Worried, -330), Pic("🌰", 300, -90, 260)),
                AsOne(Weather("March"), Who("rabbit", Pose.Water, Feeling.Happy, -430), AsOne(new[] { 60f, 330, 600 }.Select((x, i) => Pic("🌱", x, -60, 330).Comes(.2f + i * .2f))))),
            (new(Place.LivingRoom), "February", "Mei wants a red envelope.", "<by=mei>Thank you, Grandma! Panda? What are you doing in there?",
                AsOne(Who("mei", Pose.Beg, Feeling.Hungry, -330), Friend("grandma", 330, Pose.Hold, 1.1f, -215, "🧧").Feels(Feeling.Happy)),
                AsOne(Who("mei", Pose.Mouth, Feeling.Surprised, -500), Friend("grandma", 680, Pose.Laugh, 1, -215), Friend("panda", 200, Pose.Cheer, .85f, -60).Feels(Feeling.Laughs).Meant(), Pic("🧧", 200, 0, 560).Floating())),
            (new(Place.Desert), "June", "The boat is ready. Where is the water?", "One, two! Row, everybody!", AsOne(Boat(60, 20, 760, Friend("jun", 60, Pose.Shrug, .85f, -120).Floating()), Oval(60, -215, 940, 170, "#EDBE78", "#E3AE66")),
                AsOne(Weather("June"), Boat(60, 20, 860, Friend("jun", 0, Pose.Sweep, .9f, -120, "scenery/paddle").Floating(), Friend("panda", 260, Pose.Sweep, .85f, -120, "scenery/paddle").Floating()).Moves(160, 0, .1f, 1.6f))),
            (new(Place.Hills), "April", "Snail wants to be wet again.", "Drip, drop! That's better.", AsOne(Friend("snail", -60, Pose.Stand, 1.3f, -215).Feels(Feeling.Tired), Pic("☀️", -620, 300, 330)),
                AsOne(Weather("April"), Friend("snail", -60, Pose.Cheer, 1.3f, -215).Feels(Feeling.Laughs), Pic("💦", 400, 250, 260))),
            (new(Place.Farm), "May", "Mouse wants a tulip for a bed.", "Good night, Mouse!", Who("mouse", Pose.Shrug, Feeling.Tired, -60),
                AsOne(Weather("May"), Friend("mouse", 0, Pose.Stand, .95f, 50).Feels(Feeling.Asleep).Meant(), AsOne(new[] { -560f, 0, 560 }.Select(x => Pic("🌷", x, 30, 560).Floating())), Pic("💤", 260, 420, 170))));
    }

    /// <summary>
    /// The name in right serves twice, as the answer and as the month whose scene begins, so the
    /// two can't disagree. The wrong months are one string with a comma between them. With null for
    /// who, as in January and March, nobody stands beside the question.
    /// </summary>
    static Node Leaves(Place place, string right, string others, Node? who, params IEnumerable<IPiece?> comes) => Months.Choose(new(place), right, others, who, Begins(right, comes));

    /// <summary>
    /// At -690 the asker leaves the middle free. Snail and Mouse ask from a little further left and
    /// are made with Friend on their own pages.
    /// </summary>
    static Node Asks(string who, Pose pose = Pose.Ask) => Friend(who, -690, pose, 1, -430).FacingRight();

    public Node V8()
    {
        // This one node is used twice: it stands in the park, and Instead names it as the one to
        // be replaced by the Panda who eats. A second call of Friend would make a different node,
        // which isn't the one in the park.
        var hungry = Friend("panda", -600, Pose.Clap, 1.25f, -430).FacingRight().Feels(Feeling.Happy);
        // The first six pages take each month once, out of order; after the cake, May, April and
        // February return with other questions. The month in Another is neither the right one nor
        // one of the two wrong ones on its page: for February the others are April and June, and
        // Another adds March. Keep it so, or a choice would be there twice.
        var quiz = AskOnPages(Place.Party, "panda",
            new QuestionPage("<by=mei>I'm getting a red envelope from Grandma today. Which month is it?", "February", Leaves(Place.LivingRoom, "February", "April, June", Asks("mei"),
                Friend("mei", -560, Pose.Mouth, 1.3f, -430).FacingRight().Feels(Feeling.Surprised), Friend("panda", 250, Pose.Cheer, 1.15f, -250).Feels(Feeling.Laughs).Meant(), Pic("🧧", 250, -220, 680).Floating())).Or(Months.Another("March")),
            new QuestionPage("The year is one day old, and it's snowing.", "January", Leaves(Place.Hills, "January", "March, May", null,
                Friend("panda", 0, Pose.Cheer, 1.25f, -430, wears: "🎩").Wears(Clothes.Scarf).Feels(Feeling.Laughs), Pic("⛄", -620, -130, 560), Pic("⛄", 620, -130, 560))).Or(Months.Another("April")),
            new QuestionPage("<by=jun>Jump in! Our boat has a dragon's head.", "June", Leaves(Place.Garden, "June", "February, April", Asks("jun"),
                Boat(-100, -110, 1150, Friend("panda", -200, Pose.Cheer, 1.05f, -310), Friend("jun", 130, Pose.Cheer, 1.05f, -310)).Moves(160, 0, .1f, 1.5f))).Or(Months.Another("January")),
            new QuestionPage("It always rains on Snail's birthday.", "April", Leaves(Place.Farm, "April", "May, March", Friend("snail", -740, Pose.Stand, .9f, -430),
                Friend("snail", -560, Pose.Cheer, 1.3f, -430), Cake(-60, 400), UnderUmbrella("panda", 430, 1.1f, -430, Feeling.Laughs))).Or(Months.Another("June")),
            new QuestionPage("Mouse wants to sleep in a tulip. Which month is it?", "May", Leaves(Place.Forest, "May", "January, June", Friend("mouse", -720, Pose.Shoulders, 1, -430).FacingRight().Feels(Feeling.Tired),
                AsOne(new[] { -620f, 0, 620 }.Select((x, i) => AsOne(Friend(i == 1 ? "panda" : "mouse", x, Pose.Stand, i == 1 ? 1 : 1.1f, -70).Feels(Feeling.Asleep), Pic("🌷", x, -160, 660).Floating()))))).Or(Months.Another("February")),
            new QuestionPage("Look, something small and green is coming up!", "March", Leaves(Place.Snow, "March", "January, February", null,
                Friend("panda", 0, Pose.Cheer, 1.3f, -480).Feels(Feeling.Laughs), Pic("🌱", 0, 330, 230), Oval(0, -450, 1000, 300, "#A9744B", "#7A4E2E"), Pic("🌱", -560, -230, 330), Pic("🌱", 560, -230, 330))).Or(Months.Another("June")),
            new QuestionPage("Happy birthday, Panda! Blow out the candles, and then we can eat it.", "cake", View(Place.Park, 1.4f, 0, 40, hungry, Thing("balloon", "🎈", -130, 400), Thing("present", "🎁", 760, 400),
                Thing("cake", "🎂", 310, 400, new Instead { of = hungry }, Friend("panda", 310, Pose.Eat, 1.3f, -430, "🎂", "paper-crown").Feels(Feeling.Yummy), Pic("🍰", -560, -260, 330)))).Or("👑"),
            new QuestionPage("It comes after April and before June.", "May", Leaves(Place.Classroom, "May", "March, June", Asks("rabbit", Pose.Explain),
                Friend("panda", -60, Pose.Dance, 1.4f, -430).Feels(Feeling.Laughs), AsOne(new[] { -760f, -480, 420, 720 }.Select(x => Pic("🌷", x, -200, 480))))).Or(Months.Another("January")),
            new QuestionPage("It rains every day. Which month is it?", "April", Leaves(Place.Park, "April", "June, January", Asks("panda", Pose.Wave),
                UnderUmbrella("panda", 60, .95f, -430, Feeling.Surprised).Moves(0, -200, .1f, 1.2f), Friend("mouse", -600, Pose.PointUp, 1.1f, -430))).Or(Months.Another("February")),
            new QuestionPage("It's the second month of the year.", "February", Leaves(Place.Party, "February", "April, May", Asks("rabbit", Pose.PointUp),
                Pic("dragon-dance", -330, -130, 640).Wobbles(6, .1f), Friend("panda", 430, Pose.Drum, 1.4f, -430).Feels(Feeling.Laughs))).Or(Months.Another("March")));
        // Ends belongs to what WithCounter gives back, not to the quiz, so Panda's last words go
        // with the party.
        return WithCounter(quiz, View(Place.Party, 1.5f, 0, 50, Friend("panda", -430, Pose.Cheer, 1.3f, -430, wears: "paper-crown").Feels(Feeling.Laughs), Cake(330, 760)))
            .Ends("panda", "Is it my birthday again? Hooray!");
    }
}
