/*
 * Builds V9, a quiz of ten picture questions with its closing pages, and helpers that put pictures
 * together. V9 first makes the friends who stand in the views, then the questions, lays a badge on
 * the quiz and chains the ending to it. Stand, Sheet, Feathers, Photo and Does also serve V1, V2,
 * V4 and V6, so a change of size here shows there too. Names such as Volcano and RedButton are
 * sprite names, which Paint registers when the module loads. Within a group, what is listed later
 * lies in front.
 */
using static Kestova.Camps.Foaming;

namespace Kestova.Camps;

// One stand after the other, and the foam has been to all of them.
public sealed partial class C11_L24
{
    /// <summary>
    /// The order of the list is the depth: back wall, then behind, then the counter, whose top is
    /// at 50 (-130 + 360 / 2) and which hides what is lower. A friend with feet at -230 therefore
    /// looks out over it. The pieces in behind aren't shifted by x, so the caller gives them the
    /// stand's own x, as V1 does with Bee(-340, …) in Stand(-340, …). Sheet works the other way: it
    /// moves what it shows to its own middle.
    /// </summary>
    static Node Stand(float x, Color cloth, Sprite shows, params IEnumerable<IPiece?> behind) => AsOne(
    [
        Box(x, 80, 540, 460, 0, cloth.Lighter(.75f), cloth.Lighter(.6f)), .. behind,
        Box(x, -130, 560, 360, 14, cloth.Lighter(.55f), cloth.Lighter(.35f)), Plank(x, 45, 580, 34), .. Awning(x, 350, 580, 7, cloth.Lighter(.4f)),
        Oval(x, -140, 290, 290, Color.White, "#FFF6DC"), Pic(shows, x, -140, 210),
    ]);

    // A sheet on an easel.
    static Node Sheet(float x, Color rim, params IEnumerable<IPiece?> shows) => AsOne(
        Box(x - 120, -290, 28, 230, 8, "#C98A54", "#8E5727"), Box(x + 120, -290, 28, 230, 8, "#C98A54", "#8E5727"),
        Box(x, 30, 440, 480, 26, rim, rim.Lighter(.2f)), Box(x, 30, 400, 440, 16, Color.White, "#FFF6DC"), AsOne(shows).At(x, 30));

    // What Pip has found out in three weeks: each day has its cross.
    static Node Feathers(float x, bool withFeather = true) => Sheet(x, "#F58FB0",
    [
        withFeather ? Pic(Feather, -90, 60, 300).Turned(14) : Text("?", 260, -90, 60, 200, color: "#F2637F", weight: 800), Pic("🔍", 90, 80, 190),
        .. Enumerable.Range(0, 21).Select(day => Pic("❌", (day % 7 - 3) * 50, day / 7 * -44 - 105, 38)),
    ]);

    // Somebody does something in a picture, which is an answer.
    static Node Photo(string name, float x, Node does, params IEnumerable<IPiece?> then)
    {
        // A function and not a variable, because up to two cards are needed, and each call copies
        // does so that they don't share a node. The friend is drawn around 0 with feet at -370.
        // Scaled by 1.2 and raised by 70, the feet come to -374, just above the card's lower edge
        // at -395 (-80 - 630 / 2).
        Node Card() => AsOne(Box(x, -80, 450, 630, 34, Color.White, "#DDEBFA"), AsOne(does.Copy()).Sized(1.2f).At(x, 70));
        // The spot gets what the caller gave in then, or else a second card, so there is something
        // to follow in either case. In V9 "explain" brings its own pieces, while "sleep" and "eat"
        // fall back on the card.
        return Spot(name, x, -80, 450, 630, Card(), then.Any() ? then : [Card()]);
    }

    /// <summary>
    /// Made to be put into Photo: x counts from the middle of the card, not of the page. The size
    /// .7 and the feet at -370 go with Photo's scale of 1.2, so change them together.
    /// </summary>
    static Node Does(string who, Pose pose, Sprite? holds = null, float x = 0) => Friend(who, x, pose, .7f, -370, holds).Meant();

