/*
 * Builds three rounds of finding things on a playground and a beach: V2 introduces five words and
 * then asks for them, V3 fills Mei's bucket, and V8 lets Snail try out houses. Thing makes what
 * can be tapped, under the name by which questions and answer lists refer to it, so a page has to
 * hold a Thing with its answer's name. V2 puts the outcome of a tap into the Thing itself, while
 * V3 and V8 show it on a second page given to Then. The small helpers place everything relative to
 * Floor, so pictures of different sizes share one ground.
 */
namespace Kestova.Camps;

// Snail is looking for a house, and moves into whatever somebody plays with.
public sealed partial class C3_L10
{
    /// <summary>
    /// Height of the ground. Zero is the middle of the page and y grows upward, so this lies 160
    /// above the lower edge of a page 1080 high.
    /// </summary>
    const float Floor = -380;

    /// <summary>
    /// Centre height for a picture that stands on the ground. With .46 instead of .5 it sinks in by
    /// 4 per cent of its size: 430 gives a centre at about -182 and a lower edge at about -397.
    /// </summary>
    static float Up(float size) => Floor + size * .46f;

    /// <summary>
    /// Takes y before size, unlike Friend. It laughs by default, and pages that need another mood
    /// chain a second Feels after it.
    /// </summary>
    static Node Snail(float x, float y, float size, Pose pose = Pose.Cheer) => Friend("snail", x, pose, size, y).Feels(Feeling.Laughs).Meant();

    // The seat flies with whoever sits on it.
    static Node OnTheSwing(string who, float x, float size, float tall = 0)
    {
        // All measures follow from size. For 960 the bar is at about 513, and seat is -576,
        // counted from the bar and not from the page, because the ropes and the rider hang in a
        // group placed at the bar.
        var (top, seat, aside) = (Floor + size * .93f, -size * .6f, size * .17f);
        // The posts lean outward, from .37 of the size at the bar to .48 at the ground; side is -1
        // or 1 and mirrors them.
        Node Post(int side) => Scenic.Cord("#FF5A5A", 36, new(x + side * size * .37f, top), new(x + side * size * .48f, Floor));
        // The group has its origin on the bar, so Turns swings ropes, seat and rider about it
        // together. Each turn starts when the one before ends: .1 + .5 = .6, then .6 + .8 = 1.4,
        // and the last is over at 2.2. Without tall the rider sits, scaled to the swing (.864 for
        // 960) and lowered to meet the seat. With tall it stands on the seat at that scale and
        // looks surprised, as Snail does in V8.
        return AsOne(
            Post(-1), Post(1), Scenic.Cord("#FFC83D", 40, new(x - size * .4f, top), new(x + size * .4f, top)),
            Group("flying", x, top, 0, 0,
                Scenic.Cord("#8A93A6", 12, new(-aside, 0), new(-aside, seat)),
                Scenic.Cord("#8A93A6", 12, new(aside, 0), new(aside, seat)),
                Scenic.Box(0, seat, aside * 2.3f, 32, 14, "#5AA0F2", "#2F6FC4"),
                (tall > 0 ? Friend(who, 0, Pose.Cheer, tall, seat + 10) : Friend(who, 0, Pose.Sit, size * .0009f, seat - size * .115f)).Floating().Feels(tall > 0 ? Feeling.Surprised : Feeling.Laughs)).Turns(16, .1f, .5f).Turns(-16, .6f, .8f).Turns(14, 1.4f, .8f));
    }

    /// <summary>Snail is at home there, and has a lamp.</summary>
    static Node InTheWindow(float x, float y, float size) => AsOne(Scenic.Box(x, y, size, size, size * .1f, "#FFE89A", "#FFC861"),
        Friend("snail", x, Pose.Cheer, size * .0031f, y - size * .45f).Floating().Shining().Does(Pose.Sleep, 2.6f));

    /// <summary>
    /// Start and end are shares of the size, so the rider keeps to the slide at any scale. For size
    /// 1250 at x -160 it starts at about (-22, 332) and after .2 seconds glides to about (178,
    /// -155). Changing the picture behind Slide means measuring these shares again.
    /// </summary>
    static Node DownTheSlide(string who, float x, float size) => AsOne(Slide(x, Up(size), size),
        Friend(who, x + size * .11f, Pose.SitOnTheGround, size * .00085f, Up(size) + size * .11f).FacingRight().Feels(Feeling.Laughs).Moves(x + size * .27f, Up(size) - size * .28f, .2f, .7f));

