/*
 * Builds four scenes round the same five things: V4 sends them off to a basket, V6 has sentences
 * to read, V7 gives each to whoever waits for it, and V8 sells them and then finds their letters.
 * Each scene is a tree of nodes, and a right answer often brings an Instead, which points to the
 * node it takes the place of. Such nodes are made once and kept in a list, since the pointer must
 * name the very one that is on show. V7 and V8 also match their lists by position in the order of
 * Words.
 */
using static Kestova.Lessons.ClayLetters;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What Fox has bought runs away, is read out on the beach, and shared in the evening. By night the letters come for it.
public sealed partial class C1_L20
{
    // The bag has a hole, and Fox runs after his things. Horse has a basket on his back, and they all jump into it.
    public Node V4()
    {
        // Something happens to Fox each time.
        Node[] foxes =
        [
            Friend("fox", -1200, Pose.Run, 1.3f, -430, "🛍️").Walks(-760).Feels(Feeling.Worried),
            Friend("fox", -740, Pose.Cheer, 1.25f, -430).Feels(Feeling.Happy),
            AsOne(Friend("fox", -740, Pose.Shrug, 1.25f, -430).Feels(Feeling.Surprised), Pic("💦", -560, 170, 240)),
            AsOne([Friend("fox", -760, Pose.SitOnTheGround, 1.25f, -430).Feels(Feeling.Surprised),
                .. new[] { -620f, -540, -455, -380 }.Select((x, i) => Oval(x, -400 + i % 2 * 24, 62, 62, "#A77BE8", "#5E3AA8").Moves(x + 90, -400 + i % 2 * 24, .1f, 1.2f))]),
            AsOne(Friend("fox", -740, Pose.Eat, 1.25f, -430, "🍦").Feels(Feeling.Yummy), Pic("💧", -560, -130, 90).Floating()),
            Friend("fox", -740, Pose.Dance, 1.25f, -430).Feels(Feeling.Laughs),
        ];
        // Answers count from 1, as foxes[0] is the picture before the first one. Then(2) brings
        // foxes[2] in place of foxes[1], so the numbers have to follow the order of the questions
        // below: horse 1, fish 2, grapes 3, ice cream 4, juice 5. Then(0) would throw.
        Node Then(int answer) => AsOne(foxes[answer], new Instead { of = foxes[answer - 1] });
        // The second list is in order of place and the questions are in order of asking; they are
        // matched by name. The horse is asked first because it brings the basket into which the
        // others jump. Runaway makes two moves: the fish goes from -430 to the halfway point (-430
        // + 590) / 2 = 80 at height 400, then at .55 down to 590. Its size is scaled by 205 / 370,
        // so that things of different sizes end alike.
        var scene = new CardQuizPart().LooksFor(Place.Street,
            [
                Landscape(new(Place.Street), 1.4f, -200, 90),
                foxes[0],
                Pool(-430, -340, 440, water),
                Pic("🌞", 190, 400, 270).Floating(),
                Pool(90, -350, 330, cream),
            ],
            [
                Runaway("fish", PictureOf("fish"), -430, -190, 370, 590, Then(2), "fx:splash"),
                // Fox saves it himself.
                Spot("ice cream", 90, -170, 420, 420, Pic("🍦", 90, -170, 420).Floating(), Pic("🍦", 90, -170, 420).Moves(-560, -60, .05f, .3f).Leaves(.35f).Floating(), Then(4)),
                Runaway("grapes", PictureOf("grapes"), -165, -255, 302, 715, Then(3)),
                Runaway("juice", PictureOf("juice"), 340, -50, 300, 835, Then(5), with: Pic("open-box", 340, -290, 310)),
                // What is in the basket is seen over its edge.
                Spot("horse", 690, -160, 380, 520, Pic(horse, 690, -160, 600), Pic(horse, 690, -160, 600).Bobs(0, 60, .1f, .2f),
                    Pic("🧺", 715, 520, 470).Moves(715, 60, .1f, .5f).Sounds("fx:bounce", .5f), Then(1)),
            ],
            ("H, h, help! Who can carry it all?", "horse"),
            ("Splash! My F can swim!", "fish"),
            ("Small balls! There goes my G!", "grapes"),
            ("Quick! The sun is on my I!", "ice cream"),
            ("And my J? It's in a box.", "juice"));
        // Fox and the basket are always seen.
        scene.Get<Approach>()!.Enough = 0;
        return scene;
    }

