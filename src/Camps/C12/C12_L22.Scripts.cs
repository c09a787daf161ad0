namespace Kestova.Camps;

public class C12_L22_V1_intro : IntroModel;

/// <summary>The first question is only written.</summary>
public class C12_L22_V2 : OwnAnswers
{
    protected override void TellQuestion()
    {
        base.TellQuestion();
        if (questionNum == 0) _audioSource.Stop();
    }
}

/// <summary>What was heard in the night is asked for.</summary>
public class C12_L22_V3_introQuiz : CardQuizPart;

/// <summary>The rain has taken words out of the hut's book.</summary>
public class C12_L22_V4_inputQuiz : WrittenSentences;

public sealed class C_Btn_Sel_C12_L22_V4 : HandsIn;

/// <summary>Everybody gets two things, one after the other.</summary>
public class introDrag2Answerpart : TouchDragPart<Item_C12_L22_V5, Slot_C12_L22_V5>;

public class Item_C12_L22_V5 : TouchItem;
public class Slot_C12_L22_V5 : Slot;

/// <summary>A question may have a hint, which is written on its picture.</summary>
public class C12_L22_V7 : OwnAnswers;

/// <summary>Cards are introduced and lie down; then words and pictures are matched, and somebody counts.</summary>
public class introCardMatching : IntroCardPartB
{
    static readonly string[] counts = ["One!", "Two!", "Three! That's half of them.", "Four!", "Five!", "Six! Now the snow is only snow."];

    public override void CheckMatch()
    {
        var before = m_Remained;
        base.CheckMatch();
        if (m_Remained < before && counts.ElementAtOrDefault(cardMachtings.Count - before) is { } count) Narrate(count, Kit.Spoken(count, voice));
    }
}

/// <summary>Every question brings its own words.</summary>
public class CountingIntroQuizPart : OwnAnswers;
