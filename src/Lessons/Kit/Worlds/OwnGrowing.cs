using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>
/// What a lesson itself brings with the right answers of its closing quiz: apples on a tree, a runner on his way. Such pieces stand anywhere on the stage and come by
/// <see cref="Kit.With(Node, int)"/>; of several with one name and one parent only the last is seen. The quiz ends on a page of its own.
/// </summary>
public sealed class OwnGrowing : Growing
{
    /// <summary>So long the last page is seen at least.</summary>
    const float Lasts = 4;

    public override void Reach(int answers)
    {
        while (Answers < answers) Bring(++Answers);
    }

    void Bring(int answer)
    {
        GrownPiece[] pieces = [.. Part.Node.AllBelow<GrownPiece>()];
        foreach (var piece in pieces.Where(p => p.Answer == answer).Select(p => p.Node))
        {
            foreach (var old in pieces.Select(p => p.Node).Where(n => n != piece && n.Parent == piece.Parent && n.Name == piece.Name)) old.Hide();
            piece.Show();
        }
    }

    public override void Doubt() { }

    public override void ComeAlive(Action then) => Part.Run(End(then));

    Steps End(Action then)
    {
        Node.ToFront();
        Node[0].Show();
        // The last question is over.
        GameManager.instance.Asking.Clear();
        GameManager.instance.Write("");
        World.Play("fx:win");
        yield return .8f;
        if (LastLine != "") Part.Tells(LastLine, LastSpeaker);
        yield return Math.Max(Lasts, Kit.Spoken(LastLine, LastSpeaker).Length + 1.2f);
        foreach (var page in Epilogue) yield return Part.Run(Tell(page));
        then();
    }
}

public static partial class Kit
{
    /// <summary>Makes it the closing quiz, whose right answers bring what the lesson has laid out itself: <c>Big("🍎", 500, 200, 90).With(answer: 3)</c>. In the end this page shows.</summary>
    public static Node WithCounter(Node scene, QuizPart part, Node end)
    {
        (part.partType, part.wrongMaxCount) = (Part.Type.quiz, 1);
        (part.countStartPos, part.counterTargetPos) = CounterPlaces(scene);
        scene.Add(Group("growing", 0, 0, World.Width, World.Height, new OwnGrowing(), Later(end)));
        return scene;
    }

    /// <summary>The same for a scene that brings its script.</summary>
    public static Node WithCounter(Node quiz, Node end) => WithCounter(quiz, quiz.Get<QuizPart>()!, end);

    /// <summary>It comes with that right answer; with 0 it is there from the beginning.</summary>
    public static Node With(this Node piece, int answer)
    {
        piece.Add(new GrownPiece { Answer = answer });
        piece.Active = answer == 0;
        return piece;
    }
}
