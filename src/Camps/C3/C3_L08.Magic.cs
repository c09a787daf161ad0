/*
 * Builds a magic show in two halves: five pages that picture the words while their sentences are
 * told, then a circus ring whose things are tapped to answer questions. V3 joins both in one scene
 * under an IntroTapPart. Names tie them together: pages are numbered as sections, and what can be
 * tapped in the ring is named like its answer. The page builders share no state, but the start
 * times within a page depend on one another.
 */
namespace Kestova.Camps;

// Zarir's hat holds a whole castle, and in the end his magic is better than he is.
public sealed partial class C3_L08
{
    public Node V3()
    {
        // Page and sentence are paired by position, so this order must follow that of the first
        // five Words.
        Node[] pages = [ACastleInAHat(), HisHatFlies(), FromAbove(), OnHerFinger(), ThreeRabbits()];
        var buttons = InTheRing();
        (string Answer, string Question)[] asked =
        [
            ("dragon", "Who can fly without a plane?"),
            ("wand", "Zarir waves it. What is it?"),
            ("crown", "A hat of gold! What is it?"),
            ("princess", "She dances in the castle. Who is she?"),
            ("ring", "It's too small for a head. What is it?"),
        ];
        // Five words give introSectionCount 4, the index of the last page and not the number of
        // pages. With fewer than five Words the range throws. The answers keep the order of the
        // questions, which Tell gets after the five sentences.
        var part = new IntroTapPart { introSectionCount = Words[..5].Length - 1, isButtonGroup = true, answerList = [.. asked.Select(a => a.Answer)] };
        Tell(part, [.. Words[..5].Select(w => w.Sentence), .. asked.Select(a => a.Question)]);
        // The ring also holds scenery, Zarir and the drums, so children are picked by name. A spot
        // whose name differs from its answer gets no callback, and nothing reports it.
        foreach (var answer in buttons.Children.Where(c => asked.Any(a => a.Answer == c.Name))) answer.Calls(part.buttonCallBack);
        return On(Place.Circus, Scene(part,
        [
            .. pages.Select((page, i) => Group($"section {i + 1}", 0, 0, World.Width, World.Height, i == 0 ? Named("right", page) : Later("right", page))),
            Later(buttons),
        ]));
    }

    // The way round in which things come out of it.
    static Node OpenHat(float x, float y, float size) => Pic("🎩", x, y, size).Turned(180).Floating();

    /// <summary>
    /// Castle and princess are one group, so they rise together from 150, -330, where the hat is,
    /// and arrive at 1.2 seconds. The hat comes later in the list, to stand in front of them.
    /// </summary>
    static Node ACastleInAHat() => View(new(Place.Circus), 1.2f, 0, 60,
        Group("castle", 150, -330, 0, 0,
            Princess(0, Pose.Wave, .42f, y: -90),
            Near("castle", 0, 0, 1100)).Moves(150, 190, .2f, 1),
        OpenHat(150, -330, 800),
        Friend("zarir", -640, Pose.Hold, 1.1f, -400, "🪄").FacingRight().Feels(Feeling.Proud));

    static Node HisHatFlies() => View(new(Place.Circus), 1.5f, -200, -100,
        Friend("zarir", -640, Pose.Head, .9f, -400).Feels(Feeling.Surprised).Looks(8, 8),
        Friend("🐉", 900, Pose.Fly, 1.6f, -360, wears: "🎩").Floating().Moves(220, -420, .1f, 1.2f));

    /// <summary>
    /// The crown lands at 1.2 seconds (.3 + .9). At 1.3 it leaves together with the bareheaded
    /// princess, and the crowned one appears. Both princesses need the same place and size, or she
    /// would jump at the change.
    /// </summary>
    static Node FromAbove() => View(new(Place.Circus), 1.8f, 300, 0,
        Princess(-80, crowned: false, size: 1.7f, y: -720).Looks(0, 8).Leaves(1.3f),
        Princess(-80, Pose.Cheer, 1.7f, y: -720).Appears(1.3f),
        Pic("👑", -80, 700, 350).Floating().Moves(-80, 204, .3f, .9f).Leaves(1.3f),
        Friend("🐇", 600, Pose.Stand, 1, -400).Looks(-8, 8));