    // Somebody has already found it, or it hides in something.
    static Node Runaway(string name, Sprite picture, float x, float y, float size, float to, Node then, string sound = "fx:pop", Node? with = null) => Spot(name, x, y, size, size,
        AsOne(Pic(picture, x, y, size).Floating(), with),
        Pic(picture, x, y, size).Moves((x + to) / 2, 400, .1f, .45f).Moves(to, 255, .55f, .4f).Grows(205 / size, .1f, .8f).Sounds(sound, .1f).Floating(),
        then);

    /// <summary>
    /// Five sentences, one for each word of the lesson. The word in square brackets is the one to
    /// read, and the next string names two others, so it must not hold the bracketed word too.
    /// After the reply and the setting come the picture before the answer and the pieces that
    /// follow it.
    /// </summary>
    public Node V6()
    {
        // Both pictures of a page use this height, and the horse's move ends on it too, so it runs
        // along level ground from -1100 to -130.
        const float foot = -400;
        static Backdrop Beach(Mood hour = Mood.Day) => new(Place.Beach, hour);
        // On the fish page the tail is cut off by a mask whose lower edge is at -210, and the
        // fish's middle lies just under it, so only its upper part shows until the answer.
        return AskOnPages(Place.Beach, "pip",
            ToRead("Mouse is hungry. Give her some [grapes]!", "horse, juice", "Yummy! The grapes are for Mouse.", Beach(), 1.3f,
                Friend("mouse", -230, Pose.Beg, 1.7f, foot).Feels(Feeling.Hungry),
                Friend("mouse", -480, Pose.Eat, 1.6f, foot, "🍇").Feels(Feeling.Yummy), Pic("🍇", 150, -110, 560).Comes(.2f)),
            ToRead("Rabbit is thirsty. She wants some [juice].", "fish, horse", "Slurp! The juice is for Rabbit.", new(Place.Park), 1.4f,
                Friend("rabbit", -230, Pose.SitOnTheGround, 1.4f, foot).Feels(Feeling.Tired),
                Friend("rabbit", -430, Pose.Drink, 1.25f, foot, "🧃"), Pic("🧃", 180, -130, 540).Comes(.2f)),
            ToRead("Clip-clop, clip-clop! Here comes a [horse].", "juice, grapes", "The horse runs on the beach.", Beach(Mood.Evening), 1.2f,
                Friend("fox", -230, Pose.Listen, 1.35f, foot),
                Friend(horse, -1100, Pose.Run, .85f, foot).FacingRight().AtIt().Moves(-130, foot, .1f, 1.2f)),
            ToRead("Splash! What was that? It's a [fish]!", "grapes, ice cream", "Hello, little fish!", new(Place.Sea), 1.3f,
                AsOne(Pic("💦", -560, -60, 300).Floating(), Group("tail", -200, 0, 700, 420, new Mask(), Pic("🐟", 0, -230, 640).Turned(80).Floating()), Pic("💦", 160, -60, 300).Floating().Mirrored()),
                Pic("🐟", -200, -260, 640).Floating().Moves(-200, 150, .1f, .6f).Turns(-20, .1f, .6f), Pic("💦", -560, -160, 260).Floating().Comes(.2f), Pic("💦", 160, -160, 260).Floating().Comes(.2f)),
            ToRead("Bear is too hot! He wants an [ice cream].", "juice, horse", "Brr! The ice cream is for Bear.", Beach(), 1.5f,
                AsOne(Pic("☀️", -720, 250, 300).Floating(), Friend("bear", -230, Pose.Beg, 1.3f, foot).Feels(Feeling.Tired)),
                Friend("bear", -430, Pose.Eat, 1.3f, foot, "🍦").Feels(Feeling.Yummy), Pic("🍦", 180, -60, 640).Comes(.2f)));
    }

