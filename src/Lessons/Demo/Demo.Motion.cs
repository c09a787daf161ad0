/*
 * Builds scenes whose pictures move by themselves, mostly as stories that pair each spoken line
 * with one view. A view holds pictures with animations attached, and helpers such as Launch or
 * Storm put together those that need more than a few. Where an animation needs points to go to, it
 * gets empty nodes from Spot that lie in the same view as the picture. Delays and intervals within
 * a view are matched by hand, so a change to one often calls for a change to another. The scene of
 * movers ends in questions, which MoversPart runs.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Scenes in which things move by themselves: pictures that flip, effects, ways and turns.
public sealed partial class Demo
{
    // What stands above the subtitle: 1800 × 620, and larger things may come in from the sides.
    static Node View(Place place, params IEnumerable<IPiece?> with) => Page(place, Group("view", 0, 90, 1800, 620, with));

    /// <summary>
    /// A node without size or picture that only marks a point. Animations take their goals as nodes
    /// and not as coordinates, so a spot goes into the view together with what moves to it.
    /// </summary>
    static Node Spot(float x, float y) => Group("spot", x, y, 0, 0);

    /// <summary>Two friends meet. The one who speaks has the child "mouth".</summary>
    public Node talk()
    {
        // The extra pieces come after the two faces but before the cap and the bow, so a moving
        // mouth covers its face and still stays under what is worn on the head.
        static Node Meeting(params Node[] with) =>
            Page(Place.Meadow, [Pic("🌳", 760, -60, 340), Pic("🙂", -330, 60, 380), Pic("🙂", 330, 60, 380), .. with, Pic("🧢", -330, 285, 250), Pic("🎀", 330, 250, 180)]);

        // The mouth lies exactly on the face of the one who speaks, with the same x, y and size.
        // If the faces in Meeting move, this has to move with them.
        static Node Speaks(float x) => Meeting(Later("mouth", Pic("🙂", x, 60, 380, new CharAnim { charSprites = ["😃", "🙂", "😀", "🙂"], anim_interval = .13f })));

        // The way of the ball from one friend to the other: up from the left hand at -110, across
        // at a height of 150, and down to the right at 110.
        Node[] bounces = [Spot(-110, -100), Spot(-40, 150), Spot(40, 150), Spot(110, -100)];
        var end = Later("EndFrame", Meeting([.. bounces, Pic("🏀", -110, -100, 130, new AnimateMove { m_Position = bounces, m_PeriodTime = .35f })]));
        // One scene for each turn below, in the same order, and then the end frame. Dad stands at
        // -330 and Mei at 330, so a turn that is added or moved needs its scene at the same place
        // in this list.
        Node[] scenes = [Speaks(-330), Speaks(330), Speaks(-330), Speaks(330), end];
        return Scene(new TalkPart
        {
            talks =
            [
                Turn(("dad", "Hello! My name is Ben.")),
                Turn(("mei", "Hi, Ben! I am Lily. How are you?")),
                Turn(("dad", "I am fine, thank you. Do you want to play?")),
                Turn(("mei", "Yes! Let's play with my ball.")),
            ],
        }, scenes);
    }

    /// <summary>Pictures that flip.</summary>
    public Node pictures() => Story(
        ("Good morning! I am the sun, and I love to talk.", View(Place.Meadow,
            Pic("☀️", 0, 40, 560, new AnimateRotate { m_Axis = new(0, 0, 1), _speed = .3f }),
            Pic("🙂", 0, 40, 330, new AnimateMouthMove { charSprites = ["😃", "🙂", "😀", "🙂"], anim_interval = .13f }))),
        ("Where is the monkey? Peek-a-boo!", View(Place.Meadow,
            Pic("🐵", 0, 10, 460, new AnimateSpriteList { charSprites = ["🙈", "🙈", "🐵"], anim_interval = .6f }))),
        ("Ha, ha, ha! The cat laughs at the mouse.", View(Place.Meadow,
            Pic("😺", -230, -40, 420, new TimedCharAnim { charSprites = ["😹", "😸"], anim_interval = .25f, anim_start_time = .3f, anim_end_time = 2.3f, loop = true }),
            Pic("🐁", 380, -180, 240))),
        ("Three, two, one. Fly, little rocket!", Launch()),
        ("The boy is tired. Good night!", View(Place.Night,
            Pic("🙂", 0, -10, 440, new TwoPartCharAnim { charSprites1 = ["🙂", "😌", "🥱", "🥱"], charSprites2 = ["😪", "😴"], anim_interval = .7f, loopCount = [1, 20] }))));

    /// <summary>
    /// The three numbers last .6 seconds each, 1.8 in all, and the rocket waits 1.9, so it leaves
    /// just after the party popper has come. Its goal at a height of 800 lies far above the view,
    /// whose upper edge is at 310, so it flies out of sight.
    /// </summary>
    static Node Launch()
    {
        var space = Spot(330, 800);
        return View(Place.Night,
            space,
            Pic("3️⃣", -200, 0, 300, new C_Char_Anim_Limit { sprites = ["3️⃣", "2️⃣", "1️⃣", "🎉"], intervals = [.6f, .6f, .6f, 0], isStart = true }),
            Pic("🚀", 330, -60, 340, new C_MovingObj { target = space, delay = 1.9f, interval = 1.8f }));
    }

    /// <summary>Things that come, go and follow a way.</summary>
    public Node ways() => Story(
        ("A little boat sails to the island.", Sailing()),
        ("The dolphin jumps over the waves.", Jumping()),
        ("The wind blows, and the clouds fly by.", Storm()),
        ("Throw the ball to the dog, and on to the cat!", Throwing()),
        ("Goodbye, big ship! Come back soon!", View(Place.Sea,
            Pic("🚢", -150, -60, 460, new AnimateMoveOut { m_Axis = new(-1, 0), m_Step = 1300, m_PeriodTime = 1, m_HideTime = 5 }),
            Pic("👋", 480, -90, 260, new AnimateScaleLoop { m_EndScale = new(1.15f, 1.15f), m_PeriodTime = .3f }))));

    static Node Sailing()
    {
        // Three stops from left to right, each with a time of 1.2. The last one, at 230, lies
        // before the island, whose middle is at 520.
        Node[] stops = [Spot(-250, -90), Spot(0, -150), Spot(230, -110)];
        // Kept in a variable because the same node has to be in the view and be named as the
        // object that follows the path.
        var boat = Pic("⛵", -560, -130, 260);
        return View(Place.Sea, [.. stops, Pic("🏝️", 520, -40, 380), boat,
            new AnimateObjectsAlongPath { m_Object = boat, isOneplay = true, m_PosList = [.. stops.Select(s => new PosList { _pos = s, _time = 1.2f })] }]);
    }

    /// <summary>
    /// Each arc takes ten steps of 70 to the left. Its height follows a parabola: step 0 gives 180
    /// - 330 = -150, step 5 gives 180, and step 10 is at -150 again. The 31st point is there to
    /// bring the third arc down, at x = -1050.
    /// </summary>
    static Node Jumping()
    {
        // Three arcs, each a row of points high above the water in its middle; a wave hides where they meet.
        Node[] arcs = [.. Enumerable.Range(0, 31).Select(i => Spot(1050 - i * 70, 180 - 330 * MathF.Pow(i % 10 / 5f - 1, 2)))];
        // The dolphin starts on the first point of the way. The arcs meet at x = 350 and x = -350,
        // just where the waves stand, and these come after the dolphin in the list so that they
        // cover it.
        return View(Place.Sea, [.. arcs,
            Pic("🐬", 1050, -150, 280, new AnimateMove { m_Position = arcs, m_PeriodTime = .16f }),
            Pic("🌊", 350, -150, 320), Pic("🌊", -350, -150, 320)]);
    }

    static Node Storm()
    {
        // The first point is the tree's own place; the others lie 18 to the right, 12 to the left
        // and 8 to the right of it, so it shakes sideways only.
        Node[] shakes = [Spot(0, -50), Spot(18, -50), Spot(-12, -50), Spot(8, -50)];
        // The height also sets the slant of the way: a cloud at 200 gets .2 for y, one at 60 only
        // .06. Period and loop time are the same number, and since each cloud has another one,
        // they don't keep in step.
        Node Cloud(float x, float y, float seconds) => Pic("☁️", x, y, 260, new AnimateMoveIn { m_Axis = new(-1.1f, y / 1000), m_PeriodTime = seconds, isLoop = true, m_LoopTime = seconds });
        return View(Place.Hills, [.. shakes, Pic("🌳", 0, -50, 420, new AnimateVibrate { m_Position = shakes, m_PeriodTime = .3f }),
            Cloud(1100, 200, 3), Cloud(1100, 60, 4), Cloud(1100, 270, 5)]);
    }

    static Node Throwing()
    {
        // Where the ball lands: under the dog at 60 and the cat at 480, close to the lower edge of
        // their pictures. Whoever moves an animal has to move its spot too.
        Node[] friends = [Spot(60, -245), Spot(480, -245)];
        return View(Place.Meadow, [.. friends, Pic("🙋", -480, -80, 340), Pic("🐕", 60, -150, 280), Pic("🐈", 480, -150, 280),
            Pic("⚽", -330, -40, 120, new C_RMoving_Obj { target_1 = friends[0], target_2 = friends[1], delay = .8f, interval = 1.1f, r_speed = -120 })]);
    }

    /// <summary>Things that fade, grow and turn.</summary>
    public Node evening() => Story(
        ("Look at the clock. It is eight o'clock.", View(Place.Room, Clock())),
        ("The stars come out, and the owl wakes up.", View(Place.Night, [
            Pic("🦉", -480, 0, 400, new AnimateFade { m_StartAlpha = 0, m_PeriodTime = 3 }, new AnimateZoomInOut { m_StartScale = .6f, m_PeriodTime = 1.5f }),
            .. Enumerable.Range(0, 9).Select(i => Group("star", -130 + i % 5 * 170, 215 - i / 5 * 170 - i % 2 * 70, 100, 100,
                new RandomDelayAfterChildActive { m_MinTime = .3f, m_MaxTime = 2.5f },
                Pic("⭐", 0, 0, 100, new AnimateScaleLoop { m_EndScale = new(.6f, .6f), m_PeriodTime = .7f })))])),
        ("Shh! The boy is asleep.", Sleeping()),
        ("No drums now, please!", View(Place.Room, Forbidden())));

    static IEnumerable<Node> Clock()
    {
        yield return Group("face", 0, 10, 520, 520, new Shape { Oval = true, Border = 26, BorderColor = Color.Orange, Shadow = 12 });
        for (var hour = 1; hour <= 12; hour++)
        {
            // Sine comes first and serves as x, so the hours run clockwise from the top and not
            // anticlockwise from the right. Hour 3 is at 90 degrees, which gives x = 190 and y =
            // 10; hour 12 gives x = 0 and y = 200.
            var (x, y) = MathF.SinCos(hour * MathF.PI / 6);
            yield return Text($"{hour}", 54, x * 190, 10 + y * 190, 90);
        }
        // Clockwise turns are negative, and an hour is 30 degrees: 8 × 30 = 240 brings the short
        // hand from twelve to eight. In the same three seconds the long hand makes eight full
        // turns and ends at twelve, so the clock agrees with the spoken line.
        yield return Hand(20, 120, Color.Ink, -240);
        yield return Hand(14, 165, Color.Red, -360 * 8);
        // Comes last, to cover the place where both hands begin.
        yield return Pill("axle", 0, 10, 36, 36, Color.Ink);
    }

    static Node Hand(float width, float length, Color color, float turn)
    {
        var hand = Pill("hand", 0, 10, width, length, color);
        // The hand turns about its lower end, which lies in the middle of the face. With the pivot
        // in its own middle it would spin like a propeller.
        hand.Pivot = new(.5f, 0);
        hand.Add(new ClockArrowAnimation { m_Axis = new(0, 0, 1), _endAngle = turn, _periodTime = 3 });
        return hand;
    }

    static Node Sleeping()
    {
        // Both letters share this way, from the sleeper up to the right.
        var (from, to) = (Spot(-130, 60), Spot(120, 250));
        Node Letter(float seconds)
        {
            var letter = Text("Z", 110, -130, 60, 140, color: Color.Blue);
            letter.Add(new AnimateSleep { m_StartTransform = from, m_EndTransform = to, m_StartAlpha = 1, m_EndAlpha = .3f, m_StartScale = .5f, m_EndScale = 1.2f, m_PeriodTime = seconds });
            return letter;
        }

        // The two letters need 2 and 3.1 seconds for the same way, so they draw apart instead of
        // lying on each other.
        return View(Place.Room, from, to, Pic("🛌", 0, -70, 460), Letter(2), Letter(3.1f));
    }

    static IEnumerable<IPiece> Forbidden()
    {
        // A red bar is a stretched square.
        static Node Bar(float angle) => new("bar") { Size = new(560, 56), Position = new(0, -10), Rotation = new(0, 0, angle), With = { new Picture("🟥") { KeepAspect = false } } };
        // The angles are 90 degrees apart, so the bars cross in an X over the drum.
        var (first, second) = (Bar(-45), Bar(-135));
        // The mask works on the pictures of the bars and not on their nodes, so both bars have to
        // exist before it is made.
        return [Pic("🥁", 0, -10, 400), first, second, new XMask { x_lr = first.Get<Picture>(), x_rl = second.Get<Picture>() }];
    }

    /// <summary>Things that take turns.</summary>
    public Node turns() => Story(
        ("Crack! The egg opens, and out comes a chick.", Hatching()),
        ("Red says stop. Yellow says wait. Green says go!", Crossing()),
        ("Count the stars. One, two, three, four, five!", View(Place.Night, Enumerable.Range(0, 5).Select(i => Group("place", -480 + i * 240, i % 2 * 90, 200, 200,
            new DelayAfterChildActive { m_PeriodTime = 1.1f + i * .4f },
            Pic("⭐", 0, 0, 200, new AnimateZoomInOut { m_StartScale = .2f, m_PeriodTime = .25f }))))),
        ("How many flowers grow in the garden?", View(Place.Paper, Group("garden", 0, -20, 1200, 540, [
            new Shape { Color = "#B98458", Radius = 50 }, new Grid { Padding = new(20, 10) }, new GridLayoutCtrl { xVal = 6, yVal = 3 },
            .. Enumerable.Range(0, 18).Select(i => Group("bed", 0, 0, 0, 0, new RandomDelayAfterChildActive { m_MaxTime = 2.5f },
                Pic(new[] { "🌷", "🌻", "🌼" }[i % 3], 0, 0, 160, new AnimateZoomInOut { m_StartScale = .1f, m_PeriodTime = .4f })))]))));

    static Node Hatching()
    {
        // The lower edges of the three pictures lie at -310, -320 and -320, so the growing chick
        // seems to stay on the same ground.
        Node[] acts = [Pic("🥚", 0, -120, 380), Pic("🐣", 0, -110, 420), Pic("🐥", 0, -100, 440)];
        acts[2].Add(new AnimateScaleLoop { m_EndScale = new(1.1f, .94f), m_PeriodTime = .2f });
        // Three acts need only two intervals, one before each change: the chick is there after 1.4
        // + 1.6 = 3 seconds and stays.
        return View(Place.Meadow, [Pic("🐔", -460, -100, 320), .. acts, new FlowSence { s_objs = acts, t_intervals = [1.4f, 1.6f] }]);
    }

    static Node Crossing()
    {
        // Beyond the left edge of the view, which is at -900, so the car leaves the picture.
        var end = Spot(-1200, -120);
        Sprite[] lamps = ["🔴", "🟡", "🟢"];
        // The lights are in two groups: dark discs of 120 that stay, and coloured ones of 132 at
        // the same heights that cover them when shown. Only the second group has the animation
        // that takes its children in turn. At 1.3 seconds a lamp, green comes after 2.6, and the
        // car waits 2.7, so a new interval needs a new delay.
        return View(Place.Meadow, Group("road", 0, -400, 2000, 460, new Shape { Color = "#8A94A6" }),
            Group("light", 720, 50, 180, 480, [new Shape { Color = Color.Ink, Radius = 60 }, .. lamps.Select((_, i) => Pill("off", 0, 145 - i * 145, 120, 120, "#3B5580"))]),
            Group("lamps", 720, 50, 180, 480, [new AnimateObjectList1 { anim_interval = 1.3f, isOneplay = true }, .. lamps.Select((lamp, i) => Pic(lamp, 0, 145 - i * 145, 132))]),
            end,
            Pic("🚗", 0, -120, 340, new C_MovingObj { target = end, delay = 2.7f, interval = 2 }));
    }

    /// <summary>Items with moving pictures to tap.</summary>
    public Node movers()
    {
        // The identifier ties an item to its answer and to the node that is tapped, so each needs
        // its own.
        TapItem[] items =
        [
            new() { _identifier = "dancers", sprites = ["💃", "🕺"], itemInterval = .4f },
            new() { _identifier = "monkey", sprites = ["🙈", "🐵"], itemInterval = .7f },
            new() { _identifier = "chick", sprites = ["🥚", "🐣", "🐥"], itemInterval = .6f },
            new() { _identifier = "moon", sprites = ["🌑", "🌒", "🌓", "🌔", "🌕"], itemInterval = .3f },
        ];
        var part = new MoversPart { items = items, answerList = [.. items.Select(i => i._identifier)] };
        // First the opening line, then one question for each item. They have to keep the order of
        // the items, since the answers are taken from there: the first question asks for the
        // dancers, the last for the moon.
        Tell(part, "Look! All the pictures are moving.", "Who is dancing?", "Who plays peek-a-boo?", "Who comes out of an egg?", "What shines at night?");
        // Made after the part because each node calls back into it. The same nodes go into the row
        // below, so what the part equips is what the child sees.
        part.places = [.. items.Select(i => ItemNode(i._identifier).Calls(part.buttonCallBack))];
        return Scene(part, Group("items", 0, 60, 1700, 460, [new Row { Spacing = new(45, 0) }, .. part.places]));
    }
}

/// <summary>Questions about items, each of which shows its record.</summary>
public sealed class MoversPart : IntroTapPart
{
    /// <summary>
    /// Both are to be filled before the part starts, with a place for each item in the same order.
    /// </summary>
    public TapItem[] items = [];
    public Node[] places = [];

    protected override void OnStart()
    {
        // Comes before the start of the base class, so that the places have their items when the
        // questions begin.
        places.Equip(items);
        base.OnStart();
    }
}
