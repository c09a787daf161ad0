namespace Kestova.Camps;

/// <summary>Fox goes shopping, and his list has only first letters: F, G, I, J. Horse has to guess.</summary>
public sealed class C1_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("F, G, H, I, J", "🐟");

    public override Place[] Places => [Place.Shop, Place.Market, Place.Classroom, Place.Market, Place.Shop, Place.Room, Place.Beach, Place.Street];

    public override string[] Hosts => ["fox", "pip"];

    static readonly Word[] words =
    [
        new("fish", "🐟", "F is for fish.", "F, f, f! What does Fox want?"),
        new("grapes", "🍇", "G is for grapes.", "G, g, g! What does Fox want?"),
        new("horse", "🐎", "H is for horse.", "H! That's my letter! Where am I?"),
        new("ice cream", "🍦", "I is for ice cream.", "I! What does Fox want?"),
        new("juice", "🧃", "J is for juice.", "J, j, j! What does Fox want?"),
    ];

    static string LetterOf(Word word) => $"{char.ToUpperInvariant(word.Text[0])}";

    static readonly Color[] colours = [Color.Blue, Color.Purple, "#B9744A", Color.Orange, Color.Green];

    /// <summary>What Fox has written down.</summary>
    static Node List(float x, float y, float height) => Panel("list", x, y, height * .5f, height, "#FFFBF0", new[] { "F", "G", "I", "J" }.Select((letter, i) =>
        Text(letter, height * .17f, 0, height * (.34f - i * .225f), height * .4f, height * .22f, Color.Blue, weight: 800)));

    public Node V1()
    {
        var part = new C1_L20_V1();
        Tell(part, [("fox", "Hello, Horse! Here is my list: F, G, I, J!"), .. words.Select(w => ("fox", $"What letter comes now? It's {(w.Text[0] is 'f' or 'h' or 'i' ? "an" : "a")} {LetterOf(w)}!"))]);
        part.study = Group("shop", 0, 0, World.Width, World.Height, List(-300, 60, 560), Friend("🐎", 190, Pose.Think, 1.3f), Pic("❓", -20, 330, 150));
        part.itemsList = [null, .. words.Select(w =>
        {
            var picture = Panel("picture", 400, 0, 420, 420, Color.White, Pic(w.Picture, 0, 0, 320));
            var letter = ToWrite(LetterOf(w), w.Sentence, picture);
            (letter.Get<LetterGuide>()!.Tint, letter.Get<LetterGuide>()!.Ink) = ("#5AA585", Color.White);
            return Later(Group(w.Text, 0, 0, 1300, 720, Group("lines", -240, 0, 760, 720, new Paper(), letter), picture));
        })];
        var canvas = Canvas(Color.White, 14);
        (part.mouseDraw = canvas.Get<MouseDraw>()!).Enabled = false;
        part.board = Later(Panel("board", 195, 85, 1430, 810, "#C08552", Panel("surface", 0, 0, 1370, 750, "#2F7D5C", [.. part.itemsList[1..].Select(i => i!), canvas])));
        part.board.Zoom = .2f;
        return Scene(part, new Backdrop(Place.Shop), Host(), part.study, part.board);
    }

    public Node V2() => TellAndAsk(words);

    public Node V3()
    {
        var part = new C1_L20_V3 { startupAnimationType = 1 };
        string[] boards = ["FGFHJF", "GFIGHG", "HIHFHGHJ", "FIGJHGFJIH", "fghijfghijab", "IJJIIJIJ"];
        Sprite Drawn(char letter) => letter switch { 'a' => "🍎", 'b' => "⚽", _ => words["fghij".IndexOf(letter)].Picture };
        var nodes = new List<Node>();
        var cards = new List<Card>();
        part.itemsPanelList = [.. boards.Select((board, b) =>
        {
            var columns = (board.Length + 1) / 2;
            var step = Math.Min(420, 1680f / columns);
            return Later(Group($"panel {b}", 0, 60, 1720, 740, [Panel("board", 0, 0, 1800, 800, "#C08552", Panel("surface", 0, 0, 1740, 740, "#2F7D5C")), b == 5 ? Pic("🍦", 0, 0, 620) : null!, .. board.Select((letter, i) =>
            {
                var isPicture = char.IsLower(letter);
                cards.Add(new() { _identifier = $"{letter}", _sprite = isPicture ? Drawn(letter) : null });
                var size = Math.Min(step - 20, 290);
                // They stand a little crooked, as on every board.
                var node = Group($"{letter} {b} {i}", (i % columns - (columns - 1) / 2f) * step, (i < columns ? 175 : -175) + i % 3 * 20 - 20, size, 300, new Shape { Color = b == 5 ? colours["FGHIJ".IndexOf(letter)] : Color.Clear, Radius = 50 },
                    RightMark(size, 300),
                    Group("face", 0, 0, size, 300, isPicture ? Named("Image", Pic(Drawn(letter), 0, 0, size * .85f)) : Text($"{letter}", 280, 0, 0, size, 300, b == 5 ? Color.White : colours["FGHIJ".IndexOf(letter)].Lighter(.45f), weight: 800)),
                    WrongSign(size * .7f));
                nodes.Add(node);
                return node;
            })]));
        })];
        (part.cards, part.cardTransList) = ([.. cards], [.. nodes]);
        (string Line, string Answer, int Board)[] questions =
        [
            ("Rub out every F.", "F", 0), ("Rub out every G.", "G", 1), ("Rub out every H.", "H", 2),
            ("Two letters J! Rub them out.", "J", 3), ("Rub out every F.", "F", 3), ("Now every I.", "I", 3), ("Rub out every G.", "G", 3), ("And now every H.", "H", 3),
            ("F is for fish. Rub out the fish.", "f", 4), ("I is for ice cream. Rub out the ice cream.", "i", 4), ("A is for apple. Rub out the apple.", "a", 4), ("H is for horse. Rub out the horses.", "h", 4),
            ("J is for juice. Rub out the juice.", "j", 4), ("B is for ball. Rub out the ball.", "b", 4), ("G is for grapes. Rub out the grapes.", "g", 4),
            ("What is behind the letters? Rub out every J.", "J", 5), ("Rub out every I. Look!", "I", 5),
        ];
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        part.rightAnswersCount = [.. questions.Select(q => boards[q.Board].Count(c => q.Answer[0] == c))];
        part.eraser = Sponge.Wet();
        part.animator = part.eraser.Get<Animator>();
        return Scene(part, [new Backdrop(Place.Classroom), Group("opening", 0, 1100, 900, 700, Friend("fox", -220, Pose.Cheer, holds: "🧽"), Friend("🐎", 260, Pose.Wave, 1.2f)), .. part.itemsPanelList, part.eraser]);
    }

    public Node V4() => FindThem(words, Place.Street);

    public Node V5()
    {
        var part = new C1_L20_V5();
        string[][] lines = [.. words.Select(w => new[] { $"Write {LetterOf(w)} on the list.", w.Sentence })];
        Tell(part, [.. lines.Select(l => string.Join(" ", l))]);
        part.phrases = [.. lines.Select((l, i) => Paced(i, l))];
        string[] visitors = ["mouse", "rabbit", "pip", "bear", "panda"];
        part.itemsList = [.. visitors.Select(v => Friend(v, 760, Pose.Cheer, .8f))];
        Place[] places = [Place.Beach, Place.Garden, Place.Farm, Place.Park, Place.Kitchen];
        var scene = Scene(part, words.Select((w, i) => part.Paper(places[i], LetterOf(w), w.Text switch { "horse" => "I like my friend Horse!", "grapes" or "juice" => $"Yum! I like {w.Text}!", _ => $"I like {w.Text}!" }, part.itemsList[i], Pill("card", 560, 270, 330, 330, Color.White, Pic(w.Picture, 0, 0, 230)))));
        part.mouseDraw = scene.Add(Canvas(colours[0], 16)).Get<MouseDraw>();
        return scene;
    }

    public Node V6() => ReadTheCard(words);

    public Node V7() => Shadows(words);

    public Node V8() => LetterFriends.Large(TapTheCard(
    [
        .. words.SelectMany(w => new Word[]
        {
            new(w.Text, w.Picture, "", w.Text switch { "horse" => "Who helps Fox? H is for horse.", "juice" or "ice cream" => $"Fox likes {w.Text}. Where is it?", _ => $"{LetterOf(w)} is for {w.Text}. Touch the {w.Text}." }),
            new(LetterOf(w), null!, "", $"What letter is it? It's {(w.Text[0] is 'f' or 'h' or 'i' ? "an" : "a")} {LetterOf(w)}."),
        }),
    ], closing: true));
}