    // Everybody waits on the beach for what he or she likes, and at the end all of them are glad by the fire.
    public Node V7()
    {
        // Friends are placed by feet, but the places where things are put down by middle.
        const float feet = -120, middle = 70;
        // In the order of Words, one for each thing: water for the fish, Mouse for the grapes, Fox
        // for the horse, Rabbit for the ice cream, Pip for the juice. The served pictures point
        // back to these same nodes.
        Node[] waiting =
        [
            Pic("💦", -760, 120, 200).Floating(),
            Friend("mouse", -400, Pose.Beg, .85f, feet).Feels(Feeling.Hungry),
            Friend("fox", -10, Pose.Think, .8f, feet),
            Friend("rabbit", 390, Pose.Shrug, .75f, feet).Feels(Feeling.Tired),
            Friend("pip", 760, Pose.Beg, .85f, feet).Feels(Feeling.Hungry),
        ];
        // Same order as waiting. These are drawn round 0, while waiting is placed across the whole
        // scene.
        Node[] served =
        [
            AsOne(Pic("🐟", 0, 60, 290).Bobs(0, 70, .2f), Pic("💦", 90, -30, 170)),
            Pic(Doing("mouse", Pose.Eat, "🍇"), 0, 10, 440),
            Pic(Doing("fox", Pose.RideAHorse), 0, 20, 470),
            Pic(Doing("rabbit", Pose.Eat, "🍦"), 0, 10, 450),
            Pic(Doing("pip", Pose.Drink, "🧃"), 0, 10, 440),
        ];
        // Made before By because evening is needed again below, when it is added to the scene.
        var part = new C1_L20_V7 { evening = Later(ByTheFire()) };
        // The retold lines, the riddles, the pictures in ToldOn, the places and the served
        // pictures are five lists of five that must keep one order. The places are 392 apart, from
        // -785 for the fish to 783 for the juice, and at a width of 330 they leave 62 between
        // them.
        var scene = By(part, () => Shadows(Words.Retold(
                "Fish can't walk. Back to the sea!",
                "Ten grapes, and one for Fox!",
                "Horse likes the water.",
                "My ice cream is very small now.",
                "Juice for all! It's evening."),
                riddles:
                [
                    "It can swim. Put it into the sea!",
                    "Small and purple! Mouse likes them.",
                    "Who can carry Fox? He wants to ride.",
                    "Rabbit is so hot! What is cold?",
                    "Pip wants to drink something.",
                ])
            .In(Mood.Evening)
            .ToldOn(BackToTheSea(), OneForFox(), HorseSwims(), AllMelted(), JuiceForAll())
            .InAScene("Look! Everybody wants something.", (0, -275, 1), [.. waiting.Select((_, i) => (i * 390f - 785 + i * 2, middle, 330f))],
            [
                Landscape(new(Place.Beach, Mood.Evening), 1.6f, 0, 300),
                Pic("campfire", 195, -60, 210),
                .. waiting,
            ])
            .ThenUsed([.. served.Select((s, i) => AsOne(s).With(new Instead { of = waiting[i] }))]));
        // The part only holds a reference; the node must be added to be in the scene.
        scene.Add(part.evening);
        return scene;
    }

