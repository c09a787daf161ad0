/*
 * Sets up 18 lines, counted from 0, in two places: small tents whose lights go on at the beginning
 * and off at the end, and a big tent where five things go on and off in between. V6 puts lights,
 * things and four extras into one itemsList, whose places are what ClickItem receives, and then
 * cuts it into slices for the panels. The extras change by themselves with the lines. Tell,
 * WithLines, Unasked and ViewsOfLines share the same line numbers and must be changed together.
 */
namespace Kestova.Camps;

// Four tents by night, and whoever is afraid of the dark in them. Then all of them meet in one tent.
public sealed partial class C1_L08
{
    public Node V6()
    {
        var part = new C1_L08_V6 { wrongSign = WrongSign(200) };
        part.fox = Friend("fox", 0, Pose.SitOnTheGround, .62f, -215);
        (string Name, Color Colour, Node Who, Vector2 At)[] lights =
        [
            ("red", "#E5303F", part.fox, new(235, 10)), ("blue", Color.Blue, Camper("🐘", .62f), new(-680, -90)),
            ("green", Color.Green, Camper("🐾🐸", .62f), new(680, -90)), ("yellow", Color.Yellow, Camper("🐥", .7f), new(-235, 20)),
        ];
        Tell(part,
        [
            .. lights.Select(l => $"Turn on the {l.Name} light."),
            "TV on, please!",
            "Radio on! La, la, la!",
            "Where is the torch? Turn it on.",
            "And the computer!",
            "Now turn on the washing machine.",
            "Turn the machine off.",
            "No more computer!",
            "Torch off, please.",
            "Shh! Turn the radio off.",
            "And the TV. It's late!",
            "Green light, good night!",
            "Yellow light, good night!",
            "Blue light, good night!",
            "Now the red light. Good night!",
        ]);
        // Whoever it belongs to sits on it, or beside the torch.
        (string Name, Sprite Picture, float Wide, string Who, float Size, Vector2 Sits, Vector2 At)[] others =
        [
            ("TV", PictureOf("TV"), 330, "🐈", .62f, new(0, 100), new(-445, -125)), ("radio", PictureOf("radio"), 330, "🐾🐸", .56f, new(-40, 70), new(450, -125)),
            ("torch", "🔦", 240, "🐥", .75f, new(-100, -142), new(-770, -125)),
            ("computer", "💻", 330, "🐁", .9f, new(0, 130), new(20, -125)), ("washing machine", "washing-machine", 350, "🐧", .5f, new(0, 150), new(800, -170)),
        ];
        // Thanks to these, what is asked for is never the only one that is still off, or still on.
        static Node Unasked(string name, float x, float y, int shines, Node off, Node on) => Group(name, x, y, 190, 190, new Shape { Color = Color.Clear },
            off.With(new WithLines { To = shines - 1 }), on.With(new WithLines { From = shines }));
        // Places 0 to 3 are the lights, 4 to 8 the things, 9 the white light, 10 and 11 the
        // lanterns, and 12 the phone. The slices for the panels rely on this.
        part.itemsList =
        [
            .. lights.Select(l => Group($"{l.Name} light", l.At.X, l.At.Y, 430, 560, new Shape { Color = Color.Clear },
                Later(AsOne(GlowAt(0, 60, 900), Tent(l.Colour), l.Who, Lamp(l.Colour, isOn: true))))),
            .. others.Select(o =>
            {
                // Makes a new figure with each call, one asleep and one laughing, both on the same
                // spot.
                Node Owner(Pose pose) => Friend(o.Who, o.Sits.X, pose, o.Size, o.Sits.Y);
                // Keeps the lower edge at -165 whatever the width: 330 gives y = 0, and the torch
                // with 240 gives -45. The torch also moves 70 to the right, since its owner sits
                // beside it, which a negative Sits.Y tells.
                var things = new Vector2(o.Sits.Y < 0 ? 70 : 0, o.Wide / 2 - 165);
                var rests = AsOne(Dim(o.Picture, things.X, things.Y, o.Wide), Owner(Pose.Sleep));
                return Group(o.Name, o.At.X, o.At.Y, 320, 380, new Shape { Color = Color.Clear },
                    Later(AsOne(new Instead { of = rests }, GlowAt(0, 20, 640), Pic(o.Picture, things.X, things.Y, o.Wide).Floating(), Owner(Pose.Laugh))),
                    rests);
            }),
            Unasked("white light", 0, -275, 4, LampPost(isOn: false), LampPost(isOn: true)),
            .. new[] { -615f, 625 }.Select(x => Unasked("lantern", x, 230, 9, TurnedOff("🏮", 150), AsOne(GlowAt(0, 0, 560), Pic("🏮", 0, 0, 150)))),
            Unasked("phone", -212, -205, 9, TurnedOff("📱", 150), AsOne(GlowAt(0, 0, 360), Pic("📱", 0, 0, 150))),
        ];
        for (var i = 0; i < part.itemsList.Length; i++) part.itemsList[i].Calls(part.ClickItem, i);
        // As long as it is dark one sees only eyes.
        part.maskList = [.. lights.Select(l => Group($"dark {l.Name}", l.At.X, l.At.Y, 0, 0,
            Tent(l.Colour),
            Cut(Outline, 16, "#141A48C0"),
            Eyes(0, -60, .5f).With(new WithLines { To = 8 }),
            Pic("💤", 0, -40, 150).With(new WithLines { From = 9 }),
            Lamp(l.Colour.Darker(.3f), isOn: false)))];
        part.lightPanel = Group("lights", 0, 0, World.Width, World.Height, [.. part.itemsList[..4], part.itemsList[9]]);
        part.maskPanel = Group("darkness", 0, 0, World.Width, World.Height, [new Backdrop(Place.Forest, Mood.Night), .. part.maskList]);
        // The lanterns and the phone come before the five things, so that these lie over them
        // where they meet. Slice 4..9 leaves out 9, which is in lightPanel.
        part.itemPanel = Later(Group("things", 0, 0, World.Width, World.Height, [new Backdrop(Place.CampSite, Mood.Night), .. InTheBigTent(), .. part.itemsList[10..], .. part.itemsList[4..9]]));
        Vector3 all = new(0, 0, 1), left = new(-340, -30, 1.55f), right = new(340, -30, 1.55f);
        part.itemPanel.Add(new ViewsOfLines { Views = [all, all, all, all, left, right, left, right, right, right, left, left, right, left] });
        return Scene(part, part.maskPanel, part.lightPanel, part.itemPanel, part.wrongSign);
    }

