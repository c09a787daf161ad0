using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Painting and writing.
public static partial class Kit
{
    static readonly Color[] paints = [Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple, "#8A5A3C", Color.Ink];

    /// <summary>A white sheet: paint stays on it.</summary>
    public static Node OnPaper(float x, float y, float width, float height, params IEnumerable<IPiece?> with) =>
        Panel("paper", x, y, width, height, Color.White, [new Paper(), .. with]);

    /// <summary>Whatever lies below can be painted on; a finger shows how when the child doesn't begin. Ink lets the picture shine through.</summary>
    public static Node Canvas(Color colour, int radius, bool ink = false) =>
        new Node("canvas") { With = { new Sheet { IsInk = ink }, new MouseDraw { isRound = true, penColour = colour, penRadius = radius }, new GuidingHand() } }.Fill();

    /// <summary>A letter, a number or a short word to write, on a paper below a canvas.</summary>
    public static Node ToWrite(string text, string praise = "", params Node[] glad) =>
        new Node(text) { With = { Glad(new LetterGuide { Text = text }, praise, glad) } }.Fill(30);

    /// <summary>A pale picture to paint, on a paper below a canvas.</summary>
    public static Node ToPaint(Sprite picture, float size, string praise = "", params Node[] glad) =>
        Pale(picture, size, Glad(new Painting(), praise, glad));

    static Node Pale(Sprite picture, float size, params IEnumerable<IPiece?> with) =>
        Group(picture.Name, 0, 0, size, size, [new Picture(picture) { IsBlank = true, Touchable = false }, .. with]);

    /// <summary>Any line on the paper will do.</summary>
    public static Node ToMark(params Node[] glad) => new Node("mark") { With = { Glad(new Painting { enough = .15f }, "", glad) } }.Fill();

    static T Glad<T>(T task, string praise, Node[] glad) where T : PenTask
    {
        (task.praise, task.praiseClip, task.glad) = (praise, praise == "" ? null : Spoken(praise), glad);
        return task;
    }

    /// <summary>A paper with something to write, wherever a script wants one: <c>Writing("A", 0, 80, 700, 640)</c>.</summary>
    public static Node Writing(string text, float x, float y, float width, float height, string praise = "", params Node[] glad) =>
        OnPaper(x, y, width, height, ToWrite(text, praise, glad), Canvas(Color.Orange, 16));

    /// <summary>A white board to paint on as one likes, with a row of colours below it.</summary>
    public static Node PaintBoard(float x, float y, float width, float height)
    {
        var canvas = Canvas(paints[0], 9);
        var board = OnPaper(x, y, width, height, canvas);
        var step = width / paints.Length;
        for (var i = 0; i < paints.Length; i++)
        {
            board.Add(RoundButton($"paint {i + 1}", "", (i - (paints.Length - 1) / 2f) * step, -height / 2 - 60, 84, paints[i]).Calls(canvas.Get<MouseDraw>()!.SetPenColour, paints[i]));
        }
        return board;
    }

    // Colouring with a brush.

    static readonly Dictionary<string, Color> colours = new()
    {
        ["red"] = Color.Red, ["orange"] = Color.Orange, ["yellow"] = Color.Yellow, ["green"] = Color.Green, ["blue"] = Color.Blue, ["purple"] = Color.Purple,
        ["pink"] = "#FF9CC0", ["brown"] = "#8A5A3C", ["black"] = "#2E3445", ["grey"] = "#A9B4C4", ["white"] = Color.White,
    };

    /// <summary>A row of pots with paint below the stage's middle, each called by its colour. The first child of each is its wrong sign.</summary>
    public static Node[] Pots(params IReadOnlyList<string> names) => [.. SideBySide(names.Count, Math.Min(195, 1200f / names.Count)).Select((x, i) =>
        Group(names[i], 130 + x, -255, 140, 140, new Shape { Color = colours[names[i]], Radius = 70, Lip = 14, Border = 10, BorderColor = Color.White, Shadow = 8 }, WrongSign(110)))];

    /// <summary>The brush that a finger dips into them: first clean, then in each of the colours.</summary>
    public static Node Brush(params IReadOnlyList<string> names)
    {
        var brush = Group("brush", 830, -215, 170, 170, names.Prepend("white").Select((name, i) => Named(i == 0 ? "clean" : name, Group("", 0, 0, 170, 170,
            Pic("🖌️", 0, 0, 170),
            Group("paint", -56, -55, 52, 52, new Shape { Color = colours[name], Radius = 26, Border = 4, BorderColor = colours[name].Darker(.2f), Touchable = false })))));
        brush.Touchable = false;
        brush.Children.ShowOnly(0);
        return brush;
    }

