/*
 * Builds the sections V4 to V8 of a lesson about housework, from a photo wall to a quiz with a
 * farewell scene. Small helpers such as Kitchen, Towels, Foam, Tower and Basket make the pieces
 * that the sections share, and most of them stand on NearFeet. Each section returns a finished
 * Node and describes its pages as a view before the answer and pieces for after it. V7 changes the
 * falling things of a DropGame and puts places and a loaded Fox behind them, which follow the
 * game's question number. V8 adds a pile of towels that grows with the answers, so its counting
 * depends on the order of the pages.
 */
namespace Kestova.Camps;

// All that is done in a house, by those who like to do it.
public sealed partial class C4_L12
{
    /// <summary>
    /// Shared by the questions, the catching game and Fox's load, so the sponge that is caught is
    /// the same one that lands in the basket.
    /// </summary>
    static readonly Sprite yellowSponge = Dyed("🧽", "#FFD23F");

    /// <summary>
    /// Daytime form; it passes everything on, so changes to the room belong in the overload below.
    /// </summary>
    static Node Kitchen(float zoom, float x, params IEnumerable<IPiece?> there) => Kitchen(Mood.Day, zoom, x, there);

    /// <summary>
    /// The table is left out so that towers, foam and figures can stand in the middle of the room.
    /// The hour comes first, which is how the two overloads are told apart.
    /// </summary>
    static Node Kitchen(Mood hour, float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Kitchen, hour) { Without = Furnishing.Table }, zoom, x, 40, there);

    /// <summary>She sleeps wherever something is clean, warm or high.</summary>
    static Node Cat(float x, float y, float size) => Pic("sleeping-cat", x, y, size).Floating();

    /// <summary>
    /// Height and thickness follow from the width, so a pile keeps its proportions. With 560 the
    /// towels are 56 apart and 58.8 thick, which leaves an overlap of 2.8 and no gap. Every second
    /// one is moved by 10 and is 30 narrower, so the pile looks folded by hand. A count of 0 gives
    /// an empty piece.
    /// </summary>
    static Node Towels(float x, int count, float wide) => AsOne(Enumerable.Range(0, count).Select(i => Flat("towel", x + i % 2 * 10, NearFeet + wide * (.05f + i * .1f), wide - i % 2 * 30, wide * .105f, towels[i % 4], wide * .045f)));

    /// <summary>
    /// Users take the index modulo 4, so a fifth towel begins again with the first colour. A longer
    /// list needs that 4 changed here in Towels and also in V8.
    /// </summary>
    static readonly Color[] towels = ["#FFB8D2", "#A5E0FF", "#FFE9A8", "#C9F0B8"];

    /// <summary>
    /// The same cloud that makes the foam, lit in brown.
    /// </summary>
    static Node Dust(float x, float y, float size) => Near("cloud", x, y, size).Lit("#D8B98C");

    /// <summary>
    /// Clouds 1000 large stand 560 apart and so run into one another as a single bank, with every
    /// second one 40 higher to give it a wavy top. Callers pass a y far down, such as -480, so that
    /// mostly the tops show.
    /// </summary>
    static Node Foam(float y) => AsOne(SideBySide(4, 560).Select((x, i) => Near("cloud", x, y + i % 2 * 40, 1000)));

    /// <summary>
    /// Lifts the middle by 47 percent of the size, so the pile stands on the ground whether it is
    /// 400 or 760 large; for 760 that is 357.2 above NearFeet.
    /// </summary>
    static Node Tower(float x, float size) => Pic("tower of plates", x, NearFeet + size * .47f, size);

    /// <summary>
    /// The groups of view, line and view follow the order of the five words, and nothing else links
    /// them. On the broom, Pip and the broomstick are one piece with places relative to it, so a
    /// single move carries both. The plant rises and grows with the same start and length, .3 and
    /// 1, so that it seems to shoot up from its pot. The plates fall .12 apart: the first starts at
    /// .1, the fifth at .58.
    /// </summary>
    public Node V4() => PhotoWall("pip", Place.Room, Words.Asking(
        ("broom", "There are crumbs all over the floor. What do I need?"),
        ("plant", "Its leaves are hanging down. It's so thirsty!"),
        ("dishes", "They are dirty after lunch. What are they?"),
        ("washing", "Shirts and socks are dancing in the wind. What's drying there?"),
        ("help", "This box is too big for me. What do I need?")),
        (View(Place.LivingRoom, Mood.Evening, 1.7f, 200, 40, Friend("pip", -260, Pose.Sweep, 1.8f, -460).FacingRight(), Dust(330, -280, 760), Dust(640, -180, 500)),
            "Look at me! My broom can fly!", View(Place.Hills, Mood.Night, 1.4f, 200, -60,
                Pic("🌕", 150, 130, 820),
                AsOne(Pic(Broom, 0, -60, 900).Turned(-45),
                    Friend("pip", 30, Pose.SitOnTheGround, 1.4f, -90, wears: "witchs-hat").Meant().Feels(Feeling.Laughs)).At(-500, -130).Moves(100, -60, .2f, 1.6f))),
        (View(Place.Garden, Mood.Evening, 1.5f, -200, 40, Pic("thirsty plant", 230, -90, 760), Friend("fox", -440, Pose.Think, 1.35f, NearFeet).Feels(Feeling.Worried)),
            "Glug, glug! Look, Fox! It's so tall now!", View(Place.Garden, 1.4f, -200, 40,
                Friend("fox", -520, Pose.Hold, 1.1f, -430, "watering-can").FacingRight().Feels(Feeling.Surprised), Pic(Plant, 260, -200, 430).Moves(260, 50, .3f, 1).Grows(2.4f, .3f, 1), Friend("🐒", 620, Pose.Wave, .7f, -60).Floating().Meant().Comes(1.4f))),
        (Kitchen(Mood.Evening, 1.4f, 0, Tower(260, 800), Friend("panda", -300, Pose.Head, 1.25f, NearFeet).Feels(Feeling.Surprised)),
            "Crash! Now there are no dishes.", Kitchen(Mood.Evening, 1.4f, 0,
                AsOne(new[] { -700f, -330, 60, 400, 700 }.Select((x, i) => Pic("broken-plate", x, 560, 300).Moves(x, -330 + i % 2 * 60, .1f + i * .12f, .4f).Turns(120 + i * 50, .1f + i * .12f, .4f))),
                Friend("panda", 0, Pose.Shrug, 1.2f, -430).Feels(Feeling.Shy), Pic("💥", 430, 130, 330).Comes(.4f))),
        (View(Place.Hills, 1.3f, 200, 40, Pic(washing, 60, -40, 1000).Wobbles(3, .4f).Wobbles(3, 1.2f), Friend("🐦", -700, Pose.Cheer, .9f, NearFeet)),
            "The socks are flying away, like birds!", View(Place.Hills, Mood.Evening, 1.3f, 200, 40,
                Friend("pip", -560, Pose.PointUp, 1.2f, -430).FacingRight().Feels(Feeling.Surprised),
                AsOne(new Sprite[] { "👕", "🧦", "👗", "🧦" }.Select((thing, i) => Pic(thing, -200 + i * 130, -200, 330).Moves(-100 + i * 270, 60 + i % 2 * 200, .2f + i * .15f, 1.2f).Turns(20 - i * 15, .2f + i * .15f, 1.2f))))),
        (View(Place.Street, Mood.Snow, 1.2f, 0, 40, Pic("📦", -90, -70, 780).Floating().Moves(60, -70, .6f, 1.5f),
            Friend("fox", -660, Pose.Push, 1.25f, NearFeet).AtIt().Moves(-510, NearFeet, .6f, 1.5f), Friend("pip", 470, Pose.Pull, 1.15f, NearFeet).AtIt().Moves(620, NearFeet, .6f, 1.5f)),
            "It's full of balloons! Help, it's flying!", View(Place.Street, Mood.Evening | Mood.Snow, 1.3f, 0, 40,
                Friend("fox", -640, Pose.PointUp, 1.1f, -430).FacingRight().Feels(Feeling.Surprised), Friend("pip", 640, Pose.PointUp, 1.1f, -430),
                AsOne(Pic("🎈", -150, 260, 330), Pic("🎈", 150, 260, 330), Pic("🎈", 0, 330, 360), Pic("📦", 0, -60, 520)).At(0, -230).Moves(0, 0, .3f, 1.5f))));

    /// <summary>
    /// Put together around its own middle at full size, then shrunk to .6 and set down, so the
    /// basket of 620 ends up 372 large. It comes last to cover the lower ends of shirt and sock.
    /// </summary>
    static Node Basket(float x) => AsOne(Pic("👕", -120, 230, 380).Turned(10), Pic("🧦", 110, 260, 300).Turned(-12), Pic("🧺", 0, 0, 620)).Sized(.6f).At(x, -280);

    // What one can read stands there, too, so the line tells which is meant.
    public Node V5()
    {
        // Each page has a function that gives the pieces for before the answer (false) and after
        // it (true), and both branches build their own nodes. On the last three pages the answer
        // and the wrong words stand at about -290, 40 and 360, with the answer in the middle, then
        // left, then right. Whoever changes the words there must change the picture as well.
        return MissingWords.Ask(new NamedHere(), Place.Kitchen,
            new("The floor is not clean. What does Pip need?", "broom", "plant, dishes", "Pip is sweeping the floor with a broom.", new(Place.LivingRoom), found => found
                ? [Dust(330, -240, 800), Friend("pip", -330, Pose.Sweep, 1.6f, NearFeet).FacingRight(), Friend("mouse", 480, Pose.Run, .8f, NearFeet).Moves(250, 200, .1f, .8f).Turns(200, .1f, .8f)]
                : [Friend("pip", -520, Pose.Think, 1.5f, NearFeet), Crumbs(60, 8).Sized(1.5f).At(60, -370), Friend("mouse", 260, Pose.Eat, .8f, NearFeet, "🍪")]),
            new("It has leaves, and it wants water. What is it?", "plant", "washing, dishes", "The plant is having a shower!", new(Place.Bathroom, Mood.Evening), found => found
                ? [Friend("owl", -600, Pose.Laugh, 1.3f, NearFeet), Pic(Plant, 20, 150, 560), Pic("🛁", 20, -150, 780), Pic("🦆", -200, 50, 210).Comes(.3f)]
                : [Friend("owl", -680, Pose.Think, 1.2f, NearFeet), Basket(-290), Pic("thirsty plant", 40, -260, 400), Tower(360, 400)]),
            new("Fox has a sponge for the plates. What can he wash?", "dishes", "broom, plant", "Fox is washing the dishes.", new(Place.Kitchen, Mood.Night) { Without = Furnishing.Table }, found => found
                ? [Friend("fox", -300, Pose.Cheer, 1.35f, NearFeet), Pic("clean plate", 230, 0, 420).Turned(-9), Foam(-480), Pic("🫧", -640, 200, 300).Comes(.3f)]
                : [Friend("fox", -680, Pose.Hold, 1.2f, NearFeet, yellowSponge), Tower(-290, 400), Pic(Broom, 40, -260, 400), Pic(Plant, 360, -260, 400)]),
            new("The shirt and the socks are wet. What can Rabbit hang up?", "washing", "plant, broom", "The washing is in the sun, and a bird is singing on it.", new(Place.Hills), found => found
                ? [Pic("☀️", 560, 330, 290), Friend("rabbit", -700, Pose.Clap, 1.15f, NearFeet), Pic(washing, -20, -60, 860).Wobbles(4, .2f).Wobbles(4, 1), Friend("🐦", -160, Pose.Sing, .5f, 165).Meant().Comes(.3f)]
                : [Friend("rabbit", -680, Pose.Head, 1.15f, NearFeet).Feels(Feeling.Surprised), Pic(Plant, -290, -260, 400), Pic(Broom, 40, -260, 400), Basket(360)]));
    }

    // A word is read, and the house comes alive.
    public Node V6()
    {
        // The bracketed word is the answer, the next string holds the wrong ones. One node makes
        // the picture before, so it is gathered with AsOne, and all later arguments make the
        // picture after. Cat and tower, and likewise cat and hanging cloth, are one piece so that
        // they wobble together; apart, the cat would slide off. The cloth follows the cat in its
        // group so that it hides her lower half.
        return AskOnPages(Place.Garden, "owl",
            ToRead("Munch, munch! Who's eating Grandma's [plant]?", "broom, washing", "It's only Mouse! She lives in the plant.",
                new(Place.LivingRoom, Mood.Night), 1.4f, AsOne(Friend("owl", -680, Pose.Mouth, 1.2f, NearFeet).Feels(Feeling.Scared), Pic(Broom, -320, -260, 400), Pic(Plant, -10, -260, 400), Basket(310)),
                Friend("owl", -600, Pose.Laugh, 1.4f, NearFeet), Pic(Plant, 40, -10, 880), Friend("mouse", 50, Pose.Wave, 1.1f, -70).Floating().Meant()),
            ToRead("The ladder is shaking! Fox needs [help].", "soap, water", "Bear is a great help. Hold on, Bear!",
                new(Place.Garden, Mood.Evening), 1.3f, Friend("fox", -230, Pose.Climb, 1.15f, NearFeet).Feels(Feeling.Scared).Trembles(.3f),
                Friend("fox", -230, Pose.Climb, 1.15f, NearFeet).Feels(Feeling.Happy), Friend("bear", 200, Pose.Push, 1.05f, NearFeet).AtIt()),
            ToRead("Dinner is over. Who wants to wash the [dishes]?", "plant, broom", "Careful! The pile of dishes is as tall as Mum.",
                new(Place.Kitchen, Mood.Night) { Without = Furnishing.Table }, 1.3f,
                // Suddenly everybody is asleep.
                AsOne(Friend("mum", -660, Pose.Ask, 1.25f, NearFeet), Friend("fox", -170, Pose.SitOnTheGround, 1.2f, NearFeet).Round(.8f).Feels(Feeling.Asleep), Friend("bear", 290, Pose.SitOnTheGround, 1.2f, NearFeet).Round(1).Feels(Feeling.Asleep), Pic("💤", 80, 230, 210)),
                Friend("mum", -480, Pose.Head, 1.4f, NearFeet).Feels(Feeling.Surprised), AsOne(Tower(100, 760), Cat(100, 330, 300)).Wobbles(2, .3f).Wobbles(2, 1)),
            ToRead("Crumbs everywhere! Pip needs the [broom].", "washing, dishes", "The broom is dancing with Pip.",
                new(Place.LivingRoom, Mood.Evening), 1.3f, AsOne(Friend("pip", -620, Pose.Shrug, 1.4f, NearFeet), Friend("bear", 180, Pose.Eat, 1.2f, NearFeet, "🍪").Feels(Feeling.Yummy), Crumbs(-60, 8).Sized(1.3f).At(-60, -370)),
                Friend("pip", -330, Pose.Dance, 1.5f, NearFeet).Turned(-8), Pic(Broom, 20, -110, 600).Turned(28).Wobbles(12, .1f).Wobbles(12, .8f), Pic("🎶", 260, 330, 210).Comes(.3f)),
            ToRead("Rabbit can't find her shirt. It's in the [washing]!", "broom, plant", "Shh! The cat is sleeping in the washing.", new(Place.Garden), 1.5f,
                // She has looked everywhere.
                AsOne(Friend("rabbit", -620, Pose.Shrug, 1.3f, NearFeet), Pic("👖", -230, -230, 380), Pic("👗", 70, -220, 400), Pic("👒", 340, -290, 300)),
                Friend("rabbit", -640, Pose.Hush, 1.2f, NearFeet), Cord("#5C6A85", 12, new(-1000, 390), new(-60, 320), new(1000, 390)),
                AsOne(Cat(0, 190, 520), Cut("M -340 -230 C -280 300 280 300 340 -230 C 240 110 -240 110 -340 -230 Z", 16, "#FFB8D2", "#F58FB5")).Floating().At(-60, 100).Wobbles(4, .3f).Wobbles(4, 1.1f),
                Pic("🧦", 370, 210, 270).Wobbles(6, .5f)));
    }

    // Too much soap: everything floats out of the kitchen and over the hills, and Fox runs after it with the basket on his head.
    public Node V7()
    {
        (string Thing, Sprite Picture, string Line, Node There)[] flight =
        [
            ("basket", catsBasket, "Too much soap! Catch the cat's basket!", Kitchen(1.3f, 200, Foam(-500))),
            ("plant", Plant, "Now catch the plant! It's Grandma's.", View(Place.Garden, 1.3f, -200, 60, Near("wildflowers", 800, -430, 620))),
            ("sponge", yellowSponge, "Look, the yellow sponge! Catch it!", View(Place.Street, Mood.Evening, 1.3f, 0, 60)),
            ("plate", "clean plate", "Careful! Catch the plate!", View(Place.Beach, Mood.Evening, 1.3f, 200, 60)),
            ("broom", Broom, "The broom is flying to the moon. Catch it!", View(Place.Hills, Mood.Night, 1.4f, 0, 40, Pic("🌕", 330, 90, 820))),
        ];
        // Nobody catches the sock, so the broom isn't alone in the end.
        var scene = Catch([new("sock", "🧦"), .. flight.Select(f => new Word(f.Thing, f.Picture, "", f.Line))], new C4_L12_V7 { cursorTexture = "🧤", hotSpot = new(75, 75) });
        // Has to come after Catch, which attaches the game and sets obj; the two exclamation marks
        // rely on that.
        var bubble = scene.Get<DropGame>()!.obj!;
        // Sets the things in a row and stops their fall for the first 3 seconds. With six in a
        // wave they are enlarged 1.15 times and stand 205 apart, from 162.5 left of the middle to
        // 862.5 right of it. Every second one hangs 300 lower, which leaves 410 between neighbours
        // at the same height.
        bubble.Add(new InABubble());
        // Index 0 puts the bubble behind the picture it surrounds. At 330 it is 379.5 wide after
        // the enlargement for six, which fits into the 410 between neighbours.
        bubble.Add(Bubble(0, 0, 330)).Index = 0;
        // The places lie behind the game and Fox lies before them. There are five places, one for
        // each question, but six loads, for none to five catches. ChangesWithWaves switches just
        // while the asked thing is alive; the last catch destroys it before questionNum becomes 5,
        // so no sixth place is asked for. The component is listed with the views but isn't one of
        // the children it counts.
        return scene.Lying(AsOne(AsOne([new ChangesWithWaves(), .. flight.Select(f => Later(f.There))]), WithEachQuestion(Enumerable.Range(0, 6).Select(Loaded))));
    }

    // Whatever he catches falls into the cat's bed, and she sleeps on.
    static Node Loaded(int count)
    {
        // With nothing caught he is scared and holds his arms up. After that an even count makes
        // him surprised and an odd one makes him laugh, so his face changes with each catch.
        var fox = Friend("fox", -460, count == 0 ? Pose.Cheer : Pose.Head, .9f, NearFeet).Feels(count == 0 ? Feeling.Scared : count % 2 == 0 ? Feeling.Surprised : Feeling.Laughs);
        // Same order as flight without the basket, because the load is taken from the front.
        // Reordering one list alone would show him carrying things that haven't been caught.
        Node[] load = [Pic(Plant, -440, 390, 290), Pic(yellowSponge, -360, 300, 220), Pic("clean plate", -530, 330, 240), Pic(Broom, -310, 330, 460).Turned(160)];
        // The basket is the first catch, so it doesn't count among the things inside it: 3 gives
        // plant, sponge and basket. For 0, Take(-1) yields nothing and the basket is null, so Fox
        // stands there alone. The basket is last and covers the lower ends of what it holds.
        return AsOne([fox, .. load.Take(count - 1), count > 0 ? Pic(catsBasket, -460, 205, 440) : null]);
    }

    // What is found helps a little too much, each time.
    public Node V8()
    {
        // Used for the written and the spoken opening, which keeps them the same.
        const string line = "I need your help again. Can you find these things?";
        // Raised once for each page made by Asked. It varies the place of the right answer and
        // also the sideways shift of the picture that follows.
        var turn = 0;
        // The wrong names are split at a comma and one space, so another separator would leave
        // them in one piece. Four answers stand at -450, -75, 300 and 675. By the time Then gets
        // its view, turn has already been raised, so the shift runs 0, 200, -200 and then repeats.
        // The second view gets a new Backdrop with place, mood and missing furniture carried over;
        // a further setting would have to be added there too.
        QuestionPage Asked(string asked, string right, string others, Backdrop place, params IEnumerable<IPiece?> then) =>
            new QuestionPage(asked, right,
                View(place, 1.2f, 0, 30,
                    Among(right, turn++, others.Split(", ")).Select((name, n) => Thing(name, n * 375 - 450)))).Then(View(new(place.Place, place.Mood) { Without = place.Without },
                        1.5f, turn % 3 * 200 - 200, 50, then));

        static Node Thing(string name, float x)
        {
            // Gives picture and height together, so that a broom towers over a piece of soap.
            // Water is the fallback, so a mistyped name would show up as a drop instead of
            // failing.
            var (look, high) = name switch
            {
                "broom" => (PictureOf(name), 580f),
                "plant" => ("thirsty plant", 540),
                "dishes" => ("tower of plates", 540),
                "washing" => (PictureOf(name), 530),
                "basket" => ("🧺", 460),
                "cheese" => ("🧀", 380),
                "sponge" => (yellowSponge, 360),
                "soap" => ("🧼", 330),
                _ => ((Sprite)"💧", 360),
            };
            // The click area is the same for every thing, however small. The picture is lifted by
            // 47 percent of its height plus 20, so all of them stand on one line: 292.6 above
            // NearFeet for the broom, 175.1 for the soap.
            return Spot(name, x, -180, 440, 480, Pic(look, x, NearFeet + 20 + high * .47f, high));
        }

        // Ten pages, and their order matters: the cat is the seventh, and the loop below relies on
        // exactly six answers lying before it. That page is written out because its answers are
        // living figures, with the rabbit added as a fourth through Or, and it doesn't raise turn.
        var quiz = By(new C4_L12_V8 { init_str = line, init_audio = Spoken(line) }, () => AskOnPages(Place.Garden, "mum",
            Asked("It has one long leg and a lot of hair.", "broom", "plant, soap, dishes", new(Place.LivingRoom),
                Friend("pip", -280, Pose.Sweep, 1.7f, NearFeet).FacingRight(), Friend("mouse", 420, Pose.Skate, 1.1f, -90).Floating().Meant().Bobs(0, 60, .2f).Bobs(0, 60, 1), Dust(430, -260, 900)),
            Asked("It lives in a pot, and it needs a drink.", "plant", "dishes, sponge, cheese", new(Place.Garden, Mood.Evening),
                Friend("fox", -400, Pose.Hold, 1.3f, NearFeet, "watering-can").Feels(Feeling.Surprised), Pic(Plant, 260, -190, 480).Moves(260, -10, .1f, .7f).Grows(2.1f, .1f, .7f), Friend("🐒", 620, Pose.Laugh, .75f, -110).Floating().Meant().Comes(.8f)),
            Asked("They are dirty, and Fox must wash them all.", "dishes", "broom, water, soap", new(Place.Kitchen, Mood.Evening) { Without = Furnishing.Table },
                Friend("fox", 100, Pose.Juggle, 1.3f, -460, "clean plate"), Foam(-490), Pic("🫧", -420, 160, 330).Comes(.2f), Pic("🫧", 640, 200, 360).Comes(.5f)),
            Asked("Trousers, shirts and socks on one long line!", "washing", "plant, basket, broom", new(Place.Hills),
                // She has found her size.
                Cord("#5C6A85", 12, new(-1000, 290), new(0, 240), new(1000, 290)), Pic("👕", -330, 130, 480).Wobbles(6, .2f),
                AsOne(Friend("mouse", 190, Pose.Cheer, 1.25f, -110).Floating().Meant(), Pic("🧦", 230, -50, 620).Floating()).Wobbles(3, .2f).Wobbles(3, 1), Pic("👖", 720, 20, 560).Floating().Wobbles(6, .5f)),
            Asked("It falls from the clouds, and the flowers drink it.", "water", "soap, broom, cheese", new(Place.Garden),
                Pic("🌷", 330, -40, 900), Friend("🐸", -160, Pose.Cheer, 1.2f, NearFeet), AsOne(SideBySide(6, 260).Select((x, i) => Pic("💧", x, 560, 170).Moves(x, -60 - i % 3 * 120, .1f + i * .08f, .9f)))),
            Asked("It's yellow, and it has holes. But it isn't cheese!", "sponge", "cheese, water, soap", new(Place.Kitchen, Mood.Night) { Without = Furnishing.Table },
                Friend("mouse", 60, Pose.Eat, 2.3f, -640, yellowSponge).Feels(Feeling.Yucky), Pic("🫧", 560, 230, 420).Comes(.2f), Pic("🫧", -420, 250, 360).Comes(.5f)),
            new QuestionPage("She says meow, and she keeps the towels warm.", "cat", View(Place.Bathroom, 1.4f, 0, 40,
                Spot("dog", -330, -190, 380, 480, Friend("🐕", -330, Pose.Sit, 1.2f, NearFeet)),
                Spot("cat", 200, -180, 540, 480, Friend("🐈", 200, Pose.Sit, 1.2f, NearFeet), Towels(200, 3, 560), Friend("🐈", 200, Pose.Cheer, 1.4f, -270).Floating().Meant(), Pic("❤️", 450, 190, 190).Comes(.3f)),
                Spot("fox", 720, -110, 340, 620, Friend("fox", 720, Pose.Stand, 1.05f, NearFeet)))).Or([Spot("rabbit", 0, -110, 340, 620, Friend("rabbit", 0, Pose.Stand, 1.05f, NearFeet))]),
            Asked("It's pink, and it makes bubbles.", "soap", "sponge, dishes, plant", new(Place.Bathroom, Mood.Night),
                AsOne(Friend("panda", 0, Pose.Fly, .95f, -400).Meant(), Bubble(0, 0, 760)).At(130, -40).Moves(170, 70, .1f, 1.5f),
                Friend("mouse", -440, Pose.PointUp, 1.1f, NearFeet)),
            Asked("Pip wants to sweep the path. What does she need?", "broom", "cheese, water, sponge", new(Place.Park, Mood.Evening),
                [Friend("pip", -280, Pose.Sweep, 1.6f, NearFeet).FacingRight(), Friend("🦔", 400, Pose.Cheer, 1.5f, NearFeet),
                    .. SideBySide(6, 230).Select((x, i) => Pic("🍂", x + 130, -330, 230).Moves(x * 1.2f + 130, 160 + i * 97 % 250, .1f + i * .06f, .9f).Turns(200 - i * 70, .1f, 1))]),
            Asked("Give it some water, and look: a flower!", "plant", "washing, soap, broom", new(Place.Garden, Mood.Night),
                Pic("🌕", -260, 280, 330), Friend("bear", -380, Pose.Hold, 1.25f, NearFeet, "watering-can").Feels(Feeling.Happy),
                Pic("🌻", 330, -230, 420).Moves(330, 10, .1f, .8f).Grows(2.3f, .1f, .8f), Pic("🐝", 900, 330, 230).Moves(640, 260, .5f, .9f))));
        // With each answer the cat sleeps on one more towel, but when she is asked for she is only among the answers.
        var scene = WithCounter(quiz, View(Place.LivingRoom, Mood.Evening, 1.3f, 0, 40,
            new Confetti(), Towels(0, 6, 560), Cat(0, 60, 480), Friend("mum", -520, Pose.Cheer, 1.4f, NearFeet).Feels(Feeling.Happy), Friend("pip", -860, Pose.Clap, 1, NearFeet), Friend("fox", 470, Pose.Dance, 1.3f, NearFeet), Friend("bear", 820, Pose.Clap, 1.1f, NearFeet)));
        // Eleven states for ten pages, from 0 for no answer yet to 10 for all of them. A page more
        // or less means a new count here.
        foreach (var i in Enumerable.Range(0, 11))
        {
            // State 0 has no towel, so the first answer lays the first one. Towels are 39 thick
            // and 36 apart, which hides the seams; the first lies 46 above NearFeet and the tenth
            // 370. Each has a name of its own, so they don't stand in for one another.
            if (i > 0) scene.Add(Named($"towel {i}", Flat("towel", -830, NearFeet + 10 + i * 36, 240 - i % 2 * 12, 39, towels[i % 4], 17)).With(answer: i));
            // The cat lies 80 above the middle of the newest towel and so climbs 36 with each
            // answer. At 6, while the question about her is open, an empty piece takes her name,
            // or she would give the answer away.
            scene.Add(Named("cat", i == 6 ? AsOne() : Cat(-830, NearFeet + 90 + i * 36, 230)).With(answer: i));
        }
        // The name of the elephant must be the same in the spoken line, in Speaks and in Muddy, as
        // it links the words to the figure.
        return scene.Ends("mum", "Everything is clean! Knock, knock! Who is it?")
            .Farewell(([("grandma happy", "Hello! This is my friend, Elephant."), ("🐘 happy", "Hello! Can you help me?")], Muddy()))
            .Speaks("🐘", with: "bear");
    }

    const string muddy = "muddy elephant";

    /// <summary>
    /// The mud comes first so that the elephant stands on it. She is drawn from another name than
    /// the one she speaks under, hence Named around her. The cat comes last, at a height of 240
    /// over the elephant, so she lies on top and isn't hidden.
    /// </summary>
    static Node Muddy() => View(Place.LivingRoom, Mood.Evening, 1.3f, 0, 40,
        Pic("mud", 260, -400, 1100).Floating(), Named("🐘", Friend(muddy, 260, Pose.Stand, 1.9f, NearFeet)), Friend("grandma", 800, Pose.Point, 1.15f, NearFeet),
        Friend("mum", -420, Pose.Head, 1.3f, NearFeet).Feels(Feeling.Surprised), Friend("pip", -760, Pose.Eyes, 1.1f, NearFeet), Cat(380, 240, 300));
}
