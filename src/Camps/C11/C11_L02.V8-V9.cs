/*
 * Makes two games about animals: V8 has statements to be answered with yes or no, and V9 has ten
 * questions whose answers are words to read. Small helpers draw what comes up in them, such as the
 * rolled-up ball, the flock and the nest. In both games a question has a picture and some pieces
 * that come later, in which Fox often tries what the animal does. Those pieces are built together
 * with the question, and their delays put the movements in order.
 */
using static Kestova.Camps.Swallows;

namespace Kestova.Camps;

// Whatever an animal does, Fox must try it, too.
public sealed partial class C11_L02
{
    /// <summary>
    /// Most pictures only need a place and a pose, so the rest has defaults. It has no way to pass
    /// clothes, which is why the fox with a helmet is made by Friend directly.
    /// </summary>
    static Node Fox(float x, Pose does, float size = 1.1f, float y = Feet) => Friend("fox", x, does, size, y);

    /// <summary>He is a hedgehog now, and rolls over his nose. In the end Bear does so, too.</summary>
    static Node Ball(float x, float y, float size = 1, bool bear = false)
    {
        // Everything is drawn around the middle of a group without a size, so the ball turns about
        // its own centre. The tail comes after the face and lies over it; only the fox gets a
        // white tip, and for the bear that piece is null.
        var ball = Group("ball", x, y, 0, 0,
            bear ? Oval(0, 0, 420, 420, "#F29A90", "#D4685F") : Oval(0, 0, 420, 420, "#6FA8F0", "#3B6FC4"),
            AsOne(Friend(bear ? "bear" : "fox", 0, Pose.Eyes, .9f, -130).InAHole(250)).Turned(35),
            bear ? Stroke("M -150 30 Q -150 190 20 190 Q 130 185 170 90", 100, "#9A6650", "#7A4B38") : Stroke("M -150 30 Q -150 190 20 190 Q 130 185 170 90", 100, "#F2833A", "#D9642A"),
            bear ? null : Stroke("M 130 150 Q 160 120 172 85", 92, Color.White));
        // Sizes the whole ball at once, so the numbers above can stay as they are: at .95 the 420
        // wide body becomes 399.
        ball.Zoom = size;
        return ball;
    }

    /// <summary>
    /// The first bird leads from x and y, and the others keep their distance behind it. Each starts
    /// a tenth later than the one before. With x -200, y 270 and to 430 the leader flies to 230 and
    /// 330, and the last bird goes from -670 to -240, starting at .4.
    /// </summary>
    static Node Flock(float x, float y, float size, float to) => AsOne(new[] { (0, 0), (-230, 110), (-250, -120), (-470, 10) }.Select((at, i) =>
        Pic(Swallow, x + at.Item1, y + at.Item2, size).Moves(x + at.Item1 + to, y + at.Item2 + 60, .1f + i * .1f, 3)));

    /// <summary>Whoever sits in it is seen above its rim.</summary>
    static Node Nest(float x, float y, params IEnumerable<IPiece?> inside) => AsOne(
    [
        Oval(x, y + 90, 560, 130, "#7A5133"),
        .. inside,
        Cut("M -290 0 Q 0 90 290 0 Q 250 230 0 240 Q -250 230 -290 0 Z", 20, "#C99560", "#8A5A3C").At(x, y + 90),
        // Of twigs.
        .. Enumerable.Range(0, 16).Select(i => Box(x - 250 + i * 33, y + 20 - (i * 5 % 4) * 34, 190, 15, 7, i % 3 == 0 ? "#E5B57C" : i % 3 == 1 ? "#A9744A" : "#7A5133").Turned(i * 37 % 50 - 25)),
    ]);

    /// <summary>
    /// They swing to one side, to the other and back again, and end upright with the turn to 0.
    /// Only the first swing is staggered, by .05 for each flower; from .6 on they move as one.
    /// </summary>
    static Node Tulips(float x, float to) => AsOne(SideBySide(3, 110).Select((at, i) => Pic("🌷", x + at, -290, 230).Turns(to, .2f + i * .05f, .2f).Turns(-to, .6f, .2f).Turns(to, 1, .2f).Turns(0, 1.4f, .2f)));

