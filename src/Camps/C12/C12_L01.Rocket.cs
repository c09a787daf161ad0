/*
 * Builds two activities about a greeting on its way round the world: a rocket that grows with
 * right answers, and ten sentences with a gap, which are stops on Pip's voyage. PaintTheRocket
 * registers the rocket pictures under numbered names, and V8 asks for them by those names.
 * C12_L01_V8 goes through the stages in obj by question number, so the lines in V8, the pieces in
 * Rocket and the cases in Standing must keep one order. V9 hands its sentences and pages to
 * SentenceScenes.Gaps and adds a farewell on deck.
 */
using System.Runtime.CompilerServices;
using static Kestova.Camps.PhotoCards;
using static Kestova.Camps.Views;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The greeting flies round the world, and Pip sails after it.
public sealed partial class C12_L01
{
    /// <summary>
    /// The runtime runs this before other code of the module is used, so "greeting rocket 3" has
    /// its picture by the time V8 asks for it.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheRocket()
    {
        // It grows with each right answer.
        for (var parts = 0; parts <= 8; parts++)
        {
            // A for loop has one variable for its whole run, and a lambda that runs after it reads
            // 9. Rocket(9) takes all eight pieces, so without the copy even the picture for 0
            // would come out finished.
            var done = parts;
            Sprite.Paint($"greeting rocket {done}", 1000, () => Rocket(done));
        }
        Sprite.Paint("sleeping sun", () => [Pic("🌞", 0, -20, 480), Pic("nightcap", 60, 210, 260), Pic("💤", -200, 190, 190)]);
    }

    /// <summary>So many pieces of it are ready.</summary>
    static Node Rocket(int done)
    {
        // Rim, glass and picture share one centre, so the rim shows as a ring of (210 - 172) / 2 =
        // 19.
        static Node Porthole(float y, Sprite seen, float size) => Group("window", 0, y, 0, 0, Oval(0, 0, 210, 210, "#7D8BB0", "#56648C"), Oval(0, 0, 172, 172, "#CBEBFF", "#8CCBF2"), Pic(seen, 0, 0, size));
        // Piece 0, the nose, comes with the answer to question 1, and piece 7, the words, with
        // question 8. The order also decides what covers what: the taco window lies over the top
        // of the door. Whoever moves a piece must move its line in V8 and its case in Standing,
        // too, and mind the 2 below, which means the wings.
        Node[] pieces =
        [
            AsOne(Cut("M -165 0 Q -150 -190 0 -290 Q 150 -190 165 0 Z", 18, "#F2545E", "#C9323F").At(0, 190), Pic("🇨🇦", 0, 270, 170)),
            Porthole(80, "pyramid", 160),
            AsOne(Cut("M 0 0 L -190 270 L 0 210 Z", 18, "#57C568", "#2F8F45").At(-150, -70), Cut("M 0 0 L 190 270 L 0 210 Z", 18, "#57C568", "#2F8F45").At(150, -70), Pic("🇰🇪", -215, -230, 130), Pic("🇰🇪", 215, -230, 130)),
            AsOne(Flat("door", 0, -270, 150, 220, Color.Orange, 70), Pic("🐅", 0, -275, 130)),
            Porthole(-110, "🌮", 130),
            Pic("🦜", 110, 190, 200),
            AsOne(Flat("hatch", -95, -270, 90, 90, "#FFE28F", 16), Pic("📦", -95, -265, 90)),
            AsOne(Text("Hello!", 40, -82, 160, 150, color: Color.Red, weight: 800).Turned(-8), Text("Jambo!", 38, -92, -18, 150, color: Color.Blue, weight: 800).Turned(6),
                Text("¡Hola!", 40, 96, -18, 150, color: Color.Green.Darker(.2f), weight: 800).Turned(-6)),
        ];
        // The wings go in before the body, which hides their inner edges, and are then left out of
        // the pieces on top. With done = 4 the order is wings, foot, body, nose, pyramid window,
        // door; with done = 2 the first list is empty. Take must come before Where, or 4 would
        // fetch the taco window too early.
        return Group("", 0, 0, 1000, 1000,
        [
            .. done >= 3 ? pieces[2..3] : [],
            Flat("foot", 0, -395, 220, 60, "#8492B8", 16),
            Box(0, -90, 330, 600, 120, "#FFFFFF", "#B5C4E0"), Box(-95, -90, 46, 480, 23, "#FFFFFF"), Box(0, -345, 290, 30, 10, "#F2545E", "#C9323F"), Box(0, 170, 320, 30, 10, "#FFC93C", "#E0A021"),
            .. pieces.Take(done).Where((_, i) => i != 2),
        ]);
    }