    /// <summary>Pale things on cards, beside the host and above the pots. The first child of each, "right", shows it in its colours.</summary>
    public static Node[] PaleThings(params IReadOnlyList<(string Name, Sprite Picture)> things)
    {
        var columns = things.Count <= 4 ? things.Count : (things.Count + 1) / 2;
        var (width, height) = (Math.Min(430, 1380f / columns - 24), things.Count <= 4 ? 430 : 305f);
        var size = Math.Min(width, height) * .84f;
        return [.. things.Select((thing, i) => Panel(thing.Name, 205 + (i % columns - (columns - 1) / 2f) * (width + 24), things.Count <= 4 ? 130 : i < columns ? 325 : -4, width, height, Color.White,
            Later("right", Group("", 0, 0, width, height, new Sparkling(), Pic(thing.Picture, 0, 0, size))),
            Pale(thing.Picture, size),
            WrongSign(size * .6f)))];
    }

    /// <summary>
    /// Dip the brush into a colour and paint the thing: <c>PaintThem([("apple", "🍎", "red"), …])</c>. Pages of a story may come first.
    /// </summary>
    public static Node PaintThem(IReadOnlyList<(string Name, Sprite Picture, string Colour)> things, params IReadOnlyList<(string Line, Node Page)> story)
    {
        string[] paints = [.. new[] { "red", "orange", "yellow", "green", "blue", "purple" }.Union(things.Select(t => t.Colour))];
        var part = story.Count == 0 ? new BrushPart() : new IntroBrushPart { introSectionCount = story.Count };
        part.answerList = [.. things.Select(t => $"{t.Colour},{t.Name}")];
        Tell(part, [.. story.Count == 0 ? ["Take the brush. Let's paint!"] : story.Select(s => s.Line), .. things.Select(t => $"Paint the {t.Name} {t.Colour}.")]);
        part.brushTrans = Brush(paints);
        var table = new Node("table")
        {
            With =
            {
                Host(),
                PaleThings([.. things.Select(t => (t.Name, t.Picture))]).Select(thing => thing.Calls(part.ClickItem)),
                Pots(paints).Select(pot => pot.Calls(part.ClickColor)),
                part.brushTrans,
            },
        }.Fill();
        if (story.Count > 0) table.Hide();
        return On(Lesson.Here, Scene(part, [.. story.Select(s => s.Page), table]));
    }

    /// <summary>
    /// A letter writes itself on the board, and then the child writes it on paper: <c>("A", "This is A.", "Down, down, and across.")</c>. The first one is only shown.
    /// </summary>
    public static Node WriteAlong(params IReadOnlyList<(string Text, string Guide, string Order)> letters)
    {
        static Node Model(float x, float width, Color board, Color lines, Color? ink = null) =>
            Later(Panel("model", x, 90, width, 790, board, new Node("letter") { With = { new LetterGuide { Pace = 45, Tint = lines, Ink = ink } } }.Fill(30)));
        var part = new IntroDrawingPart
        {
            isTutorial = true,
            _letter_guide = Model(-250, 560, "#2F7D5C", "#4F9677", Color.White),
            _turial_write = Model(470, 840, Color.White, "#D7E6F7"),
            _writePanel = Later(Writing("", 470, 90, 840, 790)),
            _wpanelParent = Group("papers", 0, 0, 0, 0),
            _data = [.. letters.Select(l => new DrawingData { letters = l.Text, guidetxt = l.Guide, guide_audio = Spoken(l.Guide), ordertext = l.Order, order_audio = Spoken(l.Order) })],
        };
        return On(Lesson.Here, Scene(part, Host(), part._letter_guide, part._turial_write, part._writePanel, part._wpanelParent));
    }

    /// <summary>
    /// Letters, numbers or short words to write; each brings a picture of something: <c>("Aa", apple)</c>, <c>("20", twenty)</c>. A pencil shows first how it is done.
    /// </summary>
    public static Node Tracing(params IReadOnlyList<(string Text, Word Word)> pages)
    {
        var canvas = new Node("canvas") { With = { new WritePen { penRadius = 17, penColour = Color.Orange, isRound = true }, new GuidingHand() } }.Fill();
        var paper = OnPaper(-75, 90, 900, 790, ToWrite(pages[0].Text));
        var reward = Later(Panel("reward", 650, 90, 500, 620, Color.White, new PopUp(), Pic(pages[0].Word.Picture, 0, 0, 420)));
        var part = new TracePart
        {
            pen = canvas.Get<WritePen>(),
            guide = paper.Below<LetterGuide>(),
            reward = reward,
            cards = [.. pages.Select(p => new Card
            {
                _identifier = p.Text,
                _sprite = p.Word.Picture,
                _description = $"Let's write {p.Text}.",
                _audio = Spoken(p.Text.Length < 3 && char.IsLetter(p.Text[0]) ? $"Let's write the letter {p.Text[0]}." : $"Let's write {p.Text}."),
                _rightdescription = p.Word.Sentence,
                _rightaudio = Spoken(p.Word.Sentence),
            })],
        };
        var scene = Scene(part, Host(), paper, reward, canvas, part.pen!.penPointer = Later(Pic("✏️", 0, 0, 170)));
        return On(Lesson.Here, scene);
    }
}
