using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What goes where, and who has been there already.
public sealed partial class C11_L04
{
    const string Blanket = "blanket on the grass";

    [ModuleInitializer]
    internal static void PaintTheBlanket() => Sprite.Paint(Blanket, 768, canvas =>
    {
        // Its far side is narrower.
        canvas.Translate(384, 750);
        canvas.Concat(SKMatrix.Identity with { Persp1 = -.0004f });
        using var paint = new SKPaint { IsAntialias = true, Color = (Color)"#FFF3D6" };
        canvas.ClipRoundRect(new(SKRect.Create(-376, -1010, 752, 1010), 30), antialias: true);
        canvas.DrawPaint(paint);
        paint.Color = (Color)"#F0687870";
        for (var i = 0; i < 10; i++)
        {
            canvas.DrawRect(-376 + i * 168, -1010, 80, 1010, paint);
            canvas.DrawRect(-376, -1010 + i * 180, 752, 90, paint);
        }
    });

    public Node V6()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("newspaper", "📰", "Yesterday's news."),
            ("letter", TornLetter, "A love letter! Who tore it?"),
            ("cardboard", PictureOf("cardboard"), "It was a box. Then Bear sat on it."),
            ("ticket", HalfATicket, "The film was great."),
            ("paper bag", $"{Bag}/torn", "It's torn, but still pretty."),
            ("banana", "banana-skin", "Careful, don't slip!"),
            ("apple", Core, "A worm was faster than you."),
            ("bread", OldBread, "It's green, and as hard as a stone."),
            ("fish", Bone, "Quick, hold your nose!"),
            ("egg", Shell, "Only the shell is left."),
        ];
        const float size = 304, bin = 560;
        // Six lie there at first.
        int[] lying = [5, 0, 8, 1, 2, 9, 4, 6, 3, 7];
        var part = new C11_L04_V6 { isTutorial = true };
        Tell(part, [.. things.Select(t => t.Line)]);
        // Panda reads whatever is of paper, and Bear eats the rest.
        Node Taker(string name, float x, int first, bool takes) => Group(name, x, -40, 470, 600,
        [
            new Shape { Color = Color.Clear },
            takes ? new SlotPanel { acceptTypeList = [.. Enumerable.Range(first, 5).Select(i => (Item.ItemType)i)] } : null,
            AsOne(Lid(name, bin)).At(0, Feet + 40),
            (name == "food" ? Friend("bear", 0, Pose.Mouth, 1, -160).Feels(Feeling.Yummy) : Friend("panda", 0, Pose.Read, 1, -160)).Floating(),
            // What is thrown in looks out over the rim.
            .. takes ? things.Select((t, i) => Later($"got {t.Name}", Pic(t.Picture, (i % 5 - 2) * 92, 95 + i / 5 * 24, 170).Floating().Turned(i * 37 % 40 - 20))) : [],
            AsOne(Front(name, bin)).At(0, Feet + 40),
        ]);
        static Node Lawn() => Landscape(new(Place.Garden, Mood.Evening), 1.9f, 0, 420);
        Node Number(Color colour, Sprite sign, float y) => Group("number", y * 1.9f, 0, 200, 110,
            Pic(sign, -50, 0, 80),
            Text("0", 84, 44, 0, 110, 100, colour, weight: 800));
        var (right, wrong) = (Number(Color.Green, "👍", 60), Number(Color.Red, "👎", -60));
        (part.correct_text, part.wrong_text) = (right["text"], wrong["text"]);
        (part.firstObj, part.secondObj) = (Taker("paper", -690, 1, takes: false), Taker("food", 690, 6, takes: false));
        part.movingObjs = [Pic("✉️", -180, -150, 340).Floating(), Pic(Core, 190, -150, 340).Floating()];
        part.cursorObj = Finger();
        Node[] lie = [.. lying.Select((thing, i) =>
        {
            var lies = Group(things[thing].Name, (i % 3 - 1) * 306, i / 3 % 2 == 0 ? 165 : -170, size, size,
                new Shape { Color = Color.Clear },
                new Item_C11_L04 { itemType = (Item.ItemType)(thing + 1) },
                Pic(things[thing].Picture, 0, 0, size - 20));
            return i < 6 ? lies : Later(lies);
        })];
        part.later = lie[6..];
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
                Panel("board", 0, 455, 480, 120, Color.White, right, wrong),
                // What is left of the party lies on a blanket.
                Stretched(Blanket, 0, -10, 1060, 790),
                .. lie,
            ])),
            part.cursorObj));
    }

    // Three things of one size stand side by side, and then one sees what comes of the right one.
    public Node V9()
    {
        static Node Choice(string name, int place, params IEnumerable<IPiece?> waits) => Spot(name, place * 590, -110, 560, 620, AsOne(waits).At(place * 590, 0));
        static Node Thing(string name, int place, Sprite look) => Choice(name, place, Pic(look, 0, -100, 600));
        static Node Ask(Place place, Mood mood, params IEnumerable<IPiece?> with) => View(place, 1.4f, mood, with);
        static Node Wagon(string kind, float x, params IEnumerable<IPiece?> who) => Open(kind, x, 360, who).At(x, -388);
        static Node ShoeOnHead(float x, Pose does, float size) => Friend("fox", x, does, size, Feet).Dressed(shoes: "#E8303A", otherShoe: "#F0A05A").Behind(Pic(Dyed("👟", "#E8303A"), 0, 0, 0), -.5f, .95f);
        var quiz = AskOnPages(Place.Station, "bear",
            new QuestionPage("The party is over. What lies all over the floor?", "rubbish", Ask(Place.Party, Mood.Evening, Mess(8, -960, 960, -250, 170),
                Thing("bed", -1, "🛏️"), Thing("rubbish", 0, Rubbish), Thing("bike", 1, "🚲"), Pic("🥤", -310, -330, 190).Turned(80), Pic("banana-skin", 280, -340, 200), Pic("🎉", -860, -350, 200), Pic("📰", 860, -350, 190)), "Rubbish! Hold on to your tail, Fox!")
                .Then(View(Place.Party, 1.7f, Mood.Evening, Friend("owl", -620, Pose.Push, 1.5f, -430).FacingRight(), Pic("vacuum-cleaner", -130, -120, 620), Friend("fox", 440, Pose.Run, 1.35f, -430).FacingRight().Feels(Feeling.Scared),
                    In("🥤", 90, 60, 170, 30).Moves(-60, -200, .2f, .7f), In("📰", 180, 260, 190, -20).Moves(-60, -160, .5f, .9f), In("🥫", 20, 250, 160, 60).Moves(-80, -160, .1f, .8f))),
            new QuestionPage("Glass here, paper there! Which Owl sorts?", "sort", Ask(Place.Street, Mood.Evening,
                Choice("sort", -1, AsOne(Friend("owl", 0, Pose.Shrug, 1.15f, -250).Floating(), In(Bottle, -190, 60, 230), In("📰", 190, 60, 200), Shut("glass", -145, 300), Shut("paper", 145, 300))),
                Choice("sleep", 0, Friend("owl", 0, Pose.SitOnTheGround, 1.25f, Feet).Feels(Feeling.Asleep)), Choice("dance", 1, Friend("owl", 0, Pose.PlayTheGuitar, 1.15f, Feet))), "She sorts everything. Even us: small, big, bigger!")
                .Then(View(Place.Street, 1.6f, Mood.Evening, Friend("owl", -730, Pose.PointUp, 1.05f, -430), Friend("mouse", -390, Pose.Stand, .75f, -430), Friend("pip", -100, Pose.Stand, 1, -430), Friend("rabbit", 230, Pose.Stand, 1.2f, -430), Friend("bear", 650, Pose.Stand, 1.45f, -430).Feels(Feeling.Proud))),
            new QuestionPage("It's thick and brown. Mouse builds a castle out of it!", "cardboard", Ask(Place.Playground, Mood.Day,
                Thing("bottle", -1, Bottle), Thing("banana", 0, "banana-skin"), Thing("cardboard", 1, Sheet)), "A cardboard castle! But please, no rain today!")
                .Then(View(Place.Playground, 1.6f, Mood.Rain,
                    Friend("mouse", -100, Pose.Head, 1.2f, -240).Feels(Feeling.Surprised).Floating(),
                    Cut("M -430 0 L -410 -420 H -320 V -350 H -240 V -410 H -150 V -330 H 150 V -400 H 230 V -340 H 320 L 330 -400 H 400 L 450 0 Z", 20, "#DCBE90", "#C4A676").At(-100, -400), Cut("M -90 0 V -130 Q 0 -230 90 -130 V 0 Z", 14, "#7A4C28", "#5A3620").At(-100, -400),
                    Stroke("M 0 150 V 0 M -46 46 L 0 0 L 46 46", 20, "#7A4C28").At(-330, -100), Box(150, -160, 150, 100, 10, "#FFFFFF", "#E6EEF7"), Box(150, -145, 100, 12, 6, "#8FA3C2"), Box(150, -175, 100, 12, 6, "#8FA3C2"),
                    Cord("#8A5A3C", 12, new(-470, 0), new(-490, 260)), Cut("M 0 0 L -150 60 L 0 100 Z", 10, "#F0524A", "#C7303A").At(-488, 250), Pic("puddle", 650, -370, 420).Floating(), Friend("🐸", 660, Pose.Cheer, 1, -390))),
            new QuestionPage("The jam is gone. Which old jar do we use again?", "use again", Ask(Place.Kitchen, Mood.Day,
                Choice("in the bin", -1, AsOne(Open("glass", 0, 470, In($"{Jar}/empty", 0, 110, 300, 14)))), Thing("use again", 0, UseAgain), Thing("broken", 1, BrokenJar)), "We use it again. Mmm, it still smells of jam!")
                .Then(View(Place.Kitchen, 1.8f, Mood.Day, Friend("bear", 60, Pose.Hold, 1.85f, -540, UseAgain).Feels(Feeling.Yummy).OnFace(Pic("🐝", 0, 0, 0), .12f, .3f))),
            new QuestionPage("Who has made a mistake? Look at the shoes!", "mistake", Ask(Place.Bedroom, Mood.Day,
                Choice("rabbit", -1, Friend("rabbit", 0, Pose.Stand, 1.15f, Feet)), Choice("bear", 0, Friend("bear", 0, Pose.Stand, 1.15f, Feet)), Choice("mistake", 1, ShoeOnHead(0, Pose.Stand, 1.05f))), "A mistake! But his head is dry.")
                .Then(View(Place.Street, 1.6f, Mood.Rain, ShoeOnHead(-60, Pose.Dance, 1.25f), Friend("bear", -640, Pose.Head, 1.25f, -430).Feels(Feeling.Sad), Pic("puddle", 560, -350, 520).Floating())),
            new QuestionPage("Bear, three! Fox, two! Where can you read the score?", "score", Ask(Place.Park, Mood.Day,
                Thing("ball", -1, "⚽"), Choice("score", 0, ScoreBoard("2")), Thing("shirt", 1, "t-shirt-striped")), "That's the score: three, two. Oops! Now it's three, ball!")
                .Then(View(Place.Park, 1.7f, Mood.Day, ScoreBoard("").Sized(1.35f).At(140, 120), Pic("⚽", 329, 40, 260).Floating().Wobbles(20, .1f), Friend("fox", -600, Pose.Kick, 1.4f, -430, "empty hands").FacingRight().Feels(Feeling.Surprised))),
            new QuestionPage("Old cans become a new bike! Which sign says that?", "recycle", Ask(Place.Street, Mood.Day,
                Choice("recycle", -1, Signpost("♻️")), Choice("stop", 0, Signpost("🛑")), Choice("no bikes", 1, Signpost("🚷"))), "We recycle cans. Ring, ring! Here comes Panda!")
                .Then(View(Place.Laboratory, 1.5f, Mood.Day, In("🥫", -400, 400, 180, 20), In("🥫", -510, 270, 180, -30), Pic("funny-machine", -480, -90, 760).Wobbles(4, .1f, .3f), Friend("panda", 290, Pose.RideABike, 1.35f, -410).FacingRight(), Pic("💨", -40, -230, 200).Floating())),
            new QuestionPage("Grandpa reads it at breakfast, and then it's a hat.", "newspaper", Ask(Place.Kitchen, Mood.Day, TableEdge(-330),
                Choice("egg", -1, Pic("boiled-egg", 0, -90, 470)), Choice("newspaper", 0, Pic("📰", 0, -90, 490)), Choice("toast", 1, Pic("toast", 0, -90, 470))), "Mine has the weather on it: rain!")
                .Then(View(Place.Kitchen, 1.7f, Mood.Day, Hat(Friend("grandpa", -480, Pose.Laugh, 1.15f, -430)), Hat(Friend("bear", 350, Pose.Shrug, 1.2f, -430).Feels(Feeling.Surprised)), Pic("🌧️", 350, 380, 330).Floating())),
            new QuestionPage("Bear sat on Jun's rocket! What do we need for a new one?", "cardboard", Ask(Place.Playground, Mood.Evening,
                Stretched("cardboard-rocket", -690, -320, 500, 190), Friend("bear", -690, Pose.SitOnTheGround, 1.15f, -290).Feels(Feeling.Shy).Floating(),
                Other("cardboard", Sheet, -200, -170, 430), Other("can", "🥫", 245, -170, 430), Other("jar", $"{Jar}/empty", 690, -170, 430)), "Lots of cardboard! Three, two, one … Wheee!")
                .Then(View(Place.Playground, 1.5f, Mood.Evening, Pic("smoke", -60, -290, 420).Floating(), Pic("💨", 320, -330, 360).Floating(), AsOne(Pic("🔥", 0, -390, 280).Floating().Turned(180), Pic("cardboard-rocket", 0, 0, 660).Floating(), Pic("🐻", 0, -10, 160).Floating()).At(130, 130).Bobs(0, 70, .2f, .9f), Friend("jun", -600, Pose.Cheer, 1.4f, -430))),
            new QuestionPage("Look into the bins. Where is the mistake?", "mistake", Garden(1.4f, Mood.Night,
                Choice("paper", -1, Open("paper", 0, 480, In("📰", -90, 70, 240, 10), In("✉️", 100, 60, 230, -10))), Choice("mistake", 0, Open("food", 0, 480, BearIn(480))), Choice("glass", 1, Open("glass", 0, 480, In(Bottle, -90, 90, 280, 8), In($"{Jar}/empty", 90, 70, 240)))), "A mistake! But it's the best bed in town.")
                .Then(Garden(1.7f, Mood.Night, Glow(60, 60, 1600), Open("food", 60, 660, In("pillow", 0, 210, 500), BearIn(660), Duvet(0, 20, 500, 170, "#5A8FE0")), Pic("lamp", -560, -190, 420), Pic("slippers", 620, -300, 260), Pic("💤", 480, 330, 240).Floating())));
        return WithCounter(quiz, View(Place.Hills, 1.5f, Mood.Evening, Box(0, -400, 1960, 22, 8, "#8A93A8"), AsOne(
                Box(-60, -330, 1500, 24, 10, "#4A5062"), Pic("🚂", -700, -222, 420),
                Wagon("food", -290, Friend("bear", 0, Pose.Wave, .7f, -110).Floating()), Wagon("glass", 60, In(UseAgain, 0, 110, 300)), Wagon("paper", 410, In(EggBox, 0, 90, 290)), Wagon("metal", 760, In("old-boot", 0, 60, 260), In("🌷", -50, 200, 200)),
                Pic("💨", -600, 160, 230).Floating()).Moves(-40, 0, .3f, 4)))
            .Ends("owl", "All aboard! Next stop: a new life!");

        static Node ScoreBoard(string fox) => AsOne(
            Box(-150, -300, 36, 260, 10, "#8A93A8"), Box(150, -300, 36, 260, 10, "#8A93A8"), Box(0, 0, 540, 380, 40, "#26365E", "#16213F").Edged(16, "#F4F7FF"),
            Pic("🐻", -140, 105, 130).Floating(), Pic("🦊", 140, 105, 130).Floating(), Text("3", 200, -140, -60, 200, 220, "#FFD44F", weight: 800), Text(":", 160, 0, -50, 80, 200, Color.White, weight: 800), Text(fox, 200, 140, -60, 200, 220, "#FFD44F", weight: 800));
        static Node Signpost(Sprite sign) => AsOne(Box(0, -260, 40, 300, 10, "#8A93A8"), Box(0, 40, 440, 440, 60, "#FFFFFF", "#E6EEF7").Edged(14, "#3E6FB8"), Pic(sign, 0, 40, 350).Floating());
        static Node Hat(Node who) => who.Behind(Pic("paper-hat", 0, 0, 0), -.52f, 1.25f);
    }
}
