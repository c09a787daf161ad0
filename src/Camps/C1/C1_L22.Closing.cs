/*
 * Builds the closing quiz of the lesson, ten riddles in the order of their first letters, P to T.
 * Each page places a few named spots, and the right one carries the pieces that appear when it's
 * found, mostly Pig with his sock. V8 makes the quiz, gives its questions the queen's voice, and
 * only then wraps it with the counter and a last page where everybody lies in a sock.
 */
using static Kestova.Camps.Scattered;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Wherever something is found, Pig is there with his sock.
public sealed partial class C1_L22
{
    /// <summary>
    /// The standing friend is the picture before the tap, and does is what follows. With nothing
    /// given, as in Somebody("robot", "robot", 60), the same friend laughs on the same spot. The
    /// first argument is the name that answers are matched with, the second is who gets drawn.
    /// </summary>
    static Node Somebody(string name, string who, float x, params IEnumerable<IPiece?> does) =>
        Spot(name, x, -130, 380, 560, Friend(who, x, Pose.Stand, Tall(who), Floor), does.Any() ? does : [Friend(who, x, Pose.Laugh, Tall(who), Floor)]);

    // Her crown is high.
    static float Tall(string who) => who == queen ? .88f : 1.1f;

    /// <summary>
    /// He stands on the floor unless y says otherwise: -50 puts him up on the radio, 10 on the
    /// train.
    /// </summary>
    static Node Pigs(float x, Pose pose, float size = 1.1f, float y = Floor, Sprite? holds = null) => Friend(pig, x, pose, size, y, holds).Feels(Feeling.Happy);

