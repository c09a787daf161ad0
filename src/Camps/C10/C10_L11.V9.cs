/*
 * Builds the lesson's closing round: ten picture questions about hair, then the robot's line and
 * Pip's good night at bedtime. V9 hands its pages to AskOnPages, wraps them in Closing and chains
 * Ends and Farewell onto the result. On each page the second argument is the answer, and it must
 * equal the name of one spot in that page's picture. Customer and Hair make such spots, and
 * InDisguise puts the drawing registered by Paint onto a figure's face. V2, V3 and V6 borrow
 * InDisguise, and V6 borrows Customer and Hair too, so changing them changes more than this round.
 */
namespace Kestova.Camps;

// Whoever is asked for comes in, as large as the mirror.
public sealed partial class C10_L11
{
    /// <summary>
    /// The runtime calls this before other code of the module runs, so the name "false nose" is
    /// known by the time InDisguise asks for it; the two spellings must stay equal. Sides -1 and 1
    /// mirror one half of the face. Paths count y downwards and Oval upwards, which is why the
    /// glass at 30 and its rim at -30 meet. The rim runs from 28 to 196, so its centre is 112 and
    /// its radius 84, fitting the 168 wide glass. It takes two half arcs, because one arc cannot
    /// close a circle.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("false nose", () =>
    [
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Oval(side * 112, 30, 168, 168, "#FFFFFF38", "#BFE6FF38"), Stroke($"M {Point(side * 28, -30)} A 84 84 0 0 1 {Point(side * 196, -30)} A 84 84 0 0 1 {Point(side * 28, -30)}", 26, "#3A3140", "#17121C"),
            Stroke($"M {Point(side * 40, -142)} Q {Point(side * 120, -196)} {Point(side * 204, -130)}", 46, "#5A3A28", "#3A2418"),
            Cut($"M 0 118 C {Point(side * 50, 84)} {Point(side * 120, 100)} {Point(side * 170, 168)} C {Point(side * 130, 196)} {Point(side * 50, 196)} 0 150 Z", 14, "#5A3A28", "#3A2418"),
        }),
        Stroke("M -30 -36 Q 0 -58 30 -36", 22, "#3A3140"), Oval(0, -44, 92, 132, "#FFC9A6", "#EE9A78"),
    ]);

    /// <summary>Glasses, a false nose and a moustache: one still sees who it is.</summary>
    static Node InDisguise(string who, float x, Pose pose, float size, float y = -420, Sprite? holds = null) => Friend(who, x, pose, size, y, holds).Behind(Pic("false nose", 0, 0, 0), .08f, .98f);

    /// <summary>
    /// Calls who twice: Pose.Stand gives the figure seen during the question, and does gives the
    /// first thing shown when it is found, followed by more. It takes a function rather than a node
    /// because the two figures are separate nodes in different poses. The caller writes x twice,
    /// here and inside the function; if the two differ, the figure no longer stands on its own
    /// spot.
    /// </summary>
    static Node Customer(string name, float x, Func<Pose, Node> who, Pose does, params IReadOnlyList<Node> more) => Spot(name, x, -70, 480, 640, who(Pose.Stand), [who(does), .. more]);

    // It lies there alone until somebody wears it.
    static Node Hair(string name, Sprite hair, float x, params IEnumerable<IPiece?> found) => Spot(name, x, -160, 460, 460, Pic(hair, x, -160, 440), found);

    // The last customers of the day.
    public Node V9()
    {
        // Shifts the salon along with the zoom: 1.2 puts it at x -120 and size 1.14, while 1.6
        // puts it at 120 and size 1.52, so pages in the same shop look different. The variable
        // feathered below must be made before the page, since the picture and the Instead in the
        // wig's spot have to name the same node; a second Friend("pip") would leave two Pips
        // standing. Each page has two spots, and Or brings two more pictures, neither of which may
        // fit the question.
        static Node Shop(float zoom, params IEnumerable<IPiece?> with) => View(Place.Shop, Mood.Day, 1, [Salon((zoom - 1.4f) * 600, zoom * .95f), .. with]);
        var feathered = Friend("pip", -640, Pose.Think, 1.15f, -410);
        return Closing(AskOnPages(Place.Shop, Hairdresser,
            new QuestionPage("Pip would like curls for one day. What does she need?", "wig",
                Shop(1.2f, feathered, Spot("scarf", -160, Pic("🧣", -160, -160, 400)), Hair("wig", Wig, 360, new Instead { of = feathered }, Friend("pip", 360, Pose.Cheer, 1.2f, -410).Wearing("curly #8A4B2A")))).Or(Straight, Ponytail),
            new QuestionPage("This customer has hair like the sea.", "wavy",
                View(Place.Beach, Mood.Day, 1.4f,
                    Customer("wavy", -140, pose => Friend("owl", -140, pose, 1.3f, -420).Wearing("wavy #3D9BFF"), Pose.Cheer, Pic("🐠", 130, 130, 200).Comes(.2f)),
                    Spot("straight hair", 560, Friend("mouse", 560, Pose.Stand, 1.3f, -420).Wearing("long #2B2F45")))).Or(Plait, Ponytail),
            new QuestionPage("It grows on his chin in the play.", "beard",
                View(Place.Theatre, Mood.Day, 1.3f,
                    Customer("beard", -100, pose => Friend("grandpa", -100, pose, 1.15f, -420).Wears("👑", 0).OnFace(Pic("false-beard", 0, 0, 0), .44f, 1), Pose.Laugh, Pic("🍲", 200, -260, 230).Comes(.2f)),
                    Spot("bald", 560, Friend(Bell, 560, Pose.Stand, 1.1f, -420)))).Or(Wig, Plait),
            new QuestionPage("It waves behind your head when you jump.", "ponytail",
                View(Place.Playground, Mood.Day, 1.5f, Spot("plait", -180, Friend("mouse", -180, Pose.Stand, 1.3f, -420).Wearing("plaits #C0392B")),
                    Hair("ponytail", Ponytail, 460, Friend("pip", 460, Pose.Jump, 1.15f, -420).Wearing("ponytail #FFC93C")))).Or(Wavy, Wig),
            new QuestionPage("It has a nose and a moustache, but nobody was born with it.", "disguise",
                View(Place.Street, Mood.Night, 1.2f,
                    Customer("disguise", -100, pose => InDisguise("bear", -100, pose, 1.3f, -410), Pose.Dance, Pic("🍯", 230, -270, 220).Comes(.2f)),
                    Spot("bald", 560, Friend(Bell, 600, Pose.Stand, 1.05f, -410)))).Or(Wig, Plait),
            new QuestionPage("He never pays for a haircut.", "bald",
                Shop(1.6f, Spot("curly hair", -330, Friend("pip", -330, Pose.Stand, 1.25f, -430).Wearing("curly #E5344B")), Customer("bald", 260, pose => Friend(Bell, 260, pose, .88f, -420), Pose.Cheer, Pic("🎩", 260, 180, 200).Comes(.3f)))).Or(Ponytail, Wavy),
            new QuestionPage("Lots of little springs! Boing!", "curly hair",
                View(Place.Playground, Mood.Day, 1.2f, Hair("curly hair", Wig, -100, Friend("panda", -100, Pose.Jump, 1.25f, -410).Wearing("curly #FF8A3D")),
                    Spot("straight hair", 560, Friend("pip", 560, Pose.Stand, 1.25f, -410).Wearing("long #8A4B2A")))).Or(Plait, Ponytail),
            new QuestionPage("You could use it as a ruler!", "straight hair",
                View(Place.Classroom, Mood.Day, 1.4f, Spot("wavy", -180, Friend("owl", -180, Pose.Stand, 1.2f, -420).Wearing("wavy #E5344B")), Customer("straight hair", 480, pose => Friend("pip", 480, pose, 1.3f, -420).Wearing("long #2B2F45"), Pose.Draw))).Or(Plait, Wig),
            new QuestionPage("Three parts, one ribbon!", "plait",
                Shop(1.3f,
                    Hair("plait", Plait, -120, Friend("mouse", -120, Pose.Dance, 1.45f, -420).Wearing("plaits #8A4B2A"), Pic("🎀", -120, 330, 190).Comes(.2f)),
                    Spot("ponytail", 560, Friend("pip", 560, Pose.Stand, 1.2f, -420).Wearing("ponytail #FFC93C")))).Or(Wavy, Wig),
            new QuestionPage("It has lots of teeth and likes hair.", "comb",
                Shop(1.5f, Spot("crocodile", -200, -100, 480, 560, Friend("🐊", -200, Pose.Stand, 1.3f, -390)), Spot("comb", 440, -40, 480, 700, Pic("🪮", 440, -60, 640), Friend("mouse", 440, Pose.Comb, 1.5f, -420).Wearing("curly #FFC93C")))).Or("🎀", "🪞")), Grows.Robot)
            .Ends(Hairdresser, "Even the robot would like a wig now!")
            .Farewell(([("pip happy", "Good night, wigs! Tomorrow I'm going to be bald again.")],
                View(Place.Bedroom, Mood.Night, 1.4f, Pic(Wig, 480, -150, 420), Friend("pip", -260, Pose.SleepInBed, 1.4f, -330))));
    }
}
