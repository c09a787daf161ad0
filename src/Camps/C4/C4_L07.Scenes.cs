/*
 * Builds the eight parts of a lesson on counting sheep up to a hundred. V1, V6 and V7 hand their
 * pages or words to Story, Song and NameThem. The others create a part script, fill its answers,
 * cards and questions, and put the script and the nodes it works on into one Scene. Script and
 * nodes meet through lists that run in step by index and through names such as "60", "right" or
 * "sheep 3", so a change to one list or name has to be made in its partners too.
 */
namespace Kestova.Camps;

/// <summary>Zarir can't sleep, so he counts sheep. At a hundred he sleeps, and the sheep are awake.</summary>
public sealed class C4_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A hundred sheep", "💯");

    /// <summary>
    /// Entry k belongs to part k + 1, here and in Hosts: the third place is the farm that V3 is set
    /// on, the fourth the paper of V4. Both lists hold eight entries for the eight V methods, so a
    /// new part needs one in each.
    /// </summary>
    public override Place[] Places => [Place.Bedroom, Place.Bedroom, Place.Farm, Place.Paper, Place.Meadow, Place.Hills, Place.Farm, Place.Hills];

    public override string[] Hosts => ["zarir", "zarir", "owl", "pip", "zarir", "mei", "jun", "zarir"];

    /// <summary>
    /// Has to stand above words: static fields are set up in the order they are written, and below
    /// it words would call Select on null. V3 relies on the range as well, since it picks a farmer
    /// by n / 10 - 6.
    /// </summary>
    static readonly int[] tens = [60, 70, 80, 90, 100];

    static readonly Word[] words = [.. tens.Select(n => new Word(n == 100 ? "hundred" : Numbers.Word(n), Numbers.Picture(n), $"{Numbers.Capital(n)} sheep!", $"Where is number {Numbers.Word(n)}?"))];

    /// <summary>
    /// One jump is two moves of .8 seconds, up to the middle at height 300 and down to the far
    /// side. With at = .3 she is at the top at 1.1 and lands at 1.9, so the second move has to
    /// start just when the first ends.
    /// </summary>
    static Node Jumping(float at, float from = 800, float to = -800) =>
        Figure("🐑", from, -230, 190).Moves((from + to) / 2, 300, at, .8f).Moves(to, -230, at + .8f, .8f);

    static Node Bed(int sleepy, float x = 0) => Pic($"zarir in bed {sleepy}", x, -110, 560);

    /// <summary>
    /// A jump lasts 1.6 seconds and the next sheep starts 1.2 seconds after the last one, later
    /// 1.4, so two are in the air for a moment. On the fourth page Bed(4) leaves and Bed(5) appears
    /// at the same second 3; with different times he would lie there twice or not at all.
    /// </summary>
    public Node V1() => Story(
        ([("zarir", "I can't sleep! I'm thinking about my cards."), ("owl", "Then count sheep, Zarir.")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), Bed(0), Big("🃏", -420, 260, 170).Comes(1.5f), Friend("owl", 1150, size: .95f).Walks(690, 2.4f).Does(Pose.Point, 4))),
        ([("zarir", "Sixty, sixty-one, sixty-two … I'm not tired!")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), Bed(1), Jumping(.3f), Jumping(1.5f), Jumping(2.7f))),
        ([("zarir", "Seventy … eighty … ninety … Oh, they are so soft.")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), Bed(3), Jumping(.3f), Jumping(1.7f), Jumping(3.1f), Big("🥱", 550, 250, 190).Comes(2.5f))),
        ([("zarir", "Ninety-eight, ninety-nine, a hundred!"), ("owl", "Shh! He is sleeping.")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), Bed(4).Leaves(3), Bed(5).Appears(3), Big("💤", -20, 310, 180).Comes(3.3f), Friend("owl", 700, Pose.Think, .95f))),
        ([("🐑", "But now we are awake!"), ("🐑", "Let's play with his cards!")],
            Page(new Backdrop(Place.LivingRoom, Mood.Night), [.. SideBySide(5, 330).Select((x, i) => Figure("🐑", x, -160 + i % 2 * 110, 290).Turns(i % 2 == 0 ? 8 : -8, 1 + i * .2f, .4f)), Big("🃏", -330, 270, 170).Comes(2), Big("🃏", 0, 330, 170).Comes(2.3f), Big("🃏", 330, 270, 170).Comes(2.6f)])),
        ([("zarir", "Good morning! I feel great."), ("zarir", "But who are you? And why are you in my bed?")],
            Page(Place.Bedroom, Friend("zarir", -560, Pose.Cheer).Does(Pose.Think, 3), Flat("head", -190, -180, 50, 350, "#A9704A", 20), Flat("pillow", -70, -165, 190, 84, Color.White, 36), Flat("mattress", 300, -255, 960, 120, "#8E6FE8", 40), Figure("🐑", 100, -110, 250), Figure("🐑", 360, -110, 250), Figure("🐑", 620, -110, 250))));

    // What he says gets slower, and his eyes get smaller.
    public Node V2()
    {
        (int Number, string Line)[] counted =
            [(60, "Sixty sheep. I'm not tired."), (70, "Seventy sheep. Oh, this bed is soft."), (80, "Eighty sheep. They jump so slowly …"), (90, "Ninety sheep. Yaaawn!"), (100, "A hundred sheep … Good night.")];
        // Eighty has to stay first, because the owl's first line names it in plain text. The other
        // four lines are made from the number, so those can change places freely.
        int[] asked = [80, 60, 100, 70, 90];
        var zarir = Pic("zarir in bed 0", -610, -60, 560);
        // PlayContent shows zarir_sd[order], so pictures 0 to 4 go with the five counted lines and
        // 5, fast asleep, with the first question. Later orders are past the end of the list and
        // leave picture 5 as it is.
        var part = new C4_L07_V2 { introSectionCount = 4, answerList = [.. asked.Select(n => $"{n}")], rightAudio = "fx:right", zarir_img = zarir.Get<Picture>(), zarir_sd = [.. Enumerable.Range(0, 6).Select(i => (Sprite?)$"zarir in bed {i}")] };
        Tell(part, [.. counted.Select(c => ("zarir", c.Line)), .. asked.Select((n, i) => ("owl", i == 0 ? "Shh! Zarir is sleeping. Tap number eighty." : $"Now tap {Numbers.Word(n)}."))]);
        // Three cards above and two below, the lower ones moved half a step of 175 to stand in the
        // gaps: x is -110, 240 and 590, then 65 and 415. Each card is named after its number, in
        // the same form as the entries of answerList.
        Node[] cards = [.. counted.Select((c, i) => Group($"{c.Number}", -110 + i % 3 * 350 + i / 3 * 175, i < 3 ? 230 : -110, 300, 300, new Shape { Color = Color.Clear }, RightMark(300, 300), Pic("🐑", 0, -20, 290),
            Flat("sign", 20, -30, 150, 100, Color.White, 26).With(Text($"{c.Number}", 74, 0, 0, 150, 100, Color.Purple, weight: 800)), WrongSign(180)).Calls(part.buttonCallBack))];
        cards[0]["right"].Show();
        var scene = Scene(part, [.. cards, zarir]);
        scene.Add(new Backdrop(Place.Bedroom, Mood.Night));
        return scene;
    }

    // Ten sheep live behind each gate.
    public Node V3()
    {
        // Ten sheep in rows of four, four and two, at heights 66, 0 and -66. Sheep 8 stays in the
        // first column at -90, and sheep 9 is pushed on by 60, from -30 to 30.
        Node Pen(float x, float y) => Group("pen", x, y, 270, 240, new Shape { Color = "#BFE89A", Bottom = "#9BD471", Radius = 40, Border = 12, BorderColor = "#C08552", Touchable = false },
            Group("ten", 0, 0, 0, 0, Enumerable.Range(0, 10).Select(i => Pic("🐑", (i % 4 - 1.5f) * 60 + (i == 9 ? 60 : i == 8 ? -0f : 0), 66 - i / 4 * 66, 66))));
        var part = new C4_L07_V3 { introSectionCount = 4, rightAudio = "fx:right" };
        int[] asked = [70, 100, 60, 90, 80];
        part.answerList = [.. asked.Select(n => $"{n}")];
        // Five lines for the five pages of pens, then five questions in the order of answerList. n
        // / 10 gives the number of tens, so 70 becomes "Seven tens. That's seventy sheep!"
        Tell(part, [.. tens.Select(n => $"{(n == 100 ? "Ten" : Numbers.Capital(n / 10))} tens. That's {Numbers.Word(n)} sheep!"), .. asked.Select(n => $"Which farmer has {Numbers.Word(n)} sheep?")]);
        // Picked with n / 10 - 6, so 60 takes the first and 100 the fifth. Any other ten in tens
        // would reach outside this list.
        Sprite[] farmers = ["👩🏻‍🌾", "👨🏻‍🌾", "👩🏽‍🌾", "👨🏽‍🌾", "👩🏾‍🌾"];
        // Each page has n / 10 pens, five in the upper row and the rest below: seventy has five
        // above and two below, at x -330 and -45. Only the first page is there from the start; the
        // other pages and the farmers are wrapped in Later.
        return On(Place.Farm, Scene(part,
        [
            .. tens.Select((n, i) => Group("page", 0, 0, World.Width, World.Height,
                [Host(), .. Enumerable.Range(0, n / 10).Select(p => Pen(-330 + p % 5 * 285, p < 5 ? 190 : -70)), Flat("sign", 790, -290, 240, 120, Color.White, 30).With(Text($"{n}", 100, 0, 0, 240, 120, Color.Blue, weight: 800))])).Select((page, i) => i > 0 ? Later(page) : page),
            Later(Group("farmers", 0, 0, World.Width, World.Height, tens.Zip(SideBySide(5, 355), (n, x) => Group($"{n}", x, 10, 320, 520, new Shape { Color = Color.Clear }, RightMark(320, 520),
                Pic(farmers[n / 10 - 6], 0, 110, 260), Pic("🐑", -70, -130, 170), Pic("🐑", 75, -150, 170), Flat("sign", 0, -30, 190, 110, Color.White, 28).With(Text($"{n}", 88, 0, 0, 190, 110, Color.Blue, weight: 800)), WrongSign(180))))),
        ]));
    }

    public Node V4()
    {
        var part = new C4_L07_V4 { rightClip = "fx:right" };
        var board = NumberBoards.Board(1, 100, 10, 1800, 775, 20);
        // The order counts: OnStart names cards[i] "i + 1" and writes the same number on child i
        // of the board. It runs to 100 without looking at the length, so a smaller board would
        // fail there.
        part.cardTransList = [.. board.Children];
        part.cards = [.. board.Children.Select(_ => new Card())];
        // The answer is both numbers joined by a comma without a space, as in "60,16". The two
        // ways of asking take turns.
        part.problems = [.. new[] { (60, 16), (77, 99), (100, 10), (83, 38), (54, 45), (70, 17), (91, 19), (66, 100) }.Select((n, i) =>
            Ask(i % 2 == 0 ? $"Find {Numbers.Word(n.Item1)} and {Numbers.Word(n.Item2)}." : $"Where are {Numbers.Word(n.Item1)} and {Numbers.Word(n.Item2)}?", $"{n.Item1},{n.Item2}"))];
        return On(Place.Paper, Scene(part, board));
    }

    // They run about in the meadow, and the child calls them one by one.
    public Node V5()
    {
        var part = new C4_L07_V5();
        // Every measure of the sign is a share of size, so the small sheep of 215 and the big ones
        // of 290 look alike. At 290 the number is about 75 high on a sign 145 wide.
        Node Sheep(int n, float x, float y, float size) => Group($"{n}", x, y, size, size, new Shape { Color = Color.Clear }, RightMark(size, size), Group("face", 0, 0, size, size, Pic("🐑", 0, 0, size),
            Flat("sign", size * .06f, -size * .04f, size * .5f, size * .34f, Color.White, size * .1f).With(Text($"{n}", size * .26f, 0, 0, size * .5f, size * .34f, Color.Blue, weight: 800))), WrongSign(size * .6f));
        // The step scatters them.
        part.obj_1 = Group("small numbers", 0, 0, 0, 0, Enumerable.Range(0, 19).Select(i => Sheep(i + 1, -780 + i * 8 % 19 % 7 * 260 + i * 8 % 19 / 7 * 40, 265 - i * 8 % 19 / 7 * 235, 215)));
        // i * 4 % 9 gives each of the nine a place of its own, since 4 and 9 share no factor.
        // Thirty (i = 1) gets place 4, the right end of the upper row at x 700; forty gets place
        // 8, in the lower row at x 525.
        part.obj_2 = Later(Group("tens", 0, 0, 0, 0, Enumerable.Range(0, 9).Select(i => Sheep(i * 10 + 20, -700 + i * 4 % 9 % 5 * 350 + i * 4 % 9 / 5 * 175, i * 4 % 9 < 5 ? 190 : -140, 290))));
        part.cardTransList = [.. part.obj_1.Children, .. part.obj_2.Children];
        // Same order as the children of obj_1 and then obj_2, since card, node and question are
        // matched by index. The part changes from one group to the other at question 19, so just
        // nineteen small numbers may come first.
        int[] numbers = [.. Enumerable.Range(1, 19), .. Enumerable.Range(2, 9).Select(t => t * 10)];
        part.cards = [.. numbers.Select(n => new Card { _identifier = $"{n}" })];
        part.problems = [.. numbers.Select(n => Ask(n switch { 1 => "Let's count the sheep! One!", 20 => "And now in tens. Twenty!", _ => $"{Numbers.Capital(n)}!" }, $"{n}"))];
        return On(Place.Meadow, Scene(part, part.obj_1, part.obj_2));
    }

    public Node V6() => Song("mei", "hopscotch",
        ("Sixty sheep go jump, jump, jump!", Dance(60, 4)), ("Seventy sheep go bump, bump, bump!", Dance(70, 5)),
        ("Eighty sheep and ninety, too!", Dance(80, 5, 90)), ("A hundred sheep, good night to you!", Dance(100, 6)));

    /// <summary>
    /// With a second number the two pictures stand at -180 and 180; with 0 the only one stands in
    /// the middle. Every other sheep is 90 lower.
    /// </summary>
    static Node Dance(int number, int sheep, int other = 0) => Page(new Backdrop(Place.Hills, Mood.Night),
        [Figure(Numbers.Picture(number), other > 0 ? -180 : 0, 290, 260), other > 0 ? Figure(Numbers.Picture(other), 180, 290, 260) : null, .. SideBySide(sheep, 290).Select((x, i) => Figure("🐑", x, -150 - i % 2 * 90, 260))]);

    public Node V7() => NameThem(words);

    // Every right answer sends one over the fence.
    public Node V8()
    {
        // The first list is the order on the board, the second the order of the questions, and
        // both need the same ten numbers. The first and last questions name seventy and seventeen
        // in plain text, so 70 and 17 have to keep their places in asked.
        int[] numbers = [60, 16, 70, 17, 80, 18, 90, 19, 100, 66], asked = [70, 16, 90, 100, 18, 60, 19, 80, 66, 17];
        var part = new C4_L07_V8();
        part.cardTransList = [.. numbers.Select((n, i) => NumberBoards.Card(n, -560 + i % 5 * 280, i < 5 ? 285 : 95, 245, 165))];
        part.cards = [.. numbers.Select(n => new Card { _identifier = $"{n}" })];
        part.problems = [.. asked.Select((n, i) => Ask(i switch { 0 => "The sheep want to jump. Tap number seventy!", 9 => "The last sheep! Tap seventeen.", _ => i % 2 == 0 ? $"Tap number {Numbers.Word(n)}." : $"{Numbers.Capital(n)}! Where is it?" }, $"{n}"))];
        // The queue reaches to the left, and whoever jumps first stands nearest to the fence:
        // sheep 0 goes from -270 to 690, sheep 9 from -828 to 222. So each lands behind the one
        // before her.
        static float From(int i) => -270 - i * 62;
        static float To(int i) => 690 - i * 52;
        // Here i is the question and not the card: sheep 0 jumps for whatever number is asked
        // first. She lands at 1.4 and walks on until 1.8, well within the three seconds for which
        // ClickedRight holds b_state.
        part.b_anim = new Animator
        {
            First = "-",
            Motions = [.. Enumerable.Range(0, 10).Select(i => new Motion
            {
                Name = $"{i}", When = "b_state", Is = i, Length = 1.8f,
                Tracks = [Track.Of($"sheep {i}", Moves.X, (0, From(i)), (1.8f, To(i))), Track.Of($"sheep {i}", Moves.Y, (0, -240), (.5f, -225), (.95f, -20), (1.4f, -240)), Track.Of($"sheep {i}", Moves.Turn, (.4f, 0), (.7f, -16), (1.1f, 14), (1.4f, 0))],
            })],
        };
        Node Post(float x) => Flat("post", x, -265, 26, 150, "#A9704A", 10);
        // The tracks find their sheep by these names, and From(i) puts her just where her own
        // motion begins, so she doesn't jerk when it starts.
        var flock = Group("flock", 0, 0, 0, 0, [part.b_anim, .. Enumerable.Range(0, 10).Reverse().Select(i => Named($"sheep {i}", Pic("🐑", From(i), -240, 165)))]);
        return WithCounter(Scene(part, [new Backdrop(Place.Hills, Mood.Evening), Flat("rail", 0, -235, 150, 22, "#C98E5C", 10), Flat("rail", 0, -290, 150, 22, "#C98E5C", 10), Post(-50), Post(50), Pic("zarir in bed 5", 830, -235, 200), flock, .. part.cardTransList]), part);
    }
}
