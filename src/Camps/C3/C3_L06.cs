/*
 * Builds one picture-book lesson about washing an elephant: its cover, words and phrases, and V1
 * to V7, which each put together and return the node tree of one activity. V1, V2 and V5 tell a
 * story or a talk; V3, V4, V6 and V7 set tasks, and there the nodes are made first, then given
 * both to a part object with the questions and to the scene that shows them. The static helpers at
 * the top draw what several activities need, and `places` with `Middle` ties the mud to Elephant's
 * body. Nothing here writes to a shared field: helpers hand back new nodes, placed around the
 * middle of the page with y counting upwards. Times in the chained calls are seconds, and many
 * effects work only because one ends just when the next begins.
 */
namespace Kestova.Camps;

/// <summary>Elephant is full of mud, from trunk to tail.</summary>
public sealed partial class C3_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wash the elephant!", "🐘");

    /// <summary>
    /// The first seven stand in the order of V1 to V7, and each of those methods names its place
    /// again when it builds its pages. Change both together.
    /// </summary>
    public override Place[] Places => [Place.River, Place.Jungle, Place.Street, Place.Desert, Place.Hills, Place.Forest, Place.Bathroom, Place.Garden];

    /// <summary>
    /// As many entries as `Places`, eight, so that both lists can be read by the same index.
    /// </summary>
    public override string[] Hosts => ["pip", "pip", "pip", "bear", "rabbit", "mouse", "panda", "mei"];

    /// <summary>
    /// These serve as picture names, as speakers and inside longer names such as "splashed/🐒", so a
    /// changed value reaches all of those at once.
    /// </summary>
    const string TheMonkey = "🐒", TheSponge = "🧽", Mud = "mud";

    /// <summary>
    /// V7 asks `PictureOf` for trunk, tail, sponge, mud and splash by these very words. A word
    /// renamed here must be renamed there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("monkey", TheMonkey),
        new("trunk", "long trunk"),
        new("tail", "long tail"),
        new("sponge", TheSponge),
        new("mud", Mud),
        new("splash", "big splash"),
    ];

    public override Phrase[] Phrases => [("I can wash your ears.", "👂"), "Where is the sponge?", "Can you see your tail?"];

    public override Phrase[] Tale =>
    [
        "Elephant is covered in mud.",
        "Pip and Monkey wash him from trunk to tail.",
        "\"Thank you!\" says Elephant.",
        "Splash!",
        "Now they are wet.",
    ];

    /// <summary>
    /// In V1 this is a figure of its own beside "🐘". The story has to give it the same voice, or
    /// Elephant would sound different once she is muddy.
    /// </summary>
    const string muddy = "muddy elephant";

    // Where there is something to wash, and how far the mud reaches: shares of Elephant's picture, counted up from its middle.
    static readonly (string Name, Vector2 At, Vector2 Spread)[] places =
    [
        ("trunk", new(-.322f, -.24f), new(.14f, .17f)),
        ("head", new(-.242f, .142f), new(.16f, .14f)),
        ("ear", new(.106f, .103f), new(.26f, .25f)),
        ("back", new(.263f, -.063f), new(.22f, .21f)),
        ("leg", new(-.04f, -.275f), new(.18f, .18f)),
        ("tail", new(.453f, -.183f), new(.065f, .09f)),
    ];

    // Her pictures have room for a raised trunk, so that their middle is this far above her feet.
    static float Middle(float size) => Ground + .408f * size;

    /// <summary>
    /// Only x and size are free. The height follows from the size, so her feet stay on the ground:
    /// at size 1000 the middle of the picture is 408 above `Ground`, at 500 it is 204.
    /// </summary>
    static Node Elephant(string does, float x, float size) => Figure($"elephant {does}", x, Middle(size), size);

    /// <summary>Mud on a part of her while she stands there. A sponge may come and wash it off.</summary>
    static Node MudOn(string part, float x, float size, float washed = float.PositiveInfinity, Node? sponge = null)
    {
        // A part that is not in `places` makes `First` throw, so a misspelt name fails at once
        // instead of leaving the mud out.
        var (name, at, spread) = places.First(p => p.Name == part);
        // Mud takes the same x, middle and size as `Elephant` does, since `At` and `Spread` are
        // shares of her picture. Call both with equal numbers or the mud slips off her. Without a
        // time, `Begins` is infinity, which no clock reaches, so that mud does not go by itself.
        return Muddy($"mud on {name}", x, Middle(size), size, new() { At = at, Spread = spread, Begins = washed, Sponge = sponge });
    }

    /// <summary>
    /// Fills in the dirt it is given instead of making a copy, so every call needs a `Dirt` of its
    /// own. V1 calls it directly for the picture from behind, where the tail is not at the place
    /// listed in `places`.
    /// </summary>
    static Node Muddy(Sprite mud, float x, float y, float size, Dirt dirt)
    {
        (dirt.Sprite, dirt.Touchable) = (mud, false);
        // Width and height are equal because the shares in `Dirt` are counted on a square picture.
        return Group("mud", x, y, size, size, dirt);
    }

    static Node Sponge(float x, float y) => Pic(TheSponge, x, y, 150);

    /// <summary>Water flies from one place to another.</summary>
    static Node Jet(float fromX, float fromY, float toX, float toY)
    {
        // In its picture it comes from the right and falls to the left.
        var side = toX < fromX ? 1 : -1;
        // `start` and `way` are shares of the picture: where the water begins, and how it runs
        // from there to its end. For a jet to the right both x values change sign, as the picture
        // is mirrored then. `flies` is the same run on the page.
        Vector2 start = new(.475f * side, .055f), way = new Vector2(-.3f * side, -.17f) - start, flies = new(toX - fromX, toY - fromY);
        // The picture grows until its water is as long as the wanted flight, and turns by the
        // difference of the two directions. From (215, 325) to (-480, 40) the flight is about 751
        // long and the water .807 of the picture, so the size is about 931 and the turn about 6
        // degrees.
        var (size, turn) = (flies.Length() / way.Length(), MathF.Atan2(flies.Y, flies.X) - MathF.Atan2(way.Y, way.X));
        // A picture is placed by its middle, but the water has to begin at the given point. So the
        // way from the middle to the beginning is scaled and turned as the picture will be, then
        // taken off. In the same example the middle comes to about (-219, 227).
        var middle = new Vector2(fromX, fromY) - Vector2.Transform(start * size, Matrix3x2.CreateRotation(turn));
        // The angle was reckoned in radians, while `Turned` takes degrees.
        var jet = Pic("jet of water", middle.X, middle.Y, size).Turned(turn * 180 / MathF.PI);
        return side < 0 ? jet.Mirrored() : jet;
    }

    /// <summary>A monkey hangs from a branch by a tail that is longer than he is. He "waves", "holds" a thing or "gasps".</summary>
    static Node Hanging(string does, float x, float branch, float size, Sprite? holds = null)
    {
        var monkey = Group("hanging monkey", x, branch, size, size, new Picture($"hanging monkey/{does}") { Touchable = false });
        // With this pivot `branch` is the height of a point near the top of the picture, not of
        // its middle. Every place where a monkey hangs is chosen for it, so another pivot would
        // move them all off their branches.
        monkey.Pivot = new(.5f, .9f);
        // The thing is a child of the monkey, so it comes down and swings along with him. Its
        // place and size are shares of his: at 860 it is about 224 wide and 43 below.
        if (holds is not null) monkey.Add(Pic(holds, 0, -.05f * size, size * .26f));
        return monkey;
    }

    /// <summary>
    /// Each turn begins when the one before it ends: .1 + .5 = .6, .6 + .8 = 1.4, 1.4 + .7 = 2.1.
    /// The swings grow smaller, and after 2.6 seconds he hangs straight again.
    /// </summary>
    static Node Swinging(Node who) => who.Turns(14, .1f, .5f).Turns(-14, .6f, .8f).Turns(9, 1.4f, .7f).Turns(0, 2.1f, .5f);

    static Node Branch(float x, float y, float length, Mood hour = Mood.Day)
    {
        // Here x and y are the leaves' own and hide those of the branch. Only the leaves take the
        // light of the hour; the wood keeps its colours.
        Node Leaves(float x, float y, float size) => Named("leaves", Pic("scenery/bough", x, y, size).Lit(Light(hour)));
        // The group has no size of its own; wood and leaves are placed around its middle and
        // stretch with `length`. For 900 the wood runs from -450 to 450, with leaves at -270 and
        // 306. The path is written in whole numbers, so no decimal sign can get into it.
        return Group("branch", x, y, 0, 0,
            Stroke($"M {-length / 2:0} 46 C {-length / 4:0} -30 {-length / 8:0} 16 0 4 S {length / 4:0} 30 {length / 2:0} -30", 46, "#9A6A4C", "#6E4434"),
            Leaves(-length * .3f, -30, 460).Mirrored(),
            Leaves(length * .34f, 10, 520));
    }

    /// <summary>
    /// Any hour that is not named, such as day or snow, gives white, a tint that leaves the
    /// picture's own colours as they are.
    /// </summary>
    static Color Light(Mood hour) => hour switch { Mood.Evening => "#FFC6CE", Mood.Night => "#7C86D8", Mood.Rain => "#C3CFDB", _ => Color.White };

    /// <summary>Water from one side to the other, in the light of that hour.</summary>
    static Node Flood(float y, float height, Mood hour) => Group("flood", 0, y, 1920, height, new Picture("flood") { KeepAspect = false, Touchable = false, Color = Light(hour) });

    /// <summary>
    /// Six pages, each with its lines and its picture. Where Elephant changes, two figures stand at
    /// one place and swap at the same second: on the first page the clean one lands and leaves at
    /// .7, just when the muddy one appears, and the splash from .65 on hides the change.
    /// </summary>
    public Node V1()
    {
        // Made before the pages because each sponge is needed twice: the mud must know which one
        // washes it, and the page must show that same one. A second call of `Sponge` would give
        // the mud a sponge that nobody sees. The trunk's sponge leaves at 1.1, and the ear's
        // appears at 1.2, when that mud begins to go.
        Node trunkSponge = Sponge(-200, -60).Leaves(1.1f), earSponge = Sponge(600, 380).Appears(1.2f), tailSponge = Sponge(640, -60);
        return Story(
            ([("🐘", "Mud! I like mud! Splash!"), ("pip", "Oh, Elephant! You are covered in mud!")],
                Page(Place.River,
                    Pic(Mud, 330, -255, 1050),
                    Friend("🐘", 900, Pose.Jump, 1.75f, 40).Moves(330, -240, .1f, .6f).Leaves(.7f),
                    Friend(muddy, 330, Pose.Sit, 1.7f, -325).Appears(.7f).Does(Pose.Laugh, 1.4f),
                    Big("splash of mud", 330, -60, 980).Comes(.65f).Sounds("fx:splash", .65f).Grows(1.2f, .7f, .5f).Leaves(1.5f),
                    Friend("pip", -1150).Walks(-520).Does(Pose.Eyes, 2.6f).Feels(Feeling.Surprised, 2.6f),
                    Big("mud that drips", -560, -130, 130).Comes(1.2f))),
            ([("pip", "Where is the sponge?"), (TheMonkey, "Here it is! I can help you.")],
                View(Place.River, 1.5f, -180, 60,
                    Friend(muddy, 480, Pose.Sit, 2.3f, -560),
                    Branch(-260, 490, 900),
                    Hanging("holds", -160, 1300, 860, TheSponge).Moves(-160, 490, .9f, .6f).Turns(7, 2, .5f).Turns(-7, 2.5f, .8f).Turns(0, 3.3f, .6f),
                    Friend("pip", -700, Pose.Think, 1.4f, -620).Looks(8, -6, 1.5f))),
            ([(TheMonkey, "I can wash your trunk and your ears.")],
                View(Place.River, 1.3f, 160, 40,
                    Elephant("stands", 200, 1180).Leaves(.4f),
                    Elephant("smiles", 200, 1180).Appears(.4f),
                    AsOne(new[] { "head", "back", "leg", "tail" }.Select(part => MudOn(part, 200, 1180))),
                    MudOn("trunk", 200, 1180, .2f, trunkSponge),
                    MudOn("ear", 200, 1180, 1.2f, earSponge),
                    // For the ears he climbs on her back.
                    Friend(TheMonkey, -460, Pose.Wave, .8f).FacingRight().Moves(150, 430, .8f, .25f).Moves(520, 190, 1.05f, .2f),
                    trunkSponge,
                    earSponge)),
            ([("pip", "And I can wash your tail!")],
                Page(Place.River, Mood.Evening,
                    Elephant("looks back", -190, 1080),
                    Muddy("mud on tail behind", -190, Middle(1080), 1080, new() { At = new(.41f, -.208f), Spread = new(.08f, .1f), Begins = 1.2f, Seconds = 1.6f, Sponge = tailSponge }),
                    Friend("pip", 1250, Pose.Point, 1.6f, -560).Walks(690),
                    tailSponge,
                    Big("🫧", 330, 60, 170).Comes(2.2f).Moves(360, 330, 2.4f, 2))),
            ([("🐘", "Thank you, my friends! Now I'm clean.")],
                View(Place.River, Mood.Evening, 1.7f, 200, 120,
                    Friend("🐘", 60, Pose.Hug, 2.3f, -480),
                    Friend("pip", -440, Pose.Hug, 1.4f, -480).Turned(-9).Feels(Feeling.Happy),
                    Friend(TheMonkey, 540, Pose.Cheer, 1.2f, -400).Turned(9).Feels(Feeling.Happy),
                    Big("💛", -170, 330, 120).Comes(.6f).Moves(-230, 430, .7f, 2),
                    Big("💛", 330, 330, 150).Comes(1.1f).Moves(400, 440, 1.2f, 2))),
            // The river is in the meadow then.
            ([("🐘", "And now … splash!"), ("pip", "Oh no! Now we are wet!")],
                Page(Place.River, Mood.Evening,
                    Friend("🐘", 500, Pose.Drink, 1.75f).Does(Pose.Water, .9f),
                    Friend("pip", -640, Pose.Cheer, 1.3f, -420).Does(Pose.Eyes, 1.9f).Moves(-640, -500, 2, .5f),
                    Friend(TheMonkey, -230, Pose.Laugh, 1, -390).Feels(Feeling.Surprised, 1.9f).Moves(-230, -440, 2, .5f),
                    Jet(215, 325, -480, 40).Appears(1).Sounds("fx:splash", 1.2f).Leaves(3),
                    Flood(-740, 330, Mood.Evening).Moves(0, -440, 1.7f, .6f),
                    Pic("rubber-duck", 60, -600, 230).Moves(60, -240, 1.9f, .6f).Turns(-8, 2.6f, .8f).Turns(8, 3.4f, .8f),
                    Big("💧", -830, 230, 110).Comes(2.2f),
                    Big("💧", -400, 280, 90).Comes(2.3f))))
            .Speaks("🐘", with: "bear").Speaks(muddy, with: "bear").Speaks(TheMonkey, with: "rabbit");
    }

    /// <summary>
    /// The picture comes first, then the looks: who speaks, the line, the point to look at and how
    /// near. The points are plain numbers and don't follow the things. Elephant's tail, for one, is
    /// at about -400 + .453 * 820 = -29, and its look goes to -110. Who moves her, the monkey or
    /// the mud must move the looks too.
    /// </summary>
    public Node V2() => LookCloser(Place.Jungle,
        [
            Branch(640, 440, 900),
            Elephant("points", -400, 820),
            Pic("🌺", -745, 30, 150),
            .. new[] { "ear", "leg" }.Select(part => MudOn(part, -400, 820)),
            Pic("splashed/hedgehog stands", 330, -225, 190),
            Pic("🐸", 110, -250, 130),
            Pic(Mud, 130, -320, 460),
            Pic("🌼", -40, -390, 70),
            Hanging("holds", 640, 440, 840, TheSponge),
            Pic("parrot flies", 130, 250, 330),
            Pic("bush", -860, -400, 330),
            Pic("bush", 890, -400, 300),
        ],
        ("pip", "Look! Elephant has a long trunk.", -610, 60, 1.6f),
        ("pip", "And he has a little tail.", -110, -60, 2.1f),
        ("pip", "Monkey has a very long tail!", 700, 140, 1.35f),
        ("pip", "What is that? It's brown mud.", 130, -318, 2.4f),
        ("pip", "And here is the sponge. Let's wash Elephant!", 600, -40, 2));

    public Node V3()
    {
        // Elephant, her mud and all six washing places are reckoned from these two, so she can be
        // moved or resized here alone. Pip, his ladder and the bucket have fixed numbers and would
        // stay behind.
        const float size = 960, x = 190;
        // Used for the card's text and again for its sound, so that what is read and what is heard
        // can't differ.
        static string Praise(string part) => part switch
        {
            "head" => "Mmm! Now my head is clean.",
            "tail" => "Hee, hee! That tickles!",
            _ => $"Thank you! Now my {part} is clean.",
        };
        // Where he is clean, something nice comes to stay.
        static Node Gift(string part) => (part switch
        {
            "trunk" => Big("🌺", -70, -30, 130),
            "head" => Big("👒", 40, 130, 230),
            "ear" => Big("🦋", 20, 0, 150),
            "back" => Big("🐦", 20, 165, 150),
            "leg" => Big("🐢", 170, -75, 150),
            _ => Big("🎀", 0, 40, 120),
        }).Comes(1.4f);
        // Pip comes nearer, and climbs.
        static Node Look(string name, string does, Pose pose, Feeling feeling = Feeling.None) => Group(name, 0, 0, 0, 0,
            Elephant(does, x, size),
            WithEachQuestion(new (float X, float Y, float Size)[] { (-740, Ground, 1), (-700, -800, 1.9f), (-620, -90, .8f), (-700, -620, 1.6f), (-540, -40, .8f), (-740, Ground, 1) }
                .Select(at => AsOne(at.Y > -100 ? Near("ladder", at.X, at.Y - 130, 560) : null, Friend("pip", at.X, pose, at.Size, at.Y, pose == Pose.Hold ? TheSponge : null).Feels(feeling)))));
        // The order of the questions, which is not that of `places`. Everything under
        // `WithEachQuestion` follows it by position: six spots for Pip, six hours, six states of
        // the frog. Back and head come third and fifth, where Pip stands at -90 and -40; both are
        // above -100, so he gets a ladder.
        string[] asked = ["ear", "trunk", "back", "leg", "head", "tail"];
        var part = new C3_L06_V3
        {
            cards = [.. places.Select(p => new Card
            {
                _identifier = p.Name,
                _rightdescription = Praise(p.Name),
                _rightaudio = Spoken(Praise(p.Name), "bear"),
            })],
            cardTransList = [.. places.Select(p =>
            {
                // The middle of the part on the page. For the ear it is 190 + .106 * 960 = 291.76
                // across, and .103 * 960 = 98.88 above the middle of Elephant.
                var at = new Vector2(x, Middle(size)) + p.At * size;
                var mud = MudOn(p.Name, x, size);
                // `MudOn` places the mud on the page, but here it becomes a child of the card,
                // which is itself at `at`. Without the subtraction that distance would count
                // twice. For the ear it leaves about (-102, -99), which is Elephant's middle seen
                // from the card.
                mud.Position -= at;
                // At least 130 by 150, as a small part would be hard to hit: the tail alone would
                // give about 62 by 86. The mud itself can't be touched, so the clear shape takes
                // the touch. The list is made from `places` just like `cards`, so the same index
                // means the same part in both.
                return Group(p.Name, at.X, at.Y, MathF.Max(130, p.Spread.X * size), MathF.Max(150, p.Spread.Y * size),
                    new Shape { Color = Color.Clear, Radius = 60 },
                    mud,
                    Group("place", 0, 0, 0, 0),
                    Later("right", AsOne()),
                    Later("near", AsOne(new ComesNear { Zoom = 1.6f })),
                    WrongSign(100),
                    Later("gift", AsOne(Gift(p.Name)))).Meant();
            })],
            problems = [.. asked.Select(name => Ask($"Please wash my {name}.", name, $"No, not there! Wash my {name}, please."))],
            again = ["ear", "leg"],
            normal = Look("normal", "stands", Pose.Hold),
            right = Later(Look("glad", "smiles", Pose.Cheer, Feeling.Laughs)),
            wrong = Later(Look("worried", "worries", Pose.Think, Feeling.Worried)),
        };
        // Runs after `Ask` has filled in the texts, because the sounds are made from them. Both
        // are spoken by the bear, like the praise.
        foreach (var question in part.problems) (question._questionAudio, question._wrongAudio) = (
            Spoken(question._questionText!, "bear"),
            Spoken(question._wrongDescription!, "bear"));
        // Kept in a variable because the track below finds it by its name. Only the sponge is
        // rubbed to and fro; the bubbles beside it stay where they are in the group.
        var sponge = Pic(TheSponge, 0, 0, 170);
        part.scratch = Later(Group("sponge", 0, 0, 170, 170, Pic("🫧", -70, 60, 130), Pic("🫧", 75, 70, 110), sponge, new Animator
        {
            Enabled = false,
            Motions = [new()
            {
                // Begins and ends at -35, so the loop has no jump. The animator starts switched
                // off, and the sponge lies still until it is enabled.
                Name = "rub",
                Length = .3f,
                Loop = true,
                Tracks = [Track.Of(sponge.Name, Moves.X, (0, -35), (.15f, 35), (.3f, -35))],
            }],
        }));
        // The part's own nodes have to be put into the scene as well, or they would not be seen.
        // For the first four questions the frog's place is empty. At the fifth he falls from 300
        // to -290 and splashes, and at the sixth he is already sitting there.
        return On(Place.Street,
            Scene(part,
            [
                // It takes from morning until night.
                WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night, Mood.Night }.Select(hour => Page(Place.Street, hour))).Fill(),
                Pic("stony pond", x, Ground - 10, 1300),
                Pic("🪣", -530, -275, 200),
                part.normal,
                part.right,
                part.wrong,
                .. part.cardTransList,
                // Somebody jumps in, and it splashes.
                WithEachQuestion(asked.Select((_, i) => i < asked.Length - 2 ? AsOne() : AsOne(Pic("🐸", x + 430, i == asked.Length - 2 ? 300 : -290, 190).Moves(x + 430, -290, 0, .3f),
                    i == asked.Length - 2 ? Pic("splash of mud", x + 130, -130, 900).Comes(.3f).Sounds("fx:splash", .3f).Leaves(1) : null))),
                part.scratch,
            ]));
    }

    // Elephant is the shower. Who is found gets clean, and shows what was asked for; only Pig and Hippo like mud too much.
    public Node V4()
    {
        // `trunk` is where the water leaves Elephant when she stands on the right: 600 - 178 * 1.9
        // = 261.8. It depends on `size`, so both change together.
        const float shower = 600, size = 1.9f, feet = -350, trunk = shower - 178 * size, tall = 450;
        // On the left she gets `-shower`, and the spots of that page must then get `-trunk`, or
        // the water would come from the empty side.
        static Node Shower(float x) => AsOne(Pic("stony pond", x * 1.1f, feet + 40, 900), Friend("🐘", x, Pose.Water, size, feet).Meant());
        // Inside V4 this hides the `Muddy` of the class. The muddy picture is shown until the
        // animal is found; then water flies for a second, and at .7, still behind the water, the
        // muddy one leaves and the clean ones appear. Movements of the clean ones therefore begin
        // at .7 or later.
        static Node Muddy(string name, Sprite picture, float x, float y, float tall, float from, params IEnumerable<Node> clean) => Spot(name, x, y, tall, tall,
            Pic($"splashed/{picture}", x, y, tall),
            [
                Pic($"splashed/{picture}", x, y, tall).Leaves(.7f),
                AsOne(clean).Appears(.7f),
                Jet(from, feet + 375 * size, x, y + tall * .3f).Appears(0).Sounds("fx:splash", .3f).Leaves(1),
                Pic("✨", x + tall * .3f, y + tall * .4f, tall * .4f).Comes(1.3f).Leaves(2.2f),
            ]);
        // The opposite of `Muddy`: the animal starts clean, jumps from x to `to` and stays there
        // dirty.
        static Node LikesMud(string name, Sprite picture, float x, float to)
        {
            // The pictures look to the left, so whoever goes to the right is mirrored. The hippo
            // goes from -740 to -400 and is turned, the pig from 750 to 60 and is not.
            Node Facing(Node who) => x < to ? who.Mirrored() : who;
            // Up for .35 seconds, down for .3, and at .65 the jumping picture gives way to the
            // lying one. The splash comes just before, at .6, and covers the change.
            return Spot(name, x, -130, 400, 400,
                Facing(Pic(picture, x, -130, 400)),
                Facing(Pic($"{name} jumps", x, -50, 640)).Moves(to, 20, 0, .35f).Moves(to, -130, .35f, .3f).Leaves(.65f),
                Facing(Pic($"splashed/{name} lies", to, -125, 620)).Appears(.65f),
                Pic("splash of mud", to, -130, 560).Comes(.6f).Sounds("fx:splash", .6f).Leaves(1.3f));
        }

        (string Line, string Answer, Node Page, Node[] Spots)[] asked =
        [
            ("Find two animals with long tails.", "monkey,cat",
            View(Place.Desert, 1.3f, -200, 60, Shower(-shower), Branch(560, 440, 1000)),
            [
                Muddy("cat", "🐈", -100, -150, tall, -trunk, Pic("🐈", -100, -150, tall), Pic("🦋", 500, 300, 150).Moves(90, 50, .8f, .8f)),
                Muddy("monkey", TheMonkey, 330, -150, tall, -trunk, Swinging(Hanging("waves", 330, 440, 800))),
                Other("pig", "splashed/🐖", 735, -150, tall),
            ]),
            ("<by=🐘>My trunk is a shower! Find two animals with wings.", "owl,parrot",
            View(Place.Desert, Mood.Evening, 1.2f, 190, 40, Shower(shower), Branch(-400, -190, 1250, Mood.Evening)),
            [
                Other("cat", "splashed/🐈", -720, 35, tall),
                Muddy("owl", "🦉", -320, 18, tall, trunk, Friend("🦉", -320, Pose.Fly, .8f, -190).Moves(-360, -40, .7f, .8f)),
                Muddy("parrot", "🦜", 40, 40, tall, trunk, Friend("🦜", 40, Pose.Fly, .8f, -170).Moves(0, -60, .7f, .8f)),
            ]),
            ("Wash the mud off two slow animals.", "snail,turtle",
            View(Place.Desert, Mood.Evening, 1.6f, -300, 100, Shower(-shower)),
            [
                Other("monkey", $"splashed/{TheMonkey}", 350, -150, tall),
                Muddy("snail", "🐌", -50, -150, tall, -trunk, Pic("🐌", -50, -150, tall).Moves(-90, -150, 1.3f, 4)),
                Muddy("turtle", "🐢", 735, -150, tall, -trunk, Pic("🐢", 735, -150, tall).Moves(695, -150, 1.3f, 4)),
            ]),
            ("Find the pig and the hippo. They love mud!", "hippo,pig",
            Page(Place.Desert, Mood.Evening, Friend("🐘", -200, Pose.Stand, 1.5f, -215).Feels(Feeling.Worried), Pic(Mud, -180, -285, 1000)),
            [
                LikesMud("hippo", "🦛", -740, -400),
                LikesMud("pig", "🐖", 750, 60),
                Spot("owl", 360, -130, 380, 380, Pic("🦉", 360, -130, 380)),
            ]),
        ];
        // All pages in one list. Names come back on other pages, the cat and the owl for example,
        // so a name alone does not tell which spot is meant. The cards are made from this list in
        // the same order.
        Node[] spots = [.. asked.SelectMany(a => a.Spots)];
        // The first question is left out of `problems` because it is the tutorial's. The names in
        // an answer must be written as the spots are named, with a comma between them.
        var part = new C3_L06_V4
        {
            rightClip = "fx:right",
            cards = [.. spots.Select(s => new Card { _identifier = s.Name })],
            cardTransList = spots,
            problems = [.. asked.Skip(1).Select(a => Ask(a.Line, a.Answer))],
        };
        // Four pages for three problems: the first page is for the tutorial. The spots are laid on
        // their own page here, so they come and go with it.
        var pages = WithEachQuestion(asked.Select(a => a.Page.With(a.Spots))).Fill();
        return WithTutorial(On(Place.Desert, Scene(part, pages)), asked[0].Line, asked[0].Answer);
    }

    // At night, by a lake in which the moon and a tail are seen.
    public Node V5()
    {
        static Node Monkey(float x, Pose pose, float size, float y = Ground) => Friend(TheMonkey, x, pose, size, y);
        // The edge of the water. Whoever is on the bank is as far above it as the image is below:
        // at size 700 that is 294, so the middles are at 244 and -344.
        const float bank = -50;
        // The image in the water is a picture of its own, not a mirrored copy. A new figure at the
        // lake needs one under "in the water/" too.
        static Node InTheLake(Sprite who, float x, float y, float size) => Pic($"in the water/{who}", x, y, size).Floating();
        static Node Reeds(float x, float y, float size) => Named("reeds", Pic("scenery/reeds", x, y, size).Lit(Light(Mood.Night)));
        // Everybody is there twice.
        static Node OnTheBank(Sprite who, float x, float size) => AsOne(InTheLake(who, x, bank - .42f * size, size), Pic(who, x, bank + .42f * size, size));
        // The lake comes before those who stand there, so that their images lie on the water, and
        // the reeds come last, in front of them all.
        static Node AtTheLake(params IEnumerable<Node> there) => View(Place.Hills, Mood.Night, 1, 0, 250,
        [
            Pic("🌕", -620, 300, 210),
            Stretched("lake at night", 0, -310, 1920, 500),
            InTheLake("🌕", -620, -350, 210),
            .. there,
            Reeds(-880, -330, 420),
            Reeds(900, -360, 380),
        ]);

        // First the picture to begin with, then each line with its speaker, mood and page. On the
        // last page we look down with Elephant, so the images are turned by 180 degrees.
        return TalkInPictures(
            AtTheLake(OnTheBank("elephant hugs", 330, 700), OnTheBank("monkey laughs", -120, 520)),
            ($"{TheMonkey} happy", "Elephant, can you see your trunk?", Page(Place.Hills, Mood.Night,
                Pic("🌕", -620, 250, 260),
                Friend("🐘", 400, Pose.Stand, 1.9f, -430),
                Branch(-420, 470, 1300, Mood.Night),
                Hanging("waves", -330, 470, 820))),
            ("🐘 happy", "Yes, I can. It's long!", View(Place.Hills, Mood.Night, 1.7f, -300, 200,
                Friend("🐘", 470, Pose.Point, 2.3f, -560, "🍌"),
                Monkey(-560, Pose.Wave, 1.2f, -420).FacingRight())),
            ($"{TheMonkey} happy", "Can you see your tail?", View(Place.Hills, Mood.Night, 1.7f, 300, 120,
                Friend("🐘", -420, Pose.Stand, 2.5f, -560).Mirrored(),
                Friend(TheMonkey, 560, Pose.Hold, 1.5f, -420, "🍌"))),
            ("🐘 worried", "No, I can't. Where is it?", View(Place.Hills, Mood.Night, 1.7f, -300, -160,
                Friend("🐘", 60, Pose.Think, 2.8f, -760),
                Monkey(310, Pose.Laugh, .8f, 125))),
            ($"{TheMonkey} happy", "It's behind you! Turn around.", Page(Place.Hills, Mood.Night,
                Pic("🌕", 380, 130, 620),
                Friend("🐘", 400, Pose.Stand, .8f, -230).Feels(Feeling.Worried),
                Monkey(-480, Pose.Wave, 2.1f, -640).FacingRight())),
            ("🐘 worried", "I can't see it! It's turning around, too!", Page(Place.Hills, Mood.Night,
                Turning(60, 1.7f),
                Stroke("M -560 -60 C -420 140 420 150 520 -10", 22, "#FFFFFF90").At(60, -160),
                Stroke("M -440 -20 C -300 120 460 130 600 -60", 14, "#FFFFFF70").At(40, 60),
                Monkey(-700, Pose.Laugh, 1),
                Pic("💫", 0, 400, 260).Turns(720, 0, 4))),
            ($"{TheMonkey} laughs", "Ha, ha! Look into the water.", AtTheLake(
                OnTheBank("elephant drinks", 380, 860),
                OnTheBank("monkey waves", -230, 520))),
            ("🐘 happy", "There it is! Hello, tail!", View(Place.Hills, Mood.Night, 1, 0, 900,
                Stretched("lake at night", 0, -60, 1920, 1200),
                InTheLake("🌕", -640, 200, 300),
                // As she sees herself.
                InTheLake("elephant looks back", 60, 60, 1250).Turned(180),
                InTheLake("monkey laughs", 620, -60, 620).Turned(180),
                Pic("💛", -560, -90, 150).Comes(.5f).Moves(-600, 40, .6f, 2),
                Reeds(-860, -260, 700),
                Pic("🪷", 800, -400, 240))))
            .Speaks(TheMonkey, with: "rabbit").Speaks("🐘", with: "bear");

        // Seven elephants at the same place, each shown for .3 seconds, so that she seems to spin.
        // The last one appears at 1.8 and stays.
        static Node Turning(float x, float size) => AsOne(Enumerable.Range(0, 7).Select(i =>
        {
            var elephant = Friend("🐘", x, i % 2 == 0 ? Pose.Think : Pose.Stand, size, -370);
            // Changes side after every two figures: 0 and 1 look right, 2 and 3 left, 4 and 5
            // right, 6 left. The pose changes with every figure, so each side is seen in both
            // poses.
            elephant.Get<Actor>()!.FacesRight = i / 2 % 2 == 0;
            // The first has no beginning, or the page would be empty at the start, and the last
            // has no end. `is var` is always true and only gives the result a name. In between,
            // `Leaves` is called on `elephant` itself, which counts on `Appears` having changed
            // that same node.
            return (i == 0 ? elephant : elephant.Appears(i * .3f)) is var turning && i == 6 ? turning : elephant.Leaves(i * .3f + .3f);
        }));
    }

    // Everybody plays hide-and-seek: tails hang out of the trees, eyes look out of the mud, and an elephant hides behind a palm.
    public Node V6()
    {
        // The first node after the four numbers is what is seen before he is found, the others
        // come afterwards. He jumps to -60 and falls back within .6 seconds. The name is the same
        // for both puddles, so one answer means both.
        static Node InTheMud(float x, Sprite who) => Playing("mud",
            x, -315, 260, 140,
            AsOne(Pic(who, x, -250, 140), Pic(Mud, x, -325, 360)),
            Pic(Mud, x, -325, 360),
            Pic(who, x, -255, 160).Moves(x, -60, 0, .3f).Moves(x, -270, .3f, .3f).Grows(1.2f, 0, .3f),
            Pic("splash of mud", x, -230, 300).Comes(0).Sounds("fx:splash", 0).Leaves(.7f));
        // `up` is how far the sponge rises. The bubble is reckoned from the place where it ends,
        // and leaves at 1.7, when its own way is over.
        static Node Foams(float x, float y, float up) => Playing("sponge",
            x, y, 170, 160,
            Pic(TheSponge, x, y, 160),
            Pic(TheSponge, x, y, 160).Moves(x, y + up, 0, .4f),
            Pic("🫧", x + 20, y + up + 60, 190).Comes(.3f).Moves(x + 30, y + up + 260, .5f, 1.2f).Leaves(1.7f));
        // Only a tail is seen below the snow. Then somebody hangs there, head down, and swings.
        static Node Hangs(float x, float y)
        {
            // The same leaves as behind it.
            Node Leaves(float higher) => Group("leaves", x, y + higher, 320, 170, new Mask { Radius = 80 }, Pic("scenery/oak snow", MathF.Sign(x) * 760 + 20 - x, 60 - y - higher, 880));
            // The leaves are a window onto the tree's picture, drawn again in front. Their inner
            // place takes off the window's own, so the picture always lands at 780 or -740 across
            // and 60 up, exactly on the tree behind. At first they hide all but the tail's end;
            // later they are higher and hide where the monkey holds on.
            return Playing("monkey", x, y - 120, 170, 240, AsOne(Pic("tail below the leaves", x, y - 90, 300), Leaves(80)), Swinging(Hanging("waves", x, y + 290, 530)), Leaves(295));
        }
        // The water is before her feet.
        static Node Bathes(float x, float size, Pose pose, Vector2 head, float jetX)
        {
            // The tip of the trunk, always on the side towards the middle of the page. For x =
            // -110 and size 800 it is at 162, and 632 above the feet.
            var trunk = new Vector2(x - MathF.CopySign(size * .34f, x), Feet + size * .79f);
            // A function, because the hat is needed twice: still on her head before, and flying
            // afterwards. `head` is a share of her size, as the head is elsewhere in each pose.
            Node Hat() => Pic("woolly-hat", x + head.X * size, Feet + head.Y * size, size * .34f);
            // The size is given in page units, and 490 of them make a friend of scale 1, so 800
            // gives about 1.63. The hat is lifted above the trunk first and sinks onto the water
            // at .8.
            return Playing("elephant", x, -110, size * .6f, size * .55f,
                AsOne(Friend("🐘", x, pose, size / 490, Feet), Hat()),
                Friend("🐘", x, Pose.Water, size / 490, Feet),
                Jet(trunk.X, trunk.Y, jetX, -200).Appears(.2f).Sounds("fx:splash", .3f).Leaves(2),
                Hat().Moves(trunk.X, trunk.Y + 200, .1f, .3f).Moves(trunk.X, trunk.Y + size * .06f, .8f, .3f));
        }

        (string Name, string Line)[] asked =
        [
            ("sponge", "We want to wash. Find all the sponges."),
            ("elephant", "Which animals have a trunk? Find them all."),
            ("monkey", "Look, long brown tails! Find all the monkeys."),
            ("mud", "Who is in the mud? Find them all."),
        ];
        Node[] elephants = [Bathes(-110, 800, Pose.Sit, new(0, .71f), 400), Bathes(470, 540, Pose.Stand, new(-.19f, .63f), 0)];
        Node[] sponges = [Foams(235, -290, 60), Foams(-868, -285, 80)];
        Node[] monkeys = [Hangs(-610, -50), Hangs(840, -50)];
        Node[] puddles = [InTheMud(-480, "🐸"), InTheMud(770, "🐢")];
        // Each question means two of these, found by their common name. The cards are made in the
        // same order.
        Node[] things = [.. elephants, .. sponges, .. monkeys, .. puddles];
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Name))],
        };
        // The order puts things in front of one another: the pond, the elephants, then the front
        // of the pond once more over their feet. That strip is at -415 and its picture 115 higher,
        // so it meets the whole pond at -300. The trees come before the monkeys, whose leaves must
        // cover them.
        return On(Place.Forest, Scene(part,
        [
            Pic("stony pond", 150, -300, 1300),
            .. elephants,
            // They stand in it.
            Group("front of the pond", 150, -415, 1300, 210, new Mask(), Pic("stony pond", 0, 115, 1300)),
            .. sponges,
            Pic("scenery/oak snow", 780, 60, 880),
            Pic("scenery/oak snow", -740, 60, 880),
            .. monkeys,
            .. puddles,
            AsOne(new LiesThereAgain()),
        ])).In(Mood.Snow);
    }

    // With every line there is one more in the bath, until it floats.
    public Node V7()
    {
        // The room's own bath is taken out, since the pages draw one where they need it, or none
        // at all.
        static Node Evening(params IEnumerable<IPiece?> there) => Page(Place.Bathroom, Mood.Evening, there).Bare(Furnishing.Bath);
        static Node Monkey(float x, Pose pose, float size, float y) => Friend(TheMonkey, x, pose, size, y);

        (string Word, Sprite Picture, string Line, Node Page)[] told =
        [
            ("trunk", PictureOf("trunk"), "Elephant's trunk is a shower!", Evening(
                Bath(130, -170, 1500,
                    Friend("🐘", 330, Pose.Water, 1.75f, -330),
                    Friend("mei", -330, Pose.PointUp, .95f, -330).Feels(Feeling.Laughs),
                    Pic("☂️", -310, 250, 380),
                    Jet(45, 350, -260, 330).Appears(.4f)))),
            ("tail", PictureOf("tail"), "Monkey is jumping in. What a long tail!", Evening(
                Bath(60, -420, 2100,
                    Friend("🐘", -420, Pose.Laugh, 1.6f, -560),
                    Hanging("waves", 330, 1300, 1000).Moves(330, 560, .1f, .5f).Turns(8, .7f, .5f).Turns(-8, 1.2f, .8f)))),
            ("sponge", PictureOf("sponge"), "<by=mei>I can wash your ears with a sponge.", Evening(
                Pic("elephant faces us", 180, -90, 1650),
                Friend("mei", -640, Pose.Point, 1.5f, -700).FacingRight(),
                Pic(TheSponge, -330, 60, 380).Moves(-250, 190, .3f, .5f).Moves(-330, 0, .9f, .5f).Moves(-250, 160, 1.5f, .5f),
                Pic("🫧", -120, 200, 300),
                Pic("🫧", 700, 260, 240))),
            ("mud", PictureOf("mud"), "Duck is covered in mud! Come in, Duck.", Evening(
                Bath(430, -80, 900, Friend("🐘", 360, Pose.Wave, .95f, -150), Monkey(620, Pose.Wave, .6f, -120)),
                Pic("splashed/duck stands", -400, 60, 1100).Mirrored())),
            ("splash", PictureOf("splash"), "Splash! Oh no, the floor is wet!", Evening(
                Friend("panda", -700, Pose.Cheer, 1.1f, -560).Feels(Feeling.Surprised),
                Bath(160, -140, 1300, Friend("🐘", 60, Pose.Laugh, 1.4f, -260), Monkey(460, Pose.Cheer, .8f, -200)).Turned(-5).Bobs(0, 30, .5f, 1),
                Pic("splash", -330, -130, 520),
                Flood(-400, 350, Mood.Day),
                Pic("scenery/swell", -300, -280, 1100),
                Pic("scenery/swell", 560, -330, 900),
                Pic("rubber-duck", 780, -210, 260))),
        ];
        // With every toy somebody else comes into the bath.
        Node[] guests =
        [
            Later(Friend("pip", 215, Pose.Cheer, .72f, -260).Comes(.3f).Sounds("fx:splash", .3f)),
            Later(Friend("panda", -600, Pose.Cheer, 1, -330).Comes(.3f).Sounds("fx:splash", .3f)),
            Later(Pic("penguin laughs", 590, 40, 400).Comes(.3f).Sounds("fx:splash", .3f)),
            Later(Pic("🫧", -330, 130, 420).Comes(.3f)),
        ];
        const string clean = "Look! We are all clean!";
        // Waits hidden until the toys are all in place. It is made here because the part has to
        // know it, and it is added to the scene below.
        var bath = Later("bath", View(Place.Bathroom, Mood.Night, 1.3f, -200, 60,
            Friend("🐘", 60, Pose.Hug, 2.1f, -560),
            Pic("nightcap", 90, 250, 380),
            Friend("panda", -640, Pose.Cheer, 1.2f, -440, wears: "nightcap").Feels(Feeling.Happy),
            Friend("mei", 640, Pose.Cheer, 1.2f, -440, wears: "nightcap").Feels(Feeling.Happy),
            Monkey(330, Pose.Laugh, .9f, -420)));
        // Toys, lines, riddles and the five places in the scene belong together by position: the
        // duck goes with the trunk, the banana with the tail, the ship with the splash. `Zip`
        // stops at the shorter list without a word, so a line without a toy would just be lost.
        var scene = By(new C3_L06_V7 { guests = guests, bath = bath, endStr = clean, endClip = Spoken(clean) }, () => Shadows(
            [.. new (string Name, Sprite Picture)[] { ("duck", "rubber-duck"), ("banana", "🍌"), ("sponge", PictureOf("sponge")), ("frog", "🐸"), ("ship", "⛵") }
                .Zip(told, (toy, t) => new Word(toy.Name, toy.Picture, t.Line, ""))], quick: true, riddles:
            [
                "Put the duck on Elephant's trunk!",
                "Monkey's tail can hold the banana.",
                "Wash Elephant's ear with the sponge.",
                "The frog loves mud. Put him in it!",
                "Splash! Put the ship in the water.",
            ], besides: ["🐢"])
            .ToldOn([.. told.Select(t => t.Page.With(Sign(t.Word, 730, 420, 80)))])
            .Bare(Furnishing.Bath)
            .In(Mood.Evening)
            .InAScene("Let's play in the bath!", (60, -212, .49f), [(-300, 370, 190), (505, 385, 180), (60, 80, 190), (-800, -130, 190), (740, -20, 190)],
            [
                Bath(60, -230, 1850,
                    [Friend("🐘", -60, Pose.Laugh, 1.5f, -270),
                    Box(430, 470, 1100, 28, 14, "#F3C969", "#C98F3C"),
                    Hanging("waves", 400, 470, 660),
                    .. guests,
                    Pic("splash", 740, -60, 420)]),
                Plank(60, -285, 1060, 30),
                Pic("🪣", -800, -310, 300),
                Pic(Mud, -800, -210, 260),
            ]));
        // Added last, so that the closing picture lies over the whole game when it is shown.
        scene.Add(bath);
        return scene;
    }
}
