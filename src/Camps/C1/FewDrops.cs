namespace Kestova.Camps;

/// <summary>In a quiz with many things and places only a few are there with each question, large and side by side.</summary>
public sealed class FewDrops() : OnEachQuestion<DropQuiz>(early: true)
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

    protected override void SetOut(DropQuiz quiz, int asked)
    {
        Show(Homes, Things[asked], ThingsAt, asked);
        Show(Places, Goals[asked], PlacesAt, asked);
        foreach (var home in Homes) home[0].Position = Vector2.Zero;
    }

    // Nobody finds out where the right one comes next, neither among three nor among four.
    static readonly int[] turns = [4, 6, 5, 11, 4, 2, 3, 9, 2, 4, 1];

    // It stands somewhere else each time, and the things in another order than their places.
    void Show(Node[] all, int right, Vector2[] places, int asked)
    {
        foreach (var node in all) node.Hide();
        // Every second time one is left out, so that it isn't always the one that has been there longest.
        var skipped = Once && asked % 2 == 1 && right + places.Length < all.Length ? 1 : 0;
        for (var i = 0; i < places.Length; i++)
        {
            var node = all[(right + (i == 0 ? 0 : Once ? i + skipped : i * 3)) % all.Length];
            node.Position = places[(i + turns[(asked + (all == Places ? 0 : 4)) % turns.Length]) % places.Length];
            node.Show();
        }
    }
}
