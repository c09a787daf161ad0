/*
 * Asks for words by what they do, first with places to find in a picture and then with sentences
 * to read. V6 collects its questions in one array, lets Deal work on it, and then takes answers,
 * lines, spots and pages from it, so that they stay in step. V7 passes its pages straight to
 * AskOnPages. The small methods before them draw rooms, branches, waves and giant hairs, and those
 * that return a Spot name it with the word or friend it stands for.
 */
namespace Kestova.Camps;

// Riddles whose answers show what they are for.
public sealed partial class C11_L01
{
    /// <summary>One of two rooms side by side.</summary>
    static Node Room(bool left, Place room, params IEnumerable<IPiece?> who) => Framed(View(room, Mood.Evening, 1, 0, 0, who), left ? -476 : 476, 70, 930, 940);

    /// <summary>
    /// Draws the same room twice in the same place, first with whoever waits there and then with
    /// what is found. The waiting side takes a single node, so two figures have to go through
    /// AsOne. Without anything found, the second room is empty. The frames are 930 wide with
    /// centres 952 apart, which leaves 22 between left and right.
    /// </summary>
    static Node Spotted(bool left, string name, Place room, Node waits, params IEnumerable<IPiece?> found) =>
        Spot(name, left ? -476 : 476, 70, 900, 900, Room(left, room, waits), Room(left, room, found));

    // Nobody looks for these, and whoever is there is busy.
    static Node Kitchen() => Spotted(true, "kitchen", Place.Kitchen, Friend("grandpa", 0, Pose.Cook, 1.4f));

    /// <summary>
    /// On the left like the kitchen, which is also the laboratory's half. That is why V6 gives both
    /// to Or and doesn't set them on the page, where they would lie over the laboratory.
    /// </summary>
    static Node Library() => Spotted(true, "library", Place.Library, Friend("mouse", 0, Pose.Read, 1.4f));

    /// <summary>
    /// Takes its side as an argument: false puts it at 476, the half which the laboratory leaves
    /// free.
    /// </summary>
    static Node Bedroom(bool left) => Spotted(left, "bedroom", Place.Bedroom, Friend("bear", 0, Pose.SleepInBed, 1.2f));

    /// <summary>Pip's feathers are as high as trees for whoever walks below them.</summary>
    static Node FeatherForest() => Through(Place.Meadow, Mood.Evening, 1.3f,
        [.. new[] { (-330f, 190f), (-130, 260), (90, 210), (300, 250) }.Select(at => Pic(Feather, at.Item1 * 1.4f, at.Item2 - 190, 820).Turned(40)), Friend("🐞", 0, Pose.Cheer, 1.1f, -380)]);

    /// <summary>No more than heads and arms look out of the waves.</summary>
    static Node InTheSea(Mood hour, params IEnumerable<IPiece?> who) =>
        View(Place.Sea, hour, 1.3f, [.. who, Flat("water", 0, -480, 1960, 260, "#4FB2F2", 0), Near("swell", -300, -360, 1300), Near("swell", 560, -380, 1100)]);

    /// <summary>So thick that one sees no more than its trunk, and there is a hole in it.</summary>
    static Node OldTree() => AsOne(
        Cut("M -560 480 Q -330 400 -350 120 Q -370 -240 -460 -620 L 440 -620 Q 330 -240 330 120 Q 320 400 560 480 Q 300 470 200 430 Q 0 500 -200 430 Q -320 470 -560 480 Z", 30, "#B07A52", "#70482E"),
        AsOne(new[] { (-280, -60), (-250, 330), (250, 300), (270, -90) }.Select((at, i) => Stroke("M 0 130 Q 34 0 0 -150", 16, "#5E3A2470").At(at.Item1, at.Item2))),
        Oval(-20, 80, 560, 460, "#D9A777", "#A06D47"), Oval(-20, 76, 480, 390, "#2B1E18", "#4A3428"),
        Pic("🌿", -380, 330, 300), Pic("🌿", 350, 420, 260).Mirrored());

    /// <summary>One of Mouse's hairs beside another.</summary>
    static Node Hair(float x, float y) => AsOne(new[] { (0, 190, "#7E5CB0"), (-8, 150, "#9A7ACB"), (-20, 100, "#B598E0"), (-34, 46, "#D3BFF2") }.Select(s => Stroke($"M {s.Item1} 460 Q {s.Item1 - 40} 60 {s.Item1 + 30} -640", s.Item2, s.Item3))).At(x, y);

    // There is as much to see for these, but they look elsewhere.
    static Node AtABranch(string who, Pose does) => Spot(who, 0, -60, 900, 680, AsOne(Friend(who, -270, does, 1.4f, -400), Pic("branch", 190, -90, 620), Pic("🐜", 240, 90, 150)));

