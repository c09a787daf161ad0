/*
 * Builds three picture quizzes as trees of nodes: in V2 and V7 one finds the thing or scene that
 * fits a word, and in V8 a panda pushes his sofa up a mountain while each page lacks one word.
 * Each of the three methods lists its pages in one expression and hands them to AskOnPages, and
 * small helpers draw what comes again, such as sofa, mirror and slope. Nodes that must give way
 * after an answer are made first as locals, because the view and the Instead piece have to mean
 * the same node. On the mountain Foot turns a place and a steepness into a height, so that climber
 * and sofa stand on the ground that Slope draws.
 */
using static Kestova.Camps.Asking;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Panda goes out into the world, and the sofa goes with him.
public sealed partial class C11_L21
{
    /// <summary>
    /// Dyes the shoe in Rabbit's hands and colours those on her feet, so that the two match.
    /// </summary>
    static readonly Color Red = "#F2444E";

    /// <summary>
    /// Static initialisers run from top to bottom, so this has to stay below Red; above it, the
    /// shoe would be dyed with a colour not yet set.
    /// </summary>
    static readonly Sprite RedShoe = Dyed("👟", Red);

    /// <summary>
    /// Each call makes a new node. A scene that swaps the panda together with his sofa must
    /// therefore draw the sofa again among the new pieces, as "stretch" in V2 does. Settee passes a
    /// height and size of its own, while the scenes of V2 and V7 keep 620.
    /// </summary>
    static Node Sofa(float x, float y = -250, float size = 620) => Pic("scenery/sofa", x, y, size).Floating();

    // What somebody could be doing.
    static Node Photo(string name, Sprite picture, float y, params IEnumerable<IPiece?> then)
    {
        // A local function and not a variable, because the card is needed twice as separate nodes:
        // once as the picture to tap, and once as the first of the pieces for afterwards, so that
        // it stays in sight beside whatever the caller adds. Card and Spot share 760, y, 310 and
        // 280; change them together. Callers use 265, -30 and -325 for y: steps of 295 with cards
        // 280 high leave gaps of 15.
        Node Look() => AsOne(Panel("card", 760, y, 310, 280, Color.White), Pic(picture, 760, y, 290).Floating());
        return Spot(name, 760, y, 310, 280, Look(), [Look(), .. then]);
    }

