/*
 * Draws the week as pictures and builds three quizzes on how often something happens. DaysOf turns
 * a word into seven marks, Monday first; Week and Train both read those marks, so the flags in a
 * question and the train that comes later agree. V2 and V3 hand their questions to AskOnPages, and
 * HowOften puts a Week and two Sign posts on one page. After then adds a spoken line and a picture
 * for each question, in the order of the questions. V4 goes another way: MissingWords.Ask gets
 * sentences with a gap, each with a function that draws its scene before or after the answer.
 */
using static Kestova.Camps.Choices;
using static Kestova.Camps.Habits;

namespace Kestova.Camps;

// A week hangs across the page as seven flags, or comes by as a train.
public sealed partial class C7_L05
{
    /// <summary>On which of the seven days, Monday first.</summary>
    static string DaysOf(string word) => word switch { "always" => "1111111", "often" => "1111100", "once a week" => "0000001", "never" => "0000000", _ => "1001000" };

    /// <summary>Seven flags hang across the page. On each is what its day has brought.</summary>
    static Node Week(string word, Sprite thing) => AsOne([Box(0, 410, 1960, 16, 8, "#A9704A"), .. SideBySide(7, 264).SelectMany((x, i) => new[]
    {
        Box(x, 303, 242, 216, 26, "#FFFFFF", "#E6EEF9"), Box(x, 378, 242, 66, 26, "#5FA8F5", "#3D8BE8"), Text("MTWTFSS"[i..(i + 1)], 62, x, 378, 100, color: Color.White, weight: 800),
        DaysOf(word)[i] == '1' ? Pic(thing, x, 270, 138).Comes(.1f + i * .1f) : AsOne(),
    })]);

    /// <summary>A word on a signpost, and how many of seven days it means.</summary>
    static Node Sign(string word, float x) => Spot(word, x, -205, 620, 240, AsOne(
        Plank(x, -330, 48, 160),
        Panel("word", x, -205, 520, 240, Color.White,
            Text(word, 92, 0, 0, 490, 140, weight: 800))));

    /// <summary>Somebody does it below the week, between two words.</summary>
    static QuestionPage HowOften(int side, string line, string word, string other, string reply, Backdrop place, Sprite thing, Node who, Node then)
    {
        // The right word is given to QuestionPage and is also the name of its Sign's Spot, so the
        // two can't drift apart here. With side -1 and "always" against "sometimes", "always"
        // stands at -650 and "sometimes" at 650; side has to be 1 or -1, since 0 would put both
        // signs in the middle, on top of who. Week gets the right word too, so the flags can be
        // counted: "often" fills Monday to Friday. A word that DaysOf doesn't list, such as
        // "sometimes" or "twice a week", gets Monday and Thursday, and a misspelt one would do the
        // same without a word of complaint.
        return new QuestionPage(line, word, View(place, 1.35f, 0, 50, Week(word, thing), who, Sign(word, side * 650), Sign(other, side * -650)), reply).Then(then);
    }

    /// <summary>The week comes by as a train: a wagon for each day, and who does it rides on those.</summary>
    static Node Train(Backdrop place, string word, Func<float, Node> rides, Func<float, Node>? waits = null) => View(place, 1.35f, 0, 50, AsOne(
    [
        .. Enumerable.Range(0, 5).Select(i => Pic("☁️", -850 + i * (95 + i * 24), 50 + i * 88, 110 + i * 66).Comes(.3f + i * .2f)),
        Pic("🚂", -800, -195, 320), Box(80, -245, 1640, 18, 9, "#5A4A42"),
        .. SideBySide(7, 230).Select(x => x + 140).SelectMany((x, i) => new[]
        {
            (DaysOf(word)[i] == '1' ? rides : waits)?.Invoke(x) ?? AsOne(),
            Box(x, -205, 216, 120, 22, Strong[i % 5].Lighter(.1f), Strong[i % 5].Darker(.1f)), Text("MTWTFSS"[i..(i + 1)], 84, x, -205, 120, color: Color.White, weight: 800),
            Oval(x - 60, -292, 84, 84, "#6B5A50", "#3F342E"), Oval(x + 60, -292, 84, 84, "#6B5A50", "#3F342E"), Oval(x - 60, -292, 30, 30, "#FFC93C"), Oval(x + 60, -292, 30, 30, "#FFC93C"),
        }),
    ]).At(1900, 0).Moves(0, 0, .1f, 1.3f));

