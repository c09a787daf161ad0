/*
 * Builds a shadow game around a campfire and a game of hide-and-seek with the same five animals.
 * V6 keeps its animals in one table and takes the shadows, their homes and the dances from it,
 * while the words, riddles and Day views are separate lists in the same order. Rocks and Shadow
 * serve both the game and its closing picture, RoundTheFire. V7 gives each question a function
 * that draws the scene twice, hidden and found, where null stands for a piece left out. In the
 * hidden scenes the order of pieces matters, as with a lion listed before his bush.
 */
namespace Kestova.Camps;

public sealed partial class C3_L07
{
    // Around the fire at night everybody has a shadow on the rocks, and dances with it.
    public Node V6()
    {
        (string Who, string Dances, float X, float Size, Node Plays)[] dancers =
        [
            ("giraffe stands", "giraffe laughs", 410, 620, Pic("🎶", 170, 190, 130)),
            ("hippo stands", "hippo laughs", -745, 580, Pic("🥁", 130, -150, 190)),
            ("parrot stands", "parrot flies", 60, 500, Pic("🎵", 170, 170, 110)),
            (SittingLion, "lion waves", -395, 590, Pic("💨", -200, 30, 130).Mirrored().Sounds(Spoken("Roar!", "dad"), .1f)),
            ("monkey sits", "monkey jumps", 745, 520, Pic("🍌", -190, 170, 130)),
        ];
        // The spread makes the nodes once and keeps them. The same objects go into the scene and,
        // by index, into the Instead of each dance; a lazy Select would make new shadows each
        // time, and Instead would point at nodes that aren't in the scene.
        Node[] shadows = [.. dancers.Select(d => Shadow(d.Who, d.X, d.Size))];
        // Words, riddles, homes, dances and the Day views go together by position: giraffe, hippo,
        // parrot, lion, monkey. Adding or moving an animal means changing the dancers table, both
        // lists here and Day in the same way. Larger comes last because it reaches into homes that
        // the earlier calls have built.
        var scene = Shadows(
            [
                new("giraffe", "giraffe stands", "The giraffe can look over the trees.", ""),
                new("hippo", "hippo stands", "The hippo is in the water all day.", ""),
                new("parrot", "parrot stands", "The parrot is sleeping. Good night!", ""),
                Taught("lion", "The lion is lying in the warm sun."),
                new("monkey", "monkey sits", "Monkey is eating another banana.", ""),
            ], besides: ["🐘", "🦓"], riddles:
            [
                "The giraffe wants to dance. Where is her shadow?",
                "Now the hippo! Its shadow is big and round.",
                "The parrot can dance, too. Where is her shadow?",
                "Roar! Where is the lion's shadow?",
                "And Monkey! Now they are all dancing round the fire!",
            ])
            .ToldOn(Day())
            .In(Mood.Night)
            .InAScene("Look! Everybody has a shadow.", (-130, -205, .64f), [.. dancers.Select(d => (d.X, 130f, 340f))],
                [.. Rocks(), .. shadows, Pic("campfire", 800, -270, 330)])
            .ThenUsed([.. dancers.Select((d, i) => AsOne(
                new Instead { of = shadows[i] },
                Shadow(d.Dances, 50, d.Size, -130).Wobbles(6, .1f).Wobbles(6, .9f),
                Pic(d.Dances, -30, d.Size * .24f - 215, d.Size * .7f).Bobs(0, 40, .1f).Bobs(0, 40, .9f),
                d.Plays.Bobs(0, 30, .3f).Bobs(0, 30, 1)))]).Larger(1.4f);
        // The name is looked up by this exact spelling, here and in Larger, so it can't be changed
        // in one place alone. The closing picture is added once the whole chain is done.
        scene["excercise"].Add(Named("guests", Later(RoundTheFire())));
        return scene;
    }

    /// <summary>
    /// The height grows with the size so that the feet stay level: size 620 gives 200.4 and size
    /// 580 gives 183.6, and both are -60 once .42 of the size is taken off. In a dance, above is
    /// -130 and lowers the whole shadow.
    /// </summary>
    static Node Shadow(string of, float x, float size, float above = 0) => ShadowOf(of, size, .62f).At(x, above + size * .42f - 60);

