/*
 * Builds picture quizzes on a school fair as trees of nodes. The small static methods draw
 * recurring things such as a stand, a sheet on an easel or a photo card, and V2, V4 and V9 place
 * them on question pages. A page goes to AskOnPages with its question, the name of the right
 * answer and a View, so that name must be the name of a spot in the same View. A spot takes its
 * first picture and then the pieces that follow once it is chosen. Nothing is kept between calls:
 * each call of V2, V4 or V9 builds its own nodes.
 */
using static Kestova.Camps.Foaming;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// One stand after the other, and the foam has been to all of them.
public sealed partial class C11_L24
{
    /// <summary>
    /// The pieces go from back to front, so their order matters. The back wall reaches from -150 to
    /// 310 and the counter from -310 to 50, so whatever is in behind stands before the wall and is
    /// covered by the counter below 50, where the plank hides the edge. The pieces in behind are
    /// not shifted by x; the caller gives them in page coordinates, unlike those of Sheet.
    /// </summary>
    static Node Stand(float x, Color cloth, Sprite shows, params IEnumerable<IPiece?> behind) => AsOne(
    [
        Box(x, 80, 540, 460, 0, cloth.Lighter(.75f), cloth.Lighter(.6f)), .. behind,
        Box(x, -130, 560, 360, 14, cloth.Lighter(.55f), cloth.Lighter(.35f)), Plank(x, 45, 580, 34), .. Awning(x, 350, 580, 7, cloth.Lighter(.4f)),
        Oval(x, -140, 290, 290, Color.White, "#FFF6DC"), Pic(shows, x, -140, 210).Floating(),
    ]);

    // The ice has begun to melt, and stands in its own water.
    static Node Melting(float x, float top, float size) => AsOne(
        Oval(x, top + 4, size * 1.5f, size * .3f, "#BFE9FF", "#7CC7F0"), Pic("🧊", x, top + size * .38f, size).Floating(), Oval(x, top - 4, size * 1.1f, size * .2f, "#BFE9FF", "#8FD0F5"));

    // A sheet on an easel.
    static Node Sheet(float x, Color rim, params IEnumerable<IPiece?> shows) => AsOne(
        Box(x - 120, -290, 28, 230, 8, "#C98A54", "#8E5727"), Box(x + 120, -290, 28, 230, 8, "#C98A54", "#8E5727"),
        Box(x, 30, 440, 480, 26, rim, rim.Lighter(.2f)), Box(x, 30, 400, 440, 16, Color.White, "#FFF6DC"), AsOne(shows).At(x, 30));

    // What Pip has found out in three weeks: each day has its cross.
    static Node Feathers(float x, bool withFeather = true) => Sheet(x, "#F58FB0",
    [
        withFeather ? Pic(Feather, -90, 60, 300).Floating().Turned(14) : Text("?", 260, -90, 60, 200, color: "#F2637F", weight: 800), Pic("🔍", 90, 80, 190).Floating(),
        .. Enumerable.Range(0, 21).Select(day => Pic("❌", (day % 7 - 3) * 50, day / 7 * -44 - 105, 38).Floating()),
    ]);

    // Somebody does something in a picture, which is an answer.
    static Node Photo(string name, float x, Node does, params IEnumerable<IPiece?> then)
    {
        // Makes a new card with a new copy of the figure at each call, so that one drawing can
        // stand in two places. The figure is drawn around 0, enlarged and only then moved: feet at
        // -370 come to -370 * 1.2 + 70 = -374, just inside the card, whose lower edge is at -395.
        Node Card() => AsOne(Box(x, -80, 450, 630, 34, Color.White, "#DDEBFA"), AsOne(does.Copy()).Sized(1.2f).At(x, 70));
        // The spot covers just the area of the card. Without pieces in then, a second card follows
        // the first, so the photo looks the same afterwards. With pieces, the card is not added to
        // them, and a caller who wants to keep it must pass it. Any() starts the sequence once
        // before it is used, so a lazy one would run twice.
        return Spot(name, x, -80, 450, 630, Card(), then.Any() ? then : [Card()]);
    }

