/*
 * Builds two question parts for the dinosaur trip, each as a component filled with texts and clips
 * plus a lambda that lays out its picture pages through AskOnPages. V5 has the fox tell of the
 * journey over an opening scene, then asks five questions about what was there and what wasn't. V7
 * asks five riddles, and its component picks the praise by the number of the question. On every
 * page the expected answer is a plain string that names one of the page's two Spots, so answer and
 * Spot have to be renamed together.
 */
using static Kestova.Lessons.Pages;

namespace Kestova.Camps;

// Fox travels to the dinosaurs, and Pip looks for her family there.
public sealed partial class C9_L10
{
    /// <summary>
    /// Keeps the picture's name in one place. Both calls in V5 give their own height and size, so a
    /// change to the defaults doesn't touch them.
    /// </summary>
    static Node Machine(float x, float y = 10, float size = 620) => Pic("time-machine", x, y, size);

    /// <summary>
    /// Each of the five questions has one right Spot and one wrong one, and names count only within
    /// their page: "phone" is wrong beside the turtle but right on the mountains, and "pizza" is
    /// wrong at the river but right in the kitchen. Where OnceFound swaps in another scene, it
    /// repeats the answer's name a third time.
    /// </summary>
    public Node V5()
    {
        // Feeds both the shown lines and the spoken clip, so the two can't drift apart. The bars
        // part it into three lines, while the component has a single clip for all of them.
        const string told = "My machine goes back millions of years! | Get in, and hold on to your hat! | What was there, and what wasn't?";
        // The times of the two scenes hang together. The fox starts at 2.2 and walks for 1, so it
        // leaves at 3.2; the machine tips back at 3.4, rises from 4.2 for .8, and at 5 the forest
        // appears. The numbers are written out and not taken from the story, so a change to one
        // step, or to the length of the text, means adjusting the others by hand.
        var leaves = AsOne(
            View(new(Place.Laboratory), 1.2f, 0, 20,
                Friend("fox", -420, Pose.Point, 1.2f, -400).Moves(200, -400, 2.2f, 1).Leaves(3.2f),
                Machine(330, 40, 800).Wobbles(3, .5f, .1f).Wobbles(-3, 3.4f, .1f).Moves(330, 1300, 4.2f, .8f)),
            View(new(Place.Forest, Mood.Evening), 1.4f, 0, 40,
                Legs(560), Machine(-430, -20, 760), Friend("fox", 20, Pose.Mouth, .9f, -410).Feels(Feeling.Surprised)).Appears(5)).Fill();
        // These two, like the opening scene, are made once when V5 runs and captured by the
        // lambda, while the other pictures of the pages are made inside it. The crocodile's place
        // and size, 380, -130 and 640, are repeated in its Spot and should move with it.
        Node twin = Pic("🐊", 380, -130, 640), lonely = Friend("fox", -620, Pose.Think, 1.05f, -420);
        return By(new C9_L10_V5 { intStr = Lines(told), initAudio = InOneBreath(told, "fox proud") }, () => AskOnPages(Place.Forest, "fox",
            new QuestionPage("Who carried a house between the dinosaurs' feet?", "turtle", View(new(Place.Forest, Mood.Evening), 1.4f, 0, 40,
                Legs(0),
                Spot("phone", "📱", -300, -170, 380, it => it),
                Spot("turtle", 230, -200, 460, 330, Pic("🐢", 230, -190, 470),
                    AsOne(Pic("🏠", 50, -105, 250).Floating(), Pic("🐢", 0, -190, 470)).At(230, 0).Moves(-30, 0, .2f, 1.2f))),
                "Yes! Turtles were there, too."),
            new("Who lay in the river then and lies there today, with sharp teeth?", "crocodile", View(new(Place.River), 1.3f, 0, 40,
                Friend("fox", -720, Pose.Head, .9f, -400).Feels(Feeling.Scared),
                Spot("pizza", "🍕", -330, -190, 380, it => it),
                Spot("crocodile", 380, -130, 640, 460, twin, Pic(Dyed("🐊", "#8C7B4F"), 120, -30, 560), Pic("🐊", 520, -160, 620).Comes(.2f), Pic("🕶️", 405, -42, 190).Floating().Comes(.6f))),
                "Right. He looked nearly the same."),
            new("What did the enormous leaf eaters find on the ground?", "fern", View(new(Place.Jungle), 1.2f, 0, 20,
                Pic("🦕", -390, 60, 900),
                Spot("ice cream", "🍦", 120, -200, 330, it => it),
                Spot("fern", 620, -130, 480, 500, Pic("🌿", 620, -120, 520), Pic("🌿", 620, -120, 520).Moves(-560, 120, .1f, .6f).Grows(.4f, .1f, .6f), Friend("rabbit", 620, Pose.Eat, 1.05f, -410, "🌿").Comes(.3f))),
                "Yes, there was salad everywhere."),
            new("I want to call Mum. What doesn't work here?", "phone", View(new(Place.Mountains, Mood.Night), 1.2f, 0, 20,
                    lonely,
                    Spot("torch", "🔦", -140, -180, 380, it => it),
                    Spot("phone", "📱", 460, -60, 600, it => it))
                .OnceFound("phone", View(new(Place.Jungle, Mood.Evening), 1.3f, 0, 40,
                    Pic("🦖", 220, 110, 960), Pic("📱", -330, -190, 360).Wobbles(14, .2f).Wobbles(-14, 1), Pic("🎵", -500, 120, 190).Floating().Comes(.3f), Pic("❓", 640, 380, 200).Floating().Comes(.6f))),
                "Right. Nobody could answer."),
            new("I'm home again! What did I miss for millions of years?", "pizza", View(new(Place.Kitchen), 1.4f, 0, 50,
                    Friend("fox", -600, Pose.Think, 1.1f, -420).Feels(Feeling.Hungry),
                    Spot("fern", "🌿", -140, -150, 430, it => it),
                    Spot("pizza", "whole-pizza", 430, -100, 620, it => it)).Bare()
                .OnceFound("pizza", View(new(Place.Kitchen), 1.2f, 0, 20,
                    Pic("🦖", 430, 100, 940).Floating(), Pic("whole-pizza", -60, -100, 420).Floating().Moves(190, -60, .4f, .5f), Friend("fox", -520, Pose.Shout, 1.1f, -410).Feels(Feeling.Surprised)).Bare()),
                "There's no pizza in the past. Hey! Who came with me?")).Opening(leaves));
    }

