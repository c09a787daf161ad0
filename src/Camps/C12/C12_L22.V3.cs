/*
 * Tells of five noises heard at night and asks who or what made each one. V3 takes the quiz from
 * Noises and passes it the mouse's story through After; the noises come in the same order in both.
 * Growl and Broken are drawn in the story and again in the quiz, so they take their place as
 * arguments. The snorer at the end lies in the same kind of bed as in the mountain story, with a
 * mouth added by Snoring.
 */
namespace Kestova.Camps;

// What was heard in the dark, and who it was.
public sealed partial class C12_L22
{
    /// <summary>
    /// The picture name handed over as wears, in the story and in the quiz alike, so that the
    /// friends keep the same hats in both.
    /// </summary>
    const string Beanie = "woolly-hat";

    /// <summary>
    /// The first frame opens the tale, and the other five bring one noise each: owl, branch, tummy,
    /// rain and saw. The questions in Noises follow that order, so add or move a noise in both
    /// places. Night and Rain are joined with a bar where both should hold at once.
    /// </summary>
    public Node V3() => Noises().After(
        ([("mouse", "Listen, and I'll tell you about every noise that night.")],
            View(Place.Forest, Mood.Night, 1.6f, Pic("soft light", 0, -150, 1400), Pic("campfire", 40, -230, 420), Friend("mouse", -480, Pose.SitOnTheGround, 1.8f, -400), Friend("jun", 560, Pose.Listen, 1.4f, -400))),
        ([("owl", "Whoo-hoo!"), ("mouse scared", "Somebody was looking at us from a tree.")],
            View(Place.Forest, Mood.Night, 2, Near("oak", 360, 130, 1250), Pic("👀", 360, 250, 260).Shining(), Friend("mouse", -460, Pose.Mouth, 1.6f, -400))),
        ([("mouse", "Then something went \"crack\" under a big foot. It was Panda's.")],
            View(Place.Forest, Mood.Night, 1.8f, Friend("panda", 300, Pose.Shoulders, 1.5f, -370).Feels(Feeling.Surprised).Looks(0, 8), Broken(300), Text("Crack!", 130, -110, 60, 500, color: Color.White, weight: 800).Wobbles(6, .1f).Wobbles(6, .6f), Friend("mouse", -620, Pose.Ears, 1.4f, -400))),
        ([("mouse", "Then came a deep \"grrr\". We pulled our hats over our ears.")],
            View(Place.Forest, Mood.Night, 1.8f, Friend("mouse", -700, Pose.Head, 1.3f, -400, wears: Beanie).Feels(Feeling.Effort), Friend("mei", -290, Pose.Head, 1.15f, -400, wears: Beanie).Feels(Feeling.Effort), Friend("bear", 520, Pose.Shoulders, 1.6f, -400).Feels(Feeling.Hungry), Growl(160, -90))),
        ([("mouse", "And while we were holding our hats, it went \"tap, tap, tap\" on them.")],
            View(Place.Forest, Mood.Night | Mood.Rain, 1.8f, Tapped("mouse", -520, 1.3f), Tapped("mei", 0, 1), Tapped("panda", 520, 1).Sounds("fx:rain", .3f))),
        ([("mouse surprised", "At last, from the hut, came the sound of a saw.")],
            FrontDoor(Mood.Night, 860, Near("door", 480, 20, 860).Trembles(), Friend("mouse", -40, Pose.Listen, 1.7f, -400).FacingRight(),
                AsOne(Oval(-600, 190, 500, 340, Color.White), Oval(-350, 60, 80, 60, Color.White), Oval(-280, 10, 46, 36, Color.White), Pic("🪚", -600, 190, 300)).Comes(.6f))));

    /// <summary>
    /// Three shakes, each .5 after the one before. The place is left to the caller: in the story it
    /// is beside the bear, and in the quiz it hangs at -330, between the fox at -620 and the bear
    /// at 0, so it doesn't give the answer away.
    /// </summary>
    static Node Growl(float x, float y) => Text("Grrr!", 130, x, y, 500, color: Color.White, weight: 800).Wobbles(6, .1f).Wobbles(6, .6f).Wobbles(6, 1.1f);

    // A drop jumps off the hat.
    static Node Tapped(string who, float x, float size) => AsOne(
        Friend(who, x, Pose.Head, size, -410, wears: Beanie).Behind(Pic("💦", 0, 0, 0), -1.12f, .5f),
        Text("tap", 90, x + 170, 400, 260, color: Color.White, weight: 800).Wobbles(8, .2f).Wobbles(8, .8f));

    // Its two ends stand up beside a foot.
    static Node Broken(float x) => AsOne(new[] { -1, 1 }.Select(side => Group("half", x + side * 20, -395, 0, 0,
        Stroke("M 0 0 L 330 -110 M 190 -62 L 240 -150", 54, "#9A6338", "#6B4226"), Cut("M -34 20 L 20 -34 L 34 20 Z", 8, "#F0CFA0"),
        Oval(250, 165, 90, 56, "#6CBF5A").Turned(40), Oval(350, 120, 100, 60, "#5CAF4B").Turned(-10))).Select((half, i) => i == 0 ? half.Mirrored() : half));

