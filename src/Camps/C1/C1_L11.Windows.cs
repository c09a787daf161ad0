using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Four windows in a dark room. First each of them is seen from near.
public sealed partial class C1_L11
{
    static readonly Color[] shutters = ["#F2647A", "#F5A623", "#3DB8A0", "#5B7FE0"], beams = ["#FFE9A0", "#FFF8D8", "#FFB08A", "#A9C4FF"];

    public Node V3()
    {
        var part = new C1_L11_V3();
        Tell(part, "This is the morning. Good morning!", "This is the afternoon. Good afternoon!", "This is the evening. Good evening!", "This is the night. Good night!",
            "Open the window! Where is the morning?", "Where is the afternoon?", "Where is the evening?", "Where is the night?",
            "Cock-a-doodle-doo! When is that?", "The sun is high. When is that?", "The sun goes down. When is that?", "I see the moon and the stars. When is that?");
        float[] places = [.. SideBySide(4, 440)];
        Node[] light = [.. places.Select((x, i) => Later(LightOnTheFloor(i, x)))];
        part.itemsList = [.. places.Select((x, i) => Group($"window {i}",
            x, 110, 400, 560, new Shape { Color = Color.Clear, Radius = 44, Border = 22, BorderColor = Color.White },
            Closed(shutters[i]).With(new Instead { of = light[i] })).Calls(part.ClickItem, i))];
        return Scene(part,
        [
            Box(0, 165, 1960, 750, 0, "#6C5BA6", "#8A74BE"),
            Box(0, -375, 1960, 340, 0, "#7A4F5C", "#55374A"),
            Box(0, -206, 1960, 18, 0, "#B9A6E0"),
            .. light,
            .. places.Select((x, i) => Group($"sky {i}", x, 110, 380, 540, new Mask { Radius = 44 }, Outside(i).Sized(.5f))),
            .. part.itemsList,
            AsOne([new PagesOfLines(), .. places.Select((_, i) => AsOne(Outside(i), WideOpen(shutters[i]))), new Node("nothing")]),
            part.wrongSign = WrongSign(200),
        ]);
    }

    static Node Closed(Color colour) => Group("cover", 0, 0, 390, 540, Shutter(-95, 0, 186, 530, colour), Shutter(95, 0, 186, 530, colour));

    static Node Shutter(float x, float y, float width, float height, Color colour) => Panel("shutter", x, y, width, height, colour,
        Enumerable.Range(0, 5).Select(i => Pill("slat", 0, (2 - i) * height * .19f, width * .75f, height * .075f, colour.Darker(.15f))));

    static Node WideOpen(Color colour) => AsOne(
        Shutter(-880, 0, 260, 1160, colour),
        Shutter(880, 0, 260, 1160, colour),
        Plank(0, -480, 1960, 200, "#FFF4E4"));

    // The cat knows where it is nice.
    static Node LightOnTheFloor(int hour, float x) => AsOne(
        Cut("M -190 0 H 190 L 270 190 H -270 Z", 0, beams[hour].Fade(.75f), beams[hour].Fade(.15f)).At(x, -290),
        Friend("🐈", x, hour switch { 0 => Pose.Bow, 1 => Pose.Lie, 2 => Pose.Sit, _ => Pose.Sleep }, .6f, -345));

    static Node Outside(int hour) => Group("outside", 0, 0, World.Width, World.Height, hour switch
    {
        0 =>
        [
            Landscape(new(Place.Farm), 1.3f, 0, -60),
            Pic("🌞", -10, 210, 400).Floating(),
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
            Pic("🌞", 40, 330, 560).Floating().Moves(40, 150, .2f, 2.5f),
            Oval(0, -520, 2300, 900, "#8A5A8C", "#5B3B70"),
            Friend("fox", -150, Pose.Eat, .9f, -300, "🍜").AtIt(),
            Friend("🐑", 210, Pose.Sit, .9f, -300).Looks(-8),
        ],
        _ => new Node[]
        {
            Landscape(new(Place.Forest, Mood.Night), 1.2f, 0, -60),
            Pic("🌙", 130, 280, 380).Floating(),
            Pic("⭐", -240, 390, 130).Floating(),
            Pic("⭐", -90, 210, 90).Floating(),
            Friend("fox", 150, Pose.Sleep, .9f, -330, wears: "nightcap"),
            Friend("🦉", -220, Pose.Cheer, 1, -360),
        },
    });
}
