/*
 * Tells a story in nine spoken lines, each with a picture that fills the stage, about Bear's sore
 * foot and an ambulance that turns out to be a toy. V4 keeps speaker, line and page together in
 * one array and draws both the talks and the pages from it, so they stay in step. The small
 * methods below it dress Bear and put him in the water. Toys paints the pictures that exist only
 * for this story and registers them by name; the pages ask for them by the same names.
 */
namespace Kestova.Camps;

// The ambulance comes for Bear's foot. It looks large only as long as it is near.
public sealed partial class C4_L03
{
    /// <summary>
    /// A new line needs its speaker, its text and its page in one entry, at the point where it is
    /// told. The final scene isn't in the array, because nobody speaks in it.
    /// </summary>
    public Node V4()
    {
        (string Who, string Line, Node Page)[] lines =
        [
            ("bear sad", "Ouch! My foot is sore!", Page(Place.Playground,
                Pic("scenery/slide", -560, 40, 1150),
                WithSoreFoot(Friend("bear", -120, Pose.SitOnTheGround, 1.5f, -360)).Feels(Feeling.Cries).Looks(6, 8),
                Grass(-60, -385, 1200),
                Pic("scenery/flowers", 700, -190, 420).Floating(),
                Friend("🐞", 480, Pose.Stand, .7f, -330).Feels(Feeling.Worried),
                Grass(560, -345, 700),
                Pic("scenery/wildflowers", -790, -370, 560).Mirrored().Floating()).Calm()),
            ("jun", "Listen! Here comes the ambulance!", Page(Place.Playground,
                WithSoreFoot(Friend("bear", -690, Pose.SitOnTheGround, .55f, -150)).Feels(Feeling.Surprised),
                Friend("jun", -430, Pose.Listen, .55f, -150),
                Grass(-560, -155, 620),
                Pic("scenery/roses", -800, -260, 420).Floating(),
                Pic("toy ambulance", 1400, 10, 1250).Moves(400, 10, 0, 1.2f),
                Grass(420, -425, 1500),
                Pic("scenery/wildflowers", -560, -390, 460).Floating()).Bare(Furnishing.Swing)),
            // So he looks from inside it.
            ("bear surprised", "It's so small! I can't get in.", Page(Place.Playground,
                Friend("bear", 120, Pose.Stand, 2.3f, -1010).Feels(Feeling.Surprised).Looks(-6, 6),
                Pic("inside the ambulance", 0, 0, 1920),
                Friend("🐞", -470, Pose.Wave, 1.3f, -330)).Calm()),
            ("jun", "Then sit on it!", Page(Place.Playground,
                Pic(Ambulance, -220, -190, 400),
                WithSoreFoot(Friend("bear", -220, Pose.SitOnTheGround, 1.1f, -140)).Feels(Feeling.Worried).Looks(0, 8),
                Friend("🐞", -560, Pose.Cheer, .6f, -340),
                Grass(-330, -355, 900),
                Pic("scenery/flowers", -820, -210, 380).Floating(),
                Friend("jun", 560, Pose.Point, 1.5f, -560)).Calm()),
            ("bear scared", "Whoa! It's rolling down the hill!", Page(Place.Hills,
                Oval(-500, -700, 2900, 1400, "#7CCB52").Turned(-16),
                Pic("scenery/roses", -560, -60, 300).Turned(-8),
                Pic("scenery/flowers", -170, -250, 260).Turned(-14),
                Friend("jun", -690, Pose.Run, .5f, 60).FacingRight().Feels(Feeling.Scared),
                Group("ride", -300, 130, 0, 0,
                    Pic("💨", -330, -60, 220),
                    Pic(Ambulance, 0, -60, 380).Floating(),
                    WithSoreFoot(Friend("bear", 0, Pose.SitOnTheGround, 1.05f, -20)).Feels(Feeling.Scared)).Turned(-18).Moves(180, -60, 0, 1),
                Friend("🐇", 770, Pose.Jump, .9f, -300).Feels(Feeling.Scared),
                Pic("scenery/bush", 770, -330, 460).Floating(),
                Pic("scenery/wildflowers", -780, -370, 560).Mirrored().Floating())),
            ("jun scared", "Look out! There's a river!", Page(Place.River,
                Stretched("scenery/sea", 0, -330, 1960, 460),
                Friend("jun", -700, Pose.Shout, .6f, -95),
                Grass(-700, -95, 460),
                Pic(Ambulance, 290, 330, 280).Turned(28),
                WithSoreFoot(Friend("bear", -100, Pose.SitOnTheGround, 1.05f, -170)).Turned(14).Feels(Feeling.Scared),
                Friend("🐸", 660, Pose.Stand, 1.2f, -480).Feels(Feeling.Scared),
                Pic("scenery/bush", 720, -400, 760),
                Pic("reeds before us", -840, -330, 560))),
            ("bear content", "Ahhh! My foot is fine in here.", Page(Place.River,
                InTheWater(Friend("bear", -330, Pose.SitOnTheGround, 1.55f, -440).Feels(Feeling.Content).Looks(6, 4)),
                Foot("bear's foot", 60, -185, 270),
                Foot("sore foot", 320, -110, 400),
                // It kisses it better.
                Pic("🐠", 620, -40, 300).Bobs(0, 30, .2f),
                Pic("💗", 500, 170, 110).Bobs(0, 40, at: .2f),
                Pic("reeds before us", 890, -330, 560))),
            ("jun worried", "But where is the ambulance?", Page(Place.River,
                InTheWater(OnHisHead(Friend("bear", 330, Pose.Think, 1.1f, -400)).Feels(Feeling.Surprised)),
                Friend("jun", -430, Pose.Think, 1.5f, -640).Feels(Feeling.Worried).Looks(-8, 6),
                Pic("scenery/bush", -700, -400, 860),
                Pic("reeds before us", 880, -330, 560))),
            ("jun laughs", "Ha, ha! It's on your head!", Page(Place.River,
                OnHisHead(Friend("bear", -250, Pose.Stand, 1.9f, -960)).Feels(Feeling.Laughs).Looks(0, -8),
                Friend("jun", 560, Pose.Point, 1.1f, -370).Feels(Feeling.Laughs),
                Grass(600, -365, 760)).Calm()),
        ];
        var part = new TalkPart { talks = [.. lines.Select(l => Turn((l.Who, l.Line)))] };
        // Only a line that ends with a question mark gets the flag. Here that is "But where is the
        // ambulance?", so changing the end of a sentence can change how it plays.
        foreach (var (line, talk) in lines.Zip(part.talks)) talk.keepPlaying = line.Line.EndsWith('?');
        // The pages are in the order of the talks. The evening scene is put after them under the
        // name "EndFrame" and is hidden at first.
        return On(Place.Playground, Scene(part, [.. lines.Select(l => l.Page), Later("EndFrame", SitInTheRiver())]));
    }