    public Node V8()
    {
        // Each answer has to be the name of a spot on its own page, and the other spots there are
        // the wrong choices. Pieces after a spot's first picture replace it, so the pen's page
        // draws paper and pen anew. InASock gives a series of pieces, so it's wrapped in AsOne
        // wherever one node is needed or the whole has to bob or wobble.
        var quiz = AskOnPages(Place.Castle, "grandma",
            new("P, p! He's pink, and he says oink.", "pig", InTheHall(null,
                Spot("pig", -560, -60, 520, 680, AsOne(InASock(pig, -560, -120, .8f)), AsOne(InASock(pig, -560, -120, .8f)).Bobs(0, 120, .1f).Bobs(0, 120, .8f)),
                Somebody("robot", "robot", 60), One("teddy", "🧸", 620, 430))),
            new("P, p! The queen writes with it.", "pen", InTheHall("#FFF0DC",
                Friend(queen, -640, Pose.Ask, .88f, Floor).FacingRight(),
                One("star", "⭐", -120, 330),
                One("pen", "🖊️", 360, 400, Panel("paper", 360, -60, 480, 480, Color.White, Pic(pig, 0, 0, 330), Pic("👑", 0, 180, 170)), Pic("🖊️", 620, -140, 300).Wobbles(12, .2f).Wobbles(12, .9f)),
                One("sock", sock, 780, 360))),
            new("Q, q! That's me!", "queen", View(new(Place.Castle), 1.4f, 0, 40,
                Somebody("queen", queen, 20, Friend(queen, 20, Pose.Ears, .88f, Floor).Feels(Feeling.Surprised), Pic(sock, 20, 170, 230).Turned(180), Pigs(400, Pose.Laugh, .9f), Pic("👑", 400, 120, 190)),
                Somebody("robot", "robot", -620), One("teddy", "🧸", 770, 360))),
            new("R, r! Beep! He tidies up.", "robot", View(new(Place.Garden), 1.3f, 0, 40,
                Somebody("queen", queen, -640),
                Somebody("robot", "robot", 20, Friend("robot", 20, Pose.Sweep, 1.1f, Floor), Pic(pig, -190, -320, 230).Moves(-330, -320, .1f, 1.2f).Turns(360, .1f, 1.2f)),
                One("train", "🚂", 640, 430))),
            new("R, r! It sings: la, la, la!", "radio", InTheHall("#FFD9B0",
                One("pen", "🖊️", -680, 330),
                One("radio", "📻", -60, 520, Pic("📻", -60, -160, 520).Wobbles(6, .1f).Wobbles(6, .8f), Pigs(-60, Pose.Dance, .75f, -50), Pic("🎵", 330, 230, 190).Comes(.3f), Pic("🎶", -430, 230, 190).Comes(.6f)),
                One("star", "⭐", 620, 360))),
            new("S, s! Put it on your foot.", "sock", View(new(Place.Snow), 1.3f, 0, 40,
                One("star", "⭐", -640, 360),
                One("sock", sock, -60, 480, Pigs(-60, Pose.Cheer, 1.1f), Pic(sock, -60, 235, 300).Turned(180)),
                One("TV", "📺", 620, 400))),
            new("S, s! I see it at night.", "star", View(new(Place.Night), 1.2f, 0, 40,
                Spot("star", 60, 200, 420, 420, Pic("⭐", 60, 200, 380), Pic("soft light", 60, 130, 1100).Floating(), Pic("⭐", 60, 200, 480), AsOne(InASock(pig, 230, -150, .42f)).Wobbles(6, .3f), Pic("💤", 370, 110, 130)),
                One("train", "🚂", -640, 400), One("radio", "📻", 640, 380))),
            new("T, t! It goes choo, choo!", "train", View(new(Place.Mountains), 1.3f, 0, 40,
                Near("tracks", 0, -395, 1960),
                One("teddy", "🧸", 760, 360),
                One("train", "🚂", 160, 560, AsOne(Pigs(230, Pose.Wave, .8f, 10), Pic("🚂", 160, -142, 560), Pic(sock, 30, 170, 230).Turned(180)).Moves(-330, 0, .2f, 2)),
                Somebody("queen", queen, -700))),
            new("T, t! He's brown and soft.", "teddy", View(new(Place.Bedroom, Mood.Evening) { Without = Furnishing.Bed }, 1.4f, 0, 40,
                Somebody("robot", "robot", -640),
                One("teddy", "🧸", 0, 480, AsOne(InASock("🧸", -130, -110, .78f)), Pigs(300, Pose.Hush, 1)),
                One("pen", "🖊️", 700, 330))),
            new("T, t! Let's watch it!", "TV", InTheHall("#9A94E0",
                One("sock", sock, -660, 420),
                One("TV", "📺", 0, 640, Pic("📺", 0, -106, 640), Pic(pig, -40, -130, 230).Wobbles(12, .3f).Wobbles(12, 1), Pic("👑", -40, 0, 130)),
                One("radio", "📻", 680, 360))));
        // The queen tells these riddles, as "That's me!" shows, and "grandma" is the voice she
        // uses. The name stands in AskOnPages, here, in the loop below and in Speaks at the end,
        // so change all four together or she'll change her voice midway.
        quiz.Get<CardQuizPart>()!.voice = "grandma";
        // The audio is made from each question's own text, so this has to run after the quiz is
        // built and its texts are set. A later change to a text would leave the old words being
        // spoken.
        foreach (var question in quiz.Get<CardQuizPart>()!.problems) question._questionAudio = Spoken(question._questionText!, "grandma");
        // He has a bed for everybody.
        return WithCounter(quiz, InTheHall("#7F7AC8",
            [
                Near("castle window", 0, 230, 560).Lit("#8FA0F0"),
                Pic("🌙", 0, 330, 110),
                .. InASock("👸🏻", -640, -110, .75f), .. InASock("🤖", -210, -110, .75f), .. InASock("🧸", 220, -110, .75f), .. InASock(pig, 650, -110, .75f),
            ]))
            .Ends("mei", "Good night! One sock for everybody!").Speaks(queen, with: "grandma");
    }
}
