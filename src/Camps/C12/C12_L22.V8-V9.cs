/*
 * Holds two exercises in the snow and the pieces they are drawn from. The snowball is painted in
 * code and registered when the module loads, so that Pic can ask for it by name; Snowman stacks it
 * and stops after a given number of pieces. V8 teaches six words on pages with a growing row of
 * cards, and then plays a game of pairs that LargePairs builds from the same array. V9 sets ten
 * sentences with changing pictures and gives its part ten scenes from Builders, in which the
 * snowman is put together. In V8 the text of a word is also a key, which Row and the jokes in
 * LargePairs spell out again.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Words lie in the snow, and friends make somebody of it.
public sealed partial class C12_L22
{
    /// <summary>
    /// PaintSnow registers the picture under this name and each Pic of a snowball asks for it, so
    /// both sides have to use the constant.
    /// </summary>
    const string Snowball = "large ball of snow";

    /// <summary>
    /// The runtime calls a module initializer by itself, before other code of the module is used,
    /// so the name is registered before a scene can ask for it. In return the method must stay
    /// static, without parameters or result, and reachable from the whole module.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintSnow() => Sprite.Paint(Snowball, 512, canvas =>
    {
        // The light sits up and to the left of the ball's centre, since y runs downwards on this
        // canvas. The two centres are about 122 apart, so the far edge of the ball is about 372
        // away from the light: within the radius of 400, and close to the last, darkest colour.
        using var light = SKShader.CreateRadialGradient(new(180, 160), 400, [SKColors.White, (Color)"#EDF4FF", (Color)"#9DB9E6"], [0, .5f, 1], SKShaderTileMode.Clamp);
        // Shader and paints hold native memory; using frees them at the end of each painting, in
        // reverse order, so the paint goes before the shader it uses.
        using var snow = new SKPaint { IsAntialias = true, Shader = light };
        // A radius of 250 in a picture of 512 leaves 6 free on each side, so the smooth edge is
        // not cut off.
        canvas.DrawCircle(256, 256, 250, snow);
        // The blur takes the hard outline from the dents, so that they look like hollows and not
        // like spots.
        using var dent = new SKPaint { IsAntialias = true, Color = (Color)"#B9CDED70", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7) };
        // DrawOval takes radii, not widths: the first dent is 52 wide and about 31 high. The dents
        // stay well inside the ball, the outermost ending about 178 from its centre, so the blur
        // does not run over the edge.
        foreach (var (x, y, size) in new[] { (140f, 300f, 26f), (330, 150, 20), (370, 330, 30), (230, 410, 22), (230, 220, 16) }) canvas.DrawOval(x, y, size, size * .6f, dent);
    });

    // So many pieces he has by now. The last are his scarf and his hat.
    static Node Snowman(float x, float y, float size, int pieces) => Group("snowman", x, y, 0, 0, new Node[]
    {
        Pic(Snowball, 0, 180, 430), Pic(Snowball, 0, 440, 320), Pic(Snowball, 0, 640, 250),
        AsOne(new[] { -46, 46 }.Select(side => AsOne(Oval(side, 670, 36, 42, "#2B2F45"), Oval(side - 6, 680, 12, 12, Color.White)))),
        Carrot(0, 632), AsOne(new[] { 380, 450, 520 }.Select(button => Oval(0, button, 34, 34, "#3A4160", "#22273D"))),
        Twig(-140, 480).Mirrored(), Twig(140, 480),
        Scarf(0, 545), Pic("woolly-hat", 0, 810, 270),
    }.Take(pieces)).Sized(size);

    // Somebody has had a bite.
    static Node Carrot(float x, float y) => AsOne(Cut("M -18 -38 Q 50 -34 112 -16 q -20 8 2 16 q -16 8 0 18 Q 50 38 -14 40 Q -38 0 -18 -38 Z", 8, "#FF9A3D", "#E9762A"), Oval(108, -2, 18, 30, "#FFC98A"), Stroke("M 14 -30 q 14 8 12 20 M 56 30 q 10 -10 6 -22", 7, "#DB6A22")).At(x, y);

    /// <summary>
    /// The path starts at its own origin, so x and y say where the twig leaves the body, and the
    /// mirrored one in Snowman still joins on at its own x. In a path y runs downwards, unlike in
    /// the scene, so the negative numbers lead upwards. Both side shoots start at (110, -72), which
    /// lies on the main branch.
    /// </summary>
    static Node Twig(float x, float y) => Stroke("M 0 0 L 170 -110 M 110 -72 L 120 -150 M 110 -72 L 196 -64", 24, "#8A5A3C", "#6B4226").At(x, y);

    /// <summary>
    /// The point given is the middle of the band. The hanging end reaches from 165 below it to 5
    /// above it, so it begins behind the edge of the band and shows no gap, and the two light
    /// stripes lie within it.
    /// </summary>
    static Node Scarf(float x, float y) => AsOne(Box(x, y, 270, 66, 33, "#E5484D", "#C4333C"), Box(x + 80, y - 80, 70, 170, 18, "#E5484D", "#C4333C"), Box(x + 80, y - 130, 70, 18, 4, "#FFE3E6"), Box(x + 80, y - 95, 70, 18, 4, "#FFE3E6"));

    /// <summary>
    /// The array of words is made once and used three times: for the heaps on the first page, for
    /// the page of each word, and for the game.
    /// </summary>
    public Node V8()
    {
        // The order counts, because the pages below are matched to the words by position and Zip
        // would drop a surplus on either side without a sound. A word that is moved or added needs
        // its page in the same place, and a joke under the same text in LargePairs.
        Word[] words =
        [
            Taught("signpost", "It has arms but no hands, and it shows the way. A signpost!"),
            Taught("hut", "It's small and made of wood, and it smells of soup. A hut!"),
            Taught("echo", "It repeats every word, and it's never tired. An echo!"),
            Taught("slippery", "You stand, you fly, you sit. That's slippery!"),
            Taught("while", "I'm singing, and you're walking. I'm singing while you're walking."),
            Taught("rescue dog", "He's big, he's warm, and he finds you. A rescue dog!"),
        ];
        // The game is passed as a function, so LargePairs runs only when By calls it. The pages
        // come before the game: first the six heaps, then one page for each word, told by the owl,
        // with the row of cards laid over its picture.
        return By(new CountedPairs(), () => LargePairs(words)).After(new introCardMatching(),
        [
            ([("owl", "There are six words in the snow. What are they?")], View(Place.Snow, Mood.Day, 1.7f, 0, 340, Rescuer(-650, Pose.Toes, 1.2f).At(-650, -400).FacingRight(), Drift(-520, -420, 460, 200),
                AsOne(new[] { (-350f, 190f, 130f), (-460, 330, 100), (-250, 300, 90), (-300, 420, 70), (-170, 210, 60) }.Select(flake => Pic(Snowball, flake.Item1, flake.Item2, flake.Item3).Moves(flake.Item1 + 40, flake.Item2 + 60, .1f, .6f))), Heaps(words))),
            .. words.Zip(
            [
                View(Place.Snow, Mood.Day, 1.5f, Post(140, -20, 880), Pic("woolly-hat", 140, 350, 260), Friend("owl", -500, Pose.ShakeHands, 1.4f, -400).FacingRight()),
                // The smell leads his nose.
                View(Place.Snow, Mood.Day, 1.6f, Pic(Hut, 430, -60, 820).Mirrored(), Drift(430, -400, 1200, 300), Stroke("M 590 -270 Q 420 -470 250 -360 T -80 -290 T -330 -130", 60, "#FFC987B0", "#FFB65CB0"), Pic("soup", 30, 350, 230), Friend("bear", -500, Pose.Walk, 1.45f, -400).FacingRight().Feels(Feeling.Yummy)),
                Heights(Mood.Snow, 300, Rock(0, -330, 3000), Pic("cave", 380, 0, 980), AsOne(new[] { (170, 390f, 60f), (130, 340, -90), (96, 420, -200) }.Select((boo, i) => Text("Boo!", boo.Item1, boo.Item2, boo.Item3, 600, color: Color.White, weight: 800).Comes(.2f + i * .5f))), Friend("mouse", -500, Pose.SitOnTheGround, 1.7f, -400).Feels(Feeling.Asleep), Pic("💤", -770, 230, 220)),
                View(Place.Snow, Mood.Day, 1.4f, Oval(0, -380, 1900, 200, "#CBEBFF", "#9AD2F2"), AsOne(Enumerable.Range(0, 15).Select(i => Oval(-560 + i * 80, 300 - (i - 7) * (i - 7) * 3.2f + 150, 30, 30, "#5E9BD0"))),
                    Faded(Friend("owl", -640, Pose.Stand, 1.15f, -390), .5f), Faded(Friend("owl", -20, Pose.Fall, 1.15f, -240, "empty hands"), .75f), Friend("owl", 620, Pose.SitOnTheGround, 1.25f, -390).Feels(Feeling.Surprised)),
                View(Place.Forest, Mood.Snow, 1.7f, SungTo(-220, -350, 1).Moves(-120, -350, .1f, 4)),
                View(Place.Snow, Mood.Day, 1.8f, Friend("fox", 220, Pose.Cheer, 1.3f, -330), Drift(220, -380), Rescuer(-440, Pose.Beckon, 1.6f).At(-440, -400)),
            ], (word, page) => (new[] { ("owl", word.Sentence) }, page.With(Row(word)))),
        ]);

        // Beside what is told lies its card, and those that were told before lie below it, face down.
        Node[] Row(Word word)
        {
            // Each earlier card looks out by 40 at the left of the one after it. For "while", the
            // fifth word, the row reaches from x 500 to 660.
            const float width = 270, height = 320, seen = 40;
            // The page of the echo has its cave around x 380 with the calls coming out of it, and
            // a card at 660 would lie over it. So this row goes to the left of the cave, and it
            // depends on the exact text of the word.
            var right = word.Text == "echo" ? -190 : 660;
            // Number 0 is the card of this word, at the right end, and higher numbers step to the
            // left. Reverse puts it last in the array, so that it lies on top of the others.
            // IndexOf finds the word because it comes from the same array; for a strange word it
            // would give -1, the row would be empty, and row[^1] below would fail.
            var row = Enumerable.Range(0, Array.IndexOf(words, word) + 1).Select(i => Group(i == 0 ? "card" : "earlier card", right - i * seen, 345, width, height, Sides(width, height))).Reverse().ToArray();
            foreach (var earlier in row) earlier.ShowSide(false);
            // After the Reverse, row[^1] is the card of the word being told. Only this one gets a
            // picture and a text on its face.
            row[^1]["face"].Add(Pic(word.Picture, 0, 40, 210).Floating());
            row[^1]["face"].Add(Text(word.Text, 46, 0, -115, 250, weight: 800));
            return row;
        }

        // Each looks out of a heap of its own.
        static Node Heaps(Word[] words) => AsOne(words.Select((word, i) =>
        {
            // Three heaps to a row, 390 apart, and the next row 260 lower: the fifth word, number
            // 4, comes to (330, -250). Six words fill two rows, and a seventh would start a third
            // one at -510.
            var (x, y) = (-60 + i % 3 * 390, 10 - i / 3 * 260);
            // The cloud lies in front of the sign and hides its lower part, which is why the word
            // stands 30 above the middle. At 440 it is wider than the 390 between the heaps, so
            // neighbours run together into one bank of snow. The signs lean by 5 to one side and
            // the other in turn.
            return AsOne(Panel("sign", x, y, 340, 190, Color.White, Text(word.Text, 58, 0, 30, 320, weight: 800)).Turned(i % 2 * 10 - 5), Stretched("scenery/cloud", x, y - 110, 440, 170));
        }));

        // Where she was a moment ago.
        static Node Faded(Node friend, float opacity)
        {
            // Changes the friend itself and gives it back, so that the call fits into a list of
            // pieces. On the ice .5, .75 and the full owl follow each other from left to right,
            // and so the slide can be read in one still picture.
            friend.Opacity = opacity;
            return friend;
        }
    }

    // Three words and their pictures lie there at a time, and each pair happens to Owl.
    static Node LargePairs(Word[] words)
    {
        // MatchThem builds the ordinary game with its cards hidden, and all that follows adapts
        // that one scene in place. The sizes are multiplied, so these steps may run only once on a
        // scene; each call starts from a new one.
        var scene = MatchThem(words, hidden: true);
        var game = scene.Get<CardPartA>()!;
        // The words go above and the pictures below. The row centres are 412 apart, and half of
        // 362 and half of 464 make 413, so the two panels just meet: raising one height or moving
        // one row makes them overlap.
        foreach (var (row, y) in new[] { (game.textPanel!, 300f), (game.imagePanel!, -112) })
        {
            row.At(100, y);
            row.Children[0].Size = new(1300, row == game.textPanel ? 362 : 464);
            // The larger cards need their gap set here, as the row lays them out by its own
            // spacing.
            row["row"].Get<Row>()!.Spacing = new(44, 0);
        }
        // Both lists are taken together, so that a word and its picture keep the same measure.
        foreach (var card in game.cardTextItems.Concat(game.cardImageItems))
        {
            // This changes the size of the card and not its scale, so what lies on the card has to
            // be adapted by itself in the next two steps.
            card.Size *= 1.45f;
            // The writing grows less than the card, by 1.25 against 1.45, which leaves long words
            // such as "rescue dog" more room at the sides.
            card["face"]["text"].Get<Label>()!.FontSize *= 1.25f;
            // The picture is made 24 smaller in both directions, which keeps 12 more free on each
            // side of it.
            card["face"]["Image"].Size -= new Vector2(24, 24);
        }
        // The view for a found pair: picture and word have names so that they can be reached from
        // outside, and the jokes for all six words lie ready in one group. Each joke goes by the
        // text of its word from V8, so a changed word needs its joke renamed. The picture stands
        // at x 190 and is 700 in size, so the owl keeps to the left of it and the other friends to
        // the right.
        scene.Add(Later(new Node("near")
        {
            With =
            {
                new NearPair(), new Backdrop(Place.Snow), Named("picture", Pic("⬜", 190, -20, 700).Wobbles(5, .2f)),
                Group("jokes", 0, 0, 0, 0, new JokeOfThePair(),
                    Joke("signpost", Pic("🐦", 640, 460, 200).Moves(190, 290, .1f, .7f), Friend("owl", -560, Pose.ShakeHands, 1.25f, -400).FacingRight()),
                    Joke("hut", Friend("owl", -560, Pose.Eyes, 1.25f, -400), Drift(-560, -330, 760, 560), Friend("bear", 720, Pose.Hold, .95f, -400, "soup").Comes(.2f)),
                    Joke("echo", Friend("owl", -560, Pose.Ears, 1.25f, -400), Friend("mouse", 700, Pose.Shout, 1, -400).Comes(.2f)),
                    Joke("slippery", Oval(-560, -390, 760, 110, "#CBEBFF", "#9AD2F2"), Friend("owl", -700, Pose.SitOnTheGround, 1.3f, -390).Feels(Feeling.Surprised).Moves(-500, -390, .1f, 1)),
                    Joke("while", Friend("owl", -560, Pose.Dance, 1.25f, -400), Friend("🐸", 720, Pose.Drum, .95f, -400).Comes(.2f)),
                    Joke("rescue dog", Friend("owl", -480, Pose.Laugh, 1.25f, -400), Pic("💦", -300, 120, 200).Comes(.2f))),
                Panel("word", 190, 440, 620, 130, Color.White, Named("text", Text("", 84, 0, 0, 580, 120, weight: 800))),
            },
        }.Fill()));
        scene.Add(AsOne(new PairsInTheSnow()));
        return scene;

        // The group lies at the origin and has no size, so the pieces of a joke are placed in the
        // same coordinates as the picture and the word beside them.
        static Node Joke(string word, params IEnumerable<IPiece?> happens) => Later(Group(word, 0, 0, 0, 0, happens));
    }

    /// <summary>
    /// Ten sentences stand against ten building scenes, and the finished snowman has ten pieces.
    /// Whoever changes the number of one should look at the other two.
    /// </summary>
    public Node V9()
    {
        // The part is made first because its building is needed twice: the part holds it here, and
        // With puts the same node into the page below. The scenes from Builders go in the order in
        // which Snowman lists its pieces. The sixth shows six of them, buttons included; the
        // seventh still shows six, as the dog is only just bringing a twig; the last three show
        // eight, nine and ten.
        var part = new CountingIntroQuizPart { building = Later(Group("building", 0, 0, World.Width, World.Height, Builders())) };
        // The first view is the closing picture with the whole snowman. Then each sentence has its
        // word in brackets, three wrong words, and a page that mostly uses Until: its first
        // argument is the picture before the answer and the rest is what comes after. What stands
        // outside Until, such as the ice or the cave, stays for both. Farewell then shows what the
        // hot tea did, with the pieces drawn singly, because Snowman can only stand upright.
        return part.Closes(Place.Snow,
            View(Place.Snow, Mood.Day, 1.5f, Snowman(0, -400, .88f, 10),
                Friend("bear", -690, Pose.Clap, 1.05f, -400), Friend("pip", -390, Pose.Cheer, 1.05f, -400), Friend("mouse", 390, Pose.Cheer, 1.15f, -400), Friend("fox", 680, Pose.Clap, 1.05f, -400)),
            ("Mei was building a [tower] when the dog sneezed.", ["tiger", "tooth", "towel"],
                Page(Place.LivingRoom, Until(AsOne(Friend("mei", -420, Pose.Cheer, 1.25f), Blocks((0, -335, 0), (0, -205, 0), (0, -75, 0), (0, 55, 0), (0, 185, 0)), Rescuer(400, Pose.Nose, 1.25f)),
                    Friend("mei", -600, Pose.Head, 1.1f).Feels(Feeling.Surprised), Rescuer(190, Pose.Sneeze, 1.15f), Pic("💨", -90, 60, 260).Mirrored().Comes(.1f),
                    Blocks((-330, -335, 20), (-130, -350, -35), (-300, -205, 50), (-200, 130, 15), (-360, 260, -25))))),
            ("What was that [noise]? It came from the cupboard.", ["nose", "moon", "nurse"],
                Page(Place.Kitchen, Until(AsOne(Near("cupboard door", 160, 20, 880).Trembles(), Text("Crunch!", 104, 160, 130, 560, color: Echoed, weight: 800).Wobbles(7, .1f).Wobbles(7, .8f), Friend("mouse", -460, Pose.Listen, 1.5f).FacingRight()),
                    Near("open cupboard", 0, 20, 980), Friend("fox", 0, Pose.Eat, 1.1f, -360, "🍪"), Friend("mouse", -460, Pose.Shout, 1.1f).FacingRight()))),
            ("Suddenly Fox saw a [light] between the trees.", ["lion", "lemon", "kite"],
                Page(Place.Forest, Mood.Night, Until(AsOne(Cut("M 0 -16 L -800 -300 V 100 L 0 16 Z", 6, "#FFF0A8D0", "#FFF0A890").At(460, -140).Shining(), Pic(Lamplight, 460, -140, 230).Shining(), Near("oak", 230, 90, 1000), Near("oak", 690, 90, 1000), Friend("fox", -440, Pose.Eyes, 1.3f).FacingRight()),
                    Pic(Lamplight, 130, 20, 1300).Shining(), Near("oak", -190, 60, 1050), Near("oak", 460, 60, 1050), Friend("owl", 130, Pose.Hold, 1.35f, holds: "🏮"), Friend("fox", -560, Pose.Mouth, 1.1f).FacingRight()))),
            ("Mei was sleeping while Bear was [snoring].", ["singing", "smiling", "sneezing"],
                Page(Place.Bedroom, Mood.Night, InOneBed(), Then(Pic("🪶", -500, 430, 190).Moves(-700, 400, .1f, 1)))),
            // All that reading has made him tired.
            ("The [signpost] has ten arms, and all of them point to the hut.", ["postman", "sandwich", "spaceship"],
                Page(Place.Forest, Until(TenArms(0), TenArms(-440).Sized(.95f).At(0, -60), Friend("panda", 200, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Asleep), Pic("💤", 330, 280, 190)))),
            ("Don't run! The ice is [slippery].", ["soft", "sweet", "salty"],
                Page(Place.Snow, Oval(0, -350, 1500, 190, "#CBEBFF", "#9AD2F2"), Until(AsOne(Friend("jun", -300, Pose.Walk, 1.3f, -350).FacingRight(), Friend("🐧", 380, Pose.Hold, 1.1f, -350)),
                    Friend("jun", -480, Pose.SitOnTheGround, 1.4f, -360).Feels(Feeling.Surprised).Moves(-380, -360, .1f, 1), Friend("🐧", 150, Pose.Cheer, 1, -350)))),
            ("Mouse sneezes, and so does the [echo].", ["entrance", "egg", "elbow"],
                Page(Place.Hills, Pic("cave", 190, 0, 960), Until(AsOne(Text("Achoo!", 100, 200, -60, 440, color: Color.White, weight: 800).Comes(.5f), Friend("mouse", -480, Pose.Sneeze, 1.6f).FacingRight()),
                    AsOne(Enumerable.Range(0, 6).Select(i => Text("Achoo!", 92 - i * 6, 190 - i % 2 * 120, 190 - i * 90, 440, color: Color.White, weight: 800).Turned(i % 2 * 16 - 8).Comes(.1f + i * .15f))), Friend("mouse", -560, Pose.Fly, 1.3f, -300).Feels(Feeling.Surprised)))),
            ("There's smoke over the roof of the little [hut].", ["hat", "hen", "ham"],
                Page(Place.Forest, Mood.Snow, Until(AsOne(Pic(Hut, 0, -60, 1000), Drift(0, -360, 1500, 380)),
                    Pic(Hut, -390, -60, 900), Drift(-390, -360, 1300, 360), Friend("bear", 210, Pose.Stand, 1, -400).Feels(Feeling.Surprised), Drift(210, -390, 600, 420)))),
            ("The [rescue] dog sniffed, and there they were.", ["rocket", "raisin", "rainbow"],
                Page(Place.Snow, Until(AsOne(Friend("jun", 60, Pose.Stand, 1, -610).Floating().Meant(), Drift(60, -330, 560, 440), Drift(60, -570, 700, 360), Friend("mouse", 560, Pose.Stand, 1.25f, -530).Meant(), Drift(560, -330, 560, 440), Drift(560, -570, 700, 360), Rescuer(-460, Pose.Bow, 1.25f).FacingRight()),
                    Rescuer(-560, Pose.Cheer, 1.1f), Friend("jun", -140, Pose.Cheer, 1, -310).Comes(.1f), Drift(-140, -400, 560, 300), Friend("mouse", 260, Pose.Cheer, 1.1f, -310).Comes(.3f), Drift(260, -400, 560, 300)))),
            // It has come to look for him.
            ("Fox can't find the hut. He's [lost]!", ["asleep", "lazy", "loud"],
                Page(Place.Snow, Until(AsOne(Friend("fox", 0, Pose.Hold, 1.4f, holds: HillMap).Feels(Feeling.Worried).PutsOn("🧣"), Pic("❓", -430, 250, 260).Wobbles(9, .1f), Pic("❓", 430, 250, 260).Wobbles(9, .5f)),
                    Friend("fox", -480, Pose.Hold, 1.15f, holds: HillMap).Feels(Feeling.Worried).PutsOn("🧣"),
                    Group("hut", 20, 0, 0, 0,
                        Box(-80, -220, 70, 230, 30, "#4B6FB5", "#34518C"), Box(110, -220, 70, 230, 30, "#4B6FB5", "#34518C"),
                        Pic("🥾", -100, -330, 200), Pic("🥾", 90, -330, 200), Pic(Hut, 0, 110, 680).Floating()).Moves(120, 0, .1f, 4).Wobbles(5, .2f).Wobbles(5, .9f)))))
            .With(part.building)
            .Farewell(([("owl", "The dog is giving him some hot tea. Oops!")],
                // There isn't much left of him.
                View(Place.Snow, Mood.Evening, 1.4f, Oval(380, -310, 1060, 220, "#A9DBF7", "#7FC2EC"), Pic(Snowball, 330, -220, 330), AsOne(new[] { 280, 380 }.Select(x => Oval(x, -200, 36, 42, "#2B2F45"))),
                    Pic("woolly-hat", 330, -50, 340), Carrot(0, 0).Sized(1.2f).At(20, -300), Stroke("M -150 0 Q -75 -60 0 0 T 150 0", 56, "#E5484D", "#C4333C").At(680, -330), Pic(Flask, -110, -280, 280), Twig(540, -200).Sized(1.3f), Pic(Cup, 790, 60, 270), Rescuer(-440, Pose.Mouth, 1.5f).At(-440, -400).Feels(Feeling.Surprised))))
            .Ends("bear", "He's finished! But isn't he cold?");

        // One sleeps with a pillow over her ears, and one snores.
        static Node InOneBed() => AsOne(Snoring(Bed(Color.Blue, ("mei", -390, 1.2f), ("bear", 130, 1.15f)), "bear"), Pic("pillow", -390, 300, 540), Chrrr(130, 440));

        // Even arms go to the left and odd ones to the right, each pair 128 below the last and the
        // right arm 34 below the left: arm 0 is at 370, arm 1 at 336, arm 9 at -176. The tilt (i *
        // 5 + 3) % 11 - 5 lies between -5 and 5 and differs for all ten arms, as with -2, 3 and -3
        // for the first three. The post and the arms both add x, so the sign moves as a whole.
        static Node TenArms(float x) => AsOne(Box(x, 10, 54, 800, 16, "#B97B4B", "#8A5A3C"), AsOne(Enumerable.Range(0, 10).Select(i =>
            Arrow(0, i % 2 == 0, "Hut").Sized(.84f).At(x + (i % 2 == 0 ? -190 : 190), 370 - i / 2 * 128 - i % 2 * 34).Turned((i * 5 + 3) % 11 - 5))));

        // The colour goes by position, so a block keeps its colour from the tower to the fall only
        // if both calls list the blocks in the same order. There are five colours, and a sixth
        // block would run past the end of the array. In the tower the centres are 130 apart, just
        // the size of a block, so they stand on each other without a gap.
        static Node Blocks(params (float X, float Y, float Turn)[] blocks) =>
            AsOne(blocks.Select((block, i) => Box(block.X, block.Y, 130, 130, 20, new Color[] { Color.Red, Color.Yellow, Color.Blue, Color.Green, "#FF9A3D" }[i]).Turned(block.Turn)));
    }

    // Each piece comes in its own way.
    static IEnumerable<Node> Builders() =>
    [
        View(Place.Snow, Mood.Day, 1.5f, Pic(Snowball, 330, -90, 620), Friend("bear", -140, Pose.Push, 1.25f, -400, wears: Beanie).FacingRight().AtIt()),
        View(Place.Snow, Mood.Day, 1.5f, Friend("mouse", 260, Pose.Cheer, 1.05f, -10).Feels(Feeling.Surprised).Floating(), Snowman(260, -400, 1.1f, 2), Friend("panda", -430, Pose.PointUp, 1.4f, -400)),
        // Downhill, and somebody runs on it.
        View(Place.Snow, Mood.Day, 1.8f, Stretched("scenery/cloud", 0, -640, 3200, 1000).Turned(-14), Friend("jun", -480, Pose.Walk, 1.15f, -270).FacingRight(),
            Group("head", 240, -140, 0, 0, Pic(Snowball, 0, 0, 380).Floating().Turns(-360, 0, 3), Friend("mouse", 0, Pose.Walk, 1.05f, 168).FacingRight().Feels(Feeling.Scared)).Moves(400, -180, .1f, 3)),
        // From so near that he looks back.
        View(Place.Snow, Mood.Day, 2.2f, Pic(Snowball, 330, -60, 1000), AsOne(new[] { 130f, 430 }.Select(x => AsOne(Oval(x, 90, 130, 160, "#2B2F45"), Oval(x - 30, 120, 44, 50, Color.White)))), Friend("owl", -560, Pose.Eyes, 1.4f, -400)),
        View(Place.Snow, Mood.Day, 2, Pic(Snowball, 380, -20, 860).Floating(), AsOne(new[] { 210f, 470 }.Select(x => AsOne(Oval(x, 130, 100, 124, "#2B2F45"), Oval(x - 24, 154, 34, 40, Color.White)))), Carrot(0, 0).Sized(2.2f).At(330, -40), Friend("rabbit", -460, Pose.Eat, 1.35f, -400, "🥕")),
        View(Place.Snow, Mood.Day, 1.5f, Snowman(160, -400, .95f, 6), Friend("mouse", 0, Pose.Climb, 1.35f, -400).At(-190, -400)),
        View(Place.Snow, Mood.Day, 1.5f, Snowman(560, -400, .95f, 6), Friend("mei", -720, Pose.Cheer, 1.1f, -400), Rescuer(-140, Pose.Run, 1.35f).At(-140, -400).FacingRight().Behind(Stroke("M -260 10 L 260 -10 M 150 -6 L 220 -90", 34, "#8A5A3C", "#6B4226"), .26f, .3f).Moves(20, -400, .1f, 2)),
        View(Place.Snow, Mood.Day, 1.6f, Snowman(230, -400, .95f, 8), Friend("pip", -330, Pose.Wave, 1.5f, -400).FacingRight()),
        // It is long enough for both.
        View(Place.Snow, Mood.Day, 1.5f, Snowman(360, -400, .95f, 9), Friend("fox", -360, Pose.Laugh, 1.45f, -400).PutsOn("🧣"), Stroke("M -270 20 Q 0 170 290 0", 56, "#E5484D", "#C4333C").At(0, 60)),
        View(Place.Snow, Mood.Day, 1.5f, Snowman(330, -400, .93f, 10), Friend("bear", -400, Pose.Clap, 1.25f, -400).Behind(Pic("scenery/small cloud", 0, 0, 0), -.46f, .8f)),
    ];
}
