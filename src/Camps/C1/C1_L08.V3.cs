/*
 * Shows four pieces of clothing, first dirty, then clean, with a yes-or-no question and a washing
 * machine in between. V3 tells nine lines and lays out nine pages to match, the fifth of them
 * empty for the question. Names tie the parts together: the animators find their nodes by paths
 * made of page names and the group name "cloth". The two answers and the machine are kept in a
 * C1_L08_V3, whose ClickYesBtn and ClickNoBtn the buttons call.
 */
namespace Kestova.Camps;

// Each of the dirty clothes is somebody's home. Clean ones are even better.
public sealed partial class C1_L08
{
    /// <summary>
    /// Name is a key as well as a word to be spoken: Cloth looks the picture up by it, and the
    /// tracks expect pages called "dirty" or "clean" and that name. State goes into the names of
    /// the motions. The order is that of the pages below.
    /// </summary>
    static readonly (string State, string Name, Sprite Picture, string Are)[] clothes =
    [
        ("Shirt", "T-shirt", "👕", "is"),
        ("Socks", "socks", "🧦", "are"),
        ("Skirt", "dress", "👗", "is"),
        ("Pants", "jeans", "👖", "are"),
    ];

    public Node V3()
    {
        var part = new C1_L08_V3();
        Tell(part,
        [
            .. clothes.Select(c => $"Oh no! The {c.Name} {c.Are} dirty."),
            "Are they dirty? Yes or no?",
            .. clothes.Select(c => $"Look! The {c.Name} {c.Are} clean."),
        ]);
        // No motion is called "-". The dirty ones turn and come back to 0, which suits cloths that
        // hang straight; the clean ones scale and come back to 1, so the tilt of the T-shirt and
        // the jeans is left alone.
        part.animator = new Animator
        {
            First = "-",
            Motions = [.. clothes.SelectMany(c => new[]
            {
                new Motion { Name = $"Dirty {c.State}", Length = 1.2f, Tracks = [Track.Of($"pages/dirty {c.Name}/cloth", Moves.Turn, (0, 0), (.2f, -6), (.5f, 6), (.8f, -4), (1.2f, 0))] },
                new Motion { Name = $"Clean {c.State}", Length = 1.2f, Tracks = [Track.Of($"pages/clean {c.Name}/cloth", Moves.Scale, (0, 1), (.35f, 1.12f), (.7f, 1), (.95f, 1.05f), (1.2f, 1))] },
            })],
        };
        part.mainImg = Group("clothes", 0, 0, World.Width, World.Height,
            Group("pages", 0, 0, World.Width, World.Height, [new PagesOfLines(), .. DirtyClothes(), AsOne(), .. CleanClothes()]),
            part.animator);
        part.washingMachine = Later(InTheMachine());
        // Makes one answer: the button gets its action first and then goes into the group that
        // carries shape and word. The two calls differ in y by 240, which leaves 50 between
        // buttons 190 high.
        Node Answer(string word, Color colour, float y, Action pressed)
        {
            var button = new Button();
            button.Clicked.Add(pressed);
            return Later(Group(word,
                795, y, 290, 190, new Shape { Color = colour, Radius = 95, Lip = 18, Shadow = 12 }, button,
                Text(word, 100, 0, 8, 270, 170, Color.White, weight: 800)));
        }
        part.yesBtn = Answer("Yes", Color.Green, 150, part.ClickYesBtn);
        part.noBtn = Answer("No", Color.Red, -90, part.ClickNoBtn);
        return Scene(part, part.mainImg, part.washingMachine, part.yesBtn, part.noBtn);
    }

    /// <summary>
    /// A name that is not in clothes throws at First. The group has to be called "cloth", or the
    /// tracks of V3 won't find it.
    /// </summary>
    static Node Cloth(string name, float x, float y, float size, bool isDirty)
    {
        var picture = clothes.First(c => c.Name == name).Picture;
        return Group("cloth", x, y, size, size, Pic(isDirty ? Dirty(picture) : picture, 0, 0, size).Floating());
    }

    /// <summary>
    /// The line passes through y at x = -300 and 300 and rises towards both ends. Pegs between
    /// these two points therefore take about the same y: the T-shirt has a line at 390 and pegs at
    /// 390.
    /// </summary>
    static Node ClothesLine(float y) => Cord("#FFF6E0", 12, new(-980, y + 50), new(-300, y), new(300, y), new(980, y + 60));

    static Node Peg(float x, float y) => Box(x, y, 34, 110, 14, "#FF9A4A", "#E0762E");

