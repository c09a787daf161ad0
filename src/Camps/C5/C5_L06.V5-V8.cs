/*
 * Asks about the seasons and lets each right answer change the page. In V5, V7 and V8 a question
 * names its answer, and the spot or board for that word carries the pieces that appear once it's
 * chosen. Album builds most of those choices in V5 and V8 from photos, while V7 hangs up words on
 * boards. V6 works with pairs instead, a picture of the wish and one of the wish come true. Where
 * a piece has to give way, an Instead points to that very node, so the node is kept in a variable
 * and used in both places.
 */
namespace Kestova.Camps;

// The tree has an album with itself and all its seasons. Whichever photo is right, its season comes out of it.
public sealed partial class C5_L06
{
    /// <summary>
    /// Shared by the photos and their spots, so that the place to tap stays on the picture.
    /// </summary>
    const float High = 90;

    /// <summary>Three photos, and somebody who asks. The right one fills the whole page.</summary>
    static Node Album(Backdrop where, Node? who, string right, string others, params IEnumerable<IPiece?> comes) => Album("tree", where, who, right, others, comes);

    /// <summary>
    /// Only the right photo gets the pieces in comes. The parameter others has to name two words,
    /// parted by a comma and a space: with the right one they fill the three places, and Zip would
    /// silently drop a fourth.
    /// </summary>
    static Node Album(string what, Backdrop where, Node? who, string right, string others, params IEnumerable<IPiece?> comes)
    {
        // Sorting by name keeps the right photo from having a fixed place. With "summer" right and
        // "winter, autumn" as the others, the order is autumn, summer, winter, so summer is in the
        // middle.
        string[] all = [.. others.Split(", ").Append(right).Order()];
        // Somebody who asks needs room on the left, so the photos shrink and move 250 to the
        // right. Spots are then 475 wide but only 425 apart, so neighbours overlap by 50; the
        // right one is added last and lies on top.
        var (step, size, middle) = who is null ? (600, 540, 0) : (425, 385, 250);
        // What comes lies above the other photos.
        return View(where, 1.3f, 0, 40,
            [who, .. all.Zip(SideBySide(3, step)).OrderBy(a => a.First == right).Select(a => Spot(a.First, middle + a.Second, High, size + 90, size + 90, Photo(what, a.First, middle + a.Second, size), a.First == right ? comes : []))]);
    }

    /// <summary>
    /// The frame shows 22 of white on each side. A view has to be painted under the joined name,
    /// such as "day in summer".
    /// </summary>
    static Node Photo(string what, string season, float x, float size) => AsOne(Box(x, High, size + 44, size + 44, 34, Color.White).Shaded(8), Pic($"{what} in {season}", x, High, size));

    /// <summary>
    /// A further wrong choice for an album, as large as a photo beside somebody who asks: 385, with
    /// a spot of 475. Pass the season the album lacks, and the same kind of picture, "tree" or
    /// "day".
    /// </summary>
    static Node Another(string season, string what = "tree") => Spot(season, 0, High, 475, 475, Photo(what, season, 0, 385));

    /// <summary>Something with two of these in it.</summary>
    static Node Full(string name, Sprite thing, Sprite with, float x, float y = -40, float turned = 0) => Spot(name, x, -180, 430, 500, AsOne(Pic(with, x - 65, y, 180), Pic(with, x + 65, y, 180), Pic(thing, x, -215, 430).Turned(turned)));

    /// <summary>
    /// Stands in the room that Album leaves on the left, looking towards the photos.
    /// </summary>
    static Node Waits(string who, Pose pose, Sprite? holds = null) => Friend(who, -700, pose, 1.2f, -430, holds).FacingRight();

    /// <summary>
    /// Uses the same zoom and offsets as Album's view, so the new place fits over the old one. It
    /// comes first among the pieces, or it would cover them.
    /// </summary>
    static Node Turns(Place place, Mood mood = Mood.Day) => Landscape(new(place, mood), 1.3f, 0, 40);

