/*
 * Lays a find-it game over one hillside whose sky darkens as the questions go on. Kite and Flying
 * turn words into letter kites, and Things adds five objects; together they are what can be
 * touched. A target has one look before it is found and another after, so some drawings are built
 * twice. OwnKite shows the score as bows on a tail, and a closing page flies the friends away.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Kites with letters over the hills, from noon until the moon shines.
public sealed partial class C1_L21
{
    public Node V8()
    {
        var part = new C1_L21_V8();
        // Being an array, this holds nodes that are built once, so those wired to ClickItem are
        // the ones placed in the scene. The names they get, such as M or orange, are the answers
        // given to Ask.
        Node[] things = [.. Words.Select(Kite), .. Things()];
        foreach (var thing in things) thing.Calls(part.ClickItem);
        part.problems =
        [
            Ask("I see an M. Do you?", "M"),
            Ask("It's round, and it grows on trees.", "orange"),
            Ask("k, k, kite! Where is the K?", "K"),
            Ask("Achoo! Where is my kite?", "nose"),
            Ask("What letter is round?", "O"),
            Ask("It's dark! Turn it on!", "light"),
            Ask("I see an N. Touch it!", "N"),
            Ask("It has a tail, and it flies.", "kite"),
            Ask("l, l, light! What letter is it?", "L"),
            Ask("It's white. Thank you, Cow!", "milk"),
        ];
        // Questions count from 0: 0 to 2 are by day, 3 and 4 in the evening, 5 to 9 at night.
        // Night begins with the lamp question, so reordering the problems means moving these
        // limits.
        static Mood Hour(int question) => question < 3 ? Mood.Day : question < 5 ? Mood.Evening : Mood.Night;
        // In the end it lifts her up, and Fox holds on to her feet.
        var flight = Group("flight", 0, -520, 0, 0,
        [
            Friend("fox", 0, Pose.Cheer, .75f, -380).Feels(Feeling.Surprised),
            Friend("pip", 0, Pose.Cheer, 1, 15).Feels(Feeling.Happy),
            Cord(Color.White, 6, new(95, 330), new(180, 400), new(230, 480)),
            Pic("🪁", 240, 500, 330),
            .. Enumerable.Range(0, 10).Select(i => Pic("🎀", 370 + MathF.Sin(i * .8f) * 36, 350 - i * 56, 90)),
        ]);
        // The first move lifts the group from y -520 to -60, and the other three let it hover
        // between -90 and -50. They follow without a gap, at .3, 2.1, 3 and 3.9.
        flight.Moves(-60, -60, .3f, 1.8f).Moves(0, -90, 2.1f, .9f).Moves(-60, -50, 3, .9f).Moves(0, -80, 3.9f, .9f);
        // Makes ten backdrops for ten questions, and OwnKite has ten bows. Another question needs
        // both ranges to grow.
        return On(Place.Hills, WithCounter(Scene(part,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => Landscape(new(Place.Hills, Hour(i)), 1.2f, 0, 40))),
                Near("oak", 790, 60, 860),
                .. things,
                part.wrongSign = WrongSign(180),
                OwnKite(),
            ]), part,
            Page(Place.Hills,
                new Confetti(),
                Stretched("scenery/lawn from above", 0, 0, 1960, 1120),
                Near("crown", -780, 260, 320),
                Near("crown", 800, -330, 300),
                Cow(-640, -380, .5f, Pose.Wave).Feels(Feeling.Surprised).Looks(8, -8),
                Friend("mouse", 560, Pose.Cheer, .6f, -300).Looks(-8, -8),
                Near("small cloud", -420, 60, 520),
                flight,
                Near("cloud", 640, 90, 640)))).Ends("pip", "Wow! We can fly! Hold on, Fox!");
    }

    // Each right answer ties a bow to its tail.
    static Node OwnKite() => AsOne(
    [
        Friend("pip", -830, Pose.Hold, .95f, -380),
        Cord(Color.White, 5, new(-780, -170), new(-745, 60), new(-690, 250)),
        Pic("🪁", -700, 300, 250),
        .. Enumerable.Range(0, 10).Select(i => Group("bow", -600 + MathF.Sin(i * .8f) * 26, 175 - i * 45, 70, 70,
            new WithAnswer { Answer = i + 1 },
            Pic("🎀", 0, 0, 74))),
    ]);

    /// <summary>Its letter stands on a kite in the wind. When it is found it turns a somersault.</summary>
    static Node Kite(Word word, int i)
    {
        // The kites are 225 apart and alternate in height: the first is at (-400, 290), the second
        // at (-175, 160).
        var (x, y) = (-400 + i * 225f, i % 2 == 0 ? 290f : 160f);
        // Flying is called twice because the looks before and after are separate nodes. Only the
        // second has the full turn, from .1 to 1.
        return Spot(Letter(word), x, y, 230, 250, Flying(word, i, x, y), Flying(word, i, x, y).Turns(360, .1f, .9f));
    }

    static Node Flying(Word word, int i, float x, float y)
    {
        var colour = Balloons.Colours[i];
        // The pieces run from back to front: tail, cloth, stick, letter. Only the cloth is turned
        // by 45 degrees, so the letter stays upright. The tail's 14 points go down from y -110 to
        // -227.
        return Group("flying", x, y, 0, 0,
            Cord(colour.Darker(.15f), 9, Enumerable.Range(0, 14).Select(at => new Vector2(MathF.Sin(at * .9f) * 16, -110 - at * 9))),
            Box(0, 0, 168, 168, 22, colour.Lighter(.2f), colour).Turned(45),
            Cord(Color.White.Fade(.6f), 5, new(0, 110), new(0, -110)),
            Text(Letter(word), 140, 0, 0, 200, 200, Color.White, weight: 800));
    }

    // They are where they belong: in a tree, on a cloth, behind a fence.
    static IEnumerable<Node> Things()
    {
        static Node Lamp(Color light)
        {
            var lamp = Pic("💡", 620, -80, 200).Floating().Lit(light);
            // A negative height scale turns the bulb upside down, so that it hangs from its cord.
            lamp.Scale = new(1, -1);
            return AsOne(Cord("#FFF6D8", 6, new(620, 130), new(620, -10)), lamp);
        }

        static Node Sniffs(Feeling feels) => AsOne(Cow(60, -470, .95f).Feels(feels), Near("bush", 60, -330, 600));
        // The ring only marks the nose. It is not touchable, so it takes no touch meant for the
        // spot around it.
        static Node Ring() => Group("ring", 45, -102, 190, 110, new Shape { Oval = true, Color = Color.Clear, Border = 12, BorderColor = Color.Red, Touchable = false });
        // Where Spot gets several nodes, the first is the look before and the rest are the look
        // after, so what should remain, such as the cloth or the roses, is listed again. The roses
        // come after the kite at first and before it later, which brings the kite out in front.
        // The orange lands at .1 + .5 = .6, just as the mouse comes.
        return
        [
            Spot("orange", PictureOf("orange"), 800, 190, 190, orange => orange.Moves(800, -220, .1f, .5f), Friend("mouse", 800, Pose.Eat, .7f, -420).Comes(.6f)),
            Spot("light", 620, -70, 190, 230, Lamp("#8C86B4"), Pic("soft light", 620, -90, 620).Floating(), Lamp(Color.White)),
            Spot("nose", 60, -50, 330, 330, AsOne(Sniffs(Feeling.None), Ring()), Sniffs(Feeling.Sneezes), Pic("🪁", 40, -70, 200).Moves(240, 0, .8f, .5f)),
            Spot("kite", -370, -130, 230, 250, AsOne(Pic("🪁", -370, -110, 260), Near("roses", -390, -270, 360)), Near("roses", -390, -270, 360), Pic("🪁", -370, -110, 260).Moves(-430, 10, .1f, .8f)),
            Spot("milk", 400, -240, 190, 230, AsOne(Oval(400, -335, 380, 70, "#FF9FB4"), Pic("🥛", 400, -225, 230)), Oval(400, -335, 380, 70, "#FF9FB4"), Friend("🐈", 400, Pose.Hold, .75f, -340, "glass of milk")),
        ];
    }
}
