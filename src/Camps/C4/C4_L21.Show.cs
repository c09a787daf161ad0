/*
 * Builds three activities: the posters, the talk between Fox and the clown, and the closing quiz
 * in which the hat travels home. V2 shows one large picture for each word and then lets ThreeStars
 * put out three posters for each question. V5 pairs each spoken line with a picture of its own. V8
 * makes ten question pages, each followed by a picture that rewards the answer, and sets a counter
 * of boxes beside them. The figures come from Clown, Hat, Acrobat and Strong, which need the
 * sprites painted when the module is loaded.
 */
namespace Kestova.Camps;

// What is written on the posters, and what was in the show.
public sealed partial class C4_L21
{
    // Each poster is seen large first. Then all hang on a fence.
    public Node V2()
    {
        const string guide = "So many posters! Now touch the right one.";
        // The questions follow this order while the pages and posters keep that of Words, so the
        // first answer is Words[3] and the second Words[0].
        int[] order = [3, 0, 4, 2, 1];
        // The count is one less than the number of sentences, 4 for five pages. The names in
        // answerList are also read by ThreeStars, which finds the right poster by them.
        var part = new C4_L21_V2
        {
            clickStr = guide,
            clickClip = Spoken(guide),
            introSectionCount = Words.Length - 1,
            isButtonGroup = true,
            answerList = [.. order.Select(i => Words[i].Text)],
            rightAudio = "fx:right",
        };
        Tell(part, [.. Words.Select(w => w.Sentence), .. order.Select(i => Words[i].Question)]);
        // One page for each word, in the order of Words, because the sentences are told in that
        // order: tent, show, juggling, acrobat, hat. A new word needs a page at the same index.
        Node[] pages =
        [
            View(new(Place.Park, Mood.Night), 1.2f, 100, 40,
                Pic("soft light", 200, 0, 1700).Floating(), Pic("🎪", 200, 60, 1040),
                Friend("panda", -520, Pose.Walk, 1.1f, -430), Friend("duck", -820, Pose.Walk, .9f, -430)),
            Ring(1.3f, -100, Mood.Night, Clock(3, 0, -430, 120, 420), Spotlight(280, 1100), Clown(300, Pose.Bow, 1.45f, -430)),
            Ring(1.6f, 200, Mood.Evening, Spotlight(0, 1300, "#FFC2E0"), Clown(0, Pose.Juggle, 1.25f, -470)),
            View(new(Place.Hills, Mood.Evening), 1.4f, -200, 60, Pic("🎪", -560, 20, 440), Acrobat(230, -430, 780), Friend("🐦", 205, Pose.Sit, .5f, 325).Comes(.6f)),
            View(new(Place.Street), 1.3f, 0, 50, Hat(260, Feet, 1.15f), Friend("mei", -430, Pose.PointUp, 1.05f, Feet).Feels(Feeling.Surprised)),
        ];
        Node[] posters = [.. Words.Select((w, i) =>
        {
            // Indexed by the word's place, so a sixth word without a sixth colour would throw an
            // exception.
            Color[] paper = ["#8FD9FF", "#FFB3C7", "#FFE27A", "#B9F0A8", "#FFC08A"];
            // The x given here doesn't last: ThreeStars moves the three posters it shows to -610,
            // 0 and 610, which leaves 40 between cards 570 wide. It takes only siblings that have
            // a child called "wrong" for posters. It also waits until no right mark is showing, so
            // whoever steps out can finish before the next three appear.
            return Group(w.Text, i * 300 - 600, 0, 570, 660,
                new Shape { Color = "#FFFBEF", Radius = 20, Shadow = 10 },
                Scenic.Box(0, 60, 530, 500, 16, paper[i], paper[i].Lighter(.4f)),
                Pic(w.Picture, 0, 60, 480).Floating(),
                Text(w.Text, 92, 0, -258, 540, 110, weight: 800),
                // Whoever is on it steps out.
                RightMark(570, 660).With(AsOne(StepsOut(i)).At(0, 60)),
                WrongSign(190)).Calls(part.buttonCallBack);
        })];
        // Chosen by the word's index, so a new order of Words means a new order here. The mark is
        // set at (0, 60), the middle of the coloured paper, whose lower edge is 250 below that;
        // feet at about -250 therefore stand on that edge.
        static Node StepsOut(int i) => i switch
        {
            0 => AsOne(Friend("🐘", 0, Pose.Cheer, 1.05f, -255), Pic("🎪", 0, 325, 320).Floating()),
            1 => AsOne(Clown(0, Pose.Bow, 1, -250), Pic("🎶", 210, 250, 190).Floating()),
            2 => Clown(0, Pose.Juggle, .9f, -250),
            3 => Pic("boy on his hands", 0, 40, 580).Floating().Turns(360, .1f, .7f),
            _ => Hat(0, -260, .85f).Bobs(0, 130, .1f).Bobs(0, 130, .8f),
        };
        // The stripes are 202 wide but only 200 apart, and the overlap keeps thin gaps from
        // showing between them. ThreeStars sits beside the posters because it searches the
        // children of its parent. For the first question, where the right index is 3, it shows the
        // posters 3, 0 and 2 from left to right.
        return On(Place.Street, Scene(part, Group("places", 0, 0, World.Width, World.Height,
        [
            .. pages.Select((page, i) =>
            {
                // Here the whole page takes the name that a mark has on a poster, so showing the
                // right child of its group shows the full picture. The group around it keeps the
                // name apart from those of the other pages.
                page.Name = "right";
                return Group("page", 0, 0, World.Width, World.Height, i == 0 ? page : Later(page));
            }),
            Later(Group("posters", 0, 0, World.Width, World.Height,
            [
                // They hang on the tent.
                .. SideBySide(10, 200).Select((x, i) => Scenic.Box(x, 0, 202, 1100, 0, i % 2 == 0 ? "#F2647A" : "#FFF3DC", i % 2 == 0 ? "#B8325C" : "#E5B9B0")),
                Near("fairy lights", -480, 420, 960), Near("fairy lights", 480, 420, 960),
                AsOne(new ThreeStars { Y = 10 }), .. posters,
            ])),
        ])));
    }

