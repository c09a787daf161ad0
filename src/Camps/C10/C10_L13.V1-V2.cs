/*
 * Builds the scenes of two stories: in V1 Pip and Fox fly from planet to planet in a cardboard
 * box, and in V2 Owl looks through his telescope and then visits the planets himself. Most pages
 * in space come from Sight, which derives stars, sun, drifting things and coloured light from the
 * planet's index in planets; the page then adds what is its own. Both methods keep texts and nodes
 * together in one array, whose order decides views, clips and sections. V2 builds its stops twice,
 * because Owl needs a second look, with a ring, for the later part of the tour.
 */
namespace Kestova.Camps;

// The fridge's box flies from planet to planet, and all of them look at it.
public sealed partial class C10_L13
{
    /// <summary>
    /// PaintFlight registers the two pictures under these names, and the stop on Mars asks for them
    /// by the same constants.
    /// </summary>
    const string RedMountain = "red mountain of Mars", GreyMountain = "grey mountain at home";

    /// <summary>
    /// Runs once by itself, before other code of the module is used, so the painted names are known
    /// when V1 or V2 builds a scene.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintFlight()
    {
        Sprite.Paint("fridge", () => [Text("FRIDGE", 124, 0, 0, 600, color: "#8A5A3C", weight: 800)]);
        Mountain(RedMountain, "#FF9A6B", "#B5392A", "#FFF1E8");
        Mountain(GreyMountain, "#B9C4D6", "#6F7C95", "#FFFFFF");

        // Both mountains share these shapes and differ only in colour, so on Mars the eye compares
        // nothing but their size.
        static void Mountain(string name, Color light, Color dark, Color snow) => Sprite.Paint(name, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 10 500 Q 150 380 196 60 Q 256 20 316 60 Q 362 380 502 500 Z", light, dark);
            // The cap uses the same three summit points as the body above it, and its lower edge
            // hangs down in two arcs. A change to the summit has to be made in both paths.
            Drawn.Fill(canvas, "M 186 130 Q 192 90 196 60 Q 256 20 316 60 Q 320 90 326 130 Q 290 170 262 130 Q 220 180 186 130 Z", snow, snow.Darker(.08f));
        });
    }

    /// <summary>Nothing but stars.</summary>
    static Node Stars() => Landscape(new(Place.Space) { Without = Furnishing.Planets }, 2.2f, 0, -360);

    /// <summary>
    /// What is passed in comes after the stars and so lies in front of them. Pieces may be null,
    /// which Sight uses to leave out the sun.
    /// </summary>
    static Node Sky(params IEnumerable<IPiece?> with) => new Node("page") { With = { Stars(), with } }.Fill();

    // Each has a light of its own: warm beside the sun, and cold far away.
    static readonly Color[] light = ["#FF7A2A78", "#F0781E70", "#4FC8FF50", "#FF5A3C58", "#D8662E58", "#C04ADF50", "#6FF0F058", "#2A5AFF70"];

    /// <summary>
    /// The colours stand in the order of planets, one for each. A name that isn't in planets gives
    /// index -1, and the access throws.
    /// </summary>
    static Node Light(string planet) => Flat("light", 0, 0, 1960, 1120, light[Array.IndexOf(planets, planet)], 0);

    /// <summary>What one sees there: the sun gets smaller from planet to planet, and something else drifts by.</summary>
    static Node Sight(string planet, params IEnumerable<IPiece?> with)
    {
        // The planet's place in the row, from which sky, sun and light are worked out.
        var far = Array.IndexOf(planets, planet);
        // Uranus and Neptune fall to the last case, with ice and snow. The names are matched as
        // patterns and so have to be constants.
        var (left, right) = planet switch { Mercury or Mars => ("🪨", "🪨"), Venus or Earth => ("☁️", "☁️"), Jupiter => ("🌑", "🌕"), Saturn => ("🧊", "🪨"), _ => ("🧊", "❄️") };
        // The order is from back to front: the light lies over sky, sun and drifting things but
        // under the pieces of the page, which keep their own colours. The sun's size is 520 / (far
        // + .6), so 325 at index 1 and about 68 at index 7. Index 0 gets none here, as the pages
        // of Mercury bring a large sun of their own. The stars shift by 90 with each planet, and
        // their zoom goes through 2, 2.25 and 2.5 again and again.
        return Sky(
        [
            Landscape(new(Place.Space) { Without = Furnishing.Planets }, 2 + far % 3 * .25f, far * 90 - 300, -360),
            far > 0 ? Glowing("☀️", -850, 300, 520 / (far + .6f), 2.6f) : null,
            In(left, -900, -430, 430).Turned(-20), In(right, 880, -440, 520).Turned(25), Light(planet), .. with,
        ]);
    }

    /// <summary>
    /// Takes the name of any picture, so suns, clouds and flames float like the planets do.
    /// </summary>
    static Node In(string planet, float x, float y, float size) => Pic(planet, x, y, size).Floating();

    /// <summary>The box from the kitchen, with whoever looks out of it.</summary>
    static Node Box(float x, float y, params IEnumerable<Node> crew) => Group("box", x, y, 0, 0,
    [
        .. crew,
        // Its flaps hang down on both sides.
        Cut("M -326 -122 L -430 -40 L -400 10 L -318 -50 Z", 10, "#C98E5C", "#B97B4B").Earthen(), Cut("M 326 -122 L 430 -40 L 400 10 L 318 -50 Z", 10, "#C98E5C", "#B97B4B").Earthen(),
        Flat("side", 0, 0, 660, 250, "#D9A06B", 10).Earthen(),
        Flat("tape", 0, 0, 60, 250, "#EBC79B", 0).Earthen(),
        Pic("fridge", -30, -20, 400),
        Pic("⭐", 250, -30, 110),
    ]);

    /// <summary>
    /// Position and tilt belong to the group, so the box inside stays at 0, 0 and the flame keeps
    /// its place behind it at each angle.
    /// </summary>
    static Node Ship(float x, float y, params IEnumerable<Node> crew) => Group("ship", x, y, 0, 0, Pic("🔥", -440, -10, 280).Turned(90).Wobbles(5, .1f, .3f), Box(0, 0, crew)).Turned(5);

    /// <summary>
    /// Stands in the coordinates of the box, with the feet hidden behind its side. The default x
    /// leaves room for Fox on the right; on the page of the Earth the two change places, so both
    /// give an x there.
    /// </summary>
    static Node Pip(Pose pose, float x = -160) => Friend("pip", x, pose, .95f, -50).FacingRight();

    static Node Fox(Pose pose, float x = 150) => Friend("fox", x, pose, .95f, -50).FacingRight();

    /// <summary>
    /// The planet given to Sight chooses only the surroundings; the planet itself is placed by the
    /// page, and the two have to agree. Views come from the index: entry 2 gets x 80 and zoom 1,
    /// entry 3 gets x 120 and zoom 1.2.
    /// </summary>
    public Node V1()
    {
        ((string, string)[] Said, Node Page)[] told =
        [
            ([("pip happy", "Our spaceship is ready! Get in, Fox!")], View(Place.Garden, Mood.Day, 1.4f, Box(230, -235, Pip(Pose.Beckon, 0)).Sized(1.2f), Friend("fox", -520, Pose.Think, 1.2f, -390))),
            ([("fox worried", "It says \"fridge\" on the box.")], View(Place.Garden, Mood.Day, 1.9f, Box(330, -150, Pip(Pose.Cheer, 120)).Sized(1.45f), Friend("fox", -560, Pose.Point, 1.35f, -390).FacingRight())),
            ([("pip", "Three, two, one! Look, Mercury! It's the smallest planet.")], Sight(Mercury, In("☀️", 860, 330, 1000), In(Mercury, 330, 0, 300), Ship(-420, -150, Pip(Pose.Point), Fox(Pose.Cheer)))),
            ([("fox tired", "Phew! Venus is hotter than Grandpa's soup!")], Sight(Venus, In(Venus, 480, 40, 720), In("💦", 20, 160, 170), Ship(-420, -190, Pip(Pose.Drink), Fox(Pose.Head)))),
            ([("pip", "Bye-bye, Earth! I can see Mum's washing line.")], Sight(Earth, In(Earth, 480, -110, 760), WashingLine(), Ship(-440, -60, Fox(Pose.Wave, -150), Pip(Pose.UseATelescope, 170)))),
            ([("fox", "Mars is red. One day people will fly to Mars.")], Sight(Mars, In(Mars, 480, 20, 740), Pic(Spaceship, -100, 400, 190).Turned(-60).Moves(180, 330, .2f, 2.4f), Ship(-440, -170, Pip(Pose.Clap), Fox(Pose.Point)))),
            ([("pip surprised", "Which planet is the biggest? This one! Jupiter!")], Sight(Jupiter, In(Jupiter, 400, 40, 1120), Ship(-620, -200, Pip(Pose.Head), Fox(Pose.Cheer)).Sized(.72f))),
            ([("fox happy", "Saturn has beautiful rings. Whee!")], Sight(Saturn, In(Saturn, 330, 60, 1200), Friend("fox", -60, Pose.Skate, .85f, -150).FacingRight().Meant().Moves(560, -30, .4f, 2.4f), Ship(-620, -200, Pip(Pose.Clap, 0)).Sized(.8f))),
            ([("pip", "Uranus is lying on its side. Don't wake it!")], Sight(Uranus, In(Uranus, 480, 40, 800), In("💤", 800, 400, 190), Ship(-460, -170, Pip(Pose.Hush), Fox(Pose.Hush)))),
            ([("fox worried", "That's Neptune, the last planet. It's so far from home!")],
                Sight(Neptune, In(Neptune, 480, 20, 740), In("❄️", 60, 330, 130), In("❄️", 860, 330, 150), Ship(-460, -170, Pip(Pose.Think), Fox(Pose.Shoulders)))),
            ([("mum", "Pip! Fox! Dinner!")], View(Place.Garden, 1.3f, 0, 60, Hanging(-800, 260), Box(-330, -235, Pip(Pose.Ears).Feels(Feeling.Surprised), Fox(Pose.Ears).Feels(Feeling.Hungry)).Sized(1.1f), Friend("mum", 520, Pose.Shout, 1.3f, -390))),
            ([("pip happy", "Wait for us, Neptune. There are pancakes!")],
                View(Place.Garden, Mood.Day, 1.5f, Hanging(-660, 400).Turns(6, .3f, .8f).Turns(-6, 1.1f, .8f), Pic("🥞", 520, -130, 620), Friend("pip", -260, Pose.Jump, 1.2f, -400).FacingRight(),
                    Friend("fox", 60, Pose.Beg, 1.1f, -400).FacingRight().Feels(Feeling.Hungry))),
        ];
        // The stars glide by while they fly.
        return ToldStories.InOnePicture(new C10_L13_V1(), Place.Space, [Stars()], [.. told.Select((t, i) => (t.Said, ViewOf(i * 40, 0, 1 + i % 2 * .2f), new[] { t.Page }))]);

        // It was one of Fox's balls all the time.
        static Node Hanging(float x, float size) => AsOne(Flat("thread", x, 400, 8, 400, Color.White, 4), In(Neptune, x, 230 - size * .35f, size));

        // Poles at 300 and 680 hold a line of 380 around 490. The three things hang 105 apart, and
        // Zip pairs each with its x, so both lists must be equally long.
        static Node WashingLine() => AsOne(
            Flat("pole", 300, 300, 14, 200, "#A9704A", 6), Flat("pole", 680, 300, 14, 200, "#A9704A", 6), Flat("line", 490, 392, 380, 8, Color.White, 4),
            AsOne(new Sprite[] { "👕", "🧦", "👗" }.Zip([385f, 490, 595], (thing, x) => Pic(thing, x, 335, 120).Wobbles(8, .2f))));
    }

    // Owl looks through his telescope, and then he flies there himself.
    public Node V2()
    {
        (string[] Lines, Node Seen, Node Owl)[] Stops(bool borrowed)
        {
            // From Saturn on he wears a ring.
            Node Owl(float x, float y, Pose pose, float size = 1.1f, Feeling feels = Feeling.None, Sprite? wears = null)
            {
                // One half of the ring, as an arc from left to right: the flag 1 leads it over the
                // top, which is the far half, and 0 along the bottom, the near one. Height and
                // size grow with Owl, so the ring stays at the same part of his body: at y -350
                // and size 1.25 it lies at about -131.
                Node Half(int side) => AsOne(Stroke($"M -190 0 A 190 50 0 0 {(side > 0 ? 0 : 1)} 190 0", 34, "#F7C64B", "#D99A2B").At(x, y + 175 * size).Sized(size));
                // His boots can fly.
                var boots = y == Ground || y == -390 ? null : AsOne(new[] { -55, 45 }.Select(foot => In("🔥", x + foot * size, y - 45, 130).Turned(180).Wobbles(5, .1f, .3f)));
                // The flames above are left out when y is exactly Ground or -390, the height at
                // which he stands on Mars. A slightly different y counts as flying.
                var owl = Friend("owl", x, pose, size, y, wears: wears).FacingRight().Feels(feels).Meant();
                // The far half lies behind Owl and the near half before him, so the ring goes
                // round his body. Another order would lay it flat on him or hide it.
                return borrowed ? AsOne(boots, Half(-1), owl, Half(1)) : AsOne(boots, owl);
            }
            // The index counts here: C10_L13_V2 changes Owl's look at section 5, so Saturn must
            // stay the sixth stop. Mercury's moves go round the sun at 120, 40, and each starts
            // when the one before ends. Saturn's stones are given from the planet's middle, then
            // enlarged by 1.63 and shifted to 190, 60: x -330 becomes about -348.
            return
            [
                (["Look through my telescope!", "Tonight the whole family is at home."], Eye(
                    In("☀️", 0, 0, 250), In(Mercury, -160, 150, 130), In(Venus, 40, 230, 170), In(Earth, 225, 150, 170), In(Mars, 290, -30, 140),
                    In(Jupiter, 170, -230, 260), In(Saturn, -70, -290, 240), In(Uranus, -250, -180, 190), In(Neptune, -300, 30, 170)), Owl(-660, Ground, Pose.UseATelescope, 1.15f)),
                (["Mercury is always in a hurry.", "It runs round the sun in eighty-eight days."], Sight(Mercury,
                    Glowing("☀️", 120, 40, 620), In(Mercury, -330, 40, 300).Moves(120, 400, .2f, .6f).Moves(570, 40, .8f, .6f).Moves(120, -330, 1.4f, .6f).Moves(-330, 40, 2, .6f).Moves(120, 400, 2.6f, .6f).Moves(570, 40, 3.2f, .6f)),
                    Owl(-720, -330, Pose.Head, 1.05f, Feeling.Surprised)),
                (["Thick clouds hide Venus.", "It's the hottest planet of all."], Sight(Venus,
                    In(Venus, 260, 20, 980), In("☁️", 60, 260, 900).Moves(-1300, 300, 2.6f, .8f), In("☁️", 520, 50, 960).Moves(1500, 100, 2.6f, .8f), In("☁️", 140, -200, 900).Moves(-1300, -360, 2.6f, .8f),
                    In("💦", -420, 250, 230)), Owl(-610, -350, Pose.Drink, 1.25f, Feeling.Tired)),
                (["On Mars there's a very high mountain.", "It's more than twice as high as our highest one."], OnMars(Mood.Day,
                    In(RedMountain, 60, 50, 1000), In(GreyMountain, 660, -220, 420).Comes(2.6f), In(Earth, 660, 120, 210).Comes(2.6f)), Owl(-600, -390, Pose.PointUp, 1.2f)),
                (["Jupiter's red spot is a storm.", "It's wider than the whole Earth!"], Sight(Jupiter,
                    In(Jupiter, -200, 320, 1700), In(Earth, 800, 330, 210).Moves(300, -100, 2.4f, 1).Turns(-360, 2.4f, 2), In("💨", 560, -200, 260).Wobbles(8, .2f)), Owl(730, -390, Pose.Fall, .85f, Feeling.Scared)),
                (["Saturn's rings are ice and stones.", "May I borrow one?"], Sight(Saturn,
                    In(Saturn, 190, 60, 1400), AsOne(new[] { (-330f, -145f), (-170, -150), (0, -110), (165, -40), (300, 50) }.Select((at, i) => In(i % 2 == 0 ? "🧊" : "🪨", 190 + at.Item1 * 1.63f, 60 + at.Item2 * 1.63f, 190).Wobbles(9, .1f + i * .2f)))),
                    Owl(-700, -350, Pose.Beg, 1.25f)),
                (["Uranus rolls along like a ball.", "It was the first one found with a telescope."], Sight(Uranus,
                    In(Uranus, -600, 20, 860).Moves(-100, 20, .2f, 2.4f).Turns(-360, .2f, 2.4f)), Owl(620, -330, Pose.Run, 1.25f, Feeling.Scared)),
                (["Neptune has the fastest winds.", "Hold on to your hat!"], Sight(Neptune,
                    In(Neptune, -200, 20, 960), In("💨", 330, 200, 330).Mirrored().Wobbles(6, .2f), In("💨", 300, -200, 280).Mirrored().Wobbles(6, .4f), In("👒", 690, 330, 330).Moves(1300, 520, 2.4f, .9f).Turns(-200, 2.4f, .9f)),
                    Owl(660, -330, Pose.Head, 1.2f, Feeling.Surprised)),
            ];
        }
        // Two calls make separate nodes for the two looks. Lines and scenes are taken from the
        // first and only the owls from the second, paired by position.
        var (stops, later) = (Stops(false), Stops(true));
        // One clip speaks all the lines of a stop, while contentList holds the lines singly, and
        // count tells how many belong together.
        var part = new C10_L13_V2
        {
            count = [.. stops.Select(s => s.Lines.Length)],
            state = [.. stops.Select((_, i) => ViewOf(i % 2 * 60 - 30, 0, 1.1f))],
            contentList = [.. stops.SelectMany(s => s.Lines)],
            clipList = [.. stops.Select(s => Spoken(string.Join(' ', s.Lines)))],
        };
        // A line stays for its share of the clip, measured by its length. Saturn's lines have 34
        // and 17 letters and signs, so of a clip of 6 seconds they get 4 and 2. The clips must
        // exist before this runs.
        part.time = [.. stops.SelectMany((s, i) => s.Lines.Select(line => part.clipList[i]!.Length * line.Length / s.Lines.Sum(l => l.Length)))];
        // Each owl sits under "tiff" or "tiff0", and its section names it through Brings, in both
        // looks. So the part only has to swap the two parents at Saturn, and the right owl is seen
        // from there on. The nodes in Brings must be the very ones placed in the rows, so stops
        // and later may not be built anew for them.
        return Scene(part,
        [
            new Node("BG") { With = { Landscape(new(Place.Hills, Mood.Night), 1.3f, 0, 40) } }.Fill(),
            Group("sections", 0, 0, World.Width, World.Height, stops.Zip(later, (now, then) => Later(Group("section", 0, 0, World.Width, World.Height, now.Seen, new Brings { what = now.Owl }, new Brings { what = then.Owl })))),
            Named("tiff", AsOne(stops.Select(s => Later(s.Owl)))),
            Later("tiff0", AsOne(later.Select(s => Later(s.Owl)))),
            .. part.state.Select(view => view.target),
        ]);

        // Only the first stop looks through this; at the others Owl is there himself. The mask
        // cuts off what lies more than 440 from the middle, and the wider oval behind it remains
        // as a rim.
        static Node Eye(params IEnumerable<IPiece?> seen) => Group("eye", 300, 75, 0, 0,
            Oval(0, 0, 950, 950, "#F3C14B", "#B97B2B"),
            Group("seen", 0, 0, 880, 880, [new Shape { Color = "#1B1F55", Radius = 440 }, new Mask { Radius = 440 }, Stars(), .. seen]));
    }
}
