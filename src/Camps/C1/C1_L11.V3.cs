/*
 * Builds a lesson on the times of the day: four windows of one house, each with a scene behind
 * closed shutters. V3 puts it together, and the number of an hour, 0 morning, 1 afternoon, 2
 * evening, 3 night, ties the parts to each other: the place on the wall, the shutter colour, the
 * sky, the cat's pose and the number handed to the click handler. Outside draws an hour in full
 * and serves twice, shrunk behind a window and large in the near view, so a change there shows in
 * both. SkyAt makes the small picture on the closed shutters.
 */
namespace Kestova.Camps;

// Four windows, and a cat. First each of them is seen from near.
public sealed partial class C1_L11
{
    /// <summary>
    /// Closed and WideOpen both pick their colour by the hour, so a window looks the same from near
    /// and on the wall. An hour above 3 would fall out of this array, though the switches below
    /// would draw it as night.
    /// </summary>
    static readonly Color[] shutters = ["#F2647A", "#F5A623", "#3DB8A0", "#5B7FE0"];

    public Node V3()
    {
        var part = new C1_L11_V3();
        Tell(part, "This is the morning. Good morning!", "This is the afternoon. Good afternoon!", "This is the evening. Good evening!", "This is the night. Good night!",
            "Open the window! Where is the morning?", "Where is the afternoon?", "Where is the evening?", "Where is the night?",
            "Cock-a-doodle-doo! When is that?", "The sun is high. When is that?", "The sun goes down. When is that?", "I see the moon and the stars. When is that?");
        // Four windows of one house.
        const float width = 700, height = 350;
        // The index is the hour, so the morning hangs at the lower right and the night at the
        // upper right. Columns at 385 and -385 leave 70 between windows 700 wide. The rows leave
        // 60, from y 60 down to 0, and the upper sills lie in that gap.
        Vector2[] places = [new(385, -175), new(-385, 235), new(-385, -175), new(385, 235)];
        part.itemsList = [.. places.Select((at, i) => Group($"window {i}",
            at.X, at.Y, width, height, new Shape { Color = Color.Clear, Radius = 24, Border = 20, BorderColor = Color.White },
            Closed(i, width - 10, height - 20)).Calls(part.ClickItem, i))];
        // Pieces run from back to front. The skies must come before the windows, whose covers hide
        // them and whose clear middle lets them through later; flowers come before the planks that
        // cover their stems, and the near views lie over the whole wall.
        return Scene(part,
        [
            Landscape(Place.Garden, 1.2f, 0, 60),
            Box(0, -20, 1640, 1200, 0, "#FFE9C4", "#F5CE98"),
            Box(0, 505, 1860, 130, 30, "#F0705A", "#C94A3E"),
            .. (part.skies = [.. places.Select((at, i) => Group($"sky {i}", at.X, at.Y, width - 20, height - 20, new Mask { Radius = 24 }, Outside(i).Sized(.46f).At(0, 0), InTheWindow(i)))]),
            .. part.itemsList,
            // Flowers below each window.
            .. places.Select(at => AsOne(SideBySide(5, 140).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌼", at.X + x, at.Y - height / 2 + 14, 84)))),
            .. places.Select(at => Plank(at.X, at.Y - height / 2 - 20, width + 50, 44, "#FFF4E4")),
            AsOne([new PagesOfLines(), .. places.Select((_, i) => AsOne(Outside(i), WideOpen(shutters[i]))), new Node("nothing")]),
            part.wrongSign = WrongSign(200),
        ]);
    }

    // On closed shutters hangs a picture of the hour behind them.
    static Node Closed(int hour, float width, float height) => Group("cover", 0, 0, width, height,
        new Mask { Radius = 20 },
        Box(0, 0, width, height, 0, "#FFFFFF", "#E8D2AE"),
        AsOne(SideBySide(2, width / 2).Select(x => Shutter(x, 0, width / 2 - 6, height, shutters[hour]))),
        Box(0, 0, 330, 250, 44, Color.White, "#F1E4CF"),
        SkyAt(hour, 0, 0, 300, 220));

    // The cat jumps onto the sill.
    static Node InTheWindow(int hour)
    {
        // Even hours have their guest at the right, odd ones at the left. Half a sky is 340 wide,
        // so 235 keeps the guest within the mask.
        var x = hour % 2 == 0 ? 235 : -235;
        return AsOne(
            AsOne(new WithLines { To = 7 }, Friend("🐈", x, hour switch { 0 => Pose.Bow, 1 => Pose.Lie, 2 => Pose.Sit, _ => Pose.Sleep }, .6f, -176)),
            // When the windows are opened again, somebody else fills them.
            AsOne(new WithLines { From = 8 }, Friend(hour switch { 0 => "🐖", 1 => "🦀", 2 => "🦔", _ => "🦇" }, x, Pose.Cheer, hour == 3 ? .7f : .8f, -180)));
    }

    /// <summary>
    /// Sizes are shares of the panel, so one method serves the small shutters and the big ones of
    /// the near view. The slats sit at .38, .19, 0, -.19 and -.38 of the height: 330 high gives
    /// about 125, 63, 0, -63 and -125.
    /// </summary>
    static Node Shutter(float x, float y, float width, float height, Color colour) => Panel("shutter", x, y, width, height, colour,
        Enumerable.Range(0, 5).Select(i => Pill("slat", 0, (2 - i) * height * .19f, width * .75f, height * .075f, colour.Darker(.15f))));

    /// <summary>
    /// The shutters reach inward to 750 on either side and the sill up to -380; what matters in
    /// Outside has to stay between them.
    /// </summary>
    static Node WideOpen(Color colour) => AsOne(
        Shutter(-880, 0, 260, 1160, colour),
        Shutter(880, 0, 260, 1160, colour),
        Plank(0, -480, 1960, 200, "#FFF4E4"));

    /// <summary>
    /// The Node[] of the last arm gives the whole switch its type, to which the bracketed lists
    /// convert. Order matters in each list: the evening sun sinks from 250 to 20 and comes before
    /// the hill, whose top at -70 then hides its lower part.
    /// </summary>
    static Node Outside(int hour) => Group("outside", 0, 0, World.Width, World.Height, hour switch
    {
        0 =>
        [
            // The sun comes up, and the sky is still pale.
            Landscape(Place.Farm, 1.3f, 0, -60),
            Box(0, 200, 1960, 900, 0, "#E3F6FF90", "#FFF6C8B0"),
            Pic("🌞", -10, 130, 460).Moves(-10, 210, .2f, 2),
            Oval(0, -560, 2100, 720, "#9BDD66", "#5DAE40"),
            Friend("fox", 230, Pose.WakeUp, 1, -330, wears: "nightcap").AtIt(),
            Friend("🐓", -200, Pose.Cheer, 1.1f, -380),
        ],
        1 =>
        [
            Landscape(Place.Beach, 1.2f, 0, -60),
            Pic("🌞", -190, 300, 400),
            Friend("fox", 130, Pose.Eat, 1.1f, -380, "🍦").AtIt(),
            Pic("🏖️", 520, -160, 480).Floating(),
        ],
        2 =>
        [
            Landscape(new(Place.Hills, Mood.Evening), 1.3f, 0, -60),
            Box(0, 200, 1960, 900, 0, "#C2387A60", "#FF7A2A90"),
            Pic("🏮", -200, 420, 200), Pic("🏮", 330, 420, 200),
            Pic("🌞", 40, 250, 560).Lit("#FF9A78").Moves(40, 20, .2f, 1.6f),
            Oval(0, -520, 2300, 900, "#8A5A8C", "#5B3B70"),
            Friend("fox", -440, Pose.Eat, .95f, -330, "🍜").AtIt(),
            Friend("🐑", 470, Pose.Sit, .95f, -330).Looks(-8),
        ],
        _ => new Node[]
        {
            Landscape(new(Place.Forest, Mood.Night), 1.2f, 0, -60),
            Pic("🌙", 130, 280, 380),
            Pic("⭐", -240, 390, 130),
            Pic("⭐", -90, 210, 90),
            Friend("fox", 170, Pose.SitOnTheGround, 1, -370, wears: "nightcap").Feels(Feeling.Asleep), Pic("💤", 360, 130, 150),
            Friend("🦉", -220, Pose.Cheer, 1, -360),
        },
    });

    /// <summary>
    /// A small sky that shows the time of the day: a pale one with the cock, a blue one over the beach, a red one with lanterns, the moon. At its left somebody may stand.
    /// </summary>
    static Node SkyAt(int hour, float x, float y, float width, float height)
    {
        // The shorter side sets the size of sun, moon and animals, and places are shares of width
        // and height, so the picture fits any frame. At 300 by 220 this is 110, and the owl, at
        // .8, is 88.
        var sun = Math.Min(width, height) * .5f;
        return Group($"sky {hour}", x, y, width, height, new Mask { Radius = 40 },
            new Node("view") { With = { new Backdrop(hour switch { 1 => Place.Beach, _ => Place.Hills }, hour switch { 2 => Mood.Evening, 3 => Mood.Night, _ => Mood.Day }) } }.Fill(),
            hour switch
            {
                0 => AsOne(Box(0, 0, width, height, 0, "#E3F6FFA0", "#FFF3B8C0"), Pic("🌞", width * .08f, height * .14f, sun * 1.1f),
                    Oval(0, -height * .62f, width * 1.4f, height * .72f, "#9BDD66", "#5DAE40"), Pic("🐓", width * .33f, -height * .2f, sun * .9f)),
                1 => AsOne(Pic("🌞", width * .2f, height * .24f, sun * 1.1f), Pic("🏖️", width * .24f, -height * .24f, sun)),
                2 => AsOne(Box(0, 0, width, height, 0, "#C2387A60", "#FF7A2AA0"), Pic("🌞", width * .2f, -height * .1f, sun * 1.3f).Lit("#FF9A78"), Oval(0, -height * .6f, width * 1.5f, height * .8f, "#8A5A8C", "#5B3B70"),
                    Pic("🏮", width * .38f, height * .34f, sun * .5f)),
                _ => AsOne(Pic("🌙", width * .22f, height * .14f, sun), Pic("⭐", -width * .3f, height * .32f, sun * .34f), Pic("🦉", width * .26f, -height * .26f, sun * .8f)),
            });
    }
}