    /// <summary>
    /// Three questions, with four scenes to look at first. In each question the second text is also
    /// the name of one Spot or Photo in its view, here "stretch", "relax" and "screen time", so
    /// rename both together. Tape draws ten marks at i * 79 - 400, from -321 up to 390; the fifth
    /// and the tenth are 70 wide, the others 40.
    /// </summary>
    public Node V2()
    {
        // She reaches nearly as far as its last line.
        static Node Tape(float x) => AsOne(
        [
            Box(x, 40, 130, 880, 14, "#FFE27A", "#F5B93A"),
            .. Enumerable.Range(1, 10).Select(i => Box(x - 30, i * 79 - 400, i % 5 == 0 ? 70 : 40, 8, 3, "#7A4A30")),
            Text("1 m", 54, x, 430, 120, weight: 800),
        ]);
        // Sofa and panda are joined by AsOne so that a single Instead can take both away. They are
        // kept in variables because building them again inside Instead would give a different node
        // from the one in the view.
        Node panda = AsOne(Sofa(-600, -230), Friend("panda", -600, Pose.SitOnTheGround, .9f, -240)), tired = AsOne(Sofa(-590, -230), Friend("panda", -590, Pose.SitOnTheGround, .9f, -240).Feels(Feeling.Bored));
        // The apple is a wrong choice, yet it is also named by an Instead: it makes room when the
        // tablet is chosen. Grandpa and his empty hammock are two nodes and so need an Instead
        // each. The hammock with him in it uses the same -260 and -100, so it seems to stay where
        // it was.
        Node apple = Other("apple", "🍎", -90, -230, 270), awake = Friend("grandpa", -260, Pose.Shoulders, 1.1f, -420).Feels(Feeling.Tired), empty = Hammock(null, -260, -100);
        // Each page holds a question, the answer's name, the view and a closing sentence. In a
        // Spot the first picture is what one sees while choosing, and the pieces behind it are for
        // afterwards. Where a Spot takes a sprite, a function receives the finished picture and
        // may set it in motion; tablet => tablet leaves it as it is. LooksFirst is called on the
        // finished quiz, and its scenes keep the order in which they are listed.
        return AskOnPages(new LookThenTap(), Place.Park, "mei",
            new("Arms up, up, up! Who stretches before breakfast?", "stretch",
                View(Place.Park, 1.3f, Mood.Day, panda,
                    Spot("stretch", 20, -40, 420, 700, Friend("mouse", 20, Pose.WakeUp, 1.6f, -400), new Instead { of = panda }, Friend("mouse", 20, Pose.WakeUp, 1.6f, -400), Sofa(-600, -230), Friend("panda", -600, Pose.WakeUp, .9f, -230)),
                    Spot("diet", 600, -140, 480, 460, Friend("fox", 600, Pose.Eat, 1.2f, -400, "🥪"))),
                "And now you! Up, up, up!"),
            new("Grandpa is tired. What does he do in his hammock?", "relax",
                View(Place.Park, 1.2f, Mood.Evening, Trees(-260), empty, awake,
                    Photo("go jogging", Doing("grandpa", Pose.Run), 265),
                    Photo("relax", Doing("grandpa", Pose.Sleep), -30, new Instead { of = awake }, new Instead { of = empty },
                        Hammock("grandpa", -260, -100).Wobbles(5, .1f, .5f), Pic("🐦", -120, 110, 190).Floating().Comes(.2f), Pic("💤", -430, 230, 190).Floating().Comes(.5f)),
                    Photo("diet", Doing("grandpa", Pose.Eat, "🍕"), -325)),
                "Shh! He's busy."),
            new("Half an hour, and then the tablet sleeps. What's that?", "screen time",
                View(Place.Garden, 1.4f, Mood.Day, tired,
                    apple,
                    Spot("screen time", ScreenTime, 330, -150, 460, tablet => tablet, new Instead { of = tired }, new Instead { of = apple }, Sofa(-700, -230),
                        Pic("💤", 560, 130, 200).Floating().Comes(.2f), Friend("panda", -330, Pose.Kick, 1.2f, -400).FacingRight()),
                    Other("kite", "🪁", 760, -150, 330)),
                "Right. Now the ball is waiting."))
            .LooksFirst(
                ([("mei", "How often should we exercise? Every day, for an hour!")],
                    View(Place.Park, 1.3f, Mood.Day, Clock(9, 0, 350, 380, 260), Pic("➡️", 545, 380, 110).Floating(), Clock(10, 0, 740, 380, 260).Comes(1),
                        Friend("grandma", -680, Pose.Dance, 1, -400), Friend("jun", 480, Pose.Run, 1, -420), Friend("mei", -100, Pose.Jump, 1.2f, -400))),
                ([("mouse", "First I stretch. I'm nearly a metre long!")], View(Place.Bedroom, 1.6f, Mood.Day, Tape(210), Friend("🐌", 620, Pose.Stand, 1.3f, -400), Friend("mouse", -180, Pose.WakeUp, 2, -400))),
                ([("grandpa content", "After lunch I relax. Do you hear the birds?")], View(Place.Park, 1.2f, Mood.Day, Trees(0, 1.2f), Hammock("grandpa", 0, -100, 1.2f), Pic("🐦", 290, 90, 190).Floating(), Pic("🎵", 420, 250, 130).Floating().Comes(1))),
                ([("mum", "Your screen time is over, Jun. The trees are waiting!")], View(Place.Park, 1.5f, Mood.Evening, Pic("scenery/oak", 440, 80, 1150), Friend("jun", 400, Pose.Climb, .9f, -380), Friend("mum", -420, Pose.Hold, 1.15f, -400, ScreenTime))));
    }

    // How Fox will look in it.
    static Node Mirror(float x, Feeling feels) => AsOne(Oval(x, 40, 420, 500, "#E0A25E", "#A9704A"),
        Group("mirror", x, 40, 360, 440, new Mask { Radius = 180 }, Box(0, 0, 360, 440, 0, "#DDF3FF", "#B5DDF2"), Friend("fox", 0, Pose.Stand, 1.05f, -520).Feels(feels)));

