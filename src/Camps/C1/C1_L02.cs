/*
 * Describes the lesson, with its cover, words and phrases, and paints the group pictures that it
 * asks for by name. Paint runs at module load and makes the crowds for the bus windows, the
 * pictures of the phrases and the counted things for V7. V7 is a painting game with eight tasks
 * and nine side pictures: the first is for the start, and each later one shows what has just been
 * painted. The names are plain strings, so a picture and those who use it must be renamed
 * together.
 */
namespace Kestova.Camps;

/// <summary>One to five, girls and boys.</summary>
public sealed partial class C1_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("One to five", "🔢");

    public override string[] Hosts => ["fox", "pip", "fox", "pip", "fox", "pip", "fox", "fox"];

    /// <summary>
    /// The word cards and the arrays girls and boys both use these, so the child on the card is one
    /// who also appears in the parts.
    /// </summary>
    const string Girl = "👧🏻", Boy = "👦🏻";

    public override Word[] Words =>
    [
        new("one", "1️⃣"),
        new("two", "2️⃣"),
        new("three", "3️⃣"),
        new("four", "4️⃣"),
        new("five", "5️⃣"),
        new("girl", Girl),
        new("boy", Boy),
    ];

    /// <summary>
    /// The last text of each phrase is the name of a picture made in Paint.
    /// </summary>
    public override Phrase[] Phrases => [("One, two. Two ducks!", "two ducks"), ("How many cats?", "three cats"), ("Three girls and four boys!", "three girls and four boys")];

    // Those who look out of one window of a bus, and what the phrases count.
    [ModuleInitializer]
    internal static void Paint()
    {
        // "two boys/nightcap" wear something.
        foreach (var (name, crowd) in new Dictionary<string, (string Who, float X, float Up, float Size)[]>
        {
            // Up lifts a child above the common height. Those higher up are listed first, so that
            // the ones below stand in front of them.
            ["one boy"] = [("jun", 0, 0, 1.25f)],
            ["two boys"] = [("jun", -85, 60, .8f), ("👦🏽", 85, 60, .8f)],
            ["three girls"] = [("👧🏽", 0, 205, .7f), ("mei", -118, -5, .7f), ("👧🏿", 118, -5, .7f)],
            ["four girls"] = [("👧🏽", -118, 212, .68f), ("👧🏼", 118, 212, .68f), ("mei", -118, -5, .68f), ("👧🏿", 118, -5, .68f)],
        }) Sprite.Paint(name, 512, hat => Crowd(hat, crowd));
        // Takes the first three girls and all four boys, so boys may not become shorter than four.
        Sprite.Paint("three girls and four boys", 512, () => Group("", 0, 0, 500, 500,
        [
            .. SideBySide(3, 150).Select((x, i) => Friend(girls[i], x, Pose.Wave, .5f, 0)),
            .. SideBySide(4, 125).Select((x, i) => Friend(boys[i], x, Pose.Stand, .5f, -245)),
        ]));
        // The hat is accepted and ignored: V8 also asks for "two ducks/🧢", and the ducks look the
        // same.
        Sprite.Paint("two ducks", 512, _ => Group("", 0, 0, 500, 500, Pic("🦆", -118, 0, 285), Pic("🦆", 125, 0, 285)));
        Sprite.Paint("three cats", 512, () => Group("", 0, 0, 500, 500, Pic("🐈", 0, 120, 250), Pic("🐈", -125, -120, 250), Pic("🐈", 125, -120, 250)));
        // The count picks the layout, so five takes dice[4], drawn in a little to fit. Name, thing
        // and count have to agree, because V7 knows the picture only by its name. The second half
        // repeats the things of V7's tasks with other counts.
        foreach (var (name, thing, count) in new (string, Sprite, int)[] { ("two apples", "🍎", 2), ("three bananas", "🍌", 3), ("four hearts", "💜", 4), ("two frogs", "🐸", 2), ("five strawberries", "🍓", 5), ("three carrots", "🥕", 3),
            // Who doesn't hear the number takes these.
            ("three aubergines", "🍆", 3), ("four apples", "🍎", 4), ("five bananas", "🍌", 5), ("two hearts", "💜", 2), ("three whales", "🐳", 3), ("four frogs", "🐸", 4), ("three strawberries", "🍓", 3), ("five carrots", "🥕", 5) })
            Sprite.Paint(name, 512, () => Group("", 0, 0, 512, 512, dice[count - 1].At.Select(at => Pic(thing, at.X * .62f, at.Y * .62f, dice[count - 1].Size * .66f))));
        // Two and two.
        Sprite.Paint("four ducks", 512, _ => Group("", 0, 0, 500, 500, new[] { 125, -125 }.SelectMany(y => new[] { -118, 125 }.Select(x => Pic("🦆", x, y, 285)))));
    }

    /// <summary>
    /// A child alone stands, and several wave. An empty hat becomes null, so nothing is worn.
    /// </summary>
    static Node Crowd(string hat, (string Who, float X, float Up, float Size)[] all) => Group("", 0, 0, 500, 500,
        all.Select(one =>
        {
            // Larger children are set lower, beneath the lower edge at -250, so that they look out
            // of the window from the chest up: size 1.25 gives -500, and size .8 with Up 60 gives
            // -350.
            var friend = Friend(one.Who, one.X, all.Length > 1 ? Pose.Wave : Pose.Stand, one.Size, -250 - 200 * one.Size + one.Up, wears: hat == "" ? null : (Sprite)hat);
            // Each waves at the side where there is room.
            friend.Get<Actor>()!.FacesRight = one.X > 0;
            return friend;
        }));

    /// <summary>
    /// V6 puts all but the first into its lines, in small letters, so the order must stay that of
    /// counting.
    /// </summary>
    static readonly string[] numbers = ["One", "Two", "Three", "Four", "Five"];

    static readonly Sprite[] things = ["🚌", "🦆", "⭐", "🐟", "🌸"];

    // Whatever has got its colour is there with somebody who likes it, while the next thing is painted.
    public Node V7() => On(Place.ShipDeck, new C1_L02_V7().Picture(WithEachQuestion(
            Friend("fox", -730, Pose.Hold, 1.15f, -430, "🖌️"),
            AsOne(Friend("mouse", -730, Pose.Carry, 1.4f, -430).AtIt(), Pic("🍆", -730, 190, 360).Turned(-45)),
            AsOne(Friend("fox", -730, Pose.Hold, 1, -430, "🍎").Feels(Feeling.Surprised), Pic("🍎", -730, 255, 230), Friend("🐛", -715, Pose.Cheer, .35f, 340)),
            Friend("🐵", -730, Pose.Eat, 1.15f, -430, "🍌").Feels(Feeling.Yummy),
            AsOne([Friend("pip", -730, Pose.Cheer, 1.25f, -430), .. SideBySide(4, 110).Select((x, i) => Pic("💜", -730 + x, 240 + i * i % 3 * 70, 120).Bobs(0, 40, i * .2f))]),
            AsOne(Friend("🐳", -720, Pose.Cheer, 1.3f, -430), Pic("💦", -720, 290, 270)),
            AsOne(Friend("fox", -730, Pose.Head, 1, -430).Feels(Feeling.Surprised), Friend("🐾🐸", -730, Pose.Cheer, .4f, 170), Friend("🐾🐸", -730, Pose.Cheer, .36f, 320)),
            Friend("fox", -730, Pose.Eat, 1.15f, -430, "🍓").Round(.3f).Feels(Feeling.Yummy),
            Friend("rabbit", -730, Pose.Eat, 1.15f, -430, "🥕").Feels(Feeling.Yummy)),
        ("🍆", "Paint one aubergine purple.", Place.Market),
        ("two apples", "Paint two apples red.", Place.Forest),
        ("three bananas", "Paint three bananas yellow.", Place.Jungle),
        ("four hearts", "Paint four hearts purple.", Place.Hills),
        ("🐳", "Paint one whale blue.", Place.Sea),
        ("two frogs", "Paint two frogs green.", Place.River),
        ("five strawberries", "Paint five strawberries red.", Place.Garden),
        ("three carrots", "Paint three carrots orange.", Place.Farm),
        ("three aubergines", "", default), ("four apples", "", default), ("five bananas", "", default), ("two hearts", "", default),
        ("three whales", "", default), ("four frogs", "", default), ("three strawberries", "", default), ("five carrots", "", default)));
}
