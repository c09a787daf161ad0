using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.App;

/// <summary>What a check-in card is painted with: a place, friends with their feet on its lower edge, and a few words.</summary>
public sealed record ShareTheme(string Words, Place Place, params string[] Friends)
{
    /// <summary>The ready-made cards. The child's face comes between the two friends.</summary>
    public static readonly ShareTheme[] Cards =
    [
        new("I love English!", Place.Meadow, "fox", "rabbit"),
        new("Hooray! I did it!", Place.Party, "bear", "mouse"),
        new("Let's read together!", Place.Library, "owl", "mei"),
        new("Hello, world!", Place.Beach, "panda", "jun"),
        new("Up, up and away!", Place.Space, "robot", "zarir"),
        new("Good night, friends!", Place.CampSite, "pip", "teddy"),
    ];

    /// <summary>What surrounds a photo. The last one leaves room for the study figures.</summary>
    public static readonly ShareTheme[] Frames =
    [
        new("", Place.Meadow, "fox", "pip", "rabbit"),
        new("", Place.Party, "bear", "mouse", "panda"),
        new("", Place.Beach, "jun", "teddy", "mei"),
        new("", Place.Space, "robot", "owl", "zarir"),
        Paper,
    ];

    static ShareTheme Paper => new("", Place.Paper);

    /// <summary>The background of every card with study figures.</summary>
    public static ShareTheme Background { get; } = Frames[^1];

    /// <param name="tall">The height of its friends.</param>
    public Node Build(float width, float height, float tall) => Group("theme", 0, 0, width, height,
    [
        new Backdrop(Place),
        Words == "" ? null : Text(Words, 52, 0, height / 2 - 54, width - 40, 80, Place == Place.Space ? Color.White : Color.Ink, weight: 800),
        .. Friends.Select((friend, i) => Friend(friend, (i + .5f - Friends.Length / 2f) * width / Friends.Length * .98f, i == 1 ? Lessons.Pose.Cheer : Lessons.Pose.Wave, tall / 600, 16 - height / 2)),
    ]);

    /// <summary>The same as a small picture.</summary>
    public Sprite Draw(float width, float height, float tall, float zoom)
    {
        var here = World.Current;
        var stage = new World();
        var picture = new Sprite(stage.Picture(stage.Root.Add(Build(width, height, tall)), zoom));
        here.MakeCurrent();
        return picture;
    }
}
