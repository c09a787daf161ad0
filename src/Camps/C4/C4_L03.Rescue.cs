/*
 * Tells in nine spoken pages how an ambulance comes for Bear, proves to be a toy and ends up on
 * his head. V4 keeps speaker, sentence and page together in one array, then splits it into the
 * talks of a TalkPart and the pages of its scene, which therefore match by position. OnHisHead and
 * SitInTheRiver help with the last pages and the end picture. Toys paints two sprites that these
 * pages fetch by name, and as a module initializer it has done so before V4 can run.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

// The ambulance comes for Bear's foot. It looks large only as long as it is near.
public sealed partial class C4_L03
{
    /// <summary>
    /// In a page, what is listed later lies in front. So Grass follows the friends who stand in it,
    /// the river water follows Bear's feet, and the third page puts Bear before the inside of the
    /// ambulance, to be seen through its window.
    /// </summary>
    public Node V4()
    {
        (string Who, string Line, Node Page)[] lines =
        [
            ("bear sad", "Ouch! My foot is sore!", Page(Place.Playground,
                Pic("scenery/slide", -560, 40, 1150),
                Friend("bear", -120, Pose.SitOnTheGround, 1.5f, -385).Feels(Feeling.Cries).Looks(6, 8),
                Grass(-100, -365, 1100),
                Pic("red foot", 165, -290, 240),
                Pic("scenery/flowers", 700, -190, 420).Floating(),
                Friend("🐞", 480, Pose.Stand, .7f, -330).Feels(Feeling.Worried),
                Grass(560, -345, 700),
                Pic("scenery/wildflowers", -790, -370, 560).Mirrored().Floating()).Calm()),
            ("jun", "Listen! Here comes the ambulance!", Page(Place.Playground,
                Friend("bear", -690, Pose.SitOnTheGround, .55f, -150).Feels(Feeling.Surprised),
                Friend("jun", -430, Pose.Listen, .55f, -150),
                Grass(-560, -155, 620),
                Pic("scenery/roses", -800, -260, 420).Floating(),
                Pic("toy ambulance", 1400, 10, 1250).Moves(400, 10, 0, 1.2f),
                Grass(420, -425, 1500),
                Pic("scenery/wildflowers", -560, -390, 460).Floating()).Bare(Furnishing.Swing)),
            // So he looks from inside it.
            ("bear surprised", "It's so small! I can't get in.", Page(Place.Playground,
                Friend("bear", 120, Pose.Stand, 2.3f, -1010).Feels(Feeling.Surprised).Looks(-6, 6),
                Pic("inside the ambulance", 0, 0, 1920).Floating(),
                Friend("🐞", -470, Pose.Wave, 1.3f, -330)).Calm()),
            ("jun", "Then sit on it!", Page(Place.Playground,
                Pic("🚑", -220, -190, 400),
                Friend("bear", -220, Pose.SitOnTheGround, 1.1f, -140).Feels(Feeling.Worried).Looks(0, 8),
                Friend("🐞", -560, Pose.Cheer, .6f, -340),
                Grass(-330, -355, 900),
                Pic("scenery/flowers", -820, -210, 380).Floating(),
                Friend("jun", 560, Pose.Point, 1.5f, -560)).Calm()),
            ("bear scared", "Whoa! It's rolling down the hill!", Page(Place.Hills,
                Scenic.Oval(-500, -700, 2900, 1400, "#7CCB52").Turned(-16),
                Pic("scenery/roses", -560, -60, 300).Turned(-8).Floating(),
                Pic("scenery/flowers", -170, -250, 260).Turned(-14).Floating(),
                Friend("jun", -690, Pose.Run, .5f, 60).FacingRight().Feels(Feeling.Scared),
                Group("ride", -300, 130, 0, 0,
                    Pic("💨", -330, -60, 220).Floating(),
                    Pic("🚑", 0, -60, 380).Floating(),
                    Friend("bear", 0, Pose.SitOnTheGround, 1.05f, -20).Feels(Feeling.Scared)).Turned(-18).Moves(180, -60, 0, 1),
                Friend("🐇", 770, Pose.Jump, .9f, -300).Feels(Feeling.Scared),
                Pic("scenery/bush", 770, -330, 460).Floating(),
                Pic("scenery/wildflowers", -780, -370, 560).Mirrored().Floating())),
            ("jun scared", "Look out! There's a river!", Page(Place.River,
                Scenic.Stretched("scenery/sea", 0, -330, 1960, 460),
                Friend("jun", -700, Pose.Shout, .6f, -95),
                Grass(-700, -95, 460),
                Pic("🚑", 330, 120, 300).Turned(28).Floating(),
                Friend("bear", 0, Pose.Jump, 1, -240).Turned(14).Feels(Feeling.Scared),
                Friend("🐸", 660, Pose.Stand, 1.2f, -480).Feels(Feeling.Scared),
                Pic("scenery/bush", 720, -400, 760).Floating(),
                Pic("reeds before us", -840, -330, 560).Floating())),
            ("bear content", "Ahhh! My foot is fine in here.", Page(Place.River,
                Friend("bear", -60, Pose.SitOnTheGround, 1.45f, -330).Feels(Feeling.Content),
                Pic("river water", 0, -190, 1920).Floating(),
                Pic("red foot", 210, -255, 230).Floating(),
                Pic("🐠", 480, -210, 200).Floating().Bobs(-30, 0, .2f),
                Pic("🐟", 650, -120, 130).Floating())),
            ("jun worried", "But where is the ambulance?", Page(Place.River,
                Scenic.Stretched("scenery/sea", 0, -330, 1960, 460),
                OnHisHead(Friend("bear", 330, Pose.Think, 1.1f, -430)).Feels(Feeling.Surprised),
                Scenic.Stretched("scenery/sea", 0, -420, 1960, 280),
                Pic("scenery/swell", 330, -300, 560).Floating(),
                Friend("jun", -430, Pose.Think, 1.5f, -640).Feels(Feeling.Worried).Looks(-8, 6),
                Pic("scenery/bush", -700, -400, 860).Floating(),
                Pic("reeds before us", 880, -330, 560).Floating())),
            ("jun laughs", "Ha, ha! It's on your head!", Page(Place.River,
                OnHisHead(Friend("bear", -250, Pose.Stand, 1.9f, -960)).Feels(Feeling.Laughs).Looks(0, -8),
                Friend("jun", 560, Pose.Point, 1.1f, -370).Feels(Feeling.Laughs),
                Grass(600, -365, 760)).Calm()),
        ];
        // Talks and pages both come from lines and keep its order, so a turn is added or moved by
        // changing one entry. Who carries the look as well, as in "bear sad".
        var part = new TalkPart { talks = [.. lines.Select(l => Turn((l.Who, l.Line)))] };
        // A page whose sentence ends with a question mark keeps playing. Of the nine sentences
        // that is the eighth, "But where is the ambulance?". Changing the last sign of a sentence
        // therefore changes how its page behaves too.
        foreach (var (line, talk) in lines.Zip(part.talks)) talk.keepPlaying = line.Line.EndsWith('?');
        // The end picture is added after the nine pages under the name "EndFrame" and hidden by
        // Later. It has no talk of its own, so it has to stay behind the pages that are matched
        // with one.
        return On(Place.Playground, Scene(part, [.. lines.Select(l => l.Page), Later("EndFrame", SitInTheRiver())]));
    }

    /// <summary>
    /// The ambulance has neither place nor size of its own here; the two numbers given to Behind
    /// set it on the bear. The same pair serves bears of size 1.1, 1.9 and 1.2. What comes back can
    /// still be given a feeling or a look.
    /// </summary>
    static Node OnHisHead(Node bear) => bear.Behind(Pic("toy ambulance", 0, 0, 0), -.66f, .8f);

    // In the evening both have their feet in the water.
    static Node SitInTheRiver() => Page(new Backdrop(Place.River, Mood.Evening),
        OnHisHead(Friend("bear", -330, Pose.SitOnTheGround, 1.2f, -330)).Feels(Feeling.Happy),
        Friend("jun", 270, Pose.SitOnTheGround, 1.2f, -330).Feels(Feeling.Happy),
        Pic("river water", 0, -240, 1920).Floating(),
        Pic("🐠", -20, -300, 170).Floating().Bobs(-30, 0, .2f));
}

static class Toys
{
    // A ladybird drives it, and there is no room for anybody else.
    [ModuleInitializer]
    internal static void Paint()
    {
        // Made of other sprites instead of strokes on a canvas. The second page and OnHisHead ask
        // for it by exactly this name.
        Sprite.Paint("toy ambulance", () => [Pic("🚑", 0, -60, 440), Pic("ladybird laughs", 40, 118, 190)]);
        // What is drawn lies between 224 and 800, as all that fills the stage.
        Sprite.Paint("inside the ambulance", 1920, canvas =>
        {
            // The canvas is 1920 wide, and 1920 / 1.875 = 1024, so the paths below count in units
            // of 1024. The stage shows 1080 of the 1920 in height, which is 576 units: from 224 to
            // 800. The wall and the panel reach past these edges on purpose.
            canvas.Scale(1.875f);
            const string pane = "M 150 290 H 874 Q 912 290 920 330 L 958 600 Q 962 640 920 640 H 104 Q 62 640 66 600 L 104 330 Q 112 290 150 290 Z";
            // The using saves the canvas and puts it back at the end, so both clips are gone
            // before the frame is drawn, while the scale set above it stays.
            using (new SKAutoCanvasRestore(canvas))
            {
                using var window = SKPath.ParseSvgPathData(pane);
                using var gleam = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(60), StrokeWidth = 26, Style = SKPaintStyle.Stroke };
                // The two gleams begin at 280, above the window's edge at 290, and are cut to its
                // shape. Nothing else is painted inside it, so the glass stays clear for whoever
                // is behind.
                canvas.ClipPath(window, SKClipOperation.Intersect, antialias: true);
                foreach (var x in new[] { 800, 850 }) canvas.DrawLine(x, 280, x - 110, 460, gleam);
                // Clips can only grow narrower. The inside of the window has to be dropped before
                // its outside is chosen, or nothing would be left to paint the wall on. The Save
                // after it keeps the count right for the using.
                canvas.Restore();
                canvas.Save();
                canvas.ClipPath(window, SKClipOperation.Difference, antialias: true);
                Drawn.Fill(canvas, "M -20 180 H 1044 V 850 H -20 Z", "#F4EEFF", "#C3B4EC");
            }
            // Drawn after the wall, so that it covers the seam where wall and glass meet.
            Drawn.Line(canvas, pane, "#8E7CC8", 12);
            Drawn.Fill(canvas, "M -20 676 Q 512 640 1044 676 V 850 H -20 Z", "#FF5C76", "#D9304E");
            Drawn.Line(canvas, "M 168 690 A 96 78 0 0 1 360 690", "#4A3F73", 22);
            // Two half circles of radius 20 make a round button, for 620 from x 600 to 640 and
            // back. The numbers are whole, so no culture can put a comma into the path.
            foreach (var (x, color) in new (int, Color)[] { (620, "#FFD84A"), (690, "#6BE08A"), (760, "#7CC8FF") }) Drawn.Fill(canvas, $"M {x - 20} 700 a 20 20 0 0 1 40 0 a 20 20 0 0 1 -40 0 Z", color, color.Darker(.15f));
        });
    }
}
