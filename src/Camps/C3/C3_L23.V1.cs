/*
 * Builds a picture story of six groups with two pictures in each, where a picture goes with a
 * voice and the line it speaks. V1 puts the whole tree together in one expression and hands it to
 * PictureForEachLine.Story. The static helpers make the pieces that come more than once: the map,
 * the broken bridge and the sand that is thrown. Nothing is shared between pictures, because a
 * helper builds new nodes at each call. Start times and durations are set by hand, so pieces that
 * meet in a picture have to be changed together.
 */
namespace Kestova.Camps;

// Pip and Fox follow an old map, and dig out something green.
public sealed partial class C3_L23
{
    /// <summary>
    /// The places are given as x, y and picture in the map's own units, and Sized then scales them
    /// together. At 1.6 the bridge's 190 and 120 become 304 and 192 from the map's middle, so the
    /// places needn't be worked out again for another size. Each call makes a separate map, so a
    /// part hidden in one stays visible in the other.
    /// </summary>
    static Node OldMap(float x, float y, float size) => TreasureMap(0, 0, (-450, 60, "🏠"), (-120, -90, "🪨"), (190, 120, "bridge"), (450, -60, "🌴")).Sized(size).At(x, y);

    // Whatever Fox digs out lands on Pip.
    static Node Flies(float at) => AsOne(new Vector3[] { new(0, 0, 110), new(95, -75, 60), new(-100, -45, 70), new(-40, -120, 40) }.Select(bit => Oval(bit.X, bit.Y, bit.Z, bit.Z * .8f, "#F2CF90", "#D9A85E"))).At(330, -260).Comes(at).Moves(-60, 330, at, .35f).Moves(-480, 130, at + .35f, .3f).Leaves(at + .7f);

    // Its boards end before the crocodile, and go on behind it.
    static Node BrokenBridge() => AsOne(
        AsOne(new[] { -940, -720, -500, -280, -60, 740, 960 }.Select(x => Box(x, -190, 30, 260, 10, "#B07A4E", "#7E5232"))),
        Cord("#D9B98A", 16, new(-980, -70), new(-830, -110), new(-500, -120), new(-220, -110), new(-60, -70)),
        Cord("#D9B98A", 16, new(740, -70), new(850, -110), new(980, -90)),
        AsOne(new[] { -830, -610, -390, -170, 850 }.Select(x => Plank(x, -240, 216, 70))));