    /// <summary>
    /// The picture is made without place or size of its own, and the two fractions are handed to
    /// Behind. The same pair serves bears of size 1.1, 1.3 and 1.9.
    /// </summary>
    static Node OnHisHead(Node bear) => bear.Behind(Pic("toy ambulance", 0, 0, 0), -.66f, .8f);

    // He stretches it out to us.
    static Node WithSoreFoot(Node bear)
    {
        // Place and size are fractions of Bear's height, so the foot fits at any scale: at a
        // height of 1000 it lies 310 to the side and 345 down, and is 380 wide. It is added to
        // Bear himself, so it turns and rolls along with him.
        bear.Add(Pic("sore foot", bear.Height * .31f, bear.Height * -.345f, bear.Height * .38f));
        // The red of this shoe is also the fur colour given to "sore foot" in Paint, so the two
        // have to be changed together. The bear is returned so that callers can go on with his
        // feelings and looks.
        return bear.FacingRight().Dressed(shoes: "#F0564E", otherShoe: "#F6F6FC");
    }

    // Only chest and head look out of the river.
    static Node InTheWater(params Node[] who) => AsOne(
    [
        Stretched("scenery/sea", 0, -330, 1960, 460),
        .. who,
        Stretched("clear water", 0, -380, 1960, 400),
        .. who.Select(one => Pic("scenery/swell", one.Position.X, -262, one.Height * .7f)),
    ]);

