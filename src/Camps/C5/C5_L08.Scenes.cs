/*
 * Teaches six sea animals in eight exercises, from Octopus's story to a quiz in which he gets his
 * arms back. Paint makes the pictures first, under names such as "smiling-shark", and the
 * exercises ask for them by those names. V2, V5, V6 and V8 draw on the list called words; the
 * pages, sentences and pictures set beside it are matched by position and must keep its order. V3
 * and V7 bring lists of their own. Helpers such as Rocks, Dances and Shakes put timed steps on a
 * node and hand it back, so they can be written right inside a page.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Octopus shakes hands with everybody in the sea.</summary>
public sealed class C5_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Under the sea", "🐙");

    public override Place[] Places =>
    [
        Place.UnderSea,
        Place.UnderSea,
        Place.UnderSea,
        Place.Island,
        Place.UnderSea,
        Place.UnderSea,
        Place.UnderSea,
        Place.UnderSea,
    ];

    public override string[] Hosts => ["mei", "jun", "pip", "fox"];

    /// <summary>
    /// Runs by itself when the module is loaded, so the pictures have their names before an
    /// exercise asks for one. The names are plain text: whoever renames a picture here must also
    /// rename it in the words, the pages and the stage directions of V4.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Ink spreads in the water: dark in its middle, and without an edge.
        Sprite.Paint("ink", 256, canvas =>
        {
            // The last two digits of a colour are its opacity, from F0 in the middle through D0
            // halfway to 00 at the rim. The gradient and the circle share the centre 128 and the
            // radius 126; a larger circle would only add clear pixels, and a smaller one would cut
            // the ink off with a hard edge.
            using var ink = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateRadialGradient(new(128, 128), 126,
                    [(Color)"#241C4AF0", (Color)"#33296BD0", (Color)"#4A49A000"], [0, .5f, 1], SKShaderTileMode.Clamp),
            };
            canvas.DrawCircle(128, 128, 126, ink);
        });
        Sprite.Paint("diving mask", 512, canvas =>
        {
            // One outline serves the glass and its frame, so they always fit. It is the same on
            // both sides of 256, with a notch for the nose in the middle.
            const string glass = "M 96 170 H 416 Q 456 170 456 214 V 290 Q 456 350 400 350 H 330 L 256 296 L 182 350 H 112 Q 56 350 56 290 V 214 Q 56 170 96 170 Z";
            // The strap runs across the whole picture and must come first, so that the glass hides
            // its middle.
            Drawn.Line(canvas, "M 0 250 H 512", "#35507F", 46);
            Drawn.Fill(canvas, glass, "#D9F5FF", "#7CC9F2");
            Drawn.Line(canvas, "M 120 290 L 190 214 M 180 300 L 220 256", "#FFFFFFB0", 20);
            // The frame is drawn last and covers the edge of the glass.
            Drawn.Line(canvas, glass, "#FF5D7E", 34);
        });
        // The dolphin is seen before it, and its foot is lost in the sea.
        Sprite.Paint("high waves", 512, canvas =>
        {
            // Each colour is halved and then lifted by about a half. Counted from 0 to 1, black
            // becomes .45, .5, .5 and white becomes .95, 1, 1, so the wave turns pale but keeps
            // its shades. Opacity stays as it is.
            using var pale = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([.5f, 0, 0, 0, .45f, 0, .5f, 0, 0, .5f, 0, 0, .5f, 0, .5f, 0, 0, 0, 1, 0]) };
            // The wave goes onto a layer of its own, and the pale filter is laid over the whole
            // layer when it is put back.
            canvas.SaveLayer(pale);
            ((Sprite)"🌊").Paint(canvas, new(0, 0, 512, 512));
            // DstIn keeps what is already on the layer, as strongly as this gradient is opaque:
            // fully down to 300, half at 370, and nothing from 440 on. White stands only for
            // opaque here and doesn't colour the wave.
            using var fades = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(0, 300), new(0, 440), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp) };
            // This has to happen before Restore. Afterwards it would fade everything on the canvas
            // and not the wave alone.
            canvas.DrawPaint(fades);
            canvas.Restore();
        });
        // The blue side is drawn first and the white top over it. They share the corners at -290
        // and 290, so move those in both shapes or a gap opens.
        Sprite.Paint("ice floe", () =>
        [
            Cut("M -290 -20 L -240 120 L -130 70 L -10 160 L 110 84 L 220 130 L 290 -20 Z", 6, "#9AD4F4", "#4E9FDC"),
            Cut("M -290 -20 L -190 -74 L -70 -50 L 60 -80 L 190 -50 L 290 -20 L 180 34 L 40 10 L -110 44 Z", 6, Color.White, "#D5EDFB"),
            Stroke("M 30 -60 L 0 -24 L 36 4 L 10 60", 12, "#5FB2E8"),
        ]);
        // Red friends can be seen in it.
        Sprite.Paint("purple coral", 512, canvas =>
        {
            // Blue is taken from the old red, while red and green are mixed from the old red and
            // green. Pure red, 1, 0, 0, becomes .45, .1, 1, which is purple. The old blue is not
            // used at all.
            using var purple = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([.45f, .35f, 0, 0, 0, .1f, .7f, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 1, 0]) };
            canvas.SaveLayer(purple);
            ((Sprite)"🪸").Paint(canvas, new(0, 0, 512, 512));
            canvas.Restore();
        });
        // The ship leans by 16, and the two heaps of sand follow it in the list, so its hull seems
        // to have sunk in.
        Sprite.Paint("old ship", () =>
        [
            Pic("sailing-ship", 0, 60, 560).Turned(16),
            Oval(130, -180, 400, 230, "#FBF1DC", "#EAD9B8"),
            Oval(0, -240, 620, 230, "#FBF1DC", "#EAD9B8"),
        ]);
        // Three animals in three moods and one shrimp make ten pictures, named mood first, as in
        // "sleeping-seal". The shrimp is painted only when it smiles, so a page can't ask for a
        // laughing one without a change here.
        foreach (var mood in new[] { "smiling", "laughing", "sleeping" })
        {
            // The numbers are measured on a square of 512, with y growing downwards. The colour is
            // the animal's skin, which later hides its own eyes; then come the eyes with their
            // radius, the open mouth, the line of the smile, and the cheeks.
            Living(mood, "shark", "🦈", "#A3A0A6", [(175, 168, 30)], "M 92 216 Q 160 226 226 198 Q 214 258 156 258 Q 108 250 92 216 Z", "M 96 226 Q 160 252 226 206", (246, 226));
            Living(mood, "dolphin", "🐬", "#35B4FC", [(196, 104, 24)], "M 106 152 Q 170 160 218 138 Q 214 192 166 190 Q 122 186 106 152 Z", "M 92 154 Q 166 178 218 136", (222, 148));
            Living(mood, "seal", "🦭", "#A9A6AB", [(92, 220, 23), (180, 220, 23)], "M 106 284 Q 137 296 168 284 Q 166 328 137 328 Q 108 328 106 284 Z", "M 108 280 Q 122 300 137 280 Q 152 300 166 280", (64, 264), (210, 264));
            if (mood == "smiling") Living(mood, "shrimp", "🦐", "#EE5540", [(132, 180, 28)], "M 62 222 Q 100 232 140 222 Q 132 250 100 250 Q 70 246 62 222 Z", "M 62 222 Q 96 246 136 222", (170, 218));
        }
    }

    /// <summary>An animal with a face: its eyes are closed when it laughs or sleeps.</summary>
    static void Living(string mood, string name, Sprite animal, Color skin, (float X, float Y, float Size)[] eyes, string laugh, string smile, params (float X, float Y)[] cheeks) => Sprite.Paint($"{mood}-{name}", 512, canvas =>
    {
        void Dot(float x, float y, float size, Color color)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = color };
            canvas.DrawCircle(x, y, size, paint);
        }
        // The way is written as SVG path data, and its ends and corners are round.
        void Line(string way, Color color, float width)
        {
            using var path = SKPath.ParseSvgPathData(way);
            using var paint = new SKPaint { IsAntialias = true, Color = color, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
            canvas.DrawPath(path, paint);
        }
        // The order counts from here on: the animal lies at the bottom, and cheeks, eyes, whiskers
        // and mouth are laid over it.
        animal.Paint(canvas, new(0, 0, 512, 512));
        foreach (var (x, y) in cheeks) Dot(x, y, 19, "#FF6F9A80");
        foreach (var (x, y, size) in eyes)
        {
            // An open eye begins as a white disc of full size. A closed one begins as a patch of
            // skin over the animal's own eye, a little smaller: for the shark 30 * .78 = 23.4.
            Dot(x, y, mood == "smiling" ? size : size * .78f, mood == "smiling" ? Color.White : skin);
            if (mood == "smiling")
            {
                // The pupil sits a little left of the middle and the glint further left and
                // higher. With size 30, the pupil has a radius of 18.6 and the glint one of 6.
                Dot(x - size * .15f, y + size * .05f, size * .62f, "#23305A");
                Dot(x - size * .35f, y - size * .22f, size * .2f, Color.White);
            }
            else Line(FormattableString.Invariant($"M {x - size * .75f} {y + 4} q {size * .75f} {(mood == "laughing" ? -size : size)} {size * 1.5f} 0"), "#2B2A3D", 8);
        }
        // Two whiskers on each side, for the seal alone. The else before this belongs to the eyes,
        // where a closed one is a single curve: its control point lies above for laughing and
        // below for sleeping, so with size 30 it bows 15 up or down. It is written with Invariant
        // because a decimal comma would split a number in two.
        if (name == "seal") Line("M 92 268 L 50 258 M 92 280 L 48 284 M 182 268 L 224 258 M 182 280 L 226 284", "#5B5566", 4);
        // Smiling and sleeping share the closed mouth and end here. What follows is only for
        // laughing.
        if (mood != "laughing")
        {
            Line(smile, "#4A3550", 7);
            return;
        }
        using var mouth = SKPath.ParseSvgPathData(laugh);
        // Save remembers the canvas without the clip, so that Restore can take the clip away
        // again.
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        // With the clip in place this fills the mouth and not the whole picture.
        canvas.DrawColor((Color)"#8E2740");
        // Tongue and teeth are measured from the box round the mouth. The shark's goes from 92 to
        // 226, and a tooth begins every 19, so there are eight; the last begins at 225 and is
        // nearly all cut off by the clip.
        var box = mouth.Bounds;
        // The middle of the tongue lies 8 below the mouth, so only its upper part is seen. For the
        // shark the width is 134 and the radius 33.5.
        Dot(box.MidX, box.Bottom + 8, box.Width * .25f, "#FF7F92");
        // The shark has the most teeth.
        if (name == "shark")
            for (var x = box.Left; x < box.Right; x += 19) Drawn.Fill(canvas, FormattableString.Invariant($"M {x} {box.Top} h 19 v 18 l -9.5 20 l -9.5 -20 Z"), Color.White, "#F2F4FA");
        // The clip must be gone before the lips are drawn, or the outer half of their line would
        // be cut away.
        canvas.Restore();
        Line(laugh, "#4A3550", 5);
    });

    /// <summary>
    /// The order is fixed by those who use it: V2 tells one page for each word, V5 and V6 give new
    /// sentences by position, and V6 adds its pictures the same way. A new animal needs its place
    /// in each of them.
    /// </summary>
    static readonly Word[] words =
    [
        new("shark", "laughing-shark", "The shark brushes all its teeth.", "Who needs a very big toothbrush?"),
        new("dolphin", "smiling-dolphin", "The dolphin swims through the ring.", "Who swims through the ring?"),
        new("jellyfish", "🪼", "It looks like an umbrella, but it's a jellyfish.", "Who looks like an umbrella?"),
        new("squid", "🦑", "The squid makes a black cloud.", "Who makes a black cloud?"),
        new("shrimp", "smiling-shrimp", "The shrimp rides on a turtle.", "Who is small, and rides on a turtle?"),
        new("seal", "smiling-seal", "The seal catches a fish.", "Who wants to eat the fish?"),
    ];

    /// <summary>
    /// Spoken and measured in V1 from this one text, so the arms keep time with the words. It has
    /// to count to eight, because the length is divided by 8.
    /// </summary>
    const string Counting = "One, two, three, four, five, six, seven, eight!";

    // Up and down, as everything does in the water.
    static Node Floats(Sprite picture, float x, float y, float size, float by = 36) => Big(picture, x, y, size)
        .Moves(x, y + by, .3f, 1.2f)
        .Moves(x, y, 1.5f, 1.2f)
        .Moves(x, y + by, 2.7f, 1.2f)
        .Moves(x, y, 3.9f, 1.2f);

    /// <summary>
    /// Eight steps, .45 apart and .4 long: up by 45 with a tilt one way, then down with a tilt the
    /// other way. Begun at .6, the last step starts at 3.75 and ends at 4.15. The number of steps
    /// is even, so the dancer comes back down to its own height, though it stays tilted.
    /// </summary>
    static Node Dances(Sprite who, float x, float y, float size, float from) => Enumerable.Range(0, 8)
        .Select(i => (Time: from + i * .45f, IsUp: i % 2 == 0))
        .Aggregate(Pic(who, x, y, size), (node, step) => node.Moves(x, y + (step.IsUp ? 45 : 0), step.Time, .4f).Turns(step.IsUp ? 9 : -9, step.Time, .4f));

    // Over and over, in a circle.
    static Node Leaps(Sprite who, float x, float y, float size) => Enumerable.Range(1, 8)
        .Aggregate(Pic(who, x, y, size), (node, i) => node.Moves(x + MathF.Sin(i * MathF.PI / 2) * 70, y + (1 - MathF.Cos(i * MathF.PI / 2)) * 45, i * .45f - .45f, .45f).Turns(i * 90, i * .45f - .45f, .45f));

    /// <summary>
    /// Tilts the node to and fro, and the last turn always leads back to 0. With from .3 and 6
    /// times, the angles are -7, 7, -7, 7, -7, 0, and the last turn ends at 2.65. With 0 times the
    /// node is given back as it came.
    /// </summary>
    static Node Rocks(Node who, float from, int times) => Enumerable.Range(0, times)
        .Aggregate(who, (node, i) => node.Turns(i == times - 1 ? 0 : i % 2 == 0 ? -7 : 7, from + i * .4f, .35f));

    /// <summary>Reaches out to the right with its seventh or eighth arm, and shakes.</summary>
    static Node Shakes(Node octopus, int arm, float at)
    {
        // The arm is found by its name inside the octopus, and it stretches before and while it
        // shakes.
        var hand = octopus[$"arm {arm}"].Grows(1.25f, at, .3f);
        // Arm 8 swings between 365 and 351, and any other number between 390 and 376, which is
        // meant for arm 7. Eight turns, .35 apart, are over 2.75 after the start.
        for (var i = 0; i < 8; i++) hand.Turns((arm == 8 ? 358 : 383) + (i % 2 == 0 ? 7 : -7), at + i * .35f, .3f);
        // The octopus is given back and not its arm, so one call can stand inside another, as in
        // V1, where he shakes with both arms.
        return octopus;
    }

    public Node V1()
    {
        // The voice has to be the one that speaks for the octopus at the end of the story. With
        // another voice the length would be another, and the arms would rise beside the numbers.
        var beat = Spoken(Counting, "jun").Length / 8;
        // One moment for each arm, the first at .15. If the counting took 4, a beat would be .5
        // and the last arm would rise at 3.65.
        float[] lifts = [.. Enumerable.Range(0, 8).Select(i => .15f + i * beat)];
        // A page's lines stand beside its picture, and the times of the movements are set to go
        // with them. In the dance, Octopus and Jellyfish both move at 3, 3.6 and 4.2, so change
        // those times together. The voices below are found by the speaker's picture name, and a
        // new speaker needs a line there too.
        return Story(
            ([("🐙", "Hello, Shark! I'm Octopus. Let's shake hands!"), ("smiling-shark", "How do you do, Octopus?")],
                Page(Place.UnderSea,
                    Shakes(Octopus.Swims(-620, -20, .85f, .6f), 8, 1.9f).Moves(-125, -20, 1.4f, .8f),
                    Big("smiling-shark", 1250, 60, 600).Moves(330, 20, 0, 1.6f))),
            ([("🐙", Counting), ("smiling-shark", "Oh! You have eight arms!")],
                Page(Place.UnderSea,
                    Octopus.Swims(-110, -20, 1.05f, lifts),
                    Rocks(Figure("laughing-shark", 420, 20, 600), .3f, 10))),
            ([("smiling-dolphin", "Me, too! I want to shake hands, too!"), ("smiling-shrimp", "And me! I'm next!")],
                Page(Place.UnderSea,
                    Shakes(Shakes(Octopus.Swims(-400, -20, .8f), 7, 1.3f), 8, 3.6f),
                    Big("smiling-dolphin", 1200, -100, 420).Moves(500, 330, 0, .8f).Turns(-16, 0, .8f).Moves(20, 190, .8f, .6f).Turns(0, .8f, .6f),
                    Big("smiling-shrimp", 1200, -170, 250).Moves(10, -150, 2.4f, 1.4f),
                    Rocks(Big("laughing-seal", 1300, 0, 360).Moves(600, -60, 1, 1.4f), 2.4f, 6))),
            ([("🦑", "I'm Squid. I have ten arms!"), ("🐙", "Ten? Oh dear! That takes a long time.")],
                Page(Place.UnderSea,
                    Octopus.Swims(-190, -20, .9f, .5f, .7f, .9f, 1.1f, 1.3f, 1.5f, 1.7f, 1.9f),
                    Big("🦑", 1200, 60, 560).Moves(360, 20, 0, 1.4f))),
            ([("🪼", "I'm sorry. I have no hands."), ("🐙", "Then let's dance!")],
                Page(Place.UnderSea,
                    Octopus.Swims(-380, -20, .9f, 2.8f, 3, 3.2f, 3.4f, 3.6f, 3.8f, 4, 4.2f)
                        .Moves(-380, 70, 3, .5f)
                        .Moves(-380, -20, 3.6f, .5f)
                        .Moves(-380, 70, 4.2f, .5f),
                    Big("🪼", 330, 40, 480).Moves(330, 150, 3, .5f).Moves(330, 0, 3.6f, .5f).Moves(330, 150, 4.2f, .5f),
                    Big("🎵", 0, 330, 150).Comes(3),
                    Big("🎶", 700, 280, 150).Comes(3.5f))),
            ([("🐙", "Good night, everybody! I have eight tired arms."), ("🦀", "And what about me?")],
                Page(new Backdrop(Place.UnderSea, Mood.Night),
                    Shakes(Octopus.Swims(-250, -60, .95f).Tired(), 8, 4.3f).Turns(-14, 1, 2),
                    Big("🦀", 1150, -250, 230).Moves(195, -235, 2.6f, 1.6f).Turns(12, 4.3f, .3f).Turns(-12, 4.7f, .3f).Turns(0, 5.1f, .3f))))
            .Speaks("🐙", with: "jun")
            .Speaks("smiling-shark", with: "bear")
            .Speaks("smiling-dolphin", with: "mei")
            .Speaks("smiling-shrimp", with: "mouse")
            .Speaks("🦑", with: "zarir")
            .Speaks("🪼", with: "owl")
            .Speaks("🦀", with: "pip");
    }

    public Node V2()
    {
        // The pages follow the order of the words. The ring is drawn in two halves with the
        // dolphin between them, so that it swims through and not past. The fish reaches the seal
        // at .3 + 1.5 = 1.8, and at 1.9 the smiling seal gives way to a laughing one of the same
        // size in the same place, which looks like one seal.
        var scene = TellAndAsk(words, Telling.Photos).ToldOn(
            Page(Place.UnderSea,
                Rocks(Pic("laughing-shark", 130, -70, 520), .3f, 6),
                Enumerable.Range(0, 6).Aggregate(
                    Pic("🪥", -20, -92, 230).Mirrored().Turned(-40),
                    (brush, i) => brush.Moves(i % 2 == 0 ? 35 : -15, -92, .3f + i * .4f, .35f)),
                Big("🫧", -120, 20, 130).Comes(1.2f)),
            Page(Place.UnderSea,
                Stroke("M 0 -230 C 130 -230 130 230 0 230", 38, "#FFD34E", "#F09A2E").At(60, -75),
                Pic("laughing-dolphin", -420, -150, 400).Mirrored().Moves(130, -70, .3f, 1.8f),
                // It is nearer than the dolphin.
                Stroke("M 0 -230 C -130 -230 -130 230 0 230", 38, "#FFE27A", "#F5B13C").At(60, -75)),
            Page(Place.UnderSea,
                Floats("🪼", -50, -75, 430, 20),
                Big("☂️", 280, -120, 200)),
            Page(Place.UnderSea,
            [
                .. new[] { (130f, -90f, 300f), (205, -20, 250), (210, -160, 250), (285, -90, 210), (120, 10, 190), (130, -190, 190) }
                    .Select((c, i) => Big("ink", c.Item1, c.Item2, c.Item3).Comes(.5f + i * .2f)),
                Big("🦑", 90, -95, 370).Moves(-80, -95, .4f, 1),
            ]),
            Page(Place.UnderSea,
                Group("rides", -330, -90, 0, 0, Pic("🐢", 0, -80, 400).Mirrored(), Rocks(Pic("smiling-shrimp", -30, 62, 200).Mirrored(), .2f, 5)).Moves(60, -90, .1f, 2)),
            Page(Place.UnderSea,
                Pic("smiling-seal", 160, -100, 440).Turns(-10, .9f, .4f).Turns(0, 1.6f, .3f).Leaves(1.9f),
                Pic("laughing-seal", 160, -100, 440).Appears(1.9f),
                Pic("🐠", -420, 160, 150).Moves(-15, -145, .3f, 1.5f)));
        // He looks through his camera, so the mask is on his forehead.
        scene["jun"].OnFace(Pic("diving mask", 0, 0, 0), -.3f, .62f);
        return scene;
    }

    // Then they all make music together.
    public Node V3() => Shadows(
        [
            new("drum", "🥁", "The shark's fin looks like a sail.", ""),
            new("trumpet", "🎺", "The dolphin comes up to say hello.", ""),
            new("bell", "🔔", "Don't touch the jellyfish. It can sting!", ""),
            new("guitar", "🎸", "The squid swims backwards. Look out!", ""),
            new("violin", "🎻", "The shrimp hides in the sand.", ""),
        ],
        riddles:
        [
            "Its fin is like a sail. Give it the drum!",
            "It says hello to Pip. Give it the trumpet!",
            "Ouch! It can sting. Give it the bell!",
            "It swims backwards. Give it the guitar!",
            "It hides in the sand. Give it the violin!",
        ])
        .InAScene("Let's make music! Who plays what?", (0, -262, .62f), [(-560, 60, 230), (420, 70, 230), (-250, 100, 200), (110, 130, 230), (-130, -115, 190)],
        [
            Pic("smiling-shark", -640, 150, 430),
            Pic("🪼", -250, 240, 360),
            Pic("🦑", 110, 210, 400),
            Pic("smiling-dolphin", 500, 170, 420),
            Pic("smiling-shrimp", -70, -65, 250),
            Plank(0, -352, 1080, 26),
        ])
        .ToldOn(
            AtSea("shark",
                Big("⛵", 480, 280, 330).Moves(640, 280, .5f, 3),
                // Only its fin is above the water.
                Big("smiling-shark", -420, -10, 560).Moves(-60, -10, .5f, 3)),
            AtSea("dolphin",
                Friend("pip", 600, Pose.Row, .8f, 110),
                Big("smiling-dolphin", -420, -160, 420).Moves(-320, 250, .6f, .7f).Turns(-20, .6f, .7f)),
            Page(Place.UnderSea,
                Floats("🪼", -150, 90, 520),
                Big("🦀", 620, -230, 260).Moves(190, -230, .5f, 1.1f).Moves(640, -160, 1.9f, .4f),
                Big("⚡", 150, -130, 190).Comes(1.6f).Leaves(2.6f),
                Sign("jellyfish", 600, 300, 90)),
            Page(Place.UnderSea,
                Big("🪨", 700, -210, 330),
                Big("🐠", 560, 60, 170).Moves(720, 160, 1.2f, .3f),
                Big("🦑", -420, -40, 470).Turned(-90).Moves(380, -60, .6f, 1.3f),
                Big("💥", 600, -80, 230).Comes(1.8f).Leaves(2.6f),
                Sign("squid", -300, 330, 90)),
            Page(Place.UnderSea,
                Big("smiling-shrimp", 0, 0, 420).Moves(0, -425, 1, 1.6f),
                Oval(0, -420, 1100, 340, "#FBF1DC", "#E6D3AE"),
                Big("🐚", 420, -250, 130),
                Big("🐠", -1150, 180, 220).Moves(1150, 160, 1.6f, 3.4f),
                Sign("shrimp", 480, 300, 90)));

    /// <summary>
    /// The sky and the waves come first and lie behind the rest; the sign comes last and stays in
    /// front. The waves run at 190, so what is placed lower is under water.
    /// </summary>
    static Node AtSea(string word, params IEnumerable<Node> with) => Page(Place.UnderSea, [.. AboveTheSea(190), .. with, Sign(word, 160, 420, 90)]);

    /// <summary>
    /// One ball for each of the eight arms. Round, Pile and the throw in V4 reckon with the numbers
    /// 0 to 7.
    /// </summary>
    static readonly Sprite[] balls = ["🔴", "🟠", "🟡", "🟢", "🔵", "🟣", "🟤", "⚪"];

    /// <summary>
    /// Writes a stage direction for each ball and joins them with commas, as in "at -350 700 size
    /// .26" after the ball's name. Invariant keeps the decimal point, since a comma would look like
    /// the end of a direction. The function at is asked twice for each ball, for X and for Y, so it
    /// must give the same answer both times.
    /// </summary>
    static string Balls(Func<int, (float X, float Y)> at) => string.Join(", ",
        balls.Select((ball, i) => FormattableString.Invariant($"{ball.Name} at {at(i).X} {at(i).Y} size .26")));

    /// <summary>
    /// An entry is who speaks and what he does, his words, and what else moves meanwhile. The balls
    /// are given places three times: in a ring of 310 round the octopus, then at 700, above the top
    /// of the picture, and at last in the pile. The voices go by the first names, although the
    /// pictures change to "surprised-octopus" and "laughing-seal" on the way.
    /// </summary>
    public Node V4() => Dialogue(
        ("octopus at -130 size 1.25", "Seal, what do you have on your nose?", "smiling-seal at 530, ⚽ at 405 30 size .4"),
        ("smiling-seal", "It's a ball. I have no hands, only a nose.", "⚽ turns 200"),
        ("octopus",
            "I have eight arms, so I can throw eight!",
            Balls(i => (-130 + MathF.Cos(Round(i)) * 310, -60 + MathF.Sin(Round(i)) * 310)) + ", ⚽ turns 400"),
        ("smiling-seal jumps", "Eight balls? Show me!", "⚽ at 800 -300"),
        ("octopus becomes surprised-octopus jumps", "One, two, three … Oh no! Where are they?", Balls(i => (-350 + i * 64, 700))),
        ("smiling-seal becomes laughing-seal jumps", "They are on their way back!", "octopus becomes octopus, " + Balls(Pile)))
        .Speaks("octopus", with: "jun")
        .Speaks("smiling-seal", with: "panda");

    /// <summary>
    /// Spreads the balls over an arc above the octopus and leaves the bottom free. Ball 0 is at 200
    /// degrees, low on the left, and ball 7 at 200 - 219.8 = -19.8, as low on the right. MathF
    /// wants radians, hence the factor at the end.
    /// </summary>
    static float Round(int ball) => (200 - ball * 31.4f) * MathF.PI / 180;

    // Four, three and one on top.
    static (float X, float Y) Pile(int ball) => ball < 4 ? (-268 + ball * 92, 180) : ball < 7 ? (-222 + (ball - 4) * 92, 258) : (-130, 336);

    // In the light, each does what is told.
    public Node V5() => SearchWithTorch(
        words.Select(w => w.Text is "shark" or "seal" ? w with { Picture = $"sleeping-{w.Text}" } : w).ToArray().Retold(
            ("Good night, Shark! Sleep well.", "I see a big grey fin. Who is asleep there?"),
            ("The dolphin reads in bed.", "Who jumps out of the water?"),
            ("The jellyfish dances all night.", "Who hangs there like a blue lamp?"),
            ("The squid eats cake at night.", "It has too many arms for one pillow. Who is it?"),
            ("The shrimp plays the drum.", "Who is small and red?"),
            ("The seal dreams of fish.", "Who has whiskers, like a cat?")),
        Place.UnderSea)
        .Placed(
            ("shark", -600, 170, 430),
            ("jellyfish", 305, 290, 270),
            ("squid", 655, 170, 360),
            ("dolphin", -160, -110, 330),
            ("shrimp", 250, -220, 230),
            ("seal", 690, -200, 310))
        .InTheLight(
            ("shark", Pic("💤", 125, 125, 120)),
            ("dolphin", Pic("📖", -120, 10, 130)),
            ("jellyfish", Pic("🎶", 140, 60, 120)),
            ("squid", Pic("🍰", 122, -62, 110)),
            ("shrimp", Pic("🥁", -130, -30, 130)),
            ("seal", Group("dream", -120, 120, 0, 0, Pic("💭", 0, 0, 170), Pic("🐟", 0, 16, 80))));

    public Node V6()
    {
        var said = words.Retold(
            "The shark is shy. Say hello!",
            "The dolphin knows all its friends.",
            "Up and down goes the jellyfish.",
            "The squid has three hearts. Really!",
            "The shrimp cleans the big fish.",
            "The seal sings, but not very well.");
        // The pictures stand in the order of the words: shark, dolphin, jellyfish, squid, shrimp,
        // seal. Each is made to show its sentence, so the squid has three hearts and the dolphin
        // has friends.
        Node[] come =
        [
            Pic("smiling-shark", -330, -60, 370).Moves(-370, -80, 2, .6f),
            Group("dolphins", 50, -60, 260, 260, Pic("smiling-dolphin", 0, 30, 230), Pic("smiling-dolphin", 120, -95, 130), Pic("smiling-dolphin", -110, -85, 120)),
            Pic("🪼", 340, 0, 270).Moves(340, 40, .5f, 1).Moves(340, -20, 1.5f, 1).Moves(340, 10, 2.5f, 1),
            Group("squid", 610, -90, 230, 230, Pic("🦑", 0, 0, 220), Pic("❤️", -85, 110, 62), Pic("❤️", 0, 135, 62), Pic("❤️", 85, 110, 62)),
            Group("cleaning", 200, -270, 300, 170, Pic("🐠", -60, 30, 260), Pic("smiling-shrimp", 110, 20, 100)),
            Group("singing", 830, -235, 230, 230, Pic("laughing-seal", 0, 0, 230), Pic("🎵", -90, 110, 70), Pic("🎶", 60, 130, 70)),
        ];
        // Zip pairs by position and stops at the shorter list, so a missing picture would drop the
        // last card without an error.
        return ReadTheCard([.. said.Zip(come)]);
    }

    // The sky down to the waves, so that the sea is seen from its side.
    static Node[] AboveTheSea(float waves) =>
    [
        Group("sky", 0, (540 + waves) / 2, 1920, 540 - waves, new Mask(), Group("air", 0, -(540 + waves) / 2, 1920, 1080, new Backdrop(Place.Sea))),
        .. new[] { (34, "#4FB9EE"), (16, "#E9FAFF") }.Select((wave, i) => Stroke($"M -1000 {i * -14} q 50 -34 100 0 {string.Concat(Enumerable.Repeat("t 100 0 ", 19))}", wave.Item1, wave.Item2).At(0, waves)),
    ];

    // Where they live, and where they are then.
    static readonly (string Name, Sprite Picture, string Home, Sprite Look, float X, float Y, float Aside, float Above, string Line)[] homes =
    [
        ("dolphin", "smiling-dolphin", "waves", "high waves", -330, 320, 0, 80, "The dolphin plays in the waves."),
        ("octopus", "octopus", "cave", "cave", -60, -20, 0, -35, "The octopus lives in a cave."),
        ("shrimp", "smiling-shrimp", "coral", "purple coral", -540, -40, 0, 0, "The shrimp lives in the coral."),
        ("seal", "smiling-seal", "ice", "ice floe", 330, 320, 0, 90, "The seal sleeps on the ice."),
        ("shark", "smiling-shark", "ship", "old ship", 560, -40, -215, 0, "The shark swims round the old ship."),
    ];

    public Node V7()
    {
        // First the homecoming is told, then the child drags. On page i those before i are at home
        // already, and the next one comes from the far side: the shrimp at -540 starts at 1150.
        // The goals use the same places and shifts as the pages, so an animal ends where it was
        // seen; the shark rests at 560 - 215 = 345, beside its ship. The questions go by number,
        // 2, 0, 4, 3, 1, and name each home once, so a sixth home needs its number there.
        return LookFirst.ThenDrag(new C5_L08_V7().Then("It's late! Bring them all home."), Place.UnderSea,
            [.. homes.Select((h, i) => ("jun", h.Line, Page(Place.UnderSea,
            [
                .. AboveTheSea(320),
                .. homes.Select(home => Pic(home.Look, home.X, home.Y, 380)),
                .. homes[..i].Select(home => Pic(home.Picture, home.X + home.Aside, home.Y + home.Above, 250)),
                Big(h.Picture, h.X < 0 ? 1150 : -1150, h.Y, 250).Moves(h.X + h.Aside, h.Y + h.Above, .2f, 1.6f),
            ])))],
            [.. homes.Select(h => (h.Name, h.Picture))],
            AboveTheSea(320),
            [.. homes.Select(h => LookFirst.Goal(h.Name,
                h.X, h.Y, 390, 370,
                Pic(h.Look, 0, 0, 380),
                Pic(h.Picture, h.Aside, h.Above, 250, new Springy())))],
            [.. new[] { 2, 0, 4, 3, 1 }.Select(i => Ask(
                $"The {homes[i].Name} wants to go to the {homes[i].Home}.",
                homes[i].Name,
                $"Not there! Look for the {homes[i].Home}."))]);
    }

    // The octopus gets its arms back, one with each answer, and then it's dressed for the party.
    public Node V8()
    {
        var octopus = Octopus.Swims(-712, -40, .7f);
        // Each arm carries the number of its answer, 1 to 8.
        for (var arm = 1; arm <= 8; arm++) octopus[$"arm {arm}"].With(arm);
        // The bow and the hat carry on with 9 and 10. That makes ten, one for each question below,
        // so questions and numbers have to be added or taken away together.
        octopus.With.Add([Pic("🎀", 0, -95, 150).With(9), Pic("🎩", 0, 265, 210).With(10)]);
        (string Name, Sprite Picture)[] animals = [.. words.Select(w => (w.Text, w.Picture)), ("octopus", "octopus"), ("crab", "🦀")];
        // Eight cards: the six words, the octopus and the crab. The crab is never the right answer
        // and is there to be mistaken for the shrimp.
        var answers = StageFor(animals, Staging.Bubbles).Mixed();
        // The questions look for a card by this name. Cards and animals are paired by position, so
        // the cards must still be in the order of animals when they get here.
        foreach (var (card, animal) in answers.Cards.Zip(animals)) card.Name = animal.Name;
        // One object for the whole quiz: it is given its wrong sign, asks the questions, and goes
        // to the counter as well. A second one would know nothing of the first.
        var part = new C5_L08_V8();
        // At the closing party the hat and the bow belong to the page and not to the octopus, as
        // they do in the quiz, so they are placed by hand for his size of 1.05. The hat would come
        // to 265 * 1.05 - 50 = 228, and it sits at 235. Move or resize him and both have to
        // follow.
        return WithCounter(
            LookFirst.ThenTap(part, Place.UnderSea, [],
                [answers.Scenery, octopus, part.wrongSign = WrongSign(160)],
                answers.Cards,
                Ask("The octopus has eight arms. Where is it?", "octopus"),
                Ask("Smile, please! Who has the most teeth?", "shark"),
                Ask("It opens and closes, like an umbrella.", "jellyfish"),
                Ask("Who lies on the ice and barks?", "seal"),
                Ask("Who has two more arms than the octopus?", "squid"),
                Ask("It's small and red, and it isn't the crab.", "shrimp"),
                Ask("Who whistles to its friends?", "dolphin"),
                Ask("It has no legs, no bones and no face.", "jellyfish"),
                Ask("Who looks like an arrow with arms?", "squid"),
                Ask("It's blue and clever, and it loves jumping.", "dolphin")),
            part,
            Page(Place.UnderSea,
                new Confetti(),
                Rocks(Pic("laughing-shark", -640, 170, 330), 0, 9),
                Leaps("laughing-dolphin", 600, 200, 290),
                Dances("🪼", -330, 310, 210, .6f),
                Dances("🦑", 690, -110, 300, .2f),
                Dances("laughing-seal", -690, -180, 280, .5f),
                Dances("smiling-shrimp", 390, -235, 180, .1f),
                Dances("🦀", -390, -250, 170, .4f),
                Octopus.Swims(0, -50, 1.05f, .2f, .4f, .6f, .8f, 1, 1.2f, 1.4f, 1.6f),
                Pic("🎩", 0, 235, 210),
                Pic("🎀", 0, -145, 150)))
            .Ends("jun", "Eight arms! Now I can hug you all!");
    }
}
