namespace Kestova.Camps;

/// <summary>A question whose answer isn't among its own words, and is read on a board.</summary>
static class AnswerOnBoard
{
    public static QuestionPage Riddle(string line, string word, string others, string told, Node page, params IReadOnlyList<IPiece?> happens) =>
        ToRead(word, Among(word, NextQuestion() + 1, others.Split(", ")), line, told, page, happens);
}
