using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The lonely cloud goes wherever there is mooncake, and gets fatter with each piece.
public sealed partial class C7_L15
{
    static Node Hungry(float x, float y, float size, Sprite? gets = null) => AsOne(
        Pic(Cloud, x, y, size).Floating().Bobs(0, 18, .3f, .8f),
        gets is null ? null : Pic(gets, x + 700, -130, 190).Floating().Moves(x, y - 30, .3f, .8f).Leaves(1.2f));

    static Node Look(string what, float x) => what switch
    {
        "full moon" => Glow(x, 60, 330),
        "mooncake" => AsOne(Oval(x, -250, 430, 110, "#FFFFFF", "#D8E4F2"), Pic(Mooncake, x, -140, 330).Floating()),
        "autumn" => Pic("autumn tree", x, -90, 520),
        "cloud" => Pic("☁️", x, 60, 420).Floating(),
        "together" => Together("mei", Pose.Hug, "jun", x, .8f),
        "lantern" => AsOne(Cord("#8A5A3C", 8, new(x - 230, 250), new(x + 230, 250)), Pic("🏮", x, 60, 380).Floating()),
        "star" => Pic("⭐", x, 80, 300).Floating(),
        "share" => AsOne(Friend("mei", x - 100, Pose.Stand, .68f), Friend("jun", x + 100, Pose.Hold, .68f, holds: "☂️"), Pic("☂️", x, 130, 460).Floating()),
        _ => Pic(PictureOf(what), x, -140, 420),
    };

    static IEnumerable<Node> Plays(string what, float x) => what switch
    {
        "full moon" => [Glow(x, 60, 460), Friend("🐺", x, Pose.Sing, .75f).Wears(Clothes.Pyjamas)],
        "mooncake" => [Pic(Half, x - 90, -130, 330).Floating().Moves(x - 200, -130, .2f, .4f), Pic(Half, x + 90, -130, 330).Floating().Turned(180).Moves(x + 150, -130, .2f, .4f)],
        "pomelo" => [Friend("rabbit", x, Pose.Dance, .95f, wears: Skin)],
        "riddle" => [Pic(Riddle, x, -60, 440).Floating().Wobbles(8, .1f), Friend("zarir", x - 230, Pose.Think, .6f)],
        "share" => [Friend("mei", x - 130, Pose.Eat, .85f, holds: Half), Friend("jun", x + 150, Pose.Eat, .8f, holds: Half)],
        "autumn" => [Pic("autumn tree", x, -90, 520).Wobbles(4, .1f), .. Enumerable.Range(0, 6).Select(i => Pic(i % 2 == 0 ? "🍁" : "🍂", x - 200 + i * 80, 120, 100).Floating().Moves(x - 260 + i * 100, -330, i * .15f, 1.2f))],
        "cloud" => [Pic(Cloud, x, -40, 520).Floating().Bobs(0, 60, .1f)],
        "together" => [Together("mei", Pose.Hug, "jun", x, .9f), Pic("❤️", x, 330, 190).Floating().Comes(.3f)],
        "lantern" => [Pill("light", x, 60, 620, 620, "#FFD97A40"), Pic("🏮", x, 60, 380).Floating().Moves(x, 200, .1f, 1.5f)],
        _ => [Pic("⭐", x, 400, 230).Floating().Moves(x - 200, -250, .1f, .8f).Turns(360, .1f, .8f)],
    };

    // What is said then is seen, too.
    static Node[]? Told(string? reply, float x) => reply switch
    {
        "Snail can't share her house. It's too small." => [Friend("snail", x - 90, Pose.Shrug, 1.1f), Friend("mouse", x + 160, Pose.Push, .7f).AtIt().Feels(Feeling.Effort)],
        "Dad needs both hands for the pomelo." => [Friend("dad", x, Pose.Hold, .95f), Pic(Pomelo, x, -60, 340).Floating()],
        "There's a picture of a rabbit on my mooncake." => [Pic(Mooncake, x, -90, 460).Floating(), Pic("🐰", x, -80, 210).Floating()],
        _ => null,
    };

    // Whoever finds the answer makes it act, and Cloud gets a piece.
    static QuestionPage Asked(int i, Backdrop place, float cloud, string line, string answer, string? reply, params string[] three) => new(line, answer, Cloudy(i, place, cloud, answer, three, reply), reply);

    static Node Cloudy(int i, Backdrop place, float size, string answer, string[] three, string? reply = null)
    {
        // It may be the answer itself.
        var isThere = !three.Contains("cloud");
        var waits = isThere ? Hungry(-420, 330, size) : AsOne();
        float[] at = [-560, 40, 640];
        return View(place, 1.2f + i % 3 * .15f, (i % 3 - 1) * 150, 30,
        [
            waits,
            .. three.Zip(at, (what, x) => Spot(what, x, -110, 460, 460, Look(what, x), what == answer ? [new Instead { of = waits }, .. Told(reply, x) ?? Plays(what, x), isThere ? Hungry(-420, 330, size * 1.08f, Half) : null] : [])),
        ]);
    }