    /// <summary>
    /// Five questions, built like those of V2. The two mirrors are the same drawing with another
    /// feeling: inside the group Fox stands at 0, whatever x the mirror has, and the mask's radius
    /// of 180 is half the group's width of 360, which rounds its ends. The wrong mirror gets the
    /// same sick face twice, while the right one goes from happy to laughing.
    /// </summary>
    public Node V7()
    {
        // Both are named by an Instead further down. Fox in his bed is one node, but the lazy
        // panda needs AsOne, or his sofa would stay behind when he gets on the bicycle and a
        // second one is drawn at -700.
        Node ill = Friend("fox", -420, Pose.SleepInBed, 1.15f, -400).Feels(Feeling.Tired), lazy = AsOne(Sofa(-560, -230), Friend("panda", -560, Pose.SitOnTheGround, .9f, -240));
        // Bear and hammock are separate, for both are replaced. Afterwards comes another empty
        // hammock at the same place, wobbling, with Bear on the ground below it at the same x of
        // -260: he has fallen out.
        Node weary = Friend("bear", -260, Pose.Shoulders, 1.1f, -420).Feels(Feeling.Tired), empty = Hammock(null, -260, -100);
        // Rabbit and her ducks run by Moves, which names the place they end at and not a distance:
        // she goes from 0 to 170, the ducks from -270 to -60 and from -460 to -240. Whoever shifts
        // a starting place must therefore look at the goal, too. The carrots drop onto the plate
        // in the same way, from 450 to 230 and 240.
        return AskOnPages(new LookThenTap(), Place.River, "owl",
            new("Fox was ill, but he slept and drank tea. How does he feel now?", "feel better",
                View(Place.Bedroom, 1.3f, Mood.Day, ill, Pic("tea", 0, -290, 230),
                    Spot("feel better", 270, 40, 400, 480, Mirror(270, Feeling.Happy), Mirror(270, Feeling.Laughs), new Instead { of = ill }, Friend("fox", -380, Pose.Eat, 1.25f, -400, "🍲").Feels(Feeling.Yummy)),
                    Spot("feel worse", 715, 40, 400, 480, Mirror(715, Feeling.Sick), Mirror(715, Feeling.Sick))),
                "He's hungry again. All is well!"),
            new("Red shoes on! Who's going jogging, past every bench?", "go jogging",
                View(Place.Park, 1.2f, Mood.Evening,
                    Spot("sleep", -620, -130, 560, 460, AsOne(Sofa(-620, -230), Friend("panda", -620, Pose.SitOnTheGround, .9f, -240).Feels(Feeling.Asleep))),
                    Spot("diet", 690, -100, 440, 560, AsOne(Pic("bench", 690, -190, 520), Friend("fox", 690, Pose.Sit, 1, -400, "🥪"))),
                    // One shoe is on, the other one in her hands.
                    Spot("go jogging", 60, -40, 520, 720, Rabbit(60, Pose.SitOnTheGround, 1.5f, -400, RedShoe).Dressed(otherShoe: Red), Rabbit(0, Pose.Run, 1.35f, -400).Dressed(shoes: Red).FacingRight().Moves(170, -400, .2f, 1.2f),
                        Pic("🦆", -270, -320, 190).Moves(-60, -320, .3f, 1.2f), Pic("🦆", -460, -320, 170).Moves(-240, -320, .4f, 1.2f))),
                "Good morning, ducks!"),
            new("Fish on Monday, salad on Tuesday, apples every day!", "diet",
                View(Place.Kitchen, 1.5f, Mood.Day, Friend("bear", -600, Pose.Beg, 1.25f, -400), TableEdge(-190),
                    Other("tablet", ScreenTime, -150, -60, 400),
                    Spot("diet", Diet, 330, 10, 460, plate => plate.Turns(360, .1f, 1), Pic("🥕", 240, 450, 230).Floating().Moves(240, 230, .3f, .5f), Pic("🥕", 430, 450, 230).Floating().Moves(430, 240, .5f, .5f)),
                    Other("ball", "⚽", 760, -70, 300)),
                "Carrots, too, says Rabbit."),
            new("How do you live: do you sleep, eat, play and move well?", "lifestyle",
                View(Place.River, 1.3f, Mood.Day, lazy,
                    Spot("lifestyle", Lifestyle, 40, 10, 700, day => day.Turns(-360, .2f, 1.5f), new Instead { of = lazy }, Sofa(-700, -230), Friend("panda", -560, Pose.RideABike, .95f, -400).FacingRight()),
                    Table(700, -400, 460, 170), Other("boot", "👢", 590, -80, 290), Other("teapot", "🫖", 820, -90, 250)),
                "Change one small thing at a time."),
            new("Bear is tired, too. What does he do in Grandpa's hammock?", "relax",
                View(Place.River, 1.2f, Mood.Evening, Trees(-260), empty, weary,
                    Photo("relax", Relax, 265, new Instead { of = weary }, new Instead { of = empty },
                        Hammock(null, -260, -100).Wobbles(9, .1f, .4f), Friend("bear", -260, Pose.SitOnTheGround, 1.1f, -420).Feels(Feeling.Surprised), Pic("💫", -260, 240, 210).Floating().Comes(.5f)),
                    Photo("stretch", Doing("bear", Pose.WakeUp), -30),
                    Photo("go jogging", Doing("bear", Pose.Run), -325)),
                "Oops! Bears relax on the grass."));
    }

