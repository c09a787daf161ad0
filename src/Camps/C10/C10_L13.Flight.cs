/*
 * Builds the scenes of two stories about the planets: V1, where Pip and Fox fly past them in a
 * cardboard box, and V2, where Owl shows them through his telescope. PaintFlight must have
 * registered the pictures that they ask for by name, and a module initializer sees to that. Both
 * methods first write their pages or stops into one array of texts and nodes, then derive views,
 * clips and times from it by index, so the order of the entries is the order of the telling. Small
 * helpers place the pictures, with coordinates relative to the group they stand in.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

// The fridge's box flies from planet to planet, and all of them look at it.
public sealed partial class C10_L13
{
    /// <summary>
    /// Keys under which PaintFlight registers pictures and V2 asks for them, so both sides have to
    /// use the same constant.
    /// </summary>
    const string Ring = "ring to wear", RedMountain = "red mountain of Mars", GreyMountain = "grey mountain at home";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so neither story has
    /// to ask for it. The attribute demands a static method without parameters or result that the
    /// whole module can reach.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintFlight()
    {
        Sprite.Paint("fridge", () => [Text("FRIDGE", 124, 0, 0, 600, color: "#8A5A3C", weight: 800)]);
        // The fill is clear and only the border, 46 wide, is seen, so whatever lies behind shows
        // through the hole.
        Sprite.Paint(Ring, () => [Group("ring", 0, -120, 600, 190, new Shape { Oval = true, Color = Color.Clear, Border = 46, BorderColor = "#F3C88A" })]);
        Mountain(RedMountain, "#FF9A6B", "#B5392A", "#FFF1E8");
        Mountain(GreyMountain, "#B9C4D6", "#6F7C95", "#FFFFFF");

        static void Mountain(string name, Color light, Color dark, Color snow) => Sprite.Paint(name, 512, canvas =>
        {
            // Here y grows downwards: the foot lies at 500 and the shoulders at 60. The curve
            // between the shoulders is pulled towards 20 but gets only half way, so the summit is
            // at 40.
            Drawn.Fill(canvas, "M 10 500 Q 150 380 196 60 Q 256 20 316 60 Q 362 380 502 500 Z", light, dark);
            // The cap repeats the points 196 60, 256 20 and 316 60 of the body, so both have one
            // outline at the top. Whoever moves the summit must change both paths, or the snow
            // comes away from the rock.
            Drawn.Fill(canvas, "M 186 130 Q 192 90 196 60 Q 256 20 316 60 Q 320 90 326 130 Q 290 170 262 130 Q 220 180 186 130 Z", snow, snow.Darker(.08f));
        });
    }

    /// <summary>Nothing but stars.</summary>
    static Node Stars() => Landscape(new(Place.Space) { Without = Furnishing.Planets }, 2.2f, 0, -360);

    /// <summary>
    /// The stars go in first and so lie behind all that is passed in.
    /// </summary>
    static Node Sky(params IEnumerable<IPiece?> with) => new Node("page") { With = { Stars(), with } }.Fill();

    /// <summary>
    /// The name may be that of any picture, not only of a planet: the sun, clouds and stones are
    /// placed with this too.
    /// </summary>
    static Node In(string planet, float x, float y, float size) => Pic(planet, x, y, size).Floating();

    /// <summary>The box from the kitchen, with whoever looks out of it.</summary>
    static Node Box(float x, float y, params IEnumerable<Node> crew) => Group("box", x, y, 0, 0,
    [
        .. crew,
        Flat("side", 0, 0, 660, 250, "#D9A06B", 26),
        Flat("edge", 0, 112, 690, 40, "#B97B4B", 16),
        Pic("fridge", -30, -20, 400),
        Pic("⭐", 250, -30, 110),
    ]);

    /// <summary>
    /// The group carries the position, so the box inside stays at 0, 0, and the tilt of 5 turns
    /// flame, box and crew together. The flame is 280 wide around x -440 and reaches to -300, while
    /// the side of the box begins at -330, so they overlap without a gap.
    /// </summary>
    static Node Ship(float x, float y, params IEnumerable<Node> crew) => Group("ship", x, y, 0, 0, Pic("🔥", -440, -10, 280).Turned(90).Wobbles(5, .1f, .3f), Box(0, 0, crew)).Turned(5);

    /// <summary>
    /// x counts from the middle of the box, not of the page. The defaults, -160 here and 150 for
    /// Fox, seat the two side by side; who sits alone gets an x of his own, such as 0.
    /// </summary>
    static Node Pip(Pose pose, float x = -160) => Friend("pip", x, pose, .95f, -50).FacingRight();

    /// <summary>
    /// The feet are at y -50, behind the cardboard, which reaches from -125 to 125, so only the
    /// upper part looks out.
    /// </summary>
    static Node Fox(Pose pose, float x = 150) => Friend("fox", x, pose, .95f, -50).FacingRight();

    /// <summary>
    /// The last statement gives each entry its view from its index: entry 0 gets x 0 and zoom 1,
    /// entry 3 gets x 120 and zoom 1.2. A page put in between therefore shifts the views of those
    /// after it.
    /// </summary>
    public Node V1()
    {
        // For the pages on the ground, the first two and the last two; those between them use Sky.
        static Node Garden(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Garden), zoom, 0, 60, with);
        ((string, string)[] Said, Node Page)[] told =
        [
            ([("pip happy", "Our spaceship is ready! Get in, Fox!")], Garden(1.4f, Box(230, -235, Pip(Pose.Beckon, 0)).Sized(1.2f), Friend("fox", -520, Pose.Think, 1.2f, -390))),
            ([("fox worried", "It says \"fridge\" on the box.")], Garden(1.9f, Box(330, -150, Pip(Pose.Cheer, 120)).Sized(1.45f), Friend("fox", -560, Pose.Point, 1.35f, -390).FacingRight())),
            ([("pip", "Three, two, one! Look, Mercury! It's the smallest planet.")], Sky(In("☀️", 860, 330, 1000), In(Mercury, 330, 0, 300), Ship(-420, -150, Pip(Pose.Point), Fox(Pose.Cheer)))),
            ([("fox tired", "Phew! Venus is hotter than Grandpa's soup!")], Sky(In(Venus, 480, 40, 720), In("💦", 20, 160, 170), Ship(-420, -190, Pip(Pose.Drink), Fox(Pose.Head)))),
            ([("pip", "Bye-bye, Earth! I can see Mum's washing line.")], Sky(In(Earth, 480, -110, 760), WashingLine(), Ship(-440, -60, Pip(Pose.Wave), Fox(Pose.UseATelescope)))),
            ([("fox", "Mars is red. One day people will fly to Mars.")], Sky(In(Mars, 480, 20, 740), Pic("🚀", -100, 400, 190).Floating().Turned(-60).Moves(180, 330, .2f, 2.4f), Ship(-440, -170, Pip(Pose.Clap), Fox(Pose.Point)))),
            ([("pip surprised", "Which planet is the biggest? This one! Jupiter!")], Sky(In(Jupiter, 400, 40, 1120), Ship(-620, -200, Pip(Pose.Head), Fox(Pose.Cheer)).Sized(.72f))),
            ([("fox happy", "Saturn has beautiful rings. Whee!")], Sky(In(Saturn, 330, 60, 1200), Friend("fox", -60, Pose.Skate, .85f, -150).FacingRight().Meant().Moves(560, -30, .4f, 2.4f), Ship(-620, -200, Pip(Pose.Clap, 0)).Sized(.8f))),
            ([("pip", "Uranus is lying on its side. Don't wake it!")], Sky(In(Uranus, 480, 40, 800), In("💤", 800, 400, 190), Ship(-460, -170, Pip(Pose.Hush), Fox(Pose.Hush)))),
            ([("fox worried", "That's Neptune, the last planet. It's so far from home!")],
                Sky(In(Neptune, 480, 20, 740), In("❄️", 60, 330, 130), In("❄️", 860, 330, 150), In("☀️", -400, 420, 80).Meant(), Ship(-460, -170, Pip(Pose.Think), Fox(Pose.Shoulders)))),
            ([("mum", "Pip! Fox! Dinner!")], Garden(1.3f, Hanging(-800, 260), Box(-330, -235, Pip(Pose.Ears).Feels(Feeling.Surprised), Fox(Pose.Ears).Feels(Feeling.Hungry)).Sized(1.1f), Friend("mum", 520, Pose.Shout, 1.3f, -390))),
            ([("pip happy", "Wait for us, Neptune. There are pancakes!")],
                Garden(1.5f, Hanging(-660, 400).Turns(6, .3f, .8f).Turns(-6, 1.1f, .8f), Pic("🥞", 520, -130, 620), Friend("pip", -260, Pose.Jump, 1.2f, -400).FacingRight(),
                    Friend("fox", 60, Pose.Beg, 1.1f, -400).FacingRight().Feels(Feeling.Hungry))),
        ];
        // The stars glide by while they fly.
        return ToldStories.InOnePicture(new C10_L13_V1(), Place.Space, [Stars()], [.. told.Select((t, i) => (t.Said, ViewOf(i * 40, 0, 1 + i % 2 * .2f), new[] { t.Page }))]);

        // It was one of Fox's balls all the time.
        static Node Hanging(float x, float size) => AsOne(Flat("thread", x, 400, 8, 400, Color.White, 4).Floating(), In(Neptune, x, 230 - size * .35f, size));

        // The line is 380 long around x 490, so it ends exactly at the poles, 300 and 680. The
        // clothes are 120 high around y 335 and reach 395, just over the line at 392. Zip stops at
        // the shorter list, so a fourth thing needs a fourth x or it is dropped.
        static Node WashingLine() => AsOne(
            Flat("pole", 300, 300, 14, 200, "#A9704A", 6), Flat("pole", 680, 300, 14, 200, "#A9704A", 6), Flat("line", 490, 392, 380, 8, Color.White, 4),
            AsOne(new Sprite[] { "👕", "🧦", "👗" }.Zip([385f, 490, 595], (thing, x) => Pic(thing, x, 335, 120).Floating().Wobbles(8, .2f))));
    }

    // All that Owl sees is as large as his telescope shows it.
    public Node V2()
    {
        (string[] Lines, Node Seen)[] stops =
        [
            (["Look through my telescope!", "Tonight the whole family is at home."], Eye(
                In("☀️", 0, 0, 250), In(Mercury, -160, 150, 130), In(Venus, 40, 230, 170), In(Earth, 225, 150, 170), In(Mars, 290, -30, 140),
                In(Jupiter, 170, -230, 260), In(Saturn, -70, -290, 240), In(Uranus, -250, -180, 190), In(Neptune, -300, 30, 170))),
            (["Mercury is always in a hurry.", "It runs round the sun in eighty-eight days."], Eye(
                In("☀️", 0, 0, 430), In(Mercury, -290, 0, 230).Moves(0, 280, .2f, .6f).Moves(290, 0, .8f, .6f).Moves(0, -280, 1.4f, .6f).Moves(-290, 0, 2, .6f).Moves(0, 280, 2.6f, .6f).Moves(290, 0, 3.2f, .6f))),
            (["Thick clouds hide Venus.", "It's the hottest planet of all."], AsOne(Eye(
                In(Venus, 0, 0, 620), In("🌡️", 270, 60, 330).Comes(3),
                In("☁️", -150, 130, 480).Moves(-700, 200, 2.6f, .8f), In("☁️", 170, 20, 500).Moves(800, 100, 2.6f, .8f), In("☁️", -90, -160, 480).Moves(-700, -260, 2.6f, .8f)), In("💦", -520, 330, 190))),
            (["On Mars there's a very high mountain.", "It's more than twice as high as ours."], Eye(
                In(RedMountain, -130, 200, 380), In(Mars, -130, -160, 520), In(GreyMountain, 250, 75, 150).Comes(2.6f), In(Earth, 250, -150, 330).Comes(2.6f))),
            (["Jupiter's red spot is a storm.", "It's wider than the whole Earth!"], Eye(
                In(Jupiter, -170, 60, 1150), In(Earth, 330, 150, 170).Moves(170, -235, 2.4f, 1).Turns(-360, 2.4f, 2))),
            (["Saturn's rings are ice and stones.", "May I borrow one?"], Eye(
                In(Saturn, 0, 40, 860), AsOne(new[] { (-330f, -105f), (-170, -110), (0, -70), (165, 0), (300, 90) }.Select((at, i) => In(i % 2 == 0 ? "🧊" : "🪨", at.Item1, at.Item2, 120).Wobbles(9, .1f + i * .2f))))),
            (["Uranus rolls along like a ball.", "It was the first one found with a telescope."], Eye(
                In(Uranus, -300, -30, 520).Moves(150, -30, .2f, 2.4f).Turns(-360, .2f, 2.4f))),
            (["Neptune has the fastest winds.", "Hold on to your hat!"], AsOne(Eye(
                In(Neptune, 60, -40, 560), In("👒", 60, 270, 330).Moves(900, 420, 2.4f, 1.2f).Turns(-200, 2.4f, 1.2f), In("💨", -300, 130, 260).Wobbles(6, .2f),
                In("💨", -290, -150, 220).Wobbles(6, .4f)), In("👒", -660, 420, 260).Moves(-1100, 480, 1.6f, .7f).Turns(-90, 1.6f, .7f))),
        ];
        // The lists run in step with the stops, but contentList is flat: count tells how many of
        // its lines belong to each stop. Eight stops of two lines give 16 lines and 8 clips, as
        // the lines of a stop are spoken in one clip. The views swing between x -30 and 30.
        var part = new C10_L13_V2
        {
            count = [.. stops.Select(s => s.Lines.Length)],
            state = [.. stops.Select((_, i) => ViewOf(i % 2 * 60 - 30, 0, 1.1f))],
            contentList = [.. stops.SelectMany(s => s.Lines)],
            clipList = [.. stops.Select(s => Spoken(string.Join(' ', s.Lines)))],
        };
        // Shares each clip among its lines by their number of letters and signs. The first stop
        // has lines of 26 and 36, so a clip of 6.2 seconds gives them 2.6 and 3.6. It needs the
        // finished clipList and so can't stand in the initializer above.
        part.time = [.. stops.SelectMany((s, i) => s.Lines.Select(line => part.clipList[i]!.Length * line.Length / s.Lines.Sum(l => l.Length)))];
        // C10_L13_V2 finds "BG", "tiff" and "tiff0" by these names as children of the scene. At
        // section 5, Saturn, it hides the first owl and shows the one with the ring; both stand at
        // the same place in the same pose, so only the ring seems to be new.
        return Scene(part,
        [
            new Node("BG") { With = { Landscape(new(Place.Hills, Mood.Night), 1.3f, 0, 40) } }.Fill(),
            Group("sections", 0, 0, World.Width, World.Height, stops.Select((s, i) =>
            {
                // Sections follow the order of stops, so section i belongs to view, count and clip
                // i.
                var section = Group("section", 0, 0, World.Width, World.Height, s.Seen);
                // The first section is there from the beginning; the others wait for their turn.
                return i == 0 ? section : Later(section);
            })),
            Named("tiff", Friend("owl", -660, Pose.UseATelescope, 1.15f).FacingRight()),
            Later("tiff0", Friend("owl", -660, Pose.UseATelescope, 1.15f, wears: Ring).FacingRight()),
            .. part.state.Select(view => view.target),
        ]);

        // The disc and its mask have a radius of 440 inside an oval of 950, which leaves a rim of
        // 35. What is passed in counts from the middle of the eye and is cut off at the mask: a
        // cloud 480 wide that moves to x -700 ends at -460 and is gone. What should be seen
        // outside, such as the hat on Owl's side, must stand beside the Eye in an AsOne.
        static Node Eye(params IEnumerable<IPiece?> seen) => Group("eye", 300, 75, 0, 0,
            Scenic.Oval(0, 0, 950, 950, "#F3C14B", "#B97B2B"),
            Group("seen", 0, 0, 880, 880, [new Shape { Color = "#1B1F55", Radius = 440 }, new Mask { Radius = 440 }, Stars(), .. seen]));
    }
}
