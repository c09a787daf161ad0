/*
 * Sets out a lesson about being late: its cover, places, hosts, five words with pictures, phrases
 * and a short tale. The words refer to their pictures by name, and Paint registers a drawing under
 * each of those names, so a word and its drawing meet through a shared constant. Five drawings go
 * through Framed, which puts a white frame round a landscape; the sixth builds its frame itself.
 */
namespace Kestova.Camps;

/// <summary>Fox hurries to the school bus, and a bird has time to build a nest on his head: it's Sunday.</summary>
public sealed partial class C7_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hurry up!", "🏃");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Station,
        Place.Airport,
        Place.SchoolYard,
        Place.Street,
        Place.Airport,
        Place.SchoolYard,
        Place.Beach,
    ];

    public override string[] Hosts => ["fox", "mei", "panda", "owl", "snail", "dad", "pip", "fox"];

    public override Word[] Words =>
    [
        new("leave", Leave),
        new("arrive", Arrive),
        new("hurry", Hurry),
        new("on time", OnTime),
        new("miss the bus", Misses),
    ];

    public override Phrase[] Phrases => ["Hurry up! You're late.", ("The bus leaves at half past seven.", "🚌")];

    public override Phrase[] Tale => ["Fox runs to the bus stop with one shoe and no bag.", "He waits and waits.", ("It's Sunday!", "hurry")];

    /// <summary>
    /// Words and Paint both use these constants as the sprite's name, so a text changed here
    /// changes on both sides at once.
    /// </summary>
    const string Hurry = "fox with toast", OnTime = "snail meets the bus", Misses = "rabbit runs after the bus";
    const string Leave = "train goes out", Arrive = "at grandma's door";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names are
    /// registered by the time Words is read. It must stay static, without parameters and without a
    /// result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Hurry, 600, () => Framed(Place.Bedroom,
            Pic("💨", 190, -150, 190),
            Friend("fox", -10, Pose.Run, .82f, -250, "toast").Wears(Clothes.OneShoe)));
        Sprite.Paint(OnTime, 600, () => Framed(Place.Street,
            Pic("🚌", 70, 10, 420),
            Pic("clock 8:00", -150, 170, 210),
            Friend("snail", -120, size: .8f, y: -255)));
        // Bus at x -160, puff at -10, rabbit at 110: the bus is ahead and the rabbit runs after
        // it.
        Sprite.Paint(Misses, 600, () => Framed(Place.Street,
            Pic("🚌", -160, 110, 230),
            Pic("💨", -10, 70, 130),
            Friend("rabbit", 110, Pose.Run, .95f, -260).Feels(Feeling.Worried)));
        Sprite.Paint(Leave, 600, () => Framed(Place.Station,
            Pic("🚂", -60, 0, 430),
            Friend("grandpa", 160, Pose.Wave, .72f, -260)));
        // Pieces are listed from back to front. The light is smaller than the door (240 against
        // 290), so 25 of the door shows on either side as its frame.
        Sprite.Paint(Arrive, 600, () => Framed(Place.Garden,
            Flat("house", -120, 0, 400, 640, "#F6D2A8", 0),
            Flat("door", -130, -40, 290, 500, "#8A5A3C", 24),
            Flat("light", -130, -50, 240, 450, "#FFE58A", 16),
            Friend("grandma", -130, Pose.Cheer, .8f, -260),
            Friend("mei", 140, Pose.Wave, .85f, -270).Feels(Feeling.Happy)));
        // The duvet is 590 wide in a view of 560 and comes last: it covers the two sleepers, and
        // the mask trims its ends.
        Sprite.Paint("call-from-bed", 512, () => Group("", 0, 0, 620, 620,
            Flat("frame", 0, 0, 610, 610, Color.White, 90),
            Group("bedroom", 0, 0, 560, 560,
                new Mask { Radius = 70 },
                Flat("wall", 0, 0, 560, 560, "#CFC6F2", 0),
                Flat("pillow", -130, -20, 270, 200, "#FFFFFF", 60),
                Flat("pillow", 150, -20, 250, 200, "#FFFFFF", 60),
                Friend("mum", -120, Pose.Phone, .9f, -330).Feels(Feeling.Happy),
                Friend("jun", 150, Pose.Stand, .8f, -310).Feels(Feeling.Tired),
                Duvet(0, -200, 590, 280, "#FF9DB5"))));
    }

    /// <summary>A picture with a place of its own.</summary>
    static Node Framed(Place place, params IEnumerable<IPiece?> with) => Group("", 0, 0, 620, 620,
        Flat("frame", 0, 0, 610, 610, Color.White, 90),
        Group("view", 0, 0, 560, 560, [new Mask { Radius = 70 }, Landscape(new(place), .75f, 0, 60), .. with]));
}
