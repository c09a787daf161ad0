/*
 * Builds two sets of drawn pages for one lesson: a story of twelve pages, and pictures that belong
 * to single words. V4 hands Story its pages in order, each as spoken lines with a picture, and
 * Near frames the picture. Near scales the figures by zoom and shifts their group by 345 * zoom -
 * 415, so feet at y = -345 come out at -415 for a zoom of 1 and of 1.25 alike. OnSunday stands
 * apart from the story and frames its pages with Close. The small helpers only make nodes and keep
 * no state between calls.
 */
using static Kestova.Camps.RoadSigns;

namespace Kestova.Camps;

// Bear's Sunday. The last signs lead him to his own party.
public sealed partial class C6_L13
{
    // What stands on a page comes that much nearer, and its ground stays at the lower edge.
    static Node Near(Backdrop place, float zoom, float x, params IEnumerable<IPiece?> there) =>
        View(place, zoom * 1.1f, x, 40, Group("there", 0, 345 * zoom - 415, 0, 0, there).Sized(zoom));

    /// <summary>
    /// Friend takes y between the size and the held thing, so holds goes by name here and y stays
    /// at Friend's own default. A bear who wears something or stands at another height goes through
    /// Friend directly, as the one with the goggles does.
    /// </summary>
    static Node Bear(float x, Pose pose = Pose.Stand, float size = 1.15f, Sprite? holds = null) => Friend("bear", x, pose, size, holds: holds);

    // Only their ears are to be seen.
    static Node[] Hidden() => [Friend("rabbit", 380, Pose.Stand, .62f, -330), Friend("fox", 620, Pose.Stand, .52f, -330)];

    /// <summary>
    /// Bushes stand 230 apart and are drawn 330 big, so neighbours overlap and leave no gap to look
    /// through. Hedge(260, 4) puts them at 260, 490, 720 and 950. With 0 bushes the row is empty,
    /// and a negative number throws. The friends who hide are listed before the hedge on their
    /// pages; keep that order, so that the bushes come in front of them.
    /// </summary>
    static IEnumerable<Node> Hedge(float from, int bushes) => Enumerable.Range(0, bushes).Select(i => Pic("bush", from + i * 230, -230, 330));

    /// <summary>
    /// Six pages in the park forbid what Bear wants, then signs with "must" lead him over the hills
    /// to the garden. Moves takes a target, not a distance, then a start and a length. So the jump
    /// goes up at 1.6 for .5 and comes down at 2.1, just as the first half ends; change one and the
    /// other has to follow. The guests repeat their own x to rise straight up from -420 to -130,
    /// starting at .1, .22, .34 and .46. Their hedge runs from -800 to 810 and so covers them from
    /// -660 to 660.
    /// </summary>
    public Node V4() => Story(
        ([("bear", "Sunday! Today I want to sing, swim and sleep.")],
            Near(new(Place.Park), 1.12f, 0, Big("pond", 430, -230, 520), Bear(-900, Pose.Carry, 1.2f, "🧺").Walks(-280))),
        ([("bear", "La, la …"), ("owl", "You mustn't sing. The birds are having a lesson.")],
            Near(new(Place.Park), 1.05f, 140,
                [
                    Bear(-620, Pose.Sing, 1).Does(Pose.Mouth, 2),
                    Friend("owl", -290, Pose.Point),
                    Post(MustntDo("🎵"), 10, 280),
                    .. SideBySide(3, 230).SelectMany((x, i) => new[] { Pic("music-stand", 480 + x, -240, 220), Pic("🐦", 480 + x, -100, 190) }),
                ])),
        ([("bear", "Then I'll go for a swim!")],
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
        ([("bear", "Then I'll have a nap.")],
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
                [
                    new Confetti(),
                    .. new[] { ("fox", -660f), ("owl", -370), ("pip", 370), ("rabbit", 660) }.Select((who, i) => Friend(who.Item1, who.Item2, Pose.Cheer, .9f, -420).Moves(who.Item2, -130, .1f + i * .12f, .4f)),
                    .. Hedge(-800, 8),
                    Bear(0, Pose.Mouth, 1.35f).Feels(Feeling.Surprised),
                ])),
        ([("bear", "\"You must eat this.\" That's my favourite sign!")],
            Near(new(Place.Garden, Mood.Evening), 1.05f, -130,
                new Confetti(),
                Friend("fox", -690, Pose.Laugh, .95f),
                Bear(-330, Pose.Eat, 1.25f, "🍰"),
                Post(MustDo("🍴"), 150, 250, high: 420),
                Table(150, Ground, 400, 190, "#FF8FB8"),
                Pic("🎂", 150, -75, 230),
                Friend("pip", 600, Pose.Hold, 1.15f, holds: "🔨").Feels(Feeling.Shy))))
        .Speaks(Duck, with: "snail");