    /// <summary>
    /// How high the riders of Train stand. A wagon is a box 120 high around -205, so its top edge
    /// is at -145, and feet at -148 are 3 below it. Train lists the rider before the wagon, so the
    /// wagon's edge covers that bit and the rider seems to stand inside. Move the wagon in Train
    /// and this number has to move with it. Zarir's bath in V3 is set 55 higher, at -93.
    /// </summary>
    const float Aboard = -148;

    /// <summary>
    /// The big tree on Panda's days in V2's train; the wagons without him carry a plain tree of
    /// 230. The apples come after the tree so that they lie on its leaves, and 60 and 64 to the
    /// side keep them well within its half width of 200. Panda rides on Monday and Thursday, three
    /// wagons of 230 apart, so two trees 400 wide don't touch each other: the gap between their
    /// middles is 690.
    /// </summary>
    static Node AppleTree(float x) => AsOne(Pic("🌳", x, 50, 400), Pic("🍎", x - 60, 120, 64), Pic("🍎", x + 64, 70, 64));

    /// <summary>
    /// Four questions, then four spoken lines with pictures in the same order. Each sentence has to
    /// fit the marks in DaysOf, because the flags show them: "five days a week" is "often",
    /// 1111100, and Grandma can have coffee on Sunday only because the last mark is 0. "Two days a
    /// week" is "sometimes", 1001000, and "never" leaves all seven flags bare. The Panda train is
    /// the one here that also passes waits, so its five free days carry a tree, while the other
    /// trains leave such wagons empty. The last picture is a Week of seven moons instead of a
    /// train.
    /// </summary>
    public Node V2() => AskOnPages(Place.Garden, "mouse",
        HowOften(-1, "Snail's house goes with her. How often is she at home?", "always", "sometimes", "Snail is always at home. Hello, Snail!", new(Place.Garden), "🐌",
            Friend("snail", 190, size: 1.1f).FacingRight(),
            Close(Place.Garden, Friend("snail", -60, size: 1.9f).Feels(Feeling.Laughs), Friend("mouse", 70, Pose.Cheer, .7f, 165).Floating().Comes(.2f).Meant())).Or(Sign("never", 0)),
        HowOften(-1, "<by=grandma>I drink tea on five days a week. How often is that?", "often", "never", "Often! And on Sundays she drinks coffee.", new(Place.Garden, Mood.Evening), Teacup,
            Friend("grandma", 0, Pose.Drink, .76f, holds: Teacup),
            Close(Place.Garden, Mood.Evening, Friend("grandma", -160, Pose.Hold, 1.3f, holds: Coffee).Feels(Feeling.Laughs), Thinks(Teacup, 420, 250, 420))).Or(Sign("always", 0)),
        HowOften(1, "Panda climbs his tree on two days a week. How often is that?", "sometimes", "always", "Today he's up there, and the apples are good.", new(Place.Meadow), "🍎",
            AsOne(Pic("🌳", 0, -80, 540), Friend("panda", 0, Pose.Climb, .5f, -290)),
            Close(Place.Meadow, Pic("🌳", 0, 70, 1150), Pic("🍎", -290, 330, 190), Pic("🍎", 300, 260, 190), Friend("panda", 0, Pose.Eat, 1, -90, "🍎").Floating())).Or(Sign("never", 0)),
        HowOften(1, "The sun shines in the day. How often does it shine at night?", "never", "often", "Never! But the moon is wearing sunglasses.", new(Place.Hills, Mood.Night), "🌞",
            Friend("owl", 0, Pose.Shrug, .8f),
            Close(Place.Hills, Mood.Night, Pic("🌜", 230, 70, 800), Pic("🕶️", 230, 140, 480).Moves(230, 150, .3f, .5f), Friend("owl", -480, Pose.PointUp, 1.2f))).Or(Sign("always", 0)))
        .After(
            ([("", "Snail always has her house with her.")], Train(new(Place.Garden), "always", x => Friend("snail", x, size: .6f, y: Aboard).Floating())),
            ([("grandma", "I often drink tea in the garden.")], Train(new(Place.Garden, Mood.Evening), "often", x => Friend("grandma", x, Pose.Drink, .52f, Aboard, Teacup).Floating())),
            ([("", "Panda sometimes climbs the apple tree.")], Train(new(Place.Meadow), "sometimes", x => AsOne(AppleTree(x), Friend("panda", x, Pose.Cheer, .4f, 60).Floating()), x => Pic("🌳", x, -40, 230))),
            ([("", "The sun never shines at night.")],
                View(Place.Hills, Mood.Night, 1.35f, 0, 50, Week("always", "🌙"), Friend("owl", -560, Pose.Hush, .76f), Pic("🛏️", 250, -110, 640),
                    Pic("🌞", 90, 20, 260), Pic("💤", 330, 90, 170).Comes(.3f))));

