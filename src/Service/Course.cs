namespace Kestova.Service;

/// <summary>What the service itself knows of the course.</summary>
static class Course
{
    public const int Camps = 12;

    /// <summary>A lesson's quiz gives 0 to 1000 and is passed from here on, as the app's prizes are.</summary>
    public const int PassingScore = 700;

    /// <summary>Points for the first passed quiz of a lesson, and for the first share of a day.</summary>
    public const int QuizPoints = 50, SharePoints = 100;
}