    /// <summary>
    /// Made for Photo: x counts from the middle of the card, not of the page, and grows with the
    /// card's 1.2. Bear at 92 thus stands about 110 to the right of the middle, and the size .7
    /// becomes .84.
    /// </summary>
    static Node Does(string who, Pose pose, Sprite? holds = null, float x = 0) => Friend(who, x, pose, .7f, -370, holds).Meant();

    // She fills its window.
    static Node MouseInRocket(float x, float y, float size) => AsOne(
        Pic(Model, 0, 0, size).Floating(),
        Oval(0, -20, size * .41f, size * .41f, "#4F86E8", "#2F5FC0"),
        Group("window", 0, -20, size * .36f, size * .36f, new Mask { Radius = size * .18f }, Oval(0, 0, size * .36f, size * .36f, "#DDF3FF", "#A9DCF7"),
            Friend("mouse", 0, Pose.Cheer, size * .0012f, size * -.43f).Meant())).At(x, y);

    /// <summary>
    /// Four questions, with four scenes to look at before them. In each scene somebody says one of
    /// the words asked for later: Mei says explain, Jun model, Pip project and Dad visitor. The
    /// questions take them in another order, so a changed answer needs a look at its scene, too.
    /// </summary>
    public Node V2()
    {
        // Two footprints for each x, the second 70 further right and 30 lower, like left and right
        // shoe. Mud(400, 740) gives ovals at 400, 470, 740 and 810.
        static Node Mud(params IEnumerable<float> at) => AsOne(at.SelectMany(x => new[] { Oval(x, -380, 100, 36, "#8A5A3C"), Oval(x + 70, -410, 100, 36, "#8A5A3C") }));
        // The fringe is a path, and in a path y grows downwards, while everywhere else on the page
        // it grows upwards. So 356 means -356, which is the upper edge of the mat: -400 + 90 / 2 =
        // -355. If the mat moves up, the numbers in the path must become smaller.
        static Node Mat(float x) => AsOne([Box(x, -400, 520, 90, 16, "#C9965C", "#9A6A3A"), .. SideBySide(17, 30).Select(at => Stroke($"M{x + at} 356 L{x + at + 6} 340", 7, "#7A4F28")), Oval(x - 90, -395, 120, 40, "#6B4226"), Oval(x + 100, -410, 120, 40, "#6B4226")]);
        // These have names because an Instead points to the very node it stands in for. The same
        // object must be in the View and in the Instead; a second Friend with equal arguments
        // would be another node.
        Node jun = Friend("jun", -760, Pose.Explain, 1.05f, -400), bag = Pic("🎒", -470, -210, 380), grandpa = Friend("grandpa", -760, Pose.Think, 1, -400), pip = Friend("pip", -770, Pose.Think, 1.15f, -400);
        // Each page ends with the sentence that belongs to its solution. What should still be
        // there after the choice is listed twice, once in the spot's first picture and once behind
        // it: the table of "explain" is built again, while its ice shrinks from 230 to 90 and the
        // puddles are new. Dad's mud is only in his first picture, and the mat takes its place.
        // For a spot made from a sprite, such as the model, the function says how that sprite
        // goes.
        return AskOnPages(new LookThenTap(), Place.Museum, "owl",
            new("Which rocket fits into the bag?", "model",
                View(Place.Meadow, 1.2f, Mood.Day, Other("real rocket", RealRocket, 640, 90, 820), Other("ice rocket", IceRocket, 190, -120, 560), jun, bag,
                    Spot("model", Model, -170, -250, 290, rocket => rocket.Leaves(0), new Instead { of = bag }, new Instead { of = jun },
                        Froth(-560, -360, 300), Froth(-700, -400, 230), Froth(-420, -400, 230), Friend("jun", -540, Pose.Hold, 1.3f, -290, PackedBag).Feels(Feeling.Surprised).Meant())),
                "Three, two, one … Let go, Jun!"),
            new("Why is the table wet? Who explains it to Grandpa?", "explain",
                View(Place.Museum, 1.6f, Mood.Day, grandpa,
                    Spot("explain", -120, 10, 760, 800, AsOne(Kit.Table(-360, -400, 360, 230), Melting(-360, -165, 230), Melts(-190, 320, 1).Sized(.85f), Friend("mei", 60, Pose.Point, 1.15f, -400)), new Instead { of = grandpa },
                        Kit.Table(-360, -400, 360, 230), Melting(-360, -165, 90), Melts(-190, 320, 1).Sized(.85f), Oval(60, -400, 700, 100, "#BFE9FF", "#7CC7F0"), Friend("mei", 60, Pose.SitOnTheGround, 1.2f, -400).Feels(Feeling.Tired),
                        Oval(-730, -400, 440, 100, "#BFE9FF", "#7CC7F0"), Friend("grandpa", -730, Pose.SitOnTheGround, 1, -400).Feels(Feeling.Happy)),
                    Spot("eat", 680, 10, 480, 800, AsOne(Says(560, 340, 1, Pic("🍦", -100, 0, 210).Floating(), Pic("😋", 100, 0, 190).Floating()).Sized(.75f), Friend("fox", 720, Pose.Hold, 1.1f, -400, "🍦")))),
                "Mei melts like the ice, and Grandpa melts, too."),
            new("One of them only came to look. Who is the visitor?", "visitor",
                View(Place.Museum, 1.2f, Mood.Day,
                    Spot("winner", -620, -20, 440, 760, Friend("fox", -620, Pose.Hold, 1.3f, -400, Prize)),
                    Spot("teacher", -20, -20, 440, 740, Friend("owl", -20, Pose.Read, 1.3f, -400)),
                    Spot("visitor", 600, -10, 480, 800, AsOne(Mud(400, 740), Friend("dad", 600, Pose.TakeAPhoto, 1.1f, -400, wears: "beret")), Mat(600), Friend("dad", 600, Pose.Dance, 1.1f, -390, wears: "beret"))),
                "Please wipe your feet!"),
            new("Pip worked for three weeks. Which is her project?", "project",
                View(Place.Museum, 1.5f, Mood.Evening, pip,
                    Spot("shopping list", -320, -50, 440, 660, Sheet(-320, "#8FC7E8", new[] { "🥛", "🥚", "🍞" }.SelectMany((food, i) => new[] { Pic(food, -90, 130 - i * 135, 120).Floating(), Box(80, 130 - i * 135, 150, 16, 8, "#A9C6EC") }))),
                    Spot("birthday card", 180, -50, 440, 660, Sheet(180, "#FFC93C", Pic("🎂", 0, -50, 290).Floating(), Pic("🎈", -120, 130, 150).Floating(), Pic("🎈", 120, 130, 150).Floating())),
                    Spot("project", 690, -50, 460, 660, Feathers(690), Friend("🦩", 560, Pose.Cheer, 1.6f, -400).Moves(430, -400, .1f, .5f), Pic(Feather, 200, 60, 360).Floating().Turned(-30).Comes(.5f), Feathers(740, withFeather: false), new Instead { of = pip }, Friend("pip", -770, Pose.Cheer, 1.15f, -400).Feels(Feeling.Surprised))),
                "The flamingo wants its feather back."))
            .LooksFirst(
                ([("mei", "I'll explain it slowly: the ice melts, and water comes out.")],
                    View(Place.Laboratory, 1.4f, Mood.Day, Kit.Table(-420, -400, 700, 300), Melting(-450, -95, 330), Box(-90, -200, 34, 220, 17, "#BFE9FF", "#7CC7F0"), Pic("🪣", -90, -310, 230), Melts(30, 320, 1), Friend("mei", 480, Pose.Point, 1.3f, -400))),
                ([("jun", "My model is small. The real rocket is as high as a tower.")],
                    View(Place.Meadow, 1.2f, Mood.Evening, Pic("clock-tower", 30, 80, 760), Box(36, -222, 540, 84, 20, "#D8C3A0", "#A98C64"), Pic("scenery/bush", -170, -215, 260), Pic("scenery/bush", 230, -215, 260), Pic(RealRocket, 600, 90, 820),
                        AsOne(Enumerable.Range(0, 11).Select(i => Box(80 + i * 44, 432, 28, 12, 6, Color.White))), Friend("jun", -560, Pose.Hold, 1.3f, -420, Model))),
                // The glass lies on the feather.
                ([("pip", "My project asks one question: what's in a feather?")],
                    View(Place.Museum, 1.8f, Mood.Day,
                        Pic(Feather, 310, 30, 1060).Floating().Turned(50),
                        Box(50, -230, 60, 300, 30, "#5C7FD8", "#2F4FA0").Turned(-46), Oval(300, 30, 500, 500, "#5C7FD8", "#2F4FA0"),
                        Group("glass", 300, 30, 440, 440, new Shape { Oval = true, Color = "#E6F6FF", Bottom = "#BFE4FF" }, new Mask { Radius = 220 }, Pic(Feather, 0, 0, 1500).Floating().Turned(50)),
                        Friend("pip", -420, Pose.Point, 1.4f, -400).FacingRight())),
                ([("dad", "I'm only a visitor. I don't know anything!")], View(Place.Museum, 1.2f, Mood.Evening, Mud(-820, -590, 330), Friend("mei", 660, Pose.Sweep, 1.25f, -400).Feels(Feeling.Surprised), Friend("dad", -200, Pose.Hold, 1.15f, -400, Ticket))));
    }