    public Node V3() => AskOnPages(Place.Hills, "owl",
        Asked(0, new(Place.Street, Mood.Night | Mood.Rain), 360, "One umbrella and two friends: what do they do?", "share", "Snail can't share her house. It's too small.", "full moon", "share", "pomelo"),
        Asked(1, new(Place.Garden, Mood.Night), 380, "It ends with a question, and it makes you think.", "riddle", "Each lantern has a riddle on it.", "riddle", "mooncake", "share"),
        Asked(2, new(Place.Market, Mood.Evening), 400, "It's thick and green outside, and pink inside.", "pomelo", "Dad needs both hands for the pomelo.", "mooncake", "full moon", "pomelo"),
        Asked(3, new(Place.Kitchen, Mood.Night), 420, "You can eat this moon!", "mooncake", "There's a picture of a rabbit on my mooncake.", "riddle", "mooncake", "pomelo"),
        Asked(4, new(Place.Hills, Mood.Night), 440, "We need no torch tonight. Why? Look up!", "full moon", "The wolves sing to the full moon in their pyjamas.", "share", "pomelo", "full moon"));

    public Node V4() => NameThem(
    [
        Taught("mooncake", "Eat it slowly, with a cup of tea."),
        Taught("pomelo", "Peel it, and you have ten little boats."),
        Taught("riddle", "Oh, I know it! Don't tell me!"),
        Taught("share", "It tastes better with two spoons."),
        Taught("full moon", "It comes back every month."),
    ], tells: true, housed: false).OnceNamed(
        AsOne(Landscape(new(Place.Garden, Mood.Night), 1.3f, 0, 130), Plank(0, 20, 1920, 40)),
        AsOne(Friend("grandma", -60, Pose.Drink, .46f, -112, "🍵"), Pic(Mooncake, 100, -60, 120)),
        Friend("rabbit", 0, Pose.Dance, .46f, -112, wears: Skin),
        AsOne(Friend("zarir", -40, Pose.Think, .46f, -112), Pic(Riddle, 110, 70, 150).Floating()),
        AsOne(Friend("mei", -80, Pose.Eat, .4f, -112, Half), Friend("jun", 80, Pose.Eat, .4f, -112, Half)),
        AsOne(Glow(0, 60, 210), Pic(Cloud, 170, 60, 210).Floating().Moves(60, 40, .3f, 1))).In(Mood.Night);

    public Node V7()
    {
        static Node Garden(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Garden, Mood.Night), zoom, x, 40, with);
        // What Zarir has in mind.
        static Node Thought(float x, float y, float size, params IEnumerable<IPiece?> of) => AsOne([Oval(x, y, size, size * .72f, Color.White, "#E3EBF7"), Oval(x - size * .42f, y - size * .42f, 70, 60, Color.White), Oval(x - size * .52f, y - size * .54f, 40, 34, Color.White), .. of]);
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
        Place[] places = [Place.Park, Place.Hills, Place.Market, Place.Playground, Place.Garden];
        (string Line, string Answer, string[] Three)[] asked =
        [
            ("When is the Moon Festival? Leaves fall, and the nights are cool.", "autumn", ["autumn", "star", "pomelo"]),
            ("It's soft and white, and it loves mooncake.", "cloud", ["lantern", "cloud", "riddle"]),
            ("It's a big fruit, and its skin is a good hat.", "pomelo", ["mooncake", "full moon", "pomelo"]),
            ("Not alone, but …", "together", ["star", "together", "lantern"]),
            ("\"It has teeth, but it can't bite.\" \"A comb!\"", "riddle", ["riddle", "autumn", "cloud"]),
            ("Break it in two: one half for you.", "share", ["full moon", "share", "star"]),
            ("Paper outside, a small light inside.", "lantern", ["pomelo", "together", "lantern"]),
            ("Once a month it's as round as a ball.", "full moon", ["mooncake", "autumn", "full moon"]),
            ("It's tiny, because it's so far away.", "star", ["share", "star", "cloud"]),
            ("It's a cake with a picture on top, for one special night.", "mooncake", ["lantern", "pomelo", "mooncake"]),
        ];
        var quiz = AskOnPages(Place.Garden, "owl", [.. asked.Select((a, i) => Asked(i, new(places[i % places.Length], i % 2 == 0 ? Mood.Evening : Mood.Night), 300 + i * 28, a.Line, a.Answer, null, a.Three))]);
        return WithCounter(quiz, Night(Place.Garden,
            Glow(660, 130, 260), Pic(Cloud, -30, 280, 820).Floating(),
            Friend("owl", -560, Pose.Laugh, .95f), Friend("fox", -60, Pose.Cheer, .6f), Friend("mei", 330, Pose.Cheer, .7f),
            AsOne(Enumerable.Range(0, 10).Select(i => Pic(Mooncake, -380 + i * 80, 60, 80).Floating().Moves(-400 + i * 84, -300, i % 5 * .3f, 1.2f)))))
            .Ends("fox", "Cloud, are you full? It's raining mooncake!");
    }
}
