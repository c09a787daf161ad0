/*
 * Holds the words and scenery of a lesson about a squirrel's lost acorns and builds the steps V2
 * to V8 from them. Paint registers two drawn sprites when the module loads, so that pages can name
 * them like other pictures. Words sets the order that V2 and V3 follow, and V7 picks from it by
 * index. Woods, GoldenTrees and Hole make backgrounds, over which characters are laid from back to
 * front. V5 and V8 match an expected name to a Spot on the page, V6 marks its answer in brackets,
 * and Speaking gives the talking steps their voices.
 */
namespace Kestova.Camps;

/// <summary>Squirrel hides her acorns so well that nobody can find them, not even she.</summary>
public sealed partial class C5_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Squirrel's autumn", "🐿️");

    /// <summary>
    /// Scenes built with View or Woods name their place themselves, so an entry changed here does
    /// not reach into them.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Forest,
        Place.Park,
        Place.Meadow,
        Place.Forest,
        Place.Forest,
        Place.Forest,
        Place.Mountains,
        Place.CampSite,
    ];

    /// <summary>
    /// Eight names, as many as there are places and as there are steps from V1 to V8. The owl
    /// stands both first and last, so an entry is told by its position and not by its name.
    /// </summary>
    public override string[] Hosts => ["owl", "rabbit", "bear", "mei", "fox", "mouse", "jun", "owl"];

    /// <summary>
    /// One string serves both as the picture's name and as the speaker's key in Speaking, so a line
    /// spoken by Deer finds its voice without a second table. Answers are another matter: Spot and
    /// QuestionPage use the plain word "deer", not this constant, which holds the emoji. TheMap has
    /// to be the name under which Paint registers the drawing.
    /// </summary>
    const string TheSquirrel = "🐿️", TheAcorn = "acorn", TheMap = "map of the forest", Forest = "forest", Deer = "🦌", Badger = "🦡";

    /// <summary>
    /// Order is part of the contract here. V2 gives one pair of photos for each word and V3 one
    /// riddle, one scene and one ending, all in this order, and V7 takes Words[3] for the deer and
    /// Words[1] for the acorn. A word added or moved must be added or moved there as well. Being a
    /// property with an arrow, it builds a new array at each reading, so a change made to a
    /// returned array is lost.
    /// </summary>
    public override Word[] Words =>
    [
        new("squirrel", TheSquirrel, "The squirrel has a big, soft tail.", "Whose tail is as soft as a pillow?"),
        new("acorn", TheAcorn, "The acorn has a little hat.", "What is small and brown, with a hat?"),
        new("forest", Forest, "There are lots of trees in the forest.", "Where can you see lots of trees?"),
        new("deer", Deer, "The deer has long legs.", "Whose legs are long and thin?"),
        new("badger", Badger, "The badger has a black and white face.", "Whose face has stripes?"),
    ];

    /// <summary>
    /// Both sentences are met elsewhere, the first in the opening line of V1 and the second in the
    /// deer's row of Words, so reword them together.
    /// </summary>
    public override Phrase[] Phrases => ["Let's find some acorns.", "The deer has long legs."];

    /// <summary>
    /// The second entry pairs its sentence with a picture name, as "twelve little trees" are not
    /// among the words. Both forms convert to Phrase, so they can stand in one array.
    /// </summary>
    public override Phrase[] Tale => ["Squirrel hides her acorns and forgets where they are.", ("In spring there are twelve little trees.", "squirrel")];

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so the two names are
    /// known when the first page asks for them. For that the method must stay static, without
    /// parameters or result, and reachable from the whole module, which is why it is internal and
    /// not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Sixteen leaves look strewn but fall the same way each time, since the numbers come from
        // i alone. Because 7 and 16 share no factor, i * 7 % 16 visits each of the sixteen columns
        // once, from -240 to 240: i = 1 gives 7 * 32 - 240 = -16, and i = 2 gives 208. Rows hold
        // eight, five and three leaves, which makes the heap narrow towards the top. The turn
        // stays between -59 and 60 degrees; i = 3 gives 39.
        Sprite.Paint("hill of leaves", 512, () => Group("", 0, 0, 600, 400, Enumerable.Range(0, 16).Select(i =>
            Pic(i % 3 == 0 ? "🍁" : "🍂", i * 7 % 16 * 32 - 240, i < 8 ? -90 : i < 13 ? -10 : 70, 190).Turned(-(i * 47 % 120 - 60)))));
        // Paper first, then the path, the trees and the red X, so that nothing covers the mark. V4
        // shows the drawing small in a hollow, where thin lines would be lost; the path is 24
        // wide.
        Sprite.Paint(TheMap, 512, () => Group("", 0, 0, 600, 600,
            Box(0, 0, 570, 430, 30, "#FFF6DC", "#F0D9A2"),
            Stroke("M -240 -150 C -120 -20 -60 -160 20 -40 S 110 90 230 60", 24, "#C98B52"),
            Pic("🌲", -190, 90, 180), Pic("🌲", -60, 110, 180), Pic("🌳", 90, -110, 180), Pic("🌳", 80, 140, 150), Text("X", 110, 225, 70, 120, 120, "#E5484D", weight: 800)));
    }

    /// <summary>Golden trees among the dark firs, seen from so near.</summary>
    static Node Woods(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Forest, hour, zoom, x, 60 * zoom - 40, [GoldenTrees(zoom, x * .5f, 20 * zoom), .. with]);

    /// <summary>
    /// Distance and size grow with the zoom, but a tree's own height does not, so the trees keep to
    /// their line when the view comes nearer. At zoom 1.5 the first stands at -330 * 1.5 * .85 =
    /// -420.75 and is 495 big. The largest two come last and at the edges, where they frame the
    /// scene and cover the smaller ones. Woods hands over half of its x, while CutOpen asks for
    /// zoom 1 and lifts the group by 120 to clear the ground.
    /// </summary>
    static Node GoldenTrees(float zoom, float x, float y) => Group("scenery", x, y, 0, 0,
        new[] { (-330f, 40f, 330f), (130, 50, 290), (560, 30, 360), (-640, 0, 470), (900, 20, 640), (-920, 30, 700) }
            .Select(tree => Pic("autumn tree", tree.Item1 * zoom * .85f, tree.Item2, tree.Item3 * zoom).Floating()));

    /// <summary>A dark hole in a hedge, or one with a light in it when it snows.</summary>
    static Node Hole(float x, bool snow = false)
    {
        // The name must be that of an existing sprite in both cases. V1 asks for the snowy one, V6
        // and V8 for the plain one.
        var bush = snow ? "bush snow" : "bush";
        // Three bushes make the hedge, the oval is painted onto them as the opening, and two low
        // bushes then cover its bottom corners. They reach in to -150 and 150, while the oval
        // reaches out to 280 on both sides, so about 300 stays free for whoever stands there.
        // Positions count from x, and a badger placed at the same x after the hole is seen
        // standing in it.
        return Group("scenery", x, 0, 0, 0,
            Near(bush, -330, -40, 700), Near(bush, 340, -20, 680), Near(bush, 0, 130, 760),
            snow ? Oval(0, -90, 560, 560, "#FFE39A", "#FFB45E") : Oval(0, -90, 560, 560, "#2E1A10", "#4A2E20"),
            Near(bush, -370, -290, 440), Near(bush, 380, -290, 460));
    }

    /// <summary>
    /// Keys are the constants that the lines use as speakers. The scene comes back from the last
    /// call, so a caller can go on with it, as V8 does when it hands the result to Closing.
    /// </summary>
    static Node Speaking(Node scene) => scene.Speaks(TheSquirrel, with: "mouse").Speaks(Deer, with: "rabbit").Speaks(Badger, with: "bear");

    /// <summary>
    /// Five entries follow the order of Words: a photo, a sentence, and the picture that goes with
    /// the sentence. Often the second takes up the first again, so keep the pair alike: "squirrel
    /// stands" is 940 big in both. The forest is a grid of three rows of eight, where i / 8 * 90 %
    /// 180 shifts the middle row by 90 and the sizes grow from 380 to 450 and 520 towards the
    /// front. Tree 9 stands at -880 + 250 + 90 = -540, y -30. In the rain the mouse cheers at 1.1,
    /// just after its run ends at 1.
    /// </summary>
    public Node V2() => PhotoWall("rabbit", Place.Classroom, Words,
        (Woods(Mood.Evening, 1.5f, 200,
            Pic("squirrel stands", -60, 40, 940).Floating(), Friend("mouse", 900, Pose.Hug, 1.15f, -370).Feels(Feeling.Happy).Moves(280, -370, .1f, .9f)),
            "It's raining, but her tail is an umbrella!", View(Place.Forest, Mood.Rain, 1.4f, 200, 20,
                Pic("squirrel stands", 0, -10, 940), Friend("mouse", 900, Pose.Run, .85f, -430).Moves(350, -430, .2f, .8f).Does(Pose.Cheer, 1.1f))),
        (View(Place.Meadow, 1.4f, -200, 20,
            Pic(TheAcorn, 190, -270, 330), Friend("pip", -300, Pose.Point, 1.35f, -430).FacingRight()),
            "<by=pip>The acorn is a tree now. And I'm up there!", View(Place.Meadow, Mood.Evening, 1.4f, -200, 20,
                Near("oak", 0, 0, 1150), Friend("pip", 0, Pose.Cheer, 1, 30).Floating().Meant())),
        (View(Place.Mountains, 1.4f, 0, 20,
        [
            .. Enumerable.Range(0, 24).Select(i => Pic(i % 4 == 0 ? "🌳" : "🌲", -880 + i % 8 * 250 + i / 8 * 90 % 180, 130 - i / 8 * 160, 380 + i / 8 * 70).Floating().Comes(i * .04f)),
            Friend("fox", 0, Pose.Head, .8f, -370).Feels(Feeling.Surprised),
        ]),
            "It's dark, and the forest has eyes!", View(Place.Forest, Mood.Night, 1.4f, 0, 20,
                AsOne(new[] { (-640f, 130f), (-330, 300), (360, 280), (660, 80), (-700, -200) }.Select((at, i) => Pic("👀", at.Item1, at.Item2, 230).Comes(.2f + i * .2f))),
                Friend("fox", 0, Pose.Shoulders, 1.1f, -430).Feels(Feeling.Scared).Trembles())),
        // No trees are near: the forest has a photo of its own.
        (View(Place.Meadow, 1.5f, -200, 20,
            Pic("deer stands", 60, 45, 860), Friend("mouse", -900, Pose.Walk, .6f, -370).FacingRight().Moves(-290, -370, .2f, 1.4f)),
            "Now the mouse has long legs, too!", View(Place.Meadow, Mood.Evening, 1.4f, -100, 20,
                Pic("deer stands", 60, 45, 860), Friend("mouse", 180, Pose.Cheer, .6f, -60).Meant())),
        (View(Place.Forest, Mood.Night, 1.4f, 100, 20,
            Friend(Badger, 0, Pose.Wave, 1.7f, -380), Pic("🌙", -700, 330, 190)),
            "Good morning! And good night, badger.", View(Place.Forest, 1.4f, 100, 20,
                Friend(Badger, 0, Pose.Lie, 2, -430).Feels(Feeling.Asleep), Pic("💤", 430, 160, 230).Comes(.4f), Friend("🐓", -700, Pose.Cheer, .9f, -430))));

    // A shadow that has been found wakes up.
    public Node V3()
    {
        // Pupils come after the yellow, or they would be covered. The two eyes stand 34 apart and
        // are 26 wide, which leaves a gap of 8. AsOne turns the four ovals into one piece, so that
        // three pairs can be laid over the forest.
        static Node Eyes(float x, float y) => AsOne(Oval(x - 17, y, 26, 34, Color.Yellow), Oval(x + 17, y, 26, 34, Color.Yellow), Oval(x - 17, y, 10, 20, Color.Ink), Oval(x + 17, y, 10, 20, Color.Ink));
        // Sentences, riddles and the pictures in ThenUsed carry no names, so they belong to the
        // words by position: five of each, in the order of Words. Scenes in ToldOn do name their
        // word. The two animals in besides have no riddle. WithoutCards gets the sun before the
        // hill, so that the hill covers its lower part. In ThenUsed the word's picture comes first
        // at 403 and the small addition lies over it; the sprout is shrunk to .2 at once and grows
        // to full size from .3 to .9.
        return Shadows(Words.Retold(
            "The squirrel jumps from tree to tree.",
            "A tree sleeps in every acorn.",
            "Shh! The forest has a hundred ears.",
            "The deer can hear us. Don't move!",
            "The badger gets up when we go to bed."), besides: ["🐇", "🐍"], riddles:
        [
            "Her tail is as large as she is. Find her shadow.",
            "It wears a little hat.",
            "Trees, trees, trees!",
            "He has branches on his head.",
            "His face is black and white.",
        ])
            .ToldOn(
                Views.Told("squirrel", new(Place.Meadow), 1.4f, 0, -60,
                    Pic("autumn tree", -640, 0, 1100).Floating(),
                    Pic("autumn tree", 660, -40, 1100),
                    Pic("squirrel jumps", -560, 130, 560).Moves(20, 260, .4f, 1.2f).Moves(470, 130, 2.2f, .6f)),
                Views.Told("acorn", new(Place.Meadow, Mood.Night), 1.6f, 200, 0,
                    // It lies in the earth, and has put out one little leaf.
                    Box(0, -250, 1980, 900, 0, "#8F5F42", "#57382B"), Box(0, 200, 1980, 60, 0, "#6E9A5A"),
                    Pic(TheAcorn, 0, -90, 640).Floating().Turned(12), Pic("🌱", 40, 250, 230).Grows(.2f, 0, .02f).Grows(1, .5f, 1),
                    Pic("💤", 330, 260, 220).Comes(.5f)),
                Views.Told("forest", new(Place.Forest, Mood.Evening), 1.3f, -100, 0,
                    Friend("rabbit", -560, Pose.Listen, 1.5f, -330),
                    Friend("fox", -100, Pose.Listen, 1.35f, -330),
                    Friend("mouse", 330, Pose.Listen, 1.5f, -330),
                    Friend("🐇", 700, Pose.Sit, 1.1f, -240),
                    Near("bush", -640, -330, 760),
                    Near("bush", -100, -370, 760),
                    Near("bush", 430, -350, 760),
                    Near("bush", 860, -330, 640)),
                Views.Told("deer", new(Place.Meadow), 1.7f, -200, 0,
                    Friend(Deer, 230, Pose.Stand, 2.1f, -560),
                    Friend("fox", -500, Pose.Hush, 1.3f, -440)),
                Views.Told("badger", new(Place.Bedroom, Mood.Night), 1.3f, 200, 60,
                    Friend("jun", -430, Pose.SleepInBed, 1.25f, -430),
                    Friend(Badger, 1300, Pose.Walk, 1.5f, -430).Moves(480, -430, .1f, 1.2f).Does(Pose.Wave, 1.4f)))
            // They stand on a hill before the evening sun.
            .In(Mood.Evening).WithoutCards(Oval(0, 330, 1750, 940, "#FFF0B0", "#FF9F5E"), Oval(0, -420, 4600, 1010, "#86A85C", "#557F4A"))
            .ThenUsed(
                AsOne(Pic(TheSquirrel, 0, 0, 403), Pic("🐭", 120, 170, 120)),
                AsOne(Pic(TheAcorn, 0, 0, 403), Pic("🌱", 20, 210, 170).Grows(.2f, 0, .02f).Grows(1, .3f, .6f)),
                AsOne(Pic(Forest, 0, 0, 403), Eyes(-90, 30), Eyes(10, -30), Eyes(100, 50)),
                AsOne(Pic(Deer, 0, 0, 403), Pic("blue bird sits", -60, 190, 130)),
                AsOne(Pic(Badger, 0, 0, 403), Pic("🌙", 110, 170, 120)));
    }

    // He looks with his long legs, and she has put the map where nobody finds it.
    public Node V4() => Speaking(TalkInPictures(
        CutOpen(Mood.Evening, "#E8A24C",
            [Pic(TheMap, hiding[0], -215, 230), .. hiding[1..].Select(x => Pic(TheAcorn, x, -215, 170))],
            Friend(Deer, 330, Pose.Lie, 1.3f, -60),
            Friend(TheSquirrel, -330, Pose.Lie, 1.2f, -60)),
        (TheSquirrel, "Deer, can you help me? I can't find my acorns.", Woods(Mood.Evening, 1.5f, 0,
            Friend(Deer, 560, Pose.Stand, 2.1f, -480),
            Pic("hill of leaves", -240, -280, 900),
            Friend(TheSquirrel, -260, Pose.Sit, 1.4f, -130))),
        (Deer, "Of course! I have long legs and good eyes.", Woods(Mood.Evening, 1.3f, -200,
            Friend(Deer, 90, Pose.Wave, 1.75f, -440),
            Friend(TheSquirrel, -620, Pose.Sit, 1, -430))),
        (TheSquirrel, "Great! And I have a map of the forest.", Woods(Mood.Evening, 1.8f, 100,
            Friend(Deer, 230, Pose.Stand, 2.5f, -820),
            Friend(TheSquirrel, 480, Pose.Cheer, 1.1f, -262).Meant())),
        (Deer, "A map? Good! Where is it?", Woods(Mood.Evening, 2, 200,
            Friend(Deer, 130, Pose.Sit, 2.1f, -800),
            Friend(TheSquirrel, -640, Pose.Think, 1.2f, -430))),
        (TheSquirrel, "It's in a very good place.", Woods(Mood.Evening, 2, -200,
            Friend(TheSquirrel, 40, Pose.Sit, 2.7f, -560))),
        (Deer, "Where?", Woods(Mood.Evening, 1.5f, 0,
            Friend(Deer, 330, Pose.Bow, 2.2f, -440),
            Friend(TheSquirrel, -430, Pose.Sit, 1.4f, -430))),
        (TheSquirrel, "With my acorns!", CutOpen(Mood.Evening, "#E8A24C",
            [Pic(TheMap, hiding[0], -215, 260).Wobbles(10, .6f), .. hiding[1..].Select(x => Pic(TheAcorn, x, -215, 180).Wobbles(10, .8f))],
            Friend(Deer, 330, Pose.Stand, 1.1f, -60).Feels(Feeling.Surprised),
            Friend(TheSquirrel, -330, Pose.Cheer, 1.1f, -60)))));

    // Everybody has found one of them before she does.
    public Node V5()
    {
        // Defaults put her on the ground. The nest page raises her to -190 to sit on the branch,
        // and the boot page to -140 so that she looks out of the boot.
        static Node Squirrel(float x, float y = -350, float size = 1.1f, Pose pose = Pose.Stand) => Friend(TheSquirrel, x, pose, size, y);
        // The second argument must equal the name of the one Spot on its page; the two things
        // beside it are made with Other and have other names. A Spot gets the closed picture first
        // and then what is to be seen once it is opened. There the cover is drawn again last, with
        // the same place and size, so that it still hides the finder until it moves: the stone
        // starts at -330 and rolls to -1250 between .1 and .9. Change a cover's numbers in both
        // places, or it will jump.
        return Speaking(AskOnPages(Place.Forest, TheSquirrel,
            new("Look under the mushroom!", "mushroom", Woods(Mood.Evening, 1.4f, 200,
                Squirrel(-740),
                Other("basket", "🧺", -290, -130, 450),
                Other("stone", "🪨", 190, -120, 480),
                Spot("mushroom", 680, -70, 580, 580, Pic("🍄", 680, -70, 580),
                    Friend("mouse", 680, Pose.Cheer, 1.4f, -350).OnFace(Pic(TheAcorn, 0, 0, 0), -.62f, .62f),
                    Pic("🍄", 680, -70, 580).Moves(160, 420, .1f, .7f).Turns(-30, .1f, .7f))),
                "It's a hat now!"),
            new("Look behind the stone!", "stone", Woods(Mood.Day, 1.7f, -300,
                Squirrel(720, -360, 1.3f),
                Spot("stone", -330, -80, 680, 680, Pic("🪨", -330, -80, 680),
                    Friend("rabbit", -330, Pose.Juggle, 1.3f, -350, TheAcorn),
                    Pic("🪨", -330, -80, 680).Moves(-1250, -80, .1f, .8f).Turns(-200, .1f, .8f)),
                Other("mushroom", "🍄", 270, -130, 480),
                Other("basket", "🧺", -700, -170, 380)),
                "One, two, three! Rabbit is playing with them."),
            new("Look in the basket!", "basket", View(Place.River, Mood.Evening, 1.4f, -160, 40,
                Other("boot", "🥾", -660, -130, 460),
                Spot("basket", -80, -100, 620, 620, Pic("🧺", -80, -100, 620),
                    Friend("pip", -80, Pose.Hold, 1.25f, -330, TheAcorn).Moves(-80, -110, .1f, .4f),
                    Pic("🧺", -80, -100, 620).Wobbles(5, .1f)),
                Other("stone", "🪨", 400, -150, 430),
                Squirrel(760)),
                "Pip is in there, too!"),
            new("Look in the nest!", "nest", Woods(Mood.Day, 1.9f, 160,
                Stroke("M -1000 220 C -600 190 -300 260 60 240 S 600 190 1000 270", 110, "#A87452", "#6E4434"),
                Squirrel(-720, -190, 1.2f, Pose.Sit),
                Spot("nest", 180, -40, 440, 440, Pic("🪹", 180, -60, 460).Floating(),
                    Pic(TheAcorn, 180, 90, 300).Wobbles(12, .6f),
                    Pic("blue bird jumps", 480, 700, 330).Moves(400, 300, .1f, .6f),
                    Pic("🪹", 180, -60, 460).Floating()),
                Other("boot", "🥾", 690, -10, 440).Meant(),
                Other("basket", "🧺", -290, -10, 440).Meant()),
                "Is it an egg? No, it's an acorn!"),
            new("It's raining. Look under the leaves!", "leaves", Woods(Mood.Rain, 1.5f, -200,
                Squirrel(-760),
                Other("basket", "🧺", -380, -130, 440),
                Spot("leaves", 190, -100, 860, 640, Pic("hill of leaves", 190, -100, 860),
                    Friend(Badger, 190, Pose.Sleep, 1.7f, -340),
                    Pic(TheAcorn, 220, -20, 220).Bobs(0, 30, .5f, .6f),
                    Pic("hill of leaves", 190, -100, 860).Moves(190, 900, .1f, .8f).Turns(60, .1f, .8f)),
                Other("mushroom", "🍄", 770, -110, 480)),
                "Shh! Badger is sleeping with it."),
            new("The last one! Look in the boot!", "boot", View(new(Place.CampSite, Mood.Night) { Without = Furnishing.Fire }, 1.3f, -60, 40,
                Other("leaves", "hill of leaves", 200, -170, 580),
                Other("basket", "🧺", 720, -120, 470),
                Spot("boot", -520, -90, 620, 620, Pic("🥾", -520, -90, 620),
                    Friend("bear", 1300, Pose.Explain, 1.35f, -380).Feels(Feeling.Surprised).Moves(10, -380, .2f, .6f),
                    Squirrel(-630, -140, 1, Pose.Cheer),
                    Pic("🥾", -520, -90, 620).Wobbles(5, .1f))),
                "Oh! Is this your boot, Bear?")));
    }

    // Who or what is called by its word comes at once.
    public Node V6()
    {
        // Square brackets in the line mark the word to be called, and others lists two wrong words
        // in one string, parted by a comma. The answer must not be among them. The five calls ask
        // for the five words of the lesson, once each.
        static QuestionPage Call(string line, string others, string told, Node page, Node waits, params IReadOnlyList<IPiece?> then)
        {
            // Added last, the waiting picture lies over whatever the page already shows. The page
            // handed in is changed itself, so give each call a page of its own.
            page.Add(waits);
            // Instead must point to the very node that was added above, not to a like one, for
            // this is how the waiting picture is known. It stands before the pieces in then, which
            // take its place.
            return ToRead(line, others, told, page, [new Instead { of = waits }, .. then]);
        }
        // What should stay goes into the page, and what should give way goes into waits: the house
        // remains when the wood grows over it, while the mouse is drawn anew in another pose. The
        // planted acorn lands at .35 and leaves at .4, just when the tree appears, already shrunk
        // to .1; the mouse follows at .8, before the tree is full grown at .9. In the wood i * 5 %
        // 14 fills each of fourteen columns once, so i = 3 stands at -760, and later trees are
        // lower and bigger to look nearer.
        return Speaking(AskOnPages(Place.Forest, "mouse",
            Call("I can't reach the apple. Call the [deer]!", "acorn, badger", "Now I can reach it!", Woods(Mood.Day, 1.4f, 200,
                Pic("🌳", -480, 90, 1050)),
                AsOne(Pic("🍎", -330, 270, 190), Friend("mouse", -30, Pose.PointUp, 1.2f, -360)),
                Friend(Deer, 20, Pose.Stand, 1.5f, -360),
                Friend("mouse", -50, Pose.Hold, .75f, 170, "🍎").Meant()),
            Call("It's cold! I need a big, soft tail. Call the [squirrel]!", "badger, deer", "Her big tail is so warm!", View(Place.Forest, Mood.Night | Mood.Snow, 1.5f, -200, 50),
                Friend("mouse", -300, Pose.Stand, 1.6f, -360).Feels(Feeling.Sad).Trembles(),
                Pic("squirrel stands", -330, -10, 900).Floating(), Friend("mouse", 20, Pose.Hug, 1, -360).Feels(Feeling.Happy)),
            Call("It's evening. Wake up the [badger]!", "squirrel, acorn", "Good evening, Badger!", Woods(Mood.Evening, 1.6f, 100,
                Hole(-130)),
                AsOne(Pic("💤", -110, -60, 300), Friend("mouse", -720, Pose.Shout, 1.1f, -360)),
                Friend(Badger, -130, Pose.Wave, 1.5f, -390), Friend("mouse", -720, Pose.Laugh, 1.1f, -360)),
            Call("I want to grow a tree. Plant one [acorn]!", "badger, deer", "A tree! I'm up in a tree!", View(Place.Meadow, 1.4f, -100, 40,
                Pic("🕳️", -200, -290, 420).Floating()),
                Friend("mouse", -560, Pose.Point, 1.3f, -350),
                Pic(TheAcorn, -200, 500, 260).Moves(-200, -260, 0, .35f).Leaves(.4f),
                Pic("🌳", -200, 70, 800).Grows(.1f, 0, .02f).Grows(1, .4f, .5f).Appears(.4f),
                Friend("mouse", -200, Pose.Cheer, .9f, 160).Floating().Meant().Appears(.8f)),
            Call("One tree isn't enough. I want a whole [forest]!", "squirrel, acorn", "So many trees! Where is my house?", View(Place.Meadow, Mood.Evening, 1.4f, 160, 40,
                Pic("🏠", -560, 40, 520)),
                AsOne(Pic("🌳", -60, -10, 640), Friend("mouse", 290, Pose.Explain, 1.1f, -350)),
                AsOne(Enumerable.Range(0, 14).Select(i => Pic(i % 3 == 1 ? "🌳" : "🌲", -860 + i * 5 % 14 * 100, 90 - i * 13, 480 + i * 14).Comes(i * .05f))),
                Friend("mouse", 60, Pose.Shoulders, 1, -380).Feels(Feeling.Surprised))));
    }

    // Squirrel can't swim, but she has a friend with long legs.
    public Node V7() => SpellThem((Words[3], "b"), (Words[1], "e")).AndThere(
        (WithLetters(new(Place.River, Mood.Evening), Friend(TheSquirrel, -560, Pose.Stand, 1.1f, BehindLetters).Feels(Feeling.Sad)),
            Spelled(230, Pic(Deer, 0, 250, 560)),
            View(Place.River, Mood.Evening, 1.4f, -100, 40,
                Friend(Deer, 160, Pose.Stand, 1.9f, -390).Moves(-60, -390, .2f, 2),
                Friend(TheSquirrel, 350, Pose.Cheer, .9f, 40).Moves(130, 40, .2f, 2).Meant(),
                Flat("water", 0, -480, 2000, 420, Color.Blue.Fade(.5f), 0))),
        (WithLetters(new(Place.Forest, Mood.Night), Friend("mouse", -560, Pose.PointUp, 1.2f, BehindLetters).FacingRight()),
            Spelled(230, Pic(TheAcorn, 0, 160, 300)),
            Woods(Mood.Day, 1.6f, 200,
                Pic(TheAcorn, 300, -200, 400).Wobbles(8, .3f),
                Friend("mouse", -330, Pose.Head, 1.6f, -370, wears: "🎩").Feels(Feeling.Happy))));

    // One acorn falls, and is on its way until spring.
    public Node V8()
    {
        // An acorn that drops in from above starts at y 700 and needs .3 to land: at 370 on the
        // deer's head, at 40 in the soup and at -70 in the shoe. A new landing place should keep
        // to that time if sounds are tied to it, as the splash is.
        static Node Acorn(float x, float y, float size = 200) => Pic(TheAcorn, x, y, size);
        // Only its hat looks out.
        static Node Buried() => Group("buried", 230, -170, 500, 240, new Mask(), Acorn(0, -90, 420));
        // The bush follows the animal at the same x and covers most of it. Its height is fixed at
        // -250, so an animal shows more or less through its own y and through the size of the
        // bush: the deer needs 620, the others 440 or less. AsOne makes one piece of the two, as a
        // Spot takes a single closed picture.
        static Node Hidden(string who, float x, Pose pose, float size, float y, float bush) => AsOne(Friend(who, x, pose, size, y), Near("bush", x, -250, bush));
        // Used on the two pages where the badger is a wrong answer, hence no pieces for an opened
        // state. Spot is needed here because Other is given a sprite, not a built picture like
        // Hidden.
        static Node HiddenBadger(float x) => Spot("badger", x, -150, 420, 440, Hidden(Badger, x, Pose.Sit, 1, -220, 440));
        // Ten questions follow one acorn from the fall to the sprout, so their order is the story.
        // Answers must equal a Spot's name on the page. Pages followed by Or write out
        // QuestionPage, because a bare new(...) cannot take a call after it. Buried masks an acorn
        // of 420 to a window of 240 whose top edge meets the acorn's, so the hat shows. In the
        // farewell, thirty acorns fill five rows of six, odd rows shifted by half a step: i = 7
        // lies at -720 + 140 + 70 = -510, y 110, turned by -16.
        return Closing(Speaking(AskOnPages(Place.Forest, "owl",
            new QuestionPage("Plop! It's brown, and it has a little hat.", "acorn", Woods(Mood.Evening, 1.5f, -200,
                Pic("autumn tree", -480, 150, 1250), Pic("autumn tree", 320, 130, 1250),
                Spot("acorn", 80, 40, 300, 340, Acorn(80, 40, 320), Acorn(80, 40, 320).Moves(-40, -240, .1f, .35f).Sounds("fx:bounce", .45f).Wobbles(20, .5f)),
                Other("owl", "🦉", 420, 190, 300).Meant(),
                Other("mushroom", "🍄", -330, -210, 330))).Or("🍂"),
            new("Now it's on a head with branches!", "deer", Woods(Mood.Day, 1.3f, 200,
                HiddenBadger(-230),
                Spot("deer", 230, -40, 460, 700, Hidden(Deer, 230, Pose.Stand, 1.5f, -300, 620),
                    Friend(Deer, 230, Pose.Laugh, 1.7f, -350), Acorn(230, 700).Moves(235, 370, 0, .3f), Near("bush", 230, -330, 620)),
                Spot("squirrel", 740, -150, 420, 440, Hidden(TheSquirrel, 740, Pose.Sit, .9f, -260, 440)))),
            new("It's rolling into a dark hole. Who lives there?", "badger", View(Place.Hills, Mood.Night, 1.5f, -100, 50,
                Other("squirrel", TheSquirrel, -290, -130, 480),
                Spot("badger", 260, -130, 480, 480, Pic(Badger, 260, -130, 480),
                    Hole(330), Friend(Badger, 330, Pose.Hold, 1.4f, -350, TheAcorn)),
                Other("deer", Deer, 770, -120, 500))),
            new QuestionPage("Badger is cooking. Splash! It's in his hot …", "soup", View(Place.Cave, Mood.Evening, 1.5f, 160, -40,
                Friend(Badger, 660, Pose.Stand, 1.6f, -330),
                Views.LongTable(-220, "#FF9F7A"),
                Spot("soup", 280, -60, 460, 420, Pic("🍲", 280, -60, 460),
                    Acorn(280, 700).Moves(280, 40, 0, .3f).Moves(-300, 330, .4f, .6f).Sounds("fx:splash", .3f), Pic("🍲", 280, -60, 460), Pic("splash", 280, 190, 460).Comes(.3f).Leaves(.9f)),
                Other("ice cream", "🍦", -130, -120, 330))).Or("🧃", "🥛"),
            new QuestionPage("Now it's in something that Bear wears on his foot.", "shoe", View(Place.Street, Mood.Snow, 1.3f, -200, 40,
                Spot("shoe", -110, -200, 480, 360, Pic("👞", -110, -190, 480),
                    Friend("bear", 430, Pose.Explain, 1.5f, -370).Feels(Feeling.Surprised), Acorn(-110, 700).Moves(-190, -70, 0, .3f), Pic("👞", -110, -190, 480).Wobbles(10, .2f)),
                Other("hat", "🎩", 780, -180, 360))).Or("🧤", "🧣"),
            new QuestionPage("Who has a big tail and is running after it?", "squirrel", Woods(Mood.Evening, 1.8f, 260,
                HiddenBadger(-290),
                Spot("squirrel", 270, -150, 420, 440, Hidden(TheSquirrel, 270, Pose.Sit, .9f, -260, 440),
                    Friend(TheSquirrel, 220, Pose.Run, 1.4f, -350), Acorn(20, -270, 170).Moves(-60, -270, 0, .8f).Turns(300, 0, .8f)),
                Spot("deer", 740, -130, 420, 500, Hidden(Deer, 740, Pose.Stand, 1, -270, 420)))),
            new QuestionPage("It's lost among lots of trees. Where is it?", "forest", View(Place.River, 1.2f, 0, 20,
                Other("house", "🏠", -290, -140, 380),
                Spot("forest", 230, -40, 640, 620, Pic(Forest, 230, -50, 700), Pic(Forest, 230, -50, 700),
                    Friend(TheSquirrel, 230, Pose.Shoulders, .8f, -350).Feels(Feeling.Surprised),
                    AsOne(SideBySide(3, 230).Select((x, i) => Pic("❓", 230 + x, 350, 150).Comes(.2f + i * .3f)))),
                Other("island", "🏝️", 780, -180, 370))).Or("⛰️"),
            new QuestionPage("Who is jumping over it with long, thin legs?", "deer", Woods(Mood.Night, 1.4f, -160,
                Acorn(60, -270, 170),
                Other("squirrel", TheSquirrel, -290, -170, 380),
                Spot("deer", 380, -60, 460, 600, Friend(Deer, 380, Pose.Stand, 1.4f, -350), Friend(Deer, 380, Pose.Jump, 1.4f, -350).Moves(110, -250, .1f, .5f)),
                Other("badger", Badger, 780, -160, 420))).Or("🦔"),
            new QuestionPage("It has a little hat, and it's sleeping under the snow.", "acorn", View(Place.Forest, Mood.Snow, 1.5f, 200, 50,
                Other("shoe", "👞", -270, -170, 380),
                Spot("acorn", 230, -170, 460, 380, Buried(),
                    Buried(), Friend(TheSquirrel, 230, Pose.Sit, 1, 700).Moves(230, -105, .1f, .4f).Meant(), Pic("❓", 480, 130, 200).Comes(.7f)),
                Other("mushroom", "🍄", 740, -150, 400),
                AsOne(new[] { -270, 230, 740 }.Select(x => Pic("snowdrift", x, -270, 560))))).Or("🥚"),
            new QuestionPage("It's spring! The acorn has two green leaves.", "little tree", View(Place.Meadow, 1.4f, 200, 40,
                Other("tulip", "🌷", -270, -150, 420),
                Spot("little tree", 200, -130, 440, 440, AsOne(Pic("🌱", 200, -90, 400), Acorn(200, -240, 230)),
                    Pic("🌳", 200, -10, 740).Grows(.2f, 0, .02f).Grows(1, .1f, .7f), Friend(TheSquirrel, 200, Pose.Cheer, .8f, -350).Moves(200, 90, .1f, .7f).Meant()),
                Other("strawberry", "🍓", 700, -150, 380))).Or("🥕"))), Grows.Tree)
            .Ends("owl", "One acorn did all this!")
            .Farewell(([(TheSquirrel, "A hundred new acorns! Where can I hide them?")], Woods(Mood.Evening, 1.4f, -100,
            [
                Pic("autumn tree", -300, 110, 1250),
                .. Enumerable.Range(0, 30).Select(i => Acorn(-720 + i % 6 * 140 + i / 6 % 2 * 70, 20 + i / 6 * 90, 100).Turned(i * 37 % 50 - 25)),
                Friend(TheSquirrel, -60, Pose.Explain, 1.3f, -360),
                Friend(Badger, 420, Pose.Laugh, 1.1f, -350),
                Friend(Deer, 760, Pose.Laugh, 1.3f, -350),
            ])));
    }
}