    /// <summary>
    /// Two pictures depend on numbers that lie far apart. While Fox digs, sand is thrown at .1, 1
    /// and 1.9, and a throw takes .35 and then .3 to land; the heap over Pip begins to rise .6
    /// after each start, at .7, 1.6 and 2.5, just before the sand arrives. On the bridge Fox walks
    /// from -330 to -160 and so stops before the last board at -60. The next board is at 740, and
    /// the crocodile at 330 fills the gap between them.
    /// </summary>
    public Node V1()
    {
        // This map is kept in a variable, because its cross has to be found by name and hidden
        // before the map goes into the picture. The picture lays a cross of its own at 610, -190,
        // which can wobble at .4 and 1.4 while the map keeps still. Without the hiding two crosses
        // would be seen. The smaller map in the first picture is another node and keeps its cross.
        var map = OldMap(-330, -130, 1.6f);
        map["cross"].Hide();
        return PictureForEachLine.Story(
            [
                ("pip surprised", "Look, Fox! An old map!", View(Place.Room, 1.3f, 0, 40,
                    Friend("pip", 60, Pose.Cheer, 1.1f, -30).Floating(),
                    OldMap(60, -130, .95f),
                    Friend("🐁", 800, Pose.Eyes, .9f, -390))),
                // He stands on it.
                ("fox surprised", "I can see an X! There's treasure!", View(Place.Room, 1.8f, 200, 0,
                    map,
                    Lies("❌", 610, -190, 330).Wobbles(8, .4f).Wobbles(8, 1.4f),
                    Friend("fox", -60, Pose.Point, 1.35f, -500).FacingRight().Looks(8, -4))),
            ],
            [
                ("pip happy", "Follow me! Here is the big stone.", View(Place.Island, Mood.Day, 1.4f,
                    Lies("🪨", 130, -120, 1150),
                    Friend("pip", 100, Pose.Hold, .72f, 130, Map),
                    Near("palm", -780, 60, 800))),
                ("fox tired", "Wait! You are too fast!", View(Place.Island, 1.7f, 300, 40,
                    Lies("🪨", 900, 60, 1300),
                    Friend("fox", -180, Pose.Crawl, 1.5f, -430).FacingRight().Feels(Feeling.Tired),
                    Lies("💦", -430, 200, 190),
                    Friend("snail", -760, Pose.Stand, .7f, -400).FacingRight().Feels(Feeling.Laughs))),
            ],
            [
                // One of the boards has eyes.
                ("fox worried", "Now let's go over the bridge. One, two, three …", View(Place.River, 1.5f, 0, -60,
                    Stretched("scenery/sea", 0, -330, 1960, 520),
                    Friend("🐊", 330, Pose.Lie, 1.35f, -370).Floating(),
                    BrokenBridge(),
                    Friend("fox", -330, Pose.Walk, 1.15f, -215).FacingRight().Moves(-160, -215, .2f, 2.4f))),
                ("pip scared", "Careful! The crocodile is hungry!", View(Place.River, 1.5f, 300, -60,
                    Stretched("scenery/sea", 0, -330, 1960, 520),
                    BrokenBridge(),
                    Friend("fox", 330, Pose.Jump, .8f, -10).Floating().Feels(Feeling.Scared).Bobs(0, 50, .3f),
                    Friend("🐊", 330, Pose.Cheer, 1.15f, -470).Floating(),
                    Lies("big splash", 330, -330, 620),
                    Friend("pip", -400, Pose.Shout, 1.1f, -215).FacingRight())),
            ],
            [
                ("pip happy", "Here is the X! We can dig here.", View(Place.Island, 1.5f, -200,
                    Oval(60, -290, 1250, 300, "#F2CF90", "#DDB06A"),
                    Lies("❌", 60, -230, 560),
                    Friend("pip", -560, Pose.Jump, 1.2f, -260).Feels(Feeling.Happy),
                    Friend("🦀", 560, Pose.Wave, .9f, -390))),
                ("fox effort", "I'm digging, and digging, and digging!", View(Place.Island, Mood.Day, 1.4f,
                    Friend("fox", 560, Pose.Dig, 1.25f, -400),
                    Friend("pip", -480, Pose.Stand, 1.1f, -330).Feels(Feeling.Surprised),
                    Sand(-480, -560, 900).Moves(-480, -400, .7f, .3f).Moves(-480, -320, 1.6f, .3f).Moves(-480, -250, 2.5f, .3f),
                    Flies(.1f), Flies(1), Flies(1.9f))),
            ],
            [
                ("fox surprised", "A box! What is in it? Coins?", View(Place.Island, Mood.Evening, 1.6f, 200,
                    Lies(Hole, 0, -280, 1100),
                    Friend("fox", -60, Pose.Clap, 1.25f, -380).InAHole(150).FacingRight(),
                    Lies("chest", 500, -130, 520).Wobbles(5, .6f).Wobbles(5, 1.6f))),
                // Only her head is seen.
                ("pip", "Open it, Fox!", View(Place.Island, Mood.Evening, 1.7f, -300, 40,
                    Friend("pip", -430, Pose.Stand, 1.6f, -580).Feels(Feeling.Happy).Looks(8, -2),
                    Sand(-430, -290, 1050),
                    Lies("chest", 330, -150, 560),
                    Friend("fox", 780, Pose.Push, 1.15f, -420).AtIt().Feels(Feeling.Effort),
                    Friend("🦀", -430, Pose.Cheer, .5f, 200))),
            ],
            [
                ("pip yucky", "Oh! A sandwich! It's green!", View(Place.Island, Mood.Evening, 1.7f, 0, 40,
                    Lies("open chest", 130, -160, 800),
                    Lies("🥪", 130, 130, 460).Lit("#B8F08A"),
                    Friend("🪰", 480, Pose.Fly, .55f, 180).Bobs(-60, 60, .2f, .5f).Bobs(60, 60, 1.3f, .5f),
                    Friend("pip", -560, Pose.Nose, 1.35f, -420).Looks(8, 0))),
                ("grandpa happy", "My lunch! There it is! I lost it when I was a boy!", View(Place.Island, Mood.Evening, 1.5f, 200,
                    Friend("fox", 580, Pose.Fall, 1.05f, -390).AtIt().Feels(Feeling.Sick),
                    Friend("grandpa", -150, Pose.Hug, 1.4f, -480),
                    Lies("🥪", -140, -190, 330).Lit("#B8F08A"),
                    Lies("💛", 190, 280, 170).Comes(.6f))),
            ]);
    }
}