    /// <summary>
    /// Chair, grandma and cat share one x and are stacked in this order, so the cat lies in front.
    /// V8 repeats the chair and grandma with the same numbers for the tiger, so a change here
    /// should be made there as well.
    /// </summary>
    static Node OnGrandmasKnees(float x, Feeling feels = Feeling.Content) => AsOne(Pic("armchair", x, -130, 760), Friend("grandma", x, Pose.Sit, 1.12f, -300).Feels(feels), Pic("sleeping-cat", x, -110, 330));

    /// <summary>
    /// The second wave is 60 further right and 90 higher and comes .4 later, so the sound seems to
    /// rise.
    /// </summary>
    static Node Purrs(float x, float y) => AsOne(Wave(x, y).Comes(.2f), Wave(x + 60, y + 90).Comes(.6f));

    /// <summary>
    /// Yes and No are what is said to that answer, not to a right or a wrong one. When IsSo is true
    /// the praise stands in Yes, and when it is false it stands in No: "Tigers purr like cats." has
    /// its "Right." in No.
    /// </summary>
    public Node V8()
    {
        (string Line, bool IsSo, string Yes, string No, Node Seen, Node[] Then)[] facts =
        [
            ("A dog can wag its tail when it's angry.", true, "Right! So ask before you touch a dog.", "But it can. A tail doesn't only say hello!",
                View(Place.Garden, Mood.Day, 1.5f, Pic("🐕", -440, -60, 760), Stroke("M -40 -40 L 50 0 M 100 6 L 190 -40", 22, "#5A3524").At(-690, 90),
                    Says("Grrr!", -120, 340, 400), Stroke("M 0 0 Q 50 -60 25 -130 M 60 25 Q 135 -60 95 -165", 18, "#3D9BFF").At(-80, 110)),
                [Near("linden", 490, 60, 1000), Fox(490, Pose.SitOnTheGround, .75f, 60).Floating().Feels(Feeling.Scared)]),
            ("Baby hedgehogs are born with long, hard spikes.", false, "Ouch! Poor Mum Hedgehog!", "Right. Their spikes are short and soft at first.",
                View(Place.Forest, Mood.Evening, 1.7f, Pic("hedgehog lies", -440, -10, 1000)),
                [AsOne(SideBySide(3, 270).Select((x, i) => Pic("hedgehog sits", 330 + x, -200, 470).Comes(.1f + i * .2f))), Pic("❤️", -60, 210, 190).Comes(.8f)]),
            ("Tigers purr like cats.", false, "Go nearer and listen. ROAR!", "Right. A tiger is too loud for Grandma's knees.",
                View(Place.LivingRoom, Mood.Day, 1.4f, Pic("armchair", -250, -130, 760), Friend("grandma", -250, Pose.Sit, 1.12f, -300).Feels(Feeling.Surprised), Friend("🐅", -250, Pose.Lie, 1, -210)),
                [Pic("💥", 160, 190, 420).Comes(.1f), Fox(260, Pose.Ears, 1).Feels(Feeling.Scared).Comes(.3f)]),
            ("Some birds sleep while they fly.", true, "Right. Half of the brain stays awake.", "They do, and they don't even fall down!",
                View(Place.Sea, Mood.Night, 1.3f, Pic(Swallow, -500, 60, 560).Moves(-300, 110, .1f, 5), Pic("💤", 60, 280, 200).Comes(.6f)),
                [Fox(210, Pose.Sleep, .9f, 130).Moves(210, Feet, .6f, .4f).Does(Pose.SitOnTheGround, 1), Pic("💫", 210, 190, 230).Comes(1.1f)]),
            ("A sleeping bear drinks every day.", false, "Then who brings the water into his cave?", "Right. It drinks nothing for months.",
                View(Place.Mountains, Mood.Snow, 1.5f, Pic(Sleeps, -400, -40, 820)),
                [Fox(190, Pose.Hold, 1.05f).Gets("🥛", .1f).Feels(Feeling.Surprised), Pic("❄️", 190, 290, 150).Comes(.5f)]),
            ("A hedgehog rolls up because it wants to play.", false, "Don't kick this ball! It's afraid of you.", "Right. It rolls up because an enemy is near.",
                View(Place.Hills, Mood.Day, 1.4f, Pic(RollUp, -420, -170, 480)),
                [Friend("🐺", 1000, Pose.Stand, 1.25f, Feet).Walks(200, .1f).Feels(Feeling.Hungry)]),
        ];
        // The question is given as text and as a clip because the part uses them apart: the text
        // is joined to the statement, as in "Tigers purr like cats. Yes or no?", while its clip is
        // played after the statement's own.
        var part = new C11_L02_V8 { _extraString = "Yes or no?", _extraClip = Spoken("Yes or no?") };
        // All later pieces of a fact are bundled under the one name "then" and hung into its
        // picture, so they come together and keep their own delays.
        return YesOrNo(part, Place.Hills, [], [.. facts.Select(f => (f.Line, f.IsSo, f.Yes, f.No, f.Seen.With(Later("then", AsOne(f.Then)))))]);
    }

