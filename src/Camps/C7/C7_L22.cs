using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Mouse, Snail, a ladybird and Pip have the smallest boat and the biggest drum. They arrive last, and everybody cheers.</summary>
public sealed partial class C7_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The dragon boat race", "🐲");

    public override Place[] Places => [Place.River, Place.Sea, Place.Beach, Place.ShipDeck, Place.River, Place.Island, Place.SchoolYard, Place.River];

    public override string[] Hosts => ["grandma", "jun", "mei", "bear", "mei", "panda", "grandpa", "owl"];

    public override Word[] Words =>
    [
        new("dragon boat", DragonBoat, "A dragon boat has a dragon's head and a dragon's tail.", "It has teeth and a tail, but it's made of wood."),
        new("team", Team, "One for all, and all for one snack.", "Four friends row together. What are they?"),
        new("rice dumpling", Dumpling, "Open the leaves, and steam comes out.", "It's a little green parcel, and you can eat it."),
        new("finish line", FinishLine, "Run over it, then fall down.", "The race is over here."),
        new("him", Him, "Jun waves. Wave to him!", "He's my brother. I like … Which word comes next?"),
        new("her", Her, "Mei waves, too. Wave to her!", "She's my friend. I help … Which word is right?"),
        new("them", Them, "Now wave to them with both hands!", "They are late. We wait for …"),
    ];

    public override Phrase[] Phrases => ["Can you see him?", "Let's cheer for her!"];

    public override Phrase[] Tale => ["Pip drums for the smallest boat.", "They come last, but everybody cheers for them and keeps them a warm rice dumpling."];

    const string
        DragonBoat = "boat with a dragon's head", Dumpling = "rice-dumpling", FinishLine = "finish line", Ladybird = "🐞",
        Team = "four friends with green scarves", Him = "Pip means Jun", Her = "Pip means Mei", Them = "Pip means both";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("light of lanterns", 256, canvas =>
        {
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [new(255, 205, 120, 120), new(255, 190, 100, 60), new(255, 180, 90, 0)], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(128, 128, 128, light);
        });
        Sprite.Paint(DragonBoat, 768, () => Group("", 0, 0, 960, 960, Yellow(0, 40, 920)));
        Sprite.Paint(Team, 768, () => Group("", 0, 0, 1000, 1000, new[] { "bear", "panda", "fox", "rabbit" }.Zip(SideBySide(4, 220), (who, x) =>
            Friend(who, x, Pose.Cheer, .95f, x * x > 40000 ? -330 : -400).Wears(Clothes.Scarf))));
        Sprite.Paint(Him, 512, () => Meant("#A9DBFF", "jun"));
        Sprite.Paint(Her, 512, () => Meant("#FFC2DA", "mei"));
        Sprite.Paint(Them, 512, () => Meant("#FFE58A", "mei", "jun"));
        Sprite.Paint(FinishLine, 1024, () => Group("", 0, 0, 1000, 1000,
            Post(-440), Post(440),
            Scenic.Box(0, 270, 1000, 210, 20, "#FFFFFF", "#DCE6F2"),
            AsOne(Enumerable.Range(0, 40).Select(i => Scenic.Box(-475 + i % 20 * 50, 315 - i / 20 * 45, 50, 45, 0, (i + i / 20) % 2 == 0 ? "#2B2350" : "#FFFFFF"))),
            Text("FINISH", 120, 0, 216, 900, 110, "#E5484D", weight: 800)));
    }

    static Node Post(float x) => AsOne(Enumerable.Range(0, 9).Select(i => Scenic.Box(x, 330 - i * 90, 44, 92, 6, i % 2 == 0 ? "#E5484D" : "#FFFFFF")));

    // Pip points at whoever is meant: a boy on blue, a girl on pink.
    static Node Meant(Color ground, params IReadOnlyList<string> who) => Group("", 0, 0, 580, 580,
    [
        Flat("ground", 0, 0, 580, 580, ground, 70),
        .. who.Zip(SideBySide(who.Count, 210), (name, x) => Friend(name, x + 110, Pose.Wave, who.Count == 1 ? .84f : .68f, -265)),
        Friend("pip", -170, Pose.Point, .64f, -265).FacingRight(),
    ]);

    // First what belongs to a race, then who is meant.
    public Node V2() => NameThem([Place.River], Words,
        AsOne(Yellow(0, 50, 430)),
        AsOne(new[] { "bear", "panda", "fox" }.Zip(SideBySide(3, 115), (who, x) => Friend(who, x, Pose.Jump, .5f, -130).Wears(Clothes.Scarf))),
        AsOne(Pic(Dumpling, 0, 20, 300), Steam(0, 190, .6f), Friend("snail", -150, size: .36f, y: -130)),
        AsOne(Pic(FinishLine, 0, 40, 370), Friend("mouse", 60, Pose.Run, .45f, -130), Pic("🎉", 150, 130, 120).Comes(.4f)),
        AsOne(Friend("jun", 90, Pose.Wave, .5f, -130), Friend("pip", -130, Pose.Point, .5f, -130).FacingRight()),
        AsOne(Friend("mei", 90, Pose.Wave, .5f, -130), Friend("pip", -130, Pose.Point, .5f, -130).FacingRight()),
        AsOne(Friend("mei", 0, Pose.Wave, .5f, -130), Friend("jun", 150, Pose.Wave, .5f, -130), Friend("pip", -170, Pose.Point, .5f, -130).FacingRight()));

}