    /// <summary>
    /// A right card shows obj[questionNum], and the next question shows questionNum - 1, which is
    /// the same stage. So rocket 1 appears after "Canada" and stays while question 2 is asked.
    /// </summary>
    public Node V8()
    {
        var part = new C12_L01_V8();
        (string Name, Sprite? Picture)[] cards = [.. Flags, ("greeting", PictureOf("greeting")), ("language", PictureOf("language"))];
        // The first line has no answer: the part reads it out as question 0 and then shows its
        // buttons, so that the child can go on.
        part.Row(cards,
            ("Balloons are slow. Let's send our greeting by rocket!", "", ""),
            ("The nose is red like a maple leaf. Which country is it for?", "Canada", "Red as a maple leaf!"),
            ("This window is for the country of the pyramids and the Nile.", "Egypt", "Now the pyramids can look in."),
            ("Paint the wings for the country where giraffes eat the flowers.", "Kenya", "With these wings it's faster."),
            ("Tigers live there, and they need a big door.", "India", "Come in, one after the other!"),
            ("The seats smell of tacos. Who are they for?", "Mexico", "Please don't eat the seats."),
            ("Where are you from, parrot? It says: \"From the Amazon!\"", "Brazil", "The parrot is our pilot."),
            ("\"Hello!\", \"Jambo!\" and \"Namaste!\" go into this box.", "greeting", "What a loud box!"),
            ("Now write \"Welcome\" on it. What must we choose first?", "language", "We've written it in all of them. Three, two, one, go!"));
        part.cardTransList = [.. cards.Select(card => CardNode(card.Name, 300, 190))];
        // Nine stages for nine lines, as Lacks wants a stage for each problem. Stage 8 is the
        // flight, so the last case in Standing is there for 7 alone.
        part.obj = [.. Enumerable.Range(0, 9).Select(done => done == 0 ? Standing(done) : Later(done == 8 ? Flying() : Standing(done)))];
        // The node named "rocket" is the tower with its platform; the rocket itself is drawn in
        // the stages. The part finds it by that name and hides it with the cards after the last
        // right answer, or the tower would stay behind in space.
        return Scene(part,
        [
            new FewCards { others = [0, 2, 5, 7], first = new(755, 265), next = new(0, -205) },
            new Backdrop(Place.Desert, Mood.Evening),
            Named("rocket", AsOne(Box(380, 60, 40, 960, 10, "#F2A93B", "#C9792B"), Box(520, 60, 40, 960, 10, "#F2A93B", "#C9792B"), AsOne(Enumerable.Range(0, 9).Select(i => Box(450, -370 + i * 104, 150, 26, 8, "#FFC95A", "#D98F2B"))), Box(280, 300, 260, 36, 10, "#F2A93B", "#C9792B"), Box(0, -425, 620, 70, 20, "#8492B8", "#56648C"))),
            .. part.obj,
            .. part.cardTransList,
        ]);

        // Each piece brings somebody who wants to fly, too, and Fox helps in his way.
        static Node Standing(int done) => AsOne(Pic($"greeting rocket {done}", 0, 10, 980).Floating(), done switch
        {
            0 => Friend("fox", -640, Pose.Hold, 1.3f, -400, "🛞"),
            1 => AsOne(Friend("fox", -740, Pose.Hold, 1.15f, -400, "🖌️").Dressed(shirt: "#F2545E"), Comes(Visitor(4, -380, Pose.Skate, .85f, -400))),
            2 => AsOne(Friend("fox", -720, Pose.Push, 1.1f, -400).AtIt().FacingRight().Feels(Feeling.Effort), Comes(Friend("🐪", -360, Pose.Walk, 1, -400))),
            3 => AsOne(Friend("fox", -740, Pose.Mouth, 1.15f, -400).Feels(Feeling.Surprised), Friend("🦒", -370, Pose.Stand, 1.15f, -400)),
            4 => AsOne(Friend("fox", -760, Pose.Head, 1.15f, -400).Feels(Feeling.Scared), Comes(Friend("🐅", -400, Pose.Walk, .8f, -400))),
            5 => AsOne(Friend("fox", -740, Pose.Eat, 1.15f, -400, "🌮").Feels(Feeling.Yummy), Comes(Visitor(5, -380, Pose.Wave, .8f, -400))),
            6 => AsOne(Friend("fox", -720, Pose.PointUp, 1.2f, -400), Friend("🦜", -330, Pose.Cheer, 1.1f, -400)),
            _ => AsOne(Friend("fox", -760, Pose.Ears, 1.1f, -400).Feels(Feeling.Worried), Says("Hello!", -370, 330, 330), Says("Jambo!", -370, 110, 330), Friend("🦜", -330, Pose.Sing, .9f, -400)),
        });

        // The walk ends at -330 wherever it begins: the camel sets out from -360, the tiger from
        // -400.
        static Node Comes(Node who) => who.FacingRight().Moves(-330, -400, .1f, 1.5f);

        // All are on board, and the Earth is small.
        static Node Flying() => View(new(Place.Space), 1.2f, 0, 60,
            Pic("🌍", -520, -160, 620).Floating(),
            Group("flight", -200, -120, 0, 0,
                Pic("🔥", 0, -470, 300).Turned(180).Floating(),
                Pic("greeting rocket 8", 0, 0, 900).Floating()).Turned(-50).Moves(330, 160, .1f, 2.5f),
            Friend("fox", 700, Pose.Cheer, .7f, -300));
    }

