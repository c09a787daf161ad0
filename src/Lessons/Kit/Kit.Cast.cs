namespace Kestova.Lessons;

// Friends and whoever else has legs.
public static partial class Kit
{
    /// <summary>Where feet stand, counted from the middle of the stage.</summary>
    public const float Ground = -345;

    /// <summary>Where they stand on a page that is seen from nearer, and where those stand who are large and in front of the others.</summary>
    public const float Feet = -400, NearFeet = -430;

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
            With = { new Actor { Who = who, Pose = Deeds.With(holds, pose), Holds = holds, Wears = wears, FacesRight = x < 0 } },
        };
    }

    /// <summary>Lays something over a friend's face: y counts down from the middle of the head, and both are measured in heads.</summary>
    public static Node OnFace(this Node who, Node thing, float y, float size)
    {
        // The head's middle, as a share of the whole figure, and its size.
        const float middle = .73f, head = .524f;
        // What is larger lies around the head.
        var aside = size < 1 && who.Get<Actor>() is { } friend ? friend.Aside(middle - y * head) : 0;
        if (aside != 0) thing.Add(new Worn { IsRight = aside > 0 });
        if (aside > 0) thing.Scale *= new Vector2(-1, 1);
        thing.Position = new(aside * who.Height, (middle - .5f - y * head) * who.Height);
        thing.Size = new(size * head * who.Height, size * head * who.Height);
        who.Add(thing);
        return who;
    }

    /// <summary>Puts a mask or glasses before a friend's face, however the head is turned and wherever it leans. Both are measured as for <see cref="OnFace"/>.</summary>
    public static Node Behind(this Node who, Node mask, float y, float size)
    {
        const float head = .524f, chin = .226f;
        var up = chin - y * head;
        // What covers the whole head must reach its other cheek, too.
        var aside = MathF.Abs(who.Get<Actor>()!.Aside(.5f + up)) * (size < 1 ? 1 : .35f);
        mask.Position = new Vector2(-aside, up) * who.Height;
        mask.Size = new(size * head * who.Height, size * head * who.Height);
        who.Add(Make.Group("mask", 0, 0, 0, 0, new OnHead(), mask));
        return who;
    }

    /// <summary>A picture of somebody who does something, for words and cards: <c>new("climb", Doing("mei", Pose.Climb), "Mei climbs.", "What does Mei do?")</c>.</summary>
    public static Sprite Doing(string who, Pose pose, Sprite? holds = null, string? with = null) => Lessons.Doing.Picture(who, pose, holds, with);

    /// <summary>Somebody or something in the colour that the line says: <c>Pic(Dyed("🐟", "#FFC93C"), …)</c>, <c>Friend(Dyed("🐍", "#E5B56C"), 300)</c>. Eyes, cheeks and whatever else has a colour of its own keep it.</summary>
    public static string Dyed(string what, Color color) => $"dyed/{color}/{what}";

    /// <summary>Only its shadow, in this colour: <c>Pic(Silhouette("🐉", "#120C38"), …)</c>.</summary>
    public static string Silhouette(Sprite what, Color color) => $"silhouette/{color}/{what.Name}";

    /// <summary>Two friends, whatever their sizes, hug, shake hands, or whisper: <c>Together("fox", Pose.Hug, "bear", 300)</c>.</summary>
    public static Node Together(string who, Pose pose, string with, float x = 0, float size = 1, float y = Ground)
    {
        var both = Make.Group($"{with} and {who}", x, y, 0, 0);
        foreach (var (name, does, at) in Deeds.Together(who, pose, with))
            both.Add(Friend(name, at * 1.2f * size, does, size, 0)).Get<Actor>()!.Meets = name == who ? with : who;
        return both;
    }
}
