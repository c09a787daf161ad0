/*
 * Holds the lesson's frame (cover, places, hosts and words), the scenes V1 to V4 and the pictures
 * drawn for them. PaintHats runs as a module initializer and registers each drawing under a name,
 * and the scenes later ask for it by that same name, as in Pic("zebra's back"). Nothing but the
 * text joins the two, so a name changed on one side must be changed on the other. Fence and Zebra
 * are the building blocks that the pages share.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>There are stripes behind the fence, and Fox is scared.</summary>
public sealed partial class C3_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Stripes and spots", "🦓");

    public override Place[] Places => [Place.Zoo, Place.Meadow, Place.Classroom, Place.Zoo, Place.Meadow, Place.Park, Place.Jungle, Place.Zoo];

    public override string[] Hosts => ["fox", "pip", "owl", "rabbit", "bear", "panda", "pip", "fox"];

    /// <summary>
    /// The order counts, because V2 passes five pages in the same order, from the zebra for stripes
    /// to the rabbit for fence. Move a word and its page has to move with it.
    /// </summary>
    static readonly Word[] words =
    [
        new("stripes", "stripes", "Black and white! These are stripes.", "A zebra has them. What are they?"),
        new("spots", "spots", "These are brown spots.", "They are brown and round. What are they?"),
        new("horn", "rhino's horn", "This is a horn. It's on the rhino's nose.", "Careful! It's hard, and it's on a head."),
        new("shell", "🐚", "I can hear the sea in a shell!", "It's a house, and the snail carries it."),
        new("fence", "fence", "This is a fence. Who is behind it?", "You can't see what is behind it. What is it?"),
    ];

    /// <summary>
    /// Half the height is added to Ground, so the lower edge stays at Ground - 30 however tall the
    /// fence is. Boards are 78 wide and stand 92 apart, which leaves gaps of 14. The cast drops the
    /// fraction: a width of 620 gives 6 boards, while the rails still run the full 620. A width
    /// under 92 gives rails without boards.
    /// </summary>
    static Node Fence(float x, float width, float height = 420) => Group("fence", x, Ground + height / 2 - 30, width, height,
    [
        Flat("rail", 0, height * .2f, width, 40, "#A9704A", 12),
        Flat("rail", 0, -height * .25f, width, 40, "#A9704A", 12),
        .. SideBySide((int)(width / 92), 92).Select(at => Flat("board", at, 0, 78, height, "#D59C68", 30)),
    ]);

    /// <summary>
    /// Hat and zebra are one group, so a single Moves on the result carries both.
    /// </summary>
    static Node Zebra(float x, float y) => Group("zebra", x, y, 480, 480, Pic("🦓", 0, 0, 480), Pic("striped-hat", -96, 238, 195));

    /// <summary>
    /// On all five pages the zebra is listed before the Fence, so the boards cover her lower part
    /// and only what rises above them is seen. In Moves the third number is the start and the
    /// fourth the length: on the first page the steps end at 0.9, 2.8 and 4.4 seconds, and each
    /// next one starts later than that. Keep this when changing a time, or two moves will pull at
    /// the same picture.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Look, Fox! Who is behind the fence?"), ("fox surprised", "I can see black and white stripes!")],
            Page(Place.Hills,
                Pic("zebra's back", 420, -230, 440).Moves(420, 130, .3f, .6f).Moves(640, 130, 1.3f, 1.5f).Moves(330, 130, 2.9f, 1.5f),
                Fence(480, 920),
                Friend("pip", -640, Pose.Point),
                Friend("fox", -270, Pose.Think))),
        ([("fox scared", "Stripes! Is it a tiger? Help!"), ("pip", "Where is its head? I can't see it.")],
            Page(Place.Hills,
                Pic("zebra's back", 330, 130, 440).Moves(600, 130, 1, 2).Moves(420, 130, 3.4f, 1.2f),
                Fence(480, 920),
                Pic("🌳", -700, 0, 720),
                Friend("fox", -100).Feels(Feeling.Scared).Does(Pose.Run, .8f).Walks(-770, .8f).Does(Pose.Eyes, 2.4f),
                Friend("pip", -260, Pose.Think),
                Big("🐅", -60, 330, 230).Comes(1).Leaves(3.2f))),
        ([("fox scared", "Now I can see two ears! Tigers have ears!"), ("pip", "Rabbits have ears, too, Fox.")],
            Page(Place.Hills,
                Pic("zebra's ears", 400, -140, 260).Moves(400, 95, .5f, 1).Turns(8, 2, .3f).Turns(-8, 2.5f, .3f).Turns(0, 3, .3f),
                Fence(480, 920),
                Pic("🌳", -700, 0, 720),
                Friend("fox", -770).Feels(Feeling.Scared).Trembles(),
                Friend("pip", -260, Pose.Ears).Does(Pose.Point, 3.4f))),
        ([("fox scared", "Oh no! Here comes the head!"), ("🦓", "Hello! Do you like my new hat?")],
            Page(Place.Hills,
                Zebra(470, -150).Moves(470, 70, 1.6f, 1.6f).Sounds("fx:pop", 3),
                Fence(480, 920),
                Pic("🌳", -700, 0, 720),
                Friend("fox", -770, Pose.Eyes).Feels(Feeling.Scared),
                Friend("pip", -260, Pose.Stand).Does(Pose.Cheer, 3.2f))),
        ([("pip laughs", "Ha, ha! It's only Zebra!"), ("fox shy", "Me? I'm not scared! What a nice hat, Zebra!")],
            Page(Place.Hills,
                Zebra(470, -90),
                Fence(480, 920, 250),
                Friend("fox", -900).Walks(-130, 1.4f).Does(Pose.Wave, 3.4f),
                Friend("pip", -520, Pose.Cheer),
                Big("💛", 120, 330, 160).Comes(4))))
        .Speaks("🦓", with: "mei");

    /// <summary>
    /// One page for each entry of words, in the same order. On the last one the rabbit comes before
    /// the Fence and rises by 240, from -210 to 30, so it is first hidden and then looks over the
    /// boards.
    /// </summary>
    public Node V2() => TellAndAsk(words, Telling.Photos).ToldOn(
        Page(Place.Meadow, Pic("🦓", 70, -110, 560)),
        Page(Place.Meadow, Pic("🐆", 70, -110, 560)),
        Page(Place.Meadow, Pic("🦏", 70, -110, 560), Pic("✨", -170, 60, 170).Comes(.8f).Leaves(1.6f)),
        Page(Place.Beach, Pic("🐚", 210, -170, 350), Friend("mouse", -60, Pose.Listen, .85f).Feels(Feeling.Surprised)),
        Page(Place.Meadow, Pic("🐇", 60, -210, 300).Moves(60, 30, .5f, .4f), Fence(65, 620, 330)));

    public Node V3() => WriteAlong(
        ("z", "This is the letter z.", "Across, down, and across again."),
        ("z", "z, z, zebra! Now you.", "Across, down, and across again."),
        ("z", "z, z, zoo!", "Write z again."),
        ("Z", "And this is the big Z.", "Across, down, and across again."));

    // From the beginning somebody with spotted ears runs to and fro behind the fence.
    public Node V4()
    {
        // What one line puts on the stage stays there for the next ones, so the lines can't be
        // reordered freely. The hat shows it: 🐆 wears it in the fourth line, takes it off in the
        // sixth, where it lies at 180 -130, and in the seventh the loose hat goes as 🦓 puts hers
        // on. Without that "striped-hat goes" there would be two hats.
        var talk = Dialogue(
            ("pip think at -740", "Zebra, where is your new hat?", "🦓 at -270 size 1.25, 🐆 at 590 900 size 1.2"),
            ("🦓 right", "It's on the fence.", "pip points"),
            ("pip surprised points", "No, it isn't. Who has it?", "🦓 right"),
            ("🐆 at 590 -345 wears striped-hat", "I have it! And look, I have spots!", "pip surprised"),
            ("🦓 right", "But it's my hat! I have stripes.", "💢 at 20 330 size .5, pip worried"),
            ("🐆 without striped-hat", "Oh, I'm sorry, Zebra. Here you are.", "💢 goes, striped-hat at 180 -130, pip happy"),
            ("🦓 right wears striped-hat", "Thank you! Do you want a hat, too?", "striped-hat goes, pip claps"),
            ("🐆 wears spotted-hat", "Yes, please! A hat with spots!", "pip happy paints at 120, spot on the nose at 120 20 size .2"))
            .Speaks("🦓", with: "mei").Speaks("🐆", with: "jun")
            .Behind(Fence(0, 1920, 330));
        // Only the first three get the runner, since in the fourth line 🐆 herself comes up with
        // the hat. The runs end at 1.6, 3.2 and 4.5 seconds, and each next one starts 0.3 later.
        foreach (var page in talk.Children.Take(3))
            page.Fill().Add(Figure("hat with ears", 640, 40, 230).Moves(160, 40, .3f, 1.3f).Moves(640, 40, 1.9f, 1.3f).Moves(330, 40, 3.5f, 1));
        return talk;
    }

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so the names are
    /// known before any scene asks for them. It must stay static, without parameters or result, and
    /// reachable from the whole module.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintHats()
    {
        // The stripes are 18 wide and 44 apart, so five of them span 4 * 44 + 18 = 194 across the
        // hat. They come after the 👒 in the list and so lie on top of it.
        Sprite.Paint("striped-hat", 512, () => Group("", 0, 0, 500, 500,
            [Pic("👒", 0, 0, 500), .. SideBySide(5, 44).Select(x => Scenic.Box(x - 4, -2, 18, 92, 9, "#39435C"))]));
        // Brim and crown come first and the brown spots after them; in another order the white
        // would cover the spots.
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
            // These paths count from the upper left corner with y growing downwards, unlike the
            // groups above, which count from their middle with y growing upwards. The tail is
            // drawn before the body, so the body covers its root near 452 300.
            Drawn.Line(canvas, "M 452 300 Q 500 230 474 130", "#C9CFDC", 22);
            // Starts exactly where the tail ends, at 474 130, so both points have to change
            // together.
            Drawn.Line(canvas, "M 474 130 L 466 78", "#39435C", 44);
            // The shape runs down to 512, the very edge of the canvas, and is cut off flat there.
            // Scenes have to keep that edge behind a fence.
            Drawn.Fill(canvas, "M 16 512 Q 20 268 130 236 Q 250 262 372 232 Q 492 262 496 512 Z", "#FFFFFF", "#CBD2E0");
            // The outermost stripes start lower, at y 330 here and 322 in the next line, because
            // the back slopes down at both ends and they would stick out of it otherwise.
            Drawn.Line(canvas, "M 62 330 Q 92 410 76 500 M 140 252 Q 172 370 150 500 M 224 262 Q 248 380 232 500", "#39435C", 30);
            Drawn.Line(canvas, "M 306 256 Q 326 380 310 500 M 382 250 Q 396 380 384 500 M 450 322 Q 458 410 450 500", "#39435C", 30);
        });
        Sprite.Paint("zebra's ears", 512, canvas =>
        {
            // Both centres lie 126 from the middle of the canvas at 256, so the ears mirror each
            // other.
            foreach (var x in new[] { 130, 382 })
            {
                // For x = 130 this gives "M 52 512 Q 12 190 130 40 Q 248 190 208 512 Z". The
                // numbers are whole, so no decimal comma of some culture can get into the path.
                Drawn.Fill(canvas, $"M {x - 78} 512 Q {x - 118} 190 {x} 40 Q {x + 118} 190 {x + 78} 512 Z", "#FFFFFF", "#CBD2E0");
                Drawn.Fill(canvas, $"M {x - 44} 512 Q {x - 66} 260 {x} 140 Q {x + 66} 260 {x + 44} 512 Z", "#FFC3CF", "#F59AB0");
                Drawn.Line(canvas, $"M {x - 40} 130 Q {x} 74 {x + 40} 130", "#39435C", 40);
            }
            // Three strands of mane fill the space between the ears. At their feet they stand at
            // 226, 256 and 286 and are 36 wide, so they reach from 208 to 304, just the gap that
            // the ears leave at the bottom.
            Drawn.Line(canvas, "M 226 500 L 214 330 M 256 500 V 290 M 286 500 L 298 330", "#39435C", 36);
        });
        // It grows out of a grey nose.
        Sprite.Paint("rhino's horn", 512, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(10, -170, 440, 170, "#B9B4C6", "#8E889E"),
            Scenic.Cut("M -130 150 Q -150 -70 90 -235 Q 50 -60 120 150 Q 0 200 -130 150 Z", 14, "#FFF3D6", "#D9BE8C"),
            Scenic.Stroke("M -108 90 Q 0 130 98 90 M -96 24 Q 0 60 74 22 M -66 -46 Q 0 -16 58 -48", 10, "#C9A86E")));
        // The oval fills 420 of the 500 units, so a picture asked for at size 100 shows a spot
        // about 84 wide and 76 high.
        Sprite.Paint("spot on the nose", 128, () => Group("", 0, 0, 500, 500, Scenic.Oval(0, 0, 420, 380, "#8A5A3C")));
        // The ears come first so that the hat sits over them. It uses "striped-hat", which is
        // registered further up; keep that order.
        Sprite.Paint("hat with ears", 512, () => Group("", 0, 0, 500, 500, Ear(-130), Ear(130), Pic("striped-hat", 0, 70, 360)));

        // The group has no size and only marks a point, from which the ovals take their offsets.
        // So one x moves the whole ear.
        static Node Ear(float x) => Group("ear", x, -110, 0, 0,
            Scenic.Oval(0, 0, 150, 170, "#FFB02E", "#F59A1B"),
            Scenic.Oval(0, -20, 84, 100, "#FFE2B0"),
            Scenic.Oval(-42, 52, 34, 28, "#7A4A2C"),
            Scenic.Oval(40, 56, 28, 24, "#7A4A2C"));
    }
}
