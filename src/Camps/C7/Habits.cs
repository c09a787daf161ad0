/*
 * Gives pictures of habits and morning faces their painters, and builds small scenes with them.
 * Paint runs by itself before other code of the assembly and ties each name to its painter; after
 * that Pic needs only the name, as in Uncombed and Painted. Every calendar begins with Sheet and
 * Letters, and Day gives letters, rings and signs the same middle for a day, which keeps them in
 * line. In the painters y grows downwards on a canvas of 512, while for nodes it grows upwards.
 */
namespace Kestova.Camps;

/// <summary>
/// How often something happens: "week always", "week often", "week sometimes", "week never";
/// a calendar with a star, "stars 1", or with two.
/// And what a morning leaves in faces: foam, a red mouth, and hair that stands up.
/// </summary>
static class Habits
{
    /// <summary>
    /// The weeks are painted under these constants, but the stars' names are put together in Paint
    /// from "stars " and a number. Whoever changes Once or Twice has to change that text, too.
    /// </summary>
    public const string Always = "week always", Often = "week often", Sometimes = "week sometimes", Never = "week never", Once = "stars 1", Twice = "stars 2";

    /// <summary>
    /// Inside InTheBath the name Foam means a local function that makes a white oval, not this
    /// beard.
    /// </summary>
    public const string Foam = "beard of foam", Stubble = "beard of spikes", Lips = "red mouth", Coffee = "blue cup", YellowCup = "yellow cup", Tea = "tea", Teacup = "white cup", Shave = "dad shaves";

    /// <summary>Whoever has a bath wears only foam, up to the neck.</summary>
    public static Node InTheBath(string who, float x, float y, float size, Feeling feeling = Feeling.Happy, float lift = 0)
    {
        // Distances and widths grow with the size: at .5, a flake with -170 and 190 lies 85 to the
        // left and is 95 wide and 76 high.
        Node Foam(float aside, float up, float wide) => Oval(x + aside * size, y + up * size, wide * size, wide * .8f * size, "#FFFFFF", "#D3ECFB");
        // What comes later covers what came before: foam hides the body, the tub hides the foam's
        // lower edge. Only the friend moves with lift; foam and tub stay at y.
        return AsOne(
            Friend(who, x, Pose.Stand, size, y + lift * size).Feels(feeling).Floating(),
            Foam(-170, 215, 190), Foam(170, 215, 190), Foam(-90, 240, 200), Foam(90, 240, 200), Foam(0, 225, 220),
            Pic("🛁", x, y + 90 * size, 640 * size).Floating(),
            Pic("🫧", x - 260 * size, y + 330 * size, 190 * size), Pic("🫧", x + 270 * size, y + 300 * size, 170 * size));
    }

    /// <summary>Hair that nobody has combed.</summary>
    public static Node Uncombed(this Node who, string colour = "#2F2530") => who.OnFace(Pic($"tuft/{colour}", 0, 0, 0), -.5f, .5f);

    /// <summary>Dad's mouth, or Mum's, or her nose.</summary>
    public static Node Painted(this Node who, float y = .3f, float at = 0)
    {
        // Kept in a variable because Comes below is meant for the mark alone, while the caller
        // gets the whole person back.
        var mark = Pic(Lips, 0, 0, 0);
        who.OnFace(mark, y, .26f);
        // With the default of 0 the mark is simply there from the beginning.
        if (at > 0) mark.Comes(at);
        return who;
    }

    /// <summary>
    /// The empty page. The blue band repeats the page's upper corners so that it doesn't stick out
    /// of them, and the outline comes last, over the edges of both.
    /// </summary>
    static void Sheet(SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 16 74 Q 16 34 56 34 H 456 Q 496 34 496 74 V 450 Q 496 490 456 490 H 56 Q 16 490 16 450 Z", "#FFFFFF", "#EEF3FA");
        Drawn.Fill(canvas, "M 16 74 Q 16 34 56 34 H 456 Q 496 34 496 74 V 122 H 16 Z", "#5FA8F5", "#3D8BE8");
        Drawn.Line(canvas, "M 130 12 V 64 M 382 12 V 64", "#8FA3BC", 24);
        Drawn.Line(canvas, "M 56 34 H 456 Q 496 34 496 74 V 450 Q 496 490 456 490 H 56 Q 16 490 16 450 V 74 Q 16 34 56 34 Z", "#BCCBDD", 8);
    }

