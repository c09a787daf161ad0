/*
 * Builds the lesson's two picture stories as node trees. V1 and V2 both hand over a list of pages,
 * each a pair of spoken lines (speaker and text) and the View shown with them, so the order of the
 * list is the order of the tale. The small static methods draw the people and the things they
 * need. They return plain nodes, which the pages then move, resize or give a feeling by chained
 * calls. Positions are written for one figure size and one spot, so a changed size or x usually
 * means changing the numbers of whatever touches that figure.
 */
using static Kestova.Camps.FirstAid;

namespace Kestova.Camps;

// Grandpa jumps, the doctor jumps, and a mouse is an elephant's doctor.
public sealed partial class C6_L18
{
    /// <summary>
    /// Only the name is fixed here. The result is the node from Friend, so callers can chain Moves,
    /// Feels or Dressed onto it. A bigger figure is mostly given a lower y by its caller, as with
    /// size 1.45 and y -620 when he promises.
    /// </summary>
    static Node Grandpa(float x, Pose pose, float size = 1.1f, float y = -430, Sprite? holds = null) => Friend("grandpa", x, pose, size, y, holds);

    /// <summary>
    /// It has the same order of arguments as Grandpa, but another default size. As holds comes
    /// after y, a call that keeps the default y must name it, as the page with the paintbrush does.
    /// </summary>
    static Node Jun(float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => Friend("jun", x, pose, size, y, holds);

    /// <summary>
    /// She comes without her glasses, and WithGlasses has to be put around her. That lets the page
    /// where Grandpa holds them, and the one where both lie in bed, show her without them.
    /// </summary>
    static Node Medic(float x, Pose pose, float size = 1, float y = -430) => Friend(Doctor, x, pose, size, y);

    // She takes them off only to jump.
    static Node WithGlasses(Node doctor) => doctor.OnFace(Pic("👓", 0, 0, 0), .04f, .7f);

    /// <summary>
    /// SideBySide gives one offset for each piece, which is added to x, with a step of 300 between
    /// pieces of size 340. AsOne makes one node of them, so a page can place the whole fence by one
    /// number.
    /// </summary>
    static Node Fence(float x, int pieces = 2) => AsOne(SideBySide(pieces, 300).Select(side => Pic("fence", x + side, -280, 340).Floating()));

    // A leg in plaster: how long it is to its heel, where the foot stands up.
    static Node PlasteredLeg(float length) => AsOne(
    [
        Box(length / 2, 0, length + 60, 116, 56, Color.White, "#DCE3F0"),
        .. new[] { -32f, 2, 34 }.Select((x, i) => Oval(x, 176 - i * 6, 44 - i * 4, 56 - i * 4, "#FBD3B4", "#EDB48F")), Box(0, 50, 120, 230, 54, Color.White, "#DCE3F0"),
        .. Enumerable.Range(1, 4).Select(i => Stroke($"M {Point(i * length / 5, -50)} L {Point(i * length / 5 + 26, 50)}", 7, "#C3CDDF")),
    ]);

    /// <summary>
    /// The places fit the leg as InPlaster lays it, with its heel at (-370, -180): the first flower
    /// at (-365, -60) is on the upright foot, the others at about -170 are along the shin. So they
    /// must be passed to InPlaster as "on", and then they move and grow with it. They come .4
    /// apart: from .3 that is .3, .7, 1.1 and 1.5.
    /// </summary>
    static Node Flowers(float from) => AsOne(new[] { ("🌼", -365f, -60f), ("🌷", -270, -165), ("🌻", -170, -175), ("🌸", -70, -165) }.Select((flower, i) => Pic(flower.Item1, flower.Item2, flower.Item3, 110).Comes(from + i * .4f)));

    // He sits in his armchair, and his leg lies before him on a stool.
    static Node InPlaster(Feeling feels, params Node[] on) => AsOne(
    [
        Pic("armchair", 0, -70, 880).Floating(), Grandpa(0, Pose.Sit, 1.25f, -350).Feels(feels),
        Box(-170, -340, 520, 220, 46, "#F28FA9", "#D96C8A"), PlasteredLeg(340).At(-370, -180), .. on,
    ]);

    // It hangs over the lower end of a bed.
    static Node Sling() => AsOne(Flat("cord", 165, 360, 10, 700, "#8FA0BD", 5), PlasteredLeg(230).At(165, 60).Turned(-75));

    /// <summary>
    /// Moves takes a goal, a start and a duration, and chained moves must fit together in time.
    /// When the doctor jumps, her run starts at .1 and lasts .5, so at .6 Does changes her pose
    /// just as the second move lifts her, and that one ends at 1.3. On crutches Grandpa hops twice,
    /// waits from 1.1 to 1.4, and hops on. A page may have two lines, as where the doctor asks and
    /// Grandpa answers.
    /// </summary>
    public Node V1() => new C6_L18_V1().Of(
        ([("jun", "Grandpa, look how high I can jump!")], View(Place.Garden, 1.4f, 200,
            Pic("🪣", 60, -310, 260), Jun(-500, Pose.Jump, 1.05f, -440).Moves(60, -150, .3f, .7f), Grandpa(640, Pose.Clap))),
        ([("grandpa", "That's nothing. Hold my hat!")], View(Place.Garden, 1.9f, -300, 40,
            Grandpa(-200, Pose.Promise, 1.45f, -620).FacingRight().Feels(Feeling.Proud), Jun(520, Pose.Hold, 1.3f, -440, "🎩").Feels(Feeling.Surprised))),
        ([("grandpa", "Yippee!")], View(Place.Garden, 1.5f, 0, -160,
            Near("linden", 620, -60, 900), Fence(-130, 3), Grandpa(-640, Pose.Jump, .9f).Moves(-130, -60, .1f, .7f).Gets("🍎", .9f), Jun(-780, Pose.Cheer, .9f))),
        ([("grandpa", "Ouch! My foot hurts.")], View(Place.Garden, 1.8f, 200, 40, Grandpa(0, Pose.SitOnTheGround, 1.7f, -440).Feels(Feeling.Cries), Pic("💥", -560, -250, 360).Comes(.2f))),
        ([(Doctor, "Don't move! First we need an X-ray.")], View(Place.Hospital, Mood.Day, 1.5f, WithGlasses(Medic(-500, Pose.Refuse, 1.15f, -470)), Grandpa(260, Pose.SitOnTheGround, 1.4f, -440).Feels(Feeling.Worried))),
        ([(Doctor, "Here is your foot … and here is your sock. It has a hole!")], View(Place.Hospital, 2, 300, 40,
            Pic(XRay, 60, 20, 940).Floating(), WithGlasses(Medic(-720, Pose.Laugh, .95f)), Grandpa(780, Pose.Head, .9f).Feels(Feeling.Shy))),
        ([(Doctor, "You must rest. You mustn't jump!")], View(Place.Hospital, 1.4f, -200,
            WithGlasses(Medic(-560, Pose.PointUp, 1.1f, -450).Feels(Feeling.Angry)), InPlaster(Feeling.Sad).At(360, 0))),
        ([("grandpa", "Look, Jun! With crutches I have four legs.")], View(Place.Garden, Mood.Day, 1.4f,
            OnCrutches("grandpa", -200, 1.2f).Moves(-60, 60, .3f, .4f).Moves(60, 0, .7f, .4f).Moves(200, 60, 1.4f, .4f).Moves(330, 0, 1.8f, .4f), Friend("🐎", -640, Pose.Stand, .9f, -430), Jun(690, Pose.Clap, 1.1f))),
        ([("jun", "And now your foot is a garden.")], View(Place.LivingRoom, 1.6f, 200, 40,
            InPlaster(Feeling.Laughs, Flowers(.3f)).At(420, 20).Sized(1.15f), Jun(-610, Pose.Hold, 1.3f, holds: "🖌️").Feels(Feeling.Proud), Pic("🐝", -400, 420, 170).Moves(-60, 60, .3f, 2))),
        ([(Doctor, "Tell me, how high can you jump?"), ("grandpa", "Up to here!")], View(Place.Garden, 1.5f, 300,
            WithGlasses(Medic(-480, Pose.Think, 1.1f, -450)), Grandpa(330, Pose.PointUp, 1.1f, -440).Dressed(otherShoe: Color.White).Feels(Feeling.Proud))),
        ([(Doctor, "That's nothing. Hold my glasses!")], View(Place.Garden, 1.5f, 0, -160,
            Fence(260, 3), Grandpa(-640, Pose.Hold, 1, -430, "👓").Feels(Feeling.Surprised), Medic(-300, Pose.Run, .95f).FacingRight().Moves(-60, -430, .1f, .5f).Does(Pose.Jump, .6f).Moves(260, -60, .6f, .7f))),
        ([(Nurse, "You must stay in bed, both of you!")], View(Place.Hospital, Mood.Day, 1.3f,
            AsOne(Sling(), Grandpa(0, Pose.SleepInBed, .95f, -430), Pic("🌷", 165, 60, 90)).Sized(.86f).At(-610, -60),
            AsOne(Sling(), Medic(0, Pose.SleepInBed, .95f)).Sized(.86f).At(510, -60),
            Friend(Nurse, 0, Pose.Refuse, .85f, -440).Feels(Feeling.Angry))));

    /// <summary>
    /// The story is made inside a lambda that By gets, and Speaks is called on what By returns, so
    /// it is said once for all pages. On the last page the two middle beds lie lower, at -350, and
    /// the tilts -9, -24, 24, 9 make them sag under the elephant. The tilts are looked up by the
    /// bed's index, so a fifth bed would need a fifth tilt or the lookup throws.
    /// </summary>
    public Node V2()
    {
        // Here y comes last, after feels, unlike in Grandpa, so the sleeping page has to name it.
        // What is put on the body depends on the size: the sore knee is at (140, -285) for size
        // 2.8, and the plaster flies to (178, -280) for size 2.1.
        static Node Patient(float x, Pose pose, float size = 2.1f, Feeling feels = Feeling.None, float y = -430) => Friend(Elephant, x, pose, size, y).Feels(feels);
        // What it holds comes before y and size, so pages that change only those pass null first.
        // The y of 190 puts it up on the ladder.
        static Node Helper(float x, Pose pose, Sprite? holds = null, float y = -430, float size = .8f) => Friend("mouse", x, pose, size, y, holds);
        return By(new C6_L18_V2(), () => Story(
            ([(Elephant, "I have a fever.")],
                View(Place.Hospital, 2.2f, 200, 40, Patient(260, Pose.Stand, 2.5f, Feeling.Sad, -440), Oval(58, -35, 120, 80, "#FF6F7DB0"),
                    Pic("🧊", 100, 275, 200).Wobbles(7, .4f), Pic("💦", -330, 230, 210))),
            ([("mouse", "Open your mouth! Where can I put my thermometer?")], View(Place.Hospital, 1.4f, -200, Patient(260, Pose.Stand, 2.1f, Feeling.Sad), Pic("🪜", -480, -90, 700), Helper(-480, Pose.Hold, Degrees, 190))),
            ([("mouse", "It's gone!")], View(Place.Hospital, 1.8f, -300, 40, Patient(260, Pose.Stand, 2.1f, Feeling.Yummy).Wobbles(2, .2f).Wobbles(2, .9f), Says("Crunch!", 30, 390, 430).Comes(.2f), Helper(-560, Pose.Head, null, -430, 1.3f).Feels(Feeling.Surprised))),
            ([(Elephant, "My knee hurts, too.")], View(Place.Hospital, 2.6f, 300, 40, Patient(260, Pose.Stand, 2.8f, Feeling.Sad), Oval(140, -285, 56, 56, "#F2364D"), Helper(-640, Pose.UseATelescope, null, -440, 1).FacingRight())),
            ([("mouse", "Stand still!")], View(Place.Hospital, Mood.Day, 1.4f, Patient(260, Pose.Stand, 2.1f, Feeling.Surprised), Helper(-640, Pose.Throw, Plaster, -430, 1).FacingRight(), Pic(Plaster, -440, 60, 190).Moves(178, -280, .2f, .8f))),
            ([("mouse", "And here is your pill.")],
                View(Place.Hospital, 1.5f, 200, Patient(620, Pose.Stand, 1.9f, Feeling.Surprised), Pic("cabbage", -260, -130, 600).Floating().Moves(-100, -130, .2f, 2).Turns(-70, .2f, 2),
                    Helper(-730, Pose.Push, null, -430, .95f).AtIt().FacingRight().Moves(-570, -430, .2f, 2))),
            ([(Elephant, "That's a cabbage! Can I have two?")], View(Place.Hospital, 2, -200, 40, Pic("elephant faces us", 0, -100, 1150), Pic("cabbage", -560, -200, 420).Floating(), Pic("cabbage", 560, -200, 420).Floating().Comes(1))),
            ([("mouse", "You must rest now. Sleep well!")], View(Place.Hospital, Mood.Night, 1.4f, 0, 40,
                [.. SideBySide(4, 330).Select((x, i) => Pic("🛏️", x * .92f, i is 1 or 2 ? -350 : -290, 430).Floating().Turned(new[] { -9, -24, 24, 9 }[i])),
                    Patient(0, Pose.Sleep, 2, y: -290).Floating(), Helper(60, Pose.Lie, null, 80, .6f).Feels(Feeling.Asleep).Floating(), Pic("💤", 560, 300, 230)]))))
            .Speaks(Elephant, with: "panda");
    }
}
