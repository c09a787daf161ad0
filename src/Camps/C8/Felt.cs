/*
 * Packs who, feeling, pose and held thing into a sprite name, which the painter, registered as the
 * module loads, takes apart again to draw that friend.
 */
namespace Kestova.Camps;

/// <summary>Pictures of friends whose faces tell how they are.</summary>
static class Felt
{
    public static Sprite Feels(string who, Feeling feeling, Pose pose = Pose.Stand, string holds = "") => $"felt/{who}/{feeling}/{pose}/{holds}".TrimEnd('/');

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("felt", 512, about =>
    {
        if (about.Split('/') is not [var who, var feeling, var pose, .. var holds]) return null;
        // Near enough to see the face.
        var (size, y) = who switch { "snail" => (1.9f, -300), "mouse" => (1.7f, -430), "pip" => (1.5f, -440), "dad" or "mum" => (1.15f, -510), _ => (1.15f, -400) };
        // A held thing counts only as one part: a slash in its name would split it, and nothing is
        // held.
        return Group("", 0, 0, 540, 540, Friend(who, 0, Enum.Parse<Pose>(pose), size, y, holds is [var thing] ? thing : null).Feels(Enum.Parse<Feeling>(feeling)));
    });
}
