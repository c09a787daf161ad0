using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Clothes all over the snow: blown away by day, on animals under the northern lights, and on the line in the garden.
public sealed partial class C2_L01
{
    const string NorthernLights = "northern lights";

    [ModuleInitializer]
    internal static void PaintTheLights() => Sprite.Paint(NorthernLights, 1024, canvas =>
    {
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(16, 40), BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(soft);
        foreach (var (way, color, width) in new[] { ("M -40 420 C 200 200 420 480 620 300 S 900 180 1080 330", "#3FF2B0A0", 120f), ("M -40 300 C 220 120 460 330 660 180 S 920 90 1080 200", "#6FB8FF90", 90), ("M 100 520 C 320 330 560 560 1080 430", "#C98BFF70", 80) })
            Drawn.Line(canvas, way, color, width);
        canvas.Restore();
    });

    // The wind has blown everything over the snow. But something is in it, or under it.
    public Node V2()
    {
        static Node Cap(float x = -740) => Pic("🧢", x, 290, 260).Floating();
        static Node Snowman(string how) => Pic(how, -440, -130, 540).Floating();
        static Node Scarf() => Pic("🧣", -240, -150, 270).Floating();
        static Node Coat() => Pic("🧥", 220, 130, 310).Floating();
        static Node Glove(float x, float turned) => Pic("🧤", x, -60, 170).Turned(turned).Floating();
        static Node Legs() => Above(-260, InBoots(Friend("fox", 60, Pose.Stand, .85f, -20)).Turned(180));
        static Node Sledge() => Group("sledge", 800, -250, 0, 0, Pic("🛷", 0, -40, 340), Pic("🩳", 0, 70, 250));
        var scene = HearAndTap(
        [
            Taught("cap", "It's a cap.", "What do you put on your head?"),
            Taught("coat", "It's a coat.", "It's big and warm. Where is the coat?"),
            Taught("scarf", "It's a long scarf.", "What goes round your neck?"),
            Taught("gloves", "I have two gloves.", "What do you put on your hands?"),
            Taught("boots", "I have boots for the snow.", "Where are my boots?"),
            Taught("shorts", "Oh! I have my shorts, too!", "Fox, where are your shorts?"),
        ], Place.Snow).Living(
            // Somebody has borrowed it.
            Playing("cap", -740, 290, 260, 230, Cap(), Friend("🐦", -740, Pose.Fly, .8f, 80).Moves(-420, 80, .1f, .7f), Cap().Moves(-420, 290, .1f, .7f)).Nearer(1.6f),
            Playing("coat", 220, 130, 270, 300, Coat(), Friend("🦉", 220, Pose.Cheer, .6f, 170), Coat().Wobbles(7, .1f).Wobbles(7, .7f)).Nearer(1.7f, 40),
            // It is much longer than anybody thinks.
            Playing("scarf", -240, -150, 270, 270, AsOne(Snowman("snowman"), Scarf()),
                RoundTheFir("M -600 210 Q -380 330 -240 190"),
                Snowman("snowman gasps"),
                Scarf(),
                RoundTheFir("M -900 190 Q -740 290 -600 210"),
                RoundTheFir("M -860 30 Q -740 130 -620 50"),
                RoundTheFir("M -820 -120 Q -740 -40 -660 -100")).Nearer(1.5f),
            Playing("gloves", 530, -60, 290, 240,
                AsOne(Glove(450, 8), Glove(610, -8)),
                Glove(450, 8).Bobs(56, 20, .1f, .15f).Bobs(56, 20, .45f, .15f),
                Glove(610, -8).Bobs(-56, 20, .1f, .15f).Bobs(-56, 20, .45f, .15f)).Nearer(1.8f),
            // Somebody is in them.
            Playing("boots", 60, -170, 270, 280, AsOne(Legs(), Drift(60, -280, 800)),
                InBoots(Friend("fox", 60, Pose.Laugh, .8f, -350)).Feels(Feeling.Laughs)).Nearer(1.75f, 60),
            Playing("shorts", 800, -200, 290, 320, Sledge(), Sledge().Bobs(-190, -30, .1f, .45f), Friend("🐧", 800, Pose.Cheer, .55f, -110).Bobs(-190, -30, .1f, .45f)).Nearer(1.7f))
            .Lying(AsOne(
                Landscape(new(Place.Snow), 1.25f, 120, 60),
                Pic("scenery/fir snow", -740, -60, 800).Floating(),
                Pic("scenery/oak snow", 240, 80, 800).Floating(),
                Box(450, -160, 20, 150, 9, "#8A5A3C"),
                Box(610, -160, 20, 150, 9, "#8A5A3C"),
                Pic("scenery/fence snow", 540, -200, 620).Floating()));
        foreach (var thing in scene["Panel"].Children) thing["right"].Add(new SeenAlone());
        return scene;

        static Node RoundTheFir(string way) => Stroke(way, 56, "#FF4A5E", "#D9233F");
    }

