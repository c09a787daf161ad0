/*
 * Builds the scenes of four lesson variants about a shoe full of sand, things to play with and a
 * sand castle. V1 is a story with a picture for each line. V2 and V4 create a part, give it
 * answers and lines, and lay out pages that are matched to the lines by position alone, so those
 * lists have to be changed together. V3 has AskOnPages build its pages from questions and adds the
 * bucket to the finished scene. Heights grow upwards, and within a picture a later piece lies over
 * an earlier one, so the order of arguments matters.
 */
namespace Kestova.Camps;

public sealed partial class C3_L10
{
    static Node Shoe(float x, float y, float size) => Pic(shoe, x, y, size);

    /// <summary>Upside down, so that everything falls out of it.</summary>
    static Node EmptiedShoe(float x, float y, float size) => Group("emptied shoe", x, y, 0, 0, Shoe(0, 0, size).Turned(-160)).Trembles(.3f).Trembles(1.3f);

    /// <summary>The sand that falls out of it, a little at a time.</summary>
    static Node Trickles(int times, Vector2 from, Vector2 to) =>
        AsOne(Enumerable.Range(0, times).Select(i => Pic(TheSand, from.X + i * 37 % 90, from.Y, 70).Moves(to.X + i * 37 % 90, to.Y, i * .25f, .5f).Leaves(i * .25f + .5f)));

