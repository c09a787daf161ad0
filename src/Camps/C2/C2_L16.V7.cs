/*
 * Builds a quiz in which a window shows a scene from the day and the player picks the word that
 * ends the sentence. PaintTheDay registers the views by name as the program loads, and V7 refers
 * to them by those names. Each entry of day gives a view, the right answer, two others, the spoken
 * lines and what happens afterwards. From these V7 makes both the list of views and the question
 * pages, so view and page share an index, and one last view closes the day.
 */
namespace Kestova.Camps;

// A day goes by before the kitchen's window.
public sealed partial class C2_L16
{
    const float Outside = 2080;

    /// <summary>
    /// Runs before any other code of the assembly, so the names are known by the time V7 asks for
    /// them. The pieces are handed over as functions, which leaves it to Sprite.Paint when to build
    /// them. A view that is renamed here has to be renamed in V7, too.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheDay()
    {
        Seen("morning outside", new(Place.Farm, Mood.Evening), 1.4f, 0, 0, () =>
            [Pic("🌞", 330, 90, 560), Near("fence", -330, -170, 900), Friend("🐓", -330, Pose.Laugh, 1.1f, -110).Floating()]);
        Seen("noon outside", new(Place.SchoolYard), 1.1f, -250, 30, () =>
            [Pic("☀️", -560, 330, 260), Clock(12, 0, 440, 170, 430), Friend("jun", -180, Pose.Run, .85f, -170, wears: "🧢")]);
        Seen("Grandma outside", new(Place.Garden), 1.5f, 330, 60, () =>
            [Friend("grandma", 40, Pose.Hold, 1.2f, -430, TheDumpling).Feels(Feeling.Happy), Near("roses", -620, -130, 560)]);
        Seen("night outside", new(Place.Forest, Mood.Night), 1.2f, 0, 0, () =>
            [Pic("🌕", 150, 130, 620), Near("bough", -420, -110, 1100).Lit(Moonlight), Friend("🦉", -420, Pose.Stand, .9f, -70).Floating()]);
        Seen("noodles outside", new(Place.Garden, Mood.Evening), 1.4f, -330, 60, () =>
            [Friend("mei", -420, Pose.Shrug, 1.2f, -420).Feels(Feeling.Hungry).Looks(8), Table(330, -350, 800, 260, "#F2647A"), .. NoodlesAlone(330, -60)]);
        Seen("cat outside", new(Place.Garden, Mood.Evening), 2, 400, 60, () =>
            [Friend("🐈", 0, Pose.Stand, 1.75f, -200).Feels(Feeling.Hungry)]);
        Seen("Fox sleeps outside", new(Place.Garden, Mood.Night), 1.3f, 0, 60, () =>
            [Pic("🌙", 560, 300, 260), Friend("fox", 0, Pose.Lie, 1.3f, -180), Pic("tufts", 0, -170, 1300).Lit(Moonlight)]);
    }

    // The chopsticks are still missing.
    static IEnumerable<Node> NoodlesAlone(float x, float y) =>
    [
        Cut("M -220 -60 H 220 C 215 90 120 130 90 150 H -90 C -120 130 -215 90 -220 -60 Z", 0, "#F0566A", "#B8304A").At(x, y),
        Oval(x, y + 60, 440, 110, "#FFF3D0", "#F2D9A0"),
        AsOne(Enumerable.Range(0, 7).Select(i => Stroke("M -150 0 Q -75 -40 0 0 T 150 0", 16, i % 2 == 0 ? "#FFC94E" : "#FFB638").At(x + i * 37 % 60 - 30, y + 40 + i * 9))),
    ];

    /// <summary>
    /// The picture is square, World.Width both ways, like the group of Outside by Outside that
    /// shows it in V7. Only place and mood are taken over from the backdrop; anything else set on
    /// it is dropped. The landscape comes first, so the things stand before it.
    /// </summary>
    static void Seen(string name, Backdrop place, float zoom, float x, float y, Func<IEnumerable<Node>> things) =>
        Sprite.Paint(name, 1280, () => Group("", 0, 0, World.Width, World.Width,
            [Landscape(new(place.Place, place.Mood), zoom, x, y), .. things()]));

