namespace Kestova.Camps;

/// <summary>Everybody wants to play another game, so they play them all at once.</summary>
public sealed class C5_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's play badminton!", "🏸");

    public override Place[] Places => [Place.Park, Place.Hills, Place.Playground, Place.Garden, Place.Meadow, Place.Beach, Place.Paper, Place.Park];

    public override string[] Hosts => ["jun", "rabbit", "grandpa", "mei"];

    static readonly Word[] words =
    [
        new("basketball", "🏀", "Bear throws the basketball.", "What does Bear throw?"),
        new("table tennis", "🏓", "Mouse plays table tennis on a small table.", "What does Mouse play on a table?"),
        new("badminton", "🏸", "The badminton ball has feathers.", "Whose ball has feathers?"),
        new("volleyball", "🏐", "Panda hits the volleyball with his hands.", "What does Panda hit with his hands?"),
        new("skating", "⛸️", "Rabbit goes skating on the ice.", "What does Rabbit do on the ice?"),
        new("goal", "🥅", "Fox stands in the goal.", "Where does Fox stand?"),
    ];

    static Node Soup(float x) => Group("soup", x, 0, 0, 0, Friend("grandpa", 0, Pose.Sit, y: Ground + 70), Table(60, Ground, 600, 200, "#FF9F7A"), Figure("🍲", 130, -65, 190));

    public Node V1() => Story(
        ([("bear", "Let's play basketball!"), ("rabbit", "No, let's play badminton!")],
            Page(Place.Park, Friend("bear", -1150, holds: "🏀").Walks(-430), Friend("rabbit", 1150, holds: "🏸").Walks(330, 1.6f))),
        ([("panda", "Let's play volleyball!"), ("mouse", "I want to play table tennis.")],
            Page(Place.Park, Friend("bear", -700, holds: "🏀"), Friend("rabbit", 700, holds: "🏸"), Friend("panda", -1250, holds: "🏐").Walks(-240), Friend("mouse", 1250, holds: "🏓").Walks(270, 1.6f))),
        ([("jun", "Then let's play everything! One, two, three, go!")],
            Page(Place.Park, Friend("bear", -720, Pose.Cheer), Friend("rabbit", 720, Pose.Cheer), Friend("panda", -360, Pose.Cheer), Friend("mouse", 380, Pose.Cheer), Friend("jun", 0, Pose.Cheer), Big("🏀", -720, 250, 150).Moves(0, 400, 2.4f, .7f).Moves(720, 250, 3.2f, .7f), Big("🏐", -360, 250, 150).Moves(-700, 380, 2.4f, .7f), Big("🏓", 390, 130, 130).Turns(300, 2.4f))),
        ([("bear", "Who has the ball?"), ("panda", "Rabbit has the ball. No, Mouse has the ball!")],
            Page(Place.Park, Friend("bear", -680, Pose.Think), Friend("panda", -300, Pose.Point), Friend("rabbit", 330, Pose.Cheer), Friend("mouse", 720, Pose.Cheer), Figure("🏐", 330, 260, 170).Moves(540, 380, 1.6f, .6f).Moves(720, 130, 2.3f, .6f))),
        ([("grandpa", "Mmm, my soup is ready."), ("mouse", "Look out, Grandpa!")],
            Page(Place.Garden, Soup(200), Friend("mouse", -700, Pose.Cheer), Figure("🏐", -680, 120, 150).Moves(-150, 400, 2.6f, .7f).Moves(330, -20, 3.3f, .6f), Big("💦", 330, 60, 260).Comes(3.9f).Sounds("fx:splash", 3.9f))),
        ([("grandpa", "Oh! There is a ball in my soup!"), ("jun", "Goal! One point for Mouse!")],
            Page(Place.Garden, Soup(330), Figure("🏐", 460, -5, 140), Friend("jun", -560, Pose.Cheer), Friend("mouse", -220, Pose.Mouth), Big("🥅", 780, 260, 230).Comes(3))));

    public Node V2() => TellAndAsk(words);

    public Node V3()
    {
        Sprite[] sports = [.. words.Select(w => w.Picture)];
        var part = new C5_L04_V3 { needRepeatQuizQuestion = true }.Then("Which sport is it? Look at the bright pictures.");
        (string Line, int Answer, int[] Lit)[] asked =
        [
            ("They have a table and a small ball.", 1, [1, 3, 4]), ("She has special shoes, and she is on the ice.", 4, [0, 2, 4]), ("The ball is big and orange.", 0, [0, 3]),
            ("The ball is white, and they play with their hands.", 3, [1, 3, 5]), ("The little ball has feathers.", 2, [1, 2, 3]),
        ];
        part.highlightIdxList = [.. asked.SelectMany((q, n) => q.Lit.Select(i => $"{words.Length + n},{i}"))];
        string[] who = ["bear", "mouse", "rabbit", "panda", "rabbit", "fox"];
        string[] lines = ["Let's play basketball! Bear has the ball.", "Let's play table tennis! Mouse has a small ball.", "Let's play badminton! Rabbit hits the ball with feathers.", "Let's play volleyball! Panda has a white ball.", "Let's go skating! Rabbit has special shoes.", "Goal! Fox has the ball."];
        var scene = LookFirst.ThenTap(part, Place.Playground,
            [.. who.Select((w, i) => (w, lines[i], Page(i == 4 ? Place.Snow : Place.Playground, Friend(w, -1150, Pose.Cheer, 1.15f).Walks(-430), Big(sports[i], 330, 30, 520).Turns(i % 2 == 0 ? 20 : -20, 1.6f, .5f).Turns(0, 2.2f, .5f))))],
            [.. words.Select(w => (w.Text, w.Picture))],
            [.. asked.Select(q => Ask(q.Line, words[q.Answer].Text).Reply($"Yes! {lines[q.Answer]}"))]);
        foreach (var card in part.btnsList) card.Add(Later(Group("hi", 0, 0, card.Width, card.Height, new Shape { Color = "#FFF0A8", Radius = 44, Border = 14, BorderColor = Color.Orange, Touchable = false }, new PopUp())), 0);
        return scene;
    }

    public Node V4() => Dialogue(
        ("mouse", "Bear, do you like table tennis?", "🏓"),
        ("bear", "I like the table. Is there a cake on it?", "🍰"),
        ("mouse", "No, there isn't. There is a little white ball.", "⚪"),
        ("bear", "Oh! Is it an egg? Mmm …", "🥚"),
        ("mouse", "No, it isn't! Bear, where is my ball now?", "🤔"),
        ("bear", "In my mouth. It isn't a good egg.", "🤢"));

    public Node V5() => FindAll(
    [
        new("basketball", "🏀", "", "Let's play basketball! Find all the basketballs."), new("badminton", "🏸", "", "Let's play badminton! Find everything we need."),
        new("volleyball", "🏐", "", "Let's play volleyball! Find all the volleyballs."), new("skating", "⛸️", "", "Let's go skating! Find all the skates."),
    ], Place.Meadow);

    public Node V6() => NameThem([.. words.Take(5)]);

    public Node V7() => ReadTheCard(words);

    public Node V8() => ClosingCards(
        [("basketball", "🏀"), ("table tennis", "🏓"), ("badminton", "🏸"), ("volleyball", "🏐"), ("skating", "⛸️"), ("goal", "🥅"), ("soup", "🍲"), ("feather", "🪶")],
        ("Let's play badminton!", "badminton"), ("Fox stands in it, and the ball flies in. What is it?", "goal"), ("Let's play table tennis!", "table tennis"), ("The ball is big and orange. Which sport is it?", "basketball"), ("It's cold! Let's go skating.", "skating"),
        ("Panda has a big white ball. Which sport is it?", "volleyball"), ("Where does the ball land? It's Grandpa's lunch.", "soup"), ("You need special shoes and ice.", "skating"), ("Mouse plays on a small table. Which sport is it?", "table tennis"), ("Let's play basketball!", "basketball"));
}
