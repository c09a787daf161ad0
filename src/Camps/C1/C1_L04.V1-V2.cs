/*
 * Builds two scenes around a sleeping Teddy: V1 tells a story of 21 pages in which friends tickle
 * him with feathers, and V2 offers invisible spots on his body to touch. Both first let Sleeps
 * fill their part with his sleeping, laughing, sneezing and waking looks, since Looks reads those
 * fields when the scene is put together. PlaceOf turns the shares in one table into points on his
 * picture, and the spots of V2 and the views of V1 both rest on it, so a change to his size or
 * picture touches both. Lines, views, spots and instruments are matched by their index, so their
 * lists must keep the same order.
 */
namespace Kestova.Camps;

// Teddy sleeps, and is tickled.
public sealed partial class C1_L04
{
    const string Feather = "tickling feather", HangingFeather = "feather from corner to corner", WhiteSplash = "splash of white paint";

    /// <summary>
    /// The runtime runs this before other code of the assembly uses its types, so the pictures are
    /// already registered by name when a scene asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintFeathersAndSplashes()
    {
        Sprite.Paint(Feather, 1024, PaintAFeather);
        Sprite.Paint(HangingFeather, 1024, canvas =>
        {
            // The feather is painted lying flat with its soft end at the right. A turn of 135
            // degrees clockwise about the middle brings that end to the lower left, and the scale
            // lets it fill the longer diagonal: the tip at x 1000 lands near (29, 995), where
            // without the scale it would stop near (167, 857).
            canvas.RotateDegrees(135, 512, 512);
            canvas.Scale(1.4f, 1.4f, 512, 512);
            PaintAFeather(canvas);
        });
        Sprite.Paint(WhiteSplash, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 250 120 Q 290 40 320 130 Q 400 90 380 180 Q 480 190 400 250 Q 440 330 350 330 Q 340 440 270 370 Q 200 450 180 350 Q 80 370 130 280 Q 40 230 140 200 Q 120 100 200 150 Q 220 150 250 120 Z", "#FFFFFF", "#E4E4EC");
            // Each drop is a circle made of two half arcs, because a single arc whose start and
            // end are the same point draws nothing.
            foreach (var (x, y, size) in new[] { (430, 110, 22), (90, 120, 26), (450, 380, 30), (90, 420, 20), (330, 470, 18) })
                Drawn.Fill(canvas, $"M {x - size} {y} A {size} {size} 0 0 1 {x + size} {y} A {size} {size} 0 0 1 {x - size} {y} Z", "#FFFFFF", "#E4E4EC");
        });
    }

    static void PaintAFeather(SKCanvas canvas)
    {
        const string vane = "M 300 500 C 400 380 660 330 850 400 Q 940 440 1000 512 Q 930 600 840 620 C 660 670 420 640 300 524 Z";
        Drawn.Fill(canvas, vane, "#FFFFFF", "#7FDCF2");
        // The barbs run up to y 330 and down to y 690, past the edge of the vane, so they are
        // drawn within the same outline that was filled before.
        Drawn.Within(canvas, vane, () =>
        {
            // From 360 in steps of 46, x leaves a remainder of 0, 2, 0, 2 when divided by 4, so
            // the two colours alternate. Another step may break that: one of 48 would give a
            // single colour.
            for (var x = 360; x < 980; x += 46) Drawn.Line(canvas, $"M {x} 512 Q {x + 60} 450 {x + 90} 330 M {x} 512 Q {x + 60} 580 {x + 80} 690", x % 4 == 0 ? "#58C4E4A0" : "#FF9FC480", 7);
        });
        // The shaft comes last, to cover the line at y 512 where the barbs meet. It starts at x 30
        // while the vane starts at 300, which leaves a bare end to hold.
        Drawn.Line(canvas, "M 30 512 Q 500 500 940 512", "#FFF6DC", 16);
    }

    /// <summary>
    /// Teddys is the side of his picture and Low is how far its middle is raised. Faces, lids and
    /// places are shares of Teddys, so they follow when it changes, but sizes such as the lids' 46
    /// do not.
    /// </summary>
    const float Teddys = 820, Low = 55;

    // Where the parts of Teddy's body are, as shares of his picture.
    static readonly (string Name, float X, float Y)[] places =
    [
        ("foot", -.39f, -.37f),
        ("sole", -.35f, -.3f),
        ("leg", .235f, -.325f),
        ("tummy", 0, -.2f),
        ("arm", -.235f, -.12f),
        ("hand", .352f, -.168f),
        ("neck", 0, .012f),
        ("nose", 0, .182f),
        ("ear", .148f, .365f),
    ];

    static Vector2 PlaceOf(string name)
    {
        // A place that nobody asks for lies in his middle.
        var (_, x, y) = places.FirstOrDefault(p => p.Name == name);
        // Low is added because Teddy's group has its middle at that height, while the shares are
        // counted from the middle of the picture. For the foot, (-.39, -.37) becomes about (-320,
        // -248). A misspelt name raises no error: it gives (0, 55).
        return new(x * Teddys, y * Teddys + Low);
    }

    /// <summary>He sleeps, laughs with closed eyes, or is awake.</summary>
    internal static Node Teddy(string how, bool awake = false, params IEnumerable<Node> with) =>
        Group(how, 0, Low, Teddys, Teddys, [Pic("🧸", 0, 0, Teddys), .. awake ? [] : new[] { -1, 1 }.Select(Lid), .. with]);

    // Here he lies stretched out, so that one sees each part of him.
    static Node LongTeddy(string how, bool awake = false, params IEnumerable<Node> with)
    {
        // Teddy is always told that he is awake here, so that he adds no lids of his own. The
        // stretched picture has its eyes elsewhere, so a sleeper gets lids moved to about (±61,
        // 198) instead of (±64, 190) and made slightly smaller.
        var teddy = Teddy(how, true, awake ? with : with.Concat(new[] { -1, 1 }.Select(side =>
        {
            var lid = Lid(side);
            (lid.Position, lid.Scale) = (new(side * .074f * Teddys, .241f * Teddys), new(.95f, .95f));
            return lid;
        })));
        // Teddy puts the picture first among the children, and teddy[0] counts on that.
        teddy[0].Get<Picture>()!.Sprite = StretchedOut;
        // He sits on the ground wherever that is.
        teddy[0].Floating();
        // This dark oval takes the first place, under the picture. It has to be added after the
        // lines above, because from here on teddy[0] is no longer the picture.
        teddy.Add(Oval(0, -.46f * Teddys, .84f * Teddys, 70, "#1B2A2050"), 0);
        return teddy;
    }

    /// <summary>
    /// A patch in the colour of the fur hides the open eye, and a line over it draws the closed
    /// one. Its nine points run from x -20 to 20 and follow half a sine wave, so both ends lie at 0
    /// and the middle hangs 8 lower.
    /// </summary>
    static Node Lid(int side) => Group("lid", side * .078f * Teddys, .232f * Teddys, 46, 46,
        new Shape { Color = "#DE9148", Radius = 23, Touchable = false },
        new Node("line")
        {
            With = { new Line
        {
            Points = [.. Enumerable.Range(0, 9).Select(i => new Vector2(i * 5 - 20, -8 * MathF.Sin(i * MathF.PI / 8)))],
            Thickness = 7,
            Color = "#5B3524",
            Touchable = false,
        } }
        });

    /// <summary>
    /// Fills the looks that both scenes share. Only the sleeping one is not wrapped in Later, as it
    /// is the look a scene begins with. The two sneezing looks are in order: first he breathes in,
    /// then he sneezes.
    /// </summary>
    static void Sleeps(SleeperPart part)
    {
        part.sleepObj = LongTeddy("asleep", with: Big("💤", 300, 330, 190));
        part.laughObjects = [Later(Shaking(-4, 1.05f, .98f)), Later(Shaking(4, .97f, 1.05f))];
        part.sneezeObjects = [Later(LongTeddy("breathes in").Turned(5).Sized(1.06f)), Later(LongTeddy("sneezes", with: [Mouth(120, 130), Pic("💨", 290, .08f * Teddys, 330), Pic("💨", -290, .08f * Teddys, 330).Mirrored()]).Turned(-4).Sized(.95f))];
        part.wakeObj = Later(LongTeddy("awake", awake: true, with: [Happy(), Big("☀️", 330, 330, 200)]));
    }

    // His whole tummy shakes.
    static Node Shaking(float lean, float wide, float high)
    {
        // The two laughing looks lean to opposite sides, and one is wide and low while the other
        // is narrow and high, so that changing between them looks like shaking.
        var teddy = LongTeddy("laughs", with: Smile()).Turned(lean);
        teddy.Scale = new(wide, high);
        return teddy;
    }

    // He smiles in his sleep.
    static Node Smile() => AsOne(Stroke("M -62 0 Q 0 62 62 0", 14, "#5B3524").At(0, .118f * Teddys), Oval(-118, .165f * Teddys, 74, 46, "#FF7F7F70"), Oval(118, .165f * Teddys, 74, 46, "#FF7F7F70"));

    // Awake, he laughs with shining eyes.
    static Node Happy() => AsOne([Smile(), Cut("M -72 0 Q 0 24 72 0 Q 62 84 0 84 Q -62 84 -72 0 Z", 0, "#8E2B3A", "#5F1826").At(0, .118f * Teddys), Oval(0, .118f * Teddys - 62, 66, 32, "#FF9A9A", "#E86A74"), .. new[] { -1, 1 }.SelectMany(side => new[]
    {
        Oval(side * .074f * Teddys, .241f * Teddys, 50, 60, "#4A2A1C", "#24120C"),
        Oval(side * .074f * Teddys - 8, .241f * Teddys + 12, 18, 20, "#FFFFFF"),
    })]);

    /// <summary>
    /// The tongue is placed by shares of the mouth so that it stays inside at any size: it reaches
    /// from .04 to .46 of the height below the middle, and the mouth ends at .5.
    /// </summary>
    static Node Mouth(float wide, float high) => AsOne(
        Oval(0, .095f * Teddys, wide, high, "#8E2B3A", "#5F1826"),
        Oval(0, .095f * Teddys - high * .25f, wide * .6f, high * .42f, "#FF9A9A", "#E86A74"));

    /// <summary>
    /// Sleeps must have run on the part before this, as sleepObj and wakeObj are taken to be set.
    /// </summary>
    static Node[] Looks(SleeperPart part) => [part.sleepObj!, .. part.laughObjects, .. part.sneezeObjects, part.wakeObj!];

    /// <summary>A feather that hangs with its soft end where a finger is.</summary>
    internal static Node Plume() => new("feather") { Size = new(290, 290), With = { new Picture(HangingFeather) { Touchable = false } } };

    /// <summary>A place on Teddy to touch.</summary>
    internal static Node Spot(string name)
    {
        // The tummy gets a spot about twice as wide as the others. PlaceOf already includes Low,
        // so a spot belongs beside Teddy in the scene and not inside his group.
        var (place, size) = (PlaceOf(name), name == "tummy" ? 230 : 112);
        return Group(name, place.X, place.Y, size, size, new Shape { Oval = true, Color = Color.Clear });
    }

    /// <summary>Somebody whose feather ends at a point, and comes there from a direction: 0 is the right, 90 above.</summary>
    internal static Node Tickler(string who, Vector2 tip, float size, float from, bool right = false, float lean = 0)
    {
        // Where the pointing hand is on a friend 500 high, measured from the feet, and the length
        // of the feather at size 1. They must fit the pose's picture, or the feather floats beside
        // the hand.
        const float armsLength = 190, armsHeight = 264, quill = 290;
        var friend = Friend(who, 0, Pose.Point, size);
        friend.Get<Actor>()!.FacesRight = right;
        var hand = new Vector2(right ? armsLength : -armsLength, armsHeight) * friend.Height / 500;
        // Works backwards from the tip: go one feather's length in the direction it comes from to
        // find the hand, then take away the way from feet to hand. With size 1.2 and from 168, the
        // hand is about 340 to the left of the tip and 72 above it. The hand is turned by lean as
        // well, since the whole friend is turned at the end.
        friend.Position = tip + Turned(new(quill * size, 0), from) - Turned(hand, lean);
        // Children are placed from the friend's middle, hence the half height taken off. The
        // feather points back along from, and lean is subtracted because the friend's own turn
        // adds it again.
        friend.Add(Group("in the hand", hand.X, hand.Y - friend.Height / 2, 0, 0, Held(quill * size).Turned(from + 180 - lean)).Wobbles(9, .2f).Wobbles(9, .8f));
        return friend.Turned(lean);

        static Vector2 Turned(Vector2 way, float degrees) => Vector2.Transform(way, Matrix3x2.CreateRotation(degrees * MathF.PI / 180));

        static Node Held(float length)
        {
            var feather = Pic(Feather, 0, 0, length * 1.05f);
            // The feather turns about its bare end, so that this end stays in the hand. From there
            // to the soft tip is about .94 of the picture, and the 1.05 above makes up for most of
            // the rest.
            feather.Pivot = new(.04f, .5f);
            return feather;
        }
    }

    // Small friends need something to stand on.
    static Node Upon(string who, Node friend)
    {
        // The friend's position is at the feet. A picture overlaps them a little: under a friend
        // 500 high it reaches from 330 below the feet to 70 above. The fox, who carries, stands
        // 500 lower instead.
        var (foot, tall) = (friend.Position, friend.Height);
        return AsOne(who == "fox"
            ? Friend(who, foot.X, Pose.Carry, 1, foot.Y - 500).AtIt()
            : Pic(who, foot.X, foot.Y - tall * .26f, tall * .8f), friend);
    }

    /// <summary>What he kicks or throws in his sleep lands on somebody's head, one upon the other.</summary>
    static Node Hit(Node friend, Vector2 from, float size, params Sprite[] things)
    {
        var head = friend.Position + new Vector2(0, friend.Height + size * .1f);
        return AsOne(friend.Feels(Feeling.Surprised, 1.5f), AsOne(things.Select((thing, i) =>
        {
            // Each thing starts 90 further right, lands .8 of its size higher and sets off half a
            // second after the one before. Three oranges of size 150 thus land at 0, 120 and 240
            // above the first one's place, after 1.4, 1.9 and 2.4 seconds.
            var (start, end, at) = (from + new Vector2(i * 90, 0), head + new Vector2(0, i * size * .8f), .8f + i * .5f);
            // First it flies to a point halfway across and 90 above its goal, then it drops onto
            // it. The second move starts just when the first ends.
            return Pic(thing, start.X, start.Y, size).Moves((start.X + end.X) / 2, end.Y + 90, at, .35f).Moves(end.X, end.Y, at + .35f, .25f);
        })));
    }

    /// <summary>A feather touches his nose, which itches and gets red, until he sneezes.</summary>
    static Node Itches(Vector2 nose, float zoom, Func<Vector2, Node> tickles, bool fromRight, params IEnumerable<Node> then)
    {
        var red = Group("red nose", nose.X, nose.Y, 0, 0, Oval(0, 0, 92 * zoom, 76 * zoom, "#FF6F6F", "#C9304A"), Oval(-14 * zoom, 14 * zoom, 26 * zoom, 16 * zoom, "#FFFFFFB0"));
        // Even steps swell the nose and odd ones bring it back, so an even count ends at normal
        // size. Each step takes .25 and the next starts .3 later, which leaves no two overlapping;
        // the last ends at 2.65.
        for (var i = 0; i < 8; i++) red.Grows(i % 2 == 0 ? 1.18f : 1, .3f + i * .3f, .25f);
        // The tip is moved 40 to the side the feather comes from, scaled like the nose, whose half
        // width is 46, so it touches just inside the edge. What happens after the sneeze waits in
        // its own group.
        return Group("itches", 0, 0, 0, 0, Named("tickles", AsOne(red, tickles(nose + new Vector2(fromRight ? 40 : -40, 0) * zoom))), Later("blown away", AsOne(then)));
    }

    /// <summary>
    /// Multiplying x by 1.1 drives the feather away from the middle on either side: 330 goes to 363
    /// and -330 to -363.
    /// </summary>
    static Node BlownFeather(float x, float y) => Pic(Feather, x, y, 330).Turned(50).Moves(x * 1.1f, y + 160, 0, 1.2f).Turns(200, 0, 1.2f);

    static Node Flowers(float x, float y)
    {
        var flowers = Pic("scenery/wildflowers", x, y, 700);
        return x > 0 ? flowers.Mirrored() : flowers;
    }

    // As many stars as its number says come out around it.
    static Node Lantern(int number, float x, float y) => AsOne(
    [
        Pic("soft light", x, y, 620),
        Balloons.Full(Balloons.Colours[number % 6], x, y, 190, $"{number}"),
        .. Enumerable.Range(0, number).Select(i =>
        {
            // Sine gives x and cosine gives y, so the first star stands at the top and the others
            // follow clockwise, each .12 later. The colour index wraps at six: the numbers 6 to 10
            // take the colours 0 to 4.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / number);
            return Pic("⭐", x + sin * 185, y + cos * 185, 84).Comes(.2f + i * .12f);
        }),
    ]);

    public Node V1()
    {
        // The table below holds three rounds of seven pages, one round for each landscape, and
        // each round visits each place once and ends with the nose. At is where the tickled place
        // shall appear on the screen, and Zoom is how large Teddy is shown there. Feathers and
        // friends are placed by At alone and do not grow with Zoom.
        var part = new C1_L04_V1();
        Sleeps(part);
        (string Place, string Who, string Line, float Zoom, Vector2 At, Func<Vector2, Node> Tickles, Node[] With)[] pages =
        [
            ("foot", "pip", "Shh! Teddy is asleep. Tickle his foot!", 1.2f, new(-240, -200), at => Tickler("pip", at, 1.2f, 168, true), [Friend("fox", 770, Pose.Hush, .9f, -440)]),
            ("leg", "fox", "Tickle, tickle! This is his leg.", 1.02f, new(-100, -220), at => Tickler("fox", at, 1.3f, 42), [Flowers(-820, -430)]),
            ("tummy", "pip", "Now his tummy. Hee, hee!", 1.2f, new(-120, -150), at => Tickler("pip", at, .85f, 28), [Flowers(820, -430)]),
            ("arm", "fox", "And here is his arm.", 1.2f, new(150, -150), at => Tickler("fox", at, 1.5f, 150, true), [Flowers(860, -420)]),
            ("hand", "pip", "Hello, hand! Do you like this?", 1.1f, new(150, -100), at => Upon("🐌", Tickler("pip", at, 1.1f, 30)), []),
            ("neck", "fox", "Tickle his neck. Ha, ha!", 1.6f, new(120, -60), at => Tickler("fox", at, 1.3f, 190, true), [Pic("🦋", 420, 330, 150)]),
            ("nose", "pip surprised", "Uh-oh! This is his nose!", 2, new(-100, -20), at => Itches(at, 2, tip => Upon("🐸", Tickler("pip", tip, 1.1f, 0)), true,
                Pic("🐸", 560, -390, 430), Friend("pip", 500, Pose.Fly, 1.1f, -60).Feels(Feeling.Surprised).Moves(540, -20, 0, .5f).Turns(-30, 0, .5f), BlownFeather(330, 260)), []),
            // On the beach he hits everybody with something.
            ("leg", "fox", "He's still asleep! His leg again!", 1.2f, new(-140, -250), at => Hit(Tickler("fox", at, 1.2f, 48), at + new Vector2(250, -60), 190, "🏐"), []),
            ("arm", "pip", "Where is his arm? Here!", 1.15f, new(10, -200), at => Hit(Tickler("pip", at, 1.3f, 150, true), at + new Vector2(-60, 60), 190, "🦀"), []),
            ("tummy", "fox", "One, two, three! Tickle his tummy!", 1.2f, new(-300, -160), at => Hit(Tickler("fox", at, 1, 0), at + new Vector2(-90, 60), 150, "🍊", "🍊", "🍊"), []),
            ("hand", "pip", "This is his hand. Hello, octopus!", 1.25f, new(100, -150), at => Hit(Tickler("pip", at, 1.3f, 8), at + new Vector2(-10, 90), 230, "🐙"), []),
            ("neck", "fox", "Is this his neck? Yes!", 1.6f, new(-260, -80), at => Hit(Tickler("fox", at, 1.3f, -15), at + new Vector2(0, 500), 420, "👒"), []),
            ("foot", "pip", "And this is his foot.", 1.25f, new(60, -220), at => Tickler("pip", at, 1.4f, 168, true), [Pic("🪣", -790, -380, 220)]),
            ("nose", "fox shy", "Oops! That's his nose!", 1.7f, new(260, 40), at => Itches(at, 1.7f, tip => Tickler("fox", tip, 1.5f, 195, true), false,
                Friend("fox", -480, Pose.Fly, 1.1f, -440).Feels(Feeling.Surprised).Moves(-560, -410, 0, .5f).Turns(12, 0, .5f), BlownFeather(-330, 330)), []),
            // At night one sees him by the light of a number.
            ("hand", "mouse", "Six! Tickle his hand.", 1.4f, new(130, -220), at => Tickler("mouse", at, 1.2f, 0), [Lantern(6, 420, 290)]),
            ("foot", "panda", "Seven! Tickle his foot.", 1.2f, new(-120, -220), at => Tickler("panda", at, 1.15f, 172, true), [Lantern(7, 720, 250)]),
            ("tummy", "mouse", "Eight! Tickle his tummy.", 1.4f, new(300, -200), at => Tickler("mouse", at, 1.2f, 170, true), [Lantern(8, -400, 290)]),
            ("neck", "panda", "Nine! Tickle his neck.", 1.6f, new(-400, -60), at => Tickler("panda", at, 1.2f, -10), [Lantern(9, 660, 280)]),
            ("leg", "mouse", "Ten! Tickle his leg.", 1.15f, new(10, -250), at => Tickler("mouse", at, 1.3f, 45), [Lantern(10, -690, 120)]),
            ("arm", "panda", "Ten fingers! Tickle his arm!", 1, new(360, -150), at => Tickler("panda", at, 1, 150, true), [Hand(0, 5, false).Sized(.5f).At(-790, -245), Hand(0, 5, true).Sized(.5f).At(-410, -245)]),
            ("nose", "pip happy", "His nose! Wake up!", 1.3f, new(240, 230), at => Itches(at, 1.3f, tip => Upon("fox", Tickler("pip", tip, .8f, 190, true)), false,
                Friend("fox", -360, Pose.Cheer, 1.1f, -440), Friend("pip", -760, Pose.Cheer, 1.1f, -440), BlownFeather(-250, 260)), []),
        ];
        Tell(part, [.. pages.Select(p => (p.Who, p.Line))]);
        // Finds where Teddy must lie so that the place, once enlarged, falls on At. The first
        // tummy page has its place at (0, -109) and zoom 1.2, so the view is (-120, -150) less (0,
        // -131), or about (-120, -19). The foot is aimed at by its sole, which lies a little
        // further in and higher.
        part.views = [.. pages.Select(p => Mark(p.At - PlaceOf(p.Place == "foot" ? "sole" : p.Place) * p.Zoom, p.Zoom))];
        static Node Mark(Vector2 at, float zoom) => Group("view", at.X, at.Y, 0, 0).Sized(zoom);
        // Gathers the pages of one place in the order of the table, so each group holds three, one
        // from each round. A new row with a place not asked for below would get a line and a view
        // but no feather.
        Node At(string place) => Later(Group($"feather at {place}", 0, 0, World.Width, World.Height, pages.Where(p => p.Place == place).Select(p =>
            Group("page", 0, 0, 0, 0, [p.Tickles(p.At), .. p.With]))));
        (part.footFeather, part.legFeather, part.stomachFeather, part.armFeather, part.handFeather, part.NeckFeather, part.noseFeather) =
            (At("foot"), At("leg"), At("tummy"), At("arm"), At("hand"), At("neck"), At("nose"));
        // All his looks lie in one bed, so that one position and scale serve whichever is shown.
        part.bed = Group("bed", 0, 0, 0, 0, Looks(part));
        part.land = Group("land", 0, 0, World.Width, World.Height,
            new Backdrop[] { new(Place.Meadow), new(Place.Beach, Mood.Evening), new(Place.Hills, Mood.Night) }.Select(where => Landscape(where)));
        return On(Place.Meadow, Scene(part, Group("meadow", -2000, 0, World.Width, World.Height,
            Group("views", 0, 0, 0, 0, part.views), part.land, part.bed, part.footFeather, part.legFeather, part.stomachFeather, part.armFeather, part.handFeather, part.NeckFeather, part.noseFeather)));
    }

    public Node V2()
    {
        var part = new C1_L04_V2();
        Sleeps(part);
        Tell(part,
            "Tickle his foot.", "Tickle his leg.", "Tickle his tummy.", "Tickle his arm.", "Tickle his hand.", "Tickle his neck.",
            "Tickle his tummy again.", "Tickle his ear.", "And now … tickle his nose!", "Good morning, Teddy!");
        // Nine steps that match the first nine lines above; the tenth line is for the morning.
        // "nothing" stands for the second turn of the tummy, whose one spot keeps calling with 2.
        string[] order = ["foot", "leg", "tummy", "arm", "hand", "neck", "nothing", "ear", "nose"];
        // The seventh spot gets no call and is put off with Later. It is there only to hold its
        // index, so that ear and nose still call with 7 and 8.
        var spots = Group("places", 0, 0, 0, 0, order.Select((name, i) => i == 6 ? Later(Spot(name)) : Spot(name).Calls(part.TouchBodyPart, i)));
        part.feather = Later(Plume());
        // With each laugh he plays something else in his sleep.
        (Sprite Picture, float X, float Y, float Size)[] band =
            [("🥁", -470, -250, 230), ("🪘", 450, -250, 210), ("🪗", 0, -130, 290), ("🪇", -390, 0, 200), ("🔔", 390, 0, 190), ("🎀", 0, 35, 190), ("🎺", -200, 120, 240), ("🐝", 250, 370, 170), ("🎶", -400, 300, 260)];
        // Needs one instrument for each name in order, or band[i] runs past its end. The step
        // called "nothing" shines on the tummy, as that is what is tickled then.
        part.stuck = [.. order.Select((name, i) => Later(Plays(PlaceOf(name == "nothing" ? "tummy" : name), band[i])))];
        // One comes near to what is tickled, and then they only peep in.
        part.watchers = [Friend("fox", -760, Pose.Hush, 1.3f, -520).Meant(), Later(Friend("mouse", 700, Pose.Mouth, 1.5f, -500).Meant()), Later(Friend("pip", -690, Pose.Laugh, 1.5f, -560).Meant())];
        return Scene(part, [new Backdrop(Place.Bedroom, Mood.Evening), .. Looks(part), .. part.stuck, .. part.watchers, spots, part.feather]);

        // What was tickled shines for a moment.
        static Node Plays(Vector2 at, (Sprite Picture, float X, float Y, float Size) thing) => AsOne(
            Pic("soft light", at.X, at.Y, 420).Leaves(1.2f),
            Pic(thing.Picture, thing.X, thing.Y, thing.Size).Wobbles(14, .1f).Wobbles(14, .6f).Wobbles(14, 1.1f),
            Pic("🎵", thing.X > 0 ? 400 : -400, 330, 130).Comes(.1f).Leaves(1.4f));
    }
}
