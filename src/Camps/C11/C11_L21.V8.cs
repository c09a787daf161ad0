/*
 * Builds the climb on which Panda pushes his sofa up a mountain, with one word of the lesson asked
 * on each page. V8 hands AskOnPages a row for each word: the answer, the wrong words, the
 * question, the closing line, the ground, the picture that asks, and the pieces that follow it.
 * Ground, feet and sofa are worked out from the same angle in degrees, so they agree only as long
 * as a row gives each helper the steep of its Slope. The height given to Slope lowers the peaks by
 * 100 a step, adds clouds from 2 on and snow from 4 on. Sofa and Red also serve V9.
 */
using static Kestova.Camps.Asking;

namespace Kestova.Camps;

// Panda goes out into the world, and the sofa goes with him.
public sealed partial class C11_L21
{
    /// <summary>
    /// Shoes, jumper, strokes and wheels in the other parts take this red, too. The headbands in
    /// Ready and in the Jogging picture spell out the same value, so a new red must be entered
    /// there as well if band and shoes are to match.
    /// </summary>
    static readonly Color Red = "#F2444E";

    /// <summary>
    /// Must stay below Red and in the same file: static fields are set in the order in which they
    /// are written, and above it Dyed would get a colour that has no value yet.
    /// </summary>
    static readonly Sprite RedShoe = Dyed("👟", Red);

    /// <summary>
    /// Here y is the middle of the picture, not the legs. Whoever wants the legs on a certain line
    /// adds .17 of the size to it, as Settee and Shrinking do.
    /// </summary>
    static Node Sofa(float x, float y = -250, float size = 620) => Pic("scenery/sofa", x, y, size);

    // Where feet stand on a slope.
    static float Foot(float x, float steep) => -290 + MathF.Tan(steep * MathF.PI / 180) * x;

    // The higher he climbs, the lower lie the peaks, and soon the clouds as well.
    static Node Slope(int height, float steep, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Mountains, hour, 1.6f, 0, 120 - height * 100,
    [
        height > 1 ? Stretched("scenery/cloud bank", 0, -60 - height * 30, 2300, 420) : null,
        Group("slope", 0, Foot(0, steep) + 50, 0, 0, Stretched(height > 3 ? "scenery/lawn snow" : "scenery/lawn", 0, -450, 2700, 900)).Turned(steep),
        .. with,
    ]);

    // Far below lie the clouds, other peaks and small valleys.
    static Node Top(params IEnumerable<IPiece?> with) => View(Place.Mountains, Mood.Evening, 1.6f,
    [
        Stretched("scenery/evening sky", 0, 150, 1960, 800),
        Stretched("scenery/far mountains", 0, 30, 2100, 330),
        Stretched("scenery/countryside", 0, -250, 2500, 440),
        Near("village", -790, -130, 190), Near("village", 330, -120, 160),
        Pic("☁️", -800, -330, 460), Pic("☁️", -590, -430, 420), Pic("☁️", 540, -330, 480), Pic("☁️", 850, -430, 520),
        Stretched("round piece/lawn snow", -160, -730, 1900, 900),
        .. with,
    ]);

