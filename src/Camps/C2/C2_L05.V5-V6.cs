/*
 * Makes two activities of the fruit lesson: tracing the letters l to p, and a picnic talk told in
 * pictures. In both, lists are matched by position alone. The tracing scene gets five letters and
 * five pairs of views, and the talk gets its spoken lines followed by the views that go with them.
 * Putting a letter, a line or a view in another place therefore means moving its partner too.
 */
namespace Kestova.Camps;

// A tree full of fruit, and a picnic of which a cake is missing.
public sealed partial class C2_L05
{
    // Whoever waits for the letter's fruit gets it.
    public Node V5()
    {
        // Gives the two views of one letter: the friend waving and looking down, then holding out
        // its arms with the feeling passed in. The first figure is 1.15 times as large, so the fox
        // with .85 waves at about .98 and then stands at .85. Place and hour are the same in both,
        // so the background doesn't jump.
        static (Node, Node) Under(Place place, Mood hour, string who, float size, Feeling then) =>
            (View(place, hour, 1.4f, 200, 60, Friend(who, 660, Pose.Wave, size * 1.15f, -400).Looks(0, -8)),
                View(place, hour, 1.4f, 200, 60, Friend(who, 640, Pose.Hold, size, -400).Feels(then).Trembles(.3f)));
        // Orange is written out with its picture because it isn't among this lesson's Words, as
        // the other four are. The pairs from Under follow the letters: l has the fox, m the
        // monkey, n the bear, o the seal and p the pig.
        var scene = Tracing(
            ("l", Taught("lemon", "l, l, lemon!")), ("m", Taught("mango", "m, m, mango!")), ("n", Taught("nut", "n, n, nut!")), ("o", new("orange", "🍊", "o, o, orange!", "")), ("p", Taught("pear", "p, p, pear!"))).In(
                Under(Place.Garden, Mood.Day, "fox", .85f, Feeling.Sour),
                Under(Place.Jungle, Mood.Day, "🐒", 1.1f, Feeling.Yummy),
                Under(Place.Forest, Mood.Day, "bear", .78f, Feeling.Surprised),
                Under(Place.Beach, Mood.Evening, "🦭", 1.1f, Feeling.Happy),
                Under(Place.Farm, Mood.Night, "🐖", 1.1f, Feeling.Laughs));
        (scene["reward"].Position, scene["reward"].Zoom) = (new(640, -255), .6f);
        // By now the reward sits at x 640, where Under's second view has the friend holding out
        // its arms, and it is shrunk to .6 to fit there.
        return scene;
    }

    /// <summary>
    /// Nine lines are spoken, and ten views follow. View one goes with line one and so on, which
    /// leaves the hug as a picture after the last line. The words behind a speaker's name, as in
    /// "bear sour", set the mood. Evening begins with the seventh view, when the cake is missed,
    /// and has to stay until the end.
    /// </summary>
    public Node V6() => TalkInPictures(
        [
            ("rabbit", "Do you like lemons, Bear?"),
            ("bear sour", "No, I don't! Take that away!"),
            ("bear happy", "Do you like peaches, Rabbit?"),
            ("rabbit yummy", "Yes, I do! They're so soft!"),
            ("rabbit", "And nuts? They're very hard."),
            ("bear happy", "Crack! Yes, I like nuts!"),
            ("rabbit worried", "Where is my melon cake?"),
            ("bear shy", "I like melon cake, too …"),
            ("rabbit laughs", "Oh, Bear! It's in your tummy!"),
        ],
        View(Place.Park, 1.3f, 0, 40,
            Friend("rabbit", -420, Pose.Hold, 1.35f, -430, Lemon),
            Friend("bear", 420, Pose.Think, 1.35f, -430).Looks(-8, 0)),
        // A duck does as he says, and is sorry.
        View(Place.Park, 1.7f, 300, 0,
            Friend("bear", 240, Pose.Refuse, 1.9f, -720).Feels(Feeling.Sour),
            Friend("🦆", -600, Pose.Run, 1, -400).AtIt(),
            Pic(Lemon, -740, -110, 190)),
        View(Place.Park, 1.4f, -200, 40,
            Friend("bear", 430, Pose.Kneel, 1.4f, -430).Feels(Feeling.Happy),
            Pic(Peach, -40, -190, 480).Floating(),
            Friend("rabbit", -540, Pose.Mouth, 1.3f, -430).Feels(Feeling.Surprised).Looks(8, 0)),
        View(Place.Park, 1.8f, 0, 0,
            Friend("rabbit", 0, Pose.Eat, 1.9f, -780, Peach).Feels(Feeling.Yummy),
            Near("wildflowers", -760, -330, 760)),
        View(Place.Park, 1.4f, 300, 40,
            Pic(Nut, 130, -190, 720).Turned(-10).Floating(),
            Friend("rabbit", -540, Pose.Kick, 1.3f, -400).AtIt().FacingRight().Feels(Feeling.Effort),
            Pic("💥", -230, -240, 210).Comes(.5f)),
        View(Place.Park, 1.5f, 100, 40,
            Friend("rabbit", -600, Pose.Jump, 1.05f, -280).Feels(Feeling.Surprised),
            Pic(Nut, 40, -330, 330).Turned(50).Floating(),
            Pic(Nut, 420, -340, 330).Turned(-40),
            Friend("bear", 230, Pose.SitOnTheGround, 1.5f, -380).Feels(Feeling.Happy)),
        // It isn't in the basket.
        View(Place.Park, Mood.Evening, 1.5f, -200, 40,
            Friend("rabbit", -420, Pose.Ask, 1.3f, -430).FacingRight().Feels(Feeling.Worried).Looks(8, -4),
            Thinks("melon cake", 0, 250, 460),
            Pic("🧺", 150, -270, 400).Turned(75),
            Pic("crumbs", 560, -320, 420),
            Friend("🐜", 800, Pose.Run, .7f, -370).AtIt()),
        View(Place.Park, Mood.Evening, 2, 300, 0,
            Friend("bear", 0, Pose.Hold, 1.7f, -620, "crumbs").Round(.8f).Feels(Feeling.Shy).Looks(-6, 6)),
        View(Place.Park, Mood.Evening, 1.5f, 0, 40,
            Friend("bear", 240, Pose.Head, 1.35f, -430).Round(1).Feels(Feeling.Shy).Looks(-8, 6),
            Friend("rabbit", -290, Pose.Point, 1.15f, -430).FacingRight().Feels(Feeling.Laughs)),
        View(Place.Park, Mood.Evening, 1.4f, 0, 40,
            Together("rabbit", Pose.Hug, "bear", 0, 1.3f, -430)));
}
