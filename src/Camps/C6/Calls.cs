namespace Kestova.Camps;

/// <summary>What people do on the phone: "speak", "video call", "hang up", "wrong number"; who is on the other side, and phones whose receivers are picked up and laid down.</summary>
static class Calls
{
    public const string Speak = "speak", VideoCall = "video call", HangUp = "hang up", WrongNumber = "wrong number", Message = "text message", Ring = "🔔",
        OffTheHook = "phone off the hook", Receiver = "receiver", SnailAtHome = "snail at home", Hand = "🫳🏻",
        DarkTablet = "dark tablet", PipCalls = "pip on a tablet", Kiss = "kiss on the glass";

    /// <summary>On the left somebody is at home, and beside the line is whoever has answered.</summary>
    public static Node Between(Node here, Node there, Mood hour = Mood.Day, params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, hour,
    [
        here,
        Group("there", 340, 0, 1240, World.Height, new Mask(), Photo(there, 0, 0, World.Width)),
        Flat("line", -280, 0, 24, World.Height, Color.White, 0),
        .. with,
    ]);

    /// <summary>Hangs by its feet, or stands on its head: they are at its place.</summary>
    public static Node UpsideDown(Node friend) => friend.Turned(180).Floating().Meant();

    /// <summary>A curly cord hangs between a phone and its receiver.</summary>
    public static Node Curly(float x, float y, float toX, float toY) => Cord("#B91F5C", 12, Enumerable.Range(0, 141).Select(i =>
    {
        var (share, (sin, cos)) = (i / 140f, MathF.SinCos(i * .8f));
        return new Vector2(float.Lerp(x, toX, share) + 17 * cos, float.Lerp(y, toY, share) - 80 * MathF.Sin(share * MathF.PI) + 17 * sin);
    }));

    public static Node Facing(this Node friend, bool right)
    {
        friend.Get<Actor>()!.FacesRight = right;
        return friend;
    }

    /// <summary>Somebody has the receiver at the ear. Whoever stands on the left has the phone on the left, too.</summary>
    public static Node AtThePhone(Node friend, float x, float y, float size)
    {
        var (actor, side) = (friend.Get<Actor>()!, friend.Position.X < 0 ? -1 : 1);
        (actor.Pose, actor.Holds) = (Pose.Phone, "📞");
        return AsOne(
            Pic(OffTheHook, x, y, size).Floating(), friend,
            Curly(x - side * size * .3f, y - size * .3f, friend.Position.X + side * friend.Height * .27f, friend.Position.Y + friend.Height * .56f));
    }

    /// <summary>The receiver is laid down.</summary>
    /// <param name="hand">None where somebody stands there who does it.</param>
    public static Node HungUp(float x, float y, float size, float at, Sprite? hand = null) => AsOne(
        Pic(OffTheHook, x, y, size).Floating(),
        AsOne(Pic(Receiver, x, y, size).Floating(), hand is null ? null : Pic(hand, x + size * .06f, y + size * .4f, size * .5f))
            .At(0, size * .3f).Moves(0, 0, at, .5f));