    /// <summary>
    /// Each riddle keeps its line, answer, praise and page in one row, so that they can be
    /// reordered or extended together. The pages are already built here, before the lambda runs; it
    /// only wraps them as questions.
    /// </summary>
    public Node V7()
    {
        (string Line, string Answer, string Right, Node Page)[] asked =
        [
            ("It had a long neck and ate from the tops of the trees.", "long neck", "Yes, it didn't need a ladder.", View(new(Place.Forest), 1.2f, 0, 20,
                Near("ladder", -720, -130, 560), Friend("fox", -720, Pose.Climb, .85f, -190).Floating(),
                Spot("T. rex", "🦖", -330, -90, 560, it => it),
                Pic("🌳", 800, 60, 860),
                Spot("long neck", 320, 40, 740, 860, Pic("🦕", 360, 30, 880), Pic("🦕", 360, 30, 880).Mirrored().Turns(6, .1f, .3f).Turns(0, .7f, .3f), Pic("🍃", 700, 330, 200).Floating().Comes(.5f), Pic("🍃", 560, 430, 150).Floating().Comes(.8f)))),
            ("Its head was enormous, and its arms were a joke.", "T. rex", "Right. Don't tell him!", View(new(Place.Beach), 1.3f, 0, 40,
                Spot("long neck", "🦕", -470, -20, 700, it => it),
                Spot("T. rex", 430, 20, 760, 820, Pic("🦖", 430, 30, 880), Pic("🦖", 430, 30, 880).Wobbles(5, .3f).Wobbles(-5, 1), Friend("mouse", -100, Pose.Hold, .95f, -420, "🍦").Feels(Feeling.Happy).Comes(.1f)))),
            ("It was smaller than a cat, and it had a long tail with feathers.", "the small one", "That's right. It ran, climbed and glided.", View(new(Place.Jungle, Mood.Evening), 1.3f, 0, 40,
                Pic("🐈", -470, -40, 720),
                Spot("T. rex", "🦖", 620, 0, 640, it => it),
                Spot("the small one", 130, -200, 420, 420, Pic(Feathered, 130, -200, 440), Pic(Feathered, 130, -200, 440).Moves(-380, 330, .2f, .5f).Moves(-30, 200, .9f, .8f)))),
            ("It roared, but it had no mouth and no teeth.", "volcano", "Yes, it wasn't even an animal.", View(new(Place.Mountains, Mood.Night), 1.2f, 0, 20,
                Spot("T. rex", "🦖", -430, -70, 620, it => it),
                Spot("volcano", 400, 0, 760, 820, Pic("🌋", 400, -10, 880), Pic("🌋", 400, -10, 880).Wobbles(3, .1f).Wobbles(-3, .6f), Pic("smoke", 400, 440, 420).Floating().Comes(.2f),
                    Pic("🔥", 400, 300, 220).Floating().Moves(90, 400, .2f, .5f), Pic("🔥", 400, 300, 220).Floating().Moves(720, 400, .4f, .5f)))),
            ("Who has claws, feathers and a pink dress?", "Pip", "Hello! I'm the youngest dinosaur.", View(new(Place.Garden), 1.2f, 0, 20,
                    Spot("long neck", "🦕", -480, 10, 760, it => it),
                    Spot("Pip", 380, -100, 420, 620, Friend("pip", 380, Pose.Stand, 1.2f, -410), Friend("pip", 380, Pose.Dance, 1.2f, -410)))
                .OnceFound("Pip", View(new(Place.Hills), 1.2f, 0, 20,
                    // A photo of the whole family.
                    Pic("🦕", -430, 110, 860), Pic("🦖", 560, 80, 820), Pic(Feathered, -330, -250, 320), Friend("pip", 70, Pose.Cheer, 1.15f, -410), Pic("🐔", 420, -250, 300)))),
        ];
        // Texts, clips and pages all come from the same rows in the same order, because the
        // component looks up its praise by questionNum: at 1 it finds "Right. Don't tell him!",
        // which belongs to the T. rex. Only the row answered by "Pip" is spoken with "pip"; the
        // others pass null. Renaming that answer would quietly lose her voice.
        return By(new C9_L10_V7
        {
            right_text = [.. asked.Select(a => a.Right)],
            right_audio = [.. asked.Select(a => Spoken(a.Right, a.Answer == "Pip" ? "pip" : null))],
        }, () => AskOnPages(Place.Jungle, "owl", [.. asked.Select(a => new QuestionPage(a.Line, a.Answer, a.Page))]));
    }
}
