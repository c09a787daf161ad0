namespace Kestova.Camps;

public class C6_L05_V4 : PromptedCards;

public class C6_L05_V7 : PromptedCards;

public class C6_L05_V8 : TvThreeTapCard;

/// <summary>What has been found of a sentence stays, and beside it stand the boards for what comes next.</summary>
public sealed class GrowingSentence : Component
{
    /// <summary>For each question the boards to choose from, step by step: "This hat,This coat|is,are|too big,too small".</summary>
    public string[] choices = [];

    string shown = "", wanted = "";
    float wait;

    protected override void OnFrame()
    {
        if (Node.Above<C6_L05_V8>() is not { questionNum: >= 0 } part || part.questionNum >= choices.Length) return;
        Node[] found = [.. part.problems[part.questionNum]._answer.Split(',').Select(Board).TakeWhile(board => board["right"].Shown)];
        var next = choices[part.questionNum].Split('|').ElementAtOrDefault(found.Length)?.Split(',').Select(Board) ?? [];
        Node[] now = [.. found, .. next];
        var name = string.Join(',', now.Select(board => board.Name));
        // A board sparkles where it was touched, and only then the others come.
        if (name != wanted) (wanted, wait) = (name, found.Length > 0 ? .7f : 0);
        if (name == shown || (wait -= (float)World.Tick) > 0) return;
        shown = name;
        foreach (var board in part.cardTransList) board.Active = now.Contains(board);
        const float gap = 24, widest = 1680;
        var width = now.Sum(board => board.Width) + gap * (now.Length - 1);
        var zoom = Math.Min(1, widest / width);
        var x = -90 - width * zoom / 2;
        foreach (var board in now)
        {
            (board.Zoom, board.Position) = (zoom, board.Position with { X = x + board.Width * zoom / 2 });
            x += (board.Width + gap) * zoom;
        }

        Node Board(string word) => part.cardTransList.First(board => board.Name == word);
    }
}