    // Even the fish has come to listen.
    static Node ByTheFire() => View(new(Place.Beach, Mood.Night), 1.5f, 0, 40,
        Pic("soft light", 0, -150, 1700).Floating(),
        Pic("🐟", 130, 150, 260).Turned(20).Bobs(0, 70, .3f, .5f).Bobs(0, 70, 1.5f, .5f).Floating(),
        Pic("💦", 130, -20, 200).Floating(),
        Friend(horse, 450, Pose.Laugh, .95f, -350),
        Friend("mouse", -435, Pose.Clap, 1.05f, -390).Feels(Feeling.Happy),
        Friend("rabbit", 750, Pose.Clap, .95f, -410).Feels(Feeling.Happy),
        Friend("fox", -720, Pose.Clap, 1.1f, -430).Feels(Feeling.Happy),
        Friend("pip", -85, Pose.Sing, 1, -390).Feels(Feeling.Happy),
        Pic("campfire", 175, -290, 340).Floating());

    /// <summary>
    /// The order is the depth: Fox comes between the boat and its front, so he sits inside it. The
    /// fish's last move ends at 1.5, and the splash comes at 1.4, just before.
    /// </summary>
    static Node BackToTheSea() => View(new(Place.Sea, Mood.Evening), 1.3f, 0, 60,
        Stretched("scenery/sea", 0, -300, 2100, 460),
        Near("rowing boat", -380, -290, 960),
        Friend("fox", -430, Pose.Cheer, 1.15f, -330).Feels(Feeling.Happy).Looks(8, 0),
        Near("rowing boat front", -380, -290, 960),
        Pic("🐟", -60, 200, 400).Moves(260, 270, .1f, .5f).Turns(-50, .5f, .8f).Moves(520, -60, .6f, .9f).Floating(),
        Pic("💦", 540, -230, 330).Comes(1.4f).Sounds("fx:splash", 1.4f),
        Near("swell", 0, -500, 2300));

    /// <summary>
    /// The single grape leaves the bunch at .2 and goes up, and its second move begins at .6, just
    /// when the first ends, and brings it to Fox.
    /// </summary>
    static Node OneForFox() => View(new(Place.Island, Mood.Evening), 1.7f, 300, 0,
        Friend("fox", -190, Pose.Mouth, 1.8f, -760).Feels(Feeling.Hungry).Looks(8, -8),
        Friend("pip", 560, Pose.Cheer, 1.2f, -440).Looks(-8, 0),
        Pic("🍇", 560, 270, 430).Wobbles(8, .5f).Wobbles(8, 1.3f).Floating(),
        Oval(420, 230, 84, 84, "#A77BE8", "#5E3AA8").Moves(210, 380, .2f, .4f).Moves(-135, -95, .6f, .5f));

    // He has a ring, and a guest.
    static Node HorseSwims() => View(new(Place.Beach, Mood.Evening), 1.6f, 0, 200,
        AsOne(
            Friend(horse, 0, Pose.Laugh, 1.1f, -470),
            Friend("pip", 10, Pose.Cheer, .5f, 190).Feels(Feeling.Laughs),
            Pic("🛟", 0, -320, 560).Floating()).Bobs(0, 40, .3f, .5f).Bobs(0, 40, 1.4f, .5f),
        Stretched("scenery/sea", 0, -480, 2100, 420),
        Near("swell", 0, -330, 2300));

    /// <summary>
    /// The pool is 960 across and the ice cream only 300, to go with the line that it is very small
    /// now.
    /// </summary>
    static Node AllMelted() => View(new(Place.Beach, Mood.Evening), 1.8f, -400, 100,
        Friend("fox", -230, Pose.Shrug, 1.7f, -640).Feels(Feeling.Sad).Looks(8, 8),
        Pool(420, -330, 960, cream),
        Pic("🍦", 290, -190, 300).Floating(),
        Friend("🐜", 640, Pose.Cheer, 1.2f, -360));

    /// <summary>
    /// The light comes first, so that it lies behind the friends and the fire.
    /// </summary>
    static Node JuiceForAll() => View(new(Place.Beach, Mood.Night), 1.4f, 0, 40,
        Pic("soft light", 0, -150, 1500).Floating(),
        Friend(horse, 560, Pose.Hold, .95f, -360, "🧃"),
        Friend("fox", -560, Pose.Drink, 1.15f, -420, "🧃").FacingRight(),
        Friend("pip", -220, Pose.Drink, .95f, -380, "🧃"),
        Pic("campfire", 130, -270, 330).Floating());

