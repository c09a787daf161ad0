/*
 * Builds the nine scenes, V1 to V9, of a picture lesson about electricity, with its cover, words
 * and phrases. Paint registers home-made pictures under constant names as the assembly loads, and
 * the scenes then ask for them by those names. Each scene method lists its pages, lines and
 * answers as data and hands them to a builder such as Tell, AskOnPages or Shadows. Small helpers
 * draw lamps, cords and darkness in page coordinates. A node that an answer must take away is kept
 * in a local, put on the page and named again in Instead, so that both mean one object.
 */
using static Kestova.Camps.Asking;

namespace Kestova.Camps;

/// <summary>Fox saves electricity, also that of the fridge, and a river of ice cream runs through the house.</summary>
public sealed class C11_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Light on, light off", "💡");

    /// <summary>
    /// One place for each scene, in the order V1 to V9: the second is the Room that V2 passes to
    /// its builder, the fourth V4's Shop, the sixth V6's Bedroom, the seventh V7's Street and the
    /// last V9's Garden. Nothing but the position ties them together, so a scene that moves must
    /// take its place along.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Room,
        Place.Bathroom,
        Place.Shop,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Street,
        Place.Room,
        Place.Garden,
    ];

    /// <summary>
    /// Runs parallel to Places: entry two is the owl who speaks V2's replies, entry four the mouse
    /// passed to V4's builder, entry six the fox passed to V6's. The last is the emoji constant,
    /// while V9 itself passes the plain name "robot".
    /// </summary>
    public override string[] Hosts => ["fox", "owl", "zarir", "mouse", "grandma", "fox", "owl", "panda", Robot];

    /// <summary>
    /// Picture names, not the words to learn. Switch, Socket and Wire happen to be spelled like
    /// their words, but the other three are emoji, so a spot for the plug needs both: the word
    /// "plug" as its name and Plug as its picture.
    /// </summary>
    const string Electricity = "⚡", Plug = "🔌", Switch = "switch", Socket = "socket", Wire = "wire", LightBulb = "💡";

    /// <summary>
    /// The last two take the composed pictures On and Off, which exist under those names because
    /// Paint registers them. The other six use an emoji or a picture name as it stands.
    /// </summary>
    public override Word[] Words =>
    [
        new("electricity", Electricity),
        new("plug", Plug),
        new("switch", Switch),
        new("socket", Socket),
        new("wire", Wire),
        new("light bulb", LightBulb),
        new("turn on", On),
        new("turn off", Off),
    ];

    /// <summary>
    /// Each of these is heard again word for word in a scene: the first on the last page that V2
    /// tells, the second on V1's first page and the third from Owl in V3. Change the wording in
    /// both places.
    /// </summary>
    public override Phrase[] Phrases => ["If you press the switch, the light comes on.", "You should turn off the lights.", "Never touch a plug with wet hands!"];

    /// <summary>
    /// Sums up V1, where the fridge is clicked off on the fourth page and the floor turns pink from
    /// the sixth. A change to that plot has to be carried over here.
    /// </summary>
    public override Phrase[] Tale => ["Fox wants to save electricity and turns everything off, the fridge too.", "Soon a river of ice cream runs through the kitchen."];

    /// <summary>
    /// Apart from Robot, which is an emoji, each of these is a name under which Paint registers a
    /// picture. Some are also woven into text: V3 writes Corded into its stage directions, which
    /// then read "plug on its cord at -30 -190 size 1.9". A new name therefore changes that script
    /// as well and must still read as one there.
    /// </summary>
    const string
        Robot = "🤖", On = "Fox in the light", Off = "eyes in the dark", Poles = "birds on a wire",
        Sad = "sad fridge", Glad = "humming fridge", Corded = "plug on its cord", Head = "plug without a cord", Body = "plug in its holes",
        Bitten = "electricity with a bite", OffLamp = "lamp without light", OffSwitch = "switch without light", Cold = "cold kettle", Moth = "moth";

    /// <summary>
    /// The first is the melted ice cream on floor and feet, the second the default cable of
    /// Plugged. Several cords in the scenes and in Digital carry the same "#3A3F55" as a literal,
    /// so a new value here recolours just those that use the field.
    /// </summary>
    static readonly Color pink = "#FF9EC4", cord = "#3A3F55";

    /// <summary>
    /// The runtime calls a module initializer before other code of the assembly runs, so the names
    /// are registered before a scene can ask for them; it has to stay static, without parameters or
    /// result. Pictures made from other painted ones come after them: Corded after Head, Off after
    /// OffSwitch. The callbacks with a canvas draw in pixels from the top left corner, those that
    /// return nodes draw round a centre at 0, 0.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The plug is drawn 800 large on a canvas of 512, so it overflows, and the clip keeps x 70
        // to 440 and y 0 to 477. Measured on the emoji itself, the lower edge lies at (477 + 25) /
        // 800, about 63 percent, and whatever is below that is lost.
        Sprite.Paint(Head, 512, canvas => Drawn.Within(canvas, "M 70 0 H 440 V 477 H 70 Z", () => Drawn.Put(canvas, Plug, -56, -25, 800)));
        // Same offset and size as Head, so the two pictures match in scale, but the clip begins at
        // y 194 with round shoulders. What Head shows above that line is missing here, which lets
        // Plugged lay this over a socket as if the legs were inside.
        Sprite.Paint(Body, 512, canvas => Drawn.Within(canvas, "M 90 290 Q 90 194 180 194 H 332 Q 422 194 422 290 V 477 H 90 Z", () => Drawn.Put(canvas, Plug, -56, -25, 800)));
        Sprite.Paint(Bitten, 512, canvas => Drawn.Bitten(canvas, Electricity, (372, 96, 66), (300, 40, 62), (400, 190, 44)));
        // The cord comes first and the plug is laid over its beginning. The plug reaches from x
        // -260 to -20, and the cord starts at -40, so 20 units of it are hidden and no gap shows
        // between them.
        Sprite.Paint(Corded, () => [Stroke("M -40 60 Q 130 170 290 20", 20, cord), Pic(Head, -140, -60, 240).Turned(90)]);
        // Keeps the foot of the ordinary lamp picture and paints a new grey shade on it. Foot and
        // shade are both given on a 256 canvas, so lamp and OffLamp can stand at one position and
        // size and be exchanged without a jump.
        Sprite.Paint(OffLamp, 256, canvas =>
        {
            Drawn.Part(canvas, "lamp",
                "M119 128C115.9 131.1 119.8 141.6 119 146C118.2 150.4 118.6 149.6 114 154C109.4 158.4 96.4 165.5 92 172C87.6 178.5 86.3 185.5 88 192C89.7 198.5 98.6 205.6 102 210C105.4 214.4 100.2 216.6 108 218 H148C155.8 216.6 150.6 214.4 154 210C157.4 205.6 166.3 198.5 168 192C169.7 185.5 168.4 178.5 164 172C159.6 165.5 146.6 158.4 142 154C137.4 149.6 137.8 150.4 137 146C136.2 141.6 140.1 131.1 137 128Z M94 214H162Q172 214 172 224V226Q172 236 162 236H94Q84 236 84 226V224Q84 214 94 214Z", 256);
            // Has to follow the foot: the shade's lower edge sags to y 141 in the middle, while
            // the stem begins at y 128, so the shade covers the top 13 pixels of the stem and
            // hides the cut.
            Drawn.Fill(canvas, "M80 20Q128 11 176 20Q182 21 184 27L221 122Q224 130 216 132Q128 150 40 132Q32 130 35 122L72 27Q74 21 80 20Z", "#C6C9D8", "#8D92AC");
        });
        Sprite.Paint(Moth, 512, canvas =>
        {
            // Each row mixes one output channel from red, green, blue and alpha, and the fifth
            // number is added. White gives 1.12 for red, which is cut to 1, then .9 for green and
            // .66 for blue, before those additions. In each column the red row is largest and the
            // blue row smallest, so whatever colour goes in comes out brownish. The last row
            // leaves transparency alone.
            using var brown = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([.42f, .5f, .2f, 0, .06f, .32f, .42f, .16f, 0, .03f, .22f, .3f, .14f, 0, 0, 0, 0, 0, 1, 0]) };
            // Drawn.Put is given no paint here, so the filter is hung on a layer instead: the
            // butterfly is drawn into the layer in its own colours, and Restore lays it on the
            // canvas through the filter. Without the matching Restore the recoloured picture would
            // not be merged at this point.
            canvas.SaveLayer(brown);
            Drawn.Put(canvas, "🦋", 0, 0, 512);
            canvas.Restore();
        });
        Sprite.Paint(Cold, 512, canvas => Drawn.Torn(canvas, "kettle", "M 268 0 H 512 V 292 H 386 L 334 266 L 268 232 Z"));
        // The pale oval goes over the switch and the small red light over the oval, so the order
        // matters. These numbers belong to a switch 600 wide and have to be scaled when the same
        // light is laid on another size, as V2 and Press do by hand.
        Sprite.Paint(OffSwitch, () => [Pic(Switch, 0, 0, 600), Oval(0, 203, 156, 88, "#F1EDF9"), Oval(0, 203, 46, 46, "#FF8A7A", "#D9342A")]);
        Sprite.Paint(On, () =>
        [
            Flat("wall", 0, 0, 580, 580, "#FFE98F", 50),
            Pic(LightBulb, -70, 190, 170),
            Pic(Switch, 205, 20, 140),
            Friend("fox", 10, Pose.Point, .93f, -280).Feels(Feeling.Happy).FacingRight(),
        ]);
        // The layers decide what is seen. The half-clear night lies over the switch and dims it,
        // with B0, 176 of 255, as its opacity, and the eyes come after the night, so they stay
        // bright. Their pupils have the colour of the wall and look like holes.
        Sprite.Paint(Off, () =>
        [
            Flat("wall", 0, 0, 580, 580, "#1B2150", 50),
            Pic(OffSwitch, 205, 20, 140),
            Flat("night", 0, 0, 580, 580, "#1B2150B0", 50),
            Oval(-70, 40, 96, 116, "#FFF6C9"),
            Oval(60, 40, 96, 116, "#FFF6C9"),
            Oval(-70, 34, 40, 56, "#1B2150"),
            Oval(60, 34, 40, 56, "#1B2150"),
        ]);
        // Positions count upwards, but the numbers inside a path count downwards, as in SVG. The
        // wire's ends at -150 are thus 150 above the centre, close to the tops of the poles at
        // 195, and its middle works out at 95, so it sags between them and the birds sit on it.
        Sprite.Paint(Poles, () =>
        [
            Flat("pole", -250, -40, 34, 470, "#A9704A", 10),
            Flat("pole", 250, -40, 34, 470, "#A9704A", 10),
            Stroke("M -250 -150 Q 0 -40 250 -150", 14, "#3A3F55"),
            Pic("🐦", -110, 165, 150),
            Pic("🐦", 70, 150, 150),
        ]);
        // One drawing serves both moods: true registers Sad, false registers Glad. Each turn of a
        // foreach has its own isSad, so the callback keeps the right value even when it is called
        // later.
        foreach (var isSad in new[] { true, false }) Sprite.Paint(isSad ? Sad : Glad, () => [.. Fridge(isSad)]);
    }

    // Plugged in, so without electricity it shows nothing.
    static Node Digital(float x, float y, float size, string time) => AsOne(
        Stroke("M 190 60 C 330 80 290 190 400 170", 22, "#3A3F55"),
        Box(0, 0, 520, 300, 70, "#FF7A6B", "#D94A45"), Box(0, 170, 190, 50, 24, "#FFC93C", "#E89A20"), Box(0, -5, 430, 200, 36, "#1B2150"),
        time == "" ? null : Text(time, 170, 0, -5, 430, 200, "#7CF5C4", weight: 800)).At(x, y).Sized(size / 520).Floating();

    /// <summary>Its legs are in the wall, and its cord goes on from there.</summary>
    static Node Plugged(float x, float y, float size, string way, Color? colour = null) =>
        AsOne(Pic(Socket, x, y, size), Stroke(way, size * .05f, colour ?? cord), Pic(Body, x, y + size * .083f, size * .853f)).Floating();

    // Nothing else is on the wall.
    static Node Empty(Node page) => page.Bare(Furnishing.All | Furnishing.Window);

    // Without electricity it is dark.
    static Node Unlit(Sprite thing, float x, float y, float size) => Pic(thing, x, y, size).Lit("#9AA0C6");

    /// <summary>
    /// A dark rectangle over the screen of a dimmed television. Its offset and size are fractions
    /// of the picture, so it fits at any size: for 700 it is 329 by 259, moved 37 to the left and
    /// 15 up. Other pictures of a television would need other fractions.
    /// </summary>
    static Node Blank(float x, float y, float size) => AsOne(Unlit("📺", x, y, size), Box(x - size * .053f, y + size * .021f, size * .47f, size * .37f, size * .03f, "#2B3058", "#1B2044"));

    /// <summary>
    /// Draws the fridge round 0, 0 for Paint, which registers it once in each mood. Path numbers
    /// count downwards, so the sad mouth, whose middle is pulled from 130 to 70, bends up into a
    /// frown, and the glad one, pulled from 80 to 140, into a smile. When sad, the pupils also sink
    /// from 22 to 6, and ice cream takes the place of the green light.
    /// </summary>
    static Node[] Fridge(bool isSad) =>
    [
        Box(0, 0, 370, 580, 40, isSad ? "#B9CBE0" : "#E3F1FF", isSad ? "#8FA6C4" : "#B7D3EE"),
        Flat("line", 0, 110, 370, 12, "#7D93B3", 0),
        Flat("handle", 140, 190, 22, 100, "#7D93B3", 11),
        Flat("handle", 140, -20, 22, 150, "#7D93B3", 11),
        Oval(-90, 20, 64, 76, Color.White),
        Oval(40, 20, 64, 76, Color.White),
        Oval(-90, isSad ? 6 : 22, 32, 40, Color.Ink),
        Oval(40, isSad ? 6 : 22, 32, 40, Color.Ink),
        Stroke(isSad ? "M -80 130 Q -25 70 30 130" : "M -80 80 Q -25 140 30 80", 14, Color.Ink),
        // What melts inside runs out below its doors.
        isSad ? AsOne(
            Cut("M -170 0 L 170 0 L 172 40 Q 166 70 146 50 Q 130 20 112 56 Q 96 104 74 60 Q 56 26 34 50 Q 14 110 -18 66 Q -36 30 -58 50 Q -80 90 -100 56 Q -120 26 -140 50 Q -166 64 -170 30 Z",
                14, "#FFC3DA", "#FF8FBB").At(0, -192),
            Oval(0, -292, 460, 50, "#FFB0CE", "#FF8FBB")) : Flat("light", 0, 250, 60, 20, "#57C568", 10),
    ];

    // Strawberry ice cream, up to the knees.
    static Node River(float high = 0, bool hasFruit = true) => Group("river", 0, high, 0, 0,
    [
        // Thick waves, one before the other, with cream on them.
        .. Enumerable.Range(0, 4).Select(i => AsOne(
            Cut($"M -1100 0 q 80 {-70 + i * 8} 160 0 {string.Concat(Enumerable.Repeat("t 160 0 ", 13))} L 1100 560 L -1100 560 Z", 0, new Color[] { "#FFC9DE", "#FFB0CE", "#FF9EC4", "#FF8DB8" }[i], "#F277A8"),
            Stroke($"M -1000 -8 q 60 {-40 + i * 6} 120 -4 M -360 -10 q 60 {-40 + i * 6} 120 -4 M 280 -10 q 60 {-40 + i * 6} 120 -4 M 760 -8 q 50 {-36 + i * 6} 110 -4", 12,
                "#FFF3F8C0")).At(i * 70 - 100, -290 - i * 62).Bobs(i % 2 == 0 ? 40 : -40, 0, i * .2f, 1).Bobs(i % 2 == 0 ? 40 : -40, 0, 2.2f + i * .2f, 1)),
        .. hasFruit ? new[] { Pic("🍒", -720, -380, 230), Pic("🍓", 730, -400, 230) } : [],
    ]);

    /// <summary>
    /// A whole page at night. The veil is the first piece, so it darkens the place but not the
    /// people and things in with, which are drawn over it. That is the difference to Dark without
    /// arguments, which is the bare veil and darkens whatever stands before it in a list.
    /// </summary>
    static Node Dark(Place place, params IEnumerable<IPiece?> with) => Page(place, Mood.Night,
    [
        Flat("dark", 0, 0, 1960, 1100, "#141A4599", 0),
        .. with,
    ]);

    /// <summary>
    /// Each entry keeps speaker, line and picture together, so a page can be moved as a whole, with
    /// one limit: C11_L09_V1 zooms in when the tale goes from section 3 to section 4. The close
    /// look at the sad fridge must therefore stay the fifth entry, straight after the humming one,
    /// or Close has to change with it. On the second page the lit lamps lie over dark ones and
    /// leave at .8, 1.7 and 2.6 seconds, the last together with the lit switch.
    /// </summary>
    public Node V1()
    {
        (string Who, string Line, Node Page)[] pages =
        [
            ("mum worried", "We use so much electricity! You should turn off the lights.",
                Page(Place.LivingRoom,
                [
                    .. SideBySide(3, 400).Select(x => Lamp(x + 340, true)),
                    Friend("fox", 560, Pose.Listen, 1, -330),
                    Friend("mum", -330, Pose.Hold, 1.65f, -640, holds: "✉️"),
                ])),
            ("fox proud", "I'll turn off everything! Click, click, click!",
                Page(Place.LivingRoom, Mood.Evening,
                [
                    .. SideBySide(3, 370).Select(x => Lamp(x - 340, false)),
                    .. SideBySide(3, 370).Select((x, i) => Lamp(x - 340, true).Leaves(.8f + i * .9f)),
                    Pic(Switch, 760, 30, 300).Leaves(2.6f), Pic(OffSwitch, 760, 30, 300).Appears(2.6f),
                    Friend("fox", 390, Pose.Point, 1.25f, -400).Feels(Feeling.Proud).FacingRight(),
                ]).Bare(Furnishing.Shelf)),
            ($"{Robot} happy", "One, two, three …",
                Page(Place.LivingRoom, Mood.Night,
                    Friend("fox", -600, Pose.Point, .95f, -260),
                    Friend(Robot, 180, Pose.Dance, 1.7f, -560),
                    Pic("🎶", 660, 260, 220).Leaves(2))),
            ("fox", "Something is still humming. Click!",
                Dark(Place.Kitchen, Pic(Glad, 420, 0, 800), Friend("fox", -330, Pose.Listen, 1.75f, -660), Pic("🎵", 80, 300, 150))),
            // Seen from close by.
            ("🧊 sad", "Hm … hm … m …",
                Dark(Place.Kitchen,
                    Pic(Sad, 60, 0, 500),
                    Oval(-15, -235, 26, 36, pink).Moves(-15, -262, .8f, 1),
                    Friend("mouse", -230, Pose.Stand, .62f, -230).Feels(Feeling.Worried))),
            ("bear surprised", "Who spilled something pink on the floor?",
                Kitchen(
                    Pic(Sad, 640, 60, 760),
                    Oval(30, -335, 1900, 230, pink, "#F27FAE"),
                    Friend("bear", -800, Pose.SitOnTheGround, 1.5f, -380).Feels(Feeling.Surprised).Dressed(shoes: pink).Moves(-60, -380, .2f, 1.2f))),
            ("rabbit", "It's a river of ice cream!",
                Kitchen(
                    Pic(Sad, 620, 100, 700),
                    River(180, hasFruit: false),
                    Friend("rabbit", -160, Pose.Row, 1.1f, -240),
                    River(125))),
            ("mum angry", "Fox! Did you turn this off, too?",
                Kitchen(
                    Pic(Sad, 480, 60, 820),
                    Friend("fox", 70, Pose.Shoulders, .9f, -330).Feels(Feeling.Shy),
                    Friend("mum", -520, Pose.Point, 1.6f, -640).Feels(Feeling.Angry),
                    River(-40))),
            ("fox shy", "It's the biggest thing. I saved a lot!",
                Kitchen(Pic(Sad, 520, 80, 860), Friend("fox", -260, Pose.Shoulders, 1.9f, -660).Feels(Feeling.Shy), River(20))),
            ("owl", "Turn it on again! A fridge never sleeps.",
                Kitchen(
                    Pic(Sad, 380, 60, 740),
                    // A duck that carries her.
                    Friend("owl", -500, Pose.Cheer, 1, -130).Meant(), Pic("rubber-duck", -380, -120, 820),
                    River(70))),
            ("panda yummy", "Not yet, please!",
                Kitchen(
                    Pic(Sad, 600, 100, 760),
                    Friend("panda", -180, Pose.Hold, 1.7f, -600, "🥄").Feels(Feeling.Yummy),
                    River(40))),
            (Robot, "… four, five, six. Why are my feet pink?",
                Page(Place.LivingRoom,
                    Oval(120, -330, 1000, 130, pink, "#F27FAE"),
                    Lamp(640, true),
                    Friend("fox", -620, Pose.Laugh, 1.05f, -300),
                    Friend(Robot, 120, Pose.Dance, 1.45f).Dressed(shoes: pink))),
        ];
        var part = new C11_L09_V1();
        // Lines and pages are taken from the same array in the same order, so line i belongs to
        // picture i. The array has already been built, so both passes read the same nodes rather
        // than making new ones.
        Tell(part, [.. pages.Select(p => (p.Who, p.Line))]);
        return Scene(part, pages.Select(p => p.Page));

        // The fridge of the backdrop is taken out because these pages bring their own, the sad
        // one. Where River is the last piece it covers legs and feet; for the rabbit's boat one
        // river lies behind and a lower one in front.
        static Node Kitchen(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, [.. with]).Bare(Furnishing.Fridge);

        // The shade is last and covers the bulb down to y 280, so of the bulb's 212 to 312 the
        // lower part peeps out. Lit and dark lamps have the same outline at the same x, which lets
        // one be laid over the other and taken away. An unlit lamp passes null where the glow
        // would be.
        static Node Lamp(float x, bool isOn) => AsOne(
            Flat("cord", x, 480, 12, 200, "#3A3F55", 4),
            isOn ? Pic("soft light", x, 230, 620) : null,
            Oval(x, 262, 90, 100, isOn ? "#FFF3B0" : "#8C92AE"),
            Cut("M -56 0 L 56 0 L 136 120 L -136 120 Z", 14, isOn ? "#FFB03C" : "#7E6A86", isOn ? "#F07F2C" : "#5B4C68").At(x, 400));
    }

    // Night lies over a room until somebody makes light.
    static Node Dark() => Flat("dark", 0, 0, 2400, 1400, "#141A4599", 0);

    /// <summary>The same, and somebody waits there for light.</summary>
    static Node InTheDark(params IEnumerable<IPiece?> who) => AsOne([Flat("dark", 0, 0, 2400, 1400, "#141A4578", 0), .. who, Flat("dark", 0, 0, 2400, 1400, "#141A4548", 0)]);

    // Glass, until there is electricity in it.
    static readonly string Glass = Dyed(LightBulb, "#C3CFE0");

    /// <summary>It hangs from the ceiling in its holder.</summary>
    static Node Bulb(float x, float y, float size, bool isLit = true) => AsOne(
        Flat("cord", x, y + size * .48f + 300, 24, 600, "#8C96B8", 4),
        isLit ? Pic("soft light", x, y, size * 2.3f) : null,
        Pic(isLit ? LightBulb : Glass, x, y, size).Turned(180),
        Box(x, y + size * .43f, size * .3f, size * .18f, 14, "#6B7391", "#3A3F55"));

    // It waits for the switch.
    static Node Hanging(float x, Node unlit) => Spot("light bulb", x, 180, 320, 460, unlit, Bulb(x, 170, 360));

    /// <summary>
    /// Owl tells five pages on how electricity reaches the room and then asks five riddles.
    /// C11_L09_V2 looks for told sections among the children of its own node and for questions
    /// among those of testPanel, so the end of this method sorts the pages into these two places.
    /// </summary>
    public Node V2()
    {
        // These stand in locals because the page shows them and an Instead names them when the
        // right answer comes. The last, red, turns an ordinary switch into one that is off: its
        // page shows the switch at 620, 170 with size 360, which is .6 of the 600 used for
        // OffSwitch, so the light belongs at 170 + 203 * .6, about 292, and the pale oval is 156 *
        // .6, about 94, wide. Once red is gone, the switch looks lit.
        Node moves = Friend("mouse", 400, Pose.Hold, 1.25f, -400, "🧳"), off = Unlit(OffLamp, -560, -90, 520), unlit = Bulb(700, 170, 360, false),
            night = InTheDark(Friend("rabbit", -230, Pose.Hold, 1.05f, -400, "🧸").Feels(Feeling.Worried)),
            dim = InTheDark(Friend("fox", 360, Pose.Head, 1.15f, -400).Feels(Feeling.Worried)),
            gloom = InTheDark(Friend("owl", -520, Pose.Shoulders, 1.25f, -400)), red = AsOne(Oval(620, 292, 94, 52, "#E9E4F3"), Oval(620, 292, 28, 28, "#FF8A7A", "#D9342A"));
        // Each entry has the riddle, the name of the right spot, the page, the reply and, in
        // Wrong, a hint. The name must be that of a Spot on the same page. A Spot gets its waiting
        // picture first and then what the right tap brings, all in page coordinates. In the plug
        // riddle the loose plug gives way to Plugged, the dark lamp and the worried rabbit are
        // replaced, and a lit lamp and a cheering rabbit come in at the same places.
        QuestionPage[] asked =
        [
            new("It's longer than a street, and it brings electricity to every house.", "wire", View(Place.Farm, Mood.Day, 1.2f,
                Other("windmill", "windmill", -640, -60, 600),
                Spot("wire", 130, 0, 900, 800, Pic(Poles, 130, 0, 900), Pic(Poles, 130, 0, 900), Pic(Electricity, -230, 190, 190).Moves(490, 190, .1f, 1.2f), Pic("🎶", 130, 400, 190).Comes(.5f)),
                Pic("tufts", -245, -400, 240), Pic("tufts", 505, -400, 240),
                Other("light bulb", Glass, 760, -230, 330)), "A wire can be longer than a river.") { Wrong = "Look up! Two birds are sitting on it." },
            new("It's in the wall, and it has small holes. Never put a finger in!", "socket", Empty(View(Place.Room, Mood.Day, 1.5f,
                moves, Other("switch", Switch, -600, 110, 360),
                Spot("socket", -60, 110, 480, 480, Pic(Socket, -60, 110, 480), new Instead { of = moves }, Pic(Socket, -60, 110, 480).Wobbles(6, .1f), Pic("🧳", 130, -310, 220), Friend("mouse", 400, Pose.Refuse, 1.25f, -400)),
                Other("plug", Plug, 780, -240, 330))), "Sorry, Mouse! It isn't a mouse hole.") { Wrong = "It's where the plug goes in." },
            new QuestionPage("It has metal legs and goes where the holes are.", "plug", Empty(View(Place.Room, Mood.Night, 1.3f,
                off, night, Pic(Socket, 530, 150, 360),
                Spot("plug", 170, -280, 400, 340, AsOne(Stroke("M -500 300 C -380 420 -160 380 40 290", 20, cord), Pic(Head, 170, -290, 360).Turned(-90)),
                    Plugged(530, 150, 360, "M 530 100 C 530 420 -200 420 -500 300"), new Instead { of = night }, new Instead { of = off }, Pic("lamp", -560, -90, 520), Friend("rabbit", -230, Pose.Cheer, 1.05f, -400)),
                Other("light bulb", Glass, 800, -240, 330))), "Good evening, lamp!") { Wrong = "Look at the end of the lamp's tail." }.Or("🔦"),
            new("You press it, and it goes click.", "switch", Empty(View(Place.Room, Mood.Night, 1.6f,
                dim, Other("socket", Socket, -620, 40, 360),
                Spot("switch", -100, 60, 440, 440, Pic(OffSwitch, -100, 60, 440), new Instead { of = dim }, new Instead { of = unlit },
                    Bulb(700, 170, 360), Friend("fox", 360, Pose.Cheer, 1.15f, -400), Pic(Switch, -100, 60, 440).Wobbles(5, .1f)),
                Other("plug", Plug, 760, -260, 290), Hanging(700, unlit))), "If you press the switch, the lamp obeys.") { Wrong = "It's on the wall, and a finger is enough." },
            new("It's made of glass, and it's a little sun.", "light bulb", Empty(View(Place.Room, Mood.Night, 1.2f,
                gloom, Other("switch", Switch, 620, 170, 360), red,
                Spot("light bulb", 60, 130, 460, 560, Bulb(60, 110, 500, false), new Instead { of = gloom }, Bulb(60, 110, 500), Shaded(), new Instead { of = red },
                    Pic(Moth, -300, 420, 180).Moves(-170, 130, .2f, .8f), Pic(Moth, 400, 400, 160).Moves(290, 20, .4f, .8f)),
                Other("plug", Plug, 640, -240, 350))), "Hello, light bulb! Not too bright, please.") { Wrong = "Look up at the ceiling!" },
        ];
        ((string Who, string Line) Said, Node Page)[] told =
        [
            (("owl", "When the wind turns the windmill, it makes electricity."),
                View(Place.Hills, Mood.Day, 1.2f, Pic("windmill", 360, 40, 900), Pic("blowing-cloud", -160, 330, 320), Friend("owl", -540, Pose.PointUp, 1.25f, -400))),
            (("owl effort", "It flies through a long wire. I can't catch it!"),
                View(Place.Street, Mood.Day, 1.2f, Pic(Poles, 0, 60, 1250), Pic(Electricity, -480, 330, 200).Moves(0, 240, .3f, 1.2f).Moves(480, 330, 1.5f, 1.2f),
                    Friend("owl", -700, Pose.Hold, 1.15f, -400, "net").FacingRight().Moves(160, -400, .3f, 1.6f))),
            (("owl", "In your room it waits behind this socket."),
                Empty(View(Place.Room, 2.6f, 0, -300, Pic(Electricity, 730, -40, 460).Turned(-12).Wobbles(10, .3f), Pic(Socket, 360, 40, 660).Floating(), Friend("owl", -420, Pose.Listen, 2.1f, -860).FacingRight()))),
            (("owl", "Dad is putting the plug in. Never touch it with wet hands!"),
                Empty(View(Place.Room, 2.4f, 0, -260, Pic(Socket, 0, 60, 560), Pic(Head, 0, -330, 420).Moves(0, -40, .2f, .8f).Leaves(1), Plugged(0, 60, 560, "M 0 40 C 0 300 -160 340 -260 600").Appears(1),
                    Friend("dad", 620, Pose.Point, 1.7f, -800), Friend("owl", -600, Pose.Shoulders, 1.7f, -760), Pic("💦", -780, -330, 260)))),
            (("owl happy", "If you press the switch, the light comes on."),
                Empty(View(Place.Room, Mood.Night, 2.2f, 0, -200, Dark().Leaves(1.3f), Pic(OffSwitch, 60, 60, 420).Leaves(1.3f), Pic(Switch, 60, 60, 420).Appears(1.3f),
                    Friend("owl", -470, Pose.Point, 1.8f, -760).FacingRight(), Unlit(OffLamp, 600, -120, 520).Leaves(1.3f), Pic("lamp", 600, -120, 520).Appears(1.3f)))),
        ];
        // Texts and clips are made from the same replies in the same order, so they match by
        // index. The exclamation mark rests on each riddle above having a reply; one added without
        // it would put null into both lists.
        var part = new C11_L09_V2 { rightStringList = [.. asked.Select(a => a.Reply!)], rightAudioList = Spoken(asked.Select(a => a.Reply!), "owl") };
        var scene = AskOnPages(part, Place.Room, told, asked);
        // Has to come after AskOnPages, since the part has just been made and its panel is first
        // used here.
        part.testPanel!.Fill();
        // The order of asked must be kept: C11_L09_V2 shows child sectionNo - introSectionCount of
        // the panel as the current question, and its Lacks complains when the panel has fewer
        // children than there are problems.
        foreach (var page in asked) page.Page.MoveUnder(part.testPanel!);
        // When the last lamp is on, somebody stays in its light.
        var light = Later(Empty(View(Place.Room, Mood.Night, 1.2f, Bulb(60, 110, 500), Shaded())));
        // Hooks the closing picture to the right side of the last riddle's bulb. The index from
        // the end follows the last entry, but the name does not: if another riddle becomes the
        // last, "light bulb" must be changed to a spot on that page.
        asked[^1].Page["light bulb"]["right"].Add(new ComesAlive { Does = light });
        // Goes in behind the told pages, at index 5 for the five of them, so that sections 0 to 4
        // still find their own pictures by index.
        scene.Add(light, told.Length);
        return scene;

        // It is so bright that she puts on her sunglasses.
        static Node Shaded() => Friend("owl", -520, Pose.Cheer, 1.25f, -400).OnFace(Pic("🕶️", 0, 0, 0), .1f, .75f);
    }

    /// <summary>
    /// Each line gives the speaker with mood and movement, the words, and stage directions
    /// separated by commas. A thing is known by its name from one line to the next, so the plug
    /// that comes as Corded in the second line must be called Corded again when it goes in the
    /// fifth. There the radio leaves the floor and, in the same direction, Owl gets one to hold.
    /// </summary>
    public Node V3() => Dialogue(
        ("zarir happy dances at -480", "I need music! Where's the radio?", "📻 at 310 -130 size 1.7"),
        ("zarir", "Here's the plug …", $"{Corded} at -30 -190 size 1.9, zarir point at -430, 💦 at -120 40 size .8"),
        ("owl angry comes at 760", "Stop! Never touch a plug with wet hands!", "zarir jump scared at -470, 💦 at -770 -20 size .8"),
        ("zarir sad", "But I can't dance without music."),
        ("owl", "Dry yourself. And the radio stays out of the bathroom.", $"💦 goes, {Corded} goes, 📻 goes, zarir towel at -560, owl 📻 at 660, bear comes at 60"),
        ("bear happy sings", "Then I'll be the radio! La-la-laaa!", "owl stand ears size 1.3, zarir surprised size 1.4"),
        ("zarir stand ears", "Can we turn him off?", "bear sings happy size 1.3, owl laughs"));

    /// <summary>
    /// Eight riddles, and for each one a node in a local that its page shows until the answer is
    /// right. Reads takes the right word, two wrong ones in a single text, the question, the reply,
    /// the page, and then whatever the right word brings.
    /// </summary>
    public Node V4()
    {
        // The eight nodes follow the order of the riddles. The 22 crumbs look strewn but are
        // computed, so they lie the same way each time: x runs from -430 to -1 and y from -390 to
        // -271. Crumb 5 has 485 % 430 = 55 and 775 % 120 = 55, so it lies at -375, -335, and with
        // 5 % 3 = 2 it is 52 by 36.
        Node closed = AsOne(Friend("mouse", -600, Pose.Listen, 1.4f, -400).FacingRight(), Table(-60, -400, 520, 230), Pic("🥛", -60, 0, 340), Pic("🎵", 200, 260, 200)),
            wire = AsOne(Plugged(-640, 60, 340, "M -640 -40 C -640 420 -300 120 -160 200 S 60 330 160 270", "#E5484D"), Pic("lamp", 160, -170, 480)),
            torch = Friend("jun", -300, Pose.Carry, 1.3f, -410, "🔦"), small = Friend("mouse", -300, Pose.PointUp, 1.15f, -400),
            burnt = Friend("panda", -560, Pose.Refuse, 1.38f, -410).Feels(Feeling.Cries).Dressed(hands: "#F2503F").FacingRight(),
            looks = AsOne(Friend("owl", -720, Pose.UseATelescope, 1.15f, -410), Unlit(OffLamp, -100, -230, 420)),
            sings = AsOne(Friend("bear", -300, Pose.Dance, 1.2f, -400), Pic("🎶", -700, 190, 300), Pic("🎵", 120, 230, 230)),
            crumbs = AsOne([Friend("bear", -620, Pose.Eat, 1.15f, -400, "🍪"), .. Enumerable.Range(0, 22).Select(i => Oval(-430 + i * 97 % 430, -390 + i * i * 31 % 120, 28 + i % 3 * 12, 20 + i % 3 * 8, "#C98A4B", "#9A6232"))]);
        // New pieces are placed to fit the node they replace. In the switch riddle three books 64
        // high are stacked with centres at -368, -304 and -240, from the floor at -400 up to -208,
        // and Mouse comes back at exactly -208, 192 higher than before. In the torch riddle the
        // veil is last, so that it also covers Jun in bed.
        return AskOnPages(Place.Shop, "mouse",
            Reads("fridge", "kettle, radio", "It hums all night and keeps the milk cold. What is it?", "Somebody likes our fridge!",
                View(Place.Kitchen, Mood.Day, 1.3f, closed).Bare(Furnishing.Fridge), new Instead { of = closed },
                // Its door is open.
                Box(-250, 0, 500, 740, 50, "#E3F1FF", "#B7D3EE"), Box(-250, 0, 420, 660, 30, "#FFFDF2", "#CBE4F8"), Box(-550, 0, 110, 740, 34, "#D3E5F6", "#A4C1DE"), Box(-250, 175, 420, 22, 6, "#A9C6E2"),
                Pic("🥛", -350, 250, 140), Pic("🧀", -170, 245, 140), Friend("🐧", -250, Pose.Wave, .85f, -320).Meant()),
            Reads("wire", "plug, switch", "It's thin and red. Electricity runs through it. What is it?", "The wire runs behind the wall.",
                Empty(View(Place.Room, Mood.Evening, 1.6f, wire)), new Instead { of = wire },
                // The wall is open, and somebody lives in it.
                Box(-230, 60, 800, 480, 60, "#FFF3E2", "#E2B48F"), Box(-230, 60, 750, 430, 44, "#7A4E3C", "#5A3629"),
                Stroke("M -740 -60 C -520 -60 -500 -220 -330 -200 S -80 -60 60 -150 S 200 60 280 320", 22, "#E5484D"), Pic(Socket, -740, 60, 300), Pic("lamp", 290, -170, 440),
                Friend("mouse", -470, Pose.Run, .7f, -145).FacingRight().Floating().Moves(-140, -145, .2f, 1.8f)),
            Reads("turn off", "turn on, turn round", "Good night, Jun! What should he do with his torch?", "Turn off your torch, Jun!",
                View(Place.Bedroom, Mood.Night, 1.4f, Pic("soft light", 110, 80, 760), torch), new Instead { of = torch }, Friend("jun", -260, Pose.SleepInBed, 1.1f, -400), Dark()),
            Reads("switch", "socket, wire", "I'd like some light. What's too high for me?", "The switch is too high for me.",
                Empty(View(Place.Room, Mood.Evening, 1.7f, Pic(OffSwitch, -300, 370, 300), Pic(Socket, 130, -60, 300), small)), new Instead { of = small }, AsOne(Box(-290, -368, 300, 64, 12, "#5DB96B", "#3C8F50"), Box(-310, -304, 270, 64, 12, "#FF7A6B", "#D94A45"), Box(-295, -240, 240, 64, 12, "#5B9BEF", "#3A6FC4")), Friend("mouse", -300, Pose.PointUp, 1.05f, -208).Feels(Feeling.Effort).Meant().Bobs(0, 30, .3f).Bobs(0, 30, 1)),
            Reads("light bulb", "plug, socket", "Ouch! Panda has touched it. What's so hot?", "Don't touch this light bulb! It's as hot as a pan.",
                View(Place.Kitchen, Mood.Evening, 1.4f, Standing(60, -170), burnt), new Instead { of = burnt },
                // Breakfast is cooked on it.
                AsOne(Stroke("M 0 0 L -230 -10", 30, cord).At(-80, 84), Oval(60, 112, 250, 60, "#FFFFFF", "#E6EAF2"), Oval(70, 140, 110, 76, "#FFC93C", "#F29A1E"),
                    Cut("M -150 0 L 150 0 L 122 64 L -122 64 Z", 20, "#5A617C", cord).At(60, 104)),
                Friend("panda", -560, Pose.Point, 1.38f, -410).Feels(Feeling.Yummy).FacingRight(),
                Pic("smoke", 60, 290, 260).Comes(.5f)),
            Reads("electricity", "music, snow", "Owl is looking for something that the windmill makes.", "You can't see electricity, but the lamp has found it!",
                View(Place.Mountains, Mood.Night, 1.3f, Pic("windmill", 190, 30, 760), Stroke("M 0 0 Q 170 130 350 -20", 16, cord).At(-90, -350), looks), new Instead { of = looks },
                Pic("soft light", -100, -130, 1000), Pic("lamp", -100, -230, 420), Friend("owl", -560, Pose.Cheer, 1.2f, -410).Feels(Feeling.Surprised)),
            Reads("radio", "lamp, fridge", "It sings all day, but it has no mouth. What is it?", "I'm dancing on the radio!",
                View(Place.LivingRoom, Mood.Day, 1.4f, sings), new Instead { of = sings }, Pic("📻", -250, -160, 640).Wobbles(4, .1f), Friend("mouse", -300, Pose.Dance, .85f, -55).Meant(), Pic("🎶", -640, 230, 230).Comes(.2f)),
            Reads("turn on", "turn off, turn left", "So many crumbs! What should Bear do with the vacuum cleaner?", "Turn it on … Oh no, my biscuit!",
                View(Place.Party, Mood.Day, 1.3f, Pic("vacuum-cleaner", 170, -160, 540), crumbs), new Instead { of = crumbs }, Friend("bear", -620, Pose.Shout, 1.15f, -400).Feels(Feeling.Surprised),
                Pic("🍪", -420, 40, 190).Moves(290, -310, .3f, 1.4f)));

        // A bulb in its foot, on the table's height.
        static Node Standing(float x, float y) => AsOne(Pic("soft light", x, y + 40, 900), Box(x, y - 215, 250, 46, 20, "#7C86A8", cord), Pic(LightBulb, x, y + 30, 420), Box(x, y - 160, 130, 90, 16, "#8C96B8", "#525B7C"));
    }

    /// <summary>
    /// A tale by candlelight, and then five words from it to spell. Two arrays run parallel:
    /// spelled holds words, questions and closing lines, and rooms holds for the same index the
    /// place, the clue, one picture for each letter and the final view. A four-letter word has four
    /// pictures and "cow" has three; a new word needs its entry at the same position in both.
    /// </summary>
    public Node V5()
    {
        // The glow is sixteen ovals laid over each other, from 400 by 264 up to 1900 by 1254, each
        // with an opacity of 10 in 255. In the middle all of them add up to roughly 47 percent,
        // and towards the rim fewer do, which gives a soft fall-off. The people come after them
        // and are not tinted.
        static Node Candle(params IEnumerable<IPiece?> with) => Dark(Place.LivingRoom,
        [
            .. Enumerable.Range(4, 16).Select(i => Oval(0, -60, i * 100, i * 66, "#FFD98A0A")),
            .. with,
        ]);
        (string Who, string Line, Node Page)[] tale =
        [
            ("grandma", "The light has gone out? Then I'll tell you a story.",
                Candle(
                    Friend("grandma", 0, Pose.Hold, 1.25f, holds: "🕯️"),
                    Friend("mei", -440, Pose.SitOnTheGround, 1.1f),
                    Friend("jun", 460, Pose.SitOnTheGround, 1.1f))),
            ("grandma", "My grandma had no light bulbs. She had the moon.",
                Page(Place.Hills, Mood.Night, Pic("🌙", 430, 230, 520), Friend("👵🏻", -300, Pose.Read, 1.3f, -420))),
            ("grandma", "She had no fridge. She had a cold, dark cellar.",
                Page(new Backdrop(Place.Cave),
                    Box(0, 0, 2000, 1120, 0, "#4E5678", "#2E344E"),
                    AsOne(InRows(48, 8, 262, 150, 0, 120).Select((at, i) => Box(at.X + i / 8 % 2 * 120 - 60, at.Y, 246, 136, 34, i % 3 == 0 ? "#6E779C" : "#636C90", "#485072"))),
                    Box(0, -470, 2000, 200, 0, "#555D7E", "#3A4160"), AsOne(SideBySide(4, 220).Select((x, i) => Oval(330 + x, 84 - i % 2 * 290, 260, 40, "#FFFFFF", "#DCE8F8"))),
                    Plank(330, 60, 900, 40),
                    Plank(330, -230, 900, 40),
                    Pic("🧀", 30, 190, 250),
                    Pic("🍎", 330, 175, 210),
                    Pic("🥛", 620, 190, 240),
                    Pic("🥚", 150, -120, 190),
                    Pic("🥕", 530, -105, 260),
                    Friend("👵🏻", -480, Pose.Hold, 1.5f, -480, holds: "🕯️"))),
            ("jun worried", "And no television?",
                Candle(Blank(480, -60, 620), Friend("jun", -260, Pose.Head, 1.75f, -620))),
            ("grandma", "She had a window. There was always something on.",
                Page(Place.Farm,
                    Friend("🐄", -200, Pose.Walk, 1.2f, -230).FacingRight().Moves(420, -230, .4f, 3),
                    Friend("🐔", 620, Pose.Bow, .8f, -330),
                    Box(0, 0, 1960, 1120, 0, Color.Clear).Edged(80, "#C98E5C"),
                    Box(0, 40, 34, 1000, 0, "#C98E5C"),
                    Friend("👵🏻", -560, Pose.Laugh, 1.4f, -640))),
            ("mei", "Who washed the clothes?",
                Candle(Stroke("M -1000 -350 Q 0 -230 1000 -350", 10, "#E9D3B0"), Pic("👕", 200, 160, 330), Pic("👗", 500, 135, 380), Pic("👖", 800, 175, 340),
                    Friend("mei", -330, Pose.Hold, 1.7f, -620, holds: "🧦"))),
            ("grandma", "She did, in the river. The fish helped.",
                Page(Place.River,
                    Flat("water", 0, -270, 2000, 560, "#4FB4E8"),
                    Friend("👵🏻", -60, Pose.Hold, 1.35f, -440, "👕"),
                    // One brings the soap, the other one scrubs.
                    Pic("🫧", -330, 150, 260).Bobs(0, 40, .3f, 2), Pic("🫧", 250, 170, 220).Bobs(0, 50, .6f, 2),
                    Pic("🧼", -390, 10, 200), Pic("🐟", -620, -200, 470).Mirrored().Bobs(0, 40, .2f, 2),
                    Pic("🪥", 370, -60, 230), Pic("🐠", 620, -200, 470).Bobs(0, 40, .5f, 2),
                    Flat("wave", 0, -420, 2000, 300, "#4FB4E8"))),
            ("jun", "What woke her up?",
                Candle(Digital(430, -60, 560, ""), Friend("jun", -300, Pose.Think, 1.75f, -620))),
            ("grandma shouts", "A cockerel! And you couldn't turn him off.",
                Page(
                    new Backdrop(Place.Farm, Mood.Evening),
                    Friend("👵🏻", -520, Pose.Ears, 1.05f, -300),
                    Friend("🐓", 330, Pose.Cheer, 2.1f, -520))),
            ("grandma content", "In the evening they told each other stories.",
                Page(Place.CampSite, Mood.Night,
                    Friend("👴🏻", 560, Pose.SitOnTheGround, 1.15f, -260),
                    Pic("campfire", 120, -170, 480),
                    Friend("👵🏻", -440, Pose.SitOnTheGround, 1.5f, -420),
                    Friend("🐈", 760, Pose.Sleep, .7f, -350))),
            ("mei happy", "The light's back? Off again! Go on, Grandma!",
                Page(Place.LivingRoom,
                    Friend("mei", 360, Pose.Point, 1.25f).FacingRight(),
                    Pic(Switch, 710, 40, 260),
                    Friend("grandma", -380, Pose.Laugh, 1.2f),
                    Flat("dark", 0, 0, 1960, 1100, "#141A4599", 0).Appears(3.6f)).Bare(Furnishing.Shelf)),
        ];
        (string Word, Sprite Picture, string Ask, string One, string Other)[] spelled =
        [
            ("moon", "🌙", "My grandma had no light bulbs. What did she have?", "Where's the switch?", "The moon hasn't got one!"),
            ("fish", "🐟", "She washed her clothes in the river. Who helped her?", "Thank you, fish!", "Now they wear her socks."),
            ("cow", "🐄", "What was on in her window?", "Here is the news: Moo!", "And now the weather: Moo!"),
            ("fire", "campfire", "They sat round it and told stories. What was it?", "It's warm by the fire.", "And supper is ready!"),
            ("lamp", "lamp", "And what do we read by today?", "Good evening, book!", "Now we can read."),
        ];
        // What each of its letters changes, and what the whole word brings, from one side of the stage to the other.
        (Backdrop Here, Node Clue, Node[] Letters, Node Then)[] rooms =
        [
            (new(Place.Hills, Mood.Night), AsOne(Grandma(Pose.PointUp), Glow(-300, 210, 900), Pic("🌑", -300, 210, 430)), [.. "🌒 🌓 🌔 🌕".Split(' ').Select(moon => Pic(moon, -300, 210, 430))],
                View(Place.Hills, Mood.Night, 1.2f, Glowing("🌕", 260, 90, 720), Pic("🪜", -290, -290, 620), Friend("owl", -290, Pose.Shrug, 1.05f, -60).Feels(Feeling.Surprised).Meant())),
            (new(Place.River), AsOne(Grandma(Pose.Clap), Oval(-310, 215, 500, 500, "#9EE3FF", "#4FB4E8").Edged(16, Color.White), Pic("🐟", -310, 200, 300)),
                [Pic("🧼", -430, 330, 140), Pic("🪥", -190, 340, 140), Pic("🫧", -440, 100, 140), Pic("🧦", -190, 80, 140)],
                View(Place.River, Mood.Day, 1.2f, Flat("water", 0, -270, 2000, 560, "#4FB4E8"), Friend("👵🏻", -560, Pose.Laugh, 1.25f, -540),
                    Dressed("🐟", 80, -170, 520, .2f), Dressed("🐠", 620, -190, 480, .6f), Flat("wave", 0, -420, 2000, 300, "#4FB4E8"))),
            (new(Place.Farm), AsOne(Grandma(Pose.Laugh), Box(-315, 210, 510, 490, 30, "#BFE9FF", "#9ADB7A").Edged(30, "#C98E5C"), Pic("🐄", -315, 200, 350)),
                [Pic("📰", -455, 80, 150), Pic("🎤", -175, 80, 150), Pic("🌤️", -180, 360, 150)],
                Page(Place.Farm, Friend("🐄", 200, Pose.Hold, 1.5f, -450, "🎤"), Box(0, 0, 1960, 1120, 0, Color.Clear).Edged(80, "#C98E5C"), Friend("👵🏻", -580, Pose.Laugh, 1.25f, -660))),
            (new(Place.CampSite, Mood.Night), AsOne(Grandma(Pose.Beg), Pic("⛺", -330, 215, 520), Pic("🪵", -190, 25, 150)),
                [.. new[] { 170f, 210, 260, 320 }.Select(size => AsOne(Glow(-190, 90, size * 2.4f), Pic("campfire", -190, size * .46f - 40, size)))],
                View(Place.CampSite, Mood.Night, 1.2f, Pic("campfire", 40, -170, 620), Friend("👵🏻", -560, Pose.Hold, 1.25f, -400, "marshmallow"), Friend("👴🏻", 620, Pose.Eat, 1.25f, -400, "🌽"))),
            (new(Place.Library, Mood.Evening), AsOne(Grandma(Pose.Head), Plank(-290, -45, 600, 40), Unlit(OffLamp, -350, 165, 420), Pic("📖", -120, 60, 190)),
                [AsOne(Glow(-350, 250, 1000), Pic("lamp", -350, 165, 420)), Pic("🍵", -490, 45, 130), Pic("🧸", -110, 240, 190), Pic("✨", -240, 420, 150)],
                View(Place.Library, Mood.Evening, 1.3f, Pic("soft light", 0, 100, 1600), Friend("grandma", 0, Pose.Read, 1.2f, -390), Pic("lamp", 330, -190, 440),
                    Friend("mei", -520, Pose.SitOnTheGround, 1.15f, -410).Feels(Feeling.Happy), Friend("jun", 670, Pose.SitOnTheGround, 1.05f, -410).Feels(Feeling.Surprised))),
        ];
        // Two lines for each word, one after the other, so word k has entries 2k and 2k + 1:
        // "cow", index 2, gets 4 and 5. PlayRightSound computes the same with questionNum *
        // m_RightSoundCount, whose value is 2, so a third line for each word needs that field
        // changed, too.
        var quiz = new C11_L09_V5_2 { resultTexts = [.. spelled.SelectMany(s => new[] { s.One, s.Other })] };
        // Must follow resultTexts, from which the clips are made. PlayRightSound tolerates a
        // missing text but indexes the clips directly, and Lacks reports a list that is too short
        // for the number of words.
        quiz.m_ResultSoundList = Spoken(quiz.resultTexts);
        // Builds the letter game around quiz. The lines below rely on what this call has set up,
        // the panel, the letter cards and a node called "grandma", so they cannot move above it.
        var spelling = Later(By(quiz, () => TapTheLetter([.. spelled.Select(s => new Word(s.Word, s.Picture, "", ""))], wholeWord: true)));
        // Each answer is the word split at its letters, so "moon" becomes "m,o,o,n" and the double
        // letter counts twice. Set after the game has been built, so that these questions are the
        // ones that stay. The constructor of C11_L09_V5_2 switches random order off, which keeps
        // question i, room i and the closing lines together.
        quiz.problems = [.. spelled.Select(s => Ask(s.Ask, string.Join(',', s.Word.ToCharArray())))];
        // The tale holds the spelling game as the thing that comes next. The game itself was
        // wrapped in Later, so it waits while the tale is told.
        var look = new IntroPartNext { NextObject = spelling };
        Tell(look, [.. tale.Select(t => (t.Who, t.Line))]);
        // A few letters lie there at a time, and are larger.
        quiz.PanelTrans!.Remove(quiz.PanelTrans.Get<Grid>()!);
        // Possible because the grid that arranged the cards has been removed. Seven places lie 205
        // apart: card 0 is at -615, card 3 at 0, card 6 at 615, and card 7 begins again at -615.
        // Cards seven apart share a place, so they must not be out together.
        foreach (var (i, letter) in quiz.cardTransList.Index()) (letter.Position, letter.Scale) = (new((i % 7 - 3) * 205, -10), new(1.3f));
        // Seven here has to equal the seven in the positions above, because with more cards at
        // once two would lie on the same spot.
        spelling.Add(FewAtOnce.Of(quiz.cardTransList, atOnce: 7));
        // Each clue in rooms draws a grandma of its own, in a pose that fits the word, so the one
        // from the builder would be a second.
        spelling["grandma"].Destroy();
        // Child i of the game is the panel of question i. The final views are added at the end
        // while the loop runs, so the panels that are still to come keep their indexes.
        foreach (var (i, (here, clue, letters, then)) in rooms.Index())
        {
            InARoom(spelling[i], here, clue, letters);
            // The view waits, hidden, until the word is complete, when PlayRightSound shows it as
            // an entry of quiz.scenes.
            spelling.Add(Later(then));
        }
        // The same node objects that the loop has just added, in the order of the words.
        // TellQuestion hides them all before each question, and PlayRightSound picks one by
        // questionNum.
        quiz.scenes = [.. rooms.Select(r => r.Then)];
        // The outer part steps from the tale to the spelling. Both are its children in this order.
        return Scene(new C11_L09_V5(), Scene(look, tale.Select(t => t.Page)), spelling);

        // Only its head is out of the water, with a sock for a cap.
        static Node Dressed(Sprite fish, float x, float y, float size, float at) =>
            AsOne(Pic(fish, x, y, size), Pic("🧦", x, y + size * .39f, size * .42f).Turned(180)).Bobs(0, 50, at, 2);

        // She stands at x -740 in each clue, left of the pictures round -300 and of the pale card
        // that InARoom lays from -40 to 860.
        static Node Grandma(Pose pose, Sprite? holds = null) => Friend("grandma", -740, pose, holds: holds);

        // Turns a plain question panel into a room of the tale: it removes the first two children,
        // lays backdrop, card and clue behind the rest, and ties one picture to each letter's
        // answer node. There must be no more pictures than answers, since each is looked up by
        // name as answer0, answer1 and so on.
        static void InARoom(Node panel, Backdrop here, Node clue, Node[] letters)
        {
            // The higher index goes first. If child 0 went before it, the next one could move into
            // its place, and index 1 would then mean another node.
            panel[1].Destroy();
            panel[0].Destroy();
            foreach (var gap in panel.Children.Where(c => c.Name == "gap")) gap.Get<Shape>()!.Color = "#FFEFB8";
            here.IsCalm = true;
            // Room and clue are given in stage coordinates, but the panel may sit elsewhere, so
            // its position is subtracted. Index 0 puts the group behind the answers and gaps,
            // which would otherwise be covered by the backdrop.
            panel.Add(Group("room", -panel.Position.X, -panel.Position.Y, World.Width, World.Height, here, Box(410, 205, 900, 290, 60, "#FFFDF5").Shaded(8), clue), 0);
            foreach (var (i, letter) in letters.Index())
            {
                var answer = panel[$"answer{i}"];
                // The picture becomes a child of the letter's answer, so that it belongs to that
                // letter, yet it has to appear at its own place on the stage. Both offsets above
                // it are therefore taken off: with a panel at 0, -50 and an answer at 200, -100 it
                // is put at -200, 150, and the sum is 0, 0 again.
                answer.Add(AsOne(letter).At(-panel.Position.X - answer.Position.X, -panel.Position.Y - answer.Position.Y));
            }
        }
    }

    // Three cords hang from the ceiling. The right one changes the light.
    static Node[] Cords(string right, params IEnumerable<IPiece?> happens)
    {
        // Index 1 is "turn off" and index 2 "turn on", and the next line counts on that. "turn
        // round" is there to be wrong.
        Node[] cords = [Cord("turn round", 10), Cord("turn off", 360), Cord("turn on", 710)];
        // Any text other than "turn off" picks "turn on", so right has to be one of these two.
        var pulled = cords[right == "turn off" ? 1 : 2];
        // What happens is written in page coordinates. A Spot takes its pieces like that, but
        // these are added to its "right" node afterwards, so the cord's own place must be taken
        // off by hand: for the cord at 360, 290 the group goes to -360, -290.
        pulled["right"].Add(AsOne(happens).At(-pulled.Position.X, -pulled.Position.Y));
        return cords;
    }

    /// <summary>
    /// Five questions with three choices each: either the three cords, or two things on the page
    /// and one more through Or. In the first two the lamp is pulled off or on, and in the others
    /// the thing itself is tapped.
    /// </summary>
    public Node V6()
    {
        // What each page shows until the answer is right. Those made with InTheDark carry their
        // own veils, so the darkness goes with them when they are replaced. In looks the unlit
        // lamp is in there as well and needs no Instead of its own.
        Node tired = Friend("fox", -460, Pose.Hold, 1.2f, -400, "🧸").Feels(Feeling.Tired), bright = AsOne(Pic("soft light", 330, -60, 700), Pic("lamp", 330, -170, 480)),
            looks = InTheDark(Friend("pip", -460, Pose.Crawl, 1.15f, -400).Feels(Feeling.Worried).Wears(Clothes.Pyjamas | Clothes.Slippers), Unlit(OffLamp, 330, -170, 480)),
            thirsty = Friend("pip", -560, Pose.Think, 1.25f, -400),
            robot = Friend(Robot, -500, Pose.Beg, 1.15f, -400), changes = InTheDark(Friend("dad", -520, Pose.PointUp, 1.15f, -400));
        // The two cord pages work in opposite ways. To turn the light off, the bright lamp and the
        // tired fox are replaced and a veil is laid over everything as the last piece. To turn it
        // on, nothing has to lift the darkness, since the veils are part of looks. A reply that
        // begins with "<by=pip>" is given to Pip instead of the host.
        return AskOnPages(new LookThenTap(), Place.Bedroom, "fox",
            new("It's bright, and I want to sleep. What should I do?", "turn off",
                View(Place.Bedroom, Mood.Day, 1.2f, [tired, bright, .. Cords("turn off", new Instead { of = tired }, new Instead { of = bright }, Unlit(OffLamp, 330, -170, 480), Friend("fox", -380, Pose.SleepInBed, 1.1f, -380), Dark())]),
                "<by=pip>Good night, Fox!"),
            new("It's dark, and Pip is looking for her slippers. What must she do?", "turn on",
                View(Place.LivingRoom, Mood.Night, 1.2f,
                    [looks,
                        .. Cords("turn on", new Instead { of = looks }, Friend("pip", -460, Pose.Cheer, 1.3f, -400).Wears(Clothes.Pyjamas | Clothes.Slippers),
                            Pic("soft light", 330, -60, 700), Pic("lamp", 330, -170, 480))]),
                "Turn on the lamp … There they are, on her feet!"),
            new QuestionPage("Pip would like hot tea. What should she turn on?", "kettle", Empty(View(Place.Kitchen, Mood.Day, 1.6f,
                thirsty, Plugged(60, 190, 300, "M 60 -110 C 60 200 120 300 230 330"),
                Spot("kettle", 250, -180, 480, 460, Pic(Cold, 250, -180, 480), new Instead { of = thirsty }, Pic("kettle", 250, -180, 480).Wobbles(6, .1f), Pic("🎵", 520, 170, 150).Comes(.3f),
                    Friend("pip", -560, Pose.Hold, 1.25f, -400, "tea").Feels(Feeling.Yummy)),
                Other("radio", "📻", 730, -220, 400))), "The kettle is singing, and Pip has a cup of tea.").Or("📺"),
            new QuestionPage("It went \"ping\", and now it's dark. Dad must change it.", "light bulb", View(Place.Room, Mood.Night, 1.3f,
                changes,
                Spot("light bulb", 60, 150, 400, 480, Bulb(60, 130, 340, false),
                    new Instead { of = changes }, Bulb(60, 130, 340), Pic("🪜", -330, -170, 560),
                    Friend("dad", -400, Pose.Clap, .95f, -220).Meant()),
                Other("plug", Plug, 640, -250, 320)), "The new one is as bright as the sun!").Or("⏰"),
            new QuestionPage("It comes out of the wall, and Robot eats it for breakfast.", "electricity", Empty(View(Place.Kitchen, Mood.Day, 1.5f,
                robot, Pic(Socket, 60, 250, 320),
                Spot("electricity", 60, -100, 460, 560, Pic(Electricity, 60, -110, 460), new Instead { of = robot },
                    Friend(Robot, -480, Pose.Hold, 1.3f, -400, Bitten).Feels(Feeling.Yummy), Pic("plain-bowl", 60, -260, 400)),
                Other("battery", "🔋", 640, -220, 380))), "Mmm, crisp!").Or(LightBulb));
    }

    // Pull it, and the lamp obeys.
    static Node Cord(string word, float x) => Spot(word, x, 290, 330, 300, Pulled(word, x, 0), Pulled(word, x, -50));

    /// <summary>
    /// The cord's middle is at 460 and its length 360, so it reaches from 280 to 640, and to 590
    /// when pulled down by 50. The upper end thus stays above 560, half the height of the boxes
    /// that fill a page, and never shows. Cord, sign and knob take the same shift and move as one.
    /// </summary>
    static Node Pulled(string word, float x, float down) => AsOne(
        Flat("cord", x, 460 + down, 10, 360, "#FFF3D6", 4),
        Panel("sign", x, 310 + down, 320, 130, Color.White, Text(word, 70, 0, 0, 300, weight: 800)),
        Oval(x, 212 + down, 60, 80, "#FFC93C", "#F0A020"));

    // Owl looks in from outside.
    static Node Window(Node room)
    {
        // The pieces are added to the room that was passed in, and that same node is returned, so
        // each call needs a room of its own. Both frames are clear inside and come after the
        // room's pieces, and Owl comes last, in front of the frame and so outside.
        room.Add(Box(0, 0, 1960, 1120, 0, Color.Clear).Edged(110, "#5B4A7E"));
        room.Add(Box(0, 0, 1750, 910, 30, Color.Clear).Edged(34, "#FFF3D6"));
        room.Add(Friend("owl", -620, Pose.UseATelescope, 1.5f, -720));
        return room;
    }

    /// <summary>
    /// A lit window for the house emoji: glow, pane and two crossing bars. Its callers count x and
    /// y from the centre of a house 760 large, so for another size the whole group is scaled, as V7
    /// does with 1.2, rather than the numbers.
    /// </summary>
    static Node Lit(float x, float y) => AsOne(Pic("soft light", x, y, 260), Box(x, y, 92, 78, 6, "#FFF0A0", "#FFC93C"), Flat("bar", x, y, 8, 78, "#FFFFFF", 0), Flat("bar", x, y, 92, 8, "#FFFFFF", 0));

    /// <summary>
    /// Owl looks from the street into four windows, then asks which light or device should be
    /// turned off and which must stay on. The part in front has a single line and hands over to the
    /// round of questions.
    /// </summary>
    public Node V7()
    {
        // The names given to Behind tie everything together: each question names the window it
        // wants. The lists have different orders, though. The told pages and the questions go
        // spider, television, fridge, alarm clock, but the windows go spider, alarm clock,
        // television, fridge, and the views for SeenThen below follow the windows, since they are
        // matched with btnsList. The fridge shows the same kitchen before and after, because it is
        // right to leave it on.
        var round = Later(LookFirst.ThenTap(Place.Street,
            [
                ("owl", "The bathroom is bright, and there's only a spider in there.", Window(Bathroom(true))),
                ("owl", "The television is talking to an empty sofa.", Window(LivingRoom(true))),
                ("owl happy", "The fridge is humming. Good!", Window(Kitchen())),
                ("owl", "And the alarm clock is awake, too.", Window(Bedroom(true))),
            ],
            [
                Pic("house front", 430, 150, 2150),
                Friend("owl", -800, Pose.UseATelescope, .95f),
            ],
            [
                Behind("spider", -140, 290, Bathroom(true), Bathroom(false)),
                Behind("alarm clock", 575, 290, Bedroom(true), Bedroom(false)),
                Behind("television", -140, -135, LivingRoom(true), LivingRoom(false)),
                Behind("fridge", 575, -135, Kitchen(), Kitchen()),
            ],
            ("Who doesn't need a light in the bathroom?", "spider", "Right. You should turn it off."),
            ("It's talking, but nobody is listening.", "television", "Click! Good night, news."),
            ("If you turn it off, the milk gets warm.", "fridge", "Yes, leave it on."),
            ("Without electricity it can't wake Jun.", "alarm clock", "Right. School begins at eight.")).In(Mood.Night));
        // Whoever lives there has the stage for a moment.
        round.Add(SeenThen(round.Get<LookThenTap>()!.btnsList,
        [
            View(Place.Bathroom, Mood.Night, 1.3f, 0, 40, Bath(100, -200, 1300, Pic("🕷️", 60, 60, 620)), Flat("dark", 0, 0, 2400, 1400, "#141A4560", 0)),
            View(Place.Bedroom, Mood.Day, 1.4f, Plank(-480, -130, 700, 40), Digital(-480, 50, 560, "7:00").Wobbles(10, .2f).Wobbles(10, .8f), Pic("🎵", -120, 330, 200), Friend("jun", 400, Pose.WakeUp, 1.4f, -420).Wears(Clothes.Pyjamas)),
            Empty(View(Place.LivingRoom, Mood.Night, 1.4f, Blank(-400, -60, 760), Pic("🛋️", 420, -170, 720), Friend("🐈", 420, Pose.Sleep, 1.3f, -210).Meant(), Flat("dark", 0, 0, 2400, 1400, "#141A4548", 0), Pic("💤", 640, 240, 240))),
            View(Place.Kitchen, Mood.Night, 1.3f, Pic(Glad, 380, 0, 880), Pic("🎵", 780, 330, 200), Friend("mouse", -330, Pose.Drink, 1.8f, -410, "🥛").Feels(Feeling.Yummy)).Bare(Furnishing.Fridge),
        ]));
        // The round is hidden by Later and named here as what follows, so it has to be finished
        // first.
        var look = new IntroPartNext { NextObject = round };
        Tell(look, "It's midnight. Who has forgotten something?");
        return Scene(new C11_L09_V7(),
            Scene(look, View(Place.Street, Mood.Night, 1.2f, AsOne(Pic("🏠", 0, 0, 760), Lit(-116, -103), Lit(-8, 68)).Sized(1.2f).At(330, 20), Pic("🌙", -70, 360, 210), Friend("owl", -480, Pose.UseATelescope, 1.35f, -410))),
            round);

        // A window with its whole room. When it is found, it is there as it should be.
        static Node Behind(string name, float x, float y, Node forgotten, Node right) => Spot(name, x, y, 690, 388, Pane(x, y, forgotten), Pane(x, y, right));

        // Shows a whole page as a small picture, 690 wide, which makes 388 high at sixteen to
        // nine, the size that Behind gives its Spot. The frame of 706 by 404 stands out by 8 on
        // each side. Windows in one row are 715 apart, which leaves 9 between their frames.
        static Node Pane(float x, float y, Node room) => AsOne(Photo(room, x, y, 690), Box(x, y, 706, 404, 36, Color.Clear).Edged(18, "#FFF3D6"));

        // Bright, it has two glows and a bulb; otherwise a veil takes their place. The spider
        // comes after either, so it is not darkened and can be seen in both. Its thread reaches up
        // to 1150 and sinks by 110, so its end stays far above the picture.
        static Node Bathroom(bool isBright) => Page(Place.Bathroom, Mood.Night,
            isBright ? AsOne(Pic("soft light", -60, 200, 1900), Pic("soft light", 400, -100, 1900), Bulb(-60, 290, 330)) : Dark(),
            AsOne(Flat("thread", 330, 700, 8, 900, "#8C7FB0", 2), Pic("🕷️", 330, 150, 620).Floating()).Moves(0, -110, .4f, 2));

        // The dark screen has the position and size of the lit one, so just the light seems to go
        // out. The sofa comes after the veil and keeps its colours. Furnishing is cleared so that
        // nothing from the backdrop stands in the way.
        static Node LivingRoom(bool isOn) => Page(Place.LivingRoom, Mood.Night,
            isOn ? AsOne(Pic("soft light", 60, 0, 1500), Pic("📺", 50, -50, 700), Pic("💬", 420, 340, 260)) : AsOne(Blank(50, -50, 700), Dark()), Pic("🛋️", 620, -180, 500)).Bare(Furnishing.All);

        // Takes no state, unlike the other three rooms, because the fridge looks the same before
        // and after its question.
        static Node Kitchen() => Page(Place.Kitchen, Mood.Night, Pic(Glad, 330, -20, 840), Pic("🎵", 690, 290, 220)).Bare(Furnishing.Fridge);

        // This window does not go dark: its second state is the next morning. The flag moves
        // everything together, the sky, the clock from "12:00" to "7:00", and Jun from his bed to
        // waking up, which shows why the clock has to stay on.
        static Node Bedroom(bool isNight) => Page(Place.Bedroom, isNight ? Mood.Night : Mood.Day, Plank(-30, -30, 460, 34), Digital(-30, 120, 440, isNight ? "12:00" : "7:00"),
            isNight ? Friend("jun", 500, Pose.SleepInBed, 1.1f) : Friend("jun", 540, Pose.WakeUp, 1.4f).Wears(Clothes.Pyjamas)).Bare(Furnishing.All);
    }

    /// <summary>Under the roof, where it gets brighter with each thing that is found there.</summary>
    static Node Attic(int found, params IEnumerable<IPiece?> with) => Page(Place.Room, Mood.Night,
    [
        Box(0, 0, 2000, 1120, 0, "#B58A66", "#8A6347"),
        AsOne(SideBySide(9, 240).Select(x => Box(x, 60, 10, 1000, 0, "#7A543A80"))),
        // The roof leans in from both sides, and the moon looks through its window.
        Cut("M -1000 -560 L -260 -560 L -1000 300 Z", 0, "#7A5038", "#5E3B28"), Cut("M 1000 -560 L 260 -560 L 1000 300 Z", 0, "#7A5038", "#5E3B28"),
        Stroke("M -1000 310 L -250 -560 M 1000 310 L 250 -560", 44, "#9A6B4A"),
        Oval(-20, 340, 270, 270, "#F0C79C", "#B97C4C"), Oval(-20, 340, 220, 220, "#2B3570", "#56619E"), Pic("🌙", -10, 340, 130),
        Box(0, -450, 2000, 240, 0, "#C99567", "#94663F"), Pic("📦", -800, -210, 330), Pic("🧳", 830, -230, 280),
        Flat("dark", 0, 0, 2000, 1120, $"#141A45{176 - found * 30:X2}", 0), Pic("soft light", 330, -60, 900 + found * 160),
        .. with,
    ]);

    // By torchlight the attic's wall is a shadow theatre.
    public Node V8()
    {
        // Six words that set the order for all that follows: friends, riddles and the things in
        // ThenUsed are matched with them by position. Each text is what the thing says of itself,
        // while its riddle is kept apart below.
        Word[] shown =
        [
            Taught("light bulb", "I'm hot, so look, but don't touch!"),
            Taught("plug", "Hold me here, and never pull my tail."),
            new("torch", "🔦", "I carry my own electricity.", ""),
            new("battery", "🔋", "I'm a small box full of power.", ""),
            new("television", "📺", "I like it when somebody watches me.", ""),
            new("radio", "📻", "I have no screen, but I've got a good voice.", ""),
        ];
        // Zip joins friend and word by position and stops at the shorter list, so a word without a
        // friend would drop out of the tale without an error. They stand on the left, since the
        // thing itself is shown at x 330.
        Node[] friends =
        [
            Friend("panda", -420, Pose.Head, 1.3f).Feels(Feeling.Surprised),
            Friend("fox", -480, Pose.Point, 1.6f, -560),
            Friend("mouse", -420, Pose.Cheer, 1.5f),
            Friend(Robot, -440, Pose.Clap, 1.45f, -440).Feels(Feeling.Yummy),
            Friend("rabbit", -470, Pose.SitOnTheGround, 1.3f),
            Friend("bear", -520, Pose.Dance, 1.2f),
        ];
        // What is asked of the shadows is another riddle.
        string[] riddles = ["Moths love me.", "My two legs go into the wall.", "I'm a little sun in your hand.", "Robot eats me for lunch.", "I have a screen, and you have the popcorn.", "Bear dances when I sing."];
        // Each told page passes its word's index as found to Attic, whose veil has an opacity of
        // 176 - found * 30. It goes from 176 for the first word to 26 for the sixth while the glow
        // grows from 900 to 1700, so the attic brightens step by step. Six is the most this
        // formula can take: a seventh would fall below zero.
        var scene = Shadows(shown, riddles: riddles, besides: ["kettle", "lamp"])
            .ToldOn([.. shown.Zip(friends, (word, friend) => Attic(Array.IndexOf(shown, word),
                Pic(word.Picture, 330, -80, 560),
                friend,
                Panel("sign", 420, 340, 540, 150, Color.White, Text(word.Text, 92, 0, 0, 520, weight: 800))))])
            .WithoutCards(
            [
                // A cabinet in the attic, with a box for each shadow.
                Box(0, 0, 2800, 1500, 0, "#B58A66", "#8A6347"), AsOne(SideBySide(22, 130).Select(x => Box(x, 0, 8, 1500, 0, "#7A543A60"))),
                Box(0, 300, 1640, 300, 0, "#C98E5C", "#A56B3D"), Box(0, 20, 1640, 260, 0, "#44508C", "#5F6BAA"),
                .. SideBySide(4, 420).Select(x => AsOne(Pic("scenery/fairy lights", x, 100, 440), Pic("scenery/fairy lights lights", x, 100, 440))),
                .. SideBySide(6, 264).Select((x, i) => Box(x, 268, 240, 212, 16, Pastels[i % Pastels.Length], Pastels[i % Pastels.Length].Darker(.08f))),
                Plank(0, 150, 1700, 28),
            ])
            .ThenUsed(
                AsOne(Pic(LightBulb, 0, -10, 260), Pic(Moth, 130, 50, 120)).At(0, 42),
                AsOne(Pic(Plug, -45, -40, 210), Pic("lamp", 80, -50, 160)).At(0, 42),
                AsOne(Pic("🔦", -35, -15, 210), Friend("mouse", 80, Pose.Cheer, .36f, -130)).At(0, 42),
                AsOne(Pic("🔋", -50, -15, 210), Friend(Robot, 70, Pose.Cheer, .34f, -130)).At(0, 42),
                AsOne(Pic("📺", 0, -20, 230), Pic("🍿", 80, -80, 110)).At(0, 42),
                AsOne(Pic("📻", 52, -30, 170), Friend("bear", -82, Pose.Dance, .3f, -130)).At(0, 42));
        var shadows = scene["excercise"]["shadows"];
        scene.In(Mood.Night);
        // The row would arrange the shadows itself, so it goes before they are given places by
        // hand in the loop below.
        shadows.Remove(shadows.Get<Row>()!);
        // Below them the things have a row of their own.
        foreach (var (i, shadow) in shadows.Children.Index())
        {
            // Steps of 264 from -660 put six shadows at -660 up to 660, the same spacing as the
            // six coloured boxes of the cabinet, so each one stands in its box. Change both
            // together.
            shadow.Position = new(i * 264 - 660, 10);
            (shadow.Children[0].Position, shadow.Children[0].Scale) = (new(0, 12), new(1.24f));
        }
        // The face is enlarged inside its card, so the card and its place in the row stay as they
        // are.
        foreach (var home in scene["excercise"]["homes"].Children) home.Children[0]["face"]["Image"].Scale = new(1.3f);
        // A closing picture that waits under the name "guests". It brings the things of the
        // riddles back in use, with the torch and the battery in the hands of Mouse and Robot.
        scene["excercise"].Add(Later("guests", Group("", 0, 0, World.Width, World.Height, Empty(Page(Place.Room, Mood.Evening,
            Pic("soft light", -560, 300, 900), Flat("cord", -560, 480, 12, 200, "#3A3F55", 4), Pic(LightBulb, -560, 240, 330).Turned(180),
            Pic("soft light", 260, 150, 1300), Plank(360, 40, 1060, 40), Pic("📺", 60, 240, 380), Pic("lamp", 400, 230, 360), Pic("📻", 720, 200, 320), Pic("🎶", 840, 420, 150),
            Friend("mouse", -680, Pose.Hold, 1.05f, -400, "🔦"), Friend(Robot, -240, Pose.Hold, .95f, -400, "🔋").Feels(Feeling.Yummy),
            Friend("rabbit", 180, Pose.Clap, .75f, -420), Friend("bear", 620, Pose.Dance, .75f, -420))))));
        return scene;
    }

    // One is pressed down and shines green, the other one up and shines red.
    static Node Press(string word, float x, bool isOn, params IEnumerable<IPiece?> happens)
    {
        // Button is called twice because the two states need a node each. The pressed button comes
        // after what happens, so a veil among those pieces, as in V9's "turn off", lies behind it
        // and leaves it readable.
        return Spot(word, x, 40, 420, 580, Button(), [.. happens, Button().Wobbles(4, .1f)]);

        // When off, the switch picture is turned upside down, and its light lands at the bottom.
        // OffSwitch has it 203 above the middle at size 600, which is about 135 at size 400, and
        // 140 - 135 is the 5 at which the red oval is laid. The oval is a piece of its own and is
        // not turned.
        Node Button() => AsOne(
            Pic(Switch, x, 140, 400).Turned(isOn ? 0 : 180),
            isOn ? null : AsOne(Oval(x, 5, 54, 54, "#FF6A5A60"), Oval(x, 5, 34, 34, "#FF8A7A", "#D9342A")),
            Panel("plate", x, -170, 400, 150, isOn ? "#FFE27A" : "#2B3570", Text(word, 84, 0, 0, 380, color: isOn ? Color.Ink : Color.White, weight: 800)));
    }

    /// <summary>
    /// A friend at work as a further choice beside the two of Press. Spot and plate have the same
    /// size and height as there, so the four answers look alike. It is drawn round x 0, as it is
    /// handed to Or and not placed on the page here.
    /// </summary>
    static Node Labelled(string word, string who, Pose does) => Spot(word, 0, 40, 420, 580, AsOne(Friend(who, 0, does, .8f, -80).Floating(), Panel("plate", 0, -170, 400, 150, Color.White, Text(word, 84, 0, 0, 380, weight: 800))));

    // A garden house at night, and all that brings light to it.
    public Node V9()
    {
        // What the pages show until they are answered. Both wet and homeless are groups, so the
        // puddle or the shoes go together with the rest. The bulb in unlit stands at 660, the x
        // that Hanging and the lit Bulb are given on the same page; all three have to agree for
        // the change to look like a light coming on.
        Node wet = AsOne(Friend("zarir", 420, Pose.Beg, 1.2f, -400).Feels(Feeling.Worried), Pic("💦", 440, -190, 190)), dim = InTheDark(Friend("panda", -270, Pose.Head, 1, -400).Feels(Feeling.Worried)), unlit = Bulb(660, 170, 360, false),
            book = InTheDark(Friend("mouse", -460, Pose.Read, 1.5f, -400).Feels(Feeling.Worried)), hungry = Friend(Robot, -200, Pose.Beg, 1.1f, -400),
            homeless = AsOne(Pic(Head, -240, -110, 330).Turned(180), Pic("👟", -285, -322, 132), Pic("👟", -190, -322, 132), Pic("🧳", -20, -320, 180)),
            lost = InTheDark(Friend("fox", -620, Pose.Eyes, 1.1f, -400).Feels(Feeling.Scared)), shines = AsOne(Pic("soft light", -690, 30, 800), Pic("lamp", -690, -130, 520));
        // Ten questions, all without a reply of their own. Some spots get the same picture twice,
        // such as the lantern, the humming fridge and the broken lamp, because nothing about them
        // changes when they are tapped; for the lantern the right answer brings moths instead.
        // "<by=mouse>" at the start of a question lets Mouse ask it.
        var quiz = AskOnPages(Place.Garden, "robot",
            new("Zarir's hands are wet. What must he never touch?", "plug", Empty(View(Place.LivingRoom, Mood.Day, 1.3f,
                wet, Other("soap", "🧼", -640, -250, 340),
                Spot("plug", -130, -70, 420, 560, Plugged(-130, 30, 480, "M -130 60 C -130 420 0 420 200 700"), new Instead { of = wet }, Plugged(-130, 30, 480, "M -130 60 C -130 420 0 420 200 700").Wobbles(4, .1f), Friend("zarir", 420, Pose.Hold, 1.2f, -400, "towel").Feels(Feeling.Laughs)),
                Other("rubber duck", "rubber-duck", 770, -240, 330)))),
            new QuestionPage("It's so dark! What should Panda press?", "switch", Empty(View(Place.Room, Mood.Night, 1.5f,
                dim, Other("socket", Socket, -680, 60, 340), Other("plug", Plug, 560, -240, 300),
                Spot("switch", 190, 60, 460, 460, Pic(OffSwitch, 190, 60, 440), new Instead { of = dim }, new Instead { of = unlit }, Bulb(660, 170, 360),
                    Friend("panda", -270, Pose.Cheer, 1, -400), Pic(Switch, 190, 60, 440).Wobbles(5, .1f)),
                Hanging(660, unlit)))),
            new QuestionPage("We're going out, and the lamp is on. What should we do?", "turn off", Empty(View(Place.LivingRoom, Mood.Day, 1.2f,
                shines, Press("turn on", 560, true), Press("turn off", 70, false, new Instead { of = shines }, Unlit(OffLamp, -690, -130, 520), Dark(), Pic("soft light", 70, 0, 900))))).Or(Labelled("sweep", "fox", Pose.Sweep), Labelled("sing", "panda", Pose.Sing)),
            new QuestionPage("<by=mouse>I can't see my book! What should I turn on?", "lamp", Empty(View(Place.Bedroom, Mood.Night, 1.2f,
                book, Spot("lamp", 60, -170, 460, 460, Unlit(OffLamp, 60, -170, 480), new Instead { of = book }, Pic("soft light", 0, 0, 1300), Pic("lamp", 60, -170, 480),
                    Friend("mouse", -460, Pose.Read, 1.5f, -400).Feels(Feeling.Laughs)),
                Spot("radio", 600, -220, 400, 400, Unlit("📻", 600, -220, 400), Pic("📻", 600, -220, 400))))).Or("washing-machine", "☎️"),
            new("It's round, it's made of glass, and it shines all night.", "light bulb", View(Place.Garden, Mood.Night, 1.4f,
                Other("torch", "🔦", -480, -210, 380), Flat("post", 420, -30, 44, 760, "#5A617C", 14), Stroke("M 0 0 L -340 0", 36, "#5A617C").At(430, 340),
                Spot("light bulb", 110, 60, 440, 560, Lantern(), Lantern(),
                    Pic(Moth, -330, 330, 230).Moves(-150, 130, .1f, .8f), Pic(Moth, 640, 330, 210).Moves(330, 130, .2f, .8f)),
                Other("candle", "🕯️", 700, -200, 380))),
            new QuestionPage("The wind makes it, and I eat it.", "electricity", View(Place.Hills, Mood.Day, 1.2f, Pic("windmill", 640, 90, 760),
                hungry, Other("wire", Wire, -640, -230, 360), Spot("electricity", 170, -90, 400, 520, Pic(Electricity, 170, -90, 460), new Instead { of = hungry }, Friend(Robot, -200, Pose.Hold, 1.25f, -400, Bitten).Feels(Feeling.Yummy)))).Or(Plug, LightBulb),
            new QuestionPage("It's red outside and metal inside, and you can roll it up.", "wire", View(Place.Shop, Mood.Day, 1.6f, Friend("bear", -240, Pose.Stand, 1.4f, -620), TableEdge(),
                Other("plug", Plug, -660, -60, 360),
                Spot("wire", 210, -20, 460, 460, Pic(Wire, 210, -30, 480), Pic(Wire, 210, -30, 480).Turns(360, .1f, 1.2f),
                    Pic("scenery/fairy lights lights", 130, 360, 1200).Appears(.3f)),
                Other("light bulb", Glass, 720, -50, 360))).Or("🎀"),
            new("The plug's home is in the wall. What's it called?", "socket", Empty(View(Place.Kitchen, Mood.Evening, 1.7f,
                homeless, Other("switch", Switch, -640, 90, 360),
                Spot("socket", 250, 100, 480, 480, Pic(Socket, 250, 100, 480), new Instead { of = homeless }, Plugged(250, 100, 480, "M 250 0 C 250 300 340 360 440 700"), Friend("mouse", -210, Pose.Hold, 1.3f, -400, "🧳").Feels(Feeling.Happy), Pic("👟", 90, -325, 170), Pic("👟", 220, -325, 170)),
                Other("lamp", "lamp", 740, -170, 440)))),
            new QuestionPage("Nobody is watching it. What should we turn off?", "television", View(Place.Room, Mood.Evening, 1.2f,
                Pic("🛋️", 20, -200, 500), Spot("television", -560, -130, 560, 560, Pic("📺", -560, -130, 560), Blank(-560, -130, 560), Friend("snail", 20, Pose.Sleep, .8f, -250).Meant().Comes(.3f)),
                Spot("fridge", 620, -50, 420, 640, AsOne(Pic(Glad, 620, -60, 640), Pic("🎵", 850, 210, 130)), AsOne(Pic(Glad, 620, -60, 640), Pic("🎵", 850, 210, 130)))).Bare(Furnishing.Shelf)).Or("📻", "washing-machine"),
            new QuestionPage("The lamp is broken. What carries its own electricity?", "torch", Empty(View(Place.Bedroom, Mood.Night, 1.3f,
                lost, Spot("lamp", 720, -170, 420, 440, Unlit(OffLamp, 720, -180, 440), Unlit(OffLamp, 720, -180, 440)),
                Spot("torch", 40, -190, 460, 440, Pic("🔦", 40, -200, 440), new Instead { of = lost }, Dark(),
                    // A rabbit of shadow on the wall, made by two hands.
                    Oval(230, 120, 600, 560, "#FFF0B4"), Pic("🐇", 230, 120, 430).Lit(Color.Black), Friend("fox", -460, Pose.Hold, 1.2f, -400, "🔦").FacingRight().Feels(Feeling.Laughs))))).Or(Plug, "🕯️"));
        // With each answer one more lamp shines above.
        quiz.Add(Flat("cord", -70, 530, 1060, 14, "#3A3F55", 4).With(0));
        // The first bulb is marked 1 and the tenth 10, while the cord is marked 0 and is there
        // from the start. They hang 104 apart from -540 to 396, within the cord's -600 to 460. The
        // ten here, the number of questions and the closing "nine, ten!" belong together.
        for (var i = 0; i < 10; i++) quiz.Add(Group($"lamp {i}", -540 + i * 104, 470, 0, 0, Pic("soft light", 0, -10, 260), Pic(LightBulb, 0, 0, 120).Turned(180)).With(i + 1));
        // Comes last, since the counter is put on the finished quiz with all its bulbs. The three
        // lit windows can use plain numbers because the house is at 0, 0 and 760 large.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            View(Place.Garden, Mood.Night, 1.2f, Pic("scenery/fairy lights", 0, 330, 1700), Pic("scenery/fairy lights lights", 0, 330, 1700),
                Pic("soft light", 0, -60, 1300), Pic("🏠", 0, 0, 760), Lit(-8, 68), Lit(-116, -103), Lit(148, -103), Friend(Robot, -560, Pose.Dance, 1.1f, -400), Friend("fox", 560, Pose.Dance, 1.1f, -400)))
            .Ends("robot", "… nine, ten! All the lights are on!");

        // Made anew on each call, as the spot needs one for either state. The cord reaches from
        // 255 to 345 and so meets the post's arm at 340, and the holder covers its lower end and
        // the foot of the bulb, which hangs upside down.
        static Node Lantern() => AsOne(Flat("cord", 110, 300, 14, 90, "#3A3F55", 4), Pic("soft light", 110, 60, 900), Pic(LightBulb, 110, 95, 340).Turned(180), Box(110, 240, 126, 76, 14, "#6B7391", "#3A3F55"));
    }
}
