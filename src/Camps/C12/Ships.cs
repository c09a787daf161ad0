namespace Kestova.Camps;

/// <summary>A ship that lies lower after each mistake. "images" holds its pictures, and "buttons" come when it has sunk.</summary>
public sealed class LeakyShip : Component
{
    /// <summary>Where it goes down, for all to see.</summary>
    public Node? target;

    [NotStored] public int hits;

    public void Hit()
    {
        var pictures = Node["images"].Children;
        hits = Math.Min(hits + 1, pictures.Count - 1);
        pictures.ShowOnly(hits);
    }

    public void Sink()
    {
        Node.MoveTo(target!, 1);
        Node.ScaleTo(1.5f, 1).Then(() => Node["buttons"].Show());
    }

    public void Again() => GameManager.instance.RepeatPart();

    public void WholeLesson() => GameManager.instance.ReplayLesson();
}

/// <summary>Questions on a ship. "Ship" is hit by mistakes, and "Btn" holds what is tapped, which goes down with it.</summary>
public abstract class CardsOnAShip : CardQuizPart
{
    protected LeakyShip Ship => Node.Below<LeakyShip>()!;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Below<LeakyShip>() is null || Node.Tree().All(n => n.Name != "Btn")) yield return "a ship, and \"Btn\" with the answers";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected void Sink(string line, Clip? clip)
    {
        Close();
        Node.Tree().First(n => n.Name == "Btn").Hide();
        Narrate(line, clip);
        Ship.Sink();
    }
}

static class Ships
{
    public const string Sunk = "You sank the ship! Please try again.";

    const int Pictures = 10;

    /// <summary>The ship at the left, which carries this, and the place where it would sink.</summary>
    /// <param name="each">After so many mistakes it lies lower.</param>
    public static Node[] Ship(Sprite cargo, int each = 1)
    {
        var ship = new LeakyShip { target = Group("target", 0, 90, 0, 0) };
        return
        [
            ship.target,
            Group("Ship", -640, 130, 560, 560,
                ship,
                Group("images", 0, 0, 0, 0, Enumerable.Range(0, Pictures * each).Select(Picture)),
                Later("buttons", AsOne(
                    TextButton("retrybtn", "Once more", -190, -210, 340, 100, Color.Green, ship.Again),
                    TextButton("lessonbtn", "Whole lesson", 190, -210, 360, 100, Color.Blue, ship.WholeLesson)))),
        ];

        Node Picture(int hits)
        {
            var picture = Pic($"sinking ship {hits / each} {cargo.Name}", 0, 0, 540);
            return hits == 0 ? picture : Later(picture);
        }
    }
}
