/*
 * Builds three scenes of the lesson as trees of nodes: a snowfield where clothes have to be found,
 * a quiz in which animals throw clothes to friends who are cold, and ten washing lines on the way
 * home. Each scene method puts its tree together and returns it, and keeps nothing in fields
 * between calls. V5 also fills a C2_L01_V5 part, whose script later goes through lines and
 * pictures by index, so the lists of friends, answers, pictures and lines must stay in the same
 * order. The northern lights are registered under a name when the module loads, before a scene
 * asks for them.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Clothes all over the snow: blown away by day, on animals under the northern lights, and on the line at each stop of the way home.
public sealed partial class C2_L01
{
    const string NorthernLights = "northern lights";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so V5 can ask for the
    /// lights by name. For that it must stay static, without parameters, and internal or public.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheLights() => Sprite.Paint(NorthernLights, 1024, canvas =>
    {
        // The paint belongs to the layer and not to the strokes. All three bands gather on the
        // layer first, and blur and Screen act on them together when Restore lays it down. Screen
        // can only lighten what is below, so the night sky is never darkened by it.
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
        // These are functions because a picture is often needed twice: one cap waits in the snow
        // and another is carried off by the bird. A Node has one Parent, so each place needs a
        // node of its own.
        static Node Cap() => Pic("🧢", -740, 290, 260).Floating();
        static Node Snowman(string how) => Pic(how, -440, -130, 540).Floating();
        static Node Scarf() => Pic("🧣", -240, -150, 270).Floating();
        static Node Coat() => Pic("🧥", 220, 130, 310).Floating();
        static Node Glove(float x, float turned, float size = 170) => Pic("🧤", x, -60, size).Turned(turned).Floating();
        // The fox is upside down, and Above cuts off what lies below -260, so only the end with
        // the boots sticks out. The drift put with it at -280 covers the edge of that cut.
        static Node Legs() => Above(-260, InBoots(Friend("fox", 60, Pose.Stand, .85f, -20)).Turned(180));
        static Node Sledge() => Group("sledge", 800, -250, 0, 0, Pic("🛷", 0, -40, 340), Pic("🩳", 0, 70, 250));
        // The six names taught here come again in Living, and have to be spelled alike in both
        // lists. The first node in each Playing is what waits, so two things that wait together,
        // like the gloves, are bundled by AsOne; the nodes after it are for the answer.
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
                Friend("🐧", 530, Pose.Cheer, 1.15f, -330),
                Glove(300, -25, 260),
                Glove(760, 25, 260)).Nearer(1.6f, -60),
            // Somebody is in them.
            Playing("boots", 60, -170, 270, 280, AsOne(Legs(), Drift(60, -280, 800)),
                InBoots(Friend("fox", 60, Pose.Laugh, .8f, -350)).Feels(Feeling.Laughs)).Nearer(1.6f, 50),
            Playing("shorts", 800, -200, 290, 320, Sledge(), Sledge().Bobs(-190, -30, .1f, .45f), Friend("🐇", 800, Pose.Cheer, .55f, -110).Bobs(-190, -30, .1f, .45f)).Nearer(1.7f))
            .Lying(AsOne(
                Landscape(new(Place.Snow), 1.25f, 120, 60),
                Pic("scenery/fir snow", -740, -60, 800).Floating(),
                Pic("scenery/oak snow", 240, 80, 800).Floating(),
                Box(450, -160, 20, 150, 9, "#8A5A3C"),
                Box(610, -160, 20, 150, 9, "#8A5A3C"),
                Pic("scenery/fence snow", 540, -200, 620).Floating()));
        // SeenAlone must lie on "right" and not on the thing itself, since it takes its Parent for
        // the thing and the Parent above for the panel. While "right" is shown, the other things
        // have opacity 0 and the panel can't be touched. Both come back when it is hidden, because
        // IsTaken is left false here.
        foreach (var thing in scene["Panel"].Children) thing["right"].Add(new SeenAlone());
        return scene;

        // Each way is a piece of one long scarf, and the pieces have to meet: the first begins at
        // (-600, 210), and the second ends there.
        static Node RoundTheFir(string way) => Stroke(way, 56, "#FF4A5E", "#D9233F");
    }

    // Animals need no warm clothes. They only like them, and throw them to whoever is cold.
    public Node V5()
    {
        // The ground for whoever stands in this scene. It has to be a const: the static functions
        // below may read a constant, but can't capture a local variable.
        const float foot = -365;
        static Backdrop Frost(Place place) => new(place, Mood.Night | Mood.Snow);
        (string Who, string Line, string Glad, string Others, float Size, Backdrop Place)[] friends =
        [
            ("rabbit", "Brr! My long ears are cold!", "I have a cap! My ears are warm!", "cap coat", 1.25f, Frost(Place.Snow)),
            ("panda", "Brr! My hands are cold!", "I have gloves! Now I can throw snow!", "scarf gloves", 1.35f, Frost(Place.Forest)),
            ("owl", "Brr! My neck is cold!", "I have a scarf! What a lovely scarf!", "boots scarf", 1.35f, Frost(Place.Hills)),
            ("mouse", "Brr! My feet are cold and wet!", "I have boots! Hop, hop, hop!", "boots cap", 1.35f, Frost(Place.Street)),
            ("bear", "Brr! I'm cold, and I need something big!", "I have a coat! Come in, Mouse!", "gloves coat", 1.35f, Frost(Place.Farm)),
            ("fox", "I'm not cold! My legs are too warm.", "I have my shorts! Who wants to run, too?", "shorts scarf", 1.35f, Frost(Place.Station)),
        ];
        // One answer for each friend, by index. It must also be among the two things in that
        // friend's Others, because the animal that gives is found by comparing names: the panda
        // has "scarf gloves", and the answer is "gloves".
        string[] answers = ["cap", "gloves", "scarf", "boots", "coat", "shorts"];
        var part = new C2_L01_V5
        {
            initguide = "It's so cold! Can you help my friends?",
            rData = [.. friends.Select(f => new C2_L01_V5_RightData { str = f.Glad, aClip = Spoken(f.Glad, f.Who) })],
        };
        // An object initializer can't read what it has just set, so the clip for the opening line
        // is made afterwards.
        part.init_Clip = Spoken(part.initguide);
        // The opening is at 0, the six friends are at 1 to 6, and all together are at 7.
        // NextQuestion raises qIdx before it shows a picture, so question i needs objs[i + 1].
        // PutsOn looks for the child named "worn" and shows it with the answer; boots are not put
        // on at all, so the mouse's large pair there is what one sees. This list must be filled
        // before the pages, which take their nodes from it at once.
        part.objs =
        [
            View(new(Place.Snow, Mood.Night | Mood.Snow), 1.5f, 0, 60,
                WholeStage.Of(NorthernLights),
                Cold("bear", 330, 1.5f),
                Cold("rabbit", 720, 1.2f),
                Cold("mouse", 20, 1.1f),
                Friend("pip", -560, Pose.Beg, 1.35f, foot).Wears(Clothes.Scarf).Feels(Feeling.Worried)),
            .. friends.Select((f, i) => Later(Group(f.Who, Side(i) * 630, 0, 0, 0, Cold(f.Who, 0, f.Size), Later("worn", TooLarge(f.Who))))),
            Later(View(Frost(Place.Snow), 1.5f, 200, 60,
                WholeStage.Of(NorthernLights),
                Friend("rabbit", -310, Pose.Run, 1.05f, foot, wears: "🧢"),
                Friend("bear", 500, Pose.Run, 1.2f, foot).Wears(Clothes.Coat),
                Friend("panda", 90, Pose.Run, 1.05f, foot).Wears(Clothes.Gloves),
                Dressed(Friend("fox", -700, Pose.Run, 1.15f, foot), ["shorts"]),
                Friend("mouse", 800, Pose.Run, 1, foot))),
        ];
        // Others names both things on offer, the nearer to the middle first. For question 0 Side
        // is -1, so the rabbit is at -630, the cap at 110 and the coat at 640; for question 1 the
        // sides change. False sorts before true, so the right animal comes last and is drawn over
        // the other one, and so is what it throws.
        QuestionPage[] pages = [.. friends.Select((f, i) => new QuestionPage(f.Line, answers[i], View(f.Place, 1.5f, i % 3 * 300 - 300, 60,
        [
            i % 2 == 0 ? WholeStage.Of(NorthernLights) : null,
            part.objs[i + 1],
            .. f.Others.Split(' ').Select((thing, place) => Wearer(thing, thing == answers[i], -Side(i) * (110 + place * 530), Side(i) * 630)).OrderBy(spot => spot.Name == answers[i]),
        ])))];
        var scene = By(part, () => AskOnPages(Place.Snow, "pip", pages));
        // Set after By, so that this is the list the part ends up with. Here each friend asks for
        // themselves, while AskOnPages was given "pip" for every page.
        part.problems = [.. friends.Zip(answers, (f, answer) => f.Who.Asks(f.Line, answer))];
        // The friends' pictures already have a place on their pages. The first and the last belong
        // to no question, so without this ShowOnly would show nodes that are nowhere in the scene.
        foreach (var together in new[] { part.objs[0], part.objs[^1] }) scene.Add(together);
        return scene;

        // Whoever is cold comes now from the left and now from the right.
        static int Side(int question) => question % 2 * 2 - 1;

        // The fox asks for shorts because he is too warm, so he runs and lifts his knees instead
        // of trembling.
        static Node Cold(string who, float x, float size) => who == "fox"
            ? Friend(who, x, Pose.Run, size, foot).Does(Pose.Knees, 1)
            : Friend(who, x, Pose.Shoulders, size, foot).Feels(Feeling.Worried).Trembles(.4f).Trembles(2.6f);

        // Mouse stands in boots up to her chin, and there is room for her in Bear's coat.
        static Node TooLarge(string who) => who switch
        {
            "mouse" => AsOne(Pic("👢", -80, -210, 340).Floating(), Pic("👢", 90, -210, 340).Floating()),
            "bear" => Friend("mouse", -210, Pose.Wave, 1, foot),
            _ => AsOne(),
        };

        // Builds one animal with its thing at x, while `to` is where the cold friend stands. Only
        // the animal that gives gets something to play, so a wrong one just keeps its thing.
        static Node Wearer(string thing, bool gives, float x, float to)
        {
            Node Stands(string who, Pose pose, float size = 1.5f, float up = 0) => Friend(who, x, pose, size, foot + up);
            Node Thing(float up, float size, float aside = 0) => Pic(PictureOf(thing), x + aside, foot + up, size).Floating();
            Node Snowman(string how) => Pic(how, x, foot + 290, 600).Floating();
            // Moves the gloves by 90 towards the middle of the stage. At x = 110 they hang at -120
            // and 160, and at x = -640 at -690 and -410. The nearest place is 110 from the middle,
            // so the sign is never 0.
            var antlers = -90 * Math.Sign(x);
            // The first of each pair has the thing and the second is the same animal without it,
            // so that it is gone when it has been thrown. The chick waits 150 higher, standing in
            // two boots, and its second picture is back on the ground. Shorts have no case of
            // their own and come to the last one, the snowman.
            var (waits, plays) = thing switch
            {
                "cap" => (AsOne(Stands("🐧", Pose.Stand), Thing(565, 290)), Stands("🐧", Pose.Cheer)),
                "gloves" => (AsOne(Stands("🦌", Pose.Sit), Thing(690, 200, antlers - 140), Thing(690, 200, antlers + 140).Mirrored()), Stands("🦌", Pose.Cheer)),
                "scarf" => (AsOne(Stands("🦭", Pose.Sit), Scarf(x)), Stands("🦭", Pose.Cheer)),
                "boots" => (AsOne(Stands("🐥", Pose.Stand, 1.4f, 150), Thing(150, 330, -95), Thing(150, 330, 95)), Stands("🐥", Pose.Jump)),
                "coat" => (Stands("🐻‍❄️", Pose.Stand, 1.3f).Wears(Clothes.Coat), Stands("🐻‍❄️", Pose.Laugh, 1.3f)),
                _ => (AsOne(Snowman("snowman"), Thing(540, 320)), Snowman("snowman gasps")),
            };
            // The thing in flight is a new node. It starts at .1, needs .5 to reach the friend,
            // and leaves at .6, just as it arrives. If one of these times changes, the others must
            // follow.
            return Spot(thing, x, foot + 300, 480, 640, waits, gives ? [plays, Thing(300, 300).Moves(to, -60, .1f, .5f).Leaves(.6f)] : []);
        }

        // Drawn around 0 and only then moved to the seal's neck. The hanging end comes first, so
        // the loop lies over it.
        static Node Scarf(float x) => AsOne(
            Stroke("M 60 0 Q 90 90 70 190", 62, "#FF4A5E", "#D9233F"),
            Stroke("M -125 -40 Q 0 50 125 -40", 66, "#FF4A5E", "#D9233F")).At(x, foot + 310);
    }

    // Everything dries on the line, at each stop of the way home. Whatever is found is worn at once.
    public Node V8()
    {
        const float foot = -390;
        // Pegs hold it. Boots and shoes stand below the line, and what one wears two of is there twice.
        static Node Hangs(string name, float x, params IEnumerable<IPiece?> then)
        {
            // A negative y means that it stands on the ground and gets no pegs. The last number is
            // half the distance between the two of a pair, and 0 means a single piece: gloves hang
            // at x - 105 and x + 105, a coat just at x.
            var (y, size, apart) = name switch { "boots" => (-200, 350, 110), "shoes" => (-250, 280, 110), "gloves" => (95, 290, 105), "cap" => (130, 390, 0), _ => (85, 400, 0) };
            float[] sides = apart > 0 ? [-apart, apart] : [0];
            // `is var thing` always matches and only gives the picture a name, so that the right
            // glove can be mirrored. Boots and shoes are the same picture twice.
            return Spot(name, x, y, 420, 400, AsOne(
                [
                    .. sides.Select(side => Pic(PictureOf(name), x + side, y, size).Floating() is var thing && name == "gloves" && side > 0 ? thing.Mirrored() : thing),
                    .. y < 0 ? [] : new[] { -1, 1 }.Select(side => Box(x + side * (name == "cap" ? 30 : 75), 240, 24, 84, 9, "#FFD36B", "#E39A3B")),
                ]), then);
        }
        // The right one hangs between two others.
        static QuestionPage On(string line, string right, string one, string other, Backdrop stop, Node waits, params IPiece?[] then) => new(line, right, View(stop, 1.3f, 0, 60,
        [
            Cord("#B9683F", 10, new(-480, 290), new(230, 240), new(1000, 290)),
            waits,
            .. Among(right, line.Length, one, other).Select((name, i) => Hangs(name, -200 + i * 470, name == right ? [new Instead { of = waits }, .. then] : [])).OrderBy(spot => spot.Name == right),
        ]));
        // Whoever waits stands at -680, clear of the things, which hang at -200, 270 and 740.
        static Node Fox(Pose does, params string[] wears) => Dressed(Friend("fox", -680, does, 1.2f, foot).FacingRight(), wears);
        static Node Pip(Pose does, params string[] wears) => Dressed(Friend("pip", -680, does, 1.35f, foot).FacingRight(), wears);
        static Node Band(string way) => Stroke(way, 64, "#FF4A5E", "#D9233F");

        // On uses the node after the backdrop twice, in the view and as what Instead replaces, so
        // it has to be the same node in both. Whatever follows it goes only to the right thing.
        // Places are given before the right one is sorted to the end, so sorting changes what is
        // drawn on top, not where it hangs. Four stops are by day, three at dusk and three in the
        // dark, and a new one should keep to that order.
        var quiz = AskOnPages(Place.Snow, "pip",
            On("It's red, and it's very long.", "scarf", "cap", "coat", new(Place.Station, Mood.Snow), Pip(Pose.Ask),
                Band("M -680 60 Q -300 -120 100 60 T 1000 -40"), Pip(Pose.Cheer, "scarf"), Friend("🐧", 200, Pose.Cheer, 1, foot)),
            On("The sun is in my eyes!", "cap", "gloves", "boots", new(Place.Hills, Mood.Snow), AsOne(Fox(Pose.Eyes), Pic("☀️", -420, 380, 230)),
                Fox(Pose.Cheer, "cap"), Pic("☀️", -400, 340, 300).Floating().Turns(90, .1f, 1.4f)),
            On("Let's throw snow! My hands need …", "gloves", "scarf", "shorts", new(Place.Snow), Pip(Pose.Shoulders),
                Dressed(Friend("pip", -680, Pose.Throw, 1.35f, foot, "⚪").FacingRight(), ["gloves"]), Oval(-500, 60, 130, 130, "#FFFFFF", "#C9DBF2").Moves(-180, 60, .3f, .4f), Friend("fox", -60, Pose.Fall, 1.1f, foot).Feels(Feeling.Surprised)),
            On("It's snowing, and Fox wants these. Oh, Fox!", "shorts", "coat", "gloves", new(Place.River, Mood.Snow), Fox(Pose.PointUp),
                InShorts(Friend("fox", -560, Pose.Dance, 1.3f, -400)).Feels(Feeling.Laughs), Friend("🐧", 100, Pose.Laugh, 1.1f, foot)),
            On("One of them is Mouse's bed.", "boots", "cap", "shorts", Dusk(Place.Farm), Friend("mouse", -680, Pose.WakeUp, 1.4f, foot).Feels(Feeling.Tired),
                Friend("mouse", -570, Pose.Stand, 1.5f, -140, wears: "nightcap").Feels(Feeling.Asleep).Floating(), Pic("👢", -500, -190, 560).Floating().Wobbles(4, .2f).Wobbles(4, 1), Pic("💤", -330, 330, 200).Comes(.3f)),
            On("Mouse and Pip are in it, too!", "coat", "shoes", "scarf", Dusk(Place.Hills), Fox(Pose.Shoulders),
                InOneCoat().At(-480, -370).Sized(.8f).Wobbles(4, .2f).Wobbles(4, 1)),
            On("They are for my feet. Not in snow!", "shoes", "gloves", "cap", Dusk(Place.Street), Fox(Pose.Toes),
                Fox(Pose.Run), Pic("👟", -330, -350, 260).Floating().Moves(60, -350, .1f, 1.4f).Bobs(0, 70, .2f), Pic("👟", -560, -350, 260).Floating().Moves(-160, -350, .1f, 1.4f).Bobs(0, 70, .5f)),
            On("It goes round and round my neck.", "scarf", "boots", "shorts", Dark(Place.Forest), Friend("bear", -680, Pose.Shoulders, 1.25f, foot),
                Friend("bear", -560, Pose.Laugh, 1.3f, foot), Band("M -740 40 Q -560 -30 -380 40"), Band("M -750 -30 Q -560 -100 -370 -30"), Band("M -740 -100 Q -560 -170 -380 -100"), Band("M -700 40 Q -760 130 -710 250")),
            On("It's blue, and it's for my head.", "cap", "coat", "gloves", Dark(Place.Snow), Fox(Pose.Head),
                Fox(Pose.Stand, "cap"), AsOne(Enumerable.Range(0, 2).Select(i => Pic("🧢", -670, 330 + i * 90, 250).Floating().Comes(.2f + i * .3f))).Wobbles(5, .9f)),
            On("Only Fox's nose sticks out of it.", "coat", "shoes", "cap", Dark(Place.Garden), Fox(Pose.Shoulders),
                Friend("fox", -560, Pose.Stand, 1.25f, foot).OnFace(Pic("🧢", 0, 0, 0), -.2f, 1.15f), Pic("🧥", -560, -275, 760).Floating().Wobbles(4, .3f).Wobbles(4, 1)));
        // The last view asks nothing, so it isn't one of the pages but is handed over beside the
        // quiz.
        return WithCounter(quiz, View(Dark(Place.Station), 1.4f, -200, 60,
                Pic("🚂", 560, -60, 760),
                InOneCoat().At(-330, -350).Sized(.85f).Wobbles(3, .4f).Wobbles(3, 1.3f)))
            .Ends("pip", "All aboard! We're going home!");
    }
}