    /// <summary>A tablet with somebody on its screen.</summary>
    public static Node Tablet(float x, float y, float width, params IEnumerable<IPiece?> screen) => Panel(
        "tablet", x, y, width, width * .64f, "#2E3445",
        Group("screen",
            0, 0, width * .92f, width * .55f,
            [new Mask { Radius = 30 }, new Shape { Color = "#CDEBFF", Bottom = "#9CCBF6", Touchable = false }, .. screen]));

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Speak, 512, canvas =>
        {
            Actor.Paint(canvas, SKRect.Create(-70, 20, 560, 740), "fox", Pose.Phone, feeling: Feeling.Shouts);
            foreach (var (x, bend) in new[] { (396f, 60f), (436, 90), (476, 120) }) Drawn.Line(canvas, FormattableString.Invariant($"M {x} {250 - bend} Q {x + bend / 3} 250 {x} {250 + bend}"), "#FF8A3D", 18);
        });
        Sprite.Paint(VideoCall, 512, canvas =>
        {
            Frame(canvas, "#CDEBFF", "#9CCBF6");
            Drawn.Put(canvas, "👵🏻", 96, 112, 300);
            Drawn.Fill(canvas, "M 346 296 H 462 V 406 H 346 Z", "#FFF1A8", "#FFE07A");
            Drawn.Put(canvas, Role.Of("pip").Head, 356, 302, 98);
        });
        Sprite.Paint(DarkTablet, 512, canvas => Frame(canvas, "#4A5270", "#2E3445"));
        Sprite.Paint(PipCalls, 512, canvas =>
        {
            Frame(canvas, "#FFF1A8", "#FFE07A");
            Drawn.Put(canvas, Role.Of("pip").Head, 116, 112, 290);
        });
        // Lips that are pressed flat.
        Sprite.Paint(Kiss, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 256 130 C 200 60 70 90 70 226 C 40 350 160 450 256 450 C 352 450 472 350 442 226 C 442 90 312 60 256 130 Z", "#FF8FA6", "#E8476B");
            Drawn.Line(canvas, "M 190 190 L 150 130 M 256 200 V 160 M 322 190 L 362 130 M 190 330 L 156 386 M 256 346 V 406 M 322 330 L 356 386", "#D23C60", 14);
            Drawn.Fill(canvas, Oval(256, 264, 62, 34), "#6E1730", "#4A0F20");
        });
        // The bubble without its mouth: this one was written.
        Sprite.Paint(Message, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 90 40 H 422 Q 492 40 492 110 V 290 Q 492 360 422 360 H 220 L 110 470 L 130 360 H 90 Q 20 360 20 290 V 110 Q 20 40 90 40 Z", "#4FB4FF", "#2A7FE0");
            Drawn.Line(canvas, "M 100 140 H 300 M 100 220 H 250", Color.White, 32);
            Drawn.Put(canvas, "❤️", 310, 130, 150);
        });
        Sprite.Paint(OffTheHook, 512, canvas =>
            Drawn.Part(canvas, "☎️", "M 0 262 H 106 Q 124 230 146 222 H 161 V 176 H 194 V 222 H 321 V 176 H 355 V 222 H 370 Q 390 230 406 262 H 512 V 512 H 0 Z"));
        Sprite.Paint(Receiver, 512, canvas =>
            Drawn.Part(canvas, "☎️", "M 0 0 H 512 V 262 H 406 Q 390 230 370 222 V 206 H 146 V 222 Q 124 230 106 262 H 0 Z"));
        Sprite.Paint(HangUp, 512, canvas =>
        {
            Drawn.Put(canvas, OffTheHook, 56, 130, 400);
            Drawn.Put(canvas, Receiver, 56, 16, 400);
            Drawn.Put(canvas, Hand, 152, -45, 210);
            // Down, and not up.
            foreach (var x in new[] { 60, 452 }) Drawn.Fill(canvas, $"M {x - 20} 4 H {x + 20} V 50 H {x + 46} L {x} 104 L {x - 46} 50 H {x - 20} Z", "#FFC93C", "#F2A72E");
        });
        // Somebody wants to speak to Fox, and that isn't Fox.
        Sprite.Paint(WrongNumber, 512, canvas =>
        {
            Actor.Paint(canvas, SKRect.Create(-90, 90, 480, 640), "👨🏻‍💼", Pose.Phone, feeling: Feeling.Surprised);
            Drawn.Fill(canvas, "M 386 8 A 118 110 0 1 1 350 222 L 306 262 L 312 202 A 118 110 0 0 1 386 8 Z", "#CDEBFF", "#9CCBF6");
            Drawn.Put(canvas, Role.Of("fox").Head, 308, 32, 166);
            Drawn.Put(canvas, "❌", 320, 46, 140);
        });
        // Only its eyes look out.
        Sprite.Paint(SnailAtHome, 512, canvas =>
        {
            canvas.Scale(2.35f);
            canvas.Translate(-140, -224);
            Drawn.Part(canvas, "snail sleeps", Oval(263, 334, 91, 105), 500);
            Drawn.Fill(canvas, Oval(206, 372, 64, 72), "#D9996A", "#8E5236");
            Drawn.Fill(canvas, Oval(208, 376, 52, 60), "#5A2A22", "#2E1512");
            canvas.Translate(96, 196);
            canvas.Scale(.72f);
            Drawn.Part(canvas, "snail stands", Oval(115, 226, 33, 36) + Oval(195, 230, 33, 36), 500);
        });

        static void Frame(SKCanvas canvas, Color screen, Color bottom)
        {
            Drawn.Fill(canvas, "M 40 70 H 472 Q 506 70 506 104 V 408 Q 506 442 472 442 H 40 Q 6 442 6 408 V 104 Q 6 70 40 70 Z", "#3B4258", "#232839");
            Drawn.Fill(canvas, "M 40 98 H 472 V 414 H 40 Z", screen, bottom);
        }

        static string Oval(int x, int y, int wide, int high) => $"M {x - wide} {y} A {wide} {high} 0 0 1 {x + wide} {y} A {wide} {high} 0 0 1 {x - wide} {y} Z ";
    }
}
