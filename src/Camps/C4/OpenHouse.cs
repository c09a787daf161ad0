namespace Kestova.Camps;

/// <summary>A flat or a house without its front wall: one looks into all its rooms.</summary>
static class OpenHouse
{
    static readonly (Color Paper, Color Stripe)[] wallpapers =
        [("#FFE3C4", "#FFD7AC"), ("#CFEBFF", "#BDE2FC"), ("#DDF3CB", "#CDEBB6"), ("#EFE2FF", "#E3D1FC"), ("#FFDCE4", "#FFCBD8"), ("#FFF3C2", "#FFEBA3")];

    /// <summary>
    /// Rooms of equal size around that point, floor above floor, from the upper left one on: <c>Rooms(4, 1, 0, 0, 1920, 1080)</c>. Each has its own wallpaper,
    /// and whatever stands in it comes after it.
    /// </summary>
    /// <param name="ground">So high is the board on which one stands.</param>
    public static Node Rooms(int perFloor, int floors, float x, float y, float width, float height, float ground = 24)
    {
        var (wide, high) = (width / perFloor, height / floors);
        var stripes = Math.Max(3, (int)(wide / 60));
        const string wood = "#B97B4B";
        return Group("rooms", x, y, width, height,
        [
            new Still(),
            .. InRows(perFloor * floors, perFloor, wide, high).SelectMany((at, i) => new[]
            {
                Flat("wall", at.X, at.Y, wide, high, wallpapers[i % 6].Paper, 0),
                Group("stripes", at.X, at.Y, wide, high, SideBySide(stripes, wide / stripes).Select(s => Flat("stripe", s, 0, wide / stripes / 2, high, wallpapers[i % 6].Stripe, 0))),
                Flat("floor", at.X, at.Y + (ground - high) / 2, wide, ground, "#D9A06B", 0),
                Flat("skirting", at.X, at.Y + ground - high / 2, wide, 8, Color.White, 0),
            }),
            .. Enumerable.Range(0, perFloor + 1).Select(i => Flat("wall's edge", i * wide - width / 2, 0, 20, height, wood, 6)),
            .. Enumerable.Range(0, floors + 1).Select(i => Flat("ceiling", 0, i * high - height / 2, width + 20, 18, wood, 6)),
        ]);
    }

    /// <summary>A red roof for them, so wide and high.</summary>
    public static Node Roof(float x, float y, float width, float height) => Group("roof", x, y, width, height,
        Flat("tiles", 0, 0, width, height, "#E8685A", height * .4f),
        Flat("edge", 0, -height * .32f, width, height * .36f, "#C94F44", height * .18f));
}
