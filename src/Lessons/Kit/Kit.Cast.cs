namespace Kestova.Lessons;

// Friends and whoever else has legs.
public static partial class Kit
{
    /// <summary>Where feet stand, counted from the middle of the stage.</summary>
    public const float Ground = -345;

    /// <summary>
    /// Puts somebody on the stage: <c>Friend("fox", -500, Pose.Wave)</c>, or by any head: <c>Friend("👮🏻", 300)</c>. They look to the middle, and stand on the ground unless told otherwise.
    /// </summary>
    public static Node Friend(string who, float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null, Sprite? wears = null)
    {
        var tall = Actor.Tall * 1.2f * Role.Of(who).Size * size;
        return new(who)
        {
            Position = new(x, y),
            Size = new(tall * .7f, tall),
            Pivot = new(.5f, 0),
            With = { new Actor { Who = who, Pose = holds is not null && pose == Pose.Stand ? Pose.Hold : pose, Holds = holds, Wears = wears, FacesRight = x < 0 } },
        };
    }
}
