/*
 * Builds the pages of one flea-market lesson for learners of English, from its words and jokes to
 * its questions and the story of Fox buying back his own skates. Paint registers drawn pictures
 * under string constants when the assembly loads, and the V methods ask for them later by the same
 * strings, so a name is the link between a drawing and its use. The V methods set out their
 * content as tuples or cards and turn it into a scene. Where text, speech, places and animated
 * views run side by side, they are matched by position, so entry i has to mean the same thing in
 * all of them. The small static helpers return scene nodes and keep no state.
 */
namespace Kestova.Camps;

/// <summary>On the flea market Fox sells his old skates to Zarir, who cleans them and sells them back to him. Fox is very happy with them.</summary>
public sealed partial class C9_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The flea market", "⛸️");

    /// <summary>
    /// Nine places that run in step with the nine names in Hosts: the second pair is the school
    /// yard with zarir, the same two that V2 puts on its stage. An entry added, dropped or moved
    /// here needs the same change there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Street,
        Place.SchoolYard,
        Place.Market,
        Place.LivingRoom,
        Place.Shop,
        Place.Market,
        Place.Park,
        Place.Street,
        Place.Street,
    ];

    /// <summary>
    /// Six goods in a single string without separators. Each emoji takes more than one char, and
    /// the clock also carries a variation selector, so the string can be cut only by text elements,
    /// not by chars or a fixed width.
    /// </summary>
    public override string ShopGoods => "🪀📻🕰️📚🫖🎩";

    public override string[] Hosts => ["fox", "zarir", "mei", "mum", "zarir", "fox", "fox", "owl", "jun"];

    const string Necklace = "necklace of pearls";

    /// <summary>
    /// Each entry ties a word the learner sees to the name of its picture. The two spellings are
    /// separate: "piggy bank" with a space is the word, "piggy-bank" with a hyphen is the picture.
    /// The same words are typed again as card names in V4 and, except for "cheaper", as answers in
    /// V5, so a reworded entry has to be changed there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("second-hand", SecondHand),
        new("necklace", Necklace),
        new("piggy bank", Piggy),
        new("cheaper", Cheaper),
        new("better", Better),
        new("bargain", Bargain),
    ];

    /// <summary>
    /// Both sentences come back in V3, as the opening lines about the necklaces and the hat.
    /// </summary>
    public override Phrase[] Phrases => ["This one is cheaper than that one.", "Have you got a better one?"];

    /// <summary>
    /// The tale says only that the skates on the other table are wonderful. That they are his own
    /// comes out step by step in V7, so naming them here would spoil that page.
    /// </summary>
    public override Phrase[] Tale =>
    [
        ("Fox sells his old skates.", "🧸"),
        ("An hour later he sees wonderful skates on another table, and buys them.", "🧸"),
        ("They fit perfectly!", "🧸"),
    ];

    /// <summary>
    /// Names under which Paint registers pictures and by which Pic, Friend and the word list find
    /// them again. The values have to differ from one another, because two equal ones would put two
    /// drawings under one name. A misspelt literal would still compile, which is the reason to go
    /// through the constants.
    /// </summary>
    const string
        SecondHand = "teddy with a patch",
        Patched = "teddy with only a patch",
        Cheaper = "the cheaper hat",
        Better = "the better kite",
        Bargain = "a full box for a dollar",
        Piggy = "piggy-bank",
        Leaky = "umbrella with four holes",
        OneHole = "umbrella with one hole",
        OpenPot = "teapot without its lid",
        Lid = "lid of a teapot",
        FoxDances = "photo of Fox dancing",
        BlueSkate = "blue skate",
        BlueSkates = "two blue skates",
        Square = "square patch",
        Bike = "bike without its front wheel",
        ThreeLegs = "chair on three legs",
        Sock = "one sock",
        Jigsaw = "jigsaw without its last piece",
        Asleep = "teddy with closed eyes",
        EmptyPig = "piggy-bank without its coin",
        Piece = "last piece of a jigsaw",
        BittenPage = "page with a bite",
        ThreeStrings = "guitar with three strings",
        TornKite = "kite with a torn hole",
        BittenHat = "hat with a bite",
        NoodleNecklace = "necklace of noodles",
        FiveNoodles = "necklace of five noodles";

    /// <summary>
    /// The runtime calls a module initializer once, before other code of the assembly runs, so the
    /// names are registered before a page asks for them; for that it has to stay static,
    /// parameterless and void. Two coordinate systems meet here. Canvas drawings count from the top
    /// left corner of a 512 square with y going down. Nodes such as Box, Oval and Pic count from
    /// the centre with y going up, but path strings given to Cut and Stroke have y going down even
    /// there.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // They were Fox's for three winters.
        Sprite.Paint(BlueSkate, 512, () => Group("", 0, 0, 512, 512, Blue(0, 0, 500), Pic("⭐", 10, -10, 130)));
        // Two copies of the single skate at 400 instead of 500, so the star's offset shrinks with
        // them: (10, -10) times 0.8 is (8, -8), which puts the stars at (78, 52) and (-52, -58).
        // Each star follows its own skate, so the second skate overlaps the first one together
        // with its star.
        Sprite.Paint(BlueSkates, 512, () => Group("", 0, 0, 512, 512, Blue(70, 60, 400), Pic("⭐", 78, 52, 100), Blue(-60, -50, 400), Pic("⭐", -52, -58, 100)));
        Sprite.Paint(Bike, 512, canvas =>
        {
            // Cuts a circle around (120, 390) out of the picture, which takes the front wheel
            // away.
            Drawn.Torn(canvas, "🚲", Drawn.Circle(120, 390, 97));
            // Puts back the bare fork that went with the wheel. It starts 44 across and 108 up
            // from the middle of the hole, about 117 away and so beyond the radius of 97, and ends
            // 4 short of the middle. It has to come after the torn picture to lie on top of it.
            Drawn.Line(canvas, "M 164 282 L 122 386", "#8796B5", 20);
        });
        // The rectangle takes out the lower right corner from y 343 down to the edge of the
        // canvas, so no foot is left standing under the missing leg.
        Sprite.Paint(ThreeLegs, 512, canvas => Drawn.Torn(canvas, "🪑", "M 340 343 H 460 V 512 H 340 Z"));
        // One looks through what is missing.
        Sprite.Paint(TornKite, 512, canvas => Drawn.Torn(canvas, "🪁", "M 132 168 L 190 164 L 206 108 L 236 170 L 292 196 L 250 222 L 262 300 L 214 256 L 156 284 L 170 220 Z"));
        // Each triple is a circle: x, y and radius. The two centres are about 92 apart and the
        // radii add up to 136, so the circles run into each other and make one ragged bite. The
        // first reaches from x -26 to 86, past the left edge, which keeps a thin rim from staying
        // behind.
        Sprite.Paint(BittenHat, 512, canvas => Drawn.Bitten(canvas, "👒", (30, 300, 56), (64, 385, 80)));
        // Four stitches on each side, 104 apart. They are centred on 215, half of the patch's 430,
        // so every stitch of 100 lies half on the patch and half outside it, as if sewn to what is
        // below. The whole picture is therefore 530 wide, not 430.
        Sprite.Paint(Square, () =>
        [
            Box(0, 0, 430, 430, 50, "#FF7A5C", "#E8503A"),
            .. SideBySide(4, 104).SelectMany(at => new[] { Box(at, 215, 20, 100, 10, Color.White), Box(at, -215, 20, 100, 10, Color.White), Box(215, at, 100, 20, 10, Color.White), Box(-215, at, 100, 20, 10, Color.White) }),
        ]);
        // Twenty steps of 18 degrees around an oval, starting at the top and going right. The oval
        // is taller than wide, so the pearls are about 60 apart at the top and bottom and 74 at
        // the sides, against a size of 70: they overlap a little in one place and just about touch
        // in the other. Other sizes or counts need this balance again.
        Sprite.Paint(Necklace, () =>
            Enumerable.Range(0, 20).Select(i => i * MathF.Tau / 20).Select(turn => Pearl(190 * MathF.Sin(turn), 20 + 235 * MathF.Cos(turn), 70)));
        // Square is itself a registered picture, so changing the patch changes this teddy, the one
        // below and the coat in V5.
        Sprite.Paint(Patched, () => [Pic("🧸", 0, 0, 580), Pic(Square, 0, -90, 170)]);
        // The same teddy with a price on it. The word list and V5 show this one, while V4 shows
        // Patched, where the teddy is a friend and not goods.
        Sprite.Paint(SecondHand, () => [Pic("🧸", -50, 40, 500), Pic(Square, -50, -40, 140), Pic("price $1", 110, -210, 340)]);
        // A hand shows which one the word means.
        Sprite.Paint(Cheaper, () =>
        [
            Table(0, -290, 580, 190, "#7D55E0"),
            Pic("top-hat #E0455A", -145, 30, 320), Pic("top-hat #3D7BFF", 145, 30, 320),
            PriceTag("$2", -145, -180, 150), PriceTag("$5", 145, -180, 150),
            Pic("👇", -145, 230, 130),
        ]);
        // The word needs two things to compare. The thumb stands beside the whole kite, far from
        // the torn one lying at the lower right, and only that position tells which of them is
        // meant.
        Sprite.Paint(Better, () =>
        [
            Pic("🪁", -90, 90, 400).Mirrored(),
            Pic(TornKite, 120, -100, 380).Turned(100),
            Pic("👍", -220, 220, 140),
        ]);
        // The order makes the pile: guitar, ball and books come first, then the box covers their
        // lower halves so that they seem to be inside it, and the price goes on top of everything.
        Sprite.Paint(Bargain, () =>
        [
            Pic("🎸", -130, 140, 260),
            Pic("⚽", 20, 150, 200),
            Pic("📚", 150, 130, 220),
            Pic("open-box", 0, -70, 500),
            Pic("price $1", 60, -190, 330),
        ]);
        // The four holes lie in mirrored pairs around the middle line x = 256: 108 and 404 are
        // both 148 away from it. V1 shows this umbrella next to OneHole, so the number of holes is
        // what the joke counts on.
        Sprite.Paint(Leaky, 512, canvas => Drawn.Bitten(canvas, "☂️", (108, 190, 42), (190, 112, 42), (318, 112, 42), (404, 190, 42)));
        Sprite.Paint(OneHole, 512, canvas => Drawn.Bitten(canvas, "☂️", (160, 160, 34)));
        // Takes away the strip from y 20 to 154, and Lid keeps almost the same strip, from 20 to
        // 152. The two belong together: if one rectangle moves, the other has to follow, or the
        // lid and the pot no longer make up one teapot.
        Sprite.Paint(OpenPot, 512, canvas => Drawn.Torn(canvas, "🫖", "M 90 20 H 410 V 154 H 90 Z"));
        Sprite.Paint(Lid, 512, canvas =>
        {
            canvas.Translate(256, 256);
            canvas.Scale(1.8f);
            // Canvas transforms act on a drawn point in reverse order, so this one comes first: it
            // moves (248, 118), the middle of the lid, to zero. Then the point is scaled by 1.8
            // and moved to the centre of the canvas. The lid's lower edge at y 152 is 34 below
            // that middle, becomes 61 and ends at about 317. Swapping the calls would throw the
            // lid off the centre.
            canvas.Translate(-248, -118);
            Drawn.Part(canvas, "🫖", "M 90 20 H 410 V 152 H 90 Z");
        });
        // Closes the teddy's eyes by painting over them; the teddy has to be put down first.
        Sprite.Paint(Asleep, 512, canvas =>
        {
            Drawn.Put(canvas, "🧸", 0, 0, 512);
            // The eyes are 40 to either side of the middle at x 256.
            foreach (var x in new[] { 216, 296 })
            {
                // A disc in the colour of the fur hides the open eye. Both colours are the same,
                // so the disc shows no shading of its own. It has to come before the lid line,
                // which it would cover.
                Drawn.Fill(canvas, Drawn.Circle(x, 135, 14), "#E59A55", "#E59A55");
                // For x = 216 the curve runs from (198, 132) to (234, 132) with its control point
                // at y 152. A curve of this kind goes halfway to its control point, so the lid
                // hangs down to y 142.
                Drawn.Line(canvas, $"M {x - 18} 132 Q {x} 152 {x + 18} 132", "#4A2C1B", 6);
            }
        });
        // Opens the pig's back from the top edge down to a slightly arched line. In V3 a mouse is
        // placed behind this picture and looks out of the gap. At a size of 760 and x 340 the
        // middle of the gap falls at about x 290, and the mouse waits at 300, so moving the gap
        // means moving the mouse.
        Sprite.Paint(EmptyPig, 512, canvas => Drawn.Torn(canvas, Piggy, "M 150 0 H 295 V 139 Q 229 118 162 141 H 150 Z"));
        // Two overlapping circles again, this time at the right side of the page. In V2 the goat
        // holds this page and so gives itself away.
        Sprite.Paint(BittenPage, 512, canvas => Drawn.Bitten(canvas, "📄", (400, 130, 70), (410, 220, 52)));
        // Twenty-five are enough to see that one is missing: the cat's nose.
        Sprite.Paint(Jigsaw, 512, canvas =>
        {
            // The whole puzzle goes down first, with its cutting lines, so that the gap laid over
            // it fits between its neighbours.
            Finished(canvas);
            // Covers the middle piece with a pale colour instead of cutting it out; its outline
            // has the same numbers as the cutting lines in Finished.
            Drawn.Fill(canvas, Nose, "#F4F7FC", "#D5DDEB");
        });
        Sprite.Paint(Piece, 512, canvas =>
        {
            canvas.Scale(3.4f);
            // At a scale of 3.4 the canvas shows a window of about 151 units, here x 190 to 341
            // and y 172 to 323. The piece with its knobs reaches from 206 to 335 and from 177 to
            // 306, so it just fits; a larger scale would cut off the knobs.
            canvas.Translate(-190, -172);
            // Draws the complete puzzle again but lets only the inside of the outline through. The
            // loose piece therefore shows exactly what is missing from Jigsaw, even after the cat
            // has been changed.
            Drawn.Within(canvas, Nose, () => Finished(canvas));
        });
        // The other three have come off.
        Sprite.Paint(ThreeStrings, () =>
        [
            Oval(0, -160, 330, 270, "#FFB45C", "#E07F2E"), Oval(0, -20, 250, 220, "#FFB45C", "#F0984A"),
            Box(0, 130, 74, 270, 10, "#8A5A3C", "#6E4429"), Box(0, 255, 104, 90, 22, "#5D3A24"),
            Oval(0, -50, 100, 100, "#4A2C1B"), Box(0, -190, 150, 26, 10, "#5D3A24"),
            .. new[] { -22f, 0, 22 }.Select(x => Cord("#FFF6DC", 7, new(x, -190), new(x, 250))),
            .. new[] { "M -48 -270 C -120 -330 -170 -250 -130 -210 S -60 -190 -110 -150", "M 48 -270 C 120 -330 170 -250 130 -210 S 60 -190 110 -150", "M 60 -240 C 190 -250 220 -160 180 -120" }.Select(end => Stroke(end, 7, "#FFF6DC")),
            .. new[] { -1, 1 }.SelectMany(side => new[] { 232f, 278 }.Select(y => Oval(side * 62, y, 30, 24, "#FFE36B", "#E5A52F"))),
        ]);
        // The path has y going down and the boxes and ovals have y going up, so the cuff at y 210
        // lies on the stretch around -210 of the path, and the toe at -190 on the stretch around
        // 190. Changing the shape means turning the sign for the coloured parts.
        Sprite.Paint(Sock, () =>
        [
            Cut("M -40 -270 H 160 V 40 Q 160 110 100 160 L -20 250 Q -130 310 -200 236 Q -250 160 -170 100 L -76 30 Q -40 0 -40 -60 Z", 20, "#5EE39A", "#2FB873"),
            Box(60, 210, 230, 56, 24, "#FFE36B", "#F2B93A"), Box(60, 120, 206, 34, 10, "#FFE36B", "#F2B93A"),
            Oval(-140, -190, 150, 130, "#4F8DF5", "#2F62D0"), Oval(104, -64, 110, 130, "#4F8DF5", "#2F62D0"),
        ]);
        // Points 0 and 60 of the cord are the same, which closes the ring. The noodles sit every
        // 24 degrees from -168 to 168, and 15 times 24 is 360, so there is no gap at the top;
        // angle 0 is the lowest point. Each is turned by its own angle to lie along the cord.
        // Adding 168 and dividing by 24 gives back the index for the colour: 72 is index 10, which
        // takes the first colour, and only this noodle is 36 wide instead of 78. The angles are
        // whole numbers, so comparing floats is exact here.
        Sprite.Paint(NoodleNecklace, () =>
        [
            Cord("#8A5A3C", 12, Enumerable.Range(0, 61).Select(i => new Vector2(230 * MathF.Sin(i * MathF.Tau / 60), 20 - 230 * MathF.Cos(i * MathF.Tau / 60)))),
            .. Enumerable.Range(0, 15).Select(i => i * 24 - 168f).Select(angle =>
                Flat("noodle",
                    230 * MathF.Sin(angle * MathF.PI / 180),
                    -230 * MathF.Cos(angle * MathF.PI / 180) + 20,
                    angle == 72 ? 36 : 78, 58, ((angle + 168) / 24 % 5) switch { 0 => "#FFDF8A", 1 => "#F2BE55", 2 => "#FFE9A8", 3 => "#E8A945", _ => "#F8CF6E" }, 24).Turned(angle)),
        ]);
        // The turns are -104, -52, 0, 52 and 104 degrees from the lowest point, so the noodles
        // hang in the lower part and the cord stays bare at the top. On a radius of 220, 52
        // degrees are about 200 units of cord, which leaves some 44 between noodles of 156.
        Sprite.Paint(FiveNoodles, () =>
        [
            Cord("#8A5A3C", 14, Enumerable.Range(0, 61).Select(i => new Vector2(220 * MathF.Sin(i * MathF.Tau / 60), 220 * MathF.Cos(i * MathF.Tau / 60)))),
            .. new Color[] { "#F0453A", "#FFB81F", "#35AE58", "#3D7BFF", "#B04FE0" }.Select((color, i) => (color, Turn: (i - 2) * 52f))
                .Select(n => Flat("noodle", 220 * MathF.Sin(n.Turn * MathF.PI / 180), -220 * MathF.Cos(n.Turn * MathF.PI / 180), 156, 96, n.color, 40).Turned(n.Turn)),
        ]);
    }

    /// <summary>
    /// Outline of the middle piece, clockwise from its corner at (206, 206): a side is 36 straight,
    /// a knob across 28, and 36 straight, 100 in all. The sweep flag decides which way a knob goes:
    /// with 1, the top and right ones stand out, and with 0, the bottom and left ones go in. That
    /// is how the lines of Finished run around this cell, so the two have to be changed together.
    /// </summary>
    const string Nose = "M 206 206 h 36 a 18 18 0 1 1 28 0 h 36 v 36 a 18 18 0 1 1 0 28 v 36 h -36 a 18 18 0 1 0 -28 0 h -36 v -36 a 18 18 0 1 0 0 -28 Z";

    /// <summary>
    /// The complete puzzle, used both for the board with the gap and for the loose piece, so that
    /// the two always match.
    /// </summary>
    static void Finished(SkiaSharp.SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 6 6 H 506 V 506 H 6 Z", "#8FD8FF", "#7ED98A");
        // The position is the picture's top left corner, so the cat spreads over x 65 to 585 and y
        // -111 to 409, past the board at the top and right. This offset decides which part of the
        // cat falls into the middle cell; moving it changes what the missing piece shows.
        Drawn.Put(canvas, "🐱", 65, -111, 520);
        // Four cuts each way split the board from 6 to 506 into five rows and five columns of 100.
        foreach (var at in new[] { 106, 206, 306, 406 })
        {
            // One repeat goes down 36 + 28 + 36 = 100, so five of them reach from y 6 to 506. The
            // arc of radius 18 over a gap of 28 takes the long way round and sticks out about 29
            // to the right.
            Drawn.Line(canvas, $"M {at} 6" + string.Concat(Enumerable.Repeat(" v 36 a 18 18 0 1 1 0 28 v 36", 5)), "#3B4A6B", 3);
            // The same crosswise, with knobs that point up.
            Drawn.Line(canvas, $"M 6 {at}" + string.Concat(Enumerable.Repeat(" h 36 a 18 18 0 1 1 28 0 h 36", 5)), "#3B4A6B", 3);
        }
    }

    /// <summary>
    /// The edge grows with the pearl, 4.2 for a size of 70 and about 2.6 for 44, so the pearls of
    /// the necklace and those around the giraffe's neck look alike.
    /// </summary>
    static Node Pearl(float x, float y, float size) => Oval(x, y, size, size, "#FFFFFF", "#DCD3EA").Edged(size * .06f, "#A79BC4");

    // Round somebody's neck.
    static Node Pearls(float x, float y, float size) => AsOne(Enumerable.Range(-3, 7).Select(i => Pearl(x + size * i * .75f, y + size * (i * i * .16f - .75f), size)));

    /// <summary>
    /// The tint lives here alone, so the single skate and the pair keep the same blue.
    /// </summary>
    static Node Blue(float x, float y, float size) => Named("skate", Pic("⛸️", x, y, size).Lit("#7FB4FF"));

    // A thing on a table; a light behind it shows that it is spoken about.
    static Node Thing(string name, Sprite picture, float x, float y, float size, params IEnumerable<Node> joke) => Later(Group(name, x, y, size, size,
        new PopUp(),
        Later(Group("right", 0, 0, size, size, [Pic("soft light", 0, 0, size * 1.7f), Pic("✨", size * .52f, size * .42f, size * .3f), .. joke])),
        Pic(picture, 0, 0, size)));

    /// <summary>
    /// Puts the picture's centre 0.47 of its size above -246, so that things of different sizes all
    /// stand on the same table top. For 560 that is 263 - 246 = 17, with a table 672 wide. V1
    /// writes out 17, 560 and 672 where it sets its own table under the necklace and the skates, so
    /// a change here has to be carried over.
    /// </summary>
    static Node OnTable(Sprite thing, float x, float size, Color cloth) => AsOne(Table(x, -430, size * 1.2f, 190, cloth), Pic(thing, x, size * .47f - 246, size).Floating());

    /// <summary>A necklace hangs on it.</summary>
    static Node Stand(float x, float top) => AsOne(Box(x, top / 2 - 120, 20, top + 240, 8, "#B98552", "#8A5A3C"), Box(x, top, 150, 24, 12, "#B98552", "#8A5A3C"));

    /// <summary>
    /// A frame as large as the world around one story of V1 or V3, so that the parts inside are
    /// placed by stage coordinates.
    /// </summary>
    static Node Before(params IEnumerable<Node> who) => Group("section", 0, 0, World.Width, World.Height, who);

    /// <summary>
    /// A tour of eleven things with eleven stories. Story i belongs to thing i by its place in the
    /// list, not by its x: the chair at x 30 comes after the radio at 190 and has the seventh
    /// story. The same skates open and close the row, first sold by Fox for two dollars and at last
    /// bought back for three, the prices V7 counts on. A new thing needs its story at the same
    /// position.
    /// </summary>
    public Node V1()
    {
        // The three lines are shown one by one but spoken as one clip, joined with spaces. Both
        // are made from these constants, so the text and the voice can't drift apart.
        const string welcome = "Welcome to the flea market!", none = "No fleas, I promise.", used = "Everything is second-hand!";
        (Sprite Thing, float X, float Y, float Size)[] things =
        [
            (BlueSkates, -800, 0, 200),
            ("🎩", -630, -5, 180),
            (NoodleNecklace, -460, -5, 180),
            (Piggy, -290, -5, 180),
            ("🕰️", -130, -5, 190),
            ("📻", 190, -5, 190),
            (ThreeLegs, 30, -240, 260),
            ("☂️", 370, 0, 190),
            (Bike, 480, -240, 300),
            ("🫖", 550, -5, 180),
            (BlueSkates, 770, 0, 200),
        ];
        // They sell from morning to night.
        (string Who, string Line, Node Seen)[] told =
        [
            ("fox happy", "My old skates? Two dollars, and they're yours, Zarir!", View(Place.Park, 1.5f, 0, 50,
                OnTable(BlueSkates, 0, 560, "#FFC93C"), PriceTag("$2", 0, -300, 130),
                Friend("fox", -620, Pose.Point, 1.4f, -430), Friend("zarir", 640, Pose.Clap, 1.4f, -430))),
            ("mei surprised", "There's still a rabbit in this hat.", View(Place.Theatre, 1.4f, 0, 60,
                Friend("rabbit", -240, Pose.Cheer, .75f, -50).Meant().Comes(1), OnTable("🎩", -240, 520, "#57C568"), Friend("mei", 500, Pose.Cheer, 1.4f, -430))),
            ("grandma proud", "What a necklace! It was mine once.", View(Place.Garden, 1.5f, -200, 50,
                Friend("grandma", -440, Pose.Clap, 1.4f, -430), Table(330, -430, 672, 190, "#7D55E0"), Stand(330, 263), Pic(Necklace, 330, 17, 560).Floating())),
            ("jun happy", "This piggy bank rattles!", View(Place.Street, 1.4f, 100, 60,
                Friend("jun", -430, Pose.Listen, 1.4f, -430), Pic(Piggy, 330, -110, 680).Wobbles(4, .3f).Wobbles(4, 1.1f),
                Coin(10, 20, 260, 140).Comes(1.2f), Coin(50, 640, 300, 140).Comes(1.6f))),
            ("bear", "This clock is right. Twice a day!", View(Place.SchoolYard, 1.5f, 200, 50,
                Friend("bear", -560, Pose.Point, 1.4f, -430), Pic("🕰️", 130, -90, 700), Friend("snail", 720, size: 1.3f, y: -430))),
            ("mouse happy", "The radio only knows Grandpa's songs.", View(Place.Party, 1.4f, 0, 60,
                Friend("grandpa", -460, Pose.Dance, 1.4f, -430), Pic("📻", 360, -200, 540), Friend("mouse", 330, Pose.Dance, .85f, -70).Meant())),
            ("panda surprised", "Three legs are cheaper than four. Now I know why.", View(Place.Park, 1.5f, 0, 60,
                Pic(ThreeLegs, -200, -235, 620).Turned(80), Friend("panda", 440, Pose.SitOnTheGround, 1.5f, -420), Pic("💥", 200, -240, 190).Comes(.2f).Leaves(1))),
            ("pip happy", "This umbrella is better. It only has one hole.", View(Place.River, Mood.Rain, 1.4f, 0, 60,
                Friend("pip", -240, Pose.Shelter, 1.3f, -430, holds: OneHole),
                Pic("💧", -463, 325, 110).Moves(-463, 180, .8f, .8f),
                Friend("mouse", 480, Pose.Shelter, 1.3f, -430, holds: Leaky).Feels(Feeling.Sad))),
            ("dad proud", "What a bargain! Where's the front wheel?", View(Place.Street, Mood.Evening, 1.5f, 0, 60,
                Friend("dad", -560, Pose.Clap, 1.3f, -430).Does(Pose.Think, 1.8f), Pic(Bike, 130, -90, 740), Pic("🛞", 700, -240, 260).Moves(1150, -240, 1.4f, 2).Turns(-700, 1.4f, 2))),
            ("mum", "I'd like the teapot, but a bird lives in it.", View(Place.Garden, Mood.Evening, 1.4f, 200, 60,
                Friend("mum", 460, Pose.Hold, 1.35f, -430, holds: Lid).Feels(Feeling.Surprised),
                Pic("🐦", -260, 60, 270).Moves(-260, 270, .5f, .5f), Pic("🪺", -260, 120, 290), OnTable(OpenPot, -260, 540, "#3D7BFF"))),
            ("fox happy", "Zarir, your skates are wonderful! Three dollars? They fit perfectly!", View(Place.Market, Mood.Night, 1.5f, 0, 50,
                // He puts them on at once.
                Table(0, -430, 672, 190, "#FFC93C"), AsOne(Pic(BlueSkates, 0, 17, 560), Pic("✨", -200, 230, 190), Pic("✨", 230, 130, 150)).Leaves(3.6f), PriceTag("$3", 0, -300, 130),
                Friend("zarir", -620, Pose.Hold, 1.4f, -430, holds: "🧽").Feels(Feeling.Shy), Friend("fox", 640, Pose.Cheer, 1.4f, -430).Leaves(3.6f), Fox(600, size: 1.35f, y: -430).Comes(3.6f))),
        ];
        var part = new C9_L16_V1 { introList = [welcome, none, used], introClip = Spoken($"{welcome} {none} {used}", "fox") };
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // One before the first index, 0, because here the intro comes ahead of the stories. V3
        // goes through the same tour without an intro and doesn't set this.
        part.sectionNo = -1;
        // Things and views read the same x and y, so the view goes along when a thing is moved.
        var scene = Tours.Of(part, new Backdrop(Place.Park),
            [Group("things", 0, 0, 0, 0, things.Select((t, i) => Thing($"thing {i + 1}", t.Thing, t.X, t.Y, t.Size)))],
            things.Select(t => ViewOf(t.X, t.Y, 1.9f)),
            told.Select(t => Before(t.Seen)));
        // The intro is added to the finished tour under its own name. It is no entry in the lists
        // of things, views or stories, so it doesn't shift their numbers.
        scene.Add(Named("Intro", Unpacked()));
        return scene;
    }

    // One thing after the other comes out of the box, and at last the other seller.
    static Node Unpacked() => View(Place.Park, 1.5f, 0, 50,
        Friend("fox", -640, Pose.Wave, 1.45f, -430),
        Friend("zarir", 380, Pose.Cheer, 1.15f, -260, wears: "🎩").Meant().Comes(2.6f),
        Pic("☂️", 150, 60, 380).Turned(25).Comes(1.8f),
        Pic("open-box", 390, -215, 560),
        Pic(BlueSkates, 300, 100, 370).Moves(-190, -260, .3f, .6f),
        Pic("🕰️", 800, -290, 300).Comes(1.2f),
        Pic("🐞", 330, -60, 170).Comes(3).Moves(40, -330, 3.2f, .5f));

    /// <summary>
    /// Zarir's stall with ten things on two shelves. One tuple holds the picture, the line and the
    /// scene for a thing, and its index also picks the shelf place, the clip and the number handed
    /// over on a click. Some scenes show another picture than the stall does: the whole puzzle sign
    /// on the shelf, but Jigsaw with its gap on the stage.
    /// </summary>
    public Node V2()
    {
        // What Zarir praises fills the stage, where it belongs.
        (Sprite Thing, string Line, Node Seen)[] things =
        [
            ("🧩", "A thousand pieces! Well, nine hundred and ninety-nine.", View(Place.LivingRoom, 1.4f, 0, 60,
                Pic(Jigsaw, -230, 0, 820), Friend("🐕", 640, Pose.Hold, 1.4f, -430, holds: Piece))),
            (ThreeStrings, "It has three strings. That's cheaper than six.", View(Place.Theatre, 1.4f, 0, 60,
                Pic(ThreeStrings, -130, 10, 900), Friend("mouse", 530, Pose.Shrug, 1.5f, -430))),
            ("📷", "Smile! It's full of old smiles.", View(Place.Party, 1.4f, 0, 60,
                [.. new[] { "grandpa", "bear", "mouse" }.Select((who, i) => Framed(View(Place.Beach, 1.2f, 0, 40, Friend(who, 0, Pose.Laugh, who == "mouse" ? 2.2f : 1.5f, -480)), i * 580 - 580, i == 1 ? 250 : 70, 480, 440).Turned(i * 6 - 6).Comes(.2f + i * .4f)),
                Pic("📷", 0, -210, 440)])),
            ("📕", "The last page is gone. That's more exciting!", View(Place.Farm, 1.4f, 0, 60,
                Pic("📕", -330, -110, 640), Friend("🐐", 430, Pose.Hold, 1.6f, -430, holds: BittenPage))),
            ("🪔", "Rub it, please. It's just dusty.", View(Place.Desert, Mood.Evening, 1.4f, 0, 60,
                Pic("🧞", 310, 180, 560).Comes(.9f), Table(300, -430, 552, 190, "#7D55E0"), Pic("🪔", 300, -95, 420).Turned(30).Floating(), Friend("pip", -330, Pose.Hold, 1.4f, -430, "🧽"))),
            ("🥾", "These second-hand boots know the way to school.", View(Place.SchoolYard, 1.3f, 0, 40,
                Friend("jun", -820, Pose.Run, 1.25f, -420).FacingRight().Moves(-640, -420, .2f, 1.6f),
                Pic("🥾", -330, -250, 330).Moves(-110, -250, .2f, 1.6f), Pic("🥾", 0, -250, 330).Moves(220, -250, .5f, 1.4f))),
            ("☎️", "You can't carry it, so you can't lose it.", View(Place.Hills, 1.5f, 0, 60,
                Friend("bear", -330, Pose.Push, 1.4f, -430).AtIt().Feels(Feeling.Effort), Pic("☎️", 340, -80, 760))),
            ("🏺", "It's from Egypt. Or from my grandma.", View(Place.Desert, 1.4f, 0, 60,
                Pic("🐪", -520, -60, 760), Pic("🏺", 60, -170, 500), Friend("grandma", 600, Pose.Wave, 1.4f, -430).Comes(1.2f))),
            ("🪁", "It's better than the one in that tree.", View(Place.Park, 1.4f, 0, 60,
                Pic("🌳", -520, 20, 900), Pic(TornKite, -500, 160, 380).Turned(100), Pic("🪁", 280, 130, 520).Wobbles(8, .2f).Wobbles(8, 1.2f), Friend("rabbit", 660, Pose.Cheer, 1.2f, -430))),
            ("🧸", "Shh! He isn't for sale. He just fell asleep here.", View(Place.Bedroom, Mood.Night, 1.4f, 0, 60,
                Pic(Asleep, 240, -90, 700), Pic("💤", 600, 290, 230).Bobs(0, 40, .3f, .8f), Friend("zarir", -420, Pose.Hush, 1.4f, -430))),
        ];
        const string closer = "Come closer, everybody!", works = "I have everything, and some of it works.";
        // Text and speech are both taken from the tuples in order, so line i and clip i stay
        // together.
        var part = new C9_L16_V2
        {
            introList = [closer, works],
            introClip = Spoken($"{closer} {works}", "zarir"),
            contentList = [.. things.Select(t => t.Line)],
            clipList = Spoken(things.Select(t => t.Line), "zarir"),
        };
        // Two rows of five. The steps of 272 and 330 leave a little air around things of 262, and
        // the rows at 207 and -123 put their lower edges at 76 and -254, on the boards drawn at 60
        // and -270. Moving the rows means moving the boards.
        Vector2[] at = [.. InRows(10, 5, 272, 330, 215, 42)];
        // An array and not a lazy query: the same node objects go to ComesAlive and into the
        // scene. A query would build new ones on each pass, and a click would then wake a scene
        // that isn't on the stage.
        Node[] jokes = [.. things.Select(t => Later(t.Seen))];
        // The scenes come after the stall in the list and lie over it, so they must let touches
        // through to the buttons below.
        foreach (var joke in jokes) joke.Touchable = false;
        // Later entries are drawn over earlier ones: the back wall, posts, awning and boards come
        // before the things, and the scenes last. The ten awning stripes of 144 make 1440, so they
        // hang over the wall of 1380 by 30 on each side.
        return On(Place.SchoolYard, Scene(part,
        [
            Named("Owner", AsOne(Friend("zarir", -750, Pose.Point, 1.1f))),
            Flat("back", 215, 80, 1380, 740, "#E9DFFB", 0),
            .. SideBySide(2, 1380).Select(x => Flat("post", 215 + x, 60, 34, 830, "#A9704A", 14)),
            .. SideBySide(10, 144).Select((x, i) => Flat("awning", 215 + x, 425, 144, 130, i % 2 == 0 ? "#7D55E0" : Color.White, 30)),
            .. new[] { 60f, -270 }.Select(y => Flat("board", 215, y, 1420, 44, "#C98E5C", 16)),
            Named("Main", AsOne(things.Select((t, i) =>
            {
                var thing = Thing($"thing {i + 1}", t.Thing, at[i].X, at[i].Y, 262);
                // Looks up the group named "right" that Thing puts into every thing, and has it
                // start this thing's scene, which doesn't stay. The name has to be the same in
                // both places.
                thing["right"].Add(new ComesAlive { Does = jokes[i], Stays = false });
                // A clear shape gives the click an area of its own. At 250 by 290 it is smaller
                // than the cell of 272 by 330, so neighbouring buttons never overlap. The number
                // passed on starts at 0, while the name of the thing starts at 1.
                return thing.With(Named("button", Group("", 0, 0, 250, 290, new Shape { Color = Color.Clear }).Calls(part.OnClickItem, i)));
            }))),
            .. jokes,
        ]));
    }

    /// <summary>
    /// Six stories with two lines each: Mei says something, and the second line turns it into a
    /// joke. Late values in Comes, such as 4.4 for the mouse with its noodles or 3.6 for what is in
    /// the box, hold the surprise back so that the first line doesn't give it away.
    /// </summary>
    public Node V3()
    {
        (string First, string Second, Node Seen)[] told =
        [
            ("Two necklaces! This one is cheaper than that one.", "It's made of noodles.",
                View(Place.Market, 1.4f, 0, 60,
                    Friend("mei", -640, Pose.Point, 1.4f, -430),
                    Table(260, -430, 1080, 240, "#7D55E0"),
                    Stand(0, 245), Pic(NoodleNecklace, 0, 40, 460), PriceTag("$1", 0, -250, 140),
                    Stand(530, 205), Pic(Necklace, 530, 20, 420), PriceTag("$9", 530, -250, 140),
                    Friend("mouse", 0, Pose.Eat, .72f, -170, "🍜").Floating().Comes(4.4f))),
            ("Have you got a better one?", "Somebody took a bite out of this hat.",
                View(Place.Farm, 1.5f, 0, 60,
                    Friend("mei", -620, Pose.Think, 1.4f, -430),
                    Table(-110, -430, 620, 210, "#7D55E0"), Pic(BittenHat, -100, 30, 600).Mirrored(),
                    Friend("🐐", 640, Pose.Eat, 1.4f, -420), Oval(360, -345, 110, 50, "#FFD9A0", "#E0A060").Turned(20))),
            ("This violin is older than Grandpa.", "It sounds like him, too.",
                View(Place.Street, Mood.Evening, 1.3f, 0, 60,
                    Friend("mei", -620, Pose.Ears, 1.2f, -420),
                    Friend("grandpa", 0, Pose.PlayTheViolin, 1.5f, -430),
                    Friend("black cat", 600, Pose.Cheer, 1.3f, -410), Pic("🎵", 330, 250, 170).Turned(30).Comes(3), Pic("🎶", 760, 330, 190).Turned(-20).Comes(3.5f))),
            ("The piggy bank is so heavy!", "Oh! Somebody lives in it.",
                View(Place.Market, 1.6f, 0, 60,
                    Friend("mei", -330, Pose.Push, 1.4f, -430).AtIt().Feels(Feeling.Effort).Feels(Feeling.Surprised, 2.2f),
                    Friend("mouse", 300, Pose.Wave, .85f, 0).Floating().Comes(2.4f),
                    Pic(EmptyPig, 340, -90, 760))),
            ("A second-hand sock for ten cents!", "The other foot costs more.",
                View(Place.SchoolYard, 1.4f, 0, 60,
                    Friend("mei", -600, Pose.Clap, 1.3f, -430),
                    Cord("#8A5A3C", 8, new(-100, 540), new(-100, 200)), Pic(Sock, -130, -20, 480).Floating(), PriceTag("10¢", -130, -300, 130),
                    Friend("fox", 480, Pose.Hold, 1.4f, -430, holds: Sock).Feels(Feeling.Proud), PriceTag("$99", 480, -300, 150).Comes(2.8f))),
            ("A box, and nobody knows what's in it.", "That's a bargain, or a frog.",
                View(Place.Market, Mood.Night, 1.5f, 0, 60,
                    Friend("mei", -430, Pose.Listen, 1.4f, -430).Feels(Feeling.Surprised, 3.2f),
                    Friend("🐾🐸", 260, Pose.Cheer, .8f, -160).Comes(3.6f).Moves(260, 80, 3.6f, .4f),
                    Pic("🎁", 260, -160, 560))),
        ];
        // In the order of the stories above. The hat and the piggy bank look whole here; only
        // their stories show the bite and the open back, so the tour doesn't tell the joke early.
        Sprite[] things = [NoodleNecklace, "👒", "🎻", Piggy, Sock, "🎁"];
        var part = new C9_L16_V3();
        Tell(part, [.. told.SelectMany(t => new[] { t.First, t.Second })]);
        // Three columns at -560, 0 and 560 in two rows at 270 and -150. Both the things and the
        // views of the tour use these points.
        Vector2[] at = [.. InRows(6, 3, 560, 420, 0, 60)];
        return Tours.Of(part, new Backdrop(Place.Market),
            [Group("things", 0, 0, 0, 0, things.Select((thing, i) => Shown(Thing($"thing {i + 1}", thing, at[i].X, at[i].Y, 300))))],
            at.Select(p => ViewOf(p.X, p.Y, 1)),
            told.Select(t => Before(t.Seen)));
    }

    /// <summary>
    /// Six cards followed by six small animated scenes, matched by order and not by name: the third
    /// scene, the mouse with two hats, belongs to "cheaper". Moving a card means moving its scene.
    /// A mark such as &lt;by=mouse&gt; at the start of a line names the speaker and isn't part of
    /// the sentence. The green oval that comes onto the necklace is the pea of the first line, and
    /// the two equal price tags are the two cheap hats.
    /// </summary>
    public Node V4() => NameThem([Place.LivingRoom, Place.Room, Place.Market, Place.Bedroom, Place.Hills, Place.Street],
    [
        new("necklace", Necklace, "<by=grandma>I counted the pearls twice. One is a pea.", ""),
        new("piggy bank", Piggy, "He eats coins, and he never says thank you.", ""),
        new("cheaper", Cheaper, "<by=mouse>This hat is cheaper, so I can buy two.", ""),
        new("second-hand", Patched, "<by=mei>Somebody loved him before me.", ""),
        new("better", Better, "My kite is better than the one with the hole.", ""),
        new("bargain", Bargain, "<by=bear>All this for a dollar? And I get the box, too?", ""),
    ],
        AsOne(Friend("grandma", -140, Pose.Count, .54f, -124), Pic(Necklace, 140, -10, 260), Oval(58, 0, 36, 36, "#8FE07B", "#3FA64B").Comes(.3f)),
        AsOne(Pic(Piggy, 0, -20, 230).Grows(1.25f, .8f, .3f), Coin(50, 0, 260, 80).Moves(0, 60, .1f, .6f).Leaves(.8f)),
        AsOne(Friend("mouse", 0, Pose.Cheer, .58f, -124, wears: "top-hat #E0455A"), Pic("top-hat #E0455A", 0, 146, 92).Comes(.3f), PriceTag("$2", -150, -92, 60), PriceTag("$2", 150, -92, 60).Comes(.3f)),
        AsOne(Friend("grandma", -170, Pose.Wave, .52f, -124), Friend("mei", 120, Pose.Hold, .52f, -124, Patched), Pic("💛", -20, 110, 70).Comes(.4f)),
        AsOne(Pic("🪁", 0, 10, 290).Bobs(0, 40, .2f, .7f), Pic("🍃", -260, 0, 80).Moves(190, 30, .1f, 1.4f)),
        // He likes the box best.
        AsOne(Pic("🎸", -230, -50, 170), Friend("bear", 0, Pose.Cheer, .42f, -70).Meant(), Pic("open-box", 0, -60, 230), Pic("📚", 230, -70, 140), Pic("⚽", 150, -100, 70)));

    /// <summary>
    /// Five question pages. Each names the spot that is right, and the same string has to be the
    /// name of a spot on that page. The line for a right answer stands beside the question, and
    /// those for wrong ones are put onto the cards at the end.
    /// </summary>
    public Node V5()
    {
        // Left, middle and right, 600 apart, which leaves 100 between things of 500.
        const float a = -560, b = 40, c = 640;
        // Inside V5 this hides the class's own Thing and makes a spot for an answer instead. The
        // extra pieces after the picture are handed over only for spots that are right, as with
        // the pig that swells and the coins that fall into it, so a wrong spot has no show of its
        // own.
        static Node Thing(string name, Sprite look, float x, params IEnumerable<IPiece?> found) => Spot(name, x, -90, 500, 500, Pic(look, x, -90, 500), found);
        // All twenty of them, and they don't fit in.
        static Node Books(float x, string price, params IEnumerable<IPiece?> with) => AsOne(
        [
            .. new[] { 6, 5, 4, 3, 2 }.SelectMany((many, row) => SideBySide(many, 92).Select((to, i) =>
                Pic(((i + row) % 4) switch { 0 => "📕", 1 => "📘", 2 => "📗", _ => "📙" }, x + to, row * 92 - 10, 122).Turned((i + row) % 3 * 9 - 9))),
            .. with, Pic("open-box", x, -175, 470), PriceTag(price, x, -235, 150),
        ]);
        // A single book with a price, as tall as the spots with the full boxes beside it. Only the
        // box for a dollar has both many books, 6 + 5 + 4 + 3 + 2 = 20 of them, and the low price;
        // each of the others fails on one of the two.
        static Node Book(string name, float x, Sprite look, string price) => Spot(name, x, 0, 580, 900, AsOne(Pic(look, x, -120, 360), PriceTag(price, x, -270, 150)));
        var part = new C9_L16_V5();
        // The cards are read from part further down, and nothing else in this method makes them,
        // so the scene has to be built before that loop.
        var scene = By(part, () => AskOnPages(Place.Market, "zarir",
            new QuestionPage("What gets fat when you save?", "piggy bank", View(Place.Room, 1.4f, 0, 60,
                Thing("clock", "🕰️", a),
                Thing("piggy bank", Piggy, b, Pic(Piggy, b, -90, 500).Grows(1.3f, .6f, 1.2f),
                    AsOne(SideBySide(4, 90).Select((x, i) => Coin(50, b + x, 600, 130).Moves(b, 60, i * .3f, .4f).Leaves(.4f + i * .3f)))),
                Thing("second-hand", SecondHand, c)), "Oink! One more coin, and he's a balloon.").Or("📻"),
            new QuestionPage("<by=mei>My cousin wore this coat, and now it's mine.", "second-hand", View(Place.Street, 1.4f, 100, 40,
                Spot("second-hand", a, -60, 440, 560, AsOne(Pic("🧥", a, -60, 520), Pic(Square, a + 90, -150, 130)), Friend("mei", a, Pose.Shoulders, 1.2f).PutsOn("🧥"), Pic(Square, a + 75, -200, 80)),
                Spot("new", b + 40, -60, 440, 560, AsOne(Pic("🧥", b + 40, -60, 520), PriceTag("$90", b + 130, -170, 110))),
                // Nobody has finished it yet.
                Spot("unfinished", c, -60, 440, 560, AsOne(Pic("🧥", c, -60, 520), Pic("🧵", c + 110, -190, 190), Pic("✂️", c - 110, -190, 190)))), "<by=mei>It's second-hand, and it still smells of her cake."),
            new QuestionPage("Twenty books for one dollar!", "bargain", View(Place.Market, 1.5f, -200, 40,
                Book("one book", -770, "📘", "$1"), Book("dear book", -420, "📗", "$20"), Spot("dear books", 30, 0, 580, 900, Books(30, "$20")),
                Spot("bargain", 620, 0, 580, 900, Books(620, "$1"), Books(620, "$1", Pic("🐛", 620, 60, 170).Moves(620, 455, .1f, .6f)))), "What a bargain! The bookworm is free."),
            new QuestionPage("Pearls sit on it like birds on a wire.", "necklace", View(Place.Bedroom, 1.6f, 0, 60,
                Thing("bargain", Bargain, a), Thing("piggy bank", Piggy, b),
                Thing("necklace", Necklace, c, Pic(Necklace, c, -90, 500).Wobbles(8, 1), Pic("🐦", 300, 600, 210).Moves(c - 130, 165, 0, .7f),
                    Pic("🐦", 900, 600, 210).Moves(c + 110, 180, .3f, .7f))).Bare(), "It's a necklace. Tweet, tweet!").Or("☂️"),
            new QuestionPage("This kite flies, and that one has a hole. This one is …", "better", View(Place.Hills, 1.2f, 0, 0,
                Spot("better", a + 100, 130, 560, 560, Pic("🪁", a + 100, 150, 500), Pic("🪁", a + 100, 150, 500).Wobbles(14, .1f).Wobbles(14, 1), Friend("mouse", a + 190, Pose.Fly, 1, -300).Meant()),
                Spot("worse", c - 160, -120, 520, 420, AsOne(Pic(TornKite, c - 160, -120, 500).Turned(100)))),
                "This one is better!").Or(Spot("on the grass", 0, -130, 520, 420, Pic("🪁", 0, -130, 500).Turned(80)))));
        // One reply per spot name, used on every page. A name can be right on one page and wrong
        // on another: "piggy bank" answers the first question and is a wrong choice in the fourth,
        // where its reply is needed. The keys have to be spelt like the spots. A key written twice
        // would not raise an error; the later line would win.
        var wrong = new Dictionary<string, string>
        {
            ["necklace"] = "That's just pretty. Try again!",
            ["on the grass"] = "That one doesn't fly. It's asleep!",
            ["piggy bank"] = "Oink! I'm full.",
            ["second-hand"] = "Somebody loved that one before.",
            ["bargain"] = "That costs nearly nothing. Think again!",
            ["worse"] = "No, that one has a hole.",
            ["clock"] = "No, that's only a clock.",
            ["new"] = "That one is new. Look at the price!",
            ["unfinished"] = "Nobody can wear that one yet.",
            ["one book"] = "That's only one book. Count again!",
            ["dear book"] = "Twenty dollars for one book? No, thank you!",
            ["dear books"] = "That's twenty dollars. Look at the price!",
        };
        // Goes through the cards and changes them in place. A card whose name has no entry is left
        // as it is. Text and clip are set together from one line, so the learner reads what Zarir
        // says.
        foreach (var card in part.cards)
            if (wrong.TryGetValue(card._identifier, out var line)) (card._wrongdescription, card._wrongaudio) = (line, Spoken(line, "zarir"));
        return scene;
    }

    // The dollars lie on a table, above the price.
    static Node Paid(int dollars) => AsOne([Table(50, -430, 440, 190, "#FFC93C"), .. SideBySide(dollars, 135).Select(x => Coin(100, 50 + x, -180, 130).Floating()), PriceTag($"${dollars}", 50, -310, 130)]);

    // They get warm there, and he goes out again.
    static Node Inside(Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(Place.LivingRoom, hour, zoom, x, y, with);

    // An old photo of them.
    static Node LastWinter(float x, float y, float width, Node there) => Framed(View(Place.Street, Mood.Evening | Mood.Snow, 1.3f, 0, 60, there), x, y, width, width * .6f).Turned(3);

    /// <summary>
    /// The story is told in pictures, and its order carries the riddle: blue, then the star, then
    /// the name, then the prices. The skate shows its name only in Dad's two views, when he speaks
    /// of it, so Jun's view before them must not have it. Paid draws as many coins as the number it
    /// gets and writes the same number on the tag; three and two have to agree with the prices in
    /// V1. Moods are joined with |, as in a snowy night.
    /// </summary>
    public Node V7() => By(new C9_L16_V7(), () => TalkInPictures(
        View(Place.Park, Mood.Night | Mood.Snow, 1.2f, Fox(-330).Walks(330, .2f), Friend("pip", 760, Pose.Laugh, .8f)),
        ("fox happy", "Look at my new skates!", View(Place.Park, Mood.Snow, 1.8f, Friend("fox", -60, Pose.SitOnTheGround, 1.75f, -430), Skate(-60, -240, 480).Wobbles(6, .3f).Wobbles(6, 1.1f))),
        ("fox proud", "They're much better than my old ones.", View(Place.Park, Mood.Snow, 1.8f, 200, Friend("fox", 0, Pose.Hold, 1.45f, -440, holds: BlueSkates))),
        ("pip happy", "They're beautiful!", View(Place.Park, Mood.Snow, 1.5f, -100, Friend("pip", 400, Pose.Clap, 1.4f, -410), Friend("fox", -330, Pose.Hold, 1.45f, -410, holds: BlueSkates))),
        ("pip", "And where are the old ones?", View(Place.Park, Mood.Snow, 1.2f, 100, Friend("pip", 330, Pose.Think, 1.2f), Fox(-430, Pose.Shrug, 1.15f))),
        ("mei", "The old ones were blue, too.", View(Place.Park, Mood.Snow, 1.6f, Friend("mei", 560, Pose.Point, 1.3f, -420), LastWinter(-260, 60, 1060, Fox(0, size: 1.5f, y: -430)))),
        ("mei", "And they had a yellow star.", View(Place.Park, Mood.Snow, 1.7f, 100, Friend("mei", 640, Pose.Clap, 1.3f, -420), LastWinter(-220, 70, 1120, Skate(0, -20, 1000)))),
        ("jun", "Here's a yellow star!", Inside(Mood.Evening, 2, 0, 100, Skate(-130, 0, 900), Friend("jun", 690, Pose.Point, 1, -400))),
        ("dad", "And there's a name inside.", Inside(Mood.Evening, 1.6f, 200, 60, Friend("dad", 430, Pose.Bow, 1.15f, -420), Skate(-330, -60, 560, hasName: true))),
        ("dad", "F … O … X.", Inside(Mood.Evening, 2, 0, 100, Skate(0, -80, 860, hasName: true))),
        ("fox surprised", "Fox?", Inside(Mood.Evening, 1.9f, 100, 60, Fox(0, Pose.Mouth, 1.7f, -620))),
        ("fox happy", "Somebody has my name!", Inside(Mood.Evening, 1.3f, -100, 20, Fox(-230, Pose.Cheer, 1.3f, -400), Friend("pip", 430, Pose.Laugh, 1), Friend("mei", 740, Pose.Laugh, .9f))),
        ("dad", "How much did you pay?", Inside(Mood.Night, 1.4f, 100, 40, Friend("dad", 330, Pose.Ask, 1.1f), Fox(-430, Pose.Count, 1.1f))),
        ("fox happy", "Three dollars.", View(Place.Market, Mood.Night, 1.5f, 0, 50, Friend("zarir", -460, Pose.Hold, 1.4f, -430, holds: BlueSkates), Paid(3), Friend("fox", 560, Pose.Cheer, 1.4f, -430))),
        ("mei", "And you sold them for two.", View(Place.Park, 1.5f, 0, 50, Friend("fox", -460, Pose.Hold, 1.4f, -430, BlueSkates), Paid(2), Friend("zarir", 560, Pose.Cheer, 1.4f, -430))),
        ("mei", "You bought your own skates!", Inside(Mood.Night, 1.3f, 0, 20, Friend("mei", -430, Pose.Laugh, 1.15f), Friend("jun", -60, Pose.Laugh, 1.1f), Friend("fox", 460, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Happy), Skate(460, -280, 400))),
        ("pip worried", "Poor Fox! Is he sad now?", Inside(Mood.Night, 1.6f, -100, 40, Friend("pip", -130, Pose.Hug, 1.4f, -410).Feels(Feeling.Worried), Friend("mei", 430, Pose.Think, 1.3f, -410).Feels(Feeling.Worried))),
        ("pip", "He can't hear us.", View(Place.Park, Mood.Night | Mood.Snow, 1, Fox(-700, size: 1.2f).Walks(100, .1f), Pic("🎶", 560, 160, 260).Bobs(0, 60, .3f, .6f))),
        ("pip happy", "He's dancing! That was a bargain.", View(Place.Park, Mood.Night | Mood.Snow, 1.5f, Fox(-230, size: 1.4f, y: -410), Pic("⛄", 400, -110, 640).Wobbles(9, .2f).Wobbles(9, 1), Pic("🎶", 100, 330, 230)))));

    /// <summary>
    /// Five things each look for an owner among three friends. The owner's name has to be one of
    /// the three in the same entry, because First throws when it finds no match. The thing and the
    /// friends share four places on the stage, so Lies has to be the place that the friends leave
    /// free. The pictures hold clues: for the drum, the bear's house is 630 from the next one,
    /// while the other two are only 360 apart.
    /// </summary>
    public Node V8()
    {
        // Three friends stand where a thing lies. Whoever gets it is seen with it from near.
        (string Name, Sprite Picture, Backdrop Where, float Lies, (string Who, float X)[] Friends, string Owner, string Line, string Fits, Node Has)[] asked =
        [
            ("piggy bank", Piggy, new(Place.Market, Mood.Evening), -660, [("mouse", -200), ("mei", 250), ("jun", 710)], "jun", "The piggy bank wants a child who saves.", "Crunch! He has eaten all of Jun's coins.",
                View(Place.LivingRoom, Mood.Evening, 1.4f, 0, 50,
                    Friend("jun", -480, Pose.Cheer, 1.4f, -430), Pic(Piggy, 300, -100, 680).Grows(1.15f, .8f, .3f), Coin(100, 300, 600, 190).Moves(300, 130, .1f, .5f).Leaves(.7f))),
            ("necklace", Necklace, new(Place.Street, Mood.Evening), 680, [("giraffe", -650), ("mouse", -200), ("bear", 230)], "giraffe", "The necklace is looking for a long neck.", "It fits! And there's room for nine more.",
                View(Place.Garden, Mood.Evening, 1.5f, 0, 50,
                    Pic("🦒", 0, 30, 960), Pearls(-75, -56, 44), Pic("✨", -560, 160, 300), Pic("✨", 520, 260, 240))),
            ("book", "📕", new(Place.Park, Mood.Evening), -200, [("jun", -655), ("mei", 250), ("pip", 710)], "mei", "This book has no ending. Which girl can write one?", "The end! Now the book has one.",
                View(Place.Bedroom, Mood.Night, 1.4f, 0, 50,
                    Friend("mei", -330, Pose.Write, 1.4f, -430), Panel("page", 480, 210, 400, 380, Color.White, Text("The end!", 84, 0, 90, 380, weight: 800)).Comes(.5f), Pic("📕", 480, -150, 560))),
            ("chair", ThreeLegs, new(Place.Market, Mood.Night), 680, [("bear", -730), ("giraffe", -220), ("mouse", 230)], "mouse", "The chair with three legs needs somebody very light.", "It's holding! Don't sit down, Bear.",
                View(Place.Street, Mood.Night, 1.4f, 0, 50,
                    Pic(ThreeLegs, -260, -90, 720), Friend("mouse", -260, Pose.Sit, 1.1f, -215), Friend("bear", 500, Pose.Clap, 1.3f, -430))),
            ("drum", "🥁", new(Place.Hills, Mood.Night), -660, [("bear", -240), ("mei", 390), ("jun", 750)], "bear", "This drum wants a house with no neighbours.", "Boom, boom! Only the stars can hear it.",
                View(Place.Hills, Mood.Night, 1.4f, 0, 50,
                    Pic("🏠", 0, 30, 1000), Friend("bear", 0, Pose.Drum, 1.2f, -430), Pic("🎵", -560, 160, 240).Bobs(0, 60, .2f).Bobs(0, 60, 1), Pic("🎶", 560, 260, 240).Bobs(0, 60, .5f))),
        ];
        // Two closing lines for the two closing views at the end of the scene; the numbers have to
        // agree.
        const string over = "The market is nearly over.", looking = "Every old thing is looking for a new friend.";
        // The expected answer is the thing and its owner joined by a comma, such as "piggy
        // bank,jun", so neither name may contain one. Problems, fits and clips all follow the
        // order of the questions.
        var part = new C9_L16_V8
        {
            contentList = [over, looking],
            clipList = Spoken([over, looking]),
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Name},{a.Owner}"))],
            fits = [.. asked.Select(a => a.Fits)],
            fitClips = Spoken(asked.Select(a => a.Fits)),
        };
        // A place for a friend sits at (X, -110), and what is inside it counts from there. The
        // inner group moves by (-X, 110) and so cancels this: for X = 250, a friend drawn at 250
        // appears at 250 on the stage and not at 500. That lets Waits use stage coordinates. Its
        // first case gives the giraffe its own picture in every question. For the piggy bank Jun
        // and the mouse hold a coin and Mei a sweet, so only Jun is both a child and a saver. The
        // arrays keep one set of nodes for all the uses below.
        Node[][] friends = [.. asked.Select(a => a.Friends.Select(f => PlacesForThings.PlaceFor(f.Who, f.X, -110, 420, 620,
            [Later(Group("right", 0, 0, 0, 0)), Group("", -f.X, 110, 0, 0, Waits(f.Who, f.X, a.Name))])).ToArray())];
        // Stored as an array because the scene takes things by index, and it has to be the very
        // objects that were laid out.
        var things = part.Lays([.. asked.Select(a => (a.Name, a.Picture))], 460, asked.Select(a => new Vector2(a.Lies, -190)), friends.SelectMany(f => f)).ToArray();
        // For each question the landscape comes first, then the friends, then the thing in front.
        // The owner is looked up within the friends of the same question, since the mouse, for
        // one, appears in several. The last view lines up the five things from x -720 to 720 in
        // steps of 360, every second one 60 higher, and starts their wobbling one after the other.
        return On(Place.Market, Scene(part,
            WithEachQuestion(asked.Select((a, i) => AsOne([Landscape(a.Where, 1.4f, 0, 50), .. friends[i], things[i]]))),
            HappensNow(friends.Zip(asked, (three, a) => three.First(f => f.Name == a.Owner)), asked.Select(a => a.Has)),
            AsOne(new TurnsWithLines { lines = part.contentList, isGoneAfterwards = true },
                View(Place.Market, Mood.Evening, 1.5f, 0, 50, Friend("fox", -330, Pose.Sweep, 1.35f, -430), Friend("zarir", 480, Pose.Hold, 1.35f, -430, holds: "open-box")),
                View(Place.Market, Mood.Evening, 1.7f, 0, 60, asked.Select((a, i) => Pic(a.Picture, i * 360 - 720, i % 2 * 60 - 215, 400).Wobbles(6, .2f + i * .2f))))));

        // All of them have houses, and only one house stands alone.
        static Node Waits(string who, float x, string thing) => (thing, who) switch
        {
            (_, "giraffe") => Pic("🦒", x, -20, 800),
            ("drum", _) => AsOne(Pic("🏠", x, -100, 640), Framed(View(Place.Bedroom, 1.2f, 0, 40, Friend(who, 0, Pose.Wave, 2, -720)), x, -220, 250, 250)),
            // One of the children saves, and one of the girls writes.
            ("piggy bank", _) => Friend(who, x, Pose.Hold, 1.2f, -410, who == "mei" ? "🍬" : "🪙"),
            ("book", _) => Friend(who, x, Pose.Hold, 1.2f, -410, who == "pip" ? "⚽" : "📝"),
            _ => Friend(who, x, Pose.Stand, 1.2f, -410),
        };
    }
}