    // Seven days: four above, three below.
    static (float X, float Y) Day(int i) => i < 4 ? (82 + i * 116, 240) : (140 + (i - 4) * 116, 410);

    // M T W T F S S, each above its day.
    static void Letters(SKCanvas canvas)
    {
        // Coordinates go into these paths as plain text. That works in every culture because they
        // are whole numbers; a fraction would need FormattableString.Invariant, as the foam has
        // it, or a decimal comma could break the path.
        for (var i = 0; i < 7; i++)
        {
            var (x, y) = Day(i);
            // Letters are 32 high and end 60 above the day's middle. A sign's disc reaches up 48,
            // so they don't touch: in the upper row letters end at 180 and discs begin at 192.
            var (top, low) = (y - 92, y - 60);
            Drawn.Line(canvas, i switch
            {
                0 => $"M {x - 15} {low} V {top} L {x} {top + 20} L {x + 15} {top} V {low}",
                1 or 3 => $"M {x - 13} {top} H {x + 13} M {x} {top} V {low}",
                2 => $"M {x - 18} {top} L {x - 9} {low} L {x} {top + 10} L {x + 9} {low} L {x + 18} {top}",
                4 => $"M {x + 11} {top} H {x - 10} V {low} M {x - 10} {top + 15} H {x + 7}",
                _ => $"M {x + 11} {top + 4} Q {x} {top - 5} {x - 9} {top + 4} Q {x - 13} {top + 12} {x} {top + 16} Q {x + 15} {top + 20} {x + 10} {top + 28} Q {x + 1} {top + 37} {x - 11} {top + 28}",
            }, "#4A5A74", 8);
        }
    }

    // A ring, so that days without a sign can be counted, too.
    static void Empty(SKCanvas canvas, float x, float y)
    {
        // A line only .1 long comes out as a dot as wide as its stroke. White on grey leaves a
        // ring (96 - 78) / 2 = 9 wide, so the grey one has to be first.
        Drawn.Line(canvas, $"M {x} {y} l .1 0", "#A9B8CC", 96);
        Drawn.Line(canvas, $"M {x} {y} l .1 0", "#FFFFFF", 78);
    }

    /// <summary>
    /// One character for each day, Monday first: v is done, x is not, ? is perhaps, and - is an
    /// empty ring. Seven are needed: a missing one leaves its day bare, and an eighth would land at
    /// x 488, on the edge of the sheet.
    /// </summary>
    static void Week(SKCanvas canvas, string signs)
    {
        Sheet(canvas);
        Letters(canvas);
        foreach (var (i, sign) in signs.Index())
        {
            var (x, y) = Day(i);
            // The pale disc goes below the sign. Any character other than -, v and x gets the
            // yellow one, but only ? gets a sign on it.
            if (sign == '-') Empty(canvas, x, y);
            else Drawn.Line(canvas, $"M {x} {y} l .1 0", sign switch { 'v' => "#DDF5CF", 'x' => "#FFE0DE", _ => "#FFF0C4" }, 96);
            if (sign == 'v') Drawn.Line(canvas, $"M {x - 32} {y} L {x - 8} {y + 27} L {x + 34} {y - 28}", "#3DAE4B", 22);
            if (sign == 'x') Drawn.Line(canvas, $"M {x - 26} {y - 26} L {x + 26} {y + 26} M {x + 26} {y - 26} L {x - 26} {y + 26}", "#E5484D", 22);
            if (sign == '?')
            {
                Drawn.Line(canvas,
                    $"M {x - 20} {y - 16} Q {x - 16} {y - 38} {x + 2} {y - 36} Q {x + 26} {y - 32} {x + 18} {y - 10} Q {x + 4} {y} {x + 1} {y + 14}",
                    "#E8941E", 16);
                Drawn.Line(canvas, $"M {x + 1} {y + 37} l .1 0", "#E8941E", 19);
            }
        }
    }

