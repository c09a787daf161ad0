/*
 * Describes the lesson (cover, places, hosts, words, phrases) and builds six of its activities: a
 * show, a photo hunt, a story, a song, a spelling game and the helpers they share. Each V method
 * writes its content as data, turns it into views and hands these to a scene helper, often with a
 * part that runs it. Lists that belong together are matched by position, and nodes are found again
 * by name, so order and names matter more than they seem to. Hiding and Chameleon draw the animal
 * that turns up all through the lesson, and other activities of the class use them, too.
 */
namespace Kestova.Camps;

/// <summary>Animals show what they wear. The chameleon wins, if only somebody could find him.</summary>
public sealed partial class C9_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The peacock's tail", "🦚");

    /// <summary>
    /// Nine entries for V1 to V9, by position: the second is the jungle, where V2 begins. That is
    /// why the circus may stand here twice.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Jungle,
        Place.Zoo,
        Place.Museum,
        Place.Garden,
        Place.Beach,
        Place.Circus,
        Place.Classroom,
        Place.Circus,
    ];

    /// <summary>
    /// Six emoji, but twelve chars, as each is a surrogate pair. Taking it apart by char would cut
    /// them in halves.
    /// </summary>
    public override string ShopGoods => "👗🧣👒🧥👔🧦";

    /// <summary>
    /// Runs alongside Places with the same nine positions: second is "mei", who takes the photos in
    /// V2.
    /// </summary>
    public override string[] Hosts => ["owl", "mei", "owl", "owl", "rabbit", "fox", "pip", "mei", "zarir"];

    const string TheChameleon = "chameleon";

    /// <summary>
    /// The texts serve as keys elsewhere: V4 and V8 teach words by them, and V9 names its right
    /// choices with them. A changed spelling has to be carried through all of these.
    /// </summary>
    public override Word[] Words =>
    [
        new("peacock", Peacock),
        new("chameleon", TheChameleon),
        new("fur", Fur),
        new("fish scales", "fish-scales"),
        new("golden", Golden),
        new("silver", Silver),
        new("pattern", Pattern),
    ];

    /// <summary>
    /// Question and answer come back word for word on the second and third pages of V6, so they
    /// should be changed together.
    /// </summary>
    public override Phrase[] Phrases => [("What does its skin look like?", "🐍"), ("It has golden scales and a red tail.", "🐠")];

    public override Phrase[] Tale => ["Peacock opens his tail, and everybody claps.", "\"I can do better,\" says Chameleon, and nobody can see him any more."];

    /// <summary>
    /// Spoken lines and pictures are two separate lists that meet by index: the third frame is the
    /// tiger's, and so is Act "2". An animal added to one needs its place in the other, and the
    /// acts behind it need new numbers as names.
    /// </summary>
    public Node V1()
    {
        (string Who, string[] Lines)[] frames =
        [
            ("owl", ["Welcome to the colour show!", "Tonight nobody needs a costume!"]),
            ("🐟", ["These are real silver fish scales.", "They shine like a hundred little spoons."]),
            ("🐅", ["My fur has a black pattern.", "No other tiger has one like it!"]),
            ("🐸", ["My skin is green and wet.", "Don't hold me, or I … oops!"]),
            ("🐞", ["Red wings with black spots.", "Small, but very smart!"]),
            ("🦚", ["Wait until you see my tail!", "It has more than a hundred golden eyes."]),
            ("chameleon", ["I can do better.", "One, two, three …", "Where am I?"]),
        ];
        // The lines stay apart for showing but are joined with spaces into a single clip, so a
        // frame with three lines, like the chameleon's, still has one recording in the animal's
        // own voice.
        var part = new C9_L02_V1
        {
            frames = [.. frames.Select(f => new FrameModel { contentList = f.Lines, clipList = [Spoken(string.Join(' ', f.Lines), f.Who)] })],
        };
        // Changes within a page are made by swapping copies at the same moment. In Act "3" the owl
        // with the frog leaves at 2.6, and the surprised one appears at 2.6. In Act "6" the first
        // chameleon leaves at 1.8, and coloured ones appear at 1.8, 2.5 and 3.2; these don't
        // leave, each covers the one before, so their order in the list counts.
        Node[] pages =
        [
            Act("0", new(Place.Theatre, Mood.Evening), 1.2f, "#FFFFFF",
                Pic("costume", 560, -130, 560).Moves(1000, 500, 3.2f, 4).Turns(60, 3.2f, 4),
                Friend("owl", 0, Pose.Bow, 1.5f, -400).Does(Pose.Cheer, 2),
                AsOne(Spectators)),
            Act("1", new(Place.River, Mood.Night), 1.5f, "#8FD8FF",
                Pic(SilverFish, 260, 60, 1000).Floating().Bobs(0, 90, .3f, .5f).Bobs(0, 90, 2.6f, .6f),
                Near("swell", 260, -420, 1300),
                AsOne(SideBySide(4, 150).Select((x, i) => Pic(Glint, x + 330, 150 + i % 2 * 130, 170).Shining().Comes(.7f + i * .4f))),
                Friend("mouse", -600, Pose.Hold, 1.5f, -430, "🥄").Feels(Feeling.Surprised), Hiding(-560, 270, 330, "#B7A9C6")),
            // One stripe is still missing.
            Act("2", new(Place.Jungle, Mood.Evening), 1.8f, "#FFB45C",
                Pic("🐅", 200, -40, 1080).Floating().Wobbles(2, .4f),
                Friend("mouse", 480, Pose.Hold, .9f, -60, "🖌️").Meant(),
                Friend("mei", -660, Pose.TakeAPhoto, 1.3f, -430), Hiding(-270, -290, 330, "#7CC043")),
            Act("3", new(Place.Garden, Mood.Rain), 1.7f, "#9CF08A",
                Hiding(-520, 80, 420, "#DDE3E8"),
                Friend("owl", 100, Pose.Hold, 1.7f, -560, "🐸").Leaves(2.6f),
                Friend("owl", 100, Pose.Cheer, 1.7f, -560).Feels(Feeling.Surprised).Looks(0, -8).Appears(2.6f),
                Pic("🐸", 100, -290, 330).Comes(2.6f).Moves(-330, 330, 2.6f, .3f).Moves(100, 370, 2.9f, .3f)),
            // She chooses the best seat.
            Act("4", new(Place.Meadow), 2.2f, "#FF9C9C",
                Hiding(640, -230, 480, "#8FD05A"),
                Friend("fox", -60, Pose.Stand, 2.2f, -930).Feels(Feeling.Surprised).Meant(),
                Pic("🐞", 1100, 400, 380).Moves(-60, 300, .2f, 1.1f),
                Pic("🎩", -140, 470, 150).Comes(2.4f)),
            // It needs the whole castle.
            Act("5", new(Place.Castle, Mood.Night), 1.4f, "#7FF0D8",
                Pic("peacock laughs", 0, -60, 460).Grows(2.4f, .3f, .9f),
                Friend("bear", -420, Pose.Clap, 1.1f, -400).Moves(-740, -400, .4f, .7f).Does(Pose.Fall, .6f),
                Friend("mouse", 420, Pose.Clap, 1.2f, -400).Feels(Feeling.Surprised).Moves(760, -400, .4f, .7f), Hiding(760, 170, 330, "#B7A9C6").Comes(1.2f)),
            Act("6", new(Place.Theatre, Mood.Evening), 1.5f, "#FFF08A",
                // With every number he has another colour.
                Chameleon(60, 30, 1250).Leaves(1.8f),
                AsOne(new Color[] { "#FFC93C", "#FF7FA8", "#3D9BFF" }.Select((colour, i) => Chameleon(60, 30, 1250, colour).Appears(1.8f + i * .7f))),
                Friend("fox", -720, Pose.Think, 1.1f, -430), Friend("owl", 770, Pose.Eyes, 1, -430)),
        ];
        // Only page 0 is there from the start; the others and "closing" are wrapped in Later. The
        // track finds its target by the path "5/peacock laughs", that is, by the act's name and
        // the picture's, and is lost if either changes. First names none of the motions listed,
        // and "spread" turns the peacock from -8 to 8 and back to 0 within 1.3.
        return On(Place.Theatre, Scene(part,
        [
            .. pages.Select((page, i) => i == 0 ? page : Later(page)),
            // Fox looks everywhere, only not on his own head.
            Later(Act("closing", new(Place.Theatre, Mood.Evening), 1.5f, "#FFFFFF",
                Friend("fox", 0, Pose.UseATelescope, 1.5f, -560),
                Hiding(60, 330, 480, "#F58A3C"),
                Friend("owl", 620, Pose.Crawl, 1.2f, -430),
                Friend("mouse", -660, Pose.Think, 1.3f, -430))),
            new Animator { First = "-", Motions = [new() { Name = "spread", Length = 1.3f, Tracks = [Track.Of("5/peacock laughs", Moves.Turn, (0, -8), (.65f, 8), (1.3f, 0))] }] },
        ]));
    }

    /// <summary>The show goes from place to place, and the light with it.</summary>
    static Node Act(string name, Backdrop where, float zoom, Color light, params IEnumerable<IPiece?> with) =>
        Named(name, View(where, zoom, 0, 60, [Pic(StageLight, 0, 100, 1300).Lit(light), .. with]));

    /// <summary>He is in every picture, and likes to sit on heads. He takes the colour of what he sits on, and who looks well sees his eyes.</summary>
    static Node Hiding(float x, float y, float size, Color? colour = null) => Pic(colour is null ? InPattern : OffHisTwig(TheChameleon, colour), x, y, size).Floating().Wobbles(4, .8f);

    /// <summary>
    /// The word in does completes a picture's name: "chameleon laughs" by default, "chameleon
    /// gasps" for the unlucky moments in V4. Without a colour he stays undyed here, whereas Hiding
    /// then takes the patterned picture.
    /// </summary>
    static Node Chameleon(float x, float y, float size, Color? colour = null, string does = "laughs") => Pic(OffHisTwig($"chameleon {does}", colour), x, y, size).Floating();

    // Heads in the first row, seen against the light.
    static IEnumerable<Node> Spectators => new[] { "🐰", "🐻", "🐼", "🐭", "🐱" }.Select((who, i) => Pic(who, (i - 2) * 430, -430 + i % 2 * 40, 460).Lit("#3A2456"));

    // Mei takes photos of those who can't be seen. Before noon she is in the jungle, and in the evening one of them finds her.
    public Node V2()
    {
        (string Line, Node Page)[] pages =
        [
            ("This leaf has legs. It's an insect!",
                View(Place.Jungle, 1.7f, -200, 60,
                    Near("ferns", 560, -400, 900),
                    Pic(LeafInsect, 330, -60, 720).Wobbles(4, .3f).Wobbles(4, 1).Moves(250, -60, .2f, 1.4f),
                    Friend("mei", -500, Pose.Kneel, 1.6f, -480).Feels(Feeling.Surprised))),
            ("White fur on white snow. I can only see a nose!",
                View(Place.Snow, Mood.Snow, 1.4f, 200, 60,
                    Pic("polar bear sleeps", -250, 115, 1150).Leaves(3.2f),
                    Pic("polar bear laughs", -250, 30, 1050).Floating().Appears(3.2f),
                    Pic("snowdrift", -250, -400, 1500),
                    Friend("mei", 580, Pose.Point, 1.6f, -440))),
            // A soft place to sit.
            ("What does this snake look like? Like sand with eyes!",
                View(Place.Desert, Mood.Evening, 1.4f, 0, 60,
                    Pic(Dyed("🐍", "#EBB76E"), 200, -60, 1150).Wobbles(2, .6f),
                    Friend("mei", 350, Pose.SitOnTheGround, 1.2f, -270).Feels(Feeling.Surprised, 1))),
            ("Is it a piece of wood? No, it's Owl!",
                View(Place.Forest, Mood.Night, 1.5f, 300, 60,
                    Pic("🪵", 330, -400, 800),
                    Friend("owl", 330, Pose.Stand, 1.4f, -250).Dressed("#8F6B4A", "#7A583B", shoes: "#7A583B").Feels(Feeling.Asleep).Feels(Feeling.Surprised, 1.4f),
                    Friend("mei", -460, Pose.Hold, 1.5f, -440, "🔦"))),
            ("The octopus was brown. Now it's red!",
                View(Place.UnderSea, 1.4f, 0, 0,
                    Friend("mei", 560, Pose.Swim, 1.5f, -160),
                    Pic(Dyed("🐙", "#F0364F"), -280, 0, 960).Wobbles(5, 1.7f),
                    Pic(Dyed("🐙", "#9A6A4B"), -280, 0, 920).Leaves(1.3f))),
            ("Fox, get up! Your log has teeth!",
                View(Place.River, Mood.Evening, 1.4f, 0, 60,
                    Pic("🐊", 200, -130, 1050).Wobbles(2, .5f),
                    Friend("fox", 460, Pose.SitOnTheGround, 1.2f, -130).Feels(Feeling.Happy),
                    Friend("mei", -690, Pose.Shout, 1.3f, -430))),
            ("And who is sitting on my head?",
                View(Place.CampSite, Mood.Night, 1.6f, 0, 60,
                    Friend("mei", 0, Pose.Shrug, 1.6f, -640).Looks(0, -8),
                    Pic(OffHisTwig("chameleon laughs", "#FF8FB8"), 40, 310, 480).Shining().Wobbles(4, .8f))),
        ];
        // Lines and views are taken from the same array, so the line told and the page shown keep
        // the same index.
        var part = new C9_L02_V2();
        Tell(part, [.. pages.Select(p => p.Line)]);
        // A curtain of 4 by 7 leaves covers the jungle. Columns are 310 apart, and odd rows are
        // shifted by 90 to close the gaps: row 0 runs from -930 to 930, row 1 from -840 to 1020.
        // At .5 each leaf goes 1300 outwards on its own side; the one at exactly 0 counts as
        // right. Then Mei is seen with her camera.
        var leaves = Group("", 0, 0, World.Width, World.Height,
        [
            new Backdrop(Place.Jungle),
            Friend("mei", 0, Pose.TakeAPhoto, 1.2f),
            .. from row in Enumerable.Range(0, 4)
               from column in Enumerable.Range(0, 7)
               let x = (column - 3) * 310 + row % 2 * 90
               select Pic("🌿", x, 420 - row * 270, 470).Turned(row * 40 + column * 25).Moves(x < 0 ? x - 1300 : x + 1300, 420 - row * 270, .5f, 1),
        ]);
        // "BG" is the only one not wrapped in Later, so the curtain is what one sees first.
        return Scene(part, [.. pages.Select(p => Later(p.Page)), Named("BG", leaves)]);
    }

    // The sheet on Fox's easel, which is large enough for all to see.
    static Node Easel(params IEnumerable<IPiece?> painted) => Group("easel", 400, 60, 0, 0,
        Flat("leg", -200, -340, 30, 360, "#A9704A", 10).Turned(-9),
        Flat("leg", 200, -340, 30, 360, "#A9704A", 10).Turned(9),
        Flat("board", 0, 0, 800, 640, "#C98E5C", 20),
        Flat("sheet", 0, 0, 740, 580, Color.White, 10),
        Group("painted", 0, 0, 0, 0, painted));

    /// <summary>
    /// Fox keeps one place on all three painting pages, facing the easel at 400, so from page to
    /// page only his pose changes.
    /// </summary>
    static Node Painter(Pose pose) => Friend("fox", -360, pose, 1.5f, -460).FacingRight();

    public Node V6()
    {
        // These nodes go to two places: onto the easel and into the obj list of the component that
        // handles them one after another. Both must get the same instances, or it would work on
        // pictures that aren't on the sheet. The intervals have one entry for each node, two for
        // the fish and three for the colours. Fish scales and tail share position and size, so
        // that together they make one fish.
        Node[] fish = [Pic("golden fish/scales", 0, 0, 620), Pic("golden fish/tail", 0, 0, 620)],
            colours = [Pic(OffHisTwig(TheChameleon), 0, 20, 620), Pic(OffHisTwig(TheChameleon, "#FFC93C"), 0, 20, 620), Pic(OffHisTwig(TheChameleon, "#E5484D"), 0, 20, 620)];
        // A speaker may carry a feeling after the name, as in "pip happy" or "fox proud". In the
        // telescope picture the mask's radius of 465 is half of the 930 square, and the brown disc
        // of 1010 behind it leaves a rim of 40 all round.
        return Story(
            ([("pip", "I can see a strange fish!")],
                View(Place.Beach, 1.3f, 0, 60,
                    // Out of the wave, and into it again.
                    Pic("golden fish/scales/tail", 600, -500, 660).Turned(20).Moves(470, 190, .3f, .7f).Moves(330, -600, 3, .7f),
                    Near("swell", 480, -430, 1300),
                    Friend("pip", -430, Pose.UseATelescope, 1.8f, -460).FacingRight())),
            ([("fox", "What does its skin look like?")],
                View(Place.Beach, 1.6f, -300, 60, Easel(), Painter(Pose.Hold).Gets("🖌️", 0), Friend("pip", -790, Pose.UseATelescope, 1.1f, -430))),
            ([("pip happy", "It has golden scales and a red tail.")],
                View(Place.Beach, Mood.Evening, 1.6f, -300, 60, Easel([.. fish.Select(Later), new C9_L02_V6_S1 { obj = fish, intervals = [.6f, 1] }]),
                    Painter(Pose.Point), Friend("pip", -790, Pose.PointUp, 1.1f, -430))),
            ([("fox", "And what's that on its head?")],
                // Seen through the telescope.
                Page(new Backdrop(Place.Paper), Box(0, 0, 1960, 1120, 0, "#2B2145"), Oval(0, 40, 1010, 1010, "#D9A06B", "#8A5A3C"),
                    Group("seen", 0, 40, 930, 930, new Mask { Radius = 465 }, Landscape(new(Place.Beach, Mood.Evening), 1.1f),
                        AsOne(Pic("golden fish/scales/tail", 90, -60, 800), Pic(OffHisTwig("chameleon laughs", "#3D9BFF"), -170, 190, 420)).Bobs(0, 40, .3f).Bobs(0, 40, 1.4f),
                        Near("swell", 0, -380, 1300)))),
            ([("pip surprised", "That's a chameleon! Paint him, quick!")],
                View(Place.Beach, Mood.Evening, 1.6f, 300, 60,
                    Easel([.. colours.Select(Later), new C9_L02_V6_S2 { obj = colours, intervals = [1, 1, 1] }]),
                    Painter(Pose.Point).Feels(Feeling.Surprised, 1), Friend("pip", -790, Pose.Jump, 1.1f, -430))),
            ([("fox proud", "Finished! This is the chameleon.")],
                // In all his colours he hangs in a museum now.
                View(Place.Museum, Mood.Evening, 1.6f, 0, 60,
                    Flat("frame", 130, 110, 1000, 760, "#E9B23C", 24), Flat("sheet", 130, 110, 880, 640, "#FFF6DF", 10), Pic(AllColours, 120, 160, 960).Floating(),
                    Friend("fox", -590, Pose.Point, 1.5f, -470).FacingRight(),
                    Friend("bear", 790, Pose.Head, 1.3f, -470).Feels(Feeling.Surprised))));
    }

    /// <summary>
    /// The turn in the third line is played by three peacocks in one spot: the first leaves at 1.3,
    /// a mirrored one stands there until 1.8, and then the first look is back.
    /// </summary>
    public Node V7() => Song("pip",
        ("Golden, silver, green and blue!",
            View(Place.Circus, Mood.Evening, 1.3f, 0, 60,
                AsOne(Dancers.Select(f => Pic(StageLight, f.X, 110, 1100).Lit(f.Colour).Comes(f.At))),
                AsOne(Dancers.Select(f => Friend(f.Who, f.X, Pose.Dance, 1.1f, -420).Dressed(f.Colour).Comes(f.At))))),
        ("Fur and fish scales, feathers, too!",
            View(Place.Beach, Mood.Evening, 1.5f, 0, 60,
                Friend("bear", -570, Pose.Dance, 1.3f, -430).Dressed("#A9745A", "#A9745A", shoes: "#8E5F47"),
                Pic(SilverFish, 150, -500, 620).Floating().Moves(150, -110, .2f, .5f),
                Near("swell", 150, -400, 900),
                Pic("parrot laughs", 640, -80, 800).Wobbles(8, .4f).Wobbles(8, 1.2f))),
        ("Open your tail and turn around!",
            View(Place.Castle, Mood.Night, 1.4f, 0, 60,
                Pic("🌕", 560, 330, 330), Pic(StageLight, 60, 100, 1300).Lit("#8FF0E0"),
                Pic(Peacock, 60, -20, 900).Leaves(1.3f), Pic(Peacock, 60, -20, 900).Mirrored().Appears(1.3f).Leaves(1.8f), Pic(Peacock, 60, -20, 900).Appears(1.8f),
                Pic("🪭", -600, -60, 680).Floating(), Friend("pip", -620, Pose.Dance, 1.1f, -430))),
        ("Where's the chameleon? Not a sound!",
            View(Place.CampSite, Mood.Night, 1.4f, 0, 60,
                // As blue as the night.
                Pic(OffHisTwig(TheChameleon, "#5B7FD0"), -10, -70, 840).Floating().Wobbles(3, .8f),
                Friend("fox", -690, Pose.Crawl, 1.1f, -440),
                Friend("pip", 500, Pose.Mouth, 1, -440),
                Friend("bear", 760, Pose.Kneel, 1, -440))));

    /// <summary>
    /// V7 reads this twice, for the lamps and for the dancers, so each lamp has its dancer's
    /// colour, place and time. They stand at -690, -230, 230 and 690 and come at .1, .5, .9 and
    /// 1.3, in the order in which the song names the colours.
    /// </summary>
    static IEnumerable<(string Who, Color Colour, float X, float At)> Dancers =>
        new (string Who, Color Colour)[] { ("fox", "#FFC93C"), ("bear", "#C3D0DE"), ("panda", "#57C568"), ("zarir", "#3D9BFF") }.Select((f, i) => (f.Who, f.Colour, i * 460f - 690, .1f + i * .4f));

    /// <summary>
    /// The letters beside each word don't occur in it: "ao" for fur, "ai" for golden. A new word
    /// needs some chosen the same way. The sets in AndThere follow the words by position: the scene
    /// with the letters, the picture to spell, and what is seen afterwards.
    /// </summary>
    public Node V8() => OnBoards(SpellThem(
        (Taught("fur", "Fur is warm and soft.", "A cat has it, and it's nice to stroke."), "ao"),
        (Taught("silver", "Silver looks like moonlight.", "It's the colour of forks and coins."), "ao"),
        (Taught("golden", "Golden things are for kings.", "It's the colour of a crown."), "ai"),
        (Taught("pattern", "What a wild pattern, Grandma!", "Dot, stripe, dot, stripe. What's that?"), "oi")).AndThere(
        (WithLetters(new(Place.LivingRoom, Mood.Evening), Friend("mei", -270, Pose.Kneel, 1.25f, BehindLetters)),
            Spelled(150, Pic("cat laughs", 0, 230, 600)),
            View(Place.LivingRoom, Mood.Night, 1.7f, 0, 60,
                Pic("cat sleeps", 120, 60, 1150).Floating().Wobbles(2, .4f),
                Friend("mouse", 300, Pose.Sleep, 1, -150).Comes(.4f), Pic("💤", 600, 290, 200).Comes(.8f))),
        (WithLetters(new(Place.Garden, Mood.Night), Friend("mouse", -470, Pose.PointUp, 1.3f, BehindLetters).FacingRight()),
            Spelled(260, Pic(Silver, 0, 240, 620)),
            // One can see oneself in it.
            View(Place.Garden, Mood.Night, 1.3f, 0, 60,
                Oval(330, 130, 700, 700, "#F4F7FC", "#B9C6DA"), Friend("mouse", 330, Pose.Hold, 1.4f, -430, "🥄"), Pic(Glint, 160, 60, 200).Shining().Comes(.9f),
                Friend("fox", -420, Pose.PointUp, 1.2f, -430).FacingRight())),
        (WithLetters(new(Place.Castle, Mood.Evening), Friend("dad", -470, Pose.Beg, .9f, BehindLetters).FacingRight()),
            Spelled(230, Pic(Golden, 0, 250, 660)),
            View(Place.Castle, Mood.Evening, 1.4f, 0, 60,
                Friend("dad", -330, Pose.Cheer, 1, -430, wears: "king's crown").Feels(Feeling.Proud), Pic("🏆", 330, -110, 620).Wobbles(4, .4f), Pic("✨", 620, 230, 260).Comes(.5f),
                Chameleon(350, 290, 380, "#FFC21F").Shining().Comes(.6f))),
        (WithLetters(new(Place.Bedroom) { Without = Furnishing.Bed }, Friend("grandma", -560, Pose.Hold, 1.1f, BehindLetters, "🧶")),
            Spelled(230, Pic(Pattern, 0, 270, 580), Plank(0, 525, 600, 24)),
            // It's everywhere.
            View(new(Place.Bedroom) { Without = Furnishing.Bed }, 1.5f, 0, 60,
                AsOne(Enumerable.Range(0, 4).Select(i => Pic(Pattern, i * 500 - 750, 190, 640).Comes(.1f + i * .2f))),
                Hiding(0, 190, 520),
                Friend("grandma", -480, Pose.Clap, 1.25f, -430).Feels(Feeling.Happy),
                Friend("panda", 500, Pose.Eyes, 1.25f, -430)))));

    // The word lies on a board, so one sees which letters are still to be chosen from.
    static Node OnBoards(Node spelling)
    {
        // Children without a SpellPart are passed over, as they have no "places" to lay a board
        // under. The boards go into the stage and not into the list being walked through, so
        // adding them doesn't disturb the loop.
        foreach (var stage in spelling.Children.Where(child => child.Get<SpellPart>() is not null))
        {
            // A letter's width is .92 of its share of the row, so dividing by .92 gives back the
            // gaps. Three places of 92 make 300, and with 30 for the edges the board is 330 wide
            // and 136 high. It takes the row's own index, which moves the row one up and leaves it
            // in front. There must be at least one place to measure.
            var (row, letter) = (stage["places"], stage["places"][0].Size.X);
            stage.Add(Box(row.Position.X, row.Position.Y, row.Children.Count * letter / .92f + 30, letter + 44, 28, "#C98E5C", "#8A5A3C"), row.Index);
        }
        return spelling;
    }
}

/// <summary>A sign that isn't there while nothing is written on it.</summary>
public sealed class OnlyWithText : Component
{
    /// <summary>
    /// Sets the right state at once, so the sign doesn't show wrongly before the first frame is
    /// handled.
    /// </summary>
    protected override void OnShown() => OnFrame();

    /// <summary>
    /// The label is asked anew each frame, so whoever writes on it needn't tell the sign. Only the
    /// opacity changes: the node stays switched on, and this check goes on running. The node must
    /// have a Label, or this throws.
    /// </summary>
    protected override void OnFrame() => Node.Opacity = Node.Get<Label>()!.Text == "" ? 0 : 1;
}