    /// <summary>
    /// Five questions with a closing sentence each, and no scenes to look at first. The words
    /// explain, model and visitor are asked for in V2 as well, but with other people and pictures,
    /// so the two can be changed separately.
    /// </summary>
    public Node V4()
    {
        // Table, button and board are one node here, so a single Instead can replace the whole
        // sign. Panda has two nodes, since he stands elsewhere and in another size on the two
        // pages: panda watches the frog lesson, and eater waits for the cake.
        Node sign = AsOne(Kit.Table(-730, -400, 330, 150), Pic(RedButton, -730, -130, 300), Box(-730, 180, 330, 300, 30, Color.White, "#FFE9A8"), Pic("☝🏻", -730, 180, 230).Floating()),
            grandpa = Friend("grandpa", -780, Pose.Think, .95f, -400), panda = Friend("panda", -480, Pose.Think, .9f, -400), fox = Friend("fox", -620, Pose.Sweep, 1.1f, -400), eater = Friend("panda", -700, Pose.Clap, 1.2f, -400), robot = Friend("robot", -740, Pose.Stand, 1.05f, -400);
        // The photos stand 490 apart, at -270, 220 and 710, which leaves a gap of 40 between cards
        // 450 wide; the sign ends at -565, left of the first card's edge at -495. When two
        // bystanders change, as Grandpa and Panda do at the frog lesson, each needs an Instead of
        // his own. Other holds the wrong choices that are plain pictures, while wrong people are a
        // Spot without further pieces.
        return AskOnPages(new LookThenTap(), Place.Laboratory, "jun",
            new("\"One finger, please!\" What must Bear do?", "press",
                View(Place.Laboratory, 1.3f, Mood.Evening, sign,
                    Photo("kick", -270, AsOne(Does("bear", Pose.Kick, "empty hands", 50), Pic(RedButton, -110, -240, 130).Floating().Turned(-30))),
                    Photo("press", 220, AsOne(Box(-115, -277, 112, 196, 12, "#D9A06B", "#B98552"), Pic(RedButton, -115, -122, 140).Floating(), Does("bear", Pose.Point, x: 92)),
                        new Instead { of = sign }, Friend("bear", -700, Pose.PointUp, 1.1f, -400).Feels(Feeling.Surprised), Pic(RedButton, -540, 240, 260).Floating().Turned(180)),
                    Photo("lick", 710, Does("bear", Pose.Eat, RedButton))),
                "Click! And now it's stuck to his finger."),
            new("Who explains how a frog jumps?", "explain",
                View(Place.Garden, 1.4f, Mood.Day, grandpa, panda,
                    Spot("explain", -80, 0, 560, 800, AsOne(Says(-235, 350, 1, Pic("🐸", -160, -30, 190).Floating(), Stroke("M-110 -70 Q0 -170 100 -70", 14, "#4F86E8"), Pic("🐸", 160, -30, 190).Floating()).Sized(.95f), Friend("mei", -40, Pose.Explain, 1.1f, -400)),
                        Friend("mei", 70, Pose.Jump, 1.1f, -330).Meant(), new Instead { of = grandpa }, Friend("grandpa", -760, Pose.Jump, .95f, -300).Meant().Feels(Feeling.Happy), new Instead { of = panda }, Friend("panda", -460, Pose.Jump, .9f, -330).Meant(),
                        Friend("🐸", -205, Pose.Jump, .6f, -360).Meant()),
                    Spot("sing", 400, -40, 320, 700, Friend("mouse", 400, Pose.Sing, 1.15f, -400)),
                    Spot("sleep", 770, -60, 340, 640, Friend("rabbit", 770, Pose.SitOnTheGround, 1.05f, -400).Feels(Feeling.Asleep))),
                "Hop, hop! Now Grandpa understands it."),
            new("The best of all gets it, and it's gold.", "first prize",
                View(Place.SchoolYard, 1.3f, Mood.Evening, fox, Other("sponge", Dyed("🧽", "#5CA6F2"), -140, -230, 330),
                    Spot("first prize", Prize, 300, -140, 460, cup => cup.Leaves(.1f), new Instead { of = fox }, Friend("fox", -560, Pose.Drink, 1.35f, -400, Prize).WithMoustache("#FFE27A"), Pic(Dyed("jug", "#FFD54A"), 300, -210, 330).Comes(.2f)), Other("bucket", "🪣", 740, -220, 330)),
                "Fox drinks lemonade out of his first prize."),
            new("It looks like our school, but it's small and sweet.", "model",
                View(Place.SchoolYard, 1.1f, Mood.Day, eater, Other("cake", "🎂", -240, -200, 390),
                    Spot("model", CakeSchool, 260, -130, 560, school => school.Leaves(0), Pic(BittenSchool, 260, -130, 560), new Instead { of = eater }, Friend("panda", -700, Pose.Eat, 1.2f, -400, "🍰").Feels(Feeling.Yummy)),
                    Other("football", "⚽", 740, -240, 300)),
                "Panda has eaten two classrooms!"),
            new("She isn't working here. She's got a ticket and a hundred questions.", "visitor",
                View(Place.Laboratory, 1.7f, Mood.Evening, robot,
                    Spot("visitor", -290, -30, 440, 740, Friend("grandma", -290, Pose.Hold, 1.1f, -400, Entrance), Friend("grandma", -290, Pose.Ask, 1.1f, -400),
                        new Instead { of = robot }, Pic("smoke", -740, 280, 290).Floating(), Friend("robot", -740, Pose.Head, 1.05f, -400).Wobbles(4, .2f).Wobbles(4, .8f),
                        Pic("❓", -530, 330, 170).Floating().Comes(.2f), Pic("❓", -410, 440, 150).Floating().Comes(.5f), Pic("❓", -170, 440, 150).Floating().Comes(.8f)),
                    Spot("cleaner", 270, -30, 420, 740, Friend("mum", 270, Pose.Sweep, 1.05f, -400)),
                    Spot("scientist", 730, -30, 400, 740, Friend("rabbit", 730, Pose.Hold, 1.1f, -400, "🧪"))),
                "Stop, Grandma! The robot is smoking!"));
    }

