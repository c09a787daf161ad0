/*
 * Builds a night scene told in 18 lines, counted from 0: four tent lights go on, five things in
 * one big tent go on and then off, and the four lights go off again. V6 makes the nodes, keeps
 * those that the clicks need in a C1_L08_V6 and hands the layers to Scene. Line numbers hold it
 * together: WithLines, ViewsOfLines and the darkness in InTheBigTent all count on the order of the
 * lines in Tell. Places in itemsList matter as much, for they are the numbers that ClickItem
 * receives.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Four tents by night, and whoever is afraid of the dark in them. Then all of them meet in one tent.
public sealed partial class C1_L08
{
    public Node V6()
    {
        var part = new C1_L08_V6 { wrongSign = WrongSign(200) };
        // Made before the lights, because the red tent takes this same node: what happens to
        // part.fox happens to the fox in that tent.
        part.fox = Friend("fox", 0, Pose.SitOnTheGround, .62f, -215);
        (string Name, Color Colour, Node Who, Vector2 At)[] lights =
        [
            ("red", Color.Red, part.fox, new(-680, -90)), ("blue", Color.Blue, Camper("🐘", .62f), new(-235, 20)),
            ("green", Color.Green, Camper("🐾🐸", .62f), new(235, 10)), ("yellow", Color.Yellow, Camper("🐥", .7f), new(680, -90)),
        ];
        Tell(part,
        [
            .. lights.Select(l => $"Turn on the {l.Name} light."),
            "TV on, please!",
            "Radio on! La, la, la!",
            "Where is the torch? Turn it on.",
            "And the computer!",
            "Wash, wash! The machine, please.",
            "Turn the machine off.",
            "No more computer!",
            "Torch off, please.",
            "Shh! Turn the radio off.",
            "And the TV. It's late!",
            "Green light, good night!",
            "Yellow light, good night!",
            "Blue light, good night!",
            "Now the red light. Good night, Fox!",
        ]);
        (string Name, Sprite Picture, string Who, float Size, Vector2 At)[] others =
        [
            ("TV", PictureOf("TV"), "🐈", .62f, new(-780, -170)), ("radio", PictureOf("radio"), "🐾🐸", .56f, new(-420, -170)), ("torch", "🔦", "🐥", .54f, new(0, -165)),
            ("computer", "💻", "🐁", .9f, new(420, -170)), ("washing machine", "washing-machine", "🐧", .5f, new(780, -120)),
        ];
        part.itemsList =
        [
            .. lights.Select(l => Group($"{l.Name} light", l.At.X, l.At.Y, 430, 560, new Shape { Color = Color.Clear },
                Later(AsOne(GlowAt(0, 60, 900), Tent(l.Colour), l.Who, Lamp(l.Colour, isOn: true))))),
            .. others.Select(o =>
            {
                var rests = AsOne(Dim(o.Picture, 0, 0, 320), Friend(o.Who, 0, Pose.Sleep, o.Size, 110));
                // The sleeper is used twice, as a child of the group and as what Instead refers
                // to, so both must be the same node.
                return Group(o.Name, o.At.X, o.At.Y, 320, 380, new Shape { Color = Color.Clear },
                    Later(AsOne(new Instead { of = rests }, GlowAt(0, 20, 640), Pic(o.Picture, 0, 0, 330).Floating(), Friend(o.Who, 0, Pose.Laugh, o.Size, 110))),
                    rests);
            }),
        ];
        for (var i = 0; i < part.itemsList.Length; i++) part.itemsList[i].Calls(part.ClickItem, i);
        // As long as it is dark one sees only eyes.
        part.maskList = [.. lights.Select(l => Group($"dark {l.Name}", l.At.X, l.At.Y, 0, 0,
            Tent(l.Colour),
            Cut(Outline, 16, "#141A48C0"),
            Eyes(0, -60, .5f).With(new WithLines { To = 8 }),
            Pic("💤", 0, -40, 150).With(new WithLines { From = 9 }),
            Lamp(l.Colour.Darker(.3f), isOn: false)))];
        // Places 0 to 3 are the lights, and the rest go into itemPanel. Each lit tent has the same
        // At as its dark one in maskPanel, which comes before it in the scene, so it covers that
        // one.
        part.lightPanel = Group("lights", 0, 0, World.Width, World.Height, part.itemsList[..4]);
        part.maskPanel = Group("darkness", 0, 0, World.Width, World.Height, [new Backdrop(Place.Forest, Mood.Night), .. part.maskList]);
        part.itemPanel = Later(Group("things", 0, 0, World.Width, World.Height, [new Backdrop(Place.CampSite, Mood.Night), .. InTheBigTent(), .. part.itemsList[4..]]));
        Vector3 all = new(0, 0, 1), left = new(-420, -25, 1.6f), right = new(420, -25, 1.6f);
        part.itemPanel.Add(new ViewsOfLines { Views = [all, all, all, all, left, left, left, right, right, right, right, left, left, left] });
        return Scene(part, part.maskPanel, part.lightPanel, part.itemPanel, part.wrongSign);
    }

    // They are awake until it is time to sleep.
    static Node Camper(string who, float size) => AsOne(
        AsOne(new WithLines { To = 13 }, Friend(who, 0, Pose.Wave, size, -215)),
        AsOne(new WithLines { From = 14 }, Friend(who, 0, Pose.Sleep, size, -215)));

    /// <summary>
    /// In a path y runs downwards, while nodes count it upwards: the foot at 215 here lies at -215,
    /// where Camper and the fox are placed.
    /// </summary>
    const string Outline = "M -225 215 Q -180 -20 0 -190 Q 180 -20 225 215 Z";

    static Node Tent(Color colour) => AsOne(
        Oval(0, -215, 500, 60, "#0B103070"),
        Cut(Outline, 16, colour.Lighter(.25f), colour),
        Cut("M -110 215 Q -80 60 0 -70 Q 80 60 110 215 Z", 10, colour.Lighter(.6f), colour.Lighter(.4f)));

    static Node Lamp(Color colour, bool isOn) => AsOne(
        isOn ? GlowAt(0, 235, 420) : null,
        Box(0, 300, 60, 30, 10, "#2E2A44"),
        Oval(0, 235, 126, 126, isOn ? colour.Lighter(.45f) : colour, colour),
        Oval(-24, 262, 28, 34, "#FFFFFF90"));

    /// <summary>
    /// The first shape leaves an opening with its tip in the middle, through which the camp site is
    /// seen. The row of ovals falls off to both sides with it: y is 400 at x = 0 and 300 at x =
    /// 400. The layers of darkness come before the things in itemPanel, so these are not dimmed by
    /// them.
    /// </summary>
    static IEnumerable<Node> InTheBigTent() =>
    [
        Cut("M -1000 -560 H 1000 V 560 H 700 Q 430 100 0 -420 Q -430 100 -700 560 H -1000 Z", 0, "#E98A4E", "#A84A34"),
        Box(0, -325, 1960, 440, 0, "#7A4A6A", "#4E2E52"),
        .. SideBySide(9, 200).Select((x, i) => Oval(x, 400 - MathF.Abs(x) * .25f, 44, 52, Strong[i % Strong.Length].Lighter(.3f))),
        // With everything that goes off it is a little darker.
        .. Enumerable.Range(10, 4).Select(line => Darkness("#141A4838").With(new WithLines { From = line })),
    ];
}
