namespace Kestova.Camps;

/// <summary>Some sections lead on by themselves when they are told.</summary>
public class C11_L23_V1 : PictureTale
{
    public bool[] isAutoNexts = [false];

    bool LeadsOn(int section) => section > 0 && isAutoNexts.ElementAtOrDefault(section);

    protected override void Told()
    {
        if (LeadsOn(sectionNo)) Next();
        else base.Told();
    }

    // Back to a section that came by itself is back to the one that led there.
    public override void Previous()
    {
        var section = sectionNo - 1;
        while (LeadsOn(section)) section--;
        Turn(Math.Max(0, section));
    }
}

/// <summary>One thing after the other is brought, and the place changes with each of them.</summary>
public class C11_L23_V5 : IntroDragPart
{
    public override int Present => answerNum;

    // They stay where they stand.
    public override void ApplyExcercisePanel() { }

    public override void NextQuestion()
    {
        Buttons(false);
        isStart = false;
        if (answerNum < problems.Length - 1)
        {
            Section?.Hide();
            base.NextQuestion();
            Section?.Show();
            return;
        }
        _audioSource.Stop();
        Close();
        // All are asleep.
        After(2, () => this.FadesOut().Then(EndPart));
    }
}

/// <summary>Right words leave their place, and the subtitle grows with them. Whoever shows a rule says it, too.</summary>
public class C11_L23_V6 : SentenceInPlaces
{
    /// <summary>For each sentence one more word, which doesn't belong to it.</summary>
    public string[] others = [];

    // Only its own words lie there, in another order.
    protected override void Ask()
    {
        Section?.Show();
        string[] now = [.. Words.Append(others[sectionNo - descriptionCount]).OrderBy(word => (word.Length * 7 + word[0]) % 11)];
        var at = SideBySide(now.Length, 255);
        foreach (var card in tran_panel!["words"].Children)
        {
            var place = Array.IndexOf(now, card.Name);
            card.Active = place >= 0;
            if (place < 0) continue;
            card.Position = new(190 + at.ElementAt(place), -318);
            card.Zoom = .92f;
        }
    }

    protected override void Begin()
    {
        m_str = "";
        foreach (var word in stackTrans) word["right"].Hide();
        stackTrans.Clear();
    }

    protected override void Found(Node word)
    {
        m_str += " " + word["text"].Get<Label>()!.Text;
        Player.ShowDescText(m_str);
        word["right"].Show();
        stackTrans.Add(word);
    }
}

/// <summary>Shows one child more with each word that stands in its place.</summary>
public sealed class WithEachWord : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<C11_L23_V6>() is { } part) Node.Children.ShowOnly(Math.Min(part.masks.Count(mask => mask.Active), Node.Children.Count - 1));
    }
}

/// <summary>Whatever is good against the fire makes it smaller. When it is out, all is over.</summary>
public class C11_L23_V8 : IntroDragPart
{
    /// <summary>The fire, from large to gone.</summary>
    public Node[] fireList = [];

    /// <summary>What is said when a thing has helped.</summary>
    public Question[] replies = [];

    public void Praise(string thing)
    {
        if (Array.Find(replies, reply => reply._answer == thing) is { } reply) Narrate(reply._questionText, reply._questionAudio);
    }

    bool IsOut => answerNum + 1 >= fireList.Length;

    public override IEnumerable<string> Lacks()
    {
        if (fireList.Length < 2) yield return "pictures of the fire in fireList";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // They stay where they stand.
    public override void ApplyExcercisePanel() { }

    public override void NextQuestion()
    {
        sectionNo++;
        isCanClick = true;
        Player.ShowDescText("");
    }

    public override void CorrectAnswer()
    {
        if (IsOut) return;
        _score += 100;
        Player.PlayRightClickClip();
        fireList.ShowOnly(++answerNum);
        if (IsOut) Run(StartNextQuestion());
    }

    Steps StartNextQuestion()
    {
        Close();
        yield return HeardOut(2);
        yield return this.FadesOut();
        EndPart();
    }
}

/// <summary>Vanishes where it is needed.</summary>
public class C11_L23_V8_Item : PlacedItem
{
    protected override bool HasItsTurn => Part.isCanClick;

    protected override void Fill(Node place)
    {
        base.Fill(place);
        Node.Above<C11_L23_V8>()?.Praise(Node.Name);
    }
}

/// <summary>Waits for its turn, and becomes a part of the campfire.</summary>
public class CampfireItem : ExpectedItem
{
    protected override bool HasItsTurn => Part.isCanClick && base.HasItsTurn;
}
