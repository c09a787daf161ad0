/*
 * Paints a coral garden in clear water, from hazy beds at the back to two large reefs in front,
 * with a chest, bubbles and specks last. Garden makes the random beds for the distance, which are
 * turned into images once and then drawn several times. The front reefs are laid out by hand, and
 * each is formed for a single use.
 */
using SkiaSharp;

namespace Kestova.Drawings;

// Gardens of coral in clear, warm water.
sealed partial class Depths
{
    public void Reef(SKCanvas canvas)
    {
        SKColor sun = SKColor.Parse("#F4FFF6"), haze = SKColor.Parse("#4DB9E2");
        Water(canvas, new("#1D7FC0", "#2C98D4", "#45B4E2", "#74D2EA", "#AEEBF0", "#ECFFF8"), sun, 1120, .36f, .34f);
        // Forming a bed is the costly part, so the three are made here at once and shared by the
        // eight places below.
        SKImage[] beds = [.. Enumerable.Range(1, 3).Select(seed => Formed(Garden(seed), 620, 480))];
        Away(canvas, haze, .72f, 2.2f, () =>
        {
            // The last three places reuse beds 0 to 2, mirrored, so the repetition is harder to
            // see.
            foreach (var (i, (x, size)) in new[] { (110f, 1.1f), (430, .7f), (760, .42f), (1130, .4f), (1480, .72f), (1800, 1.1f) }.Index()) Stand(canvas, beds[i % 3], x, 716, size, turned: i > 2);
        });
        Ground(canvas, new("#5F9FC0", "#A9C6C8", "#EAD9B4", "#FBEBC8", "#FFFFFF"), sun, .55f);
        Beams(canvas, sun, 1120, .24f);
        Away(canvas, haze, .3f, .5f, () =>
        {
            Stand(canvas, beds[1], 250, 800, .62f);
            Stand(canvas, beds[2], 1660, 800, .62f);
        });
        // The two trees have different seeds, 1 and 4; with the same seed they would have the same
        // forks at another size.
        Stand(canvas, new Clay { IsOutside = true }.Rock(new(-70, 0, 0), 340, 200).Rock(new(120, 0, 60), 200, 84)
            .Branches(new(-40, 170, -20), 270, "#FF7383", 1).Fan(new(-130, 170, -50), 260, "#A678EA").Pipes(new(40, 110, 70), 170, "#3CCBBE").Anemone(new(-50, 110, 140), 116, "#FF7FA8", "#FFE38A").Brain(new(130, 40, 120), 100, "#FFCB3F").Branches(new(200, 10, 70), 130, "#FF9A4A", 4).Grass(new(-20, 0, 190), 80, "#4FC27F").Grass(new(262, 0, 110), 84, "#4FC27F"), 120, 900, 700, 620, 1.05f);
        Stand(canvas, new Clay { IsOutside = true }.Rock(new(80, 0, 0), 340, 190).Rock(new(-110, 0, 60), 200, 80)
            .Branches(new(60, 160, -20), 260, "#9A6FE6", 2).Fan(new(130, 150, -40), 250, "#45CDBB").Pipes(new(-60, 70, 70), 160, "#FF9440").Anemone(new(60, 96, 140), 110, "#B07BF0", "#FFF0A0").Brain(new(-130, 30, 120), 96, "#FF7F8E").Branches(new(-200, 10, 70), 120, "#FFC93F", 5).Grass(new(-262, 0, 110), 84, "#4FC27F"), 1800, 900, 700, 620, 1.05f);
        // After the right reef, so that the chest stands before it.
        Stand(canvas, Wrecks.Chest(), 1792, 1010, 460, 340, .74f, 5);
        foreach (var (x, y, size) in new[] { (452f, 470f, 34f), (484, 396, 22), (446, 330, 15), (1452, 300, 30), (1486, 226, 19), (1440, 170, 13) }) Bubble(canvas, x, y, size);
        Specks(canvas, 160, sun);
    }

    /// <summary>A bed of corals that is different each time.</summary>
    static Clay Garden(int seed)
    {
        // A given seed makes the same bed each time. Heights, sizes and colours are drawn in the
        // order in which the chain below is written, so a call put in between changes all that
        // follow.
        var chance = new Random(seed);
        string[] colors = ["#FF7383", "#FFA24A", "#A678EA", "#3CCBBE", "#FFD04A"];
        // A colour may come up more than once in a bed.
        string Next() => colors[chance.Next(colors.Length)];
        return new Clay { IsOutside = true }.Rock(new(-90, 0, 0), 300, 110 + chance.Next(60)).Rock(new(110, 0, 30), 260, 80 + chance.Next(50))
            .Branches(new(-150, 90, 0), 190 + chance.Next(80), Next(), seed).Fan(new(10 + chance.Next(40), 70, -20), 200 + chance.Next(60), Next()).Pipes(new(130, 60, 30), 130 + chance.Next(60), Next()).Brain(new(-60, 50, 100), 100 + chance.Next(30), Next()).Branches(new(220, 20, 40), 110 + chance.Next(60), Next(), seed + 1).Grass(new(-250, 0, 60), 110, "#4FC27F");
    }
}
