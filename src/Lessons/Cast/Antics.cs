/*
 * Lets a found picture perform for a moment and then end its show by itself. Begin adds the
 * component to one picture below the found node; from then on OnFrame turns the time since it was
 * shown into a share from 0 to 1 and gives Picture.Acts a painter for that share. Of chooses the
 * painter on the first frame, and the moves in this class keep no state, so share alone decides
 * how far they are. At the end, or when hidden, the component removes itself, and OnDestroyed
 * takes the painter away.
 */
using System.Globalization;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>
/// What a picture does that a child has just found, each in its own way: a ball bounces, a cake loses two bites, a car drives off, a trumpet plays, a flower nods,
/// a cat jumps for joy, and whoever is seen in the middle of a deed goes on with it.
/// </summary>
public sealed class Antics : Component
{
    /// <summary>
    /// Seconds for one performance: after 0.75 the share is .5.
    /// </summary>
    const double Takes = 1.5;

    delegate void Act(SKCanvas canvas, Sprite thing, SKRect box, float share);

    /// <summary>
    /// An emoji may stand in one row only, and once: ToDictionary throws on a second one, and then
    /// the whole class can't be used.
    /// </summary>
    static readonly Dictionary<string, Act> known = new (Act Act, string Things)[]
    {
        (Bounces, "⚽🏀🏐🎾🥎🏈🏉⚾🎱🪀🥚🐸🦘🦗"),
        (Drives, "🚗🚕🚙🚌🚎🏎️🚓🚑🚒🚐🛻🚚🚛🚜🛵🏍️🚲🛴🛹🚂🚃🚆🚇🚄🛒🛞🦽🎠🛷"),
        (Flies, "✈️🛩️🚁🚀🛸🪁🎈🦋🐝🪰🦟🦇🕊️☁️🪶🍃🍂🪂🫧🛰️👻"),
        (IsEaten, "🍎🍏🍐🍊🍋🍌🍉🍇🍓🫐🍈🍒🍑🥭🍍🥝🍅🥕🌽🥒🥦🥔🍠🍞🥐🥖🥨🥯🥞🧇🧀🍖🍗🥩🥓🍔🍟🍕🌭🥪🌮🍙🍦🍨🍩🍪🎂🍰🧁🥧🍫🍬🍭🥟🌶️🍆🥬🍄"),
        (Rings, "⏰🔔🛎️📞☎️📱🕰️⏱️🚨📢📣🎤📻🦷👂"),
        (Plays, "🥁🎸🎻🎺🎷🪈🪗🎹🪕🪘🎵🎶🎼🐦🦜"),
        (Shines, "☀️🌞🌝🌙🌛🌜⭐🌟✨💡🔦🕯️🔥🏮🎆🎇💎👑🏆🥇❄️🌈💛❤️🪩🧨⚡"),
        (Sways, "🌹🌷🌻🌼🌸🌺💐🪴🌱🌿🌳🌲🌴🌵🎋🌾🍀🎄🚩🏳️👕👗👖🧥🧣🩳👘🎏🎐🦒🦕🪱🐍"),
        (Rocks, "⛵🚤🛶🚢⛴️🛥️🐟🐠🐡🐳🐋🐬🦈🐙🦑🪼🦭🐢🌊🛁🛟🪣🍼🥛☕🍵🧃🥤🧋🍲🥣🍜🍯🪑🛋️🛏️🧸"),
        (Hops, "🐘🦣🦙🦥🦦🦫🦨🦡🦍🦧🐩🦚🦤🪳🦂🦞🦀🐉👣"),
        (Twirls, "🪙💿📀🎡🧭🪃🌍🌎🌏🪐🎩🧢👒🪭☂️☔🌂🎀🧵🧶"),
    }.SelectMany(kind => Each(kind.Things).Select(thing => (thing, kind.Act))).ToDictionary(t => t.thing, t => t.Act);

