/*
 * Runs a drag game in which each question has its own group of cards and slots, and gives three
 * other parts their base class. TellQuestion shows the group at questionNum, and a drop is then
 * handled by ClickedRight or ClickWrong. Arrays and child groups share that index, so Lacks
 * reports those that are too short.
 */
namespace Kestova.Camps;

/// <summary>Each question has a word that lacks one letter, with cards of its own. The first records belong to the questions, and speak for them.</summary>
public class C8_L23_V7 : WordShipPart
{
    protected override int QuestionCount => problems.Length;

    public override IEnumerable<string> Lacks()
    {
        if (dragItems.Length < problems.Length || slotItems.Length < problems.Length) yield return "a card and a place for each question";
        foreach (var name in new[] { "card", "slot" })
            if ((Node.Child(name)?.Children.Count ?? 0) < problems.Length) yield return $"a child \"{name}\" with a group for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        topImg?.Sprite = top_sprite[questionNum];
        foreach (var name in new[] { "card", "slot" }) Node[name].Children.ShowOnly(questionNum);
        Narrate(Current!._questionText, Current._questionAudio);
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        // A slot already showing "right" is filled, so the card comes back and nothing else
        // happens.
        if (dropt["right"].Active)
        {
            dragt.Show();
            yield break;
        }
        Close();
        // The round may change during the narration, and then CorrectAnswer must not run for the
        // old question.
        var mine = Round;
        dropt["right"].Show();
        yield return Narrate(null, dragItems[questionNum]._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        yield return Run(base.ClickWrong(t));
        if (IsSunk) yield break;
        foreach (var clip in new[] { dragItems[questionNum]._wrongaudio, slotItems[questionNum]._wrongaudio })
            if (clip is not null) yield return Narrate(null, clip);
    }
}

public class C8_L23_V6() : GapTale(hints: false);

public class C8_L23_V8 : PicturedDrags;

public class C8_L23_V4_quiz : ChangingCards;
