/*
 * Holds the cover, words and tale of the waterhole lesson, builds its parts V1, V2, V7, V8 and V9,
 * and draws the savanna on which they take place. Paint registers the lesson's own pictures under
 * the names in the constants, and the pages then ask for them by name through Pic or Friend.
 * Close, Savanna and AtTheShore put Plain under a page, and Plain asks for the land that Grass has
 * drawn for the given hour. Tone tints land, trees and hills alike, so one change there reaches
 * them all. Nodes are made afresh by each call, so a node that something else must point to is
 * kept in a variable.
 */
using static Kestova.Lessons.Pages;

namespace Kestova.Camps;

/// <summary>Everybody waits at the waterhole, and the elephant drinks it up. Then he gives it back: as a shower.</summary>
public sealed partial class C9_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the waterhole", "🦓");

    /// <summary>
    /// Nine places, as many as there are Hosts. V8 doesn't read this list but names its Zoo itself,
    /// so change the eighth entry in both.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.Hills,
        Place.River,
        Place.Meadow,
        Place.Hills,
        Place.Hills,
        Place.River,
        Place.Zoo,
        Place.Hills,
    ];

    /// <summary>
    /// Goes along with Places entry by entry. The eighth, "jun", is written again in V8.
    /// </summary>
    public override string[] Hosts => ["pip", "pip", "pip", "mei", "pip", "rabbit", "owl", "jun", "fox"];

    /// <summary>
    /// Serves as the name for Pic and Friend, and V3 builds "in mud/" names from it.
    /// </summary>
    const string Rhino = "🦏";

    /// <summary>
    /// V2 asks PictureOf for "rhino" and "antelope" in just this spelling, so rename them together.
    /// Herd, Antelope, ALot and AFew are pictures that Paint registers.
    /// </summary>
    public override Word[] Words =>
    [
        new("waterhole", WaterHole),
        new("herd", Herd),
        new("rhino", Rhino),
        new("antelope", Antelope),
        new("a lot of", ALot),
        new("a few", AFew),
    ];

    /// <summary>
    /// V1 says the second phrase word for word and the first with "today" added.
    /// </summary>
    public override Phrase[] Phrases => [("There are a lot of zebras.", "🦓"), ("Only a few lions are thirsty.", "🦁")];

    /// <summary>
    /// Plain strings here and pairs in Phrases both turn into a Phrase by implicit conversion.
    /// </summary>
    public override Phrase[] Tale =>
    [
        "Everybody waits for Elephant to finish his drink.",
        "At last he lifts his trunk, and the waterhole is empty.",
        "\"Sorry!\" he says, and gives them all a shower.",
    ];

    /// <summary>
    /// Paint registers a picture under each of these nine names. Hornless is only half a picture,
    /// which Leaping completes with horns. Use the constants and not their text, as other names are
    /// built from them, such as "in mud/" with Warthog.
    /// </summary>
    const string Antelope = "antelope", Leaping = "leaping antelope", Hornless = "deer without antlers", Herd = "herd", ALot = "a lot of biscuits", AFew = "a few biscuits", Warthog = "warthog", Pushing = "pushing antelope", LongTrunk = "long trunk";

    /// <summary>
    /// The attribute makes the runtime call this once, before other code of the module is used, so
    /// the names are known when a page asks for them. It has to stay static, without parameters and
    /// not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // hour[0] is what follows the slash in a name such as "savanna/Evening", which Plain
        // builds from a Mood. Enum.Parse throws on any other word. The 1280 is also written in
        // Grass, and the two must agree.
        Sprite.Paint("savanna", 1280, (canvas, hour) => Grass(canvas, Enum.Parse<Mood>(hour[0])));
        // A deer's body, and straight horns instead of its antlers.
        Sprite.Paint(Antelope, () =>
        [
            .. new[] { -1, 1 }.Select(side => Stroke($"M {side * 26 - 40} 60 C {side * 60 - 40} 0 {side * 20 - 40} -120 {side * 70 - 40} -230", 24, "#4A382C")),
            Group("head", 0, -90, 600, 420, new Mask(), Pic("🦌", 0, 90, 600)),
        ]);
        Sprite.Paint(Hornless, 512, canvas =>
        {
            // The outline follows the top of the head and leaves the antlers outside. It is
            // measured on a canvas of 512, the size at which the deer is drawn. The clip has to
            // come before Put, because it only holds back what is drawn after it.
            using var head = SkiaSharp.SKPath.ParseSvgPathData("M 60 110 L 133 120 L 155 133 Q 188 122 230 143 L 250 142 L 271 130 H 330 L 450 500 H 60 Z");
            canvas.ClipPath(head, antialias: true);
            Drawn.Put(canvas, "deer jumps", 0, 0, 512);
        });
        // The horns come first, so the head covers their roots. Inside a path y grows downwards,
        // as in SVG, so -290 is the tip; in Pic and At y grows upwards.
        Sprite.Paint(Leaping, () => [Stroke("M -103 -130 C -125 -190 -145 -240 -110 -290", 22, "#4A382C"), Stroke("M -43 -130 C -35 -190 -20 -240 10 -288", 22, "#4A382C"), Pic(Hornless, 0, 0, 600)]);
        // Head down, and off.
        Sprite.Paint(Pushing, 512, canvas =>
        {
            // Drawn before the deer, which then covers the lower ends of the horns.
            foreach (var horn in new[] { "M 162 292 C 154 240 132 200 96 178", "M 204 300 C 208 250 194 204 158 172" }) Drawn.Line(canvas, horn, "#4A382C", 19);
            // This outline goes round the antlers of "deer bows" at size 512, so a new size or
            // place in Put needs a new outline.
            Drawn.Without(canvas, "M 292 155 H 80 V 210 L 139 260 L 143 279 L 167 277 L 200 286 L 217 300 L 232 282 L 292 230 Z", () => Drawn.Put(canvas, "deer bows", 0, 0, 512));
        });
        // Puts a trunkless elephant on the canvas and lays a trunk over it, made of many circles
        // along a curve. The curve starts at 516, 648, inside the body, so no gap shows where they
        // meet.
        Sprite.Paint(LongTrunk, 1024, canvas =>
        {
            Drawn.Put(canvas, "elephant without trunk", 420, 330, 600);
            using var way = SkiaSharp.SKPath.ParseSvgPathData("M 516 648 C 440 660 420 548 330 540 C 220 530 120 556 96 690 C 84 770 88 830 92 880");
            using var measure = new SkiaSharp.SKPathMeasure(way);
            // It gets thinner and thinner, with a fold here and there.
            foreach (var (share, aside, shade) in new[] { (1f, 0f, (Color)"#9085CF"), (.8f, -4, "#A197E0"), (.3f, -10, "#B1A8E9") })
            {
                // Three passes over the whole trunk, each narrower and lighter than the last, make
                // it look round. The second and third are blurred and move up and to the left, the
                // last by 5 and 10. Finishing one pass before the next keeps a dark circle from
                // covering a light one.
                using var paint = new SkiaSharp.SKPaint { IsAntialias = true, Color = shade, MaskFilter = share < 1 ? SkiaSharp.SKMaskFilter.CreateBlur(SkiaSharp.SKBlurStyle.Normal, 8) : null };
                // The step of 3 is much smaller than the smallest radius, about 8.4, so the
                // circles run together into a smooth shape.
                for (var far = 0f; far < measure.Length; far += 3)
                {
                    var at = measure.GetPosition(far);
                    // The radius shrinks evenly from 48 at the head to about 28 at the tip.
                    // Halfway along it is 38, and in the second pass 38 * .8 = 30.4.
                    canvas.DrawCircle(at.X + aside * .5f, at.Y + aside, (48 - 20 * far / measure.Length) * share, paint);
                }
            }
        });
        // From back to front: the tail and an oval, then the dyed pig, which covers the root of
        // the tail, and the tusks over its snout. In the tail's path, -190 means up.
        Sprite.Paint(Warthog, () =>
        [
            Stroke("M 0 0 C 50 -50 10 -120 40 -190", 26, "#8A6248").At(165, 30), Oval(206, 224, 46, 84, "#6A4A38", "#4A3226"),
            Pic(Dyed("🐖", "#A98264"), 0, 0, 600),
            Tusks(),
        ]);
        Sprite.Paint(Herd, () => [Kit.Herd("🐃", 9, 0, -270, 560, 330, 260)]);
        Sprite.Paint(ALot, 512, () => Group("", 0, 0, 600, 600, Plate(30)));
        // The 3 is the number Plate tests for; any other number gets the high pile.
        Sprite.Paint(AFew, 512, () => Group("", 0, 0, 600, 600, Plate(3)));
    }

    /// <summary>
    /// Two strokes that mirror each other about x = -80. They fit a pig of size 600 at zero, and so
    /// both Warthog and V3 draw the pig like that and scale the whole afterwards.
    /// </summary>
    static Node Tusks() => AsOne(Stroke("M 0 0 C -60 0 -80 -40 -70 -90", 26, "#FFFBF0", "#E8DCC0").At(-150, 0), Stroke("M 0 0 C 60 0 80 -40 70 -90", 26, "#FFFBF0", "#E8DCC0").At(-10, 0));

    // Seen from the side: three lie there, or thirty totter.
    static IEnumerable<Node> Plate(int biscuits)
    {
        // Ovals from back to front, so that the biscuits, which are yielded last, lie on the
        // plate.
        yield return Oval(0, -205, 590, 130, "#9DB6D6");
        yield return Oval(0, -190, 590, 120, "#F4F8FD", "#D8E4F2");
        yield return Oval(0, -182, 450, 76, "#C9DCF2");
        // With three biscuits, turn serves twice, as angle and as height: -12 lays one at -140.
        // Otherwise five rows of 8, 7, 6, 5 and 4 make thirty, whatever the number was. The rows
        // shift by 0, -4, 0, 12 and 32, so the pile leans to the right at the top.
        if (biscuits == 3) foreach (var (x, turn) in new[] { (-135, -12), (5, 8), (145, -4) }) yield return Pic("🍪", x, -128 + turn, 150).Turned(turn);
        else
            for (var row = 0; row < 5; row++)
                foreach (var x in SideBySide(8 - row, 62)) yield return Pic("🍪", x + row * row * 4 - row * 8, -142 + row * 82, 112).Turned(x % 17);
    }

    /// <summary>From the trunk over everybody. No drop lies about afterwards.</summary>
    static IEnumerable<Node> Shower(float x, float y) => Enumerable.Range(0, 70).Select(i =>
        Pic("💧", x, y, 90).Moves(x - 60 - i * 7 % 16 * 85, -320, i * .07f, .9f).Leaves(i * .07f + .9f));

    // Dry yellow grass, and flat trees far away.
    static Node Savanna(params IEnumerable<IPiece?> with) => Page(Place.Hills, [Plain(), .. with]);

    /// <summary>The same from so near, with this place in the middle.</summary>
    static Node Close(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Hills, hour, zoom, -x * zoom, 60 * zoom, [Plain(hour).At(-x * zoom, 60 * zoom).Sized(zoom), .. with]);

    /// <summary>
    /// Three pieces of land lie side by side, and the outer two are mirrored, so that equal edges
    /// meet. Two extra units of width cover the seams. The middle of the land is at 170 - 585 =
    /// -415, which puts its upper edge at PlainTop. The pattern "is var land" always matches and
    /// only gives the node a name, so i alone decides about mirroring.
    /// </summary>
    static Node Plain(Mood hour = Mood.Day) => AsOne(
    [
        .. SideBySide(3, PlainWide).Select((x, i) => Stretched((Sprite)$"savanna/{hour}", x, PlainTop - PlainHigh / 2, PlainWide + 2, PlainHigh) is var land && i != 1 ? land.Mirrored() : land),
        Acacia(-560, 60, 330, hour), Acacia(90, 40, 230, hour), Acacia(800, 50, 380, hour),
        // Dry grass, near tufts large.
        .. new[] { (-880, -120, 110), (-300, -90, 90), (330, -110, 100), (620, -170, 130), (-620, -210, 150), (60, -200, 130), (880, -330, 230), (-860, -400, 260), (420, -430, 230), (-260, -450, 220) }.Select(at => Pic("scenery/dune grass", at.Item1, at.Item2, at.Item3)),
    ]);

    /// <summary>
    /// Grass draws in these same units, and its paths end at 2100 and 1170 in plain numbers. A new
    /// width or height therefore needs new paths as well.
    /// </summary>
    const float PlainTop = 170, PlainHigh = 1170, PlainWide = 2100;

    // Gold as far as one sees, with a path that everybody takes to the water. It goes on where it ends.
    static void Grass(SkiaSharp.SKCanvas canvas, Mood hour)
    {
        // Squeezes a space of 2100 by 1170 into the square canvas, and Plain stretches it back to
        // that size, so the shapes come out undistorted. The constants are floats; with whole
        // numbers 1280 / 2100 would be 0.
        canvas.Scale(1280 / PlainWide, 1280 / PlainHigh);
        void Land(string form, Color top, Color foot)
        {
            using var path = SkiaSharp.SKPath.ParseSvgPathData(form);
            Clay.Fill(canvas, path, Tone(top, hour), Tone(foot, hour), hasRim: false, isWood: false);
        }
        // Far land first, as each later shape covers part of the one before. Both wide shapes
        // begin and end at the same height, 60 here and 140 in the next, so that neighbouring
        // pieces join.
        Land("M 0 60 Q 260 -10 560 50 T 1140 40 T 1700 50 Q 1900 70 2100 60 V 400 H 0 Z", "#E6CD98", "#DDB970");
        Land("M 0 140 Q 500 100 1050 140 T 2100 140 V 1170 H 0 Z", "#F4D88E", "#CB9640");
        // The path is a thin strip at the horizon and 660 wide at the lower edge, from 640 to
        // 1300.
        Land("M 1010 142 Q 1120 200 1000 260 T 1060 420 T 640 1170 L 1300 1170 Q 1360 560 1190 400 T 1070 250 Q 1160 190 1026 142 Z", "#FBE9BC", "#E2B868");
        // The fixed seed puts the tufts in the same places at every hour, so only the tint
        // differs. Each tuft draws two numbers, one for x and one for the colour; a further draw
        // would move all the tufts after it.
        var random = new Random(7);
        for (var i = 0; i < 420; i++)
        {
            // Runs from 0 at the horizon to almost 1 in front. The 420 is the count of the loop,
            // so change both.
            var far = i / 420f;
            // far is squared, so the tufts crowd together at the horizon. At far = .5, y is 156 +
            // 155 = 311 and the height 26. Near tufts are drawn later and cover far ones.
            var (x, y, high) = (40 + random.NextSingle() * 2020, 156 + far * far * 620, 9 + far * 34);
            // Five blades, from -2 to 2, lean further out the further they are from the middle
            // one, which is 1.1 times high while the outer ones reach .74. Invariant keeps the
            // decimal point on a system that writes a comma, which would spoil the path.
            var blades = Enumerable.Range(-2, 5).Select(blade => FormattableString.Invariant($"M {x + blade * high * .1f} {y} q {blade * high * .08f} {-high * .5f} {blade * high * .32f} {-high * (1.1f - Math.Abs(blade) * .18f)}"));
            // The five blades become one path, so a tuft has one colour. Next(4) gives 0 to 3, and
            // the last case takes the 3.
            Drawn.Line(canvas, string.Concat(blades), Tone(random.Next(4) switch { 0 => "#FFEFB8", 1 => "#D9A64C", 2 => "#C08F3C", _ => "#EBC96C" }, hour).Fade(.8f), 2 + far * 3);
        }
    }

    // The sun goes down over the whole plain.
    static Color Tone(Color colour, Mood hour) => hour switch { Mood.Night => colour.Mix("#33459A", .74f), Mood.Evening => colour.Mix("#B4506A", .24f), Mood.Rain => colour.Mix("#77839A", .36f), _ => colour };

    /// <summary>Its crown is flat and wide, as if somebody had ironed it.</summary>
    static Node Acacia(float x, float y, float size, Mood hour = Mood.Day) => AsOne(
    [
        Stroke($"M {size * .02f} {size * .46f} C {-size * .03f} {size * .25f} {size * .03f} {size * .12f} {-size * .22f} {-size * .08f}", size * .055f, Tone("#9A6E48", hour), Tone("#6F4A2E", hour)).At(x, y),
        Stroke($"M {size * .01f} {size * .25f} C {size * .03f} {size * .1f} {size * .12f} {size * .04f} {size * .26f} {-size * .1f}", size * .042f, Tone("#9A6E48", hour), Tone("#6F4A2E", hour)).At(x, y),
        .. new[] { (-.36f, .06f, .4f, .12f, "#7E9B3E"), (.4f, .08f, .42f, .12f, "#7E9B3E"), (-.16f, .12f, .66f, .17f, "#93AF49"), (.2f, .15f, .62f, .17f, "#8BA845"), (0, .21f, .56f, .13f, "#AAC45C") }
            .Select(leaves => Oval(x + leaves.Item1 * size, y + leaves.Item2 * size, leaves.Item3 * size, leaves.Item4 * size, Tone(leaves.Item5, hour), Tone(leaves.Item5, hour).Darker(.12f))),
    ]);

    /// <summary>
    /// The first turn has two speakers, so its pictures and its spoken lines are listed apart, with
    /// the same texts in both. InPictures takes one speaker for all its pairs of line and picture.
    /// The elephant drinks on through the other animals' visits, and the last pictures use
    /// LowWater, which V5 takes up.
    /// </summary>
    public Node V1() => OnStage(new C9_L07_V1(), Place.Hills,
        Turns<C9_L07_V1_Data>(LineByLine(
            ("I can see a waterhole!", Close(Mood.Day, 1.3f, 0, Pic(WaterHole, 330, -70, 760).Floating(), Friend("pip", -430, Pose.UseATelescope, 1.7f, -480))),
            // That is what he sees there.
            ("Is there an ice-cream man, too?", Close(Mood.Day, 1.8f, -200, Friend("fox", -430, Pose.Think, 1.65f, -520).Feels(Feeling.Hungry), Thinks("🍦", 400, 120, 1000)))),
            ("pip", "I can see a waterhole!"),
            ("fox hungry", "Is there an ice-cream man, too?")),
        InPictures("pip",
            ("The elephant is first.", Close(Mood.Day, 1.5f, 0, Pic(WaterHole, 480, -250, 1050).Floating(), Friend("🐘", -900, size: 2.45f, y: -370).FacingRight().Moves(-200, -370, 0, 1), Friend("pip", -760, Pose.Hold, 1.15f, -430, "🥇"))),
            ("He's drinking, and drinking, and drinking.", Close(Mood.Day, 2, -200, Drinks(-230, 1520, 1300, feet: -390)))),
        InPictures("🦓",
            ("We're a big herd.", Close(Mood.Day, 1.4f, 0, Pic("💨", 700, -60, 420), Kit.Herd("🦓", 9, 0, -430, 1500, 640, 330))),
            ("There are a lot of zebras today!", AtTheShore([.. SideBySide(4, 460).Select(x => Pic("🦓", x + 20, 180, 240)), .. SideBySide(3, 460).Select((x, i) => Pic(i == 1 ? "🦓" : "zebra laughs", x + 20, 130, 400)), .. SideBySide(4, 460).Select(x => Mirrors("zebra eats", x + 20, 560))]))),
        InPictures("🦌",
            ("Antelopes are quick.", Close(Mood.Day, 1.6f, 200,
                Pic("💨", 560, -230, 480), Pic("💨", 820, -290, 330), Stroke("M 250 60 H 900 M 330 -40 H 820 M 300 160 H 700", 14, "#FFFFFFB0"),
                Pic("🐌", -720, -290, 260), Oval(-60, -370, 700, 70, "#7A582C70"), Pic(Leaping, 1500, 0, 920).Moves(-100, 10, 0, .5f).Moves(-190, -10, .5f, 3))),
            // She runs against a very big leg.
            ("But nobody can push an elephant.", Close(Mood.Day, 2.1f, 200, Drinks(330, 1480, 800, feet: -330),
                AsOne(Pic("💨", -360, -170, 280).Mirrored(), Pic(Pushing, 0, 0, 860).Mirrored(), Pic("💦", -60, 230, 190)).At(-440, 10).Bobs(36, 0, .3f).Bobs(36, 0, 1.1f)))),
        InPictures(Rhino,
            ("Out of my way!", Close(Mood.Evening, 1.6f, -100, Pic("💨", -760, -210, 420).Mirrored(), Friend(Rhino, -1300, Pose.Run, 1.6f, -400).FacingRight().Moves(-230, -400, 0, .7f), Friend("pip", 650, Pose.Jump, 1.1f, -400).Feels(Feeling.Scared))),
            ("Oh! Good afternoon, Mr Elephant.", Close(Mood.Evening, 2, 100, Friend("🐘", 330, size: 2.75f, y: -410), Friend(Rhino, -620, Pose.Bow, 1.3f, -390).FacingRight()))),
        InPictures("🦁 tired",
            ("Only a few lions are thirsty.", Close(Mood.Day, 1.5f, 0, Acacia(-560, 190, 620), AsOne(new[] { -780, -640, -500, -360 }.Select(x => Friend("🐾🦁", x, Pose.Sleep, .4f, -30))), Pic("tufts", -570, -55, 640),
                Pic(WaterHole, 400, -220, 1300), AsOne(new[] { (40, 140, 520), (-300, 20, 640) }.Select(at => Pic("lion eats", at.Item1, at.Item2, at.Item3).Mirrored())), Pic("lion eats", 600, 150, 480))),
            ("The others are asleep, as always.", Close(Mood.Day, 1.5f, 200, Acacia(0, 240, 1500), AsOne(new[] { -560, 0, 560 }.Select(x => Friend("🐾🦁", x + 80, Pose.Sleep, .8f, 10))), Pic("tufts", 0, -40, 1800), Friend("🐾🦁", -330, Pose.Sleep, 1.15f, -310), Friend("🐾🦁", 460, Pose.Sleep, 1.15f, -310), Pic("tufts", 60, -360, 1900), Pic("💤", 60, 330, 260)))),
        InPictures("pip",
            ("What a long queue!", Close(Mood.Evening, 1.2f, 0, Drinks(560, 430, 330, LowWater, -20),
                Friend(Rhino, 330, Pose.Stand, .6f, -60).FacingRight(), Friend("🦓", 130, Pose.Stand, .75f, -110).FacingRight(), Pic(Antelope, -100, -20, 400).Mirrored(), Friend("🐾🦁", -370, Pose.Stand, 1, -270).FacingRight(), Friend("fox", -660, Pose.Hold, 1.2f, -440, "🪙"))),
            ("And he's still drinking.", Close(Mood.Night, 1.9f, -200, Pic("🌕", -700, 330, 230), Drinks(-60, 1500, 1000, LowWater, -400), Friend("pip", -760, Pose.SitOnTheGround, 1.15f, -420).Feels(Feeling.Tired)))));

    /// <summary>
    /// guests, places and there have six entries each in the same order: the guest at an index
    /// belongs to the place and the picture at that index. The questions join them by name, as in
    /// "lion,tree", so a name has to be the same in both tables and in Ask. The rhino is a guest
    /// and, under the name "back", also a place for the bird.
    /// </summary>
    public Node V2()
    {
        (string Who, Sprite Picture, string Place, string Says)[] guests =
        [
            ("rhino", PictureOf("rhino"), "mud", ""),
            ("lion", "🐾🦁", "tree", "Yawn! Wake me up tomorrow."),
            ("antelope", PictureOf("antelope"), "hill", "I can see you, too!"),
            ("zebra", "🦓", "herd", "Hello, everybody! Who's who?"),
            ("bird", "🦜", "back", "Brush, brush! What a long back!"),
            ("crocodile", "🐊", "water", "Aah! Who wants to join me?"),
        ];
        (string Name, Node Look)[] places =
        [
            ("mud", Pic(Mud, 0, -120, 1000).Floating()),
            // Where somebody looks for stripes, antelopes stand in its place.
            ("tree", AsOne(new TurnsWithQuestions { Each = 3 }, AsOne(Oval(0, -235, 760, 90, "#7A582C60"), Acacia(0, 150, 900)), Later(Kit.Herd(Antelope, 6, 0, -250, 760, 520, 260)))),
            ("hill", Hill()),
            ("herd", Kit.Herd("🦓", 6, 0, -250, 760, 520, 260)),
            ("back", Pic(Rhino, 0, 20, 800)),
            ("water", Pic(WaterHole, 0, -20, 960)),
        ];
        // What comes of it, seen from near.
        Node[] there =
        [
            AsOne(),
            Close(Mood.Day, 1.7f, 200, Acacia(0, 260, 1500), Friend("🐾🦁", -200, Pose.Sleep, 1.8f, -350), Pic("💤", 230, 330, 260).Comes(.3f), Friend("mouse", 700, Pose.Carry, 1.2f, -420, "pillow")),
            View(Place.Mountains, Mood.Evening, 1.5f, 0, 60, Hill(Mood.Evening).Sized(1.5f).At(240, -330), Pic(Antelope, 240, 200, 560), Friend("pip", -600, Pose.UseATelescope, 1.35f, -430).FacingRight()),
            Close(Mood.Evening, 1.5f, 0, Kit.Herd("🦓", 12, 0, -330, 1700, 620, 330), Pic("zebra laughs", 0, -200, 460), Pic("❓", 0, 400, 190).Wobbles(12, .4f)),
            View(Place.River, 1.5f, 0, 60, Pic(Rhino, 0, -30, 1080), Pic("🦜", 190, 150, 360).Bobs(60, 0, .3f, .4f), Pic("🫧", 430, 130, 330)),
            Close(Mood.Night, 1.7f, -200, Pic(WaterHole, 130, -250, 1600), Bathes(Ring, 130, -230, 430, Pic("crocodile laughs", 130, -60, 1000)), Pic("rubber-duck", 560, -170, 220), Friend("rabbit", -680, Pose.Head, 1.25f, -430).Feels(Feeling.Surprised)),
        ];
        // Whoever is brought there is among these pictures already.
        const float Away = 5000;
        // Each page in tran sits in a group at 5000, and the inner group goes back by 5000, so the
        // picture itself is in the middle while anything laid at the outer group's centre is far
        // off to the side. The rhino says nothing, so it gets null and no sound is made from an
        // empty text. The paw is cut from "🐾🦁" before VoiceOf is asked.
        var part = new C9_L07_V2
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            isTutorial = true,
            problems =
            [
                Ask("The rhino is looking for his bed.", "rhino,mud").Reply("Now it's your turn. The others are waiting!"),
                Ask("The lion can't sleep in the sun.", "lion,tree"),
                Ask("The antelope wants to see everything.", "antelope,hill"),
                Ask("The little zebra is lost. She's looking for a lot of stripes.", "zebra,herd"),
                Ask("Somebody with a horn needs a wash. The bird can help!", "bird,back"),
                Ask("He's green, and he wants a long, cool bath.", "crocodile,water"),
            ],
            dragItems = [.. guests.Select(g => new Card
            {
                _identifier = g.Who,
                _sprite = g.Picture,
                _rightdescription = g.Says,
                _rightaudio = g.Says == "" ? null : Spoken(g.Says, VoiceOf(g.Picture.Name.Replace("🐾", ""))),
            })],
            dragItemList = [.. guests.Select(g => DragCard(g.Who, 360, 360, g.Picture))],
            tran = [.. there.Select((page, i) => Later(Group(places[i].Name, Away, 0, 300, 300, Group("near", -Away, 0, World.Width, World.Height, page))))],
        };
        // Only the animal itself moves into the landscape, and a rhino is larger than a bird. All have their feet on the ground.
        foreach (var (card, size) in part.dragItemList.Zip([2, 1.9f, 1.8f, 1.35f, 1.45f, 1.9f]))
        {
            // The plate stays but is as good as invisible, so that just the animal is seen. Zip
            // pairs cards and sizes by position and stops at the shorter list: a seventh guest
            // without a size would keep its plate.
            var back = card["back"].Get<Shape>()!;
            (back.Color, back.Shadow) = (Color.White.Fade(.01f), 0);
            card["face"].Zoom = size;
            // Large animals are raised and small ones lowered, so that their feet stay level. Size
            // 2 goes up by 35, size 1.35 down by 56, and 1.75 wouldn't move at all.
            card["face"].Position += new Vector2(0, (size - 1.75f) * 140);
        }
        // Has to come before the next line, which takes the first entry of slotItemList, a list
        // the initializer above doesn't set.
        PlacesFor(part, [.. places.Zip(SideBySide(6, 560), (place, x) => Group(place.Name, x, 120, 600, 440, new Shape { Color = Color.Clear }, AsOne(place.Look).At(0, 30)))]);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.dragItemList[0], part.slotItemList[0], Finger());
        part.gg = Later(Group("near", 0, 0, World.Width, World.Height, part.tran));
        part.s_obj = Panel("sign", 0, 330, 330, 130, Color.White, Named("Txt", Text("mud", 84, 0, 0, 310, 120, weight: 800)));
        // Five words for six questions, as the sign already says "mud" for the first. The place
        // named "tree" is called "shade" here.
        part.txt = ["shade", "hill", "herd", "back", "water"];
        // Made into an array because the loop and the scene need the very same homes.
        Node[] homes = [.. part.dragItemList.Select(card => Home(card, 0, 0))];
        foreach (var home in homes) home.Get<Shape>()!.Enabled = false;
        // The strings in now are indexes, one string for each question, and each must contain the
        // right one: "4,3,1" shows bird, zebra and lion when the lion is wanted, and "1,5" has its
        // tree. Two places stand at -520 and 520, three guests at -520, 0 and 520. The six hours
        // above also follow the questions, so a new question needs an entry in all three lists.
        return On(Place.Hills, Scene(part,
            // One savanna with tree, mud and hill.
            WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Day, Mood.Evening, Mood.Day, Mood.Night }.Select(hour => AsOne(Landscape(new(Place.Hills, hour), 1.5f, 0, 260), Plain(hour).At(0, 230)))),
            Group("places", 0, 0, 0, 0, [new AFewAtATime { things = part.slotItemList, now = ["1,0", "1,5", "0,2", "3,1", "2,4", "5,3"], from = -520, step = 1040 }, .. part.slotItemList]),
            Named("water", Pic("splash of mud", 520, 200, 330)),
            Box(0, 130, 34, 400, 10, "#B97C48", "#8F5C33"),
            part.s_obj,
            Group("guests", 0, -190, 0, 0, [new AFewAtATime { things = homes, now = ["5,0,2", "4,3,1", "2,1,5", "2,3,0", "4,3,1", "2,1,5"], from = -520, step = 520 }, .. homes]),
            part.gg,
            part.cursorObj));
    }

    // Its foot is lost in the grass.
    static Node Hill(Mood hour = Mood.Day) => AsOne(
    [
        Cut("M -450 230 C -420 90 -300 40 -230 -90 C -140 -270 150 -270 230 -100 C 300 30 420 80 450 230 Z", 16, Tone("#F0D288", hour), Tone("#DDB058", hour)).Earthen(),
        Stroke("M -210 60 Q -110 10 -20 60 M 60 -70 Q 150 -110 230 -30", 12, "#B98A4480"),
        Pic("🪨", 330, -120, 230), Pic("🪨", -350, -150, 150),
        .. new[] { (-430, 190), (-210, 230), (-20, 170), (170, 210), (420, 190) }.Select(at => Pic("scenery/dune grass", at.Item1, -190, at.Item2)),
    ]);

    /// <summary>
    /// Each line names its page by index into pages, and there are fifteen of both. Seconds gives
    /// the length of each line by position, for the sound as well as for the pictures. Since Zip
    /// stops at the shorter list, a new line needs its own entry there, or it would lose both tune
    /// and time.
    /// </summary>
    public Node V7()
    {
        (string Line, string Notes, int Page)[] rhyme =
        [
            ("Down at the waterhole, under the sun,", "C3+E4 E4 F4 G4 C3+G4 A4 G4:2", 0),
            ("Zebras come,", "F3+A4 A4 C5:2", 1),
            ("Antelopes run.", "G3+B4 B4 D5:2", 2),
            ("A big herd of buffaloes stands in a row,", "C3+C5 C5 B4 A4 F3+A4 G4 F4:2", 3),
            ("A few sleepy lions are slow.", "C3+E4 F4 G4 G3+E4 D4:2", 4),
            ("Here comes the rhino with mud on his toes,", "C3+G4 G4 A4 G4 F3+A4 C5:2", 5),
            ("Splash, splash!", "G3+D5 - G3+D5 -", 6),
            ("Mud on his nose!", "C3+C5 B4 A4 G4", 7),
            ("Who's drinking now?", "F3+A4 A4 C5 A4", 8),
            ("His trunk is so long!", "C3+G4 E4 G3+D4 G4:2", 9),
            ("Slurp, slurp!", "C3+C4 - C3+C4 -", 10),
            ("Gulp, gulp!", "G3+B3 - G3+B3 -", 11),
            ("Listen to his song.", "F3+F4 A4 C5 G3+B4:2", 12),
            ("All gone!", "C3+G4 C5:2", 13),
            ("He showers everyone!", "G3+D5 D5 B4 C3+C5:3", 14),
        ];
        // From noon until the next morning, and each time from another side, very near.
        Node[] pages =
        [
            Close(Mood.Day, 1.4f, 0, Pic("☀️", 430, 320, 330), Friend("owl", -690, Pose.Sing, 1.3f, -330), Pic(WaterHole, 160, -230, 1350), Friend("🦩", 60, Pose.Stand, .9f, -210), Friend("🦩", 420, Pose.Bow, .9f, -250)),
            AtTheShore(SideBySide(3, 610).Select(x => Mirrors("zebra eats", x + 10, 730))),
            Close(Mood.Evening, 1.5f, 200, Pic(Leaping, 1500, 130, 430).Moves(560, 130, 0, .6f), Friend("pip", -60, Pose.Head, .8f, -430).Feels(Feeling.Surprised),
                Pic(Leaping, 1300, 100, 800).Moves(-130, 150, 0, .6f), Pic("💨", 720, -260, 420)),
            Close(Mood.Evening, 1.3f, -200, SideBySide(5, 355).Select((x, i) => AsOne(Pic("🐃", x, -150, 500), i % 2 == 0 ? AsOne() : Pic("🦜", x - 55, 38, 170)).Bobs(0, 20, i * .1f))),
            Close(Mood.Evening, 1.5f, 0, Acacia(260, 230, 1250, Mood.Evening), AsOne(SideBySide(3, 590).Select(x => Friend("🐾🦁", x + 40, Pose.Sleep, .9f, -210))), Pic("tufts", -440, -250, 1000), Pic("tufts", 520, -250, 1000), Pic("💤", 60, 290, 230),
                Pic("🐌", -1000, -280, 260).Moves(60, -280, 0, 1.9f)),
            View(Place.Jungle, 1.5f, 0, 60, Friend("bear", -620, Pose.Laugh, 1.35f, -440), AsOne([Pic(Rhino, 0, 0, 960), .. new[] { -190, -70, 150, 260 }.Select((x, i) => Splash(x, -290 - i % 2 * 40, 150))]).At(1400, 20).Moves(260, 20, 0, 1.2f)),
            View(Place.Jungle, 1.3f, 200, 60, Pic(Mud, 260, -320, 1300), Muddy(0).Sized(1.45f).At(260, 130).Bobs(0, 60, .1f).Bobs(0, 60, .9f),
                AsOne(Friend("bear", -620, Pose.Head, 1.35f, -440).Feels(Feeling.Surprised), Splash(-620, -60, 260), Splash(-600, 330, 150)), Pic("splash of mud", -210, -170, 400)),
            View(Place.Jungle, 2, 0, 60, Pic(Rhino, 130, -40, 1500), Splash(-330, 60, 330), Pic("🦋", -560, 330, 230)),
            Close(Mood.Night, 2, -200, Pic("🌕", 640, 330, 260), Drinks(-230, 1540, 1300, feet: -390)),
            // So long that birds sit on it.
            Close(Mood.Night, 1.6f, 300, Pic(WaterHole, 620, -320, 900), Pic(LongTrunk, -130, 200, 1700).Mirrored(), AsOne(new[] { 170, 330, 490 }.Select((x, i) => Pic("🦜", x, 320 - i * i * 7, 240).Bobs(0, 30, i * .2f)))),
            Close(Mood.Night, 2, 300, Drinks(-60, 1350, 900, LowWater, -400), Pic("🌕", 640, 330, 260), Friend("mouse", -760, Pose.Listen, 1.1f, -420)),
            // Somebody lives there.
            Close(Mood.Night, 2, -100, Pic(LowWater, -330, -250, 1250), Pic("elephant drinks", 400, 170, 1400), Pic("🐟", -420, -170, 300).Bobs(0, 60, .1f)),
            Close(Mood.Night, 1.5f, 0, Friend("🐘", 450, Pose.Water, 2.1f, -400), Friend("fox", -230, Pose.Listen, 1.1f, -420), Friend("🐾🦁", -660, Pose.Cheer, 1.1f, -400), Pic("🎶", 480, 400, 230)),
            Close(Mood.Day, 1.5f, 0, Friend("🐘", 330, Pose.Sit, 1.9f, -210).Feels(Feeling.Shy), Pic(Empty, 60, -290, 1350), Pic("🐟", -130, -250, 260), Friend("rabbit", -690, Pose.Head, 1.3f, -430).Feels(Feeling.Surprised)),
            Close(Mood.Day, 1.3f, -100,
            [
                Friend("🐘", 560, Pose.Water, 2), Friend("🦓", 40, Pose.Cheer, 1.3f), Friend("🐾🦁", -320, Pose.Cheer, 1.1f), Friend("owl", -800, Pose.Shelter, .8f),
                .. Shower(330, 330),
            ]),
        ];
        var part = new C9_L07_V7
        {
            txt = [.. rhyme.Select(r => r.Line)],
            sound = "tune@marimba:" + string.Join(' ', rhyme.Zip(C9_L07_V7.Seconds, (line, seconds) => SpokenSong.Fit(seconds, line.Notes))),
        };
        // Lines that share a page would add up: 2 and 3 seconds make 5. GroupBy keeps the order of
        // first appearance and doesn't sort, so page numbers have to rise from 0 without a gap, or
        // the times would go with the wrong pictures.
        var times = rhyme.Zip(C9_L07_V7.Seconds).GroupBy(line => line.First.Page).Select(page => page.Sum(line => line.Second));
        // The pages are given twice, to ActiveObject together with their times and to the group as
        // its children.
        part.obj = Group("pictures", 0, 0, World.Width, World.Height, [new ActiveObject { s_objs = pages, t_intervals = [.. times] }, .. pages]);
        return Scene(part, part.obj);
    }

    /// <summary>
    /// The water is 520 high with its middle 260 below this line, so its upper edge lies just here.
    /// Mirrors measures from it as well.
    /// </summary>
    const float Shoreline = -100;

    // Whoever drinks sees himself.
    static Node AtTheShore(params IEnumerable<IPiece?> there) => Savanna([Flat("water", 0, Shoreline - 260, 1980, 520, "#5CC4F0", 0), .. there]);

    /// <summary>
    /// Draws the animal above the shoreline and its upside-down image below. The image comes first,
    /// so the animal covers it where they touch.
    /// </summary>
    static Node Mirrors(Sprite who, float x, float size)
    {
        // For size 500 the image has its middle at -330 and the animal at 110. The scale of -1
        // turns the image over, and the opacity lets the water show through.
        var below = Pic(who, x, Shoreline - size * .46f, size).Floating();
        (below.Scale, below.Opacity) = (new(1, -1), .4f);
        return AsOne(below, Pic(who, x, Shoreline + size * .42f, size));
    }

    // Everybody is at the waterhole, and Fox has brought biscuits.
    public Node V8()
    {
        static Node Plates(params IEnumerable<IPiece?> with) => View(Place.Zoo, 1.3f, 0, 40, [Oval(210, -365, 1400, 170, "#FF9F9F", "#E87878"), .. with]);
        // Each of them has company.
        static Node Five(string name, Sprite one, float x) => Spot(name, x, -100, 560, 600, Kit.Herd(one, 5, x, -400, 470, 470, 220));
        // Kept in variables because Instead has to point to the same node that stands on the page;
        // a second call of Friend would make another one.
        Node hungry = Friend("fox", -640, Pose.Beg, 1.1f, -410).Feels(Feeling.Hungry), asks = Friend("bear", -640, Pose.Beg, 1.05f, -410);
        // The second text of a QuestionPage is the name of the right Spot on its picture, so the
        // two must be spelled alike. Times inside a Spot fit together by hand: the balloon leaves
        // at .4, just when the burst one comes. Biscuit i starts at .1 + i * .2, flies twice for
        // .35 and leaves at .85 + i * .2, shortly after it has reached the fox; the ninth is gone
        // at 2.45.
        return By(new C9_L07_V8(), () => AskOnPages(Place.Zoo, "jun",
            new QuestionPage("A hundred buffaloes are walking together. Which herd is theirs?", "herd", Close(Mood.Evening, 1.2f, 0,
                Five("rhino", Rhino, -600), Five("antelope", Antelope, 0), Five("herd", "🐃", 600))).Then(Close(Mood.Evening, 1.2f, 0, Kit.Herd("🐃", 17, 0, -440, 1900, 640, 430).Moves(-60, -440, .1f, 2))),
            new QuestionPage("Who has thick skin and a horn on his nose?", "rhino", View(Place.River, 1.3f, 0, 40,
                Spot("antelope", Antelope, -480, -110, 560),
                Spot("rhino", 380, -60, 700, 700, Friend(Rhino, 380, Pose.Stand, 1.6f, -400), Friend(Rhino, 380, Pose.Jump, 1.6f, -400), Pic("🎈", -170, 300, 260).Leaves(.4f), Pic("burst-balloon", -210, 300, 270).Comes(.4f)))).Or("🦓", "🐊"),
            new QuestionPage("Fox wants … biscuits. Thirty, please!", "a lot of", Plates(
                hungry,
                Spot("a few", AFew, -60, -190, 460),
                Spot("a lot of", 500, -175, 500, 500, Pic(ALot, 500, -175, 500),
                    new Instead { of = hungry }, Pic(ALot, 500, -175, 500),
                    AsOne(Enumerable.Range(0, 9).Select(i => Pic("🍪", 480, -190, 130).Moves(-60, 330 - i % 3 * 50, .1f + i * .2f, .35f).Moves(-470, 40, .45f + i * .2f, .35f).Leaves(.85f + i * .2f))),
                    Friend("fox", -620, Pose.Eat, 1.15f, -410, "🍪").Round(.75f)))).Or(Other("one", "🍪", 200, -120, 240)),
            new QuestionPage("She has thin legs, and she jumps over the grass.", "antelope", Savanna(
                Friend("pip", 660, Pose.SitOnTheGround, .75f),
                Spot("herd", -660, -130, 480, 460, Kit.Herd("🐃", 3, -660, -400, 440, 420, 120)), Spot("rhino", Rhino, -220, -190, 360),
                Spot("antelope", 220, -180, 420, 430, Pic(Antelope, 220, -180, 420), Oval(660, -345, 420, 50, "#8A6A3070"),
                    Pic("scenery/dune grass", 430, -300, 330).Turns(24, .1f, .2f), Pic(Leaping, 220, -110, 660).Mirrored().Moves(640, 140, .1f, .5f)))),
            new QuestionPage("The dentist says: Only … biscuits!", "a few", Plates(
                asks, Friend("👩🏻‍⚕️", -290, Pose.Refuse, .95f, -410),
                Spot("a lot of", ALot, 600, -205, 430),
                Spot("a few", 130, -205, 430, 430, Pic(AFew, 130, -205, 430),
                    new Instead { of = asks }, Friend("bear", -640, Pose.Hold, 1.05f, -410, AFew).Feels(Feeling.Cries)))).Or(Other("one", "🍪", 330, -120, 240)),
            new QuestionPage("Where do thirsty animals meet?", "waterhole", Close(Mood.Night, 1.3f, 0, Pic("🌕", -330, 380, 200),
                Spot("hill", -560, -170, 560, 420, Hill(Mood.Rain).Sized(.75f).At(-560, -170)),
                Spot("waterhole", 330, -100, 900, 560, Pic(WaterHole, 330, -100, 900),
                    Pic(WaterHole, 330, -100, 900), Friend("🐘", 760, Pose.Water, 1.3f), AsOne([Bathes(Ring, 330, -130, 330, Pic("zebra laughs", 330, 30, 560)), Friend("🦁", -110, Pose.Dance, .9f), .. Shower(620, 200)])))).Or("🌳").Or(Spot("mud", 330, -100, 900, 560, Pic(Mud, 330, -100, 900)))));
    }

    /// <summary>
    /// Each row has a sentence cut by slashes, a picture that grows with the words and a last
    /// picture. ByWord's looks needn't be as many as the pieces: the first sentence has four pieces
    /// and three looks, the one about jumping four and four.
    /// </summary>
    public Node V9()
    {
        // A larger size with a lower up looks nearer: the herd goes from 170 at 0 to 600 at -420,
        // and its animals from 102 to 360.
        static Node Comes(int many, float size, float up) => Kit.Herd(Antelope, many, -130, up, 1050, size, size * .6f);
        // The parrots sit 225 apart from -90 on, at the height of the owls. One more of them
        // cheers in each later look, and cheering also makes it look surprised.
        static Node Birds(Pose owls, params (Pose Does, Sprite? Holds)[] parrots) => AsOne([Bough(), .. new[] { -590, -330 }.Select(x => Friend("🦉", x, owls, .9f, -72)), .. parrots.Select((p, i) => Friend("🦜", -90 + i * 225, p.Does, .8f, -72, p.Holds).Feels(p.Does == Pose.Cheer ? Feeling.Surprised : Feeling.Friendly))]);
        // The third buffalo is larger and lower, and it comes last so that it stands in front of
        // the other two.
        static Node Buffaloes(Pose does) => AsOne(new[] { (-560, -130, .75f), (-190, -130, .75f), (-400, -390, 1.15f) }.Select(at => Friend("🐃", at.Item1, does, at.Item3, at.Item2).FacingRight()));
        // Hides the class's own Drinking, the one with the zebras, inside this method. The pool is
        // a parameter so that the water can sink by night.
        static Node Drinking(string pool) => Drinks(130, 680, 420, pool, -200);
        // What is jumped over lies between shadow and antelope, all at -130. The caller raises up
        // with the height of the obstacle: 60 for the snail, 270 for the rhino.
        static Node Over(Node what, float up) => AsOne(Oval(-130, -390, 600, 50, "#7A582C60"), what, Pic(Leaping, -130, up, 560).Bobs(0, 40, .1f));
        static Node Rises(float up) => Bathes(Ring, -130, -190, 800, Pic("crocodile stands", -130, up, 1100).Mirrored());
        // Lion and fox keep their places in every look, so just what is added changes. The last
        // picture shows them without splashes.
        static Node Dirty(params IEnumerable<IPiece?> and) => AsOne([Friend("🐾🦁", -500, Pose.Sit, 1, -390), Splash(-500, -190, 160), Friend("fox", -170, Pose.Shrug, 1, -420), Splash(-170, -210, 180), .. and]);
        var part = new C9_L07_V9();
        // The result is kept and not returned at once, because the word model can be coloured only
        // after this call has had the part.
        var quiz = Sentences.WordByWord(part, Place.Hills, Grows.Tree, 0, 0,
            // They come nearer and nearer.
            ("There / are / a lot of / antelopes.",
                Close(Mood.Day, 1.5f, 0, ByWord(
                    AsOne(Comes(12, 170, 0), Friend("fox", -130, Pose.Eat, 1.2f, -430, "🥪")),
                    AsOne(Comes(12, 400, -190), Friend("fox", -130, Pose.Think, 1.2f, -430)),
                    Comes(14, 600, -420))),
                Close(Mood.Day, 1.5f, 0, Kit.Herd(Antelope, 12, -100, -130, 1700, 330), AsOne(new[] { (-480, 230, 480), (-60, 290, 480), (400, 200, 480), (-330, -130, 560) }.Select((at, i) => Pic(Leaping, at.Item1, at.Item2, at.Item3).Bobs(0, 60, i * .1f))), Friend("fox", 230, Pose.Head, 1, -430).Feels(Feeling.Scared))),
            ("Only / a few / birds / are / asleep.",
                ByWord(
                    View(Place.Forest, Mood.Evening, 1.5f, Birds(Pose.Stand, (Pose.Stand, null), (Pose.Stand, null), (Pose.Stand, null))),
                    View(Place.Forest, Mood.Night, 1.5f, Birds(Pose.Sleep, (Pose.Stand, null), (Pose.Stand, null), (Pose.Stand, null))),
                    View(Place.Forest, Mood.Night, 1.5f, Birds(Pose.Sleep, (Pose.Cheer, null), (Pose.Stand, null), (Pose.Stand, null))),
                    View(Place.Forest, Mood.Night, 1.5f, Birds(Pose.Sleep, (Pose.Cheer, null), (Pose.Cheer, null), (Pose.Stand, null)))),
                View(Place.Forest, Mood.Night, 1.5f, Birds(Pose.Sleep, (Pose.Cheer, null), (Pose.Cheer, null), (Pose.Cheer, null)), Pic("💤", -430, 330, 230), Pic("🎶", 230, 350, 230))),
            // All day, and all night.
            ("The / herd / is / waiting.",
                ByWord(
                    Close(Mood.Day, 1.6f, 0, Drinking(WaterHole), Buffaloes(Pose.Stand)),
                    Close(Mood.Evening, 1.6f, 0, Drinking(WaterHole), Buffaloes(Pose.Sit)),
                    Close(Mood.Night, 1.6f, 0, Drinking(LowWater), Buffaloes(Pose.Sleep))),
                Close(Mood.Day, 1.6f, 0, Drinking(LowWater), Buffaloes(Pose.Sit), Pic("🐌", 130, -330, 230))),
            ("Most / rhinos / love / mud.",
                View(Place.Jungle, Mood.Day, 1.5f, Pic(Mud, -60, -240, 1250), ByWord(
                    Friend(Rhino, -480, Pose.Stand, 1.4f, -360).FacingRight(),
                    AsOne(Friend(Rhino, -480, Pose.Stand, 1.4f, -360).FacingRight(), Friend(Rhino, 190, Pose.Stand, 1.4f, -330)),
                    AsOne(Pic("rhino jumps", -400, 160, 720).Mirrored(), Pic("rhino jumps", 160, 200, 720), Pic("❤️", -110, 330, 190)))),
                View(Place.Jungle, Mood.Day, 1.5f, Pic(Mud, -60, -240, 1400), Pic("splash of mud", -60, 60, 1000), Muddy(-370), Muddy(230),
                    // One of them has just had a bath.
                    Friend(Rhino, 790, Pose.Stand, .8f, -400).Feels(Feeling.Worried))),
            // Each time over somebody taller.
            ("This antelope / can / jump / high.",
                Close(Mood.Day, 1.5f, 200, ByWord(
                    AsOne(Pic(Antelope, -60, -90, 700), Pic("🐌", -520, -320, 260)),
                    Over(Pic("🐌", -130, -290, 300), 60),
                    Over(Friend("pip", -130, Pose.Head, .75f, -420), 200),
                    Over(Friend(Rhino, -130, Pose.Stand, 1.05f, -410), 270))),
                Close(Mood.Evening, 1.2f, 200, Friend("🦒", -130, Pose.Stand, .95f, -430), Pic(Leaping, -130, 300, 460), Friend("pip", -480, Pose.Clap, .8f, -430), Friend(Rhino, 300, Pose.Cheer, .9f, -430))),
            ("Who / is / at / the / waterhole?",
                Close(Mood.Night, 1.6f, 0, Pic(WaterHole, -130, -200, 1400), ByWord(
                    Pic("🫧", -130, -60, 300),
                    Rises(-130),
                    Rises(-10),
                    Rises(90))),
                Close(Mood.Night, 1.6f, 0, Pic(WaterHole, -130, -200, 1400), Bathes(Ring, -130, -190, 480, Pic("crocodile laughs", -130, 110, 1150)), Pic("rubber-duck", 300, -140, 240))),
            ("The / elephant / has / a long / trunk.",
                View(Place.Zoo, Mood.Day, 1.5f, ByWord(
                    Pic("elephant faces us", -60, 30, 1100),
                    AsOne(Pic("elephant stands", 170, -60, 820), Friend("mei", -520, Pose.Hold, 1.1f, -430, "🍭")),
                    AsOne(Pic("elephant smiles", 150, -60, 820), Friend("mei", -520, Pose.Hold, 1.1f, -430, "🍭")),
                    AsOne(Pic("elephant points", 130, -60, 820), Friend("mei", -520, Pose.Hold, 1.1f, -430, "🍭").Feels(Feeling.Surprised)))),
                View(Place.Zoo, Mood.Day, 1.5f, Friend("🐘", 200, Pose.Water, 2.1f, -410), Pic("🍭", -150, 330, 260), Friend("mei", -520, Pose.Head, 1.1f, -430).Feels(Feeling.Surprised))),
            ("Everybody / gets / a / shower.",
                Close(Mood.Day, 1.5f, 0, ByWord(
                    Dirty(),
                    Dirty(Friend("🐘", 330, Pose.Stand, 1.5f, -390)),
                    Dirty(Friend("🐘", 330, Pose.Water, 1.6f, -390), Pic("💦", 80, 250, 230)))),
                Close(Mood.Day, 1.5f, 0, [Rainbow(-200, -100, 800), Friend("🐘", 370, Pose.Water, 2, -390), Friend("🐾🦁", -500, Pose.Cheer, 1, -390), Friend("fox", -130, Pose.Cheer, 1, -420), .. Shower(100, 330)])));
        // Wooden changes the node in place, so its result isn't needed.
        Wooden(part.m_btn!);
        return quiz;
    }
}
