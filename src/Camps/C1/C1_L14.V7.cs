/*
 * Tells a story in five scenes, in which fox and pip look for the door that the key fits. V7 gives
 * Tell one speaker and line for each scene, and the scenes follow in the same order. A sixth
 * scene, the party, is built along with them but hidden at first. The animator that lets the fox
 * look around is shared: the part holds it as firstAnimator, and the first scene carries the same
 * object.
 */
namespace Kestova.Camps;

// The key from the smallest box looks for its door.
public sealed partial class C1_L14
{
    /// <summary>
    /// Lines and scenes belong together by position: the third line is about Owl's door, and
    /// AtTheOwls is the third scene. Whoever adds a scene must add its line at the same place, with
    /// the party kept last.
    /// </summary>
    public Node V7()
    {
        // The part comes first because its animator is needed to build the first scene. It starts
        // disabled, so the fox stands still until something switches it on.
        var part = new C1_L14_V7
        {
            firstAnimator = new Animator
            {
                Enabled = false,
                Motions = [new()
                {
                    // The track goes left to -320, back to 0, right to 220 and back to 0.
                    // Beginning and end are equal, so the loop has no jump.
                    Name = "look",
                    Length = 4,
                    Loop = true,
                    Tracks = [Track.Of("", Moves.X, (0, 0), (1, -320), (2, 0), (3, 220), (4, 0))],
                }],
            },
        };
        Tell(part,
            ("fox", "I have the key! Where is the door?"),
            ("pip", "Is it this door? No, it doesn't open."),
            ("pip", "Is it this door? No! That's Owl's door."),
            ("fox", "A little door in the garden! The key fits!"),
            ("fox", "It's so dark! One, two, three, open!"));
        return On(Place.Hills, Scene(part, OverTheHills(part.firstAnimator), AtTheCastle(), AtTheOwls(), AmongTheFlowers(), InTheDark(), Later(Surprise())));
    }

    /// <summary>
    /// The animator sits in a group around the fox alone, so he walks while pip, the grass and the
    /// snail stay where they are. The tufts come after pip and cover his lower part.
    /// </summary>
    static Node OverTheHills(Animator looksAround) => View(Place.Hills, 1.3f, 0, 60,
        Group("fox with the key", 0, 0, World.Width, World.Height, looksAround, Friend("fox", 100, Pose.Hold, 1.25f, -330, "🔑").Feels(Feeling.Proud)),
        // Perhaps it lies under the grass?
        Friend("pip", -600, Pose.Eyes, 1.6f, -760).FacingRight().Looks(8, 3),
        Pic("tufts", -640, -360, 1000), Pic("tufts", -560, -450, 1300),
        Friend("🐌", 740, Pose.Eyes, .8f, -430));

    /// <summary>
    /// The door is turned to 1, then -1, then 0, each time for .1, so it rattles and ends straight
    /// in its arch. The archway is listed before it and so stands behind.
    /// </summary>
    static Node AtTheCastle() => View(Place.Castle, Mood.Evening, 1.7f, -200, -200,
        Furniture("archway", 380, -330, 1.9f),
        Furniture("castle door", 380, -310, 1.75f).Turns(1, 1.2f, .1f).Turns(-1, 1.4f, .1f).Turns(0, 1.6f, .1f),
        Friend("fox", 60, Pose.Push, 1.25f, -450).AtIt().FacingRight().Feels(Feeling.Effort),
        Friend("pip", -560, Pose.Think, 1.4f, -520).FacingRight().Looks(8, -4));

    // He wants to sleep.
    static Node AtTheOwls() => View(Place.Forest, Mood.Night, 1.3f, 200, 40,
        Cut("M -330 640 C -240 300 -250 -100 -300 -640 H 300 C 250 -200 260 260 400 640 Z", 20, "#8A5C46", "#573628").At(430, 0),
        Furniture("cottage door", 430, -340, 1.5f),
        Group("hole", 430, 260, 420, 420, new Mask { Radius = 210 }, Oval(0, 0, 420, 420, "#FFD98A", "#D98A4A"), Friend("owl", 0, Pose.Stand, 1, -340, wears: "nightcap").Feels(Feeling.Angry).Looks(-6, 8)),
        Oval(430, 260, 450, 450, Color.Clear).Edged(26, "#C98E62"),
        Friend("fox", -60, Pose.Shrug, 1.2f, -430, "🔑").FacingRight().Feels(Feeling.Shy).Looks(6, -8),
        Friend("pip", -620, Pose.Hush, 1.5f, -560).FacingRight().Feels(Feeling.Surprised).Looks(8, -6));

    // He has to lie down to see it.
    static Node AmongTheFlowers() => View(Place.Garden, Mood.Evening, 2, 0, 0,
        Friend("fox", -420, Pose.Ask, 2.5f, -1100).FacingRight().Feels(Feeling.Surprised).Looks(8, 6),
        Pic("soft light", 430, -90, 900),
        Pic("🍄", 430, 10, 900).Floating(),
        Furniture("cottage door", 430, -270, 1.05f),
        Pic("🔑", 300, -190, 190).Mirrored(),
        Pic("tufts", -200, -330, 1000), Pic("tufts", 600, -350, 1000),
        Friend("🐞", 790, Pose.Wave, .7f, -330));

    // Nothing else can be seen of them. Who are the others?
    static Node InTheDark() => Page(Place.Party, Mood.Night,
        Box(0, 0, 1960, 1120, 0, "#0C1230F2"),
        Eyes(-330, -60, 150), Eyes(130, -160, 100), Eyes(610, 130, 60), Eyes(780, -130, 70), Eyes(-720, 240, 50), Eyes(330, 330, 44));

    /// <summary>
    /// The place is the same as in InTheDark, now lit, so the eyes turn out to be guests. Bear and
    /// rabbit come before the table in the list: it spans -320 to 580 and hides the feet of both,
    /// at -260 and 520. The cake comes after it and stands in front.
    /// </summary>
    static Node Surprise() => View(Place.Party, 1.3f, 0, 40,
        Friend("bear", -260, Pose.Cheer, 1.05f, -260).Feels(Feeling.Laughs),
        Friend("rabbit", 520, Pose.Cheer, 1.05f, -260).Feels(Feeling.Laughs),
        Table(130, -460, 900, 260, "#FF9FB0"),
        Big("🎂", 130, 10, 460),
        Friend("fox", -680, Pose.Head, 1.6f, -620).FacingRight().Feels(Feeling.Surprised),
        Friend("pip", 800, Pose.Jump, 1.1f, -460).Feels(Feeling.Laughs),
        new Confetti(),
        Says("Surprise!", 130, 400, 560));
}
