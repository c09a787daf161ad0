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
    public static Node Canvas(Color colour, int radius, bool ink = false)
    {
        var pen = Later(ink ? Dipped("brush", colour) : Pic("✏️", 0, 0, 170));
        return new Node("canvas") { With = { new Sheet { IsInk = ink }, new MouseDraw { isRound = true, penColour = colour, penRadius = radius, penPointer = pen }, new GuidingHand(), pen } }.Fill();
    }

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

    /// <summary>
    /// A letter writes itself on the board, and then the child writes it on paper: <c>("A", "This is A.", "Down, down, and across.")</c>. The first one is only shown.
    /// </summary>
    public static Node WriteAlong(params IReadOnlyList<(string Text, string Guide, string Order)> letters)
    {
        static Node Model(float x, float width, Color board, Color lines, Color? ink = null) =>
            Later(Panel("model", x, 90, width, 790, board, new Node("letter") { With = { new LetterGuide { Pace = 45, Tint = lines, Ink = ink } } }.Fill(30)));
        var part = Script(new IntroDrawingPart
        {
            isTutorial = true,
            _letter_guide = Model(-250, 560, "#2F7D5C", "#4F9677", Color.White),
            _turial_write = Model(470, 840, Color.White, "#D7E6F7"),
            _writePanel = Later(Writing("", 470, 90, 840, 790)),
            _wpanelParent = Group("papers", 0, 0, 0, 0),
            _data = [.. letters.Select(l => new DrawingData { letters = l.Text, guidetxt = l.Guide, guide_audio = Spoken(l.Guide), ordertext = l.Order, order_audio = Spoken(l.Order) })],
        });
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
        var part = Script(new TracePart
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
        });
        var scene = Scene(part, Host(), paper, reward, canvas, part.pen!.penPointer = Later(Pic("✏️", 0, 0, 170)));
        return On(Lesson.Here, scene);
    }
}
