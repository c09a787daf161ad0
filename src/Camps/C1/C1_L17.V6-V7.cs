/*
 * Sets up a hunt for friends behind bushes and a set of picture questions about a missing word. V6
 * builds the hiding places once with Hidden, and HidesAnew then moves and scales those that belong
 * to the question at hand, by the index rows that V6 lists in hunts. Reason and Gift dress a
 * hiding place by feeling, and may add nothing. V7 stands apart from this: it lays out pages whose
 * answers are boards made by Reads.
 */
namespace Kestova.Camps;

// Friends hide, a few at a time and each time somewhere else, and words call others to a meadow.
public sealed partial class C1_L17
{
    public Node V6()
    {
        // Problems and hunts run in step, eight each: question 3 asks who is sad, and row 3 is 13,
        // 9, 4, 1, where 9 is mei, who cries. The numbers are positions in friends, so a friend
        // inserted anywhere but at the end would make rows point at somebody else.
        var part = new C1_L17_V6
        {
            isTutorial = true,
            problems =
            [
                Ask("Who is singing? It's Pip!"),
                Ask("Who is happy? Find one of them."),
                Ask("Who is hungry? Find one of them."),
                Ask("Who is sad?"),
                Ask("Who is angry?"),
                Ask("Who is tired?"),
                Ask("Who is scared?"),
                Ask("Find the twins! They look the same."),
            ],
        };
        const string bush = "scenery/bush", roses = "scenery/roses";
        (string Who, Pose Does, Feeling Feels, Sprite Behind)[] friends =
        [
            ("pip", Pose.Cheer, Feeling.Sings, bush),
            ("fox", Pose.Cheer, Feeling.Happy, roses),
            ("🐱", Pose.Cheer, Feeling.Happy, roses),
            ("jun", Pose.Cheer, Feeling.Happy, bush),
            ("🐵", Pose.Stand, Feeling.Hungry, roses),
            ("mouse", Pose.Stand, Feeling.Hungry, "🍄"),
            ("rabbit", Pose.Stand, Feeling.Hungry, roses),
            ("bear", Pose.Stand, Feeling.Hungry, bush),
            ("grandpa", Pose.Stand, Feeling.Hungry, bush),
            ("mei", Pose.Stand, Feeling.Cries, bush),
            ("zarir", Pose.Stand, Feeling.Angry, roses),
            ("owl", Pose.Stand, Feeling.Asleep, "🪵"),
            ("panda", Pose.Head, Feeling.Scared, roses),
            ("🐸", Pose.Stand, Feeling.None, "🍄"),
            ("🐸", Pose.Stand, Feeling.None, bush),
            // These two don't look the same.
            ("🐦", Pose.Stand, Feeling.None, roses),
            ("red bird", Pose.Stand, Feeling.None, bush),
        ];
        // ClickItem receives the position in friends, not the place on the screen.
        part.itemsList = [.. friends.Select((f, i) => Hidden(f.Who, f.Does, f.Feels, f.Behind).Calls(part.ClickItem, i))];
        // Hidden leaves the group's name empty, so each gets its own here.
        foreach (var (i, item) in part.itemsList.Index())
        {
            item.Name = $"friend {i}";
            item.Lit(false);
        }
        // Who is there with each question, from left to right.
        (Backdrop Where, int[] There)[] hunts =
        [
            (new(Place.Hills), [10, 0, 3, 9]),
            (new(Place.Playground), [4, 1, 10, 2, 9, 3]),
            (new(Place.Garden, Mood.Evening), [6, 3, 7, 4, 12, 5, 8]),
            (new(Place.River, Mood.Rain), [13, 9, 4, 1]),
            (new(Place.Farm), [10, 6, 2, 9]),
            (new(Place.Forest, Mood.Evening), [3, 5, 10, 11]),
            (new(Place.Forest, Mood.Night), [7, 11, 12, 1]),
            (new(Place.Meadow, Mood.Evening), [15, 9, 13, 16, 10, 14]),
        ];
        // HidesAnew gets the very nodes that are shown, so itemsList must be filled before this.
        // The backdrop's shift cycles through -200, 0 and 200, which puts the forests of questions
        // 5 and 6 at 200 and -200. The limit of four for the height is the same one that HidesAnew
        // uses for a crowd.
        return Scene(part,
            [
                new HidesAnew { Friends = part.itemsList, There = [.. hunts.Select(h => h.There)] },
                WithEachQuestion(hunts.Select((h, i) => Landscape(h.Where, 1.4f, i % 3 * 200 - 200, h.There.Length > 4 ? 190 : 60))),
                .. part.itemsList,
                part.wrongSign1 = WrongSign(170),
                part.wrongSign2 = WrongSign(170),
                part.cursorObj = Later(Finger()),
            ]);
    }

