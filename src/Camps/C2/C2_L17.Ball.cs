/*
 * Plays a party in five scenes, each a list of spoken lines with a page from AtTheBall. AtTheBall
 * zooms and tints only the hall, so the guests keep their own size and colours in front of it. The
 * scenes hide things by order: what is listed later lies in front, which is how curtains and the
 * table cover the guests. Curtain and Tail are sprites drawn here, and have to be registered under
 * these names before a scene asks for them.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A masked ball in a castle: whoever hides behind a curtain is known by ears and tails.
public sealed partial class C2_L17
{
    const string Curtain = "curtain with a golden hem", Tail = "fox's tail";

    [ModuleInitializer]
    internal static void PaintTheBall()
    {
        Sprite.Paint(Curtain, 768, canvas =>
        {
            const float fold = 120;
            // T mirrors the last control point, so the lower edge swings by turns down to 745 and
            // up to 705, one swing per fold: 720 / 120 = 6.
            using var cloth = SKPath.ParseSvgPathData("M 24 0 H 744 V 725 Q 684 765 624 725 T 504 725 T 384 725 T 264 725 T 144 725 T 24 725 Z");
            // The first and last colours are equal, so the repeated gradient shows no seam between
            // folds.
            using var folds = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateLinearGradient(new(24, 0), new(24 + fold, 0), [(Color)"#0E6F6B", (Color)"#1FA396", (Color)"#5FD6C0", (Color)"#1C9A8E", (Color)"#0E6F6B"], [0, .28f, .48f, .75f, 1], SKShaderTileMode.Repeat),
            };
            canvas.DrawPath(cloth, folds);
            Drawn.Line(canvas, "M 30 700 Q 84 740 144 700 T 264 700 T 384 700 T 504 700 T 624 700 T 738 700", "#FFD56A", 20);
        });
        Sprite.Paint(Tail, 512, canvas =>
        {
            Drawn.Line(canvas, "M 40 420 C 190 470 300 400 310 270 C 316 190 340 130 400 100", "#F58A34", 128);
            // Drawn second, or the orange would cover the white tip.
            Drawn.Line(canvas, "M 352 150 Q 370 116 404 98", "#FFFFFF", 122);
        });
    }

    // Seen from near and from afar, by day and by candlelight.
    static Node AtTheBall(Color light, float zoom, float x, float y, params IEnumerable<IPiece?> with) => new Node("page")
    {
        With =
        {
            Group("hall", x, y, World.Width, World.Height,
                new Picture("scenery/castle hall") { Touchable = false },
                AsOne(SideBySide(3, 620).Select(at => Pic("scenery/castle window", at, 170, 620).Floating())),
                AsOne(SideBySide(4, 620).Select(at => Pic("scenery/candles", at, 190, 330).Floating())),
                Box(0, 0, 1960, 1120, 0, light)).Sized(zoom),
            with,
        },
    }.Fill();

    /// <summary>
    /// Both have to let the hall show through, as their box lies over it.
    /// </summary>
    static readonly Color afternoon = "#FFB86B30", candlelight = "#3A1A6E90";

    static Node Hung(float x, float wide) => Stretched(Curtain, x, 130, wide, 900);

    public Node V1() => Story(
        ([("pip", "Welcome to my party! Everyone has a mask."), ("pip", "Who is who?")], BehindTheCurtains()),
        ([("pip", "A robot? It's very big!"), ("bear", "It's me, Bear!")], BigRobot()),
        ([("pip", "A frog? It has two long ears!"), ("rabbit", "It's me, Rabbit!")], FrogAtTheTable()),
        ([("fox", "Ha, ha, ha! I'm a clown!"), ("pip", "You have a long orange tail. It's Fox!")], ClownWithATail()),
        ([("fox surprised", "Oh no, my tail! Yes, it's me!"), ("pip", "Let's dance!")], ByCandlelight()));

    // They look out, and hide again.
    static Node BehindTheCurtains()
    {
        // From 4.2 seconds the guest slips 90 to the right, behind a curtain listed later: Bear
        // goes from -300 to -210, and his curtain covers -270 to -10. The tail is a piece of its
        // own at 870, past the last curtain's edge at 850, so it stays in sight when Fox has gone.
        static Node Hides(Node guest) => guest.Moves(guest.Position.X + 90, guest.Position.Y, 4.2f, .5f);
        return AtTheBall(afternoon, 1, 0, 0,
            Hides(Masked(Friend("bear", -300, y: -300), "🤖")),
            Hides(Masked(Friend("rabbit", 150, size: .95f, y: -300), "head of a frog", size: .98f)),
            Hides(Masked(Friend("fox", 590, size: 1.05f, y: -300), Clown)),
            Pic(Tail, 870, -100, 260).Floating().Wobbles(8, 1).Wobbles(8, 4.8f),
            Hung(-140, 260), Hung(310, 260), Hung(730, 240),
            Friend("pip", -690, Pose.Wave, 1.6f, -640).Looks(8).Does(Pose.Shoulders, 4));
    }

    static Node BigRobot()
    {
        // Kept in a variable because the page shows this node and the mask's onto needs the same
        // one.
        var pip = Friend("pip", -560, Pose.PointUp, .8f).Feels(Feeling.Surprised).Looks(8, -8);
        return AtTheBall(afternoon, 1.5f, 250, -60,
            pip,
            Masked(Friend("bear", 280, Pose.Wave, 1.9f, -800).Looks(-8, 5), "🤖", 2.4f, onto: pip),
            Hung(880, 330));
    }

    // The mask falls on the only one who is a frog.
    static Node FrogAtTheTable()
    {
        var frog = Friend("🐾🐸", 640, Pose.Sit, .6f, -280).Feels(Feeling.Surprised).Looks(-8);
        return AtTheBall(afternoon, 1.3f, -300, 60,
            Friend("pip", -560, Pose.Point, 1.15f, -520).Looks(8, -4).Does(Pose.Clap, 3.4f),
            Masked(Friend("rabbit", 60, Pose.Stand, 1.35f, -560).Looks(-8), "head of a frog", 2.6f, .98f, frog),
            Box(0, -430, 1980, 320, 0, "#FFFFFF", "#E6DDF2"),
            Pic("🎂", -250, -150, 330),
            frog);
    }

    /// <summary>
    /// The curtain covers -170 to 350 and lies over the left part of the tail, which starts at 140,
    /// so the tail seems to come from behind it.
    /// </summary>
    static Node ClownWithATail() => AtTheBall(afternoon, 1.3f, 100, 20,
        Masked(Friend("fox", -230, Pose.Stand, 1.6f, -560), Clown),
        Pic(Tail, 450, -60, 620).Floating().Wobbles(6, .4f).Wobbles(10, 3),
        Hung(90, 520),
        Friend("pip", 760, Pose.Think, 1.2f, -480).Looks(-8).Does(Pose.Point, 2.4f).Feels(Feeling.Laughs, 2.8f));

    static Node ByCandlelight() => AtTheBall(candlelight, 1.1f, 0, 0,
        new Confetti(),
        Friend("bear", -250, Pose.Dance, .7f, -220).Looks(8),
        Friend("rabbit", 760, Pose.Dance, .75f, -220).Looks(-8),
        Masked(Friend("fox", 240, Pose.Head, 1.5f, -480).Does(Pose.Dance, 3), Clown, .6f),
        Friend("pip", -680, Pose.Dance, 1.6f, -640).Looks(8));
}