    // Where feet stand on a slope.
    static float Foot(float x, float steep) => -290 + MathF.Tan(steep * MathF.PI / 180) * x;

    // The higher he climbs, the lower lie the peaks, and soon the clouds as well.
    static Node Slope(int height, float steep, Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Mountains, hour), 1.6f, 0, 120 - height * 100,
    [
        height > 1 ? Stretched("scenery/cloud bank", 0, -60 - height * 30, 2300, 420) : null,
        Group("slope", 0, Foot(0, steep) + 50, 0, 0, Stretched(height > 3 ? "scenery/lawn snow" : "scenery/lawn", 0, -450, 2700, 900)).Turned(steep),
        .. with,
    ]);

    // Far below lie the clouds, other peaks and small valleys.
    static Node Top(params IEnumerable<IPiece?> with) => View(Place.Mountains, 1.6f, Mood.Evening,
    [
        Stretched("scenery/evening sky", 0, 150, 1960, 800),
        Stretched("scenery/far mountains", 0, 30, 2100, 330),
        Stretched("scenery/countryside", 0, -250, 2500, 440),
        Near("village", -790, -130, 190), Near("village", 330, -120, 160),
        Pic("☁️", -800, -330, 460).Floating(), Pic("☁️", -590, -430, 420).Floating(), Pic("☁️", 540, -330, 480).Floating(), Pic("☁️", 850, -430, 520).Floating(),
        Stretched("round piece/lawn snow", -160, -730, 1900, 900),
        .. with,
    ]);

    // He pushes it up a mountain, and on every page a word helps him on.
    public Node V8()
    {
        // Only the height follows the slope; the panda himself stays upright unless the caller
        // turns him, as on the bicycle. At x = -400 and 17 degrees, Foot gives -290 - 122, about
        // -412. In the lake he gets 0 for the steepness though the ground has 5, for water is
        // level and his feet then stay at -290.
        static Node Panda(float x, float steep, Pose pose, Sprite? holds = null, float size = 1.3f) => Friend("panda", x, pose, size, Foot(x, steep), holds).Floating();
        // Lifts the sofa by a fifth of its size above the ground line and tilts it with the slope,
        // so a smaller one still rests on the grass. With x = 150, 17 degrees and size 600 that is
        // -244 + 120 = -124. The sofa that rolls away adds the same 120 by hand in its Moves;
        // change both together.
        static Node Settee(float x, float steep, float size = 600) => Sofa(x, Foot(x, steep) + size * .2f, size).Turned(steep);
        // Each Lacks names the missing word, two wrong ones, question, sentence and ground, then
        // one node for before and the pieces for after. What should stay in both states is either
        // drawn twice, like the rucksack, or given to Slope or Top, like the lake and the big
        // sofa. The steepness of Slope must match that of its pieces. Heights run from 0 to 4,
        // then the top, then 1 on the way down: the view's shift falls from 120 to -280, clouds
        // begin at 2, and snow lies only at 4.
        return AskOnPages(Place.Mountains, "grandpa",
            Lacks("stretch", "diet, screen time", "Up the mountain with a sofa … Ouch, his back! What helps?", "Stretch! Up to the clouds!", Slope(0, 17, Mood.Day),
                AsOne(Panda(-400, 17, Pose.Push).AtIt().FacingRight().Feels(Feeling.Effort), Settee(150, 17)),
                Settee(200, 17), Pic("🪨", -90, Foot(-90, 17) + 50, 170).Floating(), Panda(-380, 17, Pose.WakeUp, size: 1.2f), Pic("🐦", -380, 370, 150).Floating().Comes(.4f)),
            Lacks("diet", "relax, stretch", "Pizza, pizza, pizza! What must he change?", "A better diet: carrots for hungry climbers!", Slope(1, 8, Mood.Day),
                AsOne(Panda(-520, 8, Pose.Eat, "🍕"), Pic("🎒", -60, -140, 420).Floating(), Pic("🍕", -130, 120, 230).Floating().Turned(-20), Pic("🍕", 30, 140, 230).Floating().Turned(25)),
                Panda(-520, 8, Pose.Eat, "🥕"), Pic("🥕", -130, 130, 230).Floating().Comes(.1f), Pic("🥦", 30, 140, 230).Floating().Comes(.3f), Pic("🎒", -60, -140, 420).Floating(), Rabbit(280, Pose.Cheer, 1, Foot(280, 8)).Floating()),
            Lacks("go jogging", "relax, diet", "The sofa is rolling away! What must he do now?", "Go jogging, Panda! Catch that sofa!", Slope(2, -17, Mood.Day),
                AsOne(Panda(-480, -17, Pose.Head, size: 1.15f).Feels(Feeling.Surprised), Pic("💨", -130, Foot(-130, -17) + 100, 240).Floating(), Settee(210, -17)),
                Settee(210, -17).Moves(300, Foot(300, -17) + 120, .1f, .5f), Panda(-160, -17, Pose.Run).FacingRight(), Pic("🦆", -500, Foot(-500, -17) + 80, 190).Floating(), Pic("🦆", -700, Foot(-700, -17) + 70, 170).Floating()),
            Lacks("screen time", "stretch, lifestyle", "An eagle! But Panda only sees his tablet. What must end?", "Screen time is over, says the eagle.", Slope(3, 10, Mood.Evening, Pic("🪨", 200, -125, 400).Floating()),
                AsOne(Panda(-440, 10, Pose.Read, ScreenTime), Pic("🦅", 200, 195, 440).Floating()),
                Panda(-440, 10, Pose.Head).Feels(Feeling.Surprised), Pic(ScreenTime, 200, 0, 270).Floating().Turned(12), Pic("🦅", 200, 215, 500).Floating()),
            Lacks("feel better", "go jogging, diet", "Panda fell into a cold lake. Soup will help him …", "Fox's soup! Now he feels better.", Slope(4, 5, Mood.Day, Oval(-300, -190, 1150, 190, "#5DB6F0"), Friend("fox", 220, Pose.Hold, 1.1f, -330, "🍲").Floating()),
                AsOne(Panda(-330, 0, Pose.Shoulders).Feels(Feeling.Sick).Trembles(), Pic("💦", -580, 230, 190).Floating(), Pic("💦", -80, 220, 190).Floating().Mirrored()),
                Panda(-330, 0, Pose.Cheer).Feels(Feeling.Yummy), Pic("❤️", -330, 470, 130).Floating().Comes(.2f)),
            Lacks("relax", "diet, go jogging", "Here's the top! What can he do on his sofa now?", "Relax, everybody! What a view.", Top(Pic("🚩", 300, -140, 360).Floating(), Sofa(-240, -180, 900)),
                Friend("panda", -240, Pose.SitOnTheGround, 1, -190).Feels(Feeling.Tired).Floating(),
                Friend("panda", -240, Pose.Sleep, .9f, -260).Floating(), Pic("💤", 60, 160, 200).Floating().Comes(.2f)),
            Lacks("lifestyle", "screen time, stretch", "How he eats, moves and sleeps: what's that?", "His new lifestyle: half sofa, half bicycle!", Slope(1, -8, Mood.Day),
                AsOne(Settee(-640, -8, 560), Panda(-200, -8, Pose.Eat, "🥕"), Pic("🚲", 230, -130, 460).Floating()),
                Cord("#8A5A3C", 12, new(-440, -160), new(-60, -170)), Settee(-640, -8, 560), Friend("🐦", -640, Pose.Stand, .8f, -130).Floating(), Panda(80, -8, Pose.RideABike).FacingRight().Turned(-8)))
            // On the boards, too, one sees what the words mean.
            .WithPictures([.. Words.Select(word => (word.Text, word.Picture))]);
    }
}
