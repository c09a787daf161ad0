/*
 * Builds the scene in which Fox flies back to the dinosaurs and then asks five questions. A short
 * film runs first, and V5 hands it to the question pages through Opening. Each question is a view
 * with things in it, and the name of the right thing ties it together: the same string stands in
 * the question, on a Spot in its view and, where a second view follows, in OnceFound. Or adds
 * wrong things that the view itself doesn't hold.
 */
using static Kestova.Lessons.Pages;

namespace Kestova.Camps;

// Fox travels to the dinosaurs.
public sealed partial class C9_L10
{
    static Node Machine(float x, float y = 10, float size = 620) => Pic("time-machine", x, y, size);

    public Node V5()
    {
        // The text on the stage and the voice are both made from this one string, so a changed
        // word or a moved | changes the two alike.
        const string told = "My machine goes back millions of years! | Get in, and hold on to your hat! | What was there, and what wasn't?";
        // The times of the two views are fitted to one another: Fox walks from 2.2 for 1 and
        // leaves at 3.2, the machine rises from 4.2 for .8, and at 5 the forest appears. A longer
        // flight needs a later Appears.
        var leaves = AsOne(
            View(Place.Laboratory, 1.2f, 0, 20,
                Friend("fox", -420, Pose.Point, 1.2f, -400).Moves(200, -400, 2.2f, 1).Leaves(3.2f),
                Machine(330, 40, 800).Wobbles(3, .5f, .1f).Wobbles(-3, 3.4f, .1f).Moves(330, 1300, 4.2f, .8f)),
            View(Place.Forest, Mood.Evening, 1.4f, 0, 40,
                Legs(560), Machine(-430, -20, 760), Friend("fox", 20, Pose.Mouth, .9f, -410).Feels(Feeling.Surprised)).Appears(5)).Fill();
        // The twin has the same place and width as the crocodile's Spot, 380, -130 and 640, so
        // move both or neither.
        Node twin = Pic("🐊", 380, -130, 640), lonely = Friend("fox", -620, Pose.Think, 1.05f, -420);
        // In the last two questions OnceFound brings a whole new view, and its key has to repeat
        // the right answer, phone and pizza.
        return By(new C9_L10_V5 { intStr = Lines(told), initAudio = InOneBreath(told, "fox proud") }, () => AskOnPages(Place.Forest, "fox",
            new QuestionPage("Who carried a house between the dinosaurs' feet?", "turtle", View(Place.Forest, Mood.Evening, 1.4f, 0, 40,
                Legs(0),
                Spot("worm", "🪱", -300, -170, 380),
                Spot("turtle", 230, -200, 460, 330, Pic("🐢", 230, -190, 470),
                    AsOne(Pic("🏠", 50, -105, 250), Pic("🐢", 0, -190, 470)).At(230, 0).Moves(-30, 0, .2f, 1.2f))),
                "Yes! Turtles were there, too.").Or("🐸", "🐊"),
            new QuestionPage("Who has sharp teeth and still lives in the river today?", "crocodile", View(Place.River, 1.3f, 0, 40,
                Friend("fox", -720, Pose.Head, .9f, -400).Feels(Feeling.Scared),
                Spot("frog", "🐸", -330, -190, 380),
                Spot("crocodile", 380, -130, 640, 460, twin, Pic(Dyed("🐊", "#8C7B4F"), 120, -30, 560), Pic("🐊", 520, -160, 620).Comes(.2f), Pic("🕶️", 405, -42, 190).Comes(.6f))),
                "Right. He looked nearly the same.").Or("🐢"),
            new QuestionPage("What did the biggest dinosaurs eat?", "fern", View(Place.Jungle, 1.2f, 0, 20,
                // He eats far above.
                Legs(0),
                Spot("egg", "🥚", 120, -200, 330),
                Spot("fern", 620, -130, 480, 500, Pic("🌿", 620, -120, 520), Pic("🌿", 620, -120, 520).Moves(300, 900, .1f, .8f), Friend("rabbit", 620, Pose.Eat, 1.05f, -410, "🌿").Comes(.3f))),
                "Yes, there was salad everywhere.").Or("🪱"),
            new QuestionPage("I want to call Mum. What doesn't work here?", "phone", View(Place.Mountains, Mood.Night, 1.2f, 0, 20,
                    lonely,
                    Spot("torch", "🔦", -140, -180, 380),
                    Spot("phone", "📱", 460, -60, 600))
                .OnceFound("phone", View(Place.Jungle, Mood.Evening, 1.3f, 0, 40,
                    Pic("🦖", 220, 110, 960), Pic("📱", -330, -190, 360).Wobbles(14, .2f).Wobbles(-14, 1), Pic("🎵", -500, 120, 190).Comes(.3f), Pic("❓", 640, 380, 200).Comes(.6f))),
                "Right. Nobody could answer.").Or("👒", "☂️"),
            new QuestionPage("I'm home again! What did I miss for millions of years?", "pizza", View(Place.Kitchen, 1.4f, 0, 50,
                    Friend("fox", -600, Pose.Think, 1.1f, -420).Feels(Feeling.Hungry),
                    Spot("fern", "🌿", -140, -150, 430),
                    Spot("pizza", "whole-pizza", 430, -100, 620)).Bare()
                .OnceFound("pizza", View(Place.Kitchen, 1.2f, 0, 20,
                    Pic("🦖", 430, 100, 940).Floating(), Pic("whole-pizza", -60, -100, 420).Floating().Moves(190, -60, .4f, .5f), Friend("fox", -520, Pose.Shout, 1.1f, -410).Feels(Feeling.Surprised)).Bare()),
                "There was no pizza in the past. Hey! Who came with me?").Or("🐟", "🥚")).Opening(leaves));
    }
}
