/*
 * Builds two letter activities for q to v, each laid over a background of its own. In the first,
 * four singers stand before a tiled roof at night and sing six words; in the second, the same six
 * letters are traced on a large lit screen.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Letters hang above a roof in the night, and light up on the vet's screen.
public sealed partial class C2_L06
{
    /// <summary>
    /// The tiles are made from the top row down and then reversed, so that the upper rows are laid
    /// last and overlap the lower ones. Odd rows shift by 71, half of the spacing of 142.
    /// </summary>
    public Node V4() => new C2_L06_V4().Stage("hopscotch", new(Place.Street, Mood.Night), "rabbit",
        [
            Friend("rabbit", -620, Pose.Cheer, .58f),
            Friend("jun", -210, Pose.Cheer, .62f),
            Friend("mei", 210, Pose.Cheer, .62f),
            Vet(620, Pose.Cheer, .54f),
        ],
        -28,
        ["Sing with Rabbit and the vet!", "Good night, all my pets!"],
        ("👸🏻", "q, q, queen."), ("🐰", "r, r, rabbit."), ("🐍", "s, s, snake."), ("🐢", "t, t, turtle."), ("☂️", "u, u, umbrella."), ("👩🏻‍⚕️", "v, v, vet.")).Lying(AsOne(
        [
            Landscape(new(Place.Street, Mood.Night), 1.5f, 200, -60),
            Pic("🌕", 0, 120, 700).Floating(),
            .. SideBySide(2, 830).Select(x => AsOne(Box(x, -250, 130, 260, 14, "#C9695A", "#8E3F45"), Box(x, -120, 170, 40, 12, "#E88A74"), Near("small cloud", x + 30, 0, 190))),
            .. Enumerable.Range(0, 3).SelectMany(row => SideBySide(15, 142).Select(x => Oval(x + row % 2 * 71, -370 - row * 74, 152, 170, row % 2 == 0 ? "#E07A68" : "#CF6358", "#9E4048"))).Reverse(),
        ]));

    /// <summary>
    /// Queen and umbrella bring their own pictures, the others are looked up with Taught. The two
    /// boxes share a middle, which leaves a rim of 35 at the sides and 30 above and below.
    /// </summary>
    public Node V5() => Tracing(
        ("q", new("queen", "👸🏻", "q, q, queen!", "")), ("r", Taught("rabbit", "r, r, rabbit!")), ("s", Taught("snake", "s, s, snake!")),
        ("t", Taught("turtle", "t, t, turtle!")), ("u", new("umbrella", "☂️", "u, u, umbrella!", "")), ("v", Taught("vet", "v, v, vet!"))).Lying(AsOne(
            // As the vet looks at pictures of bones.
            Pic("soft light", -75, 90, 1700).Floating(),
            Box(-75, 90, 1000, 880, 50, "#5C7394", "#33445F"),
            Box(-75, 90, 930, 820, 24, "#E8FBFF", "#A9E4F5"),
            Table(660, Ground, 480, 210)));
}
