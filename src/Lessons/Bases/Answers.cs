namespace Kestova.Lessons;

/// <summary>What quizzes with several answers, or with questions in any order, have in common.</summary>
public static class Answers
{
    /// <summary>Does an answer name this card? Names stand between commas; an answer without any may run them together.</summary>
    public static bool Names(this string answer, string card) => answer.Contains(',') ? answer.Split(',').Contains(card) : answer.Contains(card);

    /// <summary>Any question that isn't done yet; null when all are.</summary>
    /// <param name="first">Those before this one were only shown.</param>
    public static int? Draw(this QuizPart quiz, int first = 0)
    {
        int[] left = [.. Enumerable.Range(first, Math.Max(0, quiz.problems.Length - first)).Except(quiz.passedProblems)];
        return left.Length == 0 ? null : left[World.Current.Random.Next(left.Length)];
    }
}
