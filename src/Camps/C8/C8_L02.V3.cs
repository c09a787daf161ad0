/*
 * Tells Panda's day with the soup in nine pages, and then asks how he was in seven scenes where
 * something hides his face. V3 lays out the tale, the scenes before and after the answer, the word
 * cards and the clips, and hands them to a C8_L02_V3 part. From there StartQuiz shows the quiz,
 * Ask plays a question, and a right drop shows the word in the slot, whose ComesAlive changes the
 * scene. The part counts by place, so the lists made from tale and asked must keep their order.
 */
namespace Kestova.Camps;

// Panda cooks for nine friends who are ill. How was he at each door?
public sealed partial class C8_L02
{
    // Houses without gaps or names.
    static Node[] Front() => [Box(0, 40, 1960, 760, 0, "#F8DDB4", "#E9C08B"), Box(0, 450, 1960, 130, 0, "#E07A62", "#C45F4A")];

    // Everybody sleeps in the light of the sun.
    static Node Asleep() => AsOne([.. Front(),
        .. new[] { ("fox", 14), ("bear", -12), ("rabbit", 10) }.Select((who, i) => AsOne(Box(20 + i * 365, 10, 340, 500, 18, "#FFFFFF", "#E3E8F2"), Box(20 + i * 365, 10, 296, 456, 8, "#CBEBFF", "#FFE7B0"),
            Group("window", 20 + i * 365, 10, 296, 456, new Mask { Radius = 8 }, AsOne(Friend(who.Item1, 0, Pose.Stand, .9f, i == 2 ? -470 : -440).Feels(Feeling.Asleep).Meant()).Turned(who.Item2),
                Box(0, -170, 330, 130, 60, Color.White, "#D9E4F5")), Pic("💤", 110 + i * 365, 200, 120)))]);

    /// <summary>
    /// Three pictures take turns: 0, 1, 2, 0, 1 in the back row of V3 and 1, 2, 0, 1 in the front
    /// row, nine houses together. The number must not be negative.
    /// </summary>
    static Sprite Cottage(int number) => new[] { "scenery/cottage", "scenery/blue cottage", "scenery/pink cottage" }[number % 3];

    const string Pot = "scenery/open pot";

    /// <summary>
    /// Give it the x of whoever stands there, and put it after them in the scene, so that the
    /// stones lie over the feet.
    /// </summary>
    static Node Stones(float x) => AsOne(Pic("🪨", x - 122, Ground + 45, 180), Pic("🪨", x + 122, Ground + 45, 180));

    // A bed for as many as are ill.
    static IEnumerable<Node> Bunk(float y, params string[] who) =>
    [
        .. new[] { -900f, 360 }.Select(x => Box(x, y + 60, 44, 460, 16, "#C98E5C", "#A9704A")),
        .. who.Select((friend, i) => Friend(friend, -270 + (i - (who.Length - 1) * .5f) * (who.Length < 5 ? 310 : 245), Pose.Sneeze, friend == "mouse" ? 1.1f : .86f, y - 170).Floating().Meant()),
        Duvet(-270, y - 50, 1220, 170, y > 0 ? "#7FB8FF" : "#F59AB5"), Box(-270, y - 140, 1260, 50, 16, "#D9A06C", "#A9704A"),
    ];

    static Node Tired(float x, float size) => Friend("panda", x, Pose.Stand, size).Feels(Feeling.Tired);