    // His mouth is open, and the blanket knows it.
    static Node Snoring(Node bed, string who)
    {
        // Looks through everything in the bed for the first actor of that name and gives him an
        // open mouth of two ovals. First throws if nobody has the name, so the sleeper must
        // already be in the bed. What Behind returns isn't used: the change has to reach the actor
        // inside the bed, and the same bed is handed back.
        bed.AllBelow<Actor>().First(actor => actor.Who == who).Node.Behind(AsOne(Oval(0, 0, 110, 130, "#7A2436"), Oval(0, -34, 70, 50, "#F2798A")), .22f, .25f);
        return bed;
    }

    /// <summary>
    /// Shakes twice, .6 apart, and is placed by the caller right above the snorer, at the same x of
    /// -130.
    /// </summary>
    static Node Chrrr(float x, float y) => Text("Chrrr!", 130, x, y, 500, color: Color.White, weight: 800).Wobbles(6, .1f).Wobbles(6, .7f);

    /// <summary>
    /// Builds the five questions. In the first one each animal or thing is given twice, as a shape
    /// in a single dark color and then, a little larger, in its own colors, so the eye gets no help
    /// before the choice is made.
    /// </summary>
    static Node Noises()
    {
        // Nobody sees what it is.
        static Node InTheDark(string name, Sprite look, float x) => Spot(name, x, -100, 480, 600, Pic(look, x, -100, 540).Lit("#1E2450"), Pic(look, x, -100, 580));
        // The answer must be the name of a thing in the question's picture, here "owl", "branch",
        // "bear", "rain" and "snoring". The bed in the last one is built at full size and then
        // shrunk as a group: its blanket goes from 624 to about 424 across and so fits the field
        // of 440. Afterwards the bed is drawn with Uncovered, because the blanket is a piece of
        // its own that flies off to the right, nearly as wide as the bed it left.
        return By(new C12_L22_V3_introQuiz(), () => AskOnPages(Place.Forest, "mouse",
            new QuestionPage("Whoo-hoo! What was that noise?", "owl", View(Place.Forest, Mood.Night, 1.7f,
                Pic("soft light", 0, 0, 1900), InTheDark("bell", "🔔", -560), InTheDark("owl", "🦉", 0), InTheDark("frog", "🐸", 560)), "Only Owl's cousin. She wanted to say good evening."),
            new QuestionPage("Crack! What broke under Panda? It grew on a tree.", "branch", View(Place.Forest, Mood.Night, 1.8f,
                Friend("panda", -660, Pose.Mouth, 1.35f, -400).Feels(Feeling.Surprised), Other("egg", "🥚", -180, -230, 330),
                Spot("branch", 250, -230, 360, 360, Pic("branch", 250, -240, 360)), Other("jar", "🏺", 690, -220, 360)), "It was a very old branch.")
                .Then(View(Place.Forest, Mood.Night, 1.8f, Friend("panda", 0, Pose.SitOnTheGround, 1.5f, -360).Feels(Feeling.Surprised), Broken(0))),
            new QuestionPage("Grrr! Two were eating. Whose tummy was that?", "bear", View(Place.Forest, Mood.Night, 1.8f,
                Growl(-330, 410),
                Spot("fox", -620, -80, 480, 740, Friend("fox", -620, Pose.Eat, 1.3f, -400, "🍕")),
                Spot("bear", 0, -80, 520, 740, Friend("bear", 0, Pose.Shoulders, 1.4f, -400).Feels(Feeling.Hungry), Friend("bear", 0, Pose.Eat, 1.4f, -400, Tower)),
                Spot("mouse", 620, -80, 480, 740, Friend("mouse", 620, Pose.Eat, 1.4f, -400, "🧀"))), "He hadn't eaten for ten minutes."),
            new QuestionPage("Something wet was tapping on our hats. What was it?", "rain", View(Place.Forest, Mood.Night, 1.8f,
                Friend("mouse", -180, Pose.Head, 1.15f, -410, wears: Beanie), Friend("mei", 190, Pose.Head, 1, -410, wears: Beanie), Text("tap tap", 90, 0, 400, 500, color: Color.White, weight: 800).Wobbles(8, .2f).Wobbles(8, .8f),
                Spot("rain", -690, 60, 440, 460, Pic("🌧️", -690, 60, 440)), Other("hammer", "🔨", 690, 40, 400)), "Suddenly every hat was a drum.")
                .Then(View(Place.Forest, Mood.Night | Mood.Rain, 1.8f, Friend("mouse", -400, Pose.Cheer, 1.4f, -420, wears: "🥁"), Friend("mei", 400, Pose.Cheer, 1.25f, -420, wears: "🥁"))).Or("🐦"),
            new QuestionPage("Nobody was sawing wood. So what was it?", "snoring", Cabin(
                Plank(-620, -250, 480, 50), Other("kettle", "kettle", -620, -75, 350), Plank(0, -250, 480, 50), Other("saw", "🪚", 0, -75, 350),
                Spot("snoring", 620, -120, 440, 520, Group("bed", 620, -110, 0, 0, Bed(Color.Blue, (Dog, 0, 1.3f))).Sized(.68f))), "He was snoring! Even the lamp flew up.")
                // With each breath.
                .Then(Cabin(Snoring(Uncovered((Dog, -130, 1.3f)), Dog), Chrrr(-130, 450), Duvet(500, 270, 620, 320, Color.Blue).Turned(16).Moves(500, 310, .1f, 1), Pic("🏮", 330, -120, 260).Turned(40), Friend("mouse", 690, Pose.Fly, 1.15f, -330).Feels(Feeling.Surprised)))));
    }
}
