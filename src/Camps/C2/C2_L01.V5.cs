/*
 * Builds a game in which six friends each need one piece of clothing, and the player finds the
 * animal that can give it. V5 keeps friends and answers in two lists of the same order and makes
 * from them the clips, the figures in part.objs, the pages and the problems. The figures must come
 * first, because the pages take them out of part.objs by number. Cold makes the friend who waits,
 * Wearer an animal with something to give, and Side decides which half of the picture the friend
 * gets.
 */
namespace Kestova.Camps;

// Clothes on animals under the northern lights.
public sealed partial class C2_L01
{
    const string NorthernLights = "northern lights";

    [ModuleInitializer]
    internal static void PaintTheLights() => Sprite.Paint(NorthernLights, 1024, canvas =>
    {
        // Blur and Screen belong to the layer, so they act once, at Restore, on the three bands
        // together and not on each stroke. The blur is 40 downwards but only 16 sideways, which
        // draws the light out into curtains.
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(16, 40), BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(soft);
        // 120f makes the width a float for the whole array, as the whole numbers 90 and 80 convert
        // to it.
        foreach (var (way, color, width) in new[] { ("M -40 420 C 200 200 420 480 620 300 S 900 180 1080 330", "#3FF2B0A0", 120f),
            ("M -40 300 C 220 120 460 330 660 180 S 920 90 1080 200", "#6FB8FF90", 90), ("M 100 520 C 320 330 560 560 1080 430", "#C98BFF70", 80) })
            Drawn.Line(canvas, way, color, width);
        canvas.Restore();
    });

