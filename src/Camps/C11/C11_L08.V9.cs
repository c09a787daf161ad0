/*
 * Builds a picture quiz of ten pages about experiments, with a counter and a closing scene in the
 * laboratory. V9 lists the pages; the small static methods before it make the pictures they need,
 * and V7 draws on several of these too. Each page names a word, and its view holds a Spot of that
 * same name. Nothing is kept between calls, but a few nodes are made once in V9 and named again by
 * an Instead, so there the object itself matters.
 */
namespace Kestova.Camps;

// Whatever is tried out lands on Bear, and he wants it again.
public sealed partial class C11_L08
{
    /// <summary>
    /// Feet fixes the height, so only x, pose and size vary. V8 has a local function of the same
    /// name with other parameters, and inside V8 that one is called.
    /// </summary>
    static Node Bear(float x, Pose does, float size = 1.3f) => Friend("bear", x, does, size, Feet);

    // Side by side they hang from both ends of the magnet.
    static Node Spoons(float x, float y, float size) => AsOne(
    [
        .. SideBySide(5, size * .25f).Select((aside, i) => Pic("🥄", x + aside, y - size * (.72f + i % 2 * .06f), size * .62f).Turned(-45)),
        Pic("🧲", x, y, size * 1.05f),
    ]);

    /// <summary>
    /// The height is fixed at -195 to suit the Spots around it, which lie at -260 and are 330 high,
    /// so they reach from -425 to -95.
    /// </summary>
    static Node Spilt(float x, float size) => Pic("spilt milk", x, -195, size).Floating();

    // What Owl has in her glass grows when it is alive.
    static Node Brew(float x, float y, float size, int alive) => AsOne(
    [
        Pic("foaming-glass", x, y, size).Grows(1 + alive * .3f, 0, .8f), Bubbles(x, y, size, alive),
    ]);

    /// <summary>
    /// Here size is that of the glass and only lifts the bubbles above it; their own widths run
    /// from 70 to 126. The remainder by 130 scatters the heights by 0, 83, 36, 119 and 72. With
    /// alive 0 they drift to between -160 and 120 beside x, with alive 1 to between -230 and 330
    /// and 130 higher.
    /// </summary>
    static Node Bubbles(float x, float y, float size, int alive) => AsOne(
    [
        .. new Color[] { "#6EB9FF", "#FFD84A", "#6FD47E", "#FFD84A", "#6FD47E" }.Select((colour, i) =>
            Oval(x - 90 + i * 60, y + size * .55f + i * 83 % 130, 70 + i * 14, 70 + i * 14, colour.Lighter(.35f), colour)
                .Moves(x - 90 + (i - 1) * 70 * (1 + alive), y + size * .6f + i * 83 % 130 + alive * 130, .1f, 1 + alive * 1.2f)),
    ]);

    /// <summary>
    /// The children are placed around the middle of the page, so x moves the whole drawing at once.
    /// </summary>
    static Node OnPaper(float x, float size)
    {
        var page = Group("drawing", x, -30, 0, 0, Box(0, 0, 520, 680, 30, "#FFFDF2", "#F3EBD8"), Pic("glass", -30, 50, 480), Pic("🥚", -30, 130, 170), Pic("✅", 170, -250, 130));
        // Zoom takes page, glass, egg and tick together, so their proportions hold: at .55 the
        // sheet of 520 by 680 looks 286 by 374.
        page.Zoom = size;
        return page;
    }

    /// <summary>
    /// A wrong choice for "stick together". It shows two things in one Spot, as the magnet and the
    /// pan do, so the number of things gives nothing away.
    /// </summary>
    static Node Pair(string name, Sprite one, Sprite other) => Spot(name, 0, -200, 560, 400, AsOne(Pic(one, -80, -170, 290), Pic(other, 85, -240, 290)));

    /// <summary>
    /// A wrong choice for "experiment" in V7. It has bubbles as well, with alive 0 and no glass, so
    /// only what Owl does tells the pictures apart.
    /// </summary>
    static Node Bubbling(string name, Pose does) => Spot(name, 0, -80, 560, 620, AsOne(Friend("owl", -60, does, 1.2f, Feet), Bubbles(220, -180, 430, 0)));