    // Its heel is in the water.
    static Node Foot(string name, float x, float y, float size) => AsOne(Pic(name, x, y, size).Floating(), Pic("scenery/swell", x, y - size * .4f, size));

    // In the evening both have their feet in the water.
    static Node SitInTheRiver() => Page(Place.River, Mood.Evening,
        Lit("#FFB4D2",
            InTheWater(
                OnHisHead(Friend("bear", -480, Pose.SitOnTheGround, 1.3f, -430)).Feels(Feeling.Laughs).Looks(7, 4),
                Friend("jun", 470, Pose.SitOnTheGround, 1.3f, -430).Feels(Feeling.Happy).Looks(-7, 4)),
            Foot("sore foot", -110, -150, 300)),
        // The sun lies on the water.
        Lit("#FFA6B4", Stretched("lamplight", 40, -330, 1500, 460), Stretched("lamplight", 40, -330, 1100, 300)),
        Pic("🐠", 120, -110, 220).Bobs(0, 20, .2f));
}

/// <summary>
/// Its pictures are registered by a module initializer, which the runtime calls before other code
/// of this module is used, so they are known when V4 asks for them. Such a method has to stay
/// static, without parameters and visible within the module.
/// </summary>
static class Toys
{
    // We see it from below: five toes, and a plaster where it hurts.
    static void Foot(SKCanvas canvas, Color fur, Color pad, bool isSore)
    {
        // The toes mirror each other about x 256: 92 and 420 are both 164 away, 158 and 354 both
        // 98. They are painted before the sole, which covers their lower edges: the middle toe
        // ends at 156, and the sole begins at 136. On this canvas y grows downwards, unlike on the
        // stage.
        foreach (var (x, y, radius) in new[] { (92f, 196f, 50f), (158, 122, 58), (256, 92, 64), (354, 122, 58), (420, 196, 50) })
        {
            Round(x, y, radius, radius, fur);
            // The pad is a little over half as wide as its toe and lies 6 higher, so more fur is
            // left below it than above.
            Round(x, y - 6, radius * .58f, radius * .58f, pad);
        }
        using var sole = SKPath.ParseSvgPathData("M 256 500 C 160 500 136 440 112 360 C 72 240 130 136 256 136 C 382 136 440 240 400 360 C 376 440 352 500 256 500 Z");
        Clay.Fill(canvas, sole, fur.Lighter(.1f), fur.Darker(.2f), isWood: false);
        Round(256, 262, 112, 80, pad);
        Round(256, 424, 62, 48, pad);
        // Everything up to here belongs to both feet. The plaster comes after the pads because it
        // has to lie on them.
        if (!isSore) return;
        // Two turns in opposite directions make a cross from one and the same strip.
        foreach (var turn in new[] { -38, 38 })
        {
            canvas.Save();
            // The turn is about (256, 290), the middle of the strip, so both strips cross there.
            // Save and Restore keep the turns apart: without them the second would be added to the
            // first, and -38 and 38 would leave that strip level.
            canvas.RotateDegrees(turn, 256, 290);
            using var strip = SKPath.ParseSvgPathData("M 150 258 H 362 A 32 32 0 0 1 362 322 H 150 A 32 32 0 0 1 150 258 Z");
            Clay.Fill(canvas, strip, "#FFF6E2", "#F3D9B0", isWood: false);
            canvas.Restore();
        }

        void Round(float x, float y, float wide, float high, Color color)
        {
            // The gradient starts up and to the left of the middle, which makes a flat oval look
            // like a ball lit from there. For the middle toe, with radius 64, the bright point is
            // at about (234, 63) and the gradient reaches 109 from it, so the far rim comes close
            // to the darkest colour.
            using var ball = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateRadialGradient(new(x - wide * .35f, y - high * .45f), wide * 1.7f, [color.Lighter(.35f), color, color.Darker(.3f)], [0, .45f, 1], SKShaderTileMode.Clamp)
            };
            canvas.DrawOval(x, y, wide, high, ball);
        }
    }

    // A ladybird drives it, and there is no room for anybody else.
    [ModuleInitializer]
    internal static void Paint()
    {
        // The size of 512 is the space in which Foot has its numbers, so they can't be changed
        // apart from each other.
        Sprite.Paint("bear's foot", 512, canvas => Foot(canvas, "#A8684A", "#E0AE84", isSore: false));
        Sprite.Paint("sore foot", 512, canvas => Foot(canvas, "#F0564E", "#FF9C8E", isSore: true));
        // Whoever is in it fades into it.
        Sprite.Paint("clear water", 1024, canvas =>
        {
            // The sea needs a layer of its own, because the mask below works on whatever is
            // already there. Without the layer it would also fade what had been painted on the
            // canvas before.
            canvas.SaveLayer();
            ((Sprite)"scenery/sea").Paint(canvas, SKRect.Create(0, 0, 1024, 1024));
            // DstIn keeps the sea only as far as the mask is opaque; its white isn't seen. Down to
            // y 60 nothing is left, at 260 half of it, and from 460 on the whole. InTheWater lays
            // this over the bathers, so they vanish bit by bit towards the bottom.
            using var surface = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(0, 60), new(0, 460), [SKColors.Transparent, SKColors.White], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(surface);
            canvas.Restore();
        });
        // The ladybird comes after the ambulance, so she is drawn over it.
        Sprite.Paint("toy ambulance", () => [Pic(C4_L03.Ambulance, 0, -60, 440), Pic("ladybird laughs", 40, 118, 190)]);
        // What is drawn lies between 224 and 800, as all that fills the stage.
        Sprite.Paint("inside the ambulance", 1920, canvas =>
        {
            // 1920 divided by 1024 is 1.875, so the numbers below are in a space 1024 wide. The
            // stage's height of 1080 is 576 there, which in the middle of 1024 leaves 224 to 800.
            canvas.Scale(1.875f);
            // One outline is used three times: to keep the shine inside, to keep the wall outside,
            // and for the frame. A change here moves all three together.
            const string pane = "M 150 290 H 874 Q 912 290 920 330 L 958 600 Q 962 640 920 640 H 104 Q 62 640 66 600 L 104 330 Q 112 290 150 290 Z";
            Drawn.Within(canvas, pane, () => Drawn.Line(canvas, "M 800 280 L 690 460 M 850 280 L 740 460", "#FFFFFF3C", 26));
            // The wall leaves the pane empty, so Bear, who comes before this picture on his page,
            // can be seen through it.
            Drawn.Without(canvas, pane, () => Drawn.Fill(canvas, "M -20 180 H 1044 V 850 H -20 Z", "#F4EEFF", "#C3B4EC"));
            // Drawn after shine and wall, so that it covers the edge where both are cut off.
            Drawn.Line(canvas, pane, "#8E7CC8", 12);
            Drawn.Fill(canvas, "M -20 676 Q 512 640 1044 676 V 850 H -20 Z", "#FF5C76", "#D9304E");
            // The ends are 192 apart, twice the radius of 96, so this is just the upper half of a
            // wheel. Its top is at 612, above the lower edge of the window at 640, so it has to
            // come after wall and dashboard.
            Drawn.Line(canvas, "M 168 690 A 96 78 0 0 1 360 690", "#4A3F73", 22);
            // Two half circles of radius 20 make each button around (x, 700); for 620 it reaches
            // from 600 to 640. As x is a whole number, the path text has no decimal point, which
            // string interpolation would write differently in some cultures.
            foreach (var (x, color) in new (int, Color)[] { (620, "#FFD84A"), (690, "#6BE08A"), (760, "#7CC8FF") }) Drawn.Fill(canvas, $"M {x - 20} 700 a 20 20 0 0 1 40 0 a 20 20 0 0 1 -40 0 Z", color, color.Darker(.15f));
        });
    }
}