    static Node Thing(string name, float x, float size, params IEnumerable<IPiece?> found)
    {
        // The name is the answer and look is merely its picture. A name without an entry is used
        // as the picture's own name, as sand is.
        Sprite look = name switch { "slide" => "🛝", "swing" => "scenery/swing", "bucket" => "🪣", "stone" => "🪨", "ball" => "⚽", "shell" => "🐚", "shoe" => shoe, "crab" => "🦀", "fish" => "🐠", _ => name };
        // With found, those pieces are what a tap brings, and the tap area is nine tenths of the
        // picture. Without, the function hands the picture back unchanged, so it stays as it was;
        // V3 and V8 use this even for the right answer, since their next page shows the outcome.
        return found.Any() ? Spot(name, x, Up(size), size * .9f, size * .9f, Pic(look, x, Up(size), size), found) : Spot(name, look, x, Up(size), size, thing => thing);
    }

    public Node V2()
    {
        // The answers belong to the last five lines told below, in their order. The 4 is one less
        // than the number of introductory lines, so both change when a word is added.
        var part = new C3_L10_V2 { introSectionCount = 4, answerList = ["bucket", "swing", "stone", "slide", "sand"], rightAudio = "fx:right" };
        Tell(part,
            "This is a slide. I can slide down!",
            "This is a swing. I can swing up high!",
            "Here is the sand.",
            "My bucket is blue.",
            "And this is a big stone.",
            "I want to carry water. Where is my bucket?",
            "I want to go up and down. Where is the swing?",
            "What is grey and hard? Tap it!",
            "I want to go down fast. Whee! Where is the slide?",
            "I want to build a castle. Where is the sand?");
        // These three stand on a page and are also named by an Instead in the right answer, which
        // brings its own picture of the same friend. Both uses need the same node, hence the
        // variables.
        Node thirsty = Friend("mouse", -640, Pose.Ask, 1.1f, Floor).FacingRight(), bored = Friend("pip", -640, Pose.Beg, 1.1f, Floor).FacingRight(), quick = Friend("fox", -700, Pose.Jump, 1, Floor).FacingRight();
        // Ten pages in the order of the ten lines told above, five to introduce and five to ask.
        // On the last one the castle is first shrunk to a fifth within a hundredth of a second,
        // then grows to full size between .1 and .7, so it seems to rise out of the sand.
        Node[] pages =
        [
            View(Place.Park, Mood.Day, 1.4f, 0, 50, DownTheSlide("fox", -160, 1250), Snail(740, Floor, 1.1f)),
            View(Place.Park, Mood.Day, 1.5f, 200, 50, OnTheSwing("pip", 60, 960), Snail(-660, Floor, 1.2f)),
            View(Place.Park, Mood.Evening, 1.7f, -100, 50, Friend("fox", -60, Pose.Stand, 1.3f, -310).Feels(Feeling.Laughs).Floating(), Pic("sand", -60, -170, 1000), Snail(640, Floor, 1.2f)),
            View(Place.Playground, Mood.Day, 1.6f, 0, 50, Friend("mouse", -360, Pose.Cheer, 1.6f, Floor), Snail(270, 60, 1.1f).Floating(), Pic("🪣", 300, -110, 620)),
            View(Place.Park, Mood.Day, 1.5f, 100, 50, Friend("fox", -480, Pose.Push, 1.3f, Floor).AtIt().FacingRight(), Pic("🪨", 130, -90, 640), Snail(130, 150, .9f)),
            View(Place.Park, Mood.Day, 1.4f, 0, 50, thirsty, Thing("stone", -190, 380), Thing("sand", 720, 420),
                Thing("bucket", 270, 430, new Instead { of = thirsty }, Friend("mouse", -60, Pose.Carry, 1.25f, Floor, "🪣"), Snail(-60, 100, .6f))),
            View(Place.Park, Mood.Evening, 1.4f, 0, 50, bored, Thing("bucket", -260, 330), Thing("stone", 790, 330), Thing("swing", 270, 720, new Instead { of = bored }, OnTheSwing("pip", 270, 880))),
            View(Place.Playground, Mood.Day, 1.5f, 100, 50, Thing("sand", -600, 480), Thing("bucket", 620, 430),
                Thing("stone", 20, 480, Pic("🪨", 20, 20, 480).Floating().Moves(20, Up(480), .1f, .3f), Friend("fox", -330, Pose.Jump, 1, Floor).Feels(Feeling.Surprised), Snail(40, 30, .9f))),
            View(Place.Park, Mood.Day, 1.3f, 0, 50, quick, Thing("bucket", -330, 340), Thing("sand", 740, 400), Thing("slide", 200, 740, new Instead { of = quick }, DownTheSlide("fox", 130, 900))),
            View(Place.Park, Mood.Evening, 1.4f, 0, 50, Friend("pip", -740, Pose.Point, 1, Floor).FacingRight(), Thing("stone", -330, 380),
                Thing("swing", 660, 560), Thing("sand", 130, 520, Pic(finished, 130, 0, 820).Grows(.2f, 0, .01f).Grows(1, .1f, .6f), Snail(130, Floor, .6f))),
        ];
        // Looks only at the direct children of a page and picks those with a child called wrong,
        // which leaves friends and scenery alone. A Thing wrapped in an AsOne would not be reached
        // and would not answer to taps.
        foreach (var spot in pages.SelectMany(page => page.Children).Where(piece => piece.Child("wrong") is not null)) spot.Calls(part.buttonCallBack);
        // The part looks for its sections among its first children, and there is nothing to light up in them.
        return On(Place.Park, Scene(part, [.. pages.Select(_ => AsOne()), new Node("pages") { With = { new PagesOfLines(), pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill()]));
    }

    /// <summary>With much sand before the sea, so that things can lie further back.</summary>
    static Node OnTheSand(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Beach, hour), zoom, x, 400 * (zoom - 1), with);

    /// <summary>
    /// Raises the thing by 110, so sand of size 500 goes from -150 to -40 and looks further off.
    /// Its found child moves along with it, and is lowered by the same 110 to keep the coordinates
    /// it was given. Change both numbers together.
    /// </summary>
    static Node Further(string name, float x, float size)
    {
        var thing = Thing(name, x, size);
        thing.Position += new Vector2(0, 110);
        // What comes of it happens where it is told.
        thing["found"].Position -= new Vector2(0, 110);
        return thing;
    }

    // Whatever Mei finds for her bucket, somebody has found it before.
    public Node V3()
    {
        static Node Mei(float x, Pose pose, float size) => Friend("mei", x, pose, size, Floor);
        var part = new C3_L10_V3();
        // Seven questions, each with its line, the answer's name, the page to search and the words
        // for success; Then adds the close view that follows. The wrong things need nothing more
        // than a name that differs from the answer. OnTheSand raises its view by 400 × (zoom - 1),
        // so 160 at zoom 1.4 and 400 at zoom 2.
        var scene = By(part, () => AskOnPages(Place.Beach, "mei",
            new QuestionPage("I want to build a castle. Where is the sand?", "sand",
                OnTheSand(Mood.Day, 1.4f, 0, Mei(-660, Pose.Beg, 1.15f).FacingRight(), Thing("ball", -230, 380), Further("sand", 230, 500), Thing("shell", 740, 410)), "A bucket full of sand!")
                .Then(OnTheSand(Mood.Day, 2, -300,
                    Pic("sand", 260, 60, 560).Floating(),
                    Snail(260, 135, .9f).Floating(),
                    Pic("🪣", 260, -190, 680),
                    Mei(-440, Pose.Clap, 1.6f).FacingRight())),
            new QuestionPage("It's hard and grey. Where is the stone?", "stone",
                OnTheSand(Mood.Evening, 1.6f, 400, Further("stone", -520, 430), Thing("shoe", 60, 430), Further("fish", 600, 430)), "Oof! The stone is heavy. Snail, get off!")
                .Then(OnTheSand(Mood.Evening, 1.8f, 200,
                    Pic("🪨", -440, 170, 520).Floating(),
                    Pic("🪣", -440, -110, 640),
                    Friend("snail", -440, Pose.Sleep, .9f, 330).Floating(),
                    Mei(240, Pose.Pull, 1.5f).AtIt())),
            new QuestionPage("I can hear the sea in it! Where is the shell?", "shell",
                OnTheSand(Mood.Day, 1.5f, -400, Thing("ball", -600, 380), Further("stone", 640, 430), Thing("shell", 50, 410)), "I can hear the sea. And a fish!")
                .Then(OnTheSand(Mood.Day, 2.2f, -300,
                    Mei(-420, Pose.Listen, 1.65f).FacingRight(),
                    Pic("splash", 560, 60, 560).Floating().Comes(.2f),
                    Pic("🐚", 130, -60, 700).Floating(),
                    Pic("🐠", 700, 260, 360).Floating().Bobs(0, 90, .4f, .6f))),
            new QuestionPage("Fox is in his socks. Where is his shoe?", "shoe",
                OnTheSand(Mood.Evening, 1.5f, 0, InSocks(Friend("fox", 640, Pose.Shrug, 1.2f, Floor)), Thing("crab", -660, 430), Further("shoe", -170, 430), Thing("stone", 260, 430)), "Here it is! But who is in it?")
                .Then(OnTheSand(Mood.Evening, 2.2f, 300,
                    InTheShoe(300, -80, 1000, Snail(150, 60, 1.2f)),
                    Mei(-540, Pose.Ask, 1.6f).FacingRight().Feels(Feeling.Surprised))),
            new QuestionPage("Let's play! Where is the ball?", "ball",
                OnTheSand(Mood.Day, 1.4f, 300, Mei(690, Pose.Cheer, 1.15f), Thing("sand", -640, 500), Thing("ball", 250, 380), Further("shell", -190, 410)), "One, two, three! Catch!")
                .Then(OnTheSand(Mood.Day, 1.7f, -200,
                    Mei(-560, Pose.Cheer, 1.3f).FacingRight(),
                    Friend("🦭", 380, Pose.Cheer, 1.5f, Floor),
                    Pic("⚽", -330, 200, 250).Floating().Moves(60, 430, .1f, .4f).Moves(420, 385, .5f, .3f))),
            new QuestionPage("Look out! It can pinch you. What is it?", "crab",
                OnTheSand(Mood.Evening, 1.7f, -500, Thing("shoe", -600, 430), Further("crab", 620, 430), Thing("sand", 0, 500)), "Ouch! Crab, that's my bucket!")
                .Then(OnTheSand(Mood.Evening, 2, 100,
                    Pic("🪣", 60, -130, 470).Wobbles(8, .2f).Wobbles(8, 1),
                    Friend("🦀", 480, Pose.Cheer, 2.1f, Floor),
                    Mei(-450, Pose.Shout, 1.5f).FacingRight())),
            new QuestionPage("It can't walk. Put it back in the sea!", "fish",
                OnTheSand(Mood.Evening, 1.5f, 200, Mei(-680, Pose.Point, 1.15f).FacingRight(), Further("stone", -190, 430), Thing("fish", 270, 430), Further("ball", 740, 380)), "Swim home, little fish!")
                .Then(View(new(Place.UnderSea), 1.5f, 0, 0,
                    Pic("🐠", -330, 200, 300).Floating().Moves(-130, 30, 0, 1),
                    Friend("🐙", 430, Pose.Cheer, 1.7f, -330),
                    Pic("🐟", 60, 330, 260).Floating(),
                    Pic("🐡", -640, -130, 330).Floating()))));
        // Added to the finished scene and not to a page, so one bucket stays while the pages
        // change and lies above them. It holds a still picture and a moving one that is hidden at
        // first; the moving one bobs and wobbles twice, at 0 and at .6.
        part.bucketObj = scene.Add(Group("bucket", 800, -240, 230, 230,
            Named("stand", Pic("🪣", 0, 0, 220)),
            Later("anim", AsOne(Pic("🪣", 0, 0, 240).Bobs(0, 40, 0).Wobbles(8, 0).Bobs(0, 40, .6f).Wobbles(8, .6f)))));
        // The bucket covers x from 685 to 915, where things to find lie too, such as the shell at
        // 740 on the first page. Taps have to pass through to them.
        part.bucketObj.Touchable = false;
        return scene;
    }

    // Snail tries everything that one can play with as a house, from morning until night.
    public Node V8()
    {
        // Snail before the choice: standing on the ground and without the laugh that the Snail
        // helper gives.
        static Node Looking(float x, float size = 1.1f) => Friend("snail", x, Pose.Stand, size, Floor);
        // Ten questions in which swing, slide, sand, bucket and stone are each the answer twice,
        // with a different clue the second time. The page in Then shows how that house turns out,
        // and the words for success name what is wrong with it, except for the last, which leads
        // to the castle. The hours run from day through evening to night, then once more from day
        // to evening.
        var quiz = AskOnPages(Place.Park, "snail",
            new QuestionPage("Snail wants a house. Push this one! It goes up and back.", "swing",
                View(Place.Park, Mood.Day, 1.4f, 0, 50, Looking(-690), Thing("stone", -290, 430), Thing("swing", 230, 900), Thing("bucket", 770, 430)), "Whoa! It's too high!")
                .Then(View(Place.Park, Mood.Day, 1.7f, 300, 50, OnTheSwing("snail", 60, 960, 1.3f))),
            new QuestionPage("First climb up. Then whee, down!", "slide",
                View(Place.Playground, Mood.Day, 1.3f, 200, 50, Thing("slide", -380, 800), Thing("sand", 260, 500), Looking(740)), "Help! It's too fast!")
                .Then(View(Place.Playground, Mood.Day, 1.9f, -200, 50, Slide(-160, 130, 1500),
                    Friend("snail", -60, Pose.Cheer, 1.3f, 60).FacingRight().Floating().Feels(Feeling.Scared).Moves(330, -250, .1f, .7f),
                    Pic("💨", -230, 330, 330).Floating().Mirrored())),
            new QuestionPage("It's yellow, and Fox has it in his shoes.", "sand",
                OnTheSand(Mood.Day, 1.5f, 0, Friend("fox", 680, Pose.Knees, 1.2f, Floor), Thing("sand", 130, 500), Thing("bucket", -330, 430), Looking(-730)), "Ouch, ouch! It's too hot!")
                .Then(OnTheSand(Mood.Day, 1.9f, 300, Pic("🌞", 640, 150, 460).Floating(), Pic("sand", -100, -190, 1150),
                    Snail(-100, 70, 1.3f).Floating().Feels(Feeling.Scared).Bobs(0, 60, .1f, .4f).Bobs(0, 60, .6f, .4f))),
            new QuestionPage("It's blue. You can carry water in it.", "bucket",
                OnTheSand(Mood.Evening, 1.4f, 300, Looking(-240), Thing("stone", -690, 430), Thing("bucket", 260, 430), Thing("shell", 760, 410)), "Brr! It's too wet!")
                .Then(OnTheSand(Mood.Evening, 1.9f, -200, Snail(60, 10, 1.6f).Floating().Feels(Feeling.Surprised), Pic("🪣", 60, -190, 740),
                    Pic("💦", -480, 200, 360).Floating(), Pic("💦", 600, 200, 360).Floating().Mirrored(), Pic("rubber-duck", 330, 130, 240).Floating())),
            new QuestionPage("It's big and grey. Can Snail sleep on it?", "stone",
                View(Place.Park, Mood.Evening, 1.5f, -300, 50, Thing("stone", 560, 430), Thing("bucket", 30, 430), Thing("sand", -480, 500)), "Oh, my back! It's too hard!")
                .Then(View(Place.Park, Mood.Evening, 1.9f, 200, 50, Pic("🪨", 0, -190, 900), Snail(-60, 60, 1.4f, Pose.Lie).Floating().Feels(Feeling.Cries), Pic("💫", -330, 330, 260).Floating().Comes(.2f))),
            new QuestionPage("It's soft. We can build a castle with it!", "sand",
                OnTheSand(Mood.Evening, 1.5f, 0, Friend("pip", -690, Pose.Jump, 1.2f, Floor).FacingRight(), Thing("stone", -240, 430), Thing("sand", 260, 500), Thing("shoe", 750, 430)), "My house! Oh no, here comes the sea!")
                .Then(OnTheSand(Mood.Evening, 1.6f, 200, Pic(finished, -190, 20, 950), Snail(-440, 140, .9f).Floating().Feels(Feeling.Scared),
                    Pic("🌊", 1100, -20, 900).Floating().Moves(540, -20, .1f, .8f))),
            new QuestionPage("Sit on it, and fly up to the moon!", "swing",
                OnTheSand(Mood.Night, 1.4f, 0, Pic("🌕", 700, 300, 260).Floating(), Thing("bucket", 740, 430), Thing("swing", -330, 900), Thing("stone", 290, 430)), "Hello, Moon! Are you a house?")
                .Then(View(new(Place.Night), 1.4f, 0, -200,
                    Pic("🌝", 430, 60, 800).Floating(),
                    Scenic.Cord("#8A93A6", 16, new(-760, 700), new(-400, -170)),
                    Scenic.Cord("#8A93A6", 16, new(-500, 700), new(-140, -80)),
                    Scenic.Box(-270, -130, 420, 46, 20, "#5AA0F2", "#2F6FC4").Turned(-19),
                    Snail(-290, -110, 1.3f).Floating().FacingRight())),
            new QuestionPage("Where is my blue bucket?", "bucket",
                View(Place.Playground, Mood.Night, 1.5f, 0, 50, Friend("mouse", 690, Pose.Shrug, 1.5f, Floor), Thing("ball", -640, 380), Thing("bucket", -140, 430), Thing("stone", 350, 430)), "Hello? It's too dark in here!")
                .Then(View(Place.Playground, Mood.Night, 1.9f, 300, 50, Snail(-140, Floor, 2), Pic("🪣", -130, 90, 700).Floating().Turned(174).Wobbles(8, .2f), Friend("mouse", 560, Pose.Laugh, 1.9f, Floor))),
            new QuestionPage("It's hard. Plop! It falls into the sea.", "stone",
                OnTheSand(Mood.Day, 1.4f, 200, Thing("ball", 700, 380), Thing("sand", 130, 500), Thing("stone", -480, 430)), "Oh no! A stone can't swim!")
                .Then(View(new(Place.UnderSea), 1.4f, 0, 0, Pic("🪨", -60, 20, 560).Floating().Moves(-60, -150, .1f, 2), Snail(-60, 160, 1.3f).Floating().Feels(Feeling.Surprised).Moves(-60, 10, .1f, 2),
                    Pic("🫧", 160, 330, 300).Floating(), Friend("🐳", 600, Pose.Stand, 1.5f, -200), Pic("🐠", -600, 130, 300).Floating())),
            new QuestionPage("Up the ladder, and down again!", "slide",
                OnTheSand(Mood.Evening, 1.3f, -200, Thing("swing", -600, 900), Looking(-150), Thing("slide", 420, 800)), "Whee! Look, a castle!")
                .Then(OnTheSand(Mood.Evening, 1.5f, 0, Slide(-480, 60, 1000), Pic(finished, 560, -20, 820),
                    Snail(-330, 60, 1).FacingRight().Floating().Moves(-30, 260, .1f, .4f).Moves(120, Floor, .5f, .4f))));
        // The last two views show the same lit window in the castle. The first castle has size 960
        // at height 30, with the window 67 above its centre. The farewell enlarges it to 2900 at
        // -190, about three times, which puts the window at -190 + 67 × 3.02, about 12, and makes
        // it some 570 wide; hence 13 and 560. Moving or scaling either castle means working out
        // its window again.
        return WithCounter(quiz, View(Place.Beach, Mood.Night, 1.4f, 0, 50, Pic(finished, 0, 30, 960), Friend("pip", -680, Pose.PointUp, 1.1f, Floor).Feels(Feeling.Surprised),
            Friend("fox", 690, Pose.Mouth, 1.1f, Floor).Feels(Feeling.Surprised), InTheWindow(0, 97, 190)))
            .Ends("pip", "Look! Somebody lives here.")
            .Farewell(([("snail", "It's not too hard, and not too wet. Good night!")],
                View(new(Place.Beach, Mood.Night), 2, 0, 200,
                    Pic("🌕", 700, 220, 330).Floating(),
                    Pic(finished, 0, -190, 2900),
                    InTheWindow(0, 13, 560))));
    }
}
