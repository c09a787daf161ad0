/*
 * Runs a quiz of ten pages about the soup words, while a tower of bowls grows under Mouse at the
 * side. Each page V8 gives to AskOnPages has a friend, some ground and three foods, and its Then
 * picture shows what comes of the right answer. A loop then adds a bowl and a Mouse for the
 * answers 0 to 10, and WithCounter takes the quiz together with the closing picture from ABath().
 * The right food stands twice on a page, as the page's answer and as the last word given to
 * Things, and the two must stay the same.
 */
namespace Kestova.Camps;

// With each answer Mouse has one more bowl to stand on.
public sealed partial class C2_L14
{
    public Node V8()
    {
        // The order matters: the ground comes after the friend and hides the lower part of the
        // body, and the foods come after the ground so that they lie on top of it.
        static Node Behind(Node? who, Place place, Mood hour, Node ground, params IEnumerable<IPiece?> with) => View(place, hour, 1.5f, 0, 60, [who, ground, .. with]);
        // Dividing by the role's own size evens out small and big friends, so Bear and Pip take up
        // about the same room between the foods.
        static Node Waits(string who, Pose pose) => Friend(who, -110, pose, 1.3f / Role.Of(who).Size, -420).FacingRight();
        // The gap between -490 and 270 leaves room for the friend at -110. Only the food whose
        // name equals answer gets an empty node, the others get null: with "onion", "corn", "herb"
        // and the answer "corn" it is the one at 270. A misspelt answer would mark none of them.
        Node[] Things(string left, string middle, string right, string answer) =>
            [.. new[] { left, middle, right }.Zip([-490f, 270, 745], (name, x) => Food(name, x, 430, name == answer ? AsOne() : null))];

        // A page and its Then picture are separate views, so whatever should still be there after
        // the answer is drawn again, like the Eight sign on Panda's page. On the potato page the
        // delay is the size divided by 400, so the smallest potato wobbles first, at 270 / 400 =
        // .675, and the biggest last, at .95.
        var quiz = AskOnPages(Place.Garden, "pip",
            new QuestionPage("Take off its green coat. It's yellow!", "corn", Behind(Waits("pip", Pose.Think), Place.Garden, Mood.Day, Bed(), Things("onion", "corn", "herb", "corn")))
                .Then(View(Place.Garden, 1.6f, 200, WithFace(Corn, 100, -30, 960, 0, .08f).Trembles(.3f),
                    Pic("🍃", -200, 0, 330).Moves(-430, 230, .1f, .8f).Turns(-200, .1f, 1), Pic("🍃", 400, 0, 330).Moves(650, 200, .1f, .8f).Turns(200, .1f, 1))),
            new QuestionPage("Fox's eyes are wet. Mine, too!", "onion", Behind(Waits("fox", Pose.Think), Place.Kitchen, Mood.Day, Table(), Things("potato", "pot", "onion", "onion")))
                .Then(View(Place.Kitchen, 1.6f, 200, Friend("fox", -360, Pose.Cry, 1.3f, -460).FacingRight(), Friend("pip", 640, Pose.Cry, 1.4f, -460),
                    Pic(Sorry, 160, -180, 560).Trembles(.2f))),
            new QuestionPage("Stop, Bear! Your head is in it!", "pot", Behind(Waits("bear", Pose.Think), Place.Market, Mood.Day, Table(), Things("pot", "corn", "potato", "pot")))
                .Then(View(Place.Market, 1.6f, 200, Pic(Legs, 100, -30, 1000).Floating().Wobbles(5, .2f).Wobbles(5, .8f), Friend("🐦", 700, Pose.Cheer, 1.1f, -430))),
            // There are more of them than one thinks.
            new QuestionPage("Dig, dig, dig! It hides in the ground.", "potato", Behind(Waits("fox", Pose.Clap), Place.Farm, Mood.Day, Bed(), Things("herb", "potato", "corn", "potato")))
                .Then(View(Place.Farm, 1.3f, 0, 260, Flag(100, 130), Pic("🌱", 100, 60, 330), Earth(),
                    AsOne(new[] { (-430, -240, 330), (-70, -280, 270), (270, -200, 380), (680, -270, 300) }.Select(at => AsOne(
                        Oval(at.Item1, at.Item2, at.Item3 * 1.1f, at.Item3, "#6B4229", "#54331F"), WithFace(Potato, at.Item1, at.Item2, at.Item3, 0, 0).Wobbles(6, at.Item3 / 400f)))))),
            new QuestionPage("Number eight wants it. It's hot!", "soup", Behind(AsOne(Waits("panda", Pose.Beg), Eight(-420, 230)), Place.Street, Mood.Evening, Table(),
                Things("onion", "corn", "soup", "soup")))
                .Then(View(Place.Street, Mood.Evening, 1.6f, 200, Friend("panda", 60, Pose.Drink, 1.6f, -540, TheSoup).FacingRight().Feels(Feeling.Yummy), Eight(-420, 230))),
            // Now he has hair again.
            new QuestionPage("It's green! Is it Grandpa's new hair?", "herb", Behind(Waits("grandpa", Pose.Head), Place.Meadow, Mood.Evening, Table("#F2A0B5"),
                Things("herb", "pot", "potato", "herb")))
                .Then(View(Place.Meadow, Mood.Evening, 1.6f, 200, Friend("grandpa", 60, Pose.Promise, 1.35f, -640).Wears(TheHerb, 0).Feels(Feeling.Proud),
                    Pic("🦋", 560, 230, 260).Moves(330, 330, .2f, 2))),
            // With these he can't cry.
            new QuestionPage("<by=fox>I have an onion. Where is it?", "onion", Behind(Waits("fox", Pose.Shrug), Place.Kitchen, Mood.Evening, Table(), Things("herb", "onion", "corn", "onion")))
                .Then(View(Place.Kitchen, Mood.Evening, 1.6f, 200, Friend("fox", -150, Pose.Cheer, 1.6f, -560).PutsOn("🥽").Feels(Feeling.Laughs), Pic(Sorry, 480, -190, 520))),
            new QuestionPage("Here you are! Take your spoon.", "soup", Behind(Waits("mei", Pose.Beg), Place.Restaurant, Mood.Evening, Table(), Things("soup", "corn", "onion", "soup")))
                // It's a spoon for a giant.
                .Then(View(Place.Restaurant, Mood.Evening, 1.6f, 200, Friend("mei", -230, Pose.Shrug, 1.35f, -500).FacingRight().Feels(Feeling.Surprised), Pic(TheSoup, 420, -220, 760),
                    Pic("🥄", 400, 130, 800).Wobbles(6, .2f))),
            new QuestionPage("<by=rabbit>I want chips! What do we need?", "potato", Behind(Waits("rabbit", Pose.Beg), Place.Beach, Mood.Evening, Table(), Things("onion", "herb", "potato", "potato")))
                // Somebody else wants some, too.
                .Then(View(Place.Beach, Mood.Evening, 1.6f, 200, Friend("rabbit", -230, Pose.Shout, 1.35f, -500).FacingRight(), Pic("🍟", 360, -170, 680),
                    Pic("flying-gull", 300, 230, 430).Moves(700, 190, .3f, 2))),
            new QuestionPage("Splash! Everything goes in here.", "pot", Behind(Waits("pip", Pose.Clap), Place.CampSite, Mood.Night, Table("#8A5A3C"), Things("corn", "pot", "potato", "pot")))
                .Then(View(Place.CampSite, Mood.Night, 1.6f, 200, Pic("soft light", 150, -200, 1700), Friend("pip", -430, Pose.Cheer, 1.3f, -460).FacingRight(),
                    Pic(ThePot, 230, -170, 900).Floating(), Oval(230, -20, 540, 100, "#FFB03A", "#E8701E"),
                    Into(Potato, 60, .1f), Into(Onion, 170, .3f), Into(Corn, 290, .5f), Into(TheHerb, 400, .7f),
                    Pic("💦", 230, 260, 330).Comes(.5f).Sounds("fx:splash", .5f))));
        // Ten pages need eleven steps, since 0 stands for the time before the first answer.
        // Another page needs a higher bound here, or the tower stops growing too early.
        for (var i = 0; i <= 10; i++)
        {
            quiz.Add(Bowl(i).With(answer: i));
            quiz.Add(OnTop(i).With(answer: i));
        }
        return WithCounter(quiz, ABath()).Ends("mouse", "Soup for everyone, and a bath for me!");

        // Each thing falls straight down from 460 to 50 in .4 seconds. The first starts at .1 and
        // lands at .5, just when the splash is seen and heard; a new start time or length must
        // keep the two together. The four x values, 60 to 400, stay within the soup's oval.
        static Node Into(Sprite thing, float x, float at) => Pic(thing, x, 460, 230).Moves(x, 50, at, .4f);
    }