    // All is shared at the market in the evening, and each letter comes down to its thing by night. With each answer there is one more pennant.
    public Node V8()
    {
        // Waits is shown until the answer, and Gets then takes its place. Others is split at the
        // comma and not trimmed, so a space after it would spoil the name. An entry may also be a
        // plain picture, like the snail, which is no word of the lesson.
        var friends = new (string Line, string Word, string Others, Node Waits, Node Gets)[]
        {
            ("It's wet, and it swims.", "fish", "grapes,juice", Friend("bear", -560, Pose.Beg, 1.5f, -440), AsOne(
                Friend("bear", -560, Pose.Hug, 1.5f, -440).Feels(Feeling.Happy),
                Pic("🐟", -180, -90, 440).Turned(12).Turns(24, .1f, .3f).Turns(0, .5f, .3f).Turns(14, .9f, .3f).Floating(),
                Pic("💦", -230, 200, 230).Comes(.3f))),
            ("They are purple. Yum!", "grapes", "ice cream,fish", Friend("mouse", -560, Pose.Beg, 1.6f, -430), Friend("mouse", -560, Pose.Eat, 1.6f, -430, "🍇").Feels(Feeling.Yummy)),
            ("Who can Fox ride?", "horse", "🐌,🦆", Friend("fox", -560, Pose.Think, 1.5f, -440), Friend("fox", -590, Pose.RideAHorse, 1.05f, -440)),
            ("It's cold. Eat it quickly!", "ice cream", "juice,grapes", Friend("rabbit", -560, Pose.Beg, 1.35f, -440), Friend("rabbit", -560, Pose.Eat, 1.35f, -440, "🍦").Trembles()),
            ("Drink it! It isn't milk.", "juice", "🥛,ice cream", Friend("pip", -560, Pose.Beg, 1.5f, -440), Friend("pip", -560, Pose.Drink, 1.5f, -440, "🧃")),
        };
        // Row i belongs to Words[i], so the order is fixed. Others is read one character at a
        // time, so "HJ" means the two letters H and J.
        var letters = new (string Line, string Letter, string Others)[]
        {
            ("f, f, fish! Find the letter.", "F", "HJ"),
            ("What letter is it? It's a G.", "G", "IF"),
            ("h, h, horse! Where is my letter?", "H", "GJ"),
            ("I like this letter. It's an I!", "I", "FG"),
            ("The last one is for juice.", "J", "HI"),
        };
        // Ten pages, five for things and five for letters, with 0 to 9 pennants. The view closes
        // in from 1.2 to 1.52 over the first five and draws back from 1.5 to 1.18 over the rest.
        // Night falls from the fourth thing on.
        var scene = AskOnPages(Place.Market, "fox",
        [
            .. friends.Select((f, i) => new QuestionPage(f.Line, f.Word, View(new(Place.Market, i < 3 ? Mood.Evening : Mood.Night), 1.2f + i * .08f, 100 - i * 60, 60,
            [
                .. Festoon(i),
                f.Waits,
                Plank(330, -270, 1240, 130),
                .. Among(f.Word, i, f.Others.Split(',')).Select((thing, k) =>
                {
                    // Places are 410 apart: -90, 320, 730. A name found in Words gives its
                    // picture; anything else, like the duck, is used as the picture itself.
                    var (x, picture) = (-90 + k * 410, Words.FirstOrDefault(w => w.Text == thing)?.Picture ?? thing);
                    // Makes a new node at each call, since the right thing needs one to stand on
                    // the plank and another to fly off.
                    Node Stands() => Pic(picture, x, -45, 410);
                    // Only the right thing gets found pieces. It reaches the friend at .35 and
                    // leaves at that same moment, as if taken.
                    return Spot(thing, x, -45, 390, 400, Stands(), thing == f.Word ? [new Instead { of = f.Waits }, f.Gets, Stands().Moves(-560, -60, 0, .35f).Leaves(.35f)] : []);
                }),
            ]))),
            .. letters.Select((l, i) => new QuestionPage(l.Line, l.Letter, View(new(Place.Market, Mood.Night), 1.5f - i * .08f, i * 60 - 100, 60,
            [
                .. Festoon(i + 5),
                Words[i].Text == "horse" ? Friend(horse, -740, Pose.Stand, .95f, -430).FacingRight() : Pic(Words[i].Picture, -710, -150, 480),
                .. Among(l.Letter, i + 1, [.. l.Others.Select(o => $"{o}")]).Select((letter, k) => ComesDown(letter, -60 + k * 380, letter == l.Letter)),
            ]))),
        ]);
        // SailsAway follows the last page, and the closing words go with it.
        return WithCounter(scene, SailsAway()).Ends("fox", "The wind is good. Goodbye!");
    }

