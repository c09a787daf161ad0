using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Clothes all over the snow: blown away by day, on animals under the northern lights, and on the line at each stop of the way home.
public sealed partial class C2_L01
{
    const string NorthernLights = "northern lights";

    [ModuleInitializer]
    internal static void PaintTheLights() => Sprite.Paint(NorthernLights, 1024, canvas =>
    {
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(16, 40), BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(soft);
        foreach (var (way, color, width) in new[] { ("M -40 420 C 200 200 420 480 620 300 S 900 180 1080 330", "#3FF2B0A0", 120f),
            ("M -40 300 C 220 120 460 330 660 180 S 920 90 1080 200", "#6FB8FF90", 90), ("M 100 520 C 320 330 560 560 1080 430", "#C98BFF70", 80) })
            Drawn.Line(canvas, way, color, width);
        canvas.Restore();
    });

    // The wind has blown everything over the snow. But something is in it, or under it.
    public Node V2()
    {
        static Node Cap() => Pic("🧢", -740, 290, 260).Floating();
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
            Playing("coat", 220, 130, 270, 300, Coat(), Friend("owl", 220, Pose.Cheer, .8f, -110).Wears(Clothes.Coat).Feels(Feeling.Happy).Floating()).Nearer(1.7f, 40),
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
                Dressed(Friend("pip", 530, Pose.Cheer, .7f, -290), ["gloves"]).Feels(Feeling.Happy)).Nearer(1.7f, -20),
            // Somebody is in them.
            Playing("boots", 60, -170, 270, 280, AsOne(Legs(), Drift(60, -280, 800)),
                InBoots(Friend("fox", 60, Pose.Laugh, .8f, -350)).Feels(Feeling.Laughs)).Nearer(1.6f, 50),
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
            .. friends.Select(f => Later(Group(f.Who, -640, 0, 0, 0, AsOne(Cold(f.Who)).At(640, 0), Later("worn", AsOne(new ComesNear { Zoom = 1.12f }, TooLarge(f.Who)).At(640, 0))))),
        ];
        static Node Takes(string thing, float x, float y, float size) => Pic(thing, x, y, size).Floating().Moves(-660, -60, .1f, .5f).Leaves(.6f);
        static Node Penguin(Pose pose) => Friend("🐧", -350, pose, 1, -90);
        static Node Deer(Pose pose) => Friend("🦌", 30, pose, 1.05f, -120);
        static Node Polar(Pose pose) => Friend("🐻‍❄️", 440, pose, .95f, -105);
        static Node Seal(Pose pose) => Friend("🦭", -100, pose, 1.1f, -370);
        static Node Chick(float x, Pose pose) => Friend("🐥", x, pose, .75f, pose == Pose.Stand ? -275 : -320);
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
            Spot("gloves", 30, 170, 280, 420, AsOne(Deer(Pose.Stand), Pic("🧤", -150, 375, 130).Floating(), Pic("🧤", 70, 395, 130).Mirrored().Floating()), Deer(Pose.Cheer), Takes("🧤", -150, 375, 130)),
            Spot("coat", 420, 130, 280, 400, Polar(Pose.Stand).Wears(Clothes.Coat), Polar(Pose.Laugh), Takes("🧥", 420, 80, 260)),
            Spot("shorts", 800, 60, 270, 480, AsOne(Pic("snowman", 800, 0, 460).Floating(), Shorts()), Pic("snowman gasps", 800, 0, 460).Floating(), Takes("🩳", 800, 210, 230)),
            Spot("scarf", -60, -240, 330, 230, AsOne(Seal(Pose.Stand), Pic("🧣", 40, -230, 190).Floating()), Seal(Pose.Cheer), Takes("🧣", 40, -230, 190)),
            Spot("boots", 470, -270, 330, 260,
                AsOne(Chick(380, Pose.Stand), Chick(540, Pose.Stand), Pic("👢", 380, -320, 210).Floating(), Pic("👢", 540, -320, 210).Floating()),
                Chick(380, Pose.Jump), Chick(540, Pose.Jump), Takes("👢", 380, -320, 210)),
        ]);
        part.problems = [.. friends.Select(f => f.Who.Asks(f.Line, f.Answer))];
        // Who is cold must be seen, too.
        return scene.With(new Approach { Enough = 1 });
    }

    static Node Cold(string who) => who == "fox"
        ? Friend(who, -730, Pose.Run, 1.2f, -370).Does(Pose.Knees, 1)
        : Friend(who, -730, Pose.Shoulders, 1.15f, -370).Feels(Feeling.Worried).Trembles(.4f).Trembles(2.6f);

    // Mouse stands in boots up to her chin, and there is room for her in Bear's coat.
    static Node? TooLarge(string who) => who switch
    {
        "mouse" => AsOne(Pic("👢", -770, -260, 260).Floating(), Pic("👢", -630, -260, 260).Floating()),
        "bear" => Friend("mouse", -520, Pose.Wave, .95f, -370),
        _ => null,
    };

    // Everything dries on the line, at each stop of the way home. Whatever is found is worn at once.
    public Node V8()
    {
        const float foot = -430;
        static Node Hangs(string name, float x, params IEnumerable<IPiece?> then)
        {
            // Two strings hold it. Shoes stand below the line.
            var y = name switch { "boots" or "shoes" => -250, "cap" => 150, _ => 95 };
            var strings = y < 0 ? null : AsOne(new[] { -55, 55 }.Select(side => Cord("#E8C48A", 9, new(x + side, y), new(x + side, 262))));
            return Spot(name, x, y, 400, 400, AsOne(strings, Pic(PictureOf(name), x, y, 390).Floating()), then);
        }
        // The right one hangs between two others.
        static QuestionPage On(string line, string right, string one, string other, Backdrop stop, Node waits, params IPiece?[] then) => new(line, right, View(stop, 1.3f, 0, 60,
        [
            Cord("#B9683F", 10, new(-480, 290), new(230, 240), new(1000, 290)),
            waits,
            .. Among(right, line.Length, one, other).Select((name, i) => Hangs(name, -200 + i * 470, name == right ? [new Instead { of = waits }, .. then] : [])).OrderBy(spot => spot.Name == right),
        ]));
        static Node Fox(Pose does, params string[] wears) => Dressed(Friend("fox", -680, does, 1.2f, foot).FacingRight(), wears);
        static Node Pip(Pose does, params string[] wears) => Dressed(Friend("pip", -680, does, 1.35f, foot).FacingRight(), wears);
        static Node Band(string way) => Stroke(way, 64, "#FF4A5E", "#D9233F");

        var quiz = AskOnPages(Place.Snow, "pip",
            On("It's red, and it's very long.", "scarf", "cap", "coat", new(Place.Station, Mood.Snow), Pip(Pose.Ask),
                Band("M -680 60 Q -300 -120 100 60 T 1000 -40"), Pip(Pose.Cheer, "scarf"), Friend("🐧", 200, Pose.Cheer, 1, foot)),
            On("The sun is in my eyes!", "cap", "gloves", "boots", new(Place.Hills, Mood.Snow), AsOne(Fox(Pose.Eyes), Pic("☀️", -420, 380, 230)),
                Fox(Pose.Cheer, "cap"), Pic("☀️", -400, 340, 300).Floating().Turns(90, .1f, 1.4f)),
            On("Let's throw snow! My hands need …", "gloves", "scarf", "shorts", new(Place.Snow), Pip(Pose.Shoulders),
                Pip(Pose.Throw, "gloves"), Oval(-500, 60, 130, 130, "#FFFFFF", "#C9DBF2").Moves(330, 60, .3f, .5f), Friend("fox", 400, Pose.Fall, 1.1f, foot).Feels(Feeling.Surprised)),
            On("It's snowing, and Fox wants these. Oh, Fox!", "shorts", "coat", "gloves", new(Place.River, Mood.Snow), Fox(Pose.PointUp),
                InShorts(Friend("fox", -560, Pose.Dance, 1.3f, -400)).Feels(Feeling.Laughs), Friend("🐧", 100, Pose.Laugh, 1.1f, foot)),
            On("One of them is Mouse's bed.", "boots", "cap", "shorts", Dusk(Place.Farm), Friend("mouse", -680, Pose.WakeUp, 1.4f, foot).Feels(Feeling.Tired),
                Friend("mouse", -570, Pose.Stand, 1.5f, -140, wears: "nightcap").Feels(Feeling.Asleep).Floating(), Pic("👢", -500, -190, 560).Floating().Wobbles(4, .2f).Wobbles(4, 1), Pic("💤", -330, 330, 200).Comes(.3f)),
            On("Mouse and Pip are in it, too!", "coat", "shoes", "scarf", Dusk(Place.Hills), Fox(Pose.Shoulders),
                InOneCoat().At(-400, -370).Sized(.8f).Wobbles(4, .2f).Wobbles(4, 1)),
            On("They are for my feet. Not in snow!", "shoes", "gloves", "cap", Dusk(Place.Street), Fox(Pose.Toes),
                Fox(Pose.Run), Pic("👟", -330, -350, 260).Floating().Moves(60, -350, .1f, 1.4f).Bobs(0, 70, .2f), Pic("👟", -560, -350, 260).Floating().Moves(-160, -350, .1f, 1.4f).Bobs(0, 70, .5f)),
            On("It goes round and round my neck.", "scarf", "boots", "shorts", Dark(Place.Forest), Friend("bear", -680, Pose.Shoulders, 1.25f, foot),
                Friend("bear", -560, Pose.Laugh, 1.3f, foot), Band("M -740 40 Q -560 -30 -380 40"), Band("M -750 -30 Q -560 -100 -370 -30"), Band("M -740 -100 Q -560 -170 -380 -100"), Band("M -400 -100 Q -330 -200 -390 -340")),
            On("It's blue, and it's for my head.", "cap", "coat", "gloves", Dark(Place.Snow), Fox(Pose.Head),
                Fox(Pose.Stand, "cap"), AsOne(Enumerable.Range(0, 2).Select(i => Pic("🧢", -670, 330 + i * 90, 250).Floating().Comes(.2f + i * .3f))).Wobbles(5, .9f)),
            On("Only Fox's nose sticks out of it.", "coat", "shoes", "cap", Dark(Place.Garden), Fox(Pose.Shoulders),
                Friend("fox", -560, Pose.Stand, 1.25f, foot).OnFace(Pic("🧢", 0, 0, 0), -.2f, 1.15f), Pic("🧥", -560, -275, 760).Floating().Wobbles(4, .3f).Wobbles(4, 1)));
        return WithCounter(quiz, View(Dark(Place.Station), 1.4f, -200, 60,
                Pic("🚂", 560, -60, 760),
                InOneCoat().At(-330, -350).Sized(.85f).Wobbles(3, .4f).Wobbles(3, 1.3f)))
            .Ends("pip", "All aboard! We're going home!");
    }
}
