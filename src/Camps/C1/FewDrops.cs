namespace Kestova.Camps;

/// <summary>In a quiz with many things and places only a few are there with each question, large and side by side.</summary>
public sealed class FewDrops : Component
{
    /// <summary>Where the things lie; each is its home's first child.</summary>
    public Node[] Homes = [];

    public Node[] Places = [];

    /// <summary>For each question its thing and its place.</summary>
    public int[] Things = [], Goals = [];

    /// <summary>Where they are, from left to right.</summary>
    public Vector2[] ThingsAt = [], PlacesAt = [];

    /// <summary>What has found its place doesn't come back, and so the next ones stand beside the right one.</summary>
    public bool Once;

    int shown = -1;

    protected override void OnShown() => Turn();

    protected override void OnFrame() => Turn();

    void Turn()
    {
        var question = Math.Max(0, Node.Get<DropQuiz>()!.questionNum);
        if (question == shown || question >= Things.Length) return;
        shown = question;
        Show(Homes, Things[question], ThingsAt);
        Show(Places, Goals[question], PlacesAt);
        foreach (var home in Homes)
        {
            home[0].Position = Vector2.Zero;
            if (!Once) home[0].Show();
        }
    }

    // The right one stands somewhere else each time.
    void Show(Node[] all, int right, Vector2[] places)
    {
        foreach (var node in all) node.Hide();
        for (var i = 0; i < places.Length; i++)
        {
            var node = all[(right + i * (Once ? 1 : 3)) % all.Length];
            node.Position = places[(i + shown) % places.Length];
            node.Show();
        }
    }
}