    /// <summary>
    /// Twelve lines in six groups of two, each with its own picture. Times are chained by hand: the
    /// first shoe rises from .3 for .7 and falls from 1, so a longer rise needs a later fall. In
    /// Trickles, grain 3 lies 3 * 37 % 90 = 21 to the right, starts at .75, moves for .5 and leaves
    /// at 1.25, just as it arrives. The growing heaps are first shrunk within .01, because they
    /// would otherwise start at full size.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("fox", "Ouch! I have sand in my shoes!", View(Place.Park, 1.5f, 200,
                Sand(200, -400, 1500, 260),
                EmptiedShoe(190, -140, 440),
                Friend("fox", -260, Pose.SitOnTheGround, 1.6f, -480).FacingRight().Feels(Feeling.Surprised),
                Trickles(9, new(260, -200), new(330, -300)),
                Pic(TheSand, 500, -300, 500).Grows(.4f, 0, .01f).Grows(1, .3f, 2.4f))),
            ("pip", "Take them off, Fox! Let's build a castle!", View(Place.Park, 1.25f, -160, 60,
                Sand(100, -360, 1700, 260),
                Pic(TheSand, 230, -190, 900),
                Friend("pip", 230, Pose.PointUp, 1, -75),
                InSocks(Friend("fox", -560, Pose.Cheer, 1.05f, -360).FacingRight()),
                Shoe(-330, -100, 200).Moves(-160, 430, .3f, .7f).Turns(360, .3f, 1.4f).Moves(-130, -400, 1, .6f),
                Shoe(-420, -330, 200).Moves(-560, 400, .9f, .7f).Turns(-360, .9f, 1.2f).Moves(-330, -420, 1.6f, .5f))),
        ],
        [
            ("pip", "Where is my bucket?", View(Place.Park, 1.3f, 100, 60,
                Slide(520, 60, 720),
                Pic(Bucket, 450, -180, 170),
                Sand(-200, -430, 1500, 220),
                Friend("pip", -380, Pose.Think, 1.7f, -560).Looks(-8, 4))),
            ("fox", "Under the slide! Here it is.", View(Place.Park, 1.8f, -300,
                Pic(Bucket, 150, -260, 340).Wobbles(9, .5f),
                Pic("snail laughs", 150, -60, 220).Comes(1),
                Slide(60, 130, 1500),
                Friend("fox", -430, Pose.Crawl, 1.25f, -420).FacingRight().Feels(Feeling.Happy),
                Pic("tufts", -560, -400, 900))),
        ],
        [
            ("fox", "Sand, sand, and more sand!", View(Place.Park, 1.4f, 200,
                InSocks(Friend("fox", -560, Pose.Cheer, 1.2f, -420)).FacingRight().Feels(Feeling.Laughs),
                Cord("#F2CD84", 64, new(-180, 150), new(-80, 190), new(20, 180), new(110, 120), new(180, 20), new(230, -120)),
                Pic(Bucket, -225, 150, 330).Turned(-70).Wobbles(6, 0).Wobbles(6, .8f),
                Friend("pip", 380, Pose.Cheer, 1, -215).Feels(Feeling.Surprised),
                // Only her head is left.
                Pic(TheSand, 380, -220, 1200))),
            ("pip", "What a beautiful castle!", View(Place.Park, Mood.Evening, 1.6f, 0, -160,
                Sand(60, -420, 1700, 260),
                Pic(finished, 200, 60, 1050),
                Friend("pip", -460, Pose.Clap, .9f, -420).Feels(Feeling.Happy))),
        ],
        [
            ("snail", "Whee! I can slide, too!", View(Place.Park, Mood.Evening, 1.7f, 260, -200,
                Slide(-60, 60, 1500),
                Friend("snail", -100, Pose.Cheer, 1, 100).FacingRight().Feels(Feeling.Laughs).Moves(320, -285, .2f, 2))),
            ("fox", "Oh no! Look out! A stone!", View(Place.Park, Mood.Evening, 1.4f, -100,
                Sand(330, -400, 1200, 240),
                Pic(finished, 480, -60, 700),
                InSocks(Friend("fox", -640, Pose.Cheer, 1.1f, -400)).Feels(Feeling.Scared),
                Pic(Stone, -330, 400, 330).Moves(130, 130, .2f, 1.2f).Turns(-400, .2f, 1.2f))),
        ],
        [
            ("pip", "My castle! Now it's a big hole.", View(Place.Park, Mood.Evening, 1.9f, 0, 420,
                Sand(0, -200, 1900, 620),
                Oval(130, -190, 1050, 330, "#A9743C", "#7E5228"),
                // That is all that is left of its towers.
                Pic(TheSand, -330, -110, 330),
                Pic(castle, 480, -20, 400).Turned(-22),
                Pic(Stone, 130, -150, 360),
                Pic(TheSand, 330, -290, 300),
                Pic("🚩", 690, -90, 220).Turned(35),
                Friend("pip", -600, Pose.Cry, 1.1f, -330))),
            ("fox", "We have a bucket! Let's make a lake!", View(Place.Park, Mood.Evening, 1.5f, -200, 160,
                Sand(100, -340, 1800, 420),
                Oval(200, -330, 1050, 240, "#A9743C", "#7E5228"),
                Lake(200, -330, 1000, 220).Grows(.1f, 0, .01f).Grows(1, .6f, 2),
                InSocks(Friend("fox", -540, Pose.Point, 1.3f, -400)).FacingRight().Feels(Feeling.Happy),
                Pic(Bucket, -190, 130, 330).Turned(100),
                Pic("💦", 40, -30, 330).Comes(.5f))),
        ],
        [
            ("snail", "A lake! I can swim!", View(Place.Park, Mood.Evening, 2, 100, 300,
                Lake(0, -330, 2300, 760),
                Friend("🦆", 640, Pose.Cheer, .8f, -130),
                Friend("snail", -200, Pose.Cheer, 1.7f, -330).FacingRight().Feels(Feeling.Laughs).Moves(60, -330, .2f, 4),
                Near("swell", -60, -390, 1300),
                Pic("🛟", -640, -160, 330))),
            ("fox", "And now I have water in my shoes!", View(Place.Park, Mood.Night, 1.4f,
                Lake(0, -420, 1800, 240),
                InSocks(Friend("fox", -460, Pose.Cheer, 1.3f, -360)).Feels(Feeling.Surprised),
                InTheShoe(330, -110, 760, Pic("🐠", 200, 160, 330).Bobs(0, 130, .4f, .5f).Bobs(0, 130, 1.8f, .5f)),
                Pic("💦", 560, 230, 260).Comes(.5f))),
        ]);

    /// <summary>
    /// The rider's offsets and scale are shares of size, so that he stays on the slide however
    /// large it is drawn. With x -160 and size 1250, Up gives 195: he sits at -22.5, 332.5 and
    /// slides to 177.5, -155 between .2 and .9.
    /// </summary>
    static Node DownTheSlide(string who, float x, float size) => AsOne(Slide(x, Up(size), size),
        Friend(who, x + size * .11f, Pose.SitOnTheGround, size * .00085f, Up(size) + size * .11f).FacingRight().Feels(Feeling.Laughs).Moves(x + size * .27f, Up(size) - size * .28f, .2f, .7f));

    public Node V2()
    {
        // The answers follow the order of the last five lines and the last five pages. Each is
        // also the name of a Thing on its page, so renaming one means renaming the other.
        var part = new C3_L10_V2 { introSectionCount = 4, answerList = ["bucket", "swing", "stone", "slide", "sand"], rightAudio = "fx:right" };
        // One line for each of the ten pages, in the same order: five that introduce and five that
        // ask. A line moved here has to be moved in pages too, and an asking line in answerList as
        // well.
        Tell(part,
            "<by=fox>This is a slide. I can slide down!",
            "<by=pip>This is a swing. I can swing up high!",
            "Here is the sand.",
            "<by=mouse>My bucket is blue.",
            "And this is a big stone.",
            "<by=mouse>I want to carry water. Where is my bucket?",
            "<by=pip>I want to go up and down. Where is the swing?",
            "What is grey and hard? Tap it!",
            "<by=fox>I want to go down fast. Whee! Where is the slide?",
            "I want to build a castle. Where is the sand?");
        // These three are kept in variables because each is used twice: as a piece of its page,
        // and in the Instead among what is found there. Both must refer to the same node, not to a
        // second friend that looks alike.
        Node thirsty = Friend("mouse", -640, Pose.Ask, 1.1f, Floor).FacingRight(), bored = Friend("pip", -640, Pose.Beg, 1.1f, Floor).FacingRight(), quick = Friend("fox", -700, Pose.Jump, 1, Floor).FacingRight();
        // The first five pages offer nothing to choose; the last five offer three Things each. The
        // pieces after a Thing's size are what comes of finding it, and just the right answer is
        // given some.
        Node[] pages =
        [
            View(Place.Park, Mood.Day, 1.4f, 0, 50, DownTheSlide("fox", -160, 1250), Snail(740, Floor, 1.1f)),
            View(Place.Park, Mood.Day, 1.5f, 200, 50, OnTheSwing("pip", 60, 960), Snail(-660, Floor, 1.2f)),
            View(Place.Park, Mood.Evening, 1.7f, -100, 50, Friend("fox", -60, Pose.Stand, 1.3f, -310).Feels(Feeling.Laughs), Pic(TheSand, -60, -170, 1000), Snail(640, Floor, 1.2f)),
            View(Place.Playground, Mood.Day, 1.6f, 0, 50, Friend("mouse", -360, Pose.Cheer, 1.6f, Floor), Snail(270, 60, 1.1f).Floating(), Pic(Bucket, 300, -110, 620)),
            View(Place.Park, Mood.Day, 1.5f, 100, 50, Friend("fox", -480, Pose.Push, 1.3f, Floor).AtIt().FacingRight(), Pic(Stone, 130, -90, 640), Snail(130, 150, .9f)),
            View(Place.Park, Mood.Day, 1.4f, 0, 50, thirsty, Thing("stone", -190, 380), Thing("sand", 720, 420),
                Thing("bucket", 270, 430, new Instead { of = thirsty }, Friend("mouse", -60, Pose.Carry, 1.25f, Floor, Bucket), Snail(-60, 100, .6f))),
            View(Place.Park, Mood.Evening, 1.4f, 0, 50, bored, Thing("bucket", -260, 330), Thing("stone", 790, 330), Thing("swing", 270, 720, new Instead { of = bored }, OnTheSwing("pip", 270, 880))),
            View(Place.Playground, Mood.Day, 1.5f, 100, 50, Thing("sand", -600, 480), Thing("bucket", 620, 430),
                Thing("stone", 20, 480, Pic(Stone, 20, 20, 480).Floating().Moves(20, Up(480), .1f, .3f), Friend("fox", -330, Pose.Jump, 1, Floor).Feels(Feeling.Surprised), Snail(40, 30, .9f))),
            View(Place.Park, Mood.Day, 1.3f, 0, 50, quick, Thing("bucket", -330, 340), Thing("sand", 740, 400), Thing("slide", 200, 740, new Instead { of = quick }, DownTheSlide("fox", 130, 900))),
            View(Place.Park, Mood.Evening, 1.4f, 0, 50, Friend("pip", -740, Pose.Point, 1, Floor).FacingRight(), Thing("stone", -330, 380),
                Thing("swing", 660, 560), Thing("sand", 130, 520, Pic(finished, 130, 0, 820).Grows(.2f, 0, .01f).Grows(1, .1f, .6f), Snail(130, Floor, .6f))),
        ];
        // Counts the asking pages from the end: five answers take pages 6 to 10, so page 6 goes
        // with bucket and page 10 with sand. Pages that introduce must therefore stay in front.
        Deal(pages[^part.answerList.Length..].Zip(part.answerList, (page, answer) => new QuestionPage("", answer, page)));
        // A piece that can be tapped is known by its child named wrong, so a new Thing needs no
        // wiring of its own. The search goes no deeper than the children of a page: a Thing
        // wrapped in a group would not be reached.
        foreach (var spot in pages.SelectMany(page => page.Children).Where(piece => piece.Child("wrong") is not null)) spot.Calls(part.buttonCallBack);
        // The part looks for its sections among its first children, and there is nothing to light up in them.
        return On(Place.Park, Scene(part, [.. pages.Select(_ => AsOne()), new Node("pages") { With = { new PagesOfLines(), pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill()]));
    }

    /// <summary>
    /// Stands a thing 110 higher than Thing does, which on the sand looks further back.
    /// </summary>
    static Node Further(string name, float x, float size)
    {
        var thing = Thing(name, x, size);
        // Children move along with the thing, so found would rise as well. A stone of size 430
        // goes from -182.2 to -72.2, and lowering found by the same 110 leaves it at -182.2. The
        // two numbers must be changed together.
        thing.Position += new Vector2(0, 110);
        // What comes of it happens where it is told.
        thing["found"].Position -= new Vector2(0, 110);
        return thing;
    }

    // Whatever Mei finds for her bucket, somebody has found it before.
    public Node V3()
    {
        static Node Mei(float x, Pose pose, float size) => Friend("mei", x, pose, size, Floor);
        // The questions are built inside the callback of By, which is given this part. Each
        // question names its answer, which must be one of the three Things on its page; the line
        // after the page and the picture in Then belong to the moment when it is found.
        var part = new C3_L10_V3();
        var scene = By(part, () => AskOnPages(Place.Beach, "mei",
            new QuestionPage("My bucket is empty! Where is the sand?", "sand",
                View(Place.Park, Mood.Day, 1.4f, 0, 50, Mei(-660, Pose.Beg, 1.15f).FacingRight(), Thing("ball", -230, 380), Thing("sand", 230, 500), Thing("shell", 740, 410)), "A bucket full of sand!")
                .Then(View(Place.Park, Mood.Day, 2, -300, 50,
                    Pic(TheSand, 260, 60, 560),
                    Snail(260, 135, .9f),
                    Pic(Bucket, 260, -190, 680),
                    Mei(-440, Pose.Clap, 1.6f).FacingRight())),
            new QuestionPage("Can I carry it? Where is the stone?", "stone",
                OnTheSand(Mood.Evening, 1.6f, 400, Further("stone", -520, 430), Thing("shoe", 60, 430), Further("fish", 600, 430)), "Oof! The stone is heavy. Snail, get off!")
                .Then(OnTheSand(Mood.Evening, 1.8f, 200,
                    Pic(Stone, -440, 170, 520),
                    Pic(Bucket, -440, -110, 640),
                    Friend("snail", -440, Pose.Sleep, .9f, 330),
                    Mei(240, Pose.Pull, 1.5f).AtIt())),
            new QuestionPage("I can hear the sea in it! Where is the shell?", "shell",
                OnTheSand(Mood.Day, 1.5f, -400, Thing("ball", -600, 380), Further("stone", 640, 430), Thing("shell", 50, 410)), "I can hear the sea. And a fish!")
                .Then(OnTheSand(Mood.Day, 2.2f, -300,
                    Mei(-420, Pose.Listen, 1.65f).FacingRight(),
                    Pic("splash", 560, 60, 560).Comes(.2f),
                    Pic("🐚", 130, -60, 700).Floating(),
                    Pic("🐠", 700, 260, 360).Bobs(0, 90, .4f, .6f))),
            new QuestionPage("Fox is in his socks. Where is his shoe?", "shoe",
                OnTheSand(Mood.Evening, 1.5f, 0, InSocks(Friend("fox", 640, Pose.Shrug, 1.2f, Floor)), Thing("crab", -660, 430), Thing("shoe", -170, 430), Thing("stone", 260, 430)), "Here it is! But who is in it?")
                .Then(OnTheSand(Mood.Evening, 2.2f, 300,
                    InTheShoe(300, -80, 1000, Snail(150, 60, 1.2f)),
                    Mei(-540, Pose.Ask, 1.6f).FacingRight().Feels(Feeling.Surprised))),
            new QuestionPage("Let's play! Where is the ball?", "ball",
                OnTheSand(Mood.Day, 1.4f, 300, Mei(690, Pose.Cheer, 1.15f), Thing("sand", -640, 500), Thing("ball", 250, 380), Further("shell", -190, 410)), "One, two, three! Catch!")
                .Then(OnTheSand(Mood.Day, 1.7f, -200,
                    Mei(-560, Pose.Cheer, 1.3f).FacingRight(),
                    Friend("🦭", 380, Pose.Cheer, 1.5f, Floor),
                    Pic("⚽", -330, 200, 250).Moves(60, 430, .1f, .4f).Moves(420, 385, .5f, .3f))),
            new QuestionPage("Look out! It can pinch you. What is it?", "crab",
                OnTheSand(Mood.Evening, 1.7f, -500, Thing("fish", -600, 430), Further("crab", 620, 430), Thing("shoe", 0, 430)), "Ouch! Crab, that's my bucket!")
                .Then(OnTheSand(Mood.Evening, 2, 100,
                    Pic(Bucket, 60, -130, 470).Wobbles(8, .2f).Wobbles(8, 1),
                    Friend("🦀", 480, Pose.Cheer, 2.1f, Floor),
                    Mei(-450, Pose.Shout, 1.5f).FacingRight())),
            new QuestionPage("It can swim, but it can't walk. Put it back in the sea!", "fish",
                OnTheSand(Mood.Evening, 1.5f, 200, Mei(-680, Pose.Point, 1.15f).FacingRight(), Further("crab", -190, 430), Thing("fish", 270, 430), Further("ball", 740, 380)), "Swim home, little fish!")
                .Then(View(Place.UnderSea, 1.5f, 0, 0,
                    Pic("🐠", -330, 200, 300).Moves(-130, 30, 0, 1),
                    Friend("🐙", 430, Pose.Cheer, 1.7f, -330),
                    Pic("🐟", 60, 330, 260),
                    Pic("🐡", -640, -130, 330)))));
        // The same bucket twice in one place: stand is at rest, and anim, held back by Later, bobs
        // and wobbles at 0 and again at .6. The group joins the scene after the questions are
        // built, and so lies over them.
        part.bucketObj = scene.Add(Group("bucket", -480, -230, 230, 230,
            Named("stand", Pic(Bucket, 0, 0, 220)),
            Later("anim", AsOne(Pic(Bucket, 0, 0, 240).Bobs(0, 40, 0).Wobbles(8, 0).Bobs(0, 40, .6f).Wobbles(8, .6f)))));
        // Lying on top, the bucket would otherwise take the taps meant for what is beneath it.
        part.bucketObj.Touchable = false;
        return scene;
    }

    // Everything comes to its place in the sand, and somebody comes for it, until the wind blows.
    public Node V4()
    {
        // There are five lines to tell but four to ask, because the stone is shown as something
        // that doesn't belong. Both lists run flag, window, door, shell, and the cards have to
        // keep that order.
        string[] told = ["The flag goes up here, at the top.", "Now the window. The princess can look out!", "The door goes here. Knock, knock!", "A shell for the wall. It's so pretty!", "And the stone? No, no, no! Not on my castle!"],
            asked = ["Where does the flag go?", "What comes next? Put the window in.", "How can we get in? Put the door in!", "Now the shell."];
        // The places are worked out from the castle's width and middle: a piece whose At is .1, .2
        // gets x = .1 * 830 = 83 and y = 130 + .2 * 830 = 296. Changing large or high thus moves
        // the castle and the places together.
        const float size = 195, large = 830, high = 130;
        var part = new C3_L10_V4 { isGlad = true, introSectionCount = told.Length };
        // The index ties everything together: card i belongs to Built[i], and the stone comes
        // last. Types are the index plus 1, so no card gets the value 0.
        part.cards = [.. Built.Select(b => (b.Name, b.Picture)).Append(("stone", PictureOf("stone"))).Select((t, i) => DragCard(t.Item1, size, size, t.Item2)
            .Add(new Item { itemType = (Item.ItemType)(i + 1), isDraggable = false }))];
        Living.WithoutBacks(part.cards.Select(c => c.Node));
        // Nobody has made a mistake with the stone: it is only told that it doesn't belong there.
        var stone = part.cards[^1].Node;
        stone["wrong"].Destroy();
        // The new mark keeps the name wrong, so that looking the child up by name still works. The
        // old one is destroyed first, so that two don't share the name.
        stone.Add(Later(Named("wrong", Pic("❌", 0, 0, 150))));
        // Leaves out the last card, so the stone's type is not among the answers. The rest run
        // beside the asking lines, one type for each question.
        part.answerTypeList = [.. part.cards[..^1].Select(c => c.itemType)];
        // Each has left its print in the sand.
        Node[] places = [.. Built.Select((b, i) => Group($"place of {b.Name}", b.At.X * large, high + b.At.Y * large, size, size,
            new Slot { acceptedItemType = part.cards[i].itemType }, ShadowOf(b.Picture, size * .9f)))];
        // They don't lie there in the order in which they are asked for.
        int[] row = [2, 4, 1, 0, 3];
        // Card i goes to column row[i], 220 apart: the first card to column 2, at x = 0, the
        // second to column 4, at 440, and the third to column 1, at -220. The row needs an entry
        // for each card, because Zip drops whatever has no partner.
        Node[] homes = [.. part.cards.Zip(row, (c, i) => Home(c.Node, -440 + i * 220, -285).AsThing())];
        // Entry i is where card i belongs. For the stone that is its own home, so its way leads
        // back to where it lay.
        part.itemTranforms = [.. places, homes[^1]];
        // Five told lines, the wind and four questions make ten. The rows of day and the entries
        // of the topmost layer, counted after its PagesOfLines, are ten as well and must stay so.
        Tell(part, [.. told, "Oh! The wind! Can you build it again?", .. asked]);
        // They build from morning until night.
        (Mood Hour, Pose Pip, Pose Fox)[] day =
        [
            (Mood.Day, Pose.PointUp, Pose.Cheer), (Mood.Day, Pose.Point, Pose.Bow), (Mood.Day, Pose.Clap, Pose.Ears), (Mood.Day, Pose.Promise, Pose.Clap), (Mood.Day, Pose.Refuse, Pose.Shrug),
            (Mood.Rain, Pose.Shelter, Pose.Fall),
            (Mood.Evening, Pose.Ask, Pose.Think), (Mood.Evening, Pose.Point, Pose.Jump), (Mood.Evening, Pose.Shrug, Pose.Wave), (Mood.Night, Pose.Clap, Pose.Dance),
        ];
        // Layers from back to front: landscape and friends, castle, prints, cards, visitors. In
        // the telling, a visitor comes 1.6 into the line about the window or the door. When they
        // build again it is one line later, since the window isn't there yet while it is being
        // asked for. Guests(2) has the princess there at once and the crab after 1.6.
        return On(Place.Island,
            Scene(part,
                Named("excercise",
                    new Node
                    {
                        With =
                    {
                        AsOne([new PagesOfLines(), .. day.Select(d => AsOne(Landscape(new(Place.Island, d.Hour)), Friend("pip", -730, d.Pip, 1.05f), Friend("fox", d.Fox is Pose.Fall ? 640 : 760, d.Fox, 1)))]),
                        Pic(castle, 0, high, large),
                        places,
                        homes,
                        AsOne([new PagesOfLines(), AsOne(), Guests(1), Guests(2), Guests(2), Guests(2), Wind(), AsOne(), AsOne(), Guests(1), Guests(2)]),
                    }
                    }.Fill())));

        // A princess at the window, and a crab at the door.
        static Node Guests(int number) => AsOne(new Node?[]
        {
            AsOne(Pic("🐭", 0, 175, 140), Pic("👑", 0, 236, 80)).Comes(number == 1 ? 1.6f : 0),
            Friend("🦀", -190, Pose.Cheer, .45f, -235).Comes(number == 2 ? 1.6f : 0),
        }.Take(number));

        static Node Wind() => AsOne(
            Pic("💨", -1100, 260, 420).Mirrored().Moves(1200, 260, 0, 1.6f),
            Pic("💨", -1300, 0, 560).Mirrored().Moves(1200, 0, .2f, 1.8f),
            Pic("🍃", -1100, 130, 150).Moves(1200, 330, .1f, 1.7f));
    }
}
