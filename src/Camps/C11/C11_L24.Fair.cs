using static Kestova.Camps.Foaming;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// One stand after the other, and the foam has been to all of them.
public sealed partial class C11_L24
{
    static Node Stand(float x, Color cloth, Sprite project, float aside = 0) => AsOne(
    [
        Box(x, 80, 540, 460, 0, cloth.Lighter(.75f), cloth.Lighter(.6f)),
        Pic(project, x + aside, 145, 210).Floating(),
        Box(x, -130, 560, 360, 14, cloth.Lighter(.55f), cloth.Lighter(.35f)), Plank(x, 45, 580, 34), .. Awning(x, 350, 580, 7, cloth.Lighter(.4f)),
    ]);

    // The hall of the fair: its banner is high up, and the others' projects stand along the wall.
    static Node Hall(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Museum, zoom, hour,
    [
        Stand(-620, Color.Blue, HoneyJar, 170), Stand(0, Color.Green, "🔔"), Stand(620, Color.Orange, Volcano, -150),
        Box(50, 450, 960, 120, 30, "#FF8FA8", "#F2637F").With(Text("SCIENCE FAIR", 84, 0, 0, 900, color: Color.White, weight: 800)),
        .. with,
    ]);

    static Node Ice(float x, float y, float size) => AsOne(Oval(x, y - size * .24f, size * 1.3f, size * .3f, "#BFE9FF", "#7CC7F0"), Pic("🧊", x, y, size).Floating().Grows(.7f, .5f, 3));

    // What Pip has found out in three weeks.
    static Node Notes(float x) => AsOne(
        Kit.Table(x, -400, 640, 230),
        Box(x - 190, 30, 260, 350, 16, "#FFFDF2", "#FFEFC9").Turned(6).With(Pic("🦩", 0, 0, 250).Floating()),
        Box(x + 60, 50, 260, 350, 16, "#FFFDF2", "#DDEBFA").Turned(-4).With(Pic("feather", 0, 0, 230).Floating()),
        Pic("🔍", x + 240, -90, 190).Floating(), PinkFeather(x + 250, 130, 330));

    static Node ToPress(params IEnumerable<IPiece?> then) => Spot("press", -440, -40, 800, 800,
        AsOne(Friend("bear", -660, Pose.Point, 1.1f, -400).FacingRight(), Kit.Table(-210, -400, 420, 170), Pic(RedButton, -210, -50, 410)), [NosePresses(-400), .. then]);

    static Node PinkFeather(float x, float y, float size) => Pic("feather #FF8FB8", x, y, size).Floating();

    // She fills its window.
    static Node MouseInRocket(float x, float y, float size) => AsOne(
        Pic(Model, 0, 0, size).Floating(),
        Oval(0, -20, size * .41f, size * .41f, "#4F86E8", "#2F5FC0"),
        Group("window", 0, -20, size * .36f, size * .36f, new Mask { Radius = size * .18f }, Oval(0, 0, size * .36f, size * .36f, "#DDF3FF", "#A9DCF7"),
            Friend("mouse", 0, Pose.Stand, size * .0018f, size * -.53f, wears: "space-helmet").Meant())).At(x, y);

