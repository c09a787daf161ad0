/*
 * Paints a letter with a face and two egg boxes in code, then tells in seven pages how the letter
 * is recycled. PaintTheLetter registers the sprites by name when the module loads, and V3 asks for
 * them by those names, for the letter with a variant such as "old/sad" after a slash. The letter's
 * looks carry the story: it is old and happy, sad or squeezed by turns, comes out new, and is an
 * egg box at the end.
 */
namespace Kestova.Camps;

// An old letter thinks that it goes on holiday: by lorry, into a warm bath and under a massage.
public sealed partial class C11_L04
{
    const string EggBox = "egg box with a face", ShutEggBox = "shut egg box with a face";

    /// <summary>
    /// The runtime calls this once, before other code of the module touches its methods or static
    /// fields, so the names are known by the time V3 builds its pages. It must stay static, without
    /// parameters or a result, or the attribute no longer compiles.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheLetter()
    {
        // "letter with a face/old/sad": what it is made of, and how it feels.
        Sprite.Paint("letter with a face", 512, (canvas, how) =>
        {
            // Both parts of the variant are read without a check, so a name needs both. Anything
            // but "old" is painted as new, and a mood that is neither "sad" nor "squeezed" gets
            // the smile. As y grows downwards, the sad curve is pulled up to 300 from ends at 348,
            // the smile down to 372 from ends at 310.
            var (isOld, mouth) = (how[0] == "old", how[1] switch { "sad" => "M 210 348 Q 256 300 302 348", "squeezed" => "M 200 320 L 228 340 L 256 320 L 284 340 L 312 320", _ => "M 200 310 Q 256 372 312 310" });
            // Arms and legs are mirrored about 256, the middle of the canvas, and come before the
            // sheet so that it covers where they begin.
            foreach (var side in new[] { -1, 1 })
            {
                // For side 1 the leg goes down at x 316 and its foot points outwards to 342; for
                // side -1 they are 196 and 170.
                Drawn.Line(canvas, $"M {256 + side * 60} 410 V 488 h {side * 26}", "#4A3A4A", 15);
                // The hand ends at y 372, hanging, when the letter is sad, and at 226, raised, in
                // the other moods.
                Drawn.Line(canvas, $"M {256 + side * 180} 300 Q {256 + side * 232} 300 {256 + side * 236} {(how[1] == "sad" ? 372 : 226)}", "#4A3A4A", 15);
            }
            Drawn.Fill(canvas, "M 72 46 Q 72 30 90 30 H 350 L 440 120 V 408 Q 440 426 422 426 H 90 Q 72 426 72 408 Z", isOld ? "#F7E7C3" : "#FFFFFF", isOld ? "#D9BD8A" : "#DCE8F6");
            // The folded corner fills the cut that the sheet leaves between (350, 30) and (440,
            // 120). Both paths name these two points, so they have to move together.
            Drawn.Fill(canvas, "M 350 30 L 440 120 H 366 Q 350 120 350 104 Z", isOld ? "#FFF6DF" : "#FFFFFF", isOld ? "#CDAE78" : "#B9CCE4");
            if (isOld)
            {
                Drawn.PutAround(canvas, "❤️", 132, 92, 70);
                // The first two lines of writing start at 186 to clear the heart, which reaches to
                // about 167, and stop at 320, short of the fold. The third runs below both and may
                // be longer, from 106 to 400.
                foreach (var (y, to) in new[] { (76, 320), (110, 320), (146, 400) }) Drawn.Line(canvas, $"M {(y < 140 ? 186 : 106)} {y} H {to}", "#A58A5E80", 9);
            }
            using var paint = new SKPaint { IsAntialias = true };
            foreach (var x in new[] { 186, 326 })
            {
                paint.Color = (Color)"#FF7D94A0";
                canvas.DrawOval(x + (x < 256 ? -46 : 46), 302, 28, 18, paint);
                // Squeezed eyes are two angles pointing at each other. The cheek is already
                // painted by then, and the continue skips the open eye.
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
            Drawn.Fill(canvas, "M 46 440 L 90 110 Q 94 90 114 90 H 654 Q 674 90 678 110 L 722 440 Z", "#F4F8FF", "#C3D0E4");
            // Eggs stand 156 apart, and the third place has a larger chick. They must come before
            // Smiles, whose wavy upper edge hides their lower ends.
            foreach (var (i, x) in new[] { 150f, 306, 462, 618 }.Index()) Drawn.PutAround(canvas, i == 2 ? "🐣" : "🥚", x, i == 2 ? 270 : 300, i == 2 ? 250 : 200);
            Smiles(canvas);
        });
        Sprite.Paint(ShutEggBox, 768, canvas =>
        {
            Drawn.Fill(canvas, "M 50 380 L 110 236 Q 118 216 140 216 H 628 Q 650 216 658 236 L 718 380 Z", "#F4F8FF", "#C3D0E4");
            Smiles(canvas);
        });

        // Open and shut box share this front and face, so nothing but the upper part changes when
        // one takes the other's place.
        static void Smiles(SKCanvas canvas)
        {
            Drawn.Fill(canvas, "M 40 350 Q 150 420 228 350 Q 306 420 384 350 Q 462 420 540 350 Q 640 420 728 350 L 690 600 Q 686 626 660 626 H 108 Q 82 626 78 600 Z", "#FFFFFF", "#D3DFF0");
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
        }
    }

    static Node Letter(string how, float x, float y, float size) => Pic($"letter with a face/{how}", x, y, size);

    /// <summary>
    /// On the second page the newspapers are scattered by remainders, not by chance, so the heap
    /// looks the same each time. For i = 10, 3970 % 1600 is 770, which gives x = -30; row 10 / 7 =
    /// 1 gives y = 330 - 170 - 6 = 154, and 530 % 60 - 30 gives 20 for the last argument. The
    /// letter comes after these 26 and before seven more, so it is stuck between them.
    /// </summary>
    public Node V3()
    {
        // A pot as wide as a bath: what is in it swims between its far and its near side.
        static Node Pot(params IEnumerable<IPiece?> soup) => AsOne(
        [
            Oval(0, 0, 1380, 330, "#C9D3E4", "#8E9BB5"), Oval(0, -8, 1290, 280, "#F6E3B8", "#E8C98A"), .. soup,
            Cut("M -690 0 Q -660 150 0 168 Q 660 150 690 0 L 620 470 H -620 Z", 30, "#E2574F", "#B5323A").At(0, 0),
        ]);
        // A roller is 980 wide around x -330, so its ends tuck under the two posts, which are
        // listed later. The lower roller comes after the letter and hides its upper edge.
        static Node Roller(float y) => AsOne(Box(-330, y, 980, 200, 100, "#DCE4F2", "#8C99B4"), Box(-330, y + 52, 860, 24, 12, "#FFFFFFB0"));
        // The pages follow the way of the paper, from bin to lorry, bath, press and line. On the
        // last one both boxes have the same place, size and time 1.3, so that the swap looks like
        // opening; change them together.
        return On(Place.Street, new C11_L04_V3().Tells(
            ("mouse", "I was a letter. Pip read me once.",
                View(Place.LivingRoom, Mood.Evening, 1.8f, Pic("🗑️", 640, -180, 540), Friend("pip", -140, Pose.Hold, 2.1f, -600, "letter with a face/old/happy").Feels(Feeling.Laughs))),
            ("mouse sad", "Now I'm under a hundred newspapers.",
                View(Place.Street, Mood.Night, 1.9f, [Box(0, 0, 1980, 1120, 0, "#5AA7F2", "#24559C"), .. Enumerable.Range(0, 26).Select(i => In("📰", -800 + i * 397 % 1600, 330 - i / 7 * 170 - MathF.Abs(-800 + i * 397 % 1600) * .2f, 430, i * 53 % 60 - 30)),
                    Letter("old/sad", 0, -110, 560), .. new[] { (-330, -230, 20), (330, -240, -16), (-120, 190, -10), (200, 170, 14), (-20, -380, 4), (-620, -360, -12), (620, -360, 16) }.Select(p => In("📰", p.Item1, p.Item2, 440, p.Item3))])),
            ("mouse surprised", "A lorry! Are we going on holiday?",
                View(Place.Street, Mood.Evening, 1.4f, AsOne([
                    Box(40, -270, 1560, 70, 30, "#4A5062", "#2B3040"), Box(280, 30, 1040, 560, 50, "#F4F7FF", "#C9D3E4"), Box(280, 50, 900, 430, 40, "#4A3A4A", "#2E2238"),
                    In("📰", 20, -10, 340, 12), In("📰", 540, -10, 340, -12), Letter("old/happy", 280, 40, 480), Pic("🕶️", 280, 56, 250), Box(280, -180, 940, 70, 24, "#C9D3E4", "#8E9BB5"),
                    Cut("M -230 0 V -210 L -150 -440 H 200 V 0 Z", 40, "#5CC77A", "#2F9A4A").At(-470, -240), Box(-480, 60, 260, 210, 40, "#CFEBFF", "#9CCFF0"), Pic("🐼", -480, 45, 190), Oval(-690, -150, 70, 70, "#FFE27A"),
                    .. new[] { -470, 80, 560 }.SelectMany(x => new[] { Oval(x, -320, 230, 230, "#3A3F52"), Oval(x, -320, 100, 100, "#C9D3E4") }),
                    Pic("🧳", 60, 410, 230), Pic("🏖️", 470, 420, 250)]).Sized(.84f).At(20, 10).Moves(-60, 10, .2f, 4))),
            ("mouse", "They're putting us into warm water. We're soup!",
                View(Place.Laboratory, Mood.Day, 1.6f, Friend("panda", 60, Pose.Point, 1.2f, -270).FacingRight().Wears("builders-helmet", 0),
                    Pot(Letter("old/squeezed", -410, 90, 470).Floating().Turned(-10), Oval(-410, -90, 420, 130, "#F0D6A0", "#EACB8E"), In("📰", -90, 10, 230, 20), In(TornLetter, 520, 40, 250, -14), Pic("🥄", 370, 110, 440).Floating().Turned(-10).Wobbles(16, .2f, .4f).Wobbles(16, 1.5f, .4f)).At(0, -70),
                    AsOne("soup".Select((c, i) => Text($"{c}", 150, -210 + i * 140, -300 + i % 2 * 24, 150, color: "#FFF3D6", weight: 800))), Pic("smoke", -700, 250, 300))),
            ("mouse", "Now they're pressing us. Goodbye, water!",
                View(Place.Laboratory, Mood.Day, 1.9f, Roller(340), Stretched("letter with a face/old/squeezed", -330, -100, 760, 560), Roller(150),
                    Box(-330, 470, 1180, 80, 30, "#F0A04B", "#C97A2B"), Box(-850, 50, 90, 900, 30, "#F0A04B", "#C97A2B"), Box(190, 50, 90, 900, 30, "#F0A04B", "#C97A2B"),
                    Pic("💦", -700, -250, 200).Bobs(0, -60, .2f, .4f), Pic("⚙️", 250, -50, 340).Turns(-200, .1f, 3), Friend("panda", 690, Pose.Push, 1.35f, -420).AtIt().Wears("builders-helmet", 0))),
            ("mouse happy", "Look! They recycle paper, and I'm young again!",
                View(Place.Garden, Mood.Day, 1.6f,
                    Pic("☀️", 190, 430, 210), Cord("#B97B4B", 14, new(-1000, 350), new(0, 310), new(1000, 350)),
                    Letter("new/happy", -250, 10, 700).Floating().Turns(5, .2f, .5f).Turns(-5, .8f, .7f).Turns(0, 1.6f, .4f), Box(-430, 310, 36, 120, 8, "#E5A662", "#C98E5C"), Box(-90, 310, 36, 120, 8, "#E5A662", "#C98E5C"),
                    // That was the letter before.
                    Box(470, 40, 430, 500, 24, "#FFFFFF", "#E6EEF7").Turned(6), Letter("old/sad", 470, 70, 350).Turned(6), Text("before", 70, 485, -150, 360, 90, "#8A5A3C", weight: 800).Turned(6), Box(470, 300, 36, 110, 8, "#E5A662", "#C98E5C"))),
            ("mouse proud", "Guess what I am now! An egg box.",
                View(Place.Kitchen, Mood.Day, 1.6f, Friend("pip", -560, Pose.Cheer, 1.6f, -480).Feels(Feeling.Surprised), TableEdge(-290), Pic(ShutEggBox, 260, -60, 980).Leaves(1.3f), Pic(EggBox, 260, -60, 980).Comes(1.3f)))));
    }
}