    // She fills its window.
    static Node MouseInRocket(float x, float y, float size) => AsOne(
        Pic(Model, 0, 0, size),
        Oval(0, -20, size * .41f, size * .41f, "#4F86E8", "#2F5FC0"),
        Group("window", 0, -20, size * .36f, size * .36f, new Mask { Radius = size * .18f }, Oval(0, 0, size * .36f, size * .36f, "#DDF3FF", "#A9DCF7"),
            Friend("mouse", 0, Pose.Cheer, size * .0012f, size * -.43f).Meant())).At(x, y);

    /// <summary>
    /// The local functions after the return are declarations, so they can be called from above it.
    /// The quiz is kept in a variable because the badge is added to it before the ending is chained
    /// on.
    /// </summary>
    public Node V9()
    {
        // In the question about the visitor all three choices wear this froth, and so does
        // Grandpa's second picture. The froth therefore gives no hint; what they hold has to.
        static Node Foamy(Node who) => who.OnFace(Froth(0, 0, 130), -.5f, .6f);
        // The plan is drawn around 0 and only then scaled and moved, since Says takes a place but
        // no size. It is used at .55 inside the photo and at .9 for what follows it, so both show
        // the same button, arrow and bell.
        static Node Plan(float x, float y, float size) => Says(0, 0, 1, Pic(RedButton, -170, 0, 170), Arrow(), Pic("🔔", 160, 0, 190)).Sized(size).At(x, y);
        // These friends have names because each is needed twice: once as a piece of its view and
        // once as the node that Instead points to. It has to be the same object; a second call of
        // Friend would make another one, which isn't in the view.
        Node grandma = Friend("grandma", -700, Pose.Hold, 1.1f, -400, "🥄"), grandpa = Friend("grandpa", -780, Pose.Think, .95f, -400), zarir = Friend("zarir", -640, Pose.Think, 1.15f, -400), pip = Friend("pip", -790, Pose.Stand, 1, -400), bear = Friend("bear", -660, Pose.Cheer, 1.15f, -400),
            fox = Friend("fox", -620, Pose.Sweep, 1.1f, -400), mouse = Friend("mouse", 10, Pose.Beg, .85f, -400);
        // The second argument of a question must be the name of one Spot in its view, as "honey"
        // is; Photo passes its name on to a Spot. Zarir's twelve drops stand 29 apart, and i * 5 %
        // 12 gives each a different step from 0 to 11, because 5 and 12 have no common factor:
        // drop 3 gets step 3 and starts at 310 - 3 * 52 = 154. The page after the last question is
        // WithCounter's second argument, not an eleventh question.
        var quiz = WithCounter(AskOnPages(Place.Theatre, "fox",
            new QuestionPage("Buzz! What did Grandma want to taste?", "honey",
                View(Place.Garden, Mood.Day, 1.3f, Friend("bear", -650, Pose.Explain, 1.1f, -400), Other("chocolate", "🍫", -190, -200, 370),
                    Spot("honey", "🍯", 270, -170, 440, jar => jar, Pic("🐝", 130, 230, 190).Moves(190, 130, .1f, .7f), Pic("🐝", 470, 190, 190).Moves(360, 130, .3f, .7f)),
                    Other("soap", "rose-soap", 710, -210, 350))).Or("🍞"),
            new QuestionPage("Zarir wants a shower. What must he press?", "button",
                View(Place.SchoolYard, Mood.Day, 1.2f, Cord("#8FA3C8", 26, new(-880, -400), new(-880, 420), new(-640, 420), new(-640, 390)), Box(-640, 375, 190, 50, 20, "#B9C6DE", "#7F93B8"), zarir,
                    Spot("button", RedButton, -130, -190, 420, button => button.Wobbles(6, .1f), new Instead { of = zarir },
                        Oval(-640, -400, 460, 90, "#BFE9FF", "#7CC7F0"), Friend("zarir", -640, Pose.Sing, 1.15f, -400), AsOne(Enumerable.Range(0, 12).Select(i => Pic("💧", -800 + i * 29, 310 - i * 5 % 12 * 52, 74).Moves(-800 + i * 29, 250 - i * 5 % 12 * 52, 0, 2)))),
                    Other("camera", "📷", 330, -190, 380), Other("towel", "towel", 750, -200, 350))).Or("🔔"),
            new("Pip's project is about birds. Which one is it?", "project",
                View(Place.Museum, Mood.Day, 1.5f, pip,
                    Spot("volcano", -370, -50, 440, 660, Sheet(-370, "#FFB03C", Pic(Volcano, 0, 0, 350))),
                    Spot("project", 130, -50, 440, 660, Feathers(130), Feathers(130, withFeather: false), new Instead { of = pip }, Friend("pip", -790, Pose.Cheer, 1, -400, wears: Feather)),
                    Spot("heart", 630, -50, 440, 660, Sheet(630, "#8FC7E8", Pic("💓", 0, 0, 330))))),
            new("\"How does it work?\" asks Grandpa. What must Zarir do?", "explain",
                View(Place.Laboratory, Mood.Day, 1.3f, grandpa,
                    Photo("sleep", -330, AsOne(Says(0, 0, 1, Pic("💤", 0, 0, 190)).Sized(.55f).At(-30, 90), Does("zarir", Pose.SitOnTheGround, x: 30).Feels(Feeling.Asleep))),
                    Photo("explain", 160, AsOne(Plan(-30, 90, .55f), Does("zarir", Pose.Explain, x: 30)), new Instead { of = grandpa }, Friend("grandpa", -780, Pose.Cheer, .95f, -400), Plan(60, 270, .9f), Friend("zarir", 170, Pose.Explain, .9f, -400)),
                    Photo("eat", 650, AsOne(Says(0, 0, 1, Pic("😋", 0, 0, 190)).Sized(.55f).At(-30, 90), Does("zarir", Pose.Eat, "🍕", 30))))),
            new QuestionPage("It looks like Bear, but it's made of clay.", "model",
                View(Place.Room, Mood.Day, 1.2f, bear, Other("pot", "🪴", -170, -200, 370),
                    Spot("model", 300, -70, 420, 640, ClayBear(300, Pose.Cheer), ClayBear(300, Pose.Cheer), new Instead { of = bear }, Friend("bear", -70, Pose.Hug, 1.15f, -400).FacingRight()),
                    Other("teddy", "🧸", 750, -210, 340))).Or("🏺"),
            new("\"Don't press!\" But who is sitting on the button?", "hen",
                View(Place.Meadow, Mood.Night, 1.4f,
                    Spot("bear", -610, -100, 440, 600, AsOne(Pic("🪣", -610, -300, 230).Turned(180), Friend("bear", -610, Pose.Sit, .85f, -310))),
                    Spot("hen", 30, -60, 540, 680, AsOne(Pic(Pressed, 30, -205, 480), Friend("🐔", 30, Pose.Sit, 1, -165).Meant()),
                        Pic(Forbidden, 30, -205, 480), Friend("🐔", 30, Pose.Jump, .95f, 10).Meant().Feels(Feeling.Surprised), Pic("🥚", 30, -10, 130), Pic("🎉", 280, 60, 230).Comes(.2f)),
                    Spot("snail", 620, -100, 440, 600, AsOne(Pic("🪨", 620, -290, 330), Friend("🐌", 620, Pose.Stand, .95f, -190))))),
            new QuestionPage("It's gold. I got it for the cleanest playground.", "first prize",
                View(Place.Playground, Mood.Day, 1.3f, fox,
                    Spot("first prize", Prize, -100, -160, 440, cup => cup.Leaves(.1f), new Instead { of = fox },
                        Friend("fox", -400, Pose.Hold, 1.35f, -400, Prize).Feels(Feeling.Proud), Pic("✨", -90, 250, 210).Comes(.2f)),
                    Other("bucket", "🪣", 340, -220, 330), Other("silver medal", "🥈", 730, -220, 310))).Or("🎈"),
            new("He isn't from our school. He only came to look.", "visitor",
                View(Place.Street, Mood.Evening, 1.2f, Spot("fox", -590, -40, 420, 680, Foamy(Friend("fox", -590, Pose.Hold, 1.1f, -400, "🧽"))),
                    Spot("visitor", 0, -40, 440, 700, Foamy(Friend("grandpa", 0, Pose.Hold, 1.05f, -400, Entrance)),
                        Foamy(Friend("grandpa", 0, Pose.TakeAPhoto, 1.05f, -400)), Pic("✨", 190, 130, 170).Comes(.4f)),
                    Spot("jun", 590, -40, 420, 680, Foamy(Friend("jun", 590, Pose.Hold, 1.1f, -400, Model))))),
            new QuestionPage("It was Panda's project, and it melted.", "chocolate",
                View(Place.Kitchen, Mood.Day, 1.6f, grandma, Other("soup", "soup", -250, -220, 370), Other("bread", "🍞", 640, -220, 350),
                    Spot("chocolate", "🍫", 190, -190, 400, bar => bar.Leaves(.1f), new Instead { of = grandma }, Friend("grandma", -700, Pose.Eat, 1.1f, -400, "🍫").Feels(Feeling.Yummy), Friend("panda", 190, Pose.Head, .9f, -400).Comes(.2f)))).Or("🍰"),
            new QuestionPage("This dinosaur is small, and it's got wheels.", "model",
                View(Place.Hills, Mood.Day, 1.2f, Spot("real dinosaur", -480, 20, 700, 800, Friend("🦕", -480, Pose.Stand, 1.6f, -400)),
                    Spot("model", Dinosaur, 360, -210, 380, toy => toy.Leaves(0), new Instead { of = mouse }, AsOne(Friend("mouse", 300, Pose.Cheer, .8f, -200).Meant(), Pic(Dinosaur, 280, -180, 460)).Moves(80, 0, .2f, 1)), Other("car", "🚗", 740, -220, 330), mouse)).Or("🚲")),
            // It flies as soon as the button is down.
            Page(Place.SchoolYard, Mood.Evening,
                Friend("owl", 810, Pose.PointUp, .85f, -370, wears: "🎩").Feels(Feeling.Surprised),
                AsOne(new[] { (-330, 460), (-210, 360), (-100, 280), (-10, 210) }.Select((at, i) => Froth(390, at.Item1, at.Item2).Comes(.7f + i * .15f))),
                MouseInRocket(390, -60, 620).Moves(390, 220, .7f, .9f).Moves(390, 1300, 3.4f, 1),
                Kit.Table(-190, -430, 480, 130), Pic(RedButton, -190, -95, 460), Friend("fox", -620, Pose.Point, 1.4f, -430).FacingRight()));
        // The badge has ten heaps, numbered 1 to 10 and growing from 49 to 130 (40 + i * 9), to go
        // with the ten questions above. Whoever adds or drops a question has to change that range
        // too.
        quiz.Add(FoamingBadge());
        // Farewell takes the same shape of page as Story in V1: a list of speaker and line, then
        // the picture. The speaker is a name with a mood after it, as in "owl surprised".
        return quiz.Ends("fox", "If I press this … whoosh!").Farewell(
            ([("owl surprised", "Mouse, that's my hat!")],
                Page(Place.SchoolYard, Mood.Evening,
                    Pic(Model, 640, -230, 430).Turned(70), Friend("fox", -620, Pose.Laugh, 1.2f, -430),
                    Friend("mouse", 40, Pose.Cheer, .75f, 95).Meant(), Friend("owl", 40, Pose.Shrug, 1.05f, -430), Pic("🎩", 40, 175, 290).Turned(180), new Confetti())));

        // All of one colour.
        static Node ClayBear(float x, Pose pose)
        {
            // The pose is turned into a sprite once, and both the picture and its silhouette are
            // made from it, so their outlines agree.
            var statue = Doing("bear", pose);
            // It has the same place and size as the bear in the returned group. If one is moved
            // without the other, the clay no longer covers him.
            var clay = Pic(Silhouette(statue, "#D98A5F"), x, -85, 590);
            // A little of the bear shows through, so his face and limbs can still be made out. At
            // 1 there would be only a flat shape.
            clay.Opacity = .72f;
            // The plinth comes first, so that the feet stand in front of it, and the clay last,
            // because it has to tint the bear from above.
            return AsOne(Box(x, -395, 400, 60, 20, "#C98A54", "#8E5727"), Pic(statue, x, -85, 590), clay);
        }

        // Each right answer is one more spoonful.
        static Node FoamingBadge() => Group("badge", 347, 420, 200, 200,
        [
            new Shape { Oval = true, Color = Color.White, Bottom = "#BFE9FF", Shadow = 8 }, new Mask { Radius = 100 },
            Pic(Volcano, 0, -24, 180), .. Enumerable.Range(1, 10).Select(i => Froth(0, 50, 40 + i * 9).With(i)),
        ]);
    }
}
