namespace Kestova.Camps;

static class Listening
{
    /// <summary>The word that is looked for is heard at {0}, but not written.</summary>
    public static Question Heard(string line, string word, string answer, bool isWritten = false)
    {
        var question = Ask(string.Format(line, Marked(word)), answer);
        if (!isWritten) question._questionText = string.Format(line, "…");
        return question;
    }
}
