/*
 * Builds a quiz in which Bear's place changes from question to question, on one beach whose table,
 * box and hill stay put. V5 makes a view, a thing to choose and a closing page for each answer,
 * and ties them by the answer's text, so a name must be spelt alike wherever it occurs, down to
 * the stages of the cake. OnTheBeach marks a spot for each thing in each view, and the things are
 * handed those views. BeachThings paints the sprites that the scenes ask for by name, and the
 * runtime calls it before the scenes can be built.
 */
namespace Kestova.Camps;

// A day at the beach, from noon to night. A mouse has an eye on the cake.
public sealed partial class C4_L03
{
    // So wide is the table for which its places are measured.
    const float TableWidth = 800;

    // Bear goes where the child sends him, and says where he is.
    public Node V5()
    {
        // All six views carry all six spots, so a thing keeps its place while Bear, the tufts and
        // the light change. A new answer needs a view here, and also a spot, a thing, a page, a
        // question, a spoken line and a stage of the cake.
        var views = Group("views", 0, 0, World.Width, World.Height,
            new TurnsWithAnswers(),
            OnTheBeach("on the table", Mood.Day,
                Friend("bear", -660, Pose.Dance, 1.05f, -385).Feels(Feeling.Happy),
                DuneGrass(-760, -385, 620),
                Pic("🎶", -420, 330, 130)),
            OnTheBeach("under the table", Mood.Rain,
                Friend("bear", -660, Pose.Head, 1.1f, -385).Feels(Feeling.Surprised).Looks(8),
                DuneGrass(-760, -390, 620)),
            OnTheBeach("in the box", Mood.Day,
                Pic("rainbow", 100, 200, 1700),
                Friend("bear", -660, Pose.Think, 1.05f, -385).Feels(Feeling.Surprised).Looks(8)),
            OnTheBeach("over the table", Mood.Day,
                Friend("bear", -660, Pose.PointUp, 1.05f, -385).Feels(Feeling.Happy).Looks(6, -6)),
            OnTheBeach("on the hill", Mood.Evening,
                Friend("bear", -720, Pose.Run, 1.05f, -385).FacingRight().Feels(Feeling.Happy).Looks(6, 2),
                DuneGrass(-720, -385, 620)),
            OnTheBeach("ambulance", Mood.Night,
                WithSoreFoot(Friend("bear", -680, Pose.SitOnTheGround, 1.05f, -370)).OnFace(Pic("wreath", 0, 0, 0), -.08f, .95f).Feels(Feeling.Sad),
                DuneGrass(-740, -375, 620, Mood.Night)));
        // This order isn't that of the questions, which does no harm to the pages, as they are
        // looked up by Name.
        Node[] things =
        [
            Thing("under the table", 470, 280, AsOne(Pic("picnic rug", 0, -95, 520).Floating(), Mouse(0, -100, .9f, Pose.Sit))),
            Thing("on the table", 430, 280, Cake().Sized(1.42f).At(0, 40)),
            Thing("over the table", 280, 280, Pic("🎈", 0, 0, 276)),
            Thing("in the box", 400, 390, AsOne(Pic("box inside", 0, 0, 430), Pic("box", 0, 0, 430))),
            Thing("on the hill", 300, 260, Pic("🚩", 0, 0, 200)).Meant(),
            Thing("ambulance", 250, 220, Pic(Ambulance, 0, 0, 250)),
        ];
        var pages = Group("pages", 0, 0, World.Width, World.Height, DancesOnTheTable(), SitsUnderTheTable(), SitsInTheBox(), FliesOverTheTable(), StandsOnTheHill(), IsHelped());
        foreach (var thing in things)
        {
            // The things share one views group, and ComesAlive waits for that same group, so it
            // must be built before this loop. The names of the pages must match too, or the lookup
            // by thing.Name can't find them.
            thing.Add(new StandsInViews { Views = views });
            // The day is over with the last page.
            thing["right"].Add(new ComesAlive { Waits = views, Does = pages[thing.Name], Stays = thing.Name == "ambulance" });
        }
        // Both lists come from things, so entry i of one belongs to entry i of the other: sort or
        // filter things itself, not one list. The second text of each question has to be one of
        // these identifiers.
        var part = new CardQuizPart
        {
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = things,
            problems =
            [
                Ask("Bear wants to dance on the table!", "on the table"),
                Ask("Rain! Quick, under the table, Bear!", "under the table"),
                Ask("Oh, a box! Bear wants to sit in it.", "in the box"),
                Ask("Look, a balloon! Bear wants to fly over the table.", "over the table"),
                Ask("Now run up the hill, Bear!", "on the hill"),
                Ask("Ouch! Bear's foot is sore. Who can help?", "ambulance"),
            ],
        };
        // The order is from back to front: the things lie over the views, and a page lies over
        // both.
        return On(Place.Beach, Scene(part, [views, .. things, pages]))
            .Answering("bear",
                ("on the table", "La, la, la! I'm on the table!"),
                ("under the table", "Ha, ha! I'm dry under the table."),
                ("in the box", "Where am I? I'm in the box!"),
                ("over the table", "I can fly! I'm over the table!"),
                ("on the hill", "Hello! I'm on the hill!"),
                ("ambulance", "Wee-oo, wee-oo! Here comes the ambulance!"));
    }