    /// <summary>
    /// The ring's place fits the raised finger of this pose at this size, so it has to move with
    /// her.
    /// </summary>
    static Node OnHerFinger() => View(new(Place.Circus), 2, -400, 100,
        Princess(120, Pose.PointUp, 1.7f, y: -700).Feels(Feeling.Happy),
        Pic("💍", -104, 90, 260).Floating(),
        Pic("✨", -300, 210, 190).Comes(.4f),
        Pic("✨", -250, -60, 130).Comes(.8f));

    // The third spell hits himself.
    static Node ThreeRabbits() => View(new(Place.Circus), 1.3f, 200, 60,
        AsOne(SideBySide(3, 250).Select((x, i) => Friend("🐇", 250, Pose.Jump, .8f, -300).Appears(.3f + i * .6f).Moves(250 + x, 30 + i % 2 * 110, .3f + i * .6f, .5f).Sounds("fx:pop", .3f + i * .6f))),
        OpenHat(250, -270, 620),
        Friend("zarir", -520, Pose.Hold, 1.2f, -420, "🪄").FacingRight().Leaves(2.1f),
        Friend("🐇", -520, Pose.Stand, 1.2f, -400, wears: "🎩").FacingRight().Feels(Feeling.Surprised).Appears(2.1f),
        Pic("💥", -520, -120, 520).Comes(1.9f).Leaves(2.4f));

    static Node InTheRing()
    {
        // The box is 150 high and hangs below top: a drum with top 60 reaches down to -90, just
        // above the lid of the one at -100. The dragon stands at y 60, on the upper lid.
        static Node Drum(float x, float top, float width, Color color) => AsOne(
            Scenic.Box(x, top - 75, width, 150, 20, color, color.Darker(.2f)),
            Scenic.Oval(x, top, width, 50, color.Lighter(.4f)));
        static Node Dragon(Pose pose) => Friend("🐉", 480, pose, .8f, 60).Floating();
        static Node Wand() => Pic("🪄", 100, 10, 300);
        static Node Ring(float size = 230) => Pic("💍", 770, -190, size).Floating();
        // In the wand's answer the rabbit starts at -330 and jumps to -80 from .5 to .9 seconds.
        // The hat is listed after it, so that it comes out from behind the brim.
        return Group("buttons", 0, 0, World.Width, World.Height,
            Landscape(new(Place.Circus), 1.25f, 0, 60),
            Friend("zarir", -760, Pose.Think, .95f),
            Drum(480, 60, 380, "#5AA9F2"),
            Drum(480, -100, 460, "#F2647A"),
            Drum(-130, -230, 240, "#FFB52E"),
            Spot("dragon", 480, 250, 400, 380,
                Dragon(Pose.Stand),
                Dragon(Pose.Fly).Moves(-150, 0, .1f, .9f).Moves(480, 0, 1.2f, .9f)),
            Spot("wand", 180, -70, 260, 360,
                AsOne(Wand(), OpenHat(190, -230, 330)),
                Wand().Moves(100, 130, 0, .3f).Turns(360, .1f, .8f),
                Friend("🐇", 190, Pose.Jump, .6f, -330).Floating().Moves(190, -80, .5f, .4f),
                OpenHat(190, -230, 330)),
            Spot("crown", -130, -110, 240, 220,
                Pic("👑", -130, -130, 250).Floating(),
                Friend("🐇", -130, Pose.Stand, .6f, -235).Floating(),
                Pic("👑", -130, -130, 250).Floating().Moves(-130, 120, 0, .4f)),
            Spot("princess", -430, -130, 270, 420,
                Princess(-430, Pose.Wave, .85f, crowned: false),
                Princess(-430, Pose.Dance, .85f, crowned: false),
                Pic("🎵", -560, 200, 130).Comes(.2f)),
            // A mouse goes through it.
            Spot("ring", 770, -190, 230, 250,
                Ring(),
                Ring(330),
                Friend("mouse", 1050, Pose.Jump, .45f, -330).Moves(770, -260, .1f, .4f).Moves(560, -370, .5f, .4f).Does(Pose.Cheer, 1)));
    }
}
