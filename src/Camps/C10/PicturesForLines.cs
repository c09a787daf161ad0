namespace Kestova.Camps;

/// <summary>Blocks of several lines: child i belongs to block i, and has a picture for each line, or one for all.</summary>
public class C10_L08_V1 : IntroGroup
{
    /// <summary>The line whose own clip is heard.</summary>
    [NotStored] public int _soundNo;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < data.Length) yield return "a child for each block";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent()
    {
        var block = data[idx];
        Buttons(false);
        Node.Children.Take(data.Length).ShowOnly(idx);
        ShowSubContent(0);
        if (idx == 0) yield return 1;
        if (block.txt.Length == 0) yield return 1.5f;
        else yield return Run(Narrate(block.txt, block.sound, gap: .5f, byLetters: true, each: line =>
        {
            ShowSubContent(line);
            if (block.sound.Length == block.txt.Length) _soundNo = line;
        }));
        if (block.isAutoLoad) Next();
        else Buttons(true);
    }

    public void ShowSubContent(int subIdx)
    {
        var pictures = Node[idx].Children;
        pictures.ShowOnly(pictures.Count == 1 ? 0 : subIdx);
    }
}

/// <summary>Somebody asks, and whoever answers with the second line talks and gets a mark.</summary>
public class C10_L10_V7 : C10_L08_V1
{
    protected override void OnFrame()
    {
        var speaks = _audioSource.IsPlaying && _soundNo == 1;
        if (Node.Child(idx)?.Child("bg") is not { } picture) return;
        if (speaks) picture.Child("right")?.Show();
        picture.Child("mouth")?.Child("anim")?.Active = speaks;
    }
}

static class PicturesForLines
{
    /// <summary>Lines that belong together, each with its page.</summary>
    public static Node Of(C10_L08_V1 part, params IReadOnlyList<(string Who, string Line, Node Page)[]> blocks)
    {
        part.data = [.. blocks.Select(block => new Data { txt = [.. block.Select(l => l.Line)], sound = [.. block.Select(l => Spoken(l.Line, l.Who))] })];
        return Scene(part, blocks.Select((block, i) =>
        {
            var pages = new Node("block") { With = { block.Select((l, n) => n == 0 ? l.Page : Later(l.Page)) } }.Fill();
            return i == 0 ? pages : Later(pages);
        }));
    }
}