    static Node AtATulip(string who, Pose does, Feeling feels = Feeling.None) => Spot(who, 0, -80, 760, 680, AsOne(Friend(who, -180, does, 1.45f, -420).Feels(feels), Pic("🌷", 250, -130, 480)));

    public Node V6()
    {
        // The answer must equal the name of the right Spot. The first three spots bring their own
        // found picture after the waiting one; the last two have a single picture and use Then for
        // what follows. Wrong choices repeat the props of the right one, such as the open box or
        // the branch with its ant, so the props alone don't give the answer away: one has to see
        // who is curious and who looks closely.
        QuestionPage[] asked =
        [
            new QuestionPage("Somebody opens every box in the house. Who is curious?", "curious",
                View(Place.LivingRoom, Mood.Evening, 1.4f, Pic("soft light", -200, 60, 1300),
                    Spot("curious", -300, -40, 640, 700, AsOne(Friend("pip", -420, Pose.Kneel, 1.7f, -200).Turned(-16).Feels(Feeling.Surprised), Pic("open-box", -240, -180, 640)),
                        Friend("pip", -240, Pose.Run, 1.45f, 330).Turned(180), Pic("open-box", -240, -180, 640), Pic("🧦", -100, 200, 220).Moves(300, 330, .1f, .4f).Moves(430, 100, .5f, .3f)))).Or(
                Spot("tired", 0, -40, 640, 700, AsOne(Pic("open-box", 60, -130, 640), Friend("🐈", -60, Pose.Sleep, 1.3f))),
                Spot("hungry", 0, -40, 640, 700, AsOne(Friend("bear", -130, Pose.Eat, 1.4f, -430, "🍞"), Pic("open-box", 130, -230, 520)))),
            new QuestionPage("Somebody tiny lives on this branch. Who's looking closely?", "look closely",
                View(Place.Forest, Mood.Day, 1.7f,
                    Spot("look closely", 230, -60, 900, 680, AsOne(Fox(-40, Pose.Kneel, 1.55f).FacingRight(), Pic("branch", 420, -90, 620), Pic("🐜", 470, 90, 150)),
                        Fox(-40, Pose.Kneel, 1.55f, -400, Feeling.Surprised).FacingRight(), Pic("branch", 420, -90, 620), Pic("🐜", 470, 90, 150).Moves(50, 110, .1f, .6f)))).Or(AtABranch("rabbit", Pose.PointUp), AtABranch("pip", Pose.Sing)),
            new QuestionPage("Where does Owl do her experiments?", "laboratory",
                Page(Place.Street, Mood.Night,
                    Spotted(true, "laboratory", Place.Laboratory, AsOne(Friend("rabbit", -190, Pose.Think, 1.4f), Pic("foaming-glass", 230, -140, 420)),
                        InWhite(Friend("owl", -160, Pose.Cheer, 1.5f)), Pic("foaming-glass", 260, -60, 620)),
                    Bedroom(false))).Or(Kitchen(), Library()),
            new QuestionPage("They look like glasses, but Fox swims in them.", "goggles",
                View(Place.LivingRoom, Mood.Evening, 1.3f, Fox(-520, Pose.Beckon, 1.5f),
                    Spot("goggles", 60, -220, 440, 360, Pic(TheGoggles, 60, -250, 340)), Other("round glasses", "round glasses", 630, -240, 440))).Or("🕶️")
                .Then(InTheSea(Mood.Evening, Friend("🐳", 500, Pose.Cheer, 1.5f, -400), WithGoggles(Fox(-300, Pose.Cheer, 1.9f, -780)))),
            new QuestionPage("Pip is going to put a feather under it.", "microscope",
                View(Place.Library, Mood.Evening, 1.5f, Friend("pip", -560, Pose.Hold, 1.7f, -430, holds: Feather),
                    Spot("microscope", 60, -90, 480, 560, Pic(Microscope, 60, -100, 600)), Other("telescope", "🔭", 640, -170, 420))).Or(TestTube, TheGoggles)
                .Then(FeatherForest()),
        ];
        // Has to run before anything is read from the array, so that the answers, lines and pages
        // below all see it in the same state.
        Deal(asked);
        // The answers here and the lines for Tell come from the same array in the same order, so
        // answer n belongs to line n.
        var part = new C11_L01_V6 { introSectionCount = -1, rightAudio = "fx:right", answerList = [.. asked.Select(a => a.Answer)] };
        Tell(part, [.. asked.Select(a => a.Line)]);
        // The callback belongs to part, so the spots can be connected only once it exists. Wrong
        // spots need it as much as right ones.
        foreach (var spot in asked.SelectMany(a => a.Spots)) spot.Calls(part.buttonCallBack);
        // The pages go in as a sequence in the order of the answers, beside SceneForEachAnswer,
        // and Fill comes after both are added.
        return On(Place.Forest, Scene(part, new Node("scenes") { With = { new SceneForEachAnswer(), asked.Select(a => a.Page) } }.Fill()));
    }

