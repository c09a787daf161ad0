/*
 * Builds the picture quiz of V4, in which one thing after another changes for the ball as evening
 * turns to night. Each of the six questions shows a scene with three spots to choose from, and its
 * Then page shows what comes of the right one. The figures come from the lesson's own helpers,
 * such as Ella, Gown, Fairy and Ballroom. Once the quiz stands, four of its cards are given
 * another voice, and the finished node goes back to V4, which hands it to the stepped tale.
 */
namespace Kestova.Camps;

public sealed partial class C8_L16
{
    // Evening falls while the fairy works, and each thing has the stage to itself as soon as it is touched.
    static Node MagicInTheEvening()
    {
        // The part stays in a variable because its cards are needed again below, after OnPages has
        // been given it.
        var part = new C8_L16_V4_quiz();
        // A question's second argument is its answer and has to equal the name of one of its three
        // spots, not of the picture: "slipper" is a spot that shows "slippers". In the first
        // question the spots stand 620 apart and are 580 wide, so 40 is left between neighbours.
        var quiz = ChangingPlace.OnPages(part, Place.Garden, "owl",
            new QuestionPage("She needs a new dress, and she's still sweeping! Where is she?", "dress", View(Place.Kitchen, Mood.Evening, 1.25f, 0, 60,
                Spot("dress", -640, -110, 580, 600, Ella(-690, Pose.Sweep, 1).At(-690, Feet).Feels(Feeling.Sad)),
                // That was before.
                Spot("cooks", -20, -110, 580, 600, Ella(70, Pose.Cook, 1).At(70, Feet).Feels(Feeling.Sad)),
                Spot("washes up", 600, -110, 580, 600, Ella(690, Pose.Wash, 1).At(690, Feet).Feels(Feeling.Sad))), "It has pockets, too.")
                .Then(View(Place.Garden, Mood.Evening, 1.25f, 0, 60, Gown("mei", 0, Blue, 1.75f, -440, Pose.Cheer, Feeling.Happy), Pic("✨", -560, 200, 360), Pic("✨", 580, 60, 300).Comes(.3f),
                    Pic("🐁", 120, -160, 260).Comes(.5f), Box(120, -270, 250, 160, 44, "#3F83E8", "#2E6BCB"))),
            new QuestionPage("I need a coach! What's big, round and orange?", "pumpkin", View(Place.Garden, Mood.Evening, 1.25f, 0, 60,
                Spot("carrot", "🥕", -600, -190, 460), Spot("pumpkin", Pumpkin, 20, -190, 460), Spot("tomato", "🍅", 620, -190, 460)), "All aboard! It's soft inside.")
                .Then(View(Place.Garden, Mood.Evening, 1.25f, 0, 60, Pic(Coach, 90, -30, 1000).Hops(.1f), Fairy(-720, Pose.Cheer, 1.3f), Pic("✨", 640, 330, 300))),
            new QuestionPage("Squeak! Who wants to pull it?", "mouse", View(Place.Farm, Mood.Evening, 1.25f, 0, 60,
                Pic(Coach, 590, -120, 700),
                Spot("snail", -720, Friend("snail", -720, Pose.Sleep, 1, Feet)), Spot("duck", "🦆", -340, -260, 320), Spot("mouse", "🐁", 50, -250, 360)), "Neigh! Is there a cat?")
                .Then(View(Place.Farm, Mood.Evening, 1.25f, 0, 60, Pic(Coach, 480, -60, 820), Pic("🐎", -260, -90, 720).Hops(.2f).Hops(.9f), Friend("🐈", -800, Pose.Wave, 1.05f, Feet).FacingRight())),
            new QuestionPage("Now we need a driver. Who has a map?", "rat", View(Place.Street, Mood.Evening, 1.25f, 0, 60,
                Spot("cat", -600, Friend("🐈", -600, Pose.Hold, 1.2f, Feet, "📰")), Spot("rat", 0, AsOne(Pic(Rat, 40, -170, 500), Pic("🗺️", -170, -250, 260))), Spot("pigeon", 620, Friend("🐦", 620, Pose.Hold, 1.2f, Feet, "✉️"))), "Where to, madam?")
                .Then(View(Place.Street, Mood.Night, 1.25f, 0, 60, Pic(Coach, 520, -60, 820), Pic(Rat, -260, -80, 700), Pic("peaked-cap", -470, 230, 330).Comes(.3f))),
            new QuestionPage("And for her feet? Something soft with two long ears!", "slipper", View(Place.Castle, Mood.Night, 1.25f, 0, 60,
                Gown("mei", -620, Blue, 1.3f, Feet, feels: Feeling.Worried),
                Spot("socks", "🧦", -130, -240, 340), Spot("slipper", "slippers", 290, -240, 360), Spot("boot", "👢", 710, -230, 360)), "Careful on the stairs!")
                .Then(View(Place.Castle, Mood.Night, 1.25f, 0, 60, Stairs(), Gown("mei", 0, Blue, 1.1f, -240, Pose.Dance, Feeling.Surprised), Pic(Shoe, -600, -140, 560), Pic(Shoe, 620, -140, 560), Pic("✨", 560, 300, 260).Comes(.3f))),
            new QuestionPage("Listen, there's music! Where's the ball?", "castle", View(Place.Hills, Mood.Night, 1.25f, 0, 60,
                Spot("barn", "scenery/barn", -620, -130, 520), Spot("castle", "🏰", 40, -110, 560), Spot("cottage", "scenery/cottage", 680, -130, 480)), "Come in! The ball is beginning.")
                .Then(Ballroom(Prince(-330, Pose.Wave, 1.3f), Gown("mei", 250, Blue, 1.25f, feels: Feeling.Happy), Pic("🐎", 760, -140, 480))));
        // The names are answers from the questions above, so an answer that is renamed there has
        // to be renamed here. Pumpkin and slipper are not listed and keep the sound they already
        // have.
        foreach (var (name, who) in new[] { ("dress", "mei"), ("mouse", "mouse"), ("rat", "zarir"), ("castle", "panda") })
        {
            // First throws when no card has the name, so a forgotten rename shows up while the
            // quiz is being built.
            var card = part.cards.First(c => c._identifier == name);
            // A card without a description is spoken as an empty text, so that null is not passed
            // on.
            card._rightaudio = Spoken(card._rightdescription ?? "", who);
        }
        return quiz;
    }
}
