using static Kestova.Engine.Make;

namespace Kestova.Lessons;

public static partial class Kit
{
    /// <summary>A window with morning, afternoon, evening or night behind it.</summary>
    public static Node Sky(int hour, float x, float y, float width, float height)
    {
        var sun = Math.Min(width, height) * .42f;
        return Group($"sky {hour}", x, y, width, height, new Mask { Radius = 44 },
            new Node("view") { With = { new Backdrop(Place.Hills, hour switch { 2 => Mood.Evening, 3 => Mood.Night, _ => Mood.Day }) } }.Fill(),
            hour switch
            {
                0 => Group("sunrise", 0, 0, width, height, Pic("🌞", width * .2f, -height * .04f, sun), Pic("🐓", -width * .22f, -height * .2f, sun * .95f)),
                1 => Pic("🌞", 0, height * .24f, sun * 1.15f),
                2 => Pic("🌇", 0, 0, sun * 1.5f),
                _ => Group("moon", 0, 0, width, height, Pic("🌙", width * .12f, height * .12f, sun * 1.1f), Pic("⭐", -width * .26f, height * .26f, sun * .36f), Pic("⭐", -width * .18f, -height * .04f, sun * .28f)),
            });
    }
}
