using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>
/// The rooms of Panda's new house, each with a wall and a floor of its own. As pictures they are called "Panda's bedroom", "Panda's garden" …
/// </summary>
static class PandasRooms
{
    static readonly string[] names = ["bedroom", "bathroom", "kitchen", "living room", "garden", "home"];

    public static Sprite Picture(string name) => $"Panda's {name}";

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var name in names) Sprite.Paint(Picture(name).Name, 768, () => Group("", 0, 0, 512, 512, Furnished(name, 504, 504)));
    }

    /// <summary>Before anything has been carried in.</summary>
    public static Node Empty(string name, float width, float height, Mood mood = Mood.Day)
    {
        var place = name switch
        {
            "bedroom" => Place.Bedroom,
            "bathroom" => Place.Bathroom,
            "kitchen" => Place.Kitchen,
            "living room" or "home" => Place.LivingRoom,
            _ => Place.Garden,
        };
        var zoom = Math.Max(width / World.Width, height / World.Height) * 1.25f;
        return Group("room", 0, 0, width, height, new Mask { Radius = height * .07f }, Landscape(new(place, mood), zoom, 0, height * .1f),
            name == "home" ? Piece("open door", width * -.25f, height * -.06f, height * .9f) : null).Bare();
    }

    /// <summary>As large as you like, with its furniture.</summary>
    public static Node Furnished(string name, float width, float height, Mood mood = Mood.Day) =>
        Group("furnished", 0, 0, width, height, new Mask { Radius = height * .07f }, Empty(name == "home" ? "garden" : name, width, height, mood), Group("things", 0, 0, 0, 0, Furniture(name)).Sized(height / 504));

    static Node[] Furniture(string name) => name switch
    {
        "bedroom" => [Piece("bed", 0, -95, 490), Pic("🧸", -170, -190, 110)],
        "bathroom" => [Piece("bath", 0, -90, 460), Pic("rubber-duck", 170, -200, 90)],
        "kitchen" => [Piece("small stove", 10, -110, 310), Pic("frying-pan", 20, 85, 200)],
        "living room" => [Piece("sofa", 0, -100, 480)],
        "garden" => [Pic("🌷", -150, -100, 250), Pic("🌻", 10, -60, 300), Pic("🌷", 170, -110, 230)],
        _ => [Piece("cottage", -40, 10, 450), Pic(Doing("panda", Pose.Wave), 130, -120, 270)],
    };

    static Node Piece(string name, float x, float y, float size) => Pic($"scenery/{name}", x, y, size).Floating();
}
