namespace Kestova.Lessons;

/// <summary>Of its node's children the one shows in which the present question is asked.</summary>
public sealed class AsksInRooms : Component
{
    /// <summary>The room of each question.</summary>
    public int[] Rooms = [];

    protected override void OnShown() => Turn();

    protected override void OnFrame() => Turn();

    void Turn() => Node.Children.ShowOnly(Rooms[Math.Clamp(Node.Above<QuizPart>()!.questionNum, 0, Rooms.Length - 1)]);
}
