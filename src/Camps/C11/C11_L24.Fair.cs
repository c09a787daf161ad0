using static Kestova.Camps.Foaming;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// One stand after the other, and the foam has been to all of them.
public sealed partial class C11_L24
{
    static Node Stand(float x, Color cloth) => AsOne(
    [
        Box(x, 80, 540, 460, 0, cloth.Lighter(.75f), cloth.Lighter(.6f)),
        Box(x, -130, 560, 360, 14, cloth.Lighter(.55f), cloth.Lighter(.35f)), Plank(x, 45, 580, 34), .. Awning(x, 350, 580, 7, cloth.Lighter(.4f)),
    ]);

    // The hall of the fair: its banner is high up.
    static Node Hall(params IEnumerable<IPiece?> with) => View(Place.Museum, 1.5f, Mood.Evening,
    [
        Stand(-620, Color.Blue), Stand(0, Color.Green), Stand(620, Color.Orange),
        Box(50, 450, 960, 120, 30, "#FF8FA8", "#F2637F").With(Text("SCIENCE FAIR", 84, 0, 0, 900, color: Color.White, weight: 800)),
        .. with,
    ]);

    static Node Ice(float x, float y, float size) => AsOne(Oval(x, y - size * .24f, size * 1.3f, size * .3f, "#BFE9FF", "#7CC7F0"), Pic("🧊", x, y, size).Floating().Grows(.7f, .5f, 3));

    // Each day of them has its cross.
    static Node Weeks() => AsOne(
    [
        Box(0, 140, 300, 70, 16, "#FF8FA8", "#F2637F"),
        .. Enumerable.Range(0, 21).Select(day => Pic("❌", (day % 7 - 3) * 38, 60 - day / 7 * 80, 34).Floating()),
    ]);

    // What Pip has found out in three weeks.
    static Node Notes(float x) => AsOne(
        Box(x, 35, 660, 510, 24, "#FFB3C7", "#F58FB0"), Text("My project", 66, x, 248, 620, color: "#8A1F45", weight: 800),
        Kit.Table(x, -400, 640, 230),
        Box(x - 190, -20, 260, 350, 16, "#FFFDF2", "#FFEFC9").Turned(6).With(Pic("🦩", 0, 0, 250).Floating()),
        Box(x + 60, -5, 300, 350, 16, "#FFFDF2", "#DDEBFA").Turned(-4).With(Weeks()),
        Pic("🔍", x + 240, -90, 190).Floating(), PinkFeather(x + 250, 100, 330));

    // Somebody does something in a picture, which is an answer.
    static Node Photo(string name, float x, Node does, params IEnumerable<IPiece?> then)
    {
        Node Card() => AsOne(Box(x, -130, 380, 520, 30, Color.White, "#DDEBFA"), AsOne(does.Copy()).At(x, 0));
        return Spot(name, x, -130, 380, 520, Card(), then.Any() ? then : [Card()]);
    }

