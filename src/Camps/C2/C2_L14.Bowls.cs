/*
 * Builds a quiz of ten pages, each asking for a food or the pot, with a tower of bowls and Mouse
 * at its side. V8 first makes the characters who wait, then the pages, then adds a bowl and a
 * mouse for each answer number from 0 to 10, and last wraps the quiz together with the scene from
 * ABath. Bowl and OnTop share the constants Tower and Bowls, so tower and mouse move together when
 * either is changed.
 */
using static Kestova.Camps.OnTheGround;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// With each answer Mouse has one more bowl to stand on.
public sealed partial class C2_L14
{
    public Node V8()
    {
        // Holds 1.4f and 60 for all ten pages, so a page chooses only its place, hour, x and
        // pieces.
        static Node In(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.4f, x, 60, with);
        // The one name serves both as the thing's name and as the key for PictureOf, so it has to
        // be spelled as the page's answer is.
        Node Food(string name, float x, float size, params IEnumerable<IPiece?> then) => Thing(name, PictureOf(name), x, size, then);
        static Node Flag(float x) => AsOne(Box(x, -190, 18, 470, 8, "#A9704A"), Cut("M 0 0 V 150 L 210 75 Z", 10, Color.Red).At(x + 110, -30));
        static Node Waits(string who, float x = -320, Pose pose = Pose.Beg) => Who(who, x, pose, 1.1f).FacingRight();
        // These six need variables because a page uses each of them twice: once as a piece of the
        // view and once in Instead. Calling Waits again inside Instead would make a new node, not
        // the one that stands in the view.
        Node bear = Waits("bear", pose: Pose.Think), panda = Waits("panda"), grandpa = Waits("grandpa"), mei = Waits("mei"), pip = Waits("pip", pose: Pose.Eyes), fox = Waits("fox", pose: Pose.Shrug);

        // Each answer must be the name of a food on its own page. Only that food gets further
        // pieces; the wrong ones stand alone. Pages with a waiting character have two foods, the
        // others three.
        var quiz = AskOnPages(Place.Garden, "pip",
            new("Take off its green coat. It's yellow!", "corn", In(Place.Garden, Mood.Day, 0, Food("onion", -380, 310),
                Food("corn", 140, 500, Pic(Corn, 140, -190, 560).Bobs(0, 70, .1f), Pic("🍃", 0, -180, 290).Floating().Moves(-160, 230, .1f, .8f).Turns(-200, .1f, 1),
                    Pic("🍃", 300, -180, 290).Floating().Moves(470, 250, .1f, .8f).Turns(200, .1f, 1)), Food("herb", 700, 320))),
            new("Fox's eyes are wet. Pip's, too!", "onion", In(Place.Kitchen, Mood.Day, 0, Food("potato", -380, 310),
                Food("onion", 140, 440, Who("fox", -60, Pose.Cry, 1.1f), Who("pip", 500, Pose.Cry, 1.2f), Pic(Sorry, 220, -260, 380)), Food("pot", 780, 310))),
            new("Stop, Bear! Your head is in it!", "pot", In(Place.Market, Mood.Day, 200, bear, Food("potato", 790, 290),
                Food("pot", 230, 460, new Instead { of = bear }, Pic(Legs, 230, -50, 860).Floating().Wobbles(5, .2f).Wobbles(5, .8f)))),
            new("We plant it by the red flag.", "potato", In(Place.Farm, Mood.Day, 0, Flag(380), Food("soup", -360, 330),
                Food("potato", 120, 380, Oval(120, -350, 460, 170, "#6B4229", "#54331F"), Pic("🌱", 120, 20, 430).Floating().Comes(.2f), Pic(Potato, 120, -230, 380)), Food("pot", 780, 300))),
            new("Number twelve wants it. It's hot!", "soup", In(Place.Street, Mood.Evening, 0, panda, Panel("sign", -320, -220, 190, 130, Color.White, Text("12", 110, 0, 2, 180, 120, weight: 800)),
                Food("soup", 170, 420, new Instead { of = panda }, Who("panda", 120, Pose.Drink, 1.4f, "soup").Feels(Feeling.Yummy)), Food("onion", 700, 330))),
            new("It's green, and it's very thin.", "herb", In(Place.Meadow, Mood.Evening, 200, Food("corn", -360, 330),
                Food("herb", 140, 470, Pic("🌿", 140, -200, 500).Wobbles(9, .1f).Wobbles(9, .8f), Friend("🦋", 200, Pose.Fly, 1.2f, 0).Floating().Comes(.2f)), Food("potato", 700, 320))),
            // With these he can't cry.
            new("I have an onion. Where is it?", "onion", In(Place.Kitchen, Mood.Evening, 0, fox, Food("herb", 760, 310),
                Food("onion", 230, 420, new Instead { of = fox }, Who("fox", -60, Pose.Cheer, 1.35f).PutsOn("🥽").Feels(Feeling.Laughs), Pic("🧅", 400, -230, 400)))),
            new("Here you are! Take your spoon.", "soup", In(Place.Restaurant, Mood.Evening, 0, grandpa, Food("pot", 770, 320),
                Food("soup", 230, 420, new Instead { of = grandpa }, Who("grandpa", -60, Pose.Hold, 1.35f, "🥄").Feels(Feeling.Yummy), Pic("soup", 400, -220, 460)))),
            new("I want chips! What do we need?", "potato", In(Place.Park, Mood.Night, 0, mei, Food("onion", 770, 310),
                Food("potato", 230, 400, new Instead { of = mei }, Who("mei", -40, Pose.Eat, 1.35f, "🍟").Feels(Feeling.Yummy), Pic("🍟", 420, -210, 450)))),
            new("Splash! Everything goes in here.", "pot", In(Place.CampSite, Mood.Night, 0, pip, Food("corn", 790, 290),
                Food("pot", 230, 480, new Instead { of = pip }, Who("pip", -230, Pose.Cheer, 1.2f), Into(Potato, 80, .1f), Into("🧅", 230, .3f),
                    Into(Corn, 370, .5f), Pic("pot", 230, -160, 620), Pic("💦", 230, 220, 330).Floating().Comes(.5f).Sounds("fx:splash", .5f)))));
        // Number 0 is the state before any answer, so the mouse has a bowl under him from the
        // start.
        quiz.Add(Bowl(0).With(answer: 0));
        quiz.Add(OnTop(0).With(answer: 0));
        // The upper bound is the number of pages. A page added or dropped above needs the same
        // change here, or the tower and the answers no longer end together.
        for (var i = 1; i <= 10; i++)
        {
            quiz.Add(Bowl(i).With(answer: i));
            quiz.Add(OnTop(i).With(answer: i));
        }
        return WithCounter(quiz.ChangesPlaces(-1, 5, -6), ABath()).Ends("mouse", "Soup for everyone, and a bath for me!");

        // The x stays the same, so the thing drops straight from 460 to 60. The calls pass .1, .3
        // and .5, one after the other, and come before the pot in the list so that it lies over
        // them.
        static Node Into(Sprite thing, float x, float at) => Pic(thing, x, 460, 250).Floating().Moves(x, 60, at, .4f);
    }