    // Fox can't do anything, and that is what he does best. The hat can do it all.
    public Node V5()
    {
        static Node Fox(float x, Pose pose, float size = 1.3f, float y = Feet) => Friend("fox", x, pose, size, y);
        // Fox wears it twice in V5, in the opening argument and with his last line, when he says
        // that he is a clown, too.
        static Node RedNose(Node fox) => fox.OnFace(Pic("🔴", 0, 0, 0), .17f, .26f);
        // The pictures tell the joke by their timing. When Fox tries to stand on his hands, he
        // tips to -12 and then to 10, and at .9 the acrobat leaves, the sitting Fox appears and
        // the splash sounds; these three times must stay equal. In the laughing picture the
        // barrier is added last, so it hides the feet of the audience.
        return TalkInPictures(
            Ring(1.3f, 0, Mood.Night, new Confetti(), Spotlight(-330), Spotlight(330), Clown(-330, Pose.Dance), RedNose(Fox(330, Pose.Dance)).Feels(Feeling.Happy)),
            ("🤡 happy", "Fox, do you like my circus?", View(new(Place.Park, Mood.Evening), 1.3f, -200, 40, Pic("🎪", 330, 60, 980), Fox(330, Pose.Stand, .95f, -420), Clown(-480, Pose.Explain, 1.5f, -520))),
            ("fox happy", "I love it! I want to be in your show.", View(new(Place.Park, Mood.Evening), 2, 500, 200, Pic("🎪", 420, 260, 1900).Floating(), Fox(-60, Pose.Promise, 2, -760), Pic("❤️", -560, 250, 260).Floating().Comes(.4f), Pic("❤️", 480, 300, 200).Floating().Comes(.7f))),
            ("🤡 happy", "Good! Can you juggle?", Ring(1.2f, -100, Mood.Day, Clown(-260, Pose.Juggle, 1.2f), Hat(330, -330, .7f), Fox(770, Pose.Clap, 1.1f))),
            ("fox scared", "Of course! One … two … ouch!", Ring(1.6f, 100, Mood.Day,
                [Fox(0, Pose.Head, 1.5f, -480).Feels(Feeling.Cries), .. new[] { "🔴", "🟡", "🔵" }.Select((ball, i) => Pic(ball, -200 + i * 200, 560, 170).Floating().Moves(-420 + i * 420, -330, .2f + i * .3f, .6f)), Pic("💥", 170, 330, 260).Floating().Comes(.7f)])),
            ("🤡 worried", "Are you an acrobat? Can you stand on your hands?", Ring(1.3f, 200, Mood.Evening, Spotlight(330, 1000, "#FFC2E0"), Clown(-460, Pose.Point, 1.3f), Acrobat(330, Feet, 760, "girl"))),
            ("fox", "Look! I can … whoops!", Ring(1.4f, -200, Mood.Night, Spotlight(-330, 900), Spotlight(430, 800, "#9BEBFF"),
                Acrobat(-330, Feet, 820, "fox").Turns(-12, .2f, .3f).Turns(10, .5f, .3f).Leaves(.9f), Fox(-330, Pose.SitOnTheGround, 1.5f, Feet).Appears(.9f).Sounds("fx:splash", .9f), Pic("💫", -330, 400, 260).Floating().Comes(1),
                Hat(430, 100, .85f).Turned(180).Wobbles(4, .3f).Wobbles(4, 1.1f))),
            ("🤡 laughs", "Listen! Everybody is laughing!", Ring(2, 0, Mood.Evening,
                [
                    .. new[] { "owl", "panda", "mum", "rabbit" }.Zip([-760, -400, 400, 760], (who, x) => Friend(who, x, Pose.Laugh, 1.3f, -440)), Hat(0, -330, .75f).Wobbles(6, .2f).Wobbles(6, 1),
                    Scenic.Box(0, -450, 1980, 360, 0, "#D92F45", "#A81E34"), Scenic.Box(0, -275, 1980, 36, 0, "#FFD257"),
                ])),
            ("fox proud", "Then I'm a clown, too!", Ring(1.8f, 200, Mood.Night, Spotlight(0, 1500), RedNose(Fox(0, Pose.Wave, 2, -760)))))
            .Speaks("🤡", with: "zarir");
    }

