/*
 * Holds what the lesson tells about itself, its cover, places, hosts, words and phrases, by
 * overriding members of Lesson. It also names the pictures of onion, herb, pot and soup, which the
 * exercises in this class share. V5 is a talk at the market, in which Bear eats until the pot is
 * empty and then washes it. Words, phrases and exercises are tied together only by equal text, so
 * a changed word has to be changed wherever it is used.
 */
namespace Kestova.Camps;

/// <summary>Pip and Fox cook soup from their garden, and the whole street stands in a line.</summary>
public sealed partial class C2_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Soup for everyone", "🍲");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Garden,
        Place.Park,
        Place.Kitchen,
        Place.Street,
        Place.Farm,
        Place.Street,
        Place.Restaurant,
    ];

    public override string[] Hosts => ["fox", "pip", "panda", "pip"];

    /// <summary>
    /// These are pictures, not words. For pot and soup the two happen to be spelt alike, but the
    /// onion's picture is an emoji while its word is "onion", so Onion and TheHerb can't stand in
    /// for an answer in V8.
    /// </summary>
    const string Onion = "🧅", TheHerb = "🌿", ThePot = "pot", TheSoup = "soup";

    /// <summary>
    /// V8 uses these six names as its answers and gives them to Food, so a renamed word must be
    /// renamed on its pages, too.
    /// </summary>
    public override Word[] Words =>
    [
        new("potato", Potato),
        new("onion", Onion),
        new("corn", Corn),
        new("herb", TheHerb),
        new("pot", ThePot),
        new("soup", TheSoup),
    ];

    /// <summary>
    /// The first phrase is a bare text, the others bring a picture along. V7 speaks the second and
    /// the third, and the last is what it builds from Mouse's home, number 12 and letter B; if her
    /// home changes, this line and its blackboard should follow.
    /// </summary>
    public override Phrase[] Phrases => ["I have an onion.", ("Here you are.", "🥣"), ("Thank you!", "😋"), ("Number twelve, letter B.", "blackboard 12 B")];

    /// <summary>The pot, with what swims in it; each thing waits under its name, and the first one brings the soup.</summary>
    static Node Pot(float x, float y, float size, params IReadOnlyList<(string Name, Sprite Picture)> inside) => Group("pot", x, y, size, size,
    [
        new Shape { Color = Color.Clear },
        Pic(ThePot, 0, 0, size),
        .. inside.Select((thing, i) => Later(thing.Name, AsOne(
            i == 0 ? Oval(0, size * .165f, size * .52f, size * .1f, "#FFB03A", "#E8701E") : null,
            Pic(thing.Picture, (i - (inside.Count - 1) / 2f) * size * .6f / inside.Count, size * (i % 2 == 0 ? .2f : .165f), size * .18f, new PopUp())))),
    ]);

    /// <summary>
    /// Picture n belongs to line n, so a line can't be added, dropped or moved without its picture.
    /// There are nine lines but ten pictures: the last, with the pot on Bear's head, has no line
    /// and closes the talk. In many of them a friend is listed before the counter, the pot or the
    /// soup, which then covers the lower part of the body. Where two wobbles follow each other, as
    /// at .3 and 1.3, the thing stirs again while the line is still being spoken.
    /// </summary>
    public Node V5() => TalkInPictures(
        [
            ("bear hungry", "Mmm! What's in the pot, Pip?"),
            ("pip happy", "Soup! Corn, herbs and an onion!"),
            ("mouse worried", "Onions? Do you like onions, Bear?"),
            ("bear cries", "Yes, I do! I'm so happy!"),
            ("pip happy", "Here you are, Mouse."),
            ("mouse effort", "Thank you! It's very hot!"),
            ("bear hungry", "My bowl is empty. More, please!"),
            ("pip surprised", "Oh! There's no more soup!"),
            ("bear", "Wait! I can wash the pot!"),
        ],
        View(Place.Market, 1.4f, 200, 60,
            Friend("pip", 420, Pose.Stand, 1.05f, -260),
            Plank(0, -450, 2000, 340),
            Pic(ThePot, 60, -140, 560).Floating(),
            Oval(60, -48, 291, 56, "#FFB03A", "#E8701E"),
            Friend("bear", -540, Pose.Ask, 1.5f, -620).FacingRight().Feels(Feeling.Hungry).Looks(8, -2)),
        // She stirs as quickly as she can.
        View(Place.Market, 1.8f, -200, 0,
            Friend("pip", 0, Pose.Cheer, 1.5f, -400).Feels(Feeling.Happy),
            Pic(ThePot, 0, -340, 1000),
            Oval(0, -180, 600, 110, "#FFB03A", "#E8701E"),
            Pic(Corn, -200, -90, 270).Wobbles(12, .3f).Wobbles(12, 1.3f),
            Pic(TheHerb, 0, -110, 230).Wobbles(12, .5f).Wobbles(12, 1.5f),
            Pic(Onion, 200, -100, 240).Wobbles(12, .3f).Wobbles(12, 1.3f)),
        View(Place.Market, 1.4f, 300, 40,
            Pic(Onion, 260, -190, 640).Floating(),
            Friend("mouse", -330, Pose.Shrug, 1.1f, -400).FacingRight().Feels(Feeling.Worried).Looks(8, 4)),
        View(Place.Market, 1.9f, -300, 0,
            Friend("bear", 0, Pose.Eat, 1.9f, -760, Onion).Feels(Feeling.Cries),
            Friend("🐦", 640, Pose.Cry, .9f, -330)),
        // She could swim in it.
        View(Place.Market, Mood.Evening, 1.4f, 200, 60,
            Friend("mouse", 590, Pose.Stand, .8f, -200).Feels(Feeling.Surprised).Looks(-8, -8),
            Friend("pip", -590, Pose.Hold, 1.4f, -540).FacingRight().Feels(Feeling.Happy),
            Plank(300, -480, 1500, 340),
            Pic(TheSoup, 130, -140, 760).Floating().Moves(330, -140, .3f, .6f)),
        View(Place.Market, Mood.Evening, 1.8f, 300, 0,
            Friend("mouse", -330, Pose.Shout, 1.5f, -560).FacingRight().Feels(Feeling.Effort),
            Pic(TheSoup, 370, -230, 860).Turns(5, .4f, .3f).Turns(-3, .9f, .3f),
            Pic("💨", 20, 60, 260).Moves(260, 40, .3f, .6f)),
        View(Place.Market, Mood.Evening, 1.9f, -200, 0,
            Friend("bear", 0, Pose.Beg, 1.6f, -680).Feels(Feeling.Hungry).Looks(0, -6),
            Pic("plain-bowl", 0, 325, 500).Turned(180)),
        // From the bottom of the pot one sees why.
        View(Place.Paper, 1, 0, 0,
            Box(0, 0, 2000, 1200, 0, "#C93A42", "#6B1A28"),
            Group("opening", 0, 60, 1180, 800, new Mask { Radius = 400 },
                Landscape(new(Place.Market, Mood.Evening), 1.3f, 0, -200),
                Friend("pip", 0, Pose.Head, 1.45f, -560).Feels(Feeling.Surprised).Looks(0, -8)),
            Box(0, 60, 1220, 840, 420, Color.Clear).Edged(30, "#F06A6A"),
            Pic("🥄", 560, -330, 330).Turned(40)),
        View(Place.Market, Mood.Night, 1.5f, 200, 60,
            Pic(Legs, 60, -60, 1000).Floating().Wobbles(4, .3f).Wobbles(4, 1.2f),
            Friend("pip", 700, Pose.Laugh, 1.25f, -480),
            Friend("mouse", -640, Pose.Laugh, 1.15f, -440).FacingRight()),
        // Now it fits him.
        View(Place.Market, Mood.Night, 1.7f, 0, 40,
            Friend("bear", 0, Pose.Promise, 1.45f, -520, wears: ThePot).Feels(Feeling.Proud),
            Friend("pip", 640, Pose.Clap, 1.2f, -440),
            Friend("mouse", -600, Pose.Clap, 1.1f, -430).FacingRight()));
}