    public Node V2()
    {
        static Node Mud(params IEnumerable<float> at) => AsOne(at.SelectMany(x => new[] { Oval(x, -380, 100, 36, "#8A5A3C"), Oval(x + 70, -410, 100, 36, "#8A5A3C") }));
        Node grandpa = Friend("grandpa", -700, Pose.Think, 1.1f, -400), pip = Friend("pip", -660, Pose.Think, 1.4f, -400), ball = Other("ball", "⚽", 10, -250, 290), real = Other("real rocket", RealRocket, 560, 40, 880), jun = Friend("jun", -620, Pose.Explain, 1.25f, -400);
        return AskOnPages(new LookThenTap(), Place.Museum, "owl",
            new("Jun's rocket fits into a school bag. What is it?", "model",
                View(Place.SchoolYard, 1.2f, Mood.Day, jun, real, Other("button", RedButton, -230, -240, 330),
                    Spot("model", Model, 140, -230, 330, rocket => rocket.Moves(240, 130, .2f, .5f), Pic("🎒", 240, -190, 430), Pic("💨", 580, -290, 230).Comes(.2f),
                        new Instead { of = real }, new Instead { of = jun }, Friend("jun", -620, Pose.Cheer, 1.25f, -400))),
                "Three, two, one … It's still here."),
            new("Grandpa didn't understand it. Who helps him?", "explain",
                Hall(1.6f, Mood.Day, grandpa,
                    Spot("explain", -190, -20, 560, 720, AsOne(Friend("mei", -60, Pose.Explain, 1.2f, -400), Pic("🧊", -340, -270, 230)), new Instead { of = grandpa },
                        Friend("mei", -60, Pose.Explain, 1.2f, -400), Oval(-360, -370, 330, 80, "#8FD0F5"), Pic("🧊", -360, -310, 150).Floating(),
                        Friend("grandpa", -700, Pose.Cheer, 1.1f, -400), Pic("💡", -700, 300, 230).Floating().Comes(.3f)),
                    Spot("sleep", 350, -260, 460, 280, Friend("panda", 360, Pose.Sleep, .68f, -400)),
                    Spot("eat", 780, -40, 330, 660, Friend("fox", 780, Pose.Eat, 1.05f, -400, "🍦"))),
                "Once more, with her hands."),
            new("One of them only came to look. Who is the visitor?", "visitor",
                View(Place.Museum, 1.2f, Mood.Day,
                    Spot("winner", -620, -20, 440, 760, Friend("fox", -620, Pose.Hold, 1.3f, -400, Prize)),
                    Spot("teacher", -20, -20, 440, 740, Friend("owl", -20, Pose.Read, 1.3f, -400)),
                    Spot("visitor", 600, -10, 480, 800, AsOne(Mud(400, 740), Friend("dad", 600, Pose.Hold, 1.2f, -400, "🎟️")), Oval(600, -400, 520, 90, "#5C8FD8", "#3F6FB5"), Friend("dad", 600, Pose.Dance, 1.2f, -390))),
                "Please wipe your feet!"),
            new("Pip worked on it for three weeks.", "project",
                Hall(1.5f, Mood.Evening, pip, Other("ice cream", "🍦", -320, -220, 350), ball,
                    Spot("project", 560, -60, 700, 680, Notes(560),
                        Notes(560), new Instead { of = ball }, Friend("🦩", -20, Pose.Cheer, 1.45f, -400).Comes(.3f), new Instead { of = pip }, Friend("pip", -660, Pose.Cheer, 1.4f, -400))),
                "And it began with one feather."))
            .LooksFirst(
                ([("mei", "I'll explain it slowly: the ice melts, and water comes out.")], Hall(1.4f, Mood.Day, Friend("mei", -460, Pose.Explain, 1.3f, -400), Kit.Table(330, -400, 760, 230), Ice(330, -55, 440))),
                ([("jun", "My model is small. The real rocket is as high as a tower.")], View(Place.Hills, 1.2f, Mood.Evening, Pic("clock-tower", 160, 30, 900), Pic(RealRocket, 640, 30, 900).Floating(), Friend("jun", -480, Pose.Hold, .8f, -400, Model))),
                ([("pip", "My project asks one question: what's in a feather?")], View(Place.Museum, 1.8f, Mood.Day, PinkFeather(380, 40, 1000), Friend("pip", -420, Pose.Hold, 1.5f, -400, "🔍"))),
                ([("dad", "I'm only a visitor. I don't know anything!")], View(Place.Museum, 1.2f, Mood.Evening, Mud(-820, -590, 330), Friend("mei", 660, Pose.Sweep, 1.25f, -400).Feels(Feeling.Surprised), Friend("dad", -200, Pose.Hold, 1.3f, -400, "🎟️"))));
    }