    const float Tower = -800, Bowls = 48;

    /// <summary>
    /// A bowl is 230 large but only 48 above the last, so they sit inside one another. The shift
    /// goes 0, 8, 16 and starts again: bowl 3 is back at x -800, and bowl 10 is at x -792, y 40.
    /// </summary>
    static Node Bowl(int i) => Named($"bowl {i}", Pic("plain-bowl", Tower + i % 3 * 8, -440 + i * Bowls, 230).Floating());

    /// <summary>
    /// Keeps 30 above the bowl of the same number, for example 70 over 40 at number 10, but doesn't
    /// follow its small shift to the side.
    /// </summary>
    static Node OnTop(int i) => Friend("mouse", Tower, i % 2 == 0 ? Pose.Cheer : Pose.Stand, .5f, -410 + i * Bowls).Floating();

    static Node ABath() => View(new(Place.Street, Mood.Night), 1.5f, 0, 60,
        new Confetti(),
        Near("fairy lights", 0, 400, 2000),
        Friend("bear", -640, Pose.Drink, 1.35f, -460, "soup").FacingRight().Feels(Feeling.Yummy),
        Friend("pip", 690, Pose.Laugh, 1.3f, -440),
        Friend("mouse", 60, Pose.Cheer, 1.1f, -160).Feels(Feeling.Laughs).Floating(),
        Pic("soup", 60, -200, 860).Floating(),
        Pic("🫧", 330, 230, 210).Floating().Comes(.4f));
}
