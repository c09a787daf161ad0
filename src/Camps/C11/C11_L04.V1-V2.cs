/*
 * Builds two picture parts about rubbish: a twelve-page story of a party garden that is sorted by
 * the wrong rule, and a set of before-and-after pictures of old things put to new use. V1 hands
 * its pages straight to Story, with much of the scenery from Garden and the wrongly filled bins
 * from SortedByFox, which looks its contents up in byColour. V2 keeps speaker, line and both
 * pictures of a thing in one table row, then derives the spoken lines and the pages from that
 * table, so the two stay in step.
 */
namespace Kestova.Camps;

// Fox has sorted everything by colour, and Bear is brown.
public sealed partial class C11_L04
{
    /// <summary>After the party its lanterns are still alight.</summary>
    static Node Garden(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Garden, hour, zoom,
    [
        Cord("#6B4A5A", 8, Enumerable.Range(0, 13).Select(i => new Vector2(-1020 + i * 170, 470 - 50 * MathF.Sin(i % 4 * MathF.PI / 4)))),
        .. Enumerable.Range(0, 4).Select(i => Pic("🏮", -680 + i * 680, 360, 170)), .. with,
    ]);

    // Whatever has the colour of a bin lies in it.
    static readonly Dictionary<string, Sprite[]> byColour = new()
    {
        ["paper"] = [Dyed("🧦", "#3E8BEA"), Dyed("vinegar", "#4FA8F0"), "🫐"],
        ["food"] = ["old-boot", Dyed("vinegar", "#B5713C"), "🧸"],
        ["glass"] = ["🥬", Dyed("🧦", "#3DAE54"), "🐸"],
        ["metal"] = ["banana-skin", Dyed("vinegar", "#FFC93C"), "🌽"],
    };

    /// <summary>
    /// The three things of a bin are laid out by index around the middle one, which sits higher and
    /// is drawn larger. For size 420 the x offsets are about -101, 0 and 101, the heights 84 for
    /// the middle and 46 for its neighbours, and the last argument runs 10, 0, -10. The spacing
    /// counts on lists of three: a fourth thing would land at twice the offset, with nothing on the
    /// left to balance it. A kind that is no key of byColour throws.
    /// </summary>
    static Node SortedByFox(string kind, float x, float size) => Open(kind, x, size, byColour[kind].Select((thing, i) => In(thing, (i - 1) * size * .24f, size * (i == 1 ? .2f : .11f), size * (i == 1 ? .42f : .36f), (i - 1) * -10)));