    /// <summary>
    /// Each use builds a new node, so two scenes never share one. Put it before whoever swims, so
    /// that they lie above it.
    /// </summary>
    static Node Water => Flat("water", 0, -380, 1960, 420, "#5CC4F0", 0);

    /// <summary>
    /// Each page's answer has to be the same word as its album's right photo. Unmarked questions
    /// are the rabbit's; the mark at the start gives the first to Fox. The other photos mustn't fit
    /// the question as well: summer has flowers too, and the album for spring leaves it out.
    /// </summary>
    public Node V5() => TapAndSee(Then.Vanishes, () => AskOnPages(Place.Meadow, "rabbit",
        new("<by=fox>Let's go swimming! When is the water warm?", "summer", Album("day", new(Place.River, Mood.Rain), Friend("fox", -690, Pose.Beg, 1.2f, -430).FacingRight(), "summer", "winter, autumn",
            Turns(Place.River), Tree("summer", 560, 130, 900, Glad, Pic("🕶️", 560, 290, 330)), Water, Friend("fox", -260, Pose.Swim, 1.5f, -330), Pic("🦆", 330, -200, 260)), "In summer. Come in, everybody!"),
        new("I want to smell flowers. When can I?", "spring", Album("day", new(Place.Snow, Mood.Snow), Friend("rabbit", -700, Pose.Nose, 1.1f, -430).FacingRight().Wears(Clothes.Scarf), "spring", "winter, autumn",
            Turns(Place.Meadow), Tree("spring", 430, 80, 1000, Sneezes).Wobbles(3, .2f), Friend("rabbit", -430, Pose.Sneeze, 1.2f, -430).FacingRight(), Pic("🌷", -90, -270, 330), Falls("🌸", 12, 350, -300, 130, 900)), "In spring. Achoo!"),
        new("Panda wants to throw snowballs. When?", "winter", Album("day", Place.Beach, Friend("panda", -700, Pose.Shrug, 1.15f, -430).FacingRight().Wears(Clothes.Scarf), "winter", "summer, spring",
            Turns(Place.Snow, Mood.Snow), Tree("winter", 430, 30, 940, Sneezes), Friend("panda", -500, Pose.Throw, 1.3f, -430, "⚪").FacingRight().Wears(Clothes.Scarf),
            Pic("⚪", -300, 100, 150).Moves(430, 250, .1f, .5f)), "In winter. Sorry, tree!"),
        new("Hedgehog wants a bed of orange leaves. When?", "autumn", Album("day", new(Place.Forest, Mood.Night), Friend("🦔", -700, Pose.Stand, 1.15f, -430).FacingRight(), "autumn", "summer, winter",
            Turns(Place.Forest, Mood.Evening), Tree("autumn", -500, 80, 1000, Asleep), Friend("🦔", 360, Pose.Sleep, 1.3f, -300), Falls("🍁", 15, 200, 360, 220, 900), Pic("💤", 700, 130, 230).Comes(.6f)),
            "In autumn. Sleep well, Hedgehog!")));

    // Feet and roots stand above the words.
    static Node Small(string season, string face, params IEnumerable<Node> with) => Tree(season, 330, 145, 720, face, with);

    /// <summary>
    /// Stands left of the small tree, facing it, and raised to -215 to clear the words.
    /// </summary>
    static Node Guest(string who, Pose pose, Feeling feels) => Friend(who, -430, pose, 1.1f, -215).FacingRight().Feels(feels);

    /// <summary>
    /// For the second picture of a wish, where the place or mood changes. It goes first, beneath
    /// the rest; wishes that keep their backdrop do without it.
    /// </summary>
    static Node Weather(Place place, Mood mood = Mood.Day) => Landscape(new(place, mood), 1.3f, 0, 150);