    // The beach with its table, box, hill and ambulance. Only Bear is somewhere else each time, so nothing comes near when it's asked for.
    static Node OnTheBeach(string answer, Mood hour, params IEnumerable<IPiece?> with)
    {
        // Where they stand, and how large they are.
        Vector3 table = new(270, 0, 780), box = new(805, -225, 310), hill = new(-240, 30, 560), ambulance = new(-250, -290, 250);
        // Day has no case of its own and falls to white. The same light goes on hill and table, so
        // that they match the hour; Bear and whatever else is passed in keep their own colours.
        Color light = hour switch { Mood.Evening => "#FFDCC8", Mood.Night => "#8492D6", Mood.Rain => "#C9D6E4", _ => Color.White };
        // Z holds a width. With 780 the size is 780 / 800 = .975 and the top is 0 + 93.6, so the
        // spot on the table lies at x 270 - 87.75 = 182.25 and y 93.6 + 92.625, about 186. Move or
        // resize the table and its three spots follow.
        var (size, top) = (table.Z / TableWidth, table.Y + table.Z * .12f);
        // What is passed in goes after the hill and before the table, so Bear stands in front of
        // the one and behind the other. Box and ambulance get only a spot here, because they are
        // things and no part of the view.
        return Later(answer, Page(Place.Beach, hour,
        [
            Lit(light, Pic(TheHill, hill.X, hill.Y, hill.Z)),
            .. with,
            Lit(light, Pic("garden table", table.X, table.Y, table.Z)),
            Spot("on the table", table.X - 90 * size, top + 95 * size, size),
            Spot("under the table", table.X, table.Y - 190 * size, size),
            Spot("over the table", table.X + 190 * size, top + 290 * size, size),
            Spot("in the box", box.X, box.Y, box.Z / 430),
            Spot("on the hill", hill.X, hill.Y - hill.Z * .06f + 58, .8f),
            Spot("ambulance", ambulance.X, ambulance.Y, ambulance.Z / 250),
        ]));

        // A spot has no width or height and shows nothing: it carries a name, a position and a
        // scale. The box's scale is 310 / 430, about .72, where 430 is the width at which its
        // thing is drawn; the ambulance's is 250 / 250 = 1.
        static Node Spot(string name, float x, float y, float size) => Group(name, x, y, 0, 0).Sized(size);
    }

    /// <summary>
    /// The position stays 0, 0 since a thing's place on the beach is written down in the spots, not
    /// here.
    /// </summary>
    static Node Thing(string name, float width, float height, Node look) => Playing(name, 0, 0, width, height, look);

    // From question to question less of it is there.
    static Node Cake()
    {
        (string Answer, Sprite Left)[] rests = [("on the table", "🎂"), ("under the table", "🎂"), ("in the box", "🍰"), ("over the table", "🍰"), ("on the hill", "🍽️"), ("ambulance", "🍽️")];
        // The stages lie on one another at 0, 0, and TurnsWithAnswers has to be in the same node
        // as they are. Two answers share each sprite, yet each answer needs its own entry. In V5
        // the width becomes 210 * 1.42, about 298.
        return AsOne([new TurnsWithAnswers(), .. rests.Select(r => Later(r.Answer, Pic(r.Left, 0, 0, 210)))]);
    }

    /// <summary>
    /// Only Night changes the tint. The evening and rain views pass no hour, and so their grass has
    /// the colour of the day.
    /// </summary>
    static Node DuneGrass(float x, float y, float width, Mood hour = Mood.Day) => Lit(hour == Mood.Night ? "#8E8CC0" : "#FFDCA0", Pic("tufts", x, y, width));

    /// <summary>
    /// The order of the arguments changes on the way: Friend takes the pose before the size and y
    /// last.
    /// </summary>
    static Node Mouse(float x, float y, float size, Pose does) => Friend("🐁", x, does, size, y);