    // The hat goes home through the world, and climbs higher and higher.
    public Node V8()
    {
        // Shown as text and spoken as a clip from the same constant, so the two can't differ.
        const string line = "There's my hat! Come, we follow it!";
        // A wrong choice. The x goes to the spot and to the figure, so the area to be tapped stays
        // with the rabbit; Bear does the same.
        static Node Rabbit(float x) => Spot("rabbit", x, -150, 300, 460, Friend("rabbit", x, Pose.Wave, 1, Feet));
        static Node Bear(float x) => Spot("bear", x, -150, 380, 480, Strong(x, size: 520));
        // Lifts the middle of the picture by .47 of its size, so foot is where the tent stands.
        // This lets it rest on other things, too: with foot 90 and size 640 it is a hat for the
        // elephant.
        static Node Tent(float x, float size = 900, float foot = Feet) => Pic("🎪", x, foot + size * .47f, size).Floating();
        // The name must be the same as the answer of its QuestionPage. Each page offers this spot
        // and two wrong ones. The large area reaches from -420 to 300, so waits has to be drawn
        // inside it at the same x.
        static Node Answer(string name, float x, Node waits) => Spot(name, x, -60, 520, 720, waits);
        // Three things in an arch, the middle one 130 higher. They hop one after another, at .1,
        // .3 and .5, and again .8 later, which looks like juggling without hands.
        static Node Three(Sprite thing, float x, float y, float size) => AsOne(new[] { (-270f, 0f), (0, 130), (270, 0) }.Select((at, i) => Pic(thing, x + at.Item1, y + at.Item2, size).Floating().Bobs(0, 70, .1f + i * .2f).Bobs(0, 70, .9f + i * .2f)));

        // Each answer has the stage to itself.
        var quiz = By(new C4_L21_V8 { initStr = line, initClip = Spoken(line, "zarir") }, () => AskOnPages(Place.Circus, "mei",
            new QuestionPage("It's a big tent with a flag on top.", "circus", Page(Place.Beach, Other("beach umbrella", "⛱️", -380, -190, 440), Answer("circus", 200, Tent(200)), Other("boat", "⛵", 760, -200, 400)))
                .Then(View(new(Place.Beach), 1.4f, 0, 40, Friend("🐘", 130, Pose.Laugh, 2.2f, -430), Tent(150, 640, 90).Wobbles(5, .2f).Wobbles(5, 1), Friend("🦀", -480, Pose.Cheer, .9f, Feet))),
            new QuestionPage("His feet are up, and his head is down.", "acrobat", Page(new Backdrop(Place.Mountains, Mood.Snow), Rabbit(-360), Answer("acrobat", 200, Acrobat(200, Feet, 760)), Bear(750)))
                .Then(View(new(Place.Mountains, Mood.Snow), 1.5f, 200, 40, Friend("🐧", -440, Pose.Cheer, 1.1f, Feet), Acrobat(190, -440, 760), Friend("🐧", 165, Pose.Wave, .55f, 285).Floating().Meant(), Friend("🐧", 740, Pose.Cheer, 1, Feet))),
            new QuestionPage("Three balls, two hands, and nothing falls! Who can do it?", "juggle", Page(Place.Farm,
                Spot("fox", -340, -150, 340, 460, AsOne([Friend("fox", -340, Pose.Shrug, 1, Feet).Feels(Feeling.Sad), .. SideBySide(3, 130).Select(x => Pic("🔴", x - 340, Feet + 10, 90))])), Answer("juggle", 230, Clown(230, Pose.Juggle, 1.1f)), Bear(750)))
                .Then(View(new(Place.Farm), 1.5f, 0, 40, Clown(60, Pose.Cheer, 1.1f, -460), Three("🐔", 60, 210, 280), Friend("🐮", 680, Pose.Laugh, 1.2f, Feet))),
            new QuestionPage("It's black and very tall. Put it on your head!", "top hat", Page(new Backdrop(Place.Castle, Mood.Evening), Other("ball", "⚽", -360, -230, 320), Answer("top hat", 200, Pic("🎩", 200, -110, 620)), Other("umbrella", "☂️", 760, -200, 400)))
                .Then(View(new(Place.Castle, Mood.Evening), 1.4f, 0, 40, Hat(-250, Feet, 1.1f).Moves(-360, Feet, .1f, 1.5f), Clown(620, Pose.Run, 1.4f, Feet).Moves(400, Feet, .1f, 1.5f))),
            new QuestionPage("The lights go on, and the clown bows. What is it?", "show", Page(new Backdrop(Place.Street, Mood.Night), Other("bus", "🚌", -360, -190, 460), Answer("show", 210, Pic("show", 210, -20, 720).Floating()), Other("house", "🏠", 770, -180, 460)))
                .Then(Ring(1.4f, 0, Mood.Night, Spotlight(150, 1300), Clown(150, Pose.Bow, 1.5f, -440), Pic("👏🏻", -460, 60, 330).Floating().Comes(.2f), Pic("👏🏻", 720, 60, 330).Floating().Comes(.5f))),
            new QuestionPage("It has two feet, and it's running away!", "top hat", Page(Place.Desert, Other("shoe", "👟", -350, -230, 380), Other("ball", "⚽", 190, -230, 340), Answer("top hat", 720, Hat(720, Feet, .8f))))
                .Then(View(new(Place.Desert, Mood.Evening), 1.4f, 200, 40, Friend("🐪", -380, Pose.Stand, 1.5f, Feet), Hat(380, 260, 1).Turned(180).Wobbles(5, .2f).Wobbles(5, 1))),
            new QuestionPage("Look, she can stand on her hands, too!", "acrobat", Page(new Backdrop(Place.River, Mood.Evening), Bear(-360), Rabbit(190), Answer("acrobat", 720, Acrobat(720, Feet, 660, "girl"))))
                .Then(View(new(Place.River, Mood.Evening), 1.4f, -200, 40, Friend("🐢", 130, Pose.Stand, 1.5f, -430), Acrobat(185, -175, 640, "girl").Wobbles(3, .2f).Wobbles(3, 1), Friend("🐸", -480, Pose.Cheer, 1.1f, Feet))),
            new QuestionPage("Three eggs go up. Do they come down again?", "juggle", Page(Place.Kitchen, Answer("juggle", -300, Friend("bear", -300, Pose.Juggle, 1.05f, Feet, "🥚")), Spot("pip", 240, -180, 300, 420, Friend("pip", 240, Pose.Refuse, 1, Feet)), Spot("mum", 740, -150, 300, 480, Friend("mum", 740, Pose.Hold, 1, Feet, "🥞"))).Bare(Furnishing.Table))
                .Then(View(new(Place.Kitchen) { Without = Furnishing.Table }, 1.8f, 200, 40, Friend("bear", 100, Pose.Shrug, 1.9f, -720).Feels(Feeling.Surprised), Pic("🍳", 130, 330, 420).Floating().Turned(-12), Friend("pip", 700, Pose.Laugh, 1.4f, -460))),
            new QuestionPage("It begins at three o'clock. Sit down, please!", "show", Page(new Backdrop(Place.Theatre, Mood.Evening), Other("umbrella", "☂️", -360, -200, 400), Other("ball", "⚽", 190, -220, 340), Answer("show", 700, AsOne(Pic("show", 700, -90, 560).Floating(), Clock(3, 0, 700, 260, 200)))))
                .Then(Ring(1.3f, -100, Mood.Evening, Spotlight(150, 1300, "#FFC2E0"), Pic("🔴", 150, -230, 460), Friend("🐘", 150, Pose.Sit, 1.25f, -30).Floating().Meant().Wobbles(5, .2f).Wobbles(5, 1), Friend("mei", -460, Pose.Clap, 1.2f, Feet))),
            new QuestionPage("We are home! The clown lives in it, and the hat, too.", "circus", Page(new Backdrop(Place.Park, Mood.Night), Answer("circus", -200, Tent(-200, 860)), Other("slide", "🛝", 360, -200, 420), Other("fountain", "⛲", 800, -210, 380)))
                .Then(View(new(Place.Park, Mood.Night), 1.4f, 0, 40, Pic("soft light", 130, 0, 2000).Floating(), Tent(130, 960), Clown(130, Pose.Cheer, .9f, -400), Friend("fox", -430, Pose.Dance, 1.2f, Feet), Friend("rabbit", 700, Pose.Cheer, 1.1f, Feet), Pic("🎉", -330, 270, 260).Floating().Comes(.3f)))));
        // The end solves the riddle of the feet: the mouse under Hat now stands in the light, with
        // the top hat above her at the same x.
        var scene = WithCounter(quiz, Ring(1.3f, 0, Mood.Night, new Confetti(), Spotlight(150, 1300),
            Friend("mouse", 150, Pose.Cheer, 1.6f, -420).Feels(Feeling.Happy), Pic("🎩", 150, 330, 330).Floating().Wobbles(8, .2f), Clown(-500, Pose.Mouth, 1.25f)));
        // Eleven steps for ten questions, because the count begins at 0 before anything is
        // answered. With more or fewer questions this range must change as well.
        foreach (var i in Enumerable.Range(0, 11))
        {
            // No box belongs to 0, where the hat still stands on the ground. Boxes are 42 high and
            // 44 apart, and the five colours repeat, so box 5 has the first one again.
            if (i > 0) scene.Add(Named($"box {i}", Scenic.Box(-820, Feet + i * 44 - 30, 170, 42, 12, Scenic.Strong[i % 5], Scenic.Strong[i % 5].Darker(.15f))).With(answer: i));
            // Box i ends at Feet + i * 44 - 9, and the hat's shoes are put 1 above that, so it
            // stands on the newest box. After ten answers it is 440 higher than at the start.
            scene.Add(Hat(-820, Feet + i * 44 - 8, .3f).With(answer: i));
        }
        // The little hat comes at 3 and runs from 560 to 860 between 4.5 and 6.5, to go with the
        // mouse's words that it is running away. If the two lines change in length, these times
        // need another look.
        return scene.Ends("mouse", "Surprise! It's me! I want to be in the show, too.")
            .Farewell(([("🤡 happy", "Mouse, you are my star! Here is a little hat for you."), ("mouse surprised", "Thank you! Oh no, it's running away!")],
                Ring(1.5f, 100, Mood.Night, Spotlight(200, 1100), Clown(-430, Pose.Clap, 1.4f, -450), Friend("mouse", 180, Pose.Cheer, 1.4f, -430), Hat(560, Feet, .4f).Comes(3).Moves(860, Feet, 4.5f, 2))))
            .Speaks("🤡", with: "zarir");
    }
}