    /// <summary>
    /// Each entry has a backdrop, the word, the wish, the thanks, and the pictures before and
    /// after. What should stay, such as the sun at the farm, is repeated with the same numbers. In
    /// autumn nine leaves land round Fox at -430, between x -660 and -196. The remainder is taken
    /// of the whole product, so they end at just two heights: i = 2 gives 2 * 2 % 3 = 1 and -120, i
    /// = 3 gives 0 and -170.
    /// </summary>
    public Node V6() => Wanted.OnPages(
        (new(Place.Meadow), "spring", "The tree wants pink flowers.", "Good morning, bees!", AsOne(Small("bare", Cold), Guest("fox", Pose.Ask, Feeling.Worried)),
            AsOne(Small("spring", Glad).Wobbles(3, .1f), Guest("fox", Pose.Cheer, Feeling.Happy), Pic("🐝", -900, 400, 170).Moves(40, 330, .1f), Pic("🐝", 900, 420, 170).Moves(640, 220, .3f))),
        (new(Place.Garden), "autumn", "The tree wants orange leaves.", "Achoo! Now I have some, too.", AsOne(Small("summer", Glad), Guest("fox", Pose.Think, Feeling.Friendly)),
            AsOne(Weather(Place.Garden, Mood.Evening), Small("autumn", Sneezes).Wobbles(3, .1f), Guest("fox", Pose.Shrug, Feeling.Surprised),
                AsOne(Enumerable.Range(0, 9).Select(i => Pic(Leaf(i), 250, 300, 170).Turned(i * 67).Moves(-660 + i * 58, -170 + (4 - Math.Abs(i - 4)) * i % 3 * 50, i * .06f, .6f))))),
        (new(Place.Hills, Mood.Rain), "warm", "I'm cold. I want to be …", "Ah! Now I'm warm.",
            AsOne(Friend("fox", -60, Pose.Shoulders, 1.15f, -215).Feels(Feeling.Worried).Wears(Clothes.Scarf).Trembles(), Pic("🌬️", -600, 230, 480).Wobbles(4, .2f)),
            AsOne(Weather(Place.Hills), Friend("fox", -60, Pose.Hold, 1.15f, -215, "🧣").Feels(Feeling.Happy), Pic("☀️", 500, 300, 430).Wobbles(10, .2f))),
        (new(Place.Farm), "summer", "Mouse wants a roof of green leaves.", "Now she has a roof and a melon.", AsOne(Pic("☀️", -780, 260, 330), Small("bare", Cold), Guest("mouse", Pose.Eyes, Feeling.Worried)),
            AsOne(Pic("☀️", -780, 260, 330), Small("summer", Glad), Friend("mouse", 60, Pose.SitOnTheGround, 1, -215, "🍉").Feels(Feeling.Yummy))),
        (new(Place.Meadow), "cool", "Panda is hot. He wants to be …", "Thank you, wind! That's cool.",
            AsOne(Tree("summer", 480, 145, 720, Cold), Friend("panda", -130, Pose.Shrug, 1.15f, -215).Feels(Feeling.Tired), Pic("☀️", -640, 260, 430), Pic("💦", 130, 380, 170)),
            AsOne(Tree("summer", 480, 145, 720, Glad).Wobbles(4, .1f), Pic("🌬️", -620, 220, 480), Friend("panda", -130, Pose.Cheer, 1.15f, -215).Feels(Feeling.Happy),
                Pic("🍃", -300, 260, 170).Moves(700, 400, .1f, 1.4f), Pic("🎩", -130, 440, 190).Moves(740, 130, .1f, 1.2f))),
        (new(Place.Forest, Mood.Evening), "winter", "The tree wants to sleep under the snow.", "Good night, tree!", AsOne(Tree("bare", -400, 145, 720, Cold), Friend("owl", 330, Pose.Hush, 1.1f, -215)),
            AsOne(Weather(Place.Snow, Mood.Night | Mood.Snow), Tree("winter", -400, 145, 720, Asleep, Scarf(-400, 145, 720)), Friend("owl", 330, Pose.Hush, 1.1f, -215), Pic("💤", -20, 420, 190).Comes(.4f))));

