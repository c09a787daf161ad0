/*
 * Holds what the activities of this lesson share: its cover, places, hosts, words and phrases, the
 * fence, and the sprites painted for it. The words are read by index, so their order matters
 * beyond this list. The fence is built from plain shapes for a given width and height. PaintHats
 * registers the sprites under fixed names before other code of the module runs, and scenes then
 * ask for them by those names.
 */
namespace Kestova.Camps;

/// <summary>There are stripes behind the fence, and Fox is scared.</summary>
public sealed partial class C3_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Stripes and spots", "🦓");

    public override Place[] Places => [Place.Zoo, Place.Meadow, Place.Classroom, Place.Zoo, Place.Meadow, Place.Park, Place.Jungle, Place.Zoo];

    public override string[] Hosts => ["fox", "pip", "owl", "rabbit", "bear", "panda", "pip", "fox"];

    const string TheStripes = "stripes";

    /// <summary>
    /// V6 pairs these with its riddles by position and counts round them with a fixed 5, so a new
    /// or moved word needs a change there too. The body runs again at each access and builds a new
    /// array.
    /// </summary>
    public override Word[] Words =>
    [
        new("stripes", TheStripes, "Black and white! These are stripes.", "A zebra has them. What are they?"),
        new("spots", "spots", "These are brown spots.", "They are brown and round. What are they?"),
        new("horn", "rhino's horn", "This is a horn. It's on the rhino's nose.", "Careful! It's hard, and it grows on a nose."),
        new("shell", "🐚", "You can hear the sea in a shell!", "It's a house, and the snail carries it."),
        new("fence", "fence", "This is a fence. Who is behind it?", "It stands round the garden. What is it?"),
    ];

    public override Phrase[] Phrases => ["Stripes! Is it a tiger?", ("Where is its head?", "❓")];

    public override Phrase[] Tale => ["Behind the fence are stripes.", "A tiger?", "Fox is scared.", "A head comes up: it's only Zebra with her new hat."];

    /// <summary>
    /// The foot stays 30 below Ground for any height, because the middle is raised by half of it.
    /// Boards are 78 wide at steps of 92, which leaves gaps of 14, and their number is rounded
    /// down: 1080 gives 11. The rails come first, so the boards cover them.
    /// </summary>
    static Node Fence(float x, float width, float height = 420) => Group("fence", x, Ground + height / 2 - 30, width, height,
    [
        Flat("rail", 0, height * .2f, width, 40, "#A9704A", 12),
        Flat("rail", 0, -height * .25f, width, 40, "#A9704A", 12),
        .. SideBySide((int)(width / 92), 92).Select(at => Flat("board", at, 0, 78, height, "#D59C68", 30)),
    ]);

    /// <summary>
    /// The runtime calls this once when the module is loaded, before its other code, so no scene
    /// has to ask for it. For that it must stay static, without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintHats()
    {
        Sprite.Paint("striped-hat", 512, () => Group("", 0, 0, 500, 500,
            [Pic("👒", 0, 0, 500), .. SideBySide(5, 44).Select(x => Scenic.Box(x - 4, -2, 18, 92, 9, "#39435C"))]));
        // Brim, then crown, then spots: the last two spots lie on the brim and would vanish under
        // it if they were drawn sooner.
        Sprite.Paint("spotted-hat", 512, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(0, -70, 480, 170, "#FFFFFF", "#E3EAF3"),
            Scenic.Box(0, 50, 270, 230, 110, "#FFFFFF", "#EEF2F8"),
            Scenic.Oval(-70, 90, 62, 56, "#8A5A3C"),
            Scenic.Oval(30, 40, 70, 62, "#8A5A3C"),
            Scenic.Oval(78, 122, 44, 40, "#8A5A3C"),
            Scenic.Oval(-60, -8, 44, 40, "#8A5A3C"),
            Scenic.Oval(-160, -80, 60, 42, "#8A5A3C"),
            Scenic.Oval(150, -84, 60, 42, "#8A5A3C")));
        // All that is seen of her above a fence.
        Sprite.Paint("zebra's back", 512, canvas =>
        {
            // Here the canvas counts from the top left corner and downwards, unlike the groups,
            // which count from their middle and upwards. The tail comes before the body, which
            // covers its root; the stripes come after it.
            Drawn.Line(canvas, "M 452 300 Q 500 230 474 130", "#C9CFDC", 22);
            Drawn.Line(canvas, "M 474 130 L 466 78", "#39435C", 44);
            Drawn.Fill(canvas, "M 16 512 Q 20 268 130 236 Q 250 262 372 232 Q 492 262 496 512 Z", "#FFFFFF", "#CBD2E0");
            Drawn.Line(canvas, "M 62 330 Q 92 410 76 500 M 140 252 Q 172 370 150 500 M 224 262 Q 248 380 232 500", "#39435C", 30);
            Drawn.Line(canvas, "M 306 256 Q 326 380 310 500 M 382 250 Q 396 380 384 500 M 450 322 Q 458 410 450 500", "#39435C", 30);
        });
        Sprite.Paint("zebra's ears", 512, canvas =>
        {
            // The ears mirror each other about the middle, 256 - 126 and 256 + 126. Their curves
            // bend out by at most 118, so they stay on the canvas and do not touch.
            foreach (var x in new[] { 130, 382 })
            {
                Drawn.Fill(canvas, $"M {x - 78} 512 Q {x - 118} 190 {x} 40 Q {x + 118} 190 {x + 78} 512 Z", "#FFFFFF", "#CBD2E0");
                Drawn.Fill(canvas, $"M {x - 44} 512 Q {x - 66} 260 {x} 140 Q {x + 66} 260 {x + 44} 512 Z", "#FFC3CF", "#F59AB0");
                Drawn.Line(canvas, $"M {x - 40} 130 Q {x} 74 {x + 40} 130", "#39435C", 40);
            }
            Drawn.Line(canvas, "M 226 500 L 214 330 M 256 500 V 290 M 286 500 L 298 330", "#39435C", 36);
        });
        // The patches run over the edge, and the mask cuts them to a circle of radius 250 that
        // fits the hole.
        Sprite.Paint("cow's coat", 512, () => Group("", 0, 0, 500, 500,
            new Mask { Radius = 250 },
            Scenic.Box(0, 0, 512, 512, 0, "#FFFFFF", "#F1F1F4"),
            Scenic.Oval(-130, 120, 250, 200, "#2B2B33"),
            Scenic.Oval(-60, 70, 170, 150, "#2B2B33"),
            Scenic.Oval(150, -110, 230, 260, "#2B2B33"),
            Scenic.Oval(-150, -170, 120, 100, "#2B2B33")));
        // From so near that one sees little else of the rhino.
        Sprite.Paint("rhino's horn", 512, canvas => Drawn.Within(canvas, "M 90 20 H 422 Q 492 20 492 90 V 422 Q 492 492 422 492 H 90 Q 20 492 20 422 V 90 Q 20 20 90 20 Z", () =>
        {
            Drawn.Fill(canvas, "M 0 0 H 512 V 512 H 0 Z", "#8FD0FF", "#5DB5F2");
            // At 1150 the rhino is more than twice as wide as the canvas of 512; Within cuts it to
            // the rounded square, so little more than the horn is left.
            Drawn.Put(canvas, "🦏", -30, -60, 1150);
        }));
        Sprite.Paint("spot on the nose", 128, () => Group("", 0, 0, 500, 500, Scenic.Oval(0, 0, 420, 380, "#8A5A3C")));
    }
}
