/*
 * Builds four exercises about a needle, thread, wool, a fishing rod and a net, each as a tree of
 * nodes returned by one method. In the first two the child finds a thing from a clue, and the
 * right answer changes the picture to show the thing in use. The third is a talk by a river, told
 * in pictures, and the last has three of the words spelt. The small helpers keep things on the
 * ground, a pool in one place and the river scenes framed alike. The names of the things are plain
 * strings that must match between answer, target and picture.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The five things at work: one bites, one ties up the cat, and one catches Jun.
public sealed partial class C7_L19
{
    /// <summary>
    /// Each question has a clue, the answer, the wrong words in one comma-separated string, a
    /// closing sentence and a function that draws the scene. The function gets false for the scene
    /// before the answer and true for the one after; pieces that don't belong are null. Grandma's
    /// thread is eight strokes: i = 0 starts 120 to the left at height 0 and ends at 14, while i =
    /// 1 starts 126 to the left at 14 and ends at 0, so that neighbours slant in opposite ways. At
    /// i = 7 the half width is 162.
    /// </summary>
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.LivingRoom,
        new("It's small and sharp, and it was on the chair. Ouch!", "needle", "wool, net", "A needle! Now Jun likes standing.", new(Place.LivingRoom), done =>
        [
            Pic("🪑", 130, -130, 480), Pic(Needle, 130, 0, 240).Floating().Turned(-135),
            done ? Friend("jun", -420, Pose.Eat, 1.1f, holds: "🥪") : Friend("jun", -420, Pose.Jump, 1.1f).Feels(Feeling.Surprised),
            done ? null : Pic("💥", -130, -60, 190).Floating(),
        ]),
        new("The needle has one eye. What goes through it?", "thread", "net, wool", "The thread! Help, Grandma is tied up.", new(Place.Room), done =>
        [
            Friend("grandma", -520, done ? Pose.Stand : Pose.Think, 1.1f).Feels(done ? Feeling.Surprised : Feeling.None),
            Pic(Pinned, -60, -130, 430),
            Pic(Thread, 330, -180, 330),
            // From her shoulders down to her feet.
            done ? AsOne([.. Enumerable.Range(0, 8).Select(i => Stroke($"M {-120 - i * 6} {i % 2 * 14} Q 0 70 {120 + i * 6} {14 - i % 2 * 14}", 16, "#2B7FE0").At(-520, -10 - i * 36)), Stroke("M 0 0 Q 340 130 720 -70", 16, "#2B7FE0").At(-360, -250)]) : null,
        ]),
        new("It comes from a sheep, and it's soft. What is Grandma holding?", "wool", "net, thread", "It's wool. And now Jun has a warm scarf!", new(Place.Farm), done =>
        [
            Friend("🐑", -600, done ? Pose.Cheer : Pose.Stand, 1.25f),
            done ? Friend("jun", -110, Pose.Cheer, .95f).PutsOn("🧣") : null,
            Friend("grandma", 260, Pose.Hold, 1, holds: Wool),
            done ? null : Pic(Wool, 0, -270, 190),
        ]),
        new("Stand still and be patient. What is Grandpa holding?", "fishing rod", "needle, thread", "A fishing rod. Look, he has caught his own hat!", new(Place.Beach), done =>
        [
            Friend("grandpa", 200, Pose.Fish, 1),
            done ? Pic("🎩", -150, 10, 270).Floating().Wobbles(9, .2f) : null,
            Friend("🦆", -640, done ? Pose.Cheer : Pose.Stand, .8f),
        ]),
        new("It has more holes than string. What is Mei holding?", "net", "wool, needle", "It's a net. And Jun is in it!", new(Place.Meadow), done =>
        [
            Friend("mei", -500, done ? Pose.Laugh : Pose.Hold, 1.05f, holds: done ? null : Net),
            done ? Friend("jun", 130, Pose.Shrug, 1.05f).Feels(Feeling.Surprised) : Friend("jun", 260, Pose.Run, 1.05f),
            done ? Pic(Net, 130, 130, 620).Floating() : null,
            done ? Pic("🦋", 400, 300, 190) : Pic("🦋", 20, 260, 190),
        ]));

    /// <summary>
    /// Puts a thing on the ground by its size: the centre is raised by .46 of it, so 360 gives
    /// 165.6 and the lower edge dips 14.4 below Ground. The name serves both as the answer key and
    /// for finding the picture. V3 uses this for wrong things, and the function at the end hands
    /// the picture back unchanged.
    /// </summary>
    static Node Lying(string name, float x, float size = 360) => Spot(name, PictureOf(name), x, Ground + size * .46f, size, thing => thing);

    /// <summary>
    /// The sand has to be drawn before the water. Both share one centre, so a rim shows, 50 wide at
    /// the sides and 30 above and below. Only x can be chosen; V3 passes -360 both times to keep
    /// the pool in its place when the net arrives.
    /// </summary>
    static Node Pool(float x) => AsOne(Oval(x, -290, 1060, 330, "#FFF3D2", "#E8CF96"), Oval(x, -290, 960, 270, "#7CCBF8", "#3F9BE0"));

    /// <summary>
    /// Asks five clues, each on its own page with two things to choose from. The Spot whose name
    /// equals the page's answer is the right one, and it alone carries an Instead with the pieces
    /// of the scene that follows. The other thing has no such scene. When a name changes, change it
    /// in the answer and in the Spot together.
    /// </summary>
    public Node V3()
    {
        // These nodes have variables because a page and its Instead must point to the very same
        // object; a second Pic with equal numbers would be another node. What is grouped also goes
        // together: the snowman takes his loose button with him and the fish its pool, so the
        // later scene draws the snowman and the pool again. Teddy's button is a separate piece on
        // the page and isn't replaced with him.
        Node teddy = Pic("🧸", -560, -130, 480), snowman = AsOne(Pic("⛄", -520, -60, 620), Sewn(-300, -290, 90, "#3D9BFF")), cat = Friend("🐈", -560, Pose.Sit, 1.2f), bored = Friend("grandpa", -520, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Bored), fish = AsOne(Pool(-360), Pic("🐟", -420, -190, 380).Floating().Bobs(0, 30, .2f));
        // In the later scenes whatever should seem to stay is drawn again at its old numbers, such
        // as the snowman at -520, -60 with size 620. His three buttons then sit at heights -60,
        // -145 and -230. If the first picture moves, its double has to move as well.
        return AskOnPages(Place.LivingRoom, "mei",
            new("Teddy needs a nose. What has one eye, and can't see?", "needle", Page(Place.LivingRoom,
                teddy, Sewn(-260, -300, 90, "#3D9BFF"),
                Lying("net", 60),
                Spot("needle", 560, -130, 440, 440, Pic(Pinned, 560, -130, 460),
                    new Instead { of = teddy }, Pic(NewNose, -560, -130, 480), Friend("mei", 560, Pose.Hold, 1.1f, holds: Needle))),
                "Teddy can smell the cake now!"),
            new("The snowman needs buttons. What follows the needle?", "thread", Page(new Backdrop(Place.Garden, Mood.Snow),
                snowman,
                Spot("thread", 100, -150, 400, 400, Pic(Thread, 100, -150, 400),
                    new Instead { of = snowman }, Pic("⛄", -520, -60, 620), AsOne(Enumerable.Range(0, 3).Select(i => Sewn(-500, -60 - i * 85, 64, "#3D9BFF"))),
                    Stroke("M 0 0 C -120 200 -330 60 -560 90", 12, "#2B7FE0").At(80, -170), Pic(Thread, 100, -150, 400)),
                Spot("boot", Boot, 690, -190, 360, thing => thing)),
                "Blue thread for blue buttons."),
            new("The cat plays with it, and then it's everywhere.", "wool", View(new(Place.LivingRoom), 1.3f, 200, 40,
                cat,
                Spot("needle", 90, -170, 360, 360, Pic(Pinned, 90, -170, 380)),
                Spot("wool", 560, -140, 420, 420, Pic(Wool, 560, -140, 420),
                    new Instead { of = cat },
                    Friend("🐈", -60, Pose.Cheer, 1.3f),
                    Stroke("M -900 60 C -600 330 -500 -200 -260 80 S 60 300 180 20 S 420 -160 620 140 S 900 40 960 200", 22, "#F0567F").At(0, -180),
                    Stroke("M -900 0 C -500 -200 -300 260 0 60 S 500 260 900 -60", 22, "#D93A66").At(0, 60),
                    Pic(Wool, 640, 190, 230).Floating())),
                "Now Grandma can't make a scarf."),
            new("It's a stick with a line, and a worm is nervous.", "fishing rod", Page(Place.River,
                bored,
                Spot("fishing rod", 130, -80, 480, 560, Pic(Rod, 130, -70, 580),
                    new Instead { of = bored }, Friend("grandpa", 60, Pose.Fish, 1.1f), Friend("🪱", 400, Pose.Cheer, .75f).Comes(.2f), Pic("🧳", 560, -290, 170).Comes(.5f)),
                Lying("wool", 790, 300)),
                "The worm is going on holiday!"),
            new("It's full of holes, but fish can't get out.", "net", Page(Place.Sea,
                fish,
                Lying("thread", 690),
                Spot("net", 200, -80, 460, 520, Pic(Net, 200, -80, 520),
                    new Instead { of = fish }, Pool(-360), Pic(Net, -200, -60, 680).Floating(), Pic("🐟", -230, 0, 280).Floating(), Friend("🦀", 330, Pose.Hold, 1, holds: "✂️").Comes(.4f))),
                "Oh no! The crab has scissors."));
    }

    // They wait so long that a snail walks by, and the evening comes.
    public Node V4() => TalkInPictures(AtTheRiver(Mood.Night, 1.3f,
            Friend("fox", -330, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Happy), Friend("grandpa", 330, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Asleep), Pic("🌕", 0, 330, 260)),
        ("fox", "What do I need, Grandpa?", AtTheRiver(Mood.Day, 1,
            Friend("fox", -430, Pose.Shrug, 1.15f), Friend("grandpa", 330, Pose.Fish, 1.1f))),
        ("grandpa", "A fishing rod, a net and time.", AtTheRiver(Mood.Day, 1.4f,
            Friend("grandpa", 560, Pose.Count, 1.2f, -400), Pic(Rod, -480, 0, 600), Pic(Net, 20, -130, 430))),
        ("fox", "I have a rod and a net. Where can I buy time?", AtTheRiver(Mood.Day, 1.6f,
            Friend("fox", -130, Pose.Think, 1.4f, -480), Pic(Rod, -600, -30, 640).Floating(), Pic(Net, 440, -130, 480).Floating())),
        ("grandpa laughs", "Sit down. It's coming.", AtTheRiver(Mood.Day, 1,
            Friend("grandpa", 430, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Laughs), Friend("fox", -430, Pose.SitOnTheGround, 1.25f), Friend("snail", -860, size: .8f).FacingRight())),
        ("fox bored", "Is it here now?", AtTheRiver(Mood.Evening, 1.5f,
            Friend("fox", -300, Pose.SitOnTheGround, 1.6f, -400).Feels(Feeling.Bored), Friend("snail", 400, size: 1.1f).FacingRight())),
        ("grandpa", "Not yet.", AtTheRiver(Mood.Evening, 1.2f,
            Friend("grandpa", 130, Pose.SitOnTheGround, 1.4f), Friend("🐦", 130, Pose.Sit, .6f, 300).Floating().Meant(), Friend("snail", 700, size: .8f).FacingRight())),
        ("fox", "And now?", AtTheRiver(Mood.Night, 1,
            Friend("fox", -430, Pose.SitOnTheGround, 1.25f).Looks(8), Friend("grandpa", 430, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Asleep), Pic("💤", 700, 230, 190))),
        ("fox happy", "Grandpa! It's here! I like it!", AtTheRiver(Mood.Night, 1.4f,
            Pic("🌕", -420, 260, 330), Friend("fox", 60, Pose.Cheer, 1.3f, -420), Friend("🐸", 520, Pose.Sit, .8f), Friend("🦢", -560, Pose.Stand, .9f), Pic("✨", 430, 330, 230))));

    /// <summary>
    /// Shifts the view along with the zoom, so that close and wide scenes are framed alike: zoom 1
    /// gives 0, 1.3 gives 36 and 1.6 gives 72. V4 passes the hour from day through evening to
    /// night, and in three scenes running its snail stands at -860, 400 and 700, which is how the
    /// waiting shows. The opening picture is already the night one.
    /// </summary>
    static Node AtTheRiver(Mood hour, float zoom, params IEnumerable<IPiece?> there) => View(new(Place.River, hour), zoom, 0, (zoom - 1) * 120, there);

    /// <summary>
    /// The two letters beside each word don't occur in it: net has no a or o, wool no a or e, and
    /// needle no a or t. Keep that when a word changes, or a letter meant as surplus would fit. The
    /// pages in AndThere follow the order of the words. The three fish get .2, .5 and .8 for their
    /// wobble, so they don't move in step.
    /// </summary>
    public Node V7() => SpellThem(
        (Taught("net", "Net! Read it backwards, and it's \"ten\".", "It has a long stick, and fish don't like it."), "ao"),
        (Taught("wool", "Wool! Two round balls sit in the middle.", "First a sheep wears it, and then you do."), "ae"),
        (Taught("needle", "Needle! Three little e's are sewn in.", "Ouch! It's sharp at one end."), "at"))
        .AndThere(
            Page(Place.River, Friend("grandpa", -520, Pose.Cheer, 1.15f), Pic(Net, 230, 0, 820), AsOne(new[] { (60, 150), (250, 210), (130, 20) }.Select((at, i) => Pic("🐟", at.Item1, at.Item2, 230).Floating().Wobbles(12, .2f + i * .3f)))),
            Page(Place.Farm, Friend("🐑", -430, Pose.Cheer, 1.4f), Friend("jun", 330, Pose.Cheer, 1.2f).PutsOn("🧣"), Pic(Wool, 0, -250, 230)),
            Page(Place.LivingRoom, Pic(NewNose, -330, -60, 620), Friend("mei", 400, Pose.Hold, 1.25f, holds: Needle)));
}
