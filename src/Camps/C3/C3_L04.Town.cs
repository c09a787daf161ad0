/*
 * Builds the scenes V5 to V8 of a lesson on vehicles, each as a node tree that the caller
 * receives. A shared builder such as SearchWithTorch, TapTheLetter, AskOnPages or FindTwo makes
 * the basic scene, and the method supplies words and pictures or rearranges the result. V7 and V8
 * both get their tappable vehicles from Vehicle, which also decides what appears once one is
 * found. V8 adds a taxi that fills with animals, placed by Rider. Vehicles are matched by plain
 * name strings, so a name must be spelled the same in word, answer and picture.
 */
using static Kestova.Camps.TwoOnAPage;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What drives by day sleeps at night, and a whole town is on its way.
public sealed partial class C3_L04
{
    /// <summary>
    /// The name also fills the sentence, so "taxi" gives "Here is the taxi!"; only the question is
    /// written out for each word.
    /// </summary>
    static Word Dark(string name, Sprite picture, string question) => new(name, picture, $"Here is the {name}!", question);

    /// <summary>
    /// Placed and InTheLight refer to the words by name, not by position, which is why their lists
    /// may run in another order. A renamed word has to be renamed in all three lists. Each sleeper
    /// is given in coordinates of its own, apart from the place of its vehicle.
    /// </summary>
    public Node V5() => SearchWithTorch(
    [
        Dark("taxi", PictureOf("taxi"), "It's dark! Where is the yellow taxi?"),
        Dark("bike", PictureOf("bike"), "I want to ride home. Find my bike."),
        Dark("truck", PictureOf("truck"), "Find the big truck."),
        Dark("fire engine", PictureOf("fire engine"), "Where is the red fire engine?"),
        Dark("motorbike", PictureOf("motorbike"), "Brrrm! Find the motorbike."),
    ], Place.Forest)
        .Placed(
            ("truck", -600, 30, 600),
            ("taxi", 70, -5, 450),
            ("fire engine", 680, 30, 560),
            ("bike", -230, -210, 430),
            ("motorbike", 390, -220, 430))
        // Somebody sleeps in each of them.
        .InTheLight(
            ("truck", AsOne(Pic("pig sleeps", 40, 185, 330), Pic("💤", 250, 215, 110))),
            ("taxi", AsOne(Pic("cat sleeps", 10, 180, 330), Pic("💤", 150, 290, 110))),
            ("fire engine", Pic("owl stands", 60, 160, 270)),
            ("bike", Pic("squirrel laughs", 10, 170, 270)),
            ("motorbike", Pic("hedgehog sleeps", 20, 135, 290)));