    // Animals need no warm clothes. They only like them, and throw them to whoever is cold.
    public Node V5()
    {
        const float foot = -365;
        static Backdrop Frost(Place place) => new(place, Mood.Night | Mood.Snow);
        (string Who, string Line, string Glad, string Others, float Size, Backdrop Place)[] friends =
        [
            ("rabbit", "Brr! My long ears are cold!", "I have a cap! My ears are warm!", "cap coat boots", 1.25f, Frost(Place.Snow)),
            ("panda", "Brr! My hands are cold!", "I have gloves! Now I can throw snow!", "scarf boots gloves", 1.35f, Frost(Place.Forest)),
            ("owl", "Brr! My neck is cold!", "I have a scarf! What a lovely scarf!", "boots scarf gloves", 1.35f, Frost(Place.Hills)),
            ("mouse", "Brr! My feet are cold and wet!", "I have boots! Hop, hop, hop!", "cap scarf boots", 1.35f, Frost(Place.Street)),
            ("bear", "Brr! I'm cold, and I need something big!", "I have a coat! Come in, Mouse!", "gloves coat cap", 1.35f, Frost(Place.Farm)),
            ("fox", "I'm not cold! My legs are too warm.", "I have my shorts! Who wants to run, too?", "shorts scarf boots", 1.35f, Frost(Place.Station)),
        ];
        // answers[i] belongs to friends[i], and it must also be one of the three words in Others,
        // or that page has no right thing.
        string[] answers = ["cap", "gloves", "scarf", "boots", "coat", "shorts"];
        var part = new C2_L01_V5
        {
            initguide = "It's so cold! Can you help my friends?",
            rData = [.. friends.Select(f => new C2_L01_V5_RightData { str = f.Glad, aClip = Spoken(f.Glad, f.Who) })],
        };
        part.init_Clip = Spoken(part.initguide);
        // Entry 0 is the opening, entries 1 to 6 are the friends in their order, and the last is
        // the ending. The pages count on this when they take part.objs[i + 1].
        part.objs =
        [
            View(Place.Snow, Mood.Night | Mood.Snow, 1.5f, 0, 60,
                WholeStage.Of(NorthernLights),
                Cold("bear", 330, 1.5f),
                Cold("rabbit", 720, 1.2f),
                Cold("mouse", 20, 1.1f),
                Friend("pip", -560, Pose.Beg, 1.35f, foot).Wears(Clothes.Scarf).Feels(Feeling.Worried)),
            .. friends.Select((f, i) => Later(Group(f.Who, Side(i) * 630, 0, 0, 0, Cold(f.Who, 0, f.Size), Later("worn", TooLarge(f.Who))))),
            Later(View(Frost(Place.Snow), 1.5f, 200, 60,
                WholeStage.Of(NorthernLights),
                Friend("rabbit", -310, Pose.Run, 1.05f, foot, wears: TheCap),
                Friend("bear", 500, Pose.Run, 1.2f, foot).Wears(Clothes.Coat),
                Friend("panda", 90, Pose.Run, 1.05f, foot).Wears(Clothes.Gloves),
                Dressed(Friend("fox", -700, Pose.Run, 1.15f, foot), ["shorts"]),
                Friend("mouse", 800, Pose.Run, 1, foot))),
        ];
        // The things get their places before they are sorted, so sorting changes only the order in
        // which they are added: the right one goes last, as false comes before true. For the
        // rabbit (i = 0, Side -1) they stand at x -170, 265 and 700, and she waits at -630. For
        // the panda all the signs turn round.
        QuestionPage[] pages = [.. friends.Select((f, i) => new QuestionPage(f.Line, answers[i], View(f.Place, 1.5f, i % 3 * 300 - 300, 60,
        [
            i % 2 == 0 ? WholeStage.Of(NorthernLights) : null,
            part.objs[i + 1],
            .. f.Others.Split(' ').Select((thing, place) => Wearer(thing, thing == answers[i], -Side(i) * (place * 435 - 170), Side(i) * 630)).OrderBy(spot => spot.Name == answers[i]),
        ])))];
        var scene = By(part, () => AskOnPages(Place.Snow, "pip", pages));
        part.problems = [.. friends.Zip(answers, (f, answer) => f.Who.Asks(f.Line, answer))];
        // Only the opening and the ending are added here, because the friends already stand inside
        // their pages.
        foreach (var together in new[] { part.objs[0], part.objs[^1] }) scene.Add(together);
        return scene;

        // Whoever is cold comes now from the left and now from the right.
        static int Side(int question) => question % 2 * 2 - 1;

        static Node Cold(string who, float x, float size) => who == "fox"
            ? Friend(who, x, Pose.Run, size, foot).Does(Pose.Knees, 1)
            : Friend(who, x, Pose.Shoulders, size, foot).Feels(Feeling.Worried).Trembles(.4f).Trembles(2.6f);

        // Mouse stands in boots up to her chin, and looks out between the buttons of Bear's coat.
        static Node TooLarge(string who) => who switch
        {
            "mouse" => AsOne(Pic(Boots, -80, -210, 340), Pic(Boots, 90, -210, 340)),
            "bear" => Pic(Role.Friends["mouse"].Head, 0, -90, 230),
            _ => AsOne(),
        };

        static Node Wearer(string thing, bool gives, float x, float to)
        {
            Node Stands(string who, Pose pose, float size = 1.5f, float up = 0) => Friend(who, x, pose, size, foot + up);
            Node One(Sprite picture, float up, float size, float aside = 0) => Pic(picture, x + aside, foot + up, size);
            Node Thing(float up, float size) => One(PictureOf(thing), up, size);
            // x is ±170, ±265 or ±700 and never 0, so the things hang 90 nearer to the middle on
            // both sides.
            var antlers = -90 * Math.Sign(x);
            var (waits, plays) = thing switch
            {
                "cap" => (AsOne(Stands("🐧", Pose.Stand), Thing(565, 290)), Stands("🐧", Pose.Cheer)),
                "gloves" => (AsOne(Stands("🦌", Pose.Sit), One(Gloves, 690, 200, antlers - 140), One(Gloves, 690, 200, antlers + 140).Mirrored()), Stands("🦌", Pose.Cheer)),
                "scarf" => (AsOne(Stands("🦭", Pose.Sit), Scarf(x)), Stands("🦭", Pose.Cheer)),
                "boots" => (AsOne(Stands("🐥", Pose.Stand, 1.4f, 150), One(Boots, 150, 330, -95), One(Boots, 150, 330, 95)), Stands("🐥", Pose.Jump)),
                "coat" => (Stands("🐻‍❄️", Pose.Stand, 1.3f).Wears(Clothes.Coat), Stands("🐻‍❄️", Pose.Laugh, 1.3f)),
                _ => (AsOne(Stands("🦌", Pose.Sit), One(Shorts, 680, 300, antlers)), Stands("🦌", Pose.Cheer)),
            };
            // Only the right one gets something to play. Its thing flies to where the friend
            // waits, and leaves at .6, which is .1 + .5, when the flight ends.
            return Spot(thing, x, foot + 300, 480, 640, waits, gives ? [plays, Thing(300, 300).Moves(to, -60, .1f, .5f).Leaves(.6f)] : []);
        }

        static Node Scarf(float x) => AsOne(
            Stroke("M 60 0 Q 90 90 70 190", 62, "#FF4A5E", "#D9233F"),
            Stroke("M -125 -40 Q 0 50 125 -40", 66, "#FF4A5E", "#D9233F")).At(x, foot + 310);
    }
}
