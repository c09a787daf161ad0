/*
 * Puts a narrated instruction in front of a card quiz, and gives a song part that adds nothing to
 * its base class.
 */
namespace Kestova.Camps;

/// <summary>A good-night song.</summary>
public class C3_L12_V4 : SongPart;

/// <summary>Something is explained first.</summary>
public class C3_L12_V8 : CardQuizPart
{
    public string instructionText = "";
    public Clip? instructionAudio;

    protected override int? FirstDrawn => 0;

    public override void StartQuiz() => Run(Instruct());

    Steps Instruct()
    {
        // Without a text or a clip, the steps go straight on to the quiz.
        if (instructionText != "" && instructionAudio is not null) yield return Narrate(instructionText, instructionAudio);
        base.StartQuiz();
    }
}
