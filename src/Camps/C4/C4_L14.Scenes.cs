/*
 * Builds the eight scenes of a lesson about where things are, from a story and an illustrated word
 * list through searching and running games to a talk and quizzes. Small helpers such as Little,
 * Mirror, Chair and Sofa make the figures and furniture, drawing on shared tables of words, mice
 * and mirror frames. Their pictures are found by name, and Paint registers those names when the
 * module is loaded. Within a scene, the order of a list decides who hides whom, and several
 * parallel lists must keep the same order. Two components at the end change a figure while a talk
 * or quiz runs.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Camps.Listening;

namespace Kestova.Camps;

/// <summary>Six mice dance in the living room. Cat doesn't want to eat them: she wants to dance, too.</summary>
public sealed class C4_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The mouse behind the sofa", "🐭");

    /// <summary>
    /// The places follow the scenes from V1 to V8, and Hosts names one speaker for each in the same
    /// order. Keep both lists equally long.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Beach,
        Place.Garden,
        Place.Bedroom,
        Place.Kitchen,
        Place.Party,
        Place.ShipDeck,
        Place.Theatre,
    ];

    public override string[] Hosts => ["mouse", "mouse", "mouse", "mouse", "pip", "owl", "🐱", "mouse"];

    /// <summary>
    /// V2 joins these words by index with its pages and its signs, so the order counts there and a
    /// sixth word would need a sixth page and sign. V7 picks words by their text instead.
    /// </summary>
    static readonly Word[] words =
    [
        new("in front of", "mouse in front of",
            "The mouse is in front of the chair.", "I can see all of the mouse, and the chair is behind her. Where is she?"),
        new("next to", "mouse next to", "The mouse is next to the chair.", "There is one chair, and the mouse is at its side. Where is she?"),
        new("between", "mouse between", "The mouse is between two chairs.", "There are two chairs! Where is the mouse?"),
        new("behind", "mouse behind", "The mouse is behind the chair.", "The chair is in front of the mouse. Where is she?"),
        new("mirror", "tall mirror", "I see myself in the mirror.", "I look into it and see a mouse. It's me! What is it?"),
    ];

    static Node Cat(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground) => Friend("🐱", x, pose, size, y);

    // No two of the mice are dressed alike, and some are bigger than others.
    static readonly (Color Shirt, Color Skirt, Sprite? Hat, Clothes Warm, float Size)[] mice =
    [
        ("#FFD24A", "#F08A24", "🎀", Clothes.None, .94f),
        ("#7CCB6B", "#3F9A54", null, Clothes.Scarf, 1.06f),
        ("#5AAEF7", "#2D6FC9", "🎩", Clothes.None, .98f),
        ("#FF8A70", "#C9414B", "🧢", Clothes.Boots, .88f),
        ("#B48BE8", "#7446B5", "👒", Clothes.None, 1.04f),
        ("#FFFDF8", "#2B9C9C", "👑", Clothes.Gloves | Clothes.Boots, .9f),
    ];

    /// <summary>
    /// The look comes from the table by remainder, so mouse 7 is dressed like mouse 1, but a
    /// negative number would fail. The wanted size is multiplied by the mouse's own: mouse 3 at .75
    /// comes out at .66. Where all must be equally tall, as in V8, the caller divides by that size
    /// first.
    /// </summary>
    static Node Little(int who, float x, Pose pose, float size = .75f, float y = Ground)
    {
        var look = mice[who % mice.Length];
        return Friend("🐭", x, pose, size * look.Size, y, wears: look.Hat).Dressed(look.Shirt, look.Skirt).Wears(look.Warm);
    }

    /// <summary>
    /// The pose is written by its name, as in "mouse 3 Jump". Paint registers Dance and Jump for
    /// each mouse, so another pose needs a picture there first.
    /// </summary>
    static Sprite Picture(int who, Pose pose) => $"mouse {who} {pose}";

    /// <summary>
    /// Mice listed before the sofa are hidden by it, and those after it stand in front. The times
    /// on one figure fit together: on the second page a mouse starts to run at 2.7 and needs .7, so
    /// she changes to peeping at 3.4, just as she arrives. In the mirror stands the same mouse 4 as
    /// beside it, flipped, or the reflection would wear other clothes.
    /// </summary>
    public Node V1() => Story(
        ([("mouse", "Nobody is at home. Come out, mice! Let's dance!")],
            Page(Place.LivingRoom,
                Little(2, -770, Pose.Cheer, .9f, -90).Comes(1.2f),
                Little(0, -540, Pose.Cheer, .9f, -90).Comes(1.6f),
                Sofa(-650, 1.05f, -330),
                Little(3, 560, Pose.Dance, 1, -270).Comes(2),
                Little(1, 820, Pose.Jump, 1.15f, -400).Comes(2.4f),
                Friend("mouse", 60, Pose.Shout, 2.3f, -680).Does(Pose.Dance, 2.4f))),
        ([("🐱 surprised", "Music? In my living room?"), ("mouse scared", "The cat! Quick, behind the sofa!")],
            Page(Place.LivingRoom,
                Little(1, 60, Pose.Dance, .9f, -220).Does(Pose.Run, 2.7f).Moves(-760, -70, 2.7f, .7f).Does(Pose.Ears, 3.4f),
                Friend("mouse", -120, Pose.Dance, 1.1f, -250).Does(Pose.Run, 3).Moves(-480, -70, 3, .7f).Does(Pose.Ears, 3.8f),
                Sofa(-600, 1.25f, -360),
                Cat(1300, Pose.Listen, 2, -720).Moves(570, -720, .1f, .6f))),
        ([("🐱", "One mouse is next to the mirror. One is between the chairs!"), ("mouse scared", "Oh no! She can see us!")],
            Page(new Backdrop(Place.LivingRoom, Mood.Evening),
                Cat(70, Pose.Point, 1.35f, -300),
                Mirror(golden, -740, 700, -350, Little(4, 50, Pose.Ears, 1.2f, -280).Mirrored()),
                Little(4, -380, Pose.Ears, 1.25f, -360).Trembles(1),
                Pic("armchair", 370, -115, 520),
                Friend("mouse", 620, Pose.Ears, 1.1f, -370).Trembles(1),
                Pic("armchair", 860, -115, 520))),
        ([("mouse scared", "Please don't eat us!"), ("🐱 happy", "Eat you? I have my fish. I want to dance with you!")],
            Page(Place.Bathroom,
                Little(2, -790, Pose.Ears, 1.1f, -170).Does(Pose.Cheer, 4.2f),
                Little(3, -160, Pose.Eyes, 1.1f, -170).Does(Pose.Cheer, 4.4f),
                Friend("mouse", -470, Pose.Ears, 1.45f, -220).Does(Pose.Clap, 4),
                Furniture("long bath", -470, -290, .85f),
                Cat(470, Pose.Stand, 2, -660).Looks(-8, 6).Gets("🐟", 2.4f))),
        ([("mouse", "One, two, three, and turn around!"), ("🐱 happy", "This is the best day of my life!")],
            Page(new Backdrop(Place.Garden, Mood.Night),
            [
                new Confetti(),
                .. new[] { -560, 40, 640 }.Select(x => Furniture("fairy lights", x, 330, 1.1f)),
                Furniture("swing", -700, -90, .95f),
                Little(0, -700, Pose.Sit, .8f, -60),
                Furniture("bench", 740, -210, 1.15f),
                Little(3, 640, Pose.Jump, .9f, -130),
                Little(5, 840, Pose.Cheer, .9f, -130),
                Cat(180, Pose.Dance, 1.65f, -430),
                Friend("mouse", -280, Pose.Dance, 1.75f, -400),
            ])))
        .Speaks("🐱", with: "rabbit");

    /// <summary>What a mirror looks like in its room: its colours, how round it is, what sits on top, and whether lamps shine beside the glass.</summary>
    sealed record Frame(Color Light, Color Dark, float Round, Sprite Top, bool Shines = false);

    /// <summary>
    /// Round tells how much of half the width becomes the radius of the corners, for the frame and
    /// the glass alike. A mirror 700 high is 378 wide: golden rounds it by the full 189, while
    /// royal with .25 rounds it by about 47. Only stage has lamps.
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
    static Node Mirror(Frame frame, float x, float high, float foot = Ground, params IEnumerable<IPiece?> seen)
    {
        // Everything is measured by the height, so a mirror keeps its shape at any size: one of
        // 700 is 378 wide, with a glass of 315 by 553.
        var wide = high * .54f;
        var glass = new Vector2(wide - high * .09f, high * .79f);
        // The group's middle is half a height above the foot, and the glass sits .05 of the height
        // higher still. Inside the glass the order matters: the mask cuts off whoever reaches past
        // the edge, the blue comes next, then those who are seen, and last the two slanting gleams
        // that lie over them. Callers flip the figures themselves, and may pass null for nobody,
        // as V4 does. The glass itself takes no touches.
        return Group("mirror", x, foot + high / 2, wide, high,
        [
            .. new[] { -1, 1 }.Select(side => Scenic.Box(side * wide * .36f, high * -.44f, high * .05f, high * .13f, 10, "#B97B4B").Turned(side * 24)),
            Scenic.Box(0, high * .05f, wide, high * .88f, wide / 2 * frame.Round, frame.Light, frame.Dark),
            Group("glass", 0, high * .05f, glass.X, glass.Y,
            [
                new Mask { Radius = glass.X / 2 * frame.Round },
                new Shape { Color = "#E9F8FF", Bottom = "#9BD3F2", Radius = glass.X / 2 * frame.Round, Touchable = false },
                .. seen,
                .. new[] { (-.2f, .07f), (-.04f, .03f) }.Select(at => Scenic.Box(glass.X * at.Item1, glass.Y * .2f, glass.X * at.Item2, glass.Y * 1.4f, 0, "#FFFFFF50").Turned(-28)),
            ]),
            .. frame.Shines
                ? new[] { -1, 1 }.SelectMany(side => SideBySide(6, high * .14f).Select(y => Scenic.Oval(side * wide * .46f, high * .05f + y, high * .05f, high * .05f, "#FFFBE0", "#FFD75E")))
                : [],
            Pic(frame.Top, 0, high * .48f, high * .16f),
        ]);
    }

    /// <summary>
    /// The picture's middle is .49 of its size above the foot, so a chair of 600 is placed 294
    /// above it. The colour must be one that Paint registers: red, blue or golden.
    /// </summary>
    static Node Chair(float x, float size, float foot = Ground, string color = "red") => Pic($"{color} chair", x, foot + size * .49f, size);

    // Mouse takes her chair along, wherever she goes.
    public Node V2()
    {
        // Gives the hat a default of none and the ground as the place to stand, so that each page
        // below names only what differs.
        Node Mouse(float x, Pose pose, float size, float y = Ground, Sprite? hat = null) => Friend("mouse", x, pose, size, y, wears: hat);
        // One page for each word, in the order of the table. What each shows hangs on its list:
        // for "in front of" the chair comes before the mouse, for "behind" it comes after her, and
        // for "between" she has a chair on either side at -370 and 370. Her moves end when the
        // next pose begins, as with the fall that starts at .2, takes .5 and ends in a cheer at
        // .7.
        Node[] pages =
        [
            Page(Place.Beach,
                Cat(-540, Pose.SitOnTheGround, 1.35f),
                Chair(330, 750, -255),
                Mouse(-300, Pose.Run, 1.02f, -360, "👒").Moves(330, -360, .2f, .7f).Does(Pose.Wave, 1)),
            Page(new Backdrop(Place.Mountains, Mood.Snow),
                Cat(-1150, Pose.Ski, 1, -200).Moves(-620, -260, .2f, 1.5f),
                Chair(-170, 620),
                Mouse(700, Pose.Run, 1.6f).Wears(Clothes.Scarf | Clothes.Boots).Moves(260, Ground, .1f, .6f).Does(Pose.Wave, .7f)),
            Page(Place.Circus,
                Cat(770, Pose.Drum, 1.1f),
                Chair(-370, 600),
                Mouse(0, Pose.Jump, 1.5f, 620, "🎩").Moves(0, Ground, .2f, .5f).Does(Pose.Cheer, .7f),
                Chair(370, 600)),
            Page(Place.Jungle,
                Mouse(330, Pose.Stand, 1.5f, -300).Moves(330, -60, .6f, .4f),
                Chair(330, 680),
                Cat(-420, Pose.UseATelescope, 1.3f, -420)),
            Page(Place.Space,
                Mirror(starry, 230, 820, -320, Mouse(0, Pose.Dance, 1.35f, -320, "space-helmet").Mirrored()),
                Mouse(-230, Pose.Dance, 1.65f, hat: "space-helmet").Bobs(0, 60, .3f).Bobs(0, 60, 1),
                Cat(760, Pose.Laugh, 1.3f)),
        ];
        (float X, float Y)[] signs = [(-330, 330), (330, 330), (0, 435), (-170, 420), (-620, 300)];
        // The lambda both changes a page and returns it, so it may run only once for each word;
        // the surrounding list sees to that by going through it a single time.
        return Story([.. words.Select((word, i) =>
        {
            // Added last, so the sign hangs in front of everything else on the page.
            pages[i].Add(Sign(word.Text, signs[i].X, signs[i].Y, 100));
            return (word.Sentence, pages[i]);
        })]);
    }

    /// <summary>
    /// The picture is a square of 640 times the size, and its middle is raised by half of that, so
    /// its lower edge is exactly at the foot. Paint fills only the lower 608 of 1024 with the sofa,
    /// so at size 1 the part one sees is 380 high.
    /// </summary>
    static Node Sofa(float x, float size, float foot = Ground, string color = "red") => Pic($"{color} sofa", x, foot + 320 * size, 640 * size).Floating();

    // Cat cleans her house, and all of her furniture stands in the sun. Whoever is found hangs on the line, like the washing.
    public Node V3()
    {
        (string Where, float X, float Foot, float Size, string Line)[] hidden =
        [
            ("behind the sofa", -720, -100, 480, "Touch the mouse behind the sofa."),
            ("in front of the sofa", -560, -365, 430, "Now touch the mouse in front of the sofa."),
            ("next to the mirror", 225, -290, 440, "Who is next to the mirror? Touch her!"),
            ("between the chairs", 630, -325, 450, "One mouse is between the chairs. Touch her!"),
            ("in front of the mirror", -90, -365, 380, "And the last one is in front of the mirror."),
        ];
        // These are indexes into the table above, in the order in which the mice are asked for:
        // next to the mirror, behind the sofa, between the chairs, in front of the mirror, in
        // front of the sofa. The answers, the spoken lines and the leaving mice are all made from
        // it, so they keep in step.
        int[] order = [2, 0, 3, 4, 1];
        // Goes by the order of asking and not by the table: the first one found, from next to the
        // mirror, hangs at 310.
        float[] onTheLine = [310, -480, 470, 790, 150];
        // Shows the same mouse and pose as the one in front of the mirror, who is index 4 and so
        // gets picture 5, dancing. It is kept in a variable so that it can be taken away when she
        // leaves.
        var reflection = Pic(Picture(5, Pose.Dance), 0, -30, 400).Mirrored();
        Node[] leaving =
        [
            .. order.Select((i, n) => Later(Little(i + 1, hidden[i].X, Pose.Jump, hidden[i].Size / 430, hidden[i].Foot)
                .Moves(onTheLine[n], 215, 0, .8f)
                .Grows(.66f, 0, .8f)
                .Does(Pose.Cheer, .8f)
                .Wobbles(9, .9f)
                .Sounds("fx:whoosh", .1f))),
        ];
        // The fourth to be asked for is index 4, the one in front of the mirror, and her
        // reflection must go with her. If the order changes, this 3 has to change, too.
        leaving[3].Add(new Instead { of = reflection });
        // The intro count is one less than the number of pages before the game: 2 for three pages
        // here, 1 for two pages in V4. The answers are the names that the touchable groups bear,
        // so both are taken from the same table.
        var part = new C4_L14_V3
        {
            cursorTexture = "🔍",
            hotSpot = new(60, 60),
            introSectionCount = 2,
            answerList = [.. order.Select(i => hidden[i].Where)],
            rightAudio = "fx:right",
            leaving = leaving,
        };
        // Three lines for the three opening pages, then one for each question. One sentence in the
        // table calls its mouse the last one, but she is asked for fourth, so those words are
        // replaced.
        Tell(part,
        [
            "Look! This mouse is next to the mirror.",
            "And this one is between the chairs.",
            "Now they all want to hide. Can you find them?",
            .. order.Select(i => hidden[i].Line.Replace("And the last one is", "A mouse is", StringComparison.Ordinal)),
        ]);
        // Of the one behind the sofa only the head can be touched.
        Node Mouse(int i, float hiddenBelow = 0)
        {
            var (where, x, foot, size, _) = hidden[i];
            // The area to touch is .82 of the picture's height, less what is covered below. For
            // the mouse behind the sofa that is 393.6 - 190 = 203.6, so a tap on the sofa's front
            // doesn't count as finding her.
            var high = size * .82f - hiddenBelow;
            // The middle of what is left: for the same mouse, -100 + 190 + 101.8 = 191.8.
            var y = foot + hiddenBelow + high / 2;
            // The clear shape fills the area without being seen. The picture is placed relative to
            // the group's middle, so y is taken off again; the mouse stays on her foot however
            // much of the area is cut away.
            return Group(where, x, y, 210, high,
                new Shape { Color = Color.Clear },
                RightMark(210, high),
                Pic(Picture(i + 1, i % 2 == 0 ? Pose.Dance : Pose.Jump), 0, foot + size * .49f - y, size),
                WrongSign(110));
        }
        // On the last page, mouse 0 comes before the sofa, which therefore covers her, and the
        // other four come after all the furniture. Those who leave are listed last, in front of
        // everything. The washing line sags because its height grows with the square of the
        // distance: 440 in the middle and 500 at 1000 to either side.
        return Scene(part,
            Page(Place.Garden,
                Friend("mouse", -480, Pose.Point, 1.7f, -420),
                Mirror(garden, 170, 780, -320, Pic("scenery/cherry", 0, -60, 560)),
                Little(2, 560, Pose.Dance, 1.4f)),
            Page(Place.Garden,
                Cat(-680, Pose.Sweep, 1.3f, -420),
                Chair(-90, 620, color: "golden"),
                Little(3, 270, Pose.Dance, 1.5f),
                Chair(630, 620, color: "golden")),
            Page(Place.Garden,
            [
                .. SideBySide(5, 170).Select((x, i) => Little(i, x, Pose.Dance, 1, -200).Does(Pose.Run, .4f + i * .2f).Moves(500 + x, -250 + i % 2 * 50, .4f + i * .2f, .9f)),
                Pic("scenery/bush", 500, -190, 1000),
                Friend("mouse", -480, Pose.Eyes, 2.4f, -680),
            ]),
            Later(Page(Place.Garden,
            [
                Scenic.Cord("#E9C48C", 9, Enumerable.Range(-10, 21).Select(i => new Vector2(i * 100, 440 + i * i * .6f))),
                Pic("👕", -275, 370, 180),
                Pic("🧦", 630, 385, 150),
                Mouse(0, hiddenBelow: 190),
                Sofa(-640, 1.15f, -325, "blue"),
                Mirror(garden, -60, 640, -250, reflection),
                Chair(430, 420, -285, "golden"),
                Chair(835, 420, -285, "golden"),
                .. Enumerable.Range(1, 4).Select(i => Mouse(i)),
                .. leaving,
            ])));
    }

    // It's bedtime, but the mice hide. Whoever is found jumps into Cat's bed, and in the end all sleep there, side by side.
    public Node V4()
    {
        // The mirror is shown empty, with a mouse and with Cat. All three are made here with the
        // same place and size, so one can cover another without a jump.
        static Node Glass(Node? seen = null) => Mirror(sleepy, 205, 690, -250, seen?.Mirrored());
        // Who taps the mouse instead of the place is right, too.
        (string Name, float X, float Y, float Width, float Height, float Goes, (float X, float Foot, float Size) Mouse, string Line)[] places =
        [
            ("mirror", 205, 80, 340, 620, 420, (215, -350, .8f), "A mouse is in front of the mirror. Run to it!"),
            ("door", -185, 85, 430, 600, -260, (-40, -200, .8f), "One is next to the door. Run to the door, Cat!"),
            ("window", -573, 265, 380, 340, -390, (-573, 120, .68f), "One is between the curtains. Run to the window!"),
            ("sofa", -660, -80, 600, 440, -420, (-770, -195, 1), "A mouse is behind the sofa. Run!"),
            ("bed", 700, -90, 620, 460, 620, default, "You are so tired, Cat. Where can you sleep?"),
        ];
        // She stands at -440, the height that the targets below have as well, so she runs along
        // one level.
        var cat = Cat(-380, size: 1, y: -440);
        // Nobody taps her instead of what she stands in front of.
        cat.Touchable = false;
        // The bed is left out, as nobody hides there and its mouse is only a default value. The
        // index picks both the place and the mouse, so the first place hides mouse 0.
        Node[] hidden = [.. places.SkipLast(1).Select((p, i) => Little(i, p.Mouse.X, Pose.Eyes, p.Mouse.Size, p.Mouse.Foot))];
        // Joins the first mouse with her reflection, so that taking this one node away removes
        // both.
        hidden[0] = AsOne(Glass(Little(0, 0, Pose.Eyes, 1, -270)), hidden[0]);
        // Appears when the first mouse is found, because Cat then stands before the mirror, and is
        // taken away with the second.
        var reflection = Glass(Cat(0, Pose.Laugh, .75f, -240));
        // One entry for each mouse, in the order of the places. It removes her from where she hid
        // and lets her jump from the same spot to the bed, 115 further right each time: 560, 675,
        // 790 and 905. Only the first two entries deal with the mirror; the others leave null
        // there.
        Node[] found =
        [
            .. places.SkipLast(1).Select((p, i) => Later(AsOne(
                new Instead { of = hidden[i] },
                i == 0 ? reflection : null,
                // By then she has left the mirror.
                i == 1 ? AsOne(new Instead { of = reflection }) : null,
                Little(i, p.Mouse.X, Pose.Jump, p.Mouse.Size, p.Mouse.Foot).Moves(560 + i * 115, -75, .1f, .8f)))),
        ];
        // The duvet comes last and lies over all five sleepers, who in turn lie over the pillows.
        // The gap between -345 and 345 is left for Cat.
        var asleep = Later(Page(new Backdrop(Place.Bedroom, Mood.Night),
        [
            Scenic.Box(0, -60, 1640, 560, 120, "#C98A55", "#8F5A36"),
            .. SideBySide(5, 310).Select(x => Pic("pillow", x, 10, 390)),
            .. new[] { -620, -345, 345, 620 }.Select((x, i) => Little(i, x, Pose.Stand, .95f, -290).Feels(Feeling.Asleep)),
            Cat(0, size: 1.15f, y: -470).Feels(Feeling.Asleep),
            Duvet(0, -350, 1720, 440, "#F58FB0"),
        ]));
        // Four finds and then the sleeping page make five, one for each place, so that the bed's
        // answer brings the night.
        Node[] waiting = [.. found, asleep];
        // What appears later must not catch taps that are meant for the places under it.
        foreach (var who in waiting) who.Touchable = false;
        // Empty nodes that mark where Cat runs, in the order of the places. They differ from the
        // middle of what is tapped: for the mirror at 205 she runs to 420, so that she stops
        // beside it.
        var targets = places.Select(p => Group($"to the {p.Name}", p.Goes, -440, 0, 0)).ToArray();
        // The answers, the targets and the waiting nodes are matched by their position, and each
        // has five entries. A new place needs one in all three.
        var part = new C4_L14_V4
        {
            introSectionCount = 1,
            answerList = [.. places.Select(p => p.Name)],
            rightAudio = "fx:right",
            henryObj = cat,
            targets = targets,
            waiting = waiting,
        };
        // The first two lines belong to the two opening pages, and the rest follow the places.
        Tell(part, ["Cat runs to the door. Where are the mice?", "Now she runs to the sofa. Help her!", .. places.Select(p => p.Line)]);
        // In the bedroom the empty mirror is covered by the one with the mouse, and the sofa
        // covers the mouse behind it. The spots hold nothing to see and come after the mice and
        // furniture, so a tap on a mouse reaches her place. Cat is in front of the spots, which is
        // why she takes no touches, and the sleeping page is last and covers the whole room.
        return Scene(part,
            Page(new Backdrop(Place.Garden, Mood.Evening),
                Pic("scenery/cottage", -250, 90, 980),
                Little(3, -540, Pose.Laugh, .8f, -300),
                Little(0, 760, Pose.Laugh, 1.2f, -380),
                Cat(1150, Pose.Run, 1.1f).Moves(120, Ground, .2f, 1.6f).Does(Pose.Think, 1.9f)),
            Page(new Backdrop(Place.Bedroom, Mood.Evening),
                Little(3, -500, Pose.Jump, 1.3f, -130),
                Little(4, -180, Pose.Jump, 1.3f, -130),
                Sofa(-360, 1.7f, -470, "golden"),
                Cat(1150, Pose.Run, 1.4f, -420).Moves(520, -420, .2f, 1.4f).Does(Pose.Listen, 2)),
            Later(Page(new Backdrop(Place.Bedroom, Mood.Night),
            [
                Pic("🚪", -250, 85, 620),
                Glass(),
                .. hidden,
                Sofa(-670, 1.15f, -340, "golden"),
                Furniture("bed", 730, -230, 1.35f).Mirrored(),
                .. new[] { 140, 740 }.Select(x => Furniture("fairy lights", x, 390)),
                .. found,
                .. places.Select(p => Spot(p.Name, p.X, p.Y, p.Width, p.Height, AsOne())),
                .. targets,
                cat,
                Pic("🧸", 850, -400, 330),
                asleep,
            ])));
    }

    // The cheese gets smaller and Mouse gets rounder, from noon to night.
    public Node V5()
    {
        // Each entry has a speaker, a sentence and directions for the things on the stage. A thing
        // keeps the name it came with: after the cheese with a hole has become two pieces, it is
        // still sent away as "cheese with a hole". The table and cloth go behind the talk, evening
        // begins at index 5 and night at index 7, counted from 0.
        var talk = Dialogue(
            ("pip thinks right size 1.3", "Mouse, where are you?", "mouse at 190 -130 size 1.25, mouse's tail at 520 -40 size .6, great cheese at 190 68 size 1.65"),
            ("mouse", "I'm behind the cheese!", "mouse's tail turns -25, pip surprised"),
            ("pip at 740", "No, you aren't.", "mouse kneels, mouse's tail goes, cheese with a hole at 190 68 size 1.65, great cheese goes"),
            ("mouse happy stands", "Now I'm between two pieces of cheese.", "cheese with a hole becomes two pieces of cheese, pip surprised"),
            ("pip surprised", "And where is the cheese now?", "cheese with a hole goes, empty plate at -170 -80 size .75, mouse shy"),
            ("mouse shy", "It's behind my dress."),
            ("pip angry", "Mouse! We have only one piece for the party!", "mouse worried, 🧀 at -170 -50 size .6"),
            ("mouse proud points left", "Look! Now we have two.",
                "empty plate goes, 🧀 at -40 -55 size .6, mirror with cheese at -290 105 size 1.45, pip surprised"))
            .Behind(Table(120, Ground, 1080, 215), Group("cloth", 120, -225, 0, 0,
            [
                Scenic.Box(0, 0, 1040, 190, 18, "#FF9A9F", "#EE7C86"),
                .. SideBySide(9, 116).Select(x => Scenic.Box(x, 0, 48, 190, 0, "#FFFFFF70")),
                Scenic.Box(0, 10, 1040, 46, 0, "#FFFFFF70"),
            ]))
            .From(5, new(Place.Kitchen, Mood.Evening))
            .From(7, new(Place.Kitchen, Mood.Night));
        for (var i = 0; i < 8; i++) talk[i].Add(new Eaten { full = i >= 4 ? .7f : 0 });
        // A corner of it peeps out from behind her.
        foreach (var i in new[] { 4, 5 }) talk[i].Add(Pic("🧀", 300, -15, 290));
        // The closing frame is not among the eight lines and needs its own setting to keep her
        // round.
        talk["EndFrame"].Add(new Eaten { full = .7f });
        return talk;
    }

    // The party has begun. Whoever is found dances there to the end, but the three behind the sofa soon hide again.
    public Node V6()
    {
        // These four are shown while the question is open. What appears after the find needs its
        // own copy, since a node has one parent.
        Node window = Pic("scenery/castle window", -170, 290, 420), door = Pic("scenery/castle door", -470, 120, 640), chair = Chair(590, 400, -370, "blue"), sofa = Sofa(-150, 1.1f, -385, "golden");
        // This cat and the one with the umbrella have names because a right answer must take them
        // away, when she turns up at the mirror or at the window instead.
        var onHerToes = Cat(-800, Pose.Toes, 1.05f, -440);
        var withAnUmbrella = Friend("🐱", -800, Pose.Hold, 1.05f, -440, holds: "☂️");
        // The six cats at the left follow the six questions: she thinks for the sofa, stands on
        // her toes for the mirror, holds a plate for the chair, runs for the door, dances for the
        // cheese and has an umbrella for the window. Each spot lists first what is there before
        // the find and then what replaces it, back to front, so the sofa's copy comes after its
        // mice. These sink from -140 to -305 at 4.5. The answers at the end use the names of the
        // spots.
        return new CardQuizPart().LooksFor(Place.Castle,
            [
                Scenic.Stretched("scenery/castle hall", 0, 0, World.Width, World.Height),
                Pic("scenery/blue banner", 630, 290, 380),
                Pic("scenery/velvet", 870, 150, 840).Mirrored(),
                Furniture("laid table", 810, -300, .8f),
                WithEachQuestion(
                    Cat(-800, Pose.Think, 1.05f, -440),
                    AsOne(onHerToes),
                    Friend("🐱", -800, Pose.Hold, 1.05f, -440, holds: "🍽️"),
                    Cat(-800, Pose.Run, 1.05f, -440),
                    Cat(-800, Pose.Dance, 1.05f, -440),
                    AsOne(withAnUmbrella)),
            ],
            [
                Spot("door", -470, 120, 320, 620, door, door.Copy(), Little(1, -480, Pose.Wave, .95f, -260)).Nearer(1.3f),
                Spot("window", -170, 290, 220, 410, window,
                    Pic("rainy window", -170, 290, 420), new Instead { of = withAnUmbrella }, Cat(-10, size: .75f, y: -270).Looks(-8, 6)).Nearer(1.6f, -100),
                Spot("sofa", -150, -210, 600, 310, sofa,
                [
                    .. SideBySide(3, 190).Select((x, i) => Little(i + 3, x - 150, Pose.Cheer, .64f, -140).Bobs(0, 40, .1f + i * .15f).Moves(x - 150, -305, 4.5f, .5f)),
                    sofa.Copy(),
                ]).Nearer(1.8f, 170),
                Spot("mirror", 330, 100, 330, 620, Mirror(royal, 330, 680, -250),
                    Mirror(royal, 330, 680, -250),
                    // Her reflection leaves together with her.
                    WithEachQuestion(
                        AsOne(),
                        AsOne(new Instead { of = onHerToes }, Mirror(royal, 330, 680, -250, Cat(15, Pose.Wave, .72f, -225).Mirrored()), Cat(140, Pose.Wave, .8f, -420)),
                        AsOne())).Nearer(1.3f),
                Spot("chair", 590, -170, 230, 390, chair, chair.Copy(), Little(2, 590, Pose.Dance, .8f, -225).Bobs(0, 50, .3f)).Nearer(1.4f, 60),
                Spot("cheese", 820, -90, 230, 240, Pic("great cheese", 820, -90, 250),
                    Friend("mouse", 820, Pose.Cheer, .8f, -150).Feels(Feeling.Happy), Pic("bitten cheese", 820, -90, 250)).Nearer(1.5f, 100),
            ],
            ("It's soft, and three mice can hide behind it.", "sofa"),
            ("Cat wants to see her dancing shoes. What does she need?", "mirror"),
            ("It has four legs, and we sit on it at the table.", "chair"),
            ("Run, Cat, run! How do you get out?", "door"),
            ("What do the mice eat after the dance?", "cheese"),
            ("Cat wants to see the rain. Where does she look?", "window"))
            .Answering("mouse",
                ("sofa", "Hee, hee! We are behind the sofa!"),
                ("mirror", "Look! Now we have two cats."),
                ("chair", "I can dance on the chair!"),
                ("door", "Don't go! I'm in front of the door."),
                ("cheese", "Yum, yum! I'm behind the cheese."),
                ("window", "It's raining! Let's dance in here."));
    }

    // Cat is the captain, and with each word another mouse comes to her.
    public Node V7()
    {
        // The order here is the order of the game: the nodes that come and the problems below
        // follow it, not that of the table of words.
        var said = words.Saying(
            ("next to", "One mouse is dancing next to me."),
            ("mirror", "The mirror makes two mice out of one."),
            ("between", "One mouse is singing between me and the mirror."),
            ("in front of", "One mouse is bowing in front of me."),
            ("behind", "Hee, hee! And who is laughing behind me?"));
        // Used for the captain and again for her laughing double, so that the change from one to
        // the other doesn't move her.
        var captainAt = new Vector2(-440, -400);
        // What the first of these replaces is not known yet, because the captain exists only once
        // the scene is built; it is filled in further down.
        var (laughs, mirror) = (new Instead(), Mirror(ships, 775, 620, -350));
        // The fifth has to match things that stand elsewhere, and so does the second. The group of
        // two mice is at (685, -60) and its mirror at 90 with foot -290, which makes 775 and -350,
        // just where the empty mirror is. Cat is at 0 in a group that sits at the captain's x and
        // at height 0.
        Node[] come =
        [
            Little(0, -815, Pose.Dance, .9f, -380),
            Group("two mice", 685, -60, 560, 600,
                new Instead { of = mirror },
                Mirror(ships, 90, 620, -290, Little(1, 0, Pose.Wave, .8f, -190).Mirrored()),
                Little(1, -200, Pose.Wave, .8f, -320)),
            Little(5, 140, Pose.Sing, 1.1f, -370),
            Little(4, -440, Pose.Bow, .6f, -430),
            Group("laughs", captainAt.X, 0, 500, 700,
                laughs,
                Little(3, 225, Pose.Laugh, .9f, -300),
                Friend("🐱", 0, Pose.Laugh, 1, captainAt.Y, wears: "peaked-cap")),
        ];
        // Joins each sentence with the mouse who comes for it. Zip stops at the shorter list, so a
        // missing mouse would drop a word without any error.
        var scene = ReadTheCard([.. said.Zip(come)], mirror);
        // Can only be fetched after the scene is built, and must then be moved and dressed like
        // her laughing double, who is drawn at size 1 with the same cap.
        var captain = scene["🐱"];
        (captain.Position, captain.Scale, captain.Get<Actor>()!.Wears) = (captainAt, new(1), "peaked-cap");
        // Completes the node made above, before the last word can bring it in: from then on the
        // laughing Cat takes the captain's place.
        laughs.of = captain;
        scene.Get<Backdrop>()!.Mood = Mood.Evening;
        // Replaces the part's problems with five of its own. The {0} in a sentence is the gap for
        // the word, and the order is that of the cards above.
        scene.Get<CardQuizPart>()!.problems =
        [
            Heard("A mouse wants to dance {0} me. Find the word!", "next to", "next to", isWritten: true),
            Heard("She wants to see herself. Bring her to the {0}!", "mirror", "mirror"),
            Heard("This mouse wants to sing {0} me and the mirror.", "between", "between"),
            Heard("Now bow {0} me, little mouse!", "in front of", "in front of"),
            Heard("The last one wants to hide {0} me.", "behind", "behind"),
        ];
        return scene;
    }

    // A cake for mice: cheese upon cheese. Each of its pieces comes with an answer.
    static IEnumerable<(Node Piece, int Answer)> CheeseCake(float x, float foot)
    {
        // The number with each piece is how many answers it takes, and 0 is there from the start.
        // The tiers get 1, 4 and 7, the berries 2, 5 and 8, and the candle 10. Left free are 3, 6
        // and 9, when V8 changes the cloth and the guest.
        yield return (Named("stand", AsOne(Scenic.Box(x, foot + 20, 70, 50, 10, "#CFE3F2", "#9DBBD3"), Scenic.Oval(x, foot + 46, 330, 44, "#FFFFFF", "#C5D9E8"))), 0);
        for (var tier = 0; tier < 3; tier++)
        {
            // Each tier is 70 narrower and 106 higher than the one below: 270, 200 and 130 wide at
            // 100, 206 and 312 above the foot. Being 112 high, they overlap by 6 and leave no gap.
            var (wide, y) = (270 - tier * 70, foot + 100 + tier * 106);
            yield return (Group($"tier {tier}", x, y, wide, 112,
            [
                Scenic.Box(0, 0, wide, 112, 24, "#FFDD55", "#F5AE2E"),
                .. SideBySide(4 - tier, 66).Select((hole, i) => Scenic.Oval(hole, i % 2 * 34 - 30, 36 - i * 4, 32 - i * 4, "#DE8E1F")),
                Scenic.Box(0, 46, wide + 12, 30, 15, "#FFF6D6"),
            ]), tier * 3 + 1);
            yield return (Named($"berries {tier}", AsOne(SideBySide(4 - tier, 64).Select(berry => Pic("🍓", x + berry, y + 74, 58)))), tier * 3 + 2);
        }
        // Must stay the last piece, because the closing page of V8 leaves it out to let a mouse
        // stand on top. Its 10 is the number of questions there.
        yield return (Pic("🕯️", x, foot + 460, 150), 10);
    }

    // All stand on one stage, and whoever is found dances. For each question the thrones and the mirror are moved, and the mice change places.
    public Node V8()
    {
        // Which of three arrangements each of the ten questions uses. No two neighbours are alike,
        // so something moves after each answer.
        int[] stages = [0, 1, 2, 0, 2, 1, 2, 0, 2, 1];
        // One for each play, in the order meadow, sea, castle and space. In the meadow null lets
        // the mouse keep the hat she has.
        Sprite?[] hats = [null, "peaked-cap", "👑", "space-helmet"];
        // Takes three places, one for each arrangement, and spreads them over the ten questions.
        // In all three, "between" must lie midway between the two thrones, as 460 does between 735
        // and 185, and "next to" 280 or 290 from the mirror on its inner side.
        Node Moved(Node spot, params float[] x) => spot.With(new ChangesPlaces { x = [.. stages.Select(stage => x[stage])] });
        // So many mice after the one who hides, who wears no hat. Whoever has the mirror dresses for the next scene of the play while the last question of this one is asked.
        Node Mouse(int next, float foot, Pose pose, float size) => WithEachQuestion(stages.Select((_, question) =>
        {
            // The cast moves on by one with each question: whoever is third after the hidden one
            // at question 4 is (3 + 4) % 6 = 1.
            var who = (next + question) % mice.Length;
            // Dividing by her own size cancels what Little multiplies by, so the mouse in one role
            // is equally tall whoever plays it. Otherwise a small one could vanish behind the
            // throne.
            var mouse = Little(who, 0, pose, size / mice[who].Size, foot);
            var actor = mouse.Get<Actor>()!;
            // Adding 1 before dividing changes the hat one question ahead of the cloth: question 2
            // gives 3 / 3 = 1, the cap for the sea, while the cloth waits for the third answer.
            // Question 9 gives 3, the last hat. The mirror and the mouse next to it both ask for
            // 3, so they match.
            actor.Wears = next switch { 0 => null, 3 => hats[(question + 1) / 3] ?? actor.Wears, _ => actor.Wears };
            return mouse;
        }));
        // Two hops of 60, the second starting .7 after the first.
        Node Dancing(int next, float foot, float size) => Mouse(next, foot, Pose.Dance, size).Bobs(0, 60, .1f).Bobs(0, 60, .8f);
        static Node Throne() => Furniture("throne", 0, -170, .85f);
        // Builds new nodes on each call, as the cat is needed once sitting and once cheering. Cord
        // and moon come first, so she is in front of them.
        static Node OnTheMoon(Pose pose) => AsOne(
            Scenic.Cord("#F3D27A", 7, new(-105, 560), new(-105, 330)),
            Pic("🌙", -165, 250, 250),
            Cat(-155, pose, .5f, 170));
        // Made beforehand because both the scene and the counter around it need the same part.
        var part = new CardQuizPart();
        // A cloth and a guest are tied to 0, 3, 6 and 9 answers, in step with the hats and between
        // the pieces of the cake. Each spot is built around x 0 and set in its place by Moved,
        // except the cat on the moon, who stays. Behind the throne the mouse is listed before it,
        // in front of it after. The ten questions must agree in number with the arrangements and
        // the candle. On the last page both spaces beside the cake hold the same moon, by way of
        // side -1 and 1.
        return WithCounter(part.LooksFor(Place.Theatre,
            [
                .. new[] { (Place.Meadow, 0), (Place.Sea, 3), (Place.Castle, 6), (Place.Space, 9) }.Select(play => Named("cloth", Photo(Page(play.Item1), 0, 90, 1130)).With(play.Item2)),
                .. new[] { ("🐑", 0), ("🦀", 3), ("🐉", 6), ("🚀", 9) }.Select(guest => Named("guest", Pic(guest.Item1, 860, -425, 220)).With(guest.Item2)),
                .. CheeseCake(-785, -400).Select(cake => cake.Piece.With(cake.Answer)),
            ],
            [
                Playing("cat", -155, 240, 260, 280, OnTheMoon(Pose.Sit), OnTheMoon(Pose.Cheer).Bobs(0, -70, .1f, .4f).Bobs(0, -70, 1, .4f)),
                Moved(Playing("behind", 0, -10, 270, 560,
                    AsOne(Mouse(0, -80, Pose.Stand, 1.27f), Throne()),
                    Mouse(0, -80, Pose.Cheer, 1.27f).Bobs(0, 130, .1f, .5f), Throne()), -440, 110, 735),
                Moved(Playing("between", 0, -165, 220, 350, Mouse(1, -310, Pose.Sing, .68f), Dancing(1, -310, .68f)), -165, -165, 460),
                Moved(Playing("in front of", 0, -110, 280, 500,
                    AsOne(Throne(), Mouse(2, -365, Pose.Think, .86f)),
                    Throne(), Dancing(2, -365, .86f)), 110, -440, 185),
                Moved(Playing("mirror", 0, 0, 330, 600, Mirror(stage, 0, 660), Mirror(stage, 0, 660, Ground, Mouse(3, -240, Pose.Laugh, 1.15f).Wobbles(8, .2f))), 735, 735, -440),
                Moved(Playing("next to", 0, -150, 220, 380, Mouse(3, -370, Pose.Wave, 1.1f), Dancing(3, -370, 1.1f)), 455, 455, -150),
            ],
            ("One chair on her left, and one on her right!", "between"),
            ("I can only see her ears. Where is she?", "behind"),
            ("One mouse waves next to the mirror. Tap her!", "next to"),
            ("Move, Mouse! I can't see the chair.", "in front of"),
            ("I smile at it, and it smiles back.", "mirror"),
            ("Meow! May I have this dance?", "cat"),
            ("Two chairs, and one mouse in the middle!", "between"),
            ("She likes the mirror, and stands next to it.", "next to"),
            ("The chair hides her. But her ears are too big!", "behind"),
            ("Here I am! The chair is behind me.", "in front of")), part,
            Page(Place.Theatre,
            [
                new Confetti(),
                Photo(Page(Place.Space), 0, 90, 1130),
                // She has taken the candle's place.
                AsOne(CheeseCake(0, 0).SkipLast(1).Select(cake => cake.Piece)).At(0, -345).Sized(1.2f),
                Little(1, 0, Pose.Cheer, .75f, 108),
                Cat(-340, Pose.Dance, 1.15f, -400),
                Friend("mouse", 340, Pose.Dance, 1.25f, -400),
                .. new[] { -1, 1 }.SelectMany(side => new Node[]
                {
                    Scenic.Cord("#F3D27A", 7, new(side * 770, 560), new(side * 770, 200)),
                    Pic("🌙", side * 770, 130, 240),
                    Little(side + 3, side * 770, Pose.Sit, .6f, 60),
                }),
                Little(3, -790, Pose.Sing, .8f, -380),
                Little(5, 790, Pose.Clap, .95f, -380),
            ]))
            .Ends("🐱", "Cake for six mice and one cat! And now, music!");
    }

    /// <summary>
    /// Runs when the module is loaded, ahead of the scenes, so that the names they use are known by
    /// then. The drawing itself is in lambdas.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Makes the twelve pictures that V3 asks for through Picture. The mouse's foot is at -245
        // in a group of 500, which is .49 of it; V3 raises its pictures by .49 of their size for
        // that reason. Change one and the mice there no longer stand on their feet.
        foreach (var who in Enumerable.Range(0, mice.Length))
            foreach (var pose in new[] { Pose.Dance, Pose.Jump })
                Sprite.Paint(Picture(who, pose).Name, 512, () => Group("", 0, 0, 500, 500, Little(who, 0, pose, 1.13f, -245)));
        // A height of 490 on a foot of -245 puts the mirror's middle exactly in the middle of the
        // group.
        Sprite.Paint("tall mirror", 512, () => Group("", 0, 0, 500, 500, Mirror(golden, 0, 490, -245)));
        // Runs clockwise, while the circle appended for the hole runs the other way. That
        // difference is what leaves the hole open under the nonzero winding rule.
        const string block = "M 8 150 L 90 70 H 504 V 440 H 8 Z";
        Sprite.Paint("great cheese", 512, canvas => Cheese(canvas, block));
        // The flags of both arcs are 0, so they sink into the top edge as bites and meet at (250,
        // 104).
        Sprite.Paint("bitten cheese", 512, canvas => Cheese(canvas, "M 8 150 L 90 70 H 150 A 58 58 0 0 0 250 104 A 52 52 0 0 0 346 70 H 504 V 440 H 8 Z"));
        // Who is behind it looks out of the hole.
        Sprite.Paint("cheese with a hole", 512, canvas => Cheese(canvas, block + " M 256 130 A 116 116 0 0 0 256 362 A 116 116 0 0 0 256 130 Z"));
        // Two closed outlines in one path, and both are filled. The gap is 254 wide at the top,
        // from 130 to 384, and wider further down, which leaves room for Mouse to stand between
        // them.
        Sprite.Paint("two pieces of cheese", 512,
            canvas => Cheese(canvas, "M 8 150 L 90 70 H 130 L 104 250 L 128 440 H 8 Z M 384 70 H 504 V 440 H 390 L 412 260 Z"));
        Sprite.Paint("empty plate", 512, canvas => ((Sprite)"crumbs").Paint(canvas, SKRect.Create(0, 230, 512, 300)));
        Sprite.Paint("mirror with cheese", 512, () => Group("", 0, 0, 500, 500, Mirror(golden, 0, 490, -245, Pic("🧀", 0, -40, 190))));
        Sprite.Paint("rainy window", 512, canvas =>
        {
            // SrcATop colours only what has already been painted, so the grey-blue rectangle tints
            // the window and leaves the empty surroundings clear.
            using var clouds = new SKPaint { Color = new(70, 100, 160, 150), BlendMode = SKBlendMode.SrcATop };
            // Gives the window a layer of its own. Without it, the tint would also fall on
            // anything that was on the canvas before.
            canvas.SaveLayer();
            ((Sprite)"scenery/castle window").Paint(canvas, SKRect.Create(128, 0, 256, 512));
            canvas.DrawRect(170, 70, 172, 370, clouds);
            // Spread by remainders, so the rain is the same each time: drop 8 falls from x 184 +
            // 536 % 150 = 270 and y 90 + 328 % 310 = 108. The drops stay within the tinted
            // rectangle, from 175 to 333 across and 90 to 429 down.
            for (var i = 0; i < 30; i++) Drawn.Line(canvas, FormattableString.Invariant($"M {184 + i * 67 % 150} {90 + i * 41 % 310} l -9 30"), "#E3F3FF", 6);
            canvas.Restore();
        });
        // Each room has furniture of its own colour.
        foreach (var (color, dye) in new (string, float[])[]
        {
            ("red", [1, 0, 0, 0, 1, 0, 0, 0, 1]),
            ("blue", [0, 0, 1, 0, 1, 0, 1, 0, 0]),
            ("golden", [1, 0, 0, .6f, .4f, 0, 0, 0, 1]),
        })
        {
            // The loop's colour and dye are new variables in each round, so each lambda keeps its
            // own. In the dye, each group of three makes one new colour: blue takes its red from
            // the old blue and its blue from the old red.
            Sprite.Paint($"{color} sofa", 1024, canvas => Dyed(canvas, "scenery/sofa", SKRect.Create(0, 416, 1024, 608), dye));
            Sprite.Paint($"{color} chair", 512, canvas => Dyed(canvas, "C4/red chair", SKRect.Create(0, 0, 512, 512), dye));
        }
        Sprite.Paint("mouse's tail", 512,
            canvas => Drawn.Line(canvas, "M 0 400 C 160 470 300 420 300 300 C 300 200 180 200 200 290 C 220 380 440 330 470 120", "#F29DB8", 36));
    }

    // Makes the three colours anew, each out of the three that were there.
    static void Dyed(SKCanvas canvas, Sprite thing, SKRect place, float[] dye)
    {
        // Turns nine numbers into the 20 of Skia's matrix: two zeros after each row, for alpha and
        // the constant, and a last row that leaves alpha alone. The golden green row becomes .6,
        // .4, 0, 0, 0.
        using var filter = SKColorFilter.CreateColorMatrix([.. dye.Chunk(3).SelectMany(row => row.Append(0).Append(0)), 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = filter };
        // Collects the sprite in a layer first, since the filter is applied to the layer as a
        // whole at Restore.
        canvas.SaveLayer(paint);
        thing.Paint(canvas, place);
        canvas.Restore();
    }

    /// <summary>
    /// Paints one and the same slab each time and lets the outline decide which part of it is seen.
    /// The clip remains after the method ends, so a caller should draw nothing more that reaches
    /// beyond the outline.
    /// </summary>
    static void Cheese(SKCanvas canvas, string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.ClipPath(path, antialias: true);
        Drawn.Fill(canvas, "M 0 0 H 512 V 512 H 0 Z", "#FFD94F", "#F7AE2B");
        Drawn.Fill(canvas, "M 0 0 H 512 V 150 H 0 Z", "#FFEB9A", "#FFE070");
        foreach (var (x, y, size) in new[] { (70f, 230f, 60f), (60, 370, 90), (200, 410, 50), (440, 220, 80), (460, 380, 60), (340, 420, 40) })
        {
            // The line is only .1 long, so what shows is its width, as a spot. A second, smaller
            // one is set off by .06 and .08 of the size: for a hole of 90 that is 5.4 and 7.2.
            Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} v .1"), "#D98A1E", size);
            Drawn.Line(canvas, FormattableString.Invariant($"M {x + size * .06f} {y + size * .08f} v .1"), "#F2AE3E", size * .82f);
        }
    }
}

/// <summary>So round is Mouse from this line on.</summary>
public sealed class Eaten : Component
{
    /// <summary>
    /// Goes to the actor as it is; V5 uses 0 for slim and .7 for round.
    /// </summary>
    public float full;

    /// <summary>
    /// Looks for "mouse" among the neighbours of the node it is added to, so that node needs a
    /// parent holding an actor of that name. The exclamation marks only quiet the compiler; if one
    /// of them is missing, this fails.
    /// </summary>
    protected override void OnShown() => Node.Parent!["mouse"].Get<Actor>()!.Full = full;
}

/// <summary>With each question it stands somewhere else.</summary>
public sealed class ChangesPlaces : Component
{
    /// <summary>
    /// One x for each question, counted from 0. Empty means that the node stays where it is.
    /// </summary>
    public float[] x = [];

    protected override void OnFrame()
    {
        // Looks again on each frame, so the node moves as soon as the question changes. Before the
        // first question, past the end of the list or without a quiz above it, the node keeps its
        // last place. Only x is set, and the height stays.
        if (Node.Above<QuizPart>() is { questionNum: >= 0 and var question } && question < x.Length) Node.Position = Node.Position with { X = x[question] };
    }
}
