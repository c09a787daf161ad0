/*
 * Gives the lesson its words, phrases and places, draws its pictures, and builds the page that
 * teaches the words and the song. Paint runs when the module is loaded and stores each drawing
 * under a name; the pages ask for it with that same name, so several names are constants. Plate
 * and Layer are used both for the painted cakes and for the cake in V8. V2 hands TellAndAsk three
 * lists that must stay in step, and V6 gives Song four singers for four verses.
 */
namespace Kestova.Camps;

/// <summary>Yesterday Fox was everywhere, and Bear and Panda ran after him with a cake. He was at their door, too: with tickets for a film.</summary>
public sealed partial class C8_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where were you yesterday?", "📍");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.LivingRoom,
        Place.Bus,
        Place.Street,
        Place.Room,
        Place.River,
        Place.Street,
        Place.Station,
    ];

    /// <summary>
    /// Eight names, as many as there are Places.
    /// </summary>
    public override string[] Hosts => ["bear", "mei", "jun", "mei", "owl", "pip", "owl", "jun"];

    /// <summary>
    /// These are the six words that V2 teaches, though it takes them in another order. Five have a
    /// picture painted below; the stadium has an emoji.
    /// </summary>
    public override Word[] Words =>
    [
        new("yesterday", Yesterday),
        new("was", Was),
        new("stadium", "🏟️"),
        new("were", Were),
        new("aquarium", Aquarium),
        new("countryside", Countryside),
    ];

    public override Phrase[] Phrases => ["Where were you yesterday?", "I was at the aquarium.", ("We were at home.", "🏠")];

    public override Phrase[] Tale => ["All day the friends look for Fox.", "He was everywhere, but always one minute before them."];

    /// <summary>
    /// Names under which Paint stores the drawings. Hall goes to WholeStage.Paint, the others to
    /// Sprite.Paint.
    /// </summary>
    const string Hall = "hall of the aquarium", Cherry = "cherry on a plate", BallCake = "cake with a ball in it", Cream = "splash of cream";

    const string Aquarium = "aquarium", Countryside = "countryside", People = "people in a stadium", Yesterday = "yesterday", Was = "snail was", Were = "they were", Tickets = "three tickets";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so nobody has to call
    /// it and the names are known to each page. It must stay static, without parameters and without
    /// a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // One picture, which is stretched to the width of the stage.
        Sprite.Paint(People, 1024, () =>
        {
            // The crowd is laid out on 2000 by 620 and pressed into a square of 600. A fan of 270
            // by 270 becomes 81 wide and about 261 high, and looks right again once the picture is
            // stretched back.
            const float wide = 600 / 2000f, high = 600 / 620f;
            (string Who, Pose Pose)[] fans = [("rabbit", Pose.Cheer), ("mei", Pose.Clap), ("mouse", Pose.Jump), ("zarir", Pose.Wave), ("jun", Pose.Cheer), ("pip", Pose.Clap), ("owl", Pose.Cheer),
                ("grandma", Pose.Clap), ("dad", Pose.Wave)];
            // Rows go from the back to the front, each followed by its rail, so a rail hides the
            // feet of its own row and a nearer row covers the one behind. Odd rows are shifted by
            // 86, half of the 172 between two fans. Steps of 4 through nine fans meet all nine
            // before one comes again: the first row starts 0, 4, 8, 3, 7.
            return Group("", 0, 0, 600, 600,
            [
                Flat("stands", 0, 0, 600, 600, "#8FA3D1", 0),
                // Each row has a rail before its feet.
                .. Enumerable.Range(0, 3).SelectMany(row => SideBySide(13, 172).Select((x, i) => (X: x + row % 2 * 86, Fan: fans[(i * 4 + row * 2) % fans.Length]))
                    .Select(at => Stretched(Doing(at.Fan.Who, at.Fan.Pose), at.X * wide, (170 - row * 180) * high, 270 * wide, 270 * high))
                    .Append(Flat("rail", 0, (62 - row * 180) * high, 600, 74 * high, row % 2 == 0 ? "#6C82B8" : "#7A90C6", 0))),
            ]);
        });
        // A dark hall, and a large pane before the sea.
        WholeStage.Paint(Hall, canvas =>
        {
            // On this canvas y grows downwards, while in the nodes it grows upwards. The outline
            // starts at the left and goes down first, against the direction of the wall below.
            const string pane = "M -800 -180 V 190 Q -800 250 -740 250 H 740 Q 800 250 800 190 V -180 Q 800 -480 500 -480 H -500 Q -800 -480 -800 -180 Z";
            // Wall and pane are one path. As they run in opposite directions, the pane stays open
            // as a hole, and the sea is seen through it.
            Drawn.Fill(canvas, $"M -980 -560 H 980 V 290 H -980 Z {pane}", "#2B3A78", "#1D2858");
            Drawn.Fill(canvas, "M -980 290 H 980 V 560 H -980 Z", "#4A66B8", "#1B2450");
            // Drawn after the floor, so it lies on it: a wedge that widens from 1280 under the
            // pane to 1760 at the lower edge.
            Drawn.Fill(canvas, "M -640 290 H 640 L 880 560 H -880 Z", "#7FD0F080", "#7FD0F000");
            // The same outline twice: the light line of 14 lies on the dark one of 40 and leaves
            // 13 dark at either side. The other way round it would be covered.
            Drawn.Line(canvas, pane, "#141C44", 40);
            Drawn.Line(canvas, pane, "#8FA8E8", 14);
            Drawn.Line(canvas, "M -980 290 H 980", "#131A3E", 12);
        });
        // So many layers are left of it; the cherry always is.
        for (var layers = 1; layers <= 3; layers++)
        {
            // The loop has one variable for all its rounds. A drawing made after the loop would
            // find 4 in it, so each round keeps its own copy.
            var left = layers;
            // The cherry rises with the cake: 0 for one layer, 140 for two, 280 for three. That is
            // 148 above the middle of the top layer each time.
            Sprite.Paint(Cake(left), 512, () => Group("", 0, 0, 600, 600, [Plate(), .. Enumerable.Range(0, left).Select(Layer), Pic("one cherry", 0, -140 + left * 140, 150)]));
        }
        Sprite.Paint(Cherry, 512, () => Group("", 0, 0, 600, 600, Plate(), Pic("one cherry", 0, -90, 240)));
        // The halves are the smallest layer, whose middle is at 132. Moving it by -130 brings it
        // to the middle of its group, so each half tips over on the spot. The ball and the cream
        // come last and lie in front.
        Sprite.Paint(BallCake, 512, () => Group("", 0, 0, 600, 600,
            Plate(), AsOne(Layer(0)), Group("half", -185, 40, 0, 0, Layer(2).At(0, -130)).Turned(28), Group("half", 185, 40, 0, 0, Layer(2).At(0, -130)).Turned(-28),
            Pic("⚽", 0, 40, 330), Pic(Cream, -90, -120, 210), Pic(Cream, 110, -130, 230)));
        // Here the path counts from the corner of a canvas of 256, not from the middle as in the
        // hall.
        Sprite.Paint(Cream, 256, canvas => Drawn.Fill(canvas, "M 30 120 Q 10 60 70 62 Q 90 10 140 40 Q 200 20 206 80 Q 254 100 224 146 Q 220 200 196 176 Q 176 250 154 182 Q 120 214 100 178 Q 70 230 62 160 Q 30 160 30 120 Z", "#FFB3C8", "#F07FA2"));
        // Stalks that the wind has bent.
        Sprite.Paint("🌾", () => Enumerable.Range(0, 9).SelectMany(i =>
        {
            // The stalks lean from -36 to 36 degrees, and x goes from -208 to 208.
            var (lean, x) = ((i - 4) * 9f, (i - 4) * 52f);
            // The stalk takes .55 of x and the ear 1.05, so they are close together below and
            // spread above. Both need the same lean to stay in one line. The ears hang at 150, 126
            // and 102 in turn.
            return new[] { Box(x * .55f, -90, 16, 420, 8, "#E2B347", "#B98428").Turned(lean), Oval(x * 1.05f, 150 - i % 3 * 24, 54, 170, "#FFD86B", "#D9A235").Turned(lean) };
        }));
        // Many straws in four yellows.
        Sprite.Paint("haystack", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 6 506 C 0 250 90 60 256 60 C 422 60 512 250 506 506 Z", "#F7CF62", "#C98A2C");
            // With a fixed seed the straws fall in the same way each time the picture is painted.
            var dice = new Random(7);
            for (var i = 0; i < 620; i++)
            {
                // Four numbers are drawn for each straw, even for one that is then left out. One
                // draw more or less would move all the straws after it.
                float x = 20 + dice.NextSingle() * 472, y = 60 + dice.NextSingle() * 440, dx = 12 + dice.NextSingle() * 20, dy = dice.NextSingle() * 40 - 20;
                // Only straws whose middle is inside the stack are drawn. In the middle, x = 256,
                // that means y over 80; near the edge, x = 20, it is about 430. The ends may stick
                // out, even to a negative x, so the text is made without the minus sign of the
                // user's own language.
                if (y > 80 + 400 * MathF.Pow(MathF.Abs(x - 256) / 246, 3.2f))
                    Drawn.Line(canvas, FormattableString.Invariant($"M {x - dx:0} {y - dy:0} L {x + dx:0} {y + dy:0}"), new[] { "#E0A23A", "#F7C755", "#B97726", "#FFE694" }[i % 4], 6);
            }
        });
        // From the back to the front. The water leaves a rim of 30 all round, and the sand ends at
        // -220, just where the water does.
        Sprite.Paint(Aquarium, () =>
        [
            Flat("frame", 0, 0, 590, 500, "#2F5D8C", 50),
            Flat("water", 0, 0, 530, 440, "#5CC4F0", 30),
            Flat("sand", 0, -185, 530, 70, "#F5D98B", 24),
            Pic("🦈", -40, 70, 370),
            Pic("🐠", 150, -90, 170),
            Pic("🪸", -170, -130, 150),
        ]);
        // The grass ends at -250 together with the sky and has the same round corners, so the card
        // keeps its shape.
        Sprite.Paint(Countryside, () =>
        [
            Flat("sky", 0, 0, 590, 500, "#BDE8FF", 50),
            Flat("grass", 0, -135, 590, 230, "#8BD46A", 50),
            Pic("☀️", 190, 160, 130),
            Pic("🐄", -60, -30, 350),
            Pic("🌾", 200, -130, 200),
            Pic("🌾", -220, -170, 130),
        ]);
        // The days are those of V2, where today is Friday and yesterday was Thursday.
        Sprite.Paint(Yesterday, () =>
        [
            // The old page has just been torn off.
            CalendarPage("Friday", "6", 120, 70, 350),
            CalendarPage("Thursday", "5", -150, -130, 290).Turned(16),
        ]);
        // The last ticket is straight and covers the other two. Its picture has the same height,
        // -110, so they must be moved together.
        Sprite.Paint(Tickets, () =>
        [
            Pic("🎟️", 50, 60, 540).Turned(16), Pic("🎟️", 20, -20, 560).Turned(7),
            Pic("🎟️", 0, -110, 600), Flat("picture", 0, -110, 340, 220, "#FFF3C4", 24), Pic("🎬", -65, -110, 190), Pic("⭐", 100, -110, 130),
        ]);
        Sprite.Paint(Was, 512, () => OnBench(Pic(Doing("snail", Pose.Sit), 0, 105, 430)));
        Sprite.Paint(Were, 512, () => OnBench(Pic(Doing("bear", Pose.Sit), -125, 30, 350), Pic(Doing("panda", Pose.Sit), 125, 30, 340)));
    }

    // It broke in the middle.
    static Node Broken(float x, float y, float size) => Group("broken", x, y, 600, 600,
        Group("half", -150, -20, 300, 600, new Mask(), Pic("scenery/bench", 150, -110, 600)).Turned(-20), Group("half", 150, -20, 300, 600, new Mask(), Pic("scenery/bench", -150, -110, 600)).Turned(20),
        Pic(Doing("bear", Pose.Sit), -95, 0, 350).Turned(-24), Pic(Doing("panda", Pose.Sit), 115, -10, 340).Turned(24)).Sized(size / 600);

    /// <summary>
    /// Makes the name both for painting and for asking. Only 1, 2 and 3 are painted.
    /// </summary>
    static string Cake(int layers) => $"cake with {layers} layers";

    /// <summary>
    /// The lowest layer reaches down to -223, so it stands on the middle of the plate.
    /// </summary>
    static Node Plate() => Oval(0, -222, 590, 80, "#FFFFFF", "#C9D6EE");

    /// <summary>
    /// 0 is the lowest layer and 2 the highest. The cakes and the quiz both count on this order.
    /// </summary>
    static Node Layer(int number)
    {
        // Middles at -148, -8 and 132, and widths of 500, 370 and 240. Steps of 140 with layers
        // 150 high let each sink 10 into the one below, so there is no gap.
        var (y, wide) = (-148 + number * 140, 500 - number * 130);
        // The whole number of drops that fit is hung under the icing: 500 / 62 gives 8, then 5 and
        // 3. Every second one hangs 12 lower.
        return AsOne(Box(0, y, wide, 150, 26, number == 1 ? "#FFE3A8" : "#FF9DB8", number == 1 ? "#F2B968" : "#E0608A"),
            Box(0, y + 62, wide + 16, 44, 22, "#FFFFFF", "#F6E4EE"), AsOne(SideBySide(wide / 62, 62).Select((x, i) => Box(x, y + 44 - i % 2 * 12, 44, 76, 22, "#FFFFFF", "#F6E4EE"))));
    }

    /// <summary>
    /// The bench comes first, so whoever sits there is in front of it.
    /// </summary>
    static Node OnBench(params IEnumerable<Node> who) => Group("", 0, 0, 600, 600, [Pic("scenery/bench", 0, -110, 600), .. who]);

    /// <summary>
    /// Three lists of six in the same order: the word with its sentence and its question, the
    /// picture for the sentence, and the picture for the answer. A word that is moved or added has
    /// to be moved or added in all three.
    /// </summary>
    public Node V2() => TellAndAsk(
    [
        Taught("aquarium", "The aquarium was dark and blue.", "You see sharks, but you stay dry. Where are you?"),
        Taught("stadium", "The stadium was very loud.", "Ten thousand people are shouting \"Goal!\" Where are they?"),
        Taught("countryside", "The air was fresh in the countryside.", "There's no bus here, only cows. Where are we?"),
        Taught("yesterday", "Today is Friday. Yesterday was Thursday.", "It's the day before today."),
        Taught("was", "Snail was on a bench.", "She was on the bench at noon, and at one, and at two."),
        Taught("were", "Bear and Panda were on a bench.", "They were too heavy for it. Crack!"),
    ],
    [
        AtTheAquarium([Pic("🦈", 900, 30, 640).Moves(190, 30, .1f, 1.4f)], Friend("pip", -190, Pose.Shoulders, .66f, -400)),
        AtTheStadium(Friend("bear", 210, Pose.Shout, 1.05f, -520), Friend("owl", -170, Pose.Ears, .95f, -480).Feels(Feeling.Worried).Trembles(.6f)),
        View(Place.Farm, 1.3f, -100, 40, Friend("rabbit", -190, Pose.Cheer, .8f, -420).Feels(Feeling.Content), Friend("🐄", 230, Pose.Sing, .8f, -420)),
        View(Place.LivingRoom, Mood.Day, 1.2f, Pic(Yesterday, -20, -90, 480), Friend("owl", 280, Pose.Point, .8f, -430)),
        Page(Place.Park, Pic(Was, 0, -120, 690)),
        Page(Place.Park, Mood.Evening, Pic(Were, 0, -120, 690)),
    ],
    [
        // Where they were on the way home.
        AtTheAquarium([Pic("🦈", 160, 60, 1100)], Friend("pip", -560, Pose.Head, 1.2f, -470).Feels(Feeling.Surprised)),
        AtTheStadium(Friend("bear", 0, Pose.Cheer, 1.6f, -660), Pic("⚽", -640, 300, 190).Moves(-300, 240, .3f, .6f).Moves(640, 330, .9f, .5f), new Confetti()),
        View(Place.Farm, Mood.Evening, 1.3f, Friend("🐄", 60, Pose.Sit, 1.2f, -440), Friend("rabbit", 60, Pose.Sit, .6f, 130).Bobs(0, 60, .4f).Bobs(0, 60, 1)),
        View(Place.Bedroom, Mood.Night, 1.3f, Pic(Yesterday, 0, 30, 760).Wobbles(5, .4f), Friend("owl", -700, Pose.Point, 1.1f, -430).FacingRight().Moves(-620, -430, .2f, .5f)).Bare(),
        View(Place.Park, Mood.Rain, 1.3f, Pic(Was, 0, -60, 860), Pic("☂️", 640, 500, 460).Moves(60, 290, .4f, .9f)),
        View(Place.Park, Mood.Evening, 1.3f, Pic(Were, 0, 0, 900).Leaves(.5f), AsOne(Broken(0, -30, 900)).Comes(.5f), Pic("💥", 0, -330, 260).Comes(.5f), Pic("🐌", -700, -330, 260).Moves(-560, -330, .8f, 1)),
    ]);

    // Whoever asks is near, and the answer is a place.
    public Node V6() => Song("pip,fox,pip,bear",
        ("Where were you yesterday? Where were you, my friend?",
            View(Place.River, Mood.Evening, 1.3f, 100, 40, Friend("pip", -480, Pose.Sing, 1.8f, -680), Friend("fox", 520, Pose.Listen, 1.1f, -400))),
        ("I was in the countryside, where the long roads end.",
            Page(Place.Hills, Mood.Evening,
                Friend("🐄", -590, Pose.Sing, 1.3f, -420), Friend("fox", 0, Pose.Dance, 1.5f, -480), Friend("🐄", 590, Pose.Dance, 1.3f, -420),
                Pic("tufts", -760, -440, 560), Pic("tufts", 760, -440, 560))),
        ("Where were you two yesterday? Were you in the sun?",
            View(Place.Beach, 1.2f, 0, 30, Pic("🌞", -230, 300, 380).Turns(60, 0, 3), Friend("pip", -620, Pose.Sing, 1.2f, -430),
                Friend("bear", 180, Pose.SitOnTheGround, 1.5f, -480).PutsOn("🕶️"), Friend("panda", 700, Pose.SitOnTheGround, 1.4f, -480).PutsOn("🕶️"))),
        ("We were at the stadium, and everybody won!",
            AtTheStadium(
                Friend("pip", -620, Pose.Jump, 1.3f, -480),
                Friend("panda", 620, Pose.Cheer, 1.35f, -520),
                Friend("bear", 0, Pose.Hold, 1.7f, -700, "🏆"),
                new Confetti())));
}
