/*
 * Paints the pictures for a garden games day and builds scene pieces from them: a stadium,
 * archers, a target, sacks, lanterns and a flame. When the module loads, one method stores the
 * stage and the sprites under names, and the static helpers then ask for them by those names and
 * group them into nodes. Heights run two ways: in the painting code y grows downwards, while nodes
 * are placed with y growing upwards.
 */
using static Kestova.Camps.SoftShapes;
using static Kestova.Lessons.Drawn;

namespace Kestova.Camps;

// A whole stadium stands in the garden, and everybody has come to cheer.
public sealed partial class C12_L17
{
    /// <summary>
    /// These texts are keys: a picture is painted under one and looked up by the same one, so two
    /// pictures must not share a text.
    /// </summary>
    const string Seats = "stadium in the garden", Drawn = "bow that is drawn", Ready = "arrow between two hands", Sack = "open sack", ClosedSack = "sack with a cord", InTheSack = "dark of a sack";

    /// <summary>
    /// The runtime calls this when the module loads, before code here that uses the pictures can
    /// run, so no scene has to call it.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheStadium()
    {
        WholeStage.Paint(Seats, canvas =>
        {
            string[] fans = ["🐱", "🐵", "🐯", "🐶", "🐮", "🐨", "🦁", "🐷"];
            Color[] rows = ["#8C7BD8", "#E58BA8", "#F0B45C", "#5FA9DC"];
            Sprite[] people = [.. fans.Select((fan, i) => Doing(fan, i % 2 == 0 ? Pose.Clap : Pose.Cheer))];
            Sprite.Unpack(200, people);
            // The flags are drawn before the blurred layer opens, so they stay sharp. Poles stand
            // 170 apart, from -935 to 935.
            for (var i = 0; i < 12; i++)
            {
                Tube(canvas, $"M {i * 170 - 935} -330 V -500", "#C7CEDF", 14);
                Solid(canvas, $"M {i * 170 - 930} -505 q 50 -16 96 4 l -6 66 q -46 -18 -90 -4 Z", rows[i * 3 % 4], 8);
            }
            // All who cheer are far behind whoever runs.
            using var far = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(6, 6) };
            // Everything up to Restore is collected in this layer and blurred once as a whole,
            // haze included.
            canvas.SaveLayer(new(-1000, -450, 1000, 220), far);
            for (var row = 0; row < 4; row++)
            {
                // Rows go from back to front at -300, -175, -50 and 75, so each nearer row covers
                // the foot of the one behind.
                var y = -300 + row * 125;
                Solid(canvas, $"M -3000 {y - 70} H 3000 V {y + 100} H -3000 Z", rows[row].Darker(.32f), 12);
                // Steps of 3 through 8 fans give eight different faces before one repeats: 0, 3,
                // 6, 1, 4, 7, 2, 5. Each row starts 5 further on, odd rows shift by 80, about half
                // a seat, and heads rise by 0, 24, 16 or 8.
                for (var i = 0; i < 13; i++)
                    people[(i * 3 + row * 5) % 8].Paint(canvas, SKRect.Create(i * 165 - 1120 + row % 2 * 80, y - 110 - i * 7 % 4 * 8, 230, 230));
                Solid(canvas, $"M -3000 {y + 52} H 3000 V {y + 110} H -3000 Z", rows[row], 14);
            }
            using var haze = new SKPaint { Color = ((Color)"#DCE9FF").Fade(.34f) };
            canvas.DrawRect(-3000, -385, 6000, 560, haze);
            canvas.Restore();
            Solid(canvas, "M -3000 150 H 3000 V 206 H -3000 Z", "#FFF3DC", 14);
            // Red lanes lead past it.
            Solid(canvas, "M -3000 192 H 3000 V 240 H -3000 Z", "#8FD46A", 10);
            // Stadium lifts the stage by (zoom - 1) * 230, which keeps this upper edge in place:
            // at zoom 2 it lies at -460 + 230 = -230, as at zoom 1.
            Solid(canvas, "M -3000 230 H 3000 V 900 H -3000 Z", "#E98467", 20);
            // Nearer lines are thicker: 8.75, 13 and about 19.
            foreach (var y in new[] { 262, 330, 428 }) Tube(canvas, $"M -1010 {y} H 1010", "#FFF6EC", 8 + (y - 250) / 16f);
        });
        // 370 is also the x of both bow tips, so the string hangs straight.
        Sprite.Paint("🏹", 1000, canvas => Bow(canvas, 370));
        Sprite.Paint(BittenMedal, 512, canvas => Bitten(canvas, Medal, (372, 232, 58), (424, 300, 54)));
        // Its gold is only paper.
        Sprite.Paint(ChocolateMedal, () => [Oval(10, -88, 330, 330, "#8A5230", "#5E3420"), Pic(BittenMedal, 0, 0, 600)]);
        // Only the far inside of the opening. InSack puts the racer between this and the front,
        // whose rim starts at the same corners, so the legs vanish behind the cloth.
        Sprite.Paint(InTheSack, 600, canvas => Solid(canvas, "M 86 240 Q 300 150 514 240 Q 300 340 86 240 Z", "#6E4526", 8));
        Sprite.Paint(Sack, 600, canvas =>
        {
            Solid(canvas, "M 86 240 Q 300 330 514 240 Q 580 390 556 510 Q 540 582 300 582 Q 60 582 44 510 Q 20 390 86 240 Z", "#D3A468", 30);
            Tube(canvas, "M 90 244 Q 300 334 510 244", "#E5BE85", 40);
            Solid(canvas, "M 350 410 L 450 396 L 462 496 L 362 508 Z", "#E8596B", 8);
            foreach (var stitch in new[] { "M 130 370 h 46", "M 220 410 h 46", "M 110 480 h 46", "M 230 520 h 46", "M 430 340 h 46" }) Tube(canvas, stitch, "#A87A45", 9);
        });
        Sprite.Paint(ClosedSack, 600, canvas =>
        {
            // The neck comes first, then the body over its lower edge, and the cord last to hide
            // the seam.
            Solid(canvas, "M 226 150 Q 150 90 170 30 Q 230 60 300 36 Q 370 60 430 30 Q 450 90 374 150 Z", "#C4935A", 16);
            Solid(canvas, "M 230 140 Q 300 160 370 140 Q 540 250 556 470 Q 540 582 300 582 Q 60 582 44 470 Q 60 250 230 140 Z", "#D3A468", 30);
            Tube(canvas, "M 224 146 Q 300 172 376 146", "#E8596B", 26);
            Solid(canvas, "M 350 410 L 450 396 L 462 496 L 362 508 Z", "#E8596B", 8);
        });
        Sprite.Paint(Drawn, 1000, canvas =>
        {
            // The pulled string reaches x = -20, which would be cut off; moved by 140 it lies at
            // 120.
            canvas.Translate(140, 0);
            Bow(canvas, -20);
        });
        Sprite.Paint(Ready, 512, canvas =>
        {
            canvas.RotateDegrees(45, 256, 256);
            ((Sprite)Arrow).Paint(canvas, new(66, 66, 446, 446));
        });
    }

    // Its string is pulled back as far as there.
    static void Bow(SKCanvas canvas, int nock)
    {
        // The string goes first so that the wood covers its ends.
        Tube(canvas, $"M 370 70 L {nock} 500 L 370 930", "#FFFFFF", 14);
        Tube(canvas, "M 370 70 Q 400 160 490 240 Q 620 360 620 500 Q 620 640 490 760 Q 400 840 370 930", "#B9744A", 54);
        Tube(canvas, "M 620 440 V 560", "#F2B33D", 76);
    }

    /// <summary>Aims to the right: one hand pulls the string, and the other one holds the wood.</summary>
    static Node Archer(string who, float x, float size, float y = Ground)
    {
        // The bow is a separate picture, so its offsets and width must grow with the actor. With
        // tall at 2 it sits 48 to the right, 334 up and 790 wide.
        var tall = size * Role.Of(who).Size;
        return AsOne(Friend(who, x, Pose.Carry, size, y, Ready).FacingRight().Looks(8), Pic(Drawn, x + 24 * tall, y + 167 * tall, 395 * tall).Floating());
    }

    static Node HasShot(string who, float x, float size, float y = Ground) => Friend(who, x, Pose.Hold, size, y, "🏹").Looks(8);

    /// <summary>In the garden's own stadium, seen so near.</summary>
    static Node Stadium(float zoom, Mood hour, params IEnumerable<IPiece?> with) => Page(Place.Garden, hour,
    [
        WholeStage.Of(Seats).Sized(zoom).At(0, (zoom - 1) * 230).Lit(hour switch { Mood.Evening => "#FFD3C2", Mood.Night => "#8E9BE0", _ => Color.White }), .. with,
    ]);

    /// <summary>Red lanes lead over the hills.</summary>
    static Node Track(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Hills, hour, 1.2f,
    [
        Box(0, -390, 2000, 420, 20, "#E98467", "#D9694F"), .. new[] { -215, -300, -420 }.Select((y, i) => Box(0, y, 2000, 10 + i * 5, 4, "#FFF6EC")), .. with,
    ]);

    /// <summary>Where the frog jumps.</summary>
    static Node Pond(params IEnumerable<IPiece?> with) => View(Place.River, Mood.Evening, 1.4f, with);

    /// <summary>The rings of a target on three legs.</summary>
    static Node Aim(float x, float y, float size) => AsOne(
        Box(0, -330, 34, 520, 14, "#C58A52", "#8D5A2E"), Box(-190, -330, 34, 560, 14, "#D39A62", "#9C6636").Turned(-14), Box(190, -330, 34, 560, 14, "#D39A62", "#9C6636").Turned(14),
        Pic(Target, 0, 0, 600)).At(x, y).Sized(size / 600);

    /// <summary>A sack for a race, up to the chest of whoever is in it: its rim lies at y = 40.</summary>
    static Node InSack(float x, float y, float size, params IEnumerable<IPiece?> who) => AsOne([Pic(InTheSack, 0, 0, 600), .. who, Pic(Sack, 0, 0, 600)]).At(x, y).Sized(size);

    /// <summary>
    /// Lanterns rise by .06 per unit from the middle, close to the cord's climb of 70 over 1000:
    /// 330 at x = 0, 360 at x = 500 or -500.
    /// </summary>
    static Node Lanterns(params float[] places) => AsOne(
        [Cord("#FFF6EC", 10, new Vector2(-1000, 500), new Vector2(0, 430), new Vector2(1000, 500)), .. places.Select(x => Pic("🏮", x, 330 + MathF.Abs(x) * .06f, 240).Wobbles(6, .3f))]);

    /// <summary>
    /// The bowl hides the top of the pole, and the fire, drawn last, reaches 20 below the bowl's
    /// rim so that no gap shows.
    /// </summary>
    static Node Flame(float x, float y, float size) => AsOne(
        Box(0, -290, 80, 330, 14, "#F2C14E", "#B97F2B"), Cut("M -190 0 H 190 Q 150 130 0 130 Q -150 130 -190 0 Z", 16, "#F2C14E", "#B97F2B").At(0, -70), Pic("🔥", 0, 110, 400)).At(x, y).Sized(size);
}
