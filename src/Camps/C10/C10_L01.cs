/*
 * Builds one picture lesson: its word list and phrases, the stories V1 to V3, and the tasks V7 to
 * V9 in which words are chosen, paired or dragged into gaps. Paint runs once as the module loads
 * and stores drawings by name; the scenes later ask for those names through Pic, Stretched or a
 * friend's hat, so a name must be spelt alike in both places. Small helpers such as Detective,
 * Crumbs and Box put pieces together, and the V methods nest these in View or Page and hand them
 * to a scene builder. Nothing here keeps changing state between scenes.
 */
using static Kestova.Camps.Lights;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Ten mooncakes are gone. Three detectives follow the crumbs to Grandma and her presents, and one of them has crumbs on his nose.</summary>
public sealed partial class C10_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The missing mooncakes", "🕵️");

    /// <summary>
    /// The order follows the numbers of the V methods: V1 opens in the Kitchen, V2 in the Garden
    /// and V3 in the Library, V7 is told in the Street (seventh), and V9 is set in the Kitchen
    /// (ninth). Moving a scene to another place means changing its entry here as well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Garden,
        Place.Library,
        Place.LivingRoom,
        Place.Forest,
        Place.Museum,
        Place.Street,
        Place.Room,
        Place.Kitchen,
    ];

    /// <summary>
    /// Nine names, in the same order as the nine places. The first three are also the first to
    /// speak in V1, V2 and V3, and pip, the ninth, has the last word in V9. Each read builds a new
    /// array, so writing into the result changes nothing here.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "panda", "fox", "fox", "pip", "mei", "mouse", "pip"];

    /// <summary>
    /// Names the picture for the word itself, in Words and in V8. The smudges on windows and
    /// mirrors are another drawing, "thumbprint", which Paint makes from plain lines.
    /// </summary>
    const string Fingerprint = "fingerprint";

    /// <summary>
    /// Each entry is a word and the name of its picture, which need not be the same: "crumb" shows
    /// "mooncake and crumbs", and "footprint" shows the bear's paw. V8 passes four of these words
    /// to Taught with the same spelling, so rename them in both places.
    /// </summary>
    public override Word[] Words =>
    [
        new("detective", "🕵️"),
        new("footprint", Paw),
        new("fingerprint", Fingerprint),
        new("crumb", "mooncake and crumbs"),
        new("missing", Missing),
        new("clue", Clue),
        new("solve", Solve),
    ];

    /// <summary>
    /// These come back word for word in the stories: the first is Fox's question in V3, and the
    /// other two are said by Fox and Pip in V1. Change a phrase here and its line there together. A
    /// phrase can be plain text or a pair of text and picture.
    /// </summary>
    public override Phrase[] Phrases => ["What happened? Do you know?", ("Somebody took the mooncakes.", "🥮"), ("We're going to find out!", "🔍")];

    public override Phrase[] Tale => ["Grandma's mooncakes are gone.", "Pip and Fox follow the crumbs and find Grandma: she is packing them as presents."];

    /// <summary>
    /// Picture names shared by Paint and the scenes, so that a slip in one is a compile error and
    /// not a picture that can't be found. Cake and Glass are plain emoji and need no painting.
    /// Clue, Missing and Solve are at once the word taught and the name of its drawing.
    /// </summary>
    const string Clue = "clue", Missing = "missing", Solve = "solve", Cake = "🥮", Cap = "detectives-cap", Glass = "🔍", Paw = "bear's footprint", Wet = "print of a wet foot", Hops = "rabbit's footprints";

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so the names exist
    /// before a scene asks for them. It has to stay static, without parameters or a result, and
    /// reachable from the whole module. An exception thrown in here would stop the module from
    /// loading.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // There are two ways to paint. A list of pieces, as here, has its zero point in the middle
        // and y growing upwards; a canvas drawing, as in the next one, starts at the top left
        // corner with y growing downwards. Numbers can't be carried from one kind to the other
        // without turning them over.
        Sprite.Paint(Clue, () =>
        [
            Pic(Glass, 0, 0, 600),
            Pic("🪶", -70, 70, 290),
        ]);
        // Thin lines, as a sticky thumb leaves them.
        Sprite.Paint("thumbprint", 512, canvas =>
        {
            // Half the width of each ridge, in steps of 32. The innermost runs from x 240 to 272
            // and the outermost from 80 to 432, all around the middle at 256.
            foreach (var round in new[] { 16, 48, 80, 112, 144, 176 })
            {
                // Lets the ridges end along an oval, so the outer ones are shorter: 16 ends near y
                // 479, but 176 near y 336. The root needs round * round below 36000, so 189 is the
                // widest whole number that works; at 190 the result is NaN and the path is spoilt.
                var foot = 250 + MathF.Sqrt(1 - round * round / 36000f) * 230;
                // Goes up the left side, over the top in half an ellipse and down the right side,
                // stopping 26 higher than it began. The invariant format matters because foot and
                // the arc's height have fractions: where a comma is the decimal sign, 18.4 would
                // become "18,4", which a path reads as two numbers.
                Drawn.Line(canvas, FormattableString.Invariant($"M {256 - round} {foot} V 230 A {round} {round * 1.15f} 0 0 1 {256 + round} 230 V {foot - 26}"), "#4F78A8", 16);
            }
        });
        // V7 uses this twice, on Dad's warm foot and in the dog's mouth, so both socks are sure to
        // look alike.
        Sprite.Paint("left sock", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 140 30 H 300 V 270 Q 440 300 440 390 Q 430 470 330 470 H 230 Q 140 460 140 360 Z", "#5CC77A", "#3C9E58");
            // Three stripes across the leg only. The leg is 140 to 300 wide and the stripes go
            // from 160 to 280, which leaves 20 free on either side.
            Drawn.Line(canvas, "M 160 90 H 280 M 160 160 H 280 M 160 230 H 280", Color.White, 26);
        });
        // Pieces are listed from back to front. The brim reaches up to -75 and the band down to
        // -105, so the brim has to come after the band to cover the 30 they share. Detective puts
        // this cap on whoever it draws.
        Sprite.Paint(Cap, () =>
        [
            Flat("dome", 0, 60, 400, 330, "#B5835A", 160).Earthen(),
            Flat("dome", -90, 70, 90, 290, "#A06F48", 45).Earthen(),
            Flat("dome", 90, 70, 90, 290, "#A06F48", 45).Earthen(),
            Flat("band", 0, -70, 420, 70, "#5B3A28", 20),
            Pill("brim", 0, -120, 580, 90, "#8A5A3C"),
            Pill("button", 0, 220, 60, 50, "#5B3A28"),
        ]);
        // Each has its corners, a light side and a hole or two.
        Sprite.Paint("few-crumbs", 512, canvas =>
        {
            // Place and scale of each crumb; one outline, drawn around its own zero point, serves
            // for all four. The sizes run from .62 to 1.15, so the big ones lie at the left and
            // right and the small ones above and below.
            foreach (var (x, y, size) in new[] { (150, 310, 1.15f), (372, 226, .95f), (246, 116, .66f), (316, 420, .62f) })
            {
                canvas.Save();
                // Moving comes before scaling, so x and y stay true canvas positions. The other
                // way round they would be scaled too, and a crumb at 372 with size .95 would land
                // at about 353. Save and Restore keep one crumb's move from being added to the
                // next one's.
                canvas.Translate(x, y);
                canvas.Scale(size);
                Drawn.Fill(canvas, "M -92 22 Q -104 -30 -52 -48 Q -30 -92 18 -70 Q 70 -84 82 -30 Q 112 10 74 46 Q 40 88 -8 66 Q -70 84 -92 22 Z", "#F3BC72", "#A8642A");
                Drawn.Line(canvas, "M -58 -18 Q -34 -48 2 -46", "#FFE2B0", 15);
                Drawn.Line(canvas, "M 26 -14 l 10 4 M -26 26 l 8 2 M 46 30 l 6 -4", "#8E4F1F", 17);
                canvas.Restore();
            }
        });
        // Uses "few-crumbs" twice, at 300 and at 170. The small one is turned by 80 degrees so
        // that the repeated shape isn't so easy to spot.
        Sprite.Paint("mooncake and crumbs", () => [Pic(Cake, -70, 110, 400), Pic("few-crumbs", 110, -170, 300), Pic("few-crumbs", -170, -190, 170).Turned(80)]);
        // Four places on a plate, 135 from the middle each way, with cakes in three of them. The
        // fourth, at the lower right, is a red ring: its radius of 95 is half its size of 190,
        // which makes it round.
        Sprite.Paint(Missing, () =>
        [
            Pill("plate", 0, 0, 590, 590, "#9FC4EE", Pill("inside", 0, 0, 520, 520, "#D5E6FA")),
            Pic(Cake, -135, 135, 210),
            Pic(Cake, 135, 135, 210),
            Pic(Cake, -135, -135, 210),
            Group("gap", 135, -135, 190, 190, new Shape { Color = Color.White, Radius = 95, Border = 14, BorderColor = Color.Red }),
        ]);
        // The same foot in two colourings: brown here for the bear's print, and blue below for a
        // wet one. A change in Print shows in both.
        Sprite.Paint(Paw, 512, canvas => Print(canvas, "#7A5543", "#3F2A20"));
        Sprite.Paint(Wet, 512, canvas => Print(canvas, "#9CC4F2", "#5F8FD0"));
        // Two long feet side by side, with four toes each.
        Sprite.Paint(Hops, 512, canvas =>
        {
            // The middle line of each foot. 140 and 372 lie equally far from 256, so the pair sits
            // in the middle of the canvas.
            foreach (var x in new[] { 140, 372 })
            {
                // Plain interpolation is enough here because the numbers are whole and none is
                // below zero: the smallest in this outline is 140 - 96 = 44. With a fraction in x
                // it would need the invariant format, as the thumbprint does.
                Drawn.Fill(canvas, $"M {x} 180 Q {x + 96} 190 {x + 78} 340 Q {x + 60} 490 {x} 490 Q {x - 60} 490 {x - 78} 340 Q {x - 96} 190 {x} 180 Z", "#9CC4F2", "#5F8FD0");
                // Toes as offsets from the foot's middle line, the inner two 50 higher than the
                // outer two. Each is an ellipse made of two half arcs, starting at its left edge,
                // which is why 24 is taken off: the first begins at 140 - 78 - 24 = 38.
                foreach (var (toe, y) in new[] { (-78, 150), (-28, 100), (28, 100), (78, 150) })
                    Drawn.Fill(canvas, $"M {x + toe - 24} {y} a 24 40 0 1 0 48 0 a 24 40 0 1 0 -48 0 Z", "#9CC4F2", "#5F8FD0");
            }
        });
        // Three tiles of 284 set at 148 from the middle, so a gap of 12 runs between them. The
        // puzzle piece fills the free quarter at the lower right, larger than a tile, and the
        // finger comes last so that it lies on top.
        Sprite.Paint(Solve, () =>
        [
            Flat("one", -148, 148, 284, 284, Color.Blue, 30),
            Flat("two", 148, 148, 284, 284, Color.Yellow, 30),
            Flat("three", -148, -148, 284, 284, Color.Red, 30),
            Pic("🧩", 130, -130, 330),
            Pic("👆🏻", 170, -250, 200),
        ]);
    }

    /// <summary>A foot with five toes and their claws.</summary>
    static void Print(SKCanvas canvas, Color light, Color dark)
    {
        // The pad of the foot, the same on both sides of x 256: 412 on the right answers to 100 on
        // the left, and 386 to 126. Keep such pairs adding up to 512 when you change the shape.
        Drawn.Fill(canvas, "M 256 236 Q 352 226 412 312 Q 458 402 386 450 Q 320 470 256 446 Q 192 470 126 450 Q 54 402 100 312 Q 160 226 256 236 Z", light, dark);
        // Middle and turn of each toe, mirrored around 256 like the pad. The middle toe is
        // highest, at y 106, and the turns from -34 to 34 degrees spread the tips outwards.
        foreach (var (x, y, turn) in new[] { (66, 226, -34), (150, 138, -14), (256, 106, 0), (362, 138, 14), (446, 226, 34) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            // Turning after moving swings the toe around its own middle. If it were turned first,
            // it would swing around the corner of the canvas and leave the foot.
            canvas.RotateDegrees(turn);
            Drawn.Fill(canvas, "M 0 -56 Q 46 -52 44 6 Q 40 56 0 56 Q -40 56 -44 6 Q -46 -52 0 -56 Z", light, dark);
            // The claw belongs to the same saved state as its toe and so leans with it. It starts
            // at -66, ten beyond the toe's tip at -56, and gets the dark colour twice so that it
            // is dark in either colouring.
            Drawn.Fill(canvas, "M -11 -66 Q 0 -104 11 -66 Z", dark, dark);
            canvas.Restore();
        }
    }

    /// <summary>
    /// A friend in the detective's cap, on the ground unless y says otherwise. The cap tells who is
    /// on the case, so use Friend for anyone without it: Fox has none in V1 until he says that he's
    /// a detective. What is held is the sixth argument here, ahead of the cap.
    /// </summary>
    static Node Detective(string who, float x, Pose pose, float size, float y = Ground, Sprite? holds = null) => Friend(who, x, pose, size, y, holds, Cap);

    /// <summary>
    /// Draws at four fifths of the size asked for: Crumbs(180, -330, 230) gives a picture of 184.
    /// Code that calls Pic("few-crumbs") directly, such as the open book in V7, gets the full size.
    /// </summary>
    static Node Crumbs(float x, float y, float size = 90) => Pic("few-crumbs", x, y, size * .8f);

    /// <summary>A large plate on the edge of a table.</summary>
    static Node Plate(float x, params IEnumerable<Node> on) => AsOne([Pill("plate", x, -262, 800, 120, "#F4F8FF", Pill("inside", 0, 8, 660, 76, "#C9DAF2")), .. on]);

    // Keeps mooncakes fresh, and foxes out.
    static Node Bell(float x, float y = 20) => AsOne(Flat("glass", x, y, 700, 560, "#DDF3FF50", 250).Edged(12, "#FFFFFFD0"), Pill("knob", x, y + 305, 90, 74, Color.White));

    /// <summary>As a tower: four, three, two and one.</summary>
    static IEnumerable<Vector2> Tower(float x, float y, float step) => new[] { 4, 3, 2, 1 }.SelectMany((cakes, row) => SideBySide(cakes, step).Select(side => new Vector2(x + side, y + row * step * .76f)));

    // On the evening of the Moon Festival, seen from the table with the mooncakes.
    public Node V1() => By(new C10_L01_V1(), () => Story(
        ([("fox hungry", "Mooncake time! I can smell them!")],
            View(Place.Kitchen, Mood.Evening, 1.5f, 300, 100,
                Friend("fox", -1250, Pose.Point, 2, -800).Feels(Feeling.Yummy).Moves(-470, -800, 0, .9f),
                TableEdge(-260, "#E9838A"),
                Plate(420, [.. Tower(420, -190, 150).Select(at => Pic(Cake, at.X, at.Y, 168)), Bell(420)]),
                // The smell comes out of the glass.
                new AnimateObjectListC10_L01 { anim_interval = .6f }.Turns(Enumerable.Range(1, 3).Select(puffs =>
                    AsOne(Enumerable.Range(0, puffs).Select(i => Pic("💨", 90 - i * 110, 250 + i * 40, 190))))))),
        ([("pip surprised", "The plate is empty!")],
            View(Place.Kitchen, Mood.Night, 1.9f, -200, 160,
                Friend("fox", -690, Pose.Mouth, 1.95f, -840).Feels(Feeling.Surprised).Looks(8, 6),
                Friend("pip", 690, Pose.Eyes, 2, -720).Feels(Feeling.Surprised).Looks(-8, 6),
                TableEdge(-260, "#E9838A"),
                Plate(0, Crumbs(-170, -236, 190), Crumbs(150, -240, 230)))),
        ([("bear worried", "Ten mooncakes are missing!")],
            View(Place.Kitchen, Mood.Night, 1.6f, 560, 100,
                Friend("bear", 560, Pose.Count, 1.9f, -800).Wears(Clothes.Pyjamas).Looks(-8),
                TableEdge(-260, "#E9838A"),
                Plate(-260,
                [
                    Crumbs(-420, -236, 190), Crumbs(-100, -240, 150),
                    // One counts what isn't there.
                    .. Tower(-260, -130, 162).Select((at, i) => Pill("gap", at.X, at.Y, 138, 138, "#FFFFFF40").Edged(12, Color.Red).Comes(.1f + i * .12f)),
                ]))),
        ([("fox proud", "Somebody took the mooncakes. I'm a detective!")],
            View(Place.Kitchen, Mood.Night, 2.1f, 0, 200,
                Beam(0, 60, 1500, 1240),
                Friend("fox", 0, Pose.Stand, 2.1f, -880, wears: Cap).OnFace(
                    Group("glass", 0, 0, 300, 300, Pic(Glass, 20, -10, 330),
                        Pill("fur", -14, 22, 196, 196, "#FFA05A"), Pill("eye", -14, 22, 116, 150, Color.Ink, Pill("shine", -18, 34, 44, 52, Color.White), Pill("shine", 20, -34, 22, 26, Color.White))),
                    -.02f, .62f))),
        ([("pip", "Look, a crumb! And there's another crumb!")],
            View(Place.Kitchen, Mood.Night, 1.7f, -500, 190,
            [
                Stretched("scenery/open door", 690, 130, 760, 940),
                Detective("pip", -600, Pose.Crawl, 1.7f).FacingRight(),
                .. Enumerable.Range(0, 4).Select(i => Crumbs(-160 + i * 235, -290 + i * 22, 330 - i * 30).Shining().Comes(.2f + i * .4f)),
                // Her magnifying glass goes from one to the next.
                new DelayObjectListC10_L01 { anim_interval = [.6f, .4f, .4f, .4f], isOneplay = true }.Turns(
                    Enumerable.Range(0, 4).Select(i => Pic(Glass, -135 + i * 235, -300 + i * 22, 380 - i * 30))),
            ])),
        ([("fox", "And a footprint! It's very, very big.")],
            View(Place.Kitchen, Mood.Night, 1.6f, 300, 150,
                // It's as long as he is.
                AsOne(new[] { (330, -200, 1260, 420), (-130, -130, 420, 220), (780, -110, 480, 260), (150, -370, 520, 190) }.Select(f => Oval(f.Item1, f.Item2, f.Item3, f.Item4, "#FFFFFF", "#DFE4F2"))),
                Stretched(Paw, 330, -180, 820, 330),
                Pic("flour", 800, 110, 400),
                Detective("fox", -600, Pose.Crawl, 1.5f).FacingRight().Feels(Feeling.Surprised))),
        ([("bear shy", "Oh … that's my foot. I only wanted to look!")],
            View(Place.Kitchen, Mood.Night, 1.6f, -200, 150,
                Oval(250, -330, 1300, 300, "#FFFFFF", "#DFE4F2"),
                Stretched(Paw, -200, -300, 330, 130), Stretched(Paw, 690, -280, 330, 130),
                Friend("bear", 250, Pose.Shoulders, 1.65f).Feels(Feeling.Shy).Wears(Clothes.Pyjamas).Looks(-8),
                Detective("fox", -560, Pose.Hold, 1.4f, holds: Glass).Feels(Feeling.Surprised))),
        ([("pip happy", "Come on, detectives! We're going to find out!")],
            Page(Place.Hills, Mood.Night,
                Moon(120, 110, 900),
                Oval(0, -620, 2700, 760, "#3F7F6C", "#28594F"),
                Detective("bear", -850, Pose.Run, 1.05f).Wears(Clothes.Pyjamas).Walks(-260, .1f),
                Detective("fox", -500, Pose.Run, 1.1f).Walks(120, .1f),
                Detective("pip", -160, Pose.Run, 1.2f).Walks(470, .1f),
                Near("roses", -800, -380, 620)))));

    /// <summary>
    /// A present measured entirely from size: at 215 the box is 215 by 172, and the bow's middle
    /// lies about 90 up, just over the top edge at 86. The colour number wraps around, so 5 is red
    /// again like 0; a number below zero would be outside the array.
    /// </summary>
    static Node Box(float x, float y, int colour, float size = 170) => Group("present", x, y, size, size,
        Flat("box", 0, 0, size, size * .8f, Colours[colour % Colours.Length], 18),
        Flat("ribbon", 0, 0, size * .18f, size * .8f, Color.White, 0),
        Pic("🎀", 0, size * .42f, size * .55f));

    /// <summary>
    /// The order shows in the tower of ten: red, blue, green and purple at the bottom, then orange,
    /// red and blue, then green and purple, with orange on top. Box reads the length, so colours
    /// can be added freely.
    /// </summary>
    static readonly Color[] Colours = [Color.Red, Color.Blue, Color.Green, Color.Purple, Color.Orange];

    // Grandma's house from the garden: the bow on her head is seen before she is.
    static Node LitWindow(params IEnumerable<Node> seen) => AsOne(
        Flat("wall", 0, 110, 2000, 1100, "#8E7BA8", 0),
        AsOne(Enumerable.Range(0, 20).Select(i => Scenic.Box(-880 + i % 10 * 196 + i / 10 * 90, -260 + i / 10 * 640, 150, 50, 14, "#A08CBA", "#85729F"))),
        Pic("soft light", 230, 60, 1700),
        Scenic.Box(230, 60, 980, 880, 30, "#F4E3CF", "#C9A98F"),
        Group("window", 230, 60, 880, 780, [new Mask { Radius = 16 }, new Shape { Color = "#FFE9A8", Bottom = "#FFC46B", Touchable = false }, .. seen]),
        Scenic.Box(230, 60, 26, 790, 0, "#F4E3CF"), Scenic.Box(230, -390, 1100, 60, 16, "#F4E3CF", "#C9A98F"));

    /// <summary>
    /// The trail goes from the roses to the ribbon, the window, the door and then Grandma. A
    /// speaker is a name, or a name and a mood with a space between. From "Grandma? You took the
    /// mooncakes?" Fox is drawn with Friend and so without his cap, while Pip keeps hers to the
    /// end. The crumbs on him appear only in the last picture; showing them earlier would give the
    /// ending away.
    /// </summary>
    public Node V2() => By(new C10_L01_V2(), () => Story(
        ([("pip", "The crumbs go past the roses.")],
            View(Place.Garden, Mood.Night, 1.3f, 200, 60,
            [
                Moon(60, 330, 300),
                .. new[] { (180, 40, 480), (470, 90, 560), (800, 70, 620) }.Select(rose => Pic("🌹", rose.Item1, rose.Item2, rose.Item3)),
                // One after the other, as she finds them.
                new AnimateObjectListC10_L01_V2 { anim_interval = .6f, isOneplay = true }.Turns(Enumerable.Range(0, 4).Select(i => Crumbs(-130 + i * 240, -320, 290).Shining())),
                Detective("pip", -560, Pose.Crawl, 1.7f).FacingRight(),
            ])),
        ([("fox happy", "Here's a clue! A red ribbon!")],
            View(Place.Garden, Mood.Night, 1.8f, -500, 160,
                Beam(230, 60, 1000, 1300),
                Detective("fox", -420, Pose.Point, 1.9f, -700),
                Near("roses", 330, -330, 1000),
                Pic("🎀", 330, 60, 600).Turns(12, .4f, .5f).Turns(-12, 1, .6f))),
        ([("bear surprised", "There's a sticky fingerprint on this window!")],
            Page(Place.Garden, Mood.Night,
                LitWindow(Pic(Doing("grandma", Pose.Hold), 215, -190, 760).Lit("#6B3B26"), Pic("🎀", 215, 180, 280).Lit("#8A4A36")),
                Pic("thumbprint", 20, 110, 380),
                Detective("bear", -560, Pose.Point, 1.7f, -680).Wears(Clothes.Pyjamas))),
        ([("fox", "Shh! I can hear paper. Somebody is in there!")],
            View(Place.LivingRoom, Mood.Night, 1.6f, 300, 130,
                Stretched("scenery/door", 560, 40, 700, 960),
                // One ear above the other.
                Detective("bear", -420, Pose.Listen, 1.6f).FacingRight().Wears(Clothes.Pyjamas),
                Detective("fox", -130, Pose.Listen, 1.3f, -380).FacingRight(),
                Detective("pip", 160, Pose.Listen, 1.1f, -410).FacingRight())),
        ([("pip", "Stop! The detectives are here!")],
            View(Place.LivingRoom, Mood.Evening, 1.4f, -200, 60,
                Friend("grandma", 290, Pose.Cheer, 1.25f, -440, wears: "🎀").Feels(Feeling.Surprised),
                Box(700, -270, 0, 300), Box(-30, -330, 1, 210),
                Detective("pip", -560, Pose.Shout, 1.8f, -560))),
        ([("fox surprised", "Grandma? You took the mooncakes?")],
            View(Place.LivingRoom, Mood.Evening, 1.7f, 450, 60,
                Friend("grandma", 430, Pose.Hold, 1.3f, -470, holds: Cake, wears: "🎀").Feels(Feeling.Surprised).Looks(-8),
                Friend("fox", -440, Pose.Cheer, 2, -860).Looks(8))),
        ([("grandma laughs", "I'm packing them. They're presents for you!")],
            View(Place.LivingRoom, Mood.Evening, 1.6f, 0, 60,
            [
                Friend("grandma", -560, Pose.Point, 1.45f, -640, wears: "🎀"),
                TableEdge(-260, "#E9838A"),
                .. Presents(),
            ])),
        ([("bear content", "So nobody is a thief. I love this ending!")],
            View(Place.LivingRoom, Mood.Evening, 1.9f, -700, 50,
                InPyjamas(Together("bear", Pose.Hug, "grandma", 0, 1.5f, -500)),
                Pic("💛", 610, 250, 230).Comes(.3f), Pic("💛", -600, 200, 170).Comes(.7f))),
        ([("pip proud", "We solved it! No mooncakes are missing.")],
            View(Place.LivingRoom, Mood.Evening, 1.5f, 300, 60,
            [
                // He hides behind them.
                Friend("fox", 790, Pose.Stand, 1.5f, -430).Feels(Feeling.Worried).Looks(8),
                TableEdge(-260, "#E9838A"),
                .. Presents(),
                Detective("pip", -560, Pose.Cheer, 1.75f, -620),
            ])),
        ([("fox shy", "Mmm … no, no. Not one.")],
            View(Place.LivingRoom, Mood.Night, 1.9f, 0, 120,
                Friend("fox", -190, Pose.Stand, 2, -780).Looks(-8),
                // It doesn't stay shut.
                new DelayObjectListC10_L01_V2 { anim_interval = [.8f, .6f] }.Turns(Pic("open-box", 520, -160, 640), Pic("📦", 520, -160, 640)),
                Crumbs(180, -330, 230))),
        ([("pip laughs", "Fox! There's a big clue on your nose!")],
            View(Place.LivingRoom, Mood.Night, 2.1f, -300, 160,
                Beam(280, 0, 1500, 1300),
                Crumbed(Friend("fox", 280, Pose.Stand, 2.5f, -1060)).Feels(Feeling.Shy).Looks(-6, 6),
                Detective("pip", -620, Pose.Point, 1.6f, -560).Feels(Feeling.Laughs)))));

    /// <summary>
    /// Together makes both friends at once and returns them as one node, so the bear can't be
    /// dressed by chaining Wears as elsewhere. This looks for him inside the finished hug.
    /// </summary>
    static Node InPyjamas(Node hug)
    {
        // Changes the bear in place. First throws if there is nobody called "bear" below the node,
        // so only pass a hug that he is part of.
        hug.AllBelow<Actor>().First(friend => friend.Who == "bear").Clothes = Clothes.Pyjamas;
        // The same node, not a copy, so that the call can stand directly in the list of a View.
        return hug;
    }

    /// <summary>
    /// Ten boxes on the places of Tower, as many as there were mooncakes. With a step of 235, boxes
    /// 215 wide stand 20 apart, and rows are 235 * .76 = 178.6 apart for boxes 172 high. New boxes
    /// are made each time the result is gone through, so two pictures never share a node.
    /// </summary>
    static IEnumerable<Node> Presents() => Tower(270, -170, 235).Select((at, i) => Box(at.X, at.Y, i, 215));

    /// <summary>The detective's office, by the light of one lamp.</summary>
    static Node Office(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Library, Mood.Night, zoom, x, 120, with);

    /// <summary>
    /// The first picture has no speaker; each one after it comes with a speaker and a line. Both
    /// friends start with a pancake, which only makes sense at the end. The trail is in the
    /// pictures: a cake on the chair, Panda moving to nearly the same spot (350 against 360), an
    /// empty chair, and the flat cake behind him. Keep those positions together if the chair moves.
    /// </summary>
    public Node V3() => TalkInPictures(
        Office(1.5f, 0, Beam(0, 60, 1700, 1240), Friend("panda", -360, Pose.Eat, 1.7f, -560, "pancake"), Friend("fox", 380, Pose.Eat, 1.7f, -560, "pancake")),
        ("panda sad", "Detective Fox! My mooncake is missing, too!",
            Office(1.5f, 300,
                Beam(420, 60, 1100, 1240),
                Detective("fox", 420, Pose.Stand, 1.6f, -540).Looks(-8),
                TableEdge(-290, "#A9704A"),
                Scenic.Box(420, -225, 620, 150, 26, "#FFF6E0", "#F0D9A8").With(Text("Detective Fox", 84, 0, 0, 590, weight: 800)),
                Friend("panda", -480, Pose.Cry, 2, -860))),
        ("fox", "What happened? Do you know?",
            Office(2, -500,
                Friend("panda", -420, Pose.Shrug, 1.5f, -440).Feels(Feeling.Worried),
                Beam(-120, 40, 1200, 1500, 52),
                Detective("fox", 470, Pose.Write, 1.9f, -720))),
        ("panda sad", "I put it on my chair. Then I read a long book.",
            View(Place.LivingRoom, Mood.Evening, 1.5f, 300, 90,
                Pic("armchair", 360, -60, 900),
                Stretched(Cake, 360, -150, 280, 130),
                // We see where he sits down. He doesn't.
                Friend("panda", -480, Pose.Hold, 1.7f, -520, "📖").Moves(350, -420, 3, .8f).Does(Pose.Read, 3.6f))),
        ("fox", "No footprint. No fingerprint. Not one crumb!",
            View(Place.LivingRoom, Mood.Night, 1.9f, 600, 120,
                Pic("armchair", 330, 0, 1100),
                Detective("fox", -430, Pose.Hold, 1.9f, -720, Glass))),
        ("fox", "We're going to find out. Panda, turn round!",
            Office(1.7f, 500,
                Friend("panda", -460, Pose.Stand, 1.6f, -520).Feels(Feeling.Surprised).Looks(8),
                Detective("fox", 440, Pose.Point, 1.9f, -720))),
        ("panda surprised", "It's on my trousers!",
            Office(1.7f, -300,
                Beam(100, 60, 1500, 1240),
                Friend("panda", 20, Pose.Bow, 1.9f, -480).Feels(Feeling.Surprised),
                Stretched(Cake, 215, -170, 260, 330).Turned(-14),
                Detective("fox", 690, Pose.Point, 1.5f, -520).Feels(Feeling.Surprised))),
        ("fox proud", "Solved! It was a mooncake. Now it's a pancake.",
            Office(1.6f, 0,
                Beam(300, 60, 1400, 1240),
                Detective("fox", 330, Pose.Hold, 1.9f, -720, "pancake").Feels(Feeling.Proud),
                Friend("panda", -500, Pose.Laugh, 1.6f, -540))));

    // One foot is warm, and one isn't.
    static Node Dad(Feeling feels) => Group("cold feet", -400, Ground, 0, 0,
        Pic("armchair", 0, 153, 540).Floating(), Friend("dad", 0, Pose.Sit, 1, 0).Feels(feels).Wears(Clothes.Barefoot), Pic("left sock", 62, 10, 150), Pic("❄️", -137, 28, 94)).Sized(1.2f);

    /// <summary>
    /// Each round has an opening line, a sentence with the answer in square brackets, the wrong
    /// choices with commas between them, a closing line and a picture. Until takes one node for the
    /// start and any number for what follows, so a start made of several pieces is wrapped in
    /// AsOne, like the two birds. Check that a new wrong choice doesn't also fit the sentence.
    /// </summary>
    public Node V7() => new C10_L01_V7().TellsAmong(Place.Street,
        ("Bear looked in through the window.", "His thumbs left [fingerprints] on the glass.", "footprints, crumbs, feathers", "And his nose left a wet spot.",
            Page(Place.Garden, Mood.Evening,
            [
                HappensWithWords.Until(Friend("bear", -40, Pose.Cheer, 1.5f, -460), Friend("bear", -40, Pose.Mouth, 1.5f, -460).Feels(Feeling.Surprised)),
                Group("frame", 0, 40, 1240, 980, new Shape { Color = "#CDEBFF40", Radius = 30, Border = 50, BorderColor = Color.White }),
                .. new[] { -1, 1 }.Select(side => Scenic.Box(side * 1350, -300, 1480, 2600, 0, "#7A5A96")),
                Scenic.Box(0, -1030, 1300, 1200, 0, "#7A5A96"),
                Stretched("scenery/curtain", -650, 60, 340, 1040), Stretched("scenery/curtain", 650, 60, 340, 1040).Mirrored(),
                Flat("sill", 0, -440, 1400, 80, Color.White, 20),
                Pic("thumbprint", 420, 230, 260), Pic("thumbprint", 420, -110, 260).Turned(20),
                HappensWithWords.Then(Pic("💧", -430, 130, 260).Comes(.1f)),
            ])),
        ("It snowed, and Rabbit went for a walk.", "Rabbit left [footprints] in the snow.", "fingerprints, crumbs, feathers", "They're far apart. She hops!",
            View(Place.Snow, Mood.Evening | Mood.Snow, 1.9f, 300, 330,
                AsOne(new[] { (-760, 60, 170), (-560, -30, 250), (-270, -130, 350), (120, -250, 480) }.Select(f => Stretched(Hops, f.Item1, f.Item2, f.Item3, f.Item3 * .5f))),
                HappensWithWords.Until(Friend("rabbit", 480, Pose.Wave, 1.25f).Wears(Clothes.Barefoot), Friend("rabbit", 200, Pose.Jump, 1.25f).Wears(Clothes.Barefoot).Moves(480, -260, .1f, .6f), Pic("💨", 200, -260, 300).Comes(.2f)))),
        ("Why are the birds so happy?", "They love Fox's [crumbs].", "footprints, fingerprints, clues", "He's the best eater in the park.",
            Page(Place.Park, Mood.Evening,
                Pic("bench", -320, -190, 760).Floating(),
                Friend("fox", -320, Pose.Sit, 1.25f, -330, holds: "🥪").Feels(Feeling.Chews),
                Crumbs(190, -350, 170),
                Crumbs(520, -360, 150),
                HappensWithWords.Until(AsOne(Pic("🐦", 300, -210, 300), Pic("🐦", 660, -220, 300).Mirrored()),
                    Pic("🐦", 300, -210, 300).Moves(-20, 20, .1f, .7f), Pic("🐦", 660, -220, 300).Mirrored().Moves(330, 200, .2f, .7f), Pic("❤️", 60, 330, 190).Comes(.9f)))),
        ("Why is Dad cold?", "His left sock is [missing].", "hungry, broken, late", "And the dog is saying nothing.",
            Page(Place.LivingRoom, Mood.Night,
                HappensWithWords.Until(Dad(Feeling.Worried), Dad(Feeling.Angry)),
                Friend("🐕", 380, Pose.Hold, 1.5f, holds: "left sock").Looks(0, -8))),
        ("What's in Owl's big book?", "She writes down all the [clues].", "crumbs, socks, songs", "Page one: a feather. Page two: a nose.",
            Page(Place.Library, Mood.Night,
                Beam(270, 60, 1500, 1240),
                Friend("owl", -560, Pose.Point, 1.3f),
                Table(270, Ground, 1000, 170),
                Flat("cover", 270, 130, 900, 610, "#C2553F", 30),
                Flat("page", 55, 135, 420, 560, "#FFFDF5", 16).With(Pic("white feather", 0, 0, 330)),
                Flat("page", 485, 135, 420, 560, "#FFFDF5", 16).With(Pic("🦊", 0, 0, 330), Pic("few-crumbs", 0, -60, 90)),
                // The nose from close by.
                HappensWithWords.Then(Group("glass", 485, 150, 470, 470, new Shape { Color = "#CDEBFF", Radius = 235, Border = 26, BorderColor = "#8A5BC4" },
                    Group("nose", 0, 0, 420, 420, new Mask { Radius = 210 }, Pic("🦊", 0, 130, 760).Meant())).Comes(.1f)))));

    // Each pair has its picture: all night he looks for a mooncake, and last of all into a mirror.
    public Node V8()
    {
        // Four pairs use words from the lesson's list through Taught. The mooncake isn't in that
        // list, so its word, picture and sentence are written out here.
        var scene = By(new C10_L01_V8 { hitCrowd = "fx:win" }, () => MatchThem(
        [
            Taught("detective", "A detective asks and asks."),
            Taught("footprint", "A footprint shows where you went."),
            Taught("fingerprint", "A fingerprint has lots of thin lines."),
            Taught("crumb", "A crumb is a very small meal."),
            new("mooncake", Cake, "A mooncake looks like the moon.", ""),
        ], hidden: true));
        // One page for each pair, added once the scene is made. Later gets the word as its name,
        // so the five words here must be the five above, letter for letter; a new pair needs a
        // page too. The white label comes after the page's own pieces and shows the same word.
        scene.Add(Group("found", 0, 0, 0, 0, new (string Word, Node Page)[]
        {
            ("detective", View(Place.Room, Mood.Night, 1.7f, 300, 130,
                Oval(400, 40, 800, 960, "#F6C65B", "#C98A24"),
                Group("mirror", 400, 40, 690, 850, new Mask { Radius = 345 }, new Shape { Color = "#CDEBFF", Bottom = "#8CC8F0", Radius = 345, Touchable = false }, Crumbed(Detective("fox", 20, Pose.Stand, 1.9f, -820)).Feels(Feeling.Surprised)),
                Detective("fox", -560, Pose.Think, 1.6f, -720))),
            // From here to who made them.
            ("footprint", View(Place.Beach, Mood.Evening, 1.5f, 300, 200,
                Friend("bear", 560, Pose.Wave, 1, -110).Wears(Clothes.Bathing),
                AsOne(new[] { (-240, -270, 460), (60, -190, 330), (270, -130, 230), (420, -90, 160) }.Select(f => Stretched(Paw, f.Item1, f.Item2, f.Item3, f.Item3 * .5f))),
                Detective("fox", -680, Pose.Kneel, 1.25f, -400).FacingRight())),
            ("fingerprint", View(Place.Bathroom, Mood.Evening, 1.8f, -300, 160,
                Scenic.Box(260, 60, 1000, 860, 60, "#F4F8FF", "#C9D6EA"), Scenic.Box(260, 60, 900, 760, 30, "#CDEBFF", "#9BD3F2"),
                Pic(Fingerprint, 330, 60, 640),
                Detective("fox", -520, Pose.Point, 1.8f, -800))),
            ("crumb", View(Place.Garden, Mood.Night, 2, 300, 300,
                Beam(0, 60, 1600, 1240),
                Friend("🐜", 360, Pose.Stand, 1.3f, -400).Moves(460, -400, .2f, 1.8f), Crumbs(450, 60, 330).Shining().Moves(550, 60, .2f, 1.8f),
                Detective("fox", -480, Pose.Crawl, 1.45f).FacingRight())),
            ("mooncake", View(Place.Hills, Mood.Night, 1.2f, 0, 60,
                Pic("soft light", 330, 140, 1300), Pic(Cake, 330, 140, 760).Shining(),
                Oval(-300, -620, 2700, 760, "#3F7F6C", "#28594F"),
                Detective("fox", -420, Pose.Beg, 1.25f, -420).Feels(Feeling.Yummy))),
        }.Select(found => Later(found.Word, found.Page.With(Panel("word", -300, 445, 560, 130, Color.White, Text(found.Word, 84, 0, 0, 520, 120, weight: 800)))))));
        // The same scene that By returned, now with the five pages in it.
        return scene;
    }

    public Node V9()
    {
        // Made first and kept in a variable because the quiz and the counter both have to work
        // with this same object.
        var part = new C10_L01_V9();
        // Ten sentences, each with its missing word or words in square brackets; "find out" is a
        // single gap. The number also stands in the instruction, in Pip's last line and in the
        // loop below, which stacks ten cakes 44 apart, named from 0 but numbered from 1. Add or
        // drop a sentence and all of these must follow.
        var quiz = SentenceScenes.Drags(part, Place.Kitchen, "Ten words are missing! Drag them back to their places, detective!",
            ("A [detective] asks a lot of questions.",
                Page(Place.Street, Mood.Night,
                    Friend("panda", 360, Pose.Shrug, 1.4f).Feels(Feeling.Worried), Beam(170, 30, 1000, 1100, 34),
                    Detective("fox", -360, Pose.Write, 1.4f), Then(Pic("❓", -60, 330, 200).Comes(.1f), Pic("❓", 110, 230, 250).Comes(.4f), Pic("❓", -20, 60, 170).Comes(.7f))), "", ""),
            ("This feather is a [clue]: the duck was here!",
                Page(Place.River, Mood.Evening, Until(Friend("🦆", 400, Pose.Stand, 1.3f), Friend("🦆", 400, Pose.Cheer, 1.3f)), Pic(Glass, -260, -20, 820), Pic("white feather", -327, 47, 440)), "", ""),
            ("Bear walked through the flour. Here's his [footprint].",
                Page(Place.Kitchen, Mood.Night,
                    Pill("flour", -270, -270, 1000, 330, Color.White),
                    Stretched(Paw, -270, -270, 640, 260),
                    Until(Friend("bear", 480, Pose.Stand, 1.5f).Feels(Feeling.Shy).Wears(Clothes.Pyjamas), Friend("bear", 440, Pose.Wash, 1.3f).Wears(Clothes.Pyjamas))), "", ""),
            ("Don't touch the mirror! Your thumb always leaves a [fingerprint].",
                Page(Place.Bathroom, Mood.Evening, Pic("🪞", -200, 20, 1000), Pic("thumbprint", -200, 70, 330), Friend("pip", 480, Pose.Point, 1.7f),
                    Then(Pic("thumbprint", -330, 290, 170).Comes(.1f), Pic("thumbprint", -70, 290, 170).Comes(.3f), Pic("thumbprint", -200, -190, 190).Comes(.5f))), "", ""),
            ("The biscuit is gone. Only one [crumb] is left.",
                Page(Place.Kitchen, Mood.Evening,
                    Friend("fox", -340, Pose.Stand, 1.75f, -680).Feels(Feeling.Chews),
                    TableEdge(-230, "#8FD3F5"),
                    Pill("plate", 320, -230, 600, 120, Color.White, Pill("inside", 0, 6, 480, 76, "#C9DAF2")),
                    Pill("crumb", 320, -206, 80, 56, "#B8742F"),
                    Then(Pic("🐜", 900, -120, 330).Moves(460, -120, .1f, .9f))), "", ""),
            ("One of Mei's gloves is [missing].",
                Page(Place.Snow, Mood.Evening, Until(AsOne(Friend("mei", -340, Pose.Cheer, 1.5f).Feels(Feeling.Worried), Pic("🧤", -604, 175, 190)), Friend("mei", -340, Pose.Laugh, 1.5f)),
                    Pic("⛄", 360, -20, 760), Until(Pic("🧤", 630, 20, 240), Pic("🧤", 630, 60, 240).Wobbles(24, .1f).Wobbles(24, .7f))), "", ""),
            ("The plate is broken! What [happened]?",
                Page(Place.LivingRoom, Mood.Night, Beam(-200, 40, 1000, 1100), Pic("broken-plate", -200, -180, 660),
                    Until(Friend("🐱", 520, Pose.Stand, 1.5f).Looks(8, -4), Friend("🐱", 440, Pose.Shrug, 1.5f), Pic("🎵", 130, 260, 240).Comes(.4f))),
                "", ""),
            ("I think [somebody] took Owl's pen. But who was it?",
                Page(Place.Classroom, Mood.Evening, Friend("owl", -340, Pose.Shoulders, 1.6f), Until(Friend("mouse", 360, Pose.Hold, 1.9f, holds: "🖊️").Feels(Feeling.Shy), Friend("mouse", 340, Pose.Write, 1.8f))), "", ""),
            ("It's a hard puzzle, but Jun can [solve] it.",
                Page(Place.Room, Mood.Evening, Until(AsOne(Puzzle(250, 70, false), Friend("jun", -440, Pose.Hold, 1.5f, holds: "🧩")), Puzzle(250, 70, true), Friend("jun", -440, Pose.Cheer, 1.5f))), "", ""),
            ("Who was it? We're going to [find out].",
                Page(Place.Garden, Mood.Night,
                    Moon(-120, 300, 330),
                    Until(Crumbed(Detective("fox", -480, Pose.Hold, 1.5f, holds: Glass)), Beam(-480, 60, 900, 1100), Crumbed(Detective("fox", -480, Pose.Shrug, 1.5f)).Feels(Feeling.Shy)),
                    Until(Detective("bear", 440, Pose.Think, 1.35f).Wears(Clothes.Pyjamas), Detective("bear", 440, Pose.Point, 1.35f).Wears(Clothes.Pyjamas).Feels(Feeling.Laughs)),
                    Until(Detective("pip", 60, Pose.Think, 1.3f), Detective("pip", 60, Pose.Point, 1.3f).Feels(Feeling.Laughs))), "", ""));
        // A tower of mooncakes, until somebody is alone with it.
        for (var i = 0; i < 10; i++) quiz.Add(Named($"mooncake {i}", Pic(Cake, -850 + i % 3 * 9, -190 + i * 44, 150)).With(i + 1));
        // The plate on the table holds nothing but crumbs. The tower stands far to the left, from
        // x -850 to -832, clear of Pip at -420 and the plate at 330.
        quiz.Lying(AsOne(Detective("pip", -420, Pose.Point, 1.7f, -560), TableEdge(-260, "#E9838A"), Plate(330, Crumbs(330, -230, 260))));
        // Adds the counter and the closing picture to the quiz, and Pip's last line is chained
        // onto the result, so that result is what must be returned. In the picture the tower has
        // gone: an empty plate with crumbs, and Fox with crumbs on him, just as V2 ended.
        return WithCounter(quiz, part, View(Place.Kitchen, Mood.Night, 1.6f, 300, 120,
                Beam(120, 60, 1500, 1240),
                Table(-560, -430, 680, 300), Pill("plate", -560, -150, 520, 80, "#F4F8FF"), Crumbs(-560, -135, 200),
                Crumbed(Friend("fox", 120, Pose.Stand, 1.55f, -430).Round(1)).Feels(Feeling.Shy),
                Detective("pip", 710, Pose.Point, 1.5f, -430)))
            .Ends("pip", "Ten mooncakes are missing … again!");
    }
}