    public Node V4()
    {
        Node grandpa = Friend("grandpa", -640, Pose.Head, 1, -400), fox = Friend("fox", -620, Pose.Sweep, 1.1f, -400), mouse = Friend("mouse", -600, Pose.Beg, 1.5f, -400),
            panda = Spot("sit", -170, -130, 420, 540, Friend("panda", -170, Pose.SitOnTheGround, 1.1f, -400));
        return AskOnPages(new LookThenTap(), Place.Laboratory, "jun",
            new("The button is big and red. What does everybody want to do?", "press",
                View(Place.Laboratory, 1.3f, Mood.Evening, ToPress(), Other("throw", "⚽", 240, -235, 330), Other("eat", "🍴", 680, -170, 350)),
                "Click! Well, who was that?"),
            new("She points and speaks, and soon we all understand.", "explain",
                View(Place.Classroom, 1.4f, Mood.Day, grandpa,
                    panda,
                    Spot("explain", 530, -20, 740, 740, AsOne(Kit.Table(330, -400, 380, 230), Ice(330, -80, 330), Friend("mei", 730, Pose.Point, 1.15f, -400)),
                        Kit.Table(330, -400, 380, 230), Oval(330, -190, 340, 70, "#8FD0F5"), Pic("🧊", 330, -140, 130).Floating(), Friend("mei", 730, Pose.Cheer, 1.15f, -400), new Instead { of = grandpa },
                        Friend("grandpa", -640, Pose.Cheer, 1, -400), Pic("💡", -600, 330, 190).Floating().Comes(.2f),
                        new Instead { of = panda }, Friend("panda", -170, Pose.Clap, 1, -400).Feels(Feeling.Happy), Pic("💡", -170, 330, 190).Floating().Comes(.5f))),
                "Thank you, Mei!"),
            new("The best of all gets it, and it's gold.", "first prize",
                View(Place.SchoolYard, 1.3f, Mood.Evening, fox, Other("sponge", "🧽", -120, -200, 330),
                    Spot("first prize", Prize, 310, -140, 440, cup => cup.Leaves(.1f), new Instead { of = fox }, Friend("fox", -620, Pose.Drink, 1.1f, -400, Prize), Pic("lemonade", 310, -190, 400).Comes(.2f)), Other("ticket", "🎟️", 750, -180, 350)),
                "Fox drinks lemonade out of his first prize."),
            new("It's a rocket for mice.", "model",
                Hall(1.4f, Mood.Evening, mouse, Other("car", "🚗", -90, -190, 380),
                    Spot("model", Model, 360, -170, 380, rocket => rocket.Leaves(.1f), new Instead { of = mouse }, Froth(360, -370, 400).Grows(1.3f, .2f, .6f), MouseInRocket(385, 0, 710).Comes(.1f)),
                    Other("beehive", "beehive", 770, -160, 380)),
                "Mouse already has her helmet on."),
            new("She's got a ticket and a hundred questions.", "visitor",
                View(Place.Laboratory, 1.7f, Mood.Evening,
                    Spot("robot", -560, -40, 420, 680, Friend("robot", -560, Pose.Stand, 1.1f, -400)),
                    Spot("visitor", 20, -30, 460, 740, Friend("grandma", 20, Pose.Hold, 1.15f, -400, "🎟️"), Friend("grandma", 20, Pose.Ask, 1.15f, -400),
                        Pic("❓", -250, 330, 210).Floating().Comes(.2f), Pic("❓", 20, 430, 180).Floating().Comes(.5f), Pic("❓", 290, 320, 210).Floating().Comes(.8f)),
                    Spot("skeleton", 610, -30, 400, 740, Pic("skeleton", 610, -50, 720).Floating())),
                "Ask, Grandma, ask!"));
    }

