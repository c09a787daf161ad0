namespace Kestova.Camps;

static class Torch
{
    /// <summary>
    /// What the torch finds does something in its light: <c>SearchWithTorch(words, place).InTheLight(("shark", Pic("💤", 125, 125, 120)), …)</c>.
    /// It is placed from the middle of the thing.
    /// </summary>
    public static Node InTheLight(this Node search, params IReadOnlyList<(string Who, Node Does)> deeds)
    {
        var dark = search.AllBelow<InTheDark>().Select(d => d.Node.Parent!).ToDictionary(thing => thing.Name);
        foreach (var (who, does) in deeds) dark[who].Add(Later("found", AsOne(does)));
        return search;
    }
}