    // Each pulls a trailer with its word. The letters are on wheels.
    public Node V6()
    {
        // The words carry empty sentences because this scene needs just their names and pictures.
        var scene = By(new C3_L04_V6(), () => TapTheLetter([new("bus", "🚌", "", ""), new("van", "🚐", "", ""), new("car", "🚗", "", "")], wholeWord: true));
        // Removes the first child that has an Actor in its tree. First throws if there is none, so
        // the builder has to have put one there.
        scene.Children.First(c => c.AllBelow<Actor>().Any()).Destroy();
        // Two riders are taken for each panel, so six names serve three panels; a fourth panel
        // would find the queue empty and Dequeue would throw. This local hides the static riders
        // field that V8 uses.
        Queue<string> riders = new(["fox", "mouse", "🐕", "pip", "rabbit", "🐑"]);
        foreach (var panel in scene.Children.Where(c => c.Name == "panel"))
        {
            // The whole panel is shifted here, and the landscape added to its back gets the
            // opposite shift of (-60, -130), so the scenery doesn't move along with it.
            panel.Position = new(60, 130);
            var back = panel["back"];
            Clear(back);
            back.Add(AsOne(Landscape(new(Place.Mountains), 1.3f, 0, 160), Tar(-250, 580)).At(-60, -130));
            // Children are taken by index, so this runs before the trailer is added. C3_L04_V6
            // drives off all the panel's children but the first, so whatever must leave with the
            // word has to come after that one.
            panel.Children[1].At(-480, 0).Sized(1.9f);
            // Wheels at 10 and 400 and riders at 30 and 380 both have their middle at 205, the x
            // of the trailer's box. Move these together. Arguments are evaluated in order, so the
            // first name in the queue gets the cheering place and the next one the seat.
            panel.Add(AsOne(
                Box(-210, -120, 160, 24, 12, "#6A6590"),
                Oval(10, -150, 130, 130, "#4A4766", "#2E2B48"), Oval(10, -150, 60, 60, "#E9F0FA"),
                Oval(400, -150, 130, 130, "#4A4766", "#2E2B48"), Oval(400, -150, 60, 60, "#E9F0FA"),
                Box(205, 0, 720, 260, 40, "#FF8A6B", "#E0553F"),
                Friend(riders.Dequeue(), 30, Pose.Cheer, .45f, 125).Floating(),
                Friend(riders.Dequeue(), 380, Pose.Sit, .45f, 125).Floating()), 2);
        }
        var letters = scene["letters"];
        letters.Position = new(0, -245);
        letters.Zoom = 1.35f;
        foreach (var letter in letters.Children)
        {
            // A radius of half the width rounds the card into a wheel, and the thick dark border
            // makes the tyre. Each letter must have a Shape of its own, or the next line fails on
            // null.
            var wheel = letter.Get<Shape>()!;
            (wheel.Color, wheel.Radius, wheel.Border, wheel.BorderColor) = ("#FFE9B0", letter.Width / 2, 24, "#4A4766");
        }
        return scene;

        // Hides the card by its colour and shadow and leaves the node in place, since the
        // landscape is then added to it.
        static void Clear(Node card) => (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
    }

    /// <summary>
    /// The pages in told come in the same order as the questions below: taxi, truck, motorbike,
    /// bike, fire engine. For each, Pip speaks the Line, and a sign with the Name is put on the
    /// Page.
    /// </summary>
    public Node V7()
    {
        (string Name, Sprite Picture, string Line, string Riddle, Node Page)[] told =
        [
            // She looks the wrong way.
            ("taxi", PictureOf("taxi"), "Where is the taxi? It's on the road!", "Pip wants to go home. She needs a taxi.", Road(new(Place.Park), 1.3f, 0, 140,
                Car("🚕", 250, -390, 950),
                Friend("pip", -560, Pose.UseATelescope, 1, -420).Mirrored())),
            ("truck", PictureOf("truck"), "The truck brings a new bed.", "Panda has no bed. Here comes the truck!", View(new(Place.Garden), 1.4f, 100, 60,
                Car("🚚", 360, -390, 900),
                Pic("🛏️", -330, -190, 460),
                Friend("panda", -330, Pose.Jump, .7f, 0).Floating().Bobs(0, 90, .3f).Bobs(0, 90, 1.1f))),
            ("motorbike", PictureOf("motorbike"), "The motorbike is red and loud.", "Zarir is fast. Give him the motorbike.", View(new(Place.Mountains, Mood.Evening), 1.5f, 0, 60,
                Car("🏍️", 130, -420, 980),
                Says("Brrrm!", -330, 370, 400).Comes(.5f),
                Friend("owl", -640, Pose.Ears, .9f, -400).Feels(Feeling.Worried))),
            ("bike", PictureOf("bike"), "I can ride my bike to school.", "Jun rides to school on his bike.", View(new(Place.SchoolYard), 1.2f, 0, 60,
                Friend("jun", 760, Pose.RideABike, 1, -400).Moves(160, -400, .2f, 2.4f),
                Friend("🐕", -440, Pose.Cheer, .8f, -390))),
            // It was only a sausage.
            ("fire engine", PictureOf("fire engine"), "Here comes the fire engine!", "Fire! Where is the fire engine?", View(new(Place.CampSite, Mood.Night), 1.2f, -60, 60,
                Car("Panda's fire engine", 430, -390, 900),
                Pic("jet of water", -130, 20, 760),
                Pic("campfire", -470, -270, 330),
                Friend("mouse", -760, Pose.Hold, 1, -400, "🌭").Feels(Feeling.Surprised))),
        ];
        // The three names stand at x = -190, 270 and 730. OrderBy then puts the right one last,
        // since false sorts before true; places don't change, because x was set before the sort.
        // Only the right vehicle gets pieces to show when found: an Instead that points to the
        // very node in who, then those in comes. The number given to Among is the length of the
        // line, so rewording a question can change the arrangement.
        static QuestionPage Help(string line, string right, string one, string other, Backdrop place, float zoom, Node who, params IReadOnlyList<Node> comes) => new(line, right, Road(place, zoom, 0, 140,
        [
            who,
            .. Among(right, line.Length, one, other).Select((name, i) => Vehicle(name, -190 + i * 460, 440, name == right ? [new Instead { of = who }, .. comes] : null)).OrderBy(spot => spot.Name == right),
        ]));
        static Node Waits(string who, Pose pose) => Friend(who, -700, pose, 1, -430);
        return AskOnPages(Place.Hills, "pip",
            Help("Pip wants to go home. She needs a taxi.", "taxi", "fire engine", "motorbike", new(Place.Street, Mood.Rain), 1.3f, Waits("pip", Pose.Wave),
                AsOne(Pic("🚕", 0, 0, 620), Driver("pip", -52, 68, 90)).At(-640, -190)),
            Help("Panda has no bed. Here comes the truck!", "truck", "bike", "taxi", new(Place.Hills, Mood.Night), 1.5f, Friend("panda", -680, Pose.Lie, .8f, -400).Feels(Feeling.Tired),
                Pic("🛏️", -670, -190, 480), Friend("panda", -650, Pose.Jump, .65f, -170).Floating().Bobs(0, 40, .2f).Bobs(0, 40, 1)),
            Help("Zarir is fast. Give him the motorbike.", "motorbike", "truck", "bike", new(Place.Desert), 1.4f, Waits("zarir", Pose.Run),
                Pic("Zarir's motorbike", -640, -130, 640).Turned(-14).Floating(), Pic("💨", -330, -330, 200).Floating()),
            Help("Jun rides to school on his bike.", "bike", "taxi", "fire engine", new(Place.SchoolYard), 1.3f, Waits("jun", Pose.Think),
                Friend("jun", -660, Pose.RideABike, 1, -400)),
            // It was only a sausage.
            Help("Fire! Where is the fire engine?", "fire engine", "motorbike", "truck", new(Place.CampSite, Mood.Evening), 1.4f, Pic("🔥", -680, -130, 560).Wobbles(5, .3f),
                Pic("campfire", -500, -330, 260), Friend("mouse", -740, Pose.Hold, 1.1f, -430, "🌭").Feels(Feeling.Surprised), Pic("💦", -520, 60, 260).Floating()))
            .After([.. told.Select(t => (new[] { ("pip", t.Line) }, t.Page.With(Sign(t.Name, 700, 430, 80))))]);
    }

    /// <summary>Somebody drives it as soon as it is found.</summary>
    static Node Vehicle(string name, float x, float size = 470, IEnumerable<IPiece?>? then = null, float y = -345)
    {
        // y is the ground and middle the centre of the picture: with size 470 and y -345, middle
        // is -157.
        var middle = y + size * .4f;
        Node Look(Sprite picture) => Pic(picture, x, middle, size).Floating();
        // The friend's scale and height both follow the vehicle's size, so a rider keeps its place
        // when a page asks for a smaller vehicle.
        Node Up(string who, float high) => Friend(who, x, Pose.Cheer, size / 900, middle + size * high).Floating();
        Sprite still = name switch { "plane" => "✈️", "helicopter" => "🚁", "boat" => "⛵", "train" => "🚂", "bus" => "🚌", _ => PictureOf(name) };
        // What is seen after a find. Rider and vehicle get the same Bobs values where both bob, or
        // they would come apart. The truck brings its own bed only if the caller sent no pieces;
        // in V7 the page supplies the bed. The last case serves the plane, and any name not
        // listed.
        IEnumerable<Node> found = name switch
        {
            "taxi" => [Look("Bear's taxi").Bobs(0, 40, .1f).Bobs(0, 40, .8f), Pic("🎶", x, middle + size * .55f, size * .3f).Floating().Comes(.2f)],
            "truck" => [then is null ? Pic("🛏️", x + size * .15f, middle + size * .48f, size * .5f).Floating() : AsOne(), Look("Bear's truck").Bobs(0, 20, .1f)],
            "fire engine" => [Look("Panda's fire engine"), Pic("💦", x - size * .4f, middle + size * .4f, size * .4f).Floating().Comes(.1f)],
            "motorbike" => [Look("Zarir's motorbike").Turned(-14), Pic("💨", x + size * .45f, middle - size * .3f, size * .3f).Floating().Comes(.1f)],
            "bike" => [Friend("jun", x, Pose.RideABike, size / 620, y)],
            "bus" => [Up("🐕", .3f).Bobs(0, 30, .1f), Look("our bus").Bobs(0, 30, .1f)],
            "train" => [Look(still), Driver("mum", x + size * .21f, middle + size * .17f, size * .17f), Pic("☁️", x - size * .3f, middle + size * .55f, size * .35f).Floating().Comes(.1f)],
            "boat" => [Up("🐁", -.1f), Look(still).Wobbles(9, .1f)],
            "helicopter" => [Up("🐒", -.85f).Bobs(0, 50, .1f), Look(still).Bobs(0, 50, .1f)],
            _ => [Up("🐒", .08f).Bobs(0, 50, .1f), Look(still).Bobs(0, 50, .1f)],
        };
        // Without then, the vehicle's own pieces are used. With it, a truck or fire engine shows
        // the caller's pieces and its own, while others show the caller's alone: in V7 Jun on his
        // bike replaces the standard rider, so he isn't there twice.
        return Spot(name, x, middle, size * .95f, size * .8f, Look(still), then is null || name is "truck" or "fire engine" ? [.. then ?? [], .. found] : then);
    }

    // They all get onto Bear's taxi.
    static readonly string[] riders = ["🐕", "🐑", "🐈", "🐔", "🐒", "🐧", "🐿️", "🐥", "🐁", "🐌"];

    // Four, three, two, and one on top.
    static Node Rider(int i, float x, float y, float size)
    {
        var row = i < 4 ? 0 : i < 7 ? 1 : i < 9 ? 2 : 3;
        // Takes off the index that starts the row, then half the row's width, to centre it. Rider
        // 0 gets 0 - 0 - 1.5 = -1.5, rider 5 gets 5 - 4 - 1 = 0, and rider 9 on top gets 0.
        var place = i - new[] { 0, 4, 7, 9 }[row] - (3 - row) / 2f;
        // Steps grow with size: at .22 neighbours are 88 apart and rows 83.6. An index past the
        // end of riders throws.
        return Friend(riders[i], x + place * 400 * size, Pose.Cheer, size, y + row * 380 * size).Floating();
    }

    public Node V8()
    {
        static Node Sea() => Stretched("scenery/sea", 0, -370, 1980, 460);
        // Each page holds three vehicles, two of them named in the answer string. Those names,
        // joined by a comma, must match the ones given to Vehicle.
        var quiz = FindTwo(new C3_L04_V8(), Place.Hills,
            new("Find two things with two wheels.", "bike,motorbike", Road(new(Place.Hills), 1.3f, 0, 140, Vehicle("bike", -260), Vehicle("truck", 250), Vehicle("motorbike", 710))),
            new("I need a taxi, and a truck for my bed.", "taxi,truck", Road(new(Place.Street), 1.4f, 200, 140, Vehicle("truck", -250), Vehicle("bike", 240, 400), Vehicle("taxi", 700))),
            new("Look up! Which two are in the sky?", "plane,helicopter", Road(new(Place.Mountains), 1.3f, 0, 140, Vehicle("taxi", 230, 430), Vehicle("plane", -230, y: -20), Vehicle("helicopter", 660, y: -20))),
            new("Tickets, please! Find the bus and the train.", "bus,train", Road(new(Place.Airport), 1.5f, -200, 140, Vehicle("bus", 250), Vehicle("train", -260), Vehicle("motorbike", 710, 420))),
            new("Find the fast motorbike and the long ladder.", "motorbike,fire engine", Road(new(Place.Desert), 1.3f, 0, 140, Vehicle("motorbike", -250), Vehicle("fire engine", 240, 500), Vehicle("taxi", 720, 420))),
            new("Find the bike. And what does the wind push?", "bike,boat", View(new(Place.Beach, Mood.Evening), 1.3f, 0, 60, Pic("💨", 370, 90, 230).Floating().Mirrored(), Vehicle("boat", 690, 470, y: -330), Near("pond", 700, -330, 620), Vehicle("bike", -250), Vehicle("truck", 240, 420))),
            new("It's raining! Find the bus and a taxi.", "taxi,bus", Road(new(Place.Street, Mood.Rain), 1.6f, -200, 140, Vehicle("motorbike", -260, 420), Vehicle("taxi", 230), Vehicle("bus", 710))),
            new("The truck is big. The motorbike is loud.", "truck,motorbike", Road(new(Place.Hills, Mood.Evening), 1.5f, 200, 140, Vehicle("bike", 740, 380), Vehicle("truck", 280, 560), Vehicle("motorbike", -260))),
            new("Fire on the mountain! Find two who can help.", "fire engine,helicopter", Road(new(Place.Mountains, Mood.Evening), 1.4f, 0, 140,
                AsOne(new[] { -640f, -430, 470 }.Select(x => AsOne(Pic("🌲", x, 60, 380).Floating(), Pic("🔥", x, 170, 230).Floating()))), Vehicle("bike", -260, 380), Vehicle("fire engine", 240), Vehicle("helicopter", 690, y: -20))),
            new("I'm on my bike. Mum is on the train.", "train,bike", Road(new(Place.Hills, Mood.Night), 1.3f, 0, 140, Vehicle("train", 690, 520), Vehicle("taxi", 220, 420), Vehicle("bike", -260))),
            new("The boat has a sail. The plane has wings.", "boat,plane", View(new(Place.River, Mood.Night), 1.3f, 0, 160, Sea(), Vehicle("plane", 660, y: -10), Vehicle("boat", -230, 560, y: -330), Vehicle("helicopter", 220, 420, y: -60))));
        quiz.Add(Pic("Bear's taxi", -775, -300, 300).Floating());
        // Rider 0 carries answer 1, rider 9 answer 10. They use the taxi's x of -775, so both have
        // to move together.
        for (var i = 0; i < riders.Length; i++) quiz.Add(Named($"rider {i}", AsOne(new PopUp(), Rider(i, -775, -240, .22f))).With(answer: i + 1));
        // The closing page piles up the same riders at .34 on a bigger taxi. Their bobs are .15
        // apart, from .4 for the first to 1.75 for the last, so the pile ripples.
        return WithCounter(quiz, Road(new(Place.Street, Mood.Night), 1.3f, 0, 140,
                Friend("mum", -620, Pose.Wave, 1.05f, -430),
                AsOne([.. riders.Select((_, i) => Rider(i, 0, 10, .34f).Bobs(0, 40, .4f + i * .15f)), Pic("Bear's taxi", 0, -90, 640).Floating()]).At(900, -110).Moves(200, -110, .1f, 1.6f)))
            .Ends("mum", "Welcome home, Jun!");
    }
}
