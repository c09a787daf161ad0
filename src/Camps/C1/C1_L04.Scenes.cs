/*
 * Builds the eight pages of a lesson about parts of the body and the numbers from six to ten. V1
 * to V6 each make a script part, fill its public fields with nodes and hand both to a scene; the
 * script then shows, hides and moves those nodes. V7 and V8 give their pictures and questions to a
 * ready-made kind of page. The scripts find nodes by name, by index in an array or by place among
 * the children, so names and orders here are a contract with them. The two sleeping pages share
 * Teddy, his looks and the table of places on his body.
 */
namespace Kestova.Camps;

/// <summary>Six to ten, men and women, and a feather.</summary>
public sealed class C1_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Tickle, tickle, achoo!", "🪶");

    /// <summary>
    /// One for each page from V1 to V8, in that order. The pages name their place again when they
    /// build the scene, so change both together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Meadow,
        Place.Station,
        Place.Theatre,
        Place.Beach,
        Place.Street,
        Place.Garden,
        Place.Party,
    ];

    /// <summary>
    /// Also one for each page; V6 and V8 put the same friend into their scenes by name.
    /// </summary>
    public override string[] Hosts => ["pip", "fox", "pip", "fox", "pip", "fox", "pip", "teddy"];

    /// <summary>
    /// The side of Teddy's square picture, and how far its middle is raised. Whatever is placed on
    /// his body from the table of shares needs both.
    /// </summary>
    const float Teddys = 820, Low = 55;

    // Where the parts of Teddy's body are, as shares of his picture.
    static readonly (string Name, float X, float Y)[] places =
    [
        ("foot", -.235f, -.315f),
        ("leg", .12f, -.36f),
        ("tummy", 0, -.16f),
        ("arm", -.27f, -.08f),
        ("hand", .4f, -.175f),
        ("neck", 0, .045f),
        ("nose", 0, .165f),
        ("ear", .17f, .37f),
    ];

    /// <summary>He sleeps, laughs with closed eyes, or is awake.</summary>
    internal static Node Teddy(string how, float lean = 0, float size = 1, bool awake = false, params IEnumerable<Node> with)
    {
        // The lids come right after the picture so that they cover its eyes, and whatever is
        // passed along comes last. Awake, he has no lids.
        var teddy = Group(how, 0, Low, Teddys, Teddys, [Pic("🧸", 0, 0, Teddys), .. awake ? [] : new[] { -1, 1 }.Select(Lid), .. with]);
        (teddy.Angle, teddy.Scale) = (lean, new(size, size));
        return teddy;
    }

    /// <summary>
    /// The middle of a lid is about 64 to the side of the picture's middle and 190 above it, so it
    /// follows when Teddys changes.
    /// </summary>
    static Node Lid(int side) => Group("lid", side * .078f * Teddys, .232f * Teddys, 46, 46,
        new Shape { Color = "#DE9148", Radius = 23, Touchable = false },
        new Node("line") { With = { new Line
        {
            // Nine points from x -20 to 20 along half a sine wave: the ends are at 0 and the
            // middle hangs at -8, which gives the curve of a closed eye.
            Points = [.. Enumerable.Range(0, 9).Select(i => new Vector2(i * 5 - 20, -8 * MathF.Sin(i * MathF.PI / 8)))],
            Thickness = 7,
            Color = "#5B3524",
            Touchable = false,
        } } });

    static void Sleeps(SleeperPart part)
    {
        // SleeperPart.Look shows one of these and hides the rest. Only the sleeper is there from
        // the start.
        part.sleepObj = Teddy("asleep", with: Big("💤", 300, 330, 190));
        // Laugh plays this pair twice, .2 seconds each, so the opposite leans and stretches make
        // him rock.
        part.laughObjects = [Later(Shaking(-7, 1.07f, .96f)), Later(Shaking(7, .96f, 1.07f))];
        // Play goes through them in order, so the breath has to come before the sneeze.
        part.sneezeObjects = [Later(Teddy("breathes in", 5, 1.06f)), Later(Teddy("sneezes", -4, .95f, with: Pic("💨", 0, .1f * Teddys, 260)))];
        part.wakeObj = Later(Teddy("awake", awake: true, with: Big("☀️", 330, 330, 200)));
    }

    // His whole tummy shakes.
    static Node Shaking(float lean, float wide, float high)
    {
        var teddy = Teddy("laughs", lean);
        // Replaces the even scale that Teddy has set: 1.07 wide and .96 high makes him broad and
        // flat for a moment.
        teddy.Scale = new(wide, high);
        return teddy;
    }

    /// <summary>
    /// Call this after Sleeps, which fills the fields. All looks have to be in the scene, since the
    /// script only switches between them.
    /// </summary>
    static Node[] Looks(SleeperPart part) => [part.sleepObj!, .. part.laughObjects, .. part.sneezeObjects, part.wakeObj!];

    // White, so that it stands out from his fur, and with its soft end to the lower left.
    internal static Node Plume() => new("feather")
    {
        Size = new(290, 290),
        Angle = 180,
        With = { new Picture("🪶") { IsBlank = true, Touchable = false } },
    };

    /// <summary>A place on Teddy to touch.</summary>
    internal static Node Spot(string name)
    {
        // A name that isn't in the table gives shares of 0 and so a spot at Teddy's middle, (0,
        // 55). V2 relies on that for its filler "nothing".
        var (_, x, y) = places.FirstOrDefault(p => p.Name == name);
        // Shares become positions: the foot, -.235 and -.315, lies at about (-193, -203).
        return Group(name,
            x * Teddys, y * Teddys + Low, 112, 112,
            new Shape { Oval = true, Color = Color.White.Fade(.12f), Border = 7, BorderColor = Color.White.Fade(.55f) });
    }

    public Node V1()
    {
        var part = new C1_L04_V1();
        Sleeps(part);
        // Its soft end lies at the place, and a long quill reaches up to the hand of whoever speaks: first Pip's, then Fox's.
        Node Feather(string name)
        {
            // Unlike Spot, this throws if the name isn't in the table.
            var (_, x, y) = places.First(p => p.Name == name);
            Vector2 place = new(x * Teddys, y * Teddys + Low);
            // The group sits at the place itself, so the hand is given relative to it. The
            // children are Pip's quill at -5 and at 8, then Fox's at -5 and at 8; the script
            // chooses one by its index.
            return Later(Group($"feather at {name}",
                place.X, place.Y, 0, 0,
                new[] { PipsHand, FoxsHand }.SelectMany(hand => new[] { -5, 8 }.Select(lean => Quill(hand - place, lean)))));
        }
        (part.footFeather, part.legFeather, part.stomachFeather, part.armFeather, part.handFeather, part.NeckFeather, part.noseFeather) =
            (Feather("foot"), Feather("leg"), Feather("tummy"), Feather("arm"), Feather("hand"), Feather("neck"), Feather("nose"));
        // Twenty-one lines, one for each entry of order in C1_L04_V1, and both must name the same
        // part of the body. The eighth line is about the leg, and the eighth entry is 1, the leg's
        // feather.
        Tell(part,
            ("pip", "Sh! Teddy is asleep. Tickle his foot!"),
            ("fox", "Tickle, tickle! This is his leg."),
            ("pip", "Now his tummy. Hee, hee!"),
            ("fox", "And here is his arm."),
            ("pip", "Hello, hand! Do you like this?"),
            ("fox", "Tickle his neck. He laughs!"),
            ("pip surprised", "Uh-oh! This is his nose!"),
            ("fox", "He's still asleep! His leg again!"),
            ("pip", "Where is his arm? Here!"),
            ("fox", "One, two, three! Tickle his tummy!"),
            ("pip", "This is his hand. Is it yours?"),
            ("fox", "Is this his neck? Yes!"),
            ("pip", "And this is his foot."),
            ("fox shy", "Sorry! It's your nose!"),
            ("pip", "Six! I tickle his hand."),
            ("fox", "Seven! I tickle his foot."),
            ("pip", "Eight! I tickle his tummy."),
            ("fox", "Nine! I tickle his neck."),
            ("pip", "Ten! I tickle his leg."),
            ("fox tired", "Ten fingers on my hands! His arm!"),
            ("pip happy", "His nose! Wake up!"));
        part.friends = [Friend("pip", Pips, Pose.Point, .95f), Friend("fox", Foxs, Pose.Point, .95f)];
        // The meadow comes first because Init brings in the scene's first child. Teddy and the
        // feathers travel in it together, while the friends stay outside.
        return On(Place.Meadow, Scene(part,
        [
            Group("meadow", -2000, 0, World.Width, World.Height,
            [
                .. Looks(part),
                part.footFeather,
                part.legFeather,
                part.stomachFeather,
                part.armFeather,
                part.handFeather,
                part.NeckFeather,
                part.noseFeather,
            ]),
            .. part.friends,
        ]));
    }

    /// <summary>
    /// The hands below are measured from these, at x 442 and -423, so the quills still meet them
    /// when a friend is moved. Another pose or size needs new offsets.
    /// </summary>
    const float Pips = 620, Foxs = -640;

    // Where they are when somebody points.
    static readonly Vector2 PipsHand = new(Pips - 178, Ground + 247), FoxsHand = new(Foxs + 217, Ground + 301);

    /// <summary>
    /// The origin is the tickled place, and hand is the way from there to the hand. The pivot lies
    /// near the corner with the soft end, so that end stays put while the feather turns towards the
    /// hand. For a hand straight above, at 90 degrees, the plume's angle becomes 180 + 90 - 45 =
    /// 225.
    /// </summary>
    static Node Quill(Vector2 hand, float lean)
    {
        const float feather = 250;
        var plume = Plume();
        // The picture lies in its square from the soft end to the quill's, half a right angle steep.
        var angle = MathF.Atan2(hand.Y, hand.X) * 180 / MathF.PI;
        (plume.Size, plume.Pivot, plume.Angle) = (new(feather, feather), new(.92f, .94f), 180 + angle - 45);
        // The line begins 275 from the place, where the plume ends. A hand nearer than 300 gets no
        // line, as there would be hardly anything left to draw. The lean turns plume and line
        // together about the place.
        var from = Vector2.Normalize(hand) * feather * 1.1f;
        return Group("frame", 0, 0, 0, 0,
            hand.Length() < feather * 1.2f ? null : new Node("quill") { With = { new Line
            {
                Points = [from, hand],
                Thickness = 9,
                Color = "#F4F7FB",
                Touchable = false,
            } } },
            plume).Turned(lean);
    }

    public Node V2()
    {
        var part = new C1_L04_V2();
        Sleeps(part);
        // Nine lines for the touches, and a tenth that the script tells by its index, 9, once he
        // is awake.
        Tell(part,
            "Tickle his foot.", "Tickle his leg.", "Tickle his tummy.", "Tickle his arm.", "Tickle his hand.", "Tickle his neck.",
            "Tickle his tummy again.", "Tickle his ear.", "And now … tickle his nose!", "Good morning, Teddy!");
        // The index is the number that TouchBodyPart gets and also the place among the children of
        // "places". Section 6 asks for the tummy again, which is entry 2, so "nothing" only fills
        // the gap and keeps the ear at 7 and the nose at 8.
        string[] order = ["foot", "leg", "tummy", "arm", "hand", "neck", "nothing", "ear", "nose"];
        // The filler has to be a child like the others, but it stays hidden and calls nothing.
        var spots = Group("places", 0, 0, 0, 0, order.Select((name, i) => i == 6 ? Later(Spot(name)) : Spot(name).Calls(part.TouchBodyPart, i)));
        part.feather = Later(Plume());
        // The feather comes last, over Teddy and the spots, because it jumps to wherever the
        // finger is.
        return On(Place.Meadow, Scene(part, [.. Looks(part), Host(), spots, part.feather]));
    }

    public Node V3()
    {
        var part = new C1_L04_V3();
        // One word for each of the five sections that a crowd has. The script counts from six in
        // the same way.
        string[] skins = ["🏻", "🏽", "🏿", "🏼", "🏾"], numbers = ["Six", "Seven", "Eight", "Nine", "Ten"];
        // Two rows wait for the train, and a number says how many they are. Whoever is late comes running, and wipes the forehead.
        Node Crowd(string name, string head) => Group(name, 0, 0, World.Width, World.Height, Enumerable.Range(0, 10).Select(i =>
        {
            // Ten people stand 160 apart from -720 to 720, and those with an odd index make up the
            // other row.
            var (x, y) = (-720 + i * 160, i % 2 == 1 ? -150 : Ground);
            // The first six are there together, as the script gathers them; the seventh to the
            // tenth come alone.
            var isLate = i > 5;
            // The second five start one skin further on, so the sixth person has skin 1 and not 0
            // like the first. Whoever is late starts at 1250, beyond the end of the row.
            var who = Friend(head + skins[(i + i / 5) % 5], isLate ? 1250 : x, isLate ? Pose.Run : Pose.Stand, .62f, y);
            // The run takes 1.1, so the forehead is wiped at 1.2, and the wave follows at 2.4.
            if (isLate) who.Moves(x, y, 0, 1.1f).Does(Pose.Head, 1.2f).Feels(Feeling.Tired, 1.2f).Does(Pose.Wave, 2.4f).Feels(Feeling.Happy, 2.4f);
            // Person, suitcase and number are one child, so the script shows or hides them
            // together by index. All numbers have the same place, and a later child covers the one
            // before: with eight people the 8 is seen.
            return Group($"{name} {i + 1}", 0, 0, World.Width, World.Height,
                who,
                isLate ? Pic("🧳", 1330, y + 50, 120).Moves(x + 82, y + 50, 0, 1.1f) : null,
                Pill("number", 0, 385, 220, 220,
                    Color.White,
                    new Springy(),
                    Text($"{i + 1}", 150, 0, 0, 210, 220, Balloons.Colours[i % 6], weight: 800)));
        }));

        // It doesn't wait for ten men.
        part.train = Later(Group("train", 200, 30, 0, 0, SideBySide(5, 330).Select((x, i) => Pic(i == 0 ? "🚂" : "🚃", x, 0, 350))))
            .Moves(-2400, 30, 1.6f, 3).Sounds("fx:roll", 1.6f);
        part.train.Lowered = true;
        part.womenParent = Crowd("women", "👩");
        part.menParent = Later(Crowd("men", "👨"));
        // BeginSection and Gather show them again, one after the other for the first six.
        foreach (var child in part.womenParent.Children.Concat(part.menParent.Children)) child.Hide();
        // Five lines for the women and then five for the men, as the script counts its sections:
        // section 3 is "One more! Nine women.", and section 5 is "Look! Six men."
        Tell(part, [.. new[] { "women", "men" }.SelectMany(who => numbers.Select((n, i) => i == 0 ? $"Look! {n} {who}." : $"One more! {n} {who}."))]);
        return On(Place.Station, Scene(part, part.womenParent, part.menParent, part.train));
    }

    public Node V4()
    {
        var part = new C1_L04_V4();
        // The index is the number of fingers, from 0 to 10, and the script relies on that. The
        // left hand fills up first: for 7 it shows five and the right hand two.
        part.fingersList = [.. Enumerable.Range(0, 11).Select(count => Group($"{count} fingers",
            0, 0, 1500, 760,
            Hand(-390, Math.Min(5, count), false),
            Hand(390, Math.Max(0, count - 5), true)))];
        // Just one entry may be active at a time, because the script reads the count from the
        // first active one.
        foreach (var hands in part.fingersList[1..]) hands.Hide();
        // Waits high up, since Init lets the hands come in from above.
        part.fingerParent = Group("hands", 0, 1000, 1500, 760, part.fingersList);
        var scene = Scene(part, part.fingerParent);
        const string up = "C3+C5 - E5 C5 G4 - E4 - F3+A4 - C5 A4 G3+G4 - - -", higher = "F3+F4 - A4 F4 C5 - A4 - G3+B4 - D5 B4 C3+C5 - - -",
            down = "C3+E5 - D5 C5 G3+D5 - B4 - A3+C5 - A4 F4 G3+G4 - - -", home = "F3+A4 - C5 A4 C3+G4 - E4 - G3+D4 E4 F4 D4 C3+C4 - - -";
        // Nine strings for the nine entries of Lines in C1_L04_V4, the first being the opening
        // without words. The others have sixteen steps each, and 16 × .227 is about 3.63, close to
        // the seconds given there. Another tempo needs new times in Lines and Pictures too.
        scene.Need<Speaker>().Clip = SpokenSong.Tune(.227f,
            "C3+G4 - E4 - C3+G4 - E4 - F3+A4 - G3+B4 - C3+C5 - G4 - -", up, higher, up, home, down, home, down, home);
        return On(Place.Theatre, scene);
    }

    /// <summary>So many fingers are up, from the left to the right, and each that is up has a face.</summary>
    static Node Hand(float x, int up, bool right)
    {
        Color skin = "#FFD3B0";
        // Little finger first on the left hand, thumb first on the right one.
        (float X, float Long, float Lean)[] fingers = [(-190, 210, 14), (-88, 270, 5), (18, 290, 0), (122, 262, -6), (238, 200, -42)];
        // Reversed and mirrored, so that counting still goes from left to right: with two up,
        // these are the thumb at -238 and its neighbour at -122.
        if (right) fingers = [.. fingers.Reverse().Select(f => (-f.X, f.Long, -f.Lean))];
        return Group("hand", x, -60, 560, 700,
        [
            .. fingers.Select((finger, i) =>
            {
                var isUp = i < up;
                // The thumb leans by 42 and the others by 14 at most, so the lean is enough to
                // tell it, on either hand.
                var isThumb = MathF.Abs(finger.Lean) > 20;
                // A finger that is down stays as a stub of 96 without a face.
                var length = isUp ? finger.Long : 96;
                // The extra 60 disappears behind the palm, which is drawn after the fingers. Each
                // finger is set at its lower end and leans from there.
                var node = Group("finger", finger.X, isThumb ? -150 : -20, 92, length + 60, new Shape
                {
                    Color = skin.Lighter(.2f),
                    Bottom = skin,
                    Radius = 46,
                    Touchable = false,
                },
                    isUp ? Pill("eye", -17, length / 2 - 24, 13, 20, Color.Ink) : null,
                    isUp ? Pill("eye", 17, length / 2 - 24, 13, 20, Color.Ink) : null,
                    isUp ? Pill("mouth", 0, length / 2 - 56, 28, 12, "#D9485F") : null);
                (node.Pivot, node.Angle) = (new(.5f, 0), finger.Lean);
                return node;
            }),
            new Node("palm")
            {
                Position = new(0, -140),
                Size = new(430, 330),
                With = { new Shape { Color = skin, Bottom = skin.Darker(.05f), Radius = 130, Touchable = false } },
            },
            new Node("sleeve")
            {
                Position = new(0, -330),
                Size = new(330, 130),
                With = { new Shape { Color = Color.Blue, Radius = 40, Touchable = false } },
            },
        ]);
    }

    public Node V5()
    {
        var part = new C1_L04_V5 { clipNumberList = Spoken(Counting.Numbers) };
        // The numbers named here have to agree with counts in C1_L04_V5: 7, 9, 6, 10, 8.
        Tell(part, "Pop seven balloons.", "Now pop nine balloons.", "Pop six balloons.", "Wow! Pop ten balloons.", "And now pop eight balloons.");
        // Two rows of six, two more than the largest number asked for. Steps of five through six
        // colours give 0, 5, 4, 3, 2, 1 and then the same again; ClickBalloon repeats this sum to
        // colour its numbers.
        part.balloons = [.. Enumerable.Range(0, 12).Select(i => Balloons.Balloon(Balloons.Colours[i * 5 % 6],
            -775 + i % 6 * 310, i < 6 ? 250 : -85, part.ClickBalloon, i, size: 215))];
        part.pinTrans = Pin();
        // As many crabs come out of the sand as balloons have popped.
        part.crabs = [.. SideBySide(10, 150).Select(x => Later(Group("crab", x, -300, 120, 120, new PopUp(), Pic("🦀", 0, 0, 120))))];
        // The script looks up "sky" by name and adds the counted numbers to it. The pin comes
        // last, in front of the balloons.
        return On(Place.Beach,
            Scene(part, Group("sky", 0, 1000, World.Width, World.Height, part.balloons), Group("sand", 0, 0, 0, 0, part.crabs), part.pinTrans));
    }

    public Node V6()
    {
        // Five numbers are enough, because the largest group to find is the five men.
        var part = new C1_L04_V6 { clipNumberList = Spoken(Counting.Numbers[..5]), clipGood = Spoken("Good!") };
        // The order is that of wanted in C1_L04_V6 and of kinds below. ClickItem compares the
        // index of a kind with the section.
        Tell(part, "Who is at home? Find five men.", "Find one woman.", "Find two boys.", "Find three girls.");
        // Behind twelve windows; in one of them lives a cat.
        string[] home =
        [
            "man",
            "girl",
            "man",
            "boy",
            "girl",
            "man",
            "woman",
            "man",
            "cat",
            "boy",
            "girl",
            "man",
        ], kinds = ["man", "woman", "boy", "girl"], skins = ["🏻", "🏽", "🏿", "🏼", "🏾"];
        (string Head, float Size, float Feet, Sprite? Holds)[] looks =
            [("🧔", .62f, -232, null), ("👩", .62f, -330, null), ("👦", .42f, -205, "⚽"), ("👧", .42f, -205, "🧸")];
        // Collects the people of each kind from left to right and from top to bottom; these lists
        // become the arrays of the script.
        var found = kinds.ToDictionary(k => k, _ => new List<Node>());
        var house = Panel("house", 150, 60, 1420, 820, "#E98B6D", home.Select((who, i) =>
        {
            // Four columns and three rows: window 7 is at x -510 + 3 × 340 = 510 and y 262 - 262 =
            // 0.
            var (x, y) = (-510 + i % 4 * 340, 262 - i / 4 * 262);
            var window = Group("window",
                x, y, 250, 236, new Shape { Color = "#FFE9A8", Bottom = "#FFD27A", Radius = 28, Touchable = false },
                new Mask { Radius = 28 });
            // The cat is in no list and calls nothing, so it is never an answer.
            if (who == "cat") window.Add(Figure("🐈", 0, -30, 180));
            else
            {
                // The count is read before the person is added, so the first man is "man-0", and
                // his number is also his index in the script's array and his skin. Five skins are
                // just enough for five men.
                var people = found[who];
                // The looks are in the order of kinds. The shape behind each person starts fully
                // transparent, and ClickItem takes any alpha above 0 to mean already found.
                var (head, size, feet, holds) = looks[Array.IndexOf(kinds, who)];
                // The light behind whoever is found is the room's own.
                people.Add(window.Add(Group($"{who}-{people.Count}", 0, 0, 250, 236,
                    new Shape { Color = Color.White.Fade(0), Radius = 28 },
                    Friend(head + skins[people.Count], 0, holds is null ? Pose.Stand : Pose.Hold, size, feet, holds),
                    Curtain(-1, i),
                    Curtain(1, i)).Calls(part.ClickItem, $"{who}-{people.Count}")));
            }
            // Drawn from back to front. The frame is 276 by 262 around a window of 250 by 236, so
            // 13 of it shows on each side.
            return Group("wall", 0, 0, 0, 0,
                Flat("frame", x, y, 276, 262, Color.White, 36),
                window,
                Flat("sill", x, y - 132, 300, 22, Color.White, 10));
        }));
        (part.manObjList, part.womanObjList, part.boyObjList, part.girlObjList) = ([.. found["man"]],
            [.. found["woman"]],
            [.. found["boy"]],
            [.. found["girl"]]);
        // Brings its own evening backdrop and so doesn't go through On.
        return Scene(part, new Backdrop(Place.Street, Mood.Evening), house, Friend("fox", -770, Pose.Point, .9f));
    }

    static Node Curtain(int side, int colour)
    {
        // The script finds the curtains by these names and slides them. At 100 to the side and 84
        // wide, each leaves the middle of the window free up to 58.
        var curtain = Flat(side < 0 ? "left curtain" : "right curtain", side * 100, 0, 84, 250, Balloons.Colours[colour * 5 % 6].Lighter(.35f), 18);
        // A tap on a curtain has to reach the person's window.
        curtain.Touchable = false;
        return curtain;
    }

    /// <summary>
    /// First the scenery, then fifteen things to paint. Their order is that of Colours in
    /// C1_L04_V7, where 2 stands for orange: carrot, Fox and heart, at 0, 6 and 12, all have it. A
    /// new thing needs an entry there at the same index.
    /// </summary>
    public Node V7() => On(Place.Garden, new C1_L04_V7_new().Picture(Place.Hills,
        [
            Pic("🌳", -360, 180, 500),
            Pic("🌴", 800, 160, 470),
            Flat("line", 560, 355, 330, 7, Color.White, 3),
            Pic("bench", 200, 30, 270),
            Flat("vegetable bed", 30, -130, 560, 60, "#A8784E", 30),
            Scenic.Oval(640, -105, 420, 100, "#8FD8FF", "#4FA9EC"),
        ],
        ("🥕", "Paint the carrot orange.", -170, -80, 140),
        ("🐳", "Paint the whale blue.", 590, -50, 210),
        ("🐸", "Paint the frog green.", 810, -85, 150),
        ("🍎", "Paint the apple red.", -290, 290, 135),
        ("🍌", "Paint the banana yellow.", 800, 240, 160),
        ("🍇", "Paint the grapes purple.", -430, 190, 135),
        ("🦊", "Paint Fox orange.", -110, 90, 190),
        ("🚙", "Paint the car blue.", 420, 100, 200),
        ("📗", "Paint the book green.", 200, 85, 130),
        ("🍓", "Paint the strawberry red.", 140, -85, 130),
        ("⭐", "Paint the star yellow.", 20, 340, 150),
        ("🍆", "Paint the aubergine purple.", -15, -80, 140),
        ("🧡", "Paint the heart orange.", 250, 320, 150),
        ("🌻", "Paint the flower yellow.", 350, -70, 190),
        ("👖", "Paint the jeans blue.", 560, 270, 170)));

    // The numbers are balloons, and somebody hides under the table.
    public Node V8()
    {
        var part = new C1_L04_V8();
        static Node Number(int number, float x, float y)
        {
            // Made afresh for each call, as the spot takes two pictures, one at rest and one that
            // bobs. The numbers 6 to 10 give the colours 0 to 4, so no two are alike.
            Node Floating() => AsOne(Balloons.Full(Balloons.Colours[number % 6], x, y, 185, $"{number}"));
            return Kit.Spot("", x, y, 180, 230, Floating(), Floating().Bobs(0, 60, .1f, .3f).Bobs(0, 60, .8f, .3f));
        }
        // The friend stands still at first and, in the second picture, dances and laughs at the
        // same x.
        static Node Guest(Sprite who, float x, float size) => Kit.Spot("",
            x, -130, 230, 420,
            Friend(who.Name, x, size: size),
            Friend(who.Name, x, Pose.Dance, size).Feels(Feeling.Laughs));
        // Ten questions, each with the spot that answers it. C1_L04_V8 goes on to the next
        // question after one try.
        return On(Place.Party, WithCounter(part.LooksFor(part.ClickItem, Friend("teddy", -730, size: 1.8f), [],
            ("Seven, eight! Where is number eight?", Number(8, -370, 290)),
            ("Say hello! Wave your hand!", Kit.Spot("", 800, 0, 200, 190,
                AsOne(Pic("✋🏻", 800, -10, 190), Pic("🎁", 800, -195, 310)),
                Pic("✋🏻", 800, 20, 190).Wobbles(20, .1f).Wobbles(20, .8f), Pic("🎁", 800, -195, 310))),
            ("Five … and one more! Touch it.", Number(6, 70, 280)),
            ("Where is the woman?", Guest("👩🏻", 260, .74f)),
            ("Ten fingers on my hands! Which number?", Number(10, -150, 320)),
            ("Achoo! Where is the nose?", Kit.Spot("", "Jun's nose", 810, 250, 210,
                nose => AsOne(
                    nose.Grows(1.2f, .1f, .4f).Grows(1, .6f, .1f),
                    Pic("💨", 690, 210, 150).Comes(.6f).Moves(560, 190, .6f, .6f).Leaves(1.3f)))),
            ("Six … and what comes now?", Number(7, 520, 270)),
            ("And where is the man?", Guest("🧔🏻", 540, .95f)),
            ("And what comes before ten?", Number(9, 290, 310)),
            ("Tickle, tickle! Where is the foot?", Kit.Spot("", -150, -235, 200, 200,
                AsOne(Pic("🦶🏻", -150, -275, 170), Cloth()),
                Pic("🦶🏻", -150, -275, 170).Wobbles(20, .1f).Wobbles(20, .8f), Cloth()))),
            part, Grows.Cake)).Bare();

        // Called once for each picture of the foot and drawn over it. The cloth reaches down to
        // about -260 and the foot from -190 to -360, so only its lower part peeps out.
        static Node Cloth() => AsOne(
            Flat("cloth", -150, -172, 430, 175, "#FF9FB0", 26),
            Flat("top", -150, -90, 470, 34, "#F47C92", 17),
            Pic("🧁", -230, -20, 110),
            Pic("🍰", -80, -15, 120));
    }
}