    // Fox does everything that is asked for, one thing after the other, until he needs a doctor.
    public Node V9()
    {
        // These figures are made beforehand because each is used twice: in the picture of a
        // question, and in the Instead that names it as the one to be replaced. Both must hold the
        // same node; a second call of Fox with equal numbers would make another one.
        Node sits = Fox(-420, Pose.Think), waits = Fox(60, Pose.Stand), standing = Pic("🦔", -640, -230, 400), stands = Fox(-230, Pose.Stand).Feels(Feeling.Surprised),
            packs = Fox(-430, Pose.Hold).Gets("🧳", 0), tired = Fox(60, Pose.Stand).Feels(Feeling.Tired), cook = Fox(-430, Pose.Hold).Gets("🍰", 0),
            bare = Friend("fox", -120, Pose.RideABike, 1.2f, Feet, wears: "bike-helmet"), hilltop = Fox(-300, Pose.Stand, 1, -175),
            wolf = Friend("🐺", 130, Pose.Mouth, 1.35f, Feet).Feels(Feeling.Hungry);
        // The first text is the answer and must be spelled exactly as in the list of choices. What
        // follows the view comes afterwards, and an Instead clears away a figure that would
        // otherwise be seen twice. Delays chain the movements: for "fly south" Fox rises from .1
        // to 1.1 and drops at 1.2. On the hill he turns three times, -1080 degrees, while he rolls
        // 500 to the right and 190 down. The two questions about spikes only add pieces and
        // replace nobody.
        var quiz = AskOnPages(Place.Street, "fox",
            ToRead("purr", ["purr", "wag", "roll up", "fly south"], "Grandma's knees are warm. What will the cat do?", "Purr! Is there room for me?",
                View(Place.LivingRoom, Mood.Evening, 1.5f, OnGrandmasKnees(60), sits),
                new Instead { of = sits }, Purrs(-330, 190), Friend("fox", 0, Pose.Sleep, .62f, -400).Comes(.4f)),
            ToRead("wag", ["fly south", "purr", "wag", "roll up"], "Ben can hear Jun's bicycle. What will his tail do?", "I can wag, too!",
                View(Place.Farm, Mood.Day, 1.4f, Pic("🐕", -480, -160, 520), waits),
                new Instead { of = waits }, Fox(60, Pose.Dance), Tulips(340, 35)),
            ToRead("spikes", ["feathers", "spikes", "teeth", "claws"], "They're long and sharp, and there are thousands.", "Ouch! Real ones!",
                View(Place.Forest, Mood.Day, 2, Pic("hedgehog stands", 0, -90, 950)),
                Fox(60, Pose.SitOnTheGround, .5f, 150).Floating().Moves(60, 200, .4f, .2f).Does(Pose.Jump, .4f).Feels(Feeling.Cries)),
            ToRead("roll up", ["roll up", "fly south", "wag", "purr"], "The wolf is coming! What does a clever hedgehog do?", "Me, too! Where is my nose?",
                View(Place.Forest, Mood.Evening, 1.5f, standing, stands, Friend("🐺", 230, Pose.Mouth, 1.25f, Feet).Feels(Feeling.Hungry)),
                new Instead { of = standing }, new Instead { of = stands }, Pic(RollUp, -640, -230, 400), Ball(-230, -200, .95f).Turns(-360, .1f, 1.5f)),
            ToRead("fly south", ["sleep all winter", "purr", "fly south", "roll up"], "What do swallows do in autumn?", "Wait for me!",
                View(Place.Sea, Mood.Evening, 1.2f, Flock(-100, 250, 270, 60), packs),
                new Instead { of = packs }, Flock(-200, 270, 250, 430), Fox(-430, Pose.Fly, 1, -250).Floating().Moves(-60, -30, .1f, 1).Moves(60, -330, 1.2f, .5f)),
            ToRead("sleep all winter", ["fly south", "sleep all winter", "wag", "roll up"], "Winter is here. What will the bear do in his cave?", "Good night! Is it April now?",
                View(Place.Mountains, Mood.Snow, 1.5f, Pic("cave", -330, -20, 860), tired),
                new Instead { of = tired }, Pic(Sleeps, -330, -20, 860), Friend("fox", 40, Pose.Sleep, .8f, Feet).Comes(.3f)),
            ToRead("enemy", ["enemy", "neighbour", "doctor", "teacher"], "A friend helps you. What's the opposite of a friend?", "Hello, enemy! Would you like some cake?",
                View(Place.Forest, Mood.Day, 1.4f, cook, wolf),
                new Instead { of = wolf }, new Instead { of = cook }, Fox(-430, Pose.Clap), Friend("🐺", 130, Pose.Eat, 1.35f, Feet, "🍰").Feels(Feeling.Yummy)),
            ToRead("protect", ["bite", "protect", "wag", "purr"], "A helmet does this for your head.", "Bump! My head is fine.",
                View(Place.Street, Mood.Day, 1.6f, bare),
                new Instead { of = bare }, Friend("fox", -230, Pose.SitOnTheGround, 1.2f, Feet, wears: "bike-helmet").Feels(Feeling.Laughs), Pic("🚲", 240, -260, 400).Turned(-60), Pic("💫", -230, 400, 200).Comes(.3f)),
            ToRead("roll up", ["purr", "roll up", "fly south", "wag"], "Fox did it, and then he was a ball.", "And I'm doing it again!",
                View(Place.Hills, Mood.Evening, 1.2f, Cut("M -1000 0 Q -500 20 0 240 Q 300 350 1000 360 L 1000 700 L -1000 700 Z", 4, "#9CDD74", "#5FB64F").At(0, -60), hilltop),
                new Instead { of = hilltop }, Ball(-300, 40, .95f).Turns(-1080, .1f, 2).Moves(200, -150, .1f, 2)),
            ToRead("spikes", ["ears", "feathers", "spikes", "tails"], "They kept the wolf away from the hedgehog.", "I have some, too. They're pencils!",
                View(Place.Forest, Mood.Night, 1.5f, Pic(RollUp, -540, -220, 380), Friend("🐺", 240, Pose.Nose, 1.25f, Feet).Feels(Feeling.Cries)),
                Friend("fox", -130, Pose.Cheer, 1, Feet), AsOne(Enumerable.Range(0, 5).Select(i => Pic("✏️", -230 + i * 50, 150 - Math.Abs(i - 2) * 20, 130).Turned(-90 - i * 20)))));
        // Bear starts at x 900 and rolls left to 560. His two turns and his way begin at .2 and
        // both last 2, so he doesn't slide. Rolling left takes positive degrees, where Fox rolling
        // right on the hill has negative ones.
        return WithCounter(quiz, View(Place.Hospital, Mood.Day, 1.3f,
                Doctor(-480, Pose.Clap, 1.2f),
                Friend("fox", 20, Pose.Head, 1.25f, Feet).Feels(Feeling.Surprised),
                // Now he has begun, too.
                Ball(900, -190, 1.05f, bear: true).Turns(720, .2f, 2).Moves(560, -190, .2f, 2)))
            .Ends("🐶", "A dog, a cat, a hedgehog and a bird. You're just curious, Fox!");
    }
}
