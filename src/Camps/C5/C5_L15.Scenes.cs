/*
 * Builds the eight views of a picnic lesson, V1 to V8, each returned as one Node: a story, word
 * practice, a dialogue, a picture quiz, a song, a packing game and closing cards. Basket and Ants
 * draw pieces for V1, and the words table feeds both V2 and V5. The other views repeat words and
 * pictures as literals, so a change in the table doesn't reach them. Questions and things are
 * joined by plain strings, so an answer must match a thing's name exactly. V7 also relies on
 * C5_L15_V7, which speaks the extra line stored on its questions.
 */
namespace Kestova.Camps;

/// <summary>A heavy basket goes up the hill, and the ants inside it have a good time.</summary>
public sealed class C5_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's have a picnic!", "🧺");

    /// <summary>
    /// Eight places for eight views, by position. The fourth and the seventh, Meadow and Kitchen,
    /// are named again inside V4 and V7, so change them together.
    /// </summary>
    public override Place[] Places => [Place.Hills, Place.Garden, Place.Park, Place.Meadow, Place.Paper, Place.Forest, Place.Kitchen, Place.Hills];

    public override string[] Hosts => ["jun", "rabbit", "panda", "mei", "snail", "mei", "mei", "bear"];

    /// <summary>
    /// The question in each row is answered by the sentence before it, so edit them as a pair:
    /// "There is cheese in the sandwich." goes with "Where is the cheese?"
    /// </summary>
    static readonly Word[] words =
    [
        new("picnic", "🧺", "Let's have a picnic under the tree!", "What do we have under the tree?"),
        new("sandwich", "🥪", "There is cheese in the sandwich.", "Where is the cheese?"),
        new("biscuit", "🍪", "The biscuit is round and sweet.", "What is round and sweet?"),
        new("peanuts", "🥜", "The peanuts have hard shells.", "What has a hard shell?"),
        new("lemonade", "🍹", "I'm thirsty. I want some lemonade.", "You are thirsty. What do you want?"),
    ];

    static Node Basket(float x, float y, float size = 330) => Figure("🧺", x, y, size);

    // Ants walk in a row, and look where they go.
    static IEnumerable<Node> Ants(int count, float x, float y, float way, float at, float seconds) => Enumerable.Range(0, count).Select(i =>
    {
        // The sequence is lazy, so going through it twice would build a second set of ants. Spread
        // it into one page only.
        var ant = Figure("🐜", x + i * 165, y, 140);
        // A negative X scale mirrors the picture, so that ants on their way to the right look to
        // the right. A zero or negative way keeps it as drawn.
        if (way > 0) ant.Scale = new(-1, 1);
        // The target keeps the gap of 165, so the row shifts as a whole, and each ant sets off .12
        // after the one before. Ants(4, -1350, -285, 700, .2f, 5) starts at -1350 to -855, ends at
        // -650 to -155, and its last ant leaves at .56.
        return ant.Moves(x + i * 165 + way, y, at + i * .12f, seconds);
    });

    /// <summary>
    /// Each page pairs two spoken lines with one picture, so the times inside a picture must suit
    /// both lines. On the first page every food rises, drops to the basket and leaves, each step
    /// starting when the last one ends: the third comes at 5.4, rises at 5.6, drops at 6.0 and is
    /// gone at 6.3. On the last page the bear, the sleep sign and the ants all shift by -630 from
    /// 2.4 over 6 seconds. Change one and the bear no longer rides on the ants.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Let's have a picnic! Do we have sandwiches?"), ("jun", "Yes! And biscuits, peanuts and lemonade.")],
            Page(Place.Garden,
            [
                Friend("mei", -520, Pose.Point), Friend("jun", 560, Pose.Point),
                .. new Sprite[] { "🥪", "🍪", "🥜", "🍹" }.Select((food, i) => Figure(food, 330, 150, 170).Comes(4.2f + i * .6f).Moves(20, 290, 4.4f + i * .6f, .4f).Moves(20, -170, 4.8f + i * .6f, .3f).Leaves(5.1f + i * .6f)),
                Basket(20, -190, 400),
            ])),
        ([("bear", "Oof! Why is the basket so heavy?"), ("rabbit", "Go on, Bear! It isn't far.")],
            Page(Place.Hills,
            [
                Friend("rabbit", 130, Pose.Cheer).Moves(760, -250, .2f, 6), Friend("bear", -330, Pose.Hold, 1.05f, holds: "🧺").Moves(330, -290, .2f, 6),
                .. Ants(4, -1350, -285, 700, .2f, 5),
            ])),
        ([("mei", "Let's sit under the tree."), ("jun", "I'm so hungry! Open the basket, Bear.")],
            Page(Place.Hills, Pic("🌳", 120, 70, 860), Friend("mei", -1150).Walks(-620).Does(Pose.Sit, 1.6f), Friend("jun", 1150).Walks(640).Does(Pose.Sit, 1.6f), Friend("bear", -260, Pose.Sit), Basket(180, -230, 300).Turns(6, 3, .2f).Turns(-6, 3.3f, .2f).Turns(6, 3.6f, .2f).Turns(0, 3.9f, .2f))),
        ([("bear", "One, two, three … Oh no! Ants!"), ("mei", "Where are our sandwiches?")],
            Page(Place.Hills, [Pic("🌳", 560, 70, 860), Friend("mei", -720, Pose.Cheer, .9f), Friend("bear", -330, Pose.Cheer), .. Ants(5, 60, -285, 140, 1.2f, 4).Select((ant, i) => ant.Comes(.8f + i * .3f)), Basket(180, -170, 360).Turns(-75, .5f, .4f)])),
        ([("🐜", "Thank you for the picnic! Everything is yummy."), ("bear", "So you sit in the basket, and I carry you up the hill?")],
            Page(Place.Hills, [Friend("bear", -560, Pose.Think, 1.1f), Big("🧺", 330, -130, 520), .. new[] { (180f, 130f), (330, 180), (480, 130) }.Select((p, i) => Figure("🐜", p.Item1, p.Item2, 170).Turns(i % 2 == 0 ? 12 : -12, .6f, .3f).Turns(0, 1, .3f)), Big("🥪", 330, 310, 150)])),
        ([("bear", "I'm hungry. And I'm so tired!"), ("🐜", "Then we carry you home, Bear. One, two, one, two!")],
            Page(new Backdrop(Place.Hills, Mood.Evening), [Friend("bear", 300, Pose.Sleep, 1.05f, -215).Moves(-330, -215, 2.4f, 6), Big("💤", 560, 170, 190).Comes(1.6f).Moves(-70, 170, 2.4f, 6), .. Ants(5, -30, -285, -630, 2.4f, 6)])))
        .Speaks("🐜", with: "mouse");

    public Node V2() => TellAndAsk(words);

    public Node V3() => Dialogue(
        ("panda", "I'm thirsty. Do we have juice, Snail?", "🧃"),
        ("snail", "No, we don't. But we have lemonade.", "🍹"),
        ("panda", "And do we have biscuits?", "🍪"),
        ("snail", "Yes, we do. They are on my back.", "🐌"),
        ("panda", "On your back? I can't see them.", "🔎"),
        ("snail", "Look up! That bird is very happy.", "🐦"));

    /// <summary>
    /// Seven things lie here but only six are asked for. The bird is never an answer, so it stays a
    /// wrong choice throughout.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, float X, float Y, float Size)[] things =
        [
            ("sandwich", "🥪", -420, -175, 200), ("lemonade", "🍹", -170, -95, 210), ("biscuit", "🍪", 70, -215, 180), ("peanuts", "🥜", 290, -95, 190), ("basket", "🧺", 560, -170, 270), ("ant", "🐜", 800, -240, 160), ("bird", "🐦", -60, 280, 180),
        ];
        // Blanket and rabbit are passed apart from the things, as scenery. The blanket lies under
        // the food, so it is not Touchable and can't take a tap meant for a thing.
        return On(Place.Meadow, new CardQuizPart().Around([Group("blanket", 60, -190, 1350, 330, new Shape { Oval = true, Color = "#FF8A7A", Bottom = "#E8604F", Touchable = false, Border = 22, BorderColor = Color.White }), Friend("rabbit", -760, Pose.Sit)],
            things,
            [Ask("Rabbit is thirsty. Find the lemonade.", "lemonade"), Ask("Who wants to eat our picnic? It's very small.", "ant"), Ask("Where is the cheese? Find the sandwich.", "sandwich"), Ask("The squirrel likes them. Find the peanuts.", "peanuts"), Ask("It's round and sweet. Find it.", "biscuit"), Ask("We carry our picnic in it. What is it?", "basket")]));
    }

    public Node V5() => NameThem(words);

    /// <summary>
    /// SideBySide(3, 380) gives one peanut picture for each number in "one, two, three", so keep
    /// the count and the words equal.
    /// </summary>
    public Node V6() => Song("mei", "picnic",
        ("Let's have a picnic under the tree!", Page(Place.Hills, Pic("🌳", 330, 70, 820), Friend("mei", -430, Pose.Cheer), Figure("🧺", 240, -210, 300))),
        ("Sandwiches for you, and biscuits for me!", Page(Place.Park, Friend("mei", -560, Pose.Cheer), Friend("panda", 560, Pose.Cheer), Figure("🥪", -140, 60, 330), Figure("🍪", 200, 60, 300))),
        ("Peanuts, peanuts, one, two, three!", Page(Place.Meadow, [Friend("mei", -560, Pose.Cheer), .. SideBySide(3, 380).Select(x => Figure("🥜", 330 + x, 40, 310))])),
        ("And lemonade for the hungry bee!", Page(Place.Garden, Friend("mei", -560, Pose.Cheer), Figure("🍹", 120, -60, 420), Figure("🐝", 480, 200, 260))));

    /// <summary>
    /// Line asks for a thing, and Reply comes after the right tap. More is a second line, spoken by
    /// Who; where it is empty, as for lemonade and peanuts, only the reply is heard.
    /// </summary>
    public Node V7()
    {
        (string Name, Sprite Picture, string Line, string Reply, string Who, string More)[] things =
        [
            ("sandwich", "🥪", "Do we have sandwiches?", "Yes, we do. Put them in!", "mouse", "Is there cheese in them?"),
            ("lemonade", "🍹", "Do we have lemonade?", "Yes, we do. It's nice and cold.", "", ""),
            ("biscuit", "🍪", "Do we have biscuits?", "Yes, here they are.", "mouse", "One for the basket, and one for me!"),
            ("peanuts", "🥜", "Do we have peanuts?", "Yes, we do. Listen, they rattle!", "", ""),
            ("ball", "⚽", "We want to play. What do we need?", "A ball! Good idea.", "mouse", "Can I sit on it?"),
            ("ant", "🐜", "Who wants to come with us, too?", "An ant? No, no, no! Not in the basket!", "mouse", "Too late. It's in the basket."),
        ];
        var part = new C5_L15_V7 { hasAnimationAfterRightAnswer = true, introContent = "Let's pack the basket for our picnic!", introClip = Spoken("Let's pack the basket for our picnic!") };
        // Both the jump and the basket picture added at the end read this point, so the things
        // still land in the basket if it moves.
        Vector2 basket = new(195, -180);
        // The 2.5 below centres exactly six things. With another count the row would hang to one
        // side, and so would the heap in the basket.
        Node[] lying = [.. things.Select((t, i) =>
        {
            // The row runs from -392.5 to 782.5 around 195. Jump tracks count from the thing's own
            // place and move only its picture: the first goes 507.5 to the right and lands at 115,
            // the last lands at 275, so they lie 32 apart in the basket. In height they end at -95
            // or -70 in turn, after a hop of 120.
            var x = 195 + (i - 2.5f) * 235;
            // It jumps into the basket, behind its edge.
            return Group(t.Name, x, 185, 210, 210, new Shape { Color = Color.Clear }, RightMark(210, 210), Pic(t.Picture, 0, 0, 200), WrongSign(130), new Animator
            {
                Enabled = false,
                Motions = [new() { Name = "jump", Length = 1, Tracks =
                [
                    Track.Of(t.Picture.Name, Moves.X, (0, 0), (.8f, basket.X - x + (i - 2.5f) * 32)), Track.Of(t.Picture.Name, Moves.Y, (0, 0), (.4f, 120), (.9f, basket.Y - 100 + i % 2 * 25)), Track.Of(t.Picture.Name, Moves.Scale, (0, 1), (.9f, .62f)),
                ] }],
            });
        })];
        var scene = LookFirst.ThenTap(part, Place.Kitchen, [], [Table(195, Ground + 60, 1460, 370, "#8FC7E8"), Host(), Friend("mouse", 720, Pose.Wave)], lying,
            [.. things.Select(t =>
            {
                var question = Ask(t.Line, t.Name).Reply(t.Reply, "jun");
                // Despite their names, these fields carry the second line after a right tap:
                // ClickRightItem narrates them when the audio is not null.
                if (t.More != "") (question._wrongDescription, question._wrongAudio) = (t.More, Spoken(t.More, t.Who));
                return question;
            })]);
        // This has to follow ThenTap, as the part made above has been given no panel before that
        // call. The basket is added after the things, which lets its edge cover them when they
        // land.
        part.quizPanel!.Add(Pic("🧺", basket.X, basket.Y, 340));
        return scene;
    }

    /// <summary>
    /// Every answer must be the name of a card. All eight cards are asked for, peanuts and sandwich
    /// twice, which makes ten questions. The basket picture is called picnic here but basket in V4.
    /// </summary>
    public Node V8() => ClosingCards(
        [("picnic", "🧺"), ("sandwich", "🥪"), ("biscuit", "🍪"), ("peanuts", "🥜"), ("lemonade", "🍹"), ("ant", "🐜"), ("tree", "🌳"), ("juice", "🧃")],
        ("There is cheese in it. What is it?", "sandwich"), ("It's cold, and we drink it from a glass.", "lemonade"), ("They have hard shells. What are they?", "peanuts"), ("It's round and sweet. What is it?", "biscuit"), ("Let's sit under it! What is it?", "tree"),
        ("Who eats our picnic? It's very small.", "ant"), ("Let's have a picnic! What do we carry?", "picnic"), ("Do we have juice? Find it.", "juice"), ("Do we have peanuts? Find them.", "peanuts"), ("I'm hungry. A sandwich, please!", "sandwich"));
}
