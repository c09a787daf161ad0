namespace Kestova.Camps;

/// <summary>The pets have a race: run, hop, swim, fly, climb and walk.</summary>
public sealed partial class C2_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Run, dog, run!", "🐕");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Beach,
        Place.Forest,
        Place.Playground,
        Place.River,
        Place.Circus,
        Place.Theatre,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["fox", "rabbit", "owl", "pip"];

    public override Word[] Words =>
    [
        new("run", Doing("🐶", Pose.Run), "<by=🐶>I run in the park."),
        new("hop", Doing("rabbit", Pose.Jump), "Rabbits hop."),
        new("swim", Doing("jun", Pose.Swim), "<by=jun>I swim in the sea."),
        new("fly", Doing("🦉", Pose.Jump), "Birds fly."),
        new("climb", "on a ladder/panda", "<by=panda>I climb up and up."),
        new("walk", Doing("mei", Pose.Walk), "<by=mei>I walk to school."),
    ];

    public override Phrase[] Phrases => ["Run, dog, run!", "Rabbits hop.", ("Do fish walk?", "🐠"), ("No!", "👎")];

    // Three waves, each nearer and deeper.
    static Node Water(float y, Color colour) => AsOne(Enumerable.Range(0, 3).Select(i =>
        Cut("M -1280 0 Q -1140 -50 -1000 0 T -720 0 T -440 0 T -160 0 T 120 0 T 400 0 T 680 0 T 960 0 T 1240 0 V 900 H -1280 Z", 0, colour.Lighter(.3f - i * .1f), colour).At(i * 90 - 90, y - i * 95)));

    // Both hands on the ladder, and one foot higher than the other.
    static Node Climbs(string who, float x, float y, float size, float up = 60) => AsOne(Pic("scenery/ladder", x, y + 330 * size, 1000 * size).Floating(),
        Pic($"in the air/{who}", x, y + 310 * size, 820 * size).Turned(5).Turns(-5, .2f, .4f).Turns(5, .8f, .4f).Moves(x, y + 310 * size + up, .2f, 1));

    // In a moment it is up, and down again.
    static Node Hops(Node who, int times = 4, float up = 170) => Enumerable.Range(0, times).Aggregate(who, (w, i) => w.Bobs(0, up, .1f + i * .6f, .25f).Sounds("fx:bounce", .6f + i * .6f));
}