    // The walls of a cave, without its door, in the light of the fire.
    static IEnumerable<Node> Rocks()
    {
        // x is half the width of 2976, so the two walls meet at 0. Change the width and both calls
        // must change with it.
        Node Wall(float x) => Stretched("scenery/cave", x, 230, 2976, 1674).Lit("#FFE8CC");
        // The second wall is mirrored so that the same edge of the picture lies on both sides of
        // the seam. The glows come after the walls to fall on them. Each call makes new nodes,
        // which lets the game and RoundTheFire both have rocks.
        return
        [
            Wall(-1488),
            Wall(1488).Mirrored(),
            Glow(0, 130, 2700).Lit("#FFB45A"),
            Glow(200, 60, 1900).Lit("#FFA53C"),
        ];
    }

    // Everybody comes near, and so do their shadows.
    static Node RoundTheFire() => View(Place.Jungle, Mood.Night, 1, 0, 0,
        AsOne(Rocks()),
        Shadow("lion waves", -190, 700).Wobbles(6, .3f).Wobbles(6, 1.2f),
        Shadow("giraffe laughs", 600, 650).Wobbles(-6, .3f).Wobbles(-6, 1.2f),
        Pic("parrot flies", 30, 230, 520).Bobs(0, 50, .3f).Bobs(0, 50, 1.2f),
        Pic("lion waves", -420, -50, 820).Floating().Bobs(0, 40, .3f).Bobs(0, 40, 1.2f),
        Pic("giraffe laughs", 400, -50, 760).Bobs(0, 40, .6f).Bobs(0, 40, 1.4f),
        Pic("campfire", 0, -200, 430),
        Pic("monkey waves", -790, -140, 680).Floating().Mirrored().Bobs(0, 60, .5f).Bobs(0, 60, 1.3f),
        Pic("hippo laughs", 780, -130, 720).Bobs(0, 30, .4f).Bobs(0, 30, 1.2f));

    /// <summary>
    /// One view for each animal, in the order of the dancers table, since ToldOn gets them as a
    /// plain array. The banana skins look scattered but are the same each time: the remainders give
    /// skin 1 the place -369, -270 and skin 5 the place -565, -330, with x kept from -640 to 639. A
    /// second row of nine follows the monkey, so that he sits among them.
    /// </summary>
    static Node[] Day() =>
    [
        View(Place.Jungle, 1.62f, 0, -330,
            Pic("☁️", -560, 260, 460),
            Pic("giraffe stands talking", 60, -200, 1500),
            Pic("red bird flies", 560, 330, 260),
            AsOne(new[] { -800, -480, 480, 800, -160, 170 }.Select((x, i) => Near("crown", x, -410 + i % 2 * 60, 560)))),
        View(Place.Jungle, Mood.Evening, 1.4f, 0, 60,
            Pic("☀️", 600, 330, 260).Moves(600, -100, .5f, 2).Leaves(2.3f),
            Pic("🌕", -560, 0, 260).Appears(1.5f).Moves(-560, 330, 1.5f, 1.5f),
            Bath(0, -180, 1300,
                Pic("hippo laughs", 0, 60, 950).Floating(),
                Pic("rubber-duck", 400, -30, 230)),
            Pic("🫧", -380, 130, 260).Moves(-420, 400, .5f, 3)),
        View(Place.Jungle, Mood.Night, 1.7f, 300, -260,
            Pic("🌕", 430, 130, 700),
            Near("bough", 0, -330, 1900),
            Friend(TheParrot, 60, Pose.Wave, 1.3f, -260, wears: "nightcap").Does(Pose.Sleep, 2),
            Pic("💤", 330, 380, 190).Comes(2.2f)),
        View(Place.Beach, 1.4f, 0, 100,
            Pic("☀️", 640, 330, 380).Grows(1.15f, .5f, 2),
            Pic("lion lies", 60, 60, 1250),
            Pic("🕶️", -190, -235, 410),
            Pic("🍹", -640, -230, 260)),
        View(Place.Jungle, 1.5f, -260, 20,
            AsOne(Enumerable.Range(0, 24).Select(i => Pic("banana-skin", -640 + i * 271 % 1280, -330 + i * 7 % 5 * 30, 230))),
            Pic("monkey holds", 0, 60, 1000),
            Pic("🍌", -20, -60, 330),
            AsOne(Enumerable.Range(0, 9).Select(i => Pic("banana-skin", -560 + i * 140, -370 + i * 3 % 4 * 22, 230)))),
    ];

