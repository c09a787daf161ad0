/*
 * Builds a lesson on hearing and reading numbers up to fifty, told as a postman's round. V1 to V8
 * each return the finished node of one activity: a story, games of dragging and tapping, a
 * dialogue, word cards and a balloon game. House is the piece that V1, V2, V3 and V8 share, and
 * Plate writes its number on it. In the games an answer is a string of names, so the name of a
 * card, place or house has to be the very text that stands in the answer.
 */
namespace Kestova.Camps;

/// <summary>Fox is the postman, and the wind has his letters.</summary>
public sealed class C4_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Fox is the postman", "📮");

    /// <summary>
    /// Places and Hosts have eight entries, one for each of V1 to V8. V2, V3, V4, V7 and V8 name
    /// their place again in their own code, so a change here has to be made there, too.
    /// </summary>
    public override Place[] Places => [Place.Street, Place.Hills, Place.Meadow, Place.Paper, Place.Garden, Place.Street, Place.Hills, Place.Meadow];

    public override string[] Hosts => ["fox", "fox", "pip", "fox", "snail", "fox", "fox", "fox"];

    /// <summary>
    /// Each word has its name, its picture, a sentence that uses it and a question to which it is
    /// the answer.
    /// </summary>
    static readonly Word[] words =
    [
        new("letter", "✉️", "This letter is for you.", "It's white, and you can read it. What is it?"),
        new("parcel", "📦", "What is in the parcel?", "It's a box, and it comes to your house. What is it?"),
        new("postbox", "📮", "I put my letter in the postbox.", "Where do you put a letter?"),
        new("street", "🏘️", "There are many houses in our street.", "Where are all the houses?"),
        new("postman", "fox postman", "Fox is the postman.", "Who brings the letters?"),
    ];

    /// <summary>
    /// The node is named with its bare number, which is how V3's "letter,20" and V8's "12,30" can
    /// mean a house. Even numbers get one picture and odd ones the other. What is passed in comes
    /// last and so lies over picture and plate.
    /// </summary>
    static Node House(int number, float x, float y, float size, params IEnumerable<IPiece?> with) => Group($"{number}", x, y, size, size,
        [new Shape { Color = Color.Clear }, Pic(number % 2 == 0 ? "🏠" : "🏡", 0, 0, size), Plate(number, size), .. with]);

    /// <summary>
    /// Everything is a share of the house's size, so the plate fits any house: at 480 it is about
    /// 202 wide and 144 high, with its middle 226 above that of the house.
    /// </summary>
    static Node Plate(int number, float size) =>
        Flat("plate", 0, size * .47f, size * .42f, size * .3f, Color.White, size * .08f).With(Text($"{number}", size * .23f, 0, 0, size * .42f, size * .3f, Color.Blue, weight: 800));

    /// <summary>
    /// Each letter sets off .15 seconds after the one before, at the moment it appears, and they
    /// spread from 60 apart to 130. Of seven letters from -250 to 150, beginning at 3, the last
    /// appears at 3.9 at x 110 and lands at 930 after 2.2 seconds.
    /// </summary>
    static Node Letters(int count, float from, float to, float at) => Group("letters", 0, 0, 0, 0, Enumerable.Range(0, count).Select(i =>
        Figure("✉️", from + i * 60, -120 + i % 3 * 110, 130).Comes(at + i * .15f).Moves(to + i * 130, 60 + i % 4 * 110, at + i * .15f, 2.2f).Turns(400, at, 3)));

    /// <summary>
    /// Each scene pairs its spoken lines with one page. The seconds within a page are tuned to each
    /// other: letters, whoosh and Fox's cheer all begin at 3, just after the wind at 2.6. In the
    /// chase rabbit and bear start beyond the left edge and wait 2 and 2.4 seconds, so they come
    /// after Fox.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "Good morning! I'm the postman today."), ("fox", "I have letters and parcels for everybody!")],
            Page(Place.Street, Friend("fox", -900, holds: "✉️").Walks(-120), Big("📦", 330, -230, 230).Comes(3), Big("📦", 560, -250, 190).Comes(3.3f), Big("📮", -600, -170, 330))),
        ([("fox", "Number twenty-three. This letter is for … Oh no! The wind!")],
            Page(Place.Street, House(23, 620, -60, 480), Friend("fox", -200, holds: "✉️").Does(Pose.Cheer, 3), Letters(7, -250, 150, 3).Sounds("fx:whoosh", 3), Big("🌬️", -720, 150, 330).Comes(2.6f))),
        ([("fox", "Stop! Come back, letters!"), ("rabbit", "Run! We can help you, Fox!")],
            Page(Place.Hills, Letters(6, -300, 700, 0), Friend("fox", -900).Moves(300, Ground, 0, 3), Friend("rabbit", -1150).Moves(-60, Ground, 2, 2.4f), Friend("bear", -1500).Moves(-460, Ground, 2.4f, 2.6f))),
        ([("bear", "I have one! It's on my nose."), ("mouse", "I have two! They are so big!")],
            Page(Place.Park, Friend("bear", -440, Pose.Cheer), Big("✉️", -440, 20, 130).Comes(.6f), Friend("mouse", 420, size: 1.3f, holds: "✉️"), Friend("rabbit", 800, holds: "✉️"))),
        ([("fox", "Thank you! Now I have all the letters. One, two, three … ten!"), ("snail", "Is there a letter for me?")],
            Page(Place.Street, Friend("fox", -350, holds: "✉️"), Group("ten letters", 200, 200, 900, 200, Enumerable.Range(0, 10).Select(i => Big("✉️", -400 + i % 5 * 170, 80 - i / 5 * 140, 130).Comes(1 + i * .25f))), Friend("snail", 1100, size: 1.5f).Moves(560, Ground - 20, 2, 3))),
        ([("fox", "Yes, Snail! And it's the biggest one."), ("snail", "It says: happy birthday! And it's a nice roof, too.")],
            Page(Place.Garden, Friend("fox", -520, Pose.Point), Friend("snail", 260, size: 1.9f), Big("✉️", 400, 210, 330).Moves(400, 170, 3, 1), Big("💛", 640, 250, 150).Comes(4))));

    public Node V2()
    {
        (int Number, string Name, Sprite Post)[] houses = [(23, "letter", "✉️"), (32, "parcel", "📦"), (13, "card", "💌"), (30, "newspaper", "📰"), (50, "present", "🎁")];
        // One x for each house, 320 apart and moved 160 to the right to leave room for Fox. Stops,
        // places, houses and post are all set by this list, so they stay in line.
        float[] xs = [.. SideBySide(5, 320).Select(x => 160 + x)];
        var fox = Friend("fox", -800, size: .62f, y: -225, holds: "✉️");
        // The first three problems have no answer; they are the introduction, and introEndNum is
        // the index of the last. Fox's three stops belong to them in the same order: 23, 32, 13.
        // The other five name a thing and the number of its house.
        var part = new C4_L04_V2
        {
            isTutorial = true, introEndNum = 2, henry = fox, initPos = Group("home", -800, -225, 0, 0), t_targets = [.. xs.Take(3).Select(x => Group("stop", x + 20, -225, 0, 0))],
            problems =
            [
                Ask("This is number twenty-three."), Ask("And this is number thirty-two."), Ask("Who lives at number thirteen? Nobody is at home."),
                Ask("The parcel is for number thirty-two.", "parcel,32"), Ask("The letter is for number twenty-three.", "letter,23"), Ask("The newspaper is for number thirty. Three, zero!", "newspaper,30"),
                Ask("The card is for number thirteen. One, three!", "card,13"), Ask("And the present is for number fifty!", "present,50"),
            ],
        };
        part.dragItems = [.. houses.Select(h => new Card { _identifier = h.Name })];
        part.dragItemList = [.. houses.Select(h => Taker(h.Name, h.Post, 140, WrongSign(100)))];
        // What takes the post is a small gap in front of each house, named with its number. The
        // houses in the scene are all called "house", so a number means just one node in it.
        PlacesFor(part, [.. houses.Zip(xs, (h, x) => Gap($"{h.Number}", 140, 140).At(x, -75))]);
        // Post in another order than the houses.
        int[] order = [1, 4, 0, 3, 2];
        // The numbers are indexes into houses: parcel, present, letter, newspaper, card. Zip stops
        // at the shorter list, so a new house needs an entry here, or its post is never shown.
        return On(Place.Hills, Scene(part, [.. houses.Zip(xs, (h, x) => Named("house", House(h.Number, x, 150, 300))), Group("places", 0, 0, 0, 0, part.slotItemList), part.initPos, .. part.t_targets, fox,
            Group("post", 0, 0, 0, 0, order.Zip(xs, (i, x) => Home(part.dragItemList[i], x, -280)))]));
    }

    public Node V3()
    {
        // Each street mixes numbers that are easily confused, such as 23 and 32, or 14, 41 and 44.
        // The first five problems stay in the first street and the next five in the second; the
        // line for index 5 says so.
        int[][] streets = [[12, 20, 23, 32, 13], [41, 14, 44, 50, 15]];
        var part = new C4_L04_V3 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        part.dragItems = [new Card { _identifier = "letter" }];
        part.dragItemList = [Taker("letter", "✉️", 190, WrongSign(120))];
        part.problems = [.. new[] { 20, 12, 32, 13, 23, 14, 50, 44, 15, 41 }.Select((n, i) => Ask(i switch { 0 => "This letter is for number twenty.", 5 => "We are in the next street. This one is for number fourteen.", _ => $"This one is for number {Numbers.Word(n)}." }, $"letter,{n}"))];
        // Made once as an array, because the same houses serve as places for the letter and as
        // pieces of the two pages, cut at five. Each carries a hidden letter named "right" at its
        // door.
        Node[] houses = [.. streets.SelectMany(street => street.Zip(SideBySide(5, 350), (n, x) => House(n, x, 110, 325, Later("right", Group("", 0, -95, 130, 130, new PopUp(), new Sparkling(), Pic("✉️", 0, 0, 130))))))];
        PlacesFor(part, houses);
        part.sc_1 = Page(Place.Meadow, houses[..5]);
        part.sc_2 = Later(Page(new Backdrop(Place.Meadow, Mood.Evening), houses[5..]));
        return Scene(part, part.sc_1, part.sc_2, Friend("fox", -525, Pose.Point, .62f), Home(part.dragItemList[0], -240, -230));
    }

    // Thirty letters lie in heaps of five.
    public Node V4()
    {
        (string Who, string Line, string Answer)[] lines =
        [
            ("fox", "How many letters? Five, ten, fifteen, twenty, twenty-five, thirty!", "5,10,15,20,25,30"), ("rabbit", "I can count in tens: ten, twenty, thirty!", "10,20,30"),
            ("fox", "Now you! Count in fives and tap the numbers: five, ten, fifteen …", "5,10,15,20,25,30"), ("rabbit", "And now count in tens!", "10,20,30"),
        ];
        var board = NumberBoards.Board(1, 30, 10, 1500, 390, -125);
        board.Position += new Vector2(190, 0);
        // The first two lines only show how to count, which is why introNum is 2; the last two ask
        // for the same two rows again. The taps are checked against the children of the board, so
        // it has to exist before.
        var part = new C4_L04_V4 { introNum = 2, numTrans = [.. board.Children], problems = [.. lines.Select(l => l.Who.Asks(l.Line, l.Answer))] };
        Tell(part, [.. lines.Select(l => (l.Who, l.Line))]);
        // One page for each line, all but the first hidden. In the heaps i / 5 is a whole number
        // and picks the heap, and i % 5 the place in it: letter 7 is the third of the second heap,
        // at -367.5 and -8. Heaps and board are both moved 190 to the right, clear of the speaker.
        return On(Place.Paper, Scene(part, [.. lines.Select((l, i) => Group("page", 0, 0, World.Width, World.Height, Friend(l.Who, -770, Pose.Point, .9f))).Select((page, i) => i > 0 ? Later(page) : page),
            Group("heaps", 190, 250, 1500, 260, Enumerable.Range(0, 30).Select(i => Figure("✉️", (i / 5 - 2.5f) * 245 + i % 5 * 16 - 32, 60 - i % 5 * 34, 150))), board]));
    }

    public Node V5() => Dialogue(
        ("snail", "Hello, Fox! Is there a letter for me today?", "✉️"), ("fox", "No, but there is a parcel. It's very big!", "📦"),
        ("snail", "Who is it from?", "❓"), ("fox", "It's from your grandma. She lives in the next street.", "🏘️"),
        ("snail", "What is in the parcel?", "📦"), ("fox", "Look! It's a new hat for your house.", "🎩"),
        ("snail", "Now I want to write a letter to Grandma.", "✏️"), ("fox", "Put it in the postbox. I can bring it in the morning!", "📮"));

    // The words fall into the postbox.
    public Node V6()
    {
        var scene = TapAndSee(words, Then.FallsIn);
        // The finished scene is changed afterwards: the box that catches the words becomes a
        // postbox. The way leads through "box" first, because the word parcel has the same picture
        // and must keep it.
        scene["box"]["📦"].Get<Picture>()!.Sprite = "📮";
        return scene;
    }

    public Node V7() => BalloonGame.Play<C4_L04_V7_enemy, C4_L04_V7_bullet>(new C4_L04_V7(), Place.Hills, "fox", "✉️", "⚽");

    public Node V8()
    {
        int[][] streets = [[12, 20, 13, 30, 21, 31, 45, 50], [14, 40, 15, 41, 22, 24, 42, 33]];
        var part = new C4_L04_V8 { rightClip = "fx:right" };
        // Eight houses in two rows of four, 370 apart: index 5 stands at -50 in the lower row.
        // Each has its own right and wrong mark.
        Node Street(int[] numbers) => Group("street", 0, 0, 0, 0, numbers.Select((n, i) => House(n, -420 + i % 4 * 370, i < 4 ? 205 : -145, 270, RightMark(285, 345).At(0, 30), WrongSign(170))));
        (part.obj_1, part.obj_2) = (Street(streets[0]), Later(Street(streets[1])));
        // This list and cards below run in step, first street and then second, so index 8 is
        // number 14 in both. A street may therefore hold nothing but its houses.
        part.cardTransList = [.. part.obj_1.Children, .. part.obj_2.Children];
        part.cards = [.. streets.SelectMany(s => s).Select(n => new Card { _identifier = $"{n}" })];
        // Both numbers of a pair stand in the same street, since only one is shown at first: five
        // pairs for the first, then five for the second. Even indexes tell and odd ones ask.
        part.problems = [.. new[] { (12, 30), (21, 50), (13, 31), (20, 45), (30, 13), (14, 41), (40, 15), (22, 33), (24, 42), (14, 40) }
            .Select((n, i) => Ask(i % 2 == 0 ? $"I have letters for number {Numbers.Word(n.Item1)} and number {Numbers.Word(n.Item2)}." : $"Where are number {Numbers.Word(n.Item1)} and number {Numbers.Word(n.Item2)}?", $"{n.Item1},{n.Item2}"))];
        return On(Place.Meadow, WithCounter(Scene(part, Friend("fox", -790, Pose.Point, .9f, holds: "✉️"), part.obj_1, part.obj_2), part));
    }
}
