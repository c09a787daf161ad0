/*
 * Supplies the lesson's cover, places, hosts, words and sentences, and builds a story (V1),
 * questions on pages (V2), a song (V5), a talk in pictures (V6) and a yes-or-no round (V7). Each
 * of these scenes returns a new Node and keeps no state. They share static helpers, such as those
 * for bowls and shadows, and a set of sprite names. Paint ties drawings to those names as the
 * module starts, and the scenes then ask for them by name alone.
 */
namespace Kestova.Camps;

/// <summary>Panda was ill, and nine friends brought him nine soups. Then all nine of them sneeze.</summary>
public sealed partial class C8_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A long, long day", "😴");

    /// <summary>
    /// The places follow the numbers of the scenes: the second is the living room that V2 hands to
    /// AskOnPages, the fourth the theatre of V4, the eighth the park of V8. Hosts runs in the same
    /// order, so whoever moves an entry here has to move its host too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.LivingRoom,
        Place.Street,
        Place.Theatre,
        Place.Hills,
        Place.Hospital,
        Place.Night,
        Place.Park,
    ];

    public override string[] Hosts => ["mei", "panda", "owl", "zarir", "mei", "owl", "mouse", "panda"];

    /// <summary>
    /// Each word is both the text and the key by which FaceOf finds the picture, so a new spelling
    /// asks for another picture. The five feelings are also the first five answers in V8, and
    /// LastNight is an answer in V2.
    /// </summary>
    public override Word[] Words =>
    [
        .. new[] { LastNight, "nervous", "lonely", "proud", "confused", "calm" }.Select(word => new Word(word, FaceOf(word))),
    ];

    public override Phrase[] Phrases => ["Were you nervous?", "No, I wasn't. I was tired."];

    /// <summary>
    /// Nine has to agree with the pictures in V1: 4 and 5 bowls on the first page, five friends
    /// behind the blanket and four before it, and nine bowls that fall at the sneeze.
    /// </summary>
    public override Phrase[] Tale => ["Panda was ill and lonely all day.", "Then there was a knock at the door, and another, and another: soup from nine friends!"];

    /// <summary>
    /// Paint gives a drawing to each of these names but Soup. V8 uses Soup, BittenMedal and Sock as
    /// well. A name typed by hand instead of the constant could miss its drawing without a word
    /// from the compiler.
    /// </summary>
    const string Soup = "soup", BittenMoon = "bitten moon", BittenMedal = "bitten medal", Sock = "one green sock", HotCheeks = "hot cheeks", SixSocks = "octopus in six socks", TwoGloves = "octopus in socks and gloves";

    /// <summary>
    /// The runtime calls this once by itself, before other code of the module is used, so the
    /// drawings are there when a scene asks for them. For that it has to stay static, without
    /// parameters or a return value, and it can't be private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        PaintFaces();
        // Each triple is one bite on a canvas of 512. The moon's three lie close together, so they
        // make one ragged edge and not holes all over. V2 shows this moon after Bear's hungry
        // night, and V8 the medal, which was chocolate.
        Sprite.Paint(BittenMoon, 512, canvas => Drawn.Bitten(canvas, "🌕", (70, 120, 78), (28, 214, 62), (150, 48, 60)));
        Sprite.Paint(BittenMedal, 512, canvas => Drawn.Bitten(canvas, "🥇", (400, 280, 80), (350, 430, 62)));
        // He looks a little to the left, and they glow softly.
        Sprite.Paint(HotCheeks, () => [.. new[] { (-95, 110), (225, 180) }.SelectMany(cheek => Enumerable.Range(1, 7).Select(i => Oval(cheek.Item1, 0, cheek.Item2 * i / 7f, 24 * i, "#FF1E1E30")))]);
        Sprite.Paint(Sock, 512, canvas =>
        {
            // One outline is used twice, as the shape to fill and as the border that Within keeps
            // the stripes inside. If the two differed, colour would stick out of the sock or stop
            // short of its rim.
            const string sock = "M 176 40 H 346 V 300 Q 346 356 300 384 L 196 452 Q 116 490 76 432 Q 44 376 104 340 L 176 296 Z";
            Drawn.Fill(canvas, sock, "#5FE08C", "#2FB866");
            Drawn.Within(canvas, sock, () =>
            {
                // These stripes run from 160 to 360 though the cuff only reaches from 176 to 346,
                // so the outline trims both ends. The two thick blue lines also start outside it,
                // and what is left of them are patches on toe and heel with the sock's own edge.
                Drawn.Line(canvas, "M 160 92 H 360 M 160 150 H 360", "#FFE45C", 26);
                Drawn.Line(canvas, "M 60 350 L 130 470 M 360 290 L 330 400", "#3F7BF0", 84);
            });
        });
        // In the path strings of the arms y counts downwards, while Pic counts it upwards. So the
        // arm that ends at 205 -85 has its sock at 205, 95, and the one that ends at 60 228 has it
        // at 62, -225. Whoever moves an arm has to move its sock with the sign of y turned. The
        // two bare feet, near 165, -200 and -60, -228, are where TwoGloves puts its gloves.
        Sprite.Paint(SixSocks, () => Octopus());
        Sprite.Paint(TwoGloves, () => Octopus(Pic("🧤", 170, -205, 150).Turned(-130), Pic("🧤", -60, -228, 140).Turned(180)));
    }

    // Two of the eight feet are bare, or wear something else. The eyes look for the rest.
    static Node[] Octopus(params Node[] wears) =>
    [
        .. new[] { -1, 1 }.SelectMany(side => new[] { (70, 40, 160, 90, 215, 10, 205, -85), (70, 60, 130, 130, 185, 120, 222, 70), (50, 80, 80, 150, 120, 165, 165, 200), (20, 80, 40, 140, 60, 170, 60, 228) }
            .Select(arm => Stroke($"M {side * arm.Item1} {arm.Item2} C {side * arm.Item3} {arm.Item4} {side * arm.Item5} {arm.Item6} {side * arm.Item7} {arm.Item8}", 46, "#F47A42", "#E8602C"))),
        Oval(0, 85, 300, 340, "#FF9560", "#EC6630"),
        .. new[] { -1, 1 }.SelectMany(side => new[] { Oval(side * 58, 95, 84, 96, Color.White), Oval(side * 72, 95 + side * 14, 40, 50, Color.Ink), Oval(side * 105, 25, 56, 36, "#F0505080"), Stroke($"M {side * 30} -168 Q {side * 62} -188 {side * 94} -160", 12, Color.Ink) }),
        Oval(0, 12, 42, 50, "#8A2238"),
        Pic(Sock, 205, 95, 150).Turned(180), Pic(Sock, -205, 95, 150).Mirrored().Turned(180), Pic(Sock, 225, -65, 150).Turned(135), Pic(Sock, -225, -65, 150).Mirrored().Turned(225),
        Pic(Sock, -170, -205, 150).Turned(-50), Pic(Sock, 62, -225, 145).Mirrored(),
        .. wears,
    ];

    // Soup bowls that are eaten empty, one on the other.
    static IEnumerable<Node> Bowls(float x, int count, float fallsAt = -1) => Enumerable.Range(0, count).Select(i =>
    {
        // Each bowl stands 74 above the one below, from -280 up. The ninth, i = 8, is at -280 +
        // 592 = 312, and that is where V1 lets one more bowl land on a stack of eight, so the two
        // numbers change together.
        var bowl = Pic("plain-bowl", x, -280 + i * 74, 170);
        // Below 0, as by default, the stack just stands, which leaves 0 free as a start. Otherwise
        // the bowls go .08 apart, and each moves and turns over the same time, so it tips as it
        // falls. With 1.2 the first starts at 1.2 and the ninth at 1.84. With x = 300 they land
        // from 390 to 990.
        return fallsAt < 0 ? bowl : bowl.Moves(x + 90 + i * 75, -290, fallsAt + i * .08f, .7f).Turns(-150, fallsAt + i * .08f, .7f);
    });

    // Dark enough to be seen at night.
    static Node Shadow(string who, float x, float y, float size) => Named("shadow", ShadowOf(Doing(who, Pose.Hold, Soup), size, .76f).At(x, y));

    // Each soup has a colour of its own, and what it is made of swims in it.
    static Node Brings(float x, float bowl, Sprite inside, Color soup, string who) => View(Place.Bedroom, Mood.Night, 1.4f, x * .5f, 60,
        Friend(who, x, Pose.Explain, 1.4f, -470),
        AsOne(Cut("M -330 0 L 330 0 C 330 190 190 290 110 300 L -110 300 C -190 290 -330 190 -330 0 Z", 30, "#FFFFFF", "#C9D6EA"), Oval(0, 0, 664, 210, "#FFFFFF"), Oval(0, -4, 600, 168, soup),
            Pic(inside, -170, 50, 210).Turned(-20), Pic(inside, 170, 40, 210).Turned(24), Pic(inside, 0, 20, 230)).At(bowl, -60));

    /// <summary>
    /// A shadow stands in the doorway one page before its owner speaks, first the bear, then the
    /// rabbit. The soup colours of Rabbit, Fox and Owl are written both in their own pages and in
    /// the crowd, so they have to change in both. In the crowd the order is five friends, the
    /// blanket, then four friends and Panda, because the blanket may cover only the row behind it.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Good morning, Panda! Were you all right last night?")],
            Page(Place.Bedroom, [Stretched("scenery/open door", -560, 30, 620, 800), .. Bowls(-80, 4), .. Bowls(620, 5), Friend("mei", -580, Pose.Wave, 1.1f), Friend("panda", 260, Pose.SitOnTheGround, 1.15f)])),
        ([("panda sick", "I was ill all day. I was so lonely.")],
            Page(Place.Bedroom, Mood.Night,
                Bed(60, Ground, 1, Color.Blue, Friend("panda", 0, size: 1.05f).Feels(Feeling.Sick)),
                Clock(11, 40, 620, 270, 240),
                Table(-640, Ground, 300, 180), Pic("lamp", -640, -30, 260))),
        ([("panda scared", "Then it was dark. Knock, knock!")],
            Page(Place.Bedroom, Mood.Night,
                // With soup, in the light of the hall.
                Stretched("scenery/open door", -380, 20, 900, 880),
                Shadow("bear", -330, -50, 720).Comes(1.2f),
                Friend("panda", 480, Pose.Shoulders, 1.1f).Feels(Feeling.Scared))),
        ([("bear", "It's only me! Here's hot soup.")],
            Page(Place.Bedroom, Mood.Night,
                Friend("bear", -950, Pose.Hold, 1.2f, holds: Soup).Walks(-260),
                Friend("panda", 380, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Happy))),
        ([("panda", "I was calm again. And then … Knock, knock, knock!")],
            Page(Place.Bedroom, Mood.Night,
                // The next soup is at the door already.
                Stretched("scenery/open door", 460, 20, 960, 880), Shadow("rabbit", 490, -40, 690),
                Together("bear", Pose.Hug, "panda", -470, 1.3f))),
        ([("rabbit", "Carrot soup!")], Brings(-330, 300, "🥕", "#FF9A2E", "rabbit")),
        ([("fox", "Sausage soup!")], Brings(360, -260, "🌭", "#C93A2B", "fox")),
        ([("owl", "Mushroom soup!")], Brings(-420, 200, "brown-mushroom", "#F1DDB0", "owl")),
        ([("panda surprised", "Nine friends and nine soups! I was confused.")],
            Page(Place.Bedroom, Mood.Night,
            [
                // The room is as full as it can be, and the lamp is on.
                Glow(0, 60, 1900),
                .. new[] { ("bear", "#7CCB4A"), ("fox", "#C93A2B"), ("zarir", "#8E5BD0"), ("rabbit", "#FF9A2E"), ("jun", "#FFD93D") }.Select((who, i) => Friend(who.Item1, (i - 2) * 370, Pose.Hold, .74f, -65, Dyed(Soup, who.Item2)).Shining().Meant()),
                Duvet(0, -130, 1860, 230, Color.Blue),
                .. new[] { ("owl", -740, "#F1DDB0"), ("pip", -400, "#FF8FB8"), ("mouse", 400, "#5FB8F0"), ("snail", 760, "#2F9E6E") }.Select(at => Friend(at.Item1, at.Item2, Pose.Hold, .82f, -415, Dyed(Soup, at.Item3)).Shining()),
                Friend("panda", 0, Pose.SitOnTheGround, .82f, -415).Feels(Feeling.Surprised).Shining(),
            ])),
        ([("mei", "Were you nervous?")],
            View(Place.Bedroom, 1.5f, -200, 60, Friend("mei", -420, Pose.Ask, 1.3f), Friend("panda", 330, Pose.SitOnTheGround, 1.45f).Feels(Feeling.Surprised))),
        ([("panda proud", "No, I wasn't. I was full!")],
            Page(Place.Bedroom,
            [
                .. Bowls(560, 8),
                Pic("plain-bowl", 560, 700, 170).Moves(560, 312, .6f, .7f),
                Friend("panda", 60, Pose.Cheer, 1.25f).Feels(Feeling.Proud),
                Friend("mei", -480, Pose.Laugh, 1.1f),
            ])),
        ([("bear", "A … a … achoo!")],
            Page(Place.Bedroom,
            [
                Friend("bear", -680, Pose.Sneeze, 1.1f),
                Friend("rabbit", -330, Pose.Sneeze, 1.05f),
                Friend("fox", -10, Pose.Sneeze, 1.05f),
                .. Bowls(300, 9, fallsAt: 1.2f),
            ])),
        ([("panda", "Oh dear. Now I must make nine soups!")],
            Page(Place.Kitchen,
                Friend("panda", 120, Pose.Cook, 1.2f),
                Friend("mei", -420, Pose.Laugh, 1.1f),
                AsOne(Bowls(620, 9)))));

    // Three are there, and one of them feels so. What comes of it fills the stage.
    public Node V2()
    {
        // A pupil comes right after its white, since the later oval lies on top, and 14 below the
        // middle, so the eyes look down. All distances grow with size: at 1.2 each eye is 54 from
        // x, not 45.
        static Node Eyes(float x, float y, float size = 1) => AsOne(new[] { -45f, 45 }.SelectMany(eye => new[] { Oval(x + eye * size, y, 74 * size, 84 * size, Color.White), Oval(x + eye * size, y - 14 * size, 38 * size, 46 * size, Color.Ink) }));
        // The far shoe and its eyes come first, so the near one, 140 further left, covers part of
        // them. x is in the name to tell the two pairs apart, and neither may be called "shoe",
        // which is the answer. The pieces in feels count from the middle of the stage and not of
        // the pair, like the tears at -750 and -540.
        static Node Pair(Sprite shoe, float x, params Node[] feels) => Spot($"pair {x}", x, -120, 540, 440, AsOne([Pic(shoe, x + 70, -115, 380).Floating(), Eyes(x + 80, -90), Pic(shoe, x - 70, -145, 380).Floating(), Eyes(x - 60, -120), .. feels]));
        // All of them ran.
        static Node Number(string number, float x, float y) => Panel("number", x, y, 210, 150, Color.White, Text(number, 125, 0, 0, 200, weight: 800));
        static Node When(string name, float x, Node page) => Spot(name, x, 60, 590, 800, Framed(page, x, 60, 560, 770));

        // The second text of each QuestionPage names the right Spot in its picture, such as "cow"
        // or LastNight, and has to be spelt just like it. Then adds the picture for the reply.
        // Pictures and replies must agree as well: Panda wears the 10 because he says that he was
        // tenth.
        return AskOnPages(Place.LivingRoom, "panda",
            new QuestionPage("We all had to go to the dentist. Who was nervous?", "panda",
                View(Place.Hospital, 1.3f, 100, 60,
                    Spot("owl", -640, Friend("owl", -640, Pose.Drink, 1.3f, -410, "tea").Feels(Feeling.Content)),
                    Spot("panda", 0, Friend("panda", 0, Pose.Mouth, 1.2f, -410).Feels(Feeling.Scared).Trembles()),
                    Spot("bear", 630, Friend("bear", 630, Pose.SitOnTheGround, 1.25f, -410).Feels(Feeling.Asleep))), "My tooth was nervous, too.")
                .Then(View(Place.Hospital, 1.3f, 100, 60,
                    Pic("armchair", -490, -110, 900), Friend("panda", -490, Pose.Sit, 1.15f, -330).Feels(Feeling.Scared).Trembles(), Friend("🐊", 600, Pose.Hold, 1.45f, -420, "dentists-mirror"),
                    Table(70, -410, 360, 190), AsOne(Pic("🦷", 70, -70, 310).Floating(), Eyes(70, -25, .8f), Oval(70, -95, 36, 44, "#8A2238")).Trembles(.1f), Pic("💧", -80, 110, 100).Comes(.3f), Pic("💧", 220, 110, 90).Comes(.5f))),
            new QuestionPage("Shoes have friends, too. Which shoe was lonely?", "shoe",
                Page(Place.Room, Box(0, -300, 1860, 50, 12, "#C98E5C", "#A9704A"), Pair("👞", -620, Pic("💧", -750, -210, 90), Pic("💧", -540, -180, 90)),
                    Spot("shoe", 0, -120, 540, 440, AsOne(Pic("👟", 0, -170, 440).Floating(), Eyes(20, -150, 1.2f))),
                    Pair("🥾", 620, Pic("🥇", 590, -230, 190))).Bare(), "And where was the other one? Here!")
                .Then(View(Place.Garden, 1.3f, 0, 60, [Friend("🐕", 480, Pose.Laugh, 1.5f, -410), .. new[] { -630f, -130 }.SelectMany(x => new[] { Pic("👟", x, -270, 520), Eyes(x + 25, -245, 1.3f) }), Pic("❤️", -370, 110, 250).Comes(.3f)])),
            new QuestionPage("The big race was over. Who was proud?", "panda",
                View(Place.Park, 1.2f, 0, 60,
                    Spot("fox", -640, AsOne(Friend("fox", -640, Pose.SitOnTheGround, 1.25f, -410).Feels(Feeling.Tired), Number("12", -640, -200))),
                    Spot("rabbit", 0, AsOne(Friend("rabbit", 0, Pose.Cry, 1.15f, -410), Number("11", 0, -160))),
                    Spot("panda", 630, AsOne(Friend("panda", 630, Pose.Cheer, 1.2f, -410).Feels(Feeling.Proud), Number("10", 630, -130)))), "I was! I was tenth, and my medal was very big!")
                .Then(View(Place.Park, 1.2f, 0, 60, Friend("panda", -60, Pose.Cheer, 1.35f, -410).Feels(Feeling.Proud), Pic("🏅", -60, -200, 520), Friend("mei", -680, Pose.Clap, 1.1f, -410), Friend("bear", 640, Pose.Clap, 1.1f, -410), Pic("🎉", 330, 280, 250))),
            new QuestionPage("Eight feet and six socks! Who was confused?", "octopus",
                Page(Place.UnderSea,
                    Spot("turtle", -660, Friend("🐢", -660, Pose.Sleep, 1.3f, wears: Sock)),
                    Spot("octopus", -20, -20, 680, 780, Pic(SixSocks, -20, -50, 720)),
                    Spot("dolphin", 650, Friend("🐬", 650, Pose.Cheer, 1.2f, wears: Sock))), "And for the last two? Gloves!")
                .Then(Page(Place.UnderSea, Pic(TwoGloves, 0, 30, 880), Friend("🐢", -690, Pose.Clap, 1.1f), Friend("🐬", 690, Pose.Cheer, 1.2f))),
            new QuestionPage("It started to rain. Who was calm?", "cow",
                View(Place.Farm, Mood.Rain, 1.2f, 0, 60,
                    Spot("mei", -620, AsOne(Oval(-620, -400, 460, 90, "#A9DCF8", "#5FA8DC"), Friend("mei", -620, Pose.Dance, 1.15f, -410).Feels(Feeling.Laughs))),
                    Spot("panda", -160, Friend("panda", -160, Pose.Run, 1.1f, -410).Feels(Feeling.Scared)),
                    Spot("cow", 500, -20, 700, 780, Friend("🐄", 500, Pose.Stand, 1.35f, -410))), "The cow was calm. It was only water!")
                .Then(View(Place.Farm, Mood.Rain, 1.5f, 0, 60, Friend("🐄", 0, Pose.Hold, 1.4f, -480, "tea").Feels(Feeling.Content), Friend("🐸", -600, Pose.Cheer, 1.2f, -420), Friend("🦆", 640, Pose.Cheer, 1.3f, -420))),
            new QuestionPage("Bear couldn't sleep last night. Find last night!", LastNight,
                Page(Place.Room,
                    When("morning", -620, View(Place.Bathroom, 1.2f, 0, 60, Friend("bear", 0, Pose.BrushTeeth, 1.15f, -400))),
                    When("lunchtime", 0, View(Place.Kitchen, 1.2f, 0, 60, Friend("bear", 0, Pose.Eat, 1.15f, -400, "🥪"), Clock(12, 0, -160, 350, 250, fromFar: true))),
                    When(LastNight, 620, View(Place.Hills, Mood.Night, 1.2f, 0, 60, Pic("🌕", -190, 330, 330), Friend("bear", 60, Pose.PointUp, 1.05f, -400).Feels(Feeling.Hungry)))).Bare(), "<by=bear>The moon was round and bright. And I was so hungry!")
                .Then(View(Place.Hills, Mood.Night, 1.2f, 0, 60, Pic(BittenMoon, 280, 60, 800).Floating(), Friend("bear", -440, Pose.Laugh, 1.3f, -410).Feels(Feeling.Yummy), Pic("crumbs", 60, -330, 290).Comes(.3f))));
    }

    // Its striped sides are open, and a lantern hangs in it.
    static Node Tent(float x, float half, float height)
    {
        // One strip of cloth, a triangle from the tip down to a piece of the ground. y counts
        // downwards in a path, so the tip is at -height. With half = 1100, -.8 to .8 makes a back
        // wall from -880 to 880. Rounding with :0 also keeps the decimal comma of some cultures
        // out of the path, but height goes in unrounded and should be whole.
        string Side(float from, float to) => $"M 0 {-height} L {half * from:0} 0 L {half * to:0} 0 Z";
        // The four strips on each side are .14 wide and run from .76 out to 1.32. The first begins
        // .04 inside the back wall, which ends at .8, so no gap shows, and the wall comes first to
        // lie behind them.
        return AsOne(
        [
            Cut(Side(-.8f, .8f), 10, "#FFE9B8", "#E3A765").At(x, -400),
            .. new[] { -1, 1 }.SelectMany(side => Enumerable.Range(0, 4).Select(i => Cut(Side(side * (.76f + i * .14f), side * (.9f + i * .14f)), 8, i % 2 == 0 ? "#F08A3C" : "#FFF3DC", i % 2 == 0 ? "#C9602A" : "#EBCFA4").At(x, -400))),
            Pic("🏮", x, 230, 230),
        ]);
    }

    /// <summary>
    /// Questions and answers take turns: Mei sings while Panda is scared or alone, and then he
    /// dances. The lanterns come at .2, .45, .7 and .95 from left to right, and the middle stays
    /// free for him.
    /// </summary>
    public Node V5() => Song("mei,panda",
        ("Were you nervous in the night?",
            Page(Place.CampSite, Mood.Night, Glow(350, -60, 1700), Pic("scenery/orange tent", 330, 20, 1250), Friend("panda", 330, Pose.Mouth, .72f, -400).Feels(Feeling.Scared).Trembles(), Friend("mei", -580, Pose.Sing, 1.25f))),
        ("No, I wasn't. There was light!",
            Page(Place.CampSite, Mood.Night,
            [
                Cord("#8A6A4A", 8, new(-960, 480), new(-480, 400), new(0, 440), new(480, 400), new(960, 480)),
                .. new[] { -800f, -470, 470, 800 }.Select((x, i) => AsOne(Pic("soft light", x, 290, 620), Pic("🏮", x, 290, 250)).Comes(.2f + i * .25f)),
                Friend("panda", 0, Pose.Dance, 1.3f).Shining(),
            ])),
        ("Were you lonely by the sea?",
            Page(Place.Beach, Mood.Evening, Pic("🪨", 350, -220, 520), Friend("panda", 350, Pose.Sit, .95f, -130), Friend("mei", -460, Pose.Sing, 1.15f))),
        ("No! My friends were there with me.",
            Page(Place.Beach,
                Friend("panda", 0, Pose.Dance, 1.15f),
                Friend("fox", -700, Pose.Cheer),
                Friend("bear", -360, Pose.Cheer),
                Friend("rabbit", 350, Pose.Cheer),
                Friend("pip", 660, Pose.Cheer))));

    // A bed that is too small for two.
    static Node FromAbove(params IReadOnlyList<(string Who, Feeling Feels)> there) => Page(Place.Room,
    [
        Box(0, 0, 2000, 1160, 0, "#BFE3DC", "#8CC7BE"), Box(0, -60, 1360, 1240, 90, "#D9A06C", "#A9704A"), Box(0, -90, 1280, 1200, 70, "#FFFFFF", "#DDE6F4"),
        .. SideBySide(there.Count, 600).SelectMany((x, i) => new[] { Pic("pillow", x, 180, 620), Face(there[i].Who, x, 150, 1.35f, there[i].Feels).Meant() }),
        Duvet(0, -360, 1340, 640, Color.Blue), Pic("🧸", -820, -90, 240), Pic("slippers", 820, -110, 230),
    ]).Bare();

    /// <summary>
    /// The first picture has no line, and the six after it each have a speaker and a sentence.
    /// Zarir's line is the surprise, so no picture before it may show the two in one bed. Bear's
    /// three blankets grow wider from 1100 to 1260, each over the one before. HotCheeks has no
    /// place or size of its own and gets both through OnFace.
    /// </summary>
    public Node V6() => TalkInPictures(
        // He has taken it along.
        Page(Place.Beach, Friend("bear", -460, Pose.Hold, 1.3f, holds: "🗺️"), Friend("zarir", 380, Pose.SleepInBed, 1.25f)),
        ("owl", "How were you last night, Bear?", View(Place.Hospital, 1.3f, 200, 60, Friend("owl", -480, Pose.Write, 1.3f, -440), Friend("bear", 360, Pose.SitOnTheGround, 1.35f, -420).Feels(Feeling.Tired))),
        ("bear surprised", "I was hot, and I was confused.", View(Place.Bedroom, Mood.Night, 1.5f, -200, 60,
            Friend("bear", 0, Pose.Phone, 1.6f, -560, "🍌").Feels(Feeling.Surprised).OnFace(Pic(HotCheeks, 0, 0, 0), .2f, .95f), Pic("💦", -360, 260, 230), Duvet(0, -250, 1100, 170, "#E5646A"), Duvet(0, -360, 1180, 180, "#F2B33B"), Duvet(0, -480, 1260, 200, Color.Blue))),
        ("owl", "Were you ill?", View(Place.Hospital, Mood.Day, 1.5f, Friend("owl", -420, Pose.Hold, 1.45f, -470, "🔦").FacingRight(), Friend("bear", 380, Pose.Shout, 1.6f, -560))),
        ("bear tired", "No, I wasn't. I was tired.", Page(Place.Hospital, Mood.Night, Friend("bear", 60, Pose.SleepInBed, 1.5f), Friend("owl", -720, Pose.Shrug, .9f))),
        ("zarir tired", "And I was in that bed first!", FromAbove(("bear", Feeling.Surprised), ("zarir", Feeling.Tired))),
        ("owl laughs", "You need a holiday, and Bear needs a map.",
            View(Place.Hospital, 1.4f, -100, 60, Friend("zarir", -600, Pose.SitOnTheGround, 1.2f, -430).Feels(Feeling.Tired), Friend("owl", 0, Pose.Laugh, 1.4f, -470),
                Friend("bear", 560, Pose.Hold, 1.25f, -460, "🗺️").Feels(Feeling.Surprised))));

    // They all slept in tents, and it rained.
    public Node V7()
    {
        const float x = -60;
        // These two are kept because each is needed twice: in its page, and in the Instead that
        // has to point to that same node. Another call to Friend or Shadow would make another
        // node. Whoever comes instead takes the same place, the bear at x + 280 and the mouse at
        // x.
        Node mouse = Friend("mouse", x, Pose.SitOnTheGround, 1.6f, -400).Feels(Feeling.Sad),
            shadow = Shadow("bear", x + 280, -40, 700);
        static Node Camp(Node page, params IEnumerable<IPiece?> then) => page.With(Later("then", AsOne(then)));
        // Sentences and pages belong together by order alone, so the two lists of five have to
        // stay in step. In the full tent the friends come from the outside in, places 0, 4, 1, 3
        // and 2, so the mouse in the middle lies over its neighbours. For Snail, the window is
        // drawn again at the same place and size, which covers its bars, and the mask of 122 cuts
        // the mouse to the round pane.
        return YesOrNo(
            ("⛺", "Rabbit was calm last night.", false, "She was nervous. But it was only Bear!"),
            ("⛺", "Fox was confused.", true, "The tent was on his head."),
            ("⛺", "I was lonely in my tent.", true, "I was alone, and then you all came in!"),
            ("⛺", "Owl was nervous in the rain.", false, "She was calm. She had hot tea."),
            ("⛺", "Snail was proud.", true, "Her house was dry!")).OnPages(
            Camp(Page(Place.Night, Friend("🦇", x - 20, Pose.Fly, .7f, 210), Friend("rabbit", x - 350, Pose.Mouth, 1.3f).Feels(Feeling.Scared).Trembles(), shadow),
                new Instead { of = shadow },
                Friend("bear", x + 280, Pose.Hold, 1.2f, holds: Soup)),
            Camp(Page(Place.CampSite, Mood.Evening, Friend("fox", x, Pose.Shrug, 1.05f).Feels(Feeling.Surprised).OnFace(Pic("scenery/orange tent", 0, 0, 0), -.76f, 1.65f), Pic("❓", x + 370, 320, 230).Wobbles(14, .2f)),
                // They want to go to bed.
                Friend("bear", x - 480, Pose.Hold, 1.15f, holds: "pillow").Feels(Feeling.Tired), Friend("mouse", x + 450, Pose.Laugh, 1.2f)),
            Camp(Page(Place.CampSite, Mood.Night,
                [Tent(x, 1100, 900), .. new[] { -560f, -370, 370, 560 }.Select(at => Pic("pillow", x + at, -330, 230)), mouse]),
                [new Instead { of = mouse },
                    .. new (string Who, int Place)[] { ("pip", 0), ("panda", 4), ("bear", 1), ("fox", 3), ("mouse", 2) }.Select(at => Friend(at.Who, x + (at.Place - 2) * 185,
                        Pose.SitOnTheGround, at.Who == "mouse" ? 1.25f : 1, -400).Feels(Feeling.Laughs))]),
            Camp(Page(Place.Forest, Mood.Rain, Friend("owl", x, Pose.Drink, 1.65f, -430, "tea").Feels(Feeling.Content)),
                Friend("🐸", x + 570, Pose.Jump, 1.1f, -400), Pic("🎶", x - 480, 230, 300).Comes(.2f)),
            Camp(Page(Place.Meadow, Mood.Rain, Friend("snail", x - 260, Pose.Stand, 2.1f).FacingRight().Feels(Feeling.Proud), Box(x - 310, 15, 280, 280, 140, "#A9704A"), Box(x - 310, 15, 244, 244, 122, "#FFE58A", "#FFC95A"), Box(x - 310, 15, 250, 16, 4, "#A9704A"), Box(x - 310, 15, 16, 250, 4, "#A9704A"), Friend("panda", x + 450, Pose.Shoulders, .9f).Feels(Feeling.Surprised)),
                Group("window", x - 310, 15, 244, 244, new Mask { Radius = 122 }, Box(0, 0, 244, 244, 0, "#FFE58A", "#FFC95A"), Friend("mouse", 0, Pose.Stand, .95f, -330).Feels(Feeling.Happy))));
    }
}
