/*
 * Builds the five activities V5 to V9 of a lesson on the planets: a search for planets round the
 * sun, a guessing game from a spaceship window, a six-page story, a lesson on names and numbers,
 * and a quiz at a pancake table. A node that has to vanish is built first and then used twice,
 * once in the picture and once as the `of` of an `Instead`, and both must be the same object. The
 * eight names come from `planets`, whose order from the sun outwards gives V8 its numbers and V9
 * its light. Acts and Stays make the possible answers for V6 and V9.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// The planets are a family: one is always in a hurry, one is hungry, one wants to sleep.
public sealed partial class C10_L13
{
    /// <summary>An answer that makes way for what it does, even if it gets no mark.</summary>
    static Node Acts(string name, float x, float y, float size, params IEnumerable<IPiece?> does)
    {
        // Kept in a variable because the spot shows this node and `Instead` names it as the one to
        // go. A second `In` with the same numbers would be another node, and the waiting picture
        // would stay beside the new one. Since it goes as a whole, callers usually draw the planet
        // again at the start of `does`.
        var waits = In(name, x, y, size);
        return Spot(name, x, y, size, size, waits, [new Instead { of = waits }, .. does]);
    }

    /// <summary>
    /// The partner of Acts for wrong answers: same spot and same picture, but nothing that follows.
    /// On a question page the answer text has to equal the name of one spot, and in V6 and V9 that
    /// is the one made by Acts.
    /// </summary>
    static Node Stays(string name, float x, float y, float size) => Spot(name, x, y, size, size, In(name, x, y, size));

    /// <summary>
    /// Sixteen things lie round the sun, eight of them planets. `things` rules the game: a picture
    /// in `Gets` marks a planet, null marks a wrong pick. A new thing needs an entry in `placed`
    /// under the same name, and a new planet one in `near` as well, or the lookup throws.
    /// </summary>
    public Node V5()
    {
        (string Name, Sprite Picture, string Line, Sprite? Gets)[] things =
        [
            (Mars, Mars, "The red one!", "🚩"),
            ("moon", "moon with a face", "The moon belongs to the Earth.", null),
            (Neptune, Neptune, "As blue as the deep sea.", "🐟"),
            ("ball", "ball with a face", "That's Jun's ball. How did it get up here?", null),
            ("orange", "orange with a face", "That's my snack, says Fox.", null),
            (Jupiter, Jupiter, "You can't miss it.", "🎂"),
            (Mercury, Mercury, "Small and grey, like a mouse.", "🐭"),
            (Saturn, Saturn, "It's dressed for a party.", "🎩"),
            (Earth, Earth, "Hello, home!", "🏠"),
            ("star", "star with a face", "A star makes its own light.", null),
            ("comet", "☄️", "That's a dirty snowball with a tail.", null),
            ("button", "button with a face", "That fell off my coat.", null),
            ("biscuit", "biscuit with a face", "Crunch! No planet tastes like that.", null),
            ("satellite", "🛰️", "That's a camera with wings.", null),
            (Venus, Venus, "Yellow clouds, and nobody can look in.", "☁️"),
            (Uranus, Uranus, "Shh, it's lying down.", "💤"),
        ];
        // All round the sun, the giants on one side.
        Dictionary<string, (float X, float Y, float Size)> placed = new()
        {
            [Mercury] = (-430, 310, 200),
            [Venus] = (-650, 200, 240),
            [Earth] = (-820, -60, 250),
            [Mars] = (-640, -265, 220),
            [Neptune] = (-420, 20, 260),
            [Jupiter] = (720, 200, 410),
            [Saturn] = (710, -230, 440),
            [Uranus] = (410, -60, 290),
            ["moon"] = (-200, 315, 210),
            ["star"] = (110, 315, 210),
            ["comet"] = (390, 270, 220),
            ["ball"] = (-430, -275, 200),
            ["orange"] = (-225, -285, 190),
            ["button"] = (190, -285, 190),
            ["biscuit"] = (390, -290, 190),
            ["satellite"] = (-850, -295, 200),
        };
        // Who is found passes before the sun.
        var sun = Glowing("☀️", 0, -20, 400, 2.4f);
        // The close-up for each planet found, keyed by the name used in `things`. The bare
        // `Comes(...)` is the local function below, which wraps a whole scene; `.Comes(.3f)` on a
        // node is a different method that times a single picture.
        Dictionary<string, Node> near = new()
        {
            [Mars] = Comes(In(Mars, 0, -150, 680), In("🚩", -20, 250, 270).Comes(.3f), Friend("fox", -220, Pose.Cheer, .42f, 62).Meant()),
            [Neptune] = Comes(In(Neptune, 0, 20, 800), In("🐋", -560, -160, 420).Moves(-300, 330, .1f, .6f), In("💦", 330, 330, 260).Comes(.6f)),
            [Jupiter] = Comes(In(Jupiter, 130, 20, 960), In("🎂", -480, -130, 430), In("💨", -190, -40, 300).Wobbles(9, .3f)),
            [Mercury] = Comes(In(Mercury, 0, -150, 560), Friend("mouse", -40, Pose.Run, .5f, 100).Meant()),
            [Saturn] = Comes(In(Dressed, 0, -130, 860).Wobbles(8, .2f).Wobbles(8, .9f), In("🎩", -40, 270, 240)),
            [Earth] = Comes(In(Earth, 0, -180, 640), In("🏠", -120, 200, 290), Friend("mum", 140, Pose.Wave, .42f, 70).Meant()),
            [Venus] = Comes(In(Venus, 0, 20, 800), In("☁️", -330, -170, 560).Moves(-120, 120, .1f, .7f), In("☁️", 360, 130, 560).Moves(150, -90, .1f, .7f)),
            [Uranus] = Comes(In("pillow", 0, -200, 900), In(Uranus, 0, 60, 800).Turns(82, .1f, .8f), In("💤", 400, 330, 260).Comes(.6f)),
        };
        // The close-up is centred on 0, -20, just where the sun stands, and takes its place
        // through `Instead`. Its pictures are laid out large and shrunk together, so Jupiter's 960
        // shows as 960 * .6 = 576. It captures `sun`, which therefore has to be assigned before
        // `near` is filled.
        Node Comes(params IEnumerable<Node> seen) => Later(Group("near", 0, -20, 0, 0, [new Instead { of = sun }, Glow(0, 0, 1500), .. seen]).Sized(.6f).Leaves(2.4f));
        var part = new C10_L13_V5 { problems = [Ask("Eight of these are planets. Where are they?", "planet")] };
        // The planets share the identifier "planet", the word that `Ask` is given, so any of the
        // eight counts and in any order. The others carry their own names, which match nothing
        // asked, and have a line for the wrong pick instead of the right one.
        part.cards = [.. things.Select(t => t.Gets is not null
            ? new Card { _identifier = "planet", _rightdescription = t.Line, _rightaudio = Spoken(t.Line) }
            : new Card { _identifier = t.Name, _wrongdescription = t.Line, _wrongaudio = Spoken(t.Line) })];
        // Runs over `things` in the same order as the cards above, so entry i of both lists is the
        // same thing. Sorting or filtering one of them alone would give things the wrong lines.
        part.cardTransList = [.. things.Select((t, i) =>
        {
            var (x, y, size) = placed[t.Name];
            // Here the picture's name is used and not `t.Name`, because they differ: "moon" is
            // drawn as "moon with a face". For the planets below the two are the same.
            if (t.Gets is not { } gets) return Spot(t.Name, x, y, size, size, t.Name == "satellite" ? Glowing(t.Picture, x, y, size) : In(t.Picture.Name, x, y, size));
            // What the planet gets sits at its upper right and grows with it. For Mars at -640,
            // -265 with size 220 that is -640 + 66 = -574 across, -265 + 61.6 = -203.4 up, and 110
            // + 35.2 = 145.2 in size. The fixed 110 keeps it readable on the small planets.
            return Spot(t.Name, x, y, size, size, In(t.Name, x, y, size), In(t.Name, x, y, size).Wobbles(12, .1f), In(gets.Name, x + size * .3f, y + size * .28f, 110 + size * .16f).Comes(.2f), new Brings { what = near[t.Name] });
        })];
        return On(Place.Space, Scene(part,
        [
            Stars(),
            Group("picture", 60, 460, 0, 0, SideBySide(8, 84).Select(x => Pill("place", x, 0, 72, 72, Color.White.Fade(.75f), Later("filled", Pic("⭐", 0, 0, 74))))),
            sun, .. near.Values, .. part.cardTransList,
        ]));
    }

    // Pip asks, and everybody looks out of the box.
    public Node V6()
    {
        // Puts the arguments into the order of a question page and sets the picture in the sky. An
        // empty `answer` makes a page that asks nothing, as the first one does.
        static QuestionPage Asks(string line, string answer, string reply, params IReadOnlyList<IPiece?> seen) => new(line, answer, Sky(seen), reply);
        // Robot and wheels are joined into one node, so that a single `Moves` on the result takes
        // all three along.
        static Node Drives(float x, float y) => AsOne(In("🤖", x, y + 60, 210), In("🛞", x - 60, y - 50, 90), In("🛞", x + 60, y - 50, 90));
        // These five fly into Jupiter one after the other. Planet i starts at i * 250 - 350, low
        // for even i and high for odd, so Earth (i = 1) starts at -100, 240. It moves from .3 + i
        // * .5 for .6 and leaves at .9 + i * .5, just as its move ends. Change one of these
        // numbers and the others have to follow.
        var small = new[] { Mercury, Earth, Mars, Venus, Neptune };
        var scene = By(new C10_L13_V6(), () => AskOnPages(Place.Space, "pip",
            Asks("Fasten your seat belts! I'll ask, and you look out of the window!", "", "", In(Earth, 260, -60, 620), In(Spaceship, -330, 60, 300).Turned(-45).Moves(-60, 250, .3f, 2)),
            Asks("A robot car is driving on the red planet.", Mars, "One day people will drive there, too.", Stays(Neptune, -330, 60, 400),
                Acts(Mars, 160, -130, 480, In(Mars, 160, -130, 480), Drives(260, 155).Moves(60, -25, .1f, 1), In("🚗", 40, 140, 230).Comes(.1f)), Stays(Venus, 630, 60, 350)),
            Asks("All the other planets would fit into this one!", Jupiter, "Breathe in, everybody!", Stays(Saturn, -350, 60, 400),
                Acts(Jupiter, 160, -50, 640,
                    [In(Jupiter, 160, -50, 640),
                        .. small.Select((p, i) => In(p, i * 250 - 350, i % 2 * 480 - 240, 200).Moves(160, -130, .3f + i * .5f, .6f).Grows(.4f, .4f + i * .5f, .5f).Leaves(.9f + i * .5f))]),
                Stays(Mercury, 630, 0, 260)),
            Asks("Which planet has the widest rings?", Saturn, "The best dancer in the sky!", Stays(Uranus, 160, 40, 430),
                Acts(Saturn, 160, -90, 600, In(Saturn, 160, -90, 600).Wobbles(8, .1f), Friend("rabbit", 150, Pose.Dance, .55f, 88).Meant()).At(-330, -40).Sized(.8f), Stays(Mars, 620, 20, 370)),
            Asks("It's next to the Earth, and an egg would burn here.", Venus, "No picnic today.", In("☀️", 900, 120, 620), Stays(Mars, -350, -20, 310), Stays(Earth, 20, -20, 340),
                Acts(Venus, 400, -20, 340, In(Venus, 400, -20, 340), In("🔥", 290, 220, 190).Comes(.1f), In("🍳", 400, 210, 230).Comes(.1f), In("smoke", 500, 320, 180).Comes(.4f))),
            Asks("The sun looks huge from here.", Mercury, "Sunglasses, please!",
                Acts(Mercury, 420, 20, 340, In("☀️", 1000, 120, 1000).Comes(.1f), In(Mercury, 420, 20, 340), In("🕶️", 420, 30, 270).Comes(.5f)), Stays(Uranus, -350, 20, 430), Stays(Earth, 30, 20, 350)),
            Asks("Somebody pushed it over, and it never got up again.", Uranus, "Good morning, sleepy!", Stays(Earth, -350, 40, 330),
                Acts(Uranus, 150, -50, 560, In(Uranus, 150, -50, 560).Turns(82, .1f, .7f).Turns(0, 1.2f, .5f), In("⏰", 450, 310, 200).Wobbles(14, .1f, .2f)), Stays(Saturn, 640, 20, 380))));
        // The first page only tells, so nothing waits for an answer yet.
        scene.Add(Group("cards", 0, 0, 0, 0));
        // A clear shape with a very thick border, so the border is the wall and the middle is the
        // window: 2360 - 2 * 270 = 1820 wide and 1420 - 540 = 880 high. It spans the whole page,
        // so it must not be touchable, or it could catch the touches meant for the planets.
        scene.Add(Group("window", 0, 30, 2360, 1420, new Shape { Color = Color.Clear, Border = 270, BorderColor = "#B4C1E3", Radius = 600, Touchable = false }));
        // Hides the seam of the opening by reaching 22 beyond it on each side: 1820 + 44 = 1864
        // and 880 + 44 = 924. The radius follows in the same way, 600 - 270 + 22 = 352. If the
        // window changes, work these out again.
        scene.Add(Group("rim", 0, 30, 1864, 924, new Shape { Color = Color.Clear, Border = 30, BorderColor = "#7E8FBE", Radius = 352, Touchable = false }));
        // Lamps that nobody understands.
        scene.Add(AsOne(new[] { Color.Red, Color.Yellow, Color.Green }.Select((lamp, i) => Pill("lamp", 910 - i * 64, -474 - i * 12, 44, 44, lamp))));
        scene.Add(Friend("pip", -770, Pose.Point, .95f, -385).FacingRight());
        return scene;
    }

    /// <summary>
    /// Drawn at 150 and scaled where it is used: .6 in the family picture makes 90, and 1.5 * .5 in
    /// Visits makes 112.5.
    /// </summary>
    static Node Number(int number, float x, float y) => Pill("number", x, y, 150, 150, Color.Orange, Text($"{number}", 104, 0, 0, 140, color: Color.White, weight: 800));

    // The fridge flies past, and brings its number.
    static Node Visits(int number, float x, float y) => Group("visit", x, y, 0, 0, Ship(0, 0, Pip(Pose.Wave), Fox(Pose.Cheer)), Number(number, 225, -10).Sized(1.5f)).Sized(.5f);

    /// <summary>In the spaceship, with what is seen in its round window.</summary>
    static Node Cabin(Node outside, params IEnumerable<Node> with) => new Node("page")
    {
        With =
        {
            Flat("wall", 0, 0, 1960, 1120, "#C9D3EE", 0), Flat("floor", 0, -470, 1960, 220, "#8795C2", 0), Oval(430, 130, 620, 620, "#7E8FBE"),
            Group("window", 430, 130, 560, 560, [new Shape { Color = "#1B1F55", Radius = 280 }, new Mask { Radius = 280 }, Stars(), outside]), with,
        },
    }.Fill();

    /// <summary>
    /// A story without questions: six pages, each a list of speakers with their lines and then the
    /// picture. The word after a speaker's name, as in "pip bored", gives the face for that line.
    /// Pages three, five and six stand on OnMars, and the second looks out of Cabin.
    /// </summary>
    public Node V7()
    {
        // Keeps helmet and ground line the same on the four pages after the landing. On the first
        // two pages Pip is drawn directly, because he doesn't wear the helmet yet.
        static Node Astronaut(float x, Pose pose, float size = 1.2f) => Friend("pip", x, pose, size, -390, wears: "space suit's helmet");
        return By(new C10_L13_V7(), () => Story(
            ([("pip happy", "It's the year 2090. The spaceship to Mars is leaving!")],
                View(Place.Hills, 1.4f, 0, 40, Pic("🔥", 400, -300, 360).Turned(180).Comes(.6f), Pic(Spaceship, 400, 60, 760).Floating().Turned(45), Friend("pip", -760, Pose.Run, 1.3f, -390, "🧳").Walks(-260, .2f))),
            ([("pip bored", "The trip takes seven months. I've read all my books twice.")],
                Cabin(In(Mars, 0, 0, 330), In("📚", -640, 130, 330).Bobs(0, 30, .2f), In("📚", 760, -190, 300).Bobs(0, 30, .6f), Friend("pip", -220, Pose.Read, 1.5f, -400))),
            ([("pip happy", "I can jump over a house here! Well, over a small one.")],
                OnMars(Mood.Day, Pic("🛖", 100, -230, 420), Astronaut(-520, Pose.Jump, 1.1f).FacingRight().Moves(100, -40, .4f, .8f).Moves(620, -390, 2.6f, .8f))),
            ([("mouse friendly", "Welcome to my hotel! Please wipe your red feet.")],
                View(Place.Cave, 1.3f, 0, 60, Pic("🚪", 560, -60, 640), Friend("mouse", 170, Pose.Bow, 1.7f, -390), Astronaut(-500, Pose.Wave, 1.4f).Dressed(shoes: Color.Red), Pic("boot-prints #E0552F", -230, -330, 170))),
            ([("pip", "We grow tomatoes. Are they red, or is it the dust?")],
                OnMars(Mood.Day, Pic("🪴", 0, -190, 480), Pic("🍅", -110, 30, 180), Pic("🍅", 90, 90, 180), Astronaut(-520, Pose.Think, 1.35f), Friend("mouse", 520, Pose.Water, 1.6f, -390))),
            ([("pip content", "That little star is the Earth. Good night, Mum!")],
                OnMars(Mood.Night, Glow(480, 290, 200), Oval(480, 290, 46, 46, "#CFEBFF", "#3F9BFF"), Astronaut(-220, Pose.Wave, 1.5f).FacingRight()))));
    }

    public Node V8()
    {
        // From the sun outwards, small and large as they are.
        (float X, float Y, float Size)[] family = [(-650, 200, 170), (-520, -110, 220), (-310, 190, 230), (-150, -130, 190), (80, 190, 370), (370, -130, 430), (620, 220, 290), (820, -110, 250)];
        // Finds the planet by looking for its name in the text, upper and lower case as written.
        // If a line held two names, the one nearer to the sun would win, not the one said first.
        // With no name in it, as in "Once more!", the picture falls back to the plain sky.
        Node Lit(string line, params IEnumerable<IPiece?> seen) => planets.FirstOrDefault(line.Contains) is { } planet ? Sight(planet, seen) : Sky(seen);
        // A page that only tells, so its answer stays empty. Without pictures it gets an empty
        // node, as on the last page, where the family alone is to be seen.
        QuestionPage Told(string line, params IReadOnlyList<IPiece?> seen) => new(line, "", seen.Count == 0 ? AsOne() : Lit(line, seen));
        // A question with three words to choose from. Lit is given the planet and not the line,
        // because the line doesn't say the name. `others` is split at comma and space, so both
        // must be there.
        QuestionPage Named(string line, string planet, string others, Node waits, params IReadOnlyList<IPiece?> happens)
        {
            List<string> words = [.. others.Split(", ")];
            // Moves the right word about without chance, so it is the same on each run. The
            // remainder is 0, 1 or 2: a name of six letters comes first, one of seven in the
            // middle, one of five last. `others` must hold at least two words, or an insert at 2
            // throws.
            words.Insert(planet.Length % 3, planet);
            // `waits` is the node that Lit has just put into the picture, and it goes away whole,
            // with planet, visitor and number. So `happens` has to begin with the planet at its
            // old place.
            return Reads(line, planet, words, Lit(planet, waits), [new Instead { of = waits }, .. happens]);
        }

        // Builds new nodes on each call, because two pages show this scene: the one where Neptune
        // speaks and the one that asks for number eight.
        static Node Blown()
        {
            var door = In("🚪", 330, 0, 620);
            // Squeezes the width and leaves the height, so the door looks half open. When the
            // answer is found, the same door comes back at full width in the middle of the frame.
            door.Scale = new(.4f, 1);
            return AsOne(In(Neptune, -420, 20, 560), Scenic.Box(110, 0, 380, 590, 20, "#A9704A"), Scenic.Box(110, -10, 320, 550, 8, "#DDEBFF", "#8FB4E8"), door, In("❄️", 150, 120, 170).Wobbles(14, .2f), In("💨", -20, -90, 260).Wobbles(7, .1f));
        }

        // Twenty-seven pages: the family, eight names, a page between, eight sayings, eight
        // questions and the end. The first one gets its numbers by looking up each place in
        // `family`, which works because no two entries are equal. Venus is found at index 1 and
        // gets the 2, at -520 - 74.8 = -594.8 and -110 + 88 = -22.
        var scene = By(new C10_L13_V8(), () => AskOnPages(Place.Space, "owl",
            Told("Here are eight planets with numbers. Listen to their names!", [In("☀️", -1010, 40, 560), .. planets.Zip(family, (p, at) => AsOne(In(p, at.X, at.Y, at.Size), Number(Array.IndexOf(family, at) + 1, at.X - at.Size * .34f, at.Y + at.Size * .4f).Sized(.6f)))]),
            Told("Number one is Mercury, right beside the sun.", In("☀️", -640, 40, 1100), In(Mercury, 190, 0, 480), In("🕶️", 190, 20, 370), Visits(1, 740, 130)),
            Told("Two is Venus, under her blanket.", In(Venus, 0, 90, 720), In("☁️", -250, -150, 620), In("☁️", 260, -150, 620), In("☁️", 0, -230, 700), Visits(2, 740, 130)),
            Told("Three is the Earth, with me on it.", In(Earth, 0, -130, 500), Friend("owl", 0, Pose.Wave, .72f, 108).Meant(), Visits(3, 740, 130)),
            Told("Four is Mars. Please don't touch, it's dusty.", In(Mars, 60, 30, 740), In("🧹", -420, 0, 460).Wobbles(14, .2f), In("💨", -190, -250, 260).Wobbles(6, .4f), Visits(4, 740, 130)),
            Told("Five is Jupiter, and he had a big breakfast.", In(Jupiter, 160, 30, 980), In("🥣", -640, -250, 260), In("🍳", -460, -110, 260), In("🥞", -700, 10, 300), Visits(5, 740, 130)),
            Told("Six is Saturn, with a wide hat.", In(Saturn, 0, -30, 900), In("👒", 0, 300, 480), Visits(6, 740, 130)),
            Told("Seven is Uranus. He fell over.", In(Uranus, -200, 0, 700).Turned(-82).Turns(0, .5f, .4f), In("💫", 260, 300, 240).Comes(1), Visits(7, 740, 130)),
            Told("Eight is Neptune, and he can't find the light.", In(Neptune, 0, 20, 700), Flat("dark", 0, 0, 1960, 1120, "#05061CB0", 0), In("🔦", -560, -140, 300).Turned(-45), Visits(8, 740, 130)),
            Told("Once more! This time each one says something.", Friend("owl", -560, Pose.Listen, 1.2f, -390).Meant(), In(Jupiter, 260, 30, 640), In(Mars, 740, 160, 300), In(Mercury, -120, 250, 200)),
            Told("Mercury says: Quick, quick!", In("💨", -560, 20, 380).Moves(160, 20, .2f, 1.4f), In(Mercury, -200, 20, 520).Moves(540, 20, .2f, 1.4f)),
            Told("Venus says: Who turned the heating up?", In(Venus, -60, 30, 740), In("🌡️", 480, 30, 560), In("💦", -520, 250, 260)),
            Told("The Earth says: Who wants rain?", In(Earth, 0, -130, 640), In("🌧️", 0, 300, 480).Wobbles(4, .2f)),
            Told("Mars says: Visit me!", In(Mars, 330, -20, 740), Group("ship", -180, 330, 0, 0, Ship(0, 0, Pip(Pose.Wave), Fox(Pose.Cheer)).Sized(.55f)).Moves(-330, 60, .2f, 1.6f)),
            Told("Jupiter says: Is there any more cake?", In(Jupiter, 200, 30, 980), In("🍽️", -600, -40, 420), In("crumbs", -600, -30, 220)),
            Told("Saturn says: Do you like my dress?", In(Dressed, -330, 0, 960), In("🪞", 480, 30, 860), In(Dressed, 480, 60, 330)),
            Told("Uranus says: Five more minutes!", In("pillow", 60, -170, 740), In(Uranus, 60, 90, 600), In("⏰", -560, -60, 380).Wobbles(14, .2f, .2f)),
            Told("Neptune says: Shut the door! It's windy!", Blown()),
            Named("Who is number five, the hungry one?", Jupiter, "Mars, Venus", AsOne(In(Jupiter, -280, 0, 800), Visits(5, 220, 240)), In(Jupiter, -280, 0, 800), In("🎂", 300, 60, 420).Moves(-280, -150, .2f, .7f).Grows(.2f, .5f, .5f).Leaves(1)),
            Named("Number two is too warm. What's her name?", Venus, "Neptune, Saturn", AsOne(In(Venus, -280, 0, 680), In("💦", 110, 280, 220), Visits(2, 180, -230)),
                In(Venus, -280, 0, 680), In("🍦", -120, -170, 420).Comes(.1f), In("❄️", 130, 260, 240).Comes(.4f)),
            Named("Number eight wants the door shut.", Neptune, "Mercury, Earth", AsOne(Blown(), Visits(8, -640, -290)), In(Neptune, -420, 20, 560), In("🚪", 110, 0, 620), In("☕", -180, -220, 240).Comes(.4f)),
            Named("Who is number one, always in a hurry?", Mercury, "Jupiter, Uranus", AsOne(In("💨", -600, 0, 330), In(Mercury, -200, 0, 480), Visits(1, 220, 200)),
                In("🏁", 270, 280, 360), In(Mercury, -500, -50, 460).Moves(60, -50, .1f, .5f), In("🏅", 60, -250, 230).Comes(.7f)),
            Named("Number six has a new dress.", Saturn, "Venus, Mars", AsOne(In(Dressed, -330, 20, 860), Visits(6, 180, -230)),
                In(Dressed, -330, 20, 860).Wobbles(9, .1f).Wobbles(9, .8f), In("🎶", 180, 300, 270).Comes(.2f)),
            Named("Number three is watering the flowers.", Earth, "Neptune, Jupiter", AsOne(In(Earth, -260, -60, 640), In("watering-can", 170, 260, 330), Visits(3, 180, -230)),
                In(Earth, -260, -60, 640), In("watering-can", 170, 260, 330).Turned(25), In("🌷", -420, 290, 220).Comes(.2f), In("🌻", -260, 340, 260).Comes(.5f),
                In("🌷", -100, 290, 220).Comes(.8f)),
            Named("Who is number seven? He's still in bed.", Uranus, "Saturn, Mercury",
                AsOne(In("pillow", -260, -170, 640), In(Uranus, -260, 60, 560), In("💤", 100, 330, 220), Visits(7, 230, -250)), In("pillow", -260, -170, 640),
                In(Uranus, -260, 60, 560).Moves(-260, 200, .1f, .3f).Turns(82, .1f, .3f).Moves(-260, 60, .9f, .3f).Turns(0, .9f, .3f), In("🐓", 170, 230, 360).Comes(.1f)),
            Named("Number four is waiting for visitors.", Mars, "Uranus, Earth", AsOne(In(Mars, -260, -110, 520), Visits(4, 180, -230)), In(Mars, -260, -110, 520), Ship(-230, 160, Pip(Pose.Cheer), Fox(Pose.Wave)).Sized(.55f)),
            Told("All eight names are up. You can be our pilot!")));
        // `family` needs one entry for each planet, in the same order. With too few, the indexing
        // here would throw, while the `Zip` on the first page would quietly leave the last planets
        // out.
        foreach (var (i, planet) in planets.Index())
        {
            var (x, y, size) = family[i];
            // The first group also carries stars and sun for all eight. The name hangs below the
            // ball, 36 under its edge: for Mercury -85 - 36 = -121. Saturn's picture is wide
            // because of the rings and its ball ends higher, so it takes .36 of the size and not
            // half: -104.4 - 36 = -140.4.
            scene.Add(Group($"planet {i + 1}", 0, 0, 0, 0, i == 0 ? AsOne(Stars(), In("☀️", -1010, 40, 560)) : null, Group("InputField", 0, 0, 0, 0,
                Later("img", Pill("", x, y, size, size, "#FFE27A")),
                Later("answer", Group("", x, y, 0, 0, In(planet, 0, 0, size), Pill("", 0, size * (planet == Saturn ? -.36f : -.5f) - 36, 250, 76, Color.White, new PopUp(), Text(planet, 56, 0, 0, 240, weight: 800)))))), i);
        }
        return scene;
    }

    // Mum has made pancakes for all of them, and they come down one by one.
    public Node V9()
    {
        // They sit behind one long table, and with each question there is one more pancake on the pile.
        var pancakes = 0;
        // Builds one page and counts it. `pancakes` is read for the landscape and the light first
        // and raised only when the table is laid, so the first page uses 0 twice and then shows
        // one pancake. The landscape slides from -270 to 9 * 60 - 270 = 270 on the tenth page. The
        // calls must stay in the order of the pages; moving one changes its light and its pile,
        // and could give away the answer.
        QuestionPage At(string line, string answer, string? reply, params IReadOnlyList<Node> there)
        {
            // Balls with rings are smaller than they look.
            static bool Ringed(Node who) => who.Name is Saturn or Uranus;
            // Lifts the nodes themselves and not copies, so a node may go into one page only. This
            // must come before chairs and plates are worked out, since they read the new
            // positions. The dark sheet is lifted as well.
            foreach (var who in there) who.Position += new Vector2(0, Ringed(who) ? 60 : 150);
            // The first and last pages also pass a dark sheet in `there`. What has no child called
            // "right" gets neither chair nor plate.
            Node[] guests = [.. there.Where(who => who.Child("right") is not null)];
            // Chairs come before the guests and the table after them. Width times scale is the
            // size a guest really has on the page, since several are shrunk with `Sized`; for
            // ringed ones .74 of that is the ball.
            return new(line, answer, new Node("page")
            {
                With =
                {
                    Landscape(new(Place.Space) { Without = Furnishing.Planets }, 1.6f, pancakes * 60 - 270, -60),
                    // The sky has everybody's colour once, and never that of the answer.
                    answer == Sun ? null : Light(planets[pancakes % planets.Length]),
                    guests.Select(who => Chair(who.Position.X, who.Width * who.Scale.X * (Ringed(who) ? .74f : 1))), there, Laid([.. guests.Select(who => who.Position.X)], ++pancakes),
                },
            }.Fill(), reply);
        }

        // The centre is raised by half the height, so the foot stays at -200 whatever the guest's
        // size. For a guest of 350 the back is 370 wide and 294 high, from -200 up to 94, with the
        // knobs at 104 and 160 to either side.
        static Node Chair(float x, float guest) => AsOne(
            Scenic.Box(x, -200 + guest * .42f, guest * .8f + 90, guest * .84f, 60, "#D99A62", "#A9704A"), Oval(x - guest * .4f - 20, -190 + guest * .84f, 60, 60, "#FFC93C"), Oval(x + guest * .4f + 20, -190 + guest * .84f, 60, 60, "#FFC93C"));

        // A plate and a cup for everybody.
        static Node Laid(IReadOnlyList<float> seats, int pancakes) => AsOne(
        [
            Cut("M -930 195 L 930 195 L 1060 420 L -1060 420 Z", 10, "#FFF3DC", "#F8DDB8"), Scenic.Box(0, -490, 2000, 140, 0, "#F2647A", "#C9405A"),
            .. SideBySide(14, 146).Select(x => Oval(x, -424, 150, 70, "#F2647A")),
            .. seats.SelectMany((x, i) => new[]
            {
                Oval(x, -300, 250, 84, Color.White, "#D5DDEB"), Oval(x, -296, 170, 50, "#EEF2F9"), In(i % 2 == 0 ? "🥛" : "☕", x + 180, -250, 120),
            }),
            Oval(-800, -320, 290, 90, "#8FD3F5", "#4E9AD6"),
            .. Enumerable.Range(0, pancakes).Select(i => Oval(-800 + i % 3 * 8 - 8, -305 + i * 30, 220, 66, "#F7C36B", "#C97F35")), Scenic.Box(-800, -290 + pancakes * 30, 56, 30, 8, "#FFE98A"),
        ]);
        static Node Dark() => Flat("dark", 0, 0, 1960, 1120, "#080A2AC0", 0);
        // Two sheets, because each belongs to its own page. Both pages have the sun as the answer,
        // and its `Instead` must name the very sheet lying there for the light to come back.
        Node night = Dark(), late = Dark();
        // Ten questions: each planet once, and the sun at both ends. The last page has no reply,
        // as the closing picture and the line in `Ends` follow. There the planets stand in two
        // rows of four, at -345, -115, 115 and 345.
        return WithCounter(By(new C10_L13_V9(), () => AskOnPages(Place.Garden, "owl",
            At("It isn't a planet. It's a star, and it's bigger than all of them.", Sun, "Good morning! Who's hungry?", night,
                Acts(Sun, 130, 20, 660, new Instead { of = night }, In(Sun, 130, 20, 660).Wobbles(14, .1f), In("🥞", 130, -310, 250).Comes(.4f)).At(-360, -80).Sized(.78f),
                Stays(Neptune, 170, -130, 450), Stays(Jupiter, 680, -80, 520)),
            At("Which planet is the smallest?", Mercury, "Small, but first at the table!", Stays(Saturn, -380, -40, 600),
                Acts(Mercury, 180, -230, 260, In(Mercury, 180, -230, 260).Moves(180, 60, .1f, .4f), In("🥞", 180, -220, 330)).At(680, -220).Sized(1.05f),
                Stays(Venus, 200, -180, 350)),
            At("Which planet is the biggest?", Jupiter, "And the pancakes are gone.", Stays(Mars, -430, -200, 300),
                Acts(Jupiter, 190, 20, 720, In(Jupiter, 190, 20, 720), In("🥞", 700, 300, 300).Moves(170, -80, .1f, .5f).Grows(.2f, .4f, .3f).Leaves(.7f),
                    In("🥞", -500, 260, 300).Moves(170, -80, .6f, .5f).Grows(.2f, .9f, .3f).Leaves(1.2f), In("😋", 10, 330, 150).Comes(9)).At(60, -80).Sized(.75f),
                Stays(Sun, 660, -60, 580)),
            At("You're sitting on it now!", Earth, "Best planet for pancakes.", Stays(Neptune, 150, -130, 450),
                Acts(Earth, 150, -150, 420, In(Earth, 150, -150, 420), Friend("fox", 150, Pose.Eat, .6f, 48, "🥞").Meant()).At(-400, -180).Sized(.88f),
                Stays(Mars, 690, -200, 300)),
            At("It has beautiful rings of ice.", Saturn, "Don't skate without a helmet!", Stays(Venus, -530, -180, 350),
                Acts(Saturn, 150, -20, 680, In(Saturn, 150, -20, 680), Friend("🐧", -60, Pose.Stand, .7f, -140).Meant().Moves(400, -60, .1f, 1.4f)).At(80, -40).Sized(.95f),
                Stays(Mercury, 700, -220, 270)),
            At("One day people will live in its red desert.", Mars, "Bring a broom!", Stays(Uranus, 150, -120, 460),
                Acts(Mars, 140, -90, 520, In(Mars, 140, -90, 520), In("🏠", 140, 250, 300).Comes(.1f), In("🧹", 420, 130, 330).Comes(.5f).Wobbles(16, .6f)).At(-440, -190).Sized(.6f),
                Stays(Neptune, 700, -130, 450)),
            At("It has yellow clouds, and it's hotter than an oven.", Venus, "The pizza is ready in a second.", Stays(Earth, -440, -180, 360),
                Acts(Venus, 150, -80, 520, In(Venus, 150, -80, 520), In("whole-pizza", 150, 260, 330).Comes(.1f), In("🔥", 430, 130, 230).Comes(.4f)).At(690, -190).Sized(.6f),
                Stays(Neptune, 130, -130, 450)),
            At("It rolls on its side, pale and cold.", Uranus, "Good night!", Stays(Jupiter, 620, -40, 620), Stays(Neptune, -420, -130, 450),
                Acts(Uranus, 560, -90, 480, In("pillow", 560, -230, 560).Comes(.1f), In(Uranus, 560, -60, 480).Turns(-360, .1f, .8f), In("💤", 820, 220, 200).Comes(.8f)).At(70, -120).Sized(.8f)),
            At("Number eight is the last stop. Everybody out!", Neptune, "Brr! Now Neptune has got a hat.", Stays(Uranus, -400, -120, 430), Stays(Earth, 100, -150, 400),
                Acts(Neptune, 600, -110, 460, In(Neptune, 600, -110, 460), In("woolly-hat", 600, 150, 340).Comes(.1f))),
            At("It's so bright! Without it, all the others are dark.", Sun, null, late, Stays(Saturn, -380, -60, 560), Stays(Venus, 140, -130, 440),
                Acts(Sun, 160, 10, 480, new Instead { of = late }, In(Sun, 160, 10, 480).Wobbles(14, .1f).Grows(1.15f, .1f, .8f)).At(650, -110)))),
            Page(Place.Garden,
            [
                // All of them want to come along.
                .. planets.Select((p, i) => In(p, i % 4 * 230 - 345, i < 4 ? 230 : 20, p is Saturn or Uranus ? 330 : 250)), Box(0, -210).Sized(1.5f),
                Friend("mum", -740, Pose.Cheer, 1.05f), Friend("fox", 740, Pose.Eat, 1.05f, holds: "🥞"),
            ]))
            .Ends("mum", "Pancakes for eight planets! Next time, bring a bigger fridge.");
    }
}