    // He pushes it up a mountain, and on every page a word helps him on.
    public Node V8()
    {
        // His height comes from Foot, so he keeps to the ground wherever x puts him: at -500 on 14
        // degrees that is -290 - 125 = -415. The lake page passes 0 although its slope is 5, which
        // leaves him level at -290 in the water.
        static Node Panda(float x, float steep, Pose pose, Sprite? holds = null, float size = 1.3f) => Friend("panda", x, pose, size, Foot(x, steep), holds);
        // The lift grows with the size, because a larger picture reaches further below its middle:
        // 170 at size 1000, but 119 at 700. It is also turned by the same steep; with only one of
        // the two changed, the legs would leave the grass.
        static Node Settee(float x, float steep, float size = 1000) => Sofa(x, Foot(x, steep) + size * .17f, size).Turned(steep);
        // Its legs have left two tracks in the grass.
        static Node Tracks(float x, float steep) => AsOne(new[] { 0, 50 }.Select(down => Cord("#5E9B45", 16, new(-960, Foot(-960, steep) - down), new(x, Foot(x, steep) - down))));
        // A round picture 300 wide. The last page sets three of them at -290, 30 and 350, so steps
        // of 320 leave just 20 between them, and a larger oval would run into the next.
        static Node Hour(Sprite doing, float x) => AsOne(Oval(x, 320, 300, 300, Color.White, "#E6EEF7").Edged(10, "#FFC93C"), Pic(doing, x, 320, 240));
        // Each of the lesson's seven words is the answer once, and no row has its own answer among
        // its wrong words. A negative steep falls to the right, as on the jogging page with -8.
        // The sledge at the end doesn't use Foot: its riders are placed as on level ground within
        // one group, which is then turned by -9 and moved as a whole, so nobody slips off.
        return AskOnPages(Place.Mountains, "grandpa",
            Lacks("stretch", "diet, screen time, lifestyle", "Up the mountain with a sofa … Ouch, his back! What helps?", "Stretch! Up to the clouds!", Slope(0, 14, Mood.Day, Tracks(0, 14)),
                AsOne(Panda(-500, 14, Pose.Push).AtIt().FacingRight().Feels(Feeling.Effort), Settee(100, 14)),
                Settee(140, 14), Pic("🪨", -170, Foot(-170, 14) + 40, 190), Panda(-520, 14, Pose.WakeUp, size: 1.15f).Feels(Feeling.Happy), Pic("🐦", -170, Foot(-170, 14) + 190, 170).Comes(.4f)),
            Lacks("diet", "relax, stretch, go jogging", "Pizza, pizza, pizza! What must he change?", "A better diet: carrots for hungry climbers!", Slope(1, 8, Mood.Day),
                AsOne(Panda(-520, 8, Pose.Eat, "🍕"), Pic("🍕", -130, 120, 230).Turned(-20), Pic("🍕", 30, 140, 230).Turned(25), Pic("🎒", -60, -120, 460).Floating()),
                Panda(-520, 8, Pose.Eat, "🥕"), Pic("🥕", -130, 140, 230).Comes(.1f), Pic("🥦", 30, 150, 230).Comes(.3f), Pic("🎒", -60, -120, 460).Floating(), Rabbit(290, Pose.Cheer, 1, Foot(290, 8))),
            Lacks("go jogging", "relax, diet, feel better", "Rabbit runs past every morning. What does she love to do?", "Go jogging! And the sofa is coming, too!", Slope(2, -8, Mood.Day),
                AsOne(Settee(-480, -8), Friend("panda", -480, Pose.SitOnTheGround, 1, -150).Feels(Feeling.Surprised).Floating(), Rabbit(220, Pose.Run, 1.25f, Foot(220, -8)).FacingRight()),
                AsOne(Settee(-680, -8, 700), Pic("👟", -780, Foot(-780, -8) - 10, 150), Pic("👟", -580, Foot(-580, -8) - 10, 150)), Panda(-240, -8, Pose.Run, size: 1.2f).FacingRight(), Rabbit(180, Pose.Run, 1.1f, Foot(180, -8)).FacingRight()),
            Lacks("screen time", "stretch, lifestyle, diet", "An eagle! But Panda is looking at his tablet. What must stop?", "Screen time is over, says the eagle.", Slope(3, 10, Mood.Evening, Pic("🪨", 200, -125, 400).Floating()),
                AsOne(Panda(-440, 10, Pose.Hold, Game), Pic("🦅", 200, 195, 440)),
                Panda(-440, 10, Pose.Head).Feels(Feeling.Surprised), Pic(Game, 200, 0, 300).Turned(12), Pic("🦅", 200, 215, 500)),
            Lacks("feel better", "lifestyle, screen time, go jogging", "Panda fell into a cold lake. Hot soup made him …", "He feels better! And the pot is a good hat.", Slope(4, 5, Mood.Day, Oval(-300, -130, 1250, 170, "#5DB6F0")),
                AsOne(Panda(-400, 0, Pose.Hold, "soup").Feels(Feeling.Yummy), Pic("💦", -640, 180, 170), Friend("fox", 200, Pose.Clap, 1.15f, -340)),
                Panda(-400, 0, Pose.Cheer, size: 1.15f).Feels(Feeling.Laughs), Pic("pot", -400, 440, 280).Turned(180), Friend("fox", 200, Pose.Laugh, 1.15f, -340)),
            Lacks("relax", "lifestyle, go jogging, diet", "Here's the top! What can he do on his sofa now?", "Relax, everybody! What a view.", Top(Pic("🚩", 280, -10, 360), Sofa(-240, -180, 1150)),
                Friend("panda", -240, Pose.SitOnTheGround, 1.2f, -220).Feels(Feeling.Tired),
                Friend("panda", -240, Pose.Sleep, 1, -220), Pic("🦅", -240, 130, 300).Comes(.2f), Pic("💤", 60, 190, 200).Comes(.4f)),
            Lacks("lifestyle", "screen time, stretch, relax", "He eats well, he exercises, he sleeps. All that is his new …", "Lifestyle! And the sofa is a sledge now!", Slope(4, -9, Mood.Day),
                AsOne(Hour(Doing("panda", Pose.Eat, "🥕"), -290), Hour(Doing("panda", Pose.RideABike), 30), Hour(Doing("panda", Pose.SleepInBed), 350), Settee(120, -9, 800), Panda(-640, -9, Pose.Explain, size: 1)),
                Group("sledge", -260, 110, 0, 0, Sofa(0, -190, 1300), Friend("fox", -230, Pose.SitOnTheGround, .85f, -190).Feels(Feeling.Laughs).Floating(), Friend("panda", 0, Pose.Cheer, .95f, -250).Feels(Feeling.Laughs).Floating(),
                    Rabbit(230, Pose.SitOnTheGround, .85f, -190).Floating(), Pic("💨", -560, -330, 260)).Turned(-9).Moves(-120, 80, .1f, 1.2f)));
    }
}
