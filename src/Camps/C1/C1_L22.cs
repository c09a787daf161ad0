/*
 * Holds what the pages of the lesson share: cover, places, hosts, words, phrases and short names
 * for pictures. It also builds V3, the tracing page, which makes its letters and sentences from
 * Words and adds two pictures for each. Other pages lean on the order of Words as well.
 */
namespace Kestova.Camps;

/// <summary>P, Q, R, S, T: the queen's room is full of things. Robot picks them up, and under the last sock sits Pig.</summary>
public sealed partial class C1_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("P, Q, R, S, T", "🤖");

    /// <summary>
    /// Places and Hosts have eight entries each, matched by position to V1 up to V8: the fourth is
    /// the garden with Zarir, for V4.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Castle,
        Place.Castle,
        Place.Museum,
        Place.Garden,
        Place.Mountains,
        Place.Garden,
        Place.Castle,
        Place.Castle,
    ];

    public override string[] Hosts => ["mei", "mei", "pip", "zarir", "mei", "pip", "mei", queen];

    /// <summary>
    /// These are pictures. As a friend or a speaker Robot goes by "robot", so the two cannot be
    /// swapped.
    /// </summary>
    const string Robot = "🤖", Train = "🚂";

    /// <summary>
    /// The order counts: V3's pairs of pictures and V4's lines follow it by position. V3 cuts the
    /// first letter from each Text, so none may be empty.
    /// </summary>
    public override Word[] Words =>
    [
        new("pig", pig),
        new("queen", queen),
        new("robot", Robot),
        new("sock", sock),
        new("train", Train),
    ];

    public override Phrase[] Phrases => ["Pick up the sock.", ("Put it in the box.", "📦"), "Q is for queen."];

    const string queen = "👸🏻", pig = "🐷";

    // Beside the sheet somebody waits for what is written.
    public Node V3()
    {
        const float x = 675;
        // A function and not a variable, so that both pictures of the sock get a cord of their
        // own.
        Node Line() => Cord(Color.White, 12, new(-960, 190), new(x - 60, 125), new(960, 150));
        // Each pair has the waiting picture first and then its answer: for Q an empty throne, then
        // the queen on it.
        var scene = Tracing([.. Words.Select(w => (w.Text[..1].ToUpperInvariant(), w with { Sentence = $"{w.Text[..1].ToUpperInvariant()} is for {w.Text}." }))]).In(
            // There is somebody in the sock.
            (Close(Place.Garden, Line(), Pic(sock, x, -43, 576).Floating().Wobbles(6, .3f).Wobbles(6, 1.2f).Wobbles(6, 2.1f)),
                Close(Place.Garden, Line(), InASock(pig, x, -320, .72f, Pose.Cheer, Feeling.Happy).Bobs(0, 40, .2f).Bobs(0, 40, .9f))),
            (InTheHall(Mood.Day, 1.3f, -250, 60, Near("throne", x, 10, 900), Pic("👑", x, -30, 280), Friend("🐁", x - 190, Pose.Bow, .9f, Feet)),
                InTheHall(Mood.Day, 1.3f, -250, 60, Near("throne", x, 10, 900), Friend(queen, x, Pose.Sit, 1, -340), Friend("🐁", x - 210, Pose.Cheer, .9f, Feet))),
            // He has tidied up all day.
            (Close(Place.Bedroom, Mood.Night, Friend("robot", x, Pose.SitOnTheGround, 1.25f, Feet + 40).Feels(Feeling.Asleep), Pic("💤", x + 80, 330, 190)).Bare(),
                Close(Place.Bedroom, Friend("robot", x, Pose.Carry, 1.15f, Feet, "🧸").Feels(Feeling.Happy), Pic("📺", x, 310, 260).Wobbles(8, .3f).Wobbles(8, 1.1f)).Bare()),
            (Close(Place.Snow, Mood.Snow, Friend(queen, x, Pose.SitOnTheGround, 1.1f, Feet + 60).Wears(Clothes.Barefoot).Feels(Feeling.Sad).Trembles()),
                Close(Place.Snow, Mood.Snow, InASock(queen, x, Feet, .72f, Pose.Clap, Feeling.Happy))),
            (Close(Place.Station, Mood.Evening, Friend(pig, x, Pose.Hold, 1.15f, Feet, "🧳").Feels(Feeling.Bored)),
                Close(Place.Station, Mood.Evening, AsOne(Pic(Train, x, -130, 600), Pic(pig, x + 130, 0, 160)).Moves(700, 0, 0, .01f).Moves(0, 0, .1f, 1))));
        scene.Get<TracePart>()!.reward!.Opacity = 0;
        return scene;
    }
}