    static Node Does(string who, Pose pose, Sprite? holds = null) => Friend(who, 0, pose, .7f, -370, holds).Meant();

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
        Node grandpa = Friend("grandpa", -700, Pose.Think, 1.1f, -400), pip = Friend("pip", -660, Pose.Think, 1.4f, -400), ball = Other("ball", "⚽", 10, -250, 290), real = Other("real rocket", RealRocket, 640, 133, 820), bag = Pic("🎒", -250, -190, 430), jun = Friend("jun", -620, Pose.Explain, 1.25f, -400);
        return AskOnPages(new LookThenTap(), Place.Museum, "owl",
            new("Jun's rocket fits into a school bag. What is it?", "model",
                View(Place.Hills, 1.2f, Mood.Day, real, jun, bag,
                    Spot("model", Model, 140, -230, 330, rocket => rocket.Moves(-250, 120, .2f, .5f), new Instead { of = bag }, Pic("🎒", -250, -190, 430), new Instead { of = jun }, Friend("jun", -620, Pose.Cheer, 1.25f, -400))),
                "Three, two, one … It's still here."),
            new("Grandpa didn't understand it. Who helps him?", "explain",
                View(Place.Museum, 1.6f, Mood.Day, grandpa,
                    Spot("explain", -10, -20, 740, 720, AsOne(Kit.Table(-220, -400, 330, 230), Ice(-220, -60, 330), Melts(-190, 300, 1), Friend("mei", 200, Pose.Point, 1.2f, -400)), new Instead { of = grandpa },
                        Kit.Table(-220, -400, 330, 230), Oval(-220, -180, 310, 70, "#8FD0F5"), Pic("🧊", -220, -130, 130).Floating(), Melts(-190, 300, 1), Friend("mei", 200, Pose.Explain, 1.2f, -400),
                        Friend("grandpa", -700, Pose.Cheer, 1.1f, -400), Pic("💡", -700, 355, 140).Floating().Comes(.3f)),
                    Spot("eat", 700, -40, 400, 660, Friend("fox", 700, Pose.Eat, 1.15f, -400, "🍦"))),
                "Once more, with her hands."),
            new("One of them only came to look. Who is the visitor?", "visitor",
                View(Place.Museum, 1.2f, Mood.Day,
                    Spot("winner", -620, -20, 440, 760, Friend("fox", -620, Pose.Hold, 1.3f, -400, Prize)),
                    Spot("teacher", -20, -20, 440, 740, Friend("owl", -20, Pose.Read, 1.3f, -400)),
                    Spot("visitor", 600, -10, 480, 800, AsOne(Mud(400, 740), Friend("dad", 600, Pose.Hold, 1.2f, -400, Ticket)), Oval(600, -400, 520, 90, "#5C8FD8", "#3F6FB5"), Friend("dad", 600, Pose.Dance, 1.2f, -390))),
                "Please wipe your feet!"),
            new("Pip worked on it for three weeks.", "project",
                Hall(pip, Other("ice cream", "🍦", -320, -220, 350), ball,
                    Spot("project", 560, -60, 700, 680, Notes(560),
                        Notes(560), new Instead { of = ball }, Friend("🦩", -20, Pose.Cheer, 1.45f, -400).Comes(.3f), new Instead { of = pip }, Friend("pip", -660, Pose.Cheer, 1.4f, -400))),
                "And it began with one feather."))
            .LooksFirst(
                ([("mei", "I'll explain it slowly: the ice melts, and water comes out.")], View(Place.Laboratory, 1.4f, Mood.Day, Kit.Table(-330, -400, 760, 230), Ice(-330, -50, 440), Melts(-130, 250, 1).Sized(1.1f), Friend("mei", 440, Pose.Point, 1.3f, -400))),
                ([("jun", "My model is small. The real rocket is as high as a tower.")], View(Place.Hills, 1.2f, Mood.Evening, Pic("clock-tower", 20, 150, 740), Pic(RealRocket, 520, 133, 820), Friend("jun", -560, Pose.Hold, 1.35f, -430, Model))),
                ([("pip", "My project asks one question: what's in a feather?")], View(Place.Museum, 1.8f, Mood.Day, PinkFeather(380, 40, 1000), Friend("pip", -420, Pose.Hold, 1.5f, -400, "🔍"))),
                ([("dad", "I'm only a visitor. I don't know anything!")], View(Place.Museum, 1.2f, Mood.Evening, Mud(-820, -590, 330), Friend("mei", 660, Pose.Sweep, 1.25f, -400).Feels(Feeling.Surprised), Friend("dad", -200, Pose.Hold, 1.15f, -400, Ticket))));
    }

    public Node V4()
    {
        Node wants = AsOne(Friend("bear", -780, Pose.Point, 1.1f, -400).FacingRight(), Kit.Table(-500, -400, 260, 270), Pic(RedButton, -480, -10, 270)), grandpa = Spot("scratch", -640, -60, 400, 680, Friend("grandpa", -640, Pose.Head, 1, -400)), fox = Friend("fox", -620, Pose.Sweep, 1.1f, -400), mouse = Friend("mouse", -710, Pose.Beg, 1.5f, -400), car = Other("car", "🚗", -290, -210, 370),
            panda = Spot("sit", -170, -130, 420, 540, Friend("panda", -170, Pose.SitOnTheGround, 1.1f, -400));
        return AskOnPages(new LookThenTap(), Place.Laboratory, "jun",
            new("\"Use one finger!\" says the button. What must Bear do?", "press",
                View(Place.Laboratory, 1.3f, Mood.Evening, wants,
                    Photo("sit", -130, AsOne(Pic(RedButton, 0, -260, 290).Floating(), Does("bear", Pose.Sit))),
                    Photo("press", 300, AsOne(Friend("bear", -80, Pose.Point, .7f, -370).FacingRight().Meant(), Box(105, -320, 110, 110, 12, "#D9A06B", "#B98552"), Pic(RedButton, 105, -210, 170).Floating()),
                        new Instead { of = wants }, NosePresses(-630)),
                    Photo("eat", 730, Does("bear", Pose.Eat, RedButton))),
                "Click! Well, who was that?"),
            new("She points and speaks, and soon we all understand.", "explain",
                View(Place.Classroom, 1.4f, Mood.Day, grandpa,
                    panda,
                    Spot("explain", 530, -20, 740, 740, AsOne(Kit.Table(330, -400, 380, 230), Ice(330, -80, 330), Melts(330, 270, 1), Friend("mei", 730, Pose.Point, 1.15f, -400)),
                        Kit.Table(330, -400, 380, 230), Oval(330, -190, 340, 70, "#8FD0F5"), Pic("🧊", 330, -140, 130).Floating(), Friend("mei", 730, Pose.Cheer, 1.15f, -400), new Instead { of = grandpa },
                        Friend("grandpa", -640, Pose.Cheer, 1, -400), Pic("💡", -600, 330, 190).Floating().Comes(.2f),
                        new Instead { of = panda }, Friend("panda", -170, Pose.Clap, 1, -400).Feels(Feeling.Happy), Pic("💡", -170, 330, 190).Floating().Comes(.5f))),
                "Thank you, Mei!"),
            new("The best of all gets it, and it's gold.", "first prize",
                View(Place.SchoolYard, 1.3f, Mood.Evening, fox, Other("sponge", "🧽", -120, -200, 330),
                    Spot("first prize", Prize, 310, -140, 440, cup => cup.Leaves(.1f), new Instead { of = fox }, Friend("fox", -620, Pose.Drink, 1.1f, -400, Prize), Pic("lemonade", 310, -190, 400).Comes(.2f)), Other("ticket", Ticket, 750, -180, 350)),
                "Fox drinks lemonade out of his first prize."),
            new("This rocket is small, and it's made of cardboard.", "model",
                View(Place.Hills, 1.4f, Mood.Evening, Other("real rocket", RealRocket, 640, 133, 820), mouse, car,
                    Spot("model", Model, 120, -190, 400, rocket => rocket.Leaves(.1f), new Instead { of = mouse }, new Instead { of = car }, Froth(0, -290, 330).Grows(1.2f, .2f, .6f), MouseInRocket(0, 60, 680).Comes(.1f))),
                "Mouse already has her helmet on."),
            new("She's got a ticket and a hundred questions.", "visitor",
                View(Place.Laboratory, 1.7f, Mood.Evening,
                    Spot("robot", -560, -40, 420, 680, Friend("robot", -560, Pose.Stand, 1.1f, -400)),
                    Spot("visitor", 20, -30, 460, 740, Friend("grandma", 20, Pose.Hold, 1.15f, -400, Ticket), Friend("grandma", 20, Pose.Ask, 1.15f, -400),
                        Pic("❓", -250, 330, 210).Floating().Comes(.2f), Pic("❓", 20, 430, 180).Floating().Comes(.5f), Pic("❓", 290, 320, 210).Floating().Comes(.8f)),
                    Spot("skeleton", 610, -30, 400, 740, Pic("skeleton", 610, -50, 720).Floating())),
                "Ask, Grandma, ask!"));
    }

    public Node V9()
    {
        Node grandma = Friend("grandma", -720, Pose.Hold, 1, -400, "🥄"), grandpa = Friend("grandpa", -700, Pose.Think, 1, -400), nose = AsOne(Friend("bear", -740, Pose.Nose, 1.1f, -400), Pic(Forbidden, -420, -240, 340)),
            fox = Friend("fox", -660, Pose.Sweep, 1.1f, -400), lunch = Other("lunch", "🥪", -300, -210, 330);
        var quiz = WithCounter(AskOnPages(Place.Theatre, "fox",
            new("My project shows how it's made. Buzz!", "honey",
                View(Place.Garden, 1.3f, Mood.Day, Bee(-650, Pose.Explain, 1.1f, -400), Other("chocolate", "🍫", -190, -200, 370),
                    Spot("honey", "🍯", 270, -170, 440, jar => jar, Pic("🐝", 130, 230, 190).Floating().Moves(190, 130, .1f, .7f), Pic("🐝", 470, 190, 190).Floating().Moves(360, 130, .3f, .7f)),
                    Other("soap", "rose-soap", 710, -210, 350))),
            new("If you press the button, what rings?", "bell",
                View(Place.SchoolYard, 1.2f, Mood.Day, Friend("zarir", -700, Pose.Point, 1.05f, -400).FacingRight(), Kit.Table(-360, -400, 260, 200), Pic(RedButton, -360, -160, 230),
                    Spot("bell", "🔔", 30, -160, 420, bell => bell.Wobbles(20, .1f).Wobbles(20, .8f), Pic("🎶", -190, 210, 210).Floating().Comes(.2f),
                        Friend("mouse", 30, Pose.Jump, .6f, 40).Comes(.4f).Meant()),
                    Other("drum", "🥁", 430, -200, 350), Other("sponge", "🧽", 780, -230, 310))),
            new("It's all about one feather. What did Pip make?", "project",
                View(Place.Museum, 1.5f, Mood.Day, Friend("pip", -690, Pose.Explain, 1.15f, -400), lunch,
                    Spot("project", 260, -60, 700, 680, Notes(260), Notes(260), new Instead { of = lunch }, Friend("🦩", -300, Pose.Hold, 1.7f, -400, "🥪").Comes(.2f)), Other("ball", "⚽", 800, -250, 280))),
            new("\"How does it work?\" asks Grandpa. What must Zarir do?", "explain",
                View(Place.Laboratory, 1.3f, Mood.Day, grandpa,
                    Photo("dance", -230, AsOne(Does("zarir", Pose.Dance), Pic("🎵", 120, 60, 120).Floating())),
                    Photo("explain", 210, AsOne(Does("zarir", Pose.Explain), Pic("⚙️", 120, 60, 120).Floating()), new Instead { of = grandpa }, Friend("grandpa", -700, Pose.Cheer, 1, -400), Friend("zarir", 210, Pose.Explain, 1, -400),
                        Pic("⚙️", -20, 260, 210).Floating().Turns(180, .1f, 2), Pic("⚙️", 440, 230, 190).Floating().Turns(-180, .1f, 2)),
                    Photo("eat", 650, Does("zarir", Pose.Eat, "🍕")))),
            new("It looks like a rocket, but it's made of cardboard.", "model",
                View(Place.Hills, 1.2f, Mood.Day, Other("real rocket", RealRocket, -560, 133, 820), Friend("jun", 760, Pose.Beckon, 1.05f, -400), Other("box", "📦", -110, -210, 380),
                    Spot("model", Model, 360, -190, 390, rocket => rocket.Moves(360, 20, .3f, .8f), Froth(360, -320, 260).Grows(1.3f, .1f, .6f)))),
            new("The button says: \"Don't!\" What did Bear's nose do?", "press",
                View(Place.Meadow, 1.4f, Mood.Night, nose,
                    Photo("sneeze", -90, AsOne(Does("bear", Pose.Sneeze)).At(-30, 0)),
                    Photo("press", 310, NosePresses(0).Sized(.58f).At(0, -155), new Instead { of = nose }, NosePresses(-600), Pic("🎉", -330, 250, 300).Floating().Comes(.2f)),
                    Photo("smell", 710, AsOne(Does("bear", Pose.Hold, "🌹")).At(50, 0)))),
            new("It's gold. Fox got it for the cleanest playground.", "first prize",
                View(Place.Playground, 1.3f, Mood.Day, fox,
                    Spot("first prize", Prize, -130, -160, 440, cup => cup.Leaves(.1f), new Instead { of = fox },
                        Friend("fox", -400, Pose.Hold, 1.35f, -400, Prize).Feels(Feeling.Proud), Pic("✨", -90, 250, 210).Floating().Comes(.2f)),
                    Other("broom", "🧹", 310, -180, 420), Other("cake", "🍰", 720, -200, 370))),
            new("He comes, looks, asks, and goes home with foam on his hat.", "visitor",
                View(Place.Street, 1.2f, Mood.Evening, Spot("robot", -590, -40, 400, 680, Friend("robot", -590, Pose.Walk, 1.05f, -400)),
                    Spot("visitor", 0, -40, 440, 700, Friend("grandpa", 0, Pose.Hold, 1.05f, -400, Ticket, "🎩").OnFace(Froth(0, 0, 130), -.85f, .5f),
                        Friend("grandpa", 0, Pose.Laugh, 1, -400, wears: "🎩").OnFace(Froth(0, 0, 170), -.8f, .85f)),
                    Spot("jun", 590, -40, 400, 680, Friend("jun", 590, Pose.Hold, 1.05f, -400, "🍞")))),
            new("Grandma wants to taste Bear's project. What's it about?", "honey",
                View(Place.Kitchen, 1.6f, Mood.Day, grandma, Other("soup", "soup", -320, -200, 370), Other("foam", "🧽", 390, -230, 300),
                    Spot("honey", "🍯", 50, -190, 390, jar => jar.Leaves(.1f), new Instead { of = grandma }, Friend("grandma", -720, Pose.Eat, 1, -400, "🍯").Feels(Feeling.Yummy), Pic("🐝", 50, -60, 250).Floating().Comes(.2f)),
                    Bee(770, Pose.Explain, 1, -400))),
            new("It isn't the real one. It's small, and it fits into a bag.", "model",
                View(Place.Meadow, 1.2f, Mood.Day, Other("real rocket", RealRocket, -250, 133, 820), Friend("mouse", -740, Pose.PointUp, 1.3f, -400),
                    Spot("model", Model, 230, -220, 340, rocket => rocket.Moves(640, 70, .1f, .5f).Moves(640, 40, .6f, .4f), Pic("🎒", 640, -190, 430))))),
            // Everybody has time to see it before it flies.
            Page(new Backdrop(Place.SchoolYard, Mood.Evening),
                Friend("owl", 830, Pose.Ears, .8f, -330),
                Froth(400, -290, 430).Grows(1.5f, 3.2f, .8f),
                MouseInRocket(400, 90, 800).Moves(400, 1300, 3.6f, 1.1f),
                Friend("fox", -620, Pose.Point, 1.4f, -430).FacingRight(), Kit.Table(-190, -430, 480, 130), Pic(RedButton, -190, -95, 460)));
        quiz.Add(FoamingBadge());
        return quiz.Ends("fox", "What happens if we press this? Let's try it!");

        // Each right answer is one more spoonful.
        static Node FoamingBadge() => Group("badge", 347, 420, 200, 200,
        [
            new Shape { Oval = true, Color = Color.White, Bottom = "#BFE9FF", Shadow = 8 }, new Mask { Radius = 100 },
            Pic(Volcano, 0, -24, 180).Floating(), .. Enumerable.Range(1, 10).Select(i => Froth(0, 50, 40 + i * 9).With(i)),
        ]);
    }
}