    // Animals need no warm clothes. They only like them.
    public Node V5()
    {
        (string Who, string Line, string Answer, string Glad)[] friends =
        [
            ("rabbit", "Brr! My long ears are cold!", "cap", "I have a cap! My ears are warm!"),
            ("panda", "Brr! My hands are cold!", "gloves", "I have gloves! Now I can throw snow!"),
            ("owl", "Brr! My neck is cold!", "scarf", "I have a scarf! What a lovely scarf!"),
            ("mouse", "Brr! My feet are cold and wet!", "boots", "I have boots! Hop, hop, hop!"),
            ("bear", "Brr! I'm cold, and I need something big!", "coat", "I have a coat! Come in, Mouse!"),
            ("fox", "I'm not cold! My legs are too warm.", "shorts", "I have my shorts! Who wants to run, too?"),
        ];
        var part = new C2_L01_V5
        {
            initguide = "It's so cold! Can you help my friends?",
            rData = [.. friends.Select(f => new C2_L01_V5_RightData { str = f.Glad, aClip = Spoken(f.Glad, f.Who) })],
        };
        part.init_Clip = Spoken(part.initguide);
        part.objs =
        [
            Group("opening", 0, 0, 0, 0, Friend("pip", -700, Pose.Beg, 1.2f, -380).Wears(Clothes.Scarf).Feels(Feeling.Worried)),
            .. friends.Select(f => Later(Group(f.Who, -640, 0, 0, 0, AsOne(Cold(f.Who)).At(640, 0), Later("worn", AsOne(new ComesNear { Zoom = 1.35f }, TooLarge(f.Who)).At(640, 0))))),
        ];
        static Node Takes(string thing, float x, float y, float size) => Pic(thing, x, y, size).Floating().Moves(-660, -60, .1f, .5f).Leaves(.6f);
        static Node Penguin(Pose pose) => Friend("🐧", -330, pose, .85f, -90);
        static Node Deer(Pose pose) => Friend("🦌", 30, pose, 1.05f, -85);
        static Node Polar(Pose pose) => Friend("🐻‍❄️", 420, pose, .85f, -105);
        static Node Seal(Pose pose) => Friend("🦭", -100, pose, 1, -370);
        static Node Chick(float x, Pose pose) => Friend("🐥", x, pose, .75f, -320);
        static Node Shorts() => Pic("🩳", 800, 210, 230).Floating();
        var scene = part.LooksFor(Place.Snow,
        [
            Landscape(new(Place.Snow, Mood.Night), 1.4f, 100, 140),
            WholeStage.Of(NorthernLights),
            Pic("scenery/ice", 120, -330, 1500).Floating(),
            .. part.objs,
        ],
        [
            Spot("cap", -330, 60, 240, 320, Penguin(Pose.Stand).Wears("🧢", 0), Penguin(Pose.Cheer), Takes("🧢", -330, 170, 160)),
            Spot("gloves", 30, 170, 280, 420, AsOne(Deer(Pose.Stand), Pic("🧤", -60, 350, 130).Floating(), Pic("🧤", 110, 350, 130).Floating()), Deer(Pose.Cheer), Takes("🧤", -60, 350, 130)),
            Spot("coat", 420, 130, 280, 400, Polar(Pose.Stand).Wears(Clothes.Coat), Polar(Pose.Laugh), Takes("🧥", 420, 80, 260)),
            Spot("shorts", 800, 60, 270, 480, AsOne(Pic("snowman", 800, 0, 460).Floating(), Shorts()), Pic("snowman gasps", 800, 0, 460).Floating(), Takes("🩳", 800, 210, 230)),
            Spot("scarf", -60, -240, 330, 230, AsOne(Seal(Pose.Stand), Pic("🧣", 40, -230, 190).Floating()), Seal(Pose.Cheer), Takes("🧣", 40, -230, 190)),
            Spot("boots", 480, -270, 330, 260,
                AsOne(Chick(410, Pose.Stand), Chick(570, Pose.Stand), Pic("👢", 410, -310, 200).Floating(), Pic("👢", 570, -310, 200).Floating()),
                Chick(410, Pose.Jump), Chick(570, Pose.Jump), Takes("👢", 410, -310, 200)),
        ]);
        part.problems = [.. friends.Select(f => f.Who.Asks(f.Line, f.Answer))];
        return scene;
    }

    static Node Cold(string who) => who == "fox"
        ? Friend(who, -700, Pose.Run, 1.05f, -370).Does(Pose.Knees, 1)
        : Friend(who, -700, Pose.Shoulders, 1.05f, -370).Feels(Feeling.Worried).Trembles(.4f).Trembles(2.6f);

    // Mouse stands in boots up to her chin, and there is room for her in Bear's coat.
    static Node? TooLarge(string who) => who switch
    {
        "mouse" => AsOne(Pic("👢", -770, -260, 260).Floating(), Pic("👢", -630, -260, 260).Floating()),
        "bear" => Friend("mouse", -520, Pose.Wave, .95f, -370),
        _ => null,
    };

