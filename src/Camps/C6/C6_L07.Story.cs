/*
 * Builds two picture stories from drawing helpers and hands each back as a finished node. V1 tells
 * of shopping for a present in groups of spoken lines, and each line gets its picture from a small
 * method of its own, so a changed word or price often means a changed picture. V5 is a talk on the
 * beach whose pictures are written in place, helped by three local functions for the stone and two
 * of the speakers. Nothing is kept between calls: pictures are drawn anew from fixed coordinates,
 * and what is listed later in a picture lies in front of what came before.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Mum's present, and a stone that can talk.
public sealed partial class C6_L07
{

    /// <summary>
    /// Fixes the name, so that a picture gives only place, pose and size. The default y of -430
    /// suits a figure of about the default size. A close-up passes a lower y with its larger size,
    /// as 1.8 with -560 in TwentyCoins, so that the figure sinks and its face stays in view.
    /// </summary>
    static Node Pip(float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => Friend("pip", x, pose, size, y, holds);

    /// <summary>
    /// The outer brackets are the steps of the story, the tuples in them its lines: speaker, words,
    /// picture. Four of the twelve steps hold two lines, an answer or a remark following at once.
    /// The sums must agree with what is drawn: twenty coins, $90 for the hat, $24 for the bunch and
    /// so four missing, $2 for one flower.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip", "One, two … twenty dollars! It's for Mum's present.", TwentyCoins())],
        [("pip", "How much is the hat, please?", AGardenToWear())],
        [(Seller, "It's ninety dollars.", NinetyDollars()), ("pip", "That's expensive!", TooMuch())],
        [("pip", "And how much are these?", WithTwoBees())],
        [(Seller, "They are twenty-four dollars.", TwentyFour()), ("pip", "Oh no! Four more!", FourMore())],
        [("fox", "I have two dollars, but not four.", InFoxsPocket())],
        [("pip", "Is there anything cheaper?", Cheaper()), (Seller, "One flower is two dollars.", OneFlower())],
        [("pip", "One rose, please! Then I can save for the hat.", OnTheWayHome())],
        [("pip", "It's only one, Mum.", OnlyOne()), ("mum", "It's the best flower in the world!", TheBestFlower())],
        [("fox", "Hello! This one is from me.", AtTheDoor())],
        [("bear", "And this one is from me.", MoreFriends())],
        [("mum", "What a big bunch! Into the bath with it!", InTheBath())]);

    /// <summary>
    /// Index i gives each coin its heap, height and time. Below 10 it goes to the left heap at -40,
    /// otherwise to the right one at 790; i * 7 % 3 * 6 pushes it 0, 6 or 12 aside, so the heap
    /// looks stacked by hand. Coin 13 lies at 790 + 6 = 796, at height -290 + 3 * 34 = -188, and
    /// comes at 1.14. The heaps thus grow one after the other, in step with counting.
    /// </summary>
    static Node TwentyCoins() => View(new(Place.Bedroom), 1.5f, 200, 40,
    [
        Pip(-420, Pose.Count, 1.8f, -560).Feels(Feeling.Happy),
        NearTable(-230, "#8FD3F5"),
        Pic("piggy-bank", 370, 10, 600).Floating().Wobbles(14, .1f).Wobbles(14, .8f),
        // Two heaps of ten.
        .. Enumerable.Range(0, 20).Select(i => Oval((i < 10 ? -40 : 790) + i * 7 % 3 * 6, -290 + i % 10 * 34, 230, 84, "#FFE07A", "#E59A2A").Comes(.1f + i * .08f)),
    ]);

    /// <summary>
    /// The bee ends over the upper part of the hat, which is centred at 280, 130. If the hat is
    /// moved, the target of Moves has to go with it.
    /// </summary>
    static Node AGardenToWear() => View(new(Place.Market), 1.5f, -200, 40,
        Pip(-520, Pose.PointUp, 1.3f, -470).FacingRight().Feels(Feeling.Happy),
        Table(280, -430, 760, 250, "#FFB3C7"),
        Big("garden hat", 280, 130, 700),
        Pic("🐝", 700, 420, 130).Floating().Moves(430, 390, .2f, 2));

    /// <summary>
    /// The price stands here, in TooMuch and in the seller's line, and all three have to say
    /// ninety.
    /// </summary>
    static Node NinetyDollars() => View(new(Place.Market), 1.9f, 200, 0,
        Friend(Seller, -440, Pose.Point, 1.65f, -680).FacingRight(),
        NearTable(-200, "#FFB3C7"),
        Pic("garden hat", 360, 60, 720).Floating(),
        PriceTag("$90", 690, -230, 200).Comes(.3f).Wobbles(7, .7f));

    /// <summary>
    /// The hat is drawn at 1000 and Pip at only .75, so the price and the hat tower over her. She
    /// is listed last to stay in front of both.
    /// </summary>
    static Node TooMuch() => View(new(Place.Market), 2.4f, -260, -60,
        Big("garden hat", 0, 220, 1000),
        PriceTag("$90", 520, 0, 330).Turned(12),
        Pip(-60, Pose.Head, .75f, -430).Feels(Feeling.Surprised));

    /// <summary>
    /// The last two numbers of Moves are start and duration. The bees fly towards each other, one
    /// from 0 to 3 and the other from .5 to 3.5, so they don't set off together.
    /// </summary>
    static Node WithTwoBees() => View(new(Place.Market), 1.4f, 300, 60,
        Near("fruit stall", 560, -80, 700),
        Pic("💐", 60, 70, 620).Floating(), Pic("🪣", 130, -240, 360),
        Pip(-510, Pose.Point, 1.35f, -460).FacingRight().Feels(Feeling.Content),
        Pic("🐝", -160, 380, 130).Floating().Moves(300, 380, 0, 3),
        Pic("🐝", 460, 180, 130).Floating().Moves(60, 400, .5f, 3));

    static Node TwentyFour() => View(new(Place.Market), 1.8f, -260, 20,
        Friend(Seller, -330, Pose.Hold, 1.55f, -630, "💐").Feels(Feeling.Happy),
        PriceTag("$24", 660, 120, 220).Comes(.4f));

    /// <summary>
    /// The heaps are those of TwentyCoins in small, with 28 between the coins and 0, 5 or 10 aside.
    /// The four empty places lie at x 370, 510, 650 and 790, level with the lowest coins, and come
    /// at .2, .45, .7 and .95. Twenty and four make the $24 of the picture before, so neither count
    /// can change alone.
    /// </summary>
    static Node FourMore() => View(new(Place.Market), 1.5f, 0, 200,
    [
        Pip(-430, Pose.Hold, 1.55f, -500, "👛").Feels(Feeling.Worried),
        Table(420, -430, 1060, 330, "#FFE9B8"),
        // Two heaps of ten, and four places are empty.
        .. Enumerable.Range(0, 20).Select(i => Oval((i < 10 ? 20 : 190) + i * 7 % 3 * 5, -85 + i % 10 * 28, 150, 62, "#FFE07A", "#E59A2A")),
        .. Enumerable.Range(0, 4).Select(i => Oval(370 + i * 140, -85, 124, 62, "#FFFFFF90").Edged(8, "#E5484D").Comes(.2f + i * .25f)),
    ]);

    /// <summary>
    /// Two coins, for the two dollars Fox speaks of. They come at .2 and .6, and the biscuit from
    /// the same pocket only at 1, when the money has been seen.
    /// </summary>
    static Node InFoxsPocket() => View(new(Place.Market), 1.7f, 260, 0,
        Friend("fox", -200, Pose.Explain, 1.65f, -620).Feels(Feeling.Shy),
        Table(430, -430, 640, 330, "#FFE9B8"),
        Coin(100, 250, 10, 170).Comes(.2f), Coin(100, 440, 10, 170).Comes(.6f), Pic("🍪", 640, 20, 190).Floating().Comes(1));

    /// <summary>
    /// SelectMany puts a flower and then its bucket into the list, so the bucket covers the foot of
    /// its own flower. The pairs stand 210 apart, at x 380, 590 and 800.
    /// </summary>
    static Node Cheaper() => View(new(Place.Market), 1.8f, 260, 20,
    [
        Pip(-300, Pose.Beg, 1.7f, -540).Feels(Feeling.Sad),
        .. new[] { "🌷", "🌻", "🌹" }.SelectMany((flower, i) => new[] { Pic(flower, 380 + i * 210, 20, 360).Floating(), Pic("🪣", 380 + i * 210, -230, 260) }),
    ]);

    static Node OneFlower() => View(new(Place.Market), 1.6f, -200, 40,
        Friend(Seller, 300, Pose.Hold, 1.5f, -570, "🌹").Feels(Feeling.Happy),
        Pip(-630, Pose.Clap, .95f).FacingRight().Feels(Feeling.Happy),
        PriceTag("$2", -420, 250, 200).Comes(.8f));

    // Fox has an idea.
    static Node OnTheWayHome() => View(new(Place.Street, Mood.Evening), 1.4f, 100, 40,
        Friend("fox", 640, Pose.Think, 1.15f).Looks(-8, 4),
        Pic("💡", 640, 380, 180).Floating().Comes(1.8f),
        Pip(260, Pose.Hold, 1.35f, -440, "🌹").Feels(Feeling.Happy).Moves(-420, -440, .1f, 2.5f));

    static Node OnlyOne() => View(new(Place.Kitchen, Mood.Evening), 1.6f, 200, 60,
        Pip(-60, Pose.Hold, 1.7f, -560, "🌹").Feels(Feeling.Shy));

    static Node TheBestFlower() => View(new(Place.Kitchen, Mood.Evening), 1.5f, -200, 60,
        Together("mum", Pose.Hug, "pip", 0, 1.4f, -480),
        Pic("❤️", 520, 260, 220).Floating().Comes(.4f), Pic("🌹", -560, -60, 420).Floating());

    static Node AtTheDoor() => View(new(Place.Room, Mood.Evening), 1.3f, 0, 40,
        Near("open door", 420, -30, 900),
        Friend("fox", 420, Pose.Hold, 1.25f, -440, "🌷"),
        Friend("mum", -430, Pose.Stand, 1.3f, -450).FacingRight().Feels(Feeling.Surprised)).Bare();

    /// <summary>
    /// Everybody starts at 1500 - i * 40, to the right of all the places they walk to, and stops at
    /// 780 - i * 310. All take 1.4, so the first covers 720 and the last 2070 in the same time, and
    /// they arrive together. Bear is last, stops at -770 and has a rose, since his index 5 is odd.
    /// He speaks the line, so he must stay among them.
    /// </summary>
    static Node MoreFriends() => View(new(Place.Street, Mood.Night), 1.4f, -100, 40,
        new[] { "zarir", "owl", "mouse", "rabbit", "panda", "bear" }.Select((who, i) => Friend(who, 1500 - i * 40, Pose.Hold, 1.05f, -430, i % 2 == 0 ? "🌻" : "🌹").Moves(780 - i * 310, -430, .1f, 1.4f)));

    /// <summary>
    /// The remainder by 3 picks rose, sunflower or tulip, so neighbours in a row differ. The number
    /// must not be negative, or the remainder could be too, and the tulip would be taken.
    /// </summary>
    static Node Bloom(int kind, float x, float y, float turned) => Pic(kind % 3 == 0 ? "🌹" : kind % 3 == 1 ? "🌻" : "🌷", x, y, 270).Floating().Turned(turned);

    /// <summary>
    /// Fifteen flowers stand behind the bath in two rows: i % 8 is the column, the whole-number
    /// division i / 8 the row. Flower 9 is in column 1 of the second row, at x 90 - 240 + 40 = -110
    /// and y 190 - 105 - 120 = -35, leaning 32.5. The outer ones stand lower and lean further,
    /// which makes a fan. The four after the bath are turned by 150 to 210, so their heads hang
    /// down, and come from 1.1 on, when the last of the others has come at .94.
    /// </summary>
    static Node InTheBath() => View(new(Place.Bathroom, Mood.Night), 1.3f, 0, 40,
    [
        .. Enumerable.Range(0, 15).Select(i => Bloom(i, 90 + (i % 8 - 3.5f) * 96 + i / 8 * 40, 190 - MathF.Abs(i % 8 - 3.5f) * 42 - i / 8 * 120, (3.5f - i % 8) * 13).Comes(.1f + i * .06f)),
        Furniture("bath", 90, -290, 1.7f),
        // Some hang over its rim.
        .. new[] { -270f, -60, 180, 400 }.Select((x, i) => Bloom(i + 1, x, -70 - i % 2 * 30, 150 + i * 20).Comes(1.1f + i * .1f)),
        Friend("mum", -590, Pose.Laugh, 1.3f, -450),
        Pip(730, Pose.Cheer, 1.1f),
    ]).Bare(Furnishing.Bath);

    // Somebody small has listened, too.
    public Node V5()
    {
        static Node Stone(float x, float y, float size) => Pic("🪨", x, y, size).Floating();
        // Size and y are passed by name because the pose between them is left at its default.
        static Node Snail(float x, float size, float y = -430) => Friend("snail", x, size: size, y: y);
        static Node Zarir(float x, Pose pose, float size, float y = -450) => Friend("zarir", x, pose, size, y);
        // The first picture has no words and stands before the talk. After it, each tuple is
        // speaker, words and picture, and the speaker may be followed by a feeling. The joke hangs
        // on the order in the lists: when Fox thinks the stone has spoken, the snail is listed
        // before the stone and so sits half behind it. In the last picture it comes after the
        // stone and is plain to see.
        return TalkInPictures(
            View(new(Place.Beach, Mood.Evening), 1.3f, 200, 40,
                Stone(100, -200, 420),
                Snail(110, .9f, -50).Feels(Feeling.Proud),
                Zarir(-520, Pose.Clap, 1.2f),
                Friend("fox", 640, Pose.Cheer, 1.2f, -440)),
            ("zarir proud", "Buy my stone! It's only fifty dollars.", View(new(Place.Beach), 1.3f, -200, 40,
                Zarir(-470, Pose.Point, 1.4f).FacingRight().Feels(Feeling.Proud),
                Stone(240, -160, 600), PriceTag("$50", 280, 260, 190).Comes(.4f),
                Snail(740, .5f))),
            ("fox surprised", "That's expensive! What can it do?", View(new(Place.Beach), 2.1f, 260, 0,
                Friend("fox", -330, Pose.Shrug, 1.8f, -690).Feels(Feeling.Surprised),
                Stone(450, -170, 560), Pic("❓", 460, 270, 220).Floating().Comes(.8f))),
            ("zarir proud", "It can't talk, but it's a very good listener!", View(new(Place.Beach), 2, -200, -20,
                Zarir(420, Pose.Explain, 1.6f, -620).Feels(Feeling.Proud),
                Stone(-300, -140, 760), Pic("👂", -590, 40, 230).Floating().Comes(.8f), Pic("👂", -20, 40, 230).Floating().Mirrored().Comes(.8f))),
            ("fox", "And how much is the little brown one?", View(new(Place.Beach), 2.6f, 200, 160,
                Snail(220, 1.5f, -380).Feels(Feeling.Asleep),
                Friend("fox", -560, Pose.Kneel, 1.3f, -440).FacingRight())),
            ("zarir", "That one is cheap. One dollar!", View(new(Place.Beach), 1.6f, -300, 60,
                Zarir(-330, Pose.Shrug, 1.5f, -560),
                Snail(420, 1.1f), PriceTag("$1", 430, 160, 210).Comes(.5f))),
            ("snail angry", "Good morning! I'm not for sale.", View(new(Place.Beach), 3, 260, 200,
                Snail(60, 2.6f, -440).Feels(Feeling.Angry),
                PriceTag("$1", 200, 330, 180).Moves(820, -160, .5f, .6f).Turns(240, .5f, .6f))),
            ("fox surprised", "The stone can talk!", View(new(Place.Beach), 1.5f, 200, 40,
                Snail(370, .9f, 20), Stone(300, -160, 640),
                Friend("fox", -450, Pose.SitOnTheGround, 1.5f, -440).Feels(Feeling.Surprised))),
            ("zarir happy", "A stone that talks? It's a thousand dollars!", View(new(Place.Beach), 1.4f, -100, 40,
                Zarir(-450, Pose.Jump, 1.3f).Feels(Feeling.Happy),
                Stone(300, -190, 500), Snail(300, .9f, -10).Feels(Feeling.Laughs),
                PriceTag("$1000", 440, 330, 190).Comes(.3f).Wobbles(8, .8f))));
    }
}