    // Words that are read on boards. Then the tree shows what it can do.
    public Node V7()
    {
        static Node Big(string season, string face, params IEnumerable<Node> with) => Tree(season, -200, -20, 880, face, with);
        // Kept in variables because each is used twice, once on the page and once in the Instead
        // that replaces it. A second call to Friend would make a different node.
        Node fox = Friend("fox", -200, Pose.Cheer, 1.4f, -430).Feels(Feeling.Happy), hat = Friend("fox", -130, Pose.Head, 1.4f, -430, wears: "🎩").Feels(Feeling.Worried);
        // The tree stands there as it looks in each of them, and the line tells which one is meant. The words hang in another order.
        QuestionPage Season(string line, string season, string standing, string reply, Place waits, Backdrop then, params IEnumerable<IPiece?> happens)
        {
            // The three trees stand at x -640, -200 and 240, so the middle one is where Big puts
            // its tree later. The list has to include the season asked for.
            string[] words = standing.Split(", ");
            var trees = AsOne(words.Select((one, i) => Tree(one, -640 + i * 440, -80, 620)));
            return new(line, season, Close(waits, [trees, .. Boards(season, words, [new Instead { of = trees }, Landscape(then, 1.4f, 0, 44), .. happens])]), reply);
        }
        // The seasons share the Season helper. Warm and cool have no trees to compare, so their
        // pages are put together here, with Fox himself as the clue.
        return AskOnPages(Place.Meadow, "mei",
            Season("Tweet! The birds are building a nest in pink flowers.", "spring", "spring, summer, autumn", "It's spring. Tweet, tweet!", Place.Meadow, new(Place.Meadow),
                Big("spring", Sneezes).Wobbles(3, .1f), Pic("🪺", -200, 400, 260), Pic("🐣", -330, 420, 190).Comes(.1f), Pic("🐣", -70, 420, 190).Comes(.3f)),
            Season("The sun is hot. The leaves are big and green.", "summer", "autumn, summer, winter", "It's summer. Nice glasses, tree!", Place.Park, new(Place.Beach),
                Pic("☀️", -800, 150, 330), Big("summer", Glad, Pic("🕶️", -200, 160, 340)), Pic("🍦", 200, -260, 330).Comes(.3f)),
            Season("Today the tree is wearing orange.", "autumn", "winter, spring, autumn", "It's autumn. Achoo!", Place.Hills, new(Place.Forest, Mood.Evening),
                Big("bare", Sneezes), Falls("🍁", 16, -200, -200, 210, 1300), Falls("🍂", 12, -200, -200, 210, 1200)),
            Season("It's white outside, and the tree has no leaves.", "winter", "winter, summer, autumn", "It's winter. Sleep well!", Place.Garden, new(Place.Snow, Mood.Snow),
                Big("winter", Asleep), Friend("owl", -700, Pose.Hush, 1.1f, -430).FacingRight(), Scarf(-200, -30, 880), Pic("💤", 200, 400, 260)),
            new("No scarf, no gloves! What is the weather like?", "warm", Close(Place.Garden, [Pic("☀️", -750, 160, 380), fox, .. Boards("warm", ["cool", "snowy", "warm"],
                new Instead { of = fox }, Friend("fox", -200, Pose.Eat, 1.4f, -430, "🍦").Wears(Clothes.TShirt).Feels(Feeling.Yummy))]), "It's warm. Ice cream, please!"),
            new("<by=fox>Brr! The wind wants my hat. Is it warm or cool?", "cool", Close(Place.Hills, Mood.Rain, [Pic("🌬️", -730, 200, 430), hat, .. Boards("cool", ["hot", "cool", "warm"],
                new Instead { of = hat }, Friend("fox", -130, Pose.Run, 1.4f, -430).FacingRight().Feels(Feeling.Surprised), Pic("🎩", 0, 360, 260).Moves(360, 420, .1f, 1).Turns(-200, .1f, 1))]), "It's cool. Come back, hat!"));
    }