    /// <summary>
    /// The runtime calls this before anything else in the assembly is used, so nobody has to call
    /// it and the names are known in time. For that it must stay static, without parameters and
    /// without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // "v--v--?" ticks Monday and Thursday and leaves Sunday open. Each round has its own name
        // and signs, so a painter keeps the right ones even if it runs later.
        foreach (var (name, signs) in new[]
        {
            (Always, "vvvvvvv"),
            (Often, "vvvvv--"),
            (Sometimes, "v--v--?"),
            (Never, "xxxxxxx"),
        }) Sprite.Paint(name, 512, canvas => Week(canvas, signs));
        foreach (var stars in new[] { 1, 2 })
            Sprite.Paint($"stars {stars}", 512, canvas =>
            {
                Sheet(canvas);
                Letters(canvas);
                for (var i = 0; i < 7; i++)
                {
                    var (x, y) = Day(i);
                    // Starred days get their ring as well; the star, 116 wide, lies over its 96.
                    Empty(canvas, x, y);
                    // On Sunday, or on Monday and Thursday.
                    if (stars == 1 ? i == 6 : i is 0 or 3) ((Sprite)"⭐").Paint(canvas, SKRect.Create(x - 58, y - 58, 116, 116));
                }
            });
        Sprite.Paint(Foam, 512, canvas =>
        {
            (float X, float Y, float Size)[] bubbles =
            [
                (70, 180, 110),
                (442, 180, 110),
                (66, 262, 130),
                (446, 262, 130),
                (100, 346, 140),
                (412, 346, 140),
                (170, 410, 150),
                (342, 410, 150),
                (256, 430, 160),
                (256, 372, 130),
                (164, 330, 110), (348, 330, 110), (190, 222, 84), (322, 222, 84), (256, 214, 80), (136, 250, 90), (376, 250, 90),
            ];
            // All shadows come before all bubbles, or the shadow of one would cut into its
            // neighbour. Being 10 wider and 8 lower, a shadow shows 13 below its bubble and
            // nothing above it.
            foreach (var (x, y, size) in bubbles) Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y + 8} l .1 0"), "#C3D6EC", size + 10);
            foreach (var (x, y, size) in bubbles) Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} l .1 0"), "#FFFFFF", size);
        });
        // Short and brown, along both cheeks and all over the chin.
        Sprite.Paint(Stubble, 512, canvas =>
        {
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 19; i++)
                {
                    // Sine goes across and cosine down, so i = 9 in an even row points straight
                    // down to the chin, and 0 and 18 reach 1.485 to either side, almost level with
                    // the cheeks. Odd rows turn by half a step, which puts their hairs into the
                    // gaps.
                    var (across, down) = MathF.SinCos((i - 9 + row % 2 * .5f) * .165f);
                    // Each hair is 36 long and rows are 22 apart, so neighbouring rows overlap by
                    // 14.
                    var (near, far) = (150 + row * 22, 186 + row * 22);
                    Drawn.Line(canvas, FormattableString.Invariant($"M {256 + across * near} {228 + down * near * .92f} L {256 + across * far} {228 + down * far * .92f}"), "#5A4038", 11);
                }
        });
        Sprite.Paint("tuft", 512, (canvas, about) =>
        {
            // The colour is what follows the slash in the name, as in "tuft/#2F2530". It has no
            // default, so the name must bring one.
            Color hair = about[0];
            // Five locks, each 100 wide at its foot, so that they overlap into one tuft. The first
            // stands on 100 to 200 and has its tip at 60, 150; a smaller last number makes a
            // taller lock. Leans are even, so halving them loses nothing.
            foreach (var (x, lean, high) in new[] { (150, -90, 150), (200, -40, 60), (256, 10, 20), (312, 60, 70), (356, 120, 160) })
                Drawn.Fill(canvas,
                    $"M {x - 50} 420 Q {x - 40 + lean / 2} {high + 130} {x + lean} {high} Q {x + 50 + lean / 2} {high + 160} {x + 50} 420 Z",
                    hair.Lighter(.08f),
                    hair);
        });
        Sprite.Paint(Lips, 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 20 250 Q 120 150 200 150 Q 236 150 256 176 Q 276 150 312 150 Q 392 150 492 250 Q 390 390 256 390 Q 122 390 20 250 Z",
                "#FF4F6E", "#D81E4A");
            Drawn.Line(canvas, "M 60 250 Q 160 232 256 252 Q 352 232 452 250", "#9E1236", 16);
            Drawn.Line(canvas, "M 170 330 Q 220 350 270 346", "#FFA3B4", 18);
        });
        foreach (var (name, cup, drink) in new (string, Color, Color)[]
        {
            (Coffee, "#4F97F2", "#5A3520"),
            (YellowCup, "#FFC93C", "#FFF6DC"),
            (Teacup, "#F1F5FC", "#C9853A"),
        }) Sprite.Paint(name, 512, canvas =>
        {
            // The handle is first because the cup then covers both its ends.
            Drawn.Line(canvas, "M 372 230 Q 486 220 474 310 Q 456 380 352 380", cup.Darker(.14f), 40);
            Drawn.Fill(canvas, "M 60 190 H 396 Q 400 400 320 456 H 136 Q 56 400 60 190 Z", cup.Lighter(.1f), cup.Darker(.16f));
            // An arc that ends where it starts draws nothing, so an ellipse is made of two halves.
            // The radius is half the width: (396 - 60) / 2 = 168.
            Drawn.Fill(canvas, "M 60 190 A 168 52 0 0 1 396 190 A 168 52 0 0 1 60 190 Z", cup.Lighter(.4f), cup.Lighter(.1f));
            Drawn.Fill(canvas, "M 84 192 A 144 38 0 0 1 372 192 A 144 38 0 0 1 84 192 Z", drink.Lighter(.1f), drink.Darker(.1f));
            if (name == Coffee) Drawn.Line(canvas, "M 170 120 Q 150 84 176 52 M 256 112 Q 234 72 262 36 M 336 120 Q 318 84 342 54", "#C9D5E4", 17);
            Drawn.Line(canvas, "M 100 260 Q 104 340 136 392", cup.Lighter(.6f), 18);
        });
        Sprite.Paint("tea bag", 512, canvas =>
        {
            // The thread goes below label and bag, which hide its ends.
            Drawn.Line(canvas, "M 214 196 Q 200 60 330 80 Q 400 96 404 150", "#C9D5E4", 11);
            Drawn.Fill(canvas, "M 350 150 H 458 V 258 H 350 Z", "#8BE05A", "#45B03A");
            Drawn.Fill(canvas, "M 214 190 L 330 262 L 346 488 H 82 L 98 262 Z", "#FFF6E0", "#E9D4AE");
            Drawn.Fill(canvas, "M 106 360 Q 214 330 322 360 L 330 472 H 98 Z", "#C08548", "#8F5A2C");
        });
        Sprite.Paint("fried egg", 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 60 300 Q 20 190 130 160 Q 200 90 300 130 Q 440 120 470 240 Q 500 350 380 390 Q 280 450 180 410 Q 80 400 60 300 Z",
                "#FFFFFF", "#E6ECF4");
            Drawn.Line(canvas, "M 256 262 l .1 0", "#F5A81E", 176);
            // Smaller and a little higher than the dark yolk, it leaves a rim of 21 below but only
            // 5 above, which makes the yolk look round.
            Drawn.Line(canvas, "M 252 254 l .1 0", "#FFC93C", 150);
            Drawn.Line(canvas, "M 218 220 Q 232 200 256 200", "#FFF0B8", 15);
        });
        Sprite.Paint("bird bath", 512, canvas =>
        {
            // From back to front: foot, bowl, rim, and the water last, 32 narrower on each side so
            // that the rim stays visible.
            Drawn.Fill(canvas, "M 216 250 H 296 L 330 450 Q 380 460 384 492 H 128 Q 132 460 182 450 Z", "#E3E9F2", "#B4C2D6");
            Drawn.Fill(canvas, "M 20 190 Q 256 240 492 190 Q 460 290 256 300 Q 52 290 20 190 Z", "#E9EEF6", "#BAC8DA");
            Drawn.Fill(canvas, "M 20 186 A 236 56 0 0 1 492 186 A 236 56 0 0 1 20 186 Z", "#F4F7FB", "#DCE4EF");
            Drawn.Fill(canvas, "M 52 188 A 204 40 0 0 1 460 188 A 204 40 0 0 1 52 188 Z", "#A6E0FF", "#58B4F0");
            Drawn.Line(canvas, "M 130 186 Q 160 176 200 182 M 280 198 Q 330 204 370 192", "#FFFFFF", 10);
        });
        // Made of nodes instead of strokes. It needs the foam's picture, which has its painter by
        // now; dad is moved far down so that his face is in the middle.
        Sprite.Paint(Shave,
            512,
            () => Group("", 0, 0, 512, 512, Friend("dad", 0, Pose.Stand, 1.1f, -560).OnFace(Pic(Foam, 0, 0, 0), .2f, .86f), Pic("🪒", 165, -60, 230)));
    }
}
