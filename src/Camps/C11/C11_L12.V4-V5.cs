/*
 * Builds two scenes of the lesson and the helpers that give a body part its face. In V4 nine parts
 * wait on shelves around a skeleton; each tells about itself while its act plays, and then it is
 * shown at its place in the bones. One table holds the parts, and the acts and marks follow it by
 * position. V5 is a short spoken dialogue in pictures. Talks and Alive only put together a
 * picture's name, so they need what Paint has registered.
 */
namespace Kestova.Camps;

// The skeleton comes along wherever somebody asks what is in us.
public sealed partial class C11_L12
{
    // What works in somebody is seen on the right place.
    static Node Seen(Sprite inside, float x, float y, float size = 230) => AsOne(Oval(x, y, size, size, "#FFFFFFE8").Edged(10, "#FFC93C"), Pic(inside, x, y, size * .78f));

    /// <summary>
    /// Three beats: up at .3, 1 and 1.7, back at .6, 1.3 and 2, each change taking .2. The last
    /// step returns to 1, so the thing rests at its own size.
    /// </summary>
    static Node Beats(Node thing) => thing.Grows(1.2f, .3f, .2f).Grows(1, .6f, .2f).Grows(1.2f, 1, .2f).Grows(1, 1.3f, .2f).Grows(1.2f, 1.7f, .2f).Grows(1, 2, .2f);

    static Node Talks(Sprite thing, float x, float y, float size) => Pic(Alive(thing.Name), x, y, size);

    /// <summary>
    /// Turns "🧠" into "talking 🧠", the name under which Paint draws a thing with a face. What
    /// follows the space is what gets drawn, so pass the bare picture name.
    /// </summary>
    static Sprite Alive(string part) => $"{Talking} {part}";

    // Each shows what it does while it tells about itself, and then it takes its place in the skeleton.
    public Node V4()
    {
        (string Name, Sprite Picture, string Tells, string Who, string Answers, Vector2 Waits, Vector2 Home, float Size)[] things =
        [
            ("brain", Brain, "I'm your brain, the captain. I never see the sea.", "fox", "Is mine at home?", new(-500, 285), new(0, 375), 190),
            ("lungs", Lungs, "We're your lungs. We catch air and give it to the blood.", "panda", "I'll hold my breath … no, I won't!", new(-800, 285), new(0, -35), 200),
            ("heart", Heart, "I'm your heart. I beat a hundred thousand times a day.", "rabbit", "Don't you need a holiday?", new(500, 285), new(45, -50), 110),
            ("muscle", Muscle, "I'm a muscle. I can only pull. For pushing I have a friend.", "bear", "I've got six hundred of you!", new(800, 285), new(-190, 20), 160),
            ("blood", Blood, "I'm your blood, the postman. I bring food to your toes.", "mouse", "Mine are very small.", new(-500, -45), new(-80, -270), 140),
            ("skin", Skin, "I'm your skin. I'm all around you, and I can feel a fly!", "zarir", "Hee-hee, don't tickle!", new(500, -45), new(235, -170), 170),
            ("tongue", Tongue, "I'm your tongue. I taste, I talk, and I push the food round.", "pip", "Blah, blah, blah!", new(-800, -45), new(0, 150), 150),
            ("bone", "🦴", "I'm a bone. I'm hard, but alive, and I can grow back together.", "mei", "Like Jun's arm last year.", new(800, -45), new(68, -300), 200),
            ("tooth", "🦷", "I'm a tooth. I'm harder than a bone, and only sugar worries me.", "owl", "Then brush it!", new(660, -300), new(32, 170), 56),
        ];
        // One act for each row of things, in the same order: the third row is the heart, and the
        // third act has its drum. Only the position joins them, so add, remove or move both
        // together.
        Node[] acts =
        [
            View(Place.ShipDeck, Mood.Day, 1.4f, Talks(Brain, -330, -60, 700), Pic("pilot's cap", -330, 190, 360), Friend("fox", 480, Pose.Head, 1.4f, Feet)),
            View(Place.Hills, Mood.Day, 1.5f, Talks(Lungs, -400, -70, 660).Grows(1.12f, .2f, .7f).Grows(.95f, 1, .8f), Pic("🎈", -30, 90, 260).Grows(2, 1, 1.2f), Friend("panda", 560, Pose.Mouth, 1.35f, Feet)),
            View(Place.Theatre, Mood.Evening, 1.2f, Pic("🥁", -330, -210, 520), Talks(Heart, -330, 190, 480).Bobs(0, 90, .1f, .4f).Bobs(0, 90, .7f, .4f).Bobs(0, 90, 1.3f, .4f), Friend("rabbit", 480, Pose.Listen, 1.35f, Feet)),
            View(Place.Street, Mood.Evening, 1.3f, Talks(Muscle, -560, -110, 600), Cord("#B98A55", 22, new(-330, -110), new(170, -190)), Pic("🎹", 330, -200, 420).Moves(200, -200, .2f, 1), Friend("bear", 700, Pose.Clap, 1.15f, Feet)),
            View(Place.Street, Mood.Rain, 1.7f, Talks(Blood, -330, -70, 680), Pic("📦", 30, -250, 300), Friend("mouse", 480, Pose.Toes, 1.8f, Feet)),
            View(Place.Garden, Mood.Day, 1.6f, Talks(Skin, -430, -70, 680), Friend("zarir", 400, Pose.Laugh, 1.5f, Feet), Pic("🪰", 760, 330, 150).Moves(560, -90, .2f, 1.2f)),
            View(Place.Restaurant, Mood.Day, 1.4f, Talks(Tongue, -360, -70, 680).Wobbles(5, .2f).Wobbles(5, 1), Pic("🍦", 30, -40, 420).Moves(-130, -60, .2f, .6f), Friend("pip", 520, Pose.Explain, 1.6f, Feet)),
            View(Place.Hospital, Mood.Day, 1.3f, Talks("🦴", -330, -60, 700), Pic("🩹", -330, -130, 200), Friend("mei", 460, Pose.PointUp, 1.4f, Feet)),
            View(Place.Bathroom, Mood.Evening, 1.6f, Talks("🦷", -330, -80, 660), Pic("🍭", -760, -190, 380), Friend("owl", 460, Pose.BrushTeeth, 1.5f, Feet)),
        ];
        // introSectionCount agrees with the single view that stands before the panel in the Scene
        // below.
        var part = new C11_L12_V4
        {
            introSectionCount = 1,
            problems = [.. things.Select(t =>
            {
                // The question itself carries the friend's answer. What the part tells about
                // itself goes into the two _wrong fields, with its picture's name as the speaker.
                var question = t.Who.Asks(t.Answers, t.Name);
                (question._wrongDescription, question._wrongAudio) = (t.Tells, Spoken(t.Tells, t.Picture.Name));
                return question;
            })],
        };
        Tell(part, ("owl", "Nine parts of you want to talk. Touch them!"));
        // Must be set before the next statement, which looks up the spots in it by name. Waits is
        // a part's place on the shelf, with a face; Home and Size are for its plain picture in the
        // bones. The homes fit this skeleton alone: with feet at -440 and size 940 its middle lies
        // at -440 + 940 * .48, about 11, so moving or resizing it means new homes.
        part.testPanel = Later(Group("talkers", 0, 0, World.Width, World.Height,
        [
            Landscape(new(Place.Laboratory) { Without = Furnishing.All }, 1.5f, 0, 50),
            // They wait on clear shelves.
            Plank(-650, 135, 640, 34), Plank(650, 135, 640, 34), Plank(-650, -195, 640, 34), Plank(650, -195, 640, 34),
            Bones(0, "stands", 940, -440),
            .. things.Select(t => Spot(t.Name, t.Waits.X, t.Waits.Y, 270, 270,
                Talks(t.Picture, t.Waits.X, t.Waits.Y, 290),
                Pic(t.Picture, t.Home.X, t.Home.Y, t.Size).Turned(t.Name == "bone" ? 45 : 0)).Calls(part.buttonCallBack)),
        ]));
        // Marks and acts both follow the order of things, so mark i belongs to act i. Later keeps
        // the acts from showing at once.
        part.testPanel.Add(AsOne([new ActsWhileTold { Marks = [.. things.Select(t => part.testPanel[t.Name]["right"])] }, .. acts.Select(Later)]));
        return On(Place.Laboratory, Scene(part,
            View(Place.Laboratory, Mood.Day, 1.3f,
                Friend("owl", -520, Pose.Cheer, 1.4f, Feet), Bones(60, "shoulders", 760, Feet),
                Talks(Brain, 480, 270, 330).Bobs(0, 40, .2f), Talks(Heart, 770, 60, 300).Bobs(0, 40, .5f), Talks("🦷", 520, -210, 290).Bobs(0, 40, .7f)),
            part.testPanel));
    }