    /// <summary>
    /// Order and length matter, since Of picks by index for names that the table lacks.
    /// </summary>
    static readonly Act[] others = [Hops, Twirls, Bounces, Sways];

    /// <summary>
    /// Goes by text elements, not chars: a car emoji is two chars, but has to be one key.
    /// </summary>
    static IEnumerable<string> Each(string emojis)
    {
        for (var each = StringInfo.GetTextElementEnumerator(emojis); each.MoveNext();) yield return each.GetTextElement();
    }

    /// <summary>The largest picture of what was found acts, unless its lesson tells it what to do.</summary>
    internal static void Begin(Node found)
    {
        // The mark's own stars do as they are told, too.
        static bool IsMark(Component c) => c.Node.Above<Sparkling>() is not null;
        // Visible Acts outside the mark mean that the lesson directs this itself, so nothing is
        // added.
        if (found.AllBelow<Acts>(hidden: false).Any(a => !IsMark(a))) return;
        var pictures = found.AllBelow<Picture>(hidden: false).Where(p => p is { Sprite: not null, Color.A: 255 } && p.Node.Name != "wrong" && !IsMark(p));
        // MaxBy gives null when no picture is left. One that performs already isn't started again.
        if (pictures.MaxBy(p => p.Node.Width * p.Node.Height) is not { } picture || picture.Node.Get<Antics>() is not null) return;
        picture.Node.Add(new Antics());
    }

    double since;
    /// <summary>
    /// Chosen once and kept until the component goes.
    /// </summary>
    Action<SKCanvas, SKRect, float>? act;

    protected override void OnShown() => since = World.Time;

    protected override void OnFrame()
    {
        var picture = Node.Get<Picture>()!;
        var share = (float)((World.Time - since) / Takes);
        if (share >= 1 || picture.Sprite is not { } thing)
        {
            Node.Remove(this);
            return;
        }
        act ??= Of(thing);
        // A new closure each frame holds that frame's share.
        picture.Acts = (canvas, box) => act(canvas, box, share);
    }

    /// <summary>
    /// Out of sight it ends for good, instead of going on when the node is shown again.
    /// </summary>
    protected override void OnHidden() => Node.Remove(this);

    protected override void OnDestroyed()
    {
        // Otherwise the picture would keep the last painter, with its share standing still.
        if (Node.Get<Picture>() is { } picture) picture.Acts = null;
    }

    /// <summary>
    /// Pets come first, then flipbooks, which count in seconds and not in shares, then the table.
    /// For other names the sum of the chars decides, which is the same in every run: 333 % 4 is 1,
    /// so Twirls.
    /// </summary>
    static Action<SKCanvas, SKRect, float> Of(Sprite thing)
    {
        var name = thing.Name;
        if (Formed.Pictured.Contains(name)) return (canvas, box, share) => Leaps(canvas, name, box, share);
        if (Doing.Flipbook(name) is { } pages) return (canvas, box, share) => pages(canvas, box, share * (float)Takes);
        var way = known.GetValueOrDefault(name) ?? others[name.Sum(c => c) % others.Length];
        return (canvas, box, share) =>
        {
            // Moves may shift, turn and clip as they like, because Restore undoes it.
            canvas.Save();
            way(canvas, thing, box, share);
            canvas.Restore();
        };
    }

    /// <summary>
    /// So many full swings from -1 to 1. With whole or half times it is back at 0 when share is 1;
    /// as an absolute value, 1.5 gives three arcs.
    /// </summary>
    static float Wave(float share, float times) => MathF.Sin(share * times * MathF.Tau);

    // It comes to rest as it was.
    static float Calmer(float share) => 1 - share * share;

    static void Leaps(SKCanvas canvas, string pet, SKRect box, float share)
    {
        // One full wave without its sign makes two jumps. SKRect is a struct, so Offset moves only
        // this copy.
        var high = MathF.Abs(Wave(share, 1)) * box.Height * .22f;
        box.Offset(0, -high);
        Doing.PaintPet(canvas, box, pet, new(high > box.Height * .05f ? Pose.Jump : Pose.Cheer));
    }

