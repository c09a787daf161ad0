using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Answers that are typed.
public static partial class Kit
{
    /// <summary>A slim white line to type on, with its hint.</summary>
    public static Node TypingLine(out InputField field, float x, float y, float width, int longest = 16)
    {
        field = new InputField { Hint = "…", FontSize = 68, Limit = longest };
        return Panel("line", x, y, width, 92, Color.White, Written(field));
    }

    /// <summary>A board to type on hangs from above, where it covers nobody, with the button that hands in, "send", and its wrong sign.</summary>
    public static Node TypingBoard(out InputField field, out Node send, float width = 560, int longest = 14)
    {
        send = SendButton(width);
        return AsOne(Board(width, TypingLine(out field, 0, 0, width, longest)), send);
    }

    /// <summary>
    /// Such a board for each sentence, "It's [second]-[hand].", and one button: what stands in brackets is typed, and its first letter helps. Of a long text one reads what lacks a word.
    /// </summary>
    public static Node[] TypingBoards(IReadOnlyList<string> sentences, out InputField[][] fields, out Node send)
    {
        const float letters = 60, widest = 930;
        var lines = sentences.Select(sentence =>
        {
            var begins = sentence[..sentence.IndexOf('[')].LastIndexOfAny(['.', '!', '?', '·']) + 1;
            var gap = SentenceScenes.Missing(sentence).Max(word => new Label(word, letters) { Weight = 800 }.Measure().X) + 56;
            var line = Gapped(sentence[begins..], letters, gap, 9999);
            var width = 2 * (line.Children[^1].Position.X + line.Children[^1].Width / 2);
            return (Line: line.Sized(Math.Min(1, widest / width)), Width: Math.Min(widest, width));
        }).ToArray();
        fields = [.. lines.Zip(sentences, (line, sentence) => line.Line.Children.Where(c => c.Name == "gap").Zip(SentenceScenes.Missing(sentence), (gap, word) =>
        {
            var field = new InputField { Hint = $"{word[0]} …", FontSize = letters, Limit = 16 };
            gap.Add(Written(field));
            return field;
        }).ToArray())];
        var widestLine = lines.Max(line => line.Width);
        send = SendButton(widestLine);
        return [.. lines.Select(line => Board(widestLine, line.Line))];
    }

    static Node Written(InputField field)
    {
        var word = new Node("word") { With = { field, new ReadsAlong() } }.Fill();
        // Small fingers find it where the letters are small, too.
        word.Size = new(-32, 28);
        return word;
    }

    const float BoardX = -80, BoardY = 446, SendSize = 92, Rim = 16;

    static Node SendButton(float width) =>
        RoundButton("send", "check", BoardX + (width + Rim) / 2, BoardY, SendSize, Color.Green).With(WrongSign(SendSize).With(new TellsALetter()));

    static Node Board(float width, Node line)
    {
        line.Position = new(-(SendSize + Rim) / 2, 0);
        return Group("board to type on", BoardX, BoardY, 0, 0,
            Scenic.Cord("#8A5A3C", 10, new(-width / 2, 110), new(-width / 2, 0)),
            Scenic.Cord("#8A5A3C", 10, new(width / 2, 110), new(width / 2, 0)),
            Scenic.Plank(0, 0, width + SendSize + 3 * Rim, SendSize + Rim),
            line);
    }

    /// <summary>A board on which the answer is typed.</summary>
    public static Node Typing(IntroNextSelectPart part)
    {
        var board = TypingBoard(out var field, out var send, longest: 12);
        field.Changed.Add(part.OnChangeInputValue);
        send.Calls(part.OnSubmit);
        field.Submitted.Add(part.OnSubmit, send);
        return Later("ButtonPanel", board);
    }
}
