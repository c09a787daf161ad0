using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>What's the weather? Fox has something to wear for all of it.</summary>
public sealed partial class C2_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's the weather like?", "🌦️");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.LivingRoom,
        Place.Desert,
        Place.Mountains,
        Place.LivingRoom,
        Place.SchoolYard,
        Place.Bedroom,
        Place.Snow,
    ];

    public override string[] Hosts => ["pip", "fox", "mouse", "owl"];

    public override Word[] Words =>
    [
        new("sunny", "sunny hill", "It's sunny.", ""),
        new("rainy", "rainy hill", "It's rainy.", ""),
        new("windy", "windy hill", "It's windy.", ""),
        new("cloudy", "cloudy hill", "It's cloudy.", ""),
        new("snowy", "snowy hill", "It's snowy.", ""),
        new("hot", "hot fox", "It's hot!", ""),
        new("cold", "cold fox", "It's cold!", ""),
    ];

    public override Phrase[] Phrases => ["What's the weather like?", "It's windy.", "It's cold. Put on your coat.", "Do you like snowy days?"];

    /// <summary>Where it is like that.</summary>
    static Backdrop Where(string weather) => weather switch
    {
        "sunny" => new(Place.Beach),
        "rainy" => new(Place.Meadow, Mood.Rain),
        "windy" => new(Place.Hills),
        "cloudy" => new(Place.Mountains),
        "snowy" => new(Place.Snow, Mood.Snow),
        _ => new(Place.Garden),
    };

    /// <summary>The world as a window shows it: as wide as the stage, in a square picture.</summary>
    static string Outside(string weather) => $"{weather} outside";

    [ModuleInitializer]
    internal static void Paint()
    {
        Seen("sunny",
            Pic("☀️", 330, 330, 330),
            Pic("⛱️", 420, -60, 420),
            Friend("🐕", -60, Pose.Jump, .7f, -130),
            Pic("🏐", -300, 150, 150));
        Seen("rainy",
            [
                Pic("☁️", -330, 360, 560), Pic("☁️", 130, 400, 620), Pic("☁️", 600, 350, 560),
                .. Weather.Rain(1800, 300, 90),
                Friend("🐸", 330, Pose.Shelter, 1.15f, -480),
            ]);
        Seen("windy",
            Pic("tree in the wind", 560, 60, 620),
            Pic("🪁", -60, 260, 330),
            Pic("🎩", 230, 400, 190).Turned(-30),
            Pic("🍂", -380, 60, 150));
        Seen("cloudy",
            [Grey(), .. new Vector3[] { new(-700, 330, 700), new(-200, 400, 760), new(330, 340, 720), new(800, 400, 700), new(-420, 160, 620), new(120, 170, 640), new(620, 150, 620) }
                .Select(cloud => Pic("☁️", cloud.X, cloud.Y, cloud.Z).Lit("#EEF2F8"))]);
        Seen("snowy",
            [
                .. Weather.Flakes(1800, 460),
                Pic("⛄", 160, -60, 860),
            ]);
        // He wants to come in.
        Sprite.Paint("snowman at the window", 1024, () => Shown(new(Place.Snow, Mood.Snow), [.. Weather.Flakes(1800, 460), Pic("⛄", 330, -330, 1500)]));
        Seen("rainbow",
            Pic("🌈", 440, 60, 1150),
            Friend("🐦", -420, Pose.Fly, .5f, 200));

        // The same hill in all weathers.
        Hill("sunny", Mood.Day, Pic("☀️", 0, 60, 400));
        Hill("rainy", Mood.Rain, [Pic("☁️", -90, 150, 300).Lit("#B9C2D0"), Pic("☁️", 110, 170, 300).Lit("#B9C2D0"), .. Weather.Rain(460, 60, 60), Pic("☂️", 0, -70, 350)]);
        Hill("windy", Mood.Day, Pic("windy tree", -30, -30, 420), Pic("🎩", 150, 170, 110).Turned(-30), Pic("🍂", 190, 30, 90));
        Hill("cloudy", Mood.Day, [Grey(), .. new Vector3[] { new(-140, 150, 290), new(130, 170, 300), new(-20, 50, 330), new(180, 20, 300), new(-200, 10, 300) }.Select(cloud => Pic("☁️", cloud.X, cloud.Y, cloud.Z))]);
        Hill("snowy", Mood.Snow, [.. Weather.Flakes(480, 220), Pic("⛄", 0, -40, 360)]);

        static Node Grey() => Box(0, 0, 2200, 1300, 0, "#7C889CA0", "#9AA5B690");

        static void Hill(string weather, Mood mood, params IEnumerable<Node> things) => Sprite.Paint($"{weather} hill", 512, () =>
            Group("", 0, 0, 512, 512, Group("round", 0, 0, 506, 506, [new Mask { Radius = 70 }, Landscape(new(Place.Hills, mood), .62f, -60, 60), .. things])));

        static void Seen(string weather, params IEnumerable<Node> things) => Sprite.Paint(Outside(weather), 1024, () => Shown(Where(weather), things));

        static Node Shown(Backdrop place, IEnumerable<Node> things)
        {
            var view = AsOne([Landscape(place, 1.1f), .. things]);
            view.Scale = new(700 / World.Width, 700 / World.Height);
            return Group("", 0, 0, 700, 700, new Mask(), view);
        }
    }
}
