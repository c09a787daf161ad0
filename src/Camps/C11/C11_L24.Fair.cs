using static Kestova.Camps.Foaming;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// One stand after the other, and the foam has been to all of them.
public sealed partial class C11_L24
{
    static Node Stand(float x, Color cloth) => AsOne(
    [
        Box(x, 40, 540, 460, 0, cloth.Lighter(.75f), cloth.Lighter(.6f)),
        Box(x, -160, 560, 190, 14, cloth.Lighter(.55f), cloth.Lighter(.35f)), .. Awning(x, 300, 580, 7, cloth.Lighter(.4f)),
    ]);

    // The hall of the fair: its banner is high up, and others have their stands along the wall.
    static Node Hall(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Museum, zoom, hour,
    [
        Stand(-620, Color.Blue), Stand(0, Color.Green), Stand(620, Color.Orange),
        Cord("#A9704A", 8, new(-480, 540), new(-400, 420)), Cord("#A9704A", 8, new(580, 540), new(500, 420)),
        Box(50, 420, 960, 130, 30, "#FF8FA8", "#F2637F").With(Text("SCIENCE FAIR", 88, 0, 0, 900, color: Color.White, weight: 800)),
        .. with,
    ]);

    static Node Ice(float x, float y, float size) => AsOne(Oval(x, y - size * .24f, size * 1.3f, size * .3f, "#BFE9FF", "#7CC7F0"), Pic("🧊", x, y, size).Floating().Grows(.7f, .5f, 3));

    // What Pip has found out in three weeks.
    static Node Notes(float x) => AsOne(
        Kit.Table(x, -400, 640, 230),
        Box(x - 190, 30, 260, 350, 16, "#FFFDF2", "#FFEFC9").Turned(6).With(Pic("🦩", 0, 0, 250).Floating()),
        Box(x + 60, 50, 260, 350, 16, "#FFFDF2", "#DDEBFA").Turned(-4).With(Pic("feather", 0, 0, 230).Floating()),
        Pic("🔍", x + 240, -90, 190).Floating(), PinkFeather(x + 250, 130, 330));

    static Node PinkFeather(float x, float y, float size) => Pic("feather #FF8FB8", x, y, size).Floating();