    /// <summary>
    /// Ten questions, then a launch page, a badge and a farewell. The badge has ten heaps of foam,
    /// numbered from 1 to 10, so whoever adds or removes a question must change the range in
    /// FoamingBadge as well. Honey and model are each the answer twice, with different clues.
    /// </summary>
    public Node V9()
    {
        // Puts foam on the face of this one node. The visitor is wrapped both before and after the
        // choice, because those are two separate figures; with only one wrapped, the foam would
        // vanish or appear with the tap.
        static Node Foamy(Node who) => who.OnFace(Froth(0, 0, 130), -.5f, .6f);
        // Button, arrow and bell are laid out around 0, then sized, then moved, so the size
        // doesn't change where the plan ends up. At 60 with size .9 the button lies at 60 - 170 *
        // .9 = -93 and the bell at 204. Inside a Photo the card enlarges it again, from .55 to
        // .66.
        static Node Plan(float x, float y, float size) => Says(0, 0, 1, Pic(RedButton, -170, 0, 170).Floating(), Arrow(), Pic("🔔", 160, 0, 190).Floating()).Sized(size).At(x, y);
        // Kept by name for the Instead of their pages, as in V2. Zarir's -640 is also the x of the
        // shower head, the puddle and the middle of the drops, so they have to move together.
        Node grandma = Friend("grandma", -700, Pose.Hold, 1.1f, -400, "🥄"), grandpa = Friend("grandpa", -780, Pose.Think, .95f, -400), zarir = Friend("zarir", -640, Pose.Think, 1.15f, -400), pip = Friend("pip", -790, Pose.Stand, 1, -400), bear = Friend("bear", -660, Pose.Cheer, 1.15f, -400),
            fox = Friend("fox", -620, Pose.Sweep, 1.1f, -400), mouse = Friend("mouse", 10, Pose.Beg, .85f, -400);
        // The drops run from -800 to -481, around Zarir. Their heights come from i * 5 % 12, which
        // gives 0, 5, 10, 3 and so on: as 5 and 12 share no factor, all twelve heights occur once,
        // from 310 down to -262, without a visible slope. The launch page is the second argument
        // of WithCounter and no eleventh question. There the foam heaps come at .7, .85, 1 and
        // 1.15, and the rocket's first move starts from the same .7, so change these times
        // together.
        var quiz = WithCounter(AskOnPages(Place.Theatre, "fox",
            new("Buzz! What does Bear's project show?", "honey",
                View(Place.Garden, 1.3f, Mood.Day, Bee(-650, Pose.Explain, 1.1f, -400), Other("chocolate", "🍫", -190, -200, 370),
                    Spot("honey", "🍯", 270, -170, 440, jar => jar, Pic("🐝", 130, 230, 190).Floating().Moves(190, 130, .1f, .7f), Pic("🐝", 470, 190, 190).Floating().Moves(360, 130, .3f, .7f)),
                    Other("soap", "rose-soap", 710, -210, 350))),
            new("Zarir wants a shower. What must he press?", "button",
                View(Place.SchoolYard, 1.2f, Mood.Day, Cord("#8FA3C8", 26, new(-880, -400), new(-880, 420), new(-640, 420), new(-640, 390)), Box(-640, 375, 190, 50, 20, "#B9C6DE", "#7F93B8"), zarir,
                    Spot("button", RedButton, -130, -190, 420, button => button.Wobbles(6, .1f), new Instead { of = zarir },
                        Oval(-640, -400, 460, 90, "#BFE9FF", "#7CC7F0"), Friend("zarir", -640, Pose.Sing, 1.15f, -400), AsOne(Enumerable.Range(0, 12).Select(i => Pic("💧", -800 + i * 29, 310 - i * 5 % 12 * 52, 74).Floating().Moves(-800 + i * 29, 250 - i * 5 % 12 * 52, 0, 2)))),
                    Other("umbrella", "☂️", 330, -170, 430), Other("towel", "towel", 750, -200, 350))),
            new("Pip's project is about birds. Which one is it?", "project",
                View(Place.Museum, 1.5f, Mood.Day, pip,
                    Spot("volcano", -370, -50, 440, 660, Sheet(-370, "#FFB03C", Pic(Volcano, 0, 0, 350).Floating())),
                    Spot("project", 130, -50, 440, 660, Feathers(130), Feathers(130, withFeather: false), new Instead { of = pip }, Friend("pip", -790, Pose.Cheer, 1, -400, wears: Feather)),
                    Spot("heart", 630, -50, 440, 660, Sheet(630, "#8FC7E8", Pic("💓", 0, 0, 330).Floating())))),
            new("\"How does it work?\" asks Grandpa. What must Zarir do?", "explain",
                View(Place.Laboratory, 1.3f, Mood.Day, grandpa,
                    Photo("sleep", -330, Does("zarir", Pose.SitOnTheGround).Feels(Feeling.Asleep)),
                    Photo("explain", 160, AsOne(Plan(-30, 90, .55f), Does("zarir", Pose.Explain, x: 30)), new Instead { of = grandpa }, Friend("grandpa", -780, Pose.Cheer, .95f, -400), Plan(60, 270, .9f), Friend("zarir", 170, Pose.Explain, .9f, -400)),
                    Photo("eat", 650, Does("zarir", Pose.Eat, "🍕")))),
            new("It looks like Bear, but it's made of clay.", "model",
                View(Place.Room, 1.2f, Mood.Day, bear, Other("pot", "🪴", -170, -200, 370),
                    Spot("model", 300, -70, 420, 640, ClayBear(300, Pose.Cheer), ClayBear(300, Pose.Cheer), new Instead { of = bear }, Friend("bear", -70, Pose.Hug, 1.15f, -400).FacingRight()),
                    Other("teddy", "🧸", 750, -210, 340))),
            new("\"Don't press!\" But who is sitting on the button?", "hen",
                View(Place.Meadow, 1.4f, Mood.Night,
                    Spot("bear", -610, -40, 420, 700, Friend("bear", -610, Pose.Refuse, 1.15f, -400)),
                    Spot("hen", 30, -60, 540, 680, AsOne(Pic(Pressed, 30, -205, 480), Friend("🐔", 30, Pose.Sit, 1, -165).Meant()),
                        Pic(Forbidden, 30, -205, 480), Friend("🐔", 30, Pose.Jump, .95f, 10).Meant().Feels(Feeling.Surprised), Pic("🥚", 30, -10, 130).Floating(), Pic("🎉", 280, 60, 230).Floating().Comes(.2f)),
                    Spot("snail", 620, -160, 420, 480, Friend("🐌", 620, Pose.Stand, 1.1f, -400)))),
            new("It's gold. Fox got it for the cleanest playground.", "first prize",
                View(Place.Playground, 1.3f, Mood.Day, fox,
                    Spot("first prize", Prize, -100, -160, 440, cup => cup.Leaves(.1f), new Instead { of = fox },
                        Friend("fox", -400, Pose.Hold, 1.35f, -400, Prize).Feels(Feeling.Proud), Pic("✨", -90, 250, 210).Floating().Comes(.2f)),
                    Other("bucket", "🪣", 340, -220, 330), Other("silver medal", "🥈", 730, -220, 310))),
            new("He isn't from our school. He only came to look.", "visitor",
                View(Place.Street, 1.2f, Mood.Evening, Spot("fox", -590, -40, 420, 680, Foamy(Friend("fox", -590, Pose.Hold, 1.1f, -400, "🧽"))),
                    Spot("visitor", 0, -40, 440, 700, Foamy(Friend("grandpa", 0, Pose.Hold, 1.05f, -400, Entrance)),
                        Foamy(Friend("grandpa", 0, Pose.TakeAPhoto, 1.05f, -400)), Pic("✨", 190, 130, 170).Floating().Comes(.4f)),
                    Spot("jun", 590, -40, 420, 680, Foamy(Friend("jun", 590, Pose.Hold, 1.1f, -400, Model))))),
            new("It's sweet, and bees make it.", "honey",
                View(Place.Kitchen, 1.6f, Mood.Day, grandma, Other("soup", "soup", -250, -220, 370), Other("bread", "🍞", 640, -220, 350),
                    Spot("honey", "🍯", 190, -190, 400, jar => jar.Leaves(.1f), new Instead { of = grandma }, Friend("grandma", -700, Pose.Eat, 1.1f, -400, "🍯").Feels(Feeling.Yummy), Pic("🐝", 190, -60, 290).Floating().Comes(.2f)))),
            new("This dinosaur is small, and it's got wheels.", "model",
                View(Place.Hills, 1.2f, Mood.Day, Spot("real dinosaur", -480, 20, 700, 800, Friend("🦕", -480, Pose.Stand, 1.6f, -400)),
                    Spot("model", Dinosaur, 360, -210, 380, toy => toy.Leaves(0), new Instead { of = mouse }, AsOne(Friend("mouse", 300, Pose.Cheer, .8f, -200).Meant(), Pic(Dinosaur, 280, -180, 460)).Moves(80, 0, .2f, 1)), Other("car", "🚗", 740, -220, 330), mouse))),
            // It flies as soon as the button is down.
            Page(new Backdrop(Place.SchoolYard, Mood.Evening),
                Friend("owl", 810, Pose.PointUp, .85f, -370, wears: "🎩").Feels(Feeling.Surprised),
                AsOne(new[] { (-330, 460), (-210, 360), (-100, 280), (-10, 210) }.Select((at, i) => Froth(390, at.Item1, at.Item2).Comes(.7f + i * .15f))),
                MouseInRocket(390, -60, 620).Moves(390, 220, .7f, .9f).Moves(390, 1300, 3.4f, 1),
                Kit.Table(-190, -430, 480, 130), Pic(RedButton, -190, -95, 460), Friend("fox", -620, Pose.Point, 1.4f, -430).FacingRight()));
        // The badge is added to the quiz itself, before the ending is attached. Its heaps share
        // one centre and grow from 40 + 9 = 49 to 40 + 90 = 130, so a later one covers those
        // before it, and the mask of radius 100 keeps the foam inside the round badge of 200.
        quiz.Add(FoamingBadge());
        // The mouse stands before the owl and the hat in the list, so both are drawn over it. Its
        // feet are at 95, and the upturned hat reaches from 30 to 320, so the mouse seems to sit
        // in it; listed after the hat, it would stand in front.
        return quiz.Ends("fox", "If I press this … whoosh!").Farewell(
            ([("owl surprised", "Mouse, that's my hat!")],
                Page(new Backdrop(Place.SchoolYard, Mood.Evening),
                    Pic(Model, 640, -230, 430).Turned(70), Friend("fox", -620, Pose.Laugh, 1.2f, -430),
                    Friend("mouse", 40, Pose.Cheer, .75f, 95).Meant(), Friend("owl", 40, Pose.Shrug, 1.05f, -430), Pic("🎩", 40, 175, 290).Turned(180).Floating(), new Confetti())));

        // All of one colour.
        static Node ClayBear(float x, Pose pose)
        {
            // One sprite serves for the bear and for its clay coat, so the two outlines match in
            // whatever pose is asked for.
            var statue = Doing("bear", pose);
            // Place and size must equal those of the bear below, or the coat would slip off its
            // outline.
            var clay = Pic(Silhouette(statue, "#D98A5F"), x, -85, 590).Floating();
            // More than a quarter of the bear shines through, which keeps face and limbs visible.
            // At 1 only a flat brown shape would be left.
            clay.Opacity = .72f;
            // Plinth first, then the bear, then the coat over it. The picture ends at -85 - 295 =
            // -380 and the plinth's top is at -365, so they overlap by 15 and no gap shows under
            // the feet.
            return AsOne(Box(x, -395, 400, 60, 20, "#C98A54", "#8E5727"), Pic(statue, x, -85, 590).Floating(), clay);
        }

        // Each right answer is one more spoonful.
        static Node FoamingBadge() => Group("badge", 347, 420, 200, 200,
        [
            new Shape { Oval = true, Color = Color.White, Bottom = "#BFE9FF", Shadow = 8 }, new Mask { Radius = 100 },
            Pic(Volcano, 0, -24, 180).Floating(), .. Enumerable.Range(1, 10).Select(i => Froth(0, 50, 40 + i * 9).With(i)),
        ]);
    }
}
