/*
 * Builds four activities about buying and making clothes, each handed back as one scene. The first
 * is a picture story told by two voices; the second tells how a coat is made and then asks for
 * missing words; the third mixes talk in the shop with questions that have three things to choose
 * from; in the fourth the child types a word. Each fills tables of rows and then joins them to its
 * part from the scripts. A part finds its line, its picture and its words by the number of the
 * question, so these lists must keep the same order and length.
 */
using static Kestova.Camps.AskedCards;
using static Kestova.Camps.Worktops;

namespace Kestova.Camps;

// Whoever asks for clothes wears them at once.
public sealed partial class C10_L21
{
    /// <summary>
    /// One colour for the worktop in AtCounter and CalmCounter and for the plank that Watched adds,
    /// so that the plank looks like the end of the same counter.
    /// </summary>
    static readonly Color Counter = "#D98FA8";

    /// <summary>Whoever stands behind the counter, and what lies on it.</summary>
    static Node AtCounter(Node behind, params IEnumerable<IPiece?> there) => View(Place.Shop, 1.25f, 0, 60, [Wall(2), behind, Worktop(Counter), .. there]);

    /// <summary>
    /// Nothing is asked here: each of the 21 pages is a picture with the lines that are spoken to
    /// it, two on each page but the last, which has one.
    /// </summary>
    public Node V6()
    {
        // They take turns: Mouse begins.
        var line = 0;
        Tells[] Say(params string[] lines) => [.. lines.Select(l => new Tells(line++ % 2 == 0 ? "mouse" : TimsVoice, l))];
        // The shop assistant behind the counter, a little left of the middle, so that a customer
        // and a thing on the worktop fit beside her. Only the pose changes from page to page.
        static Node Sells(Pose pose) => Friend(Seller, -60, pose, 1.2f, Behind);
        // The white card and its text get the same x and y and are joined into one piece, so the
        // place is given once and the letters stay on the card.
        static Node Tag(string size, float x, float y) => AsOne(Flat("tag", x, y, 130, 100, Color.White, 18), Text(size, 76, x, y, 120, color: Color.Red, weight: 800));

        // The two see everything from the end of the counter.
        static Node Watched(Node page)
        {
            // The plank is 410 wide round 795, so it runs from 590 to 1000, the right edge of a
            // stage 2000 wide. Its top is at -234 + 32 = -202, and the two are set at -215, so
            // that their feet don't float above it. They are added last and stand in front of what
            // the page already has, so the things on the counter should keep to the left of them.
            page.Add(AsOne(
                Box(795, -234, 410, 64, 0, Counter.Lighter(.25f), Counter),
                Friend("mouse", 645, Pose.Stand, .95f, -215),
                Tim(860, Pose.Stand, .95f, -215)));
            // It is the same page that came in, now with the watchers on it, so a call can be
            // wrapped round AtCounter right inside a row.
            return page;
        }

        // What comes later in a list lies in front. On the page with the torn coat the legs and
        // paws come before the coat, the jumper that looks out comes after it, and the head comes
        // last. Its three buttons fly off in turn: i = 0, 1, 2 gives -700, 640, -700 as the side,
        // 330, 170, 10 as the height, and .3, .5, .7 as the delay. The lines speak of earlier
        // pages and of each other, so a page can't be moved on its own.
        return Pages.Of(new C10_L21_V6(),
            (
                InShop(0, Pic(LeatherCoat, 0, 90, 1080), Friend("bear", -720, Pose.Head, .62f).Feels(Feeling.Surprised), Friend("mouse", 640, Pose.PointUp, .6f), Tim(830, Pose.Head, .6f)),
                Say("Look, a brown leather coat!", "It's as big as a house.")),
            (View(Place.Shop, 1.4f, 0, 60, AsOne(Wall(3), Friend("bear", 0, Pose.Stand, 1, -325).Meant(), Curtain(0)).Sized(1.25f), Friend("mouse", -560, Pose.Point, 1.3f, -430).FacingRight(), Tim(600, Pose.Laugh, 1.3f, -430)), Say("Bear's taking it into the changing room.", "I can see his feet!")),
            (
                InShop(3,
                    [AsOne(BearsLegs(190), Paw(-285, -165, 150), Paw(285, -165, -150), Pic(LeatherCoat, 0, 0, 740),
                        // His jumper looks out.
                        Cut("M 0 -170 L 34 -110 L 8 -60 L 44 0 L 10 60 L 36 120 L 0 170 L -40 110 L -62 50 L -40 0 L -66 -60 L -36 -110 Z", 6, "#F59A94", "#E8766F").At(-95, -110),
                        BearsHead()).At(-60, 0),
                        .. SideBySide(3, 90).Select((y, i) => Pic("yellow button", -60, y - 120, 120).Moves(i == 1 ? 640 : -700, 330 - i * 160, .3f + i * .2f, .6f)),
                        Tim(640, Pose.Fall, 1.2f)]),
                Say("Rip! It's too small.", "That was the back.")),
            (Watched(AtCounter(Friend("bear", -160, Pose.Cheer, 1.5f, Behind - 90).Dressed("#FFC93C").Round(1.1f), Pic("🍋", 420, -110, 230))), Say("Now he's got something extra large.", "It fits! He looks like a lemon.")),
            (InShop(1, Friend("mouse", -560, Pose.Mouth, 1.6f).FacingRight().Feels(Feeling.Hungry), Pic("👢", -60, -110, 560), Tim(440, Pose.Refuse, 1.5f)), Say("Can we eat leather?", "No! It's for shoes and sofas.")),
            (
                Watched(AtCounter(AsOne(Customer("bear", Pose.Hold, "note 20"), Friend(Seller, 130, Pose.Shoulders, 1.2f, Behind).Feels(Feeling.Surprised)), Pic("🍯", -150, -40, 340),
                    AsOne(new[] { (60f, 60f), (180, 90), (330, 50) }.Select(drop => Oval(drop.Item1, -215, drop.Item2 * 1.8f, drop.Item2 * .6f, "#FFC93C", "#E9A02A"))))),
                Say("Is he paying with honey?", "No, with a very sticky banknote.")),
            (InShop(2, Friend("fox", -300, Pose.Cheer, 1.25f, wears: "👒"), Pic("✂️", 160, -190, 330), Friend("mouse", 560, Pose.Laugh, 1.2f)), Say("Fox wants a hat with two holes.", "For his ears, of course.")),
            (Watched(AtCounter(AsOne(Customer("bear", Pose.Think), Sells(Pose.Stand)), Pic(Dress, 300, 60, 560))), Say("Bear is back, and he's looking at a dress!", "A blue one? Bear?")),
            (InShop(0, Friend("bear", -250, Pose.PointUp, 1.2f), Pic(Dress, 90, 120, 680).Floating(), Tim(660, Pose.Eyes, 1.2f)), Say("He's holding it up. It's too long for him.", "And who is it for?")),
            (Watched(AtCounter(AsOne(Customer("bear", Pose.Ask), Sells(Pose.Point)), Pic(Dress, 290, 20, 460), Tag("M", 290, -40))), Say("He's asking for a smaller size.", "Medium, says the shop assistant.")),
            (InShop(2, Pic("silk-scarf", 0, 0, 900), Friend("mouse", -620, Pose.Dance, 1.3f), Tim(620, Pose.Dance, 1.3f), Pic("🐛", -200, -290, 230), Pic("🐛", 200, -290, 230)), Say("Feel it, Tim! It's made of silk.", "Thank you, little worms!")),
            (View(Place.Shop, 1.5f, 0, 60, Wall(3), Friend("bear", -330, Pose.Hush, 1.45f, -470), Friend("fox", 380, Pose.Whisper, 1.5f, -470)), Say("Fox is asking: Is that for you?", "It's a secret, says Bear.")),
            (View(Place.Shop, 1.6f, 0, 60, Wall(2), Friend("mouse", -330, Pose.Dance, 1.7f, -450).Feels(Feeling.Happy), Tim(380, Pose.Mouth, 1.7f, -450)), Say("I love secrets.", "I can't keep one.")),
            (
                InShop(1, Pic("🧦", 420, -230, 330), Friend("owl", 0, Pose.Shoulders, 1.4f),
                    AsOne(new[] { (-230f, 210f, .2f), (230, 150, .6f), (330, 260, 1) }.Select(drop => Pic("💧", drop.Item1, drop.Item2, 120).Moves(drop.Item1 * 1.2f, -290, drop.Item3, .6f))), Tim(-640, Pose.Point, 1.2f).FacingRight()),
                Say("Owl only wants to get out of the rain.", "She's dripping on the socks!")),
            (InShop(0, Friend("bear", -300, Pose.Hold, 1.25f, holds: Blouse), Friend("mouse", 420, Pose.Nose, 1.6f)), Say("Bear again! Now it's a blouse.", "It's as pink as your nose.")),
            (Page(Place.Meadow, Pic(Cotton, 480, 0, 760), Friend("bear", -420, Pose.Hold, 1.2f, holds: Blouse), Friend("mouse", 40, Pose.Nose, 1.1f)), Say("Is the material cotton?", "Yes, it smells of summer.")),
            (InShop(3, Friend("bear", -60, Pose.Shoulders, 1.3f).PutsOn(Blouse).Feels(Feeling.Effort), Friend("mouse", 600, Pose.Laugh, 1.4f), Tim(-660, Pose.Laugh, 1.4f)), Say("The first one is too tight.", "He's asking for another size.")),
            (
                View(Place.Shop, 1.6f, 0, 60, Wall(2), Pic(Buttoned, 60, 60, 900).Floating(), Friend("mouse", -640, Pose.Count, 1.4f, -450).FacingRight(), Tim(660, Pose.Kneel, 1.4f, -450), Oval(430, -330, 110, 60, "#E9EEF9", "#7E8CB0")),
                Say("This one has five silver buttons.", "I'll take the sixth. It's on the floor.")),
            (Watched(AtCounter(Customer("bear", Pose.Hold, "🎁"), Pic("🎀", 0, 0, 440))), Say("He's buying a ribbon, too!", "A dress and a blouse with a ribbon …")),
            (View(Place.Shop, 1.4f, 0, 60, Wall(1), Box(100, -20, 560, 880, 16, "#FFFDF5", "#E2CDB0"), Pic("🚪", 100, -20, 820).Wobbles(2, .2f).Wobbles(2, .9f), Friend("mouse", -560, Pose.Listen, 1.5f, -430).FacingRight(), Tim(640, Pose.Point, 1.5f, -430)), Say("For somebody very nice.", "Look at the door!")),
            (
                Page(Place.Party, Friend("grandma", -160, Pose.Dance, 1.2f).PutsOn(Dress), Friend("bear", -640, Pose.Hold, 1.05f, holds: "🎁"), Pic("🎂", 330, -170, 400),
                    Friend("mouse", 640, Pose.Cheer, 1.1f), Tim(850, Pose.Cheer, 1)),
                Say("It's Grandma, and it's her birthday!")));
    }