    // Ten last experiments, and Bear is always there.
    public Node V9()
    {
        // These stand in a view, and all but sings are also named by an Instead in the Spot of
        // that page. Both places need the same object; a second call to Bear or Friend there would
        // not name the figure in the view.
        Node under = Bear(600, Pose.Stand, 1.15f), sleeps = Bear(720, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Asleep),
            runs = Friend("fox", -730, Pose.Run, 1.1f, Feet).FacingRight(),
            blows = Bear(-460, Pose.Think, 1.25f), sings = Bear(-520, Pose.Sing, 1.15f);
        // In a Spot the picture at rest comes first, then what follows the answer. Times are
        // chained by hand: the first ball starts at .1 for .4, goes on at .5 for .4 and leaves at
        // .9, just when the frog comes with it. Change one and the next must follow. Counting
        // Other and Or together, the egg and experiment pages have two wrong choices, the others
        // three.
        var quiz = AskOnPages(Place.Park, "bear",
            new QuestionPage("What happens if you drop it? It comes back!", "bounce", View(Place.Park, Mood.Day, 1.3f, under,
                Other("egg", "🥚", -520, -220, 340),
                Spot("bounce", 0, -180, 400, 420, Pic("🏀", 0, -200, 400), Pic("🏀", 0, -200, 300).Moves(130, 330, .1f, .4f).Moves(60, -110, .5f, .4f).Leaves(.9f),
                    Friend("🐸", 60, Pose.Hold, 1, Feet, "🏀").Comes(.9f), new Instead { of = under }, Bear(600, Pose.Laugh, 1.15f))), "Boing! Look, a frog has caught it.").Or("🥛", "🎂"),
            new QuestionPage("If you drop it, it breaks. You can cook it, too.", "egg", View(Place.Kitchen, Mood.Day, 1.4f, sleeps,
                Other("ball", "🏀", -560, -230, 360),
                Spot("egg", -40, -150, 400, 460, Pic("🥚", -40, -170, 440), Friend("🐥", -40, Pose.Cheer, 1.4f, Feet).Comes(.1f), new Instead { of = sleeps },
                    Bear(520, Pose.Head, 1.3f).Feels(Feeling.Surprised))), "Crack! It's a chick, and it's calling me Mum.").Or("🥕"),
            new QuestionPage("\"Let's try it!\" says Owl, and it begins to bubble. What is it?", "experiment", View(Place.Laboratory, Mood.Day, 1.5f,
                Spot("experiment", 40, -90, 560, 620, AsOne(Friend("owl", -140, Pose.Hold, 1.15f, Feet), Brew(230, -190, 400, 0)),
                    Friend("owl", -140, Pose.Cheer, 1.15f, Feet).PutsOn("🥽"), Brew(230, -190, 400, 1), Bear(660, Pose.Cheer, 1.1f).Dressed(shirt: "#FFD84A"))), "Look, I'm yellow!").Or(Doing("owl", Pose.Write), Doing("owl", Pose.Sweep)),
            new QuestionPage("The experiment is over. What is Owl writing down?", "result", View(Place.Classroom, Mood.Day, 1.3f, Friend("owl", -600, Pose.Write, 1.15f, Feet),
                Spot("result", 100, -30, 560, 680, Pic(Result, 100, -30, 700), Pic(Result, 100, -30, 700).Wobbles(5, .1f), Pic("🐾", 200, 160, 300).Comes(.3f)),
                Other("map", "🗺️", 720, -210, 380)), "Oops! My paw is on the result.").Or("📰", "🎫"),
            new QuestionPage("Bang! Only a bit of red rubber is left. What has the balloon done?", "burst", View(Place.Party, Mood.Day, 1.5f, blows,
                Spot("burst", 130, -160, 480, 460, Pic(Burst, 130, -190, 460), Pic(Burst, 60, 60, 720).Floating(), Pic("🎂", 690, -180, 430), new Instead { of = blows },
                    Bear(-460, Pose.Fall, 1.15f).Moves(690, -60, .1f, .6f).Leaves(.7f),
                    Friend("bear", 690, Pose.SitOnTheGround, 1, -130).Floating().Meant().Feels(Feeling.Shy).Appears(.7f))), "Bang! Oops, I'm sitting on the cake.").Or("spilt milk", "broken-plate", "black toast"),
            new QuestionPage("They're small and bright, but don't touch them: they're burning!", "burn", View(Place.Kitchen, Mood.Night, 1.7f, sings,
                Spot("burn", 60, -90, 600, 600, Pic("🎂", 60, -100, 600), Pic("soft light", 60, 100, 1300), Pic("🎂", 60, -100, 640), Pic("🎵", 480, 230, 230).Comes(.2f)),
                Other("torch", "🔦", 700, -210, 360)), "They're burning. Happy birthday to me!").Or("lamp", "💡"),
            new QuestionPage("The glass was too full, and I ran. What did the milk do?", "spill", View(Place.Restaurant, Mood.Day, 1.4f, runs,
                Spot("spill", 130, -260, 640, 330, Spilt(130, 640), Spilt(130, 700), new Instead { of = runs }, Friend("fox", -520, Pose.Shrug, 1.2f, Feet).Feels(Feeling.Shy), Bear(440, Pose.Kneel, 1.1f).Feels(Feeling.Yummy)),
                Other("soup", "soup", 810, -210, 290)), "It spilled, and I'm here already!").Or("🧲", "🎈"),
            new QuestionPage("You need strong arms to pull these two apart.", "stick together", View(Place.Garden, Mood.Day, 1.3f,
                Spot("stick together", 180, -200, 560, 400, AsOne(Pic("🧲", 285, -190, 320).Turned(-90), Pic("frying-pan", 75, -210, 340).Mirrored()),
                    Bear(-60, Pose.Fall, 1.25f), Pic("🧲", 400, 0, 420).Turned(-90), Pic("frying-pan", 120, -20, 420).Mirrored())), "One, two, three … oops! They're still stuck.").Or(Pair("breakfast", "🥚", "🥄"), Pair("baseball", "⚾", "🧤"), Pair("tea", "☕", "🍪")),
            new QuestionPage("Which Bear is bouncing like a ball?", "bounce", View(Place.Playground, Mood.Evening, 1.5f,
                Spot("bounce", 0, -190, 400, 420, Pic(Doing("bear", Pose.Jump), 0, -190, 420),
                    AsOne(Pic("🏀", 0, -230, 360).Floating(),
                        Friend("bear", 0, Pose.SitOnTheGround, 1.05f, -110).Meant().Feels(Feeling.Laughs)).Bobs(0, 110, .1f, .5f).Bobs(0, 110, .7f, .5f))), "Now I'm bouncing on a ball!").Or(Doing("bear", Pose.Run), Doing("bear", Pose.Bow), Doing("bear", Pose.Shrug)),
            new QuestionPage("A drawing and a tick: the egg can float! What is that?", "result", View(Place.Beach, Mood.Day, 1.2f, Friend("fox", -620, Pose.Clap, 1.15f, Feet),
                Spot("result", 80, -30, 560, 680, OnPaper(80, 1), OnPaper(640, .55f), Flat("water", 0, -360, 1980, 400, "#4FB2F2", 0),
                    Friend("bear", 80, Pose.Swim, 1.2f, -250).Feels(Feeling.Happy))), "It's our result. Now I can float, too!").Or("🗺️", "🖼️", "✉️"));
        // The drops start level at 470 and end in three rows, at 300, 240 and 180, because i % 3
        // sets both their size and how far they fall.
        return WithCounter(quiz, View(Place.Laboratory, Mood.Evening, 1.3f,
            [
                Friend("fox", -620, Pose.Point, 1.3f, Feet).FacingRight(), Table(-150, Feet, 460, 230), Box(-150, -115, 330, 110, 24, "#8FA0BC", "#66789A"), Oval(-150, -45, 210, 90, "#FF6A5C", "#D92F3A"),
                Text("Don't press!", 46, -150, -122, 320, color: Color.White, weight: 800), Bear(330, Pose.Cheer, 1.4f), Friend("owl", 760, Pose.Head, 1.1f, Feet).Feels(Feeling.Scared),
                .. SideBySide(8, 240).Select((x, i) => Drop(x, 470, 90 + i % 3 * 20).Moves(x, 300 - i % 3 * 60, .1f, 1)),
            ]))
            .Ends("fox", "What happens if I press this button?");
    }
}
