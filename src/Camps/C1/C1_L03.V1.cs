/*
 * Builds the mirror story, with helpers such as OnHead and Near that the other versions use too.
 * When the module loads, PaintTheMirror hands Sprite.Paint three pictures by name, before V1 can
 * ask for them. V1 then makes a part, gives it ten spoken lines, and returns a scene of a title
 * and ten pictures in the order of those lines. Each picture comes from a static method that lists
 * its nodes from back to front. OnHead and OnBody measure in five hundredths of a friend's height,
 * so one pair of numbers finds the same spot at any size.
 */
namespace Kestova.Camps;

// Fox finds a mirror. A ladybird sits on whatever is named.
public sealed partial class C1_L03
{
    /// <summary>
    /// Painter and pictures meet only through these names. OutOfFocus is just the first half of
    /// one, and Near adds the rest.
    /// </summary>
    const string BentLeg = "Fox's bent leg", OpenMouth = "Fox's open mouth", OutOfFocus = "out of focus";

    /// <summary>
    /// The runtime calls this before other code of the module is used, so nothing here may count on
    /// V1 or its scene having been built.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheMirror()
    {
        Sprite.Paint(BentLeg, 512, canvas =>
        {
            using var leg = SKPath.ParseSvgPathData("M 90 520 C 150 330 200 92 262 92 S 370 330 420 520");
            using var fur = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 156, Color = (Color)"#EE8034" };
            // The layer starts empty, so SrcATop below finds only the leg to paint on. Without it,
            // shade and light would also cover whatever the canvas already held.
            canvas.SaveLayer();
            canvas.DrawPath(leg, fur);
            // Light from above, and shade where it is round.
            fur.BlendMode = SKBlendMode.SrcATop;
            // The blur is set only after the first stroke, which keeps the outline of the leg
            // sharp.
            fur.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 20);
            (fur.StrokeWidth, fur.Color) = (46, (Color)"#B9541CB0");
            // At the top of the knee the leg reaches from y 14 to 170 (92, and 78 either way).
            // Moved down by 82, the shade's line runs along y 174, so just its upper edge falls on
            // the leg.
            canvas.Translate(0, 82);
            canvas.DrawPath(leg, fur);
            // Moves add up: 82 down and then 112 up leaves the light 30 above the leg's own line,
            // and 22 to the left.
            canvas.Translate(-22, -112);
            (fur.StrokeWidth, fur.Color) = (54, (Color)"#FFBE80C0");
            canvas.DrawPath(leg, fur);
            // This lays the finished layer on the canvas and undoes both moves.
            canvas.Restore();
        });
        // It stays open, whatever he says.
        Sprite.Paint(OpenMouth, 1024, () => Group("", 0, 0, 600, 600, Friend("fox", 0, Pose.Stand, 1, -292).Feels(Feeling.Laughs)));
        // What is nearer than the friends.
        Sprite.Paint(OutOfFocus, 512, (canvas, thing) =>
        {
            // The filter works on the whole layer when it is restored, so the thing is blurred as
            // one picture.
            using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(7, 7) };
            canvas.SaveLayer(soft);
            // 440 with 36 on either side makes 512, which leaves the blur room to fade out before
            // the edge.
            Drawn.Put(canvas, $"scenery/{thing[0]}", 36, 36, 440);
            canvas.Restore();
        });
    }

    /// <summary>
    /// Near("bush", ...) asks for "out of focus/bush", and the painter then draws "scenery/bush".
    /// </summary>
    static Node Near(string thing, float x, float y, float size) => Pic($"{OutOfFocus}/{thing}", x, y, size);

    /// <summary>Puts something on a head that looks at us from the left: so far beside and above its chin, as a five hundredth of the friend.</summary>
    static Node OnHead(Node friend, float x, float y, Node thing)
    {
        // This replaces whatever position the thing was made with. On a friend 1000 high, (0, 205)
        // becomes (0, 410).
        thing.Position = new Vector2(x, y) * friend.Height / 500;
        return friend.With(Group("on head", 0, 0, 0, 0, new OnHead(), thing));
    }

    static Node OnBody(Node friend, float x, float y, Node thing)
    {
        // Half of the 500 comes off, so y counts from lower down than a child's own zero: 240
        // becomes -10, which is -20 on a friend 1000 high.
        thing.Position = new Vector2(x, y - 250) * friend.Height / 500;
        return friend.With(thing);
    }

    static Node Ladybird(float size, float angle = 0) => Pic("🐞", 0, 0, size).Turned(angle).Wobbles(12, .8f).Wobbles(12, 2);

    public Node V1()
    {
        var title = Later(View(Place.Bedroom, Mood.Day, 1.2f, 0, 40,
            Friend("fox", -330, Pose.Stand, 1.5f, -640), Friend("pip", 330, Pose.Stand, 1.6f, -560),
            Panel("title", 0, -300, 1240, 220, Color.White, new Springy(), Text("My face and my body", 116, 0, 0, 1200, 210, weight: 800))));
        var part = new C1_L03_V1();
        // The lines keep step with the pictures after the title: the fifth is about the nose, and
        // so is the fifth picture, OnTheNose. Whoever adds or moves one must do the same with the
        // other.
        Tell(part,
            ("fox surprised", "Look! A mirror! Who is that?"),
            ("fox laughs", "It's me! This is my head."),
            ("fox", "These are my eyes. How many eyes?"),
            ("fox", "And these are my ears."),
            ("fox surprised", "Look, Pip! This is my nose."),
            ("fox", "And this is my mouth."),
            ("fox", "These are my shoulders."),
            ("fox", "These are my knees."),
            ("fox", "And these are my toes."),
            ("pip", "Come on, Fox! Let's dance!"));
        return On(Place.Bedroom, Scene(part,
            title, WhoIsThat(), OutOfTheMirror(), FromVeryNear(), BehindTheBlanket(), OnTheNose(), Singing(), OnTheShoulders(), OnTheKnees(), FeetInBed(), Dancing()));
    }

    /// <summary>
    /// What is seen is cut off by a mask with the same radius as the glass, and the gleam comes
    /// after it, to lie on top. Sized comes last and scales it all, so the friends inside are
    /// placed in the mirror's own units, 660 by 800.
    /// </summary>
    static Node Mirror(float x, float y, float size, Node seen) => Group("mirror", x, y, 660, 800,
        Box(0, 0, 660, 800, 130, "#E8B16F", "#B57A42"),
        Group("glass", 0, 0, 570, 710, new Shape { Color = "#EAF6FF", Bottom = "#BFE0F5", Radius = 100, Touchable = false }, new Mask { Radius = 100 },
            seen,
            Cut("M -300 360 L -150 360 L 190 -360 L 40 -360 Z", 0, "#FFFFFF38"))).Sized(size);

    // The other fox does whatever Fox does, and Fox jumps back.
    static Node WhoIsThat() => View(Place.Bedroom, Mood.Day, 1.25f, -240, 30,
        Mirror(330, 40, 1.25f, Friend("fox", 20, Pose.Think, 1.1f, -400).Feels(Feeling.Surprised).Looks(-8).Does(Pose.Wave, 2.9f)),
        Friend("fox", -420, Pose.Think, 1.4f, -400).FacingRight().Feels(Feeling.Surprised).Looks(8).Does(Pose.Wave, 2.9f).Moves(-500, -330, 3.4f, .25f).Moves(-540, -400, 3.7f, .25f));

    // The frame is around us.
    static Node OutOfTheMirror() => View(Place.Bedroom, Mood.Day, 1.3f, 200, -20,
        Friend("pip", 640, Pose.Stand, .8f, -190).Feels(Feeling.Surprised).Looks(-8),
        OnHead(Friend("fox", -60, Pose.Head, 1.75f, -690).Feels(Feeling.Laughs), 0, 205, Ladybird(150)),
        Box(0, 0, 2060, 1220, 300, Color.Clear).Edged(150, "#E8B16F"),
        Box(0, 0, 1780, 940, 170, Color.Clear).Edged(14, "#B57A42"));

    static Node FromVeryNear() => View(Place.Bedroom, Mood.Day, 1.8f, 300, 100,
        OnHead(Friend("fox", 150, Pose.Stand, 3.2f, -1330).Looks(-1, -8).Winks(left: false, 3).Winks(left: true, 4.2f), -28, 148, Ladybird(170)));

    /// <summary>
    /// OnHead gives back the friend it was given, so a second call can go round the first. The two
    /// ladybirds differ only in the sign of x and of the angle. The duvet is last, to cover him.
    /// </summary>
    static Node BehindTheBlanket() => View(Place.Bedroom, Mood.Day, 1.5f, -380, 60,
        Pic("pillow", 0, 0, 1500).Floating(),
        OnHead(OnHead(Friend("fox", 0, Pose.Stand, 2.7f, -1240).Looks(0, 8).Bobs(0, 40, .6f).Bobs(0, 40, 1.8f), -66, 225, Ladybird(130, 20)), 66, 225, Ladybird(130, -20)),
        Duvet(0, -400, 2060, 470, "#6FA8F5"));

    // It tickles.
    static Node OnTheNose() => View(Place.Bedroom, Mood.Evening, 1.6f, 300, 60,
        Friend("pip", -600, Pose.Point, 1.25f, -420).FacingRight().Feels(Feeling.Laughs),
        OnHead(Friend("fox", 260, Pose.Stand, 2.5f, -980).Looks(-8, 6).Feels(Feeling.Sneezes, 2.8f), -44, 84, Ladybird(100).Moves(-700, 420, 3, .6f)));

    static Node Singing() => View(Place.Bedroom, Mood.Evening, 1.25f, 240, 60,
        OnHead(Friend("pip", -620, Pose.Ears, 1.25f, -350).Feels(Feeling.Scared).Looks(8), 0, 190, Ladybird(100)),
        Pic(OpenMouth, 330, -330, 1560),
        Pic("🎵", -170, 190, 170).Moves(-420, 330, .3f, 2.5f),
        Pic("🎶", -240, -20, 210).Moves(-520, 110, .6f, 2.5f));

    static Node OnTheShoulders()
    {
        var fox = Friend("fox", -60, Pose.Stand, 1.75f, -640);
        // The result can be dropped, because OnBody changes the fox itself, and that same fox goes
        // into the view below.
        OnBody(fox, -112, 240, Ladybird(120, 20));
        OnBody(fox, 112, 240, Ladybird(120, -20));
        return View(Place.Bedroom, Mood.Evening, 1.5f, -420, 60, Friend("pip", 620, Pose.Clap, .95f, -300), fox);
    }

    // In the bath they are two islands.
    static Node OnTheKnees()
    {
        // The ladybird sits on top of the bent leg. There the painted leg is 242 above the middle
        // of its 512 and 6 to the right, which at a size of 620 makes about 293 and 7.
        static Node Knee(float x, float y) => AsOne(Pic(BentLeg, x, y, 620).Floating(), Ladybird(130).At(x + 10, y + 290));
        return View(Place.Bathroom, Mood.Evening, 1.4f, 0, 60,
            Bath(0, -220, 1800, Friend("fox", -430, Pose.Point, 1.45f, -430).FacingRight().Feels(Feeling.Happy).Wears(Clothes.Bathing), Knee(490, 10), Knee(170, -40)),
            Pic("rubber-duck", 720, 20, 210));
    }

    // Seen from the end of the bed.
    static Node FeetInBed() => View(Place.Bedroom, Mood.Night, 1.3f, 0, 80,
        Pic("pillow", 0, 60, 1000).Floating(),
        Friend("fox", 0, Pose.Stand, 1.05f, -340).Feels(Feeling.Laughs),
        Duvet(0, -330, 1500, 620, "#8C7FE0"),
        Foot(-330, -110, 12, "#F58A3C"),
        Foot(330, -110, -12, "#F58A3C").Mirrored(),
        Friend("pip", 810, Pose.Point, .9f, -340).Feels(Feeling.Laughs),
        Pic("🪶", 590, 40, 300).Turned(60).Wobbles(14, .3f).Wobbles(14, 1.2f),
        Ladybird(110).At(-300, 110));

    /// <summary>
    /// The toes follow a curve: with i from 0 to 4 their heights are 175, 168, 147, 112 and 63, and
    /// each is 4 narrower and 6 shorter than the one before. The shape is lopsided, so the second
    /// foot needs Mirrored and the opposite angle.
    /// </summary>
    static Node Foot(float x, float y, float angle, Color skin) => Group("foot", x, y, 0, 0,
    [
        Box(0, -40, 300, 400, 140, skin, skin.Darker(.13f)),
        Box(0, -90, 170, 170, 80, skin.Lighter(.7f), skin.Lighter(.45f)),
        .. SideBySide(5, 76).Select((side, i) => Box(-side, 175 - i * i * 7, 92 - i * 4, 120 - i * 6, 44, skin.Lighter(.14f), skin.Darker(.1f))),
    ]).Turned(angle).Wobbles(7, .5f).Wobbles(7, 1.5f);

    // The two in the mirror don't stop.
    static Node Dancing() => View(Place.Bedroom, Mood.Night, 1.15f, 100, 40,
        Pic("soft light", 360, 60, 1500),
        Mirror(430, 60, 1.1f, Group("both", 0, 0, 0, 0, Friend("fox", -140, Pose.Dance, .8f, -300), Friend("pip", 140, Pose.Dance, .95f, -300))),
        Friend("fox", -620, Pose.Dance, 1.25f, -400).Does(Pose.Stand, 3.2f).Feels(Feeling.Surprised, 3.4f).Looks(8, -2, 3.4f),
        Friend("pip", -130, Pose.Dance, 1.2f, -430).Does(Pose.Point, 3.2f).Feels(Feeling.Surprised, 3.4f).Looks(8, -2, 3.4f));
}