    /// <summary>Three large things to choose from, and what comes of the right one fills the stage.</summary>
    static QuestionPage Chosen(string line, string answer, string reply, Node page, Node then, Func<string, Sprite, float, IPiece?[], Node> lies, params IReadOnlyList<(string Name, Sprite Look)> three)
    {
        // The right thing is found by its name, and it alone gets a piece that brings the second
        // picture; the others get an empty array. With shoe, sock, hat and the answer "sock", the
        // one at 330 gets it. If no name equals the answer, nothing on the page leads on to the
        // picture. Zip stops after three places, so a fourth thing would not appear.
        foreach (var (thing, x) in three.Zip([-100f, 330, 760])) page.Add(lies(thing.Name, thing.Look, x, thing.Name == answer ? [AsOne(new Brings { what = then })] : []));
        // Brings only points to the second picture, so the picture must also be put on the page,
        // and it must be the very same node. It comes after the three things, so that it covers
        // them when it appears.
        page.Add(Later(then));
        return new(line, answer, page, reply);
    }

    /// <summary>
    /// One of the two ways to lay the things out, handed to Chosen as its lies; it has to keep the
    /// same parameters as Lies, which the counter pages use. The length of the array tells right
    /// from wrong here: a wrong thing has none and gets a bare spot, and the right one passes its
    /// piece on. So Chosen must give an empty array and never null.
    /// </summary>
    static Node OnGround(string name, Sprite look, float x, IPiece?[] found) => found.Length == 0
        ? Spot(name, x, -200, 400, 440, Pic(look, x, -200, 430))
        : Spot(name, x, -200, 400, 440, Pic(look, x, -200, 430), found);

