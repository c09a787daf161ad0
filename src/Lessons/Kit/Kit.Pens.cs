using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Painting and writing.
public static partial class Kit
{
    static readonly Color[] paints = [Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple, "#8A5A3C", Color.Ink];

    /// <summary>A white board to paint on, with a row of colours below it.</summary>
    public static Node PaintBoard(float x, float y, float width, float height)
    {
        var pen = new MouseDraw { penRadius = 9, penColour = paints[0], isRound = true };
        var board = Panel("board", x, y, width, height, Color.White, new Node("canvas") { With = { new Mask { Radius = 30 }, pen } }.Fill(14));
        var step = width / paints.Length;
        for (var i = 0; i < paints.Length; i++)
        {
            board.Add(RoundButton($"paint {i + 1}", "", (i - (paints.Length - 1) / 2f) * step, -height / 2 - 60, 84, paints[i]).Calls(pen.SetPenColour, paints[i]));
        }
        return board;
    }

    /// <summary>Writes each letter and then shows a word that begins with it: <c>("Aa", apple)</c>.</summary>
    public static Node Tracing(params (string Letters, Word Word)[] pages)
    {
        var pencil = Later(Pic("✏️", 0, 0, 170));
        var pen = new WritePen { penRadius = 17, penColour = Color.Orange, isRound = true, penPointer = pencil };
        var guide = new LetterGuide();
        var reward = Later(Panel("reward", 660, 90, 420, 500, Color.White, new PopUp(), Pic(pages[0].Word.Picture, 0, 0, 330)));
        var part = new TracePart
        {
            pen = pen,
            guide = guide,
            reward = reward,
            cards = [.. pages.Select(p => new Card
            {
                _identifier = p.Letters,
                _sprite = p.Word.Picture,
                _description = $"Let's write {p.Letters}.",
                _audio = Spoken($"Let's write the letter {p.Letters[0]}."),
                _rightdescription = p.Word.Sentence,
                _rightaudio = Spoken(p.Word.Sentence),
            })],
        };
        return Scene(part,
            Panel("page", -150, 90, 1120, 620, Color.White, Group("guide", 0, 0, 1040, 560, guide)),
            reward,
            new Node("sheet") { With = { pen } }.Fill(),
            pencil);
    }
}
