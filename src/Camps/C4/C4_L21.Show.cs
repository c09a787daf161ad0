namespace Kestova.Camps;

// What is written on the posters, and what was in the show.
public sealed partial class C4_L21
{
    // Each poster is seen large first. Then all hang on a fence.
    public Node V2()
    {
        const string guide = "So many posters! Now touch the right one.";
        int[] order = [3, 0, 4, 2, 1];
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
        Node[] pages =
        [
            View(new(Place.Park, Mood.Night), 1.2f, 100, 40,
                Pic("soft light", 200, 0, 1700).Floating(), Pic("🎪", 200, 60, 1040),
                Friend("panda", -520, Pose.Walk, 1.1f, -430), Friend("duck", -820, Pose.Walk, .9f, -430)),
            Ring(1.3f, -100, Mood.Night, Clock(3, 0, -430, 120, 420), Beam(280, 1100), Clown(300, Pose.Bow, 1.45f, -430)),
            Ring(1.6f, 200, Mood.Evening, Beam(0, 1300, "#FFC2E0"), Clown(0, Pose.Juggle, 1.25f, -470)),
            View(new(Place.Hills, Mood.Evening), 1.4f, -200, 60, Pic("🎪", -560, 20, 440), Acrobat(230, -430, 780), Friend("🐦", 205, Pose.Sit, .5f, 325).Comes(.6f)),
            View(new(Place.Street), 1.3f, 0, 50, Hat(260, Foot, 1.15f), Friend("mei", -430, Pose.PointUp, 1.05f, Foot).Feels(Feeling.Surprised)),
        ];
        Node[] posters = [.. Words.Select((w, i) =>
        {
            Color[] paper = ["#8FD9FF", "#FFB3C7", "#FFE27A", "#B9F0A8", "#FFC08A"];
            return Group(w.Text, i * 300 - 600, 0, 570, 660,
                new Shape { Color = "#FFFBEF", Radius = 20, Shadow = 10 },
                Scenic.Box(0, 60, 530, 500, 16, paper[i], paper[i].Lighter(.4f)),
                Pic(w.Picture, 0, 60, 480).Floating(),
                Text(w.Text, 92, 0, -258, 540, 110, weight: 800),
                // Whoever is on it steps out.
                RightMark(570, 660).With(AsOne(StepsOut(i)).At(0, 60)),
                WrongSign(190)).Calls(part.buttonCallBack);
        })];
        static Node StepsOut(int i) => i switch
        {
            0 => AsOne(Friend("🐘", 0, Pose.Cheer, 1.05f, -255), Pic("🎪", 0, 325, 320).Floating()),
            1 => AsOne(Clown(0, Pose.Bow, 1, -250), Pic("🎶", 210, 250, 190).Floating()),
            2 => Clown(0, Pose.Juggle, .9f, -250),
            3 => Pic("boy on his hands", 0, 40, 580).Floating().Turns(360, .1f, .7f),
            _ => Hat(0, -260, .85f).Bobs(0, 130, .1f).Bobs(0, 130, .8f),
        };
        return On(Place.Street, Scene(part, Group("places", 0, 0, World.Width, World.Height,
        [
            .. pages.Select((page, i) =>
            {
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
        static Node Fox(float x, Pose pose, float size = 1.3f, float y = Foot) => Friend("fox", x, pose, size, y);
        static Node RedNose(Node fox) => fox.OnFace(Pic("🔴", 0, 0, 0), .17f, .26f);
        return TalkInPictures(
            Ring(1.3f, 0, Mood.Night, new Confetti(), Beam(-330), Beam(330), Clown(-330, Pose.Dance), RedNose(Fox(330, Pose.Dance)).Feels(Feeling.Happy)),
            ("🤡 happy", "Fox, do you like my circus?", View(new(Place.Park, Mood.Evening), 1.3f, -200, 40, Pic("🎪", 330, 60, 980), Fox(330, Pose.Stand, .95f, -420), Clown(-480, Pose.Explain, 1.5f, -520))),
            ("fox happy", "I love it! I want to be in your show.", View(new(Place.Park, Mood.Evening), 2, 500, 200, Pic("🎪", 420, 260, 1900).Floating(), Fox(-60, Pose.Promise, 2, -760), Pic("❤️", -560, 250, 260).Floating().Comes(.4f), Pic("❤️", 480, 300, 200).Floating().Comes(.7f))),
            ("🤡 happy", "Good! Can you juggle?", Ring(1.2f, -100, Mood.Day, Clown(-260, Pose.Juggle, 1.2f), Hat(330, -330, .7f), Fox(770, Pose.Clap, 1.1f))),
            ("fox scared", "Of course! One … two … ouch!", Ring(1.6f, 100, Mood.Day,
                [Fox(0, Pose.Head, 1.5f, -480).Feels(Feeling.Cries), .. new[] { "🔴", "🟡", "🔵" }.Select((ball, i) => Pic(ball, -200 + i * 200, 560, 170).Floating().Moves(-420 + i * 420, -330, .2f + i * .3f, .6f)), Pic("💥", 170, 330, 260).Floating().Comes(.7f)])),
            ("🤡 worried", "Are you an acrobat? Can you stand on your hands?", Ring(1.3f, 200, Mood.Evening, Beam(330, 1000, "#FFC2E0"), Clown(-460, Pose.Point, 1.3f), Acrobat(330, Foot, 760, "girl"))),
            ("fox", "Look! I can … whoops!", Ring(1.4f, -200, Mood.Night, Beam(-330, 900), Beam(430, 800, "#9BEBFF"),
                Acrobat(-330, Foot, 820, "fox").Turns(-12, .2f, .3f).Turns(10, .5f, .3f).Leaves(.9f), Fox(-330, Pose.SitOnTheGround, 1.5f, Foot).Appears(.9f).Sounds("fx:splash", .9f), Pic("💫", -330, 400, 260).Floating().Comes(1),
                Hat(430, 100, .85f).Turned(180).Wobbles(4, .3f).Wobbles(4, 1.1f))),
            ("🤡 laughs", "Listen! Everybody is laughing!", Ring(2, 0, Mood.Evening,
                [
                    .. new[] { "owl", "panda", "mum", "rabbit" }.Zip([-760, -400, 400, 760], (who, x) => Friend(who, x, Pose.Laugh, 1.3f, -440)), Hat(0, -330, .75f).Wobbles(6, .2f).Wobbles(6, 1),
                    Scenic.Box(0, -450, 1980, 360, 0, "#D92F45", "#A81E34"), Scenic.Box(0, -275, 1980, 36, 0, "#FFD257"),
                ])),
            ("fox proud", "Then I'm a clown, too!", Ring(1.8f, 200, Mood.Night, Beam(0, 1500), RedNose(Fox(0, Pose.Wave, 2, -760)))))
            .Speaks("🤡", with: "zarir");
    }

    // The hat goes home through the world, and climbs higher and higher.
    public Node V8()
    {
        const string line = "There's my hat! Come, we follow it!";
        static Node Rabbit(float x, float size = .9f) => Spot("rabbit", x, -150, 300, 460, Friend("rabbit", x, Pose.Wave, size, Foot));
        static Node Bear(float x) => Spot("bear", x, -150, 380, 480, Strong(x));
        static Node Tent(float x, float size = 900) => Pic("🎪", x, Foot + size * .47f, size);
        static Node Cannot() => Spot("fox", -330, -150, 340, 460, AsOne([Friend("fox", -330, Pose.Shrug, .95f, Foot).Feels(Feeling.Sad), .. SideBySide(3, 130).Select(x => Pic("🔴", x - 330, Foot + 10, 90))]));

        Node bows = Clown(-300, Pose.Beg, 1.15f), cold = Friend("⛄", -260, y: Foot);
        var quiz = By(new C4_L21_V8 { initStr = line, initClip = Spoken(line, "zarir") }, () => AskOnPages(Place.Circus, "mei",
            new("It's a big tent with a flag on top.", "circus", Page(Place.Beach,
                Other("beach umbrella", "⛱️", -380, -190, 440),
                Spot("circus", 200, 0, 620, 780, Tent(200), Friend("🐘", 200, Pose.Laugh, 1.7f, Foot), Tent(200, 700).Moves(200, 330, .1f, .4f).Wobbles(5, .6f)),
                Other("boat", "⛵", 760, -200, 400))),
            new("His feet are up, and his head is down.", "acrobat", Page(new Backdrop(Place.Mountains, Mood.Snow),
                Rabbit(-360),
                Spot("acrobat", 200, -60, 560, 720, Acrobat(200, Foot, 760), Acrobat(200, Foot, 760).Wobbles(5, .2f), Pic("⛄", 200, 420, 210).Floating().Comes(.9f)),
                Bear(750))),
            new("Three balls, two hands, and nothing falls! Who can do it?", "juggle", Page(Place.Farm,
                Cannot(),
                Spot("juggle", 250, -40, 520, 800, Clown(250, Pose.Juggle, 1.1f), Clown(250, Pose.Juggle, 1.1f, holds: "🐔")),
                Bear(750))),
            new("It's black and very tall. Put it on your head!", "top hat", Page(new Backdrop(Place.Castle, Mood.Evening),
                bows, Other("ball", "⚽", 60, -280, 240),
                Spot("top hat", 420, -160, 460, 460, Pic("🎩", 420, -170, 520), new Instead { of = bows }, Clown(-300, Pose.Run, 1.15f).Moves(-190, Foot, .1f, 1.2f), Hat(420, Foot, .8f).Moves(560, Foot, .1f, 1)),
                Other("umbrella", "☂️", 820, -230, 300))),
            new("The lights go on, and the clown bows. What is it?", "show", Page(new Backdrop(Place.Street, Mood.Night),
                Other("house", "🏠", -370, -190, 420),
                Spot("show", 220, 0, 680, 720, Pic("show", 220, 0, 760).Floating(), Pic("show", 220, 0, 760).Floating(), Clown(220, Pose.Bow, 1.1f, -430), Pic("👏🏻", 650, 120, 260).Floating().Comes(.4f)),
                Other("bus", "🚌", 780, -220, 360))),
            new("It has two feet, and it's running away!", "top hat", Page(Place.Desert,
                Other("ball", "⚽", -330, -260, 280),
                Spot("top hat", 200, -80, 460, 620, Hat(200, Foot, 1), Hat(200, Foot, 1).Moves(200, -60, .1f, .3f).Turns(180, .1f, .4f).Moves(200, 240, .4f, .3f)),
                Other("shoe", "👟", 720, -260, 320))),
            new("Look, she can stand on her hands, too!", "acrobat", Page(new Backdrop(Place.River, Mood.Evening),
                Bear(-360),
                Spot("acrobat", 220, -60, 560, 720, Acrobat(220, Foot, 760, "girl"), Acrobat(220, Foot, 760, "girl"), Pic("🐸", 190, 420, 210).Floating().Comes(.2f)),
                Rabbit(740))),
            new("Three eggs go up. Do they come down again?", "juggle", Page(Place.Kitchen,
                Spot("pip", -350, -180, 300, 420, Friend("pip", -350, Pose.Refuse, .95f, Foot)),
                Spot("juggle", 220, -40, 520, 800, Friend("bear", 220, Pose.Juggle, 1.05f, Foot, "🥚"), Friend("bear", 220, Pose.Head, 1.05f, Foot).Feels(Feeling.Surprised), Pic("🍳", 240, 330, 300).Floating().Comes(.2f)),
                Spot("mum", 740, -150, 300, 480, Friend("mum", 740, Pose.Hold, .95f, Foot, "🥞"))).Bare(Furnishing.Table)),
            new("It begins at three o'clock. Sit down, please!", "show", Page(new Backdrop(Place.Theatre, Mood.Evening),
                Other("umbrella", "☂️", -360, -230, 300),
                Spot("show", 220, -20, 640, 760, AsOne(Pic("show", 220, -40, 700).Floating(), Clock(3, 0, 220, 330, 220)), Pic("show", 220, -40, 700).Floating(), Clown(220, Pose.Juggle, .95f, -330)),
                Other("ball", "⚽", 760, -270, 260))),
            new("We are home! The clown lives in it, and the hat, too.", "circus", Page(new Backdrop(Place.Park, Mood.Night),
                Other("slide", "🛝", -370, -200, 420),
                Spot("circus", 220, 20, 660, 820, AsOne(Pic("soft light", 220, 0, 1500).Floating(), Tent(220, 940)), Pic("soft light", 220, 0, 1700).Floating(), Tent(220, 940), Clown(220, Pose.Cheer, .75f, -390), Pic("🎉", -230, 230, 280).Floating().Comes(.3f), Pic("🎉", 700, 200, 280).Floating().Comes(.6f)),
                Other("fountain", "⛲", 770, -210, 400)))));
        var scene = WithCounter(quiz, Ring(1.3f, 0, Mood.Night, new Confetti(), Beam(150, 1300),
            Friend("mouse", 150, Pose.Cheer, 1.6f, -420).Feels(Feeling.Happy), Pic("🎩", 150, 330, 330).Floating().Wobbles(8, .2f), Clown(-500, Pose.Mouth, 1.25f)));
        foreach (var i in Enumerable.Range(0, 11))
        {
            if (i > 0) scene.Add(Named($"box {i}", Scenic.Box(-820, Foot + i * 44 - 30, 170, 42, 12, Scenic.Strong[i % 5], Scenic.Strong[i % 5].Darker(.15f))).With(answer: i));
            scene.Add(Hat(-820, Foot + i * 44 - 8, .3f).With(answer: i));
        }
        return scene.Ends("mouse", "Surprise! It's me! I want to be in the show, too.")
            .Farewell(([("🤡 happy", "Mouse, you are my star! Here is a little hat for you."), ("mouse surprised", "Thank you! Oh no, it's running away!")],
                Ring(1.5f, 100, Mood.Night, Beam(200, 1100), Clown(-430, Pose.Clap, 1.4f, -450), Friend("mouse", 180, Pose.Cheer, 1.4f, -430), Hat(560, Foot, .4f).Comes(3).Moves(860, Foot, 4.5f, 2))))
            .Speaks("🤡", with: "zarir");
    }
}
