namespace Kestova.Camps;

// What is written on the posters, and what was in the show.
public sealed partial class C4_L21
{
    const float Foot = -430;

    static Node Ring(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Circus), zoom, x, 60, [InTheLight((int)(zoom * 10) + (int)MathF.Abs(x) / 100), .. there]);

    static Node Tent(int look, params IEnumerable<IPiece?> there) => Page(Place.Circus, [InTheLight(look), .. there]);

    // With each trick it has another colour.
    static Node ManyLights() => AsOne([new ChangesWithAnswers(), .. Enumerable.Range(0, 5).Select(look => Later(InTheLight(look)))]);

    /// <summary>During the show whoever is in the ring stands in the light, which has many colours, and others sit in the first row.</summary>
    static Node InTheLight(int look)
    {
        var (dark, bright) = (look % 5) switch
        {
            0 => ((Color)"#3B249C", (Color)"#FFE98A"), 1 => ("#0F4F9C", "#9BEBFF"), 2 => ("#8C1F5C", "#FFC2E0"), 3 => ("#0E6B55", "#D2FF9E"), _ => ("#A83A1E", "#FFD08A"),
        };
        string[] rows = look % 2 == 0 ? ["owl", "🐸", "duck", "grandma", "panda", "dad", "🐷"] : ["🐑", "mum", "🐒", "rabbit", "🐘", "jun", "🐧"];
        var near = look % 3 == 0 ? 300 : 230;
        const float top = 560, sand = -330;
        Node Beam(float from, float to) => Scenic.Cut(FormattableString.Invariant($"M {from - 40} {-top} L {from + 40} {-top} L {to + 400} {-sand} L {to - 400} {-sand} Z"), 0, bright.Fade(.5f), bright.Fade(.28f));
        return Group("lights", 0, 0, 0, 0,
        [
            Scenic.Box(0, 0, 1980, 1140, 0, dark.Fade(.5f), dark.Fade(.35f)),
            .. rows.Zip(SideBySide(7, 270), (who, x) => Pic(Doing(who, Pose.Clap), x, near / 2 - 220, near).Floating()),
            Scenic.Box(0, -215, 1980, 70, 0, "#D92F45", "#A81E34"), Scenic.Box(0, -178, 1980, 14, 0, "#FFD257"),
            Beam(-700, -380), Beam(700, 380),
            Scenic.Oval(0, -410, 1900, 300, bright.Lighter(.45f).Fade(.82f)),
            // Red cloth hangs from the roof, with a lamp at each fold.
            .. SideBySide(9, 230).Select(x => Scenic.Oval(x, 540, 250, 210, "#E23A4E", "#A81E34")),
            .. SideBySide(10, 230).Select(x => Scenic.Oval(x, 470, 40, 40, "#FFF6C0", "#FFC83D")),
        ]);
    }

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
            View(new(Place.Park), 1.3f, 0, 40, Pic("🎪", 120, 10, 960), Friend("pip", -640, Pose.Point, 1.1f, Foot)),
            Ring(1.3f, 100, Clock(3, 0, -400, 200, 380), InCostume(240, Pose.Bow, 1.3f, Foot), Pic("🎶", 620, 300, 230).Floating().Comes(.4f)),
            Ring(1.5f, 200, InCostume(0, Pose.Cheer, 1.3f, -470), InTheAir(0, 360, 150)),
            Ring(1.4f, -200, Pic("boy on his hands", 0, -30, 860).Floating().Wobbles(6, .3f).Wobbles(6, 1)),
            Ring(1.7f, 0, Pic("🎩", 60, -60, 820).Floating(), Friend("mouse", -560, Pose.Cheer, 1.2f, Foot)),
        ];
        Node[] posters = [.. Words.Select((w, i) =>
        {
            Color[] paper = ["#8FD9FF", "#FFB3C7", "#FFE27A", "#B9F0A8", "#FFC08A"];
            return Group(w.Text, i * 300 - 600, 0, 570, 620,
                new Shape { Color = "#FFFBEF", Radius = 20, Shadow = 10 },
                Scenic.Box(0, 50, 520, 470, 16, paper[i], paper[i].Lighter(.4f)),
                Pic(w.Text == "show" ? "clock 3:00" : w.Picture, 0, 50, 450),
                Text(w.Text, 88, 0, -246, 540, 100, weight: 800),
                // Whoever is on it steps out.
                RightMark(570, 620).With(AsOne(StepsOut(i)).At(0, 80)),
                WrongSign(190)).Calls(part.buttonCallBack);
        })];
        static Node StepsOut(int i) => i switch
        {
            0 => AsOne(Pic("🎪", 0, 20, 520).Floating(), Friend("🐘", 0, Pose.Cheer, .55f, -250).Floating()),
            1 => AsOne(InCostume(0, Pose.Bow, .85f, -260), Pic("🎶", 210, 190, 150).Floating()),
            2 => AsOne(InCostume(0, Pose.Cheer, .8f, -280), AsOne(InTheAir(0, 0, 110)).Sized(.6f).At(0, 230)),
            3 => Pic("boy on his hands", 0, -20, 560).Floating().Turns(360, .1f, .7f),
            _ => AsOne(Friend("rabbit", 0, Pose.Cheer, .7f, -40).Floating(), Pic("🎩", 0, -110, 360).Floating().Turned(180)),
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
                Scenic.Box(0, 40, 1980, 940, 20, "#D9A878", "#B97B4B"), Near("fairy lights", -480, 400, 900), Near("fairy lights", 480, 400, 900),
                Friend("mouse", -560, Pose.Eyes, .8f, 110), InCostume(610, Pose.Cheer, .65f, 110),
                AsOne(new ThreeStars { Near = 1, Y = -10 }), .. posters,
            ])),
        ])));
    }

    // Fox can't do anything, and that is what he does best.
    public Node V5()
    {
        static Node Park(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Park), zoom, x, 40, there);
        static Node Clown(float x, Pose pose, float size = 1.25f) => InCostume(x, pose, size, Foot);
        static Node Fox(float x, Pose pose, float size = 1.25f) => Friend("fox", x, pose, size, Foot);
        static Node RedNose(Node fox) => fox.OnFace(Pic("🔴", 0, 0, 0), .17f, .26f);
        return TalkInPictures(
            Ring(1.3f, 0, new Confetti(), Clown(-330, Pose.Cheer), RedNose(Fox(330, Pose.Cheer))),
            ("🤡 happy", "Fox, do you like my circus?", Park(1.2f, 0, Pic("🎪", 130, 10, 900), Clown(-560, Pose.Explain), Fox(700, Pose.Stand, 1.1f))),
            ("fox happy", "I love it! I want to be in your show.",
                Park(1.6f, 200, Pic("🎪", 0, 110, 1500).Floating(), Fox(0, Pose.Cheer, 1.25f), Pic("❤️", -430, 260, 260).Floating().Comes(.4f), Pic("❤️", 430, 330, 200).Floating().Comes(.7f))),
            ("🤡 happy", "Good! Can you juggle?", Park(1.4f, -200, Clown(0, Pose.Cheer, 1.1f), InTheAir(0, 330, 130))),
            ("fox scared", "Of course! One … two … ouch!",
                Park(1.5f, 0, [Fox(0, Pose.Head, 1.3f).Feels(Feeling.Cries),
                    .. Enumerable.Range(0, 4).Select(i => Pic("⚽", -360 + i * 240, 560, 190).Floating().Moves(-560 + i * 370, -340, .2f + i * .25f, .7f)), Pic("💥", 170, 330, 230).Floating().Comes(.7f)])),
            ("🤡 worried", "Are you an acrobat? Can you stand on your hands?", Park(1.3f, 200, Clown(-460, Pose.Point), Pic("girl on her hands", 330, -50, 760).Floating().Wobbles(6, .3f).Wobbles(6, 1))),
            ("fox", "Look! I can … whoops!", Park(1.6f, -200, Pic("hat with a tail", 0, -60, 900).Floating().Wobbles(7, .4f).Wobbles(7, 1.1f))),
            ("🤡 laughs", "Listen! Everybody is laughing!", Park(1.4f, 0, [Clown(-560, Pose.Laugh), .. new[] { "🐘", "🐾🦁", "🐵", "🐷" }.Select((who, i) => Friend(who, -100 + i * 290, Pose.Cheer, .75f, Foot))])),
            ("fox proud", "Then I'm a clown, too!", Park(1.7f, 200, RedNose(Friend("fox", 0, Pose.Wave, 1.6f, -600)), Pic("🎉", 480, 260, 300).Floating().Comes(.5f))))
            .Speaks("🤡", with: "zarir");
    }

    public Node V8()
    {
        const string line = "Thank you for coming! What was in the show?";
        static Node Thing(string name, Sprite look, float x) => Spot(name, x, -250, 300, 300, Pic(look, x, -250, 300));
        static Node Star(string name, Node who, float x) => Spot(name, x, -120, 380, 620, who, who.Copy());
        static Node Found(string name, float x, float y, float width, float height, Node waits, params IEnumerable<IPiece?> then) => Spot(name, x, y, width, height, waits, then);
        static Node Hat(float x) => Pic("🎩", x, -230, 380);
        static Node Acrobat(float x) => Pic("boy on his hands", x, -130, 620).Floating();
        static Node Bear() => Pic("strong bear", 690, -170, 520).Floating();

        Node noseless = Friend("fox", -280, Pose.Ask, 1.2f, Foot), hungry = Friend("bear", -280, Pose.Beg, 1.15f, Foot).Feels(Feeling.Hungry),
            magic = Friend("mei", -280, Pose.Point, 1.2f, Foot), bows = InCostume(-280, Pose.Think, 1.2f, Foot), clown = InCostume(-280, Pose.Stand, 1.2f, Foot);
        var quiz = By(new C4_L21_V8 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.Circus, "mei",
            new("It's red and white with a flag on top.", "circus", View(new(Place.Park), 1.2f, 0, 40,
                Spot("house", -630, -110, 520, 560, Pic("🏠", -630, -120, 580)),
                Found("circus", 40, 40, 660, 860, Pic("🎪", 40, 40, 960), Pic("🎪", 40, 40, 960), InCostume(40, Pose.Wave, .72f, -410).Comes(.2f), Pic("🎉", 440, 250, 190).Floating().Comes(.5f)),
                Spot("bus", 670, -180, 500, 440, Pic("🚌", 670, -190, 520)))),
            new("His head is down, and his feet say hello.", "acrobat", Ring(1.3f, 200,
                Star("rabbit", Friend("rabbit", -300, Pose.Wave, 1.1f, Foot), -300),
                Found("acrobat", 210, -120, 480, 640, Acrobat(210), Acrobat(210).Turns(360, .1f, .8f)),
                Star("bear", Bear(), 690))),
            new("The clown has a red one on his face. Fox wants it, too!", "nose", Ring(1.5f, -200,
                noseless, Thing("hat", "🎩", 150), Found("nose", 470, -250, 300, 300, Pic("🔴", 470, -260, 302),
                    new Instead { of = noseless }, Friend("fox", -280, Pose.Dance, 1.2f, Foot).OnFace(Pic("🔴", 0, 0, 0), .17f, .26f).Feels(Feeling.Happy)), Thing("shoe", "👟", 780))),
            new("It's black, and a rabbit can jump out of it.", "top hat", Ring(1.4f, 0,
                magic, Thing("umbrella", "☂️", 130), Thing("ring", "⭕", 800), Found("top hat", 470, -230, 380, 380, Hat(470),
                    new Instead { of = magic }, Friend("mei", -280, Pose.Cheer, 1.2f, Foot).Feels(Feeling.Surprised), Friend("rabbit", 470, Pose.Jump, .9f, -80).Floating().Meant(), Hat(470).Turned(180)))),
            new("Five balls, two hands, and nothing falls!", "juggle", Ring(1.2f, 200,
                Star("fox", AsOne([Friend("fox", -300, Pose.Head, 1, Foot).Feels(Feeling.Sad), .. SideBySide(3, 130).Select(x => Pic("⚽", x - 300, -400, 100))]), -300),
                Found("juggle", 230, -60, 560, 760, AsOne([InCostume(230, Pose.Cheer, 1.05f, Foot), .. Enumerable.Range(-2, 5).Select(i => Pic("⚽", 230 + i * 130, 330 - i * i * 40, 110).Floating())]),
                    InCostume(230, Pose.Cheer, 1.05f, Foot), InTheAir(230, 290, 110)),
                Star("bear", Bear(), 690))),
            new("Fox throws them, and we eat them with honey.", "pancakes", Ring(1.4f, -200,
                clown, Thing("ball", "⚽", 150), Thing("ring", "⭕", 480), Found("pancakes", 800, -250, 300, 300, Pic("🥞", 800, -250, 310),
                    new Instead { of = clown }, InCostume(-280, Pose.Cheer, 1.2f, Foot), Pic("🥞", 130, 380, 230).Floating().Moves(-280, 300, .1f, .5f), Pic("🥞", 330, 420, 230).Floating().Moves(-280, 420, .4f, .5f)))),
            new("Sit down! The lights go out, and it begins.", "show", Ring(1.3f, 0,
                Thing("ball", "⚽", -300), Thing("umbrella", "☂️", 760),
                Found("show", 240, -60, 560, 700, AsOne(Scenic.Box(240, -60, 520, 700, 24, "#7A1F3D"), Pic("🎭", 240, 60, 400).Floating(), Text("3:00", 130, 240, -270, 460, color: Color.Yellow, weight: 800)),
                    Scenic.Box(0, 0, 1960, 1120, 0, "#141B3D90"), Scenic.Oval(240, -400, 760, 170, "#FFF3B8B0"), InCostume(240, Pose.Bow, 1.3f, Foot), Pic("🎶", 560, 260, 230).Floating().Comes(.3f)))),
            new("It's sweet, and the bees make it.", "honey", Ring(1.5f, 200,
                hungry, Found("honey", 140, -240, 320, 320, Pic("🍯", 140, -240, 330),
                    new Instead { of = hungry }, Friend("bear", -280, Pose.Eat, 1.15f, Foot, "🍯").Feels(Feeling.Yummy),
                    Pic("🐝", 560, 330, 200).Floating().Moves(-20, 300, .1f, 1.2f), Pic("🐝", 700, 200, 170).Floating().Moves(40, 130, .2f, 1.3f)), Thing("egg", "🥚", 480), Thing("banana", "🍌", 800))),
            new("Take it off your head, and bow!", "top hat", Ring(1.3f, -100,
                bows, Thing("ball", "⚽", 160), Found("top hat", 480, -230, 380, 380, Hat(480),
                    new Instead { of = bows }, InCostume(-240, Pose.Bow, 1.2f, Foot), Pic("🎩", 0, 60, 260).Floating().Moves(230, 350, .1f, .6f).Turns(360, .1f, .6f), Pic("👏🏻", 560, 200, 260).Floating().Comes(.4f)),
                    Thing("ring", "⭕", 810))),
            new("He can walk on his hands.", "acrobat", Ring(1.4f, 100,
                Star("lion", Friend("🦁", -300, Pose.Wave, 1.1f, Foot), -300), Star("clown", InCostume(200, Pose.Wave, 1.1f, Foot), 200),
                Found("acrobat", 700, -120, 460, 640, Acrobat(700), Acrobat(700).Moves(480, -130, .1f, .5f).Moves(700, -130, .7f, .6f).Wobbles(8, .1f).Wobbles(8, .8f))))));
        // With each answer somebody more stands on the others' shoulders.
        static IEnumerable<Node> Pyramid(float x, float foot, float size) =>
            new string[][] { ["bear", "panda", "🦁", "🐘"], ["fox", "rabbit", "mei"], ["duck", "pip"], ["mouse"] }.SelectMany((row, up) =>
                row.Zip(SideBySide(row.Length, size * .84f), (who, at) => Pic(Doing(who, Pose.Cheer), x + at, foot + size * (.5f + up * .78f), size).Floating()));
        var scene = WithCounter(quiz, Ring(1.2f, 0, [new Confetti(), .. Pyramid(0, -420, 270)]));
        foreach (var (i, who) in Pyramid(-745, -400, 125).Index()) scene.Add(who.With(answer: i + 1));
        return scene.Ends("fox", "Don't sneeze, Mouse! And that's the end of the show!");
    }
}
