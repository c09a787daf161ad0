/*
 * Tells the story of Mum's present, line by line, with a picture drawn for each line. V1 holds the
 * words and calls one small method per line for the picture, and these build on Pip, Bloom and the
 * shared drawing helpers. No state is kept, so the pictures don't depend on one another, except
 * that the amounts drawn must fit the amounts spoken. Within a picture the order of the list is
 * the order of depth, with the last in front.
 */
using static Kestova.Camps.CloseUps;

namespace Kestova.Camps;

// Mum's present.
public sealed partial class C6_L07
{
    /// <summary>
    /// V8 draws Pip with this as well, and at the end of its quiz relies on the default size and y,
    /// so a new default moves her there too.
    /// </summary>
    static Node Pip(float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => Friend("pip", x, pose, size, y, holds);

    /// <summary>
    /// Each bracket is one step of the story, and a step with two tuples lets two speakers follow
    /// each other. Pip has twenty dollars, the bunch costs twenty-four, and the rose for two leaves
    /// her eighteen to save. The pictures repeat these amounts as coins and price tags, so change
    /// them together.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip", "One, two … twenty dollars! It's for Mum's present.", TwentyCoins())],
        [("pip", "How much is the hat, please?", AGardenToWear())],
        [(Seller, "It's ninety dollars.", NinetyDollars()), ("pip", "That's expensive!", TooMuch())],
        [("pip", "And how much are these?", WithTwoBees())],
        [(Seller, "They're twenty-four dollars.", TwentyFour()), ("pip", "Oh no! I need four more!", FourMore())],
        [("fox", "I have two dollars, but not four.", InFoxsPocket())],
        [("pip", "Is there anything cheaper?", Cheaper()), (Seller, "One flower is two dollars.", OneFlower())],
        [("pip", "One rose, please! Then I can save up for the hat.", AtTheStall())],
        [("pip", "It's only one, Mum.", OnlyOne()), ("mum", "It's the best flower in the world!", TheBestFlower())],
        [("fox", "Hello! This one is from me.", AtTheDoor())],
        [("bear", "And this one is from me.", MoreFriends())],
        [("mum", "What a big bunch! Into the bath with it!", InTheBath())]);

    /// <summary>
    /// i &lt; 10 chooses the heap, i % 10 the height in it. Coin 0 lies at the bottom left at -40,
    /// -290, and coin 19 on top of the right heap at 790 + 6, -290 + 9 * 34 = 16. The times run
    /// from .1 to 1.62, about as long as it takes to fill both heaps by eye.
    /// </summary>
    static Node TwentyCoins() => View(Place.Bedroom, 1.5f, 200, 40,
    [
        Pip(-420, Pose.Count, 1.8f, -560).Feels(Feeling.Happy),
        NearTable(-230, "#8FD3F5"),
        Pic("piggy-bank", 370, 10, 600).Wobbles(14, .1f).Wobbles(14, .8f),
        // Two heaps of ten.
        .. Enumerable.Range(0, 20).Select(i => Oval((i < 10 ? -40 : 790) + i * 7 % 3 * 6, -290 + i % 10 * 34, 230, 84, "#FFE07A", "#E59A2A").Comes(.1f + i * .08f)),
    ]);

    static Node AGardenToWear() => View(Place.Market, 1.5f, -200, 40,
        Pip(-520, Pose.PointUp, 1.3f, -470).FacingRight().Feels(Feeling.Happy),
        Table(280, -430, 760, 250, "#FFB3C7"),
        Big("garden hat", 280, 130, 700),
        Pic("🐝", 700, 420, 130).Moves(430, 390, .2f, 2));

    static Node NinetyDollars() => View(Place.Market, 1.9f, 200, 0,
        Friend(Seller, -440, Pose.Point, 1.5f, -680).FacingRight(),
        NearTable(-200, "#FFB3C7"),
        Pic("garden hat", 360, 60, 720),
        PriceTag("$90", 690, -230, 200).Comes(.3f).Wobbles(7, .7f));

    static Node TooMuch() => View(Place.Market, 2.4f, -260, -60,
        Big("garden hat", 0, 220, 1000),
        PriceTag("$90", 520, 0, 330).Turned(12),
        Pip(-60, Pose.Head, .75f, -430).Feels(Feeling.Surprised));

    static Node WithTwoBees() => View(Place.Market, 1.4f, 300, 60,
        Near("fruit stall", 560, -80, 700),
        Pic("💐", 60, 70, 620).Floating(), Pic("🪣", 130, -240, 360),
        Pip(-510, Pose.Point, 1.35f, -460).FacingRight().Feels(Feeling.Content),
        Pic("🐝", -160, 380, 130).Moves(300, 380, 0, 3),
        Pic("🐝", 460, 180, 130).Moves(60, 400, .5f, 3));

    static Node TwentyFour() => View(Place.Market, 1.8f, -260, 20,
        Friend(Seller, -330, Pose.Hold, 1.35f, -570, "💐").Feels(Feeling.Happy),
        PriceTag("$24", 660, 120, 220).Comes(.4f));

    /// <summary>
    /// The coins use the rule of TwentyCoins with smaller steps. The empty rings begin at x 370,
    /// clear of the right heap at 190, and are 140 apart. They come .25 after one another, so that
    /// the four can be counted.
    /// </summary>
    static Node FourMore() => View(Place.Market, 1.5f, 0, 200,
    [
        Pip(-430, Pose.Hold, 1.55f, -500, ThePurse).Feels(Feeling.Worried),
        Table(420, -430, 1060, 330, "#FFE9B8"),
        // Two heaps of ten, and four places are empty.
        .. Enumerable.Range(0, 20).Select(i => Oval((i < 10 ? 20 : 190) + i * 7 % 3 * 5, -85 + i % 10 * 28, 150, 62, "#FFE07A", "#E59A2A")),
        .. Enumerable.Range(0, 4).Select(i => Oval(370 + i * 140, -85, 124, 62, "#FFFFFF90").Edged(8, "#E5484D").Comes(.2f + i * .25f)),
    ]);

