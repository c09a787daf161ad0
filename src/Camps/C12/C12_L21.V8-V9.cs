/*
 * Builds the last two exercises about the film, in which the tiger sleeps through nearly
 * everything. V8 has six sentences with a gap, and each draws its scene from a function that is
 * told whether the gap is filled. V9 has ten pages on which the answer must be found, and each
 * found thing opens a second view. Both draw their props with the three small helpers at the top,
 * so a change to one of those shows in several scenes. V9 also replaces the problems of its part
 * after the quiz is built, to give each question its own reply.
 */
namespace Kestova.Camps;

// Everybody who made the film gets a prize, and the tiger sleeps through it.
public sealed partial class C12_L21
{
    /// <summary>
    /// Everything is measured from Feet and multiplied by size, so a smaller camera still stands on
    /// the ground. The three legs use their angle for their place too: -18, 0 and 18 times 5 put
    /// them at -90, 0 and 90 from x, or at -72, 0 and 72 with a size of .8. The camera sits 430
    /// above Feet at full size and 344 at .8.
    /// </summary>
    static Node OnLegs(float x, float size = 1) => AsOne(
        AsOne(new[] { -18, 0, 18 }.Select(turn => Box(x + turn * 5 * size, Feet + 150 * size, 26 * size, 330 * size, 12, "#4A5068", "#2B3147").Turned(turn))),
        Pic(FilmCamera, x, Feet + 430 * size, 420 * size));

    /// <summary>
    /// Only x can be chosen. The script keeps its height of 270 above the chair's middle, so the
    /// two move together and the pages stay on the seat.
    /// </summary>
    static Node ScriptOnAChair(float x) => AsOne(Pic("directors-chair", x, -150, 500), Pic(TheScript, x, 120, 430));

    /// <summary>
    /// The ropes and the lettering follow the width. At 430 the ropes hang 172 to each side, the
    /// letters are 86 high and the text may be 387 wide. The ropes take x and y directly, while the
    /// screen is built around zero and then moved with At, so its text has to stay at 0, 0.
    /// </summary>
    static Node OnTheWall(float x, float y, float width, string says) => AsOne(Rope(x - width * .4f, y), Rope(x + width * .4f, y), Screen(width, Text(says, width * .2f, 0, 0, width * .9f, weight: 800)).At(x, y));

