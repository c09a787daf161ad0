using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>From below the diving board is easy. From above the pool is a teacup, and Fox has forgotten his towel.</summary>
public sealed partial class C12_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The high diving board", "😬");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Kitchen,
        Place.Beach,
        Place.Playground,
        Place.Mountains,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Sea,
        Place.Beach,
    ];

    public override string[] Hosts => ["fox", "bear", "pip", "jun", "fox", "owl", "fox", "panda", "fox"];

    public override Word[] Words =>
    [
        new("dive", Dive),
        new("tremble", Tremble),
        new("disappointed", Disappointed),
        new("embarrassed", Embarrassed),
        new("jealous", Jealous),
        new("relieved", Relieved),
        new("amazed", Amazed),
    ];

    public override Phrase[] Phrases => ["How did you feel?", "I was so nervous that I trembled.", ("Don't worry. You can do it!", "👍")];

    public override Phrase[] Tale => ["Fox climbs up, looks down and turns round.", "Pip counts to three with him, and they dive together."];

    const string Board = "diving-board",
    Dive = "panda dives",
    Tremble = "trembling knees",
    Disappointed = "bear and no cake",
    Embarrassed = "trousers with hearts",
    Jealous = "rabbit and the big ice cream",
        Relieved = "mum has teddy back", Amazed = "pip and the whale",
        Brave = "mouse and the lion", FiveBalls = "ice cream with five balls";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Dive, () => [Bathes("panda", -190, Pose.Head, .85f, 215).Turned(-130).Feels(Feeling.Happy), Near("swell", 40, -180, 540), Pic("💦", -190, -110, 160).Mirrored(), Pic("💦", 240, -110, 160)]);
        Sprite.Paint(Tremble, () =>
        [
            Friend("fox", 0, Pose.Knees, 1.05f, -290).Feels(Feeling.Scared),
            Stroke("M -30 -70 Q 10 -35 -30 0 T -30 70", 14, Color.Blue).At(-190, -180),
            Stroke("M 30 -70 Q -10 -35 30 0 T 30 70", 14, Color.Blue).At(190, -180),
        ]);
        Sprite.Paint(Disappointed, () => [Friend("bear", -50, Pose.SitOnTheGround, 1.05f, -290).Feels(Feeling.Sad), Pic("crumbs", 200, -210, 190)]);
        Sprite.Paint(Embarrassed, () =>
        [
            Friend("fox", 0, Pose.Mouth, 1.05f, -295).Feels(Feeling.Shy).Dressed(trousers: Color.White),
            .. new[] { -52f, 52 }.Select(x => Pic("❤️", x, -205, 66)),
        ]);
        Sprite.Paint(FiveBalls, () =>
        [
            Cut("M -110 0 L 110 0 L 0 260 Z", 20, "#E3A85A").At(0, -20),
            Oval(-80, 30, 170, 170, "#FF9EC4"),
            Oval(80, 30, 170, 170, "#B8E6A0"),
            Oval(-70, 140, 160, 160, "#FFE08A"),
            Oval(70, 140, 160, 160, "#C9A0F0"),
            Oval(0, 235, 150, 150, "#9A6A4B"),
        ]);
        Sprite.Paint(Jealous, () =>
        [
            Friend("rabbit", -130, Pose.Stand, .95f, -290).Feels(Feeling.Angry).FacingRight(),
            Pic(FiveBalls, 150, 40, 420),
        ]);
        Sprite.Paint(Relieved, () => [Together("mum", Pose.Hug, "teddy", 0, .85f, -295)]);
        Sprite.Paint(Amazed, () => [Friend("pip", -150, Pose.Head, .95f, -290).Feels(Feeling.Surprised), Pic("🐋", 140, 20, 390)]);
        Sprite.Paint(Brave, () => [Pic("🦁", 90, 60, 470), Friend("mouse", -150, Pose.Cheer, .95f, -290)]);
    }
}
