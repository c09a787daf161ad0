/*
 * Describes a lesson about what everybody can do, and holds helpers that its scenes share. The
 * overridden properties give the cover, places, hosts, words and sentences; V2 is a story in five
 * pictures and V7 a song in four. Jumping, Carrying and Clapping make a friend who is already
 * posed and, for the first and last, timed, and the scenes set them into their pictures. Paint
 * makes the pictures of two words and is run by the runtime, not by a call from here.
 */
namespace Kestova.Camps;

/// <summary>It's sports day. Fox can't do much, but he is strong.</summary>
public sealed partial class C3_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Can you jump?", "🤸🏻");

    public override Place[] Places =>
    [
        Place.SchoolYard,
        Place.Park,
        Place.Playground,
        Place.Bedroom,
        Place.River,
        Place.SchoolYard,
        Place.Park,
        Place.Hills,
    ];

    public override string[] Hosts => ["owl", "rabbit", "bear", "mei", "jun", "panda", "panda", "owl"];

    /// <summary>
    /// The first three pictures are friends in a pose. "race to the flag" and "strong Mouse" are
    /// names that Paint registers below, and they have to agree letter for letter. Each sentence
    /// contains its word, while the questions leave it out.
    /// </summary>
    public override Word[] Words =>
    [
        new("jump", Doing("rabbit", Pose.Jump), "<by=rabbit>I can jump.", "Look at Rabbit! What can she do?"),
        new("kick", Doing("fox", Pose.Kick), "<by=fox>I can kick the ball.", "Bye-bye, ball! What can Fox do?"),
        new("clap", Doing("panda", Pose.Clap), "<by=panda>I can clap.", "Panda likes the song. What can he do?"),
        new("race", "race to the flag", "Let's have a race!"),
        new("strong", "strong Mouse", "<by=mouse>I'm strong.", "What a big stone! Mouse is very …?"),
    ];

    /// <summary>
    /// A plain string becomes a Phrase, too; a pair adds an emoji to it.
    /// </summary>
    public override Phrase[] Phrases => ["I can jump. Can you?", ("Can a fish fly?", "🐟"), ("No, it can't.", "👎"), ("Yes, I can!", "👍")];

    public override Phrase[] Tale => ["It's sports day.", "Fox can't jump far, can't kick high, can't clap in time.", "But who can carry the tired friends home?"];

    /// <summary>
    /// A hop is .4 seconds up to halfway and .4 down, and .1 passes before the next, hence the .9.
    /// The rabbit of V2 goes from -560 to 380 in 4 hops, so in steps of 235: starting at .5, she is
    /// highest over -442.5 at .9, lands on -325 at 1.3 and for the last time at 4. With from equal
    /// to to, as in V7, a friend hops on the spot.
    /// </summary>
    static Node Jumping(string who, float from, float to, float high, float at, int hops = 1, float size = 1)
    {
        var friend = Friend(who, from, Pose.Jump, size).AtIt();
        // With 0 hops the division of floats doesn't throw, the loop is passed over and the friend
        // stays at from.
        var step = (to - from) / hops;
        for (var i = 0; i < hops; i++)
            friend.Moves(from + step * (i + .5f), Ground + high, at + i * .9f, .4f).Moves(from + step * (i + 1), Ground, at + .4f + i * .9f, .4f);
        return friend;
    }

    /// <summary>Whoever carries something keeps both arms up.</summary>
    static Node Carrying(string who, float size, float y = Ground, float x = 0)
    {
        // Mind the order of the arguments: the height comes before the place across, while Friend
        // takes x first.
        var friend = Friend(who, x, Pose.Cheer, size, y).Feels(Feeling.Proud);
        friend.Add(new Node("load"));
        return friend;
    }

    static Node Clapping(string who, float x, float at, float size = 1, int claps = 5, float y = Ground)
    {
        // The claps are .6 apart, and each is heard .1 after its beat begins. Panda in V2 starts
        // at .6 with 7 claps: the taps come from .7 to 4.3, and the arms go up at 4.8, when the
        // last beat is over.
        var friend = Friend(who, x, size: size, y: y).Does(Pose.Clap, at);
        for (var i = 0; i < claps; i++) friend.Sounds("fx:tap", at + .1f + i * .6f);
        return friend.Does(Pose.Cheer, at + claps * .6f);
    }

    /// <summary>
    /// The snail gets from -480 to -360 in five seconds, with the pole still far off at 300. Mouse,
    /// sofa and Bear move as one node, so nothing slips off on the way.
    /// </summary>
    public Node V2() => Story(
        ([("rabbit", "I can jump. Jump, jump, jump!")],
            View(Place.River, 1.2f, 0, 0,
                Jumping("rabbit", -560, 380, 190, .5f, 4),
                Friend("🐸", 760, Pose.SitOnTheGround, .8f).Feels(Feeling.Surprised).Looks(-8),
                Near("reeds", -860, -330, 620))),
        ([("🐶", "I can kick. Kick the ball!")],
            View(Place.Street, Mood.Evening, 1.2f, 0, 0,
                Friend("🐶", 360, Pose.Kick, 1.35f, -440).AtIt(),
                Pic("⚽", -400, 40, 620).Floating().Turns(-300, 0, 4).Sounds("fx:bounce", .5f))),
        ([("panda", "I can clap. Clap, clap, clap!")],
            View(Place.Theatre, 1.3f, 0, 0,
                Clapping("panda", 0, .6f, 1.6f, 7, -700),
                Friend("mouse", -640, Pose.Clap, .7f),
                Friend("🐥", 640, Pose.Clap, .7f))),
        // Fox is there long before, and sleeps.
        ([("snail", "I can run in a race! Run … run … run …")],
            View(Place.Beach, 1.2f, 0, 0,
                Pill("pole", 300, -90, 14, 420, "#8A93A6"),
                Figure("🏁", 410, 30, 230),
                Friend("fox", 640, Pose.Sleep, .7f, -400),
                Friend("snail", -480, size: 2.5f, y: -430).Moves(-360, -430, .4f, 5))),
        ([("mouse", "I'm little, but I'm strong! I can carry Bear.")],
            View(Place.Mountains, Mood.Evening, 1.2f, 0, -100,
                AsOne(Carrying("mouse", .55f, -370), Near("sofa", 0, 13, 850), Friend("bear", 0, Pose.Read, .8f, -55).Floating()).Moves(160, 0, 1.5f, 4),
                Friend("🐜", -640, Pose.Cheer, .7f).Looks(8))));

    // From the evening at the campfire to the sunrise on the mountain.
    public Node V7() => Song("panda", "heartbeat",
        ("Clap your hands! Clap, clap, clap!",
            View(Place.CampSite, Mood.Evening, 1.2f, 0, 60,
                Friend("mei", -620, Pose.Clap, .8f, -250).Looks(8),
                Friend("jun", 620, Pose.Clap, .8f, -250).Looks(-8),
                Friend("panda", 0, Pose.Clap, 1.6f, -700))),
        ("Jump up high! Jump, jump, jump!",
            View(Place.CampSite, Mood.Night, 1.5f, 0, -260,
                Pic("🌕", 260, 130, 640),
                Jumping("jun", -480, -480, 170, .2f, 4, .75f),
                Jumping("panda", 260, 260, 230, .5f, 4))),
        ("Touch your toes, and touch the sky!",
            View(Place.Forest, Mood.Night, 1.3f, 0, 0,
                Friend("jun", 560, Pose.Toes, .95f, -330).Does(Pose.Cheer, 3),
                Friend("panda", -160, Pose.Toes, 1.2f).FacingRight().Does(Pose.PointUp, 1.2f).Feels(Feeling.Happy),
                Pic("⭐", 90, 400, 190).Comes(1.4f).Wobbles(12, 1.8f),
                Friend("🐌", -720, Pose.Laugh, .6f, -330).FacingRight())),
        ("I can do it! Yes, I can!",
            View(Place.Mountains, Mood.Evening, 1.23f, 0, -120,
                new Confetti(),
                Friend("mei", -500, Pose.Cheer, .85f),
                Friend("jun", 500, Pose.Cheer, .85f),
                Friend("panda", 0, Pose.Cheer, 1.15f, -360))));

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so both names are
    /// known when Words asks for them. For that it must stay static, without parameters or result,
    /// and visible to the module.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Handed over as a function, which builds a new Group whenever it is called.
        Sprite.Paint("race to the flag", 512,
            () => Group("", 0, 0, 500, 500, Pic("🏁", 140, 130, 250), Pic(Doing("fox", Pose.Run), -30, -30, 420), Pic("🐌", -170, -180, 150)));
        // The stone is listed after Mouse and so lies in front; Cheer holds the arms up to it.
        Sprite.Paint("strong Mouse", 512, () => Group("", 0, 0, 500, 500, Pic(Doing("mouse", Pose.Cheer), 0, -90, 320), Pic("🪨", 0, 130, 250)));
    }
}