    // Only a window is behind it.
    static Node CalmCounter(Mood hour, params IEnumerable<IPiece?> behind) => View(Place.Shop, hour, 2.2f, 0, -120, [.. behind, Worktop(Counter)]);

    // Tim makes a coat for Bear.
    public Node V7()
    {
        // Sewn on, with somebody in it.
        static Node Pocket(float x, float y, float size, Pose pose) => AsOne(
        [
            Group("in it", 0, 400, 1000, 1000, new Mask(), Tim(0, pose, 1, -520).Meant()),
            Named("coat", Cut("M -170 -100 H 170 L 158 90 Q 150 130 100 132 H -100 Q -150 130 -158 90 Z", 16, "#EDC088", "#CF9450")),
            Named("coat", Cut("M -178 -112 H 178 V -70 H -178 Z", 12, "#F0CB98", "#DDAE70")),
            .. Enumerable.Range(0, 7).Select(i => Stroke("M 0 0 H 22", 7, "#8A5A30").At(-112 + i * 34, -108)),
            .. new[] { -138f, 138 }.SelectMany(side => Enumerable.Range(0, 4).Select(i => Stroke("M 0 0 V 22", 7, "#8A5A30").At(side, 50 - i * 38))),
        ]).At(x, y).Sized(size);
        // The coat comes first and the pocket second, so the pocket is sewn on top, to the right
        // and below the middle. The story and both pictures of the sentence about the pocket use
        // it, and between those two only Tim's pose changes. Each call builds new nodes, so the
        // pictures share none.
        static Node Pocketed(Pose pose) => AsOne(Pic(Coat, 0, 60, 900), Pocket(130, -150, .85f, pose));
        // Paws and feet are there, but it is buttoned up over his head, and his ears make two bumps.
        static Node Headless(float size, Pose pose = Pose.Stand)
        {
            // The height of the head above the ground grows with the bear: at size 1.3 it is 330 *
            // 1.3 = 429. The buttoned-up cloth is drawn round its own zero, then scaled by the
            // same size and put there, so it covers the head at any size. Scale just one of them
            // and the ears no longer fit under the bumps.
            var neck = Ground + 330 * size;
            return AsOne(Friend("bear", 0, pose, size).PutsOn(Coat), AsOne(
            [
                Named("coat", Cut("M -150 50 C -205 -10 -205 -140 -172 -205 C -235 -275 -150 -355 -78 -280 Q 0 -305 78 -280 C 150 -355 235 -275 172 -205 C 205 -140 205 -10 150 50 Q 0 90 -150 50 Z", 12, "#F0CD96", "#DFB073")),
                Stroke("M 0 -285 Q 14 -120 0 68", 8, "#C08A52"), Stroke("M -120 -190 Q -150 -100 -120 10", 6, "#D2A066"), Stroke("M 120 -190 Q 150 -100 120 10", 6, "#D2A066"),
                .. new[] { -20f, 90, 200 }.Select(y => Oval(32, y, 34, 34, "#A06A3C", "#6E4424")),
            ]).At(0, neck).Sized(size).Meant());
        }
        // The coat on its stand.
        static Node OnStand(float x, float size) => AsOne(Oval(x, -425, 380, 64, "#A9744D", "#7A4E33"), Box(x, -300, 34, 260, 8, "#B97F4A", "#8F5E33"), Pic(Coat, x, size / 21, size).Floating());
        // It has the colour of the coat, somebody has been at it, and its corner is in his mouth.
        static Node Cloth() => AsOne([Flat("rail", 420, 430, 1100, 24, "#8FA3BC", 12),
            Named("coat", Cut("M 20 -430 H 900 V 380 Q 800 250 720 350 Q 640 210 560 310 Q 480 170 400 260 Q 320 110 240 210 Q 130 90 40 160 Q -60 40 -140 90 Q -240 10 -330 10 Q -370 -20 -330 -80 Q -60 -140 20 -430 Z", 12, "#F3D19A", "#D9A05B")),
            .. SideBySide(5, 150).Select(at => Cord("#C98E4C60", 9, new(450 + at, 400), new(464 + at, 130), new(440 + at, -50))),
            .. new[] { (-60f, 330f), (-130, -250), (30, -330), (200, -250), (330, -360) }.Select((to, i) => Stroke("M -40 0 Q -14 -34 8 0 T 56 0", 12, i % 2 == 0 ? "#D9A05B" : "#B9773A").At(-300, 30).Turned(i * 40).Moves(to.Item1, to.Item2, i * .12f, .6f))]);
        // The coat from close by.
        static Node Tweed() => AsOne([Named("coat", Box(0, 0, 2000, 1120, 0, "#F3D19A", "#DDA868")),
            .. SideBySide(17, 120).SelectMany(at => new[] { Flat("thread", at, 0, 26, 1120, "#B9773A38", 0), Flat("thread", 0, at, 2000, 26, "#FFF3D848", 0) })]);
        // So often the tape goes round him.
        static Node Measured(int times, Node bear) => AsOne([bear, .. Enumerable.Range(0, times).Select(i => AsOne(
            [Box(0, -150 + i * 74, 350 - i * 12, 44, 18, "#FFD75A", "#F0B429"), .. SideBySide(11, 28).Select(x => Flat("mark", x, -140 + i * 74, 5, 20, "#7A4A12", 2))]))]);
        (string Line, Node Page)[][] told =
        [
            [
                ("Today I'm going to be a tailor.", View(Place.Room, Mood.Day, 1.5f, Tim(-160, Pose.Hold, 2.2f, -480, "🪡"), Pic("🧵", 500, -170, 560)).Bare()),
                ("I'm making a coat for Bear!", View(Place.Room, Mood.Day, 1.5f, Friend("bear", -160, Pose.Cheer, 1.55f, -430), Tim(480, Pose.PointUp, .9f, -430)).Bare()),
            ],
            [
                ("First I measure him.", View(Place.Room, Mood.Day, 1.5f, Friend("bear", 160, Pose.Stand, 1.5f, -430), Tim(-460, Pose.Hold, 1.1f, -430, "tape-measure").FacingRight()).Bare()),
                ("I walk round him once.", View(Place.Room, Mood.Day, 1.5f, Measured(1, Friend("bear", 0, Pose.Stand, 1.5f, -430)), Tim(-900, Pose.Run, 1, -430).FacingRight().Walks(-420, .2f)).Bare()),
                ("It takes ten minutes.", View(Place.Room, Mood.Evening, 1.5f, Measured(3, Friend("bear", 0, Pose.Stand, 1.5f, -430).Feels(Feeling.Tired)), Tim(470, Pose.Run, 1, -430), Clock(4, 10).At(-560, 200)).Bare()),
                ("He's asleep now.", View(Place.Room, Mood.Night, 1.5f, Friend("bear", 60, Pose.Sleep, 1.6f, -400), Tim(-640, Pose.Hush, 1.2f, -430).FacingRight()).Bare()),
            ],
            [
                ("Then I choose the material.", View(Place.Market, Mood.Day, 1.5f, Pic("cloth-rolls", 260, -60, 800), Tim(-480, Pose.Think, 1.5f, -430).FacingRight())),
                ("Cotton is too thin for winter.", View(Place.Snow, Mood.Snow, 1.5f, Tim(-160, Pose.Shoulders, 1.8f, -430).PutsOn("👕").Feels(Feeling.Scared).Wobbles(3, .1f, .2f).Wobbles(3, .5f, .2f).Wobbles(3, .9f, .2f), Pic(Cotton, 480, -130, 620))),
                ("Silk is too expensive for me.", View(Place.Shop, Mood.Day, 1.5f, Pic("silk-scarf", 360, 60, 760), Panel("price", 400, -230, 330, 150, Color.White, Text("$999", 100, 0, 0, 300, weight: 800)), Tim(-400, Pose.Hold, 1.6f, -430, "👛").Feels(Feeling.Sad).FacingRight())),
                ("Wool is just right!", View(Place.Meadow, Mood.Day, 1.5f, Tim(110, Pose.Cheer, 1, -70).Meant(), Friend("🐑", 0, Pose.Stand, 1.8f, -430))),
            ],
            [
                ("I cut the cloth with my teeth.", View(Place.Kitchen, Mood.Day, 1.5f, Tim(-400, Pose.Shoulders, 2.1f, -480).FacingRight().Feels(Feeling.Effort), Cloth()).Bare()),
                ("It tastes of sheep.", View(Place.Kitchen, Mood.Day, 1.5f, Tim(-400, Pose.Mouth, 1.9f, -480).FacingRight(), Friend("🐑", 400, Pose.Stand, 1.6f, -430).Feels(Feeling.Surprised)).Bare()),
            ],
            [("I'm sewing the left sleeve.", View(Place.Room, Mood.Evening, 1.5f, OnStand(160, 960), Tim(-600, Pose.Hold, 1.5f, -430, "🪡").FacingRight()).Bare())],
            [("I'm sewing the right sleeve.", View(Place.Room, Mood.Night, 1.5f, Pic("soft light", 300, 0, 1200), OnStand(-160, 960), Tim(600, Pose.Hold, 1.5f, -430, "🪡").Feels(Feeling.Tired)).Bare())],
            [
                ("I've sewn myself into the pocket!", View(Place.Room, Mood.Night, 1.5f, Pocketed(Pose.Cheer)).Bare()),
                // The cloth is all around him.
                ("Help!", Page(Place.Paper, Tweed(), Pic("red button", -700, 230, 230), Pic("red button", -700, -170, 230), Pocket(160, -200, 1.7f, Pose.Cheer))),
            ],
            [("Mouse gets me out.", View(Place.Bedroom, Mood.Day, 1.5f, OnStand(-560, 860), Friend("mouse", 20, Pose.Pull, 1.6f, -430).AtIt(), Tim(480, Pose.Fall, 1.5f, -400)).Bare())],
            [("She brings the buttons.", View(Place.Bedroom, Mood.Day, 1.5f, Friend("mouse", -160, Pose.Carry, 2, -440, "red button"), Pic("red button", 420, -230, 330), Pic("red button", 740, -270, 260)).Bare())],
            [
                ("One is a coin.", Page(Place.Paper, Tweed(), Stroke("M 0 -600 V 600", 10, "#B98040").At(420, 0), Pic("red button", 200, 330, 260), Coin(5, 200, 20, 300), Pic("red button", 200, -290, 260),
                    Tim(-480, Pose.Head, 1.8f, -480).Feels(Feeling.Surprised).FacingRight().Meant())),
                ("Never mind!", View(Place.Bedroom, Mood.Day, 1.5f, OnStand(300, 960), Pic("red button", 300, 150, 110), Coin(5, 300, 0, 150), Pic("red button", 300, -150, 110), Tim(-440, Pose.Shrug, 1.7f, -430).FacingRight()).Bare()),
            ],
            [
                ("Now Bear is trying it on.", View(Place.Snow, Mood.Day, 1.5f, Headless(1.3f).At(200, -90).Wobbles(5, .1f), Tim(-440, Pose.Clap, 1.3f, -430).FacingRight())),
                ("The left arm is fine.", View(Place.Snow, Mood.Day, 1.5f, Headless(1.3f, Pose.Wave).At(160, -90), Tim(-480, Pose.Point, 1.3f, -430).FacingRight())),
                ("The right arm is fine.", View(Place.Snow, Mood.Day, 1.5f, Headless(1.3f, Pose.Wave).Mirrored().At(-160, -90), Tim(480, Pose.Point, 1.3f, -430))),
                ("But where's his head?", View(Place.Snow, Mood.Evening, 1.5f, Headless(1.3f).At(260, -90), Tim(-360, Pose.Head, 1.9f, -480).Feels(Feeling.Surprised).FacingRight())),
            ],
            [
                ("I forgot the hole!", View(Place.Snow, Mood.Evening, 1.5f, Tim(0, Pose.Eyes, 2.2f, -500))),
                ("Snip, snap!", View(Place.Snow, Mood.Evening, 1.5f, Headless(1.3f).At(60, -90), Pic("✂️", -520, 260, 460).Turned(90).Moves(-260, 260, .2f, .8f))),
                ("Hello, Bear!", View(Place.Snow, Mood.Day, 1.5f, Friend("bear", 160, Pose.Wave, 1.7f, -530).PutsOn(Coat), Tim(-480, Pose.Wave, 1.3f, -430).FacingRight())),
                ("It fits.", View(Place.Snow, Mood.Day, 1.5f, Friend("bear", 260, Pose.Dance, 1.45f, -430).PutsOn(Coat), Tim(-360, Pose.Dance, 1.5f, -430))),
            ],
        ];
        // The story's pictures are built with View or Page and have the stage to themselves. These
        // belong to sentences that are read, so they go through SentenceStages.AboveWords instead.
        static Node Out(Place place, params IEnumerable<IPiece?> there) => SentenceStages.AboveWords(new(place), there);
        // The number of lines on each page of the story: 2, 4, 4, 2, 1, 1, 2, 1, 1, 2, 4, 4, which
        // makes 28. FirstGap is their sum, so questions 0 to 27 are told and question 28 is the
        // first with a missing word. It is taken from the table itself, so a line added there
        // moves the border by itself.
        var part = new C10_L21_V7 { count = [.. told.Select(t => t.Length)] };
        // Only the eight sentences go in here, each with its word in brackets, three words that
        // don't fit, and the pictures before and after. The steps below work on what the part
        // holds after this call, its problems and its cards, so they can't be moved above it. The
        // story is put in front of them afterwards.
        var scene = part.OnPages(Place.Room,
            ("The coat is made of warm [wool].", "silk, rubber, leather",
                Out(Place.Meadow, Tim(-360, Pose.Think, 1.4f), Pic(Coat, 320, 10, 560)), Out(Place.Meadow, Tim(-360, Pose.Cheer, 1.4f), Friend("🐑", 320, Pose.Cheer, 1.3f))),
            ("Help! Tim is in the [pocket].", "sleeve, glove, collar",
                Out(Place.Room, Pocketed(Pose.Cheer)), Out(Place.Room, Pocketed(Pose.Shout))),
            ("Next, I want a dress made of [silk].", "wool, cotton, leather",
                Out(Place.Room, Friend("mouse", -300, Pose.Beg, 1.5f), Pic("🐛", 360, -100, 400)), Out(Place.Room, Friend("mouse", 0, Pose.Dance, 1.5f).PutsOn(Dress), Pic("🐛", 560, -150, 260))),
            ("Jun's T-shirt was once a plant. It's made of [cotton].", "leather, wool, silk",
                Out(Place.Farm, Friend("jun", -340, Pose.Point, 1.25f), Pic(Cotton, 320, -20, 560)), Out(Place.Farm, Friend("jun", -340, Pose.Cheer, 1.25f).PutsOn("t-shirt-plain"), Pic("t-shirt-plain", 340, 20, 480))),
            ("Fox's boots are made of [leather].", "wool, cotton, silk",
                Out(Place.Desert, Friend("fox", -330, Pose.Beg, 1.3f), Pic("👢", 340, -60, 500)), Out(Place.Desert, Friend("fox", -330, Pose.Dance, 1.3f).PutsOn("👢"), Pic("🐎", 380, -30, 600))),
            ("The glass slipper [fits] only one girl.", "eats, cuts, sews",
                Out(Place.Castle, Friend("bear", -340, Pose.Shrug, 1.2f), Pic("glass-shoe", 320, -90, 460)), Out(Place.Castle, Friend("👸🏻", 60, Pose.Dance, 1.1f), Friend("bear", -520, Pose.Clap, 1.1f))),
            ("S means small, and M means [medium].", "large, extra large, extra small",
                Out(Place.Shop, Pic(Shirt("S"), -400, 40, 330), Pic(Shirt("M"), 0, 40, 440), Pic(Shirt("L"), 470, 40, 560)), Out(Place.Shop, InShirt("M", "mei", 0, Pose.Cheer, 1.35f, Ground), Pic(Shirt("S"), -480, 40, 330), Pic(Shirt("L"), 520, 40, 540))),
            ("Mei is buttoning up her new [blouse].", "sock, scarf, ribbon",
                Out(Place.Bedroom, Friend("mei", -330, Pose.Cheer, 1.3f), Pic(Buttoned, 320, 10, 560)), Out(Place.Bedroom, Friend("mei", 0, Pose.Dance, 1.4f).Wears(Clothes.TShirt).PutsOn(Blouse), Pic("✨", 460, 200, 260).Comes(.1f))));
        // These are for reading.
        foreach (var question in part.problems) question._questionAudio = null;
        // The told lines go in front, with no answer, and the eight sentences follow, 36 in all.
        // The right side is worked out before the list is replaced, so the old problems are still
        // there to be copied. It has to come after the loop above: that one takes the sound from
        // the sentences, and if it ran later, Tim's lines would fall silent too.
        part.problems = [.. told.SelectMany(t => t).Select(t => TimsVoice.Asks(t.Line, "")), .. part.problems];
        // No words lie there while it is told.
        var words = part.cardTransList[0].Parent!.Parent!;
        // The sentences' words are found by the number of the question, but the story now takes
        // the first 28 numbers. So one empty, hidden group is put in at the front for each told
        // line, and the words of the first sentence move from place 0 to 28. The groups are all
        // alike, so it doesn't matter that each is pushed in before the last. Their holder is
        // reached from the first card, two parents up, which needs at least one card to be there.
        foreach (var _ in told.SelectMany(t => t)) words.Add(Later(Group("told", 0, 0, 0, 0)), 0);
        // Each line has a picture of its own.
        part.objarray = [.. told.Select((t, i) => Later(new Node("told") { With = { new TurnsWithQuestions { First = part.count[..i].Sum() }, t.Select(line => Later(line.Page)) } }.Fill()))];
        // TellQuestion only shows and hides these pages, so they have to be on the scene already.
        // Each holds the pictures of its own lines and starts counting at the sum of the counts
        // before it: the third page begins at 2 + 4 = 6, so question 7 is its second line, "Cotton
        // is too thin for winter." From question 28 on the part asks for page -1, and none of them
        // is seen.
        foreach (var page in part.objarray) scene.Add(page);
        return scene;
    }

