/*
 * Builds a quiz of ten short stories, each in a balloon, where one picks the face and the word for
 * how somebody was. The place of a story in asked gives it its number: balloons are called 0 to 9,
 * and the answers 10 to 19. Both kinds call the same OnButtonClick of the part, so these names
 * keep them apart. V8 fills the part first and then the scene, with the local functions at the end
 * drawing the banks and the furniture.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// In each balloon there is a story from yesterday. How was whoever is in it?
public sealed partial class C8_L02
{
    /// <summary>
    /// Each story has two pages, one while it is asked and one for when it's answered, often with
    /// the same things at the same spot so that only the friends change. Answer is more than the
    /// word on the panel: FaceOf finds the face by it, so it has to be a feeling that FaceOf knows.
    /// </summary>
    public Node V8()
    {
        // Middle of the stories, left of the stage's centre to leave room for the answers and the
        // balloons. It must stay a constant: Chairs and Bath are static functions and couldn't use
        // an ordinary variable from here.
        const float x = -260;
        (string Line, string Answer, string Reply, Node Page, Node Then)[] asked =
        [
            ("My first day at school. My hands were wet!", "nervous", "Yes. But my teacher was nice.",
                Page(Place.Classroom, Friend("rabbit", x, Pose.Knees, 1.2f).Feels(Feeling.Scared).Trembles(), Pic("💧", x - 120, -270, 110), Pic("💧", x + 120, -270, 110)),
                Page(Place.Classroom, Friend("owl", x - 330, Pose.Beckon, 1.15f), Friend("rabbit", x + 240, Pose.Hold, 1.15f, holds: "🍎"))),
            ("There were five chairs at the table, and four were empty.", "lonely", "Yes. But then we all came!",
                Page(Place.LivingRoom, [.. Chairs(), Friend("mouse", x, Pose.Stand, 1.15f, -270).Feels(Feeling.Sad).Meant(), TableEdge(-220)]).Bare(),
                Page(Place.LivingRoom, [.. Chairs(), .. new[] { "fox", "bear", "mouse", "pip", "panda" }.Select((who, i) => Friend(who, x + (i - 2) * 270, Pose.Stand, who == "mouse" ? 1.1f : .85f, who is "mouse" or "pip" ? -260 : -330).Feels(Feeling.Laughs).Meant()), TableEdge(-220)]).Bare()),
            ("\"I was first! Look at my medal!\"", "proud", "Yes, it was gold.",
                Page(Place.Park, Pic("podium", x, -280, 480), Friend("dad", x, Pose.Stand, .78f, -190).Feels(Feeling.Proud), Pic("🥇", x, -50, 150)),
                Page(Place.Park, Pic("podium", x, -280, 480), Friend("dad", x, Pose.Hold, .78f, -190, "🏆").Feels(Feeling.Proud), Pic("🎉", x - 440, 0, 300).Comes(.1f), Pic("🎉", x + 440, 0, 300).Comes(.3f))),
            ("The map was upside down. Left or right?", "confused", "Yes. Turn it round!",
                Page(Place.Forest, Friend("fox", x - 260, Pose.Think, 1.15f).Feels(Feeling.Surprised), Pic("🗺️", x + 330, -80, 480).Turned(180)),
                Page(Place.Forest, Friend("fox", x - 260, Pose.Cheer, 1.15f), Pic("🗺️", x + 330, -80, 480).Turned(180).Turns(0, .1f, .7f))),
            ("Warm water, a rubber duck, no noise.", "calm", "Yes. Shh!",
                Page(Place.Bathroom, Bath("owl", Pose.Drink)).Bare(),
                Page(Place.Bathroom, [.. Bath("owl", Pose.Hush), .. SideBySide(3, 330).Select((at, i) => Pic("🫧", x + at, 60, 170).Moves(x + at, 330, i * .2f, 1.5f))]).Bare()),
            ("It was midnight, and his eyes were small.", "tired", "Yes. Good night!",
                AtNight(Clock(12, 0, x + 420, 210, 330), Friend("panda", x - 60, Pose.Stand, 1.15f).Feels(Feeling.Tired)),
                AtNight(Friend("panda", x, Pose.SleepInBed, 1.2f))),
            ("His plate was empty, and so was he.", "hungry", "Yes. More noodles, please!",
                Page(Place.Kitchen, Friend("bear", x, Pose.Think, 1.45f, -480).Feels(Feeling.Hungry), TableEdge(-170), Pic("🍽️", x, -270, 330).Floating()).Bare(),
                Page(Place.Kitchen, Friend("bear", x, Pose.Eat, 1.45f, -480, "🥢").Feels(Feeling.Yummy), TableEdge(-170), AsOne(new[] { -470f, 470 }.Select((at, i) => Noodles(x + at, -170).Comes(.1f + i * .2f)))).Bare()),
            ("The film was three hours long. Nobody was in it!", "bored", "Yes. Only grass and rain.",
                Page(Place.Room, [
                    Box(0, 160, 2000, 1100, 0, "#4A1733", "#8E2F4C"), .. SideBySide(5, 520).Select(at => Box(x + at, -40, 470, 620, 70, "#E5484D", "#B8323A")),
                    Friend("jun", x, Pose.Think, 1.6f, -640).Feels(Feeling.Bored).Meant(), .. SideBySide(7, 330).Select(at => Box(x + at, -470, 290, 230, 60, "#A53350", "#7A2340")),
                ]).Bare(),
                Page(Place.Room,
                [
                    Box(0, 0, 2000, 1100, 0, "#3B1730", "#23102A"), Photo(Page(Place.Meadow, Pic("🌧️", -200, 60, 620)), x, 130, 1240),
                    .. SideBySide(6, 330).Select(at => Box(at, -330, 290, 330, 60, "#A53350", "#7A2340")),
                    Friend("jun", x + 360, Pose.Mouth, 1.3f, -620).Feels(Feeling.Tired).Meant(),
                ]).Bare()),
            ("What was that under the bed? Oh, a sock.", "scared", "Yes, but only for a moment.",
                AtNight(Pic("🛏️", x + 240, -50, 720), Pic(Sock, x + 240, -350, 200).Turned(-80).Floating(), Friend("pip", x - 370, Pose.Ears, 1.15f).Feels(Feeling.Scared).Trembles()),
                AtNight(Pic("🛏️", x + 240, -90, 720), Friend("pip", x - 330, Pose.Cheer, 1.15f, wears: "🧦"))),
            ("All my friends were at the door with a cake.", "happy", "Yes! Come in, come in!",
                Page(Place.LivingRoom, Scenic.Stretched("scenery/open door", x + 330, 0, 660, 760), Friend("fox", x + 110, Pose.Wave, .78f, -250),
                    Friend("rabbit", x + 560, Pose.Wave, .78f, -250), Friend("bear", x + 330, Pose.Hold, .85f, holds: "🎂"), Friend("pip", x - 30, Pose.Cheer, .7f, -380),
                    Friend("mouse", x + 640, Pose.Cheer, .75f, -380), Friend("grandma", x - 360, Pose.Cheer, 1.1f).Feels(Feeling.Happy)),
                Page(Place.LivingRoom, new[] { "bear", "grandma", "pip" }.Select((who, i) => Friend(who, x - 450 + i * 450, Pose.Eat, 1.15f, holds: "🍰")))),
        ];
        // What lies in each balloon.
        Sprite[] things = ["🍎", "🪑", "🥇", "🗺️", "rubber-duck", "clock 12:00", "🍜", "🎬", "🧦", "🎂"];
        // Three numbers of offered belong to each question, in the order of asked, and one of them
        // must be the right answer. Question 0 has 12, 10, 14 and its answer is 10; question 5 has
        // 16, 19, 15 and its answer is 15. The first five questions offer only 10 to 14 and the
        // others only 15 to 19, because each bank holds just those panels. A new story needs three
        // more numbers here, a thing for its balloon and room in a bank.
        var part = new C8_L02_V8
        {
            commonAnswer = true,
            // Nobody could take one of them for another.
            offered = [12, 10, 14, 14, 12, 11, 12, 13, 11, 14, 13, 12, 10, 14, 12, 16, 19, 15, 16, 18, 19, 18, 17, 19, 18, 17, 16, 17, 19, 18],
            bigProblems = [.. asked.Select((a, i) => AskAndReply(a.Line, $"{10 + i}", a.Reply, "Hmm. Listen once more!"))],
        };
        // The questions are put in with the order of asked, each with its second page inside it as
        // "right". The two banks split the ten stories in half, from 0 and from 5, and the second
        // is wrapped in Later. After the scene comes the page for the end, where five balloons are
        // full and the friends celebrate, and then Panda has the last word.
        return WithCounter(On(Place.Park, Scene(part,
            Group("host", 0, 0, 0, 0, Friend("panda", -160, Pose.Point, 1.25f, -400).FacingRight(), Friend("snail", -660, Pose.PointUp, 1.3f, -400)),
            Later(new Node("QuizPanel") { With = { asked.Select(a => Later(new Node("question") { With = { a.Page, Later("right", a.Then) } }.Fill())) } }.Fill()),
            Bank("ButtonPanel", 0),
            Later(Bank("ButtonPanel1", 5)))), part,
            Page(new Backdrop(Place.Park, Mood.Evening),
            [
                .. SideBySide(5, 380).Select((at, i) => Balloons.Full(Balloons.Colours[i], at, 250, 230).Bobs(0, 50, .2f, .8f)),
                Friend("bear", -620, Pose.Laugh, 1), Friend("panda", -210, Pose.Jump, 1), Friend("mouse", 200, Pose.Cheer, 1.1f), Friend("fox", 600, Pose.Laugh, 1),
            ])).Ends("panda", "What a day! And how are you?");

        // The chopsticks are in Bear's hand.
        static Node Noodles(float x, float y) => AsOne(
            Cut("M -150 0 L 150 0 C 150 86 86 132 50 136 L -50 136 C -86 132 -150 86 -150 0 Z", 14, "#F0406A", "#B82048"), Oval(0, 0, 302, 96, "#FF6F92"), Oval(0, -2, 270, 76, "#FFD76A"),
            Cord("#E39A2C", 8, new(-110, 4), new(-50, 22), new(10, 0), new(70, 20), new(112, 2)), Cord("#E39A2C", 8, new(-90, -14), new(-30, 2), new(30, -20), new(90, -8))).At(x, y);

        // Their backs are seen above the table.
        static IEnumerable<Node> Chairs() => SideBySide(5, 270).Select(at => Pic("🪑", x + at, -90, 460).Floating());

        // The bath comes after the friend and so hides the lower half of whoever sits in it. Only
        // the pose Drink gets a cup of tea; with any other pose nothing is held. Both pages of the
        // story use it, so the bath stays where it is.
        static IEnumerable<Node> Bath(string who, Pose pose) => [Friend(who, x, pose, 1.1f, -190, pose == Pose.Drink ? "tea" : null).Feels(Feeling.Content).Floating(), Furniture("bath", x, -240, 1.5f)];

        // Balloons and answers for five stories from first on; with 5 these are the balloons 5 to
        // 9 and the answers 15 to 19. The balloons hang in a zigzag, at 800 and 580 in turn, from
        // 350 down to -310. The answers all start at one spot, AnswersAt, so where each is shown
        // isn't decided here.
        Node Bank(string name, int first) => Group(name, 0, 0, 0, 0,
        [
            .. Enumerable.Range(0, 5).Select(i => Balloon(first + i, i % 2 == 0 ? 800 : 580, 350 - i * 165)),
            .. Enumerable.Range(0, 5).Select(i => Answer(first + i)),
        ]);

        // A bunch of them hangs beside what is told.
        Node Balloon(int number, float at, float y) => Group($"{number}", at, y, 230, 270, new Shape { Color = Color.Clear }, Balloons.Full(Balloons.Colours[number % 6], 0, 0, 250), Pic(things[number], 0, 8, 145).Floating()).Calls(part.OnButtonClick);

        // The word, and the face that belongs to it.
        Node Answer(int number) => Panel($"{10 + number}", C8_L02_V8.AnswersAt, 0, 330, 304, Color.White,
            RightMark(330, 304),
            Pic(FaceOf(asked[number].Answer), 0, 34, 224),
            Text(asked[number].Answer, 54, 0, -114, 310, weight: 800),
            WrongSign(170)).Calls(part.OnButtonClick);
    }
}
