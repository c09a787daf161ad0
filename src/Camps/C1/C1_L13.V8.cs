/*
 * Runs a quiz of ten questions about an egg that Cow looks after, in which the child finds the
 * animal that has just spoken. Each question has a page with animals to touch and a second page
 * for what happens next. The egg goes from "egg 0" to "egg 3" as the questions go on, and hatches
 * after the last. The sprites for it are painted when the module loads, and the helpers set
 * animals on the ground and make them touchable. V8 uses one part for the quiz and for the counter
 * around it.
 */
namespace Kestova.Camps;

// The hen goes on holiday, and Cow minds her egg. Everybody teaches it a word.
public sealed partial class C1_L13
{
    /// <summary>
    /// Registers four sprites when the module loads, so the names can be used on any page without
    /// further preparation; the hide-and-seek with the hen uses "egg 0" as well.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheEgg()
    {
        // "egg 0" is whole; 1, 2 and 3 have more and more cracks.
        string[] cracks = ["M 190 120 l 40 50 l -30 40 l 46 44", "M 336 180 l -46 34 l 34 46 l -40 40", "M 130 300 l 60 -20 l 30 50 l 60 -26 l 40 44 l 60 -30"];
        // The count is both the number in the name and the number of cracks. Each pass has its own
        // count, so a painter that is called later still draws the right egg. A fifth egg would
        // need a fourth crack, or the slice below would throw.
        foreach (var count in Enumerable.Range(0, 4)) Sprite.Paint($"egg {count}", 512, canvas =>
        {
            ((Sprite)"🥚").Paint(canvas, new(0, 0, 512, 512));
            // White on white fur it would hardly be seen.
            Drawn.Line(canvas, "M 180 250 v .1 M 330 130 v .1 M 300 330 v .1 M 200 400 v .1 M 240 160 v .1 M 370 270 v .1", "#7CC6F2", 46);
            // Takes the first count cracks, so none for "egg 0" and all three for "egg 3". Each
            // egg keeps the cracks of the one before, which makes it look like the same egg. They
            // are drawn after the dots and so lie over them.
            foreach (var crack in cracks[..count]) Drawn.Line(canvas, crack, "#8A6A5C", 11);
        });
    }

    /// <summary>One of the animals to choose from.</summary>
    static Node Animal(string name, string does, float x, float size, float up = 0) =>
        Kit.Spot(name, x, Feet + up + size * .34f, size * .76f, size * .72f, Pic($"{name} {does}", x, Feet + up + size * .42f, size));

    /// <summary>
    /// Places a picture by its feet, though Pic wants the middle: the middle is .42 of the size
    /// above Feet. At size 180 that is about 76, and at size 1150 it is 483. A negative up sets it
    /// lower, as for something nearer. It is the sum that Animal uses for its picture, so both
    /// kinds stand on the same line.
    /// </summary>
    static Node OnTheGround(string picture, float x, float size, float up = 0) => Pic(picture, x, Feet + up + size * .42f, size);

