/*
 * Shows the four times of the day in four big windows that fill a wall, with drawn curtains over
 * them. V3 lays a shrunken Outside and a guest behind each window, the frames with their curtains
 * over these, and in front the near views in which each hour is first met. The number of the hour,
 * from 0 for the morning to 3 for the night, is the index of place, colour, sky and click alike.
 * SkyAt stands apart from that path: it draws an hour small, for any frame given to it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Four windows, and a cat. First each of them is seen from near.
public sealed partial class C1_L11
{
    /// <summary>
    /// One colour for each hour, used for the curtains on the wall and again for the open shutters
    /// of the near view, so both can be known as the same window.
    /// </summary>
    static readonly Color[] shutters = ["#F2647A", "#F5A623", "#3DB8A0", "#5B7FE0"];

    public Node V3()
    {
        var part = new C1_L11_V3();
        Tell(part, "This is the morning. Good morning!", "This is the afternoon. Good afternoon!", "This is the evening. Good evening!", "This is the night. Good night!",
            "Open the window! Where is the morning?", "Where is the afternoon?", "Where is the evening?", "Where is the night?",
            "Cock-a-doodle-doo! When is that?", "The sun is high. When is that?", "The sun goes down. When is that?", "I see the moon and the stars. When is that?");
        // Four windows fill the wall.
        const float width = 920, height = 372;
        // Morning and afternoon hang above, evening and night below. Windows 920 wide at 476 on
        // either side leave 32 between them, and the rows, 372 high, leave 46, from y 76 down to
        // 30.
        Vector2[] places = [new(-476, 262), new(476, 262), new(-476, -156), new(476, -156)];
        part.itemsList = [.. places.Select((at, i) => Group($"window {i}",
            at.X, at.Y, width, height, new Shape { Color = Color.Clear, Radius = 44, Border = 22, BorderColor = Color.White },
            Closed(shutters[i], width - 10, height - 20)).Calls(part.ClickItem, i))];
        // Skies come first, then the frames, whose clear middle shows them once the curtains are
        // gone. The near views follow in the order of the hours, with an empty node after them,
        // and lie over the wall.
        return Scene(part,
        [
            Box(0, 0, 1960, 1120, 0, "#6C5BA6", "#8A74BE"),
            .. places.Select((at, i) => Group($"sky {i}", at.X, at.Y, width - 20, height - 20, new Mask { Radius = 44 }, Outside(i).Sized(.52f).At(0, 8), InTheWindow(i))),
            .. part.itemsList,
            AsOne([new PagesOfLines(), .. places.Select((_, i) => AsOne(Outside(i), WideOpen(shutters[i]))), new Node("nothing")]),
            part.wrongSign = WrongSign(200),
        ]);
    }

    /// <summary>
    /// Eleven folds share the width, each 4 wider than its share so that no gap shows: at 910 they
    /// are about 83 apart and 87 wide. Odd folds are darker than even ones, which makes the cloth
    /// look pleated. The rail is 32 high and sits 16 below the top, so it ends flush with it.
    /// </summary>
    static Node Closed(Color colour, float width, float height) => Group("cover", 0, 0, width, height,
        new Mask { Radius = 40 },
        Box(0, 0, width, height, 0, colour.Lighter(.35f), colour),
        // Drawn curtains.
        AsOne(SideBySide(11, width / 11).Select((x, i) => Box(x, 0, width / 11 + 4, height, i % 11 == 0 ? 0 : 24, colour.Lighter(i % 2 == 0 ? .3f : .12f), colour.Darker(i % 2 == 0 ? .02f : .16f)))),
        Box(0, height / 2 - 16, width, 32, 0, "#FFF6E6", "#E8D2AE"));

    // The cat jumps onto the sill.
    static Node InTheWindow(int hour)
    {
        // Half a sky is 450 wide here, so a guest at 320 stays inside, at the right for even hours
        // and at the left for odd ones.
        var x = hour % 2 == 0 ? 320 : -320;
        return AsOne(
            AsOne(new WithLines { To = 7 }, Friend("🐈", x, hour switch { 0 => Pose.Bow, 1 => Pose.Lie, 2 => Pose.Sit, _ => Pose.Sleep }, .62f, -186)),
            // When the windows are opened again, somebody else fills them.
            AsOne(new WithLines { From = 8 }, Friend(hour switch { 0 => "🐖", 1 => "🦀", 2 => "🦔", _ => "🦇" }, x, Pose.Cheer, hour == 3 ? .9f : 1.1f, -200)));
    }

    /// <summary>
    /// The five slats are spread evenly around the middle, from .38 of the height down to -.38.
    /// With their own .075 they end at about .42, short of the panel's edge at .5.
    /// </summary>
    static Node Shutter(float x, float y, float width, float height, Color colour) => Panel("shutter", x, y, width, height, colour,
        Enumerable.Range(0, 5).Select(i => Pill("slat", 0, (2 - i) * height * .19f, width * .75f, height * .075f, colour.Darker(.15f))));

    /// <summary>
    /// Leaves 1500 free in the middle, from -750 to 750, and covers what is below -380.
    /// </summary>
    static Node WideOpen(Color colour) => AsOne(
        Shutter(-880, 0, 260, 1160, colour),
        Shutter(880, 0, 260, 1160, colour),
        Plank(0, -480, 1960, 200, "#FFF4E4"));

    /// <summary>
    /// Any hour but 0, 1 and 2 becomes the night. The sun moves up from 130 to 210 in the morning
    /// and down from 250 to 20 in the evening, where the hill, later in the list, covers its lower
    /// edge.
    /// </summary>
    static Node Outside(int hour) => Group("outside", 0, 0, World.Width, World.Height, hour switch
    {
        0 =>
        [
            // The sun comes up in a pink sky.
            Landscape(new(Place.Farm, Mood.Evening), 1.3f, 0, -60),
            Pic("🌞", -10, 130, 460).Floating().Moves(-10, 210, .2f, 2),
            Oval(0, -560, 2100, 720, "#9BDD66", "#5DAE40"),
            Friend("fox", 230, Pose.WakeUp, 1, -330, wears: "nightcap").AtIt(),
            Friend("🐓", -200, Pose.Cheer, 1.1f, -380),
        ],
        1 =>
        [
            Landscape(new(Place.Beach), 1.2f, 0, -60),
            Pic("🌞", -190, 300, 400).Floating(),
            Friend("fox", 130, Pose.Eat, 1.1f, -380, "🍦").AtIt(),
            Pic("🏖️", 520, -160, 480).Floating(),
        ],
        2 =>
        [
            Landscape(new(Place.Hills, Mood.Evening), 1.3f, 0, -60),
            Pic("🌞", 40, 250, 560).Floating().Lit("#FF9A78").Moves(40, 20, .2f, 1.6f),
            Oval(0, -520, 2300, 900, "#8A5A8C", "#5B3B70"),
            Friend("fox", -440, Pose.Eat, .95f, -330, "🍜").AtIt(),
            Friend("🐑", 470, Pose.Sit, .95f, -330).Looks(-8),
        ],
        _ => new Node[]
        {
            Landscape(new(Place.Forest, Mood.Night), 1.2f, 0, -60),
            Pic("🌙", 130, 280, 380).Floating(),
            Pic("⭐", -240, 390, 130).Floating(),
            Pic("⭐", -90, 210, 90).Floating(),
            Friend("fox", 170, Pose.SitOnTheGround, 1, -370, wears: "nightcap").Feels(Feeling.Asleep), Pic("💤", 360, 130, 150),
            Friend("🦉", -220, Pose.Cheer, 1, -360),
        },
    });

    /// <summary>A small sky that shows the time of the day: a low sun with the cock, a high one over the beach, a red one that goes down, the moon.</summary>
    static Node SkyAt(int hour, float x, float y, float width, float height)
    {
        // Half the shorter side is the measure for sun, moon and animals. At 370 by 216 it is 108,
        // so the evening sun is about 140 wide.
        var sun = Math.Min(width, height) * .5f;
        // Morning and evening share the same hills and the same mood; the pale box and the cock
        // make the difference. In both the hill comes after the sun and hides its foot: in the
        // evening the hill's top is at -.2 of the height, above the sun's lower edge.
        return Group($"sky {hour}", x, y, width, height, new Mask { Radius = 40 },
            new Node("view") { With = { new Backdrop(hour switch { 1 => Place.Beach, _ => Place.Hills }, hour switch { 0 or 2 => Mood.Evening, 3 => Mood.Night, _ => Mood.Day }) } }.Fill(),
            hour switch
            {
                0 => AsOne(Box(0, 0, width, height, 0, "#FFC9D866", "#FFF0B066"), Pic("🌞", width * .18f, -height * .06f, sun * 1.1f),
                    Oval(0, -height * .62f, width * 1.4f, height * .72f, "#9BDD66", "#5DAE40"), Pic("🐓", -width * .22f, -height * .16f, sun)),
                1 => AsOne(Pic("🌞", 0, height * .26f, sun * 1.1f), Pic("🏖️", width * .18f, -height * .24f, sun)),
                2 => AsOne(Pic("🌞", 0, -height * .14f, sun * 1.3f).Lit("#FF9A78"), Oval(0, -height * .6f, width * 1.5f, height * .8f, "#8A5A8C", "#5B3B70")),
                _ => AsOne(Pic("🌙", width * .15f, height * .12f, sun), Pic("⭐", -width * .26f, height * .26f, sun * .34f), Pic("🦉", -width * .2f, -height * .22f, sun * .8f)),
            });
    }
}
