namespace Kestova.Camps;

/// <summary>How heavy is the octopus? Kilos and crabs, from eleven to twenty.</summary>
public sealed partial class C2_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The octopus on the scales", "⚖️");

    public override Place[] Places => [Place.Beach, Place.Sea, Place.ShipDeck, Place.Beach, Place.Island, Place.Wreck, Place.Bathroom, Place.Beach];

    public override string[] Hosts => ["pip", "panda", "zarir", "pip"];

    const string TheOctopus = "🐙", TheCrab = "🦀";

    public override Word[] Words =>
    [
        new("octopus", TheOctopus),
        new("crab", TheCrab),
        new("heavy", "heavy stone"),
        new("kilo", "Pip's scales"),
    ];

    public override Phrase[] Phrases => ["The octopus is heavy.", ("Twelve kilos!", "number 12"), "How many crabs do you have?"];

    /// <summary>Scales from close by. Who is weighed stands at 0, 0.</summary>
    static Node Weighed(string reading, float x, float y, float size, params IEnumerable<Node> on) =>
        Group("weighing", x, y, 0, 0, [Scales(reading, 0, -size * .27f, size), .. on]);

    /// <summary>All its arms are up, and with each comes an ice cream.</summary>
    static Node WithIceCreams(float x, float y, float size, float at) => Group("eight ice creams", x, y, 0, 0,
    [
        Octopus.Swims(0, 0, 1, [.. Enumerable.Range(0, 8).Select(arm => at + arm * .08f)]).Looking("glad"),
        .. new[] { 182f, 157, 132, 107, 73, 48, 23, -2 }.Select((angle, arm) =>
        {
            var (up, aside) = MathF.SinCos(angle * MathF.PI / 180);
            return Pic("🍦", aside * 320, up * 320 + 20, 170).Comes(at + .3f + arm * .08f);
        }),
    ]).Sized(size);
}
