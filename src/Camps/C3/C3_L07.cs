using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Monkey swings from tree to tree. The last bridge has teeth!</summary>
public sealed partial class C3_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Through the jungle", "🌴");

    public override Place[] Places => [Place.Jungle, Place.River, Place.Jungle, Place.River, Place.Jungle, Place.Jungle, Place.Jungle, Place.Jungle];

    public override string[] Hosts => ["pip", "fox", "owl", "pip", "rabbit", "bear", "mouse", "🐵"];

    public override Word[] Words =>
    [
        new("lion", "lion sits", "The lion can say: Roar!", "Who can say: Roar?"),
        new("giraffe", "🦒", "The giraffe has a long neck.", "Who has a very long neck?"),
        new("hippo", "🦛", "The hippo is big, and it loves water.", "Who is big and round, and loves water?"),
        new("crocodile", "🐊", "The crocodile has lots of teeth.", "Who is long and green, and has lots of teeth?"),
        new("parrot", "🦜", "The parrot can fly and speak.", "Who can fly, and say hello?"),
        new("jungle", "place Jungle"),
    ];

    public override Phrase[] Phrases => ["I can see a giraffe.", "Where is the crocodile?", ("In the river.", "🏞️"), "Can a hippo run?"];

    public override Phrase[] Tale => ["Monkey swings from tree to tree to visit Parrot.", "There is only the river now, and a bridge.", "The bridge has teeth!"];

    static Node Pond(float x, float y, float width, float height) => Scenic.Oval(x, y, width, height, "#58BFFF", "#3FA6EE");

    // The whole jungle is at the lake, from morning until night, and everybody does what can only be done there.
    public Node V8()
    {
        static Node Palms() => AsOne(Pic("🌴", 560, 190, 560), Pic("🌴", 860, 200, 620), Pic("🌴", 710, 130, 560));
        static Node InTheWater(Node who, float x, float y, float size) => AsOne(who, Near("swell", x, y, size));
        Mood[] day = [Mood.Day, Mood.Day, Mood.Day, Mood.Rain, Mood.Rain, Mood.Evening, Mood.Evening, Mood.Evening, Mood.Night, Mood.Night];
        var jungle = Closing(new CardQuizPart().LooksFor(Place.Jungle,
            [
                WithEachQuestion(day.Select(hour => Page(new Backdrop(Place.Jungle, hour)))).Fill(),
                Pond(340, -300, 1250, 250),
            ],
            [
                Playing("jungle", 730, 230, 460, 360,
                    Palms(),
                    [Palms().Bobs(0, 30, .1f), .. new[] { 480, 640, 800 }.Select((x, i) => Pic("blue butterfly walks", x, 130, 170).Floating().Comes(.1f + i * .2f).Moves(x - 60 + i * 60, 400, .2f + i * .2f, 1.3f))]),
                Playing("elephant", 770, -50, 400, 400,
                    Pic("elephant stands", 770, -50, 540),
                    Pic("elephant sprays", 770, -50, 540),
                    Pic("💦", 470, 200, 230).Comes(.1f).Moves(330, 130, .2f, .5f).Sounds("fx:splash", .2f)),
                // She looks into the clouds.
                Playing("giraffe", -250, 90, 420, 620,
                    Pic("giraffe stands", -250, 90, 760),
                    Pic("giraffe stands talking", -250, 90, 760).Grows(1.2f, 0, .5f),
                    Pic("☁️", -330, 400, 330).Floating().Comes(.3f)),
                Playing("monkey", 90, 250, 260, 360,
                    Pic("hanging monkey/waves", 90, 350, 640).Floating(),
                    Pic("hanging monkey/holds", 90, 350, 640).Floating().Wobbles(18, 0, .4f).Wobbles(18, .8f, .4f),
                    Pic("🍌", 90, 130, 150).Floating().Comes(.1f)),
                Playing("parrot", 360, 200, 230, 260,
                    Pic("parrot flies", 360, 200, 390).Floating(),
                    Pic("parrot laughs", 360, 200, 390).Floating().Moves(560, 330, 0, .5f).Moves(200, 380, .5f, .6f).Moves(360, 200, 1.1f, .5f).Sounds(Spoken("Hello!", "mouse"), .1f)),
                Playing("hippo", 230, -130, 400, 300,
                    InTheWater(Pic("hippo stands", 230, -110, 460), 230, -260, 560),
                    Pic("hippo jumps", 230, -110, 460).Moves(230, 90, 0, .3f).Moves(230, -110, .3f, .3f),
                    Near("swell", 230, -260, 560),
                    Pic("splash", 230, -150, 640).Comes(.6f).Sounds("fx:splash", .6f)),
                Playing("lion", -260, -190, 320, 330,
                    Pic("lion sits", -260, -170, 430),
                    Pic("lion waves", -260, -170, 430).Grows(1.25f, 0, .3f).Sounds(Spoken("Roar!", "dad"), .1f)),
                Playing("crocodile", 560, -290, 480, 220,
                    InTheWater(Pic("crocodile lies", 560, -210, 560), 560, -400, 620),
                    Pic("crocodile lies", 560, -210, 560).Bobs(0, 60, .1f).Bobs(0, 60, .7f),
                    Pic("duck jumps", 660, -60, 210).Comes(.1f).Bobs(0, 90, .2f).Bobs(0, 90, .8f),
                    Near("swell", 560, -400, 620)),
            ],
            ("Whose neck is as long as a ladder?", "giraffe"),
            ("Whose hair looks like the sun?", "lion"),
            ("Don't walk on this green bridge! Who is it?", "crocodile"),
            ("Who can say your name, and fly away?", "parrot"),
            ("Can a hippo run? Yes! Find him.", "hippo"),
            ("Who hangs by his tail, and likes bananas?", "monkey"),
            ("So many trees! Where do we all live?", "jungle"),
            ("Whose nose is as long as an arm?", "elephant"),
            ("He is a very big cat. Roar!", "lion"),
            ("She is red, yellow and blue.", "parrot")), Grows.Tree);
        jungle["growing"].Sized(1.6f).Position = new(-780, -330);
        return jungle
            .Ends("rabbit", "The tree is awake. Hello, Monkey!")
            .Farewell(([("🐵", "Good night, Parrot! Good night, jungle!")],
                View(new(Place.Jungle, Mood.Night), 1.3f, 0, 60,
                    Pic("🌕", 600, 300, 300),
                    Pic("giraffe sleeps", 560, 60, 900),
                    Pic("lion sleeps", 0, 30, 800),
                    Pic("parrot sleeps", -70, 160, 300).Floating(),
                    Pic("tufts", 0, -360, 1900).Lit("#7C86D8"),
                    Friend("🐵", -600, Pose.Wave, 1.1f, -400).Does(Pose.Sleep, 2.5f),
                    Pic("💤", 130, 330, 170).Comes(1.2f))))
            .Speaks("🐵", with: "rabbit");
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        // A hole in the leaves, through which only a bit of somebody is seen.
        static void Bit(string of, params Node[] pieces) => Sprite.Paint($"bit of the {of}", 512, () => Group("", 0, 0, 500, 500,
        [
            Group("hole", 0, 0, 390, 390, new Mask { Radius = 195 }, Group("", 0, 0, 500, 500, [Pic("place Jungle", 0, 0, 900), .. pieces])),
            .. Enumerable.Range(0, 14).Select(i => MathF.SinCos(i * MathF.Tau / 14)).Select((at, i) =>
                Pic("🍃", at.Cos * 205, at.Sin * 205, 120 + i % 3 * 16).Turned(i * 360 / 14f + i % 2 * 50)),
        ]));

        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, pieces));

        Picture("lion holds a plate", Pic("lion holds", 0, 0, 500), Pic("plain-bowl", -10, -100, 190));
        Picture("giraffe eats leaves", Pic("giraffe stands talking", 30, 0, 500), Pic("🌿", -120, 90, 130));
        Picture("hippo splashes", Pic("splash", 0, -90, 500), Pic("hippo jumps", 0, 30, 400));
        Picture("crocodile snaps", Pic("crocodile stands talking", 0, 0, 500));
        Picture("parrot sings", Pic("parrot laughs", 30, -30, 430), Pic("🎶", -170, 160, 170));
        Picture("large sun", Scenic.Oval(0, 0, 500, 500, "#FFF6C8", "#FFD65C"));
        Bit("lion", Pic("lion sits", 300, -330, 1300));
        Bit("giraffe", Pic("🦒", 130, 60, 1500));
        Bit("hippo", Pic("🦛", -260, 30, 1100), Pond(0, -230, 800, 240));
        Bit("crocodile", Pic("🐊", 330, -60, 1300));
        Bit("parrot", Pic("🦜", -230, 130, 1250));
    }
}
