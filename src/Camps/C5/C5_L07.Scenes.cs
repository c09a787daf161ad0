/*
 * Teaches January to June through birthdays: Pip shows a calendar, and Panda claims each month as
 * his own. The words table feeds most of it; Month turns one entry into a scene for V1, and V4 to
 * V7 hand the entries to the exercises. V2 and V3 are a song and a talk with their own texts, and
 * V8 closes with cards and questions.
 */
namespace Kestova.Camps;

/// <summary>Pip makes a birthday calendar, and Panda is in every month.</summary>
public sealed class C5_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("January to June", "🧧");

    public override Place[] Places => [Place.LivingRoom, Place.Party, Place.Kitchen, Place.Classroom, Place.Paper, Place.Library, Place.Hills, Place.Party];

    public override string[] Hosts => ["pip", "mei", "panda", "rabbit"];

    /// <summary>
    /// The order matters: Month and V5 pick entries by position, counted from 0, so January is 0
    /// and June is 5.
    /// </summary>
    static readonly Word[] words =
    [
        new("January", "❄️", "January is cold, and it snows.", "Which month is cold, with snow?"),
        new("February", "🧧", "In February we get red envelopes.", "When do we get red envelopes?"),
        new("March", "🌱", "In March the first plants come up.", "When do the first plants come up?"),
        new("April", "☔", "In April we need an umbrella.", "When do we need an umbrella?"),
        new("May", "🌷", "In May there are tulips in the garden.", "When are there tulips in the garden?"),
        new("June", "🛶", "In June we row the dragon boats.", "When do we row the dragon boats?"),
    ];

    // The calendar hangs on the wall with a picture of its month, and whose birthday it is stands before it.
    static Node Month(int month, string who, Node panda, Place place, params IEnumerable<Node> with) => Page(new Backdrop(place, month == 0 ? Mood.Snow : month == 3 ? Mood.Rain : Mood.Day),
    [
        CalendarPage(words[month].Text, $"{7 + month * 3}", 0, 190, 420).Add(new Springy()).Node, Friend(who, -480, Pose.Cheer, 1.1f), panda, Big(words[month].Picture, 170, -10, 190), .. with,
    ]);

    /// <summary>
    /// He starts far out at 1200 and walks in to 480 after a pause, so the friend whose birthday it
    /// is has the scene first. Each call makes a new Panda, as each scene needs its own.
    /// </summary>
    static Node Panda(float walksAt = 2.2f) => Friend("panda", 1200, Pose.Cheer, 1.05f).Walks(480, walksAt);

    /// <summary>
    /// Both lines of a pair share one picture. In June Panda doesn't walk in: he is there from the
    /// start with a cake, and two more cakes come one after the other, at 2.6 and 3.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Look! This is my birthday calendar."), ("pip", "A year has twelve months. When is your birthday?")],
            Page(Place.LivingRoom, Friend("pip", -480, Pose.Point, 1.1f), CalendarPage("Birthdays", "", 250, 90, 560).Add(new Springy()).Node, Big("🎂", 250, 10, 330))),
        ([("owl", "My birthday is in January."), ("panda", "My birthday is in January, too!")], Month(0, "owl", Panda(), Place.Snow)),
        ([("mei", "My birthday is in February."), ("panda", "My birthday is in February, too!")], Month(1, "mei", Panda(), Place.LivingRoom)),
        ([("rabbit", "My birthday is in March."), ("panda", "March! My birthday is in March.")], Month(2, "rabbit", Panda(), Place.Garden)),
        ([("snail", "My birthday is in April."), ("panda", "Oh yes! April is my month!")], Month(3, "snail", Panda(), Place.Meadow)),
        ([("mouse", "My birthday is in May."), ("pip", "And yours, Panda? In May, too?")], Month(4, "mouse", Panda(), Place.Garden)),
        ([("pip", "And in June? Panda, you have six birthdays!"), ("panda", "Of course. I like cake!")],
            Month(5, "pip", Friend("panda", 480, holds: "🎂"), Place.Party, Big("🍰", 800, 250, 170).Comes(2.6f), Big("🧁", 800, 40, 150).Comes(3))));

    /// <summary>
    /// Each line of the song sings of two months and shows one figure for each; the last brings
    /// Panda to the party instead.
    /// </summary>
    public Node V2() => Song("mei", "lantern",
        ("January, February, snow on the tree!", Page(new Backdrop(Place.Snow, Mood.Snow), Friend("mei", -430, Pose.Cheer), Figure("❄️", 160, 180, 300), Figure("🧧", 560, -60, 330))),
        ("March and April, rain on me!", Page(new Backdrop(Place.Meadow, Mood.Rain), Friend("mei", -430, holds: "☂️"), Figure("🌱", 160, -130, 330), Figure("☔", 560, -110, 360))),
        ("May and June, the sun is here!", Page(Place.River, Friend("mei", -430, Pose.Cheer), Figure("🌷", 60, -150, 360), Figure("🛶", 540, -130, 420))),
        ("Happy birthday, half a year!", Page(Place.Party, Friend("mei", -500, Pose.Cheer), Figure("🎂", 0, -80, 420), Friend("panda", 500, Pose.Cheer))));

    public Node V3() => Dialogue(
        ("bear", "When is your birthday, Rabbit?", "🎂"),
        ("rabbit", "It's in March. And when is your birthday, Bear?", "📅"),
        ("bear", "I don't know. I'm always asleep on my birthday.", "💤"),
        ("rabbit", "Then it's in January!", "❄️"),
        ("bear", "Can I have a birthday in May? In May I'm awake.", "🌷"),
        ("rabbit", "Good idea! What do you want for your birthday?", "🎁"),
        ("bear", "A pillow, please.", "🛏️"));

    public Node V4() => TellAndAsk(words);

    /// <summary>
    /// The positions must keep matching the names written beside them: 4 is May, 5 is June.
    /// </summary>
    public Node V5() => Tracing(("May", words[4]), ("June", words[5]));

    public Node V6() => ReadTheCard(words);

    public Node V7() => NameThem(words);

    /// <summary>
    /// Each question ends with its answer, which must be spelled exactly like the text of one of
    /// the cards. There are ten questions for eight cards, so February and May are asked for twice.
    /// The pictures of the months repeat those in words by hand.
    /// </summary>
    public Node V8() => ClosingCards(
        [("January", "❄️"), ("February", "🧧"), ("March", "🌱"), ("April", "☔"), ("May", "🌷"), ("June", "🛶"), ("cake", "🎂"), ("calendar", "📅")],
        ("We get red envelopes. Which month is it?", "February"), ("It's cold, and it snows. Is it January or June?", "January"), ("We row the dragon boats in June. Find June.", "June"), ("In April it rains a lot. Find April.", "April"), ("There are tulips in the garden. Which month is it?", "May"),
        ("The first plants come up in March.", "March"), ("Panda likes it on every birthday. What is it?", "cake"), ("After April comes …", "May"), ("It shows the months of the year. What is it?", "calendar"), ("After January comes …", "February"));
}
