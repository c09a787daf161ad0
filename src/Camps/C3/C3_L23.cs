using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>An old map, a cross, and Grandpa's lost lunch.</summary>
public sealed partial class C3_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("X marks the spot", "❌");

    public override Place[] Places => [Place.Island, Place.Beach, Place.Island, Place.Forest, Place.Island, Place.Cave, Place.Beach, Place.Beach];

    public override string[] Hosts => ["pip", "fox", "mouse", "zarir", "pip", "robot", "fox", "pip"];

    public override Word[] Words =>
    [
        new("treasure", "💎"),
        new("coin", "🪙"),
        new("hole", "🕳️"),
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

    static Node OnTheIsland(float zoom, float x, Mood hour, params IEnumerable<IPiece?> there) => View(new(Place.Island, hour), zoom, x, 40, there);

    static Node AtTheBeach(float zoom, float x, Mood hour, params IEnumerable<IPiece?> there) => View(new(Place.Beach, hour), zoom, x, 40, there);

    static Node Sand(float x, float y, float size) => Pic("sand", x, y, size).Floating();

    static Node Lies(Sprite thing, float x, float y, float size) => Pic(thing, x, y, size).Floating();

    // Whatever has an x at the end comes out of the sand.
    public Node V3()
    {
        const float x = 650;
        static Node OnTheSand(Mood hour, params IEnumerable<IPiece?> there) => OnTheIsland(1.3f, 0, hour, [Oval(x, -350, 640, 170, "#F2CF90", "#DDB06A"), .. there]);
        var tracing = Tracing(
            ("x", new("fox", "🦊", "Fox has an x at the end. Fox!", "")),
            ("x", new("box", "chest", "Box has an x at the end. Box!", "")),
            ("X", new("six", "6️⃣", "Six has an x at the end. Six!", ""))).In(
            (OnTheSand(Mood.Day, Sand(x, -230, 480), Pic("👀", x, -40, 130).Floating()),
                OnTheSand(Mood.Day, Friend("fox", x, Pose.Cheer, 1, -360))),
            (OnTheSand(Mood.Evening, Lies("❌", x, -230, 330)),
                OnTheSand(Mood.Evening, Lies("open chest", x, -190, 470), OldLunch(x, 130, 260).Bobs(0, 60, .3f))),
            (OnTheSand(Mood.Night, Friend("🦀", x, Pose.Wave, .9f, -370)),
                OnTheSand(Mood.Night, AsOne(InRows(6, 2, 240, 190, x, 40).Select((at, i) => Lies("🪙", at.X, at.Y, 190).Comes(.1f + i * .25f).Sounds("fx:pop", .1f + i * .25f))), Friend("🦀", x, Pose.Cheer, .5f, -390))));
        tracing.Get<TracePart>()!.reward!.Opacity = 0;
        return tracing;
    }

    // What is read falls into the chest, and there it is seen.
    public Node V6()
    {
        (string Name, Sprite Picture, string Question)[] read =
        [
            ("hole", PictureOf("hole"), "You dig, and it gets bigger."),
            ("coin", PictureOf("coin"), "Give it to the baker, and take a cake."),
            ("map", Map, "It's made of paper, and it knows the way."),
            ("stone", "🪨", "Ten friends can't carry it."),
            ("island", "🏝️", "The sea is on every side of it."),
            ("treasure", PictureOf("treasure"), "Everybody looks for it. How it shines!"),
        ];
        var scene = TapAndSee([.. read.Select(r => new Word(r.Name, r.Picture, "", r.Question))], Then.FallsIn);
        var box = scene["box"];
        box.Below<Picture>()!.Sprite = "open chest";
        box.Zoom = 2.2f;
        box.Position += new Vector2(0, -60);
        // Robot holds it, so that one sees what it is, and throws it into the chest. Only the hole stays on the floor.
        var load = scene.Add(AsOne(read.Select(r => Later(r.Name, r.Name == "hole"
            ? Lies(r.Picture, -330, -290, 260).Grows(2.4f, .1f, 1.6f)
            : Lies(r.Picture, -690, -190, 300).Grows(.4f, 1.5f, .4f).Moves(box.Position.X, -130, 1.5f, .4f).Leaves(1.9f)))));
        box["anim"].Add(new Loads { Load = load });
        return scene
            .In(Mood.Night)
            .Lying(AsOne(
                Landscape(new(Place.Cave, Mood.Night), 1.3f, -100, 40),
                Pic("soft light", box.Position.X, -130, 1100).Floating()));
    }
}