    // Everything dries on the train while it goes home through the day.
    public Node V8()
    {
        static Node Coat() => Pic("🧥", -150, 130, 380);
        static Node Scarf() => Pic("🧣", -440, 180, 290);
        static Node Cap() => Pic("🧢", 170, 210, 240);
        static Node Glove(float x, float turned) => Pic("🧤", x, 190, 200).Turned(turned);
        static Node Shorts() => Pic("🩳", 790, 200, 310);
        static Node Boot(float x) => Pic("👢", x, -70, 220).Floating();
        static Node Shoe(float x) => Pic("👟", x, -90, 180).Floating();
        static Node Peeks(string who, float x, float size, float y) => Friend(who, x, Pose.Cheer, size, y).Bobs(0, 30, .1f, .3f);
        // Fox puts on whatever has been found.
        string[] asked = ["scarf", "cap", "gloves", "shorts", "boots", "coat", "shoes", "scarf", "cap", "coat"];
        var scene = new CardQuizPart().LooksFor(Place.Garden,
        [
            WithEachQuestion(new Backdrop[]
            {
                new(Place.Station, Mood.Snow), new(Place.Street, Mood.Snow), new(Place.Hills, Mood.Snow), new(Place.River, Mood.Snow),
                Dusk(Place.River), Dusk(Place.Farm), Dusk(Place.Snow), Dark(Place.Snow), Dark(Place.Forest), Dark(Place.Garden),
            }.Select((place, i) => Landscape(place, 1.3f, i % 2 * 200 - 100, 130))),
            Cord("#B9683F", 9, new(-930, 350), new(-480, 300), new(-100, 286), new(300, 290), new(700, 316), new(930, 350)),
            Box(-930, 60, 26, 620, 12, "#C98E5C"),
            Box(930, 60, 26, 620, 12, "#C98E5C"),
            Box(0, -230, 2000, 130, 30, "#F4606A", "#C22F45"),
            Box(0, -172, 2000, 26, 12, "#FFE7B8", "#F2BE74"),
            WithEachQuestion(Enumerable.Range(0, 10).Select(i => Dressed(Friend("fox", -790, i % 2 == 0 ? Pose.Point : Pose.Ask, .82f, -170), asked[..i]))),
        ],
        [
            Playing("scarf", -440, 180, 280, 270, Scarf(),
                Stroke("M 0 0 C -40 120 60 170 20 300 S 120 420 60 520", 60, "#FF4A5E", "#D9233F").At(-490, 110),
                Scarf().Wobbles(10, .1f)).Nearer(1.4f, -60),
            Playing("coat", -150, 130, 340, 360, Coat(),
                Peeks("🐁", -230, .7f, 180), Peeks("🐥", -70, .8f, 190), Peeks("fox", -150, .6f, 110),
                Coat().Wobbles(5, .1f)).Nearer(1.5f, 40),
            Playing("cap", 170, 210, 240, 200, Cap(), Cap().Bobs(0, 60, .1f).Turns(360, .1f, .6f)).Nearer(),
            Playing("gloves", 480, 190, 300, 230,
                AsOne(Glove(405, 8), Glove(555, -8)),
                Glove(405, 8).Bobs(46, 0, .1f, .15f).Bobs(46, 0, .45f, .15f).Bobs(46, 0, .8f, .15f),
                Glove(555, -8).Bobs(-46, 0, .1f, .15f).Bobs(-46, 0, .45f, .15f).Bobs(-46, 0, .8f, .15f)).Nearer(),
            Playing("shorts", 800, 200, 250, 250, Shorts(), Shorts().Wobbles(24, .1f).Wobbles(24, .8f)).Nearer(),
            Playing("boots", 205, -70, 330, 230,
                AsOne(Boot(135), Boot(275)),
                Friend("mouse", 105, Pose.Wave, .8f, -80),
                Boot(135),
                Boot(275).Bobs(0, 60, .1f)).Nearer(1.6f, 60),
            Playing("shoes", 660, -90, 330, 180,
                AsOne(Shoe(580), Shoe(740)),
                Shoe(580).Bobs(0, 70, .1f, .2f).Bobs(0, 70, .9f, .2f),
                Shoe(740).Bobs(0, 70, .5f, .2f).Bobs(0, 70, 1.3f, .2f)).Nearer(),
        ],
            ("It's red, and it's very long.", "scarf"),
            ("The sun is in my eyes!", "cap"),
            ("Let's throw snow! My hands need …", "gloves"),
            ("It's snowing, and Fox wants these. Oh, Fox!", "shorts"),
            ("One of them is Mouse's bed.", "boots"),
            ("Mouse and Pip are in it, too!", "coat"),
            ("They are for my feet. Not in snow!", "shoes"),
            ("It goes round and round my neck.", "scarf"),
            ("It's blue, and it's for my head.", "cap"),
            ("Only Fox's nose sticks out of it.", "coat"));
        return Closing(scene.In(Mood.Snow), Grows.Train);
    }
}
