/*
 * Builds two rounds of a lesson on sorting rubbish, and paints the blanket that the first of them
 * uses. V6 is a drag-and-drop exercise: one table of ten things yields the pieces to drag, the
 * questions and the two outcomes, which are handed to a C11_L04_V6 part and then set in its scene,
 * demonstration first. V9 is a quiz in pages, where the name of a choice ties it to the right
 * answer, and each page leads on to a view of what follows. Both build their bins from Lid and
 * Front, with whatever is inside set between the two, so the order of children matters throughout.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What goes where, and who has been there already.
public sealed partial class C11_L04
{
    /// <summary>
    /// Serves both as the name the painting is registered under and as the name V6 asks for, so the
    /// two can't drift apart.
    /// </summary>
    const string Blanket = "blanket on the grass";

    /// <summary>
    /// The runtime calls this when the module is loaded, before other code in it runs, so the name
    /// is known by the time V6 asks for the blanket. It must stay static, without parameters and
    /// returning nothing, or it won't compile.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheBlanket() => Sprite.Paint(Blanket, 768, canvas =>
    {
        // Its far side is narrower.
        canvas.Translate(384, 750);
        // Divides x and y by 1 - .0004y. At the near edge y is 0 and nothing changes: 752 wide. At
        // the far edge y is -1010, the divisor is 1.404, and the side comes out about 536 wide and
        // 719 up, some 31 below the top of the canvas. The Translate has to come first, so that
        // the narrowing is centred on the middle of the near edge.
        canvas.Concat(SKMatrix.Identity with { Persp1 = -.0004f });
        using var paint = new SKPaint { IsAntialias = true, Color = (Color)"#FFF3D6" };
        // The clip goes through the same perspective, and it bounds all that follows: DrawPaint
        // fills just the rounded blanket, and stripes may run over its edges.
        canvas.ClipRoundRect(new(SKRect.Create(-376, -1010, 752, 1010), 30), antialias: true);
        canvas.DrawPaint(paint);
        paint.Color = (Color)"#F0687870";
        // Ten rounds are more than enough both ways. The upright stripes fit five times, the last
        // from 296 to 376, flush with the right edge; the level ones fit six times. The rest fall
        // outside the clip. The colour is translucent, so crossings come out stronger, as on
        // checked cloth.
        for (var i = 0; i < 10; i++)
        {
            canvas.DrawRect(-376 + i * 168, -1010, 80, 1010, paint);
            canvas.DrawRect(-376, -1010 + i * 180, 752, 90, paint);
        }
    });

    /// <summary>
    /// Sorting paper from food. The place of a thing in the table below carries meaning: 0 to 4 are
    /// paper, 5 to 9 are food, and its item type is that place plus one. Moving a row across the
    /// middle changes its bin, and a new row needs BinOf, Taker, SpatOut and the order changed with
    /// it.
    /// </summary>
    public Node V6()
    {
        // The friend at the bottom of the bin who makes use of the thing, at one fixed place and
        // size, so that Kept can set any of them between the back and the front of the bin.
        static Node Taken(string who, Pose does, Feeling feels, Sprite? holds = null) => Friend(who, 0, does, 1.25f, -360, holds).Floating().Feels(feels);
        // What it is, what is said of it, and what becomes of it.
        (string Name, Sprite Picture, string Asks, string Line, Node Ends)[] things =
        [
            ("newspaper", "📰", "An old newspaper.", "Yesterday's news!", Taken("panda", Pose.Hold, Feeling.Surprised, "📰")),
            ("letter", TornLetter, "A torn letter.", "A love letter! Who tore it?", Taken("panda", Pose.Hold, Feeling.Cries, TornLetter)),
            ("cardboard", Sheet, "Flat cardboard.", "It was a box. Then Bear sat on it.", Taken("panda", Pose.Hold, Feeling.Laughs, Sheet)),
            ("ticket", HalfATicket, "Half a ticket.", "The film was great!", Taken("panda", Pose.Hold, Feeling.Proud, HalfATicket)),
            ("paper bag", $"{Bag}/torn", "A torn paper bag.", "It's torn, but still pretty.", Taken("panda", Pose.Hold, Feeling.Proud, $"{Bag}/torn")),
            ("banana", "banana-skin", "A banana skin.", "Careful, don't slip!", Taken("bear", Pose.Hold, Feeling.Surprised, "banana-skin")),
            ("apple", Core, "An apple core.", "A worm was faster than you.", Taken("bear", Pose.Hold, Feeling.Surprised, Core)),
            ("bread", OldBread, "Old bread.", "It's green, and as hard as a stone.", Taken("bear", Pose.Hold, Feeling.Worried, OldBread)),
            ("fish", Bone, "An old fish.", "Quick, hold your nose!", AsOne(Taken("bear", Pose.Nose, Feeling.Worried), Pic(Bone, 560, -60, 520).Floating(), Pic(Dyed("💨", "#8CCB5A"), 560, 210, 260).Floating())),
            ("egg", Shell, "An eggshell.", "Only the shell is left.", AsOne(Taken("bear", Pose.Hold, Feeling.Surprised, Shell), Pic("🐥", 640, -240, 330).Bobs(0, 60, .2f, .4f).Bobs(0, 60, 1, .4f))),
        ];
        // The side of a thing to drag, and the sizes of a bin on the lawn and of one seen from
        // near. With near at 980 the rim is .76 * 980 = 745 above the foot; Kept sets the foot at
        // -1000, so the rim lies at about -255.
        const float size = 620, bin = 560, near = 980;
        // The order of asking, as places in the table. It must hold each of 0 to 9 once. The bins
        // are mixed, with no more than two of a kind in a row: food, paper, food, paper, paper,
        // food, paper, food, paper, food.
        int[] order = [5, 0, 8, 1, 2, 9, 4, 6, 3, 7];
        // Has to agree with the accept lists of the two Takers: types 1 to 5 for paper, 6 to 10
        // for food.
        static string BinOf(int thing) => thing < 5 ? "paper" : "food";
        // Built anew at each call, so that the demonstration, the exercise and each outcome have a
        // lawn of their own.
        static Node Lawn() => Landscape(new(Place.Garden, Mood.Evening), 1.9f, 0, 420);
        // Lid first, then who sits inside, then Front: the front hides the lower part of whoever
        // is in the bin, and the dark opening stays behind them.
        static Node Seated(string name, float x, float size, params IEnumerable<IPiece?> who) => Group(name, x, Feet, 0, 0, [.. Lid(name, size), .. who, .. Front(name, size)]);
        // A bin with a friend's open mouth in it. The clear shape gives the group its area without
        // showing. With takes it also gets a slot for five item types from first on, so first = 6
        // accepts 6 to 10; without it the null leaves the slot out, and the bin is there to be
        // looked at. Feet + 40 makes up for the group's own -40.
        Node Taker(string name, float x, int first, bool takes) => Group(name, x, -40, 470, 600,
            new Shape { Color = Color.Clear },
            takes ? new SlotPanel { acceptTypeList = [.. Enumerable.Range(first, 5).Select(i => (Item.ItemType)i)] } : null,
            Seated(name, 0, bin, Friend(name == "food" ? "bear" : "panda", 0, Pose.Mouth, 1, 240).Floating().Feels(Feeling.Yummy)).At(0, Feet + 40));
        // Right: one sees from near what becomes of it.
        Node Kept(int i) => Later(Group($"kept {things[i].Name}", 0, 0, World.Width, World.Height,
            Lawn(), Glow(0, 100, 1700), AsOne(Lid(BinOf(i), near)).At(0, -1000), things[i].Ends, AsOne(Front(BinOf(i), near).Take(4)).At(0, -1000)));
        // Wrong: it is spat out, and whoever likes it catches it.
        Node SpatOut(int i)
        {
            // Which side each bin is on: paper left, food right, as in the exercise. For the
            // letter (1), right is -1 and wrong is 1.
            var (right, wrong) = i < 5 ? (-1, 1) : (1, -1);
            // BinOf(9 - i) gives the other bin: 9 - 1 = 8 is food for the letter, 9 - 8 = 1 is
            // paper for the fish. The picture is placed from within the right bin's group, so for
            // paper its x of 800 comes to -430 + 800 = 370, close to the wrong bin at 430.
            return Later(Group($"spat out {things[i].Name}", 0, 0, World.Width, World.Height,
                Lawn(),
                Seated(BinOf(i), right * 430, 540, Friend(i < 5 ? "panda" : "bear", 0, Pose.Cheer, 1, 310).Floating(), Pic(things[i].Picture, -right * 800, 760, 380).Floating().Turns(360, .1f, .9f).Moves(0, 500, .1f, .9f)),
                Seated(BinOf(9 - i), wrong * 430, 540, Friend(i < 5 ? "bear" : "panda", 0, Pose.Refuse, 1, 310).Floating().Feels(Feeling.Angry)), Says("Yuck!", wrong * 430 + 350, 230, 320)));
        }
        // One half of the score board. The single y is stretched into the place across: 60 becomes
        // 114 and -60 becomes -114, so the two counters stand side by side.
        Node Number(Color colour, Sprite sign, float y) => Group("number", y * 1.9f, 0, 200, 110,
            Pic(sign, -50, 0, 80),
            Text("0", 84, 44, 0, 110, 100, colour, weight: 800));
        // Two orders meet in this part. The pieces and the questions follow the order of asking;
        // the lines, kept and spatOut follow the table. An item type less one leads from a piece
        // back to its place in the table, so each list must keep its own order.
        var part = new C11_L04_V6 { isTutorial = true };
        Tell(part, [.. things.Select(t => t.Line)]);
        // The part gets the text nodes out of the two counters, while the counters themselves go
        // on the board further down. Both start at 0.
        var (right, wrong) = (Number(Color.Green, "👍", 60), Number(Color.Red, "👎", -60));
        (part.correct_text, part.wrong_text) = (right["text"], wrong["text"]);
        (part.firstObj, part.secondObj) = (Taker("paper", -690, 1, takes: false), Taker("food", 690, 6, takes: false));
        // The pictures for the demonstration: one paper, one food, each nearer to its own bin.
        // They have no item type, and the bins there have no slot.
        part.movingObjs = [Pic("✉️", -180, -150, 340).Floating(), Pic(Core, 190, -150, 340).Floating()];
        part.cursorObj = Finger();
        // Makes the pieces in the order of asking. The first, the banana skin, is there from the
        // start; the others wait behind Later, all in the same spot on the blanket.
        part.things = [.. order.Select((thing, i) =>
        {
            // The type counts from 1, so 0 belongs to no thing here. The banana, at place 5, gets
            // type 6, the first that the food bin accepts.
            var lies = Group(things[thing].Name, 0, -30, size, size,
                new Shape { Color = Color.Clear },
                new Item_C11_L04 { itemType = (Item.ItemType)(thing + 1) },
                Pic(things[thing].Picture, 0, 0, size - 20));
            return i == 0 ? lies : Later(lies);
        })];
        // One outcome of each sort for each thing, by its place in the table and not by its turn.
        part.kept = [.. things.Select((_, i) => Kept(i))];
        part.spatOut = [.. things.Select((_, i) => SpatOut(i))];
        part.questions = [.. order.Select(thing => $"{things[thing].Asks} Which bin does it go in?")];
        // Made from the finished questions, so what is spoken can't differ from what is written.
        // The line above has to come first.
        part.questionClips = [.. part.questions.Select(line => Spoken(line))];
        // Later children lie over earlier ones: the blanket on the lawn, the pieces on the
        // blanket, the outcomes over the pieces, the board over those, and the finger over all.
        // The exercise has new Takers with slots, since firstObj and secondObj belong to the
        // demonstration.
        return On(Place.Garden, Scene(part,
            Group("demonstration", 0, 0, World.Width, World.Height,
            [
                Lawn(),
                part.firstObj,
                part.secondObj,
                .. part.movingObjs,
            ]),
            Later(Group("exercise", 0, 0, World.Width, World.Height,
            [
                Lawn(),
                Taker("paper", -720, 1, takes: true),
                Taker("food", 720, 6, takes: true),
                // What is left of the party lies on a blanket.
                Stretched(Blanket, 0, -10, 1060, 790),
                .. part.things, .. part.kept, .. part.spatOut,
                Panel("board", 690, 465, 440, 110, Color.White, right, wrong),
            ])),
            part.cursorObj));
    }

    // Three things of one size stand side by side, and then one sees what comes of the right one.
    public Node V9()
    {
        // A place to choose: -1, 0 or 1 stands for left, middle or right, 590 apart, with a spot
        // 560 wide, so 30 remain between neighbours. The name is what a page's answer is matched
        // with: it must be written just as in the page's second argument.
        static Node Choice(string name, int place, params IEnumerable<IPiece?> waits) => Spot(name, place * 590, -110, 560, 620, AsOne(waits).At(place * 590, 0));
        static Node Thing(string name, int place, Sprite look) => Choice(name, place, Pic(look, 0, -100, 600));
        static Node Ask(Place place, Mood mood, params IEnumerable<IPiece?> with) => View(place, 1.4f, mood, with);
        // A bin on the train: Open stands it at Feet, and At lifts it to the height of the wagons.
        // The bins are 350 apart and their rims .9 * 360 = 324 wide, so they don't touch.
        static Node Wagon(string kind, float x, params IEnumerable<IPiece?> who) => Open(kind, x, 360, who).At(x, -388);
        // Used for the question and again for the view after it, so that the fox wears his shoe
        // the same way in both.
        static Node ShoeOnHead(float x, Pose does, float size) => Friend("fox", x, does, size, Feet).Behind(Pic("👟", 0, 0, 0), -.5f, .95f);
        // Each page holds its question, the name of the right choice, the picture with the choices
        // and the line said after it; Then adds the view that goes with that line. The ninth page
        // names its choices through Other instead of Choice, to leave room for the bear on the
        // left.
        var quiz = AskOnPages(Place.Station, "bear",
            new QuestionPage("The party is over. What must we throw away?", "rubbish", Ask(Place.Party, Mood.Evening,
                Thing("bed", -1, "🛏️"), Thing("rubbish", 0, Rubbish), Thing("guitar", 1, "🎸")), "Rubbish! Hold on to your tail, Fox!")
                .Then(View(Place.Party, 1.7f, Mood.Evening, Friend("owl", -620, Pose.Push, 1.5f, -430).AtIt().FacingRight(), Pic("vacuum-cleaner", -130, -120, 620), Friend("fox", 560, Pose.Run, 1.35f, -430).FacingRight().Feels(Feeling.Scared),
                    Pic("🥤", 210, -350, 170).Turned(80).Wobbles(20, .1f).Wobbles(20, .9f))),
            new QuestionPage("Glass here, paper there! Which Owl sorts?", "sort", Ask(Place.Street, Mood.Evening,
                Choice("sort", -1, AsOne(Friend("owl", 0, Pose.Shrug, 1.15f, -250).Floating(), In(Bottle, -190, 60, 230), In("📰", 190, 60, 200), Shut("glass", -145, 300), Shut("paper", 145, 300))),
                Choice("plays", 0, Friend("owl", 60, Pose.PlayTheGuitar, 1.15f, Feet)), Choice("drinks", 1, Friend("owl", 40, Pose.Drink, 1.15f, Feet))), "She sorts everything. Even us: small, big, bigger!")
                .Then(View(Place.Street, 1.6f, Mood.Evening, Friend("owl", -660, Pose.Point, 1.45f, -470).FacingRight(), Friend("mouse", -210, Pose.Stand, .75f, -430), Friend("pip", 150, Pose.Stand, 1.1f, -430), Friend("bear", 630, Pose.Stand, 1.5f, -430).Feels(Feeling.Proud))),
            new QuestionPage("It's thick and brown. Mouse builds a castle out of it!", "cardboard", Ask(Place.Playground, Mood.Day,
                Thing("bottle", -1, Bottle), Thing("banana", 0, "banana-skin"), Thing("cardboard", 1, "open-box")), "A cardboard castle! Oh no, here comes the rain!")
                .Then(View(Place.Playground, 1.6f, Mood.Rain,
                    Friend("mouse", -100, Pose.Head, 1.2f, -240).Feels(Feeling.Surprised).Floating(),
                    Cut("M -430 0 L -410 -420 H -320 V -350 H -240 V -410 H -150 V -330 H 150 V -400 H 230 V -340 H 320 L 330 -400 H 400 L 450 0 Z", 20, "#DCBE90", "#C4A676").At(-100, -400), Cut("M -90 0 V -130 Q 0 -230 90 -130 V 0 Z", 14, "#7A4C28", "#5A3620").At(-100, -400),
                    Stroke("M 0 150 V 0 M -46 46 L 0 0 L 46 46", 20, "#7A4C28").At(-330, -100), Box(150, -160, 150, 100, 10, "#FFFFFF", "#E6EEF7"), Box(150, -145, 100, 12, 6, "#8FA3C2"), Box(150, -175, 100, 12, 6, "#8FA3C2"),
                    Cord("#8A5A3C", 12, new(-470, 0), new(-490, 260)), Cut("M 0 0 L -150 60 L 0 100 Z", 10, "#F0524A", "#C7303A").At(-488, 250), Friend("🐸", 660, Pose.Cheer, 1, -390))),
            new QuestionPage("The jam is gone. Which old jar do we use again?", "use again", Ask(Place.Kitchen, Mood.Day,
                Choice("in the bin", -1, AsOne(Open("glass", 0, 470, In(BrokenJar, 0, 130, 340, 14)))), Thing("use again", 0, UseAgain), Thing("broken", 1, BrokenJar)), "We use it again. Mmm, it still smells of jam!")
                .Then(View(Place.Kitchen, 1.8f, Mood.Day, Friend("bear", 60, Pose.Hold, 1.85f, -540, UseAgain).Feels(Feeling.Yummy).OnFace(Pic("🐝", 0, 0, 0), .12f, .3f))),
            new QuestionPage("That's no hat! Who has made a mistake?", "mistake", Ask(Place.Bedroom, Mood.Day,
                Choice("pip", -1, Hat(Friend("pip", 0, Pose.Stand, 1.05f, Feet))), Choice("bear", 0, Hat(Friend("bear", 0, Pose.Stand, 1.05f, Feet))), Choice("mistake", 1, ShoeOnHead(0, Pose.Stand, 1.05f))), "A mistake! But his head is dry.")
                .Then(View(Place.Street, 1.6f, Mood.Rain, ShoeOnHead(-60, Pose.Dance, 1.25f), Friend("bear", -640, Pose.Head, 1.25f, -430).Feels(Feeling.Sad))),
            new QuestionPage("Bear, three! Fox, two! Where can you read the score?", "score", Ask(Place.Park, Mood.Day,
                Thing("ball", -1, "⚽"), Choice("score", 0, ScoreBoard("2")), Thing("shirt", 1, "t-shirt-striped")), "That's the score: three, two. Oops! Now it's three, ball!")
                .Then(View(Place.Park, 1.7f, Mood.Day, ScoreBoard("").Sized(1.35f).At(140, 120), Pic("⚽", 329, 40, 260).Floating().Wobbles(20, .1f), Friend("fox", -600, Pose.Kick, 1.4f, -430, "empty hands").FacingRight().Feels(Feeling.Surprised))),
            new QuestionPage("Old cans become a new bike! Find three green arrows.", "recycle", Ask(Place.Street, Mood.Day,
                Choice("recycle", -1, Signpost("♻️")), Choice("stop", 0, Signpost("🛑")), Choice("no bikes", 1, Signpost("🚷"))), "We recycle cans. Ring, ring! Here comes Panda!")
                .Then(View(Place.Laboratory, 1.5f, Mood.Day, In("🥫", -400, 400, 180, 20), In("🥫", -510, 270, 180, -30), Pic("funny-machine", -480, -90, 760).Wobbles(4, .1f, .3f), Friend("panda", 290, Pose.RideABike, 1.35f, -410).FacingRight(), Pic("💨", -40, -230, 200).Floating())),
            new QuestionPage("Grandpa reads it at breakfast, and then it's a hat.", "newspaper", Ask(Place.Garden, Mood.Day, TableEdge(-330),
                Choice("egg", -1, Pic("boiled-egg", 0, -90, 470)), Choice("newspaper", 0, Pic("📰", 0, -90, 490)), Choice("toast", 1, Pic("toast", 0, -90, 470))), "Mine has the weather on it: rain!")
                .Then(View(Place.Garden, 1.7f, Mood.Day, Hat(Friend("grandpa", -480, Pose.Laugh, 1.15f, -430)), Hat(Friend("bear", 350, Pose.Shrug, 1.2f, -430).Feels(Feeling.Surprised)), Pic("🌧️", 350, 380, 330).Floating())),
            new QuestionPage("Bear sat on Jun's rocket! What do we need for a new one?", "cardboard", Ask(Place.Playground, Mood.Evening,
                Stretched("cardboard-rocket", -640, -350, 620, 190), Friend("bear", -640, Pose.SitOnTheGround, 1.2f, -295).Feels(Feeling.Worried).Floating(),
                Other("sock", Dyed("🧦", "#E8303A"), -110, -180, 400), Other("cardboard", "open-box", 310, -180, 440), Other("egg", "boiled-egg", 730, -180, 380)), "Lots of cardboard! Three, two, one … Wheee!")
                .Then(View(Place.Playground, 1.5f, Mood.Evening, Pic("smoke", -60, -290, 420).Floating(), Pic("💨", 320, -330, 360).Floating(), AsOne(Pic("🔥", 0, -390, 280).Floating().Turned(180), Pic("cardboard-rocket", 0, 0, 660).Floating(), Pic("🐻", 0, -10, 160).Floating()).At(130, 130).Bobs(0, 70, .2f, .9f), Friend("jun", -600, Pose.Cheer, 1.4f, -430))),
            new QuestionPage("Look into the bins. Where is the mistake?", "mistake", Garden(1.4f, Mood.Night,
                Choice("paper", -1, Open("paper", 0, 480, In("📰", -90, 70, 240, 10), In("✉️", 100, 60, 230, -10))), Choice("mistake", 0, Open("food", 0, 480, BearIn(480))), Choice("glass", 1, Open("glass", 0, 480, In(Bottle, -90, 90, 280, 8), In(Bottle, 90, 90, 280, -8)))), "A mistake! But it's the best bed in town.")
                .Then(Garden(1.7f, Mood.Night, Glow(60, 60, 1600), Open("food", 60, 660, In("pillow", 0, 210, 500), BearIn(660), Duvet(0, 20, 500, 170, "#5A8FE0")), Pic("lamp", -560, -190, 420), Pic("slippers", 620, -300, 260), Pic("💤", 480, 330, 240).Floating())));
        // The rail is outside AsOne and stays where it is; engine, bear and bins are one node, so
        // that Moves takes them along together.
        return WithCounter(quiz, View(Place.Hills, 1.5f, Mood.Evening, Box(0, -400, 1960, 22, 8, "#8A93A8"), AsOne(
                Box(-60, -330, 1500, 24, 10, "#4A5062"), Friend("bear", -670, Pose.Wave, .85f, -310).Floating(), Pic("🚂", -700, -222, 420),
                Wagon("food", -290, Friend("🪱", 0, Pose.Cheer, 1, -20).Floating()), Wagon("glass", 60, In(UseAgain, 0, 110, 300)), Wagon("paper", 410, In(EggBox, 0, 90, 290)), Wagon("metal", 760, In("🚲", 0, 120, 310))).Moves(-40, 0, .3f, 4)))
            .Ends("owl", "All aboard! Next stop: a new life!");

        // The bear's 3 is fixed and the fox's number is passed in. Its view passes an empty text
        // and lays a ball there instead: the board is at (140, 120) and 1.35 times as large, so
        // the number's place (140, -60) comes to 140 + 189 = 329 and 120 - 81 = 39, where the ball
        // is put. Move the number and the ball must move too.
        static Node ScoreBoard(string fox) => AsOne(
            Box(-150, -300, 36, 260, 10, "#8A93A8"), Box(150, -300, 36, 260, 10, "#8A93A8"), Box(0, 0, 540, 380, 40, "#26365E", "#16213F").Edged(16, "#F4F7FF"),
            Pic("🐻", -140, 105, 130).Floating(), Pic("🦊", 140, 105, 130).Floating(), Text("3", 200, -140, -60, 200, 220, "#FFD44F", weight: 800), Text(":", 160, 0, -50, 80, 200, Color.White, weight: 800), Text(fox, 200, 140, -60, 200, 220, "#FFD44F", weight: 800));
        // The plate is drawn after the post and covers its upper end. Post and plate are the same
        // for all three choices, so that just the sign tells them apart.
        static Node Signpost(Sprite sign) => AsOne(Box(0, -260, 40, 300, 10, "#8A93A8"), Box(0, 40, 440, 440, 60, "#FFFFFF", "#E6EEF7").Edged(14, "#3E6FB8"), Pic(sign, 0, 40, 350).Floating());
        // Takes a finished friend, so pose, size and feeling are set before the hat goes on.
        static Node Hat(Node who) => who.Behind(Pic("paper-hat", 0, 0, 0), -.52f, 1.25f);
    }
}