    public Node V2()
    {
        static Node Mud(params IEnumerable<float> at) => AsOne(at.SelectMany(x => new[] { Oval(x, -380, 100, 36, "#8A5A3C"), Oval(x + 70, -410, 100, 36, "#8A5A3C") }));
        Node grandpa = Friend("grandpa", -700, Pose.Think, 1.1f, -400), pip = Friend("pip", -620, Pose.Think, 1.4f, -400), jun = Friend("jun", -620, Pose.Explain, 1.25f, -400);
        return AskOnPages(new LookThenTap(), Place.Museum, "owl",
            new("Jun's rocket fits into a school bag. What is it?", "model",
                Hall(1.3f, Mood.Day, jun, Other("button", RedButton, -60, -150, 560),
                    Spot("model", 480, -170, 700, 480, AsOne(Pic("🎒", 640, -170, 480), Pic(Model, 330, -240, 300)), AsOne(Pic(Model, 640, 70, 300).Floating().Bobs(0, 80, .3f, .5f), Pic("🎒", 640, -170, 480)), Pic("💨", 400, -230, 300).Comes(.2f),
                        new Instead { of = jun }, Friend("jun", -620, Pose.Cheer, 1.25f, -400))),
                "Three, two, one … It's still here."),
            new("Grandpa didn't understand it. Who helps him?", "explain",
                Hall(1.6f, Mood.Day, grandpa,
                    Spot("explain", -190, -20, 560, 720, AsOne(Friend("mei", -60, Pose.Explain, 1.2f, -400), Pic("🧊", -340, -270, 230)), new Instead { of = grandpa },
                        Friend("mei", -60, Pose.Explain, 1.2f, -400), Oval(-360, -370, 330, 80, "#8FD0F5"), Pic("🧊", -360, -310, 150).Floating(),
                        Friend("grandpa", -700, Pose.Cheer, 1.1f, -400), Pic("💡", -700, 300, 230).Floating().Comes(.3f)),
                    Spot("sleep", 370, -240, 520, 330, Friend("panda", 400, Pose.Sleep, .8f, -400)),
                    Spot("eat", 780, -40, 330, 660, Friend("fox", 780, Pose.Eat, 1.05f, -400, "🍦"))),
                "Once more, with her hands."),
            new("Dad came to look and to ask. What is he?", "visitor",
                View(Place.Museum, 1.2f, Mood.Day,
                    Spot("winner", -620, -20, 440, 760, Friend("fox", -620, Pose.Hold, 1.3f, -400, Prize)),
                    Spot("visitor", 20, -10, 480, 800, AsOne(Mud(-180, 160), Friend("dad", 20, Pose.Hold, 1.2f, -400, "🎟️")), Oval(20, -400, 480, 90, "#5C8FD8", "#3F6FB5"), Friend("dad", 20, Pose.Dance, 1.2f, -390)),
                    Spot("teacher", 660, -20, 440, 740, Friend("owl", 660, Pose.Read, 1.3f, -400))),
                "Please wipe your feet!"),
            new("Pip worked on it for three weeks.", "project",
                Hall(1.5f, Mood.Evening, pip, Other("ice cream", "🍦", -230, -190, 420),
                    Spot("project", 500, -60, 700, 680, Notes(500),
                        Notes(500), Friend("🦩", 300, Pose.Cheer, 1.2f, -400).Comes(.4f), new Instead { of = pip }, Friend("pip", -620, Pose.Cheer, 1.4f, -400))),
                "And it began with one feather."))
            .LooksFirst(
                ([("mei", "I'll explain it slowly: the ice melts, and water comes out.")], Hall(1.4f, Mood.Day, Friend("mei", -460, Pose.Explain, 1.3f, -400), Kit.Table(330, -400, 760, 230), Ice(330, -55, 440))),
                ([("jun", "My model is small. The real rocket is as high as a tower.")], View(Place.Hills, 1.2f, Mood.Evening, Pic(RealRocket, 380, 30, 900).Floating(), Friend("jun", -460, Pose.Hold, 1.25f, -400, Model))),
                ([("pip", "My project asks one question: what's in a feather?")], View(Place.Museum, 1.8f, Mood.Day, PinkFeather(380, 40, 1000), Friend("pip", -420, Pose.Hold, 1.5f, -400, "🔍"))),
                ([("dad", "I'm only a visitor. I don't know anything!")], View(Place.Museum, 1.2f, Mood.Evening, Mud(-820, -590, 330), Friend("mei", 660, Pose.Sweep, 1.25f, -400).Feels(Feeling.Surprised), Friend("dad", -200, Pose.Hold, 1.3f, -400, "🎟️"))));
    }

