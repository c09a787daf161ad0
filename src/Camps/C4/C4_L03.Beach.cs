/*
 * Builds a question game at the beach, and paints several of its pictures. V5 makes three sets
 * that share six names: views of the landscape, things that can be chosen, and pages that belong
 * to the answers. A card takes its name from a thing, a thing finds its page by that name, and
 * each view holds empty places with the same names, so a name must be changed everywhere at once.
 * While the game runs, StandsInViews moves each thing to its place in the active view. Picture
 * names tie the scenes to BeachThings in the same way; its painters are handed over when the
 * module loads.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Stands elsewhere in each view: where the view that shows has a place with its name.</summary>
public sealed class StandsInViews : Component
{
    /// <summary>
    /// The children are looked through in their order, and the first active one counts. While this
    /// is null, nothing is moved.
    /// </summary>
    public Node? Views;

    /// <summary>
    /// The place that was copied last. It is remembered as a node, not as a position, so a place
    /// that moved by itself later would not take the thing along.
    /// </summary>
    Node? place;

    protected override void OnFrame()
    {
        // Nothing changes without an active view, without a place of this name in it, or when the
        // place is the same as in the last frame. Position and scale are thus written once for
        // each change of place, and whatever else moves the node in between is not overwritten.
        if (Views?.Children.FirstOrDefault(view => view.Active)?.Child(Node.Name) is not { } now || now == place) return;
        (Node.Position, Node.Scale, place) = (now.Position, now.Scale, now);
    }
}

// A day at the beach, from noon to night. A mouse has an eye on the cake.
public sealed partial class C4_L03
{
    // So wide is the table for which its places are measured.
    const float TableWidth = 800;

    // Bear goes where the child sends him, and says where he is.
    public Node V5()
    {
        // After the mood come table, box, hill and ambulance, each as x, y and width, with y
        // growing upwards. The places for the things are worked out from these numbers, so they
        // follow when the table is moved. The friends and pictures listed after them do not follow
        // and must be moved by hand.
        var views = Group("views", 0, 0, World.Width, World.Height,
            new TurnsWithAnswers(),
            // He is in the mood for a dance, and the mouse for cake.
            View("on the table", Mood.Day, new(250, 0, 800), new(810, -215, 300), new(-560, -140, 560), new(-180, -300, 170),
                Friend("bear", -640, Pose.Dance, .95f, -400).Feels(Feeling.Happy),
                Pic("🎶", -390, 160, 130)),
            View("under the table", Mood.Rain, new(-190, 0, 820), new(790, -190, 330), new(560, -60, 620), new(-800, -290, 190),
                Friend("bear", 470, Pose.Run, .9f, -400).Feels(Feeling.Surprised)),
            View("in the box", Mood.Day, new(-620, -100, 460), new(420, -130, 760), new(-150, -100, 560), new(-290, -300, 170),
                Pic("rainbow", 100, 200, 1700).Floating(),
                Friend("bear", -40, Pose.Kneel, .95f, -400).FacingRight().Feels(Feeling.Surprised).Looks(8, 2)),
            View("over the table", Mood.Day, new(160, -20, 760), new(780, -180, 360), new(-330, -120, 480), new(-300, -300, 170),
                Friend("bear", -640, Pose.PointUp, .95f, -400).Feels(Feeling.Happy)),
            View("on the hill", Mood.Evening, new(-640, -130, 430), new(-330, -250, 220), new(390, 110, 1500), new(-100, -310, 170),
                Friend("bear", 250, Pose.Run, .8f, -330).FacingRight().Feels(Feeling.Happy)),
            View("ambulance", Mood.Night, new(560, -80, 480), new(850, -230, 250), new(-300, 60, 1300), new(240, -290, 230),
                Friend("bear", -420, Pose.SitOnTheGround, 1, -350, wears: "🌼").Feels(Feeling.Sad),
                Pic("red foot", -250, -300, 140)));
        // The cards below are made from this list and cardTransList is the list itself, so a card
        // and its thing share an index. The problems come in another order and find their thing by
        // name.
        Node[] things =
        [
            Thing("under the table", 470, 280, Pic("picnic rug", 0, -95, 520).Floating()),
            Thing("on the table", 430, 200, Pic("🎂", 0, 0, 210).Floating()),
            Thing("over the table", 240, 240, Pic("🎈", 0, 0, 230)),
            Thing("in the box", 400, 390, AsOne(Pic("box inside", 0, 0, 430).Floating(), Pic("box", 0, 0, 430))),
            Thing("on the hill", 300, 260, Pic("🚩", 0, 0, 230).Floating()),
            Thing("ambulance", 250, 220, Pic("🚑", 0, 0, 250)),
        ];
        // Looked up by name below, so each page must bear the name of its thing; the order here
        // does not matter for that.
        var pages = Group("pages", 0, 0, World.Width, World.Height, DancesOnTheTable(), SitsUnderTheTable(), SitsInTheBox(), FliesOverTheTable(), StandsOnTheHill(), IsHelped());
        foreach (var thing in things)
        {
            // It goes by the name of the node it is added to, so nothing but the views has to be
            // passed.
            thing.Add(new StandsInViews { Views = views });
            // The day is over with the last page.
            thing["right"].Add(new ComesAlive { Waits = views, Does = pages[thing.Name], Stays = thing.Name == "ambulance" });
        }
        var part = new CardQuizPart
        {
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = things,
            problems =
            [
                Ask("Bear wants to dance on the table!", "on the table"),
                Ask("Rain! Quick, under the table, Bear!", "under the table"),
                Ask("Oh, a big box! Bear wants to sit in it.", "in the box"),
                Ask("Look, a balloon! Bear wants to fly over the table.", "over the table"),
                Ask("Now run up the hill, Bear!", "on the hill"),
                Ask("Ouch! He fell down the hill. Who can help?", "ambulance"),
            ],
        };
        // The landscape comes first, then the things that stand in it, and last the pages that
        // cover both.
        return On(Place.Beach, Scene(part, [views, .. things, pages]))
            .Answering("bear",
                ("on the table", "La, la, la! I'm on the table!"),
                ("under the table", "Ha, ha! I'm dry under the table."),
                ("in the box", "Where am I? I'm in the box!"),
                ("over the table", "I can fly! I'm over the table!"),
                ("on the hill", "Hello! I'm on the hill!"),
                ("ambulance", "Wee-oo, wee-oo! Here comes the ambulance!"));
    }

    // The beach with its table, box, hill and ambulance: where they stand, and how large they are.
    static Node View(string answer, Mood hour, Vector3 table, Vector3 box, Vector3 hill, Vector3 ambulance, params IEnumerable<IPiece?> with)
    {
        // Day falls into the last case, and white leaves the colours as they are. The light is
        // passed for the hill and the table; the pieces in "with" are put in without it.
        Color light = hour switch { Mood.Evening => "#FFDCC8", Mood.Night => "#8492D6", Mood.Rain => "#C9D6E4", _ => Color.White };
        // The middle of the table top lies .12 of the picture's width above the picture's middle.
        // A table at y -215 and 300 wide has size 300 / 800 = .375 and its top at -215 + 36 =
        // -179, so a thing on it stands at -179 + 95 * .375, about -143.
        var (size, top) = (table.Z / TableWidth, table.Y + table.Z * .12f);
        // Box and ambulance are scaled by their width here over their width in V5: 430 and 250.
        // Whoever changes those widths there must change the divisors too. The flag's place starts
        // near the crest, a little below the middle of the hill's picture, and 70 more lifts the
        // flag's own middle. A hill at y 110 and 1500 wide gives 110 - 75 + 70 = 105.
        return Later(answer, Page(new Backdrop(Place.Beach, hour),
        [
            Lit(light, Pic("hill", hill.X, hill.Y, hill.Z).Floating()),
            Lit(light, Pic("garden table", table.X, table.Y, table.Z)),
            .. with,
            Spot("on the table", table.X, top + 95 * size, size),
            Spot("under the table", table.X, table.Y - 190 * size, size),
            Spot("over the table", table.X, top + 310 * size, size),
            Spot("in the box", box.X, box.Y, box.Z / 430),
            Spot("on the hill", hill.X, hill.Y + hill.Z * -.05f + 70, .8f),
            Spot("ambulance", ambulance.X, ambulance.Y, ambulance.Z / 250),
        ]));

        // A place is an empty group without width or height. It carries a position and a scale,
        // which StandsInViews copies.
        static Node Spot(string name, float x, float y, float size) => Group(name, x, y, 0, 0).Sized(size);
    }

    /// <summary>
    /// 0, 0 is just where it begins, until StandsInViews finds a place. Width and height hold for
    /// scale 1.
    /// </summary>
    static Node Thing(string name, float width, float height, Node look) => Playing(name, 0, 0, width, height, look);

    /// <summary>
    /// Mind the order of the numbers: here y and size come before the pose, while Friend takes
    /// pose, size and then y.
    /// </summary>
    static Node Mouse(float x, float y, float size, Pose does, Sprite? holds = null) => Friend("🐁", x, does, size, y, holds);

    // Cups and cake jump with him.
    static Node DancesOnTheTable() => Later("on the table", Page(Place.Beach,
        Pic("garden table", 0, -330, 1800).Floating(),
        Friend("bear", -60, Pose.Dance, 1, -150).Feels(Feeling.Laughs).Bobs(0, 40, at: .1f),
        Pic("🎂", 520, 60, 330).Turned(-16).Floating().Bobs(0, 60, at: .1f),
        Mouse(540, 200, 1, Pose.Jump).Bobs(0, 70, at: .15f),
        Pic("☕", -560, 40, 230).Turned(24).Floating().Bobs(0, 50, at: .2f),
        Pic("🫖", -760, -60, 300).Turned(-14).Floating().Bobs(0, 60, at: .15f),
        Pic("🎶", 300, 380, 160).Bobs(0, 40, at: .3f)));

    // We sit there, too, and look out into the rain.
    static Node SitsUnderTheTable() => Later("under the table", Page(new Backdrop(Place.Beach, Mood.Rain),
        Friend("🐸", 330, Pose.Jump, .5f, -200).Bobs(0, 60, at: .2f),
        Pic("under the garden table", 0, 0, 1920).Floating(),
        Pic("lamplight", -60, 0, 1500).Floating(),
        Friend("bear", -260, Pose.SitOnTheGround, 1.05f, -400).Feels(Feeling.Laughs).Looks(6, 3),
        Pic("🏮", 130, 250, 200),
        Pic("🎂", 560, -270, 250).Floating(),
        Mouse(330, -390, 1.2f, Pose.Eat, "🍰")));

    // It is the mouse's room.
    static Node SitsInTheBox() => Later("in the box", Page(Place.Beach,
        Pic("rainbow", 100, 60, 1700).Floating(),
        Pic("inside the box", 0, 0, 1920).Floating(),
        Friend("bear", -200, Pose.SitOnTheGround, 1, -380).Feels(Feeling.Surprised).Looks(8, 3),
        Pic("box darkness", 0, 0, 1920).Floating(),
        Pic("lamplight", 420, -170, 900).Floating(),
        Pic("🖼️", 520, 90, 170).Floating(),
        Mouse(430, -390, 1.5f, Pose.Hold, "🔦")));

    // Everything below is small.
    static Node FliesOverTheTable() => Later("over the table", Page(Place.Beach,
        Pic("beach from above", 0, 0, 1920).Floating(),
        Mouse(30, -250, .4f, Pose.Wave),
        Pic("red balloon", -250, 470, 620).Floating(),
        Scenic.Cord("#FFFFFF", 7, new(-250, 170), new(-205, 60)),
        Friend("bear", -60, Pose.PointUp, 1, -360).Feels(Feeling.Laughs).Looks(4, 8)));

    /// <summary>
    /// The ground is a plain oval, not the picture "hill" that the view shows. The flag is 420 wide
    /// here, against 230 * .8 = 184 in the view, so that we seem to stand near it.
    /// </summary>
    static Node StandsOnTheHill() => Later("on the hill", Page(new Backdrop(Place.Beach, Mood.Evening),
        Scenic.Oval(-100, -760, 2300, 1150, "#7CCB52"),
        Pic("🚩", 330, 40, 420).Floating(),
        Friend("bear", -120, Pose.Wave, 1, -220).Feels(Feeling.Happy)));

    // It is a toy, and the mouse drives it.
    static Node IsHelped() => Later("ambulance", Page(new Backdrop(Place.Beach, Mood.Night),
        Friend("bear", -330, Pose.SitOnTheGround, 1.25f, -420, wears: "🌼").Feels(Feeling.Laughs).Looks(7, 6),
        Pic("red foot", -120, -350, 190),
        Pic("lamplight", 300, -200, 900).Floating(),
        Pic("🚑", 900, -260, 330).Moves(430, -260, 0, 1)));
}

/// <summary>A table with a checked cloth, from near, from below and from above, and what is inside a box.</summary>
static class BeachThings
{
    /// <summary>
    /// Hem and both checked table tops use it, so the cloth matches from near, from below and from
    /// above.
    /// </summary>
    static readonly Color cloth = "#FF6F7D";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("garden table", 1280, canvas =>
        {
            // The shapes are measured on a grid of 1024, and 1280 / 1024 = 1.25. They go from far
            // to near: thin legs, thick legs, hem, and last the top, which ends at 444 and so
            // hides the hem's beginning at 430.
            canvas.Scale(1.25f);
            foreach (var x in new[] { 196, 792 }) Leg(canvas, x, 36, 880, "#9A6238");
            foreach (var x in new[] { 84, 890 }) Leg(canvas, x, 50, 962, "#C98B55");
            Hem(canvas, 440, 96);
            using var top = SKPath.ParseSvgPathData("M 176 330 H 848 Q 862 330 872 340 L 978 430 Q 986 444 968 444 H 56 Q 38 444 46 430 L 152 340 Q 162 330 176 330 Z");
            Clay.Fill(canvas, top, "#FFFDF8", "#FFEDE6");
            // This clip is not taken back, so whatever is added after it shows on the table top
            // alone.
            canvas.ClipPath(top, antialias: true);
            using var check = new SKPaint { IsAntialias = true, Color = cloth.Fade(.55f) };
            for (var i = 0; i < 12; i += 2)
            {
                // Stripes are 60 wide at the far edge and 78.5 at the near one, which makes the
                // cloth lie flat. The first goes from 152 to 212 at the back and from 39.5 to 118
                // in front; counting by two leaves white between them. Invariant keeps the decimal
                // point, since a comma from the user's language would spoil the path.
                using var stripe = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {152 + i * 60} 330 H {212 + i * 60} L {118 + i * 78.5f} 444 H {39.5f + i * 78.5f} Z"));
                canvas.DrawPath(stripe, check);
            }
            // The nearer band is higher, 26 against 20. The colour is half clear, so the check is
            // darker where bands and stripes cross.
            foreach (var (y, high) in new[] { (344, 20), (386, 26) }) canvas.DrawRect(SKRect.Create(0, y, 1024, high), check);
        });
        // What is drawn lies between 224 and 800, as all that fills the stage.
        Sprite.Paint("under the garden table", 1920, canvas =>
        {
            // 1920 / 1024 = 1.875. The part between 224 and 800 is 576 units, or 1080 pixels,
            // high.
            canvas.Scale(1.875f);
            // The ground is painted after the legs and covers their feet, and the board, down to
            // 296, covers the beginning of the hem at 280.
            foreach (var x in new[] { 40, 924 }) Leg(canvas, x, 60, 780, "#8A5632");
            Drawn.Fill(canvas, "M 0 720 Q 512 690 1024 720 V 830 H 0 Z", "#F6C86A", "#D9953F");
            Hem(canvas, 290, 80);
            Drawn.Fill(canvas, "M 0 200 H 1024 V 296 H 0 Z", "#6B4028", "#9A6238");
        });
        Sprite.Paint("inside the box", 1920, canvas =>
        {
            canvas.Scale(1.875f);
            Drawn.Fill(canvas, "M 0 210 L 190 360 V 700 L 0 830 Z", "#C98B50", "#5A3320");
            Drawn.Fill(canvas, "M 1024 210 L 834 360 V 700 L 1024 830 Z", "#D99C60", "#633A24");
            // The floor begins at 700 and this wall ends at 704, so no gap opens between them.
            Drawn.Fill(canvas, "M 190 360 H 834 V 704 H 190 Z", "#B97F49", "#6B4028");
            Drawn.Fill(canvas, "M 190 700 H 834 L 1024 830 H 0 Z", "#7A4A2C", "#4A2A1C");
            Drawn.Fill(canvas, "M 190 362 L 214 300 H 810 L 834 362 Z", "#F7D3A2", "#DDA76C");
        });
        Sprite.Paint("box darkness", 1024, canvas =>
        {
            // The last two digits of these colours are how solid they are: clear in the middle,
            // darkest outside. The middle lies 168 right of and 48 below the picture's own; shown
            // 1920 wide, that is 315 and 90, near the mouse and its lamplight in SitsInTheBox.
            using var dark = new SKPaint { Shader = SKShader.CreateRadialGradient(new(680, 560), 620, [(Color)"#24123000", (Color)"#24123040", (Color)"#241230C0"], [0, .45f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRect(SKRect.Create(0, 362, 1024, 500), dark);
        });
        Sprite.Paint("lamplight", 512, canvas =>
        {
            // The glow is fully clear at 256, half the picture's width, so its square edge does
            // not show.
            using var glow = new SKPaint { Shader = SKShader.CreateRadialGradient(new(256, 256), 256, [(Color)"#FFE9A0A8", (Color)"#FFD98048", (Color)"#FFD98000"], [0, .4f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(glow);
        });
        Sprite.Paint("picnic rug", 512, canvas => Drawn.Fill(canvas, "M 40 256 A 216 50 0 0 1 472 256 A 216 50 0 0 1 40 256 Z", "#FFE08A", "#F2BE4E"));
        Sprite.Paint("beach from above", 1920, canvas =>
        {
            canvas.Scale(1.875f);
            Drawn.Fill(canvas, "M 0 200 H 1024 V 820 H 0 Z", "#FBE7B6", "#F2D08D");
            // Used twice: closed along the right side it is the water, and left open it is the
            // white line of foam.
            const string waves = "M 700 200 Q 640 330 740 430 T 800 620 T 900 830";
            Drawn.Fill(canvas, $"{waves} H 1030 V 200 Z", "#8ADCF7", "#3FA2E6");
            Drawn.Line(canvas, waves, "#FFFFFF", 14);
            // Turns all that follows, so cloth and check lean together.
            canvas.RotateDegrees(-8, 512, 660);
            Drawn.Fill(canvas, "M 400 590 H 624 V 760 H 400 Z", "#FFFDF8", "#FFEDE6");
            using var check = new SKPaint { IsAntialias = true, Color = cloth.Fade(.55f) };
            for (var i = 0; i < 8; i += 2)
            {
                canvas.DrawRect(SKRect.Create(400 + i * 28, 590, 28, 170), check);
                // The cloth is 224 wide, eight strips of 28, but just 170 high. A fourth band
                // would begin at 590 + 168 = 758 and hang over the edge at 760.
                if (i < 6) canvas.DrawRect(SKRect.Create(400, 590 + i * 28, 224, 28), check);
            }
        });
    }

    /// <summary>
    /// The top is fixed at 400, and x and width hold there. The foot is 72 hundredths as wide: a
    /// leg of 50 comes in by 7 on both sides and ends 36 wide.
    /// </summary>
    static void Leg(SKCanvas canvas, float x, float width, float foot, Color wood) =>
        Drawn.Fill(canvas, FormattableString.Invariant($"M {x} 400 H {x + width} L {x + width * .86f} {foot} H {x + width * .14f} Z"), wood.Lighter(.12f), wood.Darker(.15f));

    // Its scallops are red and white.
    static void Hem(SKCanvas canvas, float y, float deep)
    {
        const int count = 12;
        // Twelve scallops fill 40 to 984. Each is drawn 1 wider, so that no line shows between
        // neighbours. From y - 10 it goes straight down for .6 of the depth, then round for .4:
        // with 96 that is 57.6 and 38.4.
        const float wide = 944f / count;
        for (var i = 0; i < count; i++)
            Drawn.Fill(canvas, FormattableString.Invariant($"M {40 + i * wide} {y - 10} h {wide + 1} v {deep * .6f} a {wide / 2} {deep * .4f} 0 0 1 {-wide - 1} 0 Z"),
                i % 2 == 0 ? cloth : "#FFFDF8", i % 2 == 0 ? cloth.Darker(.12f) : "#FFE4DC");
    }
}
