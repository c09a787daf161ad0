/*
 * Paints a sunken ship on the sea floor, with hazy rocks behind it and reefs and a treasure chest
 * in front. The ship is painted in a layer of its own, so that its lower part can be cut away
 * along the line of the sand without harming the ground already painted.
 */
using SkiaSharp;

namespace Kestova.Drawings;

// An old ship rests on the ground, and its treasure beside it.
sealed partial class Depths
{
    public void Wreck(SKCanvas canvas)
    {
        SKColor sun = SKColor.Parse("#E9FFF0"), haze = SKColor.Parse("#5DB4C4");
        Water(canvas, new("#14607F", "#227F9C", "#3FA3B4", "#74C6C8", "#B6E6D8", "#F0FFEC"), sun, 560, .4f, .5f);
        Away(canvas, haze, .74f, 2.4f, () =>
        {
            foreach (var (x, size) in new[] { (90f, 1f), (330, .62f), (1000, .4f), (1790, .9f) }) Stand(canvas, new Clay { IsInRoom = false }.Rock(new(0, 0, 0), 420, 260).Rock(new(170, 0, 40), 260, 130), x, 690, 700, 400, size);
        });
        Ground(canvas, new("#4E7F8C", "#8FAEA6", "#D8CFA8", "#F5E6BE", "#FFFBE6"), sun, .45f);
        // The shadow goes on the sand before the ship, which then covers its middle.
        using (var shade = Ink(SKColor.Parse("#2E6A7C").WithAlpha(130), 20)) Oval(canvas, 1440, 806, 900, 90, shade, 7);
        Away(canvas, haze, .13f, .4f, () =>
        {
            Stand(canvas, Wrecks.Ship(), 1400, 812, 1200, 860, .92f, 9);
            // It has sunk into the sand.
            using var buried = Ink(SKColors.Black, 4);
            // DstOut removes from the layer whatever the shape covers, so only the alpha of the
            // black counts. The ink's blur softens the cut.
            buried.BlendMode = SKBlendMode.DstOut;
            // The upper edge is the wavy line of the sand, falling from 690 on the left to 862 on
            // the right. The shape ends at y = 1000, so a ship that reached lower would show again
            // beneath it.
            using var way = Way($"M900 1000 V690 C1020 760 1120 735 1230 768 S1420 772 1540 806 S1740 806 1930 862 V1000 Z");
            canvas.DrawPath(way, buried);
        });
        Beams(canvas, sun, 560, .26f);
        Stand(canvas, new Clay { IsOutside = true }.Rock(new(0, 0, 0), 300, 170).Rock(new(150, 0, 60), 190, 80)
            .Branches(new(-70, 130, 0), 260, "#FF8B6B", 2).Pipes(new(50, 70, -10), 160, "#FFC34D").Anemone(new(150, 62, 100), 96, "#E86FB0", "#FFE9A8").Grass(new(-130, 0, 130), 120, "#56BFA0").Brain(new(30, 20, 130), 96, "#7FD3C4"), 90, 900, 620, 560, 1.1f);
        Stand(canvas, Wrecks.Chest(), 352, 958, 460, 340, 1.05f, -4);
        Stand(canvas, new Clay { IsOutside = true }.Rock(new(60, 0, 0), 260, 120).Fan(new(60, 90, 0), 220, "#B07BE8").Branches(new(-50, 20, 60), 150, "#FF7FA0", 5).Grass(new(-110, 0, 90), 100, "#56BFA0").Pipes(new(130, 30, 110), 110, "#FF9A5A"), 1800, 960, 520, 440, 1.1f);
        Specks(canvas, 200, sun);
    }
}