    // Cups and cake jump with him.
    static Node DancesOnTheTable() => Later("on the table", Page(Place.Beach,
        Pic("garden table", 0, -330, 1900),
        Friend("bear", -40, Pose.Dance, 1.02f, -215).Feels(Feeling.Laughs).Bobs(0, 30, at: .1f),
        Pic("🎂", 500, 60, 350).Turned(-16).Bobs(0, 60, at: .1f),
        Mouse(520, 205, 1.1f, Pose.Jump).Bobs(0, 70, at: .15f),
        Pic("☕", -420, 130, 210).Turned(24).Bobs(0, 50, at: .2f),
        Pic("🫖", -620, -40, 330).Turned(-14).Bobs(0, 60, at: .15f),
        Pic("🎶", 300, 400, 150).Bobs(0, 40, at: .3f)).Calm());

    // We sit there, too, and look out into the rain.
    static Node SitsUnderTheTable() => Later("under the table", Page(Place.Beach, Mood.Rain,
    [
        Friend("🐸", 240, Pose.Jump, .5f, -250).Bobs(0, 60, at: .2f),
        Pic("under the garden table", 0, 0, 1920),
        .. SideBySide(6, 300).Select((x, i) => Pic("💧", x + 40, 190 - i % 3 * 60, 50).Moves(x + 40, i % 3 * 90 - 90, i % 3 * .3f, .9f)),
        Pic("lamplight", -40, 60, 1700),
        Friend("bear", -330, Pose.SitOnTheGround, 1.3f, -400).Feels(Feeling.Laughs).Looks(6, 3),
        Pic("🏮", 60, 240, 220),
        Pic("🎂", 620, -240, 290),
        Mouse(350, -370, 1.5f, Pose.Eat),
    ]));

    // It is the mouse's room.
    static Node SitsInTheBox() => Later("in the box", Page(Place.Beach,
        Pic("rainbow", 100, 60, 1700),
        Pic("inside the box", 0, 0, 1920),
        Pic("🖼️", 400, 110, 160),
        Pic("box darkness", 0, 0, 1920),
        Friend("bear", -270, Pose.SitOnTheGround, 1.25f, -380).Feels(Feeling.Surprised).Looks(8, 3),
        Pic("🍰", 690, -280, 170),
        Mouse(480, -370, 1.7f, Pose.Wave),
        Pic("🔦", 260, -300, 190)));

    // Everything below is small.
    static Node FliesOverTheTable() => Later("over the table", View(Place.Beach, Mood.Day, 1.2f, 0, -50,
        // It has a bed of clouds.
        Friend("🐦", 610, Pose.Sit, .9f, 60).Feels(Feeling.Surprised),
        Pic("scenery/cloud", 640, 20, 760),
        Pic("scenery/small cloud", -740, 130, 560),
        Pic("garden table", -40, -210, 480).Floating(),
        Pic("🍽️", -110, -118, 90),
        Mouse(70, -135, .5f, Pose.Wave),
        Pic("box", 400, -290, 190),
        Friend("🐸", -440, Pose.Wave, .36f, -345),
        Pic("🎈", 90, 350, 290),
        Friend("bear", -40, Pose.PointUp, .55f, -80).Feels(Feeling.Laughs).Looks(2, 8)));

    // Far below lies the beach with the table.
    static Node StandsOnTheHill() => Later("on the hill", Page(Place.Beach, Mood.Evening,
        Stretched("scenery/evening sky", 0, 300, 2200, 860),
        Oval(330, 60, 520, 520, "#FFF3B0", "#FFB067"),
        Lit("#FFC9C4", Stretched("scenery/sea", 0, -190, 1960, 400)),
        Lit("#FFDCC8", Stretched("scenery/island", -640, -160, 760, 190)),
        Lit("#FFDCC8", Pic("garden table", -700, -70, 170), Pic("🎈", -700, 60, 60), Pic("box", -560, -115, 80), Pic("scenery/palm", -830, -20, 190)),
        Oval(150, -720, 1900, 1000, "#7CCB52"),
        Pic("🚩", 500, -100, 330),
        Friend("bear", 120, Pose.Wave, 1, -260).Feels(Feeling.Happy),
        Grass(130, -262, 420),
        Grass(500, -285, 300),
        Pic("🍃", -300, 260, 130).Moves(700, 330, 0, 2.5f),
        Pic("scenery/wildflowers", 800, -440, 560)));