    static void Bounces(SKCanvas canvas, Sprite thing, SKRect box, float share)
    {
        // Three bounces, whose peaks shrink to about .88, .65 and .42.
        var high = MathF.Abs(Wave(share, 1.5f)) * (1 - share * .7f);
        canvas.Translate(0, -high * box.Height * .3f);
        // Squashed on the ground and stretched in the air: at the start 1.12 wide and .88 high,
        // even where high is .6. The lower edge stays put.
        canvas.Scale(1 + (.12f - high * .2f) * (1 - share), 1 - (.12f - high * .2f) * (1 - share), box.MidX, box.Bottom);
        thing.Paint(canvas, box);
    }

    // Pictures of vehicles look to the left. They come back from the other side of a small round.
    static void Drives(SKCanvas canvas, Sprite thing, SKRect box, float share)
    {
        var far = MathF.Sin(share * MathF.PI);
        canvas.Translate(-far * box.Width * .28f, MathF.Abs(Wave(share, 6)) * -box.Height * .03f);
        // Only on the way out, with the half stretched to a whole share. Drawn before the turn and
        // the vehicle, the smoke stays level and lies behind.
        if (share < .5f) Puff(canvas, box, share * 2);
        canvas.RotateDegrees(far * 4, box.MidX, box.Bottom);
        thing.Paint(canvas, box);
    }

    /// <summary>
    /// Three puffs, a third of a round apart, grow from .07 to .17 of the width while they drift to
    /// the right, and fade together.
    /// </summary>
    static void Puff(SKCanvas canvas, SKRect box, float share)
    {
        for (var i = 0; i < 3; i++)
        {
            var size = box.Width * (.07f + .1f * ((share + i / 3f) % 1));
            Ink.Oval(canvas, box.Right + box.Width * .16f * ((share + i / 3f) % 1), box.Bottom - box.Height * .24f, size, size, Color.White.Fade(.9f * (1 - share)));
        }
    }

    static void Flies(SKCanvas canvas, Sprite thing, SKRect box, float share)
    {
        var round = Calmer(share);
        // The cosine less 1 is never above 0, so it rises twice from its place and doesn't sink
        // below it.
        canvas.Translate(Wave(share, 1) * box.Width * .16f * round, (MathF.Cos(share * 2 * MathF.Tau) - 1) * box.Height * .12f * round);
        canvas.RotateDegrees(Wave(share, 1) * 14, box.MidX, box.MidY);
        thing.Paint(canvas, box);
    }

    static void IsEaten(SKCanvas canvas, Sprite thing, SKRect box, float share)
    {
        // Whole for .3 seconds, one bite until .75, two until 1.38, then whole again to end as it
        // began.
        var bites = share is < .2f or > .92f ? 0 : share < .5f ? 1 : 2;
        canvas.Translate(box.MidX, box.MidY);
        canvas.RotateDegrees(bites == 0 ? 0 : Wave(share, 4) * 4);
        canvas.Save();
        if (bites > 0) Bites.Clip(canvas, thing, box.Width, bites);
        thing.Paint(canvas, SKRect.Create(-box.Width / 2, -box.Height / 2, box.Width, box.Height));
        // Lifts the clip, so that crumbs aren't cut off with the bites.
        canvas.Restore();
        // Crumbs take their colour from just below the middle; where that is clear, none fall.
        if (bites == 0 || thing.ColorAt(.5f, .56f) is not { A: > 0 } colour) return;
        for (var i = 0; i < 6; i++)
        {
            // Six crumbs start a sixth of a fall apart, and each begins anew at the top after 1.
            var falls = (share * 2 + i / 6f) % 1;
            Ink.Oval(canvas, box.Width * (.3f + i % 3 * .07f), box.Height * (falls * .5f - .05f), box.Width * .035f, box.Width * .03f, colour.Fade(1 - falls));
        }
    }

