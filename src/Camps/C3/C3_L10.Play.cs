namespace Kestova.Camps;

// Snail is looking for a house, and moves into whatever somebody plays with.
public sealed partial class C3_L10
{
    const float Floor = -430;

    static Node At(Place place, Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), zoom, x, 50, with);

    static float Up(float size) => Floor + size * .46f;

    static Node Snail(float x, float y, float size, Pose pose = Pose.Cheer) => Friend("snail", x, pose, size, y).Feels(Feeling.Laughs).Meant();

    // The seat flies with whoever sits on it.
    static Node OnTheSwing(string who, float x, float size)
    {
        var (top, seat, aside) = (Floor + size * .93f, -size * .6f, size * .17f);
        Node Post(int side) => Scenic.Cord("#FF5A5A", 36, new(x + side * size * .37f, top), new(x + side * size * .48f, Floor));
        return AsOne(
            Post(-1), Post(1), Scenic.Cord("#FFC83D", 40, new(x - size * .4f, top), new(x + size * .4f, top)),
            Group("flying", x, top, 0, 0,
                Scenic.Cord("#8A93A6", 12, new(-aside, 0), new(-aside, seat)),
                Scenic.Cord("#8A93A6", 12, new(aside, 0), new(aside, seat)),
                Scenic.Box(0, seat, aside * 2.3f, 32, 14, "#5AA0F2", "#2F6FC4"),
                Friend(who, 0, Pose.Sit, size * .0009f, seat - size * .115f).Floating().Feels(Feeling.Laughs)).Turns(16, .1f, .5f).Turns(-16, .6f, .8f).Turns(14, 1.4f, .8f));
    }

    static Node DownTheSlide(string who, float x, float size) => AsOne(Slide(x, Up(size), size),
        Friend(who, x + size * .11f, Pose.SitOnTheGround, size * .00085f, Up(size) + size * .11f).FacingRight().Feels(Feeling.Laughs).Moves(x + size * .27f, Up(size) - size * .28f, .2f, .7f));

    static Node Thing(string name, float x, float size, params IEnumerable<IPiece?> found)
    {
        Sprite look = name switch { "slide" => "🛝", "swing" => "scenery/swing", "bucket" => "🪣", "stone" => "🪨", "ball" => "⚽", "shell" => "🐚", "shoe" => shoe, "crab" => "🦀", "fish" => "🐠", _ => name };
        return found.Any() ? Spot(name, x, Up(size), size * .9f, size * .9f, Pic(look, x, Up(size), size), found) : Spot(name, look, x, Up(size), size, thing => thing);
    }

    public Node V2()
    {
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
        Node thirsty = Friend("mouse", -640, Pose.Ask, 1.1f, Floor).FacingRight(), bored = Friend("pip", -640, Pose.Beg, 1.1f, Floor).FacingRight(), quick = Friend("fox", -700, Pose.Jump, 1, Floor).FacingRight();
        Node[] pages =
        [
            At(Place.Park, Mood.Day, 1.4f, 0, DownTheSlide("fox", -160, 950), Snail(760, Floor, .8f)),
            At(Place.Park, Mood.Day, 1.5f, 200, OnTheSwing("pip", 60, 960), Snail(-640, Floor, .8f)),
            At(Place.Park, Mood.Evening, 1.5f, -100, Pic("sand", -60, -200, 900), Snail(-60, -45, 1)),
            At(Place.Playground, Mood.Day, 1.6f, 0, Friend("mouse", -330, Pose.Cheer, 1.35f, Floor), Pic("🪣", 330, -130, 640), Snail(330, 85, .7f)),
            At(Place.Park, Mood.Day, 1.5f, 100, Friend("fox", -480, Pose.Push, 1.3f, Floor).AtIt().FacingRight(), Pic("🪨", 130, -130, 640), Snail(130, 100, .8f)),
            At(Place.Park, Mood.Day, 1.4f, 0, thirsty, Thing("stone", -190, 380), Thing("sand", 720, 420),
                Thing("bucket", 270, 430, new Instead { of = thirsty }, Friend("mouse", -60, Pose.Carry, 1.25f, Floor, "🪣"), Snail(-60, 95, .5f))),
            At(Place.Park, Mood.Evening, 1.4f, 0, bored, Thing("bucket", -260, 330), Thing("stone", 790, 330), Thing("swing", 270, 720, new Instead { of = bored }, OnTheSwing("pip", 270, 880))),
            At(Place.Playground, Mood.Day, 1.5f, 100, Thing("sand", -600, 480), Thing("bucket", 620, 430),
                Thing("stone", 20, 480, Pic("🪨", 20, 20, 480).Floating().Moves(20, Up(480), .1f, .3f), Friend("fox", -280, Pose.Jump, .9f, Floor).Feels(Feeling.Surprised), Snail(40, 0, .75f))),
            At(Place.Park, Mood.Day, 1.3f, 0, quick, Thing("bucket", -330, 340), Thing("sand", 740, 400), Thing("slide", 200, 740, new Instead { of = quick }, DownTheSlide("fox", 130, 900))),
            At(Place.Park, Mood.Evening, 1.4f, 0, Friend("pip", -740, Pose.Point, 1, Floor).FacingRight(), Thing("stone", -330, 380),
                Thing("swing", 660, 560), Thing("sand", 130, 520, Pic(finished, 130, -30, 820).Grows(.2f, 0, .01f).Grows(1, .1f, .6f), Snail(130, -390, .5f))),
        ];
        foreach (var spot in pages.SelectMany(page => page.Children).Where(piece => piece.Child("wrong") is not null)) spot.Calls(part.buttonCallBack);
        // The part looks for its sections among its first children, and there is nothing to light up in them.
        return On(Place.Park, Scene(part, [.. pages.Select(_ => AsOne()), new Node("pages") { With = { new PagesOfLines(), pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill()]));
    }

    // What the sea has left. Somebody lives in nearly all of it.
    public Node V3()
    {
        static Node Beach(Mood hour, float x, params IEnumerable<IPiece?> with) => At(Place.Beach, hour, 1.4f, x, [Friend("mei", -730, Pose.Hold, 1.15f, Floor, "🪣").FacingRight(), .. with]);
        var part = new C3_L10_V3();
        var scene = By(part, () => AskOnPages(Place.Beach, "mei",
            new("Take the bucket! First we need sand. Tap it!", "sand", Beach(Mood.Day, 0, Thing("ball", -230, 360), Thing("shell", 730, 360),
                Thing("sand", 250, 480, Pic("🪣", 250, 100, 460).Floating().Turned(180).Moves(250, 330, .5f, .4f), Pic(castle, 250, -130, 560))), "A bucket full of sand!"),
            new("It's hard and grey. Put the stone in the bucket.", "stone", Beach(Mood.Day, 200, Thing("shoe", -230, 380), Thing("fish", 720, 360),
                Thing("stone", 250, 420, Pic("🪣", 250, -170, 560), Pic("🪨", 250, 420, 330).Floating().Moves(250, 120, .1f, .3f), Snail(640, 60, .7f).Moves(700, Floor, .4f, .5f))), "Plop! The stone is heavy."),
            new("A shell! I can hear the sea in it.", "shell",
                Beach(Mood.Evening, 0, Thing("stone", 720, 360), Thing("ball", 250, 360), Thing("shell", -230, 420, Pic("🐚", -260, 40, 540).Floating().Wobbles(6, .1f),
                    Pic("🌊", 480, -50, 400).Floating().Comes(.2f), Pic("🐟", 640, 190, 210).Floating().Comes(.4f).Bobs(0, 90, .6f))), "I can hear the sea!"),
            new("Where is my shoe?", "shoe", Beach(Mood.Day, -100, Thing("crab", -230, 380), Thing("stone", 740, 360), Thing("shoe", 260, 460, InTheShoe(260, -130, 700, Pic("snail laughs", 130, 10, 400)))), "Here it is! But who is in it?"),
            new("We want to play. Where is the ball?", "ball", Beach(Mood.Evening, 100, Thing("shell", 260, 360), Thing("sand", 730, 420),
                Thing("ball", -230, 400, AsOne(Pic("⚽", 0, 0, 430).Floating(), Snail(0, 160, .6f)).Moves(330, 130, .1f, .6f).Moves(600, -100, .7f, .4f))), "Catch! One, two, three!"),
            new("Careful! It can pinch you!", "crab", Beach(Mood.Day, 0, Thing("shoe", 730, 380), Thing("sand", -220, 420),
                Thing("crab", 270, 430, Pic("🦀", 130, Up(560), 560).Wobbles(10, .1f), Pic("⭐", -260, 100, 230).Floating().Comes(.2f))), "Hello, crab! Don't pinch me!"),
            new("It can't walk. Put it back in the sea!", "fish",
                Beach(Mood.Evening, 0, Thing("ball", -230, 360), Thing("stone", 740, 360),
                    Thing("fish", 260, 400, Pic("🐠", 260, 0, 430).Floating().Moves(330, 330, .1f, .5f).Moves(480, -40, .6f, .5f).Turns(-60, .6f, .4f),
                        Pic("splash", 480, -110, 360).Floating().Comes(1).Sounds("fx:splash", 1))), "Swim, little fish!")));
        part.bucketObj = scene.Add(Group("bucket", 800, -240, 230, 230,
            Named("stand", Pic("🪣", 0, 0, 220)),
            Later("anim", AsOne(Pic("🪣", 0, 0, 240).Bobs(0, 40, 0).Wobbles(8, 0).Bobs(0, 40, .6f).Wobbles(8, .6f)))));
        part.bucketObj.Touchable = false;
        return scene;
    }

    // From morning until night. Each house has something that Snail doesn't like, until he finds the last one.
    public Node V8()
    {
        Node sad = Friend("rabbit", -640, Pose.Beg, 1.05f, Floor).FacingRight(), waits = Friend("panda", -680, Pose.Ask, 1.05f, Floor).FacingRight(),
            full = InSocks(Friend("fox", -640, Pose.Knees, 1.15f, Floor)), dry = Friend("mouse", -640, Pose.Ask, 1.15f, Floor).FacingRight(),
                foot = Friend("fox", -640, Pose.Stand, 1.15f, Floor).FacingRight(), moon = Friend("pip", -660, Pose.Beg, 1.1f, Floor).FacingRight(),
                lost = Friend("pip", -640, Pose.Eyes, 1.15f, Floor).FacingRight(), last = Friend("panda", -680, Pose.Jump, 1, Floor).FacingRight();
        var quiz = AskOnPages(Place.Beach, "pip",
            new("Push me! Up I go, and back again.", "swing",
                At(Place.Park, Mood.Day, 1.4f, 0, sad, Thing("stone", -230, 360), Thing("bucket", 770, 360), Thing("swing", 270, 720, new Instead { of = sad }, OnTheSwing("rabbit", 240, 880), Snail(-500, Floor, .9f)))),
            new("Climb up first. Then whee, down!", "slide", At(Place.Playground, Mood.Day, 1.3f, 0, waits, Thing("sand", -260, 380),
                Thing("stone", 780, 330), Thing("slide", 240, 720, new Instead { of = waits }, DownTheSlide("panda", 60, 920), Snail(800, Floor, .8f)))),
            new("Oh no! My shoes are full of it.", "sand", At(Place.Beach, Mood.Day, 1.5f, 0, full, Thing("bucket", -160, 380), Thing("stone", 760, 380),
                Thing("sand", 300, 460, new Instead { of = full }, InSocks(Friend("fox", -640, Pose.Shrug, 1.15f, Floor)), EmptiedShoe(300, 280, 430), Pic("sand", 330, -240, 560), Snail(330, -20, .6f)))),
            new("Fill it with water or sand.", "bucket",
                At(Place.Beach, Mood.Day, 1.4f, 200, dry, Thing("stone", -160, 380), Thing("slide", 740, 520), Thing("bucket", 280, 430, new Instead { of = dry },
                    Friend("mouse", 200, Pose.Cheer, 1.1f, -100).Feels(Feeling.Laughs).Meant(), Pic("🪣", 200, -130, 640), Pic("💦", -260, 200, 330).Floating(), Pic("💦", 640, 200, 330).Floating().Mirrored()))),
            new("It's grey. Don't drop it on your foot!", "stone",
                At(Place.Park, Mood.Evening, 1.4f, 0, foot, Thing("sand", -160, 400), Thing("bucket", 760, 380), Thing("stone", 300, 430, new Instead { of = foot },
                    Pic("🪨", 300, 330, 430).Floating().Moves(-160, Up(430), .1f, .4f), Friend("fox", -600, Pose.Jump, 1.15f, -380).Feels(Feeling.Surprised), Pic("⭐", -360, 330, 190).Floating().Comes(.5f)))),
            new("It's soft and yellow. Let's build a castle!", "sand",
                At(Place.Beach, Mood.Evening, 1.3f, 0, Thing("stone", -600, 430), Thing("shoe", 620, 430), Thing("sand", 0, 520, Pic(finished, 0, 0, 900).Grows(.2f, 0, .01f).Grows(1, .1f, .6f), Snail(0, -400, .55f)))),
            new("I can swing! What do I need?", "swing", At(Place.Beach, Mood.Night, 1.4f, 0, Pic("🌕", -700, 270, 210).Floating(), moon,
                Thing("bucket", -230, 360), Thing("sand", 770, 400), Thing("swing", 270, 720, new Instead { of = moon }, OnTheSwing("pip", 240, 880)))),
            new("Where is my bucket? It's blue.", "bucket", At(Place.Playground, Mood.Evening, 1.5f, 0, lost, Thing("ball", -170, 360), Thing("stone", 760, 360),
                Thing("bucket", 290, 430, new Instead { of = lost }, Friend("pip", 0, Pose.Shrug, 1.4f, Floor), Pic("🪣", 0, 300, 400).Floating().Turned(180), Snail(560, Floor, .9f)))),
            new("It's hard. Plop! It falls into the sea.", "stone",
                At(Place.Sea, Mood.Evening, 1.4f, 0, Thing("sand", -600, 460), Thing("ball", 620, 400), Thing("stone", 0, 430, Pic("splash", 0, 60, 900).Floating().Comes(.2f).Sounds("fx:splash", .2f),
                    Friend("fox", -640, Pose.Eyes, 1.15f, Floor), Friend("pip", 640, Pose.Eyes, 1.1f, Floor), Pic("🐠", 60, 400, 230).Floating().Comes(.4f)))),
            new("Up the ladder, and down again! Find the slide.", "slide", At(Place.Beach, Mood.Day, 1.3f, 0, last, Thing("swing", -260, 480),
                Thing("bucket", 790, 340), Thing("slide", 280, 700, new Instead { of = last }, DownTheSlide("panda", 0, 920), Pic("splash", 640, -230, 430).Floating().Comes(1)))));
        return WithCounter(quiz, At(Place.Beach, Mood.Night, 1.4f, 0, Pic(finished, 0, 10, 960), Friend("pip", -680, Pose.PointUp, 1.1f, Floor).Feels(Feeling.Surprised),
            Friend("fox", 690, Pose.Mouth, 1.1f, Floor).Feels(Feeling.Surprised), Pic("💡", 0, 70, 130).Floating()))
            .Ends("pip", "Look! Somebody lives here.")
            .Farewell(([("snail", "Good night! I have a very big house now.")],
                View(new(Place.Beach, Mood.Night), 1.4f, 0, 60,
                    Pic("🌕", 560, 300, 300).Floating(),
                    Pic(finished, 0, 20, 1000),
                    Friend("snail", -10, Pose.Stand, .8f, -320).Does(Pose.Sleep, 2.4f),
                    Friend("pip", -640, Pose.Sleep, 1, -400),
                    Friend("fox", 700, Pose.Hush, 1, -400))));
    }
}
