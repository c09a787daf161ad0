/*
 * Registers the drawings for an autumn garden and a chest when the module loads, and offers small
 * helpers that put them into scenes. Plain shapes are painted on a canvas, while the sleepers and
 * the photos are composed from nodes, the sleepers with the heap of leaves registered before them.
 * The chest is painted in two layers, body and drawer front, and Drawers lays the contents between
 * the two so that they seem to stick out of the drawer.
 */
namespace Kestova.Camps;

// An autumn garden full of leaves, and a chest whose drawer things can be put into.
public sealed partial class C4_L13
{
    /// <summary>
    /// Shared by the painting below and by the helpers, Heap for the leaves and Drawers for the
    /// chest and its front, so both sides keep the same name.
    /// </summary>
    const string LeafHeap = "heap of autumn leaves", Chest = "chest with an open drawer", DrawerFront = "front of that drawer", Honey = "honey that was spilt";

    [ModuleInitializer]
    internal static void PaintTheLeaves()
    {
        Sprite.Paint(LeafHeap, 1024, canvas =>
        {
            // The fixed seed gives the same heap on each run. One more or one fewer call to Next
            // shifts all the leaves drawn after it.
            var random = new Random(13);
            // Leaves stands in the list twice, so it is picked about two times in five.
            Sprite[] leaves = [Leaves, "🍁", Dyed("🍁", "#FFC93C"), Leaves, Dyed("🍁", "#F2762E")];
            // Lies under the leaves, so that gaps between them show autumn colours instead of
            // nothing.
            Drawn.Fill(canvas, "M 60 800 Q 160 500 420 400 Q 560 330 700 430 Q 920 560 970 800 Z", "#E8813A", "#A8442C");
            for (var row = 0; row < 9; row++)
            {
                // The lower rows lie nearer, and reach further to both sides.
                var (y, half) = (340 + row * 58, 110 + row * 46);
                // From 3 in the top row to 11 in the lowest. It must stay above 1, because count -
                // 1 is a divisor below.
                var count = 3 + row;
                for (var i = 0; i < count; i++)
                {
                    // Spreads the row evenly from -half to +half around 512, then shifts each leaf
                    // by -24 to 23. The top row gives 402, 512 and 622 before the shift.
                    var x = 512 + half * (2f * i / (count - 1) - 1) + random.Next(-24, 24);
                    canvas.Save();
                    canvas.RotateDegrees(random.Next(360), x, y);
                    Drawn.PutAround(canvas, leaves[random.Next(leaves.Length)], x, y + random.Next(-14, 14), 190);
                    canvas.Restore();
                }
            }
        });
        Sprite.Paint(Honey, 512, canvas => Drawn.Fill(canvas,
            "M 30 250 Q 20 190 110 190 Q 190 150 280 180 Q 400 150 470 200 Q 520 250 440 290 Q 420 330 410 400 Q 380 430 352 396 Q 350 320 300 310 Q 200 330 130 310 Q 40 300 30 250 Z", "#FFD25A", "#EE9A1E"));
        Sprite.Paint("fish in a bowl", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 120 110 H 392 Q 500 200 480 330 Q 450 480 320 490 H 192 Q 62 480 32 330 Q 12 200 120 110 Z", "#E8F7FFB0", "#BFE6FBB0");
            // T mirrors the control point before it, so the water dips on the left and rises on
            // the right. The fish comes later and so lies in front of the water.
            Drawn.Fill(canvas, "M 52 200 Q 150 230 256 200 T 462 200 Q 492 270 474 330 Q 446 474 320 484 H 192 Q 66 474 38 330 Q 20 270 52 200 Z", "#8FD8FF", "#4FAEE8");
            Drawn.PutAround(canvas, "🐠", 256, 320, 280);
            Drawn.Line(canvas, "M 112 110 H 400", "#FFFFFF", 26);
            Drawn.Line(canvas, "M 84 250 Q 70 330 110 400", "#FFFFFFC0", 20);
        });
        // The heap comes after the sleeper and so covers the lower part of the body.
        foreach (var who in new[] { "panda", "fox", "bear", "rabbit" })
            Sprite.Paint($"{who} in the leaves", 512, () => Group("", 0, 0, 512, 512, Friend(who, 0, Pose.SitOnTheGround, .75f, -130).Feels(Feeling.Asleep), Heap(0, -90, 500)));
        foreach (var place in new[] { Place.Garden, Place.Street, Place.Kitchen, Place.Bathroom })
            Sprite.Paint($"photo of the {place}", 512, () => Group("", 0, 0, 512, 512, Box(0, 0, 504, 386, 30, Color.White), Pic($"place {place}", 0, 0, 470)));
        Sprite.Paint("shut chest", 512, canvas =>
        {
            PaintChest(canvas, 0);
            PaintFront(canvas, 0);
        });
        // The body and the front need the same 92, since Drawers lays both pictures at one place
        // and size. A thing at X .1 in a chest of 600 sits 60 to the right of the middle.
        Sprite.Paint(Chest, 512, canvas => PaintChest(canvas, 92));
        Sprite.Paint(DrawerFront, 512, canvas => PaintFront(canvas, 92));
    }

    static Node Heap(float x, float y, float size) => Pic(LeafHeap, x, y, size).Floating();

    /// <summary>A leaf that comes down slowly, again and again.</summary>
    static Node Falls(Sprite leaf, float x, float y, float size, float at = 0) => Pic(leaf, x, y, size)
        .Moves(x - 130, y - 260, at, 1.8f).Turns(-50, at, 1.8f).Moves(x + 60, y - 520, at + 1.8f, 1.8f).Turns(40, at + 1.8f, 1.8f);

    /// <summary>With whatever sticks out of its drawer, counted from the drawer's middle in shares of the chest's size.</summary>
    static Node Drawers(float x, float y, float size, params IEnumerable<(Sprite Thing, float X, float Y, float Size)> inside) => AsOne(
        Pic(Chest, x, y, size),
        AsOne(inside.Select(i => Pic(i.Thing, x + i.X * size, y + i.Y * size, i.Size * size))),
        Pic(DrawerFront, x, y, size));

    /// <summary>From the room one looks out into the autumn.</summary>
    static Node Doorway(float x, float y, float width, float height, Mood hour, params IEnumerable<IPiece?> outside) => AsOne(
        Box(x, y, width + 70, height + 60, 22, "#FFF6E6", "#E9CFA8"),
        Group("doorway", x, y, width, height, new Mask { Radius = 10 }, Landscape(new(Place.Garden, hour), .8f, -200, 60), AsOne(outside)));
}
