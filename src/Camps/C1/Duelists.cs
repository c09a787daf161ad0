/*
 * Swaps a duel's two players for large ones that act out a card they wished for. WithLargePlayers
 * rebuilds the scene and adds UsesTheCard, which then compares the game's cards with those of the
 * frame before. Both keep zarir ahead of pip, since players and wish lists are paired by position.
 */
namespace Kestova.Camps;

/// <summary>Two large players hold their wishes before them, and use whatever they get.</summary>
static class Duelists
{
    /// <param name="uses">What they do with each of the cards.</param>
    public static Node WithLargePlayers(this Node duel, params IReadOnlyList<(Pose Does, Sprite? Holds)> uses)
    {
        var part = duel.Get<CardGetGame>()!;
        var players = new[] { ("zarir", part.zarirItemsParent!, -1), ("pip", part.youItemsParent!, 1) }.Select(player =>
        {
            var (who, wishes, side) = player;
            duel[who].Destroy();
            wishes.Position = new(side * 745, -185);
            return duel.Add(Friend(who, side * 745, Pose.Stand, 1.25f, -430), wishes.Index);
        }).ToArray();
        duel.Add(new Node("uses") { With = { new UsesTheCard { players = players, poses = [.. uses.Select(u => u.Does)], things = [.. uses.Select(u => u.Holds)] } } });
        return duel;
    }
}

/// <summary>Whoever wanted the card that was turned does something with it.</summary>
public sealed class UsesTheCard : Component
{
    public Node[] players = [];
    public Pose[] poses = [];
    public Sprite?[] things = [];

    /// <summary>
    /// The cards as of the last frame; empty at first, so the first frame compares nothing.
    /// </summary>
    int[] before = [];

    protected override void OnFrame()
    {
        var game = Node.Above<CardGetGame>()!;
        var now = game.cardIdxList;
        for (var i = 0; i < Math.Min(before.Length, now.Length); i++)
        {
            // Only a card that drops from 0 or more to below 0 counts: 3 becoming -1 plays use 3.
            if (now[i] >= 0 || before[i] < 0) continue;
            foreach (var (player, wishes) in players.Zip(new[] { game.zarirIdxList, game.youIdxList }))
            {
                var actor = player.Get<Actor>()!;
                (actor.Pose, actor.Holds) = wishes.Contains(before[i]) ? (poses[before[i]], things[before[i]]) : (Pose.Stand, null);
            }
        }
        // A copy, since a shared array would change along with the game's and hide the difference.
        before = [.. now];
    }
}
