/*
 * Describes one lesson to the program that runs it: cover, places, hosts, words and phrases, plus
 * the scene V3, in which x is traced three times. V3 gives Tracing three letters with their words
 * and gives In three pairs of views in the same order, so the first pair belongs to fox, the
 * second to box and the third to six. Adding a letter means adding a pair at the same position.
 */
namespace Kestova.Camps;

/// <summary>An old map, a cross, and Grandpa's lost lunch.</summary>
public sealed partial class C3_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("X marks the spot", "❌");

    /// <summary>
    /// Eight entries, as in Hosts; the third, Island, is the place V3 draws.
    /// </summary>
    public override Place[] Places => [Place.Island, Place.Beach, Place.Island, Place.Forest, Place.Island, Place.Cave, Place.Beach, Place.Beach];

    public override string[] Hosts => ["pip", "fox", "mouse", "zarir", "pip", "robot", "fox", "pip"];

    const string Treasure = "heap of treasure", Coin = "🪙", Hole = "🕳️";

    public override Word[] Words =>
    [
        new("treasure", Treasure),
        new("coin", Coin),
        new("hole", Hole),
        new("dig", "doing/fox/Dig"),
        new("follow", "👣"),
    ];

    public override Phrase[] Phrases => ["Follow me!", "I can dig a hole."];

    public override Phrase[] Tale =>
    [
        "An old map!",
        "Pip and Fox follow it past the big stone and the bridge and dig at the X.",
        "In the box lies Grandpa's lost lunch.",
    ];

    static Node Sand(float x, float y, float size) => Pic("sand", x, y, size).Floating();

    static Node Lies(Sprite thing, float x, float y, float size) => Pic(thing, x, y, size).Floating();

    // Whatever has an x at the end comes out of the sand.
    public Node V3()
    {
        // A constant, so the static OnTheSand can use it without capturing anything; the patch of
        // sand and the finds all keep this x.
        const float x = 650;
        static Node OnTheSand(Mood hour, params IEnumerable<IPiece?> there) => View(Place.Island, hour, 1.3f, [Oval(x, -350, 640, 170, "#F2CF90", "#DDB06A"), .. there]);
        var tracing = Tracing(
            ("x", new("fox", "🦊", "Fox has an x at the end. Fox!", "")),
            ("x", new("box", "chest", "Box has an x at the end. Box!", "")),
            ("X", new("six", "6️⃣", "Six has an x at the end. Six!", ""))).In(
            (OnTheSand(Mood.Day, Sand(x, -230, 480), Pic("👀", x, -40, 130)),
                OnTheSand(Mood.Day, Friend("fox", x, Pose.Cheer, 1, -360))),
            (OnTheSand(Mood.Evening, Lies("❌", x, -230, 330)),
                OnTheSand(Mood.Evening, Lies("open chest", x, -190, 470), OldLunch(x, 130, 260).Bobs(0, 60, .3f))),
            (OnTheSand(Mood.Night, Friend("🦀", x, Pose.Wave, .9f, -370)),
                OnTheSand(Mood.Night, AsOne(InRows(6, 2, 240, 190, x, 40).Select((at, i) => Lies(Coin, at.X, at.Y, 190).Comes(.1f + i * .25f).Sounds("fx:pop", .1f + i * .25f))), Friend("🦀", x, Pose.Cheer, .5f, -390))));
        // Tracing has to return a node with a TracePart whose reward is set, or this line throws.
        // The reward stays in the tree and is just fully transparent, since the second view of
        // each pair already shows what was found.
        tracing.Get<TracePart>()!.reward!.Opacity = 0;
        return tracing;
    }
}