    /// <summary>
    /// Hangs a cord through ten points and puts pennants on the first few. With 0 there is just the
    /// cord, and more than ten would still give ten.
    /// </summary>
    static IEnumerable<Node> Festoon(int pennants)
    {
        // The cord sags in a curve, lowest where x is 0: there the height is 440, at 300 it is
        // 455, and at 600 it is 500. The shift of 70 to the left is made after the height is
        // worked out.
        Vector2[] at = [.. SideBySide(10, 128).Select(x => new Vector2(x - 70, 440 + x * x / 6000))];
        // Colours go round in fives, so the sixth pennant has the colour of the first.
        return [Cord("#FFF3D6", 7, [new(-960, 560), .. at, new(960, 560)]), .. at.Take(pennants).Select((a, i) => Cut("M -50 0 H 50 L 0 110 Z", 10, Strong[i % 5]).At(a.X, a.Y))];
    }

    // Hangs on a balloon, lets go, and lands beside what it is for.
    static Node ComesDown(string letter, float x, bool isRight)
    {
        const float y = -10;
        // Called twice for the right letter, because the balloon that flies away is a second node
        // beside the one that waits.
        Node Hanging() => Pic("🎈", x, y + 290, 230).Floating();
        // The hanging and the cheering letter share place and size, so the change shows no jump.
        // The balloon goes up to 800 while the letter lands at .9, with the bounce at .8. A wrong
        // letter gets an empty AsOne().
        return Spot(letter, x, y, 350, 500,
            AsOne(Hanging(), Pic($"clay letter/{letter}/hangs", x, y, 500).Floating()),
            isRight ? AsOne(
                Hanging().Moves(x + 60, 800, .1f, 1.2f),
                Pic($"clay letter/{letter}/cheers/glad", x, y, 500).Moves(-330, -200, .2f, .7f).Sounds("fx:bounce", .8f).Floating()) : AsOne());
    }

    static Node SailsAway() => View(new(Place.Sea, Mood.Night), 1.2f, 0, 40,
    [
        new Confetti(),
        Pic("🌕", 560, 330, 230).Floating(),
        Stretched("scenery/sea", 0, -420, 1960, 300),
        Grown(Grows.Ship, "fox", -60, -430, 1.75f),
        // The others follow in boats of their own.
        Clay("I/cheers/glad", 200, -290, 300),
        .. new[] { ("H", -790f), ("F", -470), ("G", 470), ("J", 790) }.SelectMany((l, i) => new[]
        {
            Near("rowing boat", l.Item2, -310 - i % 2 * 40, 350),
            Clay($"{l.Item1}/cheers/glad", l.Item2, -310 - i % 2 * 40, 350),
            Near("rowing boat front", l.Item2, -310 - i % 2 * 40, 350),
        }),
        Near("swell", 0, -500, 2300),
    ]);
}