    /// <summary>
    /// The cloth starts at the pole's right edge, 10 from its middle, and 15 below its top, as the
    /// pole reaches 280 above y.
    /// </summary>
    static Node Flag(float x, float y) => AsOne(Box(x, y, 22, 560, 8, "#A9704A"), Cut("M 0 0 V 190 L 270 95 Z", 10, Color.Red).At(x + 10, y + 265));

    /// <summary>
    /// The post is centred 330 below the board and is 660 long, so its upper end lies behind the
    /// board, which is listed after it. The 8 is fixed and fits both the page's words, "Number
    /// eight", and Panda's number in Homes().
    /// </summary>
    static Node Eight(float x, float y) => AsOne(Box(x, y - 330, 26, 660, 8, "#A9704A"), Box(x, y, 260, 190, 40, "#2F6FE0").Edged(12, Color.White), Text("8", 150, x, y, 260, 190, Color.White, weight: 800));

    /// <summary>
    /// Shared by Bowl and OnTop: both must use the same left edge and the same step, or Mouse
    /// drifts off the tower.
    /// </summary>
    const float Tower = -800, Bowls = 48;

    /// <summary>
    /// The remainder shifts the bowls by 0, 8 and 16 in turn, so the tower looks a little crooked.
    /// Bowl 4 is at x = -800 + 8 = -792 and y = -440 + 192 = -248.
    /// </summary>
    static Node Bowl(int i) => Named($"bowl {i}", Pic("plain-bowl", Tower + i % 3 * 8, -440 + i * Bowls, 230));

    /// <summary>
    /// Mouse is 30 above the bowl of the same i: at 10 the bowl is at 40 and she is at 70. Even
    /// steps cheer and odd ones stand, so her pose changes with each bowl.
    /// </summary>
    static Node OnTop(int i) => Friend("mouse", Tower, i % 2 == 0 ? Pose.Cheer : Pose.Stand, .5f, -410 + i * Bowls).Floating();

    /// <summary>
    /// Mouse is listed before the soup at the same x, so the bowl covers her lower half and she
    /// seems to sit in it.
    /// </summary>
    static Node ABath() => View(Place.Street, Mood.Night, 1.5f, 0, 60,
        new Confetti(),
        Near("fairy lights", 0, 400, 2000),
        Friend("bear", -640, Pose.Drink, 1.35f, -460, TheSoup).FacingRight().Feels(Feeling.Yummy),
        Friend("pip", 690, Pose.Laugh, 1.3f, -440),
        Friend("mouse", 60, Pose.Cheer, 1.1f, -160).Feels(Feeling.Laughs).Floating(),
        Pic(TheSoup, 60, -200, 860),
        Pic("🫧", 330, 230, 210).Comes(.4f));
}
