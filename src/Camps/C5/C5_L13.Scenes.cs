/*
 * Builds the eight views of a lesson on the months from July to December, told around a bear who
 * keeps finding a reason to stay awake. One table of six words feeds the views that teach and ask,
 * while the story, the song, the dialogue and the closing cards bring their own lines and
 * pictures. The story also looks into that table by position, through Leaf, so the months have to
 * stay in calendar order. Each view returns a finished node and leaves nothing behind for the next
 * one.
 */
namespace Kestova.Camps;

/// <summary>Bear wants to sleep till March, but every month has something that he mustn't miss.</summary>
public sealed class C5_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("July to December", "🍉");

    public override Place[] Places => [Place.Meadow, Place.Beach, Place.Garden, Place.Forest, Place.Paper, Place.Classroom, Place.Farm, Place.Snow];

    /// <summary>
    /// Eight hosts, as many as there are places above and views below. The second is Mei, who also
    /// sings the song in V2.
    /// </summary>
    public override string[] Hosts => ["bear", "mei", "panda", "rabbit", "mouse", "owl", "jun", "bear"];

    /// <summary>
    /// Leaf reads this table by position, 0 for July and 5 for December, and V5 takes the first
    /// five. A new or moved entry therefore changes the story and the shadows, too.
    /// </summary>
    static readonly Word[] words =
    [
        new("July", "🍉", "In July we eat watermelon.", "When do we eat watermelon?"),
        new("August", "🌞", "In August the sun is very hot.", "When is the sun very hot?"),
        new("September", "🎒", "School begins in September.", "When does school begin?"),
        new("October", "🍂", "In October the leaves fall.", "When do the leaves fall?"),
        new("November", "🍄", "In November we find mushrooms.", "When do we find mushrooms?"),
        new("December", "⛄", "In December we make a snowman.", "When do we make a snowman?"),
    ];

    // A leaf of the calendar hangs in the sky.
    static Node Leaf(int month, float x = 700)
    {
        // The index counts from July and is not the number of the month: Leaf(3) shows October,
        // and anything outside 0 to 5 throws. The picture is added to the page, so 0, -45 is
        // measured from there and not from the scene.
        var leaf = CalendarPage(words[month].Text, "", x, 265, 300);
        leaf.Add(Pic(words[month].Picture, 0, -45, 165));
        return leaf.Add(new Springy()).Node;
    }

    /// <summary>
    /// Two lines share a page, so what belongs to the second one has to wait. On the beach Bear's
    /// second move starts at 3.1 and takes .4, and splash and sound both come at 3.4, just before
    /// he is down. In October he sinks from 3.2 to 3.7 and leaves at that moment. Snail and the
    /// last mushroom both go 380 to the left with the same start and length, or they would come
    /// apart.
    /// </summary>
    public Node V1() => Story(
        ([("bear", "Good night! I sleep from November to March."), ("panda", "But it's July, Bear! In July we eat watermelon.")],
            Page(Place.Meadow, Leaf(0), Friend("bear", -1150, Pose.Hold, 1.05f, holds: "🧸").Walks(-330), Friend("panda", 1250, Pose.Hold, holds: "🍉").Walks(300, 2.4f))),
        ([("fox", "It's August. Come into the water!"), ("bear", "Splash! I'm not sleepy now.")],
            Page(Place.Beach, Leaf(1), Friend("fox", -620, Pose.Cheer), Friend("bear", -150, Pose.Cheer).Moves(120, -100, 2.6f, .4f).Moves(330, -400, 3.1f, .4f), Figure("🌊", 330, -190, 470), Big("💦", 330, 330, 250).Comes(3.4f).Sounds("fx:splash", 3.4f))),
        ([("rabbit", "School begins in September."), ("bear", "Look! I can write my name.")],
            Page(Place.Classroom, Leaf(2, -330), Friend("rabbit", -720, Pose.Hold, holds: "🎒"), Text("BEAR", 150, 130, 235, 500, color: Color.White, weight: 800).Comes(3.2f), Friend("bear", 1250, Pose.Point).Walks(620))),
        ([("mouse", "It's October. The leaves fall. One, two, three …"), ("bear", "Where am I? Find me!")],
            Page(new Backdrop(Place.Forest, Mood.Evening),
            [
                Leaf(3), Friend("mouse", -560, Pose.Cheer), Friend("bear", 160, Pose.Cheer).Moves(160, -620, 3.2f, .5f).Leaves(3.7f),
                .. SideBySide(7, 95).Select((x, i) => Figure(i % 2 == 0 ? "🍂" : "🍁", 120 + x * .9f, 300 + i % 3 * 60, 250).Moves(140 + x, i % 2 == 0 ? -260 : -170, .4f + i * .3f, 1.6f)),
            ])),
        ([("owl", "It's November, Bear. Do you want to sleep?"), ("bear", "Not now! I have nine mushrooms. Where is number ten?")],
            Page(Place.Forest, Leaf(4), Friend("owl", -620, Pose.Point), Friend("bear", 60, Pose.Hold, 1.05f, holds: "🧺"), Figure("🍄", 830, -130, 130).Moves(450, -130, 2.4f, 4), Figure("🐌", 800, -265, 210).Moves(420, -265, 2.4f, 4))),
        ([("bear", "December! Let's make a snowman! Panda? Fox?"), ("bear", "Oh no. Now you are all asleep!")],
            Page(new Backdrop(Place.LivingRoom, Mood.Snow), Leaf(5), Friend("bear", -1150, Pose.Hold, holds: "🥕").Walks(-620), Friend("panda", -180, Pose.Sleep, .75f, -300), Friend("fox", 320, Pose.Sleep, .78f), Friend("mouse", 750, Pose.Sleep, .9f, -310), Big("💤", 130, 20, 190).Comes(2.6f))));

    /// <summary>
    /// A page has as many pictures as its line names months, 5, 3, 2 and 2, in the order in which
    /// they are sung.
    /// </summary>
    public Node V2() => Song("mei", "express",
        ("January, February, March, April, May!", Months(Place.Meadow, "❄️", "🧧", "🌱", "☔", "🌷")),
        ("June, July and August, come with me and play!", Months(Place.Beach, "🛶", "🍉", "🌞")),
        ("September and October, leaves fly far away!", Months(Place.Forest, "🎒", "🍂")),
        ("November and December, snowmen come to stay!", Months(Place.Snow, "🍄", "⛄")));

    /// <summary>
    /// Zip gives each picture its place in the row. Five months stand 250 apart at size 260; three
    /// would get 433 and two 650, so Math.Min holds both at 420. The 200 moves the row to the
    /// right, away from Mei at -640.
    /// </summary>
    static Node Months(Place place, params Sprite[] months) => Page(new Backdrop(place, place == Place.Snow ? Mood.Snow : Mood.Day),
    [
        Friend("mei", -640, Pose.Cheer),
        .. months.Zip(SideBySide(months.Length, 1250f / months.Length), (month, x) => (month, x)).Select(m => Month(m.month, 200 + m.x, Math.Min(420, 1300f / months.Length))),
    ]);

    // Sun and snow are up in the sky; everything else stands on the ground.
    static Node Month(Sprite month, float x, float size) => Figure(month, x, month.Name is "❄️" or "🌞" ? 220 : Ground + size * .5f, size);

    public Node V3() => TellAndAsk(words);

    public Node V4() => Dialogue(
        ("fox", "Hello, Snail! Where do you want to go?", "🐌"),
        ("snail", "To your summer party. It's in July!", "🍉"),
        ("fox", "But it's October now, Snail!", "🍂"),
        ("snail", "October? Oh no! Am I late?", "😱"),
        ("fox", "Yes. We have no more watermelon.", "🍽️"),
        ("snail", "Then I'm the first guest for next July!", "🥇"));

    /// <summary>
    /// Take(5) stops at November, so December casts no shadow.
    /// </summary>
    public Node V5() => Shadows([.. words.Take(5)]);

    public Node V6() => ReadTheCard(words);

    public Node V7() => NameThem(words);

    /// <summary>
    /// Each answer is spelled like the text of a card. September, October and December are asked
    /// for twice, the calendar never.
    /// </summary>
    public Node V8() => ClosingCards(
        [("July", "🍉"), ("August", "🌞"), ("September", "🎒"), ("October", "🍂"), ("November", "🍄"), ("December", "⛄"), ("bed", "🛏️"), ("calendar", "📅")],
        ("In July we eat watermelon. Find July.", "July"), ("When does school begin?", "September"), ("It snows, and we make a snowman. Which month is it?", "December"), ("The leaves fall from the trees. Which month is it?", "October"), ("After July comes …", "August"),
        ("We find mushrooms in the forest. Which month is it?", "November"), ("Bear wants to sleep in it. What is it?", "bed"), ("The last month of the year is …", "December"), ("After August comes …", "September"), ("Find October.", "October"));
}
