namespace Kestova.Camps;

static class Tellers
{
    /// <summary>Whoever does something tells about it: a teller for each of the first lines.</summary>
    public static Node ToldBy(this Node scene, params IReadOnlyList<string> who)
    {
        var part = scene.Get<IntroPart>()!;
        foreach (var (i, teller) in who.Index()) part.clipList[i] = Spoken(part.contentList[i], teller);
        return scene;
    }
}
