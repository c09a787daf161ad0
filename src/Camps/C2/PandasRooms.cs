/*
 * Builds the rooms of a house as node trees and registers a furnished picture of each when the
 * assembly loads. Empty chooses the landscape and cuts it to a rounded frame; Furnished lays the
 * furniture over an Empty room, under a mask with the same corners. Scenes can therefore use
 * either the live nodes at their own size or the finished picture by name.
 */
namespace Kestova.Camps;

/// <summary>
/// The rooms of Panda's new house, each with a wall and a floor of its own. As pictures they are called "Panda's bedroom", "Panda's garden" …
/// </summary>
static class PandasRooms
{
    static readonly string[] names = ["bedroom", "bathroom", "kitchen", "living room", "garden", "home"];

    /// <summary>
    /// Accepts any name, but Paint draws just the six listed above.
    /// </summary>
    public static Sprite Picture(string name) => $"Panda's {name}";

    [ModuleInitializer]
    internal static void Paint()
    {
        // Furniture is measured for a room 504 high, so here its scale is exactly 1.
        foreach (var name in names) Sprite.Paint(Picture(name).Name, 768, () => Group("", 0, 0, 512, 512, Furnished(name, 504, 504)));
    }

    /// <summary>Before anything has been carried in.</summary>
    public static Node Empty(string name, float width, float height, Mood mood = Mood.Day)
    {
        // A name that isn't listed falls through to the garden.
        var place = name switch
        {
            "bedroom" => Place.Bedroom,
            "bathroom" => Place.Bathroom,
            "kitchen" => Place.Kitchen,
            "living room" or "home" => Place.LivingRoom,
            _ => Place.Garden,
        };
        // The larger ratio makes the landscape cover both width and height, whatever the room's
        // shape; the extra quarter leaves some to spare when it is shifted by a tenth of the
        // height.
        var zoom = Math.Max(width / World.Width, height / World.Height) * 1.25f;
        return Group("room", 0, 0, width, height, new Mask { Radius = height * .07f }, Landscape(new(place, mood), zoom, 0, height * .1f),
            name == "home" ? Piece("open door", width * -.25f, height * -.06f, height * .9f) : null).Bare();
    }

    /// <summary>As large as you like, with its furniture.</summary>
    public static Node Furnished(string name, float width, float height, Mood mood = Mood.Day) =>
        Group("furnished", 0, 0, width, height, new Mask { Radius = height * .07f }, Empty(name == "home" ? "garden" : name, width, height, mood), Group("things", 0, 0, 0, 0, Furniture(name)).Sized(height / 504));

    // Others have moved in, too.
    static Node[] Furniture(string name) => name switch
    {
        "bedroom" => [Piece("bed", 0, -95, 490), Friend("🐔", 20, Pose.Sleep, .5f, -75)],
        "bathroom" => [Friend("🦆", -20, Pose.Cheer, .62f, -90), Piece("long bath", 0, -130, 460)],
        "kitchen" => [Piece("small stove", 0, -130, 400), Pic("frying-pan", 0, 75, 260), Friend("🐾🐸", -30, Pose.Sit, .42f, 40)],
        "living room" => [Piece("sofa", 0, -110, 500), Friend("🐑", 0, Pose.Sit, .62f, -110)],
        "garden" => [Pic("🌷", -160, -110, 280), Pic("🌻", 10, -60, 340), Pic("🌷", 170, -110, 270), Friend("🐛", -30, Pose.Stand, .3f, -230)],
        _ => [Piece("cottage", -40, 10, 450), Pic(Doing("panda", Pose.Wave), 130, -120, 270)],
    };

    /// <summary>
    /// Takes the name without its "scenery/" prefix.
    /// </summary>
    static Node Piece(string name, float x, float y, float size) => Pic($"scenery/{name}", x, y, size);
}