    // It is a toy, and the mouse is its siren.
    static Node IsHelped() => Later("ambulance", Page(Place.Beach, Mood.Night,
        Pic("🌕", 560, 340, 230),
        WithSoreFoot(Friend("bear", -390, Pose.SitOnTheGround, 1.4f, -400)).OnFace(Pic("wreath", 0, 0, 0), -.08f, .95f).Feels(Feeling.Laughs).Looks(7, 6),
        DuneGrass(-440, -395, 1000, Mood.Night),
        Group("ambulance", 1100, -210, 0, 0,
            Pic("lamplight", -170, 0, 800),
            Mouse(40, 110, 1.2f, Pose.Cheer),
            Pic(Ambulance, 0, 0, 400)).Moves(420, -210, 0, 1),
        DuneGrass(720, -390, 620, Mood.Night)));
}

/// <summary>A table with a checked cloth, from near, from below and from above, and what is inside a box.</summary>
static class BeachThings
{
    /// <summary>
    /// Shared by the check on the table top and the even scallops of the hem, so that both change
    /// together.
    /// </summary>
    static readonly Color cloth = "#FF6F7D";

    /// <summary>
    /// The runtime calls this by itself, once, before other code of the module runs, so the names
    /// are known when a scene asks for them. For that it must stay static, without parameters or
    /// result, and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("garden table", 1280, canvas =>
        {
            // 1280 / 1.25 = 1024, so all the numbers below are in a square of 1024 units.
            canvas.Scale(1.25f);
            // The back legs come first and end at 880, the front ones at 962, which makes them
            // look farther away. Each pair is a mirror image: 196 + 36 = 232 and 1024 - 792 = 232.
            foreach (var x in new[] { 196, 792 }) Leg(canvas, x, 36, 400, 880, "#9A6238");
            foreach (var x in new[] { 84, 890 }) Leg(canvas, x, 50, 400, 962, "#C98B55");
            // It begins at 440 - 10 = 430, and the cloth, drawn later down to 444, hides that edge
            // and the tops of the legs.
            Hem(canvas, 40, 944, 440, 96);
            using var top = SKPath.ParseSvgPathData("M 176 330 H 848 Q 862 330 872 340 L 978 430 Q 986 444 968 444 H 56 Q 38 444 46 430 L 152 340 Q 162 330 176 330 Z");
            Clay.Fill(canvas, top, "#FFFDF8", "#FFEDE6");
            // From here on nothing is painted outside the cloth, so stripes and bars may run past
            // its rounded corners. This must come after legs and hem, or they would be cut away.
            canvas.ClipPath(top, antialias: true);
            using var check = new SKPaint { IsAntialias = true, Color = cloth.Fade(.55f) };
            // Steps of 2 paint six of the twelve columns and leave the cloth's own colour between
            // them.
            for (var i = 0; i < 12; i += 2)
            {
                // A column is 60 wide at the back and 78.5 in front. For i = 2 it runs from 272 to
                // 332 above and from 196.5 to 275 below, close to the red scallop of the same i.
                // Invariant keeps the decimal point, as a comma would split one number into two.
                using var stripe = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {152 + i * 60} 330 H {212 + i * 60} L {118 + i * 78.5f} 444 H {39.5f + i * 78.5f} Z"));
                canvas.DrawPath(stripe, check);
            }
            // The nearer bar is higher, 26 against 20. Where a bar crosses a stripe the faded
            // colour is painted twice, and that makes the check.
            foreach (var (y, high) in new[] { (344, 20), (386, 26) }) canvas.DrawRect(SKRect.Create(0, y, 1024, high), check);
        });
        // What is drawn lies between 224 and 800, as all that fills the stage.
        Sprite.Paint("under the garden table", 1920, canvas =>
        {
            canvas.Scale(1.875f);
            // The feet reach 770, below the edge of the sand at about 700, so the sand has to be
            // drawn after them.
            foreach (var x in new[] { 30, 924 }) Leg(canvas, x, 70, 280, 770, "#8A5632");
            Drawn.Fill(canvas, "M 0 712 Q 512 676 1024 712 V 830 H 0 Z", "#F6C86A", "#D9953F");
            Hem(canvas, -30, 1084, 290, 76);
            // This comes last because it hides the upper edge of the hem, which starts at 280.
            Drawn.Fill(canvas, "M 0 200 H 1024 V 296 H 0 Z", "#6B4028", "#9A6238");
        });
        Sprite.Paint("inside the box", 1920, canvas =>
        {
            canvas.Scale(1.875f);
            // Above this flap nothing is painted, so the rainbow that the page puts behind the box
            // can be seen.
            HillsAndBaskets.Board(canvas, "M 190 362 L 214 290 H 810 L 834 362 Z", "#F7D3A2", "#DDA76C");
            HillsAndBaskets.Board(canvas, "M -20 200 L 190 360 V 700 L -20 840 Z", "#E0AC72", "#8A5A3C");
            HillsAndBaskets.Board(canvas, "M 1044 200 L 834 360 V 700 L 1044 840 Z", "#E6B57D", "#8A5A3C");
            HillsAndBaskets.Board(canvas, "M 190 360 H 834 V 704 H 190 Z", "#D9A064", "#8A5A3C");
            // The back wall ends at 704 and the floor begins at 700: the overlap leaves no gap
            // between them.
            HillsAndBaskets.Board(canvas, "M 190 700 H 834 L 1044 840 H -20 Z", "#9A6A42", "#6B4028");
        });
        // Only the mouse's torch and the sky give light.
        Sprite.Paint("box darkness", 1024, canvas =>
        {
            // The beam is taken out of the darkness within this layer, and only the result goes
            // onto the canvas at Restore.
            canvas.SaveLayer();
            using var dark = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 300), new(0, 560), [(Color)"#2A153800", (Color)"#2A1538C8"], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(dark);
            // DstOut removes 235 of 255 parts, so about 8% of the darkness stays in the middle of
            // the beam. The blur softens its rim.
            using var beam = new SKPaint { BlendMode = SKBlendMode.DstOut, Color = SKColors.White.WithAlpha(235), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16) };
            // The tip must meet the torch in SitsInTheBox. Drawn 1920 wide, a unit is 1.875, so
            // 634, 664 becomes x 122 * 1.875, about 229, and y -285, beside the torch at 260,
            // -300. Move one and the other has to follow.
            using var cone = SKPath.ParseSvgPathData("M 634 664 L 240 380 Q 160 560 230 740 L 634 680 Z");
            canvas.DrawPath(cone, beam);
            canvas.DrawCircle(750, 640, 120, beam);
            canvas.Restore();
            using var light = new SKPaint { Color = (Color)"#FFE9A058", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12) };
            canvas.DrawPath(cone, light);
        });
        Sprite.Paint("lamplight", 512, canvas =>
        {
            // The last stop is at the radius of 256, the edge of the sprite, so the glow ends
            // there without a visible border.
            using var glow = new SKPaint { Shader = SKShader.CreateRadialGradient(new(256, 256), 256, [(Color)"#FFE9A0A8", (Color)"#FFD98048", (Color)"#FFD98000"], [0, .4f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(glow);
        });
        Sprite.Paint("picnic rug", 512, canvas => Drawn.Fill(canvas, "M 40 256 A 216 50 0 0 1 472 256 A 216 50 0 0 1 40 256 Z", "#FFE08A", "#F2BE4E"));
        Sprite.Paint("wreath", 512, canvas =>
        {
            // The outer flowers come first and the largest, in the middle, lies over its
            // neighbours. The f in the first entry is needed: it makes the type of the whole array
            // float.
            foreach (var (flower, x, y, size) in new[] { ("🌸", 90f, 300f, 130f), ("🌼", 422, 300, 130), ("🌼", 164, 236, 140), ("🌸", 348, 236, 140), ("🌺", 256, 214, 160) }) Drawn.PutAround(canvas, flower, x, y, size);
        });
    }

    /// <summary>
    /// The foot is .86 - .14 = .72 of the width. A leg at 84 that is 50 wide stands on 91 to 127.
    /// </summary>
    static void Leg(SKCanvas canvas, float x, float width, float top, float foot, Color wood) =>
        Drawn.Fill(canvas, FormattableString.Invariant($"M {x} {top} H {x + width} L {x + width * .86f} {foot} H {x + width * .14f} Z"), wood.Lighter(.12f), wood.Darker(.15f));

    // Its scallops are red and white.
    static void Hem(SKCanvas canvas, float x, float width, float y, float deep)
    {
        const int count = 12;
        var wide = width / count;
        // Each scallop is 1 unit wider than its share, so no thin gap shows between two. Straight
        // part and arc take .6 and .4 of the depth: a hem at 440 with 96 ends near 430 + 96 = 526.
        // As count is even, the row starts red and ends white.
        for (var i = 0; i < count; i++)
            Drawn.Fill(canvas, FormattableString.Invariant($"M {x + i * wide} {y - 10} h {wide + 1} v {deep * .6f} a {wide / 2} {deep * .4f} 0 0 1 {-wide - 1} 0 Z"),
                i % 2 == 0 ? cloth : "#FFFDF8", i % 2 == 0 ? cloth.Darker(.12f) : "#FFE4DC");
    }
}
