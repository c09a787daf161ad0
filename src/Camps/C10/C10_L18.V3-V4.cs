/*
 * Draws two scenes from shapes and pictures: V3 tells of three stalls and then asks six questions
 * about the funfair, and V4 is a talk between Panda and Jun about a roller coaster. The height
 * functions give the y of a rail for an x, and the same function goes to Rails and to Car or
 * Drives, which keeps the wheels on the track. V3 hands its pages to C10_L18_V3 and C10_L18_V31,
 * which show them by their index. Later pieces in a list lie over earlier ones, so the order is
 * part of the drawing. A larger y is higher, but in the path strings of Cut it is lower.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// The roller coaster and the bowling alley, from so near that friends are in them.
public sealed partial class C10_L18
{
    /// <summary>
    /// Climbs by .3 per unit, about 17 degrees: Up(420) is 66 and Up(560) is 108. V4 moves Snail 10
    /// above these points and turns her by 17, so a new slope needs a new angle there.
    /// </summary>
    static float Up(float x) => -60 + x * .3f;
    /// <summary>
    /// Falls by .55 per unit, about 29 degrees. The drive in V4 goes from Down(-360) = 178 to
    /// Down(80) = -64.
    /// </summary>
    static float Down(float x) => -20 - x * .55f;
    /// <summary>
    /// Level at 300 as far as x = -500, then .9 down per unit, so Top(-40) is -114. The slope of
    /// Cliff runs about 110 below it, from 190 at x = -560 to -640 at x = 420; move one and the
    /// other must follow.
    /// </summary>
    static float Top(float x) => 300 - Math.Max(0, x + 500) * .9f;
    /// <summary>
    /// A gentle climb of about 8 degrees: Away(-600) is -104 and Away(610) is about 65.
    /// </summary>
    static float Away(float x) => -20 + x * .14f;
    /// <summary>
    /// Derived from Away, so the two tracks stay parallel, 75 apart, when that slope changes.
    /// </summary>
    static float Low(float x) => Away(x) - 75;
    /// <summary>
    /// A wide arch with its top of -210 at x = 0. Crest(620) is about -364, and a car there tilts
    /// by about 26 degrees.
    /// </summary>
    static float Crest(float x) => -210 - x * x * .0004f;
    /// <summary>
    /// Level at 70 between x = -110 and -60; each Max is zero until x leaves that stretch on its
    /// side. Hump(-210) is 30 and Hump(40) is 0.
    /// </summary>
    static float Hump(float x) => 70 - Math.Max(0, -110 - x) * .4f - Math.Max(0, x + 60) * .7f;
    /// <summary>
    /// Takes an x that it ignores, so that it fits where Rails and Car want a function of x.
    /// </summary>
    static float Level(float x) => -250;
    /// <summary>
    /// An arch like Crest, but seven times as sharply bent: Hill(100) is -68 and Hill(500) is -740.
    /// </summary>
    static float Hill(float x) => -40 - x * x * .0028f;
    /// <summary>
    /// Level at -40 between x = -150 and -80, .3 per unit down to the left and .8 to the right. The
    /// slow drive in V3 climbs only from -163 to -145 in five seconds.
    /// </summary>
    static float Peak(float x) => -40 - Math.Max(0, -150 - x) * .3f - Math.Max(0, x + 80) * .8f;
    /// <summary>
    /// Falls by .36 per unit: the fast drive in V3 drops from about -48 at x = -560 to -178 at x =
    /// -200.
    /// </summary>
    static float Swoop(float x) => -250 - x * .36f;

    /// <summary>Where the posts of rails stand that run past behind everybody.</summary>
    const float Lawn = -190;

    /// <summary>
    /// Each post reaches from foot to 40 below the rail: with Away and Lawn, the one at x = 0 would
    /// be 130 high with its middle at -125. Max keeps a post at least 40 high where the rail comes
    /// down to the foot or lower. With posts: 0 there are none, for rails that lie on the rocks.
    /// </summary>
    static Node Rails(Func<float, float> height, float foot = -600, int ties = 53, int posts = 8)
    {
        // Kept as an array because the ties and both rails go through it, and so meet at the same
        // points.
        float[] along = [.. SideBySide(ties, 40)];
        // Posts come first, then the ties, the dark lower rail and the bright upper one, so each
        // covers the ends of what it rests on.
        return AsOne(
        [
            .. SideBySide(posts, 260).Select(x => Box(x, (height(x) - 40 + foot) / 2, 30, Math.Max(40, height(x) - 40 - foot), 12, "#E4EAF5", "#B4C0D8")),
            .. along.Select(x => Cord("#7A5BB5", 16, new(x, height(x) - 8), new(x, height(x) - 52))),
            Cord("#C23B45", 20, along.Select(x => new Vector2(x, height(x) - 56))),
            Cord(Color.Red, 28, along.Select(x => new Vector2(x, height(x)))),
        ]);
    }

    /// <summary>A car on its rails, and whoever is in it.</summary>
    static Node Car(Func<float, float> rails, float x, params IReadOnlyList<Node> riders)
    {
        // Exactly one rider gets the narrow car; any other number, even none, gets the wide one.
        // Snail from Along counts as a rider, too.
        var width = riders.Count == 1 ? 440 : 700;
        // Riders come before the boxes, so the car hides their lower halves. The tilt is the slope
        // between 5 left and 5 right of x, turned into degrees: .3 gives about 17. It is taken
        // once, at the place where the car starts, so a drive should keep to a stretch with one
        // slope.
        return Group("car", x, rails(x), 0, 0,
        [
            .. riders,
            Box(0, 115, width, 210, 90, "#FFDC62", "#E0912A"), Box(0, 196, width - 120, 20, 10, "#FFF3C2"),
            Box(0, 110, width, 44, 18, "#FF6B78", TrueRed),
            .. SideBySide(2, width - 190).SelectMany(wheel => new[] { Oval(wheel, 42, 110, 110, "#5F5A78", "#2B2740"), Oval(wheel, 42, 52, 52, "#F4F7FF", "#A9B4CC") }),
        ]).Turned(MathF.Atan((rails(x + 5) - rails(x - 5)) / 10) * 180 / MathF.PI);
    }

    /// <summary>It drives on along its rails.</summary>
    static Node Drives(Func<float, float> rails, float from, float to, float seconds, params IReadOnlyList<Node> riders) =>
        Car(rails, from, riders).Moves(to, rails(to), .2f, seconds);

    /// <summary>
    /// The x counts from the middle of the car, as Car puts its riders into its own group. Two
    /// riders sit at about -160 and 160, or at -205 and 205 when Snail is between them.
    /// </summary>
    static Node Rider(string who, Pose pose, float x = 0, Sprite? wears = null) => Friend(who, x, pose, .82f, 15, wears: wears).Floating();

    /// <summary>A car that rushes at whoever looks, with its way down behind it.</summary>
    static Node FromTheFront(string shouts, string cheers) => AsOne(
    [
        .. Enumerable.Range(0, 14).Select(i => 1 + i * .5f).Reverse().Select(far => Box(0, 370 - 860 / far, 1160 / far, 64 / far, 12 / far, "#7A5BB5")),
        Cut("M -540 560 L -430 560 L -12 -350 L -30 -350 Z", 0, TrueRed), Cut("M 540 560 L 430 560 L 12 -350 L 30 -350 Z", 0, TrueRed),
        Friend(shouts, -225, Pose.Shout, 1, -330), Friend(cheers, 235, Pose.Cheer, 1, -330),
        Box(0, -235, 960, 290, 130, "#FFDC62", "#E0912A"), Box(0, -122, 760, 24, 12, "#FFF3C2"),
        Box(0, -225, 950, 54, 20, "#FF6B78", TrueRed),
        .. new[] { -350f, 350 }.SelectMany(x => new[] { Oval(x, -220, 130, 130, "#FFF6C9", "#FFE27A").Edged(10, "#D98B1F") }),
        Pic("⭐", 0, -225, 150),
    ]);

    /// <summary>Snail was at the top before them, and looks over the rim of the car from there on.</summary>
    static Node Along(float x) => Friend("snail", x, size: .62f, y: 175).Floating();

    /// <summary>The rocks that the steep rails run down.</summary>
    static Node Cliff => AsOne(
    [
        Cut("M -1000 -190 L -560 -190 L 420 640 L -1000 640 Z", 0, "#9A94A6", "#5F5A70"),
        .. new[] { (-860f, 20f, 620f), (-480, -60, 620), (-250, -240, 560), (-740, -300, 700), (0, -430, 520), (-330, -480, 620) }.Select(rock => Pic("🪨", rock.Item1, rock.Item2, rock.Item3)),
        .. new[] { (-900f, 250f, 210f), (-770, 262, 190), (-640, 250, 180) }.Select(snow => Oval(snow.Item1, snow.Item2, snow.Item3, 90, Color.White, "#D9E4FF")),
    ]);

    /// <summary>A bright hall with a dark pit for each rack of pins, and polished lanes that lead there.</summary>
    static Node Alley(IReadOnlyList<float> lanes, float size = 1) => AsOne(
    [
        Flat("wall", 0, 140, 3400, 860, "#6B5BB0", 0),
        .. SideBySide(9, 380).Select(x => Box(x, 0, 300, 500, 40, "#8877CE", "#7464BC")),
        Flat("floor", 0, -500, 3400, 460, "#C98F5A", 0),
        Box(0, -272, 3400, 34, 0, "#FFC93C"),
        Box(0, 300, 3400, 96, 0, "#FF7FA8", "#E8557F"),
        .. SideBySide(17, 130).Select(x => Oval(x, 300, 56, 56, "#FFF6C9", "#FFD54A")),
        .. lanes.Select(x => Bowl(x, size)),
    ]);

    /// <summary>
    /// The lower edges stay where they are for any size: the frame at -285, the pit at -280 and the
    /// lane at -560. Only the tops grow: the frame ends at 185 for size 1 and at 420 for 1.5. The
    /// lane comes last, as it must cover the lower part of the pit.
    /// </summary>
    static Node Bowl(float x, float size) => AsOne(
        Box(x, 235 * size - 285, 420 * size, 470 * size, 40, "#FFC93C"),
        Box(x, 220 * size - 280, 384 * size, 440 * size, 26, "#2B2548", "#453B70"),
        Box(x, 72 * size - 422, 384 * size, 144 * size + 276, 0, "#F3C78F", "#E8AF6C"));

    /// <summary>
    /// Makes the quiz before the part that tells, because C10_L18_V3 needs it as its follower. The
    /// pages are drawn here and switched there.
    /// </summary>
    public Node V3()
    {
        // These pieces have names because each is used twice: once on its page, and once in an
        // Instead that says what the right answer replaces. A second, equal drawing would not be
        // the piece that stands on the page.
        Node climbs = AsOne(Rails(Peak, -300), Drives(Peak, -560, -500, 5, Rider("rabbit", Pose.Mouth))), bearded = Friend("fox", -300, Pose.Stand, 1.3f).Behind(Pic(Fluff, 0, 0, 0), .4f, .8f), rolls = AsOne(Pic("🐘", -540, -20, 820).Mirrored(), Pic("🎱", -170, -270, 260)), mei = Friend("mei", -700, Pose.Hold, 1.2f, holds: "🥎"),
            dry = AsOne(Friend("bear", 230, Pose.Listen, .8f), Cord("#F7E3B5", 12, new(-250, 190), new(-250, 425), new(230, 425), new(230, 390)), Pic("🪣", 230, 325, 180), Oval(230, 385, 117, 30, "#9BDDF8", "#57BFF5")),
            snail = Friend("snail", -600, size: 1.5f), teddy = Pic(Prize, 20, 0, 780), counted = Friend("rabbit", -600, Pose.Cheer, 1.15f), written = Text("12", 190, 170, -40, 300, color: Color.White, weight: 800);
        // Each entry has the line, the answer, four words to choose from, the page, and then what
        // the right answer brings. The answer must be spelt as it is among the four words.
        QuestionPage[] asked =
        [
            Reads("It goes up slowly and comes down fast. What is it?", "roller coaster", ["bowling", "prize", "roller coaster", "candy floss"],
                View(Place.Hills, Mood.Day, 1.3f, climbs),
                new Instead { of = climbs }, Rails(Swoop), Drives(Swoop, -560, -200, 1.2f, Rider("rabbit", Pose.Ears).Feels(Feeling.Shouts)).Sized(1.2f)) with { Reply = "Aaah! Hold on to your ears!" },
            Reads("It's pink and sweet, and now it's Fox's beard.", "candy floss", ["candy floss", "bowling", "target", "points"],
                AtTheTent(Mood.Day, bearded),
                new Instead { of = bearded }, Friend("fox", -300, Pose.Laugh, 1.3f, wears: Dyed("nightcap", TrueRed)).Behind(Pic(Fluff, 0, 0, 0), .4f, .8f), Pic("🎁", 170, -220, 300), Pic("🎁", 385, -275, 190)) with { Reply = "Ho, ho, ho! Who wants a present?" },
            Reads("Elephant has got a heavy ball. What's his game?", "bowling", ["funfair", "candy floss", "roller coaster", "bowling"],
                View(Place.Beach, Mood.Day, 1.3f, Lane(200, 620), Pins(200, -110, 1), rolls),
                new Instead { of = rolls }, Lane(200, 620), Pic("🐘", -540, -20, 820).Mirrored().Moves(-500, -20, .1f, .6f), Pic("🎱", -170, -270, 260).Moves(-100, -270, .2f, 2).Turns(-90, .2f, 2),
                Group("pins", 230, -110, 0, 0, Standing(10, Scared)).Wobbles(4, .1f)) with { Reply = "They're shaking already." },
            Reads("What does Mei want to hit?", "target", ["candy floss", "target", "roller coaster", "prize"],
                View(Place.Meadow, Mood.Day, 1.3f, Plank(20, 20, 40, 800), Plank(0, 425, 560, 36), mei, Stands(-250, 0), Pic(Target, -250, 0, 430), dry),
                new Instead { of = mei }, new Instead { of = dry }, Friend("mei", -700, Pose.Cheer, 1.2f), Pic("💥", -250, 0, 400), Pic("🥎", -250, 0, 240),
                Friend("bear", 230, Pose.Shrug, .8f).Feels(Feeling.Surprised), Pic("💧", 90, 20, 80), Pic("💧", 375, 50, 80), Pic("🪣", 230, 150, 230).Turned(180)) with { Reply = "Right in the middle! Sorry, Bear." },
            Reads("Rabbit has 12. Twelve what?", "points", ["points", "tickets", "prizes", "targets"],
                Page(Place.Market, counted, Stands(60, 60), Flat("board", 60, 60, 700, 430, "#2F7D5C", 30),
                    Pic("🐻", -110, 160, 190), Text("8", 190, 170, 160, 300, color: Color.White, weight: 800), Pic("🐰", -110, -40, 190), written),
                new Instead { of = counted }, Friend("rabbit", -600, Pose.Ears, 1.15f), new Instead { of = written }, Text("14", 190, 170, -40, 300, color: Color.Yellow, weight: 800).Comes(.2f)) with { Reply = "And two more for her ears!" },
            Reads("The winner gets this teddy. It's the …", "prize", ["bowling", "points", "prize", "funfair"],
                Page(Place.Circus, snail, teddy),
                new Instead { of = snail }, new Instead { of = teddy }, Pic(Prize, -160, -70, 700), Friend("snail", -160, size: .85f, y: 180).Floating()) with { Reply = "Snail won it. Now Teddy has a hat!" },
        ];
        (string Line, Node Page)[] told =
        [
            ("There are three stalls.", Page(Place.Market, Booth(-620, Color.Red, Target, .98f, Seller("mei")), Booth(0, Color.Blue, "🦆", .98f, Seller("jun")), Booth(620, Color.Purple, Floss, .98f, Seller("panda")))),
            ("At the first one, you throw at a target.", Page(Place.Market, Booth(300, Color.Red, Target, 1.25f), Friend("mei", -520, Pose.Throw, 1.4f, holds: "empty hands").FacingRight(), Pic("🥎", -160, 220, 150).Moves(60, 240, .5f, 1.5f))),
            ("At the second one, you fish for ducks.", View(Place.Market, Mood.Day, 1.3f,
                AsOne(Awning(0, 562, 1980, 15, Color.Blue)),
                Oval(230, -285, 1560, 380, "#E8B98A", "#C98E5C"), Oval(230, -275, 1480, 330, "#9BDDF8", "#57BFF5"),
                Pic("🦆", 360, -120, 330), Pic("🦆", 700, -120, 330), Ripple(360, -262), Ripple(700, -262), Friend("pip", -610, Pose.Fish, 1.45f, holds: "🦆").FacingRight(),
                Pic("🦆", -166, -70, 290), Stroke("M -26 0 A 26 26 0 1 1 26 0 A 26 26 0 1 1 -26 0", 14, "#FFC93C").At(-180, 72))),
            ("At the last one, Bear is eating.", AtTheCounter(Mood.Day, Color.Purple, [Friend("bear", -330, Pose.Eat, 1.9f, -830, Floss).Floating()], Pic(Floss, 640, -10, 560), AsOne(SideBySide(4, 90).Select((x, i) => Pic(BareStick, 270 + x, -180, 250).Turned(i * 14 - 20))))),
        ];
        // C10_L18_V31 picks a picture by the question's number, so sprite must keep the order of
        // asked, which also goes to AskOnPages below.
        var quiz = new C10_L18_V31 { sprite = [.. asked.Select(a => a.Page)] };
        // Held back by Later until C10_L18_V3.Next has passed the last told line and calls Show on
        // it.
        var after = Later("quiz", By(quiz, () => AskOnPages(Place.Market, "jun", asked)));
        // One Data per line, with its page and its sound. With four lines, Next goes on as usual
        // while idx is below 3; after that it hides these pages and brings the quiz.
        var part = new C10_L18_V3
        {
            quiz = after,
            data = [.. told.Select(t => new Data { obj = Later(t.Page), txt = [t.Line], sound = [Spoken(t.Line)] })],
        };
        // The part only refers to the pages and the quiz, so they are put into the scene here as
        // well.
        return On(Place.Market, Scene(part, [.. part.data.Select(d => d.obj), after]));
    }

    /// <summary>
    /// Stands left of the middle because Booth moves its goods to x = 145 when somebody sells them.
    /// Booth draws the counter after the seller, which hides the legs.
    /// </summary>
    static Node Seller(string who) => Friend(who, -135, Pose.Stand, .92f, -270);

    /// <summary>
    /// The first view has no line of its own; the eight that follow pair a face and a line with a
    /// picture, often one that contradicts the words. In the car at the crest, Together is one node
    /// for two friends, so an empty AsOne() is added to make two riders and get the wide car.
    /// </summary>
    public Node V4() => TalkInPictures(
        View(Place.Hills, Mood.Night, 1.3f, Cliff, Rails(Top, posts: 0), Car(Top, -40, Rider("panda", Pose.Stand, -205).Feels(Feeling.Asleep), Rider("jun", Pose.Stand, 205).Feels(Feeling.Asleep), Along(0)), Pic("💤", 560, 330, 230)),
        ("panda scared", "Is the roller coaster very fast?", View(Place.Hills, Mood.Day, 1.3f, Rails(Away, Lawn), Car(Away, 610), Friend("panda", -430, Pose.Mouth, 1.5f), Friend("jun", 110, Pose.Stand, 1.4f))),
        ("jun happy", "No! It's like a bus.", View(Place.Street, Mood.Day, 1.3f, Rails(Level), Car(Level, -130, Rider("panda", Pose.Stand, 160, wears: "🧢"), Rider("jun", Pose.Explain, -160)).Sized(1.2f),
            Plank(620, -120, 34, 500), Box(620, 160, 290, 190, 50, "#62B6FF", "#2467BD"), Text("BUS", 110, 620, 160, 270, color: Color.White, weight: 800))),
        ("panda", "A slow bus?", View(Place.Hills, Mood.Day, 1.3f, Rails(Up), Drives(Up, -330, -230, 3, Rider("panda", Pose.Ask, -160), Rider("jun", Pose.Stand, 160)).Sized(1.15f),
            Friend("snail", 420, size: 1.15f, y: Up(420) + 10).Floating().Turned(17).Moves(560, Up(560) + 10, .2f, 3))),
        ("jun surprised", "A bus that falls off a mountain.", View(Place.Mountains, Mood.Day, 1.3f, Cliff, Rails(Top, posts: 0), Car(Top, -40, Rider("panda", Pose.Head, -160).Feels(Feeling.Scared), Rider("jun", Pose.Point, 160)))),
        ("panda worried", "Then I'll hold your hand.", View(Place.Mountains, Mood.Day, 1.3f, Rails(Crest), Car(Crest, 0, Together("panda", Pose.ShakeHands, "jun", 0, .82f, 100).Floating(), AsOne()).Sized(1.05f), Car(Crest, 620, Along(0)).Sized(.75f))),
        ("panda happy", "AAAAAAAH!", View(Place.Hills, Mood.Day, 1.3f, Rails(Down), Drives(Down, -360, 80, 1.4f, Rider("panda", Pose.Cheer, -205).Feels(Feeling.Laughs), Rider("jun", Pose.Shout, 205), Along(0)))),
        ("jun worried", "I want to go home.", View(Place.Hills, Mood.Day, 1.3f, Rails(Away, Lawn), Car(Away, -600, Along(0)), Dizzy(10), Friend("panda", 620, Pose.Beckon, 1.4f))),
        ("panda happy", "I'll go again! And again!", View(Place.Hills, Mood.Evening, 1.3f, Rails(Level), Friend("jun", -700, Pose.SitOnTheGround, .95f).Feels(Feeling.Sad),
            Drives(Level, 60, 220, 2, Friend("panda", 0, Pose.Cheer, .85f, 40)).Sized(1.35f), Pic("💨", -360, -130, 260).Moves(-200, -130, .2f, 2))));

    /// <summary>Jun after the ride, with stars round his head.</summary>
    static Node Dizzy(float x)
    {
        // Five points on a flat ellipse, 300 to each side and 60 up and down, sorted by the sign
        // of their sine. With the turn of .3, the first three are on the upper, far half and the
        // last two on the near one.
        var stars = Enumerable.Range(0, 5).Select(i => MathF.Tau * i / 5 + .3f).ToLookup(turn => MathF.Sin(turn) > 0, turn => Pic("⭐", x + 300 * MathF.Cos(turn), 310 + 60 * MathF.Sin(turn), 95));
        // The far stars are drawn before Jun and the near ones after him, so the ring seems to go
        // round his head.
        return AsOne([.. stars[true], Friend("jun", x, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Tired), .. stars[false]]);
    }
}