    /// <summary>
    /// Four customers talk with the shop assistant, and after each talk Tim asks what was wanted;
    /// Pip comes at the end with a question alone. Of the 26 pages five have an answer, and the
    /// script tells them apart by that: an empty answer is only told, and any other goes to the
    /// child. The talk gives the clues, so a question must stay behind the lines that lead to it.
    /// </summary>
    public Node V8()
    {
        (string, Sprite) sock = ("sock", "🧦"), boots = ("boots", Wellies), scarf = ("scarf", "🧣"), gloves = ("leather gloves", Glove), woolly = ("woolly gloves", "🧤"), hat = ("hat", "👒"), shoe = ("shoe", "👞"), silk = ("silk scarf", "silk-scarf");
        // The empty answer is what makes the line one that is only told, so it must stay empty.
        // The voice is kept beside the page, because the page has no place for it, and a mood may
        // follow the name, as in "panda happy".
        static (string Who, QuestionPage Page) Says(string who, string line, Node page) => (who, new(line, "", page));
        // Near the eye, in one of the shop's corners.
        static Node Near(int corner, params IEnumerable<IPiece?> there) => View(Place.Shop, 1.4f, 0, 60, [Wall(corner).Sized(1.25f), .. there]);
        // Like the one on the counter, but it goes all the way to the door.
        static Node LongSock() => AsOne(
        [
            Named("coat", Cut("M -560 -100 H 560 V -290 Q 560 -380 660 -380 Q 760 -380 760 -290 V 0 Q 760 100 660 100 H -560 Z", 24, "#3DE08A", "#22B866")),
            Named("coat", Cut("M 560 -230 V -290 Q 560 -380 660 -380 Q 760 -380 760 -290 V -230 Z", 20, "#4D8BF5", "#2A5BC4")),
            Named("coat", Cut("M 620 100 Q 610 0 760 -20 Q 760 100 660 100 Z", 16, "#4D8BF5", "#2A5BC4")),
            .. SideBySide(3, 80).Select((x, i) => Box(-500 + x, 0, 84, 224, 26, i % 2 == 0 ? "#3DE08A" : "#F0F26A", i % 2 == 0 ? "#22B866" : "#D3D93F")),
        ]).At(150, -300);
        (string Who, QuestionPage Page)[] pages =
        [
            Says("snail", "Good morning! I need something for my feet.", Near(1, Friend("snail", 0, size: 2.2f, y: -400))),
            Says(Seller, "How many feet have you got?", InShop(1, Friend("snail", -300, size: 1.5f), Friend(Seller, 330, Pose.Kneel, 1.3f))),
            Says("snail", "One. A very long one.", Near(0, Flat("ruler", 0, -330, 1300, 120, "#8ADBC0", 16), AsOne(SideBySide(16, 80).Select(x => Flat("mark", x, -300, 10, 60, "#24406B", 4))), Friend("snail", 0, size: 2, y: -275).Meant())),
            Says(Seller, "Then one is enough?", InShop(2, Friend("snail", -400, size: 1.4f), Friend(Seller, 330, Pose.Hold, 1.25f, holds: "🧦"))),
            Says("snail", "Yes, and make it warm and woolly, please.", View(Place.Meadow, 1.4f, 0, 60, Friend("🐑", 0, Pose.Stand, 1.7f, -420), Friend("snail", 40, size: .9f, y: 60).Meant())),
            (TimsVoice, Chosen("It's woolly, and it goes inside a boot. What's she buying?", "sock", "It's the longest sock in the shop.",
                CalmCounter(Mood.Day, Friend("snail", -620, size: 1.6f, y: -235).Meant()), View(Place.Shop, 1.9f, 0, 74, AsOne(Friend("snail", 0, size: 1.9f, y: 0)).At(-480, -390).Meant(), LongSock()), Lies, shoe, sock, hat)),
            Says("panda", "My ears are cold.", View(Place.Snow, 1.4f, 0, 60, Friend("panda", 0, Pose.Ears, 1.4f, -430), Pic("❄️", -560, 200, 260), Pic("❄️", 560, 60, 200))),
            Says(Seller, "Something for your head?", InShop(2, Friend("panda", -330, Pose.Listen, 1.15f), Friend(Seller, 330, Pose.Hold, 1.25f, holds: "🎩"))),
            Says("panda", "No, I want to see out.", Near(2, Friend("panda", 0, Pose.Shrug, 1.35f, -430), Pic("🎩", 0, 330, 460)).Meant()),
            Says(Seller, "This one is long. You wind it round and round.", InShop(3, Friend("panda", -420, Pose.Stand, 1.2f), Pic("🧣", 60, -60, 520), Friend(Seller, 560, Pose.Pull, 1.15f).AtIt())),
            Says("panda happy", "Now I'm a present!", Near(0, Friend("panda", 0, Pose.Dance, 1.3f, -430).PutsOn("🧣"), Pic("🎀", 0, 330, 330))),
            (TimsVoice, Chosen("What does he want round his neck and ears?", "scarf", "Now he's a present!",
                View(Place.Snow, 1.4f, 0, 60, Friend("panda", -600, Pose.Ears, 1.25f)),
                View(Place.Snow, Mood.Evening, 1.6f, 0, 60, Friend("panda", 0, Pose.Dance, 1.35f, -430).PutsOn("🧣"), Pic("🎀", 0, 350, 340), Pic("❄️", -620, 200, 230), Pic("❄️", 620, 100, 230)), OnGround, scarf, woolly, hat)),
            Says("rabbit", "It's raining in the forest.", View(Place.Forest, Mood.Rain, 1.4f, 0, 60, Friend("rabbit", 0, Pose.Head, 1.35f, -430).Feels(Feeling.Sad), Friend("snail", 560, size: 1.1f, y: -400))),
            Says(Seller, "I've got something made of rubber.", InShop(1, Friend("rabbit", -380, Pose.Clap, 1.2f), Friend(Seller, 300, Pose.Hold, 1.25f, holds: Wellies))),
            Says("rabbit", "Can I jump in them?", Near(1, Friend("rabbit", -260, Pose.Ask, 1.35f, -430), Pic(Wellies, 360, -200, 520))),
            Says(Seller, "Try!", InShop(3, InWellies(-260, Pose.Bow, 1.2f), Friend(Seller, 480, Pose.Clap, 1.2f))),
            Says("rabbit happy", "One, two, three!", Near(3, InWellies(0, Pose.Jump, 1.25f, -400))),
            (TimsVoice, Chosen("Her feet must stay dry. What does she need?", "boots", "Splash! Wonderful!",
                View(Place.Shop, Mood.Day, 1.4f, 0, 60, Friend("rabbit", -600, Pose.Shoulders, 1.2f)),
                View(Place.Forest, Mood.Rain, 1.7f, 0, 60, Oval(0, -400, 1300, 190, "#C4E9FF", "#6FB4EC"), Oval(0, -400, 1000, 120, "#E2F5FF", "#8CC8F4"),
                    Pic("💦", -470, -130, 480), Pic("💦", 470, -130, 480).Mirrored(), InWellies(0, Pose.Jump, 1.35f, -400)), OnGround, sock, shoe, boots)),
            Says("mei", "Grandma's hands are always cold.", View(Place.Snow, Mood.Evening, 1.3f, 0, 60, Friend("grandma", 160, Pose.Clap, 1.25f, -420), Friend("mei", -420, Pose.Point, 1.15f, -420), Pic("❄️", 560, 200, 230))),
            Says(Seller, "What size?", InShop(2, Friend("mei", -420, Pose.Think, 1.2f), Friend(Seller, 330, Pose.Hold, 1.25f, holds: "tape-measure"))),
            Says("mei", "Small. And leather, please, not wool.", Near(2, Friend("mei", -160, Pose.Refuse, 1.4f, -430), Pic("🧶", 460, -250, 360))),
            Says(Seller, "Why leather?", Near(0, Friend(Seller, 0, Pose.Shrug, 1.35f, -440))),
            Says("mei", "She drives a red car.", View(Place.Street, 1.3f, 0, 60, Friend("grandma", 0, Pose.Drive, 1.5f, -420), Pic("💨", -700, -250, 260))),
            Says($"{TimsVoice} scared", "Leather? Oh no!", AtNight(2, Tim(40, Pose.Shout, 1.2f, -10), Pic(Glove, 40, -180, 720))),
            (TimsVoice, Chosen("What does Mei want to buy?", "leather gloves", "Not that one! I live in it!",
                CalmCounter(Mood.Evening, Customer("mei", Pose.Ask)),
                View(Place.Shop, Mood.Evening, 2.2f, 0, -120, Friend("mei", -520, Pose.Head, 1.5f, -470).Feels(Feeling.Surprised), Tim(330, Pose.Shout, 1.5f, -190).Meant(), Pic(Glove, 330, -260, 900).Turned(180)), Lies, woolly, gloves, scarf)),
            // They come in what they have bought.
            (TimsVoice, Chosen("Pip is going to a party. She wants something shiny, made by worms.", "silk scarf", "She shines like a fish.",
                View(Place.Party, 1.4f, 0, 60, Friend("pip", -600, Pose.Beg, 1.35f)),
                View(Place.Party, Mood.Evening, 1.3f, 0, 60, Friend("panda", -620, Pose.Dance, 1.15f, -400).PutsOn("🧣"), InWellies(620, Pose.Dance, 1.15f, -400),
                    Friend("pip", 0, Pose.Dance, 1.6f, -450), Pic("silk-scarf", 0, -70, 480), Pic("✨", -300, 300, 260).Comes(.2f), Pic("✨", 300, 260, 260).Comes(.5f)), OnGround, scarf, silk, woolly)),
        ];
        // Made before the scene, since the scene is built round it and its questions are set
        // afterwards.
        var part = new C10_L21_V8();
        // AskOnPages takes one voice for all pages, so Tim's stands here for the moment, and the
        // voices in the table are left out.
        var scene = By(part, () => AskOnPages(Place.Shop, TimsVoice, [.. pages.Select(p => p.Page)]));
        // Now each line gets the voice of whoever says it. The list is made from the same table in
        // the same order, so question n still belongs to page n. The answers are carried over as
        // they are: an empty one keeps its page a told one, and "sock" keeps the first question a
        // question.
        part.problems = [.. pages.Select(p => p.Who.Asks(p.Page.Line, p.Page.Answer))];
        return scene;
    }

