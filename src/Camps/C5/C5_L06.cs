/*
 * Teaches the four seasons, and warm and cool, around one tree that changes with the year. Paint
 * runs once when the module loads and registers the tree's faces, its bare forms and the season
 * views under names. Words, Tree and V4 ask for pictures by those names, so a name changed on one
 * side must change on the other. V4 builds its scenes through InSnow and ends with a melted
 * snowman, put together by Melted and Smiling. On the 512-wide canvases y grows downwards, but in
 * the scenes it grows upwards.
 */
namespace Kestova.Camps;

/// <summary>Fox's tree sneezes, in every season. What falls down falls on Fox.</summary>
public sealed partial class C5_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Four seasons", "🍁");

    public override Place[] Places => [Place.Meadow, Place.Meadow, Place.Park, Place.Snow, Place.Meadow, Place.Garden, Place.LivingRoom, Place.Hills];

    public override string[] Hosts => ["fox", "mei", "owl", "bear", "rabbit"];

    /// <summary>
    /// The second value of each word names its picture: Season registers the four trees as "tree in
    /// …", and the views for warm and cool are registered under the same constants that stand here.
    /// The last value is a question that the word itself answers.
    /// </summary>
    public override Word[] Words =>
    [
        new("spring", "tree in spring", "In spring the tree has pink flowers.", "Bees are visiting the pink flowers. Which season is it?"),
        new("summer", "tree in summer", "In summer Fox sits under green leaves.", "It's hot, but Fox has a green roof. Which season is it?"),
        new("autumn", "tree in autumn", "It's cool in autumn, and the leaves fall.", "The leaves are falling, one, two, ten! Which season is it?"),
        new("winter", "tree in winter", "In winter the tree has only a scarf.", "No leaves, no bees, only snow! Which season is it?"),
        new("warm", Warm, "The sun is on Fox's nose. It's warm.", "Sun and sand! Fox doesn't need a scarf. Is it warm or cool?"),
        new("cool", Cool, "The wind is playing with Fox's scarf. It's cool.", "Brr! The wind wants Fox's scarf. Is it warm or cool?"),
    ];

    public override Phrase[] Phrases => ["It's cool in autumn.", ("Let's go swimming!", "🏊")];

    public override Phrase[] Tale => ["Fox's tree sneezes in spring, in summer and in autumn.", "In winter Fox gives it his scarf.", "Now the tree is warm, and Fox sneezes!"];

    /// <summary>
    /// These are registry names, used both to paint a picture and to fetch it. They must stay
    /// const, because Tree takes Glad as the default of a parameter, and a default has to be a
    /// compile-time constant.
    /// </summary>
    const string Warm = "fox takes off his scarf", Cool = "wind pulls at a scarf", Glad = "glad tree's face", Sneezes = "sneezing tree's face",
        Asleep = "sleeping tree's face", Cold = "cold tree's face", Old = "old bare tree", OldInSnow = "old tree in snow";

    /// <summary>
    /// The runtime calls a module initializer by itself, before other code of the module is used,
    /// so the names are registered before a lesson asks for them. It has to stay static, without
    /// parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Face(Glad, "M 150 200 v .1 M 362 200 v .1", "M 200 310 Q 256 360 312 310", 76);
        // The eyes are squeezed to > < with thin strokes of 22, and the mouth is a single point
        // blown up to 120 by its stroke width.
        Face(Sneezes, "M 110 160 L 190 200 L 110 240 M 402 160 L 322 200 L 402 240", "M 256 340 v .1", 22, 120);
        Face(Asleep, "M 110 200 Q 150 240 190 200 M 322 200 Q 362 240 402 200", "M 256 330 v .1", 20, 46);
        Face(Cold, "M 150 200 v .1 M 362 200 v .1", "M 180 330 L 215 305 L 250 330 L 285 305 L 320 330", 76);
        Sprite.Paint(Old, 512, canvas => Bare(canvas, false));
        Sprite.Paint(OldInSnow, 512, canvas => Bare(canvas, true));
        Season("spring", "#8ED4FA", "#FFE6F1", Views.Grass, Pic("🐝", -220, 190, 110));
        Season("summer", "#4FB2F5", "#FFF3B8", "#63BE4C", Pic("☀️", -225, 205, 150));
        Season("autumn", "#FFC58A", "#FFF0D0", "#E0A255", Pic("🍁", -230, -120, 110), Pic("🍂", 230, -160, 110));
        Season("winter", "#A9C4E6", "#EAF4FF", "#FFFFFF", Pic("❄️", -230, 190, 90), Pic("❄️", 235, 120, 80));
        // These views repeat the sky and horizon colours of the season trees above by hand, so
        // change both together. Only summer has another ground here, sand in place of grass.
        Views.Paint("day in spring", "#8ED4FA", "#FFE6F1", () => [Views.Ground(Views.Grass), Pic("🌷", -165, -90, 270), Pic("🌷", 165, -90, 270), Pic("🐣", 0, -150, 220), Pic("🦋", 20, 140, 170)]);
        Views.Paint("day in summer", "#4FB2F5", "#FFF3B8", () => [Views.Ground("#FFDD96"), Pic("☀️", -20, 100, 330), Pic("🕶️", -20, 110, 230), Pic("🦀", -130, -170, 220), Pic("🍦", 160, -140, 260)]);
        Views.Paint("day in autumn", "#FFC58A", "#FFF0D0", () => [Views.Ground("#E0A255"), Pic("🍂", -150, 130, 180), Pic("🍁", 140, 100, 220), Pic("brown-mushroom", -100, -120, 300), Pic("🌰", 150, -160, 190)]);
        Views.Paint("day in winter", "#A9C4E6", "#EAF4FF", () => [Views.Ground("#FFFFFF"), Pic("❄️", -200, 180, 110), Pic("❄️", 205, 120, 90), Pic("⛄", 0, -50, 440)]);
        // Fox holds the scarf here and doesn't wear it, which is what sets this picture apart from
        // the cool one.
        Views.Paint(Warm, "#4FB2F5", "#FFF0C4", () =>
        [
            Views.Ground(Views.Grass),
            Pic("☀️", -150, 160, 270),
            Friend("fox", 90, Pose.Hold, .8f, -270, "🧣").Feels(Feeling.Happy),
        ]);
        // The flying end is listed before Fox, so he is drawn over the place where it begins, and
        // the scarf he wears joins the two.
        Views.Paint(Cool, "#9FC3DC", "#E4F0F6", () =>
        [
            Views.Ground("#9CC47A"),
            Pic("🌬️", -190, 110, 220),
            Flying(90, -50, .5f),
            Friend("fox", 60, Pose.Stand, .82f, -270).Feels(Feeling.Worried).Wears(Clothes.Scarf),
        ]);

        // The extra pieces are made once, when Paint runs, but the lambda builds a new list each
        // time it is called. Copying them gives each view nodes of its own. The tree needs no
        // copy, as it is made inside the lambda.
        static void Season(string name, Color sky, Color horizon, Color ground, params IReadOnlyList<Node> with) =>
            Views.Paint($"tree in {name}", sky, horizon, () => [Views.Ground(ground), Tree(name, 0, 15, 570), .. with.Select(piece => piece.Copy())]);

        static void Bare(SKCanvas canvas, bool snowy)
        {
            // Each bough starts inside the trunk's outline, so the trunk can hide its blunt end.
            // The middle one starts at y 130, while the trunk's top edge at x 256 is at y 116.
            string[] boughs = ["M 176 190 Q 120 120 46 122", "M 200 150 Q 160 90 132 30", "M 256 130 Q 246 70 262 14", "M 312 150 Q 350 90 384 34", "M 336 190 Q 392 120 468 128"],
                twigs = ["M 104 134 Q 70 90 66 48", "M 84 126 Q 44 150 18 190", "M 158 88 Q 120 70 96 76", "M 252 74 Q 220 50 208 18",
                    "M 254 70 Q 290 52 306 20", "M 354 88 Q 400 66 424 74", "M 408 136 Q 440 90 446 50", "M 430 130 Q 470 150 494 190"];
            // The order hides the joints: twigs first, then the thicker boughs over their starts,
            // then the trunk over the starts of the boughs.
            foreach (var twig in twigs) Drawn.Line(canvas, twig, "#9A6A42", 15);
            foreach (var bough in boughs) Drawn.Line(canvas, bough, "#9A6A42", 32);
            Drawn.Fill(canvas, "M 168 500 Q 212 470 212 350 Q 210 296 172 250 Q 138 196 176 140 Q 256 92 336 140 Q 374 196 340 250 Q 302 296 300 350 Q 300 470 344 500 Q 256 484 168 500 Z", "#C9966A", "#8F6038");
            Drawn.Line(canvas, "M 236 330 Q 240 400 230 460 M 274 350 Q 270 410 282 466", "#7D5230", 7);
            if (!snowy) return;
            // The snow follows the same paths after the wood is drawn, moved up by 9. With a width
            // of 11 it covers 3.5 to 14.5 above the middle of a line: inside the upper half of a
            // bough (16), but standing out over a twig (7.5).
            foreach (var bough in boughs.Concat(twigs))
            {
                // Save and Restore undo the shift each time; without them the shifts would add up,
                // and the snow would climb away from the tree.
                canvas.Save();
                canvas.Translate(0, -9);
                Drawn.Line(canvas, bough, Color.White, 11);
                canvas.Restore();
            }
            // The cap comes after the snow lines because those of the three upper boughs run on
            // over the trunk, and it covers their ends.
            Drawn.Fill(canvas, "M 168 148 Q 176 96 256 92 Q 336 96 344 148 Q 326 164 306 142 Q 284 160 258 138 Q 230 160 208 142 Q 186 164 168 148 Z", "#FFFFFF", "#E3EEFA");
            Drawn.Fill(canvas, "M 120 504 Q 150 474 212 484 Q 256 470 300 484 Q 362 474 392 504 Z", "#FFFFFF", "#E3EEFA");
        }

        // The eyes and the mouth are paths, and eye and lips are their stroke widths. A path like
        // "M 150 200 v .1" has almost no length, so its width alone makes the dot: 76 gives a big
        // round eye.
        static void Face(string name, string eyes, string mouth, float eye, float lips = 20) => Sprite.Paint(name, 512, canvas =>
        {
            Drawn.Line(canvas, "M 76 290 v .1 M 436 290 v .1", "#FF8FA0B0", 78);
            Drawn.Line(canvas, eyes, "#3A2015", eye);
            // Only big eyes get a glint, 14 to the right of their middles and 16 above. The
            // sneezing and sleeping faces have strokes of 22 and 20 and go without.
            if (eye > 40) Drawn.Line(canvas, "M 164 184 v .1 M 376 184 v .1", Color.White, 24);
            Drawn.Line(canvas, mouth, "#3A2015", lips);
            // A thick mouth is drawn again in red at 60 percent, which leaves a dark rim: 120
            // becomes 72, with 24 left on each side. A smile of 20 stays a plain line.
            if (lips > 40) Drawn.Line(canvas, mouth, "#D9485A", lips * .6f);
        });
    }

    /// <summary>The wind pulls at it. It begins at a neck.</summary>
    static Node Flying(float x, float y, float size = 1) => Stroke("M -90 10 Q 0 60 90 10 Q 220 -80 340 -10 T 560 -30", 66, "#F2574B", "#C22A43").At(x, y).Sized(size);

    /// <summary>The tree as it looks in each season, with its face. Without leaves one sees how thick its trunk is up there.</summary>
    internal static Node Tree(string season, float x, float y, float size, string face = Glad, params IEnumerable<Node> with) => AsOne(
    [
        Pic(season switch { "summer" => "🌳", "winter" => OldInSnow, "bare" => Old, _ => $"{season} tree" }, x, y, size),
        Pic(face, x, y + size * .17f, size * .33f),
        .. with,
    ]);

    /// <summary>It is tied round the trunk of a tree that is so large.</summary>
    static Node Scarf(float x, float y, float size) => AsOne(
        Stroke("M 0 0 Q 10 110 -10 220", size * .075f, "#D63A4A", "#A92238").At(x + size * .05f, y - size * .2f),
        Box(x, y - size * .2f, size * .19f, size * .085f, size * .04f, "#F2574B", "#C22A43"));

    /// <summary>What flies out of the crown, over somebody who stands at x.</summary>
    static Node Falls(string what, int count, float from, float to, float size = 130, float wide = 460) => AsOne(Enumerable.Range(0, count).Select(i =>
    {
        // They become a heap, which is highest in its middle and closed below.
        float side = i * .618f % 1, high = (1 - Math.Abs(2 * side - 1)) * (i % 3 * .4f);
        // Leaf 1 lands with side .618 and high about .31, so at y -306, and 54 right of the middle
        // when wide is 460. Every third leaf has high 0 and closes the heap at -370. The steps of
        // 5 and 3 shuffle where and when the leaves start; each gets its own column only if count
        // isn't a multiple of 5, and its own height and turn only if it isn't a multiple of 3.
        // Anything but the blossom falls as a dyed leaf.
        return Pic(what == "🌸" ? what : Leaf(i), from + i * 5 % count * 40 - count * 20, 260 - i * 3 % count * 24, size).Turned(i * 67 % 360)
            .Moves(to + (side - .5f) * wide, -370 + high * 210, .05f + i * 3 % count * .05f, .8f);
    }));

    /// <summary>
    /// The colours repeat every three, so leaf 4 looks like leaf 1. Falls uses the same remainder
    /// for height, so the orange leaves form the bottom row of its heap.
    /// </summary>
    internal static Sprite Leaf(int i) => Dyed("🍁", (i % 3) switch { 0 => "#F28A1E", 1 => "#F7C52E", _ => "#E2452F" });

    /// <summary>
    /// The opening picture shows how the story ends: the snowman's face swims in the meadow, and
    /// the last scene explains it. Between them each line has its own picture, all in snow.
    /// </summary>
    public Node V4() => TalkInPictures(InSnow(new(Place.Meadow), 1.3f, 0,
            Water, Smiling(460, -270, 1250).Bobs(0, 14, .3f), Friend("bear", -380, Pose.Swim, 1.4f, -330)),
        ("bear", "Let's go swimming, Panda!", InSnow(Snowy, 1.5f, 100, Friend("bear", -60, Pose.Hold, 1.6f, -440, "🛟").Feels(Feeling.Laughs).Wears(Clothes.Bathing), Tree("winter", 620, -10, 800, Sneezes))),
        ("panda", "Now? It's winter, Bear!", InSnow(Snowy, 1.6f, -200, Friend("panda", 60, Pose.PointUp, 1.6f, -500).Feels(Feeling.Surprised).Wears(Clothes.Scarf),
            Pic("❄️", -520, 230, 260).Wobbles(20, .3f), Pic("❄️", 600, 330, 210).Wobbles(20, .6f))),
        ("bear", "Winter? I was asleep. What do we do now?", InSnow(Snowy, 1.8f, 100, Friend("bear", 0, Pose.Shoulders, 1.7f, -600).Feels(Feeling.Worried).Wears(Clothes.Bathing).Trembles(), Pic("💤", 560, 330, 260).Leaves(1))),
        ("panda", "Now let's make a snowman.", InSnow(Snowy, 1.3f, 0, Friend("panda", -430, Pose.Push, 1.3f, -430).AtIt().FacingRight(), Oval(180, -180, 520, 520, "#FFFFFF", "#CFE0F4").Turns(30, .2f, 2))),
        ("bear", "He wants to swim, too. When can he?", InSnow(Snowy, 1.4f, -100, Friend("bear", -560, Pose.Ask, 1.35f, -430).FacingRight().Wears(Clothes.Scarf), Pic("⛄", 300, -40, 800), Pic("🛟", 290, -200, 430))),
        ("panda", "In spring he can swim all day!", InSnow(new(Place.Meadow), 1.5f, 200, Tree("spring", -610, 170, 700), Melted(0, -200, 1700), Pic("🛟", -500, -190, 300).Bobs(0, 20, .3f), Pic("☀️", 620, 370, 300).Wobbles(10, .3f))));

    /// <summary>What the sun leaves of a snowman: a pool that smiles.</summary>
    static Node Melted(float x, float y, float width) => AsOne(
    [
        Oval(x, y, width, width * .27f, "#B5E8FC", "#7CC9F2"), Oval(x, y - width * .006f, width * .97f, width * .245f, "#7FD0F6", "#3F9FE0"),
        .. new[] { (-.33f, .02f), (-.25f, -.05f), (.3f, .03f), (.24f, -.06f), (.37f, -.02f) }.Select(at =>
            Stroke("M -60 0 Q -30 -22 0 0 T 60 0", 9, "#FFFFFFB0").At(x + at.Item1 * width, y + at.Item2 * width).Sized(width / 1500)),
        Smiling(x, y, width),
    ]);

    /// <summary>His hat, his eyes, his nose and his mouth still swim where they were.</summary>
    static Node Smiling(float x, float y, float width)
    {
        // Places and sizes are fractions of the pool's width, so the face grows with it. A coal is
        // only three quarters as high as it is wide, as if seen lying flat.
        Node Coal(float across, float up, float size) => Oval(x + width * across, y + width * up, width * size, width * size * .75f, "#55555F", "#1E1E28");
        // The mouth is seven coals, i from -3 to 3. The square lifts the ends: the middle one lies
        // at -.092 of the width, the outer ones at .054 - .092 = -.038, and that makes the smile.
        return AsOne([Pic(Dyed("🎩", "#5B8FC4"), x, y + width * .145f, width * .2f), Coal(-.1f, .025f, .055f), Coal(.1f, .025f, .055f),
            Pic("🥕", x + width * .012f, y - width * .012f, width * .085f).Turned(50), .. Enumerable.Range(-3, 7).Select(i => Coal(i * .036f, i * i * .006f - .092f, .027f))]);
    }

    static readonly Backdrop Snowy = new(Place.Snow, Mood.Snow);

    /// <summary>
    /// It takes any backdrop, so V4 uses it for the meadow scenes too. It only fixes the 50 that
    /// all of them share.
    /// </summary>
    static Node InSnow(Backdrop where, float zoom, float x, params IEnumerable<IPiece?> with) => View(where.Place, where.Mood, zoom, x, 50, with);
}