    /// <summary>
    /// In asked, Hides, Size and At describe the thing on his face a second time, because the
    /// second scene draws it once more, free to fall. They have to fit what Seen shows. For Behind
    /// at size 1.2 the width is about 376 times its large: 1.43 gives 540, and 1.7 gives 640. The
    /// usual height is head; the seesaw and the armchair have their own, as he sits there with
    /// another size.
    /// </summary>
    public Node V3()
    {
        // The first one is there for who turns back.
        (string Line, string Feeling, Node Page)[] tale =
        [
            ("This is the story of one very big pot.", "",
                Page(Place.Kitchen, Friend("panda", 0, Pose.Cook, 1.3f))),
            ("Nine friends were ill, and Panda was the cook.", "busy",
                Page(Place.Bedroom,
                [
                    .. Bunk(60, "bear", "fox", "zarir", "rabbit", "jun"), .. Bunk(-390, "owl", "pip", "mouse", "mei"),
                    Friend("panda", 640, Pose.Hold, 1.35f, holds: Soup),
                ]).Bare()),
            ("In the morning Panda was calm. The soup was ready.", "calm",
                Page(Place.Kitchen, Pic("☀️", -90, 230, 140), Friend("panda", 330, Pose.Hold, 1.5f, -430, Soup).Feels(Feeling.Content))),
            ("Nine doors and no names! He was confused.", "confused",
                Page(Place.Hills,
                [
                    .. SideBySide(5, 290).Select((x, i) => Pic(Cottage(i), 225 + x, 170, 330)),
                    .. SideBySide(4, 340).Select((x, i) => Pic(Cottage(i + 1), 290 + x, -140, 420).Floating()),
                    Friend("panda", -690, Pose.Think, 1.05f, -380).Feels(Feeling.Surprised).Looks(8).Looks(8, -6, 1.2f).Looks(8, 6, 2.2f),
                ])),
            ("There was a big dog behind door three. Panda was nervous.", "nervous",
                Page(Place.Street, AsOne(Front()), Stretched("scenery/open door", 330, 0, 1080, 880), Panel("sign", 0, 440, 130, 120, Color.White, Text("3", 110, 0, 0, 120, 115, weight: 800)),
                    Group("doorway", 350, -10, 580, 770, new Mask(), Friend("🐕", 0, Pose.Laugh, 2.2f, -560).Meant()).Comes(.6f), Friend("panda", -560, Pose.Hold, .9f, holds: Soup).Feels(Feeling.Scared).Trembles())),
            ("Everybody was asleep at lunchtime. Panda was lonely.", "lonely",
                Page(Place.Street, Asleep(), Clock(12, 0, -330, 250, 260), Friend("panda", -670, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Sad), Pic(Soup, -320, -270, 280))),
            ("At four o'clock the last pot was empty. He was proud!", "proud",
                Page(Place.Street,
                    Friend("panda", -20, Pose.Cheer, 1.15f).Feels(Feeling.Proud),
                    // It lies there, with a last drop.
                    AsOne(Oval(190, -112, 130, 34, "#FF9A2E"), Box(0, 112, 70, 44, 18, "#B02F44"), Box(-10, 0, 250, 220, 50, "#F0647A", "#C93A52"), Oval(112, 0, 96, 240, "#F58396", "#C93A52"), Oval(116, 0, 66, 200, "#5A2430")).At(-420, -270),
                    Friend("rabbit", 420, Pose.Clap),
                    Friend("fox", 730, Pose.Clap),
                    Clock(4, 0, -580, 120, 280))),
            ("His feet were as heavy as stones. He was tired.", "tired",
                View(Place.Street, Mood.Evening, 1.3f, 200, 60, Tired(-200, 1.3f).Trembles(), Stones(-200), Friend("snail", 160, Pose.Run, 1.2f).Walks(600, .2f))),
            ("Last night his friends had a cake for him. He was happy!", "happy",
                Page(Place.Bedroom, Mood.Night, [Glow(0, 60, 1900), .. Friends(-60), Friend("panda", -60, Pose.Hold, 1.3f, -420, "🎂").Feels(Feeling.Laughs).Shining()])),
        ];
        // One doesn't see his face until one has found how he was: something hides it. All the rest tells it.
        const float size = 1.2f, head = 166;
        (string Said, string Word, string[] Others, Sprite Hides, float Size, Vector2 At, Node Seen, Node Then)[] asked =
        [
            ("The dog was big, and it was loud.", "nervous", ["proud", "calm"], Pot, 540, new(-520, head),
                Page(Place.Street, Friend("🐕", 190, Pose.Laugh, 1.75f, -400), Says("Woof!", 370, 430, 380).Loud(), Behind(Pot, 1.43f, -520)),
                Page(Place.Street, Friend("🐕", 190, Pose.Eat, 1.5f, holds: Soup), Friend("panda", -520, Pose.Mouth, size).Feels(Feeling.Scared).Trembles())),
            ("Where was the hole for his head?", "confused", ["happy", "proud"], "jumper", 640, new(-190, head),
                Page(Place.Bedroom, Behind("jumper", 1.7f, -190, Pose.Cheer)),
                Page(Place.Bedroom, [Friend("panda", -190, Pose.Shrug, size).Feels(Feeling.Surprised), Pic("jumper", -190, -230, 420).Floating(), .. Questions()])),
            ("Nobody sat on the other side.", "lonely", ["proud", "happy"], "☂️", 560, new(-397, 110),
                Page(Place.Playground, Mood.Evening, Pic("seesaw", -130, -130, 860).Turned(8), Friend("panda", -397, Pose.Sit, .85f, -156).OnFace(Pic("☂️", 0, 0, 0), .4f, 2.1f).Meant()),
                Page(Place.Playground, Mood.Evening, Pic("seesaw", -130, -130, 860).Turned(8), Friend("panda", -397, Pose.Sit, .85f, -156).Feels(Feeling.Sad).Meant(), Friend("mouse", 1100, Pose.Run, 1.15f).Walks(560, .6f))),
            ("\"I'm the best cook in town!\"", "proud", ["lonely", "nervous"], "🏆", 790, new(230, 23),
                Page(Place.Room, [.. Seats(5, 330), Seated("bear", -690, Feeling.Happy, Pose.Clap, .95f), Seated("fox", -330, Feeling.Happy, Pose.Clap, .95f), Behind("🏆", 2.1f, 230, below: .42f)]).Bare(),
                Page(Place.Room, [.. Seats(5, 330), Seated("bear", -690, Feeling.Happy, Pose.Cheer, .95f), Seated("fox", -330, Feeling.Happy, Pose.Cheer, .95f), Friend("panda", 230, Pose.Stand, size, wears: "cook's cap").Feels(Feeling.Proud), Pic("🏅", 230, -80, 260)]).Bare()),
            ("His legs were like stones.", "tired", ["confused", "proud"], "pillow", 560, new(-430, head),
                Page(Place.Street, Mood.Evening, Behind("pillow", 1.5f, -430), Stones(-430), Friend("snail", 180, Pose.Stand, 1.5f)),
                Page(Place.Street, Mood.Evening, Friend("panda", -330, Pose.SleepInBed, 1.2f), Friend("snail", 330, Pose.Push, 1.2f).Feels(Feeling.Effort))),
            ("No hurry, no noise, hot tea.", "calm", ["nervous", "lonely"], "📰", 400, new(150, 115),
                Garden(Friend("panda", 150, Pose.Sit, 1.02f, -326).Feels(Feeling.Content).OnFace(Pic("📰", 0, 0, 0), .04f, 1.15f).Meant(),
                    Oval(-14, 60, 56, 74, "#3A3848"), Oval(314, 60, 56, 74, "#3A3848"), Table(-370, Ground, 240, 190), Pic("🪴", -370, -75, 200)),
                Garden(Friend("panda", 150, Pose.Sit, 1.02f, -326, "tea").Feels(Feeling.Content).Meant(), Table(-370, Ground, 240, 190), Pic("📰", -370, -90, 170))),
            ("A cake, balloons and all his friends!", "happy", ["lonely", "tired"], "🎂", 640, new(-190, head),
                Page(Place.LivingRoom, Mood.Night, [Glow(-190, 60, 1900), .. Friends(-190), Behind("🎂", 1.7f, -190)]),
                Page(Place.LivingRoom, [.. Friends(-190), Friend("panda", -190, Pose.Eat, size, holds: "🍰").Feels(Feeling.Laughs)])),
        ];
        // Covers the face with the thing, large times its usual width and moved down by below. The
        // cup hangs lower, with .42 instead of .04: .38 * 376 is about 143, and so its At in asked
        // is 23 and not 166. Change one, and the thing jumps when the scenes change.
        static Node Behind(Sprite thing, float large, float x, Pose pose = Pose.Ears, float size = size, float y = Ground, float below = .04f) => Friend("panda", x, pose, size, y).OnFace(Pic(thing, 0, 0, 0), below, large).Meant();
        // Both marks are 430 away from the Panda at -190, so they have to move if he does.
        static IEnumerable<Node> Questions() => new[] { -620f, 240 }.Select(x => Pic("❓", x, 190, 260).Wobbles(14, .2f));
        // The four offsets leave the middle free, from -360 to 370 around x, for Panda, who comes
        // after them in the page and so stands in front. Each friend takes the balloon colour of
        // the same place, so Balloons.Colours needs at least four.
        static IEnumerable<Node> Friends(float x) => new[] { ("fox", -610), ("owl", -360), ("rabbit", 370), ("zarir", 610) }.SelectMany((who, i) => new[] { Balloons.Full(Balloons.Colours[i], x + who.Item2, 330, 190), Friend(who.Item1, x + who.Item2, Pose.Cheer, .8f).Feels(Feeling.Happy) });
        // Everybody has time.
        static Node Garden(params IEnumerable<Node> there) => View(Place.Garden, Mood.Evening, 1.3f, 0, 60, [Friend("🐈", -690, Pose.Sleep, 1, -380), Pic("armchair", 150, -130, 800), .. there]);

        // Cards and answers both get their number here, which is what makes a card the right one:
        // "nervous" is 4 on its card and 4 in correctAnswerList. A word outside the tale gets 9,
        // which no page has.
        int NumberOf(string feeling) => Array.FindIndex(tale, t => t.Feeling == feeling) is >= 0 and var at ? at : tale.Length;

        // The empty line after the nine of the tale makes ten, and Lacks complains about more. The
        // clip list reaches just to WrongClip, its last entry. With seven questions, entries 10 to
        // 16 are filled, and up to nine would fit before RightClip.
        var part = new C8_L02_V3
        {
            contentList = [.. tale.Select(t => t.Line), ""],
            clipList = new Clip?[C8_L02_V3.WrongClip + 1],
            correctAnswerList = [.. asked.Select(a => NumberOf(a.Word))],
        };
        for (var i = 0; i < tale.Length; i++) part.clipList[i] = Spoken(tale[i].Line);
        // Stops before the missing word, so that the clip doesn't tell the answer. The same
        // sentence stands on the paper.
        for (var i = 0; i < asked.Length; i++) part.clipList[C8_L02_V3.FirstQuestion + i] = Spoken($"{asked[i].Said} Panda was …");
        part.clipList[C8_L02_V3.RightClip] = Spoken("Yes, that's how he felt.");
        part.clipList[C8_L02_V3.WrongClip] = Spoken("No, he wasn't. Listen once more!");
        // The hiding thing goes in last, so it lies over his face just where Seen had it, and then
        // falls straight down to -1000: x stays the same and only y changes.
        Node[] then = [.. asked.Select(a => Later(a.Then.With(Pic(a.Hides, a.At.X, a.At.Y, a.Size).Floating().Moves(a.At.X, -1000, .1f, .8f))))];
        // The order by spelling moves the right word about: it is second in calm, nervous, proud
        // and first in happy, lonely, tired. The cards stand at 245, -65 and -375. Card gives the
        // look, and DraggableItem the number that is compared with the answer.
        Node[][] words = [.. asked.Select(a => a.Others.Append(a.Word).Order(StringComparer.Ordinal).Select((word, i) =>
            Home(Group(word, 0, 0, CardWidth, CardHeight, [.. Card(word), new DraggableItem { itemIdx = NumberOf(word) }]), 768, 245 - i * 310)).ToArray())];
        // Needs both arrays complete. They have one entry for each question, so Zip leaves none
        // out.
        foreach (var (page, homes) in then.Zip(words))
            foreach (var home in homes) page.Add(new Instead { of = home });
        // The slot lies over the hidden face, and "right" in it holds the word and the change of
        // scene. The word is written on the paper all the same: 30 - a.At.X and -486 - a.At.Y undo
        // the slot's place. For the first question that is 550 and -652 from a slot at -520, 166,
        // so it lands at 30, -486, just above the line, which is at 30, -518.
        part.quizItemsList = [.. asked.Select((a, q) => Later(Group($"question {q + 1}", 0, 0, World.Width, World.Height,
        [
            a.Seen,
            then[q],
            Panel("paper", -90, -456, 1280, 150, "#FFFDF5", Text(a.Said, 50, 0, 34, 1240), Text("Panda was", 62, -220, -32, 360, weight: 800), Box(120, -62, 310, 7, 3, Color.Ink)),
            // One doesn't see his face, and then one reads how he was.
            Group("slot", a.At.X, a.At.Y, 420, 420,
                new Shape { Color = Color.Clear },
                new InventorySlot(),
                Later("right", AsOne(new ComesAlive { Waits = a.Seen, Does = then[q] }, Text(a.Word, 62, 30 - a.At.X, -486 - a.At.Y, 440, color: Color.Green.Darker(.3f), weight: 800)))),
            .. words[q],
        ])))];
        // The pages follow the lines one to one, since StartQuiz hides the last page told by its
        // number. All but the first wait for their turn.
        part.introPanel = new Node("tale") { With = { tale.Select((t, i) => i == 0 ? t.Page : Later(t.Page)) } }.Fill();
        // Waits until StartQuiz shows it; Ask then leaves one question visible.
        part.quizPanel = Later(new Node("quiz") { With = { part.quizItemsList } }.Fill());
        var scene = Scene(part, part.introPanel, part.quizPanel);
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return On(Place.Street, scene);
    }
}
