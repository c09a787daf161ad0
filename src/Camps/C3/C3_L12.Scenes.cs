/*
 * Builds a lesson of eight scenes about animals that are awake at night. V1 to V8 return one scene
 * tree each, and Places and Hosts name the place and host of a scene by its position. The words
 * array feeds V5, V6 and V7, so its keys and order bind them together. Night comes in two ways:
 * pages ask for Night themselves, while AtNight darkens the backdrops of a finished tree. Paint
 * runs when the module loads and registers drawn pictures by name, which scenes then ask for.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Pip can't sleep, and finds out who has breakfast at night.</summary>
public sealed class C3_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who is awake?", "🦉");

    /// <summary>
    /// Entry n belongs to scene n + 1, in step with Hosts: entry 3 is the Hills with the owl, and
    /// V4 starts there with her. Change both arrays together, or place and host drift apart.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Forest,
        Place.Bedroom,
        Place.Hills,
        Place.Forest,
        Place.CampSite,
        Place.Garden,
        Place.Forest,
    ];

    public override string[] Hosts => ["pip", "owl", "fox", "owl", "pip", "rabbit", "mouse", "owl"];

    /// <summary>
    /// Order matters: V6 takes the first four with words[..4], which leaves out the dream, and V7
    /// picks by index. A word put in the middle would shift both without a compiler error. V5 finds
    /// its words by their first string.
    /// </summary>
    static readonly Word[] words =
    [
        new("owl", "🦉", "The owl can see at night.", "Who says: Tu-whit, tu-whoo?"),
        new("bat", "🦇", "The bat can fly in the dark.", "Who sleeps upside down?"),
        new("hedgehog", "🦔", "The hedgehog is awake, too.", "Who is small and says: Don't touch me?"),
        new("moon", "🌕", "The moon is up in the dark sky.", "What is round and bright at night?"),
        new("dream", "dream of a cake", "I'm asleep, and I have a dream.", "What can you see when you are asleep?"),
    ];

    static Backdrop Night(Place place) => new(place, Mood.Night);

    /// <summary>
    /// Changes the tree it gets and returns the same node, so it can wrap a builder's result.
    /// Backdrops added to the scene afterwards keep their own mood.
    /// </summary>
    static Node AtNight(Node scene)
    {
        foreach (var landscape in scene.AllBelow<Backdrop>()) landscape.Mood = Mood.Night;
        return scene;
    }

    static Node Speaking(Node scene) => scene.Speaks("🦇", with: "mouse").Speaks("🦔", with: "bear");

    /// <summary>
    /// Callers give a size in picture units, but Friend takes a factor, so 420 stands for 1 and the
    /// default 300 becomes about .71. Hedgehog divides by the same number, which keeps the two in
    /// proportion.
    /// </summary>
    static Node Bat(float x, float y, float size = 300) => Friend("🦇", x, size: size / 420, y: y);

    /// <summary>
    /// Stands on Kit.Ground unless told otherwise. A walk has to name Kit.Ground again as its goal,
    /// as in V1, or the hedgehog would leave the ground.
    /// </summary>
    static Node Hedgehog(float x, float y = Kit.Ground, float size = 300) => Friend("🦔", x, size: size / 420, y: y);

    // Breakfast stands between the animals of the night.
    static Node Breakfast(float x) => Group("breakfast",
        x, 0, 700, 500,
        Table(0, -345, 660, 210, "#FFB84A"),
        Figure("🥞", -190, -75, 150),
        Figure("🍳", 0, -75, 150),
        Figure("☕", 190, -75, 130));

    /// <summary>
    /// Moves takes a goal, a start and a length, so a path joins up when each start is the last
    /// start plus its length: the bat leaves at 3.4, then at 3.4 + .8 = 4.2 and 4.2 + .9 = 5.1, and
    /// is back where it began at 6.0. On the first page Pip's move and her sitting up share the
    /// start 2.4 for the same reason.
    /// </summary>
    public Node V1() => Speaking(Story(
        ([("pip", "I can't sleep. It's so dark!"), ("pip", "Is everybody asleep?")],
            Page(
                Night(Place.Bedroom),
                Pic("🛏️", 60, -130, 680),
                Friend("pip", 60, Pose.Sleep, 1, -170).Moves(90, -265, 2.4f, .4f).Does(Pose.Sit, 2.4f),
                Figure("🧸", 500, -250, 190),
                Big("❓", -200, 250, 170).Comes(3.4f))),
        ([("pip", "Oh! Who is awake out there?")],
            Page(
                Night(Place.Garden),
                Friend("pip", -620, Pose.Point, 1.1f),
                Big("👀", 130, 130, 170).Comes(.8f),
                Big("👀", 420, -120, 120).Comes(1.5f),
                Big("👀", 690, 270, 130).Comes(2.2f))),
        ([("owl", "Good morning, Pip! Come and have breakfast!"), ("pip", "Breakfast? But it's night!")],
            Page(
                Night(Place.Forest),
                Breakfast(230),
                Friend("owl", -250, Pose.Wave),
                Bat(230, 130),
                Hedgehog(700),
                Friend("pip", -1150).Walks(-640).Does(Pose.Think, 4))),
        ([("owl", "For us it's morning. I can see in the dark!"), ("🦇", "I'm awake, too! I can fly all night!")],
            Page(
                Night(Place.Forest),
                Friend("owl", -560, Pose.Cheer, 1.2f),
                Friend("pip", -90, Pose.Stand, .9f),
                Bat(420, 120, 420).Moves(650, 260, 3.4f, .8f).Moves(160, 300, 4.2f, .9f).Moves(420, 120, 5.1f, .9f))),
        ([("🦔", "Sniff, sniff! I can smell pancakes!"), ("pip", "Hello, Hedgehog! You are so funny!")],
            Page(
                Night(Place.Forest),
                Breakfast(350),
                Hedgehog(-900, size: 420).Moves(-200, Kit.Ground, .3f, 2.4f),
                Friend("pip", -660, Pose.Stand).Does(Pose.Cheer, 3.2f))),
        ([("pip", "I'm tired now. Good night, everybody!"), ("owl", "Good night, Pip! We can sing a song for you.")],
            Page(
                Night(Place.Garden),
                Friend("pip", -560, Pose.Wave),
                Friend("owl", 60, Pose.Stand).Does(Pose.Cheer, 3),
                Bat(390, -40, 280),
                Hedgehog(650),
                Big("musical-notes #FFD34E", 180, 360, 130).Comes(4),
                Big("musical-notes #FF9EC4", 790, 250, 130).Comes(4.6f)))));

    // Whatever she tells about wakes for a moment.
    public Node V2() => AtNight(Living.WalksTo("owl", .7f, Place.Forest, [Dark(Pic("branch", 60, 340, 560))],
        ("It's dark. It's night.", -800,
            Dark(Pic("🌲", -590, 20, 560)),
            Group("tree", 0, 0, 0, 0, Dark(Pic("🌲", -590, 20, 560)), Pic("👀", -590, 10, 130).Comes(.4f))),
        ("I can see you! I'm awake.", -480,
            Scenic.Oval(-250, -318, 330, 84, "#3E6FB0", "#2C5590"),
            Group("puddle", 0, 0, 0, 0, Scenic.Oval(-250, -318, 330, 84, "#5F93D6", "#3E6FB0"), Pic("👀", -250, -312, 120).Comes(.3f))),
        ("This is the bat. It's awake, too.", -320,
            Pic("🦇", -60, 130, 220).Turned(180),
            Pic("🦇", -60, 110, 300).Turned(180).Turns(200, .3f, .3f).Turns(160, .7f, .4f).Turns(180, 1.2f, .3f)),
        ("It can fly in the dark.", -40,
            Pic("🦇", 230, 150, 200).Turned(180),
            Pic("🦇", 230, 130, 290).Moves(600, 330, .2f, .9f).Moves(-300, 330, 1.2f, 1.3f).Moves(230, 130, 2.6f, .9f)),
        ("The hedgehog is small, and it has a good nose.", 110,
            Group("leaves", 0, 0, 0, 0, Pic("🦔", 310, -270, 150), Dark(Pic("🍂", 350, -290, 220))),
            Group("hedgehog", 0, 0, 0, 0,
                Dark(Pic("🍂", 400, -300, 190)),
                Pic("🦔", 310, -210, 270).Moves(270, -210, .3f, .5f).Moves(310, -210, .9f, .5f))),
        ("And Fox? He is asleep. He has a dream!", 430,
            Friend("fox", 700, Pose.Sleep, .62f, -350),
            Group("fox", 0, 0, 0, 0, Friend("fox", 700, Pose.Sleep, .62f, -350), Pic("cake in a cloud", 690, 100, 330).Comes(.6f)))));

    /// <summary>
    /// Tints the node's own picture in place and returns the same node. The node has to carry a
    /// Picture itself: the ! only quiets the compiler, so a null from Get would throw in the
    /// assignment.
    /// </summary>
    static Node Dark(Node thing)
    {
        thing.Get<Picture>()!.Color = "#6C7CB4";
        return thing;
    }

    // The window is in the wall, and the flowers hide where Owl stands.
    public Node V3() => Dialogue(
        ("owl at -600 -300", "Fox, why are you awake?",
            "flower box at -420 -235 size 2.1, drawn curtain at -250 145 size 1.45, fox scared sits at 460 -240, warm blanket at 470 -20 size 1.45"),
        ("fox scared", "I'm scared, Owl. It's so dark!", "owl worried"),
        ("owl pointup", "Look up! Who is awake, too?", "drawn curtain goes, 🌕 at -260 285 size .5, fox surprised"),
        ("fox happy", "The moon! Hello, moon!", "warm blanket at 470 -215, owl happy"),
        ("fox think", "And where is the bat?", "owl happy"),
        ("owl points", "In the tree. It's upside down!", "🦇 at -230 35 size .55 turns 180, fox surprised"),
        ("fox laughs sleeps right at 470 -200", "Ha, ha! I'm not scared now. Good night, Owl!", "warm blanket goes, owl laughs"),
        ("owl happy wave", "Good night, Fox! Have a nice dream!", "fox sleeps right, cake in a cloud at 770 320 size .9"))
        .From(4, new(Place.Bedroom, Mood.Evening))
        .In(Mood.Night)
        .Behind(
            Scenic.Box(-430, 130, 800, 600, 40, "#FFFFFF", "#DDD3EE"),
            Scenic.Box(-430, 130, 740, 540, 20, "#1F2A5C", "#47569C"),
            Pic("⭐", -740, 330, 50), Pic("⭐", -420, 350, 40), Pic("⭐", -130, 200, 46),
            Pic("branch", -190, 90, 300),
            Pic("🛏️", 480, -130, 820));

    /// <summary>
    /// Each line of the song brings its own page. The bat's two flights follow each other, from .1
    /// to 1.7 and from 1.8 to 3.6, and the hedgehog's walk lasts until 4.6.
    /// </summary>
    public Node V4() => Song(new C3_L12_V4(), "owl", "cradle",
        ("Good night, little Pip, it's dark in the sky,",
            Page(Night(Place.Hills),
                Friend("owl", -450, Pose.PlayTheGuitar, 1.05f),
                Figure("⭐", 60, 290, 130),
                Friend("pip", 380, Pose.SitOnTheGround).Feels(Feeling.Tired))),
        ("The moon is awake, and the bat can fly.",
            Page(Night(Place.Forest),
                Figure("🌕", 430, 250, 480),
                Figure("🦇", -1100, -60, 420).Moves(-260, 130, .1f, 1.6f).Moves(500, 260, 1.8f, 1.8f))),
        ("The hedgehog goes out for a walk in the night,",
            Page(Night(Place.Garden),
                Figure("🍄", 480, -240, 220),
                Figure("🦔", 900, -190, 380).Moves(-260, -190, .1f, 4.5f),
                Figure("⭐", 60, 300, 150))),
        ("So close your two eyes, and dream until it's light!",
            Page(Night(Place.Bedroom),
                Pic("🛏️", 60, -130, 680),
                Friend("pip", 60, Pose.Sleep, 1, -170),
                Figure("cake in a cloud", 80, 240, 300).Comes(1.5f),
                Friend("owl", -650, Pose.Wave, .9f).Does(Pose.Sing, 1.5f))));

    /// <summary>
    /// A word's key comes first, then x, y and size. Bat and hedgehog overlap in x, since the bat
    /// reaches -330 + 165 = -165 and the hedgehog starts at -90 - 170 = -260, but not in height:
    /// the bat ends at 45, and the hedgehog's top is at -30.
    /// </summary>
    public Node V5() => SearchWithTorch(words, Place.Forest)
        .Placed(
            ("owl", -680, -90, 400),
            ("bat", -330, 210, 330),
            ("hedgehog", -90, -200, 340),
            ("moon", 260, 230, 360),
            ("dream", 640, -90, 470));

    // A lamp is on in the tent, and everybody outside throws a shadow on it.
    public Node V6()
    {
        // The range gives owl, bat, hedgehog and moon, so the four pairs stand in that order, each
        // with a sentence and then a question. AtNight wraps the finished tree because its
        // backdrops have to exist first.
        var scene = AtNight(ShadowsAndQuestions(words[..4].Retold(
            ("The owl can look behind her.", "Whose head can turn and turn?"),
            ("The bat sleeps all day.", "Who looks like a little umbrella?"),
            ("The hedgehog can be a ball.", "Who can roll up? Ouch!"),
            ("The moon is far, far away.", "What is round, and far above the tents?"))));
        // The path counts y downwards, as SVG does, so the edge 1800 wide is the foot of the lit
        // shape and the edge 660 wide its top, like a tent.
        scene[0].WithoutCards(Scenic.Cut("M -900 330 Q 0 400 900 330 L 330 -330 Q 0 -380 -330 -330 Z", 24, "#FFD27A", "#F5A04A").At(0, 190));
        // The pages follow the order of words[..4], so the telescope meets the moon. On the third,
        // the hedgehog leaves and the ball appears at the same 1.3, which looks like one animal
        // rolling up. The ball then turns by -540 degrees, one and a half turns, on its way right;
        // V8's ball rolls left and turns by a positive angle.
        scene[1].OnATent().ToldOn(
            Told(
                Friend("owl", 120, Pose.Stand, 1.15f).FacingRight().Looks(-8, 0, .8f).Feels(Feeling.Surprised, .8f),
                Friend("mouse", -420, Pose.Crawl).FacingRight(),
                Big("❗", 120, 330, 130).Comes(.9f)),
            Told(
                Pic("☀️", 560, 330, 260),
                Pic("branch", 60, 270, 620),
                Pic("🦇", 40, 0, 380).Turned(180),
                Big("💤", 290, 60, 190).Comes(.8f)),
            Told(
                Pic("🦔", -120, -150, 380).Leaves(1.3f),
                Pic("hedgehog-ball", -120, -170, 330).Appears(1.3f).Moves(420, -170, 1.5f, 1.2f).Turns(-540, 1.5f, 1.2f),
                Friend("fox", -640, Pose.Point).Feels(Feeling.Surprised, 1.3f)),
            Told(
                Pic("🌕", 620, 380, 130),
                Friend("rabbit", -60, Pose.UseATelescope, 1.1f).FacingRight()));
        return scene;
    }

    static Node Told(params IEnumerable<IPiece> pieces) => Group("page", 0, 0, World.Width, World.Height, pieces);

    // Whoever is read comes into the garden, wide awake. Only Fox sleeps.
    public Node V7() => AtNight(ReadTheCard(
        [
            (words[4] with { Sentence = "Fox has a very sweet dream." }, Pic("dream of a cake", 660, -130, 430)),
            (words[3] with { Sentence = "The moon smiles at the garden." }, Pic("🌝", 850, 60, 190)),
            (words[2] with { Sentence = "The hedgehog looks for a snack." }, Pic("🦔", 290, -235, 270)),
            (words[1] with { Sentence = "The bat hangs in the tree." }, Pic("🦇", -20, -90, 250).Turned(180)),
            (words[0] with { Sentence = "The owl is wide awake." }, Friend("owl", -330, Pose.Cheer, .68f).Feels(Feeling.Surprised)),
        ],
        Pic("branch", 40, -20, 420)));

    // Everybody in the forest is awake but Fox.
    public Node V8()
    {
        const string line = "Shh! Who is awake? Listen, and tap.";
        var part = new C3_L12_V8 { instructionText = line, instructionAudio = Spoken(line) };
        // The names given to Playing are the answers of the questions, so rename them together.
        // The five are asked in the same order twice, which puts four other questions between a
        // thing and its return. What moves comes back to its resting picture: the bat flies until
        // 1.3 + .4 = 1.7 and ends at 190, 70, where it hung.
        var quiz = Closing(part.LooksFor(Place.Forest,
            [Dark(Pic("branch", 140, 300, 560)), Dark(Pic("🌲", -230, -30, 560)), Host()],
            [
                Playing("moon", 610, 240, 300, 300,
                    Pic("🌕", 610, 240, 290),
                    Pic("🌝", 610, 240, 290).Grows(1.2f, 0, .4f)),
                Playing("owl", "🦉",
                    -230, 140, 270,
                    owl => owl.Wobbles(12, 0).Wobbles(12, .8f),
                    Pic("🎶", -90, 290, 130).Comes(.1f)),
                Playing("bat", 190, 70, 260, 260,
                    Pic("🦇", 190, 70, 260).Turned(180),
                    Pic("🦇", 190, 70, 300).Moves(420, 330, 0, .6f).Moves(-60, 330, .6f, .7f).Moves(190, 70, 1.3f, .4f)),
                Playing("hedgehog", 60, -250, 300, 220,
                    Group("leaves", 0, 0, 0, 0, Pic("🦔", 40, -235, 220), Dark(Pic("🍂", 100, -265, 260))),
                    Dark(Pic("🍂", 130, -290, 200)),
                    Pic("🦔", 40, -215, 270).Leaves(.7f),
                    Pic("hedgehog-ball", 40, -225, 240).Appears(.7f).Moves(-200, -225, .7f, .8f).Turns(360, .7f, .8f)),
                Playing("dream", 650, -150, 460, 430,
                    Group("dreams", 0, 0, 0, 0, Friend("fox", 640, Pose.Sleep, .75f, -340), Pic("cake in a cloud", 740, -10, 290)),
                    Friend("fox", 640, Pose.Sleep, .75f, -340),
                    Pic("💭", 740, -10, 290),
                    Pic("🎂", 745, 15, 130).Moves(520, -120, .1f, .6f).Moves(745, 15, 1, .4f)),
            ],
            ("She can see at night. Look at her eyes!", "owl"),
            ("She has wings, and she isn't a bird.", "bat"),
            ("Ouch! Who is that under the leaves?", "hedgehog"),
            ("It's awake all night, and it has no eyes.", "moon"),
            ("Fox is asleep. What does he have?", "dream"),
            ("Tu-whoo! Who is that?", "owl"),
            ("Where is the bat? Upside down again!", "bat"),
            ("Sniff, sniff! Whose little nose is it?", "hedgehog"),
            ("It's dark. What gives us light?", "moon"),
            ("A cake! But Fox can't eat it.", "dream")).In(Mood.Night), Grows.Tree).Ends("owl", "The tree is awake. Listen! And Fox sleeps on.");
        // Needs the result of Closing, where the Growing is looked up; if none were found, this
        // would throw. The Answer is GrownPiece.End and not one of the five names, which ties the
        // sleeping fox to the ending and its last words.
        quiz.Below<Growing>()!.Node.Add(Later(Group("fox", 0, 0, 0, 0,
            new GrownPiece { Answer = GrownPiece.End },
            Friend("fox", 20, Pose.Sleep, .5f, -30))));
        return quiz;
    }

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the pictures have
    /// their names before a scene asks for them. It must stay static, without parameters or result,
    /// and at least internal, or the attribute won't compile.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The square is 500 units round 0, 0, so its edges lie at -250 and 250. The pieces are
        // made when Picture is called, and the lambda holds on to them; only the Group is made
        // when it runs. Scenes use the name letter for letter.
        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, pieces));

        Picture("cake in a cloud", Pic("💭", 0, 0, 490), Pic("🎂", 10, 40, 220));
        Picture("dream of a cake", Pic("💭", 30, 90, 400), Pic("🎂", 40, 125, 170), Friend("fox", -20, Pose.Lie, .62f, -240).Feels(Feeling.Asleep));
        Picture("owl wide awake", Friend("owl", 0, Pose.Cheer, .78f, -245).Feels(Feeling.Surprised));
        // The turned bat is 440 high around -20 and ends at 200, and the beam starts at 215 - 17 =
        // 198, so the two just touch.
        Picture("bat upside down", Pic("🦇", 0, -20, 440).Turned(180), Scenic.Box(0, 215, 460, 34, 17, "#8A5A3C"));
        // The box comes last to lie over the flowers: its top is at -50 + 65 = 15, and a tulip
        // reaches down to 50 - 65 = -15, so 30 units of it vanish in the box.
        Picture("flower box",
            Pic("🌷", -180, 50, 130), Pic("🌼", -60, 50, 120), Pic("🌷", 60, 50, 130), Pic("🌼", 180, 50, 120),
            Scenic.Box(0, -50, 490, 130, 22, "#C98E5C", "#A9704A"));
        Picture("drawn curtain",
            [Scenic.Box(0, 0, 440, 490, 20, "#F08FB4", "#D96A96"), .. SideBySide(4, 105).Select(x => Scenic.Box(x, 0, 26, 480, 13, "#D96A96"))]);
        Picture("warm blanket",
        [
            Scenic.Box(0, 0, 490, 440, 70, "#7FB8FF", "#5A93E0"),
            Pic("⭐", -120, 60, 90),
            Pic("⭐", 90, 100, 80),
            Pic("⭐", 20, -80, 90),
        ]);
    }
}
