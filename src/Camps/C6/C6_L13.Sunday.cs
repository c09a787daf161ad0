/*
 * Tells a picture story of twelve pages, in which signs first forbid Bear what he likes and then
 * lead him to a party. V4 hands Story one pair for each page: the spoken lines with their
 * speakers, and the picture. Every picture goes through Near, which enlarges what stands there and
 * shifts it by 345 * zoom - 415, so that a point at height -345 ends at -415 whatever the zoom.
 * Bear, Hidden and Hedge make new nodes at each call, so pages don't share any.
 */
using static Kestova.Camps.RoadSigns;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Bear's Sunday. The last signs lead him to his own party.
public sealed partial class C6_L13
{
    // What stands on a page comes that much nearer, and its ground stays at the lower edge.
    static Node Near(Backdrop place, float zoom, float x, params IEnumerable<IPiece?> there) =>
        View(place, zoom * 1.1f, x, 40, Group("there", 0, 345 * zoom - 415, 0, 0, there).Sized(zoom));

    /// <summary>
    /// Covers only place, pose, size and what he holds. Where Bear wears something or starts with
    /// other needs, as with the goggles on the swimming pages, Friend is called directly.
    /// </summary>
    static Node Bear(float x, Pose pose = Pose.Stand, float size = 1.15f, Sprite? holds = null) => Friend("bear", x, pose, size, holds: holds);

    // Only their ears are to be seen.
    static Node[] Hidden() => [Friend("rabbit", 380, Pose.Stand, .62f, -330), Friend("fox", 620, Pose.Stand, .52f, -330)];

    /// <summary>
    /// Bushes stand 230 apart and are 330 wide, so they overlap without a gap: from 260, four of
    /// them stand at 260, 490, 720 and 950. The hedge has to follow Hidden in a page's list, or
    /// rabbit and fox would stand in front of it.
    /// </summary>
    static IEnumerable<Node> Hedge(float from, int bushes) => Enumerable.Range(0, bushes).Select(i => Pic("bush", from + i * 230, -230, 330));