    static Node InFoxsPocket() => View(Place.Market, 1.7f, 260, 0,
        Friend("fox", -200, Pose.Explain, 1.65f, -620).Feels(Feeling.Shy),
        Table(430, -430, 640, 330, "#FFE9B8"),
        Coin(100, 250, 10, 170).Comes(.2f), Coin(100, 440, 10, 170).Comes(.6f), Pic("🍪", 640, 20, 190).Comes(1));

    /// <summary>
    /// Flower and bucket are made as a pair, flower first, so that the bucket hides the end of the
    /// stem.
    /// </summary>
    static Node Cheaper() => View(Place.Market, 1.8f, 260, 20,
    [
        Pip(-300, Pose.Beg, 1.7f, -540).Feels(Feeling.Sad),
        .. new[] { "🌷", "🌻", "🌹" }.SelectMany((flower, i) => new[] { Pic(flower, 380 + i * 210, 20, 360), Pic("🪣", 380 + i * 210, -230, 260) }),
    ]);

    static Node OneFlower() => View(Place.Market, 1.6f, -200, 40,
        Friend(Seller, 300, Pose.Hold, 1.3f, -540, "🌹").Feels(Feeling.Happy),
        Pip(-630, Pose.Clap, .95f).FacingRight().Feels(Feeling.Happy),
        PriceTag("$2", -420, 250, 200).Comes(.8f));

    // Fox has an idea.
    static Node AtTheStall() => View(Place.Market, 1.4f, 100, 40,
        Friend("fox", 690, Pose.Think, 1.05f, -430).Looks(-8, 4),
        Pic("💡", 690, 350, 170).Comes(1.8f),
        Friend(Seller, 100, Pose.Hold, 1.2f, -470, "🌹").Feels(Feeling.Happy),
        Pip(-480, Pose.Hold, 1.35f, -440, "🪙").FacingRight().Feels(Feeling.Happy));

    static Node OnlyOne() => View(Place.Kitchen, Mood.Evening, 1.6f, 200, 60,
        Pip(-60, Pose.Hold, 1.7f, -560, "🌹").Feels(Feeling.Shy));

    /// <summary>
    /// Rose, vase and table are listed from back to front: the vase overlaps the foot of the rose,
    /// which therefore seems to stand in it.
    /// </summary>
    static Node TheBestFlower() => View(Place.Kitchen, Mood.Evening, 1.5f, -200, 60,
        Together("mum", Pose.Hug, "pip", 0, 1.4f, -480),
        Pic("❤️", 520, 260, 220).Comes(.4f), Pic("🌹", -640, 110, 330), Pic("vase", -640, -90, 230), Table(-640, -430, 400, 240, "#FFB3C7"));

    static Node AtTheDoor() => View(Place.Room, Mood.Evening, 1.3f, 0, 40,
        Near("open door", 420, -30, 900),
        Friend("fox", 420, Pose.Hold, 1.25f, -440, "🌷"),
        Friend("mum", -430, Pose.Stand, 1.3f, -450).FacingRight().Feels(Feeling.Surprised)).Bare();

    /// <summary>
    /// The index sets start, goal and flower. Owl goes from 1500 to 680 with a sunflower, Bear from
    /// 1380 to -670 with a rose. All walk for the same 1.4, so those with a longer way are faster
    /// and nobody comes late. Another friend would need a smaller step than 450 to find room on the
    /// left.
    /// </summary>
    static Node MoreFriends() => View(Place.Street, Mood.Night, 1.4f, -100, 40,
        new[] { "owl", "rabbit", "panda", "bear" }.Select((who, i) => Friend(who, 1500 - i * 40, Pose.Hold, 1.05f, -430, i % 2 == 0 ? "🌻" : "🌹").Moves(680 - i * 450, -430, .1f, 1.4f)));

    /// <summary>
    /// Takes the kind by its remainder, so a caller can pass a running index and gets the three
    /// flowers in turn.
    /// </summary>
    static Node Bloom(int kind, float x, float y, float turned) => Pic(kind % 3 == 0 ? "🌹" : kind % 3 == 1 ? "🌻" : "🌷", x, y, 270).Turned(turned);

    /// <summary>
    /// Row 0 has eight flowers, row 1 the other seven, set 40 to the right and 120 lower so they
    /// show in the gaps. Flower 14 is a tulip in column 6 of row 1: x 90 + 240 + 40 = 370, y 190 -
    /// 105 - 120 = -35, leaning -32.5. The bath is listed after them and hides their stems. The rim
    /// flowers follow it, nearly upside down.
    /// </summary>
    static Node InTheBath() => View(Place.Bathroom, Mood.Night, 1.3f, 0, 40,
    [
        .. Enumerable.Range(0, 15).Select(i => Bloom(i, 90 + (i % 8 - 3.5f) * 96 + i / 8 * 40, 190 - MathF.Abs(i % 8 - 3.5f) * 42 - i / 8 * 120, (3.5f - i % 8) * 13).Comes(.1f + i * .06f)),
        Furniture("bath", 90, -290, 1.7f),
        // Some hang over its rim.
        .. new[] { -270f, -60, 180, 400 }.Select((x, i) => Bloom(i + 1, x, -70 - i % 2 * 30, 150 + i * 20).Comes(1.1f + i * .1f)),
        Friend("mum", -590, Pose.Laugh, 1.3f, -450),
        Pip(730, Pose.Cheer, 1.1f),
    ]).Bare(Furnishing.Bath);
}
