/*
 * Draws the pictures for a picture-book lesson about world wonders and builds its three parts: a
 * story, a quiz and a guided trip. Paint runs once at module load and ties drawing routines to
 * text keys, and the scenes later ask for the pictures by those same keys. V1 tells the story of
 * the old stone, V2 hides a holiday photo behind the right answer of each question, and V3 lines
 * up pages for five places. V2 and V3 each fill a part object with data and then put nodes on the
 * stage for it, so the order of the arrays matters. Small helpers such as LongWall, Stone and
 * InTheTower keep repeated scenery the same from page to page.
 */
namespace Kestova.Camps;

/// <summary>Fox finds a wonder in the garden, and it's Grandpa's new step. Panda takes photos of the real ones, and the frog from Grandpa's pond is in all of them.</summary>
public sealed partial class C12_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wonders of the world", "🗿");

    /// <summary>
    /// Nine places, as many as there are names in Hosts. Change the length of both lists together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Museum,
        Place.Desert,
        Place.Desert,
        Place.Library,
        Place.Street,
        Place.Garden,
        Place.Sea,
        Place.Museum,
    ];

    public override string[] Hosts => ["fox", "panda", "owl", "pip", "owl", "mouse", "grandpa", "owl", "grandpa"];

    /// <summary>
    /// The tower is an emoji and the ruins are a plain key, yet both are used alike wherever a
    /// picture is asked for by its text.
    /// </summary>
    const string TheTower = "🗼", Ruins = "ruins";

    /// <summary>
    /// The second argument is a picture key, so most of these depend on a Sprite.Paint call with
    /// the same constant. The list called words further down teaches some of the same words with
    /// funnier pictures from the garden.
    /// </summary>
    public override Word[] Words =>
    [
        new("wonder", GreatWall),
        new("pyramid", Pyramid),
        new("tower", TheTower),
        new("ruins", Ruins),
        new("might", Might),
        new("for sure", Sure),
        new("tourist", Tourist),
    ];

    public override Phrase[] Phrases => ["How old is it?", "It might be five thousand years old.", "Nobody knows for sure."];

    public override Phrase[] Tale => ["Fox finds a strange old stone in the garden.", "It might be a king's chair!", "\"It's my new step,\" says Grandpa."];

    // In another order each time.
    static string Photos(int question) => $"photos of four wonders, {question}";

    /// <summary>
    /// These texts are keys and aren't shown to children. Paint registers a drawing under the text
    /// and the scenes find it by the same text, so two constants with equal text would fight over
    /// one picture.
    /// </summary>
    const string Sure = "sure owl",
        Tourist = "panda on holiday",
        Colosseum = "round ruins", Sister = "tower in Paris", Roof = "roof on holiday", InThePit = "stone head with shoulders",
        Step = "stone step",
        Hole = "hole in the garden", StoneDoor = "closed stone door", Nose = "stone nose", Seat = "stone seat", Block = "yellow block", Might = "fox who isn't sure", Screw = "red screw", OnTheWall = "way on the wall",
        GreatWall = "wall over the mountains", AllAround = "nothing but the place", Pyramid = "pyramid of a thousand stones", Pond = "pond with a frog", Pots = "leaning flowerpots", Shards = "fallen flowerpots", Oranges = "heap of oranges";

    static readonly Color stone = "#B9BFC9", dark = "#8C93A1";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the keys are
    /// registered by the time a scene is built. It must stay static, without parameters and without
    /// a result, or it won't compile as a module initializer.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The list is made inside a lambda, so registering costs little and the pieces are made
        // only when the lambda is called. Later pieces lie over earlier ones, which is why the
        // tick comes after the owl.
        Sprite.Paint(Sure, () => [Pic(Doing("owl", Pose.PointUp), -50, 0, 580), Pic("✅", 190, -170, 210)]);
        Sprite.Paint(Might, () => [Pic(Doing("fox", Pose.Shoulders), 0, -20, 590), Pic("❔", 215, 215, 150)]);
        Sprite.Paint(Tourist, () => [Friend("panda", 0, Pose.Hold, 1, -290, holds: "📷", wears: "👒")]);
        Sprite.Paint(Colosseum, 1024, PaintStadium);
        // The routine draws straight onto a canvas with corners at 0 and 1024, y running down. The
        // size given here and the numbers in PaintPyramid belong together.
        Sprite.Paint(Pyramid, 1024, PaintPyramid);
        // It winds from here over all the mountains.
        Sprite.Paint(GreatWall, () =>
        [
            Cut("M -295 295 L -215 -40 L -130 30 L 20 -290 L 110 -130 L 190 -190 L 295 295 Z", 60, "#A9D79A", "#5E9E52"), Cut("M -295 295 L -170 90 L 0 200 L 170 70 L 295 295 Z", 50, "#97CE86", "#4F8F45"),
            .. Winding([(50, 250, 9), (75, 190, 13), (25, 125, 19), (-90, 70, 27), (40, 5, 38), (165, -75, 52), (20, -165, 72), (-130, -250, 96)]),
        ]);
        // 1536 is tied to the scale and shift at the start of PaintWalk: 960 times .8 is 768, the
        // middle of this canvas. Change one and the other must follow.
        Sprite.Paint(OnTheWall, 1536, PaintWalk);
        // They are pinned to a board.
        foreach (var (question, order) in new Sprite[][] { [Ruins, GreatWall, Pyramid, TheTower], [TheTower, Ruins, GreatWall, Pyramid], [GreatWall, Pyramid, TheTower, Ruins], [Pyramid, TheTower, Ruins, GreatWall] }.Index())
            Sprite.Paint(Photos(question), () => [Box(0, 0, 600, 600, 24, "#D9A56C", "#B97B45"), .. order.Select((wonder, i) =>
                AsOne(Box(0, 0, 268, 268, 16, Color.White), Box(0, 0, 244, 244, 10, "#D6F0FF", "#A9DCF7"), Pic(wonder, 0, 0, 230)).At(i % 2 * 284 - 142, 142 - i / 2 * 284).Turned(i % 3 * 4 - 4))]);
        // What is asked about is the whole page.
        Sprite.Paint(AllAround, () => []);
        // The light strip is the upper side of the step: it covers y 20 to 60, just inside the
        // block's upper edge at 65. The green ovals come last so that they overgrow the stone.
        Sprite.Paint(Step, 512, () => Group("", 0, 0, 600, 300, Box(0, -20, 580, 170, 26, stone, dark), Flat("top", 0, 40, 540, 40, "#D8DCE3", 20),
            Oval(-215, 48, 150, 44, "#8CC66A", "#5F9E49"), Oval(-262, 10, 46, 96, "#7DB95C", "#5F9E49"), Oval(232, 52, 110, 34, "#8CC66A", "#5F9E49")));
        // Takes the same tower, dyed brown, and fills the whole canvas with it, so the two sisters
        // keep one shape when V3 stands them side by side.
        Sprite.Paint(Sister, 1024, canvas => Drawn.Put(canvas, Dyed(TheTower, "#A67C52"), 0, 0, 1024));
        // The roof that the ruins have lost.
        Sprite.Paint(Roof, () => [Cut("M -290 60 L 0 -130 L 290 60 Z", 26, "#F7F5FF", "#BDB8DA"), Cut("M -180 34 L 0 -84 L 180 34 Z", 12, "#CFCAE6", "#A9A3CC"), Box(0, -90, 590, 60, 12, "#F7F5FF", "#C9C4E2"), Pic("🕶️", 0, 0, 190)]);
        // Somebody has begun to dig.
        Sprite.Paint(InThePit, () => [Oval(0, -215, 590, 160, "#7A5033", "#4A2F20"), Box(25, -190, 330, 130, 50, stone, dark), Pic("🗿", 0, 40, 470)]);
        // The frog comes after the earth, or the hole would cover it.
        Sprite.Paint(Hole, () => [Oval(0, -130, 590, 300, "#7A5033", "#4A2F20"), Pic("🐸", 0, -60, 260)]);
        Sprite.Paint(Nose, () => [Cut("M -60 260 Q 40 240 70 100 L 210 -170 Q 230 -260 120 -260 L -170 -260 Q -230 -230 -170 -170 L -90 120 Z", 24, stone, dark), Oval(-90, -215, 90, 50, "#5F6779"), Oval(110, -215, 90, 50, "#5F6779")]);
        Sprite.Paint(Block, () => [Box(0, 0, 540, 420, 30, "#F6C552", "#C98F2B")]);
        Sprite.Paint(Seat, () => [Box(0, -150, 560, 260, 24, "#EBCB9B", "#CFA878"), Box(-190, 60, 170, 300, 24, "#EBCB9B", "#CFA878"), Pic("🫒", 110, 50, 210)]);
        // Wall, frame, door and lock each lie on the one before and are smaller than it, so the
        // order makes the borders visible.
        Sprite.Paint(StoneDoor, () =>
        [
            Flat("wall", 0, 0, 590, 590, "#D9B98A", 30),
            Flat("frame", 0, -50, 340, 480, "#A88456", 20),
            Flat("door", 0, -60, 280, 450, "#C4A172", 10),
            Pic("🔒", 0, -40, 150),
        ]);
        // The water is a smaller oval on top of the grey one, and what's left uncovered becomes
        // the stone rim.
        Sprite.Paint(Pond, () =>
        [
            Oval(0, -110, 590, 340, "#B9BFC9", "#8C93A1"),
            Oval(0, -100, 510, 270, "#6CC0F0", "#3F9FE6"),
            Pic("🐸", 0, -30, 270),
            Pic("✨", 190, 190, 170),
        ]);
        // From the top of the pile to the bottom, so that each lower pot is painted over the foot
        // of the one above and they look stacked. The x values 0, 10, 45, 90 going up make the
        // lean.
        Sprite.Paint(Pots, () => [Pic("🌷", 125, 235, 150), Pot(90, 110, -12), Pot(45, -10, -8), Pot(10, -125, -4), Pot(0, -235, 0)]);
        Sprite.Paint(Shards, () => [Pic("💥", 0, 90, 330), Pot(-190, -190, 100), Pot(190, -200, -75), Pot(10, -160, 160), Pic("🌷", 60, -30, 150)]);
        // Rows of 4, 3 and 2 oranges at heights -210, -85 and 40. There's no fourth row with a
        // single orange, because the sentence in words says that the top one is already gone.
        Sprite.Paint(Oranges, () => [.. Enumerable.Range(0, 3).SelectMany(row => SideBySide(4 - row, 145).Select(x => Pic("🍊", x, -210 + row * 125, 165)))]);
        Sprite.Paint(Screw, () => [Pic(Dyed("🔩", "#E5534B"), 0, 0, 560)]);
    }

    // Rows of small stones, in the sun on the left and in the shade on the right.
    static void PaintPyramid(SKCanvas canvas)
    {
        // 36 rows of 25.6 make 921.6, so the stones reach from 50 down to 971.6. The doorway at
        // the end of the method stands on 972, so it must move if these numbers change.
        const int rows = 36;
        // ridge is the share of the width that lies in the sun. At .62 the corner of the pyramid
        // is right of the middle.
        const float top = 50, high = 25.6f, ridge = .62f;
        // The sand goes first, because the lowest rows have to stand on it.
        Drawn.Fill(canvas, "M 0 985 Q 120 930 512 940 Q 900 930 1024 985 Q 900 1024 512 1020 Q 120 1024 0 985 Z", "#F7DFA2", "#E0BC74");
        // One brush for all the stones, with a new colour for each. Inside this method the name
        // hides the colour field stone.
        using var stone = new SKPaint { IsAntialias = true };
        for (var row = 0; row < rows; row++)
        {
            // Each row is 13.3 wider on both sides than the one above. Row 0 has a half width of
            // 10, and row 35 has 475.5, which still fits between 0 and 1024.
            var (y, half) = (top + row * high, 10 + row * 13.3f);
            // For row 0 this gives left 502, edge 514.4 and right 522: the sunny side is 12.4 wide
            // and the shady one 7.6.
            var (left, edge, right) = (512 - half, 512 - half + half * 2 * ridge, 512 + half);
            foreach (var (from, to, color) in new[] { (left, edge, (Color)"#FFD56A"), (edge, right, (Color)"#D99A3C") })
            {
                // Stones are about 34 wide. Near the top a side is narrower than that and the
                // division gives 0, so without the Max the tip would be missing. In the last row
                // the sunny side is 589.6 wide and gets 17 stones.
                var count = Math.Max(1, (int)((to - from) / 34));
                for (var i = 0; i < count; i++)
                {
                    // A fixed pattern instead of chance, so the pyramid looks the same each time
                    // it's painted. The remainder is 0 to 5, which darkens by 0 to .125. Row 2,
                    // stone 1 gives 19 % 6 = 1, so .025. Neighbours in a row never get the same
                    // shade.
                    var shade = (row * 7 + i * 5) % 6 * .025f;
                    stone.Color = color.Darker(shade);
                    // The side is shared out evenly, so the stones end exactly at the edge. 589.6
                    // over 17 stones is about 34.7 each.
                    var wide = (to - from) / count;
                    // 1.2 is left free on all four sides, so there's a joint of 2.4 between two
                    // stones. Even the narrowest stone, 7.6 at the top right, keeps a width of
                    // 5.2.
                    canvas.DrawRoundRect(from + i * wide + 1.2f, y + 1.2f, wide - 2.4f, high - 2.4f, 4, 4, stone);
                }
            }
        }
        // Last, so that the doorway covers the stones behind it.
        Drawn.Fill(canvas, "M 452 972 V 915 Q 480 880 508 915 V 972 Z", "#5A3A1E", "#2F1C0E");
    }

    // Piece by piece, the far ones first. There's a tower at every bend.
    static IEnumerable<Node> Winding((float X, float Y, float Wide)[] way)
    {
        // Pieces for each stretch between two points of the way. More of them make a smoother wall
        // and also more nodes.
        const int pieces = 9;
        // A stretch needs a point at both ends, so a way with fewer than two points gives nothing.
        // The points must come from far to near, since what is yielded later covers what came
        // before.
        for (var i = 0; i + 1 < way.Length; i++)
            for (var k = 0; k < pieces; k++)
            {
                // Runs from 0 to 8/9 and not to 1: the end of a stretch is the beginning of the
                // next, and would otherwise be built twice. The cast keeps the division from being
                // cut to 0.
                var t = k / (float)pieces;
                // Slow at both ends and quick in the middle: a third of the way gives about .26,
                // half gives .5.
                var soft = t * t * (3 - 2 * t);
                // Only x takes the soft value, while y and the width grow evenly. That difference
                // bends the straight stretches into curves.
                var (x, y, wide) = (way[i].X + (way[i + 1].X - way[i].X) * soft, way[i].Y + (way[i + 1].Y - way[i].Y) * t, way[i].Wide + (way[i + 1].Wide - way[i].Wide) * t);
                // The dark front of the wall hangs below the walkway, and the next box covers its
                // upper part.
                yield return Box(x, y - wide * .55f, wide * 2, wide * 1.1f, 2, "#CDB78F", "#A48A60");
                yield return Box(x, y, wide * 2, wide * .5f, 2, "#F0E5CB", "#E0CFA8");
                // Pieces 0, 2, 4, 6 and 8 get a tooth on both sides, and the gaps between are the
                // pieces without one.
                if (k % 2 == 0) foreach (var side in new[] { -1, 1 }) yield return Box(x + side * wide * .9f, y + wide * .3f, wide * .3f, wide * .5f, 2, "#DCC9A0", "#B39A6E");
                // A tower needs the first piece of a stretch and an odd i. With the eight points
                // of the Great Wall that means points 1, 3 and 5, so it's every second bend, and
                // neither the first point nor the last.
                if (k != 0 || i % 2 == 0) continue;
                // Reaches from .5 wide below the walkway to 1.9 above it. The teeth begin at 1.8,
                // so they overlap the tower and leave no crack.
                yield return Box(x, y + wide * .7f, wide * 2.5f, wide * 2.4f, 4, "#E3D2AC", "#B39A6E");
                yield return Flat("opening", x, y + wide * .7f, wide * .6f, wide, "#6B5238", wide * .3f);
                foreach (var at in new[] { -1f, 0, 1 }) yield return Box(x + at * wide, y + wide * 2.05f, wide * .5f, wide * .5f, 2, "#E3D2AC", "#C4AB7C");
            }
    }

    // One stands on it, and it goes on over all the hills. In front it's a path between two walls.
    static void PaintWalk(SKCanvas canvas)
    {
        // Measures at size 1: half the width of the path, the height of the walls, the height of
        // the teeth counted from the path, and the thickness of the walls. At shrinks them with
        // the distance.
        const float half = 560, wall = 230, tooth = 330, thick = 130;
        // Scaling comes before the shift, so the 960 is shrunk too and becomes 768, the middle of
        // the canvas. The other way round the picture would slip to the right and down. From here
        // on the drawing is 1920 units wide, with y running down.
        canvas.Scale(.8f);
        canvas.Translate(960, 960);
        // Shared by Fill and Tower, which both set the colour before they draw. Whoever draws with
        // it directly has to do the same.
        using var paint = new SKPaint { IsAntialias = true };
        (float X, float Y, float High)[] far = [(960, -330, 8), (700, -280, 12), (330, -220, 18), (500, -110, 26), (130, -20, 44)];
        // From the farthest hill to the nearest, while the height of the wall grows from 8 to 44.
        for (var i = 0; i + 1 < far.Length; i++)
            for (var k = 0; k < 24; k++)
            {
                // A piece ends at exactly the value where the next begins, so the wall has no
                // gaps. The last one ends at 24/24, on the next point.
                var (from, to) = (Between(far[i], far[i + 1], k / 24f), Between(far[i], far[i + 1], (k + 1) / 24f));
                Fill("#CDB58A", new(from.X, from.Y), new(to.X, to.Y), new(to.X, to.Y + to.High), new(from.X, from.Y + from.High));
                // Odd pieces rise by .4 of the wall's height and even ones don't, which gives the
                // teeth on top.
                Fill("#F4E9CF", new(from.X, from.Y - from.High * (k % 2 * .4f)), new(to.X, to.Y - to.High * (k % 2 * .4f)), new(to.X, to.Y + to.High * .2f), new(from.X, from.Y + from.High * .2f));
            }
        // Stands on the third point of the far wall, so the two must be moved together.
        Tower(330, -220, 60);
        // The path ends at about (111, 34), right at the foot of this tower. It's painted before
        // the path, so the path seems to lead up to it.
        Tower(120, 30, 190);
        const int steps = 26;
        // Counts down because step 26 is the farthest. The near steps have to cover the far ones.
        // Step 0 is included, which makes 27 strips.
        for (var i = steps; i >= 0; i--)
        {
            // Each step is .94 as large as the one in front: step 0 goes from 1.3 to about 1.22,
            // and step 26 ends at about .24. The far edge of a step is the near edge of the next,
            // so the strips meet.
            var (near, next) = (1.3f * MathF.Pow(.94f, i), 1.3f * MathF.Pow(.94f, i + 1));
            // At turns a place on the wall into a point: it scales the sideways and upward
            // distance by the size and lifts far things towards the horizon. At(560, 0, 1) is
            // (500, 540). The two colours make the steps visible.
            Fill(i % 2 == 0 ? "#EBDAB4" : "#E2CEA2", At(-half, 0, near), At(half, 0, near), At(half, 0, next), At(-half, 0, next));
            foreach (var side in new[] { -1, 1 })
            {
                // The same drawing serves both walls: the side is -1 or 1 and mirrors the
                // distances, so outer lies farther from the path on the left as well.
                var (inner, outer) = (side * half, side * (half + thick));
                // The left wall is in the shade and the right one in the sun.
                Color face = side < 0 ? "#CDB58A" : "#F0DDB4";
                Fill(face, At(inner, 0, near), At(inner, wall, near), At(inner, wall, next), At(inner, 0, next));
                Fill("#F7EDD6", At(inner, wall, near), At(outer, wall, near), At(outer, wall, next), At(inner, wall, next));
                // Steps 0, 3, 6 and so on up to 24 carry a tooth, nine on each wall. The others
                // end here with a plain top.
                if (i % 3 != 0) continue;
                Fill(face, At(inner, wall, near), At(inner, tooth, near), At(inner, tooth, next), At(inner, wall, next));
                Fill("#FBF3E0", At(inner, tooth, near), At(outer, tooth, near), At(outer, tooth, next), At(inner, tooth, next));
                // The end of the tooth that faces us comes after its side and its top. It uses the
                // near edge only, so it stands upright across the wall.
                Fill("#DCC698", At(inner, wall, near), At(inner, tooth, near), At(outer, tooth, near), At(outer, wall, near));
            }
        }

        // Bends x softly and lets y and the height change evenly, like Winding does. At 0 it gives
        // one and at 1 it gives other.
        static (float X, float Y, float High) Between((float X, float Y, float High) one, (float X, float Y, float High) other, float t) =>
            (one.X + (other.X - one.X) * t * t * (3 - 2 * t), one.Y + (other.Y - one.Y) * t, one.High + (other.High - one.High) * t);

        // So far to the side, so high above the path, and as large as things are there.
        static SKPoint At(float x, float up, float size) => new(-60 + 300 * (1 - size) * (1 - size) + x * size, 540 - 670 * (1 - size) - up * size);

        // The corners must go around the shape in order, or the sides would cross. Colours can be
        // given as text because Color converts from it.
        void Fill(Color color, params SKPoint[] corners)
        {
            // The builder and the path hold native memory and are made anew for each shape, so
            // both are released before the call returns.
            using var lines = new SKPathBuilder();
            lines.AddPoly(corners);
            using var path = lines.Detach();
            paint.Color = color;
            canvas.DrawPath(path, paint);
        }

        // x is the middle and foot the lower edge. As y runs down here, higher parts have smaller
        // values, and the teeth end 1.18 wide above the foot.
        void Tower(float x, float foot, float wide)
        {
            Fill("#E3D2AC", new(x - wide / 2, foot), new(x + wide / 2, foot), new(x + wide / 2, foot - wide), new(x - wide / 2, foot - wide));
            Fill("#C4AB7C", new(x + wide * .3f, foot), new(x + wide / 2, foot), new(x + wide / 2, foot - wide), new(x + wide * .3f, foot - wide));
            foreach (var at in new[] { -.44f, -.15f, .15f, .44f }) Fill("#F0E5CB", new(x + wide * (at - .09f), foot - wide), new(x + wide * (at + .09f), foot - wide),
                new(x + wide * (at + .09f), foot - wide * 1.18f), new(x + wide * (at - .09f), foot - wide * 1.18f));
            // The doorway is round and isn't drawn by Fill, so the colour has to be set here, or
            // it would still be that of the teeth.
            paint.Color = (Color)"#6B5238";
            // Starts .55 wide above the foot and is .6 high, so it ends a little below the tower.
            canvas.DrawRoundRect(x - wide * .13f, foot - wide * .55f, wide * .26f, wide * .6f, wide * .13f, wide * .13f, paint);
        }
    }

    /// <summary>
    /// The hills lie behind and the walk on top. PaintWalk draws in 1920 units, so at this size one
    /// of its units is one on the page.
    /// </summary>
    static Node LongWall() => AsOne(Oval(620, -60, 1300, 760, "#A9D79A", "#6FAE63"), Oval(-620, -180, 1500, 700, "#9FD18F", "#66A55A"), Oval(380, -520, 1900, 800, "#8AC677", "#4F8F45"), Pic(OnTheWall, 0, 0, 1920));

    // So slim and high that clouds pass below its top.
    static Node Enormous(float x) => AsOne(Stretched(TheTower, x, 50, 470, 960), Near("cloud", x - 150, 190, 330), Near("cloud", x + 150, 130, 290));

    /// <summary>
    /// In the path y runs down, while for the pieces it runs up. So the wide edge at -50 is the
    /// upper one, and it meets the rim at 55.
    /// </summary>
    static Node Pot(float x, float y, float turn, float size = 1) => Group("pot", x, y, 0, 0,
        Cut("M -85 -50 L 85 -50 L 62 80 L -62 80 Z", 10, "#E08A4F", "#B9602F"),
        Flat("rim", 0, 55, 200, 50, "#F2A76C", 14)).Turned(turn).Sized(size);

    /// <summary>
    /// Each entry goes with a picture, a sentence about it and a question whose answer is the word.
    /// Keep the three in agreement when one changes.
    /// </summary>
    static readonly Word[] words =
    [
        new("wonder", Pond, "<by=mei>Grandpa's pond is the eighth wonder of our street.", "What do the neighbours pay one yuan for?"),
        new("tower", Pots, "Jun has built a tower of flowerpots. It might fall.", "What's leaning over the tomatoes?"),
        new("ruins", Shards, "It fell. These are the youngest ruins in the world.", "What's left after the big \"crash\"?"),
        new("pyramid", Oranges, "Bear has piled up oranges. The top one is already gone.", "What did Bear build for his lunch?"),
        Taught("tourist", "This tourist has come from the next garden.", "Who's taking photos of the frog?"),
    ];

    /// <summary>
    /// The same stone in each scene of the story, and only its place and size change. With no
    /// arguments it lies on the grass in the middle.
    /// </summary>
    static Node Stone(float x = 0, float y = -340, float size = 560) => Pic(Step, x, y, size);

    /// <summary>
    /// Each entry is what is said and the page that goes with it, in the order of the tale. The
    /// clues depend on that order: "POHS NEDRAG" turned by 180 degrees reads as an upside-down
    /// "GARDEN SHOP", which the owl's next page shows the right way up. The hole the bear digs at
    /// night is Grandpa's pond on the last page.
    /// </summary>
    public Node V1() => Story(
        ([("fox happy", "Come quickly! I've found something ancient!")],
            View(Place.Garden, Mood.Day, 1.2f, Stone(200, -310, 760), Friend("fox", -330, Pose.Dig, 1.3f, -400).FacingRight(), Near("tulips", 760, -420, 620), Near("cherry bough", -700, 400, 700))),
        ([("pip", "How old is it?")],
            View(Place.Garden, Mood.Day, 2, Stone(260, -230, 1000), Friend("pip", -470, Pose.Kneel, 1.6f, -400).FacingRight(), Friend("🐌", 330, Pose.Stand, .8f, -150).Floating())),
        ([("owl", "It might be five thousand years old. Nobody knows for sure.")],
            View(Place.Garden, Mood.Day, 1.5f, Stone(330, -270, 900), Friend("owl", -240, Pose.Hold, 1.4f, -400, "🔍").FacingRight(), Friend("pip", -690, Pose.Listen, 1, -400))),
        ([("fox proud", "It might be a king's chair!")],
            View(Place.Garden, Mood.Evening, 1.3f, Stone(0, -300, 760), Friend("fox", 0, Pose.Sit, 1.15f, -245, wears: "👑"), Friend("owl", -600, Pose.Bow, 1.1f, -400), Friend("pip", 600, Pose.Bow, 1.1f, -400))),
        ([("rabbit surprised", "It might be the top of a pyramid. Maybe the rest is under us!")],
            Page(Place.Garden, Flat("earth", 0, -280, 1960, 620, "#8A5A3C", 0), Pic(Pyramid, 240, -370, 820), Stone(240, 72, 430), Friend("rabbit", -360, Pose.Point, .8f, 24).FacingRight())),
        ([("bear effort", "Let's look!")],
            View(Place.Garden, Mood.Night, 1.4f, Oval(0, -375, 1000, 150, "#7A5033", "#5A3A26"), Friend("bear", 0, Pose.Dig, 1.5f).InAHole(170),
                Pic("🟤", 260, -200, 100).Moves(620, 330, .4f, .7f), Pic("🟤", -260, -200, 80).Moves(-600, 300, .7f, .7f),
                Friend("rabbit", -660, Pose.Hold, 1.05f, -400, "🏮").FacingRight(), Friend("mouse", 680, Pose.Hold, 1.2f, -400, "🏮"))),
        ([("zarir happy", "One yuan to see the wonder!")],
            View(Place.Garden, Mood.Day, 1.1f, Friend("zarir", -660, Pose.Hold, 1.2f, -390, "🎟️").FacingRight(), Stone(-130, -300, 620), Friend("mum", 370, Pose.TakeAPhoto, 1.05f, -400), Friend("🐱", 740, Pose.TakeAPhoto, 1.05f, -400))),
        ([("panda happy", "I'm a tourist. Smile, please, stone!")],
            View(Place.Garden, Mood.Day, 1.6f, Stone(-320, -250, 900), Friend("panda", 430, Pose.TakeAPhoto, 1.35f, -400, wears: "👒"), Frog(-320, -15, 340).Comes(1.2f))),
        ([("mouse surprised", "There's something written on it! It might be a secret language …")],
            View(Place.Garden, Mood.Evening, 2, Stone(260, -160, 1150), Text("POHS NEDRAG", 90, 260, -200, 900, weight: 800).Turned(180), Friend("mouse", -560, Pose.UseATelescope, 1.7f, -400).FacingRight())),
        ([("owl surprised", "\"Garden shop. Twelve yuan.\"")],
            View(Place.Garden, Mood.Day, 2, Stone(260, -160, 1150), Text("GARDEN SHOP  ¥12", 90, 260, -200, 1000, weight: 800), Friend("owl", -600, Pose.Hold, 1.35f, -400, "🔍").FacingRight(), Friend("fox", 260, Pose.Shoulders, .75f, -40).Feels(Feeling.Shy).Meant())),
        ([("grandpa happy", "There it is, my new step for the kitchen door!")],
            View(Place.Garden, Mood.Day, 1.3f, Friend("grandpa", -330, Pose.Push, 1.25f, -400).AtIt(), Pic("wooden-cart", 230, -200, 660), Stone(230, -40, 480), Near("cottage", 830, -30, 900))),
        ([("grandpa laughs", "And you've dug a pond for me? You're wonders, all of you!")],
            View(Place.Garden, Mood.Evening, 1.2f, Oval(180, -350, 1000, 200, "#6CC0F0", "#3F9FE6"), Friend("bear", 180, Pose.Cheer, 1.35f).InAHole(200), Frog(180, 190, 210),
                Friend("grandpa", -560, Pose.Laugh, 1.25f, -390).FacingRight(), Friend("fox", 780, Pose.Clap, 1, -390))));

    /// <summary>
    /// A page without a speaker or words. V3 takes the empty line as the sign that the page goes on
    /// by itself.
    /// </summary>
    static (string Who, string Line, Node Page) Seen(Node page) => ("", "", page);

    // Red beams, and the sky between them.
    static Node InTheTower(params IEnumerable<IPiece?> with) => Page(Place.Hills, [Flat("sky", 0, 0, 1960, 1100, "#BFE4FA", 0), .. SideBySide(5, 460).SelectMany(x => new[] { Box(x, 0, 46, 1300, 0, "#E5534B").Turned(24), Box(x, 0, 46, 1300, 0, "#E5534B").Turned(-24) }),
        Box(0, -470, 1980, 180, 0, "#C9413A"), .. with]);

    // The photo fills the stage, and the frog comes at the last moment.
    static Node Photographed(Place place, Mood hour, Node frog, params IEnumerable<IPiece?> with) =>
        Framed(View(place, hour, 1.2f, [.. with, frog.Comes(.9f)]), 0, 0, 1880, 1040).Comes(.1f);

    /// <summary>
    /// Each entry of signs holds one question, what its sign says and how its photo looks. Answer
    /// and Others have to be spelled like the names in wonders.
    /// </summary>
    public Node V2()
    {
        (string Title, string Text, string Line, string More, string Answer, Place Place, Mood Hour, float Zoom, string[] Others, Node Frog)[] signs =
        [
            ("THE LONGEST ONE", "20,000 kilometres", "What have people built across mountains and deserts?", "You can walk on it.", "Great Wall",
                Place.Mountains, Mood.Day, 1.2f, ["tower", "stone heads"], OnTheParapet()),
            ("BIG FACES", "on an island", "Who has stood there for centuries without blinking?", "They have long noses.", "stone heads",
                Place.Island, Mood.Day, 1.5f, ["pyramids", "stadium"], Frog(130, 290, 260)),
            ("THE TRIANGLES", "built for kings", "What did Rabbit see under Grandpa's garden?", "A camel is waiting outside.", "pyramids",
                Place.Desert, Mood.Evening, 1.3f, ["Great Wall", "tower"], Frog(130, 380, 240)),
            ("RED AND WHITE", "333 metres high", "Where can you have breakfast above the clouds?", "The frog is already up there.", "tower",
                Place.Street, Mood.Night, 1.7f, ["stadium", "pyramids"], Frog(130, 120, 230)),
            ("FIFTY THOUSAND SEATS", "2,000 years old", "In which ruins did crowds shout and clap?", "It's round, and it's in Rome.", "stadium",
                Place.Hills, Mood.Day, 1.4f, ["stone heads", "Great Wall"], Frog(230, -230, 300)),
        ];
        (string Name, Sprite Picture)[] wonders = [("pyramids", Pyramid), ("Great Wall", GreatWall), ("stone heads", "🗿"), ("stadium", Colosseum), ("tower", TheTower)];
        // First throws if no wonder has the name, so a misspelled answer stops the quiz while it's
        // being built instead of showing an empty place.
        Sprite Look(string name) => wonders.First(w => w.Name == name).Picture;
        // Models of them, as high as the hall.
        Node Model(string name, float x) => name == "tower" ? Stretched(TheTower, x, -10, 400, 740) : Pic(Look(name), x, name == "stadium" ? -80 : -50, name == "stadium" ? 590 : 670).Floating();
        // Titles and texts are taken from signs in order, and the questions below are too. So
        // number i means the same wonder in all three.
        var part = new C12_L13_V2 { title = [.. signs.Select(s => s.Title)], content = [.. signs.Select(s => s.Text)] };
        // Names get their places before they are sorted, so sorting changes only what covers what:
        // false comes before true, and the right answer is drawn last. Only that spot is given a
        // photo. The camel is null except at the pyramids, and the list of pieces allows that.
        var quiz = By(part, () => AskOnPages(Place.Museum, "panda", [.. signs.Select((s, i) => new QuestionPage(s.Line, s.Answer,
            View(Place.Museum, Mood.Day, s.Zoom,
            [
                // The photo lies over the others.
                .. Among(s.Answer, i, s.Others).Zip(SideBySide(3, 620)).OrderBy(w => w.First == s.Answer).Select(w => (Name: w.First, X: w.Second)).Select(w => w.Name == s.Answer
                    ? Spot(w.Name, w.X, -80, 590, 600, Model(w.Name, w.X), Photographed(s.Place, s.Hour, s.Frog, w.Name switch
                    {
                        "tower" => Enormous(130),
                        "Great Wall" => LongWall(),
                        "stadium" => OnTheSand(Mood.Day),
                        _ => Pic(Look(w.Name), 130, 0, 980),
                    }, Tourists(w.Name switch { "Great Wall" => -300, "stadium" => -130, _ => -680 }, 1.1f), w.Name == "pyramids" ? Friend("🐪", 740, Pose.Stand, .95f, -400) : null))
                    : Spot(w.Name, w.X, -80, 590, 600, Model(w.Name, w.X))),
            ]), s.More))]));
        // Both texts start empty. The title takes x from -640 to 100 and the text from 100 to 640,
        // so they meet without overlapping and stay on paper that ends at 652. part knows the
        // pieces by their names, so keep those.
        part.Node.Add(Named("border", Panel("", 95, 440, 1340, 130, "#7A4A2E",
            Flat("paper", 0, 0, 1304, 94, "#FFF6E0", 20),
            Named("title", Text("", 56, -270, 0, 740, color: "#A3421F", weight: 800)),
            Named("txt", Text("", 50, 370, 0, 540)))));
        part.Node.Add(Later("fadeOut", View(Place.Garden, Mood.Day, 1.4f, Friend("panda", -360, Pose.Shrug, 1.35f, -400, wears: "👒"), Pic("📸", 330, -140, 520), Frog(330, 170, 330))));
        // Where the photo comes, the sign goes.
        foreach (var spot in part.cardTransList) spot["right"].Add(new ComesAlive { Waits = part.Node["border"], Stays = false });
        return quiz;
    }

    /// <summary>
    /// The pages go place by place: the pyramids, the wall, the stone heads, the stadium and the
    /// tower. A block opens with a silent page, and the places below are in the same order. The
    /// very first page is special, since it's the one on the stage at the start.
    /// </summary>
    public Node V3()
    {
        (string Who, string Line, Node Page)[] pages =
        [
            Seen(Page(
                new Backdrop(Place.Desert, Mood.Evening),
                Pic("☀️", 0, -60, 420).Moves(0, 260, 0, 1.5f),
                Pic(Pyramid, -480, -110, 620),
                Pic(Pyramid, 380, -90, 760))),
            ("owl",
                "These pyramids are four and a half thousand years old.",
                Page(Place.Desert, Pic(Pyramid, 130, 40, 940).Floating(), Friend("owl", -560, Pose.RideAHorse, .8f, holds: "🐪"))),
            ("owl",
                "The biggest one has more than two million stones.",
                Page(Place.Desert, Pic(Pyramid, -60, 230, 1500).Floating(), Friend("owl", -640, Pose.PointUp, .36f, -400), Friend("mouse", -430, Pose.Head, .33f, -400), Friend("🐪", 640, Pose.Stand, .36f, -400))),
            ("fox effort", "I can't move a single one!",
                Page(Place.Desert, Pic(Pyramid, 640, 160, 700), Pic(Block, 290, -150, 560), Friend("fox", -200, Pose.Push, 1.35f).AtIt())),
            ("pip surprised", "How did they do it?", Page(Place.Desert, Pic(Pyramid, 330, 130, 1240).Floating(), Friend("pip", -620, Pose.Head, .8f, -400))),
            ("owl friendly", "Nobody knows for sure.",
                Page(Place.Desert, Friend("owl", -640, Pose.Shoulders, 1), Pic(Pyramid, 200, 10, 880).Floating(), Pic("🐸", 200, 450, 120))),
            Seen(Page(Place.Desert,
                Stretched(Pyramid, -960, -20, 3400, 1060),
                Friend("fox", -640, Pose.SitOnTheGround, 1, 150).Moves(120, -250, 0, 1.5f),
                Friend("pip", -860, Pose.SitOnTheGround, 1, 260).Moves(-160, -120, 0, 1.5f))),

            Seen(Page(Place.Mountains,
                Pic("🚂", -900, -200, 330).Moves(500, -200, 0, 1.5f),
                Pic("🚃", -1180, -200, 300).Moves(220, -200, 0, 1.5f),
                Pic(GreatWall, 120, 170, 700))),
            ("mei happy",
                "This wall climbs every mountain!",
                Page(Place.Mountains, LongWall(), Friend("mei", -200, Pose.Run, 1.2f, -400).FacingRight())),
            ("jun tired", "And so do we.",
                Page(Place.Mountains, LongWall(), Friend("mei", 160, Pose.SitOnTheGround, .85f, -300).Feels(Feeling.Tired), Friend("jun", -240, Pose.SitOnTheGround, 1.3f, -400).Feels(Feeling.Tired), Pic("💦", -40, 130, 160))),
            ("🐌", "I began at the other end …", Page(Place.Mountains, LongWall(), Pic("🐌", 60, -190, 460).Moves(0, -200, .3f, 2))),
            ("mei", "See you in a thousand years!",
                Page(Place.Mountains, LongWall(), Pic("🐌", 75, -90, 130), Friend("mei", -240, Pose.Wave, 1.35f, -400), OnTheParapet())),
            Seen(Page(Place.Mountains, Mood.Night, LongWall(), Pic("🌙", -620, 380, 200), Pic("✨", 0, 400, 160))),

            Seen(Page(Place.Sea, Pic("⛵", -600, -60, 520).Moves(240, -60, 0, 1.5f), Pic("🗿", 720, -20, 330))),
            ("panda surprised",
                "There are almost a thousand of them on this island.",
                Page(Place.Island, Pic("🗿", 60, 60, 760), Pic("🗿", 480, -40, 560), Pic("🗿", 780, -90, 400), Friend("panda", -460, Pose.Head, 1.2f))),
            ("bear bored", "They never smile.", Page(Place.Island, Pic("🗿", 380, 0, 820), Friend("bear", -320, Pose.Stand, 1.25f).Feels(Feeling.Bored))),
            ("mouse laughs", "Hee, hee!",
                Page(Place.Island, Pic("🗿", 240, 20, 960), Friend("mouse", -180, Pose.PointUp, 1.1f, -160).FacingRight().AtIt(), Pic("🪶", 20, 20, 150))),
            ("panda worried", "I'm sure that it moved.",
                Page(Place.Island, Pic("🗿", -340, 10, 840).Turns(8, .4f, .4f), Friend("panda", 420, Pose.TakeAPhoto, 1.15f), Pic("🐸", -340, 370, 180).Comes(.5f))),
            Seen(Page(Place.Island, Pic("🗿", -480, -40, 620), Pic("🗿", 60, 0, 760), Pic("🌺", 270, 170, 200).Comes(.4f), Pic("🗿", 600, -40, 620))),

            Seen(View(Place.Hills, Mood.Evening, 1.3f, Pic(Colosseum, 0, -20, 1150).Floating(), Near("tulips", -760, -400, 700), Near("bough", 760, 400, 700))),
            ("owl", "Eighty doors led into this stadium.", Page(Place.Hills, Pic(Colosseum, 260, 20, 1250).Floating(), Friend("owl", -640, Pose.Point, 1.1f, -390).FacingRight())),
            ("rabbit happy", "So nobody had to queue!", AtTheDoors("mouse", "rabbit", "bear", "pip")),
            ("fox sings", "La la la! / … la la la!",
                OnTheSand(Mood.Day, Friend("fox", 0, Pose.Sing, 1.15f, -400), Pic("🎵", 330, -60, 170).Moves(520, 30, .3f, 1), Pic("🎶", -360, -70, 190).Comes(1.4f))),
            ("fox proud", "They love me here!",
                OnTheSand(Mood.Day, Friend("fox", -60, Pose.Bow, 1.15f, -400), Pic("🌹", -480, -300, 190), Pic("🌹", 640, -320, 170), Frog(360, -260, 260))),
            Seen(OnTheSand(Mood.Night, Frog(0, -160, 460).Bobs(0, 40, .2f), Pic("🎵", 330, -60, 170).Moves(480, 30, .3f, 1))),

            Seen(Page(Place.Street,
                Stretched(TheTower, 260, 0, 560, 760),
                Pic("✈️", -760, 180, 300).Moves(-300, 260, 0, 1.5f))),
            ("🧒🏻",
                "This tower is a little taller than its big sister in Paris.",
                View(Place.Hills, Mood.Evening, 1.1f, [Stretched(Sister, -80, -60, 720, 650), Stretched(TheTower, 440, -25, 720, 720), .. SideBySide(12, 80).Select(x => Flat("line", x + 180, 330, 50, 9, "#FFFFFF", 4)),
                    Frog(-80, 290, 130), Friend("🧒🏻", -600, Pose.PointUp, 1, -400).FacingRight()])),
            ("🐌", "You go ahead.", InTheTower(Pic("stairs", 200, -40, 880), Pic("🐌", -300, -230, 330), Pic("🐸", 480, 330, 190).Moves(590, 300, .3f, 1))),
            // Roofs and streets, far below a round window.
            ("pip surprised", "The cars look like ants!", InTheTower(
            [
                Oval(280, 20, 900, 900, Color.White), Group("far below", 280, 20, 820, 820, new Mask { Radius = 410 }, Flat("street", 0, 0, 820, 820, "#9AA5BD", 0),
                    AsOne(InRows(9, 3, 290, 290, 0, 0).Select((at, i) => AsOne(Box(at.X, at.Y, 220, 220, 16, i % 2 == 0 ? "#F2A38C" : "#F6C98A"), Box(at.X + 30, at.Y - 20, 60, 60, 8, "#FFF6E0")))),
                    AsOne(new[] { (-145, -230), (-145, 120), (145, 10), (145, 300), (-20, 145), (-230, -145), (60, -145) }.Select((at, i) => Pic(i % 3 == 0 ? "🐜" : i % 3 == 1 ? "🚗" : "🚕", at.Item1, at.Item2, 56)))),
                Friend("pip", -480, Pose.Point, 1.35f).FacingRight(),
            ])),
            ("panda happy", "Smile, tourists!",
                InTheTower(
                    Friend("panda", -640, Pose.TakeAPhoto, 1.15f).FacingRight(),
                    Friend("pip", -130, Pose.Cheer, 1.1f),
                    Friend("fox", 200, Pose.Wave, 1.1f),
                    Friend("mei", 520, Pose.Cheer, 1.1f),
                    Friend("jun", 800, Pose.Wave, 1.05f), Pic("🐸", -130, 290, 230).Comes(1.3f))),
            ("owl",
                "Which wonder might be next? Perhaps you'll build it.",
                Page(
                    new Backdrop(Place.Beach, Mood.Evening),
                    Friend("owl", -460, Pose.Point, 1.35f).FacingRight(),
                    Pic("🏰", 340, -80, 620),
                    Pic("🪣", 740, -260, 200),
                    Pic("⭐", 340, 330, 130))),
        ];
        // In the order of the blocks of pages. Each has the flag first and the wonder second, like
        // the two pictures on the board.
        Group[] places =
        [
            new() { m_sprite = ["🇪🇬", Pyramid], m_txt = "The pyramids" },
            new() { m_sprite = ["🇨🇳", GreatWall], m_txt = "The Great Wall" },
            new() { m_sprite = ["🇨🇱", "🗿"], m_txt = "The stone heads" },
            new() { m_sprite = ["🇮🇹", Colosseum], m_txt = "The Roman stadium" },
            new() { m_sprite = ["🇯🇵", TheTower], m_txt = "The tower" },
        ];
        // s_obj holds the flag, the wonder and the name, and begins with the pictures of the first
        // place. A page with an empty line gets no text and is marked isAutoLoad, while the others
        // keep their lines and the voice that speaks them.
        var part = new C12_L13_V3
        {
            s_group = places,
            s_obj = [Pic("🇪🇬", -310, 0, 96), Pic(Pyramid, 310, 0, 104), Text("", 56, 0, 0, 500, weight: 800)],
            data = [.. pages.Select(p => new Data
            {
                obj = p.Page,
                txt = Lines(p.Line),
                sound = Spoken(Lines(p.Line), p.Who),
                isAutoLoad = p.Line == "",
            })],
        };
        // "La la la! / … la la la!" becomes two lines. For an empty text the option gives an empty
        // array, where a plain split would give one empty line to a silent page.
        static string[] Lines(string text) => text.Split(" / ", StringSplitOptions.RemoveEmptyEntries);

        // The pages and the board's pieces are the same objects that part already holds, so what
        // it does to them is seen on the stage. Only the first page is put there directly, and the
        // rest go through Later. The board comes last and lies over the pages.
        return Scene(part, [.. pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)), Panel("board", 400, 460, 780, 118, "#FFF6E0", part.s_obj)]);
    }
}
