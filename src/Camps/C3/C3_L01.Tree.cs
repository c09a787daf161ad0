using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// All that flies has landed in Owl's tree, and she sleeps.
public sealed partial class C3_L01
{
    const float TreeX = 40;

    public Node V4()
    {
        // It gets late, and with the night Owl wakes up.
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Evening, Mood.Night];
        return new CardQuizPart().LooksFor(Place.Mountains,
            [WithEachQuestion(hours.Select(OwlsTree))],
            [
                Freed("plane", PictureOf("plane"), 20, 380, 290, -40, new(1250, 600)),
                Freed("helicopter", PictureOf("helicopter"), -650, 190, 330, 0, new(-560, 230)),
                Freed("kite", "🪁", 330, 190, 280, 20, new(1250, 500)),
                Freed("rocket", PictureOf("rocket"), 730, -130, 380, 45, new(730, 900)),
                Freed("balloon", "🎈", -270, 150, 260, 0, new(-330, 900)),
                Spot("owl", TreeX, -190, 230, 300,
                    Owl(Feeling.Asleep),
                    Owl(Feeling.Asleep).Feels(Feeling.Surprised, .3f).Feels(Feeling.Happy, 1.6f)).Nearer(1.6f),
            ],
            ("Find the helicopter. It can stop in the sky.", "helicopter"),
            ("It's a windy day. Find the kite.", "kite"),
            ("It flies up to the moon. Find the rocket.", "rocket"),
            ("It's red and round. Find the balloon.", "balloon"),
            ("It sleeps all day. Who is it?", "owl"),
            ("It has two long wings. Find the plane.", "plane"));

        static Node Owl(Feeling feeling) => Friend("owl", TreeX, Pose.Stand, .5f, -330).InAHole().Floating().Feels(feeling);
    }

    static Node OwlsTree(Mood hour)
    {
        var (light, bark, shade) = hour switch
        {
            Mood.Evening => ("#FFC6CE", "#A06A52", "#6A4238"),
            Mood.Night => ("#7C86D8", "#5E4668", "#2E2244"),
            _ => ("#FFFFFF", "#B07A52", "#754A34"),
        };
        return AsOne(
            Landscape(new(Place.Mountains, hour), 1.4f, -200, 60),
            hour == Mood.Day ? null : Pic("🌕", 730, 300, 200).Floating(),
            Cut("M -330 560 C -220 440 -230 200 -210 -200 H 210 C 230 200 220 440 330 560 Z", 10, bark, shade).At(TreeX, 0),
            Near("crown", TreeX, 250, 1150).Lit(light),
            Oval(TreeX, -200, 230, 300, "#3A2118", "#5A3526").Edged(18, shade));
    }

    /// <summary>It hangs there, shakes itself free, and flies off.</summary>
    static Node Freed(string name, Sprite picture, float x, float y, float size, float turned, Vector2 to) => Spot(name, x, y, size, size,
        Pic(picture, x, y, size).Floating().Turned(turned),
        Pic(picture, x, y, size).Floating().Turned(turned).Turns(turned + 14, .1f, .2f).Turns(turned, .3f, .2f).Moves(to.X, to.Y, .5f, 1.5f).Sounds("fx:whoosh", .5f));
}