    // On the sill lies what is asked for, and Mouse tries all of it.
    public Node V7()
    {
        const float sill = -330;
        // Mouse gets rounder with each page: 0 on the first, 1/6 or .17 on the second, 5/6 or .83
        // on the sixth. The f matters, since whole numbers would divide to 0 every time.
        static Node Hungry(int i) => Mouse(-760, sill, i / 6f, Pose.Beg);
        // Chopsticks are drawn lying down, lower and a little larger than the rest, while the
        // other names go to PictureOf. Whatever is given as then belongs to this dish; only the
        // right one gets any.
        Node Dish(string name, float x, params IEnumerable<IPiece?> then) => Spot(name, x, -170, 370, 370, name == "chopsticks" ? Pic(Lies(Chopsticks), x, -215, 400).Floating() : Pic(PictureOf(name), x, -165, 350).Floating(), then);
        // full should lie a little above what the next page starts with: .2 on the first page is
        // followed by Hungry(1) = .17, .4 on the second by .33. Moving an entry of day therefore
        // means changing its number.
        Node Eats(float full, Sprite food) => AsOne(Friend("mouse", 190, Pose.Eat, .95f, sill, food).Round(full), Pic("💛", 430, 60, 150).Comes(.3f));
        (Sprite Seen, string Answer, string Others, string Line, string Reply, Node Then)[] day =
        [
            ("morning outside", "breakfast", "dinner, lunch", "The sun is coming up. It's time for …", "Yes! It's breakfast time.", Eats(.2f, "🍞")),
            ("noon outside", "lunch", "breakfast, dinner", "It's twelve o'clock. It's time for …", "Yes! It's lunchtime.", Eats(.4f, "🍎")),
            // This one laughs at her.
            ("Grandma outside", "dumpling", "chopsticks, bowl", "Grandma closes it with her hands. It's a …", "Yes! It's a nice little dumpling.",
                AsOne(Pic(Mouth, 190, -130, 430).Wobbles(9, .1f).Wobbles(9, .8f), Mouse(480, sill, .4f, Pose.Jump).Feels(Feeling.Surprised))),
            ("night outside", "dinner", "lunch, breakfast", "The moon is in the sky. It's time for …", "Yes! It's dinner time.", Eats(.7f, "🐟")),
            ("noodles outside", "chopsticks", "bowl, dumpling", "<by=mouse>Noodles! I eat them with …", "<by=mouse>Yes! I eat with chopsticks.",
                AsOne(Friend("mouse", 130, Pose.Hold, .95f, sill, Chopsticks).Round(.7f).Feels(Feeling.Yummy), Pic("🍜", 370, -200, 270))),
            ("cat outside", "bowl", "dumpling, chopsticks", "The cat is hungry, too. Where is her …", "Yes! The cat has a bowl.",
                AsOne(Friend("🐈", 190, Pose.Cheer, 1, -190).Floating(), Pic(Bowl, 190, -190, 430).Floating())),
        ];
        // The same view and curtain go to C2_L16_V7 as fields and into the scene at the end, so
        // what the quiz does to them is seen in the window.
        var view = new Picture(day[0].Seen) { Touchable = false };
        var curtain = PicturedQuiz.Curtain(0, 130, World.Width, 860);
        // sprites has seven entries for six questions: one for each page, in order, and the
        // sleeping Fox for the time after the last.
        var quiz = By(new C2_L16_V7 { img = view, curtain = curtain, sprites = [.. day.Select(d => d.Seen), "Fox sleeps outside"] }, () => AskOnPages(Place.Kitchen, "grandma", [.. day.Select((d, i) =>
        {
            // Kept in a variable because Instead needs this very node: when the answer is right,
            // the hungry Mouse makes way for what Then holds. Others must name exactly two dishes
            // with a comma and a space between them, as the split looks for both.
            var mouse = Hungry(i);
            var others = d.Others.Split(", ");
            return new QuestionPage(d.Line, d.Answer, new Node("page") { With = { mouse, Dish(others[0], -290), Dish(d.Answer, 190, new Instead { of = mouse }, d.Then), Dish(others[1], 670) } }.Fill(), d.Reply);
        })]));
        // From back to front: the view, the curtain that can cover it, the two side curtains that
        // hide its edges, and the sill below.
        return quiz.Lying(AsOne(
            Group("seen", 0, 130, Outside, Outside, view),
            curtain,
            Near("curtain", -860, 130, 1020),
            Near("curtain", 860, 130, 1020).Mirrored(),
            Plank(0, -470, 1960, 360)));
    }
}