    /// <summary>
    /// The pages depend on one another. The three mistakes counted on the sixth page (frog in
    /// glass, banana skin in metal, boot in food) are written out again there, as are the yellow
    /// things seen from inside a bin on the fifth, so a change to byColour has to be repeated in
    /// both. The hour goes from evening to night at the sixth page and stays there. Bear has to be
    /// hidden in the food bin from the eighth page to the tenth, because its brown is the joke. On
    /// the last page the order of pieces makes the layers: lid, Panda, front, then the white half
    /// over it.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "What a lovely party. And what a lot of rubbish!")],
            Garden(1.3f, Mood.Evening,
                Table(-20, -270, 620, 210, "#F49DB2"), Pic("🍰", -170, 20, 170), Pic("paper-crown", 20, 20, 170),
                Mess(10, -960, 960, -260, 150), Friend("bear", 560, Pose.SitOnTheGround, 1.55f, -370).Feels(Feeling.Asleep), Pic("🍕", 540, -130, 190).Turned(14), Pic("🥤", 790, -300, 190).Turned(80),
                Mess(6, -400, 960, -355, 200), Friend("owl", -590, Pose.Head, 1.8f, -480).Feels(Feeling.Surprised))),
        ([("fox", "I'll sort it! I'm the fastest!")],
            Garden(1.6f, Mood.Evening, Mess(4, 300, 960, -300, 260), Mess(2, -960, -560, -320, 230), Pic("💨", -430, -230, 260), Friend("fox", 0, Pose.Run, 1.65f, Feet).FacingRight())),
        ([("owl surprised", "Finished? That was only one minute!")],
            Garden(1.25f, Mood.Evening, SortedByFox("paper", -60, 420), SortedByFox("food", 740, 420),
                Friend("fox", 350, Pose.SitOnTheGround, 1.15f, -430).Feels(Feeling.Tired), Pic("💦", 500, 160, 150), Friend("owl", -600, Pose.Hold, 1.85f, -500, "⏱️").Feels(Feeling.Surprised))),
        ([("fox proud", "Green things here, yellow things there. Isn't it beautiful?")],
            Garden(1.4f, Mood.Evening, SortedByFox("glass", -590, 640), SortedByFox("metal", 600, 640), Friend("fox", 10, Pose.Cheer, 1.45f, -420))),
        ([("owl surprised", "You sorted it by colour!")],
            View(Place.Garden, Mood.Evening, 1.9f, Friend("fox", 330, Pose.Cheer, 1.4f, -340).Feels(Feeling.Proud), Friend("owl", -200, Pose.Mouth, 1.9f, -560).Feels(Feeling.Surprised).Floating(),
                Stretched(InABin, 0, 0, 1930, 1090), In("banana-skin", -560, -220, 440, -12), In("🌽", 90, -250, 420, 40), In(Dyed("vinegar", "#FFC93C"), 660, -160, 520, 24))),
        ([("fox shy", "How many mistakes are there? One, two, three!")],
            View(Place.Garden, Mood.Night, 1.2f, [.. new[] { ("glass", "🐸"), ("metal", "banana-skin"), ("food", "old-boot") }.Select((bin, i) => AsOne(Open(bin.Item1, 0, 440, In(bin.Item2, 0, 110, 300)), Text($"{i + 1}", 170, 0, 330, 200, 200, "#FFD44F", weight: 800)).At(-415 + i * 390, 50)),
                Friend("fox", -780, Pose.Shoulders, 1.15f, -430).Feels(Feeling.Shy), Friend("owl", 780, Pose.Count, 1.25f, -430)])),
        ([("owl", "Glass here, glass there! Glass goes with glass.")],
            Garden(1.5f, Mood.Night, [.. new[] { ("paper", "#4FA8F0"), ("metal", "#FFC93C"), ("glass", "#4DBB5F") }.Select((bin, i) => Open(bin.Item1, -180 + i * 425, 470, In(Dyed("vinegar", bin.Item2), 0, 200, 430, 8 - i * 8))),
                Friend("owl", -640, Pose.Point, 1.6f, -440).FacingRight()])),
        // Whoever looks well sees it before she does.
        ([("rabbit worried", "Where's Bear? He was asleep on the grass.")],
            Garden(1.7f, Mood.Night, Glow(150, -250, 1200), Shut("food", 730, 330).At(730, -300), Pic("💤", 850, 80, 160),
                Pic("tufts", -190, -300, 260), Pic("tufts", 530, -310, 260), Pic("pillow", -30, -250, 330), Pic("nightcap", 270, -300, 250), Friend("rabbit", -560, Pose.Shoulders, 1.35f, -420))),
        ([("owl", "Shh! The brown bin is snoring.")],
            Garden(1.6f, Mood.Night, Glow(330, -60, 1500), Group("bin", 340, Feet, 0, 0, [.. Front("food", 720), Flap("food", 720).At(0, 590).Turned(-3).Bobs(0, 50, .2f, .5f).Bobs(0, 50, 1.4f, .5f).Bobs(0, 50, 2.6f, .5f)]),
                Pic("💤", 740, 300, 290), Friend("owl", -430, Pose.Hush, 1.8f, -470))),
        ([("bear tired", "Brown bear, brown bin! Fox sorted me.")],
            Garden(1.9f, Mood.Night, Glow(250, 60, 1500), Open("food", 270, 610, BearIn(610, Pose.WakeUp), In("old-boot", -200, 55, 190, 12), In("🧸", 200, 55, 190, -10)), Friend("fox", -560, Pose.Head, 1.5f, Feet).Feels(Feeling.Shy))),
        ([("owl surprised", "And where's Panda?")],
            View(Place.Garden, Mood.Night, 2.1f, Torchlight(60, -120, 1000), Friend("owl", -420, Pose.Hold, 2.1f, -640, "🔦").Feels(Feeling.Surprised), Near("bush", 560, -290, 900), Eyes(620).At(560, -520), Near("roses", 800, -420, 700))),
        // He is black and white.
        ([("panda laughs", "Here! I'm black and white. It wasn't easy!")],
            Garden(1.5f, Mood.Night, Glow(220, 60, 1500),
                AsOne(Lid("black", 720)).At(270, Feet), Box(418, Feet + 696, 288, 360, 57, "#FFFFFF", "#CBD6E6").Turned(-4), Friend("panda", 270, Pose.Cheer, 1.15f, -140).Floating(), AsOne(Front("black", 720)).At(270, Feet),
                // Its other half is white.
                Cut("M 0 0 H 302 L 238 504 H 0 Z", 20, "#FFFFFF", "#CBD6E6").At(270, Feet + 547), Box(432, Feet + 533, 324, 65, 29, "#FFFFFF", "#E6EEF7"),
                Friend("fox", -600, Pose.Shrug, 1.5f, Feet).Feels(Feeling.Shy))));

    // What was rubbish a moment ago already does something else.
    public Node V2()
    {
        // The last argument grows with the zoom: 1.5 gives 50, 1.3 gives 38. The two night gardens
        // below call Landscape themselves, one with that same 50 at zoom 1.5, the other with 70 at
        // 1.8, where this would give 68.
        static Node Land(Place place, float zoom, Mood hour = Mood.Day) => Landscape(new(place, hour), zoom, 0, 60 * zoom - 40);
        // A thick stroke on a circle makes the rubber: with radius .37 and width .24 of the size
        // it reaches from .25 to .49, and the thin light ring lies just at its inner edge. The
        // swing below paints the lower half of its tyre a second time, in front of Jun, with
        // radius 163 and width 106. Those are .37 and .24 of its size 440, so a change to these
        // factors or to that size must be carried over to the arc, or the two halves no longer
        // meet.
        static Node Tyre(float x, float y, float size) => AsOne(
            Stroke(Drawn.Circle(0, 0, size * .37f), size * .24f, "#4A5062", "#2B3040").At(x, y), Stroke(Drawn.Circle(0, 0, size * .27f), size * .03f, "#8A92A8").At(x, y));
        // Both pictures of the jam row send their bear through here, so he is equally round and
        // wears the same red moustache before and after.
        static Node Jam(Node bear) => bear.Round(.8f).WithMoustache("#D9304A");
        (string Who, string Line, Node[] Old, Node[] New)[] things =
        [
            ("mei", "Wait! This isn't rubbish. We can use it again!",
                [Land(Place.Kitchen, 1.6f, Mood.Evening), Glow(-300, 40, 1300), Open("food", 480, 700, In("banana-skin", -140, 60, 250, 10), In(Core, 100, 80, 260, -12)), Friend("mei", -300, Pose.Hold, 1.95f, -560, $"{Jar}/empty"), Pic("✨", 0, -150, 170)], []),
            ("jun", "This tyre can't go on a car any more. But it can fly!",
                [Land(Place.Street, 1.3f), Pic("🚗", -420, -170, 780), Friend("jun", 330, Pose.Push, 1.3f, Feet).AtIt().FacingRight(), Tyre(720, -190, 400)],
                [Land(Place.Garden, 1.4f), Near("bough", 420, 420, 1300), Group("swing", 120, 560, 0, 0,
                        Cord("#C99B5E", 15, new(-130, 0), new(-130, -430)), Cord("#C99B5E", 15, new(130, 0), new(130, -430)), Tyre(0, -610, 440), Friend("jun", 0, Pose.Sit, 1.1f, -760).Feels(Feeling.Laughs).Floating(),
                        Stroke($"M {Point(-163, 0)} A 163 163 0 0 0 {Point(163, 0)}", 106, "#3C4254", "#2B3040").At(0, -610)).Turned(-24).Turns(20, .8f, 1.3f).Turns(-20, 2.2f, 1.3f),
                    Friend("mei", 690, Pose.Cheer, 1.2f, Feet)]),
            ("mei", "The jam is in Bear now. And the jar is a lamp!",
                [Land(Place.Kitchen, 1.5f, Mood.Evening), Jam(Friend("bear", 60, Pose.Hold, 1.7f, -430, $"{Jar}/jam")).Feels(Feeling.Yummy)],
                [Landscape(new(Place.Garden, Mood.Night), 1.8f, 0, 70), Glow(60, -60, 1700), Friend("mei", -500, Pose.Clap, 1.5f, -430), Jam(Friend("bear", 600, Pose.Stand, 1.35f, -430)).Feels(Feeling.Yummy), Glowing($"{Jar}/fireflies", 20, -110, 620)]),
            ("jun", "A big box, scissors, five minutes … and off to the moon!",
                [Land(Place.Room, 1.5f, Mood.Rain), Pic(Sheet, 320, -160, 640), Friend("jun", -380, Pose.Hold, 1.5f, Feet, "✂️")],
                [Landscape(new(Place.Garden, Mood.Night), 1.5f, 0, 50), Pic("🌕", 620, 250, 420), Pic("✂️", 420, -340, 220), Pic("open-box", 700, -290, 330), AsOne(Pic("🔥", 0, -470, 300).Turned(180), Pic("cardboard-rocket", 0, 0, 860), Pic("👦🏻", 0, -12, 200)).At(-180, 30).Turned(-24).Bobs(60, 60, .2f, .9f)]),
            ("mei", "This T-shirt is too small for Dad. But not for him!",
                [Land(Place.Bedroom, 1.5f), Friend("dad", 60, Pose.Hold, 1.3f, -440, "t-shirt-striped").Feels(Feeling.Sad)],
                [Land(Place.Garden, 1.5f), Plank(240, -150, 40, 620, "#B97B4B"), Plank(240, 20, 760, 40, "#B97B4B"), Pic("t-shirt-striped", 240, -60, 520), Oval(240, 250, 270, 270, "#F6D9A0", "#E0B56E"), Oval(190, 270, 34, 44, "#3B2A33"), Oval(290, 270, 34, 44, "#3B2A33"),
                    Stroke("M -60 0 Q 0 50 60 0", 12, "#3B2A33").At(240, 220), Pic("farmer's hat", 240, 370, 560), Pic("🍅", -40, -310, 190), Pic("🍅", 500, -310, 190), Pic("🍅", 690, -320, 170),
                    Friend("🐦‍⬛", 560, Pose.Stand, .8f, 36), Friend("dad", -330, Pose.Point, 1.35f, -430).FacingRight().Feels(Feeling.Laughs), Friend("mei", -740, Pose.Laugh, 1.15f, -430)]),
            ("jun", "The other boot is lost. This one gets a new job!",
                [Land(Place.Street, 1.7f, Mood.Rain), Friend("jun", -380, Pose.Shrug, 1.5f, -430), Pic("old-boot", 330, -170, 540)],
                [Land(Place.Garden, 1.8f), Near("bough", 330, 400, 1300), Cord("#C99B5E", 14, new(-40, 480), new(0, 200)), Cord("#C99B5E", 14, new(420, 470), new(400, -60)), Friend("🐦", 130, Pose.Stand, 1, 90).Floating().Feels(Feeling.Sings), Pic("old-boot", 250, -30, 680), Pic("🎵", 520, 260, 190),
                    Friend("jun", -500, Pose.Listen, 1.5f, -430)]),
            ("mei", "Use old news again: it keeps the sun off Grandpa.",
                [Land(Place.Park, 1.5f), Pic("☀️", 340, 330, 360), Friend("grandpa", 120, Pose.Head, 1.4f, -430).Feels(Feeling.Tired), Friend("mei", -500, Pose.Hold, 1.3f, -430, "📰")],
                [Land(Place.Park, 1.6f), Pic("☀️", 720, 340, 330), Friend("grandpa", 240, Pose.Wave, 1.2f, -440).Feels(Feeling.Proud).Behind(Pic("paper-hat", 0, 0, 0), -.5f, 1.25f), Friend("mei", -460, Pose.Clap, 1.4f, -430)]),
        ];
        // Row 0 has an empty New and the rows from 1 on have both pictures; doubleStart equals the
        // index of that first double row. Whoever puts another single picture in front has to look
        // at this number too.
        var part = new C11_L04_V2 { doubleStart = 1 };
        // Lines and pages come from the same array in the same order, so line i belongs to page i.
        Tell(part, [.. things.Select(t => (t.Who, t.Line))]);
        return On(Place.Playground, Scene(part, things.Select((t, i) =>
        {
            // The first row gets its "new" node as well, with nothing in it, so every page has the
            // same two children under the same names. The new picture is wrapped in Later, the old
            // one is not.
            var page = Page(Place.Playground, Whole("old", t.Old), Later(Whole("new", t.New)));
            // Page 0 is the one page left outside Later, so the scene has something to open with.
            // On the others Later is nested: once around the page and once around its new picture.
            return i == 0 ? page : Later(page);
        })));

        // The inner braces add to the collection that the node already has instead of assigning a
        // new one. An empty array is fine and gives an empty node.
        static Node Whole(string name, Node[] with) => new Node(name) { With = { with } }.Fill();
    }
}