    /// <summary>Why somebody feels so.</summary>
    static Node? Reason(Feeling feels)
    {
        // Over the head, and beside the ears.
        const float x = 100, y = 455;
        // A feeling without a picture, such as None for the frogs and birds, yields null, and
        // Hidden then has nothing to put over the head.
        Sprite? why = feels switch
        {
            Feeling.Happy => "🪁",
            Feeling.Sings => "🎵",
            Feeling.Hungry => "🍰",
            Feeling.Cries => "🎈",
            Feeling.Angry => "💢",
            Feeling.Asleep => "💤",
            Feeling.Scared => "🦇",
            _ => null,
        };
        if (why is null) return null;
        // The hungry ones only think of it.
        var reason = feels == Feeling.Hungry
            ? Thinks(why, x, y, 150)
            : AsOne(Pic(why, x, y, 115));
        // Otherwise the picture could catch a touch meant for the hiding place.
        reason.Touchable = false;
        return reason;
    }

    /// <summary>
    /// List order is drawing order: the friend, then the bush over it, then the gift in front of
    /// both. Dividing .72 by the role's Size evens out small and large roles; a role of size .8
    /// would get .9. The mask is centred on 140 and is 500 high, so it cuts whatever hangs below
    /// -110.
    /// </summary>
    static Node Hidden(string who, Pose does, Feeling feels, Sprite behind)
    {
        var above = Group("above", 0, 140, 360, 500, new Mask(), Group("who", 0, C1_L17_V6.InHiding, 0, 0, Friend(who, 0, does, .72f / Role.Of(who).Size, 0).Feels(feels), Reason(feels)));
        // Who has come out hides nobody else from a finger.
        above.Touchable = false;
        return Group("", 0, 0, 290, 235, new Picture("soft light") { KeepAspect = false }, above, Pic(behind, 0, -100, 320),
            Later(Group("near", 0, 0, 0, 0, Gift(feels))));
    }

    /// <summary>What whoever is found gets.</summary>
    static Node? Gift(Feeling feels) => feels switch
    {
        Feeling.Hungry => Pic("🎂", 0, -60, 230).Comes(.3f),
        Feeling.Cries => Pic("🧸", 0, -40, 210).Comes(.3f),
        Feeling.Angry => Pic("💐", 0, -40, 210).Comes(.3f),
        Feeling.Asleep => Pic("pillow", 0, 20, 260).Comes(.3f),
        Feeling.Scared => Pic("🏮", 0, -30, 210).Shining().Comes(.3f),
        Feeling.Happy => Pic("🎶", -160, 230, 170).Comes(.3f),
        _ => null,
    };

    /// <summary>Something with a word on it: balloons, doors, boxes, kites and pots.</summary>
    internal static Node Reads(string word, Sprite on, float x, float y, float size, float board) => Spot(word, x, y, 380, 430,
        AsOne(Pic(on, x, y, size), Group("sign", x, y + board, 370, 128, new Shape { Color = Color.White, Radius = 34, Shadow = 10 }, Text(word, 76, 0, 0, 350, 128, weight: 800))));