    static Node[] DirtyClothes() =>
    [
        Named("dirty T-shirt", Page(Place.Farm,
            ClothesLine(390),
            Cloth("T-shirt", 240, 150, 860, true), Peg(90, 390), Peg(390, 390),
            Oval(-480, -420, 900, 200, "#9A6A45", "#6B432A"),
            Friend("🐖", -500, Pose.Laugh, 1.55f, -430),
            MudAt(-420, -150, 130))),
        Named("dirty socks", Page(Place.Forest,
            Friend("🐁", -190, Pose.Wave, 1.7f, 120),
            Cloth("socks", 0, -60, 960, true),
            Friend("🐌", 690, Pose.Stand, .9f, -420),
            Pic("scenery/wildflowers", -780, -400, 620)).Calm()),
        Named("dirty dress", Page(Place.Garden, Mood.Rain,
            ClothesLine(430),
            Cloth("dress", -120, 110, 900, true), Peg(-210, 450), Peg(-30, 450),
            Friend("🐾🐸", -120, Pose.Sit, 1, -450),
            Friend("🦆", 600, Pose.Laugh, 1.3f, -440))),
        Named("dirty jeans", Page(Place.Hills, Mood.Evening,
            Friend("🐥", -90, Pose.Wave, .7f, 250), Friend("🐥", 110, Pose.Laugh, .7f, 250),
            Cloth("jeans", 0, -50, 960, true),
            Friend("🐔", -640, Pose.Stand, 1.4f, -430).Feels(Feeling.Surprised))),
    ];

    static Node[] CleanClothes() =>
    [
        // He is clean, too.
        Named("clean T-shirt", Page(Place.Hills,
            Cord("#FFF6E0", 10, new(-420, -130), new(-80, 60), new(160, 160)),
            Cloth("T-shirt", 260, 150, 720, false).Turned(-16),
            Friend("🐖", -560, Pose.Hold, 1.35f, -420),
            Friend("🐦", 760, Pose.Fly, .6f, -120),
            Pic("scenery/wildflowers", 780, -430, 620))),
        Named("clean socks", Page(Place.Bedroom, Mood.Night,
            GlowAt(0, 40, 1500),
            Friend("🐁", -170, Pose.Laugh, 1.5f, 90), Friend("🐁", 120, Pose.Wave, 1.5f, 0),
            Cloth("socks", 0, -90, 900, false))),
        Named("clean dress", Page(Place.Garden,
            ClothesLine(430),
            Cloth("dress", -120, 110, 900, false), Peg(-210, 450), Peg(-30, 450),
            Friend("🐾🐸", -690, Pose.Jump, 1, -330),
            Friend("🦆", 580, Pose.Cheer, 1.2f, -440))),
        Named("clean jeans", Page(Place.Playground,
            Cloth("jeans", -90, 30, 1000, false).Turned(38),
            Friend("🐥", 210, Pose.Jump, .8f, -330), Friend("🐥", 480, Pose.Laugh, .8f, -400),
            Friend("🐔", 760, Pose.Cheer, 1.2f, -430)).Calm()),
    ];

    // One looks out of it at Fox, who looks in.
    static Node InTheMachine()
    {
        static Node Outside(Feeling feels, params IEnumerable<IPiece?> inside) =>
            Page(Place.Bathroom, [Friend("fox", -130, Pose.Ask, 2, -760).Feels(feels), Friend("pip", 390, Pose.Think, 1.2f, -430), .. inside]);
        // Two pictures of the same drum, turned by 0 and by 130, named "washing 1" and "washing
        // 2". Shown in turn they look like washing going round.
        static Node Turning(int i) => Later($"washing {i + 1}", Outside(Feeling.Laughs,
            Oval(0, -60, 1300, 1160, "#8AD4F890"),
            Group("drum", 0, -60, 0, 0,
                Pic("👕", -300, 190, 380), Pic("🧦", 310, 220, 300), Pic("👗", 290, -200, 380), Pic("👖", -290, -220, 380)).Turned(i * 130),
            FoamAt(0, -420, 1300)));
        // The three views from inside are direct children, as the tracks name them without a path.
        // The picture of the machine and its parts come after them and so lie on top. The animator
        // is off at first, which leaves "still" to be seen until it is enabled.
        return Group("washing machine", 0, 0, World.Width, World.Height,
            Turning(0),
            Turning(1),
            Named("still", Outside(Feeling.Surprised,
                Pic(Dirty("👖"), -330, -350, 420).Turned(-60), Pic(Dirty("👕"), 60, -330, 400).Turned(16), Pic(Dirty("🧦"), 370, -300, 300))),
            Stretched(OutOfTheMachine, 0, 0, World.Width, World.Height),
            Oval(-815, 150, 190, 190, "#8FB8E8", "#4F86CC"), Box(-815, 190, 22, 90, 10, Color.White), Box(-815, -90, 230, 120, 26, "#C3D3E6", "#A9BCD2"),
            new Animator
            {
                Enabled = false,
                Motions = [new()
                {
                    // A round of .8 has two halves: "washing 1" up to .4, then "washing 2", and
                    // over again. "still" is kept hidden all the while.
                    Name = "washes",
                    Length = .8f,
                    Loop = true,
                    Tracks =
                    [
                        Track.Of("still", Moves.Shown, (0, 0)),
                        Track.Of("washing 1", Moves.Shown, (0, 1), (.4f, 0)),
                        Track.Of("washing 2", Moves.Shown, (0, 0), (.4f, 1)),
                    ],
                }],
            });
    }
}