    public Node V9()
    {
        Node grandma = Friend("grandma", -680, Pose.Hold, 1, -400, "🥄"), grandpa = Friend("grandpa", -700, Pose.Think, 1, -400),
            fox = Friend("fox", -660, Pose.Sweep, 1.1f, -400), lunch = Other("lunch", "🥪", -300, -210, 330);
        var quiz = Closing(AskOnPages(Place.Theatre, "fox",
            new("My project shows how it's made. Buzz!", "honey",
                View(Place.Garden, 1.3f, Mood.Day, Bee(-650, Pose.Explain, 1.1f, -400), Other("chocolate", "🍫", -230, -200, 350),
                    Spot("honey", "🍯", 170, -170, 420, jar => jar, Pic("🐝", 400, 330, 190).Floating().Moves(260, 130, .1f, .7f), Pic("🐝", -60, 360, 190).Floating().Moves(90, 150, .3f, .7f)),
                    Other("soap", "rose-soap", 540, -210, 310))),
            new("If you press the button, what rings?", "bell",
                View(Place.SchoolYard, 1.2f, Mood.Day, Friend("zarir", -700, Pose.Point, 1.05f, -400).FacingRight(), Kit.Table(-360, -400, 260, 200), Pic(RedButton, -360, -160, 230),
                    Spot("bell", "🔔", 0, -160, 400, bell => bell.Wobbles(20, .1f).Wobbles(20, .8f), Pic("🎶", -190, 210, 210).Floating().Comes(.2f),
                        Friend("mouse", 0, Pose.Jump, .6f, 30).Comes(.4f).Meant()),
                    Other("drum", "🥁", 350, -210, 310), Other("sponge", "🧽", 600, -250, 230))),
            new("Three weeks, one question, one table. What is it?", "project",
                View(Place.Museum, 1.5f, Mood.Day, Friend("pip", -690, Pose.Explain, 1.15f, -400), lunch,
                    Spot("project", 290, -60, 700, 680, Notes(290), Notes(290), new Instead { of = lunch }, Friend("🦩", -300, Pose.Hold, 1.7f, -400, "🥪").Comes(.2f)))),
            new("\"How does it work?\" asks Grandpa. What must Zarir do?", "explain",
                View(Place.Laboratory, 1.3f, Mood.Day, grandpa,
                    Photo("dance", -290, Pose.Dance, "🎵"),
                    Photo("explain", 110, Pose.Explain, "⚙️", new Instead { of = grandpa }, Friend("grandpa", -700, Pose.Cheer, 1, -400), Friend("zarir", 110, Pose.Explain, 1, -400),
                        Pic("⚙️", -90, 330, 210).Floating().Turns(180, .1f, 2), Pic("⚙️", 310, 330, 230).Floating().Turns(-180, .1f, 2)),
                    Photo("eat", 510, Pose.Eat, "🍕"))),
            new("It looks like a rocket, but it's made of cardboard.", "model",
                View(Place.Museum, 1.2f, Mood.Day, Friend("jun", -680, Pose.Beckon, 1.25f, -400), Other("car", "🚗", -260, -210, 360),
                    Spot("model", Model, 130, -200, 360, rocket => rocket.Moves(130, 0, .3f, .8f), Froth(130, -330, 290).Grows(1.4f, .1f, .6f)),
                    Other("house", "🏠", 510, -190, 370))),
            new("The button says: \"Don't!\" What did Bear's nose do?", "press",
                View(Place.Meadow, 1.4f, Mood.Night, ToPress(Pic("🎉", 80, 250, 300).Floating().Comes(.2f)), Other("spoon", "🥄", 180, -210, 320), Other("sock", "🧦", 530, -210, 310))),
            new("Fox got it, because the playground was so clean.", "first prize",
                View(Place.Playground, 1.3f, Mood.Day, fox,
                    Spot("first prize", Prize, -160, -160, 440, cup => cup.Leaves(.1f), new Instead { of = fox },
                        Friend("fox", -400, Pose.Hold, 1.35f, -400, Prize).Feels(Feeling.Proud), Pic("✨", -90, 250, 210).Floating().Comes(.2f)),
                    Other("broom", "🧹", 220, -180, 390), Other("sock", "🧦", 560, -210, 310))),
            new("He comes, looks, asks, and goes home with foam on his hat.", "visitor",
                View(Place.Street, 1.2f, Mood.Evening, Spot("robot", -620, -40, 400, 680, Friend("robot", -620, Pose.Walk, 1.05f, -400)),
                    Spot("visitor", -60, -40, 440, 700, Friend("grandpa", -60, Pose.Hold, 1.05f, -400, "🎟️", "🎩").OnFace(Froth(0, 0, 130), -.85f, .5f),
                        Friend("grandpa", -60, Pose.Laugh, 1, -400, wears: "🎩").OnFace(Froth(0, 0, 170), -.8f, .85f)),
                    Spot("baker", 470, -40, 400, 680, Friend("👨🏻‍🍳", 470, Pose.Hold, .85f, -400, "🍞")))),
            new("Grandma wants to taste Bear's project. What's it about?", "honey",
                View(Place.Kitchen, 1.6f, Mood.Day, grandma, Other("soup", "soup", -270, -200, 370), Other("foam", "🧽", 120, -230, 300),
                    Spot("honey", "🍯", 500, -190, 390, jar => jar.Leaves(.1f), new Instead { of = grandma }, Friend("grandma", -680, Pose.Eat, 1, -400, "🍯").Feels(Feeling.Yummy),
                        Pic(HoneyJar, 500, -200, 370).Comes(.1f)))),
            new("It isn't the real one. It's small, and it fits into a bag.", "model",
                View(Place.Meadow, 1.2f, Mood.Day, Friend("mouse", -740, Pose.PointUp, 1.2f, -400), Other("real rocket", RealRocket, -290, 0, 820),
                    Spot("model", Model, 150, -220, 320, rocket => rocket.Moves(440, 70, .1f, .5f).Moves(440, 40, .6f, .4f), Pic("🎒", 440, -190, 430))))), Grows.Rocket)
            .Ends("fox", "What happens if we press this? Let's try it!");
        // It stands on the ground, large beside the answers.
        var rocket = quiz.Below<Growing>()!;
        (rocket.IsInWindow, rocket.IsSmall, rocket.Node.Position, rocket.Node.Zoom) = (false, false, new(830, -400), .95f);
        return quiz;

        static Node Photo(string name, float x, Pose does, Sprite with, params IEnumerable<IPiece?> then)
        {
            Node Card() => AsOne(Box(x, -130, 380, 520, 30, Color.White, "#DDEBFA"), Pic(with, x + 110, 50, 130).Floating(), Friend("zarir", x - 10, does, .7f, -370).Meant());
            return Spot(name, x, -130, 380, 520, Card(), then.Any() ? then : [Card()]);
        }
    }
}
