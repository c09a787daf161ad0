/*
 * Builds one picture lesson about mice, a cat and words of place: some properties give its words,
 * phrases and places, and seven methods, V1 to V7, each return a ready tree of nodes for one
 * activity. The scenes are put together from small shared helpers such as Little, Cat, Mirror,
 * Chair and Sofa, which draw on two read-only tables, mice and the frames, so a figure looks the
 * same wherever it turns up. V3 and V4 also fill a part object with lists that are matched by
 * position. V5 hangs Eaten components on its dialogue, and these change Mouse's roundness as the
 * lines are shown.
 */
using static Kestova.Camps.MouseThings;

namespace Kestova.Camps;

/// <summary>Six mice dance in the living room. Cat doesn't want to eat them: she wants to dance, too.</summary>
public sealed partial class C4_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The mouse behind the sofa", "🐭");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Beach,
        Place.Meadow,
        Place.Bedroom,
        Place.Kitchen,
        Place.Party,
        Place.ShipDeck,
        Place.Theatre,
    ];

    public override string[] Hosts => ["mouse", "mouse", "mouse", "mouse", "pip", "owl", "🐱", "mouse"];

    /// <summary>
    /// V2 walks this list by index beside its own five pages and five sign positions, so order and
    /// number must fit there. A sixth word would run past the end of both arrays, and two swapped
    /// words would hang over the wrong pictures.
    /// </summary>
    public override Word[] Words =>
    [
        new("in front of", "mouse in front of", "The mouse is in front of the chair."),
        new("next to", "mouse next to", "The mouse is next to the chair."),
        new("between", "mouse between", "The mouse is between two chairs."),
        new("behind", "mouse behind", "The mouse is behind the chair."),
        new("mirror", "tall mirror", "I can see myself in the mirror."),
    ];

    public override Phrase[] Phrases => [("The mouse is behind the sofa.", "mouse behind the sofa"), ("Run to the door, Cat!", "🚪")];

    public override Phrase[] Tale => ["Six mice dance in the living room.", "Cat runs here and there.", "She does not want to eat them; she wants to dance, too."];

    /// <summary>
    /// Size comes before height here, as in Friend: Cat(330, Pose.Listen, .95f, -300) stands at x
    /// 330 with her feet at -300.
    /// </summary>
    static Node Cat(float x, Pose pose, float size, float y, Sprite? holds = null) => Friend("🐱", x, pose, size, y, holds);

    // Baby, skier, Grandpa, runner, cook and princess: no two of the mice are alike.
    static readonly (float Size, Color Shirt, Color Skirt, Sprite? Hat, Clothes Warm, float Round)[] mice =
    [
        (.66f, "#FFD24A", "#F08A24", High("🎀"), Clothes.None, .3f),
        (1.1f, "#7CCB6B", "#3F9A54", null, Clothes.Scarf, 0),
        (1, "#5AAEF7", "#2D6FC9", High("🎩"), Clothes.None, .2f),
        (.82f, "#FF8A70", "#C9414B", High("🧢"), Clothes.Boots, 0),
        (1.15f, "#FFFDF8", "#9FB6D8", High("thimble"), Clothes.None, .75f),
        (.94f, "#B48BE8", "#7446B5", High("👑"), Clothes.Gloves, 0),
    ];

    /// <summary>
    /// These are row numbers in mice, so a row that is moved or put in between changes who is who
    /// in all the scenes. V4 and V6 also use them to read a mouse's own size from the table.
    /// </summary>
    const int Baby = 0, Skier = 1, Grandpa = 2, Runner = 3, Cook = 4, Princess = 5;

    /// <summary>
    /// The size given is multiplied by the mouse's own, so equal arguments don't give equal mice:
    /// at 1.25 Baby becomes 1.25 × .66 = .825. To make different mice equally large, divide first,
    /// as V6 does with 1.2 / mice[who].Size. The height y is where the feet stand, and it isn't
    /// scaled.
    /// </summary>
    static Node Little(int who, float x, Pose pose, float size, float y)
    {
        // A number outside 0 to 5 throws here, before anything is drawn.
        var look = mice[who];
        return Friend("🐭", x, pose, size * look.Size, y, wears: look.Hat).Dressed(look.Shirt, look.Skirt).Wears(look.Warm).Round(look.Round);
    }

    /// <summary>
    /// Each entry pairs the spoken lines with their page. On a page, later pieces lie in front of
    /// earlier ones, so the sofa comes last on the second page and the mice who run to it end up
    /// behind it. A group counts from its own middle and its mask cuts off the rest: Cat begins at
    /// 330, outside the doorway's half width of 205, and slides to 70 to come into view. A step
    /// that follows a move starts at the move's start plus its length, as 2.6 + .7 = 3.3.
    /// </summary>
    public Node V1() => Story(
        ([("mouse", "Nobody is at home. Come out, mice! Let's dance!")],
            Page(Place.LivingRoom,
            [
                .. MouseHigh("#FFD2A6", "#FFF4E2"),
                Hole(210, -235, 330),
                Little(Grandpa, 210, Pose.Walk, .85f, -240),
                Pic("🌷", 455, -80, 190),
                Pic("thimble", 455, -190, 140).Turned(180),
                Little(Baby, 700, Pose.Stand, 1.25f, -90).Comes(1.2f),
                Pic("🧶", 720, -230, 560),
                Plank(-900, 100, 190, 1000, "#A9704A"),
                Friend("mouse", -430, Pose.Wave, 2.2f, -690),
            ])),
        ([("🐱 surprised", "Music? In my living room?"), ("mouse scared", "The cat! Quick, behind the sofa!")],
            Page(Place.LivingRoom,
                Box(600, 110, 470, 640, 24, "#FFF6E6", "#F0D9B5"),
                Group("doorway", 600, 100, 410, 600,
                    new Mask { Radius = 12 },
                    new Shape { Color = "#8A79C9", Bottom = "#5B4A93", Radius = 12, Touchable = false },
                    Cat(330, Pose.Listen, .95f, -300).Moves(70, -300, .1f, .6f)),
                Little(Runner, -60, Pose.Dance, 1.2f, -330).Does(Pose.Run, 2.6f).Moves(-760, -260, 2.6f, .7f).Does(Pose.Stand, 3.3f),
                Friend("mouse", 190, Pose.Dance, 1.5f, -430).Does(Pose.Run, 2.8f).Moves(-360, -345, 2.8f, .8f).Does(Pose.Stand, 3.6f),
                Sofa(-520, 1.75f, -600)).Bare()),
        ([("🐱", "One mouse is next to the mirror. One is between the chairs!"), ("mouse scared", "Oh no! She can see us!")],
            Page(Place.LivingRoom, Mood.Evening,
                Mirror(golden, -720, 640, -320, Little(Grandpa, 60, Pose.Stand, .8f, -250).Mirrored()),
                Little(Grandpa, -400, Pose.Stand, 1, -330).Feels(Feeling.Surprised).Trembles(1),
                Cat(330, Pose.Stand, 1.45f, -390).Looks(0, 8),
                Pic("armchair", -110, -230, 700),
                Pic("armchair", 815, -230, 700),
                Friend("mouse", 350, Pose.Ears, 1.15f, -420).Trembles(1))),
        ([("mouse scared", "Please don't eat us!"), ("🐱 happy", "Eat you? I have my fish. I want to dance with you!")],
            Page(Place.LivingRoom,
            [
                .. MouseHigh("#8E5B86", "#7A4C78"),
                Box(350, 90, 900, 820, 410, "#F5C66E", "#DE9F45"),
                Group("hole", 350, 90, 820, 740,
                    new Mask { Radius = 370 },
                    new Shape { Color = "#FFE3B8", Bottom = "#FFC98F", Radius = 370, Touchable = false },
                    Cat(0, Pose.Stand, 1.9f, -800).Looks(-8, 6),
                    Pic("🐟", 20, -260, 360).Comes(2.6f)),
                Asleep(Little(Baby, -760, Pose.Stand, .9f, -240).Feels(Feeling.Asleep), -760, -330, 360),
                Friend("mouse", -380, Pose.Kneel, 1.8f, -460).FacingRight().Does(Pose.Clap, 4),
                Pic("🧵", 770, -390, 280),
                Pic("🕯️", 770, -185, 190),
            ])),
        ([("mouse", "One, two, three, and turn around!"), ("🐱 happy", "This is the best day of my life!")],
            Page(Place.Hills, Mood.Night,
            [
                Oval(0, 110, 980, 980, "#FFF6CF", "#FFD98A"),
                .. new[] { (-230f, 330f, 130f), (260, 400, 90), (330, 60, 150), (-330, 20, 80) }.Select(spot => Oval(spot.Item1, spot.Item2, spot.Item3, spot.Item3 * .9f, "#F7CF84", "#FBDD9C")),
                Little(Grandpa, 740, Pose.PlayTheViolin, .85f, -50),
                Box(740, -190, 210, 330, 12, "#E88A70", "#B9524F"),
                Box(740, -40, 260, 60, 16, "#FFE3C4", "#E5B58C"),
                .. Roof(-330),
                Cat(190, Pose.Dance, 1.15f, -360),
                Friend("mouse", -230, Pose.Dance, 1.35f, -360),
            ])));

    /// <summary>What a mirror looks like in its room: its colours, how round it is, what sits on top, and whether lamps shine beside the glass.</summary>
    sealed record Frame(Color Light, Color Dark, float Round, Sprite Top, bool Shines = false);

    /// <summary>
    /// Round is a share of half the width, used for the wood and the glass alike: 1 makes the ends
    /// fully round, while royal's .25 on a mirror 470 high gives a corner of 253.8 / 2 × .25, about
    /// 32. The frames are shared and read-only, so a changed value shows in each mirror that uses
    /// that frame.
    /// </summary>
    static readonly Frame
        golden = new("#FFD56A", "#D9912B", 1, "🎀"),
        starry = new("#B9C8F5", "#6F7FC4", .6f, "⭐"),
        garden = new("#FFFFFF", "#BFD6E6", .4f, "🌸"),
        sleepy = new("#FF9EC4", "#C75A92", 1, "🦋"),
        royal = new("#FFE28A", "#CF8F22", .25f, "👑"),
        ships = new("#F2695C", "#B5323C", 1, "⚓"),
        stage = new("#8E5BD0", "#55308F", .15f, "🌟", Shines: true);

    /// <summary>A mirror on its feet. Whoever is given stands in it, too; y counts from the middle of the glass.</summary>
    static Node Mirror(Frame frame, float x, float high, float foot, params IEnumerable<IPiece?> seen)
    {
        // Everything is a share of the height, so one number sizes the whole mirror. At 640 it is
        // 345.6 wide.
        var wide = high * .54f;
        // The glass is smaller than the wood, which leaves a rim around it. At 640 it is 288 wide
        // and 505.6 high, so it ends 252.8 below its middle, and a reflection with its feet at
        // -250 just stands on the lower edge.
        var glass = new Vector2(wide - high * .09f, high * .79f);
        // The group's middle lies half a height above the foot, and the glass a little higher
        // still, by .05 of the height. The order makes the picture: feet, wood, glass, lamps, and
        // the ornament on top. Inside the glass, whoever is seen comes after the pane but before
        // the two slanting streaks, so the shine falls over the reflection. Mask and pane need the
        // same radius, or the figure would be cut along another edge than the pane's. A null among
        // the seen means an empty mirror.
        return Group("mirror", x, foot + high / 2, wide, high,
        [
            .. new[] { -1, 1 }.Select(side => Box(side * wide * .36f, high * -.44f, high * .05f, high * .13f, 10, "#B97B4B").Turned(side * 24)),
            Box(0, high * .05f, wide, high * .88f, wide / 2 * frame.Round, frame.Light, frame.Dark),
            Group("glass", 0, high * .05f, glass.X, glass.Y,
            [
                new Mask { Radius = glass.X / 2 * frame.Round },
                new Shape { Color = "#E9F8FF", Bottom = "#9BD3F2", Radius = glass.X / 2 * frame.Round, Touchable = false },
                .. seen,
                .. new[] { (-.2f, .07f), (-.04f, .03f) }.Select(at => Box(glass.X * at.Item1, glass.Y * .2f, glass.X * at.Item2, glass.Y * 1.4f, 0, "#FFFFFF50").Turned(-28)),
            ]),
            .. frame.Shines
                ? new[] { -1, 1 }.SelectMany(side => SideBySide(6, high * .14f).Select(y => Oval(side * wide * .46f, high * .05f + y, high * .05f, high * .05f, "#FFFBE0", "#FFD75E")))
                : [],
            Pic(frame.Top, 0, high * .48f, high * .16f),
        ]);
    }

    /// <summary>Rows of tiles, from its ridge down.</summary>
    static IEnumerable<Node> Roof(float ridge) => Enumerable.Range(0, 3).Reverse().SelectMany(row => SideBySide(15, 140)
        .Select(x => Box(x + row % 2 * 70, ridge - 60 - row * 74, 136, 150, 60, "#F0796B", "#B8424F")));

    /// <summary>
    /// Pictures are placed by their middle, so the foot is raised by nearly half the size:
    /// Chair(380, 800, -240) puts its middle at -240 + 392 = 152. The colour becomes part of the
    /// picture's name, so it must be one for which a chair exists.
    /// </summary>
    static Node Chair(float x, float size, float foot, string color = "red") => Pic($"{color} chair", x, foot + size * .49f, size);

    // Mouse takes her chair along, wherever she goes.
    public Node V2()
    {
        // Here the hat comes before the thing she holds, the other way round than in Friend. Both
        // are sprites, so a mix-up would compile; that's why the callers write holds by name.
        static Node Mouse(float x, Pose pose, float size, float y, Sprite? hat = null, Sprite? holds = null) => Friend("mouse", x, pose, size, y, holds, hat);
        Node[] pages =
        [
            Page(Place.Beach,
                Chair(380, 800, -240),
                Mouse(370, Pose.SitOnTheGround, 1.5f, -365),
                Cat(-560, Pose.Stand, 1.15f, -560).Feels(Feeling.Asleep),
                Oval(-560, -430, 820, 370, "#FFE7B4", "#E8BE7C")),
            Page(Place.Mountains, Mood.Snow,
                Cat(-900, Pose.Ski, .5f, 60).Moves(-640, -110, .2f, 1.5f),
                Chair(-190, 760, -400),
                Mouse(330, Pose.Drink, 1.7f, -390, holds: "☕").Wears(Clothes.Scarf | Clothes.Boots)),
            Page(Place.Circus,
                Chair(-700, 620, -250),
                Chair(700, 620, -250),
                Cord("#FFE3A0", 12, new(-640, 120), new(0, 70), new(640, 120)),
                Mouse(-330, Pose.Hold, 1.05f, 85, holds: "☂️").Moves(0, 68, .2f, 1.6f),
                Cat(60, Pose.Stand, 1.5f, -860).Looks(0, -8)),
            Page(Place.Jungle,
                Mouse(290, Pose.Stand, 1.9f, -440).Moves(360, -440, .5f, .5f).Turns(-12, .5f, .5f),
                Chair(270, 820, -530),
                Cat(-620, Pose.UseATelescope, .8f, -240).Looks(-8)),
            Page(Place.Space,
                Cat(-740, Pose.Jump, .55f, 20).Turns(150, .1f, 5),
                Mirror(starry, 330, 980, -500, Mouse(40, Pose.Point, 1.75f, -480, "space suit's helmet")),
                Mouse(-290, Pose.Point, 1.95f, -500, "space suit's helmet")),
        ];
        (float X, float Y)[] signs = [(-180, 400), (-540, 312), (430, 410), (-250, 400), (-560, 300)];
        // Word, page and sign position with the same index belong together: the second word, "next
        // to", takes the snowy page and the sign at -540, 312.
        return Story([.. Words.Select((word, i) =>
        {
            // The sign is added to a finished page, so it comes after all the other pieces and
            // isn't covered by them.
            pages[i].Add(Sign(word.Text, signs[i].X, signs[i].Y, 100));
            return (word.Sentence, pages[i]);
        })]);
    }

    /// <summary>
    /// Unlike in Chair, size is a factor here and not a length: 1.75 gives a picture of 1120, and
    /// its middle lies half of that, 560, above the foot.
    /// </summary>
    static Node Sofa(float x, float size, float foot, string color = "red") => Pic($"{color} sofa", x, foot + 320 * size, 640 * size);

    /// <summary>Cloth between two chairs: who lies in it is cosy.</summary>
    static Node Hammock(float x, float y, float wide) =>
        Cut(FormattableString.Invariant($"M {-wide / 2} 0 Q 0 {wide * .3f} {wide / 2} 0 Q {wide * .3f} {wide * .6f} 0 {wide * .6f} Q {-wide * .3f} {wide * .6f} {-wide / 2} 0 Z"), 12, "#FF8FB1", "#D9557F").At(x, y);

    // The mice live in a boot, and today their furniture stands in the sun. Whoever is found goes home, and looks out there.
    public Node V3()
    {
        // Where the boot stands and how large it is, for the picture, its windows and the mice who
        // jump home. The evening page enlarges the whole boot 1.8 times and then shifts it by -130
        // - 570 × 1.8 = -1156, which brings its middle to x -130; change the boot here and the
        // close view follows.
        const float bootX = 570, bootY = 120, boot = 620;
        (string Where, int Who, Pose Pose, float X, float Foot, float Size, string Line)[] hidden =
        [
            ("next to the mirror", Princess, Pose.Wave, 165, -300, .95f, "Who is next to the mirror? Touch her!"),
            ("behind the sofa", Grandpa, Pose.Stand, -770, -255, 1.15f, "Touch the mouse behind the sofa."),
            ("between the chairs", Skier, Pose.PlayTheGuitar, 570, -340, .9f, "One mouse is between the chairs. Touch her!"),
            ("in front of the mirror", Baby, Pose.Dance, -150, -385, 1.45f, "There's a mouse in front of the mirror."),
            ("in front of the sofa", Cook, Pose.SitOnTheGround, -530, -375, .8f, "Now touch the mouse in front of the sofa."),
        ];
        // In the same order as the first four rows of hidden, for each is shown when the mouse of
        // that row is found. Cook, the fifth, has no place here: she comes running on the evening
        // page. The window's width sets the size of who looks out, so at 90 Princess gets 90 / 225
        // = .4. The evening page takes copies, because these nodes themselves go into leaving.
        Node[] home =
        [
            AtWindow(0, bootX, bootY, boot, wide => Little(Princess, 0, Pose.Stand, wide / 225, wide * -1.25f)),
            Group("rim", 500, 445, 260, 170, new Mask(), Little(Grandpa, 0, Pose.Stand, .42f, -175)),
            AtWindow(1, bootX, bootY, boot, wide => Little(Skier, 0, Pose.Stand, wide / 230, wide * -1.25f)),
            Little(Baby, 730, Pose.Sit, .75f, 48),
        ];
        // At last all are at home, and one sees them from close by.
        var evening = Page(Place.Meadow, Mood.Evening,
            AsOne([Pic("boot house", bootX, bootY, boot), .. home.Select(who => who.Copy())]).Sized(1.8f).At(-130 - bootX * 1.8f, -125 - bootY * 1.8f),
            Little(Cook, 1100, Pose.Run, 1.4f, -400).Moves(690, -400, .1f, .8f).Does(Pose.Eat, .9f));
        // Builds a new figure at each call. The mouse who hides and the one who jumps home are two
        // nodes, and they must start in the same spot with the same size, so both get their
        // numbers here.
        Node Figure(int i) => Little(hidden[i].Who, hidden[i].X, hidden[i].Pose, hidden[i].Size, hidden[i].Foot);
        // Entry i is what happens when hidden[i] is found, so there must be five: four jumps and
        // the evening page. The jump starts at .1 and lasts .7; at .8 the small figure leaves and
        // the one in the boot appears, which looks like one mouse going inside. Change one of
        // these times and the others must change with it.
        Node[] leaving =
        [
            .. home.Select((who, i) => Later(AsOne(
                Figure(i).Does(Pose.Jump, 0).Moves(bootX - 60, 60, .1f, .7f).Grows(.5f, .1f, .7f).Leaves(.8f).Sounds("fx:whoosh", .1f),
                who.Appears(.8f)))),
            Later(evening),
        ];
        // The answers and leaving are matched by position, and each answer must also be the name
        // of a group that Mouse makes. The nodes in leaving are the very ones placed on the last
        // page, not copies. Three lines are told before the first question and introSectionCount
        // is 2; in V4 it is two lines and 1.
        var part = new C4_L14_V3
        {
            cursorTexture = "🔍",
            hotSpot = new(60, 60),
            introSectionCount = 2,
            answerList = [.. hidden.Select(h => h.Where)],
            rightAudio = "fx:right",
            leaving = leaving,
        };
        // First one line for each of the three opening pages, then the questions in the order of
        // the answers.
        Tell(part,
        [
            "Look! This mouse is next to the mirror.",
            "And this one is between the chairs.",
            "Now they all want to hide. Can you find them?",
            .. hidden.Select(h => h.Line),
        ]);
        static Node Glass() => Mirror(golden, -150, 720, -300);
        // Of the one behind the sofa only the head can be touched.
        Node Mouse(int i)
        {
            var (where, who, _, x, foot, size, _) = hidden[i];
            // A mouse of size 1 is reckoned as 390 high, and the touch area is cut to that:
            // Grandpa, at 1.15, is 448.5 high.
            var high = 390 * size * mice[who].Size;
            // How much of the height, from the feet up, doesn't count for a touch. For Grandpa it
            // is about 202, which leaves an area of about 247 from -53 up to 193; for the others
            // it is 0.
            var below = who == Grandpa ? high * .45f : 0;
            // The middle of the part that can be touched, not of the mouse: for Grandpa -255 +
            // (448.5 + 201.8) / 2, about 70.
            var (y, figure) = (foot + (high + below) / 2, Figure(i));
            (figure.Position, figure.Touchable) = (new(0, foot - y), false);
            // The group carries the answer's name, and its clear shape gives it an area to touch,
            // while the figure itself takes none.
            return Group(where, x, y, high * .6f, high - below, new Shape { Color = Color.Clear }, RightMark(high * .6f, high - below), figure, WrongSign(110));
        }
        // The order on the last page decides who is hidden. Mouse 1, Grandpa, comes before the
        // sofa and is covered by it; the other four come after the furniture. These numbers are
        // rows of hidden, so when its rows are moved, the 1 and the list 0, 2, 3, 4 must follow.
        // The pieces of leaving come last, to pass in front of everything.
        return Scene(part,
            Page(Place.Meadow,
                Pic("boot house", 660, 190, 560),
                Mirror(garden, -330, 980, -560, Little(Princess, 90, Pose.Wave, 1.45f, -350).Mirrored()),
                Little(Princess, 210, Pose.Wave, 1.75f, -380)),
            Page(Place.Meadow,
                Chair(-480, 900, -500, "golden"),
                Chair(480, 900, -500, "golden"),
                Little(Skier, 0, Pose.Stand, 1.35f, -326).Feels(Feeling.Asleep),
                Hammock(0, 60, 640),
                Pic("🦋", -130, 215, 130)),
            Page(Place.Meadow,
                Pic("boot house", 430, 90, 900),
                Little(Runner, 200, Pose.Run, .9f, -320).Moves(790, -200, .3f, 1.4f),
                Little(Baby, 60, Pose.Stand, .9f, -330),
                Pic("🍓", 80, -250, 300),
                Friend("mouse", -500, Pose.Eyes, 2.4f, -680)),
            Later(Page(Place.Meadow,
            [
                Mouse(1),
                Pic("boot house", bootX, bootY, boot),
                Sofa(-640, .95f, -335, "blue"),
                Glass(),
                Chair(350, 380, -330, "golden"),
                Chair(800, 380, -330, "golden"),
                .. new[] { 0, 2, 3, 4 }.Select(Mouse),
                .. leaving,
            ])));
    }

    // It's bedtime, but the mice hide. Whoever is found sits in Cat's bed, and in the end all sleep there, side by side.
    public Node V4()
    {
        static Node Darkness() => Flat("darkness", 0, 0, 1924, 1084, "#14184C78", 0);
        // Each call makes another mirror in exactly the same place, so one can take over from
        // another and only the reflection seems to change. Without anybody given, the glass is
        // empty.
        static Node Glass(Node? seen = null) => Mirror(sleepy, 240, 690, -250, seen?.Mirrored());
        // Who taps the mouse instead of the place is right, too.
        (string Name, float X, float Y, float Width, float Height, float Goes, Node? Mouse, string Line)[] places =
        [
            ("mirror", 240, 80, 340, 620, 400, Little(Baby, 250, Pose.Dance, 1.1f, -340), "Somebody is dancing in front of the mirror. Run to it!"),
            ("door", -185, 85, 430, 600, -260, Little(Skier, -40, Pose.Listen, .75f, -215), "One is next to the door. Run to the door, Cat!"),
            ("window", -573, 265, 380, 340, -390, Little(Grandpa, -573, Pose.Stand, .72f, 100), "One is between the curtains. Run to the window!"),
            ("sofa", -660, -80, 600, 440, -420, Little(Runner, -770, Pose.Stand, 1.15f, -180), "I can see two ears behind the sofa. Run!"),
            ("bed", 700, -90, 620, 460, 620, null, "You are so tired, Cat. Go to bed!"),
        ];
        var withCandle = Friend("🐱", 0, Pose.Hold, 1, 0, "🕯️", "nightcap");
        withCandle.Get<Actor>()!.IsCarried = true;
        // Her candle lights the room wherever she goes.
        var light = Pic("soft light", 0, 330, 1100);
        light.Opacity = .5f;
        // The group is what moves, with light and Cat both inside, so they can't drift apart. Cat
        // stands at 0, 0 in it, which makes the group's position that of her feet; -440 is also
        // the height of all the targets. The light comes first and so shines from behind her.
        var cat = Group("cat", -380, -440, 0, 0, light, withCandle);
        // Nobody taps her instead of what she stands in front of.
        cat.Touchable = false;
        // The bed has no mouse, and its null is dropped here. That leaves four, and they still
        // line up with places only because the bed is the last row.
        Node[] hidden = [.. places.Select(p => p.Mouse).OfType<Node>()];
        // Baby dances before the mirror, so her reflection must come and go with her. Both become
        // one piece, and the mouse in places is now a part of it.
        hidden[0] = AsOne(Glass(Little(Baby, 0, Pose.Dance, 1.25f, -255)), hidden[0]);
        // The mirror with Cat in it, for the time after Baby has been found there.
        var reflection = Glass(Friend("🐱", 0, Pose.Laugh, .75f, -240, wears: "nightcap"));
        // Before the last mouse is found, somebody else comes to the mirror.
        var asLarge = 1.1f * mice[Baby].Size / mice[Princess].Size;
        // Princess takes Baby's place, at Baby's height: 1.1 × .66 / .94 is about .77, and Little
        // multiplies it by .94 again, which gives the same .726 that Baby has.
        var late = AsOne(Glass(Little(Princess, 0, Pose.Dance, asLarge * 1.1f, -255)), Little(Princess, 250, Pose.Dance, asLarge, -340));
        // One entry for each mouse, in the order of places; the bed is left out, so Mouse can't be
        // null here. Each entry takes the place of the hidden one and sends a copy to the bed, at
        // 620, 695, 770 and 845, so that they sit in a row. The mirror goes through three states:
        // Baby in it, then Cat once Baby is found, then Princess once Skier is found. That second
        // change names reflection, so it relies on the first entry having come before.
        Node[] found =
        [
            .. places.SkipLast(1).Select((p, i) => Later(AsOne(
                new Instead { of = hidden[i] },
                i == 0 ? reflection : null,
                // By then she has left the mirror.
                i == 1 ? AsOne(new Instead { of = reflection }, late) : null,
                p.Mouse!.Copy().Does(Pose.Jump, 0).Moves(620 + i * 75, -75, .1f, .8f).Grows(.75f, .1f, .8f).Does(Pose.Sit, .9f)))),
        ];
        // The duvet comes last, to lie over all who sleep. The smaller a mouse is, the higher its
        // feet are set, from -290 for Skier and Grandpa to -220 for Baby, which brings the heads
        // nearer to one height.
        var asleep = Later(Page(Place.Bedroom, Mood.Night,
        [
            Box(0, -60, 1640, 560, 120, "#C98A55", "#8F5A36"),
            .. SideBySide(5, 310).Select(x => Pic("pillow", x, 10, 390)),
            .. new[] { (Baby, -620, -220), (Skier, -345, -290), (Grandpa, 345, -290), (Runner, 620, -250) }.Select(who => Little(who.Item1, who.Item2, Pose.Stand, 1, who.Item3).Feels(Feeling.Asleep)),
            // There was no pillow left.
            Little(Princess, 330, Pose.SitOnTheGround, .6f, 205).Feels(Feeling.Asleep),
            Friend("🐱", 0, size: 1.15f, y: -470, wears: "nightcap").Feels(Feeling.Asleep),
            Duvet(0, -350, 1720, 440, "#F58FB0"),
        ]));
        // Four found mice and the sleeping page make five, one for each place, so the page belongs
        // to the bed, the last answer.
        Node[] waiting = [.. found, asleep];
        // These lie over the room, the last one over all of it, and must not catch a touch that is
        // meant for a place.
        foreach (var who in waiting) who.Touchable = false;
        // Empty groups that only mark where Cat goes, one for each place and in the same order.
        // Goes differs from the place's own x: the mirror stands at 240, but she stops at 400,
        // beside it.
        var targets = places.Select(p => Group($"to the {p.Name}", p.Goes, -440, 0, 0)).ToArray();
        // The answers, targets and waiting must have the same length and order, since one index
        // stands for all three: 1 is the door, the target at -260 and the piece for Skier.
        var part = new C4_L14_V4
        {
            introSectionCount = 1,
            answerList = [.. places.Select(p => p.Name)],
            rightAudio = "fx:right",
            henryObj = cat,
            targets = targets,
            waiting = waiting,
        };
        // Two lines for the two opening pages, then one for each place, in the order of the
        // answers.
        Tell(part, ["Cat is running to the door. Where are the mice?", "Now she's running to the sofa. Help her!", .. places.Select(p => p.Line)]);
        // In the room the empty mirror comes first, and hidden brings the one with Baby over it.
        // The curtains and the sofa follow, so that Grandpa and Runner look out from behind them.
        // The spots come after the mice, so a touch on a mouse lands on its place. Their own
        // answer piece is empty, because what happens next is in waiting.
        return Scene(part,
            Page(Place.Garden, Mood.Night,
                Pic("scenery/cottage", 330, 230, 1320),
                Little(Grandpa, -560, Pose.Stand, 1.5f, -420),
                Pic("scenery/bush", -600, -330, 760),
                Friend("🐱", 1150, Pose.Run, 1.1f, -420, wears: "nightcap").Moves(690, -420, .2f, 2.2f).Does(Pose.Listen, 2.5f)),
            Page(Place.Bedroom, Mood.Night,
                Darkness(),
                Pic("soft light", 1150, 60, 1500).Moves(560, 60, .2f, 2.2f),
                Little(Runner, -640, Pose.Stand, 1.8f, -330),
                Little(Baby, -170, Pose.Stand, 1.8f, -270),
                Sofa(-400, 1.9f, -640, "golden"),
                Friend("🐱", 1150, Pose.Run, 1.15f, -330, wears: "nightcap").Moves(620, -330, .2f, 2.2f).Gets("🕯️", 2.5f)),
            Later(Page(Place.Bedroom, Mood.Night,
            [
                Darkness(),
                Pic("🚪", -250, 85, 620),
                Glass(),
                .. hidden,
                .. new[] { -700, -446 }.Select(x => Furniture("curtain", x, 130, .72f, "#D98BC4")),
                Sofa(-670, 1.15f, -340, "golden"),
                Furniture("bed", 730, -230, 1.35f).Mirrored(),
                .. found,
                .. places.Select(p => Spot(p.Name, p.X, p.Y, p.Width, p.Height, AsOne())),
                .. targets,
                cat,
                asleep,
            ])));
    }

    // The cheese gets smaller and Mouse gets rounder, from noon to night.
    public Node V5()
    {
        // The third text of a line sets the stage, and a name used in it, such as "empty plate",
        // is also the key by which the code below gets that piece. Rename one there and the lookup
        // must change, too.
        var talk = Dialogue(
            ("pip thinks right at -520 -620 size 1.85", "Mouse, where are you?", "mouse at 250 -330 size 1.5, mouse's tail at 660 -210 size .7, great cheese at 250 -70 size 2, 🧀 at 400 -190 size .95, 🧀 goes"),
            ("mouse", "I'm behind the cheese!", "mouse's tail turns -25, pip surprised"),
            ("pip", "No, you aren't.", "mouse kneels, mouse's tail goes, cheese with a hole at 250 -70 size 2, great cheese goes"),
            ("mouse happy stands", "Now I'm between two pieces of cheese.", "cheese with a hole becomes two pieces of cheese, pip surprised"),
            ("pip surprised at 720 -620", "And where is the cheese now?", "mouse at -60 -330, cheese with a hole goes, empty plate at -480 -270 size .9, 🧀 comes at -230 -190, mouse shy"),
            ("mouse shy", "It's behind my dress."),
            ("pip angry", "Mouse! We have only one piece for the party!", "mouse worried, 🧀 at -480 -190 size .8"),
            ("mouse proud points left", "Look! Now we have two.",
                "empty plate goes, 🧀 at -330 -250 size .8, mirror with cheese at -650 -10 size 1.9, pip surprised"))
            .From(5, new(Place.Kitchen, Mood.Evening))
            .From(7, new(Place.Kitchen, Mood.Night));
        // Pip looks over the table's edge, and the cheese hides behind Mouse.
        Node[] behindMouse =
        [
            Group("table", 0, 0, 0, 0, Stretched("tablecloth", 0, -345, 1924, 420), Box(0, -138, 1924, 20, 10, "#FFFFFF", "#F3B9BF")),
            talk["empty plate"],
            talk["🧀"],
        ];
        // Each piece is put where Mouse stands in the order at that moment. Her index is read
        // again each time because the piece before may have shifted her, so the list runs from
        // back to front: table, plate, cheese.
        foreach (var piece in behindMouse)
        {
            // The table is new and belongs to nothing yet, while plate and cheese are already in
            // the dialogue. It needs a parent before it can have a place in the order.
            if (piece.Parent is null) talk.Add(piece);
            piece.Index = talk["mouse"].Index;
        }
        for (var i = 0; i < 8; i++) talk[i].Add(new Eaten { full = i >= 4 ? .7f : 0 });
        // The closing frame isn't one of the eight lines, so it gets its own.
        talk["EndFrame"].Add(new Eaten { full = .7f });
        return talk.Bare(Furnishing.Table);
    }

    // The mice live in a doll's house, and Cat has squeezed in. She looks for something else in each of its rooms.
    public Node V6()
    {
        const float floor = -335;
        // The doll's room is 1890 wide and 980 high around -50, so its edges lie at ±945 and its
        // top at 440, just where the planks cover them. What is given stands between the back wall
        // and the planks. The roof's tiles come last and hang down to 710 - 60 - 148 - 75 = 427,
        // over the upper plank.
        static Node Room(Place place, params IEnumerable<IPiece?> with) => Page(Place.Party,
        [
            DollsRoom(place, 0, -50, 1890, 980),
            .. with,
            .. new[] { -940, 940 }.Select(x => Plank(x, -50, 34, 1000)),
            Plank(0, 440, 1910, 34),
            .. Roof(710),
        ]);
        static Node There(string name, float x, float y, float size, Node thing) => Spot(name, x, y, size, size, thing);
        // The touch area is centred by hand on the picture: the chair's middle is -310 + 360 ×
        // .49, about -134, and the spot lies at -130. Move the foot and the spot must move with
        // it.
        static Node SmallChair(float x) => There("chair", x, -130, 330, Chair(x, 360, -310, "blue"));
        // Nothing is given for found where the window is a wrong choice. On the last page it is
        // the right one, and there found brings the large window, the frog and Princess.
        static Node SmallWindow(float x, params IEnumerable<IPiece?> found) => Spot("window", x, 220, 280, 280, Pic("rainy window", x, 220, 300), found);
        // With its foot at -310 and a height of 470 the mirror's middle is -75, the same as the
        // spot's.
        static Node SmallMirror(float x) => Spot("mirror", x, -75, 260, 470, Mirror(royal, x, 470, -310));
        static Node SmallDoor(float x) => Spot("door", x, -110, 270, 450, Pic("scenery/castle door", x, -110, 450));

        // The place word hangs there as soon as somebody shows what it means.
        static Node Word(string word, float x, float y = 340) => Sign(word, x, y, 84).Comes(.7f);

        // Kept by name because the answer on the mirror page must point at this very node to take
        // its place. The Cats who come instead need the same shoes, in the room and in the glass.
        var looks = Cat(-400, Pose.Wave, 1, floor).Dressed(shoes: "#FF5FA2");
        // Most of these are needed twice, as the thing to touch and again as a copy in the answer.
        // The copy's place among the other pieces shows the word: the sofa's comes after the three
        // mice, who are then behind it, and the chair's and the door's come before the mouse, who
        // is then on or in front of them.
        Node sofa = Sofa(240, 1.15f, floor, "golden"), chair = Chair(-110, 430, floor, "blue"), door = Pic("scenery/castle door", 150, 40, 680), window = Pic("rainy window", -160, 100, 560);
        // The second text of each question is the answer and must be the name of a spot in its
        // room. The other spots there, and what Or adds, are the wrong choices.
        return AskOnPages(Place.Party, "mouse",
            new QuestionPage("It's soft, and three mice can hide behind it.", "sofa", Room(Place.LivingRoom,
                Furniture("pot plant", -270, -150),
                SmallWindow(720),
                SmallChair(790),
                Spot("sofa", 240, -120, 720, 420, sofa,
                [
                    .. new[] { Runner, Baby, Grandpa }.Zip(SideBySide(3, 235), (who, x) => Little(who, 240 + x, Pose.Stand, 1.2f / mice[who].Size, -275).Comes(.1f)),
                    sofa.Copy(),
                    Word("behind", 60, 350),
                ]),
                Cat(-740, Pose.Think, 1.05f, -340)), "Hee, hee! We are behind the sofa!").Or([SmallMirror(0)]),
            new QuestionPage("Cat wants to see her dancing shoes. What does she need?", "mirror", Room(Place.Bedroom,
                SmallWindow(560),
                SmallChair(790),
                Asleep(Little(Baby, -700, Pose.Stand, .9f, -220).Feels(Feeling.Asleep), -700, floor, 380),
                Spot("mirror", 180, 20, 400, 700, Mirror(royal, 180, 750, floor),
                    new Instead { of = looks },
                    Mirror(royal, 180, 750, floor, Cat(0, Pose.Dance, .85f, -270).Dressed(shoes: "#FF5FA2").Mirrored()),
                    Cat(-260, Pose.Dance, 1, floor).Dressed(shoes: "#FF5FA2"),
                    Word("next to", -620)),
                looks), "Look! Now we have two cats.").Or([SmallDoor(0)]),
            new QuestionPage("It has four legs, and we sit on it at the table.", "chair", Room(Place.Kitchen,
                SmallWindow(-610),
                Furniture("stove", -660, -150),
                Cat(480, Pose.Hold, 1.2f, -340, "🍽️"),
                Table(580, floor, 660, 190, "#FFF8F2"),
                Stretched("tablecloth", 580, -248, 640, 150),
                There("cheese", 780, -60, 230, Pic("great cheese", 780, -60, 240)),
                Spot("chair", -110, -120, 270, 430, chair, chair.Copy(), Friend("mouse", -110, Pose.Dance, 1, -185).Bobs(0, 60, .2f).Bobs(0, 60, .9f), Word("on", 130))), "I can dance on the chair!").Or([SmallDoor(0)]),
            new QuestionPage("Run, Cat, run! How do you get out?", "door", Room(Place.Classroom,
                Furniture("toy shelf", -740, -150),
                SmallMirror(530),
                SmallChair(790),
                Spot("door", 150, 30, 460, 620, door, door.Copy(), Little(Skier, 150, Pose.Refuse, 1, -365).Comes(.1f), Word("in front of", -270)),
                Cat(-800, Pose.Run, 1, -370).Moves(-380, -370, .1f, 1.2f)), "Don't go! I'm in front of the door."),
            new QuestionPage("It's yellow, and it's full of holes. Yum!", "cheese", Room(Place.Restaurant,
                There("fish", -740, -200, 300, Pic("🐟", -740, -200, 300)),
                Spot("cheese", -200, -110, 600, 440, Pic("great cheese", -200, -110, 620),
                    Little(Cook, -150, Pose.Eat, .95f, -290).Moves(30, -290, .1f, .4f).Turns(-20, .1f, .4f),
                    Pic("great cheese", -200, -110, 620).Leaves(.8f),
                    Pic("bitten cheese", -200, -110, 620).Appears(.8f),
                    Word("behind", -200)),
                Cat(660, Pose.Shrug, 1.15f, -340)), "Yum, yum! I'm behind the cheese.").Or("🍞"),
            new QuestionPage("Cat wants to see the rain. Where does she look?", "window", Room(Place.Bathroom,
                SmallMirror(290),
                SmallDoor(830),
                SmallWindow(-160, window, Pic("🐸", -70, 130, 220).Comes(.2f), Little(Princess, 565, Pose.Dance, .95f, -325).Comes(.4f), Word("between", 565)),
                Cat(-710, Pose.Wave, .95f, -250),
                Furniture("bath", -650, -290, .9f)), "It's raining! Let's dance in here.").Or([SmallChair(0)]));
    }

    // Cat is the captain, and another mouse shows each word on her ship.
    public Node V7()
    {
        // All stand at the same height and face right, because on most of these pages the mouse or
        // the mirror is on that side.
        static Node Captain(float x, Pose pose) => Friend("🐱", x, pose, 1.3f, Feet, wears: High("peaked-cap")).FacingRight();
        static Backdrop Deck(Mood hour) => new(Place.ShipDeck, hour);
        // The word in brackets is the one to be found, and the list after it holds two wrong ones.
        // The piece made with AsOne is the scene before the answer, and the pieces after it show
        // what the sentence means. Their order counts: Runner bows in front of Cat because he
        // comes after her, and Grandpa laughs behind her because he comes before.
        return AskOnPages(Place.ShipDeck, "🐱",
            ToRead("Take my hand, and let's dance! Stand [next to] me!", "behind, between", "One mouse is dancing next to me.", Deck(Mood.Evening), 1.2f,
                AsOne(Captain(-430, Pose.Beckon), Little(Baby, 300, Pose.Think, 1.6f, Feet)),
                Captain(-430, Pose.Dance), Little(Baby, 80, Pose.Dance, 2, Feet)),
            ToRead("Your scarf looks lovely, Mouse! Look in the [mirror]!", "chair, sofa", "The mirror makes two mice out of one.", Deck(Mood.Day), 1.4f,
                AsOne(Little(Skier, -700, Pose.Think, 1.3f, Feet), Sofa(-330, .75f, Feet), Mirror(ships, 85, 700, Feet), Chair(370, 360, Feet, "blue")),
                Mirror(ships, -230, 860, Feet, Little(Skier, -15, Pose.Point, 1.15f, -300)), Little(Skier, 260, Pose.Point, 1.3f, Feet)),
            ToRead("I'm on the left, and the mirror is on the right. Sing [between] us!", "behind, in front of", "One mouse is singing between me and the mirror.", Deck(Mood.Evening), 1.3f,
                AsOne(Captain(-480, Pose.Explain), Mirror(ships, 290, 720, Feet)),
                Captain(-480, Pose.Clap), Mirror(ships, 290, 720, Feet), Little(Princess, -80, Pose.Sing, 1.5f, Feet)),
            ToRead("I'm your captain! Little mouse, bow [in front of] me.", "behind, between", "One mouse is bowing in front of me.", Deck(Mood.Day), 1.2f,
                AsOne(Captain(-330, Pose.Stand), Little(Runner, 270, Pose.Run, 1.5f, Feet)),
                Captain(-330, Pose.Stand), Little(Runner, -230, Pose.Bow, 1.4f, Feet - 60)),
            ToRead("The last mouse wants to hide. He's running [behind] me.", "in front of, next to", "Hee, hee! Who is laughing behind me?", Deck(Mood.Evening), 1.5f,
                AsOne(Captain(-230, Pose.Stand), Little(Grandpa, 270, Pose.Run, 1.4f, Feet)),
                Little(Grandpa, -480, Pose.Laugh, 1.6f, Feet + 30).Turned(8), Captain(-230, Pose.Mouth)));
    }

    // A cake for mice: cheese upon cheese. Each of its pieces comes with an answer.
    static IEnumerable<(Node Piece, int Answer)> CheeseCake(float x, float foot)
    {
        // The pieces come from the bottom up and are built while somebody goes through them, so
        // going through twice makes two cakes. The stand has 0; the others have 1, 2, 4, 5, 7, 8
        // and 10, so no piece belongs to 3, 6 or 9.
        yield return (Named("stand", AsOne(Box(x, foot + 20, 70, 50, 10, "#CFE3F2", "#9DBBD3"), Oval(x, foot + 46, 330, 44, "#FFFFFF", "#C5D9E8"))), 0);
        for (var tier = 0; tier < 3; tier++)
        {
            // The tiers are 270, 200 and 130 wide. Each is 112 high but only 106 above the last,
            // so they overlap by 6 and no gap shows.
            var (wide, y) = (270 - tier * 70, foot + 100 + tier * 106);
            // A tier is a group, so its holes and its rim count from the tier's own middle. There
            // are 4, 3 and then 2 holes, by turns at -30 and 4, and each is 4 smaller than the one
            // before.
            yield return (Group($"tier {tier}", x, y, wide, 112,
            [
                Box(0, 0, wide, 112, 24, "#FFDD55", "#F5AE2E"),
                .. SideBySide(4 - tier, 66).Select((hole, i) => Oval(hole, i % 2 * 34 - 30, 36 - i * 4, 32 - i * 4, "#DE8E1F")),
                Box(0, 46, wide + 12, 30, 15, "#FFF6D6"),
            ]), tier * 3 + 1);
            // These aren't in the tier's group, so x and y of the cake must be added. They lie 74
            // above the tier's middle, which is 18 above its upper edge.
            yield return (Named($"berries {tier}", AsOne(SideBySide(4 - tier, 64).Select(berry => Pic("🍓", x + berry, y + 74, 58)))), tier * 3 + 2);
        }
        // The candle's lower end is at foot + 385, just above the top tier's edge at foot + 368,
        // so it stands among the last berries.
        yield return (Pic("🕯️", x, foot + 460, 150), 10);
    }
}

/// <summary>So round is Mouse from this line on.</summary>
public sealed class Eaten : Component
{
    /// <summary>
    /// V5 sets 0 for a slim Mouse and .7 for a round one.
    /// </summary>
    public float full;

    /// <summary>
    /// Looks for "mouse" next to its own node, so it must hang on a direct child of the dialogue
    /// that holds her. Nothing is set back when the line goes: the value stays until another Eaten
    /// is shown, which is why V5 puts one on each line.
    /// </summary>
    protected override void OnShown() => Node.Parent!["mouse"].Get<Actor>()!.Full = full;
}
