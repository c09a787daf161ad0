/*
 * Names the lesson's words, places and hosts, and builds the games V4 to V8. A game method makes
 * its part, gives it the lines, fills a scene and hands the part the nodes it has to reach later,
 * such as itemsList, gifts or flood. Things to tap get part.buttonCallBack and their index, so the
 * order of an array ties a picture to its number. What is added later lies over what came before,
 * unless it goes through AnswersInPictures.Behind. V6 and V7 share the colours of Balloons and one
 * order of popping.
 */
namespace Kestova.Camps;

/// <summary>Hello, and six colours.</summary>
public sealed partial class C1_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hello, colours!", "🌈");

    /// <summary>
    /// One place for each game, V1 first: the fourth is the bathroom of V4, the sixth the circus of
    /// V6. Hosts below has eight entries too, so a new or moved game changes both lists.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Garden,
        Place.Sea,
        Place.Bathroom,
        Place.Farm,
        Place.Circus,
        Place.Mountains,
        Place.Island,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "fox", "fox", "pip", "pip"];

    /// <summary>
    /// A colour's picture is the thing that V5 says has it: the apple for red, the whale for blue,
    /// the frog for green. Change one here and the two no longer agree.
    /// </summary>
    public override Word[] Words =>
    [
        new("hello", "👋"),
        new("red", "🍎"),
        new("blue", "🐳"),
        new("yellow", "🍌"),
        new("orange", "🥕"),
        new("green", "🐸"),
        new("purple", "🍇"),
    ];

    public override Phrase[] Phrases => ["Hello! My name is Mei.", "The apple is red.", "I like colours."];

    public Node V4()
    {
        // Shared by the tub, its front, the fox and the group of things, so one number moves them
        // together.
        const float bath = -500;
        var part = new C1_L01_V4();
        // Nine things answer three lines, three to a colour: apple, strawberry and one car are
        // red, whale, jeans and the other car blue, banana, chick and sunflower yellow. A change
        // in the array has to keep the threes.
        Tell(part, "Find three red things.", "Find three blue things.", "Find three yellow things.");
        (Sprite Thing, float X, float Y, float Size)[] things =
        [
            ("🍌", 190, 320, 260), ("🍎", 480, 310, 250), ("🐥", 790, 10, 270), ("🐳", 170, 10, 330), ("🍓", 790, -270, 250),
            ("🌻", 770, 315, 280), ("🚗", 150, -270, 290), ("🚙", 480, -270, 290), ("👖", 480, 10, 280),
        ];
        var scene = Scene(part, new Backdrop(Place.Bathroom));
        // i is the thing's place in the array and in itemsList, and the number given along with
        // buttonCallBack. Sorting the array anew would change which number stands for which thing.
        part.itemsList = [.. things.Select((t, i) => scene.Add(Tappable(t.Thing, t.X, t.Y, t.Size, part.buttonCallBack, i)))];
        // They carry the two upper rows: the apple, 250 high at 310, reaches down to 185, where
        // the plank at 180 is. Behind puts them at the back although they are added after the
        // things.
        scene.Add(AnswersInPictures.Behind(Plank(480, 180, 920, 34), Plank(480, -130, 920, 34)));
        // From back to front: the tub, the fox, the still empty group "things", then the tub's
        // front at the same place and size. So the fox, and whatever goes into the group, sits in
        // the tub and not before it.
        scene.Add(Near("long bath", bath, -190, 960));
        scene.Add(Friend("fox", bath - 230, Pose.Wave, 1.5f, -200).InAHole(150).Feels(Feeling.Happy).Looks(8));
        scene.Add(part.bath = Group("things", bath + 40, -50, 0, 0));
        scene.Add(Near("long bath front", bath, -190, 960));
        scene.Add(part.wrongSign = WrongSign(170));
        // All that went in has left no room for the water.
        scene.Add(part.flood = Later(Page(Place.Bathroom,
            Pic("splash", 330, 150, 800).Comes(.2f).Sounds("fx:splash", .2f),
            Pic("whale laughs", 330, 40, 900).Bobs(0, 60, .8f),
            Friend("fox", -480, Pose.Cheer, 1.5f, -560).Feels(Feeling.Surprised).Wears(Clothes.Bathing),
            Pic("🐥", -480, 330, 200),
            Flat("water", 0, -330, 1920, 500, "#4FB2F2C0", 0),
            Pic("🍓", -120, -110, 230).Wobbles(12, .2f),
            Pic("🚗", 790, -90, 280).Wobbles(9, .5f))));
        return scene;
    }

    /// <summary>
    /// Inside a page the order decides what is in front. For Blue the Bath is spread in last, so
    /// puddle and fox lie over the whale; for Red and Green it comes first and lies behind.
    /// </summary>
    public Node V5()
    {
        var part = new C1_L01_V5();
        (string Word, string Line, Node Page)[] colours =
        [
            ("Red", "The apple is red.", Page(Place.Farm,
            [
                .. Bath("#E5303F", -560, 1.2f),
                Pic("🍎", 400, -20, 780).Bobs(0, 110, 1, .2f).Bobs(0, 50, 1.4f, .15f),
            ])),
            ("Blue", "The whale is blue.", Page(Place.UnderSea,
            [
                Pic("🫧", -840, 120, 240).Bobs(0, 60, 1.4f),
                Pic("🐳", -260, 80, 1050).Mirrored().Bobs(0, 60, 1, .4f),
                .. Bath(Color.Blue, 620, 1),
            ])),
            // It would be too large for his nose.
            ("Orange", "The carrot is orange.", Page(Place.Snow,
            [
                Pic("⛄", 800, -150, 400).Bobs(0, 60, 2),
                Pic("orange carrot", 360, 0, 980).Turned(45).Bobs(0, 60, 1),
                .. Bath(Color.Orange, -480, 1.3f),
            ])),
            ("Yellow", "The banana is yellow.", Page(Place.Beach,
            [
                Stretched("scenery/sea", 0, -330, 2200, 640),
                Pic("whole banana", -330, -40, 900).Floating().Wobbles(5, 1),
                Pic("🐥", -330, 375, 230).Bobs(0, 40, 2.2f),
                Pic("scenery/swell", -200, -470, 2500),
                .. Bath(Color.Yellow, 560, 1.2f),
            ])),
            ("Green", "The frog is green.", Page(Place.Forest,
            [
                .. Bath(Color.Green, -620, .9f),
                Pic("🐸", 300, -20, 950).Bobs(0, 70, 1.2f),
                Pic("scenery/ferns", 860, -380, 520),
            ])),
            ("Purple", "The grapes are purple.", Page(Place.Hills, Mood.Evening,
            [
                Friend("mouse", -60, Pose.Wave, .9f, -330),
                Pic("🍇", -390, 20, 900).Floating().Wobbles(6, 1),
                .. Bath(Color.Purple, 480, 1.4f),
            ])),
        ];
        // Text, sound and page come from one array, so number n is the same colour in all three.
        // The sound has the word before the line: "Red. The apple is red."
        part.contentList = [.. colours.Select(c => c.Line)];
        part.clipList = Spoken(colours.Select(c => $"{c.Word}. {c.Line}"));
        return On(Place.Hills, Scene(part, colours.Select(c => c.Page))).In(Mood.Evening);
    }

    // Fox jumps into a puddle of paint, and comes up in its colour.
    static IEnumerable<Node> Bath(Color colour, float x, float size)
    {
        // A larger fox is nearer and stands lower: size 1.2 gives Ground - 40, size .9 gives
        // Ground + 20.
        var y = Ground - (size - 1) * 200;
        // Two foxes play one. The first falls from 700 into the puddle in .4 and leaves. The
        // splash comes at that moment and covers the gap until .6, when the dyed one comes up. He
        // looks towards the middle, so the side depends on the sign of x.
        return
        [
            Oval(x, y + 10, 560 * size, 130 * size, colour.Lighter(.1f), colour.Darker(.1f)),
            Friend("fox", x, Pose.Jump, size, 700).Moves(x, y, 0, .4f).Leaves(.4f),
            Pic(Dyed("splash", colour), x, y + 230 * size, 780 * size).Floating().Comes(.4f).Sounds("fx:splash", .4f),
            Friend("fox", x, Pose.Cheer, size * 1.1f, y).InAHole(60).Dressed(colour).Feels(Feeling.Laughs).Looks(x < 0 ? 8 : -8).Comes(.6f),
        ];
    }

    /// <summary>
    /// This is the order of popping. It has to agree with pile in V6, and the lines of V7 call the
    /// colours in the same order.
    /// </summary>
    static readonly string[] pops =
    [
        "Pop the blue balloon.",
        "Pop the yellow balloon.",
        "Pop the orange balloon.",
        "Pop the red balloon.",
        "Pop the green balloon.",
        "Pop the purple balloon.",
    ];

    public Node V6()
    {
        const float x = 640, crown = -25;
        var part = new C1_L01_V6();
        Tell(part, pops);
        var scene = Scene(part, new Backdrop(Place.Circus, Mood.Night));
        // They are asked for here and there.
        int[] places = [5, 3, 1, 0, 2, 4];
        // places gives each balloon a column of its own, 190 apart, and the odd columns hang 300
        // lower. The first balloon has column 5: x = -780 + 950 = 170, y = 190 - 300 = -110. That
        // is the last column, well left of the fox at 640.
        part.itemsList = [.. Balloons.Colours.Select((colour, i) => scene.Add(Balloons.Balloon(colour,
            -780 + places[i] * 190, 190 - places[i] % 2 * 300, part.buttonCallBack, i, size: 280)))];
        scene.Add(part.catches = Friend("fox", x, Pose.Stand, 1.5f, -850).Looks(-8, 4));
        // In each balloon there was a hat, and in the last one somebody who wears it.
        int[] pile = [1, 3, 5, 2, 0, 4];
        // pile holds indexes into Balloons.Colours in the order of pops: 1, 3, 5, 2, 0, 4 is blue,
        // yellow, orange, red, green, purple. Each hat is 58 higher than the one before, from -25
        // up to 265. At i = 5 the whale comes along with a smaller hat on top; the others pass
        // null to AsOne in its place.
        part.gifts = [.. pile.Select((colour, i) => scene.Add(Later(Group("hat", x, crown + i * 58, 0, 0, AsOne(
            i == 5 ? Pic("whale laughs", 0, 60, 320) : null,
            Pic($"party hat/{Balloons.Colours[colour]}", 0, i == 5 ? 200 : 60, i == 5 ? 130 : 190))))))];
        scene.Add(part.pin = Pin());
        return scene;
    }

    public Node V7()
    {
        var part = new C1_L01_V7();
        // Six calls in the order of pops, and a seventh line for when no balloon is left.
        Tell(part,
            "Quick! Pop the blue one!",
            "Now pop the yellow one!",
            "Orange! Can you see it?",
            "Where is the red one? Pop!",
            "Green, green, green! Pop it!",
            "One more! The purple one!",
            "Well done! You popped them all!");
        var scene = Scene(part, new Backdrop(Place.Mountains));
        scene.Add(Friend("fox", 845, Pose.SitOnTheGround, .8f, -130).Feels(Feeling.Happy).Looks(-8));
        scene.Add(Friend("pip", -850, Pose.SitOnTheGround, .85f, -140).Feels(Feeling.Happy).Looks(8));
        // Each carries something of its colour.
        Sprite[] gifts = ["🐸", "🐳", "🍎", "🍌", "🍇", "🥕"];
        // gifts goes by index with Balloons.Colours: green, blue, red, yellow, purple, orange.
        // With fewer gifts than colours this would throw. The gift is a child of the balloon, 240
        // below its middle, so it travels along. The balloons are made at 0, 0 and get no other
        // place here.
        part.itemsList = [.. Balloons.Colours.Select((colour, i) =>
        {
            var balloon = scene.Add(Balloons.Balloon(colour, 0, 0, part.buttonCallBack, i, size: 230));
            balloon.Add(Pic(gifts[i], 0, -240, 160));
            return balloon;
        })];
        // Added after the balloons, so the clouds cover what is low down. Every second one is 30
        // lower, so the row is not straight.
        scene.Add(AsOne(SideBySide(4, 560).Select((x, i) => Pic("scenery/cloud", x, -590 - i % 2 * 30, 900))));
        // The friends are listed before the whale, so its back hides their lower halves, and the
        // Bobs on the AsOne lift the three together.
        scene.Add(Later(Page(Place.Mountains,
            Sky("#FF9DB0", "#FFF0B8"),
            Oval(420, 120, 620, 620, "#FFFDEB", "#FFD873"),
            new Confetti(),
            AsOne(
                Friend("fox", -60, Pose.Cheer, 1.1f, 60).InAHole(110).Feels(Feeling.Laughs),
                Friend("pip", -350, Pose.Cheer, 1, 40).InAHole(110).Feels(Feeling.Laughs),
                Pic("🐳", 0, -110, 1150)).Bobs(0, 60, .3f, .8f).Bobs(0, 60, 2, .8f),
            AsOne(SideBySide(5, 460).Select((x, i) => Pic("scenery/cloud", x, -560 - i % 2 * 40, 820))))));
        scene.Add(part.pin = Pin());
        scene.Add(AnswersInPictures.Behind(AboveTheClouds()));
        return scene;
    }

    // The sun rises, and one sits on a cloud as on a sofa.
    static Node AboveTheClouds() => AsOne(
        Sky("#FF9DB0", "#FFF0B8"),
        Oval(60, -20, 460, 460, "#FFFDEB", "#FFD873"),
        Stretched("scenery/far mountains", 0, -150, 1960, 420),
        Pic("🐳", 60, -130, 380).Bobs(0, 60, 2, .8f),
        AsOne(SideBySide(6, 380).Select((x, i) => Pic("scenery/cloud", x, -400 - i % 2 * 50, 760))),
        Pic("scenery/cloud", -860, -290, 820),
        Pic("scenery/cloud", 860, -290, 860));

    // The whale swims home to the sea. With each right answer it is a little larger.
    public Node V8()
    {
        var part = new C1_L01_V8();
        static Node Heart(Sprite heart, int i, Func<Node, Node> does)
        {
            // Five hearts in an arch, i from 0 to 4: x goes from -310 to 770, and y is 350 in the
            // middle and 290 at both ends. The strings meet at 230, 205, by the octopus on the
            // shores below, so the two have to move together.
            var (x, y) = (-310 + i * 270, 350 - MathF.Abs(i - 2) * 30);
            // The picture is made twice, once to wait and once to act, since does changes the node
            // it gets.
            return Spot("", x, y, 220, 210, AsOne(Cord("#FFFFFFC0", 6, new(x, y - 70), new(230, 205)), Pic(heart, x, y, 220)), does(Pic(heart, x, y, 220)));
        }
        // They come back, and there are still many to choose from.
        static Node Away(Node heart)
        {
            // Its home is read before the moves are set. It flies off at 2.2, goes back to its own
            // size out of sight at 3.4 and is home again at 4.4.
            var (x, y) = (heart.Position.X, heart.Position.Y);
            return heart.Grows(1.4f, .1f, .4f).Moves(60, 900, 2.2f, 1.2f).Grows(1, 3.4f, .1f).Moves(x, y, 3.6f, .8f);
        }
        // The rider comes before the car in the group, so the car hides its lower part, and one
        // move takes both away.
        static Node Car(Sprite car, float x, Sprite on) => Spot("", x, -60, 270, 190, Pic(car, x, -60, 290),
            Group("drive", x, -60, 0, 0, Pic(on, 14, 150, 180), Pic(car, 0, 0, 290)).Bobs(0, 30, .2f).Moves(-1500, -60, 2.2f, 1.6f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f));
        // The guest starts behind the food at the same height and comes up to -160 between .2 and
        // .5. The food is listed after it and so hides it at first. Book does the same with its
        // hero.
        static Node Food(Sprite food, float x, Sprite guest) => Spot("", x, -275, 230, 220, Pic(food, x, -275, 240),
            Pic(guest, x, -275, 190).Moves(x, -160, .2f, .3f).Wobbles(12, .8f), Pic(food, x, -275, 240).Wobbles(10, .1f));
        static Node Book(Sprite book, float x, Sprite hero) => Spot("", x, -50, 190, 210, Pic(book, x, -50, 220),
            Pic(hero, x, -40, 220).Moves(x, 110, .2f, .3f).Bobs(new Vector2(x, 110), 0, 40, .8f), Pic(book, x, -50, 220));
        // In the order that the script knows.
        Node[] things =
        [
            Heart("💙", 0, Away),
            Book("📕", -340, "🐓"),
            Food("🍏", -205, "🦔"),
            Food("🍎", 85, "🐛"),
            Car("🚙", 500, "🐢"),
            Food("🍌", 360, "🐒"),
            Heart("💜", 1, heart => heart.Moves(-690, 300, .2f, 1.2f)),
            Book("📘", 800, "🐬"),
            Car("🚗", -60, "🦀"),
            // Whoever likes it flies away with it.
            Heart(Dyed("🧡", "#FF8A1F"), 4, heart => AsOne(heart, Friend("fox", 760, Pose.Wave, .8f, -290).FacingRight().Feels(Feeling.Laughs)).Moves(0, 900, 2.2f, 2)),
            Heart(Dyed("💛", "#FFD52E"), 3, Away),
            Heart(Dyed("❤️", "#E5303F"), 2, Away),
            Book("📗", 220, "🐸"),
            Food("🍇", 655, "🐁"),
        ];
        // Ten banks for the ten questions below, so one question more needs one bank more.
        Backdrop[] banks =
        [
            new(Place.Garden), new(Place.Jungle), new(Place.Castle, Mood.Evening), new(Place.Mountains, Mood.Night), new(Place.Farm),
            new(Place.Park, Mood.Evening), new(Place.Street), new(Place.River), new(Place.Mountains, Mood.Snow), new(Place.Island),
        ];
        // Ten questions for fourteen things. No question asks for the red book, the blue book, the
        // red car or the red heart; they are there to choose from.
        part.problems =
        [
            Ask("Hello, red apple! Where are you?"),
            Ask("I like the yellow banana. Do you?"),
            Ask("Is there a blue heart? Touch it!"),
            Ask("And a yellow heart? Find it!"),
            Ask("This apple is green. Where is it?"),
            Ask("Purple grapes, please!"),
            Ask("Beep, beep! Where is the blue car?"),
            Ask("Fox likes the orange heart."),
            Ask("I like the purple heart."),
            Ask("Last one! The book is green."),
        ];
        // Shelf and octopus are repeated at the same spots on each bank, so they seem to stay put
        // while the land behind them changes.
        var shores = WithEachQuestion(banks.Select(bank => Page(bank, Pic("🐙", 230, 180, 190), AsOne(new[] { -420, -60, 510, 880 }.Select(x => Plank(x, -270, 30, 220))), Plank(230, -166, 1400, 26)))).Fill();
        shores.Lowered = true;
        // Eleven whales for 0 to 10 right answers, each marked with its n. The f in 10f matters:
        // in whole numbers n / 10 would be 0 up to n = 9. The water comes after them and covers
        // their lower parts.
        return WithCounter(On(Place.Island, Scene(part,
            [
                new Approach { Enough = 0 },
                .. things.Select((thing, i) => Later($"card {i}", thing.Calls(part.buttonCallBack, i))),
                shores,
                .. Enumerable.Range(0, 11).Select(n => OnTheWhale(n / 10f).With(n)),
                Flat("water", 0, -500, 1920, 250, "#4FB2F2C0", 0),
            ])), part, Home())
            .Ends("pip", "Hello, sea! Hello, rainbow!");
    }

    // Where it blows, there is a rainbow, and a slide.
    static Node Home() => Page(Place.Sea,
        Stretched("scenery/sea", 0, -310, 2200, 660),
        Rainbow(260, -330, 1.3f, every: .15f),
        Pic("splash", -600, 130, 560).Comes(.2f).Sounds("fx:splash", .2f),
        Pic("🐳", -560, -190, 900),
        Friend("pip", 60, Pose.SitOnTheGround, .9f, 45).Feels(Feeling.Laughs).Comes(1),
        Friend("fox", 390, Pose.SitOnTheGround, .9f, 55).Feels(Feeling.Laughs).Comes(1.2f).Moves(690, -100, 2.6f, .6f).Moves(800, -420, 3.2f, .4f).Sounds("fx:splash", 3.5f),
        Flat("water", 0, -470, 1920, 330, "#4FB2F2C0", 0));

    static Node OnTheWhale(float grown)
    {
        // From 380 at 0 to 640 at 1. Pip's place goes by size, so she stays on the back as the
        // whale grows, while she herself keeps her .6.
        var size = 380 + 260 * grown;
        return Group("whale", -690, -350 + size * .2f, 0, 0,
            Friend("pip", size * .02f, Pose.SitOnTheGround, .6f, size * .2f).FacingRight(),
            Pic("🐳", 0, 0, size).Mirrored());
    }
}
