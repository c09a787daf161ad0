/*
 * Tells a mountain story in thirteen frames and holds the scenery and beds it is drawn with.
 * PaintHeights registers the pictures under the names in the constants, and the frames then ask
 * for them by those names. V1 calls Told, which builds the frames from View-based scenes such as
 * Heights and from whole-scene helpers such as Sheet and Sledge, and then V1 changes the clips of
 * one frame by its position. Bed and Uncovered both take their measures from Across and their
 * height from Chin, so sleepers, pillows and blanket stay in line.
 */
namespace Kestova.Camps;

// Up to the hut, where somebody is waiting already.
public sealed partial class C12_L22
{
    /// <summary>
    /// These are lookup keys as well as words: PaintHeights registers a picture under each, and Pic
    /// or a Sprite cast asks for it by the same text. Keep both ends on the constant, since a
    /// changed copy of the text would no longer match.
    /// </summary>
    const string HugeShadow = "huge shadow with a claw", DogsTail = "dog's tail", Cup = "cup of tea", Lamplight = "lamplight in the fog";

    // What comes back from a rock by day.
    static readonly Color Echoed = "#34406B";

    /// <summary>
    /// The runtime calls a module initializer by itself before other code of the module is used, so
    /// the names are registered before V1, V2 or V3 can ask for them. It has to stay static,
    /// without parameters and visible inside the assembly, or it won't compile. Two pictures are
    /// painted on a canvas of a given size, 1024 or 512, and two are given as lists of pieces.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintHeights()
    {
        // The claw is a cup with its steam.
        Sprite.Paint(HugeShadow, 1024, canvas =>
        {
            // SrcIn keeps the coverage of what was drawn and replaces its color, so dog, cup and
            // steam all come out in this one tint, whatever colors they have.
            using var dark = SKColorFilter.CreateBlendMode((Color)"#3B3566D8", SKBlendMode.SrcIn);
            // The color filter is wrapped as an image filter so that it can be the input of the
            // blur.
            using var shade = SKImageFilter.CreateColorFilter(dark);
            // With shade as its input, the blur works on pixels that are already tinted, so the
            // soft edge has the shadow's color and nothing of the dog's own.
            using var soft = SKImageFilter.CreateBlur(6, 6, shade);
            // The filter sits on the layer's paint and not on the single drawings, which know
            // nothing of it.
            using var layer = new SKPaint { ImageFilter = soft };
            // From here to Restore everything lands on a layer of its own. It is tinted and
            // blurred once as a whole, so places where dog, cup and steam overlap get no darker
            // than the rest, as they would if each were tinted alone.
            canvas.SaveLayer(layer);
            ((Sprite)Doing(Dog, Pose.Wave)).Paint(canvas, new(150, 180, 1000, 1020));
            ((Sprite)Cup).Paint(canvas, new(20, 170, 440, 590));
            // Three wisps of steam, one for each x. For 130 the path starts at 90 330, bends up to
            // its tip at 160 20 and comes back to 170 330. The black doesn't matter, because the
            // layer's filter replaces it. Invariant formatting keeps the path text independent of
            // the machine's language.
            foreach (var x in new[] { 130, 230, 330 }) Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 40} 330 Q {x - 90} 170 {x + 30} 20 Q {x - 10} 180 {x + 40} 330 Z"), "#000000", "#000000");
            // Only now are the filters run and the result laid on the canvas, so anything that
            // belongs to the shadow must be drawn before this.
            canvas.Restore();
        });
        // It lights the fog all round.
        Sprite.Paint(Lamplight, 512, canvas =>
        {
            // The circle has its center in the middle of the 512 square and a radius of 256, so it
            // just touches the four sides. The corners are about 362 away, beyond the last stop,
            // and Clamp gives them the last color.
            using var light = SKShader.CreateRadialGradient(new(256, 256), 256, [(Color)"#FFF4CCFF", (Color)"#FFE3A0D0", (Color)"#FFD08000"], [0, .5f, 1], SKShaderTileMode.Clamp);
            // The shader supplies the color of each pixel, so one plain rectangle over the whole
            // square is enough to paint the glow.
            using var paint = new SKPaint { Shader = light };
            canvas.DrawRect(0, 0, 512, 512, paint);
        });
        // A broad stroke of 92 and a light one of 34 along nearly the same curve: the second lies
        // on the first and gives the fur its stripe, so their order matters.
        Sprite.Paint(DogsTail, () => [Stroke("M 70 -250 Q -90 -150 -20 40 T 20 300", 92, "#B9825A", "#8E5C39"), Stroke("M 50 -250 Q -96 -150 -32 30 T 0 290", 34, "#D9A77C", "#A9754B")]);
        // The order is from back to front: the handle comes first so that the cup covers its two
        // ends, then the tea, then the steam. Paths count y downwards and the scene counts it
        // upwards. The rim at -60 in the path is therefore 60 up, and At brings it to -30, next to
        // the oval at -34.
        Sprite.Paint(Cup, () =>
        [
            Stroke("M 90 -30 Q 210 -30 190 50 Q 170 110 70 110", 34, "#4E9BEA", "#2F6FC0").At(0, -90),
            Cut("M -140 -60 H 140 Q 150 120 60 130 H -60 Q -150 120 -140 -60 Z", 16, "#6DB6FF", "#2F7FD6").At(0, -90),
            Oval(0, -34, 290, 84, "#E6F3FF"), Oval(0, -36, 240, 56, "#C9823F", "#A9632A"),
            Stroke("M -50 0 q -40 -50 0 -100 t 0 -100 M 50 0 q -40 -50 0 -100 t 0 -100", 24, "#FFFFFFC0").At(0, 30),
        ]);
    }

    /// <summary>Snow on the peaks, and clouds far below.</summary>
    static Node Heights(Mood hour, float x, params IEnumerable<IPiece?> with) => View(Place.Mountains, hour, 1.3f, 0, 60,
        [Stretched("scenery/far mountains", -x, 130, 3000, 800), Stretched("scenery/cloud bank", -x, -60, 3000, 500), Stretched("scenery/mountains", x, 0, 2900, 1150), Stretched("scenery/cloud bank", x / 2, -250, 2600, 440), Stretched("scenery/cloud bank", -x / 2, -560, 2600, 560), .. with]);

    /// <summary>A rock with its top at this height.</summary>
    static Node Rock(float x, float top, float width, float height = 900) => Stretched("🪨", x, top - height * .37f, width, height);

    /// <summary>So much snow that somebody may be in it.</summary>
    static Node Drift(float x, float y = -270, float width = 1000, float height = 620) => Stretched("scenery/cloud", x, y, width, height);

    // Clouds that lie on the ground, so thick that nobody sees through them.
    static Node[] Fog(float top = -250) => [.. new[] { (-760f, 130f), (760, 130), (-260, 190), (280, 190), (-700, 330), (0, 330), (700, 330) }.Select(cloud => Drift(cloud.Item1, top - cloud.Item2, 1200, 560))];

    /// <summary>
    /// Gives back the story from Told with the sound of one frame rearranged; its pictures and
    /// texts stay as they were told.
    /// </summary>
    public Node V1()
    {
        // The story has to be built first, because the frame is looked up in the finished result.
        // It is found by position, and counting from zero the echo is frame 4, so a frame put in
        // or taken out before it means a new number here.
        var story = Told();
        // The mountain answers in one breath.
        var echo = story.Get<C12_L22_V1_intro>()!.frames[4];
        // The first clip stays, and the texts after the first are joined with a space into one
        // clip for the bear: "Hello … hello … It's only the echo." So this frame ends up with two
        // clips for its three lines. The right side is worked out before the assignment, so
        // clipList[0] is still the old one.
        echo.clipList = [echo.clipList[0], Spoken(string.Join(' ', echo.contentList[1..]), "bear")];
        return story;
    }

    /// <summary>
    /// Each frame pairs its spoken lines with one picture; a speaker may carry a mood after the
    /// name, as in "bear worried". The tail shows in the first, third and fourth frames, long
    /// before its owner is seen at the tea, so keep it there when a scene is redrawn. Things listed
    /// later lie in front, which is how a rock or the fog hides part of the tail.
    /// </summary>
    static Node Told() => By(new C12_L22_V1_intro(), () => Story(
        ([("mei", "Here we are, and there's our hut, at the red X!")],
            Heights(Mood.Day, 0, Rock(0, -300, 3000), Pic(DogsTail, 100, 330, 330).Wobbles(9, .2f).Wobbles(9, .9f), Rock(-100, 0, 900, 800),
                Map(), Friend("mei", -740, Pose.Point, 1.25f, -400).FacingRight(), Friend("bear", 500, Pose.Carry, 1.1f, -400, "🎒"), Friend("mouse", 800, Pose.Cheer, 1, -400))),
        ([("bear", "The signpost says: hut, two kilometres.")],
            Heights(Mood.Day, -300, Rock(0, -320, 3200), Post(-60, 0, 900), Friend("bear", -680, Pose.Point, 1.3f, -400).FacingRight(), Friend("panda", 560, Pose.Lie, 1.05f, -400).Feels(Feeling.Tired))),
        ([("mouse", "We were walking and singing when it began to rain.")],
            Heights(Mood.Rain, 200, Pic(DogsTail, -860, -60, 330).Wobbles(9, .2f).Wobbles(9, .9f), Rock(-900, -130, 420, 600), Rock(0, -320, 3400), Marching(("panda", -580), ("mei", -170), ("bear", 260), ("mouse", 680)))),
        ([("panda tired", "It was getting dark while we were climbing."), ("bear worried", "Suddenly we couldn't see our feet."), ("bear worried", "And whose tail is this?")], Both(
            Heights(Mood.Evening, 240, Pic("☀️", -560, 30, 320).Shining(), Drift(-600, -150, 1100, 420), Uphill()),
            Heights(Mood.Evening, -200, [Pic(DogsTail, 300, -40, 640).Turned(14).Wobbles(9, .2f).Wobbles(9, .8f), Friend("bear", -230, Pose.Ask, 1.35f, -400).Feels(Feeling.Worried), Friend("mei", -690, Pose.Mouth, 1.15f, -360).Feels(Feeling.Surprised), Friend("panda", 500, Pose.Shoulders, 1.35f, -400).Feels(Feeling.Surprised), .. Fog()]))),
        // Then from the other side of the valley.
        ([("bear shouts", "Hello!"), ("bear", "Hello … hello …"), ("bear", "It's only the echo.")], Both(
            Heights(Mood.Night, 300, Rock(-300, -330, 2200), Friend("bear", -330, Pose.Shout, 1.5f, -400).FacingRight(), Friend("mouse", -780, Pose.Ears, 1.2f, -400), Text("Hello!", 230, 430, 230, 800, color: Color.White, weight: 800).Comes(.1f)),
            Heights(Mood.Night, -300, Rock(-560, 520, 1500, 1900), Rock(700, -240, 900), Friend("bear", 690, Pose.Listen, .75f, -290).Feels(Feeling.Surprised),
                Text("Hello …", 200, -440, 190, 800, color: Color.White, weight: 800).Comes(.1f), Text("hello …", 130, -260, -40, 600, color: Color.White, weight: 800).Comes(.6f)))),
        ([("mouse happy", "Now me: hello!")],
            Heights(Mood.Night, 100, Rock(0, -330, 3000), Text("HELLO!", 270, 130, 360, 1300, color: Color.White, weight: 800).Comes(.7f), Friend("mouse", -440, Pose.Fly, 1.4f, -400).Feels(Feeling.Surprised).Moves(-500, -350, .7f, 1), Friend("bear", 480, Pose.Laugh, .95f, -400))),
        ([("mei scared", "Careful, it's slip… pery!")], Sledge()),
        ([("mei surprised", "Suddenly we saw a light! It was the hut!")],
            Heights(Mood.Night, 0, Rock(480, -110, 1300), Rock(-500, -330, 1700), Pic(Lamplight, 440, 130, 1200).Shining(), Pic(Hut, 440, 110, 760).Floating(), Friend("mei", -360, Pose.Point, 1.5f, -400).FacingRight(), Friend("panda", -760, Pose.Cheer, 1.15f, -400))),
        ([("panda scared", "What was that noise? Something is breathing behind the sheet.")],
            Sheet(360, Pic(HugeShadow, 400, 30, 820).Comes(.5f), Friend("panda", -420, Pose.Whisper, 1.45f, -400), Friend("mouse", -780, Pose.Mouth, 1.15f, -400).Feels(Feeling.Scared))),
        ([("bear scared", "Dear monster, please start with the sandwiches!")],
            Sheet(-440, Pic(HugeShadow, -400, 50, 900).Mirrored().Trembles(), Friend("bear", 400, Pose.Beg, 1.45f, -400), Pic(Tower, 50, -240, 360), Friend("mei", 790, Pose.Eyes, 1.1f, -400))),
        ([("🐶 happy", "Woof. Tea?")],
            Sheet(760, Pic("🏮", 560, -220, 330).Shining(), Rescuer(160, Pose.Wave, 1.5f).At(160, -410), Pic(Cup, -120, 80, 330), AsOne(new[] { -70, 0, 70 }.Select(x => Stroke("M 0 0 Q -50 -110 30 -220", 36, Color.White, "#DCE6F5").At(x - 130, 190))), Friend("bear", -420, Pose.Mouth, 1.3f, -400).Feels(Feeling.Surprised), Friend("mei", -790, Pose.Cheer, 1.15f, -400))),
        ([("mouse laughs", "He's been following us all day, round and round the mountain!")],
            Cabin(RoundAndRound(), Friend("mouse", -720, Pose.Point, 1.5f, -400).FacingRight().Feels(Feeling.Laughs))),
        ([("mei happy", "Good night, dear monster!")],
            Cabin(
                Bed(Color.Red, ("mouse", -690, 1.1f), ("mei", -350, 1.1f), (Dog, 0, 1.2f), ("bear", 370, .95f), ("panda", 700, .95f)),
                Pic(DogsTail, 130, -370, 200).Turned(-60).Wobbles(9, .2f).Wobbles(9, .9f), Pic("💤", 230, 410, 200))))).Speaks(Dog, with: "dad");

    /// <summary>
    /// Puts two scenes on one page, the second wrapped in Later. The two frames with three spoken
    /// lines use it, so that the picture can change while the text goes on.
    /// </summary>
    static Node Both(Node first, Node then) => new Node("page") { With = { first, Later(then) } }.Fill();

    // The first drops fall on their noses.
    static Node Marching(params IEnumerable<(string Who, float X)> friends) =>
        AsOne(friends.Select((friend, i) => AsOne(
            Friend(friend.Who, friend.X, Pose.Walk, 1.1f, -400).FacingRight().Feels(Feeling.Sings).Behind(Pic("💧", 0, 0, 0), -.02f, .3f).Moves(friend.X + 60, -400, .1f, 4),
            Pic("🎶", friend.X + 170, 330 - i % 2 * 60, 150))));

    // They lie in a row, with a pillow under each head and the blanket up to their chins. It is too short for their feet.
    static Node Bed(Color blanket, params (string Who, float X, float Size)[] sleepers)
    {
        // The lower edge of the blanket. The strip of sheet below it reaches from -310 down to
        // -440 and covers the sleepers' legs. The feet are drawn on that strip at -340, so they
        // reach up to -280, and the blanket, drawn last, hides their upper 30.
        const float foot = -310;
        // The same measure that Uncovered takes, so that blanket and sheet fit the bed below them.
        var (middle, width) = Across(sleepers);
        return AsOne(
            Uncovered(sleepers),
            Box(middle, (foot - 440) / 2, width + 10, foot + 440, 30, "#FFFFFF", "#D5DEEC"),
            AsOne(sleepers.Select(one => Feet(one.X, foot - 30, one.Who))),
            Duvet(middle, (Chin + foot) / 2, width, Chin - foot, blanket));
    }

    /// <summary>
    /// The height at which all chins meet. Pillows, sleepers and the blanket's upper edge are
    /// reckoned from it, so moving it moves them together, while the bed's frame has fixed heights
    /// and stays.
    /// </summary>
    const float Chin = 10;

    /// <summary>
    /// The bed without its blanket, for Bed to cover and for a scene where the blanket has flown
    /// off. Each sleeper is first made at x 0, because its height must be known before it can be
    /// placed. It is then lowered by .483 of that height, so chins of large and small sleepers come
    /// to the same line. Zip pairs friends and sleepers by their order.
    /// </summary>
    static Node Uncovered(params (string Who, float X, float Size)[] sleepers)
    {
        // Frame and sheet are wider than this by 40 and 10, so a rim of wood shows around the
        // sheet.
        var (middle, width) = Across(sleepers);
        return AsOne(
            Box(middle, 20, width + 40, 460, 60, "#B97B4B", "#8A5A3C"), Box(middle, -200, width + 10, 480, 30, "#FFFFFF", "#D5DEEC"),
            AsOne(sleepers.Select(one => Pic("pillow", one.X, Chin + 90 * one.Size, 440 * one.Size))),
            AsOne(sleepers.Select(one => one.Who == Dog ? Rescuer(0, size: one.Size) : Friend(one.Who, 0, Pose.Stand, one.Size)).Zip(sleepers, (friend, one) => friend.At(one.X, Chin - .483f * friend.Size.Y).Feels(Feeling.Asleep))));
    }

    /// <summary>
    /// Sleepers must come from left to right, and there must be at least one, or the index fails.
    /// The margin follows the size of the first alone. For five from -690 to 700, the first of size
    /// 1.1, the middle is 5 and the width 1390 + 528 = 1918. A single one at 0 of size 1.3 gets
    /// 624.
    /// </summary>
    static (float Middle, float Width) Across((string Who, float X, float Size)[] sleepers) => ((sleepers[0].X + sleepers[^1].X) / 2, sleepers[^1].X - sleepers[0].X + 480 * sleepers[0].Size);

    /// <summary>
    /// Draws a pair of soles 56 to each side of x, with three toes each. The toes point down, away
    /// from the pillow: at y -340 the middle one is at -392 and the outer two, 8 higher, at -384.
    /// </summary>
    static Node Feet(float x, float y, string who)
    {
        // A name that isn't listed gets the last color; in the beds here that is Mei. Dog can
        // stand in the switch because it is a constant, and his color is that of the light stripe
        // on his tail.
        Color skin = who switch { "bear" => "#9A6440", "panda" => "#3B3848", "mouse" => "#B9A3DB", Dog => "#D9A77C", _ => "#FBD0B0" };
        return AsOne(new[] { -56, 56 }.Select(side => AsOne(
            Oval(x + side, y, 92, 120, skin, skin.Darker(.12f)),
            AsOne(Enumerable.Range(-1, 3).Select(toe => Oval(x + side + toe * 28, y - 52 + MathF.Abs(toe) * 8, 30, 34, skin, skin.Darker(.06f)))))));
    }

    // On one rope, from ledge to ledge.
    static Node Uphill() => AsOne(
        Rock(640, 40, 1000, 1300), Rock(150, -140, 900, 1000), Rock(-420, -310, 1700),
        Cord("#DDA15E", 14, new(620, 170), new(170, 60), new(-330, -130), new(-740, -230)),
        Friend("bear", 620, Pose.Hold, .8f, 0, "empty hands").Feels(Feeling.Effort), Friend("mei", 160, Pose.Walk, .85f, -160).FacingRight(),
        Friend("panda", -330, Pose.Walk, .95f, -380).FacingRight(), Friend("mouse", -740, Pose.Walk, .95f, -400).FacingRight());

    // A sheet hangs on a line in the hut, and there's a lamp behind it.
    static Node Sheet(float x, params IEnumerable<IPiece?> with) => Cabin(
        Cord("#8A5A3C", 12, new(-960, 495), new(960, 495)), Box(x + 40, 50, 1000, 900, 12, "#FFF6DA", "#F3DDA8"), Pic(Lamplight, x + 40, 30, 880).Shining(),
        AsOne(new[] { -440, 0, 440 }.Select(peg => Box(x + 40 + peg, 490, 26, 70, 8, "#E8A05C"))), AsOne(with));

    // He is always one bend behind them.
    static Node RoundAndRound() => AsOne(
        Box(220, 50, 1300, 860, 30, "#F6E8C6", "#EBD5A0").Edged(16, "#C98F5A"),
        Pic("🏔️", 220, 90, 900).Floating(),
        Stroke("M -500 300 Q 0 420 470 240 Q 560 190 330 130 Q 0 130 -270 110 Q -370 70 -180 0", 54, "#FFF1C9", "#EBCF8E").At(220, 20),
        AsOne(new[] { ("panda", 540f), ("bear", 345), ("mei", 150) }.Select(friend => Friend(friend.Item1, friend.Item2, Pose.Walk, .62f, -105).Floating())),
        Rescuer(-190, Pose.Walk, .68f).At(-190, -350).FacingRight());

    /// <summary>Down the wet rock on his back, with a guest on his tummy, and somebody is in his way.</summary>
    static Node Sledge() => Heights(Mood.Night, 0, Group("slope", 0, 0, 0, 0,
        Rock(-500, -160, 4600, 1300),
        // He has left a track.
        Stroke("M -1300 250 H 300 M -1300 330 H 300", 40, "#8CCBF5", "#BFE6FF"),
        Friend("panda", -250, Pose.Lie, 1.6f, -330).Feels(Feeling.Laughs).Moves(-180, -330, .2f, 2),
        Friend("mouse", -250, Pose.SitOnTheGround, 1, -20).Feels(Feeling.Laughs).Floating().Moves(-180, -20, .2f, 2),
        Friend("mei", 590, Pose.SitOnTheGround, 1.15f, -260).Feels(Feeling.Scared).Turned(24).Moves(640, -260, .2f, 2)).Turned(-13));
}