    /// <summary>
    /// The word in square brackets is the gap. Stop takes the scene before the answer as a list and
    /// the scene after it as the pieces that follow, so what stays is written twice with the same
    /// numbers, like the pyramid at 360, 30. A visitor's number is no index into countries: visitor
    /// 4 is on the Canada page, but countries[4] is Kenya.
    /// </summary>
    public Node V9()
    {
        // It has to be a constant, because Pip takes it as a default value and a static local
        // function can't capture a variable.
        const float feet = -270;
        // The zoom moves the land, by 60 * 1.2 + 40 = 112 here, but the water keeps its place from
        // -550 to 90.
        static Node Sea(float zoom) => AsOne(Landscape(new(Place.Sea), zoom, 0, 60 * zoom + 40), Flat("water", 0, -230, 1920, 640, "#4FB2F2", 0));
        static Node Pip(float x, Pose pose, float size = 1.2f, float y = feet, Sprite? holds = null) => Friend("pip", x, pose, size, y, holds);
        (string Sentence, Node Page)[] asked =
        [
            ("\"Good morning!\" is a friendly [greeting].",
                Stop(Sea(1.2f),
                    [Pic("⛵", -300, 130, 680), Pip(-420, Pose.Wave, .8f, -60), Friend("🐳", 480, Pose.Stand, 1.1f, -260)],
                    Pic("⛵", -300, 130, 680), Pip(-420, Pose.Laugh, .8f, -60), Friend("🐳", 480, Pose.Cheer, 1.1f, -260), Pic("💦", 480, 330, 230))),
            ("The most famous pyramids stand in [Egypt].",
                Stop(new(Place.Desert), 1.2f,
                    [Pic("pyramid", 360, 30, 640), Friend("pip", -420, Pose.RideAHorse, 1.25f, feet, holds: "🐪")],
                    Pic("pyramid", 360, 30, 640), Friend("🐪", -420, Pose.Sit, 1.2f, feet), Pip(60, Pose.Cheer, 1.15f), Pic("🇪🇬", 60, 370, 230).Comes(.2f))),
            ("I'm [from] Kenya, and you?",
                Stop(Camps.Kenya.Land(1.4f, 0, 120),
                    [Pip(-360, Pose.Stand, 1.3f), Amina.Friend(360, Pose.Ask, 1.25f).At(360, feet)],
                    Together("pip", Pose.Hug, Amina.Head, 0, 1.3f, feet), Pic("🇰🇪", 560, 230, 300).Comes(.2f))),
            ("On the way to school in [Kenya] we see zebras.",
                Stop(Camps.Kenya.Land(1.2f, -100, 110),
                    [Pic("🚌", -330, 0, 600), Friend("🦓", 480, Pose.Stand, 1.25f, feet)],
                    Pic("🚌", -330, 0, 600).Bobs(0, 30, .1f), Friend("🦓", 200, Pose.Cheer, 1.2f, feet), Pip(620, Pose.Laugh, 1.1f))),
            ("\"Namaste\" is how we say hello in [India].",
                Stop(new(Place.Garden), 1.4f,
                    [Pip(-480, Pose.Bow, 1.2f), Visitor(2, 480, Pose.Bow, 1.2f, feet)],
                    Pip(-420, Pose.Cheer, 1.2f), Friend("🐘", 0, Pose.Bow, 1.15f, feet), Visitor(2, 470, Pose.Laugh, 1.2f, feet))),
            ("China is a very big [country].",
                Stop(new(Place.Mountains), 1.3f,
                    [Pic("great-wall", 260, 130, 860), Pip(-560, Pose.Head, 1.2f)],
                    Pic("great-wall", 260, 130, 860), Friend("panda", 420, Pose.Wave, .85f, 60), Pip(-560, Pose.Cheer, 1.2f), Pic("🇨🇳", -260, 330, 240).Comes(.2f))),
            ("The red leaf is the sign of [Canada].",
                Stop(new(Place.Snow), 1.2f,
                    [Pic("🍁", 300, 160, 640).Floating(), Pip(-420, Pose.PointUp, 1.3f)],
                    Pip(-260, Pose.Mouth, 1.3f), Pic("🍁", 200, 160, 520).Floating().Moves(-260, 330, .1f, .8f), Visitor(4, 460, Pose.Laugh, 1.1f, feet))),
            ("Which [language] do they speak in Mexico?",
                Stop(new(Place.Market), 1.2f,
                    [Pip(-420, Pose.Ask, 1.3f), Visitor(5, 360, Pose.Think, 1.15f, feet)],
                    Pip(-420, Pose.Cheer, 1.3f), Visitor(5, 360, Pose.Wave, 1.15f, feet), Says("¡Hola!", -20, 370, 420))),
            ("Tacos were first made in [Mexico].",
                Stop(new(Place.Kitchen), 1.4f,
                    [Oval(60, -190, 780, 170, "#FFFFFF", "#D5DCEA"), Pic("🌮", 60, 70, 640).Floating(), Pip(-640, Pose.Beg, 1.15f)],
                    Oval(260, -190, 640, 150, "#FFFFFF", "#D5DCEA"), Pic("🌮", 260, 20, 520).Floating(), Pic("🍅", 20, -200, 110), Pic("🥬", 500, -200, 130), Pip(-330, Pose.Eat, 1.35f, feet, "🌮"), Visitor(5, 740, Pose.Clap, .9f, feet))),
            ("Most of the Amazon rainforest is in [Brazil].",
                Stop(new(Place.Jungle), 1.3f,
                    [Friend("🦜", 330, Pose.Stand, 1.7f, feet), Pip(-420, Pose.UseATelescope, 1.25f)],
                    Friend("🦜", 400, Pose.Cheer, 1.5f, feet), Friend("🐒", 0, Pose.Jump, 1.2f, feet), Pip(-460, Pose.Dance, 1.25f))),
        ];
        var part = new C12_L01_V9();
        // Gaps and WithCounter must get the same part. On the deck Pip stands lowest, at -430, and
        // comes last in the list, so that no friend covers Pip.
        return WithCounter(SentenceScenes.Gaps(part, Place.Beach, asked), part, View(new(Place.ShipDeck, Mood.Evening), 1.1f, 0, 20,
            Friend("🦒", 760, Pose.Cheer, 1.05f, -240),
            Friend("🐘", -760, Pose.Cheer, .95f, -240),
            Visitor(0, -480, Pose.Wave, .95f, -260),
            Visitor(1, 170, Pose.Wave, 1, -200),
            Visitor(5, 560, Pose.Dance, .9f, -330),
            Visitor(2, -250, Pose.Cheer, .95f, -360),
            Amina.Friend(330, Pose.Cheer, .95f).At(330, -420),
            Friend("pip", -40, Pose.Cheer, 1.3f, -430))).Ends("pip", "Ahoy, world! Here we come!").WithAmina();
    }
}
