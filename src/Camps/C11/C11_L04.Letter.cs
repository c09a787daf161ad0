/*
 * Paints a letter and an egg box, both with faces, and tells a story in seven pictures with them.
 * The module initializer hands both painters to Sprite under a name, and the story asks for the
 * pictures by that name, so the names and path parts on both sides have to match. In "letter with
 * a face/old/sad" the last two parts reach the painter and choose paper and face. The letter
 * starts old and sad, becomes new and happy, and ends as the egg box.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// An old letter thinks that it goes on holiday: by lorry, into a warm bath and under a massage.
public sealed partial class C11_L04
{
    const string EggBox = "egg box with a face";

    /// <summary>
    /// The runtime calls this before other code of the module runs, so the names are known before a
    /// story asks for them. It has to stay static, without parameters and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheLetter()
    {
        // "letter with a face/old/sad": what it is made of, and how it feels.
        Sprite.Paint("letter with a face", 512, (canvas, how) =>
        {
            // Both parts are read unchecked, so a path needs both. A feeling that isn't listed,
            // such as "happy", gets the smile. As y grows downwards, the sad mouth has its ends at
            // 348 and its middle at 324, while the smile goes from 310 down to 341.
            var (isOld, mouth) = (how[0] == "old", how[1] switch { "sad" => "M 210 348 Q 256 300 302 348", "squeezed" => "M 200 320 L 228 340 L 256 320 L 284 340 L 312 320", _ => "M 200 310 Q 256 372 312 310" });
            // The limbs mirror around 256, the middle of the canvas. They come before the paper,
            // which then covers where they begin: legs start at 410, and the paper ends at 426.
            foreach (var side in new[] { -1, 1 })
            {
                Drawn.Line(canvas, $"M {256 + side * 60} 410 V 488 h {side * 26}", "#4A3A4A", 15);
                Drawn.Line(canvas, $"M {256 + side * 180} 300 Q {256 + side * 232} 300 {256 + side * 236} {(how[1] == "sad" ? 372 : 226)}", "#4A3A4A", 15);
            }
            Drawn.Fill(canvas, "M 72 46 Q 72 30 90 30 H 350 L 440 120 V 408 Q 440 426 422 426 H 90 Q 72 426 72 408 Z", isOld ? "#F7E7C3" : "#FFFFFF", isOld ? "#D9BD8A" : "#DCE8F6");
            Drawn.Fill(canvas, "M 350 30 L 440 120 H 366 Q 350 120 350 104 Z", isOld ? "#FFF6DF" : "#FFFFFF", isOld ? "#CDAE78" : "#B9CCE4");
            if (isOld)
            {
                Drawn.PutAround(canvas, "❤️", 132, 92, 70);
                // The two upper lines start at 186 to clear the heart, and the third starts at
                // 106, below it.
                foreach (var (y, to) in new[] { (76, 320), (110, 320), (146, 400) }) Drawn.Line(canvas, $"M {(y < 140 ? 186 : 106)} {y} H {to}", "#A58A5E80", 9);
            }
            using var paint = new SKPaint { IsAntialias = true };
            foreach (var x in new[] { 186, 326 })
            {
                paint.Color = (Color)"#FF7D94A0";
                canvas.DrawOval(x + (x < 256 ? -46 : 46), 302, 28, 18, paint);
                // The cheeks are painted by now, so a squeezed face keeps them. Its eyes are
                // angles that point to the middle, the left one with its tip at 206, and the round
                // eyes are skipped.
                if (how[1] == "squeezed")
                {
                    Drawn.Line(canvas, x < 256 ? $"M {x - 22} 222 L {x + 20} 242 L {x - 22} 262" : $"M {x + 22} 222 L {x - 20} 242 L {x + 22} 262", "#3B2A33", 13);
                    continue;
                }
                paint.Color = (Color)"#3B2A33";
                canvas.DrawOval(x, 240, 25, 36, paint);
                paint.Color = SKColors.White;
                canvas.DrawOval(x - 7, 226, 9, 12, paint);
            }
            Drawn.Line(canvas, mouth, "#3B2A33", 13);
        });
        Sprite.Paint(EggBox, 768, canvas =>
        {
            Drawn.Fill(canvas, "M 60 330 L 90 110 Q 94 90 114 90 H 654 Q 674 90 678 110 L 708 330 Z", "#CFC6B4", "#A59B88");
            foreach (var (i, x) in new[] { 150f, 306, 462, 618 }.Index()) Drawn.PutAround(canvas, i == 2 ? "🐣" : "🥚", x, i == 2 ? 270 : 300, i == 2 ? 250 : 200);
            // Painted after the eggs, so that the wavy edge hides their lower parts.
            Drawn.Fill(canvas, "M 40 350 Q 150 420 228 350 Q 306 420 384 350 Q 462 420 540 350 Q 640 420 728 350 L 690 600 Q 686 626 660 626 H 108 Q 82 626 78 600 Z", "#E6DDCB", "#B3A892");
            using var paint = new SKPaint { IsAntialias = true };
            foreach (var x in new[] { 300, 468 })
            {
                paint.Color = (Color)"#FF7D94A0";
                canvas.DrawOval(x + (x < 384 ? -56 : 56), 520, 32, 20, paint);
                paint.Color = (Color)"#3B2A33";
                canvas.DrawOval(x, 466, 25, 36, paint);
                paint.Color = SKColors.White;
                canvas.DrawOval(x - 7, 452, 9, 12, paint);
            }
            Drawn.Line(canvas, "M 320 520 Q 384 590 448 520", "#3B2A33", 13);
        });
    }

    static Node Letter(string how, float x, float y, float size) => Pic($"letter with a face/{how}", x, y, size);

    /// <summary>
    /// In the bath the letters of "DearPip" stand 105 apart but leave a gap for the swimmer: "r" is
    /// at -515, and "P" jumps to 50. The squeezed letter is named by its full path, because it is
    /// stretched to 1350 by 330 and Letter takes one size.
    /// </summary>
    public Node V3() => On(Place.Street, new C11_L04_V3().Tells(
        ("mouse sad", "I was a letter. They read me once.",
            View(Place.Street, 1.6f, Mood.Rain, Pic("🗑️", 560, -130, 560), Letter("old/sad", -160, -60, 760))),
        ("mouse", "Now I lie here with a hundred newspapers.",
            View(Place.Street, 1.8f, Mood.Night, Open("paper", 0, 1150, In("📰", -310, 170, 470, 20), In("📰", 320, 180, 470, -16), Letter("old/sad", 0, 230, 560).Floating(), In("📰", -130, 0, 400, -8), In("📰", 170, -10, 400, 12)).At(0, -860), Pic("💤", 620, 320, 230).Floating())),
        ("mouse surprised", "A lorry! Are we going on holiday?",
            View(Place.Street, 1.3f, Mood.Evening, Group("lorry", 300, 0, 0, 0, In("📰", 330, 240, 300, 14), Letter("old/happy", 120, 330, 460).Floating(), Pic("🕶️", 120, 346, 230).Floating(), Pic("🚛", 0, -60, 1000)).Moves(-120, 0, .2f, 4))),
        ("mouse", "They put us into warm water. We're soup!",
            View(Place.Laboratory, 1.3f, Mood.Day,
                Friend("panda", 620, Pose.Hold, 1.5f, -420, "🥄").Wears("builders-helmet", 0),
                Bath(-160, -160, 1350, In("📰", -560, 60, 300, 20), Letter("old/happy", -180, 60, 520).Floating(), Pic("🕶️", -180, 78, 260).Floating(), In("📰", 180, 50, 300, -14)),
                AsOne("DearPip".Select((c, i) => Text($"{c}", 110, i < 4 ? -830 + i * 105 : -370 + i * 105, 270 + i % 2 * 60, 140, color: "#4A5570", weight: 800).Bobs(0, 30, .4f + i * .15f))))),
        ("mouse", "Now they press us. Goodbye, water!",
            View(Place.Laboratory, 1.7f, Mood.Day,
                Stretched("letter with a face/old/squeezed", 0, -310, 1350, 330), Friend("panda", 0, Pose.SitOnTheGround, 1.7f, -200).Wears("builders-helmet", 0).Feels(Feeling.Content).Floating(),
                Pic("💦", -760, -160, 300).Floating(), Pic("💦", 760, -160, 300).Mirrored().Floating())),
        ("mouse happy", "Look! They recycle paper, and I'm young again!",
            View(Place.Garden, 1.4f, Mood.Day,
                Pic("☀️", 620, 330, 300), Cord("#B97B4B", 14, new(-1000, 330), new(0, 290), new(1000, 330)),
                Letter("new/happy", -60, -10, 720).Floating().Turns(6, .2f, .5f).Turns(-6, .8f, .7f).Turns(0, 1.6f, .4f), Box(-220, 290, 34, 110, 8, "#E5A662", "#C98E5C"), Box(60, 290, 34, 110, 8, "#E5A662", "#C98E5C"),
                Pic("✨", -500, 130, 200), Pic("✨", 330, 60, 170), Bin(Blue, 640, 440, "♻️"))),
        ("mouse proud", "Guess what I am! An egg box.",
            View(Place.Kitchen, 1.4f, Mood.Day, Friend("pip", -600, Pose.Clap, 1.6f, -460).Feels(Feeling.Surprised), Table(230, -520, 1300, 330), Pic(EggBox, 230, 20, 860)))));
}
