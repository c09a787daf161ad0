/*
 * Tells a story of five pages in which masked guests are found out one after the other.
 * PaintTheBall paints the curtain, the doorway and the tail when the module is loaded, and the
 * pages use them by the same constants. V1 joins spoken lines to pages, and each page method lays
 * its guests over a setting from AtTheBall or OnTheTerrace. What comes later in a list lies in
 * front, so the order of the pieces decides who is hidden. Movements are timed in seconds on each
 * page, and those that depend on each other must be changed together.
 */
namespace Kestova.Camps;

// A masked ball in a castle: whoever hides behind a curtain or a throne is known by ears and tails.
public sealed partial class C2_L17
{
    const string Curtain = "curtain with a golden hem", Tail = "fox's tail", Doorway = "doorway to the evening garden";

    [ModuleInitializer]
    internal static void PaintTheBall()
    {
        Sprite.Paint(Curtain, 768, canvas =>
        {
            // The cloth reaches from 24 to 744, which is six folds of 120. The waves of the lower
            // edge have the same width.
            const float fold = 120;
            using var cloth = SKPath.ParseSvgPathData("M 24 0 H 744 V 725 Q 684 765 624 725 T 504 725 T 384 725 T 264 725 T 144 725 T 24 725 Z");
            // The gradient spans one fold and repeats. Its first and last colours are equal, so no
            // seam shows where one fold meets the next.
            using var folds = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateLinearGradient(new(24, 0), new(24 + fold, 0), [(Color)"#0E6F6B", (Color)"#1FA396", (Color)"#5FD6C0", (Color)"#1C9A8E", (Color)"#0E6F6B"], [0, .28f, .48f, .75f, 1], SKShaderTileMode.Repeat),
            };
            canvas.DrawPath(cloth, folds);
            Drawn.Line(canvas, "M 30 700 Q 84 740 144 700 T 264 700 T 384 700 T 504 700 T 624 700 T 738 700", "#FFD56A", 20);
        });
        Sprite.Paint(Doorway, 1024, canvas =>
        {
            // The crown of the arch lies at y = 95, since the control points at -30 pull the curve
            // only part of the way. Its feet end at 1040, below the canvas, so the ends of the
            // stones aren't seen.
            using var arch = SKPath.ParseSvgPathData("M 130 1040 V 470 C 130 -30 894 -30 894 470 V 1040");
            canvas.Save();
            // The garden is painted from far to near, and the clip keeps it inside the arch
            // although the sky and the lawn are wider.
            canvas.ClipPath(arch, antialias: true);
            ((Sprite)"scenery/evening sky").Paint(canvas, new(-300, 0, 1324, 720));
            PutInLight(canvas, "scenery/castle", new(-60, 250, 780, 690), "#D9A0C8");
            PutInLight(canvas, "scenery/lawn", new(-300, 640, 1324, 1040), "#E0B0A0");
            PutInLight(canvas, "scenery/path", new(60, 650, 964, 1040), "#FFD0B0");
            PutInLight(canvas, "scenery/linden", new(-20, 190, 400, 740), "#E0A0A8");
            PutInLight(canvas, "scenery/cherry", new(660, 210, 1060, 740), "#FFC0C0");
            // Five lanterns hang in a bow: sin runs from 0 over 1 back to 0, so the outer ones are
            // at 250 and the middle one at 190.
            for (var i = 0; i < 5; i++) Drawn.PutAround(canvas, "🏮", 210 + i * 151, 250 - MathF.Sin(i * MathF.PI / 4) * 60, 120);
            // The clip has to end before the stones are drawn. A stroke lies half outside its
            // path, and that half would be cut off.
            canvas.Restore();
            // One path is stroked three times, each time narrower. The dark 104 shows as an edge
            // of 6 on both sides of the 92 and through the gaps of 9 between the blocks of 96. The
            // blurred light of 56 keeps the dashes, as the path effect stays set in the paint.
            using var stones = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 104, Color = (Color)"#9C7F92" };
            canvas.DrawPath(arch, stones);
            (stones.StrokeWidth, stones.Color, stones.PathEffect) = (92, (Color)"#D9B79E", SKPathEffect.CreateDash([96, 9], 0));
            canvas.DrawPath(arch, stones);
            (stones.StrokeWidth, stones.Color, stones.MaskFilter) = (56, (Color)"#F6E0C6", SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9));
            canvas.DrawPath(arch, stones);
        });
        Sprite.Paint(Tail, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 8 400 C 130 420 210 360 230 260 C 250 150 320 60 450 20 C 506 130 486 260 420 350 C 340 470 170 520 8 490 Z", "#FF9A45", "#E0651F");
            // The white tip is painted over the orange and shares its point at 450, 20. The zigzag
            // below makes the edge of the fur.
            Drawn.Fill(canvas, "M 268 168 Q 330 64 450 20 Q 500 116 486 226 L 446 186 L 412 236 L 372 184 L 326 224 Z", "#FFFFFF", "#E9E3F2");
        });
    }

    // Seen from near and from afar, by day and by candlelight.
    static Node AtTheBall(Color light, float zoom, float x, float y, params IEnumerable<IPiece?> with) => new Node("page")
    {
        With =
        {
            Group("hall", x, y, World.Width, World.Height,
                new Picture("scenery/castle hall") { Touchable = false },
                AsOne(SideBySide(3, 620).Select(at => Pic("scenery/castle window", at, 170, 620))),
                Box(0, 0, 1960, 1120, 0, light),
                AsOne(SideBySide(4, 620).Select(at => AsOne(Pic("warm light", at, 230, 700), Pic("scenery/candles", at, 190, 330))))).Sized(zoom),
            with,
        },
    }.Fill();

    /// <summary>
    /// The guests come after the lanterns and so stand in front of them. AtTheBall puts its guests
    /// last, too, and its zoom is for the hall alone: guests keep the sizes they are given.
    /// </summary>
    static Node OnTheTerrace(params IEnumerable<IPiece?> with) => new Node("page")
    {
        With =
        {
            Stretched("scenery/evening sky", 0, 120, 1960, 900),
            InLight("#FFC4B0", Stretched("scenery/castle", 0, 80, 1760, 860)),
            InLight("#F0A8A0", Stretched("scenery/lawn", 0, -370, 1960, 344)),
            AsOne(Lanterns()),
            with,
        },
    }.Fill();

    /// <summary>
    /// The last two digits are the alpha, which rises from about a fifth to more than half.
    /// AtTheBall lays the colour over the hall but under the candles, which therefore stay bright.
    /// </summary>
    static readonly Color afternoon = "#FFB86B30", dusk = "#7A5AD070", candlelight = "#3A1A6E90";

    /// <summary>
    /// The page methods are called right here, so all five pages are built at once. The clown's
    /// mask stays on during the fourth page and falls only in ByCandlelight.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Welcome to my party! Everyone has a mask."), ("pip", "Who is who?")], BehindTheCurtain()),
        ([("pip", "A robot? It's very big!"), ("bear", "It's me, Bear!")], BigRobot()),
        ([("pip", "A frog? It has two long ears!"), ("rabbit", "It's me, Rabbit!")], FrogAtTheTable()),
        ([("fox", "Ha, ha, ha! I'm a clown!"), ("pip", "You have a long orange tail. It's Fox!")], ClownWithATail()),
        ([("fox surprised", "Oh no, my tail! Yes, it's me!"), ("pip", "Let's dance!")], ByCandlelight()));

    // They look over a curtain, and hide behind it until only their ears are seen.
    static Node BehindTheCurtain()
    {
        // Keeps x and lowers y by the given depth: the bear goes from -360 to -560. It starts
        // after 4.2 seconds and takes half a second.
        static Node Ducks(Node guest, float deep) => guest.Moves(guest.Position.X, guest.Position.Y - deep, 4.2f, .5f);
        // The guests come before the curtain in the list, so it covers them once they have ducked.
        // The tail is centred at 850, while the curtain ends at 190 + 600 = 790, so most of it
        // sticks out. Its second wobble at 4.8 begins just after the ducking is over at 4.7.
        return AtTheBall(afternoon, 1, 0, 0,
            AsOne(SideBySide(4, 620).Select((x, i) => Pic(i % 2 == 0 ? "scenery/red banner" : "scenery/blue banner", x, 330, 330))),
            Pic(Tail, 850, -130, 300).Wobbles(8, 1).Wobbles(8, 4.8f),
            Group("behind it", 190, 110, 1110, 860, new Mask(),
                Ducks(Masked(Friend("bear", -360, y: -360), "🤖"), 200),
                Ducks(Masked(Friend("rabbit", 0, y: -320), "head of a frog", size: .98f), 230),
                Ducks(Masked(Friend("fox", 360, size: 1.05f, y: -380), Clown), 200)),
            Stretched(Curtain, 190, -125, 1200, 450),
            Box(190, 90, 1230, 26, 13, "#FFE08A", "#D99A2B"),
            Friend("mouse", 1100, Pose.Carry, .42f, -350, "🍓").Walks(200, 1),
            Friend("pip", -690, Pose.Wave, 1.6f, -640).Looks(8).Does(Pose.Shoulders, 4),
            SeenFromNear("🎈", 880, 330, 520), SeenFromNear("🎈", 740, 480, 380),
            DarkAround(-100, 60, 4800));
    }

    // It fills the whole doorway.
    static Node BigRobot()
    {
        // Kept in a variable because the same node stands on the page and is also what the bear's
        // mask falls onto.
        var pip = Friend("pip", -560, Pose.PointUp, .8f).Feels(Feeling.Surprised).Looks(8, -8);
        return AtTheBall(afternoon, 1.5f, 250, -60,
            Pic(Doorway, 330, -90, 1500),
            pip,
            Friend("mouse", -250, Pose.Carry, .42f, -350, "🧁").Walks(-340),
            Masked(Friend("bear", 280, Pose.Wave, 1.9f, -800).Looks(-8, 5), "🤖", 2.4f, onto: pip),
            Velvet(-960),
            DarkAround(100, 60, 4600));
    }

    // The mask falls on the only one who is a frog.
    static Node FrogAtTheTable()
    {
        var frog = Friend("🐸", 690, Pose.Stand, .8f, -480).Feels(Feeling.Surprised).Looks(-8);
        // The frog is farthest back, and the table comes after the rabbit, so it stands in front
        // of both. Cakes and berries have to follow the table to lie on it. The clapping at 3.4
        // waits until the mask has begun to fall at 2.6.
        return OnTheTerrace(
            frog,
            Friend("pip", -640, Pose.Point, 1.2f, -540).Looks(8, -4).Does(Pose.Clap, 3.4f),
            Masked(Friend("rabbit", 130, Pose.Stand, 1.5f, -640).Looks(-8), "head of a frog", 2.6f, .98f, frog),
            NearTable(-261, "#FF9DB5"),
            Pic("🎂", -300, -130, 360),
            Friend("mouse", 430, Pose.Eat, .5f, -275, "🧁"), Pic("🍓", -60, -240, 110), Pic("🧁", -860, -210, 190));
    }

    // He hides behind the king's throne. A mouse sits on what sticks out on the other side.
    static Node ClownWithATail() => AtTheBall(dusk, 1.3f, -80, 20,
        Masked(Friend("fox", 0, Pose.Stand, 1.6f).At(-370, -560), Clown),
        Group("tail", 300, -230, 0, 0, Pic(Tail, 150, 190, 520), Friend("mouse", 270, Pose.SitOnTheGround, .5f, 380).Feels(Feeling.Laughs)).Wobbles(6, .4f).Wobbles(8, 3),
        Pic("scenery/throne", 60, 40, 1180),
        Friend("pip", 790, Pose.Think, 1.1f, -480).Looks(-8).Does(Pose.Point, 2.4f).Feels(Feeling.Laughs, 2.8f),
        DarkAround(60, 60, 4600));

    // First the last mask falls, and then everybody dances with somebody.
    static Node ByCandlelight()
    {
        // At this second the page changes: whoever leaves and whoever appears instead must both
        // use it, or a guest is seen twice or not at all for a while.
        const float dance = 3;
        // Made twice, with the same place and size: once bare, and once with the clown's mask for
        // the dance. Since one leaves as the other appears, it looks like one mouse that keeps the
        // mask which fell on it.
        static Node Mouse() => Friend("mouse", 800, Pose.Stand, .85f, -340).Feels(Feeling.Laughs);
        static Node Couple(string who, string with, float x, float size, float y) => Together(who, Pose.ShakeHands, with, x, size, y).Appears(dance).Wobbles(5, dance + .1f, .4f).Wobbles(5, dance + 1.4f, .4f);
        var mouse = Mouse().Leaves(dance);
        // The first cone stands at 350, where the fox is found out. The three coloured ones at
        // -560, 0 and 560 take over when the dance begins, and the outer two are turned 14 degrees
        // in opposite directions. The fox's mask falls at .6, long before the two mice change
        // places.
        return AtTheBall(candlelight, 1.25f, 0, -40,
            AsOne(Enumerable.Range(0, 46).Select(Spark)),
            Cord("#C9D3E6", 6, new(-170, 560), new(-170, 440)),
            Pic("🪩", -170, 370, 240),
            // First the light is on whoever is found out, and then in all colours on the floor.
            Stretched(Cone, 350, 30, 900, 1150).Leaves(dance),
            AsOne(new[] { "#FF9FD0", "#9FE0FF", "#FFE08A" }.Select((color, i) => InLight(color, Stretched(Cone, -560 + i * 560, 60, 620, 1100)).Turned(14 - i * 14))).Appears(dance),
            new Confetti(),
            Couple("rabbit", "bear", -560, .8f, -290),
            mouse,
            Masked(Mouse(), Clown).Appears(dance),
            Masked(Friend("fox", 350, Pose.Head, 1.6f, -580).Looks(8, 6), Clown, .6f, onto: mouse).Leaves(dance),
            Friend("pip", -600, Pose.Clap, 1.5f, -660).Looks(8).Leaves(dance),
            Couple("pip", "fox", 180, 1.25f, -420),
            DarkAround(60, 20, 4000));

        // Light from the mirror ball, farther apart and larger the farther it has come.
        static Node Spark(int i)
        {
            // Each spark turns 2.4 radians, about 137 degrees, beyond the one before, so they
            // spread without forming rows. The distance grows from 190 to 190 + 45 * 21 = 1135.
            var (far, turn) = (190 + i * 21, i * 2.4f);
            // The centre at -170, 370 is that of the mirror ball, so move them together. The
            // colours repeat after five, which needs at least five in Strong.
            return Oval(-170 + far * MathF.Cos(turn), 370 + far * MathF.Sin(turn), 24 + i * .9f, 20 + i * .6f, Strong[i % 5].Lighter(.5f).Fade(.55f));
        }
    }
}
