using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Mei's home is full of noise: everybody cooks, sings, dances and sweeps. And Grandpa? He sleeps in his chair.</summary>
public sealed partial class C2_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sleep well, Grandpa!", "🪑");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Kitchen,
        Place.LivingRoom,
        Place.Garden,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Street,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["mei", "mum", "jun", "grandma", "mei", "mum", "jun", "mei"];

    public override Word[] Words =>
    [
        new("chair", SoftChair, "It's Grandpa's chair.", "Grandpa is tired. He sits in his …"),
        new("cook", Doing("mum", Pose.Cook), "I cook in the kitchen.", "We want soup! Mum can …"),
        new("read", Doing("grandma", Pose.Read), "I read a book.", "It's a new book! Grandma can …"),
        new("sing", Doing("dad", Pose.Sing), "I sing a song.", "La, la, la! Dad can …"),
        new("dance", Doing("👶🏻", Pose.Dance), "I dance with my friends.", "The music is good! The baby can …"),
        new("sweep", Doing("jun", Pose.Sweep), "I sweep the floor.", "The floor isn't clean. Jun can …"),
    ];

    public override Phrase[] Phrases => ["Mum cooks in the kitchen.", "I read a book.", ("Do you like songs?", "🎵")];

    /// <summary>Grandpa in his chair: awake, or further and further away.</summary>
    static Node InHisChair(float x, Pose pose = Pose.Sit, bool asleep = false, float lean = 0, Sprite? holds = null)
    {
        var grandpa = Friend("grandpa", 0, pose, .92f, 25, holds);
        (grandpa.Get<Actor>()!.IsAsleep, grandpa.Angle) = (asleep, lean);
        return Group("chair and grandpa", x, Ground, 0, 0, Back(), grandpa, Seat());
    }

    static Node Back() => AsOne(
        Box(0, 240, 390, 480, 120, "#A274CF", "#7444A6"),
        Box(0, 250, 310, 400, 90, "#BC93E4", "#9462C4"));

    static Node Seat() => AsOne(
        Box(0, 30, 350, 120, 44, "#BC93E4", "#8A58BC"),
        Box(-195, 95, 90, 270, 44, "#AE82DB", "#7444A6"),
        Box(195, 95, 90, 270, 44, "#AE82DB", "#7444A6"));

    /// <summary>He snores, and something light flies up each time.</summary>
    static Node Snoring(float x)
    {
        var feather = Pic("white feather", 30, 590, 120);
        for (var at = .6f; at < 9; at += 1.4f) feather.Bobs(0, 120, at, .6f);
        return InHisChair(x, asleep: true, lean: -7).With(feather);
    }

    const string FromBehind = "chair from behind", Pair = "red shoes", SoftChair = "soft purple chair", AsleepInIt = "grandpa in his chair";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(FromBehind, 576, () => Group("", 0, 0, 700, 700,
            Oval(0, 190, 230, 230, "#F7C8A8", "#EFB48F"),
            Oval(-104, 170, 50, 110, "#D8DCE6"),
            Oval(104, 170, 50, 110, "#D8DCE6"),
            Box(0, -70, 390, 480, 110, "#A274CF", "#7444A6"),
            Box(0, -70, 290, 380, 80, "#B58CDD", "#9462C4"),
            Box(-200, -165, 80, 270, 40, "#AE82DB", "#7444A6"),
            Box(200, -165, 80, 270, 40, "#AE82DB", "#7444A6")));
        Sprite.Paint(SoftChair, 768, () => Group("", 0, 0, 540, 540, Back().At(0, -220), Seat().At(0, -220)));
        Sprite.Paint(AsleepInIt, 768, () => Group("", 0, 0, 680, 680, Larger(InHisChair(0, asleep: true, lean: -7).At(0, -330), 1)));
        Sprite.Paint(Pair, () =>
        [
            Pic("👠", -90, 60, 400),
            Pic("👠", 90, -60, 400),
        ]);
    }

    /// <summary>Dad sings in a bath full of foam, and some of it is on his head.</summary>
    static Node InTheBath(float x, float y, float size) => AsOne(
        Bath(x, y, size,
            Group("water", x, y + size * .32f, size, size * .7f, new Mask(), Friend("dad", 0, Pose.Sing, size / 1000, size * -.63f, wears: "☁️").Dressed(Role.Of("dad").Skin))),
        Pic("🫧", x - size * .2f, y, size * .18f).Floating().Moves(x - size * .3f, y + 400, .5f, 5),
        Pic("🫧", x + size * .2f, y, size * .14f).Floating().Moves(x + size * .32f, y + 430, 1.5f, 5));

    static Node Duck(float x, float y, float at) => Pic("rubber-duck", x, y, 190).Floating().Bobs(0, 50, at, .3f).Bobs(0, 50, at + .8f, .3f).Bobs(0, 50, at + 1.6f, .3f);

    static Node Larger(Node piece, float zoom)
    {
        piece.Zoom = zoom;
        return piece;
    }

    static Node Dust(float x, float y = -315) => Group("dust", x, y, 0, 0,
        new Vector3[] { new(-95, 5, 110), new(95, 0, 120), new(-40, 45, 130), new(45, 40, 120), new(0, 0, 140), new(10, 85, 90) }
            .Select(ball => Oval(ball.X, ball.Y, ball.Z, ball.Z * .9f, "#DCD3DE", "#A99DB5")));
}
