/*
 * Puts together a lesson on the numbers up to fifty: a cover, the places and hosts, a short word
 * list, and eight activities, V1 to V8, each giving back a finished node. Story, song and quizzes
 * are made from shared builders, with Counted laying out the numbers of the song. Quiz answers are
 * tied to cards by name, except in V8, which has blank cards and pairs of numbers. In V4 the
 * replies follow the order of the cards, 13, 30, 14, 40, 15, 50, and not that of the questions.
 */
namespace Kestova.Camps;

/// <summary>Everybody wears a number for the big race, but nobody can find number thirty.</summary>
public sealed class C4_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Numbers to fifty", "🔢");

    /// <summary>
    /// Goes by position with V1 to V8: the fifth, Paper, is for tracing, and the eighth, Meadow, is
    /// the one V8 names again. Change a place here and in the method together.
    /// </summary>
    public override Place[] Places => [Place.Park, Place.Playground, Place.SchoolYard, Place.Hills, Place.Paper, Place.Park, Place.Playground, Place.Meadow];

    /// <summary>
    /// In the same order as the places; the second is Mei, who sings in V2.
    /// </summary>
    public override string[] Hosts => ["owl", "mei", "fox", "rabbit", "pip", "owl", "bear", "mouse"];

    /// <summary>
    /// V3 and V7 both use this list, so a change shows in both. Word, picture, sentence and
    /// question all speak of the same number and have to be changed together.
    /// </summary>
    static readonly Word[] words =
    [
        new("twenty-one", Numbers.Picture(21), "Twenty-one. Two tens and one.", "Two tens and one. What number is it?"),
        new("thirty", Numbers.Picture(30), "Thirty. Three tens.", "Three tens. What number is it?"),
        new("forty", Numbers.Picture(40), "Forty. Four tens.", "Four tens. What number is it?"),
        new("fifty", Numbers.Picture(50), "Fifty. Five tens!", "Five tens. What number is it?"),
    ];

    /// <summary>
    /// The late times belong to the second speaker of a page. Steps follow on each other: Bear gets
    /// up at 3, needs .8, and cheers at 3.9. The number 30 comes before him in the list and so lies
    /// behind him until he has moved from 200 to 650.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "Today is the big race! Everybody wears a number."), ("fox", "I am number twenty-one!")],
            Page(Place.Park, Friend("owl", -700, Pose.Wave), Friend("fox", 0).Wearing(21).Does(Pose.Cheer, 3.4f), Friend("rabbit", 430).Wearing(35), Friend("mouse", 760, size: 1.2f).Wearing(40))),
        ([("rabbit", "I am number thirty-five."), ("mouse", "And I am number forty!")],
            Page(Place.Park, Friend("rabbit", -380, Pose.Wave, 1.2f).Wearing(35), Friend("mouse", 400, size: 1.5f).Wearing(40).Does(Pose.Cheer, 2.5f))),
        ([("owl", "Wait! Where is number thirty?"), ("fox", "It isn't in the box. It isn't under the tree.")],
            Page(Place.Park, Friend("owl", -640, Pose.Think), Big("📦", -220, -210, 270).Turns(25, 3, .5f), Big("🌳", 640, -40, 620), Friend("fox", 40).Walks(380, 3.4f).Does(Pose.Think, 4.4f))),
        ([("mouse", "Bear! Can you stand up, please?"), ("bear", "Oh! I'm sitting on it!")],
            Page(Place.Park, Flat("leg", -40, -280, 40, 150, "#A9704A", 8), Flat("leg", 440, -280, 40, 150, "#A9704A", 8), Flat("bench", 200, -215, 640, 44, "#C98E5C", 20),
                Big("number 30", 350, -110, 170), Friend("bear", 200, Pose.Sit, y: -365).Moves(650, Ground, 3, .8f).Does(Pose.Cheer, 3.9f), Friend("mouse", -520, Pose.Point, 1.3f).Wearing(40))),
        ([("bear", "Now I am number thirty!"), ("owl", "Ready, steady, go!")],
            Page(Place.Hills, Friend("fox", -760, size: .9f).Wearing(21).Walks(1300, 2.6f), Friend("rabbit", -520, size: .9f).Wearing(35).Walks(1400, 2.7f), Friend("bear", -200).Wearing(30).Does(Pose.Cheer, .3f).Does(Pose.Stand, 2).Walks(1300, 2.8f), Friend("owl", 800, Pose.Point, .8f))),
        ([("owl", "Number thirty is the winner!"), ("bear", "There is a cake at the end. I can run fast for a cake!")],
            Page(Place.Park, new Confetti(), Friend("bear", 0, Pose.Cheer, 1.2f).Wearing(30), Big("🍰", 340, -240, 200).Comes(3), Big("🏆", -420, 60, 300), Friend("fox", 680, Pose.Stand, .9f).Wearing(21), Friend("owl", -760, Pose.Cheer, .85f))));

    // The numbers hop along, and the singers with them.
    public Node V2() => Song("mei", "gallop",
        ("Ten, twenty, thirty, run, run, run!", Counted([10, 20, 30], "mei", "fox")),
        ("Forty and fifty, that is fun!", Counted([40, 50], "mei", "rabbit")),
        ("Fifty, forty, thirty, slow, slow, slow!", Counted([50, 40, 30], "snail", "mei")),
        ("Twenty and ten, and off we go!", Counted([20, 10], "mei", "bear")),
        ("Ten, twenty, thirty, forty, fifty!", Counted([10, 20, 30, 40, 50], "mei", "fox")));

    /// <summary>
    /// Numbers appear .5 apart in the order they are sung: for 50, 40, 30 at .2, .7 and 1.2. The
    /// time comes from the first place where a number is found, so one that came twice would appear
    /// both times at once. With more than three the row gets wide, and the friends step out from
    /// 560 to 780.
    /// </summary>
    static Node Counted(int[] numbers, string left, string right) => Page(Place.Playground,
        [.. numbers.Zip(SideBySide(numbers.Length, 280), (n, x) => Figure(Numbers.Picture(n), x, 300, 240).Comes(.2f + .5f * Array.IndexOf(numbers, n))), Friend(left, numbers.Length > 3 ? -780 : -560, Pose.Cheer, .9f), Friend(right, numbers.Length > 3 ? 780 : 560, Pose.Cheer, .9f)]);

    public Node V3() => TellAndAsk(words);

    // They sound nearly alike.
    public Node V4() => FindSeveral(new CardQuizPart(), [.. new[] { 13, 30, 14, 40, 15, 50 }.Select(n => ($"{n}", Numbers.Picture(n)))],
        ("I am number thirty. Thirty! Tap it!", "30"), ("I am thirteen! One ten and three.", "13"), ("Four tens! Where is forty?", "40"), ("I have fifteen carrots. Fifteen!", "15"), ("Now fifty! That's a lot of carrots!", "50"), ("And where is fourteen?", "14"))
        .Replies("Thirteen! One ten and three.", "Thirty! Three tens.", "Fourteen! One ten and four.", "Forty! Four tens.", "Fifteen! One ten and five.", "Fifty! Five tens.");

    /// <summary>
    /// The tens pick picture and noun: 30 / 10 - 2 = 1 gives the apple and "apples". Both lists
    /// need the same order, and a number below 20 or above 59 would be outside them and throw.
    /// </summary>
    public Node V5() => Tracing([.. new[] { 20, 30, 40, 50 }.Select(n => ($"{n}", new Word(Numbers.Word(n), new Sprite?[] { "🥕", "🍎", "⭐", "🎈" }[n / 10 - 2]!, $"{Numbers.Capital(n)} {new[] { "carrots", "apples", "stars", "balloons" }[n / 10 - 2]}!", "")))]);

    public Node V6()
    {
        (string Who, int Number, float Size, string Reply)[] runners =
            [("fox", 21, .8f, "Yes! I am number twenty-one."), ("rabbit", 35, .85f, "That's me! I am thirty-five."), ("panda", 48, .78f, "Forty-eight! Hello!"), ("mouse", 40, 1.1f, "I am small, but I am number forty!"), ("bear", 30, .74f, "Thirty! And I can run fast."), ("pip", 50, .95f, "Fifty! I am the last one.")];
        // Cards and groups come from the same runners in the same order, and each question names
        // its runner by Who. The size of the right mark, 285 by 540, repeats that of the group.
        var part = new CardQuizPart
        {
            cards = [.. runners.Select(r => new Card { _identifier = r.Who, _rightdescription = r.Reply, _rightaudio = Spoken(r.Reply, r.Who) })],
            cardTransList = [.. runners.Zip(SideBySide(runners.Length, 300), (r, x) => Group(r.Who, x, -90, 285, 540, new Shape { Color = Color.Clear }, RightMark(285, 540), Group("runner", 0, -255, 0, 0, Friend(r.Who, 0, size: r.Size, y: 0).Wearing(r.Number)), WrongSign(150)))],
            problems = [Ask("Who is number forty?", "mouse"), Ask("Who is number twenty-one?", "fox"), Ask("Number fifty, where are you?", "pip"), Ask("Who is number thirty-five?", "rabbit"), Ask("Thirty! Who is it?", "bear"), Ask("And who is number forty-eight?", "panda")],
        };
        return On(Place.Park, Scene(part, part.cardTransList));
    }

    public Node V7() => NameThem(words);

    public Node V8()
    {
        var part = new C4_L02_V8();
        // The numbers 1 to 50. What is asked for below must lie in this range.
        var board = NumberBoards.Board(1, 50, 10, 1780, 740);
        // The children of the board are themselves the things to tap, so the board goes into the
        // scene and its children aren't added a second time.
        part.cardTransList = [.. board.Children];
        // One blank card for each child, to keep both lists equally long. What is right stands in
        // the problems alone.
        part.cards = [.. board.Children.Select(_ => new Card())];
        part.rightClip = "fx:right";
        // The answer is both numbers with two digits each and a comma between, in the order they
        // are spoken: 5 and 50 become "05,50".
        part.problems = [.. new[] { (12, 30), (5, 50), (21, 40), (13, 33), (44, 14), (27, 8), (50, 15), (39, 29), (18, 41), (35, 46) }
            .Select(pair => Ask($"Find {Numbers.Word(pair.Item1)} and {Numbers.Word(pair.Item2)}.", $"{pair.Item1:00},{pair.Item2:00}"))];
        return On(Place.Meadow, WithCounter(Scene(part, board), part));
    }
}