    /// <summary>
    /// Ten questions in the order of the story, which can't be shuffled: the egg is whole for the
    /// first three, has one crack for the next three, two for the seventh and eighth, and three for
    /// the last two. A question that is moved needs its egg changed on both of its pages.
    /// </summary>
    public Node V8()
    {
        // Made before the pages, because the quiz is built through it and the counter at the end
        // needs the same object.
        var part = new C1_L13_V8();
        // The second text of a question is the answer, and the page must have a spot of that name:
        // "hen" fits the spot that Animal("hen", ...) makes. The picture given to Or is an animal
        // that isn't on the page yet, so nobody is there twice; on the first page hen and cat are
        // joined by a duck. Then holds the page for what follows the answer. The bee has a spot of
        // its own because it is up in the air and not at Feet, and Cow because she is a dressed
        // friend holding the egg and not a plain picture.
        var quiz = part.OnPages(Place.Farm,
            new QuestionPage("<by=🐔>Cluck, cluck! Please sit on my egg!", "hen", View(Place.Farm, Mood.Day, 1.3f,
                    Cow(-600, Pose.Ask, 1.25f, -480),
                    OnTheGround("egg 0", -330, 180),
                    Animal("hen", "stands", 260, 560),
                    Animal("cat", "sits", 720, 520))).Or("duck stands")
                .Then(View(Place.Farm, Mood.Day, 1.9f,
                    Pic("hen flies", 560, 60, 520).Moves(640, 170, .1f, 2), Pic("🧳", 540, -150, 200).Moves(620, -40, .1f, 2),
                    Pic("egg 0", -200, -300, 360),
                    Cow(-200, Pose.SitOnTheGround, 1.4f, -230).Feels(Feeling.Surprised).Wobbles(7, .3f).Wobbles(7, 1.2f))),
            new QuestionPage("<by=🐱>Meow! The egg is my bed.", "cat", View(Place.Garden, Mood.Day, 1.5f,
                    Animal("horse", "stands", -620, 700),
                    Animal("cat", "stands", -60, 560),
                    Cow(580, Pose.Hold, 1.35f, -520, "egg 0"))).Or("pig stands")
                .Then(View(Place.Garden, Mood.Day, 2.2f,
                    Pic("egg 0", -120, -190, 560), Pic("cat sleeps", -130, 190, 640), Pic("💤", 160, 370, 170).Comes(.5f),
                    Cow(650, Pose.Hush, 1.5f, -640))),
            new QuestionPage("<by=🐶>Woof! Is it a ball?", "dog", View(Place.Park, Mood.Day, 1.3f,
                    Cow(-600, Pose.Hold, 1.3f, -500, "egg 0").Feels(Feeling.Worried),
                    Animal("pig", "stands", 60, 560),
                    Animal("dog", "stands", 610, 640))).Or("cat sits")
                .Then(View(Place.Park, Mood.Day, 1.7f,
                    Pic("egg 0", 180, 60, 230).Moves(40, 330, .1f, .5f).Turns(200, .1f, 1.6f),
                    Pic("dog jumps", 400, -40, 760).Floating(),
                    Cow(-520, Pose.Head, 1.7f, -720).Feels(Feeling.Scared).Looks(8, -8))),
            new QuestionPage("<by=🦆>Quack! Can it swim?", "duck", View(Place.Hills, Mood.Day, 1.3f,
                    Animal("sheep", "stands", -620, 580),
                    Cow(0, Pose.Hold, 1.2f, -460, "egg 1"),
                    Animal("duck", "stands", 560, 600))).Or("hen stands")
                .Then(View(Place.River, 1.3f, 0, 110,
                    Cow(-480, Pose.Swim, 1.4f, -360).Feels(Feeling.Worried).FacingRight(),
                    Pic("egg 1", 260, -200, 260).Bobs(0, 24, .3f).Bobs(0, 24, 1.2f),
                    Pic("🦆", 640, -130, 460).Floating(),
                    Flat("water", 0, -420, 1960, 340, "#4FB8DC", 0),
                    Pic("🐥", 60, -330, 150))),
            new QuestionPage("<by=🐑>Baa! It's cold. Here is my hat!", "sheep", View(Place.Snow, Mood.Snow, 1.3f,
                    Cow(-610, Pose.Hold, 1.25f, -480, "egg 1"),
                    Animal("sheep", "stands", 20, 620),
                    Animal("frog", "sits", 600, 480))).Or("horse stands")
                .Then(View(Place.Snow, Mood.Snow, 1.8f,
                    Pic("sheep laughs", 520, -30, 860),
                    Pic("egg 1", -230, -150, 600), Pic("woolly-hat", -230, 120, 460).Comes(.2f),
                    Cow(-700, Pose.Clap, 1.1f, -480).FacingRight())),
            new QuestionPage("<by=🐴>Neigh! I can run so fast!", "horse", View(Place.Meadow, Mood.Evening, 1.2f,
                    Animal("pig", "sits", -640, 540),
                    Animal("horse", "stands", -90, 760),
                    Cow(600, Pose.Hold, 1.25f, -480, "egg 1"))).Or("sheep stands")
                .Then(View(Place.Meadow, Mood.Evening, 1.6f,
                    AsOne(Cow(0, Pose.RideAHorse, 1.5f, -430).Feels(Feeling.Surprised), Pic("egg 1", 150, 330, 200).Turned(20)).Moves(-60, 0, .1f, 1.4f),
                    Pic("💨", 640, -230, 330).Comes(.3f), Pic("💨", 830, -60, 200).Comes(.5f))),
            new QuestionPage("<by=🐷>Oink! Mud is good for an egg!", "pig", View(Place.Farm, Mood.Evening, 1.6f,
                    Cow(-580, Pose.Hold, 1.35f, -520, "egg 2"),
                    Animal("duck", "stands", 20, 480),
                    Animal("pig", "stands", 560, 660))).Or("dog sits")
                .Then(View(Place.Farm, Mood.Evening, 2,
                    Pic("mud", 0, -330, 1700).Floating(),
                    Pic("pig laughs", 560, -60, 700), Pic("mud that drips", 600, -140, 200),
                    Pic("egg 2", 80, -200, 330), Pic("mud that drips", 80, -130, 230),
                    Cow(-470, Pose.SitOnTheGround, 1.7f, -440).Feels(Feeling.Laughs), Pic("mud that drips", -560, 170, 230))),
            new QuestionPage("<by=🐸>Ribbit! Jump, little egg!", "frog", View(Place.Hills, Mood.Evening, 1.3f,
                    Animal("dog", "sits", -660, 560),
                    Animal("frog", "sits", -80, 600),
                    Cow(570, Pose.Hold, 1.3f, -500, "egg 2"))).Or("duck stands")
                .Then(View(Place.River, Mood.Evening, 1.9f,
                    Pic("frog jumps", -470, 130, 620),
                    Pic("egg 2", 60, -190, 300).Bobs(0, 270, .2f, .4f).Bobs(0, 270, 1.1f, .4f).Sounds("fx:bounce", .6f),
                    Cow(610, Pose.Eyes, 1.5f, -620).Feels(Feeling.Surprised))),
            new QuestionPage("<by=🐝>Buzz! Here is a flower for the egg.", "bee", View(Place.Meadow, Mood.Evening, 1.3f,
                    Cow(-590, Pose.Hold, 1.3f, -500, "egg 3"),
                    Kit.Spot("bee", 70, 60, 420, 400, Pic("bee stands", 70, 60, 560)),
                    Animal("dog", "stands", 640, 600))).Or("cat sits")
                .Then(View(Place.Garden, Mood.Evening, 2.2f,
                    Cow(-330, Pose.Stand, 2.1f, -960).Feels(Feeling.Surprised).Looks(8, 4),
                    Pic("egg 3", 430, -170, 500), Pic("🌻", 430, 150, 330), Pic("bee laughs", 730, 200, 330))),
            new QuestionPage("<by=bear>Moo! Good night, my little egg.", "cow", View(Place.Farm, Mood.Night, 1.2f,
                    Animal("cat", "sits", -690, 460),
                    Kit.Spot("cow", -60, -70, 520, 660, Cow(-60, Pose.Hold, 1.5f, -470, "egg 3")),
                    Animal("horse", "stands", 600, 720))).Or("pig sits")
                .Then(View(Place.Farm, Mood.Night, 2,
                    Pic("soft light", 260, -60, 1200),
                    Pic("🐣", 260, -90, 620).Wobbles(8, .3f).Wobbles(8, 1),
                    Cow(-430, Pose.Eyes, 1.7f, -720).Feels(Feeling.Surprised))));
        // Wraps the finished quiz, so it has to come last. The view given here is the closing
        // picture, where the chick is out and the hen is back with her suitcase. The last line is
        // the chick's joke: after ten animals have taught it their words, it has chosen Cow's.
        return WithCounter(quiz, part, View(Place.Farm, Mood.Night, 1.8f,
                Pic("soft light", 0, -60, 1500),
                Cow(-480, Pose.Cheer, 1.6f, -680).Feels(Feeling.Happy),
                Friend("🐥", 60, Pose.Shout, 1.2f, -430),
                Pic("hen gasps", 600, -80, 700), Pic("🧳", 860, -330, 200)))
            .Ends("snail", "Moo! Moo! I'm a little cow!");
    }
}
