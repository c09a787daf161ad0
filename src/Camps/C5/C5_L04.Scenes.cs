/*
 * Makes the lesson's eight scenes, V1 to V8, from one table of six words: a story, pictures with
 * questions, listening games, a dialogue, and reading and closing cards. Paint registers a picture
 * for each word under a name, and the table refers to it by that name. Plays draws the sport both
 * for those pictures and for the large view in V3. Several scenes pair their own sentences with
 * the words by position alone, so the order of the table matters far beyond the table itself.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everybody wants to play another game, so they play them all at once.</summary>
public sealed class C5_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's play badminton!", "🏸");

    /// <summary>
    /// Eight places, as many as there are scenes, and in step with them where a scene names its
    /// own: the third is the Playground of V3, the fifth the Meadow of V5.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Park,
        Place.Hills,
        Place.Playground,
        Place.Garden,
        Place.Meadow,
        Place.Beach,
        Place.SchoolYard,
        Place.Park,
    ];

    public override string[] Hosts => ["jun", "rabbit", "grandpa", "mei"];

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls this once, before other code of the assembly is used, so the names are
    /// known by the time a scene asks for them. For that it must stay static, without parameters or
    /// result, and not private. The warning switched off here is the one against using this
    /// attribute in a library.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // The names made here must match the second column of words letter for letter. Skating has
        // no case in Plays and gets its last arm, so a sport added here without a case would show
        // Mei skating.
        foreach (var sport in (string[])["basketball", "table tennis", "badminton", "volleyball", "skating", "goal"])
            Sprite.Paint($"playing {sport}", 512, () => Group("", 0, 0, 600, 600, Plays(sport)));
    }

    /// <summary>Somebody plays, in a place of 600 by 600: for cards, and large on the stage.</summary>
    static Node Plays(string sport) => Group(sport, 0, 0, 0, 0, sport switch
    {
        "basketball" =>
        [
            Friend("bear", 60, Pose.Throw, .92f, -290, "🏀"),
        ],
        "table tennis" =>
        [
            Friend("mouse", 120, Pose.Stand, 1.45f, -290),
            Table(-90, -295, 400, 170, "#57C568"),
            Flat("net", -90, -100, 14, 70, Color.White, 6),
            Pic("🏓", -40, 20, 200),
            Oval(-230, 60, 76, 76, Color.White, "#C9D6E6"),
        ],
        "badminton" =>
        [
            Friend("rabbit", 90, Pose.Jump, .95f, -270),
            Pic("🏸", -160, 120, 320),
        ],
        "volleyball" =>
        [
            Net(-185),
            Friend("panda", 90, Pose.Cheer, .86f, -290),
            Pic("🏐", -185, 205, 170),
        ],
        "goal" =>
        [
            Pic("🥅", 0, -10, 600),
            Friend("fox", 0, Pose.Catch, .72f, -270),
        ],
        _ => [Friend("mei", 20, Pose.Skate, .98f, -280)],
    });

    /// <summary>
    /// The post stands at x, from -290 up to 110, so its foot is level with the players' feet. The
    /// cords run 100 to the left and drop by 20, which makes the net look slanted.
    /// </summary>
    static Node Net(float x) => Group("net", x, 0, 0, 0,
        Flat("post", 0, -90, 20, 400, "#8A5A3C", 8),
        Cord(Color.White, 9, new(0, 95), new(-100, 75)),
        Cord(Color.White, 9, new(0, 45), new(-100, 25)),
        Cord(Color.White, 9, new(0, -5), new(-100, -25)),
        Cord(Color.White, 9, new(-50, 90), new(-50, -15)),
        Cord(Color.White, 9, new(-100, 75), new(-100, -25)));

    /// <summary>
    /// Each row holds the word, its picture's name, a sentence and a question that the word
    /// answers. V3 uses row numbers, V6 takes the first five rows and V7 gives one sentence to
    /// each, so a row that is moved or added must be followed up in all three.
    /// </summary>
    static readonly Word[] words =
    [
        new("basketball", "playing basketball", "Bear throws the basketball.", "What does Bear throw?"),
        new("table tennis", "playing table tennis", "Mouse plays table tennis on a small table.", "What does Mouse play on a table?"),
        new("badminton", "playing badminton", "The badminton ball has feathers.", "Which game has a ball with feathers?"),
        new("volleyball", "playing volleyball", "Panda hits the volleyball with his hands.", "What does Panda hit with his hands?"),
        new("skating", "playing skating", "Mei goes skating on the ice.", "What does Mei do on the ice?"),
        new("goal", "playing goal", "Fox stands in the goal.", "Where does Fox stand?"),
    ];

    /// <summary>
    /// Everything is placed from x, with the bowl 130 to the right. V1 aims by that sum: Soup(200)
    /// has its bowl at 330, where the ball lands, and Soup(330) at 460, where the ball floats.
    /// </summary>
    static Node Soup(float x) => Group("soup",
        x, 0, 0, 0,
        Friend("grandpa", 0, Pose.Sit, y: Ground + 70),
        Table(60, Ground, 600, 200, "#FF9F7A"),
        Figure("🍲", 130, -65, 190));

    /// <summary>
    /// Later movements are timed to follow the spoken lines and each other. Bear throws at 2.2 and
    /// his ball leaves at 2.4; in the garden the ball's second flight starts at 3.3 and takes .6,
    /// so splash and sound both come at 3.9. Move one of these and the rest must move too.
    /// </summary>
    public Node V1() => Story(
        ([("bear", "Let's play basketball!"), ("rabbit", "No, let's play badminton!")],
            Page(Place.Park, Friend("bear", -1150, holds: "🏀").Walks(-430), Friend("rabbit", 1150, holds: "🏸").Walks(330, 1.6f))),
        ([("panda", "Let's play volleyball!"), ("mouse", "I want to play table tennis.")],
            Page(Place.Park,
                Friend("bear", -700, holds: "🏀"),
                Friend("rabbit", 700, holds: "🏸"),
                Friend("panda", -1250, holds: "🏐").Walks(-240),
                Friend("mouse", 1250, holds: "🏓").Walks(270, 1.6f))),
        ([("jun", "Then let's play everything! One, two, three, go!")],
            Page(Place.Park,
                Friend("bear", -720, Pose.Hold).Does(Pose.Throw, 2.2f),
                Friend("rabbit", 720, Pose.Hold, holds: "🏸").Does(Pose.Jump, 2.4f),
                Friend("panda", -360).Does(Pose.Cheer, 2.2f),
                Friend("mouse", 380, Pose.Hold, holds: "🏓").Does(Pose.Jump, 2.8f),
                Friend("jun", 0, Pose.Cheer),
                Big("🏀", -720, 345, 150).Moves(0, 400, 2.4f, .7f).Moves(720, 250, 3.2f, .7f),
                Big("🏐", -360, 345, 150).Moves(-700, 380, 2.4f, .7f))),
        ([("bear", "Who has the ball?"), ("panda", "Rabbit has the ball. No, Mouse has the ball!")],
            Page(Place.Park,
                Friend("bear", -680, Pose.Think),
                Friend("panda", -300, Pose.Point),
                Friend("rabbit", 330, Pose.Cheer),
                Friend("mouse", 720, Pose.Cheer),
                Figure("🏐", 330, 260, 170).Moves(540, 380, 1.6f, .6f).Moves(720, 130, 2.3f, .6f))),
        ([("grandpa", "Mmm, my soup is ready."), ("mouse", "Look out, Grandpa!")],
            Page(Place.Garden,
                Soup(200),
                Friend("mouse", -700, Pose.Cheer),
                Figure("🏐", -680, 120, 150).Moves(-150, 400, 2.6f, .7f).Moves(330, -20, 3.3f, .6f),
                Big("💦", 330, 60, 260).Comes(3.9f).Sounds("fx:splash", 3.9f))),
        ([("grandpa", "Oh! There is a ball in my soup!"), ("jun", "Goal! One point for Mouse!")],
            Page(Place.Garden,
                Soup(330),
                Pic("🥄", 560, 0, 170).Moves(620, 110, .8f, .8f),
                Pic("🏐", 460, -5, 140).Moves(565, 210, .8f, .8f),
                Friend("jun", -560, Pose.Cheer),
                Friend("mouse", -220, Pose.Mouth).Does(Pose.Bow, 3))));

    public Node V2() => TellAndAsk(words, Telling.Photos);

    public Node V3()
    {
        Sprite[] sports = [.. words.Select(w => w.Picture)];
        var part = new C5_L04_V3 { needRepeatQuizQuestion = true }.Then("Which sport is it? Look at the bright pictures.");
        (string Line, int Answer, int[] Lit)[] asked =
        [
            ("They have a table and a small ball.", 1, [1, 3, 4]),
            ("She has special shoes, and she is on the ice.", 4, [0, 2, 4]),
            ("The ball is big and orange.", 0, [0, 3]),
            ("The ball is white, and they play with their hands.", 3, [1, 3, 5]), ("The little ball has feathers.", 2, [1, 2, 3]),
        ];
        // Question numbers go on after the six words, so the first question with [1, 3, 4] gives
        // "6,1", "6,3" and "6,4". The second number is a row of words. Each Lit list has to
        // contain its Answer, or the right card would stay dark.
        part.highlightIdxList = [.. asked.SelectMany((q, n) => q.Lit.Select(i => $"{words.Length + n},{i}"))];
        // who, lines and words run in parallel: number 4 is Mei in all of them, which is why i ==
        // 4 below gets the snow.
        string[] who = ["bear", "mouse", "rabbit", "panda", "mei", "fox"];
        string[] lines =
        [
            "Let's play basketball! Bear has the ball.",
            "Let's play table tennis! Mouse has a small ball.",
            "Let's play badminton! Rabbit hits the ball with feathers.",
            "Let's play volleyball! Panda has a white ball.",
            "Let's go skating! Mei has special shoes.",
            "Goal! Fox has the ball.",
        ];
        // This must come before the loop over part.btnsList, as nothing else in this method puts
        // cards in that list.
        var scene = LookFirst.ThenTap(part, Place.Playground, Staging.Balloons,
            [.. who.Select((w, i) => (w, lines[i], Page(i == 4 ? Place.Snow : Place.Playground, Large(words[i].Text))))],
            [.. words.Select(w => (w.Text, w.Picture))],
            [.. asked.Select(q => Ask(q.Line, words[q.Answer].Text).Reply($"Yes! {lines[q.Answer]}"))]);
        // Each lamp is 70 wider than its card, so 35 shows on every side. It goes in at 0 to lie
        // behind the picture, and lets taps through to the card.
        foreach (var card in part.btnsList) card.Add(
            Later(Group("hi", 0, 12,
                card.Width + 70, card.Width + 70,
                new Shape { Color = "#FFF3A0", Oval = true, Border = 12, BorderColor = Color.Orange, Touchable = false },
                new PopUp())),
            0);
        return scene;

        static Node Large(string sport)
        {
            // Plays makes a new node on each call, so moving and enlarging this one leaves the
            // painted cards as they are.
            var player = Plays(sport).At(0, -5);
            player.Zoom = 1.2f;
            return player;
        }
    }

    /// <summary>
    /// The short strings are stage directions, and the white ball is followed through them by hand:
    /// it lies on the table, goes when Bear eats it beside his place at 580, and comes back in the
    /// last line. A changed position or order has to keep that thread whole.
    /// </summary>
    public Node V4() => Dialogue(
        ("mouse jumps 🏓", "Bear, do you like table tennis?"),
        ("bear hungry kneels at 470", "I like the table. Is there a cake on it?"),
        ("mouse points", "No, there isn't. There is a little white ball.", "⚪ at -120 -92 size .2, bear stands at 580"),
        ("bear eats ⚪", "Oh! Is it an egg? Mmm …", "⚪ at 500 60 size .2 goes, mouse surprised"),
        ("mouse angry", "It isn't an egg! Where is my ball now?", "bear chews"),
        ("bear sick", "In my mouth. It isn't a good egg.", "⚪ comes at -190 -92, mouse surprised jumps"))
        .Behind(
            Table(0, Ground, 700, 230, "#57C568"),
            Flat("net", 0, -85, 16, 80, Color.White, 6));

    public Node V5() => FindAll(
    [
        new("basketball", "🏀", "", "Let's play basketball! Find all the basketballs."),
        new("badminton", "🏸", "", "Let's play badminton! Find everything we need."),
        new("volleyball", "🏐", "", "Let's play volleyball! Find all the volleyballs."),
        new("skating", "⛸️", "", "Let's go skating! Find all the skates."),
    ], Place.Meadow, onTheGround: true);

    /// <summary>
    /// The goal, in the sixth row, is left out by the range. None of these sentences says the name
    /// of its sport, so they don't give the answer away.
    /// </summary>
    public Node V6() => NameThem(words[..5].Retold(
        "Bear is as high as the ring.",
        "Quick, Mouse! Here it comes.",
        "Oh! The ball is in the tree.",
        "Over the net, Panda!",
        "Whee! Mei can't stop."), tells: true);

    /// <summary>
    /// One sentence for each of the six rows, in their order, and each contains its own word.
    /// </summary>
    public Node V7() => ReadTheCard(words.Retold(
        "The basketball flies through the ring.",
        "Table tennis is fast. Ping, pong, ouch!",
        "Rabbit loves badminton. She has the ball.",
        "Volleyball needs a net and many hands.",
        "Skating is easy, but stopping isn't.",
        "The ball is in the goal. Hurray!"));

    /// <summary>
    /// An answer must equal the name of a card. Soup and feather are added to the six words; soup
    /// is asked for once, feather never, so that card is only there to mislead. Skating, table
    /// tennis and basketball are each the answer twice.
    /// </summary>
    public Node V8() => ClosingCards(Staging.Signs, Grows.Train,
        [.. words.Select(w => (w.Text, w.Picture)), ("soup", "🍲"), ("feather", "🪶")],
        ("Let's play badminton! Rabbit is waiting.", "badminton"),
        ("The ball flies past Fox. Where is it now?", "goal"),
        ("The table is small, and the ball is tiny.", "table tennis"),
        ("Jump, Bear! Throw it through the ring.", "basketball"),
        ("The lake is ice now. What can we do?", "skating"),
        ("Six friends, one net and a white ball!", "volleyball"),
        ("Grandpa is hungry. What is in his pot?", "soup"),
        ("Her shoes can slide. What does she do?", "skating"),
        ("Ping, pong! It's your ball, Mouse.", "table tennis"),
        ("It's big and orange, and it goes bounce.", "basketball"));
}
