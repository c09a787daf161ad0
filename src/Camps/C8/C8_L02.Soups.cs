/*
 * Tells how Panda carries soup to nine ill friends, and then asks how he was at seven moments. V3
 * builds the pages of the tale, two scenes for each question (first his face is covered, then one
 * sees it), three word cards, and the C8_L02_V3 part that runs them. That part finds clips,
 * answers and questions by their place, so the lists made from one array must keep its order. A
 * right drop shows the slot's child "right", and the ComesAlive in it leads from the first scene
 * to the second. PaintFaces supplies the pictures on the cards.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Panda cooks for nine friends who are ill. How was he at each door?
public sealed partial class C8_L02
{
    // Houses without gaps or names.
    static Node[] Front() => [Box(0, 40, 1960, 760, 0, "#F8DDB4", "#E9C08B"), Box(0, 450, 1960, 130, 0, "#E07A62", "#C45F4A")];

    // Everybody sleeps behind a dark window.
    static Node Asleep() => AsOne([.. Front(),
        .. new[] { -60f, 400 }.Select(x => AsOne(Box(x, 30, 430, 490, 18, "#FFFFFF", "#E3E8F2"), Box(x, 30, 380, 440, 8, "#33406E", "#222B50"),
            Group("window", x, 30, 380, 440, new Mask { Radius = 8 }, AsOne(Friend(x < 0 ? "fox" : "bear", 0, Pose.Stand, 1, -470).Feels(Feeling.Asleep).Floating().Meant()).Turned(x < 0 ? 14 : -14),
                Box(0, -160, 420, 130, 60, Color.White, "#D9E4F5")), Pic("💤", x + 130, 190, 130).Floating()))]);

    /// <summary>
    /// The remainder lets the numbers run on past three, but a negative one would fall outside the
    /// array. The back row in V3 takes 0 to 4 and the front row 1 to 4, so the two rows start with
    /// different cottages.
    /// </summary>
    static Sprite Cottage(int number) => new[] { "scenery/cottage", "scenery/blue cottage", "scenery/pink cottage" }[number % 3];

    /// <summary>
    /// PaintFaces stores a picture under this name and the cards in V3 ask for it, so both must go
    /// through here.
    /// </summary>
    static string FaceOf(string feeling) => $"panda's {feeling} face";

    static void PaintFaces()
    {
        // The last arms are shared: "tired", "happy", "bored", "hungry" and "scared" get their
        // picture from FeelingOf and With, and "scared" takes the last paper colour, too. The
        // new[] in the shared arm gives the switch a type that can be spread, since the bracketed
        // lists have none of their own.
        foreach (var word in new[] { "nervous", "confused", "lonely", "proud", "tired", "calm", "happy", "bored", "hungry", "scared" })
            Sprite.Paint(FaceOf(word), () =>
            [
                Group("paper", 0, 0, 590, 590, new Shape { Radius = 110, Color = word switch { "nervous" => "#CDB8FF", "confused" => "#FFE27A", "lonely" => "#8FA9D6", "proud" => "#FFB84D", "tired" => "#6F7BB8", "calm" => "#B9EBC6", "happy" => "#FFB3CF", "bored" => "#CDD2DA", "hungry" => "#FF9D73", _ => "#8FDDE6" } }),
                .. word switch
                {
                    // Both may close their eyes: one has won, and the other has time.
                    "proud" => [Friend("panda", 0, Pose.Cheer, 1.1f, -400).Feels(Feeling.Happy), Pic("🥇", 0, -130, 300)],
                    "calm" => [Friend("panda", 0, Pose.Hold, 1.3f, -500, "tea").Feels(Feeling.Content)],
                    "confused" => [Friend("panda", -40, Pose.Shrug, 1.2f, -470).Feels(Feeling.Surprised), Pic("❓", 195, 170, 210)],
                    "nervous" => [Friend("panda", 0, Pose.Mouth, 1.45f, -600).Feels(Feeling.Scared), Pic("💦", 210, 190, 170)],
                    "lonely" => [Friend("panda", 0, Pose.SitOnTheGround, 1.3f, -330).Feels(Feeling.Sad)],
                    _ => new[] { Friend("panda", -20, Pose.Stand, 1.75f, -770).Feels(FeelingOf(word)), With(word) },
                },
            ]);
        // Only the five words of the shared arm come here, so the ghost belongs to "scared".
        static Node With(string word) => Pic(word switch { "tired" => "💤", "happy" => "🎈", "bored" => "📺", "hungry" => "🍜", _ => "👻" }, 190, -185, 230);
    }

    const string Pot = "scenery/open pot";

    /// <summary>
    /// Four words are matched by hand to a Feeling of another name. Any other must be the name of a
    /// member, in small or capital letters, or Enum.Parse throws.
    /// </summary>
    static Feeling FeelingOf(string word) => word switch
    {
        "nervous" => Feeling.Scared,
        "confused" => Feeling.Surprised,
        "lonely" => Feeling.Sad,
        "calm" => Feeling.Content,
        _ => Enum.Parse<Feeling>(word, ignoreCase: true),
    };

    /// <summary>
    /// The x is that of whoever stands on them: for -200 the stones lie at -322 and -78. They come
    /// after the friend in a scene, so that they cover the feet.
    /// </summary>
    static Node Stones(float x) => AsOne(Pic("🪨", x - 122, Ground + 30, 200).Floating(), Pic("🪨", x + 122, Ground + 30, 200).Floating());

    // A bed for as many as are ill.
    static IEnumerable<Node> Bunk(float y, params string[] who) =>
    [
        .. new[] { -900f, 360 }.Select(x => Box(x, y + 60, 44, 460, 16, "#C98E5C", "#A9704A")),
        .. who.Select((friend, i) => Friend(friend, -270 + (i - (who.Length - 1) * .5f) * 245, Pose.Sneeze, .86f, y - 170).Floating().Meant()),
        Duvet(-270, y - 50, 1220, 170, y > 0 ? "#7FB8FF" : "#F59AB5"), Box(-270, y - 140, 1260, 50, 16, "#D9A06C", "#A9704A"),
    ];

    static Node Tired(float x, float size) => Friend("panda", x, Pose.Stand, size).Feels(Feeling.Tired);

    /// <summary>
    /// The feeling in each entry is its key, and its place in the tale is the number that cards and
    /// answers share. The nine entries and the empty line after them make ten, the most that
    /// C8_L02_V3.Lacks lets pass. In asked, Seen is given a Panda with the pot on his face; the
    /// tired and the calm scene ignore him and draw their own.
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
                Page(Place.Kitchen, Pic("☀️", -90, 230, 140), Friend("panda", 380, Pose.Hold, 1.3f, holds: Soup).Feels(Feeling.Content))),
            ("Nine doors and no names! He was confused.", "confused",
                Page(Place.Hills,
                [
                    .. SideBySide(5, 290).Select((x, i) => Pic(Cottage(i), 225 + x, 170, 330).Floating()),
                    .. SideBySide(4, 340).Select((x, i) => Pic(Cottage(i + 1), 290 + x, -140, 420).Floating()),
                    Friend("panda", -690, Pose.Think, 1.05f, -380).Feels(Feeling.Surprised).Looks(8).Looks(8, -6, 1.2f).Looks(8, 6, 2.2f),
                ])),
            ("There was a big dog behind door three. Panda was nervous.", "nervous",
                Page(Place.Street, AsOne(Front()), Stretched("scenery/open door", 330, 0, 1080, 880), Panel("sign", 0, 440, 130, 120, Color.White, Text("3", 110, 0, 0, 120, 115, weight: 800)),
                    Group("doorway", 350, -10, 580, 770, new Mask(), Friend("🐕", 0, Pose.Shout, 1.75f, -560).Feels(Feeling.Angry).Meant()).Comes(.6f), Friend("panda", -500, Pose.Hold, .95f, holds: Soup).Feels(Feeling.Scared).Trembles())),
            ("Everybody was asleep at lunchtime. Panda was lonely.", "lonely",
                Page(Place.Street, Asleep(), Friend("panda", -560, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Sad), Pic(Soup, -210, -270, 280))),
            ("At four o'clock the last pot was empty. He was proud!", "proud",
                Page(Place.Street,
                    Friend("panda", -20, Pose.Cheer, 1.15f).Feels(Feeling.Proud),
                    // It lies there, with a last drop.
                    AsOne(Oval(190, -112, 130, 34, "#FF9A2E"), Box(0, 112, 70, 44, 18, "#B02F44"), Box(-10, 0, 250, 220, 50, "#F0647A", "#C93A52"), Oval(112, 0, 96, 240, "#F58396", "#C93A52"), Oval(116, 0, 66, 200, "#5A2430")).At(-420, -270),
                    Friend("rabbit", 420, Pose.Clap),
                    Friend("fox", 730, Pose.Clap),
                    Clock(4, 0, -580, 120, 280))),
            ("His feet were as heavy as stones. He was tired.", "tired",
                View(new(Place.Street, Mood.Evening), 1.3f, 200, 60, Tired(-200, 1.3f).Trembles(), Stones(-200), Friend("snail", 160, Pose.Run, 1.2f).Walks(600, .2f))),
            ("His bed was warm last night. He was happy.", "happy",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("panda", 60, Pose.SleepInBed, 1.25f), Pic("🧸", -480, -210, 280))),
        ];
        // The pot hides how he feels, until he puts it down.
        const float near = 1.4f, below = -510, headAt = 115;
        (string Said, string Word, string[] Others, float X, Func<Node, Node> Seen, Node Then)[] asked =
        [
            ("The dog was big, and it was loud.", "nervous", ["proud", "calm"], -460,
                panda => View(new(Place.Street), 1.3f, 0, 60, Friend("🐕", 270, Pose.Shout, 1.7f, -470).Feels(Feeling.Angry), panda),
                View(new(Place.Street), 1.3f, 0, 60, Friend("🐕", 270, Pose.Eat, 1.5f, -430, Soup), Turns(-460, Feeling.Scared).Trembles())),
            ("Is this Owl's door or Fox's door?", "confused", ["happy", "proud"], 320,
                panda => Page(Place.Street, [.. Front(), Door(-790), Door(-440), Door(-90), .. new[] { -790f, -440, -90 }.Select(x => Pic("❓", x, 290, 150).Wobbles(14, .2f)), panda]),
                Page(Place.Street, [.. Front(), Door(-790), Door(-440), Door(-90), Friend("owl", -90, Pose.Wave, 1), Friend("fox", -790, Pose.Wave, 1), Turns(320, Feeling.Surprised, Soup)])),
            ("All the windows were dark. Nobody talked.", "lonely", ["proud", "happy"], -520,
                panda => Page(Place.Street, Asleep(), panda),
                Page(Place.Street, Asleep(), Box(400, 30, 380, 440, 8, "#FFE58A", "#FFC95A"), Friend("mouse", 400, Pose.Wave, .95f, -190).Floating().Comes(1.4f), Turns(-520, Feeling.Sad, Soup))),
            ("\"I was the best cook in town!\"", "proud", ["lonely", "nervous"], 270,
                panda => Page(Place.Room, [.. Seats(5, 330), Seated("rabbit", -660, Feeling.Happy, Pose.Clap, .95f), Seated("mouse", -330, Feeling.Happy, Pose.Clap, 1), panda]).Bare(),
                Page(Place.Room, [.. Seats(5, 330), Seated("rabbit", -660, Feeling.Happy, Pose.Cheer, .95f), Seated("mouse", -330, Feeling.Happy, Pose.Cheer, 1), Turns(270, Feeling.Proud), Pic("🏅", 270, -165, 260).Comes(.2f)]).Bare()),
            ("His legs were like stones.", "tired", ["confused", "proud"], -300,
                _ => View(new(Place.Street, Mood.Evening), 1.3f, 200, 60, Steamed("tired", -300, 1.2f, Ground), Stones(-300), Friend("snail", 260, Pose.Stand, 1.4f)),
                View(new(Place.Street, Mood.Evening), 1.3f, 200, 60, Friend("panda", -300, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Tired), Friend("snail", 220, Pose.Push, 1.3f).Feels(Feeling.Effort))),
            ("No hurry, no noise, good soup.", "calm", ["nervous", "lonely"], 150,
                _ => Garden(Friend("panda", 150, Pose.Sit, 1.02f, -326).Feels(Feeling.Content).OnFace(Pic("📰", 0, 0, 0), .04f, 1.15f).Meant(),
                    Oval(-14, 60, 56, 74, "#3A3848"), Oval(314, 60, 56, 74, "#3A3848"), Table(-370, Ground, 240, 190), Pic("tea", -370, -85, 180).Floating()),
                Garden(Friend("panda", 150, Pose.Sit, 1.02f, -326, "tea").Feels(Feeling.Content).Meant(), Table(-370, Ground, 240, 190), Pic("📰", -370, -90, 170).Floating())),
            ("A pillow, a blanket, a bear to hug.", "happy", ["bored", "confused"], -480,
                panda => AtNight(Pic("🛏️", 230, -60, 760), Pic("🧸", 60, 60, 300).Floating(), panda),
                AtNight(Friend("panda", 0, Pose.SleepInBed, 1.15f), Pic("🧸", -620, -190, 340))),
        ];
        // The pot stands on the grass, and everybody has time.
        static Node Garden(params IEnumerable<Node> there) => View(new(Place.Garden, Mood.Evening), 1.3f, 0, 60, [Friend("🐈", -690, Pose.Sleep, 1, -380), Pic("armchair", 150, -130, 800), .. there, Pic(Pot, 500, -400, 230).Floating()]);
        // Takes the same near and below as the Panda behind the pot, so that he doesn't jump when
        // the second scene replaces the first.
        static Node Turns(float x, Feeling feeling, Sprite? holds = null) => Friend("panda", x, holds is null ? Pose.Stand : Pose.Hold, near, below, holds).Feels(feeling).Meant();

        // A word that the tale doesn't have gets 9, one past its last place. "bored" is such a
        // word: one can drag its card, but no answer is 9. A word that is asked for must therefore
        // be in the tale.
        int NumberOf(string feeling) => Array.FindIndex(tale, t => t.Feeling == feeling) is >= 0 and var at ? at : tale.Length;

        // Of the 21 clips, 0 to 8 are for the tale, 10 to 16 for the seven questions, and 19 and
        // 20 for right and wrong drops; the others stay null. The answers come out as 4, 3, 5, 6,
        // 7, 2, 8, as "nervous" is entry 4 of the tale and "confused" entry 3.
        var part = new C8_L02_V3
        {
            contentList = [.. tale.Select(t => t.Line), ""],
            clipList = new Clip?[C8_L02_V3.WrongClip + 1],
            correctAnswerList = [.. asked.Select(a => NumberOf(a.Word))],
        };
        for (var i = 0; i < tale.Length; i++) part.clipList[i] = Spoken(tale[i].Line);
        // Ask plays entry 10 + quizNum, so these follow the order of asked. The sentence stops
        // where the word is missing.
        for (var i = 0; i < asked.Length; i++) part.clipList[C8_L02_V3.FirstQuestion + i] = Spoken($"{asked[i].Said} He was …");
        part.clipList[C8_L02_V3.RightClip] = Spoken("Yes, that's how he was.");
        part.clipList[C8_L02_V3.WrongClip] = Spoken("No, he wasn't. Listen once more!");
        // The pot, or the newspaper in the calm scene, is added last and so lies over his face, at
        // a.X and headAt. Then it sinks to -1000, out of the picture, and one sees how he feels.
        // Later hides the scene until the right word is in.
        Node[] then = [.. asked.Select(a => Later(a.Then.With(Pic(a.Word == "calm" ? "📰" : Pot, a.X, headAt, a.Word == "calm" ? 350 : 560).Floating().Moves(a.X, -1000, .1f, .8f))))];
        // Built once and kept, because the question shows this node and ComesAlive waits on the
        // same one. Calling Seen again would make another.
        Node[] seen = [.. asked.Select(a => a.Seen(Steamed(a.Word, a.X, near, below)))];
        // Sorted by spelling, the right word has no fixed place: it is in the middle of calm,
        // nervous, proud, but on top of confused, happy, proud. The cards stand at 330, 18 and
        // -294, which leaves 22 between them at a height of 290.
        Node[][] words = [.. asked.Select(a => a.Others.Append(a.Word).Order(StringComparer.Ordinal).Select((word, i) => Home(Group(word, 0, 0, 300, 290,
            new Shape { Color = Color.White, Radius = 44, Shadow = 8 },
            new DraggableItem { itemIdx = NumberOf(word) },
            Pic(FaceOf(word), 0, 32, 222),
            Text(word, 54, 0, -112, 280, weight: 800)), 780, 330 - i * 312)).ToArray())];
        // Zip pairs by place, so each second scene meets the three cards of its own question.
        foreach (var (page, homes) in then.Zip(words))
            foreach (var home in homes) page.Add(new Instead { of = home });
        // What comes later lies in front: scenes, paper, slot, cards. Lacks and DragRightItem look
        // for the names "slot" and "right". The word is a child of the slot, so the slot's place
        // is taken off again: for a.X -460 it stands at 190 + 460 = 650 and 440 - 115 = 325 from
        // the slot, which is 190, 440 on the paper, as in every question.
        part.quizItemsList = [.. asked.Select((a, q) => Later(Group($"question {q + 1}", 0, 0, World.Width, World.Height,
        [
            seen[q],
            then[q],
            Panel("paper", 40, 440, 860, 124, "#FFFDF5", Text("He was", 64, -230, 0, 300, weight: 800)),
            // One doesn't see his face, and then one reads how he was.
            Group("slot", a.X, headAt, 420, 420,
                new Shape { Color = Color.Clear },
                new InventorySlot(),
                Later("right", AsOne(new ComesAlive { Waits = seen[q], Does = then[q] }, Text(a.Word, 64, 190 - a.X, 440 - headAt, 440, color: Color.Green.Darker(.3f), weight: 800)))),
            .. words[q],
        ])))];
        // One page for each line and in the same order, as StartQuiz hides the page at sectionNo -
        // 1. Only the first is visible from the start.
        part.introPanel = new Node("tale") { With = { tale.Select((t, i) => i == 0 ? t.Page : Later(t.Page)) } }.Fill();
        part.quizPanel = Later(new Node("quiz") { With = { part.quizItemsList } }.Fill());
        var scene = Scene(part, part.introPanel, part.quizPanel);
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return On(Place.Street, scene);

        // He looks into his pot: one doesn't see his face.
        static Node Steamed(string feels, float x, float size, float feet) => Friend("panda", x, Pose.Ears, size, feet).Feels(FeelingOf(feels)).OnFace(Pic(Pot, 0, 0, 0), .04f, 1.4f).Meant();

        // The doors stand 350 apart and are 380 wide, so that no gap is left between them.
        static Node Door(float x) => Scenic.Stretched("scenery/door", x, -80, 380, 560);
    }
}