    public Node V8()
    {
        // Panda and his hat are one group, so a single Instead removes both. The loose hat that
        // follows starts with the same place, size and tilt, and so seems to fly off his head.
        Node cold = Friend("fox", -640, Pose.Stand, 1.3f, -430).FacingRight(), hat = AsOne(Friend("panda", -640, Pose.PointUp, 1.1f, -430).FacingRight().Feels(Feeling.Surprised), Pic("🎩", -400, 340, 230).Turned(-25));
        // Every question comes to four choices: Or adds one to three, and only the wind page lists
        // all four itself. The bees come from both sides, even ones from the left, and
        // whole-number division gives each pair one height: 400, 230, then 60. The falling leaves
        // count from -4 to 4 to form an arch over the umbrella, 320 high in the middle and 320 -
        // 16 * 14 = 96 at its ends; Leaf gets i + 4, so its number starts at 0.
        var quiz = AskOnPages(Place.Hills, "fox",
            new QuestionPage("The first bees are coming back. Which season is it?", "spring", Album(Place.Hills, Waits("rabbit", Pose.Wave), "spring", "autumn, winter",
                Turns(Place.Meadow), Tree("spring", 0, 40, 1150),
                AsOne(Enumerable.Range(0, 6).Select(i => Pic("🐝", i % 2 == 0 ? -1100 : 1100, 330 - i * 90, 210).Moves((i % 2 == 0 ? -1 : 1) * (330 + i * 50), 400 - i / 2 * 170, i * .1f, .8f))))).Or(Another("summer")),
            new QuestionPage("Hello, Snowman! Which season is it?", "winter", Album(new(Place.Hills, Mood.Evening), Waits("fox", Pose.Wave), "winter", "summer, spring",
                Turns(Place.Snow, Mood.Snow), Tree("winter", 330, -20, 850, Glad, Pic("🎩", 330, 330, 240)), Pic("⛄", -430, -60, 760).Wobbles(5, .2f))).Or(Another("autumn")),
            new QuestionPage("<by=bear>Let's go swimming, and then eat ice cream!", "summer", Album(Place.Park, Waits("bear", Pose.Cheer), "summer", "autumn, winter",
                Turns(Place.Beach), Water, Friend("bear", -200, Pose.Swim, 1.4f, -330), Pic("🍦", 560, -130, 640).Floating().Comes(.2f))).Or(Another("spring")),
            new QuestionPage("There are blue eggs in it. Listen, they're going crack!", "nest", Close(Place.Forest, Full("hat", "🎩", "🥕", -560, 10, 180), Spot("bowl", 620, -180, 430, 500, AsOne(Pic("plain-bowl", 620, -215, 430), Pic("🥚", 550, -140, 150), Pic("🥚", 690, -140, 150), Pic("🥚", 620, -155, 150))),
                Thing("nest", "🪺", 30, 560, Pic("🪹", 30, -120, 560), Pic("🐥", -120, 60, 260).Comes(.1f), Pic("🐥", 60, 90, 260).Comes(.3f), Pic("🐥", 220, 50, 260).Comes(.5f)))).Or([Full("bucket", "🪣", "🐟", 0)]),
            new QuestionPage("It's cool, and the leaves are falling.", "autumn", Album(new(Place.Garden, Mood.Evening), Waits("owl", Pose.Think), "autumn", "summer, spring",
                Turns(Place.Forest, Mood.Evening), Tree("autumn", -480, 70, 1050, Sneezes).Wobbles(3, .1f), Pic("☂️", 430, -10, 780).Floating(), Friend("fox", 430, Pose.Laugh, 1, -430).Feels(Feeling.Laughs),
                AsOne(Enumerable.Range(-4, 9).Select(i => Pic(Leaf(i + 4), -400, 260, 190).Turned(i * 67).Moves(430 + i * 78, 320 - i * i * 14, .1f + (i + 4) * .05f, .7f))))).Or(Another("winter")),
            new QuestionPage("It's long and warm, and it goes round Fox's neck.", "scarf", Close(Place.Snow, Mood.Snow, cold, Thing("hat", "🎩", -110, 430), Thing("umbrella", "☂️", 720, 430),
                Thing("scarf", "🧣", 320, 430, new Instead { of = cold }, Friend("fox", -640, Pose.Cheer, 1.3f, -430).Wears(Clothes.Scarf).Feels(Feeling.Happy), Pic("❤️", -300, 230, 230).Comes(.3f)))).Or("🧤"),
            new QuestionPage("Oh no, Panda's hat! What's blowing it away?", "wind", Close(Place.Hills, Mood.Evening, hat, Other("cloud", "☁️", -170, 190, 300), Other("rain", "🌧️", 140, 190, 300), Other("sun", "🌞", 770, 190, 300),
                Spot("wind", 455, 190, 300, 300, Pic("🌬️", 455, 190, 300), Pic("🌬️", 455, 190, 320).Mirrored().Grows(1.3f, .1f, .3f),
                    new Instead { of = hat }, Friend("panda", -640, Pose.Jump, 1.2f, -400).Feels(Feeling.Surprised), Pic("🎩", -400, 340, 230).Turned(-25).Moves(-130, 420, .1f, .6f)))),
            new QuestionPage("Summer is over, and Mouse is looking for nuts. Which season is it?", "autumn", Album("day", Place.Park, Friend("mouse", -700, Pose.Stand, 1.3f, -430).FacingRight(), "autumn", "spring, winter",
                Turns(Place.Park, Mood.Evening), Tree("autumn", 400, 70, 1050, Sneezes), Friend("mouse", -400, Pose.Cheer, 1.5f, -430),
                AsOne(Enumerable.Range(0, 7).Select(i => Pic("🌰", 300, 250, 170).Moves(-800 + i * 150, -350, i * .08f, .7f))))).Or(Another("summer", "day")),
            new QuestionPage("It comes up every morning, and then it's warm.", "sun",
                Close(Place.Hills, Mood.Evening, Spot("moon", -600, 120, 360, 380, Pic("🌙", -600, 120, 360)), Spot("cloud", 0, 120, 360, 380, Pic("☁️", 0, 120, 360)),
                Spot("sun", 600, 120, 360, 380, Pic("☀️", 600, 120, 360), Landscape(Place.Sea, 1.4f, 0, 50), Pic("☀️", 0, -60, 460).Moves(0, 190, .1f, .9f).Grows(1.5f, .1f, .9f)))).Or([Spot("star", 0, 120, 360, 380, Pic("⭐", 0, 120, 360))]),
            new QuestionPage("Winter is over. What comes next?", "spring", Album("day", Place.Hills, Waits("fox", Pose.Shrug), "spring", "autumn, winter",
                Turns(Place.Meadow), Tree("spring", 380, 70, 1050, Glad, Scarf(380, 0, 1050)), Friend("fox", -430, Pose.Dance, 1.35f, -430).Feels(Feeling.Laughs), AsOne(new[] { -840f, -130, 760 }.Select(x => Pic("🌷", x, -280, 330))))).Or(Another("summer", "day")));
        // The closing picture shows how the tale ends: the tree sneezes and Fox wears his scarf
        // again, as his last line says.
        return WithCounter(quiz, Close(Place.Meadow, Mood.Evening, Tree("spring", -430, 60, 1150, Sneezes).Wobbles(3, .1f),
            Friend("fox", 430, Pose.Cheer, 1.15f, -430).Wears(Clothes.Scarf).Feels(Feeling.Happy), Falls("🌸", 12, -300, 20, 150, 500)))
            .Ends("fox", "Achoo! My scarf is back. Thank you, tree!");
    }
}
