/*
 * Supplies the lesson's fixed content through overrides of Lesson: cover, places, hosts, words,
 * phrases and a short tale. They are expression-bodied, so a read builds its value anew, and a
 * change made to a returned array does not last. Beside them V3 tells a talk in pictures about
 * Grandma's scarf. Its scene methods each return one finished picture of the snowy garden and keep
 * no state.
 */
namespace Kestova.Camps;

/// <summary>Grandma's big doll opens, and there is a small doll in it, and another, and another. In the last one there is a tiny sweet.</summary>
public sealed partial class C4_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The doll in the doll", "🪆");

    /// <summary>
    /// Eight places go with the eight hosts below by position. The third is the garden where V3
    /// plays, and the sixth is the snow where V6 plays, so inserting an entry shifts all that
    /// follow.
    /// </summary>
    public override Place[] Places => [Place.LivingRoom, Place.Room, Place.Garden, Place.Street, Place.Zoo, Place.Snow, Place.Night, Place.Snow];

    public override string[] Hosts => ["grandma", "mei", "fox", "jun", "mei", "grandma", "owl", "mouse"];

    /// <summary>
    /// Question is passed by name because the example sentence that may stand before it is left
    /// out. Each clue describes the animal in the picture, so word, picture and clue have to be
    /// changed together.
    /// </summary>
    public override Word[] Words =>
    [
        new("big", "big elephant", Question: "He has large ears and a long nose. Who is very big?"),
        new("tiny", "tiny ant", Question: "I can hardly see her. Who is very tiny?"),
        new("long", "long snake", Question: "She has no legs. Who is very long?"),
        new("short", "short caterpillar", Question: "He's green, and he has a lot of feet. Who is very short?"),
        new("tall", "tall giraffe", Question: "She has a very long neck. Who is very tall?"),
    ];

    /// <summary>
    /// A plain string and a pair of text and emoji both convert to Phrase, so a picture is added
    /// only where one is wanted.
    /// </summary>
    public override Phrase[] Phrases => ["The giraffe is tall.", ("How many tiny stars are there?", "✨")];

    public override Phrase[] Tale => ["Grandma's big doll opens.", "There is a small doll in it, and another, and another.", "In the last one there is a tiny sweet."];

    public Node V3() => TalkInPictures(OneForAll(),
        ("fox happy", "Grandma, is this scarf for me?", IsItForMe()),
        ("grandma happy", "Try it on! Is it long?", SheKnits()),
        ("fox surprised", "It's too long! Where are my feet?", NoFeet()),
        ("grandma", "Then it's for her. She is tall!", OverTheRoof()),
        ("fox surprised", "And this tiny hat?", OnAFinger()),
        ("grandma happy", "It's for the ant. Her head is cold.", AntWithAHat()),
        ("fox worried", "And where is my scarf?", ColdFox()),
        ("grandma laughs", "It's coming! Please wait.", StillASheep()));

    static Node IsItForMe() => View(Place.Garden, Mood.Snow, 1.1f, 0, 0,
        Friend("grandma", 660, Pose.Hold, 1.2f, -390, "🧶").Feels(Feeling.Happy),
        Friend("fox", -560, Pose.Hold, 1.3f, -420).FacingRight(),
        Pic(NeckScarf, -560, -75, 330),
        Pic(EndlessScarf, 40, -170, 1230).Turned(-4));

    static Node SheKnits() => View(Place.Garden, Mood.Snow, 1.6f, 200,
        Friend("grandma", 130, Pose.Hold, 1.85f, -640, "🧶").Feels(Feeling.Laughs),
        Pic(EndlessScarf, -560, -260, 1000),
        Friend("mouse", -560, Pose.SitOnTheGround, .75f, -240).Feels(Feeling.Happy));

    /// <summary>
    /// RoundFox is listed after the fox and has the same x of -60, so it lies over him and hides
    /// his feet. Listed first, it would be behind him.
    /// </summary>
    static Node NoFeet() => View(Place.Garden, Mood.Snow, 1.5f, 100,
        Friend("fox", -60, Pose.Stand, 1.7f, -460).Feels(Feeling.Surprised).Looks(0, 8),
        Pic(RoundFox, -60, -230, 780).Wobbles(4, .4f),
        Pic("❓", 430, 130, 260).Comes(.8f));

    // The house reaches up to her neck.
    static Node OverTheRoof() => View(Place.Garden, Mood.Snow, 1,
        Pic(ScarfedGiraffe, 330, 110, 1050).Floating(),
        Pic("scenery/cottage snow", 420, -190, 620),
        Friend("grandma", -620, Pose.PointUp, 1.15f, -420).FacingRight(),
        Friend("fox", -210, Pose.Dance, .95f, -420).Feels(Feeling.Happy));

    /// <summary>
    /// The hat's position is a plain number and does not follow the finger. If the fox at 260 or
    /// his size of 2.1 changes, the hat has to be moved by hand as well.
    /// </summary>
    static Node OnAFinger() => View(Place.Garden, Mood.Snow, 1.9f, -200,
        Friend("fox", 260, Pose.Point, 2.1f, -760).Feels(Feeling.Surprised).Looks(-8, 2),
        Pic("🎩", -205, -185, 120).Wobbles(10, .4f),
        Pic("❄️", -640, 330, 150).Moves(-700, -200, 0, 4));

    static Node AntWithAHat() => View(Place.Garden, Mood.Snow, 1.5f, 200,
        Friend("grandma", 600, Pose.Hold, 1.5f, -580).Feels(Feeling.Happy),
        Glass(-250, 60, 860, Oval(0, -350, 1000, 440, "#FFFFFF", "#DCE9F7"), Pic("ant laughs", 0, -60, 560), Pic("🎩", -6, 20, 180).Moves(-6, 60, .4f, .2f).Moves(-6, 20, .7f, .2f)));

    /// <summary>
    /// The two flakes must not fall in step: the second starts .3 later and drops 630, from 430 to
    /// -200, while the first drops 590 in the same time of 4.
    /// </summary>
    static Node ColdFox() => View(Place.Garden, Mood.Snow, 1.7f, -100,
        Friend("fox", 0, Pose.Shoulders, 1.8f, -640).Feels(Feeling.Worried).Trembles(.3f).Trembles(1.9f),
        Pic("snowdrift", 0, 230, 420),
        Pic("❄️", 560, 330, 190).Moves(500, -260, 0, 4), Pic("❄️", -600, 430, 150).Moves(-660, -200, .3f, 4));

    // The wool comes straight from her.
    static Node StillASheep() => View(Place.Garden, Mood.Snow, 1.2f, 60,
        Friend("🐑", -190, Pose.Cheer, 1.35f, -400),
        Stroke("M 0 0 Q 170 190 330 60 T 640 -60", 20, "#F7A8B4", "#E57F90").At(-20, -120),
        Friend("grandma", 620, Pose.Hold, 1.35f, -440, "🧶").Feels(Feeling.Laughs),
        Friend("fox", -740, Pose.Mouth, 1.1f, -420).FacingRight().Feels(Feeling.Surprised));

    // Long enough for everybody.
    static Node OneForAll() => View(Place.Garden, Mood.Snow, 1.2f, 60,
        Friend("🐑", 60, Pose.Laugh, 1.1f, -400),
        Friend("grandma", 620, Pose.Stand, 1.3f, -440).Feels(Feeling.Laughs),
        Friend("fox", -530, Pose.Stand, 1.3f, -420).Feels(Feeling.Happy),
        Pic(EndlessScarf, 30, -150, 1500),
        Friend("mouse", 60, Pose.Cheer, .5f, 60).Feels(Feeling.Laughs));
}