    /// <summary>
    /// Each entry gives the sentence, the right word, two wrong words in one string with a comma
    /// between them, the reply, the place and the scene. The wrong words are other answers from
    /// these six, and each of the six serves twice as a wrong one; keep that balance when changing
    /// a pair. A scene function must give a whole picture for both values of done. Nodes outside
    /// the conditions, like the sleeping tiger in the first scene, stay through both, and a branch
    /// with several nodes needs AsOne because a condition gives only one Node.
    /// </summary>
    public Node V8() => MissingWords.Ask(new NamedHere(), Place.Theatre,
        new("She's shouted \"Action!\" four hundred times today. She's the …", "director", "stunt, ending", "A prize for the director! Shh, not so loud.", new(Place.Jungle), done =>
        [
            done ? AsOne(Friend("owl", -560, Pose.Hold, 1.3f, holds: "🏆").Feels(Feeling.Proud), Pic("🎉", -250, 230, 250).Comes(.2f)) : AsOne(Pic("directors-chair", -560, -90, 560),
                Friend("owl", -560, Pose.Sit, 1.15f, -230), Pic("📣", -290, 130, 270)),
            Tiger(160, Pose.Sleep, 1.25f), Pic("💤", 330, 130, 200),
        ]),
        new("It never blinks, and it sees everything. Jun loves his …", "film camera", "role, director", "It has filmed her tummy for three hours.", new(Place.Jungle), done =>
        [
            Friend("jun", -700, done ? Pose.Laugh : Pose.Point, 1.15f),
            done ? AsOne(Pic(FilmCamera, -330, -130, 430), Tiger(230, Pose.Sleep, 1.5f)).Wobbles(3, .2f) : AsOne(OnLegs(-240, .8f).At(0, 45), Pic("✨", 60, 210, 220)),
        ]),
        new("All the words of the film are in it. Who wants to eat the …", "script", "film camera, stunt", "Goat has learnt it by heart, and eaten it, too.", new(Place.Farm), done =>
        [
            Friend("🐐", -460, done ? Pose.Cheer : Pose.Stand, 1.7f),
            done ? AsOne(Enumerable.Range(0, 6).Select(i => Box(-80 + i * 90, 60 + i % 2 * 90, 70, 52, 8, Color.White).Turned(i * 40).Moves(-130 + i * 110, -300 + i % 2 * 30, .1f + i * .1f, .9f)))
                : Pic(TheScript, 110, -90, 500),
        ]),
        new("Rabbit is flying over the cake on a rope. What a …", "stunt", "script, ending", "One jump, one rope, one cake!", new(Place.Party), done =>
        [
            Friend("fox", -560, done ? Pose.Clap : Pose.Head, 1.25f).Feels(done ? Feeling.Laughs : Feeling.Surprised),
            Pic("🎂", 270, -190, 380),
            done ? AsOne(Friend("rabbit", 270, Pose.Cheer, .66f, -60), Pic("💥", 50, -50, 300)) : AsOne(Cord("#B97B4B", 14, new(200, 320), new(270, 680), new(340, 320)), Friend("rabbit", 270, Pose.Jump, .66f, 0).Floating().Meant()),
        ]),
        new("Today the cat is a dangerous tiger. That's her …", "role", "director, script", "What a role! She was born for it.", new(Place.Jungle), done =>
        [
            Friend("mei", -690, done ? Pose.Shrug : Pose.Hold, 1.1f, holds: done ? null : "🖌️"),
            done ? AsOne(Tiger(0, Pose.Sleep, 1.6f), Pic("💤", 260, 200, 240)) : Tiger(-90, Pose.Cheer, 1.2f).Feels(Feeling.Angry),
        ]),
        new("The tiger gets her fish, and the lights go on. It's a happy …", "ending", "film camera, role", "Everybody cried. Only one of them was asleep.", new(Place.Theatre), done =>
        [
            done ? AsOne(Friend("panda", -680, Pose.Cry, 1.15f), Friend("bear", -280, Pose.Cry, 1.15f), Tiger(250, Pose.Sleep, 1.1f))
                : AsOne(Screen(920).At(-150, 30), Tiger(-260, Pose.Hold, .76f, -215), Pic("🐟", 60, 0, 250)),
        ]));

