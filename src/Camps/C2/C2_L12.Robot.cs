/*
 * Builds the closing quiz, in which ten riddles are answered by touching the parts of a robot. The
 * parts are pictures of the shapes, set around one middle line x, and each is given twice: once
 * still and once with the movement it plays. A riddle finds its part by name, so its answer must
 * be the first argument of one of the Playing calls.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox builds again, this time with good shapes: a robot who goes round the world and to the moon.
public sealed partial class C2_L12
{
    public Node V8()
    {
        // It has to be a constant: Part and Wheels are static local functions and could not read
        // an ordinary local variable.
        const float x = 150;
        // Ten questions share five places: i / 2 gives 0, 0, 1, 1 and so on up to 4, 4, so the
        // last two are asked in space. With a range longer than ten, journey[5] would be out of
        // range.
        Place[] journey = [Place.SchoolYard, Place.Beach, Place.Desert, Place.Snow, Place.Space];
        static Node Part(string shape, float y, float size) => Pic(HappyShapes.Of(shape), x, y, size);
        // Both wheels sit in one group, at x - 170 and x + 170, so one touch answers for the pair
        // and they roll together.
        static Node Wheels() => Group("wheels", x, -255, 0, 0, Pic(HappyShapes.Of("circle"), -170, 0, 210), Pic(HappyShapes.Of("circle"), 170, 0, 210));
        return Closing(new CardQuizPart().LooksFor(Place.Space,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => Landscape(new(journey[i / 2])))),
                Host(),
                Box(x, 55, 60, 80, 10, "#8796B5"),
                Friend("fox", 720, Pose.Hold, .8f, holds: "🔨", wears: "space-helmet").Feels(Feeling.Proud),
            ],
            [
                Playing("rectangle", x, -75, 560, 250, Part("rectangle", -75, 560), Part("rectangle", -75, 560).Wobbles(5, .1f).Wobbles(5, .8f)).Nearer(1.3f),
                Playing("circle", x, -255, 560, 190, Wheels(), Wheels().Bobs(-90, 0, .1f).Bobs(90, 0, .8f)).Nearer(1.3f),
                Playing("square", x, 175, 240, 220, Part("square", 175, 260), Part("square", 175, 260).Wobbles(14, .1f).Wobbles(14, .8f)).Nearer(1.3f),
                Playing("triangle", x, 375, 230, 170, Part("triangle", 375, 230), Part("triangle", 375, 230).Bobs(0, 90, .1f).Turns(360, .1f, .6f)).Nearer(1.3f),
                Playing("heart", 440, 70, 210, 210,
                    Pic(HappyShapes.Of("heart"), 440, 70, 220),
                    Pic(HappyShapes.Of("heart"), 440, 70, 220).Grows(1.3f, .1f, .2f).Grows(1, .3f, .2f).Grows(1.3f, .7f, .2f).Grows(1, .9f, .2f)).Nearer(1.3f),
            ],
            ("No bumps, please! A good wheel is a …", "circle"),
            ("I have two: my roof and my nose.", "triangle"),
            ("Knock, knock! Open this shape!", "rectangle"),
            ("Here you are, Mum! I love you!", "heart"),
            ("Oh, my head! Fox's wheel is a …", "square"),
            ("Good morning, sun! What shape are you?", "circle"),
            ("I'm a long shape. What am I?", "rectangle"),
            ("One, two, three lines. What is it?", "triangle"),
            ("Four lines, and they're all the same!", "square"),
            ("Yum! Hot pizza! It's a …", "triangle")), Grows.Rocket);
    }
}
