namespace Kestova.Service;

/// <summary>What the service itself knows of the course.</summary>
static class Course
{
    public const int Camps = 12;

    /// <summary>Points for the first finished quiz of a lesson, and for the first share of a day.</summary>
    public const int QuizPoints = 50, SharePoints = 100;
}
