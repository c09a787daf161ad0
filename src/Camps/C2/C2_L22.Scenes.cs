/*
 * Holds the words, places and hosts of a lesson about the wind and a king's hat, paints four
 * pictures for it, and builds the scenes V3, V5, V7 and V8. Paint runs when the module loads and
 * registers the pictures under the constants that the words use as well. V3 and V7 work from the
 * table words: V3 tells one page for each word in order, and V7 finds cards and pictures by the
 * text of a word. King, Water, Bridge and Arrow are the pieces that scenes and pictures are made
 * from.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The wind takes the king's hat, over the roof, over the bridge, into the river.</summary>
public sealed partial class C2_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The hat and the wind", "🌬️");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Castle,
        Place.Park,
        Place.River,
        Place.Meadow,
        Place.River,
        Place.Hills,
        Place.River,
    ];

    /// <summary>
    /// These go with Places by position, counted from zero while the methods count from one: entry
    /// 2 is bear, who takes the photos in V3.
    /// </summary>
    public override string[] Hosts => ["pip", "fox", "bear", "mouse", "panda", "mouse", "owl", "mouse"];

    /// <summary>
    /// Each constant is the name under which Paint registers a picture and the name by which it is
    /// asked for. With one constant for both, a changed text cannot separate them.
    /// </summary>
    const string River = "the blue river", WoodenBridge = "the wooden bridge", Up = "balloon goes up", Down = "leaf comes down";

    /// <summary>
    /// V3 has six pages in just this order, so a word that moves must take its page along. V7 uses
    /// the texts to find nodes called "picture of" and "place of" the word, so a changed text must
    /// be changed in its calls too.
    /// </summary>
    static readonly Word[] words =
    [
        new("blow", "🌬️", "Blow, wind, blow!", "What does the wind do?"),
        new("up", Up, "The hat flies up.", "Which way does a balloon fly?"),
        new("down", Down, "The rain comes down.", "Which way does rain fall?"),
        new("river", River, "The frog lives in the river.", "Where does the frog live?"),
        new("bridge", WoodenBridge, "Fox walks over the bridge.", "It's long, and it goes over the river. What is it?"),
        new("boat", "⛵", "Mouse has a boat.", "What does Mouse have?"),
    ];

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so no scene has to
    /// see to it that the pictures exist.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The common ground of the river and bridge pictures: sky, then a green hill, then
        // whatever is passed in, each drawn over the one before. The mask rounds the corners and
        // cuts off the hill, which at 1100 is much wider than the card of 590.
        Node Land(params IEnumerable<Node> with) => Group("", 0, 0, 600, 600, Group("land", 0, 0, 590, 590,
        [
            new Mask { Radius = 90 },
            Box(0, 0, 600, 600, 0, "#7CCBFF", "#E8F7FF"),
            Oval(0, -240, 1100, 620, "#9BE07F", "#5FB551"),
            .. with,
        ]));
        // The stream widens towards the bottom, which makes it look as if it came from far away.
        // The fish is last, so it swims on top of the water.
        Sprite.Paint(River, 512, () => Land(
            Cut("M -30 -62 Q 130 0 10 70 Q -190 160 -190 320 H 210 Q 190 190 130 130 Q 90 60 60 -62 Z", 12, "#8AD4F8", "#2F8FE0"),
            Pic("🌲", -200, 60, 190),
            Pic("🌲", 210, 20, 210),
            Pic("🐟", 0, -190, 130)));
        // Bridge works out its own height from Ground, which suits a scene but not a small
        // picture, so At puts it in its place on the card.
        Sprite.Paint(WoodenBridge, 512, () => Land(
            Box(0, -190, 600, 230, 0, "#8AD4F8", "#2F8FE0"),
            Bridge(0, 560).At(0, -70)));
        // Thing and arrow stand side by side, the thing left of the middle and the arrow at 185 on
        // the right. The same helper makes both pictures, and the sign alone turns the arrow.
        Way(Up, 1, Pic("🎈", -110, 40, 400));
        Way(Down, -1, Pic("🍁", -110, -60, 330));

        static void Way(string name, int way, Node thing) => Sprite.Paint(name, () => [thing, Arrow(185, 0, way)]);
    }

    /// <summary>
    /// The path is drawn with its tip at the top. A way above zero leaves it so, and zero or less
    /// turns it upside down.
    /// </summary>
    static Node Arrow(float x, float y, int way) =>
        Cut("M 0 -170 L 95 -50 H 42 V 170 H -42 V -50 H -95 Z", 26, "#5CB8FF", "#2E86E8").At(x, y).Turned(way > 0 ? 0 : 180);

    /// <summary>
    /// The local King in V8 has the same name but a fixed place and size, and hides this one there.
    /// </summary>
    static Node King(float x, Pose pose, float size = 1, float y = Ground, Sprite? wears = null) => Friend("🤴🏻", x, pose, size, y, wears: wears);

    /// <summary>Water from there down, over the feet of whoever came before it.</summary>
    static Node Water(float top, Color light) => Stretched("scenery/sea", 0, top - 330, 1980, 660).Lit(light);

    /// <summary>The king's hat lies on its back, and somebody sits in it.</summary>
    static Node InTheHat(float x, float y, float size, Node who) =>
        Group("boat", x, y, 0, 0, Pic("hat upside down", 0, 0, size), who, Pic("hat before the king", 0, 0, size)).Floating();

    /// <summary>A wooden arch from bank to bank.</summary>
    static Node Bridge(float x, float width)
    {
        // The height follows from the width: 560 wide gives 201.6 high. Half of it is added to
        // Ground because the group is placed by its middle, and the 20 taken off lets the feet of
        // the arch sink a little into the earth.
        var height = width * .36f;
        return Group("bridge", x, Ground + height / 2 - 20, width, height,
            new Form("M4 96 Q139 -64 274 96 H238 Q139 -8 40 96 Z", "#D9985B") { Bottom = "#A9704A" },
            new Form("M12 66 Q139 -92 266 66", "#C98E5C") { Open = true, Edge = 6 },
            new Form("M62 52 V26 M100 30 V4 M139 22 V-4 M178 30 V4 M216 52 V26", "#C98E5C") { Open = true, Edge = 6 });
    }

    // Bear takes photos of all that happens in the wind.
    public Node V3() => TellAndAsk(words, Telling.Photos).ToldOn(
        Page(Place.Hills,
            Friend("fox", -90, Pose.Push, .72f).Wears(Clothes.Scarf).Feels(Feeling.Effort).AtIt().FacingRight(),
            Pic("blowing-cloud", 250, 0, 310).Mirrored().Bobs(-30, 0, .2f).Bobs(-30, 0, 1)),
        // He holds on to it.
        View(new(Place.Hills), 1.7f, 0, -330,
            Group("flight", 70, -480, 0, 0, Pic("🎩", 0, 300, 330), Friend("fox", 0, Pose.Head, .6f, -190).Feels(Feeling.Surprised)).Moves(70, -250, .2f, 1.2f)),
        Page(new Backdrop(Place.Hills, Mood.Rain),
            Pic("☂️", -60, 10, 330).Turned(-8),
            Friend("fox", -60, Pose.Hold, .6f).Feels(Feeling.Worried),
            AsOne(SideBySide(3, 140).Select((drop, i) => Pic("💧", 270, 160 + drop, 80 + i * 20).Moves(270, drop - 110, .2f, .9f)))),
        ByTheWater(
            Friend("🐸", 60, Pose.BrushTeeth, .95f, -430).Feels(Feeling.Happy),
            Stretched("scenery/sea", 0, -430, 1980, 440)),
        Page(Place.River,
            Near("stone bridge", 60, -200, 680),
            Friend("fox", -160, Pose.Walk, .34f, -60).FacingRight().Moves(60, -32, .1f, 1.2f)),
        ByTheWater(
            Group("boat", 60, -90, 0, 0, Pic("⛵", 0, 0, 470), Friend("mouse", -90, Pose.Wave, .62f, -160)).Wobbles(5, .2f, .4f),
            Stretched("scenery/sea", 0, -460, 1980, 440)))
        .In(Mood.Evening);

    /// <summary>
    /// The bank is added after the pieces and so lies in front of them and of the water in the
    /// lower left corner. Callers therefore keep what matters away from there.
    /// </summary>
    static Node ByTheWater(params IEnumerable<Node> there) =>
        OnTheRiver(Mood.Day, Color.White, 20, [.. there, Oval(-780, -480, 900, 420, "#8FD468", "#5FB551")]);

    /// <summary>
    /// Five things to catch, called in this order. Behind them the king stands on the left and Fox
    /// on the right; the opposite signs in Looks turn both towards the middle and up. Roses and
    /// bush come after them in the list, so they cover the legs.
    /// </summary>
    public Node V5() => Catch(
    [
        new("hat", "🎩", "", "The wind blows! Catch the king's hat!"),
        new("scarf", "🧣", "", "Catch the scarf!"),
        new("umbrella", "☂️", "", "Oh no, the umbrella! Catch it!"),
        new("balloon", "🎈", "", "Catch the balloon!"),
        new("leaf", "🍁", "", "Now catch the red leaf!"),
    ]).Lying(Group("in the wind", 0, 0, 0, 0,
        Pic("blowing-cloud", -720, 190, 520).Bobs(40, 0, 1).Bobs(40, 0, 3).Bobs(40, 0, 5),
        King(-560, Pose.Head, .8f, -560).Looks(6, 9),
        Near("roses", -620, -330, 860).Lit("#F0C0C8"),
        Friend("fox", 700, Pose.PointUp, .95f, -470).Looks(-6, 9),
        Near("bush", 720, -350, 800).Lit("#F0C0C8"))).In(Mood.Evening);

    // Where a word has landed, it does what it says.
    public Node V7()
    {
        // Only the question differs from the lesson's word, and only in a copy. Text and picture
        // stay, and the lookups below depend on the text.
        var scene = TapAndSee([.. words.Select(w => w with { Question = $"Read! Where is the word {Marked(w.Text)}?" })], Then.FliesHome);
        var part = scene.Get<CardOneTapBlankPart>()!;
        // Looks the node up at each call and not once beforehand, so it gives the picture that is
        // in the scene at that moment.
        Node PictureOf(string word) => scene[$"picture of {word}"];
        void Does(string word, string who, float turn, params Vector2[] way) => scene.Add(new DoesWhatItSays
        {
            Card = part.cardTransList.First(c => c.AllBelow<Label>().Any(l => l.Text == word)),
            Place = scene[$"place of {word}"],
            Who = PictureOf(who),
            Turn = turn,
            Way = way,
        });

        // Up and down mirror each other: far out, part of the way back, and then a rest clearly
        // above or below the start. Neither ends at zero, so the picture shows the meaning of its
        // word even when it is still.
        Does("up", "up", 0, new(0, 150), new(0, 60), new(0, 130));
        Does("down", "down", 0, new(0, -170), new(0, -120), new(0, -170));
        // The boat tilts by 12 while it goes from side to side, and rests a little to the right.
        // The bridge below has a turn of 0, because it only hops and must stay level.
        Does("boat", "boat", 12, new(-24, 0), new(24, 12), new(-24, 0), new(24, 12));
        Does("bridge", "bridge", 0, new(0, 40), new(0, 0), new(0, 40));
        Does("river", "river", -8, new(20, 0), new(-20, 0), new(20, 0));
        // The wind blows all the others and leans them by -14. The index adds 14 to each one's
        // distance, so the last, boat, goes to 116 and then 146 while up goes to 60 and then 90.
        foreach (var (i, other) in new[] { "up", "down", "river", "bridge", "boat" }.Index())
            Does("blow", other, -14, new(60 + i * 14, 10), new(90 + i * 14, 0));
        return scene;
    }

    // Everything that the wind has passed.
    public Node V8()
    {
        // These helpers make a new node at each call. Most things are needed twice, once at rest
        // and once in motion after the right answer, and one node cannot be in both places.
        static Node Wind() => Pic("blowing-cloud", -330, 290, 300);
        static Node Boat() => Pic("⛵", -370, -175, 300);
        // The river is already part of the background from Banks, so only these glints of light
        // stand for it as something that can be chosen.
        static Node Glitter() => AsOne(
            Oval(-130, -285, 150, 16, "#CDEEFF"),
            Oval(-60, -230, 110, 14, "#CDEEFF"),
            Oval(700, -300, 130, 16, "#CDEEFF"));
        // The river is stretched to 1980 so that it runs the whole width. The light colours it for
        // the time of day, because it is a picture of its own and does not follow the landscape.
        static Node Banks(Mood hour, Color light) => AsOne(Landscape(new(Place.Hills, hour), 1.2f, 0, 40), Stretched("scenery/river", 0, -265, 1980, 250).Lit(light));
        static Node StoneBridge() => Near("stone bridge", 400, -250, 640);
        // The house is 400 wide at 30, and the hat lies at 245 above the same x of 730. If the
        // house moves, the hat has to move with it, here and in the areas given to Playing.
        static Node House() => Near("cottage", 730, 30, 400);
        static Node Hat() => Pic("🎩", 730, 245, 170);
        static Node King(Pose pose) => Friend("🤴🏻", 880, pose, .58f, -350);
        // The backgrounds go by question: the first four are day, the next three evening, the last
        // three night. There must be as many as there are questions at the end of the call. The
        // second text of a question has to be the name of one of the nine things, and wind is
        // asked for twice. In each Playing the first picture is the thing at rest, and the pieces
        // after it are what it does when it is found.
        return Closing(new CardQuizPart().LooksFor(Place.Hills,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => i < 4 ? Banks(Mood.Day, Color.White) : i < 7 ? Banks(Mood.Evening, "#FFC9C4") : Banks(Mood.Night, "#98A4E8"))),
                Host(),
            ],
            [
                Playing("river", -75, -265, 310, 190, Glitter(),
                    Pic("🐟", -180, -290, 130).Moves(-140, -60, .1f, .4f).Turns(120, .1f, .8f).Moves(-60, -300, .5f, .4f),
                    Pic("🐸", -90, -250, 130).Comes(.3f),
                    Glitter()),
                Playing("wind", -330, 290, 300, 240, Wind(),
                    Wind().Bobs(50, 0, .1f).Bobs(50, 0, .8f),
                    Pic("💨", -130, 270, 130).Moves(700, 330, .1f, 1.2f),
                    Pic("🍃", -130, 220, 110).Moves(900, 120, .2f, 1.2f).Turns(500, .2f, 1.2f)),
                Playing("up", 30, 205, 230, 300,
                    AsOne(Pic("🎈", -20, 200, 230), Arrow(110, 200, 1).Sized(.7f)),
                    Pic("🎈", -20, 200, 230).Moves(0, 800, .1f, 1.4f),
                    Arrow(110, 200, 1).Sized(.7f).Bobs(0, 70, .1f).Bobs(0, 70, .8f)),
                Playing("down", 350, 205, 240, 300,
                    AsOne(Pic("🌧️", 310, 240, 230), Arrow(450, 190, -1).Sized(.7f)),
                    Pic("🌧️", 310, 240, 230).Wobbles(6, .1f),
                    Pic("💧", 260, 150, 80).Moves(260, -250, .1f, .6f),
                    Pic("💧", 350, 150, 80).Moves(350, -250, .4f, .6f),
                    Arrow(450, 190, -1).Sized(.7f).Bobs(0, -70, .1f).Bobs(0, -70, .8f)),
                Playing("boat", -370, -175, 270, 290, Boat(), Boat().Wobbles(8, .1f).Bobs(90, 0, .1f, .6f)).Nearer(),
                Playing("bridge", 400, -235, 600, 190, StoneBridge(),
                    StoneBridge(),
                    // He runs behind his hat.
                    Friend("fox", 150, Pose.Run, .45f, -130).FacingRight().Moves(400, -95, 0, .6f).Moves(640, -130, .6f, .6f)).Nearer(),
                Playing("house", 730, 30, 330, 300, House(),
                    House().Wobbles(4, .1f),
                    Pic("🦉", 550, 80, 150).Comes(.2f)).Nearer(),
                Playing("hat", 730, 245, 170, 150, Hat(),
                    Pic("🐦", 730, 250, 120).Bobs(0, 50, .5f),
                    Hat().Bobs(0, 130, .1f, .5f)).Nearer(1.7f),
                Playing("king", 880, -190, 180, 300, King(Pose.Stand), King(Pose.Head).Does(Pose.Jump, .6f)).Nearer(),
            ],
            ("Who runs and says: Stop, stop?", "king"),
            ("Whoosh! I can't see it. Blow, blow!", "wind"),
            ("I let my balloon go. It flies …", "up"),
            ("It has a door and a red roof.", "house"),
            ("We walk over it. Our feet are dry!", "bridge"),
            ("Splash! The rain comes …", "down"),
            ("Fish and frogs live in it.", "river"),
            ("Blow, wind, blow! Where are you, wind?", "wind"),
            ("It's tall and black. Is it for my head?", "hat"),
            ("It has a yellow sail. What is it?", "boat")), Grows.Ship)
            .Ends("mouse", "A ship for me! Blow, wind, blow!");
    }
}
