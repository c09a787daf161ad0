using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The vet comes to see the pets: q to v.</summary>
public sealed partial class C2_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Quiet, the vet is here!", "🐢");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Park,
        Place.Garden,
        Place.Street,
        Place.Laboratory,
        Place.Playground,
        Place.Hospital,
        Place.Bathroom,
    ];

    public override string[] Hosts => ["rabbit", "jun"];

    public override Word[] Words =>
    [
        new("pet", "🐾"),
        new("rabbit", "🐰"),
        new("snake", "🐍"),
        new("snail", "🐌"),
        new("turtle", "🐢"),
        new("vet", "👩🏻‍⚕️"),
    ];

    public override Phrase[] Phrases => ["I have a turtle.", "Do you have a pet?", "It's a snake."];

    static Node Vet(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null)
    {
        var vet = Friend("👩🏻‍⚕️", x, pose, size, y, holds);
        vet.Get<Actor>()!.Voice = "mum";
        return vet;
    }

    // Something swims in every third one.
    static Node Bubble(int i)
    {
        var (x, y, size) = (-400 + i * 389 % 1260, 230 + i * 113 % 200, 150 + i * 47 % 130);
        return AsOne(i % 3 == 1 ? Pic(i % 2 == 0 ? "🐠" : "🦆", x, y, size * .5f).Floating() : null, Pic("🫧", x, y, size));
    }

    // All pets sit in one large bath, and the vet has a towel.
    public Node V8()
    {
        const float water = -60;
        static Node Pet(string name, Sprite picture, float x, float size, params Node[] also)
        {
            Node Who() => Pic(picture, x, water + size * .3f, size);
            return Playing(name, x, water + size * .36f, size, size, Who(),
            [
                Who().Bobs(0, -150, .1f).Bobs(0, 70, .8f, .2f),
                Pic("💦", x - size * .3f, water + size * .75f, 130).Comes(.4f).Leaves(1.2f),
                .. also,
            ]).Nearer();
        }

        return Closing(new CardQuizPart().LooksFor(Place.Bathroom,
            [
                // It gets late, and there are more and more bubbles.
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => AsOne(
                [
                    Landscape(new(Place.Bathroom, i < 3 ? Mood.Day : i < 6 ? Mood.Evening : Mood.Night) { Without = Furnishing.All }, 1.1f),
                    .. Enumerable.Range(0, i + 2).Select(Bubble),
                ]))),
                Host(),
                Pic("scenery/long bath", 130, -130, 1320),
            ],
            [
                Pet("rabbit", PictureOf("rabbit"), -345, 330, Pic("🥕", -230, 200, 120).Comes(.3f)),
                Pet("snake", PictureOf("snake"), -90, 290, Pic("⚽", 20, 240, 100).Comes(.3f)),
                Pet("turtle", PictureOf("turtle"), 170, 320, Pic("👟", 290, 120, 120).Comes(.3f)),
                Pet("snail", PictureOf("snail"), 420, 310),
                Pet("cat", "🐱", 640, 230),
                Playing("vet", 865, -110, 210, 460, Vet(865, Pose.Stand, .74f), Vet(865, Pose.UseATelescope, .74f)),
            ],
            ("Oh! There's a carrot in my ear!", "rabbit"),
            ("She comes in a van and helps.", "vet"),
            ("t, t … She says good morning at night.", "turtle"),
            ("It's a snake! Where is it?", "snake"),
            ("s, s … It has a house on its back.", "snail"),
            ("v, v … She looks into your ears.", "vet"),
            ("I have a pet. It can hop!", "rabbit"),
            ("Shh! Open Mei's shoe. Who is in it?", "turtle"),
            ("Jun's ball is in its tummy!", "snake"),
            ("Bear has a pet. Go, go, go!", "snail"))
            .With(
                Pic("scenery/long bath front", 130, -130, 1320),
                Pic("🫧", -400, -50, 150),
                Pic("🫧", 700, -75, 110))
            .Bare(), Grows.Ship);
    }
}