    // They are awake until it is time to sleep.
    static Node Camper(string who, float size) => AsOne(
        AsOne(new WithLines { To = 13 }, Friend(who, 0, Pose.Wave, size, -215)),
        AsOne(new WithLines { From = 14 }, Friend(who, 0, Pose.Sleep, size, -215)));

    const string Outline = "M -225 215 Q -180 -20 0 -190 Q 180 -20 225 215 Z";

    static Node Tent(Color colour) => AsOne(
        Oval(0, -215, 500, 60, "#0B103070"),
        Cut(Outline, 16, colour.Lighter(.25f), colour),
        Cut("M -110 215 Q -80 60 0 -70 Q 80 60 110 215 Z", 10, colour.Lighter(.6f), colour.Lighter(.4f)));

    /// <summary>
    /// The bulb, 126 across at y = 235, reaches down to 172 and so sits over the tip of the tent at
    /// 190. Unlit it has no glow, and the null is simply passed on.
    /// </summary>
    static Node Lamp(Color colour, bool isOn) => AsOne(
        isOn ? GlowAt(0, 235, 420) : null,
        Box(0, 300, 60, 30, 10, "#2E2A44"),
        Oval(0, 235, 126, 126, isOn ? colour.Lighter(.45f) : colour, colour),
        Oval(-24, 262, 28, 34, "#FFFFFF90"));

    /// <summary>
    /// Lamp draws its bulb at 235, so it is moved down by as much to sit in the middle of its
    /// group. The post comes first and its upper end is hidden behind the bulb.
    /// </summary>
    static Node LampPost(bool isOn) => AsOne(Box(0, -70, 22, 110, 8, "#2E2A44"), Lamp(isOn ? Color.White : "#8A90A8", isOn).At(0, -235));

    // Striped cloth up to its top, a lantern on each side of the door, and a low table on a rug.
    static IEnumerable<Node> InTheBigTent()
    {
        const float narrow = .3f, wide = 1400, high = 620, foot = 130;
        // One stripe, narrower at the top: from 190 to 390 at the foot gives 57 to 117 above.
        // Invariant keeps a decimal point in the numbers; a comma from the user's language would
        // spoil the path.
        static string Stripe(float from, float to) => FormattableString.Invariant($"M {from * narrow} {-high} L {to * narrow} {-high} L {to} {foot} L {from} {foot} Z");
        // Eight seams make seven stripes on each side. Nothing lies between -190 and 190 at the
        // foot, which leaves the door. The last seam is far out because of the slant: its edge is
        // at 840 on top and has passed 1000 by y = 540.
        float[] seams = [190, 390, 590, 800, 1020, 1250, 1500, 2800];
        // From back to front: cloth, door, floor, rug, cords, table and darkness. The cords hang
        // at -615 and 625, where V6 places the lanterns, and the plank lies at -288, just where
        // things with their lower edge at -125 - 165 = -290 come to stand. Change these together.
        return
        [
            .. new[] { -1, 1 }.SelectMany(side => seams.Zip(seams.Skip(1), (from, to) => Stripe(side * from, side * to)).Select((stripe, i) => i % 2 == 0 ? Cut(stripe, 0, "#F08A5D", "#D9663F") : Cut(stripe, 0, "#FFE3B0", "#F4BE7E"))),
            Cut("M -70 -640 H 70 L 105 -330 Q 0 -250 -105 -330 Z", 0, "#F08A5D", "#D9663F"),
            // The door is tied back.
            .. new[] { -1, 1 }.Select(side => Stroke(FormattableString.Invariant($"M {side * 100} -330 Q {side * 120} -80 {side * 196} 140"), 34, "#FFF3D6", "#E9B77A")),
            Box(0, -390, 2 * wide, 520, 0, "#A8683F", "#7A4630"),
            Oval(0, -380, 2300, 400, "#5A6FC0", "#3F4E96"), Oval(0, -380, 2140, 330, "#F7D58A", "#E5B25E"), Oval(0, -380, 2060, 295, "#5A6FC0", "#3F4E96"),
            .. new[] { -615f, 625 }.Select(x => Cord("#5B3A29", 8, new(x, 420), new(x, 290))),
            .. new[] { -900f, -200, 520 }.Select(x => Box(x, -325, 46, 90, 10, "#A5673C", "#7F4A2A")),
            Plank(-190, -288, 1640, 44),
            // With everything that goes off it is a little darker.
            .. Enumerable.Range(10, 4).Select(line => Box(0, 0, 2 * wide, 1300, 0, "#141A4838").With(new WithLines { From = line })),
        ];
    }
}