    /// <summary>
    /// Times within a page depend on each other. Pip walks from .6 for 1 second, and the sign
    /// against sleeping comes at 1.8, when he has arrived. In the jump over the stick, the first
    /// leg starts at 1.6 and takes .5, so the second starts at 2.1; change one and the leap breaks
    /// in two. When Bear opens his eyes, pose and surprise both wait until 1.5. The two hedge pages
    /// repeat the same hidden guests, so that they seem to be there all along. Speaks at the end
    /// applies to the Duck's lines.
    /// </summary>
    public Node V4() => Story(
        ([("bear", "Sunday! Today I want to sing, swim and sleep.")],
            Near(new(Place.Park), 1.12f, 0, Big("pond", 430, -230, 520), Bear(-900, Pose.Carry, 1.2f, "🧺").Walks(-280))),
        ([("bear", "La, la …"), ("owl", "You mustn't sing. The birds have a lesson.")],
            Near(new(Place.Park), 1.05f, 140,
                [
                    Bear(-620, Pose.Sing, 1).Does(Pose.Mouth, 2),
                    Friend("owl", -290, Pose.Point),
                    Post(MustntDo("🎵"), 10, 280),
                    .. SideBySide(3, 230).SelectMany((x, i) => new[] { Pic("music-stand", 480 + x, -240, 220), Pic("🐦", 480 + x, -100, 190).Floating() }),
                ])),
        ([("bear", "Then let me swim!")],
            Near(new(Place.Park), 1.2f, -200,
                Big("pond", 430, -230, 560),
                Post(NoSwimming, 60, 300, high: 260),
                Friend("bear", -800, Pose.Run, 1.1f, wears: "🥽").Moves(-330, Ground, .2f, 1.4f))),
        ([(Duck, "You mustn't swim. It's my bath!")],
            Near(new(Place.Park), 1.15f, 100,
                Pic("pond", 300, -200, 860),
                Friend(Duck, 330, size: 1.3f, y: -200),
                Pic("🧸", 90, -150, 130),
                Pic("🫧", 520, 60, 150),
                Friend("bear", -560, Pose.Stand, 1.1f, wears: "🥽").Feels(Feeling.Surprised))),
        ([("bear", "Then let me sleep.")],
            Near(new(Place.Park), 1.1f, -100,
                Bear(-420, Pose.Lie, 1.2f).Feels(Feeling.Tired),
                Friend("pip", 700, Pose.Hold, 1.05f, holds: "🔨").Moves(520, Ground, .6f, 1),
                Pic("🌳", 740, -20, 700),
                Post(MustntDo("🛏️"), 250, 300).Comes(1.8f))),
        ([("bear", "I mustn't sleep? But what must I do?")],
            Near(new(Place.Park), 1.12f, 200,
                Bear(-200, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Worried).Looks(-8, 0, at: 1).Looks(8, 0, at: 2),
                Post(MustntDo("🛏️"), 330, 340),
                Pic("🌳", 790, -20, 640))),
        ([("bear", "\"You must go straight ahead.\" All right.")],
            Near(new(Place.Hills), 1.25f, 0, Post(MustDo(Ahead), 330, 360), Bear(-500, Pose.Stand, 1.2f).Walks(60, 2))),
        ([("bear", "\"You must jump over this stick.\" Hop!")],
            Near(new(Place.Hills), 1.22f, -200,
                Post(MustDo(Doing("bear", Pose.Jump)), -560, 340),
                Pic("stick", 100, -262, 330),
                Bear(-250, Pose.Jump, 1, "🧺").Moves(100, -260, 1.6f, .5f).Moves(440, Ground, 2.1f, .5f))),
        ([("bear", "\"You must close your eyes.\"")],
            Near(new(Place.Garden), 1.1f, 0, [Post(MustDo("🙈"), -500, 340), Bear(-100, Pose.Stand, 1.2f).Does(Pose.Eyes, 1.4f), .. Hidden(), .. Hedge(260, 4)])),
        ([("bear", "\"You must open them now!\"")],
            Near(new(Place.Garden), 1.1f, 0,
                [
                    Pic("🎈", 240, 170, 230),
                    Pic("🎈", 460, 240, 230),
                    Pic("🎈", 690, 170, 230),
                    .. Hidden(),
                    .. Hedge(180, 4),
                    Post(MustDo("👀"), -640, 340),
                    Bear(-210, Pose.Eyes, 1.2f).Does(Pose.Stand, 1.5f).Feels(Feeling.Surprised, 1.5f),
                ])),
        ([("pip", "Surprise! Happy birthday!")],
            Near(new(Place.Garden), 1.1f, 200,
                new Confetti(),
                Table(60, Ground, 560, 210, "#FF8FB8"),
                Pic("🎂", 60, -45, 260),
                Friend("fox", -680, Pose.Cheer),
                Friend("owl", -390, Pose.Clap, .95f),
                Friend("pip", 430, Pose.Jump, 1.05f),
                Friend("rabbit", 700, Pose.Cheer),
                Pic("🎈", -540, 330, 170),
                Pic("🎈", 560, 330, 170))),
        ([("bear", "\"You must eat this.\" That's my favourite sign!")],
            Near(new(Place.Garden, Mood.Evening), 1.05f, -130,
                new Confetti(),
                Friend("fox", -690, Pose.Laugh, .95f),
                Bear(-330, Pose.Eat, 1.25f, "🍰"),
                Table(150, Ground, 400, 190, "#FF8FB8"),
                Pic("🎂", 150, -75, 230),
                Pic(MustDo("🍴"), 150, 120, 170),
                Friend("pip", 600, Pose.Hold, 1.15f, holds: "🔨").Feels(Feeling.Shy))))
        .Speaks(Duck, with: "snail");
}
