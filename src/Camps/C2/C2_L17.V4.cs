/*
 * Builds a talk of six turns with a page to each, and an end page without words, about a tie that
 * runs through the garden. PaintTheTale gives the hand-drawn sprites their names when the module
 * loads, and the pages ask for them by those names. LongTie turns a few points into one striped
 * band. TieOf hangs such a band on a friend's neck, reading the place and height from the friend.
 */
namespace Kestova.Camps;

// Zarir's tie goes all around the garden, and Pip's bow flies away.
public sealed partial class C2_L17
{
    /// <summary>
    /// These are keys, not texts to be shown: Paint and Pic meet by them, so two sprites may not
    /// share one.
    /// </summary>
    const string Collar = "collar with a knot", PipsBack = "Pip from behind", RedButterfly = "butterfly like a bow", ButterflysBack = "that butterfly from behind", PulledCheek = "pulled cheek";

    /// <summary>
    /// The runtime calls this once, before other code of the module uses it, so the names exist
    /// before a page asks for them. It must stay static, without parameters or result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheTale()
    {
        Sprite.Paint(Collar, 256, canvas =>
        {
            Drawn.Fill(canvas, "M 92 60 L 164 60 L 152 150 L 104 150 Z", "#F2505E", "#C4283C");
            // The second wing mirrors the first about x = 128. Both lie over the top of the knot,
            // so they are filled after it.
            Drawn.Fill(canvas, "M 128 66 L 44 18 L 0 66 L 68 134 Z M 128 66 L 212 18 L 256 66 L 188 134 Z", Color.White, "#D5D9EE");
        });
        Sprite.Paint(PipsBack, 1024, canvas =>
        {
            canvas.SaveLayer();
            Drawn.Put(canvas, Doing("pip", Pose.Stand), 0, 0, 1024);
            // SrcATop colours just what the layer already holds, so the yellow covers the face but
            // does not spill past the outline. That is why Pip is put into the layer first.
            using var down = new SKPaint
            {
                IsAntialias = true,
                BlendMode = SKBlendMode.SrcATop,
                Shader = SKShader.CreateRadialGradient(new(460, 230), 330, [(Color)"#FFF07A", (Color)"#FFD52E", (Color)"#E99A12"], [0, .6f, 1], SKShaderTileMode.Clamp),
            };
            canvas.DrawOval(512, 330, 230, 210, down);
            Drawn.Line(canvas, "M 400 330 q 22 26 44 0 q 22 26 44 0 M 520 400 q 22 26 44 0 q 22 26 44 0 M 540 260 q 22 26 44 0", "#EDAE22", 9);
            canvas.Restore();
        });
        Sprite.Paint(RedButterfly, 512, canvas =>
        {
            // The rows make red, green, blue and alpha. Red takes .7 of the blue on top and blue
            // keeps .35, so (50, 100, 200) becomes (190, 80, 70). The filter belongs to the
            // layer's paint and works at Restore, on the whole butterfly.
            using var red = SKColorFilter.CreateColorMatrix([1, 0, .7f, 0, 0, 0, .8f, 0, 0, 0, 0, 0, .35f, 0, 0, 0, 0, 0, 1, 0]);
            using var paint = new SKPaint { ColorFilter = red };
            canvas.SaveLayer(paint);
            Drawn.Put(canvas, "🦋", 0, 0, 512);
            canvas.Restore();
        });
        // It grows out of the face.
        Sprite.Paint(PulledCheek, 512, canvas =>
        {
            using var cheek = SKPath.ParseSvgPathData("M 500 130 C 400 190 250 226 40 232 Q 4 256 40 280 C 250 286 400 320 500 390 Z");
            using var fur = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 150), new(0, 380), [(Color)"#FFFFFF", (Color)"#F1E6FB", (Color)"#C3B0DE"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            // DstIn multiplies the layer by this alpha: full up to x 350, half at 425, none from
            // 500 on, so the broad end fades into the face. Without a layer it would wipe what the
            // canvas held before.
            using var melts = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(350, 0), new(500, 0), [SKColors.White, SKColors.Transparent], [0, 1], SKShaderTileMode.Clamp) };
            canvas.SaveLayer();
            canvas.DrawPath(cheek, fur);
            canvas.DrawPaint(melts);
            canvas.Restore();
        });
        // Drawn out of RedButterfly by its name, so a change to that sprite shows here too.
        Sprite.Paint(ButterflysBack, 512, canvas =>
        {
            Drawn.Put(canvas, RedButterfly, 0, 0, 512);
            Ball(canvas, 205, 300, 175, 185, "#F2505E");
        });
    }

    static readonly Color Night = "#6A72B8";

    // The hour's light lies on what stands near, too.
    static Node InLight(Color light, Node piece)
    {
        // The node itself is changed and handed back, so give it a new one. It must carry a
        // Picture, or this fails.
        piece.Get<Picture>()!.Color = light;
        return piece;
    }

    /// <summary>Each point of its way says where it goes, how far it reaches to both sides, and how much of that is seen: 1 where it hangs, less where it lies.</summary>
    static Node LongTie(params IReadOnlyList<Vector4> way)
    {
        // The whole part of t picks a stretch between two points, the rest the place in it. There
        // must be two points or more: with one, Clamp in On gets a maximum below its minimum and
        // throws.
        var end = way.Count - 1f;
        // Stripes are as far from each other as the tie is wide.
        List<float> marks = [0];
        for (var (t, far) = (0f, 0f); t < end; t += .01f)
        {
            var (at, ahead) = (On(t), On(t + .01f) - On(t));
            // Measures the way in half widths, with Y stretched back by W, so that marks draw
            // together where the tie lies flat. A mark falls about every .7, and a stripe with its
            // gap takes three: at Z = 40 that is 84, near the full width of 80. Z and W are
            // divisors, so neither may be 0.
            far += new Vector2(ahead.X, ahead.Y / at.W).Length() / at.Z;
            if (far < .7f) continue;
            marks.Add(t);
            far = 0;
        }
        // Twenty samples to a stretch and one for the end: three points give 41, from 0 to 2.
        float[] all = [.. Enumerable.Range(0, (int)end * 20 + 1).Select(i => i / 20f)];
        // The point of the tie lies half a width beyond the last place. The outline then runs down
        // one edge, round this tip and back along the other.
        var tip = On(end) + Vector4.Normalize((On(end) - On(end - .02f)) with { Z = 0, W = 0 }) * On(end).Z;
        var band = $"M {string.Join(" L ", [.. all.Select(t => Edge(t, -1)), Point(tip.X, -tip.Y), .. all.Reverse().Select(t => Edge(t, 1))])} Z";
        // A stripe takes marks i and i + 1 on one edge but i + 1 and i + 2 on the other, which
        // makes it slant. Ten marks give three stripes, from 0, 3 and 6; fewer than four give
        // none.
        var stripes = string.Join(" ", Enumerable.Range(0, (marks.Count - 1) / 3).Select(i => i * 3)
            .Select(i => $"M {Edge(marks[i], -1)} L {Edge(marks[i + 1], -1)} L {Edge(marks[i + 2], 1)} L {Edge(marks[i + 1], 1)} Z"));
        return AsOne(Cut(band, 0, "#1B2A5A40").At(6, -14), Cut(band, 6, "#F4525F", "#D8354A"), Cut(stripes, 0, "#FFDDE0"));

        // A Catmull-Rom curve: it goes through the given points, and width and flatness glide
        // along with the place. At t = 1.5 it is half way from way[1] to way[2], bent by way[0]
        // and way[3]. At either end the missing neighbour is the end point itself.
        Vector4 On(float t)
        {
            // The clamp keeps t = end in the last stretch, where the rest is 1 and gives c
            // exactly. Callers also ask slightly outside the way, and the outer curve is then
            // carried on.
            var i = Math.Clamp((int)t, 0, way.Count - 2);
            Vector4 a = way[Math.Max(0, i - 1)], b = way[i], c = way[i + 1], d = way[Math.Min(way.Count - 1, i + 2)];
            t -= i;
            return b + (c - a + (2 * a - 5 * b + 4 * c - d + (3 * (b - c) + d - a) * t) * t) * t / 2;
        }

        string Edge(float t, float side)
        {
            var (at, ahead) = (On(t), On(t + .01f) - On(t - .01f));
            // Turns the direction by a right angle as if nothing were flat, and the next line
            // flattens it again. With Z = 100 and W = .4, a tie going sideways reaches 40 up and
            // down, one going up the page 100 to both sides. Y is negated because paths count
            // downwards.
            var across = Vector2.Normalize(new(-ahead.Y / at.W, ahead.X)) * at.Z * side;
            return Point(at.X + across.X, -at.Y - across.Y * at.W);
        }
    }

    /// <summary>It begins at somebody's neck, hangs down, and goes on from there.</summary>
    static Node TieOf(Node friend, params IEnumerable<Vector4> way)
    {
        // At a height of 1000 the tie begins 460 above the foot, 60 wide, and hangs to 200 above
        // it, 140 wide. It is a piece apart from the friend, so list it after the friend, and do
        // not expect it to follow a later move.
        var (x, foot, tall) = (friend.Position.X, friend.Position.Y, friend.Height);
        return AsOne(
            LongTie([new(x, foot + tall * .46f, tall * .03f, 1), new(x, foot + tall * .2f, tall * .07f, 1), .. way]),
            Pic(Collar, x, foot + tall * .46f, tall * .22f));
    }

    public Node V4()
    {
        (string Who, string Line, Node Page)[] talk =
        [
            ("zarir", "Hello, Pip! Do you like my tie?", AtPipsWindow()),
            ("pip", "Yes, I do! But it's very long!", RoundTheGarden()),
            ("zarir", "And I like your red bow!", BeforeTheMirror()),
            ("pip", "What bow? I don't have a bow!", OutOfTheMirror()),
            ("pip", "And now, Zarir, take off your mask!", UpTheLadder()),
            ("zarir", "I can't, Pip! It's my face!", FromVeryNear()),
        ];
        // Turns and pages belong together by position, so both come from the one table, and the
        // end page is one more.
        return Scene(new TalkPart { talks = [.. talk.Select(said => Turn((said.Who, said.Line)))] }, [.. talk.Select(said => said.Page), Later("EndFrame", TiedTogether())]);
    }

    // We stand in the room behind her.
    static Node AtPipsWindow()
    {
        // Walls and sill are listed after Zarir but before his tie, so he stands outside while the
        // tie hangs over the sill into the room.
        var zarir = Friend("zarir", 230, Pose.Wave, 1.5f, -560).Feels(Feeling.Proud).Looks(-8, 2);
        static Node Wall(float x, float y, float width, float height) => Box(x, y, width, height, 0, "#FFE0C4", "#F7C9A8");
        return InTheGarden(Mood.Day, 1.35f, -330, 20,
            zarir,
            Wall(-930, 0, 220, 1200), Wall(930, 0, 220, 1200), Wall(0, -470, 1960, 240),
            Pic("scenery/curtain", -720, 90, 1100),
            Pic("scenery/curtain", 720, 90, 1100).Mirrored(),
            Box(0, -330, 1760, 60, 20, "#FFFFFF", "#E3DDF0"),
            TieOf(zarir, new Vector4(230, -700, 100, 1)),
            Friend("mouse", 510, Pose.Stand, .5f, -300).Looks(-8),
            Pic("🪴", 640, -170, 300),
            Pic(PipsBack, -430, -330, 900));
    }

    /// <summary>
    /// Along the ground W is .4 or .5, and Z grows from 34 to 160 as the tie comes nearer. The
    /// mouse rides from 300 to -430 over the stretch between (500, -280) and (-480, -300), so move
    /// those together.
    /// </summary>
    static Node RoundTheGarden()
    {
        var zarir = Friend("zarir", -170, Pose.Stand, .65f, -170).Feels(Feeling.Shy);
        return InTheGarden(Mood.Day, 1, 0, 0,
            zarir,
            TieOf(zarir,
                new(-150, -180, 34, .5f), new(80, -200, 36, .4f), new(420, -180, 38, .4f), new(700, -215, 50, .4f), new(500, -280, 66, .4f),
                new(0, -270, 80, .4f), new(-480, -300, 100, .4f), new(-700, -420, 130, .4f), new(-300, -560, 160, .4f)),
            Table(370, -190, 330, 170),
            Pic("🎂", 370, 60, 190),
            Group("ride", 300, -240, 0, 0, Oval(-60, -18, 44, 44, "#5B4A78"), Oval(60, -18, 44, 44, "#5B4A78"),
                Box(0, 8, 230, 26, 13, "#4FB3FF", "#2B7CD6"), Friend("mouse", 0, Pose.Cheer, .75f, 12).Feels(Feeling.Laughs)).Moves(-430, -280, .2f, 1.4f),
            Friend("pip", 680, Pose.Mouth, 1.7f, -760).Feels(Feeling.Surprised).Looks(-8, 3));
    }

    // Whoever is near sees what sits on her head.
    static Node BeforeTheMirror()
    {
        // Pieces in the glass count from its middle, and its Mask has the Shape's radius, so they
        // end at the rounded edge. Pip and bow share x 40 inside and x -430 in front, which keeps
        // the bow on her head from both sides.
        var zarir = Friend("zarir", 770, Pose.Point, 1, -300).Looks(-8);
        return Page(Place.LivingRoom,
            zarir,
            TieOf(zarir, new(800, -330, 60, .5f), new(960, -400, 70, .4f)),
            Box(170, 60, 800, 960, 180, "#FFD56A", "#D99A2B"),
            Group("glass", 170, 60, 690, 850, new Shape { Color = "#E4F4FF", Bottom = "#B4D3F2", Radius = 140 }, new Mask { Radius = 140 },
                Friend("pip", 40, Pose.Stand, 1.5f, -600).Feels(Feeling.Happy).Looks(-6),
                Pic(RedButterfly, 40, 205, 270),
                Cut("M -300 420 L -120 420 L 200 -430 L 20 -430 Z", 0, "#FFFFFF38")),
            Pic(PipsBack, -430, -200, 1050),
            Pic(ButterflysBack, -430, 270, 300));
    }

    // The mirror sees it fly off.
    static Node OutOfTheMirror() => Page(Place.LivingRoom,
        Friend("zarir", 660, Pose.Mouth, .9f, -310).Feels(Feeling.Surprised).Looks(-6, -8),
        Friend("pip", -230, Pose.Head, 2.1f, -860).Feels(Feeling.Surprised).Looks(8, -8),
        Pic(RedButterfly, -230, 380, 300).Moves(250, 270, .4f, 1).Grows(1.25f, .4f, 1).Wobbles(10, 1.5f),
        Box(0, 0, 2060, 1220, 300, Color.Clear).Edged(150, "#FFC94D"),
        Box(0, 0, 1780, 940, 170, Color.Clear).Edged(14, "#D9932B"));

    static Node UpTheLadder()
    {
        // The tie's last point, at -700, is below the page, so its end stays out of sight.
        var zarir = Friend("zarir", 330, Pose.Hold, 1.8f, -780).Feels(Feeling.Surprised).Looks(-8, 2);
        return InTheGarden(Mood.Evening, 1.35f, -330, 20,
            zarir,
            TieOf(zarir, new Vector4(330, -700, 90, 1)),
            Friend("pip", -190, Pose.Climb, 1.15f, -420).Turned(-12).Looks(8),
            Pic(RedButterfly, 720, 200, 150),
            SeenFromNear("🌿", -900, -360, 620));
    }

    // She pulls at his cheek.
    static Node FromVeryNear() => InTheGarden(Mood.Evening, 1.8f, -330, 20,
        Friend("zarir", 260, Pose.Hold, 2.7f, -1160).Feels(Feeling.Laughs),
        Friend("pip", -600, Pose.Pull, 1, -330).AtIt().FacingRight(),
        Pic(PulledCheek, -210, -150, 560),
        Pic(RedButterfly, 620, 330, 260));

    // The tie is a swing now, and the bow is back.
    static Node TiedTogether() => InTheGarden(Mood.Night, 1.15f, 120, 0,
        Pic("🌕", 0, 110, 900),
        Group("swing", 0, 590, 0, 0,
            LongTie(new(-760, -40, 40, 1), new(-440, -560, 46, 1), new(0, -930, 54, 1), new(440, -560, 46, 1), new(760, -40, 40, 1)),
            Together("pip", Pose.Hug, "zarir", 0, 1.4f, -905),
            Pic(RedButterfly, 110, -285, 170)).Wobbles(4, .3f, .8f),
        Friend("mouse", 640, Pose.Push, .75f, -330).AtIt().Feels(Feeling.Happy),
        InLight(Night, Pic("scenery/wildflowers", -640, -400, 900)),
        SeenFromNear("🏮", 880, 400, 480));
}
