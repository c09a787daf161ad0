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

    /// <summary>A pale picture to paint, below a canvas: the colour stays on it.</summary>
    public static Node ToPaint(Sprite picture, float size, string praise = "", params Node[] glad) =>
        Pale(picture, size, new Paper(), Glad(new Painting(), praise, glad));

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

    /// <summary>The middle of that part of a <see cref="Blackboard"/> where things can stand.</summary>
    public const float BesideTheLetter = 540;

    /// <summary>A large blackboard with something to write at its left, below a <see cref="Canvas"/> with chalk, and room at its right.</summary>
    public static Node Blackboard(LetterGuide letter)
    {
        (letter.Tint, letter.Ink) = ("#4F9677", chalk);
        return Group("blackboard", 180, 90, 1430, 800,
            new Shape { Color = "#B97C48", Bottom = "#9C6336", Radius = 40, Touchable = false }, new Surface { Material = Material.Timber },
            new Node("surface") { With = { new Shape { Color = "#2F7D5C", Bottom = "#28694E", Radius = 20, Touchable = false } } }.Fill(30),
            Group("paper", -305, 0, 720, 740, new Shape { Color = Color.Clear }, new Paper(), new Node("letter") { With = { letter } }.Fill(30)));
    }

    static readonly Color chalk = "#FFFDF0";

    /// <summary>The canvas of a blackboard.</summary>
    public static Node ChalkCanvas()
    {
        var canvas = Canvas(chalk, 16);
        canvas.Get<WritePen>()!.penPointer!.Get<Picture>()!.Sprite = "chalk";
        return canvas;
    }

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
        var friend = Host().With(new ShowsHow { sheet = part._letter_guide!.Below<LetterGuide>(), pen = "chalk" });
        return On(Lesson.Here, Scene(part, part._letter_guide, part._turial_write, part._writePanel, part._wpanelParent, friend));
    }

    /// <summary>
    /// Letters, numbers or short words to write; out of each jumps a picture of something: <c>("Aa", apple)</c>, <c>("20", twenty)</c>. The friend who leads writes it first.
    /// </summary>
    public static Node Tracing(params IReadOnlyList<(string Text, Word Word)> pages)
    {
        // The classroom's own blackboard is the sheet there.
        var atSchool = Lesson.Here == Place.Classroom;
        var letter = new LetterGuide { Text = pages[0].Text };
        var pen = new WritePen { penRadius = 17, penColour = atSchool ? chalk : Color.Orange, isRound = true };
        var canvas = new Node("canvas") { With = { pen, new GuidingHand() } }.Fill();
        var paper = atSchool ? Blackboard(letter) : OnPaper(-75, 90, 900, 790, new Node("letter") { With = { letter } }.Fill(30));
        var reward = Later(Group("reward", atSchool ? BesideTheLetter : 650, 90, 500, 620, JumpsOut(Pic(pages[0].Word.Picture, 0, 0, 450))));
        // It jumps down from there, and dances.
        var alive = Later(Group("alive", 0, -365, 0, 0, ClayLetters.Clay(pages[0].Text, 0, 0, 860).Bobs(0, 60, .1f).Bobs(0, 40, .8f).Wobbles(7, 1.5f).Sounds("fx:pop", .1f)));
        Sprite tool = atSchool ? "chalk" : "✏️";
        var friend = new ShowsHow { sheet = letter, pen = tool };
        var part = Script(new TracePart
        {
            pen = pen,
            guide = letter,
            friend = friend,
            reward = reward,
            alive = alive,
            paper = atSchool ? letter.Node : paper,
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
        var scene = Scene(part, paper, alive, Host().With(friend), reward, canvas, pen.penPointer = Later(Pic(tool, 0, 0, 170)));
        return On(Lesson.Here, scene);
    }

    // From the sheet beside it to its place, where it hops for joy.
    static Node JumpsOut(Node thing)
    {
        thing.Position = new(-725, 0);
        return thing
            .Grows(.3f, 0, .01f).Grows(1, .05f, .6f)
            .Moves(-360, 260, .05f, .3f).Moves(0, 0, .35f, .3f).Sounds("fx:pop", .6f)
            .Bobs(Vector2.Zero, 0, 90, .8f, .2f).Bobs(Vector2.Zero, 0, 60, 1.3f, .2f).Wobbles(10, 1.8f);
    }
}
