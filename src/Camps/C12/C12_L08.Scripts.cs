namespace Kestova.Camps;

/// <summary>A sentence comes true as soon as its missing word is found.</summary>
public class C12_L08_V4 : GapCards;

/// <summary>
/// A table to lay: each question wants several things, in any order. Its answer begins with their number, and names each thing and who gets it: "2,bowl,Yuki,chopsticks,Yuki".
/// </summary>
public abstract class LaidTable : CardDragPart
{
    /// <summary>Said when everybody has got everything.</summary>
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>What they do with it, question by question, and what is said to that.</summary>
    public Node[] then = [];
    public string[] replies = [];
    public Clip?[] replyClips = [];

    /// <summary>How many things of this question are in their places.</summary>
    public int slot_count;

    int wanted;

    public override IEnumerable<string> Lacks()
    {
        if (dragMode != ITemDragDropMode.SlotMultiItem) yield return "places that show what they got";
        foreach (var problem in problems)
            if (problem._answer.Split(',') is var pieces && pieces.Length != 1 + 2 * int.Parse(pieces[0])) yield return $"a place for each thing in \"{problem._answer}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, GuestSlot>(cardList, cards, dtype);

    internal bool Wants(string thing, string guest) => qstr.Skip(1).Chunk(2).Any(pair => pair[0] == thing && pair[1] == guest);

    // Every question begins with an empty table.
    protected override void SplitAnswer()
    {
        if (Current is not { } question) return;
        qstr = question._answer.Split(',');
        (wanted, slot_count) = (int.Parse(qstr[0]), 0);
        then.ShowOnly(-1);
        foreach (var thing in dragItemList) thing.Show();
        foreach (var thing in slotItemList.SelectMany(guest => guest.Children)) thing.Hide();
    }

    public override Steps ClickedRight(Node t)
    {
        Player.PlayRightClickClip();
        t.Shine();
        if (++slot_count < wanted) yield break;
        Close();
        var mine = Round;
        yield return Run(Praise());
        if (mine == Round) Run(CorrectAnswer());
    }

    Steps Praise()
    {
        yield return Run(Narrate(contentList, clipList));
        then.ShowOnly(questionNum);
        yield return Narrate(replies[questionNum], replyClips[questionNum]);
        yield return .8f;
    }
}

/// <summary>Somebody at the table, who takes whatever the question gives them.</summary>
public sealed class GuestSlot : CardSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) => part is LaidTable table && table.Wants(card, slot);
}

public class C12_L08_V5 : LaidTable;

/// <summary>After a talk, yes or no.</summary>
public class C12_L08_V6 : IntroNextSelectPart;

public class C12_L08_V7 : LaidTable;

/// <summary>Two cards belong together, and leave the table together.</summary>
public class C12_L08_V8 : TwoTapPart
{
    public string intro_txt = "";
    public Clip? intro_audio;

    protected override Steps? BeforeQuestions() => Intro();

    Steps Intro()
    {
        yield return Narrate(intro_txt, intro_audio);
    }

    /// <summary>What is said when both have been seen together, for each question.</summary>
    public string[] replies = [];

    protected override void TellQuestion()
    {
        Node.Child("together")?.Children.ShowOnly(-1);
        base.TellQuestion();
    }

    protected override void Complete(Node card)
    {
        Close();
        card["right"].Show();
        Player.PlayRightClickClip();
        Run(Together());
    }

    Steps Together()
    {
        var (mine, reply) = (Round, replies.ElementAtOrDefault(questionNum));
        yield return .6f;
        Node.Child("together")?.Children.ShowOnly(questionNum);
        if (reply is not null) yield return Narrate(reply, Spoken(reply, "mouse"));
        yield return .6f;
        if (mine == Round) Run(CorrectAnswer());
    }

    protected override void Scored()
    {
        foreach (var card in Found) card?.Hide();
        base.Scored();
    }
}

/// <summary>Only what a question wants lies there, with one or two other things, and only its guests sit at the table: all as large as there's room.</summary>
public sealed class NeededThings : OnEachQuestion<LaidTable>
{
    public Node[] homes = [], guests = [], mats = [];

    protected override void SetOut(LaidTable quiz, int asked)
    {
        string[] wanted = [.. quiz.problems[asked]._answer.Split(',').Skip(1).Chunk(2).Select(pair => pair[0]).Distinct()];
        var things = quiz.dragItemList.Index().Select(t => (t.Index, IsWanted: wanted.Contains(t.Item.Name))).ToArray();
        var others = things.Where(t => !t.IsWanted).OrderBy(t => (t.Index * 5 + asked * 3) % 9).Take(Math.Max(1, 4 - wanted.Length));
        int[] now = [.. things.Where(t => t.IsWanted).Concat(others).Select(t => t.Index).Order()];
        var step = Math.Min(400, 1760f / now.Length);
        for (var i = 0; i < homes.Length; i++)
        {
            var at = Array.IndexOf(now, i);
            homes[i].Active = at >= 0;
            homes[i].Position = new((at - (now.Length - 1) / 2f) * step, homes[i].Position.Y);
            homes[i].Scale = new(Math.Min(1.3f, step / 190));
        }
        string[] names = [.. quiz.problems[asked]._answer.Split(',').Skip(1).Chunk(2).Select(pair => pair[1]).Distinct()];
        // One or two have their things beside them.
        var (large, plates, beside) = names.Length switch { 1 => (1.6f, 1.5f, 540f), 2 => (1.35f, 1.3f, 250), 3 => (1.35f, 1.15f, 0), _ => (1.15f, 1, 0) };
        foreach (var (mat, guest, place) in mats.Zip(guests, quiz.slotItemList))
        {
            var at = Array.IndexOf(names, place.Name);
            mat.Active = guest.Active = place.Active = at >= 0;
            var x = (at - (names.Length - 1) / 2f) * Math.Min(840, 1700f / names.Length) - beside * .4f;
            (guest.Position, guest.Scale) = (new(x, guest.Position.Y), new(large * place.Name switch { "king" => .64f, "Grandma" => .85f, _ => 1 }));
            (place.Position, place.Scale, place.Size) = (new(x + beside, 130 * plates - 10), new(plates), new((names.Length == 1 ? 1300 : 1700f / names.Length - 20) / plates, 460));
            (mat.Position, mat.Scale) = (new(x + beside, -10 - 62 * plates), new(plates));
        }
    }
}

/// <summary>Each question has its own buttons.</summary>
public class C12_L08_V9 : SelectQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Player.PlayRightClickClip();
        return base.ClickedRight(t);
    }

    public override Steps ClickedWrong(Node t)
    {
        Player.PlayWrongClickClip();
        return base.ClickedWrong(t);
    }
}