    // A road from one side to the other, and white stripes that grow wider towards the child.
    static Node Zebra(float top, float bottom) => AsOne([Flat("road", 0, (top + bottom) / 2, 2400, top - bottom + 20, "#8D97AB", 0),
        .. SideBySide(7, 190).Select(x => Cut($"M {Point(x * .8f - 38, -top)} L {Point(x * .8f + 38, -top)} L {Point(x * 1.15f + 58, -bottom)} L {Point(x * 1.15f - 58, -bottom)} Z", 0, Color.White))]);

    // A page for each word that is found in the third part.
    static Node[] OnSunday()
    {
        // Puts the feet at -430, lower than the story does, because Close pages show bigger
        // figures. Whoever walks on such a page has to name -430 again in Moves, or he would leave
        // the ground on the way. Swimmers and those who fall go through Friend with a height of
        // their own.
        static Node Who(string who, float x, Pose pose, float size = 1.3f, Sprite? holds = null) => Friend(who, x, pose, size, -430, holds);
        // The road is centred at (-130 - 540) / 2 = -335 and is 410 + 20 = 430 high, so it reaches
        // 10 beyond the stripes at both ends. Zebra needs the top above the bottom, or that height
        // would shrink below zero. Its path turns the signs of both heights round, as y grows
        // downwards there. A stripe at x = 190 runs from 114 to 190 at the top and from 160.5 to
        // 276.5 at the bottom.
        static Node Way() => Zebra(-130, -540);
        // No word is written beside its page, so keep the order when a page is added or moved.
        // Things that belong to one movement share their times: the hat flies and turns from .1
        // for 1.2. The castle steps rise by 110 but are 112 high, so they overlap by 2 and show no
        // seam; step 4 is 380 wide, step 0 is 1100. The footprints sit in a node squeezed to half
        // its height, which makes them lie on the floor instead of standing up.
        return
        [
            Close(Place.Hills, Who("mei", -300, Pose.Run, 1.4f).FacingRight().Moves(160, -430, .1f, 1.4f), Pic("👒", -200, 230, 300).Moves(-640, 330, .1f, 1.2f).Turns(-70, .1f, 1.2f)),
            Close(Place.Forest, Mood.Day, 200, Who("bear", -330, Pose.Sing, 1.4f).FacingRight(), Pic("scenery/oak", 560, 60, 1000),
                AsOne(new[] { 300f, 490, 700 }.Select((x, i) => Pic("🐦", x, 90 + i % 2 * 110, 250).Wobbles(9, .2f + i * .2f)))),
            Close(Place.Bedroom, Mood.Night, Pic("scenery/window", 430, 60, 620), Pic("🌝", 430, 60, 330).Grows(1.2f, .3f, 1.5f), Friend("bear", -260, Pose.SleepInBed, 1.25f, -430)).Bare(),
            Close(Place.Sea, Friend("bear", -100, Pose.Swim, 1.35f, -260).Moves(40, -260, .1f, 2), Pic("🦆", 0, 390, 300).Moves(140, 390, .1f, 2)),
            Close(Place.Street, Mood.Day, -200, TrafficLight("red", 620, -430, 640), Who("bear", -330, Pose.Refuse, 1.35f), Pic("🦩", 190, -130, 620)),
            Close(Place.Street, Mood.Evening, 200, Pic("🚏", 640, -110, 640), Clock(6, 0, -330, 230, 360), Who("bear", 200, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Bored), Who("snail", -500, Pose.Stand, 1.3f).FacingRight().Moves(-330, -430, .1f, 2)),
            Close(Place.Kitchen, Who("bear", -330, Pose.Mouth, 1.3f).Feels(Feeling.Hungry), Who("panda", 640, Pose.Hold, 1.2f, "🥟").Moves(330, -430, .1f, 1.4f)),
            Close(Place.Street, Way(), Pic("🚗", 780, -40, 520), Friend("🦓", -130, Pose.Stand, 1.3f, -430).Moves(60, -430, .1f, 1.6f), Who("pip", -640, Pose.Mouth, 1.05f).Feels(Feeling.Surprised)),
            Close(Place.Park, Mood.Day, 200, Pic(Litter, -60, -200, 640), Who("bear", -640, Pose.Nose, 1.2f).Feels(Feeling.Yucky), Pic("🗑️", 620, -130, 560)),
            Close(Place.Park, Mood.Night, Pic(Board, 300, -40, 820), Who("bear", -330, Pose.Think, 1.4f).FacingRight(), Who("snail", 740, Pose.Stand, .9f).Feels(Feeling.Asleep)),
            Close(Place.Hills, Mood.Evening, Post(Must, 560, 460, -430, 276),
                Who("bear", -100, Pose.Walk, 1.3f).FacingRight(), Who("pip", -430, Pose.Walk, 1).FacingRight(), Who("mouse", -700, Pose.Walk, .8f).FacingRight()),
            Close(Place.SchoolYard, Flat("floor", 0, -400, 2400, 300, "#B9C0CC", 0), Pic(MustntDo("👣"), -520, 130, 480),
                Box(-520, -270, 34, 320, 10, "#9AA8C4", "#7583A3"),
                new Node("steps") { Position = new(0, -330), Scale = new(1, .5f), With = { new[] { -180f, 60, 300 }.Select(x => Pic("👣", x, 0, 230).Turned(90)) } },
                Who("fox", 500, Pose.Mouth, 1.3f).Feels(Feeling.Shy)),
            Close(Place.Castle, AsOne(Enumerable.Range(0, 5).Select(i => Box(500 - i * 60, -470 + i * 110, 1100 - i * 180, 112, 6, i % 2 == 0 ? "#D9CFC0" : "#C9BCA8"))),
                Friend("rabbit", 160, Pose.Fall, 1, 20).Moves(-420, -400, .2f, .8f), Pic("💫", -420, 240, 260).Comes(1)),
            Close(Place.River, Pic("🦆", -330, -130, 560).Moves(-430, -130, .1f, 2), Friend("bear", 360, Pose.Swim, 1.1f, -230).Mirrored().Moves(260, -230, .1f, 2)),
            Close(Place.Park, Mood.Evening, -200, Pic("🥫", 200, -150, 560), Friend("snail", 200, size: .8f, y: 100).Appears(.4f), Who("bear", -400, Pose.Mouth, 1.35f).Feels(Feeling.Surprised)),
            Close(Place.Street, Mood.Evening, Way(), Pic("🚌", 740, 20, 620), Who("grandma", -190, Pose.Walk, 1.25f).FacingRight(), Who("bear", 130, Pose.Walk, 1.1f).FacingRight().Feels(Feeling.Shy)),
            Close(Place.Restaurant, Mood.Evening, 200, Who("panda", -60, Pose.Hold, 1.35f, "🥢"), Table(-60, -470, 1100, 260), Pic("🍜", -60, -130, 330)),
            Close(Place.Kitchen, Mood.Evening, Who("bear", -400, Pose.Beg, 1.35f).Feels(Feeling.Hungry).FacingRight(), Table(360, -430, 700, 250), Pic("🎂", 260, -40, 380), Pic("⏳", 640, -40, 330).Wobbles(8, .2f)),
        ];
    }
}