    /// <summary>
    /// Each row is one turn: the speaker, with a mood after the name if needed, then the line and
    /// its picture. The first view has no line. Keep the order, since the lines answer each other:
    /// the riddle in the fifth is solved in the sixth.
    /// </summary>
    public Node V5() => TalkInPictures(
        View(Place.Restaurant, Mood.Evening, 1.5f, Friend("fox", -560, Pose.Laugh, 1.3f, Feet), Bones(60, "dances", 760, Feet).Bobs(0, 60, .2f), Friend("rabbit", 620, Pose.Laugh, 1.15f, Feet)),
        ("fox spicy", "Haaah! Fff! Haaah!",
            View(Place.Restaurant, Mood.Day, 1.6f, Friend("fox", -330, Pose.Mouth, 1.5f, Feet).Feels(Feeling.Spicy), Table(400, Feet, 800, 220), Pic("soup", 330, 55, 520), Pic("🌶️", 670, -80, 220))),
        ("rabbit worried", "You burned your tongue? Drink some cold milk.",
            View(Place.Restaurant, Mood.Day, 1.3f, Friend("rabbit", 330, Pose.Hold, 1.3f, Feet, "🥛"), Friend("fox", -400, Pose.Mouth, 1.4f, Feet).Feels(Feeling.Sad))),
        ("fox", "Ah! Without my tongue I can't tell jokes.",
            View(Place.Restaurant, Mood.Day, 1.9f, Friend("fox", -60, Pose.Hold, 1.55f, Feet, "🥛"), Seen(Tongue, 560, 130, 430))),
        ("rabbit shy", "Then … could you wait a little before you drink it?",
            View(Place.Restaurant, Mood.Evening, 1.4f, Friend("rabbit", -60, Pose.Beg, 1.35f, Feet).Feels(Feeling.Shy), Friend("fox", 560, Pose.Hold, 1.2f, Feet, "🥛"))),
        ("fox laughs", "Too late! What does a skeleton never have?",
            View(Place.Restaurant, Mood.Evening, 1.2f, Friend("fox", -540, Pose.Drink, 1.35f, Feet, "🥛"), Bones(80, "shoulders", 780, Feet), Friend("rabbit", 650, Pose.Ears, 1.1f, Feet))),
        ("rabbit tired", "I know! A tummy ache!",
            View(Place.Restaurant, Mood.Evening, 1.7f, Bones(-330, "cheers", 860, Feet).Wobbles(5, .3f), Friend("rabbit", 420, Pose.Head, 1.3f, Feet).Feels(Feeling.Tired))));
}