    public Node V7()
    {
        // The test tube page shows this node and its answer replaces it, so both must mean the
        // same one. A second call to Friend would make another owl, and the first would stay
        // behind the one with the test tube.
        var waits = Friend("owl", -240, Pose.Think, 2, -600);
        // Each page gives the right word, three choices, the sentence to read, the sentence for
        // afterwards and the picture; whatever follows belongs to the answer. The right word has
        // to be among the choices, spelled the same. Where several things come in an answer,
        // growing numbers in Comes let them follow one another, as with the question marks at .1,
        // .4 and .7. The four pairs of eyes on the old tree make the eight of the spider's
        // sentence, so keep their count.
        return AskOnPages(Place.Library, "mouse",
            ToRead("microscope", ["goggles", "microscope", "telescope"], "It makes a hair look as thick as a tree.", "Under a microscope a hair looks like a tree.",
                View(Place.Laboratory, Mood.Evening, 1.5f, Friend("mouse", -600, Pose.PointUp, 1.9f, -440), Stroke("M -60 -330 Q 130 -60 -30 130 T 40 420", 14, "#8A5A3C")),
                Stage(Through(Place.Hills, Mood.Day, 1.3f, [.. new[] { -520, -170, 230 }.Select((x, i) => Hair(x, i % 2 * 60)), Friend("🐞", 30, Pose.Cheer, 1.3f, -360)]))),
            ToRead("magnifying glass", ["test tube", "telescope", "magnifying glass"], "The detective holds it over the paw prints.", "Every detective needs a magnifying glass!",
                View(Place.Street, Mood.Night, 1.4f, Pic("🐾", 60, -310, 220), Pic("🐾", 330, -330, 200), Fox(-480, Pose.Kneel, 1.8f, -420)), Lens(100, 60, 600, Pic("🐾", 0, 0, 480)).Mirrored()),
            ToRead("test tube", ["test tube", "goggles", "microscope"], "It's thin and empty, and it's made of glass.", "Now there's something green in the test tube.",
                View(Place.Laboratory, Mood.Night, 1.3f, Pic("soft light", -200, 100, 1300), waits), AsOne(new Instead { of = waits }, Friend("owl", -240, Pose.Hold, 2, -600, holds: TestTube))),
            ToRead("goggles", ["gloves", "goggles", "boots"], "Put them on, and you have eyes like a frog!", "In goggles we all look like frogs.",
                View(Place.River, Mood.Day, 1.4f, Friend("🐸", 250, Pose.Wave, 1.4f)), WithGoggles(Friend("pip", -660, Pose.Cheer, 1.35f, -400)).Comes(.1f), WithGoggles(Fox(-220, Pose.Cheer, 1.5f)).Comes(.3f)),
            ToRead("laboratory", ["library", "bathroom", "laboratory"], "Where does it smell of soap and experiments?", "The laboratory smells of soap.",
                View(Place.Street, Mood.Evening, 1.3f, Friend("rabbit", -420, Pose.Nose, 1.7f, -440), Pic("🫧", 0, 130, 260), Pic("🫧", 300, 300, 330)),
                Stage(View(Place.Laboratory, Mood.Evening, 1.3f, InWhite(Friend("owl", -560, Pose.Cheer, 1.6f)), Pic("foaming-glass", 130, 0, 760), Pic("🫧", -160, 330, 260)))),
            ToRead("curious", ["curious", "tired", "angry"], "Why, why, why? What's Pip like?", "Pip is so curious: why, why, why?",
                View(Place.Kitchen, Mood.Evening, 1.5f, Friend("grandpa", -560, Pose.Ears, 1.55f, -430), Friend("pip", 140, Pose.Ask, 1.7f, -430)), Pic("❓", -200, 330, 230).Comes(.1f), Pic("❓", 380, 390, 200).Comes(.4f), Pic("❓", 60, 430, 170).Comes(.7f)),
            ToRead("look closely", ["run away", "look closely", "look away"], "The spider has so many eyes! What must you do to count them?", "Look closely! The spider has eight eyes.",
                View(Place.Forest, Mood.Evening, 1.6f, Friend("mouse", -660, Pose.Refuse, 1.7f, -420).Feels(Feeling.Scared), OldTree(), Pic("👀", -60, 60, 190),
                    Pic("👀", 120, 130, 150), Pic("👀", 90, -30, 150), Pic("👀", -230, 130, 130)),
                Friend("🕷️", -60, Pose.Stand, 1.9f, -330).Comes(.1f), Pic("👀", -160, 160, 110).Comes(.2f), Pic("👀", -46, 200, 110).Comes(.3f), Pic("👀", 68, 160, 110).Comes(.4f)));
    }
}
