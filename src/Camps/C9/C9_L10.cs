using System.Runtime.CompilerServices;
using static Kestova.Camps.Answering;
using static Kestova.Lessons.Pages;

namespace Kestova.Camps;

/// <summary>Pip digs for worms and finds her great-great-grandmother.</summary>
public sealed partial class C9_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Pip's great-great-grandmother", "🦕");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Forest,
        Place.Museum,
        Place.Museum,
        Place.Laboratory,
        Place.Cave,
        Place.Jungle,
        Place.Library,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "owl", "owl", "mei", "fox", "owl", "owl", "mouse", "pip"];

    public override Word[] Words =>
    [
        new("dinosaur", "🦕"),
        new("claws", Claws),
        new("volcano", "🌋"),
        new("fossil", Fossil),
        new("sharp", Sharp),
        new("enormous", Enormous),
        new("millions of years", Ages),
    ];

    public override Phrase[] Phrases => ["It had a long neck and a small head.", ("It was longer than a bus.", "dinosaur")];

    public override Phrase[] Tale => ["Pip finds a fossil.", "\"Birds come from dinosaurs,\" says Owl.", "Bear laughs, but Pip shows him her claws.", "Owl is right."];

    const string Claws = "dinosaur-foot", Fossil = "Pip's stone", Print = "three toes", Fang = "a pointed tooth", Sharp = "sharp scissors",
        Enormous = "enormous footprint", Ages = "millions of years", Feathered = "small dinosaur";

    static readonly string[] bones = ["head", "neck", "ribs", "legs", "tail"];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Fang, () => [Scenic.Cut("M -170 200 C -60 270 130 270 190 190 C 190 -20 70 -200 -90 -290 C -30 -120 -110 60 -170 200 Z", 16, "#FFFBF0", "#E0CDA4")]);
        // Pressed into the ground, with a rim.
        Sprite.Paint(Print, 512, () => Group("", 0, 0, 600, 600, Footprint("#F6E2B4"), Footprint("#B98F55").Sized(.9f)));
        Sprite.Paint(Fossil, 512, () =>
        {
            var foot = Footprint("#F3E8D0");
            foot.Zoom = .66f;
            return Group("", 0, 0, 600, 600, Pill("stone", 0, -12, 560, 500, "#747C92"), Pill("stone", 0, 10, 550, 480, "#A3ABBE"), foot);
        });
        Sprite.Paint(Sharp, () => [Pic("🍅", 130, -130, 320), Pic("✂️", -90, 70, 430), Pic("✨", -230, 210, 150)]);
        Sprite.Paint(Enormous, () => [Footprint("#C79B62"), Pic("🚗", 0, -120, 210)]);
        Sprite.Paint(Ages, () => [Pill("hill", 90, -230, 480, 230, "#8BD46A"), Pic("🌳", 200, -130, 110), Pic("⏳", -90, 20, 560)]);
        foreach (var bone in bones) Sprite.Paint($"bone {bone}", () => [.. Bone(bone)]);
    }

    static Node Footprint(Color colour) => Group("", 0, 0, 600, 600,
        Pill("heel", 0, -170, 230, 210, colour),
        Pill("toe", -135, 50, 112, 370, colour).Turned(30),
        Pill("toe", 0, 90, 122, 420, colour),
        Pill("toe", 135, 50, 112, 370, colour).Turned(-30));

    // One leg of somebody whose body is above the picture.
    static Node Leg(float x) => AsOne(Scenic.Box(0, 560, 330, 900, 60, "#5CC75F", "#47AE55"), Pic(Claws, 0, -60, 720).Floating()).At(x, 0);

    static Node[] Bone(string which)
    {
        Color white = "#FBF1DC", edge = "#CDB88F";
        Node Piece(float x, float y, float width, float height, float angle = 0) => Group("bone", x, y, width, height,
            new Shape { Color = white, Bottom = edge, Radius = Math.Min(width, height) / 2, Border = 7, BorderColor = "#B79F74" }).Turned(angle);
        return which switch
        {
            "head" =>
            [
                Piece(90, 30, 330, 270),
                Piece(-110, -30, 360, 170),
                Pill("eye", 60, 70, 90, 90, "#6B5B45"),
                Pill("nose", -230, 0, 34, 34, "#6B5B45"),
                Flat("mouth", -120, -62, 250, 12, "#B79F74", 6),
            ],
            "neck" => [.. Enumerable.Range(0, 6).Select(i => Piece(-220 + i * 88, 220 - i * 88, 150, 104, -45))],
            "ribs" =>
            [
                .. Enumerable.Range(0, 6).Select(i => Piece(-225 + i * 90, 10 - MathF.Abs(i - 2.5f) * -18, 44, 380 - MathF.Abs(i - 2.5f) * 60)),
                .. Enumerable.Range(0, 6).Select(i => Piece(-250 + i * 100, 190, 124, 100)),
            ],
            "legs" =>
                [.. new[] { -205, -125, 165, 240 }.SelectMany(x => new[] { Piece(x, 90, 68, 380), Piece(x - 12, -130, 68, 230, 6), Piece(x - 32, -245, 130, 72) })],
            _ => [.. Enumerable.Range(0, 7).Select(i => Piece(-240 + i * 80, 70 - i * 26, 116 - i * 9, 108 - i * 12, -14))],
        };
    }

    // Ferns as high as trees, in a warm evening light.
    static Node LongAgo(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Forest, Mood.Evening),
        [Pic("🌿", -800, -100, 560), Pic("🌿", 830, -80, 600), .. with]);

    public Node V2() => By(new C9_L10_V2
    {
        customContents =
        [
            new()
            {
                contentNumber = 0,
                contentTexts = ["There were no people, …", "… no cars …", "… and no ice cream."],
                delaySeconds = [1.4f, .8f],
                contentAudios = [Spoken("There were no people, no cars and no ice cream.")],
            },
            new()
            {
                contentNumber = 7,
                contentTexts = ["The enormous ones disappeared, …", "… but the small ones with feathers stayed."],
                delaySeconds = [2],
                contentAudios = [Spoken("The enormous ones disappeared, but the small ones with feathers stayed.")],
            },
        ],
    }, () => Story(
        ("There were no people, no cars and no ice cream.",
            // One after the other they are gone.
            LongAgo(Friend("owl", -640, Pose.Point, 1.1f), Friend("mum", -200, Pose.Wave, 1).Leaves(2.2f), Pic("🚗", 240, -190, 420).Leaves(3.2f), Friend("fox", 660, Pose.Stand, 1.05f).Feels(Feeling.Sad, 3), Pic("🍦", 560, 30, 230).Floating().Leaves(4.2f))),
        ("The volcano was louder than a thunderstorm.",
            LongAgo(
                Pic("🌋", 260, 60, 900).Turns(2, .6f, .1f).Wobbles(-2, .8f, .1f),
                Pic("smoke", 260, 470, 300).Comes(.6f),
                Friend("bear", -440, Pose.Ears, 1.15f))),
        ("Some dinosaurs were enormous.",
            LongAgo(
                Leg(-520).Moves(-520, 320, .2f, .7f).Moves(-520, 0, 1, .3f),
                Leg(360).At(360, 320).Moves(360, 0, .6f, .4f),
                Friend("mouse", -60, Pose.Head, .8f).Feels(Feeling.Scared))),
        ("And some were smaller than a hen!",
            LongAgo(
                Friend("fox", 320, Pose.Stand, 1.15f).Feels(Feeling.Surprised),
                Pic("🐔", -560, -190, 330),
                Pic(Feathered, 60, -250, 200).Moves(-320, -250, 1, 1.2f),
                Pic("🍞", 60, -130, 120).Moves(-320, -130, 1, 1.2f))),
        ("Many of them ate leaves all day long.",
            LongAgo(Pic("🦕", 330, 60, 930), Friend("rabbit", -420, Pose.Hold, 1.2f, holds: "🥗").Feels(Feeling.Surprised, 1.4f))),
        ("Others had sharp teeth, and they didn't like salad.",
            LongAgo(Pic("🦖", 360, 90, 890), Friend("rabbit", -640, Pose.Kneel, 1.05f).Feels(Feeling.Scared), Friend("owl", -420, Pose.Stand, 1.1f))),
        ("Dinosaurs laid eggs in round nests.",
            LongAgo(
                Scenic.Oval(120, -290, 1080, 300, "#B9854F", "#8A5A3C"), Scenic.Oval(120, -255, 900, 200, "#6B4529"),
                Pic("🥚", -160, -170, 300),
                Pic("🥚", 120, -150, 300).Wobbles(10, .8f, .1f).Leaves(1.5f),
                Pic(Feathered, 120, -90, 400).Appears(1.5f),
                Pic("🥚", 400, -170, 300))),
        ("The enormous ones disappeared, but the small ones with feathers stayed.",
            LongAgo(
                Pic("🌳", 420, 80, 860),
                Pic("🦕", -380, 60, 800).Leaves(2.2f),
                Pic(Feathered, -60, -230, 230).Moves(330, 250, 2.6f, 1.4f),
                Pic(Feathered, 120, -260, 210).Moves(540, 190, 2.8f, 1.4f))),
        ("Today they wake you up at five o'clock!",
            Page(
                new Backdrop(Place.Bedroom, Mood.Evening),
                Friend("bear", 330, Pose.SleepInBed, 1.2f).Feels(Feeling.Surprised, 1.6f),
                Friend("pip", -440, Pose.Sing, 1.2f),
                Clock(5, 0, -760, 250, 250)))));

    /// <summary>A golden ring around what a line is about, and what else belongs to it.</summary>
    static Node Light(float x, float y, float width, float height, params IEnumerable<Node> with) => Later(Group("light", 0, 0, 0, 0,
    [
        Group("ring",
            x, y, width, height,
            new Shape { Color = Color.Clear, Radius = Math.Min(width, height) / 2, Border = 16, BorderColor = Color.Yellow, Touchable = false },
            new PopUp()),
        .. with,
    ]));

    static C9_L10_V3_Data Exhibit(string who, string told, Node[] lights, params IEnumerable<IPiece?> with)
    {
        var hall = Page(Place.Museum, with);
        hall.Lowered = true;
        return Heard<C9_L10_V3_Data>(who, told, Group("exhibit", 0, 0, World.Width, World.Height, [.. lights, hall]));
    }

    public Node V3() => OnStage(new C9_L10_V3(), Place.Museum,
        Exhibit("owl", "It had a long neck and a small head. | It was longer than a bus. Longer than two buses! | "
            + "Its legs looked like trees. | And its tail went round the corner.",
            [
                Light(-60, 245, 400, 440),
                Light(152, 45, 1020, 840, Pic("🚌", -30, -240, 330), Pic("🚌", 330, -240, 330)),
                Light(218, -225, 600, 270, Pic("🌳", -190, -210, 260), Pic("🌳", 600, -210, 260)),
                Light(500, -70, 340, 340, Friend("fox", 820, Pose.UseATelescope, .75f)),
            ],
            Friend("owl", -720, Pose.Point, 1.05f), Pic("🦕", 170, 90, 980)),
        Exhibit("owl", "T. rex had an enormous mouth. | Its teeth were longer than bananas. | "
            + "But its arms were short. | Two claws on each hand! It couldn't clap.",
            [
                Light(20, 150, 380, 200),
                Light(20, 130, 340, 150, Pic(Fang, -440, -190, 440), Pic("🍌", -240, -290, 230)),
                Light(0, 20, 380, 190),
                Light(0, 20, 380, 190, Friend("fox", -440, Pose.Clap, .8f)),
            ],
            Friend("owl", -760, Pose.Point, 1), Pic("🦖", 230, 100, 920)),
        Exhibit("pip", "This one was smaller than a cat. | It had feathers on its arms. | "
            + "It had sharp little claws. | And it had my nose! Hello, great-great-grandmother!",
            [
                Light(240, -60, 640, 640, Pic("🐈", 780, -60, 700)),
                Light(178, -180, 270, 190),
                Light(108, -150, 200, 110),
                Light(92, -42, 180, 120),
            ],
            Panel("glass", 240, -50, 800, 720, "#E9F8FF"), Pic(Feathered, 240, -60, 560), Friend("pip", -430, Pose.Hug, 1.25f).FacingRight()));

    public Node V4()
    {
        const string told = "The long dinosaur fell down! | Bear only wanted to shake hands. | Can you put it together again?";
        (string Name, float X, float Y, float Size)[] places =
        [
            ("head", -30, 405, 200),
            ("neck", 102, 322, 220),
            ("ribs", 305, 160, 320),
            ("legs", 305, 5, 280),
            ("tail", 548, 222, 300),
        ];
        (string Name, string Line)[] asked =
        [
            ("head", "Where does the small head go?"),
            ("neck", "The neck was longer than Dad's car."),
            ("ribs", "These ribs look like a boat."),
            ("legs", "It needs something to stand on."),
            ("tail", "And what did it wave with?"),
        ];
        var part = new C9_L10_V4
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            contentList = Lines(told),
            _clipList = InOneBreath(told, "mei worried"),
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Name},{a.Name}"))],
        };
        // They lie on the floor in no order.
        string[] floor = ["legs", "tail", "head", "ribs", "neck"];
        var cards = CardsToDrag(part, [.. floor.Select(b => (b, (Sprite)$"bone {b}"))], 222, i => new(-190 + i * 236, -230 + i % 2 * 14));
        PlacesFor(part, [.. places.Select(p => Group(p.Name, p.X, p.Y, p.Size * .72f, p.Size * .72f,
            new Shape { Color = Color.Clear },
            ShadowOf($"bone {p.Name}", p.Size),
            Later(p.Name, Pic($"bone {p.Name}", 0, 0, p.Size, new PopUp()))))]);
        var whole = Group("whole", 300, 190, 0, 0,
            places.Select(p => Pic($"bone {p.Name}", p.X - 300, p.Y - 190, p.Size))).Turns(9, .5f, .5f).Turns(0, 1.4f, .5f);
        var skeleton = Group("skeleton", 0, 0, 0, 0, [Friend("bear", -460, Pose.Stand, .72f).Feels(Feeling.Shy), .. part.slotItemList]);
        return On(Place.Museum, Scene(part,
            Host(),
            Flat("stand", 310, -215, 1230, 220, "#B98A62", 20), Flat("stand", 310, -118, 1290, 30, "#D9A878", 13),
            skeleton,
            cards,
            Later("EndFrame",
                AsOne(new Instead { of = skeleton }, whole, Friend("bear", -460, Pose.Clap, .72f).Feels(Feeling.Happy)))));
    }

    public Node V5()
    {
        const string told = "My machine goes back millions of years! | First I must pack my bag. | What was there, and what wasn't?";
        var part = new C9_L10_V5
        {
            intStr = Lines(told),
            initAudio = InOneBreath(told, "fox proud"),
            problems =
            [
                Ask("Who carried a house between the dinosaurs' feet?", "turtle"),
                Ask("Who lay in the river then and lies there today, with sharp teeth?", "crocodile"),
                Ask("What did the enormous leaf eaters find on the ground?", "fern"),
                Ask("I can't call Mum from there. What stays at home?", "phone"),
                Ask("What must I eat before I go?", "pizza"),
            ],
        };
        // What was there flies into the machine, and the rest stays here.
        static Node Packed(Sprite what, float x, float y, float size) => Pic(what, x, y, size).Moves(-790, 60, .1f, .9f).Leaves(1);
        return On(Place.Laboratory, Scene(part,
        [
            Flat("leg", -40, -90, 34, 300, "#A9704A", 10), Flat("leg", 700, -90, 34, 300, "#A9704A", 10), Flat("table", 330, 60, 860, 44, "#C98E5C", 14),
            .. part.Standing(
                (Card("turtle", "🐢", "Yes! Turtles were there, too.", "Turtles don't like my machine."),
                    Spot("turtle", -170, -215, 280, 250, Pic("🐢", -170, -215, 310), Packed("🐢", -170, -215, 310))),
                (Card("crocodile", "🐊", "Right. He looked nearly the same.", "Not him. Close the door!"),
                    Spot("crocodile", 280, -190, 440, 300, Pic("🐊", 280, -190, 420), Packed("🐊", 280, -190, 420))),
                (Card("fern", "🌿", "Yes, there was salad everywhere.", "Rabbit wants that, not me."),
                    Spot("fern", 740, -170, 330, 330, Pic("🌿", 740, -160, 378), Packed("🌿", 740, -160, 378))),
                (Card("pizza", "🍕", "No pizza for millions of years? I'm staying here!", "Hands off! That's my lunch."),
                    Spot("pizza", 550, 200, 280, 270, Pic("🍕", 550, 202, 300), Pic("🍕", 550, 202, 300).Moves(-620, 60, .1f, .9f).Leaves(1.1f))),
                (Card("phone", "📱", "Right. Nobody could answer.", "It isn't ringing."),
                    Spot("phone", 120, 190, 260, 260,
                        Pic("📱", 120, 222, 302),
                        Pic("📱", 120, 222, 302).Turns(-90, .1f, .5f), Pic("💤", 250, 320, 130).Comes(.7f)))),
            Pic("time-machine", -790, 30, 620).Wobbles(2, .5f, .1f),
            Friend("fox", -650, Pose.Point, .95f),
        ]));
    }

    public Node V7()
    {
        (string Line, string Answer, string Right)[] asked =
        [
            ("It had a long neck and ate from the tops of the trees.", "long neck", "Yes, it didn't need a ladder."),
            ("Its head was enormous, and its arms were a joke.", "T. rex", "Right. Don't tell him!"),
            ("It was smaller than a cat, and it had a long tail with feathers.", "the small one", "That's right. It ran, climbed and glided."),
            ("It roared, but it had no mouth and no teeth.", "volcano", "Yes, it wasn't even an animal."),
            ("Who has claws, feathers and a pink dress?", "Pip", "Hello! I'm the youngest dinosaur."),
        ];
        var part = new C9_L10_V7
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            right_text = [.. asked.Select(a => a.Right)],
            right_audio = [.. asked.Select(a => Spoken(a.Right, a.Answer == "Pip" ? "pip" : null))],
        };
        // They stand where they belong, and no card is around them.
        return On(Place.Jungle, Scene(part,
        [
            Host(),
            // A swing of creepers for the smallest.
            Flat("creeper", 10, 400, 14, 360, "#5E9B46", 6), Flat("creeper", 250, 400, 14, 360, "#5E9B46", 6), Flat("branch", 130, 222, 320, 28, "#8A5F3C", 14),
            .. part.Standing(
                (Card("volcano", PictureOf("volcano"), "", "Puff.", "bear"),
                    Playing("volcano", 730, 90, 460, 560, Pic("🌋", 730, 60, 640),
                    Pic("🌋", 730, 60, 640).Turns(3, .1f, .1f).Turns(-3, .3f, .1f).Turns(0, .5f, .1f),
                    Pic("🔥", 730, 340, 190).Comes(.2f),
                    Pic("smoke", 730, 440, 260).Comes(.5f))),
                (Card("long neck", "🦕", "", "I only eat leaves, sorry.", "grandpa"),
                    Playing("long neck", -130, 60, 560, 660, Pic("🦕", -190, 60, 620),
                    Pic("🦕", -190, 60, 620).Turns(-6, .1f, .4f).Turns(0, .8f, .4f),
                    Pic("🌿", -480, 420, 190).Moves(-290, 330, .2f, .5f).Leaves(1))),
                (Card("T. rex", "🦖", "", "I can't reach that with my arms.", "dad"),
                    Playing("T. rex", 370, -90, 440, 500, Pic("🦖", 370, -90, 540),
                    Pic("🦖", 370, -90, 540).Moves(370, 20, .1f, .25f).Moves(370, -90, .35f, .2f).Moves(370, 20, .7f, .25f).Moves(370, -90, .95f, .2f))),
                (Card("the small one", Feathered, "", "Not me. I'm up in the tree.", "mouse"),
                    Playing("the small one", 130, 330, 240, 240, Pic(Feathered, 130, 358, 298),
                    Pic(Feathered, 130, 358, 298).Turns(14, .1f, .2f).Moves(480, 358, .1f, .7f).Moves(130, 358, 1, .6f))),
                (Card("Pip", Doing("pip", Pose.Wave), "", "I'm too young for that!", "pip"),
                    Playing("Pip", 760, -230, 260, 290, Friend("pip", 760, Pose.Wave, .54f, -365),
                    Friend("pip", 760, Pose.Dance, .62f, -365)))),
        ]));
    }
}
