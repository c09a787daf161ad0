/*
 * Shows eight things that are opened in a first round and closed in a second. V4 lists each thing
 * with a function that draws it open or shut, makes sixteen lines from the names, and puts both
 * pictures of every thing into one group. The part then chooses the thing by the section's
 * remainder and the picture by the round.
 */
namespace Kestova.Camps;

// Eight large things go open, and there is something in each of them. Then they go shut again.
public sealed partial class C1_L14
{
    public Node V4()
    {
        // The part counts on exactly eight things through its constant Things; a longer or shorter
        // list needs that number changed too.
        var part = new C1_L14_V4();
        (string Name, Func<bool, Node> Page)[] things =
        [
            ("the book", DragonsBook), ("the umbrella", FrogsUmbrella), ("the letterbox", ChicksLetterbox), ("the lock", MouseOnTheLock),
            ("your hand", LadybirdInTheHand), ("your eyes", MeiWakesUp), ("your mouth", AtTheDentist), ("the box", ZarirsBox),
        ];
        // All the openings come before all the closings, in the same order. Section 3 opens the
        // lock, and section 11 closes it: 11 % 8 is 3 again.
        Tell(part, [.. things.Select(t => $"Open {t.Name}."), .. things.Select(t => $"Close {t.Name}.")]);
        return Scene(part, new Backdrop(Place.Meadow),
            Group("things", 0, 0, World.Width, World.Height, things.Select((t, i) =>
            {
                // The order matters: ShowFace takes child 0 as closed and child 1 as open. After
                // its line, section 3 shows child 1 and section 11 child 0; before its line,
                // section 11 shows child 1.
                var thing = Group(t.Name, 0, 0, World.Width, World.Height, Named("closed", t.Page(false)), Later(Named("open", t.Page(true))));
                // Only the first thing is there from the start; BeginSection shows the others in
                // their turn.
                return i == 0 ? thing : Later(thing);
            })));
    }

    // It smokes while it is closed.
    static Node DragonsBook(bool open) => open
        ? View(Place.Library, 1.3f, 0, 40,
            Friend("🐉", 0, Pose.Laugh, 1.35f, -200),
            Pic("📖", 0, -260, 900))
        : View(Place.Library, 1.3f, 0, 40,
            Pic("📕", 0, -20, 820).Floating(),
            Pic("💨", 360, 260, 240).Bobs(0, 60, .2f, .6f),
            Friend("🐁", -600, Pose.Eyes, 1.2f, -430).FacingRight());

    /// <summary>
    /// Place, weather and view stand outside the choice, so that only what is in the garden changes
    /// when the picture turns.
    /// </summary>
    static Node FrogsUmbrella(bool open) => View(Place.Garden, Mood.Rain, 1.3f, -200, 40, open
        ?
        [
            Friend("🐌", 330, Pose.Laugh, .95f, -420),
            Friend("🦆", -330, Pose.Laugh, 1.05f, -420),
            Pic(Umbrella, 0, 30, 1080).Floating(),
            Friend("pip", 60, Pose.Hold, 1, -440).Feels(Feeling.Happy),
        ]
        :
        [
            Pic("🌂", 260, -60, 780),
            Friend("pip", -380, Pose.Head, 1.4f, -500).Feels(Feeling.Worried),
        ]);

    // A bird lives in it.
    static Node ChicksLetterbox(bool open) => View(Place.Hills, Mood.Evening, 1.3f, 200, 0,
        Pic(open ? "📬" : "📪", 0, -60, 1020).Floating(),
        open ? Friend("🐥", -250, Pose.Wave, .8f, -190).Feels(Feeling.Laughs) : Friend("🐌", 640, Pose.Stand, 1, -430),
        open ? Pic("💌", 560, 260, 230).Bobs(0, 60, .2f, .5f) : AsOne());

    /// <summary>
    /// The mouse comes before the lock and so stays behind it, asleep at 150 and risen to 220 when
    /// it opens.
    /// </summary>
    static Node MouseOnTheLock(bool open) => View(Place.Castle, 1.5f, 0, -100,
        Friend("🐁", open ? 170 : 0, open ? Pose.Cheer : Pose.Sleep, 1.2f, open ? 220 : 150),
        Pic(open ? "🔓" : "🔒", 0, -150, 780).Floating());

    /// <summary>
    /// The hand keeps its place and size in both pictures. The ladybird is there only when it is
    /// open; otherwise an empty node takes its place.
    /// </summary>
    static Node LadybirdInTheHand(bool open) => View(Place.Meadow, 1.5f, -200, 0,
        Friend("jun", -520, Pose.Stand, 1.8f, -760).FacingRight().Feels(open ? Feeling.Surprised : Feeling.Happy).Looks(8, 3),
        Pic(open ? "🖐🏻" : "✊🏻", 360, -60, 800).Floating(),
        open ? Friend("🐞", 350, Pose.Wave, .8f, -210) : AsOne());

    // The cock was quicker than the clock.
    static Node MeiWakesUp(bool open) => View(new(Place.Bedroom, open ? Mood.Day : Mood.Night), 1.5f, 200, 0,
        Friend("mei", -60, open ? Pose.Head : Pose.Stand, 2.2f, -900).Feels(open ? Feeling.Surprised : Feeling.Asleep).Looks(8, 0),
        open ? Friend("🐓", 640, Pose.Laugh, 1.5f, -420).Looks(-8) : Pic("💤", 480, 300, 260).Bobs(0, 40, .2f, .6f));

    static Node AtTheDentist(bool open) => View(Place.River, 1.3f, 0, 60,
        Friend("🦛", 180, open ? Pose.Laugh : Pose.Stand, 1.9f, -500),
        Friend("pip", -600, Pose.Hold, 1.2f, -420, "🪥").FacingRight().Feels(open ? Feeling.Surprised : Feeling.Happy));

    /// <summary>
    /// The closed parcel is built at 0 and moved to -450 as a whole, so slot and eyes wobble with
    /// it. The slot, from 265 to 395, lies on the front, which is about 547 high. The open one has
    /// the same size and foot, and the box stays where it was.
    /// </summary>
    static Node ZarirsBox(bool open) => View(Place.Circus, 1.2f, 0, 40, open
        ? [new Confetti(), OpenParcel(0, -450, 760, boxes[4], Friend("zarir", 0, Pose.Cheer, 1.1f, 330).Feels(Feeling.Laughs).Bobs(0, 60, .1f))]
        : [AsOne(Parcel(0, 0, 760, boxes[4]), Box(0, 330, 360, 130, 50, "#2A1A4A"), Eyes(0, 330, 74)).At(0, -450).Wobbles(4, .3f).Wobbles(4, .9f)]);
}