    // Everybody plays hide-and-seek, and nobody is good at it.
    public Node V7() => MissingWords.Ask(new NamedHere(), Place.Jungle,
        new("This bush has a tail! Who is it?", "lion", "hippo, parrot", "<by=🦁>Roar! You can see me!", new(Place.Jungle), found => found
            ? [Pic("lion laughs", -60, 0, 950).Floating(), Seeker("laughs"), Pic("🍃", -190, 330, 130), Pic("🍃", 60, 300, 110)]
            : [Pic(SittingLion, 130, -50, 950).Floating(), Near("bush", 0, -130, 920), Seeker("gasps")]),
        new("This tree has a very long neck! Who is it?", "giraffe", "crocodile, hippo", "The giraffe! She's eating the tree.", new(Place.Jungle, Mood.Rain), found =>
        [
            Pic(found ? "giraffe stands talking" : "giraffe stands", 60, -20, 1000).Floating(),
            found ? Pic("🌿", -290, 50, 270).Wobbles(9, .2f).Wobbles(9, 1) : Near("crown", -90, 200, 620),
            found ? Pic("monkey laughs", 200, -25, 400) : Seeker("gasps"),
        ]),
        new("This tree is big and round! Who is it?", "hippo", "crocodile, parrot", "The hippo! That tree is too small.", new(Place.Jungle, Mood.Evening), found =>
        [
            found ? Pic("🌴", 130, 0, 900).Floating().Turned(24) : null,
            Pic(found ? "hippo laughs" : "hippo sits", 60, -30, 950).Floating(),
            found ? null : Pic("🌴", 30, -30, 900).Floating(),
            Seeker(found ? "laughs" : "gasps"),
        ]),
        new("This water has two eyes! Who is it?", "crocodile", "parrot, lion", "Snap! The crocodile can see you, too.", new(Place.River, Mood.Evening), found =>
        [
            Far(Mood.Evening).Sized(1.15f),
            Pic(found ? "crocodile laughs" : "crocodile stands", 60, found ? 60 : -150, found ? 1050 : 1300).Floating(),
            Water(-400, 420, Mood.Evening).Sized(1.15f),
            found ? Pic("monkey jumps", -560, 200, 480).Mirrored() : Pic("monkey gasps", -620, 60, 420),
        ]),
        new("This tree can say hello! Who is it?", "parrot", "lion, giraffe", "The parrot! She can't be quiet.", new(Place.Jungle, Mood.Night), found =>
        [
            found ? null : Pic("parrot stands", 330, 60, 720),
            Pic("🌳", 0, -60, 860),
            found ? AsOne(Pic("parrot laughs", 60, 130, 620), Says("Hello! Hello!", 480, 260, 420)) : Says("Hello!", -400, 230, 380),
            Seeker(found ? "laughs" : "gasps"),
        ]));

    /// <summary>
    /// V7 calls this anew for each drawing, mostly with "gasps" while the animal hides and "laughs"
    /// once it is found. The fixed place keeps him from jumping between the two; scenes where he
    /// climbs or leaps use their own Pic instead.
    /// </summary>
    static Node Seeker(string does) => Pic($"monkey {does}", -640, -130, 520).Floating().Mirrored();
}

/// <summary>
/// The file modifier keeps this class, and so the Larger extension, out of reach of other source
/// files.
/// </summary>
file static class Shadows
{
    /// <summary>Formed animals have much room around them in their pictures, and stand on one ground.</summary>
    public static Node Larger(this Node shadows, float by)
    {
        // Changes the pictures in the homes in place, so it can only work on a scene that already
        // has them.
        foreach (var home in shadows["excercise"]["homes"].Children)
        {
            // Relies on how a home is built: its first child must hold "face", and that must hold
            // "Image". A home without children would fail here.
            var image = home.Children[0]["face"]["Image"];
            // Multiplies the present scale, so a second call adds up: 1.4 twice gives 1.96.
            image.Scale *= by;
            // The exclamation mark only quiets the compiler; an image without a Picture would
            // throw here.
            image.Get<Picture>()!.Stands = true;
        }
        // The same node that came in, returned so that the call can end a chain.
        return shadows;
    }
}
