/*
 * Teaches irregular plurals such as mice, geese and feet, by giving the lesson's word lists and
 * phrases and by building trees of Nodes for a story, picture questions, shadow riddles, spelling
 * and sentences. Paint runs when the module loads and stores the lesson's own pictures under
 * constant names, and the scenes then ask for them by those names. The V methods build their trees
 * from texts and scenes listed side by side, so it is mostly position that ties a sentence or
 * riddle to its picture. Some helpers change the nodes of a herd in place before a scene takes
 * them.
 */
namespace Kestova.Camps;

/// <summary>Mouse asks whether she may bring some mice, and Fox thinks that they're a dessert.</summary>
public sealed partial class C9_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("One mouse, two mice", "🐭");

    /// <summary>
    /// Nine places beside the nine names in Hosts, and position matters. The eighth place is the
    /// library and the eighth host is the owl, and these two open the views of V8, so adding or
    /// moving an entry here calls for the same change in Hosts.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Farm,
        Place.Bedroom,
        Place.Playground,
        Place.Circus,
        Place.Classroom,
        Place.Museum,
        Place.Library,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["fox", "grandpa", "rabbit", "jun", "mouse", "owl", "mouse", "owl", "bear"];

    /// <summary>
    /// Each word goes with the name of a picture that Paint stores. The same seven come again, in
    /// the same order, as the static fields below and in the list that People hands to TellAndAsk.
    /// "teeth" is not among them, which is why V8 has to bring its own picture for it.
    /// </summary>
    public override Word[] Words =>
    [
        new("mice", Mice),
        new("geese", Geese),
        new("feet", Feet),
        new("children", Children),
        new("men", Men),
        new("women", Women),
        new("wolves", Wolves),
    ];

    /// <summary>
    /// A phrase is either a plain text or a text paired with an emoji. The crocodile's question
    /// comes back in V7 as a shadow's sentence and in V9 as a sentence built up chunk by chunk, so
    /// its wording should stay alike in all three.
    /// </summary>
    public override Phrase[] Phrases => ["One goose, two geese.", ("How many teeth has he got?", "🐊")];

    /// <summary>
    /// The first two turns of V1 in short: the mouse asks, and the fox agrees without knowing the
    /// word. If the plot of V1 changes, this has to follow.
    /// </summary>
    public override Phrase[] Tale => ["Fox invites one mouse to dinner, and she asks, \"Can I bring some mice?\"", "\"What are mice?\" thinks Fox, and says yes."];

    /// <summary>
    /// Paint stores pictures under these names and the scenes fetch them by the same names, so a
    /// constant keeps both ends alike where a mistyped literal would not match. Mind the case: Mice
    /// is the name of a picture, while mice further down is a Word.
    /// </summary>
    const string Goose = "goose on its feet", Sole = "sole", BearSole = "bear's sole", Mice = "two mice", Geese = "two geese", Feet = "two feet", Teeth = "two teeth",
    Mouthful = "baby with two teeth", OneTooth = "plain tooth", TwoTeeth = "plain teeth", Grin = "forty teeth",
        Children = "three children", Men = "three men", Women = "three women", Wolves = "two wolves";

    /// <summary>
    /// The runtime calls this once as the module loads, before other code of the module uses its
    /// methods or static fields, so the pictures are known by the time a scene names them. Pictures
    /// may name other pictures, as Feet does with BearSole. Grin gets its forty teeth from 20
    /// columns times 2 rows. Its offset shrinks by .06 and its height by .12 for each unit of x, so
    /// the inner edge stays 48 - 46 = 2 from the middle line all the way along.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The loop variables are new in each round, so each lambda keeps its own emoji instead of
        // sharing the last one. The two copies differ in size, 320 and 360, so the pair does not
        // look stamped.
        foreach (var (name, one) in new[] { (Mice, "🐁"), (Geese, "🪿"), (Teeth, "🦷"), (Wolves, "🐾🐺") })
            Sprite.Paint(name, () => [Pic(one, -145, -110, 320), Pic(one, 135, -110, 360)]);
        // Smile draws the same mouth whatever it is given and adds one tooth for each x, so a
        // single 0 puts one tooth in the middle.
        Sprite.Paint(OneTooth, () => Smile(0));
        // The teeth are 112 wide and their positions lie 124 apart, which leaves a gap of 12
        // between them. Mouthful and V7 set this picture on the baby's face through Baby.
        Sprite.Paint(TwoTeeth, () => Smile(-62, 62));
        // Twenty above, twenty below.
        Sprite.Paint(Grin, () =>
        [
            Scenic.Box(0, 0, 596, 250, 120, "#8E2740", "#6E1B30"),
            .. Kit.SideBySide(20, 27).SelectMany((x, i) => new[] { 1, -1 }.Select(row => Scenic.Box(x, row * (48 - Math.Abs(x) * .06f), 25, 92 - Math.Abs(x) * .12f, 9, "#FFFFFF", "#E6ECF5"))),
        ]);
        // A baby laughs with all she has.
        Sprite.Paint(Mouthful, 512, () => Group("", 0, 0, 600, 600, new Mask { Radius = 300 }, Scenic.Box(0, 0, 600, 600, 0, "#BFE6FF", "#8CC9F2"), Baby(0, TwoTeeth, 2.1f, -630)));
        // Toes fixes the shape and takes only the colours. Its five toes go from 112 down to 64
        // wide, and each is 1.2 times as tall as it is wide, so the first is about 134 tall.
        Sprite.Paint(Sole, () => Toes("#F8CDAE", "#E9A684"));
        // A bear's foot is round, with soft pads.
        Sprite.Paint(BearSole, () =>
        [
            .. new[] { (-208, 66), (-120, 168), (0, 210), (120, 168), (208, 66) }.SelectMany(toe => new[] { Oval(toe.Item1, toe.Item2, 136, 136, "#A86F52", "#8A5A42"), Oval(toe.Item1, toe.Item2 + 4, 76, 76, "#F0BE9C", "#DDA07C") }),
            Oval(0, -40, 460, 430, "#A86F52", "#8A5A42"), Oval(0, -70, 270, 230, "#F0BE9C", "#DDA07C"),
        ]);
        // They look out of his bed.
        Sprite.Paint(Goose, () =>
        [
            .. new[] { -50f, 60 }.SelectMany(x => new[] { Scenic.Box(x, -205, 26, 130, 12, "#F79A3C", "#DE7420"), Cut($"M {x - 8} 250 L {x - 62} 284 Q {x - 10} 300 {x + 40} 284 Z", 16, "#FFA94D", "#E8792B") }),
            Pic("🪿", 0, 40, 500),
        ]);
        // The order of the list is the order of the layers: sheet, soles, blanket, stars, then
        // board and posts. Put the blanket before the soles and it no longer hides their lower
        // part. The stars sit at -95 - i % 2 * 30, which gives -95, -125 and -95, so the middle
        // one hangs lower.
        Sprite.Paint(Feet, () => [
            // They look out where the blanket ends: the end of a bed, with its posts and its board.
            Scenic.Box(0, 0, 470, 160, 50, "#FFFFFF", "#DCE6F5"), Pic(BearSole, -122, 110, 270), Pic(BearSole, 122, 110, 270),
            Cut("M -240 60 Q -120 -10 0 40 Q 120 -10 240 60 L 240 200 L -240 200 Z", 20, "#6FB6FF", "#3B78D8"), .. SideBySide(3, 150).Select((x, i) => Pic("⭐", x, -95 - i % 2 * 30, 64)),
            Scenic.Box(0, -190, 520, 110, 24, "#D9A06B", "#A9704A"), .. new[] { -265, 265 }.Select(x => Scenic.Box(x, -130, 64, 320, 30, "#E0AC72", "#9A6238")),
        ]);
        // The middle child comes last in the list, larger and set lower, so that she stands in
        // front of the other two. Men and Women are built the same way, with a grandparent in the
        // middle.
        Sprite.Paint(Children, () =>
        [
            Friend("👧🏼", -185, size: .68f, y: -250),
            Friend("jun", 185, size: .68f, y: -250),
            Friend("mei", 0, Pose.Wave, .74f, -280),
        ]);
        // The letter makes the second man the postman, and the riddle of the word men counts on
        // that: "Dad, the postman and I". The view for men in People shows the same three, so a
        // change of cast has to be made in all these places.
        Sprite.Paint(Men, () => [Friend("dad", -190, size: .68f, y: -285), Friend("👨🏻‍🦱", 190, Pose.Hold, .68f, -285, "💌"), Friend("grandpa", 0, size: .72f, y: -295)]);
        // The aeroplane marks the pilot of the riddle "Mum, Grandma and the pilot are …", and the
        // view for women in People repeats the trio. Change one and the riddle no longer fits its
        // picture.
        Sprite.Paint(Women, () => [Friend("mum", -190, size: .7f, y: -285), Friend("👩🏾", 190, Pose.Hold, .68f, -285, "✈️"), Friend("grandma", 0, size: .72f, y: -295)]);
    }

    // An open mouth, and what has come through in it.
    static IEnumerable<Node> Smile(params IReadOnlyList<float> teeth) =>
    [
        Cut("M -290 -130 Q 0 -40 290 -130 Q 290 190 0 210 Q -290 190 -290 -130 Z", 10, "#A32A45", "#6E1B30"), Oval(0, -130, 270, 110, "#F28FA4", "#E0708A"),
        .. teeth.Select(x => Scenic.Box(x, 40, 112, 130, 36, "#FFFFFF", "#E3EAF4")),
    ];

    /// <summary>Laughs, so near that one can count.</summary>
    static Node Baby(float x, Sprite teeth, float size, float y = -400) => Friend("👶🏻", x, Pose.Stand, size, y).Feels(Feeling.Happy).OnFace(Pic(teeth, 0, 0, 0), .27f, .38f).Meant();

    // A foot from below, with all its toes.
    static IEnumerable<Node> Toes(Color skin, Color shade) =>
    [
        Oval(10, -110, 230, 340, skin, shade), Oval(0, 40, 300, 270, skin, shade),
        .. new[] { (-98, 208, 112f), (-8, 232, 88), (66, 216, 80), (124, 178, 72), (164, 128, 64) }.Select(toe => Oval(toe.Item1, toe.Item2, toe.Item3, toe.Item3 * 1.2f, skin, shade)),
    ];

    /// <summary>
    /// Each word has a sentence and then a riddle that leaves the word out, since it is the answer.
    /// People draws both, so the numbers in the texts bind the pictures: "five children are
    /// shouting" needs five shouting friends beside the one who sings, and "all ten of them" needs
    /// a herd of 10.
    /// </summary>
    static readonly Word
        mice = Taught("mice", "Two mice are sleeping in one slipper.", "All ten of them are afraid of one cat. Who are they?"),
        geese = Taught("geese", "One goose, two geese! They think the road is theirs.", "Who says \"honk\" in the farmer's yard, all day?"),
        feet = Taught("feet", "Bear's feet are cold, so he's wearing two hats on them.", "What do you put into your socks?"),
        children = Taught("children", "One child is singing, and five children are shouting.", "Who plays in the playground at break?"),
        men = Taught("men", "Two men are carrying a piano up the stairs.", "Dad, the postman and I are …"),
        women = Taught("women", "These women are building a bridge.", "Mum, Grandma and the pilot are …"),
        wolves = Taught("wolves", "The wolves are singing to the moon.", "They look like big grey dogs, and they hunt together.");

    /// <summary>So many mice on the floor, those in front large.</summary>
    static Node ManyMice(int count, float x, float width, float size = 280)
    {
        // Each does something else.
        Sprite[] does = ["mouse walks 0", "mouse waves", "mouse laughs", "mouse bows", "mouse holds", "mouse walks 2", "mouse jumps"];
        // This local hides the static Word field of the same name inside the method. The width and
        // the size come from the caller, while the 230 stays the same for any size.
        var mice = Kit.Herd("🐁", count, x, -400, width, size, 230);
        // Poses go round by position: with seven of them, the eighth mouse (7 % 7 = 0) walks like
        // the first, and the last of 16 (15 % 7 = 1) waves. The size is multiplied on the node
        // itself, which is fine once on a new herd, but a second pass would make it 2.25 times as
        // large. A child without a Picture would throw here, as the exclamation mark only quiets
        // the compiler.
        foreach (var (i, one) in mice.Children.Index()) (one.Get<Picture>()!.Sprite, one.Size) = (does[i % does.Length], one.Size * 1.5f);
        return mice;
    }

    /// <summary>
    /// Each turn pairs its spoken lines with the page shown meanwhile, and a speaker's name may
    /// carry a mood, as in "fox scared". The crowd grows with the plot, from 16 mice at the door to
    /// 36 all over the room. Where mice carry the soup, bowl and herd are joined by AsOne, so that
    /// one At and one Moves take both along; moved apart, they could drift from each other. The two
    /// speakers named by an emoji are given a voice at the very end, and a new one would need the
    /// same.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "Mouse, come to dinner! There's a big cheese.")],
            Page(Place.LivingRoom, Mood.Evening, Friend("fox", -420, Pose.Phone, 1.2f), Table(420, Ground, 620, 230, "#FFF3D6"), Pic("🧀", 420, 20, 380))),
        ([("mouse", "Thank you, Fox! Can I bring some mice?")],
            Page(
                new Backdrop(Place.Bedroom, Mood.Evening),
                Friend("mouse", -260, Pose.Phone, 1.7f),
                Pic("🐁", 300, -250, 210),
                Pic("🐁", 520, -270, 210),
                Pic("🐁", 730, -250, 210))),
        ([("fox", "Mice? What are mice? Are they a dessert?")],
            Page(Place.LivingRoom, Mood.Evening,
                Friend("fox", -420, Pose.Think, 1.3f).Feels(Feeling.Hungry),
                // He sees them as he knows desserts.
                Pic("💭", 330, 130, 980),
                AsOne(Pic("🍨", 150, 90, 330), Pic("🐁", 150, 240, 230)).Comes(1),
                AsOne(Pic("🍮", 480, 90, 330), Pic("🐁", 480, 250, 230)).Comes(1.6f))),
        ([("fox happy", "Yes, please! Bring a lot of mice!")],
            Page(Place.LivingRoom, Mood.Evening,
                Table(420, Ground, 620, 230, "#FFF3D6"),
                Pic("🧀", 350, 20, 360),
                Friend("fox", -400, Pose.Phone, 1.2f),
                Pic("🥄", 640, -20, 240).Comes(.8f))),
        ([("mouse", "Good evening! Here are the mice.")],
            Page(Place.LivingRoom, Mood.Evening,
            [
                Flat("night", 380, -20, 420, 650, "#24305E", 16),
                Flat("door", 620, -20, 90, 650, "#C98E5C", 14),
                ManyMice(16, 420, 900),
                Friend("mouse", 0, Pose.Wave, 1.35f),
                Friend("fox", -560, Pose.Hold, 1.15f, holds: "🥄"),
            ])),
        ([("fox scared", "One mouse, two mice, three mice … Help!")],
            Page(Place.LivingRoom, Mood.Evening, [Pic("🪑", 0, -150, 420), Friend("fox", 0, Pose.Jump, .9f, -110).Floating().Feels(Feeling.Scared), ManyMice(36, 0, 1900)])),
        ([("🐁", "We've got small feet, but very good teeth!")],
            Page(Place.LivingRoom, Mood.Evening, [Pic("🧀", 0, 40, 760).Grows(.25f, .8f, 2.4f), ManyMice(36, 0, 1900)])),
        ([("fox sad", "My dinner is gone.")],
            Page(Place.LivingRoom, Mood.Evening,
                Friend("fox", -260, Pose.Sit, 1.15f).Feels(Feeling.Sad),
                Table(360, Ground, 700, 230, "#FFF3D6"),
                Pic("🍽️", 360, -30, 330),
                Pic("crumbs", 360, 300, 90).Moves(360, -20, .5f, .7f))),
        ([("mouse", "Now it's our turn. Close your eyes, Fox!")],
            Page(Place.LivingRoom, Mood.Evening, [
                Friend("fox", -420, Pose.Eyes, 1.15f),
                Friend("mouse", 40, Pose.Whisper, 1.35f),
                // On their backs, and it slops.
                AsOne(Near("open pot", 560, -90, 430), Pic("💦", 720, 150, 170).Comes(.4f)).Wobbles(-4, .3f, .2f).Wobbles(4, .8f, .2f),
                Kit.Herd("🐁", 9, 560, -400, 640, 300, 110),
            ])),
        ([("🐁", "Soup for Fox!")],
            Page(Place.LivingRoom, Mood.Evening, [
                Friend("fox", -620, Pose.Clap, 1.1f).Feels(Feeling.Surprised),
                AsOne(Pic("soup", 0, 0, 760).Floating(), Kit.Herd("🐁", 14, 0, -400, 900, 280, 120)).At(900, 0).Moves(260, 0, 0, 1.6f),
            ])),
        ([("fox happy", "Mice are wonderful!")],
            Page(Place.LivingRoom, Mood.Evening, [
                Friend("fox", 0, Pose.Eat, 1.2f, holds: "soup").Feels(Feeling.Happy),
                ManyMice(9, -600, 640),
                Table(640, Ground, 460, 430, "#FFF3D6"), Pic("☎️", 640, 130, 250).Wobbles(12, 1.2f, .15f),
                ManyMice(9, 600, 640),
            ])),
        ([("🪿", "Hello, Fox! Can I bring some geese?")],
            Page(Place.Farm,
            [
                Friend("🪿", -600, Pose.Stand, 1.7f).FacingRight(),
                Kit.Herd("🪿", 12, 500, -400, 860, 400, 260),
                Box(-170, -345, 230, 150, 20, "#C98E5C", "#94572B"), Pic("☎️", -170, -180, 270).Wobbles(8, .3f, .15f),
            ]))).Speaks("🐁", with: "mouse").Speaks("🪿", with: "grandma");

    /// <summary>
    /// The tree has to be built first, because the wrong answers are set on a part inside it.
    /// Without a PhotosPart, or with its few unset, this throws.
    /// </summary>
    public Node V2()
    {
        // The numbers below count from zero in the word list of People: 3 is children, 4 is men
        // and 5 is women. So "5,3" puts women and children beside men, "4,5" goes with children
        // and "3,4" with women. Reordering that list would silently change what these numbers
        // point to.
        var photos = People();
        // Beside men lie women and children, so one has to know the words.
        photos.Get<PhotosPart>()!.few!.beside = ["", "5,3", "", "4,5", "", "", "3,4"];
        return photos;
    }

    /// <summary>
    /// Turns a herd into frightened mice and hands back the same node, not a copy, so that the call
    /// can stand inside a View and be followed by Moves.
    /// </summary>
    static Node Afraid(Node mice)
    {
        // Unlike in ManyMice, they all get one pose. The size grows on the node itself, from 200
        // to 300 for instance, so a herd should pass through here once, and not after ManyMice,
        // which has already enlarged it.
        foreach (var one in mice.Children) (one.Get<Picture>()!.Sprite, one.Size) = ("mouse gasps", one.Size * 1.5f);
        return mice;
    }

    /// <summary>
    /// Three lists of seven run side by side: the words, the pages for their sentences and the
    /// views for their riddles. Insert a word and both other lists need an entry at the same
    /// position, or every later picture shifts to the wrong word. In the page for men, each stair
    /// has height (i + 1) * 64 and its centre at -400 plus half of that, so all four stand on -400
    /// and their tops rise by 64, from -336 to -144.
    /// </summary>
    static Node People() => TellAndAsk([mice, geese, feet, children, men, women, wolves],
    [
        Page(Place.Bedroom, Pic("mouse sleeps", 10, 10, 400), Pic("mouse sleeps", 190, -20, 400), Pic("🥿", 70, 0, 560), Pic("💤", 300, 40, 130).Comes(.8f)),
        Page(Place.Street, Pic("🚗", -225, -215, 340).Mirrored().Wobbles(3, .4f), Pic(Goose, 100, -130, 430).Bobs(0, 30, .3f), Pic(Goose, 420, -150, 430).Bobs(0, 30, .6f)),
        Page(Place.Snow,
            Flat("stool", 70, Ground + 62, 210, 124, "#E0A878", 24),
            Friend("bear", 70, Pose.Sit, .8f).Feels(Feeling.Happy),
            Pic("woolly-hat", 10, Ground + 45, 150),
            Pic("woolly-hat", 130, Ground + 45, 150)),
        Page(Place.Playground,
        [
            .. new[] { "jun", "👧🏼", "👦🏽", "👧🏾", "👦🏻" }.Select((who, i) => Friend(who, -190 + i * 130, Pose.Shout, .55f, -180)),
            Friend("mei", 70, Pose.Sing, .62f, -400),
        ]),
        Page(Place.Street,
            // Up to the door, step by step.
            Scenic.Box(620, 130, 700, 960, 10, "#F9E0C0", "#E9BF95"), Scenic.Box(620, -250, 720, 300, 6, "#D9CFC4", "#A99C90"), Stretched("scenery/door", 420, 75, 230, 400), Near("window", 740, 190, 330), Near("roses", 700, -120, 420),
            AsOne(Enumerable.Range(0, 4).Select(i => Scenic.Box(130 + i * 95, -400 + (i + 1) * 32, 130 + i * 20, (i + 1) * 64, 8, "#D9CFC4", "#A99C90"))),
            Friend("dad", -230, Pose.Cheer, .62f), Friend("👨🏻‍🦱", 90, Pose.Cheer, .62f, -330), Pic("🎹", -70, -90, 300).Turned(10).Wobbles(4, .4f)),
        Page(Place.River,
            Pic("broken-bridge", -20, -190, 440),
            Friend("mum", -360, Pose.Hold, .78f, -400, holds: "🔨"),
            Friend("grandma", 310, Pose.Hold, .78f, -400, holds: "🪚")),
        Page(Place.Night, Pic("🌕", 70, 20, 170), Friend("🐺", -110, Pose.Sing, .7f), Friend("🐺", 250, Pose.Sing, .7f))
    ],
    [
        // There are more of them by now.
        View(Place.Kitchen, Mood.Night, 1.3f, Afraid(Kit.Herd("🐁", 10, 130, -400, 1350, 430, 210)).Moves(1500, -400, 1.6f, 1.2f), Friend("🐈", -800, Pose.Stand, 1.2f, -410).Moves(-640, -410, .3f, .5f)),
        View(Place.Farm, Mood.Day, 1.3f, Pic(Goose, -190, -110, 560).Bobs(0, 80, .3f), Pic(Goose, 220, -110, 560).Bobs(0, 80, .7f), Friend("fox", 700, Pose.Run, 1, -400).Feels(Feeling.Scared).Moves(560, -400, .2f, .4f).Moves(1200, -400, .9f, .8f)),
        View(Place.Bedroom, Mood.Night, 1.3f, Pic(Feet, 0, -30, 720).Wobbles(7, .3f).Wobbles(7, .9f), Friend("mouse", -640, Pose.Laugh, 1, -400).Moves(-430, -400, .3f, .6f)).Bare(Furnishing.Bed),
        View(Place.Street, Mood.Evening, 1.3f, [.. new[] { "jun", "👧🏼", "👦🏽", "mei" }.Select((who, i) => Friend(who, -300 + i * 200, Pose.Jump, .85f, -400).Bobs(0, 120, .2f + i * .2f))]),
        View(Place.Street, Mood.Evening, 1.3f, Friend("dad", -250, Pose.Cheer, .85f, -400), Friend("👨🏻‍🦱", 250, Pose.Hold, .85f, -400, "💌"), Friend("grandpa", 0, Pose.Clap, .85f, -400), Pic("🎵", -165, 300, 200).Comes(.4f)),
        View(Place.Street, Mood.Evening, 1.3f, Friend("mum", -240, Pose.Stand, .85f, -400), Friend("👩🏾", 240, Pose.Hold, .85f, -400, "✈️"), Friend("grandma", 0, Pose.Clap, .85f, -400)),
        View(Place.Snow, Mood.Night, 1.3f, Friend("🐺", -190, Pose.Run, 1.05f, -400).Moves(-120, -400, .3f, 1), Friend("🐺", 200, Pose.Run, 1.05f, -400).Moves(270, -400, .3f, 1), Pic("🌕", 0, 330, 260)),
    ]);

    /// <summary>
    /// Shadows, riddles and pages follow one order, from crocodile to shark, while the two in
    /// besides have no riddle. The pictures have to bear out the counts: the baby shows TwoTeeth
    /// and the horse shows Grin with its forty. The baby's teeth are fixed to her face by OnFace,
    /// but the grin is laid over the horse by plain coordinates, so moving or resizing the horse
    /// means placing it anew.
    /// </summary>
    public Node V7() => Shadows(
    [
        new("crocodile", "🐊", "How many teeth has he got? More than sixty!", ""),
        new("baby", Doing("👶🏻", Pose.SitOnTheGround), "How many teeth has she got? Only two!", ""),
        new("horse", "🐎", "This old horse has got forty teeth.", ""),
        new("hen", "🐔", "A hen has got no teeth at all.", ""),
        new("shark", "🦈", "When a shark loses a tooth, a new one comes.", ""),
    ], besides: ["🐢", "🐖"], riddles: ["More than sixty teeth, and a long tail! Which shadow is it?", "Only two teeth, and one curl on the head!", "Forty teeth, and four long legs!", "No teeth at all, and two short legs!", "New teeth again and again, and no legs!"]).ToldOn(
        Page(Place.River, Pic("🐊", 180, -60, 900), Friend("mouse", -560, Pose.Hold, 1.6f, holds: "🪥").Feels(Feeling.Worried)),
        Page(Place.Bedroom, Baby(-160, TwoTeeth, 2.7f, -760), Friend("mouse", 620, Pose.Count, 1.4f)),
        // His smile from near.
        Page(Place.Farm, Friend("🐎", -60, Pose.Sit, 1.9f, -700).Feels(Feeling.Happy).Meant(), Pic(Grin, 102, -43, 340).Turned(3), Friend("mouse", 700, Pose.Count, 1.3f)),
        Page(Place.Farm, Friend("🐔", 260, Pose.Shoulders, 1.2f), Friend("mouse", -420, Pose.Hold, 1.6f, holds: "🪥").Feels(Feeling.Surprised, 1.2f)),
        Page(Place.UnderSea,
            Pic("🦈", 180, 40, 760).Wobbles(3, .3f),
            Pic("🦷", 0, -60, 130).Moves(-60, -330, .6f, 1.2f),
            Pic("🦷", -480, 120, 190).Comes(2),
            Pic("✨", -340, 240, 150).Comes(2.2f)));

    /// <summary>
    /// The two letters beside each word do not occur in it, and many of them tempt towards the
    /// singular, such as the o of foot and goose. Keep to that when a word changes. The views after
    /// AndThere follow the order of the words. "teeth" is made with new and the picture Mouthful,
    /// as it is not in Words, while the others come through Taught with texts other than those of
    /// the static fields.
    /// </summary>
    public Node V8() => SpellThem(
        (Taught("mice", "Mice! Shh, we're in the library.", "One mouse, two …? Write the word!"), "uo"),
        (Taught("feet", "Feet! Ten toes in all.", "You hop on one foot, and you walk on two …"), "oa"),
        (new("teeth", Mouthful, "Teeth! Brush them all.", "The baby can bite! She's got two new …"), "os"),
        (Taught("geese", "Geese! Honk, honk!", "One goose is quiet. Two are not!"), "oa")).AndThere(
        View(Place.Library, 1.4f, 0, 40, Kit.Herd("🐁", 9, 130, -400, 1100, 480, 200), Friend("owl", -640, Pose.Hush, 1.1f, -430)),
        View(Place.Bedroom, 1.6f, 0, 60, Pic(Feet, -120, -20, 900).Wobbles(3, .3f).Wobbles(3, .9f), Friend("mouse", 620, Pose.Laugh, 1.3f, -430)).Bare(Furnishing.Bed),
        View(Place.River, 1.4f, 0, 40, Friend("🐊", 200, Pose.Cheer, 1.7f, -430), Friend("mouse", -560, Pose.Hold, 1.1f, -430, "🪥"), Pic("✨", 560, 260, 230).Comes(.4f)),
        View(Place.Farm, 1.3f, 0, 40, Kit.Herd("🪿", 10, 160, -420, 1400, 560, 280), Friend("grandpa", -700, Pose.Ears, 1.05f, -430)));

    /// <summary>
    /// Each entry has a sentence cut into chunks by slashes, a scene for while it is being built
    /// and a scene for when it is done. In every first scene something uses StridesTo, so it gets
    /// nearer to its goal with each word; the second scene shows the result and moves by time
    /// instead. A chunk may hold several words, as "are carrying" does, so the cuts also set how
    /// many steps a stride has.
    /// </summary>
    public Node V9()
    {
        // Takes a place without a mood, which is why the wolves, who need Mood.Night, call
        // BesideWords directly.
        static Node Seen(Place place, params IEnumerable<IPiece?> there) => Sentences.BesideWords(new(place), there);
        // The three share one pose, size and height and form one node, so a single Moves carries
        // the whole row. In the first beach scene the sea is listed after them and rises in front;
        // in the second it comes before them, so they swim on top of it.
        static Node Swimmers(Pose pose, float y) => AsOne(Friend("mei", -560, pose, .95f, y), Friend("jun", 0, pose, .95f, y), Friend("👧🏼", 530, pose, .95f, y));
        // The mice, the cheese and the farewell cake all meet at the table below, so the last
        // sentence and the goodbye show the same setting.
        return Sentences.WordByWord(new C9_L08_V9(), Place.LivingRoom, Grows.Cake, 0, 44,
            ("Two / geese / are / swimming.",
                // With each word they come nearer.
                Seen(Place.River, AsOne(Pic("🪿", -230, 0, 330).Floating(), Pic("🪿", 230, 0, 330).Floating(), Near("swell", 0, -110, 900)).At(0, -50).StridesTo(0, -60, 2.2f)),
                Seen(Place.River, Pic("🪿", -420, 30, 720).Bobs(0, 70, .1f), Pic("🪿", 360, 30, 720).Bobs(0, 70, .4f), Near("swell", -30, -260, 1900), Pic("🐟", -30, -400, 330).Moves(-30, 400, .2f, .5f))),
            ("How many / teeth / has / he / got?",
                Seen(Place.River, Pic("🐊", 230, -90, 860), Friend("mouse", -800, Pose.Walk, 1).FacingRight().StridesTo(-330, Ground)),
                Seen(Place.River, Friend("🐊", 130, Pose.Cheer, 1.7f), Friend("mouse", -620, Pose.Head, 1).Feels(Feeling.Surprised))),
            ("These / children / can / swim.",
                Seen(Place.Beach, Swimmers(Pose.Wave, -400), Flat("sea", 0, -880, 2600, 640, "#5CC4F0", 0).StridesTo(0, -520)),
                Seen(Place.Beach, Flat("sea", 0, -330, 2600, 640, "#5CC4F0", 0), Swimmers(Pose.Swim, -330).Moves(-60, 0, .1f, 2))),
            ("His / feet / are / cold.",
                Seen(Place.Snow, Friend("panda", 0, Pose.SitOnTheGround, 1.3f).Wears(Clothes.Barefoot).Trembles(.2f), Pic("🧊", -480, -300, 130).StridesTo(-480, -200, 3.4f), Pic("🧊", 480, -300, 130).StridesTo(480, -200, 3.4f)),
                Seen(Place.Snow, Friend("panda", 0, Pose.Cheer, 1.3f).Wears(Clothes.Slippers), Pic("campfire", 500, -200, 420).Comes(.1f))),
            ("Two / men / are carrying / the piano.",
                Seen(Place.Street, Carried(-420).StridesTo(330, 0)),
                Seen(Place.Street, AsOne(Friend("mouse", -60, Pose.Dance, .36f, 470).Meant(), Carried(-60)).Moves(160, 0, .1f, 1.4f), Pic("🎶", -430, 330, 230).Comes(.3f))),
            ("The / women / are building / a bridge.",
                Seen(Place.River, Pic("broken-bridge", -110, -90, 760), Friend("mum", -680, Pose.Hold, 1, holds: "🔨"), Friend("grandma", 470, Pose.Hold, 1, holds: "🪚"), AsOne(Stroke("M -230 0 V -1200 M 230 0 V -1200", 12, "#8A6A4A"), Plank(0, 0, 600, 70)).At(-110, 560).StridesTo(-110, 0)),
                Seen(Place.River, Near("bridge", 0, -130, 1250), Friend("mum", -330, Pose.Cheer, .95f, -70), Friend("grandma", 330, Pose.Cheer, .95f, -70))),
            ("Wolves / sing / at / night.",
                Sentences.BesideWords(new(Place.Hills, Mood.Night), Pic("🌕", -640, 230, 330).StridesTo(0, 400), Friend("🐺", -420, Pose.Stand, 1.1f), Friend("🐺", 420, Pose.Stand, 1.1f)),
                Sentences.BesideWords(new(Place.Hills, Mood.Night), Pic("🌕", 0, 360, 330), Friend("🐺", -420, Pose.Sing, 1.1f), Friend("🐺", 420, Pose.Sing, 1.1f), Friend("bear", 0, Pose.Ears, .8f).Comes(.2f))),
            ("Can / I / bring / some / friends?",
                // The words have the grass at the right to themselves.
                Seen(Place.Farm, Friend("🪿", 330, Pose.Stand, 1.6f), Kit.Herd("🪿", 8, -1700, -420, 700, 480, 300).StridesTo(-420, -420), Box(10, -345, 200, 130, 20, "#C98E5C", "#94572B"), Pic("☎️", 10, -200, 230)),
                Seen(Place.Farm, Friend("🪿", 330, Pose.Cheer, 1.9f), Kit.Herd("🪿", 8, -330, -420, 760, 480, 300).Bobs(0, 60, .1f).Bobs(0, 60, .7f))),
            ("Brush / your / teeth, / Fox!",
                Seen(Place.Bathroom, Friend("mum", -560, Pose.Hold, 1.1f, holds: "🪥").StridesTo(-130, Ground), Friend("fox", 300, Pose.Mouth, 1.1f).Feels(Feeling.Shy)),
                Seen(Place.Bathroom, Friend("mum", -470, Pose.Clap, 1.1f), Friend("fox", 300, Pose.BrushTeeth, 1.1f), Pic("🫧", 620, 200, 260).Comes(.3f))),
            ("Forty / mice / came / to dinner.",
                Seen(Place.LivingRoom, AtTheTable(Pic("🧀", 0, 210, 480)), ManyMice(22, -1400, 1050, 380).StridesTo(-160, -400)),
                Seen(Place.LivingRoom, AtTheTable(Pic("🧀", 0, 210, 480).Grows(.3f, .1f, 1).Moves(0, 90, .1f, 1)), ManyMice(40, 0, 1700, 320).Bobs(0, 40, .1f).Bobs(0, 40, .6f))))
            .Farewell(([("fox laughs", "So many mice, two geese, and only one cake!")],
                View(Place.LivingRoom, Mood.Evening, 1.3f, 0, 40, Friend("fox", -480, Pose.Laugh, 1.35f, -330), Friend("🪿", 520, Pose.Cheer, 1.7f, -330), Friend("🪿", 800, Pose.Cheer, 1.4f, -300),
                    AtTheTable(Pic("🎂", 0, 230, 520)), ManyMice(20, 0, 1800, 260))));

        // The table is fixed, so the caller has to place the meal to fit it. The cheese has its
        // centre at 210 with size 480 and the cake at 230 with size 520, and both reach down to
        // -30; a meal of another size needs its centre at half that size minus 30. AsOne keeps
        // table and meal together, while the cheese can still shrink by itself.
        static Node AtTheTable(Node meal) => AsOne(Table(0, -380, 760, 390, "#FFF3D6"), meal);
    }
}
