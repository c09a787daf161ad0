using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The wind takes the king's hat, over the roof, over the bridge, into the river.</summary>
public sealed class C2_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The hat and the wind", "🌬️");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Castle,
        Place.Park,
        Place.River,
        Place.Meadow,
        Place.River,
        Place.Hills,
        Place.River,
    ];

    public override string[] Hosts => ["pip", "fox", "bear", "mouse", "panda", "mouse", "owl", "mouse"];

    const string River = "the blue river", WoodenBridge = "the wooden bridge", Up = "balloon goes up", Down = "leaf comes down";

    static readonly Word[] words =
    [
        new("blow", "🌬️", "Blow, wind, blow!", "What does the wind do?"),
        new("up", Up, "The hat flies up.", "Which way does a balloon fly?"),
        new("down", Down, "The rain comes down.", "Which way does rain fall?"),
        new("river", River, "The frog lives in the river.", "Where does the frog live?"),
        new("bridge", WoodenBridge, "Fox walks over the bridge.", "It's long, and it goes over the river. What is it?"),
        new("boat", "⛵", "Mouse has a boat.", "What does Mouse have?"),
    ];

    [ModuleInitializer]
    internal static void Paint()
    {
        Node Land(params IEnumerable<Node> with) => Group("", 0, 0, 600, 600, Group("land", 0, 0, 590, 590,
        [
            new Mask { Radius = 90 },
            Box(0, 0, 600, 600, 0, "#7CCBFF", "#E8F7FF"),
            Oval(0, -240, 1100, 620, "#9BE07F", "#5FB551"),
            .. with,
        ]));
        Sprite.Paint(River, 512, () => Land(
            Cut("M -30 -62 Q 130 0 10 70 Q -190 160 -190 320 H 210 Q 190 190 130 130 Q 90 60 60 -62 Z", 12, "#8AD4F8", "#2F8FE0"),
            Pic("🌲", -200, 60, 190),
            Pic("🌲", 210, 20, 210),
            Pic("🐟", 0, -190, 130)));
        Sprite.Paint(WoodenBridge, 512, () => Land(
            Box(0, -190, 600, 230, 0, "#8AD4F8", "#2F8FE0"),
            Bridge(0, 560).At(0, -70)));
        Way(Up, 1, Pic("🎈", -110, 40, 400));
        Way(Down, -1, Pic("🍁", -110, -60, 330));

        static void Way(string name, int way, Node thing) => Sprite.Paint(name, () => [thing, Arrow(185, 0, way)]);
    }

    static Node Arrow(float x, float y, int way) =>
        Cut("M 0 -170 L 95 -50 H 42 V 170 H -42 V -50 H -95 Z", 26, "#5CB8FF", "#2E86E8").At(x, y).Turned(way > 0 ? 0 : 180);

    // The word stands in a corner of its page.
    static Node Sign(string word) => Panel("word", -640, 285, 430, 170, Color.White, new Springy(), Text(word, 104, 0, 0, 400, weight: 800));

    static IEnumerable<Node> Gust(float from = .3f) => Enumerable.Range(0, 6).Select(i => Pic(i % 2 == 0 ? "🍃" : "💨", 700, 230 - i * 90, 120)
        .Comes(from + i * .25f).Moves(-1200, 300 - i * 130, from + i * .25f, 1.7f).Turns(i % 2 == 0 ? 400 : 0, from + i * .25f, 1.7f));

    public Node V1() => Story(
        ("Blow, wind, blow!",
            Page(Place.Hills,
            [
                Sign("blow"),
                Pic("blowing-cloud", 700, 190, 470).Bobs(-60, 0, .3f).Bobs(-60, 0, 1.3f).Bobs(-60, 0, 2.3f).Sounds("fx:whoosh", .3f),
                // Fox leans into the wind, and Pip's feet leave the ground.
                Friend("fox", 170, Pose.Push, 1.1f, holds: "🍃").Wears(Clothes.Scarf).Feels(Feeling.Effort).FacingRight().Turned(-14)
                    .Moves(60, Ground, .4f, 2).Moves(150, Ground, 2.4f, 1.4f),
                Friend("pip", -150, Pose.Stand).FacingRight().Does(Pose.Fly, .9f).Feels(Feeling.Surprised).Moves(-190, -240, .9f, .8f)
                    .Turns(24, .9f, .6f).Bobs(new Vector2(-190, -240), -30, 30, 1.9f, .5f),
                .. Gust(),
            ])),
        ("Up, up, up! The balloon flies up.",
            Page(Place.Hills,
                Sign("up"),
                Friend("fox", -330, Pose.PointUp).Feels(Feeling.Surprised),
                Group("flight", 260, -30, 500, 900, Friend("pip", 0, Pose.Cheer, 1, -330), Pic("🎈", 130, 260, 260)).Moves(260, 300, .8f, 3),
                Arrow(680, 0, 1).Bobs(0, 60, .8f).Bobs(0, 60, 1.8f))),
        ("Down, down, down. Hello, Fox!",
            Page(Place.Hills,
                Sign("down"),
                Group("flight", 160, 300, 500, 900, Friend("pip", 0, Pose.Wave, 1, -330), Pic("🎈", 130, 260, 260)).Moves(160, -30, .3f, 2.4f),
                Friend("fox", -270, Pose.Eyes).Does(Pose.Wave, 2.4f),
                Arrow(680, 60, -1).Bobs(0, -60, .8f).Bobs(0, -60, 1.8f))),
        ("This is a river. The frog lives in the river.",
            Page(Place.River,
                Sign("river"),
                Pic("🐟", -900, -240, 190).Moves(500, -240, .3f, 5),
                Friend("🐸", 40, Pose.Swim, .85f, -268).Moves(260, -268, 1.6f, 2.4f),
                Friend("pip", 700, Pose.Point))),
        ("This is a bridge. Fox walks over the bridge.",
            Page(Place.River,
                Sign("bridge"),
                // In the middle he looks down, and a fish looks up.
                Pic("🐟", 250, -640, 190).Turned(-60).Moves(250, -235, 2.4f, .4f).Moves(250, -640, 4.2f, .4f),
                Bridge(160, 1080),
                Friend("fox", -900, size: .85f).Moves(-350, Ground, 0, 1.2f).Moves(-110, -117, 1.2f, .8f).Moves(160, -45, 2, .7f).Looks(4, 9, 2.7f)
                    .Feels(Feeling.Surprised, 3)
                    .Moves(430, -117, 4.2f, .8f).Moves(690, Ground, 5, .8f).Does(Pose.Wave, 5.8f))),
        ("And I have a little boat!",
            Page(Place.Sea,
                Sign("boat"),
                Group("boat", 330, 50, 560, 560, Pic("⛵", 0, -20, 560), Friend("mouse", -110, Pose.Wave, .8f, -215)).Moves(-60, 50, .2f, 4)
                    .Wobbles(5, .4f, .5f).Wobbles(5, 2, .5f))));

    /// <summary>A wooden arch from bank to bank.</summary>
    static Node Bridge(float x, float width)
    {
        var height = width * .36f;
        return Group("bridge", x, Ground + height / 2 - 20, width, height,
            new Form("M4 96 Q139 -64 274 96 H238 Q139 -8 40 96 Z", "#D9985B") { Bottom = "#A9704A" },
            new Form("M12 66 Q139 -92 266 66", "#C98E5C") { Open = true, Edge = 6 },
            new Form("M62 52 V26 M100 30 V4 M139 22 V-4 M178 30 V4 M216 52 V26", "#C98E5C") { Open = true, Edge = 6 });
    }

    // First the hat flies; then it has arrived somewhere.
    static Node Flight(float x, float y, float size, bool falls, Node arrived) => Group("flight", 0, 0, World.Width, World.Height,
        new C2_L22_V2_animation01(),
        Pic("🎩",
            x, y, size,
            new AnimateSpriteList { anim_interval = FlyingHat.Pace, charSprites = [.. falls ? FlyingHat.Film.Reverse() : FlyingHat.Film] }),
        Later(arrived));

    public Node V2() => Story(
        ([("🤴🏻", "Good morning! Do you like my new hat?"), ("fox happy", "Yes, I do! It's a nice black hat.")],
            Page(Place.Castle,
                Friend("fox", -1150).Walks(-430).Does(Pose.Clap, 3),
                Friend("🤴🏻", 240, holds: "🎩").Does(Pose.Bow, 1.4f).Does(Pose.Hold, 2.8f))),
        ([("fox surprised", "Oh no! The wind blows, blows, blows!"), ("🤴🏻", "Stop! It's my hat!")],
            Page(Place.Castle,
                Pic("blowing-cloud", -760, 230, 380).Bobs(50, 0, .2f).Bobs(50, 0, 1.1f),
                Friend("fox", -430, Pose.Head).Feels(Feeling.Surprised),
                Friend("🤴🏻", -80, Pose.Point).FacingRight().Does(Pose.Jump, 2.6f),
                Flight(420, 130, 700, false, Pic("🎩", 600, 390, 150)))),
        ([("fox", "The hat flies up, up, up! It's on the roof!")],
            Page(Place.Meadow,
                Pic("🏠", 420, -30, 640),
                Friend("fox", -740, Pose.PointUp),
                Friend("🤴🏻", -1100, Pose.Run).Walks(-200).Does(Pose.Jump, 2.4f),
                Flight(120, 200, 620, false, Pic("🎩", 430, 308, 190)))),
        ([("🐦", "Thank you! It's my new house."), ("🤴🏻", "No, little bird! It's my hat!")],
            Page(Place.Meadow,
                Pic("🏠", 420, -30, 640),
                // It has brought a straw and an egg already.
                Pic("🥚", 455, 420, 80),
                Pic("🐦", 900, 600, 130).Moves(400, 455, .2f, 1.2f).Bobs(new Vector2(400, 455), 0, 20, 2),
                Pic("🎩", 430, 308, 190).Turned(180),
                Stroke("M 0 0 L 90 -40", 8, "#F0C24B").At(470, 400).Comes(1.4f),
                Friend("🤴🏻", -200, Pose.Jump).AtIt(),
                Friend("fox", -740, Pose.Laugh))),
        ([("fox surprised", "Blow, blow, blow! Now it flies over the bridge!")],
            Page(Place.River,
                Bridge(330, 860),
                Friend("fox", -740, Pose.Point),
                Friend("🤴🏻", -420, Pose.Run, .72f).FacingRight().Moves(10, -140, .6f, 1.2f).Moves(330, -85, 1.8f, 1),
                Flight(-60, 190, 560, false, Pic("🎩", 800, 380, 140)))),
        ([("fox", "Down, down, down … Splash! It's in the river!")],
            Page(Place.River,
                Friend("fox", -740, Pose.Point),
                // He stands in the water up to his knees.
                Friend("🤴🏻", -330, Pose.Head).InAHole(90),
                Oval(-330, -345, 330, 60, "#9FDBFF", "#5DB9F5"),
                Flight(330, 20, 700, true, Group("splash", 120, -230, 360, 360, Pic("🎩", 0, 0, 230)
                    .Turned(180), Pic("💦", -130, 60, 150), Pic("💦", 140, 50, 150))))))
        .Speaks("🤴🏻", with: "dad").Speaks("🐦", with: "mouse");

    // Bear takes photos of all that happens in the wind.
    public Node V3() => TellAndAsk(words, Telling.Photos).ToldOn(
        Page(Place.Hills,
            Friend("fox", -90, Pose.Push, .72f).Wears(Clothes.Scarf).Feels(Feeling.Effort).AtIt().FacingRight(),
            Pic("blowing-cloud", 250, 0, 310).Bobs(-30, 0, .2f).Bobs(-30, 0, 1)),
        Page(Place.Hills,
            Friend("fox", -130, Pose.PointUp, .66f),
            Pic("🎩", 90, -250, 190).Moves(90, 50, .2f, 1.2f),
            Arrow(290, -110, 1).Sized(.9f)),
        Page(new Backdrop(Place.Hills, Mood.Rain),
            Friend("fox", -60, Pose.Hold, .66f).Feels(Feeling.Worried),
            Pic("☂️", -60, 10, 260).Turned(-8),
            Pic("💧", 110, 120, 90).Moves(110, -260, .2f, .9f),
            Arrow(290, -110, -1).Sized(.9f)),
        Page(Place.River,
            Friend("🐸", 60, Pose.Swim, .8f, -268).Moves(120, -268, 0, 1.6f)),
        Page(Place.River,
            Pic("🐟", 60, -300, 130),
            Bridge(60, 620),
            Friend("fox", -120, Pose.Walk, .55f, -200).FacingRight().Moves(60, -165, .1f, 1.2f)),
        Page(Place.River,
            Group("boat", 60, -130, 0, 0, Pic("⛵", 0, 0, 470), Friend("mouse", -90, Pose.Wave, .62f, -160)).Wobbles(5, .2f, .4f)));

    public Node V4()
    {
        var part = new C2_L22_V4();
        Node Screen(Place place, params IEnumerable<IPiece?> with) => Named("screen", Page(place, with));
        Node Boat(float x) => Group("boat", x, -175, 420, 420, Friend("mouse", 0, Pose.Cheer, .7f, -40), Turned(Pic("🎩", 0, -40, 270)));
        static Node Turned(Node hat)
        {
            hat.Angle = 180;
            return hat;
        }

        Tell(part,
            ("🤴🏻", "Hello, cow! Do you have my hat?"),
            ("🐮", "Moo! No, I don't. I have a bell."),
            ("🤴🏻", "Hello, Rabbit! Do you have my hat?"),
            ("rabbit", "No, I don't. I have a cap."),
            ("mouse", "Here is the river. But where is a boat?"),
            ("mouse", "Oh! What is this? It's black, and it swims!"),
            ("mouse", "It's a boat! My own little boat!"),
            ("🤴🏻", "Stop, Mouse! It's my hat!"),
            ("mouse", "Do you need it? I need a boat."),
            ("🤴🏻", "It's a very nice boat, Mouse. It's for you!"),
            ("mouse", "Thank you! And I have a fish for you!"));
        var scene = Scene(part,
            Group("chapter", 0, 0, World.Width, World.Height,
                Screen(Place.Farm, Friend("🤴🏻", -1200, Pose.Wave).Walks(-420), Friend("🐮", 420, Pose.Think)),
                Screen(Place.Farm, Friend("🤴🏻", -420, Pose.Think), Friend("🐮", 420, holds: "🔔")),
                Screen(Place.Garden, Friend("🤴🏻", -1200, Pose.Wave).Walks(-420), Friend("rabbit", 420, Pose.Think)),
                Screen(Place.Garden, Friend("🤴🏻", -420, Pose.Think), Friend("rabbit", 420, Pose.Cheer, wears: "🧢"))),
            Group("chapter", 0, 0, World.Width, World.Height,
                Screen(Place.River, Friend("mouse", -1100, size: 1.2f).Walks(-360).Does(Pose.Think, 2)),
                Screen(Place.River, Friend("mouse", -360, Pose.Point, 1.2f), Turned(Pic("🎩", 1150, -215, 270)).Moves(200, -215, .3f, 3)),
                Screen(Place.River, Boat(-200).Moves(420, -175, .8f, 3))),
            Group("chapter", 0, 0, World.Width, World.Height,
                Screen(Place.River, Friend("🤴🏻", -1200, Pose.Wave).Walks(-560), Boat(330)),
                Screen(Place.River, Friend("🤴🏻", -560, Pose.Think), Boat(330)),
                Screen(Place.River, Friend("🤴🏻", -560, Pose.Cheer), Boat(330), Big("💛", -80, 240, 230)),
                Screen(Place.River, new Confetti(), Friend("🤴🏻", -560, Pose.Cheer).Gets("🐟", 2), Boat(330), Pic("🐟", 330, 60, 170)
                    .Moves(-560, -90, .8f, 1.2f).Leaves(2))));
        // Until it begins, only the first picture is there.
        foreach (var later in scene.Children.Skip(1).Concat(scene[0].Children.Skip(1))) later.Hide();
        return scene.Speaks("🤴🏻", with: "dad").Speaks("🐮", with: "bear");
    }

    public Node V5() => Catch(
    [
        new("hat", "🎩", "", "The wind blows! Catch the king's hat!"),
        new("scarf", "🧣", "", "Catch the scarf!"),
        new("umbrella", "☂️", "", "Oh no, the umbrella! Catch it!"),
        new("balloon", "🎈", "", "Catch the balloon!"),
        new("leaf", "🍁", "", "Now catch the red leaf!"),
    ]).Lying(Group("in the wind", 0, 0, 0, 0,
        Pic("blowing-cloud", -250, 240, 330).Bobs(-40, 0, 1).Bobs(-40, 0, 3).Bobs(-40, 0, 5),
        Friend("🤴🏻", -640, Pose.Head, .85f),
        Friend("fox", 640, Pose.PointUp, .85f)));

    public Node V6() => Dialogue(
        ("🐸 happy jumps", "Hello, Mouse! Is this your boat?", "🎩 at 480 -202 size .8 turns 180, mouse happy sits at 480 -225"),
        ("mouse proud sits 🥄", "Yes, it is! And it's my hat, too."),
        ("🐸 swims at -60 -268", "Do you go down the river?"),
        ("mouse effort sits 🥄 at 660 -225", "Down is easy. Up is … puff!", "🎩 at 660 -202"),
        ("🐸 surprised stands points at 170 -345", "Oh! It's raining! Where is your umbrella?", "mouse surprised"),
        ("mouse proud cheers at 620 -345 wears 🎩", "I don't need one. I have a boat!", "🎩 goes, 🐸 laughs"))
        .From(5, new(Place.River, Mood.Rain))
        .Speaks("🐸", with: "jun");

    // Where a word has landed, it does what it says.
    public Node V7()
    {
        var scene = TapAndSee([.. words.Select(w => w with { Question = $"Read! Where is the word {Marked(w.Text)}?" })], Then.FliesHome);
        var part = scene.Get<CardOneTapBlankPart>()!;
        Node PictureOf(string word) => scene[$"picture of {word}"];
        void Does(string word, string who, float turn, params Vector2[] way) => scene.Add(new DoesWhatItSays
        {
            Card = part.cardTransList.First(c => c.AllBelow<Label>().Any(l => l.Text == word)),
            Place = scene[$"place of {word}"],
            Who = PictureOf(who),
            Turn = turn,
            Way = way,
        });

        Does("up", "up", 0, new(0, 150), new(0, 60), new(0, 130));
        Does("down", "down", 0, new(0, -170), new(0, -120), new(0, -170));
        Does("boat", "boat", 12, new(-24, 0), new(24, 12), new(-24, 0), new(24, 12));
        Does("bridge", "bridge", 0, new(0, 40), new(0, 0), new(0, 40));
        Does("river", "river", -8, new(20, 0), new(-20, 0), new(20, 0));
        foreach (var (i, other) in new[] { "up", "down", "river", "bridge", "boat" }.Index())
            Does("blow", other, -14, new(60 + i * 14, 10), new(90 + i * 14, 0));
        return scene;
    }

    // Everything that the wind has passed.
    public Node V8()
    {
        static Node Wind() => Pic("blowing-cloud", -330, 290, 300);
        static Node Boat() => Pic("⛵", -370, -175, 300);
        static Node Glitter() => AsOne(
            Oval(-130, -285, 150, 16, "#CDEEFF"),
            Oval(-60, -230, 110, 14, "#CDEEFF"),
            Oval(700, -300, 130, 16, "#CDEEFF"));
        static Node Hat() => Pic("🎩", 730, 245, 170);
        static Node King(Pose pose) => Friend("🤴🏻", 880, pose, .58f, -350);
        return Closing(new CardQuizPart().LooksFor(Place.Hills,
            [
                Group("scenery", 0, 0, 0, 0, Box(0, -265, 1960, 190, 0, "#8AD4F8", "#3F9FE6"), Box(0, -365, 1960, 40, 0, "#7CCB5C")),
                Host(),
            ],
            [
                Playing("river", -75, -265, 310, 190, Glitter(),
                    Pic("🐟", -180, -290, 130).Moves(-140, -60, .1f, .4f).Turns(120, .1f, .8f).Moves(-60, -300, .5f, .4f),
                    Pic("🐸", -90, -250, 130).Comes(.3f),
                    Glitter()),
                Playing("wind", -330, 290, 300, 240, Wind(),
                    Wind().Bobs(50, 0, .1f).Bobs(50, 0, .8f),
                    Pic("💨", -130, 270, 130).Moves(700, 330, .1f, 1.2f),
                    Pic("🍃", -130, 220, 110).Moves(900, 120, .2f, 1.2f).Turns(500, .2f, 1.2f)),
                Playing("up", 30, 205, 230, 300,
                    AsOne(Pic("🎈", -20, 200, 230), Arrow(110, 200, 1).Sized(.7f)),
                    Pic("🎈", -20, 200, 230).Moves(0, 800, .1f, 1.4f),
                    Arrow(110, 200, 1).Sized(.7f).Bobs(0, 70, .1f).Bobs(0, 70, .8f)),
                Playing("down", 350, 205, 240, 300,
                    AsOne(Pic("🌧️", 310, 240, 230), Arrow(450, 190, -1).Sized(.7f)),
                    Pic("🌧️", 310, 240, 230).Wobbles(6, .1f),
                    Pic("💧", 260, 150, 80).Moves(260, -250, .1f, .6f),
                    Pic("💧", 350, 150, 80).Moves(350, -250, .4f, .6f),
                    Arrow(450, 190, -1).Sized(.7f).Bobs(0, -70, .1f).Bobs(0, -70, .8f)),
                Playing("boat", -370, -175, 270, 290, Boat(), Boat().Wobbles(8, .1f).Bobs(90, 0, .1f, .6f)),
                Playing("bridge", 400, -235, 600, 190, Bridge(400, 640),
                    Bridge(400, 640),
                    // He runs behind his hat.
                    Friend("fox", 200, Pose.Run, .5f, -215).FacingRight().Moves(400, -160, 0, .6f).Moves(610, -215, .6f, .6f)),
                Playing("house", 730, 30, 330, 300, Pic("🏠", 730, 30, 380),
                    Pic("🏠", 730, 30, 380).Wobbles(4, .1f),
                    Pic("🦉", 550, 80, 150).Comes(.2f)),
                Playing("hat", 730, 245, 170, 150, Hat(),
                    Pic("🐦", 730, 250, 120).Bobs(0, 50, .5f),
                    Hat().Bobs(0, 130, .1f, .5f)),
                Playing("king", 880, -190, 180, 300, King(Pose.Stand), King(Pose.Head).Does(Pose.Jump, .6f)),
            ],
            ("Who runs and says: Stop, stop?", "king"),
            ("Whoosh! I can't see it. Blow, blow!", "wind"),
            ("I let my balloon go. It flies …", "up"),
            ("It has a door and a red roof.", "house"),
            ("We walk over it. Our feet are dry!", "bridge"),
            ("Splash! The rain comes …", "down"),
            ("Fish and frogs live in it.", "river"),
            ("Blow, wind, blow! Where are you, wind?", "wind"),
            ("It's tall and black. Is it for my head?", "hat"),
            ("It has a yellow sail. What is it?", "boat")), Grows.Ship)
            .Ends("mouse", "A ship for me! Blow, wind, blow!");
    }
}
