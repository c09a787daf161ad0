/*
 * Gives lesson C5_L23 its words, phrases and drawn sprites, and builds the tasks V3 to V7 from
 * them. Paint registers the sprites at module load, and scenes then call them up by name, as Chips
 * does with "one chip". There are two tables in different orders: V3, V5 and V7 follow the four
 * Words, while V6 follows the five foods. Lists about the same items are matched by position
 * alone, so a new item must go into each of them at the same place.
 */
namespace Kestova.Camps;

/// <summary>How corn becomes popcorn, and what happens without a lid.</summary>
public sealed partial class C5_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("From corn to popcorn", "🍿");

    /// <summary>
    /// Eight entries, as many as in Hosts. The fourth of both, the restaurant and Panda, fit the
    /// talk in V4.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Farm,
        Place.Market,
        Place.Restaurant,
        Place.Classroom,
        Place.Farm,
        Place.Kitchen,
        Place.Meadow,
    ];

    public override string[] Hosts => ["pip", "pip", "bear", "panda", "owl", "pip", "fox", "pip"];

    /// <summary>
    /// Names of looks, used by the words and by the scenes, so a picture can be exchanged here for
    /// both. The words a child picks, such as "popcorn" in V5, are separate strings and don't
    /// follow a change here.
    /// </summary>
    const string Popcorn = "🍿", TheChips = "🍟", Ketchup = "ketchup", Wheat = "wheat";

    /// <summary>
    /// The order matters: V3 and V7 give Words.Retold one new line for each word by position, and
    /// their scenes follow the same order. Put a word in the middle, and all those lists have to
    /// shift with it.
    /// </summary>
    public override Word[] Words =>
    [
        new("popcorn", Popcorn, "Popcorn comes from corn."),
        new("chips", TheChips, "Chips come from potatoes."),
        new("ketchup", Ketchup, "Ketchup comes from tomatoes."),
        new("wheat", Wheat, "Bread comes from wheat."),
    ];

    /// <summary>
    /// An entry is either a plain text or a text with the name of a picture.
    /// </summary>
    public override Phrase[] Phrases => [("First it was corn.", "🌽"), "Now it's popcorn!"];

    public override Phrase[] Tale => ["Pip forgets the lid.", "Pop, pop, pop!", "It snows popcorn in the kitchen, and Bear stands there with his mouth open."];

    /// <summary>
    /// The runtime calls this once when the module loads, before other code in it can ask for a
    /// sprite. For that it must stay static, without parameters, and visible inside the assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Path numbers are canvas pixels with y running down, unlike in the scenes, where y runs
        // up. The dome ends at 330 and the brim starts at 322, and the knob reaches down to 190
        // over a dome that starts at 180. These overlaps keep gaps from showing between the parts.
        Sprite.Paint(LidOfPot, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 30 330 Q 60 190 256 180 Q 452 190 482 330 Z", "#F2735F", "#C93E35");
            Drawn.Fill(canvas, "M 16 322 H 496 Q 506 360 480 362 H 32 Q 6 360 16 322 Z", "#FF9683", "#D9503F");
            Drawn.Fill(canvas, "M 216 190 Q 210 120 256 118 Q 302 120 296 190 Z", "#3F4A6B", "#2B3350");
            Drawn.Line(canvas, "M 110 262 Q 170 220 250 216", "#FFC4B8", 14);
        });
        Sprite.Paint("too much ketchup", 512, Blot);
        Sprite.Paint("seed", 128, canvas =>
        {
            Drawn.Fill(canvas, "M 64 8 Q 124 40 112 92 Q 64 140 16 92 Q 4 40 64 8 Z", "#FFE06A", "#F0A21E");
            Drawn.Line(canvas, "M 40 84 Q 30 56 48 40", "#FFF6C8", 12);
        });
        // Three faces make the chip look solid: the front, a lighter top and a darker side. Top
        // and side are shifted by 12 to the right and 10 up and share their edges with the front,
        // so a corner must be changed in each face that uses it.
        Sprite.Paint("one chip", 256, canvas =>
        {
            Drawn.Fill(canvas, "M 100 12 H 156 V 236 Q 156 246 146 246 H 110 Q 100 246 100 236 Z", "#FFE37A", "#F5B431");
            Drawn.Fill(canvas, "M 100 12 L 112 2 H 168 L 156 12 Z", "#FFF4C2", "#FFEFA8");
            Drawn.Fill(canvas, "M 156 12 L 168 2 V 230 L 156 246 Z", "#E99F24", "#D98A1B");
        });
    }

    /// <summary>
    /// One sprite serves as the lid on a pot and, through wears, as a hat on Pip's head.
    /// </summary>
    const string LidOfPot = "lid of Pip's pot";

    /// <summary>
    /// Handed to Sprite.Paint as it is, so it has to take the canvas and return nothing. It paints
    /// for a canvas of 512, and the scenes scale it from 250 to 640.
    /// </summary>
    static void Blot(SkiaSharp.SKCanvas canvas)
    {
        // One closed outline that ends where it starts, at 20 290. The lower bulges are the drips,
        // and the light line is drawn after the fill so that it stays visible.
        Drawn.Fill(canvas,
            "M 20 290 Q 10 220 110 220 Q 130 150 220 180 Q 290 130 340 190 Q 440 180 450 250 Q 510 280 480 350 Q 470 420 440 360 Q 400 350 390 380 "
                + "Q 380 470 350 390 Q 260 370 210 390 Q 190 440 170 385 Q 90 390 80 360 Q 30 350 20 290 Z",
            "#FF6A52", "#D2322B");
        Drawn.Line(canvas, "M 130 256 Q 200 210 270 232", "#FFB3A3", 16);
    }

    /// <summary>
    /// Three lists run side by side in the order of Words: the new lines, the scenes that ask, and
    /// the scenes that show the answer. For the second word Dad cuts potatoes, and Chips(5, -10,
    /// -60, 330, -60) throws five chips .2 apart. The first flies over x 100, y 180 and lands at x
    /// 280 at .9; the last lands at 1.7. The answer then has Fox with a big portion.
    /// </summary>
    public Node V3() => TellAndAsk(Words.Retold(
        ("", "Corn is jumping in the pot. What do we get?"),
        ("", "Dad is cutting potatoes. What is he making?"),
        ("", "Tomatoes go into a bottle. What do we get?"),
        ("", "What does the baker need for his bread?")),
    [
        // It's so hot that it pops in the field.
        Told(new(Place.Farm), Corn(-370, 30, 600),
            AsOne(Enumerable.Range(0, 7).Select(i => Pic("pop", -320, 170, 130).Appears(.1f + i * .3f).Moves(-120 + i % 3 * 40, 380 - i % 2 * 70, .1f + i * .3f, .35f).Moves(150, 60, .45f + i * .3f, .35f).Leaves(.9f + i * .3f))),
            Friend("pip", 170, Pose.Hold, 1.55f, -480, Popcorn).Feels(Feeling.Laughs).Looks(-8, 6)),
        Told(new(Place.Kitchen, Mood.Evening), Friend("dad", -330, Pose.Hold, 1.5f, -560, "🔪").FacingRight(), TableEdge(-230, "#E9A66B").Sized(1.4f).At(0, 92),
            Pic("🥔", -10, -160, 270), Chips(5, -10, -60, 330, -60), Pic(TheChips, 350, -100, 430)),
        // As others do with grapes.
        Told(new(Place.Garden), Friend("fox", -260, Pose.Dance, 1.3f, -260).Bobs(0, 60, .2f).Bobs(0, 60, .8f).Bobs(0, 60, 1.4f).Feels(Feeling.Laughs),
            Tomatoes(-260, -190, 5, 190), Pic("scenery/open pot front", -260, -270, 900), Pic(Ketchup, 390, -120, 560)),
        Told(new(Place.Farm, Mood.Evening), AsOne(SideBySide(5, 330).Select((x, i) => Pic(Wheat, x, -40, 760).Wobbles(4, .2f + i * .1f))),
            Friend("bear", 0, Pose.Eat, 1.6f, -560, "🍞").Feels(Feeling.Yummy)),
    ],
    [
        // What was small is too much now.
        View(Place.Kitchen, Mood.Evening, 1.4f, 0, 40, Heap(-250, 1500, 30), Pic(Popcorn, 0, -120, 560), Friend("pip", 0, Pose.Cheer, .9f, 60).Meant().Feels(Feeling.Laughs).Comes(.4f), Snow(13)),
        View(Place.Restaurant, 1.5f, 0, 40, Friend("fox", -700, Pose.Cheer, 1.15f, -440).FacingRight(), TableEdge(-300, "#F2647A"), Pic(TheChips, 0, -30, 640), Chips(9, 0, 200, 560, -210)),
        View(Place.Park, 1.5f, 0, 40, Friend("fox", -560, Pose.Hold, 1.3f, -450, "🌭").FacingRight().Feels(Feeling.Surprised, .8f), Pic(Ketchup, 0, -60, 660).Moves(-200, 270, .1f, .3f).Turns(120, .1f, .3f).Grows(.7f, .1f, .3f),
            Pic("too much ketchup", -560, 250, 360).Comes(.6f)),
        View(Place.Farm, Mood.Evening, 1.4f, 0, 40, AsOne(new[] { -170f, 170 }.Select(x => Pic(Wheat, x, -60, 740).Wobbles(8, .3f))), Friend("mouse", -640, Pose.Dance, 1.3f, -430), Pic("🍞", 640, -200, 430).Comes(.5f)),
    ]);

    /// <summary>They fly there in a bow.</summary>
    static Node Chips(int count, float x, float y, float toX, float toY) => AsOne(Enumerable.Range(0, count).Select(i => Pic("one chip", x, y, 190).Turned(i * 37 % 90 - 45)
        .Moves((x + toX) / 2 + i % 3 * 60 - 60, Math.Max(y, toY) + 240 - i % 4 * 50, .1f + i * .2f, .4f).Moves(toX + i % 3 * 50 - 50, toY, .5f + i * .2f, .4f)));

    /// <summary>
    /// The distance is three quarters of a tomato, so neighbours overlap by a quarter: at size 190
    /// they are 142.5 apart. Every second one lies 30 higher.
    /// </summary>
    static Node Tomatoes(float x, float y, int count, float size) => AsOne(SideBySide(count, size * .75f).Select((side, i) => Pic("🍅", x + side, y + i % 2 * 30, size)));

    /// <summary>
    /// Lets V3 write its scenes in the usual coordinates and then shrinks them as one to .74. What
    /// must still fill the whole width has to be enlarged first. Dad's table does so with 1.4, as
    /// 1.4 * .74 is a little over 1. Its At(0, 92) brings the edge back to where it was: -230 * 1.4
    /// + 92 = -230.
    /// </summary>
    static Node Told(Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1.3f, 0, 50, AsOne(with).Sized(.74f).At(-40, -80));

    /// <summary>
    /// The index of a food is its number throughout V6: Tricks, the eaters and the places on the
    /// field follow this order, and row and the slots refer to it. Move an entry here, and those
    /// lists must change too. From names what the food is made of and becomes the name of its
    /// place.
    /// </summary>
    static readonly (string Food, Sprite Looks, string From, Sprite Was, string Line)[] foods =
    [
        ("chips", PictureOf("chips"), "potato", "🥔", "First it was a potato. Now it's chips!"),
        ("popcorn", PictureOf("popcorn"), "corn", "🌽", "First it was corn. Now it's popcorn!"),
        ("ketchup", PictureOf("ketchup"), "tomato", "🍅", "First it was a tomato. Now it's ketchup!"),
        ("bread", "🍞", "wheat", Wheat, "First it was wheat. Now it's bread!"), ("cheese", "🧀", "milk", "🥛", "First it was milk. Now it's cheese!"),
    ];

    // Everybody has a trick of their own.
    static Node[] Tricks(float at) =>
    [
        View(Place.Restaurant, 1.5f, 0, 40, Friend("fox", -360, Pose.Jump, 1, -70).Bobs(0, 50, .1f, .35f).Bobs(0, 50, 1, .35f).Feels(Feeling.Laughs), TableEdge(-250, "#F2647A"),
            Pic("🥔", -360, -180, 360).Wobbles(8, .4f), Chips(22, -230, -60, 420, 40), Pic(TheChips, 420, -70, 520)),
        View(Place.Mountains, Mood.Evening, 1.4f, 0, 40, Friend("🐉", -520, Pose.Cheer, 1.6f, -430).FacingRight(), Corn(130, 40, 560),
            AsOne(Enumerable.Range(0, 14).Select(i => Pic("pop", 150, 60, 140).Appears(.3f + i * .12f).Moves(250 + i % 4 * 70, 420 - i % 3 * 60, .3f + i * .12f, .35f).Moves(610 + i % 3 * 40, 40, .65f + i * .12f, .35f).Leaves(1.1f + i * .12f))),
            Pic(Popcorn, 640, -160, 500)),
        View(Place.Garden, 1.5f, 0, 40, Tomatoes(-230, -330, 5, 260), Friend("🐘", -230, Pose.Sit, 1.5f, -300).Bobs(0, 160, .1f, .4f).Bobs(0, 60, 1.1f, .3f),
            Pic(Ketchup, 330, -120, 560), Friend("owl", 730, Pose.Shrug, 1.15f, Feet).Feels(Feeling.Surprised), Pic("too much ketchup", 730, -200, 250).Comes(at)),
        View(Place.Hills, Mood.Evening, 1.4f, 0, 40, Pic("scenery/windmill", -60, 60, 980), Pic(Wheat, -620, -130, 620).Wobbles(6, .2f), Friend("bear", 620, Pose.Hold, 1.5f, -460, "🍞").Feels(Feeling.Hungry)),
        View(Place.Kitchen, Mood.Night, 1.5f, 0, 40, Friend("mouse", 190, Pose.Cheer, 1, 75).Feels(Feeling.Laughs), TableEdge(-300, "#8FB7E8"), Pic("🥛", -430, -60, 560), Pic("🧀", 250, -110, 560)),
    ];

    /// <summary>
    /// The first argument is the picture before the talk starts. After it Panda asks or explains
    /// and Fox answers, a picture for each line. The three lines about shop, potatoes and tomatoes
    /// leave the table and so use View directly.
    /// </summary>
    public Node V4() => TalkInPictures(Plateful(),
        ("panda", "Fox, do you like vegetables?", AtTable(1.5f, 0, [Friend("panda", -430, Pose.Eat, 1.6f, -620, "🥦").FacingRight().Feels(Feeling.Yummy), Friend("fox", 430, Pose.Refuse, 1.5f, -560).Feels(Feeling.Yucky)])),
        ("fox", "No, I don't. I like chips with ketchup.", AtTable(1.8f, 200, [Friend("fox", 0, Pose.Eat, 1.8f, -720, TheChips).Feels(Feeling.Yummy)], Pic(Ketchup, -520, -80, 480), Pic(TheChips, 560, -130, 380))),
        ("panda", "And where do chips come from?", AtTable(1.7f, -200, [Friend("panda", -260, Pose.Point, 1.75f, -700).FacingRight()], Pic(TheChips, 430, -70, 520))),
        ("fox", "From the shop!", View(Place.Shop, 1.4f, 0, 40, Friend("fox", 0, Pose.PointUp, 1.45f, -440).Feels(Feeling.Proud))),
        ("panda", "No, Fox! They come from potatoes.", View(Place.Farm, 1.5f, 0, 60, Friend("panda", -400, Pose.Dig, 1.4f, -430).FacingRight(),
            Pic("🥔", 150, -250, 360).Wobbles(8, .3f), Pic("🥔", 400, -290, 280), Friend("fox", 720, Pose.Mouth, 1.1f, -400).Feels(Feeling.Surprised))),
        ("fox", "Oh! And ketchup?", AtTable(1.9f, 100, [Friend("fox", 170, Pose.Think, 1.8f, -720).Looks(-8, -4)], Pic(Ketchup, -380, -20, 600))),
        ("panda", "It comes from tomatoes.",
            View(Place.Garden, Mood.Evening, 1.5f, 0, 60, AsOne(new[] { -700f, -380, 360, 700 }.Select((x, i) => Pic("🍅", x, -250 + i % 2 * 30, 330))), Friend("panda", 0, Pose.Hold, 1.35f, -430, "🍅").Feels(Feeling.Happy))),
        ("fox", "Then I eat vegetables every day!", AtTable(1.7f, 0, [Friend("fox", 0, Pose.Cheer, 1.7f, -660).Feels(Feeling.Proud)], Pic(TheChips, -560, -110, 430), Pic(Ketchup, 560, -80, 480))));

    /// <summary>
    /// The order makes the depth: guests sit behind the table edge, and the food stands in front of
    /// it. That is why guests have a list of their own; a friend passed as food would stand before
    /// the table.
    /// </summary>
    static Node AtTable(float zoom, float x, Node[] guests, params IEnumerable<IPiece?> food) => View(Place.Restaurant, zoom, x, 60, [.. guests, TableEdge(-250, "#F2647A"), .. food]);

    /// <summary>
    /// Both friends are set as low as -600, because the table edge hides their lower part.
    /// </summary>
    static Node Plateful() => AtTable(1.3f, 0, [Friend("panda", -520, Pose.Laugh, 1.5f, -600), Friend("fox", 520, Pose.Mouth, 1.5f, -600).Feels(Feeling.Worried)], Pic("🥦", 0, -70, 560));

    /// <summary>
    /// Four riddles in the order of Words. The answer of a page must also be among the three texts
    /// given to Boards, and the pieces after these show what happens on the right choice.
    /// </summary>
    public Node V5()
    {
        // Each of these nodes is used twice, in the scene and as the one an Instead replaces, so
        // it has to be the same object in both. The lid that flies off starts at the same -200, 40
        // and 560 as this one, so no jump is seen when they change.
        Node empty = Friend("fox", -330, Pose.Hold, 1.4f, -460, "plate").Feels(Feeling.Hungry), clean = Friend("owl", -330, Pose.Think, 1.45f, -430), asks = Friend("mouse", -700, Pose.Think, 1.1f, Feet).FacingRight(), lid = Lid(-200, 40, 560);
        // On the page with the chips TableEdge comes a second time after the eating fox. He is
        // drawn later than the first edge and would otherwise stand in front of the table.
        return AskOnPages(Place.Kitchen, "owl",
            new("It jumps, and it goes pop!", "popcorn", View(Place.Kitchen, 1.4f, 0, 40, [BigPot(-200, .85f), lid, .. Boards("popcorn", ["popcorn", "chips", "ketchup"],
                new Instead { of = lid }, Lid(-200, 40, 560).Moves(-700, 330, .1f, .5f).Turns(60, .1f, .5f),
                AsOne(Enumerable.Range(0, 9).Select(i => Pic("pop", -200, 30, 150).Moves(-700 + i * 125, 330 - i * 5 % 4 * 90, .1f + i * .1f, .5f))))]), "Pop! Popcorn is everywhere."),
            new("They're long, yellow and salty.", "chips", View(Place.Restaurant, 1.4f, 0, 40, [empty, TableEdge(-340, "#F2647A"), .. Boards("chips", ["ketchup", "wheat", "chips"],
                new Instead { of = empty }, Friend("fox", -330, Pose.Eat, 1.5f, -580, TheChips).Feels(Feeling.Yummy), TableEdge(-340, "#F2647A"), Pic(TheChips, -740, -210, 360).Comes(.3f), Pic(TheChips, 130, -210, 360).Comes(.5f))]), "Mmm! Fox has chips."),
            new("It was a tomato. Now it's in a bottle.", "ketchup", View(Place.Park, 1.5f, 0, 40, [clean, .. Boards("ketchup", ["popcorn", "ketchup", "wheat"],
                new Instead { of = clean }, Friend("owl", -330, Pose.Shrug, 1.45f, -430).Feels(Feeling.Surprised),
                Pic("too much ketchup", -330, -190, 330).Comes(.1f), Pic(Ketchup, 130, 100, 380).Turned(75))]), "Oh no! Ketchup!"),
            new("It's golden, and we make bread from it.", "wheat", View(Place.Garden, Mood.Evening, 1.4f, 0, 40, [asks, .. Boards("wheat", ["wheat", "chips", "popcorn"],
                new Instead { of = asks }, Friend("mouse", -700, Pose.Hold, 1.1f, Feet, "🍞").FacingRight(),
                AsOne(Enumerable.Range(0, 4).Select(i => Pic(Wheat, -460 + i * 230, 90, 1000).Grows(.2f, 0, .02f).Grows(1, .1f + i * .15f, .7f))))]), "The wheat is as high as a house."));
    }

    // What it was stands in the field again, and whoever wanted to eat it looks at it.
    public Node V6()
    {
        const string ask = "Where does it all come from? Bring everything back!";
        // In the order of foods: Fox gets the chips, Pip the popcorn, Owl the ketchup, Bear the
        // bread and Mouse the cheese.
        string[] eaters = ["fox", "pip", "owl", "bear", "mouse"];
        // The .9 is the moment the ketchup hits Owl in the elephant's trick, and the other four
        // tricks don't use it.
        var (part, tricks) = (new C5_L23_V6(), Tricks(.9f));
        // Which food lies where, from left to right: bread, chips, cheese, ketchup, popcorn. It
        // must hold each index of foods once. No number equals its own position, so no food lies
        // straight below its place.
        int[] row = [3, 0, 4, 2, 1];
        // i numbers the home and food picks the look. The foods lie 320 apart, from x -640 to 640,
        // and are later fetched by the name "item" with this i.
        Node[] homes = [.. row.Select((food, i) => DropQuiz.Lying(foods[food].Looks, i, -640 + i * 320, -240, 250))];
        // Places stand 355 apart and are 345 wide, so 10 stays free between them. The first group
        // is what the food was: the potato has earth under it, the milk stands smaller beside a
        // cow, and null means nothing extra for the rest. The second group has the eater cheering
        // over the finished food.
        Node[] places = [.. foods.Select((f, i) => LookFirst.Goal(f.From, -710 + i * 355, 110, 345, 440,
            AsOne(f.From == "milk" ? Pic("🐄", 20, 60, 400) : null, i == 0 ? Oval(0, -150, 380, 110, "#8A5A3C", "#6B4632") : null, f.From == "milk" ? Pic(f.Was, -90, -90, 230) : Pic(f.Was, 0, 0, 380)),
            AsOne(Friend(eaters[i], 0, Pose.Cheer, .6f, -70).Meant(), Pic(f.Looks, 0, -30, 300, new PopUp()))))];
        // The slot gets the index of the food, not of the home. This is the second number in the
        // pairs given to Ask.
        foreach (var (i, place) in places.Index()) place.Add(new InventorySlot { slotIdx = i });
        (part.dragItemsList, part.slotItemsList) = ([.. homes.Select((home, i) => home[$"item {i}"])], places);
        // The first half shows for each food who speaks, the line and the trick; the second half
        // has the dragging. An Ask pairs home and place: the bread lies in home 0 and is food 3,
        // so its pair is "0,3". The homes come after the table edge, so that the foods lie on the
        // table and not behind it.
        var scene = LookFirst.InHalves(part, Place.Farm, [.. foods.Select((f, i) => (eaters[i], f.Line, tricks[i]))],
            [.. row.Select((food, i) => Ask(ask, $"{i},{food}", "No, it doesn't come from that. Try again!"))],
            [Landscape(new(Place.Meadow, Mood.Evening), 1.6f, 0, 310), .. places, TableEdge(-330, "#E9A66B"), .. homes]);
        // The sign can be added just now, as it needs the finished scene. The part keeps a
        // reference to the very node that was added.
        part.wrongSign = scene.Add(WrongSign(200));
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return scene;
    }

    /// <summary>
    /// Five entries, the four words and a tomato that isn't in Words and so gets its own line here.
    /// The riddles, the scenes in ToldOn and the pictures in ThenUsed have five entries in the same
    /// order. The carrot and the cucumber are extra and have no riddle. In the popcorn scene every
    /// pop first flies halfway between the pot at x -100 and its goal, then comes down; the last
    /// one lands at 3.05.
    /// </summary>
    public Node V7() => Shadows(
        [
            .. Words.Retold(
                "Popcorn is corn that can jump.",
                "One potato makes lots of chips.",
                "Shake, shake … Too much ketchup!",
                "The wheat is dancing in the wind."),
            new("tomato", "🍅", "This tomato doesn't want to be ketchup.", ""),
        ], quick: true, besides: ["🥕", "🥒"], riddles: ["It was corn, and it went pop. Which shadow is it?", "They're long, and they come from a potato.", "Shake it! It's red.", "Bread comes from it.", "It's round, and it's running away."])
        .ToldOn(
            Told("popcorn", Place.Kitchen,
                Friend("pip", 620, Pose.Cheer, 1.4f, -500), BigPot(-100, .85f),
                AsOne(new[] { -760f, 310, -560, 400, -850, 250, -640, 830 }.Select((x, i) => Pic("pop", -100, 40, 150).Moves((x - 100) / 2, 340 - i % 3 * 80, .2f + i * .25f, .4f).Moves(x, -240 - i * 3 % 4 * 45, .6f + i * .25f, .7f)))),
            Told("chips", Place.Kitchen,
                Friend("dad", -520, Pose.Cheer, 1.5f, -620), TableEdge(-280, "#E9A66B"), Pic("🥔", -160, -170, 330), Pic(TheChips, 300, -80, 480), Chips(16, -140, -60, 640, -250)),
            Told("ketchup", Place.Restaurant,
                Friend("fox", -430, Pose.Cheer, 1.5f, -620).Feels(Feeling.Surprised), TableEdge(-280, "#8FB7E8"), Pic("🌭", 260, -240, 330), Pic("too much ketchup", 260, -210, 640).Comes(1),
                Pic(Ketchup, 260, 170, 400).Turned(-165).Bobs(0, 60, .2f).Bobs(0, 60, .7f)),
            Told("wheat", Place.Farm,
                AsOne(new[] { -620f, -330, 180, 470 }.Select((x, i) => Pic(Wheat, x, -120, 620).Turns(12, .2f + i * .1f, .6f).Turns(-12, 1 + i * .1f, .8f).Turns(8, 2 + i * .1f, .6f))), Friend("mouse", -80, Pose.Dance, 1.2f, Feet)),
            Told("tomato", Place.Kitchen,
                Friend("panda", -620, Pose.Hold, 1.2f, -430, Ketchup).FacingRight(), RunningTomato().Moves(330, 0, .3f, 2.6f)))
        // By the light of the fridge at night everything comes alive.
        .In(Mood.Night).WithoutCards(Oval(0, 235, 2300, 640, "#FFF0B840"), Oval(0, 235, 2050, 520, "#FFF8DC", "#FFE9AE"))
        .ThenUsed(
            AsOne([Pic(Popcorn, 0, 0, 403), .. Enumerable.Range(0, 5).Select(i => Pic("pop", 0, 120, 90).Moves(-200 + i * 100, 190 - Math.Abs(i - 2) * 70, .1f + i * .08f, .4f))]),
            AsOne(Pic(TheChips, 0, 0, 403), Chips(6, 0, 60, -160, -110)),
            AsOne(Pic("too much ketchup", -60, -160, 330).Comes(.3f), Pic(Ketchup, 0, 20, 403).Turns(-50, .1f, .3f)),
            AsOne(Pic(Wheat, -60, 0, 403).Turns(12, .1f, .4f).Turns(-12, .6f, .5f), Pic("🍞", 110, -110, 190).Comes(.4f)),
            RunningTomato().At(0, 170).Sized(.9f));

    // It has legs now.
    static Node RunningTomato() => AsOne(
        Stroke("M -50 0 L -90 90 L -130 90 M 50 0 L 110 70 L 150 50", 26, "#7A2B22").At(0, -300),
        Pic("🍅", 0, -180, 360).Floating(),
        Oval(-50, -160, 80, 96, Color.White), Oval(50, -160, 80, 96, Color.White), Oval(-66, -160, 34, 44, Color.Ink), Oval(34, -160, 34, 44, Color.Ink),
        Oval(0, -255, 60, 50, "#7A2B22")).Bobs(0, 40, .3f, .2f).Bobs(0, 40, .8f, .2f).Bobs(0, 40, 1.3f, .2f);

    /// <summary>
    /// Chosen over the other Told by the word in front of the place. It leaves the scene at full
    /// size and adds the sign with the word last, so nothing in the scene covers it. The upper
    /// right corner, around x 640 and y 420, should stay free for it.
    /// </summary>
    static Node Told(string word, Place place, params IEnumerable<IPiece?> with) => View(place, 1.3f, 0, 40, [.. with, Sign(word, 640, 420, 90)]);
}