    static void Rings(SKCanvas canvas, Sprite thing, SKRect box, float share)
    {
        // Turns about a point near the top, as a hanging bell does.
        canvas.RotateDegrees(Wave(share, 9) * 12 * Calmer(share), box.MidX, box.Top + box.Height * .2f);
        thing.Paint(canvas, box);
    }

    static void Plays(SKCanvas canvas, Sprite thing, SKRect box, float share)
    {
        for (var i = 0; i < 3; i++)
        {
            var up = share * 1.3f - i * .2f;
            // Notes start one after another, the third at a share of about .31. Skipping the rest
            // also keeps the alpha within a byte.
            if (up is < 0 or > 1) continue;
            using var ink = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * (1 - up))) };
            var size = box.Width * .2f;
            ((Sprite)(i % 2 == 0 ? "🎵" : "🎶")).Paint(canvas, SKRect.Create(box.Left + box.Width * (.1f + i * .32f), box.Top + box.Height * (.25f - up * .5f), size, size), ink);
        }
        canvas.RotateDegrees(Wave(share, 3) * 7, box.MidX, box.MidY);
        thing.Paint(canvas, box);
    }

    static void Shines(SKCanvas canvas, Sprite thing, SKRect box, float share)
    {
        var glow = MathF.Sin(share * MathF.PI);
        using (var ray = Ink.Pen(((Color)"#FFD84A").Fade(glow), box.Width * .03f))
            for (var i = 0; i < 12; i++)
            {
                // Twelve rays, 30 degrees apart, turn by one radian in all; they grow from .02 to
                // .14 of the width and back.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + share);
                var (near, far) = (box.Width * .52f, box.Width * (.54f + .12f * glow));
                canvas.DrawLine(box.MidX + cos * near, box.MidY + sin * near, box.MidX + cos * far, box.MidY + sin * far, ray);
            }
        canvas.Scale(1 + .07f * Wave(share, 2) * Calmer(share), 1 + .07f * Wave(share, 2) * Calmer(share), box.MidX, box.MidY);
        thing.Paint(canvas, box);
    }

    static void Sways(SKCanvas canvas, Sprite thing, SKRect box, float share)
    {
        // With the origin at the foot, the skew moves the top and leaves the foot where it stands.
        canvas.Translate(box.MidX, box.Bottom);
        canvas.Skew(Wave(share, 2) * .2f * Calmer(share), 0);
        thing.Paint(canvas, SKRect.Create(-box.Width / 2, -box.Height, box.Width, box.Height));
    }

    static void Rocks(SKCanvas canvas, Sprite thing, SKRect box, float share)
    {
        // It bobs twice during one and a half rolls.
        canvas.Translate(0, Wave(share, 2) * box.Height * .05f);
        canvas.RotateDegrees(Wave(share, 1.5f) * 11 * Calmer(share), box.MidX, box.Bottom);
        thing.Paint(canvas, box);
    }

    static void Twirls(SKCanvas canvas, Sprite thing, SKRect box, float share)
    {
        // Two turns that slow down: at half time one and a half are done, and the picture is
        // mirrored.
        var turned = MathF.Cos(share * (2 - share) * 2 * MathF.Tau);
        // Keeps a thin edge, never a width of 0, and the sign that mirrors it.
        canvas.Scale(MathF.CopySign(MathF.Max(.06f, MathF.Abs(turned)), turned), 1, box.MidX, 0);
        thing.Paint(canvas, box);
    }

    static void Hops(SKCanvas canvas, Sprite thing, SKRect box, float share)
    {
        // Three hops, each lower than the last, during one sway to the right and left.
        canvas.Translate(Wave(share, 1) * box.Width * .08f, -MathF.Abs(Wave(share, 1.5f)) * box.Height * .18f * (1 - share * .5f));
        canvas.RotateDegrees(Wave(share, 1.5f) * 9 * Calmer(share), box.MidX, box.Bottom);
        thing.Paint(canvas, box);
    }
}
