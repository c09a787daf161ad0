/*
 * Describes a lesson on five flower words, paints sprites for it and builds the activities V5 to
 * V8. The order of Words is the thread: sentences, riddles, pictures and photos are matched to it
 * by position, while the questions and the garden dictionary go by the text of a word, so both
 * have to stay in step. Paint runs by itself when the module loads, so its sprites are there
 * before an activity asks for them. V6 works with C5_L10_V6, which swaps the cards for a big photo
 * after a right pair.
 */
namespace Kestova.Camps;

/// <summary>Pip has a flower for each friend that looks like them. Hedgehog gets a cactus.</summary>
public sealed partial class C5_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A flower for everyone", "🌷");

    /// <summary>
    /// Eight entries, as many as there are activities V1 to V8. The seventh and eighth are the
    /// places that V7 and V8 also name themselves, so a change here has to be made there as well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Meadow,
        Place.Market,
        Place.Garden,
        Place.Hills,
        Place.Room,
        Place.Park,
        Place.Garden,
    ];

    public override string[] Hosts => ["pip", "rabbit", "mum", "bear"];

    /// <summary>
    /// TheCactus is the plain emoji without a face. It is the word's picture, the base that Paint
    /// draws faces on, and the name under which the cactus speaks in V1.
    /// </summary>
    const string TheRose = "🌹", Tulip = "🌷", TheCactus = "🌵", BunchOfFlowers = "💐";

    // As white as Panda.
    static readonly string Daisy = Dyed("🌼", Color.White);

    /// <summary>
    /// Builds a new array at each access. V3, V5 and V6 pair their own lists with it by position,
    /// and V7 takes Words[0] to Words[3], so a new word goes in at the same place everywhere. A
    /// changed text must also change in the questions of V7 and the told pictures of V5.
    /// </summary>
    public override Word[] Words =>
    [
        new("rose", TheRose, "The rose is red, and it smells good.", "Which flower is as red as a heart?"),
        new("tulip", Tulip, "The tulip is pink, like a little cup.", "Which flower can be a cup for a bee?"),
        new("daisy", Daisy, "The daisy is white.", "Which flower is white, like a sheep?"),
        new("cactus", TheCactus, "The cactus lives in the desert.", "Which one is happy without rain?"),
        new("bunch of flowers", BunchOfFlowers, "This bunch of flowers is for Mum.", "Which one has lots of flowers?"),
    ];

    public override Phrase[] Phrases => ["Let's smell the roses.", "Hedgehog has a cactus."];

    public override Phrase[] Tale => ["Pip gives each friend a flower that looks like them.", "Hedgehog gets a cactus, and he loves it."];

    /// <summary>
    /// The names under which Paint registers the three cactus faces. Pictures use these constants
    /// too, so the names can't drift apart.
    /// </summary>
    const string Cactus = "cactus that smiles", HurtCactus = "cactus that cries", ShyCactus = "cactus that looks worried";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so nobody has to call it.
    /// For that it must stay static, without parameters or result. It reads Daisy, so Dyed has to
    /// work this early too.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The path is a rectangle over the full width from y 236 down to the lower edge at 512, so
        // the bloom above it is left out. The canvas is square like the rose, which lets V3 swap
        // one for the other in place.
        Sprite.Paint("bare rose", 512, canvas => Drawn.Part(canvas, TheRose, "M 0 236 H 512 V 512 H 0 Z"));
        // Where its face is: eyes, cheeks and a mouth.
        static void WithAFace(string name, string eyes, string mouth) => Sprite.Paint(name, 768, canvas =>
        {
            Drawn.Put(canvas, TheCactus, 0, 0, 768);
            // Moves the origin to the middle of the face, so a point like -46, 0 lands at 338,
            // 250. It has to come after the cactus is put down, or the plant would move as well.
            canvas.Translate(384, 250);
            Drawn.Line(canvas, eyes, "#20402B", 22);
            Drawn.Line(canvas, "M -78 44 h .1 M 78 44 h .1", "#FF8FA8A0", 44);
            Drawn.Line(canvas, mouth, "#20402B", 12);
        });
        // On the canvas y grows downwards. This mouth has its ends at 40 and its middle at 53, so
        // it smiles; the next one has its ends at 62 and its middle at 49, so it turns down.
        WithAFace(Cactus, "M -46 0 v 8 M 46 0 v 8", "M -26 40 Q 0 66 26 40");
        WithAFace(HurtCactus, "M -62 -14 L -36 4 L -62 20 M 62 -14 L 36 4 L 62 20", "M -24 62 Q 0 36 24 62");
        // Both eyes sit 6 further right than in the smiling face (-40 and 52 for -46 and 46), so
        // the cactus looks to the right, away from Hedgehog in V1. T mirrors the first curve,
        // which makes the mouth a wave.
        WithAFace(ShyCactus, "M -40 0 v 8 M 52 0 v 8", "M -20 52 Q -8 40 4 52 T 26 52");

        // Half of each picture is the flower, and the other half who gets it.
        static void Given(string name, Color sky, string who, float size, Feeling feeling, Sprite flower, params IEnumerable<Node> more) => Views.Paint(name, sky, sky.Lighter(.6f), () =>
        [
            Friend(who, -100, Pose.Stand, size, -290 - 250 * size).Feels(feeling).Looks(8, 0),
            Pic(flower, 130, -30, 520).Floating(),
            .. more,
        ]);
        // Given sets a bigger friend lower: size 1.25 gives y -290 - 312.5 = -602.5, and Mei's 1.4
        // gives -640. The first argument is the name by which V6 finds the picture.
        Given("bear's flower", "#FFB98A", "bear", 1.25f, Feeling.Yummy, TheRose);
        Given("mei's flower", "#FFA9C9", "mei", 1.4f, Feeling.Happy, Tulip);
        Given("panda's flower", "#8FD0FF", "panda", 1.25f, Feeling.Surprised, Daisy);
        Given("mum's flowers", "#CDB2FF", "mum", 1.2f, Feeling.Happy, BunchOfFlowers);
        // Painted apart from Given, because this picture has a ground, and Hedgehog cheers in
        // front of his cactus instead of standing behind the flower.
        Views.Paint("hedgehog's flower", "#FFD36A", "#FFF7DC", () =>
        [
            Views.Ground("#E8C27A"),
            Pic(Cactus, 130, 10, 520).Floating(),
            Friend("🦔", -150, Pose.Cheer, .95f, -270).FacingRight(),
        ]);
    }

    // Flowers have secrets. Then they go into pots, where somebody is waiting for each.
    public Node V5()
    {
        // Sentences, riddles, pots, told pictures and used pictures are lists of five in the order
        // of Words; the two emoji in besides are extra. When the tulip closes, the open one leaves
        // at 1.4 as the closed one appears, and the mouse, listed behind them, ends its move at
        // 1.5. The ten daisies make an arch: Item2 runs from -4.5 to 4.5, so the outer ones lie
        // 279 to each side at y 330 - 141.75 = 188.25, the inner two at 328.25. They come one by
        // one from .2 to 2.
        return Shadows(Words.Retold(
            "The rose says: Look, but don't touch!",
            "At night the tulip closes.",
            "Ten daisies make a crown for me.",
            "The cactus drinks only a little water.",
            "All together now: a bunch of flowers!"), besides: ["🌻", "🍄"], riddles:
        [
            "Bees like it, but ouch, it's sharp! Where does the rose go?",
            "It's a bed for a mouse. Where does the tulip go?",
            "It's white, with a little sun in the middle. Where does the daisy go?",
            "It has arms, but no leaves. Where does the cactus go?",
            "Mum loves it. Where does the bunch of flowers go?",
        ])
            .WithoutCards([Plank(0, 42, 1860, 30), .. SideBySide(5, 335).Select(Pot)])
            .ToldOn(
                Views.Told("rose", new(Place.Hills), 1.5f, 200, 0,
                    Pic(TheRose, 230, -60, 980),
                    Friend("fox", -420, Pose.Point, 1.5f, -480).FacingRight().Does(Pose.Jump, 1.2f).Feels(Feeling.Cries, 1.2f),
                    Big("💥", -60, 0, 220).Comes(1.2f).Leaves(2.2f)),
                Views.Told("tulip", new(Place.Hills, Mood.Night), 1.6f, -200, 0,
                    // Somebody has stayed in there.
                    Pic("🐭", 110, 200, 300).Moves(110, 120, 1, .5f).Leaves(1.5f),
                    Pic(Tulip, 110, -60, 980).Floating().Leaves(1.4f),
                    Pic("closed tulip", 110, -60, 980).Appears(1.4f),
                    Pic("💤", 400, 330, 200).Comes(2)),
                Views.Told("daisy", new(Place.Hills), 1.9f, 0, -60,
                [
                    Friend("pip", -60, Pose.Cheer, 2, -600).Feels(Feeling.Proud),
                    .. Enumerable.Range(0, 10).Select(i => (i, i - 4.5f)).Select(d => Pic(Daisy, -60 + d.Item2 * 62, 330 - d.Item2 * d.Item2 * 7, 150).Comes(.2f + d.i * .2f)),
                ]),
                Views.Told("cactus", new(Place.Desert), 1.5f, 200, 0,
                    Pic(Cactus, 200, -40, 900).Floating(),
                    Friend("🐪", -480, Pose.Drink, 1.4f, -430).FacingRight(),
                    Pic("💧", 190, 480, 130).Moves(190, 300, .6f, .6f).Leaves(1.2f)),
                Views.Told("bunch of flowers", new(Place.Hills, Mood.Evening), 1.4f, -200, 40,
                    Pic(BunchOfFlowers, 160, -40, 900).Floating(),
                    Pic("🦔", 160, 260, 320).Comes(1),
                    Friend("mum", -520, Pose.Clap, 1.25f, -460).Feels(Feeling.Surprised, 1)))
            .ThenUsed(
                AsOne(Pic(TheRose, 0, -20, 340), Pic("🐝", -60, 100, 140).Wobbles(10, .3f)),
                AsOne(Pic("closed tulip", 0, -20, 340), Pic("💤", 110, 110, 110)),
                AsOne(Pic(Daisy, 0, -20, 340), Pic("🦋", 90, 90, 140).Wobbles(10, .3f)),
                AsOne(Pic(Cactus, 0, -20, 340), Pic("👒", 0, 140, 150)),
                AsOne(Pic(BunchOfFlowers, 0, -20, 340), Pic("🦔", 40, 90, 150)))
            .ShadowsIn("#4A3A6E8C");
    }

    /// <summary>
    /// The rim is listed last and is 226 wide against 190 for the body, so it covers the upper edge
    /// and juts out by 18 on each side.
    /// </summary>
    static Node Pot(float x) => Group("pot", x, 0, 0, 0,
        Cut($"M {Point(-95, 0)} L {Point(95, 0)} L {Point(80, 58)} L {Point(-80, 58)} Z", 10, "#E08A5A", "#B8623A").At(0, 112),
        Box(0, 109, 226, 40, 14, "#F0A070", "#D97B4C"));

    // Photos in a flower shop: who got which flower?
    public Node V6()
    {
        // The names must be those given in Paint, but in the order of Words, so Hedgehog's stands
        // before Mum's. Zip pairs by position and would drop a word without a partner. The with
        // expression makes a copy of the word in which just the picture is new.
        string[] given = ["bear's flower", "mei's flower", "panda's flower", "hedgehog's flower", "mum's flowers"];
        var part = new C5_L10_V6();
        var scene = By(part, () => MatchThem([.. Words.Retold(
            "Bear's rose is gone. He has eaten it!",
            "Mei's tulip is her new hat.",
            "Panda and his daisy are twins now.",
            "Hedgehog's cactus is wearing a hat, too.",
            "Look! Mum is behind the bunch of flowers.").Zip(given, (word, picture) => word with { Picture = picture })]));
        // Photo i belongs to word i, because C5_L10_V6 uses the index of the word card to choose
        // one. They are set before the scene is handed back, so they are there for the first
        // click.
        part.photos =
        [
            View(Place.Street, 1.6f, 200, 0,
                Friend("bear", -60, Pose.Mouth, 2, -760).Feels(Feeling.Yummy), AsOne(new[] { -520f, 420, 620 }.Select((x, i) => Pic("❤️", x, 240 - i * 170, 120).Moves(x - 60, -330, .2f * i, 1.6f)))),
            View(Place.Playground, 1.5f, -200, 0,
                Friend("mei", 0, Pose.Dance, 1.4f, -480).Feels(Feeling.Happy), Pic(Tulip, 0, 310, 380).Turned(180)),
            View(Place.Forest, 1.7f, 0, 0,
                AsOne(new[] { 190f, 570 }.Select(x => Oval(x, 290, 210, 210, "#4A4466", "#2C2743"))), Pic(Daisy, 380, 30, 800).Floating(), Friend("panda", -380, Pose.Cheer, 1.6f, -600).Feels(Feeling.Happy)),
            View(Place.Desert, Mood.Evening, 1.4f, 0, 0,
                Friend("🦔", -330, Pose.Cheer, 1.7f, -420).FacingRight(), Pic(Cactus, 330, -60, 760).Floating(),
                Pic("🎩", -330, 370, 260).Comes(.4f), Pic("🎩", 330, 340, 230).Comes(.7f)),
            View(Place.LivingRoom, Mood.Evening, 1.4f, 100, 0,
                Friend("pip", -620, Pose.Laugh, 1.1f, -430), Friend("mum", 120, Pose.Hold, 1.5f, -500).Feels(Feeling.Happy), Pic(BunchOfFlowers, 120, 60, 900).Floating().Moves(210, -170, 1.2f, .6f)),
        ];
        // These are the pictures on the cards, not the big photos of the part.
        foreach (var photo in scene.Get<CardMatchPart>()!.cardImageItems) photo["face"]["Image"].Size = new(-24, -24);
        // The shop is added when the cards are there already, and later nodes lie in front. So it
        // is Lowered, while the photos added after it are not and can cover the cards.
        scene.Add(Group("shop", 0, 0, 0, 0,
            Box(0, 70, 1880, 740, 40, "#8FCB9B", "#5FA876"),
            Flat("shelf", 0, 128, 1900, 30, "#A9704A"),
            Flat("shelf", 0, -258, 1900, 36, "#A9704A"))).Lowered = true;
        foreach (var photo in part.photos) scene.Add(Later(photo));
        return scene;
    }

    // A word is planted beside its little sign, and comes up at once.
    public Node V7()
    {
        const float soil = -170;
        // Gives -740, -395, -50 and 295. The step of 345 leaves 10 between areas that are 335
        // wide, and the column of word cards at x 755 stays free.
        static float At(int i) => -740 + i * 345;
        static Node Bed(float x) => Oval(x, soil - 10, 325, 100, "#A9764F", "#7A5238");
        Node Planted(int i, Sprite flower, params IEnumerable<Node> guests)
        {
            var x = At(i);
            // The first node is the bed before planting, the list after it what is there
            // afterwards. Both need a bed, so Bed is called twice. The flower shrinks to .25 at
            // once, shoots up to 1.08 between .1 and .7 and settles at 1 by .9; each step starts
            // when the one before is over.
            return Wanted.For(Words[i].Text, x, 90, 335, 620,
                AsOne(
                    Bed(x),
                    Pic("🌱", x - 75, soil + 80, 190),
                    Flat("post", x + 70, soil + 90, 22, 240, "#8A5A3C", 8),
                    Panel("sign", x + 70, soil + 290, 210, 210, Color.White, Pic(flower, 0, 0, 180))),
                [
                    Bed(x),
                    Pic(flower, x, soil + 235, 490).Grows(.25f, 0, .02f).Grows(1.08f, .1f, .6f).Grows(1, .7f, .2f),
                    .. guests,
                ]);
        }

        // The questions come in another order than the beds, so they find their bed by the word's
        // text and not by position. The bunch of flowers, Words[4], has no bed.
        var planted = Wanted.Words(Place.Park, [HighGround.Grass(150)],
            [
                Planted(0, TheRose, Pic("🐝", At(0) - 100, 460, 200).Moves(At(0) + 80, 250, .6f, 1)),
                Planted(1, Tulip, Pic("🦋", At(1) + 255, 440, 200).Moves(At(1) + 75, 265, .6f, 1.1f)),
                Planted(2, Daisy, Oval(At(2) - 91, 223, 100, 100, "#39435C").Comes(1), Oval(At(2) + 99, 223, 100, 100, "#39435C").Comes(1.2f)),
                Planted(3, TheCactus, Pic("🦔", At(3) + 140, -110, 250).Comes(.5f), Pic("❤️", At(3) + 165, 130, 130).Comes(1.8f)),
            ],
            ("rose", "Let's plant something red.", "Bzzz! The bee has found it."),
            ("cactus", "Now something green for Hedgehog.", "No hugs today! Oh, too late."),
            ("tulip", "Here comes a little pink cup.", "Good morning, butterfly!"),
            ("daisy", "And a white one for Panda.", "Look! It has ears, like Panda."));
        // They lie in a column, so that no word stands below a flower as if it were its name.
        foreach (var (i, card) in planted.Get<GladDragPart>()!.dragItemList.Index()) card.Parent!.Position = new(755, 235 - i * 150);
        // The word isn't shown: who listens knows it.
        foreach (var question in planted.Get<GladDragPart>()!.problems)
        {
            // Keeps what stands before " Find", so the part that names the word goes. Without a "
            // Find" the text stays whole, but a question that has it in its own sentence would be
            // cut there.
            question._questionText = question._questionText!.Split(" Find")[0];
            // Made after the cut and from the new text, or the voice would still say the word.
            question._questionAudio = Spoken(question._questionText);
        }
        return planted;
    }

    const float Foot = -345;

    /// <summary>
    /// Asking for a name that isn't here throws, so a new name in Other, Found or Plant needs an
    /// entry first. Static fields are set in the order they are written: this one reads Daisy and
    /// has to stay below it.
    /// </summary>
    static readonly Dictionary<string, Sprite> garden = new()
    {
        ["rose"] = TheRose,
        ["tulip"] = Tulip,
        ["daisy"] = Daisy,
        ["cactus"] = Cactus,
        ["bunch of flowers"] = BunchOfFlowers,
        ["sunflower"] = "🌻",
        ["hedgehog"] = "🦔",
        ["bee"] = "🐝",
        ["snail"] = "🐌",
        ["sheep"] = "🐑",
    };

    /// <summary>
    /// Sets a picture on the ground whatever its size: 500 gives y -345 + 250 - 10 = -105, so its
    /// lower edge is 10 below Foot.
    /// </summary>
    static Node Plant(string name, float x, float size) => Pic(garden[name], x, Foot + size / 2 - 10, size).Floating();

    /// <summary>
    /// Plant is called twice because the spot has two states, at rest and wobbling after a tap. The
    /// area is narrower than the picture: size 500 makes it 400 wide.
    /// </summary>
    static Node Other(string name, float x, float size = 500) => Spot(name, x, Foot + size / 2, size * .8f, size, Plant(name, x, size), Plant(name, x, size).Wobbles(6, .1f));

    /// <summary>
    /// The found pieces take the place of the plant, so a caller that wants it to stay must list it
    /// again with the same x and size, as the rose page does. Its position in the list decides
    /// whether a guest is in front or behind.
    /// </summary>
    static Node Found(string name, float x, float size, params IEnumerable<IPiece?> found) => Spot(name, x, Foot + size / 2, size * .8f, size, Plant(name, x, size), found);

    // The house of flowers grows, and everybody brings something for it.
    public Node V8()
    {
        var quiz = Asked();
        // Moves the growing house from where Closing has put it, so it can run just once for each
        // quiz.
        quiz["growing"].Position += new Vector2(70, 50);
        return quiz;
    }

    /// <summary>
    /// The second argument of a page is the answer and must be the name of one of its spots.
    /// Effects are timed to meet: Hedgehog sets off at .1 for .8, and at .9 the worried cactus
    /// leaves, the crying one appears and the bang comes. The bee has a plain Spot instead of
    /// Found, because Found would set it on the ground.
    /// </summary>
    static Node Asked() => Closing(AskOnPages(Place.Garden, "pip",
        new QuestionPage("It's red, and I put my nose into it.", "rose", Page(Place.Garden,
            Other("tulip", -330),
            Found("rose", 150, 620, Friend("bear", 480, Pose.Nose, 1.5f, -420).Moves(420, -420, .1f, .5f).Feels(Feeling.Yummy).Does(Pose.Sneeze, 1.2f), Plant("rose", 150, 620)),
            Other("daisy", 730)), "Achoo! Bear has his nose in a rose.").Or("🌻"),
        new QuestionPage("It wants sun and sand, but no hugs.", "cactus", Page(Place.Park,
            Other("daisy", -330),
            Found("cactus", 180, 640, Pic(ShyCactus, 180, Foot + 310, 640).Floating().Leaves(.9f), Pic(HurtCactus, 180, Foot + 310, 640).Floating().Appears(.9f),
                Friend("🦔", 900, Pose.Cheer, 1.2f, Foot).Moves(420, Foot, .1f, .8f), Pic("💥", 320, 270, 220).Comes(.9f)),
            Other("rose", 730)), "Ouch! They're saying hello again.").Or("tulip"),
        new QuestionPage("It's pink, and a bee drinks from it.", "tulip", Page(Place.Hills,
            Other("rose", -330),
            Found("tulip", 180, 640, Pic("🐝", 700, 400, 330).Moves(180, 330, .1f, .6f).Moves(180, 190, .8f, .4f), Plant("tulip", 180, 640)),
            Other("sunflower", 690)), "The bee has a pink cup.").Or("daisy"),
        new QuestionPage("Mum needs both hands for them.", "bunch of flowers", Page(Place.Market,
            Other("cactus", -330),
            Found("bunch of flowers", 190, 700, Friend("mum", 190, Pose.Hold, 1.3f, -420).Feels(Feeling.Happy), Pic(BunchOfFlowers, 210, -165, 600).Floating().Grows(.7f, 0, .02f).Grows(1, .1f, .5f)),
            Other("tulip", 690)), "Look! Mum is behind the flowers!").Or("rose"),
        new QuestionPage("It's round and white. Give it two black ears!", "daisy", Page(Place.Forest,
            Other("rose", -400),
            Found("daisy", 260, 560, AsOne(new[] { 140f, 380 }.Select((x, i) => Oval(x, 140, 130, 130, "#4A4466", "#2C2743").Comes(.2f + i * .3f))), Plant("daisy", 260, 560), Friend("panda", -40, Pose.Clap, 1, -420).Feels(Feeling.Happy)),
            Other("tulip", 720)), "Now it looks like Panda.").Or("🌻"),
        new QuestionPage("Whose back looks like a cactus?", "hedgehog", Page(Place.Park,
            Other("snail", -330, 320),
            Found("hedgehog", 180, 520, Friend("🦔", 180, Pose.Jump, 1.2f, Foot).Bobs(0, 90, .2f)),
            Other("sheep", 680, 420)), "Boing! Hedgehog can jump.").Or("🐢"),
        new QuestionPage("It's yellow, and it always looks at the sun.", "sunflower", Page(Place.Meadow, Mood.Evening,
            Other("tulip", -330),
            Found("sunflower", 200, 660, Pic("🌞", 900, 620, 270).Moves(560, 265, .1f, .8f), Plant("sunflower", 200, 660).Turns(-16, .5f, .6f)),
            Other("cactus", 700)), "Good evening, sun!").Or("rose"),
        new QuestionPage("Who flies from flower to flower and makes honey?", "bee", Page(Place.Meadow,
            Other("hedgehog", -330, 330),
            Spot("bee", 200, 100, 360, 340, Pic("🐝", 200, 100, 360), Plant("daisy", -60, 420), Plant("rose", 520, 460), Pic("🐝", 200, 100, 460).Moves(-60, 130, .1f, .5f).Moves(520, 170, .9f, .6f)),
            Other("snail", 800, 300)), "One flower, two flowers. Bzzz!").Or("🦋"),
        new QuestionPage("No balloons, please! It's green all over.", "cactus", Page(Place.Party,
            Other("rose", -330),
            Found("cactus", 200, 640, Pic(HurtCactus, 200, Foot + 310, 640).Floating(), Pic("🎈", 560, 420, 360).Moves(400, 170, .1f, .5f).Leaves(.6f),
                Pic("💥", 400, 170, 420).Comes(.6f).Leaves(1), Pic("burst-balloon", 430, 130, 330).Appears(1).Moves(460, -240, 1, .6f)),
            Other("bunch of flowers", 690)), "Pop! Sorry, cactus.").Or("🌻"),
        new QuestionPage("Mei's dress is pink, and so is this flower.", "tulip", Page(Place.Playground,
            Other("rose", -330),
            Found("tulip", 190, 600, Friend("mei", 190, Pose.Dance, 1.2f, -420).Feels(Feeling.Happy), Pic(Tulip, 190, 270, 340).Turned(180)),
            Other("cactus", 700)), "Look! Mei has a tulip hat.").Or("🌻")), Grows.House)
        .Ends("bear", "Flowers for everyone! And honey for me.");
}

