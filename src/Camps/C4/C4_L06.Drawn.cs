/*
 * Composes the pieces of a birthday party by candlelight: helpers that set parcels, cake, wind and
 * guests into a scene, and a start-up method that paints the sprites they name. Wrap runs when the
 * module loads and registers a closed and an open parcel for each colour in papers, under names
 * that end in the colour string. Parcel puts the same name together again, so its paper has to be
 * one of those strings, letter for letter.
 */
namespace Kestova.Camps;

// A cake whose candle lights the room, and whoever blows at it.
public sealed partial class C4_L06
{
    static readonly string[] papers = ["#F0524B", "#3F8BE0", "#FFC62E", "#57B96B", "#9B6BE8"];

    /// <summary>
    /// The box is painted down to 490 of 512, which is about .457 of its size below the middle.
    /// Lifting the middle by .47 therefore sets it on the foot line: at size 200 it is raised by
    /// 94, and the box reaches 91 down.
    /// </summary>
    static Node Parcel(string paper, float x, float foot, float size) => Pic($"parcel {paper}", x, foot + size * .47f, size);

    static Node Birthday(float x, Pose pose, float size = 1.2f, float foot = NearFeet, Sprite? holds = null) => Friend("panda", x, pose, size, foot, holds, "paper-crown");

    /// <summary>
    /// The asking pose with a surprised face serves as blowing. Only the panda wears the crown, as
    /// in Birthday.
    /// </summary>
    static Node Blows(string who, float x, float size = 1.3f, float foot = NearFeet) => Friend(who, x, Pose.Ask, size, foot, wears: who == "panda" ? "paper-crown" : null).Feels(Feeling.Surprised);

    /// <summary>One large candle stands on it, and it burns.</summary>
    static Node Cake(float x, float foot, float size) => AsOne(Pic("cake", x, foot + size * .42f, size).Floating(), Pic("soft light", x, foot + size * 1.1f, size * 1.5f), Pic(Candle, x, foot + size * .9f, size * .62f));

    /// <summary>Wind that blows to the right.</summary>
    static Node Wind(float x, float y, float size) => AsOne(new[] { (-.25f, .8f), (0, 1), (.25f, .7f) }.Select(line =>
        Stroke(FormattableString.Invariant($"M {-size * line.Item2 / 2} 0 q {size * .25f} {-size * .12f} {size * .5f * line.Item2} 0 t {size * .5f * line.Item2} 0"), size * .045f, "#FFFFFFD0").At(0, line.Item1 * size))).At(x, y);

    /// <summary>The party with its lamps out: all light comes from the candle.</summary>
    static Node ByCandle(float zoom, float x, float lightX, float lightY, params IEnumerable<IPiece?> there) => View(Place.Party, Mood.Night, zoom, x, 60 * zoom - 40,
        [Box(0, 0, 1980, 1140, 0, "#120B48A8", "#1B1260A0"), Pic("soft light", lightX, lightY + 100, 1900).Lit("#FFC060"), Pic("soft light", lightX, lightY + 100, 900), .. there]);

    [ModuleInitializer]
    internal static void Wrap()
    {
        Coats.Dye("blue balloon", "🎈", new(.5f, 1.2f, 2.6f), .1f);
        Coats.Dye("yellow balloon", "🎈", new(2.6f, 1.9f, .3f), .14f);
        Sprite.Paint("birthday child", 512, () => Group("", 0, 0, 512, 512,
            Pic(Balloon, -186, 150, 170),
            Pic("🎉", 190, 160, 130),
            // Only the upper half, so that one sees who it is.
            Friend("panda", 0, Pose.Cheer, .94f, -384, wears: "paper-crown")));
        Sprite.Paint("shelf of cups", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 4 330 H 508 V 364 H 4 Z", "#C98E5C", "#A9704A");
            // The things are 100 high from 234 down to 334, so they overlap the board's edge at
            // 330 and seem to stand on it. Five of them from 8 on end at 508, as the board does.
            foreach (var (thing, i) in new Sprite[] { "tea", "🧸", "☕", "🪆", "tea" }.Select((t, i) => (t, i))) thing.Paint(canvas, SKRect.Create(8 + i * 100, 234, 100, 100));
        });
        foreach (var paper in papers)
        {
            Sprite.Paint($"parcel {paper}", 512, canvas =>
            {
                // The yellow paper gets a red ribbon, because the yellow one used for the others
                // would hardly show on it. The test compares the string, so it must match the
                // entry in papers.
                var (color, ribbon) = ((Color)paper, (Color)(paper == "#FFC62E" ? "#F0524B" : "#FFE27A"));
                foreach (var side in new[] { -1, 1 })
                {
                    // Both halves of the bow are the same drawing, mirrored by a scale of -1
                    // around x = 256. Save and Restore undo the shift each time; without them the
                    // second half and the box would be displaced.
                    canvas.Save();
                    canvas.Translate(256, 140);
                    canvas.Scale(side, 1);
                    Drawn.Fill(canvas, "M 0 10 C 30 -110 170 -140 168 -50 C 166 10 70 26 0 10 Z", ribbon.Lighter(.25f), ribbon.Darker(.12f));
                    Drawn.Fill(canvas, "M 30 -8 C 60 -70 126 -86 128 -48 C 126 -14 74 -2 30 -8 Z", ribbon.Darker(.28f), ribbon.Darker(.2f));
                    canvas.Restore();
                }
                Drawn.Fill(canvas, "M 70 236 H 442 V 468 Q 442 490 420 490 H 92 Q 70 490 70 468 Z", color.Lighter(.12f), color.Darker(.22f));
                Drawn.Fill(canvas, "M 218 236 H 294 V 490 H 218 Z", ribbon.Lighter(.15f), ribbon.Darker(.16f));
                Drawn.Fill(canvas, "M 62 150 H 450 Q 470 150 470 170 V 226 Q 470 246 450 246 H 62 Q 42 246 42 226 V 170 Q 42 150 62 150 Z", color.Lighter(.3f), color);
                Drawn.Fill(canvas, "M 212 150 H 300 V 246 H 212 Z", ribbon.Lighter(.3f), ribbon);
                // The knot comes last, to cover the inner ends of the bow and the top of the
                // ribbon.
                Drawn.Fill(canvas, "M 224 118 H 288 Q 300 118 300 132 V 156 Q 300 170 288 170 H 224 Q 212 170 212 156 V 132 Q 212 118 224 118 Z", ribbon.Lighter(.35f), ribbon.Darker(.1f));
            });
            // Its lid leans beside it.
            Sprite.Paint($"open parcel {paper}", 512, canvas =>
            {
                var color = (Color)paper;
                Drawn.Fill(canvas, "M 70 246 L 124 186 H 388 L 442 246 Z", color.Darker(.5f), color.Darker(.35f));
                Drawn.Fill(canvas, "M 70 246 H 442 V 468 Q 442 490 420 490 H 92 Q 70 490 70 468 Z", color.Lighter(.12f), color.Darker(.22f));
                Drawn.Line(canvas, "M 72 248 H 440", color.Lighter(.5f), 10);
                // Turns everything drawn from here on, so the lid must stay the last step.
                canvas.RotateDegrees(66, 440, 420);
                Drawn.Fill(canvas, "M 310 390 H 500 V 440 H 310 Z", color.Lighter(.3f), color);
            });
        }
    }
}
