/*
 * Builds a quiz around a tree with a sleeping owl, where things that fly hang about and are asked
 * for one by one. V4 makes a background for each question with OwlsTree, later in the day as the
 * questions go on, and lays the spots over it. Freed gives a thing its resting picture and the one
 * that flies off.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// All that flies has landed in Owl's tree, and she sleeps.
public sealed partial class C3_L01
{
    /// <summary>
    /// The owl, her hollow, the trunk and the crown all hang on this number; the things around the
    /// tree have places of their own.
    /// </summary>
    const float TreeX = 40;

    public Node V4()
    {
        // It gets late, and with the night Owl wakes up.
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Evening, Mood.Night];
        // One hour for each question, in order: helicopter and kite by day, rocket, balloon and
        // owl in the evening, the plane at night. Add a question and an hour together.
        return new CardQuizPart().LooksFor(Place.Mountains,
            [WithEachQuestion(hours.Select(OwlsTree))],
            [
                Freed("plane", PictureOf("plane"), -470, 300, 390, -20, new(330, 130)),
                Freed("helicopter", PictureOf("helicopter"), -740, -20, 400, 0, new(-660, 60)),
                Freed("kite", "🪁", 590, 260, 430, 20, new(400, 300)),
                Freed("rocket", PictureOf("rocket"), 750, -170, 450, 45, new(730, 280)),
                Freed("balloon", "🎈", -440, -210, 380, 0, new(-300, 60)),
                Spot("owl", TreeX, -170, 400, 500,
                    Owl(Feeling.Asleep),
                    Owl(Feeling.Asleep).Feels(Feeling.Surprised, .3f).Feels(Feeling.Happy, 1.6f)),
            ],
            ("Find the helicopter. It can stop in the sky.", "helicopter"),
            ("It's a windy day. Find the kite.", "kite"),
            ("It flies up to the moon. Find the rocket.", "rocket"),
            ("It's red and round. Find the balloon.", "balloon"),
            ("It sleeps all day. Who is it?", "owl"),
            ("It has two long wings. Find the plane.", "plane"));

        // Each call makes a new node, as the resting and the waking picture can't share one.
        static Node Owl(Feeling feeling) => Friend("owl", TreeX, Pose.Stand, .85f, -400).InAHole().Floating().Feels(feeling);
    }

    static Node OwlsTree(Mood hour)
    {
        // A mood that is neither evening nor night gets the day's white light and plain bark.
        var (light, bark, shade) = hour switch
        {
            Mood.Evening => ("#FFC6CE", "#A06A52", "#6A4238"),
            Mood.Night => ("#7C86D8", "#5E4668", "#2E2244"),
            _ => ("#FFFFFF", "#B07A52", "#754A34"),
        };
        // The hollow comes last so that trunk and crown don't cover it. Its 400 by 500 at y -170
        // is also the size and place of the owl's spot.
        return AsOne(
            Landscape(new(Place.Mountains, hour) { Without = Furnishing.All }, 1.4f, -200, 60),
            hour == Mood.Day ? null : Pic("🌕", 730, 300, 200).Floating(),
            Cut("M -390 560 C -280 440 -290 200 -260 -200 H 260 C 290 200 280 440 390 560 Z", 10, bark, shade).At(TreeX, 0),
            Near("crown", TreeX + 20, 400, 800).Lit(light),
            Oval(TreeX, -170, 400, 500, "#3A2118", "#5A3526").Edged(22, shade));
    }

    /// <summary>It hangs there, shakes itself free, and flies away over the mountains.</summary>
    static Node Freed(string name, Sprite picture, float x, float y, float size, float turned, Vector2 to) => Spot(name, x, y, size, size,
        Pic(picture, x, y, size).Floating().Turned(turned),
        Pic(picture, x, y, size).Floating().Turned(turned).Turns(turned + 14, .1f, .2f).Turns(turned, .3f, .2f).Moves(to.X, to.Y, .5f, 1.5f).Grows(name == "rocket" ? .4f : .75f, .5f, 1.5f).Sounds("fx:whoosh", .5f));
}