    /// <summary>
    /// On each page the answer stands three times: in brackets in the sentence, as the second
    /// argument and on one of three boards. Keep them the same, or no board matches the question.
    /// The last number of Reads shifts the sign from the picture's middle, so the balloon at 140
    /// with -170 has its word at -30, while a pot's word sits 210 above its middle.
    /// </summary>
    public Node V7()
    {
        return AskOnPages(Place.Meadow, "owl",
            new QuestionPage("Nobody can find Mei. She's so [sad]!", "sad", View(Place.Meadow, Mood.Evening, 1.5f,
                    Friend("mei", -600, Pose.Stand, 1.35f, -740),
                    Near("bush", -560, -400, 700),
                    Reads("happy", "🎈", -110, 140, 400, -170), Reads("hungry", "🎈", 310, 60, 400, -170), Reads("sad", "🎈", 730, 140, 400, -170)), "Look! Here is Rabbit!")
                .Then(View(Place.Meadow, Mood.Evening, 2,
                    Together("rabbit", Pose.Hug, "mei", 0, 1.8f, -720), Pic("❤️", 560, 260, 260).Comes(.4f), Near("wildflowers", -780, -380, 800))),
            new QuestionPage("Pip is all alone. She wants a [friend].", "friend", View(Place.Snow, Mood.Snow, 1.3f,
                    Reads("map", "🚪", -230, -120, 560, 90), Reads("friend", "🚪", 240, -120, 560, 90), Reads("cake", "🚪", 710, -120, 560, 90),
                    Friend("pip", -690, Pose.Shrug, 1.2f, -460).Feels(Feeling.Sad)), "<by=pip>Panda is my friend.")
                .Then(View(Place.Snow, Mood.Snow, 1.8f,
                    Together("pip", Pose.Hug, "panda", 0, 1.7f, -660), Pic("☃️", 700, -130, 560))),
            new QuestionPage("Where is everybody? Fox needs a [map].", "map", View(Place.Beach, Mood.Day, 1.4f,
                    Friend("fox", -680, Pose.Think, 1.35f, -520),
                    Reads("map", "open chest", -180, -200, 430, 150), Reads("bread", "open chest", 270, -200, 430, 150), Reads("moon", "open chest", 720, -200, 430, 150)), "The map shows the way.")
                // It is larger than he is.
                .Then(View(Place.Beach, Mood.Day, 1.8f,
                    Friend("fox", -60, Pose.Hold, 1.4f, -450).Feels(Feeling.Surprised), Pic(Map, -60, -250, 1000),
                    Friend("🦀", 760, Pose.Stand, .8f, -400))),
            new QuestionPage("Everybody is here! Fox is so [happy]!", "happy", View(Place.Hills, Mood.Day, 1.4f,
                    Friend("rabbit", -820, Pose.Wave, .66f, -230), Friend("pip", -420, Pose.Wave, .7f, -230),
                    Friend("fox", -620, Pose.Stand, 1.05f, -440),
                    Reads("angry", "🪁", -150, 130, 400, -170), Reads("happy", "🪁", 290, 60, 400, -170), Reads("sad", "🪁", 730, 130, 400, -170)), "Dance, Fox, dance!")
                .Then(View(Place.Party, Mood.Evening, 1.3f,
                    Pic("🪩", 0, 400, 230), new Confetti(),
                    Friend("mei", -770, Pose.Dance, 1, -400), Friend("panda", -450, Pose.Dance, 1.05f, -300), Friend("rabbit", 810, Pose.Dance, 1, -400), Friend("pip", 510, Pose.Dance, 1, -300),
                    Friend("fox", 30, Pose.Dance, 1.4f, -440).Feels(Feeling.Laughs))),
            new QuestionPage("Grrr! That was Bear's tummy. He's [hungry].", "hungry", View(Place.Garden, Mood.Evening, 1.5f,
                    Friend("bear", -660, Pose.Stand, 1.4f, -540),
                    Reads("scared", "🍲", -150, -190, 380, 210), Reads("happy", "🍲", 290, -190, 380, 210), Reads("hungry", "🍲", 730, -190, 380, 210)), "Bear is always hungry.")
                .Then(View(Place.Garden, Mood.Evening, 2,
                    Pic("🎂", 330, -110, 900), Friend("bear", -420, Pose.Eat, 1.8f, -720, "🍰").Feels(Feeling.Yummy))));
    }
}

/// <summary>With each question some friends hide side by side, the fewer the nearer. Many stand in two rows.</summary>
public sealed class HidesAnew() : OnEachQuestion<QuizPart>(early: true)
{
    /// <summary>
    /// Indexed by the numbers in There, so the order must be that of friends in V6.
    /// </summary>
    public Node[] Friends = [];

    /// <summary>
    /// SetOut reads the row of the question without a check, so each question needs one.
    /// </summary>
    public int[][] There = [];

    /// <summary>
    /// Friends who are not in the row keep their place and scale. Four get 1720 / 4 = 430 each,
    /// enough for a width of 290 * 1.4 = 406. Seven get about 246, too little for 290 * 1.1 = 319,
    /// but every second one goes to the back row, so neighbours within a row are about 491 apart.
    /// </summary>
    protected override void SetOut(QuizPart quiz, int asked)
    {
        var there = There[asked];
        var isCrowd = there.Length > 4;
        foreach (var (i, x) in SideBySide(there.Length, 1720f / there.Length).Index())
        {
            // Counted from the left, 0, 2 and 4 of a crowd stand in front and 1, 3 and 5 behind,
            // higher up and a little smaller.
            var friend = Friends[there[i]];
            var isBehind = isCrowd && i % 2 == 1;
            friend.Position = new(x, isBehind ? 70 : isCrowd ? -165 : -70);
            friend.Scale = new(isCrowd ? isBehind ? .95f : 1.1f : 1.4f);
        }
    }
}