    /// <summary>
    /// Each page has one Found, and its name is the page's answer; the names in Others are never
    /// that answer. Others fills up the choice: with it most pages come to four things, while the
    /// page with the three pictures on a rope has three. The pages for "stunt" and for Panda's
    /// tears already have four in view, so their Others are empty.
    /// </summary>
    public Node V9()
    {
        // A wrong choice: it has a look but no second view. The size is given per call because the
        // things differ so much, from a mouse at 360 by 480 to a lying tiger at 660 by 420.
        static Node Stands(string name, float x, Node look, float y = -100, float width = 460, float height = 560) => Spot(name, x, y, width, height, look);
        // The 430 is used twice, for the sign and for its spot, so that the area to touch is as
        // wide as the sign. The right sign on Panda's page can't use this helper, since it needs a
        // second view, and repeats 190, 430 and 280 by hand. Change them in both places.
        static Node Hung(string name, float x, string written) => Stands(name, x, OnTheWall(x, 190, 430, written), 190, 430, 280);
        // The name is fixed here, so this is only for pages where the camera is a wrong choice.
        // Where it is the answer, Found is called with OnLegs directly.
        static Node Camera(float x) => Stands("film camera", x, OnLegs(x));
        static Node Script(float x) => Stands("script", x, ScriptOnAChair(x));
        // Takes a whole view as its last node, so finding the thing can lead to another scene
        // instead of a small change on the spot. The first page goes from the owl with his
        // megaphone to the tiger asleep in his chair.
        static Node Found(string name, float x, Node look, Node then, float y = -100, float width = 480, float height = 600) => Spot(name, x, y, width, height, look, then);

        (string Line, string Answer, string Reply, Node Page, Node[] Others)[] asked =
        [
            ("Who sits on the folding chair?", "director", "<by=owl>The director does. Cat, that's my chair!",
                View(Place.Jungle, 1.3f, 0, 60, Stands("role", 560, Tiger(560, Pose.Sleep, 1.3f, Feet), -190, 660, 420), Stands("film camera", 0, Films("jun", 0, 1.2f)),
                    Found("director", -560, Friend("owl", -560, Pose.Hold, 1.1f, Feet, "📣"),
                        View(Place.Jungle, Mood.Day, 1.7f, Pic("directors-chair", 200, -70, 900), Tiger(200, Pose.Sleep, .95f, -40).Floating(), Pic("💤", 480, 330, 240), Friend("owl", -520, Pose.Shout, 1.35f, Feet).Feels(Feeling.Angry).FacingRight()))), [Thing("stunt", Doing("rabbit", Pose.Cheer), 0, 420)]),
            ("What do you look into when you wave to Grandma in the cinema?", "film camera", "Into the film camera: cheese!",
                View(Place.Theatre, 1.4f, 0, 60, Friend("mei", -640, Pose.Wave, 1.2f, Feet).FacingRight(), Script(650),
                    Found("film camera", 0, OnLegs(0, 1.1f), View(Place.Theatre, 1.7f, 0, 60, Pic(FilmCamera, 360, -70, 820), Friend("grandma", -460, Pose.Wave, 1.25f, Feet)))), [Thing("popcorn", "🍿", 0), Thing("clapperboard", "🎬", 0)]),
            ("Fox has forgotten everything! Where can he find his words?", "script", "They're all in the script, and that's under the cat.",
                View(Place.Jungle, Mood.Day, 1.6f, Friend("fox", -700, Pose.Head, 1.2f, Feet).Feels(Feeling.Worried), Camera(-300),
                    Found("script", 600, ScriptOnAChair(600),
                        View(Place.Jungle, Mood.Day, 1.7f, Friend("fox", -500, Pose.Pull, 1.15f, Feet).FacingRight().Feels(Feeling.Effort),
                            Pic(TheScript, -150, -290, 480).Floating().Turned(80).Moves(-190, -290, .2f, .2f), Tiger(300, Pose.Sleep, 1.6f, Feet)))), [Thing("popcorn", "🍿", 0), Thing("clapperboard", "🎬", 0)]),
            ("Fox ran through the forest. \"Cut!\" What was that?", "scene", "That was a scene, and a short one.",
                View(Place.Theatre, 1.3f, 0, 60, Camera(680), Stands("ending", 130, OnTheWall(130, 110, 480, "The End"), 110, 480, 300),
                    Found("scene", -480, Pic(SceneOf, -480, -70, 700),
                        View(Place.Theatre, 1.6f, 0, 60, Pic("🌴", -700, 0, 860), Pic("🌴", 300, 0, 860), Friend("fox", -190, Pose.Fall, 1.2f, Feet), Pic("🎬", 640, 30, 480).Wobbles(14, .4f, .2f)),
                        -70, 640, 640)), [Thing("popcorn", "🍿", 0)]),
            ("Who's the dangerous tiger? It's the biggest role!", "role", "It's the biggest role, and the quietest.",
                View(Place.Jungle, Mood.Day, 1.5f, Stands("mouse", -660, Friend("mouse", -660, Pose.Hold, .9f, Feet, "🎬"), -160, 360, 480), Stands("director", 660, Friend("owl", 660, Pose.Hold, 1, Feet, "📣")),
                    Found("role", 0, Tiger(0, Pose.Stand, 1.4f, Feet), View(Place.Jungle, Mood.Day, 1.8f, Asleep(160, 1.7f), Friend("owl", -640, Pose.Shout, 1, Feet).FacingRight()), -20, 600, 760)), [Thing("stunt", Doing("rabbit", Pose.Cheer), 0, 420)]),
            ("Who'll jump off the roof? What a …", "stunt", "A stunt needs more pillows than courage.",
                View(Place.Garden, 1.3f, 0, 60, Pic("🏠", -600, -90, 640), Stands("owl", -130, Friend("owl", -130, Pose.Hold, .8f, Feet, "📣"), -180, 290, 440), Stands("jun", 170, Films("jun", 170, .8f), -180, 290, 440), Stands("mei", 770, Friend("mei", 770, Pose.Hold, .8f, Feet, "🖌️"), -180, 290, 440),
                    Found("stunt", 470, Friend("rabbit", 470, Pose.Stand, .8f, Feet), View(Place.Garden, 1.3f, 0, 60,
                        [Pic("🏠", -560, -20, 820), Friend("rabbit", 230, Pose.Fly, .95f, -20).Floating().Meant(),
                            .. Enumerable.Range(0, 15).Select(i => Pic("pillow", 330 + (i % 5 - 2) * 200 + i / 5 * 40, -320 + i / 5 * 95, 340).Floating().Turned(i * 37 % 30 - 15)),
                            Pic("🪶", 720, 260, 200)]), -180, 290, 440).Stays()), []),
            ("What must you never tell anybody before the film?", "ending", "Never give away the ending! Look at Rabbit's ears.",
                View(Place.Street, Mood.Evening, 1.4f, 0, 60, Friend("fox", -600, Pose.Explain, 1.25f, Feet), Stands("popcorn", 620, Friend("rabbit", 620, Pose.Hold, 1.1f, Feet, "🍿")),
                    Found("ending", 60, Screen(440, Text("The End", 90, 0, 0, 400, weight: 800)).At(60, -220),
                        View(Place.Street, 1.7f, 0, 60, Friend("fox", -260, Pose.Hush, 1.45f, Feet), Friend("rabbit", 360, Pose.Ears, 1.3f, Feet)), -220, 460, 300)), [Thing("ticket", "🎟️", 0), Thing("film camera", FilmCamera, 0)]),
            ("Have you seen this film? The cinema is still closed!", "yet", "Not yet! Shall we go tonight?",
                View(Place.Street, Mood.Evening, 1.8f, 0, 60, Stands("bus", 620, Pic("🚌", 620, -150, 560), -150, 560, 480), Friend("panda", -700, Pose.Hold, 1, Feet, "🍿"),
                    Found("yet", -40, Pic("cinema", -40, -40, 720), View(Place.Street, 1.4f, 0, 60, Pic(Yet, -260, 0, 900), Friend("panda", 480, Pose.Beg, 1.25f, Feet), Pic("🍿", 770, -260, 300)), -40, 700, 700)), [Thing("hospital", "🏥", 0, 420), Thing("school", "🏫", 0, 420)]),
            ("Our film has three of them, and the tiger is always asleep. Find them!", "scene", "She sleeps in every scene.",
                View(Place.Theatre, 1.5f, 0, 60, Script(700),
                    Found("scene", -300, AsOne(Rope(-620, 190), Rope(20, 190), Strip(-300, 190, 290)), View(Place.Jungle, Mood.Day, 1.5f, Asleep(0, 1.8f), Pic("🥁", -720, -230, 300), Pic("🎂", 740, -220, 300)), 190, 800, 380)), [Thing("popcorn", "🍿", 0)]),
            ("Panda laughed at the title and in scenes one and two. When did he cry?", "ending", "At the ending, and at the popcorn.",
                View(Place.Theatre, 1.7f, 0, 60, Friend("panda", -20, Pose.Eat, .75f, Feet, "🍿"), Hung("title", -690, "Sleepy Tiger"), Hung("scene 1", -230, "Scene 1"), Hung("scene 2", 230, "Scene 2"),
                    Found("ending", 690, OnTheWall(690, 190, 430, "The End"), View(Place.Theatre, 1.8f, 0, 60, Friend("panda", -330, Pose.Cry, 1.45f, Feet), Pic("🍿", 360, -90, 680), Pic("💦", -640, 130, 300)), 190, 430, 280)), []),
        ];
        var part = new C12_L21_V9();
        // The reply isn't part of the page, so it is left out here and comes in with the problems
        // below. An empty Others adds nothing to the choice.
        var quiz = By(part, () => AskOnPages(Place.Theatre, "mei", [.. asked.Select(a => new QuestionPage(a.Line, a.Answer, a.Page).Or(a.Others).CoveredByItsAnswer())]));
        // V6 reads the problems of its part after the same calls without filling them itself, so
        // this comes after By and replaces the whole list. It must keep the order of asked,
        // because "scene" and "ending" are each the answer to two questions: the fourth reply
        // speaks of a short scene and the ninth of every scene, and only their position tells them
        // apart.
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))];
        // The tiger has the WakeUp pose here because the mouse's closing words say that the cat is
        // awake. Change the pose and the text together. Ends is called on what WithCounter
        // returns, not on the bare quiz.
        return WithCounter(quiz, View(Place.Theatre, 1.3f, 0, 60, Friend("owl", -740, Pose.Head, 1, Feet), Friend("jun", -420, Pose.Head, 1, Feet), Tiger(0, Pose.WakeUp, 1.35f, Feet), Friend("mei", 420, Pose.Head, 1, Feet), Friend("bear", 760, Pose.Head, .95f, Feet)))
            .Ends("mouse", "The cat has woken up! She asks: \"Has it started yet?\"");
    }
}
