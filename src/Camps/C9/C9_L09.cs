/*
 * Holds the contents of a lesson on comparatives: its places, hosts and words, and the methods
 * that build its pages as trees of nodes. V1 and V4 are picture stories, V2 and V7 put spoken
 * sentences with pictures on a stage, and V3, V5, V6 and V8 are games that fill a part object and
 * hang the part's nodes in the scene. In the games, lists that belong together are matched by
 * position, so their order and length must agree. Paint registers two drawings by name before the
 * pages ask for them, and small static helpers such as Tower, Race and NoseToNose are shared
 * between pages.
 */
using static Kestova.Camps.Answering;
using static Kestova.Lessons.Pages;

namespace Kestova.Camps;

/// <summary>The giraffe looks down on everybody, until the friends stand on each other. Then there is a race, and Snail wins it by a nose: Rabbit's.</summary>
public sealed partial class C9_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Taller, faster, stronger", "💪");

    /// <summary>
    /// The order follows the pages: the first place is the one of V1, the ninth that of V9. V2 to
    /// V9 name their place again themselves, so a change here needs the same change there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Zoo,
        Place.Farm,
        Place.Classroom,
        Place.Street,
        Place.Forest,
        Place.Station,
        Place.LivingRoom,
        Place.Garden,
        Place.Playground,
    ];

    /// <summary>
    /// One host for each page, in the same order as Places. The voices of V2 ("owl") and V7 ("mei")
    /// are written out again in those methods and agree with the second and seventh entries.
    /// </summary>
    public override string[] Hosts => ["pip", "owl", "rabbit", "zarir", "mouse", "owl", "mei", "grandpa", "panda"];

    public override Word[] Words =>
    [
        new("taller", "🦒"),
        new("faster", "🐎"),
        new("slower", "🐌"),
        new("stronger", "🐘"),
        new("older", "🐢"),
        new("younger", "🐣"),
        new("higher", "⬆️"),
        new("lower", "⬇️"),
    ];

    public override Phrase[] Phrases => ["A giraffe is taller than a horse.", "Who is faster?"];

    public override Phrase[] Tale => ["Everybody wants to be taller than Giraffe.", "They stand on each other's backs, with Pip on top.", "She wins by one feather."];

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so nobody has to call
    /// it. For that it must stay static, without parameters and reachable within the assembly. Pic
    /// finds the drawings by these exact names: "round cake" in V7 and V8, "huge leaf" in V5.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The square of x bends each row of icing upwards at the sides, like the rim above it. In
        // the lower row a drop at x = 0 hangs at -150, and one at x = 240 at about -112; in the
        // upper row x = 150 gives 42 + 25 = 67.
        Sprite.Paint("round cake", () =>
        [
            Oval(0, -262, 580, 60, "#C9557F"), Box(0, -180, 560, 170, 40, "#FFB6CC", "#E8789F"), Oval(0, -95, 560, 130, "#FFF9EC", "#FFE6C4"),
            .. SideBySide(10, 56).Select(x => Oval(x, -150 + x * x / 1500, 62, 74, "#FFFFFF", "#FFE6C4")),
            Box(0, -10, 370, 170, 36, "#FFE08A", "#F2B84B"), Oval(0, 75, 370, 90, "#FFF9EC", "#FFE6C4"), .. SideBySide(7, 52).Select(x => Oval(x, 42 + x * x / 900, 58, 60, "#FFFFFF", "#FFE6C4")),
        ]);
        // In these paths y grows downwards. The side veins start at 4 - x / 12 to follow the rib,
        // which climbs to the right; the division is in whole numbers, so x = -150, -30 and 90
        // give 16, 6 and -3.
        Sprite.Paint("huge leaf", () =>
        [
            Cut("M -290 40 Q -190 -170 60 -130 Q 230 -100 290 -10 Q 170 130 -20 120 Q -200 110 -290 40 Z", 12, "#6CCB5F", "#2F9E4F"),
            Stroke("M -290 40 Q 0 -30 250 -10", 12, "#CFF2B0"),
            .. new[] { -150, -30, 90 }.SelectMany(x => new[] { Stroke($"M {x} {4 - x / 12} L {x + 60} -90", 8, "#A9E08C"), Stroke($"M {x} {4 - x / 12} L {x + 70} 76", 8, "#A9E08C") }),
        ]);
    }

    // From below to above; each stands on the one before.
    static readonly (string Who, float Size, Pose Pose, float Step)[] tower =
    [
        ("bear", .36f, Pose.SitOnTheGround, 140),
        ("panda", .28f, Pose.Stand, 160),
        ("fox", .27f, Pose.Stand, 146),
        ("rabbit", .26f, Pose.Stand, 112),
        ("mouse", .3f, Pose.Stand, 100),
        ("pip", .28f, Pose.Cheer, 0),
    ];

    /// <summary>So many of the friends, one on the other. A low tower may be seen from nearer.</summary>
    static IEnumerable<Node> Tower(float x, int count, float near = 1, float y = Ground)
    {
        // A count above the length of the table gives the whole tower, and zero gives nobody. The
        // nodes are made while the result is being read, so reading it twice makes new friends.
        foreach (var (who, size, pose, step) in tower.Take(count))
        {
            yield return Friend(who, x, pose, size * near, y);
            // The step belongs to the friend just handed out and lifts the next one, which is why
            // it is added after the yield. With near = 1.2 Panda stands 140 × 1.2 = 168 above
            // Bear's place. Friends left out with Skip still count: Tower(-60, 6, 2.3f,
            // -1490).Skip(3) starts with Rabbit at -1490 + 446 × 2.3, about -464.
            y += step * near;
        }
    }

    /// <summary>
    /// The height grows with the size, so that the feet stay near Ground whatever the size: 830
    /// lifts the picture by about 390, and 984 by about 462.
    /// </summary>
    static Node Giraffe(float x, float size = 830) => Pic("🦒", x, Ground + size * .47f, size);

    /// <summary>
    /// Each entry pairs who speaks, and the words, with one page. From near, the tower starts far
    /// below the picture and Skip drops those who would be out of sight. Between "my ears" and "Pip
    /// wins" its foot goes from -1650 to -1490, so Pip rises by 160 while the giraffe sinks by 80.
    /// Sandwich and feather have fixed heights and don't follow the table of the tower; after a
    /// change of sizes or steps they must be moved by hand. The last call gives the giraffe Dad's
    /// voice.
    /// </summary>
    public Node V1() => Story(
        ([("🦒", "Good morning down there! How's the weather?")],
            Page(Place.Zoo,
                Pic("🦒", 320, 900, 2500).Moves(320, -330, 1, 2.4f),
                Friend("fox", -560, Pose.Stand, .9f).Looks(6, -8),
                Friend("panda", -260, Pose.Stand, .9f).Looks(6, -8))),
        ([("owl", "A giraffe is taller than a horse. And taller than all of you!")],
            Page(Place.Zoo, Friend("owl", -620, Pose.Read, 1.1f), Pic("🐎", -130, -150, 420), Giraffe(430))),
        ([("fox proud", "Not today! Bear, sit down, please.")],
            Page(Place.Zoo,
                Friend("fox", -420, Pose.Point, 1.1f),
                Friend("bear", 40, Pose.Stand, 1.05f).Does(Pose.SitOnTheGround, 1.6f),
                Giraffe(620))),
        ([("panda", "Now I'm higher than Bear!")],
            // All stay as large beside each other as they are, and one goes back with each friend who climbs up.
            Page(Place.Zoo, [Friend("fox", -420, Pose.Clap, .44f), .. Tower(-60, 2, 1.2f), Giraffe(420, 984)])),
        ([("fox happy", "And I'm higher than Panda!")],
            Page(Place.Zoo,
            [
                Friend("mouse", -640, Pose.Run, .5f).Walks(-230),
                Friend("rabbit", -900, Pose.Run, .43f).Walks(-460),
                .. Tower(-60, 3, 1.2f),
                Giraffe(420, 984),
            ])),
        ([("bear", "Are we taller now? I'm lower than all of you!")],
            Page(Place.Zoo, [.. Tower(-60, 5, 1.2f), Pic("🥪", -60, -205, 110), Giraffe(420, 984), Friend("pip", -420, Pose.PointUp, .4f)])),
        ([("pip", "Wait for me! I'm younger, and I'm lighter.")],
            View(Place.Zoo, 1.8f, 0, -420, [.. Tower(-60, 5, 2.3f, -1240).Skip(2), Pic("🦒", 620, -420, 1500), Pic("🎈", -300, -280, 300).Moves(-300, 120, 0, 1.6f), Friend("pip", -480, Pose.PointUp, 1, -870).Moves(-480, -470, 0, 1.6f)])),
        ([("🦒 surprised", "You come up to my ears!")],
            View(Place.Zoo, 1.8f, 0, -420, [.. Tower(-60, 6, 2.3f, -1650).Skip(3), Pic("🦒", 620, -220, 1500)])),
        ([("pip proud", "One moment, please.")],
            Page(Place.Zoo,
                Friend("pip", -120, Pose.Stand, 1.9f, -480).Feels(Feeling.Proud),
                Pic("🪶", -110, 475, 150).Comes(1),
                Pic("🦒", 620, -420, 1500))),
        ([("owl", "Pip wins! She's taller by one feather!")],
            View(Place.Zoo, 1.8f, 100, -420, [.. Tower(-60, 6, 2.3f, -1490).Skip(3), Pic("🪶", -60, 415, 130), Pic("🦒", 620, -300, 1500), Friend("owl", -540, Pose.Hold, 1.1f, -470, "🏆")])),
        ([("bear sneezes", "A … a … achoo!")],
            Page(Place.Zoo,
            [
                Friend("bear", -640, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Surprised),
                Pic("💨", -330, -60, 300).Comes(.8f),
                // One after the other flies off in an arc.
                .. new[] { ("panda", -210, 40), ("fox", 60, 180), ("rabbit", 330, 200), ("mouse", 560, 90), ("pip", 720, -120) }.Select((t, i) =>
                    Friend(t.Item1, t.Item2, Pose.Cheer, .5f, t.Item3 - 60).Feels(Feeling.Surprised).Floating().Turned(12 - i * 12).Moves(t.Item2 + 30, t.Item3, .1f, 1.6f)),
            ])),
        ([("pip happy", "That's faster than the stairs! Again!")],
            Page(Place.Zoo,
                Giraffe(560),
                Friend("pip", 190, Pose.Jump, .95f),
                Friend("mouse", -10, Pose.Cheer, .95f),
                Friend("rabbit", -200, Pose.Stand, .8f),
                Friend("fox", -400, Pose.Stand, .8f),
                Friend("panda", -600, Pose.Stand, .8f),
                Friend("bear", -800, Pose.Stand, .75f)))).Speaks("🦒", with: "dad");

    /// <summary>
    /// The bar in each text parts the plain sentence from the joke, and the movements are timed so
    /// that the joke comes second. In Moves the last two numbers are the wait and the time it
    /// takes: the dog sets off at .1, arrives at 2 and bows over the sausage at 2.6, when the hare
    /// has long been at her place. The bull goes up at 2, together with the elephant's cheer, and
    /// wobbles only when he has arrived at 2.8.
    /// </summary>
    public Node V2() => OnStage(new C9_L09_V2(), Place.Farm,
        Heard<C9_L09_V2_Data>("owl", "Horse wants to be taller than Giraffe. | He's standing on a box, and he's still shorter.",
            View(Place.Farm, 1.2f, 0, 20, Pic("📦", -260, -230, 360), Friend("🐎", -260, Pose.Stand, .58f, -150).Meant(), Giraffe(430, 880))),
        Heard<C9_L09_V2_Data>("owl", "The elephant is stronger than the bull. | He's lifting him up, and the bull is saying moo.",
            // Up on his trunk.
            View(Place.Farm, 1.2f, 0, 20, Friend("🐘", 160, Pose.Stand, 1.3f).Does(Pose.Cheer, 2), Pic("🐂", -480, -200, 350).Moves(130, 345, 2, .8f).Wobbles(6, 3))),
        Heard<C9_L09_V2_Data>("owl", "The hare is faster than the dog. | And the dog has to stop for a sausage.",
            View(Place.Farm, Mood.Evening, 1.5f, -200, 40,
                Friend("🐇", 300, Pose.Run, 1.4f).Moves(-640, Ground, .1f, 1.5f),
                Friend("🐕", 1000, Pose.Run, 1.2f).Moves(640, Ground, .1f, 1.9f).Does(Pose.Bow, 2.6f),
                Pic("sausage", 300, -290, 260))),
        Heard<C9_L09_V2_Data>("owl", "The snail is slower than the tortoise. | Her New Year cards always come in summer.",
            // He is over the line already, and she brings a snowman among the flowers.
            View(Place.Farm, 1.3f, 0, 40,
                Flat("post", -250, -60, 26, 640, Color.Ink, 8), Pic("🏁", -180, 230, 230),
                Pic("🐢", -560, -110, 640).Moves(-600, -110, .2f, 4),
                Friend("snail", 380, Pose.Stand, .95f).Moves(350, Ground, .2f, 5),
                AsOne(Box(0, 0, 250, 290, 20, Color.White, "#DDEBFA").Edged(8, "#F2647A"), Pic("⛄", 0, 0, 240)).At(450, -20).Turned(-8).Moves(420, -20, .2f, 5),
                Pic("🌻", 760, -60, 620), Pic("🌷", 80, -190, 400), Pic("🌼", 580, -290, 270))),
        Heard<C9_L09_V2_Data>("owl", "The goat is higher than the cow. | How did you get on the roof, Goat?",
            Page(Place.Meadow, Pic("barn", 220, -20, 760), Pic("🐐", 220, 400, 280), Pic("🐄", -480, -130, 460))),
        Heard<C9_L09_V2_Data>("owl", "The tortoise is older than Grandma. | But he has no birthday cake. It's lettuce!",
            Page(Place.Farm,
                Pic("🐢", -280, -130, 560),
                Friend("grandma", 460, Pose.Stand, 1.1f),
                Pic("🕯️", 80, 10, 230),
                Pic("🥬", 80, -190, 360))));

    // All run to the left, and the street runs to the right.
    static Node Race(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Street, zoom, x, 30, with);

    // What the camera has seen: who sits on the tip of Rabbit's nose.
    static Node NoseToNose() => Friend("rabbit", 40, Pose.Stand, 2.3f, -960).OnFace(
        Pic("🐌", 0, 0, 0).Wobbles(9, .4f, .5f),
        .1f, .27f);

    // The picture waits for its word, and then goes on.
    static Node AboveWords(Backdrop place, Node[] waits, params Node[] then) => Above(place, -365, HappensWithWords.Until(AsOne(waits), then));

    /// <summary>
    /// Each entry gives a spoken hint, the two halves round the gap, the right word, two wrong ones
    /// and the picture. The entry with an empty Word is the closing one, without a gap or a choice.
    /// It must stay last: the lists below put their closing piece at the end, and told[^1] reads
    /// its text. Its page doesn't use AboveWords, but keeps to its measures: feet at -365 and the
    /// camera 330 higher, at -35. Other is cut at comma and blank, so the words must be parted just
    /// so.
    /// </summary>
    public Node V3()
    {
        (string Heard, string Before, string Word, string Other, string After, Node Page)[] told =
        [
            ("Dad is two metres tall, and Mum isn't.", "Dad is", "taller", "wetter, slower", "than Mum.", AboveWords(new(Place.Room),
                [Friend("dad", -330, Pose.Stand, 1.3f), Friend("mum", 330, Pose.Think, .9f)],
                Friend("dad", -330, Pose.Laugh, 1.3f), Scenic.Box(330, Ground + 24, 360, 50, 10, "#E5344B", "#B3263A"), Friend("mum", 330, Pose.Stand, .9f, Ground + 44).Feels(Feeling.Proud).Meant())),
            ("The bus does fifty, and the bike does ten.", "The bus is", "faster", "slower, younger", "than the bike.", AboveWords(new(Place.Street),
                [Pic("🚌", 400, -90, 640).Moves(-330, -90, 0, 1.4f), Pic("🚲", 620, -190, 330).Moves(520, -190, 0, 1.4f)],
                Pic("🚌", -330, -90, 640).Moves(-1500, -90, .6f, 1.2f), Pic("💨", 60, -190, 300), Pic("🚲", 520, -190, 330).Wobbles(8, .1f))),
            ("Frog needs a minute, and Snail needs a day.", "Snail is", "slower", "faster, drier", "than Frog.", AboveWords(new(Place.River),
                [Friend("🐸", -330, Pose.Run, 1), Friend("snail", 430, Pose.Stand, 1.3f)],
                Friend("🐸", -300, Pose.Sleep, .9f), Friend("snail", 430, Pose.Stand, 1.3f).Moves(390, Ground, 0, 2))),
            ("Bear is carrying three boxes, and Fox is carrying one.", "Bear is", "stronger", "weaker, younger", "than Fox.", AboveWords(new(Place.Street),
                [Friend("bear", -360, Pose.WakeUp, .72f).Feels(Feeling.Happy).Meant(), .. Boxes(), Friend("fox", 400, Pose.Carry, .8f, holds: "📦").Feels(Feeling.Effort)],
                [Friend("bear", -360, Pose.WakeUp, .72f).Feels(Feeling.Proud).Meant(), .. Boxes(), Friend("fox", 400, Pose.SitOnTheGround, .8f).Feels(Feeling.Tired), Pic("📦", 90, -240, 200)])),
            ("Grandma is seventy, and Mum is forty.", "Grandma is", "older", "younger, lower", "than Mum.", AboveWords(new(Place.LivingRoom),
                [Friend("grandma", -330, Pose.Wave, 1.15f), Friend("mum", 330, Pose.Wave, 1.15f)],
                Friend("grandma", -330, Pose.Dance, 1.15f), Friend("mum", 330, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Tired))),
            ("The lamb is one, and the sheep is six.", "The lamb is", "younger", "older, taller", "than the sheep.", AboveWords(new(Place.Farm),
                [Friend("🐑", -430, Pose.Stand, .6f), Friend("🐑", 260, Pose.Stand, 1.4f)],
                Friend("🐑", -430, Pose.Jump, .6f), Friend("🐑", 260, Pose.Sleep, 1.4f))),
            ("The bird is flying over the roof.", "It's", "higher", "lower, slower", "than the house.", AboveWords(new(Place.Hills),
                [Pic("🏠", 0, -110, 500), Pic("🕊️", 0, 330, 300).Bobs(0, 30, .3f)],
                Pic("🏠", 0, -110, 500), Pic("🕊️", 0, 330, 300).Moves(480, 370, .2f, 1.2f), Friend("snail", -480, Pose.Cheer, .9f))),
            ("Panda jumped into the puddle, and Fox didn't.", "Panda is", "wetter", "drier, older", "than Fox.", AboveWords(new(Place.Park),
                [Pic("puddle", -130, -305, 660), Friend("panda", -170, Pose.Stand, 1.1f), Pic("💦", -440, 60, 260), Friend("fox", 430, Pose.Laugh, 1.1f)],
                Pic("puddle", -130, -305, 660), Friend("panda", -170, Pose.Dance, 1.1f), Pic("💦", 190, 60, 260), Friend("fox", 430, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
            ("Duck hatched in March, and Pip hatched in May.", "Duck is", "older", "younger, lower", "than Pip.", AboveWords(new(Place.Garden),
                [Friend("🦆", -330, Pose.Stand, 1.3f).OnFace(Pic("👓", 0, 0, 0), .02f, .7f), Pic("🦯", -90, -160, 420), Friend("pip", 400, Pose.Hold, .7f, holds: "🍼")],
                Friend("🦆", -330, Pose.Cheer, 1.3f).OnFace(Pic("👓", 0, 0, 0), .02f, .7f), Pic("🦯", 40, -310, 360).Turned(70), Friend("pip", 400, Pose.Drink, .7f, holds: "🍼"))),
            // Of Rabbit one sees only a streak.
            ("", "And you are getting", "", "", "faster and faster!", View(Place.Street, Mood.Evening, 1.7f, 0, -35, Pic("💨", 640, -150, 380),
                AsOne(Enumerable.Range(0, 7).Select(i => Streak(i)).Reverse()).Moves(-260, 0, 0, 2), Friend("snail", 640, Pose.Cheer, .9f, -365))),
        ];
        // One height for both halves, the empty box and the filled one, so that they read as a
        // single sentence.
        const float line = -462;
        // The halves are 500 wide round -450 and 450, so they end at -200 and begin again at 200;
        // the gap's box of 380 reaches from -190 to 190 and leaves 10 free on either side. A
        // longer half needs smaller letters or other places.
        Node before = Named("before", Text("", 68, -450, line, 500, weight: 800)), gap = Text("", 72, 0, 0, 370, color: Color.Green.Darker(.3f), weight: 800), after = Named("after", Text("", 68, 450, line, 500, weight: 800));
        // Three words for each picture; only one of them is true.
        Node[][] words = [.. told.Index().Where(t => t.Item.Word != "").Select(t => Among(t.Item.Word, t.Index, t.Item.Other.Split(", "))
            .Select((word, i) => ItemNode(word, 400, 150, 740, 190 - i * 175)).ToArray())];
        // The voice says the hint and then the sentence with "…" for the gap, so it doesn't give
        // the word away. For the closing entry both texts stay empty, and only the voice gets the
        // two halves. The word nodes go in as one flat list, three for each question in the order
        // of the questions.
        var part = new C9_L09_V3
        {
            sentences =
            [
                .. told.Select(t => new QuestionIsTwoPart
                {
                    _questionText1 = t.Word == "" ? "" : t.Before,
                    _questionText2 = t.Word == "" ? "" : t.After,
                    _answer = t.Word,
                    _questionAudio = Spoken(t.Word == "" ? $"{t.Before} {t.After}" : $"{t.Heard} {t.Before} … {t.After}"),
                }),
            ],
            itemObjs = [.. words.SelectMany(pair => pair)],
            putText = gap.Get<Label>(),
            extraText1 = before.Get<Label>(),
            extraText2 = after.Get<Label>(),
        };
        // One entry for each word node, in the same order, with the node's name as its identifier.
        // Words such as "slower" come up in several questions, so an identifier alone doesn't tell
        // which node is meant.
        part.items = [.. part.itemObjs.Select(word => new TapItem { _identifier = word.Name })];
        foreach (var item in part.itemObjs) item["text"].Get<Label>()!.FontSize = 80;
        // The three lists given to WithEachQuestion must be equally long: ten pages, nine boxes
        // and an empty node, nine groups of words and the closing sentence. FillsWithItsWord sits
        // on the node of the pages and watches the label that the part gets as putText. The yellow
        // box is as large as the pale one at the same place and covers it.
        return On(Place.Classroom, Scene(part,
            WithEachQuestion(told.Select(t => t.Page)).With(new FillsWithItsWord { gap = part.putText }),
            Box(0, -465, 2000, 160, 0, "#FFF6E0", "#F6E3BC"),
            WithEachQuestion([.. words.Select(_ => Box(0, line, 380, 108, 28, "#FFEFC0", "#F9DF98")), AsOne()]),
            before,
            after,
            Group("text", 0, line, 0, 0, Group("Image", 0, 0, 380, 108, new Shape { Color = "#FFE9A8", Radius = 28, Border = 6, BorderColor = Color.Yellow }, gap)),
            WithEachQuestion([.. words.Select(pair => Group("words", 0, 0, 0, 0, pair)), Text($"{told[^1].Before} {told[^1].After}", 76, 0, line, 1700, weight: 800)])));

        static Node Streak(int behind)
        {
            // Each shadow stands 95 further to the right, from -60 for the rabbit herself to 510
            // for the sixth behind her. The height is that of the feet in AboveWords.
            var rabbit = Friend("rabbit", -60 + behind * 95, Pose.Run, 1.35f, -365);
            // The shadows fade from .43 to .08 for 1 to 6. An eighth behind would fall below zero,
            // so a longer streak needs a smaller step. The caller turns the order round, which
            // puts the full rabbit last in the group.
            rabbit.Opacity = behind == 0 ? 1 : .5f - behind * .07f;
            return rabbit;
        }

        // The boxes stand at 170, 268 and 366 above Bear's own x; move him and they must go too.
        // The method is called for the waiting picture and again for the one after it, so each has
        // its own nodes.
        static Node[] Boxes() => [.. Enumerable.Range(0, 3).Select(i => Pic("📦", -360, 170 + i * 98, 150))];
    }

    public Node V4() => Story(
        ([("zarir shouts", "Ready, steady, go!")],
            Race(1.1f, 0,
                Friend("zarir", -700, Pose.Shout, 1.05f),
                Flat("line", 250, -350, 1100, 22, Color.White, 0),
                Friend("rabbit", -300, Pose.Stand, 1),
                Friend("fox", 40, Pose.Stand, 1),
                Friend("panda", 390, Pose.Stand, 1),
                Friend("snail", 720, size: 1))),
        ([("fox happy", "I'm faster than Rabbit!")],
            Race(1.4f, 250,
                Friend("rabbit", -720, Pose.Run, 1).Walks(-330, .3f),
                Friend("fox", -200, Pose.Run, 1.15f).Looks(-8).Moves(420, Ground, .2f, 1.6f).Does(Pose.Fall, 1.9f),
                Pic("🗑️", 640, -180, 380).Turns(-40, 1.9f, .3f))),
        ([("rabbit happy", "Who is faster now? Bye-bye!")],
            Race(1.6f, -250,
                Friend("fox", 560, Pose.SitOnTheGround, 1).Feels(Feeling.Angry),
                Pic("🗑️", 560, -20, 300).Turns(180, 0, .01f),
                Friend("rabbit", -900, Pose.Run, 1.15f).Moves(-100, Ground, 0, 1.2f).Does(Pose.Wave, 1.3f))),
        ([("panda", "I'm slower, but I'm happier.")],
            Race(2, 300, Friend("panda", -60, Pose.Eat, 1.25f, holds: "bamboo").Feels(Feeling.Happy), Pic("🦋", 800, 330, 190).Moves(360, 230, 0, 3))),
        ([("jun", "And where's Snail? The start is empty!")],
            Race(1.5f, -400, Friend("jun", -420, Pose.UseATelescope, 1.15f), Flat("line", 420, -350, 800, 22, Color.White, 0), Pic("🍃", 420, -290, 150))),
        ([("fox", "Here I come!")],
            Race(1.2f, 200,
                Flat("post", 640, -20, 26, 660, Color.Ink, 8),
                Pic("🏁", 720, 270, 230),
                Friend("fox", -1150, Pose.Run, 1.1f).Moves(60, Ground, 0, 1.5f),
                Friend("rabbit", -1250, Pose.Run, 1.1f).Moves(480, Ground, 0, 1.5f),
                Friend("snail", -1130, size: .35f, y: -60).Moves(600, -60, 0, 1.5f))),
        ([("zarir", "Who is first? The camera knows!")],
            Race(1.8f, 100,
                Friend("zarir", -120, Pose.TakeAPhoto, 1.2f),
                Friend("fox", 360, Pose.Stand, 1).Feels(Feeling.Worried),
                Friend("rabbit", 700, Pose.Stand, 1).Feels(Feeling.Worried))),
        ([("zarir surprised", "The winner is … Snail!")],
            Race(1.3f, -200,
                Friend("zarir", -700, Pose.Point, 1.05f),
                Panel("photo", 250, 60, 1150, 730,
                    Color.White,
                    Photo(Race(2, 0, Flat("post", 620, 0, 40, 1080, Color.Red, 0), NoseToNose()), 0, 0, 1090)))),
        ([("snail", "Thank you for the lift, Rabbit. You're faster than a bus!")],
            Race(1.5f, 350,
                Pic("podium", 0, -230, 640),
                Friend("snail", 0, Pose.Bow, 1.6f, -90),
                Pic("🏆", 280, 120, 230),
                Friend("rabbit", -560, Pose.Clap, 1.05f),
                Friend("fox", 600, Pose.Clap, 1.05f))));

    public Node V5()
    {
        // The three places where animals stand, 600 apart. The names in each Three are matched
        // with them from left to right.
        const float a = -560, b = 40, c = 640;
        string[] story = Lines("Big animals are strong. | But look at this ant! | She's carrying a leaf that's bigger than she is.");
        // The part gets the sentences one by one, but the voice reads them joined by blanks,
        // without the bars. The length of this sound also decides below how long the opening
        // picture stays.
        var part = new C9_L09_V5 { intStr = story, initAudio = Spoken(string.Join(' ', story)) };
        // The eagle has no case of its own, so a name that isn't known here looks like an eagle
        // too. A new animal needs a case here and an entry in says.
        static Node Looks(string who, float x) => who switch
        {
            "ant" => Friend("🐜", x, Pose.Stand, .9f),
            "elephant" => Friend("🐘", x, Pose.Stand, 1.75f),
            "hare" => Friend("🐇", x, Pose.Stand, .95f),
            "tortoise" => Friend("🐢", x, Pose.Stand, 1),
            "bee" => Friend("🐝", x, Pose.Stand, .8f),
            _ => Friend("🦅", x, Pose.Stand, 1),
        };
        // Each animal in the lists below must have an entry, or the lookup by name throws. Bee has
        // no words for a right answer because she isn't the answer to any question.
        var says = new Dictionary<string, (string Right, string Wrong, string Voice)>
        {
            ["ant"] = ("Yes! For my size I'm stronger than Bear.", "Put me down! I'm working.", "pip"),
            ["elephant"] = ("Right. I can lift a tree.", "No, but I heard you. I have big ears.", "bear"),
            ["hare"] = ("Yes, and I'm gone already!", "No time, sorry!", "rabbit"),
            ["tortoise"] = ("Right. I'm older than your grandpa.", "Ask me again in ten years.", "grandpa"),
            ["bee"] = ("", "No, I stay near the flowers.", "mouse"),
            ["eagle"] = ("Yes, I can see the whole forest.", "No, I'm only having a rest.", "owl"),
        };
        (string Line, string Answer, Backdrop Place, string[] Three, Func<float, IEnumerable<Node>> Does)[] asked =
        [
            ("Who is small, but carries a leaf like a roof?", "ant", new(Place.Garden), ["hare", "ant", "elephant"],
                x => [AsOne(Friend("🐜", x, Pose.Stand, .9f), Pic("huge leaf", x, 130, 620), Friend("snail", x + 20, Pose.Cheer, .5f, 195).Meant()).Bobs(0, 50, .1f),
                    // His is too heavy for him.
                    Friend("bear", x - 310, Pose.SitOnTheGround, .72f).Feels(Feeling.Tired), Pic("huge leaf", x - 320, 28, 400).Turned(10)]),
            ("Who is stronger than a tractor and loves peanuts?", "elephant", new(Place.Farm), ["elephant", "tortoise", "hare"], x => [Friend("🐘", x, Pose.Cheer, 1.4f), Pic("🌳", x - 10, 385, 300).Wobbles(6, .3f)]),
            ("Who is faster than the dog and has longer ears?", "hare", new(Place.Hills), ["tortoise", "hare", "ant"], x =>
            [
                // The dog finds only her dust.
                Friend("🐇", x, Pose.Run, .95f).Moves(-1300, Ground, .1f, .4f), Pic("💨", x - 200, -200, 420).Mirrored().Comes(.3f), Friend("🐕", x + 1700, Pose.Run, 1).Moves(x + 130, Ground, .4f, .9f).Does(Pose.Lie, 1.5f),
            ]),
            ("Who was here before Grandpa was born?", "tortoise", new(Place.Park), ["tortoise", "eagle", "ant"], x => [Friend("🐢", x, Pose.Cheer, 1.1f), Pic("🎂", x, 190, 330).Comes(.1f)]),
            ("Who flies higher than the kites?", "eagle", new(Place.Mountains), ["bee", "elephant", "eagle"], x => [Friend("🦅", x, Pose.Fly, .9f, 0).Floating(), Pic("🪁", x + 60, -190, 300).Comes(.1f)]),
        ];
        float[] at = [a, b, c];
        // The problems keep the order of asked, and so do the pages in the scene; that is how a
        // question meets its picture.
        part.problems = [.. asked.Select(q => Ask(q.Line, q.Answer))];
        // The right ones come first: the same animal stands on several pages.
        var animals = asked.SelectMany(q => q.Three.Zip(at, (who, x) => (Page: q, Who: who, Spot: Spot(who, x, -90, 480, 560, Looks(who, x), who == q.Answer ? q.Does(x) : []))))
            .OrderByDescending(one => one.Who == one.Page.Answer).ToArray();
        // The sort keeps equal ones in their order, so the first five pairs are the five answers
        // in the order of the questions, and the ten wrong animals follow. The list was made with
        // ToArray because it is read again below: without it each reading would build new spots,
        // and the cards would belong to other nodes than the scene.
        part.Standing([.. animals.Select(one => (Card(one.Who, "", says[one.Who].Right, says[one.Who].Wrong, says[one.Who].Voice), one.Spot))]);
        // Place 0 puts the light before everything else in the spot, so the animal isn't covered
        // by it.
        foreach (var (_, _, spot) in animals) spot.Add(Later("signal", Group("", 0, -265, 0, 0, Pic("soft light", 0, 0, 420))), 0);
        var told = View(Place.Forest, 1.6f, 0, 60, Friend("🐘", 330, Pose.Cheer, 1.6f), Pic("🪵", 300, 330, 330), AsOne(Friend("🐜", -480, Pose.Stand, 1), Pic("huge leaf", -480, 180, 820)));
        // The opening picture comes after the question pages in the scene, and this keeps it from
        // taking touches while it is there.
        told.Touchable = false;
        // Sorting by x brings back the order from left to right, which the list with the right
        // ones first has lost. Comparing the pages compares the tuples piece by piece, arrays and
        // functions by reference; it works because each animal carries a copy of the same tuple.
        // The zoom changes between 1.2 and 1.4 from page to page. The opening picture leaves 1
        // after the length of its sound, so the voice can finish first.
        return On(Place.Forest, Scene(part,
            WithEachQuestion(asked.Select((q, i) => View(q.Place, 1.2f + i % 2 * .2f, 0, 30, animals.Where(one => one.Page == q).OrderBy(one => one.Spot.Position.X).Select(one => one.Spot)))),
            // Nobody is asked yet.
            told.Leaves(1 + part.initAudio.Length)));
    }

    /// <summary>
    /// First three scenes of the race are told, then come five riddles about the runners. asked and
    /// seen go together by position: the answer to riddle i must be among the three friends of page
    /// i. Each riddle's hint must also be visible in Waits, such as Panda's bamboo or Snail's cup.
    /// </summary>
    public Node V6()
    {
        (string Told, Node Page)[] pages =
        [
            ("Look, Fox is first. | And now he's in the bin.",
                Race(1.2f, 0,
                    Friend("fox", -700, Pose.Run, 1.4f).Moves(260, Ground, 0, 3).Does(Pose.Fall, 3.1f),
                    Pic("🗑️", 560, -130, 460).Turns(-30, 3.1f, 1))),
            ("Look at Rabbit's feet! | She isn't running. She's flying!",
                Race(1.4f, 200, Friend("rabbit", -800, Pose.Run, 1.2f).Moves(200, -190, 0, 5), Pic("💨", -760, -60, 300).Moves(-260, 60, 0, 5))),
            ("Here's a small bump on her nose. | It's waving at the camera!",
                Race(1.6f, -200, NoseToNose())),
        ];
        (string Line, string Answer, string Right, string Wrong)[] asked =
        [
            ("He looked at Rabbit, and not at the bin. Who is it?",
                "fox", "Yes. Look where you're going!", "No. Who ran into the bin?"),
            ("She's faster than Fox, and her ears are longer.", "rabbit",
                "Right. Nobody can catch her!", "No. Think of long ears."),
            ("He's slower than Fox, and he eats bamboo.", "panda", "He came home in time for dinner.", "No. Look for somebody black and white."),
            ("She's slower than all the others, and she has a cup!", "snail",
                "That's right. She's slower, and cleverer!", "No. Look at the end of Rabbit's nose."),
            ("He doesn't run. He has a camera.", "zarir", "Yes, he has the photo.", "No. Who says \"Ready, steady, go\"?"),
        ];
        // Only the first screen is there from the beginning; the others are wrapped in Later. The
        // text is cut into lines, while the sound stays one clip for the whole scene. The nodes in
        // obj are hung in the scene below under "screens", so they must not be built a second time
        // there.
        var part = new C9_L09_V6
        {
            data = [.. pages.Select((p, i) => new Data
            {
                obj = i == 0 ? Screen(p.Page) : Later(Screen(p.Page)),
                txt = Lines(p.Told),
                sound = [InOneBreath(p.Told)],
            })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer, a.Wrong).Reply(a.Right))],
        };
        // The voice is made from the text that the problem holds, so what is heard and what is
        // read stay the same.
        foreach (var question in part.problems) question._questionAudio = Spoken(question._questionText!);
        // Three on each page, on their way home; one sees from close by what the riddle says.
        const float a = -600, b = 0, c = 600;
        // Each friend comes back as one node, so those with a thing beside them are put together
        // with AsOne. Snail stands 40 to the left to make room for her cup at x + 230. Of the
        // names used below, only "bear" comes to the last case.
        static Node Waits(string who, float x) => who switch
        {
            "panda" => Friend("panda", x, Pose.Eat, 1.3f, holds: "bamboo"),
            "snail" => AsOne(Friend("snail", x - 40, size: 1.5f), Pic("🏆", x + 230, -230, 230)),
            "zarir" => Friend("zarir", x, Pose.Hold, 1.25f, holds: "📷"),
            "rabbit" => Friend("rabbit", x, Pose.Run, 1.2f),
            "fox" => AsOne(Friend("fox", x, Pose.Nose, 1.25f), Pic("🗑️", x + 210, -230, 270)),
            _ => Friend(who, x, Pose.SitOnTheGround, 1.25f),
        };
        (Backdrop Place, string[] Three, Func<float, Node[]> Does)[] seen =
        [
            (new(Place.Street), ["panda", "fox", "zarir"], x => [Friend("fox", x, Pose.Shrug, 1.25f), Pic("🗑️", x, 640, 380).Turned(180).Moves(x, 150, .1f, .4f)]),
            (new(Place.Park), ["rabbit", "snail", "bear"], x => [Friend("rabbit", x, Pose.Jump, 1.2f), Pic("💨", x - 210, -260, 260)]),
            (new(Place.Hills, Mood.Evening), ["fox", "rabbit", "panda"], x => [Friend("panda", x, Pose.Dance, 1.3f), Pic("🦋", x - 230, 330, 190)]),
            (new(Place.Station), ["snail", "rabbit", "zarir"], x => [Friend("snail", x - 40, Pose.Cheer, 1.5f), Pic("🏆", x + 230, -230, 230).Grows(1.4f, .2f, .5f)]),
            (new(Place.LivingRoom), ["fox", "zarir", "panda"], x => [Friend("zarir", x, Pose.TakeAPhoto, 1.25f), Pic("✨", x - 220, 200, 240)]),
        ];
        float[] at = [a, b, c];
        // The place x comes from the position in Three: on the first page Fox is second and stands
        // at 0. Only the right friend gets the second picture from Does, and the others an empty
        // list. ToArray keeps one set of spots for the cards and for the pages.
        var runners = seen.SelectMany((page, i) => page.Three.Zip(at, (who, x) => (Page: i, Who: who, Right: who == asked[i].Answer,
            Spot: Spot(who, x, -80, 560, 640, Waits(who, x), who == asked[i].Answer ? page.Does(x) : [])))).ToArray();
        // The right ones come first: the same friend stands on several pages.
        part.Standing([.. runners.OrderByDescending(one => one.Right).Select(one => (new Card { _identifier = one.Who }, one.Spot))]);
        // The medal looks up its place by the answer's position in Three; if the answer were
        // missing there, the index would be -1 and at would throw. Snail stands first on her page,
        // so hers hangs at -600 - 90 = -690, and lower than the others', at -260 instead of -85.
        // Zoom and camera change with the page: page 0 has 1.2 and -300, page 2 has 1.7 and 0.
        return On(Place.Station, Scene(part,
        [
            WithEachQuestion(seen.Select((page, i) => View(page.Place, 1.2f + i % 3 * .25f, i * 150 - 300, 30, runners.Where(one => one.Page == i).Select(one => one.Spot)))),
            // Whoever is found has the medal round the neck.
            Group("Questions", 0, 0, 0, 0, asked.Select((question, i) => Later(Group("question", 0, 0, 0, 0,
                Later("right", Pic("🏅", at[Array.IndexOf(seen[i].Three, question.Answer)] - (question.Answer == "snail" ? 90 : 0), question.Answer == "snail" ? -260 : -85, 190)), Later("wrong", Pic("🔎", -800, 300, 170)))))),
            Group("screens", 0, 0, 0, 0, part.data.Select(d => d.obj)),
        ]));

        // The race once more, on the large screen of the station.
        static Node Screen(Node page) => Group("page", 0, 0, World.Width, World.Height,
            new Backdrop(Place.Station),
            Panel("screen", 170, 80, 1400, 810, "#2A3550", Photo(page, 0, 0, 1330)), Host());
    }

    public Node V7()
    {
        // Grandma's two runs must join: the first starts at 2.4, takes .8 and ends at 3.2, when
        // the second takes her up the stairs until 4.4. She stops at -25, about the lower edge of
        // the door, which is 460 high round 200. The page put in at place 0 further down repeats
        // this door, these stairs and where both stand at first, so that nobody jumps when the
        // telling begins; change the two together.
        var scene = OnStage(new C9_L09_V7(), Place.LivingRoom,
            Shown("Grandpa is older than Grandma. | But Grandma is faster on the stairs.",
                Page(Place.LivingRoom,
                    Stretched("scenery/door", 640, 200, 250, 460), Pic("stairs", 430, -110, 760),
                    Friend("grandpa", -230, Pose.Stand, .95f).Feels(Feeling.Tired),
                    Friend("grandma", -640, Pose.Run, .82f).Moves(60, Ground, 2.4f, .8f).Moves(607, -25, 3.2f, 1.2f))),
            Shown("Dad is younger than his car. | The car is called Betty.",
                Page(Place.Street,
                    Pic("🚗", 260, -90, 760).Wobbles(3, 2, .1f),
                    Pic("smoke", 740, 60, 260).Comes(2),
                    Friend("dad", -520, Pose.Point, 1.2f))),
            Shown("Jun is older than Teddy. | Teddy doesn't believe it.",
                Page(Place.Bedroom,
                    // Eight candles for him, and one for Teddy.
                    [Friend("jun", -560, Pose.Laugh, 1.2f), Pic("🧸", 360, -100, 560).Wobbles(8, 2, .3f),
                    Pic("round cake", -110, -190, 440), .. SideBySide(8, 32).Select(x => Pic("🕯️", -110 + x, -72, 130)),
                    Pic("🕯️", 760, -90, 130), Pic("🧁", 760, -230, 220)])),
            Shown("Pip is younger than Fox's sandwich. | Please don't eat that, Fox!",
                Page(Place.Kitchen,
                    Friend("pip", -460, Pose.Nose, 1.25f).Feels(Feeling.Yucky),
                    Friend("fox", 360, Pose.Hold, 1.25f, holds: Dyed("🥪", "#7C9A4A")).Feels(Feeling.Hungry),
                    Pic("🪰", 60, -60, 120).Moves(150, 40, 0, 1).Moves(90, -110, 1.2f, 1).Moves(160, 10, 2.6f, 1))),
            Shown("And who is older than all of us? | It's the tortoise! Happy birthday!",
                Page(Place.Garden, [Pic("🐢", -300, -110, 620), Pic("🎂", 430, -190, 380), .. SideBySide(9, 34).Select((x, i) => Pic("🕯️", 430 + x, 10 - i % 2 * 26, 120)), Pic("💨", 120, 40, 200).Comes(2.4f)])));
        // They are at home before anybody talks about them.
        scene.Add(Page(Place.LivingRoom, Stretched("scenery/door", 640, 200, 250, 460), Pic("stairs", 430, -110, 760), Friend("grandpa", -230, Pose.Stand, .95f), Friend("grandma", -640, Pose.Stand, .82f)), 0);
        return scene;

        // All these sentences have the same voice, that of the host of this page.
        static C9_L09_V7_Data Shown(string told, Node page) => Heard<C9_L09_V7_Data>("mei", told, page);
    }

    public Node V8()
    {
        const string found = "You've got it! Do you want to play again?";
        // Both are made here because the part and the scene need the same two nodes. The panels
        // are 360 wide, so 30 and 430 leave 40 between them.
        var (yes, no) = (Choice("Yes", 1000, 30, Color.Green), Choice("No", 1001, 430, Color.Orange));
        // This is the mark for a wrong guess. Like right, it is a child of the balloon and is also
        // handed to its C_Btn_Sel, one as x_Obj and the other as r_Obj.
        var number = Later("wrong", Pic("💥", 0, 0, 150));
        var right = RightMark(120, 140);
        // There are 5 × 10 = 50 balloons. Shared out evenly, the field of 2050 × 1130 gives each
        // 205 × 226, enough for a picture of 134 with its cord. BalloonColour sits on the picture
        // and looks upwards for C_Btn_Sel, so that one has to stay on the balloon's group. The
        // question is written twice, once to read and once to hear, and both must be changed
        // together.
        var part = new C9_L09_V8
        {
            row = 5,
            column = 10,
            question = "How old is he? Guess!",
            questionClip = Spoken("How old is he? Guess!"),
            lowerSoundClip = Spoken("Lower!"),
            higherSoundClip = Spoken("Higher!"),
            repeatClip = Spoken(found),
            m_yes_Btn = yes,
            m_no_Btn = no,
            num_Btn = Group("number", 0, 0, 0, 0,
                new Shape { Color = Color.Clear },
                Cord("#FFFFFF", 5, new(0, -50), new(6, -78)),
                Pic("🟢", 0, 0, 134).Floating().With(new BalloonColour()),
                new Node("text") { With = { new Label("", 58) { Weight = 800, Color = Color.White, Touchable = false } } }.Fill(),
                right,
                number,
                new C_Btn_Sel { x_Obj = number, r_Obj = right }),
            s_parent = Group("numbers", 60, 20, 2050, 1130),
            m_painter1 = Group("how old", -630, 0, 0, 0, Pic("round cake", 0, 90, 580).Floating(), Text("?", 230, 0, 20, 200, color: Color.Red, weight: 800), Pic("🐎", 0, -255, 460)),
            // Everybody comes to his party.
            m_painter2 = Later(Group("so old", 0, 0, World.Width, World.Height,
                View(Place.Party, 1.2f, 0, 20, Pic("round cake", 430, -80, 640), Friend("🐎", -330, Pose.Cheer, 1, -410), Friend("snail", -800, Pose.Cheer, .9f, -410), Friend("grandpa", 820, Pose.Clap, .9f, -410)),
                new Confetti(),
                Named("AnswerNum", Text("", 180, 430, -160, 400, color: Color.Red, weight: 800)))),
        };
        // The buttons come after the party picture, so they aren't covered by it. The balloon goes
        // through Models, as the key does in V9, and isn't hung among the numbers here.
        return On(Place.Garden, Scene(part,
            part.m_painter1,
            part.s_parent,
            part.m_painter2,
            yes,
            no,
            Models(part.num_Btn)));

        // A static function can't reach the variables of V8, so word, number, place and colour all
        // come in as arguments. The word serves both as the panel's name and as its text.
        static Node Choice(string word, int number, float x, Color colour) => Later(Panel(word, x, 0, 360, 190, colour,
            new PopUp(),
            new YesNoButton { idx = number },
            Text(word, 100, 0, 0, 340, color: Color.White, weight: 800)));
    }
}