    // Toys all over the grass.
    static readonly (Sprite What, float X, float Y, float Size)[] spread = [("🪁", -640, 60, 380), ("🎺", -260, 0, 320), ("🧸", -770, -180, 420), ("⚽", -450, -190, 310), ("🥁", -150, -210, 350)];

    // Rises from the bath up to the lamp.
    static Node Foams() => AsOne(Enumerable.Range(0, 26).Select(i => Oval(-900 + i * 397 % 1800, -480 + i / 9 * 150 + i % 3 * 40, 330, 290, "#FFFFFF", "#D3ECFB").Comes(.1f + i * .04f)));

    // Whatever is found gets done, and perhaps a little too well.
    public Node V3()
    {
        // Toys lie about, and the plant is dry: the line says which of them it means.
        static Node Both() => AsOne(Pic("🧸", -810, -230, 290), Pic("🥁", -600, -250, 240), Pic(DeadPlant, -390, -170, 390));
        // Both is called twice to give each of the two questions its own nodes, though they look
        // the same. Each object is used in two places: it is put on its page, and it is named in
        // the Instead of the right answer. That has to be one and the same object, so don't call
        // Both again inside the question; the Instead would then point at toys that aren't on the
        // page.
        Node brown = Both(), toys = Both();
        // A question's answer must match the name of a Standing, Spot or Sign on its page. Only
        // the right one gets more nodes after its picture, and these draw what comes of it. Jun
        // and his lead are wrapped in AsOne because together they are that one picture. In the
        // tidying, toy i flies to 140 + i % 3 * 130 and 90 + i / 3 * 170, three to a row above the
        // box: the fifth, i = 4, goes to 270, 260 and starts at .4. "Twice a week" falls to the
        // last case of DaysOf, so Zarir bathes on Monday and Thursday.
        return AskOnPages(Place.Garden, "zarir",
            HowOften(1, "How often do the roses come?", "once a week", "twice a week", "Once a week. Here are the roses!", new(Place.Street), "🌹",
                Friend("👩🏻‍🌾", 0, Pose.Shrug, .76f),
                Close(Place.Street, Friend("👩🏻‍🌾", -560, Pose.Cheer, 1.1f), AsOne(AsOne(SideBySide(4, 130).Select((x, i) => Pic("🌹", 200 + x, 190 + i % 2 * 50, 430))), Pic("🚚", 200, -150, 620).Floating()).At(900, 0).Moves(0, 0, .1f, 1))).Or(Sign("always", 0)),
            HowOften(-1, "<by=zarir>How often do I have a bath?", "twice a week", "once a week", "Twice a week. Help! Where's the door?", new(Place.Bathroom) { Without = Furnishing.Bath }, "🛁",
                InTheBath("zarir", 0, Ground, .84f),
                View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.45f, 0, 60, InTheBath("zarir", 0, -260, 1.1f, Feeling.Surprised), Foams())).Or(Sign("never", 0)),
            new QuestionPage("There are toys all over the grass. What must we do?", "tidy up", View(Place.Garden, Mood.Evening, 1.35f, 0, 50,
                Standing("tidy up", "open-box", 270, 400, new Instead { of = toys }, Pic("open-box", 270, -133, 460),
                    AsOne(spread.Select((t, i) => Pic(t.What, t.X, t.Y, t.Size).Floating().Moves(140 + i % 3 * 130, 90 + i / 3 * 170, i * .1f, .5f))),
                    Friend("🐈", -480, Pose.Cheer, 1).Comes(.6f)),
                Standing("water the plants", Can, 690, 400), toys),
                "We must tidy up. And who was under the toys?").Or("🧽"),
            new QuestionPage("It's dry, and it has no green leaves. What must we do?", "water the plants", Page(Place.LivingRoom,
                Standing("tidy up", "open-box", 200, 400),
                Standing("water the plants", Can, 660, 400, new Instead { of = brown }, Friend("mouse", -660, Pose.Water, 1.4f).FacingRight(), Pic("🪴", -60, -40, 600).Grows(1.4f, .2f, 1)), brown),
                "Stop! The living room is a jungle.").Or("🧽"),
            new QuestionPage("Somebody wants to smell the trees. What must we do?", "walk the dog", Page(Place.Street,
                Spot("walk the dog", -400, -60, 380, 580, AsOne(Friend("jun", -400, Pose.Wave, 1.1f), Stroke("M 0 0 Q -60 -190 -170 -150", 16, "#E5484D").At(-510, -90)),
                    AsOne(Friend("🐕", -330, Pose.Run, 1.3f), Lead(-180, 190, -150), Friend("jun", 330, Pose.Run, 1.1f).Feels(Feeling.Surprised)).Moves(-320, 0, .1f, 1.5f)),
                Spot("water the plants", 330, -60, 300, 580, Friend("mouse", 330, Pose.Hold, 1.1f, holds: Can)),
                Spot("tidy up", 780, -60, 300, 580, Friend("mei", 780, Pose.Hold, 1.1f, holds: "🧸"))),
                "We must walk the dog. Not so fast!"))
            .After(
                ([("", "The flower shop gets roses once a week.")],
                    View(Place.Street, 1.35f, 0, 50, Week("once a week", "🌹"), Friend("👩🏻‍🌾", -560, Pose.Cheer, .74f),
                        AsOne(AsOne(SideBySide(4, 90).Select((x, i) => Pic("🌹", 260 + x, 30 + i % 2 * 30, 260))), Pic("🚚", 230, -180, 460).Floating()).At(900, 0).Moves(0, 0, .1f, 1))),
                ([("zarir", "I have a bath twice a week.")], Train(new(Place.Garden, Mood.Evening), "twice a week", x => InTheBath("zarir", x, Aboard + 55, .56f))),
                ([("", "Put the books here and the toys there.")], Page(Place.Bedroom, Pic("📚", -620, -200, 330), Friend("mei", -120, Pose.Hold, 1.15f, holds: "🧸").FacingRight().Moves(130, Ground, .4f, 1.4f), Pic("open-box", 580, -160, 460))),
                ([("", "Water the plants slowly. They like rain, not a river!")], Page(Place.Garden, Friend("jun", -360, Pose.Water, 1.2f).FacingRight(), Pic("🪴", 230, -130, 460), Pic("🌹", 640, -130, 420))),
                ([("", "When you walk the dog, he smells every tree.")], Page(Place.Park, Friend("jun", -420, Pose.Pull, 1.15f).AtIt().FacingRight(), Friend("🐕", 130, Pose.Bow, 1.2f).FacingRight(), Pic("🌳", 620, 20, 760))));
    }

    /// <summary>
    /// Each entry holds the sentence, the right words, the wrong ones in one string with commas
    /// between, the reply, the place and a function that draws the scene for done false or true. A
    /// null in the list means nothing is there. Where a choice is spread with "..", one side must
    /// have a type of its own, such as new[] or Heap's result; two bare brackets there wouldn't
    /// compile. Grandpa's kitchen is 800 wide around -570, so it ends at -170, just where the white
    /// bar stands. The sentences on Sundays, and on Mondays and Thursdays, must fit Week's flags.
    /// </summary>
    public Node V4() => MissingWords.Ask(new NamedHere(), Place.LivingRoom,
        new("Toys, toys, toys! Where's the carpet? We must …", "tidy up", "walk the dog, water the plants", "We must tidy up. And Pip is in the box!", new(Place.LivingRoom), done =>
        [
            .. done ? [] : Heap(-330),
            done ? null : Pic(DeadPlant, 90, -130, 420),
            Friend("mei", done ? -560 : 390, done ? Pose.Cheer : Pose.Shrug, 1.05f),
            done ? AsOne(Friend("pip", 0, Pose.Cheer, .9f, -160).Meant(), Pic("open-box", 0, -150, 460)) : null,
        ]),
        new("It's hot, and the flowers are thirsty. Mouse must …", "water the plants", "walk the dog, tidy up", "She must water the plants. Hey, not so high!", new(Place.Garden), done =>
        [
            done ? AsOne(Pic("🌻", -100, -150, 500), Friend("mouse", -100, Pose.Hold, .75f, 65, Can).Meant(), Pic("💦", 130, 0, 190).Comes(.3f)) : AsOne(Pic("🌻", -560, -90, 600), Pic("🧸", -200, -210, 300), Friend("mouse", 60, Pose.Think, 1.6f), Pic("⚽", 390, -240, 230)),
        ]),
        new("Somebody with four legs can't sit still. Jun must …", "walk the dog", "water the plants, tidy up", "He must walk the dog. Or is the dog walking Jun?", new(Place.Street), done =>
        [
            done ? AsOne(Friend("🐕", 160, Pose.Run, 1.3f).FacingRight(), Lead(-380, 10, -130), Friend("jun", -520, Pose.Run, 1.05f).FacingRight().Feels(Feeling.Surprised))
                : AsOne(Restless(230), Pic(DeadPlant, -170, -130, 420), Friend("jun", -540, Pose.Think, 1.05f)),
        ]),
        new("Only on Sundays: ring, ring! Grandpa phones us …", "once a week", "twice a week, never", "Once a week. But then he talks all day!", new(Place.LivingRoom, Mood.Evening), done =>
        [
            .. done ? [Friend("grandpa", -560, Pose.Phone, 1), Friend("grandma", 160, Pose.Phone, 1).Feels(Feeling.Asleep)] : new[]
            {
                // He is in his own kitchen, far away.
                Group("far away", -570, 0, 800, 1100, new Mask(), Landscape(new(Place.Kitchen, Mood.Evening), 1.2f, 0, 60), Friend("grandpa", 90, Pose.Phone, .72f)), Box(-170, 0, 22, 1100, 0, "#FFFFFF"),
                Week("once a week", "☎️"), Friend("mei", 120, Pose.Phone, .72f),
            },
            done ? Pic("💤", 400, 330, 190).Comes(.2f) : null,
        ]),
        new("On Mondays and Thursdays Bear sings …", "twice a week", "once a week, never", "Twice a week. And twice a week it rains!", new(Place.Park, Mood.Evening), done =>
        [
            .. done ? [Friend("bear", -560, Pose.Sing, 1), Friend("fox", 130, Pose.Ears, 1), Pic("🌧️", -560, 340, 460).Comes(.2f)] : new[] { Week("twice a week", "🎤"), Friend("bear", -480, Pose.Sing, .72f), Friend("fox", 120, Pose.Clap, .72f) },
        ]));
}