    /// <summary>
    /// Ten questions whose answer is typed. The child sees the picture, copies one of three labels
    /// and sends it; a right word shows the second picture of that page, and a wrong one empties
    /// the field for another try.
    /// </summary>
    public Node V9()
    {
        // In the shop a landscape comes first, so that it lies behind the pieces, and elsewhere
        // that entry is null. Rows can thus name any place without thinking of the walls.
        static Node At(Place place, params IEnumerable<IPiece?> there) => Page(place, [place == Place.Shop ? Landscape(new(place), 1.9f, 0, 74) : null, .. there]);
        // Three labels hang there to copy from. They begin alike and are equally long, so that the line tells which one it is.
        static Node Labelled(Node page, string words)
        {
            // The words are parted at a comma with a space, so both must be there in the row.
            // Three of them hang at 240, 70 and -100. A label is 360 wide round 745 and so takes
            // up 565 to 925, which is why the pictures that wait keep to the left of that. The
            // answer must be one of the words, or there is nothing to copy.
            page.Add(AsOne(words.Split(", ").Select((word, i) => Panel("label", 745, 240 - i * 170, 360, 130, Color.White, Text(word, 72, 0, 0, 330, weight: 800)))));
            // The labels are now part of the page itself and not beside it. So when Shows replaces
            // that page, the labels go with it, and the second picture may use the right side, as
            // the large shirt at 620 does.
            return page;
        }

        // Pairs the question with a node that holds both pictures: the one that waits, and a
        // hidden one named "then". CorrectAnswer looks for a child of just that name on the page
        // of the current question and shows it, so the name must stay the same in both places. The
        // Instead inside takes away the first picture, and it needs the very node that is on the
        // page. Labelled hands back that same node, so waits can be used for both.
        static (Question, Node) Shows(string line, string answer, string labels, Node waits, Node then) =>
            (Ask(line, answer), new Node("page") { With = { Labelled(waits, labels), Later(Named("then", AsOne(new Instead { of = waits }, then))) } }.Fill());
        (Question Asked, Node Page)[] asked =
        [
            Shows("It has buttons and a collar, and Mei wants to wear it.", "blouse", "button, blouse, basket",
                At(Place.Shop, Friend("mei", -300, Pose.Stand, 1.2f), Pic(Buttoned, 290, 30, 520)), At(Place.Shop, Friend("mei", 60, Pose.Dance, 1.2f).Wears(Clothes.TShirt).PutsOn(Blouse), Pic("✨", 460, 200, 300).Comes(.1f))),
            Shows("Knock first! Dad is in the changing …", "room", "rain, road, room",
                At(Place.Shop, Pic(ChangingRoom, 60, 10, 740), Friend("pip", -520, Pose.Knock, 1.2f)), At(Place.Shop, Pic(ChangingRoom, 260, 10, 740), Friend("dad", -260, Pose.Dance, .95f).PutsOn(Dress))),
            Shows("It makes thread for fine, shiny cloth. What's the cloth called?", "silk", "sock, silk, suit",
                At(Place.Shop, Pic("🐛", -60, -60, 760)), At(Place.Shop, Pic("silk-scarf", 200, 60, 680), Pic("🐛", -460, -160, 380))),
            Shows("What are a cowboy's boots made of?", "leather", "leather, lettuce, letters",
                At(Place.Desert, Friend("fox", -330, Pose.Shoulders, 1.2f).PutsOn("👢"), Pic("👢", 280, -70, 520)), At(Place.Desert, Pic("🐎", 260, 0, 700), Friend("fox", -420, Pose.Cheer, 1.1f).PutsOn("👢"))),
            Shows("A sheep gives it to us, and Grandma knits with it.", "wool", "wood, wall, wool",
                At(Place.Farm, Friend("🐑", -60, Pose.Stand, 1.6f)), At(Place.Farm, Friend("🐑", 360, Pose.Stand, 1.3f), Friend("bear", -360, Pose.Cheer, 1.1f).PutsOn("jumper"))),
            Shows("Not too big, not too small! Four letters! The shoe … her.", "fits", "feet, fits, five",
                At(Place.Castle, Pic("glass-shoe", 60, -20, 640)), At(Place.Castle, Pic("glass-shoe", 420, -80, 430), Friend("👸🏻", -260, Pose.Cheer, .95f))),
            Shows("M comes between S and L. What does it mean?", "medium", "medium, market, mirror",
                At(Place.Shop, Hung(("S", -740, 330), ("?", -320, 480), ("L", 230, 620)).At(0, -130)),
                At(Place.Shop, Friend("mei", 60, Pose.Cheer, 1.2f).Dressed("#FFC93C"), Pic(Shirt("S"), -520, 60, 300), Pic(Shirt("L"), 620, 60, 500))),
            Shows("A white ball on a plant becomes a shirt. What's the material?", "cotton", "collar, carrot, cotton",
                At(Place.Meadow, Pic(Cotton, 60, 20, 700)), At(Place.Meadow, Pic(Cotton, -420, 20, 560), Pic("t-shirt-plain", 360, 30, 560))),
            Shows("Bear wears XL. That means … large.", "extra", "empty, extra, early",
                At(Place.Snow, InShirt("XL", "bear", 60, Pose.Stand, 1.2f, Ground)), At(Place.Snow, Friend("bear", 60, Pose.Cheer, 1.2f).PutsOn(Coat), Pic("❄️", -520, 200, 260))),
            Shows("It's too big. Have you got a smaller …?", "size", "song, soup, size",
                At(Place.Shop, Friend("mouse", -330, Pose.Shrug, 1.2f), Pic("👒", -330, 150, 560)), At(Place.Shop, Friend("mouse", 60, Pose.Cheer, 1.6f, wears: "👒"))),
        ];
        // Questions and pages are drawn from one array, so the number of a question is also the
        // number of its page.
        var part = new C10_L21_V9 { problems = [.. asked.Select(a => a.Asked)] };
        // Gives back the board and, with it, the two pieces the part has to know: the field to
        // type in and the button to send with.
        var board = TypingBoard(out var field, out var send);
        // A click runs Submit, which goes on to OnButtonClick; that does nothing while clicking is
        // off or no question is there, and otherwise compares the word. The field and the picture
        // of the wrong answer must be handed over as well, since WrongAnswer empties the one and
        // makes the other pulse.
        send.Get<Button>()!.Clicked.Add(part.Submit);
        (part.value_input, part._imgWrong) = (field, send["wrong"]);
        // The pages go in through Seen, in the order of the questions, and CorrectAnswer later
        // looks them up under "seen" by number. The board comes after them, so it lies in front of
        // the pictures and can be used on all ten pages. InGlove is the picture for the end.
        var quiz = WithCounter(On(Place.Shop, Scene(part, Seen(asked.Select(a => a.Page)), board)), part, InGlove());
        // A word may be written as often as it takes.
        part.wrongMaxCount = 0;
        // Mouse's words belong to the picture from InGlove: they tell who sleeps in the glove, so
        // the two should be changed together.
        return quiz.Ends("mouse", "It's a glove, and it's our bed. A perfect fit!");
    }
}
