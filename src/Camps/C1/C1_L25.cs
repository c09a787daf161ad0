/*
 * Tells one day as a test of thirteen tasks, which V0 lists in order and closes with two last
 * pages. Each task method returns a Node made of touchable cards, the scenes behind them and an
 * opening that leads over from the task before. Where a script part is used, card i, scene i and
 * line i belong to question i, and they are made from one table so that they stay in step. Where
 * LooksFor is used, questions and spots meet by name instead. What follows an answer is built
 * beforehand and takes the place of the waiting look.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 1: Teddy's day. He is tickled awake, sees the whole world, and tickles somebody himself in the end.</summary>
public sealed partial class C1_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 1 test", "🏆");

    /// <summary>
    /// Laughs and Smiles are the names under which PaintTeddysMouth registers its pictures and by
    /// which Tickle asks for them, so both sides must use these constants.
    /// </summary>
    const string Teddy = "🧸", Laughs = "Teddy laughs in his sleep", Smiles = "Teddy smiles in his sleep", Feather = "tickling feather";

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so the two names are
    /// known before a scene can ask for them. For that it must stay static, without parameters, and
    /// reachable within the assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTeddysMouth()
    {
        // In path data y grows downwards, so the control point at 62 bends the line into a smile;
        // its middle hangs at 31.
        Sprite.Paint(Smiles, 512, () => Face(Stroke("M -62 0 Q 0 62 62 0", 14, "#5B3524")));
        // The opening reaches down to 78 in the path. The oval is a node, where y grows upwards,
        // so its -62 lies low inside the mouth.
        Sprite.Paint(Laughs, 512, () => Face(Cut("M -78 0 Q 0 24 78 0 C 74 104 -74 104 -78 0 Z", 10, "#8E2B3A", "#5F1826"), Oval(0, -62, 76, 34, "#FF9A9A", "#E86A74")));

        // Both pictures get the same cheeks at the same spots, so only the mouth seems to move
        // when one replaces the other.
        static Node Face(params Node[] mouth) => Group("", 0, 0, 400, 400, [Oval(-118, 40, 74, 46, "#FF7F7F70"), Oval(118, 40, 74, 46, "#FF7F7F70"), .. mouth]);
    }

    /// <summary>
    /// The methods themselves are passed, not their results. Their order carries the story: Colours
    /// says good morning after Tickle has woken Teddy, and Family opens in the evening park where
    /// the balloons of Numbers have brought him. Whoever moves a task must look at the openings on
    /// both sides.
    /// </summary>
    public Node V0() => Test(
            Tickle,
            Colours,
            Body,
            Numbers,
            Family,
            School,
            Farm,
            OnAndOff,
            Hungry,
            Feelings,
            Pack,
            Tidy,
            Songs)
        .Ends(
            ("mei tired", "Good night, Teddy!", Page(Place.Bedroom, Mood.Night,
                Friend("fox", -430, Pose.SleepInBed, 1.1f, -320),
                Friend("mei", 600, Pose.Wave, 1.1f).Feels(Feeling.Tired),
                Pic(Teddy, 170, -190, 360))),
            ("fox", "Ah … ah … achoo!", View(Place.Bedroom, Mood.Night, 1.5f, 200, 40,
                Friend("fox", -60, Pose.Sneeze, 1.9f, -780),
                Pic(Feather, -560, 130, 420).Mirrored().Wobbles(12, .1f).Wobbles(12, .7f),
                Pic(Teddy, -720, -160, 560).Wobbles(6, .3f))));

    // Teddy's head lies on the pillow, and the blanket reaches up to his chin.
    static Node InBed(float x, float y, float width) => Group("bed", x, y, 0, 0,
        Pic("scenery/wooden bed", 0, 0, 1150),
        Group("head", -330, 95, 560, 270, new Mask(), C1_L04.Teddy("sleeps").At(0, -150).Sized(.7f)).Turned(90),
        Duvet(90, 30, 620, 330, Color.Blue, Side.Left),
        Pic("💤", -240, 330, 190)).Sized(width / 1150);

    // He sleeps on wherever his friends carry him, but whatever is tickled is awake, and always hits the mouse.
    static Node Tickle()
    {
        // The feather starts hidden, and C1_L25_V1 shows it at the finger while the pointer is
        // down. The delay of 2.2 leaves time for the laughing set up further down.
        var part = new C1_L25_V1 { _mouse = Later(C1_L04.Plume()), correctDelay = 2.2f };
        part._mouse.Size = new(200, 200);
        // The second argument is the height of the feet, which Friend takes only after pose and
        // size. The mouse is surprised unless told otherwise, as a friend who has just been woken.
        static Node Mouse(float x, float y, float size, Pose pose, Feeling feels = Feeling.Surprised) => Friend("mouse", x, pose, size, y).Feels(feels).Floating();
        // Lifts: 0 and 1 are his legs, 3 and 4 his arms.
        (string Part, Backdrop Where, Vector2 At, float Size, int Lifts, Node[] There, Node Mouse, Node[] Then)[] sleeps =
        [
            ("foot", new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, new(-20, 10), .95f, 0,
                [Box(0, -40, 1700, 560, 90, "#D99A5E", "#B97840"), Pic("pillow", -420, 60, 620).Turned(-14), Pic("pillow", 420, 60, 620).Turned(14).Mirrored(), Duvet(0, -420, 1900, 330, Color.Blue)],
                AsOne(Mouse(700, -290, .85f, Pose.Hush, Feeling.None), Pic("⚽", -500, -235, 190)),
                [Mouse(700, -290, .85f, Pose.Head), Pic("⚽", -500, -235, 190).Moves(60, 380, .1f, .4f).Moves(700, 190, .5f, .35f).Sounds("fx:bounce", .85f)]),
            ("tummy", new(Place.LivingRoom, Mood.Night) { Without = Furnishing.Sofa }, new(80, 10), 1, -1,
                [Furniture("sofa", 80, -220, 1.9f)],
                AsOne(Mouse(80, -330, .5f, Pose.SitOnTheGround, Feeling.Asleep), Pic("💤", 190, -90, 100)),
                [Oval(80, -127, 250, 270, "#FFCB92", "#F0A878").Grows(1.4f, .1f, .2f).Grows(1, .5f, .2f).Grows(1.4f, 1.1f, .2f).Grows(1, 1.6f, .2f), Mouse(80, -330, .6f, Pose.Fly).Moves(-560, 60, .15f, .5f).Sounds("fx:bounce", .15f)]),
            ("hand", new(Place.Kitchen, Mood.Evening), new(-210, 10), .95f, 4,
                [],
                Friend("mouse", 480, Pose.Hold, 1, -410, Feather),
                [Pic(Feather, 190, 220, 420).Turned(18), Mouse(480, -410, 1, Pose.PointUp)]),
            ("arm", new(Place.Forest), new(220, -10), .95f, 3,
                [Near("oak", -700, -50, 1000)],
                AsOne(Mouse(-270, -390, .7f, Pose.SitOnTheGround, Feeling.Asleep), Pic("💤", -330, -30, 130)),
                [Mouse(-270, -390, .8f, Pose.Sit).Moves(-680, 0, .1f, .5f).Sounds("fx:bounce", .1f)]),
            ("nose", new(Place.Hills), new(-120, -130), 1.5f, -1,
                [Near("wildflowers", -760, -430, 800)],
                Friend("mouse", 690, Pose.Hush, 1.3f, -440),
                [Pic("💨", 330, 30, 420).Mirrored().Comes(.1f), Mouse(690, -440, 1.1f, Pose.Fly).Moves(690, -60, .2f, .6f).Turns(-30, .2f, .6f)]),
        ];
        // The spots follow sleeps, so index i is the question that C1_L25_V1 compares with
        // sectionNo. Their positions are measured from Teddy's middle at size 1.
        part.CardList = [.. sleeps.Select((s, i) => C1_L04.Spot(s.Part).Calls(part.OnCardClick, i))];
        // He has two feet, two hands and two arms.
        var others = sleeps.Index().Where(s => s.Item.Part is "foot" or "hand" or "arm").Select(s => C1_L04.Spot(s.Item.Part).Calls(part.OnCardClick, s.Index)).ToArray();
        // Mirrors the second foot, hand and arm to Teddy's other side: x changes its sign and y
        // stays. These are nodes of their own with the index of the first, so either side counts
        // as right and the spots in CardList don't move.
        foreach (var other in others) other.Position *= new Vector2(-1, 1);
        // The mouth is a picture apart from the body, so it can laugh while the body is exchanged
        // beneath it.
        var mouth = Pic(Smiles, 0, 152, 400);
        // Doesn't start by itself; OnCardClick calls Init after a right answer. Seven pictures at
        // .3 take 2.1, just within correctDelay of 2.2, and the last is the smile that he began
        // with. Longer laughter needs a longer delay.
        part._animation = mouth.Add(new AnimateSpriteList { anim_interval = .3f, isAuto = false, isOneplay = true, charSprites = [Laughs, Laughs, Smiles, Laughs, Laughs, Laughs, Smiles] });
        // The face lies over all the scenes and is moved to the At and Size of the body in the
        // current one, so lids, mouth and spots stay on him. Both read these values from sleeps; a
        // body moved by hand would lose its face. The feather comes last, in front of everything.
        return Asked(part, [.. sleeps.Select(s => $"Tickle his {s.Part}.")],
                Own(part, sleeps.Select((s, i) =>
                {
                    // Lifts of -1 raises no limb. The stars belong to the scene and not to the
                    // moving face, so the spot's position has to be converted: at size 1.5 and At
                    // (-120, -130), a spot at (10, 20) would land at (-105, -100).
                    var (body, tickled) = (Body(-1), part.CardList[i].Position * s.Size + s.At);
                    // Two nodes go at once, the body and all that came with the mouse. So each
                    // Then must bring the mouse back, and for the foot the ball, too, since it
                    // shares a node with the mouse there.
                    return View(s.Where, 1.3f, 0, 60, [.. s.There, body, s.Mouse, LeadsTo(
                    [
                        new Instead { of = body }, new Instead { of = s.Mouse }, Body(s.Lifts), .. s.Then,
                        Group("tickled", tickled.X, tickled.Y, 200, 200, Group("stars", 0, 0, 200, 200, new Sparkling())),
                    ])]);

                    // The shadow stays outside Floating and so rests on the ground while Teddy
                    // rises and sinks. The size is set on the whole group, which keeps shadow and
                    // picture together.
                    Node Body(int lifts) => Group("teddy", s.At.X, s.At.Y, 0, 0, Oval(0, -322, 690, 70, "#1B2A2050"), Pic(C1_L04.Tickled(lifts, false), 0, 55, 820).Floating()).Sized(s.Size);
                })),
                Group("face", 0, 0, 0, 0, [new MovesWithQuestions { At = [.. sleeps.Select(s => s.At)], Sizes = [.. sleeps.Select(s => s.Size)] }, Lids(), mouth, .. part.CardList, .. others]),
                part._mouse)
            .Opens(
                ("pip", "Shh! Teddy is asleep.", Page(Place.Bedroom, Mood.Night,
                    InBed(-190, -100, 1150),
                    Friend("pip", 620, Pose.Hush, 1.3f, -420))),
                ("fox happy", "Here is a feather!", View(Place.Bedroom, Mood.Night, 1.5f, -200, 60,
                    C1_L04.Tickler("fox", new(-400, -90), 1.7f, 8))));

        static Node Lids()
        {
            var teddy = C1_L04.Teddy("eyes");
            // Hides the first child of what C1_L04.Teddy returns, so that the rest can lie on the
            // body of the scene. This depends on the order of the children there.
            teddy[0].Hide();
            return teddy.At(0, 72).Sized(.95f);
        }
    }

    // What he finds flies to a picnic. The sheep has none of the colours.
    static Node Colours() => new TestOneTapPart2().LooksFor(Place.Garden,
            [
                Landscape(Place.Garden, 1.2f, 0, 50),
                Oval(-610, -330, 760, 150, "#FFFFFF", "#D5DDF0"),
                Friend("🐑", -700, Pose.Sit, 1.15f, -330),
                Pic("scenery/cherry", -190, 60, 900),
                Pic("scenery/cherry bough", 690, 420, 900),
            ],
            [
                Spot("apple", "🍎", -190, 210, 270, apple => apple.Moves(-600, 60, .1f, .4f).Leaves(.5f),
                    Pic("🍎", -520, -270, 200).Comes(.5f).Sounds("fx:bounce", .5f)),
                Spot("banana", 40, -250, 280, 250, AsOne(Pic("🍌", 0, -255, 270), Friend("mouse", 200, Pose.Sit, .45f, -360)),
                    Pic("🍌", 0, -255, 270).Moves(-440, -290, .3f, .6f),
                    Friend("mouse", 200, Pose.Jump, .45f, -360).Feels(Feeling.Surprised)),
                Spot("frog", 430, -220, 300, 300, Friend("🐾🐸", 430, Pose.Sit),
                    Friend("🐾🐸", 430, Pose.Laugh).Bobs(0, 130, .1f).Bobs(0, 130, .8f).Sounds("fx:bounce", .5f)),
                Spot("carrot", 770, -215, 280, 330, AsOne(Pic("🥕", 770, -190, 300).Turned(135), Pic("scenery/earth", 770, -300, 330)),
                    Friend("rabbit", 770, Pose.Cheer, .8f, -340, "🥕").Moves(770, -290, .1f, .3f),
                    Pic("scenery/earth", 770, -310, 400)),
                Spot("grapes", "🍇", 640, 200, 340, grapes => grapes.Moves(-330, -200, .1f, .7f)),
            ],
            ("Which one is red?", "apple"),
            ("Which one is yellow?", "banana"),
            ("Which one is green?", "frog"),
            ("Which one is orange?", "carrot"),
            ("Which one is purple?", "grapes"))
        .Opens(
            ("pip happy", "Good morning, Teddy!", Page(Place.Hills,
                C1_L04.Teddy("awake", awake: true),
                Pic("🌞", -640, 220, 360),
                Friend("pip", 660, Pose.Cheer, 1.15f))),
            ("fox", "Are you hungry? Come into the garden!", Page(Place.Garden,
                Friend("fox", -150, Pose.Run, 1.3f, -400).FacingRight().Moves(60, -400, .1f, 1.5f),
                Pic(Teddy, -560, -160, 480).Moves(-350, -160, .1f, 1.5f).Wobbles(8, .2f).Wobbles(8, .9f))));

    // Mei is so near that her own face is touched. She and the others then do it, too, whatever the child has touched.
    static Node Body()
    {
        // C1_L25_V3 shows a picture after every touch, right or wrong. The places below are
        // measured on Mei's face as All draws her, at size 2.6 with her feet at -955; if she is
        // changed, all five must be measured again.
        var part = new C1_L25_V3 { correctDelay = 1.8f };
        (string Name, Pose Pose, float X, float Y, float Width, float Height)[] body =
        [
            ("eyes", Pose.Eyes, 0, 12, 380, 112),
            ("ears", Pose.Ears, -285, -25, 130, 170),
            ("nose", Pose.Nose, 0, -83, 130, 72),
            ("mouth", Pose.Mouth, 0, -164, 230, 84),
            ("head", Pose.Head, 0, 240, 560, 250),
        ];
        // All three take the same pose, so one call makes a complete picture of the group.
        static Node All(Pose pose) => AsOne(Friend("bear", -690, pose, .95f, -370), Friend("fox", 690, pose, 1.05f, -370), Friend("mei", 0, pose, 2.6f, -955).Meant());
        part.CardList = [.. body.Select((b, i) => Marked(b.Name, b.X, b.Y, b.Width, b.Height).Calls(part.OnCardClick, i))];
        // She has two ears.
        var otherEar = Marked("other ear", -body[1].X, body[1].Y, body[1].Width, body[1].Height).Calls(part.OnCardClick, 1);
        // Child 0 is the group at rest, and child i + 1 belongs to card i, as ShowObject(index +
        // 1) expects. Inside, each child has one version for each question, which shows the pose
        // that was asked for: touch the nose when the ears are wanted, and child 3 opens with its
        // second version, the ears.
        part._relatedParent = Group("poses", 0, 0, World.Width, World.Height,
            body.Select(_ => Later(WithEachQuestion(body.Select(b => All(b.Pose))))).Prepend(All(Pose.Stand)));
        // The touch areas come after the poses and so lie over Mei's face whichever picture is
        // showing.
        return Asked(part, [.. body.Select(b => $"Touch the {b.Name}.")], [Landscape(Place.Playground, 1.3f, 0, 40), part._relatedParent, .. part.CardList, otherEar])
            .Opens(("mei happy", "Let's play! Touch my face, and we'll do it, too.", Page(Place.Playground,
                Friend("mei", 0, Pose.Dance, 1.5f, -450),
                Friend("fox", -640, Pose.Clap, 1.1f),
                Friend("bear", 640, Pose.Clap, 1.1f))));
    }

    // Nobody finds them by counting on.
    static readonly int[] numbers = [4, 9, 1, 6, 3, 10, 7, 2, 8, 5];

    // Teddy hangs on all of them, and with each that pops he comes nearer to the park. In each there are as many sweets as its number says.
    static Node Numbers()
    {
        // _mouse is the pin here, hidden at first like the feather in Tickle.
        var part = new C1_L25_V4 { _mouse = Later(Group("pin", 0, 0, 0, 0, Pic("📌", 45, 45, 130), new DelayAfterDisable { m_PeriodTime = .25f })), tapDelay = 1.9f, correctDelay = 1.9f };
        // One place for each of the ten questions. The last, at (0, 10), is where Teddy comes down
        // to the bear.
        Vector2[] hangs = [new(0, -170), new(60, -235), new(-60, -170), new(40, -240), new(0, -110), new(-80, -220), new(80, -80), new(0, -210), new(-150, -100), new(0, 10)];
        // The hand sits 120 above Teddy's middle inside the group that moves, so the cords which
        // it holds follow him. He shrinks to .7 for the tenth question only, to suit the bear
        // waiting there.
        Node hand = Group("hand", 0, 120, 0, 0), teddy = Group("rider", 0, 0, 0, 0, new MovesWithQuestions { At = [.. hangs], Sizes = [.. hangs.Select((_, asked) => asked < 9 ? 1 : .7f)], Seconds = .8f }, Pic(Teddy, 0, 0, 320).Wobbles(6, .2f), hand);
        // Question and balloon i are about the same number. The fewer there are, the larger they are, and one that was missed flies away.
        var bunches = numbers.Select((_, asked) => Bunch(asked)).ToArray();
        // The way of balloon i through all questions. Bunch lists the balloons from the asked one
        // onwards, so i stands at i - asked: balloon 2 is entry 2 at the first question and entry
        // 0 at its own. After that its goal is 900 above its last place, out of the bunch.
        MovesWithQuestions Along(int i)
        {
            (Vector2 At, float Size)[] ways = [.. bunches.Select((bunch, asked) => asked > i ? (bunches[i][0].At + new Vector2(0, 900), 1) : bunch[i - asked])];
            // Each call makes a new component, so the balloon, its cord and its wrong sign can
            // each have one. All of them take the same way in the same .8 and stay together.
            return new() { At = [.. ways.Select(w => w.At)], Sizes = [.. ways.Select(w => w.Size)], Seconds = .8f };
        }
        // The card is named after its index, while the balloon shows numbers[i]. Up to four sweets
        // lie in one row, more in two with the upper half rounded up: 9 gives 5 and 4. The six
        // colours repeat, so balloon 6 has that of balloon 0.
        part.CardList = [.. numbers.Select((_, i) => Spot($"{i}", 0, 0, 250, 280,
            OnACord(Balloons.Full(Balloons.Colours[i % 6], 0, 0, 225, $"{numbers[i]}")),
            Pic("💥", 0, 0, 330).Leaves(.3f).Sounds("fx:pop", .1f),
            AsOne(InRows(numbers[i], numbers[i] < 5 ? 4 : (numbers[i] + 1) / 2, 105, 105).Select(at => Pic("🍬", at.X, at.Y, 98).Comes(.2f).Leaves(2)))).Add(Along(i)).Node.Calls(part.OnCardClick, i))];
        // The cords are behind all numbers.
        Node[] cords = [.. numbers.Select((_, i) => Group("held", 0, 0, 0, 0, Along(i), Group("cord", 0, -140, 0, 0, new Line { Thickness = 5, Color = "#FFFFFFC0", Touchable = false }, new HeldBy { Hands = [hand] })))];
        // The cords lie in a layer of their own and would be left hanging when a balloon pops. The
        // look for the right answer therefore refers to its cord as well, which is possible only
        // once both lists exist.
        foreach (var (card, cord) in part.CardList.Zip(cords)) card["right"].Add(new ComesAlive { Waits = cord });
        // One sign for each balloon, in the order of the cards. It travels along, so it appears on
        // the balloon that was touched and not where that began.
        part._wrongParent = Group("wrong signs", 0, 0, 0, 0, numbers.Select((_, i) => Later(Group("wrong", 0, 0, 150, 150, Along(i), new HeadShake()))));
        // Later entries lie in front: the way down, cords, Teddy, balloons, signs and at last the
        // pin. OnTheWayDown must return as many scenes as there are numbers.
        return Asked(part, [.. numbers.Select(n => $"Pop the balloon with the number {Lessons.Numbers.Word(n)}.")],
                Own(part, OnTheWayDown()),
                AsOne(cords),
                teddy,
                AsOne(part.CardList),
                part._wrongParent,
                part._mouse)
            .Opens(
                ("pip surprised", "Oh no! Teddy can fly!", Page(Place.Park,
                    Group("flight", 230, -180, 0, 0,
                        AsOne(SideBySide(3, 210).Select(x => Cord("#FFFFFF", 6, new(0, 100), new(x, 230)))),
                        AsOne(SideBySide(3, 210).Select((x, i) => Balloons.Full(Balloons.Colours[i], x, i == 1 ? 370 : 330, 200, $"{i + 1}"))),
                        Pic(Teddy, 0, 0, 380).Floating()).Moves(230, -50, .1f, 2),
                    Friend("pip", -480, Pose.PointUp, 1.4f, -450))),
                ("fox", "Here is a pin. Pop the balloons!", View(Place.Park, 1.4f, 200, 60,
                    Friend("fox", 0, Pose.Hold, 1.8f, -680, "📌"))));
    }

    /// <summary>Where the balloons are that are left with a question, the one that it asks for first.</summary>
    static (Vector2 At, float Size)[] Bunch(int asked)
    {
        // Falls from 10 at the first question to 1 at the tenth, so the division below never meets
        // zero.
        var left = numbers.Length - asked;
        // Seven or more hang in two rows, for instance 10 as 5 and 5. Fewer hang in one, as far
        // apart as 1740 allows but at most 460: six are 290 apart, four 435, three already 460.
        var places = left > 6 ? InRows(left, (left + 1) / 2, 350, 230, 0, 175).ToArray() : [.. SideBySide(left, Math.Min(460, 1740 / left)).Select(x => new Vector2(x, left > 2 ? 240 : 280))];
        // They don't hang in their order.
        int[] order = [.. Enumerable.Range(asked, left).OrderBy(i => i * 3 % 10)];
        // The order comes from i * 3 % 10, which gives ten different keys for 0 to 9: the places
        // are filled with 0, 7, 4, 1, 8, 5, 2, 9, 6, 3, so balloon 1 hangs at place 3. With more
        // than ten numbers the keys would repeat. The result itself runs by i, with the asked
        // balloon first, as Along needs it.
        return [.. Enumerable.Range(asked, left).Select(i => (places[Array.IndexOf(order, i)], left > 6 ? .9f : left > 4 ? 1 : 1.15f))];
    }

    /// <summary>The wind takes him along from the mountains to somebody who suspects nothing. Whoever he comes past gets a sweet.</summary>
    static Node[] OnTheWayDown()
    {
        const float left = -700, right = 700;
        // One scene for each question, in the order of numbers. In the last two the bear sits in
        // the same park, first at 500 and then at 0, right under Teddy, and keeps sitting when he
        // gets his sweet.
        return
        [
            Past(new(Place.Mountains), "🐦", right, .6f, -290, Pose.Cheer, Pose.Eat, 1.6f, -300, Near("cloud", right, -380, 560)),
            Past(new(Place.Snow, Mood.Snow), "panda", left, .62f, -420, Pose.Ski),
            Past(new(Place.Castle), "owl", right, .62f, -420, Pose.Wave),
            Past(new(Place.Island), "🐒", left, .7f, -400, Pose.Wave),
            Past(new(Place.Forest), "rabbit", right, .85f, -420, Pose.Jump),
            Past(new(Place.Farm), "🐄", left, .9f, -420, Pose.Stand),
            Past(new(Place.Street, Mood.Rain), "jun", left, .85f, -420, Pose.Shelter),
            Past(new(Place.Garden, Mood.Evening), "grandma", right, .85f, -420, Pose.Water),
            Past(new(Place.Park, Mood.Evening), "bear", 500, 1, -420, Pose.SitOnTheGround, Pose.SitOnTheGround),
            Past(new(Place.Park, Mood.Evening), "bear", 0, .8f, -430, Pose.SitOnTheGround, Pose.SitOnTheGround, 1.6f, 130),
        ];

        // The friend who eats stands at the same x, size and foot height as the one who waits, so
        // only pose and feeling change. What is passed as on is drawn before the friend and so
        // lies behind; without it, null goes to View.
        static Node Past(Backdrop where, string who, float x, float size, float foot, Pose waiting, Pose eating = Pose.Eat, float zoom = 1.3f, float up = 60, Node? on = null)
        {
            var waits = Friend(who, x, waiting, size, foot);
            // The view is shifted against the friend by a third of his x: 700 gives about -233,
            // and 0 leaves it in the middle.
            return View(where, zoom, -x / 3, up, on, waits, LeadsTo(new Instead { of = waits }, Friend(who, x, eating, size, foot, "🍬").Feels(Feeling.Yummy)));
        }
    }

    // Its own string hangs loose.
    static Node OnACord(Node balloon)
    {
        // Changes the balloon that it is given and hands the same one back. The child is found by
        // its name, "string", which Balloons.Full has to provide.
        balloon["string"].Hide();
        return balloon;
    }

    // They sit for a photo, and he goes from lap to lap.
    static Node Family()
    {
        (string Who, string Name, Pose Pose, float X, float Size, float Foot, float Lap)[] family =
        [
            ("grandma", "Grandma", Pose.Sit, -250, 1.05f, -330, 235),
            ("dad", "Dad", Pose.Stand, 690, 1.1f, -400, 200),
            ("mei", "Mei", Pose.SitOnTheGround, 0, 1, -440, 110),
            ("grandpa", "Grandpa", Pose.Sit, 250, 1.05f, -330, 235),
            ("mum", "Mum", Pose.Stand, -690, 1.1f, -400, 200),
        ];
        // Mei is sorted to the end of the spots, so she is drawn in front of those on the sofa,
        // yet she is still asked for third. That works because spots are found by name. Lap counts
        // from the feet: on Grandma's lap Teddy is at -330 + 235 = -95. He shares a node with
        // whoever holds him, so both bob together. The five moods go with the five questions, and
        // evening comes with the fourth.
        return new TestOneTapPart().LooksFor(Place.LivingRoom,
                [
                    WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Day, Mood.Evening, Mood.Evening }.Select(hour => Landscape(new(Place.LivingRoom, hour) { Without = Furnishing.Sofa }, 1.3f, 0, 60))),
                    Furniture("sofa", 0, -170, 1.75f),
                ],
                [.. family.OrderBy(f => f.Name == "Mei").Select(f => Playing(f.Name, f.X, f.Name == "Mei" ? -230 : 30, 330, f.Name == "Mei" ? 400 : 560,
                    Friend(f.Who, f.X, f.Pose, f.Size, f.Foot).Feels(Feeling.Happy),
                    AsOne(Friend(f.Who, f.X, f.Pose, f.Size, f.Foot).Feels(Feeling.Laughs), Pic(Teddy, f.X, f.Foot + f.Lap, 260)).Bobs(0, 40, .3f).Bobs(0, 40, .9f)))],
                [.. family.Select(f => ($"Where is {f.Name}?", f.Name))])
            .Opens(
                ("bear surprised", "Oh! Hello, Teddy!", View(Place.Park, Mood.Evening, 1.5f, 0, 60,
                    Friend("bear", 0, Pose.SitOnTheGround, 1.4f, -440),
                    Pic(Teddy, 0, 720, 330).Moves(0, 300, .1f, .5f).Bobs(new(0, 300), 0, 60, .6f, .3f).Sounds("fx:bounce", .6f))),
                ("mei happy", "Come in, Teddy! This is my family.", Page(Place.LivingRoom,
                    Pic("scenery/open door", -690, -30, 860),
                    Friend("mei", -480, Pose.Hold, 1.2f, -440, Teddy).FacingRight(),
                    AsOne(new[] { "mum", "grandma", "grandpa", "dad" }.Zip(SideBySide(4, 285), (who, x) =>
                        Friend(who, x + 370, who == "mum" ? Pose.Wave : Pose.Stand, .9f, -380).Feels(Feeling.Happy)))).Bare()));
    }

    // Everything on the teacher's table is awake.
    static Node School()
    {
        // The upper edge of the table, on which everything but the kite is placed. The table
        // stands at -430 and is table + 430 = 300 high, so its top comes to -130.
        const float table = -130;
        // A function, because the bag is needed twice: as it waits, and again after the mouse, who
        // thus rises from behind it.
        static Node Bag() => Pic("🎒", 170, table + 160, 340);
        // The moves of one thing follow each other without overlap, and each begins after the one
        // before has ended: the robot goes down from .1 to .4, walks from .5 to 1.3 and is back on
        // the table at 1.9. The heart comes at .7, when the pencil has finished its stroke.
        return new TestOneTapPart().LooksFor(Place.Classroom, [Table(0, -430, 1840, table + 430)],
                [
                    // It jumps down, and back again.
                    Spot("robot", -700, table + 190, 330, 400, Friend("robot", -700, Pose.Stand, .68f, table),
                        Friend("robot", -700, Pose.Walk, .68f, table).FacingRight().Moves(-560, -380, .1f, .3f).Moves(-100, -380, .5f, .8f).Moves(-700, table, 1.4f, .5f)),
                    // It writes on the blackboard.
                    Spot("pencil", -290, table + 140, 260, 300, Pic("✏️", -290, table + 140, 290),
                        Pic("✏️", -290, table + 140, 290).Moves(-30, 130, .1f, .3f).Moves(-60, 300, .4f, .3f).Moves(-290, table + 140, .8f, .4f),
                        Stroke("M 0 0 C -150 -110 -80 -220 0 -130 C 80 -220 150 -110 0 0", 22, "#FF9FB6").At(-90, 130).Comes(.7f)),
                    Spot("school bag", 170, table + 160, 320, 340, Bag(),
                        Friend("mouse", 170, Pose.Cheer, .9f, table).Moves(170, table + 50, .1f, .3f),
                        Bag()),
                    Spot("scissors", 580, table + 120, 280, 270, Pic("✂️", 580, table + 125, 270),
                        Pic("✂️", 580, table + 125, 270).Wobbles(12, .1f, .15f).Wobbles(12, .6f, .15f),
                        AsOne(SideBySide(4, 150).Select((x, i) => Pic("⭐", 580 + x, 80 + i % 2 * 30, 130).Comes(.3f + i * .2f)))),
                    Spot("kite", "🪁", 650, 290, 310, kite => kite.Moves(250, 250, .1f, .5f).Moves(650, 290, .8f, .8f)),
                ],
                ("Where is the robot?", "robot"),
                ("What do we write with?", "pencil"),
                ("What can fly?", "kite"),
                ("Where is the school bag?", "school bag"),
                ("Find the scissors.", "scissors"))
            .Opens(("owl happy", "Sit down, Teddy! This is our school.", Page(Place.Classroom,
                Friend("owl", 560, Pose.Explain, 1.3f, -420),
                Pic(Teddy, -300, -10, 480),
                Table(-300, -430, 760, 210),
                Pic("📕", -130, -160, 190))));
    }

    // When whoever was found is as quiet again as the others.
    const float calm = 2.5f;

    /// <summary>
    /// After calm each animal returns to the pose in which it waited, so a change of the first pose
    /// has to be made in Does, too. The milk and the note leave at the same moment. The pig gets a
    /// second puddle in front, which hides its feet, and the drops fly apart to twice their
    /// distance: the outermost from -880 to -1120.
    /// </summary>
    static Node Farm() => new TestOneTapPart().LooksFor(Place.Farm,
            [Landscape(Place.Farm, 1.2f, 0, 70), Oval(-640, -320, 560, 150, "#9A6A45", "#6B432A")],
            [
                Spot("pig", -640, -170, 400, 340, Friend("🐖", -670, Pose.Stand, 1.1f, -330),
                    Friend("🐖", -690, Pose.Jump, 1.1f, -330).Does(Pose.Stand, calm).Sounds("fx:splash", .4f),
                    Oval(-640, -360, 620, 110, "#9A6A45", "#6B432A"),
                    AsOne(SideBySide(5, 120).Select((x, i) => Oval(-640 + x, -300, 60, 60, "#8A5C3A").Moves(-640 + x * 2, -80 + i % 2 * 90, .2f, .4f).Leaves(.7f)))),
                // She laughs so much that her milk is ready.
                Spot("cow", -160, -60, 480, 560, Friend("🐄", -160, Pose.Stand, 1.15f, -300),
                    Friend("🐄", -160, Pose.Cheer, 1.15f, -300).Does(Pose.Stand, calm),
                    Pic("glass of milk", 60, -260, 190).Comes(.5f).Leaves(calm)),
                Spot("frog", 250, -270, 260, 240, Friend("🐾🐸", 250, Pose.Sit, .9f, -400),
                    Friend("🐾🐸", 250, Pose.Cheer, .9f, -400, wears: "king's crown").Does(Pose.Sit, calm).Bobs(0, 90, .1f).Sounds("fx:bounce", .5f)),
                Spot("cat", 560, -130, 330, 330, Friend("🐈", 560, Pose.Sit, 1.1f, -290),
                    Friend("🐈", 560, Pose.Wave, 1.1f, -290).Does(Pose.Sit, calm),
                    Pic("🎵", 700, 90, 170).Comes(.3f).Leaves(calm)),
                Spot("chick", 830, -310, 200, 200, Friend("🐥", 830, Pose.Stand, .55f, -400),
                    Friend("🐥", 830, Pose.Jump, .55f, -400).Does(Pose.Stand, calm).Bobs(0, 160, .1f).Bobs(0, 160, .8f)),
            ],
            ("Who says meow?", "cat"),
            ("Who is pink?", "pig"),
            ("Who is small and yellow?", "chick"),
            ("Who says moo?", "cow"),
            ("Who is green?", "frog"))
        .Opens(("fox happy", "Look, Teddy! This is a farm.", Page(Place.Farm,
            Friend("fox", 30, Pose.RideAHorse, 1.3f, -400),
            Pic(Teddy, 260, 160, 260))));
}
