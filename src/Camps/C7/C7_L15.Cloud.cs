/*
 * Builds exercises in which a cloud waits for food and grows a little with each answer. In V3 and
 * V8, Asked makes a question page and Cloudy its picture: Look draws three choices, and the right
 * one swaps the waiting cloud for a small scene. That scene comes from Told if the reply has one
 * of its own, and otherwise from Plays. V4 draws each missing-word page from a done flag, so one
 * function gives the picture before and after the answer. V7 is a dialogue with a picture for each
 * line. Choices are joined by plain words such as "full moon", which must be spelt alike
 * everywhere.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The lonely cloud goes wherever there is mooncake, and gets fatter with each piece.
public sealed partial class C7_L15
{
    /// <summary>
    /// The cloud bobs at its place. If it gets something, the piece starts 700 to the right at a
    /// height of -130 and moves to just below the cloud's middle: with x at -270 it sets out from
    /// 430. Without a sprite the second entry is null and only the cloud is left.
    /// </summary>
    static Node Hungry(float x, float y, float size, Sprite? gets = null) => AsOne(
        Pic(Cloud, x, y, size).Floating().Bobs(0, 18, .3f, .8f),
        gets is null ? null : Pic(gets, x + 700, -130, 190).Floating().Moves(x, y - 30, .3f, .8f).Leaves(1.2f));

    /// <summary>These are in the sky.</summary>
    static bool IsHigh(string what) => what is "full moon" or "star" or "cloud";

    /// <summary>
    /// Look draws the sky things at this height, and Cloudy puts their spots there too, so picture
    /// and spot move together when it changes.
    /// </summary>
    const float High = 235;

    /// <summary>
    /// Only the table and the plate are placed by x. What is laid on them keeps its own
    /// coordinates, so callers pass the same x again inside it.
    /// </summary>
    static Node Laid(float x, params IEnumerable<IPiece?> on) => AsOne([Table(x, Ground, 430, 170, "#E5484D"), Oval(x, -152, 330, 56, "#FFFFFF", "#D8E4F2"), .. on]);

    /// <summary>A lantern hangs on its post.</summary>
    static Node Hung(float x, Node lantern) => AsOne(Flat("post", x + 190, -40, 26, 590, "#8A5A3C", 12), Flat("arm", x + 90, 240, 230, 24, "#8A5A3C", 12), Cord("#6B4328", 8, new(x, 240), new(x, 150)), lantern);

    /// <summary>
    /// Draws a choice before it is answered. The words drawn at High here are the ones IsHigh
    /// names; a new sky word has to be added in both places, or its spot would stay down at -90. A
    /// word without a case falls through to PictureOf.
    /// </summary>
    static Node Look(string what, float x) => what switch
    {
        "full moon" => Glow(x, High, 300),
        "mooncake" => Laid(x, Pic(Mooncake, x, -20, 290).Floating()),
        "pomelo" => Laid(x, Pic(Pomelo, x, -10, 330).Floating()),
        "riddle" => Hung(x, Pic(Riddle, x, 10, 330).Floating()),
        "autumn" => Pic("autumn tree", x, -90, 520),
        "cloud" => Pic("☁️", x, High, 420).Floating(),
        "together" => Together("mei", Pose.Hug, "jun", x, .8f),
        "lantern" => Hung(x, Pic("🏮", x, 10, 330).Floating()),
        "star" => Pic("⭐", x, High, 298).Floating(),
        "share" => AsOne(Friend("mei", x - 100, Pose.Stand, .68f), Friend("jun", x + 100, Pose.Hold, .68f, holds: "☂️"), Pic("☂️", x, 130, 460).Floating()),
        _ => Pic(PictureOf(what), x, -140, 420),
    };

    /// <summary>
    /// The scene for a right answer when the reply has none of its own. The mooncake is two halves,
    /// one turned by 180, that start 10 either side of x and part to 60, so that it seems to break.
    /// "star" has no case and gets the mouse at the end, as would an unknown word.
    /// </summary>
    static IEnumerable<Node> Plays(string what, float x) => what switch
    {
        "full moon" => [Glow(x, High, 360), Friend("🐺", x, Pose.Sing, .75f).Wears(Clothes.Pyjamas)],
        "mooncake" => [Laid(x, Pic(Half, x - 10, -20, 290).Floating().Moves(x - 60, -20, .2f, .4f), Pic(Half, x + 10, -20, 290).Floating().Turned(180).Moves(x + 60, -20, .2f, .4f))],
        "pomelo" => [Friend("rabbit", x, Pose.Dance, .95f, wears: Skin)],
        "riddle" => [Hung(x, Pic(Riddle, x, 10, 360).Floating().Wobbles(8, .1f)), Friend("zarir", x - 230, Pose.Think, .8f)],
        "share" => [Friend("mei", x - 130, Pose.Eat, .85f, holds: Half), Friend("jun", x + 150, Pose.Eat, .8f, holds: Half)],
        "autumn" => [Pic("autumn tree", x, -90, 520).Wobbles(4, .1f), .. Enumerable.Range(0, 6).Select(i => Pic(i % 2 == 0 ? "🍁" : "🍂", x - 200 + i * 80, 120, 100).Floating().Moves(x - 260 + i * 100, -330, i * .15f, 1.2f))],
        "cloud" => [Pic(Cloud, x, High - 60, 560).Floating().Bobs(0, 60, .1f)],
        "together" => [Together("mei", Pose.Hug, "jun", x, .9f), Pic("❤️", x, 330, 190).Floating().Comes(.3f)],
        "lantern" => [Hung(x, AsOne(Pill("light", x, 10, 600, 600, "#FFD97A50"), Pill("light", x, 10, 430, 430, "#FFE9A870"), Pic("🏮", x, 10, 360).Floating().Wobbles(8, .1f)))],
        _ => [Friend("mouse", x - 60, Pose.Cheer, .9f), Pic("⭐", x, 400, 230).Floating().Moves(x - 60, 130, .1f, .8f).Turns(360, .1f, .8f)],
    };

    // What is said then is seen, too.
    static Node[]? Told(string? reply, float x) => reply switch
    {
        "Snail can't share her house. It's too small." => [Pic(Doing("mouse", Pose.Cheer), x - 190, -150, 430).Floating().Turned(-80).Wobbles(5, .2f), Friend("snail", x + 40, Pose.Shrug, 1.5f).Feels(Feeling.Surprised)],
        "Dad needs both hands for the pomelo." => [Friend("dad", x, Pose.Hold, .95f), Pic(Pomelo, x, -60, 340).Floating()],
        "There's a picture of a rabbit on my mooncake." => [Laid(x, Pic(Mooncake, x, 40, 420).Floating(), Pic("🐰", x, 50, 200).Floating())],
        _ => null,
    };

    // Whoever finds the answer makes it act, and Cloud gets a piece.
    static QuestionPage Asked(int i, Backdrop place, float cloud, string line, string answer, string? reply, params string[] three) => new(line, answer, Cloudy(i, place, cloud, answer, three, reply), reply);

    /// <summary>
    /// The index picks one of three framings in turn: zoom 1.2, 1.35 or 1.5, with a sideways shift
    /// of -150, 0 or 150. At least two choices are needed, since the first two are looked at by
    /// index.
    /// </summary>
    static Node Cloudy(int i, Backdrop place, float size, string answer, string[] three, string? reply = null)
    {
        // It may be the answer itself.
        var isThere = !three.Contains("cloud");
        // There is always room for it between the others.
        float free = IsHigh(three[0]) ? 330 : IsHigh(three[1]) ? -520 : three[0] is "riddle" or "lantern" ? -130 : -270;
        // Cloud waits at a height of 350, so it keeps clear of a sky choice. "full moon" first
        // sends it to 330, between the second and third; "full moon" second sends it to -520,
        // above the first. A riddle or lantern first has a post at -370, so Cloud moves on to
        // -130; otherwise it is at -270. When "cloud" is a choice, an empty group stands in,
        // because Instead below still needs a node.
        var waits = isThere ? Hungry(free, 350, size) : AsOne();
        // Zip stops at the shorter list, so a fourth choice would be dropped without an error.
        float[] at = [-560, 40, 640];
        // The waiting cloud must be the very node that Instead names, so it is made once and used
        // twice. Only the spot whose word equals the answer gets a scene; the others get an empty
        // list. Told matches the whole reply, so changing a reply's wording there or in V3 brings
        // back the scene from Plays. The cloud that eats is 1.08 times as big: 360 becomes 388.8.
        return View(place, 1.2f + i % 3 * .15f, (i % 3 - 1) * 150, 30,
        [
            waits,
            .. three.Zip(at, (what, x) => Spot(what, x, IsHigh(what) ? High : -90, 460, IsHigh(what) ? 400 : 500, Look(what, x), what == answer ? [new Instead { of = waits }, .. Told(reply, x) ?? Plays(what, x), isThere ? Hungry(free, 350, size * 1.08f, Half) : null] : [])),
        ]);
    }

    /// <summary>
    /// Cloud's size goes up by 20 a page, from 360 to 440, so the growth seems to last. Three
    /// replies have a scene in Told; those for "riddle" and "full moon" use Plays.
    /// </summary>
    public Node V3() => AskOnPages(Place.Hills, "owl",
        Asked(0, new(Place.Street, Mood.Night | Mood.Rain), 360, "One umbrella and two friends: what do they do?", "share", "Snail can't share her house. It's too small.", "full moon", "share", "pomelo"),
        Asked(1, new(Place.Garden, Mood.Night), 380, "It ends with a question, and it makes you think.", "riddle", "Each lantern has a riddle on it.", "riddle", "mooncake", "share"),
        Asked(2, new(Place.Market, Mood.Night), 400, "It's thick and green outside, and pink inside.", "pomelo", "Dad needs both hands for the pomelo.", "mooncake", "full moon", "pomelo"),
        Asked(3, new(Place.Kitchen, Mood.Night), 420, "You can eat this moon!", "mooncake", "There's a picture of a rabbit on my mooncake.", "riddle", "mooncake", "pomelo"),
        Asked(4, new(Place.Hills, Mood.Night), 440, "We need no torch tonight. Why? Look up!", "full moon", "The wolves sing to the full moon in their pyjamas.", "share", "pomelo", "full moon"));

    // Cloud is hungry all night.
    public Node V4() => MissingWords.Ask(new NamedHere(), Place.Garden,
        new("Eat it slowly, with a cup of tea! It's Grandma's …", "mooncake", "pomelo, riddle", "Gulp! Cloud has eaten the mooncake.", new(Place.Garden, Mood.Night), done =>
        [
            Friend("grandma", -640, done ? Pose.Shoulders : Pose.Drink, 1.15f, holds: done ? null : "🍵"), Table(-120, Ground, 560, 200, "#E5484D"), Oval(-120, -122, 400, 60, "#FFFFFF", "#D8E4F2"),
            done ? Pic(Mooncake, -120, 20, 300).Floating().Moves(330, 170, .2f, .7f).Leaves(.9f) : Pic(Mooncake, -120, 20, 300).Floating(), Pic(Cloud, done ? 330 : 480, done ? 210 : 290, done ? 640 : 400).Floating(),
        ]),
        new("Peel it, and you have ten little boats and a hat. It's a …", "pomelo", "share, full moon", "The pomelo's hat looks good on Cloud, too!", new(Place.River, Mood.Night), done =>
        [
            Friend("rabbit", -620, done ? Pose.Laugh : Pose.Hold, 1.15f).Feels(Feeling.Happy), done ? null : Pic(Pomelo, -110, -90, 460),
            Pic(Cloud, done ? 150 : 480, done ? 30 : 290, done ? 680 : 400).Floating(), done ? Pic(Skin, 150, 480, 330).Floating().Moves(150, 270, .1f, .5f) : null,
        ]),
        new("\"It's white, it flies, and it's always hungry.\" Zarir, this is your …", "riddle", "mooncake, share", "A riddle! And the answer is right behind you.", new(Place.Park, Mood.Night), done =>
        [
            Hung(-60, Pic(Riddle, -60, 10, 380).Floating()), Friend("zarir", -560, done ? Pose.Shrug : Pose.Think, 1.2f), done ? Pic(Cloud, 900, 200, 620).Floating().Moves(390, 130, .1f, 1) : null,
        ]),
        new("One cake and two friends: half for you, and half for me. They …", "share", "riddle, pomelo", "They share it. Oh no, Cloud has both halves!", new(Place.Hills, Mood.Night), done =>
        [
            Friend("mei", -690, done ? Pose.Shoulders : Pose.Hold, 1.05f, holds: done ? null : Half), Friend("jun", -300, done ? Pose.PointUp : Pose.Hold, 1.05f, holds: done ? null : Half),
            Pic(Cloud, done ? 250 : 450, done ? 160 : 280, done ? 700 : 420).Floating(),
            done ? AsOne(Pic(Half, -690, -60, 200).Floating().Moves(60, 10, .2f, .7f), Pic(Half, -300, -60, 200).Floating().Turned(180).Moves(430, 10, .4f, .7f)) : null,
        ]),
        new("Once a month it's as round as a ball. Look up at the …", "full moon", "mooncake, riddle", "Stop, Cloud! You can't eat the full moon!", new(Place.Mountains, Mood.Night), done =>
        [
            Friend("owl", -610, done ? Pose.Refuse : Pose.PointUp, 1.2f).FacingRight(), Glow(40, 190, 400), Pic(Cloud, 560, 270, done ? 620 : 360).Floating() is var cloud && done ? cloud.Moves(250, 110, .1f, .9f) : cloud,
        ]));

    public Node V7()
    {
        // Fixes place, hour and height, so that the pictures differ only in zoom, sideways shift
        // and friends.
        static Node Garden(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Garden, Mood.Night), zoom, x, 40, with);
        // What Zarir has in mind.
        static Node Thought(float x, float y, float size, params IEnumerable<IPiece?> of) => AsOne([Oval(x, y, size, size * .72f, Color.White, "#E3EBF7"), Oval(x - size * .42f, y - size * .42f, 70, 60, Color.White), Oval(x - size * .52f, y - size * .54f, 40, 34, Color.White), .. of]);
        // The first picture has no speaker or line; after it come speaker, line and picture.
        // Things in a thought bubble have page coordinates, not ones relative to it: the bus is at
        // 330, 130 because the bubble is, and both must be moved together.
        return TalkInPictures(
            Garden(1.2f, 0, Friend("zarir", -430, Pose.Eat, 1.1f, holds: Mooncake), Friend("snail", 330, Pose.Laugh, 1.1f), Pic(Cloud, 60, 360, 420).Floating()),
            ("zarir proud", "I know every riddle! Ask me.", Garden(1.3f, 0, Friend("zarir", -260, Pose.Promise, 1.25f), Friend("snail", 430, Pose.Stand, 1.1f), Pic(Riddle, 30, 330, 260).Floating())),
            ("snail", "It's small and slow, and it has a house.", Garden(1.8f, 200, Friend("snail", 60, Pose.Stand, 2.1f, -400))),
            ("zarir", "A … bus!", Garden(1.4f, -100, Friend("zarir", -460, Pose.Think, 1.2f), Thought(330, 130, 900, Pic("🚌", 330, 130, 480).Floating()))),
            ("snail", "No. It has two horns.", Garden(2.1f, 0, Friend("snail", -60, Pose.PointUp, 2.6f, -560))),
            ("zarir happy", "A cow on a bus!", Garden(1.3f, 200, Friend("zarir", -460, Pose.Cheer, 1.2f), Thought(330, 160, 900, Pic("🚌", 330, 60, 430).Floating(), Pic("🐄", 330, 270, 270).Floating()))),
            ("snail sad", "It's sitting next to you.", Garden(1.3f, -200, Friend("zarir", -330, Pose.Sit, 1.1f), Friend("snail", 160, Pose.Sit, 1.2f).Feels(Feeling.Sad))),
            ("zarir surprised", "There's only a snail here.", Garden(1.5f, 100, Friend("zarir", -200, Pose.UseATelescope, 1.2f).FacingRight(), Friend("snail", 430, Pose.Stand, 1.2f))),
            ("snail happy", "Yes! Very good!", Garden(1.6f, 0, Friend("snail", 130, Pose.Cheer, 1.7f, -400), Pic(Mooncake, -430, -150, 360))),
            ("zarir", "Thank you. And what is the answer?", Garden(1.7f, -100, Friend("zarir", -60, Pose.Eat, 1.5f, -480, Mooncake), Friend("snail", 600, Pose.Knees, .9f))));
    }

    public Node V8()
    {
        // Ten questions go round these five places, so the first and the sixth are both in the
        // park. Moving a question changes its place, hour and cloud size as well.
        Place[] places = [Place.Park, Place.Hills, Place.Market, Place.Playground, Place.Garden];
        (string Line, string Answer, string[] Three)[] asked =
        [
            ("When is the Moon Festival? Leaves fall, and the nights are cool.", "autumn", ["autumn", "star", "pomelo"]),
            ("It's soft and white, and it loves mooncake.", "cloud", ["lantern", "cloud", "riddle"]),
            ("It's a big fruit, and its skin is a good hat.", "pomelo", ["mooncake", "full moon", "pomelo"]),
            ("Not alone, but …", "together", ["star", "together", "lantern"]),
            ("\"It has teeth, but it can't bite.\" \"A comb!\"", "riddle", ["riddle", "autumn", "cloud"]),
            ("Break it in two: one half for you.", "share", ["pomelo", "share", "star"]),
            ("Paper outside, a small light inside.", "lantern", ["pomelo", "together", "lantern"]),
            ("Once a month it's as round as a ball.", "full moon", ["mooncake", "autumn", "full moon"]),
            ("It's tiny, because it's so far away.", "star", ["share", "star", "cloud"]),
            ("It's a cake with a picture on top, for one special night.", "mooncake", ["lantern", "pomelo", "mooncake"]),
        ];
        // Even indexes are in the evening, except the market at index 2, which stays at night.
        // Cloud grows from 300 to 480. The null reply means Told finds nothing and Plays acts out
        // each answer. At indexes 1, 4 and 8 "cloud" is among the choices, so no second cloud
        // waits there.
        var quiz = AskOnPages(Place.Garden, "owl", [.. asked.Select((a, i) => Asked(i, new(places[i % places.Length], i % 2 == 0 && places[i % places.Length] != Place.Market ? Mood.Evening : Mood.Night), 300 + i * 20, a.Line, a.Answer, null, a.Three))]);
        // Seven mooncakes start close together in front of Cloud, from -400 to 380, and spread out
        // to between -760 and 800. Even ones end at -290 and odd ones at -90, and the start times
        // repeat after five, so they don't come down in one row.
        return WithCounter(quiz, Night(Place.Garden,
            Glow(660, 130, 260), Pic(Cloud, -30, 280, 820).Floating(),
            Friend("owl", -560, Pose.Laugh, .95f), Friend("fox", -60, Pose.Cheer, .6f), Friend("mei", 330, Pose.Cheer, .7f),
            AsOne(Enumerable.Range(0, 7).Select(i => Pic(Mooncake, -400 + i * 130, 160, 170).Floating().Moves(-760 + i * 260, i % 2 * 200 - 290, i % 5 * .3f, 1.2f)))))
            .Ends("fox", "Cloud, are you full? It's raining mooncake!");
    }
}