    public Node V4()
    {
        Node bear = Bee(-600, Pose.Eyes, 1.15f, -400), grandpa = Friend("grandpa", -640, Pose.Head, 1, -400), fox = Friend("fox", -620, Pose.Sweep, 1.1f, -400), mouse = Friend("mouse", -600, Pose.Beg, 1.5f, -400);
        return AskOnPages(new LookThenTap(), Place.Laboratory, "jun",
            new("The button is big and red. What does everybody want to do?", "press",
                View(Place.Laboratory, 1.3f, Mood.Evening, bear, Other("tickle", "🪶", -110, -170, 380),
                    Spot("press", Press, 350, -130, 460, button => button, new Instead { of = bear }, Bee(-600, Pose.Nose, 1.15f, -400).Feels(Feeling.Shy), Froth(350, 160, 300).Grows(1.7f, .1f, .8f)), Other("eat", "🍴", 770, -170, 350)),
                "Click! Well, who was that?"),
            new("She points and speaks, and now we all understand.", "explain",
                View(Place.Classroom, 1.4f, Mood.Day, grandpa,
                    Spot("sleep", -80, -160, 560, 420, Friend("panda", -80, Pose.Sleep, .9f, -400)),
                    Spot("explain", 560, -40, 440, 700, Friend("mei", 560, Pose.Explain, 1.15f, -400), Friend("mei", 560, Pose.Point, 1.15f, -400), new Instead { of = grandpa },
                        Friend("grandpa", -640, Pose.Cheer, 1, -400), Pic("💡", -640, 330, 190).Floating().Comes(.3f))),
                "Thank you, Mei!"),
            new("The best of all gets it, and it's gold.", "first prize",
                View(Place.SchoolYard, 1.3f, Mood.Evening, fox, Other("sponge", "🧽", -120, -200, 330),
                    Spot("first prize", Prize, 310, -140, 440, cup => cup.Leaves(.1f), new Instead { of = fox }, Friend("fox", -620, Pose.Drink, 1.1f, -400, Prize), Froth(-390, 230, 190).Comes(.5f)), Other("ticket", "🎟️", 750, -180, 350)),
                "Fox drinks lemonade out of his first prize."),
            new("It's a rocket for mice.", "model",
                Hall(1.4f, Mood.Evening, mouse, Other("car", "🚗", -90, -190, 380),
                    Spot("model", Model, 360, -170, 380, rocket => rocket.Moves(360, -80, .6f, 1), new Instead { of = mouse },
                        Friend("mouse", 360, Pose.Wave, .6f, -40, wears: "space-helmet").Moves(360, 50, .6f, 1).Meant(), Froth(360, -330, 330).Grows(1.5f, .5f, .7f)),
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
        Node grandma = Friend("grandma", -620, Pose.Hold, 1, -400, "🥄"), grandpa = Friend("grandpa", -640, Pose.Think, 1, -400), bear = Friend("bear", -600, Pose.Eyes, 1.1f, -400),
            fox = Friend("fox", -620, Pose.Sweep, 1.1f, -400), jun = Friend("jun", -620, Pose.Beckon, 1.25f, -400),
            zarir = Friend("zarir", -620, Pose.Point, 1.05f, -400).FacingRight(), pip = Friend("pip", -620, Pose.Explain, 1.15f, -400);
        return Closing(AskOnPages(Place.Theatre, "fox",
            new("My project shows how it's made. Buzz!", "honey",
                View(Place.Garden, 1.3f, Mood.Day, Bee(-600, Pose.Fly, 1.05f, -330), Other("chocolate", "🍫", -90, -180, 370),
                    Spot("honey", "🍯", 340, -160, 420, jar => jar, Pic("🐝", 600, 330, 190).Floating().Moves(400, 130, .1f, .7f), Pic("🐝", 100, 360, 190).Floating().Moves(250, 150, .3f, .7f)),
                    Other("soap", "rose-soap", 760, -190, 330))),
            new("If you press the button, what rings?", "bell",
                View(Place.SchoolYard, 1.2f, Mood.Day, zarir, Pic(RedButton, -290, -290, 260),
                    Spot("bell", "🔔", 110, -140, 400, bell => bell.Wobbles(20, .1f).Wobbles(20, .8f), Pic("🎶", -130, 230, 230).Floating().Comes(.2f),
                        Friend("mouse", 110, Pose.Jump, .6f, 50).Comes(.4f).Meant()),
                    Other("drum", "🥁", 510, -180, 350), Other("sponge", "🧽", 810, -210, 270))),
            new("Three weeks, one question, one table. What is it?", "project",
                View(Place.Museum, 1.5f, Mood.Day, pip, Other("lunch", "🥪", -230, -190, 360),
                    Spot("project", 460, -60, 700, 680, Notes(460), Notes(460), Froth(770, 240, 230).Comes(.3f), Friend("🦩", 230, Pose.Cheer, 1.1f, -400).Comes(.5f)))),
            new("\"How does it work?\" asks Grandpa. What must Zarir do?", "explain",
                View(Place.Laboratory, 1.3f, Mood.Day, grandpa,
                    Spot("explain", -60, -40, 420, 700, Friend("zarir", -60, Pose.Explain, 1.1f, -400), Friend("zarir", -60, Pose.Point, 1.1f, -400),
                        Pic("⚙️", -330, 330, 210).Floating().Turns(180, .1f, 2), Pic("⚙️", 130, 360, 230).Floating().Turns(-180, .1f, 2)),
                    Spot("run away", 560, -40, 440, 680, Friend("fox", 560, Pose.Run, 1.1f, -400)))),
            new("It looks like a rocket, but it's made of cardboard.", "model",
                View(Place.Museum, 1.2f, Mood.Day, jun, Other("rocket", "🚗", -100, -190, 370),
                    Spot("model", Model, 330, -210, 320, rocket => rocket.Moves(330, -30, .3f, .8f), Froth(330, -330, 260).Grows(1.4f, .1f, .6f)),
                    Other("house", "🏠", 760, -160, 400))),
            new("It says: \"Don't!\" But Bear's nose did it.", "press",
                View(Place.Meadow, 1.4f, Mood.Night, bear, Other("sneeze", "🤧", -70, -190, 340),
                    Spot("press", Press, 360, -140, 460, button => button, new Instead { of = bear }, Friend("bear", -600, Pose.Nose, 1.1f, -400).Feels(Feeling.Shy),
                        Pic("🎉", 120, 170, 330).Floating().Comes(.1f)),
                    Other("sleep", "🛏️", 750, -190, 320))),
            new("Fox got it, because the playground was so clean.", "first prize",
                View(Place.Playground, 1.3f, Mood.Day, fox,
                    Spot("first prize", Prize, -60, -140, 440, cup => cup.Leaves(.1f), new Instead { of = fox },
                        Friend("fox", -620, Pose.Hold, 1.1f, -400, Prize).Feels(Feeling.Proud), Pic("✨", -620, 400, 210).Floating().Comes(.2f)),
                    Other("broom", "🧹", 400, -150, 400), Other("sock", "🧦", 780, -200, 310))),
            new("He comes, looks, asks, and goes home with foam on his hat.", "visitor",
                View(Place.Street, 1.2f, Mood.Evening, Spot("baker", -560, -40, 400, 680, Friend("👨🏻‍🍳", -560, Pose.Hold, .95f, -400, "🍞")),
                    Spot("visitor", 20, -40, 440, 700, Friend("grandpa", 20, Pose.Hold, 1.05f, -400, "🎟️", "🎩"), Friend("grandpa", 20, Pose.Laugh, 1.05f, -400, wears: "🎩").OnFace(Froth(0, 0, 170), -.85f, .7f)),
                    Spot("robot", 600, -40, 400, 680, Friend("robot", 600, Pose.Walk, 1.05f, -400)))),
            new("Grandma wants to taste Bear's project. What's it about?", "honey",
                View(Place.Kitchen, 1.6f, Mood.Day, grandma, Other("soup", "soup", -90, -180, 400), Other("foam", "🧽", 330, -200, 330),
                    Spot("honey", "🍯", 730, -170, 400, jar => jar.Leaves(.1f), new Instead { of = grandma }, Friend("grandma", -620, Pose.Eat, 1, -400, "🍯").Feels(Feeling.Yummy),
                        Pic(HoneyJar, 730, -190, 360).Comes(.1f)))),
            new("It isn't the real one. It's small, and it fits into a bag.", "model",
                View(Place.Hills, 1.4f, Mood.Day, Friend("mouse", -700, Pose.PointUp, 1.2f, -400), Other("real rocket", RealRocket, -180, 10, 860),
                    Spot("model", Model, 330, -230, 290, rocket => rocket.Moves(700, 90, .1f, .5f).Moves(700, 50, .6f, .4f), Pic("🎒", 700, -180, 440))))), Grows.Rocket)
            .Ends("fox", "What happens if we press this? Let's try it!");
    }
}
