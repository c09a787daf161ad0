/*
 * Builds a listening quiz in the park, with ten stories, ten balloons that each hold a thing from
 * one story, and ten round answers that each show a feeling. One index runs through it all: story
 * i is asked[i], its thing is things[i], its balloon is named i and its right answer 10 + i. V8
 * fills those tables first, then the part that gets the clicks, and last the nodes. Bank, Balloon
 * and Answer reach for the part and the tables, so they can only be called once these are set.
 */
namespace Kestova.Camps;

// In each balloon there is a story from yesterday. How was whoever is in it?
public sealed partial class C8_L02
{
    /// <summary>
    /// The scenes count from x = -200, which keeps them left of the balloons at 540 and 770. In
    /// each story, Page must not give the feeling away: either Hidden puts a thing before the face,
    /// or the friend has no feeling set. Then is the picture for the right answer, where the face
    /// may tell. The width of a seat, 230, spaces chairs, friends and bowls alike, so the five
    /// friends stand at -660, -430, -200, 30 and 260, each behind a bowl.
    /// </summary>
    public Node V8()
    {
        // The balloons have the right side for themselves.
        const float x = -200, seat = 230;
        (string Line, string Answer, string Reply, Node Page, Node Then)[] asked =
        [
            ("<by=mei>It was my first day at school, and my hands were shaking!", "nervous", "<by=mei>Yes. But my teacher was nice.",
                View(Place.Classroom, 1.3f, 0, 60, Hidden("mei", "🎒", 1.6f, -520)),
                View(Place.Classroom, 1.3f, 0, 60, Friend("owl", x - 330, Pose.Beckon, 1.35f, -420), Friend("mei", x + 260, Pose.Hold, 1.35f, -420, "🍎"))),
            ("There were five chairs at the table, and four were empty.", "lonely", "Yes. But then we all came!",
                Page(Place.LivingRoom, [.. Chairs(), Friend("pip", x, Pose.Stand, 1.35f, -340).Meant(), TableEdge(-220)]).Bare(),
                Page(Place.LivingRoom, [.. Chairs(), .. new[] { "fox", "bear", "pip", "mouse", "panda" }.Select((who, i) => Friend(who, x + (i - 2) * seat, Pose.Stand, who is "mouse" or "pip" ? 1.15f : .9f, who is "mouse" or "pip" ? -270 : -350).Feels(Feeling.Laughs).Meant()), TableEdge(-220), .. SideBySide(5, seat).Select(at => Pic(Soup, x + at, -270, 200))]).Bare()),
            ("<by=grandma>I ran in a race, and I was first!", "proud", "<by=grandma>Yes. And my medal was chocolate!",
                View(Place.Park, 1.3f, 0, 60, Friend("grandma", x, Pose.Stand, 1.35f, -450)),
                Page(Place.Park, Pic("podium", x, -260, 500), Friend("grandma", x, Pose.Stand, .95f, -164).Feels(Feeling.Yummy), Pic(BittenMedal, x, 0, 300), Pic("🎉", x - 480, 0, 300), Pic("🎉", x + 480, 0, 300))),
            ("The map was upside down. How did he feel?", "confused", "Yes. So he stood on his head!",
                View(Place.Forest, 1.3f, 0, 60, Friend("bear", x - 290, Pose.Stand, 1.35f, -420), UpsideDown()),
                View(Place.Forest, 1.3f, 0, 60, Friend("bear", x - 290, Pose.Cheer, 1.2f, 345).Turned(180).Meant(), UpsideDown())),
            ("Warm water, a rubber duck, no noise.", "calm", "Yes. Shh!",
                Page(Place.Bathroom, Bath("panda", Pose.Stand)).Bare(),
                Page(Place.Bathroom, [.. Bath("panda", Pose.Hush), .. SideBySide(3, 330).Select((at, i) => Pic("🫧", x + at, 60, 170).Moves(x + at, 330, i * .2f, 1.5f))]).Bare()),
            ("It was midnight, and he couldn't keep his eyes open.", "tired", "Yes. And the cat was tired, too!",
                View(Place.Bedroom, Mood.Night, 1.3f, 0, 60, Hidden("jun", "clock 12:00", 1.5f, -450)),
                Page(Place.Bedroom, Mood.Night, Friend("jun", x, Pose.SleepInBed, 1.3f), Pic("cat sleeps", x + 190, 130, 330))),
            ("His plate was empty, and so was he.", "hungry", "Yes. More noodles, please!",
                Page(Place.Kitchen, Friend("bear", x, Pose.Stand, 1.6f, -540), TableEdge(-170), Pic("🍽️", x, -240, 440)).Bare(),
                Page(Place.Kitchen, Friend("bear", x, Pose.Eat, 1.6f, -540, "🥢").Feels(Feeling.Yummy), TableEdge(-170), AsOne(new[] { -430f, 430 }.Select(at => Noodles(x + at, -170)))).Bare()),
            ("The film was three hours long. Nobody was in it!", "bored", "Yes. Only grass and rain.",
                Page(Place.Room, [
                    Box(0, 160, 2000, 1100, 0, "#4A1733", "#8E2F4C"), .. SideBySide(5, 520).Select(at => Box(x + at, -40, 470, 620, 70, "#E5484D", "#B8323A")),
                    Hidden("fox", "🍿", 1.6f, -600), .. SideBySide(7, 330).Select(at => Box(x + at, -470, 290, 230, 60, "#A53350", "#7A2340")),
                ]).Bare(),
                Page(Place.Room,
                [
                    Box(0, 0, 2000, 1100, 0, "#3B1730", "#23102A"), Photo(Page(Place.Meadow, Pic("🌧️", -200, 60, 620)), x, 130, 1240),
                    .. SideBySide(6, 330).Select(at => Box(at, -330, 290, 330, 60, "#A53350", "#7A2340")),
                    Friend("fox", x + 360, Pose.Mouth, 1.3f, -620).Feels(Feeling.Tired).Meant(),
                ]).Bare()),
            ("What was that under the bed? Oh, a sock.", "scared", "Yes, but only for a moment.",
                Page(Place.Bedroom, Mood.Night, HighBed(), Friend("mum", x - 420, Pose.Point, 1.2f)),
                View(Place.Bedroom, Mood.Night, 1.4f, 0, 60, Friend("mum", x, Pose.Hold, 1.3f, -460, Sock).Feels(Feeling.Laughs))),
            ("<by=dad>My little cat came home again.", "happy", "<by=dad>Yes! And now there are six cats.",
                View(Place.LivingRoom, 1.3f, 0, 60, Friend("dad", x - 260, Pose.Stand, 1.15f, -400), Friend("🐈", x + 700, Pose.Stand, 1.3f, -420).Moves(x + 280, -420, .1f, .8f)),
                // They sit wherever there is room.
                View(Place.LivingRoom, 1.3f, 0, 60, [Friend("dad", x - 330, Pose.Laugh, 1.1f), Friend("🐈", x + 280, Pose.Sit, 1.3f, -330),
                    .. new (float X, float Y)[] { (-330, 270), (-10, -350), (280, 120), (510, -350), (-640, -350) }.Select(at => Friend("🐈", x + at.X, Pose.Sit, .6f, at.Y).Floating().Meant())])),
        ];
        // What lies in each balloon.
        Sprite[] things = ["🍎", "🪑", "🥇", "🗺️", "rubber-duck", "clock 12:00", "🍜", "🎬", "🧦", "🐈"];
        // The list offered holds four answers for each story, in the order of asked, and 10 + i
        // has to be among the four of story i. The first four, 12, 10, 14 and 13, serve story 0
        // with its answer 10. One answer of the bank is left out each time: lonely for the nervous
        // story, bored for the tired one and tired for the bored one. Stories 0 to 4 use only 10
        // to 14 and the others only 15 to 19, since each bank holds just its own five.
        var part = new C8_L02_V8
        {
            commonAnswer = true,
            // Nobody could take one of them for another.
            offered = [12, 10, 14, 13, 14, 12, 13, 11, 12, 13, 11, 10, 13, 14, 11, 12, 10, 14, 12, 13, 16, 19, 18, 15, 16, 17, 18, 19, 16, 18, 17, 19, 15, 18, 17, 16, 17, 16, 18, 19],
            bigProblems = [.. asked.Select((a, i) => AskAndReply(a.Line, $"{10 + i}", a.Reply, "Hmm. Listen once more!"))],
        };
        // Each story becomes one question node, in the order of asked, with its Page put in
        // directly and its Then under Later with the name "right". The second bank, for stories 5
        // to 9, is under Later too, while the first is not. Names such as QuizPanel and
        // ButtonPanel1 are plain strings, so the compiler won't notice if one is changed. The
        // evening page with the five full balloons goes to WithCounter as its last argument.
        return WithCounter(On(Place.Park, Scene(part,
            Group("host", 0, 0, 0, 0, Friend("panda", -160, Pose.Point, 1.25f, -400).FacingRight(), Friend("snail", -660, Pose.PointUp, 1.3f, -400)),
            Later(new Node("QuizPanel") { With = { asked.Select(a => Later(new Node("question") { With = { a.Page, Later("right", a.Then) } }.Fill())) } }.Fill()),
            Bank("ButtonPanel", 0),
            Later(Bank("ButtonPanel1", 5)))), part,
            Page(Place.Park, Mood.Evening,
            [
                .. SideBySide(5, 380).Select((at, i) => Balloons.Full(Balloons.Colours[i], at, 250, 230).Bobs(0, 50, .2f, .8f)),
                Friend("bear", -620, Pose.Laugh, 1), Friend("panda", -210, Pose.Jump, 1), Friend("mouse", 200, Pose.Cheer, 1.1f), Friend("fox", 600, Pose.Laugh, 1),
            ])).Ends("panda", "What a day! And how are you?");

        // A face would tell how they were.
        static Node Hidden(string who, Sprite behind, float size, float y) => Friend(who, x, Pose.Ears, size, y).OnFace(Pic(behind, 0, 0, 0), .04f, 1.35f).Meant();

        // The chopsticks are in Bear's hand.
        static Node Noodles(float x, float y) => AsOne(
            Cut("M -150 0 L 150 0 C 150 86 86 132 50 136 L -50 136 C -86 132 -150 86 -150 0 Z", 14, "#F0406A", "#B82048"), Oval(0, 0, 302, 96, "#FF6F92"), Oval(0, -2, 270, 76, "#FFD76A"),
            Cord("#E39A2C", 8, new(-110, 4), new(-50, 22), new(10, 0), new(70, 20), new(112, 2)), Cord("#E39A2C", 8, new(-90, -14), new(-30, 2), new(30, -20), new(90, -8))).At(x, y);

        // The house stands on its roof.
        static Node UpsideDown() => Group("map", x + 265, -20, 0, 0, Pic("🗺️", 0, 0, 660), Pic("🏡", -120, 20, 290), Pic("🌲", 140, 20, 290)).Turned(180);

        // It's dark between its legs, and something is there.
        static Node HighBed() => AsOne(
        [
            Box(x + 270, -240, 780, 330, 10, "#1B1638"), Pic(Sock, x + 270, -290, 280).Turned(-80).Shining(),
            .. new[] { -400f, 400 }.Select(at => Box(x + 270 + at, -120, 50, 560, 20, "#C98E5C", "#A9704A")),
            Box(x + 270, -50, 800, 60, 12, "#C98E5C", "#A9704A"), Box(x + 270, 10, 760, 90, 36, Color.White, "#DDE6F4"), Box(x + 40, 90, 240, 110, 50, Color.White, "#E3EAF7"), Duvet(x + 400, 40, 520, 130, Color.Blue),
        ]);

        // Their backs are seen above the table.
        static IEnumerable<Node> Chairs() => SideBySide(5, seat).Select(at => Pic("🪑", x + at, -90, 460));

        // The pose decides the face: Stand, used while the story is told, gives Feeling.None so
        // that the picture keeps the answer to itself, and any other pose, here Hush, gives
        // Content. The tub comes after the friend in the list and so covers his lower part. The
        // other way round he would stand in front of it.
        static IEnumerable<Node> Bath(string who, Pose pose) => [Friend(who, x, pose, 1.1f, -190).Feels(pose == Pose.Stand ? Feeling.None : Feeling.Content).Wears(Clothes.Bathing).Floating(), Furniture("bath", x, -240, 1.5f)];

        // Numbers its five balloons and five answers from first, which may be 0 to 5; a higher one
        // would run past the end of things and asked. The balloons hang in two columns, each 145
        // below the last: 770, 240, then 540, 95, down to 770, -340. The column follows i and not
        // the number, so both banks look alike. The answers all start at one place, AnswersAt.
        // Five numbers in a row give five different remainders by 6, so no colour index comes
        // twice in a bank.
        Node Bank(string name, int first) => Group(name, 0, 0, 0, 0,
        [
            .. Enumerable.Range(0, 5).Select(i => Balloon(first + i, i % 2 == 0 ? 770 : 540, 240 - i * 145)),
            .. Enumerable.Range(0, 5).Select(i => Answer(first + i)),
        ]);

        // A bunch of them hangs beside what is told.
        Node Balloon(int number, float at, float y) => Group($"{number}", at, y, 230, 270, new Shape { Color = Color.Clear }, Balloons.Full(Balloons.Colours[number % 6], 0, 0, 250), Pic(things[number], 0, 8, 145)).Calls(part.OnButtonClick);

        // Round as the balloons, with the word below.
        Node Answer(int number) => Group($"{10 + number}", C8_L02_V8.AnswersAt, 0, CardWidth, CardHeight,
            new Shape { Color = Color.Clear }, Oval(0, 20, 266, 266, Balloons.Colours[number % 6]),
            Group("face", 0, 20, 242, 242, new Mask { Radius = 121 }, Pic(FaceOf(asked[number].Answer), 0, 0, 246)),
            Box(0, -114, 300, 74, 37, Color.White, "#E6EEFA"), Text(asked[number].Answer, 54, 0, -112, 280, weight: 800),
            RightMark(CardWidth - 40, CardHeight - 20), WrongSign(170)).Calls(part.OnButtonClick).Sized(.72f);
    }
}
