/*
 * Builds the eight scenes of a lesson in which a muddy elephant is washed: a story, a close look
 * at its picture, a dialogue, and games of washing, finding and guessing. The table places says
 * where on the elephant's picture each part lies; MudOn and V3 turn its shares into stage units,
 * and Middle sets the picture on the ground, so that mud fits an elephant of any size. Jet,
 * Hanging and Swinging serve several scenes. Paint registers composed pictures when the module is
 * loaded, and the scenes know them by name alone. In the games, a question finds its answer by the
 * name of a spot or card, so these strings must agree.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Elephant is full of mud, from trunk to tail.</summary>
public sealed class C3_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wash the elephant!", "🐘");

    public override Place[] Places => [Place.River, Place.Jungle, Place.Zoo, Place.Meadow, Place.River, Place.Forest, Place.Bathroom, Place.Garden];

    public override string[] Hosts => ["pip", "pip", "pip", "bear", "rabbit", "mouse", "panda", "mei"];

    /// <summary>
    /// In V1 this is a friend's name and again the name given to Speaks, which lends that friend
    /// the bear's voice.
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

    static readonly string[] everywhere = [.. places.Select(p => p.Name)];

    // Her pictures have room for a raised trunk, so that their middle is this far above her feet.
    static float Middle(float size) => Ground + .408f * size;

    /// <summary>
    /// The feet stay on Ground at any size, since Middle lifts the picture along with it: at size
    /// 1000 its middle is 408 above the ground. The word in does has to complete the name of a
    /// picture, as in "elephant stands".
    /// </summary>
    static Node Elephant(string does, float x, float size) => Figure($"elephant {does}", x, Middle(size), size);

    /// <summary>Mud on a part of her while she stands there. A sponge may come and wash it off.</summary>
    static Node MudOn(string part, float x, float size, float washed = float.PositiveInfinity, Node? sponge = null)
    {
        // First throws for a part that isn't in places. The mud's picture has the same middle and
        // size as the elephant's, so the shares in At and Spread fit without any reckoning. With
        // washed left at infinity the time to begin never comes, and the mud stays.
        var (name, at, spread) = places.First(p => p.Name == part);
        return Muddy($"mud on {name}", x, Middle(size), size, new() { At = at, Spread = spread, Begins = washed, Sponge = sponge });
    }

    static Node Muddy(Sprite mud, float x, float y, float size, Dirt dirt)
    {
        (dirt.Sprite, dirt.Touchable) = (mud, false);
        return Group("mud", x, y, size, size, dirt);
    }

    static Node Sponge(float x, float y) => Pic("🧽", x, y, 150);

    /// <summary>Water flies from one place to another.</summary>
    static Node Jet(float fromX, float fromY, float toX, float toY)
    {
        // In its picture it comes from the right and falls to the left.
        var side = toX < fromX ? 1 : -1;
        // start is the point of the picture where the water begins, as a share of its size, and
        // the other point is where it lands. side mirrors both for a jet to the right. So way is
        // the flight as painted, and flies is the one that is wanted.
        Vector2 start = new(.475f * side, .055f), way = new Vector2(-.3f * side, -.17f) - start, flies = new(toX - fromX, toY - fromY);
        // The size is the ratio of the two lengths, and the turn is the difference of the two
        // angles. From 212, 325 to -480, -60 the flight is about 792 long and way about .807,
        // which gives a size of about 981 and a turn of about 13 degrees.
        var (size, turn) = (flies.Length() / way.Length(), MathF.Atan2(flies.Y, flies.X) - MathF.Atan2(way.Y, way.X));
        // A picture is placed by its middle. The start, enlarged and turned like the picture, is
        // therefore taken off the point where the water has to begin.
        var middle = new Vector2(fromX, fromY) - Vector2.Transform(start * size, Matrix3x2.CreateRotation(turn));
        // Turned wants degrees, while the angles above are radians.
        var jet = Pic("jet of water", middle.X, middle.Y, size).Turned(turn * 180 / MathF.PI);
        // For a flight to the right the points were mirrored above, and the picture has to follow
        // them.
        return side < 0 ? jet.Mirrored() : jet;
    }

    /// <summary>He has the longest tail of all.</summary>
    static Node Monkey(float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null) => Friend("🐵", x, pose, size, holds: holds).FacingRight();

    // His tail goes on and on, like a question mark.
    static Node LongTailed(float x, Pose pose, float size, float y = Ground, Sprite? holds = null) => Group("monkey", 0, 0, 0, 0,
        Scenic.Stroke("M 57 -123 Q 195 -105 182 -233 C 171 -346 96 -408 167 -495 C 228 -557 298 -495 254 -425", 25, "#7A5040").At(x, y).Sized(size * 1.2f),
        Friend("🐵", x, pose, size, y, holds));

    // Or he hangs from a branch by it, head down.
    static Node Hanging(float x, float y, float size, Sprite? holds = null) => Group("hanging", x, y, 0, 0,
        Scenic.Stroke("M -221 296 C -238 150 -110 120 -100 -20 C -96 -120 0 -120 0 -50 C 0 0 -50 4 -62 -26", 26, "#7A5040").Sized(size),
        Friend("🐵", 0, Pose.Cheer, size, -30 * size, holds).Turned(180));

    /// <summary>
    /// The angles are absolute, and each turn begins when the one before it ends, at .6, 1.4 and
    /// 2.1. The last goes back to 0, so at 2.6 he hangs as he did at first.
    /// </summary>
    static Node Swinging(Node who) => who.Turns(14, .1f, .5f).Turns(-14, .6f, .8f).Turns(9, 1.4f, .7f).Turns(0, 2.1f, .5f);

    /// <summary>
    /// Where the elephant changes its picture, two nodes share the work: one leaves at the very
    /// time the other appears. On the first page the clean one goes and the muddy one comes at .7,
    /// behind a splash that is there from .65. If one of the two times is changed alone, there are
    /// two elephants for a moment, or none.
    /// </summary>
    public Node V1()
    {
        // Made before the pages, because each is used twice: the mud is told which sponge washes
        // it, and the page shows that same node. The times hang together: the trunk's mud begins
        // to go at .2 and its sponge leaves at 1.1, and at 1.2 the ear's sponge appears and its
        // mud begins to go.
        Node trunkSponge = Sponge(-60, -60).Leaves(1.1f), earSponge = Sponge(700, 330).Appears(1.2f), tailSponge = Sponge(640, -60);
        // On the last page the jet starts at 212, 325, which suits an elephant at 500 of size
        // 1.75; if the elephant moves, these two numbers must move with it. The water appears at
        // 1, after the change of pose at .9, and the splash comes at 1.5.
        return Story(
            ([("🐘", "Mud! I like mud! Splash!"), ("pip", "Oh, Elephant! You are full of mud!")],
                Page(Place.River,
                    Pic("mud", 330, -255, 1050),
                    Friend("🐘", 900, Pose.Jump, 1.75f, 40).Moves(330, -240, .1f, .6f).Leaves(.7f),
                    Friend(muddy, 330, Pose.Sit, 1.7f, -325).Appears(.7f).Does(Pose.Laugh, 1.4f),
                    Big("splash of mud", 330, -60, 980).Comes(.65f).Sounds("fx:splash", .65f).Grows(1.2f, .7f, .5f).Leaves(1.5f),
                    Friend("pip", -1150).Walks(-520).Does(Pose.Eyes, 2.6f).Feels(Feeling.Surprised, 2.6f),
                    Big("mud that drips", -560, -130, 130).Comes(1.2f))),
            ([("pip", "Where is the sponge?"), ("monkey", "Here it is! I can help you.")],
                Page(Place.River,
                    Pic("mud", 430, -255, 1050),
                    Friend(muddy, 430, Pose.Sit, 1.7f, -325),
                    Friend("pip", -660, Pose.Think),
                    Group("liana", -210, 560, 0, 0,
                        Scenic.Stroke("M 0 -300 Q 20 180 -40 620", 18, "#6B8E3D"),
                        Hanging(0, -560, .85f, "🧽")).At(-210, 1500).Moves(-210, 860, .9f, .8f).Turns(7, 2.2f, .5f).Turns(-7, 2.7f, .8f).Turns(0, 3.5f, .6f))),
            ([("monkey", "I can wash your trunk and your ears.")],
                Page(Place.River,
                    Elephant("stands", 300, 1000).Leaves(.4f),
                    Elephant("smiles", 300, 1000).Appears(.4f),
                    AsOne(new[] { "head", "back", "leg", "tail" }.Select(part => MudOn(part, 300, 1000))),
                    MudOn("trunk", 300, 1000, .2f, trunkSponge),
                    MudOn("ear", 300, 1000, 1.2f, earSponge),
                    // For the ears he climbs on her back.
                    Friend("🐵", -300, Pose.Point, .7f).FacingRight().Moves(250, 330, .8f, .25f).Moves(590, 75, 1.05f, .2f),
                    trunkSponge,
                    earSponge)),
            ([("pip", "And I can wash your tail!")],
                Page(Place.River,
                    Elephant("looks back", -190, 1080),
                    Muddy("mud on tail behind", -190, Middle(1080), 1080, new() { At = new(.41f, -.208f), Spread = new(.08f, .1f), Begins = 1.2f, Seconds = 1.6f, Sponge = tailSponge }),
                    Friend("pip", 1150, Pose.Point, 1.1f).Walks(600),
                    tailSponge,
                    Big("🫧", 330, 60, 170).Comes(2.2f).Moves(360, 330, 2.4f, 2))),
            ([("🐘", "Thank you, my friends! Now I'm clean.")],
                Page(Place.River,
                    Friend("🐘", 60, Pose.Hug, 1.95f, -375),
                    Friend("pip", -350, Pose.Hug, 1.1f).Turned(-9).Feels(Feeling.Happy),
                    Friend("🐵", 470, Pose.Hug, .95f).Turned(9).Feels(Feeling.Happy),
                    Big("💛", -170, 330, 120).Comes(.6f).Moves(-230, 430, .7f, 2),
                    Big("💛", 330, 330, 150).Comes(1.1f).Moves(400, 440, 1.2f, 2))),
            ([("🐘", "And now … splash!"), ("pip", "Oh no! Now we are wet!")],
                Page(Place.River,
                    Friend("🐘", 500, Pose.Drink, 1.75f).Does(Pose.Water, .9f),
                    Friend("pip", -640, Pose.Cheer, 1.1f).Does(Pose.Eyes, 1.9f),
                    Monkey(-250, Pose.Dance, .85f).Does(Pose.Eyes, 1.9f),
                    Jet(212, 325, -480, -60).Appears(1).Sounds("fx:splash", 1.2f).Leaves(3),
                    Big("splash", -440, -250, 560).Comes(1.5f).Leaves(2.6f),
                    Scenic.Oval(-440, -360, 860, 100, "#8FD0FFD0", "#5FB4EEC0").Appears(2.6f),
                    Big("💧", -830, 130, 110).Comes(2.8f),
                    Big("💧", -450, 170, 90).Comes(2.9f),
                    Big("💧", -60, 60, 90).Comes(3))))
            .Speaks("🐘", with: "bear").Speaks(muddy, with: "bear").Speaks("monkey", with: "rabbit");
    }

    /// <summary>
    /// The last three numbers of each line are the point looked at and how near it is brought. They
    /// don't follow the picture by themselves: if the mud at 130, -320 is moved, its line at 130,
    /// -318 has to be moved, too. The frog is listed before the mud and so sits in it. Mud is put
    /// on the ear and the leg, which leaves free the trunk and the tail that the lines speak of.
    /// </summary>
    public Node V2() => LookCloser(Place.Jungle,
        [
            Scenic.Stroke("M 300 -470 Q 600 -430 980 -490", 46, "#8A5A5C", "#6E4447"),
            Elephant("points", -400, 820),
            Pic("🌺", -745, 30, 150),
            .. new[] { "ear", "leg" }.Select(part => MudOn(part, -400, 820)),
            Pic("🐸", 130, -250, 120),
            Pic("mud", 130, -320, 420),
            Hanging(660, 400, .95f, "🧽"),
            Pic("bush", -860, -400, 330),
            Pic("bush", 890, -400, 300),
        ],
        ("pip", "Look! Elephant has a long trunk.", -610, 60, 1.6f),
        ("pip", "And he has a little tail.", -110, -60, 2.1f),
        ("pip", "Monkey has a very long tail!", 700, 140, 1.35f),
        ("pip", "What is that? It's brown mud.", 130, -318, 2.4f),
        ("pip", "And here is the sponge. Let's wash him!", 600, -40, 2));

    /// <summary>
    /// For each of the six parts there is a card with its praise, an area with mud on it and a
    /// question. The part's name ties them together: it is the card's _identifier, the name of the
    /// area's group and the answer given to Ask. Cards and areas are both made from places and so
    /// have the same order.
    /// </summary>
    public Node V3()
    {
        // Constants, so the static function Look can use them without capturing anything.
        const float size = 960, x = 190;
        // Head and tail have lines of their own, and the other parts put their name into the last
        // one. In Gift the last case is the tail's, so a new part would get its bow, too.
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
        // Elephant and Pip are one node, so both change their looks at once when one of these
        // groups takes another's place.
        static Node Look(string name, string does, Node pip) => Group(name, 0, 0, 0, 0, Elephant(does, x, size), pip);
        // The order of asking, which differs from that of places. A name that isn't found there
        // would have neither card nor area.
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
                // Turns shares into stage units: for the trunk, 190 - .322 * 960 is about -119
                // across, and .24 * 960, about 230, goes down from the picture's middle.
                var at = new Vector2(x, Middle(size)) + p.At * size;
                var mud = MudOn(p.Name, x, size);
                // MudOn places the mud on the stage, but here it becomes the child of a group that
                // already stands at this point. With the point taken off, the trunk's mud lies at
                // about 309, 230 inside its group and so still fits the elephant; otherwise it
                // would be shifted twice.
                mud.Position -= at;
                // Small parts get an area larger than their mud: the tail's 62 by 86 becomes 130
                // by 150, while the trunk keeps its 134 by 163.
                return Group(p.Name, at.X, at.Y, MathF.Max(130, p.Spread.X * size), MathF.Max(150, p.Spread.Y * size),
                    new Shape { Color = Color.Clear, Radius = 60 },
                    mud,
                    Group("place", 0, 0, 0, 0),
                    Later("right", AsOne()),
                    WrongSign(100),
                    Later("gift", AsOne(Gift(p.Name))));
            })],
            problems = [.. asked.Select(name => Ask($"Please wash my {name}.", name, $"No, not there! Wash my {name}, please."))],
            normal = Look("normal", "stands", Friend("pip", -740, Pose.Hold, holds: "🧽")),
            right = Later(Look("glad", "smiles", Friend("pip", -740, Pose.Cheer).Feels(Feeling.Laughs))),
            wrong = Later(Look("worried", "worries", Friend("pip", -740, Pose.Think).Feels(Feeling.Worried))),
        };
        // Ask has already been given the texts, and the voice is made from the same ones, so what
        // is read and what is heard agree. Both texts are there for each question, as the list
        // above passes both.
        foreach (var question in part.problems) (question._questionAudio, question._wrongAudio) = (
            Spoken(question._questionText!, "bear"),
            Spoken(question._wrongDescription!, "bear"));
        // Kept in a variable, because the track below finds the sponge by its name. The bubbles
        // are no part of the track and rest while it rubs.
        var sponge = Pic("🧽", 0, 0, 170);
        part.scratch = Later(Group("sponge", 0, 0, 170, 170, Pic("🫧", -70, 60, 130), Pic("🫧", 75, 70, 110), sponge, new Animator
        {
            Enabled = false,
            Motions = [new()
            {
                // The track ends at -35, where it began, and lasts as long as Length, so the loop
                // goes round without a jump. The animator is switched off to begin with.
                Name = "rub",
                Length = .3f,
                Loop = true,
                Tracks = [Track.Of(sponge.Name, Moves.X, (0, -35), (.15f, 35), (.3f, -35))],
            }],
        }));
        // What is listed later lies in front: the pond, the elephant, the bucket, the areas with
        // their mud and, over all of them, the sponge.
        return On(Place.Zoo,
            Scene(part,
            [
                Pic("stony pond", x, Ground - 10, 1300),
                part.normal,
                part.right,
                part.wrong,
                Pic("🪣", -530, -275, 200),
                .. part.cardTransList,
                part.scratch,
            ]));
    }

    // Elephant is the shower. Who is found gets clean, and shows what was asked for; only Pig and Hippo like mud too much.
    public Node V4()
    {
        // When an animal is found, its splashed picture leaves and its clean one appears at .7,
        // while the jet is there from 0 to 1. shows gets the clean node and adds to it; its times
        // count from the same start and so have to lie after .7. Animals with y below 0 stand on
        // the ground and get a shadow, the others are up in the air or on the elephant. Inside V4
        // this function hides the Muddy of the class.
        static Node Muddy(string name, Sprite picture, float x, float y, float size, Func<Node, Node> shows, params Node[] more) => Spot(name, x, y, size, size,
            AsOne(
                y < 0 ? Scenic.Oval(x, y - size * .42f, size * .8f, size * .13f, "#1F3A5F30") : null,
                Pic($"splashed/{picture}", x, y, size)),
            [
                Pic($"splashed/{picture}", x, y, size).Leaves(.7f),
                shows(Pic(picture, x, y, size).Appears(.7f)),
                Jet(-392, 152, x, y + size * .3f).Appears(0).Sounds("fx:splash", .3f).Leaves(1),
                Pic("✨", x, y + size * .3f, size * .6f).Comes(1.3f).Leaves(2.2f),
                .. more,
            ]);
        // The clean animal leaps to y + 190 by 2.55, drops to -235 by 2.85 and leaves then, just
        // as its splashed picture appears there; the splash of mud, from 2.8 on, covers the
        // change. to has to lie in the mud, which reaches from 460 to 1020.
        static Node BackIntoTheMud(string name, Sprite picture, float x, float y, float size, float to) => Muddy(name,
            picture, x, y, size,
            who => who.Moves(to, y + 190, 2.2f, .35f).Moves(to, -235, 2.55f, .3f).Leaves(2.85f).Sounds("fx:splash", 2.8f),
            Pic("splash of mud", to, -130, size * 1.3f).Comes(2.8f).Leaves(3.4f),
            Pic($"splashed/{picture}", to, -235, size).Appears(2.85f));

        var part = new C3_L06_V4 { rightClip = "fx:right" };
        // The answers are names of spots, joined by a comma without a space. The three questions
        // and the tutorial's pair ask for each of the eight animals exactly once, so a ninth would
        // be asked for only if a line were added. The elephant at -640 and the start of the jets
        // at -392, 152 belong together.
        return WithTutorial(part.LooksFor(Place.Meadow,
            [
                Pic("mud", 740, -320, 560),
                Scenic.Stroke("M 770 -40 Q 620 -100 400 -84", 30, "#8A5A5C", "#6E4447"),
                Pic("🌴", 800, 50, 720),
                Friend("🐘", -640, Pose.Water, 1.3f),
            ],
            [
                // Whoever is further away stands behind, so that no jet of water covers the others.
                BackIntoTheMud("hippo", "🦛", 570, -50, 350, 800),
                BackIntoTheMud("pig", "🐖", 225, -110, 300, 640),
                Muddy("monkey", "🐒", 560, 230, 310, who => who.Turns(25, 1.3f, .3f).Turns(-25, 1.6f, .5f).Turns(0, 2.1f, .3f)),
                Muddy("butterfly", "🦋", 210, 220, 210, who => who.Moves(290, 310, 1.3f, .6f).Moves(150, 290, 1.9f, .6f).Moves(210, 210, 2.5f, .6f)),
                Muddy("bee", "🐝", -130, 230, 200, who => who.Moves(-30, 330, 1.3f, .5f).Moves(80, 230, 1.8f, .5f).Moves(-130, 230, 2.3f, .6f)),
                // She rides on the shower.
                Muddy("cat", "🐈", -760, 140, 230, who => who.Moves(-760, 210, 1.3f, .2f).Moves(-760, 140, 1.5f, .2f)),
                Muddy("snail", "🐌", -270, -255, 160, who => who.Moves(-245, -240, 1.3f, 4)),
                Muddy("turtle", "🐢", -20, -250, 180, who => who.Moves(35, -245, 1.3f, 4)),
            ],
            ("My trunk is a shower! Find two with wings.", "bee,butterfly"),
            ("Wash the mud off two slow animals.", "snail,turtle"),
            ("Oh no! Who goes back into the mud?", "hippo,pig")), "Find two with a long tail.", "monkey,cat");
    }

    /// <summary>
    /// Each step has the speaker's directions, the line, and what the others do meanwhile. A place
    /// and a size are given when somebody comes in and again when they change, as at the water:
    /// there the elephant and the reflection both get x 360, so that one is below the other.
    /// </summary>
    public Node V5()
    {
        var talk = Dialogue(
            ("🐵 happy points at -640", "Elephant, can you see your trunk?", "🐘 at 380 size 1.8"),
            ("🐘 points 🍌", "Yes, I can. It's long!", "🐵 surprised"),
            ("🐵 yummy eats 🍌", "Can you see your tail?", "🐘 happy stand"),
            ("🐘 thinks left", "No, I can't. Where is it?", "🐵 laughs"),
            ("🐵 laughs points", "It's behind you! Turn around.", "🐘 worried stand"),
            ("🐘 thinks right turns -8", "I can't see it! It turns around, too!", "💫 at 400 400 size .5, 🐵 laughs"),
            ("🐵 points", "Ha, ha! Look into the water.", "💫 goes, 🐘 drinks left at 360 -112, elephant in the water at 360 -330 size 3.1"),
            ("🐘 drinks", "There it is! Hello, tail!", "💛 at 690 -250 size .4, 🐵 laughs claps"))
            .In(Mood.Evening)
            .Speaks("🐵", with: "rabbit").Speaks("🐘", with: "bear");
        // As long as she looks into the water, she is seen there.
        talk["EndFrame"].Below<Directed>()!.marks.First(m => m.who == "🐘").pose = Pose.Drink;
        // The pose was changed in "EndFrame" alone. First throws if the elephant has no mark
        // there, so he has to be on the stage to the end.
        return talk;
    }

    // Everybody plays hide-and-seek: tails hang out of the trees, eyes look out of the mud, and an elephant hides behind a palm.
    public Node V6()
    {
        // While it hides, the animal is listed before the mud, which covers its lower part. Once
        // found, it is listed after the mud and leaps in front of it, from -255 to -60 and back to
        // -270 within .6 seconds; the splash leaves at .7.
        static Node InTheMud(float x, Sprite who) => Spot("mud",
            x, -315, 260, 140,
            AsOne(Pic(who, x, -250, 140), Pic("mud", x, -325, 360)),
            Pic("mud", x, -325, 360),
            Pic(who, x, -255, 160).Moves(x, -60, 0, .3f).Moves(x, -270, .3f, .3f).Grows(1.2f, 0, .3f),
            Pic("splash of mud", x, -230, 300).Comes(0).Sounds("fx:splash", 0).Leaves(.7f));
        // up is how far the sponge rises when it is found. With -270 and 60 it is at -210 after .4
        // seconds, and its bubbles come at -150 and drift to 50 before they leave at 1.7.
        static Node Foams(float x, float y, float up) => Spot("sponge",
            x, y, 170, 160,
            Pic("🧽", x, y, 160),
            Pic("🧽", x, y, 160).Moves(x, y + up, 0, .4f),
            Pic("🫧", x + 20, y + up + 60, 190).Comes(.3f).Moves(x + 30, y + up + 260, .5f, 1.2f).Leaves(1.7f));
        // Only a tail is seen below the leaves. Then somebody hangs there, head down, and swings.
        static Node Hangs(float x, float y) => Spot("monkey",
            x, y - 110, 200, 200,
            Group("tail", x, y, 0, 0, Scenic.Stroke("M 0 -60 C 10 60 -50 90 -20 140 C 10 180 60 150 40 110", 28, "#8A5A44", "#6E4434")),
            Swinging(Hanging(x, y + 30, .6f)));
        // The water is before her feet.
        static Node Bathes(float x, float size, string does, float jetX) => Spot("elephant",
            x, -110, size * .6f, size * .55f,
            Friend("🐘", x, does == "sits" ? Pose.Sit : Pose.Stand, size / 490, -390),
            Friend("🐘", x, Pose.Water, size / 490, -390),
            Jet(x - MathF.CopySign(size * .34f, x), -390 + size * .79f, jetX, -200).Appears(.2f).Sounds("fx:splash", .3f).Leaves(2));

        (string Name, string Line)[] asked =
        [
            ("sponge", "We want to wash. Find all the sponges."),
            ("elephant", "Which animals have a trunk? Find them all."),
            ("monkey", "Look, long brown tails! Find all the monkeys."),
            ("mud", "Somebody is in the mud! Find them all."),
        ];
        // In Bathes 490 units make a friend of size 1, so 620 gives about 1.27. CopySign puts the
        // start of the jet on the side towards the stage's middle: at -130 + 211 = 81 for the
        // first elephant and at 440 - 190 = 250 for the second.
        Node[] elephants = [Bathes(-130, 620, "sits", 330), Bathes(440, 560, "stands", -60)];
        Node[] sponges = [Foams(150, -270, 60), Foams(-868, -285, 80)];
        Node[] monkeys = [Hangs(-600, 40), Hangs(800, 82)];
        Node[] puddles = [InTheMud(-480, "🐸"), InTheMud(730, "🐢")];
        // Both itemlist and items are made from this one array, so a node and its card have the
        // same index.
        Node[] things = [.. elephants, .. sponges, .. monkeys, .. puddles];
        // A card is identified by its node's name, so the two of a kind share an identifier and
        // one question asks for both. The names given to Spot in the helpers above therefore have
        // to be those in asked.
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Name))],
        };
        // The order makes the depth. The elephants stand between the pond and a second copy of it,
        // of which the mask lets through the strip from -520 to -310, over their feet. Inside its
        // group the copy is at 115, and -415 + 115 is -300 again, so it fits the pond behind it.
        // The monkeys come before the trees, whose leaves then cover them.
        return On(Place.Forest, Scene(part,
        [
            Pic("stony pond", 150, -300, 1300),
            .. elephants,
            // They stand in it.
            Group("front of the pond", 150, -415, 1300, 210, new Mask(), Pic("stony pond", 0, 115, 1300)),
            .. sponges,
            .. monkeys,
            Pic("🌴", 660, 48, 800),
            Pic("🌳", -740, 60, 880),
            .. puddles,
        ]));
    }

    // With every line there is one more in the bath.
    public Node V7()
    {
        (string Word, Sprite Picture, string Line)[] told =
        [
            ("trunk", "long trunk", "Elephant's trunk is a shower!"),
            ("tail", "long tail", "Monkey jumps in. What a long tail!"),
            ("sponge", "🧽", "I can wash your ears with a sponge."),
            ("mud", "mud", "Duck is full of mud! Come in, Duck."),
            ("splash", "big splash", "Splash! Oh no, the floor is wet!"),
        ];
        // Used for the text and for its clip, so the two stay the same.
        const string clean = "Look! We are all clean!";
        // The told lines have the numbers 0 to 4, and 5 is the bath after all of them. The part is
        // given this node and the scene gets the same one at the very end, so that it lies in
        // front of the rest.
        var bath = Later("bath", Page(Place.Bathroom, Bath(5)));
        // Toys, told lines, riddles, pages and places belong together by position. The duck, the
        // first toy, has the line about the trunk and the place 185, 330, where its riddle sends
        // it. A new entry has to go into each of the lists at the same position; Zip stops at the
        // shorter one and would drop a surplus toy without an error.
        var scene = By(new C3_L06_V7 { bath = bath, endStr = clean, endClip = Spoken(clean) }, () => Shadows(
            [.. new (string Name, Sprite Picture)[] { ("duck", "rubber-duck"), ("banana", "🍌"), ("sponge", "🧽"), ("frog", "🐸"), ("ship", "⛵") }
                .Zip(told, (toy, t) => new Word(toy.Name, toy.Picture, t.Line, ""))], quick: true, riddles:
            [
                "Put the duck on Elephant's trunk!",
                "Monkey's tail can hold the banana.",
                "Wash Elephant's ear with the sponge.",
                "The frog loves mud. Take it there!",
                "Splash! The ship wants to go there.",
            ])
            .ToldOn([.. told.Select((t, i) => Page(Place.Bathroom, Bath(i), Sign(t.Word, -330, 400, 80)))])
            .Bare(Furnishing.Bath)
            .InAScene("Let's play in the bath!", (60, -212, .56f), [(185, 330, 190), (590, 170, 170), (-205, 60, 190), (-640, -225, 190), (745, -110, 190)],
            [
                Friend("mei", -800, Pose.Clap, .9f).FacingRight(),
                Pic("mud", -640, -310, 400),
                Pic("splash", 745, -190, 420),
                Friend("🐘", 0, Pose.Laugh, 1.4f, -270),
                LongTailed(350, Pose.Cheer, .75f, -190),
                .. Tub,
                Scenic.Plank(60, -305, 990, 26),
            ]));
        scene.Add(bath);
        return scene;

        // newest is the number of the told line. From 0 to 3 each line adds one bather; 4 and 5
        // add none, but bring the splash and the water on the floor. At 4 Panda is surprised by
        // it, at 5 all are happy.
        static Node Bath(int newest)
        {
            // The order is that of the told lines, and Take below keeps the first newest + 1,
            // which from 3 on is all four. The duck has mud on it only while it is the newest.
            Node[] bathers =
            [
                AsOne(Friend("🐘", 0, Pose.Laugh, 1.4f, -270), Jet(189, 258, 400, -20).Appears(.7f)),
                LongTailed(350, Pose.Cheer, .75f, -190),
                Pic("🧽", -400, 120, 150).Moves(-190, 150, .3f, .5f).Moves(-250, 50, .9f, .5f).Moves(-190, 130, 1.5f, .5f),
                AsOne(Pic("rubber-duck", 490, 0, 190), newest == 3 ? Pic("mud that drips", 490, 0, 120).Leaves(3) : null),
            ];
            // Only the sponge doesn't jump in.
            Node Newest(Node bather, int i) => i != newest || i == 2 ? bather
                : Group("newest", 0, 0, 0, 0, bather).At(0, 420).Moves(0, 0, .1f, .5f).Sounds("fx:splash", .6f);
            // The newcomer gets a group of its own, which starts 420 higher and drops to 0 from .1
            // to .6; the movements inside it go on undisturbed. The tub is listed after the
            // bathers and so covers their lower parts. An entry that a picture has no use for is
            // null.
            return Group("bath", 0, 0, 0, 0,
            [
                newest < 4 ? null : Scenic.Oval(40, -350, 1800, 150, "#8FD0FFC0"),
                Friend("panda", 760, newest < 4 ? Pose.Clap : Pose.Cheer, .85f).Feels(newest == 4 ? Feeling.Surprised : Feeling.Happy),
                .. bathers.Take(newest + 1).Select(Newest),
                newest < 4 ? null : Big("splash", 60, 10, 900).Comes(.2f).Leaves(1.4f),
                .. Tub,
                Friend("mei", newest == 2 ? -560 : -680, newest < 4 ? Pose.Point : newest == 4 ? Pose.Eyes : Pose.Cheer, .9f).FacingRight(),
                .. newest < 4 ? [] : new[]
                {
                    Pic("💧", -760, 220, 90).Comes(.6f),
                    Pic("💧", 780, 260, 90).Comes(.7f),
                },
            ]);
        }
    }

    /// <summary>
    /// Each reading makes new nodes, so every picture of the bath and the scene with the riddles
    /// get a tub of their own.
    /// </summary>
    static IEnumerable<Node> Tub =>
    [
        Scenic.Box(60, -230, 900, 250, 100, "#FFFFFF", "#D5E4F2"),
        Scenic.Box(60, -115, 970, 50, 25, "#FFFFFF", "#E7EFF8"),
        .. new[] { (-330f, 170f), (-190, 130), (190, 140), (340, 160) }.Select(b => Pic("🫧", b.Item1, -85, b.Item2)),
    ];

    // A paddling pool in the garden, and everybody is in it.
    public Node V8()
    {
        // Ten riddles ask for six things: trunk, sponge, mud and tail twice, splash and banana
        // once, by the names given to Playing. Playing takes either ready nodes, the still one
        // before those that act, or a picture with a function that sets it moving. The mud's
        // function returns it as it is, because there the pig does the moving. The banana leaves
        // at .5, just when the monkey who eats it comes.
        var pool = new CardQuizPart().LooksFor(Place.Garden,
            [
                Scenic.Stroke("M 560 -330 Q 760 -300 1000 -370", 40, "#8A5A5C", "#6E4447"),
                Pic("paddling pool", 220, -160, 1200),
                Host(),
            ],
            [
                Playing("trunk", 190, 20, 420, 440,
                    Friend("🐘", 190, Pose.Sit, 1.3f, -235),
                    Friend("🐘", 190, Pose.Laugh, 1.3f, -235),
                    Jet(365, 255, 570, -70).Appears(.2f).Sounds("fx:splash", .2f)),
                Playing("tail", 690, 150, 240, 380,
                    Hanging(690, 320, .6f),
                    Swinging(Hanging(690, 320, .6f))),
                Playing("banana", "🍌", 880, 30, 200, banana => banana.Turns(20, .1f, .2f).Leaves(.5f), Friend("🐵", 870, Pose.Eat, .5f, -90, "🍌").Comes(.5f)),
                Playing("splash", "big splash", 520, -110, 300, splash => splash.Grows(1.5f, .1f, .3f).Sounds("fx:splash", .1f)),
                Playing("sponge", "🧽", -130, -150, 180, sponge => sponge.Bobs(0, 40, .1f), Pic("🫧", -110, -50, 200).Comes(.2f).Moves(-90, 180, .4f, 1.4f)),
                Playing("mud", "mud", 800, -300, 340, mud => mud, Pic("splashed/🐖", 800, 40, 220).Moves(800, -230, .1f, .4f).Sounds("fx:splash", .4f)),
            ],
            ("Elephant drinks with it.", "trunk"),
            ("It's soft, and it's full of water. Squeeze it!", "sponge"),
            ("It's brown and wet. Elephant jumps into it.", "mud"),
            ("Monkey can hang from a tree by it!", "tail"),
            ("Duck jumps into the water. What a big one!", "splash"),
            ("It's yellow, and Monkey eats it.", "banana"),
            ("It's Elephant's long, long nose.", "trunk"),
            ("It's behind Monkey, and it's very long.", "tail"),
            ("It has many little holes. Rub, rub!", "sponge"),
            ("Pig lies in it all day. Oink, oink!", "mud"));
        // They are in it, and not before it.
        pool.Add(Pic("rim of a paddling pool", 220, -160, 1200));
        // In the farewell the water flies from .6 to 2.6, and the ship sets off at 1.4, while it
        // is still flying, and sails until 4.9.
        return Closing(pool, Grows.Ship)
            .Ends("mei", "The pool is a sea. Goodbye, little ship!")
            .Farewell(([("🐘", "I can help the ship. Splash!"), ("mei", "Thank you, Elephant! Goodbye!")],
                Page(Place.Beach,
                    Grown(Grows.Ship, "mei", -330, -190, .95f).Moves(-600, -170, 1.4f, 3.5f),
                    Friend("🐘", 500, Pose.Water, 1.7f),
                    Jet(210, 330, -150, 100).Appears(.6f).Sounds("fx:splash", .7f).Leaves(2.6f))))
            .Speaks("🐘", with: "bear");
    }

    /// <summary>
    /// Runs when the module is loaded and hands in names with their drawing functions, so a scene
    /// can use a name without calling anything here first.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        const int side = 512;
        SKRect all = new(0, 0, side, side);
        // Thrown at an animal, and only there: "splashed/🐖".
        Sprite.Paint("splashed", side, (canvas, about) =>
        {
            // The outer layer holds the animal alone, and the inner one is laid on it with
            // SrcATop, so the mud ends at the animal's outline. The two Restores below close them
            // from the inside out.
            canvas.SaveLayer();
            ((Sprite)about[0]).Paint(canvas, all);
            using var onIt = new SKPaint { BlendMode = SKBlendMode.SrcATop };
            // x and y are the middle of the mud as shares of the picture. Of the animals in V4,
            // the pig and the cat take the last case, which puts it at about 317 of 512 both ways.
            canvas.SaveLayer(onIt);
            // The face and the tail are left to be seen.
            var (x, y) = about[0] switch { "🐒" => (.44f, .56f), "🐌" => (.66f, .52f), "🦋" => (.7f, .38f), "🐢" => (.5f, .4f), "🐝" => (.56f, .6f), "🦛" => (.62f, .46f), _ => (.62f, .62f) };
            ((Sprite)"mud that drips").Paint(canvas, SKRect.Create(x * side - 120, y * side - 120, 240, 240));
            canvas.Restore();
            canvas.Restore();
        });
        // Mirrored below her feet, pale and wavy, as far as the water reaches.
        Sprite.Paint("elephant in the water", 768, canvas =>
        {
            // These are edges: the pond is 724 wide and 268 high, and its top is 2 above the line
            // of the feet.
            SKRect pond = new(22, 244, 746, 512);
            // Pond leaves the canvas clipped to the water, and the last Restore below takes that
            // clip away again.
            canvas.Save();
            Pond(canvas, pond);
            using var evening = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, pond.Top), new(0, pond.Bottom), [(Color)"#F5B9B4D0", (Color)"#8C93CEB0", (Color)"#5C7FC490"], SKShaderTileMode.Clamp) };
            canvas.DrawRect(pond, evening);
            // Set on the layer and not on the strips, so the finished reflection as a whole lets
            // the water shine through.
            using var pale = new SKPaint { Color = SKColors.White.WithAlpha(150) };
            canvas.SaveLayer(pale);
            const float size = 606, feet = 246, strip = 4;
            // Goes down from the feet in 67 strips of 4, as far as the lower edge of the pond.
            for (var y = feet; y < pond.Bottom; y += strip)
            {
                canvas.Save();
                canvas.ClipRect(new(0, y, 768, y + strip));
                // The sway is 0 at the feet and grows to about 16 at the lower edge, so the
                // reflection stays joined to the feet and breaks up further away. The strip was
                // clipped before this and doesn't move itself.
                canvas.Translate(MathF.Sin(y * .13f) * (y - feet) * .06f, 0);
                // Mirrored about the line of the feet and pressed to .62 of its height. The square
                // below puts .908 of its size above that line, which is .5 and the .408 of Middle:
                // if one changes, so must the other. The reflection is about 341 long, and the
                // pond shows the first 266 of it.
                canvas.Scale(1, -.62f, 0, feet);
                ((Sprite)"elephant drinks").Paint(canvas, SKRect.Create(384 - size / 2, feet - .908f * size, size, size));
                canvas.Restore();
            }
            canvas.Restore();
            canvas.Restore();
        });
        // The middle of this water is also the middle of the picture, so Pic puts it exactly at
        // the place it is given.
        Sprite.Paint("stony pond", 1024, canvas => Pond(canvas, new(26, 424, 998, 600)));
        // Somebody has just jumped in.
        Sprite.Paint("big splash", side, () => Group("", 0, 0, 500, 500, Pic("splash", 0, 10, 560), Pic("rubber-duck", 0, 60, 200)));
        // Only what the word means shines.
        Sprite.Paint("long trunk", side, canvas =>
        {
            // Both pictures are painted into this one square, or the shining trunk would not lie
            // on the trunk below it.
            var whole = SKRect.Create(-40, -50, 600, 600);
            ((Sprite)"elephant sprays").Paint(canvas, whole);
            // The glow belongs to the layer, so it surrounds the trunk alone and not the whole
            // elephant painted before it.
            using var glow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 0, 9, 9, (Color)"#FFB81F") };
            canvas.SaveLayer(glow);
            ((Sprite)"trunk that sprays").Paint(canvas, whole);
            canvas.Restore();
        });
        Sprite.Paint("long tail", side, () =>
        {
            // In a path y grows downwards, while At and the nodes count it upwards. The same line
            // is drawn 58 wide and then 36 wide over it, which leaves a yellow rim of 11 on either
            // side.
            const string tail = "M 0 40 C 90 -10 70 -100 10 -110 C -60 -120 -70 -40 -10 -34";
            return Group("", 0, 0, 500, 500,
                Scenic.Stroke("M -240 -180 Q 0 -210 240 -190", 34, "#8A5A5C", "#6E4447"),
                Scenic.Stroke(tail, 58, Color.Yellow).At(20, 110),
                Scenic.Stroke(tail, 36, "#8A5A44", "#6E4434").At(20, 110),
                Friend("🐵", 20, Pose.Cheer, .6f, 95).Turned(180));
        });
    }

    /// <summary>Water with stones around it. What is painted next is seen in it.</summary>
    static void Pond(SKCanvas canvas, SKRect water)
    {
        Color[] stones = ["#D9D3E3", "#C3BBD3", "#E6DACF", "#B5AFC8"];
        const int count = 56;
        // Goes round from the top towards the right. Sizes and colours come from remainders of i
        // and not from chance, so the pond looks the same each time it is painted.
        for (var i = 0; i < count; i++)
        {
            var (y, x) = MathF.SinCos(i * MathF.Tau / count - MathF.PI / 2);
            var (wide, color) = (21 + i * 7 % 5 * 2, stones[i * 3 % stones.Length]);
            // The gradient is laid out around 0, because the canvas is moved to the stone's place
            // before it is drawn.
            using var stone = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, -wide * .6f), new(0, wide * .6f), [color.Lighter(.5f), color.Darker(.25f)], SKShaderTileMode.Clamp) };
            // Without Save and Restore each stone's shift would be added to those before it.
            canvas.Save();
            canvas.Translate(water.MidX + x * water.Width / 2, water.MidY + y * water.Height / 2);
            canvas.DrawOval(0, 0, wide, wide * .6f, stone);
            canvas.Restore();
        }
        using var edge = new SKPathBuilder();
        edge.AddOval(water);
        using var path = edge.Detach();
        // The stones are there already, so the water covers their inner halves. The clip stays
        // when the method returns: "elephant in the water" relies on it to keep evening light and
        // reflection inside the pond, and has to undo it afterwards.
        canvas.ClipPath(path, antialias: true);
        ((Sprite)"scenery/sea").Paint(canvas, water);
    }
}
