namespace Kestova.Camps;

/// <summary>Its children are a ship that lies lower and lower. Every mistake shows the next one, and the last one asks to try again.</summary>
public sealed class FragileShip : Component
{
    /// <summary>What comes when the ship is lost.</summary>
    public Node? lost;

    int hits;

    // It sails in when there is something to do.
    protected override void OnFrame()
    {
        if (Node.Above<TouchDragPart>() is { } drags) Node.Opacity = drags.sectionNo < drags.introSectionCount ? 0 : 1;
    }

    public bool IsLost => hits + 1 >= Node.Children.Count;

    public void Hit()
    {
        if (IsLost) return;
        Node.Children.ShowOnly(++hits);
        if (!IsLost) return;
        foreach (var other in Node.Parent!.Children.Where(c => c != Node && c.Get<Backdrop>() is null)) other.Hide();
        GameManager.instance.Asking.GoOn();
        GameManager.instance.ShowDescText(FragileShips.Sunk);
        lost?.Show();
    }

    /// <summary>All holes are closed.</summary>
    public void Mend() => Node.Children.ShowOnly(hits = 0);

    public void Again() => GameManager.instance.ReplayQuiz();
    public void WholeLesson() => GameManager.instance.ReplayLesson();
}

static class FragileShips
{
    public const string Sunk = "You sank the ship! Please try again.";

    const int Pictures = 11;

    /// <summary>A mistake damages the ship of this part, if it has one.</summary>
    public static void HitShip(this Part part) => part.Node.Below<FragileShip>()?.Hit();

    /// <summary>Sails at the left, and the sign that comes in the end lies above all that is added before it.</summary>
    public static Node WithShip(this Node scene, Sprite cargo, float x = -730, float y = 60, float size = 400)
    {
        var ship = new FragileShip();
        scene.Add(Group("ship", x, y, size, size,
            [ship, .. Enumerable.Range(0, Pictures).Select(hits => hits == 0 ? Stage(0) : Later(Stage(hits)))]));
        ship.lost = scene.Add(Later(Cover("lost", Color.Ink.Fade(.35f),
            Panel("sign", 0, 60, 1100, 640, Color.White, new PopUp(),
                Pic($"sinking ship {Pictures - 1} {cargo.Name}", 0, 110, 360),
                Text(FragileShips.Sunk, 54, 0, -130, 1040, weight: 800)),
            TextButton("again", "Once more", -230, -180, 400, 130, Color.Green, ship.Again),
            TextButton("lesson", "Whole lesson", 230, -180, 400, 130, Color.Blue, ship.WholeLesson))));
        return scene;

        Node Stage(int hits) => Pic($"sinking ship {hits} {cargo.Name}", 0, 0, size);
    }
}