/// <summary>When a word has found its photo, one is there for a moment.</summary>
public class C5_L10_V6 : CardMatchPart
{
    /// <summary>One for each word.</summary>
    public Node[] photos = [];

    public override void OnCardClick(Node t)
    {
        // Read before the base class handles the click, which can change the selection. The word
        // card may be the one clicked now or the one chosen before, so both are compared; without
        // either the index is -1. IsRight can be null, and that counts as no pair.
        var (word, isPair) = (Array.FindIndex(cardTextItems, item => item == t || item == selectedCard1), IsRight(t) == true);
        base.OnCardClick(t);
        if (isPair) Run(Visit(word));
    }

    /// <summary>
    /// Shows the photo of the word, waits for HeardOut and then brings the cards back. After the
    /// last pair CheckFinish is true, so the photo stays.
    /// </summary>
    Steps Visit(int word)
    {
        Look(word);
        yield return HeardOut(2);
        // The last one stays.
        if (!CheckFinish()) Look(-1);
    }

    /// <summary>
    /// Shows either a photo or the cards. Look(2) shows photos[2] and hides both groups of cards,
    /// Look(-1) does the reverse. The test is for below 0, because 0 is the first photo.
    /// </summary>
    void Look(int photo)
    {
        photos.ShowOnly(photo);
        Node["words"].Active = Node["pictures"].Active = photo < 0;
    }
}
