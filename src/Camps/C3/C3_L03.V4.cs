/*
 * Tells a talk between Owl and a puppy in a tree as an opening picture without words and eight
 * spoken lines, each with its own view. The views share no nodes: Branch, Oak and Puppy build new
 * ones on each call, so that tree and puppy look alike from picture to picture while place and
 * zoom change.
 */
namespace Kestova.Camps;

// Somebody sits in Owl's tree, and his mum is always just behind.
public sealed partial class C3_L03
{
    /// <summary>
    /// The stroke is drawn around its own origin, and At lifts it to y, while the leaves hang 130
    /// above it. The same y tells where to put the puppy: Branch(-170) goes with a puppy at -165,
    /// and Branch(-250) with one at -250. Move one and the other has to follow.
    /// </summary>
    static Node Branch(float y) => AsOne(
        Stroke("M -1000 30 C -500 -40 300 40 1000 -20", 80, "#9A6A4C", "#6E4434").At(0, y),
        Near("bough", -760, y + 130, 700));

    /// <summary>
    /// Height and size are fixed, so a view chooses only how far to the side the trunk stands.
    /// </summary>
    static Node Oak(float x) => Near("oak", x, 360, 1500);

    /// <summary>
    /// The size comes last here but before y in Friend, so the two are passed on in changed order.
    /// </summary>
    static Node Puppy(float x, float y, Pose does, float size) => Friend("🐕", x, does, size, y).Floating();

    /// <summary>
    /// The order in a view is the order of drawing. Mum walks from 900 to -60 between .2 and 3.6,
    /// and the three bushes are listed after her so that they hide part of her. The cat leaves in
    /// two joined moves: up from 1.5 to 1.9, then down and out from 1.9. Speaks has to name 🐕 just
    /// as the puppy's lines do.
    /// </summary>
    public Node V4() => TalkInPictures(
        // She can't climb down, either.
        View(Place.Garden, Mood.Night, 1.3f, 0, 60,
            Pic("soft light", 130, 150, 1400),
            Oak(700),
            Branch(-40),
            Pic("dog laughs", 230, 190, 560),
            Puppy(-60, -30, Pose.Cheer, .7f),
            Pic("💛", 0, 370, 160).Comes(.6f),
            Near("ladder", -270, -150, 520).Turned(14),
            Friend("owl", -560, Pose.PointUp, .9f, -400)),
        ("owl surprised", "Hello! Who is that in my tree?", View(Place.Garden, 1.3f, -100, 60,
            Oak(330),
            Puppy(300, 130, Pose.Stand, 1.05f).Bobs(0, 40, .5f).Bobs(0, 40, 1.4f),
            Near("crown", 310, 110, 560),
            Friend("owl", -560, Pose.PointUp, 1.05f, -410))),
        ("🐕 scared", "It's me, a puppy. Where is my mum?", View(Place.Garden, 1.5f, 200, -230,
            Branch(-170),
            Near("bough", 760, 330, 900).Mirrored(),
            Puppy(100, -165, Pose.Lie, 1.7f).Trembles(.4f))),
        ("owl", "Is she a cat?", View(Place.Garden, 1.7f, -330, 120,
            Friend("owl", -560, Pose.Point, 1.05f, -400),
            Friend("🐈", 330, Pose.Lie, 2.1f, -420).Feels(Feeling.Bored))),
        ("🐕", "No! She says woof.", View(Place.Garden, 1.6f, 300, -260,
            Branch(-250),
            Puppy(-330, -250, Pose.Stand, 1.9f).FacingRight(),
            Says("Woof!", 230, 280, 440).Comes(1.2f),
            Friend("🐈", 480, Pose.Sit, .8f, -235).Does(Pose.Jump, 1.5f).Moves(900, 100, 1.5f, .4f).Moves(1300, -500, 1.9f, .4f))),
        // Whoever looks for small ones doesn't see the big one.
        ("owl", "Is she big or small?", View(Place.Garden, Mood.Evening, 1.5f, 100, 100,
            Pic("dog walks 1", 900, 90, 760).Floating().Moves(-60, 90, .2f, 3.4f),
            Near("bush", -560, -190, 900),
            Near("bush", 130, -200, 900),
            Near("bush", 760, -190, 900),
            Friend("owl", -430, Pose.Ask, 1.1f, -430).Looks(8, 8),
            Friend("🐌", 30, Pose.Stand, .7f, -390))),
        ("🐕 happy", "She is very big, and she has a red ball.", View(Place.Garden, Mood.Evening, 1.5f, -200, -230,
            Branch(-200),
            Puppy(-560, -195, Pose.Cheer, .9f),
            // He thinks of her.
            Oval(-330, 90, 60, 50, Color.White), Oval(-250, 130, 90, 70, Color.White), Oval(300, 160, 1060, 680, Color.White, "#EAF2FF"),
            Pic("dog laughs", 190, 265, 760), Pic("🔴", 590, 40, 240).Bobs(0, 70, .4f).Bobs(0, 70, 1.2f))),
        ("owl happy", "Look down! Here she is!", Page(Place.Garden,
            Stretched("scenery/lawn from above", 0, 0, 1960, 1120).Lit("#FFE2CC"),
            Friend("🐕", 330, Pose.Cheer, 1.7f, -400),
            Pic("🔴", 30, -270, 210),
            Stroke("M -1000 0 C -700 40 -400 -30 -60 20", 80, "#9A6A4C", "#6E4434").At(0, 20),
            Near("bough", -760, 330, 800),
            Friend("owl", -640, Pose.Bow, .85f, 30).FacingRight().Looks(8, -8),
            Puppy(-190, 20, Pose.Bow, .5f))),
        ("🐕 scared", "Mum! I can climb up, but I can't climb down!", View(Place.Garden, Mood.Evening, 1.3f, 0, 60,
            Oak(130),
            Puppy(130, 130, Pose.Stand, .85f).Feels(Feeling.Scared).Trembles(.4f),
            Pic("dog jumps", 560, -170, 640).Floating().Bobs(0, 90, .6f).Bobs(0, 90, 1.5f),
            Pic("🔴", -230, -310, 150),
            Friend("owl", -560, Pose.Head, .95f, -410).Feels(Feeling.Surprised))))
        .Speaks("🐕", with: "mouse");
}
