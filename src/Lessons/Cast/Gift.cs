/*
 * Turns a found picture into a small scene, chosen by the picture's name. Comes looks for the
 * leading friend, then tries hats, deeds, runners and flyers in that order, and a name in none of
 * them does nothing. Hats and deeds fly a copy to the friend and take effect only when it lands;
 * runners and flyers get a routine that the current part runs. The copies live in the sky and
 * destroy themselves at the end of their way.
 */
using System.Globalization;

namespace Kestova.Lessons;

/// <summary>What becomes of a picture that the child has found: the friend who leads eats it, wears it or plays it, and whatever has legs, wings or wheels comes out and is off.</summary>
static class Gift
{
    /// <summary>
    /// The first row that holds the name wins. Without a match the lookup gives a default tuple
    /// whose Things is null, which is why Comes tests for that.
    /// </summary>
    static readonly (Pose Pose, HashSet<string> Things)[] deeds =
    [
        (Pose.Eat, All("🍎🍏🍐🍊🍋🍌🍉🍇🍓🫐🍈🍒🍑🥭🍍🥝🍅🥕🌽🥒🥦🍞🥐🥖🥨🥯🥞🧇🧀🍖🍗🥩🥓🍔🍟🍕🌭🥪🌮🥚🍿🍙🍤🍦🍨🍩🍪🎂🍰🧁🥧🍫🍬🍭🥜🥟",
            "toast", "sausage", "pancake", "marshmallow", "boiled egg", "rice dumpling", "whole pizza", "candy floss", "corn dog")),
        (Pose.Drink, All("🥛☕🍵🧃🥤🧋", "lemonade", "tea", "glass of milk", "glass of water", "glass of orange juice", "glass of apple juice", "glass of grape juice")),
        (Pose.Drum, All("🥁")),
        (Pose.PlayTheGuitar, All("🎸")),
        (Pose.PlayTheViolin, All("🎻")),
        (Pose.Phone, All("📱📞")),
        (Pose.TakeAPhoto, All("📷📸")),
        (Pose.Read, All("📖📕📗📘📙", "comic")),
        (Pose.Kick, All("⚽")),
        (Pose.Sweep, All("🧹")),
        (Pose.BrushTeeth, All("🪥")),
        (Pose.Hold, All("🧸🎁🏆💐🌹🌷🌻🌼🪁🎈🔑🗝️🪀🪆🎒👜🧺🏀🏐🎾🪄🔔⏰🔦🧦🧤🧣👕👗👟📚✏️🖍️🍯", "rubber duck", "pillow", "towel", "cushion", "net")),
    ];

    static readonly HashSet<string>
        hats = All("🎩🧢👒👑⛑️🎓", "cook's hat", "nightcap", "paper crown", "paper hat", "peaked cap", "woolly hat", "witch's hat", "fire helmet", "builder's helmet", "bike helmet"),
        runners = All("🐕🐩🐈🐎🐄🐂🐃🐖🐏🐑🐐🐇🐘🦒🦓🐫🐪🦏🦛🐒🦍🐅🐆🦘🐁🐀🐿️🦔🐓🐧🦆🦢🦃🦌🐢🐊🦖🦕🦄🚗🚕🚙🚌🚎🏎️🚓🚑🚒🚐🛻🚚🚛🚜🚲🛵🏍️🚂🛴"),
        flyers = All("🐦🦜🦅🦉🐉🐲🦇🐝🦋🐞✈️🚁🚀🛸", "hot-air balloon");

    static HashSet<string> All(string emojis, params string[] names)
    {
        var all = names.ToHashSet();
        // Goes by text elements, not chars: 🗝️ is three chars but one name, and split up it would
        // match no sprite.
        for (var each = StringInfo.GetTextElementEnumerator(emojis); each.MoveNext();) all.Add(each.GetTextElement());
        return all;
    }

    /// <summary>Lets the picture come out of its card.</summary>
    public static void Comes(Sprite thing, Node card)
    {
        // Without a running part, a sky or a leader nothing happens. The leader is the tallest
        // visible actor left of 510 that is under no button or mask.
        if (World.Current.The<GameManager>() is not { CurrentPart: { } part, sky: { } sky } || LeaderOf(part) is not { } leader) return;
        var hand = leader.Node.Middle;
        if (hats.Contains(thing.Name))
        {
            // A hat replaces only another hat; whatever else the friend wears stays on, and then
            // nothing flies.
            if (leader.Wears is null || hats.Contains(leader.Wears.Name)) Fly(hand + new Vector2(0, leader.Node.Height * .4f)).Then(() => leader.Wears = thing);
        }
        else if (deeds.FirstOrDefault(d => d.Things.Contains(thing.Name)) is { Things: not null } deed) Fly(hand).Then(() => leader.Gets(thing, deed.Pose, 1.8f));
        // Where something grows there is no room to run.
        else if (part.Node.Below<Growing>() is not null) return;
        else if (runners.Contains(thing.Name)) part.Run(Leave(hops: true));
        else if (flyers.Contains(thing.Name)) part.Run(Leave(hops: false));

        Node Copy(float size)
        {
            var copy = sky.Add(Make.Pic(thing, 0, 0, size));
            // Starts where the card is, whatever the sky's own coordinates are.
            copy.WorldPosition = card.Middle;
            return copy;
        }

        Tween Fly(Vector2 place)
        {
            var copy = Copy(150);
            return copy.JumpTo(place, .5f, to: .8f).Then(copy.Destroy);
        }

        // Everything in our pictures looks to the left, where the friend stands.
        Steps Leave(bool hops)
        {
            var copy = Copy(190);
            // Runners land 260 to the right of the leader, below the leader's middle; flyers start
            // from 760 and climb to 910 on their way out.
            var ground = new Vector2(leader.Node.Middle.X + 260, hops ? leader.Node.Middle.Y - leader.Node.Height * .3f : 760);
            yield return copy.JumpTo(ground, .5f, to: 1);
            copy.MoveWorldTo(new(-200, ground.Y + (hops ? 0 : 150)), 1).Ease(Ease.In).Then(copy.Destroy);
            // Destroying the copy at -200 ends this loop; until then it hops every quarter second,
            // about four times.
            while (hops && copy.Alive())
            {
                copy.Shake(6, .25f);
                yield return .25f;
            }
        }
    }

    // Who stands at the left and can't be tapped.
    static Actor? LeaderOf(Part part) => part.Node.AllBelow<Actor>(hidden: false)
        .Where(a => a.Node.Middle.X < 510 && a.Node.Above<Button>() is null && a.Node.Above<Mask>() is null)
        .MaxBy(a => a.Node.Height);
}
