/*
 * Builds both rooms as one group the size of the stage, out of flat rectangles placed from its
 * middle. Each room brings its wall, stripes, floor and skirting; the wooden posts and beams come
 * last in the list.
 */
namespace Kestova.Camps;

/// <summary>A flat without its front wall: one looks into both its rooms.</summary>
static class OpenHouse
{
    /// <summary>They fill the stage, and each has its own wallpaper.</summary>
    public static Node TwoRooms()
    {
        // The floor is as high as ground and begins at the lower edge, so its top lies at ground -
        // high / 2, just where the skirting is.
        const float wide = World.Width / 2, high = World.Height, ground = 220;
        const string wood = "#B97B4B";
        return Group("rooms", 0, 0, World.Width, high,
        [
            new Still(),
            .. new (float X, Color Paper, Color Stripe)[] { (-wide / 2, "#FFE3C4", "#FFD7AC"), (wide / 2, "#CFEBFF", "#BDE2FC") }.SelectMany(room => new[]
            {
                Flat("wall", room.X, 0, wide, high, room.Paper, 0),
                AsOne(SideBySide(16, wide / 16).Select(x => Flat("stripe", room.X + x, 0, wide / 32, high, room.Stripe, 0))),
                Flat("floor", room.X, (ground - high) / 2, wide, ground, "#D9A06B", 0),
                Flat("skirting", room.X, ground - high / 2, wide, 8, Color.White, 0),
            }),
            .. new[] { -wide, 0, wide }.Select(x => Flat("wall's edge", x, 0, 20, high, wood, 6)),
            .. new[] { -high / 2, high / 2 }.Select(y => Flat("ceiling", 0, y, World.Width + 20, 18, wood, 6)),
        ]);
    }
}
